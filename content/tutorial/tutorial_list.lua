-- The first evening: from the road to the garages, the house and the forest, and in the morning to the edge of the town.
-- docs/content.md explains the words; the texts stand in the branches `lessons` and `lessonsDesktop`.
return {
  {id= 1, analyticsTutorial= "opening",
    uiList= {{id= "tutorial_block_top", isOpen= true}, {id= "tutorial_block_bottom", isOpen= true}, {id= "game_navigator", isClose= true}},
    stepList= {{cutscene= {id= "opening"}}},
    eventComplete= {setState= {{"food", 75}, {"water", 75}, {"energy", 70}}}},

  {id= 2, analyticsTutorial= "garages", mapZoom= 0.008, onStart= "clearView", blockMove= {x= 4.3795, y= 1.58, distance= 0.0075},
    uiList= {{id= "tutorial_game_bottom", isOpen= true, buttonId= "panel_droplist"}},
    stepList= {
      {textId= "toGarages", placeId= "roadside_garages"},
      {textId= "lookAround", buttonId= "panel_droplist", opens= "droplist", isArrow= true},
      {textId= "search", buttonId= "area_search_location", isArrow= true, onlyIf= {needState= {{"searchAreaCount", 1, "<"}}}},
      {textId= "takeAll", buttonId= "droplist_pickup_all", isArrow= true},
    }},

  {id= 3, analyticsTutorial= "torch", onStart= "clearView",
    whileEvent= {need= {{"wood", 1}, {"trapie", 2}, {"torch", 1, isInvert= true}}},
    stepList= {
      {textId= "openRecipes", buttonId= "panel_recipe", opens= "recipe_list", isArrow= true},
      {textId= "chooseTorch", buttonRecipeId= "torch", opens= "recipe_craft", isArrow= true},
      {textId= "makeTorch", buttonId= "recipe_craft_start", isArrow= true},
    }},

  {id= 4, analyticsTutorial= "light", onStart= "clearView",
    whileEvent= {need= {{"torch", 1}}, needState= {{{"equip", "light", "id"}, "torch", "==", isInvert= true}}},
    stepList= {
      {textId= "openBackpack", buttonId= "panel_inventory", opens= "inventory", isArrow= true},
      {textId= "findTorch", buttonItemId= "torch", opens= "item", isArrow= true},
      {textId= "wearTorch", buttonId= "item_wear", isArrow= true},
    }},

  {id= 5, analyticsTutorial= "house", mapZoom= 0.008, onStart= "clearView", blockMove= {x= 4.386, y= 1.5765, distance= 0.009},
    uiList= {{id= "tutorial_game_bottom", isOpen= true, buttonId= "panel_droplist"}},
    stepList= {
      {textId= "toHouse", placeId= "roadside_house"},
      {textId= "enterHouse", buttonId= "panel_droplist", opens= "droplist", isArrow= true},
      {textId= "searchHouse", buttonId= "area_search_location", isArrow= true, onlyIf= {needState= {{"searchAreaCount", 2, "<"}}}},
      {textId= "takeFood", buttonId= "droplist_pickup_all", isArrow= true},
    }},

  -- Won, lost or fled from: the lesson is over with the battle.
  {id= 6, analyticsTutorial= "rat", onStart= "clearView",
    stepList= {
      {cutscene= {id= "rat", delay= 1200}, onlyIf= {needState= {{{"winEnemy", "tutorial_rat"}, 1, "<"}}}},
      {enemyId= "tutorial_rat", opens= "battle_ui", onlyIf= {needState= {{{"winEnemy", "tutorial_rat"}, 1, "<"}}}},
      {textId= "stepUp", battleCell= {5, 3}, isArrow= true, onlyIf= {needCache= {{"isBattle", true}}}},
      {textId= "stepAgain", battleCell= {5, 3}, isArrow= true, onlyIf= {needCache= {{"isBattle", true}}}},
      {textId= "takeKnife", battleActionId= "knife", isArrow= true, onlyIf= {need= {{"knife", 1}}, needCache= {{"isBattle", true}}}},
      {textId= "aim", battleUnitId= 2, isArrow= true, onlyIf= {needCache= {{"isBattle", true}}}},
      {textId= "strike", battleUnitId= 2, isArrow= true, onlyIf= {needCache= {{"isBattle", true}}}},
      {textId= "fightOn", closes= "battle_ui"},
    },
    eventComplete= {needState= {{{"winEnemy", "tutorial_rat"}, 1}}, openUi= {id= "hint_leveling"}}},

  {id= 7, analyticsTutorial= "forest", isNeedGamePause= false, mapZoom= 0.008, onStart= "clearView",
    blockMove= {x= 4.3945, y= 1.5705, distance= 0.0105},
    stepList= {{textId= "toForest", zoneId= "first_night"}}},

  {id= 8, analyticsTutorial= "wood", onStart= "clearView",
    whileEvent= {need= {{"wood", 3, isInvert= true}}, needBiome= {6}},
    stepList= {
      {textId= "lookAtForest", buttonId= "panel_droplist", opens= "droplist", isArrow= true},
      {textId= "chop", buttonId= "area_wood", opens= "gather_wood", isArrow= true},
      {textId= "chopCount", buttonId= "gather_wood_confirm", isArrow= true},
    }},

  {id= 9, analyticsTutorial= "fire", onStart= "clearView",
    whileEvent= {need= {{"wood", 3}, {"fire_source", 1}, {"fireplace", 1, isInvert= true}}},
    stepList= {
      {textId= "recipesForFire", buttonId= "panel_recipe", opens= "recipe_list", isArrow= true},
      {textId= "chooseFire", buttonRecipeId= "fireplace", opens= "recipe_craft", isArrow= true},
      {textId= "makeFire", buttonId= "recipe_craft_start", isArrow= true},
    },
    eventComplete= {give= {{"wood", 8}}, showGive= "toast"}},

  {id= 10, analyticsTutorial= "shelter", onStart= "clearView",
    whileEvent= {need= {{"wood", 8}, {"hovel", 1, isInvert= true}}},
    stepList= {
      {textId= "recipesForHovel", buttonId= "panel_recipe", opens= "recipe_list", isArrow= true},
      {textId= "chooseHovel", buttonRecipeId= "hovel", opens= "recipe_craft", isArrow= true},
      {textId= "makeHovel", buttonId= "recipe_craft_start", isArrow= true},
    }},

  {id= 11, analyticsTutorial= "supper", onStart= "clearView",
    stepList= {
      {textId= "hungry", buttonId= "panel_inventory", opens= "inventory", isArrow= true},
      {textId= "findFood", buttonItemId= "porridge_can", isArrow= true, onlyIf= {need= {{"porridge_can", 1}}}},
      {textId= "eat", buttonItemEventId= "eat", isArrow= true, onlyIf= {need= {{"porridge_can", 1}}}},
      {textId= "findWater", buttonItemId= "bottled_water", isArrow= true, onlyIf= {need= {{"bottled_water", 1}}, needState= {{"water", 70, "<"}}}},
      {textId= "drink", buttonItemEventId= "eat", isArrow= true, onlyIf= {need= {{"bottled_water", 1}}, needState= {{"water", 70, "<"}}}},
    }},

  -- However short his sleep, he gets up at eight.
  {id= 12, analyticsTutorial= "sleep", onStart= "clearView",
    whileEvent= {needState= {{"energy", 80, "<"}}},
    stepList= {
      {textId= "tired", buttonId= "nav_sleep", opens= "relax", isArrow= true},
      {textId= "sleep", buttonId= "relax_ok", isArrow= true},
    },
    eventComplete= {needState= {{"seconds", 50400, "<"}}, setState= {{"seconds", 50400}}}},

  {id= 13, analyticsTutorial= "overview", isNeedGamePause= false, mapZoom= 0.032, onStart= "clearView",
    stepList= {
      {cutscene= {id= "morning"}},
      {textId= "openOverview", buttonId= "nav_map_global", opens= "map_global_navigator", isArrow= true},
      {textId= "overview", closes= "map_global_navigator"},
    }},
}
