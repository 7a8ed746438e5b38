return {
quests= {
	new_year2022= {
		name= "Das Jahr ohne Abschied",
		[1]= "Das Schneemädchen braucht sechs Dinge zurück. Erledige ihre Aufträge, verdien dir Kugeln und öffne am Baum die erste Tür.",
		[2]= "Das Spielzeug bewacht der Nussknacker.",
		[3]= "Das Spielzeug ist zurück. Die zweite Tür führt zum Geschenkesack.",
		[4]= "Den Sack haben die Eisräuber.",
		[5]= "Die Geschenke sind in Sicherheit. Hinter der dritten Tür ist der Baumständer.",
		[6]= "Der Schneeriese ist mit dem Baumständer davonspaziert.",
		[7]= "Der Baum steht gerade. Hinter der vierten Tür ist der Stern.",
		[8]= "Der Stern hängt überm Sumpf und führt die Leute in die Irre.",
		[9]= "Der Stern sitzt auf der Spitze. Hinter der fünften Tür ist ein Licht für die Lichterkette.",
		[10]= "Du brauchst eine einzige Feder des Feuervogels.",
		[11]= "Die Lichterkette brennt. Die sechste Tür ist übrig, und das Schneemädchen sieht nicht hin.",
		[12]= "Den Schlüssel zur Uhr hat die Winterkönigin.",
		[13]= "Du hast den Schlüssel. Das Kulturhaus ist wieder in der Nähe. Geh und zieh die Uhr auf.",
		[14]= "Das Jahr ist verabschiedet. Jetzt können sich am Baum die Helfer sammeln, als Erster der Elf.",
		[15]= "Der Elf hat sich in einem Kiosk eingeschlossen.",
		[16]= "Der Elf ist zurück und legt dir täglich deinen Anteil beiseite. Als Nächstes das Bärenjunge.",
		[17]= "Das Bärenjunge haben die Räuber.",
		[18]= "Das Bärenjunge ist zu Hause. Der Postbote fehlt noch.",
		[19]= "Der Postbote kann seinen letzten Brief nicht zustellen.",
		[20]= "Der Brief ist zugestellt. Gesucht wird ein Fahrzeug.",
		[21]= "Jemelja ist am Straßenrand liegen geblieben.",
		[22]= "Alle sind da, nur Väterchen Frost nicht.",
		[23]= "Pal Palytsch sitzt im Heizhaus.",
		[24]= "Alle sind zurück. Das Schneemädchen schreibt die Karten fürs nächste Jahr aus, zur Sicherheit zweiundfünfzig.",
	},
	new_year2020= {
		name= "Ein früherer Baum",
		[1]= "Jener Baum wurde nie fertig.",
		[14]= "Jenen Baum hast du bis zur Spitze geschmückt.",
	},
},
barQuest= {
	toy_story= {
		name= "Die Wache",
		text= "Seit sieben Jahren gibt der Nussknacker das Spielzeug nicht heraus. Den Befehl hat keiner aufgehoben.",
	},
	cold_footprints= {
		name= "Kalte Spuren",
		text= "Die Räuber haben die Geschenke verschleppt und warten auf den zweiten Akt.",
	},
	snowman_giant= {
		name= "Der Schneeriese",
		text= "Ein unfertiger Schneemann ist bis über die Wolken gewachsen und mit dem Baumständer davongegangen.",
	},
	polar_star= {
		name= "Der Polarstern",
		text= "Der Stern vom Baum gibt sich für den Polarstern aus. Die Leute glauben ihm.",
	},
	firebird_feather= {
		name= "Die Feder des Feuervogels",
		text= "Eine Feder brächte die ganze Lichterkette zum Leuchten. Der Vogel sieht das anders.",
	},
	winter_queen= {
		name= "Die Winterkönigin",
		text= "Die Uhr im Saal steht auf fünf vor zwölf. Die mit dem Schlüssel hat sie absichtlich angehalten.",
	},
	new_year_helper_1= {
		name= "Der Elf",
		text= "Der Lagerist der Feier ist in den Handel gegangen und kommt nicht mehr aus seinem Kiosk.",
	},
	new_year_helper_2= {
		name= "Das Bärenjunge",
		text= "Räuber halten das Bärenjunge in einer Jahrmarktsbude.",
	},
	new_year_helper_3= {
		name= "Der Postbote",
		text= "Der Schneemann-Postbote hat noch einen Brief, ohne Adresse.",
		step= {[2]= "Bring den Brief zum Barmann irgendeiner Siedlung."},
	},
	new_year_helper_4= {
		name= "Jemelja",
		text= "Der Ofen ist liegen geblieben. Der Fahrer ist bei ihm.",
	},
	new_year_helper_5= {
		name= "Väterchen Frost",
		text= "Vor sieben Jahren ging er kurz eine rauchen.",
	},
	ny_snowmen= {
		name= "Die Schneesperre",
		text= "Schneemänner lassen die Karren nicht durch.",
	},
	ny_brigands= {
		name= "Der gestohlene Baum",
		text= "Einem Hof ist der Baum abhandengekommen. Die Fußspuren sind aus Eis.",
	},
	ny_attic= {
		name= "Eine Schachtel Watte",
		text= "In einem eingeschneiten Haus müsste noch Baumschmuck liegen.",
	},
	ny_hut= {
		name= "Ein Fenster",
		text= "Aus einer Winterhütte kommt seit drei Tagen kein Rauch mehr.",
	},
	ny_machine= {
		name= "Der Spielautomat",
		text= "In einem leeren Wartesaal spielt seit drei Nächten etwas einen Marsch.",
	},
	ny_hunter= {
		name= "Zwei Spuren",
		text= "Jemand wollte einen Baum holen und läuft immer noch.",
	},
},
npc= {
	winter_queen= {name= "Soja Andrejewna"},
	father_frost= {name= "Pal Palytsch"},
},
enemies= {
	nutcracker= "Nussknacker",
	polar_star= "Polarstern",
	firebird= "Feuervogel",
	winter_queen= "Winterkönigin",
},
-- Met on the road at the New Year
iceToll= {
	meet= "Der Räuberhauptmann hat einen Schlitten quer über die Straße gestellt und nimmt Zoll: ein Lied pro Kopf. Durch lässt er keinen, denn keiner singt es richtig.",
	won= "Er zerfällt in Stücke, und das größte sagt: „Bis zum nächsten Frost.“ Die anderen suchen einander schon.",
	fight= "Es auf eigene Art singen",
},
iceFortress= {
	name= "Die Eisfestung",
	meet= "Über Nacht ist quer übers Feld eine Eisfestung gewachsen, mit Türmen und trockenem Graben. Auf der Mauer stehen Schneemänner, jeder mit einem Arm voll Schneebällen.",
	storm= "Sie stürmen",
	won= "Die Fahne ist ein Fäustling. Im Turm ist eine Tür aus klarem Eis mit einem Schlüsselloch, und dahinter etwas in Silberpapier.",
	open= "Die Schatzkammer öffnen",
	opened= "Der Schlüssel dreht sich und schmilzt. Er war nur für eine Tür gemacht.",
},
}
