return {
-- Weathers: the name that the top bar shows and what it feels like
weatherName= "Weather",
radBg= "Background radiation",
remain= {
	brokeEnd= "Left",
},
weather= {
	clear= {
		name= "Clear",
		text= "A clean sky. You can see a long way, and so can they.",
	},
	rain= {
		name= "Rain",
		text= "The third day of it drumming on tin. Tracks are gone, powder is damp, but the barrels are full.",
	},
	slush= {
		name= "Mud season",
		text= "The road has you by the boots and won't let go.",
	},
	fog= {
		name= "Fog",
		text= "Milk down to the ground. The sounds are close. What makes them is anyone's guess.",
	},
	tail_wind= {
		name= "Tail wind",
		text= "For once the country gives you a push in the back and means no harm by it.",
	},
	fresh_breeze= {
		name= "Fresh breeze",
		text= "It has blown away the soot and the dust. The air tastes like childhood.",
	},
	dust_storm= {
		name= "Dust storm",
		text= "The sun went brown, then went out. There is sand everywhere, your teeth included.",
	},
	heat= {
		name= "Heat",
		text= "Tar sticks to your soles. The flask empties while you look at it.",
	},
	black_sky= {
		name= "Black sky",
		text= "Something is burning somewhere, and has been for a while. Noon looks like evening.",
	},
	radioactive_fallout= {
		name= "Fallout",
		text= "The rain leaves pale rings on your sleeves. Don't turn your face up to it.",
	},
	harvest_season= {
		name= "Harvest time",
		text= "The abandoned orchards are bent with apples. They don't mind who comes.",
	},
	barren_season= {
		name= "Lean weeks",
		text= "What grew has been eaten. What ran has gone thin.",
	},
	frost= {
		name= "Frost",
		text= "Branches crack like rifle bolts. You tire sooner and eat more.",
	},
	clear_winter= {
		name= "Winter sun",
		text= "Bright, quiet and twenty below.",
	},
	lull= {
		name= "Lull",
		text= "No wind, no birds. The snow lies like dust sheets on furniture.",
	},
	snowfall= {
		name= "Snowfall",
		text= "It snows so thick that your tracks last about a minute.",
	},
	aurora= {
		name= "Northern lights",
		text= "Green fire across the whole sky. The instruments lie. Your heart doesn't.",
	},
	fullMoon= {
		name= "Full moon",
		text= "The night is lit like a corridor. Nobody sleeps, and not only people.",
	},
	winter_fishing= {
		name= "Ice fishing",
		text= "Fish are moving in shoals under the ice and take anything.",
	},
	hunt_season= {
		name= "Hunting season",
		text= "The beasts have come down to the houses. The question is who is hunting whom.",
	},
	frost_myst= {
		name= "Frost haze",
		text= "The air glitters and stings your lungs. Beyond a hundred paces the world has not been drawn in.",
	},
	polar_night= {
		name= "Polar night",
		text= "The sun did not rise. It never said it would.",
	},
	polar_day= {
		name= "Polar day",
		text= "The sun walks round and round like a sentry nobody relieves.",
	},
	rad_snow= {
		name= "Glowing snow",
		text= "Lovely, dry, faintly luminous. Don't eat it.",
	},
	strong_frost= {
		name= "Bitter cold",
		text= "Spit rings when it hits the ground. One supper is no longer enough.",
	},
	dry_air= {
		name= "Dry air",
		text= "Lips split, and shots carry further.",
	},
	deep_snow= {
		name= "Deep snow",
		text= "In to the thigh, out again, in to the thigh. Three kilometres an hour is doing well.",
	},
	mandarin_madness= {
		name= "Mandarin madness",
		text= "A goods train of mandarins has come off the rails somewhere. Orange on white shows for miles.",
	},
	winter_breath1= {
		name= "Breath of winter",
		text= "The cold comes down from the north like a wall and doesn't ask who is home.",
	},
},
}
