-- What the season and the sky bring to any road.
return {
ice_lorry= {
	name= "Under the ice",
	episode= {
		[1]= "The ice is clear, and a lorry stands beneath it. The crates in the back are a metre down. Over the cab the ice is darker, and ticks.",
		[2]= "The crate comes up hard. The load, it turns out, was tinned fish. Bound for a lake.",
		[3]= "Your arm goes dead at the second tin. The driver looks through the glass without reproach.",
		[4]= "The thin ice went further than you thought. Your clothes are stiff before you have run to the bank.",
	},
	choice= {
		[1]= "Rope up and chop from the side",
		[2]= "Break through where it's thin",
		[3]= "Walk on",
	},
},
fir_by_road= {
	name= "The tree",
	episode= {
		[1]= [[A roadside fir is hung with cartridge cases and lids. A man in a cotton-wool beard stamps about beside it. "They're bringing my daughter," he says. "And she knows me by my boots. Help me out."]],
		[2]= "She is five. She says her poem to the end and waits. The sack they gave you proves to hold one carrot.",
		[3]= [["Why is Father Frost crying?" "He's thawing," says her father.]],
		[4]= "A carrot is what she asked for. You are in no hurry to take off the beard.",
	},
	choice= {
		[1]= "Put on the beard",
		[2]= "Say you wouldn't know how",
		[3]= "Add some sugar of your own",
		[4]= "Present the carrot",
	},
},
shared_roof= {
	name= "Under the bridge",
	episode= {
		[1]= [[You duck under a bridge out of the downpour. A man with a sawn-off is there already, plainly a highwayman. There is just enough dry ground for two. "Till the rain stops," he says.]],
		[2]= "He used to teach woodwork. An hour goes by, and neither of you puts a hand out to see whether it is still raining.",
		[3]= "The rain slackens. He sighs and whistles for his friends.",
		[4]= "It begins to spit again. Five more minutes would have done it.",
	},
	choice= {
		[1]= "Offer him a smoke",
		[2]= "Sit in silence",
		[3]= "Sooner get wet",
		[4]= "Fight",
		[5]= "Run",
	},
},
ball_lightning= {
	name= "The ball",
	episode= {
		[1]= "After a thunderclap a glowing ball the size of a fist drips off a wire. It floats towards you against the wind, taking an interest in the iron in your pack.",
		[2]= "It goes round you like a customer and drifts off. Your hair is slow to lie down.",
		[3]= "A bang. You are lying in a puddle, and one boot is standing by itself.",
		[4]= "The ball goes after it like a puppy. A cake of glass is left on the sand.",
	},
	choice= {
		[1]= "Hold your breath",
		[2]= "Toss some scrap aside",
	},
},
sun_struck= {
	name= "The pane",
	episode= {
		[1]= "A man is carrying a window pane on his back through the heat, unbroken. He has carried it nine days, for his wife. He has stopped sweating and his talk wanders.",
		[2]= "He gives the shade to the pane. They have had an ox bladder in the window for seven years, and she likes to see who's coming.",
		[3]= [[You get it there in one piece. His wife looks at you both through it, not yet fitted, and says, "They're coming."]],
		[4]= [[At the very gate your ankle turns. He picks out the biggest piece. "It'll do for the little pane," he says.]],
	},
	choice= {
		[1]= "Give him water and sit him in the shade",
		[2]= "Carry the pane for him",
		[3]= "Stand aside",
	},
},
mushroom_lady= {
	name= "The mushroom picker",
	episode= {
		[1]= [[An old woman has laid out mushrooms on a shawl in two heaps. "These are pre-war, and these are the new ones. I haven't tried the new ones myself, but one ought to know." She looks at you hopefully.]],
		[2]= "She watches your pupils for half an hour, then ties a knot in the shawl: edible.",
		[3]= [["Aha," she says. She has the remedy ready.]],
		[4]= "You take two toadstools out of the pre-war heap. She has eaten them for forty years and is offended.",
	},
	choice= {
		[1]= "Try a new one",
		[2]= "Sort the heap yourself",
		[4]= "Plead your stomach",
	},
},
ski_track= {
	name= "The ski track",
	episode= {
		[1]= [[A ski track wavers and ends at a man with one ski and an extra joint in his shin. He has a can on his back. "Leaven," he says. "For the whole settlement. If it freezes there's no bread."]],
		[2]= [[All the way he keeps the can inside his coat, and asks not "is it far" but "is it warm".]],
		[3]= "The leaven is put on the stove and tucked in. People set out for him at once, but it is a long way.",
	},
	choice= {
		[1]= "Make a drag sledge",
		[2]= "Carry them both",
		[3]= "Take the can and send people back",
	},
},
baker_summer= {
	name= "The leaven",
	episode= {
		[1]= "A man with a can comes limping along. The leg has knit crooked. He takes leaven round the villages, and everywhere it is now called the Mechanic: hard to kill, and never says a word.",
		[2]= "You bake in a bucket by the road. The smell brings a man with a gun out of the woods, and he stands in line.",
		[3]= [["It tells the weather," he says, and breaks you off the crust.]],
	},
	choice= {
		[1]= "Set some dough to rise",
		[2]= "Ask about the leg",
	},
},
aurora_radio= {
	name= "Reception",
	episode= {
		[1]= "A man in headphones sits in the snow, his aerial tied to a kite. When the sky has been alight, he says, you can sometimes hear the other side of the earth. His battery is going.",
		[2]= "He gives you one earpiece. A woman is listing things in an unknown language. By the sound of it, a recipe.",
		[3]= [[Only crackle. "But what crackle," he says. "That's not ours."]],
	},
	choice= {
		[1]= "Give him a battery",
		[2]= "Warm the old one under your arm",
		[3]= "Keep moving",
	},
},
}
