return {
bell_in_blizzard= {
	name= "La bufera",
	episode= {
		[1]= "La bufera arriva di colpo; non ti vedi la mano. Da qualche parte qualcuno batte su una rotaia. Un cavallo senza cavaliere ti passa accanto, sicuro di sé, diretto dalla parte opposta.",
		[2]= "Il cavallo ti porta a un cancello. Esce di corsa una donna, guarda te, la sella vuota, e ti fa entrare lo stesso.",
		[3]= "A battere sulla rotaia è il padrone del cavallo: ha una gamba rotta. Lo tieni al riparo finché non arrivano i suoi. Lui continua a dire che quel cavallo è uno scemo.",
		[4]= "La rotaia pende sola da un palo, e a batterla è il vento. Giri intorno al palo finché il vento non cala.",
		[5]= "Sotto la neve c'è caldo e silenzio. Quando riemergi, a trenta passi c'è una staccionata.",
	},
	choice= {
		[1]= "Attaccati alla coda",
		[2]= "Vai verso il suono",
		[3]= "Stenditi e lasciati coprire",
	},
},
ice_convoy= {
	name= "La pista di ghiaccio",
	episode= {
		[1]= "Un camion ha sfondato il ghiaccio con le ruote posteriori, e il gelo lo sta murando lì. L'autista brucia la ruota di scorta, l'ultima. Il carico è sale per tre insediamenti.",
		[2]= "Il camion esce con un pezzo di fiume sull'assale. L'autista non riesce a staccare le mani dal volante e ti ringrazia col clacson, premendolo con la fronte.",
		[3]= "In un'ora il sale divora il ghiaccio. Ci vuole un terzo del carico. L'autista riparte muovendo le labbra: sta scegliendo quale insediamento saltare.",
		[4]= "L'autista mette in fila i ceppi, uno per ogni ora. Basteranno fino al prossimo camion, se ne passa uno.",
	},
	choice= {
		[1]= "Libera le ruote con l'ascia",
		[2]= "Rovescia il carico sotto le ruote",
		[3]= "Lasciagli della legna",
		[4]= "Vai prima di gelare anche tu",
	},
},
drivers_word= {
	name= "La voce corre",
	episode= {
		[1]= "Un camion che non conosci si ferma di sua iniziativa. L'autista ti confronta con un foglietto sul parasole: la tua descrizione e le parole «dare un passaggio». È la copia di una copia.",
		[2]= "Il riscaldamento ronza e c'è odore di gasolio. Per la prima volta da molto tempo non sogni niente.",
		[3]= "L'autista ti dà i ricambi senza contrattare. A lui risulta che quel camion l'hai tirato fuori dal ghiaccio a braccia.",
	},
	choice= {
		[1]= "Dormi in cabina mentre lui ripara",
		[2]= "Chiedi dei ricambi",
	},
},
frozen_sitter= {
	name= "L'uomo seduto",
	episode= {
		[1]= "Accanto al sentiero siede un uomo in camicia, bianco di brina. Il cappotto di montone è piegato con cura lì vicino; alla fine si ha sempre caldo. Sulle ciglia la brina si è un po' sciolta.",
		[2]= "L'uomo rinviene e piange per il dolore alle mani. Dice che si stava così bene, e che questa non se la dimentica. In che senso, non lo dice.",
		[3]= "L'uomo si fa rosa, sorride, e muore in un quarto d'ora. Il sangue ha lasciato il cuore per la pelle. Alla stazione c'era un manifesto che lo spiegava.",
		[4]= "A un certo punto ti accorgi che da un pezzo stai ascoltando solo il tuo cuore.",
		[5]= "Cerchi di non guardargli le ciglia. Poteva essere il sole.",
	},
	choice= {
		[1]= "Scaldalo a poco a poco",
		[2]= "Fagli bere dell'alcol",
		[3]= "Scaldalo col tuo corpo",
		[4]= "Prendi il cappotto",
	},
},
wolf_escort= {
	name= "La scorta",
	episode= {
		[1]= "I lupi ti seguono da stamattina, nella tua traccia, dove fanno meno fatica. Quando ti fermi si siedono. Più avanti la neve si fa più alta.",
		[2]= "Sotto il pelo i lupi sono solo costole. Prosegui da solo, e continui a voltarti.",
		[3]= "La vecchia lupa si ferma davanti agli stracci: se li ricorda. I giovani non capiscono cosa ci sia da temere, ma ubbidiscono.",
		[4]= "I lupi ci pensano su e passano avanti. Ora la traccia la aprono loro, e tu segui. Più avanti ti hanno lasciato un po' d'alce.",
		[5]= "Escono dalla traccia anche i lupi, e ti si mettono ai lati.",
	},
	choice= {
		[1]= "Affrontali finché hai le forze",
		[2]= "Tendi le bandierine",
		[3]= "Fatti da parte e lasciali passare",
		[4]= "Mettiti spalle a un albero",
		[5]= "Sali sull'albero",
	},
},
fish_kill= {
	name= "Il lago soffoca",
	episode= {
		[1]= "Il lago soffoca sotto il ghiaccio. Un vecchio, da solo, apre buchi, e i pesci ci stanno a bocca in su, così fitti che si prenderebbero col mestolo. Lui non lo fa, e te lo sconsiglia.",
		[2]= "Quaranta buchi, un fascio di canne in ognuno. I pesci scendono. Il vecchio ti dà da mangiare quelli dell'anno scorso, presi onestamente.",
		[3]= "I pesci non si dibattono. Il vecchio ti gira intorno come a un ceppo e comincia un altro buco.",
	},
	choice= {
		[1]= "Rompi il ghiaccio col piede di porco",
		[2]= "Dagli il cambio col palo da ghiaccio",
		[3]= "Usa il mestolo",
		[4]= "Tira dritto",
	},
},
milk_discs= {
	name= "Il mercato d'inverno",
	episode= {
		[1]= "La merce è esposta su una slitta: latte in dischi, zuppa di cavolo in dischi, pesci in piedi come legna. La donna serve con l'ascia. In un disco c'è una moneta portafortuna, ma lei non ricorda in quale.",
		[2]= "La moneta è un pezzo d'oro dello zar. La donna dice che voleva metterci cinque copechi, ma non se ne trovano più.",
		[3]= "Niente moneta, ma c'è una foglia d'alloro. Secondo la donna vuol dire posta in arrivo.",
		[4]= "In tre ore l'unico cliente è uno zibellino. Gli fai credito.",
	},
	choice= {
		[3]= "Prendi un disco a caso",
		[4]= "Bada al banco mentre lei si scalda",
		[5]= "Tira dritto",
	},
},
steaming_den= {
	name= "Lo sfiatatoio",
	episode= {
		[1]= "Da sotto le radici di un albero caduto sale vapore, e intorno al buco la neve è gialla. Accanto c'è un ragazzino col fucile del padre. A casa sono in cinque e la cartuccia è una, e lui aspetta lì da un bel po'.",
		[2]= "Il ragazzino spara quando è tutto finito, in aria. Convenite che il colpo buono era il suo.",
		[3]= "Il ragazzino ti segue spiegando per tutta la strada che non aveva paura. Il cane del fucile lo abbassi tu: il dito gli si è gelato sul grilletto.",
		[4]= "Prima che tu vada, nel laccio c'è già una lepre. Il ragazzino calcola quante lepri fanno un orso, e decide di lasciarlo dormire.",
		[5]= "Fai un chilometro aspettando lo sparo. Dopo due non si è ancora sentito.",
	},
	choice= {
		[1]= "Pensaci tu",
		[2]= "Dagli delle scatolette e portalo via",
		[3]= "Insegnagli a mettere i lacci",
		[4]= "Vattene in silenzio",
	},
},
calendar_feud= {
	name= "Che giorno è",
	episode= {
		[1]= "L'insediamento ha due calendari. Da un lato della strada Capodanno è oggi; dall'altro, tra tre giorni. Per questo non si parlano. Tu vieni da fuori, quindi lo chiedono a te.",
		[2]= "Ti fanno sedere sotto l'albero. Alla finestra di fronte dei bambini guardano attraverso la strada, finché non li tirano via.",
		[3]= "Il registro lo sai a memoria. Risulta che sbagliano da tutti e due i lati, e di parecchio. L'intera strada ti accompagna alla porta, unita per la prima volta in cinque anni.",
		[4]= "A questo non aveva pensato nessuno. Si delibera che valgano anche i giorni in mezzo.",
	},
	choice= {
		[1]= "Di' che è oggi",
		[2]= "Calcolalo dal registro della stazione",
		[3]= "Proponi di festeggiare due volte",
	},
},
}
