return {
job_place_stash= {
	name= "Drei Birken",
	episode= {
		[1]= "Drei Birken, ein Stein, zehn Schritte vom Stein. Hier wurde schon gegraben. Die letzte Kiste wurde gefunden, und zwar von den Falschen.",
		[2]= "Du legst die Kiste ins alte Loch. Zweimal an derselben Stelle sucht keiner, so heißt es jedenfalls.",
		[3]= "Du gräbst direkt unterm Stein ein neues Loch und lässt im alten eine leere Dose zurück. Sollen sie die finden und zufrieden sein.",
	},
	choice= {
		[1]= "Die Kiste an der genannten Stelle vergraben",
		[2]= "Ein neues Loch graben",
	},
},
job_take_stash= {
	name= "Der Keller",
	episode= {
		[1]= "Vom Haus ist nur der Ofen übrig. Laut Zeichnung liegt der Keller links, aber darüber steht jetzt ein Unterstand, und im Unterstand hustet jemand.",
		[2]= "Die Kiste ist heil. Eine Frau und zwei Kinder haben einen Meter darüber überwintert und Rinde gegessen. Sie sieht zu, wie du die Erde vom Deckel wischst.",
		[3]= "Die Frau hilft dir, die Kiste zu schultern.",
		[4]= "Du lässt ihr die Kiste und nimmst nur das Foto, das obenauf lag. Das war es wohl, worum es deinem Auftraggeber ging.",
	},
	choice= {
		[1]= "In den Keller hinabsteigen",
		[2]= "Die Kiste nehmen",
		[3]= "Die Kiste dalassen",
	},
},
job_camp_supply= {
	name= "Der Holzschlag",
	episode= {
		[1]= "Um einen Topf kochendes Wasser sitzen sechs Männer. Der Vorarbeiter hält die Laufgewichtswaage bereit. Im Frachtbrief stehen drei Kilo Salz, aber der Beutel ist nass geworden und ausgelaufen.",
		[2]= "Der Vorarbeiter schreibt „Schwund“ und unterschreibt. Die Grütze ist im Topf, bevor die Unterschrift trocken ist.",
		[3]= "Das Gewicht stimmt. Der Vorarbeiter hat gesehen, woher der Rest kam, und stellt dir die erste Schüssel hin.",
	},
	choice= {
		[1]= "Die Lieferung übergeben, wie sie ist",
		[2]= "Mit eigenem Salz auffüllen",
	},
},
job_comrade_in_trouble= {
	name= "Die Jägerhütte",
	episode= {
		[1]= "Die Hüttentür ist von innen verkeilt. Auf der Schwelle liegt ordentlich ein Bündel: ein Becher, ein Rasiermesser, ein Zettel.",
		[2]= "Er lebt. Das Bein, das in der Falle war, ist bis zum Knie schwarz. „Nimm die Sachen“, sagt er. „Was will sie mit einem Einbeinigen?“",
		[3]= "Du lässt ihm Wasser da und schließt die Tür. Du hörst, wie er sie wieder verkeilt.",
		[4]= "Auf einer Trage schleifst du ihn zur Straße, und er verflucht dich den ganzen Weg. Von da nimmt ihn ein Fuhrmann mit. Sein Rasiermesser will er zurück.",
	},
	choice= {
		[1]= "Die Tür aufbrechen",
		[2]= "Das Bündel nehmen",
		[3]= "Ihn zur Straße schleifen",
	},
},
job_line_break= {
	name= "Der Leitungsbruch",
	episode= {
		[1]= "Es liegt am Draht. Zwanzig Meter sind herausgeschnitten, und gleich daneben trocknet Wäsche darauf. Die Besitzerin steht mit der Ofengabel dabei.",
		[2]= "Du nimmst die Wäsche ab, legst sie gefaltet auf einen Baumstumpf und steigst auf den Mast. Sofort schreit es im Hörer: „Hallo! Und wir dachten, ihr wärt weg!“",
		[3]= "Du spleißt ein eigenes Stück ein und lässt ihr die Wäscheleine. Sie verspricht, die anderen von den Masten fernzuhalten. Es ist eine schwere Gabel.",
	},
	choice= {
		[1]= "Den Draht zurückholen und spleißen",
		[2]= "Eigenen Draht nehmen",
	},
},
job_mothers_grave= {
	name= "Der Dorffriedhof",
	episode= {
		[1]= "Vierte Reihe vom Tor, ein blaues Gitter. Das Tor ist da.",
		[2]= "Von der dritten bis zur sechsten Reihe ist ein Krater mit Wasser darin. Am Rand liegt ein Stück blaues Gitter.",
		[3]= "Dass es kein Unkraut gibt, stimmt. Du wirst sagen, alles sei ordentlich, und ein ruhiges Plätzchen, am Wasser.",
		[4]= "Du stellst am Rand ein Kreuz auf und gräbst ein, was vom Gitter da ist. Den Namen ritzt du mit einem Nagel ein. Jetzt kannst du sagen, dass es steht.",
	},
	choice= {
		[1]= "Die Reihen zählen",
		[2]= "Überlegen, was du sagst",
		[3]= "Ein neues Kreuz aufstellen",
	},
},
job_silent_halt= {
	name= "Der Haltepunkt",
	episode= {
		[1]= "Die Weichen sind geschmiert, der Bahnsteig ist gefegt. In der Bude brennt der Ofen.",
		[2]= "Seit drei Tagen liegt der Streckenwärter unter seinem Mantel. Damit er nicht friert, hält ein etwa achtjähriger Junge den Ofen in Gang. Die Lampe hängt der Kleine auf, so hoch er reicht.",
		[3]= "Du schickst den Jungen mit den ersten Karren in die Siedlung. Die Lampe nimmt er mit.",
		[4]= "Der Junge will nicht weg: Das ist sein Posten. Ihr begrabt den Alten zusammen, dann baust du eine Trittleiter und klärst mit den Fuhrleuten das mit dem Brot. Die Strecke ist frei.",
	},
	choice= {
		[1]= "In die Bude gehen",
		[2]= "Ihn in die Siedlung schicken",
		[3]= "Ihm eine Trittleiter bauen",
	},
},
job_construction_team= {
	name= "Die Baustelle",
	episode= {
		[1]= "Der Balken liegt, wo er vor einer Woche lag. Inzwischen isst der Trupp darauf zu Mittag.",
		[2]= "Am Ende der Schicht sitzt der First. Der Vorarbeiter nagelt eine kleine Tanne daran und fragt erst dann nach deinem Namen.",
		[3]= "Aus einem Seil und einem Karrenrad wird eine Winde, und zwei Mann heben den Balken. Die anderen drei bitten dich, das Seil dazulassen.",
	},
	choice= {
		[1]= "Als Sechster mit anpacken",
		[2]= "Eine Winde bauen",
	},
},
job_ambush= {
	name= "Die Furt",
	episode= {
		[1]= "Die Räuber sitzen mit dem Rücken zu dir und beobachten die Straße. Sie haben hier eine Bank, ein Vordach und am Nagel die Zeiten der Karren.",
		[2]= "Die Schrift auf dem Fahrplan kennst du. So sind in der Bar die Preise geschrieben. Du nimmst ihn mit.",
		[3]= "Du haust einen Umweg zur oberen Furt frei. Da werden die Karren fahren. Die hier können bleiben, wo sie sind. Sie haben es sich so gemütlich gemacht.",
	},
	choice= {
		[1]= "Sie von hinten angreifen",
		[2]= "Einen Umweg freihauen",
	},
},
job_bandit_camp= {
	name= "Das Gutshaus",
	episode= {
		[1]= "Palisaden, Rauch, ein Posten im Damenpelz. Für den Tribut haben sie schon einen Schuppen gebaut.",
		[2]= "Im Schuppen stehen Säcke mit den Zeichen von vier Dörfern. Eures ist noch nicht dabei. Abgemacht ist: Was erbeutet wird, geht an die Siedlung.",
		[3]= "Du schließt den Schuppen ab und steckst den Schlüssel ein. Die Siedlung wird einen guten Winter haben.",
		[4]= "Am Abend kommen die Dorfleute mit Schlitten und Schubkarren. Jeder nimmt nur Säcke mit dem eigenen Zeichen, und keiner muss darauf achten.",
	},
	choice= {
		[1]= "Die Antwort überbringen",
		[2]= "Den Schuppen für die Siedlung abschließen",
		[3]= "Den Dörfern Bescheid geben",
	},
},
job_camp_defence= {
	name= "Das Heulager",
	episode= {
		[1]= "Die Karren stehen im Kreis, die Sensenblätter sind senkrecht aufgesteckt. Die Älteste zeigt zum Waldrand. „Die Baumstümpfe da. Heute früh waren die noch nicht da.“",
		[2]= "Als es vorbei ist, sieht sie zum Himmel und sagt, noch liege Tau. Die Sensen werden wieder zum Mähen gerichtet.",
		[3]= "Du hältst die Feuer in Gang, und ausnahmsweise schlafen alle. Als sie aufwachen, sind die Baumstümpfe fort und suchen sich ein dunkleres Plätzchen.",
	},
	choice= {
		[1]= "Zu den Bäumen hinausgehen",
		[2]= "Feuer unterhalten, während sie schlafen",
	},
},
job_catch_thief= {
	name= "Die Erdhütte",
	episode= {
		[1]= "Aus der Erdhütte hört man Stein auf Eisen. Den Schlüssel zu stehlen haben sie vergessen.",
		[2]= "Das Schloss ist ab. In der Kasse liegen Schuldscheine der ganzen Siedlung und eine gute Uhr als Pfand. Geld war nie darin.",
		[3]= "Du ordnest die Schuldscheine nach dem Alphabet. Die halbe Siedlung wird kühler grüßen.",
		[4]= "Die Schuldscheine brennen schnell. Die Uhr geht richtig. Die Bar wird das nicht vergessen.",
	},
	choice= {
		[1]= "Klopfen",
		[2]= "Die Kasse zurückbringen",
		[3]= "Scheine verbrennen, Uhr behalten (Auftrag scheitert)",
	},
},
job_destroy_lair= {
	name= "Der Bau",
	episode= {
		[1]= "Am Durchlass liegen Knochen und ein angenagtes Tragjoch. Tief drinnen hört etwas auf, sich zu kratzen.",
		[2]= "Du verschließt den Durchlass mit Steinen. Das Joch lehnst du am Pfad an einen Baum. Irgendwem muss es gehören.",
		[3]= "Niesend verschwinden die Wölfe am anderen Ende. Zuletzt geht die Wölfin, ein Junges im Maul. In dem Rohr wird ein Jahr lang nichts mehr wohnen.",
	},
	choice= {
		[1]= "Sich an die Öffnung stellen",
		[2]= "Sie mit Schwefel ausräuchern",
	},
},
job_reinforcement= {
	name= "Der Vorposten",
	episode= {
		[1]= "„Wo ist der Rest?“, fragt der Sergeant. Dann nickt er und rückt zur Seite, damit du dich hinlegen kannst. Sie kommen schon aus der Schlucht herauf.",
		[2]= "Der Angriff ist abgeschlagen. Auf der Brüstung liegen zwölf Helme, unter dreien stecken Männer. Der Sergeant hat seit Sonntag nicht geschlafen. Er bittet dich um eine Unterschrift im Wachbuch.",
		[3]= "„Verstärkung eingetroffen“, schreibt er. „Verstärkung abgerückt.“",
		[4]= "Die drei schlafen, wo sie saßen. Du gehst die Brüstung auf und ab und verrückst ab und zu einen Helm.",
	},
	choice= {
		[1]= "Sich neben ihn legen",
		[2]= "Unterschreiben und gehen",
		[3]= "Ihre Wache übernehmen",
	},
},
job_cover_the_fighter= {
	name= "Der Wasserturm",
	episode= {
		[1]= "Die Irren stehen im Kreis, die Köpfe im Nacken, und warten. Einer hat dem Mann auf dem Turm Blumen gebracht. Einer schleift einen Spaten.",
		[2]= "Der Späher klettert auf tauben Beinen herunter und meldet sofort: Vom Turm aus ist nichts Besonderes zu sehen.",
		[3]= "Im Rauch entkommt ihr durch die Schlucht. Hinter euch steigt freudiges Geheul auf. Er ist gen Himmel aufgefahren, genau wie sie es vorausgesagt haben.",
	},
	choice= {
		[1]= "Sie auf sich ziehen",
		[2]= "Rauch machen",
	},
},
job_scientist_rescue= {
	name= "Die Saatgutstation",
	episode= {
		[1]= "Der Korridor ist bis zur Decke zugesponnen. Aus dem Kühlraum klopft es: dreimal kurz, dreimal lang, dreimal gereizt.",
		[2]= "Sechs Tage saß die Agronomin zwischen Säcken voll Zuchtweizen und hat kein Korn gegessen. Stehen kann sie nicht. Ohne die Säcke geht sie nicht.",
		[3]= "Du trägst sie zur Straße hinaus, begleitet von Ausdrücken, die du von einer Frau Doktor nicht erwartet hättest. In ihrer Faust steckt eine Weizenähre.",
		[4]= "Elfmal gehst du hin und her. Sie selbst bringst du als Letzte hinaus; so lautete ihre Anweisung.",
	},
	choice= {
		[1]= "Sich zur Tür durchschneiden",
		[2]= "Nur sie hinaustragen",
		[3]= "Auch die Säcke hinaustragen",
	},
},
job_mill_ants= {
	name= "Die Ameisenstraße",
	episode= {
		[1]= "Der Pfad ist hart getreten wie ein Karrenweg. Beladene Ameisen halten sich rechts, leere links.",
		[2]= "Im Lager der Ameisen ist das Korn besser sortiert und trockener als in der Scheune. Das Gewehr liegt abseits, beim anderen Ungenießbaren.",
		[3]= "Die Zuckerspur führt zu einem ausgebrannten Süßwarenlager. In acht Stunden ist der ganze Verkehr umgeleitet, ohne einen einzigen Stau.",
	},
	choice= {
		[1]= "Die Straße sperren",
		[2]= "Sie mit Zucker weglocken",
	},
},
job_flour_van= {
	name= "Der weiße Lieferwagen",
	episode= {
		[1]= "Die Wachen sitzen beim Abendbrot. Im Wagen ist Licht, und jemand liest laut die Anleitung auf dem Feuerlöscher, Silbe für Silbe.",
		[2]= "Der Junge ist unverletzt. Der Pfleger hebt die Hände nicht. „Sein Blut ergibt vierzig Dosen. Vierzig Menschen. Nimm das Mehl und sag, du hast uns nicht eingeholt.“",
		[3]= "Der Junge fragt, ob man das Mehl jetzt zurückgeben muss. Du sagst, darüber soll sich sein Stiefvater Sorgen machen.",
		[4]= "Der Wagen fährt ohne Licht davon. Es ist gutes Mehl, erste Güte.",
	},
	choice= {
		[1]= "Das Abendbrot stören",
		[2]= "Den Jungen heimbringen",
		[3]= "Das Mehl nehmen (Auftrag scheitert)",
	},
},
job_winter_poles= {
	name= "Der Winterweg",
	episode= {
		[1]= "Auf halber Strecke biegen die Stangen zum Wald ab. Den Spuren nach hat jemand sie einzeln herausgezogen und nicht weit getragen.",
		[2]= "Die Stangen führen zu einer Hütte, dicht unter dem Fenster vorbei und zurück auf den Weg. „Ich brauche nichts“, sagt eine alte Frau. „Ich höre nur gern die Schellen.“",
		[3]= "Du richtest den Weg gerade. Die letzte Stange reicht sie dir selbst.",
		[4]= "Du schlägst die Stangen fester ein, da, wo sie stehen. Den Fuhrleuten wirst du sagen, dass geradeaus offenes Wasser ist.",
	},
	choice= {
		[1]= "Den Stangen folgen",
		[2]= "Sie wieder in die Reihe setzen",
		[3]= "Den Bogen so lassen",
	},
},
}
