-- The side quests of Siberia and the far east.
return {
klops_start= {
	episode= {
		[1]= [["The bugs have to go. Soon." The keeper of the lodging house glances at a lodger in a good overcoat, drinking tea by the stairs. "Seven years they were no bother, and now they've got to go. There were smoke grenades in the civil defence store."]],
	},
	choice= {
		[1]= "Go to the store",
	},
},
klops_store= {
	name= "The civil defence store",
	episode= {
		[1]= "Everything that might have saved the town is here as listed, in its factory grease. The key was with a man who had gone to lunch.",
		[2]= "On the watchman's cot the bugs have dried to flakes. One is still alive. It climbs onto your hand, stands a moment, and gets off.",
	},
	choice= {
		[1]= "Wrench off the lock",
		[2]= "Crawl in by the air duct",
	},
},
faina= {
	episode= {
		[1]= [["Later. He's looking."]],
		[2]= [[She takes you into the linen room and pushes up your sleeve. "Not a bite. I thought so. They won't eat your sort. And that one in the overcoat asks everybody each morning how they slept. Two have been taken already. My granddaughter is coming to stay. She had the fever, and she sleeps well too."]],
		[3]= "Next morning he asks how they slept, and forty people say beautifully. He looks at his notebook for a long time. He hasn't that much flour.",
		[4]= [[It comes to a litre jar. Next morning the lodger comes down fresh, without a mark on him. "And how did you sleep?" Faina asks loudly. He puts down his glass. By noon he has left town.]],
		[5]= [["I've put the price up, with no bugs. That's my granddaughter under the table, doing her sums."]],
		[6]= [["Turning in his own kind so nobody would look at him. He left the overcoat. I'll cut it down for the child."]],
	},
	choice= {
		[1]= "Smoke out the bugs",
		[2]= "Collect them and move them to his room",
	},
},
chickens_start= {
	episode= {
		[1]= [["At the plant they're the size of calves now, and the temper on them. But I put it down to upbringing. Bring me eggs that have been sat on. Carry them in your shirt. And mind they don't hatch on you."]],
	},
	choice= {
		[1]= "Go to the poultry plant",
	},
},
chickens_plant= {
	name= "The poultry plant",
	episode= {
		[1]= "The nest is in the back of a tipper lorry. A cock paces beside it, looking at you with one eye and then the other. Somebody's sleeve is stuck on his spur.",
		[2]= "Seven eggs, and warm. You button up and walk as if with a full basin. Somebody is knocking quietly in one of them.",
	},
	choice= {
		[1]= "Walk straight up",
		[2]= "Lay a trail of grain the other way",
		[3]= "Wait until they roost",
	},
},
pasha= {
	episode= {
		[1]= [["I've washed the little trough and all."]],
		[2]= [["Don't take them out, they'll chill. Walk about a bit more. Only when they cheep, don't look them in the eye."]],
		[3]= [[You set the chicks on the floor and step back. They run after you. You go out, and they throw themselves at the door. "You looked," says Auntie Pasha. "That's it, mother. Now they won't eat without you."]],
		[4]= [[You tap a finger in the millet until they understand. You leave at night, in your socks. "They'll forget," whispers Auntie Pasha. "A week and they'll forget." You ask what about seven years. She says hens don't live that long.]],
		[5]= [[All seven climb into it and go quiet. "They don't need much," says Auntie Pasha. "The smell, and somebody to tell them you're coming back."]],
		[6]= [[Seven leggy adolescents come pelting silently across the yard. "Well, look at that," says Auntie Pasha. "They do remember."]],
	},
	choice= {
		[1]= "Stay and teach them to peck",
		[2]= "Leave them a footcloth",
	},
},
gas_generator_start= {
	episode= {
		[1]= [["A wood-gas generator. Tip in wood blocks and off you go. I made one in the camp in fifty-two, it's there yet. Take it off and we'll copy it." The people round about keep a respectful silence: Stepan Ilyich did time, as everyone knows.]],
	},
	choice= {
		[1]= "Find the camp",
	},
},
gas_generator_camp= {
	name= "The labour camp",
	episode= {
		[1]= "The huts have sunk into the moss up to their windows. The lorry stands by the guardhouse, with two riveted drums behind the cab. The workmanship makes you want to take off your cap.",
		[2]= [[Inside the lid is punched: "Made by J. Kalnins, prisoner. To Styopka the guard: LOWER damper first, you fool, or you'll gas yourself. Thanks for the bread."]],
	},
	choice= {
		[1]= "Undo the bolts",
		[2]= "Knock the bolts off with a stone",
	},
},
stepan= {
	episode= {
		[1]= [["Left from the guardhouse. I know every tussock, you got a good view from up there. From the top bunk, I mean."]],
		[2]= [[He opens the lid alone, in the garage. Clearly he never knew of the writing: the prisoners always did the filling. "I was nineteen. I once said 'when I was in the camp', and they took it wrong. And poured me a drink."]],
		[3]= [["March fifty-three, pneumonia. A month too soon." His finger goes over the last four words. "I gave him bread once. Once. People are coming to look tomorrow. The file's over there."]],
		[4]= [["A man I knew made it," he says next morning. "I only stood by." It is the exact truth. The engine catches on the second try.]],
		[5]= [[Next morning he reads it aloud, all of it. "Styopka is me." Nobody says anything. He opens the lower damper, and the engine catches.]],
		[6]= [["We've riveted four. People call them kalnies. I swept up the filings, they're in a little box."]],
		[7]= [["They've stopped pouring me drinks. Every other one says hello." He is splitting blocks. "But I sleep better."]],
	},
	choice= {
		[1]= "Ask what became of Kalnins",
		[2]= "File off all but the name",
		[3]= "Put the file back",
	},
},
karantin_start= {
	episode= {
		[1]= [["Take the rations to quarantine. Three arrivals, suspected cases. Wear the suit, leave the food at the door, no conversation." The rations aren't regulation: there are pancakes on top, wrapped in a tea towel.]],
		[2]= [["And see whether the man is coughing. He has a weak chest. By the look of him."]],
	},
	choice= {
		[1]= "Take the rations",
	},
},
karantin_bus= {
	name= "The quarantine",
	episode= {
		[1]= "Quarantine is forty days. There are a hundred and sixty-two strokes on the side of the bus. Behind the wire a vegetable bed has been dug, a young woman is washing clothes, and a boy of three is pushing a tin about.",
		[2]= [[The man unwraps the towel. "With onion. She remembers." He doesn't eat. "They told me Omsk was gone. I was four years on my own, truly. And there she was at the intake, in a mask. She looked at the three of us and said: quarantine."]],
		[3]= [["The wire's only on a nail, we could have gone long ago. Tell her I'll wait as long as she needs. Only the boy could do with felt boots before it gets cold."]],
	},
	choice= {
		[1]= "Enter into conversation",
		[2]= "Ask if there is a message",
	},
},
inna= {
	episode= {
		[1]= [["The pancakes will get cold."]],
		[2]= [["You conversed," she says, after one look. The release form lies filled in, all but the date. "While he's in there, he has come back to me and is merely ill. You're looking for somebody too. Have you thought what happens if you find them?"]],
		[3]= [["And you're going anyway." She puts in the date. You walk to the bus together. At the wire she takes off her mask, and he says: "You've cut your hair."]],
		[4]= [["What size?" She reaches down a small pair from the cupboard, unworn, bought once to be grown into. She puts the form in the left one. "You take them. I can't yet."]],
		[5]= [["They are well and in work. The boy is brought for check-ups." She straightens her instruments. "More often than necessary. I prescribe it."]],
		[6]= [["You conversed," she says, after one look. The release form lies filled in, all but the date. "While he's in there, he has come back to me and is merely ill. You found yours, I hear. Were they the same?"]],
		[7]= [["And still you go home to them." She puts in the date. You walk to the bus together. At the wire she takes off her mask, and he says: "You've cut your hair."]],
	},
	choice= {
		[1]= "Say you have",
		[2]= "Tell her about the boots",
		[3]= "Shake your head",
	},
},
photo_album_start= {
	episode= {
		[1]= [["The doctor says my eyes may go any day. For seven years I didn't go for the album, I kept thinking it was too soon. Blue plush, in the sideboard. I want to get it properly by heart. It's all I shall have to look at."]],
	},
	choice= {
		[1]= "Fetch the album",
	},
},
photo_album_flat= {
	name= "The flat with no roof",
	episode= {
		[1]= "There is sky above the sideboard. The album is in its place, fat with water. The corners hold forty neat white rectangles.",
		[2]= "Nothing comes up. One picture has kept a corner: somebody's sandal.",
	},
	choice= {
		[1]= "Dry it leaf by leaf over a fire",
	},
},
semyon= {
	episode= {
		[1]= [["I can still see the window today. Don't hurry, but do go."]],
		[2]= [[He turns the wrong way. "It went yesterday. Never mind. You shall tell me." He strokes the plush and opens the first page. "Well, who's here?"]],
		[3]= [[A woman on a blue porch, squinting. A little girl in a tub. The same girl on a sledge, with a front tooth out. He listens to all forty. "I had sons," he says. "But don't stop. What is her name?"]],
		[4]= [[He is silent, then feels for the corners. "This is Gagra. Roza is cross that I take so long to focus. This is Misha with the bugle." By the tenth page you catch yourself leaning over to see.]],
		[5]= "The neighbours are sitting round him. They borrow the album in turn now, for an evening, and each shows his own people.",
	},
	choice= {
		[1]= "Tell him",
		[2]= "Say the pictures have washed away",
	},
},
bear_start= {
	episode= {
		[1]= [["Two carters in a month. And the brute doesn't even hide: comes out at post forty, stands up full height and goes like this with its paws. The men won't drive. Bring me the hide and you won't be sorry."]],
	},
	choice= {
		[1]= "Go to the post",
	},
},
bear_post= {
	name= "Post forty",
	episode= {
		[1]= "The bear comes out at once, grey and thin. He stands, holds out his paws and, treading on the spot, rides in a circle on a bicycle that isn't there. Then he bows. His teeth have been filed down.",
		[2]= "He sits and waits for sugar. In the mud behind him is another track, twice as wide, and fresh. That other one worked out long ago that wagons stop at this post.",
		[3]= "When it is over the old one creeps out from under the bridge and bows again, to be safe. He follows you all the way to the gate.",
		[4]= "He walks as long as you clap. By evening your palms are burning. The wagons have no cause to stop at the post now, and the other bear has nothing to wait for.",
		[5]= "He takes the gun for a prop and, as he was taught, falls just before the shot. You have to fire again.",
	},
	choice= {
		[1]= "Clap",
		[2]= "Wait for the other bear",
		[3]= "Lead the performer off the road",
		[4]= "Shoot the one they are paying for",
	},
},
darya= {
	episode= {
		[1]= [["Three trains of wagons standing idle. Kansk is running out of salt."]],
		[2]= [["Well? Where's the hide?"]],
		[3]= [[She goes out with her carbine. The bear rides. "Gosha," says Darya, in somebody else's voice. "They took us to see you in third form." Somebody is already wheeling a bicycle out of the store.]],
		[4]= "She finds the place on the neck worn by a spangled collar; one spangle is still there. She pays as promised. She hears about the second track without looking at you.",
		[5]= [["He performs on Sundays. Eats like a horse. I've put him on the books as a horse."]],
		[6]= [["We drive through without stopping. The carters throw sugar at the post, the fools."]],
		[7]= [[She lays her forearm along the paw, and the paw is longer. "That's him." Then she looks out at the gate, where somebody sits waiting for sugar. "Gosha," says Darya, in somebody else's voice.]],
	},
	choice= {
		[1]= "Say it's outside the gate, sitting down",
		[2]= "Unroll the hide",
		[3]= "Unroll the other one's hide",
	},
},
hes_start= {
	episode= {
		[1]= [["The Bratsk line has been dead for seven years. But since spring the needle jumps every evening, at nineteen hundred hours. Three times." He shows you the log. "That's not induction. That's somebody at a switch. In the manual, three means 'send a crew'. It's a week on foot."]],
	},
	choice= {
		[1]= "Say you are the crew",
	},
},
oleg= {
	episode= {
		[1]= [["It jumped again. I do answer, only I've nothing to answer with."]],
		[2]= "A bulb is burning above the desk. Oleg sits under it in dark glasses and won't let anybody switch it off.",
	},
},
hes_dam= {
	name= "The Bratsk dam",
	episode= {
		[1]= [[The water stands level with the crest. "Just you? Well, so be it. The gates have been shut since the war; one more flood and it goes over the top. Two of us can lift them." A woman in a padded jacket leads you to the other side. Below, in the dry riverbed, chimneys are smoking.]],
		[2]= [["I've been. They won't listen to me." She buttons her jacket. "They're from Padun. I have flooded them once already, in sixty-one. With a brass band."]],
	},
	choice= {
		[1]= "Ask whether they know",
	},
},
hes_village= {
	name= "New Padun",
	episode= {
		[1]= [["We know. She said it was necessary then, too." The old man is sharpening a stake. "We moved the houses, but they wouldn't let us move the graves, there wasn't time. Thirty years my mother's been under water. We're not going again. Let her flood us, we'll be nearer."]],
		[2]= [["On the rise. On a calm day you can touch the belfry with an oar." You work out on a chip of wood how far the water will drop, and show him. He looks for a long time. Then he shouts across the street for them to harness up.]],
		[3]= [[The logs still have their numbers from last time. At the third course he can stand it no longer: "Not fourteen there, that goes under the window." By night everybody is at it.]],
	},
	choice= {
		[1]= "Ask how high the graveyard stood",
		[2]= "Start taking his house down, without a word",
	},
},
hes_gates= {
	name= "The Bratsk dam",
	episode= {
		[1]= "The winch has two handles. One is polished bright: Tamara Ivanovna has been trying alone for seven years.",
		[2]= "The whole dam hums. Somewhere below a turbine turns over by itself. By morning a belfry has come up out of the water, and then a rise, grey with silt. Boats are already putting out. One turns towards the dam.",
		[3]= [[Prokopy doesn't say good morning. "You had a plan of who lies where. The crosses have gone." She has it on her, in oilcloth, worn through at the folds. He makes room for her in the boat.]],
	},
	choice= {
		[1]= "Take the other handle",
		[2]= "Go down to the water with her",
	},
},
radio_start= {
	episode= {
		[1]= [[A piece of plywood is nailed to a pole: "Travellers from the west: any news of weather station 22003? It has gone silent. Radio centre, follow the wires." You read the number again. For seven years you began every morning with it.]],
	},
	choice= {
		[1]= "Follow the wires",
	},
},
radio_hut= {
	name= "The radio centre",
	episode= {
		[1]= [[The logbooks reach the ceiling. "The receiver's good, but the transmitter burnt out on the first day. I listen to five stations. In seven years I haven't answered one, and they go on sending. Four, I should say. Oh-three has stopped, on the Barents Sea. Such a tidy one, he was."]],
		[2]= [["A valve. The airfield beacon has one like it, but there's a nest." She is already putting on her headphones. "He always sent two extra letters at the end, N and K. I've been through every code book."]],
	},
	choice= {
		[1]= "Ask what is wrong with the transmitter",
	},
},
radio_beacon= {
	name= "The airfield beacon",
	episode= {
		[1]= "The equipment room is choked with honeycomb to the ceiling. The valve shows through the wax like a fly in amber. The walls are humming.",
		[2]= "The valve is the size of a pickling jar. The wax has kept it better than any packing.",
	},
	choice= {
		[1]= "Cut your way in",
		[2]= "Throw in a smoke grenade",
		[3]= "Wait for the night's cold and crawl",
	},
},
radio_midnight= {
	name= "The radio centre",
	episode= {
		[1]= [[The valve fills with orange. At midnight Dikson taps out wind and pressure and, as always, waits three seconds. Margarita's hand is shaking so much that she tucks it under her arm. "I can't. Do you know how?"]],
		[2]= [[You send: "Received." The airwaves are silent. Then Dikson, very slowly, asks you to repeat, and after him, out of turn, the other three come piling in. Margarita isn't taking it down. She is looking at your hand. "You drag your dashes," she says.]],
		[3]= [[She takes down the book of abbreviations and writes it in by hand, under N. Then she opens your log, and beneath the last report enters: "Arrived in person."]],
		[4]= [["Bad," she says. "Seven years of bad. On the ninth of February eighty-nine you didn't come on, and I sat up all night." You say you overslept. She hits you with the logbook.]],
	},
	choice= {
		[1]= "Sit down at the key",
		[2]= "Say: Nina and Katya",
		[3]= "Ask what the weather was like",
	},
},
}
