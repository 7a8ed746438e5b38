return {
weather_observer= {
	name= "Die Ablesung",
	episode= {
		[1]= "Eine alte Frau liest die Geräte in einer Wetterhütte ab. Der Sender ist seit sieben Jahren tot, aber das Buch hat keine Lücke. Die Windfahne klemmt, und auf den Mast kommt die Alte nicht mehr hinauf.",
		[2]= "Die Fahne schwingt herum. „Nordwest“, sagt sie. „Das hab ich immer eingetragen.“",
		[3]= "Du machst die Fahne wieder gängig, und auf dem Weg nach unten bricht eine Sprosse. Unter „Besondere Erscheinungen“ kommt ein Eintrag dazu.",
		[4]= "Sie findet die Seite. „Nacht, minus vier. Zug nach Süden, ohne Licht. Gesang aus einem Waggon. Sicht gut.“",
		[5]= "Du musst für die Vorhersage unterschreiben. Dein Name ist der erste auf der Seite.",
	},
	choice= {
		[1]= "Hinaufklettern",
		[2]= "Nach dem Herbst dreiundachtzig fragen",
		[3]= "Sie machen lassen",
		[4]= "Nach der Vorhersage fragen",
	},
	forecast= "Wind Nordwest, mäßig. Bedeckt, zeitweise Regen. Ab dem ersten Schnee Frost bis zum Frühjahr. Personen auf den Straßen wird geraten, Brennholz mitzuführen.",
},
beached_whale= {
	name= "Der Wal",
	episode= {
		[1]= "Auf der Sandbank liegt ein Wal, und nicht erst seit gestern. Die Seite ist gebläht und knarrt ein wenig. Die Möwen sitzen in gehörigem Abstand und warten auf etwas.",
		[2]= "Unter der Haut ist der Speck eine Handbreit dick. Essen kann man ihn nur mit zugehaltener Nase, aber er brennt gleichmäßig.",
		[3]= "Der Wal atmet ein letztes Mal aus, etwa drei Minuten lang. Danach geht es mit den Händen.",
		[4]= "Jetzt weißt du, worauf die Möwen gewartet haben. Du wäschst dich im Meer.",
	},
	choice= {
		[1]= "Vom Schwanz her schneiden, Stück für Stück",
		[2]= "Die Seite mit einem Stock anstechen",
		[3]= "Es machen wie die Möwen",
	},
},
herder_count= {
	name= "Die Staatsherde",
	episode= {
		[1]= "Ein Hirte treibt vierzig Rentiere. Eins lahmt. „Man müsste es schlachten“, sagt er, „aber sie gehören dem Staatsgut. Da braucht es einen Bericht und zwei Unterschriften. Und ich bin allein.“",
		[2]= "Er steckt den Bericht zu den anderen in den Mantel. Dem Viehinspektor steht eine Rentierschulter zu.",
		[3]= "Im Huf steckte ein Stück Draht. Also kein Fleisch, für keinen von euch. Er fragt, in welche Richtung du gehst.",
		[4]= "„Ich weiß“, sagt er. „Aber wenn es meine sind, hab ich sie bis zum Frühjahr aufgegessen.“",
	},
	choice= {
		[1]= "Als Viehinspektor unterschreiben",
		[2]= "Nach dem Bein sehen und es verbinden",
		[3]= "Ihm sagen, dass es kein Staatsgut mehr gibt",
	},
},
herder_sledge= {
	name= "Der Schlitten",
	episode= {
		[1]= "Ein Rentiergespann holt dich ein. Das Leittier schont ein Vorderbein. „Dir wurde eine Prämie zuerkannt“, sagt der Hirte. „Ich hab sie selbst ausgestellt. Such dir was aus.“",
		[2]= "Du unterschreibst das Blatt. Der einzige Eintrag über deinem betrifft Wölfe, mit einem Minus.",
		[3]= "Er gibt dir zu essen und sitzt bei dir, während du schläfst. Dass jemand für dich Wache hielt, ist lange her.",
	},
	choice= {
		[1]= "Die Felle nehmen",
		[2]= "Lieber auf dem Schlitten schlafen",
	},
},
horned_mine= {
	name= "Die mit den Hörnern",
	episode= {
		[1]= "Die Brandung rollt eine Seemine über den Kies. In ihrem Kabel hat sich ein Netz verfangen, und im Netz zappeln Fische.",
		[2]= "Sieben Sekunden pro Fisch. Beim vierten merkst du, dass du laut zählst, und lässt es gut sein.",
		[3]= "Eine Welle kommt außer der Reihe. Die Mine rollt dir über den Fuß, stößt mit einem Horn an einen Felsen und tut nichts.",
		[4]= "Drin sind Sand und ein Schild „Übung“. Die Hände zittern dir trotzdem bis zum Abend.",
	},
	choice= {
		[1]= "Zwischen den Wellen nach Fischen greifen",
		[2]= "Auf Ebbe warten und die Mine öffnen",
		[3]= "Hinter die Landzunge gehen",
	},
},
bus_stop= {
	name= "Die Bushaltestelle",
	episode= {
		[1]= "An einer Bushaltestelle sitzt ein alter Mann mit Koffer. „Nicht auf der Fahrbahn stehen“, sagt er. Durch die Fahrbahn wächst eine Birke.",
		[2]= "„Ich bin nicht blöd“, sagt er nach einer Stunde. „Bloß ist meine Frau noch im ganzen Haus, und hier haben wir nie gesessen.“",
		[3]= "„Werktags nicht“, stimmt er zu. „Und was ist heute?“ Du weißt es nicht.",
		[4]= "Er lässt dir den Vortritt. Er bringt ein Glas heraus und die Stricknadeln seiner Frau. „Nimm sie. Sie liegen ja nur da.“",
	},
	choice= {
		[1]= "Sich setzen und mit ihm warten",
		[2]= "Ihm sagen, dass der Bus nicht kommt",
		[3]= "Ihm den Koffer nach Hause tragen",
		[4]= "Sich verabschieden",
	},
},
sailor_walk= {
	name= "Der Matrose",
	episode= {
		[1]= "Ein Mann im Seemannsmantel kommt dir entgegen, weiß wie ein Kartoffelkeim. Sieben Jahre saß er in einem unterirdischen Stützpunkt, gestern kam er heraus. „Wer hat gewonnen?“, fragt er.",
		[2]= "Er sieht sich in der Tundra um und nickt. Er gibt dir seine Rationen. Wenn wir gewonnen haben, bekommt er in der Stadt zu essen.",
		[3]= "Er hört es im Stehen. Dann fragt er, welche Pilze man essen kann, und schreibt es sich auf die Hand.",
		[4]= "Er trinkt und sieht dich an, deine Stiefel, die Straße. Er fragt nicht noch einmal.",
	},
	choice= {
		[1]= "„Wir“ sagen",
		[2]= "Ihm sagen, wie es ist",
		[3]= "Ihm zuerst Wasser geben",
	},
},
cloudberry_bog= {
	name= "Die Beerenstelle",
	episode= {
		[1]= "Hinter einem Streifen leuchtend grünen Mooses sind die Bülten rot von Moosbeeren. Auf halbem Weg steht ein Eimer, voll. Der Besitzer ist nicht zu sehen.",
		[2]= "Das Moos schwankt, aber es hält. Neben dem Eimer schwimmt eine Mütze. Den Eimer lässt du stehen, für den Nächsten.",
		[3]= "Du ziehst den Eimer am Henkel. Unten lässt etwas nur langsam los.",
		[4]= "Bis zur Brust, sofort. Eine Stunde brauchst du, um herauszukommen, und danach siehst du den Eimer lange an.",
	},
	choice= {
		[1]= "Einen Steg legen",
		[2]= "Bis zum Eimer kriechen",
		[3]= "Über die Krüppelkiefern gehen",
		[4]= "Ohne auskommen",
	},
},
first_dogs= {
	name= "Gesellschaft",
	episode= {
		[1]= "Seit dem Morgen sind zwei Hunde hinter dir. Wenn du stehen bleibst, setzen sie sich. Jedes Mal sitzen sie näher.",
		[2]= "Einer trägt ein Stück Seil. Geknotet hat es ein Besitzer, mit einer Schlaufe, damit es nicht scheuert.",
		[3]= "Die Frage, wer welchen bekommt, beschäftigt sie für den Rest des Tages.",
		[4]= "An einem Kilometerstein bleiben sie zurück. Hier endet offenbar ihr Revier.",
	},
	choice= {
		[1]= "Kämpfen, solange die Stelle günstig ist",
		[2]= "Einen großen und einen kleinen Knochen werfen",
		[3]= "Weitergehen, ohne anzuhalten",
	},
},
road_hut= {
	name= "Die Fallenstellerhütte",
	episode= {
		[1]= "Die Tür ist mit einem Pfahl verkeilt. Auf dem Tisch Streichhölzer, Salz und Grütze und an der Wand mit Kohle: „Nimm was, lass was da.“ Darunter eine Reihe Striche.",
		[2]= "Du schichtest das Kleinholz so, dass es sich mit einem Streichholz und steifen Fingern anzünden lässt. Du machst einen Strich dazu.",
		[3]= "Die Schindeln sitzen schief, aber es tropft nicht mehr. Du machst einen Strich dazu.",
		[4]= "Es sieht keiner. Die Tür verkeilst du, wie sie war.",
	},
	choice= {
		[1]= "Sich satt essen und Brennholz dalassen",
		[2]= "Sich satt essen und das Dach flicken",
		[3]= "Alles nehmen",
	},
},
drift_timber= {
	name= "Das Kreuz",
	episode= {
		[1]= "Auf einer kahlen Anhöhe steht ein Seefahrerkreuz, dreimal so hoch wie du, das einzige Holz im Umkreis eines Tagesmarschs. Es steht schief. Jemand hat es unten mit der Axt versucht und aufgegeben.",
		[2]= "Unter den Steinen liegt eine Dose: „Für den, der es aufrichtet“. Nach den Daten im Deckel bist du der Fünfte in zweihundert Jahren.",
		[3]= "Ausgezeichnetes Brennholz. Ein Stück weiter blickst du zurück, um dich daran zu orientieren, und da ist nichts mehr.",
		[4]= "Das hohe Ende des schrägen Balkens zeigt nach Norden. Du willst in die andere Richtung.",
	},
	choice= {
		[1]= "Es aufrichten und mit Steinen befestigen",
		[2]= "Es vollends umhauen",
		[3]= "Sehen, wohin es zeigt",
	},
},
warm_beacon= {
	name= "Ein warmes Plätzchen",
	episode= {
		[1]= "An einem Seezeichen liegt ein geripptes Fass, und ringsum ist der Boden trocken und warm. Ein Landstreicher räkelt sich daran. „Setz dich“, sagt er. „Zweite Woche, und es will nie Holz.“",
		[2]= "Er wehrt sich, dann übergibt er sich, dann hört er zu. Solche Geräte hast du früher gewartet.",
		[3]= "Der Rauch lockt ihn her. Bei einem Feuer gibt es immerhin etwas anzusehen.",
		[4]= "Du weißt, was das ist; solche Geräte hast du früher gewartet. Aber es tut dem Rücken so gut.",
	},
	choice= {
		[1]= "Ihn wegzerren",
		[2]= "Weit weg ein Feuer machen und ihn rufen",
		[3]= "Sich eine Minute wärmen",
		[4]= "Ihm zurufen, was das ist, und gehen",
	},
},
}
