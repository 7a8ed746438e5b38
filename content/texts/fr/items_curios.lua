return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "Démonter",
	melt= "Fondre",
	burn= "Brûler",
	play= "Jouer",
	patience= "Faire une réussite",
	listen= "Écouter",
	tune= "Chercher une station",
	teaParty= "Allumer le samovar",
	bathe= "Prendre un bain",
	search= "Fouiller",
	bury= "Enterrer",
	cover= "Couvrir de terre",
	loadFilm= "Charger la pellicule",
	develop= "Développer",
	fix= "Fixer",
	rinse= "Rincer",
	light= "Allumer",
	smoke= "Fumer",
	watch= "Regarder",
	pull= "Tirer la ficelle",
	ride= "En route",
	tear= "Déchirer",
	exchange= "Échanger",
	release= "Laisser sortir",
	befriend= "Emmener",
	wrap= "Emballer un cadeau",
	stitch= "Coudre un masque",
	summon= "Invoquer",
	unroll= "Briser le sceau",
	dye= "Teindre",
	extract= "Broyer",
	distil= "Distiller",
	brewPoison= "Faire du désherbant",
	dilute= "Verser en bidons",
	sendWood= "Chercher du bois",
	sendHerbs= "Chercher des herbes",
	sendTrash= "Chercher de la ferraille",
	sendParts= "Chercher des pièces",
	sendPowder= "Chercher de la poudre",
	sendSamples= "Chercher des échantillons",
	takeHaul= "Prendre le butin",
	charge= "Changer les piles",
	rideConfirm= "La colonie la plus proche : <base>. Y aller ?",
	mayBeNeeded= "Ça pourrait encore servir. Démonter quand même ?",
	away= "Les traces s'éloignent du camp. Retour dans deux jours, ici même.",
	back= "De retour, sale et content. Le butin est en tas à côté.",
	reputation= "Mieux on te connaît, plus il sort de choses de sous le comptoir.",
	berserk= "Ni moteur, ni freins, ni explications.",
	coldStill= "L'alambic est froid. Il lui faut un générateur.",
	herbBoxEmpty= "Il ne reste que l'odeur, et même elle soigne le rhume.",
},
diary_sasha_text_parts= {
	"On nous a donné des cahiers pour compter les rations. Celui-ci sera le mien.",
	"Nous sommes soixante-trois à Stepnoï, pour un seul puits.",
	"Boris dit qu'avec de la discipline, nous tiendrons jusqu'au printemps.",
	"Il avait dit la même chose l'an dernier, et il avait eu raison.",
	"La nuit, il y a une lumière dans la steppe, au ras du sol, à l'est.",
	"Les sentinelles ont ordre de ne pas la voir.",
	"Moi, je la vois.",
	"Cinquante-huit. Personne n'est mort : les cinq ne sont plus là, voilà tout, et leurs lits sont faits.",
	"Il y a plus de farine à la réserve qu'avant. C'est moi qui tiens les comptes, je le saurais.",
	"Près de la porte de l'est, des traces de camion. Nous n'avons pas de camion.",
	"J'interroge Boris. Il me regarde longtemps et me dit de refaire mes additions.",
	"Je les refais. Quatre sacs par tête.",
	"Cinquante-quatre.",
	"Tout le monde mange le pain. Moi aussi.",
	"Je crois que tous savent, et que chacun se croit seul à savoir.",
	"Aujourd'hui, on me retire les comptes et on me donne double ration.",
	"J'arrache les pages et je les cache à différents endroits.",
	"La lumière est plus près, ce soir. J'entends le moteur.",
	"Je ne ferai pas mon lit.",
	"Si tu le trouves fait, tu sauras quoi penser.",
},

-- Curios and furniture
children_toys= {
	name= "Jouets",
	description= "Une poule en fer-blanc, un baigneur et cinq poupées russes sur sept. Dans les colonies, il y a de nouveau des enfants.",
},
jewelry= {
	name= "Bijoux",
	description= "Bagues et boucles nouées dans un mouchoir. On les gardait pour les mauvais jours, venus trop vite.",
},
copper_coin= {
	name= "Pièces de cuivre",
	description= "Cinq kopecks : un trajet en métro, ou cinq grammes de métal.",
},
dice= {
	name= "Dés",
	description= "Main gauche contre main droite. La gauche triche.",
},
dice_rare= {
	name= "Dés d'ambre",
	description= "De l'ambre de la Baltique, un moucheron dans le six. Le six sort étrangement souvent.",
},
cards= {
	name= "Cartes à jouer",
	description= "Trente-cinq cartes, et un ticket de tram pour le sept de trèfle.",
},
cards_rare= {
	name= "Cartes laquées",
	description= "Édition de luxe, tranche dorée, peinte comme une boîte de Palekh. Personne n'a jamais osé les distribuer.",
},
watch= {
	name= "Montre-bracelet",
	description= "Remonte-la, et elle reprend comme si de rien n'était.",
},
watch_rare= {
	name= "Montre de commandant",
	description= "Résiste aux chocs, à l'eau et à la nuit. Le dosimètre bat la mesure avec elle.",
},
watch_silver= {
	name= "Montre en argent",
	description= "Sur le couvercle : « Prix d'excellence au tir, 1936 ». Sur qui, ce n'est pas dit.",
},
watch_gold= {
	name= "Montre en or",
	description= "Cadeau de retraite de tout un ministère. Elle perd quatre minutes par jour, et personne ne s'en plaint.",
},
music_record= {
	name= "Disque",
	description= "Airs de danse des républiques sœurs. Il saute au deuxième refrain.",
},
mirror= {
	name= "Miroir",
	description= "Le seul visage humain à deux cents kilomètres à la ronde, et il aurait besoin d'un coup d'éponge.",
},
scales= {
	name= "Balance",
	description= "Elle marque un kilo à neuf cents grammes. Le rêve de tout marchand.",
},
typewriter= {
	name= "Machine à écrire",
	description= "Quatre copies d'un coup. La feuille s'arrête sur « Il n'y a pas lieu de ».",
},
reactor_part= {
	name= "Bloc de réacteur",
	description= "Du bon acier sous une chemise de plomb. Travaille vite et ne t'appuie pas dessus.",
},
waste_paper= {
	name= "Vieux papiers",
	description= "Vingt kilos donnaient droit à un roman de mousquetaires.",
},
guitar= {
	name= "Guitare",
	description= "Un ruban au manche, une blonde en décalcomanie sur la caisse. Trois accords suffisent pour la soirée.",
},
bayan= {
	name= "Accordéon",
	description= "Il a joué à quarante mariages, et s'est fait déchirer à deux.",
},
piano= {
	name= "Piano",
	description= "Quatre hommes l'ont monté au quatrième pour qu'un enfant ait quelque chose à détester.",
},
turntable= {
	name= "Tourne-disque",
	description= "Marche sur piles si l'on plie le bon fil. Tout le monde chante un peu plus grave.",
},
radio= {
	name= "Transistor",
	description= "Tourne-le jusqu'à ce que les voix soient fortes : l'antenne indique la colonie la plus proche.",
},
tv= {
	name= "Téléviseur",
	description= "Les deux chaînes passent ton reflet. La pince pour changer est encore dessus.",
},
vacuum= {
	name= "Aspirateur",
	description= "Forme de fusée, bruit assorti. La poussière d'aujourd'hui le dépasse.",
},
washer= {
	name= "Machine à laver",
	description= "Elle se promenait seule dans la salle de bains. Le moteur a encore de bonnes jambes.",
},
stove= {
	name= "Gazinière",
	description= "Finalement, quelqu'un avait bien fermé le gaz.",
},
freezer= {
	name= "Réfrigérateur",
	description= "Même sans courant, il arrête la chaleur et les rats. Les vivres posés à côté durent plus longtemps.",
},
samovar= {
	name= "Samovar",
	description= "Neuf médailles sur le ventre. De l'eau propre, un peu de bois, et n'importe quelle ruine devient une datcha.",
},
bathtub= {
	name= "Baignoire",
	description= "En fonte. Eau chaude et savon emportent la poussière qui fait crépiter le dosimètre.",
},
furniture= {
	name= "Meubles",
	description= "Trois ans de liste d'attente, une soirée dans le poêle.",
},
carpet= {
	name= "Tapis",
	description= "Toute sa vie au mur. Personne n'a jamais eu le droit de s'y coucher.",
},
mattress= {
	name= "Matelas",
	description= "Rayé, bosselé, tamponné par un camp de pionniers. Bien mieux que le sol.",
},
armchair= {
	name= "Fauteuil",
	description= "Il a gardé la forme de son propriétaire. Vous vous ferez l'un à l'autre.",
},
sofa= {
	name= "Canapé",
	description= "Un ressort t'en veut. Apprends où il habite, et dors comme un ministre.",
},
singer= {
	name= "Machine à coudre",
	description= "Elle a fait deux guerres et coud quatre épaisseurs de bâche. Mieux que n'importe quelle aiguille.",
},
drill_mill= {
	name= "Perceuse à colonne",
	description= "On lui a greffé un pédalier de vélo. Lente, précise, elle vaut une boîte à outils.",
},
metal_lathe= {
	name= "Tour à métaux",
	description= "Avec lui, on fabrique toutes les autres machines. Reste à le traîner jusque chez toi.",
},

-- The dead and their traces
skeleton1= {
	name= "Squelette en manteau",
	description= "Le filet à provisions est toujours enroulé au poignet.",
},
skeleton2= {
	name= "Squelette en bleu de travail",
	description= "Il est resté jusqu'à la fin de son service. Ça tinte dans la poche de poitrine.",
},
skeleton3= {
	name= "Squelette de soldat",
	description= "La relève n'est pas venue. Les cartouchières sont boutonnées.",
},
skeleton4= {
	name= "Squelette en blouse",
	description= "Il y a eu des remèdes dans la sacoche jusqu'au bout. Pas les bons.",
},
skeleton5= {
	name= "Squelette de pillard",
	description= "Trois montres au même bras, et un trou derrière la tête.",
},
human_skeleton= {
	name= "Squelette humain",
	description= "Plus rien à prendre. Mais il reste une chose à faire, si tu as une pelle.",
},
bloody_traces= {
	name= "Traces de sang",
	description= "Quelqu'un a été couché ici. C'était toi.",
},

-- Books
magazine= {
	name= "Magazine",
	description= "Tricoter un béret, réparer un fer à repasser, et comment nous vivrons en l'an 2000.",
},
schoolbook= {
	name= "Manuel scolaire",
	description= "Tous les grands hommes y ont reçu une moustache. Voilà donc à quoi il servira dans la vie.",
},
dusty_book= {
	name= "Livre poussiéreux",
	description= "Ni couverture ni titre, et des calculs dans toutes les marges. Viens-en à bout et gagne un point de recette.",
},
book_fireworks= {
	name= "Pyrotechnie amusante",
	description= "Pour les clubs scolaires, en présence d'un adulte. Tu feras l'affaire.",
},
book_survival= {
	name= "Le Jeune Randonneur",
	description= "L'auteur suppose que tu seras rentré dimanche. Tout le reste est vrai.",
},
book_cookery= {
	name= "La Saine Cuisine",
	description= "À jeun, mieux vaut sauter les planches en couleurs.",
},
book_sewing= {
	name= "Coupe et couture",
	description= "Les patrons sont imprimés les uns sur les autres, comme le plan d'un nœud ferroviaire.",
},
book_steelArms= {
	name= "Escrime à la baïonnette",
	description= "Deux petits bonshommes font la démonstration l'un sur l'autre, quatre-vingt-dix pages durant, sans changer d'expression.",
},
book_thrownArms= {
	name= "Lancer et tir à l'arc",
	description= "Un manuel d'entraîneur. Il ne dit jamais que la cible peut courir vers toi.",
},
book_fireArms= {
	name= "Manuel de tir",
	description= "Le remontage se fait dans l'ordre inverse. Il ne doit pas rester de pièces.",
},
book_explosive= {
	name= "Travaux de démolition",
	description= "Les coins sont brûlés. Le dernier chapitre n'a pas été lu.",
},
book_blacksmith= {
	name= "Le Forgeron de village",
	description= "Toutes les couleurs du fer chaud, du cerise au paille, en photos noir et blanc.",
},
book_mechanics= {
	name= "L'Auto et sa réparation",
	description= "Les pages les plus utiles se repèrent aux traces de pouce.",
},
book_chemistry= {
	name= "Guide du laborantin",
	description= "L'acide dans l'eau, jamais l'eau dans l'acide. Le trou dans la couverture explique pourquoi.",
},

-- Papers and the things of stories
premium_letter= {
	name= "Lettre d'un inconnu",
	description= "Pliée en triangle, comme au front. Adressée « À qui marche encore ».",
	text= "Tu dormais, ou tu étais presque mort ; dans les deux cas, ça me gênait de te réveiller.\n\nJe te laisse un baluchon et l'oiseau. L'oiseau est plus malin que nous deux, laisse-le sortir.\n\nNous sommes allés au sud, puis à l'est, et à chaque poste de contrôle nous avons enterré ce que nous pouvions. Cherche près des barrières. Prends tout, il n'y a plus personne derrière toi.\n\nFais bouillir ton eau.",
},
listOfPatiences= {
	name= "Liste des patients",
	description= "Une copie carbone du bureau des admissions. La plupart des lignes sont barrées à la règle.",
	text= "Pavillon des contagieux. Admis : 214.\n\nAntonov, P. Barré.\nBelykh, N. Barrée.\nVeressova, A., 6 ans. Barrée.\n\nEt ainsi de suite sur cinq feuilles. Vers la fin, trois lignes sont restées intactes, avec une accolade au crayon rouge :\n\n« Pas de fièvre au neuvième jour. Ne pas laisser sortir. Remettre à la commission avec tous leurs papiers. »",
},
doctor_diary= {
	name= "Dictaphone de la doctoresse",
	description= "La bande s'est arrêtée à un doigt de la fin. Les piles tiendront tout juste.",
	text= "« … ça tourne ? Douzième jour. Ce n'est pas le mal des rayons, quoi qu'on nous fasse écrire. Le mal des rayons ne passe pas d'un malade à une infirmière.\n\nQuinzième jour. La commission est venue dans des tenues que nous n'avions vues que sur des affiches. Ils savaient dans quelles salles aller. Ils n'ont pas posé une seule question.\n\nSeizième jour. Trente-neuf quatre. Si quelqu'un entend ceci : leurs formulaires étaient imprimés d'avance. »",
},
shashkovs_letter= {
	name= "Lettre des Chachkov",
	description= "Elle n'a jamais été postée. On l'a laissée sous le sucrier, où la famille regardait toujours en premier.",
	text= "Nous avons attendu tant que nous avons pu. Cette nuit, ils mettent toute notre rue dans le train, une valise par personne. On ne dit pas où, mais il faut des bottes de feutre.\n\nLes tiens sont dans notre wagon, sains et saufs. Nous resterons ensemble et laisserons un mot à chaque arrêt.\n\nNous fermons la maison et remettons la clé où tu sais. Il y a de la confiture à la cave ; finis d'abord le pot entamé.\n\nLes Chachkov",
},
diary_sasha1= {
	name= "Journal de Sacha : début",
	description= "Du papier quadrillé, arraché le long des agrafes. L'écriture est soignée.",
},
diary_sasha2= {
	name= "Journal de Sacha : milieu",
	description= "Ici l'encre s'épuise, et le crayon prend la suite.",
},
diary_sasha= {
	name= "Journal de Sacha",
	description= "Un cahier de toile cirée dont la moitié des pages manque. Les dernières lignes ont été écrites sur les genoux.",
},
achievement_ledokol= {
	name= "Insigne de brise-glace",
	description= "Laiton et émail bleu. Au dos, quelque chose est gravé à l'aiguille.",
	text= "Devant : « Pour une campagne dans les glaces ».\n\nAu dos : « Nous avons hiverné ici à quarante et un. Toi qui portes ceci, compte-toi quarante-deuxième. »",
},
video1_pre= {
	name= "Film non développé",
	description= "Une boîte scellée au chatterton, marquée « N'ouvrir que dans le noir ». Il faut une cuve, du révélateur et du fixateur.",
},
photo_melt1= {
	name= "Révélateur",
	description= "Deux sachets, un grand et un petit. Le révélateur passe en premier.",
},
photo_melt2= {
	name= "Fixateur",
	description= "Il sent le vinaigre, et la salle de bains où papa ne laissait entrer personne.",
},
bachok= {
	name= "Cuve à film",
	description= "De la bakélite noire, une spirale dedans. Le film s'y charge à tâtons, sous un manteau.",
},
bachok2= {
	name= "Cuve chargée",
	description= "Le film est dedans. Maintenant, révélateur et eau propre.",
},
bachok3= {
	name= "Cuve, film développé",
	description= "Ne regarde pas encore. Sans fixateur, la première lumière effacera tout.",
},
bachok4= {
	name= "Cuve, film fixé",
	description= "Il ne reste qu'à rincer et à laisser sécher.",
},
video1= {
	name= "Film développé",
	description= "Pas de projecteur, mais les images se lisent contre le ciel, une à une.",
	text= "Une place de gare, filmée d'une fenêtre. Des gens chargés de baluchons montent dans des camions. Personne ne court.\n\nPlus loin, des hommes en combinaison trient la file en deux. L'un tient une liste. Le même geste, image après image : à gauche, à gauche, à gauche, à droite.\n\nSur les dernières, il lève la tête, droit vers l'objectif. Derrière lui, une portière avec la moitié d'un mot : « …GRÈS ».",
},
npc_varya= {
	name= "Varia",
	description= "Elle marche deux pas derrière, porte ses affaires et ne demande rien.",
},
passenger= {
	name= "Passager",
	description= "Soixante-dix kilos de conseils sur l'itinéraire. Un mot du barman est épinglé à son manteau.",
	text= "Livrer entier. Nourrir deux fois par jour. Ne pas lui prêter d'argent, ne pas le laisser conduire.",
},
supply_crate= {
	name= "Caisse de vivres",
	description= "Une colonie compte les jours jusqu'à son arrivée. Le bordereau est cloué au couvercle.",
	text= "Céréales, 12 kg. Sel, 3 kg. Savon, 10 pains. Allumettes, 40 boîtes.\n\nPesé au départ. Sera pesé à l'arrivée.",
},
delivery_crate= {
	name= "Envoi scellé",
	description= "Ficelle, cire et étiquette. Ni tic-tac ni fuite, et le reste ne te regarde pas.",
	text= "Haut. À remettre en main propre. Si le destinataire est mort, remettre à la personne la plus affectée.",
},
take_stash_crate= {
	name= "Caisse d'une cache",
	description= "De la terre dans chaque fente. Le propriétaire a laissé un mot à la craie.",
	text= "Si c'est moi qui t'envoie, porte-la doucement. Sinon, je connais tes bottes.",
},
place_stash_crate= {
	name= "Caisse à cacher",
	description= "Goudronnée de partout, les instructions glissées sous la poignée.",
	text= "Trois fers de bêche de profondeur. Remettre la motte côté vert en haut. Ne pas marquer l'endroit : la dernière fois, quelqu'un a mis un écriteau.",
},
comrade_stuff= {
	name= "Affaires d'un camarade",
	description= "Un quart, un rasoir, une paire de chaussettes russes et un mot. Tout l'homme est là.",
	text= "Si tu lis ça, garde le rasoir, il est bon. Porte le reste au bar et dis-leur que je ne dois rien à personne.",
},
hazmat= {
	name= "Tenue de l'institut",
	description= "Un numéro d'inventaire dans le dos, une couture qui lâche sous le bras. Elle tiendra le temps d'un couloir.",
},
smoke_bomb= {
	name= "Pot fumigène",
	description= "Vient de l'armoire de la défense civile. Sa date limite est passée avant celle de tout le monde.",
},
cigarette= {
	name= "Dernière cigarette",
	description= "Un peu tordue. Elle a longtemps vécu derrière une oreille.",
},
cigarette_fire= {
	name= "Cigarette allumée",
	description= "Cinq minutes de lumière, visibles à un kilomètre.",
},
coffin= {
	name= "Cercueil",
	description= "Le client n'est jamais venu. Sec, capitonné, à l'abri du vent, si l'on n'est pas superstitieux.",
},
shotgun_parts= {
	name= "Pièces de fusil",
	description= "La crosse d'un fusil, la platine d'un autre, et le canon d'aucun.",
},

-- Chests and presents
premium_starter_set= {
	name= "Baluchon d'un inconnu",
	description= "Préparé par quelqu'un qui savait très bien ce qu'est un premier jour. Sa lettre est à la rubrique « Missions ».",
},
daily_crate1= {
	name= "Ration du jour",
	description= "De l'eau, une conserve, et quelque chose du tiroir personnel du magasinier.",
},
weapon_crate= {
	name= "Caisse d'armes",
	description= "Verte, poignées de corde, plombs intacts. Elle sent la graisse.",
},
premium_chest1= {
	name= "Cache de survivants n° 1",
	description= "Un bidon à lait enfoncé dans la mousse. Sur le couvercle : « Prends, tu en as plus besoin que moi ».",
},
premium_chest2= {
	name= "Cache de survivants n° 2",
	description= "Une boîte à outils sous la barrière, enveloppée d'un ciré.",
},
premium_chest3= {
	name= "Cache de survivants n° 3",
	description= "Dessus, à la craie : « À partir d'ici, couvre-toi le visage ».",
},
premium_chest4= {
	name= "Cache de survivants n° 4",
	description= "La malle d'un forestier, avec une chaîne de vélo pour cadenas.",
},
premium_chest5= {
	name= "Cache de survivants n° 5",
	description= "Elle vient d'un poste de contrôle qui n'est plus sur aucune carte.",
},
premium_chest6= {
	name= "Cache de survivants n° 6",
	description= "Une caisse de pêcheur. On s'est assis dessus bien des hivers.",
},
premium_chest7= {
	name= "Cache de survivants n° 7",
	description= "Le coffre d'un chef de train, un porte-verre encore attaché.",
},
premium_chest8= {
	name= "Cache de survivants n° 8",
	description= "Une caisse de la défense civile. Pour une fois, le contenu correspond à l'inventaire.",
},
premium_chest9= {
	name= "Cache de survivants n° 9",
	description= "Un side-car sans sa moto, enterré jusqu'au pare-brise.",
},
premium_chest10= {
	name= "Cache de survivants n° 10",
	description= "Le stérilisateur d'une infirmière de village, le grand.",
},
premium_chest11= {
	name= "Cache de survivants n° 11",
	description= "Une réserve de chasseur, pendue hors de portée des ours.",
},
premium_chest12= {
	name= "Cache de survivants n° 12",
	description= "Une sacoche de convoyeur de fonds. On a jeté l'argent pour faire de la place.",
},
premium_chest13= {
	name= "Cache de survivants n° 13",
	description= "Le coffre d'un routier. L'actrice du couvercle a viré au bleu.",
},
premium_chest14= {
	name= "Cache de survivants n° 14",
	description= "Des partisans ont creusé ce trou. On l'a juste regarni.",
},
premium_chest15= {
	name= "Cache de survivants n° 15",
	description= "Sortie de l'usine par la grande porte, une pièce à la fois.",
},
premium_chest16= {
	name= "Cache de survivants n° 16",
	description= "Une caisse militaire doublée de zinc, soudée de partout.",
},
premium_chest17= {
	name= "Cache de survivants n° 17",
	description= "Un fût de pétroliers à double fond.",
},
premium_chest18= {
	name= "Cache de survivants n° 18",
	description= "Soudée en blindage de char par quelqu'un qui n'avait rien d'autre.",
},
premium_chest19= {
	name= "Cache de survivants n° 19",
	description= "Une caisse de bât de géologues. Les échantillons ont cédé la place à mieux.",
},
premium_chest20= {
	name= "Cache de survivants n° 20",
	description= "La capsule d'une fusée météo. Tout y est resté sec.",
},
premium_chest21= {
	name= "Cache de survivants n° 21",
	description= "La dernière. Sur le couvercle : « Je ne suis pas allé plus loin. Toi, si ».",
},
miniboss_chest_1= {
	name= "Sac de vagabond",
	description= "Tout ce qu'un homme peut ramasser sans trop se baisser.",
},
miniboss_chest_2= {
	name= "Valise de pillard",
	description= "Fermée d'une ceinture. Rien là-dedans n'appartient à son propriétaire.",
},
miniboss_chest_3= {
	name= "Malle de meneur",
	description= "Sa part, et une partie de celle des autres.",
},
miniboss_chest_4= {
	name= "Coffre de fourrier",
	description= "D'après les papiers, tout cela a été mangé par les souris.",
},
miniboss_chest_5= {
	name= "Caisse noire",
	description= "Trois cadenas pour trois amis. Toutes les clés étaient sur le même.",
},
miniboss_chest_6= {
	name= "Coffre-fort d'ataman",
	description= "Tout ce qui valait quelque chose dans la province a fini là-dedans.",
},
ny_chest_1= {
	name= "Sac de friandises",
	description= "Ce qu'on reçoit après la fête des enfants, si l'on récite son poème.",
},
ny_chest_2= {
	name= "Coffret givré",
	description= "Le couvercle a gelé. Souffle sur les charnières.",
},
ny_chest_3= {
	name= "Coffre de glace",
	description= "Une forme sombre se devine à travers les parois. Par chance, elle ne bouge pas.",
},
gift_trade_ny2021= {
	name= "Cadeau volé",
	description= "Les brigands n'en étaient qu'au ruban. Le nom de l'étiquette a coulé.",
},
christmas_gift= {
	name= "Cadeau du Nouvel An",
	description= "Il attend sous un sapin depuis des années et sent toujours la mandarine.",
},
christmas_gift2= {
	name= "Grand cadeau",
	description= "Le genre que le syndicat gardait pour la direction.",
},
gift2019= {
	name= "Kremlin en carton",
	description= "Une tour à poignée de ficelle. Les chocolats sont au fond, sous les caramels.",
},
gift2019_2= {
	name= "Colis de fête",
	description= "Un par employé, contre signature.",
},
emba_chest1= {
	name= "Conteneur à prélèvements",
	description= "L'étiquette dit « Ne pas secouer », et dessous, au crayon, « sérieusement ».",
},
emba_chest2= {
	name= "Malle d'expédition",
	description= "Les racines en ont fait trois fois le tour sans trouver l'entrée.",
},
emba_ad_box= {
	name= "Colis du Progrès",
	description= "La serrure s'ouvre quand tu as écouté jusqu'au bout un message de l'organisation.",
},
herb_box= {
	name= "Boîte d'herboriste",
	description= "Douze cases, chacune au nom d'un mal plutôt que d'une plante.",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "Billet de caravane",
	description= "Bon pour un passager et ses bagages, de n'importe où à la colonie la plus proche. On te trouvera.",
},
ad_tv= {
	name= "Télé qui marche",
	description= "Branchée sur rien, elle diffuse un tirage au sort. Mieux vaut ne pas y penser.",
},
closed_coupon= {
	name= "Coupon scellé",
	description= "Loterie instantanée : déchirer suivant le pointillé. Tous les billets gagnent, ce qui est louche.",
},
coupon_10= {
	name= "Coupon vert",
	description= "Les soldes sont finis depuis longtemps, mais la boutique le reprend pour dix capsules.",
},
coupon_25= {
	name= "Coupon bleu",
	description= "Nul sans tampon. Il en a deux, et vaut vingt-cinq capsules.",
},
coupon_50= {
	name= "Coupon rouge",
	description= "Moitié prix sur tout, promet-il. La boutique préfère te donner cinquante capsules.",
},
coupon_90= {
	name= "Coupon doré",
	description= "Imprimé par erreur ; l'imprimeur a été renvoyé. Quatre-vingt-dix capsules.",
},
raven_cage= {
	name= "Corbeau en cage",
	description= "Il a compris le loquet depuis longtemps et attend de voir si tu y arriveras.",
},
pumpkin_pet= {
	name= "Citrouille vivante",
	description= "Ces dents, personne ne les a taillées. Elle roule derrière qui la nourrit.",
},
polar_fox= {
	name= "Renarde polaire",
	description= "Elle arrive sans qu'on la voie. Compte tes cuillères.",
},
polar_bear= {
	name= "Ourson blanc",
	description= "Pour l'instant, il se laisse porter. Fais-t'en un ami tant que ça dure.",
},
wolf_lvl1= {
	name= "Louveteau",
	description= "Tout en pattes et en appétit.",
},
wolf_lvl2= {
	name= "Loup d'un an",
	description= "Il ne mâche plus les bottes. Il est passé à leurs propriétaires.",
},
wolf_lvl3= {
	name= "Jeune loup",
	description= "Il vient quand on l'appelle, si c'était sur son chemin.",
},
wolf_lvl4= {
	name= "Loup adulte",
	description= "Tu as beau le nourrir, il regarde toujours la forêt.",
},
wolf_lvl5= {
	name= "Loup aguerri",
	description= "Une oreille déchirée, et pas un geste de trop.",
},
wolf_lvl6= {
	name= "Chef de meute",
	description= "Il te considère comme sa meute. C'est un honneur.",
},

-- Things of the seasons
fireworks= {
	name= "Feu d'artifice",
	description= "À des lieues à la ronde, on saura que tu es vivant et de bonne humeur.",
},
confetti= {
	name= "Canon à confettis",
	description= "Tu en retrouveras dans tes bottes jusqu'en mai.",
},
bengal= {
	name= "Cierge magique",
	description= "Quarante secondes d'enfance. Allume aussi un feu par n'importe quel vent.",
},
ny_gift_part= {
	name= "Guirlandes et rubans",
	description= "Les bonshommes de neige en sont bourrés. Dix poignées font un cadeau.",
},
ny_gift= {
	name= "Cadeau fait main",
	description= "Surtout de l'emballage. Dans les colonies, on est content quand même.",
},
ball_summon1= {
	name= "Boule au bonhomme",
	description= "Il y a un bonhomme de neige dedans. Au premier combat, il en sort.",
},
ball_terem= {
	name= "Boule à la maisonnette",
	description= "Regarde par la petite fenêtre avant de dormir : tu te réveilles comme après une nuit sur un poêle chaud.",
},
bear_ball= {
	name= "Boule à l'ours",
	description= "Elle servait de cœur au géant. Avec elle, chaque givré t'en apprend plus.",
},
ice_key= {
	name= "Clé de glace",
	description= "Ouvre le trésor d'une forteresse de glace. D'ici là, elle tient le saucisson au frais.",
},
hw_mask_part= {
	name= "Bout de masque",
	description= "Une oreille, ou peut-être un nez. Il en faut dix pour une tête à effrayer les voisins.",
},
dark_crystal= {
	name= "Cristal sombre",
	description= "Il se souvient de chaque monstre que tu tues, et t'en parle la nuit.",
},
daredevil_skull= {
	name= "Crâne du casse-cou",
	description= "Verse-lui de l'essence et craque une allumette. Le reste de la moto viendra seul.",
},
scroll_random= {
	name= "Parchemin scellé",
	description= "Le texte hésite encore. Il se décidera quand tu briseras le sceau.",
},
scroll_wind= {
	name= "Parchemin du bon vent",
	description= "Lis-le tout haut : où que tu te tournes, tu as le vent dans le dos.",
},
scroll_harvest= {
	name= "Parchemin d'abondance",
	description= "On dirait un rapport au congrès du Parti, sauf que ça se réalise.",
},
scroll_return= {
	name= "Parchemin du retour",
	description= "Une ligne, et te voilà à la porte de la colonie la plus proche, les oreilles qui bourdonnent.",
},
coins= {
	name= "Pièces de sorcière",
	description= "Une frappe que la Faucheuse a retirée de la circulation. Elle les change une pour une.",
},
hunter_sign= {
	name= "Jeton de chasseur",
	description= "On en donnait un par monstre. Une âme colle encore à chacun.",
},
egg_def1= {
	name= "Œuf blanc",
	description= "Cuit dur, il ne demande qu'à être teint. Tous les marchands en ont.",
},
easter_egg_1= {
	name= "Œuf rouge",
	description= "Le champion de la table : il en a cassé six autres.",
},
easter_egg_2= {
	name= "Œuf vert",
	description= "Teint avec ce qu'on met sur les genoux écorchés.",
},
easter_egg_3= {
	name= "Œuf bleu",
	description= "Les coqs le gardent comme s'ils l'avaient pondu.",
},
easter_egg_4= {
	name= "Œuf peint",
	description= "Une semaine de cire et d'épingle. Le manger serait un péché, mais on peut.",
},
easter_egg_5= {
	name= "Œuf d'or",
	description= "Grand-père n'a pas pu le casser, grand-mère non plus. Tiens-le loin des souris.",
},
emba_mushroom= {
	name= "Champignon d'Emba",
	description= "Hier, il marchait. Garde-le dans une poche à part.",
},
emba_biomass= {
	name= "Biomasse",
	description= "Tiède, verte, et un peu plus grosse chaque matin. Le laboratoire prend toutes les quantités.",
},
emba_fuel= {
	name= "Biocarburant",
	description= "Tout diesel s'en contente. Les gaz sentent la soupe aux champignons.",
},
emba_herbicide= {
	name= "Désherbant",
	description= "La seule chose qui fasse reculer les fourrés d'Emba. Garde le vent dans le dos.",
},
emba_extractor= {
	name= "Extracteur",
	description= "Un hachoir classé secret. Champignon à l'entrée, biomasse à la sortie.",
},
pump_dumb= {
	name= "Tête de citrouille",
	description= "Rien que des pépins là-dedans. Pour trois bonbons, elle passera deux jours à rapporter ce que tu montres du doigt.",
},
monopolist_elf= {
	name= "Elfe monopoliste",
	description= "En deux jours, il trouve n'importe quoi, et prend sa part en chocolat. Ne demande pas de reçu.",
},
emba_robot= {
	name= "Robot d'Emba",
	description= "Construit pour des prélèvements sur Vénus. Il considère son poste actuel comme une cure.",
},

-- Money
caps= {
	name= "Capsules",
	description= "Personne n'en fabrique plus, donc tout le monde les prend.",
},
black_ruble= {
	name= "Roubles noirs",
	description= "De vieux billets tamponnés à la suie par une colonie. Bons à l'ouest de l'Oural.",
},
iron_nut= {
	name= "Écrous de fer",
	description= "L'argent des usines de l'Oural. Un faux se reconnaît au boulon.",
},
ration_card= {
	name= "Cartes de rationnement",
	description= "En Sibérie, on ne croit qu'à ce qui se change en pain.",
},
halloween_coin= {
	name= "Pièces de la Faucheuse",
	description= "Elles vont par deux et sont toujours froides.",
},
halloween_soul= {
	name= "Âmes",
	description= "Elles ne pèsent rien et se plaignent un peu. La Faucheuse les paie bien.",
},
ny_balls= {
	name= "Boules de Noël",
	description= "Chacune dans son nid de coton. Il en manque toujours quelques-unes au sapin.",
},
ny_cookie= {
	name= "Biscuits au gingembre",
	description= "Trop précieux pour être mangés. Les merveilles de l'hiver se paient avec.",
},
emba_disk= {
	name= "Disquettes",
	description= "L'œuvre d'une vie, par tranches de 360 kilo-octets. Le Progrès donne des marchandises en échange.",
},
balls= {
	name= "Vieilles boules",
	description= "D'un sapin démonté depuis longtemps.",
},
snow_sign= {
	name= "Jetons de neige",
	description= "Décernés pour hauts faits d'hiver. Ne fondent pas, même en juillet.",
},

-- Symbols
exp= {
	name= "Expérience",
	description= "Ce qui reste quand les bleus s'en vont.",
},
random_item= {
	name= "Quelque chose",
	description= "Tu ne sauras qu'en regardant.",
},
fear= {
	name= "Peur",
	description= "Elle fait bouillir le chaudron de la Faucheuse.",
},
joy= {
	name= "Joie",
	description= "La denrée la plus rare. Elle illumine le sapin.",
},
exp_halloween= {
	name= "Renom de chasseur",
	description= "Les monstres commencent à menacer leurs petits de ta visite.",
},
exp_new_year= {
	name= "Bonnes actions",
	description= "Là-haut, au nord, quelqu'un tient une liste.",
},
exp_emba_event= {
	name= "Recherches",
	description= "Une page de plus au rapport de l'expédition.",
},
exp_easter= {
	name= "Corvées de printemps",
	description= "Le lapin se souvient de qui l'a aidé.",
},
exp_ally_raven= {
	name= "Expérience du corbeau",
	description= "Il savait déjà tout ça, évidemment.",
},
exp_ally_wolf= {
	name= "Expérience du loup",
	description= "Une cicatrice de plus sous le poil.",
},
exp_ally_pumpkin= {
	name= "Expérience de la citrouille",
	description= "Elle mûrit.",
},
exp_ally_polar_fox= {
	name= "Expérience de la renarde",
	description= "Chaque fois, elle approche plus doucement.",
},
exp_ally_polar_bear= {
	name= "Expérience de l'ours",
	description= "L'essentiel part dans les épaules.",
},
rep_olonec= {name= "Réputation à Olonets"},
rep_leningrad= {name= "Réputation à Leningrad"},
rep_tver= {name= "Réputation à Tver"},
rep_ryazan= {name= "Réputation à Riazan"},
rep_tula= {name= "Réputation à Toula"},
rep_briansk= {name= "Réputation à Briansk"},
rep_kiev= {name= "Réputation à Kiev"},
rep_voronej= {name= "Réputation à Voronej"},
rep_rostov= {name= "Réputation à Rostov"},
rep_arzamas= {name= "Réputation à Arzamas"},
rep_izhevsk= {name= "Réputation à Ijevsk"},
rep_chelyabinsk= {name= "Réputation à Tcheliabinsk"},
rep_sverdlovsk= {name= "Réputation à Sverdlovsk"},
rep_magnitogorsk= {name= "Réputation à Magnitogorsk"},
rep_tymen= {name= "Réputation à Tioumen"},
rep_surgut= {name= "Réputation à Sourgout"},
rep_kurgan= {name= "Réputation à Kourgan"},
rep_omsk= {name= "Réputation à Omsk"},
rep_novosibirsk= {name= "Réputation à Novossibirsk"},
rep_krasnoyarsk= {name= "Réputation à Krasnoïarsk"},
rep_irkutsk= {name= "Réputation à Irkoutsk"},
}
