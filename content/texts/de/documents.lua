return {
noBrowser= "Der Browser ging nicht auf. Die Seite steht unter:",
documents= {
	license= {title= "Nutzungsbedingungen", sections= {
		{"Das Spiel", "Vastel Survival kommt, wie es ist, ohne Gewähr. Es kann Fehler haben, und ein Spielstand kann verloren gehen: Mach eine Kopie von jedem, der dir etwas bedeutet."},
		{"Es ist erfunden", "Medizin, Rezepte und Überlebenstricks sind fürs Spiel ausgedacht. Probier sie nicht im Leben aus."},
		{"Server anderer Leute", "Wer einen Server betreibt, macht dort die Regeln und darf jeden stumm schalten oder aussperren, der sie bricht. Schummle nicht und belästige niemanden. Für deinen Namen und für das, was du schreibst, stehst du selbst ein."},
		{"Dinge im Spiel", "Kronkorken, Gegenstände und Stufen gibt es nur im Spiel; gegen Geld lassen sie sich nicht tauschen."},
		{"Arbeit anderer Leute", "Symbole, Schriften und Kartendaten gehören ihren Urhebern und stehen unter deren eigenen Lizenzen."},
	}},
	privacy= {title= "Datenschutzerklärung", sections= {
		{"Auf deinem Gerät", "Spielstände, Profil und Einstellungen liegen im Ordner des Spiels auf diesem Gerät. Von Haus aus läuft der Server im Spiel selbst, und nichts verlässt das Gerät."},
		{"Auf einem fremden Server", "Dieser Server erhält die Kennung deines Kontos, deinen Namen, deine Cloud-Spielstände, was du im Chat schreibst und wo du auf der Spielkarte bist. Wie jeder Server sieht er deine Netzadresse. Andere Spieler dort sehen Namen, Nachrichten und Position. Wie lange das alles bleibt, entscheidet der Betreiber."},
		{"Nutzungsereignisse", "Ereignisse wie ein Tod oder der Besuch eines Ortes landen nur im Protokoll auf diesem Gerät, und erst nachdem du zugestimmt hast. Sie werden niemandem geschickt."},
		{"Wie du alles löschst", "Lösche den Ordner des Spiels: ~/.local/share/vastel-survival, falls du keinen anderen gewählt hast. Was ein Server speichert, erfragst du bei seinem Betreiber."},
	}},
},
}
