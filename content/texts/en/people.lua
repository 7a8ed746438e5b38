return {
-- Settlements and their people
npc= {
	default= {
		name= {"Trader", "Craftsman"},
		episode= {
			[1001]= "The gate creaks and lets you in. Smoke, dogs, strangers' eyes. People live here.",
			[1002]= [["Look, choose, trade. Keep your paws off the goods."]],
			[1003]= [["Your material, my hands. What are we making?"]],
			[1004]= "They buy:",
			[1005]= "They make:",
			[1006]= [["What do you want?"]],
		},
		choice= {
			[1001]= "Look round and talk to the locals",
			[1002]= "Go to the elder",
			[1003]= "Go to the trader",
			[1004]= "Ask for a bed",
			[1005]= "Leave",
			[1006]= "So long.",
		},
	},
	ignat= {
		name= "Ignat",
		choice= {
			[5]= [["What do you want?"]],
		},
	},
},
findPerson= "Who do you want to see?",
nurse= "Medic",
conductor= "Conductor",
buyer= "Buyer",
workshop= "Workshop",
baseQuests= "Work",
wheelOfFortune= "Wheel of Fortune",
renewalBase= "Fresh supplies",
renewalBaseConfirm= "Hurry the wagons along? Goods and orders will be renewed at once.",
baseUpdateNeedInternet= "No deliveries while there is no connection.",
not_enough_reputation= "They hardly know you here.",
outsider= "Outsider",
newbie= "Newcomer",
friend= "One of ours",
respected= "Respected",
authority= "Authority",
legend= "Legend",

-- The bar
barman_text= [["There are jobs here that won't do themselves. Take your pick."]],
renewalQuest= "Board full in",
allQuestAvailable= "The board is full",
haveToMuchQuests= "Finish what you have taken on first.",
needDecorateSpruce= "Dress the tree first.",
needLevel= "You need level",

-- Trade, workshop, medic and train
production= "Make",
ubgrade= "Upgrade",
research= "Research",
researchProgress= "Research",
needWorkshopLevel= "Needs a level <num> workshop",
restoreHealth= "Patch me up",
removeRadiation= "Flush out the radiation",
healAllDiseas= "Cure everything",
route= "Route",
cargo= "Cargo",
letsGo= "All aboard",
baseBid= "Stake",
baseWin= "Prize",
wheelGirl= {
	idle= {
		"Give it a spin, sweetheart. The wheel doesn't care who you are.",
		"Fortune is sober today. It doesn't happen often.",
		"Caps don't breed in your pocket.",
		"Stand there and think. Or don't, it's more fun.",
	},
	spin= {"Round she goes!", "Don't breathe.", "Wait for it…"},
	win1= {
		"You broke even. Call it a victory.",
		"Easy come, easy stay.",
		"The wheel remembers you.",
		"Nobody wins, nobody cries.",
	},
	win2= {
		"Double! That's supper.",
		"Not bad for a start.",
		"See? I told you.",
		"Take it while it's warm.",
	},
	win3= {"Triple. Somebody sleeps in a bed tonight.", "Oh. I like you.", "One more?"},
	win5= {
		"Five times! Don't jingle outside.",
		"Where were you yesterday, lucky?",
		"The wheel is creaking with envy.",
	},
	win10= {"Ten! I can't remember the last one."},
	win20= {"Twenty. I'll go and see if it's broken.", "Are you and this wheel seeing each other?"},
	win30= {"Thirty! The boss will fire me."},
	win50= {"Fifty. We're closing.", "Marry me."},
},

-- Shared by all tasks
quests= {
	common_complite= "I have everything I need. Time to go back for the reward.",
},
embaLabLevelHint= [["I can go no further with this equipment. Bring the research up to level <num>."]],

-- Guests of the New Year
monopolistSanta= "Monopolist Santa",
caveSanta= "Cave Santa",
bearSanta= "Bear Santa",
cyberSanta= "Cyber Santa",
}
