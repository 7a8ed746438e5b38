-- The story of the New Year and its jobs.
return {
quests= {
	new_year2022= {
		name= "The year nobody saw out",
		[1]= "The Snow Maiden needs six things back. Earn baubles on her errands and open the first door by the tree.",
		[2]= "The Nutcracker is guarding the toys.",
		[3]= "The toys are back. The second door leads to the sack of presents.",
		[4]= "The ice brigands have the sack.",
		[5]= "The presents are safe. Behind the third door is the tree stand.",
		[6]= "The snow giant has walked off with the stand.",
		[7]= "The tree stands straight. Behind the fourth door is the star.",
		[8]= "The star hangs over the marsh and leads people astray.",
		[9]= "The star is on top. Behind the fifth door is a light for the garland.",
		[10]= "One feather of the Firebird is needed.",
		[11]= "The garland is lit. The sixth door is left, and the Snow Maiden does not look at it.",
		[12]= "The Winter Queen has the key to the clock.",
		[13]= "You have the key. The house of culture is close by again. Go and wind the clock.",
		[14]= "The year has been seen out. Now the helpers can be gathered at the tree, the elf first.",
		[15]= "The elf has locked himself in a kiosk.",
		[16]= "The elf is back and sets your share aside every day. The bear cub is next.",
		[17]= "The brigands have the cub.",
		[18]= "The cub is home. The postman is still missing.",
		[19]= "The postman cannot deliver his last letter.",
		[20]= "The letter is delivered. Transport is wanted.",
		[21]= "Yemelya has stalled by the road.",
		[22]= "Everybody is here but Father Frost.",
		[23]= "Pal Palych is sitting in the boiler house.",
		[24]= "They are all back. The Snow Maiden is making out next year's tickets, fifty-two to be on the safe side.",
	},
	new_year2020= {
		name= "An earlier tree",
		[1]= "That tree was never finished.",
		[14]= "You dressed that tree to the very top.",
	},
},
barQuest= {
	toy_story= {
		name= "The guard",
		text= "For seven years the Nutcracker has refused to issue the toys. Nobody has countermanded the order.",
	},
	cold_footprints= {
		name= "Cold footprints",
		text= "The brigands have carried off the presents and are waiting for the second act.",
	},
	snowman_giant= {
		name= "The snow giant",
		text= "An unfinished snowman has grown above the clouds and left with the tree stand.",
	},
	polar_star= {
		name= "The Pole Star",
		text= "The star off the tree is passing herself off as the Pole Star. People believe her.",
	},
	firebird_feather= {
		name= "The Firebird's feather",
		text= "One feather would light the whole garland. The bird thinks otherwise.",
	},
	winter_queen= {
		name= "The Winter Queen",
		text= "The clock in the hall stands at five to twelve. The one who has the key stopped it on purpose.",
	},
	new_year_helper_1= {
		name= "The elf",
		text= "The New Year party's storekeeper has gone into trade and can't get out of his kiosk.",
	},
	new_year_helper_2= {
		name= "The bear cub",
		text= "Brigands are keeping the cub in a sideshow.",
	},
	new_year_helper_3= {
		name= "The postman",
		text= "The snowman postman has one letter left, with no address.",
		step= {[2]= "Take the letter to the barman of any settlement."},
	},
	new_year_helper_4= {
		name= "Yemelya",
		text= "The stove has stalled. The driver is with it.",
	},
	new_year_helper_5= {
		name= "Father Frost",
		text= "He stepped out for a smoke seven years ago.",
	},
	ny_snowmen= {
		name= "The snow roadblock",
		text= "Snowmen won't let the carts through.",
	},
	ny_brigands= {
		name= "The stolen tree",
		text= "A farm has lost its tree. The footprints are made of ice.",
	},
	ny_attic= {
		name= "A box of cotton wool",
		text= "There ought to be decorations left in a snowed-up house.",
	},
	ny_hut= {
		name= "One window",
		text= "No smoke has come from a winter hut for three days.",
	},
	ny_machine= {
		name= "The arcade machine",
		text= "In an empty waiting room something has been playing a march for three nights.",
	},
	ny_hunter= {
		name= "Two sets of tracks",
		text= "Somebody went out for a tree and is still walking.",
	},
},
npc= {
	winter_queen= {name= "Zoya Andreyevna"},
	father_frost= {name= "Pal Palych"},
},
enemies= {
	nutcracker= "Nutcracker",
	polar_star= "Pole Star",
	firebird= "Firebird",
	winter_queen= "Winter Queen",
},
-- Met on the road at the New Year
iceToll= {
	meet= "The brigand chieftain has put a sledge across the road and takes a toll: one song a head. He lets nobody through, as nobody sings it right.",
	won= [[He falls to pieces, and the biggest piece says: "Till the next frost." The others are already looking for one another.]],
	fight= "Sing it your own way",
},
iceFortress= {
	name= "The ice fortress",
	meet= "An ice fortress has grown up across the field overnight, with towers and a dry moat. Snowmen stand along the wall, each with an armful of snowballs.",
	storm= "Take it by storm",
	won= "The flag turns out to be a mitten. In the tower is a door of clear ice with a keyhole, and behind it something in silver paper.",
	open= "Open the treasury",
	opened= "The key turns and melts. It was only ever good for one door.",
},
}
