-- What people say about their base and about the trains, and the small thing that each of them lacks.
return {
boatman_camp_chat= {
	name= "About the village",
	episode= {
		[1]= [["Sixteen houses, eleven boats. We eat what the lake gives and don't hold a Geiger counter to it." He pulls a knot tight with his teeth. "In the bar they'll find you work. Do it properly and the trader will remember what she keeps under the bench."]],
		[2]= [["The trains went over the bridge at night. The windows were painted white." He looks at the net. "Somebody had scratched a hole in the paint. Low down, where a child would."]],
		[3]= [["The mooring line is more knots than line. If you come across some rope, bring it."]],
		[4]= "He runs all the rope through his fist, hunting for rot, and is a little sorry to find none.",
	},
},
guard_leningrad= {
	name= "About the camp",
	episode= {
		[1]= [["We were sent for three weeks, to count the damage. That was seven years ago." He straightens the barrier, which is a length of drainpipe. "We've got as far as the letter K. Don't go into the city without a mask."]],
		[2]= [["I was in the cordon at the goods station. We were told to face outwards." He is silent. "So I only heard it. They were very quiet. One woman kept asking if she'd turned off the iron."]],
		[3]= [["A sentry may not smoke, eat, drink or accept any object. But an object could be left on that post."]],
		[4]= "You leave the cigarettes on the post. When you look back, the post is bare and the sergeant is gazing into the distance.",
	},
},
local_tver= {
	name= "About the market",
	episode= {
		[1]= [["The left bank wouldn't go to the right and the right wouldn't go to the left. So they met in the middle and began selling." She tears a tram ticket off a roll for you. "It's free. People just like to be given one."]],
		[2]= [["The trains stood here two days, waiting for an engine. We threw bread at the vents. Most of it fell short." She winds the roll back up. "The next day we brought boys who could throw that far."]],
		[3]= [["The planks on the third span go up and down like piano keys. Ten nails would shut them up."]],
		[4]= "She hammers the nails in herself, with a weight from the scales. You get a ticket with a lucky number.",
	},
},
local_ryazan= {
	name= "About the artel",
	episode= {
		[1]= [["Forty people pick and I try them. If I'm up in the morning, they go in the barrel." He shows you an exercise book with drawings; some are crossed out in another hand. "That was the taster before me."]],
		[2]= [["Along the embankment the milk caps are wonderful. Every forty kilometres a patch, where the trains stopped and somebody dug." He shuts the book. "We don't pick there."]],
		[3]= [["We have mushrooms up to the roof and nothing to salt them with. In three days it'll all be soup."]],
		[4]= [[He wets a finger and tries the salt too, out of habit. "In the morning I'll tell you if it's good."]],
	},
},
local_tula= {
	name= "About the yard",
	episode= {
		[1]= [["The whole town made guns, and afterwards what people wanted was boiled water." Behind her stands a samovar as tall as a man, with a maker's plate from a rocket. "It hasn't gone cold since the first winter."]],
		[2]= [["Our shop was given an order: three thousand bolts, to be fitted on the outside of doors." She rubs a seam with her thumb. "We beat the plan. I had a bonus."]],
		[3]= [["Six years now we've been brewing carrot tops. The children think that's how tea tastes."]],
		[4]= "The whole yard gets a mouthful each. The children pull faces and ask for the proper kind.",
	},
},
local_briansk= {
	name= "About the camp",
	episode= {
		[1]= [["I dug these dugouts at fifteen. Then for forty years I showed them to schoolchildren." He pats a log. "When the sirens went I had a tour with me. That's them on guard over there."]],
		[2]= [["I had the charge under the rail already. Then I saw washing hung up in one of the wagons." He pulls at his moustache. "I took it out again. I still don't know if that was right."]],
		[3]= [["Every evening at eight we listen for the mainland. For a month we've been listening without batteries."]],
		[4]= [[At eight the whole camp sits round the set. It hisses. "There," says Fomich. "That's more like it."]],
	},
},
local_kiev= {
	name= "About the caves",
	episode= {
		[1]= [["Twelve metres of clay overhead. The monks dug to get away from the world, and it turned out to meet the shelter regulations." He shields the candle. "The old tenants have moved up a little. Nobody has complained."]],
		[2]= [["People bring me names, to be prayed for. I have two books, the living and the dead. For those on the trains I had to start a third." He dips the pen. "What were yours called?"]],
		[3]= [["We teach the children their letters by touch. If we had some wax for candles, they could see what the letters look like."]],
		[4]= "He makes the candles as thin as matches. Each is enough for one letter, and he begins with the vowels.",
	},
},
local_voronej= {
	name= "About the pumps",
	episode= {
		[1]= [["Raven was my father. He sat on forty tonnes of petrol with a lit cigarette and talked to whoever came." She taps off the ash. "They all turned out to be reasonable. The tank's been empty for years, the habit stays."]],
		[2]= [["Not trains. Buses, with curtains. They filled up here, on coupons." She squints. "The coupons were dated August. But the fever only came in October."]],
		[3]= [["The pump motor's running on goodwill. All I need is one spark plug."]],
		[4]= "The motor catches. Every crow leaves the canopy, makes a circle and sits down in the same order.",
	},
},
local_rostov= {
	name= "About the elevator",
	episode= {
		[1]= [["Eight towers, the harvest of eighty-three. We've eaten five." He moves the poise along the beam. "In the spring we sow. Half comes up, and half of that is wheat. I have worked it out: we'll just make it."]],
		[2]= [["I loaded their rations. Four hundred grams a head for thirty days." He looks at you. "You don't feed people for thirty days to shoot them. I tell everybody that."]],
		[3]= [["The sacks are splitting. From here to the mill there's a path of grain, and the sparrows can't fly any more. I need thread."]],
		[4]= "He weighs the thread and enters it in the book. Then he weighs you, free of charge, and clicks his tongue.",
	},
},
local_arzamas= {
	name= "About the site",
	episode= {
		[1]= [["This town was on no map, so nobody aimed at it." He wipes his glasses. "We made the thing, you understand. Now we make stoves. They are very good stoves, we can't help it."]],
		[2]= [["Progress was another ministry. They asked us for tables: what dose, how many days. We thought it was for treatment." He puts the glasses on. "We sent them with a covering letter."]],
		[3]= [["I have a calculation that would tell us when the ground will be clean. It needs about two nights and some coffee."]],
		[4]= [[He smells the coffee and puts it in the safe. "Thank you. I find that I'm in no hurry to know."]],
	},
},
local_izhevsk= {
	name= "About the quarter",
	episode= {
		[1]= [["Every house makes one part. The Petrovs do springs, the widow does firing pins." She takes the cotton wool out of one ear. "Nobody can make a whole rifle without the neighbours. It's a very peaceful street."]],
		[2]= [["The escort had their rifles seen to here. Eight thousand kilometres there and back, and the barrels were clean." She thinks. "So nobody ran. I'd have run."]],
		[3]= [["We're greasing the rifles with goose fat. They shoot all right, but the dogs follow the customers home. Is there any machine oil?"]],
		[4]= "She puts a drop behind her ear, like scent, and carries off the rest with both hands.",
	},
},
local_sverdlovsk= {
	name= "About the forge",
	episode= {
		[1]= [["The big works stopped with the current. This one was a museum: a wheel, a hammer, a pond. We took down the rope and it went." He drops a nut into your palm and takes it back. "That's money here. A screw thread is hard to forge and always comes in useful."]],
		[2]= [["The trains had their wheels changed here. I went along tapping them. I'd tap, and from inside they'd tap back." He turns the bar in the fire. "All forty wagons."]],
		[3]= [["We've burnt the signs, the benches and the attendant's chair. Now it's coal or the stuffed elk."]],
		[4]= "The fire turns from red to white. The elk is carried back to its place.",
	},
},
local_chelyabinsk= {
	name= "About the works",
	episode= {
		[1]= [["The assembly line moves one place a month. We push it." She points with a glove: at the far end of the shop something already has its tracks on. "One tractor a year. And the railway starts from our gate. It only takes you where they know you."]],
		[2]= [["Two flat wagons of our bulldozers were hitched to each train. For building, we thought." She pulls the glove on. "And some really were used for that. I've asked."]],
		[3]= [["This year's tractor has its cab tied on with wire. With a couple of electrodes it would look like a finished article."]],
		[4]= [[Your name goes up on the board of honour, in chalk. She asks how it is spelt and then writes "Mechanic".]],
	},
},
local_magnitogorsk= {
	name= "About the furnace",
	episode= {
		[1]= [["There were ten furnaces. On the day, everybody ran but our shift, because you can't leave in the middle of a pour." His face is speckled with small white scars. "Then we thought, well, one more. People came for the warmth and built round it."]],
		[2]= [["No trains. They brought us paper, six lorries, with an officer to watch it burn. Medical cards." He spits. "Paper burns badly in bundles. It was snowing surnames for a week."]],
		[3]= [["My apprentice goes up to the tap-hole in a wet overcoat. A piece of tarpaulin and he'd have an apron."]],
		[4]= [[The apron reaches the boy's ankles. "He'll grow," says Rinat. "Now he will."]],
	},
},
local_tymen= {
	name= "About the tank farm",
	episode= {
		[1]= [["Twelve tanks. Three have diesel in them and nine have people. We cut windows." She raps on the wall and it hums for a long time. "From here on it's ration cards. The railway prints them, and the railway gets its fuel from me."]],
		[2]= [["I have it all written down. Eastbound, thirty-one trains. Westbound, thirty." She finds the line with her nail. "One engine stayed there. Somebody is still ordering oil for it."]],
		[3]= [["Everything smells of diesel. The bread, the pillow, my husband. I'd like one evening off. Have you any soap?"]],
		[4]= [[She doesn't wash with the soap. She lays it on the desk, shuts her eyes and hangs up the sign "Stocktaking".]],
	},
},
local_surgut= {
	name= "About the flare",
	episode= {
		[1]= [["The geologists lit the flare and said it was for a week. I was angry, it frightened the reindeer." He holds his palms towards the roar. "Now it's the only place where the snow melts. The geologists grow onions round it. I let them."]],
		[2]= [["No rails here. A barge came. They put ashore eleven who had been taken by mistake." He sucks his pipe. "Nine are alive. They still hide when they hear a motor."]],
		[3]= [["My granddaughter is six and has heard about sugar. She doesn't believe it."]],
		[4]= "The girl licks the sugar, thinks, and goes off to show it to the reindeer.",
	},
},
local_kurgan= {
	name= "About the junction",
	episode= {
		[1]= [["Three directions and one engine. You'd think it couldn't run into anything." She rules a line on the chart. "It takes you to any station where you have shown your face. You pay by the kilometre and the kilogram. If your dose is too high, you walk."]],
		[2]= [["The trains ran as specials, without numbers, ahead of everything. I gave them green all the way." The ruler doesn't move. "I could have held one for an hour. I often wonder what for."]],
		[3]= [["The wire to the far signal has been stolen again. A boy sits up there and works the arm by hand."]],
		[4]= "The boy is taken down. He is sorry: it was a real job.",
	},
},
local_omsk= {
	name= "About the port",
	episode= {
		[1]= [["Twenty-six barges, frozen in that autumn and never unloaded. We open one a year." He nods at the roadstead. "We've had cement, peas and school globes. That was a hard year."]],
		[2]= [["They took the sick ones off here and sent the well ones on. Or the other way round; the doctors were arguing about it on my gangway." He adjusts his eyepatch. "Families weren't split. There was an order about that."]],
		[3]= [["The wiring on the tug is bare from stem to stern. The engineer's hair stands up. Any insulating tape?"]],
		[4]= "He offers you a globe. You decline. He says everybody does.",
	},
},
local_novosibirsk= {
	name= "About the town",
	episode= {
		[1]= [["We have ninety doctors of science and one man who can build a stove. He is the president." She moves a jar of seedlings off a thesis. "Seminars are on Thursdays. Last week's was on the potato."]],
		[2]= [["Progress took my best student. He wrote once: the work was interesting and the material arrived regularly." She squares the pages. "I underlined 'material' in red, and had nowhere to send it."]],
		[3]= [["We have two million volumes and not one for the second form. The children are learning to read from 'Plasma Physics'."]],
		[4]= [[She opens the schoolbook in the middle and reads a problem about two trains, twice. "How well it's put," she says.]],
	},
},
local_krasnoyarsk= {
	name= "About the dam",
	episode= {
		[1]= [["One turbine of the twelve turns. It's enough for every lamp from here to the ocean, only there's no wire." The bulb over his head burns in broad daylight. "We live inside, in the galleries. It's dry. Nearly everywhere."]],
		[2]= [["There's one line we were told never to switch off. It goes east." He shows you the dial. "Somebody draws on it. More in the morning, less at night. On Sundays hardly at all."]],
		[3]= [["There's a crack in the ninth gallery. I stick a strip of paper over it and each morning it's torn. I haven't told anybody. I need cement."]],
		[4]= "He goes down alone and comes back grey to the elbows. He sticks on a new strip and, for the first time, goes to dinner.",
	},
},
local_irkutsk= {
	name= "About the station",
	episode= {
		[1]= [["The rails go on, but the tunnels have fallen in. So everything that was sent east ends up with me." The waiting room is stacked to the ceiling with sacks. "People come to look for a letter and stay. That's how the town came about."]],
		[2]= [["They threw notes out of the wagons. The linemen brought them in by the bucket." She shows you a shelf. "Nearly all say the same: alive, being taken east, don't worry. I'm delivering them. I've done fourteen."]],
		[3]= [["The bundles are coming apart, and Tambov is getting into Tashkent. I need thread."]],
		[4]= "She ties up Tambov. Then, without being asked, she looks through the polar coast once more, and shakes her head.",
	},
},
boris= {
	name= "About Stepnoy",
	episode= {
		[1]= [["A state farm, one well, fifty people. Not one has starved since I took over." He says it the way people give an address. "We have no bar and no market. People who trade begin to compare."]],
		[2]= [["The line is sixty kilometres off. We saw the smoke." He moves the inkwell a little. "I had the harvest to get in."]],
	},
},
sasha= {
	name= "About the books",
	episode= {
		[1]= [["I keep the accounts on the wall of the office now, in chalk. Anyone can come and check." She blows on her fingers. "Nobody does. But they slow down as they pass."]],
		[2]= [["I only ever saw people as figures. So many places, so many days." She rubs the chalk off her cuff. "If you find yours, send word. I would like one line to come out right."]],
	},
},
}
