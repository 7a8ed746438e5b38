-- Who is met, and what is struck, shot and broken. A fight has near and far, small and great: each sound stands on one of
-- five steps of loudness.
return {loudness= -20, steps= {blast= 4, roar= 4, shot= 0, beast= -2, blow= -4, small= -6}, sounds= {
  -- Meetings
  meet_wolf= {length= 2.1, step= "beast", room= 0.15,
    {"voice", pitch= {0, 92, 0.6, 118, 1.2, 84}, vowels= "uae", size= 1.25, rough= 0.95, breath= 0.25, wander= 0.08, length= 1.25, attack= 0.2, drive= 0.3}, {"voice", pitch= {0, 320, 0.06, 260, 0.14, 190}, vowels= "ao", size= 1.1, rough= 0.7, breath= 0.3, at= 1.35, length= 0.16, attack= 0.01, times= 2, every= 0.3, vary= 0.06, drive= 0.4, gain= 4}},
  -- He blows twice through his nose before he growls.
  meet_bear= {length= 2.4, step= "beast", room= 0.2,
    {"voice", pitch= {0, 74, 0.25, 56}, vowels= "uo", size= 1.8, rough= 0.9, breath= 0.6, length= 0.26, attack= 0.03, times= 2, every= 0.38, vary= 0.08, drive= 0.3, gain= -1}, {"pink", band= {0, 700, 0.25, 380}, sharp= 1, length= 0.28, attack= 0.03, times= 2, every= 0.38, vary= 0.08, gain= -2},
    {"voice", pitch= {0, 58, 0.5, 84, 1.4, 50}, vowels= "oaao", size= 1.6, rough= 1, breath= 0.15, wander= 0.08, at= 0.85, length= 1.5, attack= 0.15, drive= 0.5, gain= 2}, {"brown", band= 130, at= 0.85, length= 1.4, gusts= 24, attack= 0.15, gain= -16}},
  meet_boar= {length= 1.7, step= "beast", room= 0.1,
    {"voice", pitch= {0, 105, 0.12, 82}, vowels= "ou", size= 1.45, rough= 1, breath= 0.5, length= 0.17, attack= 0.01, times= 4, every= 0.24, vary= 0.15, drive= 0.6}, {"voice", pitch= {0, 640, 0.2, 980, 0.5, 700}, vowels= "eae", size= 0.9, rough= 0.6, breath= 0.12, wander= 0.06, at= 1.05, length= 0.55, attack= 0.03, drive= 0.25, gain= -5},
    {"pink", band= 520, at= 0.02, length= 0.15, times= 4, every= 0.24, vary= 0.1, gain= -4}},
  meet_lynx= {length= 1.8, step= "beast", room= 0.12,
    {"white", band= {0, 2600, 0.5, 4200}, sharp= 0.8, length= 0.65, attack= 0.04, gain= -8}, {"voice", pitch= {0, 420, 0.25, 720, 0.8, 360}, vowels= "eaao", size= 0.85, rough= 0.85, breath= 0.15, wander= 0.05, at= 0.5, length= 1.05, attack= 0.07, drive= 0.3}},
  meet_rat= {length= 1.3, step= "small", room= 0.08,
    {"voice", pitch= {0, 1700, 0.05, 2500, 0.1, 1900}, vowels= "ii", size= 0.45, rough= 0.3, length= 0.1, attack= 0.008, times= 6, every= 0.14, drive= 0.15, vary= 0.25}, {"bone", pitch= 1500, at= 0.3, times= 14, every= 0.055, vary= 0.5, ring= 0.5, gain= -9}, {"white", band= 3600, at= 0.3, length= 0.8, gusts= 35, depth= 1, gain= -17}},
  meet_bee= {length= 1.9, step= "small", room= 0.06,
    {"saw", pitch= {0, 176, 0.8, 224, 1.7, 188}, wander= 0.06, band= 900, sharp= 1, length= 1.8, attack= 0.3, gusts= 5, pan= -0.4}, {"saw", pitch= {0, 231, 0.9, 205, 1.7, 248}, wander= 0.06, band= 1300, sharp= 1, length= 1.8, attack= 0.4, gusts= 6, pan= 0.4}, {"saw", pitch= 117, wander= 0.08, band= 600, length= 1.8, attack= 0.5, gain= -5}},
  -- Somebody comes at you: a drum, and a bolt that is drawn and let go.
  meet_1attack= {length= 1.8, step= "shot", room= 0.25,
    {"taiko", key= 50, length= 1.2, gain= -6}, {"cello", key= 50, length= 1.3, attack= 0.02, gain= -4}, {"strings", key= 62, length= 1.2, gain= -7}, {"strings", key= 63, length= 1.2, gain= -9}, {"wood", pitch= 420, ring= 1, hard= 0.9, gain= 0},
    {"metal", pitch= 1250, at= 0.28, ring= 0.12, hard= 0.7, gain= 1}, {"bone", pitch= 820, at= 0.28, ring= 1.3, hard= 0.8, gain= 5}, {"metal", pitch= 1000, at= 0.42, ring= 0.14, hard= 0.7, gain= 1}, {"bone", pitch= 640, at= 0.42, ring= 1.3, hard= 0.8, gain= 6}},
  -- Many of them: running feet, and the brass that knows how this may end.
  ["5attack"]= {length= 2.2, step= "shot", room= 0.3,
    {"taiko", key= 50, length= 1.1, gain= -6}, {"taiko", key= 46, at= 0.22, length= 1.5, gain= -5}, {"wood", pitch= 380, times= 2, every= 0.22, ring= 1, hard= 0.9, gain= 0}, {"brass", key= 57, at= 0.22, length= 1.2, gain= -2}, {"brass", key= 63, at= 0.22, length= 1.2, gain= -4}, {"brass", key= 50, at= 0.22, length= 1.2, gain= -5},
    {"pink", band= 900, sharp= 0.7, at= 0.1, decay= 0.07, times= 14, every= 0.115, vary= 0.3, gain= 3}, {"metal", pitch= 1100, at= 0.5, times= 4, every= 0.17, vary= 0.3, ring= 0.1, hard= 0.7, gain= 0}},

  -- Beasts in battle
  bear_roar= {length= 2.1, step= "beast", room= 0.25, {"voice", pitch= {0, 78, 0.35, 135, 1.5, 66}, vowels= "oaaao", size= 1.35, rough= 0.9, breath= 0.15, wander= 0.07, length= 1.8, attack= 0.06, drive= 0.9}, {"pink", band= {0, 500, 0.4, 1100, 1.7, 450}, sharp= 1, length= 1.8, gusts= 32, depth= 1.2, attack= 0.08, gain= -12}, {"brown", band= 140, length= 1.6, gusts= 30, attack= 0.08, gain= -12}},
  wolf_howl= {length= 3.2, step= "beast", room= 0.4, {"voice", pitch= {0, 250, 0.5, 440, 1.6, 452, 2.3, 400, 2.8, 300}, vowels= "uouuu", size= 1.15, breath= 0.05, wander= 0.012, length= 2.8, attack= 0.3, shape= {0, 0.5, 0.6, 1, 2, 0.8, 2.8, 0.02}}},
  bite= {length= 0.45, step= "blow", {"bone", pitch= 420, at= 0.06, ring= 1.5, hard= 0.7}, {"bone", pitch= 690, at= 0.068, ring= 1.2, hard= 0.7, gain= -3}, {"pink", band= {0, 600, 0.15, 1700}, at= 0.07, length= 0.22, gusts= 50, depth= 1, shape= {0, 1, 0.22, 0.03}, gain= 1}, {"voice", pitch= 110, vowels= "ae", size= 1.3, rough= 1, breath= 0.5, length= 0.14, attack= 0.03, gain= -6}},
  claws= {length= 0.5, step= "blow", {"white", band= {0, 1500, 0.09, 4300}, sharp= 1.4, length= 0.13, times= 3, every= 0.075, vary= 0.12, shape= {0, 0.1, 0.06, 1, 0.13, 0.05}, gain= 2}, {"white", band= 1900, at= 0.17, length= 0.28, gusts= 95, depth= 1.7, sweep= 0.9, shape= {0, 1, 0.28, 0.03}, gain= 1}, {"brown", band= 180, at= 0.15, decay= 0.1, gain= -6}},

  -- Blades, blows and throws
  blow= {length= 0.45, step= "blow", {"pink", band= {0, 350, 0.13, 1300, 0.2, 700}, sharp= 1.6, length= 0.2, shape= {0, 0.05, 0.12, 1, 0.2, 0.02}, gain= 4}, {"board", pitch= 150, at= 0.13, ring= 0.35, hard= 0.6}, {"wood", pitch= 420, at= 0.13, ring= 0.7, hard= 0.5, gain= -5}, {"pink", band= 520, sharp= 0.6, at= 0.13, decay= 0.1, gain= 2}},
  knife= {length= 0.42, step= "blow", {"white", band= {0, 2200, 0.1, 6200}, sharp= 2, length= 0.14, shape= {0, 0.1, 0.07, 1, 0.14, 0.05}, gain= 3}, {"metal", pitch= 1750, at= 0.05, ring= 0.4, hard= 0.3, gain= 1}, {"pink", band= {0, 1500, 0.1, 700}, sharp= 1.2, at= 0.115, length= 0.18, gusts= 75, depth= 1.5, shape= {0, 1, 0.18, 0.03}, gain= 3}, {"brown", band= 170, at= 0.11, decay= 0.08, gain= -6}},
  miss= {length= 0.36, step= "small", {"pink", band= {0, 500, 0.13, 2300, 0.3, 700}, sharp= 2, length= 0.3, shape= {0, 0.05, 0.13, 1, 0.3, 0.02}}},
  impact_body_1= {length= 0.34, step= "blow", {"skin", pitch= 125, ring= 0.4, hard= 0.5, gain= -2}, {"pink", band= 620, sharp= 0.7, decay= 0.11, gain= 4}, {"white", band= 2100, length= 0.07, gusts= 80, shape= {0, 1, 0.07, 0.03}, gain= -6}},
  impact_body_2= {length= 0.36, step= "blow", {"skin", pitch= 98, ring= 0.45, hard= 0.45, gain= -3}, {"pink", band= 420, sharp= 0.7, decay= 0.14, gain= 3}, {"bone", pitch= 520, at= 0.012, times= 3, every= 0.018, vary= 0.3, ring= 1.2, hard= 0.8, gain= 0}, {"white", band= 1500, at= 0.01, length= 0.13, gusts= 110, depth= 1.8, shape= {0, 1, 0.13, 0.03}, gain= -3}},
  impact_body_3= {length= 0.34, step= "blow", {"skin", pitch= 170, ring= 0.3, hard= 0.7, gain= -3}, {"pink", band= 1000, sharp= 0.7, decay= 0.08, gain= 4}, {"white", band= 3200, decay= 0.03, gain= -3}, {"pink", band= {0, 500, 0.2, 1100}, at= 0.08, length= 0.2, gusts= 30, shape= {0, 0.4, 0.2, 0.02}, gain= -8}},
  axe_fly= {length= 1.0, step= "blow", {"pink", band= 760, sharp= 1.5, length= 0.95, tremble= 7.5, depth= 0.95, shape= {0, 0.4, 0.4, 1, 0.95, 0.3}}, {"white", band= 3200, sharp= 2, length= 0.95, tremble= 7.5, depth= 0.95, shape= {0, 0.4, 0.4, 1, 0.95, 0.3}, gain= -14}},
  grenade_throw= {length= 0.55, step= "small", {"metal", pitch= 2700, ring= 0.12, hard= 0.6, gain= -9}, {"pink", band= {0, 450, 0.2, 1700, 0.4, 650}, sharp= 1.8, at= 0.08, length= 0.42, shape= {0, 0.05, 0.18, 1, 0.42, 0.02}}},
  battle_move= {length= 0.5, step= "small", {"stone", pitch= 190, at= 0.01, times= 3, every= 0.15, vary= 0.12, ring= 1, hard= 0.5, gain= -3}, {"white", band= 2100, length= 0.13, gusts= 95, depth= 1.6, times= 3, every= 0.15, vary= 0.15, shape= {0, 1, 0.13, 0.03}, gain= 0}, {"pink", band= 900, length= 0.4, gusts= 16, depth= 1, gain= -14}},

  -- Shots and blasts
  -- Dry and short.
  pistol= {length= 0.75, step= "shot", room= 0.06, {"white", high= 800, decay= 0.016, drive= 1, gain= 8}, {"pink", band= {0, 1900, 0.1, 900}, sharp= 0.5, decay= 0.1, drive= 0.6, gain= 2}, {"skin", pitch= 205, ring= 0.16, hard= 0.8, gain= -2},
    {"metal", pitch= 3100, at= 0.36, times= 3, every= 0.09, vary= 0.3, ring= 0.12, gain= -17}},
  shotgun= {length= 1.45, step= "shot", room= 0.16, {"white", decay= 0.03, drive= 1, gain= 9}, {"pink", band= {0, 900, 0.2, 260}, sharp= 0.5, decay= 0.26, drive= 0.8, gain= 7}, {"skin", pitch= 74, ring= 0.6, hard= 0.6, gain= 2}, {"pink", band= 430, sharp= 0.6, at= 0.16, decay= 0.5, gain= -9, pan= 0.6},
    {"white", band= 2300, sharp= 1.2, at= 0.74, length= 0.1, gusts= 60, gain= -8}, {"metal", pitch= 860, at= 0.76, ring= 0.1, hard= 0.8, gain= -4}, {"white", band= 2900, sharp= 1.2, at= 0.95, length= 0.1, gusts= 60, gain= -8}, {"metal", pitch= 1130, at= 1.0, ring= 0.1, hard= 0.8, gain= -3}},
  -- A crack, and the hills that send it back.
  rifle= {length= 2.1, step= "shot", {"white", high= 1500, decay= 0.014, drive= 1, gain= 12}, {"pink", band= {0, 1200, 0.2, 420}, sharp= 0.5, decay= 0.16, drive= 0.7, gain= 3}, {"skin", pitch= 112, ring= 0.3, hard= 0.7, gain= 0},
    {"pink", band= 900, sharp= 0.6, at= 0.2, attack= 0.02, decay= 0.5, gain= -2, pan= -0.7}, {"pink", band= 620, sharp= 0.6, at= 0.46, attack= 0.04, decay= 0.9, gain= -5, pan= 0.7}, {"pink", band= 430, sharp= 0.6, at= 0.85, attack= 0.08, decay= 1.1, gain= -9, pan= -0.3}},
  -- One hears its bolt run back and forth.
  assault_rifle= {length= 0.8, step= "shot", room= 0.05, {"white", high= 1200, decay= 0.02, drive= 1, gain= 5}, {"pink", band= {0, 1500, 0.08, 800}, sharp= 0.5, decay= 0.08, drive= 0.6, gain= 3}, {"skin", pitch= 150, ring= 0.16, hard= 0.8, gain= -2},
    {"metal", pitch= 1450, at= 0.055, ring= 0.14, hard= 0.5, gain= 4}, {"bone", pitch= 1900, at= 0.059, ring= 1.2, hard= 0.9, gain= 2}, {"metal", pitch= 1080, at= 0.125, ring= 0.18, hard= 0.5, gain= 5}, {"bone", pitch= 1300, at= 0.128, ring= 1.4, hard= 0.9, gain= 4}, {"pink", band= 1100, sharp= 0.6, at= 0.2, decay= 0.3, gain= -16, pan= 0.7}},
  -- Its weight, and the belt that runs through it.
  machine_gun= {length= 0.9, step= "shot", room= 0.08, {"white", low= 3500, decay= 0.028, drive= 1, gain= 5}, {"pink", band= {0, 700, 0.1, 260}, sharp= 0.5, decay= 0.22, drive= 0.8, gain= 9}, {"skin", pitch= 78, ring= 0.5, hard= 0.7, gain= 6},
    {"coin", pitch= 1500, at= 0.07, times= 6, every= 0.034, vary= 0.3, ring= 0.25, hard= 0.7, gain= -6}, {"pink", band= 360, sharp= 0.6, at= 0.15, decay= 0.5, gain= -8, pan= -0.7}},
  crossbow= {length= 0.6, step= "shot", {"wood", pitch= 290, ring= 0.8, hard= 0.8}, {"bone", pitch= 1300, ring= 0.6, hard= 0.7, gain= -5}, {"saw", pitch= {0, 215, 0.3, 190}, band= 520, sharp= 0.6, decay= 0.3, gain= -10}, {"pink", band= {0, 2600, 0.25, 900}, sharp= 2, at= 0.02, length= 0.3, shape= {0, 1, 0.3, 0.02}, gain= 0}},
  flamethrower= {length= 1.5, step= "shot", {"metal", pitch= 1500, ring= 0.06, gain= -10}, {"pink", band= {0, 300, 0.25, 700, 1.4, 380}, sharp= 0.5, at= 0.05, length= 1.4, gusts= 13, depth= 0.7, shape= {0, 0.05, 0.15, 1, 1, 0.8, 1.4, 0.02}, gain= 4}, {"white", band= 2300, sharp= 0.6, at= 0.03, length= 1.3, gusts= 22, depth= 0.8, shape= {0, 0.3, 0.1, 1, 1.3, 0.02}, gain= -6}},
  rocket= {length= 1.5, step= "roar", room= 0.12, {"white", low= 5000, decay= 0.08, drive= 0.9}, {"skin", pitch= 88, ring= 0.5, hard= 0.6, gain= 0}, {"white", band= {0, 900, 0.3, 2400, 1.3, 1300}, sharp= 0.7, at= 0.05, length= 1.4, gusts= 40, depth= 0.5, shape= {0, 0.4, 0.12, 1, 1.4, 0.01}, gain= 4}, {"pink", band= {0, 500, 1.3, 260}, at= 0.05, length= 1.3, gusts= 18, shape= {0, 1, 1.3, 0.01}, gain= 0}},
  -- It strikes at once; then only the ground rolls, and what flew up comes down.
  -- It strikes at once; then only the ground rolls, and what flew up comes down.
  explosion= {length= 2.8, step= "blast", room= 0.08, {"white", decay= 0.026, drive= 1, gain= 20}, {"pink", low= {0, 4000, 0.15, 700}, decay= 0.25, drive= 1, gain= 12}, {"brown", band= {0, 150, 0.8, 80}, sharp= 0.6, decay= 1.7, gusts= 9, depth= 0.5, drive= 0.6, gain= 9}, {"sine", pitch= {0, 130, 0.2, 52}, decay= 0.6, gain= 5},
    {"stone", pitch= 620, at= 0.6, times= 22, every= 0.085, vary= 0.5, ring= 1.4, hard= 0.7, wide= 0.6, gain= -14}, {"white", band= 1700, at= 0.4, length= 2, gusts= 60, depth= 1.6, sweep= 0.9, shape= {0, 0.3, 0.4, 1, 2, 0.01}, gain= -19}},
  lightning= {length= 2.7, step= "roar", room= 0.3, {"white", high= 1500, length= 0.34, gusts= 90, depth= 1.8, drive= 1, shape= {0, 1, 0.08, 0.5, 0.14, 1, 0.34, 0.05}, gain= 2}, {"saw", pitch= 100, wander= 0.25, band= 2600, sharp= 2, length= 0.38, gusts= 80, depth= 1.7, gain= 8}, {"pink", band= {0, 600, 1, 130}, sharp= 0.5, at= 0.22, length= 2.4, gusts= 8, depth= 1.2, shape= {0, 0.2, 0.25, 1, 2.4, 0.01}, drive= 0.5, gain= 2}},
  spell= {length= 1.6, step= "small", room= 0.35, {"pink", band= {0, 400, 0.4, 2600, 1.2, 700}, sharp= 6, length= 1.25, attack= 0.15, gain= 2}, {"glass", pitch= 930, at= 0.2, times= 6, every= 0.09, vary= 0.5, ring= 1.6, gain= -13}, {"choir", key= 50, length= 1.1, gain= -8}, {"choir", key= 56, at= 0.1, length= 1, gain= -9}},
  spell_heal= {length= 2.0, step= "small", room= 0.35, {"harp", key= 69, length= 1.6}, {"harp", key= 76, at= 0.1, length= 1.5}, {"harp", key= 81, at= 0.2, length= 1.4}, {"choir", key= 69, at= 0.1, length= 1.3, gain= -8}, {"choir", key= 76, at= 0.1, length= 1.3, gain= -10}, {"glass", pitch= 2640, at= 0.35, ring= 1.2, hard= 0.3, gain= -14}},

  -- What breaks
  terrain_wood= {length= 0.95, step= "beast", room= 0.12, {"wood", pitch= 260, times= 5, every= 0.07, vary= 0.5, ring= 1.2, hard= 1}, {"white", band= 1700, length= 0.4, gusts= 85, depth= 1, shape= {0, 1, 0.4, 0.02}, gain= -2}, {"board", pitch= 110, at= 0.25, times= 4, every= 0.12, vary= 0.5, ring= 0.7, gain= -5}},
  terrain_stone= {length= 1.2, step= "beast", room= 0.12, {"stone", pitch= 320, times= 12, every= 0.065, vary= 0.6, ring= 1.8, hard= 0.9, gain= 2}, {"stone", pitch= 900, times= 10, every= 0.08, vary= 0.6, ring= 1.4, hard= 0.8, gain= 0}, {"pink", band= 360, sharp= 0.6, decay= 0.35, gusts= 30, gain= -2}, {"white", band= 1300, length= 1, gusts= 90, depth= 1.7, sweep= 1, shape= {0, 1, 1, 0.01}, gain= 0}},
  terrain_metal= {length= 1.3, step= "beast", room= 0.15, {"sheet", pitch= 310, ring= 1, hard= 0.9}, {"sheet", pitch= 620, ring= 0.8, hard= 0.9, gain= 0}, {"sheet", pitch= 480, at= 0.14, times= 3, every= 0.16, vary= 0.3, ring= 0.6, hard= 0.8, gain= -3}, {"white", low= 5000, decay= 0.06, drive= 0.4, gain= -3}, {"metal", pitch= 900, at= 0.3, times= 4, every= 0.13, vary= 0.5, ring= 0.2, gain= -12}},
  terrain_barrel= {length= 2.3, step= "blast", room= 0.1, {"white", decay= 0.022, drive= 1, gain= 14}, {"pink", low= {0, 3500, 0.12, 600}, decay= 0.2, drive= 1, gain= 8}, {"sine", pitch= {0, 150, 0.2, 62}, decay= 0.5, gain= 6}, {"sheet", pitch= 165, ring= 1, hard= 0.9, gain= 4}, {"sheet", pitch= 420, ring= 0.6, hard= 0.9, gain= 0},
    {"pink", band= {0, 400, 0.3, 900, 1.8, 250}, sharp= 0.6, at= 0.15, length= 2, gusts= 9, depth= 0.9, shape= {0, 0.2, 0.2, 1, 2, 0.01}, gain= -13}, {"sheet", pitch= 420, at= 0.75, times= 4, every= 0.21, vary= 0.4, ring= 0.4, hard= 0.8, gain= -15}},

  -- How it ended
  win_battle= {length= 4.2, room= 0.3,
    {"horn", key= 50, length= 0.5}, {"horn", key= 57, at= 0.32, length= 0.5}, {"horn", key= 62, at= 0.64, length= 2.4}, {"brass", key= 57, at= 0.64, length= 2.2, gain= -7}, {"strings", key= 50, at= 0.64, length= 2.5, gain= -5}, {"strings", key= 57, at= 0.64, length= 2.5, gain= -5}, {"strings", key= 69, at= 0.64, length= 2.5, gain= -7},
    {"timpani", key= 38, at= 0.64, length= 2, gain= -3}, {"taiko", key= 48, length= 1, gain= -3}, {"drums", key= 49, at= 0.64, length= 2.6, gain= -9}},
  lost_battle= {length= 5, room= 0.35,
    {"cello", key= 57, length= 0.9}, {"cello", key= 53, at= 0.85, length= 0.9}, {"cello", key= 52, at= 1.7, length= 0.9}, {"cello", key= 50, at= 2.55, length= 2}, {"piano", key= 38, length= 2.4, gain= -3}, {"piano", key= 45, length= 2.4, gain= -6}, {"piano", key= 34, at= 2.55, length= 2.3, gain= -3}, {"piano", key= 41, at= 2.55, length= 2.3, gain= -6}, {"tubular bells", key= 50, at= 2.55, length= 2.4, gain= -12}},
}}
