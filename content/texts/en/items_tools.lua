return {
-- What is done with tools, fires and machines, and what becomes of them
handiwork= {
	takeApart= "Take apart",
	confirmApart= "Take it apart? It cannot be put together again.",
	unravel= "Unravel",
	tear= "Tear up",
	clean= "Clean off the rust",
	wash= "Wash your clothes",
	sharpen= "Sharpen",
	charge= "Charge",
	pedal= "Charge by pedalling",
	squeeze= "Pump it up",
	newBatteries= "Change the batteries",
	swapBattery= "Change the battery",
	refuel= "Fill up",
	drain= "Drain the tank",
	blast= "Blast the rock",
	stunFish= "Stun fish",
	rubFire= "Fire by friction",
	kindle= "Light",
	feed= "Put on wood",
	feedCoal= "Put on coal",
	feedFlame= "Feed the flame",
	smelt= "Load and light",
	tap= "Take out the metal",
	filter= "Purify water",
	newCharcoal= "Change the filling",
	build= "Build",
	built= "Finished",
	smelted= "Smelting is over",
	wentOut= "Gone out",
	ranDry= "Out of fuel",
	ranFlat= "Out of charge",
	clogged= "Clogged",
	damagedVehicle= "It has gone as far as it could. With parts and patience it will go further.",
	brokenTool= "Too good to throw away. It can still be mended.",
	flatLight= "Not a glimmer. The lamp is sound, it only wants its charge back.",
	flatWelder= "The electrode only sticks. It needs a fresh battery or a generator.",
},

-- Any tool of a kind
knife_tag= "Knife",
axe_tag= "Axe",
blade_tag= "Knife or axe",
firearm_tag= "Firearm",
shovel_tag= "Shovel",
needle_tag= "Needle",
pan_tag= "Pot",
anvil_tag= "Anvil",
fire_source= "Something to light a fire",
power_tag= "Power source",
fishing_rod_tag= "Fishing rod",
spirits_tag= "Spirits",
smoke_tag= "Something to smoke",
seed_tag= "Seeds",
meat_can_tag= "Tin of meat",
hw_mask_tag= "Mask",

-- Materials and parts
wood= {
	name= "Wood",
	description= "Warmth, walls and half of all tools.",
},
flint= {
	name= "Flint",
	description= "It breaks into edges and gives sparks. Mankind managed on that for quite a while.",
},
stone= {
	name= "Stone",
	description= "One of the few things the war made more of.",
},
clay= {
	name= "Clay",
	description= "Sticks to the boots, to the shovel, and with luck to itself.",
},
sand= {
	name= "Sand",
	description= "For mortar, glass and filters. The rest ends up in your food.",
},
coal= {
	name= "Coal",
	description= "A forest that waited a long time to burn.",
},
ash= {
	name= "Ash",
	description= "Lye, glass and saltpetre begin with yesterday's fire.",
},
resin= {
	name= "Resin",
	description= "The pine closes its wounds with it. It does for boats as well.",
},
string= {
	name= "Thread",
	description= "For buttons, sails and skin.",
},
rope= {
	name= "Rope",
	description= "You never have too much of it.",
},
trapie= {
	name= "Rags",
	description= "A shirt once. A bandage soon.",
},
rags2= {
	name= "Cloth",
	description= "A whole piece without a single hole. A pity to cut it.",
},
bresent= {
	name= "Tarpaulin",
	description= "Stands up by itself and lets no rain through.",
},
animal_skin= {
	name= "Raw hide",
	description= "It needs tanning, soon.",
},
boiled_skin= {
	name= "Boiled hide",
	description= "Stiff as plywood, but it has stopped smelling.",
},
prepared_skin= {
	name= "Leather",
	description= "Boots, belts, armour.",
},
bone= {
	name= "Bone",
	description= "Needles, glue, broth.",
},
chitin= {
	name= "Chitin",
	description= "A plate from an insect the size of a calf. Lighter than iron and hardly softer.",
},
wax= {
	name= "Wax",
	description= "Smells of honey and of church. The bees were against it.",
},
bee_queen_head= {
	name= "Queen bee's head",
	description= "Five eyes, and all of them remember you. Buyers pay well for it.",
},
scrap_metal= {
	name= "Scrap metal",
},
x_can= {
	name= "Empty tin",
	description= "Licked clean. A mug, a lamp or a pot, as required.",
},
lead= {
	name= "Lead",
	description= "Soft metal for hard times.",
},
copper= {
	name= "Copper",
	description= "Pulled out of walls by the metre.",
},
iron= {
	name= "Iron",
	description= "Heavy, honest, hot-tempered in the forge.",
},
aluminium= {
	name= "Aluminium",
	description= "The metal of aeroplanes and canteen spoons.",
},
steel= {
	name= "Steel",
	description= "Iron that went to school.",
},
titan_ore= {
	name= "Titanium ore",
	description= "A heavy black stone. No ordinary fire impresses it.",
},
titan= {
	name= "Titanium",
	description= "It went into submarines and, smuggled past the gatehouse, into garden spades.",
},
gold= {
	name= "Gold",
	description= "It can't be eaten or sharpened, and people still kill for it.",
},
metal_plate= {
	name= "Sheet iron",
	description= "A roof, a door or a breastplate. Whichever it is, it thunders.",
},
armortile= {
	name= "Armour plate",
	description= "There is one dent in it. Somebody was very glad of that.",
},
nail= {
	name= "Nails",
	description= "Straighten them and they are new.",
},
screw= {
	name= "Screws",
	description= "They come in handy one at a time.",
},
provoloka= {
	name= "Wire",
	description= "Holds together what is left.",
},
water_pipe= {
	name= "Water pipe",
	description= "Rusty outside, sound inside. Like many people here.",
},
tape= {
	name= "Insulating tape",
	description= "It is blue. It fixes everything.",
},
sandpaper= {
	name= "Sandpaper",
	description= "Takes off rust, burrs and fingerprints.",
},
bone_glue= {
	name= "Bone glue",
	description= "Holds like death and smells much the same.",
},
glue_tube= {
	name= "Tube of glue",
	description= "Spread, wait fifteen minutes, press hard. Air the room.",
},
rubber= {
	name= "Rubber",
	description= "Cut from tyres that have nowhere to go.",
},
rubber_part= {
	name= "Gaskets",
	description= "A kopeck's worth of rubber between you and a puddle of oil.",
},
electrodes= {
	name= "Electrodes",
	description= "Keep them dry, and don't look at the arc.",
},
glass= {
	name= "Glass",
	description= "Mind your fingers.",
},
brick= {
	name= "Brick",
	description= "The house is gone, the brick is as good as new.",
},
firebrick= {
	name= "Firebrick",
	description= "Pale, heavy and unmoved by fifteen hundred degrees.",
},
cement= {
	name= "Cement",
	description= "A sack that has somehow neither got wet nor been stolen.",
},
sulfur= {
	name= "Sulphur",
	description= "Yellow, smelly, promising.",
},
saltpeter= {
	name= "Saltpetre",
	description= "Gardeners used to want it too.",
},
gunpowder= {
	name= "Gunpowder",
	description= "Keep it dry. Keep it away from the fire. Keep it.",
},
plastic_explosives= {
	name= "Plastic explosive",
	description= "Kneads like putty. Don't use it on the windows.",
},
oil= {
	name= "Machine oil",
	description= "Whatever creaks is asking for this.",
},
sulfuric_acid= {
	name= "Sulphuric acid",
	description= "Acid into water, never the other way round. The one thing you remember from school.",
},
washing_powder= {
	name= "Washing powder",
	description= "Gets out grease, blood and some of the fallout.",
},
tanning_solution= {
	name= "Tanning liquor",
	description= "Bark and lye. Your hands will be brown until spring.",
},
poison= {
	name= "Poison",
	description= "Label the bottle. Then label it again.",
},
cartridge_d4= {
	name= "Cartridge case",
	description= "It has had its say once and can be talked into another.",
},
capsule= {
	name= "Primer",
	description= "The smallest part of a shot and the hardest to come by.",
},
weapons_parts= {
	name= "Gun parts",
},
gasmask_filter= {
	name= "Gas mask filter",
	description= "Breathe in. Good. That was the filter.",
},
cable= {
	name= "Cable",
	description= "Nothing flows in it any more.",
},
coil= {
	name= "Coil",
	description= "A small thing, for want of which a large one stands idle.",
},
electronic_part= {
	name= "Circuit board",
	description= "Green, clever, dead.",
},
capacitor= {
	name= "Capacitor",
	description= "Big as a jar of pickles, and it bears a grudge for weeks. Don't touch both ends.",
},
batteryaaa= {
	name= "Batteries",
	description= "Lick one: still there.",
},
accumulator= {
	name= "Car battery",
	description= "Twelve volts and twelve kilos.",
},
accumulator_discharged= {
	name= "Car battery (no charge)",
	description= "Sound but empty. It needs a generator, or four hours of pedalling.",
},
accumulator_broken= {
	name= "Dead car battery",
	description= "The plates are dry. Fresh acid may wake it; if not, it is a box of lead.",
},
nuclear_battery= {
	name= "Nuclear battery",
	description= "Out of an Arctic lighthouse. Always warm, which should worry you.",
},
electro_motor= {
	name= "Electric motor",
	description= "From a washing machine. Turn it yourself and it gives current back.",
},
electro_motor_big= {
	name= "Large electric motor",
	description= "It used to haul a lift up nine floors. Now you haul it.",
},
electro_engine= {
	name= "Traction motor",
	description= "A trolleybus's strength with no wires attached.",
},
bicycle_part= {
	name= "Bicycle parts",
	description= "Chain, sprocket, and a bearing one ball short.",
},
moto_part= {
	name= "Motorcycle parts",
	description= "They fit any make, given a file.",
},
auto_part= {
	name= "Car parts",
	description= "People queued three years for these. Now they lie by the road.",
},
spark_plug= {
	name= "Spark plug",
	description= "Heat it, scrape it and swear at it, in that order.",
},
tire= {
	name= "Tyre",
	description= "Nearly bald, but it holds air.",
},
small_engine= {
	name= "Small engine",
	description= "Two strokes, five horses, starts on the eleventh pull.",
},
car_engine= {
	name= "Car engine",
	description= "Four cylinders, and on a good day all of them.",
},
diesel_engine= {
	name= "Diesel engine",
	description= "More than half a tonne of cast iron that would run on lamp oil.",
},
gas= {
	name= "Petrol",
	description= "Nobody refines it any more. Counted by the millilitre.",
},
diesel= {
	name= "Diesel",
	description= "What the heavy lorries drink. The smell never leaves your sleeves.",
},

-- Tools
can_opener= {
	name= "Tin opener",
	description= "The key to the best that civilisation has left behind.",
},
flint_knife= {
	name= "Flint knife",
	description= "The oldest model on the market.",
},
kitchen_knife= {
	name= "Kitchen knife",
	description= "It misses onions.",
},
knife= {
	name= "Knife",
	description= "Cuts bread, rope and arguments.",
},
knife2= {
	name= "Hunting knife",
	description= "Numbered, and once it needed a permit. Skins an elk without sharpening.",
},
steel_knife= {
	name= "Steel knife",
	description= "Forged from a lorry's spring. Shaves the hair off your arm.",
},
titan_knife= {
	name= "Titanium knife",
	description= "Weighs nothing, never rusts, will be inherited.",
},
flint_axe= {
	name= "Flint axe",
	description= "Stone, stick and patience.",
},
axe_rust= {
	name= "Rusty axe",
	description= "It chews more than it chops. There is decent iron under the rust.",
},
axe= {
	name= "Axe",
	description= "For firewood, doors and first impressions.",
},
steel_axe= {
	name= "Steel axe",
	description= "Goes through a birch without breaking its stride.",
},
titan_axe= {
	name= "Titanium axe",
	description= "The forest gives out before the edge does.",
},
chainsaw= {
	name= "Chainsaw",
	description= "A winter's firewood in a morning, and the whole district knows where you are.",
},
hacksaw= {
	name= "Hacksaw",
	description= "Any padlock is only a question of time.",
},
steel_hacksaw= {
	name= "Hardened hacksaw",
	description= "Goes through window bars with hardly a squeal.",
},
wood_shovel= {
	name= "Wooden shovel",
	description= "Better than bare hands, though not for long.",
},
shovel= {
	name= "Shovel",
	description= "Digs gardens and graves alike.",
},
steel_shovel= {
	name= "Steel shovel",
	description= "Cuts roots and frozen ground without bending.",
},
pickaxe= {
	name= "Pickaxe",
	description= "In the mountains there is coal for whoever has the back for it.",
},
breakage= {
	name= "Crowbar",
	description= "One key for all the doors of the Union.",
},
titan_breakage= {
	name= "Titanium crowbar",
	description= "Half the weight, and it is always the door that bends.",
},
explosive_pack= {
	name= "Blasting charge",
	description= "Cardboard, powder and a short fuse. For quarrymen and impatient anglers.",
},
stone_hammer= {
	name= "Stone hammer",
	description= "Hits the nail about as often as the thumb.",
},
hammer= {
	name= "Hammer",
	description= "Everything is a nail if you try.",
},
instruments_kit= {
	name= "Tool kit",
	description= "Every spanner but the one you need.",
},
tools_kit= {
	name= "Universal tool kit",
	description= "Knife, saw, jemmy, awl and spanners, each in its own loop.",
},
titan_tools_kit= {
	name= "Titanium tool kit",
	description= "Made for a space station. It even has an axe and a shovel, in case of a bad landing.",
},
rail_anvil= {
	name= "Makeshift anvil",
	description= "A lump of scrap on a stump. It rings false, but it takes the blows.",
},
anvil= {
	name= "Anvil",
	description= "Thirty-odd kilos of calm.",
},
bone_needle= {
	name= "Bone needle",
	description= "Thick, blunt, and forty thousand years in service.",
},
sewing= {
	name= "Needle and thimble",
	description= "Mends trousers and people.",
},
instruments_kit2= {
	name= "Sewing kit",
	description= "A biscuit tin. As always, there are no biscuits in it.",
},
tin_pot= {
	name= "Tin billy",
	description= "Holds one helping and burns through after twenty.",
},
clay_pot= {
	name= "Clay pot",
	description= "Lopsided, but porridge doesn't mind.",
},
pan= {
	name= "Saucepan",
	description= "Enamelled, with a poppy on its side. Somebody's wedding present.",
},
cauldron= {
	name= "Cauldron",
	description= "Cast iron. Your grandchildren will cook in it, should there be any.",
},
chem_set= {
	name= "Makeshift chemistry set",
	description= "Jars, a hose and a tin for a burner. Stand upwind.",
},
instruments_kit3= {
	name= "Chemist's kit",
	description= "Flasks with real graduations. Now you know how much of it blew up.",
},
ember= {
	name= "Ember",
	description= "Cost you two blisters. It will light one fire, if you hurry.",
},
tinder_box= {
	name= "Tinderbox",
	description= "Ten sparks, one fire, five curses.",
},
fire_matches= {
	name= "Matches",
	description= "Count them.",
},
lighter= {
	name= "Lighter",
	description= "One thumb, one flame.",
},
lighter2_fuel= {
	name= "Petrol lighter",
	description= "Click, and you have fire. A small miracle that runs on petrol.",
},
primus= {
	name= "Primus stove",
	description= "A kitchen that fits in a pack. Pump it, prick it, keep your eyebrows clear.",
},
primus_off= {
	name= "Primus stove (no fuel)",
	description= "A litre of petrol and it will hiss again.",
},
blowtorch= {
	name= "Blowtorch",
	description= "It roars, spits blue and melts nearly everything.",
},
welder= {
	name= "Welder",
	description= "Joins what was never meant to be joined. One car battery lasts for twenty-five seams.",
},
pedal_generator= {
	name= "Pedal generator",
	description= "Turns porridge into electricity at a poor rate.",
},
generator_fuel= {
	name= "Generator",
	description= "Rattles, stinks, and gives two hundred and twenty volts of the old life.",
},
generator= {
	name= "Generator (no fuel)",
	description= "It asks for five litres of petrol and a little oil.",
},
motor_pump= {
	name= "Motor pump",
	description= "Draws a swamp in at one end and hands out drinking water at the other.",
},
fishing_rod1= {
	name= "Hazel rod",
	description= "A switch, a thread and a thorn. The fish are not what they were either.",
},
fishing_rod2= {
	name= "Fishing rod",
	description= "Mostly for sitting by the water.",
},
fishing_rod3= {
	name= "Spinning rod",
	description= "Casts to the middle of the river, where the ones with teeth live.",
},
whetstone= {
	name= "Whetstone",
	description= "Spit on it and take your time. Gives a knife or an axe some of its life back.",
},
repair_kit_weapon= {
	name= "Gunsmith's repair kit",
	description= "Springs, pins and an oiler. Enough for one weapon.",
},
repair_kit_transport= {
	name= "Vehicle repair kit",
	description= "Everything that usually breaks, in one box. Enough for one vehicle.",
},
sleeping_bag= {
	name= "Sleeping bag",
	description= "Quilted, and still smelling of campfire songs.",
},
tent= {
	name= "Tent",
	description= "A roof you can carry. Don't touch the canvas when it rains.",
},

-- Lights
torch= {
	name= "Torch",
	description= "Burns for a night. Smokes for a week.",
},
candle= {
	name= "Candle",
	description= "Lights about a table's worth of the world.",
},
oil_lamp= {
	name= "Hurricane lamp",
	description= "Burns anything that smells of fuel and doesn't mind the wind.",
},
oil_lamp_off= {
	name= "Hurricane lamp (no fuel)",
	description= "It wants a glass of fuel and a new wick.",
},
flashlight= {
	name= "Disposable flashlight",
	description= "The battery is sealed in. When it dies, so does the rest.",
},
flashlight1= {
	name= "Squeeze flashlight",
	description= "Needs no batteries, only a wrist. Buzzes like a beetle.",
},
flashlight2= {
	name= "Pocket flashlight",
	description= "Made for reading under the blanket.",
},
flashlight3= {
	name= "Zarya flashlight",
	description= "If it goes out, knock it against your knee.",
},
flashlight4= {
	name= "Miner's lamp",
	description= "Shines where you look and leaves both hands for the loot.",
},
flashlight5= {
	name= "Army flashlight",
	description= "Survives water, frost and a sergeant-major.",
},
flashlight6= {
	name= "Searchlight",
	description= "Runs off a car battery. Cellars have no secrets from it.",
},
flashlight7= {
	name= "Laboratory lamp",
	description= "A cold, even light that shows what you would rather have missed.",
},
flashlight_gold= {
	name= "Golden flashlight",
	description= "Engraved for fifty years' service. Valuables seem to crawl into its beam.",
},
haunted_lantern= {
	name= "Haunted lantern",
	description= "Somebody lives in it. He likes bones and knows where things are hidden.",
},
ny_lamp= {
	name= "New Year lantern",
	description= "In its light any ruin looks as if guests were expected.",
},

-- Vehicles
cart= {
	name= "Wheelbarrow",
	description= "One wheel, two handles, and your back gets the day off.",
},
telega= {
	name= "Cart",
	description= "Takes a whole household. Guess who the horse is.",
},
bicycle= {
	name= "Bicycle",
	description= "Quiet, asks for no petrol, and the bell still works.",
},
bicycle_cart= {
	name= "Bicycle cart",
	description= "Downhill the trailer tries to overtake.",
},
raft= {
	name= "Raft",
	description= "Logs, rope and hope. The river does the rest.",
},
rowboat= {
	name= "Rowing boat",
	description= "Tarred and almost dry inside. Bring a tin for bailing.",
},
motorboat= {
	name= "Motorboat",
	description= "Rivers have no potholes and no checkpoints.",
},
motocart= {
	name= "Motor cart",
	description= "A cart that has been given an engine and no brakes.",
},
moto= {
	name= "Motorcycle",
	description= "The pride of a village. Gets through wherever a cow has.",
},
chopper= {
	name= "Chopper",
	description= "A car's engine between your knees. Heard two towns ahead.",
},
classic_mobile= {
	name= "Garage-built car",
	description= "No two parts of it have met before. It runs nevertheless.",
},
vaz2101= {
	name= "VAZ-2101",
	description= "Somebody saved up for it for nine years. Keep to the roads.",
},
uaz= {
	name= "UAZ",
	description= "Gets stuck where nothing else can even get to.",
},
gaz24= {
	name= "GAZ-24",
	description= "A sofa on wheels, with a boot you could live in.",
},
uaz452= {
	name= "UAZ van",
	description= "Shaped like a loaf and about as streamlined. Takes nearly a tonne anywhere.",
},
gaz24_black= {
	name= "Black Volga",
	description= "Curtains, a telephone and eight cylinders. Even the wolves step aside.",
},
electro_mobile= {
	name= "Electric car",
	description= "Silent, and never needs filling. Best not to think about what is under the seat.",
},
gaz66= {
	name= "GAZ-66",
	description= "An army lorry that treats a road as a mere suggestion.",
},
zil130= {
	name= "ZIL-130",
	description= "Blue cab, white nose. It carried the whole country and has room for your things.",
},
kamaz= {
	name= "KamAZ",
	description= "Eight tonnes at a time. Moving house takes one trip.",
},
kraz255= {
	name= "KrAZ-255",
	description= "Six wheels up to your chest and a wooden cab. Swamps give way.",
},
bav485= {
	name= "BAV amphibian",
	description= "A lorry that doesn't stop at the bank.",
},
belaz= {
	name= "BelAZ",
	description= "You climb to the wheel by a ladder. A litre to the kilometre, and forty tonnes behind you.",
},
bardak= {
	name= "BRDM scout car",
	description= "Armoured, fast, and it floats. You see the world through a slit.",
},
t72= {
	name= "T-72",
	description= "The gun is spiked, but a forest is no longer an obstacle.",
},
mi8= {
	name= "Mi-8",
	description= "From above the country looks almost whole.",
},
mi24= {
	name= "Mi-24",
	description= "The fastest way there is to burn diesel.",
},
bardak_parts= {
	name= "Scout car parts",
	description= "Green, greased and wrapped in army paper.",
},
t72_parts= {
	name= "Tank parts",
	description= "The smallest of them takes two to lift.",
},
mi24_parts= {
	name= "Helicopter parts",
	description= "Each has its own logbook. None should be left over afterwards.",
},
rover= {
	name= "Moon rover",
	description= "The spare that never flew. Slow, fed by the sun, and at home in craters.",
},
polar_atv= {
	name= "Polar all-terrain vehicle",
	description= "Rolls on huge soft tyres and only wakes up properly in the snow.",
},
daredevil= {
	name= "Daredevil",
	description= "A motorcycle with a skull for a headlamp. The skull enjoys the speed.",
},
vintage_car= {
	name= "Vintage car",
	description= "Chrome, leather and running boards. It has outlived two wars and all its owners.",
},
ny_oven_vehicle= {
	name= "Travelling stove",
	description= "Runs on magic and a log to the kilometre. You can cook and sleep on it.",
},
hw_wings= {
	name= "Bat's wings",
	description= "They strap on at the shoulders and do the rest themselves. Travel light.",
},
magic_carpet= {
	name= "Flying carpet",
	description= "It hung on a wall for thirty years and told nobody.",
},
hw_ship= {
	name= "Flying ship",
	description= "The crew is long dead and still keeps the watches.",
},

-- Wrecks
broken_moto= {
	name= "Abandoned motorcycle",
	description= "It lies in the ditch with the key in. The rider didn't get far on foot.",
},
broken_vaz2101= {
	name= "Abandoned Zhiguli",
	description= "On the roof rack are seedlings that never reached the dacha.",
},
broken_uaz= {
	name= "Abandoned UAZ",
	description= "A birch has grown through the bonnet. The frame is sound.",
},
broken_gaz24= {
	name= "Abandoned Volga",
	description= "The meter still shows three roubles forty.",
},
broken_uaz452= {
	name= "Abandoned van",
	description= "A red cross on the side, and the stretchers gone.",
},
broken_gaz24_black= {
	name= "Abandoned black Volga",
	description= "Whoever rode in it knew where the shelter was. He was late.",
},
broken_gaz66= {
	name= "Abandoned GAZ-66",
	description= "It fell behind its column, and so there is something left of it.",
},
broken_zil130= {
	name= "Abandoned ZIL",
	description= "It says BREAD on the side. Others have checked before you.",
},
broken_kamaz= {
	name= "Abandoned KamAZ",
	description= "The cab is tipped forward: the driver meant to be gone a minute.",
},
broken_kraz255= {
	name= "Abandoned KrAZ",
	description= "Sunk to the axles and in no hurry.",
},
broken_bardak= {
	name= "Abandoned scout car",
	description= "It went to measure the radiation, and did.",
},
broken_t72= {
	name= "Abandoned tank",
	description= "The hatches are shut from inside. It will take a blowtorch.",
},
broken_mi24= {
	name= "Downed helicopter",
	description= "The blades droop to the ground like a willow's branches.",
},

-- Fires and buildings
fireplace= {
	name= "Campfire",
	description= "Light, warmth and a hot meal.",
},
a_oven= {
	name= "Stove",
	description= "It warms, cooks, dries and keeps quiet.",
},
a_oven_on= {
	name= "Lit stove",
	description= "Three pieces of wood keep it warm for a day and a night.",
},
forge= {
	name= "Forge",
	description= "Hammer, anvil and patience.",
},
forge_on= {
	name= "Lit forge",
	description= "The coals have gone white. Strike while they last.",
},
forge_of_ignat= {
	name= "Ignat's forge",
},
blast_furnace= {
	name= "Blast furnace",
	description= "Load it with scrap and coal, and in a day it gives back steel.",
},
blast_furnace_work= {
	name= "Blast furnace, smelting",
},
blast_furnace_done= {
	name= "Blast furnace, smelting done",
},
arc_furnace= {
	name= "Arc furnace",
	description= "Tame lightning in a brick pot. Nothing else will melt titanium.",
},
hovel= {
	name= "Lean-to",
	description= "Poles and spruce branches. It keeps off the dew and most of the stars.",
},
pithouse= {
	name= "Dugout",
	description= "A hole with a roof. Dry, cramped and quite invisible from the road.",
},
abandoned_house= {
	name= "Abandoned house",
	description= "The calendar was last torn off in August. Half the roof still works.",
},
home_lvl1= {
	name= "Cabin",
	description= "A roof, a door, and a window facing the way people come.",
},
wood_house= {
	name= "Log house",
	description= "Four walls and a stove. It makes you reluctant to leave.",
},
brick_house= {
	name= "Brick house",
	description= "People who build like this intend to grow old.",
},
fallout_shelter= {
	name= "Fallout shelter",
	description= "Concrete, lead and filters: the dosimeter falls silent here. A little late, but yours.",
},
plank_bed= {
	name= "Plank bed",
	description= "Hard, but half a metre above whatever crawls.",
},
spring_bed= {
	name= "Sprung bed",
	description= "Sags like a hammock and creaks like home.",
},
basement= {
	name= "Cellar",
	description= "Cold keeps supplies better than any lock.",
},
ice_house= {
	name= "Ice house",
	description= "February lives down here all year. Meat keeps five times as long.",
},
well= {
	name= "Well",
	description= "Your own water, close by. Boil it. Whole villages used to start with less.",
},
water_purifier= {
	name= "Water purifier",
	description= "Sand, charcoal, cloth. Marsh at the top, dew at the bottom.",
},
water_purifier_off= {
	name= "Water purifier (clogged)",
	description= "It only drips now. Time to change the charcoal and the sand.",
},
greenhouse= {
	name= "Greenhouse",
	description= "It is always May behind the clouded glass.",
},
a_workbench= {
	name= "Workbench",
	description= "A vice, a saw, and a nail for every tool. Nothing gets lost in the grass any more.",
},
chem_reactor= {
	name= "Chemical reactor",
	description= "Makes petrol out of coal and rubber out of spirit. Watch the gauge.",
},
wind_generator= {
	name= "Wind generator",
	description= "The wind is the one supplier that still delivers.",
},
isotope_generator= {
	name= "Isotope generator",
	description= "Current for thirty years, with no noise and no fuel. Snow melts around it.",
},
a_chemistry_station= {
	name= "Chemistry bench",
	description= "A fume hood, an electric still and a tabletop eaten into a map of the world.",
},
}
