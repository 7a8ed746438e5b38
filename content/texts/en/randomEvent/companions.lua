-- How companions are won, and what they are like on the road.
return {
raven_in_wire= {
	name= "A raven in the wires",
	episode= {
		[1]= [[A raven hangs head down from a broken wire. It is not struggling; evidently it has tried that. As you come near it says distinctly, "Duty officer speaking."]],
		[2]= "The ring on its leg bears the number of a weather station. The raven shakes itself, walks once round you and climbs onto your pack. You seem to have been taken on.",
		[3]= "Its beak gets through your palm twice. Then it follows you from pole to pole, and in the end comes down on your pack and puts a rusty screw into your hand.",
	},
	choice= {
		[1]= "Cover it with a rag and untangle it",
		[2]= "Untangle it with bare hands",
		[3]= "Walk on",
	},
},
wolf_at_the_fire= {
	name= "One wolf too many",
	episode= {
		[1]= "A young wolf is lying ten paces from where you slept. Its flank is torn, and its own kind did it. It neither comes nor goes.",
		[2]= "It eats without taking its eyes off you. When you set out it gets up and follows. Before long the ten paces are three.",
		[3]= "You sit, it lies. In the fourth hour it crawls up, sniffs your boot and lays its head beside it with a sigh. The decision was not yours.",
	},
	choice= {
		[1]= "Throw it some meat",
		[2]= "Sit down and wait",
		[3]= "Drive it off",
	},
},
trial_plot= {
	name= "Plot number nine",
	episode= {
		[1]= [[Behind the fence of a research station everything has dried up except one pumpkin. Its label says, "Progress. Do not water." The pumpkin turns slowly towards your flask.]],
		[2]= "The water is gone at once. A light comes on inside the pumpkin, and the stalk snaps. It catches up with you at the gate.",
		[3]= "You carry water from the ditch, bucket after bucket. After the ninth the pumpkin hiccups, lights up and rolls out of the gate. There it waits.",
	},
	choice= {
		[1]= "Water it from your flask",
		[2]= "Carry water from the ditch",
		[3]= "Do as the label says",
	},
},
fur_farm= {
	name= "The fur farm",
	episode= {
		[1]= "The cages were opened long ago, all but one. In it sits an arctic fox: she went in after somebody's cache, and the door fell shut. The cache has been eaten.",
		[2]= "She takes the fish and is gone. A kilometre further on, your pack feels rather heavy. She is asleep in the top of it.",
		[3]= "She shoots out like a cork and takes your mitten with her. You chase her until you have to sit down. Then she sits down too. She liked that game.",
	},
	choice= {
		[1]= "Open the cage and offer a fish",
		[2]= "Just open it",
		[3]= "Leave her there",
	},
},
winterers_bear= {
	name= "The foster child",
	episode= {
		[1]= [[By an empty hut sits a polar bear cub the size of a calf. He has a navy belt round his neck and a bowl in front of him. On the door, in chalk: "Gone for supplies. His name is Bosun. Don't shoot." The chalk is last year's.]],
		[2]= "He opens the tin himself, with one claw. Then he picks up the bowl and comes to stand beside you. He looks back at the door only once.",
		[3]= "The belt has long since sunk into the fur. You work at the buckle, and he bears it, and only once swats you away. When you come round he is standing over you with the bowl in his mouth.",
	},
	choice= {
		[1]= "Give him condensed milk",
		[2]= "Loosen the belt",
		[3]= "Go round",
	},
},
raven_forecast= {
	name= "The forecast",
	episode= {
		[1]= [[The raven on your pack ruffles up, clears its throat and says distinctly, "Precipitation."]],
		[2]= [[You have just crawled under a fir when it starts. The hailstones are the size of eggs, and one goes clean through a road sign. After an hour the raven puts its head out. "Over and out," it says.]],
		[3]= [["Wind westerly, light," it says. The voice is your own. So somebody was listening to the reports after all, if only a raven.]],
		[4]= "The first hailstone takes your hat off. The raven sits under the flap of your coat and refrains from comment.",
	},
	choice= {
		[1]= "Believe the duty officer",
		[2]= "Ask about the wind",
		[3]= "Walk on",
	},
},
wolf_old_pack= {
	name= "The old pack",
	episode= {
		[1]= "Five wolves are standing on the rise. Yours has stopped beside you. One of the five holds its head just as he does, and he looks at it for a long time.",
		[2]= "He goes up to them. They sniff him over, the old scar too, and one lowers its ears. Before long he is three paces from you again. He smells of strangers and sleeps badly.",
		[3]= "The wolves eat, and keep you company a long way, on the other side of the road. Nothing else comes near you.",
		[4]= "He comes at once. It is you who looks back.",
	},
	choice= {
		[1]= "Let him go to them",
		[2]= "Throw them some meat",
		[3]= "Whistle and walk on",
	},
},
fox_larder= {
	name= "The larder",
	episode= {
		[1]= "The arctic fox is digging by the roadside, very much in earnest. In the hole are your spare mitten, two eggs, a doorbell and somebody's medal.",
		[2]= "She lets you. Now you have both mittens and no left boot. The boot turns up later, in your path.",
		[3]= "She takes the fish out, thinks, and buries it deeper. Then she fetches something from another hole, one that you weren't supposed to know about, and puts it down in front of you.",
		[4]= "You admire the view. When you turn round there is no hole and never has been. She walks beside you with earth on her nose.",
	},
	choice= {
		[1]= "Take the mitten back",
		[2]= "Add a fish",
		[3]= "Look the other way",
	},
},
pumpkin_root= {
	name= "A root",
	episode= {
		[1]= "In the morning the pumpkin doesn't follow. Overnight it has put down a root, not a long one, and it is looking the other way.",
		[2]= "By noon it is in flower. By evening it has thought things over: it pulls up the root, shakes off the earth and rolls to the road. Where it stood lie a few small vegetables, unlit. Those may be eaten.",
		[3]= "It makes no sound, it only goes dark. All day it rolls behind you unlit. Towards evening you apologise, feeling a fool, and the light comes on.",
		[4]= "You have gone a kilometre when something comes rolling after you, alight and out of breath.",
	},
	choice= {
		[1]= "Water it and wait",
		[2]= "Cut the root",
		[3]= "Say goodbye to it",
	},
},
bear_supplies= {
	name= "Gone for supplies",
	episode= {
		[1]= "A sledge stands across the road, loaded with condensed milk. The man in the traces sat down to rest a year ago. The bear puts his bowl in front of him and waits.",
		[2]= "The bear doesn't touch the milk. He pushes the bowl across to the man. The three of you sit there a long time. Then he picks up the bowl and comes with you.",
		[3]= [[The bear digs too, and better than you. On the board you chalk: "Came back with the supplies." He sniffs at the chalk and then lies down on the grave for a while, carefully.]],
		[4]= "He lets himself be led. Then he is gone, and the bowl with him. Later both are back, and the bowl has been licked clean.",
	},
	choice= {
		[1]= "Open a tin for the bear",
		[2]= "Bury the man",
		[3]= "Lead the bear away",
	},
},
}
