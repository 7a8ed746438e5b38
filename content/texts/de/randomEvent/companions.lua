return {
raven_in_wire= {
	name= "Ein Rabe im Draht",
	episode= {
		[1]= "An einem gerissenen Draht hängt kopfüber ein Rabe. Er zappelt nicht; offenbar hat er das schon versucht. Als du näher kommst, sagt er deutlich: „Diensthabender am Apparat.“",
		[2]= "Der Ring an seinem Bein trägt die Nummer einer Wetterstation. Der Rabe schüttelt sich, geht einmal um dich herum und steigt auf deinen Rucksack. Du scheinst eingestellt zu sein.",
		[3]= "Zweimal kommt er durch deine Handfläche. Dann folgt er dir von Mast zu Mast, landet am Ende auf deinem Rucksack und legt dir eine rostige Schraube in die Hand.",
	},
	choice= {
		[1]= "Ihn mit einem Lappen bedecken und losmachen",
		[2]= "Ihn mit bloßen Händen losmachen",
		[3]= "Weitergehen",
	},
},
wolf_at_the_fire= {
	name= "Ein Wolf zu viel",
	episode= {
		[1]= "Zehn Schritte von deinem Schlafplatz liegt ein junger Wolf. Seine Flanke ist aufgerissen, und das waren seinesgleichen. Er kommt nicht, und er geht nicht.",
		[2]= "Er frisst, ohne dich aus den Augen zu lassen. Als du aufbrichst, steht er auf und folgt. Bis Mittag sind aus den zehn Schritten drei geworden.",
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
		[1]= "Ihn aus der Flasche gießen",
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
		[1]= "Vor einer leeren Hütte sitzt ein Eisbärenjunges, groß wie ein Kalb. Um den Hals trägt es einen Marinegürtel, vor ihm steht eine Schüssel. An der Tür mit Kreide: „Sind Vorräte holen. Er heißt Bootsmann. Nicht schießen.“ Die Kreide ist vom letzten Jahr.",
		[2]= "Die Dose öffnet er selbst, mit einer Kralle. Dann nimmt er die Schüssel auf und stellt sich neben dich. Zur Tür sieht er nur einmal zurück.",
		[3]= "Der Gürtel ist längst ins Fell gesunken. Du mühst dich mit der Schnalle, und er hält still und wedelt dich nur einmal weg. Als du zu dir kommst, steht er über dir, die Schüssel im Maul.",
	},
	choice= {
		[1]= "Ihm Kondensmilch geben",
		[2]= "Den Gürtel lockern",
		[3]= "Einen Bogen machen",
	},
},
}
