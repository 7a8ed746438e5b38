return {
weather_observer= {
	name= "L'osservazione",
	episode= {
		[1]= "Una vecchia legge gli strumenti in una capannina meteo. Il trasmettitore è morto da sette anni, ma il registro non ha buchi. La banderuola si è bloccata, e lei non ha più l'età per salire sul palo.",
		[2]= "La banderuola gira. «Nord-ovest», dice la vecchia. «È quello che scrivevo».",
		[3]= "Sblocchi la banderuola, e mentre scendi si rompe un piolo. Sotto «fenomeni insoliti» viene fatta un'annotazione.",
		[4]= "La vecchia trova la pagina. «Notte, meno quattro. Treno verso sud, luci spente. Da un vagone cantavano. Visibilità buona».",
		[5]= "La vecchia ti fa firmare la ricevuta delle previsioni. Il tuo è il primo nome della pagina.",
	},
	choice= {
		[1]= "Sali",
		[2]= "Chiedi dell'autunno dell'ottantatré",
		[3]= "Lasciala lavorare",
		[4]= "Chiedi le previsioni",
	},
	forecast= "Vento da nord-ovest, moderato. Coperto, a tratti pioggia. Dalla prima neve, gelo fino a primavera. A chi è in viaggio si consiglia di portare legna.",
},
beached_whale= {
	name= "La balena",
	episode= {
		[1]= "Sulla secca c'è una balena, e non da ieri. Il fianco è gonfio e scricchiola un po'. I gabbiani stanno ben lontani e aspettano qualcosa.",
		[2]= "Sotto la pelle il grasso è alto una mano. Mangiarlo si può solo tappandosi il naso, ma brucia regolare.",
		[3]= "La balena espira per l'ultima volta, per circa tre minuti. Dopo puoi usare le mani.",
		[4]= "Adesso sai cosa aspettavano i gabbiani. Ti lavi in mare.",
	},
	choice= {
		[1]= "Taglia dalla coda, un po' alla volta",
		[2]= "Buca il fianco con un bastone",
		[3]= "Fai come i gabbiani",
	},
},
herder_count= {
	name= "La mandria di stato",
	episode= {
		[1]= "Un pastore conduce quaranta renne. Una zoppica. «Andrebbe abbattuta», dice, «ma sono della fattoria di stato. Ci vuole un verbale e due firme. E io sono solo».",
		[2]= "Il pastore s'infila il verbale nel cappotto con gli altri. Al responsabile del bestiame spetta una spalla di renna.",
		[3]= "Nello zoccolo c'era un pezzetto di fil di ferro. Niente carne, allora, per nessuno dei due. Il pastore chiede da che parte vai.",
		[4]= "«Lo so», dice il pastore. «Ma se sono mie, per primavera me le sarò mangiate».",
	},
	choice= {
		[1]= "Firma come responsabile del bestiame",
		[2]= "Guarda la zampa e fasciala",
		[3]= "Digli che la fattoria di stato non c'è più",
	},
},
herder_sledge= {
	name= "La slitta",
	episode= {
		[1]= "Ti supera un tiro di renne. La capofila zoppica da una zampa davanti. «Ti hanno assegnato un premio», dice il pastore. «Il foglio l'ho compilato io. Scegli».",
		[2]= "Firmi il foglio. Sopra il tuo nome ci sono solo i lupi, col segno meno.",
		[3]= "Il pastore ti dà da mangiare e ti siede accanto mentre dormi. È da molto che nessuno fa la guardia per te.",
	},
	choice= {
		[1]= "Prendi le pelli",
		[2]= "Chiedi di dormire sulla slitta",
	},
},
horned_mine= {
	name= "Quella con le corna",
	episode= {
		[1]= "La risacca rotola sulla ghiaia una mina navale. Nel suo cavo si è impigliata una rete, e nella rete si dibattono dei pesci.",
		[2]= "Sette secondi a pesce. Al quarto ti accorgi che conti ad alta voce, e decidi che basta così.",
		[3]= "Un'onda arriva fuori turno. La mina ti rotola su un piede, batte un corno su uno scoglio e non fa niente.",
		[4]= "Dentro ci sono sabbia e una targhetta: «Esercitazione». Le mani ti tremano lo stesso fino a sera.",
	},
	choice= {
		[1]= "Prendi i pesci tra un'onda e l'altra",
		[2]= "Aspetta la bassa marea e aprila",
		[3]= "Mettiti dietro il promontorio",
	},
},
bus_stop= {
	name= "La fermata dell'autobus",
	episode= {
		[1]= "A una fermata siede un vecchio con la valigia. «Non stia sulla carreggiata», dice. In mezzo alla carreggiata cresce una betulla.",
		[2]= "«Non sono scemo», dice il vecchio dopo un'ora. «È che in casa c'è mia moglie dappertutto, e qui insieme non ci siamo mai seduti».",
		[3]= "«Nei feriali no», ammette il vecchio. «E oggi che giorno è?» Non lo sai.",
		[4]= "Il vecchio ti fa entrare per primo. Poi ti porta un barattolo e gli aghi di sua moglie. «Li prenda. Stanno lì e basta».",
	},
	choice= {
		[1]= "Siediti ad aspettare con lui",
		[2]= "Digli che l'autobus non viene",
		[3]= "Portagli la valigia a casa",
		[4]= "Salutalo",
	},
},
sailor_walk= {
	name= "Il marinaio",
	episode= {
		[1]= "Ti viene incontro un uomo in giaccone da marinaio, bianco come un germoglio di patata. È stato sette anni in una base sotterranea ed è uscito ieri. «Chi ha vinto?» chiede.",
		[2]= "Il marinaio si guarda intorno nella tundra e annuisce. Ti dà le sue razioni. Se abbiamo vinto, in città gli daranno da mangiare.",
		[3]= "Il marinaio ti ascolta in piedi. Poi chiede quali funghi si possono mangiare, e se lo scrive sul palmo.",
		[4]= "Il marinaio beve, e guarda te, i tuoi stivali, la strada. Non lo chiede di nuovo.",
	},
	choice= {
		[1]= "Di' «Noi»",
		[2]= "Digli com'è andata",
		[3]= "Prima dagli dell'acqua",
	},
},
cloudberry_bog= {
	name= "Il posto delle bacche",
	episode= {
		[1]= "Oltre una striscia di muschio verde acceso le zolle sono coperte di mirtilli rossi. A metà strada c'è un secchio, pieno. Il padrone non si vede.",
		[2]= "Il muschio ondeggia ma regge. Accanto al secchio galleggia un berretto. Il secchio lo lasci lì, per il prossimo.",
		[3]= "Tiri il secchio per il manico. Sotto, qualcosa ci mette un po' a mollare.",
		[4]= "Fino al petto, di colpo. Per uscire ci vuole un'ora, e dopo guardi a lungo il secchio.",
	},
	choice= {
		[1]= "Posa una passerella",
		[2]= "Striscia fino al secchio",
		[3]= "Passa dai pini nani",
		[4]= "Fanne a meno",
	},
},
first_dogs= {
	name= "Compagnia",
	episode= {
		[1]= "Da stamattina hai dietro due cani. Quando ti fermi si siedono. Ogni volta un po' più vicino.",
		[2]= "Uno ha al collo un pezzo di corda. L'ha legata un padrone, con un cappio che non irritasse il collo.",
		[3]= "Decidere a chi tocca quale li occupa per il resto della giornata.",
		[4]= "A una pietra chilometrica restano indietro. Pare che la loro zona finisca qui.",
	},
	choice= {
		[1]= "Affrontali finché puoi scegliere il terreno",
		[2]= "Getta un osso grande e uno piccolo",
		[3]= "Cammina e non fermarti",
	},
},
road_hut= {
	name= "La capanna dei cacciatori",
	episode= {
		[1]= "La porta è puntellata con un palo. Sul tavolo fiammiferi, sale e cereali, e sul muro, a carbone: «Prendi una cosa, lasciane un'altra». Sotto corre una colonna di tacche.",
		[2]= "Disponi i legnetti in modo che si accendano con un fiammifero solo e la mano intirizzita. Aggiungi una tacca.",
		[3]= "Le scandole vengono storte, ma smette di gocciolare. Aggiungi una tacca.",
		[4]= "Nessuno ti vede. Puntelli la porta com'era.",
	},
	choice= {
		[1]= "Mangia, e lascia della legna",
		[2]= "Mangia, e ripara il tetto",
		[3]= "Prendi tutto",
	},
},
drift_timber= {
	name= "La croce",
	episode= {
		[1]= "Su un'altura spoglia c'è una croce di marinai, alta tre volte te, l'unico legno nel raggio di un giorno di cammino. Pende. Qualcuno ne ha provato la base con l'ascia e ha rinunciato.",
		[2]= "Sotto le pietre c'è una scatola di latta: «A chi la raddrizza». Stando alle date sul coperchio sei il quinto in duecento anni.",
		[3]= "Ottima legna. Più avanti ti volti a cercare un punto di riferimento, e non ce n'è più nessuno.",
		[4]= "La traversa obliqua ha il capo alto verso nord. Tu vai dall'altra parte.",
	},
	choice= {
		[1]= "Raddrizzala e fermala con le pietre",
		[2]= "Finisci di abbatterla",
		[3]= "Guarda dove indica",
	},
},
warm_beacon= {
	name= "Un posto caldo",
	episode= {
		[1]= "Accanto a un segnale per la navigazione c'è un fusto alettato, e intorno la terra è asciutta e tiepida. Un vagabondo ci sta appoggiato e si crogiola. «Siediti», dice. «È la seconda settimana, e non chiede mai legna».",
		[2]= "Il vagabondo si dibatte, poi vomita, poi ascolta. Di quegli affari facevi la manutenzione tu.",
		[3]= "Il vagabondo viene verso il fumo. In fondo col fuoco almeno c'è qualcosa da guardare.",
		[4]= "Sai cos'è; ne facevi la manutenzione. Ma sulla schiena è così piacevole.",
	},
	choice= {
		[1]= "Trascinalo via",
		[2]= "Accendi un fuoco ben lontano e chiamalo",
		[3]= "Scaldati un minuto",
		[4]= "Grida cos'è e vai",
	},
},
}
