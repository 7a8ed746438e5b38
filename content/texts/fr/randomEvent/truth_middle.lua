return {
truth_window= {
	name= "Une fenêtre sur la place",
	episode= {
		[1]= "On a fouillé à fond : même le ballon de foot est éventré. Il y a un trépied à la fenêtre. Dans la cuisine, une rangée de boîtes : « Riz », « Farine », « Soude », « Pas touche, Lioussia ».",
		[2]= "Sous le parquet, des économies, une montre et des lettres qui ne sont pas de Lioussia. Pas de film. Pendant tout ce temps, Varia est restée dans la cuisine à regarder les boîtes.",
		[3]= "« Ils ont ouvert toutes les autres, mais pas celle-là. Ben oui, c'est écrit qu'il ne faut pas. » Sous le couvercle, du papier noir, et dans le papier, une boîte ronde. Tu arrêtes la main de Varia juste à temps : le film n'est pas développé.",
		[4]= "Tous les produits ont été emportés. Restent la carte de membre d'un ciné-club de Moscou et un reçu : casier numéro six, payé pour dix ans.",
	},
	choice= {
		[1]= "Sonder les murs et le plancher",
		[2]= "Demander à Varia où elle le cacherait",
		[3]= "Aller vers elle",
		[4]= "Chercher les produits",
	},
},
truth_club= {
	name= "Le ciné-club",
	episode= {
		[1]= "Dans la salle, une vingtaine de personnes regardent un écran vide. Sur le côté, un vieil homme leur raconte une comédie, plan par plan. On rit d'avance. Les casiers sont au bout de la salle, et à la porte, des gaillards font payer l'entrée.",
		[2]= "Varia n'est jamais allée au cinéma. Elle se tient très droite et ferme les yeux au moment qui fait peur. Après, elle dit que l'actrice était belle.",
		[3]= "Tu leur racontes l'aurore boréale, la seule chose dont tu te souviennes. Il n'y a pas d'intrigue, mais on redemande le passage vert.",
		[4]= "Le public se retourne et fait « chut ». Le vieil homme attend patiemment et reprend la bobine au début.",
		[5]= "Une cuve, deux sachets et trois bouteilles d'eau propre. Un pense-bête sur la porte : « Charger. Développer. Fixer. Rincer. Ne pas se presser. »",
	},
	choice= {
		[1]= "Prendre deux billets",
		[2]= "Leur proposer ton propre film",
		[3]= "Entrer sans billet",
		[4]= "Ouvrir le casier six",
	},
},
truth_ignat= {
	name= "Ignat",
	episode= {
		[1]= "Le forgeron regarde le film à contre-jour, sans le prendre en main. À la dernière image, il cesse de mâcher.",
		[2]= [[« C'est de moi. Il y a écrit “Progrès”. Douze portes, commande spéciale, j'ai eu un diplôme pour ça. J'ai bien demandé pourquoi il n'y avait de poignée que dehors. Ils ont dit que c'était pour des animaux. »]],
		[3]= "« Une seule clé pour toutes, et je m'en souviens. Mais je n'ai plus sur quoi la forger. Les motards ont pris mon enclume pour une dette. Ils n'en ont pas l'usage, ils cassent des noix dessus. »",
	},
	choice= {
		[1]= "C'est ta marque, sur la porte",
		[2]= "Il faut que je les ouvre",
	},
},
truth_anvil= {
	name= "Le parc des motards",
	episode= {
		[1]= "L'enclume est au milieu de la cour, parmi les coquilles de noix. Le chef explique qu'une dette est sacrée, et qu'il la donnera à qui l'emportera. Elle pèse autant que deux hommes. Beaucoup ont essayé ; ici, ça tient lieu de théâtre.",
		[2]= "Les motards encore debout chargent eux-mêmes l'enclume dans un side-car et demandent où il faut livrer.",
		[3]= "Varia reporte devant le tuyau qui se libère derrière. Passé le portail, le chef crie que le marché disait « porter ». Ses propres hommes le font taire : ils veulent voir comment tu prendras la côte.",
		[4]= "Depuis deux ans, le chef entendait son moteur tousser et croyait que c'était normal. L'enclume est livrée sous escorte.",
	},
	choice= {
		[1]= "Régler ça autrement",
		[2]= "La rouler sur des tuyaux",
		[3]= "Dire que le moteur du chef a des ratés",
	},
},
truth_key= {
	name= "La clé",
	episode= {
		[1]= "Ignat essuie l'enclume de sa manche. « Prends le soufflet. Ou va t'allonger, je me débrouillerai. »",
		[2]= "La clé prend une heure. Ensuite, Ignat continue : des poignées de porte, douze, sans explication. L'une d'elles, à la réflexion, il te la bat en couteau.",
		[3]= "Dans ton sommeil, tu entends Ignat marteler bien plus longtemps que ne le demande une clé.",
		[4]= "« La première porte, je l'ai posée moi-même, près d'Arzamas. Les autres sont parties par le rail. La forge est à toi quand tu en as besoin. Et quand tu en ouvres une, ne la referme pas. »",
	},
	choice= {
		[1]= "Prendre le soufflet",
		[2]= "Aller dormir",
		[3]= "Demander où sont les portes",
		[4]= "Pendre la clé à ton cou",
	},
},
truth_first_door= {
	name= "Annexe n° 1",
	episode= {
		[1]= "La clé tourne comme dans du beurre. Derrière la porte, un dortoir de cent lits militaires, avec des étiquettes. À l'intérieur, la porte a été polie par des paumes jusqu'à briller.",
		[2]= "Les rayons sont vides. Un bordereau pend à un clou : quarante caisses, par rail, pour Kazan. En travers, au crayon à encre : « Jamais arrivé. Rouslan. » Dans l'armoire de la défense civile, tout est conforme à la liste.",
		[3]= "Varia lit les noms tout haut et tu écris. Quatre-vingt-dix-huit sont marqués « sorti ». Deux sont marqués « apte », et leurs lits ont été rallongés d'un demi-mètre.",
		[4]= "Une combinaison et un pot fumigène. Là où il y a des portes pareilles, les deux serviront. Pour la première fois depuis sept ans, un courant d'air remue les couvertures.",
	},
	choice= {
		[1]= "Aller aux archives",
		[2]= "Recopier les noms des étiquettes",
		[3]= "Prendre ce qu'il y a et caler la porte d'une brique",
	},
},
truth_ruslan= {
	name= "Le train de Rouslan",
	episode= {
		[1]= "La locomotive est bardée de tôle de toiture, et du linge sèche sur le tender. On te mène au wagon-restaurant. Le maître des lieux, en tunique de chef de train, boit son thé dans un porte-verre.",
		[2]= "« De bonnes caisses, ça. Elles nous ont menés à Kanach et retour. Ne pâlis pas. Mon chauffeur lit tout avant de l'enfourner. Et il ne peut pas l'oublier, c'est son malheur. »",
		[3]= "« Il ne parle qu'en roulant. Et on est à l'arrêt depuis le printemps, l'injecteur s'est fendu. Il y en a un autre au dépôt. J'ai envoyé trois hommes. Ils sont tous revenus, mais sans lui, et plutôt vite. »",
	},
	choice= {
		[1]= "L'interroger sur les quarante caisses",
		[2]= "Laisse-moi lui parler",
	},
},
truth_depot= {
	name= "Le dépôt",
	episode= {
		[1]= "L'injecteur est à sa place, sur une locomotive contre le mur du fond. Dans la cabine est couchée une femelle lynx grosse comme un veau. Sous son ventre, quelque chose couine.",
		[2]= "Il y a trois petits. Varia les prend dans sa jupe sans un mot et les porte jusqu'au train. Les écrous, tu les défais seul.",
		[3]= "Tu as un quart d'heure et six écrous grippés. Un petit passe ce temps à manger ton lacet. Au portail, la mère et toi, vous vous croisez de biais, comme des voisins dans un couloir.",
	},
	choice= {
		[1]= "Tirer le premier",
		[2]= "Laisser de la viande au portail",
		[3]= "Attendre dans la fosse qu'elle parte chasser",
	},
},
truth_stoker= {
	name= "Le chauffeur",
	episode= {
		[1]= "La locomotive part en essai. Le chauffeur enfourne une pelletée et commence d'une voix égale, par le degré de secret et le numéro d'exemplaire. Il y a quarante caisses, et le trajet est court.",
		[2]= "« Neuf-K. Porteurs, deux ; membres des familles, cinq cent six. Nota : la particularité se transmet aux enfants. Enfants : à préserver. Pour la destination, voir caisse quarante et un. » Il enfourne une pelletée. « Il n'y avait pas de quarante et un. »",
		[3]= "« Projet Trempe. But : un soldat résistant aux retombées. Vecteur : un virus. Pour les pertes attendues, voir caisse quarante et un. » Il enfourne une pelletée. « Pareil pour les trains. Les enfants étaient à préserver, ça, je m'en souviens. »",
		[4]= "« Astrakhan, l'institut médical, c'était la maison mère, dit Rouslan. Écoute, mécano. Tu te fais payer comment ? Je peux en cartouches. Ou je peux rester ton débiteur, mais je n'aime pas ça. »",
		[5]= "Il compte les cartouches, avec quelques-unes en plus, et se déride à vue d'œil. Vous êtes quittes.",
		[6]= "Rouslan grimace, sort une pince et te composte un billet de carton. La destination est en blanc.",
	},
	choice= {
		[1]= "Le train 9-K",
		[2]= "Comment ça a commencé",
		[3]= "Où est le reste ?",
		[4]= "En cartouches",
		[5]= "Reste mon débiteur",
	},
},
truth_barge= {
	name= "La péniche",
	episode= {
		[1]= "Une péniche est échouée sur un banc, avec un potager sur le pont. Ici vivent ceux à qui, sur la place, on a fait signe d'aller à gauche. On les a remorqués au milieu de la Volga et mis à l'ancre. Onze ont survécu.",
		[2]= "« C'était donc à cause de toi », dit une femme, et tu reconnais la vendeuse de votre épicerie. Elle te regarde longtemps. « Que tu es maigre. Assieds-toi et mange. »",
		[3]= "« De passage, acquiesce une femme, et tu reconnais la vendeuse de votre épicerie. On en avait un comme toi dans notre rue. Il n'a jamais fini de peindre son perron. » Elle pose le bol un peu fort.",
		[4]= "« Les tiennes sont allées à droite. Les Chachkov devaient aller à gauche, mais ta Nina a dit : ce sont mes parents. Il l'a regardée, il a tout compris, et il a noté. Un homme poli, à lunettes. Vetlouguine. »",
		[5]= "Depuis sept ans, les gens de la péniche écopent au seau, à tour de rôle. Cette nuit-là, personne ne peut dormir, tellement c'est silencieux.",
		[6]= "« Si tu arrives là-bas, dis-lui qu'on est ici, lance-t-elle dans ton dos. Qu'il corrige sa liste. »",
	},
	choice= {
		[1]= "Dire qui tu es",
		[2]= "Dire que tu es de passage",
		[3]= "Demander des nouvelles des tiennes",
		[4]= "Réparer leur pompe",
		[5]= "La remercier et partir",
	},
},
truth_vivarium= {
	name= "L'animalerie",
	episode= {
		[1]= "Le laissez-passer des archives est au cou du concierge, et le concierge est couché au milieu de l'animalerie. Un loup noir au flanc rasé va et vient entre les cages. Il trace un huit, à la taille d'une cage qui n'existe plus depuis longtemps.",
		[2]= "Le collier porte un numéro, et un nom ajouté à la main : « Charbon ». Le concierge, en bon concierge, a noté le code des archives sur le laissez-passer.",
		[3]= "À la vue de la combinaison, le loup se couche et présente son flanc rasé. Tu prends le laissez-passer. La combinaison craque aux coutures sitôt la porte passée. Varia la laisse ouverte.",
	},
	choice= {
		[1]= "Entrer",
		[2]= "Lancer le pot fumigène et entrer dans la fumée",
		[3]= "Mettre la tenue de l'institut",
		[4]= "Faire sortir celui qui jure derrière la porte de côté",
	},
},
truth_crate= {
	name= "La caisse quarante et un",
	episode= {
		[1]= "La caisse est près de la sortie ; elle ne tenait pas dans le camion. Dessus, un ordre du quatorze août. Ce n'était pas une fuite. Le virus a été lâché dans douze villes exprès, en guise de vaccin, pour que tout soit prêt avant la guerre.",
		[2]= "On attendait un mort sur soixante-dix ; c'est pour ceux-là qu'on avait imprimé les formulaires. Tu trouves le tableau d'origine et le résumé pour le ministère. En le retapant, quelqu'un a interverti deux colonnes.",
		[3]= "Quelqu'un, oui. Quatre notes de service, la dernière à la main : « Arrêtez ça. Spiridonov, chercheur débutant. » Annotée : « Renvoyer. » La destination des trains a été découpée au rasoir. L'essence, c'est un chauffeur qui signait, Fedia, d'un garage au-delà d'Orsk.",
		[4]= "Deux feuilles. Tu les plies en quatre. Varia demande à qui c'était la faute, et tu dis qu'une dactylo était pressée.",
		[5]= "La caisse brûle bien ; Rouslan avait raison. Vous y faites chauffer une bouilloire. Pour la première fois depuis des jours, tu dors sans faire de calculs.",
	},
	choice= {
		[1]= "Continuer à lire",
		[2]= "Chercher si quelqu'un s'en est aperçu",
		[3]= "Prendre les deux tableaux",
		[4]= "Brûler la caisse",
	},
},
truth_fedya= {
	name= "Fedia",
	episode= {
		[1]= "Une paire de bottes dépasse de sous une jeep. « J'ai roulé pour eux, dit une voix. Avant et après. D'abord des professeurs, puis de la farine. Puis j'ai regardé derrière, au retour, et j'ai démissionné. En marche. »",
		[2]= "Il sort en roulant sur sa planche. « Cinq personnes. Endormies, bordées. Je les ai déposées près d'un puits, et le camion, au ravin. Ton Spiridonov, je le connais, je lui porte ses courses. Je les lui porterais, si j'avais une boîte de transfert. Elle est dans ce ravin. »",
		[3]= "« Ma casquette est sur le siège, dit Fedia, et il repart sous la jeep. Je ne peux pas la voir. »",
	},
	choice= {
		[1]= "Qu'y avait-il derrière ?",
		[2]= "Pourquoi n'y vas-tu pas toi-même ?",
	},
},
truth_gully= {
	name= "Le ravin",
	episode= {
		[1]= "Un camion sans phares est couché sur le flanc. Derrière, six couchettes à sangles, et les sangles sont doublées de flanelle. Deux hommes armés, assis sur le châssis, déboulonnent déjà ce que tu es venu chercher.",
		[2]= "Dans la cabine, une casquette et une feuille de route : « Aller : farine, 20 sacs. Retour : 5. » Cinq quoi, ce n'est pas dit. La farine était pour la colonie de Stepnoï.",
		[3]= "Tu leur démontes les deux essieux, le treuil et le réservoir. En échange, on convient que la boîte de transfert est à toi.",
		[4]= "Varia époussette la casquette sur son genou et la porte à l'écart de la ferraille.",
		[5]= "Tu repousses la porte. Qu'un chauffeur, au moins, reste inscrit comme gisant dans ce ravin.",
	},
	choice= {
		[1]= "Les chasser",
		[2]= "L'échanger contre de l'alcool",
		[3]= "Leur dire qu'ils tournent à l'envers",
		[4]= "Regarder dans la cabine",
		[5]= "Prendre la casquette",
		[6]= "Laisser la casquette",
	},
},
truth_jeep= {
	name= "La boîte de transfert",
	episode= {
		[1]= "À deux, elle est montée en une soirée. Fedia met le moteur en marche, écoute et coupe. Puis il s'essuie longtemps les mains.",
		[2]= "Fedia retourne la doublure de la casquette. Il y a là cinq noms. « Je croyais les avoir oubliés, dit-il. Et il n'en manquait pas un. » Il fait rouler jusqu'à toi toute sa réserve d'essence.",
		[3]= "« Près d'Oufa, dans une isba. Maintenant, c'est Spiridon l'ermite. Prends la jeep ; il s'avère que je ne conduis plus. Seulement, quatre hommes l'ont déjà demandé. Une visite de politesse, qu'ils ont dit. »",
	},
	choice= {
		[1]= "Lui donner la casquette",
		[2]= "Demander où vit Spiridonov",
		[3]= "Prendre les clés",
	},
},
}
