return {
lead_find_dog= {
	name= "Der Alte mit der Leine",
	episode= {
		[1]= "Am Wegrand steht ein alter Mann mit einer Leine und pfeift. Seine Lippen machen kaum noch mit. „Rotes Fell“, sagt er. „Nicht gesehen? Bis zu den Schluchten komm ich nicht.“",
	},
	choice= {
		[1]= "Versprechen, nachzusehen",
	},
},
job_find_dog= {
	name= "Die Schlucht",
	episode= {
		[1]= "Unter den Wurzeln ist ein Loch, am Eingang hängt rotes Fell. Drinnen knurrt etwas, ohne Überzeugung.",
		[2]= "Die Hündin hat sich nicht verlaufen. Bei ihr liegen fünf Welpen, blind, und alle kommen nach jemand Grauem. Hinter dir knackt ein Zweig. Der Alte hat es doch bis hierher geschafft.",
		[3]= "Er setzt sich ans Loch und sagt, er wartet, bis sie die Augen aufmachen. Den Fisch aus seinem Beutel gibt er dir.",
		[4]= "Du trägst die Welpen in der Mütze, die Hündin folgt dir, und der Alte folgt der Hündin. Zu Hause holt er den Honig hervor, den er für seine Beerdigung aufgehoben hatte.",
	},
	choice= {
		[1]= "Hineinschauen",
		[2]= "Sie allein lassen",
		[3]= "Alle nach Hause tragen",
	},
},
lead_found_map= {
	name= "Die Kartentasche",
	episode= {
		[1]= "Im Graben liegt eine Offizierskartentasche. Statt Befehlen steckt eine Seite aus einem Schulheft darin: ein Fluss, eine Eiche, ein Kreuz. Den Fluss kennst du.",
	},
	choice= {
		[1]= "Die Karte nehmen",
	},
},
job_found_map= {
	name= "Die Eiche",
	episode= {
		[1]= "Sieben Schritte von der Eiche entfernt ist nichts. Dir fällt ein, wessen Schritte das waren, und du misst noch einmal.",
		[2]= "Eine Milchkanne. Darin sind zwei Dosen Kondensmilch, Spielzeugsoldaten und ein Zettel: „Papa wenn du zurückkommst und wir sind weg ist das für dich.“",
		[3]= "Die Kartentasche lag einen Tagesmarsch von hier. Du nimmst alles.",
		[4]= "Du nimmst eine Dose. Die Kartentasche legst du in die Kanne und vergräbst sie wieder. Das soll so gut sein, als wäre er angekommen.",
	},
	choice= {
		[1]= "Graben",
		[2]= "Den Schatz nehmen",
		[3]= "Ihm seinen Anteil lassen",
	},
},
lead_repair_car= {
	name= "Der Mann mit der Kurbel",
	episode= {
		[1]= "Ein Mann kommt dir mit einer Anlasserkurbel entgegen. Er hat sie mitgenommen, damit keiner den Laster stiehlt, der nicht anspringt. „Verstehst du was von Motoren? Ich zahle in Benzin.“",
	},
	choice= {
		[1]= "Fragen, wo der Laster steht",
	},
},
job_repair_car= {
	name= "Der Laster",
	episode= {
		[1]= "Auf der Ladefläche sind ein Kleiderschrank, eine Ziege und eine Schwiegermutter. Alle drei sehen zu, wie du die Haube öffnest. In der Benzinleitung steckt etwas.",
		[2]= "Einen halben Tag bläst du durch das Rohr. Heraus kommt eine Bohne. Der jüngste Sohn interessiert sich sehr für die Felder.",
		[3]= "In zehn Minuten ist die Bohne draußen, und die Zündung stellst du gleich mit ein. Der Fahrer horcht auf den Motor und gibt dir seine Ersatzkerzen. Die braucht er jetzt nicht mehr.",
	},
	choice= {
		[1]= "Es mit bloßen Händen machen",
		[2]= "Das Werkzeug auspacken",
	},
},
lead_sold_stash= {
	name= "Der Verkäufer",
	episode= {
		[1]= "„Armeeversteck, Rindfleischdosen in Fett. Ich würd's selbst holen, wär da nicht der Rücken.“ Für die Adresse will er eine Flasche und blickt über die Schulter, obwohl weit und breit niemand ist.",
	},
	choice= {
		[1]= "Die Adresse kaufen",
	},
},
job_sold_stash= {
	name= "Das Armeeversteck",
	episode= {
		[1]= "Das Versteck ist echt. Darüber stehen zwei Männer mit genau so einem Zettel wie deinem.",
		[2]= "Es gehört alles dir. Auf ihrem Zettel steht in der Ecke die Nummer vierzehn. Du beschließt, nicht lange zu bleiben.",
		[3]= "Ihr teilt durch drei, Dose für Dose. Dann besprecht ihr ausführlich, in welche Richtung der Verkäufer gegangen ist, mit seinem Rücken.",
	},
	choice= {
		[1]= "Auf deinem Recht bestehen",
		[2]= "Teilen anbieten",
	},
},
job_stash_polar_fox= {
	name= "Die Fuchskammer",
	episode= {
		[1]= "Aus einem Bau ragt die Ecke einer Kiste. Darauf sind drei Mäuseköpfe angeordnet. Der Platz ist besetzt.",
		[2]= "Mit den Händen bekommst du ein Brett los und ziehst heraus, was am nächsten liegt. Die Mäuse legst du zurück.",
		[3]= "Die Kiste kommt im Ganzen heraus. Die Füchsin besichtigt das Loch und ist einverstanden. Es ist jetzt geräumiger.",
	},
	choice= {
		[1]= "Mit den Händen graben",
		[2]= "Die Kiste mit dem Spaten ausgraben",
	},
},
job_polar_bear_fortress= {
	name= "Die Festung",
	episode= {
		[1]= "Das Loch im Tor ist mit einem Bettgestell verstopft. Dahinter hat seit Nächten keiner geschlafen, und sie fahren bei allem zusammen, was weiß ist.",
		[2]= "Ihr Lager ist unterm Fußboden. Den Etiketten nach hat ihnen davon nie etwas gehört.",
		[3]= "Du legst das Fleisch unter die Mauer und wartest. Nach Stunden hört man es kauen. Kurz darauf ist die Festung leer. Mitgenommen haben sie, womit man rennen kann.",
	},
	choice= {
		[1]= "Das Bettgestell wegschieben",
		[2]= "Den Bären unter ihrer Mauer füttern",
	},
},
job_stash_handcar= {
	name= "Die Draisine",
	episode= {
		[1]= "Die Draisine liegt mit den Rädern nach oben. Wenn noch etwas da ist, dann darunter.",
		[2]= "Einen halben Tag gräbst du darunter. Kein Werkzeug, aber ein Frachtbrief. Selbst für Gestohlenes haben sie den Papierkram gemacht.",
		[3]= "Beim dritten Versuch kippt das Brecheisen sie um. Unter dem Sitz liegt ein Frachtbrief, und das Feld „Bestimmungsort“ ist ehrlich ausgefüllt.",
	},
	choice= {
		[1]= "Darunter graben",
		[2]= "Sie mit dem Brecheisen umkippen",
	},
},
job_handcar_siding= {
	name= "Das Abstellgleis",
	episode= {
		[1]= "Auf dem Abstellgleis steht ein Güterwagen. Das Vorhängeschloss ist geölt, und das ist keine sieben Jahre her.",
		[2]= "Das Werkzeug hängt der Größe nach. An der Wand steht mit Kreide „Zurückbringen“ und darunter eine Spalte mit Daten. Das letzte ist einen Monat alt. Jemand repariert damit die Strecke.",
		[3]= "Es ist gutes Werkzeug, noch von früher. Ein Datum schreibst du nicht dazu.",
		[4]= "Du nimmst nur aus der Kiste „Reserve“ und ziehst beim Gehen zwei Schienenstöße nach. Das Datum schreibst du dazu.",
	},
	choice= {
		[1]= "Den Wagen öffnen",
		[2]= "Das Werkzeug nehmen",
		[3]= "Die Reserve nehmen",
	},
},
job_gigahive_ufa= {
	name= "Die Wachwaben",
	episode= {
		[1]= "Ein neunstöckiger Block ist bis zum fünften Stock mit Wachs überzogen. Vom Dach sähe man, wohin die Bienen fliegen, aber der Eingang ist bewacht.",
		[2]= "Vom Dach sieht man es sofort. Alle Straßen der Luft führen zu ein und demselben Gebäude.",
		[3]= "Der Rauch macht die Bienen schläfrig, und sie lassen dich durch wie Pförtner nach dem Mittagessen. Vom Dach siehst du, in welches Gebäude das Futter geht.",
	},
	choice= {
		[1]= "Sich hineinkämpfen",
		[2]= "Das Treppenhaus ausräuchern",
	},
},
job_gigahive_mother= {
	name= "Die Brutkammer",
	episode= {
		[1]= "Die Brutbiene füllt den Zuschauerraum. In den Logen liegt Brut, vom Kronleuchter tropft Honig.",
		[2]= "Das Summen sinkt um einen Ton und zerfällt. Eine Sache kannst du wegtragen. Den Rest holt sich bis zum Morgen ihr eigenes Volk.",
		[3]= "Das Wachs reicht, um eine ganze Straße zu beleuchten. In der Stille hört man es abkühlen.",
		[4]= "Der Honig ist dunkel und riecht nach Lindenblüten. Irgendwo in der Stadt blühen also noch Linden.",
	},
	choice= {
		[1]= "Hineingehen",
		[2]= "Wachs schneiden",
		[3]= "Honig nehmen",
	},
},
}
