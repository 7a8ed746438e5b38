return {
emba_intro= {
	name= "Ein Aushang",
	episode= {
		[1]= "Ein Blatt an einem Pfosten, getippt auf einer Maschine ohne Umlaute: „Expedition sucht Person, die sich nicht vor Pilzen fuerchtet. In jeder Siedlung nach Weniamin Karlowitsch fragen: Wir reisen.“ Darunter von Hand: „Kommt ein Pilz auf Sie zu, warten Sie nicht.“",
	},
	choice= {
		[1]= "Den Aushang mitnehmen",
	},
},
emba_introman= {
	name= "Projekt Emba",
	episode= {
		[1]= "Ein alter Mann mit Laborkittel über der Wattejacke trinkt Tee aus einem Becherglas. „In Emba haben wir ein Myzel für lange Raumflüge gezüchtet. Es frisst Abfall, gibt Luft und flickt sich selbst. Ich war drei Tage weg, einen Vortrag halten. Jetzt läuft es herum.“",
		[2]= "„Das Labor ist in meinem Lieferwagen, ich bringe es, wohin Sie sagen. Sie holen Proben, ich zahle in Disketten. Und das ist das Merkwürdige: Die Pilze gehen alle nach Nordwesten. Ein Pilz sollte keine Richtung haben.“",
		[3]= "Weniamin Karlowitsch blickt vom Mikroskop auf. Es hat ihm einen Ring ums Auge gedrückt.",
		[4]= "„Bis Sie da sind, ist der Wagen da. Das heißt, er ist schon da. Beketowa fährt sehr schnell.“",
		[5]= "Er setzt einen Punkt auf deine Karte und zieht nach einigem Überlegen einen weiten Kreis darum. „Ungefähr hier. Werfen Sie den Stiel nicht weg, um den geht es.“",
	},
	choice= {
		[1]= "Sich anheuern lassen",
		[2]= "Das Labor herbringen lassen",
		[3]= "Fragen, wo es Proben gibt",
	},
},
emba_walker= {
	name= "Der Fußgänger",
	episode= {
		[1]= "Auf der Landstraße geht ein Mann im Laborkittel, dem Verkehr entgegen, wie es sich gehört. Statt eines Kopfes hat er einen Pilzhut. Hinter ihm kommen weitere, in langer Reihe.",
		[2]= "Unter dem Myzel ist nichts, nicht einmal Knochen. Es hält nur die Form. In der Kitteltasche stecken ein Ausweis und ein Wohnungsschlüssel, auf dem Anhänger eine Leningrader Nummer.",
	},
	choice= {
		[1]= "Die Pilze aufhalten",
	},
},
emba_bus_stop= {
	name= "Die Bushaltestelle",
	episode= {
		[1]= "Die Pilze stehen in einem Wartehäuschen, einer hinter dem anderen. Ab und zu hebt der vorderste einen Arm und sieht auf sein Handgelenk.",
		[2]= "Laut Fahrplan am Pfosten geht ein Bus am Tag. Du kamst kurz vor der Abfahrt und ans falsche Ende der Schlange.",
	},
	choice= {
		[1]= "Zu den Pilzen gehen",
	},
},
emba_cordon= {
	name= "Der Kordon",
	episode= {
		[1]= "Hauptfeldwebel Beketowa hält mit zwei Mann die Brücke. „Seit sieben Jahren halte ich sie. Der Befehl war für drei Tage.“ Sie reicht dir das Fernglas. „Auf die Minute. Da kommen sie.“",
		[2]= "„Jeden Tag um diese Zeit“, sagt sie und wischt die Okulare ab. „Samstags weniger. Sonntags keiner. Ich hab es gemeldet, und man sagte mir, ich soll nichts erfinden.“",
	},
	choice= {
		[1]= "Sich dazustellen",
	},
},
emba_well= {
	name= "Der Brunnen",
	episode= {
		[1]= "Der Dorfbrunnen ist innen weiß bepelzt. Die Winde dreht sich von selbst: Das Myzel zieht den leeren Eimer hoch, gießt ihn aus und lässt ihn wieder hinab.",
		[2]= "Das Unkrautgift wirkt in einer Minute. Auf halber Höhe bleibt der Eimer stehen. „So hat die Semjonowna Wasser geholt“, sagt eine Nachbarin. „Mit dem kleinen Ruck. Ich dachte, ich bilde mir das ein.“",
	},
	choice= {
		[1]= "Das Unkrautgift hineingießen",
	},
},
emba_courier= {
	name= "Der Kurier",
	episode= {
		[1]= "Einer der Pilze geht nicht mit den anderen, er rennt, eine Aktentasche an die Seite geklemmt. Die übrigen bleiben um ihn wie eine Eskorte.",
		[2]= "In der Aktentasche ist eine Diskette, in runder Schrift beschriftet: „Für Wenja. Protokoll, Teil 1.“ Weniamin Karlowitsch schweigt lange im Funk. „Das ist Asja. Meine Frau. Sie hatte die Vertretung.“",
	},
	choice= {
		[1]= "Ihm den Weg abschneiden",
	},
},
emba_convoy= {
	name= "Die Kolonne",
	episode= {
		[1]= "Drei Laster sind mit der Betonstraße verwachsen. Im letzten klopft etwas gleichmäßig von innen an die Wand. Die Pilze stehen herum und lauschen.",
		[2]= "Es ist ein Probennahmeroboter. Seit sieben Jahren versucht er, von der Ladeklappe eine Probe zu nehmen. In seiner Schale liegt eine zweite Diskette: „Das Myzel merkt sich Bewegungen. Alles, was wir jeden Tag wiederholen. Wenja, es ist nicht böse, es ist fleißig.“",
	},
	choice= {
		[1]= "Sich zum Laster durchschlagen",
	},
},
emba_loader= {
	name= "Der Güterschuppen",
	episode= {
		[1]= "Etwas Riesiges trägt Waggonachsen aus der linken Ecke des Schuppens in die rechte. Ist es fertig, trägt es sie zurück. Kleinzeug wuselt ihm um die Füße. Vom Kontrollposten hat es ein Geschütz mitgebracht.",
		[2]= "Auf einem Fetzen Arbeitsanzug ist „Tolik“ gestickt. „Unser Verlader“, sagt das Funkgerät. „Die Güte in Person. Hat alles fallen lassen.“ Am Morgen ist am Boden nur ein nasser Fleck, und eine Spur führt nach Süden.",
	},
	choice= {
		[1]= "In den Schuppen gehen",
	},
},
emba_doorstep= {
	name= "Einer kam an",
	episode= {
		[1]= "Eine Frau lässt dich nicht in den Vorbau. Hinter ihr putzt sich ein Pilz in vermoderter Jacke die Füße ab. „Er kam im Mai. Putzt sich die Füße ab, setzt sich, sitzt eine Weile. Ich weiß, dass das nicht Gena ist.“",
		[2]= "Die Frau hält selbst das Glas mit dem Unkrautgift, während du abmisst. Danach wischt sie den Boden und legt die Matte zurück, wo sie lag.",
		[3]= "Du schabst etwas von der Matte. Keine einzige Spore ist darin. Ein Pilz, der zu Hause angekommen ist, streut nicht mehr.",
	},
	choice= {
		[1]= "Ihr das mit den Sporen erklären",
		[2]= "Erst eine Probe nehmen",
	},
},
emba_gate= {
	name= "Das Pförtnerhaus",
	episode= {
		[1]= "Die Stadt Emba ist heil, nur überall weich. Das Drehkreuz am Stab steht nie still: Die Pilze gehen im Gänsemarsch hinaus und stempeln ins Leere.",
		[2]= "Im Schreibtisch des Diensthabenden liegt eine Diskette. „Leck um 17.55. Ich habe den Trakt versiegelt. Die Leute stehen im Mantel an den Türen und warten auf die Klingel, und ich kann nicht klingeln: Davon gingen die Schlösser auf.“",
	},
	choice= {
		[1]= "Gegen den Strom gehen",
	},
},
emba_guardroom= {
	name= "Die Waffenkammer",
	episode= {
		[1]= "Die Wache putzt ihre Waffen. Die Läufe sind durchgewetzt. Beketowa bleibt in der Tür stehen. „Der Zweite von links sollte mich ablösen.“",
		[2]= "Sie findet das Wachbuch und unterschreibt für beide. „Sieben Jahre und vier Monate. Die feiere ich ab.“",
	},
	choice= {
		[1]= "Hineingehen",
	},
},
emba_aerial= {
	name= "Die Antenne",
	episode= {
		[1]= "Von hier gingen die Durchsagen an die Lautsprecher aller Gebäude. Der Verstärker lebt, nur das Kabel ist durchtrennt. Am Mast hängen Pilze und reichen einander eine Zange, die nicht da ist.",
		[2]= "Das Kabel ist sauber durchgezwickt, die Enden sind umwickelt. Daran ist eine Diskette gebunden: „Das war ich. Um nicht in Versuchung zu kommen. Flick es, wenn du weißt, wie man die Leute gehen lässt.“",
	},
	choice= {
		[1]= "Den Mast freiräumen",
	},
},
emba_shaft= {
	name= "Die Mine",
	episode= {
		[1]= "Der Generator steht auf der untersten Sohle. Die Spur vom Güterschuppen endet hier. Tolik ist nachgewachsen und hat wieder etwas zu tragen.",
		[2]= "Im Fallen gelingt es Tolik, das Dieselfass aufrecht abzusetzen, zum ersten Mal in seinem Leben. Der Generator springt beim dritten Zug an.",
	},
	choice= {
		[1]= "Hinuntergehen",
	},
},
emba_block= {
	name= "Der Hauptbau",
	episode= {
		[1]= "Die Tür ist von innen verschlossen; das Myzel ist durch die Lüftung entwichen. Der Korridor ist voll stehender Gestalten. Alle sehen zur Uhr.",
		[2]= "Im Büro sitzt eine kleine Gestalt allein am Computer. Sie legt eine Diskette ein, tippt, nimmt sie heraus und beschriftet sie. Darum also sind es so viele. Auf der letzten echten steht: „Wenja, setz die Mütze auf.“",
	},
	choice= {
		[1]= "Den Korridor hinuntergehen",
	},
},
emba_bell= {
	name= "Silo Nummer eins",
	episode= {
		[1]= "Das Herz des Myzels hängt im Silo, anstelle des Schiffs, für das es gezüchtet wurde. Das Pult ist auf der anderen Seite. Zwischen dir und ihm steht Tolik zum letzten Mal auf.",
		[2]= "Am Pult sind der Hahn vom Gifttank und der Knopf der Klingel. Weniamin Karlowitsch ist selbst gekommen, mit Mütze. „Das Gift ist sicherer“, sagt er. „Ich bin verpflichtet, das zu sagen.“",
		[3]= "Das Weiß wird von unten her grau. Weniamin Karlowitsch notiert die Zeit. Dann bittet er dich zu warten und geht zum Hauptbau, den Computer ausschalten.",
		[4]= "Die Klingel rasselt über die ganze Steppe. Die Pilze ziehen die Kittel aus, hängen sie an irgendetwas und sinken zusammen, wo sie stehen. Die Kleine kommt als Letzte und macht das Licht aus. Weniamin Karlowitsch hält ihr die Tür auf.",
	},
	choice= {
		[1]= "Sich zum Pult durchschlagen",
		[2]= "Den Hahn öffnen",
		[3]= "Klingeln",
	},
},
job_emba_samples= {
	name= "Eine gute Pilzstelle",
	episode= {
		[1]= "Die Stelle ist richtig markiert. Die Pilze haben dich auch bemerkt.",
		[2]= "Du füllst die Proben in Gläser. Eine läuft noch eine Weile auf der Stelle.",
	},
	choice= {
		[1]= "Die Pilze pflücken",
	},
},
job_emba_patrol= {
	name= "Die Streife",
	episode= {
		[1]= "Drei Mann vom Kordon liegen hinter einer Böschung und teilen sich den letzten Filter. Übers Feld kommt die Abendschicht auf sie zu.",
		[2]= "Der Ranghöhere schreibt in den Bericht: „Ohne Hilfe abgewehrt“, sieht dich an und setzt darüber: „fast“.",
	},
	choice= {
		[1]= "Einen Platz an der Böschung nehmen",
	},
},
job_emba_barn= {
	name= "Die Scheune",
	episode= {
		[1]= "Das Myzel ist in eine Scheune geraten und sortiert das Korn, wie es früher sortiert wurde. Die Besitzer schlafen im Badehaus.",
		[2]= "Das Korn muss verbrannt werden. Der Bäuerin tut es leid: Es war gut sortiert.",
		[3]= "Nach einer Stunde ist es in der Scheune still. Was übrig ist, trägst du in zwei Eimern hinaus.",
	},
	choice= {
		[1]= "Das Myzel hinaustreiben",
		[2]= "Das Myzel vergiften",
	},
},
job_emba_disks= {
	name= "Der Postwagen",
	episode= {
		[1]= "In einer Schlucht liegt ein Lieferwagen aus Emba. Die Säcke sind geplatzt, der Hang ist mit Disketten übersät. Oben schlurft etwas herum.",
		[2]= "Jetzt kannst du die Disketten einsammeln, ohne dich umzusehen. Die Schrift ist auf jedem Etikett dieselbe.",
		[3]= "Um sechs gehen die Pilze, alle auf einmal. Du sammelst Disketten, bis es dunkel ist.",
	},
	choice= {
		[1]= "Den Hang hinaufgehen",
		[2]= "Warten, bis da oben Ruhe ist",
	},
},
job_emba_double= {
	name= "Das Feuer von gestern",
	episode= {
		[1]= "Dein Feuer von gestern brennt wieder, geschichtet, wie du es schichtest. Jemand sitzt mit dem Rücken zu dir daran und flickt einen Stiefel, der kein Loch hat.",
		[2]= "Er hatte dein Messer, deine Art, es zu halten, und deine Narbe an der falschen Hand. In seiner Tasche steckt eine Liste in deiner Schrift: Salz, Garn, Streichhölzer. Die Streichhölzer sind durchgestrichen.",
		[3]= "Ihr sitzt bis zum Morgen da, er flickt, du flickst. Um sechs steht er auf und geht zur Arbeit, geradewegs durch den Fluss, und das Wasser schließt sich über seiner Mütze.",
	},
	choice= {
		[1]= "Ihn ansprechen",
		[2]= "Sich auf die andere Seite setzen",
	},
},
}
