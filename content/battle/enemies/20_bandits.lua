-- Gangs that are met by name.
return {
  {id= "bandit_level_test", template= "snowmen", nameId= {"snowmen"}, list= {"bandit_nagant", "bandit_pps", "bandit_dog"}, exp= 150},

  -- Gangs with a leader
  {id= "bandit_den", template= "bandit_base", exp= 30, loot= {{"miniboss_chest_1", 1}}},
  -- One of them has a stick, and opens the cage. The bear is nobody's friend, and may outlive them.
  {id= "bear_pit", template= "bandit_group", list= {"bandit_nagant", "bandit_pps", "bandit_dog"}, mapId= "bear_pit", isFixedPosition= true, exp= 120,
    finishEventList= {{needEnemies= {{"bandit_nagant", 0}, {"bandit_pps", 0}, {"bandit_dog", 0}}, isWin= true}},
    addAfterDeath= {tagList= {"bear_tag"}, setEventKey= {{"bear_death", 1}}},
    addUnitMult= {factionList= {"bandit", "hater"}, levelList= {
      {level= 10, hp= 0.5, armor= 0.5, damage= 0.6}, {level= 25, hp= 0.8, armor= 0.8, damage= 0.8}, {level= 40, hp= 2, armor= 2, damage= 1.6},
      {level= 60, hp= 5, armor= 5, damage= 4.5}, {level= 80, hp= 9, armor= 9, damage= 10}}}},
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
