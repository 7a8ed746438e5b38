-- The scenes of the main story from Tver down the Volga.
return {
truth_window= {
	name= "A window on the square",
	episode= {
		[1]= [[The search was thorough; even the football has been slit. A tripod stands at the window. In the kitchen is a row of tins: "Rice", "Flour", "Soda", "Don't touch, Lyusya".]],
		[2]= "Under the parquet are some savings, a watch and letters that aren't from Lyusya. No film. All this time Varya has been standing in the kitchen, looking at the tins.",
		[3]= [["They opened all the others, but not this one. Well, it says not to." Under the lid is black paper, and in the paper a can. You stop her hand just in time: the film hasn't been developed.]],
		[4]= "All the chemicals were taken away. What is left is a membership card of a Moscow cine club and a receipt: locker number six, paid for ten years ahead.",
	},
	choice= {
		[1]= "Tap the walls and the floor",
		[2]= "Ask Varya where she would hide it",
		[3]= "Go over to her",
		[4]= "Look for chemicals",
	},
},
truth_club= {
	name= "The cine club",
	episode= {
		[1]= "In the hall some twenty people are watching an empty screen. An old man at the side is telling them a comedy, shot by shot. They laugh in advance. The lockers are across the hall, and some sturdy lads at the door are charging admission.",
		[2]= "Varya has never been to the pictures. She sits very straight and shuts her eyes at the frightening part. Afterwards she says that the actress was beautiful.",
		[3]= "You tell them the northern lights: you remember no other film. It has no plot, but they ask for the green part again.",
		[4]= "The audience turns round and shushes. The old man waits patiently and starts the reel again.",
		[5]= [[A tank, two packets and three bottles of clean water. There is a reminder on the door: "Load. Develop. Fix. Wash. Don't rush."]],
	},
	choice= {
		[1]= "Buy two tickets",
		[2]= "Offer them a picture of your own",
		[3]= "Go in without a ticket",
		[4]= "Open locker six",
	},
},
truth_ignat= {
	name= "Ignat",
	episode= {
		[1]= "The smith looks at the film against the light without taking it in his hands. At the last frame he stops chewing.",
		[2]= [["It's mine. 'Progress', it says. Twelve doors, special order, I got a certificate for them. I did ask why the handle was only on the outside. They said it was for animals."]],
		[3]= [["One key fits them all, and I remember it. But I've nothing to forge it on. The racers took my anvil for a debt. They've no use for it, they crack nuts on it."]],
	},
	choice= {
		[1]= "That is your mark on the door",
		[2]= "I need to open them",
	},
},
truth_anvil= {
	name= "The racers' yard",
	episode= {
		[1]= "The anvil stands in the middle of the yard among nutshells. The chief explains that a debt is sacred, and that he will give it to whoever can carry it off. It weighs as much as two men. Many have tried; it is what they have instead of a theatre.",
		[2]= "Those left standing load it into a sidecar themselves and ask where you would like it.",
		[3]= "Varya carries the back pipe round to the front. Outside the gate the chief shouts that the bargain said carry. His own men tell him to be quiet: they want to see how you take the hill.",
		[4]= "The chief has heard it misfire for two years and thought it was meant to. The anvil is delivered with an escort.",
	},
	choice= {
		[1]= "Settle it another way",
		[2]= "Roll it on pipes, moving them as you go",
		[3]= "Remark that the chief's engine is misfiring",
	},
},
truth_key= {
	name= "The key",
	episode= {
		[1]= [[Ignat wipes the anvil with his sleeve. "Get on the bellows. Or go and lie down, I'll manage."]],
		[2]= "The key takes an hour. Then he goes on and forges door handles, twelve of them, and doesn't explain. One of them, on reflection, he beats into a knife for you.",
		[3]= "In your sleep you hear him hammering far longer than one key needs.",
		[4]= [["I hung the first one myself, near Arzamas. The rest went by rail. The forge is yours whenever you need it. And when you open one, don't shut it."]],
	},
	choice= {
		[1]= "Take the bellows",
		[2]= "Go and lie down",
		[3]= "Ask where the doors went",
		[4]= "Hang the key round your neck",
	},
},
truth_first_door= {
	name= "Branch No. 1",
	episode= {
		[1]= "The key turns as if the lock were full of butter. Behind the door is a dormitory of a hundred army beds with name tags. On the inside the door has been polished bright by hands.",
		[2]= [[The shelves are bare. A waybill hangs on a nail: forty crates, by rail to Kazan. Across it in indelible pencil: "Never arrived. Ruslan." In the civil defence cupboard everything is as listed.]],
		[3]= [[Varya reads out the tags and you write. Ninety-eight are marked "departed". Two are marked "fit", and their beds have been lengthened by half a metre.]],
		[4]= "A suit and a smoke pot. Where there are doors like this, both will come in useful. For the first time in seven years a draught stirs the blankets.",
	},
	choice= {
		[1]= "Go to the records room",
		[2]= "Copy the names off the tags",
		[3]= "Take what there is, prop the door open",
	},
},
truth_ruslan= {
	name= "Ruslan's train",
	episode= {
		[1]= "The engine is clad in roofing iron and there is washing out on the tender. You are taken to the dining car. Its master, in a guard's tunic, is drinking tea from a glass in a holder.",
		[2]= [["Good crates, those. They took us to Kanash and back. Don't go pale. My stoker reads everything before he throws it in. And he can't forget it, that's his trouble."]],
		[3]= [["He only talks when we're moving. And we've stood since spring, the injector's cracked. There's another in the depot. I sent three men. They all came back, but without it, and rather quickly."]],
	},
	choice= {
		[1]= "Ask about the forty crates",
		[2]= "Let me talk to him",
	},
},
truth_depot= {
	name= "The depot",
	episode= {
		[1]= "The injector is where it should be, on an engine by the far wall. In the cab lies a lynx the size of a calf. Something is squeaking under her belly.",
		[2]= "There are three kittens. Varya gathers them into her skirt without a word and carries them all the way to the train. You undo the nuts by yourself.",
		[3]= "You have a quarter of an hour and six seized nuts. A kitten spends it eating your bootlace. In the gateway you and the mother edge past each other like neighbours in a corridor.",
	},
	choice= {
		[1]= "Shoot first",
		[2]= "Leave meat by the gate",
		[3]= "Wait in the pit until she goes hunting",
	},
},
truth_stoker= {
	name= "The stoker",
	episode= {
		[1]= "The engine moves off on a trial run. The stoker throws a shovelful and begins in a level voice, from the classification and the copy number. There are forty crates and it is a short run.",
		[2]= [["Nine-K. Carriers, two; family members, five hundred and six. Note: the property passes to children. Children to be preserved. For destination see crate forty-one." He throws a shovelful. "There was no forty-one."]],
		[3]= [["Project Tempering. Aim: a soldier proof against fallout. Vehicle: a virus. For expected wastage see crate forty-one." He throws a shovelful. "Same for the trains. Children were to be preserved, I remember that."]],
		[4]= [["Astrakhan, the medical institute, that was head office," says Ruslan. "Listen, mechanic. How do you want paying? I can do cartridges. Or I can owe you, but I don't like that."]],
		[5]= "He counts the cartridges out, with a few over, and cheers up visibly. You are quits.",
		[6]= "He winces, takes out a punch and clips you a pasteboard ticket. The destination is left blank.",
	},
	choice= {
		[1]= "Train 9-K",
		[2]= "How it began",
		[3]= "Where is the rest?",
		[4]= "In cartridges",
		[5]= "Owe me",
	},
},
truth_barge= {
	name= "The barge",
	episode= {
		[1]= "A barge lies on a shoal with a kitchen garden on its deck. Here live those who were waved to the left on the square. They were towed to the middle of the Volga and anchored. Eleven survived.",
		[2]= [["So it was because of you," says a woman, and you recognise the assistant from your grocer's. She looks at you for a long time. "How thin you are. Sit down and eat."]],
		[3]= [["Just passing," a woman agrees, and you recognise the assistant from your grocer's. "We had one like you in our street. Never finished painting his porch." She puts the bowl down hard.]],
		[4]= [["Yours went right. The Shashkovs were for the left, only your Nina said: these are my parents. He looked at her, saw just how it was, and wrote it down. Polite man, in glasses. Vetlugin."]],
		[5]= "For seven years they have bailed with buckets, in turns. That night nobody can sleep for the quiet.",
		[6]= [["If you get there, tell him we're here," she calls after you. "He can correct his list."]],
	},
	choice= {
		[1]= "Say who you are",
		[2]= "Say you are just passing",
		[3]= "Ask about your wife and daughter",
		[4]= "Overhaul their pump",
		[5]= "Thank her and go",
	},
},
truth_vivarium= {
	name= "The animal house",
	episode= {
		[1]= "The pass to the archive is round the porter's neck, and the porter is lying in the middle of the animal house. A black wolf with a shaved flank is pacing between the cages. It walks a figure of eight, the size of a cage that is long gone.",
		[2]= [[The collar has a number, and a name added by hand: "Sooty". The porter, as porters do, has written the code of the archive on the pass.]],
		[3]= "At the sight of the suit the wolf lies down and offers its shaved flank. You take the pass. The suit splits at the seam just outside the door. Varya leaves the door open.",
	},
	choice= {
		[1]= "Go in",
		[2]= "Throw the smoke pot and go in under it",
		[3]= "Put on the institute suit",
		[4]= "Let out whoever is swearing behind the side door",
	},
},
truth_crate= {
	name= "Crate forty-one",
	episode= {
		[1]= "The crate stands by the exit; it wouldn't go in the lorry. On top is an order of the fourteenth of August. It was no leak. The virus was let out in twelve towns on purpose, as a vaccine, to be in time for the war.",
		[2]= "They expected one in seventy to die; it was for those that the forms were printed. You find the original table and the summary for the ministry. In retyping it, somebody swapped two columns.",
		[3]= [[One man did. Four memoranda, the last by hand: "Stop this. Spiridonov, junior researcher." It is marked "Dismiss". The destination of the trains has been cut out with a razor. The petrol was signed for by a driver, Fedya, of a garage beyond Orsk.]],
		[4]= "Two sheets. You fold them in four. Varya asks whose fault it was, and you say that a typist was in a hurry.",
		[5]= "The crate burns well; Ruslan was right. You boil a kettle on it. For the first time in many days you sleep without doing sums.",
	},
	choice= {
		[1]= "Read on",
		[2]= "Look for anybody who noticed",
		[3]= "Take both tables",
		[4]= "Burn the crate",
	},
},
truth_fedya= {
	name= "Fedya",
	episode= {
		[1]= [[A pair of boots sticks out from under a jeep. "I drove for them," says a voice. "Before and after. Professors first, then flour. Then I looked in the back on the way home, and resigned. While moving."]],
		[2]= [[He rolls out on his trolley. "Five people. Asleep, tucked up. I let them out at a well and put the lorry in a gully. I know your Spiridonov, I take him his groceries. Or would, if I had a transfer box. It's in that gully."]],
		[3]= [["My cap's on the seat," says Fedya, and rolls back under the jeep. "I can't face it."]],
	},
	choice= {
		[1]= "What was in the back?",
		[2]= "Why not fetch it yourself?",
	},
},
truth_gully= {
	name= "The gully",
	episode= {
		[1]= "A lorry without headlamps lies on its side. In the back are six bunks with straps, and the straps are lined with flannel. Two armed men are sitting on the chassis, already unbolting what you came for.",
		[2]= [[In the cab are a cap and a trip sheet: "Out: flour, 20 sacks. Back: 5." It doesn't say five what. The flour was for the settlement of Stepnoy.]],
		[3]= "You take off both axles for them, the winch and the tank. In return the transfer box is agreed to be yours.",
		[4]= "Varya beats the dust out of the cap on her knee and carries it apart from the ironmongery.",
		[5]= "You push the door to. Let one driver stay on the books as lying in this gully.",
	},
	choice= {
		[1]= "Run them off",
		[2]= "Trade drink for it",
		[3]= "Tell them they are turning it the wrong way",
		[4]= "Look in the cab",
		[5]= "Take the cap",
		[6]= "Leave the cap",
	},
},
truth_jeep= {
	name= "The transfer box",
	episode= {
		[1]= "The two of you fit it in an evening. Fedya starts the engine, listens and switches off. Then he wipes his hands for a long time.",
		[2]= [[He turns back the lining of the cap. There are five names there. "I thought I'd forgotten," he says. "And I had them right all along." He rolls out his whole store of petrol for you.]],
		[3]= [["Near Ufa, in a hut. He's Spiridon the hermit now. Take the jeep; it turns out I don't drive any more. Only four men have been asking for him. They said it was a social call."]],
	},
	choice= {
		[1]= "Give him the cap",
		[2]= "Ask the way to Spiridonov",
		[3]= "Take the keys",
	},
},
}
