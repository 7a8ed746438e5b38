return {
-- What is done with tools, fires and machines, and what becomes of them
handiwork= {
	takeApart= "Zerlegen",
	confirmApart= "Zerlegen? Zusammensetzen lässt es sich nicht mehr.",
	unravel= "Auftrennen",
	tear= "Zerreißen",
	clean= "Entrosten",
	wash= "Kleidung waschen",
	sharpen= "Schärfen",
	charge= "Aufladen",
	pedal= "Strom strampeln",
	squeeze= "Aufpumpen",
	newBatteries= "Batterien wechseln",
	swapBattery= "Batterie wechseln",
	refuel= "Tanken",
	drain= "Tank ablassen",
	blast= "Fels sprengen",
	stunFish= "Fische sprengen",
	rubFire= "Feuer reiben",
	kindle= "Anzünden",
	feed= "Holz nachlegen",
	feedCoal= "Kohle nachlegen",
	feedFlame= "Flamme füttern",
	smelt= "Füllen und anzünden",
	tap= "Metall entnehmen",
	filter= "Wasser reinigen",
	newCharcoal= "Füllung wechseln",
	build= "Bauen",
	built= "Fertig",
	smelted= "Schmelze beendet",
	wentOut= "Erloschen",
	ranDry= "Kein Treibstoff",
	ranFlat= "Leer",
	clogged= "Verstopft",
	damagedVehicle= "Weiter kam es aus eigener Kraft nicht. Mit Teilen und Geduld kommt es weiter.",
	brokenTool= "Zum Wegwerfen zu schade. Es lässt sich noch flicken.",
	flatLight= "Kein Funken Licht. Die Lampe ist heil, sie will nur geladen werden.",
	flatWelder= "Die Elektrode klebt nur noch. Nötig ist eine frische Batterie oder ein Generator.",
},

-- Any tool of a kind
knife_tag= "Messer",
axe_tag= "Axt",
blade_tag= "Messer oder Axt",
firearm_tag= "Schusswaffe",
shovel_tag= "Spaten",
needle_tag= "Nadel",
pan_tag= "Topf",
anvil_tag= "Amboss",
fire_source= "Feuerquelle",
power_tag= "Stromquelle",
fishing_rod_tag= "Angel",
spirits_tag= "Schnaps",
smoke_tag= "Etwas zu rauchen",
seed_tag= "Saatgut",
meat_can_tag= "Dose Fleisch",
hw_mask_tag= "Maske",

-- Materials and parts
wood= {
	name= "Holz",
	description= "Wärme, Wände und die Hälfte aller Werkzeuge.",
},
flint= {
	name= "Feuerstein",
	description= "Bricht zu Klingen und gibt Funken. Die Menschheit kam damit lange aus.",
},
stone= {
	name= "Stein",
	description= "Eins der wenigen Dinge, von denen es seit dem Krieg mehr gibt.",
},
clay= {
	name= "Lehm",
	description= "Klebt an den Stiefeln, am Spaten und mit Glück an sich selbst.",
},
sand= {
	name= "Sand",
	description= "Für Mörtel, Glas und Filter. Der Rest landet im Essen.",
},
coal= {
	name= "Kohle",
	description= "Ein Wald, der lange aufs Brennen gewartet hat.",
},
ash= {
	name= "Asche",
	description= "Lauge, Glas und Salpeter beginnen mit dem Feuer von gestern.",
},
resin= {
	name= "Harz",
	description= "Die Kiefer schließt damit ihre Wunden. Für Boote reicht es auch.",
},
string= {
	name= "Garn",
	description= "Für Knöpfe, Segel und Haut.",
},
rope= {
	name= "Seil",
	description= "Zu viel davon hat man nie.",
},
trapie= {
	name= "Lumpen",
	description= "Früher ein Hemd, bald ein Verband.",
},
rags2= {
	name= "Stoff",
	description= "Ein ganzes Stück ohne ein Loch. Fast zu schade zum Schneiden.",
},
bresent= {
	name= "Zeltplane",
	description= "Steht von selbst und lässt keinen Regen durch.",
},
animal_skin= {
	name= "Rohe Haut",
	description= "Muss gegerbt werden, und zwar bald.",
},
boiled_skin= {
	name= "Gekochte Haut",
	description= "Steif wie Sperrholz, aber sie riecht nicht mehr.",
},
prepared_skin= {
	name= "Leder",
	description= "Stiefel, Gürtel, Rüstung.",
},
bone= {
	name= "Knochen",
	description= "Nadeln, Leim, Brühe.",
},
chitin= {
	name= "Chitin",
	description= "Eine Platte von einem kalbsgroßen Insekt. Leichter als Eisen und kaum weicher.",
},
wax= {
	name= "Wachs",
	description= "Riecht nach Honig und Kirche. Die Bienen waren dagegen.",
},
bee_queen_head= {
	name= "Bienenköniginkopf",
	description= "Fünf Augen, und alle merken sich dich. Aufkäufer zahlen gut dafür.",
},
scrap_metal= {
	name= "Schrott",
},
x_can= {
	name= "Leere Dose",
	description= "Blank geleckt. Becher, Lampe oder Topf, je nach Not.",
},
lead= {
	name= "Blei",
	description= "Weiches Metall für harte Zeiten.",
},
copper= {
	name= "Kupfer",
	description= "Meterweise aus Wänden gezogen.",
},
iron= {
	name= "Eisen",
	description= "Schwer, ehrlich, in der Esse aufbrausend.",
},
aluminium= {
	name= "Aluminium",
	description= "Das Metall der Flugzeuge und Kantinenlöffel.",
},
steel= {
	name= "Stahl",
	description= "Eisen mit Schulabschluss.",
},
titan_ore= {
	name= "Titanerz",
	description= "Ein schwerer schwarzer Stein. Gewöhnliches Feuer beeindruckt ihn nicht.",
},
titan= {
	name= "Titan",
	description= "Ging in U-Boote und am Pförtner vorbei in Gartenspaten.",
},
gold= {
	name= "Gold",
	description= "Man kann es nicht essen und nicht schärfen, und doch wird dafür getötet.",
},
metal_plate= {
	name= "Eisenblech",
	description= "Ein Dach, eine Tür oder ein Brustpanzer. Scheppern tut es immer.",
},
armortile= {
	name= "Panzerplatte",
	description= "Sie hat eine einzige Delle. Darüber war jemand sehr froh.",
},
nail= {
	name= "Nägel",
	description= "Gerade klopfen, und sie sind neu.",
},
screw= {
	name= "Schrauben",
	description= "Man braucht sie immer einzeln.",
},
provoloka= {
	name= "Draht",
	description= "Hält zusammen, was noch da ist.",
},
water_pipe= {
	name= "Wasserrohr",
	description= "Außen rostig, innen gesund. Wie viele hier.",
},
tape= {
	name= "Isolierband",
	description= "Es ist blau. Es repariert alles.",
},
sandpaper= {
	name= "Schleifpapier",
	description= "Nimmt Rost, Grate und Fingerabdrücke ab.",
},
bone_glue= {
	name= "Knochenleim",
	description= "Hält wie der Tod und riecht auch so.",
},
glue_tube= {
	name= "Klebstofftube",
	description= "Auftragen, fünfzehn Minuten warten, fest andrücken. Raum lüften.",
},
rubber= {
	name= "Gummi",
	description= "Aus Reifen geschnitten, die nirgends mehr hinmüssen.",
},
rubber_part= {
	name= "Dichtungen",
	description= "Gummi für eine Kopeke zwischen dir und einer Ölpfütze.",
},
electrodes= {
	name= "Elektroden",
	description= "Trocken lagern und nicht in den Bogen sehen.",
},
glass= {
	name= "Glas",
	description= "Pass auf die Finger auf.",
},
brick= {
	name= "Ziegel",
	description= "Das Haus ist weg, der Ziegel ist wie neu.",
},
firebrick= {
	name= "Schamottstein",
	description= "Blass, schwer und von fünfzehnhundert Grad unbeeindruckt.",
},
cement= {
	name= "Zement",
	description= "Ein Sack, der weder nass noch gestohlen wurde. Seltsam genug.",
},
sulfur= {
	name= "Schwefel",
	description= "Gelb, stinkend, vielversprechend.",
},
saltpeter= {
	name= "Salpeter",
	description= "Früher wollten ihn auch die Gärtner.",
},
gunpowder= {
	name= "Schießpulver",
	description= "Halt es trocken. Halt es vom Feuer fern. Halt es fest.",
},
plastic_explosives= {
	name= "Plastiksprengstoff",
	description= "Knetet sich wie Kitt. Nicht für Fenster verwenden.",
},
oil= {
	name= "Maschinenöl",
	description= "Was knarrt, bittet genau darum.",
},
sulfuric_acid= {
	name= "Schwefelsäure",
	description= "Säure ins Wasser, nie umgekehrt. Das Einzige, was von der Schule geblieben ist.",
},
washing_powder= {
	name= "Waschpulver",
	description= "Entfernt Fett, Blut und einen Teil des Fallouts.",
},
tanning_solution= {
	name= "Gerblauge",
	description= "Rinde und Lauge. Deine Hände bleiben braun bis zum Frühjahr.",
},
poison= {
	name= "Gift",
	description= "Beschrifte die Flasche. Dann beschrifte sie noch mal.",
},
cartridge_d4= {
	name= "Patronenhülse",
	description= "Sie hat sich einmal geäußert und lässt sich zu einem zweiten Mal überreden.",
},
capsule= {
	name= "Zündhütchen",
	description= "Der kleinste Teil eines Schusses, und an den kommt man am schwersten.",
},
weapons_parts= {
	name= "Waffenteile",
},
gasmask_filter= {
	name= "Gasmaskenfilter",
	description= "Atme ein. Gut. Das war der Filter.",
},
cable= {
	name= "Kabel",
	description= "Darin fließt nichts mehr.",
},
coil= {
	name= "Spule",
	description= "Ein kleines Ding, ohne das ein großes stillsteht.",
},
electronic_part= {
	name= "Platine",
	description= "Grün, klug, tot.",
},
capacitor= {
	name= "Kondensator",
	description= "Groß wie ein Gurkenglas und wochenlang nachtragend. Nie beide Enden anfassen.",
},
batteryaaa= {
	name= "Batterien",
	description= "Leck dran: Doch, da ist noch was drin.",
},
accumulator= {
	name= "Autobatterie",
	description= "Zwölf Volt und zwölf Kilo.",
},
accumulator_discharged= {
	name= "Autobatterie (leer)",
	description= "Heil, aber leer. Braucht einen Generator oder vier Stunden Pedaltreten.",
},
accumulator_broken= {
	name= "Tote Autobatterie",
	description= "Die Platten sind trocken. Frische Säure weckt sie vielleicht; sonst ist sie eine Kiste Blei.",
},
nuclear_battery= {
	name= "Atombatterie",
	description= "Aus einem Leuchtturm in der Arktis. Immer warm, und das sollte dir zu denken geben.",
},
electro_motor= {
	name= "Elektromotor",
	description= "Aus einer Waschmaschine. Dreh ihn selbst, und er gibt Strom zurück.",
},
electro_motor_big= {
	name= "Großer Elektromotor",
	description= "Früher zog er einen Aufzug neun Stockwerke hoch. Jetzt ziehst du ihn.",
},
electro_engine= {
	name= "Fahrmotor",
	description= "Die Kraft eines Oberleitungsbusses, ohne Leitung.",
},
bicycle_part= {
	name= "Fahrradteile",
	description= "Kette, Ritzel und ein Lager, dem eine Kugel fehlt.",
},
moto_part= {
	name= "Motorradteile",
	description= "Passen an jede Marke, wenn man eine Feile hat.",
},
auto_part= {
	name= "Autoteile",
	description= "Dafür stand man drei Jahre an. Jetzt liegen sie am Straßenrand.",
},
spark_plug= {
	name= "Zündkerze",
	description= "Ausglühen, abkratzen, beschimpfen, in dieser Reihenfolge.",
},
tire= {
	name= "Reifen",
	description= "Fast kahl, aber er hält Luft.",
},
small_engine= {
	name= "Kleiner Motor",
	description= "Zweitakter, fünf PS, springt beim elften Zug an.",
},
car_engine= {
	name= "Automotor",
	description= "Vier Zylinder, an guten Tagen alle.",
},
diesel_engine= {
	name= "Dieselmotor",
	description= "Mehr als eine halbe Tonne Gusseisen, die auch mit Lampenöl liefe.",
},
gas= {
	name= "Benzin",
	description= "Neues macht keiner mehr. Man zählt in Millilitern.",
},
diesel= {
	name= "Diesel",
	description= "Das trinken die schweren Laster. Aus dem Ärmel geht der Geruch nie.",
},

-- Tools
can_opener= {
	name= "Dosenöffner",
	description= "Der Schlüssel zum Besten, was die Zivilisation hinterließ.",
},
flint_knife= {
	name= "Steinmesser",
	description= "Das älteste Modell auf dem Markt.",
},
kitchen_knife= {
	name= "Küchenmesser",
	description= "Es vermisst Zwiebeln.",
},
knife= {
	name= "Messer",
	description= "Schneidet Brot und Seil und jedem das Wort ab.",
},
knife2= {
	name= "Jagdmesser",
	description= "Nummeriert und einst genehmigungspflichtig. Häutet einen Elch ohne Nachschleifen.",
},
steel_knife= {
	name= "Stahlmesser",
	description= "Aus einer Lasterfeder geschmiedet. Rasiert dir den Unterarm.",
},
titan_knife= {
	name= "Titanmesser",
	description= "Wiegt nichts, rostet nie, wird vererbt.",
},
flint_axe= {
	name= "Steinaxt",
	description= "Stein, Stock und Geduld.",
},
axe_rust= {
	name= "Rostige Axt",
	description= "Sie kaut mehr, als sie hackt. Unterm Rost ist anständiges Eisen.",
},
axe= {
	name= "Axt",
	description= "Für Brennholz, Türen und den ersten Eindruck.",
},
steel_axe= {
	name= "Stahlaxt",
	description= "Geht durch eine Birke, als frage sie nach dem Weg.",
},
titan_axe= {
	name= "Titanaxt",
	description= "Eher geht der Wald aus als die Schneide.",
},
chainsaw= {
	name= "Kettensäge",
	description= "Holz für den Winter an einem Vormittag, und der ganze Bezirk weiß, wo du bist.",
},
hacksaw= {
	name= "Metallsäge",
	description= "Jedes Vorhängeschloss ist nur eine Frage der Zeit.",
},
steel_hacksaw= {
	name= "Gehärtete Metallsäge",
	description= "Geht fast ohne Quietschen durch Fenstergitter.",
},
wood_shovel= {
	name= "Holzspaten",
	description= "Besser als bloße Hände, wenn auch nicht lange.",
},
shovel= {
	name= "Spaten",
	description= "Gräbt Beete und Gräber gleich gern.",
},
steel_shovel= {
	name= "Stahlspaten",
	description= "Schneidet Wurzeln und Frostboden, ohne sich zu biegen.",
},
pickaxe= {
	name= "Spitzhacke",
	description= "In den Bergen gibt es Kohle für jeden, der das Kreuz dazu hat.",
},
breakage= {
	name= "Brecheisen",
	description= "Ein Schlüssel für alle Türen der Union.",
},
titan_breakage= {
	name= "Titanbrecheisen",
	description= "Halb so schwer, und nachgeben muss immer die Tür.",
},
explosive_pack= {
	name= "Sprengladung",
	description= "Pappe, Pulver und eine kurze Lunte. Für Steinbrecher und ungeduldige Angler.",
},
stone_hammer= {
	name= "Steinhammer",
	description= "Trifft den Nagel etwa so oft wie den Daumen.",
},
hammer= {
	name= "Hammer",
	description= "Alles ist ein Nagel, wenn man sich Mühe gibt.",
},
instruments_kit= {
	name= "Werkzeugsatz",
	description= "Jeder Schlüssel außer dem, den du brauchst.",
},
tools_kit= {
	name= "Universalwerkzeug",
	description= "Messer, Säge, Stemmeisen, Ahle und Schlüssel, jedes in seiner Schlaufe.",
},
titan_tools_kit= {
	name= "Titanwerkzeug",
	description= "Gebaut für eine Raumstation. Sogar Axt und Spaten sind dabei, falls die Landung misslingt.",
},
rail_anvil= {
	name= "Behelfsamboss",
	description= "Ein Klumpen Schrott auf einem Baumstumpf. Klingt falsch, hält aber still.",
},
anvil= {
	name= "Amboss",
	description= "Zweiunddreißig Kilo Ruhe.",
},
bone_needle= {
	name= "Knochennadel",
	description= "Dick, stumpf und seit vierzigtausend Jahren im Dienst.",
},
sewing= {
	name= "Nadel und Fingerhut",
	description= "Flickt Hosen und Menschen.",
},
instruments_kit2= {
	name= "Nähzeug",
	description= "Eine Keksdose. Wie immer sind keine Kekse drin.",
},
tin_pot= {
	name= "Blechtopf",
	description= "Fasst eine Portion und ist nach zwanzig durchgebrannt.",
},
clay_pot= {
	name= "Tontopf",
	description= "Schief, aber dem Brei ist das gleich.",
},
pan= {
	name= "Kochtopf",
	description= "Emailliert, mit einer Mohnblume. War mal ein Hochzeitsgeschenk.",
},
cauldron= {
	name= "Kessel",
	description= "Gusseisen. Darin kochen noch deine Enkel, falls es welche gibt.",
},
chem_set= {
	name= "Behelfslabor",
	description= "Gläser, ein Schlauch und eine Dose als Brenner. Beim Mischen den Wind im Rücken haben.",
},
instruments_kit3= {
	name= "Chemikerset",
	description= "Kolben mit echten Teilstrichen. Jetzt weißt du, wie viel davon explodiert ist.",
},
ember= {
	name= "Glut",
	description= "Hat dich zwei Blasen gekostet. Reicht für ein Feuer, wenn du dich beeilst.",
},
tinder_box= {
	name= "Feuerstahl",
	description= "Zehn Funken, ein Feuer, fünf Flüche.",
},
fire_matches= {
	name= "Streichhölzer",
	description= "Zähl sie.",
},
lighter= {
	name= "Feuerzeug",
	description= "Ein Daumen, eine Flamme.",
},
lighter2_fuel= {
	name= "Benzinfeuerzeug",
	description= "Klick, und du hast Feuer. Ein kleines Wunder, das mit Benzin läuft.",
},
primus= {
	name= "Benzinkocher",
	description= "Eine Küche, die in den Rucksack passt. Pumpen, Düse freistechen, Augenbrauen in Sicherheit bringen.",
},
primus_off= {
	name= "Benzinkocher (leer)",
	description= "Ein Liter Benzin, und er faucht wieder.",
},
blowtorch= {
	name= "Lötlampe",
	description= "Sie brüllt, spuckt blau und schmilzt fast alles.",
},
welder= {
	name= "Schweißgerät",
	description= "Verbindet, was nie verbunden werden sollte. Eine Autobatterie reicht für fünfundzwanzig Nähte.",
},
pedal_generator= {
	name= "Pedalgenerator",
	description= "Verwandelt Brei in Strom, zu einem schlechten Kurs.",
},
generator_fuel= {
	name= "Generator",
	description= "Rattert, stinkt und liefert zweihundertzwanzig Volt altes Leben.",
},
generator= {
	name= "Generator (leer)",
	description= "Er bittet um fünf Liter Benzin und etwas Öl.",
},
motor_pump= {
	name= "Motorpumpe",
	description= "Saugt am einen Ende Sumpf an und gibt am anderen Trinkwasser aus.",
},
fishing_rod1= {
	name= "Haselrute",
	description= "Eine Gerte, ein Faden und ein Dorn. Die Fische sind auch nicht mehr, was sie waren.",
},
fishing_rod2= {
	name= "Angelrute",
	description= "Hauptsächlich zum Am-Wasser-Sitzen.",
},
fishing_rod3= {
	name= "Spinnrute",
	description= "Wirft bis zur Flussmitte, wo die mit den Zähnen wohnen.",
},
whetstone= {
	name= "Wetzstein",
	description= "Draufspucken und Zeit lassen. Gibt Messer oder Axt etwas Leben zurück.",
},
repair_kit_weapon= {
	name= "Waffen-Reparaturset",
	description= "Federn, Stifte und ein Öler. Reicht für eine Waffe.",
},
repair_kit_transport= {
	name= "Fahrzeug-Reparaturset",
	description= "Alles, was gewöhnlich kaputtgeht, in einer Kiste. Reicht für ein Fahrzeug.",
},
sleeping_bag= {
	name= "Schlafsack",
	description= "Wattiert, und er riecht noch nach Liedern am Lagerfeuer.",
},
tent= {
	name= "Zelt",
	description= "Ein Dach zum Tragen. Bei Regen nicht an die Plane kommen.",
},

-- Lights
torch= {
	name= "Fackel",
	description= "Brennt eine Nacht. Qualmt eine Woche.",
},
candle= {
	name= "Kerze",
	description= "Beleuchtet von der Welt ungefähr einen Tisch.",
},
oil_lamp= {
	name= "Sturmlaterne",
	description= "Verbrennt alles, was nach Treibstoff riecht, und der Wind ist ihr gleich.",
},
oil_lamp_off= {
	name= "Sturmlaterne (leer)",
	description= "Sie will ein Glas Treibstoff und einen neuen Docht.",
},
flashlight= {
	name= "Wegwerftaschenlampe",
	description= "Die Batterie ist eingeschweißt. Stirbt sie, stirbt der Rest mit.",
},
flashlight1= {
	name= "Dynamolampe",
	description= "Braucht keine Batterien, nur ein Handgelenk. Brummt wie ein Käfer.",
},
flashlight2= {
	name= "Taschenlampe",
	description= "Erfunden fürs Lesen unter der Decke.",
},
flashlight3= {
	name= "Sarja-Taschenlampe",
	description= "Wenn sie ausgeht, gegen das Knie klopfen.",
},
flashlight4= {
	name= "Grubenlampe",
	description= "Leuchtet, wohin du siehst, und lässt beide Hände für die Beute frei.",
},
flashlight5= {
	name= "Armeetaschenlampe",
	description= "Übersteht Wasser, Frost und einen Feldwebel.",
},
flashlight6= {
	name= "Suchscheinwerfer",
	description= "Läuft mit Autobatterie. Keller haben vor ihm keine Geheimnisse.",
},
flashlight7= {
	name= "Laborlampe",
	description= "Ein kaltes, gleichmäßiges Licht, das zeigt, was man lieber übersehen hätte.",
},
flashlight_gold= {
	name= "Goldene Taschenlampe",
	description= "Graviert für fünfzig Dienstjahre. Wertsachen kriechen geradezu in ihren Strahl.",
},
haunted_lantern= {
	name= "Spuklaterne",
	description= "Darin wohnt jemand. Er mag Knochen und weiß, wo etwas versteckt ist.",
},
ny_lamp= {
	name= "Neujahrslaterne",
	description= "In ihrem Licht sieht jede Ruine aus, als erwarte man Gäste.",
},

-- Vehicles
cart= {
	name= "Schubkarre",
	description= "Ein Rad, zwei Griffe, und dein Rücken hat frei.",
},
telega= {
	name= "Karren",
	description= "Fasst einen ganzen Hausstand. Rate, wer das Pferd ist.",
},
bicycle= {
	name= "Fahrrad",
	description= "Leise, will kein Benzin, und die Klingel geht noch.",
},
bicycle_cart= {
	name= "Fahrrad mit Anhänger",
	description= "Bergab versucht der Anhänger zu überholen.",
},
raft= {
	name= "Floß",
	description= "Stämme, Seil und Hoffnung. Den Rest erledigt der Fluss.",
},
rowboat= {
	name= "Ruderboot",
	description= "Geteert und innen fast trocken. Nimm eine Dose zum Schöpfen mit.",
},
motorboat= {
	name= "Motorboot",
	description= "Flüsse haben keine Schlaglöcher und keine Kontrollposten.",
},
motocart= {
	name= "Motorkarren",
	description= "Ein Karren, der einen Motor bekam und keine Bremsen.",
},
moto= {
	name= "Motorrad",
	description= "Der Stolz des Dorfes. Kommt überall durch, wo eine Kuh durchkommt.",
},
chopper= {
	name= "Chopper",
	description= "Ein Automotor zwischen den Knien. Zwei Städte weiter schon zu hören.",
},
classic_mobile= {
	name= "Garagenauto",
	description= "Keine zwei Teile kannten sich vorher. Es fährt trotzdem.",
},
vaz2101= {
	name= "WAS-2101",
	description= "Jemand hat neun Jahre darauf gespart. Bleib auf der Straße.",
},
uaz= {
	name= "UAS",
	description= "Bleibt dort stecken, wo andere gar nicht erst hinkommen.",
},
gaz24= {
	name= "GAS-24",
	description= "Ein Sofa auf Rädern, mit einem Kofferraum zum Wohnen.",
},
uaz452= {
	name= "UAS-Bus",
	description= "Geformt wie ein Kastenbrot und ebenso windschnittig. Bringt fast eine Tonne überallhin.",
},
gaz24_black= {
	name= "Schwarzer Wolga",
	description= "Vorhänge, Telefon und acht Zylinder. Sogar die Wölfe treten beiseite.",
},
electro_mobile= {
	name= "Elektroauto",
	description= "Lautlos und muss nie tanken. An das unter dem Sitz denkt man besser nicht.",
},
gaz66= {
	name= "GAS-66",
	description= "Ein Armeelaster, für den Straßen bloß eine Empfehlung sind.",
},
zil130= {
	name= "SIL-130",
	description= "Blaues Fahrerhaus, weiße Nase. Er trug das ganze Land und hat Platz für deine Sachen.",
},
kamaz= {
	name= "KamAS",
	description= "Acht Tonnen auf einmal. Für einen Umzug reicht eine Fahrt.",
},
kraz255= {
	name= "KrAS-255",
	description= "Sechs brusthohe Räder und ein Fahrerhaus aus Holz. Sümpfe weichen aus.",
},
bav485= {
	name= "Schwimmlaster BAW",
	description= "Ein Laster, der am Ufer nicht anhält.",
},
belaz= {
	name= "BelAS",
	description= "Ans Steuer steigt man über eine Leiter. Ein Liter pro Kilometer und vierzig Tonnen hinter dir.",
},
bardak= {
	name= "Spähwagen BRDM",
	description= "Gepanzert, schnell, und er schwimmt. Die Welt siehst du durch einen Schlitz.",
},
t72= {
	name= "T-72",
	description= "Die Kanone ist unbrauchbar, aber ein Wald ist kein Hindernis mehr.",
},
mi8= {
	name= "Mi-8",
	description= "Von oben sieht das Land fast heil aus.",
},
mi24= {
	name= "Mi-24",
	description= "Die schnellste Art, Diesel zu verbrennen.",
},
bardak_parts= {
	name= "Spähwagenteile",
	description= "Grün, gefettet und in Armeepapier gewickelt.",
},
t72_parts= {
	name= "Panzerteile",
	description= "Für das kleinste braucht man zwei Mann.",
},
mi24_parts= {
	name= "Hubschrauberteile",
	description= "Jedes hat sein eigenes Logbuch. Übrig bleiben sollte keins.",
},
rover= {
	name= "Mondrover",
	description= "Das Ersatzstück, das nie flog. Langsam, lebt von Sonnenlicht und ist in Kratern zu Hause.",
},
polar_atv= {
	name= "Polarfahrzeug",
	description= "Rollt auf riesigen weichen Reifen und wird erst im Schnee richtig wach.",
},
daredevil= {
	name= "Draufgänger",
	description= "Ein Motorrad mit Totenschädel als Scheinwerfer. Der Schädel genießt das Tempo.",
},
vintage_car= {
	name= "Oldtimer",
	description= "Chrom, Leder und Trittbretter. Hat zwei Kriege und alle Besitzer überlebt.",
},
ny_oven_vehicle= {
	name= "Fahrender Ofen",
	description= "Fährt auf des Hechtes Geheiß, ein Stück Holz je Kilometer. Man kann darauf kochen und schlafen.",
},
hw_wings= {
	name= "Fledermausflügel",
	description= "An den Schultern festschnallen, den Rest machen sie selbst. Nimm wenig Gepäck.",
},
magic_carpet= {
	name= "Fliegender Teppich",
	description= "Hing dreißig Jahre an der Wand und hat keinem etwas gesagt.",
},
hw_ship= {
	name= "Fliegendes Schiff",
	description= "Die Mannschaft ist lange tot und geht weiter Wache.",
},

-- Wrecks
broken_moto= {
	name= "Verlassenes Motorrad",
	description= "Es liegt im Graben, der Schlüssel steckt. Zu Fuß kam der Fahrer nicht weit.",
},
broken_vaz2101= {
	name= "Verlassener Schiguli",
	description= "Auf dem Dachträger stehen Setzlinge, die nie auf der Datscha ankamen.",
},
broken_uaz= {
	name= "Verlassener UAS",
	description= "Durch die Haube wächst eine Birke. Der Rahmen ist gesund.",
},
broken_gaz24= {
	name= "Verlassener Wolga",
	description= "Der Taxameter zeigt noch drei Rubel vierzig.",
},
broken_uaz452= {
	name= "Verlassener UAS-Bus",
	description= "Ein rotes Kreuz an der Seite, und die Tragen sind weg.",
},
broken_gaz24_black= {
	name= "Schwarzer Wolga (Wrack)",
	description= "Wer darin saß, wusste, wo der Schutzraum ist. Er kam zu spät.",
},
broken_gaz66= {
	name= "Verlassener GAS-66",
	description= "Er fiel hinter seine Kolonne zurück, und darum ist von ihm etwas übrig.",
},
broken_zil130= {
	name= "Verlassener SIL",
	description= "An der Seite steht BROT. Andere haben schon vor dir nachgesehen.",
},
broken_kamaz= {
	name= "Verlassener KamAS",
	description= "Das Fahrerhaus ist gekippt: Der Fahrer dachte, es dauert nur eine Minute.",
},
broken_kraz255= {
	name= "Verlassener KrAS",
	description= "Bis zu den Achsen versunken und nicht in Eile.",
},
broken_bardak= {
	name= "Verlassener Spähwagen",
	description= "Er sollte die Strahlung messen und hat es getan.",
},
broken_t72= {
	name= "Verlassener Panzer",
	description= "Die Luken sind von innen zu. Da hilft nur die Lötlampe.",
},
broken_mi24= {
	name= "Hubschrauberwrack",
	description= "Die Rotorblätter hängen bis zum Boden wie Weidenzweige.",
},

-- Fires and buildings
fireplace= {
	name= "Lagerfeuer",
	description= "Licht, Wärme und warmes Essen.",
},
a_oven= {
	name= "Ofen",
	description= "Er wärmt, kocht, trocknet und schweigt.",
},
a_oven_on= {
	name= "Brennender Ofen",
	description= "Drei Stück Holz halten ihn einen Tag und eine Nacht warm.",
},
forge= {
	name= "Esse",
	description= "Hammer, Amboss und Geduld.",
},
forge_on= {
	name= "Brennende Esse",
	description= "Die Kohlen sind weiß. Schmiede, solange sie es bleiben.",
},
forge_of_ignat= {
	name= "Ignats Esse",
},
blast_furnace= {
	name= "Hochofen",
	description= "Füll ihn mit Schrott und Kohle, und in einem Tag gibt er Stahl zurück.",
},
blast_furnace_work= {
	name= "Hochofen (schmilzt)",
},
blast_furnace_done= {
	name= "Hochofen (fertig)",
},
arc_furnace= {
	name= "Lichtbogenofen",
	description= "Ein zahmer Blitz im Ziegeltopf. Anders schmilzt Titan nicht.",
},
hovel= {
	name= "Unterstand",
	description= "Stangen und Fichtenzweige. Hält den Tau ab und die meisten Sterne.",
},
pithouse= {
	name= "Erdhütte",
	description= "Ein Loch mit Dach. Trocken, eng und von der Straße nicht zu sehen.",
},
abandoned_house= {
	name= "Verlassenes Haus",
	description= "Das letzte Kalenderblatt wurde im August abgerissen. Das halbe Dach tut noch seinen Dienst.",
},
home_lvl1= {
	name= "Hütte",
	description= "Ein Dach, eine Tür und ein Fenster zu der Seite, von der Leute kommen.",
},
wood_house= {
	name= "Blockhaus",
	description= "Vier Wände und ein Ofen. Hier geht man nicht mehr gern weg.",
},
brick_house= {
	name= "Ziegelhaus",
	description= "Wer so baut, hat vor, alt zu werden.",
},
fallout_shelter= {
	name= "Atombunker",
	description= "Beton, Blei und Filter: Hier schweigt der Zähler. Etwas spät, aber deiner.",
},
plank_bed= {
	name= "Pritsche",
	description= "Hart, aber einen halben Meter über allem, was kriecht.",
},
spring_bed= {
	name= "Sprungfederbett",
	description= "Hängt durch wie eine Hängematte und quietscht wie zu Hause.",
},
basement= {
	name= "Keller",
	description= "Kälte bewacht Vorräte besser als jedes Schloss.",
},
ice_house= {
	name= "Eiskeller",
	description= "Hier unten wohnt das ganze Jahr der Februar. Fleisch hält fünfmal so lange.",
},
well= {
	name= "Brunnen",
	description= "Eigenes Wasser, nah. Koch es ab. Ganze Dörfer fingen mit weniger an.",
},
water_purifier= {
	name= "Wasserreiniger",
	description= "Sand, Kohle, Stoff. Oben Sumpf, unten Tau.",
},
water_purifier_off= {
	name= "Wasserreiniger (verstopft)",
	description= "Es tröpfelt nur noch. Zeit für frische Kohle und frischen Sand.",
},
greenhouse= {
	name= "Gewächshaus",
	description= "Hinter dem trüben Glas ist immer Mai.",
},
a_workbench= {
	name= "Werkbank",
	description= "Ein Schraubstock, eine Säge und für jedes Werkzeug ein Nagel. Im Gras geht nichts mehr verloren.",
},
chem_reactor= {
	name= "Chemiereaktor",
	description= "Macht aus Kohle Benzin und aus Alkohol Gummi. Behalte den Druckmesser im Auge.",
},
wind_generator= {
	name= "Windgenerator",
	description= "Der Wind ist der einzige Lieferant, der noch liefert.",
},
isotope_generator= {
	name= "Isotopengenerator",
	description= "Strom für dreißig Jahre, ohne Lärm und Treibstoff. Ringsum schmilzt der Schnee.",
},
a_chemistry_station= {
	name= "Chemietisch",
	description= "Ein Abzug, eine elektrische Destille und eine Tischplatte, in die Säure eine Weltkarte gefressen hat.",
},
}
