return {
quests= {
	advice_radiation= {
		name= "Un goût de fer",
		"Ta bouche a un goût de pièces et tu n'as pas faim. L'affiche du réfectoire conseillait d'en informer ton supérieur. Quitte la terre sale et fais descendre tes radiations sous 30.",
		"Ça va mieux. Le reste est dans tes habits et tes cheveux : lave-toi au savon, bois du jus de canneberge. Il faut passer sous 10.",
		"La nourriture a de nouveau un goût. La prochaine fois, mets le masque avant, pas après.",
		hint= {[1]= "Décoction dépurative, décorporant et antirad aident. La vodka aussi, mais elle a ses propres projets."},
	},
	advice_trauma= {
		name= "Ça ne passera pas tout seul",
		"Dans ces cas-là, Nina disait : « Montre. » Toi, tu disais : « Ça passera. » Il n'y a plus personne à qui montrer, alors trouve deux bandages.",
		"Tu as les bandages. Ouvre tes maladies, choisis la blessure et soigne-la jusqu'à guérison. Dormir soigne aussi.",
		"C'est guéri. Ça tirera avant la pluie, mais le temps qu'il fera, tu le sais de toute façon.",
		hint= {[1]= "Il y a des bandages dans les pharmacies et les hôpitaux. Dans les colonies, l'infirmière soigne contre paiement."},
	},
},
}
