-- What the kinds of items have in common. An item, or a kind with a `template` of its own, adds what is different;
-- `addTags` joins the tags of the kind. `costAfterDeath` is what a piece counts when an old debt is collected.
return {
  -- Food and drink
  {id= "food", tagList= {"category_main", "food", "fridge_related", "decay_6m"}, costAfterDeath= 3,
    events= {eat= {nameId= {"events", "eat"}, spendTime= 5, isHotBar= true}}},
  {id= "can", template= "food", tagList= {"category_main", "food", "decay_3y"}},
  {id= "raw", template= "food", tagList= {"category_main", "food", "fridge_related", "raw_meat_tag", "decay_6m"}},
  {id= "grain", tagList= {"category_component", "grain_tag", "decay_3y"}, costAfterDeath= 2},
  {id= "drink", tagList= {"category_main", "food", "drink", "decay_1y"}, costAfterDeath= 2,
    events= {eat= {nameId= {"itemCard", "drink"}, spendTime= 1, isHotBar= true}}},
  {id= "spirits", template= "drink", tagList= {"category_main", "food", "drink", "spirits_tag"}, costAfterDeath= 5},

  -- Medicine and smoke
  {id= "medicine", tagList= {"category_main", "medicine", "medicine_tag"}, costAfterDeath= 6,
    events= {use= {nameId= {"buttons", "use"}, spendTime= 5, isHotBar= true}}},
  {id= "smoke", tagList= {"category_main", "smoke_tag"}, costAfterDeath= 2,
    events= {use= {nameId= {"buttons", "use"}, spendTime= 5, isHotBar= true}}},

  -- Materials
  {id= "component", tagList= {"category_component"}, costAfterDeath= 1},
  {id= "mineral", template= "component", tagList= {"category_component", "fire_immune"}},
  {id= "fuel", tagList= {"category_component", "fuel_tag"}, costAfterDeath= 3},

  -- Tools wear piece by piece; blades also fight.
  {id= "tool", tagList= {"category_tools", "slot_durability"}, singleDepreciation= true},
  {id= "knife", template= "tool",
    tagList= {"category_tools", "slot_durability", "knife_tag", "weapon", "melee_tag", "steel_arms"}},
  {id= "axe", template= "tool",
    tagList= {"category_tools", "slot_durability", "axe_tag", "gather_wood", "weapon", "melee_tag", "steel_arms"}},

  -- What is worn
  {id= "clothes", tagList= {"category_equipment", "wear", "armor"}, singleDepreciation= true, armorLoss= 0.5,
    events= {depOneBattle= {depreciation= 2, isArmorSpendBattle= true}}},
  {id= "mask", tagList= {"category_equipment", "wear", "breath", "slot_durability"}, singleDepreciation= true},
  {id= "bag", tagList= {"category_equipment", "wear", "backpack", "slot_durability"}, singleDepreciation= true,
    events= {oneKmWalk= {depreciation= 0.01}}},
  {id= "light", tagList= {"category_equipment", "wear", "light"}, singleDepreciation= true},
  {id= "vehicle", tagList= {"category_equipment", "wear", "transport_tag", "slot_durability"}, singleDepreciation= true},

  -- Weapons
  {id= "firearm", tagList= {"category_equipment", "weapon", "pistol_tag", "light_weapon", "slot_durability"},
    singleDepreciation= true},
  {id= "longgun", tagList= {"category_equipment", "weapon", "rifle_tag", "heavy_weapon", "slot_durability"},
    singleDepreciation= true},
  {id= "grenade", tagList= {"category_equipment", "weapon", "grenade_tag", "explosive_tag"}},
  {id= "ammo", tagList= {"category_equipment", "ammo"}, costAfterDeath= 2},

  -- What stands where it was built, and what only marks a spot
  {id= "building", tagList= {"building_tag"}, alwaysOnDrop= true, lootToFloor= true},
  {id= "trace", tagList= {"important_tag"}, alwaysOnDrop= true, lootToFloor= true},
}
