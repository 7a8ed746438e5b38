-- The perks and goods of the seasons.
return {
perkTable= {
	grave_calm= {name= "Grave calm", text= "You have had a good look at the dead. The living are worse."},
	owl_sight= {name= "Owl's sight", text= "The dark is only a colour."},
	aspen_stake= {name= "Aspen stake", text= "Unscientific, but it works."},
	sweet_tooth= {name= "Sweet tooth", text= "There is always one more toffee in the lining."},
	witch_brew= {name= "Witch's brew", text= "Stir against the sun, and it lasts longer."},
	soul_ledger= {name= "Ledger of souls", text= "Each is entered, with date and cause."},
	bat_wing= {name= "Bat's wing", text= "You hear the blow before it is thrown."},
	reapers_respite= {name= "The Reaper's respite", text= "Your page has been moved to the bottom of the pile."},
	felt_boots= {name= "Felt boots", text= "Patched, and no frost gets through."},
	first_of_january= {name= "The first of January", text= "Sleep as if the whole country had the day off."},
	icebreaker= {name= "Icebreaker", text= "Every caretaker knows where to put the crowbar."},
	sleigh_track= {name= "Sleigh track", text= "Winter is the best road there is."},
	string_bag= {name= "Winter larder", text= "You know where something still hangs."},
	snow_fort= {name= "Snow fort", text= "You took your first at the age of seven."},
	frosts_sack= {name= "Father Frost's sack", text= "There is room for one more present."},
	midnight_wish= {name= "A wish at midnight", text= "You made it before the twelfth stroke."},
},
shopGoods= {
	season_pack= "What you don't spend stays with you after the event.",
	halloween_pack= {name= "Coins and souls"},
	new_year_pack= {name= "Baubles and biscuits"},
	halloween_relic_box= {name= "Reliquary"},
	new_year_relic_box= {name= "Ice casket"},
},
-- The backpack that eats
eaten= "Eaten",
}
