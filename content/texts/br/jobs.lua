return {
-- What the steps and events of many have in common
job= {
	go= "O lugar está marcado no mapa.",
	back= "Está feito. Volte ao povoado para receber.",
	backOtherwise= "Não saiu bem como encomendaram. Volte ao povoado. Vão pagar menos e lembrar por mais tempo.",
	talk= "Esperam você no próprio povoado. Procure entre os moradores.",
	bring= "Arranje o que pedem e procure o cliente entre os moradores do povoado.",
	hunt= "Para o cliente, tanto faz onde você os encontra.",
	sell= "Qualquer comprador serve. Eles comparam as contas.",
	carry= "O destinatário está entre os moradores do povoado vizinho.",
	later= "Agora não",
	decline= "Seguir o seu caminho",
	handOver= "Entregar",
},
dailyQuestTitle= "Tarefas do dia",
barQuest= {
	order= {
		name= "O panelão comum",
		text= "Há três semanas a cozinheira faz a mesma coisa e a chama de um jeito diferente a cada dia. O povo começou a notar. Traga o que está na lista.",
	},
	order_medicine= {
		name= "O armário vazio",
		text= "A enfermaria ainda tem o armário e todas as etiquetas. As etiquetas estão em ordem. Falta o que havia atrás delas.",
	},
	order_stoves= {
		name= "Dia de banho",
		text= "A sauna está fria desde o mês passado. A fornalha precisa de conserto, e não há quem vá lá. No bar já se sente o cheiro.",
	},
	order_boots= {
		name= "Um par para três",
		text= "A viúva tem três filhos e um só par de botas para todos, e eles se revezam na escola. O sapateiro costura de graça, se tiver o que costurar.",
	},
	order_wedding= {
		name= "O casamento",
		text= "O primeiro casamento em três anos. Vestido há, de paraquedas, e alianças há, de porca de parafuso. Na mesa, há água.",
	},
	supply= {
		name= "Para a torre",
		text= "As sentinelas passam a mesma munição de turno em turno, mediante assinatura. Já está até brilhando. É preciso mais.",
	},
	loot_details= {
		name= "A bomba d'água",
		text= "A bomba parou, e a água vem em baldes, de um quilômetro e meio daqui. O mecânico anotou do que precisa e foi carregar balde com os outros.",
	},
	order_plan= {
		name= "O plano de compras",
		text= "Nosso posto de compra sobrou de uma repartição e até hoje fixa um plano para si mesmo. O mês está acabando, e o plano está atrasado. Venda qualquer coisa. Eles contam por peça.",
	},
	order_delivery= {
		name= "A remessa",
		text= "Um caixote para os vizinhos. Há quatro anos vai e vem, com uma coisa na ida e outra na volta. Não mexa no lacre.",
	},
	order_delivery2= {
		name= "Remessa urgente",
		text= "Os vizinhos têm difteria, e nós temos soro. O caixote vai com gelo e serragem e aguenta doze dias. Nem tente a pé.",
	},
	passenger= {
		name= "O passageiro",
		text= "Um velho contador quer ir para a casa da filha. As pernas dele não funcionam, então você vai precisar de transporte. A língua funciona.",
	},
	spoken_letter= {
		name= "De viva voz",
		text= [[A velha não enxerga para escrever, e o irmão, que mora no povoado vizinho, não sabe ler. Diga a ele: "Eu estava errada sobre a casa." Só isso.]],
	},
	base_well= {
		name= "O poço",
		text= "A água do poço começou a ter gosto de pelo. Precisa-se de alguém que não ligue para aperto e não conte o que achou.",
	},
	base_watch= {
		name= "A ronda noturna",
		text= "À noite somem batatas das hortas, três de cada vez. Os nossos vigias nunca veem ninguém. É trabalho para alguém de fora.",
	},
	base_scales= {
		name= "A balança",
		text= "O comprador, acusado de roubar no peso, ofendeu-se e exige inspeção. Tem de ser um mecânico de fora.",
	},
	base_sickroom= {
		name= "Noite em claro",
		text= "Na enfermaria ninguém dorme há três dias. Precisa-se de alguém para velar um paciente por uma noite. Não exige experiência.",
	},
	base_school= {
		name= "A aula",
		text= "A professora está doente. É preciso ocupar nove crianças até o almoço, antes que elas mesmas achem o que fazer.",
	},
	base_generator= {
		name= "Luz",
		text= "O gerador morre toda noite na mesma hora. O povo já diz que é um sinal. Precisa-se de alguém com outra opinião.",
	},
	hunt= {
		name= "Rabos",
		text= "Os ratos comeram a aveia para semente e o livro em que ela estava registrada. Pagamos por rabo. Barbante não se aceita.",
	},
	hunt_dogs= {
		name= "A matilha",
		text= "Os cães esperam o carteiro fora da aldeia e o acompanham cada vez mais de perto. O chefe ainda tem coleira. Não leia o que está escrito nela.",
	},
	hunt_wolves= {
		name= "A conta dos lobos",
		text= "Havia onze cabras, há quatro. O pastor dorme no curral com elas e já atende por Mimosa. Diminua os lobos.",
	},
	hunt_boars= {
		name= "A segunda colheita",
		text= "Nós plantamos as batatas e os javalis colhem. O agrônomo propôs dividir, mas eles não respeitam a metade deles. A carne é sua.",
	},
	hunt_bandits= {
		name= "O pedágio",
		text= "Os bandidos tiravam um décimo de cada carga, e a gente aguentava. Agora levaram o carroceiro. A assembleia decidiu não aguentar mais. Falta quem execute.",
	},
	place_stash= {
		name= "Para um dia ruim",
		text= "Se queimarem o povoado, quem sobrar vai precisar comer. Leve este caixote ao lugar combinado e enterre. Não é que esperemos. É que já vimos.",
	},
	take_stash= {
		name= "O velho depósito",
		text= "No primeiro inverno, um dos nossos enterrou um caixote, e desde então vivia dizendo que ia buscar. Ontem me deu o desenho. Ele mesmo não chega mais lá.",
	},
	camp_supply= {
		name= "O corte distante",
		text= "É hora de mandar as provisões dos lenhadores. O último carregador chegou, mas o caixote emagreceu no caminho. Agora nós pesamos.",
	},
	comrade_in_trouble= {
		name= "Atrasado",
		text= "O nosso caçador saiu por três dias, e este é o nono. Ache-o. Se for tarde, traga as coisas dele, para a mulher parar de ir até o portão.",
	},
	line_break= {
		name= "A linha morta",
		text= "O telefone do posto distante está mudo desde terça. Ou foi o fio, ou foi o posto. Estamos torcendo pelo fio.",
	},
	mothers_grave= {
		name= "A grade",
		text= "Nossa padeira não visita o túmulo da mãe há sete anos, e não vai mais conseguir. Pede que alguém veja se a cruz está de pé e arranque o mato.",
	},
	silent_halt= {
		name= "A lanterna baixa",
		text= [[Toda noite a parada dava "linha livre" com a lanterna. Não passa trem há seis anos, mas a gente tinha se acostumado. Faz três noites que a lanterna está um metro mais baixa.]],
	},
	construction_team= {
		name= "Vigas",
		text= "A turma está erguendo um moinho e chegou ao telhado. São cinco, e a viga é para seis.",
	},
	ambush= {
		name= "Tocaia para a tocaia",
		text= "Três vezes limparam as nossas carroças no vau, sempre saindo das mesmas moitas. O próximo comboio sai quando você disser que pode.",
	},
	bandit_camp= {
		name= "Vizinhos",
		text= "Uma gente se mudou para o velho casarão e nos mandou a lista do que devemos até o dia primeiro. Leve a nossa resposta.",
	},
	camp_defence= {
		name= "O campo de feno",
		text= "No campo de feno distante há mulheres e adolescentes, e faz duas noites que as feras rondam. Não dá para largar o feno. Aguentam uns quatro dias.",
	},
	catch_thief= {
		name= "O cofre",
		text= "Meu ajudante foi embora de noite com o cofre e na companhia de um amigo. Traga o cofre. Do ajudante não preciso.",
	},
	destroy_lair= {
		name= "A toca",
		text= "Lobos se instalaram numa manilha bem ao lado da trilha da fonte. Agora buscar água pede quatro pessoas, uma delas para os baldes.",
	},
	reinforcement= {
		name= "Reforços",
		text= "O posto avançado pede vinte homens e uma metralhadora. Temos você. Eles não aguentam mais de três dias.",
	},
	cover_the_fighter= {
		name= "Cobertura",
		text= "Nosso batedor está no alto de uma caixa-d'água, sinalizando com um espelho. Embaixo há loucos. Ele diz que não tem pressa.",
	},
	scientist_rescue= {
		name= "Trabalho de campo",
		text= "Nossa agrônoma foi ao velho laboratório atrás de umas sementes. O cavalo voltou, coberto de teia.",
	},
	mill_ants= {
		name= "O celeiro",
		text= "O grão está saindo sozinho do celeiro distante, em fila indiana, rumo ao mato. O vigia tentou barrar o caminho, e levaram também a espingarda dele.",
	},
	flour_van= {
		name= "Quatro sacos",
		text= "Um furgão branco levou o menino do ferreiro. O padrasto ficou com farinha e um recibo. O furgão passa a noite no velho posto de controle. A mãe juntou o que pôde.",
	},
	base_keys= {
		name= "As chaves",
		text= "Uma vez por ano o almoxarife visita o irmão, e não há com quem deixar as chaves. Aqui todo mundo é compadre de alguém. Você não é.",
	},
	base_vote= {
		name= "A apuração",
		text= "Dois irmãos disputam o cargo de chefe. Cada um exige que os votos sejam contados por alguém que não seja nem dele nem do outro. Sobra você.",
	},
	winter_ice= {
		name= "A adega de gelo",
		text= "Do gelo todos se lembram no calor. Só que é agora que se serra: quarenta blocos, e para a adega. Voluntários há tantos quanto gelo no verão.",
	},
	winter_roof= {
		name= "Neve no telhado",
		text= "O telhado do refeitório range o almoço inteiro, e as pessoas deram para comer depressa. A neve tem que descer antes do telhado.",
	},
	winter_poles= {
		name= "A estrada de inverno",
		text= "A estrada do pântano existe de dezembro a março, e só enquanto as balizas estão de pé. No meio do caminho elas deram para desviar as carroças. Ponha cada uma no lugar.",
	},
	find_dog= {
		name= "Ruiva",
		text= "Um velho perdeu a cadela. Ruiva, uma orelha em pé. Foi para os lados dos barrancos há três dias.",
	},
	found_map= {
		name= "X marca o lugar",
		text= [[O mapa é de lápis de cor, mas tem escala e uma seta para o norte. Na cruz está escrito: "Tesouro. Não mexer!!!"]],
	},
	repair_car= {
		name= "O caminhão",
		text= "O caminhão de um motorista quebrou, levando a família dele e tudo o que eles têm. Ele foi buscar ajuda, e você vai até o caminhão.",
	},
	sold_stash= {
		name= "Coisa certa",
		text= "Você comprou de um passante o lugar de um esconderijo. Ele jurou que só vendia a você.",
	},
	stash_polar_fox= {
		name= "A despensa da raposa",
		text= "A raposa voltou com terra no focinho e um pedaço de papel oleado. Achou alguma coisa e está disposta a mostrar.",
	},
	polar_bear_fortress= {
		name= "O rastro do urso",
		text= "O urso voltou com parte de um portão no pescoço. Em algum lugar perto há um forte com muita comida e um pedaço de portão a menos.",
	},
	base_invitation= {
		name= "A notícia correu",
		text= "Um homem na estrada tinha um recado: num povoado já ouviram falar de você, e no bar há trabalho. Só de aparecer, já se ganha alguma coisa.",
	},
	stash_handcar= {
		name= "O carrinho de linha",
		text= "Dizem que, pouco antes da guerra, uns ferroviários sumiram com um carrinho de linha cheio de ferramentas e o esconderam até dias melhores. Foi visto ao pé de um aterro.",
		step= {
			[2]= "Debaixo do banco havia uma guia. A carga ficou num desvio, mais adiante no ramal.",
		},
	},
	gigahive_ufa= {
		name= "A colmeia de Ufa",
		text= "Ufa zumbe tanto que se ouve a um dia de caminhada. Todo verão solta um enxame, e cada um pousa mais perto das pessoas. Os povoados fizeram uma vaquinha.",
		step= {
			[2]= "Você passou pelos favos de vigia. A abelha-mãe está em outro prédio, para onde levam a comida.",
			[3]= "A colmeia se calou. Volte ao povoado. Provavelmente já notaram.",
		},
	},
},
}
