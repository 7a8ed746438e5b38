return {
queen_hive= {
	name= "Die Königin",
	episode= {
		[1]= "Der Hügel ist vom Fuß bis zum Gipfel mit Wachs überzogen. Einen Tagesmarsch weit im Umkreis ist die Taiga kahl gefressen. Die Wachen am Eingang stehen in Reih und Glied.",
		[2]= "Ein Gang führt hinab. In den Zellen schlafen Larven, und in einer, in etwas Klares gegossen, ein Mann im Schutzanzug mit Klemmbrett. Eine Brutbiene füllt den Durchgang.",
		[3]= "Eine Halle, warm wie ein Kuhstall. Die Königin schläft. An ihrer Brust, ins Chitin gewachsen, hängt ein Schild: „Progress. Exemplar 1“.",
		[4]= "Das Summen hört auf. Dir war nicht bewusst, dass du es seit zweihundert Kilometern hörst.",
	},
	choice= {
		[1]= "Den Eingang stürmen",
		[2]= "Den Eingang stürmen",
		[3]= "Wiederkommen, wenn du bereit bist",
		[4]= "Den Weg hierher vergessen",
		[5]= "Sich an ihr vorbeikämpfen",
		[6]= "Sich an ihr vorbeikämpfen",
		[7]= "Sie wecken",
		[8]= "Sie wecken",
	},
},
bee_line= {
	name= "Die Bienenstraße",
	episode= {
		[1]= "Über eine Lichtung fliegen Bienen in zwei Spuren, beladen nach Osten, leer nach Westen. Das Gras darunter ist klebrig.",
		[2]= "Vom Kamm sieht man einen gelben Hügel. Dort treffen sich alle Straßen am Himmel. Du trägst ihn in die Karte ein.",
		[3]= "In jeder Biene steckt ein Liter Honig. Der Verkehr über dir stockt nicht.",
		[4]= "Bis zu einem Bach jagen sie dich und reihen sich dann wieder ein.",
	},
	choice= {
		[1]= "Herausfinden, wohin sie fliegen",
		[2]= "Die Nachzügler herunterholen",
		[3]= "In den Büschen warten",
	},
},
marked_stash= {
	name= "Ein fremdes Versteck",
	episode= {
		[1]= "Alles stimmt: drei Kerben, ein Stein und unter der Grasnarbe der Deckel einer Milchkanne. Vom Deckel läuft eine Angelschnur ins Gras.",
		[2]= "Am Ende der Schnur ist eine Granate. In der Kanne sind Vorräte für einen und ein Zettel: „Wenn du nicht ich bist, guten Appetit“.",
		[3]= "Ein Klick, ein Zischen, Stille. Der Zünder ist feucht geworden. In der Kanne ist alles trocken.",
		[4]= "Die Schnur rutscht ab. Du kannst dich gerade noch hinwerfen, die Kanne nicht. Eine Dose bleibt heil.",
	},
	choice= {
		[1]= "Der Schnur folgen und sie kappen",
		[2]= "Den Deckel von Weitem mit einem Seil aufziehen",
		[3]= "Die Schnur mit dem Finger halten",
		[4]= "Es auf ein andermal verschieben",
	},
},
dead_walker= {
	name= "Ein Wanderer",
	episode= {
		[1]= "Er hat sich unter die Böschung gesetzt, um die Fußlappen zu wechseln, und ist dort geblieben. Ein Stiefel ist ausgezogen. Im Schaft schimmert etwas Weißes.",
		[2]= "Ein Plan auf Teepapier: ein Bach, drei Bäume, ein Kreuz. Bis zum Kreuz fehlte ihm ein halber Tag.",
		[3]= "Du prüfst, ob dein eigener Stiefel drückt, und setzt dich lieber nicht hin.",
		[4]= "Unter ihm lag ein Messer. Das Papier aus dem Stiefel behältst du, den Stiefel legst du zu ihm.",
	},
	choice= {
		[1]= "Das Papier herausnehmen",
		[2]= "Ihn zuerst begraben",
		[3]= "Ihn ruhen lassen",
		[4]= "Das Kreuz in deine Karte übertragen",
		[5]= "Das Papier zurücklegen",
	},
},
wolf_in_trap= {
	name= "Die Falle",
	episode= {
		[1]= "Der Wolf steckt seit Tagen in der Falle; um ihn ist die Erde zu einem sauberen Kreis getreten. Er zerrt nicht mehr. Er beobachtet deine Hände.",
		[2]= "Er geht auf drei Beinen davon und blickt sich um. Sein linkes Ohr ist zerfetzt. Dich scheint er sich auch zu merken.",
		[3]= "Er schlägt dir die Zähne in den Arm, nicht aus Bosheit, sondern vor Schmerz. Dann lässt er los. Eins seiner Ohren ist zerfetzt.",
		[4]= "Er sieht nicht weg. Er wiegt nicht mehr als ein leerer Schafpelz.",
	},
	choice= {
		[1]= "Fleisch hinwerfen und die Bügel öffnen",
		[2]= "Die Bügel einfach so öffnen",
		[3]= "Ihn erlösen",
		[4]= "Nicht deine Falle, nicht deine Sache",
	},
},
bog_lorry= {
	name= "Ein Dach im Moor",
	episode= {
		[1]= "Aus der Entengrütze ragt die Ecke eines Lieferwagens, mit den Buchstaben „BRO“. Bis dorthin sind es zehn Schritte über etwas, das wie Rasen aussieht.",
		[2]= "Brot war nie darin. An den Wänden stehen Bänke, und die Tür hat innen keinen Griff. Im Fahrerhaus, unter Wasser, steht ein eiserner Kasten.",
		[3]= "Patronen in Fett, Verbände in Wachspapier. Im Frachtbrief steht: „Ladung: 12 Stück“.",
		[4]= "Das dritte Grasbüschel erweist sich als keins. Eine halbe Stunde später kriechst du ans Ufer, und es ist dasselbe Ufer.",
	},
	choice= {
		[1]= "Einen Knüppeldamm legen",
		[2]= "Von Büschel zu Büschel springen",
		[3]= "Das Brot ist sowieso aufgeweicht",
		[4]= "Tauchen",
		[5]= "Zurück aufs Trockene",
	},
},
bandit_picket= {
	name= "Der Wachposten",
	episode= {
		[1]= "Ein Bursche in zu großem Mantel wärmt sich an einer Feuertonne. Die Trillerpfeife behält er im Mund, um sie nicht zu verlieren. Hinter der Mauer hört man die anderen.",
		[2]= "Gekommen sind nicht alle; manche haben beschlossen, es nicht gehört zu haben.",
		[3]= "Er rutscht an der Mauer hinunter und schließt die Augen. „Ich war nie hier“, murmelt er um die Pfeife herum.",
		[4]= "Er schnarcht, und die Pfeife geht von allein los.",
	},
	choice= {
		[1]= "Ihn pfeifen lassen",
		[2]= "Ihm Zigaretten anbieten",
		[3]= "Warten, bis er einnickt",
		[4]= "Gehen",
		[5]= "Bleiben und kämpfen",
		[6]= "Fliehen",
	},
},
}
