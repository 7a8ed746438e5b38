return {
ice_lorry= {
	name= "Unterm Eis",
	episode= {
		[1]= "Das Eis ist klar, und darunter steht ein Laster. Die Kisten auf der Ladefläche liegen einen Meter tief. Überm Fahrerhaus ist das Eis dunkler und tickt.",
		[2]= "Die Kiste kommt nur schwer herauf. Geladen war, wie sich zeigt, Dosenfisch. Unterwegs zu einem See.",
		[3]= "Bei der zweiten Dose wird dein Arm taub. Der Fahrer sieht ohne Vorwurf durch die Scheibe.",
		[4]= "Die dünne Stelle reichte weiter, als du dachtest. Deine Kleider sind steif, bevor du am Ufer bist.",
	},
	choice= {
		[1]= "Sich anseilen und von der Seite hacken",
		[2]= "Das Eis aufbrechen, wo es dünn ist",
		[3]= "Weitergehen",
	},
},
fir_by_road= {
	name= "Der Baum",
	episode= {
		[1]= "Eine Tanne am Weg ist mit Patronenhülsen und Deckeln behängt. Daneben stampft ein Mann mit Wattebart. „Sie bringen meine Tochter“, sagt er. „Und die erkennt mich an den Stiefeln. Hilf mir aus.“",
		[2]= "Sie ist fünf. Sie sagt ihr Gedicht bis zum Ende auf und wartet. In dem Sack, den man dir gab, ist, wie sich zeigt, eine einzige Möhre.",
		[3]= "„Warum weint Väterchen Frost?“ – „Er taut“, sagt ihr Vater.",
		[4]= "Eine Möhre hatte sie sich gewünscht. Du hast es nicht eilig, den Bart abzunehmen.",
	},
	choice= {
		[1]= "Den Bart anlegen",
		[2]= "Sagen, dass du das nicht kannst",
		[3]= "Eigenen Zucker dazulegen",
		[4]= "Die Möhre überreichen",
	},
},
shared_roof= {
	name= "Unter der Brücke",
	episode= {
		[1]= "Vorm Wolkenbruch duckst du dich unter eine Brücke. Ein Mann mit abgesägter Flinte ist schon da, ganz klar ein Straßenräuber. Der trockene Boden reicht genau für zwei. „Bis der Regen aufhört“, sagt er.",
		[2]= "Er war früher Werklehrer. Eine Stunde vergeht, und keiner von euch streckt die Hand hinaus, um zu sehen, ob es noch regnet.",
		[3]= "Der Regen lässt nach. Er seufzt und pfeift nach seinen Freunden.",
		[4]= "Es fängt wieder an zu nieseln. Fünf Minuten noch, und es hätte gereicht.",
	},
	choice= {
		[1]= "Ihm Tabak anbieten",
		[2]= "Schweigend dasitzen",
		[3]= "Lieber nass werden",
		[4]= "Kämpfen",
		[5]= "Fliehen",
	},
},
ball_lightning= {
	name= "Die Kugel",
	episode= {
		[1]= "Nach einem Donnerschlag tropft eine leuchtende Kugel, groß wie eine Faust, von einem Draht. Gegen den Wind schwebt sie auf dich zu und interessiert sich für das Eisen in deinem Rucksack.",
		[2]= "Sie geht um dich herum wie ein Kunde um die Ware und treibt davon. Deine Haare legen sich nur langsam.",
		[3]= "Ein Knall. Du liegst in einer Pfütze, und ein Stiefel steht allein da.",
		[4]= "Die Kugel setzt dem Schrott nach wie ein Welpe. Im Sand bleibt ein Fladen aus Glas.",
	},
	choice= {
		[1]= "Den Atem anhalten",
		[2]= "Etwas Schrott zur Seite werfen",
	},
},
sun_struck= {
	name= "Die Scheibe",
	episode= {
		[1]= "Ein Mann trägt eine Fensterscheibe auf dem Rücken durch die Hitze, unzerbrochen. Neun Tage trägt er sie schon, für seine Frau. Er schwitzt nicht mehr und redet wirr.",
		[2]= "Den Schatten überlässt er der Scheibe. Seit sieben Jahren haben sie eine Rinderblase im Fenster, und seine Frau sieht gern, wer kommt.",
		[3]= "Du bringst die Scheibe hin. Seine Frau sieht euch beide durch das Glas an, das noch keinen Rahmen hat, und sagt: „Sie kommen.“",
		[4]= "Direkt am Tor knickst du um. Er sucht das größte Stück heraus. „Fürs Oberlicht reicht es“, sagt er.",
	},
	choice= {
		[1]= "Ihm Wasser und einen Schattenplatz geben",
		[2]= "Ihm die Scheibe tragen",
		[3]= "Beiseitetreten",
	},
},
mushroom_lady= {
	name= "Die Pilzsammlerin",
	episode= {
		[1]= "Eine alte Frau hat auf einem Schal Pilze in zwei Haufen ausgelegt. „Das sind die von vorm Krieg, und das sind die neuen. Die neuen hab ich selbst nicht probiert, aber man sollte es wissen.“ Sie sieht dich hoffnungsvoll an.",
		[2]= "Eine halbe Stunde beobachtet sie deine Pupillen, dann macht sie einen Knoten in den Schal: essbar.",
		[3]= "„Aha“, sagt sie. Das Gegenmittel hat sie bereit.",
		[4]= "Aus dem Vorkriegshaufen nimmst du zwei Giftpilze. Sie isst sie seit vierzig Jahren und ist beleidigt.",
	},
	choice= {
		[1]= "Einen neuen probieren",
		[2]= "Den Haufen selbst sortieren",
		[4]= "Sich mit dem Magen herausreden",
	},
},
ski_track= {
	name= "Die Skispur",
	episode= {
		[1]= "Eine Skispur schwankt und endet bei einem Mann mit einem Ski und einem Gelenk zu viel im Schienbein. Auf dem Rücken hat er eine Kanne. „Sauerteig“, sagt er. „Für die ganze Siedlung. Wenn er einfriert, gibt's kein Brot.“",
		[2]= "Den ganzen Weg hält er die Kanne im Mantel und fragt nicht „ist es weit“, sondern „ist er warm“.",
		[3]= "Der Sauerteig kommt auf den Ofen und wird zugedeckt. Den Mann holen sie sofort, aber es ist weit.",
	},
	choice= {
		[1]= "Einen Schleppschlitten bauen",
		[2]= "Mann und Kanne tragen",
		[3]= "Die Kanne nehmen und Leute schicken",
	},
},
baker_summer= {
	name= "Der Sauerteig",
	episode= {
		[1]= "Ein Mann mit einer Kanne kommt angehinkt. Das Bein ist krumm verheilt. Er bringt Sauerteig in die Dörfer, und überall heißt der jetzt Mechaniker: nicht totzukriegen, und er sagt nie ein Wort.",
		[2]= "Ihr backt am Weg in einem Eimer. Der Geruch lockt einen Mann mit Gewehr aus dem Wald, und er stellt sich an.",
		[3]= "„Es sagt das Wetter voraus“, meint er und bricht dir die Kruste ab.",
	},
	choice= {
		[1]= "Teig ansetzen",
		[2]= "Nach dem Bein fragen",
	},
},
aurora_radio= {
	name= "Der Empfang",
	episode= {
		[1]= "Im Schnee sitzt ein Mann mit Kopfhörern, die Antenne an einen Drachen gebunden. Wenn der Himmel geleuchtet hat, sagt er, hört man manchmal die andere Seite der Erde. Seine Batterie geht zur Neige.",
		[2]= "Er gibt dir eine Hörmuschel. Eine Frau zählt in einer unbekannten Sprache etwas auf. Der Stimme nach ist es ein Rezept.",
		[3]= "Nur Knistern. „Aber was für eins“, sagt er. „Das ist nicht unseres.“",
	},
	choice= {
		[1]= "Ihm eine Batterie geben",
		[2]= "Die alte Batterie unterm Arm wärmen",
		[3]= "In Bewegung bleiben",
	},
},
}
