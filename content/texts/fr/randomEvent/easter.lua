return {
easter_nest= {
	name= "Un nid",
	episode= {
		[1]= "Le saule du bord de route est couvert de chatons gris. Dessous, un nid tressé d'herbe et de bande magnétique, et dans le nid, quelque chose de trop coloré pour un bois.",
		[2]= "Deux œufs rouges, durs et encore tièdes. Les traces alentour sont celles d'un lièvre. Tu décides de ne pas y penser.",
		[3]= "Deux œufs, un vert et un blanc : quelqu'un a manqué de temps. Un flacon d'antiseptique vide est à côté.",
		[4]= "L'œuf est peint finement, en trois couleurs : une rivière, un pont, un train sur le pont. Le pont est entier.",
	},
	choice= {
		[1]= "Écarter les branches",
	},
},
easter_roosters= {
	name= "La garde",
	episode= {
		[1]= "À la ferme avicole, les coqs font cercle, têtes vers l'extérieur. Au milieu, des œufs bleus. Il n'y a plus de poules ici depuis sept ans. Les coqs ignorent d'où viennent les œufs, et ils ne les rendront pas.",
		[2]= "Les plumes mettent longtemps à retomber. Les œufs sont entiers. De toute la bagarre, personne n'a marché dessus, ni toi ni eux.",
		[3]= "La garde tient tant qu'elle peut, puis rompt d'un coup. Tu prends un œuf. Les coqs ne savent compter que « il y en a » et « il n'y en a pas ».",
	},
	choice= {
		[1]= "Forcer le cercle",
		[2]= "Leur jeter du maïs",
	},
},
easter_painter= {
	name= "La cire et l'épingle",
	episode= {
		[1]= "Sur un banc, une vieille femme dessine sur un œuf avec une épingle et de la cire. « Plus personne ne sait quand tombe Pâques, alors je le fête quinze jours, pour être sûre. Seulement, je n'ai plus de teinture. Si j'avais un rouge, un vert et un bleu, je pourrais la tirer des coquilles. »",
		[2]= "Elle peint en levant les yeux vers toi. Ça donne une route, tout autour de l'œuf, avec un petit bonhomme dessus. « Il n'y a pas de bout, je suis désolée. C'est la forme. »",
		[3]= "Pour le potager bêché, elle te donne une graine tachetée. « Plante-la sous verre. Depuis la guerre, ils poussent déjà teints. Mais je fais quand même les miens, sinon, ce serait quoi, comme fête ? »",
	},
	choice= {
		[1]= "Lui donner trois œufs",
		[2]= "Bêcher son potager",
	},
},
easter_hen= {
	name= "La poule tachetée",
	episode= {
		[1]= "Dans une isba vide, une poule tachetée est assise sur la table. Sous elle, un œuf d'or, et à côté, un marteau, un ciseau et un étau cassé. Il n'en éclora jamais rien, et elle semble s'en douter.",
		[2]= "Tu poses un œuf ordinaire près d'elle. Elle le regarde d'un œil, puis de l'autre, et se déplace. L'œuf d'or roule au bord de la table, et tu y arrives avant la souris.",
		[3]= "Au bout d'une heure, une souris accourt, donne un coup de queue à l'œuf, et tout se passe comme il se doit. La poule soupire et t'en pond deux ordinaires.",
	},
	choice= {
		[1]= "Lui offrir un œuf ordinaire",
		[2]= "T'asseoir et regarder",
	},
},
easter_graves= {
	name= "Jour de visite",
	episode= {
		[1]= "Le cimetière a été nettoyé. Il y a un œuf sur chaque tertre, même sur ceux qui ont un numéro pour nom. À la craie, au portail : « Passant, sers-toi, ils sont là pour ça. »",
		[2]= "Tu prends trois œufs et lis trois noms à voix haute. C'est, semble-t-il, comme ça que ça se fait.",
		[3]= "On a oublié un tertre, juste contre la clôture. Tu y poses le tien et restes assis à côté, au soleil, jusqu'à ce que tes bottes sèchent.",
	},
	choice= {
		[1]= "En prendre et penser à eux",
		[2]= "Laisser un des tiens",
	},
},
easter_tapping= {
	name= "Le choc des œufs",
	episode= {
		[1]= "Un œuf vert sort de sous le comptoir et reçoit un coup de torchon. « Pointe contre pointe. Celui dont l'œuf casse le donne. Le mien n'est pas en bois, ça, c'était l'an dernier. »",
		[2]= "Le vert se fend. On mange le tien, pour s'assurer qu'il n'est pas en bois, et on te donne l'œuf de réserve.",
		[3]= "Le tien se fend. On l'épluche, on le sale et, à la réflexion, on en donne la moitié à la plongeuse.",
	},
	choice= {
		[1]= "Jouer un œuf rouge",
	},
},
}
