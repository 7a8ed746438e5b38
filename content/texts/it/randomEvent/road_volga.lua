return {
chalk_wagon= {
	name= "Il carro merci",
	episode= {
		[1]= "Su un binario morto c'è un vagone solo, con una boccola bruciata. Dentro, cuccette su tre piani. Le assi sono coperte di nomi, a centinaia, fino al tetto.",
		[2]= "I nomi dei tuoi non ci sono. In basso, ad altezza di un bambino di cinque anni, c'è un gatto con sei zampe. Tutti i bambini li disegnano così. Lo sai che fanno tutti così.",
		[3]= "Le assi sono secche. Le accatasti con le scritte in giù.",
		[4]= "L'unico spazio rimasto è sopra la porta.",
	},
	choice= {
		[1]= "Leggili tutti",
		[2]= "Fai legna con le cuccette",
		[3]= "Resta fuori",
		[4]= "Scrivi il tuo nome e dove vai",
		[5]= "Scendi",
	},
},
name_collector= {
	name= "La copista",
	episode= {
		[1]= "Una donna spinge una carriola di registri: copia i nomi da vagoni e muri. Quando sente il tuo, sfoglia le pagine. «Sopra la porta, a matita. Lei è il primo dei miei che si ritrova».",
		[2]= "Di nomi ne vengono fuori più di quanti pensassi. A due la donna resta senza fiato, e li unisce con una riga attraverso quaranta pagine.",
		[3]= "Ormai la donna scriveva tra le righe. Accanto al tuo nome mette una spunta, dopo un attimo per ricordarsi come si fa.",
	},
	choice= {
		[1]= "Dettale tutti quelli che hai incontrato",
		[2]= "Dalle della carta",
	},
},
plough_team= {
	name= "L'aratura",
	episode= {
		[1]= "Quattro donne tirano un aratro. Il trattore sta al margine del campo, coperto di tappeti. «È buono», dicono. «Solo che non parte».",
		[2]= "Il trattore starnutisce e va. Le donne gli camminano accanto con le cinghie ancora addosso; per ora non osano toglierle.",
		[3]= "All'ultimo solco sai che alla donna in mezzo non si chiede del marito, e a quella di sinistra sì.",
	},
	choice= {
		[1]= "Spurga il carburante",
		[2]= "Ascolta dove gli fa male",
		[3]= "Prendi la quinta cinghia",
		[4]= "Augura un buon raccolto",
	},
},
mine_goose= {
	name= "Il campo",
	episode= {
		[1]= "Un cartello dice «Mine». Oltre c'è il magazzino di un vecchio kolchoz, ancora col lucchetto. Accanto al cartello siede un ragazzino. «Una scatoletta e ti ci porto. Il sentiero me l'ha mostrato mio fratello». Di fratelli non se ne vedono.",
		[2]= "Il ragazzino ti guida a zigzag, salta, e a un certo punto ti dice di non respirare. Al ritorno si distrae e va dritto.",
		[3]= "Quattro ore sulla pancia e nemmeno una mina. La vernice del cartello, a guardarla, è fresca.",
		[4]= "«Dall'altra parte», dice il ragazzino. «Accanto all'altro cartello».",
	},
	choice= {
		[1]= "Paga, e metti i piedi dove li mette lui",
		[2]= "Vai da solo, sondando",
		[3]= "Chiedi dov'è il fratello",
	},
},
village_court= {
	name= "Il processo",
	episode= {
		[1]= "Un villaggio processa il suo medico. Ha tagliato il braccio al fabbro, e magari sarebbe guarito. A giudicare uno dei loro sono a disagio, così chiedono a un passante. Il fabbro è lì seduto, vivo.",
		[2]= "«Dolce», dice il fabbro dopo un po'. Sa cosa vuol dire. È solo che non ha niente con cui tenere le tenaglie.",
		[3]= "Il medico se ne va con la sua borsa. A guardarlo più a lungo è una donna incinta in seconda fila.",
		[4]= "Tre ore al giorno. Andandotene senti dalla fucina martellare e bestemmiare a due voci.",
		[5]= "Nel tuo lavoro il fabbro trova quattro difetti. Il caso è chiuso.",
	},
	choice= {
		[1]= "Chiedi che odore aveva la ferita",
		[2]= "Manda via il medico",
		[3]= "Rifiuta",
		[4]= "Condanna il medico a tenere le tenaglie",
		[5]= "Fai delle tenaglie da legare al moncherino",
	},
},
flour_buyer= {
	name= "L'incaricato",
	episode= {
		[1]= "Un uomo educato con bilancia e moduli chiede se nell'autunno dell'ottantatré sei stato malato. Nel suo camion ci sono sacchi di farina e una panca con le cinghie.",
		[2]= "«Peccato», dice l'uomo. «Qualcuno che conosce?» Ti lascia un modulo. Lo spazio per il nome è vuoto; il resto è già compilato.",
		[3]= "Sotto la panca c'è una bambina di dieci anni. A casa non vuole tornare: i suoi per lei sono già stati pagati. Le mostri la strada per andare dalla zia.",
		[4]= "Descrivi all'uomo nei dettagli la strada attraverso la palude. Lui ti ringrazia e versa un anticipo.",
	},
	choice= {
		[1]= "Di' di no",
		[2]= "Di' la verità e colpisci per primo",
		[3]= "Mandalo in un villaggio che non c'è",
	},
},
buyer_returns= {
	name= "L'ammanco",
	episode= {
		[1]= "Un camion che conosci, incrostato di fango secco fino al tetto. «L'anticipo», dice l'incaricato. «È a mio carico». Le guardie sono già saltate giù.",
		[2]= "L'incaricato pesa la farina, scrive la ricevuta e si illumina. Della palude non chiede: non è nei suoi registri.",
		[3]= "Nella cartella dell'incaricato ci sono quaranta moduli coi nomi. Bruciano bene.",
		[4]= "Le guardie non ti sparano dietro. Anche le cartucce sono a carico dell'incaricato.",
		[5]= "Dietro il filo spinato c'è una baracca con quaranta brande rifatte, e ancora nessuno dentro. Il miliziano trova quella col suo nome e si prende la coperta.",
	},
	choice= {
		[1]= "Restituisci la farina",
		[2]= "Tienila",
		[3]= "Salta giù dalla scarpata",
		[4]= "Chiama il miliziano del primo modulo e segui le tracce",
	},
},
library_cart= {
	name= "L'uomo dei libri",
	episode= {
		[1]= "Un vecchio nutre il fuoco coi libri, ma prima li finisce uno per uno. Legge piano, e così ha freddo.",
		[2]= "Il vecchio ti sceglie una rivista tra le prossime da bruciare. «Graziata», dice.",
		[3]= "Finite un romanzo breve e due racconti. L'ultimo il vecchio non lo mette sul fuoco. Ci si siede sopra.",
	},
	choice= {
		[1]= "Dagli della legna",
		[2]= "Leggi tu, più in fretta",
		[3]= "Non interromperlo",
	},
},
deserter_tank= {
	name= "L'equipaggio",
	episode= {
		[1]= "La torretta di un carro armato affondato si gira per seguirti. Sul cannone asciugano dei pannolini. «Altolà», dice il portello. «Hai una batteria?»",
		[2]= "Dentro si accende una lampadina e una voce di bambino dice «Oh». Ti pagano con quello che c'è nella rastrelliera delle munizioni.",
		[3]= "«Cutrettole», sospira il portello. «Finché non volano siamo fuori combattimento. Acqua in bocca».",
		[4]= "La corrente basta per un lato di un disco. Dal rumore, si direbbe che ballino seduti.",
	},
	choice= {
		[1]= "Consegna una batteria",
		[2]= "Segnala il nido nel cannone",
		[3]= "Offriti di girare il generatore",
	},
},
}
