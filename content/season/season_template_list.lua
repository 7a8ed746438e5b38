-- What seasons have in common. Dates without a year come back every year, and with them the contracts, the
-- helpers' jobs and the stories of `removeQuestOnStart`.
return {
  -- Jobs turn up near the survivor, and make room for others when he has left them far behind.
  {id= "with_jobs", questLimit= 6, questGenerateLimit= 2, questAddTime= 600, questRemoveTime= 1800, questRemoveDistanceKm= 150},
  -- The contracts and a week of jobs lead to the last level.
  {id= "feast", template= "with_jobs", isPlayerOrSeasonItemLevel= true,
    uiNeedEventTable= {ui_shop= {}, ui_levelup= {}, ui_item_level= {}},
    levelList= {{exp= 0}, {exp= 60}, {exp= 130}, {exp= 210}, {exp= 300}, {exp= 400}, {exp= 510}, {exp= 630}, {exp= 760},
      {exp= 900}, {exp= 1050}, {exp= 1210}, {exp= 1380}, {exp= 1560}, {exp= 1750}, {exp= 1950}, {exp= 2160}, {exp= 2380},
      {exp= 2610}, {exp= 2850}}},
}
