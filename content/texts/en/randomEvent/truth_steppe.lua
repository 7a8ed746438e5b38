-- The scenes of the main story in the Urals and the steppe.
return {
truth_guests= {
	name= "The guests",
	episode= {
		[1]= "The host is out, but the guests are in. Cossack, Tyoma, Vanyok and Pimples have been here a fortnight and are finishing his potatoes. They push a stool over. Cossack looks at your neck, where the ninth day left its rash, and fills your glass fuller than his own.",
		[2]= "By midnight it emerges that the old man is worth forty sacks, and you would fetch a hundred. They tell you this as a friend. Pimples steps outside. Tyoma lays down his rifle to cut the bacon.",
		[3]= "Not equally, it turns out. This is news to Vanyok. A minute later he is lying behind the stove, Tyoma is on his feet with the knife, and everybody remembers you.",
		[4]= "By dawn they are asleep. Varya collects their bolts and their boots and lowers the lot down the well.",
		[5]= [[In Cossack's pocket is a ticket for the Izhevsk fair: "Intake on Fridays." And on the stove door in chalk, for whoever brings the groceries: "Fedya, I've gone. The man who took me for nothing knows where."]],
	},
	choice= {
		[1]= "Sit down and drink every other one",
		[2]= "Turn the table over",
		[3]= "Now, while there are three",
		[4]= "Ask how they will split a hundred four ways",
		[5]= "Put your own bottles on the table",
		[6]= "Get up off the stool",
		[7]= "Look round the hut",
	},
},
truth_fair= {
	name= "The fair",
	episode= {
		[1]= "Here people are exchanged for flour, on scales, with a receipt. A familiar engine stands at the platform. The buyer is showing Ruslan some new carriages, with the windows painted over, and naming a price per trip.",
		[2]= [["Don't look at me like that. I have sixty mouths. If I don't haul them somebody else will, and worse." He notices Varya. She is standing by a carriage, scratching a hole in the paint with her nail, at the height she was then.]],
		[3]= [["This is what I was afraid of," he says. He couples up the carriages after all, people included, and takes them off in the wrong direction. From the step he shouts, "The old man's near Chelyabinsk. If you need me, knock on the rail."]],
		[4]= [[Halfway through the fight the engine blows off steam along the platform and the guards can't see a thing. "Valve went," says Ruslan. "The old man's near Chelyabinsk. If you need me, knock on the rail."]],
		[5]= [["I dropped him near Chelyabinsk." He is glad that you said nothing more, and presses some flour on you out of the advance. It is very white.]],
	},
	choice= {
		[1]= "Walk over",
		[2]= "Take out the pasteboard ticket",
		[3]= "Outbid the buyer",
		[4]= "Knock the locks off the carriages",
		[5]= "Ask only about the old man",
	},
},
truth_hermit= {
	name= "Spiridon",
	episode= {
		[1]= [["I should have gone to the minister," he says by way of greeting. "And I wrote memoranda." Then he stops and looks past your shoulder. Varya is sitting on the ground. "I'm not tired," she says. "It's only a cold."]],
		[2]= [["It's no cold. You were at the fair? It never went away, it comes back every autumn. They have a serum for it, a litre of blood to the dose. And all it takes is one drop and a needle. Roll up your sleeve."]],
		[3]= "He dries the drop on a glass, counting aloud, and scratches her shoulder. After that there is only waiting. On the fourth night she opens her eyes and asks whether you are there. The bucket is empty.",
		[4]= [[She holds your finger the way one holds a handrail. On the ninth day her forehead is cool. "You sat there the whole time," she says. "I kept checking."]],
		[5]= "You very nearly say that you won't be a minute. When you come back she is lying at the threshold; she has crawled there. On the ninth day her forehead is cool, and she apologises for the trouble.",
		[6]= [["Now a drop of hers will do as well. You see? In a year nobody needs any station. That's why they want me. The drying times are in my notebook; by eye it works every other go. I didn't tell you that. The notebook's in the den, where nobody pokes about."]],
	},
	choice= {
		[1]= "Feel her forehead",
		[2]= "Roll up your sleeve",
		[3]= "Stay. The old man can fetch the water",
		[4]= "Go for water",
		[5]= "Go out to the old man",
	},
},
truth_shewolf= {
	name= "The she-wolf",
	episode= {
		[1]= [[Round the den grow waist-high flowers that never grew here before. Three hunters are lying behind a rock. "One of Progress's," whispers the eldest, Nikita. "Forty sheep and a shepherd. The old man's the only one she let near. He carried her out as a pup."]],
		[2]= "She won't move a step from the den, and that is the end of her. There are no cubs. She was guarding a tin box, as she had been told to.",
		[3]= "She takes your arm in her jaws, up to the elbow, and stands there. It was Spiridon who tied the bandage on that arm.",
		[4]= "The teeth close just far enough for you to remember. Then she paws out a tin box and goes off north without looking back. She has been relieved. Nikita doesn't say goodbye to you.",
		[5]= "A school exercise book. The whole salvation of mankind takes a page and a half and can be read aloud in four minutes. After that comes a recipe for pickling mushrooms.",
	},
	choice= {
		[1]= "Go in with the hunters",
		[2]= "Go alone, with your sleeve rolled up",
		[3]= "Open the box",
		[4]= "Keep still",
		[5]= "Shout to the hunters",
	},
},
truth_east_gate= {
	name= "The east gate",
	episode= {
		[1]= [[The head of the settlement comes out to you himself, bringing bread as white as before the war. "We get no lorries here," he says. "And no fever. Discipline." He is standing exactly on a tyre track.]],
		[2]= "It is excellent bread, with a faint taste of the chemist's. You are put up in a hut where all the bunks are rumpled except one, which is made as tight as a drum.",
		[3]= "He nods as if he had been expecting that for seven years. You are put up in a hut where all the bunks are rumpled except one, which is made as tight as a drum.",
		[4]= "Something crackles in the pillow. Squared paper, a neat hand. A pump house is drawn in the margin.",
	},
	choice= {
		[1]= "Take the bread",
		[2]= "Say you have eaten",
		[3]= "Take the one that is made",
	},
},
truth_pump_house= {
	name= "The pump house",
	episode= {
		[1]= [[A sentry sits by the pump house with his back to the east, as ordered. He is about seventeen. "There's nothing here," he says. "Especially behind the third brick."]],
		[2]= [["They didn't take her," he tells the air. "I made the bunk, so nobody would look. But yesterday they counted, and it didn't add up. Boris has sent three men to the old fort."]],
		[3]= [["My mother's next on the list," he says. "If it isn't Sasha, it's her." He doesn't look at you again.]],
		[4]= [[He unclips his magazine and lays it on the ground as though he had dropped it. "If it isn't Sasha, it's my mother," he says. "Go anyway."]],
	},
	choice= {
		[1]= "Take out the third brick",
		[2]= "Why didn't you go?",
		[3]= "Leave him some water and run",
	},
},
truth_fort= {
	name= "Sasha",
	episode= {
		[1]= [[She is behind the parapet with a rifle and a notebook. There is a cigarette behind her ear. "Four rounds, three men outside," she says. "The balance is in my favour. Only I was at school with them."]],
		[2]= [[Afterwards she goes round all three and writes them down. "Fifty," she says. "And not a sack to show for it."]],
		[3]= [[At "four sacks a head" somebody shoots at you, badly. At "there is more flour than there was" they stop. One asks who else knows. It emerges that all three did, and each kept quiet so as not to upset his friends.]],
		[4]= [[She gives you the notebook and the cigarette. "I was saving it for my last evening, and it never is. Let's go and see Boris. There's one figure I can't get to come out: why we don't fall ill."]],
	},
	choice= {
		[1]= "I'll do the shooting",
		[2]= "Stand up and read them her diary",
		[3]= "Sit down beside her",
	},
},
truth_meeting= {
	name= "The meeting",
	episode= {
		[1]= [[He denies nothing. "The serum's in the flour. Before the flour we buried twenty every autumn. Now we hand over five, and alive. I've done the sum every night. Do it better and I'll go."]],
		[2]= "The queue lasts until evening. Boris comes last, and his hands shake so that he can't roll his sleeve. Now everybody is looking at you. Something has to be done about him, and you aren't from here.",
		[3]= [[She nails the accounts to the gate for all to read. The first entry is those who were taken, under "owing". "The lorry's due on Thursday," she says. "At the fork."]],
		[4]= [[Nobody stands. They sit for a long time, and then somebody goes to do the milking. Boris remains in charge because no one else will. "The lorry's on Thursday," says Sasha. "At the fork."]],
		[5]= [["That's fair," he says with relief, and goes to make his bunk. "Thursday, at the fork. They'll let me get close."]],
		[6]= "Three women get up and leave. When you take out the needle they won't come, nor let their children. Varya will go round their houses later by herself, with a drop of her own.",
	},
	choice= {
		[1]= "Take out Spiridon's notebook and a needle",
		[2]= "Say that three won't be back from the fort",
		[3]= "He stays. Sasha keeps the books",
		[4]= "Let whoever didn't eat the bread stand up",
		[5]= "Let him meet the lorry himself",
	},
},
truth_fork= {
	name= "The fork",
	episode= {
		[1]= "The light comes low over the steppe; the headlamps are taped and only a bulb burns in the back. The lorry stops at the post. Men in suits get out and let down a little ladder, to make it easier to climb in.",
		[2]= "There are ordinary faces under the masks. One has a photograph in his breast pocket: children in front of a fence.",
		[3]= [[He reports plague in the settlement, offers himself as evidence and coughs on the senior man. They leave across the steppe on foot. "Twenty years of amateur dramatics," says Boris. He will have to go home after all.]],
		[4]= "Nobody comes, and they drive off, as far as the first bend. From there they walk, cursing their mechanic.",
		[5]= [[The driver himself doesn't know the final destination. He goes as far as a transit depot beyond Omsk. "Cards to be handed in at the index, door No. 7."]],
	},
	choice= {
		[1]= "Strike out of the dark",
		[2]= "Send Boris forward",
		[3]= "Crawl up and drain their brakes",
		[4]= "Take the trip sheet",
	},
},
truth_card_index= {
	name= "Door No. 7",
	episode= {
		[1]= "Ignat's key turns, but the door doesn't move. Somebody has screwed a code lock on top of his work, crooked, with three screws.",
		[2]= [[The drawers are alphabetical. "Yekaterina, 1978. Carrier. Not to be used before age 13." "Nina, 1956. Non-carrier. Nurse, on the free staff since 1988. Permitted to leave. Has not left." Your own card is crossed out.]],
		[3]= [["Deceased. Body identified by wife from photograph. Search to be closed." The signature is Nina's, with the little tail. There are six more below it. She confirmed it every year.]],
		[4]= [[Varya picks up the pieces and puts them in her bundle. "Perhaps she had a reason," she says. Then she sees a drawer marked "Removed from trains" and stops breathing. It is empty: "Transferred to Chik halt."]],
		[5]= [[You push the drawer in until it clicks. Varya is standing at another, "Removed from trains", and can't bring herself to. You open it for her. It is empty: "Transferred to Chik halt."]],
	},
	choice= {
		[1]= "Work out the code",
		[2]= "Take out the three screws",
		[3]= "Beat it off with a stone",
		[4]= "Turn yours over",
		[5]= "Tear the card up",
		[6]= "Put it back",
	},
},
}
