return {
quests= {
	advice_radiation= {
		name= "Un goût de fer",
		"Tu as un goût de pièces dans la bouche et tu n'as pas faim. L'affiche du réfectoire conseillait d'en informer son supérieur. Quitte la zone contaminée et ramène tes radiations sous 30.",
		"Ça va mieux. Le reste est dans tes habits et tes cheveux : lave-toi au savon, bois du jus de canneberge. Il faut passer sous 10.",
		"La nourriture a de nouveau du goût. La prochaine fois, mets le masque avant, pas après.",
		hint= {[1]= "La décoction dépurative, le décorporant et l'antirad aident. La vodka aussi, mais elle a ses propres projets."},
	},
	advice_trauma= {
		name= "Ça ne passera pas tout seul",
		"Dans ces cas-là, Nina disait : « Montre. » Toi, tu disais : « Ça passera. » Il n'y a plus personne à qui montrer, alors trouve deux bandages.",
		"Tu as les bandages. Ouvre la liste de tes maux, choisis la blessure et soigne-la jusqu'à guérison. Dormir soigne aussi.",
		"C'est guéri. Ça tirera avant la pluie, mais le temps qu'il fera, tu le sais de toute façon.",
		hint= {[1]= "Il y a des bandages dans les pharmacies et les hôpitaux. Dans les colonies, l'infirmière soigne contre paiement."},
	},
},
}
