return {
raven_in_wire= {
	name= "Un corbeau dans les fils",
	episode= {
		[1]= "Un corbeau pend la tête en bas à un fil rompu. Il ne se débat pas ; visiblement, il a essayé. Quand tu approches, il dit distinctement : « Officier de service, j'écoute. »",
		[2]= "La bague à sa patte porte un numéro de station météo. Le corbeau se secoue, tourne une fois autour de toi et grimpe sur ton sac. Te voilà engagé, apparemment.",
		[3]= "Le corbeau te perce deux fois la paume. Puis il te suit de poteau en poteau, finit par se poser sur ton sac et te met dans la main une vis rouillée.",
	},
	choice= {
		[1]= "Le couvrir d'un chiffon et le démêler",
		[2]= "Le démêler à mains nues",
		[3]= "Passer son chemin",
	},
},
wolf_at_the_fire= {
	name= "Un loup de trop",
	episode= {
		[1]= "Un jeune loup est couché à dix pas de l'endroit où tu as dormi. Son flanc est déchiré, et c'est l'œuvre des siens. Il n'approche pas, il ne s'en va pas non plus.",
		[2]= "Il mange sans te quitter des yeux. Quand tu te mets en route, il se lève et suit. Bientôt, les dix pas sont devenus trois.",
		[3]= "Toi assis, lui couché. À la quatrième heure, il rampe jusqu'à toi, flaire ta botte et pose la tête à côté en soupirant. Ce n'est pas toi qui as décidé.",
	},
	choice= {
		[1]= "Lui jeter de la viande",
		[2]= "T'asseoir et attendre",
		[3]= "Le chasser",
	},
},
trial_plot= {
	name= "Parcelle numéro neuf",
	episode= {
		[1]= "Derrière la clôture d'une station d'essais, tout a séché sauf une citrouille. Son étiquette dit : « Progrès. Ne pas arroser. » La citrouille se tourne lentement vers ta gourde.",
		[2]= "L'eau disparaît d'un coup. La citrouille s'illumine, casse sa tige et te rattrape au portail.",
		[3]= "Tu portes l'eau du fossé, seau après seau. Au neuvième, la citrouille a un hoquet, s'allume et roule hors du portail. Là, elle attend.",
	},
	choice= {
		[1]= "L'arroser avec ta gourde",
		[2]= "Porter l'eau du fossé",
		[3]= "Obéir à l'étiquette",
	},
},
fur_farm= {
	name= "L'élevage",
	episode= {
		[1]= "Les cages sont ouvertes depuis longtemps, toutes sauf une. Dedans, une renarde polaire : elle y est entrée piller la cache de quelqu'un, et la porte s'est refermée. La cache a été mangée.",
		[2]= "La renarde prend le poisson et disparaît. Un kilomètre plus loin, ton sac te semble bien lourd. Elle dort dedans, tout en haut.",
		[3]= "La renarde jaillit comme un bouchon et emporte ta moufle. Tu lui cours après jusqu'à devoir t'asseoir. Alors elle s'assied aussi. Ce jeu lui a plu.",
	},
	choice= {
		[1]= "Ouvrir et offrir un poisson",
		[2]= "Ouvrir, simplement",
		[3]= "La laisser là",
	},
},
winterers_bear= {
	name= "L'enfant adoptif",
	episode= {
		[1]= "Près d'une cabane vide est assis un ourson blanc, gros comme un veau. Il a une ceinture de marin au cou et une gamelle devant lui. Sur la porte, à la craie : « Partis chercher des vivres. Il s'appelle Bosco. Ne tirez pas. » La craie est de l'an dernier.",
		[2]= "L'ourson ouvre la boîte lui-même, d'une griffe. Puis il prend sa gamelle et vient se mettre à côté de toi. Il ne se retourne qu'une fois vers la porte.",
		[3]= "La ceinture s'est enfoncée depuis longtemps dans la fourrure. Tu t'acharnes sur la boucle, il le supporte, et ne te repousse qu'une fois. Quand tu reviens à toi, il est debout au-dessus de toi, la gamelle dans la gueule.",
	},
	choice= {
		[1]= "Lui donner du lait concentré",
		[2]= "Desserrer la ceinture",
		[3]= "Faire un détour",
	},
},
raven_forecast= {
	name= "Le bulletin",
	episode= {
		[1]= "Le corbeau sur ton sac s'ébouriffe, se racle la gorge et dit distinctement : « Précipitations. »",
		[2]= "Tu viens de te glisser sous un sapin quand ça commence. Les grêlons sont gros comme des œufs, et l'un d'eux traverse un panneau de part en part. Au bout d'une heure, le corbeau sort la tête. « Terminé », dit-il.",
		[3]= "« Vent d'ouest, faible », dit-il. C'est ta voix. Quelqu'un écoutait donc les bulletins, ne serait-ce qu'un corbeau.",
		[4]= "Le premier grêlon t'arrache le bonnet. Le corbeau est sous le pan de ton manteau et s'abstient de tout commentaire.",
	},
	choice= {
		[1]= "Croire l'officier de service",
		[2]= "Demander d'où vient le vent",
		[3]= "Continuer",
	},
},
wolf_old_pack= {
	name= "L'ancienne meute",
	episode= {
		[1]= "Cinq loups se tiennent sur la hauteur. Le tien s'est arrêté à côté de toi. L'un d'eux porte la tête comme lui, et le tien le regarde longtemps.",
		[2]= "Ton loup monte vers eux. Ils le flairent tout entier, la vieille cicatrice aussi, et l'un baisse les oreilles. Bientôt il est de nouveau à trois pas de toi. Il a sur lui l'odeur des autres et dort mal.",
		[3]= "Les loups mangent et vous tiennent compagnie un bon bout de chemin, de l'autre côté de la route. Rien d'autre ne vous approche.",
		[4]= "Ton loup vient tout de suite. C'est toi qui te retournes.",
	},
	choice= {
		[1]= "Le laisser les rejoindre",
		[2]= "Leur jeter de la viande",
		[3]= "Siffler et continuer",
	},
},
fox_larder= {
	name= "Le garde-manger",
	episode= {
		[1]= "La renarde polaire creuse au bord de la route, avec le plus grand sérieux. Dans le trou : ta moufle de rechange, deux œufs, une sonnette et la médaille de quelqu'un.",
		[2]= "La renarde te laisse faire. Maintenant, tu as tes deux moufles et plus de botte gauche. La botte reparaît plus tard, sur ton chemin.",
		[3]= "La renarde ressort le poisson, réfléchit et l'enterre plus profond. Puis elle va chercher quelque chose dans un autre trou, que tu n'étais pas censé connaître, et le pose devant toi.",
		[4]= "Tu admires la vue. Quand tu te retournes, il n'y a pas de trou et il n'y en a jamais eu. Elle marche à côté de toi, de la terre sur le museau.",
	},
	choice= {
		[1]= "Reprendre la moufle",
		[2]= "Ajouter un poisson",
		[3]= "Regarder ailleurs",
	},
},
pumpkin_root= {
	name= "Une racine",
	episode= {
		[1]= "Au matin, la citrouille ne suit pas. Dans la nuit elle a fait une racine, pas bien longue, et elle regarde de l'autre côté.",
		[2]= "À midi, la citrouille est en fleur. Le soir, elle a bien réfléchi : elle arrache sa racine, secoue la terre et roule jusqu'à la route. Là où elle était, il reste quelques légumes, éteints. Ceux-là se mangent.",
		[3]= "La citrouille ne dit rien, elle s'éteint seulement. Toute la journée elle roule derrière toi dans le noir. Vers le soir tu t'excuses, en te sentant bête, et la lumière revient.",
		[4]= "Tu as fait un kilomètre quand quelque chose arrive en roulant derrière toi, allumé et hors d'haleine.",
	},
	choice= {
		[1]= "L'arroser et attendre",
		[2]= "Couper la racine",
		[3]= "Lui dire adieu",
	},
},
bear_supplies= {
	name= "Partis chercher des vivres",
	episode= {
		[1]= "Un traîneau chargé de lait concentré barre la route. L'homme attelé s'est assis pour se reposer il y a un an. L'ours pose sa gamelle devant lui et attend.",
		[2]= "L'ours ne touche pas au lait. Il pousse la gamelle vers l'homme. Vous restez là tous les trois, longtemps. Puis il reprend sa gamelle et vient.",
		[3]= "L'ours creuse aussi, et mieux que toi. Sur la planche tu écris à la craie : « Revenu avec les vivres. » Il flaire la craie, puis se couche un moment sur la tombe, avec précaution.",
		[4]= "L'ours se laisse emmener. Puis il n'est plus là, et la gamelle non plus. Plus tard, tous deux sont revenus, et la gamelle est léchée à fond.",
	},
	choice= {
		[1]= "Ouvrir une boîte pour l'ours",
		[2]= "Enterrer l'homme",
		[3]= "Emmener l'ours",
	},
},
}
