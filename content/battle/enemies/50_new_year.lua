-- The fights of the winter.
return {
  {id= "lost_soul_bear", nameId= {"enemies", "bear_brown"}, iconFile= "bear", list= {"lost_soul", "bear"}},
  {id= "ice_brigand_boss1", template= "ice_brigand_boss", list= {"ice_brigand_boss1", "ice_brigand_m0"}, exp= 700},
  {id= "ice_brigand_boss2", template= "ice_brigand_boss", list= {"ice_brigand_boss2", "ice_brigand_m1"}, exp= 1000},
  {id= "ice_brigand_boss3", template= "ice_brigand_boss", list= {"ice_brigand_boss3", "ice_brigand_m1", "ice_brigand_m1"}, exp= 1500},
  {id= "ice_brigand_boss4", template= "ice_brigand_boss", list= {"ice_brigand_boss4", "ice_brigand_m2", "ice_brigand_m2"}, exp= 2200},
  {id= "ice_brigand_boss5", template= "ice_brigand_boss", list= {"ice_brigand_boss5", "ice_brigand_m3"}, exp= 3500},
  {id= "ice_brigand_boss6", template= "ice_brigand_boss", list= {"ice_brigand_boss6", "ice_brigand_m3", "ice_brigand_m3"}, exp= 5000},
  {id= "snowman_giant1", template= "snowman_giant", exp= 1000},
  {id= "snowman_giant2", template= "snowman_giant", exp= 1500,
    addUnitMult= {factionList= {"snowman"}, effect= {hp= 1.25, armor= 1.25, damage= 1.25, healing= 1.25}}},
  {id= "snowman_giant3", template= "snowman_giant", exp= 2200,
    addUnitMult= {factionList= {"snowman"}, effect= {hp= 2, armor= 2, damage= 2, healing= 2}}},

  -- The Snow Maiden's contracts
  {id= "nutcracker", template= "winter_prop", nameId= {"enemies", "nutcracker"}, iconFile= "new_year/nutcracker",
    list= {"nutcracker", "toy_cannon", "toy_soldier"}, mapId= "toy_story"},
  {id= "winter_brigands", template= "winter_prop", nameId= {"enemies", "ice_brigand_boss"}, iconFile= "new_year/ice_brigand_boss",
    list= {"ice_brigand_boss3", "ice_brigand_m2", "ice_brigand_thrower_2"}, mapId= "cold_footprints_boss"},
  {id= "winter_giant", template= "winter_prop", nameId= {"enemies", "snowman_giant"}, iconFile= "snowman/big",
    list= {"snowman_right_leg", "snowman_left_leg", "snowman_range2"}, mapId= "snowman_giant", loot= {{"bear_ball", 1}, {"snowball", 100}}},
  {id= "polar_star", template= "winter_prop", nameId= {"enemies", "polar_star"}, iconFile= "new_year/polar_star",
    list= {"polar_star", "frozen1", "frozen2"}, mapId= "polar_star"},
  {id= "firebird", template= "winter_prop", nameId= {"enemies", "firebird"}, iconFile= "new_year/firebird",
    list= {"firebird", "aggresive_smoke_kamik_10"}, mapId= "firebird_feather"},
  {id= "winter_queen", template= "winter_prop", nameId= {"enemies", "winter_queen"}, iconFile= "new_year/winter_queen",
    list= {"winter_queen", "snowman_axe2", "snowman_range2"}, mapId= "winter_queen"},
}
