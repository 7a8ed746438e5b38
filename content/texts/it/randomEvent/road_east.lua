return {
root_hunter= {
	name= "La radice",
	episode= {
		[1]= "Un vecchio è in ginocchio davanti a una piantina e la scava con uno stecco d'osso, da tre giorni. Se si spezza una radichetta è rovinata. Gli è venuto un crampo alla mano.",
		[2]= "La radice viene fuori intera, come un omino. I semi il vecchio li ripianta. Saranno pronti tra cinquant'anni, e ti prega di non camminarci sopra.",
		[3]= "Uno schiocco minuscolo. Il vecchio tace a lungo, poi dice che anche alla zuppa serve qualcosa.",
		[4]= "Il vecchio non si è voltato nemmeno una volta. Chiede solo se hai calpestato qualcosa.",
	},
	choice= {
		[1]= "Dagli il cambio",
		[2]= "Dagli il cambio, da esperto",
		[3]= "Occupati di chi guarda dal cedro",
		[4]= "Non respirarci sopra",
	},
},
dam_light= {
	name= "Il lampione",
	episode= {
		[1]= "Nella taiga, in pieno giorno, è acceso un lampione. Da qualche parte oltre le colline una diga fa ancora corrente. Sotto il lampione c'è una panca lucida per l'uso, e al palo è inchiodata la tabella di chi siede quando.",
		[2]= "La luce s'abbassa. Dal bosco esce gente e sta lì finché non hai finito. Nessuno dice niente.",
		[3]= "Il lampione ronza esattamente come quello davanti al tuo portone. La prossima in tabella, venuta col lavoro a maglia, non ti mette fretta.",
		[4]= "Sulla tabella ti capita di leggere: «Giovedì: bambini, compiti».",
	},
	choice= {
		[1]= "Allacciati alla linea",
		[2]= "Siediti per un'ora libera",
		[3]= "Prendi la lampadina e il cavo",
	},
},
wax_village= {
	name= "Gli apicoltori",
	episode= {
		[1]= "Proprio sotto un alveare c'è un villaggio. La gente si muove piano ed è spalmata di cera. «Seminiamo trifoglio per loro», sussurra una donna. «Non chiedere chi alleva chi».",
		[2]= "Una guardiana ti tasta la faccia con le antenne e si fa da parte. I soci possono prendere dal bordo.",
		[3]= "Il villaggio carica i carri in silenzio. Entro sera l'alveare avrà capito che odore avevi, e avevi il loro.",
		[4]= "Trecento metri in un'ora e mezza. Qui i bambini giocano alle belle statuine, e non perde nessuno.",
	},
	choice= {
		[2]= "Spalmati di cera e vai con lei a prendere il miele",
		[3]= "Prendi il miele a modo tuo",
		[4]= "Attraversa al loro passo",
	},
},
vaccine_drop= {
	name= "Il lancio",
	episode= {
		[1]= "Su un larice pende un paracadute con un contenitore bianco. Sotto c'è un uomo con l'ascia. «Ne lanciano uno al mese. Medicina, e funziona. Solo che dicono che è fatta di gente. E mio figlio scotta».",
		[2]= "Le fiale hanno un numero al posto del nome. L'uomo te ne mette in mano una. Leggi il numero e ti chiedi quanti anni abbia.",
		[3]= "L'uomo ti ringrazia e se ne va. Dal sentiero senti l'ascia. È tornato indietro, non si sa mai.",
		[4]= "«Lo so», dice l'uomo. «Speravo che dicessi che erano bugie». E comincia a tagliare.",
	},
	choice= {
		[1]= "Sali a prenderlo",
		[2]= "Dagli il tuo kit",
		[3]= "Digli che è vero",
	},
},
halt_children= {
	name= "Lo scalo",
	episode= {
		[1]= "In questo scalo vivono solo ragazzi; li fecero scendere da un treno perché inadatti. La più grande ha sedici anni. «Lei è di qualcuno?» chiede. Lo chiedono a ogni uomo.",
		[2]= "I ragazzi si avvicinano uno alla volta. Il più piccolo, sugli otto anni, dice che un po' somigli a suo padre. È impossibile che se lo ricordi.",
		[3]= "Lavori piano, così che tutti riescano a tenere la chiave.",
		[4]= "Ti tocca inventare una statura, un mestiere e una canzone preferita. La più grande li scrive, per non confondersi.",
		[5]= "«Allora ci cercano», dice qualcuno in fondo. L'intero scalo ti accompagna fino al segnale.",
	},
	choice= {
		[1]= "Lascia che ti guardino bene tutti",
		[2]= "Ripara la loro pompa",
		[3]= "Di' che conoscevi suo padre",
		[4]= "Di' che cerchi una bambina",
	},
},
pacific_wreck= {
	name= "Lo straniero",
	episode= {
		[1]= "In una capanna interrata sotto l'ala di un bombardiere straniero vive un uomo dai capelli grigi. Di russo sa un centinaio di parole. «Io non sganciare», dice subito. «Era ordine. Io sganciare in mare».",
		[2]= "L'uomo fa l'ultimo caffè che ha e ti mostra un'istantanea: una donna, una bambina, un portico. Il portico è azzurro.",
		[3]= "Il vano bombe è vuoto, ma dove abbia sganciato non si capisce. L'uomo ti sta dietro. Ci viene a guardare ogni giorno anche lui.",
		[4]= "«In mare», ripete l'uomo alle tue spalle.",
	},
	choice= {
		[1]= "Credigli",
		[2]= "Guarda nel vano bombe",
		[3]= "Vattene senza una parola",
	},
},
white_coat= {
	name= "L'assistente",
	episode= {
		[1]= "Gente di un villaggio porta verso un burrone un uomo con ciò che resta di un camice bianco. È di Progress, dove lavava le provette. «Le lavavo e basta», continua a dire. La corda la porta una donna a cui hanno preso due figli.",
		[2]= "L'uomo ricorda le etichette, non le facce. Alla diciannovesima la donna si siede per terra. A maggio prelevavano ancora sangue. Quindi a maggio erano vivi.",
		[3]= "Quelli del villaggio prendono la farina senza guardarsi. Qui il prezzo di una persona lo conoscono.",
		[4]= "Quelli del villaggio tornano indietro separati.",
	},
	choice= {
		[1]= "Chiedigli, davanti a tutti, chi ha visto là",
		[2]= "Riscattalo",
		[3]= "Restane fuori",
	},
},
assistant_note= {
	name= "Vetro pulito",
	episode= {
		[1]= "Un autobus sul ciglio è diventato un ambulatorio. La vetreria splende. L'ex assistente ti riconosce, e mette il catenaccio. «Da là ho portato via un thermos. Il codice non lo so, io lavavo le provette e basta».",
		[2]= "Sei fiale. Quattro l'assistente le tiene per il villaggio, quello della corda.",
		[3]= "Si scopre che l'assistente ha buone mani. Dopo lava tutto ciò che hai toccato.",
	},
	choice= {
		[1]= "Trova il codice",
		[2]= "Lascia che ti visiti",
	},
},
gnat_cloud= {
	name= "Moscerini",
	episode= {
		[1]= "Sulla torbiera si alza una colonna grigia, e dentro qualcosa cammina. È un uomo. Ha smesso di agitare le braccia.",
		[2]= "Finalmente all'uomo si aprono gli occhi. È sopravvissuto alla febbre, alla bomba e a due alveari, e ti prega di non dirlo a nessuno.",
		[3]= "Sul crinale non si distingue più chi è l'uno e chi è l'altro. L'uomo ti tasta la faccia e dice che non la dimenticherà mai.",
	},
	choice= {
		[1]= "Spalma lui e te di pece",
		[2]= "Portalo su, dove c'è vento",
		[3]= "Gira dal crinale",
	},
},
}
