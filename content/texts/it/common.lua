return {
buttons= {
	ok= "OK",
	cancel= "Annulla",
	close= "Chiudi",
	yes= "Sì",
	no= "No",
	back= "Indietro",
	exit= "Esci",
	take= "Prendi",
	inventory= "Zaino",
	menu= "Menu",
},
menu= {
	main= {
		start= "Continua",
		newGame= "Nuova partita",
		profile= "Profili",
	},
	pause= {
		main= "Menu principale",
	},
	option= {
		description= {
			language= "Lingua",
		},
		login= "Accedi",
		music= "Musica",
		sound= "Suoni",
	},
},
warning= "Attenzione",
error= "Errore",
hp= "Salute",
food= "Cibo",
water= "Acqua",
energy= "Energia",
}
