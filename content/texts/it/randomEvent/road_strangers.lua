return {
two_walkers= {
	name= "Qualcuno in arrivo",
	episode= {
		[1]= "Su una strada dritta ti viene incontro un uomo. Non ci sono traverse. A cento passi vi fermate tutti e due, ognuno con la destra in tasca.",
		[2]= "L'altro tira fuori la mano. Stringe un cucchiaio. Vi dite a vicenda cosa c'è più avanti.",
		[3]= "L'altro fischia, e dal fosso si alzano i suoi.",
		[4]= "Quando vi incrociate l'altro dice: «Buongiorno». Sono le prime parole da una settimana, e non fai in tempo a rispondere.",
		[5]= "In tasca l'altro aveva un cucchiaio. A sparare sono stati i suoi.",
	},
	choice= {
		[1]= "Mostra le mani per primo",
		[2]= "Passate nei fossi opposti",
		[3]= "Combatti",
		[4]= "Scappa",
	},
},
blind_pair= {
	name= "La coppia",
	episode= {
		[1]= "Un cieco spinge su un carrellino uno senza gambe, e quello senza gambe guida. In questo momento sono fermi. Hanno litigato e non si parlano da stamattina.",
		[2]= "Da sette anni quello senza gambe racconta quanto è bello tutto intorno. Ieri un passante si è lasciato scappare la verità.",
		[3]= "«Mente anche questo», dice il cieco con sollievo. «Allora, da che parte?»",
		[4]= "Un traliccio arrugginito, un nido in cima, e dietro il cielo. «Ma è proprio quello che mi diceva lui», dice il cieco, e riprende il manico.",
	},
	choice= {
		[1]= "Chiedi cosa succede",
		[2]= "Passa oltre",
		[3]= "Di' che il passante ha mentito",
		[4]= "Descrivi tutto com'è, nei dettagli",
	},
},
road_barber= {
	name= "Il barbiere",
	episode= {
		[1]= "Sul ciglio c'è una sedia, e accanto un uomo col rasoio. Ti offre di raderti. Il posto è isolato e il rasoio è ottimo.",
		[2]= "Schiuma vera. Il barbiere lavora a occhi chiusi, e prima che tu vada ti versa un po' di colonia da portare via.",
		[3]= "Il barbiere ti rade con la cenere. Non vuole niente; sei il primo in un mese a sedersi. Nello specchio c'è uno che somiglia a tuo padre.",
	},
	choice= {
		[1]= "Siediti, col tuo sapone",
		[2]= "Siediti e offri la gola",
		[3]= "Tieni la barba",
	},
},
seed_loan= {
	name= "A credito",
	episode= {
		[1]= "Una donna con una carriola chiede un prestito fino al prossimo raccolto: patate da semina, o almeno mezza giornata di lavoro. Dici che per allora sarai lontano. «Non importa», dice. «Te le faccio avere».",
		[2]= "La donna annota i tuoi connotati sul manico della vanga.",
		[3]= "La donna ti squadra per ricordarti. «Curvo, non parla. Ti troveranno».",
	},
	choice= {
		[1]= "Dalle delle patate",
		[2]= "Vangale una striscia",
		[3]= "Rifiuta",
	},
},
seed_repaid= {
	name= "Il pacchetto",
	episode= {
		[1]= "Un carrettiere che non conosci consulta un pezzo d'asse. «Curvo, non parla. È per te. È passato per undici mani». Erano patate, ma strada facendo le hanno cambiate con cose più leggere.",
		[2]= "Sull'asse ci sono undici tacche. Nessuno ha preso niente per il trasporto.",
		[3]= "Il carrettiere chiede i connotati. Dici: dodici anni, bionda, si chiama Katja. Li incide.",
	},
	choice= {
		[1]= "Aprilo",
		[2]= "Mandalo a chi ne ha più bisogno",
	},
},
pram_lock= {
	name= "La valigia",
	episode= {
		[1]= "Una vecchia trascina una valigia con la serratura a combinazione. Il marito gliela preparò per i giorni neri e non le disse mai i numeri. Lei non è ancora riuscita a decidere se quei giorni siano arrivati.",
		[2]= "Tè, cioccolato e un paio di scarpe buone. La vecchia divide con te e prosegue con quelle ai piedi.",
		[3]= "Tè, scarpe, un biglietto. La vecchia non guarda quelli ma il taglio. Era una bella valigia.",
		[4]= "«Lo penso anch'io», dice la vecchia, e riprende la maniglia con più lena.",
	},
	choice= {
		[1]= "Trova la combinazione",
		[2]= "Tagliala",
		[3]= "Di' che non sono ancora arrivati",
	},
},
one_boot= {
	name= "Un paio",
	episode= {
		[1]= "Sulla strada c'è un buono stivale, il destro. Un chilometro dopo, sul ciglio, siede un uomo col sinistro e guarda ciò che hai trovato.",
		[2]= "Gli stivali sono tuoi, e tutti e due troppo piccoli. Il cuoio tornerà utile. L'uomo ti guarda tagliarlo e se ne va senza salutare.",
		[3]= "Vince l'uomo. Anche l'altro fiammifero, capisci più tardi, era corto.",
		[4]= "L'uomo s'infila gli stivali e ti dice dov'è il guado. Nessuno dei due si chiede ad alta voce chi sia passato di qui prima, né perché se li sia tolti.",
	},
	choice= {
		[1]= "Tirate a sorte",
		[2]= "Daglielo",
	},
},
road_sleeper= {
	name= "Il dormiente",
	episode= {
		[1]= "In mezzo alla strada dorme un uomo accanto a un sacco pieno. Un cartellino legato al piede dice: «Non morto. Prego svegliare». Quando, non lo dice.",
		[2]= "L'uomo chiede che giorno è, ti ringrazia e gira il cartellino. Sul retro c'è scritto: «Ancora un po'».",
		[3]= "Per tre notti l'uomo ha avuto dei cani alle calcagna. Svegliandosi vede prima il sacco, poi te, e slega il sacco.",
		[4]= "L'uomo sorride nel sonno e si sposta per renderti la cosa più facile.",
		[5]= "Il sacco è legato all'altro piede. Il piede si sveglia per primo.",
	},
	choice= {
		[1]= "Sveglialo",
		[2]= "Fai la guardia e lascialo dormire",
		[3]= "Sfila il sacco piano piano",
	},
},
sick_note= {
	name= "Il certificato",
	episode= {
		[1]= "In mezzo alla strada c'è un tavolo, e dietro una dottoressa con un timbro. «Disturbi?» chiede senza alzare la testa. In sette anni nessuno è venuto senza averne.",
		[2]= "La dottoressa ti prescrive tre giorni di letto e mette la data di tre giorni fa. «Allora li ha già fatti», dice, e alita sul timbro. Strano, ma fa meno male.",
		[3]= "La dottoressa posa la penna e ti chiede di ripetere, adagio. Poi gira il registro verso di te. Sotto «Sani» la tua è la prima riga.",
	},
	choice= {
		[1]= "Di' dove fa male",
		[2]= "Di' che non ti fa male niente",
		[3]= "Vai avanti",
	},
},
}
