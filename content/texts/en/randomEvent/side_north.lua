-- The side quests of the north and of the first settlements.
return {
pakla_start= {
	episode= {
		[1]= [[An old man is caulking a small boat. There is no water in sight. "One seam short of oakum. Go to my house and pull some out of the wall. I'll drag her up the hill meanwhile."]],
		[2]= [["No," he says. "Not far at all." The boat has no rowlocks.]],
	},
	choice= {
		[1]= "Ask if he is going far",
	},
},
pakla_house= {
	name= "Yefim's house",
	episode= {
		[1]= "Three walls have been plucked already, and the forest shows through them. No wood is laid in for winter. On the bench lie a clean shirt and two coins.",
		[2]= "The oakum comes out in long strands. Whoever drove it in meant it for a hundred years.",
		[3]= "By evening the house has stopped whistling. You light the stove to test it, and leave it lit.",
	},
	choice= {
		[1]= "Pull the oakum from the fourth wall",
		[2]= "Stuff every chink with moss",
	},
},
pakla_boat= {
	name= "The hill with the pines",
	episode= {
		[1]= [[The boat stands by a fresh pit, next to a sunken mound. "I don't know how to make coffins," says Yefim. "I've built boats all my life. Well, have you got it?"]],
		[2]= [[He closes the seam, lies down and tries it for size. "She won't leak." He gives you his axe. He looks round for somebody to give the fish to, and gives you that as well.]],
		[3]= [[He swears at length, as they do at sea. "So you've heated it. And am I to let that go to waste?" He turns the boat over to keep it dry and tells the mound: "In spring, Manya."]],
	},
	choice= {
		[1]= "Give him the oakum",
		[2]= "Point to the smoke over his house",
	},
},
toys_start= {
	episode= {
		[1]= [[A sheet is pinned to the door, in the round letters used for a children's party: "The Cloudberry kindergarten requires a grown-up for one day. Lunch provided." The pin hasn't rusted yet.]],
	},
	choice= {
		[1]= "Note the address",
	},
},
toys_garden= {
	name= "The Cloudberry kindergarten",
	episode= {
		[1]= [["No toys were allowed on the train. I said, leave them, children, I'll keep them safe." Nineteen lockers, and somebody sits in each. The one with the cherry is empty.]],
		[2]= [["Lyonya Gushchin's hare. I ate it. That is, I traded it to a trapper for groats, the second winter." She sets porridge before you. "Lyonya is twelve now. When he comes, what am I to say?"]],
	},
	choice= {
		[1]= "Ask about the empty one",
	},
},
toys_hut= {
	name= "The trapper's cabin",
	episode= {
		[1]= [[The hare sits at table with a bandaged ear. A girl of four is spoon-feeding it. "Take it before her bedtime," the trapper tells the floor. "It's harder after."]],
		[2]= "Your hare comes out more of a dog. The girl examines it, finds it very ill, and discharges the hare.",
		[3]= "She doesn't cry. She explains that the ear must be dressed morning and evening.",
		[4]= "She can't write, so she draws round her hand with charcoal. Then, on reflection, round the hare's paw.",
	},
	choice= {
		[1]= "Sew her another",
		[2]= "Take the hare",
		[3]= "Have her sign for it",
	},
},
toys_return= {
	name= "The Cloudberry kindergarten",
	episode= {
		[1]= "Nonna Pavlovna is wiping the locker with the cherry. It is clean already.",
		[2]= [[She ticks the list, and notices the bandage. "Who has been nursing him? Is there a child there?" When you leave she is looking for her felt boots.]],
		[3]= [[She looks at the small hand for a long time. "Four. That's the junior group." She writes "on loan" in the list, and paints a toadstool on a twentieth locker.]],
	},
	choice= {
		[1]= "Put the hare in its place",
		[2]= "Hand her the receipt",
	},
},
signal_start= {
	episode= {
		[1]= [[A light is blinking above the forest. You remember your Morse: "How are you. How are you." A pause, just long enough for an answer, and it starts again.]],
	},
	choice= {
		[1]= "Take a bearing",
	},
},
signal_tower= {
	name= "The fire tower",
	episode= {
		[1]= [["We worked for the same forestry district and never once met. First the quarantine, then habit. I blink, he blinks." She keeps her eyes on a far hill. "He's been silent nine days."]],
		[2]= [["And if he blinks and I'm not here?"]],
	},
	choice= {
		[1]= "Ask why she doesn't go herself",
	},
},
signal_other= {
	name= "The other tower",
	episode= {
		[1]= [[He has lain under the tarpaulin a long time, since the first winter. On the floor are a washstand mirror and a frayed cord. The last entry in the log: "Aimed it at her tower. With luck she won't notice."]],
		[2]= [[You hang it on wire, so that it will last. Before long the far side asks: "How are you." The mirror asks the same.]],
		[3]= [[The mirror is heavy, in a wooden frame. On the back is pencilled "Ulyana", and underneath, for practice, the same in dots and dashes.]],
	},
	choice= {
		[1]= "Hang the mirror and aim it",
		[2]= "Take the mirror and the log",
	},
},
signal_return= {
	name= "Ulyana's tower",
	episode= {
		[1]= "She has come down two flights to meet you. It must be a long time since she was any lower.",
		[2]= [["Ill," she nods. "He makes the same mistakes as I do, you know. All these six years." She packs you some honey. "What did you hang it on? Wire? That's good."]],
		[3]= [[She reads the log, then looks into the mirror. "So that's what you look like." She gives you the lamp and asks which way Olonets is.]],
	},
	choice= {
		[1]= "Say he has been ill",
		[2]= "Give her the mirror",
	},
},
pelenki_start= {
	episode= {
		[1]= [["Nastya is due, and the softest thing we own is a net. The house of culture in town has a storeroom full of slogans. Pure cotton. Only there's Pal Palych to get past."]],
	},
	choice= {
		[1]= "Fetch the slogans",
	},
},
pelenki_club= {
	name= "The house of culture",
	episode= {
		[1]= [[The caretaker wears a tie. "Visual propaganda is issued for functions. What is your function?" In seven years he hasn't parted with a metre, even for his own feet.]],
		[2]= [[He sits down slowly. Then he climbs to the very top for the May Day ones, which have been washed. "These are softer. And I'll need a signature, later. A foot will do."]],
		[3]= "You take a roll out through the window. Inside it you find a cake of baby soap and a delivery note, already filled in.",
	},
	choice= {
		[1]= "Say: welcoming a new citizen",
		[2]= "Wait until he is asleep",
	},
},
aino= {
	episode= {
		[1]= [["Don't come back without cloth. She won't wait, and neither will the one inside."]],
		[2]= [[You are late. Aino tears the calico and thrusts something hot at you. "Hold this." The father is sitting behind the shed and won't come. He is afraid to count the fingers.]],
		[3]= [[Corner, left side, tuck, right side. Your hands do it by themselves. "How old is yours?" asks Aino. You say five, and then correct yourself.]],
		[4]= "The father counts, loses his place, counts again. It comes to twenty. He counts his own, to be sure, and only then takes her.",
		[5]= [[A piece that says LONG LIVE is drying on the line. "My view exactly," says Aino.]],
	},
	choice= {
		[1]= "Swaddle her yourself",
		[2]= "Carry her out to him as she is",
	},
},
schoolbook_start= {
	episode= {
		[1]= [["I have eleven pupils and no book. I make the problems up, and they all turn out to be about bread. Bring me the proper ones. Second floor, the cupboard by the window."]],
	},
	choice= {
		[1]= "Go to the school",
	},
},
schoolbook_class= {
	name= "The school",
	episode= {
		[1]= "Somebody wintered in the classroom. The cupboard, the desks and all of literature have been burnt. One desk is left, in the back row, and at it, knees jammed, sits a grown man in a padded jacket. The book is under his hand.",
		[2]= [[Every problem has been worked, in order, in the margins. The writing grows larger towards the end. On the cover: "Vera Lvovna, 812 still doesn't come out. Sinitsyn, 6B, 1971."]],
		[3]= "The only soft ground is the long-jump pit. He had a cigarette behind his ear; he never did light it in class.",
		[4]= "A bookmark falls out, a cigarette. He never did light it in class.",
	},
	choice= {
		[1]= "Ease the book out",
		[2]= "Bury him in the schoolyard",
		[3]= "Leave him at his desk",
	},
},
vera= {
	episode= {
		[1]= [["Second floor. No running in the corridor, the joists are going."]],
		[2]= [["Sinitsyn. I made him repeat the year." She works 812, then works it again. She takes off her glasses. "The answer is a misprint. Where is he? I must tell him."]],
		[3]= "She nods and takes up a red pencil. She marks all night, all eleven hundred. She gives him a B, on account of the handwriting.",
		[4]= [["Couldn't wait, naturally." She writes a note and folds it in four. "If you meet him. He needn't show it to his parents."]],
		[5]= [["We have got to the sums about cisterns. The children ask why anyone let the water out."]],
	},
	choice= {
		[1]= "Tell her how it is",
		[2]= "Say he has gone south",
	},
},
soap_start= {
	episode= {
		[1]= [["I could do with soap. Three cakes, I'll pay double. They won't let me have it here, nurse's orders." He shows his hands, pink as if boiled. "See how it's got in. The violet."]],
	},
	choice= {
		[1]= "Promise him soap",
	},
},
gleb= {
	episode= {
		[1]= [[The basin is already filled. "Have you got it?"]],
		[2]= [["Stamp-pad ink. I sat with the commission, at the station. They passed me a list, I stamped it. I never even saw them, the hatch was low." He rubs his thumb. "Only addresses."]],
		[3]= [[You wash them as you would a child's, finger by finger, and take him to the light. "There. Clean." He looks at you, not at his hands. "You'd know," he says. "You're one of them."]],
		[4]= "He doesn't know your street; he did only this province. But he has all his own by heart: house, flat, number of the train. By morning the boiler-room wall is covered. He doesn't mention the soap.",
		[5]= [[The skin has healed over. "There's a bit left under the nail. But I can live with that."]],
		[6]= "Two strangers stand at the wall, following the lines with a finger. Gleb holds the lamp for them. He is black with pencil to the elbows.",
	},
	choice= {
		[1]= "Show him the soap",
		[2]= "Wash his hands and say it has come off",
		[3]= "Name your street and give him a pencil",
	},
},
cats_start= {
	episode= {
		[1]= [["In the hungry winter it was resolved that all cats go into the common pot. I collected them and I cooked. Now the rats are finishing the seed corn." He draws the way without stopping to think. "They say there are some here. Two days' walk."]],
	},
	choice= {
		[1]= "Take the basket",
	},
},
cats_lair= {
	name= "The cats' lair",
	episode= {
		[1]= "A forester's lodge, with a flap sawn in the door. Some forty cats sit on the roof, and none is looking at you. Dogs are digging under the porch.",
		[2]= [[The old ones come down first. They wear collars of sack tape with storeroom tags: "Musya, the Kozlovs'", "Barsik, flat 9". You have seen that writing lately.]],
		[3]= "When you turn round there are five in the basket. A sixth, Musya, is sitting on the lid.",
	},
	choice= {
		[1]= "Drive off the dogs",
		[2]= "Sit it out up a tree",
		[3]= "Set the basket down and look away",
	},
},
matvey= {
	episode= {
		[1]= [["Don't shake the basket. And don't call them, they dislike it."]],
		[2]= [[Musya walks to him over the sacks as if they had parted yesterday. "All right, I took them away. At night, by sledge. I couldn't do it."]],
		[3]= [[He nods at the corner, where something rustles. "Six years people haven't looked each other in the eye over those cats. If they learn what they really ate, they'll kill me. Cut the tags off, will you?"]],
		[4]= "The cats are declared wild. Old Mrs Kozlova comes to look, and says that one looks very like hers. She comes every day now.",
		[5]= "By evening everybody knows. Matvey is beaten, but briefly and absent-mindedly: they are all in a hurry to ask after their own.",
		[6]= [["The seed is safe. Yesterday Kozlova says to her, forgive me, Musya. I went outside."]],
		[7]= [[Matvey has a black eye and looks rested. "We fetch the rest on Saturday. Three carts."]],
	},
	choice= {
		[1]= "Ask what was in the pot, then",
		[2]= "Cut off the tags",
		[3]= "Take Musya to the Kozlovs",
	},
},
watches_start= {
	episode= {
		[1]= [["I am out of springs. And in my old shop hang two hundred watches for which nobody, I think, will be calling. Take as many off the board as you can carry."]],
	},
	choice= {
		[1]= "Go to the shop",
	},
},
watches_shop= {
	name= "Watch repairs",
	episode= {
		[1]= "You hear them from the street. All two hundred are going. A girl of about eleven is winding the bottom row, with a sharpened file in her other hand.",
		[2]= [["Dad left his here, and they said Thursday. I don't know which. The tags have surnames, and I've forgotten mine, I was little. So I wind them all."]],
		[3]= [[She thinks until the end of the row. Then she lifts the whole board off the wall. "What day is it?" You tell her it's Thursday.]],
	},
	choice= {
		[1]= "Sit on the floor and wait",
		[2]= "Tell her the watchmaker is alive",
		[3]= "Help with the top row and ask her along",
	},
},
naum= {
	episode= {
		[1]= [["The sign has fallen down, but you'll know it by the quiet."]],
		[2]= [[Naum looks at her through his eyeglass, then without. "Why, yes. A tall man, with you on his shoulders. You kept grabbing the pendulum." He takes a watch off the board. "Larionov. One rouble forty, paid."]],
		[3]= [["I sat with my back to the shop," he says. "I never saw a customer in my life. Larionov was a bachelor and paid in advance. It's a good name and nobody is using it."]],
		[4]= [[In the yard she tells the goat: "Larionova." Then again, more quietly. That night a hundred and ninety-nine watches run down one after another, and she sleeps.]],
		[5]= [["Dad was short," she says through the door. "You can hear everything in this place." She comes in with the watch on her wrist. "What's your surname, then?" Naum drops his eyeglass.]],
		[6]= [["Her hands are better than mine. But she won't let me strip a single one for parts. She says they may still call."]],
	},
	choice= {
		[1]= "Wait until she has gone out",
		[2]= "Say nothing",
		[3]= "Say that she ought to know",
	},
},
monster_start= {
	episode= {
		[1]= [[Something bellows far off, and twigs drop from the alders. A woman with a bundle doesn't turn her head. "That's him in the lake. Took my husband. I bring him pies so he'll leave the rest alone, and for three days he hasn't touched them. You might have a look."]],
	},
	choice= {
		[1]= "Go towards the noise",
	},
},
monster_lake= {
	name= "The lake",
	episode= {
		[1]= "A neck six metres long rises out of the mist, hung with weed. On the neck is written DO NOT STAND UNDER THE BOOM. It is a dredger. Somebody is groaning in the wheelhouse.",
		[2]= [["It's my back. I only left for the night, we'd had words. I pulled the hooter, and a gang happened to be coming, and it turned round. So how can I go home? I'm the defences now."]],
		[3]= [[Now it bellows by itself in any wind. Fedot listens jealously. "No feeling," he says. "You go ahead. Prepare her somehow."]],
		[4]= [[He straightens up and gives two long blasts for joy. "Don't tell her. Say I'm horrible. And no more cabbage ones."]],
	},
	choice= {
		[1]= "Swim out and climb aboard",
		[2]= "Rig the hooter to a wind vane",
		[3]= "Rub his back",
	},
},
monster_landing= {
	name= "The landing",
	episode= {
		[1]= [[Lukerya is sitting on the landing. Beside her are the pies and a pair of woollen socks, size nine. "Well? Is it alive out there?"]],
		[2]= [["Letting him go. So it's had enough of him too." She gives you the pies, straightens her scarf and picks a log from the woodpile. Then she changes it for a lighter one.]],
		[3]= [["Twenty years he ate them and never said." She gives the cabbage ones to you. "We've never got on so well, you know. He bellows, and I know where he is."]],
	},
	choice= {
		[1]= "Say the monster is letting her husband go",
		[2]= "Say it's horrible and wants no cabbage",
	},
},
wolves_start= {
	episode= {
		[1]= [["I've got wolves. They howl every night, and so tunefully. They take a sheep a month, the oldest." The shepherdess twists her whip. "And they shut the gate behind them. That's what I don't like."]],
	},
	choice= {
		[1]= "Follow the trail",
	},
},
wolves_home= {
	name= "The house in the forest",
	episode= {
		[1]= "The wolf's trail is even, and uses a stick. It leads to a house with columns: HOME FOR VETERANS OF THE STAGE. Five old people are warming up their voices on the veranda.",
		[2]= [["We don't know how to beg, and this is at least an engagement. The real ones believe it, by the way: they've kept off for six years." He touches his throat. "But our bass has died. And since yesterday they have been testing us." There are eyes in the bushes.]],
		[3]= [[There is quiet applause from the veranda. "A little broad," says Arkady Ilyich, "but convincing."]],
		[4]= [[You howl until dawn. At first it is embarrassing, and then it turns out you have material. The eyes go out. "Where did you train?" asks the soprano.]],
	},
	choice= {
		[1]= "Cough",
		[2]= "Go out to the real ones",
		[3]= "Stand in for the bass",
	},
},
wolves_fold= {
	name= "The grazing",
	episode= {
		[1]= [["The neighbours have lost twenty head this summer," says Agafya. "And me six. Well, who is it?"]],
		[2]= [[She counts on her fingers, and it comes out cheaper than dogs. "They can come by day and save their legs. Do they know 'The Rowan Tree'?"]],
		[3]= [["Wolves it is." That evening she hangs a can of milk on the gate and, after some thought, a scarf. One of them has a cough.]],
	},
	choice= {
		[1]= "Tell her how it is",
		[2]= "Say they are wolves and best left alone",
	},
},
}
