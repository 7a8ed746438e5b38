-- Gangs that are met by name.
return {
  {id= "bandit_level_test", template= "snowmen", nameId= {"snowmen"}, list= {"bandit_nagant", "bandit_pps", "bandit_dog"}, exp= 150},

  -- Gangs with a leader
  {id= "bandit_den", template= "bandit_base", list= {"marauder_pm", "marauder_pm"}, exp= 30, loot= {{"miniboss_chest_1", 1}}},
  {id= "racer_gang", template= "racer_group", nameId= {"enemies", "racer_boss"}, iconFile= "racer_boss",
    list= {"racer_boss", "racer_1", "racer_gunman_1"}, exp= 100, loot= {{"racer_armor", 1, 40}, {"racer_bag", 1, 30}}},
  {id= "bandit_kennel", template= "bandit_group", nameId= {"enemies", "bandit_houndmaster"}, iconFile= "bandit_houndmaster",
    list= {"bandit_houndmaster", "bandit_hound", "bandit_hound"}, exp= 150, loot= {{"miniboss_chest_3", 1}}},
  {id= "bandit_ataman", template= "bandit_group", nameId= {"enemies", "bandit_ataman"}, iconFile= "bandit_boss",
    list= {"bandit_ataman", "bandit_plate_2", "bandit_rifle_2", "bandit_medic_2"}, exp= 300, loot= {{"miniboss_chest_4", 1}},
    finishEventList= {{needEnemies= {{"bandit_ataman", 0}}, isWin= true}}},
  {id= "bandit_grenadier", template= "bandit_group", nameId= {"enemies", "bandit_rpg7"}, iconFile= "bandit_rpg",
    list= {"bandit_rpg7", "bandit_plate_4"}, exp= 600, loot= {{"miniboss_chest_5", 1}}},
  {id= "bandit_old_guard", template= "bandit_group", nameId= {"enemies", "bandit_veterans"}, iconFile= "bandit_shield",
    list= {"giga_bandit_steel_spear", "giga_bandit_dp"}, exp= 1500, loot= {{"miniboss_chest_6", 1}}},
}
