-- The perks that are bought with the money of a feast, and stay after it.
return {
  {id= "grave_calm", template= "halloween", effect= {protectionMonster= 0.1}},
  {id= "owl_sight", template= "halloween", effect= {heroLight= 0.1}},
  {id= "aspen_stake", template= "halloween", effect= {damageMonster= 0.15}},
  {id= "sweet_tooth", template= "halloween", effect= {foodDecayMult= -0.05}},
  {id= "witch_brew", template= "halloween", effect= {durationBuffMult= 0.1}},
  {id= "soul_ledger", template= "halloween", effect= {monsterExpBonus= 0.2}},
  {id= "bat_wing", template= "halloween", effect= {dodgeChance= 0.03}},
  {id= "reapers_respite", template= "halloween", effect= {hpMax= 15}},
  {id= "felt_boots", template= "new_year", effect= {protectionIcehead= 0.1}},
  {id= "first_of_january", template= "new_year", effect= {sleepBonus= 0.1}},
  {id= "icebreaker", template= "new_year", effect= {damageIcehead= 0.15}},
  {id= "sleigh_track", template= "new_year", effect= {speedTransportWinterMult= 0.1}},
  {id= "string_bag", template= "new_year", findItemQuantity= {food= 0.1}},
  {id= "snow_fort", template= "new_year", effect= {iceheadExpBonus= 0.2}},
  {id= "frosts_sack", template= "new_year", effect= {workloadWalk= 4000}},
  {id= "midnight_wish", template= "new_year", effect= {energyMax= 10}},
}
