return {
weather_observer= {
	name= "L'observation",
	episode= {
		[1]= "Une vieille femme relève les instruments d'un abri météo. L'émetteur est mort depuis sept ans, mais le registre n'a pas de trou. La girouette est coincée, et la vieille n'a plus l'âge de grimper au mât.",
		[2]= "La girouette pivote. « Nord-ouest, dit-elle. C'est ce que je mettais. »",
		[3]= "Tu libères la girouette, et un barreau casse à la descente. La vieille ajoute une ligne sous « phénomènes inhabituels ».",
		[4]= "Elle trouve la page. « Nuit, moins quatre. Train vers le sud, sans feux. On chantait dans un wagon. Visibilité bonne. »",
		[5]= "La vieille te fait signer le bulletin. Ton nom est le premier de la page.",
	},
	choice= {
		[1]= "Grimper au mât",
		[2]= "L'interroger sur l'automne quatre-vingt-trois",
		[3]= "La laisser travailler",
		[4]= "Demander les prévisions",
	},
	forecast= "Vent de nord-ouest, modéré. Couvert, pluie par moments. Dès la première neige, gel jusqu'au printemps. Il est conseillé aux personnes en route d'emporter du bois.",
},
beached_whale= {
	name= "La baleine",
	episode= {
		[1]= "Une baleine est échouée sur le banc de sable, et ça ne date pas d'hier. Son flanc est gonflé et grince un peu. Les mouettes restent bien en arrière et attendent quelque chose.",
		[2]= "Sous la peau, la graisse a une main d'épaisseur. On ne peut la manger qu'en se pinçant le nez, mais elle brûle bien.",
		[3]= "La baleine expire pour la dernière fois, pendant trois minutes environ. Après, on peut y aller à la main.",
		[4]= "Tu sais maintenant ce qu'attendaient les mouettes. Tu te laves dans la mer.",
	},
	choice= {
		[1]= "Découper à partir de la queue, petit à petit",
		[2]= "Percer le flanc avec un bâton",
		[3]= "Faire comme les mouettes",
	},
},
herder_count= {
	name= "Le troupeau d'État",
	episode= {
		[1]= "Un berger mène quarante rennes. L'un boite. « Il faudrait l'abattre, dit-il, mais ils sont à la ferme d'État. Il faut un rapport et deux signatures. Et je suis tout seul. »",
		[2]= "Il range le rapport sous son manteau, avec les autres. Une épaule de renne revient au zootechnicien.",
		[3]= "Il y avait un bout de fil de fer dans le sabot. Donc pas de viande, ni pour lui ni pour toi. Il te demande de quel côté tu vas.",
		[4]= "« Je sais, dit-il. Mais s'ils sont à moi, je les aurai mangés d'ici au printemps. »",
	},
	choice= {
		[1]= "Signer comme zootechnicien",
		[2]= "Regarder la patte et la panser",
		[3]= "Lui dire qu'il n'y a plus de ferme d'État",
	},
},
herder_sledge= {
	name= "Le traîneau",
	episode= {
		[1]= "Un attelage de rennes te dépasse. Le renne de tête ménage une patte avant. « On t'a accordé une prime, dit le berger. Je l'ai établie moi-même. Choisis. »",
		[2]= "Tu signes la feuille. La seule ligne au-dessus de la tienne est pour les loups, avec un moins.",
		[3]= "Il te nourrit et reste assis près de toi pendant que tu dors. Ça fait longtemps que personne n'a veillé pour toi.",
	},
	choice= {
		[1]= "Prendre les peaux",
		[2]= "Demander à dormir sur le traîneau",
	},
},
horned_mine= {
	name= "La mine",
	episode= {
		[1]= "Le ressac roule une mine marine sur les galets. Un filet s'est pris à son câble, et des poissons s'y débattent.",
		[2]= "Sept secondes par poisson. Au quatrième, tu remarques que tu comptes tout haut, et tu dis que ça suffit.",
		[3]= "Une vague arrive avant son tour. La mine te roule sur le pied, cogne une corne contre un rocher et ne fait rien.",
		[4]= "Dedans, du sable et une plaque : « Exercice ». Tes mains tremblent quand même jusqu'au soir.",
	},
	choice= {
		[1]= "Prendre les poissons entre les vagues",
		[2]= "Attendre la marée basse et l'ouvrir",
		[3]= "Passer derrière le cap",
	},
},
bus_stop= {
	name= "L'arrêt de bus",
	episode= {
		[1]= "Un vieil homme est assis à un arrêt de bus, une valise à ses pieds. « Ne reste pas sur la chaussée », dit-il. Un bouleau pousse à travers la chaussée.",
		[2]= "« Je ne suis pas idiot, dit-il au bout d'une heure. Seulement, à la maison, ma femme est partout, et ici, on ne s'est jamais assis. »",
		[3]= "« Pas en semaine, convient-il. Et on est quel jour ? » Tu ne le sais pas.",
		[4]= "Il te laisse entrer le premier. Il apporte un bocal et les aiguilles à tricoter de sa femme. « Prends. Elles ne font que traîner là. »",
	},
	choice= {
		[1]= "T'asseoir et attendre avec lui",
		[2]= "Lui dire que le bus ne viendra pas",
		[3]= "Porter sa valise chez lui",
		[4]= "Dire au revoir",
	},
},
sailor_walk= {
	name= "Le matelot",
	episode= {
		[1]= "Un homme en caban vient vers toi, blanc comme un germe de patate. Il est resté sept ans dans une base souterraine et en est sorti hier. « Qui a gagné ? » demande-t-il.",
		[2]= "Il regarde la toundra autour de lui et hoche la tête. Il te donne ses rations. Si on a gagné, en ville on le nourrira.",
		[3]= "Il écoute debout. Puis il demande quels champignons se mangent, et écrit dans sa paume.",
		[4]= "Il boit, et te regarde, toi, tes bottes, la route. Il ne redemande pas.",
	},
	choice= {
		[1]= "Dire « Nous »",
		[2]= "Lui dire ce qu'il en est",
		[3]= "Lui donner d'abord de l'eau",
	},
},
cloudberry_bog= {
	name= "Le coin aux baies",
	episode= {
		[1]= "Passé une bande de mousse d'un vert vif, les mottes sont rouges de canneberges. À mi-chemin, un seau, plein. On ne voit pas son propriétaire.",
		[2]= "La mousse ondule mais tient. Une casquette flotte près du seau. Tu laisses le seau où il est, pour le suivant.",
		[3]= "Tu tires le seau par l'anse. Dessous, quelque chose tarde à lâcher.",
		[4]= "Jusqu'à la poitrine, d'un coup. Il faut une heure pour en sortir, et après, tu regardes longtemps le seau.",
	},
	choice= {
		[1]= "Poser des rondins",
		[2]= "Ramper jusqu'au seau",
		[3]= "Passer par les pins nains",
		[4]= "T'en passer",
	},
},
first_dogs= {
	name= "De la compagnie",
	episode= {
		[1]= "Deux chiens sont derrière toi depuis le matin. Quand tu t'arrêtes, ils s'assoient. Chaque fois, plus près.",
		[2]= "L'un porte un bout de corde. C'est un maître qui l'a noué, avec une boucle pour que ça n'écorche pas.",
		[3]= "Pour décider qui aura le gros os, il leur faut le reste de la journée.",
		[4]= "À une borne kilométrique, les chiens restent en arrière. Leur secteur finit sans doute là.",
	},
	choice= {
		[1]= "Leur faire face tant que tu peux choisir le terrain",
		[2]= "Jeter un gros os et un petit",
		[3]= "Marcher sans t'arrêter",
	},
},
road_hut= {
	name= "La cabane des trappeurs",
	episode= {
		[1]= "La porte est calée par un pieu. Allumettes, sel et gruau sur la table, et au charbon, sur le mur : « Prends une chose, laisses-en une autre. » Dessous, une colonne de traits.",
		[2]= "Tu prépares le petit bois de sorte qu'on puisse l'allumer avec une seule allumette et une main engourdie. Tu ajoutes un trait.",
		[3]= "Les bardeaux sont de travers, mais ça ne goutte plus. Tu ajoutes un trait.",
		[4]= "Personne ne voit. Tu recales la porte comme elle était.",
	},
	choice= {
		[1]= "Manger, et laisser du bois",
		[2]= "Manger, et rapiécer le toit",
		[3]= "Tout prendre",
	},
},
drift_timber= {
	name= "La croix",
	episode= {
		[1]= "Une croix de marins, trois fois haute comme toi, se dresse sur une butte nue : le seul bois à un jour de marche. Elle penche. Quelqu'un a donné quelques coups de hache au pied, puis a renoncé.",
		[2]= "Sous les pierres, une boîte marquée « Pour qui la redressera ». D'après les dates du couvercle, tu es le cinquième en deux cents ans.",
		[3]= "Excellent bois de feu. Plus loin, tu te retournes pour te repérer, et il n'y a plus rien sur quoi se repérer.",
		[4]= "La traverse oblique a son bout le plus haut au nord. Tu vas dans l'autre sens.",
	},
	choice= {
		[1]= "La redresser et la caler de pierres",
		[2]= "Finir l'entaille",
		[3]= "Voir ce qu'elle indique",
	},
},
warm_beacon= {
	name= "Un coin chaud",
	episode= {
		[1]= "Un fût à ailettes est couché près d'une balise, et autour, la terre est sèche et tiède. Un vagabond se prélasse contre lui. « Assieds-toi, dit-il. Deux semaines que je suis là, et il n'a jamais réclamé de bois. »",
		[2]= "Le vagabond se débat, puis il vomit, puis il écoute. Ces engins, tu en faisais l'entretien.",
		[3]= "Le vagabond vient à la fumée. Un feu, après tout, ça donne quelque chose à regarder.",
		[4]= "Tu sais ce que c'est ; tu en faisais l'entretien. Mais c'est si bon pour le dos.",
	},
	choice= {
		[1]= "Le traîner à l'écart",
		[2]= "Allumer un feu plus loin et l'appeler",
		[3]= "Te réchauffer une minute",
		[4]= "Crier ce que c'est et partir",
	},
},
}
