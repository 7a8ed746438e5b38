-- What is worn. Armour holds off blows, masks radiation; bags let their bearer carry more.
return {
  {id= "tattered_clothes", template= "clothes", weight= 1200, armor= 2, armorImageFile= "tattered_clothes"},
  {id= "handmade_clothes", template= "clothes", weight= 1800, armor= 5, armorImageFile= "handmade_clothes"},
  {id= "ordinary_clothes", template= "clothes", weight= 1500, armor= 4, armorImageFile= "ordinary_clothes"},
  {id= "leather_armor", template= "clothes", weight= 4500, armor= 14, armorImageFile= "leather_armor"},
  {id= "military_clothes", template= "clothes", weight= 2500, armor= 10, armorImageFile= "military_clothes"},
  {id= "iron_armor", template= "clothes", weight= 14000, armor= 28, armorImageFile= "iron_armor"},
  {id= "hazmat_suit", template= "clothes", weight= 4000, armor= 6, armorImageFile= "hazmat_suit", events= {radiationResist= {value= 12}}},
  {id= "handmade_respirator", template= "mask", weight= 150, events= {radiationResist= {value= 2}, onSearch= {depreciation= 4}}},
  {id= "respirator", template= "mask", weight= 250, events= {radiationResist= {value= 5}, onSearch= {depreciation= 2}}},
  {id= "gas_mask", template= "mask", weight= 900, events= {radiationResist= {value= 9}, onSearch= {depreciation= 1}}},
  {id= "gasmask1", template= "mask", weight= 900, events= {radiationResist= {value= 11}, onSearch= {depreciation= 1}}},
  {id= "bag1", template= "bag", weight= 600, events= {workload= {value= 10000}}},
  {id= "bag3", template= "bag", weight= 1800, events= {workload= {value= 25000}}},
  {id= "torch", template= "light", weight= 500, events= {heroLight= {value= 0.35}, onehourpassed= {depreciation= 12}}},
  {id= "flashlight1", template= "light", weight= 250, events= {heroLight= {value= 0.45}, onehourpassed= {depreciation= 1}}},
  {id= "flashlight3", template= "light", weight= 300, events= {heroLight= {value= 0.6}, onehourpassed= {depreciation= 2}}},
}
