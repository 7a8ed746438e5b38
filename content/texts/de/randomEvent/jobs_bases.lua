return {
job_order= {
	name= "Der gemeinsame Topf",
	episode= {
		[1]= "„Hast du's? Hinter den Tresen, bevor es einer sieht. Wenn sie es sehen, stehen sie sofort mit ihren Schüsseln an.“",
		[2]= "In der Kantine ist es an dem Abend still. Jemand fragt, wie das Gericht heißt. „Abendbrot“, sagt die Köchin.",
	},
},
job_order_medicine= {
	name= "Der leere Schrank",
	episode= {
		[1]= "„Zwei Tage hab ich die Leute mit abgekochtem Wasser und fester Stimme behandelt. Die Stimme geht mir langsam aus. Was hast du?“",
		[2]= "Es wird zweimal gezählt und ins Buch eingetragen. Die Hälfte geht direkt hinter den Vorhang. Dort hört das Stöhnen auf.",
	},
},
job_order_stoves= {
	name= "Badetag",
	episode= {
		[1]= "„Ich lass das Fenster offen, aber was nützt es. Sag bloß, es geht ums Badehaus.“",
		[2]= "Am Abend raucht der Schornstein. Wie sich zeigt, hat der Wächter rote Haare.",
	},
},
job_order_boots= {
	name= "Ein Paar für drei",
	episode= {
		[1]= "„Ich zahle, aber ihr sagen wir, es hat sich im Lager gefunden. Sie ist stolz. Hast du das Zeug?“",
		[2]= "Der Schuster nimmt Maß, mit zwei Jahren Zugabe. Der Mittlere ist nicht erfreut. Jetzt ist jeden Tag Schule.",
	},
},
job_order_wedding= {
	name= "Die Hochzeit",
	episode= {
		[1]= "„Meinen ganzen Schnaps hab ich zur Verlobung ausgeschenkt. Wer hätte gedacht, dass sie es durchziehen?“",
		[2]= "Das erste Glas trinkt man schweigend auf die, die eingeladen gewesen wären. Mit dem zweiten beginnt die Hochzeit.",
	},
},
job_supply= {
	name= "Für den Turm",
	episode= {
		[1]= "„Was auf dem Tisch liegt, darf ich nicht hergeben. Das hier geht an den Turm. Aber leise. Draußen vorm Zaun glauben sie, wir haben reichlich.“",
		[2]= "In der Nacht fällt vom Turm ein Schuss, in die Luft. Nur damit sie es weiter glauben.",
	},
},
job_loot_details= {
	name= "Die Pumpe",
	episode= {
		[1]= "„Die Leute bringen mir Samoware. Jeden Tag Samoware. Hast wenigstens du gebracht, was verlangt war?“",
		[2]= "Kein einziges Teil ist von einer Pumpe, was den Mechaniker nicht stört. Nach einer Stunde hustet das Rohr und läuft braun, dann klar.",
	},
},
job_order_delivery= {
	name= "Die Sendung",
	episode= {
		[1]= "„Von den Nachbarn? Wurde Zeit. Auf den Tisch, das Siegel zu mir.“",
		[2]= "Unterm Wachs sind Samen, Nadeln und ein Zettel mit einer Zeile: „Springer auf f3.“ Der Laden schließt über Mittag. In der Ecke steht ein Schachbrett.",
	},
},
job_order_delivery2= {
	name= "Eilfracht",
	episode= {
		[1]= "Der Sanitäter kommt dir entgegen, noch mit Maske. „Ist es noch kalt?“",
		[2]= "Es sind zwölf Ampullen, und es waren dreizehn Kinder. Jetzt reichen sie. Das wird ruhig gesagt, und die Spritze kocht schon.",
	},
},
job_passenger= {
	name= "Der Fahrgast",
	episode= {
		[1]= "„Wem gehört denn der? Warte, ich ruf sie.“ Zum ersten Mal auf der ganzen Strecke schweigt der Fahrgast. Er schließt den obersten Knopf.",
		[2]= "Die Tochter kommt mit nassen Händen heraus. „Furchtbare Fahrt“, teilt er ihr mit. Das Geld hat er in der Tasche abgezählt und schiebt es dir hin.",
	},
	choice= {
		[1]= "Ihm herunterhelfen",
	},
},
job_spoken_letter= {
	name= "Mündlich",
	episode= {
		[1]= "„Der Alte? Da drüben, klopft mir Nägel gerade. Sprich laut, und von links.“",
		[2]= "Er hört dich zu Ende an und klopft noch zwei Nägel gerade. „Das Haus ist abgebrannt“, sagt er. Dann fragt er, wann die nächsten Karren dorthin fahren.",
	},
	choice= {
		[1]= "Es Wort für Wort ausrichten",
	},
},
job_base_well= {
	name= "Der Brunnen",
	episode= {
		[1]= "„Das Seil halt ich selbst. Die Verschalung ist morsch, also fluch nicht zu laut.“",
		[2]= "Vierzig Eimer Schlamm, zwei verlorene Eimer und die Ursache. Die Ursache wird unter einer Schürze weggetragen. Am nächsten Morgen schmeckt der Tee wieder nach Zweigen.",
		[3]= "Du tauschst drei Lagen Balken aus und zimmerst einen Deckel. Jemand hat schon mit Holzkohle das Jahr darauf geschrieben und „gebaut von“. Deinen Namen wusste er nicht.",
	},
	choice= {
		[1]= "Den Brunnen säubern",
		[2]= "Ihn säubern und die Verschalung flicken",
	},
},
job_base_watch= {
	name= "Die Nachtwache",
	episode= {
		[1]= "„Setz dich hinters Fass. Wen du erwischst, den bringst du mir, egal wer es ist.“",
		[2]= "Gegen Ende der Wache kommt ein Mädchen, gräbt drei Kartoffeln aus und schiebt sie unterm Zaun durch. Auf der anderen Seite greift eine Hand danach. Ihr Vater wurde im Frühjahr hinausgeworfen.",
		[3]= "In der Bar hören alle dem Mädchen zu und sehen dabei in ihre Gläser. Du wirst voll bezahlt. Das Loch unterm Zaun ist bis Mittag zugeschüttet.",
		[4]= "„Maulwürfe. Das sagen unsere auch.“ Du bekommst weniger, aber einen Schnaps dazu.",
	},
	choice= {
		[1]= "Die Wache übernehmen",
		[2]= "Das Mädchen in die Bar bringen",
		[3]= "Sagen, dass es Maulwürfe sind",
	},
},
job_base_scales= {
	name= "Die Waage",
	episode= {
		[1]= "„Nimm sie bis zur letzten Schraube auseinander. Ich hab nichts zu verbergen. Das ist eine staatliche Waage, aus dem Lebensmittelladen.“",
		[2]= "Die Schneide ist abgenutzt, und die Waage liegt vierzig Gramm pro Kilo daneben. Zugunsten des Verkäufers. Seit sieben Jahren.",
		[3]= "Jetzt stimmt die Waage. Der Aufkäufer rechnet auf einem Zettel aus, was er verschenkt hat, und zahlt, ohne zu feilschen. Die Schlange ist überzeugt, dass es schlechter geworden ist, und hat recht.",
		[4]= "Du sagst es vor allen. Der Aufkäufer wird rot und lässt dann alles, wie es ist. So einen Ruf kann man nicht kaufen.",
	},
	choice= {
		[1]= "Die Waage zerlegen",
		[2]= "Sie richtig einstellen",
		[3]= "Verkünden, zu wessen Gunsten",
	},
},
job_base_sickroom= {
	name= "Am Krankenbett",
	episode= {
		[1]= "„Holzfäller, Bein. Wenn er nach Ljusja ruft, antworte. Wenn er still wird, weck mich.“ Hinterm Wandschirm schnarcht es sofort.",
		[2]= "Elfmal antwortest du. Dann öffnet er die Augen, sieht dich und sagt: „Du hast dich verändert.“ Das Fieber ist gesunken.",
		[3]= "Du wechselst den Verband selbst und weckst keinen. Der Sanitäter schläft neun Stunden, sieht sich den Knoten an und fragt, ob du nicht für immer bleiben willst.",
	},
	choice= {
		[1]= "Bei ihm wachen",
		[2]= "Eigene Verbände nehmen",
	},
},
job_base_school= {
	name= "Die Schulstunde",
	episode= {
		[1]= "„Das Klassenzimmer ist mein Lagerraum. Die Messer geben sie an der Tür ab, aber zähl nach.“",
		[2]= "Im Buch fährt ein Zug von A-Stadt ab. Die Kinder fragen nicht, wann er ankommt. Sie fragen, wer ihn bewacht hat und warum die Leute keine Angst hatten.",
		[3]= "Bei sieben von neun kommt der Zug um 14.20 Uhr an. Bei den anderen wird er überfallen.",
		[4]= "Du erzählst ihnen von Teegläsern im Zug und davon, wie man ohne Stiefel unter Fremden schlief. Sie glauben dir nicht und wollen mehr. Die Aufgabe rechnet keiner.",
	},
	choice= {
		[1]= "Das Rechenbuch aufschlagen",
		[2]= "Zur Aufgabe zurückkehren",
		[3]= "Ihnen von Zügen erzählen",
	},
},
job_base_generator= {
	name= "Licht",
	episode= {
		[1]= "„Punkt neun. Und meine Kühlkammer hängt dran. Bring eigenes Werkzeug mit, meins ist verkauft.“",
		[2]= "Jeden Abend um neun schaltet der Wächter einen Tauchsieder aus zwei Rasierklingen ein. Du baust den Regler um, damit der Motor das aushält. Von einem Zeichen redet keiner mehr.",
		[3]= "Du ersetzt die verbrannte Leitung, und was übrig bleibt, reicht bis zur Schule. Abends stehen Erwachsene vor ihrem Fenster und sehen die Glühbirne an.",
	},
	choice= {
		[1]= "Den Motor überholen",
		[2]= "Eine neue Leitung legen",
	},
},
job_base_keys= {
	name= "Die Schlüssel",
	episode= {
		[1]= "„Hier ist die Liste, wer was bekommt. Was nicht draufsteht, gibt es nicht.“",
		[2]= "Kurz vor Schluss kommt eine Frau wegen Zucker, für einen Leichenschmaus. Sie steht nicht auf der Liste. Die Liste ist vom Montag.",
		[3]= "Sie widerspricht nicht. Der Lagerverwalter zählt die Säcke, alle sind da, und er gibt dir die Hand.",
		[4]= "Du schreibst den Zucker auf deinen Namen. Der Lagerverwalter liest den Eintrag, schweigt eine Weile und streicht ihn durch. „Das hat es nicht gegeben“, sagt er. Was, sagt er nicht.",
	},
	choice= {
		[1]= "Die Schlüssel nehmen",
		[2]= "Sagen, dass sie nicht auf der Liste steht",
		[3]= "Den Zucker ausgeben und selbst unterschreiben",
	},
},
job_base_vote= {
	name= "Die Auszählung",
	episode= {
		[1]= "„Die Zettel sind im Kessel. Nicht in dem. In dem ist Tee.“",
		[2]= "Zwanzig für den einen, zwanzig für den anderen. Auf dem einundvierzigsten Zettel stehst du. Beide Brüder erkennen die Schrift sofort. Es ist die ihrer Mutter.",
		[3]= "Du verkündest ein Unentschieden. Sie wechseln sich ab, gerade Tage und ungerade. Die Mutter bittet nur darum, dass sie zusammen zu Abend essen.",
		[4]= "Zehn Minuten lang bist du Ältester. In der Zeit ernennst du beide Brüder und trittst zurück. So lange, heißt es, hat sich noch keiner ohne Beschwerde gehalten.",
	},
	choice= {
		[1]= "Auszählen",
		[2]= "Ein Unentschieden verkünden",
		[3]= "Das Amt annehmen",
	},
},
job_winter_ice= {
	name= "Der Eiskeller",
	episode= {
		[1]= "„Lass die Säge nicht reinfallen, es ist die einzige. Ob du reinfällst, ist deine Sache.“",
		[2]= "Vierzig Blöcke. Im einunddreißigsten steckt ein Hecht mit erstauntem Gesicht. Er kommt als Letzter hinein, den Kopf zur Tür.",
		[3]= "Du zimmerst einen Schlitten, und die Kinder ziehen das Eis um die Wette. Am Ende ist es doppelt so viel wie bestellt.",
	},
	choice= {
		[1]= "Sägen und schleppen",
		[2]= "Einen Schlitten fürs Eis bauen",
	},
},
job_winter_roof= {
	name= "Schnee auf dem Dach",
	episode= {
		[1]= "„Schaufel steht hinter der Tür. Wirf den Schnee bloß nicht davor. Das hat der Letzte getan.“",
		[2]= "Das Dach ist frei. Gegessen wird immer noch schnell. Man hat sich daran gewöhnt.",
		[3]= "Du wirfst alles auf eine Stelle, und es wird ein Hügel. Als Erstes rodelt hinunter, wer dich angeheuert hat: auf einem Tablett, nach Feierabend und überzeugt, dass es keiner sieht.",
	},
	choice= {
		[1]= "Runterwerfen und fertig",
		[2]= "Alles auf einen Haufen werfen",
	},
},
}
