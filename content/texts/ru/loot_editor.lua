return {
-- The editors of loot
lootEditor= {
	chest= "Что лежит в сундуке",
	site= "Что лежит в здании",
},
createLoot= "Новая таблица",
createItem= "Новый предмет",
minilocLootList= "Добыча в зданиях",
listWithItem= "Таблицы с предметом",
slotList= "Ячейки",
slotItemList= "Предметы ячейки",
copy= "Основа",
multiplicator= "Множитель",
rare= "Редкость",
rareResult= "Итог. редкость",
appearChance= "Шанс",
chanceResult= "Итог. шанс",
worth= "Ценность",
potential= "Потенциал",
notInListItem= "У этого предмета ещё нет своей записи. Создать её?",
}
