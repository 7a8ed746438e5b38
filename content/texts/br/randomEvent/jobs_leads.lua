return {
lead_find_dog= {
	name= "O velho da guia",
	episode= {
		[1]= [[Um velho está à beira da estrada, com uma guia de cachorro, assobiando. Os lábios já quase não obedecem. "Ruiva", diz ele. "Não viu? Até os barrancos eu não chego."]],
	},
	choice= {
		[1]= "Prometer procurar",
	},
},
job_find_dog= {
	name= "O barranco",
	episode= {
		[1]= "Há um buraco sob as raízes, com pelo ruivo na entrada. Lá dentro alguém rosna, sem convicção.",
		[2]= "Ela não se perdeu. São cinco filhotes, ainda cegos, e todos puxaram a alguém cinzento. Um graveto estala atrás de você. O velho chegou até aqui, afinal.",
		[3]= "Ele se senta junto ao buraco e diz que espera até os filhotes abrirem os olhos. Dá a você o peixe da bolsa dele.",
		[4]= "Você leva os filhotes no gorro, a cadela vai atrás de você, e o velho, atrás da cadela. Em casa ele pega o mel que guardava para o próprio enterro.",
	},
	choice= {
		[1]= "Olhar lá dentro",
		[2]= "Deixá-los em paz",
		[3]= "Levar todos para casa",
	},
},
lead_found_map= {
	name= "O porta-mapas",
	episode= {
		[1]= "Na vala há um porta-mapas de oficial. Em vez de ordens, traz uma folha de caderno: um rio, um carvalho, uma cruz. O rio você conhece.",
	},
	choice= {
		[1]= "Pegar o mapa",
	},
},
job_found_map= {
	name= "O carvalho",
	episode= {
		[1]= "A sete passos do carvalho não há nada. Você se dá conta de quem eram os passos, e mede de novo.",
		[2]= [[Um latão de leite. Nele há duas latas de leite condensado, uns soldadinhos e um bilhete: "Papai se você voltar e a gente não estiver isto é para você."]],
		[3]= "O porta-mapas estava a um dia de caminhada daqui. Você leva tudo.",
		[4]= "Você pega uma lata. Põe o porta-mapas no latão de leite e o enterra de novo. Que valha como se o pai tivesse chegado.",
	},
	choice= {
		[1]= "Cavar",
		[2]= "Levar o tesouro",
		[3]= "Deixar a parte dele",
	},
},
lead_repair_car= {
	name= "O homem da manivela",
	episode= {
		[1]= [[Um homem vem na sua direção com uma manivela de motor. Levou-a para que não roubassem o caminhão, que não pega. "Entende de motor? Pago em gasolina."]],
	},
	choice= {
		[1]= "Perguntar onde está o caminhão",
	},
},
job_repair_car= {
	name= "O caminhão",
	episode= {
		[1]= "Na carroceria há um guarda-roupa, uma cabra e uma sogra. Os três observam enquanto você ergue o capô. Algo está entalado na mangueira do combustível.",
		[2]= "Você sopra o tubo por meio dia. Sai um feijão. O filho caçula se interessa muito pela paisagem.",
		[3]= "Você tira o feijão em dez minutos e aproveita para regular o ponto. O motorista escuta o motor e lhe dá as velas de reserva. Agora ele não vai precisar delas.",
	},
	choice= {
		[1]= "Trabalhar sem ferramentas",
		[2]= "Pegar as ferramentas",
	},
},
lead_sold_stash= {
	name= "O vendedor",
	episode= {
		[1]= [["Depósito do exército, carne enlatada na graxa. Eu mesmo ia, se não fossem as costas." Ele quer uma garrafa pelo endereço e olha por cima do ombro, embora não haja vivalma.]],
	},
	choice= {
		[1]= "Comprar o endereço",
	},
},
job_sold_stash= {
	name= "O depósito do exército",
	episode= {
		[1]= "O esconderijo existe. Dois homens estão de pé em cima dele, com um papelzinho igual ao seu.",
		[2]= "É todo seu. O papelzinho deles tem no canto o número quatorze. Você decide não se demorar.",
		[3]= "Vocês dividem por três, lata por lata. Depois discutem longamente para que lado foi o vendedor, com aquelas costas.",
	},
	choice= {
		[1]= "Exigir o seu direito",
		[2]= "Propor dividir",
	},
},
job_stash_polar_fox= {
	name= "A despensa da raposa",
	episode= {
		[1]= "Da toca sai o canto de um caixote. Em cima estão arrumadas três cabeças de rato. O lugar tem dono.",
		[2]= "Com as mãos dá para soltar uma tábua e puxar o que está mais perto. Os ratos você põe de volta.",
		[3]= "O caixote sai inteiro. A raposa inspeciona o buraco e aprova. Ficou mais espaçoso.",
	},
	choice= {
		[1]= "Cavar com as mãos",
		[2]= "Desenterrar com a pá",
	},
},
job_polar_bear_fortress= {
	name= "O forte",
	episode= {
		[1]= "O buraco do portão foi tapado com uma cama. Lá dentro há gente que não dorme há várias noites e se assusta com qualquer coisa branca.",
		[2]= "O depósito deles fica sob o assoalho. A julgar pelas etiquetas, nada aqui jamais foi deles.",
		[3]= "Você espalha a carne ao pé do muro e espera. Horas depois, ouve-se alguém mastigar. Logo o forte está vazio. Levaram tudo o que dá para levar correndo.",
	},
	choice= {
		[1]= "Afastar a cama",
		[2]= "Dar comida ao urso junto ao muro",
	},
},
job_stash_handcar= {
	name= "O carrinho de linha",
	episode= {
		[1]= "O carrinho está de rodas para o ar. Se sobrou alguma coisa, está embaixo.",
		[2]= "Você passa meio dia cavando por baixo. Ferramentas não há, mas há uma guia. Até do que roubaram fizeram a papelada.",
		[3]= [[O pé de cabra vira o carrinho na terceira tentativa. Sob o banco há uma guia, e o campo "destino" foi preenchido com toda a honestidade.]],
	},
	choice= {
		[1]= "Cavar por baixo",
		[2]= "Virar com o pé de cabra",
	},
},
job_handcar_siding= {
	name= "O desvio",
	episode= {
		[1]= "No desvio há um vagão fechado. O cadeado foi lubrificado, e não faz sete anos.",
		[2]= [[As ferramentas estão penduradas por tamanho. Na parede, a giz, está "Devolva" e uma coluna de datas. A última tem um mês. Alguém conserta a linha com isto.]],
		[3]= "É um bom jogo de ferramentas, dos de antes. Você não põe data nenhuma.",
		[4]= [[Você só pega da caixa marcada "reserva" e, ao sair, aperta duas juntas. Põe a data.]],
	},
	choice= {
		[1]= "Abrir",
		[2]= "Levar as ferramentas",
		[3]= "Levar as de reserva",
	},
},
job_gigahive_ufa= {
	name= "Os favos de vigia",
	episode= {
		[1]= "Um prédio de nove andares está coberto de cera até o quinto. Do telhado daria para ver aonde vão as abelhas, mas a entrada é vigiada.",
		[2]= "Do telhado fica claro. Todas as estradas do ar levam a um só prédio.",
		[3]= "A fumaça dá sono nas abelhas, e elas deixam você passar, como porteiros depois do almoço. Do telhado se vê o prédio para onde vai a comida.",
	},
	choice= {
		[1]= "Entrar lutando",
		[2]= "Encher a escada de fumaça",
	},
},
job_gigahive_mother= {
	name= "A câmara da cria",
	episode= {
		[1]= "A abelha-mãe ocupa a plateia inteira. Há crias nos camarotes, e pinga mel do lustre.",
		[2]= "O zumbido desce um tom e se desmancha. Dá para levar uma coisa só. Até de manhã, as abelhas dela terão acabado com o resto.",
		[3]= "Há cera para iluminar uma rua inteira. No silêncio, dá para ouvi-la esfriar.",
		[4]= "O mel é escuro e cheira a flor de tília. Então, em algum lugar da cidade, as tílias ainda dão flor.",
	},
	choice= {
		[1]= "Entrar",
		[2]= "Cortar cera",
		[3]= "Pegar mel",
	},
},
}
