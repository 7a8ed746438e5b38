-- The words that all quests share.
return {
  mainQuest= "Сюжет", dailyQuest= "На сегодня", notComplete= "Поручения", complete= "Завершённые",
  noTarget= "Место не указано", viewOnMap= "На карте", targetPlace= "Куда",
  confirmCancelQuest= "Отказаться от поручения? Оно будет считаться проваленным.",
  giveUpQuest= "Отказаться", needToSell= "Продать", needToTransfer= "Передать", recomendedEquipment= "Стоит взять с собой:",
  timeToComplete= "Осталось: <time>", noQuests= "Записей пока нет.",
  killEnemy= "Убить", useItem= "Использовать", searchLocations= "Обыскать мест: <num>",
  cookedDishes= "Приготовить: <num>", foundItems= "Найти: <num>", createdItems= "Сделать: <num>",
  dailyQuestBattle= "Впереди бой.", dailyQuestSearch= "Обыщи здания.",
  dailyQuestCraft= "Сделай то, что просят.", dailyQuestBiome= "Поищи в округе то, что просят.",
  dailyQuestCook= "Приготовь то, что просят.",
}
