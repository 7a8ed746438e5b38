-- What waits at the places to which the bars send the survivor.
return {
job_place_stash= {
	name= "Three birches",
	episode= {
		[1]= "Three birches, a stone, ten paces from the stone. The ground has been dug before. The last crate was found, and by the wrong people.",
		[2]= "You put the crate in the old hole. Nobody looks twice in the same place, or so it is generally held.",
		[3]= "You dig a new hole right under the stone, and leave an empty tin in the old one. Let them find that and be satisfied.",
	},
	choice= {
		[1]= "Bury it where you were told",
		[2]= "Dig a new hole",
	},
},
job_take_stash= {
	name= "The cellar",
	episode= {
		[1]= "Only the stove is left of the house. The drawing has the cellar on the left, but there is a lean-to over it now, and a cough in the lean-to.",
		[2]= "The crate is sound. A woman and two children wintered a metre above it, eating bark. She watches you brush the earth off the lid.",
		[3]= "She helps you get it onto your shoulder.",
		[4]= "You leave her the crate and take only the photograph that lay on top. It looks as if that was what its owner meant to fetch.",
	},
	choice= {
		[1]= "Go down into the cellar",
		[2]= "Take the crate",
		[3]= "Leave it to them",
	},
},
job_camp_supply= {
	name= "The clearing",
	episode= {
		[1]= "Six men sit round a pot of boiling water. The foreman has the scales ready. The waybill says three kilos of salt, but the bag has got wet and leaked.",
		[2]= [[The foreman writes "spillage" and signs. The groats are in the pot before the signature is dry.]],
		[3]= "The weight tallies. The foreman saw where the extra came from, and puts the first bowl in front of you.",
	},
	choice= {
		[1]= "Hand it over as it is",
		[2]= "Make it up with your own salt",
	},
},
job_comrade_in_trouble= {
	name= "The hunter's hut",
	episode= {
		[1]= "The door of the hut is propped shut from inside. A bundle lies neatly on the step: a mug, a razor, a note.",
		[2]= [[He is alive. The leg that was in the trap is black to the knee. "Take the things," he says. "What does she want with a one-legged man?"]],
		[3]= "You leave him water and close the door. You hear him prop it again.",
		[4]= "You drag him to the road on a litter and he curses you the whole way. A carter will take him from there. He wants his razor back.",
	},
	choice= {
		[1]= "Force the door",
		[2]= "Take the bundle",
		[3]= "Drag him back to the living",
	},
},
job_line_break= {
	name= "The break in the line",
	episode= {
		[1]= "It is the wire. Twenty metres have been cut out, and somebody's washing is drying on them close by. The owner stands beside it with an oven fork.",
		[2]= [[You take down the washing, fold it on a stump and climb the pole. At once there is shouting in the receiver: "Hello! We thought it was you that had gone!"]],
		[3]= "You splice in a length of your own and leave her washing line alone. She promises to keep the others off the poles. It is a heavy fork.",
	},
	choice= {
		[1]= "Take the wire back and splice it",
		[2]= "Use your own wire",
	},
},
job_mothers_grave= {
	name= "The village graveyard",
	episode= {
		[1]= "Fourth row from the gate, a blue railing. The gate is there.",
		[2]= "From the third row to the sixth there is a crater with water in it. A piece of blue railing lies on the edge.",
		[3]= "It is true that there are no weeds. You will say that it is all tidy, and a quiet spot, by the water.",
		[4]= "You put up a cross on the edge and dig in as much of the railing as there is. You scratch the name with a nail. Now you can say that it is standing.",
	},
	choice= {
		[1]= "Count the rows",
		[2]= "Work out what to say",
		[3]= "Put up a new cross",
	},
},
job_silent_halt= {
	name= "The halt",
	episode= {
		[1]= "The points are greased and the platform swept. The stove is lit in the hut.",
		[2]= "The linesman has been lying under his greatcoat for three days. A boy of about eight keeps the stove going so that the old man won't be cold. He hangs the lamp as high as he can reach.",
		[3]= "You send the boy to the settlement with the first carts. He takes the lamp with him.",
		[4]= "He won't leave: it is his post. You bury the old man together, then you build a stepladder and settle with the carters about bread. The line is clear.",
	},
	choice= {
		[1]= "Go into the hut",
		[2]= "Send him to the settlement",
		[3]= "Build him a stepladder",
	},
},
job_construction_team= {
	name= "The building site",
	episode= {
		[1]= "The beam is where it was a week ago. The crew has taken to having dinner on it.",
		[2]= "By the end of the shift the ridge is up. The foreman nails a little fir to it, and only then asks your name.",
		[3]= "A rope and a cartwheel make a hoist, and two men lift the beam. The other three ask you to leave the rope.",
	},
	choice= {
		[1]= "Be the sixth",
		[2]= "Rig a hoist",
	},
},
job_ambush= {
	name= "The ford",
	episode= {
		[1]= "The robbers sit with their backs to you, watching the road. They have a bench here, an awning, and a timetable of the carts on a nail.",
		[2]= "The timetable is in a hand you know. The prices in the bar are written in it. You take it with you.",
		[3]= "You cut a way round to the upper shallows. The carts will go that way. This lot can stay where they are. They have made it so comfortable.",
	},
	choice= {
		[1]= "Take them from behind",
		[2]= "Cut a way round",
	},
},
job_bandit_camp= {
	name= "The manor",
	episode= {
		[1]= "A stockade, smoke, a sentry in a lady's fur coat. They have already built a shed for the tribute.",
		[2]= "In the shed are sacks with the marks of four villages. Yours isn't among them yet. By the agreement, whatever is taken goes to the settlement.",
		[3]= "You lock the shed and pocket the key. The settlement will have a good winter.",
		[4]= "By evening the villagers come with sledges and barrows. Each takes only the sacks with his own mark, and nobody has to see to it.",
	},
	choice= {
		[1]= "Deliver the answer",
		[2]= "Lock it up for the settlement",
		[3]= "Send word to the villages",
	},
},
job_camp_defence= {
	name= "The hay camp",
	episode= {
		[1]= [[The carts are drawn into a ring and the scythe blades turned upright, like spears. The eldest of the women points to the edge of the wood. "Those stumps. They weren't there this morning."]],
		[2]= "When it is over she looks at the sky and says the dew is still on. The blades are turned back again.",
		[3]= "You keep the fires up, and for once everybody sleeps. When they wake, the stumps have gone to look for somewhere darker.",
	},
	choice= {
		[1]= "Walk out to the trees",
		[2]= "Keep fires burning while they sleep",
	},
},
job_catch_thief= {
	name= "The dugout",
	episode= {
		[1]= "From the dugout comes the sound of a stone on iron. They forgot to steal the key.",
		[2]= "The lock is off. Inside are IOUs from the whole settlement, and a good watch, somebody's pledge. The cash box never did have cash in it.",
		[3]= "You put the IOUs in alphabetical order. Half the settlement will be cooler in its greetings.",
		[4]= "The IOUs burn quickly. The watch keeps time. The bar won't forget this.",
	},
	choice= {
		[1]= "Knock",
		[2]= "Return the box",
		[3]= "Burn the IOUs, keep the watch (fails the job)",
	},
},
job_destroy_lair= {
	name= "The lair",
	episode= {
		[1]= "There are bones by the culvert, and a gnawed yoke. Deep inside, something stops scratching itself.",
		[2]= "You block the culvert with stones. You lean the yoke on a tree by the path. It must be somebody's.",
		[3]= "The wolves leave by the other end, sneezing. The she-wolf goes last, carrying a cub. Nothing will live in that pipe for a year.",
	},
	choice= {
		[1]= "Stand at the mouth",
		[2]= "Smoke them out with sulphur",
	},
},
job_reinforcement= {
	name= "The outpost",
	episode= {
		[1]= [["Where are the rest?" asks the sergeant. Then he nods and moves over to let you lie down. They are already coming up out of the gully.]],
		[2]= "They are beaten off. There are twelve helmets on the parapet and three have men under them. The sergeant hasn't slept since Sunday. He asks you to sign the log.",
		[3]= [["Reinforcements arrived," he writes. "Reinforcements left."]],
		[4]= "The three sleep where they sat. You walk up and down the parapet, moving a helmet now and then.",
	},
	choice= {
		[1]= "Lie down beside him",
		[2]= "Sign and go",
		[3]= "Stand their watch",
	},
},
job_cover_the_fighter= {
	name= "The water tower",
	episode= {
		[1]= "The madmen stand in a ring with their heads tipped back, waiting. One has brought the scout flowers. One is sharpening a spade.",
		[2]= "The scout climbs down on legs he can't feel and makes his report at once: there is nothing of interest to be seen from the tower.",
		[3]= "You get away down the gully in the smoke. A glad howl goes up behind you. He has ascended, just as they said he would.",
	},
	choice= {
		[1]= "Draw them after you",
		[2]= "Lay smoke",
	},
},
job_scientist_rescue= {
	name= "The seed station",
	episode= {
		[1]= "The corridor is webbed to the ceiling. There is knocking from the cold room: three short, three long, three irritable.",
		[2]= "The agronomist has sat for six days among sacks of pedigree wheat and not eaten a grain. She can't stand. She won't go without the sacks.",
		[3]= "You carry her out to the road, to language you hadn't expected from a doctor of science. She has one ear of wheat in her fist.",
		[4]= "Eleven trips. You bring her out last, those being her instructions.",
	},
	choice= {
		[1]= "Cut your way to the door",
		[2]= "Carry out only her",
		[3]= "Carry out the sacks too",
	},
},
job_mill_ants= {
	name= "The ant road",
	episode= {
		[1]= "The trail is trodden as hard as a cart road. Ants with a load keep to the right, those without to the left.",
		[2]= "The grain in the ants' store is better sorted and drier than it was in the barn. The gun lies apart, with the other inedibles.",
		[3]= "The line of sugar leads to a burnt-out sweet warehouse. In eight hours all traffic has been diverted, without a single jam.",
	},
	choice= {
		[1]= "Close the road",
		[2]= "Lead them off with sugar",
	},
},
job_flour_van= {
	name= "The white van",
	episode= {
		[1]= "The guards are at supper. There is a light in the van, and somebody is reading out the instructions on the fire extinguisher, a syllable at a time.",
		[2]= [[The boy is unhurt. The orderly doesn't put his hands up. "His blood will make forty doses. Forty people. Take the flour and say you never caught us."]],
		[3]= "The boy asks whether the flour will have to be given back. You say that is for his stepfather to worry about.",
		[4]= "The van leaves without lights. It is good flour, top grade.",
	},
	choice= {
		[1]= "Interrupt supper",
		[2]= "Take the boy home",
		[3]= "Take the flour (fails the job)",
	},
},
job_winter_poles= {
	name= "The winter road",
	episode= {
		[1]= "Halfway across, the poles turn off towards the trees. By the look of the tracks, they were pulled up one at a time and carried no great distance.",
		[2]= [[The poles lead to a hut, pass right under its window and go back to the road. "I don't need anything," says an old woman. "I just like to hear the bells."]],
		[3]= "You straighten the road. She hands you the last pole herself.",
		[4]= "You drive the poles in more firmly, where they stand. You will tell the carters that there is open water straight ahead.",
	},
	choice= {
		[1]= "Follow the poles",
		[2]= "Put them back in line",
		[3]= "Leave the bend in",
	},
},
}
