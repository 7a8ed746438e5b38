return {
raven_in_wire= {
	name= "Un corvo tra i fili",
	episode= {
		[1]= "Da un filo spezzato pende un corvo a testa in giù. Non si dibatte: evidentemente ci ha già provato. Quando ti avvicini dice distintamente: «Ufficiale di turno, pronto».",
		[2]= "L'anello alla zampa porta il numero di una stazione meteo. Il corvo si scuote, ti gira intorno una volta e sale sullo zaino. Pare che tu sia stato assunto.",
		[3]= "Il corvo ti buca il palmo due volte. Poi ti segue di palo in palo, e alla fine si posa sullo zaino e ti mette in mano una vite arrugginita.",
	},
	choice= {
		[1]= "Coprilo con uno straccio e liberalo",
		[2]= "Liberalo a mani nude",
		[3]= "Tira dritto",
	},
},
wolf_at_the_fire= {
	name= "Un lupo di troppo",
	episode= {
		[1]= "A dieci passi da dove hai dormito è sdraiato un giovane lupo. Ha un fianco squarciato, e sono stati i suoi. Non si avvicina e non se ne va.",
		[2]= "Il lupo mangia senza toglierti gli occhi di dosso. Quando parti si alza e ti segue. Poco dopo i dieci passi sono tre.",
		[3]= "Tu seduto, il lupo sdraiato. Alla quarta ora si avvicina strisciando, ti annusa lo stivale e ci posa accanto la testa con un sospiro. Non l'hai deciso tu.",
	},
	choice= {
		[1]= "Gettagli della carne",
		[2]= "Siediti e aspetta",
		[3]= "Caccialo via",
	},
},
trial_plot= {
	name= "Campo numero nove",
	episode= {
		[1]= "Dietro la rete di una stazione sperimentale è seccato tutto tranne una zucca. L'etichetta dice: «Progress. Non innaffiare». La zucca si gira lentamente verso la tua borraccia.",
		[2]= "L'acqua sparisce subito. Dentro la zucca si accende una luce, e il gambo si spezza. Al cancello la zucca ti raggiunge.",
		[3]= "Porti acqua dal fosso, secchio dopo secchio. Dopo il nono la zucca singhiozza, si accende, rotola fuori dal cancello e lì aspetta.",
	},
	choice= {
		[1]= "Innaffiala con la borraccia",
		[2]= "Porta acqua dal fosso",
		[3]= "Fai come dice l'etichetta",
	},
},
fur_farm= {
	name= "L'allevamento",
	episode= {
		[1]= "Le gabbie sono aperte da un pezzo, tutte tranne una. Dentro c'è una volpe polare: è entrata per la scorta di qualcuno, e lo sportello si è richiuso. La scorta è stata mangiata.",
		[2]= "La volpe prende il pesce e sparisce. Un chilometro dopo lo zaino ti pare un po' pesante. Ci dorme dentro lei, in cima.",
		[3]= "La volpe schizza fuori come un tappo e si porta via la tua muffola. La insegui finché non devi sederti. Allora si siede anche lei. Il gioco le è piaciuto.",
	},
	choice= {
		[1]= "Apri la gabbia e offri un pesce",
		[2]= "Apri e basta",
		[3]= "Lasciala lì",
	},
},
winterers_bear= {
	name= "Il figlioccio",
	episode= {
		[1]= "Accanto a una baracca vuota siede un cucciolo di orso polare grosso come un vitello. Ha al collo una cintura della marina e davanti una ciotola. Sulla porta, col gesso: «Andati per provviste. Si chiama Nostromo. Non sparate». Il gesso è dell'anno scorso.",
		[2]= "Il cucciolo apre il barattolo da solo, con un artiglio. Poi prende la ciotola e viene a mettersi accanto a te. Verso la porta si volta una volta sola.",
		[3]= "La cintura è affondata da tempo nel pelo. Armeggi con la fibbia, l'orso sopporta, e ti allontana con la zampa solo una volta. Quando rinvieni è in piedi sopra di te con la ciotola in bocca.",
	},
	choice= {
		[1]= "Dagli del latte condensato",
		[2]= "Allenta la cintura",
		[3]= "Gira al largo",
	},
},
raven_forecast= {
	name= "Il bollettino",
	episode= {
		[1]= "Il corvo sul tuo zaino arruffa le penne, si schiarisce la voce e dice distintamente: «Precipitazioni».",
		[2]= "Ti sei appena infilato sotto un abete quando comincia a grandinare. I chicchi sono grossi come uova, e uno trapassa un cartello stradale da parte a parte. Dopo un'ora il corvo mette fuori la testa. «Passo e chiudo», dice.",
		[3]= "«Vento da ovest, debole», dice il corvo. La voce è la tua. Allora qualcuno i bollettini li ascoltava, fosse pure soltanto lui.",
		[4]= "Il primo chicco di grandine ti porta via il berretto. Il corvo sta sotto la falda del tuo cappotto e si astiene dai commenti.",
	},
	choice= {
		[1]= "Credi all'ufficiale di turno",
		[2]= "Chiedi del vento",
		[3]= "Prosegui",
	},
},
wolf_old_pack= {
	name= "Il vecchio branco",
	episode= {
		[1]= "Sull'altura ci sono cinque lupi fermi. Il tuo si è fermato accanto a te. Uno di loro tiene la testa come lui, e lui lo guarda a lungo.",
		[2]= "Il tuo lupo sale da loro. Lo annusano tutto, anche la vecchia cicatrice, e uno abbassa le orecchie. Dopo un po' è di nuovo a tre passi da te. Odora di estranei e dorme male.",
		[3]= "I lupi mangiano, e vi fanno compagnia per un bel pezzo, dall'altra parte della strada. Non vi si avvicina nient'altro.",
		[4]= "Il tuo lupo viene subito. Sei tu a voltarti indietro.",
	},
	choice= {
		[1]= "Lascialo andare da loro",
		[2]= "Getta loro della carne",
		[3]= "Fischia e prosegui",
	},
},
fox_larder= {
	name= "La dispensa",
	episode= {
		[1]= "La volpe polare scava sul ciglio della strada, con grande serietà. Nella buca ci sono la tua muffola di riserva, due uova, un campanello e la medaglia di qualcuno.",
		[2]= "La volpe ti lascia fare. Adesso hai tutte e due le muffole e nessuno stivale sinistro. Lo stivale ricompare più tardi, sulla tua strada.",
		[3]= "La volpe tira fuori il pesce, ci pensa e lo seppellisce più a fondo. Poi va a prendere qualcosa in un'altra buca, che tu non dovevi conoscere, e te lo posa davanti.",
		[4]= "Ammiri il panorama. Quando ti volti non c'è nessuna buca e non c'è mai stata. La volpe ti cammina accanto con la terra sul naso.",
	},
	choice= {
		[1]= "Riprenditi la muffola",
		[2]= "Aggiungi un pesce",
		[3]= "Guarda da un'altra parte",
	},
},
pumpkin_root= {
	name= "Una radice",
	episode= {
		[1]= "Al mattino la zucca non ti segue. Nella notte ha messo una radice, non molto lunga, e guarda dall'altra parte.",
		[2]= "A mezzogiorno la zucca è in fiore. A sera ci ha ripensato: strappa la radice, si scuote la terra di dosso e rotola fino alla strada. Dove stava resta un po' di verdura, spenta. Quella si può mangiare.",
		[3]= "La zucca non fa un suono, si spegne e basta. Per tutto il giorno ti rotola dietro al buio. Verso sera le chiedi scusa, sentendoti uno sciocco, e la luce si riaccende.",
		[4]= "Hai fatto un chilometro quando qualcosa ti arriva dietro rotolando, acceso e senza fiato.",
	},
	choice= {
		[1]= "Innaffiala e aspetta",
		[2]= "Taglia la radice",
		[3]= "Salutala",
	},
},
bear_supplies= {
	name= "Andati per provviste",
	episode= {
		[1]= "Una slitta carica di latte condensato sta di traverso sulla strada. L'uomo alle tirelle si è seduto a riposare un anno fa. L'orso gli mette davanti la ciotola e aspetta.",
		[2]= "L'orso non tocca il latte. Spinge la ciotola verso l'uomo. Restate lì seduti in tre, a lungo. Poi lui prende la ciotola e viene.",
		[3]= "Scava anche l'orso, e meglio di te. Su un'asse scrivi col gesso: «Tornato con le provviste». Lui annusa il gesso, poi si sdraia un po' sulla tomba, con cautela.",
		[4]= "L'orso si lascia portare via. Poi non c'è più, e la ciotola nemmeno. Più tardi sono tornati tutti e due, e la ciotola è leccata fino in fondo.",
	},
	choice= {
		[1]= "Apri un barattolo per l'orso",
		[2]= "Seppellisci l'uomo",
		[3]= "Porta via l'orso",
	},
},
}
