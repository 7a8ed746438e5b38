-- What the jobs of the bars have to be talked over at a base.
return {
  {id= "job_order", template= "job_goods"},
  {id= "job_order_medicine", template= "job_goods", npcId= "nurse"},
  {id= "job_order_stoves", template= "job_goods"},
  {id= "job_order_boots", template= "job_goods", npcId= "trader"},
  {id= "job_order_wedding", template= "job_goods"},
  {id= "job_supply", template= "job_goods", npcId= "trader"},
  {id= "job_loot_details", template= "job_goods", npcId= "buyer"},

  {id= "job_order_delivery", template= "job_handover", npcId= "trader", choiceTable= {{need= {{"delivery_crate", 1, true}}}}},
  {id= "job_order_delivery2", template= "job_handover", npcId= "nurse", choiceTable= {{need= {{"delivery_crate", 1, true}}, isSaveLife= true}}},
  {id= "job_passenger", template= "job_handover", choiceTable= {{textId= 1, need= {{"passenger", 1, true}}}}},
  {id= "job_spoken_letter", template= "job_handover", npcId= "buyer", choiceTable= {{textId= 1}}},

  {id= "job_base_well", template= "job_base_work", choiceTable= {
    {skipTime= 14400, isShowTime= true, character= {energy= -30}},
    {skipTime= 21600, isShowTime= true, character= {energy= -30}, need= {{"wood", 6, true}}}}},
  {id= "job_base_watch", template= "job_base_turn", choiceTable= {{skipTime= 28800, isShowTime= true, character= {energy= -35}}}},
  {id= "job_base_scales", template= "job_base_turn", npcId= "buyer", choiceTable= {{skipTime= 10800, isShowTime= true, character= {energy= -15}}}},
  {id= "job_base_sickroom", template= "job_base_work", npcId= "nurse", choiceTable= {
    {skipTime= 21600, isShowTime= true, character= {energy= -30}},
    {skipTime= 21600, isShowTime= true, character= {energy= -20}, need= {{"bint", 2, true}}}}},
  {id= "job_base_school", template= "job_base_turn", choiceTable= {{skipTime= 14400, isShowTime= true, character= {energy= -20}}}},
  {id= "job_base_generator", template= "job_base_work", npcId= "trader", choiceTable= {
    {skipTime= 21600, isShowTime= true, character= {energy= -30}, need= {{"tools_tag", 1}}},
    {skipTime= 28800, isShowTime= true, character= {energy= -30}, need= {{"cable", 2, true}}}}},
  {id= "job_base_keys", template= "job_base_turn", npcId= "buyer", choiceTable= {{skipTime= 28800, isShowTime= true, character= {energy= -10}}}},
  {id= "job_base_vote", template= "job_base_turn", choiceTable= {{skipTime= 3600, isShowTime= true}}},

  {id= "job_winter_ice", template= "job_base_work", choiceTable= {
    {skipTime= 21600, isShowTime= true, character= {energy= -40}},
    {skipTime= 14400, isShowTime= true, character= {energy= -15}, need= {{"wood", 6, true}}}}},
  {id= "job_winter_roof", template= "job_base_work", choiceTable= {
    {skipTime= 7200, isShowTime= true, character= {energy= -25}},
    {skipTime= 14400, isShowTime= true, character= {energy= -40}}}},
}
