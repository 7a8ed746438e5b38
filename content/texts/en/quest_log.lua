-- The words that all quests share.
return {
  mainQuest= "Story", dailyQuest= "For today", notComplete= "Jobs", complete= "Finished",
  noTarget= "No particular place", viewOnMap= "Show on map", targetPlace= "Destination",
  confirmCancelQuest= "Give up this job? It will count as failed.",
  giveUpQuest= "Give up", needToSell= "Sell", needToTransfer= "Hand over", recomendedEquipment= "Worth taking along:",
  timeToComplete= "Time left: <time>", noQuests= "Nothing written down yet.",
  killEnemy= "Kill", useItem= "Use", searchLocations= "Places to search: <num>",
  cookedDishes= "Cook: <num>", foundItems= "Find: <num>", createdItems= "Craft: <num>",
  dailyQuestBattle= "There is a fight ahead.", dailyQuestSearch= "Search the buildings.",
  dailyQuestCraft= "Make what is asked for.", dailyQuestBiome= "Search the land for what is asked for.",
  dailyQuestCook= "Cook what is asked for.",
}
