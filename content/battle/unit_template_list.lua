-- What the units of one kind have in common.
return {
  -- People and companions
  {id= "madman", nameId= {"enemies", "mad_man", "name"}, factionId= "madman", addTags= {"human_tag"}, speed= 2},
  {id= "marauder", nameId= {"enemies", "marauder"}, factionId= "marauder", addTags= {"human_tag", "marauder_tag"}, speed= 2,
    layerList= {[4]= {width= 0.66}}},
  {id= "bandit", nameId= {"enemies", "bandit", "name"}, factionId= "bandit", addTags= {"human_tag", "bandit_tag"}, speed= 2,
    layerList= {[4]= {width= 0.66}}},
  {id= "human", addTags= {"human_tag"}, hp= 100, speed= 2},
  {id= "gen_ally", nameId= {"enemies", "ally"}, factionId= "quest_ally", speed= 2, iconLayer= {color= "player_party"},
    afterDeath= {setEventKey= {{"quest_ally_death", 1}}}},
  {id= "companion", factionId= "ally", isAlly= true, isControlPlayer= true, immunityEffect= {"charm"}, resistTable= {player_heal= 2},
    iconLayer= {color= "player_party"}},

  -- Beasts
  {id= "animal", addTags= {"animal_tag"}},
  {id= "rad_animal", addTags= {"rad_animal_tag"}},
  {id= "insect", addTags= {"rad_animal_tag"}, deathLayer= {imageFile= {"bug_blood1", "bug_blood2", "bug_blood3"}}},
  {id= "ant", factionId= "ant", addTags= {"rad_animal_tag", "ant_tag"}, deathLayer= {imageFile= {"bug_blood1", "bug_blood2", "bug_blood3"}}},
  {id= "bee", factionId= "bee", addTags= {"rad_animal_tag", "bee", "bee_tag"}, deathLayer= {imageFile= {"bug_blood1", "bug_blood2", "bug_blood3"}}},
  {id= "rooster", factionId= "rooster", addTags= {"rad_animal_tag"}, immunityEffect= {"slowed_turret"}},

  -- The seasons
  {id= "monster", factionId= "monster", addTags= {"halloween_monster"}, speed= 2, resistTable= {plague= 1.5}},
  {id= "undead", factionId= "monster", addTags= {"halloween_monster"}, speed= 2, resistTable= {plague= 1.5},
    immunityEffect= {"bleeding", "poison", "poison_weapon"}},
  {id= "monster_boss", factionId= "monster", addTags= {"halloween_monster"}, resistTable= {plague= 1.5, explosive= 0.5},
    immunityEffect= {"charm", "stuned", "freezed", "raven_distract", "raven_blindness", "wolf_hold"}},
  {id= "biomutant", factionId= "biomutant", addTags= {"biomutant", "emba_tag"}, resistTable= {spore= 1},
    immunityEffect= {"spore_infection", "red_flower_infection"}, deathLayer= {imageFile= {"bug_blood1", "bug_blood2", "bug_blood3"}}},
  {id= "snowman_unit", factionId= "snowman", addTags= {"snowman"}, resistTable= {fire_tag= -0.5}, immunityEffect= {"bleeding", "poison", "freezed"},
    deathLayer= false},
  {id= "snowman_boss", factionId= "snowman", addTags= {"snowman"},
    immunityEffect= {"charm", "stuned", "freezed", "raven_distract", "raven_blindness", "wolf_hold"}, bgLayer= {imageFile= "unit_bg3"},
    deathLayer= false},
}
