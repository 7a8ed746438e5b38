return {
buried_alive= {
	name= "Fino al collo",
	episode= {
		[1]= "Da un cumulo di scorie spunta una testa con la pelle punteggiata di carbone. «Mi ha sepolto la mia squadra», dice. «Per aver nascosto una pepita. Non mento, l'ho nascosta». Un corvo si è già accomodato lì accanto.",
		[2]= "Si scopre che l'uomo la pepita l'ha ingoiata, e in questo momento non può consegnarla. Promette di farlo appena può.",
		[3]= "«Hanno cominciato così anche loro», dice la testa, e chiude gli occhi.",
	},
	choice= {
		[1]= "Dissotterralo",
		[2]= "Scava con le mani",
		[3]= "Prima chiedi dov'è la pepita",
		[4]= "Scaccia il corvo e vai",
	},
},
miner_repays= {
	name= "Il cercatore",
	episode= {
		[1]= "Un uomo con la faccia punteggiata di carbone setaccia un ruscello. Ci metti un po' a riconoscerlo, ora che ha anche un corpo. «La pepita è passata», dice. «L'ho lavata. È messa via per te».",
		[2]= "La scatola di fiammiferi pesa come un ferro da stiro. Non c'è niente da comprarci, ma l'uomo ci ha messo impegno.",
		[3]= "Quattro ore nell'acqua gelata. La pepita che trovi ce l'ha messa l'uomo, e nessuno dei due ne parla.",
	},
	choice= {
		[1]= "Prendila",
		[2]= "Di' che preferiresti imparare",
	},
},
shell_town= {
	name= "Giorno di paga",
	episode= {
		[1]= "Delle donne spingono fuori da una fabbrica una carriola di ferri da stiro: il direttore paga ancora gli stipendi in prodotti. Per i ferri nessuno dà più pane. Tu hai l'aria di uno che due parole le sa dire.",
		[2]= "Nella cassaforte del direttore ci sono farina e altri ferri da stiro. Anche lui si pagava così, solo meglio.",
		[3]= "Il direttore obietta che il vomere a catalogo non c'è. Viene registrato come «ferro, tipo da campo».",
		[4]= "È la prima vendita in due anni. Ti danno la garanzia.",
	},
	choice= {
		[1]= "Di' due parole alle guardie del direttore",
		[2]= "Mostra come rifare lo stampo per vomeri",
		[3]= "Compra un ferro",
	},
},
salt_well= {
	name= "Il pozzo",
	episode= {
		[1]= "Ai due lati di un pozzo nella steppa ci sono due famiglie armate. Una ha il secchio, l'altra la corda. Sono lì da ieri.",
		[2]= "Si conviene che nessuna parte ha ceduto; hanno prestato tutte e due a un estraneo. Tiri su quaranta secchi.",
		[3]= "Bevi nel silenzio più assoluto. La corda te la tolgono insieme, ed è la prima cosa che fanno in comune.",
	},
	choice= {
		[1]= "Vai avanti e indietro a convincerli",
		[2]= "Attingi con roba tua",
		[3]= "Non t'immischiare",
	},
},
wild_horses= {
	name= "Il branco",
	episode= {
		[1]= "Una cavalla è rimasta indietro, trascinando un rotolo di filo spinato. Il puledro le gira intorno. Lungo il crinale arrivano i lupi, senza fretta.",
		[2]= "Mentre sei occupato coi lupi, la cavalla si libera da sola. A te resta il filo.",
		[3]= "Alla cavalla dici tutto ciò che ricordi dei motori diesel. Lei ascolta e sta ferma.",
		[4]= "Togli l'ultimo giro, e la cavalla ti ringrazia con una zampa posteriore.",
		[5]= "Di carne ce n'è tanta. Il puledro ti segue a lungo. Hai addosso l'odore di sua madre.",
	},
	choice= {
		[1]= "Mettiti in mezzo",
		[2]= "Avvicinati e liberala",
		[3]= "Arriva prima dei lupi",
	},
},
model_town= {
	name= "L'insediamento",
	episode= {
		[1]= "Una via di case intatte, con gente alle finestre. Saluti con la mano prima di capire: è un poligono, e sono manichini. Uno di loro, a tavola, sbatte le palpebre.",
		[2]= "Quello vivo ti presenta la moglie e la suocera. Lo sa che sono di cartapesta. «Ma a loro non può succedere niente», dice, e serve tutti.",
		[3]= "Per l'esperimento ai manichini avevano dato scatolette vere. Mentre spogli un capofamiglia, quello a tavola cerca di non sbattere le palpebre.",
	},
	choice= {
		[1]= "Salutali tutti, uno per uno",
		[2]= "Fruga nelle case",
	},
},
silo_hatch= {
	name= "Il sito",
	episode= {
		[1]= "In mezzo al nulla c'è un coperchio di cemento, scostato. Il silo è vuoto. Accanto c'è una porta con la serratura a lettere, e sulla porta, col gesso: «Perdonateci».",
		[2]= "Due sedie e due chiavi, girate tutte e due. C'erano scorte per sei mesi. È stata aperta una razione.",
		[3]= "Le pareti sono fuse in vetro. Dal fondo il cielo è grande come una moneta, e lo attraversa un uccello.",
	},
	choice= {
		[1]= "Trova le lettere",
		[2]= "Calati nel silo",
		[3]= "Tira dritto",
	},
},
locust_day= {
	name= "Locuste",
	episode= {
		[1]= "Il cielo fruscia. Una famiglia corre per il campo con delle lenzuola, urlando. Solo il nonno non corre. Accende la stufa e tira fuori tutte le teglie.",
		[2]= "Salvi un pezzo grande come un letto. Basterà per la semina.",
		[3]= "Vengono fuori undici sacchi di locuste. «Il grano ne avrebbe fatti sei», dice il nonno.",
	},
	choice= {
		[1]= "Corri con un lenzuolo",
		[2]= "Aiuta il nonno",
		[3]= "Aspetta a bocca chiusa",
	},
},
eleven_minutes= {
	name= "Undici minuti",
	episode= {
		[1]= "In mezzo alla steppa c'è un elicottero, lavato di fresco. «C'è carburante per undici minuti», dice il pilota. «Ho calcolato tutto. In undici minuti da qui non si arriva da nessuna parte».",
		[2]= "Sulla mappa c'è un cerchio grande come un piattino, con dentro la steppa. Un dito più in là è sottolineato un villaggio. «Mio fratello», dice il pilota. «Quattordici minuti».",
		[3]= "I filtri sono puliti e adesso l'elicottero partirebbe. Al pilota questo non rende le cose più facili.",
		[4]= "Travasi il carburante nelle taniche. Il pilota guarda scendere la lancetta, e il viso gli si distende.",
		[5]= "Per undici minuti l'elicottero ruggisce senza muoversi dal posto. Poi è silenzio, e vedi gente alzarsi da fossi e capanne interrate, a un chilometro l'uno dall'altro. Ognuno credeva di essere il solo qui.",
		[6]= "L'uomo ti guarda. Non gli era mai venuto in mente: è un pilota. Resti lì col secchio e lo straccio, a contare. All'undicesimo minuto il rumore finisce, con dolcezza, come si deve.",
	},
	choice= {
		[1]= "Chiedi dove deve andare",
		[2]= "Dai un'occhiata al motore",
		[3]= "Scambia carne in scatola col carburante",
		[4]= "Vai per la tua strada",
		[5]= "Accendilo e lascialo a terra",
		[6]= "Di' che tre minuti si possono fare a piedi",
	},
},
}
