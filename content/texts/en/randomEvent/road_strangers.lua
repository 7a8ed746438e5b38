-- People who may be met on any road.
return {
two_walkers= {
	name= "Someone coming",
	episode= {
		[1]= "A man is coming the other way on a straight road. There is nowhere to turn off. At a hundred paces you both stop, each with his right hand in his pocket.",
		[2]= "He takes his out. There is a spoon in it. You tell each other what lies ahead.",
		[3]= "He whistles, and more men get up out of the ditch.",
		[4]= [[As he draws level he says, "Good day." They are the first words in a week, and you are too slow to answer.]],
		[5]= "What he had in his pocket was a spoon. Others did the shooting.",
	},
	choice= {
		[1]= "Show your hands first",
		[2]= "Pass along opposite ditches",
		[3]= "Fight",
		[4]= "Run",
	},
},
blind_pair= {
	name= "The pair",
	episode= {
		[1]= "A blind man pushes a legless one on a trolley, and the legless one steers. Just now they are standing still. They have quarrelled and not spoken since morning.",
		[2]= "For seven years the legless one has been saying how lovely it all looks. Yesterday a passer-by let out the truth.",
		[3]= [["This one's lying too," says the blind man with relief. "Well, which way?"]],
		[4]= [[A rusty pylon, a nest on it, the sky behind. "But that's just what he told me," says the blind man, and takes hold of the handle.]],
	},
	choice= {
		[1]= "Ask what the matter is",
		[2]= "Go round them",
		[3]= "Say the passer-by lied",
		[4]= "Describe it all as it is, in detail",
	},
},
road_barber= {
	name= "The barber",
	episode= {
		[1]= "A chair stands at the roadside, and by it a man with a razor. He offers you a shave. The place is lonely and the razor very good.",
		[2]= "Real lather. He works with his eyes shut, and pours you some cologne for the road.",
		[3]= "He shaves you with ash. He takes no fee; you are the first in a month to sit down. In the mirror is somebody like your father.",
	},
	choice= {
		[1]= "Sit down, with your own soap",
		[2]= "Sit down and offer your throat",
		[3]= "Keep the beard",
	},
},
seed_loan= {
	name= "On credit",
	episode= {
		[1]= [[A woman with a barrow asks for a loan till the next harvest: seed potatoes, or at least half a day's work. You say you will be far away by then. "Never mind," she says. "I'll send it on."]],
		[2]= "She notes your description on the handle of her spade.",
		[3]= [[She looks you over to remember you. "Stoops, says nothing. They'll find you."]],
	},
	choice= {
		[1]= "Give her potatoes",
		[2]= "Dig her a strip",
		[3]= "Refuse",
	},
},
seed_repaid= {
	name= "The parcel",
	episode= {
		[1]= [[A carter you don't know consults a piece of board. "Stoops, says nothing. It's for you. Been through eleven pairs of hands." It began as potatoes, but was changed on the way for lighter things.]],
		[2]= "There are eleven notches on the board. Nobody took anything for carriage.",
		[3]= "He asks for a description. You say: twelve years old, fair, called Katya. He carves it in.",
	},
	choice= {
		[1]= "Unwrap it",
		[2]= "Send it on to someone who needs it more",
	},
},
pram_lock= {
	name= "The suitcase",
	episode= {
		[1]= "An old woman is dragging a suitcase with a combination lock. Her husband packed it for a rainy day and never told her the numbers. She has not been able to decide whether it has come.",
		[2]= "Tea, chocolate and her best shoes. She shares with you and goes on in the shoes.",
		[3]= "Tea, shoes, a note. She looks not at them but at the slit. It was a good suitcase.",
		[4]= [["That's what I think," she says, and takes the handle more briskly.]],
	},
	choice= {
		[1]= "Work out the numbers",
		[2]= "Slit it open",
		[3]= "Say it hasn't come yet",
	},
},
one_boot= {
	name= "A pair",
	episode= {
		[1]= "A good boot is lying in the road, a right one. A kilometre on, a man sits on the verge with the left, looking at your find.",
		[2]= "Both are yours, and both too small. The leather will come in handy. He watches you cut it and leaves without a goodbye.",
		[3]= "He wins. The other match, you realise afterwards, was short too.",
		[4]= "He puts them on and tells you where to find the ford. Neither of you brings up who came this way before, or why he took his boots off.",
	},
	choice= {
		[1]= "Draw lots",
		[2]= "Give it to him",
	},
},
road_sleeper= {
	name= "The sleeper",
	episode= {
		[1]= [[A man is asleep in the middle of the road beside a full sack. A card tied to his foot says "Not dead. Please wake." It doesn't say when.]],
		[2]= [[He asks what day it is, thanks you and turns the card over. The back says "A bit longer."]],
		[3]= "For three nights he had been getting away from dogs. On waking he sees first the sack, then you, and unties the sack.",
		[4]= "He smiles in his sleep and shifts to make it easier for you.",
		[5]= "The sack is tied to his other foot. The foot wakes first.",
	},
	choice= {
		[1]= "Wake him",
		[2]= "Stand guard and let him sleep",
		[3]= "Ease the sack away",
	},
},
sick_note= {
	name= "The sick note",
	episode= {
		[1]= [[A table stands in the road, and behind it a doctor with a stamp. "Complaints?" she asks without looking up. In seven years nobody has come to her without one.]],
		[2]= [[She writes you three days in bed and dates the note three days back. "So you've had them already," she says, and breathes on the stamp. Oddly enough, it does hurt less.]],
		[3]= [[She puts down her pen and asks you to say it again, slowly. Then she turns the register round. Under "Healthy" yours is the first line.]],
	},
	choice= {
		[1]= "Say where it hurts",
		[2]= "Say that nothing hurts",
		[3]= "Go on",
	},
},
}
