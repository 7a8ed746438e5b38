return {
hut_reckoning= {
	name= "Senza dita",
	episode= {
		[1]= "Accanto a un fuoco un uomo tiene la tazza tra i polsi. «Alla capanna ci ero arrivato, e dentro nemmeno un fiammifero», dice, senza rabbia. «Vieni dal nord? Hai visto chi c'era in giro?»",
		[2]= "L'uomo soffia a lungo sull'acqua calda. «Spaccami della legna», dice. «Adesso mi viene scomodo».",
		[3]= "L'uomo divide con te la zuppa di pesce. Ti prega di versarla tu, pescando dal fondo.",
		[4]= "L'uomo dice basta quando la catasta è più alta di te. Non dice altro.",
	},
	choice= {
		[1]= "Di' che eri tu",
		[2]= "Di' di no",
		[3]= "Spacca legna finché non dice basta",
		[4]= "Vai via",
	},
},
sailor_ferry= {
	name= "Il traghetto",
	episode= {
		[1]= "Su un fiumiciattolo va e viene una zattera dipinta di grigio corazzata. Il traghettatore in giaccone da marinaio è abbronzato, e ci metti un po' a riconoscerlo. Lui ti riconosce subito.",
		[2]= "«Vengono sempre in tre a tagliarmi il cavo. Io la zattera non posso lasciarla».",
		[3]= "Pasta della marina, coi funghi. Ormai il marinaio sa quali sono buoni.",
		[4]= "Il marinaio ti elogia davanti all'equipaggio schierato. L'equipaggio è una capra.",
	},
	choice= {
		[1]= "Chiedi come va il servizio",
		[2]= "Fermati a pranzo",
		[3]= "Aspetta tra i cespugli, vicino al cavo",
	},
},
traffic_warden= {
	name= "Il posto di polizia",
	episode= {
		[1]= "Un fischio. Da una garitta di vetro scende un sergente coi guantoni bianchi. «Infrazione. Lei cammina sulla sinistra». Nella garitta qualcuno sistema una mitragliatrice.",
		[2]= "Il sergente fa il saluto, e sottovoce ti consiglia di non dormire nel prossimo villaggio.",
		[3]= "Il sergente sfoglia un libretto e arrossisce di gioia. «Il primo in sette anni», grida verso l'alto. «Kolja, conosce il codice».",
		[4]= "Tre ore sulla precedenza agli incroci. Nella garitta fa caldo, e fino alla fine non ci sono domande.",
	},
	choice= {
		[1]= "Risolvila sul posto",
		[2]= "Di' che il pedone deve andare contromano",
		[3]= "Accetta la lezione",
	},
},
road_wedding= {
	name= "Il matrimonio",
	episode= {
		[1]= "Di traverso alla strada, come nastro, è tesa una benda. Alle nozze serve un testimone, e dev'essere un estraneo: qui sono tutti parenti. Lo sposo guarda per terra, la sposa guarda te.",
		[2]= "Gridano «Amaro!» perché si bacino, e amaro lo è: qui si distilla dal sorbo.",
		[3]= "«Io sì», dice la sposa. «Chiedi a lui». Lo sposo dice che lo vuole anche lui, è solo che gli stivali sono in prestito e stringono.",
		[4]= "Il sapone passa di mano in mano per essere annusato. Ti preparano un fagotto degno di un ispettore.",
	},
	choice= {
		[1]= "Firma e siediti a tavola",
		[2]= "Chiedi alla sposa se lo vuole",
		[3]= "Regala loro una saponetta",
		[4]= "Fai gli auguri",
	},
},
namesake= {
	name= "Il testimone",
	episode= {
		[1]= "Da un carro di coloni qualcuno ti saluta. È la sposa, con un fagotto. «L'abbiamo chiamato come la tua firma. Solo che non riuscivamo a leggerla». Il fagotto scotta e respira in fretta.",
		[2]= "Dividi la dose in otto su uno specchietto. Poco dopo il piccolo strilla. Si scopre che si chiama Mecc.",
		[3]= "La febbre cede, da sola o grazie alle pezze. Per tutto quel tempo il marito ripara una ruota sana.",
		[4]= "L'insediamento è a due giorni. I coloni ringraziano e frustano il cavallo.",
	},
	choice= {
		[1]= "Dai loro la penicillina",
		[2]= "Veglia con loro, cambiando le pezze bagnate",
		[3]= "Indica loro un insediamento",
	},
},
thief_chase= {
	name= "L'inseguimento",
	episode= {
		[1]= "Ti passa accanto di corsa un ragazzo con un sacco e si tuffa in un canale di scolo. Lo seguono tre uomini coi forconi. «Ci ha preso la semente. Da che parte?»",
		[2]= "I tre non picchiano a lungo il ragazzo: risparmiano le forze. Legano di nuovo il sacco e lo portano in due come un ferito.",
		[3]= "Il ragazzo striscia fuori. «Siamo un villaggio anche noi», dice. «Dobbiamo seminare anche noi».",
		[4]= "Non ti ringrazia nessuno. Il grano spunterà in due posti.",
		[5]= "Il ragazzo versa la tua parte contando le manciate ad alta voce.",
	},
	choice= {
		[1]= "Indica il canale",
		[2]= "Indica il bosco",
		[3]= "Versane metà e portala ai tre",
		[4]= "Prendi una parte per il silenzio",
	},
},
tinker_cart= {
	name= "Lo stagnino",
	episode= {
		[1]= "Il carro lo senti da lontano: è tutto coperto di pentole. Il padrone è un po' sordo e i prezzi li dà con le dita. Una ruota di dietro balla.",
		[2]= "Il carro va più silenzioso. Lo stagnino si guarda intorno inquieto e appende un'altra pentola.",
		[3]= "In cima lo stagnino ti spiega il perché delle pentole. Nessuno tende agguati a tanto rumore. Lo prendono per un esercito.",
	},
	choice= {
		[3]= "Raddrizza la ruota",
		[4]= "Spingi il carro in salita",
		[5]= "Prosegui",
	},
},
racer_wire= {
	name= "Il filo",
	episode= {
		[1]= "Di traverso alla statale, all'altezza della gola, è teso un filo. Nel fosso aspettano due donne. Lontano scoppiettano dei motori. «Ci hanno ammazzato la mucca», dice la più anziana. «Passando. Per niente».",
		[2]= "Le donne tolgono gli stivali ai morti e se li provano in silenzio. Una mucca non ne è venuta fuori.",
		[3]= "Passa una moto col sidecar, quella sbagliata. Sopra ci sono dei bambini. La più giovane si siede per terra.",
		[4]= "I motori si avvicinano, poi uno si ferma. Non ti volti.",
	},
	choice= {
		[1]= "Sdraiati accanto a loro",
		[2]= "Togli il filo",
		[3]= "Vattene per il campo",
	},
},
film_van= {
	name= "Il cinema ambulante",
	episode= {
		[1]= "Sul fianco di un furgone è appeso un lenzuolo, e davanti ci sono venti persone. Il proiezionista ha un rullo di una commedia, il secondo di nove. Non c'è nessuno che giri la dinamo.",
		[2]= "Per dieci minuti della gente mangia al ristorante. Il pubblico guarda i piatti. Poi salta fuori che tu solo hai visto il film intero.",
		[3]= "Si sposano, e basta? La gente se ne va in silenzio. Qui avevano quattro finali, tutti migliori.",
		[4]= "Il pubblico discute a lungo del finale. Il proiezionista divide l'incasso: domani torneranno.",
	},
	choice= {
		[1]= "Girala",
		[2]= "Dai benzina per il motore",
		[3]= "Tira dritto",
		[4]= "Racconta come finisce",
		[5]= "Di' che l'hai dimenticato",
	},
},
cash_van= {
	name= "Il portavalori",
	episode= {
		[1]= "Nel fosso giace su un fianco un furgone della Banca di Stato. La porta è stata presa ad asciate, bruciata e, a giudicare dal cratere, fatta saltare. La serratura è intatta.",
		[2]= "Undici sacchi di soldi. Sotto c'è ciò che valeva la fatica: la giberna della guardia.",
		[3]= "Il pavimento è tutto ruggine e nessuno ci aveva pensato. I biglietti da cento sono ottimi per accendere il fuoco.",
		[4]= "Dietro il parasole ci sono delle sigarette e un appunto: «Comprare pane. Farsi prestare qualcosa fino alla paga».",
	},
	choice= {
		[1]= "Trova il codice",
		[2]= "Prova da sotto",
		[3]= "Guarda in cabina",
	},
},
wall_day= {
	name= "Muro contro muro",
	episode= {
		[1]= "Due villaggi si fronteggiano a un guado, in maniche di camicia. Si picchiano qui ogni domenica dai tempi degli zar. Su questa riva manca un uomo. «Solo pugni», dice un vecchio, e ti porge un cesto per i coltelli.",
		[2]= "Il vecchio ci pensa. «Un'oca», dice. «O la sorella di qualcuno. Chi è a terra non si tocca, e le bestie possono partecipare. Non è vietato, perché non ci aveva mai pensato nessuno».",
		[3]= "L'altra riva si siede nel guado a rinfrescarsi. Ti ridanno i coltelli, dalla parte del manico, e una torta di mele. Domenica prossima ti aspettano.",
		[4]= "Undici giacche ancora calde, col tabacco in ogni tasca. Le ridai tutte al padrone giusto. Uno conta i bottoni, si vergogna e divide il tabacco con te.",
		[5]= "Quando su questa riva resti in piedi solo tu, il vecchio batte su una padella. «Basta. Tutta l'ala sinistra l'ha retta lui». La torta la porta l'altra riva.",
	},
	choice= {
		[1]= "Metti le armi nel cesto",
		[2]= "Chiedi il motivo",
		[3]= "Offriti di tenere le giacche",
		[4]= "Guada più a valle",
	},
},
bear_pit= {
	name= "La fossa dell'orso",
	episode= {
		[1]= "Dei banditi hanno recintato un burrone con testiere di letto. In mezzo c'è una gabbia con un orso, e sul letto più vicino le poste: cartucce, un orologio, una stampella. Manca solo qualcuno a cui aizzarlo contro.",
		[2]= "Lasci la gabbia aperta e ti volti, come si fa quando qualcuno si cambia. Quando hai raccolto le poste, nel burrone non c'è più nessuno.",
		[3]= "All'orecchio dell'orso c'è una targhetta d'ottone: Circo di Stato, n. 4. La targhetta la seppellisci. Il resto pesa troppo.",
		[4]= "I banditi aizzano un cane contro l'orso. L'orso si siede, e anche il cane. Per le regole del banco è un pareggio, e nei pareggi vince il banco.",
		[5]= "I banditi spingono dentro uno che non poteva pagare. L'uomo parla piano all'orso, a lungo, e nessuno se la sente di interromperlo. Su questo avevi puntato solo tu.",
	},
	choice= {
		[1]= "Scavalca i letti",
		[2]= "Punta dieci cartucce che nessuno si farà male",
		[3]= "Gira al largo",
	},
},
}
