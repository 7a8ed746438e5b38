return {
-- The editors of loot
lootEditor= {
	chest= "What a chest holds",
	site= "What a building holds",
},
createLoot= "New table",
createItem= "New item",
minilocLootList= "Loot of buildings",
listWithItem= "Tables that hold",
slotList= "Slots",
slotItemList= "Items of slot",
copy= "Source",
multiplicator= "Multiplier",
rare= "Rarity",
rareResult= "Net rarity",
appearChance= "Chance",
chanceResult= "Net chance",
worth= "Worth",
potential= "Potential",
notInListItem= "This item has no record of its own yet. Make one?",
}
