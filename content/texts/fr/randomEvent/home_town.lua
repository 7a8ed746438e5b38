-- Ce qu'il trouve dans sa ville.
return {
home_rocket= {
	name= "La fusée",
	episode= {
		[1]= "Cette fusée, tu l'as soudée pour la cour à l'été quatre-vingt-un, avec une chaudière et une bouée. Dedans, pas plus haut que ta ceinture, quelqu'un a gratté la peinture avec un clou.",
		[2]= "Un soleil, un chat, et KATIA, le K tourné du mauvais côté. À côté, gravé plus profond : PAPA. Celui-là est sans faute.",
		[3]= "Le toboggan était fait pour porter trente kilos. Il te porte. Tu restes un moment assis en bas, dans les feuilles.",
	},
	choice= {
		[1]= "Te glisser dedans",
		[2]= "Prendre le toboggan",
	},
},
home_shop= {
	name= "Le cahier des dettes",
	episode= {
		[1]= "Sous le comptoir, il y a le cahier de ceux qui paieront vendredi. Ta ligne : deux roubles quarante, octobre quatre-vingt-trois, pain et halva. Le crayon pend toujours à sa ficelle.",
		[2]= "Tu poses la conserve sur l'étagère vide, l'étiquette devant. On dirait de nouveau un magasin.",
		[3]= "Maintenant, toute la ville a des dettes, et toi seul as payé.",
		[4]= "Tout le monde. Les Chachkov plus que les autres, pour du sucre.",
	},
	choice= {
		[1]= "Payer avec une conserve de viande",
		[2]= "Te rayer de la liste",
		[3]= "Voir qui d'autre a des dettes",
	},
},
home_neighbours= {
	name= "L'appartement des Chachkov",
	episode= {
		[1]= "Chez les Chachkov, ce n'est pas fermé. Tout est rangé, comme avant un départ en vacances. Au crochet pend la clé de ton garage, empruntée en septembre. Par terre, dans la cuisine, une soucoupe. Elle est vide, et il n'y a pas de poussière dedans.",
		[2]= "Tu poses la conserve par terre, tu refermes derrière toi et tu attends dans l'escalier. Au bout d'un moment, de l'autre côté, quelqu'un se met à ronronner.",
		[3]= "Sur l'étagère, une boîte, et l'écriture de tante Macha : « Pour les visites ». Tu peux passer pour une visite.",
	},
	choice= {
		[1]= "Laisser une conserve ouverte",
		[2]= "Regarder sur les étagères",
	},
},
home_garage= {
	name= "Ton garage",
	episode= {
		[1]= "Tu n'avais pas besoin de la clé. Le garage a été forcé, puis poliment refermé avec un bâton. La moto n'est plus là. Il reste la caisse sous l'établi, que Nina voulait toujours jeter.",
		[2]= "Des ressorts, des vis, une demi-boîte d'huile. Un des ressorts irait dans ton pistolet.",
		[3]= "L'étau connaît encore ta main. Enfin, tu presses la détente à vide, et le pistolet dit ce qu'il doit dire.",
	},
	choice= {
		[1]= "Ouvrir la caisse",
		[2]= "Réparer le pistolet",
	},
},
icebreaker_home= {
	name= "Le brise-glace",
	episode= {
		[1]= "La passerelle descend avant même que tu frappes. Sur l'ardoise de la cuisine, il y a ton dernier bulletin météo, celui d'août. Personne ne l'a effacé.",
		[2]= "Il y a quarante et une assiettes, et une de plus. Puis une cabine avec une porte, et quelque chose qui ronronne sous le plancher, régulièrement, toute la nuit.",
		[3]= "« Au sud de Kem, un homme lit des recettes tous les soirs à six heures, lentement, pour qu'on les note. Il ne dit jamais quoi faire quand on n'a pas d'œufs. »",
		[4]= "« À Olonets, ils cherchent un dentiste. Ils laissent entrer n'importe qui, pourvu qu'il vienne de jour et les mains bien en vue. »",
		[5]= "« La clé morse de l'est envoie sa lettre et attend. Toi, tu écoutes et tu attends. Il faudra bien que l'un de vous commence. »",
		[6]= "L'équipage part à la prochaine grande marée, voir s'il reste quelque part un port éclairé. On te laisse le quart en fer-blanc. Du rivage, tu donnes le vent.",
	},
	choice= {
		[1]= "Donner deux poissons à la cuisine et passer la nuit",
		[2]= "Demander à Zoïa ce qu'elle entend",
		[3]= "Descendre à terre",
		[4]= "Demander pourquoi la chaudière est sous pression",
	},
},
}
