return {
mutual_fund= {
	name= "La caisse d'entraide",
	episode= {
		[1]= "Au passage à niveau, une draisine, et dessus un coffre vert. Une femme en manchettes de lustrine demande où tu travaillais et trouve ta fiche. « Prime polaire, un pour cent retenu. Vous avez droit à un prêt. Signez ici. »",
		[2]= "Conserves de viande, cartouches, bandages. Tu signes à trois endroits. « On passera », dit-elle en appliquant le buvard. Ce n'est pas une menace.",
		[3]= "« Il ne leur arrive rien. On passe. Inutile de dire où vous gardez vos affaires. Personne ne le dit jamais. »",
		[4]= "Toute la nuit, vous vous relayez au levier. La femme annonce les gares, y compris celles qui n'existent plus. Au matin, Tver est devant vous et tes doigts ne s'ouvrent plus.",
		[5]= "La colonie répond par le fil, en un mot. « Ils ne gaspillent pas leurs mots pour n'importe qui », dit-elle, et elle te prête le double.",
	},
	choice= {
		[1]= "Prendre le prêt",
		[2]= "Demander ce qui arrive à ceux qui ne rendent pas",
		[3]= "Tout ramasser et aller avec elle jusqu'à Tver",
		[4]= "Te débrouiller seul",
		[5]= "Donner la colonie la plus proche comme garante",
	},
},
fund_receipt= {
	name= "Le reçu",
	episode= {
		[1]= "La draisine attend là où le sentier rejoint les rails. Le coffre est plus plein qu'avant, et certaines boîtes, tu les connais de vue. « Vous n'étiez pas chez vous, dit la femme en manchettes. J'ai tout refermé derrière moi. »",
		[2]= "Tout concorde, sauf une ligne, retenue deux fois. La femme rougit, repêche le surplus au fond du coffre et souffle la poussière.",
		[3]= "La fiche est barrée, tes affaires sont de nouveau à toi. Une boîte porte une bosse que tu as faite toi-même. « Et la caisse, qu'est-ce qu'elle en fait ? » « Elle les prête. À vous, par exemple. »",
		[4]= "À la fin, les comptes sont justes. En sept ans, on a prêté à chacun et on est passé chez chacun, et il reste zéro. « Alors à quoi sert la caisse ? » « À ce que quelqu'un passe », dit-elle.",
		[5]= "« Demain, dans le train le plus proche. Il y fait sec, et il ne partira pas sans vous. »",
	},
	choice= {
		[1]= "Exiger un nouveau compte",
		[2]= "Régler le reste",
		[3]= "Proposer de vérifier les livres",
		[4]= "La quitter en bons termes",
		[5]= "Demander quand a lieu l'assemblée",
	},
},
fund_meeting= {
	name= "L'assemblée générale",
	episode= {
		[1]= "La deuxième voiture, tous les compartiments ouverts. Onze personnes, et toutes ont des dettes. À l'ordre du jour, un seul point : qui passera chez les gens cet hiver.",
		[2]= "Adopté à l'unanimité. On déchire ta fiche et on te rend tes affaires : à quoi bon passer chez un homme qui n'est jamais là ? Les manchettes sont trop grandes pour toi.",
		[3]= "Silence. « Et qui passerait, alors ? » demande un vieux près de la chaudière. Onze contre. Ensuite, chacun te serre la main et t'invite à souper.",
	},
	choice= {
		[1]= "Te proposer",
		[2]= "Proposer d'effacer toutes les dettes",
		[3]= "Attendre les retardataires",
	},
},
}
