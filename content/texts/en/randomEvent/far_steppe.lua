-- What is met on the road across the steppe.
return {
dry_fleet= {
	name= "The fleet on the sand",
	episode= {
		[1]= "Trawlers stand in the sand, a hundred kilometres from water. One is having its side painted. The captain says nobody irrigates the cotton any more, so the sea is bound to come back.",
		[2]= "The diesel starts. The screw throws sand and the crew stand at their posts. After a minute the captain rings Stop and goes into the wheelhouse alone.",
		[3]= "One bottle goes round. With the other the captain tops up the compass.",
		[4]= "The captain takes you to the bow and shows you a white splash on the rail. A gull.",
	},
	choice= {
		[1]= "Look at the engine",
		[2]= "Share your water",
		[3]= "Ask if there are any signs",
	},
},
fallen_stage= {
	name= "The rocket stage",
	episode= {
		[1]= "A shepherd keeps his sheep in half a rocket stage. Another came down only this spring, and he can't think who is still launching them. No grass grows round it and it smells of herring.",
		[2]= "The metal is light and a file won't bite it. The tank bears an inspector's stamp. The year on it is last year.",
		[3]= "Your breath lasts for one hatch. A pipe drips on your sleeve, and that is the end of the sleeve.",
		[4]= "The shepherd thought the lambs were dying of the evil eye and hasn't spoken to his brother for three months. Now he will have to ride over.",
	},
	choice= {
		[1]= "Saw at it in a gas mask",
		[2]= "Hold your breath and wrench it off",
		[3]= "Move his sheepfold further off",
		[4]= "Pass to windward",
	},
},
grass_fire= {
	name= "Grass fire",
	episode= {
		[1]= "A fox and a hare run past you side by side. Behind them the horizon is smoke from end to end. The wind is in your face.",
		[2]= "You lie on hot ash and the fire goes by on both sides. Raising your head, you find a bustard next to you. You part without a word.",
		[3]= "Something like a goods train passes over your back. The end of the shovel handle, left outside, is still glowing.",
		[4]= "The fire turns out to be five paces deep. Eyebrows grow back.",
		[5]= "The hare knew of a salt flat. Everybody is there already, and nobody is eating anybody.",
	},
	choice= {
		[1]= "Burn yourself a patch",
		[2]= "Dig in",
		[3]= "Run through it",
		[4]= "Follow the hare",
	},
},
guest_right= {
	name= "The guest",
	episode= {
		[1]= "In the yurt you are given the place of honour and asked nothing. Your host goes out with a knife. A sheep bleats beyond the felt, and you can hear that it is the only one.",
		[2]= "From the way the children eat you understand: without a guest the sheep couldn't have been killed. The wife thanks you with her eyes only.",
		[3]= "Your host respects the vow and puts the knife away. You drink plain tea. The youngest boy stares at you the whole time without blinking.",
		[4]= "He says it is a barbarous custom, but one can't argue with a guest. On parting he ties a red cord to your strap with a particular knot.",
	},
	choice= {
		[1]= "Accept the meal",
		[2]= "Say you have taken a vow against meat",
		[3]= "Say that where you're from, the guest cooks",
	},
},
red_cord= {
	name= "The red cord",
	episode= {
		[1]= "Riders close round you and are already sharing out your boots. The eldest notices the cord on your strap and spits with vexation. It appears you are his uncle.",
		[2]= "You are fed and given presents, with an old man consulted on the amounts. Somebody mutters that this is the third uncle in a month.",
		[3]= "He dismounts to listen. Then he hands over his cartridges, so that you can tell his mother you saw him without any.",
		[4]= "The horses scatter. Every bridle has the same cord.",
	},
	choice= {
		[1]= "Accept the honours due",
		[2]= "Give your nephew a talking-to",
		[3]= "Disown him",
	},
},
grain_tower= {
	name= "The grain elevator",
	episode= {
		[1]= "The elevator is in sight for a day's walk. The top bin still has grain: it trickles from a crack one seed at a time. Three people sit below with mugs, taking turns.",
		[2]= "In five hours you learn everything about everybody. By their reckoning the grain will last ninety years.",
		[3]= "The grain comes in a river, straight into the mud, and there is nothing to stop it with. The three stand holding their mugs. Birds are already coming from all over the steppe.",
		[4]= "The rats have had nearly all of it; there are three weeks left. When you come down you say there's plenty.",
	},
	choice= {
		[1]= "Join the queue",
		[2]= "Widen the crack",
		[3]= "Go up the inside",
		[4]= "Walk on",
	},
},
stone_woman= {
	name= "The stone woman",
	episode= {
		[1]= [[A stone woman with a bowl stands on the mound. The bowl holds cartridges, matches, a tablet. Charcoal on her belly says "If you need, take. If you have, leave".]],
		[2]= "Nobody is looking. You explain aloud what you need it for, all the same.",
		[3]= "You stand the bottles on the north side and cover them with a stone. The pack is lighter, and it worries you until evening.",
		[4]= "The mound was robbed a thousand years before you. The robber is still here, under a slab, with one plaque in his fist.",
	},
	choice= {
		[1]= "Take",
		[2]= "Leave water",
		[3]= "Dig into the mound",
		[4]= "Sit in her shade",
	},
},
bottle_owner= {
	name= "Two bottles",
	episode= {
		[1]= "A woman resting by the road is looking not at you but at your footprint. She saw the same crooked heel by the mound, when she crawled there with her son. She still carries the bottles.",
		[2]= "She nods at the bushes, where somebody is breaking firewood and whistling out of tune. There is no refusing the bundle.",
		[3]= "She asks how the owner of the boots died. You say that it was easy. She gives you soup, in his place.",
	},
	choice= {
		[1]= "Ask about the son",
		[2]= "Say the boots were somebody else's",
	},
},
clay_pan_race= {
	name= "The race",
	episode= {
		[1]= "Racers have marked out a clay pan and sit about fuming. The race is in its third day: each time, everybody saw their own man win. An outsider is needed.",
		[2]= "A girl on a moped comes first. Second, by half a wheel, is the chief. He takes off his goggles and waits to hear what you say.",
		[3]= [["That's my girl," says the chief, and turns away so that his face won't be seen. For three days his men wouldn't let him lose to her.]],
		[4]= "The chief says nothing, but there was money on him. Several men are unwinding chains.",
		[5]= "They pour you some petrol. The girl wheels her moped behind a rock and adjusts something there for a long time.",
		[6]= "The result stands. The girl rides a lap of honour among the fallen.",
	},
	choice= {
		[2]= "Stand at the finish",
		[3]= "Plead poor eyesight",
		[4]= "Name the girl",
		[5]= "Name the chief",
		[6]= "Stand by it",
		[7]= "Review the decision",
	},
},
}
