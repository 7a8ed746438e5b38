return {
  mainQuest= "História", dailyQuest= "Para hoje", notComplete= "Serviços", complete= "Concluídas",
  noTarget= "Sem lugar definido", viewOnMap= "Ver no mapa", targetPlace= "Destino",
  confirmCancelQuest= "Desistir deste serviço? Vai contar como fracasso.",
  giveUpQuest= "Desistir", needToSell= "Vender", needToTransfer= "Entregar", recomendedEquipment= "Vale levar:",
  timeToComplete= "Tempo restante: <time>", noQuests= "Nada anotado ainda.",
  killEnemy= "Matar", useItem= "Usar", searchLocations= "Lugares a vasculhar: <num>",
  cookedDishes= "Cozinhar: <num>", foundItems= "Achar: <num>", createdItems= "Criar: <num>",
  dailyQuestBattle= "Vem luta pela frente.", dailyQuestSearch= "Vasculhe os prédios.",
  dailyQuestCraft= "Faça o que pedem.", dailyQuestBiome= "Procure na região o que pedem.",
  dailyQuestCook= "Cozinhe o que pedem.",
}
