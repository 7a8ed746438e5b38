-- What is met on the eastern roads in winter.
return {
bell_in_blizzard= {
	name= "The blizzard",
	episode= {
		[1]= "The blizzard comes all at once; you can't see your own hand. Somewhere a rail is being struck. A riderless horse walks confidently past, the other way.",
		[2]= "The horse brings you to a gate. A woman runs out, looks at you, at the empty saddle, and asks you in all the same.",
		[3]= "The man striking the rail is the horse's owner; his leg is broken. You shelter him till his people come. He keeps saying the horse is a fool.",
		[4]= "The rail hangs alone on a post, and it is the wind that strikes it. You walk round the post until the wind drops.",
		[5]= "It is warm and quiet under the snow. When you dig out there is a fence thirty paces off.",
	},
	choice= {
		[1]= "Take hold of its tail",
		[2]= "Make for the ringing",
		[3]= "Lie down and be snowed over",
	},
},
ice_convoy= {
	name= "The ice road",
	episode= {
		[1]= "A lorry has gone through the ice with its back wheels and is freezing in. The driver is burning his spare tyre, the last one. The load is salt for three settlements.",
		[2]= "The lorry comes out with a piece of river on its axle. The driver can't unclench his hands from the wheel and thanks you on the horn, with his forehead.",
		[3]= "The salt eats the ice in an hour. It takes a third of the load. The driver goes on with his lips moving: he is choosing a settlement.",
		[4]= "He counts the logs out into hours. They will last until the next lorry, if there is one.",
	},
	choice= {
		[1]= "Chop the wheels free",
		[2]= "Tip the load under the wheels",
		[3]= "Leave him firewood",
		[4]= "Move on before you freeze too",
	},
},
drivers_word= {
	name= "Word on the road",
	episode= {
		[1]= [[A lorry you don't know stops of its own accord. The driver checks you against a slip of paper on his visor: your description and the words "give a lift". It is a copy of a copy.]],
		[2]= "The heater hums and it smells of diesel. For the first time in a long while you dream of nothing.",
		[3]= "He hands over the spares without haggling. The way he heard it, you carried that lorry out of the ice in your arms.",
	},
	choice= {
		[1]= "Sleep in the cab while he does repairs",
		[2]= "Ask for spares",
	},
},
frozen_sitter= {
	name= "The sitter",
	episode= {
		[1]= "A man sits by the path in his shirt, white with frost. His sheepskin is neatly folded beside him; at the end the freezing always feel hot. The rime on his lashes has melted a little.",
		[2]= "He comes round and weeps at the pain in his hands. He says it had been so nice, and that he won't forget this. He doesn't say in what sense.",
		[3]= "He turns pink, smiles, and dies in a quarter of an hour. The blood has left the heart for the skin. There was a poster about it at the station.",
		[4]= "At some point you realise that for a long time you have been listening only to your own heart.",
		[5]= "You try not to look at his lashes. It could have been the sun.",
	},
	choice= {
		[1]= "Warm him by degrees",
		[2]= "Pour spirits into him",
		[3]= "Warm him with your body",
		[4]= "Take the sheepskin",
	},
},
wolf_escort= {
	name= "The escort",
	episode= {
		[1]= "The wolves have followed since morning, in your tracks, which is easier for them. When you stop, they sit. The snow ahead gets deeper.",
		[2]= "Under the fur they are all ribs. You go on alone and keep looking round.",
		[3]= "The old she-wolf stops at the rags; she remembers. The young ones can't see what the matter is, but they obey.",
		[4]= "After some thought they go ahead. Now they break trail and you follow. Further on there is some elk left for you.",
		[5]= "They step off the track too, on both sides of you.",
	},
	choice= {
		[1]= "Face them while you have the strength",
		[2]= "String up red rags",
		[3]= "Step aside and let them by",
		[4]= "Put your back to a tree",
		[5]= "Climb it",
	},
},
fish_kill= {
	name= "Winterkill",
	episode= {
		[1]= "The lake is suffocating under its ice. One old man is chopping holes, and the fish stand in them mouths up, thick enough to ladle. He doesn't ladle, and advises you not to.",
		[2]= "Forty holes, a sheaf of reeds in each. The fish sink away. The old man feeds you last year's fish, fairly caught.",
		[3]= "The fish don't struggle. The old man walks round you as he would a stump and starts the next hole.",
	},
	choice= {
		[1]= "Break ice with a crowbar",
		[2]= "Take turns with his ice pick",
		[3]= "Ladle them out",
		[4]= "Walk on",
	},
},
milk_discs= {
	name= "The winter market",
	episode= {
		[1]= "The goods are laid out on a sledge: milk frozen in discs, cabbage soup in discs, fish upright like firewood. The woman serves with an axe. One disc has a lucky coin in it, but she forgets which.",
		[2]= "The coin is a tsar's gold piece. She says she meant to put in five kopecks, but there are none left.",
		[3]= "No coin, but there is a bay leaf. She says that means a letter is coming.",
		[4]= "In three hours the only customer is a sable. You serve him on credit.",
	},
	choice= {
		[3]= "Take a disc at random",
		[4]= "Mind the stall while she warms up",
		[5]= "Walk on",
	},
},
steaming_den= {
	name= "The breathing hole",
	episode= {
		[1]= "Steam rises from under a fallen root, and the snow round the hole is yellow. A boy stands by it with his father's gun. There are five mouths at home and one cartridge in the gun, and he has been standing there a good while.",
		[2]= "He fired when it was all over, at the sky. You agree between you that it was his shot that did it.",
		[3]= "He follows you, explaining all the way that he wasn't afraid. You let the hammer down yourself; his finger has frozen to the trigger.",
		[4]= "A hare is caught before you leave. The boy works out how many hares make a bear and decides to let the bear sleep.",
		[5]= "You go a kilometre, waiting for the shot. After two there still hasn't been one.",
	},
	choice= {
		[1]= "Do it for him",
		[2]= "Give him some tins and take him away",
		[3]= "Teach him to set snares",
		[4]= "Leave quietly",
	},
},
calendar_feud= {
	name= "What day it is",
	episode= {
		[1]= "The settlement has two calendars. On one side of the street it is New Year today; on the other, in three days. The neighbours aren't on speaking terms because of it. As a newcomer, you are asked to judge.",
		[2]= "You are seated under the New Year tree. In the window opposite, children watch across the street until they are pulled away.",
		[3]= "You know the log by heart. It appears that both sides are wrong, and badly. The whole street runs you out together, united for the first time in five years.",
		[4]= "Nobody had thought of that. It is resolved that the days between shall be holidays too.",
	},
	choice= {
		[1]= "Say it is today",
		[2]= "Reckon it from the station log",
		[3]= "Propose celebrating both",
	},
},
}
