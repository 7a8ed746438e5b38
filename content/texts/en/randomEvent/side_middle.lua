-- The side quests of the south-west, the Volga and the Urals.
return {
german_start= {
	episode= {
		[1]= [["There's a German in the forest. I capture him every autumn, and every spring the swine gets away." The old man tries to sit up and can't. "It's my legs. You go. But alive, d'you hear? He catches cold."]],
	},
	choice= {
		[1]= [[Say "Yes, sir"]],
	},
},
german_dugout= {
	name= "The dugout",
	episode= {
		[1]= "A sanded path leads to the dugout. A man sits at the entrance with his suitcase packed, looking at his watch.",
		[2]= [["I am from Leipzig, I came to adjust the seed drills. The first winter they wished to hang me for the rockets. Kuzmich said, not a prisoner. So I am a prisoner, and in summer I escape, because walking is good for him." He looks behind you. "Why not himself?"]],
		[3]= [[Dieter takes off his glasses and wipes them. Then he pulls out from under the bunk a chair on seed-drill wheels. "I was making it for next year. Let us go quickly."]],
	},
	choice= {
		[1]= [[Say "Hände hoch"]],
		[2]= "Tell him about the legs",
	},
},
kuzmich= {
	episode= {
		[1]= [["Come at him from downwind. And take him a scarf, he never has a scarf."]],
		[2]= [[Dieter waits outside the door. Kuzmich lies facing the wall. "Got him? Well, that's that. Draw up the surrender. Let him live like a human being. My war's over."]],
		[3]= "They sign on a stool. Kuzmich asks what the German's name is, actually. Then he has a bottle fetched from under the bed, put by in forty-three until victory.",
		[4]= [["Butterfingers." Kuzmich sits up. He declares the chair captured equipment, and a minute later is rolling across the yard. Ahead of him, stooping and choosing the smoothest ground, the German is getting away.]],
		[5]= [[Kuzmich is asleep. Dieter, beside him, puts a finger to his lips. "He sleeps much now. It is the peace."]],
		[6]= [["Chased him as far as the bathhouse yesterday. He's weakening."]],
	},
	choice= {
		[1]= "Draw up the surrender",
		[2]= "Say the German has got away again",
	},
},
red_mushrooms_start= {
	episode= {
		[1]= [["Everything's been clean for two years. Milk, fish, the lot. People say the land has healed, they keep giving my girl apples." He taps the dial with a nail. "Bring me some red mushrooms from the rust wood. Just as a formality."]],
	},
	choice= {
		[1]= "Fetch the mushrooms",
	},
},
red_mushrooms_wood= {
	name= "The rust wood",
	episode= {
		[1]= "The pines stand rust-red and don't rot. The mushrooms are red right through, the size of plates, and not one has a worm. Your mouth tastes of coins.",
		[2]= "The mushroom is warm. It is a cold day.",
		[3]= "You carry it on the pole, like a lantern. People you meet step off the road.",
	},
	choice= {
		[1]= "Run in and pick one",
		[2]= "Fish for one with a pole",
	},
},
taras= {
	episode= {
		[1]= [["No hurry," he says. "When are you going?"]],
		[2]= [[He brings the probe up to the mushroom. Silence. He lays it right on the cap. "Clean," he says, and sits down on the floor. There is a queue outside with milk cans.]],
		[3]= "One small wire. The counter chokes on its own clicking. By night Taras has condemned a third of the stores and two wells of the five. He measures his daughter last, three times. It clicks slowly, as for anyone.",
		[4]= [[The queue is silent. "Well, we ate like human beings for two years," says an old woman. Somebody remembers that the school had a counter like it, and they go to fetch it. They pick Taras up off the floor.]],
		[5]= "The mushroom lives in a lead saucepan. Every morning Taras lifts the lid and listens to the crackle as others do to birds.",
	},
	choice= {
		[1]= "Open the counter and find the break",
		[2]= "Open the door and tell the queue",
	},
},
soil_start= {
	episode= {
		[1]= [["Straw lies seven years and doesn't rot. There's everything in this soil, and nobody. The institute had a standard, a cubic metre, under glass since 1900. Bring me a handful. Just to smell."]],
	},
	choice= {
		[1]= "Go to the institute",
	},
},
soil_museum= {
	name= "The soil museum",
	episode= {
		[1]= [[The cube is intact. Its lid has been slid back, and the watchman is emptying a teapot into it. "No touching the exhibit. I've been feeding it since 1960. Moved them in from the rubber plant, for my fishing."]],
		[2]= [[He turns back a clod. Something pink and wet draws into its hole. You realise you haven't seen one in all these fields. "Why," says the watchman, "have you run out of them outside?"]],
		[3]= "He counts out thirty, like change. On second thoughts he swaps two: those are favourites.",
		[4]= [[He digs in three places and sniffs the spade. He walks back in silence. "And I used them for perch," he says, and finds a bigger jar.]],
	},
	choice= {
		[1]= "Ask whom he moved in",
		[2]= "Trade tea for some",
		[3]= "Take him to see a field",
	},
},
lidia= {
	episode= {
		[1]= [["First floor, behind the stuffed gopher."]],
		[2]= [[Lidia smells it with her eyes shut. Then the earth in her palm moves. She doesn't cry out. She says very quietly: "Shut the door."]],
		[3]= [[She lays them out one by one, a hand apart. They lie there. Then one works out which end is its front, and goes down. "Three days," says Lidia.]],
		[4]= [[A sentry with a shotgun guards the bed against rooks. "Too soon," says Lidia.]],
		[5]= "Half the settlement is on all fours. A straw sticks out of the ground, pulled halfway in, and next to it is a tiny coiled heap. The chairman takes off his cap.",
		[6]= [["They've advanced a metre ten. I put in pegs."]],
	},
	choice= {
		[1]= "Dig a bed for them",
	},
},
vodka_start= {
	episode= {
		[1]= [["Get me some vodka. State stuff, with the foil cap. They won't sell it to me here, they all know what I was." He smooths a letter on his knee. "Not a drop in eleven years. Don't go thinking. Or think what you like."]],
	},
	choice= {
		[1]= "Look for a bottle",
	},
},
grisha= {
	episode= {
		[1]= "Five glasses stand on a crate, washed until they squeak.",
		[2]= [[He covers four with bread. "On the Stubborn we swore the last man would drink to the rest. Well, the engineer's died. And I swore to Tonya I never would. And she's died." He looks at the fifth. "The living you can talk round."]],
		[3]= [[He stares at you, then gets out the crew list and writes you in as a greaser. "Then I'm not the last, am I." You do the drinking, all five glasses, and he tells you who each one was.]],
		[4]= [[He holds the glass until dark. Then he dips a finger and runs it over his lips. "The lads will say I drank. Tonya will say it doesn't count." The Don gets the rest.]],
		[5]= [["Is the pump working? It's off the Stubborn. Don't spare her, she wouldn't understand."]],
	},
	choice= {
		[1]= "Put the bottle down",
		[2]= "Ask to join the crew",
		[3]= "Sit by him and say nothing",
	},
},
science_start= {
	episode= {
		[1]= [["In seventy-nine I made a mistake. On purpose. A minus for a plus, and the whole series should have failed to go off. A hundred and forty devices." He sorts kindling by length. "I should just like to see whether it got through. Page forty-one."]],
	},
	choice= {
		[1]= "Fetch the workbook",
	},
},
science_safe= {
	name= "The computing section",
	episode= {
		[1]= "The section has two desks pushed together and one coat stand. The safe is sealed with plasticine.",
		[2]= [[Page forty-one. The minus has been crossed into a plus, finely, in the same ink. A note is clipped to it: "Lyova dear, you're tired. I've put it right, nobody saw. Soup on the windowsill. T."]],
		[3]= "With a blade, along the grain, as one takes off a burr. It makes a good minus. You burn the note.",
		[4]= "The book weighs two hundred grams. You shift it from hand to hand several times.",
	},
	choice= {
		[1]= "Work out the code",
		[2]= "Knock out the back",
		[3]= "Remove the note and scrape off the stroke",
		[4]= "Leave it as it is",
	},
},
lev= {
	episode= {
		[1]= [["I have waited seven years. Don't run."]],
		[2]= "He wipes his hands on his jacket, and then again.",
		[3]= [["It got through." He strokes the page. "A hundred and forty towns. Standing somewhere, with no idea." Then he frowns. "But how did Tanya miss it? She never missed anything. She must have understood." And he weeps.]],
		[4]= [[He reads for a long time, though it is three lines. "I never told her, you see. To keep her safe." He puts the book in the stove and the note in his breast pocket. "It was pea soup. I remember that day."]],
		[5]= "He asks every newcomer whether there is any word from overseas. There ought to be.",
		[6]= [["I have taken two pupils. I teach them to check each other's work. And to ask before they correct it."]],
	},
	choice= {
		[1]= "Hand him the book",
		[2]= "Hand him the book and the note",
	},
},
defence_start= {
	episode= {
		[1]= [["Forty guns, coming from the east. The council has resolved: nobody crosses the bridge, fire without warning." A platoon is idling outside the window. "You'll go. Alone. Here's a smoke grenade."]],
		[2]= [["I have good binoculars," he says after you. "The council hasn't."]],
	},
	choice= {
		[1]= "Take the post",
	},
},
defence_bridge= {
	name= "The post at the bridge",
	episode= {
		[1]= "They come in column, rifles shouldered. The rifles are whittled from fence palings and blacked with soot. The front rank is women, the rear rank children. A kilometre behind rises the dust of those for whom all this was whittled.",
		[2]= "They cross without breaking step, afraid that they'd fall if they did. The last boy hands you his rifle. The bandits have reached the far bank.",
		[3]= "Nobody who had anything to shoot with has crossed the bridge. The order can be read that way.",
		[4]= [[Forty barrels poke out of the smoke, stuck in the parapet. You lose your voice on "Number two gun, wake up." The dust turns round.]],
		[5]= "You pull up the last plank with bullets going by. From the far bank they explain at length what you are.",
	},
	choice= {
		[1]= "Raise the barrier",
		[2]= "Lower the barrier",
		[3]= "Lay smoke and shout orders",
		[4]= "Tear up the planking",
	},
},
rustam= {
	episode= {
		[1]= [["Why aren't you at your post?"]],
		[2]= "He is writing his report and doesn't look up. In the yard forty people are eating.",
		[3]= [["Mine would have obeyed. I trained them myself." He adds the full stop. "You are reprimanded, as an outsider. Draw it from the quartermaster."]],
		[4]= [[He looks it over as a gunsmith would. The bolt is carved in every detail. "Enemy disarmed," he writes. "Whoever made this reports to the workshop."]],
		[5]= "The commandant is asleep on his desk, with his cheek on the binoculars. The sentry shakes his fist at you.",
	},
	choice= {
		[1]= "Ask why he didn't send his own men",
		[2]= "Lay the wooden rifle on the desk",
	},
},
transport_start= {
	episode= {
		[1]= [["They want me to drive a tram. I won't. When the sirens went I left my tram and ran to the crèche. And I didn't open the doors. They're pneumatic, you can't from inside." She looks past you. "It was full. Go and count. I need to know how many."]],
	},
	choice= {
		[1]= "Find the tram",
	},
},
transport_tram= {
	name= "The tram",
	episode= {
		[1]= "The tram stands at a crossing, with a birch growing through the coupling. The doors are shut. The windows are too dusty to see through.",
		[2]= "Empty. The rear window has been taken out and stood against the side, unbroken. On the driver's seat lies the complaints book, held open by a brake shoe.",
		[3]= [["The driver left without announcing the stop. We let ourselves out, all of us, there's a shelter close by. We saw which way you ran. No complaints." The signatures run down the page in haste. One adds: "Well, I have."]],
	},
	choice= {
		[1]= "Force a door",
		[2]= "Read it",
	},
},
raisa= {
	episode= {
		[1]= [["Tram three-twelve. Mind you count properly."]],
		[2]= [["How many?" You say none, and give her the book. She reads with her lips moving. At the last signature a laugh gets out of her. "That's the one in the hat. He rode with me every day."]],
		[3]= [[She nods at the yard, where a lanky boy is bowling a hoop. "Seven years I've looked at him and thought what he cost. And it turns out he was free."]],
		[4]= [[She finds a pencil, and under "Action taken" writes: "Driver has been spoken to." Then she goes to ask when her shift starts.]],
		[5]= [["We run from the gate to the bathhouse. I've had the doors taken off. It's draughty, they complain." She is pleased.]],
	},
	choice= {
		[1]= "Ask if she got there in time",
		[2]= "Don't ask",
	},
},
romantic_start= {
	episode= {
		[1]= [["I write for Tolya in the foundry, to Lyuba at the junction. What a girl. How she writes about snow. She uses the semicolon." Ada Markovna squares the envelope. "Not a line in three weeks. Tolya is suffering greatly. I assume."]],
	},
	choice= {
		[1]= "Take the letter",
	},
},
romantic_halt= {
	name= "The junction",
	episode= {
		[1]= [[Lyuba is pegging out a man's trousers. "Tolya and me have been together since spring, he's here every other day. What letters? Oh, that's old Kesha. I handed them over at the start, they give me a headache."]],
		[2]= [[The letters are filed by date. "I have stopped replying. It's dishonest: a young man of such mind, such heart, writing to a fool of seventy. And when I meet him he says, wotcher, granddad. What self-command."]],
		[3]= [[He throws the points, though there is no train, and throws them back. He writes until evening. It comes to one line, and for the first time it is signed "Innokenty".]],
		[4]= [["Longing," he repeats, and takes three weeks of unsent pages from under the mattress.]],
	},
	choice= {
		[1]= "Look into the pointsman's hut",
		[2]= "Tell him about Ada Markovna",
		[3]= "Say the young man is longing to hear",
	},
},
ada= {
	episode= {
		[1]= [["Don't crease it. And see what she looks like. For Tolya."]],
		[2]= "She sees the envelope and goes on sharpening her pencil until there is none left.",
		[3]= [["I am not Lyuba; forgive me." She reads this for five minutes. "Outrageous. Two years. Is he at least tall?" And, not waiting to hear: "Who in this place could lend me shoes?"]],
		[4]= [[She reads standing up. "She's alive. She has had a cold." Tolya looks in to invite her to the wedding. "Not now, Anatoly," she says. "You are interrupting."]],
		[5]= [["We have met. We sat in silence for two hours, it was dreadful. It's agreed that he will write."]],
		[6]= [["They are married and share a room. And yet, imagine, they keep up the correspondence." She dips her pen.]],
	},
	choice= {
		[1]= "Give her the line",
		[2]= "Give her the bundle",
	},
},
pump_start= {
	episode= {
		[1]= [["I pump a hundred, ninety gets here. Walk the pipe. I'd go myself, but there's nobody to leave it with: I had a helper, my son, and they put him out of the gate with the others who coughed. Four years ago." She tightens a gland. "In winter."]],
	},
	choice= {
		[1]= "Walk the main",
	},
},
pump_main= {
	name= "The water main",
	episode= {
		[1]= "In a gully a branch has been welded to the pipe. The seam is even, scale on scale, and laid from right to left. A hose runs off to some dugouts; there is a vegetable plot, and somebody coughing. No one comes out.",
		[2]= "The hose goes limp. By the dugouts a woman looks into her watering can. You bag the offcut with the seam, for your report.",
		[3]= "Thirty-one pinholes, just about ten tonnes' worth. On the last joint somebody has left you a cucumber, and a test piece with the same seam.",
	},
	choice= {
		[1]= "Cut off the branch and plug it",
		[2]= "Leave it, and caulk every leak on the line",
	},
},
galiya= {
	episode= {
		[1]= [["Ninety," she says, by way of greeting.]],
		[2]= [["A hundred," says Galiya. "What was it?" You put the piece on the table. She runs a nail along the seam, right to left. "I tried and tried to make him change hands. There's no rust. When was this done?"]],
		[3]= [[She counts out all that is due for finding a leak. Then she picks up her mask and rods. "Mind the pump till morning. If they ask, it's sprung another leak somewhere."]],
		[4]= "She takes a spanner and knocks on the pipe: two, then one. It is how she used to call him to dinner. You wait a long time. Then the pipe answers.",
		[5]= [[The log has a new column, "Evaporation". On Sundays Galiya goes to inspect it, with a pie.]],
	},
	choice= {
		[1]= "Say this summer. And that you plugged it",
		[2]= "Say this summer. They grow cucumbers",
	},
},
veterinar_start= {
	episode= {
		[1]= [[The rider sits crooked in his saddle. He looks at your hands, not your face. "Mechanic? Good. I'm the doctor here, though properly I do sheep. Fetch the instrument drum from the vet station. It's a bad case, seventy kilos."]],
	},
	choice= {
		[1]= "Fetch the instruments",
	},
},
veterinar_station= {
	name= "The veterinary station",
	episode= {
		[1]= [[A chart on the wall shows the internal organs of the sheep. Over many years corrections have been pencilled in: "further left in people", "people have only one". Something rustles under the instrument cabinet.]],
		[2]= "The drum is still sealed. On reflection you roll up the chart as well.",
	},
	choice= {
		[1]= "Move the cabinet",
		[2]= "Hook the drum out through the window",
	},
},
veterinar_camp= {
	name= "The winter camp",
	episode= {
		[1]= [[The table is scrubbed and the water boiling. There is no patient. Aslan takes off his shirt, lies down and props a mirror on his chest. "Appendix. I talk, you do. Think of it as a carburettor."]],
		[2]= [[He gives orders evenly, as at a lambing. At the words "now the most important thing" his eyes roll up. The mirror falls.]],
		[3]= [[In a corner, very small: "in people tie off TWICE (Akhmet, 1988, forgive me)". You tie off twice.]],
		[4]= "Two clamps, cut between them. Check for seepage. There is one part left over, as intended.",
	},
	choice= {
		[1]= "Wash your hands",
		[2]= "Consult the chart",
		[3]= "Treat it like a burnt-out hose",
	},
},
veterinar_morning= {
	name= "The winter camp",
	episode= {
		[1]= [[Some thirty people stand round the tent, with children and rams. Nobody speaks. From inside comes: "Who sews like this? What am I, a sack?"]],
		[2]= [["Seven years I thought, when I die that's it, there's nobody. And a passer-by managed." He points to the girl who held the lamp yesterday and didn't look away. "She starts on a sheep tomorrow."]],
	},
	choice= {
		[1]= "Go in",
	},
},
}
