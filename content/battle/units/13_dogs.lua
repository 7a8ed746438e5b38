-- Dogs gone wild.
return {
  -- Feral dog
  {id= "dog_0", template= "dog", levelGen= {1, 19}, hpGen= 18, damageGen= 4, exp= 3, hp= 20, weaponList= {{id= "dog_heel_bite", damage= {3, 4}}}},
  {id= "dog_1", template= "dog", levelGen= {20, 39}, hpGen= 40, damageGen= 5, exp= 7, hp= 45, weaponList= {{id= "dog_heel_bite", damage= {5, 6}}}},
  {id= "dog_2", template= "dog", levelGen= {40, 59}, hpGen= 145, damageGen= 15, exp= 22, hp= 160,
    weaponList= {{id= "dog_heel_bite", damage= {15, 19}}}},
  {id= "dog_3", template= "dog", levelGen= {60, 79}, hpGen= 540, damageGen= 50, exp= 65, hp= 540,
    weaponList= {{id= "dog_heel_bite", damage= {45, 60}}}},
  {id= "dog_4", template= "dog", levelGen= {80, 100}, hpGen= 860, damageGen= 125, exp= 115, hp= 1010,
    weaponList= {{id= "dog_heel_bite", damage= {130, 165}}}},

  -- Rabid dog
  {id= "dog_rabid_0", template= "dog_rabid", levelGen= {1, 19}, hpGen= 16, damageGen= 5, exp= 3, hp= 18,
    weaponList= {{id= "rabid_bite", damage= {4, 5}}}},
  {id= "dog_rabid_1", template= "dog_rabid", levelGen= {20, 39}, hpGen= 36, damageGen= 7, exp= 8, hp= 38,
    weaponList= {{id= "rabid_bite", damage= {6, 8}}}},
  {id= "dog_rabid_2", template= "dog_rabid", levelGen= {40, 59}, hpGen= 130, damageGen= 20, exp= 25, hp= 145,
    weaponList= {{id= "rabid_bite", damage= {18, 23}}}},
  {id= "dog_rabid_3", template= "dog_rabid", levelGen= {60, 79}, hpGen= 480, damageGen= 70, exp= 70, hp= 480,
    weaponList= {{id= "rabid_bite", damage= {55, 70}}}},
  {id= "dog_rabid_4", template= "dog_rabid", levelGen= {80, 100}, hpGen= 770, damageGen= 170, exp= 130, hp= 900,
    weaponList= {{id= "rabid_bite", damage= {155, 200}}}},

  -- Top dog
  {id= "dog_leader_0", template= "dog_leader", levelGen= {1, 19}, hpGen= 34, damageGen= 6, exp= 5, hp= 37,
    weaponList= {{id= "dog_attack", damage= {5, 6}}}},
  {id= "dog_leader_1", template= "dog_leader", levelGen= {20, 39}, hpGen= 75, damageGen= 8, exp= 12, hp= 80,
    weaponList= {{id= "dog_attack", damage= {7, 9}}}},
  {id= "dog_leader_2", template= "dog_leader", levelGen= {40, 59}, hpGen= 270, damageGen= 24, exp= 39, hp= 300,
    weaponList= {{id= "dog_attack", damage= {21, 27}}}},
  {id= "dog_leader_3", template= "dog_leader", levelGen= {60, 79}, hpGen= 1020, damageGen= 80, exp= 110, hp= 1020,
    weaponList= {{id= "dog_attack", damage= {60, 80}}}},
  {id= "dog_leader_4", template= "dog_leader", levelGen= {80, 100}, hpGen= 1630, damageGen= 195, exp= 200, hp= 1900,
    weaponList= {{id= "dog_attack", damage= {180, 230}}}},
}
