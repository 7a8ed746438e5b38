-- What buyers don't take piece by piece at the usual share of its worth. A row with an `idList` stands for each of its ids;
-- `count` pieces make a lot.
return {
  {buyerSellMult= 1, idList= {"children_toys", "jewelry", "gold", "belomor", "sigaretes", "cigar", "fire_matches", "rat_meat",
    "tough_meat", "fat_meat", "infected_meat", "mutant_meat", "snake_meat", "salo", "chopmeat", "poison", "animal_skin", "bone",
    "bee_queen_head", "wax", "copper_coin", "dice", "dice_rare", "cards", "cards_rare", "watch", "watch_rare", "music_record",
    "guitar", "bayan", "piano", "turntable", "tv", "singer", "vacuum", "washer", "stove", "freezer", "samovar", "carpet",
    "armchair", "sofa", "bathtub", "mattress", "magazine", "electro_motor", "electro_motor_big", "drill_mill", "metal_lathe",
    "typewriter", "scales", "mirror", "schoolbook", "copper", "sandpaper", "rubber", "bresent", "washing_powder",
    "electronic_part", "small_engine", "rubber_part", "bicycle_part", "moto_part", "auto_part", "spark_plug", "weapons_parts",
    "coil", "screw", "cockroach_corpse", "cockroach_m_corpse", "rat_corpse", "rad_rat_corpse", "rat_mutant_corpse",
    "lynx_corpse", "lynx_rabid_corpse", "rad_lynx_corpse", "lynx_mutant_corpse", "snake_corpse", "wolf_hungry_corpse",
    "wolf_corpse", "rad_wolf_corpse", "wolf_mutant_corpse", "boar_corpse", "boar_fat_corpse", "rad_boar_corpse",
    "boar_mutant_corpse", "bear_wounded_corpse", "bear_corpse", "rad_bear_corpse", "bear_mutant_corpse",
    "bear_mutant_strong_corpse", "ant_worker_corpse", "ant_soldier_corpse", "ant_hunter_corpse", "ant_guard_corpse",
    "ant_officer_corpse", "bee_worker_corpse", "bee_soldier_corpse", "bee_guard_corpse", "bee_mother_corpse",
    "bee_queen_corpse", "hedgehog_corpse", "turtle_corpse", "toad_corpse", "eagle_corpse", "centipede_corpse",
    "scorpion_corpse", "spider_corpse", "dog_corpse", "wasp_corpse", "hornet_corpse", "easter_egg_1", "easter_egg_2",
    "easter_egg_3", "easter_egg_4", "easter_egg_5"}},
  {count= 1000, idList= {"gas", "diesel"}},
  {count= 100, id= "lead"},
  {count= 10, idList= {"gunpowder", "sulfur", "saltpeter", "oil"}},
}
