return {
raven_in_wire= {
	name= "Ein Rabe im Draht",
	episode= {
		[1]= "An einem gerissenen Draht hängt kopfüber ein Rabe. Er zappelt nicht; offenbar hat er das schon versucht. Als du näher kommst, sagt er deutlich: „Diensthabender am Apparat.“",
		[2]= "Der Ring an seinem Bein trägt die Nummer einer Wetterstation. Der Rabe schüttelt sich, geht einmal um dich herum und steigt auf deinen Rucksack. Du scheinst eingestellt zu sein.",
		[3]= "Zweimal hackt er dir die Hand blutig. Dann folgt er dir von Mast zu Mast, landet am Ende auf deinem Rucksack und legt dir eine rostige Schraube in die Hand.",
	},
	choice= {
		[1]= "Ihn mit einem Lappen zudecken und losmachen",
		[2]= "Ihn mit bloßen Händen losmachen",
		[3]= "Weitergehen",
	},
},
wolf_at_the_fire= {
	name= "Ein Wolf zu viel",
	episode= {
		[1]= "Zehn Schritte von deinem Schlafplatz liegt ein junger Wolf. Seine Flanke ist aufgerissen, und zwar von seinesgleichen. Er kommt nicht, und er geht nicht.",
		[2]= "Er frisst, ohne dich aus den Augen zu lassen. Als du aufbrichst, steht er auf und folgt. Bald sind aus den zehn Schritten drei geworden.",
		[3]= "Du sitzt, er liegt. In der vierten Stunde kriecht er heran, riecht an deinem Stiefel und legt seufzend den Kopf daneben. Entschieden hast nicht du.",
	},
	choice= {
		[1]= "Ihm Fleisch hinwerfen",
		[2]= "Sich setzen und warten",
		[3]= "Ihn vertreiben",
	},
},
trial_plot= {
	name= "Beet Nummer neun",
	episode= {
		[1]= "Hinterm Zaun einer Versuchsstation ist alles vertrocknet bis auf einen Kürbis. Auf dem Schild steht: „Progress. Nicht gießen.“ Der Kürbis dreht sich langsam zu deiner Feldflasche.",
		[2]= "Das Wasser ist sofort weg. Im Kürbis geht ein Licht an, und der Stiel bricht. Am Tor hat er dich eingeholt.",
		[3]= "Du schleppst Wasser aus dem Graben, Eimer um Eimer. Nach dem neunten hat der Kürbis Schluckauf, leuchtet auf und rollt zum Tor hinaus. Dort wartet er.",
	},
	choice= {
		[1]= "Ihm aus der Flasche zu trinken geben",
		[2]= "Wasser aus dem Graben holen",
		[3]= "Tun, was auf dem Schild steht",
	},
},
fur_farm= {
	name= "Die Pelzfarm",
	episode= {
		[1]= "Die Käfige stehen längst offen, alle bis auf einen. Darin sitzt eine Polarfüchsin: Sie wollte an einen fremden Vorrat, und die Tür fiel zu. Der Vorrat ist gefressen.",
		[2]= "Sie nimmt den Fisch und ist weg. Einen Kilometer weiter kommt dir der Rucksack schwer vor. Obendrin schläft sie.",
		[3]= "Sie schießt heraus wie ein Korken und nimmt deinen Fäustling mit. Du jagst ihr nach, bis du dich setzen musst. Dann setzt sie sich auch. Das Spiel hat ihr gefallen.",
	},
	choice= {
		[1]= "Öffnen und einen Fisch anbieten",
		[2]= "Einfach öffnen",
		[3]= "Sie dalassen",
	},
},
winterers_bear= {
	name= "Das Pflegekind",
	episode= {
		[1]= "Vor einer leeren Hütte sitzt ein Eisbärenjunges, groß wie ein Kalb. Um den Hals trägt es einen Marinegürtel, vor ihm steht eine Schüssel. An der Tür steht mit Kreide: „Sind Vorräte holen. Er heißt Bootsmann. Nicht schießen.“ Die Kreide ist vom letzten Jahr.",
		[2]= "Die Dose öffnet er selbst, mit einer Kralle. Dann nimmt er die Schüssel auf und stellt sich neben dich. Zur Tür sieht er nur einmal zurück.",
		[3]= "Der Gürtel ist längst ins Fell gesunken. Du mühst dich mit der Schnalle, und er hält still und wischt dich nur einmal beiseite. Als du zu dir kommst, steht er über dir, die Schüssel im Maul.",
	},
	choice= {
		[1]= "Ihm Kondensmilch geben",
		[2]= "Den Gürtel lockern",
		[3]= "Einen Bogen machen",
	},
},
raven_forecast= {
	name= "Die Vorhersage",
	episode= {
		[1]= "Der Rabe auf deinem Rucksack plustert sich auf, räuspert sich und sagt deutlich: „Niederschlag.“",
		[2]= "Du bist gerade unter eine Fichte gekrochen, da geht es los. Die Hagelkörner sind groß wie Eier, eins schlägt glatt durch ein Verkehrsschild. Nach einer Stunde steckt der Rabe den Kopf heraus. „Ende“, sagt er.",
		[3]= "„Wind West, schwach“, sagt er. Die Stimme ist deine. Jemand hat die Meldungen also doch gehört, und sei es nur ein Rabe.",
		[4]= "Das erste Hagelkorn schlägt dir die Mütze vom Kopf. Der Rabe sitzt unter deinem Mantel und enthält sich jeder Bemerkung.",
	},
	choice= {
		[1]= "Dem Diensthabenden glauben",
		[2]= "Nach dem Wind fragen",
		[3]= "Weitergehen",
	},
},
wolf_old_pack= {
	name= "Das alte Rudel",
	episode= {
		[1]= "Auf der Anhöhe stehen fünf Wölfe. Deiner ist neben dir stehen geblieben. Einer der fünf hält den Kopf wie er, und den sieht er lange an.",
		[2]= "Er geht zu ihnen hinauf. Sie beschnuppern ihn, auch die alte Narbe, und einer legt die Ohren an. Nicht lange, und er ist wieder drei Schritte hinter dir. Er riecht nach Fremden und schläft schlecht.",
		[3]= "Das Rudel frisst und begleitet euch ein gutes Stück, auf der anderen Straßenseite. Sonst kommt euch nichts nahe.",
		[4]= "Er kommt sofort. Wer sich umdreht, bist du.",
	},
	choice= {
		[1]= "Ihn zu den anderen lassen",
		[2]= "Dem Rudel Fleisch hinwerfen",
		[3]= "Pfeifen und weitergehen",
	},
},
fox_larder= {
	name= "Die Vorratskammer",
	episode= {
		[1]= "Die Polarfüchsin gräbt am Straßenrand, mit großem Ernst. In dem Loch liegen dein zweiter Fäustling, zwei Eier, eine Türklingel und ein fremder Orden.",
		[2]= "Sie lässt dich gewähren. Jetzt hast du beide Fäustlinge und keinen linken Stiefel. Der Stiefel findet sich später, mitten auf deinem Weg.",
		[3]= "Sie holt den Fisch wieder heraus, überlegt und vergräbt ihn tiefer. Dann bringt sie etwas aus einem anderen Loch, von dem du nichts wissen solltest, und legt es vor dich hin.",
		[4]= "Du bewunderst die Aussicht. Als du dich umdrehst, ist da kein Loch und war nie eins. Sie geht neben dir, mit Erde an der Nase.",
	},
	choice= {
		[1]= "Den Fäustling zurücknehmen",
		[2]= "Einen Fisch dazulegen",
		[3]= "Wegsehen",
	},
},
pumpkin_root= {
	name= "Eine Wurzel",
	episode= {
		[1]= "Am Morgen kommt der Kürbis nicht mit. Über Nacht hat er eine Wurzel geschlagen, keine lange, und er sieht in die andere Richtung.",
		[2]= "Gegen Mittag blüht er. Bis zum Abend hat er es sich anders überlegt: Er zieht die Wurzel heraus, schüttelt die Erde ab und rollt zur Straße. Wo er stand, liegt etwas Gemüse, unbeleuchtet. Das darf man essen.",
		[3]= "Er gibt keinen Laut von sich, nur sein Licht geht aus. Den ganzen Tag rollt er dunkel hinter dir her. Gegen Abend entschuldigst du dich, kommst dir dumm vor, und das Licht geht an.",
		[4]= "Du bist einen Kilometer weit, da rollt dir etwas nach, leuchtend und außer Atem.",
	},
	choice= {
		[1]= "Ihn gießen und warten",
		[2]= "Die Wurzel abschneiden",
		[3]= "Sich verabschieden",
	},
},
bear_supplies= {
	name= "Vorräte holen",
	episode= {
		[1]= "Quer auf der Straße steht ein Schlitten voller Kondensmilch. Der Mann im Zuggurt hat sich vor einem Jahr zum Ausruhen hingesetzt. Der Bär stellt seine Schüssel vor ihn hin und wartet.",
		[2]= "Der Bär rührt die Milch nicht an. Er schiebt die Schüssel dem Mann hin. So sitzt ihr zu dritt, und lange. Dann nimmt er die Schüssel auf und kommt mit.",
		[3]= "Der Bär gräbt mit, und besser als du. Auf das Brett schreibst du mit Kreide: „Ist mit den Vorräten zurück.“ Er riecht an der Kreide, dann legt er sich eine Weile auf das Grab, ganz vorsichtig.",
		[4]= "Er lässt sich wegführen. Dann ist er fort, und die Schüssel auch. Später sind beide wieder da, und die Schüssel ist blank geleckt.",
	},
	choice= {
		[1]= "Dem Bären eine Dose öffnen",
		[2]= "Den Mann begraben",
		[3]= "Den Bären wegführen",
	},
},
}
