return {
-- What the steps and events of many have in common
job= {
	go= "Der Ort ist auf der Karte markiert.",
	back= "Erledigt. Geh zurück zur Siedlung und hol deinen Lohn.",
	backOtherwise= "Es lief nicht ganz wie bestellt. Geh zurück zur Siedlung. Man zahlt dir weniger und merkt es sich länger.",
	talk= "Man erwartet dich in der Siedlung selbst. Schau bei den Leuten vorbei.",
	bring= "Besorge, was verlangt wird, und such den Auftraggeber unter den Leuten der Siedlung.",
	hunt= "Wo du sie findest, ist dem Auftraggeber egal.",
	sell= "Jeder Aufkäufer nimmt es. Sie gleichen ihre Bücher ab.",
	carry= "Der Empfänger ist unter den Leuten der Nachbarsiedlung.",
	later= "Nicht jetzt",
	decline= "Weitergehen",
	handOver= "Übergeben",
},
dailyQuestTitle= "Aufgaben des Tages",
barQuest= {
	order= {
		name= "Der gemeinsame Topf",
		text= "Die Köchin kocht seit drei Wochen dasselbe und nennt es jeden Tag anders. Die Leute merken es langsam. Bring, was auf der Liste steht.",
	},
	order_medicine= {
		name= "Der leere Schrank",
		text= "Im Krankenzimmer gibt es noch den Schrank und alle Etiketten. Die Etiketten sind in Ordnung. Gesucht wird, was dahinter stand.",
	},
	order_stoves= {
		name= "Badetag",
		text= "Das Badehaus ist seit letztem Monat kalt. Der Ofen braucht Zuwendung, und schicken kann man keinen. In der Bar riecht man es schon.",
	},
	order_boots= {
		name= "Ein Paar für drei",
		text= "Die Witwe hat drei Kinder, und die gehen abwechselnd zur Schule, denn es gibt nur ein Paar Stiefel. Der Schuster näht umsonst, wenn er etwas zu nähen hat.",
	},
	order_wedding= {
		name= "Die Hochzeit",
		text= "Die erste Hochzeit seit drei Jahren. Es gibt ein Kleid aus Fallschirmseide und Ringe aus Muttern. Auf dem Tisch steht Wasser.",
	},
	supply= {
		name= "Für den Turm",
		text= "Die Posten geben von Wache zu Wache dieselbe Munition weiter, gegen Unterschrift. Sie glänzt schon. Es muss mehr her.",
	},
	loot_details= {
		name= "Die Pumpe",
		text= "Die Pumpe steht still, und das Wasser kommt eimerweise über anderthalb Kilometer. Der Mechaniker hat aufgeschrieben, was er braucht, und trägt jetzt mit.",
	},
	order_plan= {
		name= "Der Beschaffungsplan",
		text= "Unser Ankauf ist von einem Beschaffungsamt übrig geblieben und gibt sich noch immer selbst einen Plan vor. Der Monat geht zu Ende, der Plan hinkt hinterher. Verkauf irgendwas. Gezählt wird nach Stück.",
	},
	order_delivery= {
		name= "Die Sendung",
		text= "Eine Kiste für die Nachbarn. Sie geht seit vier Jahren hin und her, hin mit dem einen, zurück mit dem anderen. Lass das Siegelwachs in Ruhe.",
	},
	order_delivery2= {
		name= "Eilfracht",
		text= "Die Nachbarn haben Diphtherie, wir haben Serum. Die Kiste ist in Eis und Sägemehl gepackt und hält zwölf Tage. Versuch es nicht zu Fuß.",
	},
	passenger= {
		name= "Der Fahrgast",
		text= "Ein alter Buchhalter will zu seiner Tochter. Seine Beine wollen nicht mehr, du brauchst also ein Fahrzeug. Seine Zunge will noch.",
	},
	spoken_letter= {
		name= "Mündlich",
		text= "Die alte Frau sieht zu schlecht zum Schreiben, und ihr Bruder bei den Nachbarn kann nicht lesen. Sag ihm: „Ich hatte unrecht mit dem Haus.“ Nur das.",
	},
	base_well= {
		name= "Der Brunnen",
		text= "Das Brunnenwasser schmeckt neuerdings nach Fell. Gesucht: jemand, den Enge nicht stört und der nicht erzählt, was er findet.",
	},
	base_watch= {
		name= "Die Nachtwache",
		text= "Nachts verschwinden Kartoffeln von den Beeten, immer drei. Unsere eigenen Wächter sehen nie jemanden. Da muss ein Fremder her.",
	},
	base_scales= {
		name= "Die Waage",
		text= "Dem Aufkäufer wirft man vor, dass er zu knapp wiegt. Er ist beleidigt und verlangt eine Prüfung. Ein Mechaniker von außen muss her.",
	},
	base_sickroom= {
		name= "Am Krankenbett",
		text= "Im Krankenzimmer hat seit drei Tagen keiner geschlafen. Jemand soll eine Nacht bei einem Patienten sitzen. Können muss man nichts.",
	},
	base_school= {
		name= "Die Schulstunde",
		text= "Die Lehrerin ist krank. Neun Kinder müssen bis Mittag beschäftigt werden, bevor ihnen selbst etwas einfällt.",
	},
	base_generator= {
		name= "Licht",
		text= "Der Generator stirbt jeden Abend zur selben Stunde. Die Leute nennen es schon ein Zeichen. Gesucht wird jemand mit anderer Meinung.",
	},
	hunt= {
		name= "Schwänze",
		text= "Die Ratten haben den Saathafer gefressen und das Buch, in dem er stand. Bezahlt wird pro Schwanz. Schnur wird nicht angenommen.",
	},
	hunt_dogs= {
		name= "Das Rudel",
		text= "Die Hunde erwarten den Postboten vor dem Dorf und begleiten ihn jedes Mal etwas näher. Der Anführer trägt noch ein Halsband. Lies nicht, was draufsteht.",
	},
	hunt_wolves= {
		name= "Wölfe zählen",
		text= "Es waren elf Ziegen, jetzt sind es vier. Der Hirte schläft bei ihnen im Stall und hört inzwischen auf „Liese“. Dünn die Wölfe aus.",
	},
	hunt_boars= {
		name= "Die zweite Ernte",
		text= "Wir setzen die Kartoffeln, und die Wildschweine holen sie heraus. Der Agronom schlug vor zu teilen, aber sie halten sich nicht an ihre Hälfte. Das Fleisch gehört dir.",
	},
	hunt_bandits= {
		name= "Wegezoll",
		text= "Sie nahmen ein Zehntel von jeder Fuhre, und wir ertrugen es. Jetzt haben sie den Fuhrmann genommen. Die Versammlung hat beschlossen, es nicht länger zu ertragen. Es fehlt nur noch einer, der den Beschluss ausführt.",
	},
	place_stash= {
		name= "Für schlechte Tage",
		text= "Wenn die Siedlung abbrennt, brauchen die, die übrig sind, etwas zu essen. Bring diese Kiste an die vereinbarte Stelle und vergrab sie. Wir rechnen nicht damit. Wir haben es nur schon erlebt.",
	},
	take_stash= {
		name= "Das alte Versteck",
		text= "Im ersten Winter hat einer von uns eine Kiste vergraben und wollte sie seitdem immer holen. Gestern gab er mir die Zeichnung. Selbst kommt er nicht mehr hin.",
	},
	camp_supply= {
		name= "Der ferne Holzschlag",
		text= "Den Holzfällern steht Nachschub zu. Der letzte Träger kam an, aber die Kiste wurde unterwegs leichter. Jetzt wiegen wir.",
	},
	comrade_in_trouble= {
		name= "Überfällig",
		text= "Unser Jäger ging für drei Tage, und heute ist der neunte. Finde ihn. Ist es zu spät, bring seine Sachen, damit seine Frau nicht länger am Tor wartet.",
	},
	line_break= {
		name= "Die tote Leitung",
		text= "Das Telefon zum Außenposten ist seit Dienstag tot. Entweder liegt es am Draht oder am Posten. Wir hoffen auf den Draht.",
	},
	mothers_grave= {
		name= "Das Gitter",
		text= "Unsere Bäckerin war seit sieben Jahren nicht am Grab ihrer Mutter und kommt auch nicht mehr hin. Jemand soll nachsehen, ob das Kreuz steht, und das Unkraut jäten.",
	},
	silent_halt= {
		name= "Die Lampe hängt zu tief",
		text= "Jeden Abend gab der Haltepunkt mit der Lampe „Strecke frei“. Seit sechs Jahren kam kein Zug, aber man hatte sich daran gewöhnt. Jetzt hängt die Lampe den dritten Abend einen Meter zu tief.",
	},
	construction_team= {
		name= "Dachsparren",
		text= "Der Trupp baut eine Mühle und ist beim Dach. Sie sind zu fünft, und der Balken ist für sechs.",
	},
	ambush= {
		name= "Hinterhalt im Hinterhalt",
		text= "Dreimal hat man unsere Karren an der Furt ausgeräumt, immer aus denselben Büschen. Die nächsten fahren, wenn du es sagst.",
	},
	bandit_camp= {
		name= "Nachbarn",
		text= "Ins alte Gutshaus sind Leute gezogen und haben uns eine Liste geschickt, was wir ihnen bis zum Ersten schulden. Überbring unsere Antwort.",
	},
	camp_defence= {
		name= "Das Heulager",
		text= "Auf der fernen Wiese sind Frauen und Halbwüchsige, und seit zwei Nächten schleichen Tiere ums Lager. Das Heu kann nicht liegen bleiben. Etwa vier Tage halten sie durch.",
	},
	catch_thief= {
		name= "Die Kasse",
		text= "Mein Schankbursche ist nachts mit der Kasse und irgendeinem Freund verschwunden. Bring die Kasse zurück. Den Burschen brauche ich nicht.",
	},
	destroy_lair= {
		name= "Der Bau",
		text= "Wölfe sitzen in einem Rohrdurchlass, direkt am Pfad zur Quelle. Zum Wasserholen braucht man jetzt vier, einen davon für die Eimer.",
	},
	reinforcement= {
		name= "Verstärkung",
		text= "Der Vorposten bittet um zwanzig Mann und ein Maschinengewehr. Wir haben dich. Länger als drei Tage halten sie nicht durch.",
	},
	cover_the_fighter= {
		name= "Feuerschutz",
		text= "Unser Späher sitzt auf einem Wasserturm und blinkt mit dem Spiegel. Unten sind Irre. Er sagt, es eilt nicht.",
	},
	scientist_rescue= {
		name= "Feldforschung",
		text= "Unsere Agronomin ging irgendwelche Samen aus dem alten Labor holen. Ihr Pferd ist zurück, voller Spinnweben.",
	},
	mill_ants= {
		name= "Der Kornspeicher",
		text= "Aus der fernen Scheune wandert das Korn von allein davon, im Gänsemarsch, Richtung Wald. Der Wächter wollte den Weg versperren, da nahmen sie auch sein Gewehr mit.",
	},
	flour_van= {
		name= "Vier Säcke",
		text= "Ein weißer Lieferwagen hat den Jungen des Schmieds mitgenommen. Der Stiefvater bekam Mehl und eine Quittung. Der Wagen übernachtet am alten Kontrollposten. Die Mutter hat gesammelt, was sie konnte.",
	},
	base_keys= {
		name= "Die Schlüssel",
		text= "Einmal im Jahr besucht der Lagerverwalter seinen Bruder, und keinem kann er die Schlüssel dalassen. Hier ist jeder mit irgendwem verschwägert. Du nicht.",
	},
	base_vote= {
		name= "Die Auszählung",
		text= "Zwei Brüder wollen Ältester werden. Jeder besteht darauf, dass jemand auszählt, der weder zu ihm noch zum anderen gehört. Da bleibst nur du.",
	},
	winter_ice= {
		name= "Der Eiskeller",
		text= "An das Eis denken alle im Juli. Gesägt werden muss es jetzt: vierzig Blöcke, und ab in den Keller. Freiwillige gibt es so viele wie im Sommer Eis.",
	},
	winter_roof= {
		name= "Schnee auf dem Dach",
		text= "Das Kantinendach knarrt das ganze Mittagessen über, und die Leute essen inzwischen schnell. Der Schnee muss herunter, bevor es das Dach tut.",
	},
	winter_poles= {
		name= "Der Winterweg",
		text= "Den Weg übers Moor gibt es von Dezember bis März, und nur, solange die Stangen stehen. Auf halber Strecke führen sie die Fuhren neuerdings in die Irre. Stell sie wieder hin, wie sie waren.",
	},
	find_dog= {
		name= "Die Rote",
		text= "Ein alter Mann hat seine Hündin verloren. Rot, ein Ohr steht. Sie lief vor drei Tagen zu den Schluchten.",
	},
	found_map= {
		name= "Kreuz auf der Karte",
		text= "Die Karte ist mit Buntstift gemalt, hat aber einen Maßstab und einen Nordpfeil. Beim Kreuz steht: „Schatz. Finger weg!!!“",
	},
	repair_car= {
		name= "Der Laster",
		text= "Einem Fahrer ist der Laster liegen geblieben, samt Familie und aller Habe. Er ging Hilfe holen, und du gehst zum Laster.",
	},
	sold_stash= {
		name= "Todsicherer Tipp",
		text= "Du hast einem Vorbeigehenden ein Versteck abgekauft. Er schwor, er verkaufe es nur dir.",
	},
	stash_polar_fox= {
		name= "Die Fuchskammer",
		text= "Die Füchsin kam mit Erde auf der Nase und einem Fetzen Ölpapier zurück. Sie hat etwas gefunden und ist bereit, es dir zu zeigen.",
	},
	polar_bear_fortress= {
		name= "Die Bärenspur",
		text= "Der Bär kam mit einem Stück Tor um den Hals zurück. In der Nähe ist eine Festung mit viel Essen und einem fehlenden Stück Tor.",
	},
	base_invitation= {
		name= "Es spricht sich herum",
		text= "Ein Mann am Weg hatte eine Nachricht: In einer Siedlung hat man von dir gehört, und in der Bar gibt es Arbeit. Schon fürs Kommen gibt es etwas.",
	},
	stash_handcar= {
		name= "Die Draisine",
		text= "Es heißt, kurz vor dem Krieg machten sich Gleisarbeiter mit einer Draisine voll Werkzeug davon und versteckten sie für bessere Zeiten. Man hat sie unten an einem Bahndamm gesehen.",
		step= {
			[2]= "Unter dem Sitz lag ein Frachtbrief. Die Ladung blieb auf einem Abstellgleis, weiter die Strecke hinunter.",
		},
	},
	gigahive_ufa= {
		name= "Der Stock von Ufa",
		text= "Ufa summt so laut, dass man es einen Tagesmarsch weit hört. Jeden Sommer schwärmt es, und jeder Schwarm lässt sich näher bei den Menschen nieder. Die Siedlungen haben zusammengelegt.",
		step= {
			[2]= "An den Wachwaben bist du vorbei. Die Mutter sitzt in einem anderen Gebäude, da, wo das Futter hingebracht wird.",
			[3]= "Der Stock ist verstummt. Geh zurück zur Siedlung. Gemerkt haben sie es vermutlich schon.",
		},
	},
},
}
