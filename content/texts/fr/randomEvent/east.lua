return {
last_shift= {
	name= "L'équipe",
	episode= {
		[1]= "À la fonderie, un seul cubilot est allumé. Cinq vieux le nourrissent de meubles. « Si on l'arrête, il se fige, explique le contremaître. On ne le rallumerait jamais. » Ils n'ont rien à couler.",
		[2]= "Pour la première fois, tous les cinq dorment en même temps. Ensuite, on t'inscrit sur la feuille de présence et on te paie en acier.",
		[3]= "Le contremaître met ses lunettes et rédige un bon de travail. Au fond de la marmite est coulé : « Article n° 1 ».",
	},
	choice= {
		[2]= "Les relayer le temps d'un poste",
		[3]= "Passer commande",
		[4]= "Ne pas les déranger",
	},
},
water_seller= {
	name= "Le porteur d'eau",
	episode= {
		[1]= "Un chameau chargé de deux tonneaux est couché et n'a pas l'intention de se lever. Son conducteur est assis à son ombre. « Quelque chose dans le pied. De l'eau, oui. Avancer, non. »",
		[2]= "C'est un éclat d'obus long comme un doigt. Le conducteur te sert lui-même à boire et dit : « Ne va pas à Stepnoï. Le pain y est trop blanc. »",
		[3]= "Le chameau se lève. Toi, en revanche, tu te couches. Le conducteur considère que c'est un résultat.",
	},
	choice= {
		[2]= "Examiner le pied",
		[3]= "Tirer avec les doigts",
		[4]= "Continuer",
	},
},
knock_in_mine= {
	name= "Des coups",
	episode= {
		[1]= "Un tuyau sort de terre, et quelqu'un frappe dessus : trois, une pause, trois. À côté, une entrée éboulée. L'éboulement est récent.",
		[2]= "Deux hommes sortent, noirs de partout, et abordent aussitôt la question de savoir qui a posé les étais. Ils te donnent la moitié de leur or sans s'interrompre.",
		[3]= "L'éboulis se tasse d'un mètre. C'est toi qui frappes sur le tuyau, longtemps.",
		[4]= "La première personne que tu croises est leur frère, avec une bêche. Il part en courant avant que tu aies fini.",
		[5]= "Dans le fer, le son porte loin. Dans les rails aussi, te semble-t-il, et dans les fils.",
	},
	choice= {
		[1]= "Creuser",
		[2]= "Faire sauter l'éboulis",
		[3]= "Verser de l'eau et chercher de l'aide",
		[4]= "Ne pas répondre",
	},
},
letter_delivered= {
	name= "Halte 212",
	episode= {
		[1]= "Une femme en gilet orange enfonce des tire-fonds sur une ligne où rien ne roule. Le numéro de sa maisonnette est 212. Il te faut un moment pour te rappeler d'où tu le connais.",
		[2]= "Elle lit debout. Une pièce tombe de l'enveloppe. « L'idiot, dit-elle. Seigneur, quel idiot. » Et elle signe le reçu dans ta paume.",
		[3]= "Elle va chercher son registre. Le train de Mourmansk est passé le neuf janvier et s'est arrêté six minutes. « Une petite fille a demandé de la neige. Je lui en ai passé. »",
		[4]= "Elle te salue au drapeau roulé : voie libre.",
	},
	choice= {
		[1]= "Lykova ? Un recommandé",
		[2]= "Laisser les choses ainsi",
		[3]= "L'interroger sur les trains",
		[4]= "La laisser seule",
	},
},
chalk_arrow= {
	name= "De la craie",
	episode= {
		[1]= "Sous un auvent où la pluie n'arrive pas, à la craie : « Ch. » et une flèche. L'écriture s'est dégradée. La flèche n'indique pas l'est, mais le bas : une brique.",
		[2]= "Une boîte à bonbons. « Nous avons enterré Chachkov ici. Les tiens vont bien. Katia a perdu une dent et demande qu'on te la transmette. » Dans un coin, dans du coton, la dent.",
		[3]= "C'est ce qui se fait. Tu as sept ans de retard, mais c'est ce qui se fait.",
		[4]= "Chachkov te devait trois roubles et une perceuse. Tu lui dis que vous êtes quittes.",
	},
	choice= {
		[1]= "Soulever la brique",
		[2]= "Avoir peur de ce qu'il y a dessous, et passer",
		[3]= "Laisser une pièce à la place",
		[4]= "Trouver la tombe et l'arranger",
		[5]= "Mettre la boîte sous ta chemise",
	},
},
automatic_gate= {
	name= "Poste numéro neuf",
	episode= {
		[1]= "Une ampoule s'allume au-dessus d'une porte blindée. « Présentez votre doigt, dit une voix enregistrée. Le Progrès vous remercie. » Dans la niche, il y a une aiguille, et elle est propre.",
		[2]= "« Neuvième jour. Restez où vous êtes ; un transport est en route. » Une ration tombe dans le bac. La voix est presque tendre.",
		[3]= "Ceux du transport s'attendaient à quelqu'un de docile. Dans la cabine, un thermos et un formulaire où ta taille est déjà notée.",
		[4]= "Il n'y a personne dedans, rien que la machine et des étagères. La bande est collée en boucle et usée jusqu'à la transparence.",
		[5]= "La machine réfléchit très longtemps. « Vous devriez vous reposer davantage », dit-elle, et elle délivre des comprimés.",
		[6]= "Tu dégringoles dans un ravin. Ceux du transport ne descendent pas regarder ; ils ont un horaire.",
	},
	choice= {
		[1]= "Présenter ton doigt",
		[2]= "Taper le code du personnel",
		[3]= "Présenter un rat",
		[4]= "Ne pas remercier en retour",
		[5]= "Rester et attendre le transport",
		[6]= "Prendre la ration et courir",
	},
},
old_believers= {
	name= "L'ermitage",
	episode= {
		[1]= "Une vieille femme en noir te sort le quart réservé aux étrangers. Les siens sont partis dans la taïga sous le tsar. « Quelles nouvelles du monde ? demande-t-elle. Voilà sept ans qu'on n'entend plus d'avions. »",
		[2]= "Elle écoute sans surprise. « On attendait ça plus tôt », dit-elle. Puis elle va derrière le poêle, et on l'entend pleurer. On t'apporte à manger dans le bol de la famille.",
		[3]= "« Toujours à pécher, donc », dit-elle, soulagée. Quand tu es parti, on jette le quart.",
	},
	choice= {
		[1]= "Lui dire ce qu'il en est",
		[2]= "Dire que rien n'a changé",
	},
},
reindeer_herder= {
	name= "L'éleveur de rennes",
	episode= {
		[1]= "Un Évenk répare un traîneau avec le métal d'un étage de fusée. « Avant, il en tombait souvent, dit-il. Maintenant, non. Tu sais pourquoi ? »",
		[2]= "« Une clôture. Les rennes n'y vont pas, et moi non plus. Mais il vient des loups de là-bas. Regarde, ça fait trois jours qu'ils nous suivent. »",
		[3]= "Le meneur des loups a un numéro à l'oreille. L'éleveur coupe la plaque et l'enfile sur une ficelle avec les autres.",
		[4]= "On te ramène à la tente en travers d'un renne. Il manque deux femelles au troupeau, et personne ne te fait de reproche.",
	},
	choice= {
		[3]= "Demander ce qu'il y a à l'est",
		[4]= "Aucune idée",
		[5]= "Passer la nuit avec le troupeau",
		[6]= "Lui souhaiter bonne route",
	},
},
missile_duty= {
	name= "L'officier de service",
	episode= {
		[1]= "Une bouche d'aération te demande le mot de passe, puis l'année. Le lieutenant est là-dessous depuis le jour de la guerre. Son missile n'est pas parti, et personne ne l'a relevé.",
		[2]= "Le lieutenant se tait longtemps. « Le missile marchait très bien », dit-il. Et puis : « Est-ce qu'il y a encore des cours martiales ? »",
		[3]= "Un pistolet et des rations montent par la trappe, avec un inventaire. Lui reste en bas, à attendre l'escorte.",
		[4]= "Le lieutenant est blanc comme une endive. Il se tient à la trappe et te dit le nom de la ville qui était visée. Il espère qu'il y fait beau aujourd'hui.",
		[5]= "« Non réglementaire », dit la bouche d'aération, avec regret.",
	},
	choice= {
		[1]= "Demander pourquoi",
		[2]= "Donner l'ordre de repos",
		[3]= "Le laisser à son service",
		[4]= "Non. Sors, tu as bien fait",
		[5]= "Oui. Rends tes armes et tes vivres",
	},
},
ataman_again= {
	name= "La plante verte",
	episode= {
		[1]= "Une barrière, des pierres chaulées, une plante verte à la fenêtre de la guérite. L'adjudant sort en personne. « Ah, ma relève. Maintenant, je tiens un poste de douane. Tu as un rabais. »",
		[2]= "Il raye à ton profit une boîte de cartouches, comme impropres à l'usage. « Tu es le seul à m'avoir écouté jusqu'au bout », dit-il.",
		[3]= "Cette fois, la fenêtre est trop petite pour lui. Après réflexion, tu mets la plante verte en terre, dehors.",
		[4]= "On te fouille avec respect et on te remet un reçu.",
	},
	choice= {
		[1]= "Boire au bon vieux temps",
		[2]= "Finir ce que tu avais commencé",
		[3]= "Prendre le rabais",
	},
},
old_guard= {
	name= "La vieille garde",
	episode= {
		[1]= "Deux géants aux cheveux gris, en armure artisanale, sont assis au bord de la route. Ils ont été les premiers à recevoir la piqûre du Progrès. « Rien ne nous tue, dit l'un. Tu ne voudrais pas essayer ? »",
		[2]= "« Eh bien, voilà, dit le second en s'asseyant. Et les médecins disaient que c'était impossible. » Il pousse lui-même leur coffre vers toi.",
		[3]= "Ils t'époussettent et te remettent sur pied. « Ce n'est rien. Tu as fait de ton mieux. »",
		[4]= "La vodka non plus ne leur fait rien, mais ils aiment qu'on leur en offre. De la station, ils se souviennent d'une chose : une infirmière du Nord, qui regardait toujours le portail.",
	},
	choice= {
		[1]= "Leur rendre ce service",
		[2]= "Leur servir à boire et écouter",
		[3]= "Décliner",
	},
},
tank_in_garden= {
	name= "Le char au potager",
	episode= {
		[1]= "Un char s'est enfoncé dans les légumes, et des pois grimpent au canon. La propriétaire désherbe sans se redresser. « Il y a un homme qui passe avec un tube, dit-elle. Il menace de le faire sauter. Et j'ai mes semis dedans. »",
		[2]= "Les pois sont indemnes. Pour te payer, elle puise dans le casier à obus, où elle range ses graines.",
		[3]= "Quand l'homme au tube arrive, la tourelle se tourne lentement vers lui, pois compris. Il ne revient pas.",
		[4]= "La propriétaire te ranime à l'arrosoir. Par chance, l'homme au tube a aussi manqué le char.",
	},
	choice= {
		[1]= "Attendre l'homme au tube",
		[2]= "Attendre l'homme au tube",
		[3]= "Débloquer la tourelle",
		[4]= "Lui souhaiter bonne récolte",
	},
},
ocean_bottle= {
	name= "Le garde-frontière",
	episode= {
		[1]= "Un homme en casquette verte ratisse la bande frontière. « De l'autre côté aussi, il reste un garde, dit-il. On troque le jeudi. »",
		[2]= "Enfin, une lanterne s'agite sur l'autre rive. « Il demande qui est avec moi, traduit-il. J'ai dit : des renforts. »",
		[3]= "Il court chercher un mètre, mesure l'empreinte et la dessine. Ses mains tremblent. Le premier contrevenant de toute sa carrière ; il te demande de recommencer.",
	},
	choice= {
		[2]= "Prendre l'autre râteau",
		[3]= "Traverser la bande",
	},
},
they_heard_you= {
	name= "Vous avez appelé",
	episode= {
		[1]= "Un homme en combinaison propre est assis sur une chaise pliante. Il dit ton nom et ton année de naissance. « Vous avez émis sur les ondes. Je suis autorisé à vous emmener. »",
		[2]= "Il tourne des pages. « Elles sont inscrites aux rations. Aucune visite n'est prévue ; vous êtes affecté à un autre bâtiment. » Au coin, l'escorte change de pied.",
		[3]= "Il repart seul, en oubliant la chaise. En face de ton nom, il a eu le temps d'écrire : « Se rend par ses propres moyens ».",
		[4]= "Il réfléchit, et accepte ; son quota est en millilitres. « Elles sont », te répètes-tu. Au présent.",
		[5]= "Personne ne te poursuit. « De toute façon, vous venez chez nous », dit-il dans ton dos, sans élever la voix.",
	},
	choice= {
		[1]= "Et ma famille ?",
		[2]= "Décliner l'offre",
		[3]= "Fuir",
		[4]= "Offrir un tube de sang à ta place",
	},
},
}
