-- What he finds in his own town.
return {
home_rocket= {
	name= "The rocket",
	episode= {
		[1]= "You welded this rocket for the yard in the summer of eighty-one, out of a boiler and a buoy. Inside, no higher than your belt, somebody has been at the paint with a nail.",
		[2]= "A sun, a cat, and KATYA with the K facing the wrong way. Next to it, scratched deeper: PAPA. That one has no mistakes.",
		[3]= "It was built to bear thirty kilos. It bears you. You sit at the bottom for a while, in the leaves.",
	},
	choice= {
		[1]= "Crawl in",
		[2]= "Go down the slide",
	},
},
home_shop= {
	name= "The debt book",
	episode= {
		[1]= "Under the counter lies the book of those who would pay on Friday. Your line: two roubles forty, October eighty-three, bread and halva. The pencil is still on its string.",
		[2]= "You stand the tin on the empty shelf, label to the front. It looks like a shop again.",
		[3]= "Now the whole town owes, and you alone have paid.",
		[4]= "Everybody does. The Shashkovs most of all, for sugar.",
	},
	choice= {
		[1]= "Pay with a tin of meat",
		[2]= "Cross yourself out",
		[3]= "See who else owes",
	},
},
home_neighbours= {
	name= "The Shashkovs' flat",
	episode= {
		[1]= "The Shashkovs' door is on the latch. Everything has been put away, as before a holiday. On the hook hangs your garage key, borrowed in September. On the kitchen floor stands a saucer. It is empty, and there is no dust in it.",
		[2]= "You put the tin down, shut the door behind you and wait on the stairs. After a while, on the other side, somebody begins to purr.",
		[3]= [[On the shelf is a tin with a label in Aunt Masha's hand: "For visitors". You count as one.]],
	},
	choice= {
		[1]= "Leave a tin of meat, opened",
		[2]= "Look along the shelves",
	},
},
home_garage= {
	name= "Your garage",
	episode= {
		[1]= "You needn't have brought the key. The garage has been broken open, then politely propped shut with a stick. The motorcycle is gone. What they left is the box under the bench, which Nina always wanted thrown out.",
		[2]= "Springs, screws, half a tin of oil. One of the springs would fit your pistol.",
		[3]= "The vice still knows your hand. At last you pull the trigger on an empty chamber, and it clicks as it should.",
	},
	choice= {
		[1]= "Open the box",
		[2]= "Mend the pistol",
	},
},
icebreaker_home= {
	name= "The icebreaker",
	episode= {
		[1]= "The gangway is down before you knock. On the slate by the galley stands your last weather report, from August. Nobody has wiped it off.",
		[2]= "There are forty-one plates, and one more. Then a cabin with a door, and something humming under the floor, evenly, all night.",
		[3]= [["South of Kem a man reads out recipes every evening at six, slowly, so that people can write them down. He never says what to do if you have no eggs."]],
		[4]= [["In Olonets they are asking for a dentist. They take anybody in, by daylight and with his hands in sight."]],
		[5]= [["That Morse key in the east still taps out its letter and waits. You listen and wait. One of you will have to begin."]],
		[6]= "They are going out with the next high water, to see whether there is a harbour anywhere with its lights on. They leave you the mug. From the shore you give them the wind.",
	},
	choice= {
		[1]= "Bring the galley two fish and stay the night",
		[2]= "Ask Zoya what she hears",
		[3]= "Go ashore",
		[4]= "Ask why they have steam up",
	},
},
}
