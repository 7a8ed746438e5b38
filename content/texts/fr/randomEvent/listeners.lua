-- Ceux du nord qui se levaient avec ton bulletin, et leur colis.
return {
listener_washing= {
	name= "Jour de lessive",
	episode= {
		[1]= "Une femme rentre son linge. Tu dis bonjour, et le drap s'arrête à mi-chemin du panier. « Le quatre mars quatre-vingt-six, dit-elle. Tu avais promis du temps sec. »",
		[2]= "Elle réfléchit le temps de plier un drap. « Bon. Il a fini par sécher. » Elle te le donne ; il n'a jamais retrouvé son blanc.",
		[3]= "« Mon mari faisait pareil », dit-elle, et elle met un deuxième couvert.",
		[4]= "Au thé, elle demande quel temps il fera demain. « Sec », dis-tu. Elle hoche la tête et laisse la corde à linge vide.",
	},
	choice= {
		[1]= "T'excuser",
		[2]= "Accuser le baromètre",
		[3]= "Lui rentrer son panier",
	},
},
listener_pupil= {
	name= "La dictée",
	episode= {
		[1]= "Un garçon de huit ans est assis sur une borne, un cahier sur les genoux. C'est sa grand-mère qui lui a appris les lettres, et la radio qui lui fait la dictée. Il te montre une page : « Vent faible. Visibilité bonne. » Les autres pages disent la même chose.",
		[2]= "Tu lui dictes son prénom, puis celui de sa grand-mère, puis « bouillie ». « Bouillie » lui plaît. « Ça fait combien de mètres par seconde ? » demande-t-il.",
		[3]= "Il y a une faute au mot « précipitations », à chaque page. Il a écrit ce qu'il entendait.",
	},
	choice= {
		[1]= "Lui dicter autre chose",
		[2]= "Chercher les fautes",
	},
},
listener_bet= {
	name= "Le pari",
	episode= {
		[1]= "Deux vieux jouent aux dames sur une bobine de câble. Pendant sept ans, ils ont parié sur le temps du lendemain, et chaque matin c'est toi qui tranchais. Depuis août, personne n'a gagné. « Alors ? » disent-ils ensemble.",
		[2]= "« Quarante allumettes », dit l'un, et l'autre les compte. Il reste une boîte pour l'arbitre.",
		[3]= "« De la pluie », répètent-ils, et ils rentrent le damier. Avant le souper, tu es hors de vue.",
		[4]= "Ils se taisent longtemps. « Alors il va falloir jouer aux dames », dit l'un, et il regarde le damier comme s'il venait de le remarquer.",
	},
	choice= {
		[1]= "Dire « beau temps »",
		[2]= "Dire « pluie »",
		[3]= "Dire que tu ne sais plus",
	},
},
listener_grave= {
	name= "Le bulletin",
	episode= {
		[1]= "Au bord de la route, une tombe fraîche et, dessus, une radio sous un bocal. Elle est allumée et grésille. Sur la planche, sous les dates : « Il attendait le bulletin du matin. Ne pas éteindre. »",
		[2]= "Tu donnes la météo à voix haute et en entier, avec la pression. Puis tu dis « terminé », et tu attends un peu, comme tu l'as toujours fait.",
		[3]= "La radio grésille plus fort. Dans la maison la plus proche, quelqu'un qui te regardait depuis le début tire le rideau.",
		[4]= "Les piles sont presque à plat ; avant la fin de la semaine, la radio se serait tue toute seule. Tu te l'expliques jusqu'au prochain virage.",
	},
	choice= {
		[1]= "Lui donner la météo",
		[2]= "Mettre des piles neuves",
		[3]= "Prendre les piles",
	},
},
listener_bridge= {
	name= "Le troisième",
	episode= {
		[1]= "Un homme garde une passerelle, un fusil à la main. Tu dis bonjour, et il soupire. « Le troisième de l'année avec cette voix. La météo passe gratis, les menteurs à gué. Le bulletin commençait comment ? »",
		[2]= "Quand tu en arrives à la visibilité, il a déjà ôté sa casquette. Il n'a pas d'argent. Il ouvre son fusil et te donne ce qu'il y avait dedans.",
		[3]= "« Le dernier a dit ça aussi. » Il déplace un peu son fusil, vers l'eau.",
		[4]= "L'eau te monte à la ceinture. Il marche au-dessus de toi sur la passerelle, pour te tenir compagnie.",
	},
	choice= {
		[1]= "Dire « Bonjour, camarades »",
		[2]= "Dire « Vent de nord-est »",
		[3]= "Dire « Attention, à toutes les stations »",
		[4]= "Passer à gué",
		[5]= "Contourner par les hauts-fonds",
	},
},
listener_parcel= {
	name= "La collecte",
	episode= {
		[1]= "Un garçon sur un vélo d'adulte te rattrape. « Tu vas vite, pour une météo », dit-il quand il a repris son souffle. Les gens ont fait une collecte, d'ici jusqu'à la côte. Sur le porte-bagages, un cartable ficelé avec de la corde à linge.",
		[2]= "Chacun a donné une chose. Sur le dessus, une liste de noms, avec une colonne « À rendre ». La colonne a été barrée à la règle.",
		[3]= "« Les mercis, ils n'en veulent pas, dit le garçon. Ils veulent savoir pour jeudi. »",
		[4]= "Tu regardes le ciel plus longtemps qu'il ne faut. Le garçon écrit ta réponse dans sa paume et repart avant que ça change.",
		[5]= "« C'est ce que je leur ai dit », répond-il, et il écrit dans sa paume : « Variable. »",
	},
	choice= {
		[1]= "Défaire les nœuds",
		[2]= "Leur envoyer un merci",
		[3]= "Lui dire pour jeudi",
		[4]= "Dire qu'on ne peut pas le savoir",
	},
},
}
