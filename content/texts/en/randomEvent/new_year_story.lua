-- The New Year: the Snow Maiden, her six contracts and her five helpers.
return {
new_year_prologue= {
	name= "The children's party",
	episode= {
		[1]= [[The snow starts all at once, as if switched on. Behind it stands a house of culture that was not there yesterday. There is a poster on the door: "31 December 1983. Children's party. 11 a.m."]],
		[2]= [[In the hall a bare spruce reaches the ceiling. Under it a woman in a blue coat is counting tickets. "Fifty-one. Nobody came, and nobody saw the year out. So it's still here. That's bad for the props. They've wandered off, and they bite."]],
		[3]= [["Six things have to come back. The doors to them open as the tree gets its baubles, and baubles come from people you've helped." She takes something heavy and chiming off a nail. "January's costume. It was always tight on Pal Palych."]],
	},
	choice= {
		[1]= "Go in",
		[2]= "Ask what needs doing",
		[3]= "Take it on",
	},
},
toy_story_talk= {
	episode= {
		[1]= [["The toys were at the wholesale depot. I left the Nutcracker with them and told him to issue them to nobody. I should have added: except us."]],
	},
},
job_toy_story= {
	name= "The toy depot",
	episode= {
		[1]= "A path a hand wide is trodden along the fence. A guard has walked it for seven years. By the gate lies a neat heap of cracked steel nuts.",
		[2]= "The Nutcracker is the size of a wardrobe, and the varnish has gone from his cheeks. He studies your docket with care, then puts it in his mouth. Behind the crates a cannon is being brought round.",
		[3]= "The toys are unbroken, each in its own newspaper. The Nutcracker lies on his back, still trying to present arms. His spring has nearly run down.",
		[4]= [["You are relieved," you say. The arm comes down. He shuts the jaw himself.]],
		[5]= "You give him eight turns. He gets up, looks round the empty depot, and goes to guard the crate on your sledge.",
	},
	choice= {
		[1]= "Show the docket",
		[2]= "Go in without one",
		[3]= "Relieve him",
		[4]= "Wind him up",
	},
},
cold_footprints_talk= {
	episode= {
		[1]= [["The brigands took the sack of presents. In the script they repent in the second act. We never got to the second act."]],
	},
},
job_cold_footprints= {
	name= "The brigands' camp",
	episode= {
		[1]= "The footprints are not pressed into the snow but stand out of it, in smooth ice. They lead to a fire made of red rags. People are warming themselves at it.",
		[2]= [[The chieftain gets up off the sack. His beard is on elastic, and the axe was plywood before the ice grew on it. "You shall never have your tree," he says wearily, for the two thousand five hundredth time.]],
		[3]= [[Fifty-one paper bags, and not one untied. "What comes next?" the chieftain asks from a drift. "My page is torn off."]],
		[4]= [[He repeats after you: "Forgive us, children." He tries it again, more quietly. His beard begins to drip.]],
		[5]= "You give him one of the spare mandarins. He doesn't eat it. He smells it and passes it round. They hand over the axe unasked.",
	},
	choice= {
		[1]= "Follow the prints",
		[2]= "Take the sack",
		[3]= "Give him his line",
		[4]= "Stand them a treat",
	},
},
snowman_giant_talk= {
	episode= {
		[1]= [["The top class was making a snowman and didn't get to the head. He decided he needed to grow. He's got our tree stand, and the tree will come down without it."]],
	},
},
job_snowman_giant= {
	name= "Two columns",
	episode= {
		[1]= "Two white columns stand in the field and go up into the cloud. One lifts, crosses a copse and comes down. After a while the other follows.",
		[2]= "The stand is frozen into the left heel. You knock on it with the back of an axe. Up above there is long thought, and then stamping.",
		[3]= "The snow takes half an hour to settle. In the very middle sits a snowman as high as your belt, headless, and printed all over with mittens.",
		[4]= "The head comes out lopsided, with nuts for eyes. He feels it over with his twigs and grows no more.",
		[5]= "You stand him by the porch of the house of culture. In the morning he has a head, and the prints on it are small. The Snow Maiden says it wasn't her.",
	},
	choice= {
		[1]= "Go closer",
		[2]= "Go for the legs",
		[3]= "Make him a head",
		[4]= "Take him to the tree",
	},
},
polar_star_talk= {
	episode= {
		[1]= [["The star off the top has taken it into her head that she's the Pole Star. She hangs over the marsh and people steer by her. They all arrive at the same place."]],
	},
},
job_polar_star= {
	name= "False north",
	episode= {
		[1]= "There are two norths in the sky tonight. The lower one is brighter, and has a factory stamp on it. All the ski tracks turn towards it.",
		[2]= "Under the star stand hunters with their heads thrown back, each in his own block of ice. Their eyes move. Break the ice and they may well help.",
		[3]= "She drops into the snow and hisses. Tin, five points, a flashlight bulb. The hunters stamp their feet and ask what the date is.",
		[4]= [[The eldest counts on his fingers, twice. "I said I'd be back for supper." They set off fast, by the real star.]],
		[5]= [["The thirty-first," you say. "Then we'll make it," they say. You show them where north is.]],
	},
	choice= {
		[1]= "Make for the lower one",
		[2]= "Bring her down",
		[3]= "Tell them the year",
		[4]= "Tell them only the day",
	},
},
firebird_feather_talk= {
	episode= {
		[1]= [["There's nothing to light the garland with, no current this side of the Urals. One feather would do. The Firebird was sewn out of foil, but she doesn't know that."]],
	},
},
job_firebird_feather= {
	name= "The thawed patch",
	episode= {
		[1]= "In the midst of winter there is a ring of black earth with an apple tree in flower. Snowmen queue at its edge to have a look. Those in front are down to the knees.",
		[2]= "The Firebird sits in the fork of the tree on something round and does not mean to get up. Under her gaze your collar starts to smoke.",
		[3]= "The feather stays in your glove and the bird flaps to the treetop. In the nest is a glass bauble with a loop. She has been sitting on it for over seven years.",
		[4]= "You step back and she settles again. From the edge of the wood you hear something tapping faintly inside the glass.",
		[5]= "You hang the bauble high on the tree. By evening the bird is sitting beside it. For the first time you can take your hat off in the hall.",
	},
	choice= {
		[1]= "Step into the ring",
		[2]= "Get the feather",
		[3]= "Leave her the bauble",
		[4]= "Take it for the tree",
	},
},
winter_queen_talk= {
	episode= {
		[1]= [["That leaves the clock. The Queen has the key. Zoya Andreyevna, that is, the director. It was she who stopped it." The Snow Maiden squares the pile of tickets. "The fifty-first is made out to her Alyosha."]],
	},
},
job_winter_queen= {
	name= "The ice fortress",
	episode= {
		[1]= "The fortress is built to the plan of a two-room flat. There is an ice sledge in the hall, and mittens are drying on an ice radiator. The mittens are real.",
		[2]= [["Wipe your feet." The crown is fixed to her hair with hairgrips. "This year he started school. This year he lost a tooth. I see no reason to begin another."]],
		[3]= [[She sits on the nursery floor. The crown has rolled under the bed, and the key lies beside her. "Now it will be 'last year'," she says. "And then 'the year before last'."]],
		[4]= "She tells you about the tooth, the uniform bought to grow into, and how frightened he was of Father Frost. By morning the walls have worn thin. She hands you the key herself.",
		[5]= [[She reads both sides of the ticket. "Admits one child with one adult." She gets up, takes the mittens off the radiator and puts them in her handbag.]],
	},
	choice= {
		[1]= "Go through",
		[2]= "Demand the key",
		[3]= "Ask what he was like",
		[4]= "Give her the ticket",
	},
},
celebrate_new_year= {
	name= "Five to twelve",
	episode= {
		[1]= "The tree stands, the star is in place, the garland is lit. Fifty-one chairs, a paper bag on each. Zoya Andreyevna sits in the back row with her coat on.",
		[2]= "The clock strikes for a long time, for all the years. Halfway through you can hear sweet papers rustling in the hall. When you turn round the chairs are empty, and so are the bags.",
		[3]= [["Happy New Year," says the Snow Maiden. "Whichever one it is. Now there are presents to take to the living, and all my helpers have run off."]],
	},
	choice= {
		[1]= "Wind the clock",
		[2]= "Stay a little",
	},
},
new_year_helper_1_talk= {
	episode= {
		[1]= [["The elf was our storekeeper. He's bought up all the chocolate in the district and is waiting for the price to rise."]],
		[2]= [["Your share has been set aside," says the elf. "Call every day. I don't understand why I do it myself."]],
	},
},
job_new_year_helper_1= {
	name= "The kiosk",
	episode= {
		[1]= [[A kiosk in an open field, with a sign: "Stocktaking". Inside is the elf, outside are snowmen with shovels. "They've been here all night," he whispers through the hatch. "And I've one bar of chocolate, and it's a dummy."]],
		[2]= [[The elf comes out, stepping over the carrots. "I propose a merger. You carry, I count."]],
		[3]= "You write a number on each one's belly. The snowmen calm down: now it is all fair. The elf leaves with you by the back door.",
	},
	choice= {
		[1]= "Break up the queue",
		[2]= "Draw up a list",
	},
},
new_year_helper_2_talk= {
	episode= {
		[1]= [["The bear cub used to pull our sledge. Some of the brigands who didn't repent are teaching him to dance."]],
		[2]= "The cub rolls the day's finds to your feet. Some of them are hardly slobbered on.",
	},
},
job_new_year_helper_2= {
	name= "The sideshow",
	episode= {
		[1]= "A polar bear cub sits on a chain in a tutu. The brigands are showing him the squat dance yet again. He watches with interest. They have got quite good.",
		[2]= "The chain turns out to be a paper one, off a tree. He had been staying out of politeness.",
		[3]= "You clap time until the brigands drop. The cub takes off the tutu and follows you.",
	},
	choice= {
		[1]= "Step in",
		[2]= "Call for an encore",
	},
},
new_year_helper_3_talk= {
	episode= {
		[1]= [["The snowman postman went off with the letters and never came back. He can't, until he's delivered the last one."]],
		[2]= [[The postman rummages in his bag. "Small packet for you. Sign in the snow."]],
	},
},
job_new_year_helper_3= {
	name= "The letter box",
	episode= {
		[1]= [[A snowman with a bag stands by a letter box on a post. There is no house behind it. The envelope says in capitals: "TO DAD". Other snowmen have gathered, and each thinks it is for him.]],
		[2]= [[The postman brushes himself off and hands you the envelope. "I can't go in the warm. Ask in a settlement, at the bar. They have a lot of dads there."]],
		[3]= [[You ask each of them the child's name. None knows. "A settlement, then," says the postman. "The bar. I can't go in the warm."]],
	},
	choice= {
		[1]= "Fight them off",
		[2]= "Check their claims",
	},
},
new_year_helper_2023_3_3= {
	episode= {
		[1]= [[The envelope is turned over behind the counter. "No surname, no sender." The mugs have gone quiet at the tables.]],
		[2]= [["Dad, I am being good, come home." That is all there is. Eleven men come up to sign for it. You sign twelfth.]],
	},
	choice= {
		[1]= "Read it out",
	},
},
new_year_helper_4_talk= {
	episode= {
		[1]= [["Yemelya is all the transport we have. He's stalled somewhere and, if I know him, is lying down."]],
		[2]= [["Brought you something," says Yemelya, without turning over. "Unload it yourself."]],
	},
},
job_new_year_helper_4= {
	name= "A stove by the road",
	episode= {
		[1]= [[A brick stove stands on the verge with its oven door up. "The pike swam off," says a voice on top. "And without the pike I don't understand the thing." Something has built a nest of snow in the chimney and is throwing snowballs.]],
		[2]= [[It draws at once. The stove shifts from corner to corner, eager to be off. "Have it," says Yemelya. "I shan't be getting down anyway."]],
		[3]= "It is the grate. The pike had nothing to do with it, she was only good at persuading. Yemelya is so surprised that he sits up.",
	},
	choice= {
		[1]= "Clear the chimney",
		[2]= "Overhaul the stove",
	},
},
new_year_helper_5_talk= {
	episode= {
		[1]= [["Pal Palych, our Father Frost, stepped out for a smoke that morning. I'm not angry. Tell him I'm not angry."]],
		[2]= [["You can skip the poem," says Pal Palych, reaching into the sack. "I know them all."]],
	},
},
job_new_year_helper_5= {
	name= "The boiler house",
	episode= {
		[1]= [[Pal Palych sits in the boiler house in his robe, and the beard has long been his own. "I looked into the hall that day and there was nobody. I can't play to an empty hall." Snowmen are holding the door. He told them to let no one in.]],
		[2]= [["Breaking the door down," he says with respect. "Like in seventy-nine." He puts out his cigarette and looks for his staff.]],
		[3]= [[The rule is to call three times. On the third your voice gives out. Somebody clears his throat behind the door, and a deep bass answers: "Co-oming."]],
	},
	choice= {
		[1]= "Force your way in",
		[2]= "Call him as children do",
	},
},
job_ny_snowmen= {
	name= "The snow roadblock",
	episode= {
		[1]= "Snowmen have blocked the road and take their toll in carrots. Whoever has none is rolled until he is round.",
		[2]= "The carts move off. A driver takes some baubles in a woollen sock from inside his coat. He was going to trade them, but never mind.",
		[3]= "You light a fire to windward and wait. The roadblock withdraws through the puddles in good order.",
	},
	choice= {
		[1]= "Break it up",
		[2]= "Light a fire",
	},
},
job_ny_brigands= {
	name= "The stolen tree",
	episode= {
		[1]= "Ice brigands have carried off a farm's tree, bucket and all. Now they stand round it and don't know which way the dance goes.",
		[2]= "The tree is hardly hurt. The farmer's wife takes down some baubles for you from the side that faces the wall.",
		[3]= "You go round and round until dark. Then they carry the tree back themselves and ask if they may come tomorrow.",
	},
	choice= {
		[1]= "Take it back",
		[2]= "Show them how",
	},
},
job_ny_attic= {
	name= "The top cupboard",
	episode= {
		[1]= "The house is snowed up to the roof. The box should be where everybody's is: in the top cupboard, behind the skis.",
		[2]= [[A cosmonaut, a maize cob, a clock at five to twelve. The lid says in pencil: "Don't drop it, Kolya." You carry it carefully.]],
		[3]= "The box is there. As you leave you hang one bauble on the window catch. It is their house, after all.",
	},
	choice= {
		[1]= "Dig out the door",
		[2]= "Go through the roof",
	},
},
job_ny_hut= {
	name= "The winter hut",
	episode= {
		[1]= "The old woman winters alone and did not order a holiday. The stove is cold. There are two glasses on the table, one with bread laid over it.",
		[2]= [[When the stove has caught she gets out a third glass, and then a box from under the bed. "Take them. I can't reach to hang them."]],
		[3]= "She does most of the talking. Towards midnight it emerges that there was firewood in the porch.",
	},
	choice= {
		[1]= "Chop some wood",
		[2]= "Sit with her",
	},
},
job_ny_machine= {
	name= "Fifteen kopecks",
	episode= {
		[1]= "The arcade machine in the waiting room is on, though its plug lies beside it. On the screen Father Frost stands in a snowfield, and snowmen come at him from above. The prizes are behind glass.",
		[2]= [[After the last snowman comes a line that nobody can have read before: "THE END. KOLYA, FORM 9B." The glass slides aside.]],
		[3]= [[Inside are a mouse's nest of cotton wool and forty-one coins. The screen says "FOR SHAME" and goes out.]],
	},
	choice= {
		[1]= "Put in fifteen kopecks",
		[2]= "Unscrew the back",
	},
},
job_ny_hunter= {
	name= "Round the haystack",
	episode= {
		[1]= "A man with a gun and a bear are going round a haystack. Each is following the other's tracks, and both are tired.",
		[2]= [[He had gone out for a tree on the thirty-first and lost his way in sight of his own windows. "And what year is it where you are?" You see him to the fence. His tracks end in the middle of the yard.]],
		[3]= "The bear takes the new track and is asleep in its den by dark. The man takes it too, and has to be told about dens.",
	},
	choice= {
		[1]= "Step in between",
		[2]= "Tread a path away from the stack",
	},
},
ny_gifting= {
	name= "Presents",
	episode= {
		[1]= [[A felt boot with a note, "For the children", stands under the counter. "People put in what they have. Yesterday it was a cartridge. A good one, mind."]],
		[2]= [[The boot is carried behind a curtain. There is a lot of rustling, and then a very deep small voice says: "That's mine." Baubles and biscuits are sent out to you.]],
	},
	choice= {
		[1]= "Put in a present",
		[2]= "Put in five",
	},
},
post_ny_gifting= {
	name= "After the holiday",
	episode= {
		[1]= [["We've burnt the tree. But I'll take presents, if you've any left. Nobody's abolished birthdays."]],
		[2]= "A name is pencilled on the parcel, and it goes up on the top shelf. In return you get a tin.",
	},
	choice= {
		[1]= "Hand over a present",
	},
},
}
