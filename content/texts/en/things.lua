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

-- Masks and clothing
gas_mask= {
	name= "Gas mask",
},
gasmask1= {
	name= "GP-5 gas mask",
},
gasmask_mm= {
	name= "MM-1 gas mask",
},
gasmask2= {
	name= "GP-7 gas mask",
},
gasmask3= {
	name= "PMG gas mask",
},
gasmask4= {
	name= "PMK gas mask",
},
gasmask_iron= {
	name= "Iron gas mask",
},
gasmask_oil= {
	name= "Oilman's gas mask",
},
gasmask_sova= {
	name= "Owl gas mask",
},
gasmask_electric= {
	name= "Electric mask",
},
plague_mask= {
	name= "Plague doctor's mask",
},
tank_armor= {
	name= "Tankman's armour",
},
hunter_armor= {
	name= "Hunter's armour",
},
helsing= {
	name= "Helsing's crossbow",
},
hunter_chain= {
	name= "Hunter's chain",
},
polar_armor= {
	name= "Polar armour",
},
tactical_armor= {
	name= "Tactical armour",
},
demon_armor= {
	name= "Demon armour",
},
invisibility_cloak= {
	name= "Cloak of invisibility",
},
frost_armor= {
	name= "Frost armour",
},
arctic_armor= {
	name= "Arctic armour",
},

-- Weapons
pm= {
	name= "Makarov",
},
nagant= {
	name= "Nagant revolver",
},
tt= {
	name= "TT pistol",
},
aps= {
	name= "Stechkin",
},
mauser= {
	name= "Mauser",
},
armorpiercer= {
	name= "Armour-piercer",
},
mosin= {
	name= "Mosin rifle",
},
rpk74= {
	name= "RPK-74",
},
svd= {
	name= "SVD",
},
pk= {
	name= "PK machine gun",
},
svt= {
	name= "SVT rifle",
},
pps= {
	name= "PPS",
},
ppsh= {
	name= "PPSh",
},
aks74u= {
	name= "AKS-74U",
},
ak74_single= {
	name= "AK-74",
},
dp= {
	name= "DP machine gun",
},
izh= {
	name= "IZh shotgun",
},
toz= {
	name= "TOZ shotgun",
},
gshg= {
	name= "GShG rotary gun",
},
knife2= {
	name= "Hunting knife",
},
berdish= {
	name= "Bardiche",
},
crossbow= {
	name= "Crossbow",
},
crossbow2= {
	name= "Hunting crossbow",
},
crossbow3= {
	name= "War crossbow",
},
crossbow_ammo= {
	name= "Bolt",
},
flamethrower= {
	name= "Flamethrower",
},
biothrower= {
	name= "Biothrower",
},
welder= {
	name= "Welder",
},
polar_axe= {
	name= "Polar axe",
},
icicle_thrower= {
	name= "Icicle thrower",
},
execution_sword= {
	name= "Executioner's sword",
},
electrogun= {
	name= "Electric gun",
},
hell_shotgun= {
	name= "Hell shotgun",
},
deadman_hand= {
	name= "Dead man's hand",
},
forest_staff= {
	name= "Forest staff",
},
frosthorn= {
	name= "Frosthorn",
},
frost_thrower= {
	name= "Frost thrower",
},
frost_launcher= {
	name= "Frost launcher",
},
frost_staff= {
	name= "Frost staff",
},
frost_fist= {
	name= "Frost fist",
},
emba_crossbow= {
	name= "Emba crossbow",
},
emba_minigun= {
	name= "Emba minigun",
},
emba_scalpel= {
	name= "Emba scalpel",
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
cyberglove= {
	name= "Cyberglove",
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
herb_box= {
	name= "Herbalist's box",
},
monstrous_bag= {
	name= "Monstrous bag",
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
pump_dumb= {
	name= "Pumpkinhead",
},
monopolist_elf= {
	name= "Monopolist elf",
},
emba_robot= {
	name= "Emba robot",
},
human_skeleton= {
	name= "Human skeleton",
},
listOfPatiences= {
	name= "List of patients",
},
doctor_diary= {
	name= "Doctor's recorder",
},
shashkovs_letter= {
	name= "The Shashkovs' letter",
},
monopolistSanta= "Monopolist Santa",
caveSanta= "Cave Santa",
bearSanta= "Bear Santa",
cyberSanta= "Cyber Santa",
}
