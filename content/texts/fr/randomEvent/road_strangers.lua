return {
two_walkers= {
	name= "Quelqu'un en face",
	episode= {
		[1]= "Sur une route droite, un homme vient en sens inverse. Nulle part où tourner. À cent pas, vous vous arrêtez tous les deux, chacun la main droite dans la poche.",
		[2]= "Il sort la main de sa poche. Elle tient une cuillère. Vous vous dites l'un à l'autre ce qui vous attend.",
		[3]= "Il siffle, et d'autres se lèvent du fossé.",
		[4]= "En arrivant à ta hauteur, il dit : « Bonjour. » Ce sont les premiers mots depuis une semaine, et tu es trop lent à répondre.",
		[5]= "Ce qu'il avait dans la poche, c'était une cuillère. C'étaient les autres qui tiraient.",
	},
	choice= {
		[1]= "Montrer tes mains le premier",
		[2]= "Vous croiser chacun dans son fossé",
		[3]= "Te battre",
		[4]= "Fuir",
	},
},
blind_pair= {
	name= "La paire",
	episode= {
		[1]= "Un aveugle pousse un cul-de-jatte sur un chariot, et le cul-de-jatte dirige. Pour l'instant, ils sont à l'arrêt. Ils se sont disputés et ne se parlent plus depuis le matin.",
		[2]= "Depuis sept ans, le cul-de-jatte disait que tout était beau. Hier, un passant a vendu la mèche.",
		[3]= "« Lui aussi, il ment, dit l'aveugle, soulagé. Bon, par où ? »",
		[4]= "Un pylône rouillé, un nid dessus, le ciel derrière. « Mais c'est exactement ce qu'il m'a dit », fait l'aveugle, et il reprend la poignée.",
	},
	choice= {
		[1]= "Demander ce qui ne va pas",
		[2]= "Les contourner",
		[3]= "Dire que le passant a menti",
		[4]= "Tout décrire comme c'est, en détail",
	},
},
road_barber= {
	name= "Le barbier",
	episode= {
		[1]= "Une chaise au bord de la route, et à côté, un homme, un rasoir à la main. Il te propose de te raser. L'endroit est isolé, et le rasoir très bon.",
		[2]= "De la vraie mousse. Il travaille les yeux fermés et, au moment de partir, te verse de l'eau de Cologne.",
		[3]= "Il te rase à la cendre. Il ne se fait pas payer : en un mois, tu es le premier à t'asseoir. Dans le miroir, quelqu'un qui ressemble à ton père.",
	},
	choice= {
		[1]= "T'asseoir, avec ton savon",
		[2]= "T'asseoir et tendre la gorge",
		[3]= "Garder la barbe",
	},
},
seed_loan= {
	name= "À crédit",
	episode= {
		[1]= "Une femme avec une brouette demande un prêt jusqu'à la prochaine récolte : des patates de semence, ou au moins une demi-journée de travail. Tu dis que d'ici là, tu seras loin. « Ce n'est rien, dit-elle. Je ferai suivre. »",
		[2]= "Elle note ton signalement sur le manche de sa bêche.",
		[3]= "Elle t'examine pour s'en souvenir. « Voûté, ne dit rien. On te trouvera. »",
	},
	choice= {
		[1]= "Lui donner des patates",
		[2]= "Lui bêcher une bande",
		[3]= "Refuser",
	},
},
seed_repaid= {
	name= "Le colis",
	episode= {
		[1]= "Un charretier inconnu consulte un bout de planche. « Voûté, ne dit rien. C'est pour toi. Passé par onze paires de mains. » Au départ, c'étaient des patates, mais en route on les a changées contre des choses plus légères.",
		[2]= "Il y a onze encoches sur la planche. Personne n'a rien pris pour le port.",
		[3]= "Il demande un signalement. Tu dis : douze ans, blonde, elle s'appelle Katia. Il le grave.",
	},
	choice= {
		[1]= "Le déballer",
		[2]= "L'envoyer à qui en a plus besoin",
	},
},
pram_lock= {
	name= "La valise",
	episode= {
		[1]= "Une vieille femme traîne une valise à serrure à chiffres. Son mari l'avait préparée pour les mauvais jours et ne lui a jamais dit le code. Elle n'a pas pu décider s'ils étaient venus.",
		[2]= "Du thé, du chocolat et ses belles chaussures. Elle partage avec toi et repart avec les chaussures aux pieds.",
		[3]= "Du thé, des chaussures, un mot. La vieille, elle, ne regarde que la fente. C'était une bonne valise.",
		[4]= "« C'est bien ce que je pense », dit-elle, et elle reprend la poignée plus gaillardement.",
	},
	choice= {
		[1]= "Trouver les chiffres",
		[2]= "La fendre",
		[3]= "Dire que non, pas encore",
	},
},
one_boot= {
	name= "La paire de bottes",
	episode= {
		[1]= "Une bonne botte traîne sur la route, la droite. Un kilomètre plus loin, un homme est assis sur le bas-côté avec la gauche et regarde ta trouvaille.",
		[2]= "Les deux sont à toi, et toutes deux trop petites. Le cuir servira. L'homme te regarde le couper et part sans dire au revoir.",
		[3]= "Il gagne. L'autre allumette, comprends-tu plus tard, était courte aussi.",
		[4]= "L'homme enfile les bottes et te dit où trouver le gué. Ni lui ni toi ne demandez qui est passé ici avant, ni pourquoi il a ôté ses bottes.",
	},
	choice= {
		[1]= "Tirer au sort",
		[2]= "La lui donner",
	},
},
road_sleeper= {
	name= "Le dormeur",
	episode= {
		[1]= "Un homme dort au milieu de la route, près d'un sac plein. Sur une carte attachée à son pied : « Pas mort. Prière de réveiller. » Il n'est pas dit quand.",
		[2]= "Il demande quel jour on est, te remercie et retourne la carte. Au dos : « Encore un peu. »",
		[3]= "Depuis trois nuits, il avait des chiens à ses trousses. Au réveil, il voit d'abord le sac, puis toi, et dénoue le sac.",
		[4]= "L'homme sourit en dormant et se déplace pour te faciliter la chose.",
		[5]= "Le sac est attaché à son autre pied. Le pied se réveille le premier.",
	},
	choice= {
		[1]= "Le réveiller",
		[2]= "Monter la garde et le laisser dormir",
		[3]= "Tirer doucement le sac",
	},
},
sick_note= {
	name= "L'arrêt maladie",
	episode= {
		[1]= "Sur la route, une table, et derrière, une doctoresse avec un tampon. « Vous vous plaignez de quoi ? » demande-t-elle sans lever la tête. En sept ans, personne n'est venu sans se plaindre.",
		[2]= "Elle te prescrit trois jours de lit et antidate le papier de trois jours. « Donc, c'est déjà fait », dit-elle en soufflant sur le tampon. C'est curieux, mais ça fait moins mal.",
		[3]= "Elle pose son stylo et te demande de répéter, lentement. Puis elle tourne le registre vers toi. Sous « Bien portants », ta ligne est la première.",
	},
	choice= {
		[1]= "Dire où tu as mal",
		[2]= "Dire que tu n'as mal nulle part",
		[3]= "Continuer",
	},
},
}
