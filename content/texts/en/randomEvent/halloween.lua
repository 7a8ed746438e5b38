-- Halloween: the Reaper, his debtors and his staff, and two of the dead who have work to finish.
return {
halloween_reaper= {
	name= "The Honest Devil",
	episode= {
		[1]= [[Yesterday there was nothing here. Today there is a tavern, and its step is worn as if by a hundred years. "We open three weeks a year," says the landlord. "You are expected. The corner table."]],
		[2]= "At the table sits a very thin man in a clerk's oversleeves. His scythe stands in the corner with the umbrellas. He finds a line in his ledger and turns it towards you: your name, crossed out.",
		[3]= [["The call was for the ninth day. I had forty thousand a day that autumn. I came on the tenth, and you were drinking tea. It was awkward."]],
		[4]= [["I haven't come for you. My books don't balance. Six people died and never reported, and for seven years I haven't been able to close the quarter. They smell me a mile off. But you aren't in any column."]],
		[5]= [["No. I don't say who is in the book and who isn't, so don't ask." He shuts the ledger and, after a moment, lays both hands on it. "But in your place I would keep walking."]],
		[6]= [[He counts out ten cold coins. "An advance. Every contract takes a deposit, that is the rule. Small errands will come by themselves, and you can earn on those. Working clothes are issued after the first."]],
	},
	choice= {
		[1]= "Go to the table",
		[2]= "Ask why it is crossed out",
		[3]= "Ask what he wants",
		[4]= "Ask about your wife and daughter",
		[5]= "Take the work",
	},
},
hw_mower= {
	name= "The last hayfield",
	episode= {
		[1]= "The meadow is mown to the ground. So are the bushes, a fence and a telegraph pole. Far off, somebody tall is steadily going over it again.",
		[2]= [["I was taken on for the harvest," he says without turning. "They said: mow until you're told to stop. You're not the foreman." He whets the blade and works out at what height to take you.]],
		[3]= [[He sits down on the stubble and unbends his fingers one at a time. "Is that the lot, then?" You say it is. He asks to be put down for two thousand five hundred working days.]],
	},
	choice= {
		[1]= "Call out to him",
		[2]= "Tell him the shift is over",
	},
},
hw_scarecrow= {
	name= "The melon field",
	episode= {
		[1]= "The pumpkins lie in even rows, seven harvests one upon another. Not one has been touched. The scarecrow in the middle wears a whistle.",
		[2]= [[The watchman lost his head the first winter and signed out another from the stores. "Your pass," he says. The crows have long been on his staff.]],
		[3]= [["Sign for them," says the pumpkin from the ground. "Eleven thousand four hundred and six." You sign. The smallest rolls out of its row and follows you. The scarecrow pretends not to have seen.]],
	},
	choice= {
		[1]= "Step onto the field",
		[2]= "Go on without a pass",
	},
},
hw_witch= {
	name= "The village surgery",
	episode= {
		[1]= "The hut has turned its face to the forest. Surgery hours are on the door: midnight to cockcrow. The path to the porch was not made by feet.",
		[2]= [["Forty years they called me a witch, and it's come in useful. I'm not going. I have twelve households on my list and I haven't let the Reaper have one." The windows of the twelve households are dark. The cobwebs stir overhead.]],
		[3]= [[She goes through her cards and at last reads the final entries, in her own hand. "So they're all over there already? Then who is seeing to them?" She starts packing her bag.]],
	},
	choice= {
		[1]= "Knock",
		[2]= "Show her the contract",
	},
},
hw_count= {
	name= "The manor museum",
	episode= {
		[1]= [[There is a box of felt slippers at the door. The mirrors are covered and the parquet is waxed. A card on the sarcophagus says: "Do not touch. Protected by the state."]],
		[2]= [["I died in eighteen twelve and have been on the inventory ever since," says the Count. "Only the Ministry can write me off. I see you are not wearing the slippers."]],
		[3]= [[You explain that there is no Ministry any more. He is silent for a long time. "And I thought it was only the off season." Before he goes he takes down the crossbow that always missed him, and asks you to write in the visitors' book.]],
	},
	choice= {
		[1]= "Go down to the vault",
		[2]= "Touch the exhibit",
	},
},
hw_gamekeeper= {
	name= "The gamekeeper's lodge",
	episode= {
		[1]= [[The gamekeeper's log has the same entry every full moon: "Wolf, large. Tracks lead to the lodge. Slept through it again." The traps have got as far as the hall.]],
		[2]= [["As soon as I've got him I'll come along," says the gamekeeper. "He's close. I smell him all the time." The moon comes out from behind a cloud. He hangs his cap neatly on its nail.]],
		[3]= [[Towards morning he looks at his hand, then at his plaster cast of the track. "Got him, then?" You say he has. He enters it in the log, dates it, and hands you his gun.]],
	},
	choice= {
		[1]= "Wait for him to come home",
		[2]= "Stand between him and the door",
	},
},
hw_warlord= {
	name= "The barrow",
	episode= {
		[1]= "The blast took the top off the barrow. Inside, a man in a horned helmet sits on a stone in full armour, his sword across his knees. His men stand in ranks.",
		[2]= [["I was laid here until the last battle. They promised to wake me. I woke, I pulled on my boots, I came out, and it was over." He stands. "A thousand years I lay there. You will be the army."]],
		[3]= [["Now that was a battle," he says. "I don't know what the other thing was." He asks who won the other thing, and you tell him. He nods, gives you the sword and dismisses his men.]],
	},
	choice= {
		[1]= "Enter the barrow",
		[2]= "Give him his last battle",
	},
},
halloween_minion_2023_1= {
	name= "The bogeyman",
	episode= {
		[1]= [["Something is sighing in the cellar." The bogeyman is sitting behind the barrels. He used to live under beds and frighten children. Today's children take one look and ask whether he is edible.]],
		[2]= "For three hours you explain what people are afraid of now. By evening he has learned to click like a dosimeter. Upstairs somebody drops a tray. The bogeyman makes you a present of his old face.",
		[3]= "He goes out into the yard in the wolf mask, and a little girl squeals out of politeness. He comes back a new man. He won't be needing his old face; you may have it.",
	},
	choice= {
		[1]= "Give him lessons",
		[2]= "Give him a mask",
	},
},
hw_kikimora= {
	name= "The drained marsh",
	episode= {
		[1]= [[The marsh was drained in time for a party congress. The kikimora sits in the last puddle with her feet tucked up, and the drowned, with nowhere to lie, pace the ditch. "No home, no work."]],
		[2]= "The drowned lie down across the ditch and make a dam. By morning the water is ankle deep. The kikimora tries her voice, and your back goes cold.",
		[3]= [[You fill in the ditch. The water comes back quietly, like someone home from hospital. "Drop in," says the kikimora. "Only not where it looks safe."]],
	},
	choice= {
		[1]= "Lay the drowned to rest",
		[2]= "Fill in the ditch",
	},
},
hw_clown= {
	name= "The big top",
	episode= {
		[1]= "The clown performs every night. For thirty years he wanted laughter, and the children always cried. The troupe won't let him leave the ring until one living soul has sat through the act.",
		[2]= [[The troupe scatters to its vans. You tell the clown of a post where tears count towards the plan. "You mean I was good at it all along?" He gives you his ring attendant.]],
		[3]= "The act lasts six hours. You have never seen anything more dreadful, and you tell him so. He asks to have that in writing, for the Reaper, and gives you his ring attendant.",
	},
	choice= {
		[1]= "Break up the troupe",
		[2]= "Sit through it",
	},
},
hw_mummy= {
	name= "The museum store",
	episode= {
		[1]= "The mummy was lent for an exhibition until November and never sent for. That autumn her bandages went to the hospital; it was her own idea. Now she won't leave her case undressed. The orderlies still walk the corridor, and the dressings cupboard is theirs.",
		[2]= [[Her bandages are in the cupboard, washed and rolled, with a note: "Return with thanks." She keeps the note. You get the mask from the next case.]],
		[3]= "You bandage as you were taught, from narrow to wide. She looks herself over in the glass and finds that gauze has gone downhill in three thousand years. She tells you to take the mask from the next case. It's a fake anyway.",
	},
	choice= {
		[1]= "Fight through to the cupboard",
		[2]= "Use your own bandages",
	},
},
hw_ghost= {
	name= "The house that is gone",
	episode= {
		[1]= "Only the stove is left of the house. The ghost walks about the upper floor, on air, stepping round the wardrobe. Some stray fiends have settled in below and are mimicking him.",
		[2]= [[He comes downstairs holding the banister. "I would go to this Reaper of yours. But suppose the family comes back and there's nobody in."]],
		[3]= [[You write on the stove in charcoal: "Granddad is at work, back in the autumn." He reads it over, corrects the comma, and locks the door behind him.]],
		[4]= "You prise the damper out of the stove, and he moves into it with the whole upper floor. At the Honest Devil it will stand by the window that looks out on the road.",
	},
	choice= {
		[1]= "Turn out the lodgers",
		[2]= "Leave a note",
		[3]= "Take a piece of the house along",
	},
},
job_undertaker= {
	name= "The undertaker's yard",
	episode= {
		[1]= "The undertaker died with orders outstanding. The customers have come in person and stand in the yard with their receipts. He is out of boards.",
		[2]= "The customers lie down as they are. The undertaker goes round with his tape and tells each that it is better this way, it lets the air in.",
		[3]= [[You hammer and he hands you the nails. The last coffin comes out two fingers short. "That's mine," he says. "I'll tuck my feet in."]],
	},
	choice= {
		[1]= "Lay them out without coffins",
		[2]= "Knock the rest together",
	},
},
job_hw_night_shift= {
	name= "The night shift",
	episode= {
		[1]= "The workshop has neither power nor a roof, but the shift is at its lathes. Nobody may leave until the relief comes. They all turn to look at you.",
		[2]= "The foreman is the last to fall. He has time to mark you absent.",
		[3]= "You stand eight hours at a dead lathe. The men wash their hands with dry soap and file out through the gatehouse. Beyond the gatehouse they can't be seen.",
	},
	choice= {
		[1]= "Close the workshop",
		[2]= "Take over the shift",
	},
},
job_hw_last_bus= {
	name= "The last bus",
	episode= {
		[1]= [[The bus has been in the ditch since that afternoon. Every seat is taken. "Will it be much longer?" somebody asks from a window.]],
		[2]= "You announce that the bus terminates here. They take it the way they used to when alive. Afterwards it is quiet.",
		[3]= "You clean the plugs of an engine with no pistons, and it starts. The bus stays in the ditch, and the light from its windows drives off down the road. Somebody has passed you five kopecks for the fare.",
	},
	choice= {
		[1]= "Turn the passengers out",
		[2]= "Look at the engine",
	},
},
job_hw_queue= {
	name= "The queue",
	episode= {
		[1]= "There is a queue at the burnt-out village shop. They have numbers written on their palms, those who have palms. Salt is said to be coming in.",
		[2]= "You go straight to the front, and the rest takes care of itself. The last one, as she falls, asks you to remember that she is behind the man in the cap.",
		[3]= "You get behind the counter and serve one pinch a head. Each takes it, walks three steps and crumbles. There is enough for everybody, which nobody here can remember happening.",
	},
	choice= {
		[1]= "Jump the queue",
		[2]= "Serve out salt",
	},
},
job_hw_masquerade= {
	name= "The masked ball",
	episode= {
		[1]= "There is an autumn ball at the village club. The fiends have come masked as people: a bookkeeper, an agronomist, two milkmaids. They try hard, and it isn't much of a likeness.",
		[2]= "You turn on the lights. The ball ends in a fight, and there at last they have got it right.",
		[3]= "You dance until cockcrow. The prize for the best human goes to somebody else: the judges find yours too gloomy. They all go home content.",
	},
	choice= {
		[1]= "Stop the party",
		[2]= "Put on a mask and dance",
	},
},
job_hw_lights= {
	name= "The little lights",
	episode= {
		[1]= "Small lights are wandering over the field. They are meant to lead travellers astray, but there are no travellers, and they have got lost themselves. Something hungry is following them.",
		[2]= "When it is over the lights come out from under the tussocks. You show them which way is north. They thank you and go south.",
		[3]= "They gather at the fire and roost on the embers like hens. By morning the embers are cold, and all the Reaper has to do is pick them up.",
	},
	choice= {
		[1]= "Meet what is following",
		[2]= "Light a fire for them",
	},
},
job_hw_sleeper= {
	name= "The shelter",
	episode= {
		[1]= "The warden of the shelter lay down for five minutes, and then came the siren. Those whom he was to let in stand round his bed and whisper. He has grown a good deal in his sleep, and he is about to turn over.",
		[2]= "He opens one eye and asks whether it was a drill. You say that it was. He enters it in the log, with the time, and lets everybody in.",
		[3]= "At the third stroke they look at one another, and then at the door. They go home block by block. He sleeps on, and now there is nobody to wake him.",
	},
	choice= {
		[1]= "Get in before he wakes",
		[2]= "Beat the all-clear on a rail",
	},
},
job_hw_battery= {
	name= "The battery",
	episode= {
		[1]= "Two guns have been holding this ford since the last war, not yours. The crew take you for an inspector, seat you on the parapet and hand you a mess tin. Guests don't fight here, and the attack is due after supper.",
		[2]= "The ford is quiet. You read out an order relieving them, making it up as you go. The commander looks for the signature, finds yours, and salutes.",
		[3]= "You come up from the ford with wet boots. They have kept your supper warm. In the morning there are nine hollows in the grass and a clean mess tin.",
	},
	choice= {
		[1]= "Watch from the parapet",
		[2]= "Go down to the ford yourself",
	},
},
halloween_frightening= {
	name= "Frighten somebody",
	episode= {
		[1]= [["Frighten people? Go ahead. It does them good to be scared of something that takes its mask off afterwards. Only leave the sentry alone, he'll shoot." A mask good for one outing can be sewn from the scraps that monsters leave.]],
		[2]= "You rise from behind the woodpile. The cook screams long and with relish, as she hasn't for years, and then beats you with a towel. The mask does not survive it.",
		[3]= "You look in at the bathhouse window. Eight men run out into the yard, count heads and laugh until they hiccup. They take the mask off you to frighten the ninth.",
		[4]= [[A boy of five looks up at you. "A real one's ears are different." He is a little afraid, to be polite, and trades you a sweet for the mask.]],
	},
	choice= {
		[1]= "Put on a mask and go out",
	},
},
post_halloween_frightening= {
	name= "A mask out of season",
	episode= {
		[1]= [["The holiday is over. But the children could do with that wolf's muzzle in your pack, they're putting on a play. For some reason it has a lot of wolves."]],
		[2]= "The mask is carried off at a run. The fee is brought at a walk, and has clearly been unwrapped on the way.",
	},
	choice= {
		[1]= "Give them the mask",
	},
},
hw_clock_start= {
	episode= {
		[1]= [[A pay phone is ringing in a field. Its wire is cut. "At the third stroke it will be seven minutes past two," says a woman's voice. "I'm sorry. It has been for seven years. You wouldn't be a mechanic?"]],
		[2]= [["People were allotted time and didn't get to use it. It hasn't gone anywhere. It has clotted, and it walks. Until it is broken up I can't say 'eight minutes past'. You will need wire and some bones."]],
	},
	choice= {
		[1]= "Say that you are",
	},
},
hw_clock_booth= {
	name= "The telephone box",
	episode= {
		[1]= [[You splice the wire and earth it on the bones. The voice comes closer, and a woman with her hair done appears in the glass of the box. "Zoya Karlovna, speaking clock. Check the coin return."]],
		[2]= [[Link by link a silvered chain comes out of the slot. "It was the last hunter's. He also said he had plenty of time."]],
	},
	choice= {
		[1]= "Check it",
	},
},
hw_clock_yard= {
	name= "Three with watches",
	episode= {
		[1]= "Three dead men stand at the railings shaking their wrists. Each was a few seconds short: to finish a sentence, to reach a door, to duck.",
		[2]= [[The seconds spill out of them like small change. One finishes his sentence: "…and get some bread." The trail of the rest leads to the village.]],
	},
	choice= {
		[1]= "Stop them",
	},
},
hw_clock_minute= {
	name= "The minutes",
	episode= {
		[1]= [[Four lumps the size of dogs are rolling down the street. These are minutes: "five more minutes", "just coming", "wait a minute". They tick and they bite.]],
		[2]= "All over the village, kettles that aren't there come to the boil. Then somebody takes them off.",
	},
	choice= {
		[1]= "Break up the minutes",
	},
},
hw_clock_hour= {
	name= "The hours",
	episode= {
		[1]= "The waiting room is full of the hours that people had meant to spend in it. They have taken all the benches and won't move up.",
		[2]= [[A hand drops off the station clock and turns out to be a real one. The telephone rings in the booking office. "Take it, it will come in useful," says Zoya Karlovna. "I'll look for the next lot. Give me a day."]],
	},
	choice= {
		[1]= "Clear the room",
	},
},
hw_clock_day= {
	name= "The days",
	episode= {
		[1]= "Days off are heaving about in the factory yard. They were saved up for years, for later. The last hunter is lying under one of them.",
		[2]= "There is a smell of the river, of an allotment, of somebody's wedding in another town. The hunter has no more use for his armour. He looks rested.",
	},
	choice= {
		[1]= "Take the days off",
	},
},
hw_clock_year= {
	name= "The years",
	episode= {
		[1]= "Number three troop, thirty-two children, some sixty years apiece. The years are drawn up on the parade ground, taller than the pines. They are quite new.",
		[2]= "For one breath the clearing is full of grown-ups: bald, in glasses, with prams. They look each other over and know each other. A dark stone is left on the sand. The office telephone rings, but nobody speaks.",
	},
	choice= {
		[1]= "Step onto the parade ground",
	},
},
hw_clock_rest= {
	name= "All the rest",
	episode= {
		[1]= [[All the rest is walking round the tower of the master clock. "Mine is in there too," says Zoya Karlovna from a receiver on a post. "Nineteen years, with grandchildren. Don't look, just hit it."]],
		[2]= [[The pendulum moves. The electric gun that held it is still warm, and sits well in the hand. "At the third stroke it will be eight minutes past two," says the receiver. Then there are three strokes.]],
	},
	choice= {
		[1]= "Start the clock",
	},
},
hw_post_start= {
	episode= {
		[1]= [[A postman is sitting on the verge. You can read the kilometre post through him. "Five letters to go, and my legs are over there under the birch. Would you do the round for me? The addresses have faded, but they show through in the autumn."]],
		[2]= [[He hands over the letters but keeps hold of the bag. The bag growls softly. "She'll come later. She has to get used to a person."]],
	},
	choice= {
		[1]= "Take the letters",
	},
},
hw_post_pension= {
	name= "The first address",
	episode= {
		[1]= "An old woman is waiting at the gate, and the grass grows through her galoshes. The letter is from her son. It has four lines, and three are about how he can't come this time either.",
		[2]= [["So he was alive," she says. "And the writing's sober." She takes the letter indoors, and at last the gate swings shut.]],
		[3]= [[You read for two hours, about his job, his flat and a granddaughter. She listens, looking at the four lines on the sheet. "Nicely put," she says. "Mind you write to your own family."]],
	},
	choice= {
		[1]= "Read it as it stands",
		[2]= "Make it longer",
	},
},
hw_post_library= {
	name= "The second address",
	episode= {
		[1]= "A card from the library: return the book at once. The addressee is sitting on the windowsill of a fallen house. The book is on his knees, and he has nothing to turn the page with. There are eleven to go.",
		[2]= [[You look at the end and tell him that it was the gardener. "I thought so," he says with hatred, and vanishes.]],
		[3]= "He reads slowly and nods when it is time to turn the page. At the last one the windowsill is empty. You finish the book anyway.",
	},
	choice= {
		[1]= "Tell him how it ends",
		[2]= "Turn the pages for him",
	},
},
hw_post_soldier= {
	name= "The third address",
	episode= {
		[1]= [[A sentry guards a store of which only the door is left. The letter is from his girl: she is marrying somebody else and asks him not to do anything silly. "No reading on duty," he says. "What does it say?"]],
		[2]= [["Vitya, is it?" He thinks. "Well, at least she wasn't alone." He hands over the post and his lantern. Something turns round inside the lantern, getting comfortable.]],
		[3]= [["Waiting, is she? Then I'll stand a bit longer." He takes a closer look at you. "You're no good at lying, mate. All right. Take the lantern, I'll ride in that."]],
	},
	choice= {
		[1]= "Tell him the truth",
		[2]= "Say that she is waiting",
	},
},
hw_post_frost= {
	name= "The fourth address",
	episode= {
		[1]= [[This one is a return: "To Father Frost", addressee unknown. The sender is sitting on the porch of a burnt house, a very small light. He asked for a horse. It didn't have to be real.]],
		[2]= [[You cross out "unknown", write "accepted" and say it will come by winter. The light asks how many more sleeps. You say one.]],
		[3]= "The horse comes out rather like a dog. You stand it on the step and turn to put the knife away. You hear something small going off at a trot.",
	},
	choice= {
		[1]= "Accept the order",
		[2]= "Carve a horse",
	},
},
hw_post_own= {
	name= "The fifth address",
	episode= {
		[1]= [[The last address is the post office itself. The postman is there already, on the steps. The letter is for him. "Thirty years I carried them and never one for me. I thought it was a mistake, so I didn't open it."]],
		[2]= "It is from his whole round, forty signatures. They wish him a happy retirement and ask him not to go out in this weather any more. He reads down to the last name. His cap is left on the steps, and from under the porch the bag is watching you.",
	},
	choice= {
		[1]= "Have him sign for it",
	},
},
}
