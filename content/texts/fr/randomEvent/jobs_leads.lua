return {
lead_find_dog= {
	name= "Le vieil homme à la laisse",
	episode= {
		[1]= "Au bord de la route, un vieil homme siffle, une laisse à la main. Ses lèvres n'en peuvent presque plus. « Une chienne rousse, dit-il. Tu ne l'as pas vue ? Moi, je n'irai pas jusqu'aux ravins. »",
	},
	choice= {
		[1]= "Promettre de chercher",
	},
},
job_find_dog= {
	name= "Le ravin",
	episode= {
		[1]= "Il y a un trou sous les racines, avec des poils roux à l'entrée. Quelque chose y gronde, sans conviction.",
		[2]= "La chienne n'est pas perdue. Elle a cinq petits, encore aveugles, qui tiennent tous de quelqu'un de gris. Une brindille craque derrière toi. Le vieux est quand même arrivé jusqu'ici.",
		[3]= "Il s'assied près du trou et dit qu'il attendra que les petits ouvrent les yeux. Il te donne le poisson de son sac.",
		[4]= "Tu portes les petits dans ton bonnet, la chienne te suit, et le vieux suit la chienne. Chez lui, il sort le miel qu'il gardait pour son enterrement.",
	},
	choice= {
		[1]= "Regarder dedans",
		[2]= "Les laisser à leur affaire",
		[3]= "Tous les ramener",
	},
},
lead_found_map= {
	name= "Le porte-cartes",
	episode= {
		[1]= "Un porte-cartes d'officier traîne dans le fossé. Au lieu d'ordres, il contient une page de cahier : une rivière, un chêne, une croix. Tu connais la rivière.",
	},
	choice= {
		[1]= "Prendre la carte",
	},
},
job_found_map= {
	name= "Le chêne",
	episode= {
		[1]= "À sept pas du chêne, rien. Puis tu penses à celui qui les a comptés, et tu refais la mesure à pas d'enfant.",
		[2]= "Un pot à lait. Dedans, deux boîtes de lait concentré, des petits soldats, et un mot : « Papa si tu revien et qu'on est plus là c'est pour toi. »",
		[3]= "Le porte-cartes était à un jour de marche d'ici. Tu prends tout.",
		[4]= "Tu prends une boîte. Tu mets le porte-cartes dans le pot et l'enterres de nouveau. Disons qu'il est arrivé.",
	},
	choice= {
		[1]= "Creuser",
		[2]= "Prendre le trésor",
		[3]= "Lui laisser sa part",
	},
},
lead_repair_car= {
	name= "L'homme à la manivelle",
	episode= {
		[1]= "Un homme vient vers toi, une manivelle à la main. Il l'a prise pour qu'on ne vole pas le camion, qui ne démarre pas. « Tu t'y connais en moteurs ? Je paierai en essence. »",
	},
	choice= {
		[1]= "Demander où il est",
	},
},
job_repair_car= {
	name= "Le camion",
	episode= {
		[1]= "À l'arrière, une armoire, une chèvre et une belle-mère. Toutes trois te regardent lever le capot. Quelque chose est coincé dans le tuyau d'essence.",
		[2]= "Tu souffles dans le tuyau une demi-journée. Il en sort un haricot. Le plus jeune fils se prend d'un vif intérêt pour les champs.",
		[3]= "Le haricot est dehors en dix minutes, et tu règles l'allumage au passage. Le chauffeur écoute le moteur et te donne ses bougies de rechange. Il n'en aura plus besoin.",
	},
	choice= {
		[1]= "Travailler à mains nues",
		[2]= "Sortir tes outils",
	},
},
lead_sold_stash= {
	name= "Le vendeur",
	episode= {
		[1]= "« Cache de l'armée, bœuf en boîte dans la graisse. J'irais bien moi-même, s'il n'y avait pas mon dos. » Pour l'adresse, il veut une bouteille, et regarde par-dessus son épaule, alors qu'il n'y a pas âme qui vive.",
	},
	choice= {
		[1]= "Acheter l'adresse",
	},
},
job_sold_stash= {
	name= "La cache de l'armée",
	episode= {
		[1]= "La cache est réelle. Deux hommes sont debout dessus, avec un papier tout pareil au tien.",
		[2]= "Tout est à toi. Leur papier porte dans le coin le numéro quatorze. Tu décides de ne pas traîner.",
		[3]= "Vous partagez en trois, boîte par boîte. Puis vous discutez longuement de la direction qu'a pu prendre le vendeur, avec son mal de dos.",
	},
	choice= {
		[1]= "Faire valoir tes droits",
		[2]= "Proposer de partager",
	},
},
job_stash_polar_fox= {
	name= "Le garde-manger",
	episode= {
		[1]= "Le coin d'une caisse dépasse d'un terrier. Trois têtes de souris sont disposées dessus. La place est prise.",
		[2]= "À mains nues, tu arrives à soulever une planche et à tirer ce qui est le plus près. Tu remets les souris en place.",
		[3]= "La caisse sort entière. La renarde inspecte le trou et approuve. C'est plus spacieux maintenant.",
	},
	choice= {
		[1]= "Creuser à la main",
		[2]= "Dégager à la bêche",
	},
},
job_polar_bear_fortress= {
	name= "Le fort",
	episode= {
		[1]= "Le trou du portail est bouché par un châlit. Derrière, on ne dort plus depuis des nuits, et on sursaute à tout ce qui est blanc.",
		[2]= "La réserve des occupants est sous le plancher. D'après les étiquettes, rien ici n'a jamais été à eux.",
		[3]= "Tu étales la viande au pied du mur et tu attends. Des heures plus tard, ça mâche. Peu après, le fort est vide. Les occupants ont pris tout ce qu'un homme peut porter en courant.",
	},
	choice= {
		[1]= "Déplacer le châlit",
		[2]= "Nourrir l'ours au pied de leur mur",
	},
},
job_stash_handcar= {
	name= "La draisine",
	episode= {
		[1]= "La draisine est couchée les roues en l'air. S'il reste quelque chose, c'est dessous.",
		[2]= "Tu passes une demi-journée à creuser dessous. Pas d'outils, mais un bordereau. Même pour voler, les poseurs de voie remplissaient les papiers.",
		[3]= "Le pied-de-biche retourne la draisine au troisième essai. Sous le siège, un bordereau, et la case « destination » est honnêtement remplie.",
	},
	choice= {
		[1]= "Creuser dessous",
		[2]= "Faire levier",
	},
},
job_handcar_siding= {
	name= "La voie de garage",
	episode= {
		[1]= "Un wagon de marchandises attend sur la voie de garage. Le cadenas a été huilé, et pas il y a sept ans.",
		[2]= "Les outils pendent par ordre de taille. À la craie, au mur : « À rapporter », et une colonne de dates. La dernière a un mois. Quelqu'un répare la ligne avec ça.",
		[3]= "C'est un bon jeu d'outils, d'avant. Tu n'ajoutes pas de date.",
		[4]= "Tu ne prends que dans la boîte marquée « en trop », et tu resserres deux joints de rail en partant. Tu ajoutes la date.",
	},
	choice= {
		[1]= "L'ouvrir",
		[2]= "Prendre les outils",
		[3]= "Prendre ce qui est en trop",
	},
},
job_gigahive_ufa= {
	name= "Les gardiennes",
	episode= {
		[1]= "Un immeuble de neuf étages, enduit de cire jusqu'au cinquième. Du toit, on verrait où vont les abeilles, mais l'entrée est gardée.",
		[2]= "Du toit, c'est clair. Toutes les routes de l'air mènent à un seul immeuble.",
		[3]= "La fumée rend les abeilles somnolentes, et elles te laissent passer comme des concierges après le déjeuner. Du toit, tu vois l'immeuble où va la nourriture.",
	},
	choice= {
		[1]= "Entrer de force",
		[2]= "Enfumer l'escalier",
	},
},
job_gigahive_mother= {
	name= "La chambre à couvain",
	episode= {
		[1]= "La mère remplit la salle de spectacle. Il y a du couvain dans les loges, et du miel goutte du lustre.",
		[2]= "Le bourdonnement baisse d'un ton et se défait. Tu ne peux emporter qu'une chose. Au matin, ses abeilles auront pris le reste.",
		[3]= "Il y a assez de cire pour éclairer toute une rue. Dans le silence, on l'entend refroidir.",
		[4]= "Le miel est sombre et sent le tilleul. Quelque part dans la ville, les tilleuls fleurissent donc encore.",
	},
	choice= {
		[1]= "Entrer",
		[2]= "Couper de la cire",
		[3]= "Prendre du miel",
	},
},
}
