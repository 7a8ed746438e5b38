return {
buttons= {
	ok= "OK",
	cancel= "Abbrechen",
	close= "Schließen",
	yes= "Ja",
	no= "Nein",
	back= "Zurück",
	exit= "Beenden",
	take= "Nehmen",
	inventory= "Rucksack",
	menu= "Menü",
},
menu= {
	main= {
		start= "Weiter",
		newGame= "Neues Spiel",
		profile= "Profile",
	},
	pause= {
		main= "Hauptmenü",
	},
	option= {
		description= {
			language= "Sprache",
		},
		login= "Anmelden",
		music= "Musik",
		sound= "Ton",
	},
},
warning= "Achtung",
error= "Fehler",
hp= "Gesundheit",
food= "Nahrung",
water= "Wasser",
energy= "Kraft",
}
