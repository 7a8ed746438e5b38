-- What a player takes on with a piece of advice.
return {
  {id= "advice_radiation", isNotice= true, stepList= {
    {},
    {needState= {{"radiation", 30, "<"}}, hintItemId= "potion_radiation", give= {{"soap", 1}}, givePriority= "inventory", exp= 20},
    {needState= {{"radiation", 10, "<"}}, give= {{"medicine9", 1}}, givePriority= "inventory", exp= 40, isComplete= true}}},
  -- A medic may have healed him before he finds any bandages.
  {id= "advice_trauma", isNotice= true, stepList= {
    {nextId= {2, 3}},
    {need= {{"bint", 2}}, needDisease= {{"trauma"}}, exp= 20},
    {needDisease= {{"trauma", isInvert= true}}, give= {{"herb_bint", 2}}, givePriority= "inventory", exp= 40, isComplete= true}}},
}
