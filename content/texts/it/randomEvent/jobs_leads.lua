return {
lead_find_dog= {
	name= "Il vecchio col guinzaglio",
	episode= {
		[1]= "Sul ciglio della strada un vecchio con un guinzaglio fischia. Le labbra quasi non gli reggono più. «Rossa», dice. «Non l'hai vista? Io fino ai calanchi non ci arrivo».",
	},
	choice= {
		[1]= "Prometti di cercarla",
	},
},
job_find_dog= {
	name= "Il calanco",
	episode= {
		[1]= "Sotto le radici c'è un buco, e all'imbocco del pelo rosso. Dentro qualcosa ringhia, senza convinzione.",
		[2]= "La cagna non si è persa. Ha cinque cuccioli, ancora ciechi, e hanno preso tutti da qualcuno di grigio. Dietro di te si spezza un ramo. Il vecchio alla fine c'è arrivato.",
		[3]= "Il vecchio si siede accanto al buco e dice che aspetterà che aprano gli occhi. Ti dà il pesce che ha nella borsa.",
		[4]= "I cuccioli li porti nel berretto, la cagna segue te, e il vecchio segue la cagna. A casa tira fuori il miele che teneva per il suo funerale.",
	},
	choice= {
		[1]= "Guarda dentro",
		[2]= "Lasciali in pace",
		[3]= "Portali tutti a casa",
	},
},
lead_found_map= {
	name= "Il portacarte",
	episode= {
		[1]= "Nel fosso c'è il portacarte di un ufficiale. Al posto degli ordini contiene una pagina di quaderno: un fiume, una quercia, una croce. Il fiume lo conosci.",
	},
	choice= {
		[1]= "Prendi la mappa",
	},
},
job_found_map= {
	name= "La quercia",
	episode= {
		[1]= "Sette passi dalla quercia non danno niente. Ti viene in mente di chi erano quei passi, e misuri di nuovo.",
		[2]= "Un bidone del latte. Dentro ci sono due barattoli di latte condensato, dei soldatini e un biglietto: «Papà se torni e noi non ci siamo questo è per te».",
		[3]= "Il portacarte era a un giorno di cammino da qui. Prendi tutto.",
		[4]= "Prendi un barattolo. Il portacarte lo metti nel bidone, che sotterri di nuovo. Che valga come se il papà ci fosse arrivato.",
	},
	choice= {
		[1]= "Scava",
		[2]= "Prendi il tesoro",
		[3]= "Lasciagli la sua parte",
	},
},
lead_repair_car= {
	name= "L'uomo con la manovella",
	episode= {
		[1]= "Ti viene incontro un uomo con una manovella d'avviamento. L'ha presa perché nessuno gli rubi il camion, che non parte. «T'intendi di motori? Pago in benzina».",
	},
	choice= {
		[1]= "Chiedi dov'è",
	},
},
job_repair_car= {
	name= "Il camion",
	episode= {
		[1]= "Nel cassone ci sono un armadio, una capra e una suocera. Ti guardano tutti e tre alzare il cofano. Nel tubo della benzina c'è incastrato qualcosa.",
		[2]= "Soffi nel tubo per mezza giornata. Esce un fagiolo. Il figlio più piccolo osserva i campi con grande interesse.",
		[3]= "Il fagiolo lo togli in dieci minuti, e già che ci sei metti in fase il motore. L'autista ascolta e ti dà le candele di scorta. Ormai non gli servono.",
	},
	choice= {
		[1]= "Fallo a mani nude",
		[2]= "Tira fuori gli attrezzi",
	},
},
lead_sold_stash= {
	name= "Il venditore",
	episode= {
		[1]= "«Deposito militare, manzo in scatola, ancora nel grasso. Ci andrei io, se non fosse per la schiena». Per l'indirizzo vuole una bottiglia, e si guarda alle spalle, anche se intorno non c'è anima viva.",
	},
	choice= {
		[1]= "Compra l'indirizzo",
	},
},
job_sold_stash= {
	name= "Il deposito militare",
	episode= {
		[1]= "Il deposito esiste. Sopra ci sono due uomini con un foglietto identico al tuo.",
		[2]= "È tutto tuo. Il foglietto dei due ha in un angolo il numero quattordici. Decidi di non trattenerti.",
		[3]= "Dividete per tre, scatoletta per scatoletta. Poi discutete a lungo da che parte sia andato il venditore, con quella schiena.",
	},
	choice= {
		[1]= "Fai valere i tuoi diritti",
		[2]= "Proponi di dividere",
	},
},
job_stash_polar_fox= {
	name= "La dispensa della volpe",
	episode= {
		[1]= "Da una tana spunta l'angolo di una cassa. Sopra sono disposte tre teste di topo. Il posto è occupato.",
		[2]= "Con le mani riesci a fare leva su un'asse e a tirare fuori ciò che è più vicino. I topi li rimetti a posto.",
		[3]= "La cassa viene fuori intera. La volpe ispeziona il buco e approva. Adesso c'è più spazio.",
	},
	choice= {
		[1]= "Scava con le mani",
		[2]= "Dissotterrala con la pala",
	},
},
job_polar_bear_fortress= {
	name= "Il forte",
	episode= {
		[1]= "Il buco nel portone è tappato con una testiera di letto. Là dietro non dormono da notti, e sussultano per ogni cosa bianca.",
		[2]= "Il loro magazzino è sotto il pavimento. A giudicare dalle etichette, di roba loro qui non ce n'è mai stata.",
		[3]= "Disponi la carne sotto il muro e aspetti. Dopo ore si sente masticare. In breve il forte è vuoto. Hanno preso solo ciò con cui un uomo riesce a correre.",
	},
	choice= {
		[1]= "Sposta la testiera",
		[2]= "Dai da mangiare all'orso sotto le loro mura",
	},
},
job_stash_handcar= {
	name= "Il carrello",
	episode= {
		[1]= "Il carrello giace a ruote in aria. Se è rimasto qualcosa, è sotto.",
		[2]= "Passi mezza giornata a scavarci sotto. Niente attrezzi, ma una bolla di carico. I ladri compilavano i moduli perfino per la roba rubata.",
		[3]= "Al terzo tentativo il piede di porco lo ribalta. Sotto il sedile c'è una bolla, e la casella «destinazione» è compilata onestamente.",
	},
	choice= {
		[1]= "Scavaci sotto",
		[2]= "Ribaltalo con una leva",
	},
},
job_handcar_siding= {
	name= "Il binario morto",
	episode= {
		[1]= "Sul binario morto c'è un carro merci. Il lucchetto è stato oliato, e non sette anni fa.",
		[2]= "Gli attrezzi sono appesi in ordine di grandezza. Sul muro, col gesso, «Riporta indietro» e una colonna di date. L'ultima è di un mese fa. C'è qualcuno che ci ripara la linea.",
		[3]= "È una bella serie, di quelle di prima. Tu non aggiungi la data.",
		[4]= "Prendi solo dalla cassetta «di scorta», e andandotene stringi due giunti. La data la aggiungi.",
	},
	choice= {
		[1]= "Aprilo",
		[2]= "Prendi gli attrezzi",
		[3]= "Prendi quelli di scorta",
	},
},
job_gigahive_ufa= {
	name= "I favi di guardia",
	episode= {
		[1]= "Un palazzo di nove piani è coperto di cera fino al quinto. Dal tetto si vedrebbe dove volano le api, ma l'ingresso è sorvegliato.",
		[2]= "Dal tetto è chiaro. Tutte le strade dell'aria portano a un edificio.",
		[3]= "Il fumo intontisce le api, che ti lasciano passare come portinai dopo pranzo. Dal tetto vedi l'edificio dove va il cibo.",
	},
	choice= {
		[1]= "Entra combattendo",
		[2]= "Affumica la scala",
	},
},
job_gigahive_mother= {
	name= "La camera della covata",
	episode= {
		[1]= "L'ape madre riempie la platea. Nei palchi c'è la covata, e dal lampadario cola il miele.",
		[2]= "Il ronzio scende di un tono e si sfalda. Puoi portare via una cosa sola. Il resto, entro domattina, se lo saranno preso le sue figlie.",
		[3]= "C'è cera per illuminare una via intera. Nel silenzio la si sente raffreddarsi.",
		[4]= "Il miele è scuro e sa di tiglio. Allora da qualche parte in città i tigli fioriscono ancora.",
	},
	choice= {
		[1]= "Entra",
		[2]= "Taglia la cera",
		[3]= "Prendi il miele",
	},
},
}
