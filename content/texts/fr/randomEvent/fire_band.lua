return {
fire_band= {
	name= "La fanfare des pompiers",
	episode= {
		[1]= "Dans la plus grande pièce, sous une rangée de casques de pompier, un homme en casquette de chef de fanfare dirige des chaises vides. Il tape sur le pupitre. « Clarinette, encore en avance. » Puis, sans se retourner : « Trois de mes musiciens habitent encore cette ville. Personne ne leur a donné congé. »",
		[2]= "Tu écoutes les silences. Au bout d'une heure, tu sais où entre le tambour, et il te manque.",
		[3]= "Trois partitions, repassées au fer. « La répétition est à six heures, dit-il. Comme toujours depuis quatre-vingt-trois. »",
		[4]= "Il hoche la tête, revient à la première page et tape sur le pupitre. Les chaises, apparemment, sont prêtes.",
		[5]= "Ils jouent avec ce qu'il y a. Le chef bat chaque silence jusqu'au bout, et là où il manque quelqu'un, personne ne se presse.",
		[6]= "C'est la marche du départ au feu. À la troisième mesure, la clarinette se trompe, et un instant la baguette reste en l'air. C'est là que le père de la petite se trompait toujours. Le chef tourne la page.",
		[7]= "Un coussin est posé sur la chaise de la clarinette. « Elle serait trop bas », dit-il sans se retourner.",
	},
	choice= {
		[1]= "Distribuer les partitions",
		[2]= "S'asseoir et écouter",
		[3]= "Refermer doucement la porte",
		[4]= "Dire que personne ne viendra",
		[5]= "Commencer avec ceux qui sont là",
		[6]= "Commencer",
		[7]= "Aller chercher les autres",
	},
},
band_player= {
	name= "Le musicien",
	episode= {
		[1]= "Le tuba sert de tuyau de poêle et tire à merveille. Son propriétaire est assis dessous en bottes de feutre. « Si je viens, je gèle », dit-il.",
		[2]= "Le joueur de tambour est devenu sourd le jour où les sirènes se sont tues. Il bat la marche avec deux cuillères, sans une faute. Il te rend la partition : il n'entendra pas quand ce sera à lui.",
		[3]= "Le clarinettiste est mort il y a deux hivers. Sa fille a onze ans et a tout appris à travers le mur, fautes comprises. La clarinette est plus longue que ses bras.",
		[4]= "Il porte son tuba sous le bras, pavillon en bas, et laisse derrière lui une traînée de suie.",
		[5]= "Il regarde longtemps la feuille. « C'est donc à ça que sert la baguette », dit-il à tout l'immeuble, et il attrape son tambour en haut de l'armoire.",
		[6]= "D'abord, elle te demande de frapper au mur, trois fois. C'est ainsi que son père la prévenait qu'il allait jouer.",
	},
	choice= {
		[1]= "Lui poser un vrai tuyau",
		[2]= "Dire qu'il ne manque que lui",
		[3]= "Écrire sur la partition : « Regarde la baguette »",
		[4]= "Lui demander de venir",
		[5]= "À six heures, alors",
		[6]= "Dire que c'est remis à jeudi",
	},
},
}
