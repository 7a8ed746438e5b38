return {
halloween_reaper= {
	name= "Der ehrliche Teufel",
	episode= {
		[1]= "Gestern war hier nichts. Heute steht da eine Schenke, und die Schwelle ist ausgetreten, als läge sie dort seit hundert Jahren. „Wir haben drei Wochen im Jahr offen“, sagt der Wirt. „Du wirst erwartet. Am Ecktisch.“",
		[2]= "Am Tisch sitzt ein sehr dünner Mann mit Ärmelschonern. Seine Sense steht in der Ecke bei den Schirmen. Er findet eine Zeile in seinem Buch und dreht es zu dir: dein Name, durchgestrichen.",
		[3]= "„Vorgemerkt waren Sie für den neunten Tag. In jenem Herbst hatte ich vierzigtausend täglich. Ich kam am zehnten, und Sie tranken Tee. Das war peinlich.“",
		[4]= "„Ich komme nicht Ihretwegen. Meine Bilanz geht nicht auf. Sechs Leute sind gestorben und haben sich nie gemeldet, und seit sieben Jahren kann ich das Quartal nicht abschließen. Mich riechen sie auf einen Kilometer. Aber Sie stehen in keiner Spalte.“",
		[5]= "„Nein. Ich verrate nie, wer im Buch steht und wer nicht, also fragen Sie gar nicht erst.“ Er schließt das Buch und legt nach einem Moment beide Hände darauf. „Aber an Ihrer Stelle würde ich weitergehen.“",
		[6]= "Er zählt zehn kalte Münzen ab. „Ein Vorschuss. Für jeden Kontrakt ist ein Pfand zu hinterlegen, so ist die Vorschrift. Kleine Besorgungen kommen von selbst, daran können Sie verdienen. Arbeitskleidung gibt es nach dem ersten.“",
	},
	choice= {
		[1]= "Zum Tisch gehen",
		[2]= "Fragen, warum der Name durchgestrichen ist",
		[3]= "Fragen, was er will",
		[4]= "Nach Frau und Tochter fragen",
		[5]= "Die Arbeit annehmen",
	},
},
hw_mower= {
	name= "Die letzte Heuwiese",
	episode= {
		[1]= "Die Wiese ist bis auf die Erde abgemäht, die Büsche auch, ein Zaun und ein Telegrafenmast. Weit hinten geht eine große Gestalt mit gleichmäßigen Schwüngen noch einmal darüber.",
		[2]= "„Eingestellt bin ich für die Stoßzeit“, sagt er, ohne sich umzudrehen. „Mäh, bis man dir Bescheid sagt, hieß es. Du bist nicht der Vorarbeiter.“ Er wetzt die Klinge und überlegt, in welcher Höhe er dich nimmt.",
		[3]= "Er setzt sich auf die Stoppeln und biegt die Finger einzeln gerade. „War's das also?“ Du sagst Ja. Er bittet dich, ihm zweitausendfünfhundert Arbeitstage gutzuschreiben.",
	},
	choice= {
		[1]= "Ihm zurufen",
		[2]= "Ihm sagen, dass die Schicht vorbei ist",
	},
},
hw_scarecrow= {
	name= "Das Kürbisfeld",
	episode= {
		[1]= "Die Kürbisse liegen in geraden Reihen, sieben Ernten übereinander. Keiner ist angerührt. Die Vogelscheuche in der Mitte trägt eine Trillerpfeife.",
		[2]= "Im ersten Winter verlor der Wächter den Kopf und bezog einen neuen aus dem Bestand, gegen Quittung. „Passierschein“, sagt er. Die Krähen stehen längst auf seiner Gehaltsliste.",
		[3]= "„Quittieren“, sagt der Kürbis vom Boden. „Elftausendvierhundertsechs.“ Du unterschreibst. Der kleinste rollt aus der Reihe und folgt dir. Der Wächter tut, als hätte er es nicht gesehen.",
	},
	choice= {
		[1]= "Das Feld betreten",
		[2]= "Ohne Schein weitergehen",
	},
},
hw_witch= {
	name= "Die Dorfpraxis",
	episode= {
		[1]= "Die Hütte hat ihr Gesicht zum Wald gedreht. An der Tür stehen die Sprechzeiten: Mitternacht bis Hahnenschrei. Den Pfad zur Treppe haben keine Füße getreten.",
		[2]= "„Vierzig Jahre haben sie mich Hexe genannt, und es hat sich gelohnt. Ich komme nicht mit. Zwölf Höfe hab ich auf der Liste, und dem Schnitter hab ich keinen gelassen.“ Die Fenster der zwölf Höfe sind dunkel. Über dir regen sich die Spinnweben.",
		[3]= "Sie geht ihre Karten durch und liest endlich die letzten Einträge, in ihrer eigenen Schrift. „Dann sind die also alle schon drüben? Und wer kümmert sich da um sie?“ Sie fängt an, ihre Tasche zu packen.",
	},
	choice= {
		[1]= "Klopfen",
		[2]= "Ihr den Kontrakt zeigen",
	},
},
hw_count= {
	name= "Das Gutsmuseum",
	episode= {
		[1]= "An der Tür steht eine Kiste mit Filzpantoffeln. Die Spiegel sind verhängt, das Parkett ist gebohnert. Auf dem Schild am Sarkophag steht: „Nicht berühren. Steht unter staatlichem Schutz.“",
		[2]= "„Ich starb achtzehnhundertzwölf und stehe seither im Inventar“, sagt der Graf. „Abschreiben kann mich nur das Ministerium. Wie ich sehe, tragen Sie keine Pantoffeln.“",
		[3]= "Du erklärst ihm, dass es kein Ministerium mehr gibt. Er schweigt lange. „Und ich dachte, es wäre nur Nebensaison.“ Bevor er geht, nimmt er die Armbrust, die ihn immer verfehlt hat, von der Wand und bittet dich um einen Eintrag ins Gästebuch.",
	},
	choice= {
		[1]= "In die Gruft hinabsteigen",
		[2]= "Das Exponat berühren",
	},
},
hw_gamekeeper= {
	name= "Das Haus des Wildhüters",
	episode= {
		[1]= "Im Buch des Wildhüters steht zu jedem Vollmond derselbe Eintrag: „Wolf, groß. Spuren führen zum Haus. Wieder verschlafen.“ Die Fallen stehen schon im Flur.",
		[2]= "„Sobald ich ihn hab, komm ich mit“, sagt der Wildhüter. „Er ist nah. Ich riech ihn die ganze Zeit.“ Der Mond tritt hinter einer Wolke hervor. Der Wildhüter hängt die Mütze ordentlich an ihren Nagel.",
		[3]= "Gegen Morgen sieht er auf seine Hand, dann auf den Gipsabdruck der Spur. „Hab ich ihn also erwischt?“ Du sagst Ja. Er trägt es ein, setzt das Datum dazu und reicht dir sein Gewehr.",
	},
	choice= {
		[1]= "Warten, bis er heimkommt",
		[2]= "Zwischen ihn und die Tür treten",
	},
},
hw_warlord= {
	name= "Das Hügelgrab",
	episode= {
		[1]= "Die Druckwelle hat dem Grab die Kuppe genommen. Drinnen sitzt auf einem Stein ein Mann mit Hörnerhelm, in voller Rüstung, das Schwert auf den Knien. Seine Leute stehen in Reih und Glied.",
		[2]= "„Bis zur letzten Schlacht hat man mich hier hingelegt. Man wollte mich wecken. Ich wachte auf, zog die Stiefel an, kam heraus, und sie war vorbei.“ Er steht auf. „Tausend Jahre hab ich gelegen. Dann bist eben du das Heer.“",
		[3]= "„Das nenne ich eine Schlacht“, sagt er. „Was das andere war, weiß ich nicht.“ Er fragt, wer das andere gewonnen hat, und du sagst es ihm. Er nickt, gibt dir das Schwert und entlässt seine Leute.",
	},
	choice= {
		[1]= "Das Grab betreten",
		[2]= "Ihm seine letzte Schlacht geben",
	},
},
halloween_minion_2023_1= {
	name= "Der Butzemann",
	episode= {
		[1]= "„Im Keller seufzt was.“ Hinter den Fässern sitzt der Butzemann. Früher wohnte er unter Betten und erschreckte Kinder. Die Kinder von heute sehen ihn kurz an und fragen, ob man ihn essen kann.",
		[2]= "Drei Stunden lang erklärst du ihm, wovor die Leute jetzt Angst haben. Am Abend kann er ticken wie ein Dosimeter. Oben lässt jemand ein Tablett fallen. Der Butzemann schenkt dir sein altes Gesicht.",
		[3]= "Er geht mit der Wolfsmaske auf den Hof, und ein kleines Mädchen quiekt aus Höflichkeit. Er kommt als neuer Mensch zurück. Das alte Gesicht braucht er nicht mehr; du kannst es haben.",
	},
	choice= {
		[1]= "Ihm Unterricht geben",
		[2]= "Ihm eine Maske geben",
	},
},
hw_kikimora= {
	name= "Trockengelegter Sumpf",
	episode= {
		[1]= "Rechtzeitig zu einem Parteitag hat man den Sumpf trockengelegt. Die Kikimora sitzt mit angezogenen Füßen in der letzten Pfütze, und die Ertrunkenen, die nirgends liegen können, gehen im Graben auf und ab. „Keine Wohnung, keine Arbeit.“",
		[2]= "Die Ertrunkenen legen sich quer in den Graben, und das gibt einen Damm. Am Morgen steht das Wasser knöcheltief. Die Kikimora probiert ihre Stimme aus, und dir läuft es kalt den Rücken hinunter.",
		[3]= "Du schüttest den Graben zu. Das Wasser kommt leise zurück, wie jemand aus dem Krankenhaus. „Schau mal vorbei“, sagt die Kikimora. „Nur nicht da, wo es sicher aussieht.“",
	},
	choice= {
		[1]= "Die Ertrunkenen zur Ruhe legen",
		[2]= "Den Graben zuschütten",
	},
},
hw_clown= {
	name= "Das Zirkuszelt",
	episode= {
		[1]= "Der Clown tritt jede Nacht auf. Dreißig Jahre lang wollte er die Kinder zum Lachen bringen, und immer weinten sie. Die Truppe lässt ihn nicht aus der Manege, ehe ein Lebender die Nummer bis zum Ende gesehen hat.",
		[2]= "Die Truppe flieht in ihre Wagen. Du erzählst dem Clown von einer Stelle, bei der Tränen fürs Plansoll zählen. „Das heißt, ich war die ganze Zeit gut darin?“ Er gibt dir seinen Manegendiener.",
		[3]= "Die Nummer dauert sechs Stunden. Etwas Grässlicheres hast du nie gesehen, und das sagst du ihm. Er möchte es schriftlich haben, für den Schnitter, und gibt dir seinen Manegendiener.",
	},
	choice= {
		[1]= "Die Truppe zersprengen",
		[2]= "Bis zum Ende zusehen",
	},
},
hw_mummy= {
	name= "Das Museumsmagazin",
	episode= {
		[1]= "Die Mumie war bis November für eine Ausstellung geliehen, und abgeholt hat sie keiner. In jenem Herbst gingen ihre Binden ans Krankenhaus; es war ihre eigene Idee. Unbekleidet verlässt sie die Vitrine nicht. Auf dem Korridor gehen noch immer die Pfleger um, und der Verbandsschrank gehört ihnen.",
		[2]= "Ihre Binden liegen im Schrank, gewaschen und gerollt, mit einem Zettel: „Dankend zurück.“ Den Zettel behält sie. Du bekommst die Maske aus der Vitrine nebenan.",
		[3]= "Du wickelst, wie man es dir beigebracht hat, von schmal nach breit. Sie betrachtet sich im Glas und findet, Mull habe in dreitausend Jahren nachgelassen. Du sollst die Maske aus der Vitrine nebenan nehmen. Die ist sowieso gefälscht.",
	},
	choice= {
		[1]= "Sich zum Schrank durchkämpfen",
		[2]= "Eigene Verbände nehmen",
	},
},
hw_ghost= {
	name= "Das verschwundene Haus",
	episode= {
		[1]= "Vom Haus ist nur der Ofen übrig. Der Geist geht im Obergeschoss umher, auf Luft, und macht einen Bogen um den Kleiderschrank. Unten haben sich streunende Unholde eingenistet und äffen ihn nach.",
		[2]= "Er kommt die Treppe herunter und hält sich am Geländer fest. „Zu diesem Schnitter würde ich ja gehen. Aber wenn nun die Familie zurückkommt, und es ist keiner da?“",
		[3]= "Du schreibst mit Holzkohle auf den Ofen: „Opa ist arbeiten, zurück im Herbst.“ Er liest es durch, verbessert das Komma und schließt die Tür hinter sich ab.",
		[4]= "Du stemmst die Ofenklappe heraus, und der Geist zieht mit dem ganzen Obergeschoss in sie um. Im „Ehrlichen Teufel“ wird sie am Fenster zur Straße stehen.",
	},
	choice= {
		[1]= "Die Untermieter hinauswerfen",
		[2]= "Einen Zettel dalassen",
		[3]= "Ein Stück vom Haus mitnehmen",
	},
},
job_undertaker= {
	name= "Der Hof des Sargtischlers",
	episode= {
		[1]= "Der Sargtischler starb mit offenen Bestellungen. Die Kunden sind persönlich gekommen und stehen mit ihren Quittungen im Hof. Ihm sind die Bretter ausgegangen.",
		[2]= "Die Kunden legen sich hin, wie sie sind. Der Sargtischler geht mit dem Maßband herum und sagt jedem, so sei es besser, so komme Luft dran.",
		[3]= "Du hämmerst, und er reicht dir die Nägel. Der letzte Sarg wird zwei Finger zu kurz. „Das ist meiner“, sagt er. „Ich zieh die Beine an.“",
	},
	choice= {
		[1]= "Sie ohne Särge betten",
		[2]= "Den Rest zusammenzimmern",
	},
},
job_hw_night_shift= {
	name= "Die Nachtschicht",
	episode= {
		[1]= "Die Halle hat weder Strom noch Dach, aber die Schicht steht an den Drehbänken. Keiner darf gehen, bis die Ablösung kommt. Alle drehen sich zu dir um.",
		[2]= "Der Vorarbeiter fällt als Letzter. Er trägt dich noch schnell als abwesend ein.",
		[3]= "Acht Stunden stehst du an einer toten Drehbank. Dann waschen sich alle die Hände mit trockener Seife und gehen am Pförtner vorbei hinaus. Hinter dem Pförtner sieht man sie nicht mehr.",
	},
	choice= {
		[1]= "Die Halle schließen",
		[2]= "Die Schicht übernehmen",
	},
},
job_hw_last_bus= {
	name= "Der letzte Bus",
	episode= {
		[1]= "Der Bus liegt seit jenem Nachmittag im Graben. Alle Plätze sind besetzt. „Dauert es noch lange?“, fragt jemand aus einem Fenster.",
		[2]= "Du sagst an, dass der Bus hier endet. Sie nehmen es auf wie zu Lebzeiten. Danach ist es still.",
		[3]= "Du putzt die Zündkerzen eines Motors ohne Kolben, und er springt an. Der Bus bleibt im Graben, und das Licht aus seinen Fenstern fährt die Straße hinunter davon. Jemand hat dir fünf Kopeken durchgereicht.",
	},
	choice= {
		[1]= "Die Fahrgäste hinausweisen",
		[2]= "Nach dem Motor sehen",
	},
},
job_hw_queue= {
	name= "Die Schlange",
	episode= {
		[1]= "Vor dem ausgebrannten Dorfladen steht eine Schlange. Ihre Nummer haben sie sich auf die Hand geschrieben, soweit sie noch Hände haben. Es soll Salz geben.",
		[2]= "Du gehst direkt nach vorn, und der Rest ergibt sich. Die Letzte bittet dich im Fallen, dir zu merken, dass sie hinter dem Mann mit der Mütze dran ist.",
		[3]= "Du stellst dich hinter den Ladentisch und gibst jedem eine Prise. Jeder nimmt sie, geht drei Schritte und zerfällt. Es reicht für alle; an so etwas kann sich hier keiner erinnern.",
	},
	choice= {
		[1]= "Sich vordrängeln",
		[2]= "Salz ausgeben",
	},
},
job_hw_masquerade= {
	name= "Der Maskenball",
	episode= {
		[1]= "Im Dorfklub ist Herbstball. Die Unholde sind als Menschen maskiert: ein Buchhalter, ein Agronom, zwei Melkerinnen. Sie geben sich Mühe, aber ganz getroffen ist es nicht.",
		[2]= "Du machst das Licht an. Der Ball endet in einer Schlägerei, und da haben sie es endlich getroffen.",
		[3]= "Du tanzt bis zum Hahnenschrei. Den Preis für den besten Menschen bekommt ein anderer: Die Jury findet deinen zu düster. Alle gehen zufrieden nach Hause.",
	},
	choice= {
		[1]= "Das Fest beenden",
		[2]= "Eine Maske aufsetzen und tanzen",
	},
},
job_hw_lights= {
	name= "Die Lichtlein",
	episode= {
		[1]= "Übers Feld treiben kleine Lichter. Sie sollen Reisende in die Irre führen, aber es gibt keine Reisenden, und nun haben sie sich selbst verlaufen. Etwas Hungriges folgt ihnen.",
		[2]= "Als es vorbei ist, kommen die Lichter hinter den Grasbüscheln hervor. Du zeigst ihnen, wo Norden ist. Sie danken dir und ziehen nach Süden.",
		[3]= "Sie sammeln sich am Feuer und hocken sich auf die Glut wie Hühner. Am Morgen ist die Glut kalt, und der Schnitter muss sie nur noch aufheben.",
	},
	choice= {
		[1]= "Sich dem stellen, was ihnen folgt",
		[2]= "Ihnen ein Feuer machen",
	},
},
job_hw_sleeper= {
	name= "Der Bunker",
	episode= {
		[1]= "Der Bunkerwart hat sich für fünf Minuten hingelegt, und dann kam die Sirene. Die Leute, die er einlassen sollte, stehen um sein Bett und flüstern. Er ist im Schlaf tüchtig gewachsen und will sich gerade umdrehen.",
		[2]= "Er macht ein Auge auf und fragt, ob es eine Übung war. Du sagst Ja. Er trägt es ins Wachbuch ein, mit Uhrzeit, und lässt alle herein.",
		[3]= "Beim dritten Schlag sehen sie erst einander an, dann die Tür. Sie gehen nach Hause, Häuserblock für Häuserblock. Der Bunkerwart schläft weiter, und nun ist keiner mehr da, der ihn weckt.",
	},
	choice= {
		[1]= "Zuschlagen, ehe er aufwacht",
		[2]= "Auf einer Schiene Entwarnung schlagen",
	},
},
job_hw_battery= {
	name= "Die Batterie",
	episode= {
		[1]= "Zwei Geschütze halten diese Furt seit dem letzten Krieg, nicht deinem. Die Mannschaft hält dich für einen Inspekteur, setzt dich auf die Brustwehr und gibt dir ein Kochgeschirr. Gäste kämpfen hier nicht, und der Angriff kommt nach dem Abendessen.",
		[2]= "An der Furt ist es still. Du verliest einen Ablösungsbefehl, den du dir beim Lesen ausdenkst. Der Kommandeur sucht die Unterschrift, findet deine und salutiert.",
		[3]= "Du kommst mit nassen Stiefeln von der Furt herauf. Sie haben dir das Essen warm gehalten. Am Morgen sind da neun Mulden im Gras und ein sauberes Kochgeschirr.",
	},
	choice= {
		[1]= "Von der Brustwehr zusehen",
		[2]= "Selbst zur Furt hinuntergehen",
	},
},
halloween_frightening= {
	name= "Jemanden erschrecken",
	episode= {
		[1]= "„Leute erschrecken? Nur zu. Es tut ihnen gut, sich vor was zu fürchten, das danach die Maske abnimmt. Nur den Posten lass in Ruhe, der schießt.“ Aus den Fetzen, die Monster zurücklassen, lässt sich eine Maske für einen Auftritt nähen.",
		[2]= "Du erhebst dich hinterm Holzstoß. Die Köchin schreit lang und genüsslich wie seit Jahren nicht und haut dich dann mit dem Handtuch. Die Maske überlebt das nicht.",
		[3]= "Du schaust ins Fenster des Badehauses. Acht Männer rennen auf den Hof, zählen durch und lachen, bis sie Schluckauf haben. Die Maske nehmen sie dir ab, um den neunten zu erschrecken.",
		[4]= "Ein Fünfjähriger sieht zu dir hoch. „Ein echter hat andere Ohren.“ Er fürchtet sich ein bisschen, aus Höflichkeit, und tauscht dir ein Bonbon gegen die Maske.",
	},
	choice= {
		[1]= "Eine Maske aufsetzen und hinausgehen",
	},
},
post_halloween_frightening= {
	name= "Eine Maske zur Unzeit",
	episode= {
		[1]= "„Das Fest ist vorbei. Aber die Wolfsschnauze in deinem Rucksack könnten die Kinder brauchen, sie führen ein Stück auf. Aus irgendeinem Grund kommen viele Wölfe vor.“",
		[2]= "Die Maske wird im Laufschritt fortgetragen. Die Gage kommt im Schritttempo und wurde unterwegs offenbar ausgepackt.",
	},
	choice= {
		[1]= "Ihnen die Maske geben",
	},
},
hw_clock_start= {
	episode= {
		[1]= "Mitten im Feld klingelt ein Münztelefon. Der Draht ist durchtrennt. „Beim dritten Ton ist es sieben Minuten nach zwei“, sagt eine Frauenstimme. „Verzeihung. Das ist es seit sieben Jahren. Sie sind nicht zufällig Mechaniker?“",
		[2]= "„Den Leuten war Zeit zugeteilt, und sie kamen nicht dazu, sie zu verbrauchen. Weg ist sie nicht. Sie ist geronnen, und sie geht um. Solange sie nicht zerschlagen ist, kann ich nicht ‚acht Minuten nach‘ sagen. Sie werden Draht brauchen und ein paar Knochen.“",
	},
	choice= {
		[1]= "Sagen, dass du einer bist",
	},
},
hw_clock_booth= {
	name= "Die Telefonzelle",
	episode= {
		[1]= "Du spleißt den Draht und erdest ihn an den Knochen. Die Stimme kommt näher, und im Glas der Zelle erscheint eine Frau mit frischer Frisur. „Soja Karlowna, Zeitansage. Sehen Sie ins Rückgabefach.“",
		[2]= "Glied um Glied kommt eine versilberte Kette aus dem Schlitz. „Die gehörte dem letzten Jäger. Er hat auch gesagt, er habe reichlich Zeit.“",
	},
	choice= {
		[1]= "Nachsehen",
	},
},
hw_clock_yard= {
	name= "Drei mit Uhren",
	episode= {
		[1]= "Am Gitter stehen drei Tote und schütteln die Handgelenke. Jedem fehlten ein paar Sekunden: um einen Satz zu beenden, eine Tür zu erreichen, sich zu ducken.",
		[2]= "Die Sekunden rieseln aus ihnen wie Kleingeld. Einer beendet seinen Satz: „… und bring Brot mit.“ Die Spur der anderen führt ins Dorf.",
	},
	choice= {
		[1]= "Sie aufhalten",
	},
},
hw_clock_minute= {
	name= "Die Minuten",
	episode= {
		[1]= "Die Straße hinunter rollen vier Klumpen, groß wie Hunde. Das sind Minuten: „noch fünf Minuten“, „komme gleich“, „Moment noch“. Sie ticken, und sie beißen.",
		[2]= "Im ganzen Dorf fangen Kessel an zu kochen, die nicht da sind. Dann nimmt sie jemand vom Herd.",
	},
	choice= {
		[1]= "Die Minuten zerschlagen",
	},
},
hw_clock_hour= {
	name= "Die Stunden",
	episode= {
		[1]= "Der Wartesaal ist voller Stunden, die man hier verbringen wollte. Sie haben alle Bänke besetzt und rücken nicht auf.",
		[2]= "Von der Bahnhofsuhr fällt ein Zeiger, der wie eine Hand aussieht und auch eine ist. In der Fahrkartenausgabe klingelt das Telefon. „Nehmen Sie sie, Sie werden sie brauchen“, sagt Soja Karlowna. „Ich suche die Nächsten. Geben Sie mir einen Tag.“",
	},
	choice= {
		[1]= "Den Saal räumen",
	},
},
hw_clock_day= {
	name= "Die Tage",
	episode= {
		[1]= "Auf dem Werkshof wälzen sich freie Tage herum. Jahrelang hat man sie aufgespart, für später. Unter einem davon liegt der letzte Jäger.",
		[2]= "Es riecht nach Fluss, nach Schrebergarten, nach einer Hochzeit in einer anderen Stadt. Der Jäger braucht seine Rüstung nicht mehr. Er sieht ausgeruht aus.",
	},
	choice= {
		[1]= "Die freien Tage nehmen",
	},
},
hw_clock_year= {
	name= "Die Jahre",
	episode= {
		[1]= "Gruppe drei, zweiunddreißig Kinder; jedem standen noch an die sechzig Jahre zu. Die Jahre sind auf dem Appellplatz angetreten, höher als die Kiefern. Sie sind ganz neu.",
		[2]= "Für einen Atemzug ist die Lichtung voller Erwachsener: mit Glatze, mit Brille, mit Kinderwagen. Sie mustern einander und erkennen sich. Im Sand bleibt ein dunkler Stein. Im Büro klingelt das Telefon, aber es sagt keiner etwas.",
	},
	choice= {
		[1]= "Den Appellplatz betreten",
	},
},
hw_clock_rest= {
	name= "Alles Übrige",
	episode= {
		[1]= "Um den Turm der Normaluhr läuft alles Übrige im Kreis. „Meine Zeit ist auch dabei“, sagt Soja Karlowna aus einem Hörer am Pfosten. „Neunzehn Jahre, mit Enkeln. Sehen Sie nicht hin, schlagen Sie einfach zu.“",
		[2]= "Das Pendel bewegt sich. Das Blitzgewehr, das es festhielt, ist noch warm und liegt gut in der Hand. „Beim dritten Ton ist es acht Minuten nach zwei“, sagt der Hörer. Dann kommen drei Töne.",
	},
	choice= {
		[1]= "Die Uhr in Gang setzen",
	},
},
hw_post_start= {
	episode= {
		[1]= "Am Straßenrand sitzt ein Postbote. Durch ihn hindurch kann man den Kilometerstein lesen. „Noch fünf Briefe, und meine Beine liegen da drüben unter der Birke. Würdest du sie austragen? Die Adressen sind verblasst, aber im Herbst kann man sie wieder lesen.“",
		[2]= "Die Briefe gibt er her, die Tasche hält er fest. Die Tasche knurrt leise. „Sie kommt später. Sie muss sich erst an einen gewöhnen.“",
	},
	choice= {
		[1]= "Die Briefe nehmen",
	},
},
hw_post_pension= {
	name= "Die erste Adresse",
	episode= {
		[1]= "Am Tor wartet eine alte Frau, und durch ihre Galoschen wächst Gras. Der Brief ist von ihrem Sohn. Vier Zeilen sind es, und in dreien steht, dass er auch diesmal nicht kommen kann.",
		[2]= "„Da hat er also noch gelebt“, sagt sie. „Und nüchtern war er auch, der Schrift nach.“ Sie trägt den Brief ins Haus, und endlich fällt das Tor zu.",
		[3]= "Du liest zwei Stunden lang, von seiner Arbeit, seiner Wohnung und einer Enkelin. Sie hört zu und sieht dabei auf die vier Zeilen. „Schön gesagt“, meint sie. „Schreib du mal deinen eigenen Leuten.“",
	},
	choice= {
		[1]= "Den Brief vorlesen, wie er ist",
		[2]= "Etwas dazudichten",
	},
},
hw_post_library= {
	name= "Die zweite Adresse",
	episode= {
		[1]= "Eine Postkarte von der Bibliothek: Das Buch ist umgehend zurückzugeben. Der Empfänger sitzt auf dem Fensterbrett eines eingestürzten Hauses. Das Buch liegt auf seinen Knien, und er hat nichts, womit er umblättern könnte. Elf Seiten sind es noch.",
		[2]= "Du siehst hinten nach und sagst ihm, es war der Gärtner. „Hab ich's doch gewusst“, sagt er hasserfüllt und verschwindet.",
		[3]= "Er liest langsam und nickt, wenn du umblättern sollst. Bei der letzten Seite ist das Fensterbrett leer. Du liest trotzdem zu Ende.",
	},
	choice= {
		[1]= "Ihm sagen, wie es ausgeht",
		[2]= "Für ihn umblättern",
	},
},
hw_post_soldier= {
	name= "Die dritte Adresse",
	episode= {
		[1]= "Ein Wachposten bewacht ein Lager, von dem nur die Tür übrig ist. Der Brief ist von seinem Mädchen: Sie heiratet einen anderen und bittet ihn, keine Dummheiten zu machen. „Im Dienst darf ich nicht lesen“, sagt er. „Was steht drin?“",
		[2]= "„Den Witja also?“ Er überlegt. „Na, wenigstens war sie nicht allein.“ Er übergibt dir den Posten und seine Laterne. In der Laterne dreht sich etwas herum und macht es sich bequem.",
		[3]= "„Sie wartet? Dann steh ich noch ein bisschen.“ Er sieht dich genauer an. „Lügen kannst du nicht, Kumpel. Na gut. Nimm die Laterne, ich fahr darin mit.“",
	},
	choice= {
		[1]= "Ihm die Wahrheit sagen",
		[2]= "Sagen, dass sie wartet",
	},
},
hw_post_frost= {
	name= "Die vierte Adresse",
	episode= {
		[1]= "Dieser Brief kam zurück: „An Väterchen Frost“, Empfänger unbekannt. Der Absender sitzt auf der Treppe eines abgebrannten Hauses, ein sehr kleines Licht. Er hat sich ein Pferd gewünscht. Echt musste es nicht sein.",
		[2]= "Du streichst „unbekannt“ durch, schreibst „angenommen“ und sagst, es kommt bis zum Winter. Das Licht fragt, wie oft es noch schlafen muss. „Einmal“, sagst du.",
		[3]= "Das Pferd wird eher ein Hund. Du stellst es auf die Stufe und wendest dich ab, um das Messer einzustecken. Hinter dir trabt etwas Kleines davon.",
	},
	choice= {
		[1]= "Die Bestellung annehmen",
		[2]= "Ein Pferd schnitzen",
	},
},
hw_post_own= {
	name= "Die fünfte Adresse",
	episode= {
		[1]= "Die letzte Adresse ist das Postamt selbst. Der Postbote ist schon da, auf der Treppe. Der Brief ist für ihn. „Dreißig Jahre hab ich Briefe ausgetragen, und nie war einer für mich. Ich dachte, es ist ein Irrtum, darum hab ich ihn nicht aufgemacht.“",
		[2]= "Geschrieben hat ihn sein ganzer Bezirk, vierzig Unterschriften. Sie wünschen ihm einen schönen Ruhestand und bitten ihn, bei solchem Wetter nicht mehr hinauszugehen. Er liest bis zum letzten Namen. Auf der Treppe bleibt seine Mütze, und unter den Stufen hervor beobachtet dich die Tasche.",
	},
	choice= {
		[1]= "Ihn quittieren lassen",
	},
},
}
