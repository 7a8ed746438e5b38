return {
klops_start= {
	episode= {
		[1]= "„Die Wanzen müssen weg. Und zwar bald.“ Die Herbergswirtin schielt zu einem Gast in gutem Mantel, der an der Treppe Tee trinkt. „Sieben Jahre haben sie nicht gestört, und jetzt müssen sie weg. Im Zivilschutzlager gab es Rauchgranaten.“",
	},
	choice= {
		[1]= "Ins Lager gehen",
	},
},
klops_store= {
	name= "Das Zivilschutzlager",
	episode= {
		[1]= "Alles, was die Stadt hätte retten können, liegt hier vollzählig nach Liste, noch im Werksfett. Den Schlüssel hatte einer, der zu Tisch war.",
		[2]= "Auf der Pritsche des Wächters sind die Wanzen zu Flocken vertrocknet. Eine lebt noch. Sie klettert auf deine Hand, bleibt einen Moment stehen und steigt wieder ab.",
	},
	choice= {
		[1]= "Das Schloss abreißen",
		[2]= "Durch den Luftschacht kriechen",
	},
},
faina= {
	episode= {
		[1]= "„Später. Er guckt.“",
		[2]= "Sie nimmt dich in die Wäschekammer mit und schiebt dir den Ärmel hoch. „Kein Stich. Dacht ich mir. Solche wie dich fressen sie nicht. Und der im Mantel fragt jeden Morgen alle, wie sie geschlafen haben. Zwei sind schon geholt worden. Bald kommt meine Enkelin. Die hatte das Fieber, und die schläft auch gut.“",
		[3]= "Am nächsten Morgen fragt er, wie man geschlafen hat, und vierzig Leute sagen: wunderbar. Er sieht lange in sein Notizbuch. So viel Mehl hat er nicht.",
		[4]= "Es wird ein Literglas voll. Am nächsten Morgen kommt der Mann im Mantel frisch herunter, ohne einen einzigen Stich. „Und wie haben Sie geschlafen?“, fragt Faina laut. Er stellt das Glas ab. Mittags ist er aus der Stadt verschwunden.",
		[5]= "„Ich hab den Preis erhöht, so ganz ohne Wanzen. Das ist meine Enkelin unterm Tisch, sie rechnet.“",
		[6]= "„Hat die eigenen Leute verpfiffen, damit keiner ihn ansieht. Den Mantel hat er dagelassen. Den näh ich für das Kind um.“",
	},
	choice= {
		[1]= "Die Wanzen ausräuchern",
		[2]= "Sie einsammeln und in sein Zimmer umsiedeln",
	},
},
chickens_start= {
	episode= {
		[1]= "„In der Fabrik sind sie jetzt groß wie Kälber, und ein Temperament haben die. Aber ich sag, das ist Erziehung. Bring mir Eier, die bebrütet sind. Trag sie unterm Hemd. Und pass auf, dass sie dir nicht ausschlüpfen.“",
	},
	choice= {
		[1]= "Zur Geflügelfabrik gehen",
	},
},
chickens_plant= {
	name= "Die Geflügelfabrik",
	episode= {
		[1]= "Das Nest ist auf einem Kipplaster. Daneben stolziert ein Hahn und mustert dich erst mit dem einen Auge, dann mit dem anderen. An seinem Sporn steckt ein fremder Ärmel.",
		[2]= "Sieben Eier, und warm. Du knöpfst dich zu und gehst wie mit einer vollen Schüssel. In einem klopft jemand leise.",
	},
	choice= {
		[1]= "Geradewegs hingehen",
		[2]= "Mit Körnern weglocken",
		[3]= "Warten, bis sie schlafen",
	},
},
pasha= {
	episode= {
		[1]= "„Das Trögchen hab ich auch schon gewaschen.“",
		[2]= "„Hol sie nicht raus, die kühlen aus. Lauf noch ein bisschen rum. Nur wenn sie piepen, sieh ihnen nicht in die Augen.“",
		[3]= "Du setzt die Küken auf den Boden und trittst zurück. Sie rennen dir nach. Du gehst hinaus, und sie werfen sich gegen die Tür. „Du hast hingesehen“, sagt Tante Pascha. „Das war's, Mutter. Ohne dich fressen die jetzt nicht mehr.“",
		[4]= "Du tippst mit dem Finger in die Hirse, bis sie es begreifen. Du gehst nachts, auf Socken. „Die vergessen das“, flüstert Tante Pascha. „Eine Woche, und es ist vergessen.“ „Und nach sieben Jahren?“ Sie sagt, so lange leben Hühner nicht.",
		[5]= "Alle sieben klettern hinein und werden still. „Viel brauchen die nicht“, sagt Tante Pascha. „Den Geruch, und dass ihnen einer sagt, du kommst wieder.“",
		[6]= "Sieben langbeinige Halbwüchsige kommen stumm über den Hof geprescht. „Na, sieh einer an“, sagt Tante Pascha. „Sie wissen es noch.“",
	},
	choice= {
		[1]= "Bleiben und ihnen das Picken beibringen",
		[2]= "Ihnen einen Fußlappen dalassen",
	},
},
gas_generator_start= {
	episode= {
		[1]= "„Ein Holzgaser. Klötze rein, und ab geht's. Zweiundfünfzig hab ich im Lager einen gebaut, der steht da noch. Bau ihn ab, und wir machen ihn nach.“ Die Umstehenden schweigen respektvoll: Stepan Iljitsch hat gesessen, das weiß jeder.",
	},
	choice= {
		[1]= "Das Lager suchen",
	},
},
gas_generator_camp= {
	name= "Das Arbeitslager",
	episode= {
		[1]= "Die Baracken sind bis zu den Fenstern ins Moos gesunken. Der Laster steht am Wachhaus, hinterm Fahrerhaus zwei genietete Kessel. Es ist so gearbeitet, dass man die Mütze ziehen möchte.",
		[2]= "Innen in den Deckel ist gepunzt: „Gebaut von J. Kalniņš, Häftling. An Stjopka von der Wache: Zuerst die UNTERE Klappe, du Dussel, sonst erstickst du am Gas. Danke fürs Brot.“",
	},
	choice= {
		[1]= "Die Schrauben lösen",
		[2]= "Die Schrauben mit einem Stein abschlagen",
	},
},
stepan= {
	episode= {
		[1]= "„Vom Wachhaus links. Da kenn ich jeden Grasbuckel, von oben hatte man gute Sicht. Von der oberen Pritsche, mein ich.“",
		[2]= "Den Deckel öffnet er allein, in der Garage. Von der Schrift wusste er offenbar nichts: Befüllt haben immer die Häftlinge. „Ich war neunzehn. Einmal hab ich gesagt ‚als ich im Lager war‘, und sie haben es falsch verstanden. Und mir eingeschenkt.“",
		[3]= "„März dreiundfünfzig, Lungenentzündung. Einen Monat zu früh.“ Sein Finger fährt über die letzten drei Worte. „Brot hab ich ihm mal gegeben. Einmal. Morgen kommen die Leute gucken. Die Feile liegt da drüben.“",
		[4]= "„Den hat einer gebaut, den ich kannte“, sagt er am nächsten Morgen. „Ich stand bloß daneben.“ Das ist die reine Wahrheit. Der Motor springt beim zweiten Mal an.",
		[5]= "Am nächsten Morgen liest er es laut vor, alles. „Stjopka, das bin ich.“ Keiner sagt etwas. Er öffnet die untere Klappe, und der Motor springt an.",
		[6]= "„Vier haben wir genietet. Die Leute nennen sie Kalnis. Die Feilspäne hab ich zusammengefegt, sie sind in einer kleinen Schachtel.“",
		[7]= "„Eingeschenkt wird mir nicht mehr. Jeder Zweite grüßt noch.“ Er spaltet Klötze. „Aber ich schlafe besser.“",
	},
	choice= {
		[1]= "Fragen, was aus Kalniņš wurde",
		[2]= "Alles außer dem Namen abfeilen",
		[3]= "Die Feile zurücklegen",
	},
},
karantin_start= {
	episode= {
		[1]= "„Bringen Sie die Rationen in die Quarantäne. Drei Zugereiste, Verdachtsfälle. Tragen Sie den Anzug, stellen Sie alles an die Tür, keine Gespräche.“ Die Rationen sind nicht vorschriftsmäßig: Obenauf liegen Pfannkuchen, in ein Geschirrtuch gewickelt.",
		[2]= "„Und sehen Sie nach, ob der Mann hustet. Er hat schwache Bronchien. Dem Anschein nach.“",
	},
	choice= {
		[1]= "Die Rationen nehmen",
	},
},
karantin_bus= {
	name= "Die Quarantäne",
	episode= {
		[1]= "Quarantäne dauert vierzig Tage. An der Seite des Busses sind hundertzweiundsechzig Striche. Hinterm Draht ist ein Beet gegraben, eine junge Frau wäscht, und ein Dreijähriger schiebt eine Dose herum.",
		[2]= "Der Mann wickelt das Tuch auf. „Mit Zwiebel. Sie weiß es noch.“ Er isst nicht. „Man hat mir gesagt, Omsk gibt's nicht mehr. Vier Jahre war ich allein, wirklich. Und da stand sie an der Aufnahme, mit Maske. Sie sah uns drei an und sagte: Quarantäne.“",
		[3]= "„Der Draht hängt nur an einem Nagel, wir hätten längst gehen können. Sag ihr, ich warte, solange sie braucht. Nur bräuchte der Kleine Filzstiefel, bevor es kalt wird.“",
	},
	choice= {
		[1]= "Ein Gespräch anfangen",
		[2]= "Fragen, ob du etwas ausrichten sollst",
	},
},
inna= {
	episode= {
		[1]= "„Die Pfannkuchen werden kalt.“",
		[2]= "„Sie haben mit ihm gesprochen“, sagt sie nach einem einzigen Blick. Der Entlassungsschein liegt ausgefüllt da, bis aufs Datum. „Solange er da drin ist, ist er zu mir zurückgekommen und nur krank. Sie suchen auch jemanden. Haben Sie sich überlegt, was ist, wenn Sie ihn finden?“",
		[3]= "„Und Sie gehen trotzdem.“ Sie trägt das Datum ein. Ihr geht zusammen zum Bus. Am Draht nimmt sie die Maske ab, und der Mann sagt: „Du hast dir die Haare geschnitten.“",
		[4]= "„Welche Größe?“ Sie holt ein kleines Paar vom Schrank, ungetragen, einst zum Hineinwachsen gekauft. In den linken steckt sie den Schein. „Bringen Sie sie hin. Ich kann noch nicht.“",
		[5]= "„Sie sind gesund und haben Arbeit. Der Junge wird zur Untersuchung gebracht.“ Sie rückt ihre Instrumente gerade. „Öfter als nötig. Ich verordne es.“",
		[6]= "„Sie haben mit ihm gesprochen“, sagt sie nach einem einzigen Blick. Der Entlassungsschein liegt ausgefüllt da, bis aufs Datum. „Solange er da drin ist, ist er zu mir zurückgekommen und nur krank. Sie haben die Ihren gefunden, höre ich. Waren es noch dieselben?“",
		[7]= "„Und Sie gehen trotzdem zu ihnen nach Hause.“ Sie trägt das Datum ein. Ihr geht zusammen zum Bus. Am Draht nimmt sie die Maske ab, und der Mann sagt: „Du hast dir die Haare geschnitten.“",
	},
	choice= {
		[1]= "Ja sagen",
		[2]= "Ihr von den Filzstiefeln erzählen",
		[3]= "Den Kopf schütteln",
	},
},
photo_album_start= {
	episode= {
		[1]= "„Der Doktor sagt, mit meinen Augen kann es jeden Tag vorbei sein. Sieben Jahre habe ich das Album nicht geholt, ich dachte immer, es ist zu früh. Blauer Plüsch, im Büfett. Ich will es richtig auswendig lernen. Etwas anderes werde ich nicht anzusehen haben.“",
	},
	choice= {
		[1]= "Das Album holen",
	},
},
photo_album_flat= {
	name= "Wohnung ohne Dach",
	episode= {
		[1]= "Überm Büfett ist Himmel. Das Album liegt an seinem Platz, dick von Wasser. Die Fotoecken halten vierzig gleichmäßige weiße Rechtecke.",
		[2]= "Es kommt nichts zum Vorschein. Von einem Bild ist eine Ecke geblieben: eine Sandale.",
	},
	choice= {
		[1]= "Es Blatt für Blatt am Feuer trocknen",
	},
},
semyon= {
	episode= {
		[1]= "„Heute sehe ich das Fenster noch. Eilen Sie nicht, aber gehen Sie.“",
		[2]= "Er dreht sich in die falsche Richtung. „Gestern war Schluss. Macht nichts. Sie erzählen es mir.“ Er streicht über den Plüsch und schlägt die erste Seite auf. „Nun, wer ist das hier?“",
		[3]= "Eine Frau, die auf einer blauen Veranda in die Sonne blinzelt. Ein kleines Mädchen in der Waschwanne. Dieselbe auf einem Schlitten, ein Schneidezahn fehlt. Er hört sich alle vierzig an. „Ich hatte Söhne“, sagt er. „Aber hören Sie nicht auf. Wie heißt sie?“",
		[4]= "Er schweigt, dann tastet er nach den Ecken. „Das ist Gagra. Rosa ärgert sich, weil ich so lange scharf stelle. Das ist Mischa mit der Trompete.“ Auf der zehnten Seite ertappst du dich dabei, dass du dich vorbeugst, um besser zu sehen.",
		[5]= "Die Nachbarn sitzen um ihn herum. Das Album leihen sie sich jetzt reihum für einen Abend, und jeder zeigt die Seinen.",
	},
	choice= {
		[1]= "Ihm erzählen",
		[2]= "Sagen, dass die Bilder weg sind",
	},
},
bear_start= {
	episode= {
		[1]= "„Zwei Fuhrleute in einem Monat. Und das Vieh versteckt sich nicht mal: kommt bei Pfosten vierzig raus, richtet sich auf und macht mit den Pfoten so. Die Männer wollen nicht fahren. Bring mir das Fell, und du wirst es nicht bereuen.“",
	},
	choice= {
		[1]= "Zum Pfosten gehen",
	},
},
bear_post= {
	name= "Pfosten vierzig",
	episode= {
		[1]= "Der Bär kommt sofort heraus, grau und dünn. Er richtet sich auf, streckt die Pfoten vor und fährt, auf der Stelle tretend, im Kreis auf einem Fahrrad, das nicht da ist. Dann verbeugt er sich. Die Zähne sind abgefeilt.",
		[2]= "Er setzt sich und wartet auf Zucker. Hinter ihm im Schlamm ist eine andere Spur, doppelt so breit und frisch. Der andere Bär hat längst herausgefunden, dass an diesem Pfosten die Wagen halten.",
		[3]= "Als es vorbei ist, kriecht der Alte unter der Brücke hervor und verbeugt sich zur Sicherheit noch einmal. Er folgt dir bis ans Tor.",
		[4]= "Er geht mit, solange du klatschst. Am Abend brennen dir die Hände. Die Wagen haben am Pfosten jetzt keinen Grund zu halten, und der andere Bär wartet vergebens.",
		[5]= "Er hält das Gewehr für ein Requisit und fällt, wie er es gelernt hat, kurz vor dem Schuss um. Du musst noch einmal schießen.",
	},
	choice= {
		[1]= "Klatschen",
		[2]= "Auf den anderen warten",
		[3]= "Den Künstler von der Straße wegführen",
		[4]= "Den erlegen, für den sie zahlen",
	},
},
darya= {
	episode= {
		[1]= "„Drei Wagenzüge stehen still. Kansk geht das Salz aus.“",
		[2]= "„Na? Wo ist das Fell?“",
		[3]= "Sie geht mit dem Karabiner hinaus. Der Bär fährt Rad. „Goscha“, sagt Darja mit fremder Stimme. „In der dritten Klasse waren wir in deiner Vorstellung.“ Schon schiebt jemand ein Fahrrad aus dem Lager.",
		[4]= "Sie findet am Hals die Stelle, die ein Flitterkragen abgewetzt hat; ein Flitter ist noch da. Sie zahlt, wie versprochen. Von der zweiten Spur hört sie, ohne dich anzusehen.",
		[5]= "„Sonntags tritt er auf. Frisst wie ein Pferd. In den Büchern steht er als Pferd.“",
		[6]= "„Wir fahren durch, ohne zu halten. Die Fuhrleute werfen Zucker an den Pfosten, die Trottel.“",
		[7]= "Sie legt den Unterarm an die Tatze, und die Tatze ist länger. „Das ist er.“ Dann schaut sie zum Tor hinaus, wo jemand sitzt und auf Zucker wartet. „Goscha“, sagt Darja mit fremder Stimme.",
	},
	choice= {
		[1]= "Sagen, dass es draußen vorm Tor sitzt",
		[2]= "Das Fell ausrollen",
		[3]= "Das Fell des anderen ausrollen",
	},
},
hes_start= {
	episode= {
		[1]= "„Die Leitung nach Bratsk ist seit sieben Jahren tot. Aber seit dem Frühjahr springt die Nadel, jeden Abend um neunzehn Uhr. Dreimal.“ Er zeigt dir das Protokoll. „Das ist keine Induktion. Da steht jemand am Schalter. Laut Handbuch heißt dreimal: ‚Schickt einen Trupp.‘ Zu Fuß ist es eine Woche.“",
	},
	choice= {
		[1]= "Sagen, dass du der Trupp bist",
	},
},
oleg= {
	episode= {
		[1]= "„Sie ist wieder gesprungen. Ich antworte ja, ich hab nur nichts, womit.“",
		[2]= "Überm Pult brennt eine Glühbirne. Oleg sitzt mit dunkler Brille darunter und lässt keinen an den Schalter.",
	},
},
hes_dam= {
	name= "Der Damm von Bratsk",
	episode= {
		[1]= "Das Wasser steht auf Höhe der Krone. „Nur Sie? Na, dann eben so. Die Schleusen sind seit dem Krieg zu; noch ein Hochwasser, und es geht oben drüber. Zu zweit kriegen wir sie hoch.“ Eine Frau in Wattejacke führt dich auf die andere Seite. Unten im trockenen Flussbett rauchen Schornsteine.",
		[2]= "„Ich war da. Auf mich hören sie nicht.“ Sie knöpft ihre Jacke zu. „Die sind aus Padun. Ich hab sie schon einmal überflutet, einundsechzig. Mit Blaskapelle.“",
	},
	choice= {
		[1]= "Fragen, ob die es wissen",
	},
},
hes_village= {
	name= "Neu-Padun",
	episode= {
		[1]= "„Wissen wir. Damals hat sie auch gesagt, es muss sein.“ Der Alte spitzt einen Pfahl an. „Die Häuser haben wir versetzt, die Gräber durften wir nicht, keine Zeit. Dreißig Jahre liegt meine Mutter unter Wasser. Noch mal gehen wir nicht. Soll sie uns fluten, dann sind wir näher dran.“",
		[2]= "„Auf der Anhöhe. An einem stillen Tag kommt man mit dem Ruder an den Glockenturm.“ Du rechnest auf einem Holzspan aus, wie weit das Wasser fällt, und zeigst es ihm. Er sieht lange hin. Dann ruft er über die Straße, sie sollen anspannen.",
		[3]= "Die Balken tragen noch die Nummern vom letzten Mal. Bei der dritten Lage hält er es nicht mehr aus: „Da doch nicht die vierzehn, die kommt unters Fenster.“ Bis zur Nacht sind alle dabei.",
	},
	choice= {
		[1]= "Fragen, wie hoch der Friedhof lag",
		[2]= "Wortlos anfangen, sein Haus abzubauen",
	},
},
hes_gates= {
	name= "Der Damm von Bratsk",
	episode= {
		[1]= "Die Winde hat zwei Kurbeln. Eine ist blank poliert: Tamara Iwanowna hat es sieben Jahre allein versucht.",
		[2]= "Der ganze Damm summt. Irgendwo unten dreht sich eine Turbine von selbst. Am Morgen ragt ein Glockenturm aus dem Wasser und dann eine Anhöhe, grau vom Schlick. Schon legen Boote ab. Eins hält auf den Damm zu.",
		[3]= "Prokopi sagt nicht Guten Morgen. „Du hattest einen Plan, wer wo liegt. Die Kreuze sind weg.“ Sie hat ihn bei sich, in Wachstuch, in den Falten durchgescheuert. Er rückt auf der Ruderbank zur Seite.",
	},
	choice= {
		[1]= "Die andere Kurbel nehmen",
		[2]= "Mit ihr zum Wasser hinuntergehen",
	},
},
radio_start= {
	episode= {
		[1]= "An einen Mast ist ein Stück Sperrholz genagelt: „Reisende aus dem Westen: Wer weiß etwas von Wetterstation 22003? Sie ist verstummt. Funkzentrale, den Drähten nach.“ Du liest die Nummer noch einmal. Sieben Jahre lang hast du jeden Morgen damit angefangen.",
	},
	choice= {
		[1]= "Den Drähten folgen",
	},
},
radio_hut= {
	name= "Die Funkzentrale",
	episode= {
		[1]= "Die Protokollbücher reichen bis zur Decke. „Der Empfänger ist gut, aber der Sender ist am ersten Tag durchgebrannt. Fünf Stationen höre ich. In sieben Jahren hab ich keiner geantwortet, und sie senden weiter. Das heißt, vier. Null-drei hat aufgehört, an der Barentssee. So ein Ordentlicher war das.“",
		[2]= "„Eine Röhre. Das Funkfeuer am Flugplatz hat so eine, aber da ist ein Nest.“ Sie setzt schon die Kopfhörer auf. „Am Ende hat er immer zwei Buchstaben extra gegeben, N und K. Ich hab alle Codebücher durch.“",
	},
	choice= {
		[1]= "Fragen, was dem Sender fehlt",
	},
},
radio_beacon= {
	name= "Das Funkfeuer am Flugplatz",
	episode= {
		[1]= "Der Geräteraum ist bis zur Decke voller Waben. Die Röhre schimmert durchs Wachs wie eine Fliege im Bernstein. Die Wände summen.",
		[2]= "Die Röhre ist groß wie ein Einmachglas. Das Wachs hat sie besser bewahrt als jede Verpackung.",
	},
	choice= {
		[1]= "Sich hineinhacken",
		[2]= "Eine Rauchgranate hineinwerfen",
		[3]= "Die Nachtkälte abwarten und kriechen",
	},
},
radio_midnight= {
	name= "Die Funkzentrale",
	episode= {
		[1]= "Die Röhre füllt sich mit orangem Licht. Um Mitternacht morst Dikson Wind und Luftdruck und wartet wie immer drei Sekunden. Margarita klemmt die Hand unter den Arm, so zittert sie. „Ich kann nicht. Weißt du, wie das geht?“",
		[2]= "Du sendest: „Empfangen.“ Der Äther schweigt. Dann bittet Dikson, sehr langsam, um Wiederholung, und hinterher kommen außer der Reihe die anderen drei hereingepoltert. Margarita schreibt nicht mit. Sie sieht auf deine Hand. „Du ziehst die Striche zu lang“, sagt sie.",
		[3]= "Sie nimmt das Abkürzungsbuch herunter und trägt es von Hand unter N ein. Dann schlägt sie dein Protokoll auf und schreibt unter die letzte Meldung: „Persönlich eingetroffen.“",
		[4]= "„Schlecht“, sagt sie. „Sieben Jahre schlecht. Am neunten Februar neunundachtzig kamst du nicht, und ich hab die ganze Nacht wach gesessen.“ Du sagst, dass du verschlafen hast. Sie zieht dir eins mit dem Protokollbuch über.",
	},
	choice= {
		[1]= "Sich an die Taste setzen",
		[2]= "Sagen: Nina und Katja",
		[3]= "Fragen, wie das Wetter war",
	},
},
}
