return {
stake= {
	name= "Pfahl",
	description= "Eine Stange mit Spitze. Hält Zähne auf Abstand.",
},
nail_club= {
	name= "Nagelkeule",
	description= "Ein Tischbein und eine Handvoll Nägel. Schlecht getischlert, aber unmissverständlich.",
},
custom_spear= {
	name= "Eigenbauspeer",
	description= "Eine Blechklinge am Schrubberstiel. So viel Respekt bekam er noch nie.",
},
racer_bat= {
	name= "Raserschläger",
	description= "Die Spielregeln kennt hier keiner. Die Straßenbanden kommen ohne aus.",
},
mlp= {
	name= "Feldspaten",
	description= "An drei Seiten geschliffen. Die Vorschrift erwähnt nur das Graben.",
},
iron_spear= {
	name= "Saufeder",
	description= "Die Querstange hindert den Keiler daran, am Schaft zu dir heraufzukommen.",
},
shashka= {
	name= "Kosakensäbel",
	description= "Siebzig Jahre am Teppich überm Sofa, und er rasiert noch.",
},
chitin_spear= {
	name= "Chitinspeer",
	description= "Der Kiefer einer Soldatenameise auf Eschenholz. Geht leichter hinein als heraus.",
},
berdish= {
	name= "Bardiche",
	description= "Aus dem Schulbuch abgemalt, aus einer Lasterfeder geschmiedet. Braucht Platz.",
},
steel_spear= {
	name= "Stahlspeer",
	description= "Zwei Meter gehärtetes Argument. Geht durch eine Autotür und durch den, der dahinter steht.",
},
shock_mace= {
	name= "Schockkeule",
	description= "Ein Straßenbahnkondensator am Titanstiel. Nur am blauen Isolierband anfassen.",
},
crossbow= {
	name= "Armbrust",
	description= "Ein Brett, ein Blechstreifen und eine Wäscheleine. Leise, und das zählt.",
},
crossbow2= {
	name= "Jagdarmbrust",
	description= "Der Bogen war eine Autofeder. Fällt einen Elch, ohne den Wald zu wecken.",
},
crossbow3= {
	name= "Kriegsarmbrust",
	description= "Rollen, Stahlseil und Winde. Ein Helm bremst den Bolzen nur.",
},
pm= {
	name= "Makarow",
	description= "Acht Schuss, und Flaschen öffnet sie auch. Jeder Dorfpolizist hatte eine.",
},
nagant= {
	name= "Nagant-Revolver",
	description= "Er hat den Zaren überlebt, die Revolution und nun alle anderen.",
},
tt= {
	name= "TT-Pistole",
	description= "Keine Sicherung und kein Respekt vor Wattejacken.",
},
mauser= {
	name= "Mauser",
	description= "Eine Kommissarspistole mit Silberschild. Der Name wurde zweimal abgefeilt.",
},
aps= {
	name= "Stetschkin",
	description= "Eine Pistole, die sich für ein Maschinengewehr hält. Zwanzig Schuss in einem Atemzug.",
},
armorpiercer= {
	name= "Panzerknacker",
	description= "Eine Gewehrpatrone in einer Pistole. Das Handgelenk gewöhnt sich daran, die Rüstung nicht.",
},
homemade_rifle= {
	name= "Rohrflinte",
	description= "Zwei Rohre und ein Nagel. Beim Schießen das Gesicht abwenden.",
},
izh= {
	name= "Isch-Flinte",
	description= "Ein Lauf, eine Chance. Stand in jeder zweiten Kate hinter der Tür.",
},
izh_short= {
	name= "Abgesägte Isch",
	description= "Für Enten taugt sie nicht mehr. Für Treppenhäuser umso mehr.",
},
toz= {
	name= "TOZ-Flinte",
	description= "Zwei Läufe und eine gravierte Schnepfe. Jemand bekam sie zur Rente.",
},
toz_short= {
	name= "Abgesägte TOZ",
	description= "Passt unter den Mantel und fegt ein Zimmer leer.",
},
saiga= {
	name= "Saiga",
	description= "Ein Sturmgewehr, mit Schrot großgezogen. Für eilige Jäger.",
},
pepperbox= {
	name= "Pfefferbüchse",
	description= "Vier Läufe an einem Abzug. Lehn dich vorher irgendwo an.",
},
homemade_gun= {
	name= "Schießrohr",
	description= "Ein platt geklopftes Rohr auf einem Brett. An beiden Enden gefährlich, vorn etwas mehr.",
},
musket= {
	name= "Muskete",
	description= "Von vorn geladen wie vor dreihundert Jahren. Der Fortschritt ist einmal im Kreis gelaufen.",
},
custom_rifle= {
	name= "Eigenbaugewehr",
	description= "Der Verschluss war ein Schuppenriegel. Schießt eine Handbreit zu weit links, aber das zuverlässig.",
},
mosin= {
	name= "Mosin-Gewehr",
	description= "Neunundneunzig Jahre im Dienst. Es ist nichts drin, was kaputtgehen könnte.",
},
mosin_short= {
	name= "Abgesägtes Mosin",
	description= "Ein Meter Flamme und irgendwo darin eine Kugel.",
},
mosin_sniper= {
	name= "Mosin mit Optik",
	description= "Ein ausgesuchter Lauf und ein Glas, das den Ärger vierfach heranholt.",
},
revolver_rifle= {
	name= "Revolvergewehr",
	description= "Sechs Kammern und ein langer Lauf. Die linke Hand bleibt hinter der Trommel.",
},
svt= {
	name= "SWT-Gewehr",
	description= "Lädt selbst nach und schmollt, wenn man es nicht putzt.",
},
svd= {
	name= "SWD",
	description= "Schlichtet einen Streit auf achthundert Meter, bevor er beginnt.",
},
svu= {
	name= "SWU",
	description= "Kurz, leise und nie ausgegeben. Die Zeichnungen waren so weit, das Land nicht.",
},
pps= {
	name= "PPS",
	description= "In einer belagerten Stadt aus Blech gestanzt. Sie kennt solche Zeiten.",
},
ppsh= {
	name= "PPSch",
	description= "Die Trommel ist in einem Abend gefüllt und in fünf Sekunden leer.",
},
custom_ar= {
	name= "Eigenbau-Sturmgewehr",
	description= "Eine Bettfeder lädt nach. Meist hört es auf, wenn du loslässt.",
},
aks74u= {
	name= "AKS-74U",
	description= "Für Panzerfahrer gebaut, von Verkehrspolizisten geliebt. Lauter, als sie aussieht.",
},
ak74_single= {
	name= "AK-74",
	description= "In der Schule hast du sie auf Zeit zerlegt. Endlich etwas fürs Leben gelernt.",
},
abakan= {
	name= "Abakan",
	description= "Ein Versuchsgewehr. Die zweite Kugel ist fort, ehe die Schulter von der ersten erfährt.",
},
custom_mg= {
	name= "Eigenbau-MG",
	description= "Die Hälfte war ein Fahrrad. So klappert es auch.",
},
rpk74= {
	name= "RPK-74",
	description= "Der große Bruder des Sturmgewehrs: längerer Lauf, zwei Beine und Appetit.",
},
dp= {
	name= "DP-Maschinengewehr",
	description= "Der Teller dreht sich wie eine Schallplatte. Er kennt nur ein Lied.",
},
pk= {
	name= "PK-Maschinengewehr",
	description= "Ein Gurt mit hundert Schuss. Ziegelwände gelten nur als Sichtschutz.",
},
gshg= {
	name= "GSchG-Gatling",
	description= "Von einem Hubschrauber. Ein Mensch dahinter war nie vorgesehen.",
},
flamethrower= {
	name= "Flammenwerfer",
	description= "Eine Gartenspritze mit Benzin. Achte auf den Wind.",
},
rocket_launcher= {
	name= "Eigenbauwerfer",
	description= "Ein Fallrohr mit Klingelknopf. Vor dem Klingeln nach hinten sehen.",
},
rpg7= {
	name= "RPG-7",
	description= "Für Panzer gedacht. Die sind aus, aber manche Bären kommen nah dran.",
},
crossbow_ammo= {
	name= "Bolzen",
	description= "Stock, Nagel und Blechfeder. Mit Glück lässt er sich herausziehen und wieder verwenden.",
},
homemade_gun_ammo= {
	name= "Papierpatronen",
	description= "Eine Bleikugel und eine Prise Pulver, in einen Leitartikel gerollt.",
},
tt_ammo= {
	name= "Pistolenpatronen",
	description= "Vorher zählen, nicht nachher.",
},
ak74_ammo= {
	name= "Sturmgewehrpatronen",
	description= "Klein, grün und in Eile. Sie verlassen den Lauf zu dritt.",
},
mosin_ammo= {
	name= "Gewehrpatronen",
	description= "Sie reichen einen Kilometer weit. Deine Augen nicht.",
},
shotgun_ammo= {
	name= "Schrotpatronen",
	description= "Schrot: eine Antwort auf viele Fragen.",
},
rpg7_ammo= {
	name= "Raketengranate",
	description= "Mit der Spitze nach oben tragen und den Rucksack nicht fallen lassen.",
},
shotgun_shell= {
	name= "Leere Schrothülse",
	description= "Die Pappe ist aufgequollen. Der Messingboden geht noch mal.",
},
mi24_ammo= {
	name= "Hubschrauberrakete",
	description= "Es gibt nichts mehr, woran man sie hängen könnte. Pulver ist reichlich drin.",
},
t72_ammo= {
	name= "Panzergranate",
	description= "Langsam aufschrauben, und fern vom Lager.",
},
cocktail_molotov= {
	name= "Brandflasche",
	description= "Ein halber Liter mit Lappen. Ohne Pfand.",
},
gunpowder_grenade= {
	name= "Pulvergranate",
	description= "Anzünden, werfen, woanders sein.",
},
smoke_grenade= {
	name= "Rauchgranate",
	description= "Salpeter und Zeitung, das weiß jeder Schuljunge. Keiner trifft, was er nicht sieht.",
},
flash_grenade= {
	name= "Blendgranate",
	description= "Augen zu, Mund auf. Die anderen kommen nicht mehr dazu.",
},
f_1= {
	name= "F-1-Granate",
	description= "Die Splitter fliegen weiter, als du wirfst. Such erst eine Mauer.",
},
pumpkin_bomb= {
	name= "Kürbisbombe",
	description= "Sie grinst, weil sie weiß, was drin ist.",
},
snowball= {
	name= "Schneeball",
	description= "Mit bloßen Händen hart gepresst. Gegen die Hofregeln.",
},
icicle= {
	name= "Eiszapfen",
	description= "Vom Dach gepflückt, gerade und spitz. Aus irgendeinem Grund schmilzt er nicht.",
},
snare= {
	name= "Schlinge",
	description= "Draht und ein Pflock. Den Rest erledigen Krümel.",
},
snare_work= {
	name= "Schlinge (gelegt)",
	description= "Gib ihr zwei Tage und steh nicht daneben.",
},
snare_done= {
	name= "Schlinge (zugezogen)",
	description= "Der Pflock ist krumm, das Gras zertrampelt. Darin hängt eine Art Abendessen.",
},
steel_trap= {
	name= "Tellereisen",
	description= "Für einen Waldpfad und ein Stück Fleisch. Merk dir, wo es liegt.",
},
steel_trap_work= {
	name= "Tellereisen (gestellt)",
	description= "Liegt unterm Laub und riecht nach Fleisch. Komm in vier Tagen wieder.",
},
steel_trap_done= {
	name= "Tellereisen (zu)",
	description= "Die Kette ist um den Baum gewickelt. Was es auch war, es zieht nicht mehr.",
},
hunter_chain= {
	name= "Jägerkette",
	description= "Versilberte Glieder und ein Haken. Was Abstand hält, wird herangeholt.",
},
helsing= {
	name= "Helsings Armbrust",
	description= "Drei Bolzen auf einmal. Der Schaft ist aus Espenholz und riecht nach Knoblauch.",
},
execution_sword= {
	name= "Richtschwert",
	description= "Es hat keine Spitze. Die Kundschaft hielt meist still.",
},
reaper_scythe= {
	name= "Sense des Schnitters",
	description= "Geworfen kommt sie zurück. Ihr Besitzer auch, heißt es.",
},
deadman_hand= {
	name= "Totenhand",
	description= "Reicht weiter, als sie sollte, und lässt ungern los.",
},
forest_staff= {
	name= "Waldstab",
	description= "Stütz dich zu lange darauf, und er schlägt Wurzeln. Andere Wurzeln gehorchen ihm.",
},
hell_shotgun= {
	name= "Höllenflinte",
	description= "Hinein kommen gewöhnliche Patronen. Was herauskommt, riecht nach Schwefel.",
},
electrogun= {
	name= "Blitzgewehr",
	description= "Ein Doktor baute es, um Tote zu wecken. Es geht auch umgekehrt.",
},
polar_axe= {
	name= "Polaraxt",
	description= "Fliegt los, tut ihre Arbeit und kehrt in den Fäustling zurück.",
},
icicle_thrower= {
	name= "Eiszapfenwerfer",
	description= "Was die Hausverwaltung nie vom Dach schlug, mit dreihundert Metern pro Sekunde.",
},
frost_fist= {
	name= "Frostfaust",
	description= "Ein Fäustling aus blauem Eis. Ein Händedruck, und die Gespräche liegen auf Eis.",
},
frosthorn= {
	name= "Frosthorn",
	description= "Blas hinein, und heraus kommt ein Schneesturm. Nicht am Mundstück lecken.",
},
frost_staff= {
	name= "Froststab",
	description= "„Ist dir warm, Mädchen?“, fragt er und wartet die Antwort nicht ab.",
},
frost_thrower= {
	name= "Frostwerfer",
	description= "Kühlschrankinnereien am Schultergurt. Gewinnt jede Schneeballschlacht im Bezirk.",
},
frost_launcher= {
	name= "Frostkanone",
	description= "Wo der Schuss einschlägt, ist eine Eisbahn, samt Figuren.",
},
emba_machete= {
	name= "Emba-Machete",
	description= "Zum Roden ausgegeben. Das Unterholz dort wehrt sich.",
},
emba_pp= {
	name= "Emba-Maschinenpistole",
	description= "Sporendicht und im Ganzen auskochbar.",
},
emba_scalpel= {
	name= "Emba-Skalpell",
	description= "Für Proben von Dingen, die nicht eingewilligt haben.",
},
emba_crossbow= {
	name= "Emba-Armbrust",
	description= "Taucht jeden Bolzen beim Abflug in Unkrautgift.",
},
emba_minigun= {
	name= "Emba-Minigun",
	description= "Im Inventar als Rasenmäher geführt.",
},
biothrower= {
	name= "Biowerfer",
	description= "Wo er gesprüht hat, wächst nichts. Es läuft dort auch nichts.",
},
cyberglove= {
	name= "Cyberhandschuh",
	description= "Zerdrückt einen Ziegel oder eine zum Gruß gereichte Hand. Frisst Batterien.",
},
tattered_clothes= {
	name= "Zerlumpte Kleidung",
	description= "Mehr Löcher als Stoff, aber die Löcher gehören dir.",
},
handmade_clothes= {
	name= "Selbstgenähte Kleidung",
	description= "Jede Naht ist schief, jede Naht hält.",
},
ordinary_clothes= {
	name= "Alltagskleidung",
	description= "Hemd und Hose aus dem Kaufhaus. Damit könntest du zur Arbeit gehen.",
},
military_vest= {
	name= "Kampfweste",
	description= "Acht Taschen, hinter jeder ein Stück Blech.",
},
military_clothes= {
	name= "Uniform",
	description= "Die Armee ist weg. Die Taschen bleiben.",
},
military_clothes2= {
	name= "Gebirgsuniform",
	description= "Segeltuch an Knien und Ellbogen. Für Leute, die unter Beschuss bergauf gehen.",
},
motorway_armor= {
	name= "Wärterrüstung",
	description= "Reifenprofil auf oranger Weste. Hält noch vierzigtausend Kilometer.",
},
racer_armor= {
	name= "Raserkombi",
	description= "Gemacht für Asphalt bei Tempo hundert. Dagegen ist ein Wolf nichts.",
},
military_armor= {
	name= "Splitterweste",
	description= "Schwer bis zum ersten Schuss. Danach wiegt sie nichts.",
},
military_armor2= {
	name= "Sturmrüstung",
	description= "Platten vorn und hinten, Kragen und Helm. Für den, der zuerst durch die Tür geht.",
},
leather_armor= {
	name= "Lederrüstung",
	description= "Fünf Lagen, in Wachs gekocht. Sie knarrt und hält Zähne ab.",
},
chitin_armor= {
	name= "Chitinrüstung",
	description= "Gewachsen ist sie an Ameisen, und dir passt sie fast so gut wie ihnen. Leicht, und klackt beim Gehen.",
},
iron_armor= {
	name= "Eisenrüstung",
	description= "Aus einer Badewanne und Sturheit.",
},
steel_armor= {
	name= "Stahlrüstung",
	description= "Ein Ritter aus der Kolchosschmiede. Kugeln hinterlassen graue Flecken.",
},
combined_armor= {
	name= "Verbundrüstung",
	description= "Keramik auf Chitin auf Leder. Jede Schicht gibt es, weil die vorige einmal versagte.",
},
miner_armor= {
	name= "Grubenwehrrüstung",
	description= "Ein Kraftgestell zum Kriechen unter Trümmern. Trägt sich selbst und einen Teil deiner Last.",
},
tank_armor= {
	name= "Panzerfahrerrüstung",
	description= "So viel Panzer, wie ein Mann heben kann.",
},
ozk= {
	name= "Armeeschutzanzug",
	description= "Umhang und Strümpfe aus Gummi. Abends steht in jedem Strumpf ein Liter von dir.",
},
hazmat_suit= {
	name= "Schutzanzug",
	description= "Heiß, laut, gelb und die Mühe wert.",
},
science_armor= {
	name= "Forscheranzug",
	description= "Bleifaden unter weißem Stoff. Seine Träger gingen mit Notizbüchern an den Reaktor.",
},
leshyi= {
	name= "Tarnanzug",
	description= "Steh still, und du bist ein Busch. Hunde sind schon darauf hereingefallen.",
},
hunter_armor= {
	name= "Jägerrüstung",
	description= "Ein langer Mantel mit Stahlkragen. Der Kragen hat Zahnspuren, paarweise.",
},
invisibility_cloak= {
	name= "Tarnumhang",
	description= "Das Schwierige ist, ihn morgens zu finden.",
},
demon_armor= {
	name= "Dämonenrüstung",
	description= "Innen immer warm. Frag lieber nicht, wer heizt.",
},
polar_armor= {
	name= "Polarrüstung",
	description= "Daunen, Pelz und ein Futter aus Schlittenkufen. Auf einer Driftstation erprobt.",
},
arctic_armor= {
	name= "Arktisrüstung",
	description= "Eisbärenfell über Platten. Du kannst in einer Wehe schlafen und den Frühling verpassen.",
},
frost_armor= {
	name= "Frostrüstung",
	description= "Eis, das das Schmelzen verlernt hat. Unter Schlägen klingt es.",
},
tactical_armor= {
	name= "Taktische Rüstung",
	description= "Die Wachen in Emba trugen sie. Kein Abzeichen, kein Name, keine Naht für Sporen.",
},
chitin_head= {
	name= "Chitinhelm",
	description= "Klingt beim Anklopfen und passt keinem. Das Chitin ist noch gut.",
},
chitin_hands= {
	name= "Chitinhandschuhe",
	description= "Zwei linke. Das Chitin ist noch gut.",
},
chitin_legs= {
	name= "Chitinbeinschienen",
	description= "Die Riemen sind verrottet. Das Chitin ist noch gut.",
},
chitin_boots= {
	name= "Chitinstiefel",
	description= "Drei Nummern zu klein. Das Chitin ist noch gut.",
},
steel_head= {
	name= "Stahlhelm",
	description= "Klingt beim Anklopfen und passt keinem. Der Stahl ist noch gut.",
},
steel_hands= {
	name= "Stahlhandschuhe",
	description= "Zwei linke. Der Stahl ist noch gut.",
},
steel_legs= {
	name= "Stahlbeinschienen",
	description= "Die Riemen sind verrottet. Der Stahl ist noch gut.",
},
steel_boots= {
	name= "Stahlstiefel",
	description= "Drei Nummern zu klein. Der Stahl ist noch gut.",
},
winding_bandage= {
	name= "Mundtuch",
	description= "Ein Lappen vor Mund und Nase. Hält die größere Hälfte des Staubs ab.",
},
handmade_respirator= {
	name= "Eigenbau-Atemschutz",
	description= "Zerstoßene Holzkohle zwischen zwei Lagen Stoff. Besser als ein Ärmel.",
},
respirator= {
	name= "Atemschutz",
	description= "Für Maler, Bergleute und inzwischen alle anderen.",
},
gas_mask= {
	name= "Gasmaske",
	description= "Aus einem Schlauch geschnitten, mit einer Dose als Schnauze. Der Filter ist fest verklebt.",
},
gasmask1= {
	name= "Gasmaske GP-5",
	description= "Es gab eine für jeden Bürger. Die meisten liegen noch in den Kisten.",
},
gasmask_mm= {
	name= "Gasmaske MM-1",
	description= "Mit Sprechmembran, damit man dich deutlicher missversteht.",
},
gasmask2= {
	name= "Gasmaske GP-7",
	description= "Riemen statt Gummiglatze. Du darfst deine Haare behalten.",
},
gasmask3= {
	name= "Gasmaske PMG",
	description= "Flache Gläser, gemacht für den Blick durchs Visier.",
},
gasmask4= {
	name= "Gasmaske PMK",
	description= "Mit Trinkschlauch. Die Konstrukteure rechneten mit längerem Aufenthalt.",
},
gasmask_iron= {
	name= "Eiserne Gasmaske",
	description= "Zwei Filter und ein genietetes Gesicht. Der Nacken schmerzt, die Lunge nicht.",
},
gasmask_oil= {
	name= "Ölarbeitermaske",
	description= "Für brennende Bohrlöcher. Alles riecht nach Petroleum und nach sonst nichts.",
},
gasmask_sova= {
	name= "Gasmaske „Eule“",
	description= "Riesige Gläser, kein Hersteller. Für die, die zuletzt hineingingen.",
},
gasmask_electric= {
	name= "Elektromaske",
	description= "Ein geladenes Gitter fängt den Staub, ein Lüfter atmet für dich. Braucht Batterien statt Filter.",
},
nvd= {
	name= "Nachtsichtgerät",
	description= "Die Nacht wird grün und körnig und hat mehr Augen, als du dachtest.",
},
plague_mask= {
	name= "Pestmaske",
	description= "Der Schnabel war für Kräuter gedacht. Ein Filter passt hinein wie angegossen.",
},
demon_mask= {
	name= "Dämonenmaske",
	description= "Angeblich Pappmaché. Sie ist warm und lächelt, wenn du es nicht tust.",
},
hw_mask_werewolf= {
	name= "Werwolfmaske",
	description= "Echtes Fell, echte Zähne. Die Leute rücken das Süße sofort heraus.",
},
beard= {
	name= "Väterchen Frosts Bart",
	description= "Ein Pfund Watte am Gummiband. Filtert erstaunlich gut.",
},
knapsack= {
	name= "Bündel",
	description= "Ein Sack, ein Strick und in jeder Ecke eine Kartoffel zum Festbinden.",
},
bag1= {
	name= "Ranzen",
	description= "Gehörte einem Schuljungen. Die Hausaufgaben sind noch drin.",
},
bag2= {
	name= "Armeesack",
	description= "Seit dem Zaren unverändert. Was du brauchst, liegt unten.",
},
bag3= {
	name= "Wanderrucksack",
	description= "Fasst ein Leben, wenn man es gut faltet.",
},
bag4= {
	name= "Kraxe",
	description= "Das Gestell war ein Feldbett. Jetzt tragen die Hüften, und die Schultern kommen nur mit.",
},
bag5= {
	name= "Expeditionsrucksack",
	description= "Titanrohre und hundertzwanzig Liter. Von hinten siehst du aus wie ein Schrank.",
},
monstrous_bag= {
	name= "Monstersack",
	description= "Fasst mehr, als er sollte, und will täglich Fleisch. Zähl nach dem Kramen die Finger.",
},
equipmentState= {
	wreck= "So lässt sich damit nicht kämpfen. Teile, Werkzeug und ein Abend würden es richten.",
	artefact= "Die Macht ist nicht fort, sie findet nur keinen Halt. Es lässt sich wiederherstellen.",
	armor= "Mehr Lücken als Schutz. Das Zusammensetzen lohnt sich.",
	torn= "Das Gummi ist gerissen, das Glas herausgefallen. Erst flicken, dann einen Filter suchen.",
	filter= "Der Filter ist dicht. Ohne neuen ist es nur ein Gummigesicht.",
	tank= "Der Tank klingt hohl. Füll ihn, und es wird so unangenehm wie zuvor.",
	flat= "Das Lämpchen ist aus. Es braucht frische Batterien.",
	pair= "In jeder Hand eine: doppelter Lärm, doppelte Patronen und nichts mehr frei zum Kratzen.",
	poisonBow= "Mit Giftbolzen geladen. Nicht die Finger ablecken.",
	poisonBolt= "Ein Kratzer genügt. Das gilt auch für den Träger.",
	starved= "Er liegt platt da und knurrt. Ein Haufen rohes Fleisch würde ihn versöhnen.",
	tester= "Passt auf jede Schraubenmutter der Welt. Eigentlich hättest du so etwas nie finden sollen.",
},
events= {
	disassemble= "Zerlegen",
	joinPair= "In jede Hand eine",
	partPair= "Paar trennen",
	sawOff= "Absägen",
	loadPoisoned= "Giftbolzen laden",
	loadPlain= "Normale Bolzen laden",
	changeFilter= "Filter wechseln",
	changeBatteries= "Batterien wechseln",
	fillTank= "Tank füllen",
	setTrap= "Aufstellen",
	liftTrap= "Abbauen",
	emptyTrap= "Fang nehmen",
},
racer_bag= {
	name= "Rasertasche",
	description= "Rotes Leder, eng am Rücken. Fasst weniger als ein Rucksack und bremst dich nie.",
},
}
