-- What is met on the road beyond Baikal, where Progress is near.
return {
blood_van= {
	name= "The collecting point",
	episode= {
		[1]= "A white van by the road, and a queue. A tube of blood earns a ration. Those whose strip turns blue are invited inside, and the queue envies them. You know what colour yours will be.",
		[2]= "The nurse looks at the strip, then at you. The guard is already getting up from the step.",
		[3]= "The nurse is a long time at the microscope. You are given a second ration and advised not to make plans.",
		[4]= [[They hear you out. "Do they feed you there?" a woman asks. You say they probably do. The queue moves up.]],
		[5]= "The queue hasn't scattered. People stand with their sleeves rolled and ask who will be seeing them now.",
		[6]= [["Dud," the nurse tells the guard, and drops the strip in the bucket. "Another damp batch." And, without looking up, "Next."]],
	},
	choice= {
		[1]= "Give blood",
		[2]= "Switch the tube",
		[3]= "Tell the queue where the van goes",
		[4]= "Go round through the trees",
		[5]= "Don't be taken",
		[6]= [[Say quietly, "My daughter is there"]],
	},
},
runaway_donor= {
	name= "The runaway",
	episode= {
		[1]= "A girl in an institute gown is hiding in a culvert. The crooks of her arms are pitted like thimbles. Men with a dog are coming along the embankment, in no hurry.",
		[2]= "When it is quiet she says they don't beat you there. There's a school, and stewed fruit. It's only that she is nineteen and can't remember being rained on.",
		[3]= "The senior man puts a blanket round her and writes you a receipt. The flour is issued on the spot. They carry it with them.",
		[4]= "She doesn't know a Katya; the younger ones are in another block. But somebody there whistles through two fingers so that it carries across the yard. You taught that. So might anybody.",
	},
	choice= {
		[1]= "Dust the trail with tobacco",
		[2]= "Draw the dog after you",
		[3]= "Meet them on the embankment",
		[4]= "Point to the culvert",
		[5]= "Walk past",
		[6]= "Give her clothes",
		[7]= "Draw her the way to people",
	},
},
donor_village= {
	name= "The inoculation",
	episode= {
		[1]= "Every child in the village has a scratch on the shoulder. A newcomer does it, with her own blood, from memory. She is sunburnt, has a cold, and recognises you before you recognise her. There isn't enough of her for the district.",
		[2]= "It is the same needle, and her hands were trained the same way. The difference is that she asked.",
		[3]= "Now one tube will do for ten. She gives you the ampoule she carried out in her cheek.",
		[4]= [["Here I'm the one who says when to stop," she answers. On reflection she admits she hasn't said it yet.]],
	},
	choice= {
		[1]= "Roll up your sleeve",
		[2]= "Give her glassware and reagents",
		[3]= "Ask if it was worth running",
	},
},
ginseng_mark= {
	name= "The root",
	episode= {
		[1]= "Ginseng grows in the ravine, fenced with little sticks. Cut into a cedar: found by so-and-so in '79, dig in fifteen years. The time isn't up. Nor, by the look of things, will the owner be coming.",
		[2]= "The root looks like a man asleep with his knees drawn up. You bury the seeds on the spot and cut a new date.",
		[3]= "Half stays in the ground. You chew the rest as you walk. All those years taste like carrot.",
		[4]= [["You're the fourth," says somebody behind you. An old man lowers his rifle and asks you to dinner. You don't enquire about the first three.]],
		[5]= "You weed round it. A few years isn't so long, and a man can be held up anywhere.",
	},
	choice= {
		[1]= "Dig it out hair by hair",
		[2]= "Pull it up",
		[3]= "Straighten the sticks",
	},
},
salmon_run= {
	name= "The run",
	episode= {
		[1]= "The salmon are running thick enough to stand an oar in. Upstream a bridge has come down, and the whole river is beating against concrete. Bears sit along the banks, too full to move.",
		[2]= "The whole river moves off at once. The nearest bear looks at the empty water, then at you, but can't get up.",
		[3]= "The gap is two hands wide. The salmon go through singly, brushing your legs. In four years others will be back.",
		[4]= "The salt runs out before you can see any difference in the river.",
		[5]= "A bear shifts over to give you room.",
	},
	choice= {
		[1]= "Blow the jam",
		[2]= "Clear one end by hand",
		[3]= "Salt all you can",
		[4]= "Take a couple for supper",
	},
},
foreign_boat= {
	name= "From the other shore",
	episode= {
		[1]= "A foreign boat lies on the shingle. A man in orange bows and unfolds a map of the world. Nearly everything on it is crossed out. He points to your country and holds out a pencil.",
		[2]= "You put in dots from Murmansk on, and the pencil needs sharpening. He counts them, loses count and sits down on the shingle.",
		[3]= "He looks at the cross, then at you, alive. With the rubber he makes a little window, where you are standing.",
		[4]= "The engine is so well made that you want to wash your hands. The fault is the usual one. You each swear in your own language and understand each other perfectly.",
	},
	choice= {
		[2]= "Mark everyone you have met",
		[3]= "Cross it out, so that they won't come",
		[4]= "See to his engine",
	},
},
crewless_train= {
	name= "The special",
	episode= {
		[1]= "A locomotive with one wagon stands at a passing loop. The cab is empty and the relays click by themselves. The wagon door has a letter lock. The signal is red for now.",
		[2]= "Inside, it is a refrigerator: racks of ampoules, each with the name of a settlement and its number of children. The signal changes.",
		[3]= "The signalling thinks the line is occupied, and waits. You take the standby unit and leave the main one. Pulling out, the train whistles, as the rules require.",
		[4]= [[You write it large, in charcoal, and underneath: "Coming". The wagon goes east. Somebody must wash it there.]],
		[5]= [[You jump with the train already moving. The rack is labelled "Yerofey Pavlovich, 3".]],
	},
	choice= {
		[1]= "Open the wagon",
		[2]= "Short the rails and take your time",
		[3]= "Write your surname on the side",
		[4]= "Stand clear",
		[5]= "Grab a rack",
		[6]= "Shut it tight",
	},
},
smoke_beekeeper= {
	name= "The beekeeper",
	episode= {
		[1]= "A man in a diving helmet is leading a bee on a rope. She has lost a wing and her own kind have turned her out. Now her own kind are coming after her; you can hear the hum.",
		[2]= "He walks among the fallen bees and turns each one the right way up. He had forty hives before the war and knows no other way.",
		[3]= "The swarm passes over the smoke. The bee cleans her feelers and then, after some thought, your sleeve.",
		[4]= "The bee walks to meet them herself. It takes a minute, and they leave the people alone. The man coils the rope and keeps his helmet on.",
	},
	choice= {
		[2]= "Stand with him",
		[3]= "Light a smudge fire",
		[4]= "Cut the rope",
		[5]= "Get out of their line of flight",
	},
},
list_clerk= {
	name= "The clerk",
	episode= {
		[1]= "An elderly man with a briefcase sits on the verge. Progress has retired him. For seven years he entered the names, and now he is going round the addresses to apologise. So far he has found nobody in.",
		[2]= "He finds the page at once. He gets up, buttons his jacket and says what he has prepared. It takes about twenty seconds. Then he stands there.",
		[3]= "He finds his glasses, thanks you and makes a tick. Your hand hurts till evening, and nothing else changes.",
		[4]= [["One," he says, and looks at the thickness of the book. You advise him to keep to the railway as far as the Urals.]],
		[5]= "The book, and his severance pay. He asks you to take the pay; it has been in his way the whole time.",
	},
	choice= {
		[1]= "Give your address",
		[2]= "Ask what is in the briefcase",
		[3]= "Keep it to yourself",
		[4]= "Hit him",
		[5]= "Give him rusks for the road",
		[6]= "Sign by the tick",
	},
},
shop_wagon= {
	name= "Goods and spares",
	episode= {
		[1]= [[A shop wagon stands at the halt with its step let down. The tunnel by the lake fell in behind it, nobody could call it in for stocktaking, and it is still on its round. "I stop where somebody is walking." The saleswoman nods at the rails. "You can hear it."]],
		[2]= [["Ration cards. Cut along the line."]],
		[3]= [["On the scales with it. Roubles and nuts as well: somebody will be going west some day."]],
		[4]= [["I can't leave the boiler," says the driver. So he does his repairs by parcel: parts, oil, and a drawing of the screw that will be left over.]],
	},
	choice= {
		[1]= "See what is on the shelf",
		[2]= "Put something on the scales",
		[3]= "Ask the driver about repairs",
	},
},
}
