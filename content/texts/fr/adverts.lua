return {
	noAdverts= "Il n'y a pas de pubs sur ordinateur. L'histoire s'en passe très bien.",
	noAdvertsShort= "Pas de pub ici",
	inet_for_ad= "Les pubs nécessitent une connexion au serveur.",
	wait_for_load_ad= "La pub se charge encore",
	wait_for_ad= "Prochaine pub dans",
	adInfoTitle= "Regarde une pub et gagne un de ces lots",
	offer_common_1= {name= "Un colis pour toi", text= "Quelqu'un savait que tu passerais par là. Il n'y a rien à payer."},
	offer_common_2= {name= "Mis de côté", text= "Un marchand t'a gardé ça sous le comptoir. Il ne le gardera pas longtemps."},
}
