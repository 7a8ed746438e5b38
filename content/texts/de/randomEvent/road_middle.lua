return {
hut_reckoning= {
	name= "Zu wenige Finger",
	episode= {
		[1]= "An einem Feuer hält ein Mann seinen Becher zwischen den Handgelenken. „Bis zur Hütte hab ich's geschafft, und kein Streichholz drin“, sagt er ohne Zorn. „Du kommst aus dem Norden? Hast du gesehen, wer da unterwegs war?“",
		[2]= "Er pustet lange aufs heiße Wasser. „Spalt mir Holz“, sagt er. „Mir fällt das jetzt schwer.“",
		[3]= "Er teilt seine Fischsuppe mit dir. Du sollst selbst schöpfen, und von unten.",
		[4]= "„Halt“, sagt er, als der Stapel höher ist als du. Sonst sagt er nichts.",
	},
	choice= {
		[1]= "Sagen, dass du es warst",
		[2]= "Nein sagen",
		[3]= "Spalten, bis er Halt sagt",
		[4]= "Gehen",
	},
},
sailor_ferry= {
	name= "Die Fähre",
	episode= {
		[1]= "Über einen Fluss pendelt ein schiffsgrau gestrichenes Floß. Der Fährmann im Seemannsmantel ist braun geworden, und du erkennst ihn nicht gleich. Er dich sofort.",
		[2]= "„Drei Mann kommen mir dauernd das Seil kappen. Ich kann nicht vom Floß weg.“",
		[3]= "Nudeln nach Matrosenart, mit Pilzen. Inzwischen weiß er, mit welchen.",
		[4]= "Er belobigt dich vor versammelter Mannschaft. Die Mannschaft ist eine Ziege.",
	},
	choice= {
		[1]= "Fragen, wie der Dienst läuft",
		[2]= "Zum Essen bleiben",
		[3]= "In den Büschen am Seil warten",
	},
},
traffic_warden= {
	name= "Der Verkehrsposten",
	episode= {
		[1]= "Ein Pfiff. Aus einer Glaskanzel steigt ein Sergeant mit weißen Stulpenhandschuhen. „Das ist eine Ordnungswidrigkeit. Gehen auf der linken Seite.“ In der Kanzel richtet jemand ein Maschinengewehr aus.",
		[2]= "Er salutiert und rät dir halblaut, im nächsten Dorf nicht zu übernachten.",
		[3]= "Er blättert in einem Heft und wird rot vor Freude. „Der Erste seit sieben Jahren“, ruft er hinauf. „Kolja, er kennt die Regeln!“",
		[4]= "Drei Stunden über Vorfahrt an Kreuzungen. In der Kanzel ist es warm, und Fragen gibt es erst am Ende.",
	},
	choice= {
		[1]= "Es an Ort und Stelle regeln",
		[2]= "Sagen, Fußgänger gehen dem Verkehr entgegen",
		[3]= "Die Belehrung annehmen",
	},
},
road_wedding= {
	name= "Die Hochzeit",
	episode= {
		[1]= "Quer über die Straße ist eine Mullbinde gespannt, statt eines Bandes. Die Hochzeit braucht einen Zeugen, und er muss fremd sein: Hier sind alle verwandt. Der Bräutigam sieht auf den Boden, die Braut auf dich.",
		[2]= "„Bitter!“, rufen sie, damit sich das Paar küsst, und bitter ist es auch: Der Schnaps hier ist aus Vogelbeeren.",
		[3]= "„Ich will“, sagt sie. „Frag ihn.“ Der Bräutigam will auch, bloß sind die Stiefel geliehen und drücken.",
		[4]= "Die Seife wird zum Riechen herumgereicht. Sie packen dir ein Bündel wie für einen Inspektor.",
	},
	choice= {
		[1]= "Unterschreiben und mitfeiern",
		[2]= "Die Braut fragen, ob sie das will",
		[3]= "Ihnen ein Stück Seife schenken",
		[4]= "Ihnen Glück wünschen",
	},
},
namesake= {
	name= "Der Zeuge",
	episode= {
		[1]= "Von einem Siedlerkarren winkt jemand. Es ist die Braut, mit einem Bündel. „Wir haben ihn nach deiner Unterschrift genannt. Nur lesen konnten wir sie nicht.“ Das Bündel ist heiß und atmet schnell.",
		[2]= "Du schneidest die Dosis auf einem Taschenspiegel in acht Teile. Bald brüllt der Kleine. Er heißt, wie sich zeigt, Mech.",
		[3]= "Das Fieber fällt, von selbst oder von den Tüchern. Die ganze Zeit repariert der Mann ein heiles Rad.",
		[4]= "Bis zur Siedlung sind es zwei Tage. Sie danken dir und geben dem Pferd die Peitsche.",
	},
	choice= {
		[1]= "Ihnen Penicillin geben",
		[2]= "Mit ihnen wachen und nasse Tücher wechseln",
		[3]= "Ihnen den Weg zu einer Siedlung zeigen",
	},
},
thief_chase= {
	name= "Die Verfolgung",
	episode= {
		[1]= "Ein Bursche mit einem Sack rennt vorbei und verschwindet in einem Rohrdurchlass. Drei Männer mit Heugabeln folgen. „Der hat unser Saatgut. Wohin?“",
		[2]= "Lange schlagen sie ihn nicht; sie sparen ihre Kräfte. Sie binden den Sack neu zu und tragen ihn zu zweit wie einen Verwundeten.",
		[3]= "Der Bursche kriecht heraus. „Wir sind auch ein Dorf“, sagt er. „Säen müssen wir auch.“",
		[4]= "Keiner dankt dir. An zwei Orten wird die Saat aufgehen.",
		[5]= "Er misst dir den Anteil ab und zählt jede Handvoll laut mit.",
	},
	choice= {
		[1]= "Auf den Durchlass zeigen",
		[2]= "Auf den Wald zeigen",
		[3]= "Die Hälfte abfüllen und den dreien bringen",
		[4]= "Für dein Schweigen einen Anteil nehmen",
	},
},
tinker_cart= {
	name= "Der Kesselflicker",
	episode= {
		[1]= "Den Karren hörst du einen Kilometer weit: Er ist rundum mit Töpfen behängt. Der Besitzer ist schwerhörig und zeigt Preise mit den Fingern. Ein Hinterrad eiert.",
		[2]= "Der Karren läuft leiser. Der Besitzer sieht sich unruhig um und hängt noch einen Topf auf.",
		[3]= "Oben erklärt er dir die Töpfe. So viel Lärm überfällt keiner. Man hält ihn für eine Armee.",
	},
	choice= {
		[3]= "Das Rad richten",
		[4]= "Den Karren bergauf schieben",
		[5]= "Getrennte Wege gehen",
	},
},
racer_wire= {
	name= "Der Draht",
	episode= {
		[1]= "Quer über die Landstraße ist in Halshöhe ein Draht gespannt. Im Graben warten zwei Frauen. Weit weg knattern Motoren. „Sie haben unsere Kuh erschossen“, sagt die Ältere. „Im Vorbeifahren. Einfach so.“",
		[2]= "Die Frauen ziehen den Toten die Stiefel aus und probieren sie schweigend an. Eine Kuh wird daraus auch nicht.",
		[3]= "Ein Motorrad mit Beiwagen fährt vorbei, das falsche. Kinder sitzen darin. Die jüngere Frau setzt sich auf den Boden.",
		[4]= "Die Motoren kommen näher, dann verstummt einer. Du drehst dich nicht um.",
	},
	choice= {
		[1]= "Sich zu ihnen legen",
		[2]= "Den Draht abnehmen",
		[3]= "Übers Feld weggehen",
	},
},
film_van= {
	name= "Das Wanderkino",
	episode= {
		[1]= "An der Seite eines Lieferwagens hängt ein Laken, davor sitzen zwanzig Leute. Der Vorführer hat eine Rolle einer Komödie, die zweite von neun. Zum Kurbeln des Dynamos ist keiner da.",
		[2]= "Zehn Minuten lang essen Leute in einem Restaurant. Das Publikum sieht auf die Teller. Dann kommt heraus, dass du als Einziger den ganzen Film kennst.",
		[3]= "Sie heiraten, und das war's? Die Leute gehen still nach Hause. Hier hatten sie vier Schlüsse, alle besser.",
		[4]= "Lange streiten sie über den Schluss. Der Vorführer teilt die Einnahmen mit dir: Morgen kommen sie wieder.",
	},
	choice= {
		[1]= "Kurbeln",
		[2]= "Benzin für den Motor geben",
		[3]= "Weitergehen",
		[4]= "Ihnen sagen, wie es ausgeht",
		[5]= "Sagen, dass du es vergessen hast",
	},
},
cash_van= {
	name= "Der Geldtransporter",
	episode= {
		[1]= "Im Graben liegt ein Wagen der Staatsbank auf der Seite. An der Tür hat man es mit der Axt, mit dem Schneidbrenner und, dem Krater nach, mit Sprengstoff versucht. Das Schloss ist heil.",
		[2]= "Elf Säcke Geld. Darunter liegt, was die Mühe wert war: die Patronentasche des Wächters.",
		[3]= "Der Boden ist durchgerostet, und keiner ist darauf gekommen. Hunderter sind guter Zunder.",
		[4]= "Hinter der Sonnenblende stecken Zigaretten und ein Zettel: „Brot kaufen. Bis Zahltag borgen.“",
	},
	choice= {
		[1]= "Den Code herausfinden",
		[2]= "Es von unten versuchen",
		[3]= "Ins Fahrerhaus schauen",
	},
},
wall_day= {
	name= "Wand gegen Wand",
	episode= {
		[1]= "Zwei Dörfer stehen sich an einer Furt in Hemdsärmeln gegenüber. Sie prügeln sich hier jeden Sonntag, seit der Zarenzeit. Auf diesem Ufer fehlt ein Mann. „Nur Fäuste“, sagt ein Alter und hält dir einen Korb für die Messer hin.",
		[2]= "Der Alte denkt nach. „Eine Gans“, sagt er. „Oder eine Schwester. Wer liegt, wird nicht geschlagen, und Tiere dürfen mitmachen. Verboten ist es nicht, daran hat nie einer gedacht.“",
		[3]= "Das andere Ufer setzt sich zum Abkühlen in die Furt. Du bekommst deine Messer zurück, Griff voran, und eine Apfelcharlotte dazu. Nächsten Sonntag wirst du erwartet.",
		[4]= "Elf Jacken, noch warm, und in jeder Tasche Tabak. Du gibst jede dem Richtigen zurück. Einer zählt seine Knöpfe nach, schämt sich und gibt dir etwas ab.",
		[5]= "Als auf diesem Ufer keiner mehr steht außer dir, schlägt der Alte auf eine Pfanne. „Genug. Der hat den ganzen linken Flügel gehalten.“ Die Charlotte bringt das andere Ufer.",
	},
	choice= {
		[1]= "Die Waffen in den Korb legen",
		[2]= "Fragen, worum es geht",
		[3]= "Anbieten, die Jacken zu halten",
		[4]= "Weiter unten hinüberwaten",
	},
},
bear_pit= {
	name= "Die Bärengrube",
	episode= {
		[1]= "Banditen haben eine Schlucht mit Bettgestellen umzäunt. In der Mitte steht ein Käfig mit einem Bären, auf dem nächsten Bett liegen die Einsätze: Patronen, eine Uhr, eine Krücke. Es fehlt nur jemand, auf den man ihn loslässt.",
		[2]= "Du lässt den Käfig offen und drehst dich weg, wie man es tut, wenn sich jemand umzieht. Als du die Einsätze beisammen hast, ist niemand mehr in der Schlucht.",
		[3]= "Im Ohr des Bären steckt eine Messingmarke: Staatszirkus, Nr. 4. Die Marke begräbst du. Der Rest ist zu schwer.",
		[4]= "Sie hetzen einen Hund auf ihn. Der Bär setzt sich, der Hund auch. Nach den Regeln des Hauses ist das unentschieden, und bei Unentschieden behält das Haus die Einsätze.",
		[5]= "Sie schicken einen hinein, der nicht zahlen konnte. Lange redet er leise auf den Bären ein, und keiner mag ihn unterbrechen. Darauf hattest nur du gesetzt.",
	},
	choice= {
		[1]= "Über die Betten klettern",
		[2]= "Zehn Patronen darauf setzen, dass keinem etwas geschieht",
		[3]= "Einen Bogen machen",
	},
},
}
