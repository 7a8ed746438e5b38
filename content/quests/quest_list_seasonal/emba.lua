-- The story of the Emba. The hints of season/season_event_list/emba.lua follow its steps.
return {
  {id= "emba_intro", isNotice= true, stepList= {{}, {notCheckStep= true, isTargetToBaseNPC= true, targetNpcId= "emba_introman", isComplete= true}}},

  {id= "project_emba", isNotice= true, stepList= {
    {},
    {notCheckStep= true, addEventArea= {"emba_walker", isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "checkpoint"},
      exp= 150, addEventCurrency= {{"emba_disk", 25}}},
    {need= {{"emba_mushroom", 3, true}}},
    {need= {{"glass", 2, true}, {"provoloka", 3, true}}},
    {delayTime= 21600, give= {{"emba_extractor", 1}}},  -- 5
    {need= {{"emba_biomass", 2, true}}},
    {notCheckStep= true, addEventArea= {"emba_bus_stop", isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "station"},
      exp= 150, addEventCurrency= {{"emba_disk", 25}}},
    {needKillUnit= {"emba_tag", 5}, give= {{"emba_chest1", 1}}},
    {needWorkshopLevel= {{"emba_laboratory", 2, ">="}}},
    {notCheckStep= true, addEventArea= {"emba_cordon", isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "army_post"},
      exp= 150, addEventCurrency= {{"emba_disk", 25}}},  -- 10
    {needKillUnit= {"emba_tag", 8}, give= {{"emba_chest1", 1}}},
    {need= {{"emba_herbicide", 2}}},
    {notCheckStep= true, addEventArea= {"emba_well", isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "hamlet"},
      exp= 150, addEventCurrency= {{"emba_disk", 25}}},
    {delayTime= 43200},
    {notCheckStep= true, addEventArea= {"emba_courier", isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "ruins"},
      exp= 150, addEventCurrency= {{"emba_disk", 25}}},  -- 15
    {needWorkshopLevel= {{"emba_laboratory", 3, ">="}}},
    {needLevel= {35}},
    {notCheckStep= true, addEventArea= {"emba_convoy", isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "garages"},
      exp= 400, addEventCurrency= {{"emba_disk", 35}}},
    {needWorkshopLevel= {{"emba_laboratory", 4, ">="}}},
    {need= {{"electronic_part", 3, true}, {"cable", 2, true}}},  -- 20
    {delayTime= 43200, give= {{"emba_robot", 1}}},
    {needWorkshopLevel= {{"emba_laboratory", 5, ">="}}},
    {needLevel= {40}},
    {notCheckStep= true, addEventArea= {"emba_loader", isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "train"},
      exp= 600, addEventCurrency= {{"emba_disk", 40}}},
    {needWorkshopLevel= {{"emba_laboratory", 6, ">="}}},  -- 25
    {needWorkshopLevel= {{"emba_laboratory", 7, ">="}}},
    {needKillUnit= {"emba_tag", 12}, give= {{"emba_chest2", 1}}},
    {notCheckStep= true, addEventArea= {"emba_doorstep", isCreateLocation= true, range= {8, 16}, needBiome= {0, 6, 2}, imageFile= "hut"},
      exp= 600, addEventCurrency= {{"emba_disk", 40}}},
    {needWorkshopLevel= {{"emba_laboratory", 8, ">="}}},
    {need= {{"emba_fuel", 3, true}}},  -- 30
    {needLevel= {50}},
    {needWorkshopLevel= {{"emba_laboratory", 9, ">="}}},
    {notCheckStep= true, addEventArea= {"emba_gate", areaId= "emba_hq"},
      exp= 1400, addEventCurrency= {{"emba_disk", 50}}},
    {needKillUnit= {"emba_tag", 10}, give= {{"emba_chest2", 1}}},
    {needWorkshopLevel= {{"emba_laboratory", 10, ">="}}},  -- 35
    {notCheckStep= true, addEventArea= {"emba_guardroom", areaId= "emba_armory"},
      exp= 1400, addEventCurrency= {{"emba_disk", 50}}},
    {need= {{"weapons_parts", 4, true}}},
    {needWorkshopLevel= {{"emba_laboratory", 11, ">="}}},
    {needLevel= {55}},
    {notCheckStep= true, addEventArea= {"emba_aerial", areaId= "emba_radar"},
      exp= 2000, addEventCurrency= {{"emba_disk", 55}}},  -- 40
    {needWorkshopLevel= {{"emba_laboratory", 12, ">="}}},
    {notCheckStep= true, addEventArea= {"emba_shaft", areaId= "emba_mine"},
      exp= 2000, addEventCurrency= {{"emba_disk", 55}}},
    {need= {{"emba_biomass", 8, true}}},
    {needWorkshopLevel= {{"emba_laboratory", 13, ">="}}},
    {needLevel= {60}},  -- 45
    {notCheckStep= true, addEventArea= {"emba_block", areaId= "emba_lab"},
      exp= 2600, addEventCurrency= {{"emba_disk", 60}}},
    {needWorkshopLevel= {{"emba_laboratory", 14, ">="}}},
    {need= {{"emba_herbicide", 6, true}}},
    {needWorkshopLevel= {{"emba_laboratory", 15, ">="}}},
    {needLevel= {65}},  -- 50
    {notCheckStep= true, addEventArea= {"emba_bell", areaId= "emba_silo"},
      exp= 3300, addEventCurrency= {{"emba_disk", 65}}},
    {needWorkshopLevel= {{"emba_laboratory", 16, ">="}}},
    {needWorkshopLevel= {{"emba_laboratory", 17, ">="}}, give= {{"cyberglove", 1}}, addEventCurrency= {{"emba_disk", 200}}, isComplete= true},
  }},
}
