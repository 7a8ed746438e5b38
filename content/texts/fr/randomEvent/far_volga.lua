return {
buoy_keeper= {
	name= "La gardienne des bouées",
	episode= {
		[1]= "Une vieille femme allume les bouées. Aucun bateau n'est passé depuis sept ans, mais le banc de sable, dit-elle, n'a pas bougé. Elle n'a plus la force de ramer jusqu'à la dernière.",
		[2]= "Le courant t'emporte, et tu atteins la bouée au troisième essai. Dans le registre, elle écrit « Toutes allumées » et demande comment t'inscrire.",
		[3]= "Elle renifle les bougies et les coupe chacune en trois. En échange, tu reçois la canne à pêche de son mari ; lui-même ne l'avait jamais payée.",
		[4]= "« Je sais », dit-elle, et elle abrite l'allumette de la main.",
	},
	choice= {
		[1]= "Prendre les rames",
		[2]= "Lui laisser des bougies",
		[3]= "Lui dire que personne ne viendra",
	},
},
barge_skipper= {
	name= "Le batelier",
	episode= {
		[1]= "Un homme en casquette de marinier se sèche près d'un feu. Il raconte qu'une nuit, il descendait le fleuve avec quarante âmes sur sa péniche quand il a soudain vu des bouées allumées. Personne ne le croit.",
		[2]= "Il te le fait répéter à chaque passager, l'un après l'autre, puis fouille dans son sac. Ils n'ont pas pu décider la vieille à les suivre : il n'y avait personne pour reprendre son bief.",
		[3]= "Dans son récit, les feux se sont allumés tout seuls. Une femme, un nourrisson dans les bras, se signe. C'est peut-être de cette version-là qu'ils ont besoin.",
	},
	choice= {
		[1]= "Décrire la vieille",
		[2]= "L'écouter en silence",
	},
},
nodding_pump= {
	name= "La pompe à pétrole",
	episode= {
		[1]= "Une pompe à pétrole hoche la tête au milieu d'un champ, actionnée par une jument aveugle. Son propriétaire distille du gazole dans un bidon à lait et se plaint d'un roulement qui grince.",
		[2]= "Le grincement s'arrête, et la jument aussi : elle se guidait dessus. Le propriétaire te remplit un bidon et repart à côté d'elle en grinçant lui-même.",
		[3]= "La jument passe quatre heures dans l'herbe. Tu remarques que même pour brouter, elle tourne en rond.",
	},
	choice= {
		[2]= "Démonter le roulement",
		[3]= "Relayer la jument",
		[4]= "Continuer",
	},
},
proof_shooter= {
	name= "Tir d'épreuve",
	episode= {
		[1]= "Un armurier des usines d'Ijevsk a attaché un fusil artisanal à un bouleau. On lui a volé la ficelle de la détente. Il a trois doigts à la main droite et il y tient.",
		[2]= "La culasse passe là où il y aurait eu une tête. « Bien, dit-il. Donc, pas cet acier-là. » Les cartouches ne lui servent plus à rien pour l'instant ; il te les laisse.",
		[3]= "Le canon tient. Il y frappe le poinçon du contrôle et te paie au tarif de l'usine, avec prime de risque.",
		[4]= "Tes oreilles sifflent un bon moment. Les bandages étaient prêts, déjà déballés.",
	},
	choice= {
		[1]= "Lui donner de la ficelle",
		[2]= "Tirer toi-même",
		[3]= "Prendre le large",
	},
},
hauling_gang= {
	name= "L'équipe de halage",
	episode= {
		[1]= "Douze personnes halent un wagon sur les rails. Deux hommes armés sont assis sur le toit. Un des haleurs dit, tête baissée : « Laisse. On n'en a plus que jusqu'à l'automne. »",
		[2]= "Personne n'ôte sa sangle. « La dette, c'est le village qui l'a, explique la même voix. Maintenant, c'est là-bas qu'ils iront se payer. » Le wagon est plein de farine.",
		[3]= "On te détache un professeur de chimie. Il s'assied sur le remblai et regarde les autres tirer sa part.",
		[4]= "Le wagon bascule du pont en beauté. Les douze sont désormais morts sur le papier et s'en vont en refaisant les présentations.",
		[5]= "Les gardes n'y voient pas d'inconvénient. En haut, quelqu'un te glisse du pain séché dans la poche, trop vite pour que tu voies qui.",
		[6]= "Tu te retournes à l'orée des arbres. Ils halent toujours, sans personne pour les y forcer.",
	},
	choice= {
		[1]= "Intervenir quand même",
		[2]= "Racheter le plus faible",
		[3]= "Prendre une sangle jusqu'en haut de la côte",
		[4]= "Laisser passer le wagon",
		[5]= "Les aider à simuler un accident",
		[6]= "Prendre de la farine et partir",
	},
},
haulers_soap= {
	name= "Le savonnier",
	episode= {
		[1]= "On fait bouillir du savon au bord de la route. L'homme à la palette te regarde longtemps, puis écarte son col : une vieille marque de sangle lui passe sur l'épaule.",
		[2]= "L'eau qui coule de toi est d'abord grise, puis claire. Ton linge revient lavé et reprisé. On ne parle pas du wagon.",
		[3]= "« Le savon laisse de la glycérine », dit-il, et il t'emmène à la remise du fond. Il te prie de marcher d'un pas égal.",
	},
	choice= {
		[1]= "Rester pour les bains",
		[2]= "Demander ce qu'il fabrique d'autre",
	},
},
melon_watch= {
	name= "Les citrouilles",
	episode= {
		[1]= "Le gardien toque à chaque citrouille, écoute, puis en approche un compteur. Les silencieuses vont à gauche, les autres à droite. Le tas de droite est plus gros, et la nuit, des sangliers y viennent.",
		[2]= "Il approche le compteur du sanglier, soupire et montre la droite. Toi, il te paie avec le tas de gauche.",
		[3]= "La citrouille de droite est nettement plus sucrée. « Ils disent tous ça », acquiesce le gardien.",
	},
	choice= {
		[2]= "Monter la garde avec lui",
		[3]= "Manger dans le tas de droite",
		[4]= "Continuer",
	},
},
luggage_van= {
	name= "Le fourgon à bagages",
	episode= {
		[1]= "Un fourgon à bagages attend sur une voie de garage. Chaque valise est étiquetée « À rendre à l'arrivée ». L'une, à serrure à chiffres, est ficelée d'une corde à sauter.",
		[2]= "Une montre est cachée dans une chaussette, et la chaussette dans une poupée. Un mot dessus : « Si vous avez trouvé ça, c'est notre faute, nous avons mis trop longtemps à faire les bagages. »",
		[3]= "On avait donné vingt minutes aux propriétaires, et tous avaient pris la même chose : des vêtements chauds, du savon et les clés de l'appartement.",
		[4]= "Trois cent douze noms de famille. Le tien n'y est pas. Tu vérifies encore une fois, sans parvenir à décider si c'est bon signe.",
	},
	choice= {
		[1]= "Trouver les chiffres",
		[2]= "Tout forcer",
		[3]= "Lire chaque étiquette",
	},
},
two_continents= {
	name= "L'obélisque",
	episode= {
		[1]= "D'un côté de la borne, on lit « Europe », de l'autre « Asie ». Un homme vit au pied et perçoit un droit de passage : une chose dont tu n'as plus besoin.",
		[2]= "« Tu as raison : de toute façon, là-bas, ce n'est pas la même heure. » Il t'emmène dans une remise et te fait choisir parmi ce dont les autres n'avaient plus besoin.",
		[3]= "Il allume sa cigarette en Europe et fait tomber la cendre en Asie. Le café qu'il te donne vient de quelqu'un qui rentrait chez lui et voulait enfin dormir.",
		[4]= "« Ça te passera », dit-il, et il lève la barrière.",
	},
	choice= {
		[1]= "Céder une montre",
		[2]= "Céder du tabac",
		[3]= "Dire que tu as besoin de tout",
	},
},
}
