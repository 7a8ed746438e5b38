-- The prizes of the television: the common, the uncommon and the rare.
return {
  {{"caps", 10}, {"potion_energy", 1}, {"sausage", 3}, {"injector_green", 1}, {"miniboss_chest_1", 1}},
  {{"caps", 15}, {"medicine1", 3}, {"gunpowder", 100}, {"injector_blue", 1}, {"miniboss_chest_3", 1}},
  {{"caps", 20}, {"antirad", 1}, {"f_1", 1}, {"injector_purple", 1}, {"miniboss_chest_4", 1}},
}
