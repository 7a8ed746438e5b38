-- What seasons have in common. Dates without a year come back every year, and with them the contracts, the
-- helpers' jobs and the stories of `removeQuestOnStart`.
return {
  -- Jobs turn up near the survivor, and make room for others when he has left them far behind.
  {id= "with_jobs", questLimit= 6, questGenerateLimit= 2, questAddTime= 600, questRemoveTime= 1800, questRemoveDistanceKm= 150},
  {id= "feast", template= "with_jobs", isPlayerOrSeasonItemLevel= true,
    uiNeedEventTable= {ui_shop= {}, ui_levelup= {}, ui_item_level= {}}},
}
