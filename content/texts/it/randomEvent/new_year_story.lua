return {
new_year_prologue= {
	name= "La festa dei bambini",
	episode= {
		[1]= "La neve comincia di colpo, come se l'avessero accesa. Dietro la neve c'è una casa della cultura che ieri non c'era. Sulla porta un manifesto: «31 dicembre 1983. Festa dell'albero per bambini. Ore 11».",
		[2]= "Nel salone un abete spoglio arriva al soffitto. Sotto, una donna in pelliccetta azzurra conta i biglietti. «Cinquantuno. Non è venuto nessuno, e nessuno ha salutato l'anno vecchio. Così è ancora qui. Agli oggetti di scena fa male. Se ne sono andati in giro, e mordono».",
		[3]= "«Devono tornare sei cose. Le porte per arrivarci si aprono man mano che sull'albero crescono le palline, e le palline le porta la gente che hai aiutato». La donna stacca da un chiodo qualcosa di pesante e tintinnante. «Il costume di Gennaio. A Pal Palyč andava comunque stretto».",
	},
	choice= {
		[1]= "Entra",
		[2]= "Chiedi cosa c'è da fare",
		[3]= "Accetta",
	},
},
toy_story_talk= {
	episode= {
		[1]= "«I giocattoli erano al magazzino all'ingrosso. Ci ho lasciato lo Schiaccianoci e gli ho detto di non darli a nessuno. Dovevo aggiungere: tranne a noi».",
	},
},
job_toy_story= {
	name= "Il magazzino dei giocattoli",
	episode= {
		[1]= "Lungo la recinzione c'è un sentiero largo un palmo. Ci cammina una guardia da sette anni. Accanto al cancello, in un mucchietto ordinato, dadi d'acciaio schiacciati.",
		[2]= "Lo Schiaccianoci è grande come un armadio, e dalle guance è venuta via la vernice. La tua bolla la studia con cura, poi se la mette in bocca. Dietro le casse stanno girando un cannone.",
		[3]= "I giocattoli sono intatti, ognuno nel suo giornale. Lo Schiaccianoci è a terra sulla schiena e cerca ancora di presentare le armi. La molla è quasi scarica.",
		[4]= "«Ti do il cambio», dici. Lo Schiaccianoci abbassa il braccio. La mascella la chiude da solo.",
		[5]= "Dai otto giri allo Schiaccianoci. Si alza, guarda il magazzino vuoto e va a far la guardia alla cassa sul tuo slittino.",
	},
	choice= {
		[1]= "Mostra la bolla",
		[2]= "Entra senza bolla",
		[3]= "Dagli il cambio",
		[4]= "Caricalo",
	},
},
cold_footprints_talk= {
	episode= {
		[1]= "«Il sacco dei regali l'hanno preso i briganti. Nel copione si pentono al secondo atto. Al secondo atto non siamo mai arrivati».",
	},
},
job_cold_footprints= {
	name= "Il campo dei briganti",
	episode= {
		[1]= "Le orme non affondano nella neve, ne sporgono, in ghiaccio liscio. Portano a un fuoco di stracci rossi. C'è gente che si scalda.",
		[2]= "Il capo si alza dal sacco. Ha la barba con l'elastico, e l'ascia era di compensato prima che ci crescesse il ghiaccio. «Non avrete mai il vostro albero», dice stanco, per la duemilacinquecentesima volta.",
		[3]= "Cinquantuno sacchetti, e nemmeno uno slegato. «E poi come va avanti?» chiede il capo da un cumulo di neve. «La mia pagina è strappata».",
		[4]= "Il capo ripete dopo di te: «Perdonateci, bambini». Ci riprova, più piano. La barba comincia a gocciolare.",
		[5]= "Dai al capo uno dei mandarini d'avanzo. Non lo mangia. Lo annusa e lo passa agli altri. L'ascia la consegnano senza che tu la chieda.",
	},
	choice= {
		[1]= "Segui le orme",
		[2]= "Prendi il sacco",
		[3]= "Suggeriscigli la battuta",
		[4]= "Offri qualcosa",
	},
},
snowman_giant_talk= {
	episode= {
		[1]= "«I grandi facevano un pupazzo di neve e non sono arrivati alla testa. Lui ha deciso che doveva crescere. Ha il nostro piedistallo, e senza quello l'albero cade».",
	},
},
job_snowman_giant= {
	name= "Due colonne",
	episode= {
		[1]= "In mezzo al campo ci sono due colonne bianche che salgono nella nuvola. Una si alza, scavalca un boschetto e si posa. Dopo un po' la segue l'altra.",
		[2]= "Il piedistallo è rimasto nel ghiaccio del tallone sinistro. Ci bussi col dorso dell'ascia. Lassù si pensa a lungo, poi si cominciano a pestare i piedi.",
		[3]= "La neve ci mette mezz'ora a posarsi. Proprio al centro siede un pupazzo alto fino alla tua cintura, senza testa, tutto impronte di muffole.",
		[4]= "La testa viene storta, con due dadi per occhi. Il pupazzo se la tasta coi rametti e non cresce più.",
		[5]= "Metti il pupazzo accanto al portico della casa della cultura. Al mattino ha una testa, e le impronte sopra sono piccole. La Fanciulla di neve dice che non è stata lei.",
	},
	choice= {
		[1]= "Avvicinati",
		[2]= "Mira alle gambe",
		[3]= "Fagli una testa",
		[4]= "Portalo all'albero",
	},
},
polar_star_talk= {
	episode= {
		[1]= "«La stella della cima si è messa in testa di essere la Stella polare. Sta sospesa sulla palude, e la gente si orienta con lei. Arrivano tutti nello stesso posto».",
	},
},
job_polar_star= {
	name= "Il falso nord",
	episode= {
		[1]= "Stanotte in cielo ci sono due nord. Quello più basso è più luminoso, e ha un marchio di fabbrica. Tutte le tracce di sci girano da quella parte.",
		[2]= "Sotto la stella ci sono dei cacciatori col naso in su, ognuno nel suo blocco di ghiaccio. Muovono gli occhi. Se rompi il ghiaccio, può darsi che ti aiutino.",
		[3]= "La stella cade nella neve e sfrigola. Latta, cinque punte, una lampadina da torcia. I cacciatori pestano i piedi e chiedono che giorno è.",
		[4]= "Il cacciatore più anziano conta sulle dita, due volte. «Avevo detto che tornavo per cena». Partono in fretta, seguendo la stella vera.",
		[5]= "«Il trentuno», dici. «Allora ce la facciamo», dicono i cacciatori. Indichi loro dov'è il nord.",
	},
	choice= {
		[1]= "Vai verso la stella bassa",
		[2]= "Tirala giù",
		[3]= "Di' loro l'anno",
		[4]= "Di' loro solo il giorno",
	},
},
firebird_feather_talk= {
	episode= {
		[1]= "«Non c'è niente per accendere la ghirlanda, da questa parte degli Urali non c'è corrente. Basterebbe una penna dell'Uccello di fuoco. L'abbiamo cucito noi, di stagnola, ma lui non lo sa».",
	},
},
job_firebird_feather= {
	name= "Terra nera",
	episode= {
		[1]= "In pieno inverno c'è un cerchio di terra nera con un melo in fiore. Ai bordi i pupazzi di neve fanno la coda per dare un'occhiata. Quelli davanti si sono già sciolti fino alle ginocchia.",
		[2]= "L'Uccello di fuoco sta nella biforcazione del melo, su qualcosa di tondo, e non ha intenzione di spostarsi. Sotto il suo sguardo il bavero comincia a fumarti.",
		[3]= "La penna ti resta nel guanto e l'uccello svolazza in cima all'albero. Nel nido c'è una pallina di vetro col gancetto. La cova da più di sette anni.",
		[4]= "Ti scosti, e l'uccello torna ad accomodarsi. Dal margine del bosco senti qualcosa battere piano dentro il vetro.",
		[5]= "Appendi la pallina in alto sull'albero. A sera l'uccello le sta accanto. Per la prima volta in salone ci si può togliere il berretto.",
	},
	choice= {
		[1]= "Entra nel cerchio",
		[2]= "Prendi la penna",
		[3]= "Lasciagli la pallina",
		[4]= "Portala all'albero",
	},
},
winter_queen_talk= {
	episode= {
		[1]= "«Resta l'orologio. La chiave ce l'ha la Regina. Cioè Zoja Andreevna, la direttrice. L'ha fermato lei». La Fanciulla di neve allinea la pila dei biglietti. «Il cinquantunesimo è intestato al suo Aljoša».",
	},
},
job_winter_queen= {
	name= "La fortezza di ghiaccio",
	episode= {
		[1]= "La fortezza è costruita sulla pianta di un bilocale. In ingresso c'è uno slittino di ghiaccio, e su un termosifone di ghiaccio asciugano delle muffole. Le muffole sono vere.",
		[2]= "«Si pulisca i piedi». La corona è fermata ai capelli con le forcine. «Quest'anno mio figlio ha cominciato la scuola. Quest'anno ha perso un dente. Non vedo motivo di cominciarne un altro».",
		[3]= "La Regina siede sul pavimento della cameretta. La corona è rotolata sotto il letto, e la chiave è lì accanto. «Si dirà: l'anno scorso», dice. «E poi: due anni fa».",
		[4]= "La Regina ti racconta del dente del figlio, della divisa comprata perché ci crescesse dentro, e di quanta paura gli faceva Nonno Gelo. Al mattino le pareti si sono assottigliate. La chiave te la porge lei.",
		[5]= "La Regina legge il biglietto da tutti e due i lati. «Ingresso per un bambino con un adulto». Si alza, toglie le muffole dal termosifone e se le mette in borsetta.",
	},
	choice= {
		[1]= "Passa di là",
		[2]= "Esigi la chiave",
		[3]= "Chiedi com'era lui",
		[4]= "Dalle il biglietto",
	},
},
celebrate_new_year= {
	name= "Le dodici meno cinque",
	episode= {
		[1]= "L'albero è in piedi, la stella al suo posto, la ghirlanda accesa. Cinquantuno sedie, e su ognuna un sacchetto. Zoja Andreevna siede in ultima fila col cappotto addosso.",
		[2]= "L'orologio batte a lungo, per tutti gli anni. A metà si sentono in sala le carte delle caramelle. Quando ti volti le sedie sono vuote, e i sacchetti anche.",
		[3]= "«Buon anno», dice la Fanciulla di neve. «Qualunque sia. Adesso ci sono i regali da portare ai vivi, e i miei aiutanti sono scappati tutti».",
	},
	choice= {
		[1]= "Carica l'orologio",
		[2]= "Resta ancora un po'",
	},
},
new_year_helper_1_talk= {
	episode= {
		[1]= "«L'elfo era il nostro magazziniere. Ha comprato tutto il cioccolato del distretto e aspetta che il prezzo salga».",
		[2]= "«La sua quota l'ho messa via», dice l'elfo. «Passi ogni giorno. Non capisco nemmeno io perché lo faccio».",
	},
},
job_new_year_helper_1= {
	name= "Il chiosco",
	episode= {
		[1]= "Un chiosco in aperta campagna, col cartello «Inventario». Dentro c'è l'elfo, fuori pupazzi di neve con le pale. «Quelli sono qui da tutta la notte», sussurra dallo sportello. «E io ho una sola tavoletta di cioccolato, ed è finta».",
		[2]= "L'elfo esce scavalcando le carote. «Propongo una fusione. Lei porta, io conto».",
		[3]= "Scrivi un numero sulla pancia di ognuno. I pupazzi si calmano: adesso è tutto regolare. L'elfo esce con te dal retro.",
	},
	choice= {
		[1]= "Disperdi la coda",
		[2]= "Fai una lista",
	},
},
new_year_helper_2_talk= {
	episode= {
		[1]= "«L'orsetto ci tirava la slitta. Certi briganti, di quelli che non si sono pentiti, gli insegnano a ballare».",
		[2]= "L'orsetto ti fa rotolare ai piedi i ritrovamenti del giorno. Alcuni sono quasi senza bava.",
	},
},
job_new_year_helper_2= {
	name= "Il baraccone",
	episode= {
		[1]= "Un cucciolo di orso polare siede alla catena in tutù. I briganti gli mostrano per l'ennesima volta il ballo dei cosacchi. Lui guarda interessato. Ormai sono piuttosto bravi.",
		[2]= "La catena si rivela di carta, da albero di Natale. L'orsetto restava per educazione.",
		[3]= "Batti il tempo finché i briganti non crollano. L'orsetto si toglie il tutù e ti segue.",
	},
	choice= {
		[1]= "Intervieni",
		[2]= "Chiedi il bis",
	},
},
new_year_helper_3_talk= {
	episode= {
		[1]= "«Il pupazzo postino è partito con le lettere e non è più tornato. Non può, finché non ha consegnato l'ultima».",
		[2]= "Il postino fruga nella borsa. «Un pacchettino per lei. Firmi sulla neve».",
	},
},
job_new_year_helper_3= {
	name= "La cassetta delle lettere",
	episode= {
		[1]= "Un pupazzo con la borsa sta accanto a una cassetta delle lettere su un palo. Dietro non c'è nessuna casa. Sulla busta, in stampatello: «A PAPÀ». Si sono radunati altri pupazzi, e ognuno crede che sia per lui.",
		[2]= "Il postino si spolvera e ti dà la busta. «Io al caldo non posso entrare. Chieda in un insediamento, al bar. Di papà là ce ne sono tanti».",
		[3]= "Chiedi a ognuno come si chiama il bambino. Non lo sa nessuno. «Allora un insediamento», dice il postino. «Al bar. Io al caldo non posso entrare».",
	},
	choice= {
		[1]= "Respingili",
		[2]= "Verifica chi ne ha diritto",
	},
},
new_year_helper_2023_3_3= {
	episode= {
		[1]= "Dietro il banco rigirano la busta. «Niente cognome, niente mittente». Ai tavoli le tazze si sono zittite.",
		[2]= "«Papà, faccio il bravo, torna a casa». Non c'è altro. In undici vengono a firmare per ricevuta. Tu firmi per dodicesimo.",
	},
	choice= {
		[1]= "Leggila ad alta voce",
	},
},
new_year_helper_4_talk= {
	episode= {
		[1]= "«Emelja è tutto il trasporto che abbiamo. È in panne da qualche parte e, se lo conosco, è sdraiato».",
		[2]= "«Ti ho portato qualcosa», dice Emelja senza girarsi. «Scarica tu».",
	},
},
job_new_year_helper_4= {
	name= "Una stufa sul ciglio",
	episode= {
		[1]= "Sul ciglio della strada c'è una stufa di mattoni con lo sportello alzato. «Il luccio se n'è andato a nuoto», dice una voce da sopra. «E senza luccio non ci capisco niente». Nel camino qualcuno si è fatto un nido di neve, e tira palle di neve.",
		[2]= "La stufa tira subito. Si dondola da uno spigolo all'altro, impaziente di partire. «Prendila», dice Emelja. «Tanto io non scendo».",
		[3]= "Era la griglia. Il luccio non c'entrava, era solo bravo a convincere. Emelja è così sorpreso che si mette seduto.",
	},
	choice= {
		[1]= "Libera il camino",
		[2]= "Rimetti a posto la stufa",
	},
},
new_year_helper_5_talk= {
	episode= {
		[1]= "«Pal Palyč, il nostro Nonno Gelo, quella mattina uscì a fumare. Non sono arrabbiata. Gli dica che non sono arrabbiata».",
		[2]= "«La poesia puoi saltarla», dice Pal Palyč, frugando nel sacco. «Le so tutte».",
	},
},
job_new_year_helper_5= {
	name= "La centrale termica",
	episode= {
		[1]= "Pal Palyč siede accanto alla caldaia con la pelliccia, e la barba da un pezzo è vera. «Quel giorno guardai in sala, e non c'era nessuno. A sala vuota non recito». La porta la tengono chiusa dei pupazzi di neve. Ha detto loro di non far entrare nessuno.",
		[2]= "«Sfondano la porta», dice Pal Palyč con rispetto. «Come nel settantanove». Spegne la sigaretta e cerca il bastone.",
		[3]= "La regola è chiamare tre volte. Alla terza ti manca la voce. Dietro la porta qualcuno si schiarisce la gola, e un basso profondo risponde: «Arri-i-ivo».",
	},
	choice= {
		[1]= "Entra con la forza",
		[2]= "Chiamalo come fanno i bambini",
	},
},
job_ny_snowmen= {
	name= "Il posto di blocco",
	episode= {
		[1]= "I pupazzi di neve hanno bloccato la strada e riscuotono il pedaggio in carote. Chi non ne ha viene fatto rotolare finché non è tondo.",
		[2]= "I carri ripartono. Un carrettiere tira fuori dal cappotto delle palline in un calzino di lana. Voleva scambiarle, ma pazienza.",
		[3]= "Accendi un fuoco sopravvento e aspetti. Il blocco si ritira in buon ordine tra le pozzanghere.",
	},
	choice= {
		[1]= "Sfondalo",
		[2]= "Accendi un fuoco",
	},
},
job_ny_brigands= {
	name= "L'albero rubato",
	episode= {
		[1]= "I briganti dei ghiacci si sono portati via l'albero di un podere, secchio compreso. Ora ci stanno intorno e non sanno da che parte gira il girotondo.",
		[2]= "L'albero è quasi intatto. La padrona stacca per te qualche pallina dal lato che dà sul muro.",
		[3]= "Girate in tondo fino al buio. Poi i briganti riportano l'albero e chiedono se possono tornare domani.",
	},
	choice= {
		[1]= "Riprendilo",
		[2]= "Mostra loro come si fa",
	},
},
job_ny_attic= {
	name= "Il soppalco",
	episode= {
		[1]= "La casa è sepolta dalla neve fino al tetto. La scatola dovrebbe essere dove ce l'hanno tutti: sul soppalco, dietro gli sci.",
		[2]= "Un cosmonauta, una pannocchia, un orologio alle dodici meno cinque. Sul coperchio, a matita: «Kolja, non farla cadere». La porti con attenzione.",
		[3]= "La scatola c'è. Andandotene appendi una pallina alla maniglia della finestra. In fondo è casa loro.",
	},
	choice= {
		[1]= "Spala la porta",
		[2]= "Entra dal tetto",
	},
},
job_ny_hut= {
	name= "La capanna invernale",
	episode= {
		[1]= "La vecchia sverna da sola e non ha ordinato feste. La stufa è fredda. Sul tavolo ci sono due bicchierini, uno coperto da una fetta di pane.",
		[2]= "Quando il fuoco ha preso la vecchia tira fuori un terzo bicchierino, e poi una scatola di palline da sotto il letto. «Prendile. Io ad appenderle non ci arrivo».",
		[3]= "Parla soprattutto la vecchia. Verso mezzanotte salta fuori che la legna c'era, sul portico.",
	},
	choice= {
		[1]= "Spacca un po' di legna",
		[2]= "Siediti con lei",
	},
},
job_ny_machine= {
	name= "Quindici copechi",
	episode= {
		[1]= "Il videogioco della sala d'attesa è acceso, anche se la spina è lì per terra. Sullo schermo Nonno Gelo sta in un campo di neve, e dall'alto gli vengono addosso i pupazzi. I premi sono dietro un vetro.",
		[2]= "Dopo l'ultimo pupazzo esce una riga che nessuno può aver letto prima: «FINE. KOLJA, 9ª B». Il vetro scorre di lato.",
		[3]= "Dentro ci sono un nido di topo fatto d'ovatta e quarantuno monete. Lo schermo dice «VERGOGNA» e si spegne.",
	},
	choice= {
		[1]= "Infila quindici copechi",
		[2]= "Svita il retro",
	},
},
job_ny_hunter= {
	name= "Intorno al pagliaio",
	episode= {
		[1]= "Un uomo col fucile e un orso girano intorno a un pagliaio. Ognuno segue le orme dell'altro, e sono stanchi tutti e due.",
		[2]= "L'uomo era uscito il trentuno a prendere un abete e si era perso in vista delle proprie finestre. «E da voi che anno è?» Lo accompagni fino allo steccato. Le sue orme finiscono in mezzo al cortile.",
		[3]= "L'orso prende il sentiero nuovo e al buio dorme già nella tana. Lo prende anche l'uomo, e bisogna avvisarlo della tana.",
	},
	choice= {
		[1]= "Mettiti in mezzo",
		[2]= "Batti un sentiero lontano dal pagliaio",
	},
},
ny_gifting= {
	name= "Regali",
	episode= {
		[1]= "Uno stivale di feltro con un biglietto, «Per i bambini», sta sotto il banco. «La gente ci mette quello che ha. Ieri una cartuccia. Buona, eh».",
		[2]= "Lo stivale lo portano dietro una tenda. Si sente frusciare a lungo, poi una vocina profondissima dice: «Questo è mio». A te mandano palline e biscotti.",
	},
	choice= {
		[1]= "Metti un regalo",
		[2]= "Mettine cinque",
	},
},
post_ny_gifting= {
	name= "Dopo la festa",
	episode= {
		[1]= "«L'albero l'abbiamo bruciato. Ma i regali li prendo, se te ne restano. I compleanni non li ha aboliti nessuno».",
		[2]= "Scrivono a matita un nome sul pacchetto e lo mettono sul ripiano più alto. In cambio ti danno una scatoletta.",
	},
	choice= {
		[1]= "Consegna un regalo",
	},
},
}
