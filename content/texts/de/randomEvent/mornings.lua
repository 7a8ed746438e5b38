return {
night_thief= {
	name= "Fußspuren",
	episode= {
		[1]= "Dein Rucksack wurde aufgebunden und mit einem fremden Knoten wieder zugebunden. Ringsum sind Abdrücke bloßer Füße. Weit kann der Dieb nicht sein: Es liegt noch kein Tau darin.",
		[2]= "Er sitzt in einer Schlucht und sieht auf seine leeren Hände. „Ich hab nur daran gerochen“, sagt er. „Ich wollte es nehmen und konnte nicht. Ich war Lehrer.“",
		[3]= "Die Spuren führen zu einem Feuer. Der Barfüßige ist Späher einer Bande und macht gerade Meldung.",
		[4]= "Er isst mit abgewandtem Gesicht. Dann holt er ein Schulbuch unterm Hemd hervor. „Nehmen Sie es. Ich kann es auswendig.“",
		[5]= "Es ist alles da, und ein Bonbon zu viel. Den ganzen Tag denkst du darüber nach.",
	},
	choice= {
		[1]= "Ihm nachgehen",
		[2]= "Die Sachen zählen",
		[3]= "Ihm Zwieback geben",
		[4]= "Ihn in Ruhe lassen",
		[5]= "Zuschlagen, bevor sie bereit sind",
		[6]= "Sich davonmachen",
	},
},
snake_bedfellow= {
	name= "Besuch im Bett",
	episode= {
		[1]= "Auf deiner Brust liegt etwas Schweres, Kühles. Eine Kreuzotter ist der Wärme wegen gekommen und hat bisher keine Klagen.",
		[2]= "Du hast Zeit, deine ganze Schulklasse durchzugehen, Bank für Bank. Bei der dritten Reihe gleitet die Otter fort.",
		[3]= "Frühstück im Bett. Die Hände fangen erst hinterher an zu zittern.",
		[4]= "Das war nicht der Kopf.",
	},
	choice= {
		[1]= "Still liegen, bis die Sonne wärmt",
		[2]= "Sie hinterm Kopf packen",
		[3]= "Es schnell hinter sich bringen",
	},
},
dream_of_kitchen= {
	name= "Die Küche",
	episode= {
		[1]= "Du träumst von der Küche. Nina steht mit dem Rücken zu dir und schneidet Brot; im Radio kommt das Wetter. Du weißt schon, dass du schläfst, und dass der Traum endet, wenn du dich rührst.",
		[2]= "In Murmansk minus vier und trocken. Sie schneidet und schneidet, und das Brot nimmt kein Ende.",
		[3]= "Sie fängt an, sich umzudrehen. Deine eigene Stimme weckt dich, und lange versuchst du, dich an ihr Gesicht zu erinnern.",
		[4]= "Du stehst auf und packst schneller als sonst.",
	},
	choice= {
		[1]= "Sich nicht rühren",
		[2]= "Sie rufen",
		[3]= "Aufstehen",
	},
},
wolf_repays= {
	name= "Das zerfetzte Ohr",
	episode= {
		[1]= "Draußen liegen Wölfe im Kreis, neun Stück. Der größte steht auf und schont eine Pfote. Sein linkes Ohr ist zerfetzt.",
		[2]= "Er beschnuppert deine Hand und niest. Das Rudel geht. In den Büschen liegt ein Wildschwein, gerissen und nicht angerührt.",
		[3]= "Bei Sonnenaufgang ziehen sie ab. Die Spuren zeigen, dass in der Nacht ein Bär zu dir wollte und es sich anders überlegte.",
		[4]= "Gesprungen ist er gar nicht. Das fällt dir später auf, beim Häuten.",
	},
	choice= {
		[1]= "Die Hand ausstrecken",
		[2]= "Still sitzen",
		[3]= "Nichts riskieren",
	},
},
lorry_without_lights= {
	name= "Laster ohne Licht",
	episode= {
		[1]= "Ein Motor weckt dich, ein gut eingestellter, wie es keine mehr gibt. Auf der Straße steht ein Planenlaster ohne Licht. Zwei Männer in Weiß wechseln ein Rad. Hinten hustet jemand.",
		[2]= "Drin sind sechs. Einer klettert heraus. „Man hat uns gesagt, da gibt es zu essen“, flüstern die anderen und schieben ein Säckchen heraus, damit du still bist.",
		[3]= "Die Leute klettern herunter, stehen da und wissen nicht, wohin jetzt. Im Lieferschein haben sie eine eigene Zeile, nach dem Mehl.",
		[4]= "„Hält der bis zum Baikal?“ – „Da werden sie umgeladen.“ Das Rad wechseln sie in acht Minuten. Du hättest es in sechs geschafft.",
		[5]= "Sie drehen dich mit dem Stiefel um und leuchten dir ins Gesicht, kommen aber nicht darauf, dir den Kragen zu öffnen. Der Motor verklingt nach Osten.",
	},
	choice= {
		[1]= "Hinkriechen und die Plane aufschlitzen",
		[2]= "Die Eskorte angreifen",
		[3]= "Still liegen und lauschen",
	},
},
guest_at_fire= {
	name= "Ein Gast",
	episode= {
		[1]= "Neben dir sitzt ein alter Mann, den du nie gesehen hast, und trocknet seine Fußlappen. „Schlaf weiter“, sagt er. „Ich hab Wache gehalten. In der Nacht war was unterwegs.“",
		[2]= "Er geht vom Kuban nach Workuta, wo er gesessen hat. „Da war wenigstens Ordnung.“ Zum Abschied gibt er dir Kräuter aus beiden Taschen.",
		[3]= "Als du aufwachst, ist er fort. Dein Frühstück auch, aber der Topf ist gewaschen.",
		[4]= "Er nimmt es nicht übel. Zwanzig Schritte weiter findest du Abdrücke großer Tatzen und darauf, hin und her bis zum Morgen, seine.",
	},
	choice= {
		[1]= "Tee kochen",
		[2]= "Ihm glauben und weiterschlafen",
		[3]= "Ihn wegschicken",
	},
},
ash_morning= {
	name= "Grauer Reif",
	episode= {
		[1]= "In der Nacht hat sich ein grauer Belag auf alles gelegt: auf deine Sachen, deine Hände, deine Lippen. Im Mund schmeckt es nach Batterie. Der Wind kam aus der falschen Ecke.",
		[2]= "Das Wasser läuft grau, dann klar. So sauber warst du lange nicht.",
		[3]= "Es hilft nicht, aber du hörst auf, dir Sorgen zu machen.",
		[4]= "Die Hälfte des Staubs bleibt im Gras. Die andere Hälfte hast du eingeatmet.",
	},
	choice= {
		[1]= "Mit Seife waschen",
		[2]= "Innerlich behandeln, wie die Leute raten",
		[3]= "Alles mit dem Stock ausklopfen",
	},
},
stray_pup= {
	name= "Der Welpe",
	episode= {
		[1]= "Zu deinen Füßen schläft ein Welpe mit einer Schnur um den Hals. Die Schnur ist zur Schleife gebunden. Kaum wach, macht er sich über deinen Stiefel her.",
		[2]= "Vor einer Erdhütte sitzt ein Mädchen mit verweintem Gesicht. Ihr Vater hat dich die ganze Zeit im Visier, während seine Frau dir Eier holt.",
		[3]= "Als er satt ist, fällt ihm ein, dass er ein Zuhause hat, und er rennt ohne Abschied davon.",
		[4]= "Einen Kilometer rennt er dir nach, dann setzt er sich. Du drehst dich nicht um, aber du weißt, dass er sitzt.",
	},
	choice= {
		[1]= "Seine Spur zurückverfolgen",
		[2]= "Ihn füttern und wegschicken",
		[3]= "Gehen, bevor er sich an dich gewöhnt",
	},
},
tiger_print= {
	name= "Der Hausherr",
	episode= {
		[1]= "Eine Handbreit von deinem Kopf ist ein Tatzenabdruck, groß wie ein Teller. Wer ihn hinterließ, stand lange hier; der Abdruck ist tief. Die Vögel schweigen noch.",
		[2]= "So machen es die Leute hier, und du kommst dir dumm vor. In den Büschen atmet etwas schwer aus. Die Vögel fangen wieder an.",
		[3]= "Die Spuren führen dich zu ein paar Luchsen und verschwinden. Als du mit den Fellen gehst, siehst du den Tiger oben auf einem Felsen. Man hat dich benutzt.",
		[4]= "Den ganzen Tag juckt es dich zwischen den Schulterblättern.",
	},
	choice= {
		[1]= "Fleisch dalassen, sich laut entschuldigen",
		[2]= "Den Spuren folgen",
		[3]= "Den Bach entlang verschwinden",
	},
},
bear_at_breakfast= {
	name= "Eine Inspektion",
	episode= {
		[1]= "Kaugeräusche wecken dich. Mit dem Rücken zu dir sitzt ein Bär, geht deinen Rucksack durch und legt beiseite, was man nicht essen kann.",
		[2]= "Er geht durch die Büsche ab, ohne sich erst zu erheben. Der Topf ist jetzt oval.",
		[3]= "Alles liegt so ordentlich da, dass du einen längst verlorenen Löffel findest.",
		[4]= "Man beschnuppert dich und legt dich beiseite. Frühstück gibt es heute keins.",
	},
	choice= {
		[1]= "Auf einen Topf schlagen",
		[2]= "Das eigene Gepäck verteidigen",
		[3]= "Sich als Gepäckstück ausgeben",
	},
},
birthday= {
	name= "Das Datum",
	episode= {
		[1]= "Beim Aufwachen zählst du aus irgendeinem Grund die Tage und zählst sie noch einmal. Demnach ist heute Katjas Namenstag.",
		[2]= "Du wartest, bis der Wind die Kerze ausbläst. Das zählt.",
		[3]= "Es wird ein kleines Pferd. Erst als es fertig ist, merkst du, dass du es für eine Fünfjährige gemacht hast.",
		[4]= "An diesem Tag gehst du weiter als sonst. Etwas anderes hast du ihr nicht zu schenken.",
	},
	choice= {
		[1]= "Eine Kerze anzünden",
		[2]= "Ihr ein Geschenk schnitzen",
		[3]= "Früh aufbrechen",
	},
},
morning_chimes= {
	name= "Sechs Uhr",
	episode= {
		[1]= "Ein Wanderer mit Detektorradio weckt dich; er hat seine Antenne über deinen Baum geworfen. „Still“, sagt er. „Gleich kommt es. In Moskau hat jemand ein Mikrofon an die Uhr gestellt.“",
		[2]= "Sechs Schläge durchs Knistern. Beim vierten hörst du deinen Stift haken; da hätte noch ein halber Millimeter weggemusst.",
		[3]= "„Aber klar“, sagt er. „Du bist der Fünfte.“",
		[4]= "„Da ist also jemand“, sagt er und wickelt den Draht auf. „Dann gibt es wieder eine Obrigkeit.“ Heute geht es sich leichter.",
	},
	choice= {
		[1]= "Den Kopfhörer nehmen",
		[2]= "Sich umdrehen",
		[3]= "Diese Uhr hab ich repariert",
		[4]= "Nichts sagen",
	},
},
fog_voices= {
	name= "Stimme im Nebel",
	episode= {
		[1]= "Der Nebel ist so dicht, dass du deine Stiefel nicht siehst. Irgendwo in der Nähe sagt eine Frau immer wieder: „He. He.“ Sie sagt es ohne Hoffnung, wie man Maschen zählt.",
		[2]= "Zwei Tage ist sie mit einem vollen Eimer Moosbeeren um ein und dieselbe Birke gelaufen. Den Eimer hat sie nie abgestellt. Die Hälfte gibt sie dir ab.",
		[3]= "Die Stimme ist immer ein wenig links. Bis zur Hüfte im Schlamm siehst du endlich, wer da ruft: eine Rohrdommel, oder was aus einer geworden ist.",
		[4]= "Endlich ist der Nebel weg. Es ist keiner da. Auf einem Grasbüschel steht ein Eimer.",
	},
	choice= {
		[1]= "Ein großes Feuer machen",
		[2]= "Auf die Stimme zugehen",
		[3]= "Warten, bis sich der Nebel hebt",
	},
},
}
