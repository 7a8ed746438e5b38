return {
emba_intro= {
	name= "Une affiche",
	episode= {
		[1]= "Une feuille sur un poteau, tapée sur une machine sans la lettre « e », ajoutée partout à la plume. « Expédition cherche personne ne craignant pas les champignons. Demander Veniamine Karlovitch dans toute colonie : nous voyageons. » Dessous, à la main : « Si un champignon marche vers vous, n'attendez pas. »",
	},
	choice= {
		[1]= "Prendre l'affiche",
	},
},
emba_introman= {
	name= "Projet Emba",
	episode= {
		[1]= "Un vieil homme, blouse de laboratoire sur veste ouatée, boit du thé dans un bécher. « À Emba, nous cultivions un mycélium pour les longs vols spatiaux. Il mange les déchets, donne de l'air et se répare seul. Je suis parti trois jours lire une communication. Maintenant, il marche. »",
		[2]= "« Le laboratoire est dans mon fourgon, je l'amène où vous voulez. Vous rapportez des échantillons, je paie en disquettes. Et voici le plus curieux : ils vont tous vers le nord-ouest. Un champignon ne devrait pas avoir de direction. »",
		[3]= "Veniamine Karlovitch lève les yeux du microscope, qui lui a laissé un rond autour de l'œil.",
		[4]= "« Le fourgon sera ici en même temps que vous. C'est-à-dire qu'il y est déjà. Beketova conduit très vite. »",
		[5]= "Il met un point sur ta carte et, à la réflexion, trace autour un cercle plus large. « Par là. Ne jetez pas le pied, tout est dedans. »",
	},
	choice= {
		[1]= "S'engager",
		[2]= "Faire venir le laboratoire ici",
		[3]= "Demander où trouver des échantillons",
	},
},
emba_walker= {
	name= "Le piéton",
	episode= {
		[1]= "Un homme en blouse marche sur la grand-route, face aux voitures, comme il se doit. En guise de tête, il a un chapeau de champignon. D'autres le suivent à la file.",
		[2]= "Sous le mycélium, il n'y a rien, pas même d'os. Il ne fait que garder la forme. Dans la poche de la blouse, un laissez-passer et une clé d'appartement, avec un numéro de Leningrad sur l'étiquette.",
	},
	choice= {
		[1]= "Les arrêter",
	},
},
emba_bus_stop= {
	name= "L'arrêt de bus",
	episode= {
		[1]= "Les champignons se tiennent sous un abribus, l'un derrière l'autre. De temps à autre, celui de devant lève un bras et regarde son poignet.",
		[2]= "D'après l'horaire du poteau, il y a un bus par jour. Tu les as abordés juste avant son passage, et par le mauvais bout de la file.",
	},
	choice= {
		[1]= "T'approcher",
	},
},
emba_cordon= {
	name= "Le cordon",
	episode= {
		[1]= "L'adjudante Beketova tient le pont avec deux hommes. « Sept ans que je le tiens. L'ordre était pour trois jours. » Elle te passe les jumelles. « À la minute près. Les voilà. »",
		[2]= "« Tous les jours à cette heure-ci, dit-elle en essuyant ses oculaires. Le samedi, il en vient moins. Le dimanche, aucun. J'ai fait un rapport, on m'a dit de ne pas inventer. »",
	},
	choice= {
		[1]= "Te mettre à côté d'eux",
	},
},
emba_well= {
	name= "Le puits",
	episode= {
		[1]= "Le puits du village est tapissé de blanc. Le treuil tourne tout seul : le mycélium remonte le seau vide, le verse et le redescend.",
		[2]= "Le désherbant agit en une minute. Le seau s'arrête à mi-chemin. « C'est comme ça que la Semionovna tirait l'eau, dit un voisin. Avec cette petite secousse. Je croyais que je me faisais des idées. »",
	},
	choice= {
		[1]= "Verser le désherbant",
	},
},
emba_courier= {
	name= "Le messager",
	episode= {
		[1]= "Ce champignon-là ne marche pas avec les autres, il court, un porte-documents serré contre lui. Les autres l'entourent comme une escorte.",
		[2]= "Dans le porte-documents, une disquette étiquetée d'une écriture ronde : « Pour Venia. Journal, 1re partie. » À la radio, Veniamine Karlovitch se tait longtemps. « C'est Assia. Ma femme. C'est elle qui était restée responsable. »",
	},
	choice= {
		[1]= "Lui couper la route",
	},
},
emba_convoy= {
	name= "Le convoi",
	episode= {
		[1]= "Trois camions ont pris racine dans la route de béton. Dans le dernier, quelque chose frappe régulièrement au flanc, de l'intérieur. Les champignons font cercle et écoutent.",
		[2]= "C'est un robot de prélèvement. Depuis sept ans, il essaie de prélever un échantillon du hayon. Dans son tiroir, une deuxième disquette : « Le mycélium retient les gestes. Tout ce que nous répétons chaque jour. Venia, il n'est pas méchant, il est appliqué. »",
	},
	choice= {
		[1]= "Atteindre le camion",
	},
},
emba_loader= {
	name= "Le hangar à marchandises",
	episode= {
		[1]= "Quelque chose d'énorme transporte des essieux de wagon du coin gauche du hangar au coin droit. Quand c'est fini, il les rapporte. De petites choses s'affairent autour. Il a aussi rapporté une tourelle du poste de contrôle.",
		[2]= "Sur un lambeau de bleu de travail est brodé « Tolik ». « Notre manutentionnaire, dit la radio. Le meilleur des hommes. Il faisait tout tomber. » Au matin, il ne reste par terre qu'une tache humide, et une trace qui va vers le sud.",
	},
	choice= {
		[1]= "Entrer dans le hangar",
	},
},
emba_doorstep= {
	name= "Celui qui est arrivé",
	episode= {
		[1]= "Une femme ne te laisse pas entrer dans le vestibule. Derrière elle, un champignon en veston pourri s'essuie les pieds. « Il est venu en mai. Il s'essuie les pieds, il s'assied, il reste un moment. Je sais bien que ce n'est pas Guena. »",
		[2]= "La femme tient elle-même le pot de désherbant pendant que tu doses. Après, elle lave le plancher et remet le paillasson où il était.",
		[3]= "Tu grattes un peu du paillasson. Il n'y a pas une spore dedans. Un champignon rentré chez lui cesse de semer.",
	},
	choice= {
		[1]= "Expliquer, pour les spores",
		[2]= "Prélever d'abord",
	},
},
emba_gate= {
	name= "La loge",
	episode= {
		[1]= "La cité d'Emba est intacte, seulement toute molle. Le tourniquet de l'état-major ne s'arrête jamais : les champignons sortent en file et pointent dans le vide.",
		[2]= "Dans le bureau de l'officier de service, une disquette. « Fuite à 17 h 55. J'ai scellé le bâtiment. Les gens sont aux portes, en manteau, à attendre la sonnerie, et je ne peux pas sonner : ça ouvrirait les serrures. »",
	},
	choice= {
		[1]= "Aller à contre-courant",
	},
},
emba_guardroom= {
	name= "L'armurerie",
	episode= {
		[1]= "La garde nettoie ses armes. Les canons sont usés de part en part. Beketova s'arrête sur le seuil. « Le deuxième en partant de la gauche devait me relever. »",
		[2]= "Elle trouve la feuille de service et signe pour eux deux. « Sept ans et quatre mois. Je les prendrai en congés. »",
	},
	choice= {
		[1]= "Entrer",
	},
},
emba_aerial= {
	name= "L'antenne",
	episode= {
		[1]= "C'est d'ici qu'on alimentait les haut-parleurs de tous les bâtiments. L'amplificateur vit encore, seul le câble est coupé. Des champignons s'accrochent au mât et se passent des pinces qui n'existent pas.",
		[2]= "Le câble a été sectionné proprement et les bouts isolés. Une disquette y est attachée : « C'était moi. Pour ne pas être tentée. Répare-le quand tu auras trouvé comment les laisser partir. »",
	},
	choice= {
		[1]= "Dégager le mât",
	},
},
emba_shaft= {
	name= "La mine",
	episode= {
		[1]= "Le générateur est au niveau le plus bas. La trace du hangar s'arrête ici. Tolik a repoussé, et il a de nouveau des choses à porter.",
		[2]= "En tombant, Tolik réussit à poser le fût de gazole bien droit, pour la première fois de sa vie. Le générateur démarre au troisième essai.",
	},
	choice= {
		[1]= "Descendre",
	},
},
emba_block= {
	name= "Le bâtiment principal",
	episode= {
		[1]= "La porte est fermée de l'intérieur ; le mycélium est sorti par l'aération. Le couloir est plein de silhouettes debout. Toutes font face à l'horloge.",
		[2]= "Dans le bureau, une petite silhouette est seule devant l'ordinateur. Elle insère une disquette, tape au clavier, la retire et l'étiquette. Voilà donc pourquoi il y en a tant. La dernière vraie disquette dit : « Venia, mets ton bonnet. »",
	},
	choice= {
		[1]= "Longer le couloir",
	},
},
emba_bell= {
	name= "Silo numéro un",
	episode= {
		[1]= "Le cœur du mycélium pend dans le silo, à la place du vaisseau pour lequel on l'avait cultivé. Le pupitre est de l'autre côté. Entre lui et toi, Tolik se relève pour la dernière fois.",
		[2]= "Sur le pupitre, le robinet de la cuve de désherbant et le bouton de la sonnerie. Veniamine Karlovitch est venu en personne, en bonnet. « Le poison est plus sûr, dit-il. Je suis tenu de le dire. »",
		[3]= "Le blanc vire au gris de bas en haut. Veniamine Karlovitch note l'heure. Puis il te demande d'attendre, et va jusqu'au bâtiment principal éteindre l'ordinateur.",
		[4]= "La sonnerie retentit dans toute la steppe. Les champignons ôtent leurs blouses, les accrochent où ils peuvent et s'affaissent sur place. La petite silhouette sort la dernière et éteint la lumière. Veniamine Karlovitch lui tient la porte.",
	},
	choice= {
		[1]= "Gagner le pupitre",
		[2]= "Ouvrir le robinet",
		[3]= "Sonner",
	},
},
job_emba_samples= {
	name= "Un bon coin à champignons",
	episode= {
		[1]= "L'endroit est bien marqué. Les champignons aussi t'ont remarqué.",
		[2]= "Tu mets les échantillons en bocaux. L'un d'eux continue un moment à marcher sur place.",
	},
	choice= {
		[1]= "Les cueillir",
	},
},
job_emba_patrol= {
	name= "La patrouille",
	episode= {
		[1]= "Trois hommes du cordon sont couchés derrière un remblai et se partagent leur dernier filtre. L'équipe du soir leur arrive dessus à travers champs.",
		[2]= "Le plus ancien écrit dans son rapport « Repoussés sans aide », te regarde, et ajoute au-dessus : « presque ».",
	},
	choice= {
		[1]= "Prendre place sur le remblai",
	},
},
job_emba_barn= {
	name= "La grange",
	episode= {
		[1]= "Le mycélium est entré dans une grange et trie le grain comme on le triait avant lui. Les propriétaires dorment aux bains.",
		[2]= "Il faudra brûler le grain. La fermière le regrette : il était bien trié.",
		[3]= "En une heure, la grange se tait. Tu sors ce qui reste dans deux seaux.",
	},
	choice= {
		[1]= "Le déloger de force",
		[2]= "L'empoisonner",
	},
},
job_emba_disks= {
	name= "Le fourgon postal",
	episode= {
		[1]= "Un fourgon d'Emba gît dans un ravin. Les sacs ont crevé, et la pente est semée de disquettes. En haut, quelque chose piétine.",
		[2]= "Tu peux maintenant ramasser les disquettes sans te retourner. Sur toutes les étiquettes, l'écriture est la même.",
		[3]= "À six heures, les champignons partent, tous d'un coup. Tu ramasses des disquettes jusqu'à la nuit.",
	},
	choice= {
		[1]= "Monter vers eux",
		[2]= "Attendre qu'ils partent",
	},
},
job_emba_double= {
	name= "Le feu d'hier",
	episode= {
		[1]= "Ton feu d'hier brûle de nouveau, monté à ta façon. Quelqu'un est assis à côté, le dos tourné, et répare une botte qui n'a pas de trou.",
		[2]= "Ton double avait ton couteau, ta manière de le tenir, et ta cicatrice à la mauvaise main. Dans sa poche, une liste de ton écriture : sel, fil, allumettes. Le mot « allumettes » est rayé.",
		[3]= "Vous restez là jusqu'au matin, lui à réparer, toi à réparer. À six heures, il se lève et part au travail, tout droit à travers la rivière, et l'eau se referme sur sa casquette.",
	},
	choice= {
		[1]= "Lui parler",
		[2]= "T'asseoir de l'autre côté",
	},
},
}
