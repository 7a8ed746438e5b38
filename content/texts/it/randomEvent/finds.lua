return {
queen_hive= {
	name= "La regina",
	episode= {
		[1]= "La collina è rivestita di cera dai piedi alla cima. La taiga è spogliata per un giorno di cammino intorno. All'ingresso le guardie stanno in riga.",
		[2]= "Una galleria scende. Nelle celle dormono le larve, e in una, immerso in qualcosa di trasparente, c'è un uomo in tuta protettiva con un portablocco. Un'ape madre riempie il passaggio.",
		[3]= "Una sala calda come una stalla. La regina dorme. Sul torace, incastonata nella chitina, ha una targhetta: «Progress. Esemplare 1».",
		[4]= "Il ronzio cessa. Non sapevi di averlo sentito per gli ultimi duecento chilometri.",
	},
	choice= {
		[1]= "Forza l'ingresso",
		[2]= "Forza l'ingresso",
		[3]= "Torna quando sarai pronto",
		[4]= "Dimentica la strada",
		[5]= "Sgombra il passaggio",
		[6]= "Sgombra il passaggio",
		[7]= "Svegliala",
		[8]= "Svegliala",
	},
},
bee_line= {
	name= "La via delle api",
	episode= {
		[1]= "Sopra una radura le api volano su due corsie, cariche verso est, vuote verso ovest. L'erba sotto è appiccicosa.",
		[2]= "Dal crinale si vede una collina gialla. Tutte le strade del cielo s'incontrano lì. La segni sulla mappa.",
		[3]= "In ogni ape c'è un litro di miele. Lassù il traffico non si ferma.",
		[4]= "Ti inseguono fino a un ruscello e tornano in corsia.",
	},
	choice= {
		[1]= "Scopri dove portano il carico",
		[2]= "Abbatti le ritardatarie",
		[3]= "Aspetta tra i cespugli",
	},
},
marked_stash= {
	name= "Il nascondiglio altrui",
	episode= {
		[1]= "Torna tutto: tre intagli, una pietra, e sotto la zolla il coperchio di un bidone del latte. Dal coperchio parte un filo da pesca, che si perde nell'erba.",
		[2]= "In fondo al filo c'è una granata. Nel bidone, provviste per uno e un biglietto: «Se non sei me, buon appetito».",
		[3]= "Uno scatto, un sibilo, silenzio. La spoletta ha preso umidità. Nel bidone è tutto asciutto.",
		[4]= "Il filo ti scivola. Tu fai in tempo a buttarti a terra; il bidone no. Resta intera una scatoletta.",
	},
	choice= {
		[1]= "Segui il filo e taglialo",
		[2]= "Tira il coperchio con una corda, da dietro la pietra",
		[3]= "Tieni fermo il filo con un dito",
		[4]= "Lascialo per un'altra volta",
	},
},
dead_walker= {
	name= "Un viandante",
	episode= {
		[1]= "Si era seduto sotto la scarpata a cambiarsi le pezze da piedi, e lì è rimasto. Uno stivale se l'era tolto. Dal gambale spunta qualcosa di bianco.",
		[2]= "Una piantina sulla carta di un pacchetto di tè: un ruscello, tre alberi, una croce. Alla croce gli mancava mezza giornata.",
		[3]= "Controlli se anche il tuo stivale ti fa male, e stai attento a non sederti.",
		[4]= "Sotto di lui c'era un coltello. La carta che stava nello stivale la tieni tu, lo stivale lo deponi con lui.",
	},
	choice= {
		[1]= "Estrai la carta",
		[2]= "Prima seppelliscilo",
		[3]= "Lascialo in pace",
		[4]= "Ricopia la croce sulla tua mappa",
		[5]= "Rimettila a posto",
	},
},
wolf_in_trap= {
	name= "La tagliola",
	episode= {
		[1]= "Il lupo è nella tagliola da giorni: intorno la terra è consumata in un cerchio preciso. Non tira più. Ti guarda le mani.",
		[2]= "Il lupo se ne va su tre zampe e si volta. Ha l'orecchio sinistro strappato. Pare che anche lui si stia imprimendo la tua faccia.",
		[3]= "Il lupo ti trapassa il braccio coi denti, non per cattiveria ma perché gli fa male. Poi molla la presa. Ha un orecchio strappato.",
		[4]= "Il lupo non distoglie lo sguardo. Pesa quanto un cappotto di montone vuoto.",
	},
	choice= {
		[1]= "Gettagli carne e apri le ganasce mentre mangia",
		[2]= "Apri le ganasce e basta",
		[3]= "Finiscilo",
		[4]= "Tagliola altrui, affari altrui",
	},
},
bog_lorry= {
	name= "Un tetto nella palude",
	episode= {
		[1]= "Dalle lenticchie d'acqua spunta l'angolo di un furgone con le lettere «PAN». È a dieci passi, oltre quello che pare un prato.",
		[2]= "Pane dentro non ce n'è mai stato. Lungo i lati corrono panche, e la porta da dentro non ha maniglia. In cabina, sott'acqua, c'è una cassetta di ferro.",
		[3]= "Cartucce nel grasso, bende in carta cerata. La bolla dice «Carico: 12 unità».",
		[4]= "La terza zolla, si scopre, non è una zolla. Mezz'ora dopo strisci a riva, ed è la stessa riva.",
	},
	choice= {
		[1]= "Posa una passerella",
		[2]= "Salta di zolla in zolla",
		[3]= "Tanto il pane sarà zuppo",
		[4]= "Tuffati",
		[5]= "Torna all'asciutto",
	},
},
bandit_picket= {
	name= "Il picchetto",
	episode= {
		[1]= "Un ragazzo con un cappotto militare troppo grande si scalda a un braciere. Il fischietto lo tiene in bocca per non perderlo. Gli altri si sentono oltre il muro.",
		[2]= "Non sono venuti tutti: alcuni hanno deciso di non aver sentito.",
		[3]= "Il ragazzo scivola giù lungo il muro e chiude gli occhi. «Io qui non ci sono mai stato», borbotta col fischietto in bocca.",
		[4]= "Il ragazzo russa, e il fischietto suona da solo.",
	},
	choice= {
		[1]= "Lascialo fischiare",
		[2]= "Offrigli delle sigarette",
		[3]= "Aspetta che si appisoli",
		[4]= "Vai via",
		[5]= "Resta e combatti",
		[6]= "Scappa",
	},
},
}
