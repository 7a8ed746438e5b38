return {
german_start= {
	episode= {
		[1]= "„Im Wald sitzt ein Deutscher. Jeden Herbst nehm ich ihn gefangen, und jedes Frühjahr entwischt mir das Schwein.“ Der Alte will sich aufsetzen und kann nicht. „Die Beine. Geh du. Aber lebend, hörst du? Er erkältet sich leicht.“",
	},
	choice= {
		[1]= "„Zu Befehl“ sagen",
	},
},
german_dugout= {
	name= "Die Erdhütte",
	episode= {
		[1]= "Zur Erdhütte führt ein mit Sand bestreuter Weg. Am Eingang sitzt ein Mann auf gepacktem Koffer und sieht auf die Uhr.",
		[2]= "„Ich bin aus Leipzig, ich sollte hier die Sämaschinen einstellen. Im ersten Winter wollten sie mich wegen der Raketen aufhängen. Kusmitsch hat gesagt: einen Gefangenen nicht. Also bin ich Gefangener, und im Sommer fliehe ich, weil ihm das Laufen guttut.“ Er sieht hinter dich. „Warum kommt er nicht selbst?“",
		[3]= "Dieter nimmt die Brille ab und putzt sie. Dann zieht er unter der Pritsche einen Stuhl auf Sämaschinenrädern hervor. „Der war fürs nächste Jahr gedacht. Gehen wir schnell.“",
	},
	choice= {
		[1]= "„Hände hoch“ sagen",
		[2]= "Ihm von den Beinen erzählen",
	},
},
kuzmich= {
	episode= {
		[1]= "„Schleich dich gegen den Wind an. Und nimm ihm einen Schal mit, er hat nie einen.“",
		[2]= "Dieter wartet vor der Tür. Kusmitsch liegt mit dem Gesicht zur Wand. „Hast du ihn? Na, dann war's das. Setz die Kapitulation auf. Soll er leben wie ein Mensch. Mein Krieg ist aus.“",
		[3]= "Sie unterschreiben auf einem Hocker. Kusmitsch fragt, wie der Deutsche eigentlich heißt. Dann lässt er eine Flasche unterm Bett hervorholen, dreiundvierzig zurückgelegt, für den Sieg.",
		[4]= "„Tollpatsch.“ Kusmitsch setzt sich auf. Den Stuhl nennt er Beutegut, und eine Minute später rollt er über den Hof. Vor ihm, geduckt und immer auf dem glattesten Boden, entkommt der Deutsche.",
		[5]= "Kusmitsch schläft. Dieter sitzt bei ihm und legt einen Finger an die Lippen. „Er schläft jetzt viel. Das ist der Frieden.“",
		[6]= "„Gestern hab ich ihn bis zum Badehaus gejagt. Er lässt nach.“",
	},
	choice= {
		[1]= "Die Kapitulation aufsetzen",
		[2]= "Melden, der Deutsche sei wieder weg",
	},
},
red_mushrooms_start= {
	episode= {
		[1]= "„Seit zwei Jahren ist alles sauber. Milch, Fisch, alles. Die Leute sagen, die Erde ist geheilt, sie schenken meiner Kleinen dauernd Äpfel.“ Er klopft mit dem Fingernagel auf die Anzeige. „Bring mir rote Pilze aus dem Rostwald. Reine Formsache.“",
	},
	choice= {
		[1]= "Die Pilze holen",
	},
},
red_mushrooms_wood= {
	name= "Der Rostwald",
	episode= {
		[1]= "Die Kiefern stehen rostrot da und faulen nicht. Die Pilze sind durch und durch rot, groß wie Teller, und keiner ist wurmig. Im Mund schmeckt es nach Münzen.",
		[2]= "Der Pilz ist warm. Der Tag ist kalt.",
		[3]= "Du trägst ihn an der Stange wie eine Laterne. Wer dir begegnet, tritt vom Weg.",
	},
	choice= {
		[1]= "Schnell einen pflücken",
		[2]= "Mit einer Stange nach einem angeln",
	},
},
taras= {
	episode= {
		[1]= "„Eilt nicht“, sagt er. „Wann gehst du?“",
		[2]= "Er hält die Sonde an den Pilz. Stille. Er legt sie direkt auf den Hut. „Sauber“, sagt er und setzt sich auf den Boden. Draußen steht eine Schlange mit Milchkannen.",
		[3]= "Ein einziges Drähtchen. Das Zählrohr verschluckt sich am eigenen Knattern. Bis zur Nacht hat Taras ein Drittel der Vorräte verworfen und zwei von fünf Brunnen. Seine Tochter misst er zuletzt, dreimal. Es tickt langsam, wie bei jedem.",
		[4]= "Die Schlange schweigt. „Na, zwei Jahre haben wir gegessen wie Menschen“, sagt eine alte Frau. Jemandem fällt ein, dass die Schule auch so ein Zählrohr hatte, und sie gehen es holen. Taras heben sie vom Boden auf.",
		[5]= "Der Pilz wohnt in einem Topf aus Blei. Jeden Morgen hebt Taras den Deckel und lauscht dem Knattern wie andere den Vögeln.",
	},
	choice= {
		[1]= "Das Gerät öffnen und den Bruch suchen",
		[2]= "Die Tür öffnen und es der Schlange sagen",
	},
},
soil_start= {
	episode= {
		[1]= "„Stroh liegt sieben Jahre und fault nicht. In dieser Erde ist alles, nur niemand. Das Institut hatte einen Musterboden, einen Kubikmeter, seit 1900 unter Glas. Bring mir eine Handvoll. Nur zum Riechen.“",
	},
	choice= {
		[1]= "Ins Institut gehen",
	},
},
soil_museum= {
	name= "Das Bodenmuseum",
	episode= {
		[1]= "Der Würfel ist heil. Der Deckel ist zurückgeschoben, und der Wächter leert eine Teekanne hinein. „Das Exponat nicht berühren. Ich füttere es seit 1960. Hab sie aus dem Topf vom Gummibaum umgesiedelt, fürs Angeln.“",
		[2]= "Er schlägt eine Scholle um. Etwas Rosiges, Feuchtes zieht sich in sein Loch zurück. Dir wird klar, dass du auf all diesen Feldern keinen einzigen gesehen hast. „Wieso“, sagt der Wächter, „gibt's draußen keine mehr?“",
		[3]= "Er zählt dreißig ab, wie Wechselgeld. Zwei tauscht er nach einigem Überlegen aus: Das sind seine Lieblinge.",
		[4]= "Er gräbt an drei Stellen und riecht am Spaten. Schweigend geht er zurück. „Und ich hab damit Barsche gefangen“, sagt er und sucht ein größeres Glas.",
	},
	choice= {
		[1]= "Fragen, wen er umgesiedelt hat",
		[2]= "Tee dafür eintauschen",
		[3]= "Ihm ein Feld zeigen",
	},
},
lidia= {
	episode= {
		[1]= "„Erster Stock, hinter dem ausgestopften Ziesel.“",
		[2]= "Lidia riecht mit geschlossenen Augen daran. Da bewegt sich die Erde in ihrer Hand. Sie schreit nicht. Sie sagt sehr leise: „Mach die Tür zu.“",
		[3]= "Einen nach dem anderen legt Lidia sie aus, eine Handbreit auseinander. Sie liegen da. Dann findet einer heraus, wo bei ihm vorn ist, und geht nach unten. „Drei Tage“, sagt Lidia.",
		[4]= "Ein Posten mit Schrotflinte schützt das Beet vor Saatkrähen. „Zu früh“, sagt Lidia.",
		[5]= "Die halbe Siedlung ist auf allen vieren. Ein Strohhalm ragt aus der Erde, halb hineingezogen, und daneben liegt ein winziges geringeltes Häufchen. Der Älteste nimmt die Mütze ab.",
		[6]= "„Sie sind einen Meter zehn vorgerückt. Ich habe Pflöcke gesetzt.“",
	},
	choice= {
		[1]= "Ihnen ein Beet graben",
	},
},
vodka_start= {
	episode= {
		[1]= "„Besorg mir Wodka. Staatlichen, mit Blechkappe. Mir verkaufen sie hier keinen, sie wissen alle, was ich war.“ Er streicht einen Brief auf dem Knie glatt. „Elf Jahre kein Tropfen. Denk dir nichts. Oder denk dir, was du willst.“",
	},
	choice= {
		[1]= "Eine Flasche suchen",
	},
},
grisha= {
	episode= {
		[1]= "Auf einer Kiste stehen fünf Gläser, gewaschen, dass sie quietschen.",
		[2]= "Vier deckt er mit Brot ab. „Auf der ‚Standhaft‘ haben wir geschworen, der Letzte trinkt auf die anderen. Na, der Maschinist ist gestorben. Und Tonja hab ich geschworen: nie wieder. Und die ist auch gestorben.“ Er sieht das fünfte an. „Lebende kann man noch überreden.“",
		[3]= "Er starrt dich an, holt dann die Mannschaftsliste und trägt dich als Maschinenöler ein. „Dann bin ich ja nicht der Letzte.“ Das Trinken übernimmst du, alle fünf Gläser, und er erzählt dir, wer jeder war.",
		[4]= "Bis es dunkel ist, hält er das Glas. Dann taucht er einen Finger ein und streicht sich über die Lippen. „Die Jungs werden sagen, ich hab getrunken. Tonja wird sagen, das zählt nicht.“ Den Rest bekommt der Don.",
		[5]= "„Läuft die Pumpe? Die ist von der ‚Standhaft‘. Schone sie nicht, das würde sie nicht verstehen.“",
	},
	choice= {
		[1]= "Die Flasche hinstellen",
		[2]= "Um Aufnahme in die Mannschaft bitten",
		[3]= "Sich dazusetzen und schweigen",
	},
},
science_start= {
	episode= {
		[1]= "„Neunundsiebzig habe ich einen Fehler gemacht. Absichtlich. Ein Minus statt eines Plus, und die ganze Serie hätte nicht zünden dürfen. Hundertvierzig Stück.“ Er sortiert Anmachholz nach Länge. „Ich wüsste nur gern, ob er durchkam. Seite einundvierzig.“",
	},
	choice= {
		[1]= "Das Arbeitsheft holen",
	},
},
science_safe= {
	name= "Die Rechenabteilung",
	episode= {
		[1]= "In der Abteilung stehen zwei zusammengeschobene Schreibtische und ein Garderobenständer. Der Safe ist mit Knetmasse versiegelt.",
		[2]= "Seite einundvierzig. Aus dem Minus ist ein Plus gemacht, fein, mit derselben Tinte. Daran klemmt ein Zettel: „Ljowa, Lieber, du bist müde. Ich hab es verbessert, keiner hat's gesehen. Suppe steht auf dem Fensterbrett. T.“",
		[3]= "Mit einer Klinge, längs der Faser, wie man einen Grat abnimmt. Es wird ein gutes Minus. Den Zettel verbrennst du.",
		[4]= "Das Heft wiegt zweihundert Gramm. Mehrmals wechselst du die Hand.",
	},
	choice= {
		[1]= "Den Code herausfinden",
		[2]= "Die Rückwand ausschlagen",
		[3]= "Zettel abnehmen, Strich wegschaben",
		[4]= "Es lassen, wie es ist",
	},
},
lev= {
	episode= {
		[1]= "„Ich habe sieben Jahre gewartet. Rennen Sie nicht.“",
		[2]= "Er wischt sich die Hände an der Jacke ab und dann noch einmal.",
		[3]= "„Er kam durch.“ Er streicht über die Seite. „Hundertvierzig Städte. Stehen irgendwo und ahnen nichts.“ Dann runzelt er die Stirn. „Aber wie konnte Tanja das übersehen? Sie hat nie etwas übersehen. Sie muss es begriffen haben.“ Und er weint.",
		[4]= "Er liest lange, obwohl es drei Zeilen sind. „Ich habe es ihr ja nie gesagt. Um sie zu schützen.“ Das Heft steckt er in den Ofen und den Zettel in die Brusttasche. „Es war Erbsensuppe. Ich erinnere mich an den Tag.“",
		[5]= "Jeden Neuankömmling fragt er, ob es Nachricht aus Übersee gibt. Es müsste welche geben.",
		[6]= "„Ich habe zwei Schüler angenommen. Ich bringe ihnen bei, gegenseitig ihre Arbeit zu prüfen. Und zu fragen, bevor sie verbessern.“",
	},
	choice= {
		[1]= "Ihm das Heft geben",
		[2]= "Ihm das Heft und den Zettel geben",
	},
},
defence_start= {
	episode= {
		[1]= "„Vierzig Gewehre, von Osten. Der Rat hat beschlossen: Keiner kommt über die Brücke, Feuer ohne Warnung.“ Vorm Fenster lungert ein Zug Soldaten herum. „Du gehst. Allein. Hier ist eine Rauchgranate.“",
		[2]= "„Ich habe ein gutes Fernglas“, sagt er noch, als du gehst. „Der Rat hat keins.“",
	},
	choice= {
		[1]= "Den Posten übernehmen",
	},
},
defence_bridge= {
	name= "Der Posten an der Brücke",
	episode= {
		[1]= "Sie kommen in Kolonne, Gewehr über. Die Gewehre sind aus Zaunlatten geschnitzt und mit Ruß geschwärzt. In der vordersten Reihe gehen Frauen, in der hintersten Kinder. Einen Kilometer dahinter steigt der Staub derer auf, für die das alles geschnitzt wurde.",
		[2]= "Sie gehen hinüber, ohne aus dem Tritt zu kommen; sonst, fürchten sie, fallen sie um. Der letzte Junge reicht dir sein Gewehr. Die Banditen sind am anderen Ufer.",
		[3]= "Keiner, der etwas zum Schießen hatte, ist über die Brücke gekommen. So lässt sich der Befehl auch lesen.",
		[4]= "Vierzig Läufe ragen aus dem Rauch, in die Brüstung gesteckt. Bei „Zweites MG, nicht schlafen“ versagt dir die Stimme. Der Staub dreht um.",
		[5]= "Die letzte Bohle ziehst du heraus, als schon Kugeln fliegen. Vom anderen Ufer erklärt man dir ausführlich, was du bist.",
	},
	choice= {
		[1]= "Den Schlagbaum heben",
		[2]= "Den Schlagbaum senken",
		[3]= "Rauch machen und eine Kompanie befehligen",
		[4]= "Die Bohlen herausreißen",
	},
},
rustam= {
	episode= {
		[1]= "„Warum bist du nicht auf deinem Posten?“",
		[2]= "Er schreibt seinen Bericht und blickt nicht auf. Auf dem Hof essen vierzig Leute.",
		[3]= "„Meine hätten gehorcht. Ich habe sie selbst ausgebildet.“ Er setzt einen Punkt. „Du erhältst einen Verweis, als Außenstehender. Abzuholen beim Quartiermeister.“",
		[4]= "Er sieht es sich an, wie ein Büchsenmacher es täte. Der Verschluss ist in allen Einzelheiten geschnitzt. „Feind entwaffnet“, schreibt er. „Wer das gemacht hat, meldet sich in der Werkstatt.“",
		[5]= "Der Kommandant schläft am Schreibtisch, die Wange auf dem Fernglas. Der Posten droht dir mit der Faust.",
	},
	choice= {
		[1]= "Fragen, warum er nicht seine Leute schickt",
		[2]= "Das Holzgewehr auf den Tisch legen",
	},
},
transport_start= {
	episode= {
		[1]= "„Die wollen, dass ich Straßenbahn fahre. Mach ich nicht. Als die Sirenen gingen, hab ich meinen Wagen stehen lassen und bin zur Krippe gerannt. Und die Türen hab ich nicht aufgemacht. Die gehen mit Druckluft, von innen kriegt man sie nicht auf.“ Sie sieht an dir vorbei. „Der Wagen war voll. Geh zählen. Ich muss wissen, wie viele.“",
	},
	choice= {
		[1]= "Den Wagen suchen",
	},
},
transport_tram= {
	name= "Die Straßenbahn",
	episode= {
		[1]= "Der Wagen steht auf einer Kreuzung, durch die Kupplung wächst eine Birke. Die Türen sind zu. Die Fenster sind zu staubig, um hineinzusehen.",
		[2]= "Leer. Das Heckfenster ist herausgenommen und heil an die Seite gelehnt. Auf dem Fahrersitz liegt das Beschwerdebuch, offen gehalten von einem Bremsschuh.",
		[3]= "„Fahrerin verließ den Wagen, ohne die Haltestelle anzusagen. Wir sind alle selbst ausgestiegen, nebenan ist ein Schutzraum. Wir haben gesehen, wohin Sie gerannt sind. Keine Beschwerden.“ Die Unterschriften laufen hastig die Seite hinunter. Einer ergänzt: „Von mir schon.“",
	},
	choice= {
		[1]= "Eine Tür aufdrücken",
		[2]= "Es lesen",
	},
},
raisa= {
	episode= {
		[1]= "„Straßenbahn drei-eins-zwei. Zähl ja ordentlich.“",
		[2]= "„Wie viele?“ „Keiner“, sagst du und gibst ihr das Buch. Sie liest mit bewegten Lippen. Bei der letzten Unterschrift entwischt ihr ein Lachen. „Das ist der mit dem Hut. Der fuhr jeden Tag bei mir mit.“",
		[3]= "Sie nickt zum Hof, wo ein schlaksiger Junge einen Reifen treibt. „Sieben Jahre seh ich ihn an und denke, was er gekostet hat. Und dabei war er umsonst.“",
		[4]= "Sie findet einen Bleistift und schreibt unter „Ergriffene Maßnahmen“: „Mit der Fahrerin wurde gesprochen.“ Dann geht sie fragen, wann ihre Schicht beginnt.",
		[5]= "„Wir fahren vom Tor bis zum Badehaus. Die Türen hab ich abbauen lassen. Es zieht, sie beschweren sich.“ Sie ist zufrieden.",
	},
	choice= {
		[1]= "Fragen, ob sie rechtzeitig dort war",
		[2]= "Nicht fragen",
	},
},
romantic_start= {
	episode= {
		[1]= "„Ich schreibe für Tolja aus der Gießerei, an Ljuba am Bahnknoten. Was für ein Mädchen. Wie sie über Schnee schreibt. Sie benutzt das Semikolon.“ Ada Markowna rückt den Umschlag gerade. „Seit drei Wochen keine Zeile. Tolja leidet sehr. Nehme ich an.“",
	},
	choice= {
		[1]= "Den Brief nehmen",
	},
},
romantic_halt= {
	name= "Der Bahnknoten",
	episode= {
		[1]= "Ljuba hängt Männerhosen auf. „Tolja und ich sind seit dem Frühjahr zusammen, er ist jeden zweiten Tag hier. Was für Briefe? Ach, das macht der alte Kescha. Die hab ich ihm gleich am Anfang gegeben, ich krieg davon Kopfweh.“",
		[2]= "Die Briefe sind nach Datum geordnet. „Ich antworte nicht mehr. Es ist unehrlich: ein junger Mann von solchem Geist, solchem Herzen, und schreibt an einen siebzigjährigen Trottel. Und wenn ich ihn treffe, sagt er: Tach, Opa. Diese Selbstbeherrschung.“",
		[3]= "Er stellt die Weiche um, obwohl kein Zug kommt, und stellt sie zurück. Bis zum Abend schreibt er. Es wird eine Zeile, und zum ersten Mal steht darunter „Innokenti“.",
		[4]= "„Sehnt sich“, wiederholt er und holt drei Wochen nicht abgeschickter Seiten unter der Matratze hervor.",
	},
	choice= {
		[1]= "In die Bude des Weichenstellers schauen",
		[2]= "Ihm von Ada Markowna erzählen",
		[3]= "Sagen, dass sich der junge Mann sehr sehnt",
	},
},
ada= {
	episode= {
		[1]= "„Nicht knicken. Und sehen Sie nach, wie sie aussieht. Für Tolja.“",
		[2]= "Sie sieht den Umschlag und spitzt weiter ihren Bleistift, bis keiner mehr da ist.",
		[3]= "„Ich bin nicht Ljuba; verzeihen Sie.“ Daran liest sie fünf Minuten. „Unerhört. Zwei Jahre. Ist er wenigstens groß?“ Und, ohne die Antwort abzuwarten: „Wer könnte mir hier Schuhe leihen?“",
		[4]= "Sie liest im Stehen. „Sie lebt. Sie war erkältet.“ Tolja schaut herein, um sie zur Hochzeit einzuladen. „Jetzt nicht, Anatoli“, sagt sie. „Sie stören.“",
		[5]= "„Wir haben uns getroffen. Zwei Stunden haben wir geschwiegen, es war entsetzlich. Wir sind so verblieben, dass er schreibt.“",
		[6]= "„Die beiden sind verheiratet und wohnen in einem Zimmer. Und trotzdem, stellen Sie sich vor, führen sie den Briefwechsel weiter.“ Sie taucht die Feder ein.",
	},
	choice= {
		[1]= "Ihr die Zeile geben",
		[2]= "Ihr das Bündel geben",
	},
},
pump_start= {
	episode= {
		[1]= "„Hundert pump ich los, neunzig kommen an. Geh das Rohr ab. Ich ginge selbst, aber ich hab keinen, der hierbleibt: Ich hatte einen Gehilfen, meinen Sohn, und den haben sie mit den anderen, die husteten, vors Tor gesetzt. Vor vier Jahren.“ Sie zieht eine Stopfbuchse nach. „Im Winter.“",
	},
	choice= {
		[1]= "Die Leitung abgehen",
	},
},
pump_main= {
	name= "Die Wasserleitung",
	episode= {
		[1]= "In einer Schlucht ist ein Abzweig ans Rohr geschweißt. Die Naht ist gleichmäßig, Schuppe an Schuppe, und läuft von rechts nach links. Ein Schlauch führt zu ein paar Erdhütten; da ist ein Gemüsebeet, und jemand hustet. Heraus kommt keiner.",
		[2]= "Der Schlauch wird schlaff. Bei den Erdhütten sieht eine Frau in ihre Gießkanne. Das abgeschnittene Stück mit der Naht packst du ein, für den Bericht.",
		[3]= "Einunddreißig winzige Löcher, zusammen ziemlich genau zehn Tonnen Wasser. An der letzten Verbindung hat dir jemand eine Gurke hingelegt und ein Probestück mit derselben Naht.",
	},
	choice= {
		[1]= "Den Abzweig kappen und verschließen",
		[2]= "Den Abzweig lassen, alle Lecks abdichten",
	},
},
galiya= {
	episode= {
		[1]= "„Neunzig“, sagt sie zur Begrüßung.",
		[2]= "„Hundert“, sagt Galija. „Was war es?“ Du legst das Stück auf den Tisch. Sie fährt mit dem Fingernagel die Naht entlang, von rechts nach links. „Ich hab so oft versucht, ihn umzugewöhnen. Da ist kein Rost. Wann wurde das gemacht?“",
		[3]= "Sie zählt alles ab, was einem fürs Finden eines Lecks zusteht. Dann nimmt sie Maske und Elektroden. „Pass bis morgen früh auf die Pumpe auf. Wenn sie fragen: Es leckt wieder irgendwo.“",
		[4]= "Sie nimmt einen Schraubenschlüssel und klopft ans Rohr: zwei, dann eins. So hat sie ihn immer zum Essen gerufen. Ihr wartet lange. Dann antwortet das Rohr.",
		[5]= "Im Buch gibt es eine neue Spalte: „Verdunstung“. Sonntags geht Galija sie kontrollieren, mit einer Pirogge.",
	},
	choice= {
		[1]= "Diesen Sommer. Ich hab es verschlossen",
		[2]= "Diesen Sommer. Sie ziehen Gurken",
	},
},
veterinar_start= {
	episode= {
		[1]= "Der Reiter sitzt schief im Sattel. Er sieht dir auf die Hände, nicht ins Gesicht. „Mechaniker? Gut. Ich bin hier der Doktor, obwohl eigentlich für Schafe. Hol die Instrumententrommel aus der Tierarztstation. Ein schwerer Fall, siebzig Kilo.“",
	},
	choice= {
		[1]= "Die Instrumente holen",
	},
},
veterinar_station= {
	name= "Die Tierarztstation",
	episode= {
		[1]= "Eine Schautafel an der Wand zeigt die inneren Organe des Schafs. Über viele Jahre sind mit Bleistift Korrekturen dazugekommen: „beim Menschen weiter links“, „der Mensch hat nur einen“. Unterm Instrumentenschrank raschelt etwas.",
		[2]= "Die Trommel ist noch versiegelt. Nach einigem Überlegen rollst du auch die Schautafel ein.",
	},
	choice= {
		[1]= "Den Schrank verrücken",
		[2]= "Die Trommel durchs Fenster angeln",
	},
},
veterinar_camp= {
	name= "Das Winterlager",
	episode= {
		[1]= "Der Tisch ist gescheuert, das Wasser kocht. Einen Patienten gibt es nicht. Aslan zieht das Hemd aus, legt sich hin und stellt sich einen Spiegel auf die Brust. „Blinddarm. Ich rede, du machst. Stell dir vor, es ist ein Vergaser.“",
		[2]= "Er gibt ruhige Anweisungen, wie beim Lammen. Bei „und jetzt das Wichtigste“ verdreht er die Augen. Der Spiegel fällt.",
		[3]= "In einer Ecke, ganz klein: „beim Menschen ZWEIMAL abbinden (Achmet, 1988, verzeih mir)“. Du bindest zweimal ab.",
		[4]= "Zwei Schellen, dazwischen schneiden. Auf Lecks prüfen. Ein Teil bleibt übrig, wie vorgesehen.",
	},
	choice= {
		[1]= "Sich die Hände waschen",
		[2]= "Auf der Schautafel nachsehen",
		[3]= "Vorgehen wie bei einem geplatzten Schlauch",
	},
},
veterinar_morning= {
	name= "Das Winterlager",
	episode= {
		[1]= "Um das Zelt stehen etwa dreißig Leute, mit Kindern und Widdern. Keiner spricht. Von drinnen kommt: „Wer näht denn so? Was bin ich, ein Sack?“",
		[2]= "„Sieben Jahre dachte ich, wenn ich sterbe, war's das, dann ist keiner da. Und da schafft es einer auf der Durchreise.“ Er zeigt auf das Mädchen, das gestern die Lampe hielt und nicht wegsah. „Morgen fängt sie mit einem Schaf an.“",
	},
	choice= {
		[1]= "Hineingehen",
	},
},
}
