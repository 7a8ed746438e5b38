-- The player is addressed as "tu"; buttons are infinitives or nouns. stash: cache; pack: sac; skill: talent; job:
-- boulot; task: mission; caps: capsules; settlement: colonie; companion: compagnon; survivor: survivant; search:
-- fouiller; craft: fabriquer; recipe: recette; marker: repère; parcel: colis; save: sauvegarde; the air: les ondes;
-- energy: énergie; armour: armure; fire: feu; lean-to: abri; Hallows' Night: Nuit des morts; Father Frost: Père Gel.
-- perk: talent; checkpoint: poste de contrôle; wasteland: friche; dugout: gourbi; cabin of logs: isba; moonshine:
-- gnôle; potatoes: patates; porridge: kacha or bouillie; footcloths: chaussettes russes; felt boots: bottes de
-- feutre; crew's mug: quart; culvert: buse; radiation counter: compteur or dosimètre; roentgens;
-- Morse key: clé; receipt: reçu; trader: marchand; buyer: acheteur; barman: barman; craftsman: artisan; medic:
-- infirmière; conductor: chef de train; stoker: chauffeur; pointsman: aiguilleur; lineman: garde-voie; ataman;
-- collective farm: kolkhoze; state farm: ferme d'État. Progress: le Progrès (Station Progrès-12); Emba; the Reaper:
-- la Faucheuse (a woman); Snow Maiden: la Fille des neiges; the arctic fox that goes with you: la renarde polaire;
-- iceheads: givrés; minions: sbires; errands: services, petits boulots (never courses); baubles: boules. The player is a man, a mechanic. Zoïa, Pépé
-- (Granddad), Varia, Rouslan, Fedia, Spiridon, Vetlouguine, the Chachkov ("Ch." in chalk), tante Macha, Nina, Katia,
-- Sacha, Pal Palytch, Veniamine Karlovitch, Beketova, Assia. crowbar: pied-de-biche; tea-glass holder: porte-verre;
-- egg tapping: choc des œufs. Keys go by their place, so W, A, S, D are Z, Q, S, D here, and M is "right of N". A
-- no-break space stands before ? ! : ; and inside the quotation marks; a quotation inside one takes “ ”.
-- press, choose: appuyer, choisir (toucher and cliquer only in the tutorial). ask about: l'interroger sur, demander des
-- nouvelles de, never "demander pour". searched place: lieu fouillé; it "reste vide longtemps". contaminated ground:
-- zone contaminée; painkiller: antidouleur; sawn-off: à canon scié; round (battle): manche; elder: chef; briefcase:
-- porte-documents; dispatcher: régulateur (electricity: dispatcheur); arcade machine: borne d'arcade; hand's breadth:
-- largeur de main; a lamp that is on: allumée, not "brûle"; stove fork: fourche à marmites; undertaker: croque-mort;
-- tram car: rame; bomb fuse: détonateur; branch of Progress: annexe; the Reaper, bears and the like are named again at
-- the start of each text, not left to "il" or "elle".
-- your family: les tiens (never les tiennes); test strip: bandelette; watch comb: ruche de guet; upwind: dos au vent;
-- overgrown turret: tourelle moisie; set expressions keep their "son" on buttons (Passer son chemin).
return {
	buttons= {
		ok= "OK",
		cancel= "Annuler",
		close= "Fermer",
		yes= "Oui",
		no= "Non",
		back= "Retour",
		use= "Utiliser",
		drop= "Poser",
		pickup= "Ramasser",
		wear= "Équiper",
		notWear= "Retirer",
		take= "Prendre",
		go= "Partir",
		stop= "Stop",
		fight= "Combattre",
		escape= "Fuir",
		pickAll= "Tout prendre",
		dropAll= "Tout poser",
		inventory= "Sac",
		character= "Survivant",
		quest= "Missions",
		shop= "Boutique",
		craft= "Fabriquer",
		menu= "Menu",
		info= "Détails",
		enter= "Entrer",
		exit= "Sortir",
		quit= "Partir",
		effect= "Effets",
		droplist= "Cache",
		loadProfile= "Charger",
		saveGame= "Sauvegarder",
		completeQuest= "Terminé",
		fontSize= "Taille du texte",
		unknown= "Inconnu",
	},
	warning= "Attention",
	error= "Erreur",
	noData= "Aucune donnée",
	confirm= "Confirmer",
	are_you_shure= "Tu confirmes ?",
	selected= "Choisi",
	next= "Suite",
	skip= "Passer",
	more_detail= "Détails",
	delete= "Supprimer",
	reset= "Effacer",
	refresh= "Actualiser",
	delay= "Plus tard",
	accept= "Accepter",
	take= "Prendre",
	find= "Chercher",
	help= "Aide",
	move= "Déplacer",
	replace= "Remplacer",
	tap_to_continue= "Appuie pour continuer",
	level= "Niveau",
	lvl= "Niv.",
	type= "Type",
	history= "Historique",
	result= "Résultat",
	finished= "Terminé",
	left_esche= "Reste",
	total= "Total",
	note= "Note",
	thanks= "Merci",
	geted= "Reçu :",
	item_loss= "Perdu :",
	allChangesSaved= "Tout est enregistré",
	status= "Statut",
	reputation= "Réputation",
	currency= "Argent",
	survivor= "Survivant",
	timeGap= " ",
	year= {"an", "ans", "ans"},
	month= {"mois", "mois", "mois"},
	day= {"j", "j", "j"},
	hour= {"h", "h", "h"},
	minute= {"min", "min", "min"},
	colon= " : ",
	decimalMark= ",",
	quoted= "« <name> »",
	gram= {"g", "g", "g"},
	kilo= {"kg", "kg", "kg"},
	ton= {"t", "t", "t"},
	hours= "h",
	time_min= "min",
	ltr= "L",
	kmh= "km/h",
	fullDate= "<day> <month> <year>",
	monthList= {"janvier", "février", "mars", "avril", "mai", "juin", "juillet", "août", "septembre", "octobre", "novembre", "décembre"},
}
