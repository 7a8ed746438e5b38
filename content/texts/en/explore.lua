return {
-- The map, places and what one does there
markers= "Markers",
towns= "Towns",
marker_selection= "Place a marker",
remove_marker= "Remove one",
marker_del_30sec= "Choose a marker to remove it. You have half a minute.",
remove_all_markers= "Remove all markers",
remove_all_markers_sure= "Wipe all your markers off the map?",
think_for_two= "Something is here",
interestingPlaces= "Places of note",
comeIn= "Go in",
startQuest= "Begin",
forFree= "Free",

-- Searching
search= "Search",
canfind2= "You may find here",
canmeet= "You may meet",
nothingToFind= "Nothing here",
searchBuildings= "Look inside the buildings",
lockedGate= "Locked",
flashlight_selection= "Choose a light",
enemies= {
	noFind= "No beasts in sight",
	choise_attack= [[Attack, or give them a wide berth?
Ahead:]],
},

-- Gathering and fishing
gatherIce= "Cut ice",
fishing= "Fish",
fishing_fail= "Not a bite",
fishingText= "The float stands still. It is so quiet you can hear an old tug rusting.",
fishingBaitAdvice= "Choose your bait",
fishingRodAdvice= "What will you fish with?",
fishingNoBait= "No bait. Knead some dough from flour, or dig up worms: the recipes say how.",
fishingNoRod= "No rod. Some wood and string will make one: see the recipes.",
upTo= "up to",
fishes= "fish",
opener= "Tool",
havenot= "none",
notLoc= {
	fire= "You can't light a fire here.",
	build= "You can't build here.",
	fish= "There are no fish here.",
},

-- The code on the door
code= "Code",
guess= "Try",
availableSymbols= "Keys",
correctSymbol= "in its place",
wrongPositionSymbol= "in the code, but not here",
needFullCode= "The code is not complete.",

-- Chance meetings and barter
recomendedLevel= "Recommended level",
selectOneOption= "Choose one",
warning_not_suitable_item= "You have nothing that will do",
chooseWeapon= "Which weapon?",
barterText= "Give <item1>. Get <item2>.",
inInventory= "In your pack",
cutscene1= {
	button6= "To arms!",
},

-- Words for actions
events= {
	need= "Needed",
	give= "Gives",
	buff= "Effects",
	pcs= "pcs",
	chop= "Cut wood",
	getWater= "Draw water",
	collect= "Gather",
	hunt= "Hunt",
	fishing= "Fishing",
	talk= "Talk",
	read= "Read",
	look= "Watch",
	open= "Open",
	loot= "Loot",
	eat= "Eat",
	cook= "Cook",
	repair= "Repair",
	create= "Craft",
	buy= "Buy",
	feed= "Feed",
	event= "Event",
	item= "item",
	crop= "Plant",
},
}
