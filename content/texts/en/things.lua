return {
-- Names of things whose worn, empty or filled kinds are named after them
-- Buildings and large things
pithouse= {
	name= "Dugout",
	description= "A hole with a roof. Dry, cramped and quite invisible from the road.",
},
basement= {
	name= "Cellar",
	description= "Cold keeps supplies better than any lock.",
},
wood_house= {
	name= "Log house",
	description= "Four walls and a stove. It makes you reluctant to leave.",
},
well= {
	name= "Well",
	description= "Your own water, clean and close by. Whole villages used to start with less.",
},
greenhouse= {
	name= "Greenhouse",
	description= "It is always May behind the clouded glass.",
},
blast_furnace= {
	name= "Bloomery",
	description= "It eats coal and ore and gives back iron.",
},
a_oven= {
	name= "Stove",
	description= "It warms, cooks, dries and keeps quiet.",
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
blast_furnace_work= {
	name= "Bloomery, smelting",
},
blast_furnace_done= {
	name= "Bloomery, smelting done",
},
home_lvl1= {
	name= "Cabin",
	description= "A roof, a door, and a window facing the way people come.",
},
water_purifier= {
	name= "Water purifier",
	description= "Sand, charcoal, cloth. Marsh at the top, dew at the bottom.",
},
a_chemistry_station= {
	name= "Chemistry bench",
},
ny_oven_vehicle= {
	name= "Travelling stove",
},

-- Weapons
knife2= {
	name= "Hunting knife",
},
welder= {
	name= "Welder",
},

-- Vehicles
bicycle= {
	name= "Bicycle",
},
bicycle_cart= {
	name= "Bicycle cart",
},
motocart= {
	name= "Motor cart",
},
moto= {
	name= "Motorcycle",
},
chopper= {
	name= "Chopper",
},
electro_mobile= {
	name= "Electric car",
},
classic_mobile= {
	name= "Classic car",
},
vaz2101= {
	name= "VAZ-2101",
},
gaz24= {
	name= "GAZ-24",
},
gaz24_black= {
	name= "Black Volga",
},
uaz= {
	name= "UAZ",
},
uaz452= {
	name= "UAZ van",
},
gaz66= {
	name= "GAZ-66",
},
zil130= {
	name= "ZIL-130",
},
kamaz= {
	name= "KamAZ",
},
kraz255= {
	name= "KrAZ-255",
},
belaz= {
	name= "BelAZ",
},
rover= {
	name= "Moon rover",
},
magic_carpet= {
	name= "Flying carpet",
},
hw_ship= {
	name= "Flying ship",
},
broken_moto= {
	name= "Abandoned motorcycle",
},
broken_uaz= {
	name= "Abandoned UAZ",
},
broken_zil130= {
	name= "Abandoned ZIL",
},
broken_gaz24= {
	name= "Abandoned Volga",
},
broken_vaz2101= {
	name= "Abandoned Zhiguli",
},
broken_uaz452= {
	name= "Abandoned van",
},
broken_gaz66= {
	name= "Abandoned GAZ-66",
},
broken_kamaz= {
	name= "Abandoned KamAZ",
},
broken_kraz255= {
	name= "Abandoned KrAZ",
},

-- Lights and tools
flashlight1= {
	name= "Squeeze flashlight",
},
flashlight2= {
	name= "Pocket flashlight",
},
flashlight3= {
	name= "Zarya flashlight",
},
flashlight4= {
	name= "Miner's lamp",
},
flashlight5= {
	name= "Army flashlight",
},
flashlight6= {
	name= "Searchlight",
},
flashlight7= {
	name= "Laboratory lamp",
},
haunted_lantern= {
	name= "Haunted lantern",
},
ny_lamp= {
	name= "New Year lantern",
},
nvd= {
	name= "Night-vision goggles",
},
fishing_rod3= {
	name= "Spinning rod",
},
hacksaw= {
	name= "Hacksaw",
},
instruments_kit3= {
	name= "Chemist's kit",
},
lighter2_fuel= {
	name= "Lighter",
	description= "Click, and you have fire. A small miracle that runs on petrol.",
},
blowtorch= {
	name= "Blowtorch",
	description= "It roars, spits blue and melts nearly everything.",
},
coil= {
	name= "Coil",
	description= "Copper, heavy, bound to come in useful.",
},
water_pipe= {
	name= "Water pipe",
	description= "Rusty outside, sound inside. Like many people here.",
},
weapons_parts= {
	name= "Gun parts",
},
scrap_metal= {
	name= "Scrap metal",
},
gas= {
	name= "Petrol",
},
diesel= {
	name= "Diesel",
},

-- Helpers, papers and guests of the holidays
monopolistSanta= "Monopolist Santa",
caveSanta= "Cave Santa",
bearSanta= "Bear Santa",
cyberSanta= "Cyber Santa",
}
