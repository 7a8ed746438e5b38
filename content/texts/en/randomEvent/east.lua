-- What is met on coming into a place, from the Urals to the ocean.
return {
last_shift= {
	name= "The shift",
	episode= {
		[1]= [[One furnace is alight in the foundry. Five old men are feeding it furniture. "Stop it and it freezes solid," the foreman explains. "You'd never light it again." They have nothing to cast.]],
		[2]= "For the first time all five sleep at once. Afterwards you are entered on the time sheet and paid in steel.",
		[3]= [[The foreman puts on his glasses and writes out a job card. Cast into the bottom of the pot is "Article No. 1".]],
	},
	choice= {
		[2]= "Work a shift for them",
		[3]= "Place an order",
		[4]= "Don't distract them",
	},
},
water_seller= {
	name= "The water carrier",
	episode= {
		[1]= [[A camel with two barrels is lying down and doesn't intend to get up. Its driver sits in its shade. "Something in his foot. Water, yes. Going, no."]],
		[2]= [[It is a shell splinter as long as a finger. The driver pours for you himself and says, "Don't go to Stepnoy. The bread is too white there."]],
		[3]= "The camel gets up. You, on the other hand, lie down. The driver considers that a result of sorts.",
	},
	choice= {
		[2]= "Look at the foot",
		[3]= "Pull it out with your fingers",
		[4]= "Move on",
	},
},
knock_in_mine= {
	name= "Knocking",
	episode= {
		[1]= "A pipe sticks out of the ground and somebody is knocking on it: three, a pause, three. Beside it is a caved-in entrance. The rockfall is fresh.",
		[2]= "Two men climb out, black all over, and at once begin on the question of who set the props. They give you half their gold without breaking off.",
		[3]= "The fallen rock settles by a metre. You knock on the pipe yourself, for a long time.",
		[4]= "The first person you meet is their brother, with a shovel. He runs before you have finished.",
		[5]= "Sound carries a long way in iron. In rails too, it seems to you, and in wires.",
	},
	choice= {
		[1]= "Dig",
		[2]= "Blast the rockfall",
		[3]= "Pour water down the pipe and go for help",
		[4]= "Don't answer",
	},
},
letter_delivered= {
	name= "Halt 212",
	episode= {
		[1]= "A woman in an orange waistcoat is tapping in spikes on a line where nothing runs. The number on her hut is 212. It takes you a moment to remember how you know it.",
		[2]= [[She reads the letter standing. A coin falls out of the envelope. "Fool," she says. "Lord, what a fool." And she signs for it on your palm.]],
		[3]= [[She fetches her log. The Murmansk train came through on the ninth of January and stood for six minutes. "A little girl asked for some snow. I passed some up to her."]],
		[4]= "She sees you off with a furled flag: line clear.",
	},
	choice= {
		[1]= "Lykova? Registered letter",
		[2]= "Leave things as they are",
		[3]= "Ask about the trains",
		[4]= "Leave her alone",
	},
},
chalk_arrow= {
	name= "Chalk",
	episode= {
		[1]= [[Under an awning where the rain can't reach, in chalk: "Sh." and an arrow. The handwriting has got worse. The arrow points not east but down, at a brick.]],
		[2]= [[Under the brick is a fruit-drop tin. "We buried Shashkov here. Yours are well. Katya has lost a tooth and says to pass it on." In the corner, in cotton wool, is the tooth.]],
		[3]= "That is what one does. You are seven years late, but that is what one does.",
		[4]= "Shashkov owed you three roubles and a drill. You tell him that you are quits.",
	},
	choice= {
		[1]= "Lift the brick",
		[2]= "You are afraid of what is there. Walk on",
		[3]= "Leave a coin in its place",
		[4]= "Find the grave and tidy it",
		[5]= "Put the tin inside your shirt",
	},
},
automatic_gate= {
	name= "Post number nine",
	episode= {
		[1]= [[A bulb lights above an armoured door. "Present your finger," says a tape. "Progress thanks you." There is a needle in the recess, and it is clean.]],
		[2]= [["Ninth day. Stay where you are; transport is on its way." A ration drops into the tray. The voice sounds almost fond.]],
		[3]= "They were expecting somebody meek. In the cab are a flask and a form with your height already filled in.",
		[4]= "There is nobody inside, only the machine and some shelves. The tape is spliced in a loop and worn transparent.",
		[5]= [[The machine thinks for a very long time. "You should get more rest," it says, and issues some tablets.]],
		[6]= "You roll into a gully. They don't climb down to look; they have a timetable.",
	},
	choice= {
		[1]= "Present your finger",
		[2]= "Enter the staff code",
		[3]= "Present a rat",
		[4]= "Don't return the thanks",
		[5]= "Stay and meet it",
		[6]= "Take the ration and run",
	},
},
old_believers= {
	name= "The hermitage",
	episode= {
		[1]= [[An old woman in black sets out a separate mug for you. Her people went into the taiga under the tsar. "What news from the world?" she asks. "We've heard no aeroplanes these seven years."]],
		[2]= [[She listens without surprise. "We expected it sooner," she says. Then she goes behind the stove and can be heard crying. Your food is brought in the family bowl.]],
		[3]= [["Sinning away, then," she says with relief. When you have gone they throw out the mug.]],
	},
	choice= {
		[1]= "Tell her how it is",
		[2]= "Say that nothing has changed",
	},
},
reindeer_herder= {
	name= "The herder",
	episode= {
		[1]= [[An Evenk is mending a sledge with alloy from a rocket stage. "They used to fall nicely," he says. "Now they don't. Do you know why?"]],
		[2]= [["A fence. The deer won't go there and nor will I. But wolves come from there. Look, that's three days they've been behind us."]],
		[3]= "The leading wolf has a number in its ear. The herder cuts off the tag and threads it on a string with the others.",
		[4]= "You are brought to the tent slung across a reindeer. The herd is two does short, and nobody reproaches you.",
	},
	choice= {
		[3]= "Ask what lies to the east",
		[4]= "No idea",
		[5]= "Stay the night with the herd",
		[6]= "Wish him a good road",
	},
},
missile_duty= {
	name= "The duty officer",
	episode= {
		[1]= "A ventilator asks you for the password, and then what year it is. A lieutenant has been down there since the day of the war. His missile didn't leave, and nobody has stood him down.",
		[2]= [[He is silent for a long time. "There was nothing wrong with it," he says. And then: "Are there still courts martial?"]],
		[3]= "A pistol and rations come up through the hatch, with an inventory. He stays below to wait for the escort.",
		[4]= "He is as white as a shoot in a cellar. He stands holding on to the hatch and tells you the name of the town it was aimed at. He hopes it is having a nice day.",
		[5]= [["Not in the proper form," says the ventilator, with regret.]],
	},
	choice= {
		[1]= "Ask why it didn't leave",
		[2]= "Give the order to stand down",
		[3]= "Leave him to his duty",
		[4]= "No. Come out, you did right",
		[5]= "There are. Hand over your arms and stores",
	},
},
ataman_again= {
	name= "The rubber plant",
	episode= {
		[1]= [[A barrier, whitewashed stones, a rubber plant in the window of the booth. The warrant officer comes out in person. "Ah, my relief. I run a customs post now. You get a discount."]],
		[2]= [[He writes off a tin of cartridges in your favour as unfit for use. "You're the only one who ever heard me out," he says.]],
		[3]= "This time the window is too small for him. After some thought you put the rubber plant out in the ground.",
		[4]= "You are searched respectfully and given a receipt.",
	},
	choice= {
		[1]= "Drink to old times",
		[2]= "Finish what you began",
		[3]= "Take the discount",
	},
},
old_guard= {
	name= "The old guard",
	episode= {
		[1]= [[Two grey-haired giants in home-made armour are sitting by the road. They were the first that Progress injected. "Nothing will kill us," says one. "Would you care to try?"]],
		[2]= [["There now," says the second, sitting down. "And the doctors said it couldn't be done." He pushes their safe over to you himself.]],
		[3]= [[They dust you down and stand you on your feet. "Never mind. You did your best."]],
		[4]= "Vodka does nothing to them either, but they like to be asked. Of the station they remember one thing: a nurse from the north who kept looking at the gate.",
	},
	choice= {
		[1]= "Oblige them",
		[2]= "Pour them a drink and listen",
		[3]= "Decline",
	},
},
tank_in_garden= {
	name= "The tank in the garden",
	episode= {
		[1]= [[A tank has sunk into the vegetable beds and peas have been trained along its gun. The owner weeds without straightening. "There's a man comes round with a tube," she says. "Threatens to blow it up. And my seedlings are in there."]],
		[2]= "The peas are unharmed. She pays you out of the shell rack, where she keeps her seeds.",
		[3]= "When he comes, the turret slowly turns towards him, peas and all. He doesn't come again.",
		[4]= "She brings you round with the watering can. Luckily the man with the tube missed as well.",
	},
	choice= {
		[1]= "Wait for the man with the tube",
		[2]= "Wait for the man with the tube",
		[3]= "Free the turret",
		[4]= "Wish her a good crop",
	},
},
ocean_bottle= {
	name= "The border guard",
	episode= {
		[1]= [[A man in a green cap is raking the border strip. "There's one left on the other side too," he says. "We trade on Thursdays."]],
		[2]= [[At last a lantern waves from the far bank. "He's asking who that is with me," he translates. "I said reinforcements."]],
		[3]= "He runs for a tape, measures the print and draws it. His hands are trembling. You are the first intruder in all his years of service, and he asks you to do it again.",
	},
	choice= {
		[2]= "Take the spare rake",
		[3]= "Walk across the strip",
	},
},
they_heard_you= {
	name= "You called",
	episode= {
		[1]= [[A man in a clean protective suit is sitting on a folding chair. He says your name and your year of birth. "You came on the air. I am authorised to give you a lift."]],
		[2]= [[He turns some pages. "They are on the ration strength. No visit is provided for; you are down for another block." Round the corner the escort shifts its feet.]],
		[3]= [[He drives off alone, forgetting the chair. Against your name he has found time to write "Making his own way".]],
		[4]= [[He thinks, and agrees; his quota is in millilitres. "They are," you repeat to yourself. Present tense.]],
		[5]= [[Nobody gives chase. "You are coming our way in any case," he says after you, without raising his voice.]],
	},
	choice= {
		[1]= "What about my family?",
		[2]= "Decline the service",
		[3]= "Run",
		[4]= "Offer a tube of blood in place of yourself",
	},
},
}
