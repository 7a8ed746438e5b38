-- The scenes of the main story from the polar coast to Leningrad.
return {
truth_ramp= {
	name= "The goods platform",
	episode= {
		[1]= "People were loaded not at the station but here, where the ore used to go. Some forty children's sledges stand along the platform, noses to the track. Something is rustling in the goods shed.",
		[2]= "Yours is third from the end; you welded that runner yourself. A mitten is tied to the back, so that you would know it. The knot is Nina's.",
		[3]= [[Under the canopy, where the rain can't reach, in chalk: "Sh." and an arrow towards Murmansk. Below it, in charcoal and quite fresh: "There are people alive on the icebreaker. Knock three times."]],
		[4]= "Whatever didn't fit into the one suitcase was put in here. The rats have eaten what they could. The tins they only rolled about.",
		[5]= "By the last post stands somebody's can of rusks. You take the rusks and put the can back exactly as it stood.",
	},
	choice= {
		[1]= "Find your own sledge",
		[2]= "Look over the posts",
		[3]= "Look into the shed",
		[4]= "Follow the arrow",
	},
},
truth_icebreaker= {
	name= "The icebreaker",
	episode= {
		[1]= "At the third knock they lower the gangway. There is washing on deck and onions growing on the bridge. You say good day, and a woman in headphones drops her mug.",
		[2]= [["Wind north-east, visibility good. It's you. We got up by you, all forty-one of us. We couldn't answer: the aerial came down with the first ice."]],
		[3]= [["We weren't the only ones. You'd say 'out', and somebody would press a key. Once, short. Every morning for seven years, from a long way east. Your aerial would never have picked it up."]],
		[4]= [["Ask Granddad. He's the pointsman, he has it all written down. But you won't get past Murmansk without a dosimeter. There's a spare one hanging by the reactor. There's a valve leaking there too, and we've buried our mechanic."]],
		[5]= "You pack the gland with a strip of your own footcloth. Up top the radiators grow warm for the first time in a year. The bosun takes off his badge and spends a long time scratching something on the back.",
		[6]= "The dosimeter ticks in your hand like a kettle cooling. Nobody reproaches you. They give you a tin of fish for the road.",
	},
	choice= {
		[1]= "Pick up the mug",
		[2]= "I thought nobody was listening",
		[3]= "Ask about the train",
		[4]= "Strip and repack the valve",
		[5]= "Take the dosimeter and come straight back",
	},
},
truth_granddad= {
	name= "Granddad",
	episode= {
		[1]= "What is left of the house is the stove. The stove is lit. On top of it, under an umbrella, an old man in a uniform cap sits watching the line.",
		[2]= [["I'm not obliged to remember, I have a log. Had. Three men came by to get warm. Well, they got warm. And they took the log, because the paper's thin and smokes nicely."]],
		[3]= [[He inspects the roof as he would a bridge, walking round and tapping. "Keep the axe. They're in the hut at the crossing. They smoke the log from the back, so they may not have got to your December yet."]],
		[4]= [["The hut at the crossing, where else. You'd better hurry. They smoke from the back, but they smoke a lot."]],
	},
	choice= {
		[1]= "Ask about the train from Zapolyarny",
		[2]= "Knock a roof together for him",
		[3]= "Which way did they go?",
	},
},
truth_smokers= {
	name= "The crossing hut",
	episode= {
		[1]= [[Three men sit on a rail, smoking the timetable. The log is under the eldest. "The house caught fire by itself," he says, though you haven't asked. "All we did was leave the stove door open."]],
		[2]= [[The third runs at once, without taking the roll-up from his mouth. You can make out "Jan." on it.]],
		[3]= "The eldest crumples your paper, sniffs it and admits that it is softer. The log is still warm when he hands it over.",
		[4]= "You are better at silence than they are. In the third hour the eldest gets up, hands you the log and asks where a man might find some timber.",
		[5]= [["19 December. Special 9-K, fourteen carriages, windows painted over. For Kem, then Petrozavodsk, medical inspection." The next page is already gone. The linesman's bicycle still leans on the wall: nobody has worked out how to smoke it.]],
		[6]= "He has January to March on him, ready rolled. Eleven fit to smoke, none to read.",
	},
	choice= {
		[1]= "Take the log by force",
		[2]= "Offer them other paper",
		[3]= "Sit down beside them and say nothing",
		[4]= "Turn to December",
		[7]= "Search the one who stayed",
	},
},
truth_ferry= {
	name= "The ferry",
	episode= {
		[1]= "The bridge is lying in the river. There is a boat at the bank, and in the boat a man with a sawn-off gun. He is looking not at you but at a black hole in the side of the dam.",
		[2]= [["No crossings today. My boy went in there after wire, yesterday. People live in there. They hid on the day itself and won't come out; they think it's all still burning. Whoever goes in, they keep. Out of pity."]],
		[3]= [[He looks at you for the first time. "You've got somebody too, haven't you?" And he gives you both torches. "The way in is further down the bank. I'll row round."]],
		[4]= [["The other bank," he says. On reflection he adds a string of fish. "The way in is further down. I'll row round."]],
	},
	choice= {
		[1]= "Ask to be taken across",
		[2]= "We'll go together",
		[3]= "What is in it for me?",
	},
},
truth_gallery= {
	name= "The gallery of the dam",
	episode= {
		[1]= [[People as pale as paper stand along the wall, elbows up against the light. The boy sits in the middle, wrapped in three blankets. "Two more saved," somebody whispers. "Lock up behind them."]],
		[2]= "They fight to keep you from going out to your deaths, and they fight in earnest. In the daylight the boatman checks his son for damage, cuffs him, and checks again.",
		[3]= [[You give the report as you always have: temperature, wind, cloud. Silence. "And precipitation?" asks an old woman. "What colour?" They don't believe you, but they would like to hear more.]],
		[4]= [[The old woman comes with you as far as the door, to check. She stands in the drizzle with her eyes shut. "Ordinary," she says over her shoulder, and in the dark they begin to pack.]],
		[5]= [["That train of yours stopped beyond Segezha," the boatman says in midstream. "They put a little girl off. She's there now. I take her fish, I've asked her to come to us. She won't."]],
	},
	choice= {
		[1]= "Fight your way out with the boy",
		[2]= "Give them the weather report",
		[3]= "Get into the boat",
		[4]= "Go through all seven years, month by month",
		[5]= "Give her one of this year's berries",
		[6]= "Grab the boy",
	},
},
truth_bench= {
	name= "The bench",
	episode= {
		[1]= "You hurry the last kilometre. On the bench at the halt sits a girl in a coat whose sleeves have been let down. She is about sixteen. Her eyes are brown.",
		[2]= [["You haven't come for me," she says. "That's all right. I'm Varya. They put me off with a temperature, and Mum went back in for the bag. She said: wait here, I won't be a minute."]],
		[3]= [[She looks at the rails for a long time. "If I go to meet her, that doesn't count as leaving, does it?"]],
		[4]= [["I know. I'm not simple. It's just that I wasn't told to do anything else." She waits to see whether you will tell her.]],
		[5]= [[Her bundle has long been packed. With a nail she scratches on the bench: "Mum, I won't be a minute." And she takes her place two steps behind you.]],
	},
	choice= {
		[1]= "Get your breath back",
		[2]= "I am following that train",
		[3]= "She isn't coming back, Varya",
		[4]= "It doesn't count",
		[5]= "Get your things",
	},
},
truth_ward= {
	name= "The isolation ward",
	episode= {
		[1]= "Papers were brought here from the whole of the North. The card index fills the corridor, and the door of Admissions is blocked with beds from the inside. There is a narrow fanlight above it.",
		[2]= "Behind the beds is a desk with nobody at it. Under the glass are a calendar and somebody's son. There is carbon paper in the typewriter.",
		[3]= [[Varya is gone a long time. Then a folder comes through the fanlight, and she comes after it. "There's a lady sitting in there," she says. "I said excuse me."]],
		[4]= "Five sheets. You see your own name at once, as one sees one's own window. The rest is better read outside.",
	},
	choice= {
		[1]= "Shift the beds",
		[2]= "Give Varya a leg up",
		[3]= "Find December",
	},
},
truth_feldsher= {
	name= "The district nurse",
	episode= {
		[1]= "Outside Olonets it smells of smoke and dung, and a cock is crowing. Varya asks what that is. A woman in the last garden straightens up, sees you and sits down among her cabbages.",
		[2]= [["I flew out to you. Ninth day, and you were cold and hardly breathing. The pilot was in a hurry. I took blood, covered you up and wrote 'no fever'. I thought it meant you were finished."]],
		[3]= [["I know. After that I wrote 'fever' for three who had none. I had no time for more." She wipes her hands on her apron, finger by finger.]],
		[4]= [[She goes indoors and brings out all the medicine she has. "With my own sheepskin," she says. "I got a reprimand for losing it."]],
		[5]= [["Doctor Lanina saw them. She was moved to Leningrad afterwards, and she put everything on tape. Take my bicycle, my rounds are over. And leave the girl with us. There's a school here, and a cow." Varya is outside the gate and can hear it all.]],
		[6]= [[Varya has never been asked before. She goes to see the cow, has a proper look and comes back. "It's a good one," she says. "Let's go."]],
		[7]= [[Varya sits down. You walk three kilometres and turn round: two steps behind. "It's been a minute," she says, and nothing more until evening.]],
	},
	choice= {
		[1]= "Show her the list",
		[2]= "They took the whole street for that line",
		[3]= "You covered me up. I didn't freeze",
		[4]= "Who came for the list?",
		[5]= "Ask Varya",
		[6]= "Say: wait here, I won't be a minute",
	},
},
truth_doctor= {
	name= "The doctors' room",
	episode= {
		[1]= [[The door has a plate saying "Lanina" and a note: "Keep out, I am infectious." The keyhole is taped over from the other side. Dogs are asleep in the corridor.]],
		[2]= "She lay down on the couch with her shoes off. On the desk is the temperature chart she kept on herself until the eighth day. Beside it is a recorder; the batteries have been taken out and wrapped, so that they wouldn't leak.",
		[3]= "Under the couch you find her bag, packed for a call. Varya carries the shoes and stands them by the mound, toes towards the gate.",
		[4]= "You leave the note on the door. It is the only thing here that is still hers.",
	},
	choice= {
		[1]= "Drive off the dogs",
		[2]= "Throw meat down the stairs",
		[3]= "Go along the ledge",
		[4]= "Bury her in the hospital garden",
		[5]= "Take the recorder and shut the door",
	},
},
truth_junction= {
	name= "The dispatcher's tower",
	episode= {
		[1]= [[The dispatcher is moving buttons about on a track diagram. He has carried the traffic on from the day it stopped, and nothing of his has ever been late. "No enquiries," he says. "I have an express due."]],
		[2]= [[He pours you some tea and takes a black button from a box of its own. "Nine-K. I don't run that one. I don't know where to put it."]],
		[3]= [[He looks at the floor. "Four thousand passengers," he says quietly. Varya picks the buttons up and puts them back as they were. It is her that he answers.]],
		[4]= [["To Tver. They were taken out on the square there and divided again. My relief had a flat that looked on to it, and he made home movies. He rang me up: I've got it all, he said. He didn't ring again."]],
	},
	choice= {
		[1]= "Wait for a gap in the timetable",
		[2]= "Mend his bell",
		[3]= "Sweep the buttons off",
		[4]= "Where did it go from here?",
	},
},
}
