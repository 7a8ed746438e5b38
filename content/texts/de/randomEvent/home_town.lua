-- Was er in seiner Heimatstadt findet.
return {
home_rocket= {
	name= "Die Rakete",
	episode= {
		[1]= "Diese Rakete hast du im Sommer einundachtzig für den Hof geschweißt, aus einem Kessel und einer Boje. Innen, kaum auf Gürtelhöhe, hat jemand mit einem Nagel in den Lack geritzt.",
		[2]= "Eine Sonne, eine Katze und KATJA, das K verkehrt herum. Daneben, tiefer geritzt: PAPA. Das ist ohne Fehler.",
		[3]= "Die Rutsche ist für dreißig Kilo gebaut. Dich hält sie auch. Du sitzt eine Weile unten im Laub.",
	},
	choice= {
		[1]= "Hineinkriechen",
		[2]= "Die Rutsche nehmen",
	},
},
home_shop= {
	name= "Das Schuldenheft",
	episode= {
		[1]= "Unter dem Ladentisch liegt das Heft derer, die am Freitag zahlen wollten. Deine Zeile: zwei Rubel vierzig, Oktober dreiundachtzig, Brot und Halwa. Der Bleistift hängt noch an der Schnur.",
		[2]= "Du stellst die Dose ins leere Regal, Etikett nach vorn. Es sieht wieder nach einem Laden aus.",
		[3]= "Jetzt hat die ganze Stadt Schulden, und nur du hast bezahlt.",
		[4]= "Alle. Am meisten die Schaschkows, für Zucker.",
	},
	choice= {
		[1]= "Mit einer Dose Fleisch bezahlen",
		[2]= "Die eigene Zeile durchstreichen",
		[3]= "Nachsehen, wer noch Schulden hat",
	},
},
home_neighbours= {
	name= "Die Wohnung der Schaschkows",
	episode= {
		[1]= "Bei den Schaschkows ist nicht abgeschlossen. Alles ist aufgeräumt wie vor einem Urlaub. Am Haken hängt dein Garagenschlüssel, im September ausgeliehen. Auf dem Küchenboden steht eine Untertasse. Sie ist leer, und es liegt kein Staub darin.",
		[2]= "Du stellst die Dose hin, schließt die Tür hinter dir und wartest auf der Treppe. Nach einer Weile fängt auf der anderen Seite jemand an zu schnurren.",
		[3]= "Im Regal steht eine Dose, darauf in Tante Maschas Schrift: „Für Besuch“. Du gehst als Besuch durch.",
	},
	choice= {
		[1]= "Eine offene Dose Fleisch dalassen",
		[2]= "Die Regale durchsehen",
	},
},
home_garage= {
	name= "Deine Garage",
	episode= {
		[1]= "Den Schlüssel hättest du nicht gebraucht. Die Garage hat man aufgebrochen und höflich wieder zugemacht, mit einem Stock davor. Das Motorrad ist weg. Geblieben ist die Kiste unter der Werkbank, die Nina immer wegwerfen wollte.",
		[2]= "Federn, Schrauben, eine halbe Dose Öl. Eine der Federn würde in deine Pistole passen.",
		[3]= "Der Schraubstock kennt deine Hand noch. Endlich drückst du einmal leer ab, und die Pistole sagt, was sie sagen soll.",
	},
	choice= {
		[1]= "Die Kiste öffnen",
		[2]= "Die Pistole reparieren",
	},
},
icebreaker_home= {
	name= "Der Eisbrecher",
	episode= {
		[1]= "Die Gangway ist unten, bevor du klopfst. Auf der Tafel neben der Kombüse steht deine letzte Wettermeldung, vom August. Keiner hat sie weggewischt.",
		[2]= "Es gibt einundvierzig Teller und noch einen. Dann eine Kabine mit Tür, und unter dem Boden summt es die ganze Nacht, gleichmäßig.",
		[3]= "„Südlich von Kem liest jeden Abend um sechs einer Rezepte vor, langsam, zum Mitschreiben. Was man tut, wenn man keine Eier hat, sagt er nie.“",
		[4]= "„In Olonez suchen sie einen Zahnarzt. Sie nehmen jeden auf, der bei Tageslicht kommt und die Hände zeigt.“",
		[5]= "„Die Taste im Osten sendet ihren Buchstaben und wartet. Du hörst zu und wartest. Einer von euch wird anfangen müssen.“",
		[6]= "Mit dem nächsten Hochwasser laufen sie aus, um zu sehen, ob irgendwo noch ein Hafen beleuchtet ist. Den Becher lassen sie dir da. Vom Ufer aus gibst du ihnen den Wind durch.",
	},
	choice= {
		[1]= "Der Kombüse zwei Fische bringen und übernachten",
		[2]= "Soja fragen, was sie hört",
		[3]= "An Land gehen",
		[4]= "Fragen, wozu sie Dampf machen",
	},
},
}
