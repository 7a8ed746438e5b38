return {
-- The body: what the top bar and the rest screen say of it
hp= "Health",
food= "Food",
water= "Water",
energy= "Energy",
radiation= "Radiation",
light= "Light",
stateDescription= {
	hp= "When your health runs out, so do you. It comes back in your sleep, at the cost of food and water.",
	food= "An empty stomach starts on you next. Hunger keeps its pace, whatever you do.",
	water= "Water runs out twice as fast as food. Boil it before you trust it.",
	energy= "Walking, searching and working all take your energy. Rest gives it back.",
},
effectPerHour= "Per hour",
impact= "Cost",

night= "Night",
morning= "Morning",
dayTime= "Day",
evening= "Evening",

-- Rest
resting= "Rest",
fallSleepPopUp= "Your eyes close of their own accord",
restPopUp= "You have rested. The country has not changed meanwhile.",

-- Death
defaultDeath= "You died",
youdied= "This is where it ended",
death_title= "You are dead",
death_cause= {battle= "You fell in a fight.", thirst= "You died of thirst.", hunger= "You died of hunger.", body= "Your body gave out."},
barQuest= {
	exp_recovery= {
		name= "Second wind",
		text= "They found you by the road, cold. And then you went and opened your eyes. Your hands won't obey yet and your head is empty. Stay alive for two days and keep your strength up, and much of it will come back.",
	},
},
youGotNewChance= "Someone dragged you to a fire and left without giving a name. Get up.",
level_loss= "Dying has a price: your level is now <num>.",
lossItemsTitle= "You have been robbed",
lossItemsText= "While you were away, someone came to the stash to collect an old debt. Missing",
newQuest= "New task",

-- On the way
console= {
	stopWater= "Water ahead. Too deep to ford.",
	stopLand= "Land ahead. On foot from here.",
	notRepair= "Nothing to repair",
},
notFuelTransport= "The tank is empty. Find petrol, or leave the vehicle and walk.",
iNotGo= "The load won't let you take a step. Leave something behind.",
warning_overload= {
	title= "A heavy load",
	text= "You are carrying more than you can bear: you walk three times slower and tire sooner. Leave something behind or find a way to haul it.",
},
warning_overload2= {
	title= "Pinned down",
	text= "You won't get far with this load. You won't get anywhere at all. Leave the surplus in a stash, it will wait for you.",
},
warning_death= "Your health is below <num>. One more piece of bad luck and there will be nobody left to regret it. Bandage up, eat, sleep it off.",
warningList= {
	exhaustion= "You are worn out. You need rest.",
},
notEnoughEnergy= "Not enough energy",
haveNotItem= "You don't have",
dialog= {
	search_dark= {
		title= "Too dark to see your own hands. You need a light, or morning.",
	},
	closed_buy= {
		title= "Not available",
	},
	cityOver= {
		title= "Town",
	},
	fight= {
		title= "Fight",
	},
	premium= {
		title= "Please confirm",
	},
},

-- Radiation
rad_disease_text= "You have taken more than <num> roentgens. Leave the dirty ground and look for medicine: it won't go away by itself.",
rad_disease1_text= "There is a taste of iron in your mouth, and breakfast wants out.",
rad_disease2_text= "Your hair stays in your cap, your gums bleed, your legs are jelly.",
rad_disease3_text= "Your skin comes off in strips. You are down to counting hours, and the Geiger counter counts faster.",
hightRadiationLevel= "They won't let you aboard with a dose like that.",

-- Statistics of a life
events= {
	exp= "Experience",
},
ap_max= "Maximum",
perkPoints= "Skill points",
visitedCities= "Towns searched",
searchedLocations= "Buildings searched: <num>",
trauma_received= "Injuries taken",
diseases_received= "Illnesses survived",
kills= "Killed",
statisticCategory= {
	animal= "Beasts",
	human= "People",
	mutant= "Mutants",
	machine= "Machines",
	season= "Holiday visitors",
	other= "Others",
},

-- Level and skills
new_level= "New level",
levelupMessage= "Level <level>",
newReceiptAvailable= "You have worked out how to make",
newPerkAvailable= "You can learn a skill ",
perk= "Skill",
perks= "Skills",
perkNeedLevel= "Skills come with levels. For now hunger is your only teacher.",
selectPerk= "Learn a skill",
cancelPerk= "Forget a skill",
confirmCancelPerk= "You will forget one rank of this skill and get the point back.",
confirmRefreshPerks= "See what else there is to learn?",
iNotHaveCaps= "Not enough caps. See where they come from?",
shop= "Shop",
}
