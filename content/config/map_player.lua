-- The travelling survivor on the map: one look on foot and one for each vehicle. Widths and shifts are in km.
return {
  -- What a look does not say it takes from here, then its other grounds from its own default.
  biome_default= {
    character= {width= 0.5, color= {1, 1, 1}},
    shadow= {width= 0.5, y= 0.21, alpha= 0.75},
    circle= {width= 0.5, y= 0.21, color= {0.4, 1, 0}},
  },
  -- Among trees and houses a look is a dark figure, unless it `keepsColours`.
  ground_default= {
    forest= {character= {color= {0, 0, 0}, alpha= 0.6}, shadow= {isVisible= false}},
    miniloc= {character= {color= {0, 0, 0}, alpha= 0.6}, shadow= {isVisible= false}},
  },
  -- The runs of frames in a vehicle's sheet. Right hand directions are the left ones mirrored.
  moveSequence= {
    {name= "up", start= 1, count= 16}, {name= "left_up", start= 17, count= 16},
    {name= "left", start= 33, count= 16}, {name= "left_down", start= 49, count= 16},
    {name= "down", start= 65, count= 16}, {name= "idle", start= 81, count= 16},
  },

  charTable= {
    character_move= {
      move= "character_move",
      moveSequence= {
        {name= "up", start= 1, count= 32}, {name= "left_up", start= 33, count= 32},
        {name= "left", start= 65, count= 32}, {name= "left_down", start= 97, count= 32},
        {name= "down", start= 129, count= 32}, {name= "idle", start= 161, count= 64},
      },
      biomeTable= {water= {character= {isMask= true}, shadow= {isVisible= false}, circle= {y= 0.105}}},
    },
    raft= {
      move= "raft",
      biomeTable= {
        default= {character= {width= 0.7, y= 0.075}, shadow= {y= 0.175}, circle= {y= 0.175}},
        water= {shadow= {isVisible= false}},
      },
    },
    motorboat= {
      move= "motorboat",
      biomeTable= {
        default= {character= {width= 0.75, y= 0.125}, shadow= {y= 0.175}, circle= {y= 0.175}},
        water= {shadow= {isVisible= false}},
      },
    },
    bicycle= {move= "bicycle", keepsColours= true, biomeTable= {default= {character= {width= 0.55}, shadow= {width= 0.55}}}},
    moto= {move= "moto", keepsColours= true, biomeTable= {default= {character= {width= 0.6}, shadow= {width= 0.6}}}},
    classic_mobile= {move= "classic_mobile", keepsColours= true, biomeTable= {default= {character= {width= 0.75}, shadow= {width= 0.75}}}},
    chopper= {move= "chopper", keepsColours= true, biomeTable= {default= {character= {width= 0.65}, shadow= {width= 0.65}}}},
    motocart= {move= "motocart", keepsColours= true, biomeTable= {default= {character= {width= 0.7}, shadow= {width= 0.7}}}},
    electro_mobile= {move= "electro_mobile", keepsColours= true, biomeTable= {default= {character= {width= 0.7}, shadow= {width= 0.7}}}},
    vaz2101= {move= "vaz2101", keepsColours= true, biomeTable= {default= {character= {width= 0.75}, shadow= {width= 0.75}}}},
    gaz24= {move= "gaz24", keepsColours= true, biomeTable= {default= {character= {width= 0.8}, shadow= {width= 0.8}}}},
    gaz24_black= {move= "gaz24_black", keepsColours= true, biomeTable= {default= {character= {width= 0.8}, shadow= {width= 0.8}}}},
    uaz= {move= "uaz", keepsColours= true, biomeTable= {default= {character= {width= 0.75}, shadow= {width= 0.75}}}},
    uaz452= {move= "uaz452", keepsColours= true, biomeTable= {default= {character= {width= 0.8}, shadow= {width= 0.8}}}},
    gaz66= {move= "gaz66", keepsColours= true, biomeTable= {default= {character= {width= 0.9}, shadow= {width= 0.9}}}},
    zil130= {move= "zil130", keepsColours= true, biomeTable= {default= {character= {width= 0.95}, shadow= {width= 0.95}}}},
    kamaz= {move= "kamaz", keepsColours= true, biomeTable= {default= {character= {width= 1}, shadow= {width= 1}}}},
    kraz255= {move= "kraz255", keepsColours= true, biomeTable= {default= {character= {width= 1}, shadow= {width= 1}}}},
    bav485= {move= "bav485", keepsColours= true, biomeTable= {default= {character= {width= 1}, shadow= {width= 1}}}},
    belaz= {move= "belaz", keepsColours= true, biomeTable= {default= {character= {width= 1.2}, shadow= {width= 1.2}}}},
    daredevil= {move= "daredevil", keepsColours= true, biomeTable= {default= {character= {width= 0.7}, shadow= {width= 0.7}}}},
    polar_atv= {move= "polar_atv", keepsColours= true, biomeTable= {default= {character= {width= 0.65}, shadow= {width= 0.65}}}},
    rover= {move= "rover", keepsColours= true, biomeTable= {default= {character= {width= 0.75}, shadow= {width= 0.75}}}},
    vintage_car= {move= "vintage_car", keepsColours= true, biomeTable= {default= {character= {width= 0.8}, shadow= {width= 0.8}}}},
    oven_vehicle= {move= "oven_vehicle", keepsColours= true, biomeTable= {default= {character= {width= 0.7}, shadow= {width= 0.7}}}},
    -- These fly: their shadow lies well below them.
    mi8= {
      move= "mi8", keepsColours= true,
      biomeTable= {default= {character= {width= 1.2, y= -0.2}, shadow= {width= 0.96, y= 0.35, alpha= 0.5}}},
    },
    magic_carpet= {
      move= "magic_carpet", keepsColours= true,
      biomeTable= {default= {character= {width= 0.8, y= -0.2}, shadow= {width= 0.64, y= 0.35, alpha= 0.5}}},
    },
    hw_ship= {
      move= "hw_ship", keepsColours= true,
      biomeTable= {default= {character= {width= 1, y= -0.2}, shadow= {width= 0.8, y= 0.35, alpha= 0.5}}},
    },
    hw_wings= {
      move= "hw_wings", keepsColours= true,
      biomeTable= {default= {character= {width= 0.7, y= -0.2}, shadow= {width= 0.56, y= 0.35, alpha= 0.5}}},
    },
  },
}
