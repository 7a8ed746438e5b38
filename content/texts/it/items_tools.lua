return {
-- What is done with tools, fires and machines, and what becomes of them
handiwork= {
	takeApart= "Smonta",
	confirmApart= "Smontarlo? Non si potrà più rimettere insieme.",
	unravel= "Disfa",
	tear= "Strappa",
	clean= "Togli la ruggine",
	wash= "Lava i vestiti",
	sharpen= "Affila",
	charge= "Ricarica",
	pedal= "Ricarica a pedali",
	squeeze= "Pompa",
	newBatteries= "Cambia le batterie",
	swapBattery= "Cambia la batteria",
	refuel= "Fai il pieno",
	drain= "Svuota il serbatoio",
	blast= "Fai saltare la roccia",
	stunFish= "Pesca col botto",
	rubFire= "Sfrega i legnetti",
	kindle= "Accendi",
	feed= "Aggiungi legna",
	feedCoal= "Aggiungi carbone",
	feedFlame= "Nutri la fiamma",
	smelt= "Carica e accendi",
	tap= "Estrai il metallo",
	filter= "Purifica acqua",
	newCharcoal= "Cambia il carbone",
	build= "Costruisci",
	built= "Lavori finiti",
	smelted= "Fusione conclusa",
	wentOut= "Fiamma spenta",
	ranDry= "Carburante finito",
	ranFlat= "Carica esaurita",
	clogged= "Intasato",
	damagedVehicle= "Più in là così non si va. Con ricambi e pazienza, sì.",
	brokenTool= "Peccato buttarlo. Si può ancora riparare.",
	flatLight= "Nemmeno un barlume. La lampada è sana, rivuole solo la carica.",
	flatWelder= "L'elettrodo si appiccica e basta. Serve una batteria carica o un generatore.",
},

-- Any tool of a kind
knife_tag= "Coltello",
axe_tag= "Ascia",
blade_tag= "Coltello o ascia",
firearm_tag= "Arma da fuoco",
shovel_tag= "Pala",
needle_tag= "Ago",
pan_tag= "Pentola",
anvil_tag= "Incudine",
fire_source= "Qualcosa per accendere",
power_tag= "Fonte di corrente",
fishing_rod_tag= "Canna da pesca",
spirits_tag= "Alcolici",
smoke_tag= "Qualcosa da fumare",
seed_tag= "Sementi",
meat_can_tag= "Scatola di carne",
hw_mask_tag= "Maschera",

-- Materials and parts
wood= {
	name= "Legna",
	description= "Calore, pareti e metà degli attrezzi.",
},
flint= {
	name= "Selce",
	description= "Si rompe in lame e dà scintille. L'umanità se l'è cavata così per un bel pezzo.",
},
stone= {
	name= "Pietra",
	description= "Una delle poche cose che con la guerra sono aumentate.",
},
clay= {
	name= "Argilla",
	description= "Si attacca agli stivali, alla pala e, con un po' di fortuna, a se stessa.",
},
sand= {
	name= "Sabbia",
	description= "Per malta, vetro e filtri. Il resto finisce nel piatto.",
},
coal= {
	name= "Carbone",
	description= "Un bosco che ha aspettato a lungo di bruciare.",
},
ash= {
	name= "Cenere",
	description= "Liscivia, vetro e salnitro cominciano dal fuoco di ieri.",
},
resin= {
	name= "Resina",
	description= "Con questa il pino si chiude le ferite. Va bene anche per le barche.",
},
string= {
	name= "Filo",
	description= "Per bottoni, vele e pelle.",
},
rope= {
	name= "Corda",
	description= "Non è mai troppa.",
},
trapie= {
	name= "Stracci",
	description= "Una volta una camicia. Presto una benda.",
},
rags2= {
	name= "Stoffa",
	description= "Una pezza intera senza un buco. Dispiace tagliarla.",
},
bresent= {
	name= "Telone",
	description= "Sta in piedi da solo e non fa passare la pioggia.",
},
animal_skin= {
	name= "Pelle grezza",
	description= "Va conciata, e presto.",
},
boiled_skin= {
	name= "Pelle bollita",
	description= "Rigida come compensato, ma ha smesso di puzzare.",
},
prepared_skin= {
	name= "Cuoio",
	description= "Stivali, cinture, armature.",
},
bone= {
	name= "Osso",
	description= "Aghi, colla, brodo.",
},
chitin= {
	name= "Chitina",
	description= "Una placca di un insetto grande come un vitello. Più leggera del ferro e quasi altrettanto dura.",
},
wax= {
	name= "Cera",
	description= "Sa di miele e di chiesa. Le api erano contrarie.",
},
bee_queen_head= {
	name= "Testa di ape regina",
	description= "Cinque occhi, e tutti si ricordano di te. I compratori la pagano bene.",
},
scrap_metal= {
	name= "Rottami",
},
x_can= {
	name= "Scatoletta vuota",
	description= "Leccata a lucido. Tazza, lume o pentola, secondo il bisogno.",
},
lead= {
	name= "Piombo",
	description= "Metallo tenero per tempi duri.",
},
copper= {
	name= "Rame",
	description= "Strappato dai muri a metri.",
},
iron= {
	name= "Ferro",
	description= "Pesante, onesto, nella fucina una testa calda.",
},
aluminium= {
	name= "Alluminio",
	description= "Il metallo degli aerei e dei cucchiai da mensa.",
},
steel= {
	name= "Acciaio",
	description= "Ferro che è andato a scuola.",
},
titan_ore= {
	name= "Minerale di titanio",
	description= "Una pietra nera e pesante. Un fuoco normale non la impressiona.",
},
titan= {
	name= "Titanio",
	description= "Finiva nei sottomarini e, sotto il naso dei guardiani, nelle vanghe da orto.",
},
gold= {
	name= "Oro",
	description= "Non si mangia e non si affila, eppure per lui si uccide ancora.",
},
metal_plate= {
	name= "Lamiera",
	description= "Un tetto, una porta o una corazza. Fa comunque un gran fracasso.",
},
armortile= {
	name= "Piastra corazzata",
	description= "C'è un'ammaccatura. Qualcuno ne è stato molto contento.",
},
nail= {
	name= "Chiodi",
	description= "Raddrizzali e sono nuovi.",
},
screw= {
	name= "Viti",
	description= "Tornano utili una alla volta.",
},
provoloka= {
	name= "Fil di ferro",
	description= "Tiene insieme ciò che è rimasto.",
},
water_pipe= {
	name= "Tubo dell'acqua",
	description= "Fuori arrugginito, dentro sano. Come tanti, qui.",
},
tape= {
	name= "Nastro isolante",
	description= "È blu. Ripara tutto.",
},
sandpaper= {
	name= "Carta vetrata",
	description= "Toglie ruggine, sbavature e impronte digitali.",
},
bone_glue= {
	name= "Colla d'ossa",
	description= "Tiene come la morte, e ha quasi lo stesso odore.",
},
glue_tube= {
	name= "Tubetto di colla",
	description= "Spalmare, attendere quindici minuti, premere forte. Aerare il locale.",
},
rubber= {
	name= "Gomma",
	description= "Tagliata da pneumatici che non hanno dove andare.",
},
rubber_part= {
	name= "Guarnizioni",
	description= "Un copeco di gomma tra te e una pozza d'olio.",
},
electrodes= {
	name= "Elettrodi",
	description= "Tienili all'asciutto e non guardare l'arco.",
},
glass= {
	name= "Vetro",
	description= "Attento alle dita.",
},
brick= {
	name= "Mattone",
	description= "La casa non c'è più, il mattone è come nuovo.",
},
firebrick= {
	name= "Mattone refrattario",
	description= "Chiaro, pesante e indifferente a millecinquecento gradi.",
},
cement= {
	name= "Cemento",
	description= "Un sacco che chissà come non si è bagnato e non è stato rubato.",
},
sulfur= {
	name= "Zolfo",
	description= "Giallo, puzzolente, promettente.",
},
saltpeter= {
	name= "Salnitro",
	description= "Una volta lo cercavano anche gli ortolani.",
},
gunpowder= {
	name= "Polvere da sparo",
	description= "Tienila all'asciutto. Tienila lontana dal fuoco. Tienila.",
},
plastic_explosives= {
	name= "Esplosivo al plastico",
	description= "Si lavora come lo stucco. Non usarlo per le finestre.",
},
oil= {
	name= "Olio da macchina",
	description= "Tutto ciò che cigola chiede questo.",
},
sulfuric_acid= {
	name= "Acido solforico",
	description= "L'acido nell'acqua, mai il contrario. L'unica cosa che ti è rimasta della scuola.",
},
washing_powder= {
	name= "Detersivo",
	description= "Toglie grasso, sangue e una parte del fallout.",
},
tanning_solution= {
	name= "Concia",
	description= "Corteccia e liscivia. Avrai le mani marroni fino a primavera.",
},
poison= {
	name= "Veleno",
	description= "Metti l'etichetta alla bottiglia. Poi mettine un'altra.",
},
cartridge_d4= {
	name= "Bossolo",
	description= "Ha già detto la sua una volta e si lascia convincere a ripeterla.",
},
capsule= {
	name= "Innesco",
	description= "La parte più piccola di uno sparo, e la più difficile da trovare.",
},
weapons_parts= {
	name= "Pezzi d'arma",
},
gasmask_filter= {
	name= "Filtro antigas",
	description= "Inspira. Bravo. Era il filtro.",
},
cable= {
	name= "Cavo",
	description= "Non ci scorre più niente.",
},
coil= {
	name= "Bobina",
	description= "Una cosa piccola, senza la quale una grande sta ferma.",
},
electronic_part= {
	name= "Scheda elettronica",
	description= "Verde, intelligente, morta.",
},
capacitor= {
	name= "Condensatore",
	description= "Grande come un barattolo di cetrioli, serba rancore per settimane. Non toccare i due poli.",
},
batteryaaa= {
	name= "Batterie",
	description= "Leccane una: c'è ancora.",
},
accumulator= {
	name= "Batteria d'auto",
	description= "Dodici volt e dodici chili.",
},
accumulator_discharged= {
	name= "Batteria d'auto (scarica)",
	description= "Sana ma vuota. Serve un generatore, o quattro ore di pedali.",
},
accumulator_broken= {
	name= "Batteria d'auto morta",
	description= "Le piastre sono secche. Acido fresco potrebbe svegliarla; se no, è una scatola di piombo.",
},
nuclear_battery= {
	name= "Batteria nucleare",
	description= "Da un faro artico. È sempre tiepida, il che dovrebbe preoccuparti.",
},
electro_motor= {
	name= "Motore elettrico",
	description= "Viene da una lavatrice. Se lo giri tu, restituisce corrente.",
},
electro_motor_big= {
	name= "Grosso motore elettrico",
	description= "Tirava su un ascensore per nove piani. Ora lo tiri su tu.",
},
electro_engine= {
	name= "Motore da trazione",
	description= "La forza di un filobus, senza fili.",
},
bicycle_part= {
	name= "Ricambi per bici",
	description= "Catena, corona e un cuscinetto a cui manca una sfera.",
},
moto_part= {
	name= "Ricambi per moto",
	description= "Vanno su ogni marca, con una lima.",
},
auto_part= {
	name= "Ricambi per auto",
	description= "Per averli si faceva la coda tre anni. Ora stanno sul ciglio della strada.",
},
spark_plug= {
	name= "Candela d'accensione",
	description= "Scaldala, grattala e insultala, in quest'ordine.",
},
tire= {
	name= "Pneumatico",
	description= "Quasi liscio, ma tiene l'aria.",
},
small_engine= {
	name= "Motorino",
	description= "Due tempi, cinque cavalli, parte all'undicesimo strappo.",
},
car_engine= {
	name= "Motore d'auto",
	description= "Quattro cilindri, e nei giorni buoni tutti.",
},
diesel_engine= {
	name= "Motore diesel",
	description= "Oltre mezza tonnellata di ghisa che andrebbe anche a petrolio da lampada.",
},
gas= {
	name= "Benzina",
	description= "Nessuno ne raffinerà altra. Si conta a millilitri.",
},
diesel= {
	name= "Gasolio",
	description= "Lo bevono i camion pesanti. L'odore non lascia più le maniche.",
},

-- Tools
can_opener= {
	name= "Apriscatole",
	description= "La chiave per il meglio che la civiltà ha lasciato.",
},
flint_knife= {
	name= "Coltello di selce",
	description= "Il modello più vecchio sul mercato.",
},
kitchen_knife= {
	name= "Coltello da cucina",
	description= "Gli mancano le cipolle.",
},
knife= {
	name= "Coltello",
	description= "Taglia pane, corde e discussioni.",
},
knife2= {
	name= "Coltello da caccia",
	description= "Numerato: una volta ci voleva il porto d'armi. Scuoia un alce intero senza riaffilarlo.",
},
steel_knife= {
	name= "Coltello d'acciaio",
	description= "Forgiato dalla molla di un camion. Ti rade il braccio.",
},
titan_knife= {
	name= "Coltello di titanio",
	description= "Non pesa, non arrugginisce, passerà in eredità.",
},
flint_axe= {
	name= "Ascia di selce",
	description= "Pietra, bastone e pazienza.",
},
axe_rust= {
	name= "Ascia arrugginita",
	description= "Mastica più che tagliare. Sotto la ruggine c'è ferro decente.",
},
axe= {
	name= "Ascia",
	description= "Per legna, porte e prime impressioni.",
},
steel_axe= {
	name= "Ascia d'acciaio",
	description= "Attraversa una betulla senza rallentare il passo.",
},
titan_axe= {
	name= "Ascia di titanio",
	description= "Il bosco si stanca prima della lama.",
},
chainsaw= {
	name= "Motosega",
	description= "La legna di un inverno in una mattina, e tutto il distretto sa dove sei.",
},
hacksaw= {
	name= "Seghetto",
	description= "Ogni lucchetto è solo questione di tempo.",
},
steel_hacksaw= {
	name= "Seghetto temprato",
	description= "Taglia le sbarre di una finestra quasi senza strillare.",
},
wood_shovel= {
	name= "Pala di legno",
	description= "Meglio delle mani, ma non per molto.",
},
shovel= {
	name= "Pala",
	description= "Orti o tombe, per lei è lo stesso.",
},
steel_shovel= {
	name= "Pala d'acciaio",
	description= "Taglia radici e terra gelata senza piegarsi.",
},
pickaxe= {
	name= "Piccone",
	description= "In montagna c'è carbone per chi ha la schiena adatta.",
},
breakage= {
	name= "Piede di porco",
	description= "Una chiave sola per tutte le porte dell'Unione.",
},
titan_breakage= {
	name= "Piede di porco di titanio",
	description= "Pesa la metà, e a piegarsi è sempre la porta.",
},
explosive_pack= {
	name= "Carica da mina",
	description= "Cartone, polvere e miccia corta. Per cavatori e pescatori impazienti.",
},
stone_hammer= {
	name= "Martello di pietra",
	description= "Prende il chiodo tante volte quante il pollice.",
},
hammer= {
	name= "Martello",
	description= "Con un po' d'impegno tutto è un chiodo.",
},
instruments_kit= {
	name= "Cassetta attrezzi",
	description= "Tutte le chiavi tranne quella che serve.",
},
tools_kit= {
	name= "Attrezzi universali",
	description= "Coltello, sega, leva, punteruolo e chiavi, ognuno nel suo passante.",
},
titan_tools_kit= {
	name= "Attrezzi di titanio",
	description= "Fatti per una stazione spaziale. Ci sono anche ascia e pala, in caso di brutto atterraggio.",
},
rail_anvil= {
	name= "Incudine di fortuna",
	description= "Un blocco di rottame su un ceppo. Suona falso ma regge.",
},
anvil= {
	name= "Incudine",
	description= "Trentadue chili di calma.",
},
bone_needle= {
	name= "Ago d'osso",
	description= "Grosso, spuntato e in servizio da quarantamila anni.",
},
sewing= {
	name= "Ago e ditale",
	description= "Rammenda pantaloni e persone.",
},
instruments_kit2= {
	name= "Kit da cucito",
	description= "Una scatola di biscotti. Come sempre, di biscotti non ce n'è.",
},
tin_pot= {
	name= "Gavetta di latta",
	description= "Contiene una porzione e si buca dopo venti.",
},
clay_pot= {
	name= "Pentola di coccio",
	description= "Sbilenca, ma alla kasha non importa.",
},
pan= {
	name= "Pentola",
	description= "Smaltata, con un papavero sul fianco. Il regalo di nozze di qualcuno.",
},
cauldron= {
	name= "Paiolo",
	description= "In ghisa. Ci cucineranno i tuoi nipoti, se ce ne saranno.",
},
chem_set= {
	name= "Piccolo chimico",
	description= "Barattoli, un tubo e una latta per fornello. Stai sopravvento.",
},
instruments_kit3= {
	name= "Kit da chimico",
	description= "Matracci con tacche vere. Ora sai quanta roba è esplosa.",
},
ember= {
	name= "Tizzone",
	description= "Ti è costato due vesciche. Accende un fuoco, se ti sbrighi.",
},
tinder_box= {
	name= "Acciarino",
	description= "Dieci scintille, un fuoco, cinque imprecazioni.",
},
fire_matches= {
	name= "Fiammiferi",
	description= "Contali.",
},
lighter= {
	name= "Accendino",
	description= "Un pollice, una fiamma.",
},
lighter2_fuel= {
	name= "Accendino a benzina",
	description= "Clic, e hai il fuoco. Un piccolo miracolo che va a benzina.",
},
primus= {
	name= "Fornello a benzina",
	description= "Una cucina che sta nello zaino. Pompa, pulisci l'ugello, attento alle sopracciglia.",
},
primus_off= {
	name= "Fornello (a secco)",
	description= "Un litro di benzina e tornerà a sibilare.",
},
blowtorch= {
	name= "Cannello",
	description= "Ruggisce, sputa azzurro e fonde quasi tutto.",
},
welder= {
	name= "Saldatrice",
	description= "Unisce ciò che non doveva stare insieme. Una batteria d'auto basta per venticinque saldature.",
},
pedal_generator= {
	name= "Generatore a pedali",
	description= "Converte la kasha in elettricità a un pessimo cambio.",
},
generator_fuel= {
	name= "Generatore",
	description= "Sferraglia, puzza e dà duecentoventi volt di vita di prima.",
},
generator= {
	name= "Generatore (a secco)",
	description= "Chiede cinque litri di benzina e un po' d'olio.",
},
motor_pump= {
	name= "Motopompa",
	description= "Da una parte aspira una palude, dall'altra dà acqua da bere.",
},
fishing_rod1= {
	name= "Canna di nocciolo",
	description= "Una bacchetta, un filo e una spina. Neanche i pesci sono più quelli di una volta.",
},
fishing_rod2= {
	name= "Canna da pesca",
	description= "Serve soprattutto a star seduti in riva all'acqua.",
},
fishing_rod3= {
	name= "Canna da lancio",
	description= "Arriva a metà fiume, dove stanno quelli coi denti.",
},
whetstone= {
	name= "Cote",
	description= "Sputaci e fai con calma. Ridà a un coltello o a un'ascia un po' di vita.",
},
repair_kit_weapon= {
	name= "Kit per armi",
	description= "Molle, perni e un oliatore. Basta per un'arma.",
},
repair_kit_transport= {
	name= "Kit per veicoli",
	description= "Tutto ciò che di solito si rompe, in una scatola. Basta per un veicolo.",
},
sleeping_bag= {
	name= "Sacco a pelo",
	description= "Imbottito, e odora ancora di canzoni intorno al fuoco.",
},
tent= {
	name= "Tenda",
	description= "Un tetto che puoi portarti dietro. Quando piove non toccare la tela.",
},

-- Lights
torch= {
	name= "Fiaccola",
	description= "Arde una notte. Affumica una settimana.",
},
candle= {
	name= "Candela",
	description= "Del mondo illumina più o meno un tavolo.",
},
oil_lamp= {
	name= "Lampada a petrolio",
	description= "Brucia tutto ciò che sa di carburante e non teme il vento.",
},
oil_lamp_off= {
	name= "Lampada a petrolio (a secco)",
	description= "Vuole un bicchiere di carburante e uno stoppino nuovo.",
},
flashlight= {
	name= "Torcia usa e getta",
	description= "La batteria è sigillata dentro. Quando muore lei, muore anche il resto.",
},
flashlight1= {
	name= "Torcia a dinamo",
	description= "Non vuole batterie, solo un polso. Ronza come uno scarabeo.",
},
flashlight2= {
	name= "Torcia tascabile",
	description= "Fatta per leggere sotto le coperte.",
},
flashlight3= {
	name= "Torcia Zarja",
	description= "Se si spegne, battila sul ginocchio.",
},
flashlight4= {
	name= "Lampada da minatore",
	description= "Illumina dove guardi e lascia due mani per il bottino.",
},
flashlight5= {
	name= "Torcia militare",
	description= "Resiste ad acqua, gelo e marescialli.",
},
flashlight6= {
	name= "Riflettore",
	description= "Va a batteria d'auto. Per lui le cantine non hanno segreti.",
},
flashlight7= {
	name= "Lampada da laboratorio",
	description= "Una luce fredda e uniforme, che mostra ciò che avresti preferito perderti.",
},
flashlight_gold= {
	name= "Torcia d'oro",
	description= "Incisa per i cinquant'anni di servizio. Gli oggetti di valore sembrano strisciare nel suo raggio.",
},
haunted_lantern= {
	name= "Lanterna stregata",
	description= "Ci abita qualcuno. Gli piacciono le ossa e sa dove sono nascoste le cose.",
},
ny_lamp= {
	name= "Lanterna di Capodanno",
	description= "Alla sua luce ogni rovina sembra aspettare ospiti.",
},

-- Vehicles
cart= {
	name= "Carriola",
	description= "Una ruota, due manici, e la schiena è in licenza.",
},
telega= {
	name= "Carretto",
	description= "Porta una casa intera. Indovina chi è il cavallo.",
},
bicycle= {
	name= "Bicicletta",
	description= "Silenziosa, non chiede benzina, e il campanello funziona ancora.",
},
bicycle_cart= {
	name= "Bici con rimorchio",
	description= "In discesa il rimorchio cerca di sorpassare.",
},
raft= {
	name= "Zattera",
	description= "Tronchi, corda e speranza. Il resto lo fa il fiume.",
},
rowboat= {
	name= "Barca a remi",
	description= "Incatramata e dentro quasi asciutta. Porta un barattolo per sgottare.",
},
motorboat= {
	name= "Barca a motore",
	description= "I fiumi non hanno buche né posti di blocco.",
},
motocart= {
	name= "Motocarro",
	description= "Un carretto a cui hanno dato un motore e nessun freno.",
},
moto= {
	name= "Moto",
	description= "L'orgoglio di un villaggio. Passa dovunque sia passata una mucca.",
},
chopper= {
	name= "Chopper",
	description= "Un motore d'auto tra le ginocchia. Lo sentono due città più avanti.",
},
classic_mobile= {
	name= "Auto da garage",
	description= "Non ha due pezzi che si conoscessero prima. Eppure va.",
},
vaz2101= {
	name= "VAZ-2101",
	description= "Qualcuno ha risparmiato nove anni per averla. Non portarla fuori strada.",
},
uaz= {
	name= "UAZ",
	description= "S'impantana dove gli altri nemmeno arrivano.",
},
gaz24= {
	name= "GAZ-24",
	description= "Un divano su ruote, con un bagagliaio in cui si potrebbe abitare.",
},
uaz452= {
	name= "Furgone UAZ",
	description= "Ha la forma di una pagnotta e la stessa aerodinamica. Porta quasi una tonnellata ovunque.",
},
gaz24_black= {
	name= "Volga nera",
	description= "Tendine, telefono e otto cilindri. Si scansano perfino i lupi.",
},
electro_mobile= {
	name= "Auto elettrica",
	description= "Silenziosa, e mai un pieno. Meglio non pensare a cosa c'è sotto il sedile.",
},
gaz66= {
	name= "GAZ-66",
	description= "Un camion militare che considera la strada un semplice suggerimento.",
},
zil130= {
	name= "ZIL-130",
	description= "Cabina azzurra, muso bianco. Portava tutto il paese, e ha posto per la tua roba.",
},
kamaz= {
	name= "KamAZ",
	description= "Otto tonnellate alla volta. Il trasloco si fa in un viaggio.",
},
kraz255= {
	name= "KrAZ-255",
	description= "Sei ruote alte fino al petto e una cabina di legno. Le paludi cedono il passo.",
},
bav485= {
	name= "Anfibio BAV",
	description= "Un camion che non si ferma alla riva.",
},
belaz= {
	name= "BelAZ",
	description= "Al volante si sale con la scala. Un litro al chilometro, e quaranta tonnellate alle spalle.",
},
bardak= {
	name= "Blindato BRDM",
	description= "Corazzato, veloce, e sa nuotare. Il mondo lo vedi da una fessura.",
},
t72= {
	name= "T-72",
	description= "Il cannone è inchiodato, ma un bosco non è più un ostacolo.",
},
mi8= {
	name= "Mi-8",
	description= "Dall'alto il paese sembra quasi intero.",
},
mi24= {
	name= "Mi-24",
	description= "Il modo più veloce che esista di bruciare gasolio.",
},
bardak_parts= {
	name= "Ricambi per blindato",
	description= "Verdi, ingrassati e avvolti in carta dell'esercito.",
},
t72_parts= {
	name= "Ricambi per carro armato",
	description= "Il più piccolo si solleva in due.",
},
mi24_parts= {
	name= "Ricambi per elicottero",
	description= "Ognuno ha il suo libretto. Alla fine non ne deve avanzare nessuno.",
},
rover= {
	name= "Rover lunare",
	description= "Quello di riserva, mai partito. Lento, nutrito dal sole, e nei crateri è a casa.",
},
polar_atv= {
	name= "Fuoristrada polare",
	description= "Rotola su enormi gomme morbide e si sveglia davvero solo nella neve.",
},
daredevil= {
	name= "Scavezzacollo",
	description= "Una moto con un teschio per fanale. Al teschio piace la velocità.",
},
vintage_car= {
	name= "Auto d'epoca",
	description= "Cromature, pelle e predellini. È sopravvissuta a due guerre e a tutti i proprietari.",
},
ny_oven_vehicle= {
	name= "Stufa da viaggio",
	description= "Va «per volere del luccio», a un ceppo al chilometro. Ci puoi cucinare e dormire.",
},
hw_wings= {
	name= "Ali di pipistrello",
	description= "Si allacciano alle spalle e al resto pensano loro. Viaggia leggero.",
},
magic_carpet= {
	name= "Tappeto volante",
	description= "È stato appeso a un muro trent'anni senza dirlo a nessuno.",
},
hw_ship= {
	name= "Nave volante",
	description= "L'equipaggio è morto da un pezzo e fa ancora i turni di guardia.",
},

-- Wrecks
broken_moto= {
	name= "Moto abbandonata",
	description= "Nel fosso, con la chiave inserita. A piedi il motociclista non è andato lontano.",
},
broken_vaz2101= {
	name= "Žiguli abbandonata",
	description= "Sul portapacchi ci sono piantine mai arrivate alla dacia.",
},
broken_uaz= {
	name= "UAZ abbandonato",
	description= "Dal cofano è cresciuta una betulla. Il telaio è sano.",
},
broken_gaz24= {
	name= "Volga abbandonata",
	description= "Il tassametro segna ancora tre rubli e quaranta.",
},
broken_uaz452= {
	name= "Furgone abbandonato",
	description= "Una croce rossa sul fianco, e niente barella.",
},
broken_gaz24_black= {
	name= "Volga nera abbandonata",
	description= "Chi ci viaggiava sapeva dov'era il rifugio. È arrivato tardi.",
},
broken_gaz66= {
	name= "GAZ-66 abbandonato",
	description= "È rimasto indietro rispetto alla colonna, perciò ne resta qualcosa.",
},
broken_zil130= {
	name= "ZIL abbandonato",
	description= "Sul fianco c'è scritto PANE. Altri hanno già controllato.",
},
broken_kamaz= {
	name= "KamAZ abbandonato",
	description= "La cabina è ribaltata in avanti: l'autista contava di metterci un minuto.",
},
broken_kraz255= {
	name= "KrAZ abbandonato",
	description= "Sprofondato fino agli assali, e senza fretta.",
},
broken_bardak= {
	name= "Blindato abbandonato",
	description= "Andava a misurare le radiazioni. Le ha misurate.",
},
broken_t72= {
	name= "Carro armato abbandonato",
	description= "I portelli sono chiusi da dentro. Ci vorrà un cannello.",
},
broken_mi24= {
	name= "Elicottero abbattuto",
	description= "Le pale pendono a terra come rami di salice.",
},

-- Fires and buildings
fireplace= {
	name= "Falò",
	description= "Luce, calore e un pasto caldo.",
},
a_oven= {
	name= "Stufa",
	description= "Scalda, cuoce, asciuga e tace.",
},
a_oven_on= {
	name= "Stufa accesa",
	description= "Tre pezzi di legna la tengono calda un giorno e una notte.",
},
forge= {
	name= "Fucina",
	description= "Martello, incudine e pazienza.",
},
forge_on= {
	name= "Fucina accesa",
	description= "Le braci sono bianche. Batti finché durano.",
},
forge_of_ignat= {
	name= "Fucina di Ignat",
},
blast_furnace= {
	name= "Altoforno",
	description= "Caricalo di rottami e carbone, e in un giorno restituisce acciaio.",
},
blast_furnace_work= {
	name= "Altoforno, in fusione",
},
blast_furnace_done= {
	name= "Altoforno, fusione conclusa",
},
arc_furnace= {
	name= "Forno ad arco",
	description= "Un fulmine addomesticato in un vaso di mattoni. Nient'altro fonde il titanio.",
},
hovel= {
	name= "Riparo",
	description= "Pali e rami d'abete. Tiene lontane la rugiada e buona parte delle stelle.",
},
pithouse= {
	name= "Capanna interrata",
	description= "Un buco col tetto. Asciutto, stretto e del tutto invisibile dalla strada.",
},
abandoned_house= {
	name= "Casa abbandonata",
	description= "L'ultimo foglio strappato dal calendario è di agosto. Mezzo tetto funziona ancora.",
},
home_lvl1= {
	name= "Capanna",
	description= "Un tetto, una porta e una finestra sul lato da cui arriva la gente.",
},
wood_house= {
	name= "Casa di tronchi",
	description= "Quattro pareti e una stufa. Fa passare la voglia di partire.",
},
brick_house= {
	name= "Casa di mattoni",
	description= "Chi costruisce così ha intenzione di invecchiare.",
},
fallout_shelter= {
	name= "Rifugio antiatomico",
	description= "Cemento, piombo e filtri: qui il contatore tace. Un po' tardi, ma è tuo.",
},
plank_bed= {
	name= "Tavolaccio",
	description= "Duro, ma mezzo metro più su di ciò che striscia.",
},
spring_bed= {
	name= "Letto a molle",
	description= "Cede come un'amaca e cigola come a casa.",
},
basement= {
	name= "Cantina",
	description= "Il freddo custodisce le scorte meglio di un lucchetto.",
},
ice_house= {
	name= "Ghiacciaia",
	description= "Quaggiù è febbraio tutto l'anno. La carne dura cinque volte tanto.",
},
well= {
	name= "Pozzo",
	description= "Acqua tua, da bollire. Interi villaggi sono cominciati con meno.",
},
water_purifier= {
	name= "Depuratore d'acqua",
	description= "Sabbia, carbone, tela. Sopra palude, sotto rugiada.",
},
water_purifier_off= {
	name= "Depuratore d'acqua (intasato)",
	description= "Ormai gocciola e basta. È ora di cambiare carbone e sabbia.",
},
greenhouse= {
	name= "Serra",
	description= "Dietro il vetro appannato è sempre maggio.",
},
a_workbench= {
	name= "Banco da lavoro",
	description= "Una morsa, una sega e un chiodo per ogni attrezzo. Nell'erba non si perde più niente.",
},
chem_reactor= {
	name= "Reattore chimico",
	description= "Ricava benzina dal carbone e gomma dall'alcol. Tieni d'occhio il manometro.",
},
wind_generator= {
	name= "Generatore eolico",
	description= "Il vento è l'unico fornitore che consegna ancora.",
},
isotope_generator= {
	name= "Generatore a isotopi",
	description= "Corrente per trent'anni, senza rumore né carburante. Intorno la neve si scioglie.",
},
a_chemistry_station= {
	name= "Banco chimico",
	description= "Una cappa, un distillatore elettrico e un piano corroso fino a sembrare un mappamondo.",
},
}
