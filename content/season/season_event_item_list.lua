-- The things that grow with the artefact of their season. Their own armour or damage is what they have at the level
-- `ownLevel`; at the others it follows these lists, as ordinary armour and arms grow with every ten levels of the survivor.
-- An `itemList` adds further fields, level by level.
return {
  armorList= {18, 40, 80, 125, 185, 270, 420, 640, 1000, 1500},
  damageList= {24, 40, 60, 82, 110, 142, 185, 240, 320, 430},
  seasonTable= {
    halloween= {
      {id= "demon_armor", ownLevel= 8, itemList= {{armorImageFile= "demon_armor1"}, {armorImageFile= "demon_armor1"},
        {armorImageFile= "demon_armor2"}, {armorImageFile= "demon_armor2"}, {armorImageFile= "demon_armor3"},
        {armorImageFile= "demon_armor3"}, {armorImageFile= "demon_armor3"}}},
      {id= "hunter_armor", ownLevel= 6}, {id= "invisibility_cloak", ownLevel= 6},
      {id= "hunter_chain", ownLevel= 5}, {id= "deadman_hand", ownLevel= 6}, {id= "helsing", ownLevel= 6},
      {id= "forest_staff", ownLevel= 6}, {id= "execution_sword", ownLevel= 7}, {id= "reaper_scythe", ownLevel= 8},
      {id= "hell_shotgun", ownLevel= 8}, {id= "electrogun", ownLevel= 8}},
    new_year= {
      {id= "frost_armor", ownLevel= 8, itemList= {{armorImageFile= "frost_armor1"}, {armorImageFile= "frost_armor1"},
        {armorImageFile= "frost_armor2"}, {armorImageFile= "frost_armor2"}, {armorImageFile= "frost_armor3"},
        {armorImageFile= "frost_armor3"}, {armorImageFile= "frost_armor3"}}},
      {id= "polar_armor", ownLevel= 6}, {id= "arctic_armor", ownLevel= 7},
      {id= "polar_axe", ownLevel= 5}, {id= "icicle_thrower", ownLevel= 6}, {id= "frost_fist", ownLevel= 6},
      {id= "frosthorn", ownLevel= 7}, {id= "frost_staff", ownLevel= 7}, {id= "frost_thrower", ownLevel= 8},
      {id= "frost_launcher", ownLevel= 9}},
    emba_event= {
      {id= "tactical_armor", ownLevel= 8},
      {id= "emba_machete", ownLevel= 4}, {id= "emba_pp", ownLevel= 5}, {id= "emba_scalpel", ownLevel= 6},
      {id= "emba_crossbow", ownLevel= 7}, {id= "cyberglove", ownLevel= 7}, {id= "biothrower", ownLevel= 8},
      {id= "emba_minigun", ownLevel= 9}},
  },
}
