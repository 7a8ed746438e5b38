return {
pakla_start= {
	episode= {
		[1]= "Un vieil homme calfate une petite barque. Pas une goutte d'eau en vue. « Il me manque de l'étoupe pour une couture. Va chez moi et arraches-en au mur. Pendant ce temps, je la traîne en haut de la colline. »",
		[2]= "« Non, dit-il. C'est tout près. » La barque n'a pas de tolets.",
	},
	choice= {
		[1]= "Demander s'il part loin",
	},
},
pakla_house= {
	name= "L'isba d'Iefim",
	episode= {
		[1]= "Trois murs ont déjà été plumés, et l'on voit la forêt au travers. Pas de bois rentré pour l'hiver. Sur le banc, une chemise propre et deux pièces.",
		[2]= "L'étoupe vient en longues mèches. Celui qui l'a enfoncée voulait qu'elle tienne cent ans.",
		[3]= "Le soir, la maison a cessé de siffler. Tu allumes le poêle pour essayer, et tu le laisses allumé.",
	},
	choice= {
		[1]= "Arracher l'étoupe du quatrième mur",
		[2]= "Boucher chaque fente avec de la mousse",
	},
},
pakla_boat= {
	name= "La colline aux pins",
	episode= {
		[1]= "La barque est posée près d'une fosse fraîche, à côté d'un tertre affaissé. « Les cercueils, je ne sais pas faire, dit Iefim. J'ai construit des barques toute ma vie. Alors, tu l'as ? »",
		[2]= "Il ferme la couture, se couche et essaie la taille. « Elle ne fuira pas. » Il te donne sa hache. Il cherche des yeux à qui donner le poisson, et te le donne aussi.",
		[3]= "Il jure longuement, comme on jure en mer. « Alors comme ça, tu as chauffé. Et je devrais laisser perdre ça ? » Il retourne la barque pour qu'elle reste sèche, et dit au tertre : « Au printemps, Mania. »",
	},
	choice= {
		[1]= "Lui donner l'étoupe",
		[2]= "Montrer la fumée au-dessus de sa maison",
	},
},
toys_start= {
	episode= {
		[1]= "Une feuille est punaisée à la porte, en lettres rondes, comme pour une fête d'enfants : « La maternelle La Mûre polaire cherche un adulte pour une journée. Déjeuner fourni. » La punaise n'a pas encore rouillé.",
	},
	choice= {
		[1]= "Retenir l'adresse",
	},
},
toys_garden= {
	name= "La Mûre polaire",
	episode= {
		[1]= "« Les jouets étaient interdits dans le train. J'ai dit : laissez-les, les enfants, je vous les garde. » Dix-neuf casiers, et dans chacun quelqu'un est assis, sauf dans celui à la cerise.",
		[2]= "« Le lièvre de Lionia Gouchtchine. Je l'ai mangé. Enfin, troqué à un trappeur contre du gruau, le deuxième hiver. » Elle pose une bouillie devant toi. « Lionia a douze ans, maintenant. Quand il viendra, je lui dis quoi ? »",
	},
	choice= {
		[1]= "L'interroger sur le casier vide",
	},
},
toys_hut= {
	name= "La cabane du trappeur",
	episode= {
		[1]= "Le lièvre est à table, une oreille bandée. Une fillette de quatre ans le nourrit à la cuillère. « Prends-le avant qu'elle se couche, dit le trappeur au plancher. Après, c'est plus dur. »",
		[2]= "Le nouveau lièvre ressemble plutôt à un chien. La fillette l'examine, le trouve très malade, et autorise l'ancien à sortir.",
		[3]= "La fillette ne pleure pas. Elle t'explique qu'il faut panser l'oreille matin et soir.",
		[4]= "La fillette ne sait pas écrire, alors elle fait au charbon le tour de sa main. Puis, à la réflexion, celui de la patte du lièvre.",
	},
	choice= {
		[1]= "Lui en coudre un autre",
		[2]= "Prendre le lièvre",
		[3]= "Lui faire signer un reçu",
	},
},
toys_return= {
	name= "La Mûre polaire",
	episode= {
		[1]= "Nonna Pavlovna essuie le casier à la cerise. Il est déjà propre.",
		[2]= "Elle coche la liste, et remarque le bandage. « Qui l'a soigné ? Il y a un enfant, là-bas ? » Quand tu pars, elle cherche ses bottes de feutre.",
		[3]= "Elle regarde longtemps la petite main. « Quatre ans. C'est la petite section. » Elle écrit « prêté » dans la liste et peint une amanite sur un vingtième casier.",
	},
	choice= {
		[1]= "Mettre le lièvre à sa place",
		[2]= "Lui donner le reçu",
	},
},
signal_start= {
	episode= {
		[1]= "Une lumière clignote au-dessus de la forêt. Tu n'as pas oublié ton morse : « Comment vas-tu ? Comment vas-tu ? » Une pause, juste le temps d'une réponse, et ça recommence.",
	},
	choice= {
		[1]= "Relever la direction",
	},
},
signal_tower= {
	name= "La tour de guet",
	episode= {
		[1]= "« On travaillait pour le même service forestier, et on ne s'est jamais vus. D'abord la quarantaine, après l'habitude. Je clignote, il clignote. » Elle ne quitte pas des yeux une colline lointaine. « Il se tait depuis neuf jours. »",
		[2]= "« Et s'il clignote et que je ne suis pas là ? »",
	},
	choice= {
		[1]= "Demander pourquoi elle n'y va pas",
	},
},
signal_other= {
	name= "L'autre tour",
	episode= {
		[1]= "Le guetteur est sous la bâche depuis longtemps, depuis le premier hiver. Par terre, un miroir de toilette et une ficelle effilochée. Dernière ligne du registre : « Pointé vers sa tour. Avec de la chance, elle ne verra rien. »",
		[2]= "Tu accroches le miroir au fil de fer, pour que ça dure. Peu après, on demande d'en face : « Comment vas-tu ? » Le miroir demande la même chose.",
		[3]= "Le miroir est lourd, dans un cadre de bois. Au dos, au crayon, « Ouliana », et dessous, pour s'exercer, la même chose en points et en traits.",
	},
	choice= {
		[1]= "Accrocher le miroir et le pointer",
		[2]= "Prendre le miroir et le registre",
	},
},
signal_return= {
	name= "La tour d'Ouliana",
	episode= {
		[1]= "Elle est descendue de deux étages à ta rencontre. Plus bas, ça doit faire longtemps qu'elle n'y est pas allée.",
		[2]= "« Malade, acquiesce-t-elle. Il fait les mêmes fautes que moi, tu sais. Ces six années. » Elle t'emballe du miel. « Tu l'as accroché avec quoi ? Du fil de fer ? C'est bien. »",
		[3]= "Elle lit le registre, puis se regarde dans le miroir. « C'est donc à ça que tu ressembles. » Elle te donne la lampe et demande de quel côté est Olonets.",
	},
	choice= {
		[1]= "Dire qu'il a été malade",
		[2]= "Lui donner le miroir",
	},
},
pelenki_start= {
	episode= {
		[1]= "« Nastia va accoucher, et ce qu'on a de plus doux, c'est un filet. En ville, la maison de la culture a une réserve pleine de banderoles. Du pur coton. Seulement, il y a Pal Palytch. »",
	},
	choice= {
		[1]= "Aller chercher les banderoles",
	},
},
pelenki_club= {
	name= "La maison de la culture",
	episode= {
		[1]= "L'intendant porte une cravate. « La propagande visuelle n'est remise que pour un événement. Quel est votre événement ? » En sept ans, il n'en a pas cédé un mètre, pas même pour ses propres pieds.",
		[2]= "Il s'assied lentement. Puis il grimpe tout en haut prendre les banderoles du Premier Mai, qui ont été lavées. « Celles-ci sont plus douces. Et il me faudra une signature, plus tard. Un pied suffira. »",
		[3]= "Tu sors un rouleau par la fenêtre. Dedans, tu trouves un savon pour bébé et un bon de sortie déjà rempli.",
	},
	choice= {
		[1]= "Dire : accueil d'une nouvelle citoyenne",
		[2]= "Attendre qu'il dorme",
	},
},
aino= {
	episode= {
		[1]= "« Ne reviens pas sans tissu. Nastia n'attendra pas, et celle qui est dedans non plus. »",
		[2]= "Tu arrives trop tard. Aïno déchire le calicot et te fourre quelque chose de chaud dans les bras. « Tiens ça. » Le père est assis derrière la remise et ne veut pas venir. Il a peur de compter les doigts.",
		[3]= "Un coin, le bord gauche, replier, le bord droit. Tes mains le font seules. « La tienne a quel âge ? » demande Aïno. Tu dis cinq ans, puis tu te corriges.",
		[4]= "Le père compte les doigts, se perd, recompte. Ça fait vingt. Il compte les siens, par prudence, et alors seulement prend la petite.",
		[5]= "Un morceau où l'on lit VIVE LE sèche sur la corde. « C'est bien mon avis », dit Aïno.",
	},
	choice= {
		[1]= "La langer toi-même",
		[2]= "La porter au père comme elle est",
	},
},
schoolbook_start= {
	episode= {
		[1]= "« J'ai onze élèves et pas un livre. J'invente les problèmes, et ils finissent tous en pain. Rapporte-moi les vrais. Deuxième étage, l'armoire près de la fenêtre. »",
	},
	choice= {
		[1]= "Aller à l'école",
	},
},
schoolbook_class= {
	name= "L'école",
	episode= {
		[1]= "Quelqu'un a hiverné dans la classe. L'armoire, les pupitres et toute la littérature ont brûlé. Il reste un pupitre, au dernier rang, et à ce pupitre un homme adulte en veste ouatée, dont les genoux ne tiennent pas dessous. Le livre est sous sa main.",
		[2]= "Tous les problèmes sont résolus, dans l'ordre, dans les marges. Vers la fin, l'écriture grossit. Sur la couverture : « Vera Lvovna, le 812 ne tombe toujours pas juste. Sinitsyne, 6e B, 1971. »",
		[3]= "La seule terre meuble est dans la fosse du saut en longueur. Sinitsyne avait une cigarette sur l'oreille ; il ne l'a jamais allumée en classe.",
		[4]= "Un marque-page tombe, une cigarette. Sinitsyne ne l'a jamais allumée en classe.",
	},
	choice= {
		[1]= "Dégager le livre",
		[2]= "L'enterrer dans la cour",
		[3]= "Le laisser à son pupitre",
	},
},
vera= {
	episode= {
		[1]= "« Deuxième étage. On ne court pas dans le couloir, les solives lâchent. »",
		[2]= "« Sinitsyne. Je l'ai fait redoubler. » Elle fait le 812, puis le refait. Elle ôte ses lunettes. « La réponse du livre est une coquille. Où est-il ? Il faut que je le lui dise. »",
		[3]= "Elle hoche la tête et prend un crayon rouge. Elle corrige toute la nuit, les onze cents problèmes. Elle lui met quinze, à cause de l'écriture.",
		[4]= "« Il n'a pas pu attendre, naturellement. » Elle écrit un mot et le plie en quatre. « Si tu le croises. Il n'est pas tenu de le faire signer par ses parents. »",
		[5]= "« Nous en sommes aux citernes. Les enfants demandent pourquoi on laissait couler l'eau. »",
	},
	choice= {
		[1]= "Lui dire ce qu'il en est",
		[2]= "Dire qu'il est parti au sud",
	},
},
soap_start= {
	episode= {
		[1]= "« J'aurais besoin de savon. Trois morceaux, je paierai double. Ici, on ne m'en donne plus, ordre de l'infirmière. » Il montre ses mains, roses comme si on les avait bouillies. « Tu vois comme c'est entré. Le violet. »",
	},
	choice= {
		[1]= "Lui promettre du savon",
	},
},
gleb= {
	episode= {
		[1]= "La bassine est déjà pleine. « Tu l'as ? »",
		[2]= "« De l'encre à tampon. J'étais assis avec la commission, à la gare. On me passait une liste, je tamponnais. Je ne les ai même pas vus, le guichet était bas. » Il se frotte le pouce. « Rien que des adresses. »",
		[3]= "Tu lui laves les mains comme à un enfant, doigt par doigt, et tu l'emmènes à la lumière. « Voilà. Propre. » C'est toi qu'il regarde, pas ses mains. « Tu dois savoir, dit-il. Tu es l'un d'eux. »",
		[4]= "Il ne connaît pas ta rue ; lui, il avait cette province. Mais ses listes à lui, il les sait toutes par cœur : maison, appartement, numéro du train. Au matin, le mur de la chaufferie est couvert. Il ne reparle pas du savon.",
		[5]= "La peau a cicatrisé. « Il en reste un peu sous l'ongle. Mais avec ça, je peux vivre. »",
		[6]= "Deux inconnus sont devant le mur et suivent les lignes du doigt. Gleb leur tient la lampe. Il est noir de crayon jusqu'aux coudes.",
	},
	choice= {
		[1]= "Lui montrer le savon",
		[2]= "Lui laver les mains et dire que c'est parti",
		[3]= "Nommer ta rue et lui donner un crayon",
	},
},
cats_start= {
	episode= {
		[1]= "« L'hiver de la faim, on a décidé que tous les chats iraient à la marmite commune. C'est moi qui les ramassais, et moi qui cuisinais. Maintenant, les rats finissent le grain de semence. » Il dessine le chemin sans réfléchir. « On dit qu'il y en a par là. À deux jours de marche. »",
	},
	choice= {
		[1]= "Prendre le panier",
	},
},
cats_lair= {
	name= "Le repaire des chats",
	episode= {
		[1]= "Une maison forestière, une chatière sciée dans la porte. Une quarantaine de chats sont sur le toit, et ce n'est pas toi qu'ils regardent. Des chiens creusent sous le perron.",
		[2]= "Les vieux descendent les premiers. Ils portent des colliers en galon de sac, avec des étiquettes de magasin : « Moussia, aux Kozlov », « Barsik, app. 9 ». Tu as vu cette écriture récemment.",
		[3]= "Quand tu te retournes, il y en a cinq dans le panier. Une sixième, Moussia, est assise sur le couvercle.",
	},
	choice= {
		[1]= "Chasser les chiens",
		[2]= "Attendre dans un arbre",
		[3]= "Poser le panier et regarder ailleurs",
	},
},
matvey= {
	episode= {
		[1]= "« Ne secoue pas le panier. Et ne les appelle pas, ils n'aiment pas ça. »",
		[2]= "Moussia va vers Matveï par-dessus les sacs, comme s'ils s'étaient quittés hier. « Bon, je les ai emmenés. La nuit, en traîneau. Je n'ai pas pu. »",
		[3]= "Il montre du menton un coin où ça remue. « Ça fait six ans que les gens ne se regardent plus en face à cause de ces chats. S'ils apprennent ce qu'ils ont mangé, ils me tueront. Coupe les étiquettes, tu veux ? »",
		[4]= "On déclare les chats sauvages. La vieille Kozlova vient voir et dit que l'une des chattes ressemble beaucoup à la sienne. Maintenant, elle vient tous les jours.",
		[5]= "Le soir, tout le monde sait. On bat Matveï, mais vite et distraitement : chacun est pressé de demander des nouvelles du sien.",
		[6]= "« Le grain est sauf. Hier, la Kozlova a dit à sa chatte : pardon, Moussia. Je suis sorti. »",
		[7]= "Matveï a un œil au beurre noir et l'air reposé. « On va chercher les autres samedi. Trois charrettes. »",
	},
	choice= {
		[1]= "Demander ce qu'il y avait dans la marmite",
		[2]= "Couper les étiquettes",
		[3]= "Porter Moussia aux Kozlov",
	},
},
watches_start= {
	episode= {
		[1]= "« Je n'ai plus de ressorts. Et dans mon ancienne boutique pendent deux cents montres que personne, je pense, ne viendra chercher. Prenez sur le tableau tout ce que vous pourrez porter. »",
	},
	choice= {
		[1]= "Aller à la boutique",
	},
},
watches_shop= {
	name= "Réparation de montres",
	episode= {
		[1]= "On les entend de la rue. Les deux cents marchent. Une fille de onze ans environ remonte la rangée du bas, une lime affûtée dans l'autre main.",
		[2]= "« Papa a laissé la sienne ici, et on lui a dit jeudi. Je ne sais pas laquelle c'est. Il y a des noms sur les étiquettes, et le mien, je l'ai oublié, j'étais petite. Alors je les remonte toutes. »",
		[3]= "Elle réfléchit jusqu'au bout de la rangée. Puis elle décroche du mur le tableau entier. « On est quel jour ? » Tu lui dis que c'est jeudi.",
	},
	choice= {
		[1]= "T'asseoir par terre et attendre",
		[2]= "Lui dire que l'horloger est vivant",
		[3]= "L'aider pour la rangée du haut et l'inviter",
	},
},
naum= {
	episode= {
		[1]= "« L'enseigne est tombée, mais vous la reconnaîtrez au silence. »",
		[2]= "Naoum regarde la fille à la loupe, puis sans. « Mais oui. Un grand, qui vous portait sur ses épaules. Vous attrapiez toujours le balancier. » Il décroche une montre. « Larionov. Un rouble quarante, payé. »",
		[3]= "« J'étais assis dos à la boutique, dit-il. De ma vie je n'ai vu un client. Larionov était célibataire et payait d'avance. C'est un bon nom, et personne ne s'en sert. »",
		[4]= "Dans la cour, la fille dit à la chèvre : « Larionova. » Puis encore, plus bas. Cette nuit-là, cent quatre-vingt-dix-neuf montres s'arrêtent l'une après l'autre, et elle dort.",
		[5]= "« Papa était petit, dit-elle à travers la porte. On entend tout, ici. » Elle entre, la montre au poignet. « Et vous, votre nom, c'est quoi ? » Naoum laisse tomber sa loupe.",
		[6]= "« Ses mains sont meilleures que les miennes. Mais elle ne me laisse pas démonter une seule montre. Elle dit que les clients viendront peut-être encore. »",
	},
	choice= {
		[1]= "Attendre qu'elle soit sortie",
		[2]= "Ne rien dire",
		[3]= "Dire qu'elle doit le savoir",
	},
},
monster_start= {
	episode= {
		[1]= "Au loin, quelque chose beugle, et les aulnes perdent des brindilles. Une femme, un baluchon sous le bras, ne tourne pas la tête. « C'est celui du lac. Il a pris mon mari. Je lui porte des tourtes pour qu'il laisse les autres tranquilles, et depuis trois jours il n'y touche pas. Tu pourrais aller voir. »",
	},
	choice= {
		[1]= "Aller vers le bruit",
	},
},
monster_lake= {
	name= "Le lac",
	episode= {
		[1]= "Un cou de six mètres sort de la brume, tendu d'algues. Sur le cou est écrit NE PAS STATIONNER SOUS LA FLÈCHE. C'est une drague. Quelqu'un gémit dans la timonerie.",
		[2]= "« C'est mon dos. Je n'étais parti que pour la nuit, on s'était disputés. J'ai tiré la sirène, et justement une bande arrivait, et elle a fait demi-tour. Alors comment rentrer ? Maintenant, la défense, c'est moi. »",
		[3]= "Maintenant, la sirène beugle toute seule, au moindre vent. Fedot écoute, jaloux. « Aucun sentiment, dit-il. Va devant, toi. Prépare-la un peu. »",
		[4]= "Fedot se redresse et, de joie, donne deux longs coups de sirène. « Ne lui dis rien. Dis que je suis horrible. Et plus de tourtes au chou. »",
	},
	choice= {
		[1]= "Nager jusque-là et monter à bord",
		[2]= "Relier la sirène à une girouette",
		[3]= "Lui masser le dos",
	},
},
monster_landing= {
	name= "Le ponton",
	episode= {
		[1]= "Loukeria est assise sur le ponton. À côté d'elle, les tourtes et une paire de chaussettes de laine, du quarante-trois. « Alors ? C'est vivant, là-dedans ? »",
		[2]= "« Le monstre le laisse partir. Lui aussi en a donc eu assez. » Elle te donne les tourtes, arrange son fichu et choisit une bûche dans le tas. Puis elle en prend une plus légère.",
		[3]= "« Vingt ans qu'il les mangeait sans rien dire. » Elle te donne celles au chou. « On ne s'est jamais si bien entendus, tu sais. Il beugle, et je sais où il est. »",
	},
	choice= {
		[1]= "Dire que le monstre relâche son mari",
		[2]= "Dire qu'il est horrible et ne veut pas de chou",
	},
},
wolves_start= {
	episode= {
		[1]= "« J'ai des loups. Ils hurlent toutes les nuits, et si juste. Ils prennent une brebis par mois, la plus vieille. » La bergère tord son fouet. « Et ils referment le portail derrière eux. C'est ça qui ne me plaît pas. »",
	},
	choice= {
		[1]= "Suivre la piste",
	},
},
wolves_home= {
	name= "La maison dans la forêt",
	episode= {
		[1]= "La piste du loup est régulière, et s'aide d'une canne. Elle mène à une maison à colonnes : MAISON DES VÉTÉRANS DE LA SCÈNE. Sur la véranda, cinq vieillards s'échauffent la voix.",
		[2]= "« Mendier, nous ne savons pas, et ceci est au moins un engagement. Les vrais loups y croient, d'ailleurs : ils se tiennent à l'écart depuis six ans. » Il se touche la gorge. « Mais notre basse est morte. Et depuis hier, ils nous mettent à l'épreuve. » Il y a des yeux dans les buissons.",
		[3]= "De la véranda, des applaudissements discrets. « Un peu appuyé, dit Arkadi Ilitch, mais convaincant. »",
		[4]= "Tu hurles jusqu'à l'aube. D'abord c'est gênant, puis il s'avère que tu as du coffre. Les yeux s'éteignent. « Où avez-vous étudié ? » demande la soprano.",
	},
	choice= {
		[1]= "Tousser",
		[2]= "Aller voir les vrais loups",
		[3]= "Remplacer la basse",
	},
},
wolves_fold= {
	name= "Le pré",
	episode= {
		[1]= "« Les voisins ont perdu vingt têtes cet été, dit Agafia. Et moi, six. Alors, c'est qui ? »",
		[2]= [[Elle compte sur ses doigts, et ça revient moins cher que des chiens. « Ils peuvent venir de jour, qu'ils n'aillent pas se casser une jambe. Est-ce qu'ils connaissent “Le Sorbier” ? »]],
		[3]= "« Va pour des loups. » Le soir, elle pend au portail un bidon de lait et, après réflexion, une écharpe. Il y en a un qui tousse.",
	},
	choice= {
		[1]= "Lui dire ce qu'il en est",
		[2]= "Dire que ce sont des loups, à laisser en paix",
	},
},
}
