return {
rope_bridge= {
	name= "La teleferica",
	episode= {
		[1]= "Un cavo con un seggiolino attraversa una gola. Il seggiolino è dall'altra parte. A girarci intorno ci vuole mezza giornata.",
		[2]= "Nel seggiolino ci sono della carne secca e un biglietto: «Scusa se non l'ho rimandato. Mi inseguivano».",
		[3]= "A metà c'è un trefolo rotto. La seconda parte la fai con un braccio solo e l'orgoglio.",
		[4]= "Dall'altra parte si vede che il cavo è legato a un cespuglio.",
	},
	choice= {
		[1]= "Attraversa a forza di braccia",
		[2]= "Scivola appeso a un cappio di corda",
		[3]= "Girale intorno",
	},
},
geologist_cairn= {
	name= "L'ometto di pietre",
	episode= {
		[1]= "Sul valico c'è un ometto di pietre, con dentro una scatola di biglietti. L'ultimo dice: «Lasciamo le scorte sotto la rupe, torniamo a settembre». La data è dell'ottantatré.",
		[2]= "C'è tutto, e in cima una corda di chitarra di ricambio.",
		[3]= "Il nascondiglio è vuoto e richiuso con cura. Allora sono tornati. Ti fa più piacere di quanto te ne avrebbe fatto il latte condensato.",
		[4]= "Il modulo vuole componenti del gruppo, percorso e condizioni meteo. Per i componenti del gruppo si fa presto.",
	},
	choice= {
		[1]= "Cerca le scorte",
		[2]= "Lascia un biglietto tuo",
	},
},
red_forest= {
	name= "Il rilevatore",
	episode= {
		[1]= "Un uomo con la mantella di gomma sposta delle bandierine gialle. «Avanza», dice. «Quaranta metri l'anno». Il suo contatore è senza batteria da un pezzo; si regola col sapore in bocca.",
		[2]= "Ogni bandierina è al posto giusto. Poi l'uomo accosta la sonda a se stesso, ascolta, e toglie la batteria.",
		[3]= "Alla fine lo senti anche tu: come tenere una moneta nella guancia.",
	},
	choice= {
		[1]= "Dagli una batteria",
		[2]= "Aiutalo con le bandierine",
		[3]= "Chiedi la via d'uscita e prendila",
	},
},
hot_column= {
	name= "Il parco mezzi",
	episode= {
		[1]= "Autopompe in file regolari, nuove. Nessuno ha preso nemmeno una ruota. Tra le file non cresce erba.",
		[2]= "I dadi girano come ingrassati ieri. Qui non vive nemmeno la ruggine.",
		[3]= "Nella cassetta medica c'è tutto ciò che i pompieri avrebbero dovuto ricevere. Il sigillo è intatto.",
		[4]= "Sull'ultimo mezzo, scritto col dito nella polvere: «Bravo ragazzo».",
	},
	choice= {
		[1]= "Smonta il più vicino, di corsa",
		[2]= "Arriva fino al mezzo di comando",
		[3]= "Cogli l'antifona",
	},
},
bear_cub= {
	name= "L'orsetto",
	episode= {
		[1]= "Un orsetto gira all'indietro per una radura con un bidone del latte in testa. Il bidone rimbomba. Per ora la madre non si vede.",
		[2]= "Pop. L'orsetto ti guarda con orrore e scappa. Ciò che cercava è ancora sul fondo.",
		[3]= "Il bidone viene via e l'orsetto strilla a pieni polmoni. La madre ti trova col bidone in mano.",
		[4]= "L'orsetto siede su un albero e aspetta che la madre si alzi.",
		[5]= "Per quattro ore l'orsa ti dice da sotto cosa pensa di te. Poi dà uno scappellotto al figlio e lo porta a casa.",
	},
	choice= {
		[1]= "Ungigli le orecchie",
		[2]= "Punta i piedi e tira",
		[3]= "Vattene finché dura",
		[4]= "Difenditi",
		[5]= "Su per un pino",
	},
},
bog_pilot= {
	name= "L'aviatore",
	episode= {
		[1]= "La palude ha restituito un caccia dell'altra guerra, quella di prima. Il pilota è intero nell'abitacolo, scuro come il tè. Ha una ventina d'anni.",
		[2]= "Il nome lo scrivi su una pala dell'elica. È strano seppellire uno che qualcuno ha ucciso di persona.",
		[3]= "L'olio nel motore è ancora giallo. Lavorando continui a scusarti.",
		[4]= "«Ma almeno, mamma, dopo di noi non ci sarà mai più». Nel resto l'inchiostro è colato.",
	},
	choice= {
		[1]= "Seppelliscilo all'asciutto",
		[2]= "Prendi dall'aereo ciò che serve",
		[3]= "Leggi la lettera nel portacarte",
	},
},
boar_tree= {
	name= "Sulla quercia",
	episode= {
		[1]= "«Attento», dice qualcuno in alto. Su un ramo siede un cacciatore, da ieri. Il fucile è sotto l'albero, e sul fucile è sdraiato un cinghiale.",
		[2]= "Il cacciatore scende e ti prega di dire, se qualcuno chiedesse, che la battuta di caccia l'ha fatta lui.",
		[3]= "Il cinghiale se ne va masticando. Il cacciatore lo prende di mira e abbassa la canna. Ci si è affezionato.",
		[4]= "Adesso sull'albero ci sei tu. Il cacciatore, bisogna dirlo, torna con la moglie, che scaccia il cinghiale con uno strofinaccio.",
	},
	choice= {
		[1]= "Occupati del cinghiale",
		[2]= "Traccia una scia di patate",
		[3]= "Tirati dietro il cinghiale",
		[4]= "Auguragli pazienza",
	},
},
bird_cliff= {
	name= "La scogliera degli uccelli",
	episode= {
		[1]= "La scogliera urla da centomila gole. Le uova sono lì sulle cenge. Dall'alto pende la corda di qualcuno, sbiancata dal sole.",
		[2]= "Di uova ne prendi una sì e una no. Dopo, la giacca starà in piedi da sola.",
		[3]= "La corda regge esattamente fino a metà. Sotto, per fortuna, c'è un secolo di guano.",
	},
	choice= {
		[1]= "Calati con la tua corda",
		[2]= "Fidati di quella che c'è",
		[3]= "Non rischiare il collo",
	},
},
fox_mitten= {
	name= "La volpe polare",
	episode= {
		[1]= "Mentre ti riavvolgi una pezza da piedi, una volpe polare ti porta via la muffola. Corre per dieci passi, la posa e ti guarda.",
		[2]= "Nella tana ci sono undici muffole, tutte sinistre, e un apriscatole. È un'attività avviata.",
		[3]= "La volpe prende l'osso senza contrattare. Chiaramente non sei il suo primo cliente.",
		[4]= "Ammiri il panorama. La muffola te la riporta la volpe, dopo averla marcata.",
	},
	choice= {
		[1]= "Seguila fino alla tana",
		[2]= "Proponi uno scambio",
		[3]= "Fingi di non volere la muffola",
	},
},
elk_wire= {
	name= "Il guardafili",
	episode= {
		[1]= "Un alce si è avvolto intorno alle corna mezzo chilometro di filo del telegrafo ed è legato a un palo. È lì da molto: tutt'intorno ha mangiato la corteccia.",
		[2]= "Fai girare l'alce intorno al palo nell'altro senso, quaranta volte. Se ne va con un isolatore su una punta.",
		[3]= "All'ultimo giro l'alce decide che può farcela da solo. Gli vai dietro a sobbalzi sulle zolle finché non ti viene in mente di mollare.",
		[4]= "L'alce non arretra nemmeno di quanto glielo permette il filo. Di carne addosso gliene resta poca.",
	},
	choice= {
		[1]= "Srotolalo",
		[2]= "Prendi la carne",
		[3]= "Stai alla larga",
	},
},
}
