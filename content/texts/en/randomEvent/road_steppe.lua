-- Met in the Urals and the steppe: works, mines, thirst.
return {
buried_alive= {
	name= "Up to the neck",
	episode= {
		[1]= [[A head with blue coal specks sticks out of a spoil heap. "My crew buried me," it says. "For hiding a nugget. I won't lie, I hid it." A raven is already sitting nearby.]],
		[2]= "It turns out he swallowed the nugget and can't hand it over just now. He promises to when he can.",
		[3]= [["That's how they began, too," says the head, and shuts its eyes.]],
	},
	choice= {
		[1]= "Dig him out",
		[2]= "Dig with your hands",
		[3]= "First ask where the nugget is",
		[4]= "Chase off the raven and go",
	},
},
miner_repays= {
	name= "The prospector",
	episode= {
		[1]= [[A man with blue specks in his face is panning a stream. You are slow to recognise him with a body. "The nugget came through," he says. "I've washed it. It's put by for you."]],
		[2]= "The matchbox is as heavy as a flat iron. There is nothing to buy with it, but he has taken pains.",
		[3]= "Four hours in icy water. He planted the nugget you find, and neither of you mentions it.",
	},
	choice= {
		[1]= "Take it",
		[2]= "Say you would rather be taught",
	},
},
shell_town= {
	name= "Pay day",
	episode= {
		[1]= "Some women are wheeling a barrow of flat irons from a factory: the director still pays wages in goods. Nobody gives bread for irons any more. You look like a man who could have a word.",
		[2]= "The director's safe holds flour, and more irons. He paid himself the same way, only better.",
		[3]= [[The director objects that ploughshares aren't in the catalogue. They are entered as "irons, field type".]],
		[4]= "It is their first sale in two years. You are given a guarantee.",
	},
	choice= {
		[1]= "Have a word with the director's guards",
		[2]= "Recut the mould for ploughshares",
		[3]= "Buy an iron",
	},
},
salt_well= {
	name= "The well",
	episode= {
		[1]= "Two families with guns stand on opposite sides of a steppe well. One has a bucket, the other a rope. They have been there since yesterday.",
		[2]= "It is agreed that neither side has given way; both have lent to a stranger. You draw forty buckets.",
		[3]= "You drink in complete silence. They take your rope off you together, the first thing they have done jointly.",
	},
	choice= {
		[1]= "Go to and fro, persuading",
		[2]= "Draw water with your own rope",
		[3]= "Keep out of it",
	},
},
wild_horses= {
	name= "The herd",
	episode= {
		[1]= "A mare has dropped behind the herd, dragging a coil of barbed wire. Her foal walks in circles. Wolves are coming along the ridge, in no hurry.",
		[2]= "While you are busy with the wolves she tears free by herself. You get the wire.",
		[3]= "You tell her all you remember about diesel engines. She listens and stands still.",
		[4]= "You get the last turn off, and she thanks you with a hind leg.",
		[5]= "There is a lot of meat. The foal follows you a long way. You smell of its mother.",
	},
	choice= {
		[1]= "Stand between them",
		[2]= "Go up and untangle her",
		[3]= "Get there before the wolves",
	},
},
model_town= {
	name= "The settlement",
	episode= {
		[1]= "A street of undamaged houses, with people at the windows. You wave before you understand: it is a test range, and they are dummies. One of them, at a table, blinks.",
		[2]= [[The live one introduces his wife and her mother. He knows they are papier-mâché. "But nothing can happen to them," he says, and serves everybody.]],
		[3]= "For the sake of the experiment the dummies were issued real tins. While you undress the head of a family, the one at the table tries not to blink.",
	},
	choice= {
		[1]= "Greet them all in turn",
		[2]= "Search the houses",
	},
},
silo_hatch= {
	name= "The site",
	episode= {
		[1]= [[In the middle of nowhere is a concrete lid, slid aside. The silo is empty. Next to it is a door with a letter lock, and on the door, in chalk: "Forgive us."]],
		[2]= "Two chairs and two keys, both turned. There were stores for six months. One ration has been opened.",
		[3]= "The walls are fused to glass. From the bottom the sky is the size of a coin, with a bird crossing it.",
	},
	choice= {
		[1]= "Work out the letters",
		[2]= "Rope down the silo",
		[3]= "Walk on",
	},
},
locust_day= {
	name= "Locusts",
	episode= {
		[1]= "The sky rustles. A family is running about its field with sheets, wailing. Only the grandfather isn't running. He is lighting the stove and getting out all the trays.",
		[2]= "You save a patch the size of a bed. It will do for seed.",
		[3]= [[It comes to eleven sacks of baked locusts. "The wheat would have made six," he says.]],
	},
	choice= {
		[1]= "Run with a sheet",
		[2]= "Help the grandfather",
		[3]= "Wait it out with your mouth shut",
	},
},
eleven_minutes= {
	name= "Eleven minutes",
	episode= {
		[1]= [[A helicopter stands in the middle of the steppe, washed clean. "There's fuel for eleven minutes," says the pilot. "I've worked it all out. In eleven minutes there is nowhere to get to from here."]],
		[2]= [[The map has a circle on it the size of a saucer, with steppe inside. A finger's breadth further on a village is underlined. "My brother," he says. "Fourteen minutes."]],
		[3]= "The filters are clean, and it would start now. That makes it no easier for him.",
		[4]= "You run the fuel off into cans. He watches the needle go down, and his face smooths out.",
		[5]= "For eleven minutes it roars without moving from the spot. Then it is quiet, and you see people getting up out of gullies and dugouts, a kilometre apart. Each had thought that he was the only one here.",
		[6]= "He looks at you. It had never occurred to him: he is a pilot. You are left with the bucket and the rag, counting. In the eleventh minute the sound ends, gently, as it should.",
	},
	choice= {
		[1]= "Ask where he needs to get to",
		[2]= "Look at the engine",
		[3]= "Trade tinned meat for the fuel",
		[4]= "Go on your way",
		[5]= "Start it up and leave it on the ground",
		[6]= "Say that three minutes can be walked",
	},
},
}
