-- What is in the pockets of the dead, in crates, trophies and presents. A slot with an entry of `rare= 1` always gives.
return {
{id= "human_skeleton", itemList= {"litter", "pantry", "kitchen"}},
{id= "skeleton1", itemList= {"wardrobe", "kitchen", "keepsakes"}},
{id= "skeleton2", itemList= {"small_parts", "tools", "bar"}},
{id= "skeleton3", itemList= {"army_ammo", "army_kit", "ammo_parts"}},
{id= "skeleton4", itemList= {"dressings", "pills", "strong_medicine"}},
{id= "skeleton5", itemList= {"civil_ammo", "canned_food", "pills", "valuables"}},
{id= "weapon_crate", itemList= {
	[1]= {{id= "tt_ammo",quantity= {6,15},rare= 1},{id= "ak74_ammo",quantity= {9,24},rare= 1},{id= "mosin_ammo",quantity= {6,15},rare= 1}},
	[2]= {"weapons_parts","pps_broken",{id= "ppsh_broken",rare= 1},"pps","ppsh","aks74u_broken","aks74u"},
	[3]= "explosives",
	[4]= {{id= "cartridge_d4",quantity= {12,36},rare= 1},{id= "gunpowder",quantity= {30,90},rare= 1},{id= "lead",quantity= {90,270},rare= 1},{id= "capsule",quantity= {12,36},rare= 1}}}},
{id= "miniboss_chest_1", itemList= {
	[1]= {"stewed_meat","beef_can",{id= "porridge_can",rare= 1},"fish_can","condensed_milk"},
	[2]= "civil_ammo",
	[3]= "dressings"}},
{id= "miniboss_chest_2", itemList= {
	[1]= {"stewed_meat","beef_can",{id= "porridge_can",rare= 1},"fish_can","condensed_milk"},
	[2]= {{id= "tt_ammo",quantity= {4,10},rare= 1},{id= "shotgun_ammo",quantity= {4,10},rare= 1},{id= "homemade_gun_ammo",quantity= {6,16},rare= 1}},
	[3]= {"activated_carbon",{id= "medicine1",rare= 1},"medicine6","medicine7","vitamins","penicillin"},
	[4]= "tools"}},
{id= "miniboss_chest_3", itemList= {
	[1]= {"stewed_meat","beef_can",{id= "porridge_can",rare= 1},"fish_can","condensed_milk"},
	[2]= {{id= "tt_ammo",quantity= {6,15},rare= 1},{id= "ak74_ammo",quantity= {9,24},rare= 1},{id= "mosin_ammo",quantity= {6,15},rare= 1}},
	[3]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[4]= "explosives",
	[5]= "metal"}},
{id= "miniboss_chest_4", itemList= {
	[1]= {{id= "tt_ammo",quantity= {8,20},rare= 1},{id= "ak74_ammo",quantity= {12,32},rare= 1},{id= "mosin_ammo",quantity= {8,20},rare= 1}},
	[2]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[3]= {"gunpowder",{id= "smoke_grenade",rare= 1},"f_1","plastic_explosives"},
	[4]= {"weapons_parts","pps_broken",{id= "ppsh_broken",rare= 1},"pps","ppsh","aks74u_broken","aks74u"},
	[5]= "wiring"}},
{id= "miniboss_chest_5", itemList= {
	[1]= {{id= "tt_ammo",quantity= {16,40},rare= 1},{id= "ak74_ammo",quantity= {24,64},rare= 1},{id= "mosin_ammo",quantity= {16,40},rare= 1}},
	[2]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[3]= {"gunpowder",{id= "smoke_grenade",rare= 1},"f_1","plastic_explosives"},
	[4]= {"weapons_parts","ak74_broken",{id= "svt_broken",rare= 1},"svd_broken","ak74_single","svt","svd"},
	[5]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold",{id= "dice_rare",rare= 1},"cards_rare"}}},
{id= "miniboss_chest_6", itemList= {
	[1]= {{id= "tt_ammo",quantity= {24,60},rare= 1},{id= "ak74_ammo",quantity= {36,96},rare= 1},{id= "mosin_ammo",quantity= {24,60},rare= 1}},
	[2]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[3]= {"rpk74_broken",{id= "dp_broken",rare= 1},"pk_broken","rpk74","dp","pk","weapon_crate"},
	[4]= {"weapons_parts","ak74_broken",{id= "svt_broken",rare= 1},"svd_broken","ak74_single","svt","svd"},
	[5]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold",{id= "dice_rare",rare= 1},"cards_rare"},
	[6]= "reactor_room"}},
{id= "ny_chest_1", itemList= {
	[1]= {"sweets","pryanik",{id= "chocolate",rare= 1},"honey","jam","condensed_milk"},
	[2]= {{id= "bottled_water",rare= 1},"pepsicola","kompot"},
	[3]= "keepsakes"}},
{id= "ny_chest_2", itemList= {
	[1]= {"sweets","pryanik",{id= "chocolate",rare= 1},"honey","jam","condensed_milk"},
	[2]= {"stewed_meat","beef_can",{id= "porridge_can",rare= 1},"fish_can","condensed_milk"},
	[3]= {"vodka","wine","apple_wine","whiskey","belomor","sigaretes",{id= "cigar",rare= 1}},
	[4]= {"fire_matches","rope",{id= "fishing_rod2",rare= 1},"lighter2","sleeping_bag","tent","fishing_rod3","crossbow_ammo"},
	[5]= {"batteryaaa","candle",{id= "flashlight2",rare= 1},"flashlight3","flashlight4","flashlight6"}}},
{id= "ny_chest_3", itemList= {
	[1]= {"sweets","pryanik",{id= "chocolate",rare= 1},"honey","jam","condensed_milk"},
	[2]= {"wine","apple_wine","whiskey",{id= "apple_wine_V",rare= 1},"whiskey_V","apple_wine_X","whiskey_X","apple_wine_XL","whiskey_XL"},
	[3]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold",{id= "dice_rare",rare= 1},"cards_rare"},
	[4]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[5]= {{id= "tt_ammo",quantity= {10,25},rare= 1},{id= "ak74_ammo",quantity= {15,40},rare= 1},{id= "mosin_ammo",quantity= {10,25},rare= 1}}}},
{id= "gift_trade_ny2021", itemList= {
	[1]= {"sweets","pryanik",{id= "chocolate",rare= 1},"honey","jam","condensed_milk"},
	[2]= {"sausage","cheese","bread","egg",{id= "crumbs",rare= 1}},
	[3]= {"wine","apple_wine","whiskey",{id= "apple_wine_V",rare= 1},"whiskey_V","apple_wine_X","whiskey_X","apple_wine_XL","whiskey_XL"},
	[4]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold",{id= "dice_rare",rare= 1},"cards_rare"}}},
{id= "emba_chest1", itemList= {
	[1]= {"activated_carbon",{id= "medicine1",rare= 1},"medicine6","medicine7","vitamins","penicillin"},
	[2]= {"provoloka","cable",{id= "coil",rare= 1},"electronic_part","batteryaaa","copper","capacitor","electro_motor"},
	[3]= {"glass","alcohol","sulfur","saltpeter","sulfuric_acid",{id= "washing_powder",rare= 1},"instruments_kit3","scales"},
	[4]= "gas_protection"}},
{id= "emba_chest2", itemList= {
	[1]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[2]= {"provoloka","cable",{id= "coil",rare= 1},"electronic_part","batteryaaa","copper","capacitor","electro_motor"},
	[3]= {"gasmask_filter","gasmask1_broken","gasmask1","medicine9","activated_carbon","hazmat_suit",{id= "gasmask_mm_broken",rare= 1},"gasmask2_broken","gasmask3_broken","gasmask4_broken"},
	[4]= {"electronic_part","glass",{id= "capacitor",rare= 1},"flashlight7","reactor_part","nuclear_battery"},
	[5]= {{id= "tt_ammo",quantity= {6,15},rare= 1},{id= "ak74_ammo",quantity= {9,24},rare= 1},{id= "mosin_ammo",quantity= {6,15},rare= 1}}}}
}
