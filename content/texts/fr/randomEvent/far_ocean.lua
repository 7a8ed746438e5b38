return {
blood_van= {
	name= "Le point de collecte",
	episode= {
		[1]= "Un fourgon blanc au bord de la route, et une queue. Un tube de sang donne une ration. Ceux dont la bandelette vire au bleu sont invités à l'intérieur, et la queue les envie. Tu sais de quelle couleur sera la tienne.",
		[2]= "L'infirmière regarde la bandelette, puis toi. Le garde se lève déjà du marchepied.",
		[3]= "L'infirmière reste longtemps au microscope. On te donne une seconde ration et on te conseille de ne pas faire de projets.",
		[4]= "Les gens t'écoutent jusqu'au bout. « On est nourri, là-bas ? » demande une femme. Tu dis que oui, probablement. La queue avance.",
		[5]= "La queue ne s'est pas dispersée. Les gens restent là, manches retroussées, et demandent qui va les recevoir maintenant.",
		[6]= "« Ratée, dit l'infirmière au garde, et elle lâche la bandelette dans le seau. Encore un lot humide. » Et, sans lever les yeux : « Suivant. »",
	},
	choice= {
		[1]= "Donner ton sang",
		[2]= "Échanger le tube",
		[3]= "Dire à la queue où va le fourgon",
		[4]= "Contourner par les arbres",
		[5]= "Ne pas te laisser prendre",
		[6]= "Dire tout bas : « Ma fille est là-bas »",
	},
},
runaway_donor= {
	name= "La fugitive",
	episode= {
		[1]= "Une fille en chemise d'hôpital se cache dans une buse. Le creux de ses bras est piqué comme un dé à coudre. Des hommes avec un chien viennent par le remblai, sans se presser.",
		[2]= "Le calme revenu, elle dit que là-bas, on ne bat personne. Il y a une école, et de la compote. Seulement, elle a dix-neuf ans et ne se souvient plus d'avoir été sous la pluie.",
		[3]= "Le plus gradé lui met une couverture sur les épaules et te rédige un reçu. La farine est remise sur place. Ils en ont avec eux.",
		[4]= "Elle ne connaît pas de Katia ; les petites sont dans un autre bâtiment. Mais là-bas, quelqu'un siffle entre deux doigts, si fort que ça traverse la cour. Tu as appris ça à quelqu'un. N'importe qui a pu en faire autant.",
	},
	choice= {
		[1]= "Saupoudrer la piste de tabac",
		[2]= "Attirer le chien derrière toi",
		[3]= "Les attendre sur le remblai",
		[4]= "Montrer la buse",
		[5]= "Passer son chemin",
		[6]= "Lui donner des habits",
		[7]= "Lui dessiner le chemin d'un village",
	},
},
donor_village= {
	name= "L'inoculation",
	episode= {
		[1]= "Tous les enfants du village ont une égratignure à l'épaule. C'est une nouvelle venue qui la fait, avec son propre sang, de mémoire. Elle a un coup de soleil, elle est enrhumée, et c'est elle qui te reconnaît la première. À elle seule, elle ne suffit pas pour tout le district.",
		[2]= "C'est la même aiguille, et ses mains ont appris au même endroit. La différence, c'est qu'elle a demandé.",
		[3]= "Maintenant, un tube suffira pour dix. Elle te donne l'ampoule qu'elle avait emportée dans sa joue.",
		[4]= "« Ici, c'est moi qui dis quand on arrête », répond-elle. À la réflexion, elle avoue ne pas l'avoir encore dit.",
	},
	choice= {
		[1]= "Retrousser ta manche",
		[2]= "Lui donner verrerie et réactifs",
		[3]= "Demander si ça valait la peine de fuir",
	},
},
ginseng_mark= {
	name= "La racine",
	episode= {
		[1]= "Du ginseng pousse dans la ravine, entouré de petits bâtons. Une entaille sur un cèdre dit : trouvé par un tel en 79, à déterrer dans quinze ans. Le délai n'est pas écoulé, mais tout indique que le propriétaire ne viendra pas.",
		[2]= "La racine ressemble à un homme endormi, les genoux repliés. Tu enterres les graines sur place et fais une nouvelle entaille.",
		[3]= "La moitié reste en terre. Le reste, tu le mâches en marchant. Toutes ces années ont un goût de carotte.",
		[4]= "« Tu es le quatrième », dit quelqu'un derrière toi. Un vieil homme baisse son fusil et t'invite à dîner. Tu ne demandes pas de nouvelles des trois premiers.",
		[5]= "Tu désherbes autour. Quelques années, ce n'est pas si long, et un homme peut être retenu n'importe où.",
	},
	choice= {
		[1]= "La dégager brin à brin",
		[2]= "L'arracher",
		[3]= "Redresser les bâtons",
	},
},
salmon_run= {
	name= "La remontée",
	episode= {
		[1]= "Les saumons remontent si serrés qu'une rame y tiendrait debout. En amont, un pont est tombé, et toute la rivière se bat contre le béton. Des ours sont assis le long des rives, trop repus pour bouger.",
		[2]= "Toute la rivière s'ébranle d'un coup. L'ours le plus proche regarde l'eau vide, puis toi, mais ne peut pas se lever.",
		[3]= "La brèche est large de deux mains. Les saumons passent un par un, en frôlant tes jambes. Dans quatre ans, d'autres reviendront.",
		[4]= "Le sel s'épuise avant que tu voies la moindre différence dans la rivière.",
		[5]= "Un ours se pousse pour te faire de la place.",
	},
	choice= {
		[1]= "Faire sauter le barrage",
		[2]= "Dégager un bord à la main",
		[3]= "Saler tout ce que tu peux",
		[4]= "En prendre deux pour le dîner",
	},
},
foreign_boat= {
	name= "De l'autre rivage",
	episode= {
		[1]= "Un bateau étranger est couché sur les galets. Un homme en orange s'incline et déplie une carte du monde. Presque tout y est barré. Il montre ton pays et tend un crayon.",
		[2]= "Tu mets des points depuis Mourmansk, et il faut tailler le crayon. L'étranger les compte, perd le fil et s'assied sur les galets.",
		[3]= "L'étranger regarde la croix, puis toi, vivant. Avec la gomme, il ouvre une petite fenêtre, là où tu te tiens.",
		[4]= "Le moteur est si bien fait qu'on a envie de se laver les mains. La panne, elle, est la même que partout. Vous jurez chacun dans votre langue et vous comprenez parfaitement.",
	},
	choice= {
		[2]= "Marquer tous ceux que tu as croisés",
		[3]= "Barrer ton pays, pour qu'on n'y vienne pas",
		[4]= "T'occuper de son moteur",
	},
},
crewless_train= {
	name= "Le train spécial",
	episode= {
		[1]= "Une locomotive et un wagon attendent sur une voie d'évitement. La cabine est vide, et les relais cliquettent tout seuls. La porte du wagon a une serrure à lettres. Pour l'instant, le signal est rouge.",
		[2]= "Un réfrigérateur. Des râteliers d'ampoules, chacun avec le nom d'une colonie et son nombre d'enfants. Le signal change.",
		[3]= "La signalisation croit la voie occupée, et attend. Tu prends le groupe de secours et laisses le principal. En partant, le train siffle, comme le veut le règlement.",
		[4]= "Ton nom au charbon, en grand, et dessous : « J'arrive ». Le wagon part vers l'est. Quelqu'un doit bien le laver, là-bas.",
		[5]= "Tu sautes, le train roule déjà. Le râtelier porte : « Ierofeï Pavlovitch, 3 ».",
	},
	choice= {
		[1]= "Ouvrir le wagon",
		[2]= "Court-circuiter les rails et prendre ton temps",
		[3]= "Écrire ton nom sur le flanc",
		[4]= "T'écarter",
		[5]= "Saisir un râtelier",
		[6]= "Bien refermer",
	},
},
smoke_beekeeper= {
	name= "L'apiculteur",
	episode= {
		[1]= "Un homme en casque de scaphandrier mène une abeille au bout d'une corde. Elle a perdu une aile, et sa ruche l'a chassée. Maintenant, la ruche vient la reprendre ; on entend le bourdonnement.",
		[2]= "L'homme marche parmi les abeilles tombées et les remet chacune à l'endroit. Avant la guerre, il avait quarante ruches, et il ne sait pas faire autrement.",
		[3]= "L'essaim passe au-dessus de la fumée. L'abeille se nettoie les antennes puis, après réflexion, ta manche.",
		[4]= "L'abeille va d'elle-même à la rencontre de sa ruche. Ça prend une minute, et on laisse les gens en paix. L'homme enroule la corde et garde son casque.",
	},
	choice= {
		[2]= "Te mettre à côté de lui",
		[3]= "Allumer un feu qui fume",
		[4]= "Couper la corde",
		[5]= "Sortir de leur ligne de vol",
	},
},
list_clerk= {
	name= "Le greffier",
	episode= {
		[1]= "Un homme âgé est assis sur le bas-côté, un porte-documents sur les genoux. Le Progrès l'a mis à la retraite. Pendant sept ans, il a inscrit les noms, et maintenant il fait le tour des adresses pour s'excuser. Jusqu'ici, il n'a trouvé personne.",
		[2]= "Le greffier trouve la page tout de suite. Il se lève, boutonne sa veste et dit ce qu'il a préparé. Ça prend une vingtaine de secondes. Puis il reste là.",
		[3]= "Il retrouve ses lunettes, te remercie et coche ton nom. Ta main te fait mal jusqu'au soir, et rien d'autre ne change.",
		[4]= "« Un », dit-il, et il regarde l'épaisseur du livre. Tu lui conseilles de suivre la voie ferrée jusqu'à l'Oural.",
		[5]= "Le livre, et son indemnité de départ. Il te prie de prendre l'indemnité ; elle lui pèse depuis le début.",
	},
	choice= {
		[1]= "Donner ton adresse",
		[2]= "Demander ce qu'il y a dans le porte-documents",
		[3]= "Garder ton adresse pour toi",
		[4]= "Le frapper",
		[5]= "Lui donner du pain séché pour la route",
		[6]= "Signer près de la coche",
	},
},
shop_wagon= {
	name= "Marchandises et pièces",
	episode= {
		[1]= "Un wagon-épicerie est arrêté à la halte, marchepied baissé. Le tunnel du lac s'est effondré derrière lui, personne n'a pu le rappeler pour l'inventaire, et il fait toujours sa tournée. « Je m'arrête là où quelqu'un marche. » La vendeuse montre les rails du menton. « Ça s'entend. »",
		[2]= "« Des cartes de rationnement. Découpez suivant le pointillé. »",
		[3]= "« Sur la balance. Les roubles et les écrous aussi : un jour, quelqu'un repartira vers l'ouest. »",
		[4]= "« Je ne peux pas quitter la chaudière », dit le conducteur. Alors il livre la réparation en kit : des pièces, de l'huile et le dessin de la vis qui restera.",
	},
	choice= {
		[1]= "Voir ce qu'il y a en rayon",
		[2]= "Poser quelque chose sur la balance",
		[3]= "Parler réparations avec le conducteur",
	},
},
}
