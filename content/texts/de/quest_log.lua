return {
  mainQuest= "Geschichte", dailyQuest= "Für heute", notComplete= "Aufträge", complete= "Erledigt",
  noTarget= "Kein bestimmter Ort", viewOnMap= "Zur Karte", targetPlace= "Ziel",
  confirmCancelQuest= "Den Auftrag aufgeben? Er gilt dann als gescheitert.",
  giveUpQuest= "Aufgeben", needToSell= "Verkaufen", needToTransfer= "Übergeben", recomendedEquipment= "Besser mitnehmen:",
  timeToComplete= "Restzeit: <time>", noQuests= "Noch nichts notiert.",
  killEnemy= "Töten", useItem= "Benutzen", searchLocations= "Orte durchsuchen: <num>",
  cookedDishes= "Kochen: <num>", foundItems= "Finden: <num>", createdItems= "Herstellen: <num>",
  dailyQuestBattle= "Ein Kampf steht bevor.", dailyQuestSearch= "Durchsuche die Gebäude.",
  dailyQuestCraft= "Stell das Verlangte her.", dailyQuestBiome= "Such im Gelände nach dem Verlangten.",
  dailyQuestCook= "Koch das Verlangte.",
}
