return {
-- Settlements and their people
npc= {
	default= {
		name= {"Comerciante", "Artesano"},
		episode= {
			[1001]= "La puerta chirría y te deja pasar. Humo, perros, miradas desconocidas. Aquí vive gente.",
			[1002]= "«Mira, elige, cambia. Las zarpas, lejos del género».",
			[1003]= "«Tú pones el material; yo, las manos. ¿Qué hacemos?».",
			[1004]= "Compran:",
			[1005]= "Fabrican:",
			[1006]= "«¿Qué quieres?».",
		},
		choice= {
			[1001]= "Echar un vistazo y hablar",
			[1002]= "Ir a ver al jefe",
			[1003]= "Ir al comerciante",
			[1004]= "Pedir una cama",
			[1005]= "Irse",
			[1006]= "—Hasta otra.",
		},
	},
	ignat= {
		name= "Ignat",
		choice= {
			[5]= "«¿Qué quieres?».",
		},
	},
},
findPerson= "¿A quién quieres ver?",
nurse= "Médico",
conductor= "Revisor",
buyer= "Comprador",
workshop= "Taller",
baseQuests= "Trabajo",
wheelOfFortune= "Rueda de la fortuna",
renewalBase= "Género nuevo",
renewalBaseConfirm= "¿Meter prisa a los carros? El género y los encargos se renovarán al momento.",
baseUpdateNeedInternet= "Sin conexión no hay repartos.",
not_enough_reputation= "Aquí apenas te conocen.",
outsider= "Forastero",
newbie= "Recién llegado",
friend= "De los nuestros",
respected= "Respetado",
authority= "Autoridad",
legend= "Leyenda",

-- The bar
barman_text= "«Hay trabajos que no se hacen solos. Elige».",
renewalQuest= "Tablón lleno en",
allQuestAvailable= "El tablón está lleno",
haveToMuchQuests= "Acaba antes lo que has aceptado.",
needDecorateSpruce= "Antes, adorna el árbol.",
needLevel= "Necesitas nivel",

-- Trade, workshop, medic and train
production= "Hacer",
ubgrade= "Mejorar",
research= "Investigar",
researchProgress= "Investigación",
needWorkshopLevel= "Necesita un taller de nivel <num>",
restoreHealth= "Remendarme",
removeRadiation= "Eliminar la radiación",
healAllDiseas= "Curarlo todo",
route= "Ruta",
cargo= "Carga",
letsGo= "Al tren",
baseBid= "Apuesta",
baseWin= "Premio",
wheelGirl= {
	idle= {
		"Dale, cariño. A la rueda le da igual quién seas.",
		"Hoy la fortuna está sobria. No pasa a menudo.",
		"Las chapas no crían en el bolsillo.",
		"Quédate ahí y piénsalo. O no, que es más divertido.",
	},
	spin= {"¡Allá va!", "No respires.", "Espera, espera…"},
	win1= {
		"En paz. Llámalo victoria.",
		"Como vino, se queda.",
		"La rueda se acuerda de ti.",
		"Nadie gana, nadie llora.",
	},
	win2= {
		"¡Doble! Ya hay cena.",
		"No está mal para empezar.",
		"¿Ves? Te lo dije.",
		"Cógelo, que se enfría.",
	},
	win3= {"Triple. Esta noche alguien duerme en cama.", "Uy. Me gustas.", "¿Otra?"},
	win5= {
		"¡Por cinco! Ahí fuera no hagas ruido con el bolsillo.",
		"¿Dónde estabas ayer, suertudo?",
		"La rueda chirría de envidia.",
	},
	win10= {"¡Diez! No recuerdo el último."},
	win20= {"Veinte. Voy a mirar si está rota.", "¿Tú y la rueda tenéis algo?"},
	win30= {"¡Treinta! El jefe me despide."},
	win50= {"Cincuenta. Cerramos.", "Cásate conmigo."},
},

-- Shared by all tasks
quests= {
	common_complite= "Ya tengo todo lo que hacía falta. Hora de volver a por la recompensa.",
},
embaLabLevelHint= "«Con este equipo no puedo avanzar más. Lleve la investigación al nivel <num>».",

-- Guests of the New Year
monopolistSanta= "Abuelo monopolista",
caveSanta= "Abuelo cavernícola",
bearSanta= "Abuelo oso",
cyberSanta= "Ciberabuelo",
}
