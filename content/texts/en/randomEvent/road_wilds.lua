-- Met away from people: in the mountains, the bogs, the forest and the poisoned land.
return {
rope_bridge= {
	name= "The cradle",
	episode= {
		[1]= "A cable with a cradle spans a gorge. The cradle is on the far side. The way round takes half a day.",
		[2]= [[In the cradle are some dried meat and a note: "Sorry I didn't send it back. Was being chased."]],
		[3]= "There is a broken strand halfway. You do the second half on one arm and pride.",
		[4]= "From the other side you can see that the cable is tied to a bush.",
	},
	choice= {
		[1]= "Cross hand over hand",
		[2]= "Slide over in a rope sling",
		[3]= "Go round",
	},
},
geologist_cairn= {
	name= "The cairn",
	episode= {
		[1]= [[There is a cairn on the pass, with a tin of notes in it. The last says: "Leaving stores under the crag, back in September." It is dated eighty-three.]],
		[2]= "It is all there, with a spare guitar string on top.",
		[3]= "The cache is empty and neatly closed. So they did come back. It pleases you more than condensed milk would have.",
		[4]= "The form calls for members of the party, route and weather. The members don't take long.",
	},
	choice= {
		[1]= "Look for the stores",
		[2]= "Leave a note of your own",
	},
},
red_forest= {
	name= "The surveyor",
	episode= {
		[1]= [[A man in a rubber cape is moving yellow flags. "It creeps," he says. "Forty metres a year." His Geiger counter has long had no battery; he goes by the taste in his mouth.]],
		[2]= "Every flag is in the right place. Then he holds the probe to himself, listens, and takes the battery out.",
		[3]= "By the end you can taste it too: like keeping a coin in your cheek.",
	},
	choice= {
		[1]= "Give him a battery",
		[2]= "Help with the flags",
		[3]= "Ask the way out and take it",
	},
},
hot_column= {
	name= "The vehicle park",
	episode= {
		[1]= "Fire engines stand in even rows, quite new. Nobody has taken so much as a wheel. No grass grows between the rows.",
		[2]= "The nuts turn as if greased yesterday. Not even rust lives here.",
		[3]= "The medical chest holds all that the crew should have been issued. The seal is unbroken.",
		[4]= [[On the last engine, written in the dust with a finger: "Good lad."]],
	},
	choice= {
		[1]= "Strip the nearest, at a run",
		[2]= "Go as far as the command car",
		[3]= "Take the hint",
	},
},
bear_cub= {
	name= "The cub",
	episode= {
		[1]= "A bear cub is walking backwards round a clearing with a milk churn on its head. The churn booms. No mother in sight so far.",
		[2]= "Pop. It looks at you in horror and bolts. What it was after is still at the bottom.",
		[3]= "The churn comes off and the cub bawls at full voice. The mother finds you holding the churn.",
		[4]= "The cub sits in a tree, waiting for her to get up.",
		[5]= "For four hours she tells you from below what she thinks. Then she cuffs her son and takes him home.",
	},
	choice= {
		[1]= "Grease its ears",
		[2]= "Brace yourself and pull",
		[3]= "Leave before she turns up",
		[4]= "Defend yourself",
		[5]= "Up a pine",
	},
},
bog_pilot= {
	name= "The airman",
	episode= {
		[1]= "The bog has pushed up a fighter from the other war, the one before. The pilot is whole in his cockpit, dark as tea. He is about twenty.",
		[2]= "You write his name on a propeller blade. It is strange to bury someone who was killed personally.",
		[3]= "The oil in the engine is still yellow. You keep apologising as you work.",
		[4]= [["But at least, Mum, after us there will never again." The rest has run.]],
	},
	choice= {
		[1]= "Bury him on dry ground",
		[2]= "Take what's useful off the machine",
		[3]= "Read the letter in his map case",
	},
},
boar_tree= {
	name= "Up the oak",
	episode= {
		[1]= [["Careful," says someone overhead. A hunter has been sitting on a bough since yesterday. His gun lies under the tree, and a boar lies on the gun.]],
		[2]= "He climbs down and asks you to say, should anyone ask, that it was he who drove the boar to you.",
		[3]= "The boar goes off, chomping. The hunter aims after it and lowers the barrel. He has got used to it.",
		[4]= "Now it is you up a tree. The hunter, to his credit, comes back with his wife, who drives the boar off with a towel.",
	},
	choice= {
		[1]= "See to the boar",
		[2]= "Lay a trail of potatoes",
		[3]= "Draw the boar off after you",
		[4]= "Wish him patience",
	},
},
bird_cliff= {
	name= "The bird cliff",
	episode= {
		[1]= "The cliff is screaming with a hundred thousand throats. Eggs lie right on the ledges. Somebody's rope hangs from the top, bleached white.",
		[2]= "You take every other one. Afterwards your jacket will stand up by itself.",
		[3]= "The rope holds exactly halfway. Below, luckily, is a century of droppings.",
	},
	choice= {
		[1]= "Go down on your own rope",
		[2]= "Trust the one that's there",
		[3]= "Spare your neck",
	},
},
fox_mitten= {
	name= "The arctic fox",
	episode= {
		[1]= "While you rewind a footcloth, an arctic fox makes off with your mitten. It runs ten paces, puts it down and looks at you.",
		[2]= "The den holds eleven mittens, all left, and a tin opener. It is an established business.",
		[3]= "It takes the bone without haggling. You are clearly not its first customer.",
		[4]= "You admire the view. It brings the mitten back itself, having marked it first.",
	},
	choice= {
		[1]= "Follow it to its den",
		[2]= "Offer a swap",
		[3]= "Pretend you don't want the mitten",
	},
},
elk_wire= {
	name= "The linesman",
	episode= {
		[1]= "An elk has wound half a kilometre of telegraph wire round its antlers and stands tethered to a pole. It has stood a long time; the bark is eaten all round.",
		[2]= "You walk it round the pole the other way, forty times. It leaves with an insulator on one tine.",
		[3]= "At the last turn it decides it can manage. You ride behind it over the tussocks until you think of letting go.",
		[4]= "It doesn't even back off as far as the wire allows. There is not much meat left on it.",
	},
	choice= {
		[1]= "Unwind it",
		[2]= "Take the meat",
		[3]= "Keep away",
	},
},
}
