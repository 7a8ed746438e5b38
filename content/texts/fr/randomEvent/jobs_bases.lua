return {
job_order= {
	name= "La marmite commune",
	episode= {
		[1]= "« Tu as tout ? Passe derrière le comptoir avant qu'on te voie. Sinon, ils vont faire la queue tout de suite, le bol à la main. »",
		[2]= "Ce soir-là, la cantine est silencieuse. Quelqu'un demande comment s'appelle le plat du jour. « Le dîner », dit la cuisinière.",
	},
},
job_order_medicine= {
	name= "L'armoire vide",
	episode= {
		[1]= "« Voilà deux jours que je soigne les gens à l'eau bouillie et à la voix ferme. La voix s'épuise. Qu'est-ce que tu as ? »",
		[2]= "Tout est compté deux fois et inscrit au registre. La moitié passe aussitôt derrière le rideau. Là, les gémissements cessent.",
	},
},
job_order_stoves= {
	name= "Jour de bain",
	episode= {
		[1]= "« Je laisse la fenêtre ouverte, pour ce que ça change. Dis-moi que tu viens pour les bains. »",
		[2]= "Le soir, la cheminée fume. Il s'avère que le gardien est roux.",
	},
},
job_order_boots= {
	name= "Une paire pour trois",
	episode= {
		[1]= "« C'est moi qui paie, mais on lui dira que ça traînait en réserve. Elle est fière. Tu as ce qu'il faut ? »",
		[2]= "Le cordonnier prend les mesures avec deux ans d'avance. Le deuxième des trois n'est pas content : maintenant, ce sera l'école tous les jours.",
	},
},
job_order_wedding= {
	name= "La noce",
	episode= {
		[1]= "« Tout ce que j'avais est parti aux fiançailles. Qui pouvait savoir qu'ils iraient jusqu'au bout ? »",
		[2]= "Le premier verre se boit en silence, à ceux qu'on aurait invités. Avec le second, la noce commence.",
	},
},
job_supply= {
	name= "Pour la tour",
	episode= {
		[1]= "« Ce qui est sur le comptoir, je n'ai pas le droit de le donner. Ça, c'est pour la tour. Mais sans bruit. De l'autre côté de la clôture, ils croient qu'on en a plein. »",
		[2]= "Cette nuit-là, un coup part de la tour, en l'air. Juste pour qu'ils continuent de le croire.",
	},
},
job_loot_details= {
	name= "La pompe",
	episode= {
		[1]= "« On m'apporte des samovars. Tous les jours, des samovars. Toi, au moins, tu as apporté ce qu'on demandait ? »",
		[2]= "Pas une des pièces ne vient d'une pompe, ce qui ne trouble pas le mécanicien. Une heure après, le tuyau tousse, coule brun, puis clair.",
	},
},
job_order_delivery= {
	name= "L'envoi",
	episode= {
		[1]= "« De la part des voisins ? Ce n'est pas trop tôt. Sur le comptoir, le sceau vers moi. »",
		[2]= "Sous la cire, il y a des graines, des aiguilles, et un papier d'une ligne : « Cavalier f3. » La boutique ferme pour le déjeuner. Il y a un échiquier dans le coin.",
	},
},
job_order_delivery2= {
	name= "Envoi urgent",
	episode= {
		[1]= "L'infirmière est sortie à ta rencontre, encore masquée. « C'est encore froid ? »",
		[2]= "Il y a douze ampoules, et il y avait treize enfants. Maintenant, le compte y est. Elle le dit d'une voix égale, et la seringue bout déjà.",
	},
},
job_passenger= {
	name= "Le passager",
	episode= {
		[1]= "« Il est à qui, celui-là ? Attends, j'appelle sa fille. » Pour la première fois de toute la route, le passager se tait. Il boutonne son col.",
		[2]= "La fille sort, les mains mouillées. « Un voyage affreux », l'informe-t-il. Il te fourre l'argent dans la main ; il l'a compté au toucher.",
	},
	choice= {
		[1]= "L'aider à descendre",
	},
},
job_spoken_letter= {
	name= "De vive voix",
	episode= {
		[1]= "« Le vieux ? Là-bas, il me redresse des clous. Parle fort, et du côté gauche. »",
		[2]= "Il t'écoute jusqu'au bout et redresse encore deux clous. « La maison a brûlé », dit-il. Puis il demande quand partent les prochaines charrettes de ce côté-là.",
	},
	choice= {
		[1]= "Répéter mot pour mot",
	},
},
job_base_well= {
	name= "Le puits",
	episode= {
		[1]= "« Je tiendrai la corde moi-même. Le cuvelage est pourri, alors ne jure pas trop fort. »",
		[2]= "Quarante seaux de vase, deux seaux perdus, et la cause du mal. On l'emporte sous un tablier. Le lendemain, le thé a de nouveau un goût de brindilles.",
		[3]= "Tu remplaces trois rangs de rondins et cloues un couvercle. Quelqu'un y a déjà écrit l'année au charbon, et « fait par », sans rien après. Il ne savait pas ton nom.",
	},
	choice= {
		[1]= "Le curer",
		[2]= "Le curer et refaire le cuvelage",
	},
},
job_base_watch= {
	name= "La garde de nuit",
	episode= {
		[1]= "« Assieds-toi derrière le tonneau. Celui que tu attrapes, tu me l'amènes, qui que ce soit. »",
		[2]= "Vers la fin de la garde vient une fillette, qui déterre trois patates et les pousse sous la clôture. De l'autre côté, une main les prend. Son père a été chassé au printemps.",
		[3]= "Au bar, chacun l'écoute les yeux dans son verre. On te paie intégralement. À midi, le trou sous la clôture est bouché.",
		[4]= "« Des taupes. Les nôtres aussi disent ça. » On te paie moins, mais il y a un verre avec.",
	},
	choice= {
		[1]= "Prendre la garde",
		[2]= "La mener au bar",
		[3]= "Accuser les taupes",
	},
},
job_base_scales= {
	name= "La balance",
	episode= {
		[1]= "« Démonte-la jusqu'à la dernière vis. Je n'ai rien à cacher. C'est une balance d'État, elle vient de l'épicerie. »",
		[2]= "Le couteau du fléau est usé, et la balance se trompe de quarante grammes au kilo. En faveur du vendeur. Depuis sept ans.",
		[3]= "Maintenant, la balance est juste. L'acheteur calcule sur un bout de papier tout ce qu'il a payé en trop, et te paie sans marchander. La queue est sûre que c'est pire qu'avant, et elle a raison.",
		[4]= "Tu le dis devant tout le monde. L'acheteur rougit, puis te dit de la laisser comme elle est. Une réputation pareille, ça ne s'achète pas.",
	},
	choice= {
		[1]= "Démonter la balance",
		[2]= "Régler la balance",
		[3]= "Annoncer en faveur de qui",
	},
},
job_base_sickroom= {
	name= "Au chevet",
	episode= {
		[1]= "« Bûcheron, la jambe. S'il appelle Lioussia, réponds. S'il se tait, réveille-moi. » Aussitôt, ça ronfle derrière le paravent.",
		[2]= "Tu réponds onze fois. Puis il ouvre les yeux, te voit, et dit : « Tu as changé. » La fièvre est tombée.",
		[3]= "Tu changes le pansement toi-même sans réveiller personne. L'infirmière dort neuf heures, regarde le nœud, et demande si tu n'aimerais pas rester pour de bon.",
	},
	choice= {
		[1]= "Le veiller",
		[2]= "Le panser avec tes bandages",
	},
},
job_base_school= {
	name= "La leçon",
	episode= {
		[1]= "« La classe, c'est ma réserve. Ils rendent leurs couteaux à la porte, mais compte-les. »",
		[2]= "Dans le livre, un train part de la ville A. Les enfants ne demandent pas quand il arrive. Ils demandent qui le gardait, et pourquoi les gens n'avaient pas peur.",
		[3]= "Pour sept enfants sur neuf, le train arrive à 14 h 20. Pour les autres, il se fait attaquer.",
		[4]= "Tu leur parles du thé dans les porte-verres, et des nuits où l'on dort parmi des inconnus, bottes ôtées. Ils ne te croient pas, et en redemandent. Personne ne fait le problème.",
	},
	choice= {
		[1]= "Ouvrir le livre d'arithmétique",
		[2]= "Revenir au problème",
		[3]= "Leur parler des trains",
	},
},
job_base_generator= {
	name= "La lumière",
	episode= {
		[1]= "« Il cale à neuf heures pile. Et ma chambre froide est branchée dessus. Apporte tes outils, les miens sont tous vendus. »",
		[2]= "Chaque soir à neuf heures, le gardien allume un chauffe-eau fait de deux lames de rasoir. Tu refais le régulateur pour que le moteur le supporte. Le signe est annulé.",
		[3]= "Tu remplaces la ligne grillée, et ce qui reste de fil va jusqu'à l'école. Le soir, des adultes sont à sa fenêtre et regardent l'ampoule.",
	},
	choice= {
		[1]= "Réviser le moteur",
		[2]= "Tirer une nouvelle ligne",
	},
},
job_base_keys= {
	name= "Les clés",
	episode= {
		[1]= "« Voici la liste de qui reçoit quoi. Ce qui n'est pas dessus n'existe pas. »",
		[2]= "Peu avant la fermeture, une femme vient chercher du sucre pour un repas de deuil. Elle n'est pas sur la liste. La liste date de lundi.",
		[3]= "Elle ne discute pas. Le magasinier compte les sacs, les trouve tous et te serre la main.",
		[4]= "Tu mets le sucre à ton nom. Le magasinier lit la ligne, se tait un moment et la raye. « Ça n'a pas eu lieu », dit-il. Il ne dit pas quoi.",
	},
	choice= {
		[1]= "Prendre les clés",
		[2]= "Dire qu'elle n'est pas sur la liste",
		[3]= "Le donner et signer toi-même",
	},
},
job_base_vote= {
	name= "Le dépouillement",
	episode= {
		[1]= "« Les bulletins sont dans la bouilloire. Pas celle-là. Celle-là, c'est le thé. »",
		[2]= "Vingt pour l'un, vingt pour l'autre. Sur le quarante et unième bulletin, il y a ton nom. Les deux frères reconnaissent aussitôt l'écriture. C'est celle de leur mère.",
		[3]= "Tu annonces l'égalité. Ils se relaieront, jours pairs et impairs. Leur mère demande seulement qu'ils soupent ensemble.",
		[4]= "Tu es chef pendant dix minutes. Le temps de nommer les deux frères et de démissionner. Personne, dit-on, n'avait tenu si longtemps sans une plainte.",
	},
	choice= {
		[1]= "Compter",
		[2]= "Annoncer l'égalité",
		[3]= "Accepter la charge",
	},
},
job_winter_ice= {
	name= "La glacière",
	episode= {
		[1]= "« Ne fais pas tomber la scie dans l'eau, c'est la seule. Toi, comme tu veux. »",
		[2]= "Quarante blocs. Dans le trente et unième, un brochet à l'air étonné. On le met en dernier, face à la porte.",
		[3]= "Tu assembles un traîneau, et les enfants tirent la glace en faisant la course. À la fin, il y en a deux fois plus que demandé.",
	},
	choice= {
		[1]= "Scier et porter",
		[2]= "Construire un traîneau pour la glace",
	},
},
job_winter_roof= {
	name= "La neige sur le toit",
	episode= {
		[1]= "« La pelle est derrière la porte. Ne jette pas la neige devant. Le dernier l'a fait. »",
		[2]= "Le toit est dégagé. On mange toujours aussi vite. C'est devenu une habitude.",
		[3]= "Tu jettes tout au même endroit, et ça fait une butte. La première personne à la descendre, sur un plateau, après la fermeture et sans se croire vue, c'est celle qui t'a embauché.",
	},
	choice= {
		[1]= "Tout jeter en bas, et voilà",
		[2]= "Tout jeter en un seul tas",
	},
},
}
