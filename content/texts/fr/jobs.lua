return {
-- What the steps and events of many have in common
job= {
	go= "L'endroit est marqué sur la carte.",
	back= "C'est fait. Retourne à la colonie pour ta paie.",
	backOtherwise= "Ça ne s'est pas passé tout à fait comme prévu. Retourne à la colonie. On te paiera moins, et on s'en souviendra plus longtemps.",
	talk= "On t'attend dans la colonie même. Va voir les gens.",
	bring= "Trouve ce qu'on demande, puis le client, parmi les gens de la colonie.",
	hunt= "Où tu les trouveras, le client s'en moque.",
	sell= "N'importe quel acheteur fera l'affaire. Ils comparent leurs comptes.",
	carry= "Le destinataire est parmi les gens de la colonie voisine.",
	later= "Pas maintenant",
	decline= "Passer son chemin",
	handOver= "Remettre",
},
dailyQuestTitle= "Missions du jour",
barQuest= {
	order= {
		name= "La marmite commune",
		text= "La cuisinière fait la même chose depuis trois semaines et lui donne un nom nouveau chaque jour. Les gens commencent à s'en apercevoir. Apporte ce qui est sur la liste.",
	},
	order_medicine= {
		name= "L'armoire vide",
		text= "L'infirmerie a toujours son armoire et toutes les étiquettes. Les étiquettes sont en ordre. Il faudrait ce qu'il y avait derrière.",
	},
	order_stoves= {
		name= "Jour de bain",
		text= "Les bains sont froids depuis le mois dernier. Le poêle est à revoir, et il n'y a personne à envoyer. Au bar, ça commence à se sentir.",
	},
	order_boots= {
		name= "Une paire pour trois",
		text= "La veuve a trois enfants et une seule paire de bottes pour tous, alors ils vont à l'école chacun leur tour. Le cordonnier coudra gratis, s'il a de quoi coudre.",
	},
	order_wedding= {
		name= "La noce",
		text= "La première noce depuis trois ans. Il y a la robe, en toile de parachute, et les alliances, en écrous. Sur la table, il y a de l'eau.",
	},
	supply= {
		name= "Pour la tour",
		text= "Les sentinelles se passent les mêmes munitions d'une garde à l'autre, contre signature. À force, les cartouches brillent. Il en faut d'autres.",
	},
	loot_details= {
		name= "La pompe",
		text= "La pompe est arrêtée, et l'eau se porte au seau sur un kilomètre et demi. Le mécanicien a écrit ce qu'il lui faut, puis il est parti porter avec les autres.",
	},
	order_plan= {
		name= "Le plan de collecte",
		text= "Notre comptoir d'achat est un ancien bureau de collecte et continue de se fixer un plan. Le mois se termine, et on est en retard sur le plan. Vends n'importe quoi. Ils comptent à la pièce.",
	},
	order_delivery= {
		name= "L'envoi",
		text= "Une caisse pour les voisins. Elle fait la navette depuis quatre ans, pleine de ceci à l'aller, de cela au retour. Ne touche pas à la cire.",
	},
	order_delivery2= {
		name= "Envoi urgent",
		text= "Les voisins ont la diphtérie, nous avons le sérum. La caisse est bourrée de glace et de sciure et tiendra douze jours. N'essaie pas à pied.",
	},
	passenger= {
		name= "Le passager",
		text= "Un vieux comptable veut rejoindre sa fille. Ses jambes ne marchent pas, il te faut donc un véhicule. Sa langue, si.",
	},
	spoken_letter= {
		name= "De vive voix",
		text= "La vieille n'y voit plus pour écrire, et son frère, chez les voisins, ne sait pas lire. Dis-lui : « J'avais tort, pour la maison. » Rien d'autre.",
	},
	base_well= {
		name= "Le puits",
		text= "L'eau du puits a pris un goût de poil. On cherche quelqu'un qui ne craint pas les endroits étroits et ne dira pas ce qu'il y a trouvé.",
	},
	base_watch= {
		name= "La garde de nuit",
		text= "La nuit, des patates disparaissent des potagers, trois par trois. Nos propres gardiens ne voient jamais personne. Il faut un étranger.",
	},
	base_scales= {
		name= "La balance",
		text= "L'acheteur, accusé de tricher sur le poids, s'est vexé et réclame un contrôle. Il faut un mécanicien du dehors.",
	},
	base_sickroom= {
		name= "Au chevet",
		text= "À l'infirmerie, personne n'a dormi depuis trois jours. Il faut quelqu'un pour veiller un malade une nuit. Aucune compétence requise.",
	},
	base_school= {
		name= "La leçon",
		text= "L'institutrice est malade. Il faut occuper neuf enfants jusqu'au déjeuner, avant qu'ils trouvent à s'occuper tout seuls.",
	},
	base_generator= {
		name= "La lumière",
		text= "Le générateur cale chaque soir à la même heure. Les gens commencent à y voir un signe. On cherche quelqu'un d'un autre avis.",
	},
	hunt= {
		name= "Les queues",
		text= "Les rats ont mangé l'avoine de semence et le registre où elle était inscrite. On paie à la queue. Les ficelles ne sont pas acceptées.",
	},
	hunt_dogs= {
		name= "La bande",
		text= "Les chiens attendent le facteur à la sortie du village et l'escortent un peu plus près chaque fois. Le chef porte encore un collier. Ne lis pas ce qu'il y a dessus.",
	},
	hunt_wolves= {
		name= "Le compte des loups",
		text= "Il y avait onze chèvres, il en reste quatre. Le chevrier dort avec elles dans l'étable et commence à répondre au nom de Blanchette. Éclaircis les rangs des loups.",
	},
	hunt_boars= {
		name= "La seconde récolte",
		text= "Les patates, nous les plantons, et les sangliers les arrachent. L'agronome a proposé de partager, mais ils ne s'en tiennent pas à leur moitié. La viande est à toi.",
	},
	hunt_bandits= {
		name= "Le péage",
		text= "Les bandits prenaient le dixième de chaque charrette, et on laissait faire. Maintenant, ils ont pris le charretier. L'assemblée a décidé que ça suffisait. Il n'y a personne pour appliquer la décision.",
	},
	place_stash= {
		name= "Pour les mauvais jours",
		text= "Si la colonie brûle, ceux qui resteront devront manger. Porte cette caisse à l'endroit convenu et enterre-la. On ne s'attend pas à un incendie. On en a déjà vu un, c'est tout.",
	},
	take_stash= {
		name= "La vieille cache",
		text= "Le premier hiver, un des nôtres a enterré une caisse, et depuis il pensait aller la chercher. Hier, il m'a donné le plan. Il n'ira plus lui-même.",
	},
	camp_supply= {
		name= "La coupe lointaine",
		text= "Les bûcherons attendent leurs vivres. Le dernier porteur est arrivé, mais la caisse avait maigri en route. Maintenant, on pèse.",
	},
	comrade_in_trouble= {
		name= "En retard",
		text= "Notre chasseur est parti pour trois jours, et c'est le neuvième. Trouve-le. S'il est trop tard, rapporte ses affaires, que sa femme cesse d'aller au portail.",
	},
	line_break= {
		name= "La ligne muette",
		text= "Le téléphone du poste avancé se tait depuis mardi. C'est soit le fil, soit les hommes. On espère le fil.",
	},
	mothers_grave= {
		name= "La petite grille",
		text= "Notre boulangère n'est pas allée sur la tombe de sa mère depuis sept ans, et n'ira plus. Elle demande qu'on regarde si la croix tient, et qu'on arrache l'herbe.",
	},
	silent_halt= {
		name= "La lanterne trop basse",
		text= "Chaque soir, la halte signalait « voie libre » à la lanterne. Il n'y a plus de train depuis six ans, mais on s'y était faits. Depuis trois soirs, la lanterne pend un mètre trop bas.",
	},
	construction_team= {
		name= "Les chevrons",
		text= "L'équipe construit un moulin et en est au toit. Ils sont cinq, et c'est une poutre pour six.",
	},
	ambush= {
		name= "Embuscade et demie",
		text= "Nos charrettes ont été dépouillées trois fois au gué, toujours depuis les mêmes buissons. Les suivantes partiront quand tu diras qu'elles peuvent.",
	},
	bandit_camp= {
		name= "Les voisins",
		text= "Des gens se sont installés dans l'ancien manoir et nous ont envoyé la liste de ce que nous leur devons pour le premier du mois. Porte-leur notre réponse.",
	},
	camp_defence= {
		name= "Le camp des foins",
		text= "Au pré du bout, il y a des femmes et des gamins, et des bêtes rôdent depuis deux nuits. On ne peut pas laisser le foin. Ils tiendront quatre jours environ.",
	},
	catch_thief= {
		name= "La caisse",
		text= "Mon commis est parti dans la nuit avec la caisse et un de ses amis. Rapporte la caisse. Le commis, je n'en ai pas besoin.",
	},
	destroy_lair= {
		name= "La tanière",
		text= "Des loups se sont installés dans une buse, juste au bord du sentier de la source. On va à l'eau à quatre, maintenant, dont un pour les seaux.",
	},
	reinforcement= {
		name= "Des renforts",
		text= "L'avant-poste réclame vingt hommes et une mitrailleuse. Nous t'avons, toi. Ils ne tiendront pas plus de trois jours.",
	},
	cover_the_fighter= {
		name= "Tir de couverture",
		text= "Notre éclaireur est en haut d'un château d'eau et fait des signaux au miroir. Il y a des fous en bas. Il dit que rien ne presse.",
	},
	scientist_rescue= {
		name= "Saison de terrain",
		text= "Notre agronome est allée au vieux laboratoire chercher je ne sais quelles graines. Son cheval est rentré, couvert de toile d'araignée.",
	},
	mill_ants= {
		name= "Le grenier",
		text= "Le grain quitte tout seul la grange du bout, en file indienne, vers le bois. Le gardien a voulu lui barrer la route : son fusil est parti avec.",
	},
	flour_van= {
		name= "Quatre sacs",
		text= "Un fourgon blanc a emmené le beau-fils du forgeron. On a laissé au forgeron de la farine et un reçu. Le fourgon passe la nuit au vieux poste de contrôle. La mère a réuni ce qu'elle a pu.",
	},
	base_keys= {
		name= "Les clés",
		text= "Une fois par an, le magasinier va voir son frère, et il n'a personne à qui laisser les clés. Ici, chacun est le cousin de quelqu'un. Pas toi.",
	},
	base_vote= {
		name= "Le dépouillement",
		text= "Deux frères briguent la place de chef. Chacun exige que les voix soient comptées par quelqu'un qui ne soit ni à lui ni à l'autre. Ça ne laisse que toi.",
	},
	winter_ice= {
		name= "La glacière",
		text= "La glace, tout le monde y pense en juillet. C'est maintenant qu'il faut la scier : quarante blocs, et à la cave. Il y a autant de volontaires que de glace en été.",
	},
	winter_roof= {
		name= "La neige sur le toit",
		text= "Le toit de la cantine craque pendant tout le repas, et les gens se sont mis à manger vite. La neige doit descendre avant le toit.",
	},
	winter_poles= {
		name= "La route d'hiver",
		text= "La route du marais existe de décembre à mars, et seulement tant que les jalons tiennent debout. À mi-chemin, ils se sont mis à égarer les charrettes. Remets-les en place.",
	},
	find_dog= {
		name= "Rousse",
		text= "Un vieil homme a perdu sa chienne. Rousse, une oreille dressée. Elle est partie vers les ravins il y a trois jours.",
	},
	found_map= {
		name= "Une croix sur la carte",
		text= "La carte est aux crayons de couleur, mais avec une échelle et une flèche du nord. Près de la croix : « Trésor. Pas touche !!! »",
	},
	repair_car= {
		name= "Le camion",
		text= "Un chauffeur est tombé en panne avec sa famille et tout son bien à bord. Lui est parti chercher de l'aide, et toi, tu vas au camion.",
	},
	sold_stash= {
		name= "Un coup sûr",
		text= "Tu as acheté à un passant l'emplacement d'une cache. Il a juré qu'il ne le vendait qu'à toi.",
	},
	stash_polar_fox= {
		name= "Le garde-manger",
		text= "La renarde est revenue avec de la terre au museau et un bout de papier huilé. Elle a trouvé quelque chose et veut bien te montrer.",
	},
	polar_bear_fortress= {
		name= "La piste de l'ours",
		text= "L'ours est revenu avec un morceau de portail autour du cou. Tout près, il y a un fort avec beaucoup de vivres et un morceau de portail en moins.",
	},
	base_invitation= {
		name= "On parle de toi",
		text= "Un homme, sur la route, avait un message : on a entendu parler de toi dans une colonie, et le bar a du travail. Rien que pour venir, tu seras payé.",
	},
	stash_handcar= {
		name= "La draisine",
		text= "On dit que juste avant la guerre, des poseurs de voie ont filé avec une draisine pleine d'outils et l'ont cachée en attendant des jours meilleurs. On l'a vue au pied d'un talus.",
		step= {
			[2]= "Il y avait un bordereau sous le siège. Le chargement est resté sur une voie de garage, plus loin sur l'embranchement.",
		},
	},
	gigahive_ufa= {
		name= "La ruche d'Oufa",
		text= "Oufa bourdonne si fort qu'on l'entend à un jour de marche. Chaque été, il en part un essaim, qui se pose toujours plus près des gens. Les colonies se sont cotisées.",
		step= {
			[2]= "Tu as passé les ruches de guet. La mère est dans un autre immeuble, là où l'on porte la nourriture.",
			[3]= "La ruche s'est tue. Retourne à la colonie. Là-bas, on l'a sans doute remarqué.",
		},
	},
},
}
