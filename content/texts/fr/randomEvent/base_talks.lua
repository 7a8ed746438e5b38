return {
boatman_camp_chat= {
	name= "Parler du village",
	episode= {
		[1]= "« Seize maisons, onze barques. On mange ce que le lac donne, sans passer le compteur Geiger dessus. » Il serre un nœud avec les dents. « Au bar, on te trouvera du travail. Fais-le comme il faut, et la marchande se souviendra de ce qu'elle a sous le banc. »",
		[2]= "« Les trains ont passé le pont la nuit. Les vitres étaient peintes en blanc. » Il regarde le filet. « Quelqu'un avait gratté un trou dans la peinture. En bas, à hauteur d'enfant. »",
		[3]= "« L'amarre a plus de nœuds que de corde. Si tu tombes sur de la corde… »",
		[4]= "Il passe toute la corde dans son poing, à la recherche d'un bout pourri, et regrette un peu de ne pas en trouver.",
	},
},
guard_leningrad= {
	name= "Parler du camp",
	episode= {
		[1]= "« On nous a envoyés pour trois semaines, compter les dégâts. C'était il y a sept ans. » Il redresse la barrière, qui est un bout de gouttière. « On en est à la lettre K. Ne va pas en ville sans masque. »",
		[2]= "« J'étais dans le cordon, à la gare de marchandises. On nous avait dit de regarder vers l'extérieur. » Il se tait. « Alors je n'ai fait qu'entendre. Ils étaient très silencieux. Une femme demandait sans arrêt si elle avait éteint le fer. »",
		[3]= "« Une sentinelle n'a pas le droit de fumer, de manger, de boire ni d'accepter un objet. Mais un objet pourrait être oublié sur cette borne. »",
		[4]= "Tu laisses les cigarettes sur la borne. Quand tu te retournes, la borne est vide et le sergent regarde au loin.",
	},
},
local_tver= {
	name= "Parler du marché",
	episode= {
		[1]= "« La rive gauche ne voulait pas aller à droite, et la droite ne voulait pas aller à gauche. Alors ils se sont retrouvés au milieu et se sont mis à vendre. » Elle détache pour toi un ticket de tram de son rouleau. « C'est gratuit. Les gens aiment qu'on leur en donne un, voilà tout. »",
		[2]= "« Les trains sont restés ici deux jours, à attendre une locomotive. On lançait du pain vers les bouches d'aération. Presque tout retombait trop court. » Elle réenroule ses tickets. « Le lendemain, on a fait venir des garçons qui savaient lancer. »",
		[3]= "« Sur la troisième travée, les planches montent et descendent comme des touches de piano. Dix clous les feraient taire. »",
		[4]= "Elle plante les clous elle-même, avec un poids de la balance. Tu reçois un ticket au numéro porte-bonheur.",
	},
},
local_ryazan= {
	name= "Parler de l'artel",
	episode= {
		[1]= "« Quarante personnes cueillent, et moi je goûte. Si je suis debout au matin, ça va au tonneau. » Il te montre un cahier de dessins ; certains sont barrés d'une autre main. « Ça, c'était le goûteur d'avant. »",
		[2]= "« Le long du remblai, les lactaires sont superbes. Tous les quarante kilomètres, il y en a un carré entier, là où les trains s'arrêtaient et où l'on creusait. » Il ferme le cahier. « Là, on ne cueille pas. »",
		[3]= "« On a des champignons jusqu'au toit et rien pour les saler. Dans trois jours, tout ça sera de la soupe. »",
		[4]= "Il mouille un doigt et goûte aussi le sel, par habitude. « Demain matin, je te dirai s'il est bon. »",
	},
},
local_tula= {
	name= "Parler de la cour",
	episode= {
		[1]= "« Toute la ville faisait des fusils, et après, ce que les gens voulaient, c'était de l'eau bouillie. » Derrière elle se dresse un samovar haut comme un homme, qui porte la plaque d'une fusée. « Il n'a pas refroidi depuis le premier hiver. »",
		[2]= "« Notre atelier a reçu une commande : trois mille verrous, à poser à l'extérieur d'une porte. » Elle frotte une soudure du pouce. « On a dépassé le plan. J'ai eu une prime. »",
		[3]= "« Six ans qu'on infuse des fanes de carottes. Les enfants croient que c'est ça, le goût du thé. »",
		[4]= "Toute la cour a droit à une gorgée de thé. Les enfants font la grimace et réclament du vrai.",
	},
},
local_briansk= {
	name= "Parler du camp",
	episode= {
		[1]= "« Ces gourbis, je les ai creusés à quinze ans. Ensuite, pendant quarante ans, je les ai montrés aux écoliers. » Il tapote un rondin. « Quand les sirènes ont hurlé, j'avais un groupe. C'est lui qui monte la garde là-bas. »",
		[2]= "« J'avais déjà mis la charge sous le rail. Puis j'ai vu du linge étendu dans un des wagons. » Il tire sur sa moustache. « Je l'ai enlevée. Je ne sais toujours pas si j'ai bien fait. »",
		[3]= "« Chaque soir, à huit heures, on cherche une voix sur les ondes. Depuis un mois, on cherche sans piles. »",
		[4]= "À huit heures, tout le camp s'assied autour du poste. Il grésille. « Voilà, dit Fomitch. Je préfère ça. »",
	},
},
local_kiev= {
	name= "Parler des grottes",
	episode= {
		[1]= "« Douze mètres d'argile au-dessus de nos têtes. Les moines creusaient pour fuir le monde, et il se trouve que c'est aux normes. » Il abrite la bougie. « Les anciens locataires se sont un peu serrés. Personne ne s'est plaint. »",
		[2]= "« On m'apporte des noms, pour les prières. J'ai deux livres, les vivants et les morts. Pour ceux des trains, il a fallu en ouvrir un troisième. » Il trempe sa plume. « Les tiens s'appelaient comment ? »",
		[3]= "« Les enfants apprennent l'alphabet au toucher. Avec un peu de cire pour des bougies, ils pourraient voir à quoi ressemblent les lettres. »",
		[4]= "Il fait des bougies fines comme des allumettes. Chacune suffit pour une lettre, et il commence par les voyelles.",
	},
},
local_voronej= {
	name= "Parler des pompes",
	episode= {
		[1]= "« Corbeau, c'était mon père. Il était assis sur quarante tonnes d'essence, une cigarette allumée, et parlait avec ceux qui venaient. » Elle tapote la cendre. « Tous se sont révélés raisonnables. La cuve est vide depuis des années, l'habitude reste. »",
		[2]= "« Pas des trains. Des bus, avec des rideaux. Ils faisaient le plein ici, contre des bons. » Elle plisse les yeux. « Les bons étaient datés d'août. Et la fièvre est venue en octobre. »",
		[3]= "« Le moteur de la pompe ne tourne plus que par bonne volonté. Il me faudrait juste une bougie d'allumage. »",
		[4]= "Le moteur prend. Toutes les corneilles quittent l'auvent, font un tour et se reperchent dans le même ordre.",
	},
},
local_rostov= {
	name= "Parler du silo",
	episode= {
		[1]= "« Huit tours, la récolte de quatre-vingt-trois. On en a mangé cinq. » Il pousse le curseur le long du fléau. « Au printemps, on sème. La moitié lève, et la moitié de cette moitié, c'est du blé. J'ai calculé : on y arrivera tout juste. »",
		[2]= "« J'ai chargé leurs rations. Quatre cents grammes par tête, pour trente jours. » Il te regarde. « On ne nourrit pas les gens trente jours pour les fusiller. Je le dis à tout le monde. »",
		[3]= "« Les sacs craquent. D'ici au moulin, il y a une traînée de grain, et les moineaux ne peuvent plus voler. Il me faut du fil. »",
		[4]= "Il pèse le fil et l'inscrit au registre. Puis il te pèse, gratuitement, et fait claquer sa langue.",
	},
},
local_arzamas= {
	name= "Parler du site",
	episode= {
		[1]= "« Cette ville n'était sur aucune carte, alors personne ne l'a visée. » Il essuie ses lunettes. « C'est nous qui faisions l'engin, vous comprenez. Maintenant, nous faisons des poêles. Ce sont de très bons poêles, nous n'y pouvons rien. »",
		[2]= "« Le Progrès, c'était un autre ministère. Ils nous demandaient des tableaux : quelle dose, combien de jours. Nous pensions que c'était pour soigner. » Il remet ses lunettes. « Nous les avons envoyés avec une lettre d'accompagnement. »",
		[3]= "« J'ai un calcul qui nous dirait quand la terre sera propre. Il y faut à peu près deux nuits, et du café. »",
		[4]= "Il respire le café et le range dans le coffre. « Merci. Tout compte fait, je ne suis pas pressé de savoir. »",
	},
},
local_izhevsk= {
	name= "Parler de la rue",
	episode= {
		[1]= "« Chaque maison fait une pièce. Les Petrov, les ressorts ; la veuve, les percuteurs. » Elle ôte le coton d'une oreille. « Personne ne peut faire un fusil entier sans les voisins. C'est une rue très paisible. »",
		[2]= "« L'escorte faisait réviser ses fusils ici. Huit mille kilomètres aller-retour, et les canons étaient propres. » Elle réfléchit. « Donc personne ne s'est enfui. Moi, j'aurais fui. »",
		[3]= "« On graisse les fusils à la graisse d'oie. Ils tirent bien, mais les chiens suivent les clients jusque chez eux. Tu n'aurais pas de l'huile de machine ? »",
		[4]= "Elle se met une goutte d'huile derrière l'oreille, comme du parfum, et emporte le reste à deux mains.",
	},
},
local_sverdlovsk= {
	name= "Parler de la forge",
	episode= {
		[1]= "« La grande usine s'est arrêtée avec le courant. Ici, c'était un musée : une roue, un marteau, un étang. On a enlevé le cordon des visiteurs, et c'est reparti. » Il te laisse tomber un écrou dans la paume et le reprend. « Ici, ça sert d'argent. Un filetage, c'est dur à imiter, et c'est toujours utile. »",
		[2]= "« C'est ici qu'on changeait les roues des wagons. Moi, je passais taper dessus. Je tapais, et de l'intérieur, on répondait. » Il retourne la barre dans le feu. « Les quarante wagons. »",
		[3]= "« On a brûlé les pancartes, les bancs et la chaise de la gardienne. Maintenant, il faut du charbon, ou c'est le tour de l'élan empaillé. »",
		[4]= "Le feu passe du rouge au blanc. On remporte l'élan à sa place.",
	},
},
local_chelyabinsk= {
	name= "Parler de l'usine",
	episode= {
		[1]= "« La chaîne avance d'une place par mois. On la pousse. » Elle montre du gant : au bout de la halle, quelque chose a déjà ses chenilles. « Un tracteur par an. Et la voie ferrée part de notre portail. Elle ne t'emmène que là où l'on te connaît. »",
		[2]= "« À chaque train, on attelait deux wagons plats avec nos bulldozers. On se disait que c'était pour construire. » Elle enfile son gant. « Et certains ont vraiment construit. J'ai demandé. »",
		[3]= "« Le tracteur de cette année a sa cabine attachée au fil de fer. Avec deux ou trois électrodes, il aurait l'air d'un produit fini. »",
		[4]= "Ton nom est inscrit au tableau d'honneur, à la craie. Elle demande comment ça s'écrit, puis met « Mécanicien ».",
	},
},
local_magnitogorsk= {
	name= "Parler du fourneau",
	episode= {
		[1]= "« Des fourneaux, il y en avait dix. Ce jour-là, tout le monde a filé sauf notre équipe, parce qu'on ne part pas au milieu d'une coulée. » Son visage est moucheté de petites cicatrices blanches. « Après, on s'est dit, bon, encore une. Les gens sont venus pour la chaleur et ont bâti autour. »",
		[2]= "« Pas de trains. On nous a apporté du papier, six camions, avec un officier pour le regarder brûler. Des fiches médicales. » Il crache. « En paquets, le papier brûle mal. Il a neigé des noms de famille pendant une semaine. »",
		[3]= "« Mon apprenti va au trou de coulée dans un pardessus mouillé. Un bout de bâche, et il aurait un tablier. »",
		[4]= "Le tablier tombe jusqu'aux chevilles du garçon. « Il grandira, dit Rinat. Maintenant, oui. »",
	},
},
local_tymen= {
	name= "Parler des citernes",
	episode= {
		[1]= "« Douze citernes. Dans trois, du gazole ; dans neuf, des gens. On a découpé des fenêtres. » Elle cogne au mur, qui résonne longtemps. « À partir d'ici, on paie en cartes de rationnement. La Régie du rail les imprime, et c'est moi qui lui fournis le carburant. »",
		[2]= "« J'ai tout par écrit. Vers l'est, trente et un trains. Vers l'ouest, trente. » Elle trouve la ligne de l'ongle. « Une locomotive est restée là-bas. Quelqu'un commande encore de l'huile pour elle. »",
		[3]= "« Tout sent le gazole. Le pain, l'oreiller, mon mari. J'aimerais une soirée de congé. Tu as du savon ? »",
		[4]= "Elle ne se lave pas avec le savon. Elle le pose sur son bureau, ferme les yeux et accroche le panneau « Inventaire ».",
	},
},
local_surgut= {
	name= "Parler de la torchère",
	episode= {
		[1]= "« Les géologues ont allumé la torchère en disant que c'était pour une semaine. J'étais fâché, ça effrayait les rennes. » Il tend les paumes vers le grondement. « Maintenant, c'est le seul endroit où la neige fond. Les géologues font pousser des oignons autour. Je les laisse faire. »",
		[2]= "« Pas de rails ici. Une péniche est venue. On a débarqué onze personnes prises par erreur. » Il tète sa pipe. « Neuf sont vivantes. Elles se cachent encore quand elles entendent un moteur. »",
		[3]= "« Ma petite-fille a six ans et a entendu parler du sucre. Elle n'y croit pas. »",
		[4]= "La petite lèche le sucre, réfléchit, et va le montrer aux rennes.",
	},
},
local_kurgan= {
	name= "Parler de l'aiguillage",
	episode= {
		[1]= "« Trois directions et une locomotive. On croirait qu'elle ne peut rien percuter. » Elle tire un trait sur le graphique. « Elle t'emmène à toutes les gares où l'on t'a déjà vu. On paie au kilomètre et au kilo. Avec une forte dose de radiations, on va à pied. »",
		[2]= "« C'étaient des trains spéciaux, sans numéro, prioritaires sur tout. Je leur donnais la voie libre de bout en bout. » La règle ne bouge pas. « J'aurais pu en retenir un, une heure. Je me suis souvent demandé pour quoi faire. »",
		[3]= "« On a encore volé le fil du signal éloigné. Un garçon est assis là-haut et le manœuvre à la main. »",
		[4]= "On fait descendre le garçon. Il le regrette : c'était une situation.",
	},
},
local_omsk= {
	name= "Parler du port",
	episode= {
		[1]= "« Vingt-six péniches, prises par les glaces cet automne-là et jamais déchargées. On en ouvre une par an. » Il montre la rade du menton. « On a eu du ciment, des pois et des globes scolaires. Cette année-là a été dure. »",
		[2]= "« Ici, ils débarquaient les malades et envoyaient plus loin les bien portants. Ou l'inverse ; les médecins se disputaient là-dessus sur ma passerelle. » Il ajuste son bandeau. « On ne séparait pas les familles. Il y avait un ordre pour ça. »",
		[3]= "« Le câblage du remorqueur est à nu de la proue à la poupe. Le mécanicien a les cheveux dressés. Du chatterton ? »",
		[4]= "Il te propose un globe. Tu refuses. Il dit que tout le monde refuse.",
	},
},
local_novosibirsk= {
	name= "Parler de la cité",
	episode= {
		[1]= "« Nous avons quatre-vingt-dix docteurs ès sciences et un homme qui sait monter un poêle. C'est lui le président. » Elle soulève un pot de semis posé sur une thèse. « Séminaire le jeudi. Le dernier portait sur la pomme de terre. »",
		[2]= "« Le Progrès m'a pris mon meilleur étudiant. Il a écrit une fois : le travail était intéressant et le matériel arrivait régulièrement. » Elle aligne ses pages. « J'ai corrigé “matériel” en rouge, et je n'avais nulle part où renvoyer la lettre. »",
		[3]= [[« Nous avons deux millions de volumes et pas un pour le cours élémentaire. Les enfants apprennent à lire dans la “Physique des plasmas”. »]],
		[4]= "Elle ouvre le manuel au milieu et lit, deux fois, un problème sur deux trains. « Comme c'est bien posé », dit-elle.",
	},
},
local_krasnoyarsk= {
	name= "Parler du barrage",
	episode= {
		[1]= "« Sur douze turbines, une tourne. Ça suffirait à toutes les lampes d'ici à l'océan, seulement il n'y a pas de fil. » Au-dessus de sa tête, l'ampoule est allumée en plein jour. « On vit dedans, dans les galeries. C'est sec. Presque partout. »",
		[2]= "« Il y a une ligne qu'on nous a dit de ne jamais couper. Elle va vers l'est. » Il te montre le cadran. « Quelqu'un y prend du courant. Davantage le matin, moins la nuit. Le dimanche, presque rien. »",
		[3]= "« Il y a une fissure dans la neuvième galerie. J'y colle une bande de papier, et chaque matin elle est déchirée. Je ne l'ai dit à personne. Il me faut du ciment. »",
		[4]= "Il descend seul et revient gris jusqu'aux coudes. Il colle une nouvelle bande et, pour la première fois, va déjeuner.",
	},
},
local_irkutsk= {
	name= "Parler de la gare",
	episode= {
		[1]= "« Les rails continuent, mais les tunnels se sont effondrés. Alors tout ce qu'on a envoyé vers l'est finit chez moi. » La salle d'attente est pleine de sacs jusqu'au plafond. « Les gens viennent chercher une lettre et restent. C'est comme ça que la ville s'est faite. »",
		[2]= "« Les gens jetaient des mots par les fenêtres des wagons. Les garde-voies les rapportaient par seaux. » Elle te montre une étagère. « Ils disent presque tous la même chose : vivants, on nous emmène à l'est, ne vous inquiétez pas. Je les distribue. J'en suis à quatorze. »",
		[3]= "« Les paquets se défont, et Tambov se mélange à Tachkent. Il me faut du fil. »",
		[4]= "Elle ficelle Tambov. Puis, sans qu'on le lui demande, elle cherche encore une fois dans le paquet de la côte polaire, et secoue la tête.",
	},
},
boris= {
	name= "Parler de Stepnoï",
	episode= {
		[1]= "« Une ferme d'État, un puits, cinquante personnes. Pas une n'est morte de faim depuis que je suis là. » Il le dit comme on donne une adresse. « Nous n'avons ni bar ni marché. Les gens qui troquent se mettent à comparer. »",
		[2]= "« La ligne est à soixante kilomètres. On a vu la fumée. » Il déplace un peu l'encrier. « J'avais la moisson à rentrer. »",
	},
},
sasha= {
	name= "Parler des comptes",
	episode= {
		[1]= "« Maintenant, je tiens les comptes sur le mur du bureau, à la craie. Tout le monde peut venir vérifier. » Elle souffle sur ses doigts. « Personne ne le fait. Mais en passant, les gens ralentissent. »",
		[2]= "« Les gens, je ne les ai jamais vus qu'en chiffres. Tant de places, tant de jours. » Elle frotte la craie de sa manche. « Si tu trouves les tiens, fais-le savoir. J'aimerais qu'une ligne, au moins, tombe juste. »",
	},
},
}
