-- The rehearsal of the fire brigade, and those who are to be fetched for it.
return {
fire_band= {
	name= "The fire brigade's band",
	episode= {
		[1]= [[In the largest room, under a row of firemen's helmets, a man in a bandmaster's cap is conducting empty chairs. He taps the stand. "Clarinet, early again." Then, without turning round: "Three of them live in this town. Nobody has dismissed them."]],
		[2]= "You listen to the rests. After an hour you know where the drum comes in, and you catch yourself missing it.",
		[3]= [[Three parts, ironed flat. "Rehearsal is at six," he says. "It has been at six since eighty-three."]],
		[4]= "He nods, turns back to the first page and taps the stand. The chairs, it appears, are ready.",
		[5]= "They play, few as they are. He beats out every rest to the end, and nobody hurries past the places where somebody is missing.",
		[6]= "It is the march for driving out to a fire. In the third bar the girl's clarinet goes wrong, and for a moment the baton hangs in the air. That is where her father always went wrong. The bandmaster turns the page.",
		[7]= [[A cushion lies on the clarinet's chair. "She would sit too low," he says without turning round.]],
	},
	choice= {
		[1]= "Take the parts round",
		[2]= "Sit down and listen",
		[3]= "Close the door quietly",
		[4]= "Say that nobody is coming",
		[5]= "Begin with those who came",
		[6]= "Begin",
		[7]= "Fetch the others",
	},
},
band_player= {
	name= "The bandsman",
	episode= {
		[1]= [[The tuba serves as a stovepipe and draws splendidly. Its owner sits under it in felt boots. "If I come, I freeze," he says.]],
		[2]= "The drummer went deaf on the day the sirens stopped. He is tapping out the march with two spoons, and gets it right. He hands the part back: he won't hear when to come in.",
		[3]= "The clarinettist died two winters ago. His daughter is eleven and knows the part through the wall, mistakes and all. The clarinet is longer than her arms.",
		[4]= "He carries the tuba under his arm, bell down, and leaves a trail of soot behind him.",
		[5]= [[He looks at the sheet for a long time. "So that's what the baton is for," he tells the whole building, and reaches for the drum on top of the wardrobe.]],
		[6]= "First she asks you to knock on the wall, three times. That was how her father let her know that he was starting.",
	},
	choice= {
		[1]= "Fit him a proper stovepipe",
		[2]= "Say that he is the only one missing",
		[3]= [[Write on the part: "Watch the baton"]],
		[4]= "Ask her to come",
		[5]= "Six o'clock, then",
		[6]= "Say it has been put off till Thursday",
	},
},
}
