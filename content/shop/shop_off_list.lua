-- What is sold on no page: at a closed door, at an empty tank, on the screen of a box. The fields are those of
-- shop_list.lua; more may follow in the folder shop_off_list/.
return {
  {id= "gas_50k_popup", template= "on_the_spot", item= {"gas", 50000}, needCaps= 120},
  {id= "diesel_100k_popup", template= "on_the_spot", item= {"diesel", 100000}, needCaps= 240},
  {id= "grenade_popup", template= "on_the_spot", item= {"gunpowder_grenade", 2}, needCaps= 10, freeBuyLimit= 1},
  {id= "lootbox_component5", template= "component_box", lootbox= {"component", 5}, needCaps= 180, originalCaps= 200, discount= 10},
  {id= "lootbox_component10", template= "component_box", lootbox= {"component", 10}, needCaps= 320, originalCaps= 400, discount= 20},
}
