-- The buildings of the story: what happens when the survivor first comes to each.
return {
blue_porch= {
	name= "The house with a blue porch",
	episode= {
		[1]= "You painted the porch yourself, and the paint ran out before the third step. So it has stayed. There is a strip of paper with a seal across the door.",
		[2]= "The key is under the bucket. Three pairs of felt boots are gone from the hall. There are pencil marks on the doorpost; the last comes up to your belt.",
		[3]= "You hung the door yourself too, and it doesn't give at once. The key, it turns out, was under the bucket.",
		[4]= "It comes out at your shoulder. You write the year beside it, and a question mark.",
		[5]= "The jars are labelled in Nina's hand. The open one spoiled long ago. You take a sealed one and feel that you are breaking a rule.",
	},
	choice= {
		[1]= "Look for the key in the usual place",
		[2]= "Break the door in",
		[3]= "Not now",
		[4]= "Guess how tall she is now, and make a mark",
		[5]= "Go down to the cellar",
	},
},
last_station= {
	name= "The railway station",
	episode= {
		[1]= "A rope divides the waiting room in two. On the left are heaps of suitcases, on the right not one. The walls are written over as high as an arm can reach.",
		[2]= [["Mum, we're in the second one." "Kolya, don't look for me." Right by the platform door, in chalk: "Sh." and an arrow to the east. Below, in capitals, with one letter backwards: "AND KATYA".]],
		[3]= "Somebody meant to be back in three days. The ticket is paid up to Thursday.",
		[4]= "They all hold the same: linen, soap, photographs. You put the photographs on the windowsill, facing the light.",
	},
	choice= {
		[1]= "Read the walls, all of them",
		[2]= "Open a left-luggage locker",
		[3]= "Start on the suitcases",
	},
},
radio_centre= {
	name= "The radio centre",
	episode= {
		[1]= "In the control room a tape is threaded and a tea glass stands in its holder. The transmitter is whole. All it lacks is current.",
		[2]= [[The dial warms. On long wave a woman's voice is evenly reading numbers and names, and then: "Blood will be taken according to schedule." There is no telling whether it is a recording.]],
		[3]= [[The voice falters. Paper rustles. "Repeat your year of birth," it says, and there the current ends.]],
		[4]= "East, a little south. You lay a ruler on the map, and the ruler isn't long enough.",
		[5]= [[The valves come out easily. Last of all you unscrew the sign that says "Silence, on air".]],
	},
	choice= {
		[1]= "Run the desk off batteries",
		[2]= "Crank the emergency dynamo",
		[3]= "Take what comes off",
		[4]= "Press the key and give your name",
		[5]= "Keep quiet and take a bearing",
	},
},
town_hall= {
	name= "The town soviet",
	episode= {
		[1]= [[Papers were burnt in the yard, but in a hurry. A safe is left in the chairman's office, and in the anteroom an old man in oversleeves. "What is it in connection with?"]],
		[2]= [["Certificates are issued on application. We are out of forms." He is looking not at you but at your pack, and his Adam's apple is working.]],
		[3]= [[He brings out a file. The trains were ordered on the fourteenth of August. The first patient was admitted in October. "I did notice at the time," he says.]],
		[4]= [[A pistol, a seal and an order for the chairman's own decoration. "He's in a meeting," the old man says to your back.]],
	},
	choice= {
		[1]= "The evacuation",
		[2]= "Walk past him to the safe",
		[3]= "Just looking",
		[4]= "Attach a tin to the application",
		[5]= "Sit down and wait your turn",
	},
},
red_square= {
	name= "Red Square",
	episode= {
		[1]= "The cobbles have fused into glass. A man with an oil can is crossing the square. Every day he climbs the tower and winds the clock. It has no hands.",
		[2]= [[The works are the size of a cottage. "The chime has failed," he says. "A pin sheared. I can't turn another, not with these hands."]],
		[3]= [[At six the clock strikes over the empty city. Far across the river a thread of smoke rises, then another. He gives you his pocket watch. "I shan't need it now."]],
		[4]= "Two hundred turns. From the top you can see that the streets still meet here.",
		[5]= [["Hands are for the public," he says. "The time goes on inside."]],
	},
	choice= {
		[1]= "Climb up with him",
		[2]= "Ask him why",
		[3]= "Make a new pin",
		[4]= "Help him wind it and go down",
	},
},
sealed_lab= {
	name= "The sealed laboratory",
	episode= {
		[1]= [[The door has been welded from outside, but the airlock still has its code lock. The first letters have been chiselled off the plate, leaving "...GRESS. Branch 4".]],
		[2]= [[The cages were opened from the inside. In the refrigerator is a rack of tubes, each with a surname and "day 9". Claws are clicking in the corridor.]],
		[3]= [[Yours is in the third row. You don't remember anybody taking your blood. A note on the label says "Collect the family".]],
		[4]= "You sit in the airlock until it is quiet outside. The rack is smashed. What you have in your hand is a bottle of spirit.",
	},
	choice= {
		[1]= "Work out the code",
		[2]= "Force the airlock with a crowbar",
		[3]= "Crawl in through the vent",
		[4]= "Leave",
		[5]= "Stay and read every name",
		[6]= "Grab what is nearest and shut yourself in the airlock",
	},
},
town_cemetery= {
	name= "The cemetery",
	episode= {
		[1]= "Beyond the old railings begins a field of numbered pegs. A woman with a notebook walks among them and writes names on some.",
		[2]= [[She runs a finger down three pages. "Not here. That's good, do you understand? I have nearly everybody." Her pencil is the length of a fingernail.]],
		[3]= "You work in silence, and afterwards she feeds you potatoes. You don't ask where they grow.",
		[4]= [[She tries it on a peg: "Veresova, A." It comes out bold and can be read from a distance.]],
	},
	choice= {
		[1]= "Ask about your own",
		[2]= "Take off your cap and pass",
		[3]= "Help her put a sunken row right",
		[4]= "Leave her some charcoal to write with",
		[5]= "Thank her",
	},
},
town_museum= {
	name= "The museum",
	episode= {
		[1]= "Nobody has touched the mammoth or the distaffs. In the Civil War room is a case of armoured glass with a commissar's Mauser in it. By the rules its firing pin should have been filed off.",
		[2]= [[On the certificate for filing the pin, in place of a signature: "I hadn't the heart". The curator took the code of the case with him.]],
		[3]= [[It has been oiled. On the velvet you lay a card saying "Removed for restoration". It was lying ready.]],
		[4]= "At the twentieth blow the glass goes in, and the crowbar with it. There will be a lot to mend.",
	},
	choice= {
		[1]= "Look through the curator's cubbyhole",
		[2]= "Smash the case",
		[3]= "Come another day",
		[4]= "Work out the code",
		[5]= "Leave the exhibit where it is",
	},
},
monstrous_bag= {
	name= "The bag is hungry",
	episode= {
		[1]= "The bag on your back sighs. Then the straps slowly tighten, and something wet tries you between the shoulder blades.",
		[2]= "It chews for a long time, with its flap closed. Well brought up.",
		[3]= "It gives the tin back in a minute, licked clean inside and unopened.",
		[4]= "It takes only a little, and neatly, like a nurse. You still have five fingers.",
		[5]= "It goes limp. Until evening whatever you need turns out to be at the very bottom.",
	},
	choice= {
		[1]= "Give it meat",
		[2]= "Offer it a tin",
		[3]= "Put your hand in",
		[4]= "Beat it against a tree until it stops",
	},
},
varya= {
	name= "Varya",
	episode= {
		[1]= [[Varya stops when you stop, and stands her bundle on her boots to keep it dry. "I'm not tired," she says, just in case.]],
		[2]= [["They fed us. Every morning they took our temperature, and whoever had one was put off. Mine was just a cold. I told them."]],
		[3]= [[She thanks you, smooths the wrapper and wraps the sweet up again. "That's for when we get there."]],
		[4]= [[She gives it honest thought. "That you'll say: wait here, I won't be a minute."]],
		[5]= [["There were three Katyas. One kept saying her dad would catch up." She looks at your boots. "You don't walk very fast."]],
	},
	choice= {
		[1]= "Tell me about the train",
		[2]= "Have a sweet",
		[3]= "What are you afraid of?",
		[4]= "Let's go",
		[5]= "Was there a girl called Katya?",
		[6]= "Say nothing",
	},
},
}
