-- What is met on the road between the Volga and the Urals.
return {
buoy_keeper= {
	name= "The buoy keeper",
	episode= {
		[1]= "An old woman is lighting the buoys. There has been no ship for seven years, but the shoal, she says, hasn't gone anywhere. Rowing out to the far buoy is beyond her now.",
		[2]= [[The current carries you off, and you reach the buoy on the third try. She writes "All lit" in the log and asks what to put you down as.]],
		[3]= "She sniffs the candles and cuts each in three. In return you get her husband's fishing rod; he never paid for it either.",
		[4]= [["I know," she says, and cups her hand round the match.]],
	},
	choice= {
		[1]= "Take the oars",
		[2]= "Leave her some candles",
		[3]= "Tell her nobody is coming",
	},
},
barge_skipper= {
	name= "The skipper",
	episode= {
		[1]= "A man in a river cap is drying out at a fire. He is telling how he took a barge with forty souls downriver by night and suddenly saw buoys. Nobody believes him.",
		[2]= "He makes you repeat it to every passenger in turn, then digs in his sack. They couldn't get the old woman to come along: there was nobody to take over her buoys.",
		[3]= "In his telling the lights came on by themselves. A woman with a baby crosses herself. Perhaps the story does them more good that way.",
	},
	choice= {
		[1]= "Describe the old woman",
		[2]= "Hear him out in silence",
	},
},
nodding_pump= {
	name= "The oil pump",
	episode= {
		[1]= "An oil pump nods in the middle of a field, turned by a blind horse. Its owner distils diesel in a milk churn and complains about the bearing.",
		[2]= "The squeak stops, and so does the horse: she had been steering by it. The owner fills a can for you and walks beside her, squeaking.",
		[3]= "The horse gets four hours in the grass. You notice that she grazes in a circle too.",
	},
	choice= {
		[2]= "Overhaul the bearing",
		[3]= "Take a turn for the horse",
		[4]= "Walk on",
	},
},
proof_shooter= {
	name= "Proof firing",
	episode= {
		[1]= "A gunsmith from the Izhevsk works has lashed a home-made rifle to a birch. Somebody has stolen the string for the trigger. He has three fingers left on his right hand and values them.",
		[2]= [[The bolt flies out to where a head would have been. "Good," he says. "Not that steel, then." He has no use for the cartridges just now.]],
		[3]= "The barrel holds. He punches the inspector's mark on it and pays you the factory rate, with danger money.",
		[4]= "The ringing takes a while to stop. He had the bandages ready, already unwrapped.",
	},
	choice= {
		[1]= "Give him string",
		[2]= "Pull it yourself",
		[3]= "Get well clear",
	},
},
hauling_gang= {
	name= "Traction",
	episode= {
		[1]= [[Twelve people are hauling a wagon along the rails. Two men with guns sit on the roof. One of the haulers says, head down, "Don't. It's only till autumn."]],
		[2]= [[Nobody takes off a strap. "It's the village that owes," the same voice explains. "Now they'll go there." The wagon holds flour.]],
		[3]= "They untie a chemistry teacher for you. He sits on the embankment and watches it get heavier for the rest.",
		[4]= "The wagon goes off the bridge handsomely. All twelve are now dead on paper and walk off, introducing themselves afresh.",
		[5]= "The guards have no objection. At the top somebody slips rusks into your pocket, too quickly for you to see who.",
		[6]= "You look back from the trees. They are hauling on, by themselves.",
	},
	choice= {
		[1]= "Step in anyway",
		[2]= "Buy out the weakest",
		[3]= "Take a strap to the top of the rise",
		[4]= "Let the wagon pass",
		[5]= "Help them stage a wreck",
		[6]= "Take flour and go",
	},
},
haulers_soap= {
	name= "The soap boiler",
	episode= {
		[1]= "Soap is being boiled by the road. The man with the paddle looks at you for a long time, then pulls his collar aside: an old strap mark runs over the shoulder.",
		[2]= "The water runs off you grey, then ordinary. Your clothes come back washed and darned. The wagon isn't mentioned.",
		[3]= [["Soap leaves you with glycerine," he says, and takes you to the far shed. He asks you to tread softly.]],
	},
	choice= {
		[1]= "Stay for the bathhouse",
		[2]= "Ask what else he boils",
	},
},
melon_watch= {
	name= "The melon field",
	episode= {
		[1]= "The watchman raps each pumpkin and listens, then holds a Geiger counter to it. The quiet ones go left, the others right. The right heap is bigger, and boars come to it at night.",
		[2]= "He holds the counter to the boar, sighs and points right. Your own pay comes from the left.",
		[3]= [[Pumpkin from the right is noticeably sweeter. "They all say that," the watchman nods.]],
	},
	choice= {
		[2]= "Keep watch with him",
		[3]= "Eat from the right heap",
		[4]= "Walk on",
	},
},
luggage_van= {
	name= "The luggage van",
	episode= {
		[1]= [[A luggage van stands on a siding. Every case is labelled "To be handed back on arrival". One, with a combination lock, is tied round with a skipping rope.]],
		[2]= [[The watch is in a sock, the sock inside a doll. A note on top: "If you've found this, it's our own fault, we took too long packing."]],
		[3]= "The owners were given twenty minutes and all took the same: warm things, soap and the keys to the flat.",
		[4]= "Three hundred and twelve surnames. Yours isn't there. You check again and can't decide whether that is good.",
	},
	choice= {
		[1]= "Work out the numbers",
		[2]= "Force the lot",
		[3]= "Read every label",
	},
},
two_continents= {
	name= "The obelisk",
	episode= {
		[1]= [[The post says "Europe" on one side and "Asia" on the other. A man lives beside it and levies a duty: something you no longer need.]],
		[2]= [["Quite right, it's a different time over there anyway." He takes you to a shed and has you pick from what others didn't need.]],
		[3]= "He lights up in Europe and taps the ash into Asia. The coffee you get was left by somebody going back, who wanted to sleep at last.",
		[4]= [["That wears off," he says, and lifts the pole.]],
	},
	choice= {
		[1]= "Give up a watch",
		[2]= "Give up tobacco",
		[3]= "Say you need everything",
	},
},
}
