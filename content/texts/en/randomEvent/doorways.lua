-- What is met on coming into a place, in the north and the middle of the country.
return {
ringing_phone= {
	name= "The telephone",
	episode= {
		[1]= "A telephone is ringing in an empty ground-floor flat. Its wire goes out of the window and on through the trees.",
		[2]= [["Hello, Seryozha?" says an old woman. "I ring every day and you're always at work." You can hear her turning the handle.]],
		[3]= [[She talks for half an hour about her blood pressure. At the end she says, "Thank you, young man. That was quite like him."]],
		[4]= [[The wire leads to a fourth floor. The door stays shut, but a saucer of rusks slides out under it. "Run along. You're holding up the line."]],
		[5]= [["I beg your pardon," she says. A minute later it rings again. You coil up the spare end of the wire and go.]],
	},
	choice= {
		[1]= "Pick it up",
		[2]= "Follow the wire",
		[3]= "Let it ring",
		[4]= "Yes, Mum. I'm fine",
		[5]= "You have the wrong number",
	},
},
warm_stove= {
	name= "A warm stove",
	episode= {
		[1]= "The stove is still warm and there is a pot of porridge on it. One spoon. In the wardrobe somebody is trying not to breathe.",
		[2]= "The porridge has no salt in it. While you eat, a stomach rumbles in the wardrobe.",
		[3]= "You are already outside when a parcel flies out of the window and lands at your feet. The window shuts at once.",
		[4]= "Out of the wardrobe comes a frying pan, followed by somebody small and very quick. He takes the pot as he runs.",
		[5]= [[A man in spectacles is standing among the coats. "I live here," he says. You take turns with the spoon.]],
	},
	choice= {
		[1]= "Eat the porridge",
		[2]= "Salt it, stir it and take it off the heat",
		[3]= "Open the wardrobe",
	},
},
porridge_debt= {
	name= "A small debt",
	episode= {
		[1]= [[A man in spectacles is studying your boots. "I saw those through a crack," he says. "That was the last of the grain." He has a sawn-off gun and is holding it wrong.]],
		[2]= [[He pours the grain into his pocket and hands you both cartridges. "I don't know where they go anyway."]],
		[3]= [[He was ready for anything but that. "Was it good, at least?" You say that it was.]],
		[4]= "He lets go at once. Now you have had everything he owned.",
		[5]= "Held wrong, it still fires. He drops it, grabs it up and runs, shouting that he didn't mean to.",
	},
	choice= {
		[1]= "Pay him back in grain",
		[2]= "Apologise",
		[3]= "Take the gun off him",
	},
},
salt_pedlar= {
	name= "The pedlar",
	episode= {
		[1]= [[Goods are laid out on a pram, under an umbrella. "I don't take money," says the owner. "I took it once before."]],
		[2]= [["News is goods too." He holds up two fingers, as if there were a cigarette between them.]],
		[3]= [["I had a regular who carried it all off and buried it. Hasn't been since spring." He marks your map with a fingernail.]],
	},
	choice= {
		[3]= "Ask about the road",
		[4]= "Walk on",
		[5]= "Give him a smoke",
		[6]= "Do without news",
	},
},
string_and_can= {
	name= "The tripwire",
	episode= {
		[1]= "Your shin can feel the wire but hasn't pressed it yet. It runs behind the doorpost. What is there can't be seen from here.",
		[2]= "A home-made thing in a tin, with a safety pin for a pin. You pinch it between two fingers and it is yours.",
		[3]= "A bunch of empty tins comes crashing down. Nobody comes. The man they were meant to wake is lying just there.",
		[4]= "A bang, smoke, and something like a handful of gravel across your back. The owner was mean with his powder, bless him.",
		[5]= "You have never known your own leg so well.",
	},
	choice= {
		[1]= "Look round the post with a mirror",
		[2]= "Study the shadow on the floor",
		[3]= "Jump back",
		[4]= "Draw your leg back by the millimetre",
	},
},
goat_on_roof= {
	name= "The goat",
	episode= {
		[1]= [[A goat is standing on a shed, eating the roofing felt. Her udder is tight and there is a rope's end on her neck. Far off somebody is calling "Zi-na!"]],
		[2]= "You have the goat, and she has your strap. The voice is coming nearer. It is old and hoarse.",
		[3]= "The old woman curses the goat, you and the government, milking all the while. You get the milk.",
		[4]= "There is a lot of meat. The calling goes on until dark.",
		[5]= "The roof could bear the goat, but not both of you. She looks down at you through the hole.",
	},
	choice= {
		[1]= "Tempt her down with salt",
		[2]= "Climb up after her",
		[3]= "Keep out of it",
		[4]= "Call back",
		[5]= "Hold the goat's mouth shut",
	},
},
piano_tuner= {
	name= "The tuner",
	episode= {
		[1]= [[Somebody is striking one note over and over. A blind old man is tuning a grand piano in a room with no front wall. "Don't stamp," he says. "Have you any wire? I'm short of an A."]],
		[2]= [[The A comes out tinny, but in its place. "What shall I play you?"]],
		[3]= "You hum it and he picks it up. It turns out that you have been remembering it wrong for seven years.",
		[4]= "The march can be heard for three blocks. You notice that you are keeping step.",
		[5]= [["I know," he says. "The acoustics have improved."]],
	},
	choice= {
		[1]= "String it for him",
		[2]= "Tell him the wall is gone",
		[3]= "Tiptoe away",
		[4]= "What you and Nina used to dance to",
		[5]= "Something to walk to",
	},
},
crying_cellar= {
	name= "Crying in a cellar",
	episode= {
		[1]= "A child is crying in a cellar. The steps have been swept. The crying stops on a breath and starts again from exactly the same place.",
		[2]= [[A record is turning on a stool. The door is shut behind you. "A kind one," says a voice in the dark. "The kind ones always have something."]],
		[3]= "Two hours later some men come up to stretch their legs. One says he can't listen to it any more. They have their backs to you.",
		[4]= [[The label says "Sound Effects for the Theatre. Side 2". You lift the needle, and it is a great relief.]],
		[5]= "You are in the street again. Behind you they start the record from the beginning.",
	},
	choice= {
		[1]= "Go down",
		[2]= "Hide and wait",
		[3]= "Walk away",
		[4]= "Show them what you have",
		[5]= "Buy your way out",
		[6]= "Attack",
		[7]= [[Write "TRAP" on the wall and go]],
	},
},
deep_well= {
	name= "The well",
	episode= {
		[1]= "The well is sound but has no bucket. Water glints far below, and halfway down a hook has been driven into the logs, with a can hanging from it.",
		[2]= "Somebody hung bacon and a bottle in the cold, for a holiday. You try to work out which.",
		[3]= "The water makes your teeth ache. It tastes as it used to.",
		[4]= "The logs are slimy. You get plenty to drink. You climb out by the other wall, nowhere near the can.",
	},
	choice= {
		[1]= "Go down on a rope",
		[2]= "Go down with your back to one wall",
		[3]= "Draw water with a tin",
		[4]= "Leave it",
	},
},
postman= {
	name= "The postman",
	episode= {
		[1]= [[A man with a satchel checks the number of a house that isn't there and puts an envelope under a brick. "Four hundred and six to go," he says. "You wouldn't be heading east?"]],
		[2]= [[He takes out an envelope: "T. Lykova, Halt 212, Siberia". "It's registered. Sign that you've taken it."]],
		[3]= "The letter weighs nothing, but you move it further in, where it is dry.",
		[4]= [[For the address you put "the east". He isn't surprised, and stamps it. "Four hundred and seven."]],
		[5]= [[Ten kopecks and two lines: "Tanya, I was wrong. Ring me from a call box."]],
	},
	choice= {
		[1]= "I am",
		[2]= "Write one of your own",
		[3]= "No",
		[4]= "Sign",
		[5]= "Sign, and open it round the corner",
	},
},
fever_house= {
	name= "A white rag",
	episode= {
		[1]= [[A white rag hangs on the door. A woman speaks through the crack. "Keep back, my husband has a fever. Sixth day." By the look of the tracks, she has been fetching water from a puddle.]],
		[2]= "It isn't that fever. He has an abscess on his foot and a red streak as far as the knee. She was so afraid that she never lifted the blanket.",
		[3]= "By morning he is asking for food and complaining that his boots were taken off. She goes out and unties the rag.",
		[4]= "You do everything right, only two days too late. She thanks you for letting her know that she could hold his hand.",
		[5]= "The bottles are drawn inside with a poker.",
	},
	choice= {
		[1]= "I've had it. Open up",
		[2]= "Leave water on the step",
		[3]= "Step back",
		[4]= "Give them penicillin",
		[5]= "Lance it",
		[6]= "Tell her what to do",
	},
},
boy_guide= {
	name= "The guide",
	episode= {
		[1]= [["Want a tour, mister?" The boy is about ten and wears a militia cap. "I'll show you where it won't fall in. I take sweets."]],
		[2]= [["That was the circus. That's where we used to live. There's a box under this slab that I can't lift." The circus he knows from hearsay.]],
		[3]= "He leads you to a boiler house. There are four more in there, all younger. You leave with nothing and brush out his tracks.",
		[4]= [[The plank bears him and not you. "Told you," says a voice from above.]],
	},
	choice= {
		[1]= "Pay in sugar",
		[2]= "Pay in chocolate",
		[3]= "Follow him on the sly",
		[4]= "I'll manage",
	},
},
militia_check= {
	name= "Papers",
	episode= {
		[1]= [[Three men in red armbands. "People's patrol. Are you registered here?" The eldest has a tram ticket punch round his neck.]],
		[2]= [[He looks for a long time at a page from a children's magazine, and punches it. "Why didn't you say so?" His glasses broke in the first year.]],
		[3]= "You whitewash trees. The trees are dead, but it makes a straight row. There is soup at midday.",
		[4]= "In the eldest's pocket is a duty roster made out to the year two thousand.",
		[5]= "You are given a public reprimand, mostly with boots.",
	},
	choice= {
		[1]= "Hand over any paper, confidently",
		[2]= "Work it off on public improvements",
		[3]= "Refuse",
	},
},
bell_ringer= {
	name= "The bell",
	episode= {
		[1]= [[A bell is lying in the nettles, and a monk with a car jack sits beside it. "I've raised it a hand's breadth in a year," he says. "Two of us might make it two."]],
		[2]= "It comes to a hand and a half. He cuts a notch and shares his bread with you.",
		[3]= [[The bell leaves the ground and hums softly of its own accord. The monk looks at the ropes. "And I was praying for strength," he says.]],
		[4]= "Bronze saws easily. The monk is not asleep, but he doesn't turn round.",
	},
	choice= {
		[1]= "Put your back into it",
		[2]= "Rig a block and tackle",
		[3]= "Come back with a hacksaw when he sleeps",
		[4]= "Wish him luck",
	},
},
toll_men_again= {
	name= "Old acquaintances",
	episode= {
		[1]= [[Somebody hails you by a name you never gave: "Doctor!" It is the three from the toll post. Their teeth are in place, and they have a cart of cranberries and a sign saying "CHEMIST".]],
		[2]= [["Brisk. Only now we get robbed ourselves, by that lot at the bridge. Some people have no conscience."]],
		[3]= "You are paid your share as founder of the firm.",
		[4]= "They fill a paper cone for you all the same. Good for everything, they say.",
	},
	choice= {
		[1]= "Ask how business is",
		[3]= "Wave and walk on",
		[4]= "Take a walk to the bridge",
		[5]= "Sympathise",
	},
},
lighthouse_cat= {
	name= "The fisherman",
	episode= {
		[1]= [[An old man is mending a net stretched between two poles. The water is a long way off and his boat has sunk into the ground. "There's fish," he says. "There's no twine."]],
		[2]= [[He shows you the knot once. "I saw that train of yours," he says suddenly. "Windows painted over, and a hole scratched in one. And an eye."]],
		[3]= [["My dear man, it was doing seventy." He thinks. "Grey." Katya's are grey. So are half the country's.]],
		[4]= "By evening the net is whole. He pays in fish and says no more.",
	},
	choice= {
		[2]= "Help with the net",
		[3]= "Move on",
		[4]= "What colour was the eye?",
		[5]= "Go on knotting",
	},
},
lift_shaft= {
	name= "The lift",
	episode= {
		[1]= "The lift stuck between floors seven years ago. Through the gap you can see two string bags full of tins, and a pair of feet in slippers. The cable is frayed halfway through.",
		[2]= "You get a bite at the ninth cast. Their owner had no tin opener with her.",
		[3]= "The car sighs, but holds. As you leave, for some reason, you press the alarm button.",
		[4]= "The lift goes at last.",
		[5]= "The crash can be heard all over town. Of all the tins one has survived.",
	},
	choice= {
		[1]= "Fish for a bag",
		[2]= "Prise the doors and climb in",
		[3]= "Beat the cable through with a brick",
		[4]= "Take the stairs",
	},
},
card_players= {
	name= "A third hand",
	episode= {
		[1]= [[Two men are playing cards on a car bonnet. "Sit down," they say. "We've won everything off each other three times over."]],
		[2]= "You win. They look at each other reproachfully.",
		[3]= "They have the tin open before you have seen the last card.",
		[4]= "With strange cards they can't play at all. Both are delighted. For seven years each has known what the other held.",
		[5]= "The pack has twenty-nine cards, six of them aces. Both men play fair.",
	},
	choice= {
		[1]= "Stake a tin",
		[2]= "Offer your own pack",
		[3]= "Watch over a shoulder",
		[4]= "I don't play",
	},
},
sawyer_home= {
	name= "New timber",
	episode= {
		[1]= "Fresh timber shows white among rotten roofs. The owner walks round it, dragging a leg that no longer has a chain on it. He knows you, and lays down his saw.",
		[2]= "He steams you in silence, conscientiously. His old home was no longer standing, so he decided that home would be here.",
		[3]= "He counts the nails twice and brings out a saw for you, the better of his two.",
		[4]= [["When you come back this way with yours," he says, "there'll be room."]],
	},
	choice= {
		[1]= "Stay for a bath",
		[2]= "Give him your nails",
		[3]= "Shake hands and go on",
	},
},
dentist= {
	name= "The medic",
	episode= {
		[1]= [[On the door: "Surgery 9 to 2. Bring your own bandage." The medic is a vet and makes no secret of it. "There's less difference than people think."]],
		[2]= [[He looks at your teeth, feels behind your ears and stops at the scars of the rash. "A ninth-day man? Don't show those to anybody. There's flour paid for your sort."]],
		[3]= [["They call round," he says. "Very polite." There is a sack in the corner, and he moves a chair in front of it.]],
		[4]= "He pays in ointment. There is a cow on the jar.",
	},
	choice= {
		[1]= "Let him look at you",
		[3]= "Split some wood for him",
		[4]= "I'm well",
		[5]= "Who pays?",
		[6]= "Button up",
	},
},
old_dog_gift= {
	name= "Naida",
	episode= {
		[1]= "The old bitch with the ingrown collar is sitting in your path. She is alone. When she is sure you are looking, she walks off and glances back.",
		[2]= "She brings you to a car in a ditch. What is left of her master is at the wheel. She sits by the door. It hasn't been opened for seven years.",
		[3]= "She climbs on to the back seat, sighs and lays her head on her paws. You take a bag of spanners from the floor and leave the door ajar.",
		[4]= "A spare wheel, tools, a ball. When you leave she is still sitting by the door.",
	},
	choice= {
		[1]= "Follow her",
		[2]= "Not now",
		[3]= "Open it for her",
		[4]= "Open the boot",
	},
},
racers_halt= {
	name= "The racers' halt",
	episode= {
		[1]= [[Men in leathers are pushing a motorcycle round in a circle while their chief sits on it, shouting that they push without feeling. Seeing you, he takes off his helmet. "Any mechanics here?"]],
		[2]= "It starts at the first kick. He pours you some petrol and promises that next time he will rob you last.",
		[3]= "You take a look at the motorcycle. The fuel tap was off.",
		[4]= "Somebody's knee knocks the fuel tap and the engine catches. They ride off and forget you in the dust.",
	},
	choice= {
		[1]= "Change the plug",
		[2]= "On foot they can be beaten",
		[3]= "Push with feeling",
	},
},
}
