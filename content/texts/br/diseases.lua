return {
disesas_and_traumas= "Doenças e ferimentos",
buff= "Bônus",
fullhealth= "Você está bem. Isso é raro.",
duration= "Resta",
incurableDisease= "Não passa sozinho",
healNeedThrough= "Próximo curativo em <num>",
addictionSatisfied= "A vontade volta em <num>",
effectEnded= "Passou:",
takePainkiller= "Tomar analgésico",
diseases= {
	healAction= "Tratar",
	heal= "Tratamento",
	healValuePlus= "Cura",
	iCantWear= "O ferimento não deixa você equipar isto.",
	cureLuxation= "Pôr no lugar e enfaixar",
	fixBroken= "Pôr uma tala",
	healBullet= "Tirar a bala e costurar",
	healCauterize= "Cauterizar sem costurar",
	sewWound= "Costurar a ferida",
	cauterize= "Cauterizar sem costurar",
	rinse= "Lavar e enfaixar",
	broken= "Fratura:",
	luxation= "Luxação:",
	bullet_wound= "Ferimento a bala:",
	laceration= "Corte fundo:",
	acid_burn= "Queimadura de ácido:",
	burn= "Queimadura:",
	ArmLeft= "braço esquerdo",
	ArmRight= "braço direito",
	LegLeft= "perna esquerda",
	LegRight= "perna direita",
	ribs= "costelas",
	body= "tronco",
	head= "cabeça",
	luxation_arm= {
		name= "Braço deslocado",
		description= "O ombro não está onde deveria. O braço continua seu, se é que adianta.",
	},
	luxation_leg= {
		name= "Perna deslocada",
		description= "O pé aponta para onde quer. Dá para andar, mas nem longe nem calado.",
	},
	broken_arm= {
		name= "Braço quebrado",
		description= "Estalou baixinho, quase com educação. Agora tudo se faz com uma mão só.",
	},
	broken_leg= {
		name= "Perna quebrada",
		description= "Por aqui, perna quebrada tinha outro nome: fim. Você precisa de tábua, ataduras e paciência. Assim não dá para andar sobre duas rodas.",
	},
	broken_ribs= {
		name= "Costelas quebradas",
		description= "Respirar, vez sim, vez não. Rir, nunca. As alças da mochila apertam bem onde dói.",
	},
	broken_head= {
		name= "Trauma na cabeça",
		description= "A cabeça zumbe como um transformador. Tudo vem em dobro, inclusive a mira.",
	},
	bullet_wound_arm= {
		name= "Tiro no braço",
		description= "Deixaram você ficar com a bala. Os dedos adormecem e a manga vai pesando.",
	},
	bullet_wound_leg= {
		name= "Tiro na perna",
		description= "A bota está encharcada, e não há uma poça à vista.",
	},
	bullet_wound_body= {
		name= "Tiro no tronco",
		description= "Um furinho na frente. Melhor não pensar nas costas. Tire a bala, costure, deite-se.",
	},
	bullet_wound_head= {
		name= "Tiro na cabeça",
		description= "Foi de raspão, ou não haveria quem lesse isto. Nenhuma máscara cabe sobre a atadura.",
	},
	laceration_arm= {
		name= "Braço rasgado",
		description= "A fera puxou para um lado, você para o outro. Houve perdas de ambas as partes.",
	},
	laceration_leg= {
		name= "Perna rasgada",
		description= "Os dentes entraram na panturrilha e demoraram a sair. Você deixa um rastro de sangue, e não é o único que sabe lê-lo.",
	},
	laceration_body= {
		name= "Tronco rasgado",
		description= "Quatro linhas caprichadas do ombro ao cinto. O casaco não tem salvação. Você ainda tem.",
	},
	acid_burn_arm= {
		name= "Ácido no braço",
		description= "O veneno chia e entra por baixo das unhas. Água e sabão, muita água.",
	},
	acid_burn_leg= {
		name= "Ácido na perna",
		description= "O ácido acabou com a calça e está começando em você. Lave enquanto há o que lavar.",
	},
	acid_burn_body= {
		name= "Ácido no tronco",
		description= "O ácido não tem pressa nem outro compromisso. Lave as feridas antes que ele chegue às costelas.",
	},
	acid_burn_head= {
		name= "Ácido na cabeça",
		description= "Você ainda tem os olhos. As boas notícias acabam aí.",
	},
	rad_disease1= {
		name= "Doença da radiação I",
		description= "Há um gosto de ferro na boca, e o café da manhã quer sair. Boa hora para ir embora de onde o contador Geiger estala.",
	},
	rad_disease2= {
		name= "Doença da radiação II",
		description= "O cabelo fica no gorro, a gengiva sangra, as pernas estão bambas. Sem remédio, piora.",
	},
	rad_disease3= {
		name= "Doença da radiação III",
		description= "O corpo se rende peça por peça. Médico, remédio, terreno limpo. Nessa ordem, e hoje.",
	},
	food_poison= {
		name= "Intoxicação alimentar",
		description= "O cheiro estava estranho. Você notou que estava estranho.",
	},
	dysentery= {
		name= "Disenteria",
		description= "A água parecia limpa. Agora sai mais rápido do que você consegue beber.",
	},
	blood_poisoning= {
		name= "Infecção no sangue",
		description= "Uma linha vermelha sobe da ferida. Está a uns três dias do coração.",
	},
	hangover= {
		name= "Ressaca",
		description= "Ontem você sabia como consertar o mundo. Hoje o amanhecer faz barulho demais.",
	},
	smoke_addiction= {
		name= "Vício em tabaco",
		description= "As mãos não param de apalpar os bolsos vazios. Um maço resolveria tudo, até amanhã.",
	},
	alcohol_addiction= {
		name= "Vício em bebida",
		description= "Primeiro você bebia para se aquecer. Depois se aquecia para beber.",
	},
	fairy_dust_addiction= {
		name= "Vício em pó de fada",
		description= "Sem ele o mundo é cinza e real. A segunda parte é pior.",
	},
	body_builder= {
		name= "Vício em esteroides",
		description= "Os músculos têm saudade da agulha. O resto de você, não.",
	},
	painkiller= {
		name= "Analgésico",
		description= "As feridas continuam lá. Só pararam de dar notícias.",
	},
	ap_start_1= {
		name= "Alerta",
		description= "O coração bate como um bom motor a diesel. Na luta, você já começa com mais pontos de ação.",
	},
	speed_walk= {
		name= "Passo leve",
		description= "As pernas andam sozinhas. Você só precisa guiar.",
	},
	energy_max_1= {
		name= "Reservas",
		description= "Comida quente, farta e com açúcar. Dá para um dia como os de antigamente.",
	},
	weapon_range= {
		name= "Vista aguçada",
		description= "Você distingue cada galho ao longe. E o que estiver atrás dele.",
	},
	dodge_chance_1= {
		name= "Ágil",
		description= "O corpo sai da frente antes de dar tempo de sentir medo.",
	},
	max_hp_1= {
		name= "Boa saúde",
		description= "Boa cor, bom apetite, sono pesado. O pessoal daqui acha suspeito.",
	},
	melee_counter_attack= {
		name= "Pavio curto",
		description= "Você responde a um golpe mais depressa que a uma pergunta.",
	},
	workload_walk_1= {
		name= "Ombros largos",
		description= "A mochila parece mais leve. Veja se não furou.",
	},
	metokoin= {
		name= "Metocoína",
		description= "Pílula do exército: um dia quase sem cansaço e com mais fome.",
	},
	radiation_resist= {
		name= "Radioproteção",
		description= "Iodo e antirrad. O contador Geiger ainda estala, mas não é com você.",
	},
	aquavit= {
		name= "Aquavita",
		description= "A água da vida, quarenta graus. Quente por dentro. Lá fora, tanto faz.",
	},
	christmas_mood= {
		name= "Clima de Ano-Novo",
		description= "Cheira a pinheiro e tangerina. Por um instante parece que ainda não deu meia-noite e tudo está por vir.",
	},
},
}
