-- The survivor and his companions. Health, armour and weapons are put over these records when a battle begins.
return {
  {id= "hero", bgLayer= {imageFile= "unit_bg_friend"},
    factionId= "hero", tagList= {"human_tag", "player"}, hp= 100, apStart= 2, apRegen= 1, apMax= 5, apMove= 0, speed= 2, maxMove= 1,
    isHero= true, isUseAp= true, isNeedItem= true, isIgnoreCooldown= true, weaponList= {}, iconLayer= {imageFile= "player/naked"},
    immunityEffect= {"freezed", "stuned", "charm", "fear_player", "polar_bear_debuff"},
    resistTable= {player_heal= 2, food_weapon= 2, player_explosion= 1, bear_tag= 1, terrain_weapon= 0.75, santa= 0.6}},
  -- Another player's survivor who was called for help. He fights by himself and spends nothing.
  {id= "ally_online", bgLayer= {imageFile= "unit_bg_friend"},
    factionId= "ally", tagList= {"human_tag", "player"}, hp= 100, apStart= 2, apRegen= 1, apMax= 5, apMove= 0, speed= 2, maxMove= 1,
    isUseAp= true, weaponList= {{id= "fist"}}, iconLayer= {imageFile= "player/naked"}},

  {id= "ally_raven", template= "companion", hp= 10, speed= 3, dodgeChance= 0.5, resistTable= {melee_tag= 0.5, range= 0.25, food_weapon= 2}},
  {id= "ally_wolf", template= "companion", hp= 24, speed= 3, dodgeChance= 0.15, tagList= {"wolf"},
    resistTable= {melee_tag= 0.5, range= 0.25, food_weapon= 2}},
  {id= "ally_pumpkin", template= "companion", hp= 18, armor= 10, speed= 4, dodgeChance= 0.1, tagList= {"pumpkin"}},
  {id= "ally_polar_fox", template= "companion", hp= 22, speed= 3, dodgeChance= 0.2, resistTable= {melee_tag= 0.5, range= 0.25, food_weapon= 2}},
  {id= "ally_polar_bear", template= "companion", hp= 25, speed= 3, dodgeChance= 0.15, immunityEffect= {"polar_bear_debuff"},
    resistTable= {melee_tag= 0.5, range= 0.25, food_weapon= 2, bear_tag= 1}},
}
