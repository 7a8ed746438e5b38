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

  -- migration

  -- editor

  --
}
