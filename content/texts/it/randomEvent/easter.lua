return {
easter_nest= {
	name= "Un nido",
	episode= {
		[1]= "Il salice lungo la strada ha messo le gemme, grigie e vellutate. Sotto c'è un nido intrecciato d'erba e nastro magnetico, e nel nido qualcosa di troppo vivace per un bosco.",
		[2]= "Due uova rosse, sode e ancora calde. Le orme intorno sono di lepre. Decidi di non pensarci.",
		[3]= "Un uovo è verde e l'altro bianco: qualcuno non ha fatto in tempo. Accanto c'è una boccetta vuota di disinfettante.",
		[4]= "L'uovo è dipinto finemente in tre colori: un fiume, un ponte, un treno sul ponte. Il ponte è intero.",
	},
	choice= {
		[1]= "Scosta i rami",
	},
},
easter_roosters= {
	name= "La guardia",
	episode= {
		[1]= "All'azienda avicola i galli stanno in cerchio, testa in fuori. In mezzo ci sono delle uova blu. Di galline qui non ce n'è da sette anni. I galli non hanno idea di dove vengano le uova, e non le cedono.",
		[2]= "Le piume ci mettono molto a posarsi. Le uova sono intere. In tutta la rissa non le ha pestate nessuno, né tu né loro.",
		[3]= "La guardia resiste finché può, poi rompe le righe di colpo. Prendi un uovo. I galli sanno contare solo fino a «c'è» e «non c'è».",
	},
	choice= {
		[1]= "Rompi il cerchio",
		[2]= "Getta loro del mais",
	},
},
easter_painter= {
	name= "Cera e spillo",
	episode= {
		[1]= "Una vecchina su una panca disegna su un uovo con cera e spillo. «La data di Pasqua ormai non la sa nessuno, così la festeggio due settimane, per sicurezza. Solo che ho finito i colori. Con un rosso, un verde e un blu potrei scioglierli dai gusci».",
		[2]= "La vecchina dipinge lanciandoti occhiate. Ne viene fuori una strada, tutt'intorno all'uovo, con sopra un omino. «Non ha una fine, mi spiace. È la forma».",
		[3]= "Per il lavoro di vanga la vecchina ti dà un seme screziato. «Piantalo sotto vetro. Dopo la guerra le uova mi nascono già colorate. Ma io le mie le dipingo lo stesso, se no che festa è».",
	},
	choice= {
		[1]= "Dalle tre uova",
		[2]= "Vangale l'orto",
	},
},
easter_hen= {
	name= "La gallina picchiettata",
	episode= {
		[1]= "Sul tavolo di un'isba vuota siede una gallina picchiettata. Sotto ha un uovo d'oro, accanto un martello, uno scalpello e una morsa rotta. Da lì non nascerà mai niente, e pare che lei lo sospetti.",
		[2]= "Metti accanto alla gallina un uovo normale. Lei guarda con un occhio, poi con l'altro, e si sposta. Quello d'oro rotola verso il bordo del tavolo, e ci arrivi prima del topo.",
		[3]= "Dopo un'ora corre fuori un topo, sfiora l'uovo con la coda, e tutto va come deve andare. La gallina sospira e te ne fa due normali.",
	},
	choice= {
		[1]= "Offrile un uovo normale",
		[2]= "Siediti a guardare",
	},
},
easter_graves= {
	name= "Giorno di visita",
	episode= {
		[1]= "Il cimitero è stato riordinato. Su ogni tumulo c'è un uovo, anche su quelli che al posto del nome hanno un numero. Sul cancello, col gesso: «Viandante, serviti, sono lì per questo».",
		[2]= "Prendi tre uova, e leggi ad alta voce tre dei nomi. Pare che si faccia così.",
		[3]= "Un tumulo, proprio accanto al recinto, è stato saltato. Ci metti il tuo uovo e gli siedi accanto al sole finché non ti si asciugano gli stivali.",
	},
	choice= {
		[1]= "Prendine e ricorda i morti",
		[2]= "Lasciane uno tuo",
	},
},
easter_tapping= {
	name= "La battaglia delle uova",
	episode= {
		[1]= "Da sotto il banco spunta un uovo verde, che si prende una passata di strofinaccio. «Punta contro punta. Quello che si rompe passa all'altro. Il mio non è di legno, quello era l'anno scorso».",
		[2]= "L'uovo verde si rompe. Il tuo lo mangiano, per accertarsi che non sia di legno, e ti danno quello di riserva.",
		[3]= "Il tuo uovo si rompe. Lo sbucciano, lo salano e, ripensandoci, ne danno metà alla lavapiatti.",
	},
	choice= {
		[1]= "Metti un uovo rosso",
	},
},
}
