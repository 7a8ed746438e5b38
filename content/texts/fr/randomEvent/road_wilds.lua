return {
rope_bridge= {
	name= "La nacelle",
	episode= {
		[1]= "Un câble à nacelle franchit une gorge. La nacelle est de l'autre côté. Le détour prend une demi-journée.",
		[2]= "Dans la nacelle, de la viande séchée et un mot : « Désolé de ne pas l'avoir renvoyée. On me poursuivait. »",
		[3]= "À mi-chemin, un toron est rompu. La seconde moitié, tu la fais à la force d'un bras et de l'amour-propre.",
		[4]= "De l'autre côté, on voit que le câble est attaché à un buisson.",
	},
	choice= {
		[1]= "Passer à la force des bras",
		[2]= "Glisser dans une boucle de corde",
		[3]= "Faire le tour",
	},
},
geologist_cairn= {
	name= "Le cairn",
	episode= {
		[1]= "Il y a un cairn au col, avec une boîte de messages. Le dernier dit : « Laissons des réserves sous le rocher, de retour en septembre. » Il est daté de quatre-vingt-trois.",
		[2]= "Tout y est, avec une corde de guitare de rechange posée dessus.",
		[3]= "La cache est vide et soigneusement refermée. Les géologues sont donc revenus. Ça te fait plus plaisir que n'en aurait fait du lait concentré.",
		[4]= "Le formulaire demande les membres du groupe, l'itinéraire et le temps. Les membres du groupe, c'est vite fait.",
	},
	choice= {
		[1]= "Chercher les réserves",
		[2]= "Laisser un mot toi aussi",
	},
},
red_forest= {
	name= "Le dosimétriste",
	episode= {
		[1]= "Un homme en cape de caoutchouc déplace des fanions jaunes. « Ça rampe, dit-il. Quarante mètres par an. » Son compteur n'a plus de pile depuis longtemps ; il se fie au goût dans sa bouche.",
		[2]= "Chaque fanion est au bon endroit. Puis il passe la sonde sur son propre corps, écoute, et retire la pile.",
		[3]= "À la fin, tu reconnais ce goût, toi aussi : celui d'une pièce gardée dans la joue.",
	},
	choice= {
		[1]= "Lui donner une pile",
		[2]= "L'aider pour les fanions",
		[3]= "Demander par où sortir, et sortir",
	},
},
hot_column= {
	name= "Le parc à véhicules",
	episode= {
		[1]= "Des camions de pompiers sont rangés en lignes droites, tout neufs. Personne n'y a pris ne serait-ce qu'une roue. Entre les rangs, l'herbe ne pousse pas.",
		[2]= "Les écrous tournent comme graissés d'hier. Même la rouille ne vit pas ici.",
		[3]= "La trousse médicale contient tout ce qu'on aurait dû donner aux pompiers. Le scellé est intact.",
		[4]= "Sur le dernier camion, au doigt dans la poussière : « Bravo, mon gars. »",
	},
	choice= {
		[1]= "Démonter le plus proche, en courant",
		[2]= "Aller jusqu'à la voiture de commandement",
		[3]= "Comprendre le message",
	},
},
bear_cub= {
	name= "L'ourson",
	episode= {
		[1]= "Un ourson marche à reculons dans une clairière, un bidon à lait sur la tête. Le bidon résonne. Pas de mère en vue pour l'instant.",
		[2]= "Pop. L'ourson te regarde avec horreur et détale. Ce qu'il cherchait est encore au fond.",
		[3]= "Le bidon vient, et l'ourson braille à pleine voix. La mère te trouve avec le bidon dans les mains.",
		[4]= "L'ourson est dans un arbre et attend que sa mère se relève.",
		[5]= "Quatre heures durant, la mère te dit d'en bas ce qu'elle pense. Puis elle flanque une claque à son fils et le ramène à la maison.",
	},
	choice= {
		[1]= "Lui graisser les oreilles",
		[2]= "T'arc-bouter et tirer",
		[3]= "Partir avant qu'elle n'arrive",
		[4]= "Te défendre",
		[5]= "Grimper à un pin",
	},
},
bog_pilot= {
	name= "L'aviateur",
	episode= {
		[1]= "Le marais a recraché un avion de chasse de l'autre guerre, celle d'avant. Le pilote est entier dans sa cabine, brun comme du thé. Il a une vingtaine d'années.",
		[2]= "Tu écris son nom sur une pale d'hélice. C'est étrange d'enterrer quelqu'un qui a eu droit à sa propre mort.",
		[3]= "Dans le moteur, l'huile est encore jaune. Tu n'arrêtes pas de t'excuser en travaillant.",
		[4]= "« Mais au moins, maman, après nous, il n'y aura plus jamais de… » Le reste de l'encre a coulé.",
	},
	choice= {
		[1]= "L'enterrer au sec",
		[2]= "Prendre sur l'appareil ce qui peut servir",
		[3]= "Lire la lettre de son porte-cartes",
	},
},
boar_tree= {
	name= "En haut du chêne",
	episode= {
		[1]= "« Attention », dit quelqu'un au-dessus de toi. Un chasseur est assis sur une branche depuis hier. Son fusil est sous l'arbre, et un sanglier est couché sur le fusil.",
		[2]= "Le chasseur descend et te prie de dire, si jamais on demande, que c'est lui qui rabattait.",
		[3]= "Le sanglier s'éloigne en mâchonnant. Le chasseur le met en joue et abaisse le canon. Il s'y est habitué.",
		[4]= "Maintenant, c'est toi qui es dans l'arbre. Le chasseur, il faut le reconnaître, revient avec sa femme, qui chasse le sanglier à coups de torchon.",
	},
	choice= {
		[1]= "T'occuper du sanglier",
		[2]= "Semer une piste de patates",
		[3]= "Attirer le sanglier derrière toi",
		[4]= "Lui souhaiter de la patience",
	},
},
bird_cliff= {
	name= "La falaise aux oiseaux",
	episode= {
		[1]= "La falaise crie de cent mille gosiers. Les œufs sont à même les corniches. La corde de quelqu'un pend du haut, blanchie par le soleil.",
		[2]= "Tu prends un œuf sur deux. Après, ta veste tiendra debout toute seule.",
		[3]= "La corde tient exactement jusqu'à mi-hauteur. En bas, heureusement, il y a un siècle de fientes.",
	},
	choice= {
		[1]= "Descendre avec ta corde",
		[2]= "Te fier à celle qui est là",
		[3]= "Tenir à ta peau",
	},
},
fox_mitten= {
	name= "Le renard polaire",
	episode= {
		[1]= "Pendant que tu remets une chaussette russe, un renard polaire file avec ta moufle. Il fait dix pas, la pose et te regarde.",
		[2]= "Le terrier contient onze moufles, toutes gauches, et un ouvre-boîte. C'est une affaire bien établie.",
		[3]= "Le renard prend l'os sans marchander. Tu n'es manifestement pas son premier client.",
		[4]= "Tu admires la vue. Le renard rapporte la moufle lui-même, après l'avoir marquée.",
	},
	choice= {
		[1]= "Le suivre à son terrier",
		[2]= "Proposer un échange",
		[3]= "Faire semblant de ne pas vouloir la moufle",
	},
},
elk_wire= {
	name= "Le télégraphiste",
	episode= {
		[1]= "Un élan s'est enroulé un demi-kilomètre de fil télégraphique autour des bois et se trouve attaché à un poteau. Il est là depuis longtemps ; l'écorce est mangée tout autour.",
		[2]= "Tu fais faire à l'élan le tour du poteau dans l'autre sens, quarante fois. Il s'en va avec un isolateur à un andouiller.",
		[3]= "Au dernier tour, l'élan décide qu'il se débrouillera. Tu voyages derrière lui sur les mottes jusqu'à ce que l'idée te vienne de lâcher.",
		[4]= "L'élan ne recule même pas aussi loin que le fil le permet. Il n'a plus grand-chose sur les os.",
	},
	choice= {
		[1]= "Le dérouler",
		[2]= "Prendre la viande",
		[3]= "Te tenir à distance",
	},
},
}
