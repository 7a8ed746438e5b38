-- Rails, fares and speed stand in base_npc_config.
return {
  {id= "train_siberia"},
}
