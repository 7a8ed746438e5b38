-- Lynxes.
return {
  -- Lynx
  {id= "lynx_0", template= "lynx", levelGen= {1, 19}, hpGen= 20, damageGen= 5, exp= 3, hp= 22, weaponList= {{id= "lynx_attack", damage= {4, 6}}}},
  {id= "lynx_1", template= "lynx", levelGen= {20, 39}, hpGen= 45, damageGen= 8, exp= 9, hp= 50, weaponList= {{id= "lynx_attack", damage= {7, 8}}}},
  {id= "lynx_2", template= "lynx", levelGen= {40, 59}, hpGen= 160, damageGen= 22, exp= 29, hp= 190,
    weaponList= {{id= "lynx_attack", damage= {20, 26}}}},
  {id= "lynx_3", template= "lynx", levelGen= {60, 79}, hpGen= 600, damageGen= 75, exp= 80, hp= 610,
    weaponList= {{id= "lynx_attack", damage= {60, 75}}}},
  {id= "lynx_4", template= "lynx", levelGen= {80, 100}, hpGen= 960, damageGen= 180, exp= 150, hp= 1090,
    weaponList= {{id= "lynx_attack", damage= {160, 210}}}},

  -- Rabid lynx
  {id= "lynx_rabid_0", template= "lynx_rabid", levelGen= {1, 19}, hpGen= 22, damageGen= 6, exp= 4, hp= 24,
    weaponList= {{id= "rabid_bite", damage= {5, 6}}}},
  {id= "lynx_rabid_1", template= "lynx_rabid", levelGen= {20, 39}, hpGen= 50, damageGen= 8, exp= 10, hp= 55,
    weaponList= {{id= "rabid_bite", damage= {7, 9}}}},
  {id= "lynx_rabid_2", template= "lynx_rabid", levelGen= {40, 59}, hpGen= 175, damageGen= 24, exp= 31, hp= 205,
    weaponList= {{id= "rabid_bite", damage= {22, 28}}}},
  {id= "lynx_rabid_3", template= "lynx_rabid", levelGen= {60, 79}, hpGen= 660, damageGen= 80, exp= 90, hp= 670,
    weaponList= {{id= "rabid_bite", damage= {65, 80}}}},
  {id= "lynx_rabid_4", template= "lynx_rabid", levelGen= {80, 100}, hpGen= 1060, damageGen= 195, exp= 160, hp= 1200,
    weaponList= {{id= "rabid_bite", damage= {175, 225}}}},

  -- Irradiated lynx
  {id= "lynx_rad_2", template= "lynx_rad", levelGen= {40, 59}, hpGen= 210, damageGen= 26, exp= 35, hp= 245,
    weaponList= {{id= "lynx_rend", damage= {22, 29}}}},
  {id= "lynx_rad_3", template= "lynx_rad", levelGen= {60, 79}, hpGen= 780, damageGen= 85, exp= 100, hp= 790,
    weaponList= {{id= "lynx_rend", damage= {65, 85}}}},
  {id= "lynx_rad_4", template= "lynx_rad", levelGen= {80, 100}, hpGen= 1250, damageGen= 210, exp= 180, hp= 1420,
    weaponList= {{id= "lynx_rend", damage= {175, 230}}}},

  -- Sabre lynx
  {id= "lynx_sabre_3", template= "lynx_sabre", levelGen= {60, 79}, hpGen= 1020, damageGen= 95, exp= 120, hp= 1030,
    weaponList= {{id= "lynx_rend", damage= {70, 90}}}},
  {id= "lynx_sabre_4", template= "lynx_sabre", levelGen= {80, 100}, hpGen= 1630, damageGen= 240, exp= 220, hp= 1850,
    weaponList= {{id= "lynx_rend", damage= {190, 245}}}},
}
