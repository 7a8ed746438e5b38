return {
truth_window= {
	name= "Fenster zum Platz",
	episode= {
		[1]= "Man hat gründlich gesucht; sogar der Fußball ist aufgeschlitzt. Am Fenster steht ein Stativ. In der Küche eine Reihe Dosen: „Reis“, „Mehl“, „Natron“, „Finger weg, Ljusja“.",
		[2]= "Unterm Parkett liegen Erspartes, eine Uhr und Briefe, die nicht von Ljusja sind. Kein Film. Warja steht die ganze Zeit in der Küche und sieht die Dosen an.",
		[3]= "„Alle anderen haben sie aufgemacht, nur die nicht. Steht ja drauf, dass man nicht soll.“ Unterm Deckel ist schwarzes Papier und im Papier eine Filmbüchse. Du hältst ihre Hand gerade noch fest: Der Film ist nicht entwickelt.",
		[4]= "Die Chemikalien hat man alle mitgenommen. Übrig sind der Mitgliedsausweis eines Moskauer Filmklubs und eine Quittung: Spind Nummer sechs, bezahlt auf zehn Jahre.",
	},
	choice= {
		[1]= "Wände und Boden abklopfen",
		[2]= "Warja fragen, wo sie den Film verstecken würde",
		[3]= "Zu ihr hinübergehen",
		[4]= "Nach Chemikalien suchen",
	},
},
truth_club= {
	name= "Der Filmklub",
	episode= {
		[1]= "Im Saal sehen etwa zwanzig Leute auf eine leere Leinwand. Ein alter Mann am Rand erzählt ihnen eine Komödie, Einstellung für Einstellung. Sie lachen im Voraus. Die Spinde sind auf der anderen Seite des Saals, und an der Tür kassieren ein paar kräftige Burschen Eintritt.",
		[2]= "Warja war noch nie im Kino. Sie sitzt sehr gerade und schließt an der gruseligen Stelle die Augen. Hinterher sagt sie, die Schauspielerin war schön.",
		[3]= "Du erzählst ihnen das Polarlicht, einen anderen Film kennst du nicht. Handlung hat es keine, aber die grüne Stelle wollen sie noch mal.",
		[4]= "Das Publikum dreht sich um und zischt. Der alte Mann wartet geduldig und fängt die Rolle von vorn an.",
		[5]= "Ein Tank, zwei Beutel und drei Flaschen sauberes Wasser. An der Tür hängt ein Merkzettel: „Einlegen. Entwickeln. Fixieren. Wässern. Keine Eile.“",
	},
	choice= {
		[1]= "Zwei Karten kaufen",
		[2]= "Einen eigenen Film anbieten",
		[3]= "Ohne Karte hineingehen",
		[4]= "Spind sechs öffnen",
	},
},
truth_ignat= {
	name= "Ignat",
	episode= {
		[1]= "Der Schmied sieht sich den Film gegen das Licht an, ohne ihn in die Hand zu nehmen. Beim letzten Bild hört er auf zu kauen.",
		[2]= "„Die ist von mir. ‚Progress‘ steht drauf. Zwölf Türen, Sonderauftrag, eine Urkunde hab ich dafür gekriegt. Ich hab noch gefragt, warum der Griff nur außen ist. Für Tiere, haben sie gesagt.“",
		[3]= "„Ein Schlüssel passt zu allen, den hab ich im Kopf. Nur hab ich nichts, um ihn zu schmieden. Die Raser haben meinen Amboss geholt, wegen Schulden. Brauchen können sie ihn nicht, sie knacken Nüsse drauf.“",
	},
	choice= {
		[1]= "Das ist dein Zeichen auf der Tür",
		[2]= "Ich muss sie öffnen",
	},
},
truth_anvil= {
	name= "Der Hof der Raser",
	episode= {
		[1]= "Der Amboss steht mitten im Hof zwischen Nussschalen. Der Chef erklärt, Schulden seien heilig, und er gebe ihn dem, der ihn wegträgt. Er wiegt so viel wie zwei Männer. Versucht haben es viele; das ist hier der Theaterersatz.",
		[2]= "Die Übrigen laden den Amboss selbst in einen Beiwagen und fragen, wohin du ihn haben willst.",
		[3]= "Warja trägt das hintere Rohr nach vorn. Draußen vor dem Tor ruft der Chef, ausgemacht sei Tragen gewesen. Seine eigenen Leute sagen ihm, er soll still sein: Sie wollen sehen, wie du den Hügel nimmst.",
		[4]= "Seit zwei Jahren hört der Chef die Aussetzer und dachte, das gehört so. Der Amboss wird dir mit Eskorte geliefert.",
	},
	choice= {
		[1]= "Es anders regeln",
		[2]= "Ihn auf Rohren rollen",
		[3]= "Sagen, der Motor des Chefs hat Aussetzer",
	},
},
truth_key= {
	name= "Der Schlüssel",
	episode= {
		[1]= "Ignat wischt den Amboss mit dem Ärmel ab. „Geh an den Blasebalg. Oder leg dich hin, ich schaff's allein.“",
		[2]= "Der Schlüssel dauert eine Stunde. Danach schmiedet er noch Türgriffe, zwölf Stück, und erklärt nichts. Einen davon schlägt er nach einigem Überlegen zu einem Messer für dich um.",
		[3]= "Im Schlaf hörst du ihn viel länger hämmern, als ein Schlüssel braucht.",
		[4]= "„Die erste hab ich selbst eingehängt, bei Arsamas. Die anderen gingen mit der Bahn. Die Esse gehört dir, wann immer du sie brauchst. Und wenn du eine aufmachst, mach sie nicht wieder zu.“",
	},
	choice= {
		[1]= "An den Blasebalg gehen",
		[2]= "Sich hinlegen",
		[3]= "Fragen, wohin die Türen kamen",
		[4]= "Den Schlüssel um den Hals hängen",
	},
},
truth_first_door= {
	name= "Filiale Nr. 1",
	episode= {
		[1]= "Der Schlüssel dreht sich wie in Butter. Hinter der Tür ist ein Schlafsaal mit hundert Armeebetten und Namensschildern. Innen ist die Tür von Händen blank poliert.",
		[2]= "Die Regale sind leer. An einem Nagel hängt ein Frachtbrief: vierzig Kisten, per Bahn nach Kasan. Quer darüber mit Kopierstift: „Nie angekommen. Ruslan.“ Im Zivilschutzschrank stimmt alles mit der Liste überein.",
		[3]= "Warja liest die Namen vor, und du schreibst. Bei achtundneunzig steht „abgegangen“. Bei zweien steht „tauglich“, und ihre Betten sind um einen halben Meter verlängert.",
		[4]= "Ein Anzug und ein Rauchtopf. Wo es solche Türen gibt, wird beides nützlich. Zum ersten Mal seit sieben Jahren rührt Zugluft an den Decken.",
	},
	choice= {
		[1]= "Ins Archiv gehen",
		[2]= "Die Namen von den Schildern abschreiben",
		[3]= "Alles nehmen, einen Ziegel in die Tür legen",
	},
},
truth_ruslan= {
	name= "Ruslans Zug",
	episode= {
		[1]= "Die Lok ist mit Dachblech verkleidet, auf dem Tender hängt Wäsche. Man führt dich in den Speisewagen. Der Hausherr, in Schaffnerjacke, trinkt Tee aus einem Glas mit Halter.",
		[2]= "„Gute Kisten waren das. Bis Kanasch sind wir damit gekommen und zurück. Werd nicht blass. Mein Heizer liest alles, bevor er es reinwirft. Und vergessen kann er's nicht, das ist sein Unglück.“",
		[3]= "„Er redet nur, wenn wir fahren. Und wir stehen seit dem Frühjahr, der Injektor ist gerissen. Im Depot ist noch einer. Ich hab drei Mann geschickt. Alle kamen zurück, aber ohne ihn und ziemlich schnell.“",
	},
	choice= {
		[1]= "Nach den vierzig Kisten fragen",
		[2]= "Lass mich mit ihm reden",
	},
},
truth_depot= {
	name= "Das Depot",
	episode= {
		[1]= "Der Injektor ist, wo er sein soll, an einer Lok vor der hinteren Wand. Im Führerstand liegt eine Luchsin, groß wie ein Kalb. Unter ihrem Bauch quiekt etwas.",
		[2]= "Es sind drei Junge. Warja sammelt sie wortlos in ihren Rock und trägt sie bis zum Zug. Die Muttern löst du allein.",
		[3]= "Du hast eine Viertelstunde und sechs festgerostete Muttern. Ein Junges frisst derweil deinen Schnürsenkel. Im Tor schiebt ihr euch aneinander vorbei, die Mutter und du, wie Nachbarn im Treppenhaus.",
	},
	choice= {
		[1]= "Zuerst schießen",
		[2]= "Fleisch ans Tor legen",
		[3]= "In der Grube warten, bis sie jagen geht",
	},
},
truth_stoker= {
	name= "Der Heizer",
	episode= {
		[1]= "Die Lok rollt zur Probefahrt an. Der Heizer legt eine Schaufel nach und beginnt mit gleichmäßiger Stimme, bei der Geheimhaltungsstufe und der Exemplarnummer. Es sind vierzig Kisten, und die Strecke ist kurz.",
		[2]= "„Neun-K. Träger: zwei; Familienangehörige: fünfhundertsechs. Anmerkung: Die Eigenschaft geht auf Kinder über. Kinder sind zu schonen. Bestimmungsort siehe Kiste einundvierzig.“ Er legt eine Schaufel nach. „Eine einundvierzig gab es nicht.“",
		[3]= "„Projekt Härtung. Ziel: ein Soldat, dem Fallout nichts anhat. Überträger: ein Virus. Erwarteter Schwund siehe Kiste einundvierzig.“ Er legt eine Schaufel nach. „Die Züge auch. Kinder waren zu schonen, das weiß ich noch.“",
		[4]= "„Astrachan, medizinisches Institut, da saß die Zentrale“, sagt Ruslan. „Hör mal, Mechaniker. Wie hättest du's gern? Ich kann in Patronen zahlen. Oder ich bleib's dir schuldig, aber das mag ich nicht.“",
		[5]= "Er zählt die Patronen ab, ein paar mehr als nötig, und wird sichtlich fröhlicher. Ihr seid quitt.",
		[6]= "Er verzieht das Gesicht, holt eine Zange und knipst dir eine Pappfahrkarte. Das Ziel bleibt leer.",
	},
	choice= {
		[1]= "Zug 9-K",
		[2]= "Wie es anfing",
		[3]= "Wo ist der Rest?",
		[4]= "In Patronen",
		[5]= "Bleib es mir schuldig",
	},
},
truth_barge= {
	name= "Der Kahn",
	episode= {
		[1]= "Auf einer Sandbank liegt ein Kahn mit Gemüsegarten an Deck. Hier leben die, die man auf dem Platz nach links gewinkt hat. Man schleppte sie in die Mitte der Wolga und warf den Anker. Elf haben überlebt.",
		[2]= "„Also wegen dir“, sagt eine Frau, und du erkennst die Verkäuferin aus eurem Lebensmittelladen. Sie sieht dich lange an. „Dünn bist du. Setz dich und iss.“",
		[3]= "„Auf der Durchreise“, bestätigt eine Frau, und du erkennst die Verkäuferin aus eurem Lebensmittelladen. „So einen hatten wir in unserer Straße. Hat seine Veranda nie fertig gestrichen.“ Sie stellt die Schüssel hart ab.",
		[4]= "„Deine gingen nach rechts. Die Schaschkows sollten nach links, da sagte deine Nina: Das sind meine Eltern. Er sah sie an, sah genau, wie es war, und schrieb es auf. Höflicher Mann, mit Brille. Wetlugin.“",
		[5]= "Seit sieben Jahren schöpfen sie mit Eimern, abwechselnd. In dieser Nacht kann vor Stille keiner schlafen.",
		[6]= "„Wenn du ankommst, sag ihm, dass wir hier sind“, ruft sie dir nach. „Dann kann er seine Liste berichtigen.“",
	},
	choice= {
		[1]= "Sagen, wer du bist",
		[2]= "Sagen, dass du auf der Durchreise bist",
		[3]= "Nach Frau und Tochter fragen",
		[4]= "Ihre Pumpe überholen",
		[5]= "Ihr danken und gehen",
	},
},
truth_vivarium= {
	name= "Das Tierhaus",
	episode= {
		[1]= "Der Passierschein zum Archiv hängt dem Pförtner um den Hals, und der Pförtner liegt mitten im Tierhaus. Zwischen den Käfigen läuft ein schwarzer Wolf mit rasierter Flanke. Er läuft eine Acht, in der Größe eines Käfigs, den es längst nicht mehr gibt.",
		[2]= "Am Halsband steht eine Nummer und, von Hand ergänzt, ein Name: „Ruß“. Den Code des Archivs hat der Pförtner, wie es Pförtner tun, auf den Passierschein geschrieben.",
		[3]= "Beim Anblick des Anzugs legt sich der Wolf hin und hält die rasierte Flanke her. Du nimmst den Schein. Der Anzug platzt gleich hinter der Tür an der Naht. Warja lässt die Tür offen.",
	},
	choice= {
		[1]= "Hineingehen",
		[2]= "Den Rauchtopf werfen und im Qualm hinein",
		[3]= "Den Institutsanzug anziehen",
		[4]= "Den herauslassen, der hinter der Seitentür flucht",
	},
},
truth_crate= {
	name= "Kiste einundvierzig",
	episode= {
		[1]= "Die Kiste steht am Ausgang; in den Laster passte sie nicht mehr. Obenauf liegt ein Befehl vom vierzehnten August. Es war kein Leck. Man hat das Virus in zwölf Städten absichtlich freigesetzt, als Impfung, um dem Krieg zuvorzukommen.",
		[2]= "Man rechnete mit einem Toten auf siebzig; für die waren die Formulare gedruckt. Du findest die ursprüngliche Tabelle und die Zusammenfassung fürs Ministerium. Beim Abtippen hat jemand zwei Spalten vertauscht.",
		[3]= "Einer hat es gemerkt. Vier Eingaben, die letzte von Hand: „Stoppen Sie das. Spiridonow, wissenschaftlicher Mitarbeiter.“ Vermerk: „Entlassen“. Das Ziel der Züge ist mit der Rasierklinge herausgeschnitten. Fürs Benzin unterschrieb ein Fahrer Fedja, aus einer Garage hinter Orsk.",
		[4]= "Zwei Blätter. Du faltest sie vierfach. Warja fragt, wer schuld war, und du sagst, eine Schreibkraft hatte es eilig.",
		[5]= "Die Kiste brennt gut; Ruslan hatte recht. Ihr kocht einen Kessel Wasser darauf. Zum ersten Mal seit vielen Tagen schläfst du, ohne zu rechnen.",
	},
	choice= {
		[1]= "Weiterlesen",
		[2]= "Suchen, ob es jemand gemerkt hat",
		[3]= "Beide Tabellen mitnehmen",
		[4]= "Die Kiste verbrennen",
	},
},
truth_fedya= {
	name= "Fedja",
	episode= {
		[1]= "Unter einem Geländewagen schauen Stiefel hervor. „Ich bin für sie gefahren“, sagt eine Stimme. „Vorher und nachher. Erst Professoren, dann Mehl. Dann hab ich auf der Rückfahrt hinten reingeguckt und gekündigt. Während der Fahrt.“",
		[2]= "Er rollt auf seinem Brett hervor. „Fünf Leute. Schlafend, zugedeckt. Ich hab sie an einem Brunnen rausgelassen und den Laster in eine Schlucht gelenkt. Euren Spiridonow kenn ich, ich bring ihm seine Einkäufe. Würde ich, wenn ich ein Verteilergetriebe hätte. Das liegt in der Schlucht.“",
		[3]= "„Auf dem Sitz liegt meine Mütze“, sagt Fedja und rollt wieder unter den Wagen. „Ich kann sie nicht sehen.“",
	},
	choice= {
		[1]= "Was war hinten drin?",
		[2]= "Warum holst du es nicht selbst?",
	},
},
truth_gully= {
	name= "Die Schlucht",
	episode= {
		[1]= "Ein Laster ohne Scheinwerfer liegt auf der Seite. Hinten sind sechs Kojen mit Gurten, und die Gurte sind mit Flanell gefüttert. Auf dem Fahrgestell sitzen zwei Bewaffnete und schrauben schon ab, was du holen willst.",
		[2]= "Im Fahrerhaus liegen eine Mütze und ein Fahrtenblatt: „Hin: Mehl, 20 Säcke. Zurück: 5.“ Fünf was, steht nicht da. Das Mehl war für die Siedlung Stepnoi.",
		[3]= "Du baust ihnen beide Achsen aus, die Winde und den Tank. Dafür gilt das Getriebe als deins.",
		[4]= "Warja klopft die Mütze am Knie aus und trägt sie getrennt vom Eisenkram.",
		[5]= "Du drückst die Tür zu. Soll ein Fahrer in den Büchern weiter in dieser Schlucht liegen.",
	},
	choice= {
		[1]= "Sie verjagen",
		[2]= "Ihnen Schnaps dafür geben",
		[3]= "Ihnen sagen, dass sie falsch herum drehen",
		[4]= "Ins Fahrerhaus schauen",
		[5]= "Die Mütze mitnehmen",
		[6]= "Die Mütze lassen",
	},
},
truth_jeep= {
	name= "Das Verteilergetriebe",
	episode= {
		[1]= "Zu zweit habt ihr das Getriebe an einem Abend drin. Fedja lässt den Motor an, horcht und stellt ab. Dann wischt er sich lange die Hände ab.",
		[2]= "Er schlägt das Futter der Mütze um. Da stehen fünf Namen. „Ich dachte, ich hätt sie vergessen“, sagt er. „Und ich hatte sie die ganze Zeit richtig.“ Er rollt dir seinen ganzen Benzinvorrat heraus.",
		[3]= "„Bei Ufa, in einer Hütte. Er ist jetzt Spiridon der Einsiedler. Nimm den Wagen; wie sich zeigt, fahr ich nicht mehr. Bloß haben schon vier Männer nach ihm gefragt. Auf einen Besuch, haben sie gesagt.“",
	},
	choice= {
		[1]= "Ihm die Mütze geben",
		[2]= "Nach dem Weg zu Spiridonow fragen",
		[3]= "Die Schlüssel nehmen",
	},
},
}
