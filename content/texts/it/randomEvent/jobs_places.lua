return {
job_place_stash= {
	name= "Tre betulle",
	episode= {
		[1]= "Tre betulle, una pietra, dieci passi dalla pietra. La terra è già stata smossa. L'ultima cassa l'hanno trovata, e non le persone giuste.",
		[2]= "Metti la cassa nella vecchia buca. Nello stesso posto nessuno guarda due volte, almeno così si dice.",
		[3]= "Scavi una buca nuova proprio sotto la pietra, e in quella vecchia lasci una scatoletta vuota. Che trovino quella e si accontentino.",
	},
	choice= {
		[1]= "Sotterrala dove ti hanno detto",
		[2]= "Scava una buca nuova",
	},
},
job_take_stash= {
	name= "La cantina",
	episode= {
		[1]= "Della casa resta solo la stufa. Nel disegno la cantina è a sinistra, ma ora sopra c'è un riparo, e nel riparo qualcuno tossisce.",
		[2]= "La cassa è intatta. Una donna con due bambini ha svernato un metro più su, mangiando corteccia. Ti guarda mentre togli la terra dal coperchio.",
		[3]= "La donna ti aiuta a caricarti la cassa in spalla.",
		[4]= "Lasci la cassa alla donna e prendi solo la fotografia che stava in cima. Si direbbe che il padrone volesse tornare per quella.",
	},
	choice= {
		[1]= "Scendi in cantina",
		[2]= "Prendi la cassa",
		[3]= "Lasciala a loro",
	},
},
job_camp_supply= {
	name= "Il taglio",
	episode= {
		[1]= "Sei uomini siedono intorno a una pentola d'acqua che bolle. Il caposquadra ha pronta la stadera. La bolla dice tre chili di sale, ma il sacchetto si è bagnato e un po' ne è colato via.",
		[2]= "Il caposquadra scrive «calo» e firma. I cereali sono in pentola prima che la firma sia asciutta.",
		[3]= "Il peso torna. Il caposquadra ha visto da dove veniva l'aggiunta, e la prima scodella la mette davanti a te.",
	},
	choice= {
		[1]= "Consegna così com'è",
		[2]= "Aggiungi il tuo sale",
	},
},
job_comrade_in_trouble= {
	name= "La capanna del cacciatore",
	episode= {
		[1]= "La porta della capanna è puntellata da dentro. Sul gradino, ordinato, c'è un fagotto: una tazza, un rasoio, un biglietto.",
		[2]= "Il cacciatore è vivo. La gamba che era nella tagliola è nera fino al ginocchio. «Prendi la roba», dice. «Cosa se ne fa, mia moglie, di uno con una gamba sola?»",
		[3]= "Lasci dell'acqua al cacciatore e chiudi la porta. Lo senti puntellarla di nuovo.",
		[4]= "Trascini il cacciatore fino alla strada su una lettiga, e lui t'insulta per tutto il tragitto. Da lì lo porterà un carrettiere. Il cacciatore rivuole il suo rasoio.",
	},
	choice= {
		[1]= "Forza la porta",
		[2]= "Prendi il fagotto",
		[3]= "Riportalo tra la gente",
	},
},
job_line_break= {
	name= "Il guasto",
	episode= {
		[1]= "È il filo. Ne hanno tagliato via una ventina di metri, e lì vicino qualcuno ci ha steso il bucato. La padrona gli sta accanto con un forcone da forno.",
		[2]= "Togli i panni, li pieghi su un ceppo e sali sul palo. Nel ricevitore gridano subito: «Pronto! Credevamo che foste spariti voi!»",
		[3]= "Aggiungi un pezzo di filo tuo e la corda del bucato la lasci stare. La padrona promette di tenere gli altri lontani dai pali. È un forcone pesante.",
	},
	choice= {
		[1]= "Riprendi il filo e giuntalo",
		[2]= "Usa il tuo filo",
	},
},
job_mothers_grave= {
	name= "Il cimitero del villaggio",
	episode= {
		[1]= "Quarta fila dal cancello, ringhiera azzurra. Il cancello c'è.",
		[2]= "Dalla terza fila alla sesta c'è un cratere pieno d'acqua. Sul bordo c'è un pezzo di ringhiera azzurra.",
		[3]= "Che non ci siano erbacce è vero. Dirai che è tutto in ordine, e un posto tranquillo, vicino all'acqua.",
		[4]= "Metti una croce sul bordo e ci pianti quel che resta della ringhiera. Il nome lo incidi con un chiodo. Adesso puoi dire che è in piedi.",
	},
	choice= {
		[1]= "Conta le file",
		[2]= "Pensa cosa dire",
		[3]= "Metti una croce nuova",
	},
},
job_silent_halt= {
	name= "Lo scalo",
	episode= {
		[1]= "Gli scambi sono ingrassati e il marciapiede è spazzato. Nel casello la stufa è accesa.",
		[2]= "Il ferroviere è steso sotto il cappotto da tre giorni. Un bambino di otto anni tiene accesa la stufa perché il vecchio non abbia freddo. La lampada la appende fin dove arriva.",
		[3]= "Mandi il bambino all'insediamento coi primi carri. La lampada se la porta via.",
		[4]= "Il bambino non vuole andarsene: è il suo posto. Seppellite insieme il vecchio, poi costruisci una scaletta e ti metti d'accordo coi carrettieri per il pane. Il segnale è di via libera.",
	},
	choice= {
		[1]= "Entra nel casello",
		[2]= "Mandalo tra la gente",
		[3]= "Costruiscigli una scaletta",
	},
},
job_construction_team= {
	name= "Il cantiere",
	episode= {
		[1]= "La trave è dov'era una settimana fa. La squadra ha preso l'abitudine di pranzarci sopra.",
		[2]= "A fine turno il colmo è su. Il caposquadra ci inchioda un abetino, e solo allora ti chiede come ti chiami.",
		[3]= "Con una corda e una ruota di carro si fa un paranco, e la trave l'alzano in due. Gli altri tre ti chiedono di lasciare la corda.",
	},
	choice= {
		[1]= "Fai il sesto",
		[2]= "Monta un paranco",
	},
},
job_ambush= {
	name= "Il guado",
	episode= {
		[1]= "I briganti ti danno le spalle e guardano la strada. Hanno una panca, una tettoia e, appesi a un chiodo, gli orari dei carri.",
		[2]= "L'orario è in una grafia che conosci. È quella dei prezzi al bar. Te lo porti via.",
		[3]= "Apri un sentiero fino al guado più a monte. I carri passeranno da lì. Questi possono restare dove sono. Si sono sistemati così bene.",
	},
	choice= {
		[1]= "Prendili alle spalle",
		[2]= "Apri un altro passaggio",
	},
},
job_bandit_camp= {
	name= "La villa",
	episode= {
		[1]= "Una palizzata, fumo, una sentinella in pelliccia da signora. Per il tributo hanno già costruito una rimessa.",
		[2]= "Nella rimessa ci sono sacchi coi marchi di quattro villaggi. Il vostro ancora non c'è. Secondo i patti, ciò che si prende va all'insediamento.",
		[3]= "Chiudi la rimessa e ti metti in tasca la chiave. L'insediamento passerà un buon inverno.",
		[4]= "A sera arrivano quelli del villaggio con slitte e carriole. Ognuno prende solo i sacchi col suo marchio, e non c'è bisogno di sorvegliare nessuno.",
	},
	choice= {
		[1]= "Consegna la risposta",
		[2]= "Chiudila per l'insediamento",
		[3]= "Avvisa i villaggi",
	},
},
job_camp_defence= {
	name= "La fienagione",
	episode= {
		[1]= "I carri sono in cerchio e le falci rimontate a mo' di lance. La più anziana indica il margine del bosco. «Quei ceppi. Stamattina non c'erano».",
		[2]= "Quando è finita la più anziana guarda il cielo e dice che c'è ancora la rugiada. Le falci le rimontano com'erano.",
		[3]= "Tieni accesi i fuochi, e per una volta dormono tutti. Quando la gente si sveglia, i ceppi sono già andati a cercare un posto più buio.",
	},
	choice= {
		[1]= "Vai verso gli alberi",
		[2]= "Tieni accesi i fuochi mentre dormono",
	},
},
job_catch_thief= {
	name= "La capanna interrata",
	episode= {
		[1]= "Dalla capanna viene il rumore di una pietra sul ferro. Si sono scordati di rubare la chiave.",
		[2]= "Il lucchetto è saltato. Dentro ci sono i pagherò di tutto l'insediamento, e un buon orologio, il pegno di qualcuno. Soldi non ce ne sono mai stati.",
		[3]= "Metti i pagherò in ordine alfabetico. Mezzo insediamento ti saluterà con più freddezza.",
		[4]= "I pagherò bruciano in fretta. L'orologio va. Al bar non lo dimenticheranno.",
	},
	choice= {
		[1]= "Bussa",
		[2]= "Restituisci la cassa",
		[3]= "Brucia i pagherò, tieni l'orologio (lavoro fallito)",
	},
},
job_destroy_lair= {
	name= "La tana",
	episode= {
		[1]= "Accanto al canale ci sono ossa e un giogo rosicchiato. In fondo, qualcosa smette di grattarsi.",
		[2]= "Tappi il canale con delle pietre. Il giogo lo appoggi a un albero lungo il sentiero. Di qualcuno sarà.",
		[3]= "I lupi escono dall'altra parte, starnutendo. La lupa va per ultima, con un cucciolo in bocca. In quel canale non vivrà niente per un anno.",
	},
	choice= {
		[1]= "Piazzati all'imbocco",
		[2]= "Affumicali con lo zolfo",
	},
},
job_reinforcement= {
	name= "L'avamposto",
	episode= {
		[1]= "«E gli altri?» chiede il sergente. Poi annuisce e si sposta per farti stendere. I banditi stanno già salendo dal burrone.",
		[2]= "L'attacco è respinto. Sul parapetto ci sono dodici elmetti, e solo sotto tre c'è un uomo. Il sergente non dorme da domenica. Ti chiede di firmare il registro.",
		[3]= "«Rinforzi arrivati», scrive il sergente. «Rinforzi partiti».",
		[4]= "I tre dormono dov'erano seduti. Tu vai su e giù per il parapetto, e ogni tanto sposti un elmetto.",
	},
	choice= {
		[1]= "Stenditi accanto a lui",
		[2]= "Firma e vai",
		[3]= "Fai la guardia per loro",
	},
},
job_cover_the_fighter= {
	name= "La torre dell'acqua",
	episode= {
		[1]= "I pazzi stanno in cerchio con la testa all'indietro e aspettano. Uno ha portato dei fiori per l'uomo lassù. Uno affila una vanga.",
		[2]= "L'esploratore scende su gambe che non sente più e fa subito rapporto: dalla torre non si vede niente di interessante.",
		[3]= "Ve ne andate per il burrone nel fumo. Dietro si alza un ululato di gioia. L'esploratore è asceso, proprio come dicevano.",
	},
	choice= {
		[1]= "Attirali su di te",
		[2]= "Fai fumo",
	},
},
job_scientist_rescue= {
	name= "La stazione dei semi",
	episode= {
		[1]= "Il corridoio è pieno di ragnatele fino al soffitto. Dalla cella fredda bussano: tre brevi, tre lunghi, tre irritati.",
		[2]= "L'agronoma è rimasta sei giorni tra i sacchi di grano selezionato senza mangiarne un chicco. Non si regge in piedi. Senza i sacchi non viene.",
		[3]= "La porti in braccio fino alla strada, e lei impreca come non ti aspettavi da una dottoressa in scienze. Nel pugno stringe una spiga.",
		[4]= "Undici viaggi. Lei la porti per ultima, secondo le sue istruzioni.",
	},
	choice= {
		[1]= "Fatti largo fino alla porta",
		[2]= "Porta fuori solo lei",
		[3]= "Porta fuori anche i sacchi",
	},
},
job_mill_ants= {
	name= "La via delle formiche",
	episode= {
		[1]= "La pista è battuta come una carrareccia. Le formiche cariche tengono la destra, quelle scariche la sinistra.",
		[2]= "Nel deposito delle formiche il grano è selezionato meglio e più asciutto che nel fienile. Il fucile sta da parte, con le altre cose non commestibili.",
		[3]= "La scia di zucchero porta a un magazzino di dolciumi bruciato. In otto ore tutto il traffico è deviato, senza un solo ingorgo.",
	},
	choice= {
		[1]= "Chiudi la strada",
		[2]= "Sviale con lo zucchero",
	},
},
job_flour_van= {
	name= "Il furgone bianco",
	episode= {
		[1]= "Le guardie cenano. Nel furgone c'è luce, e qualcuno legge ad alta voce le istruzioni dell'estintore, una sillaba alla volta.",
		[2]= "Il ragazzino è illeso. L'infermiere non alza le mani. «Dal suo sangue verranno quaranta dosi. Quaranta persone. Prendi la farina e di' che non ci hai raggiunti».",
		[3]= "Il ragazzino chiede se la farina andrà restituita. Dici che di questo si preoccuperà il patrigno.",
		[4]= "Il furgone parte a fari spenti. È buona farina, prima scelta.",
	},
	choice= {
		[1]= "Interrompi la cena",
		[2]= "Porta a casa il ragazzino",
		[3]= "Prendi la farina (lavoro fallito)",
	},
},
job_winter_poles= {
	name= "La strada d'inverno",
	episode= {
		[1]= "A metà i paletti piegano verso il bosco. A giudicare dalle tracce, li hanno tirati su uno a uno e portati non lontano.",
		[2]= "I paletti portano a una capanna, passano proprio sotto la finestra e tornano sulla strada. «A me non serve niente», dice una vecchia. «È per sentire i sonagli».",
		[3]= "Raddrizzi la strada. L'ultimo paletto te lo porge la vecchia.",
		[4]= "Pianti meglio i paletti, lì dove stanno. Ai carrettieri dirai che ad andare dritti si finisce in acqua.",
	},
	choice= {
		[1]= "Segui i paletti",
		[2]= "Rimettili in fila",
		[3]= "Lascia la curva",
	},
},
}
