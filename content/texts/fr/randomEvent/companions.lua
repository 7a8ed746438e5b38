return {
raven_in_wire= {
	name= "Un corbeau dans les fils",
	episode= {
		[1]= "Un corbeau pend la tête en bas à un fil rompu. Il ne se débat pas ; visiblement, il a essayé. Quand tu approches, il dit distinctement : « Officier de service, j'écoute. »",
		[2]= "La bague à sa patte porte un numéro de station météo. Le corbeau se secoue, fait une fois le tour de toi et grimpe sur ton sac. Il semble que tu sois engagé.",
		[3]= "Il te perce deux fois la paume. Puis il te suit de poteau en poteau, finit par se poser sur ton sac et te met dans la main une vis rouillée.",
	},
	choice= {
		[1]= "Le couvrir d'un chiffon et le démêler",
		[2]= "Le démêler à mains nues",
		[3]= "Passer ton chemin",
	},
},
wolf_at_the_fire= {
	name= "Un loup de trop",
	episode= {
		[1]= "Un jeune loup est couché à dix pas de l'endroit où tu as dormi. Son flanc est déchiré, et ce sont les siens qui l'ont fait. Il n'approche pas et ne part pas.",
		[2]= "Il mange sans te quitter des yeux. Quand tu te mets en route, il se lève et suit. À midi, les dix pas sont devenus trois.",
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
		[2]= "L'eau disparaît d'un coup. Une lumière s'allume dans la citrouille, et la tige casse. Elle te rattrape au portail.",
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
		[1]= "Les cages sont ouvertes depuis longtemps, toutes sauf une. Dedans, une renarde polaire : elle y est entrée pour la cache de quelqu'un, et la porte s'est refermée. La cache a été mangée.",
		[2]= "Elle prend le poisson et disparaît. Un kilomètre plus loin, ton sac te semble bien lourd. Elle dort dedans, tout en haut.",
		[3]= "Elle jaillit comme un bouchon et emporte ta moufle. Tu lui cours après jusqu'à devoir t'asseoir. Alors elle s'assied aussi. Ce jeu lui a plu.",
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
		[2]= "Il ouvre la boîte lui-même, d'une griffe. Puis il prend sa gamelle et vient se mettre à côté de toi. Il ne se retourne qu'une fois vers la porte.",
		[3]= "La ceinture s'est enfoncée depuis longtemps dans la fourrure. Tu t'acharnes sur la boucle, il le supporte, et ne te repousse qu'une fois. Quand tu reviens à toi, il est debout au-dessus de toi, la gamelle dans la gueule.",
	},
	choice= {
		[1]= "Lui donner du lait concentré",
		[2]= "Desserrer la ceinture",
		[3]= "Faire un détour",
	},
},
}
