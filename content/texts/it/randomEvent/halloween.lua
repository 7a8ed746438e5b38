return {
halloween_reaper= {
	name= "Il Diavolo onesto",
	episode= {
		[1]= "Ieri qui non c'era niente. Oggi c'è una taverna, col gradino consumato come se avesse cent'anni. «Apriamo tre settimane l'anno», dice il padrone. «Sei atteso. Il tavolo d'angolo».",
		[2]= "Al tavolo siede un uomo magrissimo con le soprammaniche da contabile. La falce sta nell'angolo, con gli ombrelli. L'uomo trova una riga nel registro e te lo gira: il tuo nome, cancellato.",
		[3]= "«La chiamata era per il nono giorno. Quell'autunno ne avevo quarantamila al giorno. Sono arrivato il decimo, e tu bevevi il tè. È stato imbarazzante».",
		[4]= "«Non sono qui per te. I conti non mi tornano. Sei persone sono morte e non si sono presentate, e da sette anni non riesco a chiudere il trimestre. Mi fiutano a un chilometro. Ma tu non sei in nessuna colonna».",
		[5]= "«No. Chi c'è nel registro e chi no non lo dico, quindi non chiedere». Il Mietitore chiude il libro e, dopo un attimo, ci posa sopra le due mani. «Ma al posto tuo continuerei a camminare».",
		[6]= "Il Mietitore ti conta dieci monete fredde. «Un anticipo. Ogni contratto vuole una cauzione, è la regola. I lavoretti verranno da soli, e con quelli guadagni. L'abito da lavoro si consegna dopo il primo».",
	},
	choice= {
		[1]= "Vai al tavolo",
		[2]= "Chiedi perché è cancellato",
		[3]= "Chiedi cosa vuole",
		[4]= "Chiedi di tua moglie e tua figlia",
		[5]= "Accetta il lavoro",
	},
},
hw_mower= {
	name= "L'ultimo prato",
	episode= {
		[1]= "Il prato è falciato fino a terra. Lo sono anche i cespugli, uno steccato e un palo del telegrafo. In lontananza una figura alta ci ripassa sopra, a passo regolare.",
		[2]= "«Mi hanno preso per la stagione», dice il Falciatore senza voltarsi. «Hanno detto: falcia finché non ti diciamo basta. Tu non sei il caposquadra». Lui affila la lama e calcola a che altezza prenderti.",
		[3]= "Il Falciatore si siede sulle stoppie e raddrizza le dita una per una. «Allora è tutto?» Dici che è tutto. Chiede di segnargli duemilacinquecento giornate di lavoro.",
	},
	choice= {
		[1]= "Chiamalo",
		[2]= "Digli che il turno è finito",
	},
},
hw_scarecrow= {
	name= "Il campo di zucche",
	episode= {
		[1]= "Le zucche sono in file regolari, sette raccolti uno sull'altro. Nessuna è stata toccata. Lo spaventapasseri in mezzo ha un fischietto al collo.",
		[2]= "La testa il guardiano l'ha persa il primo inverno, e se n'è presa un'altra dal magazzino, dietro ricevuta. «Lasciapassare», dice. Le cornacchie sono da tempo nel suo organico.",
		[3]= "«Firma per presa in consegna», dice la zucca da terra. «Undicimilaquattrocentosei». Firmi. La più piccola rotola fuori dalla fila e ti segue. Lo spaventapasseri finge di non aver visto.",
	},
	choice= {
		[1]= "Entra nel campo",
		[2]= "Prosegui senza lasciapassare",
	},
},
hw_witch= {
	name= "L'ambulatorio del villaggio",
	episode= {
		[1]= "L'isba ha voltato la faccia al bosco. Sulla porta c'è l'orario di visita: da mezzanotte al canto del gallo. Il sentiero fino al portico non l'hanno battuto dei piedi.",
		[2]= "«Quarant'anni mi hanno chiamata strega, ed è tornato utile. Non vengo. Ho dodici famiglie in carico, e al Mietitore non ne ho ceduta nemmeno una». Le finestre delle dodici famiglie sono buie. In alto si muovono le ragnatele.",
		[3]= "La Strega sfoglia le schede e finalmente legge le ultime voci, di suo pugno. «Quindi sono già tutti di là? E allora chi li visita?» Si mette a preparare la borsa.",
	},
	choice= {
		[1]= "Bussa",
		[2]= "Mostrale il contratto",
	},
},
hw_count= {
	name= "La villa-museo",
	episode= {
		[1]= "All'ingresso c'è una cassa di pattine di feltro. Gli specchi sono coperti e il parquet è incerato. Un cartellino sul sarcofago dice: «Non toccare. Bene tutelato dallo Stato».",
		[2]= "«Sono deceduto nel milleottocentododici e da allora sono in inventario», dice il Conte. «Solo il Ministero può scaricarmi. Vedo che lei non porta le pattine».",
		[3]= "Gli spieghi che il Ministero non c'è più. Il Conte tace a lungo. «E io credevo che fosse solo bassa stagione». Prima di andare stacca dal muro la balestra che l'ha sempre mancato, e ti prega di scrivere nel libro dei visitatori.",
	},
	choice= {
		[1]= "Scendi nella cripta",
		[2]= "Tocca l'oggetto esposto",
	},
},
hw_gamekeeper= {
	name= "La casa del guardacaccia",
	episode= {
		[1]= "Nel registro del guardacaccia c'è la stessa annotazione a ogni luna piena: «Lupo, grosso. Le tracce portano alla casa. Non mi sono svegliato neanche stavolta». Le tagliole sono arrivate fino all'ingresso.",
		[2]= "«Prendo il lupo e arrivo», dice il guardacaccia. «È vicino. Ne sento sempre l'odore». La luna esce da una nuvola. Lui appende con cura il berretto al chiodo.",
		[3]= "Verso l'alba il guardacaccia si guarda la mano, poi il calco di gesso dell'orma. «Quindi l'ho preso?» Dici di sì. Lo scrive nel registro, mette la data e ti consegna il fucile.",
	},
	choice= {
		[1]= "Aspetta che torni a casa",
		[2]= "Mettiti tra lui e la porta",
	},
},
hw_warlord= {
	name= "Il tumulo",
	episode= {
		[1]= "L'esplosione ha scoperchiato il tumulo. Dentro, su una pietra, siede un uomo con l'elmo cornuto e l'armatura completa, la spada sulle ginocchia. I suoi uomini sono schierati.",
		[2]= "«Mi hanno deposto qui fino all'ultima battaglia. Avevano promesso di svegliarmi. Mi sono svegliato, ho infilato gli stivali, sono uscito, ed era finita». Il Voivoda si alza. «Mille anni ci sono rimasto. L'esercito sarai tu».",
		[3]= "«Questa sì che era una battaglia», dice il Voivoda. «Quell'altra non so cosa fosse». Chiede chi ha vinto quell'altra, e glielo dici. Annuisce, ti dà la spada e congeda i suoi.",
	},
	choice= {
		[1]= "Entra nel tumulo",
		[2]= "Dagli la sua ultima battaglia",
	},
},
halloween_minion_2023_1= {
	name= "Il Babau",
	episode= {
		[1]= "«In cantina qualcosa sospira». Dietro le botti siede il Babau. Viveva sotto i letti e spaventava i bambini. Quelli di oggi lo guardano e chiedono se si mangia.",
		[2]= "Per tre ore gli spieghi di cosa si ha paura adesso. A sera ha imparato a ticchettare come un contatore. Di sopra a qualcuno cade un vassoio. Il Babau ti regala la sua vecchia faccia.",
		[3]= "Il Babau esce in cortile con la maschera da mannaro, e una bambina strilla per educazione. Quando torna è un altro. La vecchia faccia non gli serve più: prendila tu.",
	},
	choice= {
		[1]= "Dagli lezioni",
		[2]= "Dagli una maschera",
	},
},
hw_kikimora= {
	name= "La palude prosciugata",
	episode= {
		[1]= "La palude la prosciugarono in tempo per un congresso del partito. La kikimora siede nell'ultima pozza coi piedi tirati su, e gli annegati, che non hanno dove stendersi, vanno su e giù per il fosso. «Niente casa, niente lavoro».",
		[2]= "Gli annegati cadono di traverso nel fosso, e ne viene fuori una diga. Al mattino l'acqua è alla caviglia. La kikimora prova la voce, e ti si gela la schiena.",
		[3]= "Riempi il fosso. L'acqua torna piano, come chi rientra dall'ospedale. «Passa a trovarmi», dice la kikimora. «Ma non dove ti sembra sicuro».",
	},
	choice= {
		[1]= "Metti a riposo gli annegati",
		[2]= "Riempi il fosso",
	},
},
hw_clown= {
	name= "Il tendone",
	episode= {
		[1]= "Il pagliaccio si esibisce ogni notte. Per trent'anni ha voluto le risate, e i bambini piangevano sempre. La compagnia non lo lascia uscire dalla pista finché un'anima viva non avrà visto il numero fino in fondo.",
		[2]= "La compagnia si disperde tra i carrozzoni. Parli al pagliaccio di un posto dove le lacrime contano per il piano quinquennale. «Vuoi dire che sono sempre stato bravo?» Ti cede il suo inserviente di pista.",
		[3]= "Il numero dura sei ore. Non hai mai visto niente di più orribile, e glielo dici. Il pagliaccio ti chiede di metterlo per iscritto, per il Mietitore, e ti cede il suo inserviente di pista.",
	},
	choice= {
		[1]= "Disperdi la compagnia",
		[2]= "Guarda fino alla fine",
	},
},
hw_mummy= {
	name= "Il deposito del museo",
	episode= {
		[1]= "La mummia era in prestito per una mostra fino a novembre, e nessuno la richiese indietro. Quell'autunno le sue bende andarono all'ospedale; l'idea fu sua. Ora, svestita, dalla teca non vuole uscire. Gli infermieri vanno ancora su e giù per il corridoio, e l'armadio delle medicazioni è loro.",
		[2]= "Nell'armadio ci sono le bende della mummia, lavate e arrotolate, con un biglietto: «Si restituiscono con gratitudine». Il biglietto se lo tiene lei. A te va la maschera della teca accanto.",
		[3]= "Bendi la mummia come ti hanno insegnato, dallo stretto al largo. Lei si guarda nel vetro e trova che in tremila anni la garza è peggiorata. Ti dice di prendere la maschera della teca accanto. Tanto è falsa.",
	},
	choice= {
		[1]= "Fatti largo fino all'armadio",
		[2]= "Usa le tue bende",
	},
},
hw_ghost= {
	name= "La casa che non c'è più",
	episode= {
		[1]= "Della casa resta solo la stufa. Il fantasma cammina al piano di sopra, sull'aria, girando intorno all'armadio. Sotto si sono sistemati dei diavoli randagi e gli fanno il verso.",
		[2]= "Il fantasma scende le scale tenendosi alla ringhiera. «Da quel vostro Mietitore ci andrei. Ma se tornano i miei e in casa non c'è nessuno?»",
		[3]= "Scrivi sulla stufa col carbone: «Il nonno è al lavoro, torna in autunno». Il fantasma lo rilegge, corregge la virgola e chiude la porta a chiave dietro di sé.",
		[4]= "Stacchi dalla stufa la valvola del tiraggio, e il fantasma ci si trasferisce con tutto il piano di sopra. Al Diavolo onesto starà accanto alla finestra che dà sulla strada.",
	},
	choice= {
		[1]= "Sfratta gli inquilini",
		[2]= "Lascia un biglietto",
		[3]= "Porta via un pezzo di casa",
	},
},
job_undertaker= {
	name= "La bottega del becchino",
	episode= {
		[1]= "Il becchino è morto con degli ordini in sospeso. I clienti sono venuti di persona e stanno in cortile con la ricevuta. Le assi sono finite.",
		[2]= "I clienti si stendono così come sono. Il becchino gira col metro e dice a ognuno che è meglio così, passa l'aria.",
		[3]= "Tu martelli e il becchino ti porge i chiodi. L'ultima bara viene corta di due dita. «È la mia», dice. «Tirerò su i piedi».",
	},
	choice= {
		[1]= "Sistemali senza bara",
		[2]= "Inchioda le bare che mancano",
	},
},
job_hw_night_shift= {
	name= "Il turno di notte",
	episode= {
		[1]= "Nel reparto non c'è né corrente né tetto, ma il turno è ai torni. Nessuno può andarsene finché non arriva il cambio. Si voltano tutti a guardarti.",
		[2]= "Il caposquadra cade per ultimo. Fa in tempo a segnarti assente.",
		[3]= "Stai otto ore davanti a un tornio morto. Gli operai si lavano le mani col sapone secco ed escono in fila dalla portineria. Oltre la portineria non si vedono più.",
	},
	choice= {
		[1]= "Chiudi il reparto",
		[2]= "Dai il cambio al turno",
	},
},
job_hw_last_bus= {
	name= "L'ultimo autobus",
	episode= {
		[1]= "L'autobus è nel fosso da quel pomeriggio. Tutti i posti sono occupati. «Manca ancora molto?» chiede qualcuno dal finestrino.",
		[2]= "Annunci che l'autobus fa capolinea qui. La prendono come la prendevano da vivi. Poi c'è silenzio.",
		[3]= "Pulisci le candele di un motore senza pistoni, e parte. L'autobus resta nel fosso, e la luce dei finestrini se ne va lungo la strada. Qualcuno ti ha passato cinque copechi.",
	},
	choice= {
		[1]= "Fai scendere i passeggeri",
		[2]= "Guarda il motore",
	},
},
job_hw_queue= {
	name= "La coda",
	episode= {
		[1]= "Davanti allo spaccio bruciato c'è la coda. Hanno il numero scritto sul palmo, chi un palmo ce l'ha. Si dice che arrivi il sale.",
		[2]= "Vai dritto in testa, e il resto viene da sé. L'ultima, cadendo, ti prega di ricordare che lei è dietro all'uomo col berretto.",
		[3]= "Ti metti dietro al banco e servi un pizzico di sale a testa. Ognuno lo prende, fa tre passi e si sbriciola. Ce n'è per tutti: a memoria dei presenti non era mai successo.",
	},
	choice= {
		[1]= "Salta la coda",
		[2]= "Distribuisci il sale",
	},
},
job_hw_masquerade= {
	name= "Il ballo in maschera",
	episode= {
		[1]= "Al circolo del villaggio c'è il ballo d'autunno. I diavoli sono venuti mascherati da persone: un contabile, un agronomo, due mungitrici. Ci mettono impegno, e non somigliano granché.",
		[2]= "Accendi le luci. Il ballo finisce in rissa, e lì finalmente somigliano.",
		[3]= "Balli fino al canto del gallo. Il premio per il miglior umano va a un altro: la giuria trova il tuo umano troppo cupo. Vanno tutti a casa contenti.",
	},
	choice= {
		[1]= "Interrompi la festa",
		[2]= "Mettiti una maschera e balla",
	},
},
job_hw_lights= {
	name= "Le lucine",
	episode= {
		[1]= "Sul campo vagano piccole luci. Dovrebbero sviare i viandanti, ma viandanti non ce n'è, e si sono perse loro. Le segue qualcosa che ha fame.",
		[2]= "Quando è finita le luci escono da sotto le zolle. Indichi loro dov'è il nord. Ringraziano e vanno a sud.",
		[3]= "Si raccolgono al fuoco e si appollaiano sulle braci come galline. Al mattino le braci sono fredde, e al Mietitore resta solo da raccoglierle.",
	},
	choice= {
		[1]= "Affronta ciò che le segue",
		[2]= "Accendi loro un fuoco",
	},
},
job_hw_sleeper= {
	name= "Il rifugio",
	episode= {
		[1]= "Il custode del rifugio si è sdraiato per cinque minuti, e poi è suonata la sirena. Quelli a cui doveva aprire stanno intorno al letto e bisbigliano. Nel sonno è cresciuto parecchio, e sta per girarsi dall'altra parte.",
		[2]= "Il custode apre un occhio e chiede se era un'esercitazione. Gli dici di sì. Lo segna sul registro, con l'ora, e fa entrare tutti.",
		[3]= "Al terzo colpo quelli intorno al letto si guardano, e poi guardano la porta. Vanno a casa, isolato per isolato. Il custode continua a dormire, e ormai non c'è nessuno che lo svegli.",
	},
	choice= {
		[1]= "Colpisci prima che si svegli",
		[2]= "Batti su una rotaia il cessato allarme",
	},
},
job_hw_battery= {
	name= "La batteria",
	episode= {
		[1]= "Due cannoni tengono questo guado dall'ultima guerra, non la tua. Gli artiglieri ti prendono per un ispettore, ti fanno sedere sul parapetto e ti danno una gavetta. Qui gli ospiti non combattono, e l'attacco è dopo cena.",
		[2]= "Il guado è tranquillo. Leggi un ordine di cambio inventandolo man mano. Il comandante cerca la firma, trova la tua e fa il saluto.",
		[3]= "Risali dal guado con gli stivali bagnati. Ti hanno tenuto in caldo la cena. La mattina ci sono nove incavi nell'erba e una gavetta pulita.",
	},
	choice= {
		[1]= "Guarda dal parapetto",
		[2]= "Scendi tu al guado",
	},
},
halloween_frightening= {
	name= "Spaventa qualcuno",
	episode= {
		[1]= "«Spaventare la gente? Fai pure. Le fa bene aver paura di qualcosa che poi si toglie la maschera. Solo la sentinella lasciala stare, quella spara». Una maschera buona per un'uscita si cuce coi pezzi che lasciano i mostri.",
		[2]= "Spunti da dietro la legnaia. La cuoca urla a lungo e con gusto, come non faceva da anni, e poi ti picchia con lo strofinaccio. La maschera non sopravvive.",
		[3]= "Ti affacci alla finestra dei bagni. Otto uomini corrono in cortile, si contano e ridono fino al singhiozzo. La maschera te la prendono per spaventare il nono.",
		[4]= "Un bimbo di cinque anni ti guarda da sotto in su. «Quello vero ha le orecchie diverse». Ha un po' paura, per cortesia, e per la maschera ti dà in cambio una caramella.",
	},
	choice= {
		[1]= "Mettiti una maschera ed esci",
	},
},
post_halloween_frightening= {
	name= "Una maschera fuori stagione",
	episode= {
		[1]= "«La festa è finita. Ma il muso di lupo che hai nello zaino serve ai bambini: fanno una recita. Chissà perché è piena di lupi».",
		[2]= "La maschera la portano via di corsa. Il compenso lo portano al passo, e per strada qualcuno ha chiaramente aperto l'incarto.",
	},
	choice= {
		[1]= "Dai loro la maschera",
	},
},
hw_clock_start= {
	episode= {
		[1]= "In un campo squilla un telefono pubblico. Il filo è tagliato. «Al terzo rintocco saranno le quattordici e sette», dice una voce di donna. «Mi scusi. È così da sette anni. Lei non sarà mica un meccanico?»",
		[2]= [[«Alla gente era stato assegnato del tempo, e non ha fatto in tempo a usarlo. Non è andato da nessuna parte. Si è raggrumato, e cammina. Finché non lo disperdono non posso dire “e otto”. Le serviranno del filo e qualche osso».]],
	},
	choice= {
		[1]= "Di' di sì",
	},
},
hw_clock_booth= {
	name= "La cabina telefonica",
	episode= {
		[1]= "Ricongiungi il filo e per la messa a terra usi le ossa. La voce si fa più vicina, e nel vetro della cabina appare una donna ben pettinata. «Zoja Karlovna, ora esatta. Controlli lo sportellino del resto».",
		[2]= "Anello dopo anello, dalla fessura esce una catena argentata. «Era dell'ultimo cacciatore. Anche lui diceva di avere tutto il tempo».",
	},
	choice= {
		[1]= "Controlla",
	},
},
hw_clock_yard= {
	name= "Tre con l'orologio",
	episode= {
		[1]= "Alla cancellata ci sono tre morti che scuotono il polso. A ognuno mancarono pochi secondi: per finire una frase, per arrivare a una porta, per abbassarsi.",
		[2]= "I secondi si rovesciano fuori come spiccioli. Uno finisce la frase: «…e prendi il pane». La traccia degli altri porta al villaggio.",
	},
	choice= {
		[1]= "Fermali",
	},
},
hw_clock_minute= {
	name= "I minuti",
	episode= {
		[1]= "Per la strada rotolano quattro grumi grossi come cani. Sono minuti: «altri cinque minuti», «arrivo subito», «aspetta un minuto». Ticchettano e mordono.",
		[2]= "In tutto il villaggio fischiano bollitori che non ci sono. Poi qualcuno li toglie dal fuoco.",
	},
	choice= {
		[1]= "Disperdi i minuti",
	},
},
hw_clock_hour= {
	name= "Le ore",
	episode= {
		[1]= "La sala d'aspetto è piena delle ore che la gente contava di passarci. Hanno occupato tutte le panche e non si stringono per farti posto.",
		[2]= "Dall'orologio della stazione cade una lancetta, e si scopre che è una mano. In biglietteria squilla il telefono. «La prenda, le tornerà utile», dice Zoja Karlovna. «Io cerco i prossimi. Mi dia un giorno».",
	},
	choice= {
		[1]= "Sgombra la sala",
	},
},
hw_clock_day= {
	name= "I giorni",
	episode= {
		[1]= "Nel piazzale della fabbrica si agitano i giorni di riposo. Li avevano messi da parte per anni, per dopo. Sotto uno di loro giace l'ultimo cacciatore.",
		[2]= "C'è odore di fiume, di orto, del matrimonio di qualcuno in un'altra città. Al cacciatore l'armatura non serve più. Ha l'aria riposata.",
	},
	choice= {
		[1]= "Prenditi i giorni di riposo",
	},
},
hw_clock_year= {
	name= "Gli anni",
	episode= {
		[1]= "Squadra numero tre, trentadue bambini, una sessantina d'anni a testa. Gli anni sono schierati sul piazzale, più alti dei pini. Sono nuovissimi.",
		[2]= "Per il tempo di un respiro la radura è piena di adulti: calvi, con gli occhiali, con le carrozzine. Si guardano e si riconoscono. Sulla sabbia resta una pietra scura. Nell'ufficio della direzione squilla il telefono, ma all'altro capo nessuno parla.",
	},
	choice= {
		[1]= "Entra nel piazzale",
	},
},
hw_clock_rest= {
	name= "Tutto il resto",
	episode= {
		[1]= "Tutto il resto gira intorno alla torre dell'orologio campione. «Lì dentro c'è anche il mio tempo», dice Zoja Karlovna da una cornetta su un palo. «Diciannove anni, coi nipoti. Non guardi, colpisca e basta».",
		[2]= "Il pendolo si muove. Il fucile elettrico che lo teneva fermo è ancora caldo, e sta bene in mano. «Al terzo rintocco saranno le quattordici e otto», dice la cornetta. Poi si sentono tre rintocchi.",
	},
	choice= {
		[1]= "Avvia l'orologio",
	},
},
hw_post_start= {
	episode= {
		[1]= "Sul ciglio siede un postino. Attraverso di lui si legge la pietra miliare. «Ancora cinque lettere, e le gambe sono là sotto la betulla. Me le consegneresti? Gli indirizzi sono sbiaditi, ma d'autunno affiorano».",
		[2]= "Il postino ti dà le lettere ma tiene stretta la borsa. La borsa ringhia piano. «Lei viene dopo. Deve prima abituarsi a una persona».",
	},
	choice= {
		[1]= "Prendi le lettere",
	},
},
hw_post_pension= {
	name= "Il primo indirizzo",
	episode= {
		[1]= "Una vecchia aspetta al cancelletto, e l'erba le cresce attraverso le galosce. La lettera è di suo figlio. Ha quattro righe, e tre dicono che nemmeno stavolta può venire.",
		[2]= "«Allora era vivo», dice la vecchia. «E ha scritto da sobrio». La lettera la porta in casa, e finalmente il cancelletto si chiude.",
		[3]= "Leggi per due ore: del lavoro, della casa e di una nipotina. La vecchia ascolta guardando le quattro righe del foglio. «Bella lettera», dice. «E tu scrivi ai tuoi, mi raccomando».",
	},
	choice= {
		[1]= "Leggila così com'è",
		[2]= "Allungala",
	},
},
hw_post_library= {
	name= "Il secondo indirizzo",
	episode= {
		[1]= "Una cartolina della biblioteca: restituire subito il libro. Il destinatario siede sul davanzale di una casa crollata. Il libro ce l'ha sulle ginocchia, e non ha niente con cui voltare le pagine. Gliene mancano undici.",
		[2]= "Guardi l'ultima pagina e dici al destinatario che è stato il giardiniere. «Lo immaginavo», dice con odio, e sparisce.",
		[3]= "Il destinatario legge piano e annuisce quando devi voltare pagina. All'ultima il davanzale è vuoto. Tu il libro lo finisci lo stesso.",
	},
	choice= {
		[1]= "Digli come va a finire",
		[2]= "Volta le pagine per lui",
	},
},
hw_post_soldier= {
	name= "Il terzo indirizzo",
	episode= {
		[1]= "Una sentinella sorveglia un magazzino di cui resta solo la porta. La lettera è della sua ragazza: sposa un altro e gli chiede di non fare sciocchezze. «In servizio non si legge», dice. «Che c'è scritto?»",
		[2]= "«Vitja, eh?» La sentinella ci pensa. «Be', almeno non era sola». Ti passa le consegne e la lanterna. Dentro la lanterna qualcosa si rigira per mettersi comodo.",
		[3]= "«Mi aspetta, dici? Allora resto ancora un po'». La sentinella ti guarda meglio. «Non sai mentire, amico. Va bene. Prendi la lanterna, viaggio lì dentro».",
	},
	choice= {
		[1]= "Digli la verità",
		[2]= "Di' che lo aspetta",
	},
},
hw_post_frost= {
	name= "Il quarto indirizzo",
	episode= {
		[1]= "Questa è un reso: «A Nonno Gelo», destinatario sconosciuto. Il mittente siede sul portico di una casa bruciata, una luce piccolissima. Chiedeva un cavallo. Andava bene anche finto.",
		[2]= "Cancelli «sconosciuto», scrivi «accettato» e dici che il cavallo arriverà per l'inverno. La luce chiede quante volte bisogna ancora dormire. Dici una.",
		[3]= "Il cavallo somiglia piuttosto a un cane. Lo metti sul gradino e ti volti per riporre il coltello. Senti qualcosa di piccolo che si allontana al trotto.",
	},
	choice= {
		[1]= "Accetta l'ordine",
		[2]= "Intaglia un cavallo",
	},
},
hw_post_own= {
	name= "Il quinto indirizzo",
	episode= {
		[1]= "L'ultimo indirizzo è l'ufficio postale stesso. Il postino è già lì, sui gradini. La lettera è per lui. «Trent'anni a portarle, e mai una per me. Pensavo fosse un errore, così non l'ho aperta».",
		[2]= "La lettera è di tutta la sua zona, quaranta firme. Gli augurano una buona pensione e lo pregano di non uscire più con questo tempo. Il postino legge fino all'ultimo cognome. Sui gradini resta il berretto, e da sotto il portico la borsa ti guarda.",
	},
	choice= {
		[1]= "Fagli firmare la ricevuta",
	},
},
}
