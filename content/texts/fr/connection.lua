return {
	loadSetting= "Recherche d'un serveur…",
	connection= "Connexion…",
	authorization= "Identification…",
	change= "Changer",
	verify= "Vérifier",
	priceChangeName= "Prix",
	freeFirstTime= "gratuit la première fois",
	nameCheckAvailable= "Saisis un nom et vérifie qu'il est libre.",
	nameAvailable= "Personne ne porte encore ce nom.",
	nameNotAvailable= "Ce nom n'est pas disponible.",
}
