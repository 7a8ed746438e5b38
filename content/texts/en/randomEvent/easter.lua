-- Easter: eggs turn up where no hen has been for years.
return {
easter_nest= {
	name= "A nest",
	episode= {
		[1]= "The willow by the road is covered in grey catkins. Under it is a nest woven of grass and recording tape, and in the nest is something too bright for a wood.",
		[2]= "Two red eggs, hard-boiled and still warm. The tracks round about are a hare's. You decide not to think about it.",
		[3]= "One is green and the other white: somebody ran out of time. An empty bottle of antiseptic lies beside them.",
		[4]= "The egg is finely painted in three colours: a river, a bridge, a train on the bridge. The bridge is whole.",
	},
	choice= {
		[1]= "Part the branches",
	},
},
easter_roosters= {
	name= "The guard",
	episode= {
		[1]= "At the poultry farm the roosters stand in a ring, heads outward. In the middle lie some blue eggs. There have been no hens here for seven years. The roosters have no idea where the eggs came from, and they are not giving them up.",
		[2]= "The feathers take a long time to settle. The eggs are whole. In the whole fight nobody trod on them, neither you nor they.",
		[3]= [[The guard holds out as long as it can, then breaks all at once. You take one. They can only count as far as "some" and "none".]],
	},
	choice= {
		[1]= "Break the ring",
		[2]= "Throw them some maize",
	},
},
easter_painter= {
	name= "Wax and a pin",
	episode= {
		[1]= [[An old woman on a bench is drawing on an egg with a pin and wax. "Nobody knows the date of Easter now, so I keep it for a fortnight to be sure. Only I'm out of dye. If I had a red, a green and a blue, I could soak it off the shells."]],
		[2]= [[She paints, glancing up at you. It comes out as a road, right round the egg, with a little man on it. "There's no end to it, I'm sorry. It's the shape."]],
		[3]= [[For the digging she gives you a speckled seed. "Plant it under glass. Since the war they come up ready dyed. But I still do my own, or what sort of holiday would it be."]],
	},
	choice= {
		[1]= "Give her three eggs",
		[2]= "Dig her vegetable bed",
	},
},
easter_hen= {
	name= "The speckled hen",
	episode= {
		[1]= "A speckled hen is sitting on the table in an empty hut. Under her is a golden egg, and beside it a hammer, a chisel and a broken vice. Nothing will ever hatch from it, and she seems to suspect as much.",
		[2]= "You put a plain one down beside her. She looks with one eye, then the other, and moves over. The golden one rolls to the edge of the table, and you get there before the mouse.",
		[3]= "After an hour a mouse runs out and flicks the egg with its tail, and all goes as it must. The hen sighs and lays you two plain ones.",
	},
	choice= {
		[1]= "Offer her a plain one",
		[2]= "Sit and watch",
	},
},
easter_graves= {
	name= "Visiting day",
	episode= {
		[1]= [[The graveyard has been tidied. There is an egg on every mound, even those with a number for a name. Chalked on the gate: "Traveller, help yourself, that's what they're for."]],
		[2]= "You take three, and read three of the names aloud. That seems to be how it is done.",
		[3]= "One mound, right by the fence, has been missed. You put yours there and sit beside it in the sun until your boots are dry.",
	},
	choice= {
		[1]= "Take some and remember them",
		[2]= "Leave one of your own",
	},
},
easter_tapping= {
	name= "Egg tapping",
	episode= {
		[1]= [[A green egg comes out from under the counter and gets a polish with the towel. "Point to point. Whoever's cracks, hands it over. Mine isn't wooden, that was last year."]],
		[2]= "The green one cracks. Yours goes down in two bites, to make sure it isn't wooden, and you get the spare.",
		[3]= "Yours cracks. It is peeled, salted and, on reflection, shared with the dishwasher.",
	},
	choice= {
		[1]= "Put up a red one",
	},
},
}
