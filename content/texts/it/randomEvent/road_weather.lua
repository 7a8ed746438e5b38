return {
ice_lorry= {
	name= "Sotto il ghiaccio",
	episode= {
		[1]= "Il ghiaccio è limpido, e sotto c'è un camion. Le casse nel cassone sono a un metro. Sopra la cabina il ghiaccio è più scuro, e ticchetta.",
		[2]= "La cassa viene su a fatica. Si scopre che il carico era pesce in scatola. Destinato a un lago.",
		[3]= "Alla seconda scatoletta il braccio ti si addormenta. L'autista guarda dal vetro senza rimprovero.",
		[4]= "Il ghiaccio sottile arrivava più in là di quanto credessi. I vestiti sono rigidi prima che tu raggiunga la riva.",
	},
	choice= {
		[1]= "Legati e spacca di lato",
		[2]= "Sfonda dov'è sottile",
		[3]= "Tira dritto",
	},
},
fir_by_road= {
	name= "L'albero",
	episode= {
		[1]= "Lungo la strada un abete è addobbato con bossoli e coperchi. Accanto pesta i piedi un uomo con la barba d'ovatta. «Stanno per portare qui mia figlia», dice. «E lei mi riconosce dagli stivali. Dammi una mano».",
		[2]= "La bambina ha cinque anni. Dice la poesia fino in fondo e aspetta. Nel sacco che ti hanno dato c'è una carota.",
		[3]= "«Perché Nonno Gelo piange?» «Si scongela», dice suo padre.",
		[4]= "Una carota è ciò che la bambina aveva chiesto. Non hai fretta di toglierti la barba.",
	},
	choice= {
		[1]= "Mettiti la barba",
		[2]= "Di' che non sapresti come fare",
		[3]= "Aggiungi un po' di zucchero tuo",
		[4]= "Consegna la carota",
	},
},
shared_roof= {
	name= "Sotto il ponte",
	episode= {
		[1]= "Per l'acquazzone ti infili sotto un ponte. C'è già un uomo con un fucile a canne mozze, chiaramente un brigante. L'asciutto basta giusto per due. «Finché non smette», dice.",
		[2]= "Il brigante insegnava falegnameria a scuola. Passa un'ora, e nessuno dei due mette fuori la mano per vedere se piove ancora.",
		[3]= "La pioggia cala. Il brigante sospira e fischia agli amici.",
		[4]= "Ricomincia a piovigginare. Bastavano altri cinque minuti.",
	},
	choice= {
		[1]= "Offrigli da fumare",
		[2]= "Resta seduto in silenzio",
		[3]= "Meglio bagnarsi",
		[4]= "Combatti",
		[5]= "Scappa",
	},
},
ball_lightning= {
	name= "La palla",
	episode= {
		[1]= "Dopo un tuono, da un filo cola una palla luminosa grande come un pugno. Ti viene incontro controvento, interessata al ferro che hai nello zaino.",
		[2]= "La palla ti gira intorno come un cliente e se ne va alla deriva. I capelli ci mettono un po' a riabbassarsi.",
		[3]= "Un botto. Sei in una pozzanghera, e uno stivale sta in piedi da solo.",
		[4]= "La palla corre dietro al rottame come un cucciolo. Sulla sabbia resta una focaccia di vetro.",
	},
	choice= {
		[1]= "Trattieni il respiro",
		[2]= "Getta da una parte un rottame",
	},
},
sun_struck= {
	name= "Il vetro",
	episode= {
		[1]= "Nella canicola un uomo porta in spalla una lastra da finestra, intera. Sono nove giorni che la porta, per la moglie. Ha smesso di sudare, e parla a vanvera.",
		[2]= "L'uomo cede l'ombra al vetro. Da sette anni a casa hanno alla finestra una vescica di bue, e a sua moglie piace vedere chi arriva.",
		[3]= "Il vetro arriva intero. La moglie vi guarda tutti e due attraverso il vetro, non ancora montato, e dice: «Arrivano».",
		[4]= "Proprio al cancelletto ti si storce la caviglia. L'uomo sceglie il pezzo più grande. «Per lo sportellino va bene», dice.",
	},
	choice= {
		[1]= "Dagli dell'acqua e mettilo all'ombra",
		[2]= "Porta tu il vetro",
		[3]= "Fatti da parte",
	},
},
mushroom_lady= {
	name= "La cercatrice di funghi",
	episode= {
		[1]= "Una vecchia ha disposto i funghi su uno scialle in due mucchi. «Questi sono di prima della guerra, e questi sono nuovi. I nuovi io non li ho provati, ma bisognerebbe saperlo». Ti guarda speranzosa.",
		[2]= "La vecchia ti osserva le pupille per mezz'ora, poi fa un nodo nello scialle: commestibile.",
		[3]= "«Aha», dice la vecchia. Il rimedio ce l'ha pronto.",
		[4]= "Dal mucchio di prima della guerra togli due funghi velenosi. La vecchia li mangia da quarant'anni, e si offende.",
	},
	choice= {
		[1]= "Provane uno nuovo",
		[2]= "Fai tu la cernita",
		[4]= "Di' che hai lo stomaco delicato",
	},
},
ski_track= {
	name= "La traccia di sci",
	episode= {
		[1]= "Una traccia di sci ondeggia e finisce ai piedi di un uomo con uno sci solo e uno snodo di troppo nello stinco. In spalla ha un bidone. «Lievito», dice. «Per tutto l'insediamento. Se gela, niente pane».",
		[2]= "Per tutta la strada l'uomo tiene il bidone dentro il cappotto, e non chiede «È lontano?» ma «È caldo?».",
		[3]= "Il lievito lo mettono sulla stufa e lo rimboccano. Partono subito a prendere l'uomo, ma è lontano.",
	},
	choice= {
		[1]= "Fai una slitta da traino",
		[2]= "Portali entrambi",
		[3]= "Prendi il bidone e manda qualcuno",
	},
},
baker_summer= {
	name= "Il lievito",
	episode= {
		[1]= "Ti viene incontro zoppicando un uomo con un bidone. La gamba si è saldata storta. L'uomo porta il lievito di villaggio in villaggio, e ormai quel lievito si chiama dappertutto il Meccanico: duro a morire, e mai una parola.",
		[2]= "Tu e l'uomo del lievito cuocete il pane in un secchio, sul ciglio della strada. Il profumo fa uscire dal bosco un uomo col fucile, e lui si mette in fila.",
		[3]= "«Il pane dice che tempo farà», spiega l'uomo, e ti stacca un pezzo di crosta.",
	},
	choice= {
		[1]= "Metti su un impasto",
		[2]= "Chiedi della gamba",
	},
},
aurora_radio= {
	name= "Ricezione",
	episode= {
		[1]= "Nella neve siede un uomo con le cuffie, l'antenna legata a un aquilone. Dopo che il cielo è stato in fiamme, dice, a volte si sente l'altra parte del mondo. La batteria gli sta finendo.",
		[2]= "L'uomo ti dà un auricolare. Una donna elenca delle cose in una lingua sconosciuta. Dalla voce, è una ricetta.",
		[3]= "Solo scariche. «Ma che scariche», dice l'uomo. «Queste non sono nostre».",
	},
	choice= {
		[1]= "Dagli una batteria",
		[2]= "Scalda quella vecchia sotto il braccio",
		[3]= "Continua a muoverti",
	},
},
}
