return {
nameWithin= "small",
withState= "<name> (<state>)",
withPart= "<name> <state>",
broken= "fuori uso",
damaged= "da riparare",
empty= "da ricaricare",
emptied= "vuota",
discharged= "senza carica",
notFuel= "a secco",
starving= "ha fame",
working= "in funzione",
searching= "in giro",
dual_pistols= "coppia",
seedbag= "Semi (<name>)",
grow= "in crescita",
growDone= "da raccogliere",
fermentation= "fermenta",
fermentation_done= "tutto pronto",
fermentation_description_work= "Gorgoglia e odora di promesse. Non aprire prima del tempo.",
fermentation_description_done= "Ha fermentato, ha riposato e aspetta una tazza.",
brewAge= "Invecchiato:",
build= {
	name= "Cantiere",
	description= "Qui sorgerà quello che hai in mente. Per ora ci sono picchetti e spago.",
},
crop= "Pianta",
cropOf= "Pianta: <name>",
xp_instant_text= "Dà subito <num> di esperienza.",
newYear= "Buon anno!",
happyNewYear= "Buon Natale!",
fire= "Fuoco",
fuel= {
	name= "Carburante",
},
car= {
	name= "Auto",
},
crowbar= {
	name= "Piede di porco",
},
glue= {
	name= "Colla",
},
shell= {
	name= "Bossolo",
},
skeleton= {
	name= "Scheletro",
},
raw_meat= {
	name= "Carne cruda",
},
firearm= {
	name= "Arma da fuoco",
},
}
