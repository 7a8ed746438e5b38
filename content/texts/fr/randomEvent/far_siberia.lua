return {
gas_flare= {
	name= "La torchère",
	episode= {
		[1]= "Une torchère brûle au-dessus du marais depuis sept ans. Autour, un anneau d'été perpétuel, et dans l'anneau, des gens. Le grondement les a tous rendus sourds, et ils parlent avec les mains. Ils te montrent : la flamme a baissé.",
		[2]= "La vanne n'a rien ; c'est le gisement qui s'épuise. Si tu l'ouvres à fond, ce sera comme avant, pour un hiver. Si tu la réduis, il y en aura pour dix ans, mais pas pour tous les potagers.",
		[3]= "On te porte en triomphe. Puis tout le monde danse, sans musique et parfaitement en mesure.",
		[4]= "On te montre bien des choses qui se passent de traduction. Seul un vieil homme va fendre du bois.",
	},
	choice= {
		[2]= "Inspecter la vanne",
		[3]= "Juste te réchauffer",
		[4]= "L'ouvrir à fond",
		[5]= "La réduire",
	},
},
cedar_mallet= {
	name= "La récolte des pignes",
	episode= {
		[1]= "Quelqu'un te hèle poliment du haut d'un cèdre. Il est là-haut depuis hier. Sous l'arbre, un ours mange ses pignons, dans le sac, par poignées.",
		[2]= "Il descend et regarde d'abord dans le sac. « Trois ans que je le connaissais, dit-il. Il en laissait toujours la moitié. »",
		[3]= "L'ours suit le pot. L'homme descend, plié comme il était assis, et te remercie sans se déplier.",
		[4]= "C'est un ancien procureur. Quand l'ours s'en va, tu en sais plus sur l'homme qu'il ne le voudrait une fois à terre.",
	},
	choice= {
		[1]= "T'en prendre à l'ours",
		[2]= "Jeter du miel plus loin",
		[3]= "Monter à l'arbre voisin et attendre",
		[4]= "Promettre d'envoyer quelqu'un",
	},
},
open_camp= {
	name= "Le camp",
	episode= {
		[1]= "Les portes du camp sont sorties de leurs gonds, mais il y a une sentinelle au mirador et un appel sur la place. Chaque mois, désormais, on tire au sort qui est garde et qui est détenu. Sinon, disent-ils, plus personne ne quitte son bat-flanc.",
		[2]= "Le sort t'envoie abattre des arbres. Ton escorte, qui était là pour meurtre, porte la hache pour toi toute la journée et oublie de la reprendre.",
		[3]= "Le sort t'envoie au mirador. À la sixième heure, tu te surprends à penser qu'un détenu, en bas, marche de travers. Tu descends avant l'heure.",
		[4]= "L'ancien se souvient du train, resté deux jours sur l'embranchement. Les détenus lançaient du pain par-dessus les barbelés, et des wagons revenaient des bonbons. Il y avait donc des enfants.",
	},
	choice= {
		[2]= "Tirer au sort pour une journée",
		[3]= "Faire du thé avec l'ancien",
		[4]= "Ne pas t'attarder",
	},
},
left_at_halt= {
	name= "Débarqué du train",
	episode= {
		[1]= "À la halte vit un homme qui a un numéro au poignet, au crayon à encre. Il le repasse chaque matin. On l'a débarqué avec de la fièvre en lui promettant une place dans le train suivant.",
		[2]= "À travers la cloison, dit-il, une femme racontait chaque nuit à une petite fille comment papa répare un moteur. Dans l'ordre, pièce par pièce. Il n'a pas entendu de noms.",
		[3]= "Il tient longtemps le savon, puis va au tonneau. Il frotte encore quand tu pars.",
		[4]= "Il se rappelle. La femme mettait le carburateur avant la pompe à essence. Tu le lui as dit cent fois.",
	},
	choice= {
		[1]= "L'interroger sur le wagon de Mourmansk",
		[2]= "Le laisser en paix",
		[3]= "Lui donner du savon",
		[4]= "Lui demander de tout se rappeler",
		[5]= "Dire que le prochain train a du retard",
	},
},
man_with_name= {
	name= "Compagnie",
	episode= {
		[1]= "Un homme au poignet propre te rattrape. Il dit son nom complet, avec délice, deux fois. Il a décidé d'aller à pied au terminus, voir où on ne l'a pas emmené.",
		[2]= "Il marche lentement et lit tous les panneaux à voix haute. À l'embranchement, il te donne deux ampoules, remises dans le train en cas d'urgence. Il n'a jamais pu décider si c'en était une.",
		[3]= "Tu lui dis ce que tu sais du terminus. Il écoute, puis se souvient que les choux de la halte ont besoin d'eau.",
	},
	choice= {
		[1]= "Faire un bout de route ensemble",
		[2]= "L'équiper pour le retour",
		[3]= "Lui souhaiter bonne route",
	},
},
bank_tusk= {
	name= "La berge",
	episode= {
		[1]= "Une défense et un flanc de laine rousse dépassent de la berge qui dégèle. Deux hommes près d'un feu se disputent pour savoir si ça se mange. Le chien en a pris et vit encore.",
		[2]= "Ça a le goût d'une botte de feutre gardée à la cave. Mais c'est la seule viande du pays sans strontium.",
		[3]= "La dispute est tranchée. Le perdant donne au gagnant une cuillère, et à toi du charbon.",
		[4]= "Il y a une pointe de silex dans l'omoplate. Tu en as fait une pareille ton premier printemps, et la tienne était moins bonne.",
	},
	choice= {
		[1]= "Goûter le premier",
		[2]= "Scier la défense",
		[3]= "Voir ce qu'en dit le chien",
	},
},
ant_road= {
	name= "La route des fourmis",
	episode= {
		[1]= "Une colonne de fourmis traverse la route, chacune grosse comme un chien. Elles portent des aiguilles de pin, des ardoises, une tête de lit. Puis un homme. Il est vivant et te prie de ne pas faire de bruit : il va par là.",
		[2]= "On se frotte avec une fourmi morte, et les autres vous portent à leur décharge, à quarante kilomètres. L'important est de descendre avant. Il te jette sa fourmi de réserve.",
		[3]= "L'homme se lève, s'époussette et demande si tu sais quand passent les suivantes.",
		[4]= "La dernière fourmi boite et laisse tomber sa charge. Elle reste un moment devant, puis continue à vide.",
	},
	choice= {
		[1]= "Lui acheter son secret",
		[2]= "Le secourir",
		[3]= "Attendre la fin de la colonne",
	},
},
seed_keeper= {
	name= "La collection",
	episode= {
		[1]= "Une laborantine, légère comme un sac vide, vit dans un souterrain de la station agronomique. Derrière elle, quatre mille sachets de graines. Elle mange de l'écorce. Des hommes attendent à l'entrée depuis trois jours.",
		[2]= "Elle te remet des sachets en double, contre reçu. À la ceinture d'un des morts, ce n'est pas un couteau mais un plantoir.",
		[3]= "Elle demande de quelle variété il s'agit, et ne mange qu'ensuite. Une fois nourris, les hommes de l'entrée se révèlent capables de suivre un cours.",
		[4]= "Ils veulent semer. Elle ne délivre pas de semence sans ordre. Tu rédiges l'ordre et signes de façon illisible.",
	},
	choice= {
		[1]= "Les chasser",
		[2]= "La nourrir, et eux aussi",
		[3]= "Aller demander ce qu'ils veulent",
		[4]= "Ne pas t'en mêler",
	},
},
pipeline_man= {
	name= "Le gazoduc",
	episode= {
		[1]= "Quelqu'un roule à vélo dans le gazoduc vide ; le bruit met une demi-heure à arriver. Un marchand sort d'une trappe, blanc comme une endive. Il n'est pas remonté depuis Tioumen.",
		[2]= "Dans le tuyau, on entend tout. En ce moment, par exemple, quelque chose racle devant, sur beaucoup de pattes. Il paierait pour que ça cesse.",
		[3]= "Il paie en plissant les yeux et redescend, soulagé. On entend longtemps sa sonnette.",
		[4]= "Le raclement s'éloigne vers l'est. Le marchand calcule chez qui ça sortira, et décide que de toute façon, ceux-là lui doivent de l'argent.",
	},
	choice= {
		[3]= "Demander ce qu'il entend",
		[4]= "Refermer la trappe derrière lui",
		[5]= "L'attirer dehors",
		[6]= "Lâcher un fumigène dedans",
		[7]= "Lui conseiller de rouler sur le tuyau",
	},
},
forest_midwife= {
	name= "Son terme",
	episode= {
		[1]= "Un jeune homme jaillit d'un gourbi et t'attrape la manche. Sa femme accouche, et lui, toute sa vie, il a été opérateur radio. En apprenant que tu es mécanicien, il dit : « Dieu merci. »",
		[2]= "Une fille. Tu comptes les doigts et le père vérifie : cinq de chaque côté. Quand Katia est née, tu étais sous la fenêtre et tu ne savais rien de tout ça.",
		[3]= "La mère vit. La caisse, tu la fais toi-même, derrière le gourbi, en enfonçant les clous du dos de la hache, sans frapper.",
		[4]= "Le dernier kilomètre, tu portes la vieille sur ton dos. Tout s'est bien terminé sans vous, et elle trouve que tout a été fait de travers.",
	},
	choice= {
		[1]= "Te laver les mains à l'alcool",
		[2]= "Faire ce qu'elle te dit",
		[3]= "Courir à la ferme chercher la vieille",
		[4]= "Dégager ta manche",
	},
},
}
