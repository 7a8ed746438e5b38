return {
-- Recipes, the kitchen, and work under way
crafting= {
	cookery= "Cooking",
	cookeryText= "A fire, a pot and whatever has stopped moving.",
	alreadyKnown= "You know this already.",
	needTeacher= "This can only be learned from a book or from somebody who knows.",
	needLevel= "Opens at level <num>",
	needPoints= "Recipe points lacking: <num>. New levels bring more.",
	newDish= "New dish: <name>",
},
}
