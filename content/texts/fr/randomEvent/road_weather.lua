return {
ice_lorry= {
	name= "Sous la glace",
	episode= {
		[1]= "La glace est claire, et dessous, il y a un camion. À l'arrière, les caisses sont à un mètre. Au-dessus de la cabine, la glace est plus sombre et craque à petits coups.",
		[2]= "La caisse vient à grand-peine. Tout le chargement était du poisson en boîte. À destination d'un lac.",
		[3]= "À la deuxième boîte, ton bras ne répond plus. Derrière la vitre, le chauffeur regarde sans reproche.",
		[4]= "La glace mince allait plus loin que tu ne pensais. Tes habits sont raides avant que tu aies couru à la rive.",
	},
	choice= {
		[1]= "T'encorder et tailler par le côté",
		[2]= "Percer là où c'est mince",
		[3]= "Continuer",
	},
},
fir_by_road= {
	name= "Le sapin",
	episode= {
		[1]= "Un sapin de bord de route est couvert de douilles et de couvercles. Un homme à barbe de coton piétine à côté. « On m'amène ma fille, dit-il. Et elle me reconnaît à mes bottes. Sors-moi de là. »",
		[2]= "La fillette a cinq ans. Elle dit son poème jusqu'au bout et attend. Dans le sac qu'on t'a donné, il n'y a qu'une carotte.",
		[3]= "« Pourquoi il pleure, le Père Gel ? » « Il dégèle », dit son père.",
		[4]= "Une carotte, c'est ce qu'elle avait demandé. Tu n'es pas pressé d'ôter la barbe.",
	},
	choice= {
		[1]= "Mettre la barbe",
		[2]= "Dire que tu ne saurais pas",
		[3]= "Y ajouter ton sucre",
		[4]= "Remettre la carotte",
	},
},
shared_roof= {
	name= "Sous le pont",
	episode= {
		[1]= "L'averse te pousse sous un pont. Un homme avec un fusil à canon scié y est déjà, un brigand, c'est clair. Il y a juste assez de sec pour deux. « Jusqu'à la fin de la pluie », dit-il.",
		[2]= "Il enseignait le travail du bois. Une heure passe, et aucun de vous deux ne tend la main dehors pour voir s'il pleut encore.",
		[3]= "La pluie faiblit. Il soupire et siffle ses amis.",
		[4]= "Il se remet à pleuvoter. Cinq minutes de plus auraient suffi.",
	},
	choice= {
		[1]= "Lui offrir à fumer",
		[2]= "Rester assis en silence",
		[3]= "Plutôt te mouiller",
		[4]= "Te battre",
		[5]= "Fuir",
	},
},
ball_lightning= {
	name= "La boule",
	episode= {
		[1]= "Après un coup de tonnerre, une boule lumineuse grosse comme un poing goutte d'un fil. Elle flotte vers toi contre le vent, intéressée par le fer de ton sac.",
		[2]= "La boule tourne autour de toi comme un client et s'en va. Tes cheveux mettent du temps à retomber.",
		[3]= "Une détonation. Tu es couché dans une flaque, et une botte se tient debout toute seule.",
		[4]= "La boule court après la ferraille comme un chiot. Il reste sur le sable un gâteau de verre.",
	},
	choice= {
		[1]= "Retenir ton souffle",
		[2]= "Lancer de la ferraille plus loin",
	},
},
sun_struck= {
	name= "La vitre",
	episode= {
		[1]= "En pleine chaleur, un homme porte sur son dos une vitre intacte. Il la porte depuis neuf jours, pour sa femme. Il a cessé de transpirer, et ses propos s'égarent.",
		[2]= "L'ombre, il la laisse à la vitre. Depuis sept ans, ils ont une vessie de bœuf à la fenêtre, et sa femme aime voir qui arrive.",
		[3]= "Tu amènes l'homme et sa vitre à bon port. Sa femme vous regarde tous les deux à travers, avant même qu'elle soit posée, et dit : « Ils arrivent. »",
		[4]= "Juste au portail, ta cheville tourne. L'homme ramasse le plus gros morceau. « Ça ira pour le vasistas », dit-il.",
	},
	choice= {
		[1]= "Le faire boire et l'asseoir à l'ombre",
		[2]= "Porter la vitre pour lui",
		[3]= "T'écarter",
	},
},
mushroom_lady= {
	name= "La dame aux champignons",
	episode= {
		[1]= "Une vieille femme a étalé des champignons sur un châle, en deux tas. « Ceux-là sont d'avant-guerre, et ceux-là, ce sont les nouveaux. Les nouveaux, je ne les ai pas goûtés moi-même, mais il faudrait bien savoir. » Elle te regarde avec espoir.",
		[2]= "Une demi-heure durant, elle observe tes pupilles, puis fait un nœud au châle : comestible.",
		[3]= "« Ah, ah », dit-elle. Elle a le remède tout prêt.",
		[4]= "Du tas d'avant-guerre, tu ôtes deux champignons vénéneux. Elle en mange depuis quarante ans et se vexe.",
	},
	choice= {
		[1]= "Goûter un nouveau",
		[2]= "Trier le tas toi-même",
		[4]= "Prétexter ton estomac",
	},
},
ski_track= {
	name= "La trace de ski",
	episode= {
		[1]= "Une trace de ski zigzague et s'arrête devant un homme qui a un seul ski et une articulation de trop au tibia. Il a un bidon sur le dos. « Du levain, dit-il. Pour toute la colonie. S'il gèle, pas de pain. »",
		[2]= "Tout du long, il garde le bidon sous son manteau, et ne demande pas « C'est loin ? » mais « Il est chaud ? ».",
		[3]= "On met le levain sur le poêle et on le borde. Lui, on va le chercher aussitôt, mais c'est loin.",
	},
	choice= {
		[1]= "Faire un traîneau",
		[2]= "Les porter tous les deux",
		[3]= "Prendre le bidon, envoyer du secours",
	},
},
baker_summer= {
	name= "Le levain",
	episode= {
		[1]= "Un homme arrive en boitant, un bidon sur le dos. La jambe s'est ressoudée de travers. Il porte le levain de village en village, et partout, maintenant, ce levain s'appelle le Mécanicien : dur à tuer, et jamais un mot.",
		[2]= "Vous faites cuire le pain dans un seau, au bord de la route. L'odeur fait sortir des bois un homme armé d'un fusil, et il fait la queue.",
		[3]= "« Ma jambe annonce le temps », dit-il, et il te rompt le croûton.",
	},
	choice= {
		[1]= "Faire lever une pâte",
		[2]= "Demander des nouvelles de la jambe",
	},
},
aurora_radio= {
	name= "Réception",
	episode= {
		[1]= "Un homme, des écouteurs aux oreilles, est assis dans la neige, son antenne attachée à un cerf-volant. Quand le ciel a flambé, dit-il, on entend parfois l'autre côté de la terre. Sa pile faiblit.",
		[2]= "Il te donne un écouteur. Une femme énumère des choses dans une langue inconnue. Au ton, c'est une recette.",
		[3]= "Rien que des crépitements. « Mais quels crépitements, dit-il. Ceux-là ne sont pas de chez nous. »",
	},
	choice= {
		[1]= "Lui donner une pile",
		[2]= "Réchauffer l'ancienne sous ton bras",
		[3]= "Bouger pour ne pas geler",
	},
},
}
