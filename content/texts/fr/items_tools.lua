return {
-- What is done with tools, fires and machines, and what becomes of them
handiwork= {
	takeApart= "Démonter",
	confirmApart= "Démonter ? Impossible de remonter ensuite.",
	unravel= "Détricoter",
	tear= "Déchirer",
	clean= "Dérouiller",
	wash= "Laver les habits",
	sharpen= "Affûter",
	charge= "Recharger",
	pedal= "Recharger en pédalant",
	squeeze= "Pomper",
	newBatteries= "Changer les piles",
	swapBattery= "Changer la batterie",
	refuel= "Faire le plein",
	drain= "Vider le réservoir",
	blast= "Faire sauter la roche",
	stunFish= "Pêcher à l'explosif",
	rubFire= "Feu par friction",
	kindle= "Allumer",
	feed= "Remettre du bois",
	feedCoal= "Remettre du charbon",
	feedFlame= "Nourrir la flamme",
	smelt= "Charger et allumer",
	tap= "Sortir le métal",
	filter= "Purifier l'eau",
	newCharcoal= "Changer la charge",
	build= "Bâtir",
	built= "Achevé",
	smelted= "Fonte terminée",
	wentOut= "Éteint",
	ranDry= "À sec",
	ranFlat= "À plat",
	clogged= "Encrassé",
	damagedVehicle= "Ça n'ira pas plus loin seul. Avec des pièces et de la patience, si.",
	brokenTool= "Trop bon pour être jeté. Ça se répare encore.",
	flatLight= "Pas une lueur. La lampe est intacte, elle n'attend que sa charge.",
	flatWelder= "L'électrode ne fait que coller. Il faut une batterie neuve ou un générateur.",
},

-- Any tool of a kind
knife_tag= "Couteau",
axe_tag= "Hache",
blade_tag= "Couteau ou hache",
firearm_tag= "Arme à feu",
shovel_tag= "Pelle",
needle_tag= "Aiguille",
pan_tag= "Marmite",
anvil_tag= "Enclume",
fire_source= "De quoi faire du feu",
power_tag= "Source de courant",
fishing_rod_tag= "Canne à pêche",
spirits_tag= "Alcool fort",
smoke_tag= "De quoi fumer",
seed_tag= "Graines",
meat_can_tag= "Conserve de viande",
hw_mask_tag= "Masque",

-- Materials and parts
wood= {
	name= "Bois",
	description= "De la chaleur, des murs et la moitié des outils.",
},
flint= {
	name= "Silex",
	description= "Il donne des tranchants et des étincelles. L'humanité s'en est longtemps contentée.",
},
stone= {
	name= "Pierre",
	description= "Une des rares choses dont la guerre ait augmenté la quantité.",
},
clay= {
	name= "Argile",
	description= "Colle aux bottes, à la bêche et, avec de la chance, à elle-même.",
},
sand= {
	name= "Sable",
	description= "Pour le mortier, le verre et les filtres. Le reste finit dans ton assiette.",
},
coal= {
	name= "Charbon",
	description= "Une forêt qui a longtemps attendu de brûler.",
},
ash= {
	name= "Cendre",
	description= "Lessive, verre et salpêtre commencent par le feu d'hier.",
},
resin= {
	name= "Résine",
	description= "Le pin ferme ses plaies avec. Ça marche aussi sur les bateaux.",
},
string= {
	name= "Fil",
	description= "Pour les boutons, les voiles et la peau.",
},
rope= {
	name= "Corde",
	description= "On n'en a jamais trop.",
},
trapie= {
	name= "Chiffons",
	description= "Une chemise jadis. Bientôt un bandage.",
},
rags2= {
	name= "Tissu",
	description= "Une pièce entière, sans un trou. Quel dommage de la couper.",
},
bresent= {
	name= "Bâche",
	description= "Tient debout toute seule et arrête la pluie.",
},
animal_skin= {
	name= "Peau brute",
	description= "À tanner sans tarder.",
},
boiled_skin= {
	name= "Peau bouillie",
	description= "Raide comme du contreplaqué, mais elle ne sent plus.",
},
prepared_skin= {
	name= "Cuir",
	description= "Bottes, ceintures, armures.",
},
bone= {
	name= "Os",
	description= "Aiguilles, colle, bouillon.",
},
chitin= {
	name= "Chitine",
	description= "Une plaque d'insecte gros comme un veau. Plus légère que le fer, à peine plus tendre.",
},
wax= {
	name= "Cire",
	description= "Sent le miel et l'église. Les abeilles étaient contre.",
},
bee_queen_head= {
	name= "Tête de reine des abeilles",
	description= "Cinq yeux, et tous se souviennent de toi. Les acheteurs paient bien.",
},
scrap_metal= {
	name= "Ferraille",
},
x_can= {
	name= "Boîte vide",
	description= "Léchée jusqu'au métal. Quart, lampe ou marmite, selon les besoins.",
},
lead= {
	name= "Plomb",
	description= "Un métal tendre pour des temps durs.",
},
copper= {
	name= "Cuivre",
	description= "Tiré des murs au mètre.",
},
iron= {
	name= "Fer",
	description= "Lourd, honnête, colérique à la forge.",
},
aluminium= {
	name= "Aluminium",
	description= "Le métal des avions et des cuillères de cantine.",
},
steel= {
	name= "Acier",
	description= "Du fer qui a fait des études.",
},
titan_ore= {
	name= "Minerai de titane",
	description= "Une lourde pierre noire. Aucun feu ordinaire ne l'impressionne.",
},
titan= {
	name= "Titane",
	description= "Il allait dans les sous-marins et, par la petite porte, dans les bêches du dimanche.",
},
gold= {
	name= "Or",
	description= "Ça ne se mange pas, ça ne s'affûte pas, et on tue encore pour ça.",
},
metal_plate= {
	name= "Tôle",
	description= "Un toit, une porte ou un plastron. Elle tonne dans tous les cas.",
},
armortile= {
	name= "Plaque de blindage",
	description= "Elle porte une bosse. Quelqu'un en a été très content.",
},
nail= {
	name= "Clous",
	description= "Redressés, ils sont neufs.",
},
screw= {
	name= "Vis",
	description= "Elles servent une par une.",
},
provoloka= {
	name= "Fil de fer",
	description= "Il fait tenir ce qui reste.",
},
water_pipe= {
	name= "Tuyau d'eau",
	description= "Rouillé dehors, solide dedans. Comme beaucoup de gens ici.",
},
tape= {
	name= "Chatterton",
	description= "Il est bleu. Il répare tout.",
},
sandpaper= {
	name= "Papier de verre",
	description= "Enlève la rouille, les bavures et les empreintes.",
},
bone_glue= {
	name= "Colle d'os",
	description= "Tient comme la mort, et en a l'odeur.",
},
glue_tube= {
	name= "Tube de colle",
	description= "Étaler, attendre un quart d'heure, presser fort. Aérer la pièce.",
},
rubber= {
	name= "Caoutchouc",
	description= "Taillé dans des pneus qui n'ont plus nulle part où aller.",
},
rubber_part= {
	name= "Joints",
	description= "Un kopeck de caoutchouc entre toi et une flaque d'huile.",
},
electrodes= {
	name= "Électrodes",
	description= "Garde-les au sec, et ne regarde pas l'arc.",
},
glass= {
	name= "Verre",
	description= "Gare aux doigts.",
},
brick= {
	name= "Brique",
	description= "La maison n'est plus, la brique est comme neuve.",
},
firebrick= {
	name= "Brique réfractaire",
	description= "Pâle, lourde, et indifférente à quinze cents degrés.",
},
cement= {
	name= "Ciment",
	description= "Un sac qui n'a, on ne sait comment, ni pris l'eau ni été volé.",
},
sulfur= {
	name= "Soufre",
	description= "Jaune, puant, prometteur.",
},
saltpeter= {
	name= "Salpêtre",
	description= "Les jardiniers aussi couraient après.",
},
gunpowder= {
	name= "Poudre",
	description= "Garde-la au sec. Garde-la loin du feu. Garde-la.",
},
plastic_explosives= {
	name= "Plastic",
	description= "Se pétrit comme du mastic. Évite d'en mettre aux fenêtres.",
},
oil= {
	name= "Huile de machine",
	description= "Tout ce qui grince en réclame.",
},
sulfuric_acid= {
	name= "Acide sulfurique",
	description= "L'acide dans l'eau, jamais l'inverse. La seule chose que tu aies retenue de l'école.",
},
washing_powder= {
	name= "Lessive",
	description= "Enlève la graisse, le sang et une partie des retombées.",
},
tanning_solution= {
	name= "Bain de tannage",
	description= "Écorce et lessive. Tu auras les mains brunes jusqu'au printemps.",
},
poison= {
	name= "Poison",
	description= "Étiquette le flacon. Puis étiquette-le encore.",
},
cartridge_d4= {
	name= "Douille",
	description= "Elle a déjà dit son mot. On peut la convaincre d'en dire un autre.",
},
capsule= {
	name= "Amorce",
	description= "La plus petite partie du coup, et la plus difficile à trouver.",
},
weapons_parts= {
	name= "Pièces d'arme",
},
gasmask_filter= {
	name= "Filtre de masque à gaz",
	description= "Inspire. Bien. C'était le filtre.",
},
cable= {
	name= "Câble",
	description= "Plus rien n'y passe.",
},
coil= {
	name= "Bobine",
	description= "Une bricole, faute de laquelle une grande chose reste à l'arrêt.",
},
electronic_part= {
	name= "Circuit imprimé",
	description= "Vert, intelligent, mort.",
},
capacitor= {
	name= "Condensateur",
	description= "Gros comme un bocal de cornichons, et rancunier pendant des semaines. Ne touche pas les deux bornes.",
},
batteryaaa= {
	name= "Piles",
	description= "Lèches-en une. Ça pique : elle marche encore.",
},
accumulator= {
	name= "Batterie",
	description= "Douze volts et douze kilos.",
},
accumulator_discharged= {
	name= "Batterie (à plat)",
	description= "En bon état, mais vide. Il lui faut un générateur, ou quatre heures de pédales.",
},
accumulator_broken= {
	name= "Batterie morte",
	description= "Les plaques sont sèches. De l'acide frais la réveillera peut-être ; sinon, c'est une caisse de plomb.",
},
nuclear_battery= {
	name= "Pile nucléaire",
	description= "Sortie d'un phare de l'Arctique. Toujours tiède, ce qui devrait t'inquiéter.",
},
electro_motor= {
	name= "Moteur électrique",
	description= "Vient d'une machine à laver. Tourne-le à la main, il te rend du courant.",
},
electro_motor_big= {
	name= "Gros moteur électrique",
	description= "Il hissait un ascenseur sur neuf étages. Maintenant, c'est toi qui le hisses.",
},
electro_engine= {
	name= "Moteur de traction",
	description= "La force d'un trolleybus, sans les fils.",
},
bicycle_part= {
	name= "Pièces de vélo",
	description= "Chaîne, pignon, et un roulement auquel il manque une bille.",
},
moto_part= {
	name= "Pièces de moto",
	description= "Elles vont sur toutes les marques, avec une lime.",
},
auto_part= {
	name= "Pièces auto",
	description= "On faisait trois ans de queue pour ça. Maintenant, ça traîne au bord de la route.",
},
spark_plug= {
	name= "Bougie d'allumage",
	description= "La chauffer, la gratter, l'insulter. Dans cet ordre.",
},
tire= {
	name= "Pneu",
	description= "Presque lisse, mais il ne se dégonfle pas.",
},
small_engine= {
	name= "Petit moteur",
	description= "Deux temps, cinq chevaux, démarre au onzième coup.",
},
car_engine= {
	name= "Moteur de voiture",
	description= "Quatre cylindres et, les bons jours, tous à la fois.",
},
diesel_engine= {
	name= "Moteur diesel",
	description= "Plus d'une demi-tonne de fonte, prête à tourner à l'huile de lampe.",
},
gas= {
	name= "Essence",
	description= "Personne n'en raffinera plus. Se compte au millilitre.",
},
diesel= {
	name= "Gazole",
	description= "Ce que boivent les gros camions. L'odeur ne quitte plus les manches.",
},

-- Tools
can_opener= {
	name= "Ouvre-boîte",
	description= "La clé de ce que la civilisation a laissé de meilleur.",
},
flint_knife= {
	name= "Couteau de silex",
	description= "Le plus ancien modèle du marché.",
},
kitchen_knife= {
	name= "Couteau de cuisine",
	description= "Les oignons lui manquent.",
},
knife= {
	name= "Couteau",
	description= "Coupe le pain, la corde et la parole.",
},
knife2= {
	name= "Couteau de chasse",
	description= "Numéroté, jadis soumis à permis. Dépouille un élan sans revoir la pierre à affûter.",
},
steel_knife= {
	name= "Couteau d'acier",
	description= "Forgé dans un ressort de camion. Il te rase le bras.",
},
titan_knife= {
	name= "Couteau de titane",
	description= "Ne pèse rien, ne rouille jamais, passera aux héritiers.",
},
flint_axe= {
	name= "Hache de silex",
	description= "Une pierre, un bâton, de la patience.",
},
axe_rust= {
	name= "Hache rouillée",
	description= "Elle mâche plus qu'elle ne fend. Sous la rouille, il y a du bon fer.",
},
axe= {
	name= "Hache",
	description= "Pour le bois, les portes et la première impression.",
},
steel_axe= {
	name= "Hache d'acier",
	description= "Traverse un bouleau aussi facilement qu'on demande son chemin.",
},
titan_axe= {
	name= "Hache de titane",
	description= "La forêt s'usera avant le tranchant.",
},
chainsaw= {
	name= "Tronçonneuse",
	description= "Le bois de l'hiver en une matinée, et tout le district sait où tu es.",
},
hacksaw= {
	name= "Scie à métaux",
	description= "Un cadenas n'est qu'une question de temps.",
},
steel_hacksaw= {
	name= "Scie trempée",
	description= "Passe les barreaux presque sans couiner.",
},
wood_shovel= {
	name= "Bêche en bois",
	description= "Mieux que les mains nues, mais pas longtemps.",
},
shovel= {
	name= "Pelle",
	description= "Jardin ou tombe, ça lui est égal.",
},
steel_shovel= {
	name= "Bêche d'acier",
	description= "Coupe les racines et la terre gelée sans plier.",
},
pickaxe= {
	name= "Pioche",
	description= "À la montagne, il y a du charbon pour qui a les reins solides.",
},
breakage= {
	name= "Pied-de-biche",
	description= "Une seule clé pour toutes les portes de l'Union.",
},
titan_breakage= {
	name= "Pied-de-biche en titane",
	description= "Moitié moins lourd, et c'est toujours la porte qui plie.",
},
explosive_pack= {
	name= "Pétard de mine",
	description= "Carton, poudre et mèche courte. Pour carriers et pêcheurs pressés.",
},
stone_hammer= {
	name= "Marteau de pierre",
	description= "Touche le clou à peu près aussi souvent que le pouce.",
},
hammer= {
	name= "Marteau",
	description= "Avec un peu de bonne volonté, tout est un clou.",
},
instruments_kit= {
	name= "Boîte à outils",
	description= "Toutes les clés, sauf celle qu'il faut.",
},
tools_kit= {
	name= "Trousse universelle",
	description= "Couteau, scie, pince, alêne et clés, chacun dans sa boucle.",
},
titan_tools_kit= {
	name= "Trousse de titane",
	description= "Faite pour une station orbitale. Hache et bêche comprises, en cas de mauvais atterrissage.",
},
rail_anvil= {
	name= "Enclume de fortune",
	description= "Un bloc de ferraille sur une souche. Elle sonne faux mais elle encaisse.",
},
anvil= {
	name= "Enclume",
	description= "Trente kilos de calme.",
},
bone_needle= {
	name= "Aiguille en os",
	description= "Épaisse, émoussée, quarante mille ans de service.",
},
sewing= {
	name= "Aiguille et dé",
	description= "Répare les pantalons et les gens.",
},
instruments_kit2= {
	name= "Nécessaire de couture",
	description= "Une boîte à biscuits. Comme toujours, il n'y a pas de biscuits.",
},
tin_pot= {
	name= "Gamelle de fer-blanc",
	description= "Contient une portion. Au bout de vingt, elle est percée.",
},
clay_pot= {
	name= "Pot d'argile",
	description= "De travers, mais la kacha s'en moque.",
},
pan= {
	name= "Casserole",
	description= "Émaillée, un coquelicot sur le flanc. Le cadeau de mariage de quelqu'un.",
},
cauldron= {
	name= "Chaudron",
	description= "En fonte. Tes petits-enfants y cuisineront, si tu en as.",
},
chem_set= {
	name= "Chimie de fortune",
	description= "Des bocaux, un tuyau et une boîte en guise de brûleur. Garde le vent dans le dos.",
},
instruments_kit3= {
	name= "Trousse de chimiste",
	description= "Des fioles à vraies graduations. On sait enfin quelle dose a explosé.",
},
ember= {
	name= "Braise",
	description= "Elle t'a coûté deux cloques. Elle allumera un feu, si tu te presses.",
},
tinder_box= {
	name= "Briquet à silex",
	description= "Dix étincelles, un feu, cinq jurons.",
},
fire_matches= {
	name= "Allumettes",
	description= "Compte-les.",
},
lighter= {
	name= "Briquet",
	description= "Un pouce, une flamme.",
},
lighter2_fuel= {
	name= "Briquet à essence",
	description= "Clic, et voilà du feu. Un petit miracle qui roule à l'essence.",
},
primus= {
	name= "Réchaud Primus",
	description= "Une cuisine qui tient dans un sac. Pomper, déboucher, protéger ses sourcils.",
},
primus_off= {
	name= "Primus (à sec)",
	description= "Un litre d'essence et il sifflera de nouveau.",
},
blowtorch= {
	name= "Lampe à souder",
	description= "Elle gronde, crache bleu et fond presque tout.",
},
welder= {
	name= "Poste à souder",
	description= "Unit ce qui n'était pas fait pour. Une batterie tient vingt-cinq cordons.",
},
pedal_generator= {
	name= "Générateur à pédales",
	description= "Change la kacha en électricité, à un taux médiocre.",
},
generator_fuel= {
	name= "Générateur",
	description= "Cliquette, empeste, et donne deux cent vingt volts de la vie d'avant.",
},
generator= {
	name= "Générateur (à sec)",
	description= "Il demande cinq litres d'essence et un peu d'huile.",
},
motor_pump= {
	name= "Motopompe",
	description= "Aspire un marais d'un côté, rend de l'eau potable de l'autre.",
},
fishing_rod1= {
	name= "Gaule de noisetier",
	description= "Une baguette, un fil et une épine. Les poissons non plus ne sont plus ce qu'ils étaient.",
},
fishing_rod2= {
	name= "Canne à pêche",
	description= "Surtout pour rester assis au bord de l'eau.",
},
fishing_rod3= {
	name= "Canne à lancer",
	description= "Lance jusqu'au milieu de la rivière, où vivent ceux qui ont des dents.",
},
whetstone= {
	name= "Pierre à aiguiser",
	description= "Crache dessus et prends ton temps. Rend un peu de vie à une lame.",
},
repair_kit_weapon= {
	name= "Trousse d'armurier",
	description= "Ressorts, goupilles et burette. De quoi refaire une arme.",
},
repair_kit_transport= {
	name= "Trousse de mécano",
	description= "Tout ce qui casse d'habitude, dans une caisse. De quoi refaire un véhicule.",
},
sleeping_bag= {
	name= "Sac de couchage",
	description= "Ouaté, il sent encore les chansons à la guitare.",
},
tent= {
	name= "Tente",
	description= "Un toit qui se porte. Ne touche pas la toile quand il pleut.",
},

-- Lights
torch= {
	name= "Torche",
	description= "Brûle une nuit. Fume une semaine.",
},
candle= {
	name= "Bougie",
	description= "Éclaire du monde à peu près la surface d'une table.",
},
oil_lamp= {
	name= "Lampe-tempête",
	description= "Brûle tout ce qui sent le carburant et ne craint pas le vent.",
},
oil_lamp_off= {
	name= "Lampe-tempête (à sec)",
	description= "Il lui faut un verre de carburant et une mèche neuve.",
},
flashlight= {
	name= "Lampe jetable",
	description= "La pile est scellée dedans. Quand elle meurt, le reste aussi.",
},
flashlight1= {
	name= "Lampe à dynamo",
	description= "Pas de piles, juste un poignet. Bourdonne comme un hanneton.",
},
flashlight2= {
	name= "Lampe de poche",
	description= "Conçue pour lire sous la couverture.",
},
flashlight3= {
	name= "Lampe Zaria",
	description= "Si elle s'éteint, tape-la contre ton genou.",
},
flashlight4= {
	name= "Lampe de mineur",
	description= "Éclaire où tu regardes et te laisse deux mains pour le butin.",
},
flashlight5= {
	name= "Lampe de l'armée",
	description= "Résiste à l'eau, au gel et à l'adjudant.",
},
flashlight6= {
	name= "Projecteur",
	description= "Marche sur batterie. Les caves n'ont pas de secrets pour lui.",
},
flashlight7= {
	name= "Lampe de laboratoire",
	description= "Une lumière froide, égale, qui montre ce que tu aurais préféré ne pas voir.",
},
flashlight_gold= {
	name= "Lampe en or",
	description= "Gravée pour cinquante ans de service. Les objets de valeur semblent ramper vers son faisceau.",
},
haunted_lantern= {
	name= "Lanterne hantée",
	description= "Quelqu'un y habite. Il aime les os et sait où les choses sont cachées.",
},
ny_lamp= {
	name= "Lanterne du Nouvel An",
	description= "À sa lumière, n'importe quelle ruine semble attendre des invités.",
},

-- Vehicles
cart= {
	name= "Brouette",
	description= "Une roue, deux poignées, et ton dos est gracié.",
},
telega= {
	name= "Charrette",
	description= "Tout un ménage y tient. Devine qui fait le cheval.",
},
bicycle= {
	name= "Vélo",
	description= "Silencieux, ne demande pas d'essence, et la sonnette marche.",
},
bicycle_cart= {
	name= "Vélo à remorque",
	description= "Dans les descentes, la remorque tente de doubler.",
},
raft= {
	name= "Radeau",
	description= "Des rondins, de la corde et de l'espoir. La rivière fait le reste.",
},
rowboat= {
	name= "Barque",
	description= "Goudronnée, presque sèche dedans. Prends une boîte pour écoper.",
},
motorboat= {
	name= "Canot à moteur",
	description= "Les rivières n'ont ni nids-de-poule ni postes de contrôle.",
},
motocart= {
	name= "Charrette à moteur",
	description= "Une charrette à laquelle on a donné un moteur, mais pas de freins.",
},
moto= {
	name= "Moto",
	description= "L'orgueil d'un village. Passe partout où une vache est passée.",
},
chopper= {
	name= "Chopper",
	description= "Un moteur de voiture entre les genoux. S'entend deux villes à l'avance.",
},
classic_mobile= {
	name= "Auto de garage",
	description= "Aucune de ses pièces n'avait rencontré les autres. Elle roule quand même.",
},
vaz2101= {
	name= "VAZ-2101",
	description= "Quelqu'un a économisé neuf ans pour se l'offrir. Reste sur les routes.",
},
uaz= {
	name= "UAZ",
	description= "S'enlise là où rien d'autre n'arrive.",
},
gaz24= {
	name= "GAZ-24",
	description= "Un canapé à roulettes, avec un coffre où l'on pourrait vivre.",
},
uaz452= {
	name= "Fourgon UAZ",
	description= "La forme d'un pain de mie, et il fend l'air tout aussi bien. Porte près d'une tonne, n'importe où.",
},
gaz24_black= {
	name= "Volga noire",
	description= "Rideaux, téléphone et huit cylindres. Même les loups s'écartent.",
},
electro_mobile= {
	name= "Voiture électrique",
	description= "Muette, et jamais de plein à faire. Mieux vaut ne pas penser à ce qu'il y a sous le siège.",
},
gaz66= {
	name= "GAZ-66",
	description= "Un camion de l'armée. Pour lui, la route n'est qu'une suggestion.",
},
zil130= {
	name= "ZIL-130",
	description= "Cabine bleue, nez blanc. Il a porté tout le pays, il portera bien tes affaires.",
},
kamaz= {
	name= "KamAZ",
	description= "Huit tonnes à la fois. Un déménagement en un voyage.",
},
kraz255= {
	name= "KrAZ-255",
	description= "Six roues à hauteur de poitrine et une cabine en bois. Les marais cèdent.",
},
bav485= {
	name= "Amphibie BAV",
	description= "Un camion qui ne s'arrête pas à la rive.",
},
belaz= {
	name= "BelAZ",
	description= "On monte au volant par une échelle. Un litre au kilomètre, quarante tonnes derrière soi.",
},
bardak= {
	name= "Blindé BRDM",
	description= "Blindé, rapide, et il nage. On voit le monde par une fente.",
},
t72= {
	name= "T-72",
	description= "Le canon est hors service, mais une forêt n'est plus un obstacle.",
},
mi8= {
	name= "Mi-8",
	description= "D'en haut, le pays a l'air presque entier.",
},
mi24= {
	name= "Mi-24",
	description= "La manière la plus rapide de brûler du gazole.",
},
bardak_parts= {
	name= "Pièces de BRDM",
	description= "Vertes, graissées, emballées dans du papier de l'armée.",
},
t72_parts= {
	name= "Pièces de char",
	description= "La plus petite se soulève à deux.",
},
mi24_parts= {
	name= "Pièces d'hélicoptère",
	description= "Chacune a son livret. Après montage, il ne doit pas en rester.",
},
rover= {
	name= "Rover lunaire",
	description= "Celui de réserve, jamais parti. Lent, nourri de soleil, chez lui dans les cratères.",
},
polar_atv= {
	name= "Tout-terrain polaire",
	description= "Roule sur d'énormes pneus mous et ne se réveille vraiment que dans la neige.",
},
daredevil= {
	name= "Casse-cou",
	description= "Une moto avec un crâne pour phare. Le crâne aime la vitesse.",
},
vintage_car= {
	name= "Voiture ancienne",
	description= "Chrome, cuir et marchepieds. Elle a survécu à deux guerres et à tous ses propriétaires.",
},
ny_oven_vehicle= {
	name= "Poêle baladeur",
	description= "Avance par ordre du brochet, une bûche au kilomètre. On peut y cuisiner et y dormir.",
},
hw_wings= {
	name= "Ailes de chauve-souris",
	description= "Elles s'attachent aux épaules et se débrouillent pour le reste. Voyage léger.",
},
magic_carpet= {
	name= "Tapis volant",
	description= "Pendu trente ans au mur, et il n'en a rien dit à personne.",
},
hw_ship= {
	name= "Navire volant",
	description= "L'équipage est mort depuis longtemps et tient toujours ses quarts.",
},

-- Wrecks
broken_moto= {
	name= "Moto abandonnée",
	description= "Couchée au fossé, clé dessus. À pied, le motard n'est pas allé loin.",
},
broken_vaz2101= {
	name= "Jigouli abandonnée",
	description= "Sur la galerie, des plants qui n'ont jamais atteint la datcha.",
},
broken_uaz= {
	name= "UAZ abandonné",
	description= "Un bouleau traverse le capot. Le châssis est sain.",
},
broken_gaz24= {
	name= "Volga abandonnée",
	description= "Le taximètre marque toujours trois roubles quarante.",
},
broken_uaz452= {
	name= "Fourgon abandonné",
	description= "Croix rouge au flanc, et plus de civières.",
},
broken_gaz24_black= {
	name= "Volga noire abandonnée",
	description= "Celui qui roulait dedans savait où était l'abri. Il est arrivé trop tard.",
},
broken_gaz66= {
	name= "GAZ-66 abandonné",
	description= "Il avait pris du retard sur sa colonne. C'est pourquoi il en reste quelque chose.",
},
broken_zil130= {
	name= "ZIL abandonné",
	description= "Sur le flanc : PAIN. D'autres ont vérifié avant toi.",
},
broken_kamaz= {
	name= "KamAZ abandonné",
	description= "La cabine est basculée : le chauffeur en avait pour une minute.",
},
broken_kraz255= {
	name= "KrAZ abandonné",
	description= "Enfoncé jusqu'aux essieux, et pas pressé.",
},
broken_bardak= {
	name= "BRDM abandonné",
	description= "Parti mesurer les radiations. C'est fait.",
},
broken_t72= {
	name= "Char abandonné",
	description= "Les trappes sont verrouillées de l'intérieur. Il faudra une lampe à souder.",
},
broken_mi24= {
	name= "Hélicoptère abattu",
	description= "Ses pales retombent jusqu'au sol comme les branches d'un saule.",
},

-- Fires and buildings
fireplace= {
	name= "Feu de camp",
	description= "Lumière, chaleur et repas chaud.",
},
a_oven= {
	name= "Poêle",
	description= "Il chauffe, cuit, sèche et se tait.",
},
a_oven_on= {
	name= "Poêle allumé",
	description= "Trois morceaux de bois le tiennent chaud un jour et une nuit.",
},
forge= {
	name= "Forge",
	description= "Marteau, enclume et patience.",
},
forge_on= {
	name= "Forge allumée",
	description= "Les braises sont blanches. Frappe tant qu'elles durent.",
},
forge_of_ignat= {
	name= "Forge d'Ignat",
},
blast_furnace= {
	name= "Haut fourneau",
	description= "Donne-lui ferraille et charbon ; au bout d'un jour, il rend de l'acier.",
},
blast_furnace_work= {
	name= "Haut fourneau (allumé)",
},
blast_furnace_done= {
	name= "Haut fourneau (coulée prête)",
},
arc_furnace= {
	name= "Four à arc",
	description= "Un éclair apprivoisé dans un pot de briques. Rien d'autre ne fond le titane.",
},
hovel= {
	name= "Abri",
	description= "Des perches et des branches de sapin. Arrête la rosée et la plupart des étoiles.",
},
pithouse= {
	name= "Gourbi",
	description= "Un trou avec un toit. Sec, étroit, et invisible de la route.",
},
abandoned_house= {
	name= "Maison abandonnée",
	description= "Le calendrier s'est arrêté en août. La moitié du toit fonctionne encore.",
},
home_lvl1= {
	name= "Cabane",
	description= "Un toit, une porte, et une fenêtre du côté d'où l'on vient.",
},
wood_house= {
	name= "Isba",
	description= "Quatre murs et un poêle. On n'a plus envie de repartir.",
},
brick_house= {
	name= "Maison en briques",
	description= "Qui bâtit ainsi compte vieillir.",
},
fallout_shelter= {
	name= "Abri antiatomique",
	description= "Béton, plomb et filtres : ici, le compteur se tait. Un peu tard, mais à toi.",
},
plank_bed= {
	name= "Bat-flanc",
	description= "Dur, mais à un demi-mètre au-dessus de tout ce qui rampe.",
},
spring_bed= {
	name= "Lit à ressorts",
	description= "Creusé comme un hamac, il grince comme à la maison.",
},
basement= {
	name= "Cave",
	description= "Le froid garde mieux les provisions que n'importe quel cadenas.",
},
ice_house= {
	name= "Glacière",
	description= "En bas, c'est février toute l'année. La viande tient cinq fois plus longtemps.",
},
well= {
	name= "Puits",
	description= "Ton eau à toi, à faire bouillir. Des villages entiers ont commencé avec moins.",
},
water_purifier= {
	name= "Épurateur d'eau",
	description= "Sable, charbon, tissu. Le marais en haut, la rosée en bas.",
},
water_purifier_off= {
	name= "Épurateur (encrassé)",
	description= "Il ne fait plus que goutter. Il est temps de changer charbon et sable.",
},
greenhouse= {
	name= "Serre",
	description= "Derrière la vitre trouble, c'est toujours mai.",
},
a_workbench= {
	name= "Établi",
	description= "Un étau, une scie, et un clou par outil. Plus rien ne se perd dans l'herbe.",
},
chem_reactor= {
	name= "Réacteur chimique",
	description= "Du charbon, il tire de l'essence ; de l'alcool, du caoutchouc. Surveille la jauge.",
},
wind_generator= {
	name= "Éolienne",
	description= "Le vent est le seul fournisseur qui livre encore.",
},
isotope_generator= {
	name= "Générateur à isotopes",
	description= "Trente ans de courant, sans bruit ni carburant. La neige fond autour.",
},
a_chemistry_station= {
	name= "Paillasse de chimie",
	description= "Une hotte, un alambic électrique, et un plateau rongé en carte du monde.",
},
}
