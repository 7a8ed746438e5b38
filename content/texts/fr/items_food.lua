return {
-- Dishes
fried_meat= {
	name= "Viande grillée",
	description= "Noire dehors, grise dedans, et plus rien n'y bouge.",
},
fried_rat= {
	name= "Rat en brochette",
	description= "Sans la queue, ça passerait pour une caille.",
},
fried_snake= {
	name= "Serpent grillé",
	description= "Comme du poulet, si le poulet n'était qu'un cou.",
},
fried_fish= {
	name= "Poisson grillé",
	description= "Mange lentement. Il n'y a plus de médecin pour retirer une arête.",
},
baked_potato= {
	name= "Patates sous la cendre",
	description= "Fais-les sauter d'une main à l'autre, comme au camp de pionniers.",
},
roast_corn= {
	name= "Maïs grillé",
	description= "La reine des champs, un peu roussie.",
},
fried_mushroom= {
	name= "Champignons grillés",
	description= "Deux gros sur la brindille, deux petits à l'arrivée.",
},
baked_apple= {
	name= "Pommes au four",
	description= "La peau a éclaté, et l'acidité est partie avec la vapeur.",
},
baked_pumpkin= {
	name= "Citrouille rôtie",
	description= "Sucrée sans sucre, et fournie avec son bol.",
},
fried_larva= {
	name= "Insecte grillé",
	description= "Ça sent l'écrevisse. Continue de penser aux écrevisses.",
},
fried_mutant= {
	name= "Steak de mutant",
	description= "Il a cessé de tressauter sur la deuxième face.",
},
flatbread= {
	name= "Galette",
	description= "Farine, eau, pierre chaude. La première fois aussi, tout a commencé comme ça.",
},
shashlik= {
	name= "Chachlik",
	description= "L'odeur attire tout le monde à un kilomètre à la ronde. Tout le monde.",
},
boiled_egg= {
	name= "Œuf dur",
	description= "Il ne manque que le train, et le sel dans une boîte d'allumettes.",
},
boiled_meat= {
	name= "Viande bouillie",
	description= "Deux heures de marmite, et ça se mâche.",
},
cleaned_meat= {
	name= "Viande rebouillie",
	description= "La première eau a emporté presque tous les roentgens. Et tout le goût.",
},
buckwheat_porridge= {
	name= "Kacha de sarrasin",
	description= "Emmaillote la marmite dans ta veste, elle finira de cuire toute seule.",
},
boiled_rice= {
	name= "Riz bouilli",
	description= "Un seul bloc, en forme de marmite.",
},
boiled_pasta= {
	name= "Pâtes à l'eau",
	description= "Grises, épaisses, calibre 7,62.",
},
mashed_potato= {
	name= "Purée",
	description= "Avec la vague faite à la cuillère, comme à la cantine de l'usine.",
},
milk_porridge= {
	name= "Bouillie au lait",
	description= "À la maternelle, tu avais juré : plus jamais. Lèche la cuillère.",
},
pumpkin_porridge= {
	name= "Bouillie de citrouille",
	description= "La seule chose du coin qui luise sans te faire de mal.",
},
hominy= {
	name= "Mamaliga",
	description= "De la bouillie de maïs si épaisse qu'on la coupe au fil.",
},
soldier_porridge= {
	name= "Kacha du soldat",
	description= "Sarrasin et viande en boîte. Après ça, on dirait que quelqu'un d'autre porte le sac.",
},
navy_pasta= {
	name= "Pâtes du marin",
	description= "La flotte n'est plus. Reste sa seule victoire incontestée.",
},
pelmeni= {
	name= "Pelmeni",
	description= "Une heure à plier, cinq minutes à cuire, une minute à manger.",
},
vareniki= {
	name= "Varéniki aux baies",
	description= "Mords avec prudence : ils giclent.",
},
aspic= {
	name= "Viande en gelée",
	description= "Elle tremble, et elle est bien la seule ici à l'avouer.",
},
bone_broth= {
	name= "Bouillon d'os",
	description= "On le donne aux malades, et à ceux qui n'ont plus que les os.",
},
nettle_soup= {
	name= "Soupe d'orties",
	description= "Ça ne pique qu'à la cueillette.",
},
mushroom_soup= {
	name= "Soupe aux champignons",
	description= "Elle sent la datcha en septembre.",
},
ukha= {
	name= "Oukha",
	description= "Soupe de poisson où l'on éteint un tison. Il paraît que ça aiguise l'œil.",
},
noodle_soup= {
	name= "Soupe aux nouilles",
	description= "Celle que maman faisait quand tu avais de la fièvre.",
},
shchi= {
	name= "Chtchi",
	description= "Soupe aux choux. Meilleure le lendemain, s'il y en a un.",
},
rassolnik= {
	name= "Rassolnik",
	description= "Soupe aux cornichons : le dîner et le pardon d'hier soir dans le même bol.",
},
borscht= {
	name= "Bortsch",
	description= "La cuillère y tient debout, et après, toi aussi.",
},
kharcho= {
	name= "Khartcho",
	description= "Tellement de poivre qu'on a envie de frapper quelqu'un.",
},
solyanka= {
	name= "Solianka",
	description= "Tout ce qu'il y avait dans le sac, et tout y est à sa place.",
},
turtle_soup= {
	name= "Soupe de tortue",
	description= "Les bourgeois en mangeaient, sur les caricatures. Ils savaient y faire.",
},
fried_eggs= {
	name= "Œufs au plat",
	description= "Enfin quelqu'un qui te regarde gentiment.",
},
omelette= {
	name= "Omelette",
	description= "Haute et légère, comme à l'hôpital.",
},
cracklings= {
	name= "Grattons",
	description= "Ils croquent assez fort pour trahir le camp.",
},
fried_potato= {
	name= "Patates aux champignons",
	description= "Ça se mange dans la poêle. Le croustillant revient à qui tient le couteau.",
},
draniki= {
	name= "Draniki",
	description= "Des patates râpées, avec un peu de tes phalanges.",
},
cutlet= {
	name= "Boulettes",
	description= "Plus de viande que de pain. Aucune cantine n'y croirait.",
},
fish_cutlet= {
	name= "Croquettes de poisson",
	description= "On doit être vendredi.",
},
bliny= {
	name= "Blinis",
	description= "Le premier est toujours raté. Tu l'as mangé aussi.",
},
syrniki= {
	name= "Syrniki",
	description= "Un petit déjeuner du dimanche, quel que soit le jour.",
},
cheburek= {
	name= "Tchébourek",
	description= "Tiens-le droit, sinon le jus file dans la manche.",
},
vegetable_stew= {
	name= "Ragoût de légumes",
	description= "Tout un potager dans une poêle.",
},
salad= {
	name= "Salade de printemps",
	description= "Pissenlit, ortie et ce que le jardin a donné. Ça ne chasse pas que la faim.",
},
sandwich= {
	name= "Tartine",
	description= "Le saucisson côté langue. C'est meilleur.",
},
vinaigrette= {
	name= "Salade de betterave",
	description= "Tout y a pris la couleur de la betterave, doigts compris.",
},
stuffed_cabbage= {
	name= "Chou farci",
	description= "Viande et riz, langés et ficelés. Retire la ficelle.",
},
pilaf= {
	name= "Pilaf",
	description= "Grain par grain. Ne remue pas, et garde tes conseils.",
},
shawarma= {
	name= "Chawarma",
	description= "Pour une fois, tu sais exactement qui est dedans.",
},
roast= {
	name= "Potée",
	description= "Viande, patates et champignons : trois heures sous le même couvercle, et ils ont fait la paix.",
},
stroganoff= {
	name= "Bœuf Stroganov",
	description= "Un plat de comte. Le bœuf est une façon de parler.",
},
stuffed_fish= {
	name= "Brochet farci",
	description= "On l'a sorti de sa peau puis remis dedans, en mieux.",
},
hunter_feast= {
	name= "Cuissot du chasseur",
	description= "Vin, miel et canneberges. Hier, la bête avait les mêmes projets pour toi.",
},
mutant_goulash= {
	name= "Goulasch des friches",
	description= "Un poison en annule un autre. Trouver la bonne dose a coûté trois cuisiniers.",
},
pirozhki= {
	name= "Pirojki aux patates",
	description= "Cinq kopecks pièce, et le gras traversait trois journaux.",
},
apple_pie= {
	name= "Charlotte aux pommes",
	description= "Elle réussit même quand rien d'autre ne réussit.",
},
kulebyaka= {
	name= "Koulibiac",
	description= "Poisson, riz et œuf sous une même croûte. Un dîner entier qui tient dans la poche.",
},
pemmican= {
	name= "Pemmican",
	description= "Viande séchée, graisse et baies, pressées en brique. Il tiendra plus longtemps que tes bottes.",
},
cake_napoleon= {
	name= "Gâteau Napoléon",
	description= "Douze couches. Il doit reposer une nuit, et quelqu'un doit monter la garde.",
},
olivier= {
	name= "Salade Olivier",
	description= "Ça se prépare à la bassine. Tant qu'il en reste, l'année n'est pas finie.",
},
kulich= {
	name= "Koulitch",
	description= "Un pain de Pâques cuit dans une boîte de conserve. En vérité, il a levé.",
},

-- What can be eaten
bread= {
	name= "Pain",
	description= "D'hier, mais du vrai. Il sent l'époque des boulangeries.",
},
crumbs= {
	name= "Pain séché",
	description= "Du pain qui a renoncé à être du pain, et c'est ce qui l'a sauvé.",
},
cheese= {
	name= "Fromage",
	description= "Dur comme une semelle, et aussi durable.",
},
egg= {
	name= "Œuf",
	description= "Secoue-le d'abord près de l'oreille.",
},
stewed_meat= {
	name= "Ragoût en boîte",
	description= "Bœuf, premier choix, quarante ans d'âge. Que veux-tu qu'il lui arrive ?",
},
beef_can= {
	name= "Bœuf en boîte",
	description= "Sur l'étiquette, la vache sourit toujours.",
},
porridge_can= {
	name= "Kacha en boîte",
	description= "De l'orge, avec un souvenir de viande.",
},
fish_can= {
	name= "Sprats",
	description= "Ils dorment en rangs, têtes du même côté, comme une caserne la nuit.",
},
condensed_milk= {
	name= "Lait concentré",
	description= "Deux trous dans le couvercle, et tu as de nouveau sept ans.",
},
jam= {
	name= "Confiture",
	description= "Étiquetée à la main par une grand-mère.",
},
marinated_vegetable= {
	name= "Cornichons salés",
	description= "La saumure vaut autant que les cornichons.",
},
pickled_mushroom= {
	name= "Champignons salés",
	description= "Sous une planchette, sous une pierre, sous une feuille de cassis.",
},
honey= {
	name= "Miel",
	description= "Ça ne se gâte jamais. Le plus dur, c'est de l'avoir.",
},
army_ration= {
	name= "Ration de l'armée",
	description= "Des biscuits, une conserve, deux sucres. Prévue pour un jour comme celui-ci.",
},
chocolate= {
	name= "Chocolat",
	description= "Blanc de vieillesse, et toujours ce que l'argent achète de mieux.",
},
sweets= {
	name= "Bonbons",
	description= "Les papiers crissent comme avant la guerre.",
},
pryanik= {
	name= "Pain d'épice",
	description= "Ça se mange. Ça plante aussi les clous.",
},
candy_cane= {
	name= "Sucre d'orge",
	description= "Sucé en pointe, il compte comme une arme.",
},
sausage= {
	name= "Saucisson",
	description= "Ne demande pas qui c'était.",
},
salo= {
	name= "Lard",
	description= "Une journée de marche par tranche. Fumé, une journée et demie.",
},
smoked_salo= {
	name= "Lard fumé",
	description= "Brun comme une selle, et tout le sac en a l'odeur.",
},
salted_meat= {
	name= "Viande salée",
	description= "Se garde des mois. Donne soif des heures.",
},
salted_fish= {
	name= "Poisson salé",
	description= "Excellent quand on a de quoi le faire passer.",
},
smoked_meat= {
	name= "Viande fumée",
	description= "Quatre heures de fumée d'aulne. Les mouches s'en désintéressent.",
},
smoked_fish= {
	name= "Poisson fumé",
	description= "Doré, gras, et il réclame un journal pour s'étendre.",
},
dryMeat= {
	name= "Viande séchée",
	description= "Une lanière, c'est cinq kilomètres de mastication.",
},
dryFish= {
	name= "Poisson séché",
	description= "Tape-le d'abord contre ton talon. Il ne manque que la bière.",
},
dried_fruit= {
	name= "Pommes séchées",
	description= "L'été, enfilé sur une ficelle.",
},
potato= {
	name= "Patates",
	description= "On appelait ça le second pain. Depuis peu, c'est le premier.",
},
vegetable= {
	name= "Légumes",
	description= "Carottes, betteraves, un oignon : tout ce qui a fui le potager de quelqu'un.",
},
corn= {
	name= "Maïs",
	description= "On en a semé jusqu'au cercle polaire, et par endroits il est resté.",
},
apple= {
	name= "Pomme",
	description= "Un ver dedans, c'est bon signe : il est vivant.",
},
mandarin= {
	name= "Mandarine",
	description= "Entame la peau et, une seconde, c'est le trente et un décembre.",
},
pumpkin= {
	name= "Citrouille",
	description= "Elle a poussé sur le compost pendant que tout le reste mourait.",
},
easter_fruit= {
	name= "Fruit de Pâques",
	description= "Il pousse déjà peint. Les botanistes sont morts, personne ne proteste.",
},
tough_meat= {
	name= "Viande coriace",
	description= "Cuire longtemps. Puis recommencer.",
},
fresh_meat= {
	name= "Viande fraîche",
	description= "Encore tiède. Il lui faut du feu ou du sel sous trois jours.",
},
fat_meat= {
	name= "Viande grasse",
	description= "Quelqu'un mangeait bien. Mieux vaut ignorer quoi.",
},
chopmeat= {
	name= "Viande hachée",
	description= "Rat, serpent ou sanglier : hachés menu, tous égaux.",
},
rat_meat= {
	name= "Viande de rat",
	description= "Petite, filandreuse, abondante.",
},
snake_meat= {
	name= "Viande de serpent",
	description= "Blanche, propre, et presque rien que des côtes.",
},
insect_meat= {
	name= "Chair d'insecte",
	description= "Une gelée pâle tirée d'une patte grosse comme ton bras.",
},
infected_meat= {
	name= "Viande infectée",
	description= "Elle luit un peu. À bon entendeur.",
},
mutant_meat= {
	name= "Viande de mutant",
	description= "Les fibres vont dans trois directions, et aucune n'est la bonne.",
},
fresh_fish= {
	name= "Poisson frais",
	description= "Ouïes rouges, œil clair, et deux yeux seulement.",
},
rotten_meat= {
	name= "Viande pourrie",
	description= "Tu la gardais pour les mauvais jours. Les mouches n'ont pas attendu.",
},
rotten_food= {
	name= "Nourriture avariée",
	description= "Sous la fourrure verte, difficile de dire ce que c'était.",
},
buckwheat= {
	name= "Sarrasin",
	description= "La monnaie de tous les sièges.",
},
rice= {
	name= "Riz",
	description= "Un grain pour chaque jour depuis la guerre.",
},
pasta= {
	name= "Pâtes",
	description= "Sans eau bouillante, elles ne céderont pas.",
},
wheat= {
	name= "Blé",
	description= "Il s'est semé seul, pour un kolkhoze qui n'est jamais venu moissonner.",
},
flour= {
	name= "Farine",
	description= "On peut tamiser les charançons. Ou pas.",
},
sugar= {
	name= "Sucre",
	description= "Pour le thé, la confiture et la gnôle.",
},
salt= {
	name= "Sel",
	description= "La viande tient trois jours. Salée, un hiver.",
},
spice= {
	name= "Épices",
	description= "Poivre et laurier. Avec ça, tout a un goût de vrai repas.",
},
fat= {
	name= "Saindoux",
	description= "Pour la poêle, le savon, les bottes et les gerçures.",
},
tea= {
	name= "Thé en vrac",
	description= "Celui du paquet à l'éléphant. Bon pour trois infusions, si l'on n'est pas fier.",
},
coffee= {
	name= "Café",
	description= "Moitié chicorée. L'autre moitié agit.",
},

-- What can be drunk
polluted_water= {
	name= "Eau sale",
	description= "Regarde-la à la lumière : elle te regarde aussi. Fais-la bouillir.",
},
bottled_water= {
	name= "Eau propre",
	description= "Claire, sans goût, sans prix.",
},
ice= {
	name= "Glace",
	description= "De l'eau qui se passe de bouteille, mais pas de feu.",
},
milk= {
	name= "Lait",
	description= "Se garde une semaine.",
},
kompot= {
	name= "Kompot",
	description= "Des fruits secs au fond, l'enfance au-dessus.",
},
mors= {
	name= "Jus de canneberge",
	description= "Si acide que même les roentgens s'en vont.",
},
kvass= {
	name= "Kvas",
	description= "La petite chope coûtait trois kopecks, la grande six.",
},
pepsicola= {
	name= "Cola",
	description= "Éventé, tiède, et toujours merveilleux.",
},
energy_drink= {
	name= "Boisson énergisante",
	description= "Ça a le goût d'une pile, et ça marche pareil.",
},
energy_drink_ny= {
	name= "Carburant de traîneau",
	description= "Aiguilles de sapin et mandarine. Voilà comment le Père Gel fait sa tournée en une nuit.",
},
herbal_tea= {
	name= "Tisane",
	description= "Du foin et de l'eau chaude, mais les égratignures se ferment plus vite.",
},
tea_cup= {
	name= "Thé sucré",
	description= "Le thé d'abord, les ennuis ensuite.",
},
coffee_cup= {
	name= "Café chaud",
	description= "Fait dans une boîte de conserve, bu le petit doigt en l'air.",
},
chifir= {
	name= "Tchifir",
	description= "Un paquet de thé par quart. Deux gorgées, et fais tourner.",
},
cocoa= {
	name= "Cacao",
	description= "Avec la peau dessus, terreur de toutes les maternelles.",
},
sbiten= {
	name= "Sbiten",
	description= "Miel et poivre dans l'eau bouillante. Ça réchauffe jusqu'aux chaussettes russes.",
},
mulled_wine= {
	name= "Vin chaud",
	description= "Ce qui peut arriver de mieux à un mauvais vin.",
},
vodka= {
	name= "Vodka",
	description= "Pour les plaies, la compagnie et le troc.",
},
moonshine= {
	name= "Gnôle",
	description= "Trouble, bouchée d'un épi de maïs. Elle brûle bleu, et toi avec.",
},
mixed_alcohol= {
	name= "Alcool coupé",
	description= "L'alcool dans l'eau, jamais l'inverse. La bouteille tiédit dans la main.",
},
apple_brandy= {
	name= "Eau-de-vie de pomme",
	description= "Les Français ont un mot pour ça. Ici, on expire, c'est tout.",
},
aquavit= {
	name= "Aquavit",
	description= "Alcool de patate aux herbes. Aucun microbe n'en est ressorti vivant.",
},
champagne= {
	name= "Champagne",
	description= "Soviétique, demi-sec. Quelqu'un le gardait pour le Nouvel An.",
},
wine= {
	name= "Vin",
	description= "Une bonne année. Il y en a eu.",
},
apple_wine= {
	name= "Vin de pomme",
	description= "Jeune, trouble et vif. Oublie-le à la cave, il te dira merci.",
},
whiskey= {
	name= "Whisky",
	description= "Pour l'instant, c'est de la gnôle qui a vu un chêne. Les années feront le reste.",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "Bandage",
	description= "Du linge propre, serré. La moitié de la médecine.",
},
dirty_bint= {
	name= "Pansement de chiffon",
	description= "Il arrête le sang. Ce qu'il commence, tu le verras dans un jour ou deux.",
},
herb_bint= {
	name= "Pansement aux herbes",
	description= "Plantain et mousse sous un bandage. Ça marchait sur les genoux, ça marchera ici.",
},
ointment= {
	name= "Onguent cicatrisant",
	description= "Il pue le goudron et le poisson. La plaie se referme pour ne plus le sentir.",
},
alcohol= {
	name= "Alcool pur",
	description= "Désinfecte tout, gens compris.",
},
soap= {
	name= "Savon",
	description= "Lave-toi les mains. Ça a sauvé plus de vies que les bandages.",
},
potion_heal= {
	name= "Décoction curative",
	description= "Verte, amère, avec des morceaux. Grand-mère approuverait.",
},
potion_stomach= {
	name= "Amer digestif",
	description= "Pendant dix minutes, c'est pire. Puis c'est fini.",
},
potion_energy= {
	name= "Tonique",
	description= "Ortie et belladone. Les yeux s'ouvrent, et ne se referment pas de sitôt.",
},
potion_radiation= {
	name= "Décoction dépurative",
	description= "Elle évacue les radiations par le plus court chemin. Reste près des buissons.",
},
potion_rage= {
	name= "Teinture d'amanite",
	description= "L'étiquette dit « pour frictions ». Personne n'a jamais frictionné.",
},
potion_eye= {
	name= "Gouttes de belladone",
	description= "Les pupilles deviennent larges comme des kopecks, et le monde se rapproche d'un pas.",
},
activated_carbon= {
	name= "Charbon actif",
	description= "Noir, sec, et du côté de ton estomac.",
},
medicine1= {
	name= "Streptocide",
	description= "À avaler, ou à écraser dans la plaie. La notice permet les deux.",
},
medicine6= {
	name= "Antidouleur",
	description= "La plaie reste. Elle cesse juste de te parler.",
},
medicine7= {
	name= "Gouttes antibactériennes",
	description= "Amères. C'est qu'elles agissent.",
},
penicillin= {
	name= "Pénicilline",
	description= "La moisissure contre la mort.",
},
vitamins= {
	name= "Vitamines",
	description= "Jaunes, sucrées dehors, acides dedans. Une par jour, pas tout le flacon.",
},
medicine9= {
	name= "Radioprotecteur",
	description= "De la trousse orange de la défense civile, case quatre. À prendre avant, pas après.",
},
medicine3= {
	name= "Décorporant",
	description= "Une piqûre qui fixe les isotopes dans le sang. Goût de métal jusqu'au soir.",
},
antirad= {
	name= "Antirad",
	description= "Il emporte les roentgens et te laisse le mal de tête.",
},
medicine4= {
	name= "Métocoïne",
	description= "Remise aux sentinelles et aux pilotes contre signature.",
},
medicine8= {
	name= "Ampoule sans étiquette",
},
detox= {
	name= "Perfusion détox",
	description= "Une heure sous le flacon, et tu ne dois plus rien à tes vices.",
},
medicine_kit= {
	name= "Trousse de secours",
	description= "Une croix rouge qui tient encore parole.",
},
surgeon_kit= {
	name= "Trousse de chirurgien",
	description= "Tout ce qu'emporterait un chirurgien, sauf le chirurgien. Mords dans la sangle.",
},
injector_green= {
	name= "Injecteur vert",
	description= "Dans la cuisse, à travers le pantalon. La chair se ressoude en crépitant.",
},
injector_blue= {
	name= "Injecteur bleu",
	description= "Une nuit de sommeil en deux centimètres cubes, sans les rêves.",
},
injector_purple= {
	name= "Injecteur violet",
	description= "Numéro de lot gratté. Ça marche si bien qu'on préfère ne pas savoir.",
},
medicine999= {
	name= "Préparation 999",
	description= "Répare tout ce qui cloche dans un homme. Il y en avait juste assez pour le Politburo.",
},
medicine1000= {
	name= "Préparation 1000",
	description= "Le dernier mot de la médecine soviétique : pareil, avec un cœur de cosmonaute.",
},
steroids= {
	name= "Stéroïdes",
	description= "Des réserves de l'équipe d'haltérophilie. Les médailles étaient vraies.",
},
fairy_dust= {
	name= "Poudre de fée",
	description= "Des champignons broyés qui luisent dans le noir. La première pincée est toujours gratuite.",
},
roll_up= {
	name= "Cigarette roulée",
	description= "Du tabac du jardin dans un éditorial.",
},
belomor= {
	name= "Belomor",
	description= "Assez fortes pour éloigner les moustiques et les chefs.",
},
sigaretes= {
	name= "Cigarettes",
	description= "Une pour toi, une pour la conversation.",
},
cigar= {
	name= "Cigare",
	description= "Pour le jour où tout ira bien.",
},

-- Herbs, berries and mushrooms
strawberry= {
	name= "Fraises",
	description= "Petites, sucrées, terreuses. La moitié n'atteint jamais le panier.",
},
cranberry= {
	name= "Canneberges",
	description= "Acides à réveiller les morts. Bonnes contre les rayons.",
},
mushroom= {
	name= "Champignon",
	description= "Sans doute comestible.",
},
amanita= {
	name= "Amanite",
	description= "La seule chose de la forêt qui prévienne honnêtement.",
},
mushroom6= {
	name= "Champignon luisant",
	description= "On peut lire à sa lumière. Il pousse là où le compteur Geiger crépite.",
},
fleawort= {
	name= "Plantain",
	description= "On crache dessus et on colle. Le premier remède qu'on apprend.",
},
nettle= {
	name= "Ortie",
	description= "Première à emménager dans une maison vide. Bonne en soupe et en fil.",
},
dandelion= {
	name= "Pissenlit",
	description= "Ce printemps-là, il a percé l'asphalte comme si de rien n'était.",
},
nightshade= {
	name= "Belladone",
	description= "Cinq baies réveillent. Quinze font le contraire.",
},
moss= {
	name= "Mousse des marais",
	description= "Elle boit le sang mieux que le coton, et rien ne suppure dessous.",
},
tobacco= {
	name= "Tabac",
	description= "Retourné à l'état sauvage derrière une remise, et plus féroce encore.",
},
teethgrass= {
	name= "Herbe à dents",
	description= "Cueille-la par-derrière. Sa sève endort tout ce qu'elle a mordu.",
},
blood_mold= {
	name= "Moisissure sanguine",
	description= "Rouge, tiède au toucher, et mortelle pour tout autre germe.",
},
lymph= {
	name= "Lymphe de mutant",
	description= "Avec ça, les plaies de la bête se refermaient à vue d'œil. Ça fait encore des bulles.",
},

-- Carcasses and the dead
rat_corpse= {
	name= "Rat mort",
	description= "Gros comme un chat. Les chats sont partis les premiers.",
},
rad_rat_corpse= {
	name= "Rat irradié mort",
	description= "Pelé, couvert de cloques, et tiède plus longtemps qu'il ne faudrait.",
},
rat_mutant_corpse= {
	name= "Rat mutant mort",
	description= "Deux queues, et une seconde rangée de dents qui perce.",
},
snake_corpse= {
	name= "Serpent mort",
	description= "Coupe d'abord la tête. Elle mord de mémoire.",
},
hedgehog_corpse= {
	name= "Hérisson mort",
	description= "Pas de pomme sur le dos. Les livres mentaient.",
},
toad_corpse= {
	name= "Crapaud mort",
	description= "Gros comme un seau. Le baiser n'y a rien changé.",
},
turtle_corpse= {
	name= "Tortue morte",
	description= "Livrée avec sa casserole.",
},
eagle_corpse= {
	name= "Aigle mort",
	description= "Une seule tête : il ne vient pas d'un blason.",
},
fish_corpse= {
	name= "Poisson géant",
	description= "Pour une fois, les bras sont vraiment trop courts pour montrer.",
},
dog_corpse= {
	name= "Chien mort",
	description= "Le collier est entré dans la peau. La plaque dit « Droujok ».",
},
wolf_hungry_corpse= {
	name= "Loup affamé mort",
	description= "La peau et les côtes. Tu étais sa dernière idée.",
},
wolf_corpse= {
	name= "Loup mort",
	description= "Ses pattes le nourrissaient. Jusqu'à aujourd'hui.",
},
rad_wolf_corpse= {
	name= "Loup irradié mort",
	description= "Le poil vient par poignées. Travaille dos au vent.",
},
wolf_mutant_corpse= {
	name= "Loup mutant mort",
	description= "Comme il a de grandes dents. Et que d'yeux.",
},
lynx_corpse= {
	name= "Lynx mort",
	description= "Des pinceaux aux oreilles, et ta manche aux griffes.",
},
lynx_rabid_corpse= {
	name= "Lynx enragé mort",
	description= "La bave n'a pas séché sur ses babines. Ne te coupe pas.",
},
rad_lynx_corpse= {
	name= "Lynx irradié mort",
	description= "Ses yeux brillent encore, sans la moindre lumière à refléter.",
},
lynx_mutant_corpse= {
	name= "Lynx mutant mort",
	description= "Les articulations plient dans les deux sens. Voilà comment il sautait.",
},
boar_corpse= {
	name= "Sanglier mort",
	description= "Une semaine de dîners au mauvais caractère.",
},
boar_fat_corpse= {
	name= "Gros sanglier mort",
	description= "Il avait pour lui seul tous les champs d'un kolkhoze.",
},
rad_boar_corpse= {
	name= "Sanglier irradié mort",
	description= "Il fouillait juste là où les panneaux le déconseillent.",
},
boar_mutant_corpse= {
	name= "Sanglier mutant mort",
	description= "Des défenses poussent même là où il n'y a rien à éventrer.",
},
bear_wounded_corpse= {
	name= "Ours blessé mort",
	description= "Quelqu'un avait commencé le travail. Sa chevrotine est là ; lui, non.",
},
bear_corpse= {
	name= "Ours mort",
	description= "Maintenant, tu peux vendre la peau.",
},
rad_bear_corpse= {
	name= "Ours irradié mort",
	description= "Il a hiverné au chaud. C'était l'égout d'un réacteur.",
},
bear_mutant_corpse= {
	name= "Ours mutant mort",
	description= "Tu as trouvé le cœur au troisième essai. C'était le second cœur.",
},
bear_mutant_strong_corpse= {
	name= "Ours géant mort",
	description= "De loin, tu l'as pris pour une meule. Puis la meule s'est levée.",
},
cockroach_corpse= {
	name= "Cafard mort",
	description= "On disait qu'ils nous survivraient tous. Pas celui-ci.",
},
cockroach_m_corpse= {
	name= "Cafard mutant mort",
	description= "Aucune pantoufle n'a jamais été fabriquée à cette taille.",
},
centipede_corpse= {
	name= "Mille-pattes mort",
	description= "L'avant est mort. La nouvelle est encore en route vers l'arrière.",
},
scorpion_corpse= {
	name= "Scorpion mort",
	description= "Commence par la queue, et ne te penche pas dessus.",
},
spider_corpse= {
	name= "Araignée morte",
	description= "Pattes repliées comme un parapluie. Dedans, toute une bobine de fil.",
},
ant_worker_corpse= {
	name= "Fourmi ouvrière morte",
	description= "Elle a rempli le plan jusqu'au bout.",
},
ant_soldier_corpse= {
	name= "Fourmi soldat morte",
	description= "Il faut lui desserrer les mandibules au couteau.",
},
ant_hunter_corpse= {
	name= "Fourmi chasseuse morte",
	description= "L'herbe fume là où elle goutte. Garde la glande.",
},
ant_guard_corpse= {
	name= "Fourmi gardienne morte",
	description= "Sa tête servait de porte à la fourmilière.",
},
ant_officer_corpse= {
	name= "Fourmi officier morte",
	description= "Il y a des galons sur sa carapace. Trois, comme un sergent.",
},
wasp_corpse= {
	name= "Guêpe morte",
	description= "Une taille de ballerine, un dard comme une alêne.",
},
hornet_corpse= {
	name= "Frelon mort",
	description= "En l'entendant venir, tu as cherché la moto.",
},
bee_worker_corpse= {
	name= "Abeille ouvrière morte",
	description= "Un kilo de pollen aux pattes. Décidément pas le bon genre d'abeille.",
},
bee_soldier_corpse= {
	name= "Abeille soldat morte",
	description= "Celles-là peuvent piquer deux fois. Elle l'a fait.",
},
bee_guard_corpse= {
	name= "Abeille gardienne morte",
	description= "Elle n'a jamais quitté son poste. Elle y est encore.",
},
bee_mother_corpse= {
	name= "Abeille pondeuse morte",
	description= "Molle, lourde, et gluante de miel jusqu'aux yeux.",
},
bee_queen_corpse= {
	name= "Reine des abeilles morte",
	description= "La monarchie est de nouveau renversée. La tête se vendra cher.",
},
corpse_mad_man= {
	name= "Fou mort",
	description= "Son visage est enfin calme. Dans ses poches, ce qu'il croyait précieux.",
},
corpse_mad_man2= {
	name= "Brute morte",
	description= "Il avait été le grand garçon tranquille de quelqu'un. Ça aussi, il l'avait oublié.",
},
corpse_bandit9= {
	name= "Grenadier mort",
	description= "Un tube sur l'épaule faisait de lui le chef. Il mangeait et fumait en conséquence.",
},

-- The homestead
water_filter= {
	name= "Filtre à eau",
	description= "Une pompe de randonneur à bougie de céramique. Cinquante litres, et aucune fumée pour te trahir.",
},
water_filter2= {
	name= "Filtre de l'armée",
	description= "Prévu pour abreuver une section dans un trou d'obus.",
},
handmade_filter= {
	name= "Filtre artisanal",
	description= "Charbon, sable et chiffon dans une boîte. Il goutte, mais il goutte propre.",
},
still= {
	name= "Alambic",
	description= "Un bidon à lait et un serpentin de cuivre. Ça valait deux ans, avec confiscation.",
},
bait_dough= {
	name= "Pâte à pêche",
	description= "Le menu fretin aime ça. Dès le deuxième jour, le pêcheur aussi.",
},
bait_worm= {
	name= "Ver",
	description= "Il a traversé tout ça sans s'en apercevoir.",
},
bait_maggot= {
	name= "Asticots",
	description= "L'hiver, les anciens les gardent au chaud dans la joue.",
},
bait_meat= {
	name= "Appât de viande",
	description= "Pour le genre de poisson qui a des dents.",
},
bait_honey= {
	name= "Amorce au miel",
	description= "Maïs, miel et un secret. Toute la rivière vient voir.",
},
drying_rack= {
	name= "Séchoir",
	description= "Des perches et de la ficelle. Soleil et vent font le reste, gratis.",
},
barrel= {
	name= "Tonneau",
	description= "En chêne, il sent encore le chou. Tout ce qu'on y oublie de sucré devient gai.",
},

-- What recipes ask for, when several things will do
any_water= "Eau au choix",
berry_tag= "Baies",
grain_tag= "Céréales",
wine_tag= "Vin au choix",
water_filter_tag= "Filtre à eau",

-- The same for every crop and every rack
homestead= {
	seed= "Un cornet de journal avec les dîners du mois prochain. Manquent la serre et l'eau.",
	growing= "La vitre s'est embuée, et quelque chose de vert s'y appuie de l'intérieur.",
	ripe= "Ça a poussé, malgré tout. Apporte un sac.",
	drying= "Ça tourne au vent. Les corbeaux ont pris place.",
	dried= "Sec, dur et léger. Il est temps de décrocher.",
},
events= {
	drinkUp= "Boire",
	smokeOne= "Fumer",
	inject= "Injecter",
	wash= "Se laver",
	filterWater= "Filtrer",
	butcher= "Dépecer",
	searchBody= "Fouiller",
	hangMeat= "Suspendre la viande",
	hangFish= "Suspendre le poisson",
	takeRackDown= "Décrocher",
	breakBarrel= "Débiter en bûches",
	pourOff= "Embouteiller",
	distil= "Distiller",
	spoiled= "Gâté",
	ripened= "Prêt",
	harvest= "Récolter",
},
}
