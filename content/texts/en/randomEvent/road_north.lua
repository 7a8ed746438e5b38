-- Met on the road in the north: the sea, the tundra, lone old people.
return {
weather_observer= {
	name= "The observation",
	episode= {
		[1]= "An old woman is reading the instruments in a weather box. The transmitter has been dead seven years, but the log has no gaps. The vane has stuck, and she is past climbing the mast.",
		[2]= [[The vane swings round. "North-west," she says. "That's what I have been writing down."]],
		[3]= [[You free the vane, and a rung breaks on the way down. An entry is made under "unusual phenomena".]],
		[4]= [[She finds the page. "Night, minus four. Train southbound, no lights. Singing from one wagon. Visibility good."]],
		[5]= "She has you sign for the forecast. Yours is the first name on the page.",
	},
	choice= {
		[1]= "Climb it",
		[2]= "Ask about the autumn of eighty-three",
		[3]= "Leave her to it",
		[4]= "Ask for the forecast",
	},
	forecast= "Wind north-west, moderate. Overcast, rain at times. From the first snow, frost until spring. Persons on the roads are advised to carry firewood.",
},
beached_whale= {
	name= "The whale",
	episode= {
		[1]= "A whale lies on the shoal, and has lain there a good while. Its side is swollen and creaks a little. The gulls sit well back, waiting for something.",
		[2]= "Under the hide the blubber is a hand deep. You can't eat it without holding your nose, but it burns evenly.",
		[3]= "The whale breathes out for the last time, for about three minutes. After that you can use your hands.",
		[4]= "Now you know what the gulls were waiting for. You wash in the sea.",
	},
	choice= {
		[1]= "Cut from the tail, a little at a time",
		[2]= "Pierce the side with a stick",
		[3]= "Do as the gulls do",
	},
},
herder_count= {
	name= "The state herd",
	episode= {
		[1]= [[A herdsman is driving forty reindeer. One is lame. "It ought to be killed," he says, "but they belong to the state farm. That takes a report and two signatures. And there's only me."]],
		[2]= "He tucks the report inside his coat with the others. The livestock officer is due a shoulder of meat.",
		[3]= "There was a bit of wire in the hoof. No meat, then, for either of you. He asks which way you are going.",
		[4]= [["I know," he says. "But if they're mine, I'll have eaten them by spring."]],
	},
	choice= {
		[1]= "Sign as the livestock officer",
		[2]= "Look at the leg and bind it",
		[3]= "Tell him there is no state farm",
	},
},
herder_sledge= {
	name= "The sledge",
	episode= {
		[1]= [[A reindeer team overtakes you. The leader favours a foreleg. "You've been awarded a bonus," says the herdsman. "I wrote it out myself. Choose."]],
		[2]= "You sign the sheet. The only entry above yours is for wolves, with a minus.",
		[3]= "He feeds you and sits by while you sleep. It is a long time since anybody kept watch for you.",
	},
	choice= {
		[1]= "Take the hides",
		[2]= "Ask to sleep on the sledge",
	},
},
horned_mine= {
	name= "The horned one",
	episode= {
		[1]= "The surf is rolling a sea mine on the shingle. A net has fouled its cable, and there are fish thrashing in the net.",
		[2]= "Seven seconds to a fish. At the fourth you notice you are counting aloud, and call it enough.",
		[3]= "A wave comes out of turn. The mine rolls over your foot, knocks a horn on a rock and does nothing.",
		[4]= [[Inside are sand and a plate saying "Practice". Your hands shake till evening all the same.]],
	},
	choice= {
		[1]= "Pick the fish out between waves",
		[2]= "Wait for the ebb and open it",
		[3]= "Get behind the headland",
	},
},
bus_stop= {
	name= "The bus stop",
	episode= {
		[1]= [[An old man with a suitcase sits at a bus stop. "Don't stand in the roadway," he says. A birch is growing through the roadway.]],
		[2]= [["I'm not a fool," he says after an hour. "Only she's all over the house, and we never once sat here."]],
		[3]= [["Not on weekdays," he agrees. "And what's today?" You don't know.]],
		[4]= [[He lets you go in first. He brings out a jar and his wife's needles. "Take them. They just lie there."]],
	},
	choice= {
		[1]= "Sit and wait with him",
		[2]= "Tell him the bus isn't coming",
		[3]= "Carry his suitcase home",
		[4]= "Say goodbye",
	},
},
sailor_walk= {
	name= "The sailor",
	episode= {
		[1]= [[A man in a pea jacket comes towards you, white as a potato shoot. He spent seven years in an underground base and came out yesterday. "Who won?" he asks.]],
		[2]= "He looks round at the tundra and nods. He gives you his rations. If we won, they'll feed him in town.",
		[3]= "He hears it standing. Then he asks which mushrooms can be eaten, and writes on his palm.",
		[4]= "He drinks, and looks at you, at your boots, at the road. He doesn't ask again.",
	},
	choice= {
		[1]= [[Say "We did"]],
		[2]= "Tell him how it is",
		[3]= "Give him water first",
	},
},
cloudberry_bog= {
	name= "The berry patch",
	episode= {
		[1]= "Beyond a strip of bright green moss the tussocks are red with cranberries. Halfway there stands a bucket, full. Its owner is not to be seen.",
		[2]= "The moss heaves but holds. A cap floats by the bucket. You leave the bucket standing, for the next man.",
		[3]= "You pull the bucket by the handle. Something below is slow to let go.",
		[4]= "You go in up to the chest, at once. It takes an hour to get out, and you look at the bucket for a long time afterwards.",
	},
	choice= {
		[1]= "Lay a walkway",
		[2]= "Crawl as far as the bucket",
		[3]= "Go by the stunted pines",
		[4]= "Do without",
	},
},
first_dogs= {
	name= "Company",
	episode= {
		[1]= "Two dogs have been behind you since morning. When you stop, they sit. Each time they sit closer.",
		[2]= "One wears a length of rope. It was tied by an owner, with a loop so as not to chafe.",
		[3]= "The question of who gets which takes them the rest of the day.",
		[4]= "At a kilometre post they drop back. It seems their beat ends here.",
	},
	choice= {
		[1]= "Face them while you can choose the ground",
		[2]= "Throw one big bone and one small",
		[3]= "Keep walking and don't stop",
	},
},
road_hut= {
	name= "The trappers' hut",
	episode= {
		[1]= [[The door is propped with a stake. Matches, salt and groats on the table, and in charcoal on the wall: "Take one thing, leave another." A column of strokes runs below.]],
		[2]= "You lay the kindling so that it can be lit with one match and a stiff hand. You add a stroke.",
		[3]= "The shingles go on crooked, but the drip stops. You add a stroke.",
		[4]= "Nobody sees. You prop the door as it was.",
	},
	choice= {
		[1]= "Eat, and leave firewood",
		[2]= "Eat, and patch the roof",
		[3]= "Take it all",
	},
},
drift_timber= {
	name= "The cross",
	episode= {
		[1]= "A seamen's cross three times your height stands on a bare rise, the only timber within a day's walk. It leans. Somebody has tried an axe on its foot and given up.",
		[2]= [[Under the stones is a tin marked "For whoever sets it right". By the dates on the lid you are the fifth in two hundred years.]],
		[3]= "Excellent firewood. Further on you look back to take a bearing, and there is nothing to take it on.",
		[4]= "The slanting bar has its high end to the north. You are going the other way.",
	},
	choice= {
		[1]= "Set it straight and pack it with stones",
		[2]= "Finish the cut",
		[3]= "See where it points",
	},
},
warm_beacon= {
	name= "A warm spot",
	episode= {
		[1]= [[A finned drum lies by a navigation mark, and the ground round it is dry and warm. A tramp is basking against it. "Sit down," he says. "Second week, and it never asks for wood."]],
		[2]= "He fights, then he is sick, then he listens. You used to service these.",
		[3]= "He comes towards the smoke. With a fire, after all, there is something to look at.",
		[4]= "You know what it is; you used to service them. But it feels so good on your back.",
	},
	choice= {
		[1]= "Drag him off",
		[2]= "Light a fire well away and call him",
		[3]= "Warm yourself for a minute",
		[4]= "Shout what it is and go",
	},
},
}
