-- What is eaten as it is found, and what the kitchen starts from. Raw and spoiled things bring illness.
return {
  -- Bread and dairy
  {id= "bread", template= "baked", weight= 500, events= {eat= {character= {food= 25}}}},
  {id= "crumbs", template= "food", weight= 100, events= {eat= {character= {food= 4}}}},
  {id= "cheese", template= "cured", weight= 300, events= {eat= {character= {food= 22}}}},
  {id= "egg", template= "produce", weight= 60, events= {eat= {character= {food= 6}, diseaseList= {{"food_poison", 0.1}}}}},

  -- Tins and jars
  {id= "stewed_meat", template= "can", addTags= {"meat_can_tag"}, weight= 400, events= {eat= {character= {food= 40}}}},
  {id= "beef_can", template= "can", addTags= {"meat_can_tag"}, weight= 350, events= {eat= {character= {food= 38}}}},
  {id= "porridge_can", template= "can", weight= 400, events= {eat= {character= {food= 30}}}},
  {id= "fish_can", template= "can", weight= 250, events= {eat= {character= {food= 26}}}},
  {id= "condensed_milk", template= "can", weight= 400, events= {eat= {character= {food= 32, energy= 5}}}},
  {id= "jam", template= "food", weight= 500, events= {eat= {character= {food= 26, energy= 3}}}},
  {id= "marinated_vegetable", template= "food", weight= 700,
    events= {eat= {character= {food= 20, water= 8}, removeDisease= {{"hangover"}}}}},
  {id= "pickled_mushroom", template= "food", weight= 500, events= {eat= {character= {food= 24, water= 3}}}},
  {id= "honey", template= "food", weight= 400, events= {eat= {character= {hp= 3, food= 30, radiation= -4}}}},
  {id= "army_ration", template= "food", weight= 900, rank= 2, events= {eat= {character= {food= 70, energy= 10}}}},

  -- Sweet
  {id= "chocolate", template= "food", weight= 100, events= {eat= {character= {food= 15, energy= 5}}}},
  {id= "sweets", template= "food", weight= 50, events= {eat= {character= {food= 5, energy= 2}}}},
  {id= "pryanik", template= "food", weight= 100, events= {eat= {character= {food= 12}}}},
  {id= "candy_cane", template= "food", weight= 50, events= {eat= {character= {food= 6, energy= 8}}}},

  -- Salted, smoked and dried
  {id= "sausage", template= "cured", weight= 400, events= {eat= {character= {food= 34}}}},
  {id= "salo", template= "cured", weight= 300, events= {eat= {character= {food= 24}}}},
  {id= "smoked_salo", template= "food", weight= 250, events= {eat= {character= {food= 38, water= -3}}}},
  {id= "salted_meat", template= "cured", weight= 300, events= {eat= {character= {food= 30, water= -8}}}},
  {id= "salted_fish", template= "cured", weight= 250, events= {eat= {character= {food= 24, water= -8}}}},
  {id= "smoked_meat", template= "cured", weight= 300, events= {eat= {character= {food= 34, water= -3}}}},
  {id= "smoked_fish", template= "cured", weight= 250, events= {eat= {character= {food= 28, water= -3}}}},
  {id= "dryMeat", template= "food", weight= 150, events= {eat= {character= {food= 26, water= -3}}}},
  {id= "dryFish", template= "food", weight= 150, events= {eat= {character= {food= 22, water= -3}}}},
  {id= "dried_fruit", template= "food", weight= 80, events= {eat= {character= {food= 13, energy= 2}}}},

  -- From the garden
  {id= "potato", template= "produce", weight= 200, events= {eat= {character= {food= 7}}}},
  {id= "vegetable", template= "produce", weight= 200, events= {eat= {character= {food= 7, water= 3}}}},
  {id= "corn", template= "produce", weight= 200, events= {eat= {character= {food= 10}}}},
  {id= "apple", template= "produce", weight= 150, events= {eat= {character= {food= 6, water= 3}}}},
  {id= "mandarin", template= "produce", weight= 100, events= {eat= {character= {food= 4, water= 4}}}},
  {id= "pumpkin", template= "produce", weight= 3000, events= {eat= {character= {food= 40, water= 15}}}},
  {id= "easter_fruit", template= "produce", weight= 250, rank= 3, events= {eat= {character= {hp= 15, food= 20, water= 10, radiation= -10}}}},

  -- Raw. Where any meat will do, the one with the highest priority goes first.
  {id= "tough_meat", template= "meat", weight= 500, priority= 3,
    events= {eat= {character= {food= 12}, diseaseList= {{"food_poison", 0.4}}}}},
  {id= "fresh_meat", template= "meat", weight= 500, priority= 2,
    events= {eat= {character= {food= 16}, diseaseList= {{"food_poison", 0.4}}}}},
  {id= "fat_meat", template= "meat", weight= 500, events= {eat= {character= {food= 20}, diseaseList= {{"food_poison", 0.4}}}}},
  {id= "chopmeat", template= "raw", weight= 250, priority= 4, events= {eat= {character= {food= 8}, diseaseList= {{"food_poison", 0.5}}}}},
  {id= "rat_meat", template= "raw", weight= 200, priority= 7, events= {eat= {character= {food= 8}, diseaseList= {{"food_poison", 0.5}}}}},
  {id= "snake_meat", template= "raw", weight= 250, priority= 5,
    events= {eat= {character= {food= 11}, diseaseList= {{"food_poison", 0.3}}}}},
  {id= "insect_meat", template= "raw", weight= 200, priority= 8,
    events= {eat= {character= {food= 6}, diseaseList= {{"food_poison", 0.5}}}}},
  {id= "infected_meat", template= "raw", weight= 500, priority= 9,
    events= {eat= {character= {food= 10, radiation= 8}, diseaseList= {{"food_poison", 0.9}}}}},
  {id= "mutant_meat", template= "raw", weight= 500, priority= 6,
    events= {eat= {character= {food= 14, radiation= 12}, diseaseList= {{"food_poison", 0.7}}}}},
  {id= "fresh_fish", template= "fish", weight= 400, events= {eat= {character= {food= 14}, diseaseList= {{"food_poison", 0.3}}}}},

  -- What is left when nobody came in time
  {id= "rotten_meat", template= "rot", weight= 400,
    events= {eat= {character= {food= 6, hp= -5}, diseaseList= {{"food_poison", 0.95}, {"blood_poisoning", 0.1}}}}},
  {id= "rotten_food", template= "rot", weight= 200, events= {eat= {character= {food= 3}, diseaseList= {{"food_poison", 0.7}}}}},

  -- The larder, by the portion
  {id= "buckwheat", template= "grain", weight= 200},
  {id= "rice", template= "grain", weight= 200},
  {id= "pasta", template= "larder", weight= 200},
  {id= "wheat", template= "larder", weight= 500},
  {id= "flour", template= "larder", weight= 250},
  {id= "sugar", template= "larder", weight= 100},
  {id= "salt", template= "larder", weight= 50},
  {id= "spice", template= "larder", weight= 10},
  {id= "fat", template= "larder", weight= 100},
  {id= "tea", template= "larder", weight= 10},
  {id= "coffee", template= "larder", weight= 15},
}
