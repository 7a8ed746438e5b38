-- The fights of the winter.
return {
  {id= "lost_soul_bear", nameId= {"enemies", "bear_brown"}, iconFile= "bear", list= {"lost_soul", "bear"}, meetSound= "meet_bear",
    addUnitMult= {factionList= {"animal", "quest_ally"}, levelList= {
      {level= 1, hp= 0.3, armor= 0.3, damage= 0.35}, {level= 20, hp= 0.7, armor= 0.7, damage= 0.6}, {level= 40, hp= 1.8, armor= 1.8, damage= 1.5},
      {level= 60, hp= 6, armor= 6, damage= 4.5}, {level= 80, hp= 11, armor= 11, damage= 11}}}},
  {id= "ice_brigand_boss1", template= "ice_brigand_boss", list= {"ice_brigand_boss1", "ice_brigand_m0"}, exp= 700},
  {id= "ice_brigand_boss2", template= "ice_brigand_boss", list= {"ice_brigand_boss2", "ice_brigand_m1"}, exp= 1000},
  {id= "ice_brigand_boss3", template= "ice_brigand_boss", list= {"ice_brigand_boss3", "ice_brigand_m1", "ice_brigand_m1"}, exp= 1500},
  {id= "ice_brigand_boss4", template= "ice_brigand_boss", list= {"ice_brigand_boss4", "ice_brigand_m2", "ice_brigand_m2"}, exp= 2200},
  {id= "ice_brigand_boss5", template= "ice_brigand_boss", list= {"ice_brigand_boss5", "ice_brigand_m3"}, exp= 3500},
  {id= "ice_brigand_boss6", template= "ice_brigand_boss", list= {"ice_brigand_boss6", "ice_brigand_m3", "ice_brigand_m3"}, exp= 5000},
  {id= "snowman_giant1", template= "snowman_giant", exp= 1000},
  {id= "snowman_giant2", template= "snowman_giant", exp= 1500, addTerrainMult= {objList= {"nyb5"}, effect= {damage= 0.13}},
    addUnitMult= {factionList= {"snowman"}, effect= {hp= 1.25, armor= 1.25, damage= 1.25, healing= 1.25}}},
  {id= "snowman_giant3", template= "snowman_giant", exp= 2200, addTerrainMult= {objList= {"nyb5"}, effect= {damage= 0.2}},
    addUnitMult= {factionList= {"snowman"}, effect= {hp= 2, armor= 2, damage= 2, healing= 2}}},

  -- The Snow Maiden's contracts
  {id= "nutcracker", template= "winter_prop", nameId= {"enemies", "nutcracker"}, iconFile= "new_year/nutcracker",
    list= {"nutcracker", "toy_soldier"}, mapId= "toy_story"},
  {id= "winter_brigands", template= "winter_prop", nameId= {"enemies", "ice_brigand_boss"}, iconFile= "new_year/ice_brigand_boss",
    list= {"ice_brigand_boss3", "ice_brigand_m2", "ice_brigand_thrower_2"}, mapId= "cold_footprints_boss"},
  {id= "winter_giant", template= "winter_prop", nameId= {"enemies", "snowman_giant"}, iconFile= "snowman/big",
    list= {"snowman_right_leg", "snowman_left_leg", "snowman_range2"}, mapId= "snowman_giant",
    addTerrainMult= {objList= {"nyb5"}, effect= {damage= 0.04}}, loot= {{"bear_ball", 1}, {"snowball", 100}}},
  {id= "polar_star", template= "winter_prop", nameId= {"enemies", "polar_star"}, iconFile= "new_year/polar_star",
    list= {"polar_star", "frozen1", "frozen2"}, mapId= "polar_star"},
  {id= "firebird", template= "winter_prop", nameId= {"enemies", "firebird"}, iconFile= "new_year/firebird",
    list= {"firebird"}, mapId= "firebird_feather"},
  {id= "winter_queen", template= "winter_prop", nameId= {"enemies", "winter_queen"}, iconFile= "new_year/winter_queen",
    list= {"winter_queen", "frozen3", "frozen4"}, mapId= "winter_queen"},

  -- The machine in the foyer: fifteen kopecks, and he is only a figure on a screen
  {id= "ny_machine", template= "snowman_boss", nameId= {"normalSanta"}, iconFile= "new_year/glitch_player1", mapId= "ny_machine", notHeroInBattle= true,
    list= {"control_player_corrapt", "snowman_range2", "snowman_range2", "snowman_axe2", "snowman_axe2", "snowman_big_3", "snowman_big_3"}},
}
