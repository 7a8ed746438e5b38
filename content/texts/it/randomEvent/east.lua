return {
last_shift= {
	name= "Il turno",
	episode= {
		[1]= "In fonderia è acceso un solo cubilotto. Cinque vecchi lo alimentano a mobili. «Se lo fermi si rapprende», spiega il caposquadra. «Non lo riaccenderesti più». Da colare non hanno niente.",
		[2]= "Per la prima volta i cinque vecchi dormono tutti insieme. Dopo ti segnano sul foglio presenze e ti pagano in acciaio.",
		[3]= "Il caposquadra si mette gli occhiali e compila una commessa. Sul fondo della pentola è fuso «Articolo n. 1».",
	},
	choice= {
		[2]= "Fai un turno per loro",
		[3]= "Fai un'ordinazione",
		[4]= "Non distrarli",
	},
},
water_seller= {
	name= "L'acquaiolo",
	episode= {
		[1]= "Un cammello con due botti è sdraiato e non ha intenzione di alzarsi. Il cammelliere siede alla sua ombra. «Ha qualcosa nella zampa. Acqua sì. Andare no».",
		[2]= "È una scheggia di granata lunga un dito. Il cammelliere ti versa da bere e dice: «A Stepnoj non andare. Là il pane è troppo bianco».",
		[3]= "Il cammello si alza. Tu invece ti sdrai. Il cammelliere lo considera comunque un risultato.",
	},
	choice= {
		[2]= "Guarda la zampa",
		[3]= "Estraila con le dita",
		[4]= "Prosegui",
	},
},
knock_in_mine= {
	name= "Colpi",
	episode= {
		[1]= "Dalla terra spunta un tubo, e qualcuno ci batte sopra: tre, una pausa, tre. Accanto c'è un ingresso franato. La frana è fresca.",
		[2]= "Dalla miniera escono due uomini, tutti neri, e subito affrontano la questione di chi abbia messo i puntelli. Ti danno metà dell'oro senza interrompersi.",
		[3]= "La frana si abbassa di un metro. Sul tubo ci batti tu, a lungo.",
		[4]= "Il primo che incontri, con una pala, è il fratello di quelli là sotto. Corre via prima che tu abbia finito.",
		[5]= "Nel ferro il suono va lontano. Anche nelle rotaie, ti pare, e nei fili.",
	},
	choice= {
		[1]= "Scava",
		[2]= "Fai saltare la frana",
		[3]= "Versa acqua nel tubo e cerca aiuto",
		[4]= "Non rispondere",
	},
},
letter_delivered= {
	name= "Scalo 212",
	episode= {
		[1]= "Una donna col gilet arancione ribatte gli arpioni su una linea dove non passa niente. Il numero sul suo casello è 212. Ci metti un momento a ricordare perché lo conosci.",
		[2]= "La donna legge la lettera in piedi. Dalla busta cade una moneta. «Scemo», dice. «Dio, che scemo». E ti firma la ricevuta sul palmo.",
		[3]= "La donna va a prendere il registro. Il treno di Murmansk passò il nove gennaio e rimase sei minuti. «Una bambina chiese della neve. Gliela passai su».",
		[4]= "La donna ti saluta con la bandierina arrotolata: via libera.",
	},
	choice= {
		[1]= "Lykova? Una raccomandata",
		[2]= "Lascia le cose come stanno",
		[3]= "Chiedi dei treni",
		[4]= "Lasciala sola",
	},
},
chalk_arrow= {
	name= "Gesso",
	episode= {
		[1]= "Sotto una tettoia dove la pioggia non arriva, col gesso: «Š.» e una freccia. La grafia è peggiorata. La freccia non indica est, ma giù, un mattone.",
		[2]= "Una scatola di caramelle alla frutta. «Šaškov lo abbiamo sepolto qui. I tuoi stanno bene. Katja ha perso un dente e dice di dartelo». Nell'angolo, nell'ovatta, c'è il dente.",
		[3]= "È così che si fa. Sei in ritardo di sette anni, ma è così che si fa.",
		[4]= "Šaškov ti doveva tre rubli e un trapano. Gli dici che siete pari.",
	},
	choice= {
		[1]= "Solleva il mattone",
		[2]= "Hai paura di cosa c'è. Tira dritto",
		[3]= "Lascia una moneta al suo posto",
		[4]= "Trova la tomba e sistemala",
		[5]= "Metti la scatola sotto la camicia",
	},
},
automatic_gate= {
	name= "Posto numero nove",
	episode= {
		[1]= "Sopra una porta blindata si accende una lampadina. «Porgere il dito», dice un nastro. «Progress ringrazia». Nella nicchia c'è un ago, ed è pulito.",
		[2]= "«Nono giorno. Resti dov'è; il trasporto è in arrivo». Nel vassoio cade una razione. La voce sembra quasi affettuosa.",
		[3]= "Quelli del trasporto si aspettavano uno docile. In cabina ci sono un thermos e un modulo con la tua altezza già scritta.",
		[4]= "Dentro non c'è nessuno, solo la macchina e degli scaffali. Il nastro è giuntato ad anello e consumato fino alla trasparenza.",
		[5]= "La macchina ci pensa molto a lungo. «Dovrebbe riposare di più», dice, ed eroga delle compresse.",
		[6]= "Rotoli in un burrone. Quelli del trasporto non scendono a guardare: hanno un orario.",
	},
	choice= {
		[1]= "Porgi il dito",
		[2]= "Inserisci il codice",
		[3]= "Porgi un ratto",
		[4]= "Non ricambiare i ringraziamenti",
		[5]= "Resta ad aspettarlo",
		[6]= "Prendi la razione e scappa",
	},
},
old_believers= {
	name= "L'eremo",
	episode= {
		[1]= "Una vecchia in nero ti prepara una tazza a parte. I suoi si sono ritirati nella taiga sotto lo zar. «Che novità nel mondo?» chiede. «Sono sette anni che non sentiamo aeroplani».",
		[2]= "La vecchia ti ascolta senza stupore. «Ce l'aspettavamo prima», dice. Poi va dietro la stufa e la si sente piangere. Il cibo te lo portano nella scodella di famiglia.",
		[3]= "«Allora peccano come prima», dice la vecchia, sollevata. Quando te ne sei andato buttano via la tazza.",
	},
	choice= {
		[1]= "Raccontale com'è",
		[2]= "Di' che non è cambiato niente",
	},
},
reindeer_herder= {
	name= "Il pastore di renne",
	episode= {
		[1]= "Un evenco ripara una slitta con la lega di uno stadio di razzo. «Una volta cadevano bene», dice. «Ora non più. Sai perché?»",
		[2]= "«Un recinto. Le renne non ci vanno e io nemmeno. Ma da lì vengono i lupi. Guarda, sono tre giorni che ci stanno dietro».",
		[3]= "Il capobranco ha un numero all'orecchio. Il pastore taglia la targhetta e la infila in uno spago con le altre.",
		[4]= "Ti portano alla tenda di traverso su una renna. Alla mandria mancano due femmine, e nessuno ti rimprovera.",
	},
	choice= {
		[3]= "Chiedi cosa c'è a est",
		[4]= "Non ne ho idea",
		[5]= "Passa la notte con la mandria",
		[6]= "Auguragli buona strada",
	},
},
missile_duty= {
	name= "L'ufficiale di turno",
	episode= {
		[1]= "Una presa d'aria ti chiede la parola d'ordine, e poi che anno è. Il tenente è lì sotto dal giorno della guerra. Il suo missile non partì, e nessuno ha revocato l'allarme.",
		[2]= "Il tenente tace a lungo. «Il missile non aveva nessun guasto», dice. E poi: «C'è ancora la corte marziale?»",
		[3]= "Dal portello salgono una pistola e delle razioni, con inventario. Il tenente resta sotto ad aspettare la scorta.",
		[4]= "Il tenente è bianco come un germoglio in cantina. Sta aggrappato al portello e ti dice il nome della città a cui era puntato il missile. Spera che là sia una bella giornata.",
		[5]= "«Non nella forma prescritta», dice la presa d'aria, con rammarico.",
	},
	choice= {
		[1]= "Chiedi perché non partì",
		[2]= "Ordina il cessato allarme",
		[3]= "Lascialo al suo servizio",
		[4]= "No. Esci, hai fatto bene",
		[5]= "C'è. Consegna armi e scorte",
	},
},
ataman_again= {
	name= "Il ficus",
	episode= {
		[1]= "Una sbarra, pietre imbiancate, un ficus alla finestra della garitta. Il maresciallo esce di persona. «Ah, il mio successore. Adesso ho una dogana. A te faccio lo sconto».",
		[2]= "Il maresciallo scarica a tuo favore una latta di cartucce come non idonea all'uso. «Sei l'unico che mi abbia ascoltato fino in fondo», dice.",
		[3]= "Stavolta la finestra è troppo piccola per il maresciallo. Ci pensi su e il ficus lo pianti in terra.",
		[4]= "Ti perquisiscono con rispetto e ti danno la ricevuta.",
	},
	choice= {
		[1]= "Bevi ai vecchi tempi",
		[2]= "Finisci il lavoro",
		[3]= "Accetta lo sconto",
	},
},
old_guard= {
	name= "La vecchia guardia",
	episode= {
		[1]= "Lungo la strada siedono due giganti dai capelli grigi in armatura fatta in casa. Furono i primi a cui Progress fece l'iniezione. «Non ci ammazza niente», dice uno. «Vuoi provare tu?»",
		[2]= "«Ecco», dice il secondo, sedendosi. «E i dottori dicevano che non si poteva». È lui a spingerti davanti la loro cassaforte.",
		[3]= "I due giganti ti spolverano e ti rimettono in piedi. «Pazienza. Hai fatto del tuo meglio».",
		[4]= "Nemmeno la vodka fa niente ai due giganti, ma gli piace che gliela si offra. Della stazione ricordano una cosa: un'infermiera del nord che guardava sempre il cancello.",
	},
	choice= {
		[1]= "Accontentali",
		[2]= "Versa da bere e ascolta",
		[3]= "Declina",
	},
},
tank_in_garden= {
	name= "Il carro armato nell'orto",
	episode= {
		[1]= "Un carro armato è affondato tra le aiuole, e sul cannone si arrampicano i piselli. La padrona toglie le erbacce senza raddrizzarsi. «Gira uno con un tubo», dice. «Minaccia di farlo saltare. E lì dentro ho le piantine».",
		[2]= "I piselli sono illesi. La padrona ti paga dalla rastrelliera dei proietti, dove tiene i semi.",
		[3]= "Quando l'uomo col tubo arriva, la torretta si gira lentamente verso di lui, piselli compresi. L'uomo non torna più.",
		[4]= "La padrona ti fa rinvenire con l'annaffiatoio. Per fortuna quello col tubo ha mancato anche il carro armato.",
	},
	choice= {
		[1]= "Aspetta l'uomo col tubo",
		[2]= "Aspetta l'uomo col tubo",
		[3]= "Sblocca la torretta",
		[4]= "Augurale un buon raccolto",
	},
},
ocean_bottle= {
	name= "La guardia di frontiera",
	episode= {
		[1]= "Un uomo col berretto verde rastrella la striscia di confine. «Ne è rimasto uno anche dall'altra parte», dice. «Il giovedì facciamo scambi».",
		[2]= "Finalmente dall'altra riva agitano una lanterna. «Chiede chi è quello con me», traduce la guardia. «Ho detto: rinforzi».",
		[3]= "La guardia corre a prendere il metro, misura l'impronta e la disegna. Gli tremano le mani. Il primo trasgressore di tutta la carriera; ti chiede di rifarlo.",
	},
	choice= {
		[2]= "Prendi l'altro rastrello",
		[3]= "Attraversa la striscia",
	},
},
they_heard_you= {
	name= "Lei ci ha chiamati",
	episode= {
		[1]= "Su una sedia pieghevole siede un uomo in tuta protettiva pulita. Dice il tuo nome e l'anno di nascita. «Lei è andato in onda. Sono autorizzato a darle un passaggio».",
		[2]= "L'uomo volta qualche pagina. «Sono nell'elenco delle razioni. La visita non è prevista; lei è assegnato a un altro padiglione». Dietro l'angolo la scorta si sposta da un piede all'altro.",
		[3]= "L'uomo se ne va da solo, dimenticando la sedia. Accanto al tuo nome ha fatto in tempo a scrivere: «Prosegue con mezzi propri».",
		[4]= "L'uomo ci pensa, e accetta: la sua quota è in millilitri. «Sono», ripeti tra te. Tempo presente.",
		[5]= "Nessuno t'insegue. «Tanto viene comunque da noi», dice l'uomo alle tue spalle, senza alzare la voce.",
	},
	choice= {
		[1]= "E la mia famiglia?",
		[2]= "Declina il servizio",
		[3]= "Scappa",
		[4]= "Offri una provetta di sangue al posto tuo",
	},
},
}
