-- What heals, what the treatments of illnesses ask for, and what does harm pleasantly.
return {
  -- Dressings
  {id= "bint", template= "medicine", weight= 50, events= {use= {character= {hp= 6}}}},
  {id= "dirty_bint", template= "medicine", weight= 50, events= {use= {character= {hp= 4}, diseaseList= {{"blood_poisoning", 0.15}}}}},
  {id= "herb_bint", template= "medicine", weight= 70, events= {use= {character= {hp= 14}}}},
  {id= "ointment", template= "medicine", weight= 80, events= {use= {character= {hp= 22}}}},
  {id= "alcohol", template= "potion", weight= 250,
    events= {use= {character= {hp= -5, water= -8, radiation= -15}, diseaseList= {{"hangover", 0.4}}, addiction= {"alcohol", 35}}}},
  {id= "soap", template= "medicine", weight= 100,
    events= {use= {nameId= {"events", "wash"}, spendTime= 15, need= {{"any_water", 1, true}}, character= {radiation= -6}}}},

  -- From the herbalist
  {id= "potion_heal", template= "potion", weight= 250, events= {use= {character= {hp= 16, water= 5}}}},
  {id= "potion_stomach", template= "potion", weight= 250, events= {use= {character= {water= 5}, removeDisease= {{"food_poison"}}}}},
  {id= "potion_energy", template= "potion", weight= 250, events= {use= {character= {water= 4, energy= 22}}}},
  {id= "potion_radiation", template= "potion", weight= 250, events= {use= {character= {water= -4, radiation= -22}}}},
  {id= "potion_rage", template= "potion", weight= 250, rank= 2,
    events= {use= {character= {hp= -8}, diseaseList= {{"melee_counter_attack", 1}, {"painkiller", 1}}}}},
  {id= "potion_eye", template= "potion", weight= 100, rank= 2,
    events= {use= {character= {hp= -3}, diseaseList= {{"weapon_range", 1}, {"dodge_chance_1", 1}}}}},

  -- From the chemist's
  {id= "activated_carbon", template= "medicine", weight= 20,
    events= {use= {character= {radiation= -3}, removeDisease= {{"food_poison"}}}}},
  {id= "medicine1", template= "medicine", weight= 20, events= {use= {character= {hp= 16}}}},
  {id= "medicine6", template= "medicine", weight= 20, events= {use= {diseaseList= {{"painkiller", 1}}}}},
  {id= "medicine7", template= "medicine", weight= 30, events= {use= {removeDisease= {{"dysentery"}, {"food_poison"}}}}},
  {id= "penicillin", template= "medicine", weight= 50, rank= 2,
    events= {use= {character= {hp= 10}, removeDisease= {{"blood_poisoning"}}}}},
  {id= "vitamins", template= "medicine", weight= 30, events= {use= {character= {hp= 3}, diseaseList= {{"max_hp_1", 1}}}}},
  {id= "medicine9", template= "medicine", weight= 20, rank= 2, events= {use= {diseaseList= {{"radiation_resist", 1}}}}},
  {id= "medicine3", template= "medicine", weight= 40, rank= 2, events= {use= {character= {hp= -3, radiation= -45}}}},
  {id= "antirad", template= "medicine", weight= 50, rank= 3, events= {use= {character= {radiation= -100}}}},
  {id= "medicine4", template= "medicine", weight= 20, rank= 2, events= {use= {character= {energy= 15}, diseaseList= {{"metokoin", 1}}}}},
  {id= "medicine8", template= "medicine", weight= 20, rank= 2,
    events= {use= {character= {hp= 25}, diseaseList= {{"painkiller", 0.5}, {"ap_start_1", 0.3}, {"food_poison", 0.2}}}}},
  {id= "detox", template= "medicine", weight= 600, rank= 3,
    events= {use= {spendTime= 60, character= {water= 15, radiation= -20}, removeDisease= {{"hangover"}, {"addiction"}}}}},
  {id= "medicine_kit", template= "medicine", weight= 600, rank= 2, events= {use= {spendTime= 15, character= {hp= 55}}}},
  {id= "surgeon_kit", template= "medicine", weight= 900, rank= 3, events= {use= {spendTime= 120, character= {hp= 40}, removeDisease= {{"trauma"}}}}},

  -- From laboratories that were on no map
  {id= "injector_green", template= "injector", weight= 60, rank= 3, events= {use= {character= {hp= 50}, diseaseList= {{"max_hp_1", 1}}}}},
  {id= "injector_blue", template= "injector", weight= 60, rank= 3,
    events= {use= {character= {energy= 60}, diseaseList= {{"ap_start_1", 1}, {"speed_walk", 1}}}}},
  {id= "injector_purple", template= "injector", weight= 60, rank= 4,
    events= {use= {character= {hp= 60, radiation= -80}, diseaseList= {{"radiation_resist", 1}, {"dodge_chance_1", 1}}}}},
  {id= "medicine999", template= "injector", weight= 100, rank= 4, events= {use= {npcMedic= {isHealAll= true, isAnim= true}}}},
  {id= "medicine1000", template= "injector", weight= 100, rank= 5,
    events= {use= {npcMedic= {isHealAll= true, isAnim= true}, diseaseList= {{"max_hp_1", 1}, {"energy_max_1", 1}, {"radiation_resist", 1}}}}},

  -- Habits
  {id= "steroids", template= "injector", weight= 40, rank= 2,
    events= {use= {diseaseList= {{"workload_walk_1", 1}, {"max_hp_1", 1}}, addiction= {"body_builder", 45}}}},
  {id= "fairy_dust", template= "medicine", weight= 10, rank= 3,
    events= {use= {character= {hp= -5, energy= 40}, diseaseList= {{"dodge_chance_1", 1}, {"painkiller", 1}}, addiction= {"fairy_dust", 50}}}},
  {id= "roll_up", template= "smoke", weight= 5, events= {use= {character= {hp= -1, energy= 3}, addiction= {"smoke", 12}}}},
  {id= "belomor", template= "smoke", weight= 20, events= {use= {character= {energy= 6}, addiction= {"smoke", 15}}}},
  {id= "sigaretes", template= "smoke", weight= 20, events= {use= {character= {energy= 5}, addiction= {"smoke", 12}}}},
  {id= "cigar", template= "smoke", weight= 20, rank= 2, events= {use= {character= {energy= 10}, addiction= {"smoke", 20}}}},
}
