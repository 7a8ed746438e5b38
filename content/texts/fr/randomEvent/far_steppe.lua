return {
dry_fleet= {
	name= "La flotte sur le sable",
	episode= {
		[1]= "Des chalutiers sont plantés dans le sable, à cent kilomètres de l'eau. On repeint la coque de l'un d'eux. Le capitaine dit que plus personne n'irrigue le coton, donc la mer doit revenir.",
		[2]= "Le diesel démarre. L'hélice projette du sable, et l'équipage est à ses postes. Au bout d'une minute, le capitaine sonne l'arrêt et va seul dans la timonerie.",
		[3]= "Une bouteille fait le tour. Avec l'autre, le capitaine remplit le compas.",
		[4]= "Le capitaine t'emmène à la proue et te montre une tache blanche sur la rambarde. Une mouette.",
	},
	choice= {
		[1]= "Regarder la machine",
		[2]= "Partager ton eau",
		[3]= "Demander s'il y a des signes",
	},
},
fallen_stage= {
	name= "L'étage de fusée",
	episode= {
		[1]= "Un berger garde ses moutons dans une moitié d'étage de fusée. Un autre est tombé ce printemps même, et le berger ne voit pas qui peut encore en lancer. L'herbe ne pousse pas autour, et ça sent le hareng.",
		[2]= "Le métal est léger, et la lime n'y mord pas. Le réservoir porte le tampon d'un contrôleur. Il est daté de l'an dernier.",
		[3]= "Ton souffle tient le temps d'une trappe. Un tuyau goutte sur ta manche, et c'est la fin de la manche.",
		[4]= "Le berger croyait que les agneaux mouraient du mauvais œil, et ne parle plus à son frère depuis trois mois. Maintenant, il va devoir seller son cheval et aller le voir.",
	},
	choice= {
		[1]= "Scier avec un masque à gaz",
		[2]= "Retenir ton souffle et arracher",
		[3]= "Éloigner son enclos",
		[4]= "Contourner, dos au vent",
	},
},
grass_fire= {
	name= "Feu de steppe",
	episode= {
		[1]= "Un renard et un lièvre te dépassent côte à côte. Derrière eux, l'horizon fume d'un bout à l'autre. Tu as le vent en pleine face.",
		[2]= "Tu es couché sur la cendre chaude, et le feu passe des deux côtés. En levant la tête, tu trouves une outarde à côté de toi. Vous vous quittez sans un mot.",
		[3]= "Quelque chose comme un train de marchandises te passe sur le dos. Le bout du manche de la pelle, resté dehors, rougeoie encore.",
		[4]= "Le feu n'avait que cinq pas d'épaisseur. Les sourcils repoussent.",
		[5]= "Le lièvre connaissait une saline. Tout le monde y est déjà, et personne ne mange personne.",
	},
	choice= {
		[1]= "Te brûler un carré",
		[2]= "T'enterrer",
		[3]= "Courir au travers",
		[4]= "Suivre le lièvre",
	},
},
guest_right= {
	name= "L'hôte de passage",
	episode= {
		[1]= "Dans la yourte, on te donne la place d'honneur et on ne te demande rien. Le maître sort avec un couteau. Derrière le feutre, un mouton bêle, et l'on entend que c'est le seul.",
		[2]= "À la façon dont mangent les enfants, tu comprends : sans invité, on n'aurait pas pu tuer le mouton. La femme te remercie des yeux seulement.",
		[3]= "Ton hôte respecte le vœu et range le couteau. Vous buvez du thé nature. Le plus jeune des garçons te fixe tout du long sans ciller.",
		[4]= "Il dit que c'est une coutume barbare, mais qu'on ne discute pas avec un invité. En partant, il noue à ta bretelle un cordon rouge, d'un nœud particulier.",
	},
	choice= {
		[1]= "Accepter le repas",
		[2]= "Prétexter un vœu : pas de viande",
		[3]= "Dire que chez toi, c'est l'invité qui cuisine",
	},
},
red_cord= {
	name= "Le cordon rouge",
	episode= {
		[1]= "Des cavaliers t'encerclent et se partagent déjà tes bottes. L'aîné remarque le cordon à ta bretelle et crache de dépit. Tu es son oncle, paraît-il.",
		[2]= "On te nourrit et on te fait des cadeaux ; un vieillard décide combien. Quelqu'un marmonne que c'est le troisième oncle du mois.",
		[3]= "Ton neveu met pied à terre pour écouter. Puis il te remet ses cartouches, pour que tu puisses dire à sa mère que tu l'as vu désarmé.",
		[4]= "Les chevaux se dispersent. Chaque bride porte le même cordon.",
	},
	choice= {
		[1]= "Accepter les honneurs dus",
		[2]= "Sermonner ton neveu",
		[3]= "Le renier",
	},
},
grain_tower= {
	name= "Le silo à grain",
	episode= {
		[1]= "Le silo se voit à un jour de marche. La cellule du haut a encore du grain : il coule d'une fente, grain à grain. Trois personnes sont assises dessous et tendent leur quart à tour de rôle.",
		[2]= "En cinq heures, tu apprends tout sur tout le monde. D'après leurs calculs, il y a du grain pour quatre-vingt-dix ans.",
		[3]= "Le grain vient comme un fleuve, droit dans la boue, et il n'y a rien pour l'arrêter. Les trois restent debout, leur quart à la main. De toute la steppe arrivent déjà les oiseaux.",
		[4]= "Les rats ont presque tout mangé ; il en reste pour trois semaines. En redescendant, tu dis qu'il y en a plein.",
	},
	choice= {
		[1]= "Entrer dans la file",
		[2]= "Élargir la fente",
		[3]= "Monter par l'intérieur",
		[4]= "Continuer",
	},
},
stone_woman= {
	name= "La femme de pierre",
	episode= {
		[1]= "Une femme de pierre tenant un bol se dresse sur le tertre. Le bol contient des cartouches, des allumettes, un comprimé. Au charbon, sur son ventre : « S'il t'en manque, prends. S'il t'en reste, laisse ».",
		[2]= "Personne ne regarde. Tu expliques quand même tout haut pourquoi tu en as besoin.",
		[3]= "Tu mets les bouteilles côté nord et les couvres d'une pierre. Le sac est plus léger, et ça t'inquiète jusqu'au soir.",
		[4]= "Le tertre a été pillé mille ans avant toi. Le pilleur est toujours là, sous une dalle, une plaque d'or dans le poing.",
	},
	choice= {
		[1]= "Prendre",
		[2]= "Laisser de l'eau",
		[3]= "Creuser le tertre",
		[4]= "T'asseoir à son ombre",
	},
},
bottle_owner= {
	name= "Deux bouteilles",
	episode= {
		[1]= "À une halte, une femme regarde, non pas toi, mais l'empreinte de ton pied. Elle a vu le même talon tordu près du tertre, quand elle y a rampé avec son fils. Les bouteilles, elle les porte toujours.",
		[2]= "Elle montre du menton les buissons, où quelqu'un casse du bois et siffle faux. Impossible de refuser le paquet.",
		[3]= "Elle demande comment est mort l'homme aux bottes. Tu dis : sans souffrir. Elle te donne de la soupe, à sa place.",
	},
	choice= {
		[1]= "Demander des nouvelles du fils",
		[2]= "Dire que les bottes étaient à un autre",
	},
},
clay_pan_race= {
	name= "La course",
	episode= {
		[1]= "Des motards ont tracé une piste sur un lac d'argile et sont assis là, furieux. La course en est à son troisième jour : chaque fois, chacun a vu gagner le sien. Il faut quelqu'un du dehors.",
		[2]= "Une fille à mobylette arrive première. Deuxième, à une demi-roue, le chef. Il ôte ses lunettes et attend ce que tu vas dire.",
		[3]= "« C'est ma fille », dit le chef, et il se détourne pour qu'on ne voie pas son visage. Depuis trois jours, ses hommes l'empêchaient de perdre contre elle.",
		[4]= "Le chef ne dit rien, mais on avait misé sur lui. Plusieurs hommes déroulent des chaînes.",
		[5]= "On te verse de l'essence. La fille pousse sa mobylette derrière un rocher et y règle longtemps quelque chose.",
		[6]= "Le résultat est maintenu. La fille fait un tour d'honneur parmi les hommes à terre.",
	},
	choice= {
		[2]= "Te tenir à l'arrivée",
		[3]= "Invoquer ta mauvaise vue",
		[4]= "Nommer la fille",
		[5]= "Nommer le chef",
		[6]= "Maintenir le résultat",
		[7]= "Revoir la décision",
	},
},
}
