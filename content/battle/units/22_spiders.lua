-- Spiders.
return {
  -- Wolf spider
  {id= "spider_hunter_0", template= "spider_hunter", levelGen= {1, 19}, hpGen= 20, damageGen= 4, exp= 3, hp= 18, armor= 4,
    weaponList= {{id= "spider_attack", damage= {4, 5}}}},
  {id= "spider_hunter_1", template= "spider_hunter", levelGen= {20, 39}, hpGen= 45, damageGen= 7, exp= 8, hp= 40, armor= 10,
    weaponList= {{id= "spider_attack", damage= {6, 8}}}},
  {id= "spider_hunter_2", template= "spider_hunter", levelGen= {40, 59}, hpGen= 160, damageGen= 19, exp= 26, hp= 125, armor= 31,
    weaponList= {{id= "spider_attack", damage= {15, 19}}}},
  {id= "spider_hunter_3", template= "spider_hunter", levelGen= {60, 79}, hpGen= 600, damageGen= 65, exp= 75, hp= 470, armor= 115,
    weaponList= {{id= "spider_attack", damage= {50, 65}}}},
  {id= "spider_hunter_4", template= "spider_hunter", levelGen= {80, 100}, hpGen= 960, damageGen= 155, exp= 135, hp= 770, armor= 190,
    weaponList= {{id= "spider_attack", damage= {125, 165}}}},

  -- Weaver spider
  {id= "spider_weaver_0", template= "spider_weaver", levelGen= {1, 19}, hpGen= 22, damageGen= 4, exp= 3, hp= 19, armor= 5,
    weaponList= {{id= "spider_attack", damage= {3, 4}}, {id= "spider_web", damage= {4, 5}}}},
  {id= "spider_weaver_1", template= "spider_weaver", levelGen= {20, 39}, hpGen= 50, damageGen= 6, exp= 8, hp= 45, armor= 11,
    weaponList= {{id= "spider_attack", damage= {5, 7}}, {id= "spider_web", damage= {6, 7}}}},
  {id= "spider_weaver_2", template= "spider_weaver", levelGen= {40, 59}, hpGen= 175, damageGen= 17, exp= 26, hp= 135, armor= 34,
    weaponList= {{id= "spider_attack", damage= {13, 17}}, {id= "spider_web", damage= {13, 17}}}},
  {id= "spider_weaver_3", template= "spider_weaver", levelGen= {60, 79}, hpGen= 660, damageGen= 55, exp= 75, hp= 510, armor= 130,
    weaponList= {{id= "spider_attack", damage= {45, 55}}, {id= "spider_web", damage= {45, 60}}}},
  {id= "spider_weaver_4", template= "spider_weaver", levelGen= {80, 100}, hpGen= 1060, damageGen= 140, exp= 135, hp= 840, armor= 210,
    weaponList= {{id= "spider_attack", damage= {110, 140}}, {id= "spider_web", damage= {115, 150}}}},

  -- Mother spider
  {id= "spider_mother_2", template= "spider_mother", levelGen= {40, 59}, hpGen= 320, damageGen= 26, exp= 45, hp= 215, armor= 90,
    weaponList= {{id= "spider_attack", damage= {21, 28}}, {id= "spider_web", damage= {21, 28}}}},
  {id= "spider_mother_3", template= "spider_mother", levelGen= {60, 79}, hpGen= 1200, damageGen= 85, exp= 120, hp= 820, armor= 350,
    weaponList= {{id= "spider_attack", damage= {70, 95}}, {id= "spider_web", damage= {70, 95}}}},
  {id= "spider_mother_4", template= "spider_mother", levelGen= {80, 100}, hpGen= 1920, damageGen= 210, exp= 230, hp= 1340, armor= 580,
    weaponList= {{id= "spider_attack", damage= {185, 235}}, {id= "spider_web", damage= {185, 235}}}},
}
