-- Lynxes.
return {
  -- Lynx
  {id= "lynx_0", template= "lynx", levelGen= {1, 19}, hpGen= 20, damageGen= 5, exp= 3, hp= 20, weaponList= {{id= "lynx_attack", damage= {4, 5}}}},
  {id= "lynx_1", template= "lynx", levelGen= {20, 39}, hpGen= 45, damageGen= 8, exp= 9, hp= 45, weaponList= {{id= "lynx_attack", damage= {6, 8}}}},
  {id= "lynx_2", template= "lynx", levelGen= {40, 59}, hpGen= 160, damageGen= 22, exp= 29, hp= 160,
    weaponList= {{id= "lynx_attack", damage= {17, 22}}}},
  {id= "lynx_3", template= "lynx", levelGen= {60, 79}, hpGen= 600, damageGen= 75, exp= 80, hp= 600,
    weaponList= {{id= "lynx_attack", damage= {60, 75}}}},
  {id= "lynx_4", template= "lynx", levelGen= {80, 100}, hpGen= 960, damageGen= 180, exp= 150, hp= 960,
    weaponList= {{id= "lynx_attack", damage= {145, 185}}}},

  -- Rabid lynx
  {id= "lynx_rabid_0", template= "lynx_rabid", levelGen= {1, 19}, hpGen= 22, damageGen= 6, exp= 4, hp= 22,
    weaponList= {{id= "rabid_bite", damage= {4, 6}}}},
  {id= "lynx_rabid_1", template= "lynx_rabid", levelGen= {20, 39}, hpGen= 50, damageGen= 8, exp= 10, hp= 50,
    weaponList= {{id= "rabid_bite", damage= {7, 9}}}},
  {id= "lynx_rabid_2", template= "lynx_rabid", levelGen= {40, 59}, hpGen= 175, damageGen= 24, exp= 31, hp= 175,
    weaponList= {{id= "rabid_bite", damage= {19, 24}}}},
  {id= "lynx_rabid_3", template= "lynx_rabid", levelGen= {60, 79}, hpGen= 660, damageGen= 80, exp= 90, hp= 660,
    weaponList= {{id= "rabid_bite", damage= {60, 80}}}},
  {id= "lynx_rabid_4", template= "lynx_rabid", levelGen= {80, 100}, hpGen= 1060, damageGen= 195, exp= 160, hp= 1060,
    weaponList= {{id= "rabid_bite", damage= {155, 200}}}},

  -- Irradiated lynx
  {id= "lynx_rad_2", template= "lynx_rad", levelGen= {40, 59}, hpGen= 210, damageGen= 26, exp= 35, hp= 210,
    weaponList= {{id= "lynx_rend", damage= {19, 24}}}},
  {id= "lynx_rad_3", template= "lynx_rad", levelGen= {60, 79}, hpGen= 780, damageGen= 85, exp= 100, hp= 780,
    weaponList= {{id= "lynx_rend", damage= {65, 80}}}},
  {id= "lynx_rad_4", template= "lynx_rad", levelGen= {80, 100}, hpGen= 1250, damageGen= 210, exp= 180, hp= 1250,
    weaponList= {{id= "lynx_rend", damage= {155, 200}}}},

  -- Sabre lynx
  {id= "lynx_sabre_3", template= "lynx_sabre", levelGen= {60, 79}, hpGen= 1020, damageGen= 95, exp= 120, hp= 1020,
    weaponList= {{id= "lynx_rend", damage= {65, 90}}}},
  {id= "lynx_sabre_4", template= "lynx_sabre", levelGen= {80, 100}, hpGen= 1630, damageGen= 240, exp= 220, hp= 1630,
    weaponList= {{id= "lynx_rend", damage= {165, 215}}}},
}
