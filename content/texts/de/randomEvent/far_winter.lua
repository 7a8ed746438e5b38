return {
bell_in_blizzard= {
	name= "Der Schneesturm",
	episode= {
		[1]= "Der Schneesturm kommt auf einen Schlag; man sieht die Hand vor Augen nicht. Irgendwo wird an eine Schiene geschlagen. Ein Pferd ohne Reiter trottet zielsicher vorbei, in die andere Richtung.",
		[2]= "Das Pferd bringt dich an ein Tor. Eine Frau kommt herausgerannt, sieht dich an, den leeren Sattel, und bittet dich trotzdem herein.",
		[3]= "An die Schiene schlägt der Besitzer des Pferdes, mit gebrochenem Bein. Du hältst den Wind von ihm ab, bis seine Leute kommen. Er sagt immer wieder, das Pferd sei dumm.",
		[4]= "Die Schiene hängt an einem Pfosten, ringsum ist niemand; es schlägt der Wind. Bis er sich legt, gehst du um den Pfosten im Kreis.",
		[5]= "Unterm Schnee ist es warm und still. Als du dich ausgräbst, steht dreißig Schritte weiter ein Zaun.",
	},
	choice= {
		[1]= "Das Pferd am Schweif packen",
		[2]= "Auf das Läuten zugehen",
		[3]= "Sich hinlegen und einschneien lassen",
	},
},
ice_convoy= {
	name= "Die Eisstraße",
	episode= {
		[1]= "Ein Laster ist mit den Hinterrädern durchs Aufeis gebrochen und friert fest. Der Fahrer verbrennt seinen Ersatzreifen, den letzten. Geladen hat er Salz für drei Siedlungen.",
		[2]= "Der Laster kommt heraus, ein Stück Fluss an der Achse. Der Fahrer bekommt die Hände nicht vom Lenkrad los und hupt zum Dank mit der Stirn.",
		[3]= "In einer Stunde frisst das Salz das Eis weg; ein Drittel der Ladung geht dabei drauf. Der Fahrer fährt weiter und bewegt die Lippen: Er sucht eine Siedlung aus.",
		[4]= "Er teilt sich die Scheite nach Stunden ein. Sie reichen bis zum nächsten Laster, falls einer kommt.",
	},
	choice= {
		[1]= "Die Räder freihacken",
		[2]= "Die Ladung unter die Räder kippen",
		[3]= "Ihm Brennholz dalassen",
		[4]= "Weitergehen, bevor du auch festfrierst",
	},
},
drivers_word= {
	name= "Straßenfunk",
	episode= {
		[1]= "Ein fremder Laster hält, ohne dass du winkst. Der Fahrer vergleicht dich mit einem Zettel an der Sonnenblende, darauf deine Beschreibung und das Wort „mitnehmen“. Es ist die Abschrift einer Abschrift.",
		[2]= "Die Heizung brummt, und es riecht nach Diesel. Zum ersten Mal seit Langem träumst du gar nichts.",
		[3]= "Er rückt die Teile heraus, ohne zu feilschen. Soviel er weiß, hast du den Laster damals auf den Armen aus dem Eis getragen.",
	},
	choice= {
		[1]= "Schlafen, während er repariert",
		[2]= "Um Ersatzteile bitten",
	},
},
frozen_sitter= {
	name= "Der Sitzende",
	episode= {
		[1]= "Am Pfad sitzt ein Mann im Hemd, weiß von Reif. Sein Schafpelz liegt ordentlich gefaltet daneben; am Ende wird einem immer heiß. An seinen Wimpern ist der Reif ein wenig getaut.",
		[2]= "Er kommt zu sich und weint, so schmerzen ihm die Hände. Er sagt, es sei so schön gewesen, und das vergesse er dir nie. In welchem Sinn, sagt er nicht.",
		[3]= "Er wird rosa, lächelt und ist nach einer Viertelstunde tot. Das Blut ist aus dem Herzen in die Haut gegangen. In der Station hing ein Plakat dazu.",
		[4]= "Irgendwann merkst du, dass du schon lange nur dein eigenes Herz hörst.",
		[5]= "Du versuchst, nicht auf die Wimpern zu sehen. Es kann die Sonne gewesen sein.",
	},
	choice= {
		[1]= "Ihn Stück für Stück aufwärmen",
		[2]= "Ihm Schnaps einflößen",
		[3]= "Ihn mit dem Körper wärmen",
		[4]= "Den Schafpelz nehmen",
	},
},
wolf_escort= {
	name= "Die Eskorte",
	episode= {
		[1]= "Seit dem Morgen folgen dir die Wölfe, in deiner Spur; so haben sie es leichter. Wenn du stehen bleibst, setzen sie sich. Der Schnee vor dir wird tiefer.",
		[2]= "Unterm Fell sind sie nur noch Rippen. Du gehst allein weiter und siehst dich dauernd um.",
		[3]= "Die alte Wölfin bleibt vor den Fähnchen stehen; sie erinnert sich. Die Jungen begreifen nicht, was los ist, aber sie gehorchen.",
		[4]= "Nach einigem Überlegen gehen sie voraus. Jetzt spuren sie, und du folgst. Ein Stück weiter ist noch etwas Elch für dich übrig.",
		[5]= "Sie treten auch aus der Spur, links und rechts von dir.",
	},
	choice= {
		[1]= "Sich ihnen stellen, solange die Kraft reicht",
		[2]= "Fähnchen aufhängen",
		[3]= "Beiseitetreten und sie vorbeilassen",
		[4]= "Sich mit dem Rücken an einen Baum stellen",
		[5]= "Auf den Baum klettern",
	},
},
fish_kill= {
	name= "Das Fischsterben",
	episode= {
		[1]= "Der See erstickt unter seinem Eis. Ein alter Mann hackt allein Löcher, und darin stehen die Fische, Maul nach oben, so dicht, dass man sie schöpfen könnte. Er schöpft nicht und rät auch dir davon ab.",
		[2]= "Vierzig Löcher, in jedem ein Bündel Schilf. Die Fische sinken hinab. Der Alte setzt dir Fisch vom letzten Jahr vor, ehrlich gefangen.",
		[3]= "Die Fische wehren sich nicht. Der Alte geht um dich herum wie um einen Baumstumpf und fängt das nächste Loch an.",
	},
	choice= {
		[1]= "Das Eis mit dem Brecheisen aufbrechen",
		[2]= "Ihn am Eispickel ablösen",
		[3]= "Schöpfen",
		[4]= "Weitergehen",
	},
},
milk_discs= {
	name= "Der Wintermarkt",
	episode= {
		[1]= "Die Ware liegt auf einem Schlitten: Milch in Scheiben, Kohlsuppe in Scheiben, Fisch hochkant wie Brennholz. Die Frau bedient mit der Axt. In einer Scheibe steckt eine Glücksmünze, aber sie weiß nicht mehr, in welcher.",
		[2]= "Die Münze ist ein Goldstück aus der Zarenzeit. Eigentlich, sagt sie, wollte sie fünf Kopeken hineintun, aber die gibt es nicht mehr.",
		[3]= "Keine Münze, aber ein Lorbeerblatt. Das heißt, sagt sie, es kommt ein Brief.",
		[4]= "In drei Stunden kommt ein einziger Kunde, ein Zobel. Du lässt ihn anschreiben.",
	},
	choice= {
		[3]= "Auf gut Glück eine Scheibe nehmen",
		[4]= "Den Stand hüten, während sie sich aufwärmt",
		[5]= "Weitergehen",
	},
},
steaming_den= {
	name= "Das Atemloch",
	episode= {
		[1]= "Unter der Wurzel eines gestürzten Baums steigt Dampf auf, und um das Loch ist der Schnee gelb. Davor steht ein Junge mit dem Gewehr seines Vaters. Zu Hause sind sie zu fünft, Patronen hat er eine, und er steht schon eine ganze Weile da.",
		[2]= "Geschossen hat er, als alles vorbei war, in den Himmel. Ihr einigt euch darauf, dass der Treffer seiner war.",
		[3]= "Er folgt dir und beteuert den ganzen Weg lang, dass er keine Angst hatte. Den Hahn entspannst du selbst; sein Finger ist am Abzug festgefroren.",
		[4]= "Ein Hase geht in die Schlinge, noch bevor du aufbrichst. Der Junge rechnet aus, wie viele Hasen ein Bär sind, und beschließt, ihn schlafen zu lassen.",
		[5]= "Einen Kilometer lang wartest du im Gehen auf den Schuss. Nach zweien ist noch immer keiner gefallen.",
	},
	choice= {
		[1]= "Die Sache selbst übernehmen",
		[2]= "Ihm Dosen geben und ihn wegführen",
		[3]= "Ihm das Schlingenlegen beibringen",
		[4]= "Leise gehen",
	},
},
calendar_feud= {
	name= "Welcher Tag heute ist",
	episode= {
		[1]= "Die Siedlung hat zwei Kalender. Auf der einen Straßenseite ist heute Neujahr, auf der anderen in drei Tagen. Deswegen reden sie nicht miteinander. Gefragt wirst du: Du bist neu hier.",
		[2]= "Man setzt dich unter den Baum. Am Fenster gegenüber schauen Kinder herüber, bis man sie wegzieht.",
		[3]= "Das Stationsbuch kannst du auswendig. Wie es aussieht, irren sich beide Seiten, und zwar gewaltig. Die ganze Straße setzt dich vor die Tür, zum ersten Mal seit fünf Jahren einig.",
		[4]= "Darauf war keiner gekommen. Es wird beschlossen, dass die Tage dazwischen auch zählen.",
	},
	choice= {
		[1]= "Sagen, dass es heute ist",
		[2]= "Es nach dem Stationsbuch berechnen",
		[3]= "Vorschlagen, beide zu feiern",
	},
},
}
