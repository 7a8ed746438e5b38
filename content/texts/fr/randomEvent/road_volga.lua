return {
chalk_wagon= {
	name= "Le wagon de marchandises",
	episode= {
		[1]= "Un wagon seul, à la boîte d'essieu brûlée, est sur une voie de garage. Dedans, des bat-flanc sur trois étages. Les planches sont couvertes de noms, par centaines, jusqu'au toit.",
		[2]= "Ta femme et ta fille n'y sont pas. En bas, à hauteur d'un enfant de cinq ans, il y a un chat à six pattes. Tous les enfants les dessinent comme ça. Tu sais bien que tous le font.",
		[3]= "Les planches sont sèches. Tu les empiles, l'écriture en dessous.",
		[4]= "Il ne reste de place qu'au-dessus de la porte.",
	},
	choice= {
		[1]= "Les lire tous",
		[2]= "Démonter les bat-flanc pour le feu",
		[3]= "Rester dehors",
		[4]= "Écrire ton nom et où tu vas",
		[5]= "Descendre",
	},
},
name_collector= {
	name= "La copiste",
	episode= {
		[1]= "Une femme transporte des registres dans une brouette. Elle copie les noms écrits sur les wagons et les murs. En entendant le tien, elle tourne les pages. « Au-dessus de la porte, au crayon. Vous êtes mon premier retrouvé. »",
		[2]= "Il y en a plus que tu ne croyais. À deux des noms, elle retient un cri, et les relie d'un trait à travers quarante pages.",
		[3]= "Elle écrivait déjà entre les lignes. Elle coche ton nom, après un instant pour se rappeler comment on fait.",
	},
	choice= {
		[1]= "Dicter tous ceux que tu as croisés",
		[2]= "Lui donner du papier",
	},
},
plough_team= {
	name= "Le labour",
	episode= {
		[1]= "Quatre femmes tirent une charrue. Le tracteur est à côté, au bout du champ, couvert de tapis. « Il est bon, disent-elles. Seulement, il ne démarre pas. »",
		[2]= "Le tracteur éternue et part. Les femmes marchent à côté, les sangles toujours aux épaules ; elles n'osent pas encore les ôter.",
		[3]= "Au dernier sillon, tu sais qu'il ne faut pas parler de son mari à celle du milieu, et qu'à celle de gauche, on peut.",
	},
	choice= {
		[1]= "Purger l'alimentation",
		[2]= "Écouter où il a mal",
		[3]= "Prendre la cinquième sangle",
		[4]= "Leur souhaiter bonne récolte",
	},
},
mine_goose= {
	name= "Le champ",
	episode= {
		[1]= "Sur un panneau : « Mines ». Derrière, la réserve d'un vieux kolkhoze, le cadenas encore dessus. Un garçon est assis près du panneau. « Une conserve, et je t'emmène. Mon frère m'a montré le chemin. » Pas de frère en vue.",
		[2]= "Le garçon te mène en zigzag, saute, et à un endroit te dit de ne pas respirer. Au retour, il s'oublie et marche tout droit.",
		[3]= "Quatre heures sur le ventre et pas une mine. La peinture du panneau, quand on regarde bien, est fraîche.",
		[4]= "« À l'autre bout, dit-il. Près de l'autre panneau. »",
	},
	choice= {
		[1]= "Payer, et marcher dans ses pas",
		[2]= "Y aller seul, en sondant",
		[3]= "Demander où est le frère",
	},
},
village_court= {
	name= "Le procès",
	episode= {
		[1]= "Un village juge son infirmier. Il a coupé le bras du forgeron, qui aurait peut-être guéri. Les gens sont gênés de juger l'un des leurs, alors ils demandent à un passant. Le forgeron est assis là, vivant.",
		[2]= "« Le sucré », dit le forgeron au bout d'un moment. Il sait ce que ça veut dire. Seulement, il n'a plus rien pour tenir les pinces.",
		[3]= "L'infirmier s'en va avec sa sacoche. Au deuxième rang, une femme enceinte le regarde plus longtemps que les autres.",
		[4]= "Trois heures par jour. En partant, tu entends marteler à la forge, et jurer à deux voix.",
		[5]= "Le forgeron trouve quatre défauts à ton travail. L'affaire est close.",
	},
	choice= {
		[1]= "Demander ce que sentait la plaie",
		[2]= "Bannir l'infirmier",
		[3]= "Refuser",
		[4]= "Condamner l'infirmier à tenir les pinces",
		[5]= "Faire des pinces à sangle pour le moignon",
	},
},
flour_buyer= {
	name= "L'approvisionneur",
	episode= {
		[1]= "Un homme poli, avec balance et formulaires, demande si tu as été malade à l'automne quatre-vingt-trois. Dans son camion, des sacs de farine et un banc à sangles.",
		[2]= "« Dommage, dit-il. Et quelqu'un que vous connaîtriez ? » Il te laisse un formulaire. La case du nom est vide ; le reste est déjà rempli.",
		[3]= "Une fille de dix ans est sous le banc. Elle ne veut pas rentrer : les siens ont déjà été payés. Tu lui montres la route qui mène chez sa tante.",
		[4]= "Tu décris en détail la route du marais. Il te remercie et te verse une avance.",
	},
	choice= {
		[1]= "Dire que non",
		[2]= "Dire la vérité et frapper le premier",
		[3]= "L'envoyer dans un village qui n'existe pas",
	},
},
buyer_returns= {
	name= "Le déficit",
	episode= {
		[1]= "Un camion que tu connais, couvert de boue sèche jusqu'au toit. « L'avance, dit l'approvisionneur. C'est sur mon compte. » Les gardes ont déjà sauté à terre.",
		[2]= "Il pèse, rédige un reçu et se déride. Du marais, il ne demande rien ; ce n'est pas dans ses livres.",
		[3]= "Dans son dossier, il y a quarante formulaires avec des noms. Ils brûlent bien.",
		[4]= "On ne te tire pas dessus. Les cartouches aussi sont sur son compte.",
		[5]= "Derrière les barbelés, un baraquement de quarante couchettes, toutes faites, encore vides. Le milicien trouve celle qui porte son nom et prend la couverture.",
	},
	choice= {
		[1]= "Rendre la farine",
		[2]= "Ne pas la rendre",
		[3]= "Sauter en bas du remblai",
		[4]= "Aller chercher le milicien du premier formulaire et suivre les traces",
	},
},
library_cart= {
	name= "L'homme aux livres",
	episode= {
		[1]= "Un vieil homme nourrit son feu de livres, mais il les lit d'abord jusqu'au bout. Il lit lentement, et donc il a froid.",
		[2]= "Il te choisit un magazine dans la pile des prochains à brûler. « Gracié », dit-il.",
		[3]= "Vous venez à bout d'un court roman et de deux nouvelles. Le dernier livre, il ne le met pas au feu. Il s'assied dessus.",
	},
	choice= {
		[1]= "Lui donner du bois",
		[2]= "Lire tout haut, plus vite",
		[3]= "Ne pas l'interrompre",
	},
},
deserter_tank= {
	name= "L'équipage",
	episode= {
		[1]= "La tourelle d'un char enfoui tourne pour te suivre. Des couches sèchent sur le canon. « Halte, dit la trappe. Tu as une batterie ? »",
		[2]= "Dedans, une ampoule s'allume, et une voix d'enfant dit « Oh ». On te paie en munitions, prises au râtelier.",
		[3]= "« Des bergeronnettes, soupire la trappe. On est hors de combat jusqu'à l'envol. Garde ça pour toi. »",
		[4]= "Il y a assez de courant pour une face de disque. À l'oreille, l'équipage danse assis.",
	},
	choice= {
		[1]= "Céder une batterie",
		[2]= "Signaler le nid dans le canon",
		[3]= "Proposer de tourner la génératrice",
	},
},
}
