return {
saves= {
  unreadableHere= "Dieser Spielstand ist unlesbar. Nimmst du die Kopie aus der Cloud, bleibt die Datei mit dem Zusatz „.damaged“ im Ordner.",
  unreadable= "Dieser Spielstand ist unlesbar: Er ist beschädigt, gehört zu einem anderen Konto oder wurde ohne Schlüssel kopiert.\n\n<file>\n\nLiegt eine Kopie in der Cloud, wird sie dir beim Fortsetzen angeboten. Kopiere zum Umziehen den ganzen Ordner. Beginnst du neu, bleibt die Datei mit dem Zusatz „.damaged“ im Ordner.",
  locked= "Diese Datei lässt sich nicht öffnen:\n\n<file>\n\nEs wurde nichts verändert. Prüfe, ob die Datei dir gehört und ihr Laufwerk verbunden ist, und versuch es dann noch einmal.",
  unwritable= "In diesen Ordner lässt sich nicht schreiben:\n\n<folder>\n\nPrüfe, ob der Ordner dir gehört und sein Laufwerk verbunden ist, und versuch es dann noch einmal.",
  setAside= "Eine Datei war unlesbar. Sie wurde nicht überschrieben und liegt hier:\n\n<file>\n\nIst eine ältere Kopie an ihre Stelle getreten, kann fehlen, was du zuletzt gespielt hast.",
  serverDamaged= "Diese Datei ist beschädigt, darum hat das Spiel keinen Server:\n\n<file>\n\nKopiere sie noch einmal vom Rechner deines Servers, oder nimm sie weg, um mit dem eingebauten zu spielen.",
  notMigrated= "Dieser Spielstand stammt aus einer älteren Version und ließ sich nicht aktualisieren. Die Datei ist unverändert.",
  tooLargeForCloud= "Dieser Spielstand ist zu groß für die Cloud, dort kommt keine neue Kopie mehr an. Auf diesem Gerät wird er wie immer gespeichert. Willst du eine Kopie, schließ das Spiel und kopiere seinen Ordner.",
  inUse= "Das Spiel läuft bereits mit den Spielständen in <folder>. Spiel dort weiter oder schließ zuerst jenes Fenster.",
},
}
