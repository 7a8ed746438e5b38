return {
buried_alive= {
	name= "Bis zum Hals",
	episode= {
		[1]= "Aus einer Abraumhalde ragt ein Kopf mit blauen Kohlepunkten. „Mein Trupp hat mich eingegraben“, sagt er. „Weil ich einen Goldklumpen versteckt hab. Stimmt ja auch, hab ich.“ Ein Rabe sitzt schon daneben.",
		[2]= "Wie sich zeigt, hat er den Klumpen geschluckt und kann ihn gerade nicht hergeben. Er verspricht es für später.",
		[3]= "„So haben die auch angefangen“, sagt der Kopf und schließt die Augen.",
	},
	choice= {
		[1]= "Ihn ausgraben",
		[2]= "Mit den Händen graben",
		[3]= "Erst fragen, wo der Klumpen ist",
		[4]= "Den Raben verjagen und gehen",
	},
},
miner_repays= {
	name= "Der Goldsucher",
	episode= {
		[1]= "Ein Mann mit blauen Punkten im Gesicht wäscht in einem Bach Gold. Mit Körper erkennst du ihn nicht gleich. „Der Klumpen ist durch“, sagt er. „Ich hab ihn gewaschen. Er liegt für dich bereit.“",
		[2]= "Die Streichholzschachtel wiegt so viel wie ein Bügeleisen. Zu kaufen gibt es dafür nichts, aber er hat sich Mühe gegeben.",
		[3]= "Vier Stunden im Eiswasser. Den Klumpen, den du findest, hat er hineingelegt, und keiner von euch erwähnt es.",
	},
	choice= {
		[1]= "Ihn nehmen",
		[2]= "Sagen, dass du es lieber lernen willst",
	},
},
shell_town= {
	name= "Zahltag",
	episode= {
		[1]= "Ein paar Frauen schieben eine Karre Bügeleisen aus einem Werk: Der Direktor zahlt den Lohn noch immer in Erzeugnissen. Für Bügeleisen gibt keiner mehr Brot. Du siehst aus wie einer, der mal ein ernstes Wort reden könnte.",
		[2]= "Im Safe des Direktors sind Mehl und weitere Bügeleisen. Sich selbst hat er genauso bezahlt, nur besser.",
		[3]= "Der Direktor wendet ein, das stehe nicht im Katalog. Eingetragen wird die Pflugschar als „Bügeleisen, Feldausführung“.",
		[4]= "Es ist ihr erster Verkauf seit zwei Jahren. Du bekommst eine Garantie.",
	},
	choice= {
		[1]= "Mit den Wachen des Direktors ein ernstes Wort reden",
		[2]= "Ihnen zeigen, wie man Pflugscharen gießt",
		[3]= "Ein Bügeleisen kaufen",
	},
},
salt_well= {
	name= "Der Brunnen",
	episode= {
		[1]= "Auf beiden Seiten eines Steppenbrunnens stehen zwei Familien mit Gewehren. Die eine hat einen Eimer, die andere ein Seil. Sie stehen seit gestern da.",
		[2]= "Man einigt sich darauf, dass keine Seite nachgegeben hat; beide haben einem Fremden etwas geliehen. Du ziehst vierzig Eimer herauf.",
		[3]= "Du trinkst in völliger Stille. Dein Seil nehmen sie dir gemeinsam ab, das Erste, was sie zusammen getan haben.",
	},
	choice= {
		[1]= "Hin- und hergehen und zureden",
		[2]= "Mit eigenem Seil und Eimer schöpfen",
		[3]= "Sich heraushalten",
	},
},
wild_horses= {
	name= "Die Herde",
	episode= {
		[1]= "Eine Stute ist hinter der Herde zurückgeblieben und schleift eine Rolle Stacheldraht mit. Ihr Fohlen läuft im Kreis. Über den Kamm kommen Wölfe, ohne Eile.",
		[2]= "Während du mit den Wölfen beschäftigt bist, reißt die Stute sich allein los. Du bekommst den Draht.",
		[3]= "Du erzählst ihr alles, was du über Dieselmotoren noch weißt. Sie hört zu und steht still.",
		[4]= "Du löst die letzte Windung, und sie dankt es dir mit dem Hinterhuf.",
		[5]= "Es ist viel Fleisch. Das Fohlen folgt dir noch lange. Du riechst nach seiner Mutter.",
	},
	choice= {
		[1]= "Sich dazwischenstellen",
		[2]= "Hingehen und sie losmachen",
		[3]= "Vor den Wölfen da sein",
	},
},
model_town= {
	name= "Die Mustersiedlung",
	episode= {
		[1]= "Eine Straße mit heilen Häusern, an den Fenstern Leute. Du winkst, bevor du begreifst: Es ist ein Testgelände, und das sind Puppen. Eine davon, an einem Tisch, blinzelt.",
		[2]= "Der Lebende stellt dir seine Frau und deren Mutter vor. Er weiß, dass sie aus Pappmaché sind. „Aber ihnen kann nichts passieren“, sagt er und tut allen auf.",
		[3]= "Für den Versuch bekamen die Puppen echte Dosen. Während du ein Familienoberhaupt ausziehst, versucht der am Tisch, nicht zu blinzeln.",
	},
	choice= {
		[1]= "Sie alle der Reihe nach begrüßen",
		[2]= "Die Häuser durchsuchen",
	},
},
silo_hatch= {
	name= "Die Anlage",
	episode= {
		[1]= "Mitten im Nirgendwo liegt ein Betondeckel, beiseitegeschoben. Das Silo ist leer. Daneben ist eine Tür mit Buchstabenschloss, und auf der Tür steht mit Kreide: „Verzeiht uns.“",
		[2]= "Zwei Stühle und zwei Schlüssel, beide umgedreht. Die Vorräte reichten für sechs Monate. Eine Ration ist geöffnet.",
		[3]= "Die Wände sind zu Glas geschmolzen. Vom Grund aus ist der Himmel groß wie eine Münze, und ein Vogel durchquert ihn.",
	},
	choice= {
		[1]= "Die Buchstaben herausfinden",
		[2]= "Sich ins Silo abseilen",
		[3]= "Weitergehen",
	},
},
locust_day= {
	name= "Heuschrecken",
	episode= {
		[1]= "Der Himmel raschelt. Eine Familie rennt mit Laken über ihr Feld und jammert. Nur der Großvater rennt nicht. Er heizt den Ofen an und holt alle Bleche hervor.",
		[2]= "Du rettest ein Stück, groß wie ein Bett. Als Saatgut reicht es.",
		[3]= "Es werden elf Säcke Heuschrecken. „Vom Weizen wären es sechs geworden“, sagt er.",
	},
	choice= {
		[1]= "Mit einem Laken rennen",
		[2]= "Dem Großvater helfen",
		[3]= "Es mit geschlossenem Mund abwarten",
	},
},
eleven_minutes= {
	name= "Elf Minuten",
	episode= {
		[1]= "Mitten in der Steppe steht ein Hubschrauber, sauber gewaschen. „Der Treibstoff reicht für elf Minuten“, sagt der Pilot. „Ich habe alles ausgerechnet. In elf Minuten kommt man von hier nirgendwohin.“",
		[2]= "Auf der Karte ist ein Kreis, so groß wie eine Untertasse, und darin Steppe. Einen Fingerbreit weiter ist ein Dorf unterstrichen. „Mein Bruder“, sagt er. „Vierzehn Minuten.“",
		[3]= "Die Filter sind sauber, jetzt würde er anspringen. Leichter macht es das für den Piloten nicht.",
		[4]= "Du lässt den Treibstoff in Kanister ab. Der Pilot sieht zu, wie die Nadel fällt, und sein Gesicht glättet sich.",
		[5]= "Elf Minuten lang dröhnt der Hubschrauber, ohne sich vom Fleck zu rühren. Dann ist es still, und du siehst Leute aus Gräben und Erdhütten aufstehen, einen Kilometer voneinander entfernt. Jeder hat gedacht, er wäre hier der Einzige.",
		[6]= "Er sieht dich an. Darauf ist er nie gekommen: Er ist Pilot. Du bleibst mit Eimer und Lappen zurück und zählst. In der elften Minute hört das Geräusch auf, sanft, wie es sich gehört.",
	},
	choice= {
		[1]= "Fragen, wohin er muss",
		[2]= "Sich den Motor ansehen",
		[3]= "Büchsenfleisch gegen Treibstoff tauschen",
		[4]= "Weiterziehen",
		[5]= "Den Motor anlassen und am Boden bleiben",
		[6]= "Sagen, dass man drei Minuten zu Fuß gehen kann",
	},
},
}
