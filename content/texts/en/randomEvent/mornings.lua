-- What the survivor wakes to.
return {
night_thief= {
	name= "Footprints",
	episode= {
		[1]= "Your pack has been untied and tied up again with a stranger's knot. There are prints of bare feet all round. The thief can't be far: no dew has settled on them.",
		[2]= [[He is sitting in a gully, looking at his empty hands. "I only smelt it," he says. "I meant to take it and couldn't. I was a teacher."]],
		[3]= "The prints lead to a fire. The barefoot one was their scout, and he is already making his report.",
		[4]= [[He eats with his face turned away. Then he takes a schoolbook from his shirt. "Have it. I know it by heart."]],
		[5]= "Everything is there, and one sweet too many. You think about it all day.",
	},
	choice= {
		[1]= "Go after him",
		[2]= "Count your things",
		[3]= "Give him some rusks",
		[4]= "Leave him",
		[5]= "Hit them before they are ready",
		[6]= "Make yourself scarce",
	},
},
snake_bedfellow= {
	name= "A bedfellow",
	episode= {
		[1]= "Something heavy and cool is lying on your chest. A viper has come in for the warmth and has no complaints so far.",
		[2]= "You have time to go through your whole class, desk by desk. At the third row it slides away.",
		[3]= "Breakfast in bed. Your hands only begin to shake afterwards.",
		[4]= "That was the other end.",
	},
	choice= {
		[1]= "Lie still until the sun is warm",
		[2]= "Grab it behind the head",
		[3]= "Do it quickly",
	},
},
dream_of_kitchen= {
	name= "The kitchen",
	episode= {
		[1]= "You dream of the kitchen. Nina has her back to you and is cutting bread; the weather is on the radio. You already know that you are asleep, and that if you move it will end.",
		[2]= "Minus four in Murmansk, and dry. She cuts and cuts and the loaf never ends.",
		[3]= "She starts to turn. Your own voice wakes you, and you spend a long time trying to remember her face.",
		[4]= "You get up, and pack faster than usual.",
	},
	choice= {
		[1]= "Don't move",
		[2]= "Call her",
		[3]= "Get up",
	},
},
wolf_repays= {
	name= "The torn ear",
	episode= {
		[1]= "Wolves are lying in a ring outside, nine of them. The biggest gets up, favouring one paw. Its left ear is torn.",
		[2]= "It sniffs your hand and sneezes. The pack leaves. In the bushes lies a boar they have killed and not touched.",
		[3]= "They go at sunrise. The tracks show that a bear was coming your way in the night and changed its mind.",
		[4]= "It never did attack. You realise that later, when you are skinning it.",
	},
	choice= {
		[1]= "Hold out your hand",
		[2]= "Sit still",
		[3]= "Take no chances",
	},
},
lorry_without_lights= {
	name= "A lorry without lights",
	episode= {
		[1]= "An engine wakes you, a well-tuned one, the kind you don't hear any more. A covered lorry stands on the road without lights. Two men in white are changing a wheel. Somebody coughs in the back.",
		[2]= [[There are six inside. One climbs out. "We were told there's food there," whisper the rest, and push a little sack out to keep you quiet.]],
		[3]= "The people climb down and stand there, not knowing where to go now. They have a line of their own on the delivery note, after the flour.",
		[4]= [["Will it get us to Baikal?" "They'll be transferred there." They change the wheel in eight minutes. You would have done it in six.]],
		[5]= "They turn you over with a boot and shine a light in your face, but don't think to undo your collar. The engine fades to the east.",
	},
	choice= {
		[1]= "Crawl up and slit the canvas",
		[2]= "Attack the escort",
		[3]= "Lie still and listen",
	},
},
guest_at_fire= {
	name= "A guest",
	episode= {
		[1]= [[An old man you have never seen is sitting beside you, drying his footcloths. "Sleep on," he says. "I kept watch. Something was prowling about in the night."]],
		[2]= [[He is walking from the Kuban to Vorkuta, where he did time. "At least there was order there." When he goes he gives you herbs out of both pockets.]],
		[3]= "When you wake he has gone. So has your breakfast, but the pot has been washed.",
		[4]= "He takes no offence. Twenty paces off you find the prints of large paws, and on top of them, back and forth till morning, his own.",
	},
	choice= {
		[1]= "Make some tea",
		[2]= "Take him at his word and sleep on",
		[3]= "Tell him to clear off",
	},
},
ash_morning= {
	name= "Grey frost",
	episode= {
		[1]= "In the night a grey bloom has settled on everything: your things, your hands, your lips. Your mouth tastes like a battery. The wind was from the wrong quarter.",
		[2]= "The water runs grey, then clear. You haven't been so clean for a long time.",
		[3]= "It doesn't help, but you stop worrying.",
		[4]= "Half the dust is left on the grass. You have breathed the other half.",
	},
	choice= {
		[1]= "Wash with soap",
		[2]= "Take something internally, as people advise",
		[3]= "Beat everything with a stick",
	},
},
stray_pup= {
	name= "The pup",
	episode= {
		[1]= "A pup is asleep at your feet with a piece of string round its neck. The string is tied in a bow. On waking it starts on your boot.",
		[2]= "A girl with a tear-stained face is sitting outside a dugout. Her father keeps you covered the whole time his wife is fetching you eggs.",
		[3]= "Having eaten, it remembers that it has a home, and runs off without a goodbye.",
		[4]= "It runs after you for a kilometre and then sits down. You don't look round, but you know that it has sat down.",
	},
	choice= {
		[1]= "Follow its trail back",
		[2]= "Feed it and send it off",
		[3]= "Leave before it gets used to you",
	},
},
tiger_print= {
	name= "The master",
	episode= {
		[1]= "A hand's breadth from where your head lay is a paw print the size of a plate. He stood here a long time; the print is deep. The birds are still silent.",
		[2]= "It is what the local people do, and you feel a fool. In the bushes something breathes out heavily. The birds begin again.",
		[3]= "The prints lead you on to some lynxes and vanish. As you leave with the skins you see him up on a rock. You have been made use of.",
		[4]= "All day you have an itch between the shoulder blades.",
	},
	choice= {
		[1]= "Leave meat and apologise aloud",
		[2]= "Follow the prints",
		[3]= "Get away along the stream",
	},
},
bear_at_breakfast= {
	name= "An inspection",
	episode= {
		[1]= "You wake to the sound of chewing. A bear is sitting with its back to you, going through your pack and laying aside what can't be eaten.",
		[2]= "It leaves through the bushes without stopping to get up. The pot is oval now.",
		[3]= "Everything has been laid out so neatly that you find a spoon you lost long ago.",
		[4]= "You are sniffed and laid aside. There will be no breakfast today.",
	},
	choice= {
		[1]= "Bang on a pot",
		[2]= "Stand up for your property",
		[3]= "Pretend to be one of the things",
	},
},
birthday= {
	name= "The date",
	episode= {
		[1]= "On waking you count the days for some reason, and count them again. By your reckoning today is Katya's name day.",
		[2]= "You wait for the wind to blow it out. That counts.",
		[3]= "It turns out to be a little horse. Only when it is finished do you see that you made it for a child of five.",
		[4]= "That day you walk further than usual. You have nothing else to give her.",
	},
	choice= {
		[1]= "Light a candle",
		[2]= "Carve her a present",
		[3]= "Make an early start",
	},
},
morning_chimes= {
	name= "Six o'clock",
	episode= {
		[1]= [[You are woken by a passer-by with a crystal set, who has thrown his aerial over your tree. "Hush," he says. "It's coming. Somebody in Moscow has put a microphone to the clock."]],
		[2]= "Six strokes through the crackle. On the fourth you can hear your pin catch; it wanted another half a millimetre off.",
		[3]= [["Of course," he says. "You're the fifth."]],
		[4]= [["So there's somebody there," he says, winding in his wire. "So the authorities are back." The walking is easier today.]],
	},
	choice= {
		[1]= "Take the earphone",
		[2]= "Turn over",
		[3]= "I mended that clock",
		[4]= "Say nothing",
	},
},
fog_voices= {
	name= "A voice in the fog",
	episode= {
		[1]= [[The fog is so thick that you can't see your boots. Somewhere near a woman keeps saying "Hey. Hey." She says it without hope, like counting stitches.]],
		[2]= "For two days she has been walking round one birch with a full pail of cranberries. She never dropped the pail. She tips half of it out for you.",
		[3]= "The voice is always a little to the left. Waist deep in mud, you see it at last: a bittern, or what has become of one.",
		[4]= "At last the fog has gone. There is nobody. A pail is standing on a tussock.",
	},
	choice= {
		[1]= "Build a big fire",
		[2]= "Walk towards the voice",
		[3]= "Wait for it to lift",
	},
},
}
