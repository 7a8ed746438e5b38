return {
boatman_camp_chat= {
	name= "Über das Dorf",
	episode= {
		[1]= "„Sechzehn Häuser, elf Boote. Wir essen, was der See gibt, und halten kein Zählrohr dran.“ Er zieht einen Knoten mit den Zähnen fest. „In der Bar finden sie Arbeit für dich. Mach sie ordentlich, und der Händlerin fällt ein, was sie unterm Ladentisch hat.“",
		[2]= "„Die Züge fuhren nachts über die Brücke. Die Fenster waren weiß gestrichen.“ Er sieht aufs Netz. „In die Farbe hatte jemand ein Loch gekratzt. Weit unten, wie ein Kind.“",
		[3]= "„Die Festmacherleine ist mehr Knoten als Leine. Wenn dir ein Seil unterkommt …“",
		[4]= "Er lässt das ganze Seil durch die Faust laufen, sucht nach Fäulnis und ist ein wenig enttäuscht, keine zu finden.",
	},
},
guard_leningrad= {
	name= "Über das Lager",
	episode= {
		[1]= "„Uns hat man für drei Wochen geschickt, Schäden zählen. Das war vor sieben Jahren.“ Er rückt den Schlagbaum gerade, ein Stück Regenrohr. „Wir sind beim Buchstaben K. Geh nicht ohne Maske in die Stadt.“",
		[2]= "„Ich stand in der Absperrung am Güterbahnhof. Wir sollten nach außen schauen.“ Er schweigt. „Ich hab es also nur gehört. Die Leute waren sehr leise. Eine Frau hat immer wieder gefragt, ob sie das Bügeleisen ausgemacht hat.“",
		[3]= "„Ein Posten darf nicht rauchen, essen, trinken oder Gegenstände annehmen. Aber auf dem Pfosten da könnte ein Gegenstand liegen bleiben.“",
		[4]= "Du lässt die Zigaretten auf dem Pfosten. Als du dich umsiehst, ist er leer, und der Sergeant blickt in die Ferne.",
	},
},
local_tver= {
	name= "Über den Markt",
	episode= {
		[1]= "„Das linke Ufer ging nicht zum rechten, das rechte nicht zum linken. Also trafen sie sich in der Mitte und fingen an zu verkaufen.“ Sie reißt dir einen Straßenbahnfahrschein von der Rolle. „Kostet nichts. Die Leute kriegen nur gern einen.“",
		[2]= "„Zwei Tage stand der Zug hier und wartete auf eine Lok. Wir haben Brot zu den Luftklappen geworfen. Das meiste kam nicht hin.“ Sie wickelt die Rolle wieder auf. „Am nächsten Tag kamen Jungs, die so weit werfen konnten.“",
		[3]= "„Die Bretter am dritten Bogen gehen rauf und runter wie Klaviertasten. Zehn Nägel, und sie wären still.“",
		[4]= "Sie schlägt die Nägel selbst ein, mit einem Gewicht von der Waage. Du bekommst einen Fahrschein mit Glückszahl.",
	},
},
local_ryazan= {
	name= "Über das Artel",
	episode= {
		[1]= "„Vierzig Leute sammeln, und ich koste. Bin ich morgens auf den Beinen, kommen die Pilze ins Fass.“ Er zeigt dir ein Heft mit Zeichnungen; manche sind von anderer Hand durchgestrichen. „Das war der Vorkoster vor mir.“",
		[2]= "„Am Bahndamm sind die Reizker wunderbar. Alle vierzig Kilometer ein Fleck, wo der Zug gehalten hat und gegraben wurde.“ Er klappt das Heft zu. „Da sammeln wir nicht.“",
		[3]= "„Wir haben Pilze bis unters Dach und nichts zum Einsalzen. In drei Tagen ist das alles Suppe.“",
		[4]= "Er leckt einen Finger an und kostet auch das Salz, aus Gewohnheit. „Morgen früh sag ich dir, ob es gut ist.“",
	},
},
local_tula= {
	name= "Über den Hof",
	episode= {
		[1]= "„Die ganze Stadt hat Gewehre gemacht, und hinterher wollten die Leute bloß heißes Wasser.“ Hinter ihr steht ein mannshoher Samowar mit dem Typenschild einer Rakete. „Seit dem ersten Winter ist er nicht kalt geworden.“",
		[2]= "„Unsere Werkstatt bekam einen Auftrag: dreitausend Riegel, außen an der Tür anzubringen.“ Sie reibt mit dem Daumen über eine Naht. „Wir haben den Plan übererfüllt. Ich hab eine Prämie gekriegt.“",
		[3]= "„Seit sechs Jahren brühen wir Möhrenkraut auf. Die Kinder denken, so schmeckt Tee.“",
		[4]= "Für jeden im Hof gibt es einen Schluck. Die Kinder verziehen das Gesicht und wollen richtigen Tee.",
	},
},
local_briansk= {
	name= "Über das Lager",
	episode= {
		[1]= "„Diese Erdhütten hab ich mit fünfzehn gegraben. Dann hab ich sie vierzig Jahre lang Schulkindern gezeigt.“ Er klopft auf einen Balken. „Als die Sirenen gingen, hatte ich gerade eine Führung. Die da drüben auf Wache, das sind sie.“",
		[2]= "„Die Ladung lag schon unter der Schiene. Da seh ich, dass in einem Waggon Wäsche hängt.“ Er zupft am Schnurrbart. „Ich hab die Ladung wieder rausgeholt. Ob das richtig war, weiß ich bis heute nicht.“",
		[3]= "„Jeden Abend um acht lauschen wir, ob sich das Festland meldet. Seit einem Monat lauschen wir ohne Batterien.“",
		[4]= "Um acht sitzt das ganze Lager ums Gerät. Es rauscht. „Na bitte“, sagt Fomitsch. „Ganz was anderes.“",
	},
},
local_kiev= {
	name= "Über die Höhlen",
	episode= {
		[1]= "„Zwölf Meter Lehm überm Kopf. Die Mönche wollten nur weg von der Welt, und am Ende entsprach es der Schutzraumnorm.“ Er schirmt die Kerze ab. „Die alten Mieter sind etwas zusammengerückt. Beschwert hat sich keiner.“",
		[2]= "„Die Leute bringen mir Namen, für die ich beten soll. Ich habe zwei Bücher, die Lebenden und die Toten. Für die in den Zügen musste ich ein drittes anfangen.“ Er taucht die Feder ein. „Wie hießen die Deinen?“",
		[3]= "„Das Alphabet lernen die Kinder bei uns mit den Fingern. Mit etwas Wachs für Kerzen könnten sie sehen, wie die Buchstaben aussehen.“",
		[4]= "Er macht die Kerzen dünn wie Streichhölzer. Jede reicht für einen Buchstaben, und er fängt mit den Vokalen an.",
	},
},
local_voronej= {
	name= "Über die Zapfsäulen",
	episode= {
		[1]= "„Rabe, das war mein Vater. Er saß mit brennender Zigarette auf vierzig Tonnen Benzin und redete mit jedem, der kam.“ Sie klopft die Asche ab. „Alle erwiesen sich als vernünftig. Der Tank ist seit Jahren leer, die Gewohnheit bleibt.“",
		[2]= "„Keine Züge. Busse, mit Vorhängen. Getankt haben sie hier, auf Marken.“ Sie kneift die Augen zusammen. „Die Marken waren vom August. Und das Fieber kam im Oktober.“",
		[3]= "„Der Pumpenmotor läuft nur noch auf Ehrenwort. Mir fehlt bloß eine Zündkerze.“",
		[4]= "Der Motor springt an. Alle Krähen verlassen das Vordach, fliegen einen Kreis und setzen sich in derselben Reihenfolge.",
	},
},
local_rostov= {
	name= "Über das Silo",
	episode= {
		[1]= "„Acht Türme, Ernte dreiundachtzig. Fünf haben wir schon aufgegessen.“ Er schiebt das Laufgewicht den Balken entlang. „Im Frühjahr säen wir. Die Hälfte geht auf, und davon ist die Hälfte Weizen. Ich hab es ausgerechnet: Es reicht gerade so.“",
		[2]= "„Die Rationen für die Züge hab ich verladen. Vierhundert Gramm pro Kopf, für dreißig Tage.“ Er sieht dich an. „Keiner füttert Leute dreißig Tage, um sie zu erschießen. Das sag ich jedem.“",
		[3]= "„Die Säcke platzen. Von hier bis zur Mühle liegt ein Weg aus Körnern, und die Spatzen können nicht mehr fliegen. Ich brauche Garn.“",
		[4]= "Er wiegt das Garn und trägt es ins Buch ein. Dann wiegt er dich, umsonst, und schnalzt mit der Zunge.",
	},
},
local_arzamas= {
	name= "Über das Gelände",
	episode= {
		[1]= "„Diese Stadt stand auf keiner Karte, also hat keiner auf sie gezielt.“ Er putzt die Brille. „Wir haben das Ding gemacht, verstehen Sie. Jetzt machen wir Öfen. Es sind sehr gute Öfen, wir können nicht anders.“",
		[2]= "„Progress war ein anderes Ministerium. Die haben bei uns Tabellen angefordert: welche Dosis, wie viele Tage. Wir dachten, zur Behandlung.“ Er setzt die Brille auf. „Wir schickten sie mit Begleitschreiben.“",
		[3]= "„Ich habe eine Berechnung angefangen, die uns sagen würde, wann der Boden sauber ist. Sie braucht etwa zwei Nächte und Kaffee.“",
		[4]= "Er riecht am Kaffee und legt ihn in den Safe. „Danke. Ich merke, dass ich es gar nicht eilig habe.“",
	},
},
local_izhevsk= {
	name= "Über das Viertel",
	episode= {
		[1]= "„Jedes Haus macht ein Teil. Die Petrows machen Federn, die Witwe Schlagbolzen.“ Sie nimmt die Watte aus einem Ohr. „Ohne die Nachbarn kriegt keiner ein ganzes Gewehr zusammen. Eine sehr friedliche Straße.“",
		[2]= "„Die Wachmannschaft hat hier ihre Gewehre durchsehen lassen. Achttausend Kilometer hin und zurück, und die Läufe waren sauber.“ Sie überlegt. „Also ist keiner gerannt. Ich wär gerannt.“",
		[3]= "„Wir schmieren die Gewehre mit Gänsefett. Schießen tun sie, aber die Hunde laufen den Kunden bis nach Hause nach. Gibt's irgendwo Maschinenöl?“",
		[4]= "Einen Tropfen tupft sie sich hinters Ohr, wie Parfüm, und trägt den Rest mit beiden Händen weg.",
	},
},
local_sverdlovsk= {
	name= "Über die Schmiede",
	episode= {
		[1]= "„Als der Strom weg war, stand das große Werk still. Das hier war ein Museum: ein Rad, ein Hammer, ein Teich. Wir haben die Kordel abgenommen, und es lief.“ Er lässt dir eine Mutter in die Hand fallen und nimmt sie zurück. „Das ist hier Geld. Ein Gewinde ist schwer zu fälschen und immer zu gebrauchen.“",
		[2]= "„Hier wurden die Räder gewechselt. Ich ging entlang und klopfte sie ab. Ich klopfte, und von drinnen klopfte es zurück.“ Er dreht das Eisen im Feuer. „Alle vierzig Waggons.“",
		[3]= "„Wir haben die Schilder verheizt, die Bänke und den Stuhl der Aufseherin. Jetzt kommt Kohle oder der ausgestopfte Elch.“",
		[4]= "Das Feuer wird von Rot zu Weiß. Der Elch kommt zurück an seinen Platz.",
	},
},
local_chelyabinsk= {
	name= "Über das Werk",
	episode= {
		[1]= "„Das Band rückt einen Platz im Monat weiter. Wir schieben.“ Sie zeigt mit dem Handschuh: Am anderen Ende der Halle hat etwas schon seine Ketten. „Ein Traktor im Jahr. Und an unserem Tor fängt die Bahn an. Sie bringt dich nur dahin, wo man dich kennt.“",
		[2]= "„An jeden Zug hat man zwei Flachwagen mit unseren Planierraupen gehängt. Wir dachten, zum Bauen.“ Sie zieht den Handschuh an. „Und manche haben wirklich gebaut. Ich hab nachgefragt.“",
		[3]= "„Beim diesjährigen Traktor ist die Kabine mit Draht festgebunden. Mit ein paar Elektroden sähe er aus wie ein fertiges Erzeugnis.“",
		[4]= "Dein Name kommt an die Ehrentafel, mit Kreide. Sie fragt, wie man ihn schreibt, und schreibt dann „Mechaniker“.",
	},
},
local_magnitogorsk= {
	name= "Über den Hochofen",
	episode= {
		[1]= "„Zehn Öfen waren es mal. An dem Tag sind alle gerannt, nur unsere Schicht nicht, weil man mitten im Abstich nicht weggeht.“ Sein Gesicht ist gesprenkelt mit kleinen weißen Narben. „Dann dachten wir: na gut, einen machen wir noch. Die Leute kamen wegen der Wärme und bauten drum herum.“",
		[2]= "„Keine Züge. Uns haben sie Papier gebracht, sechs Laster voll, und einen Offizier, der beim Verbrennen zusah. Krankenkarten.“ Er spuckt aus. „Papier brennt schlecht im Bündel. Eine Woche lang hat es Nachnamen geschneit.“",
		[3]= "„Mein Lehrling geht im nassen Mantel ans Stichloch. Ein Stück Zeltplane, und er hätte eine Schürze.“",
		[4]= "Die Schürze reicht dem Jungen bis zu den Knöcheln. „Er wächst noch“, sagt Rinat. „Jetzt schon.“",
	},
},
local_tymen= {
	name= "Über das Tanklager",
	episode= {
		[1]= "„Zwölf Tanks. In dreien ist Diesel, in neun sind Leute. Wir haben Fenster hineingeschnitten.“ Sie klopft an die Wand, und die summt lange nach. „Ab hier gelten Lebensmittelkarten. Die druckt die Bahn, und die Bahn kriegt ihren Treibstoff von mir.“",
		[2]= "„Ich hab alles aufgeschrieben. Nach Osten einunddreißig Züge. Nach Westen dreißig.“ Sie findet die Zeile mit dem Fingernagel. „Eine Lok ist dort geblieben. Jemand bestellt noch immer Öl für sie.“",
		[3]= "„Alles riecht nach Diesel. Das Brot, das Kissen, mein Mann. Einen Abend hätt ich gern frei. Hast du Seife?“",
		[4]= "Sie wäscht sich nicht damit. Sie legt die Seife auf den Tisch, schließt die Augen und hängt das Schild „Inventur“ auf.",
	},
},
local_surgut= {
	name= "Über die Gasfackel",
	episode= {
		[1]= "„Die Geologen haben die Fackel angezündet und gesagt, für eine Woche. Ich war böse, sie hat die Rentiere erschreckt.“ Er hält die Handflächen zum Fauchen hin. „Jetzt ist das die einzige Stelle, wo der Schnee schmilzt. Die Geologen ziehen drum herum Zwiebeln. Ich lass sie.“",
		[2]= "„Schienen gibt's hier keine. Ein Kahn kam. Elf haben sie an Land gesetzt, die hatte man aus Versehen mitgenommen.“ Er zieht an der Pfeife. „Neun leben. Sie verstecken sich noch immer, wenn sie einen Motor hören.“",
		[3]= "„Meine Enkelin ist sechs und hat von Zucker gehört. Sie glaubt es nicht.“",
		[4]= "Das Mädchen leckt am Zucker, denkt nach und geht ihn den Rentieren zeigen.",
	},
},
local_kurgan= {
	name= "Über den Bahnknoten",
	episode= {
		[1]= "„Drei Richtungen und eine Lok. Man sollte meinen, sie kann mit nichts zusammenstoßen.“ Sie zieht eine Linie in den Plan. „Sie bringt dich zu jeder Station, wo du dich hast blicken lassen. Bezahlt wird nach Kilometer und Kilogramm. Mit hoher Dosis gehst du zu Fuß.“",
		[2]= "„Die fuhren als Sonderzüge, ohne Nummer, vor allem anderen. Ich hab ihnen durchgehend Grün gegeben.“ Das Lineal bewegt sich nicht. „Einen hätte ich eine Stunde aufhalten können. Oft überlege ich, wozu.“",
		[3]= "„Der Draht zum Vorsignal ist wieder gestohlen. Da oben sitzt ein Junge und bewegt den Flügel mit der Hand.“",
		[4]= "Der Junge wird heruntergeholt. Er bedauert es: Das war ein Posten.",
	},
},
local_omsk= {
	name= "Über den Hafen",
	episode= {
		[1]= "„Sechsundzwanzig Kähne, in jenem Herbst eingefroren und nie gelöscht. Einen im Jahr machen wir auf.“ Er nickt zur Reede. „Wir hatten schon Zement, Erbsen und Schulgloben. Das war ein hartes Jahr.“",
		[2]= "„Die Kranken haben sie hier ausgeladen und die Gesunden weitergeschickt. Oder umgekehrt; die Ärzte haben auf meiner Gangway darüber gestritten.“ Er rückt die Augenklappe zurecht. „Familien wurden nicht getrennt. Dazu gab es einen Befehl.“",
		[3]= "„Am Schlepper liegen die Kabel blank, vom Bug bis zum Heck. Dem Maschinisten stehen die Haare zu Berge. Isolierband?“",
		[4]= "Er bietet dir einen Globus an. Du lehnst ab. Er sagt, das tun alle.",
	},
},
local_novosibirsk= {
	name= "Über die Stadt",
	episode= {
		[1]= "„Wir haben neunzig Doktoren der Wissenschaften und einen Mann, der Öfen setzen kann. Er ist der Präsident.“ Sie nimmt ein Glas mit Setzlingen von einer Dissertation. „Seminar ist donnerstags. Letzte Woche ging es um die Kartoffel.“",
		[2]= "„Progress hat mir meinen besten Studenten genommen. Einmal schrieb er: Die Arbeit sei interessant, und das Material treffe regelmäßig ein.“ Sie klopft die Blätter gerade. „Ich habe das Wort ‚Material‘ rot angestrichen und wusste nicht, wohin damit.“",
		[3]= "„Wir haben zwei Millionen Bände und keinen für die zweite Klasse. Die Kinder lernen mit ‚Plasmaphysik‘ lesen.“",
		[4]= "Sie schlägt das Schulbuch in der Mitte auf und liest eine Aufgabe über zwei Züge, zweimal. „Wie schön das formuliert ist“, sagt sie.",
	},
},
local_krasnoyarsk= {
	name= "Über den Damm",
	episode= {
		[1]= "„Von zwölf Turbinen dreht sich eine. Das reicht für alle Lampen von hier bis zum Ozean, nur gibt es keinen Draht.“ Die Birne über seinem Kopf brennt am helllichten Tag. „Wir wohnen drin, in den Stollen. Da ist es trocken. Fast überall.“",
		[2]= "„Eine Leitung durften wir nie abschalten. Sie geht nach Osten.“ Er zeigt dir die Anzeige. „Jemand zieht Strom. Morgens mehr, nachts weniger. Sonntags fast nichts.“",
		[3]= "„Im neunten Stollen ist ein Riss. Ich kleb einen Papierstreifen drüber, und jeden Morgen ist er gerissen. Erzählt hab ich's keinem. Ich brauche Zement.“",
		[4]= "Er geht allein hinunter und kommt grau bis zu den Ellbogen zurück. Er klebt einen neuen Streifen auf und geht zum ersten Mal zum Essen.",
	},
},
local_irkutsk= {
	name= "Über die Station",
	episode= {
		[1]= "„Die Schienen gehen weiter, aber die Tunnel sind eingestürzt. Darum landet alles, was nach Osten ging, bei mir.“ Im Wartesaal stapeln sich die Säcke bis zur Decke. „Die Leute kommen einen Brief suchen und bleiben. So ist die Stadt entstanden.“",
		[2]= "„Sie haben Zettel aus den Waggons geworfen. Die Streckenwärter brachten sie eimerweise.“ Sie zeigt dir ein Regal. „Fast alle schreiben dasselbe: Wir leben, man bringt uns nach Osten, macht euch keine Sorgen. Ich stelle sie zu. Vierzehn hab ich schon.“",
		[3]= "„Die Bündel gehen auf, und Tambow rutscht zu Taschkent. Ich brauche Garn.“",
		[4]= "Sie bindet Tambow zusammen. Dann sieht sie ungefragt noch einmal die Polarküste durch und schüttelt den Kopf.",
	},
},
boris= {
	name= "Über Stepnoi",
	episode= {
		[1]= "„Ein Staatsgut, ein Brunnen, fünfzig Leute. Verhungert ist keiner, seit ich da bin.“ Er sagt es, wie man eine Adresse nennt. „Wir haben keine Bar und keinen Markt. Leute, die handeln, fangen an zu vergleichen.“",
		[2]= "„Die Strecke ist sechzig Kilometer weg. Wir haben den Rauch gesehen.“ Er verschiebt das Tintenfass ein wenig. „Ich musste die Ernte einbringen.“",
	},
},
sasha= {
	name= "Über die Bücher",
	episode= {
		[1]= "„Ich führe die Bücher jetzt an der Wand vom Büro, mit Kreide. Jeder kann kommen und nachrechnen.“ Sie haucht sich auf die Finger. „Keiner tut es. Aber im Vorbeigehen werden die Leute langsamer.“",
		[2]= "„Ich hab die Leute immer nur als Zahlen gesehen. So viele Plätze, so viele Tage.“ Sie reibt sich Kreide vom Ärmel. „Wenn du deine findest, gib Bescheid. Eine Zeile hätte ich gern, die aufgeht.“",
	},
},
}
