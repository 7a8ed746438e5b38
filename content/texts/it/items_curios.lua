return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "Smonta",
	melt= "Fondi",
	burn= "Brucia",
	play= "Suona",
	patience= "Fai un solitario",
	listen= "Ascolta",
	tune= "Sintonizza",
	teaParty= "Metti su il tè",
	bathe= "Fai il bagno",
	search= "Fruga",
	bury= "Seppellisci",
	cover= "Copri di terra",
	loadFilm= "Carica la pellicola",
	develop= "Sviluppa",
	fix= "Fissa",
	rinse= "Sciacqua",
	light= "Accendi",
	smoke= "Fuma",
	watch= "Guarda",
	pull= "Tira lo spago",
	ride= "Parti",
	tear= "Strappa",
	exchange= "Scambia",
	release= "Fai uscire",
	befriend= "Porta con te",
	wrap= "Incarta un regalo",
	stitch= "Cuci una maschera",
	summon= "Evoca",
	unroll= "Rompi il sigillo",
	dye= "Colora",
	extract= "Macina",
	distil= "Distilla",
	brewPoison= "Prepara il diserbante",
	dilute= "Riempi le taniche",
	sendWood= "Manda a far legna",
	sendHerbs= "Fai cercare erbe",
	sendTrash= "Fai cercare rottami",
	sendParts= "Fai cercare ricambi",
	sendPowder= "Fai cercare polvere nera",
	sendSamples= "Fai cercare campioni",
	takeHaul= "Prendi il bottino",
	charge= "Cambia le batterie",
	rideConfirm= "L'insediamento più vicino è <base>. Partire?",
	mayBeNeeded= "Potrebbe ancora servire. Smontare lo stesso?",
	away= "Le orme si allontanano dal campo. Tornerà tra due giorni, proprio qui.",
	back= "È tornato, lurido e contento. Il bottino è lì in un mucchio.",
	reputation= "Più ti conoscono, più roba esce da sotto il banco.",
	berserk= "Niente motore, niente freni, niente spiegazioni.",
	coldStill= "Il distillatore è freddo. Serve un generatore.",
	herbBoxEmpty= "Resta solo l'odore, e anche quello fa bene al raffreddore.",
},
diary_sasha_text_parts= {
	"Ci hanno dato dei quaderni per i conti delle razioni. Questo sarà mio.",
	"A Stepnoj siamo sessantatré, con un pozzo solo.",
	"Boris dice che con la disciplina si arriva a primavera.",
	"L'anno scorso disse lo stesso, e aveva ragione.",
	"Di notte nella steppa si vede una luce, bassa, a est.",
	"Le sentinelle hanno l'ordine di non vederla.",
	"Io la vedo.",
	"Cinquantotto. Non è morto nessuno: quei cinque semplicemente non ci sono, e le loro brande sono rifatte.",
	"In magazzino c'è più farina di prima. I conti li tengo io, lo saprò bene.",
	"Al cancello est ci sono tracce di camion. Noi non abbiamo camion.",
	"Chiedo a Boris. Mi guarda a lungo e mi dice di rifare i conti.",
	"Li rifaccio. Quattro sacchi a testa.",
	"Cinquantaquattro.",
	"Il pane lo mangiano tutti. Anch'io.",
	"Secondo me lo sanno tutti, e ognuno crede di essere il solo.",
	"Oggi mi tolgono i conti e mi danno razione doppia.",
	"Strappo le pagine e le nascondo in posti diversi.",
	"Stanotte la luce è più vicina. Si sente il motore.",
	"La branda non la rifaccio.",
	"Se la trovi rifatta, saprai cosa pensare.",
},

-- Curios and furniture
children_toys= {
	name= "Giocattoli",
	description= "Una gallina di latta, un bambolotto e cinque matrioske su sette. Negli insediamenti ci sono di nuovo bambini.",
},
jewelry= {
	name= "Gioielli",
	description= "Anelli e orecchini annodati in un fazzoletto. Li tenevano per i giorni neri, che sono arrivati troppo in fretta.",
},
copper_coin= {
	name= "Monete di rame",
	description= "Cinque copechi: una corsa in metrò, o cinque grammi di metallo.",
},
dice= {
	name= "Dadi da gioco",
	description= "Mano destra contro sinistra. La sinistra bara.",
},
dice_rare= {
	name= "Dadi d'ambra",
	description= "Ambra del Baltico, con un moscerino dentro il sei. Il sei esce un po' troppo spesso.",
},
cards= {
	name= "Carte da gioco",
	description= "Trentacinque carte e un biglietto del tram al posto del sette di fiori.",
},
cards_rare= {
	name= "Carte laccate",
	description= "Edizione da regalo coi bordi dorati, dipinta come una scatola di Palech. Nessuno ha mai osato giocarci.",
},
watch= {
	name= "Orologio da polso",
	description= "Lo carichi, e va avanti come se niente fosse.",
},
watch_rare= {
	name= "Orologio da ufficiale",
	description= "Antiurto, impermeabile e luminoso. Il contatore ticchetta insieme a lui.",
},
watch_silver= {
	name= "Orologio d'argento",
	description= "Sul coperchio: «Per ottima mira, 1936». Non dice contro chi.",
},
watch_gold= {
	name= "Orologio d'oro",
	description= "Dono di un intero ministero per la pensione. Perde quattro minuti al giorno e nessuno protesta.",
},
music_record= {
	name= "Disco",
	description= "Ballabili delle repubbliche sorelle. Il disco salta al secondo ritornello.",
},
mirror= {
	name= "Specchio",
	description= "L'unica faccia umana nel raggio di duecento chilometri, e da lavare.",
},
scales= {
	name= "Bilancia",
	description= "Segna un chilo a novecento grammi. Il sogno di ogni mercante.",
},
typewriter= {
	name= "Macchina da scrivere",
	description= "Quattro copie alla volta. Il foglio si ferma a «Non sussistono elementi per».",
},
reactor_part= {
	name= "Blocco di reattore",
	description= "Buon acciaio in camicia di piombo. Lavora in fretta e non appoggiarti.",
},
waste_paper= {
	name= "Carta straccia",
	description= "Con venti chili ti davano il buono per un romanzo di moschettieri.",
},
guitar= {
	name= "Chitarra",
	description= "Un fiocco sul manico e la decalcomania di una bionda sulla cassa. Tre accordi bastano per la serata.",
},
bayan= {
	name= "Fisarmonica",
	description= "Ha suonato a quaranta matrimoni. A due l'hanno strappata.",
},
piano= {
	name= "Pianoforte",
	description= "In quattro l'hanno portato al quarto piano perché un bambino potesse odiarlo.",
},
turntable= {
	name= "Giradischi",
	description= "Va anche a batterie, se pieghi il filo giusto. Cantano tutti un po' più basso.",
},
radio= {
	name= "Radio a transistor",
	description= "Girala fino a sentire le voci al massimo: allora l'antenna indica l'insediamento più vicino.",
},
tv= {
	name= "Televisore",
	description= "Su entrambi i canali danno il tuo riflesso. Le pinze per cambiarli sono ancora lì sopra.",
},
vacuum= {
	name= "Aspirapolvere",
	description= "Ha la forma di un razzo, e il rumore pure. Per la polvere di adesso non basta.",
},
washer= {
	name= "Lavatrice",
	description= "Una volta passeggiava da sola per il bagno. Il motore ha ancora buone gambe.",
},
stove= {
	name= "Cucina a gas",
	description= "Alla fine l'avevano spenta.",
},
freezer= {
	name= "Frigorifero",
	description= "Anche senza corrente tiene fuori il caldo e i ratti. Il cibo lì accanto dura di più.",
},
samovar= {
	name= "Samovar",
	description= "Nove medaglie sulla pancia. Con acqua pulita e un ceppo fa di ogni rovina una dacia.",
},
bathtub= {
	name= "Vasca da bagno",
	description= "In ghisa. Acqua calda e sapone tolgono la polvere che fa crepitare il contatore.",
},
furniture= {
	name= "Mobili",
	description= "Tre anni in lista d'attesa, una sera nella stufa.",
},
carpet= {
	name= "Tappeto",
	description= "Una vita appeso al muro. Nessuno ha mai avuto il permesso di sdraiarcisi.",
},
mattress= {
	name= "Materasso",
	description= "A righe, a bozzi, col timbro di un campo dei pionieri. Sempre meglio della terra.",
},
armchair= {
	name= "Poltrona",
	description= "Ha conservato la forma del padrone. Vi abituerete l'uno all'altro.",
},
sofa= {
	name= "Divano",
	description= "Una molla ce l'ha con te. Impara dove abita e dormi come un ministro.",
},
singer= {
	name= "Macchina da cucire",
	description= "Ha fatto due guerre e cuce quattro strati di tela cerata. Meglio di qualsiasi ago.",
},
drill_mill= {
	name= "Trapano a colonna",
	description= "Qualcuno ci ha montato una pedivella. Lento, preciso, e vale una cassetta di attrezzi intera.",
},
metal_lathe= {
	name= "Tornio",
	description= "Con questo puoi fare qualsiasi altra macchina. Basta portarlo a casa.",
},

-- The dead and their traces
skeleton1= {
	name= "Scheletro col cappotto",
	description= "Ha ancora la retina della spesa avvolta al polso.",
},
skeleton2= {
	name= "Scheletro in tuta",
	description= "È rimasto fino a fine turno. Nella pettorina tintinna qualcosa.",
},
skeleton3= {
	name= "Scheletro di soldato",
	description= "Nessuno è venuto a dargli il cambio. Le giberne sono abbottonate.",
},
skeleton4= {
	name= "Scheletro in camice",
	description= "Nella borsa le medicine c'erano fino all'ultimo. Non quelle giuste.",
},
skeleton5= {
	name= "Scheletro di predone",
	description= "Tre orologi su un braccio e un buco nella nuca.",
},
human_skeleton= {
	name= "Scheletro umano",
	description= "Non c'è altro da prendere. Però qualcosa si può fare, se hai una pala.",
},
bloody_traces= {
	name= "Tracce di sangue",
	description= "Qui giaceva qualcuno. Eri tu.",
},

-- Books
magazine= {
	name= "Rivista",
	description= "Come fare un berretto a maglia, come riparare un ferro da stiro, come vivremo nel Duemila.",
},
schoolbook= {
	name= "Libro di scuola",
	description= "A tutti i grandi uomini hanno aggiunto i baffi. Ecco a che serviva.",
},
dusty_book= {
	name= "Libro polveroso",
	description= "Né copertina né titolo, e calcoli a margine su ogni pagina. Se li capisci, ottieni un punto ricetta.",
},
book_fireworks= {
	name= "Pirotecnica divertente",
	description= "Per circoli scolastici, sotto la guida di un adulto. Dovrai bastare tu.",
},
book_survival= {
	name= "Il giovane escursionista",
	description= "Dà per scontato che domenica sarai a casa. Tutto il resto è vero.",
},
book_cookery= {
	name= "Il libro del mangiar sano",
	description= "Le tavole a colori è meglio saltarle, a stomaco vuoto.",
},
book_sewing= {
	name= "Taglio e cucito",
	description= "I cartamodelli sono stampati uno sull'altro, come la pianta di uno scalo ferroviario.",
},
book_steelArms= {
	name= "Scherma di baionetta",
	description= "Due omini si dimostrano le mosse a vicenda per novanta pagine senza cambiare faccia.",
},
book_thrownArms= {
	name= "Lancio e tiro con l'arco",
	description= "Manuale per allenatori. Che il bersaglio possa correrti incontro non lo dice.",
},
book_fireArms= {
	name= "Manuale delle armi leggere",
	description= "Il montaggio avviene in ordine inverso. Non devono avanzare pezzi.",
},
book_explosive= {
	name= "Lavori di demolizione",
	description= "Gli angoli sono bruciacchiati. L'ultimo capitolo non l'ha letto nessuno.",
},
book_blacksmith= {
	name= "Il fabbro di campagna",
	description= "Tutti i colori del ferro rovente, dal ciliegia al paglierino, in foto in bianco e nero.",
},
book_mechanics= {
	name= "L'automobile: riparazioni",
	description= "Le pagine più utili si riconoscono dalle ditate.",
},
book_chemistry= {
	name= "Prontuario del laboratorio",
	description= "L'acido nell'acqua, mai l'acqua nell'acido. Il buco in copertina spiega perché.",
},

-- Papers and the things of stories
premium_letter= {
	name= "Lettera di uno sconosciuto",
	description= "Piegata a triangolo, come al fronte. Indirizzo: «A chi è ancora in cammino».",
	text= "Dormivi, o stavi morendo; in tutti e due i casi non mi andava di svegliarti.\n\nTi lascio un fagotto e il corvo. È più furbo di noi due messi insieme: liberalo.\n\nSiamo andati a sud e poi a est, e a ogni posto di blocco abbiamo sepolto quel che avanzava. Cerca vicino alle sbarre. Prendi tutto, dopo di te non viene nessuno.\n\nFai bollire l'acqua.",
},
listOfPatiences= {
	name= "Elenco dei pazienti",
	description= "Copia carbone di un'accettazione. Quasi tutte le righe sono cancellate col righello.",
	text= "Reparto di isolamento. Ricoverati: 214.\n\nAntonov P. Cancellato.\nBelych N. Cancellata.\nVeresova A., 6 anni. Cancellata.\n\nE così per cinque fogli. Verso la fine restano tre righe, cerchiate a matita rossa:\n\n«Al nono giorno niente febbre. Non dimettere. Consegnare alla commissione con tutti i documenti».",
},
doctor_diary= {
	name= "Registratore della dottoressa",
	description= "Il nastro si è fermato a un dito dalla fine. Le batterie bastano appena.",
	text= "«…sta registrando? Giorno dodici. Non è malattia da radiazioni, qualunque cosa ci dicano di scrivere. La malattia da radiazioni non passa dal malato all'infermiera.\n\nGiorno quindici. È arrivata la commissione, in tute che avevamo visto solo sui manifesti. Sapevano in quali corsie andare. Non hanno fatto una sola domanda.\n\nGiorno sedici. Trentanove e quattro. Se qualcuno mi sente: i moduli li avevano già stampati prima».",
},
shashkovs_letter= {
	name= "Lettera degli Šaškov",
	description= "Mai spedita. L'hanno lasciata sotto la zuccheriera, dove in famiglia si guardava sempre per prima cosa.",
	text= "Abbiamo aspettato finché si poteva. Stanotte caricano sul treno tutta la nostra via, una valigia a testa. Dove, non lo dicono, ma ci hanno fatto prendere gli stivali di feltro.\n\nI tuoi sono nel nostro stesso vagone, vivi e in salute. Resteremo uniti e lasceremo notizie a ogni fermata.\n\nChiudiamo casa e rimettiamo la chiave al solito posto. In cantina c'è la marmellata; finisci prima il barattolo aperto.\n\nGli Šaškov",
},
diary_sasha1= {
	name= "Diario di Saša: inizio",
	description= "Fogli a quadretti, strappati lungo le graffette. La grafia è ordinata.",
},
diary_sasha2= {
	name= "Diario di Saša: metà",
	description= "Qui finisce l'inchiostro e comincia la matita.",
},
diary_sasha= {
	name= "Diario di Saša",
	description= "Un quaderno rilegato in tela cerata, con metà delle pagine. Le ultime righe sono state scritte tenendolo sulle ginocchia.",
},
achievement_ledokol= {
	name= "Distintivo del rompighiaccio",
	description= "Ottone e smalto blu. Sul retro qualcosa è inciso con un ago.",
	text= "Davanti: «Per la campagna tra i ghiacci».\n\nDietro: «Qui abbiamo svernato in quarantuno. Chi lo porta si consideri il quarantaduesimo».",
},
video1_pre= {
	name= "Pellicola da sviluppare",
	description= "Una scatoletta sigillata col nastro: «Aprire solo al buio». Servono tank, sviluppo e fissaggio.",
},
photo_melt1= {
	name= "Sviluppo",
	description= "Due bustine, una grande e una piccola. Va per primo.",
},
photo_melt2= {
	name= "Fissaggio",
	description= "Odora di aceto e del bagno in cui papà non faceva entrare nessuno.",
},
bachok= {
	name= "Tank di sviluppo",
	description= "Plastica nera con una spirale dentro. La pellicola si carica a tastoni, sotto il cappotto.",
},
bachok2= {
	name= "Tank con pellicola",
	description= "La pellicola è dentro. Ora sviluppo e acqua pulita.",
},
bachok3= {
	name= "Tank, pellicola sviluppata",
	description= "Non sbirciare. Senza fissaggio la prima luce cancella tutto.",
},
bachok4= {
	name= "Tank, pellicola fissata",
	description= "Resta solo da sciacquarla e farla asciugare.",
},
video1= {
	name= "Pellicola sviluppata",
	description= "Niente proiettore, ma in controluce i fotogrammi si leggono uno per uno.",
	text= "Il piazzale di una stazione, ripreso da una finestra. Gente con fagotti sale sui camion. Nessuno corre.\n\nPiù avanti uomini in tuta protettiva dividono la fila in due. Uno ha un elenco. Lo stesso gesto, fotogramma dopo fotogramma: sinistra, sinistra, sinistra, destra.\n\nNegli ultimi alza la testa e guarda dritto nell'obiettivo. Dietro di lui una portiera con mezza parola: «…GRESS».",
},
npc_varya= {
	name= "Varja",
	description= "Cammina due passi dietro, porta da sola le sue cose e non chiede niente.",
},
passenger= {
	name= "Passeggero",
	description= "Settanta chili di consigli sulla strada. Appuntato al cappotto ha un biglietto del barista.",
	text= "Consegnare intero. Nutrire due volte al giorno. Non prestargli soldi e non farlo guidare.",
},
supply_crate= {
	name= "Cassa di provviste",
	description= "C'è un insediamento che aspetta questa cassa contando i giorni. La bolla è inchiodata al coperchio.",
	text= "Cereali, 12 kg. Sale, 3 kg. Sapone, 10 pezzi. Fiammiferi, 40 scatole.\n\nPesato alla partenza. Verrà pesato all'arrivo.",
},
delivery_crate= {
	name= "Carico sigillato",
	description= "Spago, ceralacca e un'etichetta. Non ticchetta e non perde; il resto non ti riguarda.",
	text= "Alto. Da consegnare nelle mani del destinatario. Se il destinatario è morto, nelle mani di chi ci resta più male.",
},
take_stash_crate= {
	name= "Cassa da un nascondiglio",
	description= "Terra in ogni fessura. Il padrone ha lasciato due parole col gesso per chi la trova.",
	text= "Se ti ho mandato io, portala con cura. Se no, conosco i tuoi stivali.",
},
place_stash_crate= {
	name= "Cassa da nascondere",
	description= "Incatramata da ogni lato, con le istruzioni infilate sotto la maniglia.",
	text= "Tre vanghe di profondità. Rimetti la zolla col verde in su. Non segnare il posto: l'altra volta qualcuno ci ha messo un cartello.",
},
comrade_stuff= {
	name= "Roba di un compagno",
	description= "Una tazza, un rasoio, pezze da piedi di ricambio e un biglietto. L'uomo è tutto qui.",
	text= "Se stai leggendo, tieniti il rasoio, è buono. Il resto portalo al bar e di' che non devo niente a nessuno.",
},
hazmat= {
	name= "Tuta dell'istituto",
	description= "Un numero d'inventario sulla schiena, una cucitura marcia sotto l'ascella. Per un corridoio basta.",
},
smoke_bomb= {
	name= "Candelotto fumogeno",
	description= "Dall'armadio della difesa civile. È scaduto prima di tutti gli altri.",
},
cigarette= {
	name= "L'ultima sigaretta",
	description= "Un po' storta. È stata a lungo dietro un orecchio.",
},
cigarette_fire= {
	name= "Sigaretta accesa",
	description= "Cinque minuti di luce, visibile a un chilometro.",
},
coffin= {
	name= "Bara",
	description= "Il cliente non si è mai presentato. Asciutta, foderata e al riparo dal vento, se non sei superstizioso.",
},
shotgun_parts= {
	name= "Pezzi di doppietta",
	description= "Il calcio di un fucile, l'acciarino di un altro e la canna di nessuno.",
},

-- Chests and presents
premium_starter_set= {
	name= "Fagotto di uno sconosciuto",
	description= "Preparato da chi sapeva benissimo com'è il primo giorno. La sua lettera è tra gli Incarichi.",
},
daily_crate1= {
	name= "Razione giornaliera",
	description= "Acqua, una scatoletta e qualcosa dal cassetto privato del magazziniere.",
},
weapon_crate= {
	name= "Cassa d'armi",
	description= "Verde, con maniglie di corda e piombini intatti. Odora di grasso.",
},
premium_chest1= {
	name= "Nascondiglio n. 1",
	description= "Un bidone del latte affondato nel muschio. Sul coperchio: «Prendi, serve più a te».",
},
premium_chest2= {
	name= "Nascondiglio n. 2",
	description= "Una cassetta degli attrezzi sotto la sbarra, avvolta in un impermeabile.",
},
premium_chest3= {
	name= "Nascondiglio n. 3",
	description= "Qualcuno ci ha scritto col gesso: «Da qui in poi copriti la faccia».",
},
premium_chest4= {
	name= "Nascondiglio n. 4",
	description= "Il baule di un guardaboschi, con una catena di bicicletta per lucchetto.",
},
premium_chest5= {
	name= "Nascondiglio n. 5",
	description= "Viene da un posto di blocco che non è più su nessuna mappa.",
},
premium_chest6= {
	name= "Nascondiglio n. 6",
	description= "La cassetta di un pescatore. Ci si sono seduti sopra per molti inverni.",
},
premium_chest7= {
	name= "Nascondiglio n. 7",
	description= "L'armadietto di un capotreno, con un portabicchiere ancora legato.",
},
premium_chest8= {
	name= "Nascondiglio n. 8",
	description= "Una cassa della difesa civile. Per una volta il contenuto corrisponde all'inventario.",
},
premium_chest9= {
	name= "Nascondiglio n. 9",
	description= "Un sidecar senza moto, sepolto fino al parabrezza.",
},
premium_chest10= {
	name= "Nascondiglio n. 10",
	description= "Lo sterilizzatore di un'infermiera di paese, quello grande.",
},
premium_chest11= {
	name= "Nascondiglio n. 11",
	description= "La dispensa di un cacciatore, appesa dove un orso non arriva.",
},
premium_chest12= {
	name= "Nascondiglio n. 12",
	description= "Il sacco di un portavalori. I soldi li hanno buttati per fare posto.",
},
premium_chest13= {
	name= "Nascondiglio n. 13",
	description= "L'armadietto di un camionista. L'attrice sul coperchio è sbiadita fino all'azzurro.",
},
premium_chest14= {
	name= "Nascondiglio n. 14",
	description= "Questa buca la scavarono i partigiani. È stata solo rifornita.",
},
premium_chest15= {
	name= "Nascondiglio n. 15",
	description= "Uscito dal cancello della fabbrica un pezzo alla volta.",
},
premium_chest16= {
	name= "Nascondiglio n. 16",
	description= "Una cassa militare foderata di zinco, saldata a dovere.",
},
premium_chest17= {
	name= "Nascondiglio n. 17",
	description= "Un fusto da petrolieri col doppio fondo.",
},
premium_chest18= {
	name= "Nascondiglio n. 18",
	description= "Saldato con lamiera di carro armato da chi non ne aveva altra.",
},
premium_chest19= {
	name= "Nascondiglio n. 19",
	description= "Una cassa da soma dei geologi. I campioni hanno ceduto il posto a cose migliori.",
},
premium_chest20= {
	name= "Nascondiglio n. 20",
	description= "La capsula di un razzo meteorologico. Dentro è rimasto tutto asciutto.",
},
premium_chest21= {
	name= "Nascondiglio n. 21",
	description= "L'ultimo. Sul coperchio: «Io non sono andato oltre. Tu ci andrai».",
},
miniboss_chest_1= {
	name= "Sacco del vagabondo",
	description= "Tutto ciò che un uomo può raccogliere senza chinarsi troppo.",
},
miniboss_chest_2= {
	name= "Valigia del predone",
	description= "Chiusa con una cintura. Dentro non c'è una sola cosa sua.",
},
miniboss_chest_3= {
	name= "Baule del capobanda",
	description= "La sua parte, e un po' di quella di tutti gli altri.",
},
miniboss_chest_4= {
	name= "Cassone del furiere",
	description= "Secondo le carte, tutto questo l'hanno mangiato i topi.",
},
miniboss_chest_5= {
	name= "Forziere della banda",
	description= "Tre lucchetti per tre amici. Le chiavi erano tutte addosso a uno.",
},
miniboss_chest_6= {
	name= "Cassaforte dell'atamano",
	description= "Quel che valeva qualcosa in un'intera provincia è finito qui.",
},
ny_chest_1= {
	name= "Sacchetto di dolci",
	description= "Si riceve dopo la recita, se dici la poesia.",
},
ny_chest_2= {
	name= "Scrigno brinato",
	description= "Il coperchio si è congelato. Alita sui cardini.",
},
ny_chest_3= {
	name= "Cassa di ghiaccio",
	description= "Attraverso le pareti s'intravede qualcosa di scuro. Per fortuna non si muove.",
},
gift_trade_ny2021= {
	name= "Regalo rubato",
	description= "I briganti si sono fermati al nastro. Il nome sul cartellino è sbavato.",
},
christmas_gift= {
	name= "Regalo di Capodanno",
	description= "Ha aspettato anni sotto qualche albero, e profuma ancora di mandarini.",
},
christmas_gift2= {
	name= "Regalone di Capodanno",
	description= "Di quelli che il sindacato teneva per i dirigenti.",
},
gift2019= {
	name= "Cremlino di cartone",
	description= "Una torretta col manico di spago. I cioccolatini sono in fondo, sotto le caramelle.",
},
gift2019_2= {
	name= "Pacco delle feste",
	description= "Uno per dipendente, dietro firma.",
},
emba_chest1= {
	name= "Contenitore per campioni",
	description= "L'etichetta dice «Non agitare», e sotto, a matita: «sul serio».",
},
emba_chest2= {
	name= "Valigia della spedizione",
	description= "Le radici l'hanno avvolta tre volte senza trovare un'entrata.",
},
emba_ad_box= {
	name= "Lancio di Progress",
	description= "La serratura scatta quando hai ascoltato fino in fondo il messaggio dell'organizzazione.",
},
herb_box= {
	name= "Cassetta dell'erborista",
	description= "Dodici scomparti, ognuno col nome di un malanno invece che di una pianta.",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "Biglietto della carovana",
	description= "Vale per un passeggero con bagaglio, da ovunque all'insediamento più vicino. Ti trovano loro.",
},
ad_tv= {
	name= "Televisore che funziona",
	description= "Non è attaccato a niente e trasmette una lotteria. Meglio non pensarci.",
},
closed_coupon= {
	name= "Buono sigillato",
	description= "Lotteria istantanea: strappa lungo la linea. Vincono tutti i biglietti, il che è sospetto.",
},
coupon_10= {
	name= "Buono verde",
	description= "I saldi sono finiti da un pezzo, ma il negozio li ritira ancora per dieci tappi.",
},
coupon_25= {
	name= "Buono blu",
	description= "Nullo senza timbro. Ne ha due, e vale venticinque tappi.",
},
coupon_50= {
	name= "Buono rosso",
	description= "Promette metà prezzo su tutto. Il negozio preferisce darti cinquanta tappi.",
},
coupon_90= {
	name= "Buono d'oro",
	description= "Stampato per errore; hanno licenziato il tipografo. Novanta tappi.",
},
raven_cage= {
	name= "Corvo in gabbia",
	description= "Il chiavistello l'ha capito da un pezzo e aspetta di vedere se ci arrivi anche tu.",
},
pumpkin_pet= {
	name= "Zucca vivente",
	description= "Quei denti non li ha intagliati nessuno. Rotola dietro a chi la nutre.",
},
polar_fox= {
	name= "Volpe polare",
	description= "È arrivata di soppiatto, com'è sua abitudine. Controlla che i cucchiai ci siano tutti.",
},
polar_bear= {
	name= "Cucciolo di orso polare",
	description= "Per ora si può portare in braccio. Fattelo amico finché dura.",
},
wolf_lvl1= {
	name= "Lupacchiotto",
	description= "Tutto zampe e appetito.",
},
wolf_lvl2= {
	name= "Lupo di un anno",
	description= "Ha smesso di rosicchiare stivali ed è passato ai proprietari.",
},
wolf_lvl3= {
	name= "Lupo giovane",
	description= "Viene quando lo chiami, se era di strada.",
},
wolf_lvl4= {
	name= "Lupo adulto",
	description= "Per quanto lo nutri, guarda sempre verso il bosco.",
},
wolf_lvl5= {
	name= "Lupo esperto",
	description= "Un orecchio strappato e nessun movimento di troppo.",
},
wolf_lvl6= {
	name= "Capobranco",
	description= "Ti considera il suo branco. È un onore.",
},

-- Things of the seasons
fireworks= {
	name= "Fuoco d'artificio",
	description= "Per chilometri tutti sapranno che sei vivo e di buonumore.",
},
confetti= {
	name= "Sparacoriandoli",
	description= "Ritroverai coriandoli negli stivali fino a maggio.",
},
bengal= {
	name= "Stellina scintillante",
	description= "Quaranta secondi d'infanzia. E accende un fuoco con qualsiasi vento.",
},
ny_gift_part= {
	name= "Nastri e lustrini",
	description= "I pupazzi di neve ne sono imbottiti. Dieci manciate fanno un regalo.",
},
ny_gift= {
	name= "Regalo fatto in casa",
	description= "Quasi tutto carta. Negli insediamenti ne sono felici lo stesso.",
},
ball_summon1= {
	name= "Pallina col pupazzo",
	description= "Dentro c'è un pupazzo di neve. Quando comincia uno scontro, salta fuori.",
},
ball_terem= {
	name= "Palla di vetro con casetta",
	description= "Prima di dormire guarda nella finestrella: ti sveglierai come dopo una notte sulla stufa calda.",
},
bear_ball= {
	name= "Pallina con l'orso",
	description= "Il gigante la portava al posto del cuore. Con lei ogni testa di ghiaccio insegna di più.",
},
ice_key= {
	name= "Chiave di ghiaccio",
	description= "Apre il tesoro di una fortezza di ghiaccio. Fino ad allora tiene fresco il salame.",
},
hw_mask_part= {
	name= "Pezzo di maschera",
	description= "Un orecchio, o forse un naso. Con dieci si fa una faccia per spaventare i vicini.",
},
dark_crystal= {
	name= "Cristallo oscuro",
	description= "Ricorda ogni mostro che uccidi e te lo racconta di notte.",
},
daredevil_skull= {
	name= "Teschio dello scavezzacollo",
	description= "Versaci benzina e accendi un fiammifero. Il resto della moto arriva da sé.",
},
scroll_random= {
	name= "Pergamena sigillata",
	description= "Il testo non ha ancora deciso. Deciderà quando rompi il sigillo.",
},
scroll_wind= {
	name= "Pergamena del buon vento",
	description= "Leggila ad alta voce e, da qualunque parte ti giri, avrai il vento alle spalle.",
},
scroll_harvest= {
	name= "Pergamena dell'abbondanza",
	description= "Pare la relazione a un congresso del partito, solo che si avvera.",
},
scroll_return= {
	name= "Pergamena del ritorno",
	description= "Una riga, e sei al cancello dell'insediamento più vicino con le orecchie che fischiano.",
},
coins= {
	name= "Monete della strega",
	description= "Un conio che il Mietitore ha ritirato. Le cambia alla pari.",
},
hunter_sign= {
	name= "Gettone del cacciatore",
	description= "Ne davano uno per mostro. A ognuno è ancora appiccicata un'anima.",
},
egg_def1= {
	name= "Uovo bianco",
	description= "Sodo e pronto per essere colorato. Ogni mercante ne ha.",
},
easter_egg_1= {
	name= "Uovo rosso",
	description= "Il campione della tavola: ha rotto altre sei uova.",
},
easter_egg_2= {
	name= "Uovo verde",
	description= "Colorato con la stessa roba che si mette sulle ginocchia sbucciate.",
},
easter_egg_3= {
	name= "Uovo blu",
	description= "I galli sorvegliano queste uova come se le avessero fatte loro.",
},
easter_egg_4= {
	name= "Uovo dipinto",
	description= "Una settimana di lavoro con cera e spillo. Mangiarlo è peccato, ma si può.",
},
easter_egg_5= {
	name= "Uovo d'oro",
	description= "Il nonno non è riuscito a romperlo, la nonna nemmeno. Tienilo lontano dai topi.",
},
emba_mushroom= {
	name= "Fungo di Emba",
	description= "Ieri camminava. Tienilo in una tasca a parte.",
},
emba_biomass= {
	name= "Biomassa",
	description= "Tiepida, verde e ogni mattina un po' più grande. Il laboratorio ne prende quanta ne porti.",
},
emba_fuel= {
	name= "Biocarburante",
	description= "Va bene per qualsiasi diesel. Lo scarico sa di zuppa di funghi.",
},
emba_herbicide= {
	name= "Diserbante",
	description= "L'unica cosa davanti a cui la boscaglia di Emba si scansa. Stai sopravvento.",
},
emba_extractor= {
	name= "Estrattore",
	description= "Un tritacarne coperto da segreto di stato. Entra fungo, esce biomassa.",
},
pump_dumb= {
	name= "Testa di zucca",
	description= "Nella testa ha solo semi. Per tre caramelle passa due giorni a portarti ciò che indichi.",
},
monopolist_elf= {
	name= "Elfo monopolista",
	description= "In due giorni procura qualsiasi cosa e si tiene la percentuale in cioccolato. Niente ricevuta.",
},
emba_robot= {
	name= "Robot Emba",
	description= "Costruito per raccogliere campioni su Venere. Questo incarico per lui è una cura termale.",
},

-- Money
caps= {
	name= "Tappi",
	description= "Non li fa più nessuno, quindi li accettano tutti.",
},
black_ruble= {
	name= "Rubli neri",
	description= "Vecchie banconote col timbro di un insediamento, in fuliggine. Valgono a ovest degli Urali.",
},
iron_nut= {
	name= "Dadi di ferro",
	description= "La moneta delle officine degli Urali. Per scoprire i falsi basta un bullone.",
},
ration_card= {
	name= "Tessere annonarie",
	description= "In Siberia si fidano solo di ciò che si può cambiare in pane.",
},
halloween_coin= {
	name= "Monete del Mietitore",
	description= "Vanno a coppie e sono sempre fredde.",
},
halloween_soul= {
	name= "Anime",
	description= "Non pesano niente e si lamentano un po'. Il Mietitore le paga bene.",
},
ny_balls= {
	name= "Palline",
	description= "Ognuna nel suo nido di ovatta. All'albero ne manca sempre qualcuna.",
},
ny_cookie= {
	name= "Biscotti allo zenzero",
	description= "Troppo preziosi per mangiarli. Ci si pagano i prodigi dell'inverno.",
},
emba_disk= {
	name= "Dischetti",
	description= "Il lavoro di una vita, 360 kilobyte alla volta. Progress li cambia in merce.",
},
balls= {
	name= "Vecchie palline",
	description= "Da un albero disfatto molto tempo fa.",
},
snow_sign= {
	name= "Gettoni di neve",
	description= "Premio per imprese invernali. Non si sciolgono neanche a luglio.",
},

-- Symbols
exp= {
	name= "Esperienza",
	description= "Quel che resta quando passano i lividi.",
},
random_item= {
	name= "Qualcosa",
	description= "Finché non guardi, non lo sai.",
},
fear= {
	name= "Paura",
	description= "È ciò su cui bolle il calderone del Mietitore.",
},
joy= {
	name= "Gioia",
	description= "La merce più rara di tutte. Accende l'albero.",
},
exp_halloween= {
	name= "Fama di cacciatore",
	description= "I mostri hanno cominciato a spaventare i piccoli col tuo nome.",
},
exp_new_year= {
	name= "Buone azioni",
	description= "Su al nord qualcuno tiene un elenco.",
},
exp_emba_event= {
	name= "Ricerca",
	description= "Un'altra pagina nel rapporto della spedizione.",
},
exp_easter= {
	name= "Faccende di primavera",
	description= "Il coniglio ricorda chi l'ha aiutato.",
},
exp_ally_raven= {
	name= "Esperienza del corvo",
	description= "Naturalmente sapeva già tutto.",
},
exp_ally_wolf= {
	name= "Esperienza del lupo",
	description= "Un'altra cicatrice sotto il pelo.",
},
exp_ally_pumpkin= {
	name= "Esperienza della zucca",
	description= "Sta maturando.",
},
exp_ally_polar_fox= {
	name= "Esperienza della volpe polare",
	description= "Ogni volta la senti arrivare un po' meno.",
},
exp_ally_polar_bear= {
	name= "Esperienza dell'orso polare",
	description= "Va quasi tutta nelle spalle.",
},
rep_olonec= {name= "Reputazione a Olonec"},
rep_leningrad= {name= "Reputazione a Leningrado"},
rep_tver= {name= "Reputazione a Tver'"},
rep_ryazan= {name= "Reputazione a Rjazan'"},
rep_tula= {name= "Reputazione a Tula"},
rep_briansk= {name= "Reputazione a Brjansk"},
rep_kiev= {name= "Reputazione a Kiev"},
rep_voronej= {name= "Reputazione a Voronež"},
rep_rostov= {name= "Reputazione a Rostov"},
rep_arzamas= {name= "Reputazione ad Arzamas"},
rep_izhevsk= {name= "Reputazione a Iževsk"},
rep_chelyabinsk= {name= "Reputazione a Čeljabinsk"},
rep_sverdlovsk= {name= "Reputazione a Sverdlovsk"},
rep_magnitogorsk= {name= "Reputazione a Magnitogorsk"},
rep_tymen= {name= "Reputazione a Tjumen'"},
rep_surgut= {name= "Reputazione a Surgut"},
rep_kurgan= {name= "Reputazione a Kurgan"},
rep_omsk= {name= "Reputazione a Omsk"},
rep_novosibirsk= {name= "Reputazione a Novosibirsk"},
rep_krasnoyarsk= {name= "Reputazione a Krasnojarsk"},
rep_irkutsk= {name= "Reputazione a Irkutsk"},
}
