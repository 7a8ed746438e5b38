return {
raven_in_wire= {
	name= "Um corvo nos fios",
	episode= {
		[1]= [[De um fio partido pende um corvo, de cabeça para baixo. Não se debate; pelo visto já tentou. Quando você chega perto, ele diz, bem claro: "Plantão, às ordens."]],
		[2]= "No anel da pata está o número de uma estação meteorológica. O corvo se sacode, dá uma volta em torno de você e sobe na mochila. Parece que você foi contratado.",
		[3]= "O corvo fura a palma da sua mão duas vezes, com o bico. Depois segue você de poste em poste e, no fim, pousa na mochila e põe na sua mão um parafuso enferrujado.",
	},
	choice= {
		[1]= "Cobrir com um pano e desenredar",
		[2]= "Desenredar com as mãos nuas",
		[3]= "Seguir caminho",
	},
},
wolf_at_the_fire= {
	name= "Um lobo a mais",
	episode= {
		[1]= "Um lobo jovem está deitado a dez passos de onde você dormiu. Tem o flanco rasgado, obra da própria alcateia. Não vem nem vai.",
		[2]= "O lobo come sem tirar os olhos de você. Quando você parte, levanta-se e vai atrás. Dali a pouco, os dez passos são três.",
		[3]= "Você fica sentado, o lobo deitado. Na quarta hora ele se arrasta até você, cheira a sua bota e pousa a cabeça ao lado, com um suspiro. A decisão não foi sua.",
	},
	choice= {
		[1]= "Jogar carne para ele",
		[2]= "Sentar e esperar",
		[3]= "Enxotar",
	},
},
trial_plot= {
	name= "Canteiro número nove",
	episode= {
		[1]= [[Atrás da cerca de uma estação de pesquisa secou tudo, menos uma abóbora. A etiqueta diz: "Progresso. Não regar." A abóbora se vira devagar para o seu cantil.]],
		[2]= "A água some na hora. Uma luz se acende dentro da abóbora, e o talo estala. Ela alcança você no portão.",
		[3]= "Você traz água da vala, balde após balde. Depois do nono, a abóbora soluça, acende e sai rolando pelo portão. Lá ela espera.",
	},
	choice= {
		[1]= "Regar com o cantil",
		[2]= "Trazer água da vala",
		[3]= "Obedecer à etiqueta",
	},
},
fur_farm= {
	name= "O criadouro de peles",
	episode= {
		[1]= "As jaulas foram abertas faz tempo, menos uma. Nela há uma raposa-do-ártico: entrou atrás das provisões escondidas de alguém, e a porta se fechou. Já comeu tudo.",
		[2]= "Ela pega o peixe e some. Um quilômetro depois, a mochila parece meio pesada. A raposa está dormindo lá dentro, em cima das coisas.",
		[3]= "A raposa sai feito rolha de champanhe e leva a sua luva junto. Você a persegue até ter de se sentar. Então ela se senta também. Gostou da brincadeira.",
	},
	choice= {
		[1]= "Abrir e oferecer um peixe",
		[2]= "Só abrir",
		[3]= "Deixar ali",
	},
},
winterers_bear= {
	name= "O filho de criação",
	episode= {
		[1]= [[Junto a uma cabana vazia está sentado um filhote de urso-polar do tamanho de um bezerro. Tem um cinto da marinha no pescoço e uma tigela na frente. Na porta, a giz: "Fomos buscar mantimentos. Ele se chama Contramestre. Não atirem." O giz é do ano passado.]],
		[2]= "O próprio filhote abre a lata, com uma garra. Depois pega a tigela e vem ficar ao seu lado. Olha para a porta só uma vez.",
		[3]= "O cinto afundou no pelo há muito tempo. Você mexe na fivela, e o filhote aguenta; só uma vez afasta você com a pata. Quando você volta a si, ele está em cima de você, com a tigela na boca.",
	},
	choice= {
		[1]= "Dar leite condensado a ele",
		[2]= "Afrouxar o cinto",
		[3]= "Passar ao largo",
	},
},
raven_forecast= {
	name= "A previsão",
	episode= {
		[1]= [[O corvo na sua mochila se arrepia, pigarreia e diz, bem claro: "Precipitação."]],
		[2]= [[Mal você se enfia debaixo de um abeto, começa. O granizo é do tamanho de ovos, e uma pedra atravessa uma placa de trânsito. Depois de uma hora, o corvo põe a cabeça para fora. "Câmbio final", diz.]],
		[3]= [["Vento oeste, fraco", diz ele. A voz é a sua. Então alguém ouvia os boletins, afinal, nem que fosse um corvo.]],
		[4]= "A primeira pedra de granizo arranca o seu gorro. O corvo está debaixo da aba do seu casaco e se abstém de comentários.",
	},
	choice= {
		[1]= "Acreditar no plantão",
		[2]= "Perguntar sobre o vento",
		[3]= "Seguir",
	},
},
wolf_old_pack= {
	name= "A velha alcateia",
	episode= {
		[1]= "No alto da colina há cinco lobos. O seu lobo parou junto de você. Um dos cinco ergue a cabeça do mesmo jeito, e o seu fica muito tempo olhando para ele.",
		[2]= "O seu lobo sobe até lá. Os outros o farejam inteiro, a cicatriz velha também, e um abaixa as orelhas. Dali a pouco ele está de novo a três passos de você. Cheira a estranhos e dorme mal.",
		[3]= "Os lobos comem e fazem companhia a vocês por um bom pedaço, do outro lado da estrada. Nada mais chega perto.",
		[4]= "O seu lobo vem na hora. Quem olha para trás é você.",
	},
	choice= {
		[1]= "Deixar que ele vá",
		[2]= "Jogar carne para eles",
		[3]= "Assobiar e seguir",
	},
},
fox_larder= {
	name= "A despensa",
	episode= {
		[1]= "A raposa-do-ártico cava na beira da estrada, com toda a seriedade. No buraco estão a sua luva reserva, dois ovos, uma campainha e a medalha de alguém.",
		[2]= "A raposa deixa. Agora você tem as duas luvas e nenhuma bota esquerda. A bota aparece mais tarde, no seu caminho.",
		[3]= "A raposa tira o peixe, pensa e enterra mais fundo. Depois traz alguma coisa de outro buraco, um que você não devia conhecer, e põe na sua frente.",
		[4]= "Você admira a paisagem. Quando se vira, não há buraco, nem nunca houve. A raposa anda ao seu lado com terra no focinho.",
	},
	choice= {
		[1]= "Pegar a luva de volta",
		[2]= "Pôr um peixe junto",
		[3]= "Olhar para o outro lado",
	},
},
pumpkin_root= {
	name= "Uma raiz",
	episode= {
		[1]= "De manhã a abóbora não vem atrás. Durante a noite criou uma raiz, não muito comprida, e está olhando para o outro lado.",
		[2]= "Ao meio-dia a abóbora está em flor. À noite já pensou melhor: arranca a raiz, sacode a terra e rola para a estrada. Onde ela estava ficaram uns legumes, apagados. Esses pode comer.",
		[3]= "A abóbora não solta um pio, só se apaga. Rola o dia inteiro atrás de você, escura. Ao anoitecer você pede desculpas, sentindo-se um bobo, e a luz se acende.",
		[4]= "Você já andou um quilômetro quando algo vem rolando atrás, aceso e sem fôlego.",
	},
	choice= {
		[1]= "Regar e esperar",
		[2]= "Cortar a raiz",
		[3]= "Despedir-se dela",
	},
},
bear_supplies= {
	name= "Buscar mantimentos",
	episode= {
		[1]= "Um trenó carregado de leite condensado está atravessado na estrada. O homem que o puxava se sentou para descansar há um ano. O urso põe a tigela na frente dele e espera.",
		[2]= "O urso não toca no leite. Empurra a tigela para o homem. Ficam os três sentados ali um bom tempo. Então ele pega a tigela e vem.",
		[3]= [[O urso também cava, e melhor que você. Na tábua você escreve a giz: "Voltou com os mantimentos." Ele cheira o giz e depois se deita um pouco em cima da cova, com cuidado.]],
		[4]= "O urso se deixa levar. Depois some, e a tigela com ele. Mais tarde os dois estão de volta, e a tigela está limpa de tão lambida.",
	},
	choice= {
		[1]= "Abrir uma lata para o urso",
		[2]= "Enterrar o homem",
		[3]= "Levar o urso embora",
	},
},
}
