-- La gente del nord che si alzava con il tuo bollettino, e il suo pacco.
return {
listener_washing= {
	name= "Giorno di bucato",
	episode= {
		[1]= "Una donna ritira il bucato. Dici buongiorno, e il lenzuolo si ferma a metà strada verso la cesta. «Quattro marzo ottantasei», dice. «Avevi promesso asciutto».",
		[2]= "La donna ci pensa il tempo di piegare un lenzuolo. «Be'. Alla fine si è asciugato». Te lo dà: bianco non è più tornato.",
		[3]= "«Anche mio marito faceva così», dice la donna, e aggiunge un piatto in tavola.",
		[4]= "Davanti al tè la donna ti chiede che tempo farà domani. «Asciutto», dici. Lei annuisce e lascia vuota la corda del bucato.",
	},
	choice= {
		[1]= "Chiedi scusa",
		[2]= "Dai la colpa al barometro",
		[3]= "Portale la cesta in casa",
	},
},
listener_pupil= {
	name= "Dettato",
	episode= {
		[1]= "Su una pietra chilometrica siede un bambino di otto anni con un quaderno. Le lettere gliele ha insegnate la nonna, i dettati li faceva la radio. Ti mostra una pagina: «Vento debole. Visibilità buona». Le altre dicono lo stesso.",
		[2]= "Detti al bambino il suo nome, poi quello della nonna, poi «pappa». «Pappa» gli piace. «E quanti metri al secondo sono?» chiede.",
		[3]= "C'è un errore, in «precipitazioni», su ogni pagina. Il bambino ha scritto quello che sentiva.",
	},
	choice= {
		[1]= "Detta qualcos'altro",
		[2]= "Cerca gli errori",
	},
},
listener_bet= {
	name= "La scommessa",
	episode= {
		[1]= "Due vecchi giocano a dama su una bobina da cavo. Per sette anni hanno scommesso sul tempo dell'indomani, e ogni mattina decidevi tu. Da agosto non vince nessuno. «Allora?» dicono insieme.",
		[2]= "«Quaranta fiammiferi», dice uno, e l'altro li conta. Per l'arbitro avanza una scatola.",
		[3]= "«Pioggia», ripetono i due vecchi, e portano dentro la damiera. Prima di cena sei già fuori vista.",
		[4]= "I due vecchi stanno zitti a lungo. «Allora toccherà giocare a dama», dice uno, e guarda la damiera come se la vedesse per la prima volta.",
	},
	choice= {
		[1]= "Di' «sereno»",
		[2]= "Di' «pioggia»",
		[3]= "Di' che non lo sai più",
	},
},
listener_grave= {
	name= "Il bollettino del mattino",
	episode= {
		[1]= "Sul ciglio della strada c'è una tomba fresca e, sopra, una radio sotto un vaso di vetro. È accesa e fruscia. Sulla tavola, sotto le date: «Aspettava il bollettino del mattino. Non spegnere».",
		[2]= "Reciti il bollettino ad alta voce e per intero, con la pressione. Poi dici «passo e chiudo» e aspetti un poco, come hai sempre fatto.",
		[3]= "La radio fruscia più forte. Nella casa più vicina qualcuno che ti guardava dall'inizio tira la tenda.",
		[4]= "Le pile sono quasi scariche: entro la fine della settimana la radio avrebbe taciuto da sola. Continui a ripetertelo fino alla prossima curva.",
	},
	choice= {
		[1]= "Dagli il bollettino",
		[2]= "Metti batterie nuove",
		[3]= "Prendi le batterie",
	},
},
listener_bridge= {
	name= "Il terzo",
	episode= {
		[1]= "Un uomo col fucile sorveglia una passerella. Dici buongiorno, e lui sospira. «Il terzo quest'anno con quella voce. L'uomo del tempo passa gratis, i bugiardi a guado. Come cominciava il bollettino?»",
		[2]= "Quando arrivi alla visibilità l'uomo si è già tolto il berretto. Soldi non ne ha. Apre il fucile e ti dà quello che c'era dentro.",
		[3]= "«L'ha detto anche l'ultimo». L'uomo sposta un poco il fucile, verso l'acqua.",
		[4]= "L'acqua ti arriva alla cintura. L'uomo cammina sopra di te, sulla passerella, per farti compagnia.",
	},
	choice= {
		[1]= "Di' «Buongiorno, compagni»",
		[2]= "Di' «Vento da nord-est»",
		[3]= "Di' «Attenzione, a tutte le stazioni»",
		[4]= "Passa a guado",
		[5]= "Fai il giro dalle secche",
	},
},
listener_parcel= {
	name= "La colletta",
	episode= {
		[1]= "Un ragazzino su una bicicletta da grande ti raggiunge. «Vai svelto, per essere l'uomo del tempo», dice quando riprende fiato. Hanno fatto una colletta, da qui alla costa. Sul portapacchi c'è una cartella legata con la corda del bucato.",
		[2]= "Ognuno ha dato una cosa. In cima c'è un elenco di nomi con la colonna «Da restituire». È stata barrata col righello.",
		[3]= "«Grazie non ne vogliono», dice il ragazzino. «Vogliono sapere che tempo farà giovedì».",
		[4]= "Guardi il cielo più a lungo del necessario. Il ragazzino si scrive la previsione sul palmo e pedala via prima che cambi.",
		[5]= "«È quello che gli ho detto io», risponde il ragazzino, e si scrive sul palmo: «Variabile».",
	},
	choice= {
		[1]= "Sciogli i nodi",
		[2]= "Manda a dire grazie",
		[3]= "Digli che tempo farà giovedì",
		[4]= "Di' che non si può sapere",
	},
},
}
