-- What changed when the world was rebuilt, for the saves from before.
return {
  -- Quests that were dropped: the step at which each was finished, and what an unfinished one pays.
  oldQuestList= {
    {last= 3, exp= 250, idList= {"wolves", "cats", "klops", "pakla", "schoolbook", "transport", "photo_album", "science", "watches", "signal",
      "vodka", "gas_generator", "soil", "red_mushrooms", "defence", "pump", "soap", "pelenki", "romantic", "toys", "german"}},
    {last= 3, exp= 500, idList= {"karantin", "monster", "chickens", "bear"}},
    {last= 3, exp= 500, idList= {"guide"}, give= {"gas", 100000}},
    {last= 4, exp= 250, idList= {"veterinar"}},
    {last= 4, exp= 500, idList= {"radio"}},
    {last= 5, exp= 500, idList= {"sabotage"}},
    {last= 4, exp= 1000, idList= {"hes"}, give= {"electro_engine", 1}},
    {last= 7, exp= 500, idList= {"child"}},
  },
  -- Places that can be searched again.
  refilled= {idList= {"izhevsk_bandits", "city5402387", "city3725395", "city1852169", "city9374981", "city4392530", "citykhzfbwgb", "city7672354",
    "city15976442", "habarovsk", "city7373272", "city1583606", "city1427351", "city9734795", "city1627858"}},
  renamedTable= {["Kr.Holm"]= "kr_holm", ["sergiev posad"]= "sergiev_posad", ["vyshniy volochek"]= "vyshniy_volochek"},
  -- Towns that were laid out anew, and on which side of each a camp takes what lay in the houses that are gone.
  changedCityTable= {
    moscow= {0, 1}, murmansk= {0, 1}, zapolyarnyi= {0, 1}, ufa= {0, 1}, ["orehovo-zuevo"]= {1, 0},
    novosibirsk= {-1, 0}, omsk= {-1, 0}, city249642= {-1, 0}, city1451156= {-1, 0},
    city2274240= {0, -1}, kolomna= {0, -1}, kimry= {0, -1}, belomorsk= {0, -1}, city1844844= {0, -1}, city7653127= {0, -1},
    city7999207= {0, -1}, verhnetulomskiy= {0, -1},
  },
  -- Places that were moved, and where they stood.
  movedTable= {
    fedia_garage= {3.922, 6.0429}, flower_den= {5.0051, 5.7364}, catsLair= {2.7296, 4.4188}, ["aeroport-arhangelsk"]= {2.2867, 3.8817},
    mirny_base= {10.2291, 5.475}, stepnoj_base= {7.221, 7.303}, base3= {5.18157, 6.40393},
  },
  -- Houses that the main story needs unsearched up to a step.
  storySiteTable= {
    ["m_6*2-petrozavodsk"]= 22, ["m_3*3-city1844844"]= 18, ["m_15*18-moscow"]= 34, ["m_6*2-velikiy_novgorod"]= 27,
    ["m_7*2-sankt-peterburg"]= 24, ["m_5*3-city1844844"]= 17, ["m_3*2-city5998108"]= 12, ["m_3*2-pushnoy"]= 9, ["m_2*2-murmansk"]= 7,
    ["m_1*2-zapolyarnyi"]= 2, ["m_2*2-zapolyarnyi"]= 2, ["m_2*1-zapolyarnyi"]= 2,
  },
}
