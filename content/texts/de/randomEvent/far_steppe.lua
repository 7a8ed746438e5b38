return {
dry_fleet= {
	name= "Die Flotte im Sand",
	episode= {
		[1]= "Im Sand stehen Trawler, hundert Kilometer vom Wasser. Bei einem wird gerade die Bordwand gestrichen. Der Kapitän sagt, die Baumwolle bewässert keiner mehr, also muss das Meer zurückkommen.",
		[2]= "Der Diesel springt an. Die Schraube wirft Sand, und die Mannschaft steht auf ihren Posten. Nach einer Minute läutet der Kapitän „Stopp“ und geht allein ins Steuerhaus.",
		[3]= "Eine Flasche geht herum. Mit der anderen füllt der Kapitän den Kompass auf.",
		[4]= "Der Kapitän führt dich zum Bug und zeigt dir einen weißen Klecks auf der Reling. Eine Möwe.",
	},
	choice= {
		[1]= "Nach der Maschine sehen",
		[2]= "Dein Wasser teilen",
		[3]= "Fragen, ob es Anzeichen gibt",
	},
},
fallen_stage= {
	name= "Die Raketenstufe",
	episode= {
		[1]= "Ein Schäfer hält seine Schafe in einer halben Raketenstufe. Eine zweite kam erst dieses Frühjahr herunter, und er fragt sich, wer die noch startet. Drum herum wächst kein Gras, und es riecht nach Hering.",
		[2]= "Das Metall ist leicht, und keine Feile greift. Am Tank ist der Stempel eines Prüfers, mit der Jahreszahl vom vorigen Jahr.",
		[3]= "Der Atem reicht für eine Klappe. Aus einem Rohr tropft es auf deinen Ärmel, und das war der Ärmel.",
		[4]= "Der Schäfer dachte, die Lämmer sterben am bösen Blick, und hat seit drei Monaten nicht mit seinem Bruder geredet. Jetzt muss er wohl hinreiten.",
	},
	choice= {
		[1]= "Mit Gasmaske daran sägen",
		[2]= "Luft anhalten und reißen",
		[3]= "Seinen Pferch weiter weg versetzen",
		[4]= "Auf der Windseite vorbei",
	},
},
grass_fire= {
	name= "Grasbrand",
	episode= {
		[1]= "Ein Fuchs und ein Hase rennen nebeneinander an dir vorbei. Hinter ihnen ist der Horizont von Ende zu Ende Rauch. Der Wind kommt von vorn.",
		[2]= "Du liegst auf heißer Asche, und das Feuer geht links und rechts vorbei. Als du den Kopf hebst, liegt neben dir eine Trappe. Ihr trennt euch wortlos.",
		[3]= "Etwas wie ein Güterzug fährt dir über den Rücken. Das Ende vom Spatenstiel, das draußen blieb, glimmt noch.",
		[4]= "Das Feuer ist, wie sich zeigt, fünf Schritte tief. Augenbrauen wachsen nach.",
		[5]= "Der Hase kannte eine Salzpfanne. Alle sind schon da, und keiner frisst den anderen.",
	},
	choice= {
		[1]= "Sich einen Fleck freibrennen",
		[2]= "Sich eingraben",
		[3]= "Hindurchrennen",
		[4]= "Dem Hasen folgen",
	},
},
guest_right= {
	name= "Der Gast",
	episode= {
		[1]= "In der Jurte bekommst du den Ehrenplatz und keine Fragen. Der Hausherr geht mit einem Messer hinaus. Hinterm Filz blökt ein Schaf, und man hört, dass es das einzige ist.",
		[2]= "Als du siehst, wie die Kinder essen, begreifst du: Ohne Gast hätte man das Schaf nicht schlachten dürfen. Die Frau dankt dir nur mit den Augen.",
		[3]= "Der Hausherr achtet das Gelübde und steckt das Messer weg. Ihr trinkt Tee ohne alles. Der jüngste Sohn starrt dich die ganze Zeit an, ohne zu blinzeln.",
		[4]= "Der Hausherr sagt, das ist ein barbarischer Brauch, aber mit einem Gast streitet man nicht. Zum Abschied bindet er dir mit einem besonderen Knoten eine rote Schnur an den Gurt.",
	},
	choice= {
		[1]= "Das Essen annehmen",
		[2]= "Sagen, du hast dem Fleisch abgeschworen",
		[3]= "Sagen, bei euch kocht der Gast",
	},
},
red_cord= {
	name= "Die rote Schnur",
	episode= {
		[1]= "Reiter umringen dich und verteilen schon deine Stiefel. Der Älteste bemerkt die Schnur an deinem Gurt und spuckt vor Ärger aus. Wie es scheint, bist du sein Onkel.",
		[2]= "Man bewirtet und beschenkt dich und fragt einen Alten, wie viel es sein muss. Jemand brummt, das ist der dritte Onkel in einem Monat.",
		[3]= "Er steigt ab, um zuzuhören. Dann gibt er dir seine Patronen, damit du seiner Mutter sagen kannst, du hättest ihn ohne gesehen.",
		[4]= "Die Pferde stieben auseinander. An jedem Zaum ist dieselbe Schnur.",
	},
	choice= {
		[1]= "Die gebührenden Ehren annehmen",
		[2]= "Dem Neffen ins Gewissen reden",
		[3]= "Ihn verleugnen",
	},
},
grain_tower= {
	name= "Das Kornsilo",
	episode= {
		[1]= "Einen Tagesmarsch lang hat man das Silo vor Augen. In der obersten Kammer ist noch Korn: Aus einem Riss rinnt es, Korn für Korn. Darunter sitzen drei Leute mit Bechern und wechseln sich ab.",
		[2]= "In fünf Stunden erfährst du alles über jeden. Nach ihrer Rechnung reicht das Korn neunzig Jahre.",
		[3]= "Das Korn kommt wie ein Fluss, direkt in den Schlamm, und nichts hält es auf. Die drei stehen da, die Becher in der Hand. Aus der ganzen Steppe kommen schon Vögel.",
		[4]= "Die Ratten haben fast alles gefressen; es reicht noch drei Wochen. Als du herunterkommst, sagst du, es ist reichlich.",
	},
	choice= {
		[1]= "Sich anstellen",
		[2]= "Den Riss erweitern",
		[3]= "Innen hinaufsteigen",
		[4]= "Weitergehen",
	},
},
stone_woman= {
	name= "Die Steinfrau",
	episode= {
		[1]= "Auf dem Hügel steht eine Steinfrau mit einer Schale. In der Schale liegen Patronen, Streichhölzer, eine Tablette. Auf ihrem Bauch steht mit Kohle: „Brauchst du was, nimm. Hast du was, lass da“.",
		[2]= "Es sieht keiner hin. Trotzdem erklärst du laut, wozu du es brauchst.",
		[3]= "Du stellst die Flaschen auf die Nordseite und deckst sie mit einem Stein ab. Der Rucksack ist leichter, und das beunruhigt dich bis zum Abend.",
		[4]= "Der Hügel wurde tausend Jahre vor dir ausgeraubt. Der Räuber ist noch da, unter einer Platte, eine Plakette in der Faust.",
	},
	choice= {
		[1]= "Nehmen",
		[2]= "Wasser dalassen",
		[3]= "In den Hügel graben",
		[4]= "In ihrem Schatten sitzen",
	},
},
bottle_owner= {
	name= "Zwei Flaschen",
	episode= {
		[1]= "An einem Rastplatz sieht eine Frau nicht dich an, sondern deinen Fußabdruck. Denselben schiefen Absatz sah sie am Hügel, als sie mit ihrem Sohn dorthin kroch. Die Flaschen trägt sie noch bei sich.",
		[2]= "Sie nickt zu den Büschen, wo jemand Brennholz bricht und falsch pfeift. Sie gibt dir ein Bündel mit; ablehnen lässt sich das nicht.",
		[3]= "Sie fragt, wie der Besitzer der Stiefel gestorben ist. „Leicht“, sagst du. Sie gibt dir Suppe, an seiner Stelle.",
	},
	choice= {
		[1]= "Nach dem Sohn fragen",
		[2]= "Sagen, die Stiefel gehörten einem anderen",
	},
},
clay_pan_race= {
	name= "Das Rennen",
	episode= {
		[1]= "Raser haben eine Lehmpfanne abgesteckt und sitzen wütend herum. Das Rennen geht in den dritten Tag: Jedes Mal hat jeder seinen eigenen Mann gewinnen sehen. Ein Außenstehender wird gebraucht.",
		[2]= "Ein Mädchen auf einem Moped kommt als Erste an. Zweiter, um eine halbe Radlänge, ist der Chef. Er nimmt die Brille ab und wartet, was du sagst.",
		[3]= "„Meine Kleine“, sagt der Chef und dreht sich weg, damit man sein Gesicht nicht sieht. Drei Tage lang ließen ihn seine Leute nicht gegen sie verlieren.",
		[4]= "Der Chef sagt nichts, aber auf ihn war Geld gesetzt. Mehrere Männer wickeln Ketten ab.",
		[5]= "Die Raser füllen dir Benzin ab. Das Mädchen schiebt ihr Moped hinter einen Felsen und stellt dort lange etwas ein.",
		[6]= "Das Ergebnis gilt. Das Mädchen fährt zwischen den Gefallenen eine Ehrenrunde.",
	},
	choice= {
		[2]= "Sich ans Ziel stellen",
		[3]= "Schlechte Augen vorschützen",
		[4]= "Das Mädchen nennen",
		[5]= "Den Chef nennen",
		[6]= "Dabei bleiben",
		[7]= "Die Entscheidung überprüfen",
	},
},
}
