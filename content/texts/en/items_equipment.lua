return {
-- Melee weapons and crossbows
stake= {
	name= "Stake",
	description= "A pole with a point on it. Keeps teeth at the far end.",
},
nail_club= {
	name= "Nail club",
	description= "A table leg and a handful of nails. The carpentry is poor, the point is clear.",
},
custom_spear= {
	name= "Home-made spear",
	description= "A tin blade wired to a mop handle. It has never been so respected.",
},
racer_bat= {
	name= "Racer's bat",
	description= "Nobody here knows the rules of the game. The road gangs manage without them.",
},
mlp= {
	name= "Entrenching tool",
	description= "Sharpened on three sides. The manual only mentions digging.",
},
iron_spear= {
	name= "Boar spear",
	description= "The crossbar is there so that the boar does not walk up the shaft to you.",
},
shashka= {
	name= "Cossack sabre",
	description= "Seventy years on a carpet over a sofa, and it still shaves.",
},
chitin_spear= {
	name= "Chitin spear",
	description= "The jaw of a soldier ant on an ash shaft. It goes in more easily than it comes out.",
},
berdish= {
	name= "Bardiche",
	description= "Copied from a schoolbook picture and forged from a lorry spring. Wants room.",
},
steel_spear= {
	name= "Steel spear",
	description= "Two metres of tempered argument. Goes through a car door and whoever is behind it.",
},
shock_mace= {
	name= "Shock mace",
	description= "A tram capacitor on a titanium handle. Hold it by the blue tape.",
},
crossbow= {
	name= "Crossbow",
	description= "A plank, a strip of tin and a washing line. Quiet, which counts for a lot.",
},
crossbow2= {
	name= "Hunting crossbow",
	description= "A bow cut from a car spring. Drops an elk without waking the forest.",
},
crossbow3= {
	name= "War crossbow",
	description= "Pulleys, steel cable and a winch. A helmet only slows the bolt down.",
},

-- Firearms
pm= {
	name= "Makarov",
	description= "Eight rounds, and it opens bottles. Every district policeman had one.",
},
nagant= {
	name= "Nagant revolver",
	description= "It has outlived the tsar, the revolution and now everybody else.",
},
tt= {
	name= "TT pistol",
	description= "No safety catch, and no respect for a padded jacket.",
},
mauser= {
	name= "Mauser",
	description= "A commissar's pistol with a silver plate. The name on it has been filed off twice.",
},
aps= {
	name= "Stechkin",
	description= "A pistol that thinks it is a machine gun. Twenty rounds go in a breath.",
},
armorpiercer= {
	name= "Armour-piercer",
	description= "A rifle cartridge in a pistol. The wrist gets used to it; the armour does not.",
},
homemade_rifle= {
	name= "Pipe shotgun",
	description= "Two pipes and a nail. Turn your face away when you fire.",
},
izh= {
	name= "IZh shotgun",
	description= "One barrel, one chance. It stood behind the door of every second cottage.",
},
izh_short= {
	name= "Sawn-off IZh",
	description= "No good for ducks any more. Very good for stairwells.",
},
toz= {
	name= "TOZ shotgun",
	description= "Two barrels and an engraved woodcock. Somebody's retirement present.",
},
toz_short= {
	name= "Sawn-off TOZ",
	description= "Fits under a coat and clears a room.",
},
saiga= {
	name= "Saiga",
	description= "An assault rifle brought up on buckshot. Meant for hunters in a hurry.",
},
pepperbox= {
	name= "Pepperbox",
	description= "Four barrels on one trigger. Lean against something first.",
},
homemade_gun= {
	name= "Zip gun",
	description= "A flattened pipe on a bit of plank. Dangerous at both ends, more so at the front.",
},
musket= {
	name= "Musket",
	description= "Loaded from the muzzle, like three hundred years ago. Progress has come full circle.",
},
custom_rifle= {
	name= "Home-made rifle",
	description= "The bolt is from a shed door. It shoots a hand's breadth to the left, but always.",
},
mosin= {
	name= "Mosin rifle",
	description= "Ninety-nine years in service. There is nothing in it that could go wrong.",
},
mosin_short= {
	name= "Sawn-off Mosin",
	description= "A metre of flame and a bullet somewhere in it.",
},
mosin_sniper= {
	name= "Sniper's Mosin",
	description= "A hand-picked barrel and a sight that brings trouble four times closer.",
},
revolver_rifle= {
	name= "Revolving rifle",
	description= "Six chambers and a long barrel. Keep your left hand behind the cylinder.",
},
svt= {
	name= "SVT rifle",
	description= "Reloads itself, and sulks if it is not cleaned.",
},
svd= {
	name= "SVD",
	description= "Settles a quarrel from eight hundred metres, before it has begun.",
},
svu= {
	name= "SVU",
	description= "Short, quiet and never issued. The drawings were ready; the country was not.",
},
pps= {
	name= "PPS",
	description= "Stamped from sheet metal in a besieged city. It knows about times like these.",
},
ppsh= {
	name= "PPSh",
	description= "The drum takes an evening to fill and five seconds to empty.",
},
custom_ar= {
	name= "Home-made assault rifle",
	description= "A bed spring does the reloading. Usually it stops when you let go.",
},
aks74u= {
	name= "AKS-74U",
	description= "Made for tank crews, loved by traffic police. Very loud for its size.",
},
ak74_single= {
	name= "AK-74",
	description= "You stripped it at school against the clock. At last, a lesson that came in useful.",
},
abakan= {
	name= "Abakan",
	description= "A trials rifle. The second bullet is out before the shoulder hears of the first.",
},
custom_mg= {
	name= "Home-made machine gun",
	description= "Half of it used to be a bicycle. It rattles like one, too.",
},
rpk74= {
	name= "RPK-74",
	description= "The rifle's big brother: a longer barrel, two legs and an appetite.",
},
dp= {
	name= "DP machine gun",
	description= "The pan on top goes round like a record. It only knows one tune.",
},
pk= {
	name= "PK machine gun",
	description= "A belt of a hundred rounds. A brick wall only hides you from it.",
},
gshg= {
	name= "GShG rotary gun",
	description= "Taken off a helicopter. It was never meant to have a person behind it.",
},
flamethrower= {
	name= "Flamethrower",
	description= "A garden sprayer with petrol in it. Mind which way the wind blows.",
},
rocket_launcher= {
	name= "Home-made launcher",
	description= "A drainpipe with a doorbell button. Look behind you before you ring.",
},
rpg7= {
	name= "RPG-7",
	description= "Made for tanks. The tanks have run out, but some bears come close.",
},

-- What is fired, thrown and set
crossbow_ammo= {
	name= "Bolt",
	description= "A stick, a nail and a tin feather. With luck it can be pulled out and used again.",
},
homemade_gun_ammo= {
	name= "Paper cartridges",
	description= "A lead ball and a pinch of powder rolled in a leading article.",
},
tt_ammo= {
	name= "Pistol cartridges",
	description= "Count them before, not after.",
},
ak74_ammo= {
	name= "Assault rifle cartridges",
	description= "Small, green and in a hurry. They leave in threes.",
},
mosin_ammo= {
	name= "Rifle cartridges",
	description= "They carry a kilometre. Your eyes don't.",
},
shotgun_ammo= {
	name= "Shotgun shells",
	description= "Buckshot: one answer to many questions.",
},
rpg7_ammo= {
	name= "Rocket grenade",
	description= "Carry it nose up, and do not drop the pack.",
},
shotgun_shell= {
	name= "Spent shotgun shell",
	description= "The cardboard has swollen. The brass end can be used again.",
},
mi24_ammo= {
	name= "Helicopter rocket",
	description= "There is nothing left to hang it under. There is still plenty of powder in it, though.",
},
t72_ammo= {
	name= "Tank shell",
	description= "Unscrew it slowly, and somewhere away from the camp.",
},
cocktail_molotov= {
	name= "Petrol bomb",
	description= "Half a litre with a rag in it. No deposit on the bottle.",
},
gunpowder_grenade= {
	name= "Powder grenade",
	description= "Light, throw, be elsewhere.",
},
smoke_grenade= {
	name= "Smoke grenade",
	description= "Saltpetre and newspaper, as every schoolboy knows. Nobody hits what he cannot see.",
},
flash_grenade= {
	name= "Stun grenade",
	description= "Close your eyes and open your mouth. The others will not have time to.",
},
f_1= {
	name= "F-1 grenade",
	description= "The fragments fly farther than you can throw it. Find a wall first.",
},
pumpkin_bomb= {
	name= "Pumpkin bomb",
	description= "It grins because it knows what is inside.",
},
snowball= {
	name= "Snowball",
	description= "Packed hard, with bare hands. Against the rules of the yard.",
},
icicle= {
	name= "Icicle",
	description= "Picked from a roof, straight and sharp. For some reason it does not melt.",
},
snare= {
	name= "Snare",
	description= "A wire noose and a peg. Crumbs do the rest.",
},
snare_work= {
	name= "Snare (set)",
	description= "Give it two days, and do not stand over it.",
},
snare_done= {
	name= "Snare (sprung)",
	description= "The peg is bent and the grass is trampled. Dinner, of a sort.",
},
steel_trap= {
	name= "Jaw trap",
	description= "For a forest path and a piece of meat. Remember where you put it.",
},
steel_trap_work= {
	name= "Jaw trap (set)",
	description= "Under the leaves, smelling of meat. Come back in four days.",
},
steel_trap_done= {
	name= "Jaw trap (sprung)",
	description= "The chain is wound round the tree. Whatever it was has stopped pulling.",
},

-- The arms of the seasons
hunter_chain= {
	name= "Hunter's chain",
	description= "Silvered links and a hook. Whatever keeps its distance is brought closer.",
},
helsing= {
	name= "Helsing's crossbow",
	description= "Three bolts at one pull. The stock is aspen and smells of garlic.",
},
execution_sword= {
	name= "Executioner's sword",
	description= "It has no point. Its customers never moved much.",
},
reaper_scythe= {
	name= "Reaper's scythe",
	description= "Thrown, it comes back. So, they say, will its owner.",
},
deadman_hand= {
	name= "Dead man's hand",
	description= "Reaches farther than it should and does not like letting go.",
},
forest_staff= {
	name= "Forest staff",
	description= "Lean on it too long and it takes root. Other roots obey it.",
},
hell_shotgun= {
	name= "Hell shotgun",
	description= "Ordinary shells go in. What comes out smells of brimstone.",
},
electrogun= {
	name= "Electric gun",
	description= "A doctor built it to raise the dead. It also works the other way round.",
},
polar_axe= {
	name= "Polar axe",
	description= "Flies out, does its work and returns to the mitten.",
},
icicle_thrower= {
	name= "Icicle thrower",
	description= "What the caretakers never knocked off the roofs, at three hundred metres a second.",
},
frost_fist= {
	name= "Frost fist",
	description= "A mitten of blue ice. One handshake, and the talks are frozen.",
},
frosthorn= {
	name= "Frosthorn",
	description= "Blow it and a blizzard comes out. Do not lick the mouthpiece.",
},
frost_staff= {
	name= "Frost staff",
	description= "\"Are you warm, my girl?\" it asks, and does not wait for the answer.",
},
frost_thrower= {
	name= "Frost thrower",
	description= "A fridge's insides on a shoulder strap. Wins any snowball fight in the district.",
},
frost_launcher= {
	name= "Frost launcher",
	description= "Where it lands there is a skating rink, complete with statues.",
},
emba_machete= {
	name= "Emba machete",
	description= "Issued for clearing undergrowth. The undergrowth there fights back.",
},
emba_pp= {
	name= "Emba submachine gun",
	description= "Sealed against spores, and it can be boiled whole.",
},
emba_scalpel= {
	name= "Emba scalpel",
	description= "For taking samples from things that have not agreed to it.",
},
emba_crossbow= {
	name= "Emba crossbow",
	description= "Dips each bolt in weedkiller on its way out.",
},
emba_minigun= {
	name= "Emba minigun",
	description= "Listed in the inventory as a mower.",
},
biothrower= {
	name= "Biothrower",
	description= "Nothing grows where it has sprayed. Nothing walks there either.",
},
cyberglove= {
	name= "Cyberglove",
	description= "Crushes a brick, or a hand held out in greeting. Eats batteries.",
},

-- Clothes and armour
tattered_clothes= {
	name= "Tattered clothes",
	description= "More holes than cloth, but the holes are yours.",
},
handmade_clothes= {
	name= "Homespun clothes",
	description= "Every seam is crooked, every seam holds.",
},
ordinary_clothes= {
	name= "Ordinary clothes",
	description= "A shirt and trousers from the department store. You could go to work in them.",
},
military_vest= {
	name= "Webbing vest",
	description= "Eight pouches, and a sheet of tin behind each.",
},
military_clothes= {
	name= "Uniform",
	description= "The army is gone. The pockets remain.",
},
military_clothes2= {
	name= "Mountain uniform",
	description= "Canvas on the knees and elbows. Cut for people who walk uphill under fire.",
},
motorway_armor= {
	name= "Roadman's armour",
	description= "Tyre treads on an orange waistcoat. Good for another forty thousand kilometres.",
},
racer_armor= {
	name= "Racer's leathers",
	description= "Made for meeting asphalt at a hundred. After that, a wolf is nothing.",
},
military_armor= {
	name= "Flak jacket",
	description= "Heavy until the first shot. After that it weighs nothing.",
},
military_armor2= {
	name= "Assault armour",
	description= "Plates front and back, a collar and a helmet. For going through the door first.",
},
leather_armor= {
	name= "Leather armour",
	description= "Five layers, boiled in wax. It creaks, and it stops teeth.",
},
chitin_armor= {
	name= "Chitin armour",
	description= "It grew on ants and fits you nearly as well. Light, and it clicks as you walk.",
},
iron_armor= {
	name= "Iron armour",
	description= "Made of a bathtub and stubbornness.",
},
steel_armor= {
	name= "Steel armour",
	description= "A knight from the collective farm forge. Bullets leave grey smears on it.",
},
combined_armor= {
	name= "Composite armour",
	description= "Ceramic over chitin over leather. Each layer is there because the last one once failed.",
},
miner_armor= {
	name= "Mine rescuer's armour",
	description= "A powered frame for crawling under a fallen roof. It carries itself and some of your load.",
},
tank_armor= {
	name= "Tankman's armour",
	description= "All of the tank that one man can lift.",
},
ozk= {
	name= "Army protective suit",
	description= "A rubber cape and stockings. By evening there is a litre of you in each.",
},
hazmat_suit= {
	name= "Protective suit",
	description= "Hot, loud, yellow and worth it.",
},
science_armor= {
	name= "Researcher's suit",
	description= "Lead thread under white cloth. Its owners walked up to the reactor with notebooks.",
},
leshyi= {
	name= "Ghillie suit",
	description= "Stand still and you are a bush. Dogs have been taken in.",
},
hunter_armor= {
	name= "Hunter's armour",
	description= "A long coat with a steel collar. The collar has tooth marks, in pairs.",
},
invisibility_cloak= {
	name= "Cloak of invisibility",
	description= "The hard part is finding it in the morning.",
},
demon_armor= {
	name= "Demon armour",
	description= "Always warm inside. Better not to wonder who is heating it.",
},
polar_armor= {
	name= "Polar armour",
	description= "Down, fur and a lining of sledge runners. Tested on a drifting station.",
},
arctic_armor= {
	name= "Arctic armour",
	description= "White bearskin over plates. You can sleep in a snowdrift and be late for spring.",
},
frost_armor= {
	name= "Frost armour",
	description= "Ice that has forgotten how to melt. Blows make it ring.",
},
tactical_armor= {
	name= "Tactical armour",
	description= "Worn by the Emba guards. No badges, no name, no seam for a spore to get in.",
},
chitin_head= {
	name= "Chitin helmet",
	description= "It rings when tapped and fits nobody. The chitin is still good.",
},
chitin_hands= {
	name= "Chitin gauntlets",
	description= "Both for the left hand. The chitin is still good.",
},
chitin_legs= {
	name= "Chitin greaves",
	description= "The straps have rotted away. The chitin is still good.",
},
chitin_boots= {
	name= "Chitin boots",
	description= "Three sizes too small. The chitin is still good.",
},
steel_head= {
	name= "Steel helmet",
	description= "It rings when tapped and fits nobody. The steel is still good.",
},
steel_hands= {
	name= "Steel gauntlets",
	description= "Both for the left hand. The steel is still good.",
},
steel_legs= {
	name= "Steel greaves",
	description= "The straps have rotted away. The steel is still good.",
},
steel_boots= {
	name= "Steel boots",
	description= "Three sizes too small. The steel is still good.",
},

-- Masks
winding_bandage= {
	name= "Face wrap",
	description= "A rag over nose and mouth. It stops the coarser half of the dust.",
},
handmade_respirator= {
	name= "Home-made respirator",
	description= "Crushed charcoal between two layers of cloth. Better than a sleeve.",
},
respirator= {
	name= "Respirator",
	description= "For painters, miners and now for everyone else.",
},
gas_mask= {
	name= "Gas mask",
	description= "Cut from an inner tube, with a tin for a snout. The filter is glued in for good.",
},
gasmask1= {
	name= "GP-5 gas mask",
	description= "There was one for every citizen. Most are still in their crates.",
},
gasmask_mm= {
	name= "MM-1 gas mask",
	description= "It has a speaking membrane, so you can be misunderstood more clearly.",
},
gasmask2= {
	name= "GP-7 gas mask",
	description= "Straps instead of a rubber scalp. You get to keep your hair.",
},
gasmask3= {
	name= "PMG gas mask",
	description= "Flat eyepieces, made for looking through a gunsight.",
},
gasmask4= {
	name= "PMK gas mask",
	description= "Comes with a drinking tube. The designers expected you to stay in it for a while.",
},
gasmask_iron= {
	name= "Iron gas mask",
	description= "Two filters and a riveted face. The neck aches, the lungs do not.",
},
gasmask_oil= {
	name= "Oilman's gas mask",
	description= "Made for burning wells. Everything smells of paraffin, and of nothing else.",
},
gasmask_sova= {
	name= "Owl gas mask",
	description= "Huge eyepieces and no maker's mark. Issued to those who went in last.",
},
gasmask_electric= {
	name= "Electric mask",
	description= "A charged grid catches the dust and a fan does the breathing. Runs on batteries instead of filters.",
},
nvd= {
	name= "Night-vision goggles",
	description= "The night turns green and grainy, and has more eyes in it than you thought.",
},
plague_mask= {
	name= "Plague doctor's mask",
	description= "The beak was meant for herbs. A filter fits it as if made to measure.",
},
demon_mask= {
	name= "Demon mask",
	description= "Papier-mâché, supposedly. It is warm, and it smiles when you do not.",
},
hw_mask_werewolf= {
	name= "Werewolf mask",
	description= "Real fur and real teeth. People part with their sweets at once.",
},
beard= {
	name= "Father Frost's beard",
	description= "Half a kilo of cotton wool on elastic. It filters surprisingly well.",
},

-- Bags
knapsack= {
	name= "Bundle",
	description= "A sack, a rope and a potato in each corner to tie the rope to.",
},
bag1= {
	name= "Satchel",
	description= "A schoolboy's once. The homework is still in it.",
},
bag2= {
	name= "Army kitbag",
	description= "Unchanged since the tsar. Whatever you need is at the bottom.",
},
bag3= {
	name= "Hiking rucksack",
	description= "Fits a life, if you fold it well.",
},
bag4= {
	name= "Frame pack",
	description= "The frame was a camp bed. Now the hips do the carrying and the shoulders just come along.",
},
bag5= {
	name= "Expedition pack",
	description= "Titanium tubes and a hundred and twenty litres. From behind you look like a wardrobe.",
},
monstrous_bag= {
	name= "Monstrous bag",
	description= "Holds more than it should and wants meat every day. Count your fingers after rummaging.",
},

-- What is said of equipment that broke, ran out or was doubled
equipmentState= {
	wreck= "It will not fight like this. Parts, tools and an evening would put it right.",
	artefact= "The power is still there, it just has nothing to hold on to. It can be restored.",
	armor= "More gaps than protection. Worth the work of putting it together again.",
	torn= "The rubber has split and the glass is out. Mend it, then find a filter.",
	filter= "The filter is choked. Without a new one it is only a rubber face.",
	tank= "The tank rings hollow. Fill it and it will be as unpleasant as ever.",
	flat= "The lamp has gone out. It wants fresh batteries.",
	pair= "One in each hand: twice the noise, twice the cartridges, and nothing left to scratch with.",
	poisonBow= "Loaded with poisoned bolts. Do not lick your fingers.",
	poisonBolt= "A scratch is enough. That goes for the one who carries them, too.",
	starved= "It lies flat and growls. A heap of raw meat would put things right between you.",
	tester= "Fits every nut in the world. You were not supposed to find it.",
},

-- What is done with it
events= {
	disassemble= "Take apart",
	joinPair= "Take one in each hand",
	partPair= "Separate the pair",
	sawOff= "Saw off",
	loadPoisoned= "Load poisoned bolts",
	loadPlain= "Load plain bolts",
	changeFilter= "Change the filter",
	changeBatteries= "Change the batteries",
	fillTank= "Fill the tank",
	setTrap= "Set",
	liftTrap= "Take up",
	emptyTrap= "Take the catch",
},
racer_bag= {
	name= "Racer's bag",
	description= "Red leather, cut close to the back. It holds less than a proper pack and never slows you down.",
},
}
