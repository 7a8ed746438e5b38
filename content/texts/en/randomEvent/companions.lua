-- How companions are won.
return {
raven_in_wire= {
	name= "A raven in the wires",
	episode= {
		[1]= [[A raven hangs head down from a broken wire. It is not struggling; evidently it has tried that. As you come near it says distinctly, "Duty officer speaking."]],
		[2]= "The ring on its leg bears the number of a weather station. The raven shakes itself, walks once round you and climbs on to your pack. You seem to have been taken on.",
		[3]= "It gets through your palm twice. Then it follows you from pole to pole, and in the end comes down on your pack and puts a rusty screw into your hand.",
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
		[2]= "It eats without taking its eyes off you. When you set out it gets up and follows. By noon the ten paces are three.",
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
		[3]= "The belt has long since sunk into the fur. You work at the buckle, and he bears it, and waves you off only once. When you come round he is standing over you with the bowl in his mouth.",
	},
	choice= {
		[1]= "Give him condensed milk",
		[2]= "Loosen the belt",
		[3]= "Go round",
	},
},
}
