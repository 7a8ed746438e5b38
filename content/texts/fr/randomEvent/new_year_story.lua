return {
new_year_prologue= {
	name= "La fête des enfants",
	episode= {
		[1]= "La neige commence d'un coup, comme si on l'avait allumée. Derrière, une maison de la culture qui n'était pas là hier. Une affiche sur la porte : « 31 décembre 1983. Fête des enfants. 11 heures. »",
		[2]= "Dans la salle, un sapin nu touche le plafond. Dessous, une femme en manteau bleu compte des billets. « Cinquante et un. Personne n'est venu, et personne n'a dit adieu à l'année. Alors elle est toujours là. C'est mauvais pour les accessoires. Ils ont filé, et ils mordent. »",
		[3]= "« Six choses doivent revenir. Les portes s'ouvrent à mesure que le sapin reçoit ses boules, et les boules viennent des gens que tu as aidés. » Elle décroche d'un clou quelque chose de lourd qui tinte. « Le costume de Janvier. Pal Palytch y a toujours été à l'étroit. »",
	},
	choice= {
		[1]= "Entrer",
		[2]= "Demander ce qu'il y a à faire",
		[3]= "T'en charger",
	},
},
toy_story_talk= {
	episode= {
		[1]= "« Les jouets étaient au dépôt de gros. J'y ai laissé le Casse-Noisette, en lui disant de ne les remettre à personne. J'aurais dû ajouter : sauf à nous. »",
	},
},
job_toy_story= {
	name= "Le dépôt de jouets",
	episode= {
		[1]= "Un sentier large d'une main est tracé le long de la clôture. Un garde y marche depuis sept ans. Près du portail, un tas bien net d'écrous d'acier fendus.",
		[2]= "Le Casse-Noisette est grand comme une armoire, et le vernis a quitté ses joues. Il étudie ton bordereau avec soin, puis le met dans sa bouche. Derrière les caisses, on fait pivoter un canon.",
		[3]= "Les jouets sont entiers, chacun emballé dans son journal. Le Casse-Noisette est sur le dos et essaie toujours de présenter les armes. Son ressort est presque à bout.",
		[4]= "« Tu es relevé », dis-tu. Le bras retombe. La mâchoire, il la ferme lui-même.",
		[5]= "Tu lui donnes huit tours de clé. Il se lève, regarde le dépôt vide et va garder la caisse sur ta luge.",
	},
	choice= {
		[1]= "Montrer le bordereau",
		[2]= "Entrer sans bordereau",
		[3]= "Le relever",
		[4]= "Le remonter",
	},
},
cold_footprints_talk= {
	episode= {
		[1]= "« Les brigands ont pris la hotte de cadeaux. Dans le scénario, ils se repentent au deuxième acte. Nous ne sommes jamais arrivés au deuxième acte. »",
	},
},
job_cold_footprints= {
	name= "Le camp des brigands",
	episode= {
		[1]= "Les traces ne sont pas creusées dans la neige, elles en sortent, en glace lisse. Elles mènent à un feu de chiffons rouges. Des gens s'y réchauffent.",
		[2]= "Le chef, assis sur la hotte, se lève. Sa barbe tient par un élastique, et la hache était en contreplaqué avant que la glace y pousse. « Jamais vous n'aurez votre sapin », dit-il d'un ton las, pour la deux mille cinq centième fois.",
		[3]= "Cinquante et un sachets de papier, et pas un défait. « Et après, il y a quoi ? demande le chef, du fond d'une congère. Ma page est déchirée. »",
		[4]= "Il répète après toi : « Pardonnez-nous, les enfants. » Il essaie encore, plus bas. Sa barbe commence à goutter.",
		[5]= "Tu lui donnes une des mandarines en trop. Il ne la mange pas. Il la respire et la fait passer. Ils te remettent la hache sans qu'on la leur demande.",
	},
	choice= {
		[1]= "Suivre les traces",
		[2]= "Prendre la hotte",
		[3]= "Lui souffler sa réplique",
		[4]= "Leur offrir une friandise",
	},
},
snowman_giant_talk= {
	episode= {
		[1]= "« La grande section faisait un bonhomme de neige et n'a pas eu le temps de faire la tête. Le bonhomme a décidé qu'il devait grandir. Il a notre pied de sapin, et sans lui, l'arbre va tomber. »",
	},
},
job_snowman_giant= {
	name= "Deux colonnes",
	episode= {
		[1]= "Deux colonnes blanches se dressent dans le champ et montent jusque dans les nuages. L'une se soulève, franchit un bosquet et se replante. Au bout d'un moment, l'autre suit.",
		[2]= "Le pied du sapin est pris dans le talon gauche. Tu y frappes du dos de la hache. Là-haut, on réfléchit longtemps, puis on piétine.",
		[3]= "La neige met une demi-heure à retomber. Au beau milieu est assis un bonhomme qui t'arrive à la ceinture, sans tête, couvert d'empreintes de moufles.",
		[4]= "La tête est de travers, avec des écrous pour yeux. Le bonhomme la tâte de ses brindilles et ne grandit plus.",
		[5]= "Tu installes le bonhomme près du perron de la maison de la culture. Au matin, il a une tête, et les empreintes dessus sont petites. La Fille des neiges dit que ce n'est pas elle.",
	},
	choice= {
		[1]= "T'approcher",
		[2]= "Viser les jambes",
		[3]= "Lui faire une tête",
		[4]= "L'emmener au sapin",
	},
},
polar_star_talk= {
	episode= {
		[1]= "« L'étoile du haut s'est mis en tête qu'elle était la Polaire. Elle brille au-dessus du marais, et les gens se guident sur elle. Ils arrivent tous au même endroit. »",
	},
},
job_polar_star= {
	name= "Le faux nord",
	episode= {
		[1]= "Cette nuit, il y a deux nords dans le ciel. Le plus bas est plus brillant, et porte un poinçon d'usine. Toutes les traces de ski tournent vers lui.",
		[2]= "Sous l'étoile, des chasseurs, la tête renversée, chacun dans son bloc de glace. Leurs yeux bougent. Casse la glace, et ils t'aideront peut-être.",
		[3]= "L'étoile tombe dans la neige et siffle. Du fer-blanc, cinq branches, une ampoule de lampe de poche. Les chasseurs tapent des pieds et demandent quel jour on est.",
		[4]= "L'aîné compte sur ses doigts, deux fois. « J'avais dit que je rentrerais dîner. » Ils partent vite, en se guidant sur la vraie étoile.",
		[5]= "« Le trente et un », dis-tu. « Alors on sera à l'heure », disent-ils. Tu leur montres où est le nord.",
	},
	choice= {
		[1]= "Aller vers le plus bas",
		[2]= "La faire tomber",
		[3]= "Leur dire l'année",
		[4]= "Leur dire seulement le jour",
	},
},
firebird_feather_talk= {
	episode= {
		[1]= "« On n'a rien pour allumer la guirlande, pas de courant de ce côté de l'Oural. Une plume suffirait. L'Oiseau de feu a été cousu en papier d'alu, mais il ne le sait pas. »",
	},
},
job_firebird_feather= {
	name= "La terre dégelée",
	episode= {
		[1]= "Au cœur de l'hiver, un rond de terre noire avec un pommier en fleur. Au bord, des bonshommes de neige font la queue pour regarder. Ceux de devant ont déjà fondu jusqu'aux genoux.",
		[2]= "L'oiseau est posé dans la fourche de l'arbre, sur quelque chose de rond, et n'a pas l'intention de se lever. Sous son regard, ton col se met à fumer.",
		[3]= "La plume te reste dans la moufle, et l'oiseau s'envole à la cime. Dans le nid, une boule de verre avec sa boucle. Il la couve depuis plus de sept ans.",
		[4]= "Tu recules, et il se remet à couver. De l'orée du bois, tu entends quelque chose qui frappe faiblement dans le verre.",
		[5]= "Tu accroches la boule haut dans le sapin. Le soir, l'oiseau est perché à côté. Pour la première fois, on peut ôter son bonnet dans la salle.",
	},
	choice= {
		[1]= "Entrer dans le rond",
		[2]= "Prendre la plume",
		[3]= "Lui laisser la boule",
		[4]= "La prendre pour le sapin",
	},
},
winter_queen_talk= {
	episode= {
		[1]= "« Reste l'horloge. La Reine a la clé. Enfin, Zoïa Andreïevna, la directrice. C'est elle qui l'a arrêtée. » La Fille des neiges aligne le paquet de billets. « Le cinquante et unième est au nom de son Aliocha. »",
	},
},
job_winter_queen= {
	name= "La forteresse de glace",
	episode= {
		[1]= "La forteresse suit le plan d'un deux-pièces. Il y a une luge de glace dans l'entrée, et des moufles sèchent sur un radiateur de glace. Les moufles sont vraies.",
		[2]= "« Essuyez vos pieds. » La couronne tient à ses cheveux par des épingles. « Cette année, il est entré à l'école. Cette année, il a perdu une dent. Je ne vois aucune raison de commencer une autre année. »",
		[3]= "La Reine est assise par terre dans la chambre d'enfant. La couronne a roulé sous le lit, et la clé est à côté d'elle. « On dira : l'an dernier, dit-elle. Et puis : il y a deux ans. »",
		[4]= "Elle te raconte la dent, l'uniforme acheté trop grand, et comme il avait peur du Père Gel. Au matin, les murs ont presque fondu. Elle te tend la clé d'elle-même.",
		[5]= "Elle lit le billet des deux côtés. « Valable pour un enfant accompagné d'un adulte. » Elle se lève, prend les moufles sur le radiateur et les met dans son sac à main.",
	},
	choice= {
		[1]= "Passer dans la chambre",
		[2]= "Exiger la clé",
		[3]= "Demander comment il était",
		[4]= "Lui donner le billet",
	},
},
celebrate_new_year= {
	name= "Minuit moins cinq",
	episode= {
		[1]= "Le sapin est debout, l'étoile à sa place, la guirlande allumée. Cinquante et une chaises, un sachet sur chacune. Zoïa Andreïevna est assise au dernier rang, sans ôter son manteau.",
		[2]= "L'horloge sonne longtemps, pour toutes les années. Au milieu, on entend des papiers de bonbons crisser dans la salle. Quand tu te retournes, les chaises sont vides, et les sachets aussi.",
		[3]= "« Bonne année, dit la Fille des neiges. Quelle qu'elle soit. Maintenant, il y a des cadeaux à porter aux vivants, et tous mes aides ont filé. »",
	},
	choice= {
		[1]= "Remonter l'horloge",
		[2]= "Rester un peu",
	},
},
new_year_helper_1_talk= {
	episode= {
		[1]= "« L'elfe était notre magasinier. Il a racheté tout le chocolat du district et attend que le prix monte. »",
		[2]= "« Votre part est mise de côté, dit l'elfe. Passez tous les jours. Je ne comprends pas moi-même pourquoi je fais ça. »",
	},
},
job_new_year_helper_1= {
	name= "Le kiosque",
	episode= {
		[1]= "Un kiosque en plein champ, avec un panneau : « Inventaire ». Dedans, l'elfe ; dehors, des bonshommes de neige avec des pelles. « Ils ont passé la nuit là, chuchote-t-il par le guichet. Et je n'ai qu'une tablette de chocolat, et elle est factice. »",
		[2]= "L'elfe sort en enjambant les carottes. « Je propose une fusion. Vous portez, je compte. »",
		[3]= "Tu écris un numéro sur le ventre de chacun. Les bonshommes se calment : maintenant, c'est équitable. L'elfe part avec toi par la porte de derrière.",
	},
	choice= {
		[1]= "Disperser la file",
		[2]= "Dresser une liste",
	},
},
new_year_helper_2_talk= {
	episode= {
		[1]= "« L'ourson tirait notre luge. Des brigands, de ceux qui ne se sont pas repentis, lui apprennent à danser. »",
		[2]= "L'ourson fait rouler à tes pieds ses trouvailles du jour. Certaines sont à peine baveuses.",
	},
},
job_new_year_helper_2= {
	name= "La baraque foraine",
	episode= {
		[1]= "Un ourson blanc en tutu est assis au bout d'une chaîne. Les brigands lui montrent encore une fois la danse accroupie. Il regarde avec intérêt. Ils sont devenus assez bons.",
		[2]= "La chaîne est en papier, prise à un sapin. L'ourson restait par politesse.",
		[3]= "Tu bats la mesure jusqu'à ce que les brigands tombent. L'ourson ôte le tutu et te suit.",
	},
	choice= {
		[1]= "Intervenir",
		[2]= "Réclamer un bis",
	},
},
new_year_helper_3_talk= {
	episode= {
		[1]= "« Le bonhomme facteur est parti avec les lettres et n'est jamais revenu. Il ne peut pas, tant qu'il n'a pas remis la dernière. »",
		[2]= "Le facteur fouille dans sa sacoche. « Petit paquet pour vous. Signez dans la neige. »",
	},
},
job_new_year_helper_3= {
	name= "La boîte aux lettres",
	episode= {
		[1]= "Un bonhomme de neige, sacoche en bandoulière, est planté devant une boîte aux lettres sur un poteau. Derrière, il n'y a pas de maison. Sur l'enveloppe, en majuscules : « À PAPA ». D'autres bonshommes se sont rassemblés, et chacun pense que c'est pour lui.",
		[2]= "Le facteur s'époussette et te tend l'enveloppe. « Je ne peux pas aller au chaud. Demandez dans une colonie, au bar. Là-bas, il y a beaucoup de papas. »",
		[3]= "Tu demandes à chacun le nom de l'enfant. Aucun ne le sait. « Alors, dans une colonie, dit le facteur. Au bar. Moi, je ne peux pas aller au chaud. »",
	},
	choice= {
		[1]= "Les repousser",
		[2]= "Trouver le papa",
	},
},
new_year_helper_2023_3_3= {
	episode= {
		[1]= "Derrière le comptoir, on retourne l'enveloppe. « Pas de nom, pas d'expéditeur. » Aux tables, les chopes se sont tues.",
		[2]= "« Papa, je suis sage, rentre à la maison. » C'est tout. Onze hommes viennent signer le reçu. Tu signes le douzième.",
	},
	choice= {
		[1]= "La lire tout haut",
	},
},
new_year_helper_4_talk= {
	episode= {
		[1]= "« Emelia est notre seul transport. Il est en panne quelque part et, si je le connais bien, il est couché. »",
		[2]= "« Je t'ai apporté quelque chose, dit Emelia sans se retourner. Décharge toi-même. »",
	},
},
job_new_year_helper_4= {
	name= "Un poêle au bord de la route",
	episode= {
		[1]= "Un poêle de briques est sur le bas-côté, la porte du four levée. « Le brochet est parti à la nage, dit une voix, là-haut. Et sans le brochet, je n'y comprends rien. » Quelque chose a bâti un nid de neige dans la cheminée et en lance des boules.",
		[2]= "Le feu reprend aussitôt. Le poêle se dandine, impatient de partir. « Prends-le, dit Emelia. De toute façon, moi, je n'en descends pas. »",
		[3]= "C'était la grille. Le brochet n'y était pour rien, il savait seulement convaincre. Emelia est si surpris qu'il se redresse.",
	},
	choice= {
		[1]= "Ramoner la cheminée",
		[2]= "Réviser le poêle",
	},
},
new_year_helper_5_talk= {
	episode= {
		[1]= "« Pal Palytch, notre Père Gel, est sorti fumer ce matin-là. Je ne suis pas fâchée. Dites-lui que je ne suis pas fâchée. »",
		[2]= "« Tu peux sauter le poème, dit Pal Palytch en plongeant la main dans la hotte. Je les connais tous. »",
	},
},
job_new_year_helper_5= {
	name= "La chaufferie",
	episode= {
		[1]= "Pal Palytch est assis dans la chaufferie, en houppelande, et sa barbe, depuis longtemps, n'est plus fausse. « Ce jour-là, j'ai regardé dans la salle, et il n'y avait personne. Je ne peux pas jouer devant une salle vide. » Des bonshommes de neige tiennent la porte. Il leur a dit de ne laisser entrer personne.",
		[2]= "« Il enfonce la porte, dit-il avec respect. Comme en soixante-dix-neuf. » Il éteint sa cigarette et cherche son bâton.",
		[3]= "La règle veut qu'on appelle trois fois. À la troisième, ta voix lâche. Derrière la porte, quelqu'un s'éclaircit la gorge, et une basse profonde répond : « J'arri-ive. »",
	},
	choice= {
		[1]= "Forcer l'entrée",
		[2]= "L'appeler comme font les enfants",
	},
},
job_ny_snowmen= {
	name= "Le barrage de neige",
	episode= {
		[1]= "Des bonshommes de neige ont barré la route et prélèvent leur péage en carottes. Qui n'en a pas est roulé jusqu'à devenir rond.",
		[2]= "Les charrettes repartent. Un charretier tire de son manteau des boules dans une chaussette de laine. Il comptait les troquer, mais tant pis.",
		[3]= "Tu allumes un feu du côté du vent et tu attends. Le barrage se retire en bon ordre, à travers les flaques.",
	},
	choice= {
		[1]= "Le démolir",
		[2]= "Allumer un feu",
	},
},
job_ny_brigands= {
	name= "Le sapin volé",
	episode= {
		[1]= "Des brigands des glaces ont emporté le sapin d'une ferme, seau compris. Maintenant, ils sont autour et ne savent pas dans quel sens tourne la ronde.",
		[2]= "Le sapin n'a presque rien. La fermière t'en décroche quelques boules, du côté du mur.",
		[3]= "Vous tournez jusqu'à la nuit. Puis les brigands rapportent le sapin eux-mêmes et demandent s'ils peuvent revenir demain.",
	},
	choice= {
		[1]= "Le reprendre",
		[2]= "Leur montrer",
	},
},
job_ny_attic= {
	name= "Le placard du haut",
	episode= {
		[1]= "La maison est enneigée jusqu'au toit. La boîte devrait être où elle est chez tout le monde : dans le placard du haut, derrière les skis.",
		[2]= "Un cosmonaute, un épi de maïs, une horloge à minuit moins cinq. Sur le couvercle, au crayon : « Ne la casse pas, Kolia. » Tu portes la boîte avec soin.",
		[3]= "La boîte est là. En partant, tu accroches une boule à la poignée de la fenêtre. C'est leur maison, après tout.",
	},
	choice= {
		[1]= "Dégager la porte",
		[2]= "Passer par le toit",
	},
},
job_ny_hut= {
	name= "La cabane d'hiver",
	episode= {
		[1]= "La vieille hiverne seule et n'a pas commandé de fête. Le poêle est froid. Sur la table, deux verres, dont un couvert d'un morceau de pain.",
		[2]= "Quand le poêle a pris, elle sort un troisième verre, puis, de sous le lit, une boîte de boules. « Prends-les. C'est trop haut pour moi, je ne peux pas les accrocher. »",
		[3]= "C'est surtout elle qui parle. Vers minuit, il s'avère qu'il y avait du bois dans l'entrée.",
	},
	choice= {
		[1]= "Fendre du bois",
		[2]= "Lui tenir compagnie",
	},
},
job_ny_machine= {
	name= "Quinze kopecks",
	episode= {
		[1]= "La borne d'arcade de la salle d'attente marche, bien que sa prise traîne à côté. Sur l'écran, le Père Gel est debout dans un champ de neige, et des bonshommes de neige lui arrivent dessus par le haut. Les lots sont derrière une vitre.",
		[2]= "Après le dernier bonhomme vient une ligne que personne n'a pu lire avant toi : « FIN. KOLIA, 9e B. » La vitre coulisse.",
		[3]= "Dedans, un nid de souris en ouate et quarante et une pièces. L'écran affiche « TU N'AS PAS HONTE ? » et s'éteint.",
	},
	choice= {
		[1]= "Mettre quinze kopecks",
		[2]= "Dévisser l'arrière",
	},
},
job_ny_hunter= {
	name= "Autour de la meule",
	episode= {
		[1]= "Un homme armé d'un fusil et un ours tournent autour d'une meule de foin. Chacun suit les traces de l'autre, et tous deux sont fatigués.",
		[2]= "L'homme était sorti le trente et un chercher un sapin et s'est perdu à deux pas de ses propres fenêtres. « Et chez vous, c'est quelle année ? » Tu le ramènes jusqu'à la clôture. Ses traces s'arrêtent au milieu de la cour.",
		[3]= "L'ours prend le nouveau sentier et, avant la nuit, il dort dans sa tanière. L'homme le prend aussi, et il faut lui expliquer les tanières.",
	},
	choice= {
		[1]= "Te mettre entre les deux",
		[2]= "Tracer un sentier loin de la meule",
	},
},
ny_gifting= {
	name= "Cadeaux",
	episode= {
		[1]= "Une botte de feutre avec un mot, « Pour les enfants », attend sous le comptoir. « Les gens y mettent ce qu'ils ont. Hier, c'était une cartouche. Une bonne, remarque. »",
		[2]= "On emporte la botte derrière un rideau. On entend longtemps froisser du papier, puis une petite voix très grave dit : « Ça, c'est à moi. » On t'envoie des boules et des biscuits.",
	},
	choice= {
		[1]= "Mettre un cadeau",
		[2]= "En mettre cinq",
	},
},
post_ny_gifting= {
	name= "Après la fête",
	episode= {
		[1]= "« Le sapin, on l'a brûlé. Mais je prends les cadeaux, s'il t'en reste. Les anniversaires, personne ne les a abolis. »",
		[2]= "Au crayon, on écrit un nom sur le paquet, et on le range sur l'étagère du haut. En échange, tu reçois une conserve.",
	},
	choice= {
		[1]= "Donner un cadeau",
	},
},
}
