-- What the road is like once the main story has ended.
return {
after_forecast= {
	name= "The weather",
	episode= {
		[1]= [[You are woken by a voice. In a hut by the road a receiver is talking to itself: "Wind north-westerly, fresh. Visibility good." A pause, of exactly the right length. "Dad, if you can hear this, it's going to rain where you are. Out."]],
		[2]= [[One click. "Received," says the receiver, quite calmly. And then, further from the microphone: "Mum! He's up!"]],
		[3]= "Before long it is pouring. You are the only dry man on the road, and people ask how you knew.",
	},
	choice= {
		[1]= "Press the key",
		[2]= "Put your coat on",
	},
},
after_needle= {
	name= "Sleeves up",
	episode= {
		[1]= "There is a queue at the crossroads, with its sleeves rolled up. A boy of ten has a needle, a pane of glass and a copy of the page and a half. The copyist was thorough: after the drying times comes the recipe for pickling mushrooms.",
		[2]= [[The boy holds your drop of blood up to the light and counts aloud. "You're a strong one," he says. "That'll do for forty." They give you a mushroom.]],
		[3]= "A four has turned into a nine. He corrects it and asks how you know. You say that you have a good memory for figures. Down the queue the page is being corrected in six other copies.",
		[4]= [["Who's last?" "I am." It is the first queue in seven years in which something is given out at the end and nobody is missing afterwards.]],
	},
	choice= {
		[1]= "Roll up your sleeve",
		[2]= "Look over the figures",
		[3]= "Join the queue",
	},
},
after_quota= {
	name= "Due on Tuesday",
	episode= {
		[1]= [[A lorry overtakes you, brakes and backs up. Its headlamps are on; that is allowed now. "You're due on Tuesday," says the driver. "Get in, or your arm will be late."]],
		[2]= "The driver has flour to deliver first. In the end you have seen four villages and are back where you started, rested and well informed.",
		[3]= [["Your pass never expires," the driver agrees. "Your boots do." He throws you a bundle of laces and drives beside you for a while, for the company.]],
	},
	choice= {
		[1]= "Get in",
		[2]= "Say that you'll walk",
	},
},
after_drowned= {
	name= "An entry",
	episode= {
		[1]= [["I can't let you through," says the clerk at the barrier. "You drowned." He shows you the entry. It gives the day, the launch and the weather, all of it correct.]],
		[2]= [["And who would sign?" He thinks it over. "Go round," he says. "I don't look to the left. My wife's on the other list."]],
		[3]= [[He leafs back to the rules. "The drowned," he reads out, surprised, "need no pass." He raises the barrier and notes down that the wind did it.]],
	},
	choice= {
		[1]= "Ask him to correct it",
		[2]= "Say that the drowned need no pass",
	},
},
}
