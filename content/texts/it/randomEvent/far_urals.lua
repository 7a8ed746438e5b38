return {
stone_cutter= {
	name= "Lo scalpellino",
	episode= {
		[1]= "In una vecchia cava un uomo intaglia lapidi nella malachite. Le lettere sono perfette, ma lui non sa leggere e le copia dalle scatolette. Finora nessun cliente si è lamentato.",
		[2]= "La prima pietra dice «Spratti», la seconda «Qualità extra». Lo scalpellino tace a lungo. «La seconda la teniamo», dice. «È mia madre».",
		[3]= "Lo scalpellino arrossisce e ti dà due pietre per affilare. Su tutte e due c'è inciso magnificamente «Peso netto».",
		[4]= "La prima cosa che lo scalpellino incide è il suo nome, e si stupisce di quanto è corto. Ti dà una spilla a cui ha lavorato tre anni senza sapere per chi.",
	},
	choice= {
		[1]= "Leggigliele",
		[2]= "Loda il lavoro",
		[3]= "Insegnagli le lettere",
		[4]= "Lasciagli un libro di scuola",
		[5]= "Lascialo così",
	},
},
ropeway= {
	name= "La teleferica",
	episode= {
		[1]= "Sopra la gola pende la teleferica di una miniera. Un carrello è fermo a metà, e si vede l'angolo di una cassa verde. Il freno del verricello è grippato.",
		[2]= "Nella cassa ci sono cariche e un campione di minerale. Sul fondo del carrello è inciso: «Fermo non per colpa mia», con data e firma.",
		[3]= "Puoi riportare indietro solo ciò che sta nel cappotto. Dopo, le dita vanno raddrizzate una per una.",
		[4]= "Il cavo ti gira tra le mani. Si scopre che sotto c'è un abete, e lo attraversi dalla cima al piede.",
	},
	choice= {
		[1]= "Sblocca il freno",
		[2]= "Vacci legato a una corda",
		[3]= "Vacci così come sei",
		[4]= "Lasciala appesa",
	},
},
closed_river= {
	name= "Il fiume recintato",
	episode= {
		[1]= "Lungo il ruscello corre del filo spinato, arrugginito dagli anni Cinquanta. Una donna sciacqua i panni. «A noi è toccato prima che a voialtri», dice. «Almeno sappiamo cosa fare».",
		[2]= "Per strada la donna t'insegna: non bollire le ossa, non cogliere funghi, dormi in alto. A casa ti somministra qualcosa di nero. Della sua classe di scuola è rimasta solo lei, ed era già così prima della guerra.",
		[3]= "Non hai mai visto bacche così grosse. Non le tocca nessuno da quarant'anni.",
	},
	choice= {
		[2]= "Portale il cesto fino a casa",
		[3]= "Taglia per il prato allagato",
		[4]= "Stai lontano dal fiume",
	},
},
burning_heap= {
	name= "Il cumulo di scorie",
	episode= {
		[1]= "Il cumulo brucia dentro, e sul suo fianco tiepido hanno messo un orto. La padrona cammina tra le aiuole su delle assi. La capra è scesa e sta su una crosta che comincia a fumare.",
		[2]= "La capra torna col suo passo. Dietro di lei sprofonda un pezzo di pendio grande come una stanza. Ti caricano di cetrioli.",
		[3]= "Il braccio sfonda la crosta fino al gomito. La capra esce da sola, lungo la tua schiena.",
		[4]= "La padrona ti picchia sulle mani finché non è finita. Poi dice che puoi prendere del carbone, e va a spostare le assi.",
	},
	choice= {
		[1]= "Attirala col sale",
		[2]= "Striscia fino alla capra",
		[3]= "Allontana la donna dal bordo",
	},
},
numbered_town= {
	name= "La città senza nome",
	episode= {
		[1]= "Una sbarra nel bosco, e dietro una città che sulla mappa non c'è. Un sergente in uniforme stirata porta fuori un foglio. Entrare non puoi, ma gli abitanti hanno raccolto delle domande.",
		[2]= "Mosca? No. Leningrado? No. Devono aspettarsi il cambio? Il sergente traccia quaranta trattini e ti chiede di firmare.",
		[3]= "Il sergente corre via col foglio, scordandosi di abbassare la sbarra. Presto oltre gli alberi attacca una banda. Ti portano la razione delle feste.",
	},
	choice= {
		[1]= "Di' la verità",
		[2]= "Di' che le cose migliorano",
		[3]= "Di' che sei forestiero anche tu",
	},
},
physicists_cart= {
	name= "I coloni",
	episode= {
		[1]= "Una carovana: carri su ruote d'aereo, ogni conducente con gli occhiali. Un sergente che conosci fa il saluto. Dopo i tuoi trattini la città ha spento il reattore e ha votato.",
		[2]= "Due dottori in scienze annotano da che parte va messo il seme. Pagano con ciò di cui abbondano.",
		[3]= "I collari sono montati al contrario, come da calcoli. I cavalli ti guardano andare via.",
		[4]= "«In undici sono morti per strada», dice il sergente. «In due sono nati. Là non nasceva nessuno».",
	},
	choice= {
		[1]= "Mostra loro come si semina",
		[2]= "Attacca i cavalli come si deve",
		[3]= "Chiedi se se ne pentono",
	},
},
gold_panners= {
	name= "I cercatori",
	episode= {
		[1]= "Una squadra cerca l'oro. Ormai ne hanno sedici chili, e ci colano piombini da pesca. Il piombo è finito, e con lui la caccia.",
		[2]= "I cercatori pesano il tuo oro senza guardare la bilancia. Le cartucce le contano due volte.",
		[3]= "A fine turno non ti senti più le mani. La tua parte viene avvolta in una foglia di bardana; la zuppa di pesce è distribuita rigorosamente secondo l'elenco.",
		[4]= "«Be', continua a venirne», dice il caposquadra, e ti mostra la batea. In effetti.",
	},
	choice= {
		[1]= "Cedi loro delle cartucce",
		[2]= "Prendi una batea",
		[3]= "Chiedi a cosa gli serve",
	},
},
tunnel_lamp= {
	name= "La galleria",
	episode= {
		[1]= "All'imbocco della galleria ci sono un chiodo e un avviso: «Lasciare la lampada all'altro capo». La lampada non c'è, quindi l'ultimo andava dalla tua parte.",
		[2]= "La lampada sta a metà. Sopra, sotto la volta, pende un lungo fagotto grigio con gli stivali. Alla fiamma la ragnatela risponde con un brivido.",
		[3]= "A metà qualcosa ti sfiora piano il berretto e lo lascia. Non affretti il passo, ed è la cosa più difficile della giornata.",
		[4]= "La rotaia si fa appiccicosa. Dall'alto scende polvere.",
		[5]= "Nel fagotto c'è un ferroviere, ancora caldo. Finito di tossire ti dà la sua torcia, e la lampada di tutti la riporta al chiodo.",
	},
	choice= {
		[1]= "Accendi una fiaccola",
		[2]= "Procedi a tastoni lungo la rotaia",
		[3]= "Passa sopra il monte",
		[4]= "Stacca il fagotto",
		[5]= "Passa senza toccare un filo",
		[6]= "Combatti a orecchio",
		[7]= "Corri verso la luce",
	},
},
pay_day= {
	name= "Giorno di paga",
	episode= {
		[1]= "Degli uffici della fabbrica resta solo la cassaforte, un piano più su, sull'angolo ancora in piedi. Sotto siede l'ex cassiere. Il codice lo ricorda, ma non ha il diritto di dirlo.",
		[2]= "Ai numeri giusti il cassiere fa una smorfia. Dentro ci sono gli stipendi di ottobre, dell'oro industriale e le cartucce delle guardie. I soldi ti chiede di lasciarglieli: potrebbe venire qualcuno.",
		[3]= "Sullo spiazzo volteggiano i rubli. Il cassiere guarda in su, poi si toglie le soprammaniche e chiede da che parte è il sud.",
		[4]= "La terza stesura della domanda viene accettata. Ti è concesso un sussidio, in spiccioli.",
	},
	choice= {
		[1]= "Gira il disco e guardagli la faccia",
		[2]= "Fai saltare l'angolo",
		[3]= "Presenta una domanda",
		[4]= "Tira dritto",
	},
},
}
