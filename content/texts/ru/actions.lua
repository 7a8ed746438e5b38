return {
-- Why something cannot be done, and what it does beside giving things
action= {
	notNow= "Не здесь и не сейчас.",
	inTheWay= "Мешает: <name>",
	nothingToMend= "Этим здесь нечего чинить.",
	isNew= "Целее уже не станет.",
	isEmpty= "Там уже пусто.",
	isThere= "Ты уже на месте.",
	without= "без: <name>",
	worn= "надеть",
	otherGround= "другая местность",
	season= "подходящее время года",
	teaches= "Учит",
	cures= "Лечит",
	medic= "Лечит всё, что под силу врачу",
	pointRecipe= "Очки рецептов: +<num>",
	pointPerk= "Очки умений: +<num>",
	tag= {trauma= "травмы", debuff= "все недуги", disease= "болезни", addiction= "зависимости",
		rain_tag= "дождь", winter_tag= "зима", water= "вода", coast= "берег", forest= "лес"},
},
}
