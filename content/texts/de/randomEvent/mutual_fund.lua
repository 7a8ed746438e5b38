return {
mutual_fund= {
	name= "Die Kasse der gegenseitigen Hilfe",
	episode= {
		[1]= "Am Bahnübergang steht eine Draisine mit einer grünen Truhe darauf. Eine Frau mit Ärmelschonern fragt, wo du gearbeitet hast, und findet deine Karte. „Polarzulage, ein Prozent einbehalten. Ihnen steht ein Darlehen zu. Hier unterschreiben.“",
		[2]= "Büchsenfleisch, Patronen, Verbände. Du unterschreibst an drei Stellen. „Wir kommen vorbei“, sagt sie und drückt das Löschblatt darauf. Es ist keine Drohung.",
		[3]= "„Denen passiert nichts. Wir kommen vorbei. Wo Sie Ihre Sachen haben, brauchen Sie nicht zu sagen. Das sagt keiner.“",
		[4]= "Die ganze Nacht wechselt ihr euch am Hebel ab. Sie ruft die Stationen aus, auch die, die es nicht mehr gibt. Am Morgen liegt Twer vor euch, und deine Finger lassen sich nicht mehr strecken.",
		[5]= "Die Siedlung antwortet über den Draht, mit einem Wort. „Die verschwenden nicht für jeden ein Wort“, sagt sie und leiht dir das Doppelte.",
	},
	choice= {
		[1]= "Das Darlehen nehmen",
		[2]= "Fragen, was mit denen passiert, die nicht zahlen",
		[3]= "Alles einpacken und bis Twer mitfahren",
		[4]= "Allein zurechtkommen",
		[5]= "Die nächste Siedlung als Bürgen nennen",
	},
},
fund_receipt= {
	name= "Die Quittung",
	episode= {
		[1]= "Die Draisine wartet, wo der Pfad auf die Gleise trifft. Die Truhe ist voller als damals, und manche der Büchsen kennst du vom Sehen. „Sie waren nicht zu Hause“, sagt die Frau mit den Ärmelschonern. „Ich habe alles hinter mir zugemacht.“",
		[2]= "Alles stimmt, bis auf eine Zeile, die doppelt einbehalten wurde. Sie wird rot, holt das Überzählige vom Grund der Truhe und bläst den Staub ab.",
		[3]= "Die Karte ist durchgestrichen, und die Sachen gehören wieder dir. Eine Büchse hat eine Delle, die du selbst hineingemacht hast. „Was macht die Kasse damit?“ – „Verleihen. An Sie zum Beispiel.“",
		[4]= "Am Ende geht die Rechnung auf. In sieben Jahren hat jeder etwas geliehen bekommen, bei jedem ist man vorbeigekommen, und übrig bleibt null. „Wozu dann die Kasse?“ – „Damit jemand vorbeikommt“, sagt sie.",
		[5]= "„Morgen, im nächstgelegenen Zug. Da ist es trocken, und er fährt nicht ohne Sie ab.“",
	},
	choice= {
		[1]= "Eine Nachzählung verlangen",
		[2]= "Den Rest begleichen",
		[3]= "Eine Buchprüfung anbieten",
		[4]= "Im Guten auseinandergehen",
		[5]= "Fragen, wann die Versammlung ist",
	},
},
fund_meeting= {
	name= "Die Vollversammlung",
	episode= {
		[1]= "Der zweite Wagen, alle Abteiltüren offen. Elf Leute, und alle haben Schulden. Auf der Tagesordnung steht ein Punkt: wer in diesem Winter vorbeikommt.",
		[2]= "Einstimmig angenommen. Deine Karte wird zerrissen, deine Sachen bekommst du zurück: Bei einem, der nie zu Hause ist, braucht keiner vorbeizukommen. Die Ärmelschoner sind dir zu groß.",
		[3]= "Stille. „Und wer kommt dann vorbei?“, fragt ein Alter am Wasserkessel. Elf dagegen. Danach gibt dir jeder von ihnen die Hand und lädt dich zum Abendessen ein.",
	},
	choice= {
		[1]= "Sich melden",
		[2]= "Beantragen, alle Schulden zu erlassen",
		[3]= "Auf die Nachzügler warten",
	},
},
}
