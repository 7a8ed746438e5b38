return {
disesas_and_traumas= "Krankheiten und Wunden",
buff= "Stärkungen",
fullhealth= "Du bist gesund. Das ist selten.",
duration= "Noch",
incurableDisease= "Vergeht nicht von selbst",
healNeedThrough= "Nächster Verband in <num>",
addictionSatisfied= "Das Verlangen kehrt in <num> zurück",
effectEnded= "Abgeklungen:",
takePainkiller= "Schmerzmittel nehmen",
diseases= {
	healAction= "Behandeln",
	heal= "Behandlung",
	healValuePlus= "Heilung",
	iCantWear= "Mit deiner Verletzung kannst du das nicht anlegen.",
	cureLuxation= "Einrenken und verbinden",
	fixBroken= "Schienen",
	healBullet= "Kugel entfernen und nähen",
	healCauterize= "Ausbrennen statt nähen",
	sewWound= "Wunde nähen",
	cauterize= "Ausbrennen statt nähen",
	rinse= "Spülen und verbinden",
	broken= "Bruch:",
	luxation= "Verrenkung:",
	bullet_wound= "Schusswunde:",
	laceration= "Risswunde:",
	acid_burn= "Verätzung:",
	burn= "Verbrennung:",
	ArmLeft= "linker Arm",
	ArmRight= "rechter Arm",
	LegLeft= "linkes Bein",
	LegRight= "rechtes Bein",
	ribs= "Rippen",
	body= "Rumpf",
	head= "Kopf",
	luxation_arm= {
		name= "Verrenkter Arm",
		description= "Die Schulter ist nicht, wo sie hingehört. Den Arm hast du noch, immerhin.",
	},
	luxation_leg= {
		name= "Verrenktes Bein",
		description= "Der Fuß hat seine eigene Richtung. Gehen kannst du, nur nicht weit und nicht leise.",
	},
	broken_arm= {
		name= "Armbruch",
		description= "Es knackte leise, fast höflich. Jetzt geht alles einhändig.",
	},
	broken_leg= {
		name= "Beinbruch",
		description= "Früher hieß ein Beinbruch hier anders: das Ende. Du brauchst ein Brett, Verbände und Geduld. Auf zwei Rädern hältst du dich damit nicht.",
	},
	broken_ribs= {
		name= "Rippenbruch",
		description= "Atmen darfst du jedes zweite Mal, lachen gar nicht. Die Gurte drücken genau dort, wo es wehtut.",
	},
	broken_head= {
		name= "Kopfverletzung",
		description= "Dein Kopf brummt wie ein Trafo. Alles gibt es doppelt, auch Kimme und Korn.",
	},
	bullet_wound_arm= {
		name= "Schusswunde, Arm",
		description= "Die Kugel durftest du behalten. Die Finger werden taub, der Ärmel schwer.",
	},
	bullet_wound_leg= {
		name= "Schusswunde, Bein",
		description= "Im Stiefel schmatzt es, und weit und breit keine Pfütze.",
	},
	bullet_wound_body= {
		name= "Schusswunde, Rumpf",
		description= "Vorn ein kleines Loch. Wie es hinten aussieht, willst du nicht wissen. Kugel heraus, nähen, hinlegen.",
	},
	bullet_wound_head= {
		name= "Schusswunde, Kopf",
		description= "Nur gestreift, sonst läse das hier keiner. Über den Verband passt keine Maske.",
	},
	laceration_arm= {
		name= "Risswunde, Arm",
		description= "Das Tier zog in die eine Richtung, du in die andere. Verluste auf beiden Seiten.",
	},
	laceration_leg= {
		name= "Risswunde, Bein",
		description= "Die Zähne fuhren in die Wade und blieben eine Weile. Du ziehst eine Blutspur, und nicht nur du kannst sie lesen.",
	},
	laceration_body= {
		name= "Risswunde, Rumpf",
		description= "Vier saubere Linien von der Schulter zum Gürtel. Die Jacke ist nicht zu retten. Du schon noch.",
	},
	acid_burn_arm= {
		name= "Verätzung, Arm",
		description= "Das Gift zischt und kriecht unter die Nägel. Seife und Wasser, viel Wasser.",
	},
	acid_burn_leg= {
		name= "Verätzung, Bein",
		description= "Mit dem Hosenbein ist die Säure fertig, jetzt bist du dran. Wasch sie ab, solange es etwas zu waschen gibt.",
	},
	acid_burn_body= {
		name= "Verätzung, Rumpf",
		description= "Säure hat Zeit, sie muss nirgends hin. Spül sie ab, bevor sie die Rippen erreicht.",
	},
	acid_burn_head= {
		name= "Verätzung, Kopf",
		description= "Die Augen hast du noch. Das waren die guten Nachrichten.",
	},
	rad_disease1= {
		name= "Strahlenkrankheit I",
		description= "Im Mund schmeckt es nach Eisen, und das Frühstück will hinaus. Zeit, von dort wegzugehen, wo der Zähler knackt.",
	},
	rad_disease2= {
		name= "Strahlenkrankheit II",
		description= "Die Haare bleiben in der Mütze, das Zahnfleisch blutet, die Beine sind Watte. Ohne Medizin wird es schlimmer.",
	},
	rad_disease3= {
		name= "Strahlenkrankheit III",
		description= "Der Körper gibt stückweise auf. Arzt, Medizin, sauberer Boden. In dieser Reihenfolge, und heute.",
	},
	food_poison= {
		name= "Verdorbener Magen",
		description= "Es roch komisch. Du hast gemerkt, dass es komisch roch.",
	},
	dysentery= {
		name= "Ruhr",
		description= "Das Wasser sah klar aus. Jetzt verlässt es dich schneller, als du trinken kannst.",
	},
	blood_poisoning= {
		name= "Blutvergiftung",
		description= "Von der Wunde kriecht ein roter Strich aufwärts. Bis zum Herzen hat er etwa drei Tage.",
	},
	hangover= {
		name= "Kater",
		description= "Gestern wusstest du, wie alles in Ordnung kommt. Heute ist die Morgenröte zu laut.",
	},
	smoke_addiction= {
		name= "Tabaksucht",
		description= "Die Hände klopfen leere Taschen ab. Eine Schachtel würde alles regeln, bis morgen.",
	},
	alcohol_addiction= {
		name= "Trunksucht",
		description= "Erst hast du getrunken, um warm zu bleiben. Dann bliebst du warm, um zu trinken.",
	},
	fairy_dust_addiction= {
		name= "Feenstaubsucht",
		description= "Ohne den Staub ist die Welt grau und wirklich. Wirklich ist schlimmer.",
	},
	body_builder= {
		name= "Steroidsucht",
		description= "Deine Muskeln denken gern an die Nadel zurück. Der Rest von dir nicht.",
	},
	painkiller= {
		name= "Schmerzmittel",
		description= "Die Wunden sind noch da. Sie machen nur keine Meldung mehr.",
	},
	ap_start_1= {
		name= "Hellwach",
		description= "Dein Herz läuft wie ein guter Diesel. In den Kampf gehst du mit mehr Aktionspunkten.",
	},
	speed_walk= {
		name= "Leichter Schritt",
		description= "Die Beine laufen von selbst. Du musst nur lenken.",
	},
	energy_max_1= {
		name= "Reserven",
		description= "Heiß, sättigend und mit Zucker. Genug für einen Tag wie früher.",
	},
	weapon_range= {
		name= "Adlerauge",
		description= "Du erkennst jeden fernen Zweig. Und was dahinter steht.",
	},
	dodge_chance_1= {
		name= "Wendig",
		description= "Dein Körper ist aus dem Weg, bevor du Zeit zum Fürchten hast.",
	},
	max_hp_1= {
		name= "Robust",
		description= "Gute Farbe, guter Appetit, fester Schlaf. Die Leute hier finden das verdächtig.",
	},
	melee_counter_attack= {
		name= "Jähzorn",
		description= "Einen Schlag beantwortest du schneller als eine Frage.",
	},
	workload_walk_1= {
		name= "Breites Kreuz",
		description= "Der Rucksack fühlt sich leichter an. Prüf ihn auf Löcher.",
	},
	metokoin= {
		name= "Metokoin",
		description= "Eine Armeepille: ein Tag fast ohne Müdigkeit, aber mit Appetit.",
	},
	radiation_resist= {
		name= "Strahlenschutz",
		description= "Jod und Antirad. Der Zähler knackt noch, meint aber nicht dich.",
	},
	aquavit= {
		name= "Aquavit",
		description= "Wasser des Lebens, vierzig Prozent. Drinnen ist es warm. Draußen kann kommen, was will.",
	},
	christmas_mood= {
		name= "Neujahrsstimmung",
		description= "Es riecht nach Tanne und Mandarinen. Kurz scheint es, als hätte es noch nicht zwölf geschlagen und alles läge vor dir.",
	},
},
}
