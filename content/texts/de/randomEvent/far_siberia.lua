return {
gas_flare= {
	name= "Die Gasfackel",
	episode= {
		[1]= "Überm Moor brennt seit sieben Jahren eine Gasfackel. Um sie liegt ein Ring ewigen Sommers, und im Ring wohnen Leute. Vom Fauchen sind alle taub und reden mit den Händen. Sie zeigen dir: Die Flamme ist kleiner geworden.",
		[2]= "Das Ventil ist heil; das Feld ist bald leer. Drehst du es ganz auf, wird es wie früher, für einen Winter. Drehst du es herunter, reicht das Gas zehn Jahre, aber nicht für jedes Beet.",
		[3]= "Vor Freude werfen sie dich in die Luft. Dann tanzen alle, ohne Musik und genau im Takt.",
		[4]= "Man zeigt dir einiges, was keine Übersetzung braucht. Nur ein alter Mann geht Brennholz spalten.",
	},
	choice= {
		[2]= "Das Ventil untersuchen",
		[3]= "Sich bloß aufwärmen",
		[4]= "Das Ventil ganz aufdrehen",
		[5]= "Das Ventil herunterdrehen",
	},
},
cedar_mallet= {
	name= "Die Zapfenernte",
	episode= {
		[1]= "Von einer Zeder herab ruft dir jemand höflich zu. Er ist seit gestern da oben. Unterm Baum frisst ihm ein Bär die Nüsse weg, aus dem Sack, mit vollen Pfoten.",
		[2]= "Er klettert herunter und schaut zuerst in den Sack. „Ich kannte den Bären drei Jahre“, sagt er. „Er hat immer die Hälfte dagelassen.“",
		[3]= "Der Bär geht dem Glas nach. Der Mann kommt in der Haltung herunter, in der er saß, und dankt dir, ohne sich aufzurichten.",
		[4]= "Es stellt sich heraus, er war Staatsanwalt. Bis der Bär geht, weißt du mehr über ihn, als ihm am Boden lieb wäre.",
	},
	choice= {
		[1]= "Auf den Bären losgehen",
		[2]= "Honig zur Seite werfen",
		[3]= "Auf den Nachbarbaum steigen und warten",
		[4]= "Versprechen, jemanden zu schicken",
	},
},
open_camp= {
	name= "Das Lager",
	episode= {
		[1]= "Das Lagertor ist ausgehängt, aber auf dem Turm steht ein Posten, und auf dem Platz wird gezählt. Wer Wache und wer Häftling ist, entscheidet jetzt das Los, monatlich. Sonst, sagen sie, steht keiner von der Pritsche auf.",
		[2]= "Du ziehst Holzfällen. Dein Begleitposten, der wegen Mordes saß, trägt dir den ganzen Tag die Axt und vergisst, sie zurückzunehmen.",
		[3]= "Du ziehst den Turm. In der sechsten Stunde ertappst du dich bei dem Gedanken, dass einer von denen da unten falsch geht. Du steigst früher herunter.",
		[4]= "Der Älteste erinnert sich an den Zug: Der stand zwei Tage auf dem Nebengleis. Die Häftlinge warfen Brot über den Draht, und aus den Waggons kamen Bonbons zurück. Also waren Kinder dabei.",
	},
	choice= {
		[2]= "Für eine Schicht ein Los ziehen",
		[3]= "Mit dem Ältesten Tee kochen",
		[4]= "Nicht lange bleiben",
	},
},
left_at_halt= {
	name= "Aus dem Zug gesetzt",
	episode= {
		[1]= "Am Haltepunkt lebt ein Mann mit einer Nummer am Handgelenk, mit Kopierstift geschrieben. Jeden Morgen zieht er sie nach. Man setzte ihn mit Fieber aus dem Zug und versprach ihm einen Platz im nächsten.",
		[2]= "Durch die Trennwand, sagt er, erzählte eine Frau jeden Abend einem kleinen Mädchen, wie Papa einen Motor repariert. Der Reihe nach, Teil für Teil. Namen hat er keine gehört.",
		[3]= "Er hält die Seife lange in der Hand und geht dann zur Regentonne. Als du aufbrichst, schrubbt er noch.",
		[4]= "Er erinnert sich. Bei ihr kam der Vergaser vor der Benzinpumpe. Du hast es ihr hundertmal gesagt.",
	},
	choice= {
		[1]= "Nach dem Waggon aus Murmansk fragen",
		[2]= "Ihn in Ruhe lassen",
		[3]= "Ihm Seife geben",
		[4]= "Ihn bitten, sich an alles zu erinnern",
		[5]= "Sagen, der nächste Zug hat Verspätung",
	},
},
man_with_name= {
	name= "Gesellschaft",
	episode= {
		[1]= "Ein Mann mit sauberem Handgelenk holt dich ein. Er nennt genüsslich seinen vollen Namen, zweimal. Er hat beschlossen, zur Endstation zu gehen und sich anzusehen, wohin man ihn nicht gebracht hat.",
		[2]= "Er geht langsam und liest jedes Schild laut vor. An der Gabelung gibt er dir zwei Ampullen, im Zug ausgegeben für den Notfall. Er konnte sich nie entscheiden, ob das einer war.",
		[3]= "Du erzählst ihm, was du von der Endstation weißt. Er hört zu, und dann fällt ihm ein, dass am Haltepunkt der Kohl gegossen werden muss.",
	},
	choice= {
		[1]= "Ein Stück zusammen gehen",
		[2]= "Ihn für den Rückweg ausrüsten",
		[3]= "Ihm einen guten Weg wünschen",
	},
},
bank_tusk= {
	name= "Das Steilufer",
	episode= {
		[1]= "Aus dem tauenden Ufer ragen ein Stoßzahn und eine Flanke mit roter Wolle. Am Feuer streiten zwei Männer, ob man das essen kann. Der Hund hat davon gefressen und lebt noch.",
		[2]= "Es schmeckt wie ein Filzstiefel aus dem Keller. Aber es ist das einzige Fleisch im Land ohne Strontium.",
		[3]= "Der Streit ist entschieden. Der Verlierer gibt dem Gewinner einen Löffel und dir Holzkohle.",
		[4]= "Im Schulterblatt steckt eine Feuersteinspitze. So eine hast du in deinem ersten Frühling gemacht, und deine war schlechter.",
	},
	choice= {
		[1]= "Als Erster kosten",
		[2]= "Den Stoßzahn absägen",
		[3]= "Das Fleisch dem Hund lassen",
	},
},
ant_road= {
	name= "Die Ameisenstraße",
	episode= {
		[1]= "Eine Ameisenkolonne überquert die Straße, jedes Tier groß wie ein Hund. Sie tragen Kiefernnadeln, Dachschiefer, das Kopfteil eines Betts. Dann tragen sie einen Mann vorbei. Er lebt und bittet dich, still zu sein: Er will in die Richtung.",
		[2]= "Man reibt sich mit einer toten Ameise ein, und die anderen tragen einen zu ihrem Müllplatz, vierzig Kilometer. Wichtig ist, vorher abzusteigen. Seine Ersatzameise wirft er dir herunter.",
		[3]= "Er steht auf, klopft sich ab und fragt, ob du weißt, wann die nächsten Ameisen kommen.",
		[4]= "Die letzte Ameise lahmt und lässt ihre Last fallen. Sie steht eine Weile davor und geht leer weiter.",
	},
	choice= {
		[1]= "Sein Geheimnis kaufen",
		[2]= "Ihn retten",
		[3]= "Warten, bis die Kolonne durch ist",
	},
},
seed_keeper= {
	name= "Die Sammlung",
	episode= {
		[1]= "Im Stollen einer Pflanzenzuchtstation lebt eine Laborantin, leicht wie ein leerer Sack. Hinter ihr stehen viertausend Päckchen Korn. Sie isst Rinde. Am Eingang stehen seit drei Tagen ein paar Männer.",
		[2]= "Sie gibt dir doppelte Päckchen aus, gegen Quittung. Was einer der Toten im Gürtel hat, ist kein Messer, sondern eine Pflanzkelle.",
		[3]= "Sie fragt, welche Sorte das ist, und isst erst dann. Satt erweisen sich die Männer am Eingang als fähig, einem Vortrag zu folgen.",
		[4]= "Die Männer wollen säen. Ohne Anordnung gibt die Laborantin kein Saatgut aus. Du schreibst die Anordnung und unterzeichnest unleserlich.",
	},
	choice= {
		[1]= "Die Männer vertreiben",
		[2]= "Ihr zu essen geben, den Männern auch",
		[3]= "Fragen gehen, was sie wollen",
		[4]= "Sich heraushalten",
	},
},
pipeline_man= {
	name= "Die Pipeline",
	episode= {
		[1]= "In der leeren Gasleitung fährt jemand Rad; eine halbe Stunde braucht das Geräusch, bis es da ist. Aus einer Luke klettert ein Händler, weiß wie ein Kartoffelkeim. Oben war er seit Tjumen nicht mehr.",
		[2]= "Im Rohr hört man alles. Gerade jetzt zum Beispiel kratzt da vorn etwas auf sehr vielen Beinen entlang. Er würde zahlen, damit es aufhört.",
		[3]= "Er zahlt blinzelnd und steigt erleichtert hinab. Seine Klingel hört man noch lange.",
		[4]= "Das Kratzen entfernt sich nach Osten. Der Händler überlegt, bei wem es herauskommt, und findet, die schulden ihm sowieso Geld.",
	},
	choice= {
		[3]= "Fragen, was er hört",
		[4]= "Die Luke hinter ihm schließen",
		[5]= "Das Vieh herauslocken",
		[6]= "Eine Rauchgranate hineinwerfen",
		[7]= "Ihm raten, oben zu fahren",
	},
},
forest_midwife= {
	name= "Es ist so weit",
	episode= {
		[1]= "Ein junger Mann rennt aus einer Erdhütte und packt dich am Ärmel. Bei seiner Frau geht es los, und er war sein Leben lang Funker. Als er hört, dass du Mechaniker bist, sagt er: „Gott sei Dank.“",
		[2]= "Ein Mädchen. Du zählst die Finger, und der Vater prüft nach: je fünf. Als Katja kam, standest du unterm Fenster und wusstest von all dem nichts.",
		[3]= "Die Mutter lebt. Die Kiste machst du selbst, hinter der Erdhütte, und drückst die Nägel mit dem Axtrücken hinein, um nicht zu klopfen.",
		[4]= "Den letzten Kilometer trägst du die alte Frau auf dem Rücken. Es ist alles ohne euch gut gegangen, und sie findet, dass alles falsch gemacht wurde.",
	},
	choice= {
		[1]= "Die Hände in Alkohol waschen",
		[2]= "Tun, was sie dir sagt",
		[3]= "Zum Hof rennen, die alte Frau holen",
		[4]= "Den Ärmel losmachen",
	},
},
}
