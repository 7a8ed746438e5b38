return {
-- Settlements and their people
npc= {
	default= {
		name= {"Händler", "Handwerker"},
		episode= {
			[1001]= "Das Tor knarrt und lässt dich ein. Rauch, Hunde, fremde Blicke. Hier wohnen Leute.",
			[1002]= "„Schauen, wählen, tauschen. Pfoten weg von der Ware.“",
			[1003]= "„Dein Material, meine Hände. Was machen wir?“",
			[1004]= "Angekauft wird:",
			[1005]= "Gefertigt wird:",
			[1006]= "„Was willst du?“",
		},
		choice= {
			[1001]= "Umsehen und mit den Leuten reden",
			[1002]= "Zum Ältesten gehen",
			[1003]= "Zum Händler gehen",
			[1004]= "Nach einem Bett fragen",
			[1005]= "Gehen",
			[1006]= "„Mach's gut.“",
		},
	},
	ignat= {
		name= "Ignat",
		choice= {
			[5]= "„Was willst du?“",
		},
	},
},
findPerson= "Zu wem willst du?",
nurse= "Sanitäter",
conductor= "Schaffner",
buyer= "Aufkäufer",
workshop= "Werkstatt",
baseQuests= "Arbeit",
wheelOfFortune= "Glücksrad",
renewalBase= "Neue Ware",
renewalBaseConfirm= "Dem Wagen Beine machen? Waren und Aufträge erneuern sich sofort.",
baseUpdateNeedInternet= "Ohne Verbindung keine Lieferung.",
not_enough_reputation= "Hier kennt man dich kaum.",
outsider= "Fremder",
newbie= "Neuling",
friend= "Einer von uns",
respected= "Geachtet",
authority= "Autorität",
legend= "Legende",

-- The bar
barman_text= "„Von allein macht sich die Arbeit hier nicht. Such dir was aus.“",
renewalQuest= "Brett voll in",
allQuestAvailable= "Das Brett ist voll",
haveToMuchQuests= "Bring erst zu Ende, was du angenommen hast.",
needDecorateSpruce= "Schmück erst den Baum.",
needLevel= "Nötig ist Stufe",

-- Trade, workshop, medic and train
production= "Herstellen",
ubgrade= "Ausbauen",
research= "Erforschen",
researchProgress= "Forschung",
needWorkshopLevel= "Braucht eine Werkstatt der Stufe <num>",
restoreHealth= "Flick mich zusammen",
removeRadiation= "Strahlung ausspülen",
healAllDiseas= "Alles heilen",
route= "Strecke",
cargo= "Fracht",
letsGo= "Alles einsteigen",
baseBid= "Einsatz",
baseWin= "Gewinn",
wheelGirl= {
	idle= {
		"Dreh schon, Süßer. Dem Rad ist egal, wer du bist.",
		"Fortuna ist heute nüchtern. Kommt selten vor.",
		"Kronkorken vermehren sich nicht in der Tasche.",
		"Steh da und denk nach. Oder lass es, ist lustiger.",
	},
	spin= {"Und rund geht's!", "Nicht atmen.", "Gleich, gleich …"},
	win1= {
		"Plus minus null. Nennen wir's Sieg.",
		"Wie gewonnen, so behalten.",
		"Das Rad erinnert sich an dich.",
		"Keiner gewinnt, keiner weint.",
	},
	win2= {
		"Doppelt! Das reicht fürs Abendbrot.",
		"Nicht schlecht für den Anfang.",
		"Siehst du? Hab ich doch gesagt.",
		"Nimm's, solange es warm ist.",
	},
	win3= {"Dreifach. Heute schläft jemand im Bett.", "Oh. Du gefällst mir.", "Noch eine Runde?"},
	win5= {
		"Fünffach! Klimper draußen nicht damit.",
		"Wo warst du gestern, Glückspilz?",
		"Das Rad knarrt vor Neid.",
	},
	win10= {"Zehn! An den Letzten kann ich mich nicht erinnern."},
	win20= {"Zwanzig. Ich seh mal nach, ob es kaputt ist.", "Habt ihr was miteinander, du und das Rad?"},
	win30= {"Dreißig! Der Chef wirft mich raus."},
	win50= {"Fünfzig. Wir schließen.", "Heirate mich."},
},

-- Shared by all tasks
quests= {
	common_complite= "Ich habe alles, was ich brauche. Zeit, die Belohnung zu holen.",
},
embaLabLevelHint= "„Mit diesen Geräten komme ich nicht weiter. Bringen Sie die Forschung auf Stufe <num>.“",

-- Guests of the New Year
monopolistSanta= "Monopolfrost",
caveSanta= "Höhlenfrost",
bearSanta= "Bärenfrost",
cyberSanta= "Cyberfrost",
}
