return {
rope_bridge= {
	name= "Die Gondel",
	episode= {
		[1]= "Über eine Schlucht spannt sich ein Seil mit einer Gondel. Die Gondel ist drüben. Außen herum dauert es einen halben Tag.",
		[2]= "In der Gondel liegen Trockenfleisch und ein Zettel: „Entschuldigung, dass ich sie nicht zurückgeschickt habe. Wurde verfolgt.“",
		[3]= "Auf halbem Weg ist eine Litze gerissen. Die zweite Hälfte schaffst du mit einem Arm und Stolz.",
		[4]= "Von drüben sieht man, dass das Seil an einem Busch festgemacht ist.",
	},
	choice= {
		[1]= "Hinüberhangeln",
		[2]= "In einer Seilschlinge hinübergleiten",
		[3]= "Außen herumgehen",
	},
},
geologist_cairn= {
	name= "Der Steinhaufen",
	episode= {
		[1]= "Auf dem Pass ist ein Steinhaufen, darin eine Dose mit Zetteln. Auf dem letzten steht: „Lassen Vorräte unterm Felsen, zurück im September.“ Datiert ist er auf dreiundachtzig.",
		[2]= "Es ist alles da, obenauf eine Ersatzsaite für die Gitarre.",
		[3]= "Das Versteck ist leer und ordentlich verschlossen. Sie sind also zurückgekommen. Das freut dich mehr, als dich Kondensmilch gefreut hätte.",
		[4]= "Das Formular fragt nach Teilnehmern, Route und Wetter. Die Teilnehmer sind schnell aufgezählt.",
	},
	choice= {
		[1]= "Nach den Vorräten suchen",
		[2]= "Einen eigenen Zettel dalassen",
	},
},
red_forest= {
	name= "Der Vermesser",
	episode= {
		[1]= "Ein Mann mit Gummiumhang versetzt gelbe Fähnchen. „Es kriecht“, sagt er. „Vierzig Meter im Jahr.“ Sein Zählrohr hat längst keine Batterie; er richtet sich nach dem Geschmack im Mund.",
		[2]= "Jedes Fähnchen steht richtig. Dann hält er die Sonde an sich selbst, lauscht und nimmt die Batterie heraus.",
		[3]= "Am Ende merkst du es auch: als hätte man eine Münze in der Backe.",
	},
	choice= {
		[1]= "Ihm eine Batterie geben",
		[2]= "Bei den Fähnchen helfen",
		[3]= "Nach dem Weg hinaus fragen und ihn gehen",
	},
},
hot_column= {
	name= "Der Fahrzeugpark",
	episode= {
		[1]= "In geraden Reihen stehen Feuerwehrautos, ganz neu. Keiner hat auch nur ein Rad genommen. Zwischen den Reihen wächst kein Gras.",
		[2]= "Die Muttern drehen sich, als wären sie gestern geschmiert worden. Nicht einmal Rost lebt hier.",
		[3]= "In der Sanitätskiste ist alles, was man den Leuten hätte geben müssen. Das Siegel ist heil.",
		[4]= "Auf dem letzten Wagen, mit dem Finger in den Staub geschrieben: „Braver Junge.“",
	},
	choice= {
		[1]= "Im Laufschritt den vordersten ausschlachten",
		[2]= "Bis zum Kommandowagen gehen",
		[3]= "Den Wink verstehen",
	},
},
bear_cub= {
	name= "Das Bärenjunge",
	episode= {
		[1]= "Ein Bärenjunges geht mit einer Milchkanne auf dem Kopf rückwärts um eine Lichtung. Die Kanne dröhnt. Die Mutter ist noch nicht zu sehen.",
		[2]= "Plopp. Es sieht dich entsetzt an und nimmt Reißaus. Worauf es aus war, ist noch unten drin.",
		[3]= "Die Kanne geht ab, und das Junge brüllt aus vollem Hals. Die Mutter findet dich mit der Kanne in der Hand.",
		[4]= "Das Junge sitzt auf einem Baum und wartet, dass die Mutter aufsteht.",
		[5]= "Vier Stunden lang sagt sie dir von unten, was sie denkt. Dann gibt sie ihrem Sohn eine Ohrfeige und nimmt ihn mit nach Hause.",
	},
	choice= {
		[1]= "Ihm die Ohren einfetten",
		[2]= "Sich dagegenstemmen und ziehen",
		[3]= "Gehen, solange das so bleibt",
		[4]= "Sich verteidigen",
		[5]= "Auf eine Kiefer klettern",
	},
},
bog_pilot= {
	name= "Der Flieger",
	episode= {
		[1]= "Das Moor hat ein Jagdflugzeug aus dem anderen Krieg hochgedrückt, dem davor. Der Pilot sitzt unversehrt im Cockpit, dunkel wie Tee. Er ist etwa zwanzig.",
		[2]= "Du schreibst seinen Namen auf ein Propellerblatt. Es ist seltsam, jemanden zu begraben, der persönlich getötet wurde.",
		[3]= "Das Öl im Motor ist noch gelb. Beim Arbeiten entschuldigst du dich in einem fort.",
		[4]= "„Aber wenigstens, Mama, wird es nach uns nie wieder …“ Der Rest ist verlaufen.",
	},
	choice= {
		[1]= "Ihn im Trockenen begraben",
		[2]= "Von der Maschine nehmen, was taugt",
		[3]= "Den Brief in seiner Kartentasche lesen",
	},
},
boar_tree= {
	name= "Auf der Eiche",
	episode= {
		[1]= "„Vorsicht“, sagt jemand über dir. Auf einem Ast sitzt ein Jäger, schon den zweiten Tag. Sein Gewehr liegt unterm Baum, und auf dem Gewehr liegt ein Keiler.",
		[2]= "Er klettert herunter und bittet dich, falls jemand fragt, zu sagen, der Treiber sei er gewesen.",
		[3]= "Der Keiler geht schmatzend davon. Der Jäger zielt ihm nach und senkt den Lauf. Er hat sich an das Tier gewöhnt.",
		[4]= "Jetzt sitzt du auf dem Baum. Der Jäger kommt, das muss man ihm lassen, mit seiner Frau zurück, und die vertreibt den Keiler mit einem Handtuch.",
	},
	choice= {
		[1]= "Den Keiler erledigen",
		[2]= "Eine Kartoffelspur legen",
		[3]= "Den Keiler hinter sich herlocken",
		[4]= "Ihm Geduld wünschen",
	},
},
bird_cliff= {
	name= "Der Vogelfelsen",
	episode= {
		[1]= "Der Felsen schreit aus hunderttausend Kehlen. Auf den Simsen liegen Eier, einfach so. Von oben hängt ein Seil herab, weiß gebleicht.",
		[2]= "Du nimmst jedes zweite. Deine Jacke steht hinterher von allein.",
		[3]= "Das Seil hält genau bis zur Hälfte. Unten liegt zum Glück der Kot eines Jahrhunderts.",
	},
	choice= {
		[1]= "Am eigenen Seil hinunterklettern",
		[2]= "Dem vertrauen, das da hängt",
		[3]= "Den Hals schonen",
	},
},
fox_mitten= {
	name= "Der Polarfuchs",
	episode= {
		[1]= "Während du einen Fußlappen neu wickelst, macht sich ein Polarfuchs mit deinem Fäustling davon. Er rennt zehn Schritte, legt ihn hin und sieht dich an.",
		[2]= "Im Bau liegen elf Fäustlinge, alle linke, und ein Dosenöffner. Das Geschäft ist gut eingeführt.",
		[3]= "Er nimmt den Knochen, ohne zu feilschen. Du bist offensichtlich nicht sein erster Kunde.",
		[4]= "Du bewunderst die Aussicht. Er bringt den Fäustling selbst zurück, nachdem er ihn markiert hat.",
	},
	choice= {
		[1]= "Ihm zum Bau folgen",
		[2]= "Einen Tausch anbieten",
		[3]= "So tun, als wäre einem der Fäustling egal",
	},
},
elk_wire= {
	name= "Der Störungssucher",
	episode= {
		[1]= "Ein Elch hat sich einen halben Kilometer Telegrafendraht ums Geweih gewickelt und steht an einen Mast gebunden. Er steht schon lange; die Rinde ist ringsum abgefressen.",
		[2]= "Du führst ihn andersherum um den Mast, vierzigmal. Er geht mit einem Isolator an der Geweihspitze davon.",
		[3]= "Bei der letzten Runde findet er, dass er es allein schafft. Du rutschst hinter ihm über die Grasbüschel, bis dir einfällt loszulassen.",
		[4]= "Er weicht nicht einmal so weit zurück, wie der Draht es zulässt. Viel ist nicht mehr an ihm dran.",
	},
	choice= {
		[1]= "Ihn abwickeln",
		[2]= "Das Fleisch nehmen",
		[3]= "Abstand halten",
	},
},
}
