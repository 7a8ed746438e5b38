return {
stone_cutter= {
	name= "Le graveur",
	episode= {
		[1]= "Dans une ancienne galerie, un homme taille des pierres tombales en malachite. Les lettres sont parfaites, mais il ne sait pas lire et les recopie d'après des boîtes de conserve. Aucun client ne s'est encore plaint.",
		[2]= "La première pierre dit « Sprats », la seconde « Qualité supérieure ». Il se tait longtemps. « La seconde, on la garde, dit-il. C'est maman. »",
		[3]= "Le graveur rougit et te donne deux pierres à aiguiser. Toutes deux portent, magnifiquement gravé, « Poids net ».",
		[4]= "La première chose qu'il taille est son nom, et il s'étonne qu'il soit si court. La broche, il y a passé trois ans sans savoir pour qui.",
	},
	choice= {
		[1]= "Les lui lire à voix haute",
		[2]= "Admirer le travail",
		[3]= "Lui apprendre ses lettres",
		[4]= "Lui laisser un manuel scolaire",
		[5]= "Le laisser ainsi",
	},
},
ropeway= {
	name= "Le téléphérique",
	episode= {
		[1]= "Un téléphérique de mine pend au-dessus de la gorge. À mi-chemin, une benne est bloquée, et le coin d'une caisse verte en dépasse. Le frein du treuil est grippé.",
		[2]= "La caisse contient des charges et un échantillon de minerai. Gravé au fond de la benne : « Arrêt non imputable à ma personne », daté et signé.",
		[3]= "Tu ne rapportes que ce qui tient dans ton manteau. Après, il faut te déplier les doigts un par un.",
		[4]= "Le câble tourne dans tes mains. Il se trouve qu'en bas il y a un sapin, et tu le traverses de haut en bas.",
	},
	choice= {
		[1]= "Débloquer le frein",
		[2]= "Y aller encordé",
		[3]= "Y aller comme ça",
		[4]= "La laisser pendre",
	},
},
closed_river= {
	name= "La rivière clôturée",
	episode= {
		[1]= "Des barbelés longent le ruisseau, rouillés depuis les années cinquante. Une femme y rince du linge. « Nous, on y a eu droit avant vous autres, dit-elle. Au moins, on sait quoi faire. »",
		[2]= "Elle t'instruit en chemin : ne pas faire bouillir les os, ne pas cueillir de champignons, dormir en hauteur. Chez elle, elle te fait boire quelque chose de noir. De toute sa classe, il ne reste qu'elle, et c'était déjà vrai avant la guerre.",
		[3]= "Tu n'as jamais vu de baies si grosses. Personne n'y a touché depuis quarante ans.",
	},
	choice= {
		[2]= "Porter son panier chez elle",
		[3]= "Couper par le pré humide",
		[4]= "Te tenir loin de la rivière",
	},
},
burning_heap= {
	name= "Le terril",
	episode= {
		[1]= "Le terril se consume de l'intérieur, et sur son flanc tiède on a fait un potager. La propriétaire circule entre les légumes sur des madriers. Sa chèvre en est descendue et se tient sur une croûte qui commence à fumer.",
		[2]= "La chèvre revient à son pas. Derrière elle, un morceau de pente grand comme une chambre s'effondre. On te charge de concombres.",
		[3]= "Ton bras traverse la croûte jusqu'au coude. La chèvre s'en sort seule, en passant par ton dos.",
		[4]= "La femme te frappe les mains jusqu'à ce que ce soit fini. Puis elle dit que tu peux prendre du charbon, et va déplacer les madriers.",
	},
	choice= {
		[1]= "L'attirer avec du sel",
		[2]= "Ramper chercher la chèvre",
		[3]= "Écarter la femme du bord",
	},
},
numbered_town= {
	name= "La ville sans nom",
	episode= {
		[1]= "Une barrière dans la forêt, et derrière, une ville qui n'est pas sur la carte. Un sergent en uniforme repassé apporte une feuille de papier. On ne peut pas entrer, mais les habitants ont réuni des questions.",
		[2]= "Moscou ? Non. Leningrad ? Non. Doivent-ils attendre la relève ? Le sergent trace quarante tirets à la règle et te prie de signer.",
		[3]= "Il part en courant avec la feuille, en oubliant de baisser la barrière. Bientôt, derrière les arbres, une fanfare se met à jouer. On t'apporte la ration des jours de fête.",
	},
	choice= {
		[1]= "Dire la vérité",
		[2]= "Dire que ça s'arrange",
		[3]= "Dire que tu n'es pas d'ici non plus",
	},
},
physicists_cart= {
	name= "Les colons",
	episode= {
		[1]= "Un convoi : des charrettes à roues d'avion, tous les charretiers à lunettes. Un sergent que tu connais te salue. Après tes tirets, la ville a arrêté son réacteur et a voté.",
		[2]= "Deux docteurs ès sciences notent dans quel sens se met une graine. Ils paient avec ce qu'ils ont en abondance.",
		[3]= "Les colliers sont à l'envers, comme l'indiquait le calcul. Les chevaux te regardent partir.",
		[4]= "« Onze sont morts en route, dit le sergent. Deux sont nés. Là-bas, il ne naissait personne. »",
	},
	choice= {
		[1]= "Leur montrer comment on sème",
		[2]= "Harnacher leurs chevaux comme il faut",
		[3]= "Demander s'ils regrettent",
	},
},
gold_panners= {
	name= "Les orpailleurs",
	episode= {
		[1]= "Une équipe lave de l'or. Ils en ont déjà seize kilos et en font des plombs de ligne. Du vrai plomb, ils n'en ont plus, et pour la chasse, c'est fini.",
		[2]= "Ils te pèsent ton or sans regarder la balance. Les cartouches, ils les comptent deux fois.",
		[3]= "À la fin du travail, tu ne sens plus tes mains. Ta part est emballée dans une feuille de bardane ; la soupe de poisson, elle, est servie strictement selon la liste.",
		[4]= "« Ben, ça vient », dit le chef d'équipe, et il te montre la batée. En effet, ça vient.",
	},
	choice= {
		[1]= "Leur céder des cartouches",
		[2]= "Prendre une batée",
		[3]= "Demander pourquoi ils lavent",
	},
},
tunnel_lamp= {
	name= "Le tunnel",
	episode= {
		[1]= "À l'entrée du tunnel, un clou et un avis : « Laissez la lampe à l'autre bout ». Il n'y a pas de lampe : le dernier est donc passé dans ton sens.",
		[2]= "La lampe est à mi-chemin. Au-dessus, sous la voûte, pend un long paquet gris, chaussé de bottes. La toile répond à la flamme par un frisson.",
		[3]= "À mi-chemin, quelque chose touche doucement ton bonnet et le lâche. Tu ne presses pas le pas, et c'est ce que tu fais de plus dur de la journée.",
		[4]= "Le rail devient collant. De la poussière tombe d'en haut.",
		[5]= "Dans le paquet, il y a un garde-voie, encore chaud. Quand il a fini de tousser, il te donne sa propre lampe et porte celle de tout le monde à son clou.",
	},
	choice= {
		[1]= "Allumer une torche",
		[2]= "Avancer à tâtons le long du rail",
		[3]= "Passer par-dessus",
		[4]= "Décrocher le paquet",
		[5]= "Passer sans toucher un fil",
		[6]= "Te battre au bruit",
		[7]= "Courir vers la lumière",
	},
},
pay_day= {
	name= "Jour de paie",
	episode= {
		[1]= "Des bureaux de l'usine, il ne reste que le coffre, au premier étage, sur le coin encore debout. L'ancien caissier est assis dessous. Il se souvient du code mais n'a pas le droit de le dire.",
		[2]= "Aux bons chiffres, le caissier grimace. Dedans, la paie d'octobre, de l'or industriel et les cartouches des gardes. Il te demande de lui laisser l'argent : des gens pourraient venir.",
		[3]= "Des roubles tournoient au-dessus du terrain vague. Le caissier lève les yeux, puis ôte ses manchettes et demande de quel côté est le sud.",
		[4]= "La troisième version de ta demande est acceptée. On t'accorde un secours exceptionnel, en menue monnaie.",
	},
	choice= {
		[1]= "Tourner le cadran en regardant son visage",
		[2]= "Faire sauter le coin",
		[3]= "Déposer une demande",
		[4]= "Continuer",
	},
},
}
