-- The air of a place, the weather and a fire at hand: long rings that nobody should notice coming round. A soft bed lies
-- under each; what calls, creaks and drips in it says where one is.
return {loudness= -31, sounds= {
  -- Weather
  rain= {length= 14, loop= true, level= -1,
    {"white", band= 5200, sharp= 0.5, gusts= 0.5, depth= 0.3, sweep= 0.2, gain= -20}, {"white", high= 2500, decay= 0.006, rate= 160, vary= 0.9, wide= 0.9, gain= -12},
    {"bubble", pitch= 2300, hard= 0.3, rate= 40, vary= 1.1, wide= 0.9, gain= -17}, {"bubble", pitch= 900, hard= 0.4, rate= 5, vary= 0.5, wide= 0.7, gain= -15},
    {"pink", band= 700, sharp= 0.6, gusts= 0.4, depth= 0.4, gain= -24}},
  heavy_rain= {length= 16, loop= true, level= 1,
    {"white", band= 3000, sharp= 0.4, gusts= 0.6, depth= 0.4, sweep= 0.4, gain= -9}, {"pink", band= 650, sharp= 0.5, gusts= 0.5, depth= 0.5, gain= -12},
    {"white", high= 1600, decay= 0.012, rate= 170, vary= 0.9, wide= 0.9, gain= -7}, {"bubble", pitch= 800, hard= 0.4, ring= 0.8, rate= 30, vary= 1, wide= 0.8, gain= -12},
    {"brown", low= {0, 260, 5, 90}, at= 6, length= 6, gusts= 3, depth= 1, shape= {0, 0.02, 0.5, 1, 2, 0.5, 3, 0.7, 6, 0.01}, gain= -7}},
  blizzard= {length= 20, loop= true, level= 1,
    {"pink", band= 560, sharp= 3, gusts= 0.45, depth= 0.9, sweep= 0.9, gain= 2}, {"pink", band= 1050, sharp= 6, gusts= 0.6, depth= 1.6, sweep= 0.7, gain= 2}, {"pink", band= 1700, sharp= 8, gusts= 0.35, depth= 1.9, sweep= 0.5, gain= -2},
    {"brown", band= 160, gusts= 0.4, depth= 0.7, gain= -13}, {"white", high= 4200, gusts= 1.6, depth= 1, gain= -23}, {"white", high= 6000, decay= 0.004, rate= 60, vary= 0.8, wide= 0.9, gain= -22}},
  -- A steady wind to walk with: it fills the ears and whistles nowhere.
  wind= {length= 19, loop= true, level= -1,
    {"pink", band= 380, sharp= 0.8, gusts= 0.35, depth= 0.75, sweep= 0.6, gain= -4}, {"pink", band= 1300, sharp= 0.6, gusts= 0.5, depth= 0.9, sweep= 0.5, gain= -12}, {"white", band= 3800, sharp= 0.7, gusts= 0.9, depth= 1, gain= -24}, {"brown", band= 130, gusts= 0.6, depth= 0.8, gain= -20}},
  dust= {length= 18, loop= true, level= 1,
    {"pink", band= 340, sharp= 1.2, gusts= 0.4, depth= 0.85, sweep= 0.8, gain= 0}, {"white", band= 6000, sharp= 0.7, gusts= 1.8, depth= 1, sweep= 0.5, gain= -11}, {"white", high= 4200, decay= 0.006, rate= 110, vary= 0.9, wide= 0.9, gain= -12},
    {"brown", band= 130, gusts= 0.3, depth= 0.6, gain= -15}},
  -- The counter ticks, alone and in flocks; below it something hums that one rather feels.
  radiation= {length= 9, loop= true,
    {"bone", pitch= 2100, rate= 9, vary= 0.12, ring= 0.3, hard= 0.9, wide= 0.1}, {"white", high= 2000, decay= 0.003, rate= 9, vary= 0.3, wide= 0.1, gain= -3},
    {"bone", pitch= 2100, rate= 0.7, times= 9, every= 0.028, vary= 0.15, ring= 0.3, hard= 0.9, wide= 0.1, gain= -3}, {"sine", pitch= 110, gusts= 0.5, depth= 0.5, gain= -40}, {"sine", pitch= 116.5, gusts= 0.5, depth= 0.5, gain= -40}},

  -- Places: short rings that are shipped, long ones that are fetched. They go on at noon and at midnight, in June and on the
  -- ice, so only wind, wood, stone and iron are heard in them, and whatever calls is left to the moment.
  city= {length= 21, loop= true, room= 0.2,
    {"pink", band= 400, sharp= 2, gusts= 0.35, depth= 0.8, sweep= 0.5, gain= -8}, {"pink", band= 820, sharp= 5, gusts= 0.35, depth= 1.7, sweep= 0.5, gain= -9}, {"brown", band= 130, gusts= 0.25, depth= 0.4, gain= -26},
    {"sheet", pitch= 240, at= 3, times= 3, every= 0.7, vary= 0.2, ring= 1, hard= 0.4, pan= 0.5, gain= -10}, {"metal", pitch= 430, at= 8.2, ring= 1.5, hard= 0.3, pan= -0.6, gain= -13},
    {"saw", pitch= {0, 340, 0.6, 470, 1.3, 310}, wander= 0.08, band= 1200, sharp= 5, at= 11.5, length= 1.3, attack= 0.3, times= 2, every= 1.9, vary= 0.12, pan= -0.4, gain= -7},
    {"white", band= 2400, sharp= 0.8, at= 16, length= 1.4, attack= 0.2, gusts= 14, depth= 1.3, pan= 0.7, gain= -20}},
  -- Loose sheets, a sign on one hinge, a door somewhere, paper that the wind turns over.
  city_full= {length= 34, loop= true, room= 0.25, level= 1,
    {"pink", band= 400, sharp= 2, gusts= 0.3, depth= 0.8, sweep= 0.5, gain= -8}, {"pink", band= 820, sharp= 5, gusts= 0.3, depth= 1.7, sweep= 0.5, gain= -9}, {"brown", band= 130, gusts= 0.25, depth= 0.4, gain= -26},
    {"sheet", pitch= 210, rate= 0.12, times= 3, every= 0.62, vary= 0.2, ring= 1, hard= 0.4, wide= 0.8, gain= -10}, {"metal", pitch= 410, rate= 0.09, vary= 0.2, ring= 1.6, hard= 0.3, wide= 0.8, gain= -13},
    {"saw", pitch= {0, 340, 0.6, 470, 1.3, 310}, wander= 0.08, band= 1200, sharp= 5, length= 1.3, attack= 0.3, rate= 0.09, times= 2, every= 1.9, vary= 0.12, wide= 0.8, gain= -7},
    {"board", pitch= 96, at= 21, times= 2, every= 0.16, vary= 0.2, ring= 0.8, hard= 0.4, pan= -0.8, gain= -11}, {"white", band= 2400, sharp= 0.8, length= 1.4, attack= 0.2, gusts= 14, depth= 1.3, rate= 0.1, vary= 0.2, wide= 0.9, gain= -20}},
  forest= {length= 23, loop= true, room= 0.1,
    {"pink", band= 2300, sharp= 0.6, gusts= 0.4, depth= 0.7, sweep= 0.5, gain= -16}, {"pink", band= 480, gusts= 0.3, depth= 0.7, gain= -21},
    {"saw", pitch= {0, 120, 0.4, 170, 0.9, 130}, wander= 0.12, band= 760, sharp= 4, at= 5, length= 0.9, attack= 0.2, gusts= 22, times= 2, every= 1.4, vary= 0.12, pan= 0.6, gain= -6},
    {"wood", pitch= 640, at= 12.5, times= 2, every= 0.08, vary= 0.4, ring= 0.5, hard= 0.9, pan= -0.5, gain= -12}, {"saw", pitch= {0, 150, 0.5, 210, 1.1, 160}, wander= 0.12, band= 900, sharp= 4, at= 17, length= 1.1, attack= 0.3, gusts= 20, pan= -0.3, gain= -8}},
  -- Needles that hush, old trunks that rub, a bough that cracks, a cone that falls from branch to branch.
  forest_full= {length= 36, loop= true, room= 0.15, level= 1,
    {"pink", band= 2300, sharp= 0.6, gusts= 0.35, depth= 0.75, sweep= 0.5, gain= -16}, {"pink", band= 480, gusts= 0.3, depth= 0.7, gain= -21}, {"white", band= 5200, gusts= 1, depth= 1, gain= -27},
    {"saw", pitch= {0, 120, 0.4, 170, 0.9, 130}, wander= 0.12, band= 760, sharp= 4, length= 0.9, attack= 0.2, gusts= 22, rate= 0.14, times= 2, every= 1.4, vary= 0.18, wide= 0.8, gain= -5}, {"saw", pitch= {0, 260, 0.3, 330, 0.7, 250}, wander= 0.1, band= 1300, sharp= 5, length= 0.7, attack= 0.2, gusts= 26, rate= 0.06, vary= 0.2, wide= 0.8, gain= -9},
    {"wood", pitch= 560, rate= 0.1, times= 3, every= 0.07, vary= 0.4, ring= 0.6, hard= 0.9, wide= 0.9, gain= -10}, {"bone", pitch= 980, rate= 0.06, times= 4, every= 0.19, vary= 0.3, ring= 0.9, hard= 0.5, wide= 0.7, gain= -13}},
  -- Wind in dry reeds, stalks that knock together, a broken one that it blows like a bottle, and dead birches.
  swamp_full= {length= 32, loop= true, room= 0.12, level= 1,
    {"pink", band= 420, gusts= 0.3, depth= 0.55, gain= -19}, {"white", band= 3400, sharp= 0.7, gusts= 0.7, depth= 0.85, sweep= 0.5, gain= -18}, {"white", band= 5200, sharp= 0.8, gusts= 2.2, depth= 1.2, gain= -26},
    {"bone", pitch= 700, rate= 0.5, times= 5, every= 0.09, vary= 0.5, ring= 0.8, hard= 0.4, wide= 0.9, gain= -13}, {"bone", pitch= 1150, rate= 0.7, times= 3, every= 0.06, vary= 0.5, ring= 0.5, hard= 0.4, wide= 0.9, gain= -16},
    {"bottle", key= 62, at= 7, length= 2.2, attack= 0.8, gusts= 3, pan= -0.6, gain= -18}, {"bottle", key= 57, at= 21, length= 2.6, attack= 1, gusts= 3, pan= 0.5, gain= -16},
    {"saw", pitch= {0, 95, 0.6, 125, 1.3, 90}, wander= 0.15, band= 620, sharp= 4, length= 1.3, attack= 0.3, gusts= 20, rate= 0.09, vary= 0.2, wide= 0.8, gain= -6}},
  -- Thin whistling air, and stones that go down.
  mountain_full= {length= 34, loop= true, room= 0.25, level= 1,
    {"pink", band= 620, sharp= 2, gusts= 0.3, depth= 0.75, sweep= 0.5, gain= -6}, {"pink", band= 1250, sharp= 7, gusts= 0.35, depth= 1.2, sweep= 0.5, gain= -6}, {"pink", band= 1900, sharp= 9, gusts= 0.25, depth= 1.5, sweep= 0.35, gain= -10}, {"brown", band= 140, gusts= 0.25, depth= 0.5, gain= -26},
    {"stone", pitch= 800, rate= 0.12, times= 8, every= 0.15, vary= 0.4, ring= 1.6, hard= 0.7, wide= 0.8, gain= -12}, {"stone", pitch= 420, rate= 0.05, times= 5, every= 0.24, vary= 0.3, ring= 1.6, hard= 0.6, wide= 0.8, gain= -9}},
  -- Open air over a wide level, sand that it drives along, and the water far out, beyond whatever ice there may be.
  coast_full= {length= 36, loop= true, level= 1,
    {"pink", low= {0, 700, 3.4, 1500, 7, 700}, high= 260, length= 8.5, times= 4, every= 9, vary= 0.08, pan= -0.4, shape= {0, 0.02, 3.4, 1, 8.5, 0.01}, gain= -12}, {"pink", low= {0, 600, 3, 1200, 8, 600}, high= 240, at= 4.6, length= 8.5, times= 4, every= 9, vary= 0.08, pan= 0.5, shape= {0, 0.02, 3, 1, 8.5, 0.01}, gain= -10},
    {"pink", band= 560, sharp= 0.8, gusts= 0.3, depth= 0.6, sweep= 0.4, gain= -9}, {"pink", band= 1050, sharp= 4, gusts= 0.3, depth= 1, sweep= 0.4, gain= -13}, {"white", band= 4600, sharp= 0.7, gusts= 0.8, depth= 1.1, gain= -24},
    {"stone", pitch= 1500, rate= 0.1, times= 3, every= 0.14, vary= 0.4, ring= 0.9, wide= 0.8, gain= -17}},
  -- Nothing but dry wind in dry grass.
  wasteland= {length= 22, loop= true,
    {"pink", band= 330, sharp= 1.6, gusts= 0.3, depth= 0.85, sweep= 0.7, gain= -4}, {"pink", band= 700, sharp= 5, gusts= 0.3, depth= 1.7, sweep= 0.6, gain= -8}, {"white", band= 4800, sharp= 0.8, gusts= 0.8, depth= 1, gain= -19},
    {"white", band= 3600, sharp= 1, at= 4, length= 2.2, attack= 0.6, gusts= 18, depth= 1.3, times= 2, every= 8, vary= 0.1, pan= 0.6, gain= -17}, {"white", band= 4200, sharp= 1, at= 15, length= 2.4, attack= 0.8, gusts= 16, depth= 1.3, pan= -0.5, gain= -18}},
  -- The same, and wire that hums between the last posts.
  wasteland_full= {length= 36, loop= true, level= 1,
    {"pink", band= 330, sharp= 1.6, gusts= 0.28, depth= 0.85, sweep= 0.7, gain= -4}, {"pink", band= 700, sharp= 5, gusts= 0.3, depth= 1.7, sweep= 0.6, gain= -8}, {"white", band= 4800, sharp= 0.8, gusts= 0.8, depth= 1, gain= -19}, {"white", band= 3800, sharp= 1, length= 2.3, attack= 0.7, gusts= 17, depth= 1.3, rate= 0.14, vary= 0.15, wide= 0.9, gain= -17},
    {"saw", pitch= 147, wander= 0.006, band= 590, sharp= 6, gusts= 0.2, depth= 2, pan= -0.5, gain= -20}, {"saw", pitch= 165, wander= 0.006, band= 660, sharp= 6, gusts= 0.25, depth= 2, pan= 0.6, gain= -22}, {"sheet", pitch= 190, rate= 0.05, times= 2, every= 0.8, ring= 1.2, hard= 0.3, wide= 0.8, gain= -11}},
  -- No bird sings. The counter ticks, boughs break, and something breathes.
  rad_forest= {length= 20, loop= true, room= 0.2,
    {"pink", band= 560, sharp= 3, gusts= 0.35, depth= 0.9, sweep= 0.5, gain= -5}, {"bone", pitch= 2100, rate= 1.8, vary= 0.12, ring= 0.3, hard= 0.9, wide= 0.2, gain= -13},
    {"triangle", pitch= 146.8, gusts= 0.4, depth= 1, gain= -36}, {"triangle", pitch= 155.6, gusts= 0.4, depth= 1, gain= -36}, {"saw", pitch= {0, 95, 0.9, 135, 1.6, 90}, wander= 0.2, band= 640, sharp= 5, at= 7, length= 1.6, attack= 0.3, gusts= 18, pan= 0.5, gain= -4},
    {"wood", pitch= 480, at= 14, times= 3, every= 0.07, vary= 0.5, ring= 1, hard= 1, pan= -0.6, gain= -11}},
  rad_forest_full= {length= 36, loop= true, room= 0.3,
    {"pink", band= 560, sharp= 3, gusts= 0.3, depth= 0.95, sweep= 0.5, gain= -5}, {"pink", band= 980, sharp= 8, gusts= 0.3, depth= 1.8, sweep= 0.3, gain= -4}, {"bone", pitch= 2100, rate= 1.6, vary= 0.12, ring= 0.3, hard= 0.9, wide= 0.2, gain= -14},
    {"triangle", pitch= 146.8, gusts= 0.3, depth= 1, gain= -36}, {"triangle", pitch= 155.6, gusts= 0.35, depth= 1, gain= -36}, {"saw", pitch= {0, 95, 0.9, 135, 1.6, 90}, wander= 0.2, band= 640, sharp= 5, length= 1.6, attack= 0.3, gusts= 18, rate= 0.1, vary= 0.25, wide= 0.7, gain= -2},
    {"voice", pitch= {0, 170, 0.8, 210, 1.8, 130}, vowels= "uoau", size= 1.5, rough= 0.3, breath= 0.6, length= 1.8, attack= 0.5, rate= 0.06, vary= 0.12, wide= 0.8, gain= -14}, {"wood", pitch= 480, rate= 0.12, times= 3, every= 0.07, vary= 0.5, ring= 1, hard= 1, wide= 0.9, gain= -11}},

  fireplace= {length= 18, loop= true, level= 1,
    {"pink", band= 320, sharp= 0.6, gusts= 2.5, depth= 0.8, sweep= 0.5, gain= -13}, {"brown", band= 120, gusts= 5, depth= 0.9, gain= -15}, {"white", band= 2400, sharp= 0.6, decay= 0.01, rate= 16, vary= 0.6, wide= 0.4, gain= 2}, {"white", high= 3500, decay= 0.004, rate= 34, vary= 0.9, wide= 0.5, gain= -3},
    {"wood", pitch= 900, rate= 0.9, times= 3, every= 0.04, vary= 0.35, ring= 0.25, hard= 1, wide= 0.4, gain= -4}, {"white", high= 3000, length= 0.7, attack= 0.15, gusts= 20, rate= 0.2, wide= 0.3, gain= -16}},
}}
