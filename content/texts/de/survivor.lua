return {
-- The body: what the top bar and the rest screen say of it
hp= "Gesundheit",
food= "Nahrung",
water= "Wasser",
energy= "Kraft",
radiation= "Strahlung",
light= "Licht",
stateDescription= {
	hp= "Ist die Gesundheit am Ende, bist du es auch. Sie erholt sich, solange du zu zehren hast und nichts an dir zehrt.",
	food= "Ein leerer Magen nimmt sich als Nächstes dich vor. Je härter die Arbeit, desto eher der Hunger.",
	water= "Ohne Wasser hältst du ein Drittel so lange durch wie ohne Essen. Erst abkochen, dann vertrauen.",
	energy= "Weg, Suche und Arbeit kosten Kraft. Nur Ruhe gibt sie zurück.",
},
effectPerHour= "Pro Stunde",
impact= "Kosten",

night= "Nacht",
morning= "Morgen",
dayTime= "Tag",
evening= "Abend",

-- Rest
resting= "Rast",
fallSleepPopUp= "Dir fallen die Augen zu",
restPopUp= "Du bist ausgeruht. Das Land ist noch dasselbe.",

-- Death
defaultDeath= "Du bist gestorben",
youdied= "Hier war Schluss",
death_title= "Du bist tot",
barQuest= {
	exp_recovery= {
		name= "Zweite Luft",
		text= "Man fand dich kalt am Straßenrand. Und dann machst du einfach die Augen auf. Die Hände gehorchen noch nicht, der Kopf ist leer. Bleib zwei Tage am Leben und bei Kräften, dann kommt vieles zurück.",
	},
},
youGotNewChance= "Jemand hat dich an ein Feuer geschleppt und keinen Namen hinterlassen. Steh auf.",
level_loss= "Sterben hat seinen Preis: Du bist jetzt auf Stufe <num>.",
lossItemsTitle= "Du wurdest bestohlen",
lossItemsText= "Während du fort warst, hat jemand im Versteck eine alte Schuld eingetrieben. Es fehlt",
newQuest= "Neue Aufgabe",

-- On the way
console= {
	stopWater= "Wasser voraus. Zu tief zum Waten.",
	stopLand= "Land voraus. Ab hier zu Fuß.",
	notRepair= "Nichts zu reparieren",
},
notFuelTransport= "Der Tank ist leer.",
iNotGo= "Mit der Last schaffst du keinen Schritt. Lass etwas zurück.",
warning_overload= {
	title= "Schwere Last",
	text= "Du trägst zu viel: Du gehst dreimal langsamer und ermüdest eher. Lass etwas zurück oder finde ein Gefährt.",
},
warning_overload2= {
	title= "Festgenagelt",
	text= "Mit dieser Last kommst du nicht weit. Genauer: nirgendwohin. Lass den Rest in einem Versteck, er wartet auf dich.",
},
warning_death= "Deine Gesundheit liegt unter <num>. Noch einmal Pech, und es ist keiner mehr da, der es bereut. Verbinden, essen, ausschlafen.",
warningList= {
	exhaustion= "Du bist erschöpft. Du brauchst Ruhe.",
},
notEnoughEnergy= "Zu wenig Kraft",
haveNotItem= "Dir fehlt",
dialog= {
	search_dark= {
		title= "Du siehst die Hand vor Augen nicht. Du brauchst Licht oder den Morgen.",
	},
	closed_buy= {
		title= "Nicht verfügbar",
	},
	cityOver= {
		title= "Stadt",
	},
	fight= {
		title= "Kampf",
	},
	premium= {
		title= "Bitte bestätigen",
	},
},

-- Radiation
rad_disease_text= "Du hast über <num> Röntgen abbekommen. Verlass den verseuchten Boden, trink sauberes Wasser, such Medizin: Von selbst vergeht das nicht.",
rad_disease1_text= "Im Mund schmeckt es nach Eisen, und das Frühstück will hinaus.",
rad_disease2_text= "Die Haare bleiben in der Mütze, das Zahnfleisch blutet, die Beine sind Watte.",
rad_disease3_text= "Die Haut löst sich in Streifen. Du zählst nur noch Stunden, und der Geigerzähler zählt schneller.",
hightRadiationLevel= "Mit so einer Dosis lässt man dich nicht an Bord.",

-- Statistics of a life
events= {
	exp= "Erfahrung",
},
ap_max= "Maximum",
perkPoints= "Talentpunkte",
visitedCities= "Städte durchsucht",
searchedLocations= "Gebäude durchsucht: <num>",
trauma_received= "Verletzungen",
diseases_received= "Krankheiten überstanden",
kills= "Getötet",
statisticCategory= {
	animal= "Tiere",
	human= "Menschen",
	mutant= "Mutanten",
	machine= "Maschinen",
	season= "Festgäste",
	other= "Sonstige",
},

-- Level and skills
new_level= "Neue Stufe",
levelupMessage= "Stufe <level>",
newReceiptAvailable= "Das kannst du jetzt herstellen",
newPerkAvailable= "Du kannst ein Talent lernen ",
perk= "Talent",
perks= "Talente",
perkNeedLevel= "Talente kommen mit den Stufen. Vorerst lehrt dich nur der Hunger.",
selectPerk= "Talent lernen",
cancelPerk= "Talent verlernen",
confirmCancelPerk= "Du verlernst einen Rang dieses Talents und erhältst den Punkt zurück.",
confirmRefreshPerks= "Nachsehen, was es sonst zu lernen gibt?",
iNotHaveCaps= "Zu wenig Kronkorken. Zum Laden?",
shop= "Laden",
}
