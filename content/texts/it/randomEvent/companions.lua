return {
raven_in_wire= {
	name= "Un corvo tra i fili",
	episode= {
		[1]= "Da un filo spezzato pende un corvo a testa in giù. Non si dibatte: evidentemente ci ha già provato. Quando ti avvicini dice distintamente: «Ufficiale di turno, pronto».",
		[2]= "L'anello alla zampa porta il numero di una stazione meteo. Il corvo si scuote, ti gira intorno una volta e sale sullo zaino. Pare che tu sia stato assunto.",
		[3]= "Ti buca il palmo due volte. Poi ti segue di palo in palo, e alla fine si posa sullo zaino e ti mette in mano una vite arrugginita.",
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
		[2]= "Mangia senza toglierti gli occhi di dosso. Quando parti si alza e ti segue. A mezzogiorno i dieci passi sono tre.",
		[3]= "Tu seduto, lui sdraiato. Alla quarta ora si avvicina strisciando, ti annusa lo stivale e ci posa accanto la testa con un sospiro. Non l'hai deciso tu.",
	},
	choice= {
		[1]= "Gettagli della carne",
		[2]= "Siediti e aspetta",
		[3]= "Caccialo via",
	},
},
trial_plot= {
	name= "Parcella numero nove",
	episode= {
		[1]= "Dietro la rete di una stazione sperimentale è seccato tutto tranne una zucca. L'etichetta dice: «Progress. Non innaffiare». La zucca si gira lentamente verso la tua borraccia.",
		[2]= "L'acqua sparisce subito. Dentro la zucca si accende una luce, e il gambo si spezza. Ti raggiunge al cancello.",
		[3]= "Porti acqua dal fosso, secchio dopo secchio. Dopo il nono la zucca singhiozza, si accende e rotola fuori dal cancello. Lì aspetta.",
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
		[2]= "Prende il pesce e sparisce. Un chilometro dopo lo zaino ti pare un po' pesante. Ci dorme dentro, in cima.",
		[3]= "Schizza fuori come un tappo e si porta via la tua muffola. La insegui finché devi sederti. Allora si siede anche lei. Il gioco le è piaciuto.",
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
		[2]= "Il barattolo lo apre da solo, con un artiglio. Poi prende la ciotola e viene a mettersi accanto a te. Verso la porta si volta una volta sola.",
		[3]= "La cintura è affondata da tempo nel pelo. Armeggi con la fibbia, lui sopporta, e ti allontana con la zampa solo una volta. Quando rinvieni è in piedi sopra di te con la ciotola in bocca.",
	},
	choice= {
		[1]= "Dagli del latte condensato",
		[2]= "Allenta la cintura",
		[3]= "Giragli al largo",
	},
},
}
