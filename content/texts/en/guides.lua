return {
-- Advice that comes when the survivor is in trouble
advice= "Advice",
acceptQuest= "Take it on",
newAdvice= "New advice",
itsImportant= "Worth knowing",
adviceList= {
	"You have picked up some radiation. Get off the dirty ground and look for medicine before the illness makes itself at home.",
	"Nobody goes far with a wound like that. Bandage it: every pharmacy has bandages, if you can reach one.",
},
advices= {
	"Drink before you are thirsty.",
	"Don't take on the road what you can't eat or wear.",
	"Look round first, then go in.",
	"Save your matches. You won't find a fire everywhere.",
	"Keep the way home clear.",
},

-- The topics of the help list: health 1-2, food 3-5, water 6-8, energy 9-10, radiation 11-15, experience 17-18, search 19-20, weather 21
newAdvices= {
	"Wounds, illness, hunger and thirst all take your health. When it reaches zero, that is the end.",
	"It comes back while you sleep, if you have eaten and drunk. Medicine and the medics of the settlements are quicker.",
	"Food wears off hour by hour. On an empty stomach you pay with your health.",
	"You find food in houses, shops and abandoned gardens. You can also hunt and fish for it.",
	"Cook raw meat over a fire. Leave what is spoiled or doubtful to somebody you don't like.",
	"Thirst comes before hunger and has no patience.",
	"Draw water from shores and wells. In winter, melt ice.",
	"Boil or filter dirty water. Otherwise it will leave you and take your health with it.",
	"Walking, searching and chopping use up energy. Without it you can neither search nor hunt.",
	"Sleep brings your energy back. You sleep easier by a fire.",
	"Radiation builds up on contaminated ground. The panel at the bottom shows how much you have taken and how much each hour adds.",
	"Past a hundred, radiation sickness sets in. Each hundred more makes it worse.",
	"Masks, respirators and heavy clothing protect you. Filters don't last for ever.",
	"Medicine, spirits, honey and cranberries flush it out.",
	"Surest of all is to keep away from places where the trees are red and no birds sing.",
	"If in doubt, go round.",
	"You gain experience by searching, fighting, crafting, and doing tasks for the settlements.",
	"Each level brings recipes and skills. Choose the ones that suit your road.",
	"Go into a building and choose Search. The percentages show how much you can hope for.",
	"With a light you search faster and find more. Many buildings can't be searched in the dark at all.",
	"The weather changes about once a week. It decides how far you get, what you find and whom you meet.",
},

-- The building with several rooms
hugeLocationHint= "Large buildings have several parts. Each is searched on its own.",
searchLocationHint= "A searched part loses its colour. Go through them all: the best things are usually where nobody could be bothered to climb.",

-- Levels and radiation, explained
hint_leveling= {
	text= "Out here you earn experience by being alive and busy. It comes from:",
	exp_source_list= {
		"searching buildings and open country",
		"winning fights",
		"crafting, cooking and mending",
		"tasks from the settlements",
		"meetings on the road",
	},
	text2= "Every level brings a skill, and most bring recipes.",
},
hint_radiation= {
	[1]= {
		title= "Sickness",
		text= "Radiation sickness comes in stages. Each begins when you have taken this much more:",
		text2= "The higher the stage, the weaker you are and the faster your health drains.",
	},
	[2]= {
		title= "Remedies",
		text= "Medicine, spirits and a few things from the forest flush radiation out:",
	},
	[3]= {
		title= "Protection",
		text= "Cover your face. The tighter the mask, the less radiation gets to you:",
	},
	screen1= "What you have taken",
	screen2= "What each hour adds",
},

-- Words of the tasks that the map and its banners show
missionGranted= "New task",
missionUpdated= "Task updated",
missionComplite= "Task done",
missionFailed= "Task failed",
reward= "Reward",
}
