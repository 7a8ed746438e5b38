return {
-- Settlements and their people
npc= {
	default= {
		name= {"Comerciante", "Artesão"},
		episode= {
			[1001]= "O portão range e deixa você entrar. Fumaça, cachorros, olhares de desconhecidos. Aqui mora gente.",
			[1002]= [["Olhe, escolha, negocie. Mas não ponha a pata na mercadoria."]],
			[1003]= [["O material é seu, as mãos são minhas. O que vamos fazer?"]],
			[1004]= "Compram:",
			[1005]= "Fazem:",
			[1006]= [["O que você quer?"]],
		},
		choice= {
			[1001]= "Dar uma volta e falar com o povo",
			[1002]= "Ir ao chefe",
			[1003]= "Ir ao comerciante",
			[1004]= "Pedir uma cama",
			[1005]= "Sair",
			[1006]= "Até mais.",
		},
	},
	ignat= {
		name= "Ignat",
		choice= {
			[5]= [["O que você quer?"]],
		},
	},
},
findPerson= "Com quem quer falar?",
nurse= "Médico",
conductor= "Condutor",
buyer= "Comprador",
workshop= "Oficina",
baseQuests= "Trabalho",
wheelOfFortune= "Roda da Fortuna",
renewalBase= "Carga nova",
renewalBaseConfirm= "Apressar as carroças? Mercadorias e encomendas se renovam na hora.",
baseUpdateNeedInternet= "Não há entregas enquanto não houver conexão.",
not_enough_reputation= "Aqui mal conhecem você.",
outsider= "De fora",
newbie= "Novato",
friend= "Dos nossos",
respected= "Respeitado",
authority= "Autoridade",
legend= "Lenda",

-- The bar
barman_text= [["Há serviços aqui que não se fazem sozinhos. Escolha."]],
renewalQuest= "Quadro cheio em",
allQuestAvailable= "O quadro está cheio",
haveToMuchQuests= "Termine primeiro o que já pegou.",
needDecorateSpruce= "Enfeite a árvore primeiro.",
needLevel= "Você precisa do nível",

-- Trade, workshop, medic and train
production= "Fazer",
ubgrade= "Melhorar",
research= "Pesquisar",
researchProgress= "Pesquisa",
needWorkshopLevel= "Exige oficina de nível <num>",
restoreHealth= "Me remende",
removeRadiation= "Eliminar a radiação",
healAllDiseas= "Curar tudo",
route= "Rota",
cargo= "Carga",
letsGo= "Todos a bordo",
baseBid= "Aposta",
baseWin= "Prêmio",
wheelGirl= {
	idle= {
		"Gire aí, meu bem. A roda não quer saber quem você é.",
		"A sorte hoje está sóbria. Não é todo dia.",
		"Tampinha não dá cria no bolso.",
		"Fique aí e pense. Ou não pense, é mais divertido.",
	},
	spin= {"Lá vai ela!", "Nem respire.", "Espere, espere..."},
	win1= {
		"Empatou. Considere vitória.",
		"Fácil vem, fácil fica.",
		"A roda se lembra de você.",
		"Ninguém ganha, ninguém chora.",
	},
	win2= {
		"O dobro! É a janta.",
		"Nada mau para começar.",
		"Viu? Eu falei.",
		"Pegue enquanto está quente.",
	},
	win3= {"O triplo. Alguém vai dormir em cama hoje.", "Opa. Gostei de você.", "Mais uma?"},
	win5= {
		"Cinco vezes! Não saia tilintando por aí.",
		"Onde você estava ontem, sortudo?",
		"A roda está rangendo de inveja.",
	},
	win10= {"Dez! Nem me lembro da última."},
	win20= {"Vinte. Vou ver se quebrou.", "Você e essa roda estão de caso?"},
	win30= {"Trinta! O patrão me demite."},
	win50= {"Cinquenta. Estamos fechando.", "Case comigo."},
},

-- Shared by all tasks
quests= {
	common_complite= "Tenho tudo o que é preciso. Hora de voltar e receber.",
},
embaLabLevelHint= [["Com este equipamento não avanço mais. Leve a pesquisa até o nível <num>."]],

-- Guests of the New Year
monopolistSanta= "Vovô Gelo magnata",
caveSanta= "Vovô Gelo das cavernas",
bearSanta= "Vovô Gelo urso",
cyberSanta= "Vovô Gelo cibernético",
}
