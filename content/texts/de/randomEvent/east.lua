return {
last_shift= {
	name= "Die Schicht",
	episode= {
		[1]= "In der Gießerei brennt ein einziger Schachtofen. Fünf alte Männer füttern ihn mit Möbeln. „Macht man ihn aus, friert er ein“, erklärt der Vorarbeiter. „Den kriegst du nie wieder an.“ Zu gießen haben sie nichts.",
		[2]= "Zum ersten Mal schlafen alle fünf zugleich. Danach stehst du auf dem Stundenzettel und wirst in Stahl bezahlt.",
		[3]= "Der Vorarbeiter setzt die Brille auf und füllt einen Auftragsschein aus. In den Topfboden ist gegossen: „Artikel Nr. 1“.",
	},
	choice= {
		[2]= "Für sie eine Schicht machen",
		[3]= "Etwas bestellen",
		[4]= "Sie nicht ablenken",
	},
},
water_seller= {
	name= "Der Wasserträger",
	episode= {
		[1]= "Ein Kamel mit zwei Fässern hat sich hingelegt und denkt nicht daran aufzustehen. In seinem Schatten sitzt der Treiber. „Er hat was im Fuß. Wasser ja. Weitergehen nein.“",
		[2]= "Es ist ein fingerlanger Granatsplitter. Der Treiber schenkt dir selbst ein und sagt: „Geh nicht nach Stepnoi. Da ist das Brot zu weiß.“",
		[3]= "Das Kamel steht auf. Du dagegen legst dich hin. Der Treiber findet, auch das ist ein Ergebnis.",
	},
	choice= {
		[2]= "Nach dem Fuß sehen",
		[3]= "Den Splitter mit den Fingern herausziehen",
		[4]= "Weitergehen",
	},
},
knock_in_mine= {
	name= "Klopfen",
	episode= {
		[1]= "Aus dem Boden ragt ein Rohr, und jemand klopft daran: drei, Pause, drei. Daneben ist ein verschütteter Eingang. Der Einsturz ist frisch.",
		[2]= "Zwei Männer klettern heraus, schwarz von oben bis unten, und streiten sofort weiter, wer die Stützen gesetzt hat. Ohne sich zu unterbrechen, geben sie dir die Hälfte ihres Goldes.",
		[3]= "Der Schutt sackt um einen Meter nach. Du klopfst selbst ans Rohr, lange.",
		[4]= "Der Erste, den du triffst, ist ihr Bruder, mit einem Spaten. Er rennt los, bevor du ausgeredet hast.",
		[5]= "In Eisen trägt der Schall weit. In Schienen auch, so kommt es dir vor, und in Drähten.",
	},
	choice= {
		[1]= "Graben",
		[2]= "Den Schutt sprengen",
		[3]= "Wasser ins Rohr gießen und Hilfe holen",
		[4]= "Nicht antworten",
	},
},
letter_delivered= {
	name= "Haltepunkt 212",
	episode= {
		[1]= "Eine Frau mit oranger Weste schlägt Schienennägel nach, auf einer Strecke, auf der nichts fährt. An ihrer Bude steht die Nummer 212. Du brauchst einen Moment, bis dir einfällt, woher du sie kennst.",
		[2]= "Sie liest den Brief im Stehen. Aus dem Umschlag fällt eine Münze. „Trottel“, sagt sie. „Herrgott, was für ein Trottel.“ Und sie unterschreibt auf deiner Handfläche.",
		[3]= "Sie holt ihr Zugmeldebuch. Der Zug aus Murmansk kam am neunten Januar durch und stand sechs Minuten. „Ein kleines Mädchen wollte Schnee. Ich hab ihm welchen hinaufgereicht.“",
		[4]= "Sie verabschiedet dich mit eingerollter Flagge: Strecke frei.",
	},
	choice= {
		[1]= "Lykowa? Einschreiben",
		[2]= "Es lassen, wie es ist",
		[3]= "Nach den Zügen fragen",
		[4]= "Sie in Ruhe lassen",
	},
},
chalk_arrow= {
	name= "Kreide",
	episode= {
		[1]= "Unter einem Vordach, wo kein Regen hinkommt, steht mit Kreide: „Sch.“ und ein Pfeil. Die Schrift ist schlechter geworden. Der Pfeil zeigt nicht nach Osten, sondern nach unten, auf einen Ziegel.",
		[2]= "Eine Bonbondose. „Hier haben wir Schaschkow begraben. Deiner Familie geht es gut. Katja hat einen Zahn verloren und sagt, wir sollen ihn weitergeben.“ In der Ecke, in Watte, liegt der Zahn.",
		[3]= "So macht man das. Du bist sieben Jahre zu spät, aber so macht man das.",
		[4]= "Schaschkow schuldete dir drei Rubel und eine Bohrmaschine. Du sagst ihm, ihr seid quitt.",
	},
	choice= {
		[1]= "Den Ziegel hochheben",
		[2]= "Lieber nicht nachsehen, sondern weitergehen",
		[3]= "Für den Zahn eine Münze hinlegen",
		[4]= "Das Grab suchen und herrichten",
		[5]= "Die Dose unters Hemd stecken",
	},
},
automatic_gate= {
	name= "Posten Nummer neun",
	episode= {
		[1]= "Über einer Panzertür geht eine Birne an. „Legen Sie den Finger auf“, sagt ein Tonband. „Progress dankt Ihnen.“ In der Vertiefung ist eine Nadel, und sie ist sauber.",
		[2]= "„Neunter Tag. Bleiben Sie, wo Sie sind; ein Fahrzeug ist unterwegs.“ In die Schale fällt eine Ration. Die Stimme klingt beinah liebevoll.",
		[3]= "Die Abholer hatten einen Sanfteren erwartet. Im Fahrerhaus liegen eine Thermosflasche und ein Formular, in dem deine Größe schon steht.",
		[4]= "Drinnen ist keiner, nur die Maschine und ein paar Regale. Das Band ist zur Schleife geklebt und vom Laufen ganz durchsichtig.",
		[5]= "Die Maschine denkt sehr lange nach. „Sie sollten sich mehr ausruhen“, sagt sie und gibt Tabletten aus.",
		[6]= "Du rollst in eine Schlucht. Nachsehen kommen sie nicht; sie haben einen Fahrplan.",
	},
	choice= {
		[1]= "Den Finger auflegen",
		[2]= "Den Personalcode eingeben",
		[3]= "Eine Ratte auflegen",
		[4]= "Den Dank nicht erwidern",
		[5]= "Bleiben und das Fahrzeug empfangen",
		[6]= "Die Ration nehmen und rennen",
	},
},
old_believers= {
	name= "Die Einsiedelei",
	episode= {
		[1]= "Eine alte Frau in Schwarz stellt dir einen eigenen Becher hin. Ihre Leute gingen noch unter dem Zaren in die Taiga. „Was gibt es Neues in der Welt?“, fragt sie. „Seit sieben Jahren hören wir keine Flugzeuge mehr.“",
		[2]= "Sie hört ohne Verwunderung zu. „Wir hatten es früher erwartet“, sagt sie. Dann geht sie hinter den Ofen, und man hört sie weinen. Dein Essen kommt in der Familienschüssel.",
		[3]= "„Sie sündigen also weiter“, sagt sie erleichtert. Als du fort bist, werfen sie den Becher weg.",
	},
	choice= {
		[1]= "Ihr sagen, wie es ist",
		[2]= "Sagen, es ist alles beim Alten",
	},
},
reindeer_herder= {
	name= "Der Hirte",
	episode= {
		[1]= "Ein Ewenke flickt einen Schlitten mit dem Leichtmetall einer Raketenstufe. „Die sind immer schön runtergefallen“, sagt er. „Jetzt nicht mehr. Weißt du, warum?“",
		[2]= "„Ein Zaun. Da gehen die Rentiere nicht hin und ich auch nicht. Aber Wölfe kommen von dort. Sieh, drei Tage sind sie schon hinter uns.“",
		[3]= "Der Leitwolf hat eine Nummer im Ohr. Der Hirte schneidet die Marke ab und fädelt sie zu den anderen auf eine Schnur.",
		[4]= "Man bringt dich quer über einem Rentier zum Zelt. Der Herde fehlen zwei Kühe, und keiner macht dir Vorwürfe.",
	},
	choice= {
		[3]= "Fragen, was im Osten liegt",
		[4]= "Keine Ahnung",
		[5]= "Die Nacht über bei der Herde bleiben",
		[6]= "Ihm einen guten Weg wünschen",
	},
},
missile_duty= {
	name= "Der Diensthabende",
	episode= {
		[1]= "Ein Lüftungsrohr fragt dich nach der Parole und dann, welches Jahr ist. Der Leutnant ist seit dem ersten Kriegstag da unten. Seine Rakete ist nicht geflogen, und keiner hat ihn abgelöst.",
		[2]= "Er schweigt lange. „Der Rakete fehlte nichts“, sagt er. Und dann: „Gibt es noch Kriegsgerichte?“",
		[3]= "Durch die Luke kommen eine Pistole und Rationen herauf, mit Liste. Er selbst bleibt unten und wartet auf die Eskorte.",
		[4]= "Er ist weiß wie ein Kartoffelkeim. Er hält sich an der Luke fest und nennt dir die Stadt, auf die seine Rakete gerichtet war. Er hofft, sie hat heute einen schönen Tag.",
		[5]= "„Nicht formgerecht“, sagt das Lüftungsrohr mit Bedauern.",
	},
	choice= {
		[1]= "Fragen, warum sie nicht flog",
		[2]= "Den Befehl zum Wegtreten geben",
		[3]= "Ihn seinem Dienst überlassen",
		[4]= "Nein. Komm raus, du hast es richtig gemacht",
		[5]= "Ja. Übergib Waffen und Vorräte",
	},
},
ataman_again= {
	name= "Der Gummibaum",
	episode= {
		[1]= "Ein Schlagbaum, gekalkte Steine, im Fenster der Bude ein Gummibaum. Der Stabsfeldwebel kommt persönlich heraus. „Ah, meine Ablösung. Ich betreibe jetzt einen Zollposten. Du kriegst Rabatt.“",
		[2]= "Er schreibt zu deinen Gunsten eine Büchse Patronen als unbrauchbar ab. „Du bist der Einzige, der mich je ausreden ließ“, sagt er.",
		[3]= "Diesmal ist ihm das Fenster zu klein. Den Gummibaum pflanzt du nach einigem Überlegen aus.",
		[4]= "Du wirst respektvoll durchsucht und bekommst eine Quittung.",
	},
	choice= {
		[1]= "Auf alte Zeiten trinken",
		[2]= "Beenden, was du angefangen hast",
		[3]= "Den Rabatt nehmen",
	},
},
old_guard= {
	name= "Die alte Garde",
	episode= {
		[1]= "Am Straßenrand sitzen zwei grauhaarige Riesen in selbst gebauter Rüstung. Sie waren die Ersten, die Progress gespritzt hat. „Uns bringt nichts um“, sagt der eine. „Magst du's mal versuchen?“",
		[2]= "„Na also“, sagt der Zweite und setzt sich. „Und die Ärzte haben gesagt, es geht nicht.“ Ihren Safe schiebt er dir selbst hin.",
		[3]= "Sie klopfen dir den Staub ab und stellen dich auf die Füße. „Macht nichts. Du hast dein Bestes getan.“",
		[4]= "Auch Wodka wirkt bei ihnen nicht, aber sie werden gern gefragt. Von der Station wissen sie noch eins: eine Schwester aus dem Norden, die immerzu zum Tor sah.",
	},
	choice= {
		[1]= "Ihnen den Gefallen tun",
		[2]= "Ihnen einschenken und zuhören",
		[3]= "Ablehnen",
	},
},
tank_in_garden= {
	name= "Der Panzer im Garten",
	episode= {
		[1]= "Ein Panzer ist in die Gemüsebeete gesunken, und an seiner Kanone ranken Erbsen. Die Besitzerin jätet, ohne sich aufzurichten. „Hier kommt immer einer mit einem Rohr“, sagt sie. „Droht, ihn zu sprengen. Und da drin sind meine Setzlinge.“",
		[2]= "Den Erbsen ist nichts passiert. Die Besitzerin bezahlt dich aus dem Granatenregal, wo sie ihre Samen aufhebt.",
		[3]= "Als der Mann mit dem Rohr kommt, dreht sich langsam der Turm zu ihm, mitsamt den Erbsen. Er kommt nicht wieder.",
		[4]= "Die Besitzerin bringt dich mit der Gießkanne wieder zu dir. Zum Glück hat der Mann mit dem Rohr auch den Panzer verfehlt.",
	},
	choice= {
		[1]= "Auf den Mann mit dem Rohr warten",
		[2]= "Auf den Mann mit dem Rohr warten",
		[3]= "Den Turm gängig machen",
		[4]= "Ihr eine gute Ernte wünschen",
	},
},
ocean_bottle= {
	name= "Der Grenzer",
	episode= {
		[1]= "Ein Mann mit grüner Mütze harkt den Grenzstreifen. „Drüben ist auch noch einer“, sagt er. „Donnerstags tauschen wir.“",
		[2]= "Endlich winkt am anderen Ufer eine Laterne. „Er fragt, wer da bei mir ist“, übersetzt er. „Ich hab gesagt: Verstärkung.“",
		[3]= "Er rennt nach dem Maßband, misst den Abdruck aus und zeichnet ihn. Seine Hände zittern. Der erste Grenzverletzer seiner ganzen Dienstzeit; er bittet dich, es noch einmal zu tun.",
	},
	choice= {
		[2]= "Die zweite Harke nehmen",
		[3]= "Über den Streifen gehen",
	},
},
they_heard_you= {
	name= "Sie haben gerufen?",
	episode= {
		[1]= "Auf einem Klappstuhl sitzt ein Mann in sauberem Schutzanzug. Er sagt deinen Namen und dein Geburtsjahr. „Sie waren auf Sendung. Ich bin ermächtigt, Sie mitzunehmen.“",
		[2]= "Er blättert. „Ihre Angehörigen stehen auf der Verpflegungsliste. Ein Besuch ist nicht vorgesehen; Sie selbst sind für einen anderen Trakt eingetragen.“ Um die Ecke tritt die Eskorte von einem Fuß auf den anderen.",
		[3]= "Er fährt allein ab und vergisst den Stuhl. Neben deinen Namen hat er noch geschrieben: „Reist selbstständig an“.",
		[4]= "Er überlegt und willigt ein; seine Norm ist in Millilitern. „Stehen auf der Liste“, wiederholst du für dich. Gegenwart.",
		[5]= "Keiner verfolgt dich. „Sie sind ja ohnehin auf dem Weg zu uns“, sagt er noch, ohne die Stimme zu heben.",
	},
	choice= {
		[1]= "Was ist mit meiner Familie?",
		[2]= "Auf den Dienst verzichten",
		[3]= "Fliehen",
		[4]= "Nur ein Röhrchen Blut anbieten",
	},
},
}
