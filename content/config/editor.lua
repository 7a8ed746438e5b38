-- What things other than items are worth, in units of item worth, and how the editors group items.
return {
  stateWorth= {hp= 1, food= 0.8, water= 0.2, energy= 1, radiation= -3}, -- one point gained or lost
  hourWorth= 2,

  -- An item belongs to a category when it bears one of needTags and none of notTags.
  itemCategoryTable= {
    all= {needTags= {"all"}},
    food= {needTags= {"food"}, notTags= {"drink"}},
    medicine= {needTags= {"medicine_tag"}},
    quest= {needTags= {"category_quest"}},
    equipment= {needTags= {"category_equipment"}, notTags= {"transport_tag", "weapon", "ammo"}},
    instrument= {
      needTags= {"category_tools"},
      notTags= {"corpse", "building_tag", "category_equipment", "category_quest"},
    },
    build= {needTags= {"building_tag"}},
    component= {needTags= {"category_component"}},
    trash= {
      needTags= {"all"},
      notTags= {
        "food", "drink", "medicine_tag", "weapon", "ammo", "transport_tag", "category_quest", "corpse",
        "category_equipment", "category_tools", "building_tag", "category_component",
      },
    },
  },

  -- The overlay of biomes on the map, by biome.
  mapBiomeColor= {
    [0]= {0.75, 0.7, 0.5, 1},
    [1]= {0.5, 0.3, 0.1, 1},
    [2]= {0.25, 0.25, 0.25, 1},
    [3]= {0.9, 0.8, 0.7, 1},
    [4]= {0.2, 0.25, 0.5, 1},
    [5]= {0.2, 0.4, 0.1, 1},
    [6]= {0.1, 0.5, 0.25, 1},
    [7]= {0.7, 0.67, 0.67, 1},
    [8]= {0.5, 0.1, 0.1, 1},
    [9]= {0.75, 0.375, 0.1, 1},
  },
}
