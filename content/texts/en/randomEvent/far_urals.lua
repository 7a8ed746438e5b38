-- What is met on the road among the works and mines of the Urals.
return {
stone_cutter= {
	name= "The stone cutter",
	episode= {
		[1]= "In an old working a man is carving headstones out of malachite. The lettering is perfect, but he can't read and copies it off tins. No customer has complained yet.",
		[2]= [[The first stone says "Sprats", the second "Finest Quality". He is silent for a long time. "We'll keep the second," he says. "That's Mother."]],
		[3]= [[He blushes and gives you two whetstones. Both are beautifully inscribed "Net wt".]],
		[4]= "The first thing he cuts is his own name, and he is surprised how short it is. He gives you a brooch that he spent three years on without knowing who for.",
	},
	choice= {
		[1]= "Read them out to him",
		[2]= "Praise the work",
		[3]= "Teach him his letters",
		[4]= "Leave him a schoolbook",
		[5]= "Leave him to it",
	},
},
ropeway= {
	name= "The ropeway",
	episode= {
		[1]= "A mine ropeway hangs over the gorge. One tub is stuck halfway, with the corner of a green crate showing. The winch brake has seized.",
		[2]= [[The crate holds charges and an ore sample. Scratched on the floor of the tub: "Stoppage not my fault", dated and signed.]],
		[3]= "You can bring back only what fits inside your coat. Afterwards your fingers have to be straightened one at a time.",
		[4]= "The cable turns in your hands. Below, luckily, is a spruce, and you go through it from top to bottom.",
	},
	choice= {
		[1]= "Free the brake",
		[2]= "Climb out on a rope",
		[3]= "Climb out as you are",
		[4]= "Let it hang",
	},
},
closed_river= {
	name= "The fenced river",
	episode= {
		[1]= [[Wire runs along the stream, rusty since the fifties. A woman is rinsing linen. "We had it before the rest of you," she says. "At least we know what to do."]],
		[2]= "She teaches you on the way: don't boil bones, don't pick mushrooms, sleep high up. At home she doses you with something black. Even before the war she was the last of her school class alive.",
		[3]= "You have never seen berries so large. Nobody has touched them for forty years.",
	},
	choice= {
		[2]= "Carry her basket home",
		[3]= "Cut across the water meadow",
		[4]= "Keep away from the river",
	},
},
burning_heap= {
	name= "The spoil heap",
	episode= {
		[1]= "The spoil heap is smouldering inside, and a garden has been laid out on its warm flank. The owner walks between the beds on planks. Her goat has stepped off and stands on a crust that has begun to smoke.",
		[2]= "The goat comes back at her own pace. A piece of slope the size of a room drops in behind her. You are loaded with cucumbers.",
		[3]= "Your arm goes through the crust to the elbow. The goat gets out by herself, along your back.",
		[4]= "She beats at your hands until it is over. Then she says you can take some coal, and goes to shift the planks.",
	},
	choice= {
		[1]= "Tempt her with salt",
		[2]= "Crawl out for the goat",
		[3]= "Get the woman back from the edge",
	},
},
numbered_town= {
	name= "The town with no name",
	episode= {
		[1]= "A barrier in the forest, and behind it a town that isn't on the map. A sergeant in a pressed uniform brings out a sheet of paper. You can't go in, but the residents have collected some questions.",
		[2]= "Moscow? No. Leningrad? No. Should they expect a relief? He rules forty dashes and asks you to sign.",
		[3]= "He runs off with the sheet, forgetting to lower the barrier. Soon a band strikes up beyond the trees. They bring you the holiday ration.",
	},
	choice= {
		[1]= "Answer truthfully",
		[2]= "Say things are picking up",
		[3]= "Say you're a stranger yourself",
	},
},
physicists_cart= {
	name= "The settlers",
	episode= {
		[1]= "A wagon train: carts on aircraft wheels, every driver in spectacles. A sergeant you know salutes. After your dashes the town shut down its reactor and took a vote.",
		[2]= "Two doctors of science note down which way up a seed goes. They pay with what they have plenty of.",
		[3]= "The collars are on upside down, as calculated. The horses watch you go.",
		[4]= [["Eleven have died on the road," says the sergeant. "Two were born. Nobody was, back there."]],
	},
	choice= {
		[1]= "Show them how to sow",
		[2]= "Harness their horses properly",
		[3]= "Ask whether they regret it",
	},
},
gold_panners= {
	name= "The prospectors",
	episode= {
		[1]= "A crew is panning for gold. They have sixteen kilos of it by now and cast it into sinkers. Their lead has run out, and the hunting with it.",
		[2]= "They weigh your gold out without a glance at the scales. The cartridges they count twice.",
		[3]= "By the end of the shift you can't feel your hands. Your share comes wrapped in a dock leaf; the fish soup is issued strictly by the list.",
		[4]= [["Well, it keeps coming," says the foreman, and shows you the pan. So it does.]],
	},
	choice= {
		[1]= "Spare them some cartridges",
		[2]= "Take a pan",
		[3]= "Ask what they pan it for",
	},
},
tunnel_lamp= {
	name= "The tunnel",
	episode= {
		[1]= [[At the tunnel mouth are a nail and a notice: "Leave the lamp at the other end". There is no lamp, so the last one through was going your way.]],
		[2]= "The lamp stands halfway. Above it, under the vault, hangs a long grey bundle in boots. The web answers the flame with a shiver.",
		[3]= "Halfway, something touches your cap softly and lets go. You don't quicken your step, which is the hardest thing you do all day.",
		[4]= "The rail turns sticky. Dust sifts down from above.",
		[5]= "The bundle holds a linesman, still warm. When he has finished coughing he gives you his own flashlight and carries the public lamp to its nail.",
	},
	choice= {
		[1]= "Light a torch",
		[2]= "Feel your way along the rail",
		[3]= "Go over the top",
		[4]= "Cut the bundle down",
		[5]= "Get by without touching a thread",
		[6]= "Fight by ear",
		[7]= "Run for the light",
	},
},
pay_day= {
	name= "Pay day",
	episode= {
		[1]= "All that is left of the works office is the safe, one floor up on the surviving corner. The former cashier sits underneath. He remembers the code but has no right to tell it.",
		[2]= "He winces at the right numbers. Inside are October's wages, some industrial gold and the guards' cartridges. He asks you to leave him the money: people may come.",
		[3]= "Roubles wheel over the waste ground. The cashier looks up, then takes off his oversleeves and asks which way is south.",
		[4]= "The third draft of your application is accepted. You are granted hardship relief, in small change.",
	},
	choice= {
		[1]= "Turn the dial and watch his face",
		[2]= "Blow the corner down",
		[3]= "Submit an application",
		[4]= "Walk on",
	},
},
}
