return {
  biomeList= {3, 4, 5, 8}, -- coast, water, swamp, poisoned swamp
  timeFishing= 1800,       -- game seconds of an attempt
  rankSceneChance= {1},    -- one entry for each rank of scenes that is drawn
}
