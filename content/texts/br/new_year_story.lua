return {
quests= {
	new_year2022= {
		name= "O ano de que ninguém se despediu",
		[1]= "A Donzela da Neve precisa recuperar seis coisas. Ganhe enfeites fazendo favores a ela e abra a primeira porta, junto à árvore.",
		[2]= "O Quebra-Nozes vigia os brinquedos.",
		[3]= "Os brinquedos voltaram. A segunda porta leva ao saco de presentes.",
		[4]= "O saco está com os salteadores do gelo.",
		[5]= "Os presentes estão a salvo. Atrás da terceira porta está o suporte da árvore.",
		[6]= "O gigante de neve foi embora com o suporte da árvore.",
		[7]= "A árvore está de pé. Atrás da quarta porta está a estrela.",
		[8]= "A estrela paira sobre o pântano e desencaminha as pessoas.",
		[9]= "A estrela está na ponta. Atrás da quinta porta há fogo para as luzinhas.",
		[10]= "É preciso uma pena do Pássaro de Fogo.",
		[11]= "As luzinhas estão acesas. Resta a sexta porta, e a Donzela da Neve não olha para ela.",
		[12]= "A chave do relógio está com a Rainha do Inverno.",
		[13]= "Você tem a chave. A Casa de Cultura está perto outra vez. Vá dar corda no relógio.",
		[14]= "O ano teve a sua despedida. Agora dá para juntar os ajudantes na árvore, o elfo primeiro.",
		[15]= "O elfo se trancou num quiosque.",
		[16]= "O elfo voltou e separa a sua parte todo dia. O próximo é o ursinho.",
		[17]= "O ursinho está com os salteadores.",
		[18]= "O ursinho está em casa. Ainda falta o carteiro.",
		[19]= "O carteiro não consegue entregar a última carta.",
		[20]= "A carta foi entregue. Falta transporte.",
		[21]= "Iemélia enguiçou à beira da estrada.",
		[22]= "Estão todos aqui, menos o Vovô Gelo.",
		[23]= "Pal Pálitch está sentado na casa de caldeiras.",
		[24]= "Voltaram todos. A Donzela da Neve preenche os convites do ano que vem, cinquenta e dois, por via das dúvidas.",
	},
	new_year2020= {
		name= "Uma árvore de antes",
		[1]= "Aquela árvore nunca foi terminada.",
		[14]= "Você enfeitou aquela árvore até a ponta.",
	},
},
barQuest= {
	toy_story= {
		name= "A guarda",
		text= "Há sete anos o Quebra-Nozes se recusa a liberar os brinquedos. Ninguém revogou a ordem.",
	},
	cold_footprints= {
		name= "Pegadas frias",
		text= "Os salteadores levaram os presentes e esperam o segundo ato.",
	},
	snowman_giant= {
		name= "O gigante de neve",
		text= "Um boneco de neve inacabado cresceu além das nuvens e saiu andando com o suporte da árvore.",
	},
	polar_star= {
		name= "A Estrela Polar",
		text= "A estrela da árvore se faz passar pela Estrela Polar. As pessoas acreditam.",
	},
	firebird_feather= {
		name= "A pena de fogo",
		text= "Uma só pena acenderia todas as luzinhas. O pássaro não concorda.",
	},
	winter_queen= {
		name= "A Rainha do Inverno",
		text= "O relógio do salão marca cinco para a meia-noite. Quem tem a chave o parou de propósito.",
	},
	new_year_helper_1= {
		name= "O elfo",
		text= "O almoxarife da festa entrou no comércio e não consegue sair do quiosque.",
	},
	new_year_helper_2= {
		name= "O ursinho",
		text= "Salteadores exibem o ursinho numa barraca de feira.",
	},
	new_year_helper_3= {
		name= "O carteiro",
		text= "O boneco de neve carteiro tem uma carta sobrando, sem endereço.",
		step= {[2]= "Leve a carta ao dono do bar de qualquer povoado."},
	},
	new_year_helper_4= {
		name= "Iemélia",
		text= "O fogão enguiçou. O motorista está junto.",
	},
	new_year_helper_5= {
		name= "Vovô Gelo",
		text= "Ele saiu para fumar há sete anos.",
	},
	ny_snowmen= {
		name= "O bloqueio de neve",
		text= "Bonecos de neve não deixam as carroças passar.",
	},
	ny_brigands= {
		name= "A árvore roubada",
		text= "Um sítio ficou sem a árvore. As pegadas são de gelo.",
	},
	ny_attic= {
		name= "Uma caixa de algodão",
		text= "Deve haver enfeites esquecidos numa casa coberta de neve.",
	},
	ny_hut= {
		name= "Uma janela só",
		text= "Há três dias não sai fumaça de uma cabana de inverno.",
	},
	ny_machine= {
		name= "O fliperama",
		text= "Numa sala de espera vazia, há três noites algo toca uma marcha.",
	},
	ny_hunter= {
		name= "Dois rastros",
		text= "Alguém saiu para buscar uma árvore e ainda está andando.",
	},
},
npc= {
	winter_queen= {name= "Zoia Andréievna"},
	father_frost= {name= "Pal Pálitch"},
},
enemies= {
	nutcracker= "Quebra-Nozes",
	polar_star= "Estrela Polar",
	firebird= "Pássaro de Fogo",
	winter_queen= "Rainha do Inverno",
},
-- Met on the road at the New Year
iceToll= {
	meet= "O chefe dos salteadores atravessou um trenó na estrada e cobra pedágio: uma canção por cabeça. Não deixa ninguém passar, porque ninguém a canta direito.",
	won= [[Ele se desfaz em pedaços, e o maior diz: "Até a próxima geada." Os outros já estão procurando uns aos outros.]],
	fight= "Cantar do seu jeito",
},
iceFortress= {
	name= "A fortaleza de gelo",
	meet= "Da noite para o dia, uma fortaleza de gelo cresceu no meio do campo, com torres e fosso seco. Na muralha há bonecos de neve, cada um com uma braçada de bolas de neve.",
	storm= "Tomar de assalto",
	won= "A bandeira é uma luva. Na torre há uma porta de gelo transparente com fechadura e, atrás dela, algo em papel prateado.",
	open= "Abrir o tesouro",
	opened= "A chave gira e derrete. Só servia para uma porta.",
},
}
