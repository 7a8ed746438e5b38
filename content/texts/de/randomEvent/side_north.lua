return {
pakla_start= {
	episode= {
		[1]= "Ein alter Mann dichtet ein kleines Boot ab. Weit und breit ist kein Wasser. „Für eine Naht fehlt mir Werg. Geh zu meinem Haus und zieh welches aus der Wand. Ich schlepp es derweil den Hügel hoch.“",
		[2]= "„Nein“, sagt er. „Gar nicht weit.“ Das Boot hat keine Dollen.",
	},
	choice= {
		[1]= "Fragen, ob er weit will",
	},
},
pakla_house= {
	name= "Jefims Haus",
	episode= {
		[1]= "Drei Wände sind schon gerupft, der Wald scheint hindurch. Für den Winter liegt kein Holz da. Auf der Bank liegen ein sauberes Hemd und zwei Münzen.",
		[2]= "Das Werg kommt in langen Strähnen. Wer es hineingetrieben hat, dachte an hundert Jahre.",
		[3]= "Bis zum Abend pfeift es im Haus nicht mehr. Du heizt zur Probe den Ofen an und lässt ihn brennen.",
	},
	choice= {
		[1]= "Werg aus der vierten Wand ziehen",
		[2]= "Alle Ritzen mit Moos stopfen",
	},
},
pakla_boat= {
	name= "Der Kiefernhügel",
	episode= {
		[1]= "Das Boot steht an einer frischen Grube, neben einem eingesunkenen Hügel. „Särge kann ich nicht“, sagt Jefim. „Ich hab mein Leben lang Boote gebaut. Na, hast du's?“",
		[2]= "Er schließt die Naht, legt sich hinein und probiert, ob es passt. „Die leckt nicht.“ Er gibt dir seine Axt. Er sieht sich um, wem er den Fisch geben könnte, und gibt ihn auch dir.",
		[3]= "Er flucht ausführlich, wie auf See. „Geheizt hast du also. Und das soll ich verkommen lassen?“ Er dreht das Boot um, damit es trocken bleibt, und sagt zum Hügel: „Im Frühjahr, Manja.“",
	},
	choice= {
		[1]= "Ihm das Werg geben",
		[2]= "Auf den Rauch über seinem Haus zeigen",
	},
},
toys_start= {
	episode= {
		[1]= "An der Tür hängt ein Blatt, in runden Buchstaben wie für ein Kinderfest: „Kindergarten ‚Moltebeere‘ sucht für einen Tag einen Erwachsenen. Mittagessen wird gestellt.“ Die Reißzwecke ist noch nicht rostig.",
	},
	choice= {
		[1]= "Sich die Adresse merken",
	},
},
toys_garden= {
	name= "Kindergarten „Moltebeere“",
	episode= {
		[1]= "„In den Zug durften keine Spielsachen. Ich hab gesagt, lasst sie da, Kinder, ich hebe sie auf.“ Neunzehn Fächer, und in jedem sitzt jemand. Das mit der Kirsche ist leer.",
		[2]= "„Ljonja Guschtschins Hase. Den hab ich gegessen. Das heißt, ich hab ihn einem Fallensteller gegen Grütze gegeben, im zweiten Winter.“ Sie stellt dir Brei hin. „Ljonja ist jetzt zwölf. Was soll ich ihm sagen, wenn er kommt?“",
	},
	choice= {
		[1]= "Nach dem leeren Fach fragen",
	},
},
toys_hut= {
	name= "Die Hütte des Fallenstellers",
	episode= {
		[1]= "Der Hase sitzt mit verbundenem Ohr am Tisch. Ein vierjähriges Mädchen füttert ihn mit dem Löffel. „Nimm ihn, bevor sie ins Bett geht“, sagt der Fallensteller zum Fußboden. „Danach ist es schwerer.“",
		[2]= "Es wird eher ein Hund. Das Mädchen untersucht ihn, findet ihn sehr krank und entlässt den Hasen.",
		[3]= "Sie weint nicht. Sie erklärt dir, dass das Ohr morgens und abends verbunden werden muss.",
		[4]= "Schreiben kann sie nicht, also umrandet sie ihre Hand mit Holzkohle. Dann, nach einigem Überlegen, die Pfote des Hasen.",
	},
	choice= {
		[1]= "Ihr einen anderen nähen",
		[2]= "Den Hasen nehmen",
		[3]= "Sie unterschreiben lassen",
	},
},
toys_return= {
	name= "Kindergarten „Moltebeere“",
	episode= {
		[1]= "Nonna Pawlowna wischt das Fach mit der Kirsche aus. Es ist auch so sauber.",
		[2]= "Sie hakt die Liste ab und bemerkt den Verband. „Wer hat ihn denn gepflegt? Ist da ein Kind?“ Als du gehst, sucht sie ihre Filzstiefel.",
		[3]= "Lange sieht sie die kleine Hand an. „Vier. Das ist die jüngere Gruppe.“ Sie schreibt „ausgeliehen“ in die Liste und malt auf ein zwanzigstes Fach einen Fliegenpilz.",
	},
	choice= {
		[1]= "Den Hasen an seinen Platz setzen",
		[2]= "Ihr die Quittung geben",
	},
},
signal_start= {
	episode= {
		[1]= "Überm Wald blinkt ein Licht. Das Morsen hast du nicht verlernt: „Wie geht's dir. Wie geht's dir.“ Eine Pause, gerade lang genug für eine Antwort, und es fängt von vorn an.",
	},
	choice= {
		[1]= "Die Richtung bestimmen",
	},
},
signal_tower= {
	name= "Der Feuerwachturm",
	episode= {
		[1]= "„Wir waren beim selben Forstamt und haben uns nie gesehen. Erst war Quarantäne, dann Gewohnheit. Ich blinke, er blinkt.“ Sie lässt einen fernen Hügel nicht aus den Augen. „Seit neun Tagen schweigt er.“",
		[2]= "„Und wenn er blinkt, und ich bin nicht da?“",
	},
	choice= {
		[1]= "Fragen, warum sie nicht selbst geht",
	},
},
signal_other= {
	name= "Der andere Turm",
	episode= {
		[1]= "Er liegt schon lange unter der Plane, seit dem ersten Winter. Am Boden liegen ein Waschtischspiegel und eine durchgescheuerte Schnur. Der letzte Eintrag im Buch: „Auf ihren Turm gerichtet. Mit Glück merkt sie nichts.“",
		[2]= "Du hängst den Spiegel an Draht, damit es hält. Bald fragt es von drüben: „Wie geht's dir.“ Der Spiegel fragt dasselbe.",
		[3]= "Der Spiegel ist schwer und hat einen Holzrahmen. Hinten steht mit Bleistift „Uljana“, und darunter, zur Übung, dasselbe in Punkten und Strichen.",
	},
	choice= {
		[1]= "Den Spiegel aufhängen und ausrichten",
		[2]= "Spiegel und Buch mitnehmen",
	},
},
signal_return= {
	name= "Uljanas Turm",
	episode= {
		[1]= "Sie ist dir zwei Treppen entgegengekommen. Weiter unten war sie wohl lange nicht.",
		[2]= "„Krank“, nickt sie. „Weißt du, er macht dieselben Fehler wie ich. Die ganzen sechs Jahre lang.“ Sie packt dir Honig ein. „Woran hast du ihn gehängt? Draht? Das ist gut.“",
		[3]= "Sie liest das Buch, dann schaut sie in den Spiegel. „So siehst du also aus.“ Sie gibt dir die Lampe und fragt, in welcher Richtung Olonez liegt.",
	},
	choice= {
		[1]= "Sagen, dass er krank war",
		[2]= "Ihr den Spiegel geben",
	},
},
pelenki_start= {
	episode= {
		[1]= "„Nastja ist bald so weit, und das Weichste, was wir haben, ist ein Netz. Das Kulturhaus in der Stadt hat eine Kammer voller Losungen. Reine Baumwolle. Nur sitzt da Pal Palytsch.“",
	},
	choice= {
		[1]= "Die Losungen holen",
	},
},
pelenki_club= {
	name= "Das Kulturhaus",
	episode= {
		[1]= "Der Hausmeister trägt Krawatte. „Sichtagitation wird für Veranstaltungen ausgegeben. Was ist Ihre Veranstaltung?“ In sieben Jahren hat er keinen Meter hergegeben, nicht einmal für die eigenen Füße.",
		[2]= "Er setzt sich langsam. Dann steigt er ganz nach oben, zu denen vom Ersten Mai, die sind gewaschen. „Die sind weicher. Und eine Unterschrift brauche ich, nachträglich. Ein Fuß genügt.“",
		[3]= "Du schaffst eine Rolle durchs Fenster hinaus. Darin findest du ein Stück Babyseife und einen Lieferschein, bereits ausgefüllt.",
	},
	choice= {
		[1]= "Sagen: Begrüßung eines neuen Bürgers",
		[2]= "Warten, bis er schläft",
	},
},
aino= {
	episode= {
		[1]= "„Komm nicht ohne Stoff wieder. Sie wartet nicht, und die da drin auch nicht.“",
		[2]= "Du kommst zu spät. Aino reißt den Kattun entzwei und drückt dir etwas Heißes in die Hand. „Halt mal.“ Der Vater sitzt hinterm Schuppen und kommt nicht. Er hat Angst, die Finger zu zählen.",
		[3]= "Ecke, linke Seite, einschlagen, rechte Seite. Deine Hände machen es von allein. „Wie alt ist deins?“, fragt Aino. Du sagst fünf und verbesserst dich dann.",
		[4]= "Der Vater zählt, verzählt sich, zählt noch mal. Es sind zwanzig. Zur Sicherheit zählt er seine eigenen, und erst dann nimmt er die Kleine auf den Arm.",
		[5]= "Auf der Leine trocknet ein Stück, auf dem ES LEBE steht. „Ganz meine Meinung“, sagt Aino.",
	},
	choice= {
		[1]= "Die Kleine selbst wickeln",
		[2]= "Sie dem Vater so hinausbringen",
	},
},
schoolbook_start= {
	episode= {
		[1]= "„Ich habe elf Schüler und kein Buch. Die Aufgaben denke ich mir aus, und alle handeln sie von Brot. Bringen Sie mir richtige. Zweiter Stock, der Schrank am Fenster.“",
	},
	choice= {
		[1]= "In die Schule gehen",
	},
},
schoolbook_class= {
	name= "Die Schule",
	episode= {
		[1]= "Im Klassenzimmer hat jemand überwintert. Schrank, Bänke und die gesamte Literatur sind verheizt. Eine Bank ist übrig, in der letzten Reihe, und daran sitzt ein Erwachsener in Wattejacke, dessen Knie nicht darunterpassen. Das Buch liegt unter seiner Hand.",
		[2]= "Alle Aufgaben sind gelöst, der Reihe nach, am Rand. Zum Ende hin wird die Schrift größer. Auf dem Umschlag: „Wera Lwowna, 812 geht immer noch nicht auf. Sinizyn, 6B, 1971“.",
		[3]= "Weiche Erde gibt es nur in der Sprunggrube. Hinterm Ohr hatte er eine Zigarette; im Unterricht hat er sie nie angezündet.",
		[4]= "Ein Lesezeichen fällt heraus, eine Zigarette. Im Unterricht hat er sie nie angezündet.",
	},
	choice= {
		[1]= "Das Buch sacht herausziehen",
		[2]= "Ihn auf dem Schulhof begraben",
		[3]= "Ihn auf seinem Platz lassen",
	},
},
vera= {
	episode= {
		[1]= "„Zweiter Stock. Auf dem Flur nicht rennen, die Balken geben nach.“",
		[2]= "„Sinizyn. Ich habe ihn sitzenbleiben lassen.“ Sie rechnet die 812, dann rechnet sie noch einmal. Sie nimmt die Brille ab. „Die Lösung ist ein Druckfehler. Wo ist er? Ich muss es ihm sagen.“",
		[3]= "Sie nickt und nimmt den Rotstift. Die ganze Nacht korrigiert sie, alle elfhundert. Sie gibt ihm eine Zwei, der Schrift wegen.",
		[4]= "„Konnte natürlich nicht warten.“ Sie schreibt einen Zettel und faltet ihn vierfach. „Falls Sie ihn treffen. Den Eltern muss er es nicht zeigen.“",
		[5]= "„Wir sind jetzt bei den Wasserbecken. Die Kinder fragen, warum jemand das Wasser abgelassen hat.“",
	},
	choice= {
		[1]= "Ihr sagen, wie es ist",
		[2]= "Sagen, dass er nach Süden gegangen ist",
	},
},
soap_start= {
	episode= {
		[1]= "„Seife könnte ich brauchen. Drei Stück, ich zahl doppelt. Hier geben sie mir keine mehr, Anweisung der Schwester.“ Er zeigt seine Hände, rosa wie gekocht. „Siehst du, wie es drinsitzt? Das Violette.“",
	},
	choice= {
		[1]= "Ihm Seife versprechen",
	},
},
gleb= {
	episode= {
		[1]= "Die Schüssel ist schon gefüllt. „Hast du sie?“",
		[2]= "„Stempelfarbe. Ich saß bei der Kommission, am Bahnhof. Die reichten eine Liste, ich stempelte. Gesehen hab ich keinen, die Luke war zu niedrig.“ Er reibt sich den Daumen. „Nur Adressen.“",
		[3]= "Du wäschst ihm die Hände wie einem Kind, Finger für Finger, und führst ihn ans Licht. „So. Sauber.“ Er sieht dich an, nicht seine Hände. „Du musst es wissen“, sagt er. „Du bist einer von denen.“",
		[4]= "Deine Straße kennt er nicht; er hatte nur diese Provinz. Aber deren Adressen kann er alle auswendig: Haus, Wohnung, Zugnummer. Bis zum Morgen ist die Wand im Heizkeller voll. Die Seife erwähnt er nicht.",
		[5]= "Die Haut ist verheilt. „Unterm Nagel ist noch ein Rest. Aber damit kann ich leben.“",
		[6]= "Zwei Fremde stehen an der Wand und fahren mit dem Finger die Zeilen entlang. Gleb hält ihnen die Lampe. Bis zu den Ellbogen ist er schwarz vom Bleistift.",
	},
	choice= {
		[1]= "Ihm die Seife zeigen",
		[2]= "Ihm die Hände waschen und sagen, dass es ab ist",
		[3]= "Straße nennen und ihm einen Stift geben",
	},
},
cats_start= {
	episode= {
		[1]= "„Im Hungerwinter wurde beschlossen: alle Katzen in den gemeinsamen Topf. Ich hab sie eingesammelt, und ich hab gekocht. Jetzt fressen die Ratten das letzte Saatgut.“ Er zeichnet den Weg auf, ohne nachzudenken. „Da soll es noch welche geben. Zwei Tage zu Fuß.“",
	},
	choice= {
		[1]= "Den Korb nehmen",
	},
},
cats_lair= {
	name= "Das Katzenlager",
	episode= {
		[1]= "Ein Forsthaus, in die Tür ist eine Klappe gesägt. Auf dem Dach sitzen an die vierzig Katzen, und keine sieht dich an. Unter der Treppe graben Hunde.",
		[2]= "Die Alten kommen zuerst herunter. Sie tragen Halsbänder aus Sackband mit Lagerschildchen: „Mussja, gehört Koslows“, „Barsik, Whg. 9“. Die Schrift hast du neulich gesehen.",
		[3]= "Als du dich umdrehst, sind fünf im Korb. Eine sechste, Mussja, sitzt auf dem Deckel.",
	},
	choice= {
		[1]= "Die Hunde verjagen",
		[2]= "Auf einem Baum abwarten",
		[3]= "Den Korb hinstellen und wegsehen",
	},
},
matvey= {
	episode= {
		[1]= "„Schüttel den Korb nicht. Und ruf sie nicht, das mögen sie nicht.“",
		[2]= "Mussja geht über die Säcke zu ihm, als hätten sie sich gestern erst getrennt. „Na gut, ich hab sie weggebracht. Nachts, mit dem Schlitten. Ich konnte es nicht.“",
		[3]= "Er nickt in die Ecke, wo es raschelt. „Sechs Jahre haben sich die Leute wegen der Katzen nicht in die Augen gesehen. Wenn sie erfahren, was sie wirklich gegessen haben, bringen sie mich um. Schneid die Schildchen ab, ja?“",
		[4]= "Die Katzen werden für wild erklärt. Die alte Koslowa kommt sie ansehen und sagt, eine sieht ihrer aber sehr ähnlich. Jetzt kommt sie jeden Tag.",
		[5]= "Am Abend wissen es alle. Matwej wird verprügelt, aber kurz und zerstreut: Jeder hat es eilig, nach der eigenen zu fragen.",
		[6]= "„Das Saatgut ist sicher. Gestern sagt die Koslowa zu ihr: Verzeih mir, Mussja. Da bin ich rausgegangen.“",
		[7]= "Matwej hat ein blaues Auge und sieht ausgeruht aus. „Die anderen holen wir Samstag. Drei Karren.“",
	},
	choice= {
		[1]= "Fragen, was dann im Topf war",
		[2]= "Die Schildchen abschneiden",
		[3]= "Mussja zu den Koslows bringen",
	},
},
watches_start= {
	episode= {
		[1]= "„Mir sind die Federn ausgegangen. Und in meiner alten Werkstatt hängen zweihundert Uhren, die wohl keiner mehr abholt. Nehmen Sie vom Brett, so viel Sie tragen können.“",
	},
	choice= {
		[1]= "In die Werkstatt gehen",
	},
},
watches_shop= {
	name= "Uhrenreparatur",
	episode= {
		[1]= "Du hörst die Uhren schon auf der Straße. Alle zweihundert gehen. Ein etwa elfjähriges Mädchen zieht die unterste Reihe auf, in der anderen Hand eine spitz geschliffene Feile.",
		[2]= "„Papa hat seine hiergelassen, und sie haben Donnerstag gesagt. Welche es ist, weiß ich nicht. Auf den Schildern stehen Nachnamen, und meinen hab ich vergessen, ich war klein. Also zieh ich alle auf.“",
		[3]= "Bis zum Ende der Reihe denkt sie nach. Dann hebt sie das ganze Brett von der Wand. „Welcher Tag ist heute?“ Du sagst ihr, dass Donnerstag ist.",
	},
	choice= {
		[1]= "Sich auf den Boden setzen und warten",
		[2]= "Ihr sagen, dass der Uhrmacher lebt",
		[3]= "Beim Aufziehen helfen und sie mitnehmen",
	},
},
naum= {
	episode= {
		[1]= "„Das Schild ist abgefallen, aber Sie erkennen es an der Stille.“",
		[2]= "Naum betrachtet das Mädchen durch die Lupe, dann ohne. „Aber ja. Ein großer Mann, mit Ihnen auf den Schultern. Sie haben immer nach dem Pendel gegriffen.“ Er nimmt eine Uhr vom Brett. „Larionow. Ein Rubel vierzig, bezahlt.“",
		[3]= "„Ich saß mit dem Rücken zum Laden“, sagt er. „Ich habe in meinem Leben keinen Kunden gesehen. Larionow war Junggeselle und zahlte im Voraus. Ein guter Name, und keiner benutzt ihn.“",
		[4]= "Auf dem Hof sagt sie zur Ziege: „Larionowa.“ Dann noch einmal, leiser. In dieser Nacht bleiben hundertneunundneunzig Uhren eine nach der anderen stehen, und sie schläft.",
		[5]= "„Papa war klein“, sagt sie durch die Tür. „Man hört hier alles.“ Sie kommt herein, die Uhr am Handgelenk. „Und wie heißen Sie mit Nachnamen?“ Naum lässt die Lupe fallen.",
		[6]= "„Ihre Hände sind besser als meine. Aber sie lässt mich keine einzige ausschlachten. Sie sagt, vielleicht werden sie noch abgeholt.“",
	},
	choice= {
		[1]= "Warten, bis sie draußen ist",
		[2]= "Nichts sagen",
		[3]= "Sagen, dass sie es wissen sollte",
	},
},
monster_start= {
	episode= {
		[1]= "Weit weg brüllt etwas, und von den Erlen fallen Zweige. Eine Frau mit einem Bündel dreht nicht einmal den Kopf. „Das ist der im See. Hat meinen Mann geholt. Ich bring ihm Piroggen, damit er die anderen in Ruhe lässt, und seit drei Tagen rührt er sie nicht an. Du könntest mal nachsehen.“",
	},
	choice= {
		[1]= "Auf den Lärm zugehen",
	},
},
monster_lake= {
	name= "Der See",
	episode= {
		[1]= "Aus dem Nebel ragt ein sechs Meter langer Hals, behängt mit Tang. Auf dem Hals steht: NICHT UNTER DEM AUSLEGER STEHEN. Es ist ein Schwimmbagger. Im Steuerhaus stöhnt jemand.",
		[2]= "„Der Rücken. Ich wollte nur für eine Nacht weg, wir hatten uns gestritten. Da zieh ich am Horn, und zufällig kommt gerade eine Bande, und die dreht um. Wie soll ich da nach Hause? Ich bin jetzt die Verteidigung.“",
		[3]= "Jetzt brüllt es bei jedem Wind von allein. Fedot lauscht eifersüchtig. „Kein Gefühl“, sagt er. „Geh du voraus. Bereite sie irgendwie vor.“",
		[4]= "Er richtet sich auf und hupt vor Freude zweimal lang. „Sag ihr nichts. Sag, ich bin grässlich. Und keine mehr mit Kohl.“",
	},
	choice= {
		[1]= "Hinschwimmen und an Bord klettern",
		[2]= "Das Horn an ein Windrad hängen",
		[3]= "Ihm den Rücken einreiben",
	},
},
monster_landing= {
	name= "Der Steg",
	episode= {
		[1]= "Lukerja sitzt auf dem Steg. Neben ihr liegen die Piroggen und ein Paar Wollsocken, Größe dreiundvierzig. „Und? Lebt es noch, da draußen?“",
		[2]= "„Lässt ihn gehen. Dann hat es ihn also auch satt.“ Sie gibt dir die Piroggen, rückt das Kopftuch zurecht und sucht sich ein Scheit vom Holzstoß aus. Dann tauscht sie es gegen ein leichteres.",
		[3]= "„Zwanzig Jahre hat er sie gegessen und nichts gesagt.“ Die mit Kohl gibt sie dir. „Weißt du, so gut haben wir uns noch nie verstanden. Er brüllt, und ich weiß, wo er ist.“",
	},
	choice= {
		[1]= "Sagen, das Ungeheuer lässt ihren Mann gehen",
		[2]= "Sagen, es ist grässlich und will keinen Kohl",
	},
},
wolves_start= {
	episode= {
		[1]= "„Ich hab Wölfe. Sie heulen jede Nacht, und so melodisch. Im Monat holen sie ein Schaf, das älteste.“ Die Hirtin dreht die Peitsche in den Händen. „Und sie machen das Gatter hinter sich zu. Das gefällt mir nicht.“",
	},
	choice= {
		[1]= "Der Spur folgen",
	},
},
wolves_home= {
	name= "Das Haus im Wald",
	episode= {
		[1]= "Die Wolfsspur ist gleichmäßig und geht am Stock. Sie führt zu einem Haus mit Säulen: HEIM FÜR VETERANEN DER BÜHNE. Auf der Veranda singen sich fünf alte Leute ein.",
		[2]= "„Betteln können wir nicht, und das hier ist immerhin ein Engagement. Die echten glauben es übrigens: Sechs Jahre sind sie ferngeblieben.“ Er fasst sich an die Kehle. „Aber unser Bass ist gestorben. Und seit gestern testen sie uns.“ In den Büschen sind Augen.",
		[3]= "Von der Veranda kommt leiser Beifall. „Etwas dick aufgetragen“, sagt Arkadi Iljitsch, „aber überzeugend.“",
		[4]= "Du heulst bis zum Morgengrauen. Anfangs ist es peinlich, dann zeigt sich, dass du einiges zu heulen hast. Die Augen erlöschen. „Wo haben Sie studiert?“, fragt der Sopran.",
	},
	choice= {
		[1]= "Sich räuspern",
		[2]= "Zu den echten hinausgehen",
		[3]= "Für den Bass einspringen",
	},
},
wolves_fold= {
	name= "Die Weide",
	episode= {
		[1]= "„Die Nachbarn haben diesen Sommer zwanzig Stück verloren“, sagt Agafja. „Und ich sechs. Na, wer ist es?“",
		[2]= "Sie rechnet an den Fingern, und es kommt billiger als Hunde. „Sollen sie doch am Tag kommen, wozu sich die Beine brechen. Können sie ‚Kalinka‘?“",
		[3]= "„Dann sind es eben Wölfe.“ Am Abend hängt sie eine Kanne Milch ans Gatter und, nach einigem Überlegen, einen Schal. Einer von ihnen hustet.",
	},
	choice= {
		[1]= "Ihr sagen, wie es ist",
		[2]= "Sagen, mit Wölfen legt man sich nicht an",
	},
},
}
