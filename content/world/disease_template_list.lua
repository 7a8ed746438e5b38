-- Families of injuries, illnesses and good effects: what their kinds have in common. Lengths in game seconds,
-- treatments in game minutes; `depreciation` is the share of the whole course that a treatment saves, in per cent.
return {
  {id= "luxation", tagList= {"debuff", "trauma"}, duration= 604800, itemWorth= 20,
    healTable= {
      heal= {nameId= {"diseases", "cureLuxation"}, spendTime= 15, depreciation= 50, need= {{"bint", 2, true}}},
    }},
  {id= "broken", tagList= {"debuff", "bandit", "trauma", "broken"}, duration= 1209600, itemWorth= 30,
    healTable= {
      heal= {nameId= {"diseases", "fixBroken"}, spendTime= 30, depreciation= 40, need= {{"wood", 1, true}, {"bint", 3, true}}},
      heal3= {nameId= "takePainkiller", need= {{"medicine6", 1, true}}, diseaseList= {{"painkiller", 1}}, notProgress= true,
        access= {needDisease= {{"painkiller", isInvert= true}}}},
    }},
  {id= "bullet_wound", tagList= {"debuff", "bandit", "trauma", "bullet"}, duration= 259200, itemWorth= 72,
    statePerHour= {{"hp", -1}},
    healTable= {
      heal= {nameId= {"diseases", "healBullet"}, spendTime= 60, depreciation= 50,
        need= {{"bint", 4, true}, {"alcohol", 1, true}, {"string", 10, true}, {"needle_tag", 1}, {"tools_tag", 1}}},
      heal2= {nameId= {"diseases", "healCauterize"}, spendTime= 30, depreciation= 5, character= {hp= -36},
        need= {{"fireplace_tag", 1}, {"knife_tag", 1}}},
      heal3= {nameId= "takePainkiller", need= {{"medicine6", 1, true}}, diseaseList= {{"painkiller", 1}}, notProgress= true,
        access= {needDisease= {{"painkiller", isInvert= true}}}},
    }},
  {id= "laceration", tagList= {"debuff", "animal", "trauma", "laceration"}, duration= 259200, itemWorth= 72,
    statePerHour= {{"hp", -1}},
    healTable= {
      heal= {nameId= {"diseases", "sewWound"}, spendTime= 30, depreciation= 50,
        need= {{"bint", 5, true}, {"alcohol", 1, true}, {"string", 1, true}, {"needle_tag", 1}}},
      heal2= {nameId= {"diseases", "cauterize"}, spendTime= 15, depreciation= 5, character= {hp= -36},
        need= {{"fireplace_tag", 1}, {"knife_tag", 1}}},
      heal3= {nameId= "takePainkiller", need= {{"medicine6", 1, true}}, diseaseList= {{"painkiller", 1}}, notProgress= true,
        access= {needDisease= {{"painkiller", isInvert= true}}}},
    }},
  {id= "acid_burn", tagList= {"debuff", "bee", "trauma", "acid"}, duration= 259200, itemWorth= 144,
    statePerHour= {{"hp", -2}},
    healTable= {
      heal= {nameId= {"diseases", "rinse"}, spendTime= 30, depreciation= 50,
        need= {{"bint", 7, true}, {"bottled_water", 5, true}, {"soap", 2, true}}},
      heal3= {nameId= "takePainkiller", need= {{"medicine6", 1, true}}, diseaseList= {{"painkiller", 1}}, notProgress= true,
        access= {needDisease= {{"painkiller", isInvert= true}}}},
    }},
  {id= "burn", tagList= {"debuff", "trauma"}, duration= 259200, itemWorth= 72,
    statePerHour= {{"hp", -1}},
    healTable= {
      heal= {nameId= {"diseases", "rinse"}, spendTime= 30, depreciation= 50, need= {{"bint", 6, true}, {"bottled_water", 2, true}}},
      heal3= {nameId= "takePainkiller", need= {{"medicine6", 1, true}}, diseaseList= {{"painkiller", 1}}, notProgress= true,
        access= {needDisease= {{"painkiller", isInvert= true}}}},
    }},
  {id= "trauma", tagList= {"debuff", "trauma"},
    healTable= {
      heal3= {nameId= "takePainkiller", need= {{"medicine6", 1, true}}, diseaseList= {{"painkiller", 1}}, notProgress= true,
        access= {needDisease= {{"painkiller", isInvert= true}}}},
    }},
  {id= "disease", tagList= {"debuff", "disease"}, iconFile= "poison"},
  {id= "buff", tagList= {"buff"}, iconFile= "pill", imageFile= "buff"},
  -- Satisfied for a day after each use, and gone after two weeks without one.
  {id= "addiction", tagList= {"debuff", "disease", "addiction"}, iconFile= "poison", duration= 1209600,
    isHealingEffectOff= true, periodHeal= 86400, periodTextId= "addictionSatisfied"},
}
