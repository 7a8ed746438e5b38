return {
	action= {
		notNow= "Pas ici, pas maintenant.",
		inTheWay= "Obstacle : <name>",
		nothingToMend= "Rien à réparer avec ça.",
		isNew= "On ne fait pas meilleur état.",
		isEmpty= "Il n'y a plus rien dedans.",
		without= "sans <name>",
		worn= "l'avoir sur toi",
		otherGround= "un autre terrain",
		season= "la bonne saison",
		teaches= "Enseigne",
		cures= "Soigne",
		medic= "Soigne tout ce qu'un médecin soignerait",
		pointRecipe= "Points de recette : +<num>",
		pointPerk= "Points de talent : +<num>",
		tag= {trauma= "blessures", debuff= "tous les maux", disease= "maladies", addiction= "dépendances", rain_tag= "pluie", winter_tag= "hiver", water= "eau", coast= "une rive", forest= "une forêt"},
	},
}
