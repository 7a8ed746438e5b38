return {
blood_van= {
	name= "Die Annahmestelle",
	episode= {
		[1]= "Am Straßenrand ein weißer Lieferwagen und eine Schlange. Für ein Röhrchen Blut gibt es eine Ration. Wessen Streifen blau wird, den bittet man hinein, und die Schlange beneidet ihn. Du weißt, welche Farbe deiner haben wird.",
		[2]= "Die Schwester sieht den Streifen an, dann dich. Der Wächter steht schon von der Stufe auf.",
		[3]= "Die Schwester sitzt lange am Mikroskop. Du bekommst eine zweite Ration und den Rat, keine Pläne zu machen.",
		[4]= "Die Leute hören dich zu Ende an. „Kriegt man da zu essen?“, fragt eine Frau. „Vermutlich“, sagst du. Die Schlange rückt auf.",
		[5]= "Die Schlange ist nicht auseinandergelaufen. Die Leute stehen mit hochgekrempelten Ärmeln da und fragen, wer sie jetzt drannimmt.",
		[6]= "„Ausschuss“, sagt die Schwester zum Wächter und lässt den Streifen in den Eimer fallen. „Wieder eine feuchte Packung.“ Und, ohne aufzublicken: „Der Nächste.“",
	},
	choice= {
		[1]= "Blut spenden",
		[2]= "Das Röhrchen vertauschen",
		[3]= "Der Schlange sagen, wohin der Wagen fährt",
		[4]= "Durch den Wald einen Bogen machen",
		[5]= "Sich wehren",
		[6]= "Leise sagen: „Meine Tochter ist dort“",
	},
},
runaway_donor= {
	name= "Die Ausreißerin",
	episode= {
		[1]= "In einem Rohrdurchlass versteckt sich ein Mädchen im Anstaltskittel. Ihre Armbeugen sind zerstochen wie Fingerhüte. Über die Böschung kommen Männer mit Hund, ohne Eile.",
		[2]= "Als es still ist, sagt sie, geschlagen wird man dort nicht. Es gibt eine Schule und Kompott. Bloß ist sie neunzehn und weiß nicht mehr, wie es ist, wenn es auf einen regnet.",
		[3]= "Der Ranghöhere legt ihr eine Decke um und schreibt dir eine Quittung. Das Mehl gibt es an Ort und Stelle. Sie haben es dabei.",
		[4]= "Eine Katja kennt sie nicht; die Jüngeren sind in einem anderen Trakt. Aber jemand pfeift dort auf zwei Fingern, dass man es über den ganzen Hof hört. So zu pfeifen hast du Katja beigebracht. Beibringen kann das aber jeder.",
	},
	choice= {
		[1]= "Tabak auf die Spur streuen",
		[2]= "Den Hund auf deine Spur locken",
		[3]= "Die Männer auf der Böschung erwarten",
		[4]= "Auf den Durchlass zeigen",
		[5]= "Vorbeigehen",
		[6]= "Ihr Kleidung geben",
		[7]= "Ihr den Weg zur nächsten Siedlung aufzeichnen",
	},
},
donor_village= {
	name= "Die Impfung",
	episode= {
		[1]= "Jedes Kind im Dorf hat einen Kratzer auf der Schulter. Eine Zugezogene macht das, mit ihrem eigenen Blut, aus dem Kopf. Sie hat Sonnenbrand und Schnupfen und erkennt dich zuerst. Für den ganzen Bezirk reicht sie nicht.",
		[2]= "Es ist dieselbe Nadel, und ihre Hände haben es genauso gelernt. Der Unterschied ist, dass sie gefragt hat.",
		[3]= "Jetzt reicht ein Röhrchen für zehn. Sie gibt dir die Ampulle, die sie in der Backe hinausgeschmuggelt hat.",
		[4]= "„Hier bin ich die, die sagt, wann Schluss ist“, antwortet sie. Nach einigem Überlegen gibt sie zu, dass sie es noch nie gesagt hat.",
	},
	choice= {
		[1]= "Den Ärmel hochkrempeln",
		[2]= "Ihr Laborglas und Chemikalien geben",
		[3]= "Fragen, ob sich die Flucht gelohnt hat",
	},
},
ginseng_mark= {
	name= "Die Wurzel",
	episode= {
		[1]= "In der Schlucht wächst Ginseng, umzäunt mit kleinen Stöcken. In eine Zeder ist gekerbt: gefunden von dem und dem, 79, in fünfzehn Jahren graben. Die Zeit ist nicht um. Und der Besitzer kommt, wie es aussieht, auch nicht.",
		[2]= "Die Wurzel sieht aus wie ein Mensch, der mit angezogenen Knien schläft. Die Samen vergräbst du an der Stelle und schlägst eine neue Kerbe.",
		[3]= "Die Hälfte bleibt im Boden. Den Rest kaust du im Gehen. All die Jahre schmecken nach Möhre.",
		[4]= "„Du bist der Vierte“, sagt jemand hinter dir. Ein alter Mann senkt das Gewehr und lädt dich zum Essen ein. Nach den ersten drei erkundigst du dich nicht.",
		[5]= "Du jätest drum herum. Ein paar Jahre sind nicht so lang, und aufgehalten werden kann man überall.",
	},
	choice= {
		[1]= "Die Wurzel Härchen für Härchen ausgraben",
		[2]= "Die Wurzel herausziehen",
		[3]= "Die Stöcke gerade rücken",
	},
},
salmon_run= {
	name= "Der Lachszug",
	episode= {
		[1]= "Die Lachse ziehen so dicht, dass ein Ruder darin stehen bliebe. Weiter oben ist eine Brücke eingestürzt, und der ganze Fluss schlägt gegen Beton. An den Ufern sitzen Bären, zu satt, um sich zu rühren.",
		[2]= "Der ganze Fluss setzt sich auf einmal in Bewegung. Der nächste Bär sieht aufs leere Wasser, dann auf dich, kann aber nicht aufstehen.",
		[3]= "Die Lücke ist zwei Hände breit. Die Lachse schwimmen einzeln hindurch und streifen deine Beine. In vier Jahren kommen andere zurück.",
		[4]= "Das Salz ist alle, bevor man dem Fluss einen Unterschied ansieht.",
		[5]= "Ein Bär rückt zur Seite, um dir Platz zu machen.",
	},
	choice= {
		[1]= "Den Stau sprengen",
		[2]= "Eine Lücke von Hand freiräumen",
		[3]= "Einsalzen, was geht",
		[4]= "Zwei fürs Abendbrot nehmen",
	},
},
foreign_boat= {
	name= "Vom anderen Ufer",
	episode= {
		[1]= "Auf dem Kies liegt ein fremdes Boot. Ein Mann in Orange verbeugt sich und entfaltet eine Weltkarte. Fast alles darauf ist durchgestrichen. Er zeigt auf dein Land und hält dir einen Stift hin.",
		[2]= "Ab Murmansk setzt du Punkte, und der Stift muss gespitzt werden. Er zählt sie, verzählt sich und setzt sich auf den Kies.",
		[3]= "Er sieht auf das Kreuz, dann auf dich, und du lebst. Mit dem Radiergummi macht er ein kleines Fenster, da, wo du stehst.",
		[4]= "Der Motor ist so gut gebaut, dass man sich die Hände waschen möchte. Der Fehler ist der übliche. Jeder flucht in seiner Sprache, und ihr versteht euch ausgezeichnet.",
	},
	choice= {
		[2]= "Alle Menschen markieren, denen du begegnet bist",
		[3]= "Das Land durchstreichen, damit keiner kommt",
		[4]= "Nach seinem Motor sehen",
	},
},
crewless_train= {
	name= "Der Sonderzug",
	episode= {
		[1]= "Auf einem Ausweichgleis steht eine Lok mit einem Waggon. Der Führerstand ist leer, die Relais klicken von selbst. Die Waggontür hat ein Buchstabenschloss. Noch steht das Signal auf Rot.",
		[2]= "Ein Kühlwagen. Gestelle voller Ampullen, auf jedem der Name einer Siedlung und die Zahl ihrer Kinder. Das Signal springt um.",
		[3]= "Die Automatik hält die Strecke für besetzt und wartet. Du nimmst das Reserveaggregat und lässt das Hauptaggregat da. Beim Anfahren pfeift der Zug, wie es die Vorschrift will.",
		[4]= "Dein Name steht da, groß, mit Kohle, und darunter: „Ich komme“. Der Waggon fährt nach Osten. Irgendwer muss ihn dort waschen.",
		[5]= "Du springst, als der Zug schon rollt. Am Gestell steht „Jerofei Pawlowitsch, 3“.",
	},
	choice= {
		[1]= "Den Waggon öffnen",
		[2]= "Schienen kurzschließen, sich Zeit lassen",
		[3]= "Deinen Nachnamen an die Seite schreiben",
		[4]= "Zurücktreten",
		[5]= "Ein Gestell greifen",
		[6]= "Den Waggon fest verschließen",
	},
},
smoke_beekeeper= {
	name= "Der Imker",
	episode= {
		[1]= "Ein Mann mit Taucherhelm führt eine Biene am Seil. Sie hat einen Flügel verloren, und die eigenen Leute haben sie hinausgeworfen. Jetzt sind die eigenen Leute hinter ihr her; man hört das Summen.",
		[2]= "Der Imker geht zwischen den Gefallenen umher und dreht jede Biene richtig herum. Vor dem Krieg hatte er vierzig Stöcke, er kennt es nicht anders.",
		[3]= "Der Schwarm zieht über den Rauch hinweg. Die Biene putzt sich die Fühler und dann, nach einigem Überlegen, deinen Ärmel.",
		[4]= "Die Biene geht dem Schwarm selbst entgegen. Es dauert eine Minute, und die Menschen lässt er in Ruhe. Der Imker wickelt das Seil auf und behält den Helm auf.",
	},
	choice= {
		[2]= "Sich zu ihm stellen",
		[3]= "Ein Qualmfeuer anzünden",
		[4]= "Das Seil kappen",
		[5]= "Dem Schwarm aus dem Weg gehen",
	},
},
list_clerk= {
	name= "Der Schreiber",
	episode= {
		[1]= "Am Straßenrand sitzt ein älterer Mann mit Aktentasche. Progress hat ihn pensioniert. Sieben Jahre trug er die Namen ein, und jetzt geht er die Adressen ab und entschuldigt sich. Bisher war keiner da.",
		[2]= "Die Seite findet er sofort. Er steht auf, knöpft die Jacke zu und sagt, was er vorbereitet hat. Es dauert etwa zwanzig Sekunden. Dann steht er da.",
		[3]= "Er findet seine Brille, dankt dir und macht einen Haken. Bis zum Abend tut dir die Hand weh, und sonst ändert sich nichts.",
		[4]= "„Einer“, sagt er und sieht, wie dick das Buch ist. Du rätst ihm, bis zum Ural an der Bahn zu bleiben.",
		[5]= "Das Buch und seine Abfindung. Er bittet dich, die Abfindung zu nehmen; sie war ihm die ganze Zeit im Weg.",
	},
	choice= {
		[1]= "Deine Adresse nennen",
		[2]= "Fragen, was in der Tasche ist",
		[3]= "Die Adresse für sich behalten",
		[4]= "Ihn schlagen",
		[5]= "Ihm Zwieback für den Weg geben",
		[6]= "Beim Haken unterschreiben",
	},
},
shop_wagon= {
	name= "Waren und Ersatzteile",
	episode= {
		[1]= "Am Haltepunkt steht ein Verkaufswagen mit heruntergeklapptem Trittbrett. Der Tunnel am See ist gleich hinter ihm eingestürzt, niemand konnte ihn zur Inventur rufen, und so fährt er noch immer seine Runde. „Ich halte, wo jemand geht.“ Die Verkäuferin nickt zu den Schienen hin. „Das hört man.“",
		[2]= "„Lebensmittelkarten. An der Linie schneiden.“",
		[3]= "„Auf die Waage damit. Rubel und Muttern auch: Irgendwann fährt wieder jemand nach Westen.“",
		[4]= "„Ich kann nicht weg vom Kessel“, sagt der Lokführer. Also gibt er Reparaturen in Schachteln aus: Teile, Öl und eine Zeichnung der Schraube, die übrig bleibt.",
	},
	choice= {
		[1]= "Ansehen, was im Regal steht",
		[2]= "Etwas auf die Waage legen",
		[3]= "Den Lokführer nach Reparaturen fragen",
	},
},
}
