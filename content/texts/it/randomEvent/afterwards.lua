return {
after_forecast= {
	name= "Che tempo fa",
	episode= {
		[1]= "Ti sveglia una voce. In una baracca lungo la strada un ricevitore parla da solo: «Vento da nord-ovest, teso. Visibilità buona». Una pausa, lunga esattamente quanto serve. «Papà, se mi senti, lì da te pioverà. Passo e chiudo».",
		[2]= "Un clic. «Ricevuto», dice il ricevitore, calmissimo. E poi, più lontano dal microfono: «Mamma! Si è alzato!»",
		[3]= "Poco dopo diluvia. Sei l'unico asciutto sulla strada, e la gente ti chiede come facevi a saperlo.",
	},
	choice= {
		[1]= "Premi il tasto",
		[2]= "Mettiti il cappotto",
	},
},
after_needle= {
	name= "Maniche su",
	episode= {
		[1]= "All'incrocio c'è una fila con le maniche rimboccate. Un ragazzino di dieci anni ha un ago, un vetro e una copia della pagina e mezza. Chi l'ha copiata era scrupoloso: dopo i tempi di essiccazione viene la ricetta dei funghi sotto sale.",
		[2]= "Il ragazzino alza la tua goccia di sangue alla luce e conta a voce alta. «Lei è di quelli forti», dice. «Basta per quaranta». Ti danno un fungo.",
		[3]= "Un quattro è diventato un nove. Il ragazzino lo corregge e chiede come fai a saperlo. Dici che hai buona memoria per i numeri. Più indietro nella fila correggono altre sei copie.",
		[4]= "«Chi è l'ultimo?» «Io». È la prima fila in sette anni in fondo alla quale si dà qualcosa, e dopo la quale non manca nessuno.",
	},
	choice= {
		[1]= "Rimboccati la manica",
		[2]= "Ricontrolla le cifre",
		[3]= "Mettiti in fila",
	},
},
after_quota= {
	name= "Martedì",
	episode= {
		[1]= "Un camion ti sorpassa, frena e fa retromarcia. Ha i fari accesi: adesso si può. «Lei è di martedì», dice l'autista. «Salga, o il suo braccio arriva tardi».",
		[2]= "Prima l'autista ha della farina da consegnare. Alla fine hai visto quattro villaggi e sei di nuovo dove sei salito, riposato e bene informato.",
		[3]= "«Il suo lasciapassare non scade», ammette l'autista. «I suoi stivali sì». Ti lancia un mazzo di lacci e va un po' accanto a te, per compagnia.",
	},
	choice= {
		[1]= "Sali",
		[2]= "Di' che vai a piedi",
	},
},
after_drowned= {
	name= "Una riga",
	episode= {
		[1]= "«Non posso farla passare», dice l'impiegato alla sbarra. «Lei è annegato». Ti mostra la riga. Ci sono il giorno, la lancia e il tempo che faceva, ed è tutto esatto.",
		[2]= "«E chi firmerebbe?» L'impiegato ci pensa. «Faccia il giro», dice. «A sinistra non guardo. Mia moglie è nell'altra lista».",
		[3]= "L'impiegato sfoglia all'indietro fino al regolamento. «Gli annegati», legge ad alta voce, stupito, «non hanno bisogno di lasciapassare». La sbarra la alza, e annota che è stato il vento.",
	},
	choice= {
		[1]= "Chiedigli di correggerla",
		[2]= "Di' che agli annegati non serve il lasciapassare",
	},
},
}
