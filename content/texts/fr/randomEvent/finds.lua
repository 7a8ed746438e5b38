return {
queen_hive= {
	name= "La reine",
	episode= {
		[1]= "La colline est enduite de cire du pied au sommet. À un jour de marche alentour, la taïga est dépouillée. À l'entrée, les gardes sont en rangs.",
		[2]= "Une galerie descend. Des larves dorment dans les alvéoles, et dans l'une, pris dans quelque chose de transparent, un homme en combinaison de protection, un porte-bloc à la main. Une mère abeille bouche le passage.",
		[3]= "Une salle tiède comme une étable. La reine dort. Sur son thorax, soudée à la chitine, une plaque : « Progrès. Spécimen 1 ».",
		[4]= "Le bourdonnement cesse. Tu ne savais pas que tu l'entendais depuis deux cents kilomètres.",
	},
	choice= {
		[1]= "Forcer l'entrée",
		[2]= "Forcer l'entrée",
		[3]= "Revenir quand tu seras prêt",
		[4]= "Oublier le chemin",
		[5]= "Lui passer sur le corps",
		[6]= "Lui passer sur le corps",
		[7]= "La réveiller",
		[8]= "La réveiller",
	},
},
bee_line= {
	name= "La route des abeilles",
	episode= {
		[1]= "Des abeilles survolent une clairière sur deux files, chargées vers l'est, à vide vers l'ouest. Dessous, l'herbe colle.",
		[2]= "De la crête, on voit une colline jaune. Toutes les routes du ciel s'y rejoignent. Tu la marques sur ta carte.",
		[3]= "Chaque abeille porte un litre de miel. Là-haut, la circulation ne s'interrompt pas.",
		[4]= "Les abeilles te poursuivent jusqu'à un ruisseau et reprennent leur file.",
	},
	choice= {
		[1]= "Voir où elles vont décharger",
		[2]= "Abattre les traînardes",
		[3]= "Attendre dans les buissons",
	},
},
marked_stash= {
	name= "La cache de quelqu'un",
	episode= {
		[1]= "Tout concorde : trois entailles, une pierre, et sous la motte d'herbe, le couvercle d'un bidon à lait. Un fil de pêche part du couvercle dans l'herbe.",
		[2]= "Au bout du fil, il y a une grenade. Le bidon contient des provisions pour une personne, et un mot : « Si tu n'es pas moi, bon appétit ».",
		[3]= "Un déclic, un sifflement, le silence. L'allumeur a pris l'humidité. Dans le bidon, tout est sec.",
		[4]= "Le fil t'échappe. Tu as le temps de te jeter à terre ; pas le bidon. Une seule conserve en sort entière.",
	},
	choice= {
		[1]= "Suivre le fil et le couper",
		[2]= "Tirer le couvercle à la corde, à l'abri de la pierre",
		[3]= "Retenir le fil du doigt",
		[4]= "Garder ça pour une autre fois",
	},
},
dead_walker= {
	name= "Un voyageur",
	episode= {
		[1]= "Il s'est assis sous le talus pour changer ses chaussettes russes, et il y est resté. Il a ôté une botte. Quelque chose de blanc en dépasse.",
		[2]= "Un plan sur un emballage de thé : un ruisseau, trois arbres, une croix. Il était à une demi-journée de la croix.",
		[3]= "Tu vérifies que ta propre botte ne frotte pas, et tu évites de t'asseoir.",
		[4]= "Il y avait un couteau sous lui. Tu gardes le papier qui était dans la botte, et tu enterres la botte avec lui.",
	},
	choice= {
		[1]= "Sortir le papier",
		[2]= "L'enterrer d'abord",
		[3]= "Le laisser en paix",
		[4]= "Reporter la croix sur ta carte",
		[5]= "Remettre le papier",
	},
},
wolf_in_trap= {
	name= "Le piège",
	episode= {
		[1]= "Le loup est dans le piège depuis des jours ; autour de lui, la terre est tassée en un cercle bien net. Il ne tire plus. Il regarde tes mains.",
		[2]= "Le loup s'en va sur trois pattes et se retourne. Son oreille gauche est déchirée. On dirait que lui aussi prend ton signalement.",
		[3]= "Le loup te plante ses crocs dans le bras, non par méchanceté mais parce qu'il a mal. Puis il lâche. Une de ses oreilles est déchirée.",
		[4]= "Le loup ne détourne pas les yeux. Il ne pèse pas plus qu'une pelisse vide.",
	},
	choice= {
		[1]= "Jeter de la viande et ouvrir pendant qu'il mange",
		[2]= "Ouvrir le piège tel quel",
		[3]= "L'achever",
		[4]= "Pas ton piège, pas ton affaire",
	},
},
bog_lorry= {
	name= "Un toit dans le marais",
	episode= {
		[1]= "Le coin d'un fourgon sort des lentilles d'eau, avec les lettres « PAI ». Il est à dix pas, derrière ce qui ressemble à une pelouse.",
		[2]= "Il n'y a jamais eu de pain là-dedans. Des bancs courent sur les côtés, et la porte n'a pas de poignée intérieure. Dans la cabine, sous l'eau, une boîte de fer.",
		[3]= "Des cartouches dans la graisse, des bandages dans du papier ciré. Sur le bordereau : « Chargement : 12 unités ».",
		[4]= "La troisième motte n'en est pas une. Une demi-heure plus tard, tu te hisses sur la rive, et c'est la même rive.",
	},
	choice= {
		[1]= "Poser un chemin de rondins",
		[2]= "Sauter de motte en motte",
		[3]= "De toute façon, le pain sera trempé",
		[4]= "Plonger",
		[5]= "Regagner la terre ferme",
	},
},
bandit_picket= {
	name= "Le guetteur",
	episode= {
		[1]= "Un gars dans une capote trop grande se réchauffe à un brasero. Il garde son sifflet dans la bouche pour ne pas le perdre. Derrière le mur, on entend les autres.",
		[2]= "Les brigands ne sont pas tous venus ; certains ont décidé qu'ils n'avaient pas entendu.",
		[3]= "Il glisse le long du mur et ferme les yeux. « Je n'étais pas là », marmonne-t-il, le sifflet entre les dents.",
		[4]= "Il ronfle, et le sifflet part tout seul.",
	},
	choice= {
		[1]= "Le laisser siffler",
		[2]= "Lui offrir des cigarettes",
		[3]= "Attendre qu'il s'assoupisse",
		[4]= "Partir",
		[5]= "Rester et te battre",
		[6]= "Fuir",
	},
},
}
