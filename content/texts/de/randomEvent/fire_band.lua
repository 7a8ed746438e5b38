return {
fire_band= {
	name= "Die Feuerwehrkapelle",
	episode= {
		[1]= "Im größten Zimmer, unter einer Reihe Feuerwehrhelme, dirigiert ein Mann mit Kapellmeistermütze leere Stühle. Er klopft ans Pult. „Klarinette, wieder zu früh.“ Dann, ohne sich umzudrehen: „Drei wohnen noch in dieser Stadt. Entlassen hat die keiner.“",
		[2]= "Du hörst den Pausen zu. Nach einer Stunde weißt du, wo die Trommel einsetzt, und sie fehlt dir.",
		[3]= "Drei Stimmen, glatt gebügelt. „Probe ist um sechs“, sagt er. „Seit dreiundachtzig um sechs.“",
		[4]= "Er nickt, blättert zur ersten Seite zurück und klopft ans Pult. Die Stühle sind, wie es scheint, so weit.",
		[5]= "Sie spielen mit denen, die da sind. Jede Pause dirigiert er bis zum Ende, und über die Stellen, an denen jemand fehlt, hetzt keiner hinweg.",
		[6]= "Es ist der Marsch, mit dem man zum Brand ausrückt. Im dritten Takt verspielt sich die Klarinette des Mädchens, und einen Moment lang bleibt der Taktstock in der Luft. Genau da hat sich ihr Vater immer verspielt. Der Kapellmeister blättert um.",
		[7]= "Auf dem Stuhl der Klarinette liegt ein Kissen. „Sonst sitzt sie zu tief“, sagt er, ohne sich umzudrehen.",
	},
	choice= {
		[1]= "Die Noten austragen",
		[2]= "Sich setzen und zuhören",
		[3]= "Leise die Tür schließen",
		[4]= "Sagen, dass keiner kommt",
		[5]= "Mit denen anfangen, die da sind",
		[6]= "Anfangen",
		[7]= "Die anderen holen",
	},
},
band_player= {
	name= "Der Musiker",
	episode= {
		[1]= "Die Tuba dient als Ofenrohr und zieht hervorragend. Ihr Besitzer sitzt in Filzstiefeln darunter. „Wenn ich komme, erfriere ich“, sagt er.",
		[2]= "Der Trommler ist an dem Tag taub geworden, an dem die Sirenen verstummten. Er klopft den Marsch mit zwei Löffeln, und jeder Schlag sitzt. Die Noten gibt er zurück: Er hört ja nicht, wann er einsetzen muss.",
		[3]= "Der Klarinettist ist vor zwei Wintern gestorben. Seine Tochter ist elf und kennt die Stimme durch die Wand, samt den Fehlern. Die Klarinette ist länger als ihre Arme.",
		[4]= "Er trägt die Tuba unterm Arm, den Trichter nach unten, und zieht eine Rußspur hinter sich her.",
		[5]= "Er schaut lange auf das Blatt. „Dafür ist also der Taktstock“, verkündet er dem ganzen Haus und langt auf den Schrank nach seiner Trommel.",
		[6]= "Zuerst sollst du an die Wand klopfen, dreimal. So gab ihr Vater Bescheid, dass er anfängt.",
	},
	choice= {
		[1]= "Ihm ein richtiges Ofenrohr einbauen",
		[2]= "Sagen, dass nur noch er fehlt",
		[3]= "Auf die Noten schreiben: „Auf den Taktstock sehen“",
		[4]= "Sie mitnehmen",
		[5]= "Dann bis um sechs",
		[6]= "Sagen, dass es auf Donnerstag verschoben ist",
	},
},
}
