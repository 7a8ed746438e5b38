-- Met in Siberia and the east: the taiga, hives, machines that still run, and Progress.
return {
root_hunter= {
	name= "The root",
	episode= {
		[1]= "An old man kneels before a small plant. He has been digging it out with a bone pick for three days. Break one hair of the root and it is ruined. His hand has cramped.",
		[2]= "The root comes out whole, like a little man. The old man plants the seeds again. They will be ready in fifty years, and he asks you not to tread there.",
		[3]= "A tiny snap. The old man is silent for a long time, then says that soup needs something too.",
		[4]= "He never once turned round. He only asks whether you trampled anything.",
	},
	choice= {
		[1]= "Take over",
		[2]= "Take over, knowing how",
		[3]= "See to what is watching from the cedar",
		[4]= "Don't breathe on it",
	},
},
dam_light= {
	name= "The street lamp",
	episode= {
		[1]= "A street lamp is burning in the taiga in broad daylight. Somewhere beyond the hills a dam still makes current. Under the lamp is a bench worn shiny, and a rota of who sits when is nailed to the post.",
		[2]= "The lamp dims. People come out of the forest and stand there until you have finished. Nobody says anything.",
		[3]= "It buzzes exactly like the one outside your door. The next on the rota, who has brought her knitting, doesn't hurry you.",
		[4]= [[You happen to see on the rota: "Thursday: children, homework."]],
	},
	choice= {
		[1]= "Tap the line",
		[2]= "Sit through a vacant hour",
		[3]= "Take the bulb and the cable",
	},
},
wax_village= {
	name= "The beekeepers",
	episode= {
		[1]= [[A village stands right under a hive. The people move slowly and are smeared with wax. "We sow clover for them," a woman whispers. "Don't ask who keeps whom."]],
		[2]= "A guard feels your face with her antennae and stands aside. Members may take from the edge.",
		[3]= "The village loads its carts in silence. By evening the hive will have worked out what you smelt of, and you smelt of them.",
		[4]= "Three hundred metres in an hour and a half. The children here play statues, and nobody loses.",
	},
	choice= {
		[2]= "Smear yourself and go with her for honey",
		[3]= "Take honey your own way",
		[4]= "Walk through at their pace",
	},
},
vaccine_drop= {
	name= "The drop",
	episode= {
		[1]= [[A parachute with a white canister hangs in a larch. A man with an axe stands below. "They drop one every month. Medicine, and it works. Only they say it's made of people. And my son's burning up."]],
		[2]= "The ampoules have numbers in place of a name. He pushes one at you. You read the number and wonder how old it is.",
		[3]= "He thanks you and goes. From the path you hear the axe. He has come back, just in case.",
		[4]= [["I know," he says. "I thought you might say it was lies." And he starts to chop.]],
	},
	choice= {
		[1]= "Climb up and get it",
		[2]= "Give him your own kit",
		[3]= "Tell him it's true",
	},
},
halt_children= {
	name= "The halt",
	episode= {
		[1]= [[Only youngsters live at this halt; they were put off a train as unsuitable. The eldest is sixteen. "Are you anybody's?" she asks. They ask every man.]],
		[2]= "They come up one at a time. The youngest, about eight, says you look sort of like his dad. He can't possibly remember.",
		[3]= "You work slowly, so that everyone gets to hold the spanner.",
		[4]= "You have to invent a height, a job and a favourite song. The eldest writes it down so as to keep it straight.",
		[5]= [["So they do look for us," says someone at the back. The whole halt sees you as far as the signal.]],
	},
	choice= {
		[1]= "Let them all have a look at you",
		[2]= "Mend their pump",
		[3]= "Say you knew his father",
		[4]= "Say you are looking for a girl",
	},
},
pacific_wreck= {
	name= "The foreigner",
	episode= {
		[1]= [[A grey-haired man lives in a dugout under the wing of a foreign bomber. He has about a hundred words of Russian. "I not drop," he says at once. "Was order. I drop in sea."]],
		[2]= "He brews the last of his coffee and shows you a snapshot: a woman, a girl, a porch. The porch is blue.",
		[3]= "Empty; but an empty bay doesn't say where it was emptied. He stands behind you. He comes to look every day himself.",
		[4]= [["In sea," he says again to your back.]],
	},
	choice= {
		[1]= "Believe him",
		[2]= "Look in the bomb bay",
		[3]= "Leave without a word",
	},
},
white_coat= {
	name= "The assistant",
	episode= {
		[1]= [[Villagers are leading a man in the remains of a white coat to a ravine. He is from Progress, where he washed test tubes. "I only washed them," he keeps saying. The rope is carried by a woman who had two of her family taken.]],
		[2]= "He remembers labels, not faces. At the nineteenth label the woman sits down on the ground. They were still drawing blood in May. So in May they were alive.",
		[3]= "They take the flour without looking at each other. They know the price of a person here.",
		[4]= "They walk back separately.",
	},
	choice= {
		[1]= "Ask him in front of everybody whom he saw there",
		[2]= "Buy him off them",
		[3]= "Stay out of it",
	},
},
assistant_note= {
	name= "Clean glass",
	episode= {
		[1]= [[A bus by the road has been made into a clinic. Its glassware shines. The former assistant knows you, and bolts the door. "I took one flask from there. I don't know the code, I only washed them."]],
		[2]= "Six ampoules. He keeps four for the village, the same one that had the rope.",
		[3]= "He turns out to have good hands. Afterwards he washes everything you touched.",
	},
	choice= {
		[1]= "Work out the code",
		[2]= "Let him look you over",
	},
},
gnat_cloud= {
	name= "Midges",
	episode= {
		[1]= "A grey pillar stands over the muskeg, with something walking inside it. It is a man. He has stopped waving his arms.",
		[2]= "His eyes open at last. He has survived the fever, the bomb and two hives, and asks you not to tell anyone.",
		[3]= "On the ridge there is no telling you apart. He feels your face and says he will never forget it.",
	},
	choice= {
		[1]= "Smear him and yourself with pitch",
		[2]= "Lead him up into the wind",
		[3]= "Go round by the ridge",
	},
},
}
