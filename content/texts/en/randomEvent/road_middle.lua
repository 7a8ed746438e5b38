-- Met on the roads of the middle country: gangs, trade, little orders with their own rules.
return {
hut_reckoning= {
	name= "Short of fingers",
	episode= {
		[1]= [[A man at a fire holds his mug between his wrists. "I made it to the hut, and not a match in it," he says, without anger. "You're from the north? Did you see who was about?"]],
		[2]= [[He blows on the hot water for a long time. "Split me some wood," he says. "I find it awkward now."]],
		[3]= "He shares his fish soup. He asks you to ladle it yourself, and from the bottom.",
		[4]= "He says stop when the stack is taller than you. He says nothing else.",
	},
	choice= {
		[1]= "Say it was you",
		[2]= "Say you saw nobody",
		[3]= "Split until he says stop",
		[4]= "Leave",
	},
},
sailor_ferry= {
	name= "The ferry",
	episode= {
		[1]= "A raft painted battleship grey plies across a stream. The ferryman in the pea jacket has a tan, and you are slow to recognise him. He knows you at once.",
		[2]= [["Three men keep coming to cut my cable. I can't leave the raft."]],
		[3]= "Navy pasta, with mushrooms. He knows by now which ones.",
		[4]= "He commends you before the ship's company. The company is a goat.",
	},
	choice= {
		[1]= "Ask how the service is going",
		[2]= "Stay for dinner",
		[3]= "Wait in the bushes by the cable",
	},
},
traffic_warden= {
	name= "The traffic post",
	episode= {
		[1]= [[A whistle. A sergeant in white gauntlets comes down from a glass booth. "That's an offence. Walking on the left." In the booth somebody adjusts a machine gun.]],
		[2]= "He salutes, and advises you in an undertone not to sleep in the next village.",
		[3]= [[He leafs through a booklet and flushes with joy. "The first in seven years," he calls up. "Kolya, he knows the rules."]],
		[4]= "Three hours on right of way at crossroads. The booth is warm, and there are no questions till the end.",
	},
	choice= {
		[1]= "Settle it on the spot",
		[2]= "Say that walkers should face the traffic",
		[3]= "Accept the lecture",
	},
},
road_wedding= {
	name= "The wedding",
	episode= {
		[1]= "A bandage is stretched across the road for a ribbon. The wedding needs a witness, and he must be a stranger: everyone here is family. The groom is looking at the ground, the bride at you.",
		[2]= [[They shout "Bitter!" for a kiss, and bitter it is: they distil from rowan here.]],
		[3]= [["I do," she says. "Ask him." The groom says he does too, only the boots are borrowed and they pinch.]],
		[4]= "The soap is passed round to be smelt. They pack you a bundle fit for an inspector.",
	},
	choice= {
		[1]= "Sign and sit down to eat",
		[2]= "Ask the bride if she wants this",
		[3]= "Give them a cake of soap",
		[4]= "Wish them well",
	},
},
namesake= {
	name= "The witness",
	episode= {
		[1]= [[Somebody waves from a settlers' cart. It is the bride, with a bundle. "We named him after your signature. Only we couldn't read it." The bundle is hot and breathing fast.]],
		[2]= "You cut the dose in eight on a pocket mirror. Before long he is bawling. His name, it turns out, is Mech.",
		[3]= "The fever breaks, by itself or from the cloths. All that time the husband mends a sound wheel.",
		[4]= "The settlement is two days off. They thank you and whip up the horse.",
	},
	choice= {
		[1]= "Give them penicillin",
		[2]= "Sit up with them, changing wet cloths",
		[3]= "Point them to a settlement",
	},
},
thief_chase= {
	name= "The chase",
	episode= {
		[1]= [[A lad runs past with a sack and dives into a culvert. Three men with pitchforks follow. "He's got our seed. Which way?"]],
		[2]= "They don't beat him long; they are saving their strength. They retie the sack and carry it between them like a casualty.",
		[3]= [[The lad crawls out. "We're a village too," he says. "We have to sow as well."]],
		[4]= "Nobody thanks you. The seed will come up in two places.",
		[5]= "He pours it out, counting the handfuls aloud.",
	},
	choice= {
		[1]= "Point at the culvert",
		[2]= "Point at the woods",
		[3]= "Pour out half and take it to the three",
		[4]= "Take a share for your silence",
	},
},
tinker_cart= {
	name= "The tinker",
	episode= {
		[1]= "You hear the cart a mile off: it is hung all over with pans. The owner is rather deaf and gives prices on his fingers. A back wheel wobbles.",
		[2]= "The cart runs quieter. He looks round uneasily and hangs up another pan.",
		[3]= "At the top he explains the pans. Nobody ambushes that much noise. They take it for an army.",
	},
	choice= {
		[3]= "Straighten the wheel",
		[4]= "Push the cart up the hill",
		[5]= "Go your separate ways",
	},
},
racer_wire= {
	name= "The wire",
	episode= {
		[1]= [[A wire is strung across the main road at throat height. Two women wait in the ditch. Engines crackle far off. "They shot our cow," says the elder. "Riding by. For nothing."]],
		[2]= "The women pull the boots off the dead and try them on in silence. It doesn't add up to a cow.",
		[3]= "A motorcycle and sidecar goes by, the wrong one. There are children in it. The younger woman sits down on the ground.",
		[4]= "The engines draw near, and then one stops. You don't turn round.",
	},
	choice= {
		[1]= "Lie down beside them",
		[2]= "Take the wire down",
		[3]= "Leave across the field",
	},
},
film_van= {
	name= "The travelling cinema",
	episode= {
		[1]= "A sheet hangs on the side of a van, with twenty people before it. The projectionist has one reel of one comedy, the second of nine. There is nobody to turn the dynamo.",
		[2]= "For ten minutes people eat in a restaurant. The audience watches the plates. Then it comes out that you alone have seen the whole film.",
		[3]= "They get married, and that's all? People leave quietly. The audience had four endings of its own, all better.",
		[4]= "They argue about the ending for a long time. The projectionist shares the takings: they'll be back tomorrow.",
	},
	choice= {
		[1]= "Turn the dynamo",
		[2]= "Give petrol for the engine",
		[3]= "Walk on",
		[4]= "Tell them how it ends",
		[5]= "Say you've forgotten",
	},
},
cash_van= {
	name= "The cash van",
	episode= {
		[1]= "A State Bank van lies on its side in the ditch. The door has been chopped, burnt and, to judge by the crater, blown up. The lock is intact.",
		[2]= "Eleven sacks of money. Under them is what was worth the trouble: the guard's cartridge pouch.",
		[3]= "The floor has rusted through and nobody thought to look. Hundred-rouble notes make good kindling.",
		[4]= [[Behind the sun visor are cigarettes and a note: "Buy bread. Borrow till payday."]],
	},
	choice= {
		[1]= "Work out the code",
		[2]= "Try from underneath",
		[3]= "Look in the cab",
	},
},
wall_day= {
	name= "Wall to wall",
	episode= {
		[1]= [[Two villages stand on either side of a ford in their shirtsleeves. They have fought here every Sunday since the tsars. This bank is a man short. "Fists only," says an old man, and holds out a basket for your knives.]],
		[2]= [[The old man thinks. "A goose," he says. "Or somebody's sister. Nobody hits a man who is down, and beasts may join in. There's no rule against it, because nobody ever thought of it."]],
		[3]= "The far bank sits down in the ford to cool off. You are given your knives back, handles first, and an apple charlotte. You are expected next Sunday.",
		[4]= "Eleven jackets, still warm, with tobacco in every pocket. You give them all back to the right people. One counts his buttons, and is ashamed, and shares.",
		[5]= [[When this bank has nobody left standing but you, the old man hits a frying pan. "Enough. He held the whole left wing." It is the far bank that brings the charlotte.]],
	},
	choice= {
		[1]= "Put your weapons in the basket",
		[2]= "Ask what it is about",
		[3]= "Offer to hold the jackets",
		[4]= "Wade across further down",
	},
},
bear_pit= {
	name= "The bear pit",
	episode= {
		[1]= "Bandits have fenced off a gully with bedsteads. In the middle is a cage with a bear in it, and on the nearest bed lie the stakes: cartridges, a watch, one crutch. All they lack is somebody to set the bear on.",
		[2]= "You leave the cage open and turn your back, as one does for somebody who is changing. When you have gathered up the stakes, there is nobody in the gully.",
		[3]= "There is a brass tag in the bear's ear: State Circus, No. 4. You bury the tag. The rest is too heavy.",
		[4]= "They set a dog on it. The bear sits down, and so does the dog. By the rules of the house that is a draw, and the house keeps draws.",
		[5]= "They send in a man who couldn't pay. He talks to the bear under his breath for a long time, and nobody likes to interrupt. You are the only one who had money on that.",
	},
	choice= {
		[1]= "Climb in over the beds",
		[2]= "Bet ten cartridges that nobody gets hurt",
		[3]= "Go round",
	},
},
}
