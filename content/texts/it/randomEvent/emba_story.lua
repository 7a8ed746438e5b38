return {
emba_intro= {
	name= "Un avviso",
	episode= {
		[1]= "Un foglio su un palo, battuto con una macchina a cui manca la lettera «k». «Spedizione cerca persona che non tema i funghi. Chiedere di Veniamin  arlovič in ogni insediamento: viaggiamo». Sotto, a mano: «Se un fungo vi viene incontro, non aspettate».",
	},
	choice= {
		[1]= "Prendi l'avviso",
	},
},
emba_introman= {
	name= "Progetto Emba",
	episode= {
		[1]= "Un vecchio col camice sopra la giacca imbottita beve il tè da un becher. «A Emba coltivavamo un micelio per i lunghi voli spaziali. Mangia i rifiuti, dà aria e si ripara da solo. Sono andato via tre giorni a tenere una relazione. Adesso cammina».",
		[2]= "«Il laboratorio è nel furgone, lo porto dove vuole lei. Lei prende i campioni, io pago in dischetti. E la cosa strana è questa: vanno tutti a nord-ovest. Un fungo non dovrebbe avere una direzione».",
		[3]= "Veniamin Karlovič alza gli occhi dal microscopio. L'oculare gli ha lasciato un cerchio intorno all'occhio.",
		[4]= "«Il furgone sarà qui quando ci sarà lei. Cioè, c'è già. Beketova guida molto veloce».",
		[5]= "Veniamin Karlovič ti segna un punto sulla mappa e, ripensandoci, ci traccia intorno un cerchio più largo. «Più o meno qui. Il gambo non lo butti, il bello è lì».",
	},
	choice= {
		[1]= "Fatti assumere",
		[2]= "Fai portare qui il laboratorio",
		[3]= "Chiedi dove trovare campioni",
	},
},
emba_walker= {
	name= "Il pedone",
	episode= {
		[1]= "Lungo la statale cammina un uomo in camice, contromano, come si deve. Al posto della testa ha il cappello di un fungo. Dietro, sgranati, ne vengono altri.",
		[2]= "Sotto il micelio non c'è niente, nemmeno ossa. Tiene solo la forma. Nella tasca del camice ci sono un lasciapassare e una chiave di casa, con un numero di Leningrado sulla targhetta.",
	},
	choice= {
		[1]= "Fermali",
	},
},
emba_bus_stop= {
	name= "La fermata dell'autobus",
	episode= {
		[1]= "I funghi stanno sotto una pensilina, uno dietro l'altro. Ogni tanto quello davanti alza un braccio e si guarda il polso.",
		[2]= "L'orario sul palo dà un autobus al giorno. Tu ti sei avvicinato poco prima che passasse, e dalla parte sbagliata della coda.",
	},
	choice= {
		[1]= "Avvicinati",
	},
},
emba_cordon= {
	name= "Il cordone",
	episode= {
		[1]= "Il maresciallo Beketova tiene il ponte con due uomini. «Sette anni che lo tengo. L'ordine era per tre giorni». Ti passa il binocolo. «Puntuali. Eccoli».",
		[2]= "«Ogni giorno a quest'ora», dice Beketova pulendo gli oculari. «Il sabato meno. La domenica nessuno. Ho fatto rapporto e mi hanno detto di non inventare».",
	},
	choice= {
		[1]= "Mettiti al loro fianco",
	},
},
emba_well= {
	name= "Il pozzo",
	episode= {
		[1]= "L'interno del pozzo è coperto di peluria bianca. L'argano gira da solo: il micelio tira su il secchio vuoto, lo rovescia e lo cala di nuovo.",
		[2]= "Il diserbante agisce in un minuto. Il secchio si ferma a metà. «Semjonovna l'acqua la tirava su così», dice un vicino. «Con quel piccolo scatto. Credevo di immaginarmelo».",
	},
	choice= {
		[1]= "Versa il diserbante",
	},
},
emba_courier= {
	name= "Il corriere",
	episode= {
		[1]= "Un fungo non cammina come gli altri, corre, con una cartella stretta al fianco. Gli altri gli stanno intorno come una scorta.",
		[2]= "Nella cartella c'è un dischetto con una scritta in grafia tonda: «Per Venja. Diario, parte 1». Alla radio Veniamin Karlovič tace a lungo. «È Asja. Mia moglie. L'avevano lasciata a capo di tutto».",
	},
	choice= {
		[1]= "Tagliagli la strada",
	},
},
emba_convoy= {
	name= "La colonna",
	episode= {
		[1]= "Tre camion si sono saldati alla strada di cemento. Nell'ultimo qualcosa bussa regolare alla sponda, da dentro. I funghi stanno intorno e ascoltano.",
		[2]= "È un robot per campioni. Da sette anni cerca di prendere un campione della sponda. Nel suo vassoio c'è un secondo dischetto: «Il micelio ricorda i movimenti. Quelli che ripetiamo ogni giorno. Venja, non è cattivo, è diligente».",
	},
	choice= {
		[1]= "Raggiungi il camion",
	},
},
emba_loader= {
	name= "Il magazzino merci",
	episode= {
		[1]= "Qualcosa di enorme porta assali di vagone dall'angolo sinistro del capannone a quello destro. Finito, li riporta indietro. Intorno gli corrono funghi più piccoli. Dal posto di blocco si è portato una torretta.",
		[2]= "Su un brandello di tuta è ricamato «Tolik». «Il nostro facchino», dice la radio. «L'uomo più buono del mondo. Gli cadeva tutto». Al mattino sul pavimento c'è solo una macchia bagnata, e una traccia che va a sud.",
	},
	choice= {
		[1]= "Entra nel capannone",
	},
},
emba_doorstep= {
	name= "Quello che è arrivato",
	episode= {
		[1]= "Una donna non ti fa entrare. Alle sue spalle un fungo in giacca marcia si pulisce i piedi. «È arrivato a maggio. Si pulisce i piedi, si siede, resta un po'. Lo so che non è Gena».",
		[2]= "Il barattolo del diserbante lo tiene la donna mentre tu misuri. Dopo lava il pavimento e rimette lo zerbino dov'era.",
		[3]= "Fai un prelievo dallo zerbino. Non c'è una sola spora. Un fungo arrivato a casa smette di seminare.",
	},
	choice= {
		[1]= "Parlale delle spore",
		[2]= "Prima prendi un campione",
	},
},
emba_gate= {
	name= "La portineria",
	episode= {
		[1]= "La cittadina di Emba è intatta, solo morbida dappertutto. Il tornello del quartier generale non si ferma mai: i funghi escono in fila, timbrando nel vuoto.",
		[2]= "Nella scrivania dell'ufficiale di turno c'è un dischetto. «Perdita alle 17.55. Ho sigillato il blocco. La gente è alle porte col cappotto e aspetta la campanella, e io non posso suonarla: aprirebbe le serrature».",
	},
	choice= {
		[1]= "Vai controcorrente",
	},
},
emba_guardroom= {
	name= "L'armeria",
	episode= {
		[1]= "La guardia pulisce le armi. Le canne sono consumate da parte a parte. Beketova si ferma sulla porta. «Il secondo da sinistra doveva darmi il cambio».",
		[2]= "Beketova trova il foglio dei turni e firma per tutti e due. «Sette anni e quattro mesi. Me li prendo in giorni di riposo».",
	},
	choice= {
		[1]= "Entra",
	},
},
emba_aerial= {
	name= "L'antenna",
	episode= {
		[1]= "Da qui partivano gli altoparlanti di ogni blocco. L'amplificatore è vivo, solo il cavo è tagliato. I funghi stanno aggrappati all'antenna e si passano delle pinze che non ci sono.",
		[2]= "Il cavo è tranciato con precisione e le estremità sono nastrate. C'è legato un dischetto: «Sono stata io. Per non avere tentazioni. Riparalo quando avrai capito come lasciarli andare».",
	},
	choice= {
		[1]= "Sgombra l'antenna",
	},
},
emba_shaft= {
	name= "La miniera",
	episode= {
		[1]= "Il generatore è al livello più basso. La traccia dal magazzino merci finisce qui. Tolik è ricresciuto, e ha di nuovo cose da portare.",
		[2]= "Cadendo, Tolik riesce a posare dritto il fusto di gasolio, per la prima volta in vita sua. Il generatore parte al terzo strappo.",
	},
	choice= {
		[1]= "Scendi",
	},
},
emba_block= {
	name= "Il blocco principale",
	episode= {
		[1]= "La porta è chiusa da dentro; il micelio è uscito dalle prese d'aria. Il corridoio è pieno di figure in piedi. Guardano tutte l'orologio.",
		[2]= "Nell'ufficio una figura piccola siede da sola al computer. Infila un dischetto, batte sui tasti, lo toglie e scrive l'etichetta. Ecco perché sono tanti. L'ultimo dischetto vero dice: «Venja, mettiti il berretto».",
	},
	choice= {
		[1]= "Attraversa il corridoio",
	},
},
emba_bell= {
	name= "Silo numero uno",
	episode= {
		[1]= "Il cuore del micelio pende nel silo, al posto dell'astronave per cui lo coltivavano. La console è dall'altra parte. Tra te e lei, per l'ultima volta, si alza Tolik.",
		[2]= "Sulla console ci sono la valvola del serbatoio di diserbante e il pulsante della campanella. Veniamin Karlovič è venuto di persona, col berretto. «Il veleno è più sicuro», dice. «Sono tenuto a dirlo».",
		[3]= "Il bianco si fa grigio dal basso. Veniamin Karlovič annota l'ora. Poi chiede di aspettarlo e va a piedi al blocco principale, a spegnere il computer.",
		[4]= "La campanella trilla su tutta la steppa. I funghi si tolgono il camice, lo appendono dove capita e si accasciano dove stavano. La piccola esce per ultima e spegne la luce. Veniamin Karlovič le tiene la porta.",
	},
	choice= {
		[1]= "Vai alla console",
		[2]= "Apri la valvola",
		[3]= "Suona la campanella",
	},
},
job_emba_samples= {
	name= "Un buon posto da funghi",
	episode= {
		[1]= "Il posto è segnato giusto. Anche i funghi hanno notato te.",
		[2]= "Metti i campioni nei barattoli. Uno per un po' continua a camminare sul posto.",
	},
	choice= {
		[1]= "Raccoglili",
	},
},
job_emba_patrol= {
	name= "La pattuglia",
	episode= {
		[1]= "Tre uomini del cordone stanno dietro una scarpata e si dividono l'ultimo filtro. Attraverso il campo avanza verso di loro il turno di sera.",
		[2]= "Il più anziano scrive nel rapporto: «Respinti da soli», ti guarda, e aggiunge sopra: «quasi».",
	},
	choice= {
		[1]= "Prendi posto sulla scarpata",
	},
},
job_emba_barn= {
	name= "Il fienile",
	episode= {
		[1]= "Il micelio è entrato in un fienile e seleziona il grano come lo selezionavano prima. I padroni dormono nella sauna.",
		[2]= "Il grano andrà bruciato. Alla padrona dispiace: era selezionato bene.",
		[3]= "In un'ora il fienile è silenzioso. Porti fuori ciò che resta in due secchi.",
	},
	choice= {
		[1]= "Caccialo fuori",
		[2]= "Avvelenalo",
	},
},
job_emba_disks= {
	name= "Il furgone postale",
	episode= {
		[1]= "Un furgone di Emba giace in un burrone. I sacchi si sono rotti e la scarpata è cosparsa di dischetti. In cima qualcosa si trascina avanti e indietro.",
		[2]= "Adesso puoi raccoglierli senza guardarti alle spalle. La grafia è la stessa su ogni etichetta.",
		[3]= "Alle sei i funghi se ne vanno, tutti insieme. Raccogli dischetti fino al buio.",
	},
	choice= {
		[1]= "Sali da loro",
		[2]= "Aspetta che passino",
	},
},
job_emba_double= {
	name= "Il fuoco di ieri",
	episode= {
		[1]= "Il tuo fuoco di ieri brucia di nuovo, fatto come lo fai tu. Qualcuno ci sta seduto accanto, di spalle, e ripara uno stivale che non ha buchi.",
		[2]= "L'altro aveva il tuo coltello, il tuo modo di tenerlo e la tua cicatrice sulla mano sbagliata. In tasca ha una lista con la tua grafia: sale, filo, fiammiferi. I fiammiferi sono cancellati.",
		[3]= "Restate lì fino al mattino, l'altro che ripara e tu che ripari. Alle sei si alza e va al lavoro, dritto attraverso il fiume, e l'acqua gli si chiude sul berretto.",
	},
	choice= {
		[1]= "Parlagli",
		[2]= "Siediti dall'altra parte",
	},
},
}
