return {
-- Why something cannot be done, and what it does beside giving things
action= {
	notNow= "Not here, not now.",
	inTheWay= "In the way: <name>",
	nothingToMend= "Nothing to repair with this.",
	isNew= "It couldn't be in better shape.",
	isEmpty= "There is nothing left in it.",
	isThere= "You are there already.",
	without= "no <name>",
	worn= "to have it on",
	otherGround= "different ground",
	season= "the right time of year",
	teaches= "Teaches",
	cures= "Cures",
	medic= "Heals all that a doctor could",
	pointRecipe= "Recipe points: +<num>",
	pointPerk= "Skill points: +<num>",
	tag= {trauma= "injuries", debuff= "all ailments", disease= "illnesses", addiction= "addictions",
		rain_tag= "rain", winter_tag= "winter", water= "water", coast= "a shore", forest= "a forest"},
},
}
