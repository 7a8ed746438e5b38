return {
easter_nest= {
	name= "Ein Nest",
	episode= {
		[1]= "Die Weide am Weg ist voller grauer Kätzchen. Darunter liegt ein Nest aus Gras und Tonband, und im Nest etwas, das für einen Wald zu bunt ist.",
		[2]= "Zwei rote Eier, hart gekocht und noch warm. Die Spuren ringsum sind von einem Hasen. Du beschließt, nicht darüber nachzudenken.",
		[3]= "Eins ist grün, das andere weiß: Da hat jemandem die Zeit gefehlt. Daneben liegt ein leeres Fläschchen Wundtinktur.",
		[4]= "Das Ei ist fein in drei Farben bemalt: ein Fluss, eine Brücke, auf der Brücke ein Zug. Die Brücke ist heil.",
	},
	choice= {
		[1]= "Zweige zur Seite biegen",
	},
},
easter_roosters= {
	name= "Die Wache",
	episode= {
		[1]= "Auf der Geflügelfarm stehen die Hähne im Kreis, die Köpfe nach außen. In der Mitte liegen blaue Eier. Hennen gibt es hier seit sieben Jahren nicht. Woher die Eier sind, wissen die Hähne nicht, aber hergeben wollen sie keins.",
		[2]= "Es dauert lange, bis sich die Federn gelegt haben. Die Eier sind heil. Im ganzen Kampf ist keiner daraufgetreten, weder du noch die Hähne.",
		[3]= "Die Wache hält durch, solange sie kann, und bricht dann auf einen Schlag zusammen. Du nimmst ein Ei. Zählen können sie nur bis „welche“ und „keine“.",
	},
	choice= {
		[1]= "Den Kreis durchbrechen",
		[2]= "Ihnen Mais hinwerfen",
	},
},
easter_painter= {
	name= "Wachs und Nadel",
	episode= {
		[1]= "Eine alte Frau auf einer Bank zeichnet mit Nadel und Wachs auf ein Ei. „Wann Ostern ist, weiß ja keiner mehr, also feiere ich zur Sicherheit zwei Wochen. Nur die Farbe ist alle. Hätt ich ein rotes, ein grünes und ein blaues Ei, könnt ich die Farbe von den Schalen lösen.“",
		[2]= "Sie malt und blickt zwischendurch zu dir auf. Es wird eine Straße, rund ums Ei, mit einem Männchen darauf. „Ein Ende hat sie nicht, tut mir leid. Das liegt an der Form.“",
		[3]= "Fürs Umgraben gibt sie dir einen gesprenkelten Samen. „Setz ihn unter Glas. Seit dem Krieg wachsen sie fertig gefärbt. Aber ich mach meine trotzdem selbst, was wär das sonst für ein Fest.“",
	},
	choice= {
		[1]= "Ihr drei Eier geben",
		[2]= "Ihr Gemüsebeet umgraben",
	},
},
easter_hen= {
	name= "Gesprenkelte Henne",
	episode= {
		[1]= "In einer leeren Hütte sitzt eine gesprenkelte Henne auf dem Tisch. Unter ihr liegt ein goldenes Ei, daneben ein Hammer, ein Meißel und ein kaputter Schraubstock. Schlüpfen wird daraus nie etwas, und sie scheint es zu ahnen.",
		[2]= "Du legst ein gewöhnliches Ei neben sie. Sie sieht es mit dem einen Auge an, dann mit dem anderen, und rückt hinüber. Das goldene rollt zur Tischkante, und du bist vor der Maus da.",
		[3]= "Nach einer Stunde läuft eine Maus hervor, wischt mit dem Schwanz übers Ei, und alles geht, wie es gehen muss. Die Henne seufzt und legt dir zwei gewöhnliche.",
	},
	choice= {
		[1]= "Ihr ein gewöhnliches Ei anbieten",
		[2]= "Sitzen und zusehen",
	},
},
easter_graves= {
	name= "Besuchstag",
	episode= {
		[1]= "Der Friedhof ist hergerichtet. Auf jedem Hügel liegt ein Ei, auch auf denen mit einer Nummer statt eines Namens. Am Tor steht mit Kreide: „Wanderer, greif zu, dafür sind sie da.“",
		[2]= "Du nimmst drei und liest drei der Namen laut vor. So scheint man das zu machen.",
		[3]= "Ein Hügel, gleich am Zaun, wurde übersehen. Dort legst du deins hin und sitzt daneben in der Sonne, bis die Stiefel trocken sind.",
	},
	choice= {
		[1]= "Ein paar nehmen und der Toten gedenken",
		[2]= "Ein eigenes dalassen",
	},
},
easter_tapping= {
	name= "Eierticken",
	episode= {
		[1]= "Unterm Tresen kommt ein grünes Ei hervor und wird mit dem Handtuch poliert. „Spitze an Spitze. Wessen Ei knackt, der gibt es her. Meins ist nicht aus Holz, das war letztes Jahr.“",
		[2]= "Das grüne knackt. Deins wird aufgegessen, es könnte ja aus Holz sein, und du bekommst das Ersatzei.",
		[3]= "Deins knackt. Es wird gepellt, gesalzen und nach einigem Überlegen mit der Spülerin geteilt.",
	},
	choice= {
		[1]= "Ein rotes einsetzen",
	},
},
}
