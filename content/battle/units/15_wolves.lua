-- Wolves.
return {
  -- Starved wolf
  {id= "wolf_hungry_0", template= "wolf_hungry", levelGen= {1, 19}, hpGen= 17, damageGen= 4, exp= 3, hp= 19,
    weaponList= {{id= "wolf_attack", damage= {4, 5}}}},
  {id= "wolf_hungry_1", template= "wolf_hungry", levelGen= {20, 39}, hpGen= 38, damageGen= 6, exp= 7, hp= 45,
    weaponList= {{id= "wolf_attack", damage= {6, 8}}}},
  {id= "wolf_hungry_2", template= "wolf_hungry", levelGen= {40, 59}, hpGen= 135, damageGen= 17, exp= 23, hp= 140,
    weaponList= {{id= "wolf_attack", damage= {15, 19}}}},

  -- Wolf
  {id= "wolf_0", template= "wolf", levelGen= {1, 19}, hpGen= 23, damageGen= 4, exp= 3, hp= 25,
    weaponList= {{id= "wolf_attack", damage= {4, 5}}, {id= "wolf_grip", damage= {4, 6}}}},
  {id= "wolf_1", template= "wolf", levelGen= {20, 39}, hpGen= 50, damageGen= 7, exp= 9, hp= 60,
    weaponList= {{id= "wolf_attack", damage= {7, 9}}, {id= "wolf_grip", damage= {7, 9}}}},
  {id= "wolf_2", template= "wolf", levelGen= {40, 59}, hpGen= 185, damageGen= 19, exp= 28, hp= 185,
    weaponList= {{id= "wolf_attack", damage= {16, 21}}, {id= "wolf_grip", damage= {17, 23}}}},
  {id= "wolf_3", template= "wolf", levelGen= {60, 79}, hpGen= 690, damageGen= 65, exp= 80, hp= 730,
    weaponList= {{id= "wolf_attack", damage= {60, 75}}, {id= "wolf_grip", damage= {60, 80}}}},
  {id= "wolf_4", template= "wolf", levelGen= {80, 100}, hpGen= 1100, damageGen= 155, exp= 145, hp= 1220,
    weaponList= {{id= "wolf_attack", damage= {150, 190}}, {id= "wolf_grip", damage= {155, 200}}}},

  -- Irradiated wolf
  {id= "wolf_rad_2", template= "wolf_rad", levelGen= {40, 59}, hpGen= 175, damageGen= 19, exp= 28, hp= 180,
    weaponList= {{id= "glowing_bite", damage= {15, 19}}, {id= "wolf_grip", damage= {16, 21}}}},
  {id= "wolf_rad_3", template= "wolf_rad", levelGen= {60, 79}, hpGen= 660, damageGen= 65, exp= 75, hp= 700,
    weaponList= {{id= "glowing_bite", damage= {50, 70}}, {id= "wolf_grip", damage= {60, 75}}}},
  {id= "wolf_rad_4", template= "wolf_rad", levelGen= {80, 100}, hpGen= 1060, damageGen= 155, exp= 145, hp= 1160,
    weaponList= {{id= "glowing_bite", damage= {135, 175}}, {id= "wolf_grip", damage= {150, 190}}}},

  -- Pack leader
  {id= "wolf_leader_1", template= "wolf_leader", levelGen= {20, 39}, hpGen= 85, damageGen= 10, exp= 14, hp= 105,
    weaponList= {{id= "wolf_attack", damage= {9, 11}}}},
  {id= "wolf_leader_2", template= "wolf_leader", levelGen= {40, 59}, hpGen= 300, damageGen= 27, exp= 45, hp= 310,
    weaponList= {{id= "wolf_attack", damage= {20, 26}}}},

  -- Mutant wolf
  {id= "wolf_mutant_3", template= "wolf_mutant", levelGen= {60, 79}, hpGen= 1080, damageGen= 90, exp= 120, hp= 920, armor= 230,
    weaponList= {{id= "wolf_attack", damage= {70, 95}}}},
  {id= "wolf_mutant_4", template= "wolf_mutant", levelGen= {80, 100}, hpGen= 1730, damageGen= 225, exp= 220, hp= 1520, armor= 380,
    weaponList= {{id= "wolf_attack", damage= {185, 235}}}},
}
