-- The jobs of the bars.
return {
-- What the steps and events of many have in common
job= {
	go= "The place is marked on the map.",
	back= "It is done. Go back to the settlement for your pay.",
	backOtherwise= "It did not go quite as ordered. Go back to the settlement. They will pay less, and remember it longer.",
	talk= "You are expected in the settlement itself. Look in on its people.",
	bring= "Get what is asked for, and find the client among the people of the settlement.",
	hunt= "The client does not care where you find them.",
	sell= "Any buyer will do. They compare their books.",
	carry= "You will find the addressee among the people of the neighbouring settlement.",
	later= "Not now",
	decline= "Go on your way",
	handOver= "Hand it over",
},
dailyQuestTitle= "Tasks of the day",
barQuest= {
	order= {
		name= "The common pot",
		text= "The cook has made the same thing three weeks running and called it something different each day. People have begun to notice. Bring what is on the list.",
	},
	order_medicine= {
		name= "The empty cabinet",
		text= "The sickroom still has its cabinet and all the labels. The labels are in good order. What is wanted is what stood behind them.",
	},
	order_stoves= {
		name= "Bath day",
		text= "The bathhouse has been cold since last month. The stove wants seeing to and there is nobody to send. In the bar you can already tell.",
	},
	order_boots= {
		name= "One pair between three",
		text= "The widow has three children and one pair of boots between them, so they take turns going to school. The cobbler will sew for nothing if he has something to sew.",
	},
	order_wedding= {
		name= "The wedding",
		text= "The first wedding in three years. There is a dress, made of a parachute, and there are rings, made of nuts. On the table there is water.",
	},
	supply= {
		name= "For the tower",
		text= "The sentries hand the same ammunition on from watch to watch, and sign for it. It has taken on a shine. More is needed.",
	},
	loot_details= {
		name= "The pump",
		text= "The pump has stopped and water is being carried a kilometre and a half in buckets. The mechanic wrote down what he needs and went off to carry with the rest.",
	},
	order_plan= {
		name= "The procurement plan",
		text= "Our buying post is left over from a procurement office, and still sets itself a plan. The month is ending and the plan is behind. Sell anything at all. They count by the piece.",
	},
	order_delivery= {
		name= "The consignment",
		text= "A crate for the neighbours. It has been going back and forth for four years, carrying one thing out and another home. Leave the seal alone.",
	},
	order_delivery2= {
		name= "Urgent consignment",
		text= "The neighbours have diphtheria and we have serum. The crate is packed in ice and sawdust and will last twelve days. Don't try it on foot.",
	},
	passenger= {
		name= "The passenger",
		text= "An old bookkeeper wants to get to his daughter. His legs don't work, so you will need transport. His tongue does.",
	},
	spoken_letter= {
		name= "By word of mouth",
		text= [[The old woman can't see to write, and her brother in the next settlement can't read. Tell him, "I was wrong about the house." Only that.]],
	},
	base_well= {
		name= "The well",
		text= "The well has begun to taste of fur. Wanted: somebody who doesn't mind tight places and won't talk about what he finds.",
	},
	base_watch= {
		name= "The night watch",
		text= "Potatoes go missing from the plots at night, three at a time. Our own watchmen never see anybody. It takes a stranger.",
	},
	base_scales= {
		name= "The scales",
		text= "The buyer, accused of giving short weight, has taken offence and demands an inspection. A mechanic from outside is needed.",
	},
	base_sickroom= {
		name= "Sitting up",
		text= "Nobody in the sickroom has slept for three days. Somebody is needed to sit with a patient for one night. No skill required.",
	},
	base_school= {
		name= "The lesson",
		text= "The teacher is ill. Nine children have to be kept busy until dinner, before they find something to do themselves.",
	},
	base_generator= {
		name= "Light",
		text= "The generator dies every evening at the same hour. People are starting to call it a sign. Somebody with another opinion is wanted.",
	},
	hunt= {
		name= "Tails",
		text= "The rats have eaten the seed oats and the ledger they were entered in. We pay by the tail. String is not accepted.",
	},
	hunt_dogs= {
		name= "The pack",
		text= "The dogs meet the postman outside the village and escort him a little more closely each time. The leader still has a collar. Don't read what it says.",
	},
	hunt_wolves= {
		name= "The wolf count",
		text= "There were eleven goats and there are four. The herdsman sleeps in the shed with them and has started answering to Daisy. Thin out the wolves.",
	},
	hunt_boars= {
		name= "The second harvest",
		text= "We plant the potatoes and the boars lift them. The agronomist proposed sharing, but they don't keep to their half. The meat is yours.",
	},
	hunt_bandits= {
		name= "The road toll",
		text= "The bandits took a tenth of every cartload and we put up with it. Now they have taken the carter. The meeting has resolved to put up with it no longer. There is nobody to carry out the resolution.",
	},
	place_stash= {
		name= "For a rainy day",
		text= "If the settlement is burnt, whoever is left will need to eat. Take this crate to the agreed place and bury it. We don't expect it. We have just seen it before.",
	},
	take_stash= {
		name= "The old cache",
		text= "In the first winter one of ours buried a crate, and he has been meaning to fetch it ever since. Yesterday he gave me the map he drew. He won't get there himself now.",
	},
	camp_supply= {
		name= "The far clearing",
		text= "The woodcutters are due their supplies. The last carrier got there, but the crate grew lighter on the way. Now we weigh it.",
	},
	comrade_in_trouble= {
		name= "Overdue",
		text= "Our hunter went out for three days and this is the ninth. Find him. If it is too late, bring his things, so that his wife can stop going out to the gate.",
	},
	line_break= {
		name= "The dead line",
		text= "The telephone to the far post has been dead since Tuesday. Either it is the wire or it is the post. We are hoping for the wire.",
	},
	mothers_grave= {
		name= "The railing",
		text= "Our baker hasn't been to her mother's grave in seven years and won't get there now. She asks somebody to see whether the cross is standing, and to pull the weeds.",
	},
	silent_halt= {
		name= "The low lamp",
		text= [[Every evening the halt used to signal "line clear" with a lamp. There has been no train for six years, but we had got used to it. For three evenings now the lamp has hung a metre too low.]],
	},
	construction_team= {
		name= "Rafters",
		text= "The crew is building a mill and has got as far as the roof. There are five of them, and it is a six-man beam.",
	},
	ambush= {
		name= "Ambush for an ambush",
		text= "Our carts have been stripped at the ford three times, always from the same bushes. The next convoy goes when you say it can.",
	},
	bandit_camp= {
		name= "Neighbours",
		text= "Some people have moved into the old manor and sent us a list of what we owe them by the first. Take them our answer.",
	},
	camp_defence= {
		name= "The hay camp",
		text= "There are women and youngsters at the far hayfield, and beasts have been circling for two nights. The hay can't be left. They can hold out about four days.",
	},
	catch_thief= {
		name= "The cash box",
		text= "My potboy left in the night with the cash box and some friend of his. Bring back the box. I don't need the potboy.",
	},
	destroy_lair= {
		name= "The lair",
		text= "Wolves have settled in a culvert right by the path to the spring. It now takes four to fetch water, one of them for the buckets.",
	},
	reinforcement= {
		name= "Reinforcements",
		text= "The outpost is asking for twenty men and a machine gun. We have you. They won't last more than three days.",
	},
	cover_the_fighter= {
		name= "Covering fire",
		text= "Our scout is on top of a water tower, signalling with a mirror. There are madmen at the bottom. He says there is no hurry.",
	},
	scientist_rescue= {
		name= "Field season",
		text= "Our agronomist went to the old laboratory for some seeds or other. Her horse has come back, covered in cobwebs.",
	},
	mill_ants= {
		name= "The granary",
		text= "The grain is leaving the far barn by itself, in single file, towards the wood. The watchman tried to bar the way and his gun was carried off as well.",
	},
	flour_van= {
		name= "Four sacks",
		text= "A white van has taken a boy. His stepfather, the smith, was left flour and a receipt. The van stops for the night at the old checkpoint. The mother has scraped together what she could to pay you.",
	},
	base_keys= {
		name= "The keys",
		text= "Once a year the storekeeper visits his brother, and there is nobody to leave the keys with. Everybody here is somebody's cousin. You aren't.",
	},
	base_vote= {
		name= "The count",
		text= "Two brothers are standing for elder. Each insists that the votes be counted by somebody who is neither his man nor the other's. That leaves you.",
	},
	winter_ice= {
		name= "The ice cellar",
		text= "Everybody remembers the ice in July. It has to be sawn now: forty blocks, and down to the cellar. There are as many volunteers as there is ice in summer.",
	},
	winter_roof= {
		name= "Snow on the roof",
		text= "The canteen roof creaks all through dinner, and people have begun to eat fast. The snow has to come down before the roof does.",
	},
	winter_poles= {
		name= "The winter road",
		text= "The road over the bog exists from December to March, and only while the poles stand. Halfway across, the poles have started leading the carts astray. Put them back where they were.",
	},
	find_dog= {
		name= "Ginger",
		text= "An old man has lost his dog. Ginger, one ear up. She went off towards the gullies three days ago.",
	},
	found_map= {
		name= "X marks the spot",
		text= [[The map is in coloured pencil, but it has a scale and an arrow for north. The cross is labelled "Treasure. Keep off!!!"]],
	},
	repair_car= {
		name= "The lorry",
		text= "A driver's lorry has broken down with his family and all they own on it. He went for help, and you are going to the lorry.",
	},
	sold_stash= {
		name= "A sure thing",
		text= "You have bought the whereabouts of a cache from a passer-by. He swore he was selling it to you alone.",
	},
	stash_polar_fox= {
		name= "The fox's larder",
		text= "The fox has come back with earth on her nose and a scrap of oiled paper. She has found something and is willing to show you.",
	},
	polar_bear_fortress= {
		name= "The bear's trail",
		text= "The bear has come back with part of a gate round his neck. Somewhere near is a fort with plenty of food and part of its gate missing.",
	},
	base_invitation= {
		name= "Word has got round",
		text= "A man on the road had a message: they have heard of you at a settlement, and the bar has work. There is something in it just for turning up.",
	},
	stash_handcar= {
		name= "The handcar",
		text= "They say that just before the war some platelayers made off with a handcar full of tools and hid it until better times. It has been seen at the foot of an embankment.",
		step= {
			[2]= "There was a waybill under the seat. The load was left in a siding further down the branch.",
		},
	},
	gigahive_ufa= {
		name= "The Ufa hive",
		text= "Ufa hums so loudly that you can hear it a day's walk off. Every summer it throws a swarm, and each one settles nearer to people. The settlements have clubbed together.",
		step= {
			[2]= "You are past the guard combs. The mother is in another building, where the food is being taken.",
			[3]= "The hive has fallen silent. Go back to the settlement. They have probably noticed.",
		},
	},
},
}
