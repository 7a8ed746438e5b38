-- What jobs pay for each unit of their `minuteGen`.
return {
  baseReputationMult= 5,
  baseWorthMult= 20,
  -- Pay grows by this with each level above that one.
  worthLevelGrow= 1.0275,
  worthGrowStartLevel= 30,
  baseExpMult= 1,
  -- The worth of a kilometre between two bases, by tens of levels.
  currencyWorthKm= {0.4, 0.4, 0.4, 0.4, 0.4, 0.4, 0.4, 0.4, 0.4, 0.4},
  -- Experience by the level of the job, ten levels a line.
  expMultList= {
    30, 30, 30, 30, 30, 30, 30, 30, 30, 40,
    40, 40, 40, 40, 40, 40, 40, 40, 40, 50,
    55, 55, 60, 60, 65, 65, 70, 70, 75, 120,
    130, 140, 150, 160, 170, 180, 190, 200, 220, 250,
    280, 310, 340, 370, 400, 430, 460, 490, 520, 550,
    600, 650, 700, 750, 800, 850, 900, 950, 1000, 1050,
    1100, 1150, 1200, 1250, 1300, 1350, 1400, 1500, 1600, 1700,
    1800, 1900, 2000, 2100, 2200, 2300, 2400, 2500, 2600, 2700,
    2800, 2900, 3000, 3050, 3100, 3150, 3200, 3250, 3300, 3400,
    3500, 3600, 3700, 3800, 3900, 4000, 4100, 4200, 4300, 4400,
  },
}
