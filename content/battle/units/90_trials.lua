-- Units to try the rules on.
return {
  {id= "bandit_test", template= "bandit", iconLayer= {imageFile= "bandit/p2"}, hp= 100, armor= 100,
    weaponList= {{id= "pm", damage= {1, 2}, range= 1, isPushback= false}}, dodgeChance= 0.5, speed= 0, bgLayer= {imageFile= "unit_bg3"},
    effectList= {{id= "slowed", afterEndEffect= {id= "burning", damage= 7}}}},
  {id= "ny_small_unit_test", template= "snowman_boss", nameId= {"enemies", "snowman_range"}, iconLayer= {imageFile= "snowman/common"},
    tagList= {"ny23_small"}, hp= 300, weaponList= {{id= "snowman_snowball"}, {id= "snowman_shovel"}}, traitList= {"sniper"}, speed= 3,
    attackChance= 0.5, effectList= {{id= "buff_damage", durationInRound= 3}}},
  {id= "passenger_test", template= "human", iconLayer= {imageFile= "hunter", color= "player_party"}, hp= 60, weaponList= {{id= "tt", range= 1}},
    traitList= {"chicken"}, factionId= "ally", speed= 0},
  {id= "spider_test", nameId= {"enemies", "spider"}, iconLayer= {imageFile= "spider"}, tagList= {"halloween_monster"}, hp= 240,
    weaponList= {{id= "spider_attack", damage= {140, 170}}, {id= "spider_web", damage= {140, 170}}}, factionId= "quest_ally"},
  {id= "ghost_test1", template= "undead", nameId= {"enemies", "ghost"}, iconLayer= {imageFile= "halloween/ghost"}, hp= 550, weaponList= {{id= "pm"}},
    traitList= {"coward", "sniper"}, isFly= true, speed= 4, effectList= {{id= "block_attack", durationInRound= 1}}, deathLayer= false},
  {id= "zombie_test1", template= "undead", nameId= {"enemies", "zombie"}, iconLayer= {imageFile= "halloween/zombie1"}, hp= 550,
    weaponList= {{id= "zombie_attack", damage= {6, 8}}}},
  {id= "mummy_test", template= "monster", iconLayer= {imageFile= "halloween/mummy"}, hp= 140, armor= 440,
    weaponList= {{id= "plague_grenade", damage= {45, 55}}}, traitList= {"coward", "saboteur"}},
}
