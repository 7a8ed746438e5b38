return {
saves= {
  unreadableHere= "Dieser Spielstand ist unlesbar. Nimmst du die Kopie aus der Cloud, bleibt die Datei mit dem Zusatz „.damaged“ im Ordner.",
  unreadable= "Dieser Spielstand ist unlesbar: Er ist beschädigt, gehört zu einem anderen Konto oder wurde ohne Schlüssel kopiert.\n\n<file>\n\nLiegt eine Kopie in der Cloud, wird sie dir beim Fortsetzen angeboten. Kopiere zum Umziehen den ganzen Ordner. Beginnst du neu, bleibt die Datei mit dem Zusatz „.damaged“ im Ordner.",
  notMigrated= "Dieser Spielstand stammt aus einer älteren Version und ließ sich nicht aktualisieren. Die Datei ist unverändert.",
  inUse= "Das Spiel läuft bereits mit den Spielständen in <folder>. Spiel in jenem Fenster weiter oder schließ es zuerst.",
},
}
