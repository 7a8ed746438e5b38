-- What the game names although its room is not built yet. Who builds a room deletes its block; the heading stays, so
-- that rooms built side by side merge. An item's `source` names one of these rooms.
return {
  -- explore

  -- battle

  -- battle_screens

  -- account

  -- events

  -- quests

  -- bases

  -- online

  -- shop

  -- season

  season= {
    screens= {
      "halloween_level",
      "halloween_shop", "halloween_lootbox", "halloween_perk",
      "new_year_level", "new_year_shop",
      "new_year_get_gift", "new_year_perk",
      "new_year_lootbox",
      "emba_lootbox", "emba_shop",
    },
  },

  -- migration

  -- editor

  --
}
