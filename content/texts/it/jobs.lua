return {
-- What the steps and events of many have in common
job= {
	go= "Il posto è segnato sulla mappa.",
	back= "È fatta. Torna all'insediamento per la paga.",
	backOtherwise= "Non è andata proprio come ordinato. Torna all'insediamento: pagheranno meno e se ne ricorderanno più a lungo.",
	talk= "Ti aspettano nell'insediamento stesso. Fai un salto dalla gente del posto.",
	bring= "Procura ciò che chiedono e trova il committente tra la gente dell'insediamento.",
	hunt= "Dove li trovi, al committente non importa.",
	sell= "Va bene qualsiasi compratore. I conti li confrontano.",
	carry= "Il destinatario lo trovi tra la gente dell'insediamento vicino.",
	later= "Non ora",
	decline= "Tira dritto",
	handOver= "Consegna",
},
dailyQuestTitle= "Lavori di oggi",
barQuest= {
	order= {
		name= "Il pentolone comune",
		text= "Per tre settimane la cuoca ha fatto sempre lo stesso piatto chiamandolo ogni giorno in modo diverso. La gente comincia ad accorgersene. Porta ciò che c'è in lista.",
	},
	order_medicine= {
		name= "L'armadietto vuoto",
		text= "L'infermeria ha ancora l'armadietto e tutte le etichette. Le etichette sono in ordine. Serve ciò che ci stava dietro.",
	},
	order_stoves= {
		name= "Giorno di bagno",
		text= "I bagni sono freddi dal mese scorso. La stufa vuole cure e non c'è chi mandare. Al bar ormai si sente.",
	},
	order_boots= {
		name= "Un paio in tre",
		text= "La vedova ha tre figli, e a scuola vanno a turno: gli stivali sono un paio solo. Il calzolaio li cuce gratis, se ha di che cucire.",
	},
	order_wedding= {
		name= "Le nozze",
		text= "Il primo matrimonio in tre anni. C'è il vestito, fatto con un paracadute, e ci sono gli anelli, fatti con due dadi. In tavola c'è solo acqua.",
	},
	supply= {
		name= "Per la torretta",
		text= "Le sentinelle si passano le stesse munizioni da un turno all'altro, dietro firma. Ormai luccicano. Ne servono altre.",
	},
	loot_details= {
		name= "La pompa",
		text= "La pompa si è fermata e l'acqua la portano a secchi per un chilometro e mezzo. Il meccanico ha scritto cosa gli serve ed è andato a portarla con gli altri.",
	},
	order_plan= {
		name= "Il piano acquisti",
		text= "Il nostro punto di raccolta viene da un vecchio ufficio ammassi, e si dà ancora un piano. Il mese finisce e il piano è indietro. Vendi qualunque cosa. Contano i pezzi, non il prezzo.",
	},
	order_delivery= {
		name= "Il pacco",
		text= "Una cassa per i vicini. Va e viene da quattro anni, con una cosa all'andata e un'altra al ritorno. La ceralacca non toccarla.",
	},
	order_delivery2= {
		name= "Carico urgente",
		text= "I vicini hanno la difterite, noi il siero. La cassa è imballata con ghiaccio e segatura e regge dodici giorni. A piedi non provarci.",
	},
	passenger= {
		name= "Il passeggero",
		text= "Un vecchio contabile vuole andare dalla figlia. Le gambe non gli funzionano, la lingua sì. Serve un mezzo.",
	},
	spoken_letter= {
		name= "A voce",
		text= "La vecchia non ci vede per scrivere, e suo fratello, che sta dai vicini, non sa leggere. Digli: «Sulla casa avevo torto io». Solo questo.",
	},
	base_well= {
		name= "Il pozzo",
		text= "Il pozzo ha cominciato a sapere di pelo. Si cerca qualcuno che non tema gli spazi stretti e non racconti cosa ha trovato.",
	},
	base_watch= {
		name= "La guardia notturna",
		text= "Di notte dagli orti spariscono patate, tre alla volta. I nostri guardiani non vedono mai nessuno. Ci vuole un estraneo.",
	},
	base_scales= {
		name= "La bilancia",
		text= "Il compratore, accusato di rubare sul peso, si è offeso ed esige una verifica. Ci vuole un meccanico da fuori.",
	},
	base_sickroom= {
		name= "Al capezzale",
		text= "In infermeria nessuno dorme da tre giorni. Serve qualcuno che stia una notte accanto a un malato. Nessuna competenza richiesta.",
	},
	base_school= {
		name= "La lezione",
		text= "La maestra è malata. Nove bambini vanno tenuti occupati fino a pranzo, prima che trovino da soli qualcosa da fare.",
	},
	base_generator= {
		name= "La luce",
		text= "Il generatore muore ogni sera alla stessa ora. La gente comincia a dire che è un segno. Serve qualcuno che la pensi diversamente.",
	},
	hunt= {
		name= "Code",
		text= "I ratti hanno mangiato l'avena da semina e il registro su cui era scritta. Si paga a coda. Lo spago non è accettato.",
	},
	hunt_dogs= {
		name= "Il branco",
		text= "I cani aspettano il postino fuori dal villaggio e ogni volta l'accompagnano un po' più da vicino. Il capo ha ancora il collare. Non leggere cosa c'è scritto.",
	},
	hunt_wolves= {
		name= "La conta dei lupi",
		text= "Le capre erano undici e sono quattro. Il pastore dorme con loro nella stalla e ormai risponde al nome di Bianchina. Sfoltisci i lupi.",
	},
	hunt_boars= {
		name= "Il secondo raccolto",
		text= "Le patate noi le piantiamo e i cinghiali le tolgono. L'agronomo ha proposto di dividere, ma loro non stanno ai patti. La carne è tua.",
	},
	hunt_bandits= {
		name= "Il pedaggio",
		text= "I banditi prendevano un decimo di ogni carico, e pazienza. Ora hanno preso il carrettiere. L'assemblea ha deliberato di non aver più pazienza. Manca chi esegua.",
	},
	place_stash= {
		name= "Per i giorni neri",
		text= "Se bruciano l'insediamento, chi resta dovrà mangiare. Porta questa cassa nel posto convenuto e sotterrala. Non è che ce l'aspettiamo. È che l'abbiamo già visto succedere.",
	},
	take_stash= {
		name= "Il vecchio nascondiglio",
		text= "Il primo inverno uno dei nostri sotterrò una cassa, e da allora conta di andare a prenderla. Ieri mi ha dato la piantina. Ormai non ci arriverà più da sé.",
	},
	camp_supply= {
		name= "Il taglio lontano",
		text= "Ai taglialegna spettano le provviste. L'ultimo portatore è arrivato, ma per strada la cassa si era alleggerita. Adesso la pesiamo.",
	},
	comrade_in_trouble= {
		name= "Non è tornato",
		text= "Il nostro cacciatore è uscito per tre giorni, e questo è il nono. Trovalo. Se è tardi, porta le sue cose, così la moglie smette di andare al cancello.",
	},
	line_break= {
		name= "La linea muta",
		text= "Il telefono dell'avamposto tace da martedì. O è il filo, o è l'avamposto. Noi speriamo nel filo.",
	},
	mothers_grave= {
		name= "La ringhierina",
		text= "La nostra fornaia non va alla tomba di sua madre da sette anni, e ormai non ci andrà. Chiede che qualcuno guardi se la croce è in piedi, e strappi le erbacce.",
	},
	silent_halt= {
		name= "La lampada bassa",
		text= "Ogni sera dallo scalo facevano con la lampada «via libera». Treni non ne passano da sei anni, ma ci eravamo abituati. Da tre sere la lampada pende un metro più in basso.",
	},
	construction_team= {
		name= "Travi",
		text= "La squadra costruisce un mulino ed è arrivata al tetto. Sono in cinque, e la trave è da sei.",
	},
	ambush= {
		name= "Agguato all'agguato",
		text= "Al guado hanno spogliato i nostri carri tre volte, sempre dagli stessi cespugli. I prossimi partono quando dici tu.",
	},
	bandit_camp= {
		name= "Vicini di casa",
		text= "Nella vecchia villa si è trasferita gente che ci ha mandato un elenco di ciò che dobbiamo entro il primo del mese. Porta la nostra risposta.",
	},
	camp_defence= {
		name= "La fienagione",
		text= "Al prato lontano ci sono donne e ragazzi, e da due notti girano bestie. Il fieno non si può lasciare. Resistono circa quattro giorni.",
	},
	catch_thief= {
		name= "La cassa",
		text= "Il mio garzone se n'è andato di notte con la cassa e un suo amico. Riporta la cassa. Il garzone non mi serve.",
	},
	destroy_lair= {
		name= "La tana",
		text= "I lupi si sono sistemati in un canale di scolo, proprio accanto al sentiero della sorgente. Ormai per l'acqua si va in quattro, e uno porta i secchi.",
	},
	reinforcement= {
		name= "Rinforzi",
		text= "L'avamposto chiede venti uomini e una mitragliatrice. Noi abbiamo te. Più di tre giorni non durano.",
	},
	cover_the_fighter= {
		name= "Copertura",
		text= "Il nostro esploratore è in cima a una torre dell'acqua e fa segnali con uno specchietto. Sotto ci sono dei pazzi. Dice che non c'è fretta.",
	},
	scientist_rescue= {
		name= "Studi sul campo",
		text= "La nostra agronoma è andata al vecchio laboratorio per certi semi. È tornato il suo cavallo, coperto di ragnatele.",
	},
	mill_ants= {
		name= "Il granaio",
		text= "Dal fienile lontano il grano se ne va da solo, in fila indiana, verso il bosco. Il guardiano ha provato a sbarrare la strada e gli hanno preso anche il fucile.",
	},
	flour_van= {
		name= "Quattro sacchi",
		text= "Un furgone bianco ha portato via il figliastro del fabbro. Al fabbro hanno lasciato farina e una ricevuta. Il furgone pernotta al vecchio posto di blocco. La madre ha raccolto ciò che poteva per pagarti.",
	},
	base_keys= {
		name= "Le chiavi",
		text= "Una volta l'anno il magazziniere va a trovare il fratello, e non sa a chi lasciare le chiavi. Qui ognuno è cugino di qualcuno. Tu no.",
	},
	base_vote= {
		name= "Lo spoglio",
		text= "Due fratelli si candidano a capo del villaggio. Ognuno pretende che a contare i voti sia uno che non stia né con lui né con l'altro. Resti tu.",
	},
	winter_ice= {
		name= "La ghiacciaia",
		text= "Del ghiaccio si ricordano tutti a luglio. Ma va segato adesso: quaranta blocchi, e giù in cantina. Di volontari ce n'è quanto di ghiaccio in piena estate.",
	},
	winter_roof= {
		name= "Neve sul tetto",
		text= "Il tetto della mensa scricchiola per tutto il pranzo, e la gente ha preso a mangiare in fretta. La neve deve venire giù prima del tetto.",
	},
	winter_poles= {
		name= "La strada d'inverno",
		text= "La strada della palude c'è da dicembre a marzo, e solo finché i paletti stanno in piedi. A metà hanno preso a portare i carri fuori strada. Rimettili com'erano.",
	},
	find_dog= {
		name= "Rossa",
		text= "Un vecchio ha perso la cagna. Rossa, un orecchio dritto. È andata verso i calanchi tre giorni fa.",
	},
	found_map= {
		name= "La X sulla mappa",
		text= "La mappa è a matite colorate, ma ha la scala e la freccia del nord. La croce dice: «Tesoro. Non toccare!!!»",
	},
	repair_car= {
		name= "Il camion",
		text= "A un autista si è fermato il camion, con sopra la famiglia e tutto ciò che hanno. Lui è andato a cercare aiuto, e tu vai al camion.",
	},
	sold_stash= {
		name= "Una dritta sicura",
		text= "Hai comprato da un passante la posizione di un nascondiglio. Giurava di venderla solo a te.",
	},
	stash_polar_fox= {
		name= "La dispensa della volpe",
		text= "La volpe è tornata con la terra sul naso e un pezzo di carta oleata. Ha trovato qualcosa ed è disposta a mostrartelo.",
	},
	polar_bear_fortress= {
		name= "La pista dell'orso",
		text= "L'orso è tornato con un pezzo di portone al collo. Qui vicino c'è un forte con molto cibo e un pezzo di portone in meno.",
	},
	base_invitation= {
		name= "Si è sparsa la voce",
		text= "Un viandante aveva un messaggio: in un insediamento hanno sentito parlare di te, e al bar c'è lavoro. C'è qualcosa anche solo per chi si presenta.",
	},
	stash_handcar= {
		name= "Il carrello",
		text= "Dicono che subito prima della guerra degli operai della ferrovia scapparono con un carrello pieno di attrezzi e lo nascosero in attesa di tempi migliori. L'hanno visto ai piedi di una scarpata.",
		step= {
			[2]= "Sotto il sedile c'era una bolla: il carico è rimasto su un binario morto, più avanti lungo la diramazione.",
		},
	},
	gigahive_ufa= {
		name= "L'alveare di Ufa",
		text= "Ufa ronza che si sente a un giorno di cammino. Ogni estate ne esce uno sciame, e ogni volta si posa più vicino alla gente. Gli insediamenti hanno fatto una colletta.",
		step= {
			[2]= "Hai superato i favi di guardia. La madre è in un altro edificio: è là che portano il cibo.",
			[3]= "L'alveare tace. Torna all'insediamento. Probabilmente se ne sono già accorti.",
		},
	},
},
}
