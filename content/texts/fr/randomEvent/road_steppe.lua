return {
buried_alive= {
	name= "Jusqu'au cou",
	episode= {
		[1]= "Une tête au visage piqué de charbon dépasse d'un tas de déblais. « Mon équipe m'a enterré, dit-elle. Pour avoir caché une pépite. Je ne vais pas mentir, je l'ai cachée. » Un corbeau s'est déjà posé à côté.",
		[2]= "Il s'avère que l'homme a avalé la pépite et ne peut pas te la donner pour l'instant. Il promet de le faire quand il pourra.",
		[3]= "« Eux aussi, ils ont commencé comme ça », dit la tête, et elle ferme les yeux.",
	},
	choice= {
		[1]= "Le déterrer",
		[2]= "Creuser à la main",
		[3]= "Demander d'abord où est la pépite",
		[4]= "Chasser le corbeau et partir",
	},
},
miner_repays= {
	name= "Le chercheur d'or",
	episode= {
		[1]= "Un homme au visage piqué de bleu lave du sable dans un ruisseau. Maintenant qu'il a un corps, tu mets du temps à le reconnaître. « La pépite est passée, dit-il. Je l'ai lavée. Elle est mise de côté pour toi. »",
		[2]= "La boîte d'allumettes est lourde comme un fer à repasser. Il n'y a rien à acheter avec, mais il s'est donné du mal.",
		[3]= "Quatre heures dans l'eau glacée. La pépite que tu trouves, c'est lui qui l'a mise là, et aucun de vous n'en parle.",
	},
	choice= {
		[1]= "La prendre",
		[2]= "Dire que tu préférerais apprendre",
	},
},
shell_town= {
	name= "Jour de paie",
	episode= {
		[1]= "Des femmes poussent hors d'une usine une brouette de fers à repasser : le directeur paie toujours les salaires en produits. Plus personne ne donne de pain pour des fers. Tu as l'air d'un homme qui pourrait dire deux mots au directeur.",
		[2]= "Le coffre du directeur contient de la farine, et d'autres fers. Il se payait de la même façon, en mieux.",
		[3]= "Le directeur objecte que le soc n'est pas au catalogue. On l'inscrit comme « fer, type de campagne ».",
		[4]= "C'est leur première vente depuis deux ans. On te remet une garantie.",
	},
	choice= {
		[1]= "Dire deux mots aux gardes du directeur",
		[2]= "Leur montrer comment couler des socs de charrue",
		[3]= "Acheter un fer",
	},
},
salt_well= {
	name= "Le puits",
	episode= {
		[1]= "Deux familles armées de fusils se font face de part et d'autre d'un puits de steppe. L'une a un seau, l'autre une corde. Elles sont là depuis hier.",
		[2]= "On convient qu'aucun camp n'a cédé ; chacun a seulement prêté à un inconnu. Tu tires quarante seaux.",
		[3]= "Tu bois dans un silence complet. Puis les deux familles te confisquent ta corde : c'est la première chose qu'elles font ensemble.",
	},
	choice= {
		[1]= "Jouer les médiateurs",
		[2]= "Puiser avec ton matériel",
		[3]= "Ne pas t'en mêler",
	},
},
wild_horses= {
	name= "Le troupeau",
	episode= {
		[1]= "Une jument est restée en arrière du troupeau, traînant un rouleau de barbelé. Son poulain tourne en rond. Des loups viennent le long de la crête, sans se presser.",
		[2]= "Pendant que tu es occupé avec les loups, la jument se libère toute seule. Toi, tu gardes le barbelé.",
		[3]= "Tu dis à la jument tout ce que tu te rappelles des moteurs diesel. Elle écoute et ne bouge pas.",
		[4]= "Tu ôtes le dernier tour, et la jument te remercie d'une ruade.",
		[5]= "Il y a beaucoup de viande. Le poulain te suit longtemps. Tu as l'odeur de sa mère.",
	},
	choice= {
		[1]= "Barrer la route aux loups",
		[2]= "T'approcher et la démêler",
		[3]= "Arriver avant les loups",
	},
},
model_town= {
	name= "Le lotissement",
	episode= {
		[1]= "Une rue de maisons intactes, avec des gens aux fenêtres. Tu fais signe avant de comprendre : c'est un terrain d'essais, et ce sont des mannequins. L'un d'eux, à table, cligne des yeux.",
		[2]= "Le vivant présente sa femme et sa belle-mère. Il sait qu'elles sont en papier mâché. « Mais il ne peut rien leur arriver », dit-il, et il sert tout le monde.",
		[3]= "Pour les besoins de l'expérience, on avait remis aux mannequins de vraies conserves. Pendant que tu déshabilles un père de famille, celui de la table essaie de ne pas ciller.",
	},
	choice= {
		[1]= "Les saluer tous, un par un",
		[2]= "Fouiller les maisons",
	},
},
silo_hatch= {
	name= "Le site",
	episode= {
		[1]= "Au milieu de nulle part, un couvercle de béton, poussé de côté. Le silo est vide. À côté, une porte à serrure à lettres, et sur la porte, à la craie : « Pardonnez-nous. »",
		[2]= "Deux chaises et deux clés, toutes deux tournées. Il y avait des réserves pour six mois. Une seule ration a été ouverte.",
		[3]= "Les parois ont fondu en verre. Du fond, le ciel est grand comme une pièce de monnaie, et un oiseau le traverse.",
	},
	choice= {
		[1]= "Trouver les lettres",
		[2]= "Descendre en rappel",
		[3]= "Continuer",
	},
},
locust_day= {
	name= "Les criquets",
	episode= {
		[1]= "Le ciel bruisse. Une famille court dans son champ avec des draps, en se lamentant. Seul le grand-père ne court pas. Il allume le poêle et sort toutes les plaques du four.",
		[2]= "Tu sauves un carré grand comme un lit. Ça suffira pour semer.",
		[3]= "Ça fait onze sacs de criquets. « Le blé en aurait donné six », dit-il.",
	},
	choice= {
		[1]= "Courir avec un drap",
		[2]= "Aider le grand-père",
		[3]= "Attendre, bouche fermée",
	},
},
eleven_minutes= {
	name= "Onze minutes",
	episode= {
		[1]= "Au milieu de la steppe, un hélicoptère, lavé de frais. « Il y a du carburant pour onze minutes, dit le pilote. J'ai tout calculé. En onze minutes, d'ici, on n'arrive nulle part. »",
		[2]= "Sur la carte, un cercle grand comme une soucoupe, avec de la steppe dedans. Un doigt plus loin, un village est souligné. « Mon frère, dit-il. Quatorze minutes. »",
		[3]= "Les filtres sont propres, maintenant l'appareil démarrerait. Ça ne rend pas les choses plus faciles au pilote.",
		[4]= "Tu vides le carburant dans des bidons. Le pilote regarde l'aiguille descendre, et son visage se détend.",
		[5]= "Pendant onze minutes, l'appareil rugit sur place. Puis c'est le silence, et tu vois des gens se lever des ravins et des gourbis, à un kilomètre les uns des autres. Chacun se croyait le seul ici.",
		[6]= "Le pilote te regarde. Marcher, il n'y avait jamais pensé : il est pilote. Tu restes avec le seau et le chiffon, à compter. À la onzième minute, le bruit s'arrête, en douceur, comme il se doit.",
	},
	choice= {
		[1]= "Demander où il doit aller",
		[2]= "Regarder le moteur",
		[3]= "Échanger des conserves de viande contre le carburant",
		[4]= "Passer son chemin",
		[5]= "Le démarrer et le laisser au sol",
		[6]= "Dire que trois minutes, ça se fait à pied",
	},
},
}
