return {
-- Dishes
fried_meat= {
	name= "Fried meat",
	description= "Black outside, grey inside, and nothing in it moves any more.",
},
fried_rat= {
	name= "Rat on a stick",
	description= "With the tail off it could be a quail.",
},
fried_snake= {
	name= "Grilled snake",
	description= "Like chicken, if a chicken were all neck.",
},
fried_fish= {
	name= "Grilled fish",
	description= "Eat slowly. There is no doctor left to get a bone out.",
},
baked_potato= {
	name= "Baked potato",
	description= "Toss it from hand to hand, as at pioneer camp.",
},
roast_corn= {
	name= "Roasted maize",
	description= "The queen of the fields, slightly singed.",
},
fried_mushroom= {
	name= "Grilled mushrooms",
	description= "Two went on the twig, and a mouthful came off.",
},
baked_apple= {
	name= "Baked apples",
	description= "The skins have burst and the sourness has gone with the steam.",
},
baked_pumpkin= {
	name= "Baked pumpkin",
	description= "Sweet without sugar. It brings its own bowl.",
},
fried_larva= {
	name= "Roasted insect meat",
	description= "It smells of crayfish. Keep thinking of crayfish.",
},
fried_mutant= {
	name= "Mutant steak",
	description= "It stopped twitching on the second side.",
},
flatbread= {
	name= "Flatbread",
	description= "Flour, water and a hot stone. That is how it began the first time, too.",
},
shashlik= {
	name= "Shashlik",
	description= "The smell calls everybody within a kilometre. Everybody.",
},
boiled_egg= {
	name= "Boiled egg",
	description= "All that is missing is a train and salt in a matchbox.",
},
boiled_meat= {
	name= "Boiled meat",
	description= "Two hours in the pot, and it can be chewed.",
},
cleaned_meat= {
	name= "Twice-boiled meat",
	description= "Most of the roentgens went out with the first water. So did the taste.",
},
buckwheat_porridge= {
	name= "Buckwheat porridge",
	description= "Wrap the pot in your jacket and it finishes cooking by itself.",
},
boiled_rice= {
	name= "Boiled rice",
	description= "One lump in the shape of the pot.",
},
boiled_pasta= {
	name= "Boiled pasta",
	description= "Grey, thick, and of the same calibre as a rifle round.",
},
mashed_potato= {
	name= "Mashed potatoes",
	description= "With a wave pressed in by the spoon, as in the works canteen.",
},
milk_porridge= {
	name= "Milk porridge",
	description= "You swore in kindergarten never to touch it again. Lick the spoon.",
},
pumpkin_porridge= {
	name= "Pumpkin porridge",
	description= "The only thing around that glows and does you no harm.",
},
hominy= {
	name= "Mamaliga",
	description= "Maize porridge so thick that it is cut with a thread.",
},
soldier_porridge= {
	name= "Soldier's porridge",
	description= "Buckwheat and tinned meat. After it somebody else seems to be carrying your pack.",
},
navy_pasta= {
	name= "Navy pasta",
	description= "The navy is gone. Its one undisputed victory remains.",
},
pelmeni= {
	name= "Pelmeni",
	description= "An hour to fold, five minutes to boil, one minute to eat.",
},
vareniki= {
	name= "Berry vareniki",
	description= "Bite with care: they shoot.",
},
aspic= {
	name= "Meat jelly",
	description= "Everybody here trembles. Only the jelly doesn't hide it.",
},
bone_broth= {
	name= "Bone broth",
	description= "What is given to the sick, and to those who have nothing but bones.",
},
nettle_soup= {
	name= "Nettle soup",
	description= "Nettles sting only while you pick them.",
},
mushroom_soup= {
	name= "Mushroom soup",
	description= "It smells of a dacha in September.",
},
ukha= {
	name= "Ukha",
	description= "Fish soup with a firebrand put out in it. They say that it sharpens the eye.",
},
noodle_soup= {
	name= "Noodle soup",
	description= "Mother made it when you had a temperature.",
},
shchi= {
	name= "Shchi",
	description= "Cabbage soup. Better on the second day, should there be one.",
},
rassolnik= {
	name= "Rassolnik",
	description= "Pickle soup: dinner and forgiveness for last night in one bowl.",
},
borscht= {
	name= "Borscht",
	description= "The spoon stands up in it, and then so do you.",
},
kharcho= {
	name= "Kharcho",
	description= "So much pepper that you feel like hitting somebody.",
},
solyanka= {
	name= "Solyanka",
	description= "Everything that was in the pack, and every bit of it in its place.",
},
turtle_soup= {
	name= "Turtle soup",
	description= "Capitalists ate it in caricatures. They knew what they were doing.",
},
fried_eggs= {
	name= "Fried eggs",
	description= "At last somebody looks at you kindly.",
},
omelette= {
	name= "Omelette",
	description= "Tall and light, like the one in hospital.",
},
cracklings= {
	name= "Cracklings",
	description= "They crunch loudly enough to give away the camp.",
},
fried_potato= {
	name= "Potatoes with mushrooms",
	description= "Eaten from the pan. The crust goes to whoever has the knife.",
},
draniki= {
	name= "Draniki",
	description= "Grated potato, and a little knuckle.",
},
cutlet= {
	name= "Rissoles",
	description= "More meat than bread. No canteen would believe it.",
},
fish_cutlet= {
	name= "Fish cakes",
	description= "So it must be Friday.",
},
bliny= {
	name= "Bliny",
	description= "The first came out a lump. You ate that too.",
},
syrniki= {
	name= "Syrniki",
	description= "A Sunday breakfast, whatever day it may be.",
},
cheburek= {
	name= "Cheburek",
	description= "Hold it upright, or the juice runs up your sleeve.",
},
vegetable_stew= {
	name= "Vegetable stew",
	description= "A whole garden bed in one pan.",
},
salad= {
	name= "Spring salad",
	description= "Dandelion, nettle, and whatever the garden gave. It flushes out more than hunger.",
},
sandwich= {
	name= "Sandwich",
	description= "Sausage side down on the tongue. It tastes better that way.",
},
vinaigrette= {
	name= "Beetroot salad",
	description= "Everything in it has turned the colour of beetroot, your fingers too.",
},
stuffed_cabbage= {
	name= "Cabbage rolls",
	description= "Meat and rice, swaddled and tied with thread. Take the thread off.",
},
pilaf= {
	name= "Pilaf",
	description= "Grain by grain. Don't stir it and don't give advice.",
},
shawarma= {
	name= "Shawarma",
	description= "For once you know exactly who is in it.",
},
roast= {
	name= "Pot roast",
	description= "Meat, potatoes and mushrooms have spent three hours under one lid and made peace.",
},
stroganoff= {
	name= "Beef Stroganoff",
	description= "A count's dish. The beef is a figure of speech.",
},
stuffed_fish= {
	name= "Stuffed pike",
	description= "Taken out of its skin and put back, improved.",
},
hunter_feast= {
	name= "Hunter's roast",
	description= "A haunch in wine, honey and cranberries. Yesterday it had the same plans for you.",
},
mutant_goulash= {
	name= "Wasteland goulash",
	description= "One poison cancels out another. Finding the right proportions cost three cooks.",
},
pirozhki= {
	name= "Potato pirozhki",
	description= "Five kopecks apiece, and grease through three layers of newspaper.",
},
apple_pie= {
	name= "Apple charlotte",
	description= "It comes out well even when nothing else does.",
},
kulebyaka= {
	name= "Kulebyaka",
	description= "Fish, rice and egg under one crust. A whole dinner that fits in a pocket.",
},
pemmican= {
	name= "Pemmican",
	description= "Dried meat, fat and berries, pressed into a brick. It will outlast the boots.",
},
cake_napoleon= {
	name= "Napoleon cake",
	description= "Twelve layers. It has to stand overnight, and somebody has to stand guard.",
},
olivier= {
	name= "Olivier salad",
	description= "Made by the basinful. While there is some left, the holiday isn't over.",
},
kulich= {
	name= "Kulich",
	description= "An Easter loaf baked in a stew tin. It has risen indeed.",
},

-- What can be eaten
bread= {
	name= "Bread",
	description= "Yesterday's, but real. Smells of a time with bakeries.",
},
crumbs= {
	name= "Rusks",
	description= "Bread that gave up being bread and so survived.",
},
cheese= {
	name= "Cheese",
	description= "Hard as a boot sole and just as lasting.",
},
egg= {
	name= "Egg",
	description= "Shake it by your ear first.",
},
stewed_meat= {
	name= "Stewed meat",
	description= "Beef, first grade, forty years old. Nothing has happened to it.",
},
beef_can= {
	name= "Tinned beef",
	description= "The cow on the label is still smiling.",
},
porridge_can= {
	name= "Tinned porridge",
	description= "Barley with a memory of meat.",
},
fish_can= {
	name= "Sprats",
	description= "They lie in rows, heads one way, like a barracks at night.",
},
condensed_milk= {
	name= "Condensed milk",
	description= "Two holes in the lid, and you are seven again.",
},
jam= {
	name= "Jam",
	description= "Somebody's grandmother labelled it by hand.",
},
marinated_vegetable= {
	name= "Pickles",
	description= "The brine is worth as much as the cucumbers.",
},
pickled_mushroom= {
	name= "Salted mushrooms",
	description= "Under a board, under a stone, under a currant leaf.",
},
honey= {
	name= "Honey",
	description= "It never goes off. Getting it is the difficult part.",
},
army_ration= {
	name= "Army ration",
	description= "Biscuits, a tin and two lumps of sugar. Packed for exactly this occasion.",
},
chocolate= {
	name= "Chocolate",
	description= "White with age and still the best money can buy.",
},
sweets= {
	name= "Sweets",
	description= "The wrappers rustle as they did before the war.",
},
pryanik= {
	name= "Gingerbread",
	description= "It can be eaten or used to drive in nails.",
},
candy_cane= {
	name= "Candy cane",
	description= "Suck it to a point and it counts as a weapon.",
},
sausage= {
	name= "Sausage",
	description= "Don't ask who it was.",
},
salo= {
	name= "Pork fat",
	description= "A day's walk in one slice. Smoke it, and it is a day and a half.",
},
smoked_salo= {
	name= "Smoked fat",
	description= "Brown as a saddle, and the whole pack smells of it.",
},
salted_meat= {
	name= "Salted meat",
	description= "Keeps for months. Makes you thirsty for hours.",
},
salted_fish= {
	name= "Salted fish",
	description= "Best with something to drink.",
},
smoked_meat= {
	name= "Smoked meat",
	description= "Four hours in alder smoke. The flies have lost interest.",
},
smoked_fish= {
	name= "Smoked fish",
	description= "Golden, greasy, and asking for a newspaper to lie on.",
},
dryMeat= {
	name= "Dried meat",
	description= "One strip lasts for five kilometres of chewing.",
},
dryFish= {
	name= "Dried fish",
	description= "Knock it on your heel first. All it lacks is beer.",
},
dried_fruit= {
	name= "Dried apples",
	description= "Summer on a thread.",
},
potato= {
	name= "Potatoes",
	description= "They used to call it the second bread. Lately it is the first.",
},
vegetable= {
	name= "Vegetables",
	description= "Carrots, beetroot, an onion: whatever ran wild in somebody's plot.",
},
corn= {
	name= "Maize",
	description= "It was sown right up to the Arctic Circle, and here and there it stayed.",
},
apple= {
	name= "Apple",
	description= "A worm in it is a good sign: the worm is alive.",
},
mandarin= {
	name= "Mandarin",
	description= "Break the peel, and for a second it is the thirty-first of December.",
},
pumpkin= {
	name= "Pumpkin",
	description= "It grew on the compost heap while everything else was dying.",
},
easter_fruit= {
	name= "Easter fruit",
	description= "It grows ready painted. The botanists are dead, so nobody objects.",
},
tough_meat= {
	name= "Tough meat",
	description= "Cook it for hours. Then cook it again.",
},
fresh_meat= {
	name= "Fresh meat",
	description= "Still warm. It wants fire or salt within three days.",
},
fat_meat= {
	name= "Fat meat",
	description= "Somebody has been eating well. Better not to ask what.",
},
chopmeat= {
	name= "Mince",
	description= "Rat, snake or boar: chopped fine, all are equal.",
},
rat_meat= {
	name= "Rat meat",
	description= "Small, stringy, plentiful.",
},
snake_meat= {
	name= "Snake meat",
	description= "White, clean and nearly all ribs.",
},
insect_meat= {
	name= "Insect meat",
	description= "Pale jelly out of a leg as thick as your arm.",
},
infected_meat= {
	name= "Infected meat",
	description= "It glows a little. Take the hint.",
},
mutant_meat= {
	name= "Mutant meat",
	description= "The fibres run in three directions, and none of them is right.",
},
fresh_fish= {
	name= "Fresh fish",
	description= "Red gills, clear eyes, and only two of them.",
},
rotten_meat= {
	name= "Rotten meat",
	description= "You were saving it for a rainy day. The flies had theirs first.",
},
rotten_food= {
	name= "Spoiled food",
	description= "Under the green fur it is hard to tell what it was.",
},
buckwheat= {
	name= "Buckwheat",
	description= "The main currency of every siege.",
},
rice= {
	name= "Rice",
	description= "A grain for every day since.",
},
pasta= {
	name= "Pasta",
	description= "Won't go soft without boiling water.",
},
wheat= {
	name= "Wheat",
	description= "It sowed itself, for the collective farm that never came to reap it.",
},
flour= {
	name= "Flour",
	description= "Sift out the weevils, or don't.",
},
sugar= {
	name= "Sugar",
	description= "For tea, for jam, for moonshine.",
},
salt= {
	name= "Salt",
	description= "Meat lasts three days; salted, a whole winter.",
},
spice= {
	name= "Spices",
	description= "Pepper and bay leaf. With them anything tastes like food.",
},
fat= {
	name= "Lard",
	description= "For the pan, for soap, for boots, for chapped hands.",
},
tea= {
	name= "Tea leaves",
	description= "From the packet with the elephant. Good for three brews, if you aren't proud.",
},
coffee= {
	name= "Coffee",
	description= "Half chicory. The other half works.",
},

-- What can be drunk
polluted_water= {
	name= "Dirty water",
	description= "Held to the light, it looks back. Boil it.",
},
bottled_water= {
	name= "Clean water",
	description= "Clear, tasteless, priceless.",
},
ice= {
	name= "Ice",
	description= "Water that needs no bottle, only a fire.",
},
milk= {
	name= "Milk",
	description= "Good for a week.",
},
kompot= {
	name= "Kompot",
	description= "Dried fruit at the bottom, childhood on top.",
},
mors= {
	name= "Cranberry juice",
	description= "So sour that even the roentgens leave.",
},
kvass= {
	name= "Kvass",
	description= "A small mug was three kopecks, a large one six.",
},
pepsicola= {
	name= "Cola",
	description= "Flat, warm and still wonderful.",
},
energy_drink= {
	name= "Energy drink",
	description= "Tastes of batteries and works like them.",
},
energy_drink_ny= {
	name= "Sleigh Fuel",
	description= "It tastes of fir needles and mandarins. So this is how Father Frost gets round everybody in one night.",
},
herbal_tea= {
	name= "Herb tea",
	description= "Hay with boiling water, but the scratches close sooner.",
},
tea_cup= {
	name= "Sweet tea",
	description= "First the tea, then the trouble.",
},
coffee_cup= {
	name= "Hot coffee",
	description= "Brewed in a tin, drunk with the little finger out.",
},
chifir= {
	name= "Chifir",
	description= "A packet of tea to one mug. Two sips and pass it on.",
},
cocoa= {
	name= "Cocoa",
	description= "With a skin on top, the terror of every kindergarten.",
},
sbiten= {
	name= "Sbiten",
	description= "Honey and pepper in boiling water. It warms you down to the footcloths.",
},
mulled_wine= {
	name= "Mulled wine",
	description= "The best that can happen to a bad wine.",
},
vodka= {
	name= "Vodka",
	description= "For wounds, for company, for trade.",
},
moonshine= {
	name= "Moonshine",
	description= "Cloudy, stoppered with a maize cob. It burns blue, and so do you.",
},
mixed_alcohol= {
	name= "Watered spirit",
	description= "Spirit into water, never the other way round. The bottle goes warm in your hand.",
},
apple_brandy= {
	name= "Apple brandy",
	description= "The French have a word for it. Here they just breathe out.",
},
aquavit= {
	name= "Aquavit",
	description= "Potato spirit on herbs. No germ has ever come out of it alive.",
},
champagne= {
	name= "Champagne",
	description= "Soviet, semi-sweet. Somebody was keeping it for the New Year.",
},
wine= {
	name= "Wine",
	description= "A good year. There were good years.",
},
apple_wine= {
	name= "Apple wine",
	description= "Young, cloudy and sharp. Forget it in the cellar and it will thank you.",
},
whiskey= {
	name= "Whisky",
	description= "So far it is moonshine that has seen an oak. The years will do the rest.",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "Bandage",
	description= "Clean cloth, tightly wound. Half of all medicine.",
},
dirty_bint= {
	name= "Rag dressing",
	description= "It stops the blood. What it starts, you will see in a day or two.",
},
herb_bint= {
	name= "Herb dressing",
	description= "Plantain and moss under a bandage. It worked on knees, and it works on this.",
},
ointment= {
	name= "Healing ointment",
	description= "It stinks of tar and fish. The wound closes to get away from it.",
},
alcohol= {
	name= "Alcohol",
	description= "Disinfects everything, people included.",
},
soap= {
	name= "Soap",
	description= "Wash your hands. Soap has saved more lives than bandages have.",
},
potion_heal= {
	name= "Healing decoction",
	description= "Green, bitter and full of bits. Grandmother would have approved.",
},
potion_stomach= {
	name= "Stomach bitters",
	description= "For ten minutes it is worse, and then it is over.",
},
potion_energy= {
	name= "Tonic",
	description= "Nettle and nightshade. Your eyes open and for some time don't close.",
},
potion_radiation= {
	name= "Cleansing decoction",
	description= "It carries the radiation out by the shortest way. Stay near the bushes.",
},
potion_rage= {
	name= "Fly agaric tincture",
	description= [[The label says "for rubbing in". Nobody has ever rubbed it in.]],
},
potion_eye= {
	name= "Nightshade drops",
	description= "The pupils grow wide as kopecks, and the world comes a step nearer.",
},
activated_carbon= {
	name= "Activated charcoal",
	description= "Black, dry, and on your stomach's side.",
},
medicine1= {
	name= "Streptocide",
	description= "Swallow it or crush it into the wound. The instructions allow both.",
},
medicine6= {
	name= "Painkiller",
	description= "The wound stays. It just stops talking to you.",
},
medicine7= {
	name= "Antibacterial drops",
	description= "Bitter. That is how you know they work.",
},
penicillin= {
	name= "Penicillin",
	description= "Mould against death.",
},
vitamins= {
	name= "Vitamins",
	description= "Yellow, sweet outside and sour inside. One a day, not the whole jar.",
},
medicine9= {
	name= "Radioprotector",
	description= "From the orange civil-defence kit, slot four. To be taken before, not after.",
},
medicine3= {
	name= "Decorporant",
	description= "An injection that binds the isotopes in the blood. You taste metal until evening.",
},
antirad= {
	name= "Anti-radiation pills",
	description= "They take out the roentgens and leave you the headache.",
},
medicine4= {
	name= "Metocoin",
	description= "Issued to sentries and pilots, who had to sign for it.",
},
medicine8= {
	name= "Unlabelled ampoule",
},
detox= {
	name= "Detox drip",
	description= "An hour on the drip, and no habit has a hold on you.",
},
medicine_kit= {
	name= "First-aid kit",
	description= "A red cross that still keeps its word.",
},
surgeon_kit= {
	name= "Surgeon's kit",
	description= "Everything a surgeon would pack, without the surgeon. Bite on the strap.",
},
injector_green= {
	name= "Green injector",
	description= "Through the trousers into the thigh. The flesh knits with a faint crackle.",
},
injector_blue= {
	name= "Blue injector",
	description= "A night's sleep in two cubic centimetres, without the dreams.",
},
injector_purple= {
	name= "Purple injector",
	description= "The batch number has been scraped off. It works so well that you would rather not ask.",
},
medicine999= {
	name= "Preparation 999",
	description= "It mends everything that is wrong with a man. There was just enough for the Politburo.",
},
medicine1000= {
	name= "Preparation 1000",
	description= "The last word of Soviet medicine: the same, and the heart beats like a cosmonaut's.",
},
steroids= {
	name= "Steroids",
	description= "From the weightlifting team's stores. The medals were real.",
},
fairy_dust= {
	name= "Fairy dust",
	description= "Ground mushrooms that shine in the dark. The first pinch is always free.",
},
roll_up= {
	name= "Roll-up",
	description= "Home-grown tobacco, rolled in a leading article.",
},
belomor= {
	name= "Belomor",
	description= "Strong enough to repel mosquitoes and officers.",
},
sigaretes= {
	name= "Cigarettes",
	description= "One for you, one for talking.",
},
cigar= {
	name= "Cigar",
	description= "For the day when things go right.",
},

-- Herbs, berries and mushrooms
strawberry= {
	name= "Strawberries",
	description= "Small, sweet and gritty. Half of them never reach the basket.",
},
cranberry= {
	name= "Cranberries",
	description= "Sour enough to wake the dead. Good against radiation.",
},
mushroom= {
	name= "Mushroom",
	description= "Probably an edible one.",
},
amanita= {
	name= "Fly agaric",
	description= "The only thing in the forest that honestly warns you.",
},
mushroom6= {
	name= "Glowcap",
	description= "You can read by it. It grows where the Geiger counter chatters.",
},
fleawort= {
	name= "Plantain",
	description= "Spit on it and stick it on. The first medicine anybody learns.",
},
nettle= {
	name= "Nettle",
	description= "The first to move into an empty house. Good for soup and for thread.",
},
dandelion= {
	name= "Dandelion",
	description= "It came up through the asphalt that spring as if nothing had happened.",
},
nightshade= {
	name= "Nightshade",
	description= "Five berries wake you up. Fifteen do the opposite.",
},
moss= {
	name= "Bog moss",
	description= "It drinks blood better than cotton wool, and nothing festers under it.",
},
tobacco= {
	name= "Tobacco",
	description= "Gone wild behind somebody's shed, and all the fiercer for it.",
},
teethgrass= {
	name= "Toothgrass",
	description= "Pick it from behind. Its sap numbs whatever it has bitten.",
},
blood_mold= {
	name= "Blood mould",
	description= "Red, warm to the touch, and death to every other germ.",
},
lymph= {
	name= "Mutant lymph",
	description= "This is what closed the creature's wounds while you watched. It still bubbles.",
},

-- Carcasses and the dead
rat_corpse= {
	name= "Dead rat",
	description= "As big as a cat. The cats went first.",
},
rad_rat_corpse= {
	name= "Irradiated rat carcass",
	description= "Bald, blistered, and warm for longer than it should be.",
},
rat_mutant_corpse= {
	name= "Mutant rat carcass",
	description= "Two tails, and a second row of teeth coming through.",
},
snake_corpse= {
	name= "Dead snake",
	description= "Take the head off first. It bites from memory.",
},
hedgehog_corpse= {
	name= "Dead hedgehog",
	description= "It had no apple on its back. The books lied.",
},
toad_corpse= {
	name= "Dead toad",
	description= "The size of a bucket. Kissing it changed nothing.",
},
turtle_corpse= {
	name= "Dead turtle",
	description= "It comes in its own pot.",
},
eagle_corpse= {
	name= "Dead eagle",
	description= "One head only, so not from a coat of arms.",
},
fish_corpse= {
	name= "Giant fish",
	description= "For once the arms really aren't long enough to show it.",
},
dog_corpse= {
	name= "Dead dog",
	description= "The collar has grown into the neck. The tag says Druzhok.",
},
wolf_hungry_corpse= {
	name= "Starved wolf carcass",
	description= "Skin and ribs. You were its last idea.",
},
wolf_corpse= {
	name= "Wolf carcass",
	description= "Its legs fed it, until today.",
},
rad_wolf_corpse= {
	name= "Irradiated wolf carcass",
	description= "The fur comes out in handfuls. Work upwind.",
},
wolf_mutant_corpse= {
	name= "Mutant wolf carcass",
	description= "What big teeth it has. And what a lot of eyes.",
},
lynx_corpse= {
	name= "Lynx carcass",
	description= "Tufts on the ears, and your sleeve on the claws.",
},
lynx_rabid_corpse= {
	name= "Rabid lynx carcass",
	description= "The foam hasn't dried on its jaws. Mind you don't cut yourself.",
},
rad_lynx_corpse= {
	name= "Irradiated lynx carcass",
	description= "Its eyes still shine, and there is no light for them to reflect.",
},
lynx_mutant_corpse= {
	name= "Mutant lynx carcass",
	description= "The joints bend both ways. Now you see how it jumped like that.",
},
boar_corpse= {
	name= "Boar carcass",
	description= "A week of dinners with a bad temper.",
},
boar_fat_corpse= {
	name= "Fat boar carcass",
	description= "It had a collective farm's fields all to itself.",
},
rad_boar_corpse= {
	name= "Irradiated boar carcass",
	description= "It rooted in the very places that the signs warn about.",
},
boar_mutant_corpse= {
	name= "Mutant boar carcass",
	description= "It has tusks even in places where they could never gore anybody.",
},
bear_wounded_corpse= {
	name= "Wounded bear carcass",
	description= "Somebody began the job. His buckshot is here; he is not.",
},
bear_corpse= {
	name= "Bear carcass",
	description= "Now you may sell the skin.",
},
rad_bear_corpse= {
	name= "Irradiated bear carcass",
	description= "It wintered in a warm place. The place was a reactor drain.",
},
bear_mutant_corpse= {
	name= "Mutant bear carcass",
	description= "You found the heart on the third try. It was the second heart.",
},
bear_mutant_strong_corpse= {
	name= "Giant bear carcass",
	description= "From a distance you took it for a haystack. Then the haystack stood up.",
},
cockroach_corpse= {
	name= "Dead cockroach",
	description= "They were said to outlive us all. Not this one.",
},
cockroach_m_corpse= {
	name= "Dead mutant cockroach",
	description= "No slipper was ever made in this size.",
},
centipede_corpse= {
	name= "Dead centipede",
	description= "The front is dead. The news is still on its way to the back.",
},
scorpion_corpse= {
	name= "Dead scorpion",
	description= "Begin with the tail, and don't lean over it.",
},
spider_corpse= {
	name= "Dead spider",
	description= "It has folded its legs like an umbrella. There is a whole reel of thread inside.",
},
ant_worker_corpse= {
	name= "Dead worker ant",
	description= "It fulfilled the plan to the last.",
},
ant_soldier_corpse= {
	name= "Dead soldier ant",
	description= "The jaws have to be opened with the knife.",
},
ant_hunter_corpse= {
	name= "Dead hunter ant",
	description= "The grass smokes where it drips. Save the gland.",
},
ant_guard_corpse= {
	name= "Dead guard ant",
	description= "Its head was the door of the anthill.",
},
ant_officer_corpse= {
	name= "Dead officer ant",
	description= "There are stripes on its shell. Three, like a sergeant's.",
},
wasp_corpse= {
	name= "Dead wasp",
	description= "A waist like a ballerina and a sting like an awl.",
},
hornet_corpse= {
	name= "Dead hornet",
	description= "You heard it coming and looked for a motorcycle.",
},
bee_worker_corpse= {
	name= "Dead worker bee",
	description= "Pollen on its legs by the kilogram. Definitely the wrong sort of bee.",
},
bee_soldier_corpse= {
	name= "Dead soldier bee",
	description= "This kind can sting twice. It did.",
},
bee_guard_corpse= {
	name= "Dead guard bee",
	description= "It never left its post, and still hasn't.",
},
bee_mother_corpse= {
	name= "Dead brood bee",
	description= "Soft, heavy, and sticky with honey up to the eyes.",
},
bee_queen_corpse= {
	name= "Dead queen bee",
	description= "The monarchy has been overthrown again. The head will fetch a good price.",
},
corpse_mad_man= {
	name= "Dead madman",
	description= "His face is calm at last. In his pockets is what he thought precious.",
},
corpse_mad_man2= {
	name= "Dead brute",
	description= "He was somebody's big, quiet son. He didn't remember that either.",
},
corpse_bandit9= {
	name= "Dead grenadier",
	description= "A tube on the shoulder made him the chief. He ate and smoked accordingly.",
},

-- The homestead
water_filter= {
	name= "Water filter",
	description= "A hiker's pump with a ceramic candle. Fifty litres, and no smoke to give you away.",
},
water_filter2= {
	name= "Army water filter",
	description= "Made to water a platoon from a shell hole.",
},
handmade_filter= {
	name= "Home-made filter",
	description= "Charcoal, sand and a rag in a tin. It drips, but it drips clean.",
},
still= {
	name= "Still",
	description= "A milk churn and a copper coil. It used to be worth two years inside, with confiscation.",
},
bait_dough= {
	name= "Dough bait",
	description= "Small fry like it. So does the angler, by the second day.",
},
bait_worm= {
	name= "Worm",
	description= "It has come through all this without noticing.",
},
bait_maggot= {
	name= "Maggots",
	description= "In winter the old hands keep them warm inside a cheek.",
},
bait_meat= {
	name= "Meat bait",
	description= "For the kind of fish that has teeth.",
},
bait_honey= {
	name= "Honeyed groundbait",
	description= "Maize, honey and a secret. The whole river comes to look.",
},
drying_rack= {
	name= "Drying rack",
	description= "Poles and string. Sun and wind do the rest and ask for nothing.",
},
barrel= {
	name= "Barrel",
	description= "Oak, and it still smells of cabbage. Anything sweet that is left in it turns merry.",
},

-- What recipes ask for, when several things will do
any_water= "Any water",
berry_tag= "Berries",
grain_tag= "Groats",
wine_tag= "Any wine",
water_filter_tag= "Water filter",

-- The same for every crop and every rack
homestead= {
	seed= "A twist of newspaper with next month's dinners in it. It wants a greenhouse and water.",
	growing= "The glass has misted over, and something green leans on it from inside.",
	ripe= "It has grown, in spite of everything. Bring a sack.",
	drying= "It turns in the wind. The crows have taken their seats.",
	dried= "Dry, hard and light. Time to take it down.",
},
events= {
	drinkUp= "Drink",
	smokeOne= "Smoke",
	inject= "Inject",
	wash= "Wash off the dust",
	filterWater= "Filter",
	butcher= "Cut up",
	searchBody= "Search",
	hangMeat= "Hang up meat",
	hangFish= "Hang up fish",
	takeRackDown= "Take down",
	breakBarrel= "Chop for firewood",
	pourOff= "Bottle",
	distil= "Distil",
	spoiled= "Gone bad",
	ripened= "Ready",
	harvest= "Harvest",
},
}
