return {
gas_flare= {
	name= "La fiamma",
	episode= {
		[1]= "Da sette anni sulla palude arde una torcia di gas. Intorno c'è un anello di estate perpetua, e nell'anello vive gente. Il boato li ha assorditi tutti, e parlano con le mani. Ti mostrano: la fiamma si è abbassata.",
		[2]= "La valvola è sana; è il giacimento che finisce. Con la fiamma al massimo sarà come prima, per un inverno. Abbassata, durerà dieci anni, ma non per tutte le aiuole.",
		[3]= "Ti lanciano in aria. Poi ballano tutti, senza musica e perfettamente a tempo.",
		[4]= "Ti mostrano parecchie cose che non hanno bisogno di traduzione. Solo un vecchio se ne va a spaccare legna.",
	},
	choice= {
		[2]= "Ispeziona la valvola",
		[3]= "Scaldati e basta",
		[4]= "Aprila del tutto",
		[5]= "Abbassala",
	},
},
cedar_mallet= {
	name= "La raccolta delle pigne",
	episode= {
		[1]= "Qualcuno ti saluta educatamente da un cedro. È lassù da ieri. Sotto l'albero un orso gli mangia i pinoli, dal sacco, a manciate.",
		[2]= "L'uomo scende e per prima cosa guarda nel sacco. «Lo conoscevo da tre anni», dice. «Ne lasciava sempre metà».",
		[3]= "L'orso va dietro al barattolo. L'uomo scende nella posizione in cui era seduto, e ti ringrazia senza raddrizzarsi.",
		[4]= "Si scopre che l'uomo era un pubblico ministero. Quando l'orso se ne va, sai di lui più di quanto, una volta a terra, gli faccia piacere.",
	},
	choice= {
		[1]= "Affronta l'orso",
		[2]= "Getta del miele da una parte",
		[3]= "Sali sull'albero accanto e aspetta",
		[4]= "Prometti di mandare qualcuno",
	},
},
open_camp= {
	name= "Il lager",
	episode= {
		[1]= "I cancelli del lager sono fuori dai cardini, ma c'è una sentinella sulla torretta e un appello sul piazzale. Guardie e detenuti ormai si tirano a sorte, ogni mese. Altrimenti, dicono, nessuno si alza dalle cuccette.",
		[2]= "Ti tocca il taglio del bosco. La tua scorta, dentro per omicidio, ti porta l'ascia tutto il giorno e si dimentica di riprendersela.",
		[3]= "Ti tocca la torretta. Alla sesta ora ti sorprendi a pensare che uno là sotto cammina nel modo sbagliato. Scendi prima del tempo.",
		[4]= "L'anziano si ricorda il treno: rimase due giorni sul raccordo. I detenuti gettavano pane oltre il filo, e dai vagoni tornavano caramelle. Allora c'erano dei bambini.",
	},
	choice= {
		[2]= "Tira a sorte per un turno",
		[3]= "Fai il tè con l'anziano",
		[4]= "Non trattenerti",
	},
},
left_at_halt= {
	name= "Fatto scendere",
	episode= {
		[1]= "Alla fermata vive un uomo con un numero sul polso, a matita copiativa. Lo ripassa ogni mattina. Lo fecero scendere dal treno con la febbre e gli promisero un posto sul prossimo.",
		[2]= "Oltre il tramezzo, dice l'uomo, una donna raccontava ogni notte a una bambina come papà ripara un motore. In ordine, pezzo per pezzo. Nomi non ne sentì.",
		[3]= "L'uomo tiene a lungo il sapone in mano, poi va alla botte dell'acqua. Quando te ne vai sta ancora strofinando.",
		[4]= "L'uomo se lo ricorda. La donna metteva il carburatore prima della pompa della benzina. Gliel'avevi detto cento volte.",
	},
	choice= {
		[1]= "Chiedi del vagone di Murmansk",
		[2]= "Lascialo stare",
		[3]= "Dagli del sapone",
		[4]= "Chiedigli di ricordare tutto",
		[5]= "Di' che il prossimo treno è in ritardo",
	},
},
man_with_name= {
	name= "Compagnia",
	episode= {
		[1]= "Ti raggiunge un uomo col polso pulito. Si presenta con nome e cognome, assaporandoli, due volte. Ha deciso di andare a piedi al capolinea e vedere dov'è che non l'hanno portato.",
		[2]= "L'uomo cammina piano e legge ad alta voce ogni insegna. Al bivio ti dà due fiale, distribuite sul treno per un'emergenza. Non ha mai saputo decidere se lo fosse.",
		[3]= "Racconti all'uomo ciò che sai del capolinea. Lui ascolta, poi si ricorda che alla fermata ci sono i cavoli da annaffiare.",
	},
	choice= {
		[1]= "Fate un tratto insieme",
		[2]= "Equipaggialo per il ritorno",
		[3]= "Auguragli buona strada",
	},
},
bank_tusk= {
	name= "La sponda franata",
	episode= {
		[1]= "Dalla sponda che si scioglie spuntano una zanna e un fianco di lana rossa. Due uomini accanto al fuoco discutono se si possa mangiare. Il cane ne ha mangiato, e per ora è vivo.",
		[2]= "La carne sa di stivale di feltro tenuto in cantina. Ma è l'unica del paese senza stronzio dentro.",
		[3]= "La discussione è chiusa. Il perdente dà al vincitore un cucchiaio, e a te del carbone.",
		[4]= "Nella scapola c'è una punta di selce. Ne facesti una simile la prima primavera, e la tua era peggiore.",
	},
	choice= {
		[1]= "Assaggia per primo",
		[2]= "Sega la zanna",
		[3]= "Lasciala al cane",
	},
},
ant_road= {
	name= "La via delle formiche",
	episode= {
		[1]= "Una colonna di formiche attraversa la strada, ognuna grande come un cane. Portano aghi di pino, ardesia, la testiera di un letto. Poi portano un uomo. È vivo e ti prega di tacere: va da quella parte.",
		[2]= "Basta strofinarsi con una formica morta, spiega l'uomo, e ti portano alla loro discarica, a quaranta chilometri. L'importante è scendere prima. Ti lascia cadere la sua formica di riserva.",
		[3]= "L'uomo si alza, si spolvera e chiede se sai quando passano le prossime.",
		[4]= "L'ultima formica zoppica e perde il carico. Ci resta sopra un po' e prosegue a vuoto.",
	},
	choice= {
		[1]= "Compra il suo segreto",
		[2]= "Liberalo",
		[3]= "Aspetta che la colonna passi",
	},
},
seed_keeper= {
	name= "La collezione",
	episode= {
		[1]= "In una galleria di una stazione agronomica vive un'assistente di laboratorio, leggera come un sacco vuoto. Dietro di lei ci sono quattromila bustine di semi, e lei mangia corteccia. Da tre giorni all'ingresso ci sono degli uomini.",
		[2]= "L'assistente ti consegna delle bustine doppie, dietro ricevuta. Quello che uno dei morti ha alla cintura non è un coltello ma una paletta da orto.",
		[3]= "L'assistente chiede di che varietà sia, e solo allora mangia. Una volta sazi, gli uomini all'ingresso si rivelano capaci di seguire una conferenza.",
		[4]= "Gli uomini vogliono seminare. L'assistente senza un ordine non dà semi. L'ordine lo scrivi tu, con firma illeggibile.",
	},
	choice= {
		[1]= "Cacciali via",
		[2]= "Sfama lei, e anche loro",
		[3]= "Vai a chiedere cosa vogliono",
		[4]= "Non t'immischiare",
	},
},
pipeline_man= {
	name= "Il gasdotto",
	episode= {
		[1]= "Qualcuno va in bicicletta dentro il gasdotto vuoto; il suono ci mette mezz'ora ad arrivare. Da un portello esce un mercante, bianco come un germoglio di cantina. È da Tjumen' che non esce all'aperto.",
		[2]= "Nel tubo si sente tutto. Adesso, per esempio, più avanti qualcosa si trascina su moltissime zampe. Il mercante pagherebbe perché smettesse.",
		[3]= "Il mercante paga strizzando gli occhi, e scende sollevato. Il campanello lo senti ancora a lungo.",
		[4]= "Lo strascichio si allontana verso est. Il mercante calcola in casa di chi sbucherà, e decide che tanto gli dovevano dei soldi.",
	},
	choice= {
		[3]= "Chiedi cosa sente",
		[4]= "Chiudigli il portello dietro",
		[5]= "Attiralo fuori",
		[6]= "Buttaci un fumogeno",
		[7]= "Consigliagli di pedalare di sopra",
	},
},
forest_midwife= {
	name= "Ci siamo",
	episode= {
		[1]= "Da una capanna interrata esce di corsa un giovane e ti afferra la manica. A sua moglie sono cominciate le doglie, e lui in vita sua ha fatto solo il radiotelegrafista. Quando sente che sei meccanico dice: «Grazie a Dio».",
		[2]= "Una bambina. Tu conti le dita e il padre ricontrolla: cinque per parte. Quando nacque Katja stavi sotto la finestra e di tutto questo non sapevi niente.",
		[3]= "La madre vive. La cassetta la fai tu, dietro la capanna, spingendo i chiodi col dorso dell'ascia per non battere.",
		[4]= "L'ultimo chilometro la vecchia te la porti in spalla. È andato tutto bene senza di voi, e lei trova che è stato fatto tutto male.",
	},
	choice= {
		[1]= "Lavati le mani con l'alcol",
		[2]= "Fai come ti dice lei",
		[3]= "Corri alla fattoria a chiamare la vecchia",
		[4]= "Libera la manica",
	},
},
}
