-- Met between the Volga and the Urals: railways, fields and what is left of trades.
return {
chalk_wagon= {
	name= "The goods wagon",
	episode= {
		[1]= "A single wagon with a burnt axle box stands on a siding. Inside are bunks in three tiers. The boards are covered in names, hundreds of them, up to the roof.",
		[2]= "Your family's aren't there. Low down, at the height of a five-year-old, is a cat with six legs. All children draw them like that. You know they all do.",
		[3]= "The boards are dry. You stack them with the writing down.",
		[4]= "The only room left is over the door.",
	},
	choice= {
		[1]= "Read them all",
		[2]= "Break up the bunks for firewood",
		[3]= "Stay outside",
		[4]= "Write your name and where you are bound",
		[5]= "Climb down",
	},
},
name_collector= {
	name= "The copyist",
	episode= {
		[1]= [[A woman is wheeling ledgers in a barrow. She copies names from wagons and walls. Hearing yours, she turns the pages. "Over the door, in pencil. You're the first of mine to be found."]],
		[2]= "It comes to more than you thought. At two of the names she gasps, and joins them with a line across forty pages.",
		[3]= "She had been reduced to writing between the lines. She puts a tick against you, after a moment to recall how it's done.",
	},
	choice= {
		[1]= "Dictate everyone you have met",
		[2]= "Give her paper",
	},
},
plough_team= {
	name= "Ploughing",
	episode= {
		[1]= [[Four women are pulling a plough. The tractor stands at the edge of the field, covered with rugs. "It's a good one," they say. "It just won't start."]],
		[2]= "It sneezes and goes. They walk alongside with the straps still on; they don't dare take them off yet.",
		[3]= "By the last furrow you know not to ask the one in the middle about her husband, and that the one on the left may be asked.",
	},
	choice= {
		[1]= "Bleed the fuel line",
		[2]= "Listen for what ails it",
		[3]= "Take the fifth strap",
		[4]= "Wish them a good crop",
	},
},
mine_goose= {
	name= "The field",
	episode= {
		[1]= [[A sign says "Mines". Beyond it is an old collective-farm storehouse with the padlock still on. A boy sits by the sign. "One tin and I'll take you. My brother showed me the path." There is no brother about.]],
		[2]= "He leads you in zigzags, jumps, and at one point tells you not to breathe. Coming back he forgets himself and walks straight.",
		[3]= "Four hours on your belly and not one mine. The paint on the sign, when you look, is fresh.",
		[4]= [["At the other end," he says. "By the other sign."]],
	},
	choice= {
		[1]= "Pay, and tread where he treads",
		[2]= "Go alone, probing",
		[3]= "Ask where the brother is",
	},
},
village_court= {
	name= "The trial",
	episode= {
		[1]= "A village is trying its medic. He took off the smith's arm, and it might have healed. They feel awkward judging their own, so they ask a passer-by. The smith sits there, alive.",
		[2]= [["Sweet," says the smith after a while. He knows what that means. It is only that he has nothing to hold the tongs with.]],
		[3]= "The medic goes off with his bag. A pregnant woman in the second row watches him longest.",
		[4]= "Three hours a day. As you leave you hear hammering from the forge, and swearing in two voices.",
		[5]= "The smith finds four faults in your work. The case is closed.",
	},
	choice= {
		[1]= "Ask what the wound smelt of",
		[2]= "Send the medic away",
		[3]= "Decline",
		[4]= "Sentence the medic to hold the tongs",
		[5]= "Make tongs that strap to the stump",
	},
},
flour_buyer= {
	name= "The procurer",
	episode= {
		[1]= "A polite man with scales and forms asks whether you were ill in the autumn of eighty-three. In his lorry are sacks of flour and a bench with straps.",
		[2]= [["A pity," he says. "Anyone you know?" He leaves you a form. The space for the name is blank; the rest is filled in already.]],
		[3]= "A girl of about ten is under the bench. She doesn't want to go home: they have already been paid for her. You show her the road to her aunt's.",
		[4]= "You describe the road through the bog in detail. He thanks you and pays an advance.",
	},
	choice= {
		[1]= "Say you weren't",
		[2]= "Tell the truth and strike first",
		[3]= "Send him to a village that isn't there",
	},
},
buyer_returns= {
	name= "The shortfall",
	episode= {
		[1]= [[A lorry you know, caked to the roof in dried mud. "The advance," says the procurer. "It's charged to me." The guards have already jumped down.]],
		[2]= "He weighs it, writes a receipt and brightens. He doesn't ask about the bog; it isn't in his books.",
		[3]= "There are forty forms with names in his folder. They burn well.",
		[4]= "They don't fire after you. The cartridges are charged to him too.",
		[5]= "Behind the wire is a hut with forty bunks, made up, and nobody in them yet. The militiaman finds the one with his name on it and takes the blanket.",
	},
	choice= {
		[1]= "Return the flour",
		[2]= "Don't",
		[3]= "Jump down the embankment",
		[4]= "Fetch the militiaman named on the top form and follow the tracks",
	},
},
library_cart= {
	name= "The bookman",
	episode= {
		[1]= "An old man is feeding books to his fire, but he finishes each one first. He is a slow reader, and so he is cold.",
		[2]= [[He picks you a magazine from those next in line for the fire. "Reprieved," he says.]],
		[3]= "You get through a short novel and two stories. He doesn't put the last on the fire. He sits on it.",
	},
	choice= {
		[1]= "Give him firewood",
		[2]= "Read aloud, faster",
		[3]= "Don't interrupt",
	},
},
deserter_tank= {
	name= "The crew",
	episode= {
		[1]= [[The turret of a sunken tank turns to follow you. Nappies are drying on the barrel. "Halt," says the hatch. "Got a battery?"]],
		[2]= [[A bulb lights inside and a child's voice says "Oh". You are paid from the ammunition rack.]],
		[3]= [["Wagtails," sighs the hatch. "We're out of action till they fledge. Keep it to yourself."]],
		[4]= "There is current enough for one side of a record. By the sound of it they dance sitting down.",
	},
	choice= {
		[1]= "Hand over a battery",
		[2]= "Mention the nest in the barrel",
		[3]= "Offer to crank the generator",
	},
},
}
