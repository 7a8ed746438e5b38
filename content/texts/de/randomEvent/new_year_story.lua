return {
new_year_prologue= {
	name= "Die Kinderfeier",
	episode= {
		[1]= "Es fängt auf einen Schlag an zu schneien, wie eingeschaltet. Hinter den Flocken steht ein Kulturhaus, das gestern nicht da war. An der Tür hängt ein Plakat: „31. Dezember 1983. Kinderfeier. 11 Uhr.“",
		[2]= "Im Saal reicht eine kahle Fichte bis zur Decke. Darunter zählt eine Frau im blauen Mantel Eintrittskarten. „Einundfünfzig. Keiner ist gekommen, und keiner hat das Jahr verabschiedet. Also ist es noch da. Den Requisiten bekommt das nicht. Sie sind davongelaufen, und sie beißen.“",
		[3]= "„Sechs Dinge müssen zurück. Die Türen zu ihnen gehen auf, wenn der Baum seine Kugeln bekommt, und Kugeln gibt es von Leuten, denen du geholfen hast.“ Sie nimmt etwas Schweres, Klingendes vom Nagel. „Das Kostüm vom Januar. Pal Palytsch war es immer zu eng.“",
	},
	choice= {
		[1]= "Hineingehen",
		[2]= "Fragen, was zu tun ist",
		[3]= "Die Sache übernehmen",
	},
},
toy_story_talk= {
	episode= {
		[1]= "„Das Spielzeug lag im Großhandelslager. Ich habe den Nussknacker dabeigelassen und ihm gesagt, er soll es keinem herausgeben. Ich hätte dazusagen sollen: außer uns.“",
	},
},
job_toy_story= {
	name= "Das Spielzeuglager",
	episode= {
		[1]= "Am Zaun entlang ist ein handbreiter Pfad getreten. Seit sieben Jahren geht ihn eine Wache. Am Tor liegt ein ordentlicher Haufen geknackter Stahlmuttern.",
		[2]= "Der Nussknacker ist groß wie ein Kleiderschrank, und von den Backen ist der Lack ab. Er studiert deinen Schein gründlich und steckt ihn sich dann in den Mund. Hinter den Kisten wird eine Kanone herangefahren.",
		[3]= "Das Spielzeug ist heil, jedes in seiner eigenen Zeitung. Der Nussknacker liegt auf dem Rücken und will noch immer das Gewehr präsentieren. Seine Feder ist fast abgelaufen.",
		[4]= "„Sie sind abgelöst“, sagst du. Der Arm sinkt. Den Kiefer schließt er selbst.",
		[5]= "Du gibst ihm acht Umdrehungen. Er steht auf, sieht sich im leeren Lager um und geht die Kiste auf deinem Schlitten bewachen.",
	},
	choice= {
		[1]= "Den Schein zeigen",
		[2]= "Ohne Schein hineingehen",
		[3]= "Ihn ablösen",
		[4]= "Ihn aufziehen",
	},
},
cold_footprints_talk= {
	episode= {
		[1]= "„Den Geschenkesack haben die Räuber. Laut Textbuch bereuen sie im zweiten Akt. Bis zum zweiten Akt sind wir nie gekommen.“",
	},
},
job_cold_footprints= {
	name= "Das Räuberlager",
	episode= {
		[1]= "Die Spuren sind nicht in den Schnee gedrückt, sie ragen heraus, aus glattem Eis. Sie führen zu einem Feuer aus roten Lappen. Daran wärmen sich Leute.",
		[2]= "Der Hauptmann steht vom Sack auf. Sein Bart hängt an einem Gummi, und die Axt war Sperrholz, bevor Eis darauf wuchs. „Euren Baum kriegt ihr nie“, sagt er müde, zum zweitausendfünfhundertsten Mal.",
		[3]= "Einundfünfzig Papiertüten, und keine ist aufgebunden. „Wie geht es weiter?“, fragt der Hauptmann aus einer Schneewehe. „Meine Seite ist abgerissen.“",
		[4]= "Er spricht dir nach: „Verzeiht uns, Kinder.“ Er probiert es noch einmal, leiser. Sein Bart fängt an zu tropfen.",
		[5]= "Du gibst ihm eine der übrigen Mandarinen. Er isst sie nicht. Er riecht daran und reicht sie herum. Die Axt geben sie von selbst her.",
	},
	choice= {
		[1]= "Den Spuren folgen",
		[2]= "Den Sack nehmen",
		[3]= "Ihm seinen Text sagen",
		[4]= "Ihnen etwas spendieren",
	},
},
snowman_giant_talk= {
	episode= {
		[1]= "„Die Großen wollten einen Schneemann bauen und kamen nicht bis zum Kopf. Er fand, er müsse wachsen. Er hat unseren Baumständer, und ohne den fällt der Baum um.“",
	},
},
job_snowman_giant= {
	name= "Zwei Säulen",
	episode= {
		[1]= "Auf dem Feld stehen zwei weiße Säulen und verschwinden in den Wolken. Die eine hebt sich, überquert ein Wäldchen und setzt auf. Nach einer Weile folgt die andere.",
		[2]= "Der Ständer ist in der linken Ferse festgefroren. Du klopfst mit dem Axtrücken daran. Oben wird lange nachgedacht und dann gestampft.",
		[3]= "Eine halbe Stunde braucht der Schnee, bis er sich gelegt hat. Genau in der Mitte sitzt ein Schneemann, hüfthoch, kopflos und voller Abdrücke von Fäustlingen.",
		[4]= "Der Kopf wird schief, mit Muttern als Augen. Der Schneemann betastet ihn mit seinen Zweigen und wächst nicht mehr.",
		[5]= "Du stellst ihn an die Treppe des Kulturhauses. Am Morgen hat er einen Kopf, und die Abdrücke darauf sind klein. Das Schneemädchen sagt, sie sei es nicht gewesen.",
	},
	choice= {
		[1]= "Näher gehen",
		[2]= "Auf die Beine losgehen",
		[3]= "Ihm einen Kopf machen",
		[4]= "Ihn zum Baum bringen",
	},
},
polar_star_talk= {
	episode= {
		[1]= "„Der Stern von der Spitze hat sich in den Kopf gesetzt, er sei der Polarstern. Er hängt überm Sumpf, und die Leute richten sich nach ihm. Sie kommen alle an derselben Stelle an.“",
	},
},
job_polar_star= {
	name= "Falscher Norden",
	episode= {
		[1]= "Am Himmel stehen heute Nacht zwei Polarsterne. Der untere ist heller und trägt einen Fabrikstempel. Alle Skispuren biegen zu ihm ab.",
		[2]= "Unter dem Stern stehen Jäger, den Kopf im Nacken, jeder in seinem eigenen Eisblock. Ihre Augen bewegen sich. Schlag das Eis auf, und sie helfen vielleicht.",
		[3]= "Der Stern fällt in den Schnee und zischt. Blech, fünf Zacken, eine Taschenlampenbirne. Die Jäger stampfen mit den Füßen und fragen, der Wievielte heute ist.",
		[4]= "Der Älteste rechnet an den Fingern, zweimal. „Ich hab gesagt, zum Abendbrot bin ich zurück.“ Eilig brechen sie auf, dem echten Stern nach.",
		[5]= "„Der Einunddreißigste“, sagst du. „Dann schaffen wir's noch“, sagen sie. Du zeigst ihnen, wo Norden ist.",
	},
	choice= {
		[1]= "Auf den unteren Stern zugehen",
		[2]= "Den Stern herunterholen",
		[3]= "Ihnen das Jahr sagen",
		[4]= "Ihnen nur den Tag sagen",
	},
},
firebird_feather_talk= {
	episode= {
		[1]= "„Womit soll ich die Lichterkette anzünden? Diesseits des Urals gibt es keinen Strom. Eine Feder würde reichen. Der Feuervogel ist aus Folie genäht, aber das weiß er nicht.“",
	},
},
job_firebird_feather= {
	name= "Der aufgetaute Fleck",
	episode= {
		[1]= "Mitten im Winter liegt ein Kreis schwarzer Erde mit einem blühenden Apfelbaum. Am Rand stehen Schneemänner Schlange, um sich das anzusehen. Die vordersten sind schon bis auf die Knie heruntergeschmolzen.",
		[2]= "Der Feuervogel sitzt in der Astgabel auf etwas Rundem und hat nicht vor aufzustehen. Unter seinem Blick fängt dein Kragen an zu rauchen.",
		[3]= "Die Feder bleibt in deinem Handschuh, und der Vogel flattert in den Wipfel. Im Nest liegt eine Glaskugel mit Schlaufe. Seit über sieben Jahren brütet er darauf.",
		[4]= "Du trittst zurück, und er lässt sich wieder nieder. Vom Waldrand hörst du, wie im Glas leise etwas pickt.",
		[5]= "Du hängst die Kugel hoch in den Baum. Am Abend sitzt der Vogel daneben. Zum ersten Mal kann man im Saal die Mütze abnehmen.",
	},
	choice= {
		[1]= "In den Kreis treten",
		[2]= "Die Feder holen",
		[3]= "Ihm die Kugel lassen",
		[4]= "Die Kugel für den Baum mitnehmen",
	},
},
winter_queen_talk= {
	episode= {
		[1]= "„Bleibt die Uhr. Den Schlüssel hat die Königin. Soja Andrejewna, meine ich, die Direktorin. Sie hat sie angehalten.“ Das Schneemädchen stößt den Kartenstapel gerade. „Die einundfünfzigste ist auf ihren Aljoscha ausgestellt.“",
	},
},
job_winter_queen= {
	name= "Die Eisfestung",
	episode= {
		[1]= "Die Festung ist nach dem Grundriss einer Zweizimmerwohnung gebaut. Im Flur steht ein Eisschlitten, auf einem Eisheizkörper trocknen Fäustlinge. Die Fäustlinge sind echt.",
		[2]= "„Füße abtreten.“ Die Krone ist mit Haarklammern festgesteckt. „In diesem Jahr ist er in die Schule gekommen. In diesem Jahr hat er einen Zahn verloren. Ich sehe keinen Grund, ein anderes anzufangen.“",
		[3]= "Sie sitzt auf dem Boden des Kinderzimmers. Die Krone ist unters Bett gerollt, neben ihr liegt der Schlüssel. „Dann heißt es: letztes Jahr“, sagt sie. „Und dann: vorletztes Jahr.“",
		[4]= "Sie erzählt dir von dem Zahn, von der Schuluniform zum Hineinwachsen und davon, wie er sich vor Väterchen Frost fürchtete. Am Morgen sind die Wände dünn geworden. Den Schlüssel reicht sie dir selbst.",
		[5]= "Sie liest die Karte auf beiden Seiten. „Gültig für ein Kind in Begleitung eines Erwachsenen.“ Sie steht auf, nimmt die Fäustlinge vom Heizkörper und steckt sie in ihre Handtasche.",
	},
	choice= {
		[1]= "Weitergehen",
		[2]= "Den Schlüssel verlangen",
		[3]= "Fragen, wie er war",
		[4]= "Ihr die Karte geben",
	},
},
celebrate_new_year= {
	name= "Fünf vor zwölf",
	episode= {
		[1]= "Der Baum steht, der Stern sitzt, die Lichterkette brennt. Einundfünfzig Stühle, auf jedem eine Papiertüte. Soja Andrejewna sitzt im Mantel in der letzten Reihe.",
		[2]= "Die Uhr schlägt lange, für all die Jahre. Mittendrin hört man im Saal Bonbonpapier rascheln. Als du dich umdrehst, sind die Stühle leer, und die Tüten auch.",
		[3]= "„Frohes neues Jahr“, sagt das Schneemädchen. „Welches auch immer. Jetzt müssen die Geschenke zu den Lebenden, und meine Helfer sind alle davongelaufen.“",
	},
	choice= {
		[1]= "Die Uhr aufziehen",
		[2]= "Ein wenig bleiben",
	},
},
new_year_helper_1_talk= {
	episode= {
		[1]= "„Der Elf war unser Lagerist. Er hat im ganzen Bezirk die Schokolade aufgekauft und wartet, dass der Preis steigt.“",
		[2]= "„Ihr Anteil liegt bereit“, sagt der Elf. „Kommen Sie jeden Tag. Ich verstehe selbst nicht, warum ich das tue.“",
	},
},
job_new_year_helper_1= {
	name= "Der Kiosk",
	episode= {
		[1]= "Ein Kiosk auf freiem Feld, mit einem Schild: „Inventur“. Drin sitzt der Elf, draußen stehen Schneemänner mit Schippen. „Die sind schon die ganze Nacht da“, flüstert er durch die Luke. „Und ich hab nur eine Tafel Schokolade, und die ist eine Attrappe.“",
		[2]= "Der Elf kommt heraus und steigt über die Möhren. „Ich schlage eine Fusion vor. Sie tragen, ich zähle.“",
		[3]= "Du schreibst jedem eine Nummer auf den Bauch. Die Schneemänner beruhigen sich: Jetzt geht es gerecht zu. Der Elf verlässt mit dir den Kiosk durch die Hintertür.",
	},
	choice= {
		[1]= "Die Schlange auflösen",
		[2]= "Eine Liste machen",
	},
},
new_year_helper_2_talk= {
	episode= {
		[1]= "„Das Bärenjunge hat immer unseren Schlitten gezogen. Ein paar Räuber, solche, die nicht bereut haben, bringen ihm das Tanzen bei.“",
		[2]= "Das Bärenjunge rollt dir die Funde des Tages vor die Füße. Manche sind kaum angesabbert.",
	},
},
job_new_year_helper_2= {
	name= "Die Jahrmarktsbude",
	episode= {
		[1]= "Ein Eisbärenjunges sitzt im Tutu an der Kette. Die Räuber machen ihm noch einmal den Kasatschok vor. Es sieht interessiert zu. Sie sind recht gut geworden.",
		[2]= "Die Kette stellt sich als Papierkette heraus, Baumschmuck. Das Bärenjunge ist aus Höflichkeit geblieben.",
		[3]= "Du klatschst den Takt, bis die Räuber umfallen. Das Bärenjunge zieht das Tutu aus und folgt dir.",
	},
	choice= {
		[1]= "Einschreiten",
		[2]= "Eine Zugabe verlangen",
	},
},
new_year_helper_3_talk= {
	episode= {
		[1]= "„Der Schneemann-Postbote ist mit den Briefen los und kam nie zurück. Er kann erst, wenn er den letzten zugestellt hat.“",
		[2]= "Der Postbote kramt in seiner Tasche. „Päckchen für Sie. Im Schnee unterschreiben.“",
	},
},
job_new_year_helper_3= {
	name= "Der Briefkasten",
	episode= {
		[1]= "An einem Briefkasten auf einem Pfosten steht ein Schneemann mit Tasche. Dahinter ist kein Haus. Auf dem Umschlag steht in Druckbuchstaben: „AN PAPA“. Andere Schneemänner haben sich versammelt, und jeder hält den Brief für seinen.",
		[2]= "Der Postbote klopft sich ab und gibt dir den Umschlag. „Ich kann nicht ins Warme. Fragen Sie in einer Siedlung, in der Bar. Da gibt es viele Papas.“",
		[3]= "Du fragst jeden nach dem Namen des Kindes. Keiner weiß ihn. „Dann eine Siedlung“, sagt der Postbote. „Die Bar. Ich kann nicht ins Warme.“",
	},
	choice= {
		[1]= "Sie vertreiben",
		[2]= "Ihre Ansprüche prüfen",
	},
},
new_year_helper_2023_3_3= {
	episode= {
		[1]= "Hinterm Tresen wird der Umschlag umgedreht. „Kein Nachname, kein Absender.“ An den Tischen sind die Becher still geworden.",
		[2]= "„Papa, ich bin brav, komm nach Hause.“ Mehr steht nicht da. Elf Männer kommen nach vorn, um den Empfang zu bestätigen. Du unterschreibst als Zwölfter.",
	},
	choice= {
		[1]= "Den Brief vorlesen",
	},
},
new_year_helper_4_talk= {
	episode= {
		[1]= "„Jemelja ist unser ganzer Fuhrpark. Er ist irgendwo liegen geblieben, und wie ich ihn kenne, liegt er auch.“",
		[2]= "„Hab dir was mitgebracht“, sagt Jemelja, ohne sich umzudrehen. „Lad's selber ab.“",
	},
},
job_new_year_helper_4= {
	name= "Ofen am Wegrand",
	episode= {
		[1]= "Am Straßenrand steht ein gemauerter Ofen mit hochgezogener Klappe. „Der Hecht ist weggeschwommen“, sagt eine Stimme obendrauf. „Und ohne den Hecht versteh ich das Ding nicht.“ Im Schornstein hat sich etwas ein Nest aus Schnee gebaut und wirft mit Schneebällen.",
		[2]= "Der Schornstein zieht sofort. Der Ofen tritt von einer Ecke auf die andere und will los. „Nimm ihn“, sagt Jemelja. „Ich steig sowieso nicht ab.“",
		[3]= "Es liegt am Ofenrost. Der Hecht hatte damit nichts zu tun, er konnte nur gut zureden. Jemelja ist so überrascht, dass er sich aufsetzt.",
	},
	choice= {
		[1]= "Den Schornstein freiräumen",
		[2]= "Den Ofen überholen",
	},
},
new_year_helper_5_talk= {
	episode= {
		[1]= "„Pal Palytsch, unser Väterchen Frost, ging an dem Morgen kurz eine rauchen. Ich bin nicht böse. Sag ihm, ich bin nicht böse.“",
		[2]= "„Das Gedicht kannst du weglassen“, sagt Pal Palytsch und greift in den Sack. „Ich kenn sie alle.“",
	},
},
job_new_year_helper_5= {
	name= "Das Heizhaus",
	episode= {
		[1]= "Pal Palytsch sitzt im Mantel im Heizhaus, und der Bart ist längst sein eigener. „An dem Tag hab ich in den Saal geschaut, und da war keiner. Vor leerem Haus kann ich nicht spielen.“ Schneemänner halten die Tür zu. Er hat ihnen gesagt, sie sollen keinen einlassen.",
		[2]= "„Schlägt die Tür ein“, sagt er mit Respekt. „Wie neunundsiebzig.“ Er drückt die Zigarette aus und sucht seinen Stab.",
		[3]= "Gerufen wird dreimal, das ist die Regel. Beim dritten Mal versagt dir die Stimme. Hinter der Tür räuspert sich jemand, und ein tiefer Bass antwortet: „Ich ko-omme.“",
	},
	choice= {
		[1]= "Sich hineinkämpfen",
		[2]= "Ihn rufen, wie Kinder es tun",
	},
},
job_ny_snowmen= {
	name= "Die Schneesperre",
	episode= {
		[1]= "Schneemänner haben die Straße gesperrt und kassieren Zoll in Möhren. Wer keine hat, wird gerollt, bis er rund ist.",
		[2]= "Die Karren fahren an. Ein Fuhrmann holt aus dem Mantel eine Wollsocke mit Kugeln. Er wollte sie tauschen, aber sei's drum.",
		[3]= "Du machst auf der Windseite ein Feuer und wartest. Die Sperre zieht sich geordnet durch die Pfützen zurück.",
	},
	choice= {
		[1]= "Die Sperre auflösen",
		[2]= "Ein Feuer machen",
	},
},
job_ny_brigands= {
	name= "Der gestohlene Baum",
	episode= {
		[1]= "Eisräuber haben einem Hof den Baum weggeschleppt, samt Eimer. Jetzt stehen sie darum herum und wissen nicht, in welche Richtung getanzt wird.",
		[2]= "Der Baum hat kaum gelitten. Die Bäuerin pflückt dir Kugeln von der Seite, die zur Wand zeigt.",
		[3]= "Ihr tanzt im Kreis, bis es dunkel ist. Dann tragen sie den Baum selbst zurück und fragen, ob sie morgen wiederkommen dürfen.",
	},
	choice= {
		[1]= "Den Baum zurückholen",
		[2]= "Ihnen den Tanz zeigen",
	},
},
job_ny_attic= {
	name= "Das Oberfach",
	episode= {
		[1]= "Das Haus ist bis zum Dach eingeschneit. Die Schachtel mit dem Baumschmuck müsste sein, wo sie bei allen ist: im Oberfach, hinter den Skiern.",
		[2]= "Ein Kosmonaut, ein Maiskolben, eine Uhr auf fünf vor zwölf. Auf dem Deckel steht mit Bleistift: „Nicht fallen lassen, Kolja.“ Du trägst sie vorsichtig.",
		[3]= "Die Schachtel ist da. Beim Gehen hängst du eine Kugel an den Fenstergriff. Es ist schließlich ihr Haus.",
	},
	choice= {
		[1]= "Die Tür freigraben",
		[2]= "Durchs Dach einsteigen",
	},
},
job_ny_hut= {
	name= "Die Winterhütte",
	episode= {
		[1]= "Die alte Frau überwintert allein und hat kein Fest bestellt. Der Ofen ist kalt. Auf dem Tisch stehen zwei Gläser, über einem liegt Brot.",
		[2]= "Als der Ofen brennt, holt sie ein drittes Glas und dann eine Schachtel unterm Bett hervor. „Nimm sie. Ich komm zum Aufhängen nicht mehr hoch.“",
		[3]= "Meistens redet sie. Gegen Mitternacht stellt sich heraus, dass im Vorbau Brennholz war.",
	},
	choice= {
		[1]= "Holz hacken",
		[2]= "Bei ihr sitzen",
	},
},
job_ny_machine= {
	name= "Fünfzehn Kopeken",
	episode= {
		[1]= "Der Spielautomat im Wartesaal läuft, obwohl sein Stecker danebenliegt. Auf dem Schirm steht Väterchen Frost in einem Schneefeld, und von oben kommen Schneemänner auf ihn zu. Die Preise liegen hinter Glas.",
		[2]= "Nach dem letzten Schneemann kommt eine Zeile, die noch niemand gelesen haben kann: „ENDE. KOLJA, KLASSE 9B.“ Das Glas gleitet beiseite.",
		[3]= "Innen sind ein Mäusenest aus Watte und einundvierzig Münzen. Auf dem Schirm steht „SCHÄM DICH“, dann geht er aus.",
	},
	choice= {
		[1]= "Fünfzehn Kopeken einwerfen",
		[2]= "Die Rückwand abschrauben",
	},
},
job_ny_hunter= {
	name= "Um den Heuschober",
	episode= {
		[1]= "Ein Mann mit Gewehr und ein Bär gehen um einen Heuschober herum. Jeder folgt der Spur des anderen, und beide sind müde.",
		[2]= "Der Mann wollte am Einunddreißigsten einen Baum holen und hat sich in Sichtweite der eigenen Fenster verlaufen. „Und welches Jahr habt ihr?“ Du bringst ihn bis zum Zaun. Seine Spur endet mitten im Hof.",
		[3]= "Der Bär nimmt den neuen Pfad und schläft bei Einbruch der Dunkelheit in seiner Höhle. Der Mann nimmt ihn auch, und man muss ihm das mit den Höhlen erklären.",
	},
	choice= {
		[1]= "Dazwischentreten",
		[2]= "Einen Pfad vom Schober weg treten",
	},
},
ny_gifting= {
	name= "Geschenke",
	episode= {
		[1]= "Ein Filzstiefel mit dem Zettel „Für die Kinder“ steht unterm Tresen. „Die Leute legen rein, was sie haben. Gestern war's eine Patrone. Eine gute allerdings.“",
		[2]= "Der Stiefel wird hinter einen Vorhang getragen. Es raschelt lange, dann sagt eine sehr tiefe kleine Stimme: „Das ist meins.“ Kugeln und Kekse werden dir herausgeschickt.",
	},
	choice= {
		[1]= "Ein Geschenk hineinlegen",
		[2]= "Fünf hineinlegen",
	},
},
post_ny_gifting= {
	name= "Nach dem Fest",
	episode= {
		[1]= "„Den Baum haben wir verheizt. Aber Geschenke nehm ich, wenn du noch welche hast. Geburtstage hat keiner abgeschafft.“",
		[2]= "Auf das Paket kommt mit Bleistift ein Name, und es wandert ins oberste Regal. Dafür bekommst du eine Dose.",
	},
	choice= {
		[1]= "Ein Geschenk abgeben",
	},
},
}
