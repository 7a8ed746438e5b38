return {
-- Settlements and their people
npc= {
	default= {
		name= {"Mercante", "Artigiano"},
		episode= {
			[1001]= "Il cancello cigola e ti lascia entrare. Fumo, cani, occhi di sconosciuti. Qui si vive.",
			[1002]= "«Guarda, scegli, scambia. Giù le zampe dalla merce».",
			[1003]= "«Il materiale è tuo, le mani sono mie. Cosa facciamo?»",
			[1004]= "Comprano:",
			[1005]= "Fanno:",
			[1006]= "«Cosa vuoi?»",
		},
		choice= {
			[1001]= "Guardati intorno e parla con la gente",
			[1002]= "Vai dal capo",
			[1003]= "Vai dal mercante",
			[1004]= "Chiedi un letto",
			[1005]= "Vai via",
			[1006]= "«Stammi bene».",
		},
	},
	ignat= {
		name= "Ignat",
		choice= {
			[5]= "«Cosa vuoi?»",
		},
	},
},
findPerson= "Da chi vuoi andare?",
nurse= "Infermeria",
conductor= "Capotreno",
buyer= "Compratore",
workshop= "Officina",
baseQuests= "Lavori",
wheelOfFortune= "Ruota della fortuna",
renewalBase= "Nuovi arrivi",
renewalBaseConfirm= "Mettere fretta ai carri? Merci e commissioni si rinnoveranno subito.",
baseUpdateNeedInternet= "Senza connessione niente consegne.",
not_enough_reputation= "Qui ti conoscono appena.",
outsider= "Forestiero",
newbie= "Nuovo arrivato",
friend= "Uno di noi",
respected= "Stimato",
authority= "Autorità",
legend= "Leggenda",

-- The bar
barman_text= "«Ci sono lavori che non si fanno da soli. Scegli».",
renewalQuest= "Bacheca piena tra",
allQuestAvailable= "La bacheca è piena",
haveToMuchQuests= "Prima finisci ciò che hai accettato.",
needDecorateSpruce= "Prima addobba l'albero.",
needLevel= "Serve il livello",

-- Trade, workshop, medic and train
production= "Produci",
ubgrade= "Migliora",
research= "Studia",
researchProgress= "Ricerca",
needWorkshopLevel= "Serve un'officina di livello <num>",
restoreHealth= "Rimettimi in sesto",
removeRadiation= "Via le radiazioni",
healAllDiseas= "Cura tutto",
route= "Percorso",
cargo= "Carico",
letsGo= "In carrozza",
baseBid= "Puntata",
baseWin= "Vincita",
wheelGirl= {
	idle= {
		"Gira, tesoro. Alla ruota non importa chi sei.",
		"Oggi la fortuna è sobria. Non capita spesso.",
		"I tappi in tasca non si riproducono.",
		"Stai lì e pensaci. O non pensarci, è più divertente.",
	},
	spin= {"E va!", "Non respirare.", "Aspetta, aspetta…"},
	win1= {
		"Pari. Chiamiamola vittoria.",
		"Com'è venuto, così resta.",
		"La ruota ti riconosce.",
		"Nessuno vince, nessuno piange.",
	},
	win2= {
		"Doppio! C'è la cena.",
		"Niente male, per cominciare.",
		"Visto? Te l'avevo detto.",
		"Prendi finché è caldo.",
	},
	win3= {"Triplo. Stanotte qualcuno dorme in un letto.", "Ohi. Tu mi piaci.", "Un altro giro?"},
	win5= {
		"Cinque volte! Fuori non tintinnare.",
		"Dov'eri ieri, fortunello?",
		"La ruota cigola d'invidia.",
	},
	win10= {"Dieci! L'ultima volta non me la ricordo."},
	win20= {"Venti. Vado a vedere se si è rotta.", "Tu e la ruota avete una storia?"},
	win30= {"Trenta! Il capo mi licenzia."},
	win50= {"Cinquanta. Si chiude.", "Sposami."},
},

-- Shared by all tasks
quests= {
	common_complite= "Ho tutto quel che serve. È ora di tornare per la ricompensa.",
},
embaLabLevelHint= "«Con questa attrezzatura non vado oltre. Porti la ricerca al livello <num>».",

-- Guests of the New Year
monopolistSanta= "Nonno monopolista",
caveSanta= "Nonno delle caverne",
bearSanta= "Nonno orso",
cyberSanta= "Cybernonno",
}
