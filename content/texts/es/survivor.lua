return {
-- The body: what the top bar and the rest screen say of it
hp= "Salud",
food= "Comida",
water= "Agua",
energy= "Energía",
radiation= "Radiación",
light= "Luz",
stateDescription= {
	hp= "Cuando se acaba la salud, te acabas tú. La recuperas mientras duermes, a cambio de comida y agua.",
	food= "Un estómago vacío la toma contigo. El hambre lleva su paso, hagas lo que hagas.",
	water= "El agua se agota el doble de rápido que la comida. Hiérvela antes de fiarte.",
	energy= "El camino, los registros y el trabajo gastan energía. El descanso la devuelve.",
},
effectPerHour= "Por hora",
impact= "Coste",

night= "Noche",
morning= "Mañana",
dayTime= "Día",
evening= "Tarde",

-- Rest
resting= "Descanso",
fallSleepPopUp= "Se te cierran los ojos",
restPopUp= "Has descansado. El país sigue igual.",

-- Death
defaultDeath= "Has muerto",
youdied= "Aquí acabó todo",
death_title= "Has muerto",
death_cause= {battle= "Has caído en combate.", thirst= "Has muerto de sed.", hunger= "Has muerto de hambre.", body= "Tu cuerpo no ha aguantado."},
barQuest= {
	exp_recovery= {
		name= "Segundo aliento",
		text= "Te encontraron en la cuneta, ya frío. Y vas y abres los ojos. Las manos aún no obedecen y tienes la cabeza vacía. Aguanta dos días sin perder fuerzas y recuperarás buena parte.",
	},
},
youGotNewChance= "Alguien te arrastró hasta una hoguera y se fue sin decir su nombre. Levanta.",
level_loss= "Morir tiene un precio: ahora tu nivel es <num>.",
lossItemsTitle= "Te han robado",
lossItemsText= "En tu ausencia, alguien pasó por el alijo a cobrarse una vieja deuda. Falta",
newQuest= "Nueva misión",

-- On the way
console= {
	stopWater= "Agua delante. No se puede vadear.",
	stopLand= "Tierra delante. Desde aquí, a pie.",
	notRepair= "Nada que reparar",
},
notFuelTransport= "El depósito está vacío. Busca gasolina o deja el vehículo y sigue a pie.",
iNotGo= "La carga no te deja dar un paso. Suelta algo.",
warning_overload= {
	title= "Mucha carga",
	text= "Llevas más de lo que aguantas: vas tres veces más lento y te cansas antes. Deja algo o busca con qué acarrearlo.",
},
warning_overload2= {
	title= "Ni un paso",
	text= "Con esta carga no llegarás lejos. Ni cerca. Deja lo que sobre en un alijo: te esperará.",
},
warning_death= "Tu salud ha bajado de <num>. Un tropiezo más y no quedará quien lo lamente. Véndate, come, duerme.",
warningList= {
	exhaustion= "No puedes más. Necesitas descansar.",
},
notEnoughEnergy= "Falta energía",
haveNotItem= "No tienes",
dialog= {
	search_dark= {
		title= "No te ves ni las manos. Necesitas luz, o que amanezca.",
	},
	closed_buy= {
		title= "No disponible",
	},
	cityOver= {
		title= "Ciudad",
	},
	fight= {
		title= "Combate",
	},
	premium= {
		title= "Confirma",
	},
},

-- Radiation
rad_disease_text= "Llevas más de <num> roentgens. Sal de la zona contaminada, busca medicinas: no se pasará solo.",
rad_disease1_text= "La boca te sabe a hierro y el desayuno quiere salir.",
rad_disease2_text= "El pelo se queda en la gorra, las encías sangran, las piernas son de trapo.",
rad_disease3_text= "La piel se cae a tiras. Ya cuentas las horas, y el contador Geiger cuenta más deprisa.",
hightRadiationLevel= "Con esa dosis no te dejarán subir.",

-- Statistics of a life
events= {
	exp= "Experiencia",
},
ap_max= "Máximo",
perkPoints= "Puntos de habilidad",
visitedCities= "Ciudades registradas",
searchedLocations= "Edificios registrados: <num>",
trauma_received= "Lesiones sufridas",
diseases_received= "Enfermedades pasadas",
kills= "Abatidos",
statisticCategory= {
	animal= "Fieras",
	human= "Personas",
	mutant= "Mutantes",
	machine= "Máquinas",
	season= "Visitas festivas",
	other= "Otros",
},

-- Level and skills
new_level= "Nuevo nivel",
levelupMessage= "Nivel <level>",
newReceiptAvailable= "Has descubierto cómo hacer",
newPerkAvailable= "Puedes aprender una habilidad ",
perk= "Habilidad",
perks= "Habilidades",
perkNeedLevel= "Las habilidades llegan con los niveles. Por ahora solo te enseña el hambre.",
selectPerk= "Aprender",
cancelPerk= "Olvidar",
confirmCancelPerk= "Olvidarás un grado de esta habilidad y recuperarás el punto.",
confirmRefreshPerks= "¿Ver qué más se puede aprender?",
iNotHaveCaps= "Faltan chapas. ¿Ver de dónde salen?",
shop= "Tienda",
}
