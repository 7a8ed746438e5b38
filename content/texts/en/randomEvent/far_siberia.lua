-- What is met on the road through the taiga and the bogs of Siberia.
return {
gas_flare= {
	name= "The flare",
	episode= {
		[1]= "A gas flare has been burning over the bog for seven years. Round it lies a ring of perpetual summer, and in the ring live people. The roar has deafened them all and they talk with their hands. They show you: the flame has got lower.",
		[2]= "The valve is sound; it is the gas that is giving out. Open it full, and all will be as it was, for one winter. Turn it down, and it will last ten years, but not for every vegetable bed.",
		[3]= "They toss you in the air. Then everybody dances, without music and exactly in time.",
		[4]= "You are shown a good deal that needs no translation. Only one old man goes off to split firewood.",
	},
	choice= {
		[2]= "Inspect the valve",
		[3]= "Just get warm",
		[4]= "Open it full",
		[5]= "Turn it down",
	},
},
cedar_mallet= {
	name= "The cone harvest",
	episode= {
		[1]= "Somebody hails you politely from a cedar. He has been up there since yesterday. Under the tree a bear is eating his nuts, out of the sack, by the handful.",
		[2]= [[He climbs down and looks in the sack first. "I'd known him three years," he says. "He always left half."]],
		[3]= "The bear goes after the jar. The man comes down in the shape he was sitting in, and thanks you without unbending.",
		[4]= "He turns out to be a former prosecutor. By the time the bear leaves you know more about him than he would like on the ground.",
	},
	choice= {
		[1]= "Go for the bear",
		[2]= "Throw honey off to one side",
		[3]= "Climb the next tree and wait",
		[4]= "Promise to send somebody",
	},
},
open_camp= {
	name= "The camp",
	episode= {
		[1]= "The camp gates are off their hinges, but there is a sentry on the tower and a roll call on the square. Guards and prisoners are now drawn by lot, monthly. Otherwise, they say, nobody gets off the bunks.",
		[2]= "You draw tree felling. Your escort, who was in for murder, carries the axe for you all day and forgets to take it back.",
		[3]= "You draw the tower. In the sixth hour you catch yourself thinking that one of them down there walks the wrong way. You come down early.",
		[4]= "The elder remembers the train: it stood two days on the spur. The convicts threw bread over the wire, and sweets came back from the wagons. So there were children.",
	},
	choice= {
		[2]= "Draw a lot for one shift",
		[3]= "Brew tea with the elder",
		[4]= "Don't linger",
	},
},
left_at_halt= {
	name= "Put off the train",
	episode= {
		[1]= "A man lives at the halt with a number on his wrist in indelible pencil. He goes over it every morning. He was put off the train with a temperature and promised a place on the next.",
		[2]= "Through the partition, he says, some woman told a little girl every night how Daddy mends an engine. In order, part by part. He heard no names.",
		[3]= "He holds the soap for a long time, then goes to the water butt. He is still scrubbing when you leave.",
		[4]= "He remembers. She had the carburettor before the fuel pump. You told her a hundred times.",
	},
	choice= {
		[1]= "Ask about the Murmansk wagon",
		[2]= "Leave him be",
		[3]= "Give him soap",
		[4]= "Ask him to remember all of it",
		[5]= "Say the next train is running late",
	},
},
man_with_name= {
	name= "Company",
	episode= {
		[1]= "A man with a clean wrist catches you up. He gives his full name, with relish, twice. He has decided to walk to the terminus and see where it was they didn't take him.",
		[2]= "He walks slowly and reads every sign aloud. At the fork he gives you two ampoules, issued on the train for an emergency. He could never decide whether this was one.",
		[3]= "You tell him what you know about the terminus. He listens, then remembers that the cabbages at the halt need watering.",
	},
	choice= {
		[1]= "Walk a stretch together",
		[2]= "Fit him out for the way back",
		[3]= "Wish him a good road",
	},
},
bank_tusk= {
	name= "The cut bank",
	episode= {
		[1]= "A tusk and a flank of red wool stick out of the thawing bank. Two men at a fire are arguing about whether it can be eaten. The dog has had some and is alive so far.",
		[2]= "It tastes like a felt boot kept in a cellar. But it is the only meat in the country with no strontium in it.",
		[3]= "The argument is settled. The loser gives the winner a spoon, and you some charcoal.",
		[4]= "There is a flint point in the shoulder blade. You made one like it your first spring, and yours was worse.",
	},
	choice= {
		[1]= "Be the first to try",
		[2]= "Saw off the tusk",
		[3]= "Leave it to the dog",
	},
},
ant_road= {
	name= "The ant road",
	episode= {
		[1]= "A column of ants is crossing the road, each the size of a dog. They carry pine needles, roofing slate, a bedhead. Then they carry a man past. He is alive and asks you to keep quiet: he's going that way.",
		[2]= "Rub yourself with a dead ant, and they will carry you to their dump, forty kilometres off. The trick is to get down before the dump. He drops you his spare ant.",
		[3]= "He gets up, dusts himself off and asks whether you know when the next lot are due.",
		[4]= "The last ant is lame and drops its load. It stands over it a while and goes on empty.",
	},
	choice= {
		[1]= "Buy his secret",
		[2]= "Rescue him",
		[3]= "Wait for the column to pass",
	},
},
seed_keeper= {
	name= "The collection",
	episode= {
		[1]= "In a tunnel under a plant-breeding station lives a lab assistant, light as an empty sack. Behind her are four thousand packets of grain. She eats bark. Some men have been standing at the entrance for three days.",
		[2]= "She issues you duplicate packets and has you sign for them. What one of the dead has in his belt is not a knife but a trowel.",
		[3]= "She asks what variety it is, and only then eats. Once fed, the men at the entrance prove able to sit through a lecture.",
		[4]= "They want to sow. She won't issue seed without an order. You write the order and sign it illegibly.",
	},
	choice= {
		[1]= "Drive them off",
		[2]= "Feed her, and them too",
		[3]= "Go and ask what they want",
		[4]= "Keep out of it",
	},
},
pipeline_man= {
	name= "The pipeline",
	episode= {
		[1]= "Somebody is cycling inside the empty gas main; the sound takes half an hour to arrive. A trader climbs out of a hatch, white as a cellar sprout. He hasn't been up since Tyumen.",
		[2]= "In the pipe you hear everything. Just now, for instance, something ahead is scraping along on a lot of legs. He would pay to have it stop.",
		[3]= "He pays, squinting, and goes down with relief. You can hear his bell for a long time.",
		[4]= "The scraping recedes eastward. The trader works out whose hatch it will come up through, and decides that they owe him money anyway.",
	},
	choice= {
		[3]= "Ask what he hears",
		[4]= "Close the hatch after him",
		[5]= "Draw it out",
		[6]= "Drop a smoke grenade in",
		[7]= "Advise him to ride on top",
	},
},
forest_midwife= {
	name= "Her time",
	episode= {
		[1]= [[A young man runs out of a dugout and grabs your sleeve. His wife has gone into labour, and he has been a radio operator all his life. Hearing that you are a mechanic, he says, "Thank God."]],
		[2]= "A girl. You count the fingers and the father checks: five on each hand. When Katya was born you stood under the window and knew nothing of all this.",
		[3]= "The mother lives. You make the box yourself, behind the dugout, pressing the nails in with the back of the axe so as not to knock.",
		[4]= "You carry the old woman the last kilometre on your back. It has all ended well without you, and she declares that everything was done wrong.",
	},
	choice= {
		[1]= "Wash your hands in spirit",
		[2]= "Do as she tells you",
		[3]= "Run to the farm for the old woman",
		[4]= "Free your sleeve",
	},
},
}
