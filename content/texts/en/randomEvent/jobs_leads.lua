-- Jobs that no bar gives.
return {
lead_find_dog= {
	name= "The old man with the lead",
	episode= {
		[1]= [[An old man stands at the roadside with a lead, whistling. His lips have nearly given out. "Ginger," he says. "Haven't seen her? I can't get as far as the gullies."]],
	},
	choice= {
		[1]= "Promise to look",
	},
},
job_find_dog= {
	name= "The gully",
	episode= {
		[1]= "There is a hole under the roots, with ginger hair at its mouth. Something growls in it, without conviction.",
		[2]= "She isn't lost. There are five pups, still blind, and they all take after somebody grey. A twig snaps behind you. The old man has got this far after all.",
		[3]= "He sits down by the hole and says he'll wait until their eyes open. He gives you the fish from his bag.",
		[4]= "You carry the pups in your hat, the dog follows you, and the old man follows the dog. At home he gets out the honey he was keeping for his funeral.",
	},
	choice= {
		[1]= "Look inside",
		[2]= "Leave them to it",
		[3]= "Carry them all home",
	},
},
lead_found_map= {
	name= "The map case",
	episode= {
		[1]= "An officer's map case lies in the ditch. Instead of orders it holds a page from an exercise book: a river, an oak, a cross. You know the river.",
	},
	choice= {
		[1]= "Take the map",
	},
},
job_found_map= {
	name= "The oak",
	episode= {
		[1]= "Seven paces from the oak yield nothing. It occurs to you whose paces they were, and you measure again.",
		[2]= [[A milk can. In it are two tins of condensed milk, some toy soldiers, and a note: "Papa if you come back and we are gone this is for you."]],
		[3]= "The map case was a day's walk from here. You take it all.",
		[4]= "You take one tin. You put the map case in the can and bury it again. Let it be said that he got here.",
	},
	choice= {
		[1]= "Dig",
		[2]= "Take the treasure",
		[3]= "Leave him his share",
	},
},
lead_repair_car= {
	name= "The man with the crank",
	episode= {
		[1]= [[A man is coming towards you with a starting handle. He took it so that nobody would steal the lorry, which doesn't start. "Know anything about engines? I'll pay in petrol."]],
	},
	choice= {
		[1]= "Ask where it is",
	},
},
job_repair_car= {
	name= "The lorry",
	episode= {
		[1]= "In the back are a wardrobe, a goat and a mother-in-law. All three watch you lift the bonnet. Something is lodged in the fuel line.",
		[2]= "You blow through the pipe for half a day. Out comes a bean. The youngest son takes a close interest in the fields.",
		[3]= "You have the bean out in ten minutes and set the timing while you are there. The driver listens to the engine and gives you his spare plugs. He won't need them now.",
	},
	choice= {
		[1]= "Do it with bare hands",
		[2]= "Get out your tools",
	},
},
lead_sold_stash= {
	name= "The seller",
	episode= {
		[1]= [["Army cache, tinned beef in grease. I'd have it myself, but for my back." He wants a bottle for the address, and looks over his shoulder, though there isn't a soul about.]],
	},
	choice= {
		[1]= "Buy the address",
	},
},
job_sold_stash= {
	name= "The army cache",
	episode= {
		[1]= "The cache is real. Two men are standing over it with a slip of paper just like yours.",
		[2]= "It is all yours. Their slip has the number fourteen in the corner. You decide not to linger.",
		[3]= "You split it three ways, tin by tin. Then you discuss at length which way the seller went, with that back of his.",
	},
	choice= {
		[1]= "Stand on your rights",
		[2]= "Offer to share",
	},
},
job_stash_polar_fox= {
	name= "The fox's larder",
	episode= {
		[1]= "The corner of a crate sticks out of a burrow. Three mouse heads are arranged on top. The place is taken.",
		[2]= "With your hands you can prise up one board and pull out what is nearest. You put the mice back.",
		[3]= "The crate comes out whole. The fox inspects the hole and approves. It is roomier now.",
	},
	choice= {
		[1]= "Dig with your hands",
		[2]= "Dig it out with a shovel",
	},
},
job_polar_bear_fortress= {
	name= "The fort",
	episode= {
		[1]= "The hole in the gate has been stopped with a bedstead. The men behind it haven't slept for nights, and start at anything white.",
		[2]= "Their store is under the floor. Going by the labels, nothing here was ever their own.",
		[3]= "You lay the meat out under the wall and wait. Hours later there is chewing. Soon the fort is empty. They took all that a man can run with.",
	},
	choice= {
		[1]= "Move the bedstead",
		[2]= "Feed the bear under their wall",
	},
},
job_stash_handcar= {
	name= "The handcar",
	episode= {
		[1]= "The handcar lies with its wheels in the air. If anything is left, it is underneath.",
		[2]= "You spend half a day digging under it. No tools, but a waybill. Even what they stole, they did the paperwork for.",
		[3]= [[The crowbar turns it over on the third try. Under the seat is a waybill, and the box marked "destination" has been honestly filled in.]],
	},
	choice= {
		[1]= "Dig under it",
		[2]= "Lever it over",
	},
},
job_handcar_siding= {
	name= "The siding",
	episode= {
		[1]= "A goods van stands in the siding. The padlock has been oiled, and not seven years ago.",
		[2]= [[The tools hang in order of size. Chalked on the wall is "Bring it back", and a column of dates. The last is a month old. Somebody is mending the line with these.]],
		[3]= "It is a good set, from before. You don't add a date.",
		[4]= [[You take only from the box marked "spare", and tighten two joints as you leave. You add the date.]],
	},
	choice= {
		[1]= "Open it",
		[2]= "Take the tools",
		[3]= "Take the spares",
	},
},
job_gigahive_ufa= {
	name= "The guard combs",
	episode= {
		[1]= "A nine-storey block is waxed up to the fifth floor. From the roof you could see where the bees fly, but the entrance is guarded.",
		[2]= "From the roof it is plain. All the roads in the air lead to one building.",
		[3]= "The smoke makes the bees drowsy and they let you by like porters after lunch. From the roof you see the building where the food goes.",
	},
	choice= {
		[1]= "Fight your way in",
		[2]= "Smoke the stairwell",
	},
},
job_gigahive_mother= {
	name= "The brood chamber",
	episode= {
		[1]= "The mother bee fills the auditorium. There is brood in the boxes, and honey drips from the chandelier.",
		[2]= "The hum drops a tone and comes apart. You can carry off one thing. By morning her own bees will have had the rest.",
		[3]= "There is wax enough to light a whole street. In the quiet you can hear it cooling.",
		[4]= "The honey is dark and smells of lime blossom. So somewhere in the city the limes still flower.",
	},
	choice= {
		[1]= "Go in",
		[2]= "Cut wax",
		[3]= "Take honey",
	},
},
}
