-- What a search of open ground leads to, and the places that other events put on the map.
return {
queen_hive= {
	name= "The queen",
	episode= {
		[1]= "The hill is coated in wax from foot to summit. The taiga has been stripped for a day's walk all round. The guards at the entrance stand in ranks.",
		[2]= "A gallery leads down. Grubs sleep in the cells, and in one, set in something clear, is a man in a protective suit with a clipboard. A mother bee fills the passage.",
		[3]= [[A hall as warm as a cowshed. The queen is asleep. On her thorax, grown into the chitin, is a tag: "Progress. Specimen 1".]],
		[4]= "The hum stops. You hadn't known that you had been hearing it for the last two hundred kilometres.",
	},
	choice= {
		[1]= "Force the entrance",
		[2]= "Force the entrance",
		[3]= "Come back when you are ready",
		[4]= "Forget the way here",
		[5]= "Go through her",
		[6]= "Go through her",
		[7]= "Wake her",
		[8]= "Wake her",
	},
},
bee_line= {
	name= "The bee road",
	episode= {
		[1]= "Bees are flying over a clearing in two lanes, laden to the east, empty to the west. The grass beneath them is sticky.",
		[2]= "From the ridge you can see a yellow hill. All the roads in the sky meet there. You mark it on your map.",
		[3]= "There is a litre of honey in each bee. The traffic overhead doesn't pause.",
		[4]= "They chase you as far as a stream and get back in lane.",
	},
	choice= {
		[1]= "Find out where they take it",
		[2]= "Bring down the stragglers",
		[3]= "Wait in the bushes",
	},
},
marked_stash= {
	name= "Somebody's cache",
	episode= {
		[1]= "It all fits: three blazes, a stone, and under the turf the lid of a milk churn. A fishing line runs from the lid into the grass.",
		[2]= [[There is a grenade at the end of the line. The churn holds stores for one and a note: "If you aren't me, enjoy your meal".]],
		[3]= "A click, a hiss, silence. The fuse has got damp. In the churn everything is dry.",
		[4]= "The line slips. You have time to drop; the churn hasn't. One tin is left whole.",
	},
	choice= {
		[1]= "Follow the line and cut it",
		[2]= "Rope the lid and pull from behind the stone",
		[3]= "Hold the line with a finger",
		[4]= "Leave it for another time",
	},
},
dead_walker= {
	name= "A traveller",
	episode= {
		[1]= "He sat down under the bank to change his footcloths and there he stayed. One boot is off. Something white shows in the top of it.",
		[2]= "A plan on a tea wrapper: a stream, three trees, a cross. He was half a day short of the cross.",
		[3]= "You check whether your own boot rubs, and take care not to sit down.",
		[4]= "There was a knife under him. You keep the paper from the boot and lay the boot in with him.",
	},
	choice= {
		[1]= "Take out the paper",
		[2]= "Bury him first",
		[3]= "Let him be",
		[4]= "Copy the cross onto your map",
		[5]= "Put it back",
	},
},
wolf_in_trap= {
	name= "The trap",
	episode= {
		[1]= "The wolf has been in the trap for days; the earth is worn in a neat circle round it. It no longer pulls. It is watching your hands.",
		[2]= "It goes off on three legs and looks round. Its left ear is torn. It seems to be taking note of you too.",
		[3]= "It bites through your arm, not from malice but because it hurts. Then it lets go. One of its ears is torn.",
		[4]= "It doesn't look away. It weighs no more than an empty sheepskin coat.",
	},
	choice= {
		[1]= "Throw it meat, then open the trap",
		[2]= "Just open the trap",
		[3]= "Finish it",
		[4]= "Not your trap, not your business",
	},
},
bog_lorry= {
	name= "A roof in the bog",
	episode= {
		[1]= [[The corner of a van sticks out of the duckweed, with the letters "BRE". It is ten paces off, across what looks like a lawn.]],
		[2]= "There never was any bread in it. Benches run along the sides and the door has no inside handle. In the cab, under water, is an iron box.",
		[3]= [[Cartridges in grease, bandages in waxed paper. The waybill says "Load: 12 items".]],
		[4]= "The third tussock turns out not to be one. Half an hour later you crawl ashore, and it is the same shore.",
	},
	choice= {
		[1]= "Lay a causeway",
		[2]= "Jump from tussock to tussock",
		[3]= "The bread will be soggy anyway",
		[4]= "Dive",
		[5]= "Get back to dry ground",
	},
},
bandit_picket= {
	name= "The picket",
	episode= {
		[1]= "A lad in a greatcoat too big for him is warming himself at a brazier. He keeps his whistle in his mouth so as not to lose it. The others can be heard behind the wall.",
		[2]= "Not all of them came; some decided they hadn't heard.",
		[3]= [[He slides down the wall and shuts his eyes. "I was never here," he mutters round the whistle.]],
		[4]= "He snores, and the whistle goes off by itself.",
	},
	choice= {
		[1]= "Let him whistle",
		[2]= "Offer him cigarettes",
		[3]= "Wait for him to nod off",
		[4]= "Leave",
		[5]= "Stand and fight",
		[6]= "Run",
	},
},
}
