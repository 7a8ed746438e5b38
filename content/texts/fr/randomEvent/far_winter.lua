return {
bell_in_blizzard= {
	name= "Le blizzard",
	episode= {
		[1]= "Le blizzard tombe d'un coup ; tu ne vois plus ta main. Quelque part, on frappe sur un rail. Un cheval sans cavalier passe d'un pas sûr, dans l'autre sens.",
		[2]= "Le cheval te mène à un portail. Une femme accourt, te regarde, regarde la selle vide, et te fait entrer quand même.",
		[3]= "Celui qui frappe sur le rail, c'est le maître du cheval, avec une jambe cassée. Tu l'abrites jusqu'à l'arrivée des siens. Il répète que ce cheval est un imbécile.",
		[4]= "Le rail pend tout seul à un poteau : c'est la bourrasque qui frappe. Tu tournes autour du poteau jusqu'à ce que le vent tombe.",
		[5]= "Sous la neige, il fait chaud et calme. Quand tu te dégages, il y a une clôture à trente pas.",
	},
	choice= {
		[1]= "T'accrocher à sa queue",
		[2]= "Aller vers le son",
		[3]= "Te coucher et te laisser recouvrir",
	},
},
ice_convoy= {
	name= "La route de glace",
	episode= {
		[1]= "Les roues arrière d'un camion ont crevé la glace, et le gel se referme déjà dessus. Le chauffeur brûle sa roue de secours, la dernière. Il transporte du sel pour trois colonies.",
		[2]= "Le camion sort avec un morceau de rivière sur l'essieu. Le chauffeur n'arrive pas à desserrer les mains du volant et te remercie d'un coup de klaxon, avec le front.",
		[3]= "Le sel mange la glace en une heure. Il en a fallu un tiers. Le chauffeur repart en remuant les lèvres : il choisit la colonie qui s'en passera.",
		[4]= "Il range les bûches heure par heure. Elles tiendront jusqu'au prochain camion, s'il y en a un.",
	},
	choice= {
		[1]= "Dégager les roues à la hache",
		[2]= "Verser le chargement sous les roues",
		[3]= "Lui laisser du bois",
		[4]= "Repartir avant de geler aussi",
	},
},
drivers_word= {
	name= "Le bouche-à-oreille",
	episode= {
		[1]= "Un camion inconnu s'arrête de lui-même. Le chauffeur te compare à un papier glissé dans son pare-soleil : ta description et les mots « à prendre à bord ». C'est une copie de copie.",
		[2]= "Le chauffage ronronne et ça sent le gazole. Pour la première fois depuis longtemps, tu ne rêves de rien.",
		[3]= "Il te donne les pièces sans marchander. À ce qu'on lui a raconté, l'autre camion, tu l'as sorti de la glace dans tes bras.",
	},
	choice= {
		[1]= "Dormir en cabine pendant qu'il répare",
		[2]= "Demander des pièces",
	},
},
frozen_sitter= {
	name= "L'homme assis",
	episode= {
		[1]= "Un homme est assis au bord du sentier, en chemise, blanc de givre. Sa pelisse est soigneusement pliée à côté ; à la fin, on a toujours trop chaud. Sur ses cils, le givre a un peu fondu.",
		[2]= "Il revient à lui et pleure, tant ses mains lui font mal. Il dit qu'il était si bien, et qu'il n'oubliera pas ce que tu as fait. Il ne dit pas dans quel sens.",
		[3]= "Il rosit, sourit, et meurt en un quart d'heure. Le sang a quitté le cœur pour la peau. Il y avait une affiche là-dessus à la station.",
		[4]= "À un moment, tu comprends que depuis longtemps tu n'écoutes plus que ton propre cœur.",
		[5]= "Tu essaies de ne pas regarder ses cils. C'était peut-être le soleil.",
	},
	choice= {
		[1]= "Le réchauffer par degrés",
		[2]= "Lui faire boire de l'alcool",
		[3]= "Le réchauffer contre toi",
		[4]= "Prendre la pelisse",
	},
},
wolf_escort= {
	name= "L'escorte",
	episode= {
		[1]= "Les loups te suivent depuis le matin, dans ta trace : c'est plus facile pour eux. Quand tu t'arrêtes, ils s'assoient. Devant, la neige devient plus profonde.",
		[2]= "Sous la fourrure, il n'y a que des côtes. Tu continues seul et tu n'arrêtes pas de te retourner.",
		[3]= "La vieille louve s'arrête devant les fanions ; elle se souvient. Les jeunes ne voient pas où est le problème, mais ils obéissent.",
		[4]= "Après réflexion, ils passent devant. Maintenant, ce sont eux qui font la trace, et toi qui suis. Un peu plus loin, ils te laissent un reste de viande d'élan.",
		[5]= "Eux aussi quittent la trace, et se placent des deux côtés de toi.",
	},
	choice= {
		[1]= "Leur faire face tant que tu en as la force",
		[2]= "Tendre des fanions",
		[3]= "T'écarter et les laisser passer",
		[4]= "T'adosser à un arbre",
		[5]= "Y grimper",
	},
},
fish_kill= {
	name= "L'étouffement",
	episode= {
		[1]= "Le lac étouffe sous sa glace. Un vieil homme y taille des trous, et les poissons s'y tiennent bouche en l'air, si serrés qu'on pourrait les prendre à la louche. Lui n'en prend pas, et te le déconseille.",
		[2]= "Quarante trous, une gerbe de roseaux dans chacun. Les poissons redescendent. Le vieux te nourrit de ceux de l'an dernier, pris honnêtement.",
		[3]= "Les poissons ne se débattent pas. Le vieux te contourne comme une souche et attaque le trou suivant.",
	},
	choice= {
		[1]= "Casser la glace au pied-de-biche",
		[2]= "Le relayer au pic",
		[3]= "Puiser à la louche",
		[4]= "Continuer",
	},
},
milk_discs= {
	name= "Le marché d'hiver",
	episode= {
		[1]= "La marchandise est étalée sur un traîneau : du lait en disques, de la soupe aux choux en disques, des poissons debout comme des bûches. La femme sert à la hache. Un des disques contient une pièce porte-bonheur, mais la femme ne sait plus lequel.",
		[2]= "La pièce est en or, du temps du tsar. La marchande dit qu'elle voulait mettre cinq kopecks, mais qu'on n'en trouve plus.",
		[3]= "Pas de pièce, mais une feuille de laurier. D'après la marchande, ça annonce une lettre.",
		[4]= "En trois heures, le seul client est une zibeline. Tu lui fais crédit.",
	},
	choice= {
		[3]= "Prendre un disque au hasard",
		[4]= "Garder l'étal pendant qu'elle se réchauffe",
		[5]= "Continuer",
	},
},
steaming_den= {
	name= "Le trou qui fume",
	episode= {
		[1]= "De la vapeur monte de sous une souche renversée, et la neige autour du trou est jaune. Un garçon est planté là avec le fusil de son père. À la maison, ils sont cinq ; il n'a qu'une cartouche, et il est là depuis un bon moment.",
		[2]= "Le garçon a tiré quand tout était fini, en l'air. Vous convenez que le coup au but était le sien.",
		[3]= "Il te suit en expliquant tout du long qu'il n'avait pas peur. Le chien du fusil, c'est toi qui le rabats ; son doigt a gelé sur la détente.",
		[4]= "Un lièvre est pris avant ton départ. Le garçon calcule combien de lièvres valent un ours, et décide de laisser l'ours dormir.",
		[5]= "Tu fais un kilomètre en attendant le coup de feu. Au bout de deux, toujours rien.",
	},
	choice= {
		[1]= "Affronter l'ours",
		[2]= "Lui donner des conserves et l'emmener",
		[3]= "Lui apprendre à poser des collets",
		[4]= "Partir sans bruit",
	},
},
calendar_feud= {
	name= "Quel jour on est",
	episode= {
		[1]= "La colonie a deux calendriers. D'un côté de la rue, c'est le Nouvel An aujourd'hui ; de l'autre, dans trois jours. Les deux côtés ne se parlent plus à cause de ça. Toi qui viens d'arriver, on te demande de trancher.",
		[2]= "On t'installe sous le sapin. À la fenêtre d'en face, des enfants te regardent jusqu'à ce qu'on les tire en arrière.",
		[3]= "Tu connais le registre par cœur. Il s'avère que les deux camps se trompent, et de beaucoup. Toute la rue te met dehors, unie pour la première fois depuis cinq ans.",
		[4]= "Personne n'y avait pensé. On décide que les jours entre les deux compteront aussi.",
	},
	choice= {
		[1]= "Dire que c'est aujourd'hui",
		[2]= "Calculer d'après le registre de la station",
		[3]= "Proposer de fêter les deux",
	},
},
}
