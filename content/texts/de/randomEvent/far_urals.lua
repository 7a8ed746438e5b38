return {
stone_cutter= {
	name= "Der Steinschneider",
	episode= {
		[1]= "In einem alten Stollen meißelt ein Mann Grabsteine aus Malachit. Die Schrift ist makellos, aber lesen kann er nicht; er schreibt sie von Konservendosen ab. Beschwert hat sich noch kein Kunde.",
		[2]= "Auf dem ersten Stein steht „Sprotten“, auf dem zweiten „Beste Qualität“. Er schweigt lange. „Den zweiten behalten wir“, sagt er. „Das ist Mutter.“",
		[3]= "Er wird rot und schenkt dir zwei Wetzsteine. Auf beiden steht in wunderschöner Schrift „Netto“.",
		[4]= "Als Erstes meißelt er seinen eigenen Namen und wundert sich, wie kurz er ist. An der Brosche saß er drei Jahre, ohne zu wissen, für wen.",
	},
	choice= {
		[1]= "Ihm die Inschriften vorlesen",
		[2]= "Die Arbeit loben",
		[3]= "Ihm das Alphabet beibringen",
		[4]= "Ihm ein Schulbuch dalassen",
		[5]= "Ihn damit allein lassen",
	},
},
ropeway= {
	name= "Die Seilbahn",
	episode= {
		[1]= "Über der Schlucht hängt eine Grubenseilbahn. Eine Lore ist auf halbem Weg stecken geblieben, die Ecke einer grünen Kiste schaut heraus. Die Bremse der Winde ist festgerostet.",
		[2]= "In der Kiste sind Sprengladungen und eine Erzprobe. In den Boden der Lore ist geritzt: „Stillstand nicht meine Schuld“, mit Datum und Unterschrift.",
		[3]= "Mitnehmen kannst du nur, was in den Mantel passt. Die Finger muss man hinterher einzeln gerade biegen.",
		[4]= "Das Seil dreht sich dir in den Händen. Unten steht, wie sich zeigt, eine Fichte, und du fällst durch alle Äste, vom obersten bis zum untersten.",
	},
	choice= {
		[1]= "Die Bremse lösen",
		[2]= "Am Seil hinausklettern",
		[3]= "Ohne Seil hinausklettern",
		[4]= "Die Lore hängen lassen",
	},
},
closed_river= {
	name= "Der Fluss hinterm Draht",
	episode= {
		[1]= "Am Bach entlang läuft Draht, rostig seit den Fünfzigern. Eine Frau spült Wäsche. „Wir hatten das alles schon vor euch anderen“, sagt sie. „Wir wissen wenigstens, was man tun muss.“",
		[2]= "Unterwegs bringt sie es dir bei: keine Knochen kochen, keine Pilze sammeln, oben schlafen. Zu Hause flößt sie dir etwas Schwarzes ein. Von ihrer Schulklasse lebt nur noch sie, und das war schon vor dem Krieg so.",
		[3]= "So große Beeren hast du noch nie gesehen. Seit vierzig Jahren hat sie keiner angerührt.",
	},
	choice= {
		[2]= "Ihr den Korb nach Hause tragen",
		[3]= "Durch die Auwiese abkürzen",
		[4]= "Vom Fluss fernbleiben",
	},
},
burning_heap= {
	name= "Die Abraumhalde",
	episode= {
		[1]= "Die Halde schwelt innen, und auf ihrer warmen Flanke ist ein Garten angelegt. Die Besitzerin geht auf Brettern zwischen den Beeten. Ihre Ziege ist danebengetreten und steht auf einer Kruste, die anfängt zu rauchen.",
		[2]= "Die Ziege kommt in ihrem eigenen Tempo zurück. Hinter ihr bricht ein zimmergroßes Stück Hang ein. Du wirst mit Gurken beladen.",
		[3]= "Dein Arm geht bis zum Ellbogen durch die Kruste. Die Ziege kommt allein heraus, über deinen Rücken.",
		[4]= "Die Frau schlägt dir auf die Hände, bis es vorbei ist. Dann sagt sie, du kannst dir Kohle nehmen, und geht die Bretter verlegen.",
	},
	choice= {
		[1]= "Die Ziege mit Salz locken",
		[2]= "Zur Ziege hinauskriechen",
		[3]= "Die Frau vom Rand zurückholen",
	},
},
numbered_town= {
	name= "Stadt ohne Namen",
	episode= {
		[1]= "Ein Schlagbaum im Wald und dahinter eine Stadt, die auf keiner Karte steht. Ein Sergeant in gebügelter Uniform bringt ein Blatt Papier heraus. Hinein darfst du nicht, aber die Bewohner haben ein paar Fragen gesammelt.",
		[2]= "Moskau? Nein. Leningrad? Nein. Ist mit Ablösung zu rechnen? Er zieht mit dem Lineal vierzig Striche und bittet dich um deine Unterschrift.",
		[3]= "Er rennt mit dem Blatt davon und vergisst, den Schlagbaum zu senken. Bald spielt hinter den Bäumen eine Kapelle. Man bringt dir die Festtagsration.",
	},
	choice= {
		[1]= "Wahrheitsgemäß antworten",
		[2]= "Sagen, es geht aufwärts",
		[3]= "Sagen, du bist selbst fremd hier",
	},
},
physicists_cart= {
	name= "Die Siedler",
	episode= {
		[1]= "Ein Wagenzug: Karren auf Flugzeugrädern, jeder Fuhrmann mit Brille. Ein Sergeant, den du kennst, salutiert. Nach deinen Strichen hat die Stadt ihren Reaktor abgeschaltet und abgestimmt.",
		[2]= "Zwei Doktoren der Wissenschaften notieren sich, wo bei einem Samen oben ist. Sie zahlen mit dem, wovon sie reichlich haben.",
		[3]= "Die Kummete sitzen verkehrt herum, wie berechnet. Die Pferde sehen dir nach.",
		[4]= "„Elf sind unterwegs gestorben“, sagt der Sergeant. „Zwei wurden geboren. Dort wurde keiner geboren.“",
	},
	choice= {
		[1]= "Ihnen das Säen zeigen",
		[2]= "Ihre Pferde richtig anschirren",
		[3]= "Fragen, ob sie es bereuen",
	},
},
gold_panners= {
	name= "Die Goldsucher",
	episode= {
		[1]= "Ein Trupp wäscht Gold. Sechzehn Kilo haben sie inzwischen und gießen Angelgewichte daraus. Das Blei ist ihnen ausgegangen, und mit der Jagd ist es auch vorbei.",
		[2]= "Dein Gold wiegen sie ab, ohne auf die Waage zu sehen. Die Patronen zählen sie zweimal.",
		[3]= "Am Ende der Schicht spürst du die Hände nicht. Dein Anteil kommt in einem Ampferblatt; die Fischsuppe wird streng nach Liste ausgegeben.",
		[4]= "„Na, es kommt doch immer mehr“, sagt der Vorarbeiter und zeigt dir die Pfanne. Stimmt.",
	},
	choice= {
		[1]= "Ihnen Patronen abgeben",
		[2]= "Eine Pfanne nehmen",
		[3]= "Fragen, wofür sie es waschen",
	},
},
tunnel_lamp= {
	name= "Der Tunnel",
	episode= {
		[1]= "An der Tunnelöffnung sind ein Nagel und ein Schild: „Lampe am anderen Ende lassen“. Eine Lampe ist nicht da, der Letzte ging also in deine Richtung.",
		[2]= "Auf halbem Weg steht die Lampe. Darüber hängt unterm Gewölbe ein langes graues Bündel mit Stiefeln. Auf die Flamme antwortet das Netz mit einem Schauder.",
		[3]= "Auf halbem Weg berührt etwas sacht deine Mütze und lässt los. Du gehst nicht schneller, und das ist das Schwerste, was du heute tust.",
		[4]= "Die Schiene wird klebrig. Von oben rieselt Staub.",
		[5]= "Im Bündel steckt ein Streckenwärter, noch warm. Als er ausgehustet hat, gibt er dir seine eigene Taschenlampe und trägt die öffentliche Lampe zu ihrem Nagel.",
	},
	choice= {
		[1]= "Eine Fackel anzünden",
		[2]= "Sich an der Schiene entlangtasten",
		[3]= "Oben über den Berg gehen",
		[4]= "Das Bündel herunterschneiden",
		[5]= "Vorbeigehen, ohne einen Faden zu berühren",
		[6]= "Nach Gehör kämpfen",
		[7]= "Zum Licht rennen",
	},
},
pay_day= {
	name= "Zahltag",
	episode= {
		[1]= "Vom Werksbüro ist nur der Safe übrig, einen Stock hoch an der Ecke, die noch steht. Darunter sitzt der frühere Kassierer. Den Code weiß er noch, aber er ist nicht befugt, ihn zu nennen.",
		[2]= "Bei den richtigen Zahlen zuckt er. Drin sind der Lohn für Oktober, etwas Industriegold und die Patronen der Wache. Er bittet dich, ihm das Geld zu lassen: Es könnten Leute kommen.",
		[3]= "Über dem Brachland kreisen Rubel. Der Kassierer sieht hinauf, streift die Ärmelschoner ab und fragt, wo Süden ist.",
		[4]= "Der dritte Entwurf deines Antrags wird angenommen. Man bewilligt dir Härtefallhilfe, in Kleingeld.",
	},
	choice= {
		[1]= "Drehen und sein Gesicht beobachten",
		[2]= "Die Ecke heruntersprengen",
		[3]= "Einen Antrag einreichen",
		[4]= "Weitergehen",
	},
},
}
