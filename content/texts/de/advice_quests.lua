return {
quests= {
	advice_radiation= {
		name= "Eisengeschmack",
		"Im Mund schmeckt es nach Münzen, und Hunger hast du keinen. Das Plakat im Aufenthaltsraum riet, den Vorgesetzten zu verständigen. Verlass den verseuchten Boden und bring deine Strahlung unter 30.",
		"Schon leichter. Der Rest sitzt in Kleidern und Haaren: Wasch dich mit Seife, trink Moosbeersaft. Die Strahlung muss unter 10.",
		"Das Essen schmeckt wieder. Setz die Maske nächstes Mal vorher auf, nicht nachher.",
		hint= {[1]= "Reinigungssud, Dekorporant oder Strahlentabletten helfen. Wodka auch, aber der hat eigene Pläne."},
	},
	advice_trauma= {
		name= "Von allein heilt das nicht",
		"In solchen Fällen sagte Nina: „Zeig her.“ Du sagtest: „Wird schon.“ Jetzt gibt es keinen, dem du es zeigen könntest, also such zwei Verbände.",
		"Die Verbände hast du. Sieh bei deinen Leiden nach, wähle die Verletzung und behandle sie, bis sie heilt. Schlaf gehört zur Behandlung.",
		"Es ist verheilt. Vor schlechtem Wetter wird es ziehen, aber das Wetter kennst du sowieso.",
		hint= {[1]= "Apotheken und Krankenhäuser haben Verbände. In Siedlungen behandelt dich der Sanitäter gegen Bezahlung."},
	},
},
}
