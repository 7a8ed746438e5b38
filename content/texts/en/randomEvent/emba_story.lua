-- The Emba expedition: what the biologist says, and what is found for him.
return {
emba_intro= {
	name= "A notice",
	episode= {
		[1]= [[A sheet on a post, typed on a machine with no letter e. "Looking for a man not afraid of fungi. Ask for V. Karlovich at any bar: our lab is always moving." Below, by hand: "If a mushroom is walking towards you, do not wait."]],
	},
	choice= {
		[1]= "Take the notice",
	},
},
emba_introman= {
	name= "Project Emba",
	episode= {
		[1]= [[An old man with a lab coat over his padded jacket is drinking tea from a beaker. "On the Emba we grew a mycelium for long space flights. It eats waste, gives off air and mends itself. I went away for three days to read a paper. Now it walks."]],
		[2]= [["The laboratory is in my van, and I'll bring it wherever you say. You fetch samples, I pay in disks. And here is the odd thing: the mushrooms are all heading north-west. A fungus should not have a direction."]],
		[3]= "Veniamin Karlovich looks up from the microscope. It has left a ring round his eye.",
		[4]= [["The van will be here by the time you are. That is, it's here already. Beketova drives very fast."]],
		[5]= [[He puts a dot on your map and, on reflection, draws a wider ring round it. "About here. Don't throw away the stalk, it's the whole point."]],
	},
	choice= {
		[1]= "Sign on",
		[2]= "Have the laboratory brought here",
		[3]= "Ask where to find samples",
	},
},
emba_walker= {
	name= "The pedestrian",
	episode= {
		[1]= "A man in a lab coat is walking along the main road, facing the traffic as one should. He has a mushroom cap for a head. More are strung out behind him.",
		[2]= "There is nothing under the mycelium, not even bones. It only keeps the shape. In the coat pocket are a pass and a door key with a Leningrad number on its tag.",
	},
	choice= {
		[1]= "Stop them",
	},
},
emba_bus_stop= {
	name= "The bus stop",
	episode= {
		[1]= "The mushrooms stand in a bus shelter, one behind another. From time to time the one in front lifts an arm and looks at its wrist.",
		[2]= "The timetable on the post has one bus a day. You came up to them just before it was due, and at the wrong end of the queue.",
	},
	choice= {
		[1]= "Go up to them",
	},
},
emba_cordon= {
	name= "The cordon",
	episode= {
		[1]= [[Sergeant-Major Beketova is holding the bridge with two men. "Seven years I've held it. The order was for three days." She passes you the binoculars. "On the dot. Here they come."]],
		[2]= [["Every day at this time," she says, wiping her eyepieces. "Fewer on Saturdays. None on Sundays. I reported it and was told not to make things up."]],
	},
	choice= {
		[1]= "Stand with them",
	},
},
emba_well= {
	name= "The well",
	episode= {
		[1]= "The village well is furred white inside. The windlass turns by itself: the mycelium raises the empty bucket, pours it out and lowers it again.",
		[2]= [[The herbicide works in a minute. The bucket stops halfway. "That's how Semyonovna drew water," says a neighbour. "With that little jerk. I thought I was imagining it."]],
	},
	choice= {
		[1]= "Pour in the herbicide",
	},
},
emba_courier= {
	name= "The courier",
	episode= {
		[1]= "One mushroom is not walking with the rest but running, a briefcase clamped to its side. The others keep round it like an escort.",
		[2]= [[In the briefcase is a disk labelled in a round hand: "For Venya. Log, part 1." Veniamin Karlovich is silent on the radio for a long time. "That's Asya. My wife. She was left in charge."]],
	},
	choice= {
		[1]= "Head it off",
	},
},
emba_convoy= {
	name= "The convoy",
	episode= {
		[1]= "Three lorries have grown into the concrete road. In the last, something is knocking steadily on the side from within. The mushrooms stand round and listen.",
		[2]= [[It is a sampling robot. For seven years it has been trying to take a sample of the tailboard. In its tray is a second disk: "The mycelium remembers movements. Whatever we repeat every day. Venya, it isn't wicked, it's diligent."]],
	},
	choice= {
		[1]= "Get to the lorry",
	},
},
emba_loader= {
	name= "The goods shed",
	episode= {
		[1]= "Something huge is carrying wagon axles from the left corner of the shed to the right. When it has finished it carries them back. Small things scurry round it. It has brought a gun turret from the checkpoint.",
		[2]= [[A scrap of overall is embroidered "Tolik". "Our loader," says the radio. "The kindest of men. Dropped everything." By morning there is only a wet patch on the floor, and a trail leading south.]],
	},
	choice= {
		[1]= "Go into the shed",
	},
},
emba_doorstep= {
	name= "The one that got there",
	episode= {
		[1]= [[A woman will not let you into the porch. Behind her a mushroom in a rotted jacket is wiping its feet. "It came in May. Wipes its feet, sits down, sits a while. I know it isn't Gena."]],
		[2]= "The woman holds the jar of herbicide herself while you measure it out. Afterwards she washes the floor, and puts the mat back where it was.",
		[3]= "You take a scraping from the mat. There is not one spore in it. A mushroom that has got home stops seeding.",
	},
	choice= {
		[1]= "Explain about the spores",
		[2]= "Take a sample first",
	},
},
emba_gate= {
	name= "The gatehouse",
	episode= {
		[1]= "The town on the Emba is intact, only soft all over. The turnstile at headquarters never stops: the mushrooms file out, clocking off on thin air.",
		[2]= [[There is a disk in the duty officer's desk. "Leak at 17.55. I have sealed the block. People are standing at the doors in their coats waiting for the bell, and I can't ring it: it would open the locks."]],
	},
	choice= {
		[1]= "Go against the stream",
	},
},
emba_guardroom= {
	name= "The armoury",
	episode= {
		[1]= [[The guard is cleaning its weapons. The barrels are worn right through. Beketova stops in the doorway. "Second from the left was to relieve me."]],
		[2]= [[She finds the duty sheet and signs for them both. "Seven years and four months. I'll take it in days off."]],
	},
	choice= {
		[1]= "Go in",
	},
},
emba_aerial= {
	name= "The aerial",
	episode= {
		[1]= "The loudspeakers of every block were fed from here. The amplifier is alive, only the cable is cut. Mushrooms cling to the mast, passing each other pliers that aren't there.",
		[2]= [[The cable has been snipped neatly and the ends taped. A disk is tied to them: "That was me. So as not to be tempted. Mend it when you've worked out how to let them go."]],
	},
	choice= {
		[1]= "Clear the mast",
	},
},
emba_shaft= {
	name= "The mine",
	episode= {
		[1]= "The generator is on the bottom level. The trail from the goods shed ends here. Tolik has grown back, and has things to carry again.",
		[2]= "As he falls, Tolik manages to set the drum of diesel down upright, for the first time in his life. The generator starts on the third pull.",
	},
	choice= {
		[1]= "Go down",
	},
},
emba_block= {
	name= "The main block",
	episode= {
		[1]= "The door is locked from inside; the mycelium left by the vents. The corridor is packed with standing figures. They all face the clock.",
		[2]= [[In the office a small one sits alone at the computer. It puts in a disk, taps the keys, takes it out and labels it. So that is why there are so many disks. The last real one says: "Venya, wear your hat."]],
	},
	choice= {
		[1]= "Go down the corridor",
	},
},
emba_bell= {
	name= "Silo number one",
	episode= {
		[1]= "The heart of the mycelium hangs in the silo, in place of the ship it was grown for. The console is on the far side. Between you and it Tolik gets up for the last time.",
		[2]= [[On the console are the valve of the herbicide tank and the button of the bell. Veniamin Karlovich has come in person, in his hat. "The poison is surer," he says. "I am bound to say so."]],
		[3]= "The white turns grey from the bottom up. The old man notes the time. Then he asks you to wait, and walks to the main block to switch off the computer.",
		[4]= "The bell rattles across the whole steppe. The mushrooms take off their lab coats, hang them on whatever is there, and sink where they stood. The small one comes out last and turns off the light. The old man holds the door for her.",
	},
	choice= {
		[1]= "Make for the console",
		[2]= "Open the valve",
		[3]= "Ring the bell",
	},
},
job_emba_samples= {
	name= "A good spot for mushrooms",
	episode= {
		[1]= "The spot is marked correctly. The mushrooms have noticed you too.",
		[2]= "You put the samples in jars. One goes on walking on the spot for a while.",
	},
	choice= {
		[1]= "Pick them",
	},
},
job_emba_patrol= {
	name= "The patrol",
	episode= {
		[1]= "Three men from the cordon lie behind an embankment, sharing their last filter. The evening shift is coming at them across the field.",
		[2]= [[The eldest writes in his report: "Repelled unaided", looks at you, and adds above it: "almost".]],
	},
	choice= {
		[1]= "Take a place on the bank",
	},
},
job_emba_barn= {
	name= "The barn",
	episode= {
		[1]= "The mycelium has got into a barn and is sorting the grain as it was sorted before. The owners are sleeping in the bathhouse.",
		[2]= "The grain will have to be burnt. The farmer's wife is sorry: it was well sorted.",
		[3]= "In an hour the barn is quiet. You carry out what is left in two buckets.",
	},
	choice= {
		[1]= "Drive it out",
		[2]= "Poison it",
	},
},
job_emba_disks= {
	name= "The mail van",
	episode= {
		[1]= "A van from the Emba lies in a gully. The sacks have burst and the slope is strewn with disks. Something is shuffling about at the top.",
		[2]= "Now you can gather them without looking round. The handwriting is the same on every label.",
		[3]= "At six the mushrooms leave, all at once. You gather disks until dark.",
	},
	choice= {
		[1]= "Go up to them",
		[2]= "Wait them out",
	},
},
job_emba_double= {
	name= "Yesterday's fire",
	episode= {
		[1]= "Your fire from yesterday is burning again, laid the way you lay it. Somebody is sitting by it with his back to you, mending a boot that has no hole in it.",
		[2]= "He had your knife, your way of holding it, and your scar on the wrong hand. In his pocket is a list in your writing: salt, thread, matches. The matches are crossed out.",
		[3]= "You sit there until morning, he mending, you mending. At six he gets up and goes to work, straight across the river, and the water closes over his cap.",
	},
	choice= {
		[1]= "Speak to him",
		[2]= "Sit down on the other side",
	},
},
}
