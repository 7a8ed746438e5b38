return {
root_hunter= {
	name= "La racine",
	episode= {
		[1]= "Voilà trois jours qu'un vieil homme, à genoux devant une petite plante, la déterre avec un poinçon d'os. Une radicelle cassée, et elle est perdue. Une crampe lui tord la main.",
		[2]= "La racine sort entière, comme un petit bonhomme. Le vieux replante les graines. Elles seront prêtes dans cinquante ans, et il te prie de ne pas marcher là.",
		[3]= "Un minuscule craquement. Le vieux se tait longtemps, puis dit qu'il faut bien quelque chose aussi pour la soupe.",
		[4]= "Le vieux ne s'est pas retourné une seule fois. Il demande seulement si tu n'as rien piétiné.",
	},
	choice= {
		[1]= "Prendre le relais",
		[2]= "Prendre le relais, en connaisseur",
		[3]= "T'occuper de ce qui guette dans le cèdre",
		[4]= "Ne pas souffler dessus",
	},
},
dam_light= {
	name= "Le réverbère",
	episode= {
		[1]= "Un réverbère est allumé dans la taïga, en plein jour. Quelque part derrière les collines, un barrage donne encore du courant. Sous le réverbère, un banc lustré par l'usage, et au poteau, un tableau : qui s'assied, et quand.",
		[2]= "La lampe baisse. Des gens sortent de la forêt et restent là jusqu'à ce que tu aies fini. Personne ne dit rien.",
		[3]= "Le réverbère bourdonne exactement comme celui de devant chez toi. La suivante au tableau, qui a apporté son tricot, ne te presse pas.",
		[4]= "Par hasard, tu vois sur le tableau : « Jeudi : enfants, devoirs. »",
	},
	choice= {
		[1]= "Te brancher sur la ligne",
		[2]= "T'asseoir pendant une heure libre",
		[3]= "Prendre l'ampoule et le câble",
	},
},
wax_village= {
	name= "Les apiculteurs",
	episode= {
		[1]= "Un village est bâti juste sous une ruche. Les gens bougent lentement et sont enduits de cire. « On leur sème du trèfle, chuchote une femme. Ne demande pas qui élève qui. »",
		[2]= "Une gardienne te tâte le visage de ses antennes et s'écarte. Les membres de la ruche ont le droit de se servir sur le bord.",
		[3]= "Le village charge ses charrettes en silence. Ce soir, la ruche aura reconnu ton odeur, et c'était celle du village.",
		[4]= "Trois cents mètres en une heure et demie. Ici, les enfants jouent aux statues, et personne ne perd.",
	},
	choice= {
		[2]= "T'enduire de cire et la suivre au miel",
		[3]= "Prendre du miel à ta façon",
		[4]= "Traverser à leur allure",
	},
},
vaccine_drop= {
	name= "Le largage",
	episode= {
		[1]= "Un parachute et sa caisse blanche pendent à un mélèze. Dessous, un homme avec une hache. « Ils en lâchent un tous les mois. Des remèdes, et ça marche. Seulement, on dit que c'est fait avec des gens. Et mon fils est brûlant de fièvre. »",
		[2]= "Les ampoules ont des numéros au lieu d'un nom. Il t'en fourre une dans la main. Tu lis le numéro et te demandes son âge.",
		[3]= "Il te remercie et s'en va. Du sentier, tu entends la hache. Il est revenu, à tout hasard.",
		[4]= "« Je sais, dit-il. Je pensais que tu dirais peut-être que c'est faux. » Et il se met à cogner.",
	},
	choice= {
		[1]= "Grimper chercher la caisse",
		[2]= "Lui donner ta trousse",
		[3]= "Lui dire que c'est vrai",
	},
},
halt_children= {
	name= "La halte",
	episode= {
		[1]= "À cette halte, il n'y a que des jeunes ; on les a débarqués d'un train comme inaptes. L'aînée a seize ans. « Tu es à quelqu'un ? » demande-t-elle. Ils le demandent à tous les hommes.",
		[2]= "Les jeunes viennent un par un. Le plus petit, huit ans, dit que tu ressembles un peu à son père. Il ne peut pas se souvenir de lui.",
		[3]= "Tu travailles lentement, pour que chacun ait le temps de tenir la clé.",
		[4]= "Il te faut inventer une taille, un métier et une chanson préférée. L'aînée note, pour ne pas s'embrouiller.",
		[5]= "« Alors c'est vrai, les pères cherchent », dit quelqu'un au fond. Toute la halte t'accompagne jusqu'au signal.",
	},
	choice= {
		[1]= "Les laisser tous te regarder",
		[2]= "Réparer leur pompe",
		[3]= "Dire que tu as connu son père",
		[4]= "Dire que tu cherches une fille",
	},
},
pacific_wreck= {
	name= "L'étranger",
	episode= {
		[1]= "Un homme aux cheveux gris vit dans un gourbi, sous l'aile d'un bombardier étranger. Il a une centaine de mots de russe. « Moi pas lâcher, dit-il aussitôt. Était ordre. Moi lâcher dans mer. »",
		[2]= "Il fait ce qui lui reste de café et te montre une photo : une femme, une fillette, un perron. Le perron est bleu.",
		[3]= "La soute est vide, et rien ne dit où les bombes sont tombées. L'homme est debout derrière toi ; lui aussi vient regarder tous les jours.",
		[4]= "« Dans mer », redit-il dans ton dos.",
	},
	choice= {
		[1]= "Le croire",
		[2]= "Regarder dans la soute",
		[3]= "Partir sans un mot",
	},
},
white_coat= {
	name= "L'assistant",
	episode= {
		[1]= "Des villageois mènent à un ravin un homme dans les restes d'une blouse blanche. Il vient du Progrès, où il lavait des éprouvettes. « Je ne faisais que les laver », répète-t-il. C'est une femme qui porte la corde ; on lui a pris deux enfants.",
		[2]= "Il se souvient des étiquettes, pas des visages. À la dix-neuvième, la femme s'assied par terre. En mai, on leur prenait encore du sang. Donc, en mai, ils étaient vivants.",
		[3]= "Les villageois prennent la farine sans se regarder. Ici, on connaît le prix d'une personne.",
		[4]= "Les villageois rentrent chacun de leur côté.",
	},
	choice= {
		[1]= "Lui demander devant tous qui il a vu là-bas",
		[2]= "Le leur racheter",
		[3]= "Ne pas t'en mêler",
	},
},
assistant_note= {
	name= "Verrerie propre",
	episode= {
		[1]= "Au bord de la route, un bus a été changé en dispensaire. Sa verrerie brille. L'ancien assistant te reconnaît et tire le verrou. « J'ai emporté un thermos de là-bas. Je ne connais pas le code, je ne faisais que laver. »",
		[2]= "Six ampoules. Il en garde quatre pour le village, celui de la corde.",
		[3]= "Il s'avère qu'il a de bonnes mains. Après, il lave tout ce que tu as touché.",
	},
	choice= {
		[1]= "Trouver le code",
		[2]= "Te faire examiner",
	},
},
gnat_cloud= {
	name= "Les moucherons",
	episode= {
		[1]= "Une colonne grise se dresse au-dessus du marécage, et quelque chose marche dedans. C'est un homme. Il a cessé d'agiter les bras.",
		[2]= "Ses yeux s'ouvrent enfin. Il a survécu à la fièvre, à la bombe et à deux ruches, et te prie de ne le dire à personne.",
		[3]= "Sur la crête, on ne vous distingue plus l'un de l'autre. Il te tâte le visage et dit qu'il ne l'oubliera jamais.",
	},
	choice= {
		[1]= "Vous enduire de poix, lui et toi",
		[2]= "L'emmener là-haut, dans le vent",
		[3]= "Contourner par la crête",
	},
},
}
