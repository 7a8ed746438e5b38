return {
klops_start= {
	episode= {
		[1]= "« Il faut que les punaises partent. Et vite. » La tenancière du dortoir jette un coup d'œil à un pensionnaire en beau pardessus, qui boit du thé près de l'escalier. « En sept ans, elles n'ont gêné personne, et maintenant il faut. Au dépôt de la défense, il y avait des fumigènes. »",
	},
	choice= {
		[1]= "Aller au dépôt",
	},
},
klops_store= {
	name= "Le dépôt de la défense civile",
	episode= {
		[1]= "Tout ce qui aurait pu sauver la ville est ici, conforme à la liste, dans sa graisse d'usine. Celui qui avait la clé était parti déjeuner.",
		[2]= "Sur le lit du gardien, les punaises ont séché en paillettes. L'une vit encore. Elle te monte sur la main, s'arrête un moment, et redescend.",
	},
	choice= {
		[1]= "Arracher le cadenas",
		[2]= "Ramper par la gaine d'aération",
	},
},
faina= {
	episode= {
		[1]= "« Plus tard. Il regarde. »",
		[2]= "Elle t'emmène dans la lingerie et te relève la manche. « Pas une piqûre. Je m'en doutais. Vous autres, elles n'en veulent pas. Et l'autre, là, avec son pardessus, demande chaque matin à tout le monde s'il a bien dormi. On en a déjà pris deux. Ma petite-fille arrive bientôt. Elle a eu la fièvre, et elle dort bien, elle aussi. »",
		[3]= "Le lendemain matin, l'homme au pardessus demande si l'on a bien dormi, et quarante personnes répondent : à merveille. Il regarde longtemps son carnet. Il n'a pas tant de farine.",
		[4]= "Les punaises remplissent un bocal d'un litre. Le lendemain, l'homme au pardessus descend tout frais, sans une marque. « Et vous, bien dormi ? » demande Faïna bien fort. Il pose son verre. À midi, il a quitté la ville.",
		[5]= "« J'ai augmenté le prix, vu qu'il n'y a plus de punaises. Sous la table, c'est ma petite-fille, elle fait ses devoirs. »",
		[6]= "« Il livrait les siens pour que personne ne le regarde, lui. Il a oublié le pardessus. Je le retaillerai pour la petite. »",
	},
	choice= {
		[1]= "Enfumer les punaises",
		[2]= "Les ramasser et les installer dans sa chambre",
	},
},
chickens_start= {
	episode= {
		[1]= "« À l'usine, les poules sont grosses comme des veaux, maintenant, et un caractère ! Mais chez moi, elles seront bien élevées. Rapporte-moi des œufs couvés. Porte-les sous ta chemise. Et attention qu'ils n'éclosent pas sur toi. »",
	},
	choice= {
		[1]= "Aller à l'usine avicole",
	},
},
chickens_plant= {
	name= "L'usine avicole",
	episode= {
		[1]= "Le nid est dans la benne d'un camion. Un coq va et vient à côté, te regardant d'un œil, puis de l'autre. La manche de quelqu'un est restée accrochée à son ergot.",
		[2]= "Sept œufs, encore tièdes. Tu te boutonnes et marches comme avec une bassine pleine. Dans l'un d'eux, quelqu'un frappe doucement.",
	},
	choice= {
		[1]= "Y aller tout droit",
		[2]= "Semer du grain dans l'autre sens",
		[3]= "Attendre qu'elles se perchent",
	},
},
pasha= {
	episode= {
		[1]= "« J'ai lavé la petite auge et tout. »",
		[2]= "« Ne sors pas les œufs, ils prendraient froid. Marche encore un peu. Seulement, quand ils pépieront, ne les regarde pas dans les yeux. »",
		[3]= "Tu poses les poussins par terre et recules. Ils te courent après. Tu sors, et ils se jettent contre la porte. « Tu as regardé, dit tante Pacha. Ça y est, te voilà maman. Maintenant, sans toi ils ne mangeront pas. »",
		[4]= "Tu tapes du doigt dans le millet jusqu'à ce que les poussins comprennent. Tu pars la nuit, en chaussettes. « Ils oublieront, chuchote tante Pacha. Une semaine, et ils oublieront. » « Et en sept ans ? » demandes-tu. Elle dit que les poules ne vivent pas si longtemps.",
		[5]= "Les sept poussins grimpent sur la chaussette et se taisent. « Il ne leur en faut pas beaucoup, dit tante Pacha. L'odeur, et quelqu'un pour leur dire que tu reviens. »",
		[6]= "Sept adolescents tout en pattes traversent la cour en trombe, sans un bruit. « Regarde-moi ça, dit tante Pacha. Ils se souviennent. »",
	},
	choice= {
		[1]= "Rester et leur apprendre à picorer",
		[2]= "Leur laisser une chaussette russe",
	},
},
gas_generator_start= {
	episode= {
		[1]= "« Un gazogène. Tu y verses des bûchettes et tu roules. J'en ai fait un au camp, en cinquante-deux, il y est encore. Démonte-le, et on le copiera. » Autour, les gens gardent un silence respectueux : Stepan Ilitch a fait du camp, c'est connu.",
	},
	choice= {
		[1]= "Trouver le camp",
	},
},
gas_generator_camp= {
	name= "Le camp de travail",
	episode= {
		[1]= "Les baraques se sont enfoncées dans la mousse jusqu'aux fenêtres. Le camion est près du poste de garde, deux fûts rivetés derrière la cabine. Devant un tel travail, on a envie d'ôter sa casquette.",
		[2]= "Sous le couvercle, au poinçon : « Fait par J. Kalninch, détenu. À Stiopka le garde : le volet du BAS d'abord, idiot, ou tu t'asphyxies. Merci pour le pain. »",
	},
	choice= {
		[1]= "Dévisser les boulons",
		[2]= "Casser les boulons à la pierre",
	},
},
stepan= {
	episode= {
		[1]= "« À gauche en partant du poste. J'en connais chaque motte, de là-haut on voyait bien. Du châlit du haut, je veux dire. »",
		[2]= [[Il ouvre le couvercle seul, dans le garage. Manifestement, il ignorait l'inscription : c'étaient toujours les détenus qui chargeaient. « J'avais dix-neuf ans. Un jour, j'ai dit “quand j'étais au camp”, et on a compris de travers. Et on m'a servi à boire. »]],
		[3]= "« Mars cinquante-trois, pneumonie. À un mois près. » Son doigt passe sur les quatre derniers mots. « Je lui ai donné du pain une fois. Une. Demain, des gens viennent voir. La lime est là-bas. »",
		[4]= "« C'est un homme que j'ai connu qui l'a fait, dit-il le lendemain. Moi, j'étais juste à côté. » C'est l'exacte vérité. Le moteur prend au deuxième essai.",
		[5]= "Le lendemain, Stepan lit l'inscription tout haut, en entier. « Stiopka, c'est moi. » Personne ne dit rien. Il ouvre le volet du bas, et le moteur prend.",
		[6]= "« On en a riveté quatre. Les gens les appellent des kalnis. J'ai balayé la limaille, elle est dans une petite boîte. »",
		[7]= "« On ne me sert plus à boire. Une personne sur deux me dit bonjour. » Il fend des bûchettes. « Mais je dors mieux. »",
	},
	choice= {
		[1]= "Demander ce qu'est devenu Kalninch",
		[2]= "Tout limer sauf le nom",
		[3]= "Reposer la lime",
	},
},
karantin_start= {
	episode= {
		[1]= "« Portez les rations à la quarantaine. Trois arrivants, cas suspects. Mettez la combinaison, posez ça à la porte, pas de conversation. » Les rations ne sont pas réglementaires : il y a des crêpes dessus, dans un torchon.",
		[2]= "« Et regardez si l'homme tousse. Il a les bronches fragiles. À première vue. »",
	},
	choice= {
		[1]= "Prendre les rations",
	},
},
karantin_bus= {
	name= "La quarantaine",
	episode= {
		[1]= "Une quarantaine, c'est quarante jours. Sur le flanc du bus, il y a cent soixante-deux traits. Derrière le fil de fer, on a bêché un potager, une jeune femme fait la lessive, et un garçon de trois ans pousse une boîte de conserve.",
		[2]= "L'homme déballe le torchon. « À l'oignon. Elle s'en souvient. » Il ne mange pas. « On m'avait dit qu'Omsk n'existait plus. Je suis resté seul quatre ans, je vous jure. Et elle était là, à l'accueil, avec un masque. Elle nous a regardés tous les trois et elle a dit : quarantaine. »",
		[3]= "« Le fil ne tient qu'à un clou, on aurait pu partir depuis longtemps. Dites-lui que j'attendrai le temps qu'il faudra. Seulement, il faudrait au petit des bottes de feutre avant le froid. »",
	},
	choice= {
		[1]= "Engager la conversation",
		[2]= "Demander s'il y a un message",
	},
},
inna= {
	episode= {
		[1]= "« Les crêpes vont refroidir. »",
		[2]= "« Vous avez conversé », dit-elle au premier regard. Le bulletin de sortie est rempli, sauf la date. « Tant qu'il est là-bas, il m'est revenu et il est simplement malade. Vous aussi, vous cherchez quelqu'un. Avez-vous pensé à ce qui se passera si vous trouvez ? »",
		[3]= "« Et vous y allez quand même. » Elle met la date. Vous marchez ensemble jusqu'au bus. Devant le fil de fer, elle ôte son masque, et l'homme dit : « Tu t'es coupé les cheveux. »",
		[4]= "« Quelle pointure ? » Elle descend de l'armoire une petite paire, jamais portée, achetée un jour pour plus tard. Elle met le bulletin dans la botte gauche. « Allez les lui porter, vous. Moi, je ne peux pas encore. »",
		[5]= "« Ils vont bien et travaillent. On amène le garçon pour les visites. » Elle aligne ses instruments. « Plus souvent qu'il n'est nécessaire. C'est moi qui les prescris. »",
		[6]= "« Vous avez conversé », dit-elle au premier regard. Le bulletin de sortie est rempli, sauf la date. « Tant qu'il est là-bas, il m'est revenu et il est simplement malade. Vous avez retrouvé les vôtres, à ce qu'on dit. Étaient-ils les mêmes ? »",
		[7]= "« Et vous rentrez quand même chez eux. » Elle met la date. Vous marchez ensemble jusqu'au bus. Devant le fil de fer, elle ôte son masque, et l'homme dit : « Tu t'es coupé les cheveux. »",
	},
	choice= {
		[1]= "Dire que oui",
		[2]= "Lui parler des bottes",
		[3]= "Secouer la tête",
	},
},
photo_album_start= {
	episode= {
		[1]= "« Le docteur dit que mes yeux peuvent lâcher d'un jour à l'autre. Pendant sept ans, je ne suis pas allé chercher l'album, je pensais toujours que c'était trop tôt. Il est en peluche bleue, dans le buffet. Je veux l'apprendre bien par cœur. Ce sera tout ce que j'aurai à regarder. »",
	},
	choice= {
		[1]= "Aller chercher l'album",
	},
},
photo_album_flat= {
	name= "L'appartement sans toit",
	episode= {
		[1]= "Au-dessus du buffet, il y a le ciel. L'album est à sa place, gonflé d'eau. Les coins retiennent quarante rectangles blancs bien nets.",
		[2]= "Rien ne réapparaît. Une photo a gardé un coin : la sandale de quelqu'un.",
	},
	choice= {
		[1]= "Le sécher feuille à feuille au feu",
	},
},
semyon= {
	episode= {
		[1]= "« Aujourd'hui, je vois encore la fenêtre. Ne vous pressez pas, mais allez-y. »",
		[2]= "Il se tourne du mauvais côté. « Mes yeux ont lâché hier. Ce n'est rien. Vous me raconterez. » Il caresse la peluche et ouvre la première page. « Alors, qui est là ? »",
		[3]= "Une femme sur un perron bleu, qui plisse les yeux. Une petite fille dans un baquet. La même sur une luge, une dent de devant en moins. Il t'écoute jusqu'à la quarantième. « Moi, j'avais des fils, dit-il. Mais ne vous arrêtez pas. Comment s'appelle-t-elle ? »",
		[4]= "Il se tait, puis cherche les coins à tâtons. « Ici, c'est Gagra. Roza est fâchée que je mette si longtemps à faire la mise au point. Ici, Micha au clairon. » À la dixième page, tu te surprends à te pencher pour voir.",
		[5]= "Les voisins sont assis autour de lui. Maintenant, on emprunte l'album à tour de rôle, pour une soirée, et chacun y montre les siens.",
	},
	choice= {
		[1]= "Lui raconter",
		[2]= "Dire que les photos sont effacées",
	},
},
bear_start= {
	episode= {
		[1]= "« Deux charretiers en un mois. Et la brute ne se cache même pas : elle sort à la borne quarante, se dresse de toute sa hauteur et fait comme ça avec les pattes. Les hommes refusent de rouler. Rapporte-moi la peau, tu ne le regretteras pas. »",
	},
	choice= {
		[1]= "Aller à la borne",
	},
},
bear_post= {
	name= "La borne quarante",
	episode= {
		[1]= "Un ours sort aussitôt, gris et maigre. Il se dresse, tend les pattes et, pédalant sur place, tourne en rond sur un vélo qui n'existe pas. Puis il salue. On lui a limé les dents.",
		[2]= "L'ours s'assied et attend le sucre. Dans la boue, derrière lui, il y a d'autres traces, deux fois plus larges, et fraîches. Celui qui les a laissées a compris depuis longtemps que les convois s'arrêtent à cette borne.",
		[3]= "Quand c'est fini, le vieil ours sort en rampant de sous le pont et salue encore, par prudence. Il te suit jusqu'à la porte.",
		[4]= "L'ours marche tant que tu applaudis. Le soir, tes paumes brûlent. Les convois n'ont plus de raison de s'arrêter à la borne, et l'autre ours n'a plus rien à attendre.",
		[5]= "L'ours prend le fusil pour un accessoire et, comme on le lui a appris, tombe juste avant le coup. Il te faut tirer encore.",
	},
	choice= {
		[1]= "Applaudir",
		[2]= "Attendre l'autre",
		[3]= "Emmener l'artiste loin de la route",
		[4]= "Abattre l'artiste",
	},
},
darya= {
	episode= {
		[1]= "« Trois convois à l'arrêt. Kansk n'a bientôt plus de sel. »",
		[2]= "« Alors ? Et la peau ? »",
		[3]= "Elle sort avec sa carabine. L'ours pédale. « Gocha, dit Daria d'une voix qui n'est pas la sienne. On nous a emmenés te voir en CE2. » Quelqu'un sort déjà un vélo de la réserve.",
		[4]= "Elle trouve sur le cou l'endroit usé par une collerette à paillettes ; il en reste une. Elle paie comme promis. Quand tu parles des autres traces, elle écoute sans te regarder.",
		[5]= "« Gocha se produit le dimanche. Il mange comme un cheval. Je l'ai inscrit comme cheval. »",
		[6]= "« On passe sans s'arrêter. À la borne, les charretiers jettent du sucre, ces idiots. »",
		[7]= "Elle pose l'avant-bras le long de la patte, et la patte est plus longue. « C'est lui. » Puis elle regarde vers le portail, où quelqu'un attend du sucre, assis. « Gocha », dit Daria d'une voix qui n'est pas la sienne.",
	},
	choice= {
		[1]= "Dire qu'il est dehors, assis",
		[2]= "Dérouler la peau",
		[3]= "Dérouler la peau de l'autre",
	},
},
hes_start= {
	episode= {
		[1]= [[« La ligne de Bratsk est morte depuis sept ans. Mais depuis le printemps, l'aiguille saute tous les soirs, à dix-neuf heures. Trois fois. » Il te montre le registre. « Ce n'est pas de l'induction. C'est quelqu'un à un interrupteur. Dans le manuel, trois veut dire “envoyez une équipe”. C'est à une semaine de marche. »]],
	},
	choice= {
		[1]= "Dire que l'équipe, c'est toi",
	},
},
oleg= {
	episode= {
		[1]= "« L'aiguille a encore sauté. Je réponds, seulement je n'ai rien pour répondre. »",
		[2]= "Une ampoule est allumée au-dessus du pupitre. Oleg est assis dessous en lunettes noires et interdit qu'on l'éteigne.",
	},
},
hes_dam= {
	name= "Le barrage de Bratsk",
	episode= {
		[1]= "L'eau est à ras de la crête. « Rien que vous ? demande une femme en veste matelassée. Bon, tant pis. Les vannes sont fermées depuis la guerre ; encore une crue, et ça passe par-dessus. À deux, on peut les lever. » Elle t'emmène de l'autre côté. En bas, dans le lit à sec, des cheminées fument.",
		[2]= "« J'y suis allée. Moi, ils ne m'écouteront pas. » Elle boutonne sa veste. « Ils sont de Padoun. Je les ai déjà noyés une fois, en soixante et un. En fanfare. »",
	},
	choice= {
		[1]= "Demander s'ils le savent",
	},
},
hes_village= {
	name= "Nouveau Padoun",
	episode= {
		[1]= "« On sait. La première fois aussi, Tamara disait qu'il le fallait. » Le vieux taille un pieu. « Les maisons, on les a déplacées, mais les tombes, ils n'ont pas voulu, pas le temps. Ma mère est sous l'eau depuis trente ans. On ne repart pas. Qu'elle nous noie, on sera plus près. »",
		[2]= "« Sur la butte. Par temps calme, on touche le clocher avec une rame. » Tu calcules sur un copeau de combien baissera l'eau, et tu le lui montres. Il regarde longtemps. Puis il crie à travers la rue qu'on attelle.",
		[3]= "Les rondins ont encore leurs numéros de la dernière fois. Au troisième rang, il n'y tient plus : « Pas le quatorze là, il va sous la fenêtre. » À la nuit, tout le monde s'y est mis.",
	},
	choice= {
		[1]= "Demander où était le cimetière",
		[2]= "Se mettre à démonter son isba, sans un mot",
	},
},
hes_gates= {
	name= "Le barrage de Bratsk",
	episode= {
		[1]= "Le treuil a deux manivelles. L'une est polie comme un miroir : Tamara Ivanovna essaie seule depuis sept ans.",
		[2]= "Tout le barrage bourdonne. Quelque part en bas, une turbine tourne toute seule. Au matin, un clocher est sorti de l'eau, puis une butte, grise de vase. Déjà des barques s'éloignent de la rive. L'une tourne vers le barrage.",
		[3]= "Prokopi ne dit pas bonjour. « Tu avais un plan, avec la place de chacun. Les croix sont parties. » Tamara Ivanovna l'a sur elle, dans une toile cirée, usé aux plis. Il lui fait de la place sur le banc.",
	},
	choice= {
		[1]= "Prendre l'autre",
		[2]= "Descendre au bord de l'eau avec elle",
	},
},
radio_start= {
	episode= {
		[1]= "Une plaque de contreplaqué est clouée à un poteau : « Voyageurs venant de l'ouest : a-t-on des nouvelles de la station météo 22003 ? Elle s'est tue. Centre radio, suivre les fils. » Tu relis le numéro. Sept ans durant, tu as commencé chaque matin par lui.",
	},
	choice= {
		[1]= "Suivre les fils",
	},
},
radio_hut= {
	name= "Le centre radio",
	episode= {
		[1]= "Les registres montent au plafond. « Le récepteur est bon, mais l'émetteur a grillé le premier jour. J'écoute cinq stations. En sept ans, je n'ai répondu à aucune, et elles continuent d'émettre. Quatre, plutôt. Zéro trois s'est arrêtée, sur la mer de Barents. L'homme était si soigneux. »",
		[2]= "« Une lampe. La balise de l'aérodrome en a une pareille, mais il y a un nid. » Elle remet déjà son casque. « À la fin, zéro trois envoyait toujours deux lettres de plus, N et K. J'ai cherché dans tous les codes. »",
	},
	choice= {
		[1]= "Demander ce qu'a l'émetteur",
	},
},
radio_beacon= {
	name= "La balise de l'aérodrome",
	episode= {
		[1]= "Le local technique est plein de rayons de cire jusqu'au plafond. La lampe se voit au travers comme une mouche dans l'ambre. Les murs bourdonnent.",
		[2]= "La lampe est grosse comme un bocal de cornichons. La cire l'a mieux gardée que n'importe quel emballage.",
	},
	choice= {
		[1]= "Te tailler un passage",
		[2]= "Lancer un fumigène",
		[3]= "Attendre le froid de la nuit et ramper",
	},
},
radio_midnight= {
	name= "Le centre radio",
	episode= {
		[1]= "La lampe s'emplit d'une lueur orange. À minuit, Dikson tape le vent et la pression et, comme toujours, attend trois secondes. La main de Margarita tremble tant qu'elle la cale sous son bras. « Je ne peux pas. Tu sais faire ? »",
		[2]= "Tu envoies : « Bien reçu. » Les ondes se taisent. Puis Dikson, très lentement, te demande de répéter, et après lui, hors de leur tour, les trois autres se bousculent. Margarita ne les note pas. Elle regarde ta main. « Tu traînes sur les traits », dit-elle.",
		[3]= "Margarita descend le livre des abréviations et, à la lettre N, y ajoute la tienne à la main. Puis elle ouvre ton registre et, sous le dernier bulletin, écrit : « Arrivé en personne. »",
		[4]= "« Mauvais, dit-elle. Sept ans de mauvais temps. Le neuf février quatre-vingt-neuf, tu n'as pas émis, et j'ai veillé toute la nuit. » Tu dis que tu ne t'étais pas réveillé. Elle te frappe avec le registre.",
	},
	choice= {
		[1]= "T'asseoir à la clé morse",
		[2]= "Dire : Nina et Katia",
		[3]= "Demander quel temps il faisait",
	},
},
}
