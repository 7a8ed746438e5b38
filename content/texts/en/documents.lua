-- The two papers that a new player agrees to. They must stay true: what changes in what is kept or sent changes here.
return {
noBrowser= "The browser did not open. The page is at:",
documents= {
	license= {title= "Terms of Use", sections= {
		{"The game", "Vastel Survival comes as it is, with no warranty. It may have faults, and a save can be lost: keep a copy of any you care about."},
		{"It is fiction", "Its medicine, recipes and ways to survive are made up for play. Don't try them in real life."},
		{"Other people's servers", "Whoever runs a server sets its rules, and may silence or bar those who break them. Don't cheat or harass other players. You answer for your name and for what you write."},
		{"Things in the game", "Caps, items and levels exist only in the game and can't be exchanged for money."},
		{"Other people's work", "The icons, fonts and map data belong to their authors and come under their own licences."},
	}},
	privacy= {title= "Privacy Policy", sections= {
		{"On your device", "Your saves, profile and settings are kept in the game's folder on this device. By default the game's server runs inside the game itself, and nothing leaves the device."},
		{"If you join somebody's server", "That server gets your account ID, your name, your cloud saves, what you write in chat and your position on the game's map. Like any server, it sees your network address. Other players there see your name, messages and position. Its owner decides how long all this is kept."},
		{"Usage events", "Events such as a death or a visit to a place go only to the log on this device, and only after you have accepted. They are sent to nobody."},
		{"How to delete it", "Delete the game's folder: ~/.local/share/vastel-survival, unless you chose another. For what a server keeps, ask its owner."},
	}},
},
}
