return {
job_order= {
	name= "Il pentolone comune",
	episode= {
		[1]= "«Hai la roba? Dietro il banco, prima che la vedano. Se la vedono si mettono subito in fila con la scodella».",
		[2]= "Quella sera in mensa c'è silenzio. Qualcuno chiede come si chiama questo piatto. «Cena», dice la cuoca.",
	},
},
job_order_medicine= {
	name= "L'armadietto vuoto",
	episode= {
		[1]= "«Sono due giorni che curo con acqua bollita e voce ferma. La voce sta finendo. Cos'hai lì?»",
		[2]= "Contano tutto due volte e lo segnano sul quaderno. Metà passa subito dietro la tenda. Là i gemiti cessano.",
	},
},
job_order_stoves= {
	name= "Giorno di bagno",
	episode= {
		[1]= "«Tengo la finestra aperta, per quel che serve. Dimmi che sei qui per i bagni».",
		[2]= "A sera il camino fuma. Si scopre che il guardiano ha i capelli rossi.",
	},
},
job_order_boots= {
	name= "Un paio in tre",
	episode= {
		[1]= "«Pago io, ma alla vedova diciamo che il cuoio è saltato fuori in magazzino. È orgogliosa. Ce l'hai?»",
		[2]= "Il calzolaio prende le misure con due anni di margine. Il figlio di mezzo non è contento. Adesso tocca andare a scuola tutti i giorni.",
	},
},
job_order_wedding= {
	name= "Le nozze",
	episode= {
		[1]= "«Il mio l'ho finito tutto per il fidanzamento. Chi lo sapeva che si sarebbero sposati davvero?»",
		[2]= "Il primo bicchiere si beve in silenzio, a quelli che sarebbero stati invitati. Col secondo cominciano le nozze.",
	},
},
job_supply= {
	name= "Per la torretta",
	episode= {
		[1]= "«Quello sul banco non è mio, non posso darlo. Questo va alla torretta. Ma zitto. Fuori dal recinto credono che ne abbiamo in abbondanza».",
		[2]= "Quella notte dalla torretta parte un colpo, verso l'alto. Giusto perché continuino a crederlo.",
	},
},
job_loot_details= {
	name= "La pompa",
	episode= {
		[1]= "«La gente mi porta samovar. Ogni giorno samovar. Almeno tu hai portato ciò che ho chiesto?»",
		[2]= "Nessun pezzo viene da una pompa, cosa che al meccanico non importa. In un'ora il tubo tossisce e dà acqua marrone, poi limpida.",
	},
},
job_order_delivery= {
	name= "Il pacco",
	episode= {
		[1]= "«Dai vicini? Era ora. Sul banco, col sigillo verso di me».",
		[2]= "Sotto la ceralacca ci sono semi, aghi e un foglietto con una riga sola: «Cavallo in f3». Il negozio chiude per pranzo. Nell'angolo c'è una scacchiera.",
	},
},
job_order_delivery2= {
	name= "Carico urgente",
	episode= {
		[1]= "Il medico ti è venuto incontro, ancora con la mascherina. «È ancora freddo?»",
		[2]= "Le fiale sono dodici, e i bambini erano tredici. Ora bastano. Lo dicono in tono piatto, e la siringa sta già bollendo.",
	},
},
job_passenger= {
	name= "Il passeggero",
	episode= {
		[1]= "«Questo di chi è? Aspetta, gli chiamo la figlia». Per la prima volta in tutto il viaggio il passeggero tace. Si abbottona il colletto.",
		[2]= "La figlia esce con le mani bagnate. «Un viaggio orribile», la informa il padre. I soldi te li ficca in mano, contati al tatto.",
	},
	choice= {
		[1]= "Aiutalo a scendere",
	},
},
job_spoken_letter= {
	name= "A voce",
	episode= {
		[1]= "«Il vecchio? È là che mi raddrizza i chiodi. Parla forte, e dal lato sinistro».",
		[2]= "Il vecchio ti ascolta fino in fondo e raddrizza altri due chiodi. «La casa è bruciata», dice. Poi chiede quando parte il prossimo carro da quella parte.",
	},
	choice= {
		[1]= "Ripetilo parola per parola",
	},
},
job_base_well= {
	name= "Il pozzo",
	episode= {
		[1]= "«La corda la tengo io. Il rivestimento è marcio, quindi non bestemmiare troppo forte».",
		[2]= "Quaranta secchi di fango, due secchi persi, e la causa. La causa la portano via sotto un grembiule. La mattina dopo il tè sa di nuovo di rametti.",
		[3]= "Cambi tre file di assi e inchiodi un coperchio. Qualcuno ci ha già scritto col carbone l'anno, e «fatto da». Il tuo nome non lo sapeva.",
	},
	choice= {
		[1]= "Puliscilo",
		[2]= "Puliscilo e ripara il rivestimento",
	},
},
job_base_watch= {
	name= "La guardia notturna",
	episode= {
		[1]= "«Siediti dietro la botte. Chi prendi, portalo da me, chiunque sia».",
		[2]= "Verso la fine del turno viene una bambina, dissotterra tre patate e le spinge sotto la recinzione. Dall'altra parte una mano le raccoglie. Suo padre l'hanno cacciato in primavera.",
		[3]= "Al bar ascoltano la bambina fissando i bicchieri. A te pagano tutto. Il buco sotto la recinzione è chiuso entro mezzogiorno.",
		[4]= "«Talpe. Lo dicono anche i nostri». Ti pagano meno, ma da bere offrono loro.",
	},
	choice= {
		[1]= "Fai la guardia",
		[2]= "Portala al bar",
		[3]= "Di' che sono talpe",
	},
},
job_base_scales= {
	name= "La bilancia",
	episode= {
		[1]= "«Smontala fino all'ultima vite. Non ho niente da nascondere. È una bilancia di stato, viene da un alimentari».",
		[2]= "Il perno è consumato, e la bilancia sbaglia di quaranta grammi al chilo. A favore di chi vende. Da sette anni.",
		[3]= "Ora la bilancia è giusta. Il compratore calcola su un pezzetto di carta quanto ha regalato, e paga senza tirare sul prezzo. La fila è sicura che sia peggio di prima, e ha ragione.",
		[4]= "Lo dici davanti a tutti. Il compratore arrossisce, poi ti dice di lasciarla com'è. Una fama così non si compra.",
	},
	choice= {
		[1]= "Smonta la bilancia",
		[2]= "Mettila a punto",
		[3]= "Di' chi ci guadagna",
	},
},
job_base_sickroom= {
	name= "Al capezzale",
	episode= {
		[1]= "«Taglialegna, gamba. Se chiama “Ljusja”, rispondi. Se tace, svegliami». Dietro il paravento si russa subito.",
		[2]= "Rispondi undici volte. Poi il taglialegna apre gli occhi, ti vede e dice: «Sei cambiata». La febbre è scesa.",
		[3]= "La fasciatura la cambi tu e non svegli nessuno. Il medico dorme nove ore, guarda il nodo e chiede se non vorresti restare per sempre.",
	},
	choice= {
		[1]= "Veglia con lui",
		[2]= "Fascialo con le tue bende",
	},
},
job_base_school= {
	name= "La lezione",
	episode= {
		[1]= "«L'aula è il mio magazzino. I coltelli li consegnano all'entrata, ma contali».",
		[2]= "Nel libro un treno parte dalla città A. I bambini non chiedono quando arriva. Chiedono chi lo sorvegliava, e perché la gente non aveva paura.",
		[3]= "Per sette su nove il treno arriva alle 14.20. Per gli altri viene rapinato.",
		[4]= "Racconti del tè nei portabicchieri, e di quando ci si toglieva gli stivali e si dormiva tra sconosciuti. Non ti credono, e ne vogliono ancora. Il problema non lo risolve nessuno.",
	},
	choice= {
		[1]= "Apri il libro di aritmetica",
		[2]= "Torna al problema",
		[3]= "Racconta dei treni",
	},
},
job_base_generator= {
	name= "La luce",
	episode= {
		[1]= "«Si spegne alle nove in punto. E ci è attaccata la mia cella frigorifera. Portati gli attrezzi, i miei li ho venduti tutti».",
		[2]= "Ogni sera alle nove il guardiano accende uno scaldacqua fatto con due lamette. Rifai il regolatore perché il motore lo regga. Il segno divino è revocato.",
		[3]= "Cambi la linea bruciata, e il filo che avanza arriva fino alla scuola. La sera davanti alla sua finestra ci sono adulti che guardano la lampadina.",
	},
	choice= {
		[1]= "Revisiona il motore",
		[2]= "Tira una linea nuova",
	},
},
job_base_keys= {
	name= "Le chiavi",
	episode= {
		[1]= "«Questa è la lista di chi prende cosa. Quello che non c'è sulla lista non esiste».",
		[2]= "Poco prima della chiusura viene una donna a prendere dello zucchero per un pranzo funebre. Sulla lista non c'è. La lista l'hanno fatta lunedì.",
		[3]= "La donna non discute. Il magazziniere conta i sacchi, li trova tutti e ti stringe la mano.",
		[4]= "Segni lo zucchero a nome tuo. Il magazziniere legge la riga, tace un po' e la cancella. «Questo non è successo», dice. Non dice che cosa.",
	},
	choice= {
		[1]= "Prendi le chiavi",
		[2]= "Di' che non è sulla lista",
		[3]= "Daglielo e firma tu",
	},
},
job_base_vote= {
	name= "Lo spoglio",
	episode= {
		[1]= "«Le schede sono nel bollitore. Non in quello. In quello c'è il tè».",
		[2]= "Venti per l'uno e venti per l'altro. Sulla quarantunesima scheda ci sei tu. I due fratelli riconoscono subito la grafia. È quella della madre.",
		[3]= "Annunci un pareggio. Faranno a turno, giorni pari e dispari. La madre chiede solo che cenino insieme.",
		[4]= "Per dieci minuti il capo del villaggio sei tu. In quel tempo nomini i due fratelli e ti dimetti. Dicono che nessuno era mai durato tanto senza una lamentela.",
	},
	choice= {
		[1]= "Conta",
		[2]= "Annuncia un pareggio",
		[3]= "Accetta la carica",
	},
},
job_winter_ice= {
	name= "La ghiacciaia",
	episode= {
		[1]= "«Non far cadere la sega nell'acqua, c'è solo quella. Tu, come ti pare».",
		[2]= "Quaranta blocchi. Nel trentunesimo c'è un luccio con la faccia sorpresa. Va dentro per ultimo, rivolto alla porta.",
		[3]= "Metti insieme una slitta, e il ghiaccio lo portano i bambini, facendo a gara. Alla fine ce n'è il doppio del richiesto.",
	},
	choice= {
		[1]= "Sega e porta",
		[2]= "Costruisci una slitta per il ghiaccio",
	},
},
job_winter_roof= {
	name= "Neve sul tetto",
	episode= {
		[1]= "«La pala è dietro la porta. La neve non buttarla lì davanti. L'ultimo l'ha fatto».",
		[2]= "Il tetto è sgombro. Mangiano ancora in fretta. È diventata un'abitudine.",
		[3]= "Butti la neve tutta nello stesso posto, e ne viene fuori una collinetta. La prima persona a scenderla, su un vassoio, dopo la chiusura e sicura che nessuno la veda, è chi ti ha dato il lavoro.",
	},
	choice= {
		[1]= "Buttala giù e basta",
		[2]= "Buttala tutta in un mucchio",
	},
},
}
