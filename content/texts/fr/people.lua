return {
-- Settlements and their people
npc= {
	default= {
		name= {"Marchand", "Artisan"},
		episode= {
			[1001]= "Le portail grince et te laisse entrer. De la fumée, des chiens, des regards inconnus. Des gens vivent ici.",
			[1002]= "« Regarde, choisis, troque. Et pas touche à la marchandise. »",
			[1003]= "« Tes matériaux, mes mains. On fait quoi ? »",
			[1004]= "Ils achètent :",
			[1005]= "Ils fabriquent :",
			[1006]= "« Tu veux quoi ? »",
		},
		choice= {
			[1001]= "Faire un tour et parler aux gens",
			[1002]= "Aller voir le chef",
			[1003]= "Aller voir le marchand",
			[1004]= "Demander un lit",
			[1005]= "Partir",
			[1006]= "À la prochaine",
		},
	},
	ignat= {
		name= "Ignat",
		choice= {
			[5]= "« Tu veux quoi ? »",
		},
	},
},
findPerson= "Qui veux-tu voir ?",
nurse= "Infirmerie",
conductor= "Chef de train",
buyer= "Acheteur",
workshop= "Atelier",
baseQuests= "Boulots",
wheelOfFortune= "Roue de la fortune",
renewalBase= "Nouvel arrivage",
renewalBaseConfirm= "Presser le convoi ? Marchandises et commandes seront renouvelées aussitôt.",
baseUpdateNeedInternet= "Pas de livraison sans connexion.",
not_enough_reputation= "On te connaît à peine, ici.",
outsider= "Étranger",
newbie= "Nouveau venu",
friend= "Un des nôtres",
respected= "Respecté",
authority= "Autorité",
legend= "Légende",

-- The bar
barman_text= "« Il y a ici des choses qui ne se feront pas toutes seules. Choisis. »",
renewalQuest= "Tableau plein dans",
allQuestAvailable= "Le tableau est plein",
haveToMuchQuests= "Finis d'abord ce que tu as pris.",
needDecorateSpruce= "Décore d'abord le sapin.",
needLevel= "Il te faut le niveau",

-- Trade, workshop, medic and train
production= "Fabriquer",
ubgrade= "Améliorer",
research= "Rechercher",
researchProgress= "Recherche",
needWorkshopLevel= "Exige un atelier de niveau <num>",
restoreHealth= "Me rafistoler",
removeRadiation= "Évacuer les radiations",
healAllDiseas= "Tout soigner",
route= "Trajet",
cargo= "Chargement",
letsGo= "En voiture",
baseBid= "Mise",
baseWin= "Gain",
wheelGirl= {
	idle= {
		"Tourne, mon beau. La roue se fiche de savoir qui tu es.",
		"La chance est à jeun aujourd'hui. C'est rare.",
		"Les capsules ne font pas de petits dans la poche.",
		"Reste là, réfléchis. Ou pas, c'est plus drôle.",
	},
	spin= {"Et c'est parti !", "Ne respire plus.", "Attends, attends…"},
	win1= {
		"Remboursé. Disons que c'est une victoire.",
		"Aussitôt gagné, aussitôt gardé.",
		"La roue t'a reconnu.",
		"Personne ne gagne, personne ne pleure.",
	},
	win2= {
		"Le double ! Voilà ton dîner.",
		"Pas mal pour un début.",
		"Tu vois ? Je te l'avais dit.",
		"Prends tant que c'est chaud.",
	},
	win3= {"Le triple. Quelqu'un dormira dans un lit, ce soir.", "Oh. Tu me plais.", "Encore un tour ?"},
	win5= {
		"Cinq fois ! Ne fais pas sonner ça dehors.",
		"Où étais-tu hier, veinard ?",
		"La roue grince de jalousie.",
	},
	win10= {"Dix ! Je ne me souviens même plus du dernier."},
	win20= {"Vingt. Je vais voir si elle n'est pas cassée.", "Vous sortez ensemble, cette roue et toi ?"},
	win30= {"Trente ! Le patron va me virer."},
	win50= {"Cinquante. On ferme.", "Épouse-moi."},
},

-- Shared by all tasks
quests= {
	common_complite= "J'ai tout ce qu'il faut. Il est temps d'aller chercher la récompense.",
},
embaLabLevelHint= "« Avec ce matériel, je n'irai pas plus loin. Portez la recherche au niveau <num>. »",

-- Guests of the New Year
monopolistSanta= "Père Gel monopoliste",
caveSanta= "Père Gel des cavernes",
bearSanta= "Père Gel ours",
cyberSanta= "Cyber-Père Gel",
}
