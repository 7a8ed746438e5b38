-- What the jobs of the bars have to be talked over at a base.
return {
job_order= {
	name= "The common pot",
	episode= {
		[1]= [["Got it? Behind the counter, before anybody sees. If they see, they'll line up with their bowls right now."]],
		[2]= [[The canteen is quiet that evening. Somebody asks what this dish is called. "Supper," says the cook.]],
	},
},
job_order_medicine= {
	name= "The empty cabinet",
	episode= {
		[1]= [["For two days I have treated people with boiled water and a firm voice. The voice is running out. What have you got?"]],
		[2]= "It is counted twice and entered in the book. Half goes straight behind the curtain. The groaning there stops.",
	},
},
job_order_stoves= {
	name= "Bath day",
	episode= {
		[1]= [["I keep the window open, for all the good it does. Tell me you've come about the bathhouse."]],
		[2]= "By evening the chimney is smoking. The watchman turns out to have red hair.",
	},
},
job_order_boots= {
	name= "One pair between three",
	episode= {
		[1]= [["I'm paying, but we'll tell her it turned up in the store. She's proud. Have you got the stuff?"]],
		[2]= "The cobbler allows for two years' growth. The middle boy is not pleased. It will be school every day now.",
	},
},
job_order_wedding= {
	name= "The wedding",
	episode= {
		[1]= [["I put out all I had for the engagement. Who knew they'd go through with it?"]],
		[2]= "The first glass is drunk in silence, to those who would have been invited. With the second the wedding begins.",
	},
},
job_supply= {
	name= "For the tower",
	episode= {
		[1]= [["What's on the counter isn't mine to give. This goes to the tower. Quietly, though. Outside the fence they think we have plenty."]],
		[2]= "That night there is one shot from the tower, upwards. Just so that they go on thinking it.",
	},
},
job_loot_details= {
	name= "The pump",
	episode= {
		[1]= [["People bring me samovars. Every day, samovars. Have you at least brought what was asked for?"]],
		[2]= "Not one of the parts is from a pump, which doesn't trouble the mechanic. In an hour the pipe coughs and runs brown, then clear.",
	},
},
job_order_delivery= {
	name= "The consignment",
	episode= {
		[1]= [["From the neighbours? About time. On the counter, seal towards me."]],
		[2]= [[Under the wax are seeds, needles, and a slip with one line: "Knight to f3." The shop closes for lunch. There is a board in the corner.]],
	},
},
job_order_delivery2= {
	name= "Urgent consignment",
	episode= {
		[1]= [[The medic has come out to meet you, still masked. "Is it still cold?"]],
		[2]= "There are twelve ampoules, and there were thirteen children. Now there is enough to go round. You are told so in an even voice, and the syringe is already on the boil.",
	},
},
job_passenger= {
	name= "The passenger",
	episode= {
		[1]= [["Whose is this one? Wait, I'll call her." For the first time on the whole journey the passenger is silent. He does up his top button.]],
		[2]= [[The daughter comes out with wet hands. "Dreadful journey," he informs her. He pushes the money at you, having counted it by feel.]],
	},
	choice= {
		[1]= "Help him down",
	},
},
job_spoken_letter= {
	name= "By word of mouth",
	episode= {
		[1]= [["The old man? Over there, straightening my nails. Speak up, and on his left side."]],
		[2]= [[He hears you out and straightens two more nails. "The house burnt down," he says. Then he asks when the next carts go that way.]],
	},
	choice= {
		[1]= "Say it word for word",
	},
},
job_base_well= {
	name= "The well",
	episode= {
		[1]= [["I'll hold the rope myself. The lining is rotten, so don't swear too loudly."]],
		[2]= "Forty buckets of silt, two lost buckets, and the cause. The cause is taken away under an apron. Next morning the tea tastes of twigs again.",
		[3]= [[You replace three courses of logs and knock a lid together. Somebody has already written the year on it in charcoal, and "made by". He didn't know your name.]],
	},
	choice= {
		[1]= "Clean it out",
		[2]= "Clean it and mend the lining",
	},
},
job_base_watch= {
	name= "The night watch",
	episode= {
		[1]= [["Sit behind the barrel. Whoever you catch, bring him to me, no matter who."]],
		[2]= "Towards the end of the watch a girl comes, digs up three potatoes and pushes them under the fence. A hand takes them on the other side. Her father was turned out in the spring.",
		[3]= "The bar listens to her, looking into its glasses. You are paid in full. The hole under the fence is filled by noon.",
		[4]= [["Moles. That's what ours say, too." You are paid less, but there is a drink with it.]],
	},
	choice= {
		[1]= "Take the watch",
		[2]= "Take her to the bar",
		[3]= "Say it is moles",
	},
},
job_base_scales= {
	name= "The scales",
	episode= {
		[1]= [["Take them apart to the last screw. I've nothing to hide. These are state scales, out of the grocer's."]],
		[2]= "The knife edge is worn, and the scales are out by forty grams in the kilo. In the seller's favour. They have been for seven years.",
		[3]= "The scales are true now. The buyer works out on a scrap of paper what has been given away, and pays without haggling. The queue is sure things have got worse, and is right.",
		[4]= "You say it in front of everybody. The buyer goes red, then tells you to leave them as they are. A name like that can't be bought.",
	},
	choice= {
		[1]= "Take the scales apart",
		[2]= "Set them true",
		[3]= "Announce in whose favour",
	},
},
job_base_sickroom= {
	name= "Sitting up",
	episode= {
		[1]= [["Woodcutter, leg. If he calls for Lyusya, answer. If he goes quiet, wake me." There is snoring behind the screen at once.]],
		[2]= [[You answer eleven times. Then he opens his eyes, sees you, and says, "You've changed." The fever is down.]],
		[3]= "You change the dressing yourself and wake nobody. The medic sleeps nine hours, looks at the knot, and asks whether you wouldn't like to stay for good.",
	},
	choice= {
		[1]= "Sit up with him",
		[2]= "Dress it with your own bandages",
	},
},
job_base_school= {
	name= "The lesson",
	episode= {
		[1]= [["The classroom is my storeroom. They hand in their knives at the door, but count them."]],
		[2]= "In the book a train leaves town A. The children don't ask when it arrives. They ask who guarded it, and why the people weren't afraid.",
		[3]= "For seven out of nine the train arrives at 14:20. For the others it is robbed.",
		[4]= "You tell them about tea in glass-holders, and sleeping among strangers with your boots off. They don't believe you, and ask for more. Nobody does the sum.",
	},
	choice= {
		[1]= "Open the arithmetic book",
		[2]= "Get back to the sum",
		[3]= "Tell them about trains",
	},
},
job_base_generator= {
	name= "Light",
	episode= {
		[1]= [["It dies at nine on the dot. And my cold store runs off it. Bring your own tools, mine are all sold."]],
		[2]= "Every evening at nine the watchman switches on a water heater made of two razor blades. You rebuild the governor so that the engine can bear it. So much for signs from above.",
		[3]= "You replace the burnt line, and what is left over reaches the school. In the evenings the grown-ups stand at its window, looking at the bulb.",
	},
	choice= {
		[1]= "Overhaul the engine",
		[2]= "Run a new line",
	},
},
job_base_keys= {
	name= "The keys",
	episode= {
		[1]= [["Here's the list of who gets what. What isn't on it doesn't exist."]],
		[2]= "Just before you close a woman comes for sugar, for a wake. She isn't on the list. The list was made on Monday.",
		[3]= "She doesn't argue. The storekeeper counts the sacks, finds them all and shakes your hand.",
		[4]= [[You put the sugar down to yourself. The storekeeper reads the entry, says nothing for a while and crosses it out. "That never happened," he says. He doesn't say what.]],
	},
	choice= {
		[1]= "Take the keys",
		[2]= "Say that she isn't on the list",
		[3]= "Hand it out and sign for it yourself",
	},
},
job_base_vote= {
	name= "The count",
	episode= {
		[1]= [["The ballots are in the kettle. Not that one. That one's tea."]],
		[2]= "Twenty for the one and twenty for the other. The forty-first has your name on it. Both brothers know the hand at once. It is their mother's.",
		[3]= "You announce a draw. They will take turns, odd days and even. Their mother asks only that they have supper together.",
		[4]= "You are elder for ten minutes. In that time you appoint both brothers and resign. They say nobody has ever lasted so long without a complaint.",
	},
	choice= {
		[1]= "Count",
		[2]= "Announce a draw",
		[3]= "Accept the post",
	},
},
job_winter_ice= {
	name= "The ice cellar",
	episode= {
		[1]= [["Don't drop the saw in, it's the only one. Whether you fall in is up to you."]],
		[2]= "Forty blocks. In the thirty-first is a pike with a surprised look. It goes in last, facing the door.",
		[3]= "You knock a sledge together, and the children haul the ice, racing one another. In the end there is twice as much as was asked for.",
	},
	choice= {
		[1]= "Saw and carry",
		[2]= "Build a sledge for the ice",
	},
},
job_winter_roof= {
	name= "Snow on the roof",
	episode= {
		[1]= [["Shovel's behind the door. Don't throw the snow in front of it. The last man did."]],
		[2]= "The roof is clear. They still eat fast. It has become a habit.",
		[3]= "You throw it all in one place, and it makes a hill. The first to go down it, on a tray, after closing time and sure that nobody sees, is whoever hired you.",
	},
	choice= {
		[1]= "Throw it down and be done",
		[2]= "Throw it all on one heap",
	},
},
}
