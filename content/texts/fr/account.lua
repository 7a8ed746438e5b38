return {
	uploadComplete= "Cloud",
	successfulUpload= "Ta sauvegarde est dans le cloud.",
	successfulLoadData= "Les sauvegardes du cloud sont sur cet appareil.",
	promocodeNeedsGame= "Lance d'abord une partie : il n'y a personne à qui remettre le cadeau.",
	signInWith= {vk= "Connexion avec VK", gg= "Connexion avec Google"},
}
