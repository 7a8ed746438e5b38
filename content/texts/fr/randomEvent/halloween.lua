return {
halloween_reaper= {
	name= "Le Diable honnête",
	episode= {
		[1]= "Hier, il n'y avait rien ici. Aujourd'hui, il y a une taverne, et sa marche est usée comme si elle avait cent ans. « Nous ouvrons trois semaines par an, dit le patron. On vous attend. La table du coin. »",
		[2]= "À la table est assise une femme très maigre, en manchettes de lustrine. Sa faux est dans le coin, avec les parapluies. Elle trouve une ligne dans son registre et le tourne vers toi : ton nom, barré.",
		[3]= "« Tu étais convoqué pour le neuvième jour. Cet automne-là, j'en avais quarante mille par jour. Je suis venue le dixième, et tu buvais du thé. C'était gênant. »",
		[4]= "« Je ne viens pas te chercher. Mes comptes ne tombent pas juste. Six personnes sont mortes sans se présenter, et depuis sept ans je ne peux pas clore le trimestre. Moi, ils me sentent à une lieue. Mais toi, tu n'es dans aucune colonne. »",
		[5]= "« Non. Je ne dis pas qui est dans le registre et qui n'y est pas, alors ne demande pas. » Elle ferme le livre et, un instant après, pose les deux mains dessus. « Mais à ta place, je continuerais de marcher. »",
		[6]= "Elle compte dix pièces froides. « Une avance. Chaque contrat exige une caution, c'est la règle. Les petits boulots viendront d'eux-mêmes, tu te referas avec. La tenue de travail est fournie après le premier contrat. »",
	},
	choice= {
		[1]= "Aller à la table",
		[2]= "Demander pourquoi il est barré",
		[3]= "Demander ce qu'elle veut",
		[4]= "L'interroger sur ta femme et ta fille",
		[5]= "Accepter le travail",
	},
},
hw_mower= {
	name= "La dernière fenaison",
	episode= {
		[1]= "Le pré est fauché à ras de terre. Les buissons aussi, et avec eux une clôture et un poteau télégraphique. Au loin, quelqu'un de grand repasse, d'un pas égal.",
		[2]= "« On m'a pris en renfort, dit-il sans se retourner. On m'a dit : fauche tant qu'on ne te dit pas d'arrêter. Tu n'es pas le chef d'équipe. » Il aiguise la lame et calcule à quelle hauteur te prendre.",
		[3]= "Il s'assied dans le chaume et déplie ses doigts un à un. « Alors, c'est fini ? » Tu dis que oui. Il demande qu'on lui compte deux mille cinq cents journées de travail.",
	},
	choice= {
		[1]= "L'appeler",
		[2]= "Lui dire que son service est fini",
	},
},
hw_scarecrow= {
	name= "Les citrouilles",
	episode= {
		[1]= "Les citrouilles sont en rangs réguliers, sept récoltes l'une sur l'autre. Pas une n'a été touchée. L'épouvantail du milieu porte un sifflet.",
		[2]= "Le gardien a perdu sa tête le premier hiver et en a retiré une autre au magasin, contre reçu. « Votre laissez-passer », dit-il. Les corneilles font depuis longtemps partie de son personnel.",
		[3]= "« Signez le bon de réception, dit la citrouille, par terre. Onze mille quatre cent six. » Tu signes. La plus petite sort de son rang et te suit en roulant. L'épouvantail fait semblant de n'avoir rien vu.",
	},
	choice= {
		[1]= "Entrer dans le champ",
		[2]= "Continuer sans laissez-passer",
	},
},
hw_witch= {
	name= "Le dispensaire",
	episode= {
		[1]= "L'isba a tourné sa façade vers la forêt. Les heures de consultation sont sur la porte : de minuit au chant du coq. Le sentier du perron n'a pas été tracé par des pieds.",
		[2]= "« Quarante ans qu'on m'appelait sorcière, et ça a fini par servir. Je n'irai pas. J'ai douze foyers sur ma liste, et la Faucheuse n'en a pas eu un seul. » Les fenêtres des douze foyers sont noires. Au plafond, les toiles d'araignée remuent.",
		[3]= "Elle parcourt ses fiches et lit enfin les dernières notes, écrites de sa propre main. « Ils sont donc déjà tous là-bas ? Et qui s'occupe d'eux ? » Elle se met à préparer sa sacoche.",
	},
	choice= {
		[1]= "Frapper",
		[2]= "Lui montrer le contrat",
	},
},
hw_count= {
	name= "Le manoir-musée",
	episode= {
		[1]= "Il y a une caisse de patins de feutre à l'entrée. Les miroirs sont voilés et le parquet ciré. Une carte sur le sarcophage : « Ne pas toucher. Protégé par l'État. »",
		[2]= "« Je suis mort en mille huit cent douze, et depuis, je figure à l'inventaire, dit le Comte. Seul le ministère peut me radier. Je vois que vous ne portez pas les patins. »",
		[3]= "Tu expliques qu'il n'y a plus de ministère. Il se tait longtemps. « Et moi qui croyais à la morte-saison. » Avant de partir, il décroche l'arbalète qui l'a toujours manqué et te prie d'écrire un mot dans le livre d'or.",
	},
	choice= {
		[1]= "Descendre au caveau",
		[2]= "Toucher l'objet",
	},
},
hw_gamekeeper= {
	name= "La maison du garde-chasse",
	episode= {
		[1]= "À chaque pleine lune, le registre du garde-chasse porte la même ligne : « Loup, grand. Les traces mènent à la maison. Une fois de plus, je dormais. » Les pièges sont arrivés jusque dans l'entrée.",
		[2]= "« Dès que je l'ai, je viens, dit le garde-chasse. Il est tout près. Je le sens tout le temps. » La lune sort d'un nuage. Il accroche soigneusement sa casquette à son clou.",
		[3]= "Vers le matin, il regarde sa main, puis son moulage de la trace. « Alors, on l'a eu ? » Tu dis que oui. Il l'inscrit au registre, met la date et te remet son fusil.",
	},
	choice= {
		[1]= "Attendre qu'il rentre",
		[2]= "Te mettre entre lui et la porte",
	},
},
hw_warlord= {
	name= "Le tumulus",
	episode= {
		[1]= "L'explosion a emporté le haut du tumulus. Dedans, un homme au casque à cornes est assis sur une pierre, en armure complète, l'épée sur les genoux. Ses hommes sont en rangs.",
		[2]= "« On m'a couché ici jusqu'à la dernière bataille. On avait promis de me réveiller. Je me suis réveillé, j'ai mis mes bottes, je suis sorti, et c'était fini. » Il se lève. « Je suis resté couché mille ans. L'armée, ce sera toi. »",
		[3]= "« Ça, c'était une bataille, dit-il. L'autre chose, je ne sais pas ce que c'était. » Il demande qui a gagné l'autre chose, et tu le lui dis. Il hoche la tête, te donne l'épée et congédie ses hommes.",
	},
	choice= {
		[1]= "Entrer dans le tumulus",
		[2]= "Lui offrir sa dernière bataille",
	},
},
halloween_minion_2023_1= {
	name= "Le Croque-mitaine",
	episode= {
		[1]= "« Quelque chose soupire dans la cave. » Le Croque-mitaine est assis derrière les tonneaux. Avant, il vivait sous les lits et effrayait les enfants. Ceux d'aujourd'hui lui jettent un coup d'œil et demandent s'il se mange.",
		[2]= "Trois heures durant, tu expliques de quoi les gens ont peur maintenant. Le soir venu, il a appris à crépiter comme un dosimètre. En haut, quelqu'un lâche un plateau. Le Croque-mitaine te fait cadeau de son ancien visage.",
		[3]= "Il sort dans la cour avec le masque de loup, et une fillette pousse un cri, par politesse. Il revient transformé. Son ancien visage ne lui servira plus ; il est à toi.",
	},
	choice= {
		[1]= "Lui donner des leçons",
		[2]= "Lui donner un masque",
	},
},
hw_kikimora= {
	name= "Le marais asséché",
	episode= {
		[1]= "On a asséché le marais à temps pour un congrès du Parti. La Kikimora est assise dans la dernière flaque, les pieds repliés, et les noyés, qui n'ont plus où se coucher, arpentent le fossé. « Pas de logement, pas de travail. »",
		[2]= "Les noyés s'effondrent en travers du fossé, et ça fait un barrage. Au matin, on a de l'eau aux chevilles. La Kikimora essaie sa voix, et ça te fait froid dans le dos.",
		[3]= "Tu combles le fossé. L'eau revient doucement, comme on rentre de l'hôpital. « Passe me voir, dit la Kikimora. Mais ne mets pas le pied là où ça a l'air sûr. »",
	},
	choice= {
		[1]= "Coucher les noyés pour de bon",
		[2]= "Combler le fossé",
	},
},
hw_clown= {
	name= "Le chapiteau",
	episode= {
		[1]= "Le clown joue tous les soirs. Pendant trente ans, il a voulu des rires, et les enfants pleuraient toujours. La troupe ne le laissera pas quitter la piste avant qu'une âme vivante ait regardé le numéro jusqu'au bout.",
		[2]= "La troupe se disperse dans ses roulottes. Tu parles au clown d'un poste où les larmes comptent dans le plan. « Alors, depuis le début, j'étais bon ? » Il te donne son garçon de piste.",
		[3]= "Le numéro dure six heures. Tu n'as jamais rien vu de plus affreux, et tu le lui dis. Il te demande de le mettre par écrit, pour la Faucheuse, et te donne son garçon de piste.",
	},
	choice= {
		[1]= "Disperser la troupe",
		[2]= "Regarder jusqu'au bout",
	},
},
hw_mummy= {
	name= "La réserve du musée",
	episode= {
		[1]= "La Momie a été prêtée pour une exposition, jusqu'en novembre, et jamais réclamée. Cet automne-là, ses bandelettes sont allées à l'hôpital ; l'idée était d'elle. Maintenant, elle est nue et ne veut pas sortir de sa vitrine. Les infirmiers arpentent toujours le couloir, et l'armoire à pansements est à eux.",
		[2]= "Ses bandelettes sont dans l'armoire, lavées et roulées, avec un mot : « À rendre, merci. » Le mot, elle le garde. Toi, tu reçois le masque de la vitrine voisine.",
		[3]= "Tu l'emmaillotes comme on t'a appris, du plus étroit au plus large. Elle s'examine dans la vitre et trouve qu'en trois mille ans, la gaze a bien baissé. Elle t'invite à prendre le masque de la vitrine voisine. De toute façon, c'est un faux.",
	},
	choice= {
		[1]= "Forcer le passage jusqu'à l'armoire",
		[2]= "Prendre tes propres bandages",
	},
},
hw_ghost= {
	name= "La maison disparue",
	episode= {
		[1]= "De la maison, il ne reste que le poêle. Le Fantôme marche à l'étage, dans le vide, en contournant l'armoire. En bas, des diables errants se sont installés et le singent.",
		[2]= "Il descend l'escalier en tenant la rampe. « J'irais bien chez cette Faucheuse. Mais si la famille revient et qu'il n'y a personne ? »",
		[3]= "Au charbon, tu écris sur le poêle : « Grand-père est au travail, retour à l'automne. » Il relit, corrige la virgule et ferme la porte à clé derrière lui.",
		[4]= "Tu descelles la porte du poêle, et le Fantôme s'y installe avec tout l'étage. Au Diable honnête, on la mettra près de la fenêtre qui donne sur la route.",
	},
	choice= {
		[1]= "Expulser les locataires",
		[2]= "Laisser un mot",
		[3]= "Emporter un bout de la maison",
	},
},
job_undertaker= {
	name= "La cour du croque-mort",
	episode= {
		[1]= "Le croque-mort est mort avec des commandes en retard. Les clients sont venus en personne et attendent dans la cour, leur reçu à la main. Il n'a plus de planches.",
		[2]= "Les clients se couchent comme ils sont. Le croque-mort passe avec son mètre et dit à chacun que c'est mieux ainsi, ça respire.",
		[3]= "Tu cloues, et lui te passe les clous. Le dernier cercueil est trop court de deux doigts. « C'est le mien, dit-il. Je replierai les pieds. »",
	},
	choice= {
		[1]= "Les coucher sans cercueil",
		[2]= "Clouer les cercueils qui manquent",
	},
},
job_hw_night_shift= {
	name= "L'équipe de nuit",
	episode= {
		[1]= "L'atelier n'a ni courant ni toit, mais l'équipe est à ses machines. Personne ne peut partir avant la relève. Tous se tournent vers toi.",
		[2]= "Le contremaître tombe en dernier. Il a le temps de te noter absent.",
		[3]= "Tu passes huit heures devant une machine morte. Les ouvriers se lavent les mains avec un savon sec et sortent un à un par la loge. Passé la loge, on ne les voit plus.",
	},
	choice= {
		[1]= "Fermer l'atelier",
		[2]= "Prendre la relève",
	},
},
job_hw_last_bus= {
	name= "Le dernier bus",
	episode= {
		[1]= "Le bus est dans le fossé depuis cet après-midi-là. Toutes les places sont prises. « C'est encore long ? » demande quelqu'un derrière une vitre.",
		[2]= "Tu annonces que c'est le terminus. Les passagers le prennent comme ils le prenaient de leur vivant. Ensuite, c'est calme.",
		[3]= "Tu nettoies les bougies d'un moteur sans pistons, et il démarre. Le bus reste dans le fossé, et la lumière de ses vitres s'éloigne sur la route. Quelqu'un t'a fait passer cinq kopecks.",
	},
	choice= {
		[1]= "Faire descendre les passagers",
		[2]= "Regarder le moteur",
	},
},
job_hw_queue= {
	name= "La file d'attente",
	episode= {
		[1]= "Il y a une queue devant l'épicerie brûlée du village. Les gens ont leur numéro écrit dans la paume, ceux qui ont une paume. On dit qu'il va y avoir du sel.",
		[2]= "Tu passes devant tout le monde, et le reste se fait tout seul. La dernière, en tombant, te prie de retenir qu'elle est derrière le monsieur à la casquette.",
		[3]= "Tu passes derrière le comptoir et sers une pincée par tête. Chacun la prend, fait trois pas et s'effrite. Il y en a pour tout le monde, ce que personne ici n'a jamais vu.",
	},
	choice= {
		[1]= "Griller la file",
		[2]= "Servir du sel",
	},
},
job_hw_masquerade= {
	name= "Le bal masqué",
	episode= {
		[1]= "Au club du village, c'est le bal d'automne. Les diables sont venus déguisés en humains : un comptable, un agronome, deux trayeuses. Ils s'appliquent, mais ce n'est pas très ressemblant.",
		[2]= "Tu allumes la lumière. Le bal finit en bagarre, et là, enfin, c'est ressemblant.",
		[3]= "Tu danses jusqu'au chant du coq. Le prix du meilleur humain va à un autre : le jury t'a trouvé trop sombre. Tout le monde rentre content.",
	},
	choice= {
		[1]= "Arrêter la fête",
		[2]= "Mettre un masque et danser",
	},
},
job_hw_lights= {
	name= "Les petites lumières",
	episode= {
		[1]= "De petites lumières errent dans le champ. Elles sont censées égarer les voyageurs, mais il n'en passe plus, et ce sont elles qui se sont perdues. Quelque chose d'affamé les suit.",
		[2]= "Quand c'est fini, les lumières sortent de sous les mottes. Tu leur montres où est le nord. Elles te remercient et partent vers le sud.",
		[3]= "Elles se rassemblent autour du feu et se perchent sur les braises comme des poules. Au matin, les braises sont froides, et la Faucheuse n'a plus qu'à ramasser.",
	},
	choice= {
		[1]= "Attendre ce qui les suit",
		[2]= "Leur allumer un feu",
	},
},
job_hw_sleeper= {
	name= "L'abri",
	episode= {
		[1]= "Le gardien de l'abri s'est allongé cinq minutes, et la sirène a sonné. Ceux à qui il devait ouvrir sont debout autour de son lit et chuchotent. Il a beaucoup grandi en dormant, et il va se retourner.",
		[2]= "Il ouvre un œil et demande si c'était un exercice. Tu dis que oui. Il le note au registre, avec l'heure, et fait entrer tout le monde.",
		[3]= "Au troisième coup, ils se regardent, puis regardent la porte. Ils rentrent chez eux, immeuble par immeuble. Lui dort toujours, et il n'y a plus personne pour le réveiller.",
	},
	choice= {
		[1]= "Frapper avant qu'il se réveille",
		[2]= "Sonner la fin d'alerte sur un rail",
	},
},
job_hw_battery= {
	name= "La batterie",
	episode= {
		[1]= "Deux canons tiennent ce gué depuis la dernière guerre, pas la tienne. Les servants te prennent pour un inspecteur, t'assoient sur le parapet et te donnent une gamelle. Ici les invités ne se battent pas, et l'attaque est prévue après la soupe.",
		[2]= "Le gué est tranquille. Tu lis un ordre de relève que tu inventes au fur et à mesure. Le commandant cherche la signature, trouve la tienne et salue.",
		[3]= "Tu remontes du gué avec les bottes trempées. On t'a gardé la soupe au chaud. Au matin, il reste neuf creux dans l'herbe et une gamelle propre.",
	},
	choice= {
		[1]= "Regarder depuis le parapet",
		[2]= "Descendre toi-même au gué",
	},
},
halloween_frightening= {
	name= "Faire peur à quelqu'un",
	episode= {
		[1]= "« Faire peur aux gens ? Vas-y. Ça leur fait du bien d'avoir peur d'une chose qui ôte son masque après. Mais laisse la sentinelle tranquille, elle tirera. » Avec les lambeaux que laissent les monstres, on peut coudre un masque, bon pour une seule sortie.",
		[2]= "Tu surgis de derrière le tas de bois. La cuisinière crie longtemps et avec délice, comme elle n'a pas crié depuis des années, puis te chasse à coups de torchon. Le masque n'y survit pas.",
		[3]= "Tu regardes par la fenêtre des bains. Huit hommes sortent en courant dans la cour, se comptent et rient à en avoir le hoquet. Ils te prennent le masque pour effrayer le neuvième.",
		[4]= "Un garçon de cinq ans lève les yeux vers toi. « Un vrai, il a les oreilles pas pareil. » Il a un peu peur, par politesse, et t'échange le masque contre un bonbon.",
	},
	choice= {
		[1]= "Mettre un masque et sortir",
	},
},
post_halloween_frightening= {
	name= "Un masque hors saison",
	episode= {
		[1]= "« La fête est finie. Mais le museau de loup dans ton sac ferait l'affaire des enfants, ils montent une pièce. Dieu sait pourquoi, il y a beaucoup de loups. »",
		[2]= "Les enfants emportent le masque en courant. Ta paie, un bonbon, arrive à petits pas, et l'on voit que le papier a été ouvert en route.",
	},
	choice= {
		[1]= "Leur donner le masque",
	},
},
hw_clock_start= {
	episode= {
		[1]= "Une cabine téléphonique sonne dans un champ. Son fil est coupé. « Au quatrième top, il sera exactement quatorze heures sept, dit une voix de femme. Je suis désolée. Depuis sept ans, il est toujours cette heure-là. Vous ne seriez pas mécanicien ? »",
		[2]= [[« Les gens avaient reçu du temps et n'ont pas pu s'en servir. Ce temps ne s'est pas perdu. Il a caillé, et il marche. Tant qu'on ne l'aura pas mis en pièces, je ne pourrai pas dire “quatorze heures huit”. Il vous faudra du fil de fer et quelques os. »]],
	},
	choice= {
		[1]= "Dire que si",
	},
},
hw_clock_booth= {
	name= "La cabine téléphonique",
	episode= {
		[1]= "Tu raccordes le fil et le mets à la terre sur les os. La voix se rapproche, et une femme bien coiffée apparaît dans la vitre de la cabine. « Zoïa Karlovna, horloge parlante. Vérifiez le retour de monnaie. »",
		[2]= "Maillon après maillon, une chaîne argentée sort de la fente. « Elle était au dernier chasseur. Lui aussi disait qu'il avait tout son temps. »",
	},
	choice= {
		[1]= "Vérifier",
	},
},
hw_clock_yard= {
	name= "Trois hommes et leurs montres",
	episode= {
		[1]= "Trois morts, devant la grille, secouent leur poignet. À chacun il a manqué quelques secondes : pour finir une phrase, atteindre une porte, baisser la tête.",
		[2]= "Les secondes s'échappent d'eux comme de la petite monnaie. L'un finit sa phrase : « … et prends du pain. » La piste des autres mène au village.",
	},
	choice= {
		[1]= "Les arrêter",
	},
},
hw_clock_minute= {
	name= "Les minutes",
	episode= {
		[1]= "Quatre boules de la taille d'un chien roulent dans la rue. Ce sont des minutes : « encore cinq minutes », « j'arrive », « attends une minute ». Elles font tic-tac et elles mordent.",
		[2]= "Dans tout le village, des bouilloires qui n'existent pas se mettent à siffler. Puis quelqu'un les retire du feu.",
	},
	choice= {
		[1]= "Casser les minutes",
	},
},
hw_clock_hour= {
	name= "Les heures",
	episode= {
		[1]= "La salle d'attente est pleine des heures que les gens comptaient y passer. Elles ont pris tous les bancs et ne veulent pas se pousser.",
		[2]= "Une aiguille tombe de l'horloge de la gare. De près, c'est une vraie main. Le téléphone sonne au guichet. « Prenez-la, elle servira, dit Zoïa Karlovna. Je vais chercher la suite. Donnez-moi un jour. »",
	},
	choice= {
		[1]= "Vider la salle",
	},
},
hw_clock_day= {
	name= "Les jours",
	episode= {
		[1]= "Des jours de congé se bousculent dans la cour de l'usine. On les avait gardés des années, pour plus tard. Le dernier chasseur est couché sous l'un d'eux.",
		[2]= "Ça sent la rivière, le potager, la noce de quelqu'un dans une autre ville. Le chasseur n'a plus besoin de son armure. Il a l'air reposé.",
	},
	choice= {
		[1]= "Prendre les congés",
	},
},
hw_clock_year= {
	name= "Les années",
	episode= {
		[1]= "Troupe numéro trois : trente-deux enfants, à qui il restait une soixantaine d'années chacun. Les années sont alignées sur l'esplanade, plus hautes que les pins. Elles sont toutes neuves.",
		[2]= "Le temps d'un souffle, la clairière est pleine d'adultes : chauves, à lunettes, avec des landaus. Ils s'observent et se reconnaissent. Sur le sable reste une pierre sombre. Le téléphone du bureau sonne, mais personne ne parle.",
	},
	choice= {
		[1]= "Avancer sur l'esplanade",
	},
},
hw_clock_rest= {
	name= "Tout le reste",
	episode= {
		[1]= "Tout le reste rôde au pied de la tour de l'horloge mère. « Le mien est là-dedans aussi, dit Zoïa Karlovna, dans un combiné sur un poteau. Dix-neuf ans, avec des petits-enfants. Ne regardez pas, tapez. »",
		[2]= "Le balancier bouge. Le fusil électrique qui le retenait est encore tiède, et tient bien en main. « Au quatrième top, il sera exactement quatorze heures huit », dit le combiné. Puis il y a quatre tops.",
	},
	choice= {
		[1]= "Relancer l'horloge",
	},
},
hw_post_start= {
	episode= {
		[1]= "Un facteur est assis sur le bas-côté. À travers lui, on lit la borne kilométrique. « Encore cinq lettres, et mes jambes sont là-bas, sous le bouleau. Tu me ferais la tournée ? Les adresses ont pâli, mais à l'automne elles ressortent. »",
		[2]= "Il te remet les lettres mais garde la sacoche. La sacoche gronde doucement. « Elle viendra plus tard. Il lui faut le temps de s'habituer à quelqu'un. »",
	},
	choice= {
		[1]= "Prendre les lettres",
	},
},
hw_post_pension= {
	name= "La première adresse",
	episode= {
		[1]= "Une vieille femme attend au portail, et l'herbe pousse à travers ses galoches. La lettre est de son fils. Elle fait quatre lignes, dont trois pour dire que cette fois non plus il ne pourra pas venir.",
		[2]= "« Il était donc vivant, dit-elle. Et il n'avait pas bu, ça se voit à l'écriture. » Elle emporte la lettre chez elle, et le portail se referme enfin.",
		[3]= "Tu lis deux heures durant : son travail, son appartement, une petite-fille. Elle écoute en regardant les quatre lignes de la feuille. « Bien tourné, dit-elle. Pense à écrire aux tiens. »",
	},
	choice= {
		[1]= "La lire telle quelle",
		[2]= "La rallonger",
	},
},
hw_post_library= {
	name= "La deuxième adresse",
	episode= {
		[1]= "Un rappel de la bibliothèque : rendre le livre immédiatement. Le destinataire est assis sur l'appui de fenêtre d'une maison écroulée. Le livre est sur ses genoux, et le mort n'a rien pour tourner la page. Il en reste onze.",
		[2]= "Tu regardes la fin et lui dis que c'était le jardinier. « Je m'en doutais », dit-il avec haine, et il disparaît.",
		[3]= "Il lit lentement et fait signe quand il faut tourner. À la dernière page, l'appui de fenêtre est vide. Tu finis quand même.",
	},
	choice= {
		[1]= "Lui dire comment ça finit",
		[2]= "Lui tourner les pages",
	},
},
hw_post_soldier= {
	name= "La troisième adresse",
	episode= {
		[1]= "Une sentinelle garde un dépôt dont il ne reste que la porte. La lettre est de sa fiancée : elle en épouse un autre et lui demande de ne pas faire de bêtises. « En service, on ne lit pas, dit-il. Qu'est-ce que ça dit ? »",
		[2]= "« Avec Vitia, alors ? » Il réfléchit. « Bon, au moins elle n'a pas été seule. » Il te cède son poste et sa lanterne. Dans la lanterne, quelque chose se retourne et s'installe.",
		[3]= "« Elle attend ? Alors je reste encore un peu. » Il te regarde de plus près. « Tu ne sais pas mentir, l'ami. Bon. Prends la lanterne, je voyagerai dedans. »",
	},
	choice= {
		[1]= "Lui dire la vérité",
		[2]= "Dire qu'elle attend",
	},
},
hw_post_frost= {
	name= "La quatrième adresse",
	episode= {
		[1]= "Celle-ci est un retour : « Au Père Gel », destinataire inconnu. L'expéditeur, une toute petite lumière, est assis sur le perron d'une maison brûlée. Il avait demandé un cheval. Pas forcément un vrai.",
		[2]= "Tu barres « inconnu », tu écris « accepté » et tu dis que ce sera là pour l'hiver. La lumière demande combien de dodos. Tu dis un.",
		[3]= "Le cheval ressemble un peu à un chien. Tu le poses sur la marche et te tournes pour ranger le couteau. Tu entends quelque chose de petit s'éloigner au trot.",
	},
	choice= {
		[1]= "Accepter la commande",
		[2]= "Sculpter un cheval",
	},
},
hw_post_own= {
	name= "La cinquième adresse",
	episode= {
		[1]= "La dernière adresse est le bureau de poste lui-même. Le facteur y est déjà, sur les marches. La lettre est pour lui. « Trente ans que j'en porte, et jamais une pour moi. J'ai cru à une erreur, je ne l'ai pas ouverte. »",
		[2]= "La lettre vient de toute sa tournée : quarante signatures. On lui souhaite une bonne retraite et on le prie de ne plus sortir par un temps pareil. Il lit jusqu'au dernier nom. Sa casquette reste sur les marches, et de sous le perron, la sacoche te regarde.",
	},
	choice= {
		[1]= "Lui faire signer le reçu",
	},
},
}
