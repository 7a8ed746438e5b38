return {
nameWithin= "capital",
withState= "<name> (<state>)",
withPart= "<name> <state>",
broken= "kaputt",
damaged= "beschädigt",
empty= "leer",
emptied= "leer",
discharged= "entladen",
notFuel= "leer",
starving= "hungert",
working= "bei der Arbeit",
searching= "auf der Suche",
dual_pistols= "Paar",
seedbag= "Saatgut (<name>)",
grow= "wächst",
growDone= "reif",
fermentation= "gärt",
fermentation_done= "fertig",
fermentation_description_work= "Es gluckert und riecht nach Versprechungen. Nicht vor der Zeit öffnen.",
fermentation_description_done= "Ausgegoren, geklärt und wartet auf einen Becher.",
brewAge= "Gereift:",
build= {
	name= "Baustelle",
	description= "Hier wird stehen, was du dir vorstellst. Vorerst sind es Pflöcke und Schnur.",
},
crop= "Pflanzen",
cropOf= "<name> pflanzen",
xp_instant_text= "Gibt sofort <num> Erfahrung.",
newYear= "Frohes neues Jahr!",
happyNewYear= "Guten Rutsch!",
fire= "Feuer",
fuel= {
	name= "Treibstoff",
},
car= {
	name= "Auto",
},
crowbar= {
	name= "Brecheisen",
},
glue= {
	name= "Leim",
},
shell= {
	name= "Patronenhülse",
},
skeleton= {
	name= "Skelett",
},
raw_meat= {
	name= "Rohes Fleisch",
},
firearm= {
	name= "Schusswaffe",
},
}
