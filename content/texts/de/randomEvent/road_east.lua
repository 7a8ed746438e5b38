return {
root_hunter= {
	name= "Die Wurzel",
	episode= {
		[1]= "Ein alter Mann kniet vor einer kleinen Pflanze und gräbt sie mit einem Knochenstäbchen aus, seit drei Tagen. Bricht ein Wurzelhärchen, ist sie verdorben. Seine Hand hat einen Krampf.",
		[2]= "Die Wurzel kommt im Ganzen heraus, wie ein kleiner Mann. Die Samen pflanzt der Alte wieder ein. In fünfzig Jahren sind sie so weit, und er bittet dich, da nicht hinzutreten.",
		[3]= "Ein winziges Knacken. Der Alte schweigt lange und sagt dann, in die Suppe müsse ja auch etwas hinein.",
		[4]= "Umgedreht hat er sich nicht ein einziges Mal. Er fragt nur, ob ihr etwas zertrampelt habt.",
	},
	choice= {
		[1]= "Ihn ablösen",
		[2]= "Ihn ablösen, mit Sachkenntnis",
		[3]= "Sich um den Zuschauer auf der Zeder kümmern",
		[4]= "Die Pflanze nicht einmal anhauchen",
	},
},
dam_light= {
	name= "Die Straßenlaterne",
	episode= {
		[1]= "In der Taiga brennt am helllichten Tag eine Straßenlaterne. Irgendwo hinter den Hügeln macht ein Damm noch Strom. Unter der Laterne steht eine blank gesessene Bank, und an den Mast ist ein Plan genagelt, wer wann sitzt.",
		[2]= "Die Lampe wird schwächer. Aus dem Wald kommen Leute und stehen da, bis du fertig bist. Keiner sagt etwas.",
		[3]= "Sie summt genau wie die vor eurer Haustür. Die Nächste auf dem Plan, die ihr Strickzeug mitgebracht hat, drängt dich nicht.",
		[4]= "Auf dem Plan siehst du zufällig: „Donnerstag: Kinder, Hausaufgaben.“",
	},
	choice= {
		[1]= "Die Leitung anzapfen",
		[2]= "Sich für eine freie Stunde hinsetzen",
		[3]= "Birne und Kabel mitnehmen",
	},
},
wax_village= {
	name= "Die Imker",
	episode= {
		[1]= "Direkt unter einem Bienenstock steht ein Dorf. Die Leute bewegen sich langsam und sind mit Wachs beschmiert. „Wir säen ihnen Klee“, flüstert eine Frau. „Frag nicht, wer wen hält.“",
		[2]= "Eine Wächterin betastet dein Gesicht mit den Fühlern und tritt beiseite. Mitglieder dürfen vom Rand nehmen.",
		[3]= "Das Dorf belädt schweigend seine Karren. Bis zum Abend hat der Stock heraus, wonach du gerochen hast, und gerochen hast du nach dem Dorf.",
		[4]= "Dreihundert Meter in anderthalb Stunden. Die Kinder spielen hier Statuen, und keiner verliert.",
	},
	choice= {
		[2]= "Sich einschmieren und mit ihr Honig holen",
		[3]= "Honig auf deine Art nehmen",
		[4]= "In ihrem Tempo durchgehen",
	},
},
vaccine_drop= {
	name= "Der Abwurf",
	episode= {
		[1]= "In einer Lärche hängt ein Fallschirm mit weißem Behälter. Darunter steht ein Mann mit Axt. „Jeden Monat werfen sie einen ab. Medizin, und sie hilft. Nur heißt es, die ist aus Menschen. Und mein Junge glüht.“",
		[2]= "Auf den Ampullen stehen statt eines Namens Nummern. Eine drängt er dir auf. Du liest die Nummer und fragst dich, wie alt sie ist.",
		[3]= "Er bedankt sich und geht. Vom Pfad aus hörst du die Axt. Er ist zurückgekommen, zur Sicherheit.",
		[4]= "„Ich weiß“, sagt er. „Ich dachte, du sagst vielleicht, es ist gelogen.“ Und er fängt an zu hacken.",
	},
	choice= {
		[1]= "Hinaufklettern und den Behälter holen",
		[2]= "Ihm die eigenen Medikamente geben",
		[3]= "Ihm sagen, dass es stimmt",
	},
},
halt_children= {
	name= "Der Haltepunkt",
	episode= {
		[1]= "An diesem Haltepunkt leben nur Halbwüchsige; man hat sie als ungeeignet aus dem Zug gesetzt. Die Älteste ist sechzehn. „Gehörst du zu jemandem?“, fragt sie. Das fragen sie jeden Mann.",
		[2]= "Sie kommen einzeln heran. Der Jüngste, etwa acht, sagt, irgendwie siehst du seinem Vater ähnlich. Er kann sich unmöglich erinnern.",
		[3]= "Du arbeitest langsam, damit jeder einmal den Schraubenschlüssel halten darf.",
		[4]= "Eine Größe musst du erfinden, einen Beruf und ein Lieblingslied. Die Älteste schreibt es auf, damit es dabei bleibt.",
		[5]= "„Also suchen sie uns doch“, sagt hinten jemand. Der ganze Haltepunkt begleitet dich bis zum Signal.",
	},
	choice= {
		[1]= "Sich von allen ansehen lassen",
		[2]= "Ihre Pumpe reparieren",
		[3]= "Sagen, dass du seinen Vater kanntest",
		[4]= "Sagen, dass du ein Mädchen suchst",
	},
},
pacific_wreck= {
	name= "Der Ausländer",
	episode= {
		[1]= "In einer Erdhütte unterm Flügel eines fremden Bombers lebt ein grauhaariger Mann. Er kann etwa hundert Wörter Russisch. „Ich nicht werfen“, sagt er sofort. „War Befehl. Ich werfen in Meer.“",
		[2]= "Er kocht seinen letzten Kaffee und zeigt dir ein Foto: eine Frau, ein Mädchen, eine Veranda. Die Veranda ist blau.",
		[3]= "Leer. Wo die Bomben hingefallen sind, sieht man dem Schacht nicht an. Der Mann steht hinter dir. Er kommt selbst jeden Tag nachsehen.",
		[4]= "„In Meer“, sagt er noch einmal hinter dir.",
	},
	choice= {
		[1]= "Ihm glauben",
		[2]= "In den Bombenschacht schauen",
		[3]= "Wortlos gehen",
	},
},
white_coat= {
	name= "Der Laborhelfer",
	episode= {
		[1]= "Dorfleute führen einen Mann in den Resten eines weißen Kittels zu einer Schlucht. Er ist von Progress, wo er Reagenzgläser wusch. „Ich hab sie nur gewaschen“, sagt er immer wieder. Das Seil trägt eine Frau, der man zwei Kinder genommen hat.",
		[2]= "Er erinnert sich an Etiketten, nicht an Gesichter. Beim neunzehnten setzt sich die Frau auf den Boden. Im Mai wurde noch Blut genommen. Im Mai haben sie also gelebt.",
		[3]= "Sie nehmen das Mehl, ohne einander anzusehen. Was ein Mensch kostet, weiß man hier.",
		[4]= "Zurück gehen sie einzeln.",
	},
	choice= {
		[1]= "Ihn vor allen fragen, wen er dort gesehen hat",
		[2]= "Ihn freikaufen",
		[3]= "Sich heraushalten",
	},
},
assistant_note= {
	name= "Sauberes Glas",
	episode= {
		[1]= "Aus einem Bus am Weg ist eine Praxis geworden. Das Glas darin funkelt. Der frühere Laborhelfer erkennt dich und schiebt den Riegel vor. „Eine Flasche hab ich von dort mitgenommen. Den Code weiß ich nicht, ich hab sie nur gewaschen.“",
		[2]= "Sechs Ampullen. Vier behält er für das Dorf, das mit dem Seil.",
		[3]= "Wie sich zeigt, hat er gute Hände. Danach wäscht er alles ab, was du berührt hast.",
	},
	choice= {
		[1]= "Den Code herausfinden",
		[2]= "Sich von ihm untersuchen lassen",
	},
},
gnat_cloud= {
	name= "Mücken",
	episode= {
		[1]= "Überm Moor steht eine graue Säule, und in ihr geht etwas. Es ist ein Mann. Mit den Armen fuchtelt er nicht mehr.",
		[2]= "Nach einer Weile bekommt er die Augen wieder auf. Er hat das Fieber überlebt, die Bombe und zwei Bienenstöcke und bittet dich, keinem davon zu erzählen.",
		[3]= "Auf dem Kamm seid ihr nicht zu unterscheiden. Er betastet dein Gesicht und sagt, er wird es nie vergessen.",
	},
	choice= {
		[1]= "Ihn und sich selbst mit Pech einschmieren",
		[2]= "Ihn hinauf in den Wind führen",
		[3]= "Über den Kamm ausweichen",
	},
},
}
