return {
chalk_wagon= {
	name= "Der Güterwagen",
	episode= {
		[1]= "Auf einem Nebengleis steht ein einzelner Waggon mit verbranntem Achslager. Innen sind Pritschen in drei Etagen. Die Bretter sind voller Namen, Hunderte, bis unters Dach.",
		[2]= "Deine Leute sind nicht dabei. Weit unten, auf der Höhe einer Fünfjährigen, ist eine Katze mit sechs Beinen. So malen alle Kinder Katzen. Du weißt, dass sie es alle tun.",
		[3]= "Die Bretter sind trocken. Du stapelst sie mit der Schrift nach unten.",
		[4]= "Platz ist nur noch über der Tür.",
	},
	choice= {
		[1]= "Sie alle lesen",
		[2]= "Die Pritschen zu Brennholz machen",
		[3]= "Draußen bleiben",
		[4]= "Den eigenen Namen und das Ziel aufschreiben",
		[5]= "Hinausklettern",
	},
},
name_collector= {
	name= "Die Abschreiberin",
	episode= {
		[1]= "Eine Frau schiebt Kontobücher in einer Karre. Sie schreibt Namen von Waggons und Wänden ab. Als sie deinen hört, blättert sie. „Über der Tür, mit Bleistift. Sie sind der Erste von meinen, der gefunden wurde.“",
		[2]= "Es sind mehr, als du dachtest. Bei zwei Namen schnappt sie nach Luft und verbindet sie mit einer Linie über vierzig Seiten.",
		[3]= "Zuletzt hat sie schon zwischen die Zeilen geschrieben. Hinter deinen Namen macht sie einen Haken, nach einem Moment, weil ihr erst einfallen muss, wie der geht.",
	},
	choice= {
		[1]= "Alle diktieren, die du getroffen hast",
		[2]= "Ihr Papier geben",
	},
},
plough_team= {
	name= "Das Pflügen",
	episode= {
		[1]= "Vier Frauen ziehen einen Pflug. Der Traktor steht am Feldrand, mit Teppichen zugedeckt. „Er ist gut“, sagen sie. „Er springt nur nicht an.“",
		[2]= "Er niest und läuft. Sie gehen nebenher, die Gurte noch umgelegt; sie abzunehmen, trauen sie sich noch nicht.",
		[3]= "Bei der letzten Furche weißt du, dass man die in der Mitte nicht nach ihrem Mann fragen soll und die links schon.",
	},
	choice= {
		[1]= "Die Leitung entlüften",
		[2]= "Horchen, was ihm fehlt",
		[3]= "Den fünften Gurt umlegen",
		[4]= "Ihnen eine gute Ernte wünschen",
	},
},
mine_goose= {
	name= "Das Feld",
	episode= {
		[1]= "Auf einem Schild steht „Minen“. Dahinter ist das Lagerhaus einer alten Kolchose, das Vorhängeschloss noch dran. Am Schild sitzt ein Junge. „Eine Dose, und ich bring dich hin. Mein Bruder hat mir den Weg gezeigt.“ Ein Bruder ist nirgends zu sehen.",
		[2]= "Er führt dich im Zickzack, springt und sagt dir an einer Stelle, du sollst nicht atmen. Auf dem Rückweg denkt er nicht mehr daran und geht geradeaus.",
		[3]= "Vier Stunden auf dem Bauch und keine einzige Mine. Die Farbe am Schild ist, wenn man hinsieht, frisch.",
		[4]= "„Am anderen Ende“, sagt er. „Am anderen Schild.“",
	},
	choice= {
		[1]= "Zahlen und treten, wohin er tritt",
		[2]= "Allein gehen und stochern",
		[3]= "Fragen, wo der Bruder ist",
	},
},
village_court= {
	name= "Die Verhandlung",
	episode= {
		[1]= "Ein Dorf macht seinem Sanitäter den Prozess. Er hat dem Schmied einen Arm abgenommen, der vielleicht noch verheilt wäre. Über einen der Ihren zu richten, ist ihnen peinlich, also fragen sie einen auf der Durchreise. Der Schmied sitzt dabei, lebendig.",
		[2]= "„Süß“, sagt der Schmied nach einer Weile. Er weiß, was das bedeutet. Nur hat er jetzt nichts, womit er die Zange hält.",
		[3]= "Der Sanitäter geht mit seiner Tasche davon. Am längsten sieht ihm eine Schwangere in der zweiten Reihe nach.",
		[4]= "Drei Stunden am Tag. Als du gehst, hörst du aus der Schmiede Hämmern und zweistimmiges Fluchen.",
		[5]= "Der Schmied findet an deiner Arbeit vier Fehler. Der Fall ist abgeschlossen.",
	},
	choice= {
		[1]= "Fragen, wonach die Wunde roch",
		[2]= "Den Sanitäter wegschicken",
		[3]= "Ablehnen",
		[4]= "Urteil: Der Sanitäter hält die Zange",
		[5]= "Eine Zange für den Stumpf bauen",
	},
},
flour_buyer= {
	name= "Der Beschaffer",
	episode= {
		[1]= "Ein höflicher Mann mit Waage und Formularen fragt, ob du im Herbst dreiundachtzig krank warst. In seinem Laster sind Mehlsäcke und eine Bank mit Gurten.",
		[2]= "„Schade“, sagt er. „Jemand, den Sie kennen?“ Er lässt dir ein Formular da. Das Feld für den Namen ist leer; der Rest ist schon ausgefüllt.",
		[3]= "Unter der Bank liegt ein etwa zehnjähriges Mädchen. Nach Hause will sie nicht: Dort ist sie schon bezahlt. Du zeigst ihr den Weg zu ihrer Tante.",
		[4]= "Den Weg durchs Moor beschreibst du ausführlich. Er dankt dir und zahlt einen Vorschuss.",
	},
	choice= {
		[1]= "Sagen, dass du nicht krank warst",
		[2]= "Die Wahrheit sagen und zuerst zuschlagen",
		[3]= "Ihn in ein Dorf schicken, das es nicht gibt",
	},
},
buyer_returns= {
	name= "Der Fehlbetrag",
	episode= {
		[1]= "Ein Laster, den du kennst, bis zum Dach mit getrocknetem Schlamm verkrustet. „Der Vorschuss“, sagt der Beschaffer. „Er geht auf meine Rechnung.“ Die Wachen sind schon abgesprungen.",
		[2]= "Er wiegt das Mehl, schreibt eine Quittung und wird heiter. Nach dem Moor fragt er nicht; das steht nicht in seinen Büchern.",
		[3]= "In seiner Mappe sind vierzig Formulare mit Namen. Sie brennen gut.",
		[4]= "Sie schießen dir nicht nach. Die Patronen gehen auch auf seine Rechnung.",
		[5]= "Hinter dem Draht steht eine Baracke mit vierzig Pritschen, bezogen, und noch liegt niemand darin. Der Mann vom obersten Formular findet seinen Namen an einer davon und nimmt die Decke mit.",
	},
	choice= {
		[1]= "Das Mehl zurückgeben",
		[2]= "Das Mehl behalten",
		[3]= "Die Böschung hinunterspringen",
		[4]= "Den Mann vom obersten Formular holen und der Spur folgen",
	},
},
library_cart= {
	name= "Der Büchermann",
	episode= {
		[1]= "Ein alter Mann füttert sein Feuer mit Büchern, aber jedes liest er vorher zu Ende. Er liest langsam, und darum friert er.",
		[2]= "Er sucht dir eine Zeitschrift von denen aus, die als Nächste ins Feuer sollten. „Begnadigt“, sagt er.",
		[3]= "Ihr schafft einen kurzen Roman und zwei Erzählungen. Das letzte Buch legt er nicht ins Feuer. Er setzt sich darauf.",
	},
	choice= {
		[1]= "Ihm Brennholz geben",
		[2]= "Vorlesen, schneller",
		[3]= "Nicht stören",
	},
},
deserter_tank= {
	name= "Die Besatzung",
	episode= {
		[1]= "Der Turm eines eingesunkenen Panzers dreht sich dir nach. Am Rohr trocknen Windeln. „Halt“, sagt die Luke. „Hast du eine Batterie?“",
		[2]= "Drinnen geht eine Birne an, und eine Kinderstimme sagt „Oh“. Bezahlt wirst du aus dem Munitionsregal.",
		[3]= "„Bachstelzen“, seufzt die Luke. „Bis die flügge sind, sind wir nicht einsatzbereit. Behalt es für dich.“",
		[4]= "Der Strom reicht für eine Plattenseite. Dem Klang nach tanzen sie im Sitzen.",
	},
	choice= {
		[1]= "Eine Batterie hergeben",
		[2]= "Das Nest im Rohr erwähnen",
		[3]= "Anbieten, den Generator zu kurbeln",
	},
},
}
