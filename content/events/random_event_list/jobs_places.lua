-- What waits at the places to which the bars send the survivor.
return {
  {id= "job_place_stash", template= "job_work", imageId= "event_stash1", choiceTable= {
    {need= {{"place_stash_crate", 1, true}}, skipTime= 7200, isShowTime= true, character= {energy= -15}},
    {need= {{"place_stash_crate", 1, true}, {"shovel_tag", 1}}, skipTime= 14400, isShowTime= true, character= {energy= -20}}}},
  {id= "job_take_stash", template= "job_turn", imageId= "event_stash2", choiceTable= {{skipTime= 3600, isShowTime= true}},
    episodeTable= {[3]= {give= {{"take_stash_crate", 1}}}}},
  {id= "job_camp_supply", template= "job_work", imageId= "event_camp_ally", choiceTable= {
    {need= {{"supply_crate", 1, true}}},
    {need= {{"supply_crate", 1, true}, {"salt", 10, true}}}}},
  {id= "job_comrade_in_trouble", template= "job_turn", imageId= "far_dugout",
    choiceTable= {[3]= {skipTime= 21600, isShowTime= true, character= {energy= -35}, isSaveLife= true}},
    episodeTable= {[3]= {give= {{"comrade_stuff", 1}}}}},
  {id= "job_line_break", template= "job_work", imageId= "moment_washing", choiceTable= {
    {skipTime= 7200, isShowTime= true, character= {energy= -20}},
    {skipTime= 10800, isShowTime= true, need= {{"provoloka", 3, true}}}}},
  {id= "job_mothers_grave", template= "job_turn", imageId= "story_gosti12",
    choiceTable= {{skipTime= 3600, isShowTime= true}, [3]= {skipTime= 18000, isShowTime= true, character= {energy= -25}}}},
  {id= "job_silent_halt", template= "job_turn", imageId= "moment_halt", choiceTable= {[3]= {skipTime= 21600, isShowTime= true}}},
  {id= "job_winter_poles", template= "job_turn", imageId= "winter_hut",
    choiceTable= {{skipTime= 3600, isShowTime= true}, {skipTime= 10800, isShowTime= true, character= {energy= -20}}}},
  {id= "job_construction_team", template= "job_work", imageId= "moment_beam", choiceTable= {
    {skipTime= 28800, isShowTime= true, character= {energy= -45}},
    {skipTime= 14400, isShowTime= true, character= {energy= -20}, need= {{"rope", 2, true}}}}},

  {id= "job_ambush", template= "job_fight", imageId= "event_forest_path", choiceTable= {
    {enemyEventGroup= {id= "marauder"}},
    {need= {{"axe_tag", 1}}, skipTime= 36000, isShowTime= true, character= {energy= -55}}}},
  {id= "job_bandit_camp", template= "job_fight_turn", imageId= "event_bandit_camp1", choiceTable= {{enemyEventGroup= {id= "bandit_base"}}}},
  {id= "job_camp_defence", template= "job_fight", imageId= "event_camp_ally", choiceTable= {
    {enemyEventGroup= {id= "wild_animals"}},
    {need= {{"wood", 25, true}, {"fire_source", 1}}, skipTime= 36000, isShowTime= true, character= {energy= -40}}}},
  {id= "job_catch_thief", template= "job_fight_turn", imageId= "event_pithouse", choiceTable= {{enemyEventGroup= {id= "bandit_thief"}}},
    episodeTable= {[4]= {setQuestKey= {{"way", 3}}, give= {{"watch_rare", 1}}}}},
  {id= "job_destroy_lair", template= "job_fight", imageId= "moment_culvert", choiceTable= {
    {enemyGroup= {id= "wolf"}},
    {need= {{"sulfur", 100, true}, {"fire_source", 1}}, skipTime= 14400, isShowTime= true}}},
  {id= "job_reinforcement", template= "job_fight_turn", imageId= "event_reinforcement_wasteland",
    choiceTable= {{enemyEventGroup= {id= "bandit"}}, [3]= {skipTime= 28800, isShowTime= true, character= {energy= -30}}}},
  {id= "job_cover_the_fighter", template= "job_fight", imageId= "event_reinforcement_city", choiceTable= {
    {enemyEventGroup= {id= "mad_man"}, isSaveLife= true},
    {need= {{"smoke_grenade", 2, true}}, character= {energy= -30}, isSaveLife= true}}},
  {id= "job_scientist_rescue", template= "job_fight_turn", imageId= "far_seeds",
    choiceTable= {{enemyGroup= {id= "spider"}}, [3]= {skipTime= 14400, isShowTime= true, character= {energy= -30}}}},
  {id= "job_mill_ants", template= "job_fight", imageId= "event_base_ant", choiceTable= {
    {enemyGroup= {id= "ant"}},
    {need= {{"sugar", 30, true}}, skipTime= 28800, isShowTime= true}}},
  {id= "job_flour_van", template= "job_fight_turn", imageId= "moment_taped_lamps", choiceTable= {{enemyEventGroup= {id= "squad_death"}}},
    episodeTable= {[4]= {setQuestKey= {{"way", 3}}, give= {{"flour", 120}}}}},
}
