return {
action= {
	notNow= "Non qui, non ora.",
	inTheWay= "È d'intralcio: <name>",
	nothingToMend= "Niente da riparare con questo.",
	isNew= "Meglio di così non può stare.",
	isEmpty= "Dentro non c'è più niente.",
	without= "senza <name>",
	worn= "averlo addosso",
	otherGround= "un altro terreno",
	season= "la stagione giusta",
	teaches= "Insegna",
	cures= "Cura",
	medic= "Cura tutto ciò che curerebbe un medico",
	pointRecipe= "Punti ricetta: +<num>",
	pointPerk= "Punti abilità: +<num>",
	tag= {trauma= "ferite", debuff= "tutti i mali", disease= "malattie", addiction= "dipendenze", rain_tag= "pioggia", winter_tag= "inverno", water= "acqua", coast= "una riva", forest= "un bosco"},
},
}
