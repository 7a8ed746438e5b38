-- What bases of one kind have in common. Those with a `town` also get their place, pictures, name, reputation item,
-- trader, buyer, workshop and barman by that word, unless their row says otherwise.
return {
  season_bar= {questLevelLimit= {1, 100}, notRefreshBase= true, notQuestLimit= true},
  winter_bar= {template= "season_bar", nameId= {"snowMaiden"}, imageFile= "new_year", bannerImageFile= "new_year",
    barNpcId= "snowmaiden", questCategoryList= {"new_year_boss", "new_year"}, timeSlotUpdate= 7200, test= {timeSlotUpdate= 30}},

  free= {factionColor= "faction_other", factionNameId= {"faction", "other"}},
  market= {template= "free", currencyId= "black_ruble", nurseList= {"nurse_default"}, wheelOfFortuneList= {"wheel_default"},
    -- Talks that come to every such base with a holiday, after those of its own `npcEventList`.
    feastTalkList= {
      "halloween_frightening", "halloween_minion_2023_1", "post_halloween_frightening", "easter_tapping",
      "emba_introman", "new_year_helper_2023_3_3", "ny_gifting", "post_ny_gifting",
    },
    -- Workshops on wheels, after those of its own `workshopList`.
    guestWorkshopList= {{id= "emba_laboratory", eventForAccess= {needQuestState= {{"project_emba", 0, ">"}}}}},
    questEventRangeMult= {comrade_in_trouble= 16, scientist_rescue= 16, place_stash= 16, take_stash= 16, camp_supply= 16,
      construction_team= 8, reinforcement= 8, ambush= 8, bandit_camp= 8, camp_defence= 8, catch_thief= 8, destroy_lair= 8,
      cover_the_fighter= 8}},
  urals= {template= "market", currencyId= "iron_nut", factionColor= "faction_red", factionNameId= {"faction", "works"},
    npcRedirectTable= {buyer= "buyer_urals", workshop= "workshop_urals", nurse= "nurse_urals"}},
  siberia= {template= "market", currencyId= "ration_card", factionColor= "faction_blue", factionNameId= {"faction", "railway"},
    npcRedirectTable= {buyer= "buyer_siberia", workshop= "workshop_siberia", nurse= "nurse_siberia"}},
}
