-- What heals, and what the treatments of illnesses ask for.
return {
  {id= "bint", template= "medicine", weight= 50, events= {use= {need= {{"bint", 1, true}}, character= {hp= 6}}}},
  {id= "alcohol", template= "medicine", weight= 250},
  {id= "soap", template= "medicine", weight= 100},
  {id= "medicine6", template= "medicine", weight= 20, events= {use= {need= {{"medicine6", 1, true}}, diseaseList= {{"painkiller", 1}}}}},
  {id= "penicillin", template= "medicine", weight= 50, events= {use= {need= {{"penicillin", 1, true}}, character= {hp= 10}, removeDisease= {{"blood_poisoning"}}}}},
  {id= "activated_carbon", template= "medicine", weight= 20, events= {use= {need= {{"activated_carbon", 1, true}}, removeDisease= {{"food_poison"}}}}},
  {id= "medicine7", template= "medicine", weight= 30, events= {use= {need= {{"medicine7", 1, true}}, removeDisease= {{"dysentery"}}}}},
  {id= "antirad", template= "medicine", weight= 50, events= {use= {need= {{"antirad", 1, true}}, character= {radiation= -50}}}},
  {id= "medicine_kit", template= "medicine", weight= 600, events= {use= {need= {{"medicine_kit", 1, true}}, character= {hp= 50}}}},
  {id= "super_medicine", template= "medicine", weight= 900, events= {use= {need= {{"super_medicine", 1, true}}, character= {hp= 100, radiation= -20}}}},
  {id= "sigaretes", template= "smoke", weight= 20, events= {use= {need= {{"sigaretes", 1, true}}, character= {energy= 4}, addiction= {"smoke", 5}}}},
  {id= "belomor", template= "smoke", weight= 20, events= {use= {need= {{"belomor", 1, true}}, character= {energy= 5}, addiction= {"smoke", 7}}}},
  {id= "cigar", template= "smoke", weight= 20, events= {use= {need= {{"cigar", 1, true}}, character= {energy= 6}, addiction= {"smoke", 8}}}},
}
