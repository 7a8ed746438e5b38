-- Lists that name their items outright: {item, quantity, chance}. That of a biome only shows what its scenes give most.
return {
{id= "biome_wasteland",itemList= {{"fleawort",1},{"wheat",1},{"wood",1},{"nettle",1},{"string",1},{"flint",1},{"potato",1},{"apple",1},{"dandelion",1},{"corn",1}}},
{id= "biome_mountain",itemList= {{"flint",1},{"coal",1},{"bottled_water",1},{"moss",1},{"stone",1},{"egg",1},{"sulfur",1},{"saltpeter",1},{"fleawort",1},{"iron",1}}},
{id= "biome_coast",itemList= {{"fresh_fish",1},{"wood",1},{"bait_worm",1},{"clay",1},{"sand",1},{"string",1},{"bottled_water",1},{"egg",1},{"ice",1},{"flint",1}}},
{id= "biome_swamp",itemList= {{"cranberry",1},{"moss",1},{"string",1},{"bait_worm",1},{"nightshade",1},{"mushroom",1},{"wood",1},{"egg",1},{"fresh_fish",1},{"ice",1}}},
{id= "biome_forest",itemList= {{"mushroom",1},{"strawberry",1},{"wood",1},{"fleawort",1},{"bottled_water",1},{"resin",1},{"amanita",1},{"bait_worm",1},{"cranberry",1},{"moss",1}}},
{id= "biome_rad_wasteland",itemList= {{"teethgrass",1},{"dandelion",1},{"glass",1},{"scrap_metal",1},{"lead",1},{"saltpeter",1},{"gasmask_filter",1},{"sand",1},{"iron",1},{"screw",1}}},
{id= "biome_rad_swamp",itemList= {{"blood_mold",1},{"mushroom6",1},{"nightshade",1},{"moss",1},{"bait_worm",1},{"water_pipe",1},{"teethgrass",1},{"sulfuric_acid",1},{"scrap_metal",1},{"sulfur",1}}},
{id= "biome_rad_forest",itemList= {{"mushroom6",1},{"wood",1},{"amanita",1},{"resin",1},{"teethgrass",1},{"blood_mold",1},{"coal",1},{"bone",1},{"moss",1},{"ash",1}}},
{id= "roadside_garages",itemList= {{"trapie",4},{"wood",2},{"fire_matches",1}}},
{id= "roadside_house",itemList= {{"porridge_can",1},{"bottled_water",2},{"bint",1}}},
{id= "home",itemList= {{"bottled_water",2},{"porridge_can",1},{"crumbs",{3,5}},{"fire_matches",1},{"candle",1},{"trapie",{4,6}},{"string",{3,5}},{"bint",1},{"fishing_rod1",1},{"bait_worm",6}}}
}
