return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "Zerlegen",
	melt= "Einschmelzen",
	burn= "Verbrennen",
	play= "Spielen",
	patience= "Patience legen",
	listen= "Anhören",
	tune= "Sender suchen",
	teaParty= "Tee aufsetzen",
	bathe= "Baden",
	search= "Durchsuchen",
	bury= "Begraben",
	cover= "Mit Erde bedecken",
	loadFilm= "Film einlegen",
	develop= "Entwickeln",
	fix= "Fixieren",
	rinse= "Wässern",
	light= "Anzünden",
	smoke= "Rauchen",
	watch= "Ansehen",
	pull= "Am Faden ziehen",
	ride= "Losfahren",
	tear= "Aufreißen",
	exchange= "Eintauschen",
	release= "Freilassen",
	befriend= "Mitnehmen",
	wrap= "Geschenk packen",
	stitch= "Maske nähen",
	summon= "Beschwören",
	unroll= "Siegel brechen",
	dye= "Färben",
	extract= "Mahlen",
	distil= "Destillieren",
	brewPoison= "Unkrautgift brauen",
	dilute= "In Kanister füllen",
	sendWood= "Holz holen lassen",
	sendHerbs= "Kräuter holen lassen",
	sendTrash= "Schrott holen lassen",
	sendParts= "Teile holen lassen",
	sendPowder= "Pulver holen lassen",
	sendSamples= "Proben holen lassen",
	takeHaul= "Beute nehmen",
	charge= "Batterien wechseln",
	rideConfirm= "Die nächste Siedlung ist <base>. Dorthin aufbrechen?",
	mayBeNeeded= "Das wird vielleicht noch gebraucht. Trotzdem zerlegen?",
	away= "Die Spuren führen vom Lager weg. In zwei Tagen zurück, genau hier.",
	back= "Zurück, dreckig und zufrieden. Die Beute liegt als Haufen daneben.",
	reputation= "Je besser man dich kennt, desto mehr kommt unterm Ladentisch hervor.",
	berserk= "Kein Motor, keine Bremsen und keine Erklärung.",
	coldStill= "Die Anlage ist kalt. Sie braucht einen Generator.",
	herbBoxEmpty= "Nur der Geruch ist übrig, und selbst der hilft gegen Schnupfen.",
},
diary_sasha_text_parts= {
	"Wir haben Hefte für die Rationslisten bekommen. Dieses hier wird meins.",
	"In Stepnoi sind wir dreiundsechzig Leute und ein Brunnen.",
	"Boris sagt, mit Disziplin halten wir bis zum Frühjahr durch.",
	"Letztes Jahr hat er dasselbe gesagt, und er hatte recht.",
	"Nachts ist ein Licht in der Steppe, dicht über dem Boden, im Osten.",
	"Die Posten haben Befehl, es nicht zu sehen.",
	"Ich sehe es.",
	"Achtundfünfzig. Gestorben ist keiner: Fünf sind einfach nicht da, und ihre Betten sind gemacht.",
	"Im Lager ist mehr Mehl als vorher. Ich führe die Listen, ich muss es wissen.",
	"Am Osttor sind die Spuren eines Lasters. Wir haben keinen Laster.",
	"Ich frage Boris. Er sieht mich lange an und rät mir, nachzurechnen.",
	"Ich rechne nach. Vier Säcke pro Kopf.",
	"Vierundfünfzig.",
	"Das Brot essen alle. Ich auch.",
	"Ich glaube, alle wissen es, und jeder hält sich für den Einzigen.",
	"Heute nimmt man mir die Listen weg und gibt mir die doppelte Ration.",
	"Ich reiße die Seiten heraus und verstecke sie an verschiedenen Orten.",
	"Das Licht ist heute näher. Ich höre den Motor.",
	"Mein Bett mache ich nicht.",
	"Wenn du es gemacht findest, weißt du, was du davon zu halten hast.",
},

-- Curios and furniture
children_toys= {
	name= "Spielzeug",
	description= "Eine Blechhenne, eine Puppe und fünf von sieben Matrjoschkas. In den Siedlungen gibt es wieder Kinder.",
},
jewelry= {
	name= "Schmuck",
	description= "Ringe und Ohrringe, in ein Taschentuch geknotet. Man hob sie für schlechte Zeiten auf, und die kamen zu schnell.",
},
copper_coin= {
	name= "Kupfermünzen",
	description= "Fünf Kopeken: eine Fahrt mit der Metro oder fünf Gramm Metall.",
},
dice= {
	name= "Würfel",
	description= "Linke Hand gegen rechte. Die linke schummelt.",
},
dice_rare= {
	name= "Bernsteinwürfel",
	description= "Baltischer Bernstein, in der Sechs sitzt eine Mücke. Die Sechs fällt verdächtig oft.",
},
cards= {
	name= "Spielkarten",
	description= "Fünfunddreißig Karten und ein Straßenbahnfahrschein als Kreuz-Sieben.",
},
cards_rare= {
	name= "Lackkarten",
	description= "Geschenkausgabe mit Goldschnitt, bemalt wie eine Palech-Dose. Ausgeteilt hat sie noch keiner.",
},
watch= {
	name= "Armbanduhr",
	description= "Zieh sie auf, und sie geht weiter, als wäre nichts gewesen.",
},
watch_rare= {
	name= "Kommandeursuhr",
	description= "Stoßfest, wasserdicht, mit Leuchtzeigern. Das Dosimeter tickt im Takt.",
},
watch_silver= {
	name= "Silberuhr",
	description= "Auf dem Deckel: „Für ausgezeichnetes Schießen, 1936“. Auf wen, steht nicht da.",
},
watch_gold= {
	name= "Golduhr",
	description= "Abschiedsgeschenk eines ganzen Ministeriums. Geht vier Minuten am Tag nach, und keinen stört es.",
},
music_record= {
	name= "Schallplatte",
	description= "Tanzmusik der Bruderrepubliken. Beim zweiten Refrain springt sie.",
},
mirror= {
	name= "Spiegel",
	description= "Das einzige menschliche Gesicht auf zweihundert Kilometer, und es müsste mal gewaschen werden.",
},
scales= {
	name= "Ladenwaage",
	description= "Zeigt bei neunhundert Gramm ein Kilo. Jeder Händler will so eine.",
},
typewriter= {
	name= "Schreibmaschine",
	description= "Vier Durchschläge auf einmal. Das Blatt darin endet mit „Es besteht kein Anlass zu“.",
},
reactor_part= {
	name= "Reaktorbaugruppe",
	description= "Guter Stahl im Bleimantel. Arbeite schnell und lehn dich nicht dran.",
},
waste_paper= {
	name= "Altpapier",
	description= "Für zwanzig Kilo gab es mal einen Roman über Musketiere.",
},
guitar= {
	name= "Gitarre",
	description= "Eine Schleife am Hals und ein Abziehbild mit Blondine. Drei Akkorde reichen für den Abend.",
},
bayan= {
	name= "Knopfakkordeon",
	description= "Hat auf vierzig Hochzeiten gespielt und ist auf zweien gerissen.",
},
piano= {
	name= "Klavier",
	description= "Vier Mann trugen es in den vierten Stock, damit ein Kind etwas zum Hassen hatte.",
},
turntable= {
	name= "Plattenspieler",
	description= "Läuft auch mit Batterien, wenn man den richtigen Draht biegt. Dann singen alle etwas tiefer.",
},
radio= {
	name= "Transistorradio",
	description= "Dreh es, bis die Stimmen am lautesten sind: Dann zeigt die Antenne zur nächsten Siedlung.",
},
tv= {
	name= "Fernseher",
	description= "Auf beiden Programmen läuft dein Spiegelbild. Die Zange zum Umschalten liegt noch obendrauf.",
},
vacuum= {
	name= "Staubsauger",
	description= "Sieht aus wie eine Rakete und ist etwa so laut. Für den heutigen Staub reicht er nicht.",
},
washer= {
	name= "Waschmaschine",
	description= "Früher lief sie allein durchs Bad. Der Motor läuft noch.",
},
stove= {
	name= "Gasherd",
	description= "Jemand hat doch noch daran gedacht, ihn abzudrehen.",
},
freezer= {
	name= "Kühlschrank",
	description= "Auch ohne Strom hält er Hitze und Ratten ab. Vorräte daneben bleiben länger gut.",
},
samovar= {
	name= "Samowar",
	description= "Neun Medaillen auf dem Bauch. Mit sauberem Wasser und einem Stück Holz macht er aus jeder Ruine eine Datscha.",
},
bathtub= {
	name= "Badewanne",
	description= "Gusseisen. Heißes Wasser und Seife spülen den Staub ab, der das Dosimeter ticken lässt.",
},
furniture= {
	name= "Möbel",
	description= "Drei Jahre auf der Warteliste, ein Abend im Ofen.",
},
carpet= {
	name= "Teppich",
	description= "Hing sein Leben lang an der Wand. Darauf liegen durfte noch keiner.",
},
mattress= {
	name= "Matratze",
	description= "Gestreift, klumpig, gestempelt vom Pionierlager. Viel besser als der Boden.",
},
armchair= {
	name= "Sessel",
	description= "Er hat die Form seines Besitzers behalten. Du gewöhnst dich an ihn.",
},
sofa= {
	name= "Sofa",
	description= "Eine Feder hat es auf dich abgesehen. Merk dir, wo sie wohnt, und schlaf wie ein Minister.",
},
singer= {
	name= "Nähmaschine",
	description= "Hat zwei Kriege hinter sich und näht Zeltplane vierfach. Besser als jede Nadel.",
},
drill_mill= {
	name= "Standbohrmaschine",
	description= "Jemand hat eine Fahrradkurbel angebaut. Langsam, genau und so gut wie ein ganzer Werkzeugsatz.",
},
metal_lathe= {
	name= "Drehbank",
	description= "Damit kann man jede andere Maschine bauen. Man muss sie nur nach Hause kriegen.",
},

-- The dead and their traces
skeleton1= {
	name= "Skelett im Mantel",
	description= "Das Einkaufsnetz ist noch ums Handgelenk gewickelt.",
},
skeleton2= {
	name= "Skelett im Blaumann",
	description= "Er blieb bis Schichtende. In der Latztasche klimpert etwas.",
},
skeleton3= {
	name= "Soldatenskelett",
	description= "Die Ablösung kam nie. Die Taschen sind zugeknöpft.",
},
skeleton4= {
	name= "Skelett im Kittel",
	description= "Medizin war bis zuletzt in der Tasche. Es war die falsche.",
},
skeleton5= {
	name= "Plündererskelett",
	description= "Drei Uhren an einem Arm und ein Loch im Hinterkopf.",
},
human_skeleton= {
	name= "Menschenskelett",
	description= "Zu holen ist nichts mehr. Aber mit einem Spaten ließe sich etwas für ihn tun.",
},
bloody_traces= {
	name= "Blutspuren",
	description= "Hier hat jemand gelegen. Das warst du.",
},

-- Books
magazine= {
	name= "Zeitschrift",
	description= "Wie man eine Mütze strickt, wie man ein Bügeleisen repariert, wie wir im Jahr 2000 leben werden.",
},
schoolbook= {
	name= "Schulbuch",
	description= "Alle großen Männer haben Schnurrbärte bekommen. Dafür braucht man es also im Leben.",
},
dusty_book= {
	name= "Staubiges Buch",
	description= "Kein Einband, kein Titel, und an jedem Rand rechnet jemand. Rechne nach, und du bekommst einen Rezeptpunkt.",
},
book_fireworks= {
	name= "Heitere Pyrotechnik",
	description= "Für Schülerzirkel, unter Aufsicht eines Erwachsenen. Der wirst dann du sein.",
},
book_survival= {
	name= "Der junge Wanderer",
	description= "Das Buch nimmt an, dass du bis Sonntag zu Hause bist. Der Rest stimmt.",
},
book_cookery= {
	name= "Das gesunde Kochbuch",
	description= "Die Farbtafeln auf leeren Magen besser überblättern.",
},
book_sewing= {
	name= "Zuschneiden und Nähen",
	description= "Die Schnittmuster liegen übereinander wie der Plan eines Rangierbahnhofs.",
},
book_steelArms= {
	name= "Bajonettfechten",
	description= "Zwei Männchen führen es neunzig Seiten lang aneinander vor, ohne die Miene zu verziehen.",
},
book_thrownArms= {
	name= "Werfen und Bogenschießen",
	description= "Ein Trainerhandbuch. Dass die Zielscheibe auf einen zurennen kann, steht nirgends.",
},
book_fireArms= {
	name= "Schießvorschrift",
	description= "Der Zusammenbau erfolgt in umgekehrter Reihenfolge. Teile sollten nicht übrig bleiben.",
},
book_explosive= {
	name= "Sprengarbeiten",
	description= "Die Ecken sind angesengt. Bis zum letzten Kapitel kam der Leser nicht.",
},
book_blacksmith= {
	name= "Der Dorfschmied",
	description= "Alle Farben glühenden Eisens, von Kirschrot bis Strohgelb, auf Schwarz-Weiß-Fotos.",
},
book_mechanics= {
	name= "Das Auto und seine Reparatur",
	description= "Die nützlichsten Seiten erkennt man an den Daumenabdrücken.",
},
book_chemistry= {
	name= "Handbuch des Laboranten",
	description= "Säure ins Wasser, nie Wasser in die Säure. Das Loch im Einband zeigt, warum.",
},

-- Papers and the things of stories
premium_letter= {
	name= "Brief eines Fremden",
	description= "Zum Dreieck gefaltet wie an der Front. Adressiert „An den, der noch unterwegs ist“.",
	text= "Du hast geschlafen oder lagst im Sterben; wecken wollte ich dich so oder so nicht.\n\nIch lasse ein Bündel da und den Vogel. Der Vogel ist klüger als wir beide, lass ihn raus.\n\nWir gingen nach Süden und dann nach Osten und haben an jedem Kontrollposten vergraben, was wir entbehren konnten. Such bei den Schlagbäumen. Nimm alles, nach dir kommt keiner mehr.\n\nKoch dein Wasser ab.",
},
listOfPatiences= {
	name= "Patientenliste",
	description= "Ein Durchschlag aus der Aufnahme. Die meisten Zeilen sind mit dem Lineal durchgestrichen.",
	text= "Isolierstation. Aufgenommen: 214.\n\nAntonow, P. Gestrichen.\nBelych, N. Gestrichen.\nWeressowa, A., 6 Jahre. Gestrichen.\n\nUnd so weiter, fünf Blätter lang. Kurz vor Schluss sind drei Zeilen stehen geblieben, mit Rotstift eingeklammert:\n\n„Am neunten Tag kein Fieber. Nicht entlassen. Samt allen Papieren der Kommission übergeben.“",
},
doctor_diary= {
	name= "Diktiergerät einer Ärztin",
	description= "Das Band ist einen Fingerbreit vor dem Ende stehen geblieben. Die Batterien reichen gerade noch.",
	text= "„… läuft es? Tag zwölf. Das ist keine Strahlenkrankheit, egal was wir schreiben sollen. Strahlenkrankheit springt nicht vom Patienten auf die Schwester über.\n\nTag fünfzehn. Die Kommission kam in Schutzanzügen, die wir nur von Plakaten kannten. Sie wussten, auf welche Stationen sie wollten. Sie haben nicht eine Frage gestellt.\n\nTag sechzehn. Neununddreißig vier. Falls das jemand hört: Die Formulare waren vorher gedruckt.“",
},
shashkovs_letter= {
	name= "Brief der Schaschkows",
	description= "Abgeschickt wurde er nie. Er lag unter der Zuckerdose, wo die Familie immer zuerst nachsah.",
	text= "Wir haben gewartet, solange es ging. Heute Nacht setzen sie unsere ganze Straße in den Zug, ein Koffer pro Kopf. Wohin, sagt keiner, aber wir sollen Filzstiefel mitnehmen.\n\nDeine Leute sind im selben Waggon wie wir, gesund und munter. Wir bleiben zusammen und hinterlassen an jedem Halt eine Nachricht.\n\nWir schließen ab und legen den Schlüssel hin, wo er immer liegt. Im Keller ist Marmelade; iss zuerst das offene Glas.\n\nDie Schaschkows",
},
diary_sasha1= {
	name= "Saschas Tagebuch: Anfang",
	description= "Kariertes Papier, an den Klammern ausgerissen. Die Schrift ist ordentlich.",
},
diary_sasha2= {
	name= "Saschas Tagebuch: Mitte",
	description= "Hier geht die Tinte aus und der Bleistift übernimmt.",
},
diary_sasha= {
	name= "Saschas Tagebuch",
	description= "Ein Wachstuchheft, dem die halben Seiten fehlen. Die letzten Einträge entstanden auf den Knien.",
},
achievement_ledokol= {
	name= "Eisbrecherabzeichen",
	description= "Messing und blaue Emaille. Hinten ist etwas mit der Nadel eingeritzt.",
	text= "Vorn: „Für die Fahrt im Eis“.\n\nHinten: „Einundvierzig von uns haben hier überwintert. Wer das trägt, zähle sich als Zweiundvierzigsten.“",
},
video1_pre= {
	name= "Unentwickelter Film",
	description= "Eine zugeklebte Dose: „Nur im Dunkeln öffnen“. Nötig sind Tank, Entwickler und Fixierer.",
},
photo_melt1= {
	name= "Entwickler",
	description= "Zwei Beutel, ein großer und ein kleiner. Kommt zuerst hinein.",
},
photo_melt2= {
	name= "Fixierer",
	description= "Riecht nach Essig und nach dem Bad, in das Vater keinen hineinließ.",
},
bachok= {
	name= "Entwicklertank",
	description= "Schwarzer Kunststoff mit einer Spirale. Der Film kommt blind hinein, unter der Jacke.",
},
bachok2= {
	name= "Tank mit Film",
	description= "Der Film ist drin. Jetzt Entwickler und sauberes Wasser.",
},
bachok3= {
	name= "Tank, entwickelt",
	description= "Noch nicht gucken. Ohne Fixierer löscht das erste Licht alles.",
},
bachok4= {
	name= "Tank, fixiert",
	description= "Nur noch wässern und trocknen lassen.",
},
video1= {
	name= "Entwickelter Film",
	description= "Einen Projektor gibt es nicht, aber gegen den Himmel gehalten sind die Bilder zu erkennen, eins nach dem anderen.",
	text= "Ein Bahnhofsplatz, aus einem Fenster gefilmt. Menschen mit Bündeln steigen in Lastwagen. Keiner rennt.\n\nWeiter hinten teilen Männer in Schutzanzügen die Schlange in zwei. Einer hält eine Liste. Dieselbe Geste, Bild für Bild: links, links, links, rechts.\n\nAuf den letzten Bildern blickt er auf, direkt in die Linse. Hinter ihm eine Tür mit einem halben Wort: „…GRESS“.",
},
npc_varya= {
	name= "Warja",
	description= "Sie geht zwei Schritte hinter dir, trägt ihre Sachen selbst und bittet um nichts.",
},
passenger= {
	name= "Fahrgast",
	description= "Siebzig Kilo Ratschläge zum Weg. An seinem Mantel steckt ein Zettel vom Barmann.",
	text= "In einem Stück abliefern. Zweimal täglich füttern. Kein Geld leihen und nicht ans Steuer lassen.",
},
supply_crate= {
	name= "Vorratskiste",
	description= "Eine Siedlung zählt die Tage, bis sie kommt. Der Frachtbrief ist auf den Deckel genagelt.",
	text= "Grütze, 12 kg. Salz, 3 kg. Seife, 10 Stück. Streichhölzer, 40 Schachteln.\n\nBeim Versand gewogen. Wird beim Empfang gewogen.",
},
delivery_crate= {
	name= "Versiegelte Fracht",
	description= "Schnur, Wachs und ein Etikett. Es tickt nicht und tropft nicht, und der Rest geht dich nichts an.",
	text= "Diese Seite oben. Dem Empfänger persönlich. Ist der Empfänger tot, dann dem, den es am meisten trifft.",
},
take_stash_crate= {
	name= "Kiste aus dem Versteck",
	description= "Erde in jeder Ritze. Der Besitzer hat dem Finder mit Kreide eine Nachricht hinterlassen.",
	text= "Wenn ich dich geschickt habe, trag sie vorsichtig. Wenn nicht: Ich kenne deine Stiefel.",
},
place_stash_crate= {
	name= "Kiste fürs Versteck",
	description= "Rundum geteert, unterm Griff steckt die Anweisung.",
	text= "Drei Spaten tief. Die Soden mit der grünen Seite nach oben. Nichts markieren, letztes Mal hat jemand ein Schild aufgestellt.",
},
comrade_stuff= {
	name= "Sachen eines Kameraden",
	description= "Ein Becher, ein Rasiermesser, Ersatzfußlappen und ein Zettel. Das ist der ganze Mann.",
	text= "Wenn du das liest, behalte das Rasiermesser, es ist ein gutes. Bring den Rest in die Bar und sag dort, dass ich keinem etwas schulde.",
},
hazmat= {
	name= "Institutsanzug",
	description= "Inventarnummer auf dem Rücken, mürbe Naht unterm Arm. Reicht für einen Korridor.",
},
smoke_bomb= {
	name= "Rauchtopf",
	description= "Aus dem Schrank des Zivilschutzes. Sein Verfallsdatum lief noch vor unserem ab.",
},
cigarette= {
	name= "Die letzte Zigarette",
	description= "Leicht krumm. Sie steckte lange hinter einem Ohr.",
},
cigarette_fire= {
	name= "Brennende Zigarette",
	description= "Fünf Minuten Licht, zu sehen auf einen Kilometer.",
},
coffin= {
	name= "Sarg",
	description= "Der Kunde ist nie erschienen. Trocken, gepolstert und windgeschützt. Man darf nur nicht abergläubisch sein.",
},
shotgun_parts= {
	name= "Flintenteile",
	description= "Der Schaft von der einen, das Schloss von der anderen und der Lauf von keiner.",
},

-- Chests and presents
premium_starter_set= {
	name= "Bündel eines Fremden",
	description= "Gepackt von jemandem, der genau wusste, wie der erste Tag ist. Den Brief dazu findest du unter Aufgaben.",
},
daily_crate1= {
	name= "Tagesration",
	description= "Wasser, eine Dose und etwas aus der eigenen Schublade des Lageristen.",
},
weapon_crate= {
	name= "Waffenkiste",
	description= "Grün, mit Seilgriffen und heilen Plomben. Riecht nach Waffenfett.",
},
premium_chest1= {
	name= "Überlebendenversteck 1",
	description= "Eine Milchkanne, ins Moos versenkt. Auf dem Deckel: „Nimm, du brauchst es mehr“.",
},
premium_chest2= {
	name= "Überlebendenversteck 2",
	description= "Ein Werkzeugkasten unterm Schlagbaum, in einen Regenmantel gewickelt.",
},
premium_chest3= {
	name= "Überlebendenversteck 3",
	description= "Mit Kreide steht darauf: „Ab hier Gesicht bedecken“.",
},
premium_chest4= {
	name= "Überlebendenversteck 4",
	description= "Die Truhe eines Försters, mit einer Fahrradkette als Schloss.",
},
premium_chest5= {
	name= "Überlebendenversteck 5",
	description= "Gehört zu einem Kontrollposten, der auf keiner Karte mehr steht.",
},
premium_chest6= {
	name= "Überlebendenversteck 6",
	description= "Eine Anglerkiste. Auf ihr wurden viele Winter abgesessen.",
},
premium_chest7= {
	name= "Überlebendenversteck 7",
	description= "Die Truhe eines Zugschaffners. Am Griff hängt noch ein Teeglashalter.",
},
premium_chest8= {
	name= "Überlebendenversteck 8",
	description= "Eine Zivilschutzkiste. Ausnahmsweise stimmt der Inhalt mit der Liste überein.",
},
premium_chest9= {
	name= "Überlebendenversteck 9",
	description= "Ein Beiwagen ohne Motorrad, bis zur Scheibe eingegraben.",
},
premium_chest10= {
	name= "Überlebendenversteck 10",
	description= "Der Sterilisator einer Dorfschwester, der große.",
},
premium_chest11= {
	name= "Überlebendenversteck 11",
	description= "Ein Jägervorrat, so aufgehängt, dass kein Bär hinkommt.",
},
premium_chest12= {
	name= "Überlebendenversteck 12",
	description= "Die Tasche eines Geldboten. Das Geld hat man weggeworfen, um Platz zu schaffen.",
},
premium_chest13= {
	name= "Überlebendenversteck 13",
	description= "Die Kiste eines Fernfahrers. Die Schauspielerin auf dem Deckel ist blau verblasst.",
},
premium_chest14= {
	name= "Überlebendenversteck 14",
	description= "Das Loch haben Partisanen gegraben. Es wurde nur neu bestückt.",
},
premium_chest15= {
	name= "Überlebendenversteck 15",
	description= "Stück für Stück durchs Werkstor getragen.",
},
premium_chest16= {
	name= "Überlebendenversteck 16",
	description= "Eine Armeekiste mit Zinkeinsatz, zugelötet.",
},
premium_chest17= {
	name= "Überlebendenversteck 17",
	description= "Ein Ölfass mit doppeltem Boden.",
},
premium_chest18= {
	name= "Überlebendenversteck 18",
	description= "Aus Panzerstahl geschweißt, von jemandem, der keinen anderen hatte.",
},
premium_chest19= {
	name= "Überlebendenversteck 19",
	description= "Die Packkiste von Geologen. Die Proben haben Besserem Platz gemacht.",
},
premium_chest20= {
	name= "Überlebendenversteck 20",
	description= "Die Kapsel einer Wetterrakete. Alles darin ist trocken geblieben.",
},
premium_chest21= {
	name= "Überlebendenversteck 21",
	description= "Das letzte. Auf dem Deckel: „Weiter kam ich nicht. Du schon“.",
},
miniboss_chest_1= {
	name= "Landstreichersack",
	description= "Alles, was einer aufheben konnte, ohne sich groß zu bücken.",
},
miniboss_chest_2= {
	name= "Plündererkoffer",
	description= "Mit einem Gürtel zugebunden. Nichts darin gehört dem Besitzer.",
},
miniboss_chest_3= {
	name= "Truhe des Anführers",
	description= "Sein Anteil und von jedem anderen Anteil ein Stück.",
},
miniboss_chest_4= {
	name= "Truhe des Quartiermeisters",
	description= "Laut Papieren haben das alles die Mäuse gefressen.",
},
miniboss_chest_5= {
	name= "Bandenkasse",
	description= "Drei Schlösser für drei Freunde. Alle Schlüssel fanden sich bei einem.",
},
miniboss_chest_6= {
	name= "Safe des Atamans",
	description= "Was in einer ganzen Provinz etwas wert war, ist hier gelandet.",
},
ny_chest_1= {
	name= "Naschbeutel",
	description= "Gibt es nach der Kinderfeier, wenn man ein Gedicht aufsagt.",
},
ny_chest_2= {
	name= "Vereistes Kästchen",
	description= "Der Deckel ist festgefroren. Hauch auf die Scharniere.",
},
ny_chest_3= {
	name= "Eistruhe",
	description= "Etwas Dunkles schimmert durch die Wand. Zum Glück bewegt es sich nicht.",
},
gift_trade_ny2021= {
	name= "Gestohlenes Geschenk",
	description= "Die Räuber kamen bis zur Schleife. Der Name auf dem Anhänger ist verlaufen.",
},
christmas_gift= {
	name= "Neujahrsgeschenk",
	description= "Es hat jahrelang unter irgendeinem Baum gewartet und riecht noch nach Mandarinen.",
},
christmas_gift2= {
	name= "Großes Neujahrsgeschenk",
	description= "So eins hielt die Gewerkschaft für die Leitung zurück.",
},
gift2019= {
	name= "Pappkreml",
	description= "Ein Turm mit Schnurgriff. Die Schokolade liegt unten, unter den Karamellen.",
},
gift2019_2= {
	name= "Festtagskorb",
	description= "Einer pro Mitarbeiter, gegen Unterschrift.",
},
emba_chest1= {
	name= "Probenbehälter",
	description= "Auf dem Etikett steht „Nicht schütteln“ und darunter mit Bleistift „im Ernst“.",
},
emba_chest2= {
	name= "Expeditionskoffer",
	description= "Wurzeln haben ihn dreimal umwickelt und keinen Eingang gefunden.",
},
emba_ad_box= {
	name= "Progress-Abwurf",
	description= "Das Schloss geht auf, wenn du dir die Botschaft der Organisation angehört hast.",
},
herb_box= {
	name= "Kräuterkasten",
	description= "Zwölf Fächer, beschriftet nicht mit Kräutern, sondern mit Leiden.",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "Karawanenticket",
	description= "Für einen Fahrgast mit Gepäck, von überall zur nächsten Siedlung. Die Karawane findet dich.",
},
ad_tv= {
	name= "Laufender Fernseher",
	description= "Er steckt in keiner Steckdose und zeigt eine Ziehung. Besser nicht darüber nachdenken.",
},
closed_coupon= {
	name= "Versiegelter Coupon",
	description= "Sofortlotterie: an der Linie abreißen. Jedes Los gewinnt. Das ist verdächtig.",
},
coupon_10= {
	name= "Grüner Coupon",
	description= "Der Ausverkauf ist lange vorbei, aber der Laden kauft ihn für zehn Kronkorken zurück.",
},
coupon_25= {
	name= "Blauer Coupon",
	description= "Ungültig ohne Stempel. Er hat zwei und ist fünfundzwanzig Kronkorken wert.",
},
coupon_50= {
	name= "Roter Coupon",
	description= "Halber Preis auf alles, steht da. Der Laden gibt dir lieber fünfzig Kronkorken.",
},
coupon_90= {
	name= "Goldener Coupon",
	description= "Ein Fehldruck; der Drucker flog raus. Neunzig Kronkorken.",
},
raven_cage= {
	name= "Rabe im Käfig",
	description= "Den Riegel hat er längst durchschaut und wartet, ob du es auch schaffst.",
},
pumpkin_pet= {
	name= "Lebender Kürbis",
	description= "Diese Zähne hat keiner geschnitzt. Er rollt dem nach, der ihn füttert.",
},
polar_fox= {
	name= "Polarfüchsin",
	description= "Kam auf leisen Pfoten. Zähl deine Löffel.",
},
polar_bear= {
	name= "Eisbärenjunges",
	description= "Noch kann man es tragen. Schließ Freundschaft, solange das gilt.",
},
wolf_lvl1= {
	name= "Wolfswelpe",
	description= "Nur Pfoten und Appetit.",
},
wolf_lvl2= {
	name= "Jährlingswolf",
	description= "Stiefel kaut er nicht mehr. Er ist zu den Besitzern übergegangen.",
},
wolf_lvl3= {
	name= "Jungwolf",
	description= "Er kommt, wenn man ruft, falls er sowieso in die Richtung wollte.",
},
wolf_lvl4= {
	name= "Ausgewachsener Wolf",
	description= "Du kannst ihn füttern, so viel du willst, er schaut zum Wald.",
},
wolf_lvl5= {
	name= "Erfahrener Wolf",
	description= "Ein zerfetztes Ohr und keine überflüssige Bewegung.",
},
wolf_lvl6= {
	name= "Leitwolf",
	description= "Er hält dich für sein Rudel. Das ist eine Ehre.",
},

-- Things of the seasons
fireworks= {
	name= "Feuerwerk",
	description= "Meilenweit erfährt jeder, dass du lebst und guter Laune bist.",
},
confetti= {
	name= "Knallbonbon",
	description= "Das Konfetti findest du bis Mai in den Stiefeln.",
},
bengal= {
	name= "Wunderkerze",
	description= "Vierzig Sekunden Kindheit. Zündet auch bei jedem Wind ein Feuer an.",
},
ny_gift_part= {
	name= "Lametta und Bänder",
	description= "Schneemänner sind damit ausgestopft. Zehn Handvoll ergeben ein Geschenk.",
},
ny_gift= {
	name= "Selbst gemachtes Geschenk",
	description= "Vor allem Verpackung. In den Siedlungen freuen sie sich trotzdem.",
},
ball_summon1= {
	name= "Schneemannkugel",
	description= "Drinnen ist ein Schneemann. Wenn ein Kampf beginnt, ist er draußen.",
},
ball_terem= {
	name= "Schneekugel mit Häuschen",
	description= "Schau vor dem Schlafen ins Fensterchen, und du wachst auf wie nach einer Nacht auf dem warmen Ofen.",
},
bear_ball= {
	name= "Bärenkugel",
	description= "Der Riese trug sie als Herz. Mit ihr lernst du an jedem Eiskopf mehr.",
},
ice_key= {
	name= "Eisschlüssel",
	description= "Öffnet die Schatzkammer einer Eisfestung. Bis dahin hält er die Wurst kalt.",
},
hw_mask_part= {
	name= "Maskenfetzen",
	description= "Ein Ohr, vielleicht auch eine Nase. Zehn davon ergeben ein Gesicht, das die Nachbarn erschreckt.",
},
dark_crystal= {
	name= "Dunkler Kristall",
	description= "Er merkt sich jedes Monster, das du erlegst, und erzählt dir nachts davon.",
},
daredevil_skull= {
	name= "Schädel des Draufgängers",
	description= "Benzin hinein und ein Streichholz dran. Der Rest der Maschine kommt von allein.",
},
scroll_random= {
	name= "Versiegelte Rolle",
	description= "Der Text hat sich noch nicht entschieden. Er tut es, wenn das Siegel bricht.",
},
scroll_wind= {
	name= "Rückenwindrolle",
	description= "Lies sie laut, und wohin du dich auch drehst, der Wind kommt von hinten.",
},
scroll_harvest= {
	name= "Rolle des Überflusses",
	description= "Liest sich wie ein Bericht an den Parteitag, mit dem Unterschied, dass es eintritt.",
},
scroll_return= {
	name= "Rolle der Heimkehr",
	description= "Eine Zeile, und du stehst mit klingelnden Ohren am Tor der nächsten Siedlung.",
},
coins= {
	name= "Alte Hexenmünzen",
	description= "Eine Prägung, die der Schnitter eingezogen hat. Er tauscht eins zu eins.",
},
hunter_sign= {
	name= "Jägermarke",
	description= "Für jedes Monster gab es eine. An jeder klebt noch eine Seele.",
},
egg_def1= {
	name= "Weißes Ei",
	description= "Hart gekocht und will gefärbt werden. Jeder Händler hat welche.",
},
easter_egg_1= {
	name= "Rotes Ei",
	description= "Der Champion am Tisch: Es hat sechs andere geknackt.",
},
easter_egg_2= {
	name= "Grünes Ei",
	description= "Gefärbt mit dem Zeug, das auf aufgeschürfte Knie kommt.",
},
easter_egg_3= {
	name= "Blaues Ei",
	description= "Die Hähne bewachen es, als hätten sie es selbst gelegt.",
},
easter_egg_4= {
	name= "Bemaltes Ei",
	description= "Eine Woche Arbeit mit Wachs und Nadel. Es zu essen wäre Sünde, ginge aber.",
},
easter_egg_5= {
	name= "Goldenes Ei",
	description= "Großvater bekam es nicht auf, Großmutter bekam es nicht auf. Halt es von Mäusen fern.",
},
emba_mushroom= {
	name= "Emba-Pilz",
	description= "Gestern ist er noch gelaufen. Gib ihm eine eigene Tasche.",
},
emba_biomass= {
	name= "Biomasse",
	description= "Warm, grün und jeden Morgen etwas mehr. Das Labor nimmt jede Menge.",
},
emba_fuel= {
	name= "Biosprit",
	description= "Jeder Diesel läuft damit. Der Auspuff riecht nach Pilzsuppe.",
},
emba_herbicide= {
	name= "Unkrautgift",
	description= "Das Einzige, dem das Dickicht von Emba Platz macht. Beim Sprühen den Wind im Rücken haben.",
},
emba_extractor= {
	name= "Extraktor",
	description= "Ein Fleischwolf mit Geheimhaltungsstufe. Oben Pilz, unten Biomasse.",
},
pump_dumb= {
	name= "Kürbiskopf",
	description= "Nichts im Kopf als Kerne. Für drei Bonbons schleppt er zwei Tage lang an, worauf du zeigst.",
},
monopolist_elf= {
	name= "Monopolistenelf",
	description= "Besorgt in zwei Tagen alles und nimmt seinen Anteil in Schokolade. Frag nicht nach der Quittung.",
},
emba_robot= {
	name= "Emba-Roboter",
	description= "Gebaut für Proben von der Venus. Den jetzigen Posten hält er für eine Kur.",
},

-- Money
caps= {
	name= "Kronkorken",
	description= "Keiner stellt sie mehr her, also nimmt sie jeder.",
},
black_ruble= {
	name= "Schwarze Rubel",
	description= "Alte Scheine mit dem Rußstempel einer Siedlung. Gelten westlich des Urals.",
},
iron_nut= {
	name= "Eisenmuttern",
	description= "Das Geld der Uralwerke. Ob es echt ist, prüft man mit einer Schraube.",
},
ration_card= {
	name= "Lebensmittelkarten",
	description= "In Sibirien traut man nur dem, was sich in Brot verwandeln lässt.",
},
halloween_coin= {
	name= "Schnittermünzen",
	description= "Sie kommen paarweise und sind immer kalt.",
},
halloween_soul= {
	name= "Seelen",
	description= "Sie wiegen nichts und jammern ein wenig. Der Schnitter zahlt gut dafür.",
},
ny_balls= {
	name= "Baumkugeln",
	description= "Jede in ihrem eigenen Wattenest. Dem Baum fehlen immer ein paar.",
},
ny_cookie= {
	name= "Ingwerkekse",
	description= "Zu wertvoll zum Essen. Mit ihnen zahlt man die Wunder des Winters.",
},
emba_disk= {
	name= "Disketten",
	description= "Ein ganzes Lebenswerk, in Happen zu 360 Kilobyte. Progress gibt Waren dafür.",
},
balls= {
	name= "Alte Baumkugeln",
	description= "Von einem Baum, der längst abgeschmückt ist.",
},
snow_sign= {
	name= "Schneemarken",
	description= "Für Wintertaten verliehen. Sie schmelzen nicht einmal im Juli.",
},

-- Symbols
exp= {
	name= "Erfahrung",
	description= "Was bleibt, wenn die blauen Flecken weg sind.",
},
random_item= {
	name= "Irgendetwas",
	description= "Du weißt es erst, wenn du nachsiehst.",
},
fear= {
	name= "Furcht",
	description= "Damit heizt der Schnitter seinen Kessel.",
},
joy= {
	name= "Freude",
	description= "Die knappste Ware von allen. Sie bringt den Baum zum Leuchten.",
},
exp_halloween= {
	name= "Jägerruhm",
	description= "Die Monster erschrecken inzwischen ihre Jungen mit dir.",
},
exp_new_year= {
	name= "Gute Taten",
	description= "Jemand im Norden führt eine Liste.",
},
exp_emba_event= {
	name= "Forschung",
	description= "Eine weitere Seite im Bericht der Expedition.",
},
exp_easter= {
	name= "Frühlingsdienste",
	description= "Der Hase merkt sich, wer geholfen hat.",
},
exp_ally_raven= {
	name= "Rabenerfahrung",
	description= "Er wusste das natürlich alles schon.",
},
exp_ally_wolf= {
	name= "Wolfserfahrung",
	description= "Noch eine Narbe unterm Fell.",
},
exp_ally_pumpkin= {
	name= "Kürbiserfahrung",
	description= "Er reift.",
},
exp_ally_polar_fox= {
	name= "Fuchserfahrung",
	description= "Sie schleicht jedes Mal leiser.",
},
exp_ally_polar_bear= {
	name= "Eisbärenerfahrung",
	description= "Das meiste davon geht in die Schultern.",
},
rep_olonec= {name= "Ruf in Olonez"},
rep_leningrad= {name= "Ruf in Leningrad"},
rep_tver= {name= "Ruf in Twer"},
rep_ryazan= {name= "Ruf in Rjasan"},
rep_tula= {name= "Ruf in Tula"},
rep_briansk= {name= "Ruf in Brjansk"},
rep_kiev= {name= "Ruf in Kiew"},
rep_voronej= {name= "Ruf in Woronesch"},
rep_rostov= {name= "Ruf in Rostow"},
rep_arzamas= {name= "Ruf in Arsamas"},
rep_izhevsk= {name= "Ruf in Ischewsk"},
rep_chelyabinsk= {name= "Ruf in Tscheljabinsk"},
rep_sverdlovsk= {name= "Ruf in Swerdlowsk"},
rep_magnitogorsk= {name= "Ruf in Magnitogorsk"},
rep_tymen= {name= "Ruf in Tjumen"},
rep_surgut= {name= "Ruf in Surgut"},
rep_kurgan= {name= "Ruf in Kurgan"},
rep_omsk= {name= "Ruf in Omsk"},
rep_novosibirsk= {name= "Ruf in Nowosibirsk"},
rep_krasnoyarsk= {name= "Ruf in Krasnojarsk"},
rep_irkutsk= {name= "Ruf in Irkutsk"},
}
