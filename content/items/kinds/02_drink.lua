-- What can be drunk. Strong drink warms the soul and becomes a habit.
return {
  {id= "bottled_water", template= "drink", weight= 1000, events= {eat= {need= {{"bottled_water", 1, true}}, character= {water= 30}}}},
  {id= "polluted_water", template= "drink", weight= 1000, events= {eat= {need= {{"polluted_water", 1, true}}, character= {water= 25}, diseaseList= {{"dysentery", 0.4}}}}},
  {id= "milk", template= "drink", weight= 1000, events= {eat= {need= {{"milk", 1, true}}, character= {food= 10, water= 22}}}},
  {id= "kompot", template= "drink", weight= 1000, events= {eat= {need= {{"kompot", 1, true}}, character= {food= 5, water= 26}}}},
  {id= "pepsicola", template= "drink", weight= 500, events= {eat= {need= {{"pepsicola", 1, true}}, character= {water= 15, energy= 3}}}},
  {id= "tea", template= "drink", weight= 300, events= {eat= {need= {{"tea", 1, true}}, character= {water= 12, energy= 5}}}},
  {id= "coffee", template= "drink", weight= 300, events= {eat= {need= {{"coffee", 1, true}}, character= {water= 10, energy= 12}}}},
  {id= "energy_drink", template= "drink", weight= 500, events= {eat= {need= {{"energy_drink", 1, true}}, character= {water= 12, energy= 20}}}},
  {id= "vodka", template= "spirits", weight= 500, events= {eat= {need= {{"vodka", 1, true}}, character= {water= -3, radiation= -5}, addiction= {"alcohol", 10}}}},
  {id= "moonshine", template= "spirits", weight= 500, events= {eat= {need= {{"moonshine", 1, true}}, character= {water= -5, radiation= -5}, addiction= {"alcohol", 12}}}},
  {id= "wine", template= "spirits", weight= 700, events= {eat= {need= {{"wine", 1, true}}, character= {water= 6}, addiction= {"alcohol", 6}}}},
  {id= "whiskey", template= "spirits", weight= 700, events= {eat= {need= {{"whiskey", 1, true}}, character= {water= -3, radiation= -4}, addiction= {"alcohol", 10}}}},
}
