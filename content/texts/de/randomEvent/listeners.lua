-- Die Leute im Norden, die mit deiner Wettermeldung aufstanden, und ihr Paket.
return {
listener_washing= {
	name= "Waschtag",
	episode= {
		[1]= "Eine Frau nimmt Wäsche ab. Du sagst Guten Tag, und das Laken bleibt auf halbem Weg zum Korb in der Luft hängen. „Vierter März sechsundachtzig“, sagt sie. „Du hast trocken versprochen.“",
		[2]= "Sie denkt so lange nach, wie man zum Falten eines Lakens braucht. „Na ja. Getrocknet ist es ja irgendwann.“ Sie gibt dir das Laken; weiß ist es nie wieder geworden.",
		[3]= "„So hat mein Mann das auch immer gemacht“, sagt sie und legt ein zweites Gedeck auf.",
		[4]= "Beim Tee fragt sie nach morgen. „Trocken“, sagst du. Sie nickt und lässt die Wäscheleine leer.",
	},
	choice= {
		[1]= "Sich entschuldigen",
		[2]= "Es aufs Barometer schieben",
		[3]= "Ihr den Korb hineintragen",
	},
},
listener_pupil= {
	name= "Diktat",
	episode= {
		[1]= "Auf einem Kilometerstein sitzt ein achtjähriger Junge mit einem Schulheft. Die Buchstaben hat er von der Oma, die Diktate aus dem Radio. Er zeigt dir eine Seite: „Wind schwach. Sicht gut.“ Auf den anderen steht dasselbe.",
		[2]= "Du diktierst ihm seinen Namen, dann den der Oma, dann „Grütze“. „Grütze“ gefällt ihm. „Wie viele Meter in der Sekunde sind das?“, fragt er.",
		[3]= "Einen Fehler gibt es, im Wort „Niederschlag“, auf jeder Seite. Er hat geschrieben, was er gehört hat.",
	},
	choice= {
		[1]= "Ihm etwas anderes diktieren",
		[2]= "Nach Fehlern suchen",
	},
},
listener_bet= {
	name= "Die Wette",
	episode= {
		[1]= "Zwei alte Männer spielen Dame auf einer Kabeltrommel. Sieben Jahre haben sie auf das Wetter von morgen gewettet, und jeden Morgen hast du entschieden. Seit August hat keiner gewonnen. „Und?“, sagen sie im Chor.",
		[2]= "„Vierzig Streichhölzer“, sagt der eine, und der andere zählt sie ab. Für den Schiedsrichter bleibt eine Schachtel.",
		[3]= "„Regen“, wiederholen sie und tragen das Brett ins Haus. Noch vor dem Abendessen bist du außer Sicht.",
		[4]= "Sie schweigen lange. „Dann eben Dame“, sagt der eine und sieht das Brett an, als hätte er es eben erst bemerkt.",
	},
	choice= {
		[1]= "„Heiter“ sagen",
		[2]= "„Regen“ sagen",
		[3]= "Sagen, dass du es nicht mehr weißt",
	},
},
listener_grave= {
	name= "Die Morgenmeldung",
	episode= {
		[1]= "Am Weg ein frischer Hügel, darauf unter einem Einmachglas ein Radio. Es ist an und rauscht. Auf dem Brett, unter den Daten: „Er hat auf die Morgenmeldung gewartet. Nicht ausschalten.“",
		[2]= "Du sprichst die Meldung laut und vollständig, mit Luftdruck. Dann sagst du „Ende“ und wartest ein wenig, wie du immer gewartet hast.",
		[3]= "Das Radio rauscht lauter. Im nächsten Haus zieht jemand, der dir die ganze Zeit zugesehen hat, den Vorhang zu.",
		[4]= "Die Batterien sind fast leer; vor Ende der Woche wäre es von selbst still geworden. Das sagst du dir bis zur nächsten Biegung.",
	},
	choice= {
		[1]= "Ihm das Wetter durchgeben",
		[2]= "Frische Batterien einlegen",
		[3]= "Die Batterien nehmen",
	},
},
listener_bridge= {
	name= "Der Dritte",
	episode= {
		[1]= "Ein Mann mit einer Flinte bewacht einen Steg. Du grüßt, und er seufzt. „Der Dritte in diesem Jahr mit der Stimme. Das Wetter geht umsonst drüber, Lügner waten. Wie fing die Meldung immer an?“",
		[2]= "Als du bei der Sichtweite bist, hat er die Mütze in der Hand. Geld hat er keins. Er knickt die Flinte und gibt dir, was darin war.",
		[3]= "„Das hat der Letzte auch gesagt.“ Er bewegt die Flinte ein wenig, zum Wasser hin.",
		[4]= "Das Wasser geht dir bis zum Gürtel. Er läuft über dir auf dem Steg mit, zur Gesellschaft.",
	},
	choice= {
		[1]= "„Guten Morgen, Genossen“ sagen",
		[2]= "„Wind Nordost“ sagen",
		[3]= "„Achtung, an alle Stationen“ sagen",
		[4]= "Waten",
		[5]= "Den Umweg durchs Flache nehmen",
	},
},
listener_parcel= {
	name= "Die Sammlung",
	episode= {
		[1]= "Ein Junge auf einem Erwachsenenrad holt dich ein. „Fürs Wetter bist du schnell“, sagt er, als er wieder Luft hat. Die Leute haben gesammelt, von hier bis zur Küste. Auf dem Gepäckträger liegt ein Ranzen, mit Wäscheleine verschnürt.",
		[2]= "Jeder hat etwas gegeben. Obenauf liegt eine Namensliste mit der Spalte „Zurückzugeben“. Sie ist mit dem Lineal durchgestrichen.",
		[3]= "„Dank wollen sie keinen“, sagt der Junge. „Sie wollen wissen, was am Donnerstag ist.“",
		[4]= "Du siehst länger zum Himmel, als nötig wäre. Er schreibt es sich auf die Hand und fährt los, bevor es sich ändert.",
		[5]= "„Hab ich ihnen auch gesagt“, meint er und schreibt sich auf die Hand: „Wechselhaft.“",
	},
	choice= {
		[1]= "Die Knoten aufmachen",
		[2]= "Ihnen Dank ausrichten lassen",
		[3]= "Ihm sagen, was am Donnerstag ist",
		[4]= "Sagen, dass man das nicht wissen kann",
	},
},
}
