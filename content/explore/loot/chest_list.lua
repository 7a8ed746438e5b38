-- What is in the pockets of the dead, in crates, trophies and presents. A slot with an entry of `rare= 1` always gives.
return {
{id= "human_skeleton",
itemList= {
	[1]= {"scrap_metal","trapie","x_can","waste_paper","nail","string","glass","wood"},
	[2]= {"crumbs","pasta","rice","buckwheat","porridge_can","fish_can","jam","marinated_vegetable","sweets"},
	[3]= {"fire_matches","can_opener","kitchen_knife","pan","candle","salt","x_can","lighter"}}
},
{id= "skeleton1",
itemList= {
	[1]= {"trapie","string","rags2","sewing","soap","washing_powder","tattered_clothes","ordinary_clothes","instruments_kit2"},
	[2]= {"fire_matches","can_opener","kitchen_knife","pan","candle","salt","x_can","lighter"},
	[3]= {"copper_coin","children_toys","cards","dice","music_record","watch","mirror","magazine"}}
},
{id= "skeleton2",
itemList= {
	[1]= {"screw","nail","provoloka","tape","sandpaper","glue_tube","electrodes","rubber_part"},
	[2]= {"hammer","hacksaw","breakage","shovel","axe","pickaxe","instruments_kit","blowtorch_off","whetstone"},
	[3]= {"vodka","wine","apple_wine","whiskey","belomor","sigaretes","cigar"}}
},
{id= "skeleton3",
itemList= {
	[1]= {"tt_ammo","ak74_ammo","mosin_ammo"},
	[2]= {"army_ration","bint","mlp","bag2","bresent","flashlight5","nvd"},
	[3]= {"cartridge_d4","gunpowder","lead","capsule"}}
},
{id= "skeleton4",
itemList= {
	[1]= {"bint","alcohol","soap","activated_carbon","trapie"},
	[2]= {"activated_carbon","medicine1","medicine6","medicine7","vitamins","penicillin"},
	[3]= {"medicine9","medicine3","medicine4","medicine8","steroids","medicine_kit","penicillin"}}
},
{id= "skeleton5",
itemList= {
	[1]= {"tt_ammo","shotgun_ammo","homemade_gun_ammo"},
	[2]= {"stewed_meat","beef_can","porridge_can","fish_can","condensed_milk"},
	[3]= {"activated_carbon","medicine1","medicine6","medicine7","vitamins","penicillin"},
	[4]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold","dice_rare","cards_rare"}}
},
{id= "weapon_crate",
itemList= {
	[1]= {{id= "tt_ammo",quantity= {6,15},rare= 1},{id= "ak74_ammo",quantity= {9,24},rare= 1},{id= "mosin_ammo",quantity= {6,15},rare= 1}},
	[2]= {"weapons_parts","pps_broken",{id= "ppsh_broken",rare= 1},"pps","ppsh","aks74u_broken","aks74u"},
	[3]= {"gunpowder","smoke_grenade","f_1","plastic_explosives"},
	[4]= {{id= "cartridge_d4",quantity= {12,36},rare= 1},{id= "gunpowder",quantity= {30,90},rare= 1},{id= "lead",quantity= {90,270},rare= 1},{id= "capsule",quantity= {12,36},rare= 1}}}
},
{id= "miniboss_chest_1",
itemList= {
	[1]= {"stewed_meat","beef_can",{id= "porridge_can",rare= 1},"fish_can","condensed_milk"},
	[2]= {"tt_ammo","shotgun_ammo","homemade_gun_ammo"},
	[3]= {"bint","alcohol","soap","activated_carbon","trapie"}}
},
{id= "miniboss_chest_2",
itemList= {
	[1]= {"stewed_meat","beef_can",{id= "porridge_can",rare= 1},"fish_can","condensed_milk"},
	[2]= {{id= "tt_ammo",quantity= {4,10},rare= 1},{id= "shotgun_ammo",quantity= {4,10},rare= 1},{id= "homemade_gun_ammo",quantity= {6,16},rare= 1}},
	[3]= {"activated_carbon",{id= "medicine1",rare= 1},"medicine6","medicine7","vitamins","penicillin"},
	[4]= {"hammer","hacksaw","breakage","shovel","axe","pickaxe","instruments_kit","blowtorch_off","whetstone"}}
},
{id= "miniboss_chest_3",
itemList= {
	[1]= {"stewed_meat","beef_can",{id= "porridge_can",rare= 1},"fish_can","condensed_milk"},
	[2]= {{id= "tt_ammo",quantity= {6,15},rare= 1},{id= "ak74_ammo",quantity= {9,24},rare= 1},{id= "mosin_ammo",quantity= {6,15},rare= 1}},
	[3]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[4]= {"gunpowder","smoke_grenade","f_1","plastic_explosives"},
	[5]= {"scrap_metal","lead","iron","copper","aluminium","steel","metal_plate","water_pipe"}}
},
{id= "miniboss_chest_4",
itemList= {
	[1]= {{id= "tt_ammo",quantity= {8,20},rare= 1},{id= "ak74_ammo",quantity= {12,32},rare= 1},{id= "mosin_ammo",quantity= {8,20},rare= 1}},
	[2]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[3]= {"gunpowder",{id= "smoke_grenade",rare= 1},"f_1","plastic_explosives"},
	[4]= {"weapons_parts","pps_broken",{id= "ppsh_broken",rare= 1},"pps","ppsh","aks74u_broken","aks74u"},
	[5]= {"provoloka","cable","coil","electronic_part","batteryaaa","copper","capacitor","electro_motor"}}
},
{id= "miniboss_chest_5",
itemList= {
	[1]= {{id= "tt_ammo",quantity= {16,40},rare= 1},{id= "ak74_ammo",quantity= {24,64},rare= 1},{id= "mosin_ammo",quantity= {16,40},rare= 1}},
	[2]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[3]= {"gunpowder",{id= "smoke_grenade",rare= 1},"f_1","plastic_explosives"},
	[4]= {"weapons_parts","ak74_broken",{id= "svt_broken",rare= 1},"svd_broken","ak74_single","svt","svd"},
	[5]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold",{id= "dice_rare",rare= 1},"cards_rare"}}
},
{id= "miniboss_chest_6",
itemList= {
	[1]= {{id= "tt_ammo",quantity= {24,60},rare= 1},{id= "ak74_ammo",quantity= {36,96},rare= 1},{id= "mosin_ammo",quantity= {24,60},rare= 1}},
	[2]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[3]= {"rpk74_broken",{id= "dp_broken",rare= 1},"pk_broken","rpk74","dp","pk","weapon_crate"},
	[4]= {"weapons_parts","ak74_broken",{id= "svt_broken",rare= 1},"svd_broken","ak74_single","svt","svd"},
	[5]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold",{id= "dice_rare",rare= 1},"cards_rare"},
	[6]= {"electronic_part","glass","capacitor","flashlight7","reactor_part","nuclear_battery"}}
},
{id= "ny_chest_1",
itemList= {
	[1]= {"sweets","pryanik",{id= "chocolate",rare= 1},"honey","jam","condensed_milk"},
	[2]= {{id= "bottled_water",rare= 1},"pepsicola","kompot"},
	[3]= {"copper_coin","children_toys","cards","dice","music_record","watch","mirror","magazine"}}
},
{id= "ny_chest_2",
itemList= {
	[1]= {"sweets","pryanik",{id= "chocolate",rare= 1},"honey","jam","condensed_milk"},
	[2]= {"stewed_meat","beef_can",{id= "porridge_can",rare= 1},"fish_can","condensed_milk"},
	[3]= {"vodka","wine","apple_wine","whiskey","belomor","sigaretes",{id= "cigar",rare= 1}},
	[4]= {"fire_matches","rope",{id= "fishing_rod2",rare= 1},"lighter2","sleeping_bag","tent","fishing_rod3","crossbow_ammo"},
	[5]= {"batteryaaa","candle",{id= "flashlight2",rare= 1},"flashlight3","flashlight4","flashlight6"}}
},
{id= "ny_chest_3",
itemList= {
	[1]= {"sweets","pryanik",{id= "chocolate",rare= 1},"honey","jam","condensed_milk"},
	[2]= {"wine","apple_wine","whiskey",{id= "apple_wine_V",rare= 1},"whiskey_V","apple_wine_X","whiskey_X","apple_wine_XL","whiskey_XL"},
	[3]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold",{id= "dice_rare",rare= 1},"cards_rare"},
	[4]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[5]= {{id= "tt_ammo",quantity= {10,25},rare= 1},{id= "ak74_ammo",quantity= {15,40},rare= 1},{id= "mosin_ammo",quantity= {10,25},rare= 1}}}
},
{id= "gift_trade_ny2021",
itemList= {
	[1]= {"sweets","pryanik",{id= "chocolate",rare= 1},"honey","jam","condensed_milk"},
	[2]= {"sausage","cheese","bread","egg",{id= "crumbs",rare= 1}},
	[3]= {"wine","apple_wine","whiskey",{id= "apple_wine_V",rare= 1},"whiskey_V","apple_wine_X","whiskey_X","apple_wine_XL","whiskey_XL"},
	[4]= {"copper_coin","watch","jewelry","gold","watch_rare","watch_silver","watch_gold",{id= "dice_rare",rare= 1},"cards_rare"}}
},
{id= "emba_chest1",
itemList= {
	[1]= {"activated_carbon",{id= "medicine1",rare= 1},"medicine6","medicine7","vitamins","penicillin"},
	[2]= {"provoloka","cable",{id= "coil",rare= 1},"electronic_part","batteryaaa","copper","capacitor","electro_motor"},
	[3]= {"glass","alcohol","sulfur","saltpeter","sulfuric_acid",{id= "washing_powder",rare= 1},"instruments_kit3","scales"},
	[4]= {"gasmask_filter","gasmask1_broken","gasmask1","medicine9","activated_carbon","hazmat_suit","gasmask_mm_broken","gasmask2_broken","gasmask3_broken","gasmask4_broken"}}
},
{id= "emba_chest2",
itemList= {
	[1]= {"medicine9",{id= "medicine3",rare= 1},"medicine4","medicine8","steroids","medicine_kit","penicillin"},
	[2]= {"provoloka","cable",{id= "coil",rare= 1},"electronic_part","batteryaaa","copper","capacitor","electro_motor"},
	[3]= {"gasmask_filter","gasmask1_broken","gasmask1","medicine9","activated_carbon","hazmat_suit",{id= "gasmask_mm_broken",rare= 1},"gasmask2_broken","gasmask3_broken","gasmask4_broken"},
	[4]= {"electronic_part","glass",{id= "capacitor",rare= 1},"flashlight7","reactor_part","nuclear_battery"},
	[5]= {{id= "tt_ammo",quantity= {6,15},rare= 1},{id= "ak74_ammo",quantity= {9,24},rare= 1},{id= "mosin_ammo",quantity= {6,15},rare= 1}}}
}
}
