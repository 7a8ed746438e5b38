return {
night_thief= {
	name= "Des traces",
	episode= {
		[1]= "Ton sac a été dénoué et renoué, d'un nœud qui n'est pas le tien. Tout autour, des empreintes de pieds nus. Le voleur ne peut pas être loin : il n'y a pas encore de rosée dessus.",
		[2]= "Le voleur est assis dans un ravin et regarde ses mains vides. « J'ai seulement reniflé, dit-il. Je voulais prendre, et je n'ai pas pu. J'étais professeur. »",
		[3]= "Les traces mènent au feu d'une bande. Le va-nu-pieds était son éclaireur, et il fait déjà son rapport.",
		[4]= "Le voleur mange en détournant le visage. Puis il tire un manuel scolaire de sa chemise. « Prenez. Je le sais par cœur. »",
		[5]= "Tout est là, et même un bonbon de plus. Tu y penses toute la journée.",
	},
	choice= {
		[1]= "Le rattraper",
		[2]= "Compter tes affaires",
		[3]= "Lui donner du pain séché",
		[4]= "Le laisser",
		[5]= "Frapper avant qu'ils soient prêts",
		[6]= "T'éclipser",
	},
},
snake_bedfellow= {
	name= "Une compagne de lit",
	episode= {
		[1]= "Quelque chose de lourd et de frais est couché sur ta poitrine. Une vipère est venue se mettre au chaud et n'a, jusqu'ici, pas eu à se plaindre.",
		[2]= "Tu as le temps de passer en revue toute ta classe, pupitre par pupitre. Au troisième rang, la vipère s'en va en glissant.",
		[3]= "Petit déjeuner au lit. Tes mains ne se mettent à trembler qu'après.",
		[4]= "Ce n'était pas la tête.",
	},
	choice= {
		[1]= "Ne pas bouger avant que le soleil chauffe",
		[2]= "L'attraper derrière la tête",
		[3]= "Faire vite",
	},
},
dream_of_kitchen= {
	name= "La cuisine",
	episode= {
		[1]= "Tu rêves de la cuisine. Nina te tourne le dos et coupe du pain ; à la radio, c'est la météo. Tu sais déjà que tu dors, et que si tu bouges, ça finira.",
		[2]= "Moins quatre à Mourmansk, temps sec. Elle coupe, elle coupe, et le pain ne finit pas.",
		[3]= "Nina commence à se tourner. Ta propre voix te réveille, et tu cherches longtemps son visage.",
		[4]= "Tu te lèves et fais ton sac plus vite que d'habitude.",
	},
	choice= {
		[1]= "Ne pas bouger",
		[2]= "L'appeler",
		[3]= "Te lever",
	},
},
wolf_repays= {
	name= "L'oreille déchirée",
	episode= {
		[1]= "Dehors, neuf loups sont couchés en cercle. Le plus grand se lève en ménageant une patte. Son oreille gauche est déchirée.",
		[2]= "Le grand loup flaire ta main et éternue. La meute s'en va. Dans les buissons gît un sanglier qu'ils ont tué sans l'entamer.",
		[3]= "Les loups partent au lever du soleil. Les traces montrent qu'un ours venait vers toi dans la nuit, et qu'il a changé d'avis.",
		[4]= "Le loup n'avait même pas bondi. Tu t'en aperçois plus tard, en le dépouillant.",
	},
	choice= {
		[1]= "Tendre la main",
		[2]= "Rester immobile",
		[3]= "Ne pas prendre de risque",
	},
},
lorry_without_lights= {
	name= "Un camion sans phares",
	episode= {
		[1]= "Un moteur te réveille, bien réglé, comme il n'y en a plus. Un camion bâché est arrêté sur la route, tous feux éteints. Deux hommes en blanc changent une roue. À l'arrière, quelqu'un tousse.",
		[2]= "Ils sont six dedans. Un seul descend. « On nous a dit que là-bas, il y avait à manger », chuchotent les autres, et ils te glissent un petit sac pour que tu te taises.",
		[3]= "Les gens descendent et restent là, sans savoir où aller maintenant. Sur le bon de livraison, ils ont leur propre ligne, après la farine.",
		[4]= "« Il tiendra jusqu'au Baïkal ? » « Là-bas, on les change de camion. » Ils changent la roue en huit minutes. Toi, tu l'aurais fait en six.",
		[5]= "Les hommes en blanc te retournent du bout de la botte et t'éclairent le visage, mais ne pensent pas à ouvrir ton col. Le bruit du moteur se perd vers l'est.",
	},
	choice= {
		[1]= "Ramper et fendre la bâche",
		[2]= "Attaquer l'escorte",
		[3]= "Rester couché et écouter",
	},
},
guest_at_fire= {
	name= "Un visiteur",
	episode= {
		[1]= "Un vieil homme que tu n'as jamais vu est assis près de toi et fait sécher ses chaussettes russes. « Dors, dit-il. J'ai veillé. Il y avait quelque chose dans le coin, cette nuit. »",
		[2]= "Il va à pied du Kouban à Vorkouta, où il a fait du camp. « Au moins, là-bas, il y avait de l'ordre. » En partant, il vide ses deux poches pour toi : des herbes.",
		[3]= "À ton réveil, il est parti. Ton petit déjeuner aussi, mais la marmite est lavée.",
		[4]= "Il ne se vexe pas. À vingt pas, tu trouves les empreintes de grandes pattes, et par-dessus, de long en large jusqu'au matin, les siennes.",
	},
	choice= {
		[1]= "Faire du thé",
		[2]= "Le croire et te rendormir",
		[3]= "Lui dire de déguerpir",
	},
},
ash_morning= {
	name= "Givre gris",
	episode= {
		[1]= "Dans la nuit, un voile gris s'est posé sur tout : tes affaires, tes mains, tes lèvres. Tu as un goût de pile dans la bouche. Le vent venait du mauvais côté.",
		[2]= "L'eau coule grise, puis claire. Ça fait longtemps que tu n'as pas été si propre.",
		[3]= "Ça ne sert à rien, mais tu cesses de t'en faire.",
		[4]= "La moitié de la poussière reste sur l'herbe. L'autre moitié, tu l'as respirée.",
	},
	choice= {
		[1]= "Te laver au savon",
		[2]= "Te traiter de l'intérieur, comme on le conseille",
		[3]= "Tout battre avec un bâton",
	},
},
stray_pup= {
	name= "Le chiot",
	episode= {
		[1]= "Un chiot dort à tes pieds, un bout de ficelle au cou. La ficelle est nouée en rosette. Au réveil, il s'attaque à ta botte.",
		[2]= "Une fillette au visage gonflé de larmes est assise devant un gourbi. Son père te tient en joue pendant que sa femme va te chercher des œufs.",
		[3]= "Une fois nourri, le chiot se souvient qu'il a une maison et file sans dire au revoir.",
		[4]= "Le chiot te court après pendant un kilomètre, puis s'assied. Tu ne te retournes pas, mais tu sais qu'il s'est assis.",
	},
	choice= {
		[1]= "Remonter sa piste",
		[2]= "Le nourrir et le renvoyer",
		[3]= "Partir avant qu'il s'habitue à toi",
	},
},
tiger_print= {
	name= "Le maître",
	episode= {
		[1]= "À une largeur de main de l'endroit où reposait ta tête, une empreinte de patte grande comme une assiette. La bête est restée là longtemps : l'empreinte est profonde. Les oiseaux se taisent encore.",
		[2]= "C'est ce que font les gens du pays, et tu te sens idiot. Dans les buissons, quelque chose expire lourdement. Les oiseaux reprennent.",
		[3]= "Les traces te mènent à des lynx et disparaissent. En repartant avec les peaux, tu vois le tigre là-haut, sur un rocher. On s'est servi de toi.",
		[4]= "Toute la journée, ça te démange entre les omoplates.",
	},
	choice= {
		[1]= "Laisser de la viande et t'excuser tout haut",
		[2]= "Suivre les traces",
		[3]= "Filer par le ruisseau",
	},
},
bear_at_breakfast= {
	name= "Une inspection",
	episode= {
		[1]= "Un bruit de mastication te réveille. Un ours, dos à toi, passe ton sac en revue et met de côté ce qui ne se mange pas.",
		[2]= "L'ours part à travers les buissons sans prendre le temps de se lever. La marmite est ovale, maintenant.",
		[3]= "Tout a été si bien étalé que tu retrouves une cuillère perdue depuis longtemps.",
		[4]= "On te flaire et on te met de côté. Il n'y aura pas de petit déjeuner aujourd'hui.",
	},
	choice= {
		[1]= "Taper sur une marmite",
		[2]= "Défendre tes biens",
		[3]= "Faire semblant d'être un objet",
	},
},
birthday= {
	name= "La date",
	episode= {
		[1]= "Au réveil, tu comptes les jours, on ne sait pourquoi, et les recomptes. Il en ressort que c'est aujourd'hui la fête de Katia.",
		[2]= "Tu attends que le vent souffle la bougie. Ça compte.",
		[3]= "Ça donne un petit cheval. Une fois qu'il est fini, tu t'en rends compte : c'est un jouet pour une enfant de cinq ans.",
		[4]= "Ce jour-là, tu marches plus loin que d'habitude. Tu n'as rien d'autre à lui offrir.",
	},
	choice= {
		[1]= "Allumer une bougie",
		[2]= "Lui sculpter un cadeau",
		[3]= "Partir tôt",
	},
},
morning_chimes= {
	name= "Six heures",
	episode= {
		[1]= "Un passant te réveille : il a un poste à galène et a lancé son antenne dans ton arbre. « Chut, dit-il. Ça vient. Quelqu'un, à Moscou, a mis un micro devant l'horloge. »",
		[2]= "Six coups à travers les crépitements. Au quatrième, on entend ta goupille accrocher ; il fallait encore ôter un demi-millimètre.",
		[3]= "« Mais oui, dit-il. Tu es le cinquième. »",
		[4]= "« Il y a donc quelqu'un, là-bas, dit-il en enroulant son fil. Alors, les autorités sont revenues. » Aujourd'hui, on marche plus facilement.",
	},
	choice= {
		[1]= "Prendre l'écouteur",
		[2]= "Te rendormir",
		[3]= "C'est moi qui l'ai réparée",
		[4]= "Ne rien dire",
	},
},
fog_voices= {
	name= "Une voix dans le brouillard",
	episode= {
		[1]= "Le brouillard est si épais que tu ne vois pas tes bottes. Tout près, une femme répète : « Hé. Hé. » Elle le dit sans espoir, comme on compte des mailles.",
		[2]= "Depuis deux jours, la femme tourne autour d'un même bouleau avec un seau plein de canneberges. Elle n'a jamais lâché le seau. Elle t'en verse la moitié.",
		[3]= "La voix est toujours un peu plus à gauche. Dans la boue jusqu'à la taille, tu le vois enfin : un butor, ou ce qu'un butor est devenu.",
		[4]= "Enfin, le brouillard est parti. Il n'y a personne. Un seau est posé sur une motte.",
	},
	choice= {
		[1]= "Faire un grand feu",
		[2]= "Aller vers la voix",
		[3]= "Attendre qu'il se lève",
	},
},
}
