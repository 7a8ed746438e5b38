return {
quests= {
	new_year2022= {
		name= "L'année sans adieux",
		[1]= "La Fille des neiges doit récupérer six choses. Gagne des boules en lui rendant service et ouvre la première porte, près du sapin.",
		[2]= "Le Casse-Noisette garde les jouets.",
		[3]= "Les jouets sont revenus. La deuxième porte mène à la hotte de cadeaux.",
		[4]= "Les brigands des glaces ont la hotte.",
		[5]= "Les cadeaux sont saufs. Derrière la troisième porte, le pied du sapin.",
		[6]= "Le géant de neige est parti avec le pied.",
		[7]= "Le sapin est droit. Derrière la quatrième porte, l'étoile.",
		[8]= "L'étoile brille au-dessus du marais et égare les gens.",
		[9]= "L'étoile est en haut du sapin. Derrière la cinquième porte, de quoi allumer la guirlande.",
		[10]= "Il faut une plume de l'Oiseau de feu.",
		[11]= "La guirlande est allumée. Reste la sixième porte, et la Fille des neiges ne la regarde pas.",
		[12]= "La Reine de l'hiver a la clé de l'horloge.",
		[13]= "Tu as la clé. La maison de la culture est de nouveau tout près. Va remonter l'horloge.",
		[14]= "L'année a eu ses adieux. On peut rassembler les aides au pied du sapin, l'elfe d'abord.",
		[15]= "L'elfe s'est enfermé dans un kiosque.",
		[16]= "L'elfe est de retour et met ta part de côté chaque jour. Au tour de l'ourson.",
		[17]= "Les brigands ont l'ourson.",
		[18]= "L'ourson est à la maison. Il manque toujours le facteur.",
		[19]= "Le facteur ne peut pas remettre sa dernière lettre.",
		[20]= "La lettre est remise. Il faut un moyen de transport.",
		[21]= "Emelia est en panne au bord de la route.",
		[22]= "Tout le monde est là, sauf le Père Gel.",
		[23]= "Pal Palytch est assis dans la chaufferie.",
		[24]= "Ils sont tous revenus. La Fille des neiges remplit les billets de l'an prochain, cinquante-deux, par prudence.",
	},
	new_year2020= {
		name= "Un sapin d'autrefois",
		[1]= "Ce sapin-là n'a jamais été fini.",
		[14]= "Ce sapin-là, tu l'as décoré jusqu'à la pointe.",
	},
},
barQuest= {
	toy_story= {
		name= "La garde",
		text= "Depuis sept ans, le Casse-Noisette refuse de remettre les jouets. Personne n'a levé la consigne.",
	},
	cold_footprints= {
		name= "Traces froides",
		text= "Les brigands ont emporté les cadeaux et attendent le deuxième acte.",
	},
	snowman_giant= {
		name= "Le géant de neige",
		text= "Un bonhomme de neige inachevé a grandi plus haut que les nuages et s'en est allé avec le pied du sapin.",
	},
	polar_star= {
		name= "L'étoile polaire",
		text= "L'étoile du sapin se fait passer pour la Polaire. On la croit.",
	},
	firebird_feather= {
		name= "La plume de feu",
		text= "Une seule plume allumerait toute la guirlande. L'oiseau est d'un autre avis.",
	},
	winter_queen= {
		name= "La Reine de l'hiver",
		text= "L'horloge de la salle marque minuit moins cinq. Celle qui a la clé l'a arrêtée exprès.",
	},
	new_year_helper_1= {
		name= "L'elfe",
		text= "Le magasinier de la fête s'est mis au commerce et ne peut plus sortir de son kiosque.",
	},
	new_year_helper_2= {
		name= "L'ourson",
		text= "Des brigands gardent l'ourson dans une baraque foraine.",
	},
	new_year_helper_3= {
		name= "Le facteur",
		text= "Il reste une lettre au facteur, un bonhomme de neige. Elle n'a pas d'adresse.",
		step= {[2]= "Porte la lettre au barman de n'importe quelle colonie."},
	},
	new_year_helper_4= {
		name= "Emelia",
		text= "Le poêle a calé. Le conducteur est dessus.",
	},
	new_year_helper_5= {
		name= "Le Père Gel",
		text= "Il est sorti fumer il y a sept ans.",
	},
	ny_snowmen= {
		name= "Le barrage de neige",
		text= "Des bonshommes de neige ne laissent pas passer les charrettes.",
	},
	ny_brigands= {
		name= "Le sapin volé",
		text= "Une ferme a perdu son sapin. Les traces de pas sont en glace.",
	},
	ny_attic= {
		name= "Une boîte de coton",
		text= "Il devrait rester des décorations dans une maison enneigée.",
	},
	ny_hut= {
		name= "Une seule fenêtre",
		text= "Une cabane d'hiver ne fume plus depuis trois jours.",
	},
	ny_machine= {
		name= "La borne d'arcade",
		text= "Dans une salle d'attente vide, quelque chose joue une marche militaire depuis trois nuits.",
	},
	ny_hunter= {
		name= "Deux pistes",
		text= "Quelqu'un est sorti chercher un sapin et marche encore.",
	},
},
npc= {
	winter_queen= {name= "Zoïa Andreïevna"},
	father_frost= {name= "Pal Palytch"},
},
enemies= {
	nutcracker= "Casse-Noisette",
	polar_star= "Étoile polaire",
	firebird= "Oiseau de feu",
	winter_queen= "Reine de l'hiver",
},
-- Met on the road at the New Year
iceToll= {
	meet= "Le chef des brigands a mis un traîneau en travers de la route et perçoit un péage : une chanson par tête. Il ne laisse passer personne, car personne ne chante juste.",
	won= "Le chef tombe en morceaux, et le plus gros dit : « Aux prochaines gelées. » Les autres se cherchent déjà.",
	fight= "Chanter à ta façon",
},
iceFortress= {
	name= "La forteresse de glace",
	meet= "Dans la nuit, une forteresse de glace a poussé au milieu du champ, avec des tours et un fossé à sec. Sur le mur, des bonshommes de neige, chacun avec une brassée de boules de neige.",
	storm= "La prendre d'assaut",
	won= "Le drapeau est une moufle. Dans la tour, une porte de glace claire, avec une serrure, et derrière, quelque chose dans du papier d'argent.",
	open= "Ouvrir le trésor",
	opened= "La clé tourne et fond. Elle n'était faite que pour une porte.",
},
}
