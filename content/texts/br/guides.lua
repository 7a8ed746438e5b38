return {
-- Advice that comes when the survivor is in trouble
advice= "Dica",
acceptQuest= "Aceitar",
newAdvice= "Nova dica",
itsImportant= "Bom saber",
adviceList= {
	"Você pegou uma dose. Saia do terreno contaminado e procure remédio antes que a doença se sinta em casa.",
	"Ninguém vai longe com uma ferida dessas. Enfaixe: toda farmácia tem ataduras, se você chegar a uma.",
},
advices= {
	"Beba antes de ter sede.",
	"Não leve para a estrada o que não dá para comer nem vestir.",
	"Primeiro olhe em volta, depois entre.",
	"Poupe os fósforos. Não é em todo lugar que se acha fogo.",
	"Deixe livre o caminho de volta.",
},

-- The topics of the help list: health 1-2, food 3-5, water 6-8, energy 9-10, radiation 11-15, experience 17-18, search 19-20, weather 21
newAdvices= {
	"Feridas, doenças, fome e sede tiram sua saúde. Quando ela chega a zero, acabou.",
	"A saúde volta com o sono, se você comeu e bebeu. Remédios e os médicos dos povoados são mais rápidos.",
	"A barriga vai esvaziando de hora em hora. De estômago vazio, você paga com a saúde.",
	"Há comida em casas, lojas e hortas abandonadas. Também dá para caçar e pescar.",
	"Asse a carne crua na fogueira. Deixe o estragado e o duvidoso para algum desafeto.",
	"A sede chega antes da fome e não tem paciência.",
	"Pegue água em margens e poços. No inverno, derreta gelo.",
	"Ferva ou filtre a água suja. Senão ela sai de você e leva a saúde junto.",
	"Andar, vasculhar e cortar lenha gastam energia. Sem ela não dá para vasculhar nem caçar.",
	"O sono devolve a energia. Perto da fogueira se dorme melhor.",
	"A radiação se acumula em terreno contaminado. O painel de baixo mostra quanto você absorveu e quanto cada hora acrescenta.",
	"Passou de cem, começa a doença da radiação. A cada cem a mais, ela piora.",
	"Máscaras, respiradores e roupa grossa protegem. Os filtros não duram para sempre.",
	"Remédios, destilados, mel e oxicoco eliminam a radiação.",
	"O mais seguro é ficar longe de onde as árvores são vermelhas e nenhum pássaro canta.",
	"Na dúvida, dê a volta.",
	"Vasculhar, lutar, criar coisas e cumprir tarefas dos povoados rende experiência.",
	"Cada nível traz receitas e habilidades. Escolha as que servem ao seu caminho.",
	"Entre num prédio e escolha Vasculhar. As porcentagens mostram quanto ainda se pode achar.",
	"Com luz você vasculha mais rápido e acha mais. Muitos prédios nem podem ser vasculhados no escuro.",
	"O clima muda mais ou menos toda semana. Ele decide até onde você chega, o que acha e quem encontra.",
},

-- The building with several rooms
hugeLocationHint= "Prédios grandes têm várias partes. Cada uma é vasculhada em separado.",
searchLocationHint= "A parte vasculhada perde a cor. Veja todas: o melhor costuma estar onde todo mundo teve preguiça de subir.",

-- Levels and radiation, explained
hint_leveling= {
	text= "Por aqui, ganha experiência quem está vivo e ocupado. Ela vem de:",
	exp_source_list= {
		"vasculhar prédios e campo aberto",
		"vencer lutas",
		"criar, cozinhar e consertar",
		"tarefas dos povoados",
		"encontros na estrada",
	},
	text2= "Cada nível traz uma habilidade, e quase todos, receitas.",
},
hint_radiation= {
	[1]= {
		title= "Doença",
		text= "A doença da radiação vem em estágios. Cada um começa quando você recebe mais esta dose:",
		text2= "Quanto mais alto o estágio, menos força você tem e mais rápido a saúde se vai.",
	},
	[2]= {
		title= "Remédios",
		text= "Remédios, destilados e algumas coisas da floresta eliminam a radiação:",
	},
	[3]= {
		title= "Proteção",
		text= "Cubra o rosto. Quanto mais vedada a máscara, menos radiação chega até você:",
	},
	screen1= "O que você absorveu",
	screen2= "O que cada hora soma",
},

-- Words of the tasks that the map and its banners show
missionGranted= "Nova tarefa",
missionUpdated= "Tarefa atualizada",
missionComplite= "Tarefa cumprida",
missionFailed= "Tarefa não cumprida",
reward= "Recompensa",
}
