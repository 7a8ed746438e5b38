return {
after_forecast= {
	name= "Das Wetter",
	episode= {
		[1]= "Eine Stimme weckt dich. In einer Hütte am Weg redet ein Empfänger vor sich hin: „Wind Nordwest, frisch. Sicht gut.“ Eine Pause, genau so lang, wie sie sein muss. „Papa, falls du das hörst: Bei dir wird es regnen. Ende.“",
		[2]= "Ein Klick. „Verstanden“, sagt der Empfänger ganz ruhig. Und dann, weiter weg vom Mikrofon: „Mama! Er ist wach!“",
		[3]= "Bald gießt es. Du bist der einzige Trockene auf der Straße, und die Leute fragen, woher du das wusstest.",
	},
	choice= {
		[1]= "Die Taste drücken",
		[2]= "Den Mantel anziehen",
	},
},
after_needle= {
	name= "Ärmel hoch",
	episode= {
		[1]= "An der Kreuzung steht eine Schlange mit hochgekrempelten Ärmeln. Ein Zehnjähriger hat eine Nadel, eine Glasscheibe und eine Abschrift der anderthalb Seiten. Wer sie abschrieb, war gründlich: Nach den Trocknungszeiten kommt das Rezept für eingelegte Pilze.",
		[2]= "Der Junge hält deinen Blutstropfen gegen das Licht und zählt laut. „Ihr Blut ist stark“, sagt er. „Das reicht für vierzig.“ Man gibt dir einen Pilz.",
		[3]= "Aus einer Vier ist eine Neun geworden. Der Junge verbessert sie und fragt, woher du das weißt. Du sagst, du hast ein gutes Zahlengedächtnis. Weiter hinten in der Schlange werden sechs andere Abschriften verbessert.",
		[4]= "„Wer ist der Letzte?“ – „Ich.“ Es ist die erste Schlange seit sieben Jahren, an deren Ende es etwas gibt und nach der keiner fehlt.",
	},
	choice= {
		[1]= "Den Ärmel hochkrempeln",
		[2]= "Die Zahlen durchsehen",
		[3]= "Sich anstellen",
	},
},
after_quota= {
	name= "Am Dienstag",
	episode= {
		[1]= "Ein Laster überholt dich, bremst und setzt zurück. Die Scheinwerfer sind an; das darf man jetzt. „Sie sind am Dienstag dran“, sagt der Fahrer. „Steigen Sie ein, sonst kommt Ihr Arm zu spät.“",
		[2]= "Erst muss der Fahrer noch Mehl ausfahren. Am Ende hast du vier Dörfer gesehen und bist wieder da, wo du eingestiegen bist, ausgeruht und auf dem Laufenden.",
		[3]= "„Ihr Passierschein läuft nicht ab“, gibt der Fahrer zu. „Ihre Stiefel schon.“ Er wirft dir ein Bündel Schnürsenkel zu und fährt noch ein Stück neben dir her, der Gesellschaft wegen.",
	},
	choice= {
		[1]= "Einsteigen",
		[2]= "Sagen, dass du läufst",
	},
},
after_drowned= {
	name= "Ein Eintrag",
	episode= {
		[1]= "„Ich kann Sie nicht durchlassen“, sagt der Schreiber an der Schranke. „Sie sind ertrunken.“ Er zeigt dir den Eintrag. Da stehen der Tag, die Barkasse und das Wetter, und alles stimmt.",
		[2]= "„Und wer soll das unterschreiben?“ Er überlegt. „Gehen Sie drum herum“, sagt er. „Nach links sehe ich nicht. Meine Frau steht auf der anderen Liste.“",
		[3]= "Er blättert zurück zu den Vorschriften. „Ertrunkene“, liest er vor und wundert sich, „brauchen keinen Ausweis.“ Er hebt die Schranke und vermerkt, dass es der Wind war.",
	},
	choice= {
		[1]= "Ihn bitten, das zu berichtigen",
		[2]= "Sagen, dass Ertrunkene keinen Ausweis brauchen",
	},
},
}
