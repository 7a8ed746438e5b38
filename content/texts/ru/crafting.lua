return {
-- Recipes, the kitchen, and work under way
crafting= {
	cookery= "Готовка",
	cookeryText= "Огонь, котелок и всё, что перестало шевелиться.",
	alreadyKnown= "Это вы уже умеете.",
	needTeacher= "Этому учат только книги или знающие люди.",
	needLevel= "Откроется на уровне <num>",
	needPoints= "Не хватает очков рецептов: <num>. Их дают новые уровни.",
	newDish= "Новое блюдо: <name>",
},
}
