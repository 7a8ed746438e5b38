return {
truth_window= {
	name= "Finestra sulla piazza",
	episode= {
		[1]= "Hanno perquisito con cura: è squarciato perfino il pallone. Alla finestra c'è un treppiede. In cucina una fila di barattoli: «Riso», «Farina», «Bicarbonato», «Ljusja, non toccare».",
		[2]= "Sotto il parquet ci sono dei risparmi, un orologio e lettere che non sono di Ljusja. Niente pellicola. Per tutto questo tempo Varja è rimasta in cucina a guardare i barattoli.",
		[3]= "«Hanno aperto tutti gli altri, ma questo no. Be', c'è scritto». Sotto il coperchio c'è carta nera, e nella carta una scatolina. Le fermi la mano appena in tempo: la pellicola non è sviluppata.",
		[4]= "Sviluppo e fissaggio li hanno portati via. Restano la tessera di un cineclub di Mosca e una ricevuta: armadietto numero sei, pagato per dieci anni.",
	},
	choice= {
		[1]= "Picchia su muri e pavimento",
		[2]= "Chiedi a Varja dove la nasconderebbe",
		[3]= "Vai da lei",
		[4]= "Cerca sviluppo e fissaggio",
	},
},
truth_club= {
	name= "Il cineclub",
	episode= {
		[1]= "In sala una ventina di persone guarda lo schermo vuoto. Un vecchio, di lato, racconta una commedia, inquadratura per inquadratura. Ridono in anticipo. Gli armadietti sono in fondo alla sala, e alla porta dei ragazzoni fanno pagare l'ingresso.",
		[2]= "Varja al cinema non c'è mai stata. Siede dritta dritta e nel punto che fa paura chiude gli occhi. Dopo dice che l'attrice era bella.",
		[3]= "Racconti l'aurora boreale, l'unico film che ricordi. Non ha trama, ma ti chiedono di rifare il pezzo verde.",
		[4]= "Il pubblico si volta e ti zittisce. Il vecchio aspetta con pazienza e ricomincia il rullo.",
		[5]= "Una tank per lo sviluppo, due bustine e tre bottiglie d'acqua pulita. Sull'anta un promemoria: «Caricare. Sviluppare. Fissare. Sciacquare. Senza fretta!»",
	},
	choice= {
		[1]= "Prendi due biglietti",
		[2]= "Offri un film tuo",
		[3]= "Entra senza biglietto",
		[4]= "Apri l'armadietto sei",
	},
},
truth_ignat= {
	name= "Ignat",
	episode= {
		[1]= "Il fabbro guarda la pellicola in controluce senza prenderla in mano. All'ultimo fotogramma smette di masticare.",
		[2]= [[«È mia. C'è scritto “Progress”. Dodici porte, ordine speciale, mi diedero un attestato. Chiesi pure perché la maniglia era solo da fuori. Dissero che era per gli animali».]],
		[3]= "«La chiave è una per tutte, e me la ricordo. Ma non ho più dove forgiarla. L'incudine se la sono presa i centauri, per un debito. Non sanno che farsene, ci schiacciano le noci».",
	},
	choice= {
		[1]= "Il marchio sulla porta è tuo",
		[2]= "Devo aprirle",
	},
},
truth_anvil= {
	name= "Il piazzale dei centauri",
	episode= {
		[1]= "L'incudine sta in mezzo al piazzale tra i gusci di noce. Il capo spiega che un debito è sacro, e che la darà a chi riesce a portarla via. Pesa quanto due uomini. Ci hanno provato in tanti: a loro fa da teatro.",
		[2]= "Quelli rimasti caricano l'incudine da soli su un sidecar e chiedono dove la vuoi.",
		[3]= "Varja prende il tubo rimasto dietro e lo posa davanti. Oltre il cancello il capo grida che il patto era portarla a braccia. I suoi gli dicono di tacere: vogliono vedere come prendi la salita.",
		[4]= "Il capo sentiva il motore perdere colpi da due anni e credeva che fosse normale. L'incudine te la consegnano con la scorta.",
	},
	choice= {
		[1]= "Risolviamola in un altro modo",
		[2]= "Falla rotolare su dei tubi",
		[3]= "Fai notare che il motore del capo perde colpi",
	},
},
truth_key= {
	name= "La chiave",
	episode= {
		[1]= "Ignat pulisce l'incudine con la manica. «Vai al mantice. O vai a sdraiarti, ce la faccio da solo».",
		[2]= "Per la chiave basta un'ora. Poi Ignat va avanti a forgiare maniglie, dodici, e non spiega. Una, ripensandoci, te la batte fino a farne un coltello.",
		[3]= "Nel sonno senti Ignat martellare molto più di quanto serva per una chiave.",
		[4]= "«La prima l'ho montata io, vicino ad Arzamas. Le altre sono partite in treno. La fucina è tua quando ti serve. E se ne apri una, non richiuderla».",
	},
	choice= {
		[1]= "Vai al mantice",
		[2]= "Vai a dormire",
		[3]= "Chiedi dove sono finite le porte",
		[4]= "Mettiti la chiave al collo",
	},
},
truth_first_door= {
	name= "Filiale n. 1",
	episode= {
		[1]= "La chiave gira come nel burro. Dietro la porta un dormitorio: cento brande militari con la targhetta. All'interno la porta è stata lucidata dalle mani.",
		[2]= "Gli scaffali sono vuoti. A un chiodo è appesa una bolla: quaranta casse, per ferrovia a Kazan'. Di traverso, a matita copiativa: «Mai arrivate. Ruslan». Nell'armadio della difesa civile c'è tutto, come da inventario.",
		[3]= "Varja detta i cartellini e tu scrivi. Accanto a novantotto c'è «partito». Accanto a due, «idoneo», e le loro brande sono state allungate di mezzo metro.",
		[4]= "Una tuta e un candelotto fumogeno. Dove ci sono porte così, serviranno tutti e due. Per la prima volta in sette anni un filo d'aria muove le coperte.",
	},
	choice= {
		[1]= "Vai all'archivio",
		[2]= "Copia i nomi dalle targhette",
		[3]= "Prendi ciò che c'è e ferma la porta con un mattone",
	},
},
truth_ruslan= {
	name= "Il treno di Ruslan",
	episode= {
		[1]= "La locomotiva è rivestita di lamiera da tetti e sul tender c'è il bucato. Ti portano nel vagone ristorante. Il padrone, in giacca da capotreno, beve il tè da un bicchiere col portabicchiere.",
		[2]= "«Buone casse, quelle. Ci abbiamo fatto Kanaš e ritorno. Non sbiancare. Il mio fuochista legge tutto prima di buttarlo dentro. E non riesce a dimenticare, è la sua disgrazia».",
		[3]= "«Il fuochista parla solo quando siamo in moto. E siamo fermi da primavera, è saltato l'iniettore. Nel deposito ce n'è un altro. Ho mandato tre uomini. Sono tornati tutti, ma senza, e piuttosto in fretta».",
	},
	choice= {
		[1]= "Chiedi delle quaranta casse",
		[2]= "Fammi parlare con lui",
	},
},
truth_depot= {
	name= "Il deposito",
	episode= {
		[1]= "L'iniettore è dove deve stare, su una locomotiva in fondo. Nella cabina è sdraiata una lince grossa come un vitello. Sotto la pancia le squittisce qualcosa.",
		[2]= "I cuccioli sono tre. Varja se li mette nella gonna senza una parola e li porta fino al treno. I dadi li sviti da solo.",
		[3]= "Hai un quarto d'ora e sei dadi grippati. Un cucciolo lo passa a mangiarti una stringa. Sul portone tu e la madre vi scansate come vicini in corridoio.",
	},
	choice= {
		[1]= "Spara per primo",
		[2]= "Lascia della carne al portone",
		[3]= "Aspetta nella fossa che vada a caccia",
	},
},
truth_stoker= {
	name= "Il fuochista",
	episode= {
		[1]= "La locomotiva parte per una prova. Il fuochista butta una palata e comincia con voce piana, dalla classifica di segretezza e dal numero di copia. Le casse sono quaranta, e la tratta è corta.",
		[2]= "«Nove-K. Portatori due, familiari cinquecentosei. Nota: la proprietà si trasmette ai figli. Preservare i bambini. Per la destinazione vedi cassa quarantuno». Il fuochista butta una palata. «La quarantuno non c'era».",
		[3]= "«Progetto Tempra. Scopo: un soldato resistente al fallout. Vettore: un virus. Per le perdite previste vedi cassa quarantuno». Il fuochista butta una palata. «Anche per i treni. I bambini erano da preservare, quello me lo ricordo».",
		[4]= "«Astrachan', l'istituto di medicina, la sede centrale era lì», dice Ruslan. «Senti, meccanico. Come vuoi essere pagato? Posso in cartucce. Oppure resto in debito, ma non mi piace».",
		[5]= "Ruslan conta le cartucce abbondando un po' e si rallegra a vista d'occhio. Siete pari.",
		[6]= "Ruslan fa una smorfia, tira fuori una pinza e ti buca un biglietto di cartone. La destinazione è in bianco.",
	},
	choice= {
		[1]= "Il treno 9-K",
		[2]= "Come cominciò",
		[3]= "Dov'è il resto?",
		[4]= "In cartucce",
		[5]= "Resta in debito",
	},
},
truth_barge= {
	name= "La chiatta",
	episode= {
		[1]= "Su una secca c'è una chiatta con l'orto sul ponte. Qui vivono quelli che in piazza mandarono a sinistra. Li rimorchiarono in mezzo al Volga e gettarono l'ancora. Sono sopravvissuti in undici.",
		[2]= "«Quindi è stato per colpa tua», dice una donna, e riconosci la commessa del vostro alimentari. Ti guarda a lungo. «Come sei magro. Siediti e mangia».",
		[3]= "«Di passaggio», conferma una donna, e riconosci la commessa del vostro alimentari. «Nella nostra via ce n'era uno come te. Il portico non l'ha mai finito di dipingere». La scodella la sbatte sul tavolo.",
		[4]= "«I tuoi a destra. Gli Šaškov dovevano andare a sinistra, ma la tua Nina disse: questi sono i miei genitori. Lui la guardò, capì tutto e scrisse. Uno educato, con gli occhiali. Vetlugin».",
		[5]= "Per sette anni quelli della chiatta hanno svuotato l'acqua a secchi, a turno. Quella notte nessuno riesce a dormire per il silenzio.",
		[6]= "«Se ci arrivi, di' a Vetlugin che siamo qui», ti grida dietro la commessa. «Così corregge l'elenco».",
	},
	choice= {
		[1]= "Di' chi sei",
		[2]= "Di' che sei di passaggio",
		[3]= "Chiedi dei tuoi",
		[4]= "Rimetti in sesto la pompa",
		[5]= "Ringrazia e vai",
	},
},
truth_vivarium= {
	name= "Lo stabulario",
	episode= {
		[1]= "Il lasciapassare dell'archivio è al collo del portinaio, e il portinaio giace in mezzo allo stabulario. Tra le gabbie cammina un lupo nero con un fianco rasato. Descrive un otto, grande quanto una gabbia che non c'è più da un pezzo.",
		[2]= "Sul collare c'è un numero, e un nome aggiunto a mano: «Carbone». Il portinaio, da bravo portinaio, ha scritto il codice dell'archivio sul lasciapassare.",
		[3]= "Alla vista della tuta il lupo si sdraia e offre il fianco rasato. Prendi il lasciapassare. La tuta si scuce appena sei fuori. Varja lascia aperta la porta.",
	},
	choice= {
		[1]= "Entra",
		[2]= "Lancia il candelotto fumogeno ed entra nel fumo",
		[3]= "Mettiti la tuta dell'istituto",
		[4]= "Fai uscire chi impreca dietro la porta laterale",
	},
},
truth_crate= {
	name= "La cassa quarantuno",
	episode= {
		[1]= "La cassa è vicino all'uscita: nel camion non ci stava. In cima, un ordine del quattordici agosto. Non fu una fuga. In dodici città il virus lo liberarono apposta, come vaccino, per fare in tempo prima della guerra.",
		[2]= "Si aspettavano un morto su settanta; per quelli erano stampati i moduli. Trovi la tabella originale e il riepilogo per il ministero. Ribattendola, qualcuno ha scambiato due colonne.",
		[3]= "Uno se n'era accorto. Quattro promemoria, l'ultimo a mano: «Fermatevi. Spiridonov, ricercatore». C'è annotato: «Licenziare». La destinazione dei treni è ritagliata con una lametta. I buoni della benzina li firmava un autista, Fedja, di un garage oltre Orsk.",
		[4]= "Due fogli. Li pieghi in quattro. Varja chiede di chi è la colpa, e rispondi che una dattilografa aveva fretta.",
		[5]= "La cassa brucia bene, Ruslan aveva ragione. Ci fate bollire l'acqua per il tè. Per la prima volta da molti giorni dormi senza fare conti.",
	},
	choice= {
		[1]= "Leggi ancora",
		[2]= "Cerca se qualcuno se n'era accorto",
		[3]= "Prendi le due tabelle",
		[4]= "Brucia la cassa",
	},
},
truth_fedya= {
	name= "Fedja",
	episode= {
		[1]= "Da sotto una jeep spuntano due stivali. «Guidavo per loro», dice una voce. «Prima e dopo. Prima professori, poi farina. Poi al ritorno ho guardato nel cassone e mi sono licenziato. In corsa».",
		[2]= "Fedja esce sul suo carrellino. «Cinque persone. Addormentate, rimboccate. Le ho fatte scendere a un pozzo e ho mandato il camion in un burrone. Il tuo Spiridonov lo conosco, gli porto la spesa. Cioè, gliela porterei, se avessi un ripartitore. È in quel burrone».",
		[3]= "«Sul sedile c'è il mio berretto», dice Fedja, e rotola di nuovo sotto la jeep. «Non ce la faccio a guardarlo».",
	},
	choice= {
		[1]= "Cosa c'era nel cassone?",
		[2]= "Perché non ci vai tu?",
	},
},
truth_gully= {
	name= "Il burrone",
	episode= {
		[1]= "Un camion senza fari giace su un fianco. Nel cassone sei cuccette con le cinghie, e le cinghie sono foderate di flanella. Due uomini armati siedono sul telaio e stanno già svitando ciò per cui sei venuto.",
		[2]= "In cabina ci sono un berretto e un foglio di viaggio: «Andata: farina, 20 sacchi. Ritorno: 5». Cinque cosa, non lo dice. La farina era per l'insediamento di Stepnoj.",
		[3]= "Per gli uomini armati smonti tutti e due gli assali, il verricello e il serbatoio. In cambio si conviene che il ripartitore è tuo.",
		[4]= "Varja batte il berretto sul ginocchio per togliere la polvere e lo porta separato dalla ferraglia.",
		[5]= "Accosti la portiera. Che almeno un autista risulti ancora in questo burrone.",
	},
	choice= {
		[1]= "Cacciali via",
		[2]= "Baratta con da bere",
		[3]= "Digli che girano dalla parte sbagliata",
		[4]= "Guarda in cabina",
		[5]= "Prendi il berretto",
		[6]= "Lascia il berretto",
	},
},
truth_jeep= {
	name= "Il ripartitore",
	episode= {
		[1]= "In due montate il ripartitore in una sera. Fedja accende, ascolta e spegne. Poi si pulisce le mani a lungo.",
		[2]= "Fedja rovescia la fodera del berretto. Ci sono cinque nomi. «Credevo di averli dimenticati», dice. «E invece li ricordavo giusti». E ti porta fuori tutta la sua scorta di benzina.",
		[3]= "«Vicino a Ufa, in un'isba. Adesso è Spiridon l'eremita. Prendi la jeep: a quanto pare io non guido più. Solo che di lui hanno già chiesto in quattro. Per una visita di cortesia, hanno detto».",
	},
	choice= {
		[1]= "Dagli il berretto",
		[2]= "Chiedi la strada per Spiridonov",
		[3]= "Prendi le chiavi",
	},
},
}
