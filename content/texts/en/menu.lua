return {
-- Menus and settings
menu= {
	main= {
		start= "Continue",
		newGame= "New game",
		profile= "Profiles",
	},
	pause= {
		main= "Main menu",
	},
	message= {
		notFont= "The language changes when you restart the game.",
	},
	option= {
		description= {
			language= "Language",
		},
		login= "Sign in",
		tutorial= "Tutorial",
		music= "Music",
		sound= "Sound",
	},
	profile= {
		km= "km",
		loadGame= "Choose",
		survivalTime= "Survived",
		distancePassed= "Travelled",
		notFind= "There is nothing to hunt here.",
	},
	quest= {
		title= "Task",
	},
},
whatsnew= "What's new",
changes_version= "What has changed",
statistics= "Statistics",
graphic= "Graphics",
low= "Low",
middle= "Medium",
high= "High",
ultra= "Ultra",
mapMovement= "Map movement",
oneTap= "One press",
twoTaps= "Two presses",
currentServer= "Server",
ourSocial= "Community",
ourDiscord= "Discord",
quit= "Quit",

-- A new game, the profiles and the copy in the cloud
startGame= "Start",
singleplayer= "Single player",
online= "Online",
oneLife= "One life",
oneLifeMessage= [[Your first death will be your last: no camp, no second chance.

Turn it on all the same?]],
dialog= {
	confirm= {
		title= "New game",
		text= [[Someone already lives in this profile. A new game will wipe out both them and all they have gathered.

Start over?]],
	},
	choiceLevel= {
		title= "Difficulty",
	},
	promocode= {
		title= "Promo code",
		text= "Enter the code: letters and digits, no spaces.",
	},
	saveGame= {
		title= "Save",
	},
},
login= "Signed in",
no_profile2= "Empty. Nobody has survived here yet.",
selectSave= "Which save do you want to keep?",
onDevice= "On this device",
onCloud= "In the cloud",
cloud= "Cloud",
confirmLoadCloud= "The cloud save will replace the one on this device.",
confirmSaveCloud= "The save on this device will replace the one in the cloud. This can't be undone.",
lastEntrance= "Last played",
timePassed= "Time away",

-- Difficulty
easy= "A Long Walk",
normal= "True to Life",
hard= "No Mercy",
sandbox_desc= "The country is empty but not cruel. Beasts mostly go their own way, and after a death you can win nearly everything back. For those who want to look around.",
real_life_desc= "Food runs out, boots wear through, a wound wants its bandage. Much like life, only quieter.",
superhard_desc= "Enemies find you sooner and hit harder. Death costs you dearly. There is no one to complain to.",
online_desc= "The same country, but there are voices on the air. Chat, gifts, strangers on the map. Needs a connection and an account.",

-- Rating the game
voteTitle1= "How do you like the game?",
vote= "Rate",
thanksGoodHuman= "A kind word keeps you warm even out here. Would you say it in the app store too?",
thanksForPraise= "A kind word keeps you warm even out here.",
thanksShitHuman= "Noted. We'll get to work.",

-- The terms, on the first start
phrase_castle1= "Before you come in",
privacyPolicy= {
	"I accept",
	"Little is left of the old rules out here, but two papers have survived. The first says on what terms you play:",
	"Terms of Use",
	"The second says what the game keeps, what it sends and to whom, and how to delete it:",
	"Privacy Policy",
	[[By choosing "I accept" you confirm that you have read both and agree. We won't ask again.]],
},

-- The way to the servers
notAccessAccount= "Your account is not responding. Check your connection and your sign-in. Service:",
notAccessToServer= "The server is not responding.",
serverAccessSorry= "The connection to the server is lost. Try again later.",
oldVersion= "This needs a newer version of the game. Update it and come back.",
oneProfileOnline= "An online game is already running in another profile. Nobody gets two lives on the air.",
onlineBlockedByLevel= "Opens at level <num>.",
texturesNeedInternet= "Some pictures have not been downloaded yet. Connect to the internet and they will arrive by themselves.",
loadShopConfigError= "The shop is closed: no word from the server.",
errorLoadInapp= "The <name> purchase service is not responding. Check that you are signed in.",
loadInAppError= "The purchase service is not responding.",
noRustoreAuth= "Sign in to RuStore.",
notExistPromocode= "There is no such code. Or not any more.",
notTimePromocode= "Not so fast. You can enter another code 12 hours after the last one.",
messageNotAdvert= "No response from the server. Try again later.",

-- Trouble with files
saveFailed= "The game can't be saved: the file could not be written. See if there is room on the disk, and don't quit until there is.\n\n<file>",
}
