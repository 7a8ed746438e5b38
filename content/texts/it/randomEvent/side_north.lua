return {
pakla_start= {
	episode= {
		[1]= "Un vecchio calafata una barchetta. D'acqua non se ne vede. «Mi manca la stoppa per una fessura. Vai a casa mia e strappane un po' dal muro. Io intanto trascino la barca sulla collina».",
		[2]= "«No», dice il vecchio. «È qui vicino». La barca non ha scalmi.",
	},
	choice= {
		[1]= "Chiedi se va lontano",
	},
},
pakla_house= {
	name= "La casa di Efim",
	episode= {
		[1]= "Tre pareti sono già spennate, e attraverso si vede il bosco. Legna per l'inverno non ce n'è. Sulla panca ci sono una camicia pulita e due monete.",
		[2]= "La stoppa viene via a ciocche lunghe. Chi ce l'ha ficcata voleva che durasse cent'anni.",
		[3]= "A sera la casa ha smesso di fischiare. Accendi la stufa per provare, e la lasci accesa.",
	},
	choice= {
		[1]= "Strappa la stoppa dalla quarta parete",
		[2]= "Tappa ogni fessura col muschio",
	},
},
pakla_boat= {
	name= "La collina coi pini",
	episode= {
		[1]= "La barca sta accanto a una fossa fresca, vicino a un tumulo infossato. «Le bare non le so fare», dice Efim. «Ho costruito barche tutta la vita. Be', hai portato la stoppa?»",
		[2]= "Efim chiude la fessura, si sdraia e prova se ci sta. «Non farà acqua». L'ascia la dà a te. Si guarda intorno per vedere a chi dare il pesce, e ti dà anche quello.",
		[3]= "Efim impreca a lungo, come si fa in mare. «Quindi la casa l'hai scaldata. E adesso che faccio, spreco il caldo?» Capovolge la barca perché stia asciutta e dice al tumulo: «In primavera, Manja».",
	},
	choice= {
		[1]= "Dagli la stoppa",
		[2]= "Indica il fumo sopra casa sua",
	},
},
toys_start= {
	episode= {
		[1]= "Alla porta è appuntato un foglio, con le lettere tonde delle recite: «All'asilo Lampone artico serve un adulto per un giorno. Pranzo compreso». La puntina non è ancora arrugginita.",
	},
	choice= {
		[1]= "Segnati l'indirizzo",
	},
},
toys_garden= {
	name= "L'asilo Lampone artico",
	episode= {
		[1]= "«Sul treno i giocattoli non li lasciavano portare. Ho detto: lasciateli, bambini, li tengo io». Diciannove armadietti, e in ognuno siede qualcuno. Quello con la ciliegia è vuoto.",
		[2]= "«La lepre di Ljonja Guščin. L'ho mangiata. Cioè, l'ho barattata con un cacciatore per dei cereali, il secondo inverno». Nonna Pavlovna ti mette davanti la kasha. «Ljonja adesso ha dodici anni. Quando viene, cosa gli dico?»",
	},
	choice= {
		[1]= "Chiedi di quello vuoto",
	},
},
toys_hut= {
	name= "La capanna del cacciatore",
	episode= {
		[1]= "La lepre siede a tavola con un orecchio fasciato. Una bimba di quattro anni la imbocca. «Prendila prima che vada a letto», dice il cacciatore al pavimento. «Dopo è più difficile».",
		[2]= "Più che una lepre ti viene fuori un cane. La bimba lo visita, lo trova molto malato e dimette la lepre.",
		[3]= "La bimba non piange. Ti spiega che l'orecchio della lepre va fasciato mattina e sera.",
		[4]= "La bimba non sa scrivere, così traccia col carbone il contorno della mano. Poi, dopo averci pensato, quello della zampa della lepre.",
	},
	choice= {
		[1]= "Cucile un altro pupazzo",
		[2]= "Prendi la lepre",
		[3]= "Fatti firmare una ricevuta",
	},
},
toys_return= {
	name= "L'asilo Lampone artico",
	episode= {
		[1]= "Nonna Pavlovna sta pulendo l'armadietto con la ciliegia. È già pulito.",
		[2]= "Nonna Pavlovna spunta la voce in elenco e nota la fasciatura. «Chi l'ha curata? C'è una bambina, lì?» Quando te ne vai sta cercando gli stivali di feltro.",
		[3]= "Nonna Pavlovna guarda a lungo la manina. «Quattro anni. È il gruppo dei piccoli». In elenco scrive «in prestito», e su un ventesimo armadietto dipinge un funghetto.",
	},
	choice= {
		[1]= "Rimetti la lepre al suo posto",
		[2]= "Dalle la ricevuta",
	},
},
signal_start= {
	episode= {
		[1]= "Sopra il bosco lampeggia una luce. Il Morse lo ricordi: «Come stai. Come stai». Una pausa, giusta per una risposta, e si ricomincia.",
	},
	choice= {
		[1]= "Rileva la direzione",
	},
},
signal_tower= {
	name= "La torre antincendio",
	episode= {
		[1]= "«Lavoravamo per la stessa forestale e non ci siamo mai visti. Prima la quarantena, poi l'abitudine. Io lampeggio, lui lampeggia». Ul'jana non stacca gli occhi da una collina lontana. «Tace da nove giorni».",
		[2]= "«E se lui lampeggia e io non ci sono?»",
	},
	choice= {
		[1]= "Chiedi perché non ci va lei",
	},
},
signal_other= {
	name= "L'altra torre",
	episode= {
		[1]= "L'uomo giace sotto il telone da molto, dal primo inverno. Per terra uno specchio da lavabo e un cordino consumato. L'ultima riga del registro: «Puntato sulla sua torre. Con un po' di fortuna non se ne accorge».",
		[2]= "Appendi lo specchio col fil di ferro, perché duri. Poco dopo dall'altra parte chiedono: «Come stai». Lo specchio chiede lo stesso.",
		[3]= "Lo specchio è pesante, in una cornice di legno. Sul retro, a matita, «Ul'jana», e sotto, per esercizio, lo stesso in punti e linee.",
	},
	choice= {
		[1]= "Appendi lo specchio e puntalo",
		[2]= "Prendi lo specchio e il registro",
	},
},
signal_return= {
	name= "La torre di Ul'jana",
	episode= {
		[1]= "Ul'jana ti è venuta incontro per due rampe. Si direbbe che più giù non scenda da molto.",
		[2]= "«Malato», annuisce Ul'jana. «Fa gli stessi errori che faccio io, sai. Da sei anni». Ti prepara del miele. «Con cosa l'hai appeso? Fil di ferro? Va bene».",
		[3]= "Ul'jana legge il registro, poi guarda nello specchio. «Ecco che faccia hai». Ti dà la lampada e chiede da che parte è Olonec.",
	},
	choice= {
		[1]= "Di' che è stato malato",
		[2]= "Dalle lo specchio",
	},
},
pelenki_start= {
	episode= {
		[1]= "«Nastja è lì lì per partorire, e la cosa più morbida che abbiamo è una rete. La casa della cultura in città ha un ripostiglio pieno di striscioni. Puro cotone. Solo che c'è Pal Palyč».",
	},
	choice= {
		[1]= "Vai a prendere gli striscioni",
	},
},
pelenki_club= {
	name= "La casa della cultura",
	episode= {
		[1]= "Il custode porta la cravatta. «La propaganda visiva si rilascia per manifestazioni. Che manifestazione avete?» In sette anni non ne ha ceduto un metro, nemmeno per i suoi piedi.",
		[2]= "Il custode si siede piano. Poi si arrampica fino in cima e prende gli striscioni del Primo maggio, già lavati. «Questi sono più morbidi. E mi servirà una firma, dopo. Va bene anche un piedino».",
		[3]= "Porti fuori un rotolo dalla finestra. Dentro trovi un pezzo di sapone per neonati e una bolla di consegna, già compilata.",
	},
	choice= {
		[1]= "Di': accoglienza di un nuovo cittadino",
		[2]= "Aspetta che si addormenti",
	},
},
aino= {
	episode= {
		[1]= "«Non tornare senza stoffa. Nastja non aspetta, e quello dentro nemmeno».",
		[2]= "Sei in ritardo. Aino strappa il cotone rosso e ti mette in braccio qualcosa di caldo. «Tieni qui». Il padre siede dietro la rimessa e non viene. Ha paura di contare le dita.",
		[3]= "Angolo, lato sinistro, rimbocca, lato destro. Le mani fanno da sole. «Quanti anni ha la tua?» chiede Aino. Dici cinque, poi ti correggi.",
		[4]= "Il padre conta le dita, si perde, riconta. Fa venti. Conta le sue, per sicurezza, e solo allora prende in braccio la bambina.",
		[5]= "Sul filo asciuga un pezzo che dice EVVIVA. «Lo penso anch'io», dice Aino.",
	},
	choice= {
		[1]= "Fasciala tu",
		[2]= "Portagliela così com'è",
	},
},
schoolbook_start= {
	episode= {
		[1]= "«Ho undici alunni e nessun libro. I problemi li invento io, e finiscono tutti a parlare di pane. Mi porti quelli veri. Secondo piano, l'armadio accanto alla finestra».",
	},
	choice= {
		[1]= "Vai alla scuola",
	},
},
schoolbook_class= {
	name= "La scuola",
	episode= {
		[1]= "In classe qualcuno ha svernato. Armadio, banchi e tutta la letteratura sono finiti nel fuoco. Resta un banco, in ultima fila, e ci siede un uomo adulto in giacca imbottita, con le ginocchia che non ci stanno. Il libro è sotto la sua mano.",
		[2]= "Ci sono tutti i problemi, risolti in ordine, a margine. Verso la fine la grafia si fa più grande. In copertina: «Vera L'vovna, l'812 continua a non tornare. Sinicyn, 6ª B, 1971».",
		[3]= "L'unica terra morbida è la buca del salto in lungo. L'uomo aveva una sigaretta dietro l'orecchio; in classe non l'ha mai accesa.",
		[4]= "Cade un segnalibro, una sigaretta. In classe l'uomo non l'ha mai accesa.",
	},
	choice= {
		[1]= "Sfila il libro",
		[2]= "Seppellisci l'uomo nel cortile",
		[3]= "Lascialo al suo banco",
	},
},
vera= {
	episode= {
		[1]= "«Secondo piano. Non si corre in corridoio, cedono le travi».",
		[2]= "«Sinicyn. L'ho bocciato io». Vera L'vovna risolve l'812, poi di nuovo. Si toglie gli occhiali. «Nella soluzione c'è un refuso. Dov'è? Devo dirglielo».",
		[3]= "Vera L'vovna annuisce e prende una matita rossa. Corregge tutta la notte, problema per problema, millecento. Gli dà nove: un voto in meno per la grafia.",
		[4]= "«Sinicyn non ha saputo aspettare, si capisce». Vera L'vovna scrive un biglietto e lo piega in quattro. «Se lo incontra. Ai genitori non serve farlo vedere».",
		[5]= "«Siamo arrivati alle vasche. I bambini chiedono perché qualcuno lasciava uscire l'acqua».",
	},
	choice= {
		[1]= "Dille com'è andata",
		[2]= "Di' che è andato a sud",
	},
},
soap_start= {
	episode= {
		[1]= "«Mi farebbe comodo del sapone. Tre pezzi, pago doppio. Qui non me lo danno, ordini del medico». Gleb mostra le mani, rosa come bollite. «Vedi com'è penetrato. Il viola».",
	},
	choice= {
		[1]= "Promettigli il sapone",
	},
},
gleb= {
	episode= {
		[1]= "Il catino è già pieno. «Hai portato il sapone?»",
		[2]= "«Inchiostro da timbri. Stavo con la commissione, alla stazione. Mi passavano un elenco, io timbravo. Non li ho nemmeno mai visti, lo sportello era basso». Gleb si strofina il pollice. «Solo indirizzi».",
		[3]= "Gli lavi le mani come le laveresti a un bambino, dito per dito, e lo porti alla luce. «Ecco. Pulite». Gleb non guarda le mani, guarda te. «Tu lo sai», dice. «Sei uno di quelli».",
		[4]= "La tua via Gleb non la conosce, aveva questa provincia. Ma i suoi indirizzi li sa tutti a memoria: casa, appartamento, numero del treno. Al mattino la parete del locale caldaia è coperta. Del sapone non parla.",
		[5]= "La pelle è guarita. «Sotto l'unghia resta un po' d'inchiostro. Ma con quello ci posso vivere».",
		[6]= "Davanti alla parete due forestieri seguono le righe con un dito. Gleb tiene loro la lampada. È nero di matita fino ai gomiti.",
	},
	choice= {
		[1]= "Mostragli il sapone",
		[2]= "Lavagli le mani e di' che l'inchiostro è venuto via",
		[3]= "Di' la tua via e dagli una matita",
	},
},
cats_start= {
	episode= {
		[1]= "«Nell'inverno della fame fu deciso: tutti i gatti nel pentolone comune. Io li raccoglievo e io cucinavo. Ora i ratti finiscono il grano da semina». Matvej disegna la strada senza nemmeno pensarci. «Dicono che qui ce ne siano. Due giorni a piedi».",
	},
	choice= {
		[1]= "Prendi il cesto",
	},
},
cats_lair= {
	name= "La tana dei gatti",
	episode= {
		[1]= "Una casa forestale, con uno sportellino segato nella porta. Sul tetto siedono una quarantina di gatti, e nessuno guarda te. Sotto il portico scavano dei cani.",
		[2]= "I vecchi scendono per primi. Portano collari di fettuccia da sacchi con cartellini da magazzino: «Musja, dei Kozlov», «Barsik, int. 9». Quella grafia l'hai vista di recente.",
		[3]= "Quando ti volti, nel cesto ci sono cinque gatti. La sesta, Musja, siede sul coperchio.",
	},
	choice= {
		[1]= "Caccia i cani",
		[2]= "Aspetta su un albero",
		[3]= "Posa il cesto e guarda altrove",
	},
},
matvey= {
	episode= {
		[1]= "«Non scuotere il cesto. E non chiamare i gatti, non gli piace».",
		[2]= "Musja va incontro a Matvej sui sacchi come se si fossero lasciati ieri. «E va bene, i gatti li ho portati via io. Di notte, con la slitta. Non ce l'ho fatta».",
		[3]= "Matvej fa un cenno verso l'angolo, dove qualcosa fruscia. «Sono sei anni che la gente non si guarda negli occhi per quei gatti. Se scoprono cos'hanno mangiato, mi ammazzano. Taglia i cartellini, va'».",
		[4]= "I gatti sono dichiarati selvatici. La vecchia Kozlova viene a vedere e dice che una gatta è proprio uguale alla sua. Ora viene ogni giorno.",
		[5]= "A sera lo sanno tutti. Matvej le prende, ma per poco e senza attenzione: hanno tutti fretta di chiedere del proprio gatto.",
		[6]= "«Il grano è salvo. Ieri la Kozlova le fa: perdonami, Musja. Sono uscito».",
		[7]= "Matvej ha un occhio nero e l'aria riposata. «Gli altri li prendiamo sabato. Tre carri».",
	},
	choice= {
		[1]= "Chiedi cosa c'era allora nel pentolone",
		[2]= "Taglia i cartellini",
		[3]= "Porta Musja dai Kozlov",
	},
},
watches_start= {
	episode= {
		[1]= "«Ho finito le molle. E nella mia vecchia bottega sono appesi duecento orologi che, credo, non verrà a ritirare nessuno. Prenda dal pannello tutti quelli che riesce a portare».",
	},
	choice= {
		[1]= "Vai alla bottega",
	},
},
watches_shop= {
	name= "Riparazione orologi",
	episode= {
		[1]= "Gli orologi li senti dalla strada. Vanno tutti e duecento. Una ragazzina di undici anni carica la fila in basso, con una lima affilata nell'altra mano.",
		[2]= "«Papà ha lasciato qui il suo, e gli hanno detto giovedì. Non so qual è. Sui cartellini ci sono i cognomi, e io il mio l'ho dimenticato, ero piccola. Così li carico tutti».",
		[3]= "La ragazzina ci pensa su fino alla fine della fila. Poi stacca dal muro l'intero pannello. «Che giorno è?» Le dici che è giovedì.",
	},
	choice= {
		[1]= "Siediti per terra e aspetta",
		[2]= "Dille che l'orologiaio è vivo",
		[3]= "Aiutala con la fila in alto e invitala a venire",
	},
},
naum= {
	episode= {
		[1]= "«L'insegna è caduta, ma riconoscerà la bottega dal silenzio».",
		[2]= "Naum la guarda con la lente, poi senza. «Ma certo. Un uomo alto, con te sulle spalle. Afferravi sempre il pendolo». Prende un orologio dal pannello. «Larionov. Un rublo e quaranta, pagato».",
		[3]= "«Stavo seduto con le spalle al negozio», dice Naum. «In vita mia non ho mai visto un cliente. Larionov era scapolo e pagava in anticipo. È un buon cognome, e non lo usa nessuno».",
		[4]= "In cortile la ragazzina dice alla capra: «Larionova». Poi ancora, più piano. Quella notte centonovantanove orologi si scaricano uno dopo l'altro, e lei dorme.",
		[5]= "«Papà era basso», dice la ragazzina da dietro la porta. «Qui si sente tutto». Ed entra con l'orologio al polso. «E lei come fa di cognome?» A Naum cade la lente.",
		[6]= "«La ragazzina ha mani migliori delle mie. Ma non mi lascia smontare nemmeno un orologio per i pezzi. Dice che magari passano a prenderlo».",
	},
	choice= {
		[1]= "Aspetta che lei esca",
		[2]= "Non dire niente",
		[3]= "Di' che deve saperlo",
	},
},
monster_start= {
	episode= {
		[1]= "Lontano qualcosa mugghia, e dagli ontani cadono rametti. Una donna con un fagotto non si volta nemmeno. «È quello del lago. S'è preso mio marito. Gli porto le focacce ripiene perché lasci stare gli altri, e sono tre giorni che non le tocca. Potresti dare un'occhiata».",
	},
	choice= {
		[1]= "Vai verso il rumore",
	},
},
monster_lake= {
	name= "Il lago",
	episode= {
		[1]= "Dalla nebbia si alza un collo di sei metri, coperto d'alghe. Sul collo c'è scritto NON SOSTARE SOTTO IL BRACCIO. È una draga. In cabina qualcuno geme.",
		[2]= "«È la schiena. Me n'ero andato solo per una notte, avevamo litigato. Ho suonato la sirena, passava una banda, e ha fatto dietrofront. E adesso come torno a casa? Ormai sono la difesa».",
		[3]= "Adesso la draga mugghia da sola con qualsiasi vento. Fedot ascolta geloso. «Senza sentimento», dice. «Vai avanti tu. Prepara mia moglie in qualche modo».",
		[4]= "Fedot si raddrizza e per la gioia dà due colpi lunghi di sirena. «Non dirglielo. Di' che sono orrendo. E che di focacce al cavolo non ne voglio più».",
	},
	choice= {
		[1]= "Nuota fin lì e sali a bordo",
		[2]= "Collega la sirena a una banderuola",
		[3]= "Massaggialo",
	},
},
monster_landing= {
	name= "Il pontile",
	episode= {
		[1]= "Luker'ja è seduta sul pontile. Accanto ha le focacce e un paio di calzini di lana, numero quarantatré. «Allora? È vivo, là fuori?»",
		[2]= "«Il mostro lascia andare mio marito. Allora ha stufato anche lui». Luker'ja ti dà le focacce, si sistema il fazzoletto e sceglie un ceppo dalla catasta. Poi lo cambia con uno più leggero.",
		[3]= "«Vent'anni le ha mangiate senza dire niente». Luker'ja le focacce al cavolo le dà a te. «Sai che non siamo mai andati così d'accordo? Lui mugghia, e io so dov'è».",
	},
	choice= {
		[1]= "Di' che il mostro lascia andare suo marito",
		[2]= "Di' che è orrendo e non vuole cavolo",
	},
},
wolves_start= {
	episode= {
		[1]= "«Ho i lupi. Ululano ogni notte, e così intonati. Si prendono una pecora al mese, la più vecchia». La pastora rigira la frusta. «E quando escono richiudono il cancelletto. È questo che non mi piace».",
	},
	choice= {
		[1]= "Segui la traccia",
	},
},
wolves_home= {
	name= "La casa nel bosco",
	episode= {
		[1]= "La traccia del lupo è regolare, e usa il bastone. Porta a una casa con le colonne: CASA DI RIPOSO PER ARTISTI. Sulla veranda cinque vecchi si scaldano la voce.",
		[2]= "«Mendicare non sappiamo, e questa almeno è una scrittura. I lupi veri tra l'altro ci credono: da sei anni stanno alla larga». Arkadij Il'ič si tocca la gola. «Ma è morto il nostro basso. E da ieri ci mettono alla prova». Nei cespugli ci sono degli occhi.",
		[3]= "Dalla veranda arriva un applauso discreto. «Un po' grossolano», dice Arkadij Il'ič, «ma convincente».",
		[4]= "Ululi fino all'alba. All'inizio ti vergogni, poi scopri di avere di che ululare. Gli occhi si spengono. «Lei dove ha studiato?» chiede il soprano.",
	},
	choice= {
		[1]= "Tossisci",
		[2]= "Affronta quelli veri",
		[3]= "Fai la parte del basso",
	},
},
wolves_fold= {
	name= "Il pascolo",
	episode= {
		[1]= "«I vicini quest'estate hanno perso venti capi», dice Agaf'ja. «E io ne ho persi sei. Be', chi è?»",
		[2]= [[Agaf'ja conta sulle dita: viene a costare meno dei cani. «Possono venire di giorno, perché rompersi le gambe? E “Il sorbo” lo sanno cantare?»]],
		[3]= "«E lupi siano». La sera Agaf'ja appende al cancelletto un bidone di latte e, dopo averci pensato, una sciarpa. Uno di loro tossisce sempre.",
	},
	choice= {
		[1]= "Dille com'è",
		[2]= "Di' che sono lupi e vanno lasciati stare",
	},
},
}
