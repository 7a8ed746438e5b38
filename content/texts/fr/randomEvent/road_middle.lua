return {
hut_reckoning= {
	name= "À court de doigts",
	episode= {
		[1]= "Près d'un feu, un homme tient son quart entre ses poignets. « J'ai atteint la cabane, et pas une allumette dedans, dit-il sans colère. Tu viens du nord ? Tu as vu qui traînait par là ? »",
		[2]= "Il souffle longtemps sur l'eau chaude. « Fends-moi du bois, dit-il. Pour moi, c'est devenu malcommode. »",
		[3]= "Il partage sa soupe de poisson. Il te prie de te servir toi-même, en puisant au fond.",
		[4]= "Il dit stop quand la pile est plus haute que toi. Il ne dit rien d'autre.",
	},
	choice= {
		[1]= "Dire que c'était toi",
		[2]= "Dire que non",
		[3]= "Fendre jusqu'à ce qu'il dise stop",
		[4]= "Partir",
	},
},
sailor_ferry= {
	name= "Le bac",
	episode= {
		[1]= "Un radeau peint en gris marine fait la navette sur un ruisseau. Le passeur en caban est bronzé, et tu mets du temps à le reconnaître. Lui te reconnaît tout de suite.",
		[2]= "« Il y a trois gars qui reviennent toujours couper mon câble. Je ne peux pas quitter le radeau. »",
		[3]= "Des pâtes du marin, aux champignons. Il sait désormais lesquels se mangent.",
		[4]= "Il te cite à l'ordre devant l'équipage. L'équipage est une chèvre.",
	},
	choice= {
		[1]= "Demander comment va le service",
		[2]= "Rester dîner",
		[3]= "Attendre dans les buissons, près du câble",
	},
},
traffic_warden= {
	name= "Le poste de police",
	episode= {
		[1]= "Un coup de sifflet. Un sergent en gants blancs descend d'une guérite vitrée. « Infraction. Marche à gauche. » Dans la guérite, quelqu'un règle une mitrailleuse.",
		[2]= "Il salue, et te conseille à mi-voix de ne pas dormir dans le prochain village.",
		[3]= "Il feuillette un livret et rougit de joie. « Le premier depuis sept ans, crie-t-il vers la guérite. Kolia, il connaît le code ! »",
		[4]= "Trois heures sur la priorité aux carrefours. La guérite est chauffée, et il n'y a de questions qu'à la fin.",
	},
	choice= {
		[1]= "Régler ça à l'amiable",
		[2]= "Dire que le piéton doit marcher face aux voitures",
		[3]= "Accepter le cours",
	},
},
road_wedding= {
	name= "La noce",
	episode= {
		[1]= "Un bandage est tendu en travers de la route en guise de ruban. Il faut un témoin à la noce, et un inconnu : ici, tout le monde est parent. Le marié regarde par terre, la mariée te regarde.",
		[2]= "On crie « C'est amer ! » pour que les mariés s'embrassent, comme le veut l'usage, et c'est vrai : ici, on distille le sorbier.",
		[3]= "« Moi, oui, dit-elle. Demande-lui. » Le marié dit que lui aussi, seulement les bottes sont empruntées et le serrent.",
		[4]= "On fait passer le savon pour le sentir. On te prépare un paquet digne d'un inspecteur.",
	},
	choice= {
		[1]= "Signer et te mettre à table",
		[2]= "Demander à la mariée si c'est ce qu'elle veut",
		[3]= "Leur offrir un savon",
		[4]= "Leur souhaiter du bonheur",
	},
},
namesake= {
	name= "Le témoin",
	episode= {
		[1]= "D'une charrette de colons, quelqu'un agite la main. C'est la mariée, un paquet dans les bras. « On l'a appelé d'après ta signature. Seulement, on n'a pas pu la lire. » Le paquet est brûlant et respire vite.",
		[2]= "Tu coupes la dose en huit sur un miroir de poche. Bientôt, le petit braille. Il s'appelle, paraît-il, Mékan.",
		[3]= "La fièvre tombe, d'elle-même ou grâce aux linges. Pendant tout ce temps, le mari répare une roue intacte.",
		[4]= "La colonie est à deux jours. Ils te remercient et fouettent le cheval.",
	},
	choice= {
		[1]= "Leur donner de la pénicilline",
		[2]= "Veiller avec eux et changer les linges",
		[3]= "Leur indiquer une colonie",
	},
},
thief_chase= {
	name= "La poursuite",
	episode= {
		[1]= "Un gars passe en courant avec un sac et plonge dans une buse. Trois hommes armés de fourches le suivent. « Il a volé nos semences. Par où ? »",
		[2]= "Les trois hommes ne battent pas le gars longtemps ; ils ménagent leurs forces. Ils renouent le sac et le portent à deux, comme un blessé.",
		[3]= "Le gars sort en rampant. « Nous aussi, on est un village, dit-il. Nous aussi, il faut qu'on sème. »",
		[4]= "Personne ne te remercie. La semence lèvera à deux endroits.",
		[5]= "Le gars verse en comptant les poignées à voix haute.",
	},
	choice= {
		[1]= "Montrer la buse",
		[2]= "Montrer les bois",
		[3]= "En verser la moitié et la porter aux trois",
		[4]= "Prendre ta part pour te taire",
	},
},
tinker_cart= {
	name= "L'étameur",
	episode= {
		[1]= "Tu entends la charrette à un kilomètre : elle est couverte de casseroles. Le propriétaire est un peu sourd et montre les prix sur ses doigts. Une roue arrière branle.",
		[2]= "La charrette fait moins de bruit. L'étameur regarde autour de lui, inquiet, et accroche une casserole de plus.",
		[3]= "En haut, il explique les casseroles. Personne ne tend d'embuscade à un bruit pareil. On le prend pour une armée.",
	},
	choice= {
		[3]= "Redresser la roue",
		[4]= "Pousser la charrette dans la côte",
		[5]= "Vous quitter là",
	},
},
racer_wire= {
	name= "Le fil de fer",
	episode= {
		[1]= "Un fil de fer est tendu en travers de la grand-route, à hauteur de gorge. Deux femmes attendent dans le fossé. Au loin, des moteurs pétaradent. « Ils ont tué notre vache, dit l'aînée. En passant. Pour rien. »",
		[2]= "Les femmes ôtent aux morts leurs bottes et les essaient en silence. Ça ne leur rend pas la vache.",
		[3]= "Une moto à side-car passe, ce n'est pas la bonne. Il y a des enfants dedans. La plus jeune des femmes s'assied par terre.",
		[4]= "Les moteurs approchent, puis l'un s'arrête. Tu ne te retournes pas.",
	},
	choice= {
		[1]= "Te coucher à côté d'elles",
		[2]= "Enlever le fil",
		[3]= "Partir à travers champs",
	},
},
film_van= {
	name= "Le cinéma ambulant",
	episode= {
		[1]= "Un drap pend au flanc d'un fourgon, vingt personnes devant. Le projectionniste a une bobine d'une comédie, la deuxième sur neuf. Il n'y a personne pour tourner la dynamo.",
		[2]= "Dix minutes durant, des gens mangent au restaurant. Le public regarde les assiettes. Puis on s'aperçoit que tu es le seul à avoir vu tout le film.",
		[3]= "Ils se marient, et c'est tout ? Les gens s'en vont sans bruit. Ici, ils avaient quatre fins, toutes meilleures.",
		[4]= "Les gens se disputent longtemps sur la fin. Le projectionniste partage la recette : ils reviendront demain.",
	},
	choice= {
		[1]= "Tourner la dynamo",
		[2]= "Donner de l'essence pour le moteur",
		[3]= "Continuer",
		[4]= "Leur dire comment ça finit",
		[5]= "Dire que tu as oublié",
	},
},
cash_van= {
	name= "Le fourgon de la banque",
	episode= {
		[1]= "Un fourgon de la banque d'État est couché dans le fossé. La porte a été attaquée à la hache, au feu et, à en juger par le cratère, à l'explosif. La serrure est intacte.",
		[2]= "Onze sacs d'argent. Dessous, ce qui valait la peine : la cartouchière du garde.",
		[3]= "Le plancher est rongé de rouille, et personne n'y avait pensé. Pour allumer un feu, rien ne vaut les billets de cent.",
		[4]= "Derrière le pare-soleil, des cigarettes et un mot : « Acheter du pain. Emprunter jusqu'à la paie. »",
	},
	choice= {
		[1]= "Trouver le code",
		[2]= "Essayer par-dessous",
		[3]= "Regarder dans la cabine",
	},
},
wall_day= {
	name= "Mur contre mur",
	episode= {
		[1]= "Deux villages se font face à un gué, en bras de chemise. Ils se battent ici chaque dimanche depuis les tsars. Il manque un homme sur cette rive. « Rien que les poings », dit un vieux, et il te tend un panier pour les couteaux.",
		[2]= "Le vieux réfléchit. « Une oie, dit-il. Ou la sœur de quelqu'un. On ne frappe pas un homme à terre, et les bêtes ont le droit d'en être. Rien ne l'interdit : personne n'y avait pensé. »",
		[3]= "L'autre rive s'assoit dans le gué pour se rafraîchir. On te rend tes couteaux, manche en avant, avec une charlotte aux pommes. On t'attend dimanche prochain.",
		[4]= "Onze vestes encore tièdes, avec du tabac dans chaque poche. Tu les rends toutes à qui de droit. L'un compte ses boutons, en a honte, et partage.",
		[5]= "Quand il ne reste plus que toi debout sur cette rive, le vieux tape sur une poêle. « Assez. Il a tenu toute l'aile gauche. » C'est l'autre rive qui apporte la charlotte.",
	},
	choice= {
		[1]= "Poser tes armes dans le panier",
		[2]= "Demander pourquoi",
		[3]= "Proposer de garder les vestes",
		[4]= "Passer à gué plus bas",
	},
},
bear_pit= {
	name= "La fosse à l'ours",
	episode= {
		[1]= "Des bandits ont clôturé un ravin avec des montants de lit. Au milieu, une cage avec un ours, et sur le lit le plus proche, les mises : des cartouches, une montre, une béquille. Il ne manque que quelqu'un sur qui lâcher la bête.",
		[2]= "Tu laisses la cage ouverte et tu te détournes, comme on fait quand quelqu'un se change. Le temps de ramasser les mises, il n'y a plus personne dans le ravin.",
		[3]= "L'ours a une plaque de laiton à l'oreille : Cirque d'État, n° 4. Tu enterres la plaque. Le reste est trop lourd.",
		[4]= "On lâche un chien sur l'ours. L'ours s'assoit, le chien aussi. D'après le règlement de la maison, c'est match nul, et dans ce cas la maison garde tout.",
		[5]= "On pousse dans la fosse un homme qui n'a pas pu payer. Il parle tout bas à l'ours, longtemps, et personne n'ose l'interrompre. Tu étais le seul à avoir misé là-dessus.",
	},
	choice= {
		[1]= "Passer par-dessus les lits",
		[2]= "Parier dix cartouches que personne ne sera blessé",
		[3]= "Faire le tour",
	},
},
}
