-- What comes out of the water. A scene with `need` bites only on that rod or bait. The bait's `fishCounter` takes the
-- place of the most fish, so the least must be one that every bait of the scene can bring.
return {
  {id= "no_bite", isNothing= true},

  {id= "roach", rank= 1, mass= 40, loot= {{"fresh_fish", {1, 2}}}},
  {id= "perch_in_weeds", rank= 1, mass= 8, loot= {{"fresh_fish", {1, 2}}, {"moss", {1, 2}}}},
  {id= "lost_line", rank= 1, mass= 5, loot= {{"fresh_fish", {1, 1}}, {"string", {2, 5}}, {"lead", {5, 15}}}},
  {id= "crucian", rank= 1, mass= 15, need= {{"bait_dough"}}, loot= {{"fresh_fish", {1, 1}}}},
  {id= "bream", rank= 1, mass= 15, need= {{"bait_worm"}}, loot= {{"fresh_fish", {2, 2}}}},
  {id= "bleak", rank= 1, mass= 15, need= {{"bait_maggot"}}, loot= {{"fresh_fish", {2, 2}}}},
  {id= "pike", rank= 1, mass= 20, need= {{"bait_meat"}}, loot= {{"fresh_fish", {2, 3}}}},
  {id= "carp", rank= 1, mass= 25, need= {{"bait_honey"}}, loot= {{"fresh_fish", {3, 5}}}},
  {id= "burbot", rank= 1, mass= 12, need= {{"fishing_rod2"}, {"bait_meat"}}, loot= {{"fresh_fish", {3, 3}}, {"fat", {1, 1}}}},
  {id= "catfish", rank= 1, mass= 25, need= {{"fishing_rod3"}, {"bait_meat"}}, loot= {{"fresh_fish", {3, 3}}, {"fat", {1, 3}}}},
  {id= "sturgeon", rank= 1, mass= 25, need= {{"fishing_rod3"}, {"bait_honey"}}, loot= {{"fresh_fish", {5, 5}}, {"fat", {1, 2}}}},
  -- Too big for the pan in one piece; a buyer takes it whole
  {id= "young_wels", rank= 1, mass= 10, need= {{"bait_worm"}}, loot= {{"fish_corpse", {1, 1}}}},
  {id= "old_pike", rank= 1, mass= 18, need= {{"bait_meat"}}, loot= {{"fish_corpse", {1, 1}}}},
  {id= "beluga", rank= 1, mass= 25, need= {{"fishing_rod3"}, {"bait_honey"}}, loot= {{"fish_corpse", {1, 2}}}},

  -- What isn't fish
  {id= "snag", rank= 1, mass= 4, loot= {{"wood", {1, 2}}}},
  {id= "boot", rank= 1, mass= 3, loot= {{"rubber", {1, 1}}, {"bait_worm", {1, 2}}}},
  {id= "tins", rank= 1, mass= 3, loot= {{"x_can", {1, 3}}, {"trapie", {1, 2}}}},
  {id= "purse", rank= 1, mass= 3, loot= {{"copper_coin", {5, 15}}}},
  {id= "string_bag", rank= 1, mass= 1, loot= {{"vodka", {1, 1}}, {"string", {2, 4}}}},
}
