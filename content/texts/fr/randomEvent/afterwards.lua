return {
after_forecast= {
	name= "La météo",
	episode= {
		[1]= "Une voix te réveille. Dans une cabane au bord de la route, un récepteur parle tout seul : « Vent de nord-ouest, assez fort. Visibilité bonne. » Une pause, juste de la bonne longueur. « Papa, si tu entends ça, il va pleuvoir chez toi. Terminé. »",
		[2]= "Un clic. « Reçu », dit le récepteur, très calme. Et puis, plus loin du micro : « Maman ! Il est levé ! »",
		[3]= "Bientôt il pleut à verse. Tu es le seul au sec sur la route, et on te demande comment tu savais.",
	},
	choice= {
		[1]= "Appuyer sur la touche",
		[2]= "Mettre ton manteau",
	},
},
after_needle= {
	name= "Manches retroussées",
	episode= {
		[1]= "Au carrefour, une file d'attente, manches retroussées. Un garçon de dix ans a une aiguille, une plaque de verre et une copie de la page et demie. Le copiste était consciencieux : après les temps de séchage vient la recette des champignons salés.",
		[2]= "Le garçon lève ta goutte de sang à la lumière et compte à voix haute. « Vous êtes costaud, dit-il. Il y en a pour quarante. » On te donne un champignon.",
		[3]= "Un quatre est devenu un neuf. Il corrige et demande comment tu le sais. Tu dis que tu as la mémoire des chiffres. Plus loin dans la file, on corrige six autres copies.",
		[4]= "« Qui est le dernier ? » « Moi. » C'est la première file depuis sept ans au bout de laquelle on donne quelque chose, et après laquelle il ne manque personne.",
	},
	choice= {
		[1]= "Retrousser ta manche",
		[2]= "Relire les chiffres",
		[3]= "Entrer dans la file",
	},
},
after_quota= {
	name= "Mardi",
	episode= {
		[1]= "Un camion te double, freine et recule. Ses phares sont allumés ; c'est permis, maintenant. « Vous passez mardi, dit le chauffeur. Montez, sinon votre bras sera en retard. »",
		[2]= "Le chauffeur a d'abord de la farine à livrer. À la fin, tu as vu quatre villages et tu es revenu à ton point de départ, reposé et bien informé.",
		[3]= "« Votre laissez-passer n'expire pas, convient le chauffeur. Vos bottes, si. » Il te lance un paquet de lacets et roule un moment à côté de toi, pour la compagnie.",
	},
	choice= {
		[1]= "Monter",
		[2]= "Dire que tu iras à pied",
	},
},
after_drowned= {
	name= "Une inscription",
	episode= {
		[1]= "« Je ne peux pas vous laisser passer, dit l'employé de la barrière. Vous vous êtes noyé. » Il te montre l'inscription. Il y a le jour, la vedette et le temps qu'il faisait, et tout est exact.",
		[2]= "« Et qui signerait ? » Il réfléchit. « Faites le tour, dit-il. Je ne regarde pas à gauche. Ma femme est sur l'autre liste. »",
		[3]= "Il revient au règlement. « Les noyés, lit-il à voix haute, étonné, n'ont pas besoin de laissez-passer. » Il lève la barrière et note que c'est le vent.",
	},
	choice= {
		[1]= "Lui demander de corriger",
		[2]= "Dire que les noyés n'ont pas besoin de laissez-passer",
	},
},
}
