return {
weatherName= "Wetter",
radBg= "Grundstrahlung",
remain= {
	brokeEnd= "Noch",
},
weather= {
	clear= {
		name= "Klar",
		text= "Blanker Himmel. Du siehst weit, die anderen auch.",
	},
	rain= {
		name= "Regen",
		text= "Den dritten Tag trommelt es aufs Blech. Die Spuren sind weg, das Pulver feucht, aber die Fässer voll.",
	},
	slush= {
		name= "Schlammzeit",
		text= "Die Straße hält dich an den Stiefeln fest.",
	},
	fog= {
		name= "Nebel",
		text= "Milch bis zum Boden. Die Geräusche sind nah. Woher sie kommen, darfst du raten.",
	},
	tail_wind= {
		name= "Rückenwind",
		text= "Ausnahmsweise schubst dich das Land von hinten und meint es gut.",
	},
	fresh_breeze= {
		name= "Frische Brise",
		text= "Sie hat Ruß und Staub fortgeblasen. Die Luft schmeckt nach Kindheit.",
	},
	dust_storm= {
		name= "Staubsturm",
		text= "Die Sonne wurde braun und ging dann aus. Überall Sand, auch zwischen den Zähnen.",
	},
	heat= {
		name= "Hitze",
		text= "Teer klebt an den Sohlen. Die Flasche leert sich beim Hinsehen.",
	},
	black_sky= {
		name= "Schwarzer Himmel",
		text= "Irgendwo brennt etwas, und das schon länger. Der Mittag sieht aus wie Abend.",
	},
	radioactive_fallout= {
		name= "Fallout",
		text= "Der Regen hinterlässt blasse Ringe auf den Ärmeln. Halt nicht das Gesicht hinein.",
	},
	harvest_season= {
		name= "Erntezeit",
		text= "Die verlassenen Gärten biegen sich vor Äpfeln. Ihnen ist es gleich, wer kommt.",
	},
	barren_season= {
		name= "Magere Wochen",
		text= "Was wuchs, ist gefressen. Was lief, ist dünn geworden.",
	},
	frost= {
		name= "Frost",
		text= "Äste knacken wie Gewehrschlösser. Du ermüdest eher und isst mehr.",
	},
	clear_winter= {
		name= "Wintersonne",
		text= "Hell, still und zwanzig unter null.",
	},
	lull= {
		name= "Flaute",
		text= "Kein Wind, kein Vogel. Der Schnee liegt wie Laken auf Möbeln.",
	},
	snowfall= {
		name= "Schneefall",
		text= "Es schneit so dicht, dass deine Spur etwa eine Minute hält.",
	},
	aurora= {
		name= "Nordlicht",
		text= "Grünes Feuer über den ganzen Himmel. Die Instrumente lügen. Dein Herz nicht.",
	},
	fullMoon= {
		name= "Vollmond",
		text= "Die Nacht ist hell wie ein Flur. Keiner schläft, und das gilt nicht nur für Menschen.",
	},
	winter_fishing= {
		name= "Eisangeln",
		text= "Unter dem Eis ziehen Schwärme und beißen auf alles.",
	},
	hunt_season= {
		name= "Jagdzeit",
		text= "Die Tiere kommen bis an die Häuser. Fragt sich, wer wen jagt.",
	},
	frost_myst= {
		name= "Eisdunst",
		text= "Die Luft glitzert und sticht in der Lunge. Ab hundert Schritten ist die Welt nicht fertig gezeichnet.",
	},
	polar_night= {
		name= "Polarnacht",
		text= "Die Sonne ist nicht aufgegangen. Versprochen hatte sie es nie.",
	},
	polar_day= {
		name= "Polartag",
		text= "Die Sonne geht im Kreis wie ein Posten, den keiner ablöst.",
	},
	rad_snow= {
		name= "Leuchtschnee",
		text= "Hübsch, trocken, schwach leuchtend. Nicht essen.",
	},
	strong_frost= {
		name= "Klirrende Kälte",
		text= "Spucke klirrt auf dem Boden. Ein Abendbrot reicht nicht mehr.",
	},
	dry_air= {
		name= "Trockene Luft",
		text= "Lippen springen auf, Schüsse tragen weiter.",
	},
	deep_snow= {
		name= "Tiefschnee",
		text= "Bis zum Schenkel hinein, heraus, wieder hinein. Drei Kilometer pro Stunde sind ordentlich.",
	},
	mandarin_madness= {
		name= "Mandarinenwahn",
		text= "Irgendwo ist ein Zug voller Mandarinen entgleist. Orange auf Weiß sieht man meilenweit.",
	},
	winter_breath1= {
		name= "Winterhauch",
		text= "Die Kälte kommt wie eine Wand von Norden und fragt nicht, wer zu Hause ist.",
	},
},
}
