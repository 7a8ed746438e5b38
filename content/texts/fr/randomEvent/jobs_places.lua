return {
job_place_stash= {
	name= "Trois bouleaux",
	episode= {
		[1]= "Trois bouleaux, une pierre, dix pas depuis la pierre. La terre a déjà été remuée. La caisse d'avant a été trouvée, et pas par ceux qu'il fallait.",
		[2]= "Tu mets la caisse dans l'ancien trou. Personne ne cherche deux fois au même endroit, c'est du moins ce qu'on dit.",
		[3]= "Tu creuses un nouveau trou juste sous la pierre, et laisses une boîte vide dans l'ancien. Qu'ils trouvent ça et soient contents.",
	},
	choice= {
		[1]= "L'enterrer là où on t'a dit",
		[2]= "Creuser un nouveau trou",
	},
},
job_take_stash= {
	name= "La cave",
	episode= {
		[1]= "De la maison, il ne reste que le poêle. Le plan place la cave à gauche, mais il y a maintenant un abri dessus, et dans l'abri, quelqu'un tousse.",
		[2]= "La caisse est intacte. Une femme et deux enfants ont passé l'hiver un mètre au-dessus en mangeant de l'écorce. La femme te regarde ôter la terre du couvercle.",
		[3]= "La femme t'aide à hisser la caisse sur ton épaule.",
		[4]= "Tu lui laisses la caisse et ne prends que la photo posée dessus. On dirait que c'est elle, et non la caisse, que le propriétaire voulait aller chercher.",
	},
	choice= {
		[1]= "Descendre à la cave",
		[2]= "Prendre la caisse",
		[3]= "La leur laisser",
	},
},
job_camp_supply= {
	name= "La coupe",
	episode= {
		[1]= "Six hommes sont assis autour d'une marmite d'eau bouillante. Le chef d'équipe a déjà sorti son peson. Le bordereau indique trois kilos de sel, mais le sac a pris l'eau et le sel a fondu.",
		[2]= "Le chef d'équipe écrit « déperdition » et signe. Le gruau est dans la marmite avant que la signature soit sèche.",
		[3]= "Le poids est juste. Le chef d'équipe a vu d'où venait le complément, et pose le premier bol devant toi.",
	},
	choice= {
		[1]= "La remettre telle quelle",
		[2]= "Compléter avec ton sel",
	},
},
job_comrade_in_trouble= {
	name= "La cabane du chasseur",
	episode= {
		[1]= "La porte de la cabane est calée de l'intérieur. Un baluchon est posé bien droit sur la marche : un quart, un rasoir, un mot.",
		[2]= "Le chasseur est vivant. La jambe qui était dans le piège est noire jusqu'au genou. « Prends les affaires, dit-il. Qu'est-ce que ma femme ferait d'un unijambiste ? »",
		[3]= "Tu lui laisses de l'eau et tu refermes. Derrière toi, il cale de nouveau la porte.",
		[4]= "Tu le traînes jusqu'à la route sur un brancard, et il te maudit tout du long. De là, un charretier l'emmènera. Il veut récupérer son rasoir.",
	},
	choice= {
		[1]= "Forcer la porte",
		[2]= "Prendre le baluchon",
		[3]= "Le traîner jusqu'à la route",
	},
},
job_line_break= {
	name= "La coupure",
	episode= {
		[1]= "C'est le fil. On en a coupé vingt mètres, et le linge de quelqu'un sèche dessus, tout près. La propriétaire est à côté, une fourche à marmites à la main.",
		[2]= "Tu décroches le linge, le plies sur une souche et grimpes au poteau. Aussitôt, ça crie dans le combiné : « Allô ! On croyait que c'était vous qui n'étiez plus là ! »",
		[3]= "Tu raccordes avec ton propre fil et laisses la corde à linge tranquille. La propriétaire promet d'éloigner les autres des poteaux. La fourche est lourde.",
	},
	choice= {
		[1]= "Reprendre le fil et raccorder",
		[2]= "Utiliser ton fil de fer",
	},
},
job_mothers_grave= {
	name= "Le cimetière du village",
	episode= {
		[1]= "Quatrième rang depuis le portail, une grille bleue. Le portail, lui, est là.",
		[2]= "Du troisième rang au sixième, il y a un cratère avec de l'eau dedans. Un morceau de grille bleue est sur le bord.",
		[3]= "Il est vrai qu'il n'y a pas de mauvaises herbes. Tu diras que tout est propre, et l'endroit calme, au bord de l'eau.",
		[4]= "Tu dresses une croix sur le bord et tu y plantes ce qu'il reste de grille. Le nom, tu le graves au clou. Maintenant, tu peux dire qu'elle tient.",
	},
	choice= {
		[1]= "Compter les rangs",
		[2]= "Réfléchir à quoi dire",
		[3]= "Dresser une nouvelle croix",
	},
},
job_silent_halt= {
	name= "La halte",
	episode= {
		[1]= "Les aiguilles sont graissées et le quai balayé. Le poêle est allumé dans la guérite.",
		[2]= "Le garde-voie est couché sous sa capote depuis trois jours. Un garçon de huit ans environ entretient le poêle pour que le vieux n'ait pas froid. La lanterne, il l'accroche aussi haut qu'il peut.",
		[3]= "Tu envoies le garçon à la colonie avec les premières charrettes. Il emporte la lanterne.",
		[4]= "Le garçon ne veut pas partir : c'est son poste. Vous enterrez le vieux ensemble, puis tu construis un escabeau et t'arranges avec les charretiers pour le pain. La voie est libre.",
	},
	choice= {
		[1]= "Entrer dans la guérite",
		[2]= "L'envoyer à la colonie",
		[3]= "Lui construire un escabeau",
	},
},
job_construction_team= {
	name= "Le chantier",
	episode= {
		[1]= "La poutre est là où elle était il y a une semaine. L'équipe a pris l'habitude de déjeuner dessus.",
		[2]= "Au bout de huit heures, le faîte est posé. Le chef d'équipe y cloue un petit sapin, et alors seulement te demande ton nom.",
		[3]= "Une corde et une roue de charrette font un palan, et deux hommes suffisent pour la poutre. Les trois autres te prient de laisser la corde.",
	},
	choice= {
		[1]= "Être le sixième",
		[2]= "Monter un palan",
	},
},
job_ambush= {
	name= "Le gué",
	episode= {
		[1]= "Les brigands sont assis dos à toi et surveillent la route. Ils ont ici un banc, un auvent, et l'horaire des charrettes pendu à un clou.",
		[2]= "L'horaire est d'une écriture que tu connais. Les prix du bar sont de la même. Tu emportes le papier.",
		[3]= "Tu tailles un passage vers le gué d'en haut. Les charrettes iront par là. Les brigands peuvent rester où ils sont. Ils s'étaient si bien installés.",
	},
	choice= {
		[1]= "Les prendre à revers",
		[2]= "Tailler un autre passage",
	},
},
job_bandit_camp= {
	name= "Le manoir",
	episode= {
		[1]= "Une palissade, de la fumée, une sentinelle en fourrure de dame. Un hangar est déjà construit pour le tribut.",
		[2]= "Dans le hangar, des sacs aux marques de quatre villages. Celle de la colonie n'y est pas encore. Selon l'accord, tout ce qui est pris lui revient.",
		[3]= "Tu fermes le hangar et empoches la clé. La colonie passera un bon hiver.",
		[4]= "Le soir, les villageois viennent avec des traîneaux et des brouettes. Chacun ne prend que les sacs à sa marque, et personne n'a besoin d'y veiller.",
	},
	choice= {
		[1]= "Remettre la réponse",
		[2]= "Le fermer pour la colonie",
		[3]= "Prévenir les villages",
	},
},
job_camp_defence= {
	name= "Le camp des foins",
	episode= {
		[1]= "Les charrettes sont rangées en cercle et les faux redressées sur leur manche. La doyenne montre l'orée du bois. « Ces souches. Ce matin, elles n'y étaient pas. »",
		[2]= "Quand c'est fini, elle regarde le ciel et dit que la rosée tient encore. Les faux sont remises comme avant.",
		[3]= "Tu entretiens les feux et, pour une fois, tout le monde dort. Au réveil, les souches sont parties chercher plus sombre.",
	},
	choice= {
		[1]= "Marcher vers les arbres",
		[2]= "Entretenir des feux pendant leur sommeil",
	},
},
job_catch_thief= {
	name= "Le gourbi",
	episode= {
		[1]= "Du gourbi vient un bruit de pierre sur du fer. Les voleurs ont oublié de voler la clé.",
		[2]= "La serrure a sauté. Dedans, des reconnaissances de dette de toute la colonie, et une bonne montre, le gage de quelqu'un. De l'argent, il n'y en a jamais eu.",
		[3]= "Tu ranges les reconnaissances par ordre alphabétique. La moitié de la colonie te saluera plus froidement.",
		[4]= "Les reconnaissances brûlent vite. La montre marche bien. Le bar n'oubliera pas ça.",
	},
	choice= {
		[1]= "Frapper",
		[2]= "Rendre la caisse",
		[3]= "Brûler les dettes, garder la montre (échec)",
	},
},
job_destroy_lair= {
	name= "La tanière",
	episode= {
		[1]= "Il y a des os près de la buse, et une palanche rongée. Tout au fond, quelque chose cesse de se gratter.",
		[2]= "Tu bloques la buse avec des pierres. La palanche, tu l'appuies à un arbre du sentier. Elle doit bien être à quelqu'un.",
		[3]= "Les loups sortent par l'autre bout en éternuant. La louve vient la dernière, un petit dans la gueule. Pendant un an, rien ne vivra dans ce tuyau.",
	},
	choice= {
		[1]= "Te poster à l'entrée",
		[2]= "Les enfumer au soufre",
	},
},
job_reinforcement= {
	name= "L'avant-poste",
	episode= {
		[1]= "« Où sont les autres ? » demande le sergent. Puis il hoche la tête et se pousse pour que tu te couches. En bas, l'ennemi sort déjà du ravin.",
		[2]= "L'attaque est repoussée. Il y a douze casques sur le parapet, dont trois avec un homme dessous. Le sergent n'a pas dormi depuis dimanche. Il te prie de signer le registre.",
		[3]= "« Renforts arrivés, écrit-il. Renforts repartis. »",
		[4]= "Les trois dorment où ils étaient assis. Tu vas et viens le long du parapet en déplaçant un casque de temps en temps.",
	},
	choice= {
		[1]= "Te coucher près de lui",
		[2]= "Signer et partir",
		[3]= "Monter leur garde",
	},
},
job_cover_the_fighter= {
	name= "Le château d'eau",
	episode= {
		[1]= "Les fous font cercle, la tête renversée, et attendent. L'un a apporté des fleurs. Un autre affûte une bêche.",
		[2]= "L'éclaireur descend sur des jambes qu'il ne sent plus et fait aussitôt son rapport : de la tour, on ne voit rien d'intéressant.",
		[3]= "Vous filez par le ravin, dans la fumée. Derrière vous s'élève un hurlement de joie : l'homme de la tour est monté au ciel, exactement comme ils l'avaient dit.",
	},
	choice= {
		[1]= "Les attirer sur toi",
		[2]= "Lancer un fumigène",
	},
},
job_scientist_rescue= {
	name= "La station semencière",
	episode= {
		[1]= "Le couloir est tendu de toiles d'araignée jusqu'au plafond. De la chambre froide, on frappe : trois brefs, trois longs, trois agacés.",
		[2]= "L'agronome est restée six jours parmi des sacs de blé de sélection sans en manger un grain. Elle ne tient pas debout. Elle ne partira pas sans les sacs.",
		[3]= "Tu portes l'agronome jusqu'à la route, sous des mots que tu n'attendais pas d'un docteur ès sciences. Elle serre un épi dans le poing.",
		[4]= "Onze voyages. Tu la sors en dernier, telles étaient ses instructions.",
	},
	choice= {
		[1]= "Te tailler un chemin",
		[2]= "Ne porter qu'elle",
		[3]= "Sortir aussi les sacs",
	},
},
job_mill_ants= {
	name= "La route des fourmis",
	episode= {
		[1]= "La piste est tassée comme un chemin de charrettes. Les fourmis chargées tiennent la droite, les autres la gauche.",
		[2]= "Dans la réserve des fourmis, le grain est mieux trié et plus sec que dans la grange. Le fusil est à part, avec tout ce qui ne se mange pas.",
		[3]= "La ligne de sucre mène à un entrepôt de confiserie brûlé. En huit heures, tout le trafic est dévié, sans un seul embouteillage.",
	},
	choice= {
		[1]= "Fermer la route",
		[2]= "Les détourner avec du sucre",
	},
},
job_flour_van= {
	name= "Le fourgon blanc",
	episode= {
		[1]= "Les gardes dînent. Il y a de la lumière dans le fourgon, et quelqu'un lit tout haut le mode d'emploi de l'extincteur, syllabe par syllabe.",
		[2]= "Le garçon est indemne. L'infirmier ne lève pas les mains. « Son sang fera quarante doses. Quarante personnes. Prends la farine et dis que tu ne nous as pas rattrapés. »",
		[3]= "Le garçon demande s'il faudra rendre la farine. Tu dis que c'est l'affaire de son beau-père.",
		[4]= "Le fourgon part tous feux éteints. C'est de la bonne farine, premier choix.",
	},
	choice= {
		[1]= "Interrompre le dîner",
		[2]= "Ramener le garçon",
		[3]= "Prendre la farine (échec)",
	},
},
job_winter_poles= {
	name= "La route d'hiver",
	episode= {
		[1]= "À mi-chemin, les jalons tournent vers la forêt. D'après les traces, on les a arrachés un à un, sans les porter bien loin.",
		[2]= "Les jalons mènent à une cabane, passent juste sous sa fenêtre et reviennent à la route. « Je n'ai besoin de rien, dit une vieille. C'est pour entendre les grelots. »",
		[3]= "Tu redresses la route. Le dernier jalon, c'est la vieille qui te le tend.",
		[4]= "Tu enfonces mieux les jalons, là où ils sont. Aux charretiers, tu diras que tout droit, la glace ne tient pas.",
	},
	choice= {
		[1]= "Suivre les jalons",
		[2]= "Les remettre en ligne",
		[3]= "Laisser le détour",
	},
},
}
