-- What a player takes on with a piece of advice.
return {
  {id= "advice_radiation", isNotice= true, stepList= {
    {},
    {needState= {{"radiation", 30, "<"}}, hintItemId= "potion_radiation", give= {{"soap", 1}}, givePriority= "inventory", exp= 20},
    {needState= {{"radiation", 10, "<"}}, give= {{"medicine9", 1}}, givePriority= "inventory", exp= 40, isComplete= true}}},
  {id= "advice_trauma", isNotice= true, stepList= {
    {},
    {need= {{"bint", 2}}, exp= 20},
    {needDisease= {{"trauma", isInvert= true}}, give= {{"herb_bint", 2}}, givePriority= "inventory", exp= 40, isComplete= true}}},
}
