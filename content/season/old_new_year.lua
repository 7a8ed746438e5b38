-- The tree of the New Year of earlier versions.
return {
  -- `addGiftList`: the balls of a level that earn a gift. `needDecorate` is paid when the level is reached.
  levelList= {
    {needBalls= 3, addGiftList= {2}, addEliteGift= 1},
    {needBalls= 6, addGiftList= {3}, needDecorate= {{"balls", 4}, {"snow_sign", 1}}, addEliteGift= 1},
    {needBalls= 9, addGiftList= {3, 6}, needDecorate= {{"balls", 9}, {"snow_sign", 1}}, addEliteGift= 1},
    {needBalls= 13, addGiftList= {4, 7, 10}, needDecorate= {{"balls", 18}, {"snow_sign", 1}}, addEliteGift= 1},
    {needBalls= 17, addGiftList= {4, 7, 10, 13}, needDecorate= {{"balls", 33}, {"snow_sign", 1}}, addEliteGift= 1},
    {needBalls= 21, addGiftList= {4, 8, 12, 16, 20}, needDecorate= {{"balls", 55}, {"snow_sign", 1}}, addEliteGift= 1},
    {needBalls= 0, needDecorate= {{"balls", 77}, {"snow_sign", 1}}, addEliteGift= 1}},
  -- One of each group.
  itemGiftList= {
    {{"ball_summon1", 1}},
    {{"bengal", 1}, {"confetti", 1}, {"fireworks", 1}},
    {{"champagne", 1}, {"olivier", 1}, {"energy_drink_ny", 1}},
    {{"mandarin", 5}}},
  itemGiftEliteList= {"beard", "polar_axe", "icicle_thrower", "polar_armor_1", "ball_terem", "polar_fox"},
  buySignGift= {{"snow_sign", 1}},
  buyBallsGift= {{"balls", 5}},

  onceOnlyQuestList= {"toy_story", "cold_footprints", "snowman_giant", "polar_star", "firebird_feather", "winter_queen"},
  -- What is taken from a save that still holds it.
  questCategoryList= {"new_year_boss", "new_year"},
  questItemList= {"wounded_man", "wounded_man_healed", "bear_ball", "broken_sled", "repaired_sled", "firebird_feather",
    "golden_apples", "impostor_bag", "quest_letter"},
}
