return {
-- The map, places and what one does there
markers= "Markierungen",
marker_selection= "Markierung setzen",
remove_marker= "Eine löschen",
marker_del_30sec= "Tippe auf eine Markierung, um sie zu löschen. Du hast eine halbe Minute.",
remove_all_markers= "Alle löschen",
remove_all_markers_sure= "Alle deine Markierungen von der Karte wischen?",
think_for_two= "Hier ist etwas",
interestingPlaces= "Besondere Orte",
comeIn= "Betreten",
startQuest= "Beginnen",
forFree= "Gratis",

-- Searching
search= "Suchen",
canfind2= "Mögliche Funde",
canmeet= "Mögliche Begegnungen",
nothingToFind= "Nichts mehr da",
lockedGate= "Verschlossen",
flashlight_selection= "Wähle ein Licht",
enemies= {
	noFind= "Kein Wild in Sicht",
	choise_attack= "Angreifen oder einen Bogen machen?\nVor dir:",
},

-- Gathering and fishing
gatherIce= "Eis hacken",
fishing= "Angeln",
fishing_fail= "Nichts beißt",
fishingText= "Der Schwimmer steht still. Es ist so leise, dass man einen alten Schlepper rosten hört.",
fishingBaitAdvice= "Wähle den Köder",
fishingRodAdvice= "Womit angelst du?",
upTo= "bis zu",
fishes= "Fische",
opener= "Werkzeug",
havenot= "fehlt",
notLoc= {
	fire= "Hier kannst du kein Feuer machen.",
	build= "Hier kannst du nicht bauen.",
	fish= "Hier gibt es keine Fische.",
},

-- The code on the door
code= "Code",
guess= "Testen",
availableSymbols= "Tasten",
correctSymbol= "am richtigen Platz",
wrongPositionSymbol= "im Code, aber nicht hier",
needFullCode= "Der Code ist unvollständig.",

-- Chance meetings and barter
recomendedLevel= "Empfohlene Stufe",
selectOneOption= "Wähle eins",
warning_not_suitable_item= "Du hast nichts Passendes",
chooseWeapon= "Welche Waffe?",
barterText= "Du gibst: <item1>. Du erhältst: <item2>.",
inInventory= "Im Rucksack",
cutscene1= {
	button6= "Zu den Waffen!",
},

-- Words for actions
events= {
	need= "Benötigt",
	give= "Ergibt",
	buff= "Effekte",
	pcs= "Stk.",
	chop= "Holz hacken",
	getWater= "Wasser holen",
	collect= "Sammeln",
	hunt= "Jagen",
	fishing= "Angeln",
	talk= "Reden",
	read= "Lesen",
	look= "Ansehen",
	open= "Öffnen",
	loot= "Plündern",
	eat= "Essen",
	cook= "Kochen",
	repair= "Reparieren",
	create= "Herstellen",
	buy= "Kaufen",
	feed= "Füttern",
	event= "Ereignis",
	item= "Gegenstand",
	crop= "Pflanzen",
},
}
