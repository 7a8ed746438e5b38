return {
buttons= {
	ok= "OK",
	cancel= "Annuler",
	close= "Fermer",
	yes= "Oui",
	no= "Non",
	back= "Retour",
	exit= "Quitter",
	take= "Prendre",
	inventory= "Sac",
	menu= "Menu",
},
menu= {
	main= {
		start= "Continuer",
		newGame= "Nouvelle partie",
		profile= "Profils",
	},
	pause= {
		main= "Menu principal",
	},
	option= {
		description= {
			language= "Langue",
		},
		login= "Connexion",
		music= "Musique",
		sound= "Son",
	},
},
warning= "Attention",
error= "Erreur",
hp= "Santé",
food= "Nourriture",
water= "Eau",
energy= "Énergie",
}
