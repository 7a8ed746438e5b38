return {
german_start= {
	episode= {
		[1]= "« Il y a un Allemand dans la forêt. Je le capture tous les automnes, et tous les printemps, le salaud s'évade. » Le vieux essaie de s'asseoir et n'y arrive pas. « C'est mes jambes. Vas-y, toi. Mais vivant, tu entends ? Il s'enrhume. »",
	},
	choice= {
		[1]= "Répondre « À vos ordres »",
	},
},
german_dugout= {
	name= "Le gourbi",
	episode= {
		[1]= "Un sentier sablé mène au gourbi. Un homme est assis à l'entrée, sa valise faite, et regarde sa montre.",
		[2]= "« Je suis de Leipzig, je venais régler les semoirs. Le premier hiver, on voulait me pendre pour les fusées. Kouzmitch a dit : on ne pend pas un prisonnier. Alors je suis prisonnier, et l'été je m'évade, parce que la marche lui fait du bien. » Il regarde derrière toi. « Pourquoi pas lui-même ? »",
		[3]= "Dieter ôte ses lunettes et les essuie. Puis il tire de sous la couchette un fauteuil monté sur roues de semoir. « Je le faisais pour l'année prochaine. Allons-y vite. »",
	},
	choice= {
		[1]= "Dire « Hände hoch »",
		[2]= "Lui parler des jambes",
	},
},
kuzmich= {
	episode= {
		[1]= "« Aborde-le sous le vent. Et apporte-lui une écharpe, il n'en a jamais. »",
		[2]= "Dieter attend derrière la porte. Kouzmitch est couché face au mur. « Tu l'as ? Bon, c'est fini. Rédige la capitulation. Qu'il vive comme un être humain. Ma guerre est terminée. »",
		[3]= "Ils signent sur un tabouret. Kouzmitch demande à l'Allemand comment il s'appelle, au fait. Puis il fait sortir de sous le lit une bouteille mise de côté en quarante-trois, pour la victoire.",
		[4]= "« Empoté. » Kouzmitch se redresse. Il qualifie le fauteuil de prise de guerre et, une minute après, roule à travers la cour. Devant lui, courbé et choisissant le sol le plus plat, l'Allemand s'évade.",
		[5]= "Kouzmitch dort. Dieter, à son chevet, met un doigt sur ses lèvres. « Il dort beaucoup, maintenant. C'est la paix. »",
		[6]= "« Hier, je l'ai poursuivi jusqu'aux bains. Il faiblit. »",
	},
	choice= {
		[1]= "Rédiger la capitulation",
		[2]= "Dire que l'Allemand a encore filé",
	},
},
red_mushrooms_start= {
	episode= {
		[1]= "« Tout est propre depuis deux ans. Le lait, le poisson, tout. Les gens disent que la terre a guéri, ils n'arrêtent pas de donner des pommes à ma fille. » Il tape le cadran de l'ongle. « Rapporte-moi des champignons rouges de la forêt rousse. Juste pour la forme. »",
	},
	choice= {
		[1]= "Aller chercher les champignons",
	},
},
red_mushrooms_wood= {
	name= "La forêt rousse",
	episode= {
		[1]= "Les pins sont couleur de rouille et ne pourrissent pas. Les champignons sont rouges jusqu'au cœur, grands comme des assiettes, et pas un n'a de ver. Tu as un goût de pièces dans la bouche.",
		[2]= "Le champignon est tiède. La journée est froide.",
		[3]= "Tu portes le champignon au bout de la perche, comme une lanterne. Les gens que tu croises quittent la route.",
	},
	choice= {
		[1]= "Courir en cueillir un",
		[2]= "En pêcher un à la perche",
	},
},
taras= {
	episode= {
		[1]= "« Rien ne presse, dit-il. Tu pars quand ? »",
		[2]= "Il approche la sonde du champignon. Silence. Il la pose en plein sur le chapeau. « Propre », dit-il, et il s'assied par terre. Dehors, il y a une queue avec des bidons de lait.",
		[3]= "Ce n'était qu'un petit fil. Le compteur s'étrangle à force de crépiter. À la nuit, Taras a condamné un tiers des réserves et deux puits sur cinq. Sa fille, il la mesure en dernier, trois fois. Ça crépite lentement, comme pour tout le monde.",
		[4]= "La queue se tait. « Au moins, on aura mangé deux ans comme des êtres humains », dit une vieille. Quelqu'un se souvient que l'école avait un compteur pareil, et on va le chercher. On relève Taras du sol.",
		[5]= "Le champignon vit dans une casserole de plomb. Chaque matin, Taras soulève le couvercle et l'écoute crépiter, comme d'autres écoutent les oiseaux.",
	},
	choice= {
		[1]= "Ouvrir le compteur et chercher la coupure",
		[2]= "Ouvrir la porte et le dire à la queue",
	},
},
soil_start= {
	episode= {
		[1]= "« La paille reste sept ans par terre et ne pourrit pas. Dans ce sol, il y a tout, et personne. L'institut en garde un mètre cube témoin, sous verre depuis 1900. Rapporte-m'en une poignée. Juste pour sentir. »",
	},
	choice= {
		[1]= "Aller à l'institut",
	},
},
soil_museum= {
	name= "Le musée des sols",
	episode= {
		[1]= "Le cube est intact. Le couvercle a été poussé, et le gardien vide une théière dedans. « On ne touche pas aux objets exposés. Celui-là, je le nourris depuis 1960. Je les ai pris dans le pot de la plante verte et mis là, pour la pêche. »",
		[2]= "Le gardien retourne une motte. Quelque chose de rose et d'humide se retire dans son trou. Tu comprends que tu n'en as pas vu un seul dans tous ces champs. « Pourquoi, dit-il, il n'y en a plus dehors ? »",
		[3]= "Le gardien compte trente vers, comme de la monnaie. À la réflexion, il en échange deux : ce sont ses préférés.",
		[4]= "Le gardien creuse à trois endroits et renifle la bêche. Il rentre en silence. « Et moi qui pêchais la perche avec », dit-il, et il cherche un plus grand bocal.",
	},
	choice= {
		[1]= "Demander qui il a mis là",
		[2]= "En troquer contre du thé",
		[3]= "L'emmener voir un champ",
	},
},
lidia= {
	episode= {
		[1]= "« Premier étage, derrière la marmotte empaillée. »",
		[2]= "Lidia hume la terre, les yeux fermés. Puis quelque chose bouge dans sa paume. Elle ne crie pas. Elle dit tout bas : « Ferme la porte. »",
		[3]= "Lidia pose les vers un à un, à une largeur de main l'un de l'autre. Ils restent là. Puis l'un d'eux découvre de quel côté est sa tête, et s'enfonce. « Trois jours », dit-elle.",
		[4]= "Une sentinelle armée d'un fusil garde le carré contre les freux. « Trop tôt », dit Lidia.",
		[5]= "La moitié de la colonie est à quatre pattes. Un brin de paille dépasse du sol, à demi tiré dedans, et à côté, un minuscule tas en spirale. Le président ôte sa casquette.",
		[6]= "« Les vers ont avancé d'un mètre dix. J'ai mis des piquets. »",
	},
	choice= {
		[1]= "Leur bêcher un carré de terre",
	},
},
vodka_start= {
	episode= {
		[1]= "« Trouve-moi de la vodka. De l'officielle, avec la capsule d'alu. Ici, on ne m'en vendra pas, tout le monde sait ce que j'étais. » Il lisse une lettre sur son genou. « Pas une goutte en onze ans. Ne va pas te faire des idées. Ou pense ce que tu veux. »",
	},
	choice= {
		[1]= "Chercher une bouteille",
	},
},
grisha= {
	episode= {
		[1]= "Cinq verres sont posés sur une caisse, lavés à en crisser.",
		[2]= "Il en couvre quatre de pain. « Sur l'Obstiné, on avait juré que le dernier boirait aux autres. Eh bien, le mécanicien est mort. Et à Tonia, j'avais juré que plus jamais. Et elle est morte. » Il regarde le cinquième. « Les vivants, on peut les convaincre. »",
		[3]= "Il te dévisage, puis sort le rôle d'équipage et t'y inscrit comme graisseur. « Alors, je ne suis plus le dernier. » C'est toi qui bois, les cinq verres, et lui te dit qui était chacun.",
		[4]= "Il tient le verre jusqu'à la nuit. Puis il trempe un doigt et le passe sur ses lèvres. « Les gars diront que j'ai bu. Tonia dira que ça ne compte pas. » Le reste est pour le Don.",
		[5]= "« La pompe marche ? Elle vient de l'Obstiné. Ne la ménage pas, elle ne comprendrait pas. »",
	},
	choice= {
		[1]= "Poser la bouteille",
		[2]= "Demander à embarquer",
		[3]= "S'asseoir près de lui et se taire",
	},
},
science_start= {
	episode= {
		[1]= "« En soixante-dix-neuf, j'ai fait une erreur. Exprès. Un moins à la place d'un plus, et toute la série devait faire long feu. Cent quarante engins. » Il trie du petit bois par longueur. « Je voudrais seulement voir si c'est passé. Page quarante et un. »",
	},
	choice= {
		[1]= "Aller chercher le cahier",
	},
},
science_safe= {
	name= "La section de calcul",
	episode= {
		[1]= "La section a deux bureaux collés l'un à l'autre et un seul portemanteau. Le coffre est scellé à la pâte à modeler.",
		[2]= "Page quarante et un. Le moins a été changé en plus, d'un trait fin, à la même encre. Un mot y est agrafé : « Liova, mon chéri, tu es fatigué. J'ai corrigé, personne n'a vu. Soupe sur l'appui de la fenêtre. T. »",
		[3]= "Tu grattes à la lame, dans le sens du papier, comme on ôte une bavure. Ça fait un beau moins. Tu brûles le mot.",
		[4]= "Le cahier pèse deux cents grammes. Tu changes plusieurs fois de main.",
	},
	choice= {
		[1]= "Trouver le code",
		[2]= "Défoncer le fond",
		[3]= "Ôter le mot et gratter le trait",
		[4]= "Laisser comme c'est",
	},
},
lev= {
	episode= {
		[1]= "« J'attends depuis sept ans. Ne courez pas. »",
		[2]= "Il s'essuie les mains à sa veste, puis encore.",
		[3]= "« C'est passé. » Il caresse la page. « Cent quarante villes. Debout quelque part, sans se douter de rien. » Puis il fronce les sourcils. « Mais comment Tania a-t-elle pu ne rien voir ? Elle voyait toujours tout. Elle a donc compris. » Et il pleure.",
		[4]= "Il lit longtemps, alors qu'il y a trois lignes. « C'est que je ne lui avais rien dit. Pour la protéger. » Il met le cahier dans le poêle et le mot dans sa poche de poitrine. « C'était de la soupe aux pois. Je me souviens de ce jour-là. »",
		[5]= "Il demande à chaque nouveau venu si l'on a des nouvelles de l'autre côté de l'océan. On devrait en avoir.",
		[6]= "« J'ai pris deux élèves. Je leur apprends à vérifier le travail l'un de l'autre. Et à demander avant de corriger. »",
	},
	choice= {
		[1]= "Lui donner le cahier",
		[2]= "Lui donner le cahier et le mot",
	},
},
defence_start= {
	episode= {
		[1]= "« Quarante fusils, de l'est. Le conseil a décidé : personne ne passe le pont, feu sans sommation. » Une section traîne sous la fenêtre. « Tu iras, toi. Seul. Tiens, un fumigène. »",
		[2]= "« J'ai de bonnes jumelles, dit-il dans ton dos. Le conseil, non. »",
	},
	choice= {
		[1]= "Prendre le poste",
	},
},
defence_bridge= {
	name= "Le poste du pont",
	episode= {
		[1]= "Quarante personnes viennent en colonne, fusil à l'épaule. Les fusils sont taillés dans des lattes de clôture et noircis à la suie. Au premier rang des femmes, au dernier des enfants. À un kilomètre derrière monte la poussière de ceux à qui tout ça doit faire peur.",
		[2]= "Les quarante passent sans changer de pas, de peur de tomber s'ils en changeaient. Le dernier garçon te remet son fusil. Les bandits sont arrivés à l'autre rive.",
		[3]= "Aucun de ceux qui avaient de quoi tirer n'a passé le pont. L'ordre peut se lire ainsi.",
		[4]= "Quarante canons sortent de la fumée, plantés dans le parapet. Ta voix se casse sur « Deuxième mitrailleuse, on se réveille ». La poussière fait demi-tour.",
		[5]= "Tu arraches la dernière planche sous les balles. De l'autre rive, on t'explique longuement ce que tu es.",
	},
	choice= {
		[1]= "Lever la barrière",
		[2]= "Baisser la barrière",
		[3]= "Allumer le fumigène et commander une compagnie",
		[4]= "Démonter le tablier",
	},
},
rustam= {
	episode= {
		[1]= "« Pourquoi n'es-tu pas à ton poste ? »",
		[2]= "Il écrit son rapport sans lever les yeux. Dans la cour, quarante personnes mangent.",
		[3]= "« Les miens auraient obéi. Je les ai formés moi-même. » Il met un point. « Tu as un blâme, en tant qu'étranger au service. À retirer chez le fourrier. »",
		[4]= "Il examine le fusil en armurier. La culasse est sculptée dans le détail. « Ennemi désarmé, écrit-il. Celui qui a fait ça se présentera à l'atelier. »",
		[5]= "Le commandant dort sur son bureau, la joue sur les jumelles. La sentinelle te montre le poing.",
	},
	choice= {
		[1]= "Demander pourquoi il n'a pas envoyé les siens",
		[2]= "Poser le fusil de bois sur le bureau",
	},
},
transport_start= {
	episode= {
		[1]= "« Ils veulent que je conduise un tram. Non. Quand les sirènes ont hurlé, j'ai laissé ma rame en plan et couru à la crèche. Et je n'ai pas ouvert les portes. Elles sont à air comprimé, de l'intérieur on ne peut pas. » Elle regarde à côté de toi. « C'était plein. Va compter. J'ai besoin de savoir combien. »",
	},
	choice= {
		[1]= "Trouver la rame",
	},
},
transport_tram= {
	name= "Le tramway",
	episode= {
		[1]= "La rame est à un carrefour, un bouleau pousse à travers l'attelage. Les portes sont fermées. Les vitres sont trop poussiéreuses pour qu'on voie dedans.",
		[2]= "Personne. La vitre arrière a été démontée et appuyée au flanc, entière. Sur le siège du conducteur, le cahier de réclamations, maintenu ouvert par un sabot de frein.",
		[3]= "« La conductrice est partie sans annoncer l'arrêt. Nous sommes sortis nous-mêmes, tous, il y a un abri à côté. Nous avons vu où vous couriez. Pas de réclamation. » Les signatures descendent la page à la hâte. L'une ajoute : « Moi, si. »",
	},
	choice= {
		[1]= "Forcer une porte",
		[2]= "Le lire",
	},
},
raisa= {
	episode= {
		[1]= "« Rame trois cent douze. Et compte bien, surtout. »",
		[2]= "« Combien ? » Tu dis : aucun, et tu lui donnes le cahier. Elle lit en remuant les lèvres. À la dernière signature, un rire lui échappe. « C'est celui au chapeau. Il montait tous les jours avec moi. »",
		[3]= "Elle montre du menton la cour, où un garçon dégingandé pousse un cerceau. « Sept ans que je le regarde en pensant à ce qu'il a coûté. Et il était gratuit. »",
		[4]= "Elle trouve un crayon et, sous « Mesures prises », écrit : « La conductrice a été réprimandée. » Puis elle va demander quand commence son service.",
		[5]= "« On va du portail aux bains. J'ai fait enlever les portes. Il y a des courants d'air, ils se plaignent. » Elle est contente.",
	},
	choice= {
		[1]= "Demander si elle est arrivée à temps",
		[2]= "Ne pas demander",
	},
},
romantic_start= {
	episode= {
		[1]= "« J'écris pour Tolia, de la fonderie, à Liouba, de l'embranchement. Quelle jeune fille. Comme elle parle de la neige. Elle emploie le point-virgule. » Ada Markovna redresse l'enveloppe. « Pas une ligne en trois semaines. Tolia souffre beaucoup. Je suppose. »",
	},
	choice= {
		[1]= "Prendre la lettre",
	},
},
romantic_halt= {
	name= "L'embranchement",
	episode= {
		[1]= "Liouba étend un pantalon d'homme. « Tolia et moi, on est ensemble depuis le printemps, il est ici un jour sur deux. Quelles lettres ? Ah, ça, c'est le vieux Kecha. Je les lui ai données dès le début, elles me filent mal à la tête. »",
		[2]= "Les lettres sont classées par date. « J'ai cessé de répondre. C'est malhonnête : un jeune homme d'un tel esprit, d'un tel cœur, qui écrit à un imbécile de soixante-dix ans. Et quand je le croise, il me dit : salut, pépé. Quelle maîtrise de soi. »",
		[3]= "Le vieux Kecha manœuvre l'aiguille, bien qu'il n'y ait pas de train, puis la remet. Il écrit jusqu'au soir. Ça donne une ligne et, pour la première fois, c'est signé « Innokenti ».",
		[4]= "« Il se languit », répète-t-il, et il tire de sous le matelas trois semaines de pages jamais envoyées.",
	},
	choice= {
		[1]= "Jeter un œil à la guérite de l'aiguilleur",
		[2]= "Lui parler d'Ada Markovna",
		[3]= "Dire que le jeune homme se languit",
	},
},
ada= {
	episode= {
		[1]= "« Ne froissez pas la lettre. Et regardez comment est la jeune fille. Pour Tolia. »",
		[2]= "Ada Markovna voit l'enveloppe et continue de tailler son crayon jusqu'à ce qu'il n'en reste rien.",
		[3]= "« Je ne suis pas Liouba ; pardonnez-moi. » Elle met cinq minutes à lire ça. « Scandaleux. Deux ans. Est-il grand, au moins ? » Et, sans attendre la réponse : « Qui, ici, pourrait me prêter des chaussures ? »",
		[4]= "Elle lit debout. « Elle est vivante. Elle a eu un rhume. » Tolia passe la tête pour l'inviter à la noce. « Pas maintenant, Anatoli, dit-elle. Vous nous interrompez. »",
		[5]= "« Nous nous sommes vus. Deux heures de silence, c'était affreux. Il est convenu qu'il écrira. »",
		[6]= "« Ils sont mariés et partagent une chambre. Et pourtant, figurez-vous, ils continuent de correspondre. » Elle trempe sa plume.",
	},
	choice= {
		[1]= "Lui donner le mot",
		[2]= "Lui donner le paquet",
	},
},
pump_start= {
	episode= {
		[1]= "« Je pompe cent mètres cubes, il en arrive quatre-vingt-dix. Longe le tuyau. J'irais bien, mais je n'ai personne à qui laisser la pompe : j'avais un aide, mon fils, et ils l'ont mis dehors avec tous ceux qui toussaient. Il y a quatre ans. » Elle resserre un presse-étoupe. « En hiver. »",
	},
	choice= {
		[1]= "Longer la conduite",
	},
},
pump_main= {
	name= "La conduite d'eau",
	episode= {
		[1]= "Dans un ravin, une dérivation est soudée au tuyau. Le cordon est régulier, écaille sur écaille, et posé de droite à gauche. Un tuyau souple part vers des gourbis ; il y a un potager, et quelqu'un qui tousse. Personne ne sort.",
		[2]= "Le tuyau se ramollit. Près des gourbis, une femme regarde dans son arrosoir. Tu gardes le bout coupé, avec son cordon, pour ton rapport.",
		[3]= "Trente et un trous d'épingle, tout juste dix mètres cubes. Sur le dernier joint, quelqu'un t'a laissé un concombre, et un bout d'essai avec le même cordon.",
	},
	choice= {
		[1]= "Couper la dérivation et boucher",
		[2]= "La laisser, et colmater toutes les fuites",
	},
},
galiya= {
	episode= {
		[1]= "« Quatre-vingt-dix », dit-elle en guise de bonjour.",
		[2]= "« Cent, dit Galia. C'était quoi ? » Tu poses le morceau sur la table. Elle suit le cordon de l'ongle, de droite à gauche. « J'ai tout fait pour qu'il change de main. Il n'y a pas de rouille. Ça date de quand ? »",
		[3]= "Elle te compte tout ce qui revient à qui trouve une fuite. Puis elle prend son masque et ses électrodes. « Garde la pompe jusqu'au matin. Si on demande, ça fuit encore quelque part. »",
		[4]= "Elle prend une clé et frappe sur le tuyau : deux, puis un. C'est ainsi qu'elle appelait son fils à table. Vous attendez longtemps. Puis le tuyau répond.",
		[5]= "Le registre a une nouvelle colonne, « Évaporation ». Le dimanche, Galia va la contrôler, avec une tarte.",
	},
	choice= {
		[1]= "Dire : cet été. Et que tu l'as bouchée",
		[2]= "Dire : cet été. Ils ont des concombres",
	},
},
veterinar_start= {
	episode= {
		[1]= "Le cavalier est de travers sur sa selle. Il regarde tes mains, pas ton visage. « Mécanicien ? Bien. Ici, c'est moi le docteur, même si mon métier, c'est les moutons. Va me chercher la boîte d'instruments à la station vétérinaire. C'est un cas grave, soixante-dix kilos. »",
	},
	choice= {
		[1]= "Aller chercher les instruments",
	},
},
veterinar_station= {
	name= "La station vétérinaire",
	episode= {
		[1]= "Au mur, une planche des organes internes du mouton. Au fil des ans, on y a porté des corrections au crayon : « plus à gauche chez l'homme », « l'homme n'en a qu'un ». Quelque chose remue sous l'armoire aux instruments.",
		[2]= "La boîte est encore scellée. À la réflexion, tu emportes aussi la planche, roulée.",
	},
	choice= {
		[1]= "Déplacer l'armoire",
		[2]= "Pêcher la boîte par la fenêtre",
	},
},
veterinar_camp= {
	name= "Le camp d'hiver",
	episode= {
		[1]= "La table est récurée et l'eau bout. Il n'y a pas de patient. Aslan ôte sa chemise, se couche et cale un miroir sur sa poitrine. « L'appendice. Je parle, tu fais. Dis-toi que c'est un carburateur. »",
		[2]= "Il donne ses ordres d'une voix égale, comme à l'agnelage. Aux mots « maintenant, le plus important », ses yeux se révulsent. Le miroir tombe.",
		[3]= "Dans un coin, tout petit : « chez l'homme, ligaturer DEUX FOIS (Akhmet, 1988, pardon) ». Tu ligatures deux fois.",
		[4]= "Deux colliers, couper entre les deux. Vérifier que ça ne suinte pas. Il reste une pièce, comme prévu.",
	},
	choice= {
		[1]= "Te laver les mains",
		[2]= "Consulter la planche",
		[3]= "Faire comme pour une durite grillée",
	},
},
veterinar_morning= {
	name= "Le camp d'hiver",
	episode= {
		[1]= "Une trentaine de personnes entourent la tente, avec enfants et béliers. Personne ne parle. De l'intérieur, une voix : « Qui coud comme ça ? Je suis quoi, un sac ? »",
		[2]= "« Pendant sept ans, j'ai pensé : quand je mourrai, ce sera fini, il n'y a personne. Et un passant y est arrivé. » Il montre la fille qui tenait la lampe hier et n'a pas détourné les yeux. « Elle commence demain, sur un mouton. »",
	},
	choice= {
		[1]= "Entrer",
	},
},
}
