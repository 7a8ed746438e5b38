-- What the levels of the seasons bring. A gift gives one entry {item, count, weight, level=} of each of its slots.
return {
  -- Halloween
  {id= "halloween_treat", slotList= {
    {{"halloween_soul", 20, 3}, {"halloween_soul", 40}},
    {{"sweets", 3, 3}, {"chocolate", 1, 2}, {"hw_mask_part", 2, 2}}}},
  {id= "halloween_trick", slotList= {
    {{"halloween_coin", 15, 3}, {"halloween_coin", 30}},
    {{"pumpkin_bomb", 1, 2}, {"scroll_random", 1, 2}, {"fairy_dust", 1}}}},
  {id= "halloween_souls", slotList= {{{"halloween_soul", 150}}}},
  {id= "halloween_coins", slotList= {{{"halloween_coin", 120}}}},
  {id= "halloween_bombs", slotList= {{{"pumpkin_bomb", 3}}}},
  {id= "halloween_scrolls", slotList= {{{"scroll_return", 1}}}},
  {id= "halloween_cloak", slotList= {{{"invisibility_cloak", 1}}}},
  {id= "halloween_skull", slotList= {{{"daredevil_skull", 1}}}},
  {id= "halloween_hoard", slotList= {{{"halloween_soul", 600}}}},

  -- The New Year
  {id= "new_year_sock", slotList= {
    {{"ny_cookie", 20, 3}, {"ny_cookie", 40}},
    {{"mandarin", 5, 3}, {"olivier", 1, 2}, {"champagne", 1}, {"energy_drink_ny", 1}}}},
  {id= "new_year_cracker", slotList= {
    {{"ny_balls", 10, 3}, {"ny_balls", 20}},
    {{"bengal", 3, 2}, {"confetti", 2, 2}, {"fireworks", 1, 2}, {"ball_summon1", 1}}}},
  {id= "new_year_cookies", slotList= {{{"ny_cookie", 150}}}},
  {id= "new_year_balls", slotList= {{{"ny_balls", 80}}}},
  {id= "new_year_beard", slotList= {{{"beard", 1}}}},
  {id= "new_year_fist", slotList= {{{"frost_fist", 1}}}},
  {id= "new_year_horn", slotList= {{{"frosthorn", 1}}}},
  {id= "new_year_coat", slotList= {{{"polar_armor", 1}}}},
  {id= "new_year_staff", slotList= {{{"frost_staff", 1}}}},
  {id= "new_year_hoard", slotList= {{{"ny_cookie", 600}}}},

  -- Emba
  {id= "emba_records", slotList= {
    {{"emba_disk", 25}},
    {{"emba_mushroom", 3, 4}, {"emba_biomass", 1, 3}, {"emba_herbicide", 1, 2}, {"emba_fuel", 1, 1, level= 40}}}},
  {id= "emba_archive", slotList= {{{"emba_disk", 100}}, {{"emba_ad_box", 1, 2}, {"emba_chest1", 1}}}},
}
