return {
weather_observer= {
	name= "La observación",
	episode= {
		[1]= "Una anciana lee los instrumentos de una garita meteorológica. El transmisor lleva siete años muerto, pero el registro no tiene huecos. La veleta se ha atascado, y ella ya no está para subir al mástil.",
		[2]= "La veleta gira. «Noroeste —dice la anciana—. Es lo que venía poniendo».",
		[3]= "Desatascas la veleta, y al bajar se rompe un peldaño. La anciana lo apunta en «fenómenos inusuales».",
		[4]= "La anciana encuentra la página. «Noche, cuatro bajo cero. Tren hacia el sur, sin luces. En un vagón cantan. Visibilidad buena».",
		[5]= "La anciana te hace firmar que has recibido el pronóstico. El tuyo es el primer nombre de la página.",
	},
	choice= {
		[1]= "Subir",
		[2]= "Preguntar por el otoño del ochenta y tres",
		[3]= "Dejarla trabajar",
		[4]= "Pedir el pronóstico",
	},
	forecast= "Viento del noroeste, moderado. Cubierto, con lluvia a ratos. Desde la primera nieve, heladas hasta primavera. Se aconseja a quienes vayan de camino que lleven leña.",
},
beached_whale= {
	name= "La ballena",
	episode= {
		[1]= "En el bajío hay una ballena, y lleva ya días. Tiene el costado hinchado y cruje un poco. Las gaviotas están bastante apartadas, esperando algo.",
		[2]= "Bajo la piel la grasa tiene un palmo. No se puede comer sin taparse la nariz, pero arde con llama constante.",
		[3]= "La ballena echa el aire por última vez, durante unos tres minutos. Después ya se puede con las manos.",
		[4]= "Ahora sabes a qué esperaban las gaviotas. Te lavas en el mar.",
	},
	choice= {
		[1]= "Cortar desde la cola, poco a poco",
		[2]= "Pinchar el costado con un palo",
		[3]= "Hacer como las gaviotas",
	},
},
herder_count= {
	name= "El rebaño del Estado",
	episode= {
		[1]= "Un pastor lleva cuarenta renos. Uno cojea. «Habría que sacrificarlo —dice—, pero son de la granja estatal. Para eso hace falta un acta y dos firmas. Y solo estoy yo».",
		[2]= "El pastor se guarda el acta en el abrigo con las demás. Al técnico ganadero le corresponde una paletilla.",
		[3]= "En la pezuña había un trozo de alambre. O sea que no hay carne para ninguno. El pastor pregunta hacia dónde vas.",
		[4]= "«Lo sé —dice—. Pero si son míos, para primavera me los habré comido».",
	},
	choice= {
		[1]= "Firmar como técnico ganadero",
		[2]= "Mirarle la pata y vendarla",
		[3]= "Decirle que no hay granja estatal",
	},
},
herder_sledge= {
	name= "El trineo",
	episode= {
		[1]= "Te adelanta un tiro de renos. El de cabeza se resiente de una pata. «Te han concedido una prima —dice el pastor—. La he tramitado yo. Elige».",
		[2]= "Firmas la hoja. Por encima de tu nombre solo constan los lobos, con signo menos.",
		[3]= "El pastor te da de comer y se queda al lado mientras duermes. Hacía mucho que nadie hacía guardia por ti.",
	},
	choice= {
		[1]= "Coger las pieles",
		[2]= "Pedir dormir en el trineo",
	},
},
horned_mine= {
	name= "La de los cuernos",
	episode= {
		[1]= "El oleaje hace rodar una mina marina por los guijarros. En el cable se le ha enredado una red, y en la red colean peces.",
		[2]= "Siete segundos por pez. Al cuarto te das cuenta de que cuentas en voz alta, y lo dejas ahí.",
		[3]= "Una ola llega fuera de turno. La mina te pasa por encima del pie, da con un cuerno en una piedra y no hace nada.",
		[4]= "Dentro de la mina hay arena y una placa que dice «Prácticas». Aun así te tiemblan las manos hasta la noche.",
	},
	choice= {
		[1]= "Sacar los peces entre ola y ola",
		[2]= "Esperar a la bajamar y abrirla",
		[3]= "Ponerse tras el cabo",
	},
},
bus_stop= {
	name= "La parada de autobús",
	episode= {
		[1]= "En una parada de autobús hay un viejo con una maleta. «No te pongas en la calzada», dice. Por la calzada crece un abedul.",
		[2]= "«No soy tonto —dice al cabo de una hora—. Es que en casa mi mujer está por todas partes, y aquí no nos sentamos nunca».",
		[3]= "«Entre semana no», concede. «¿Y hoy qué es?». No lo sabes.",
		[4]= "El viejo te hace pasar a ti primero. Saca un tarro y las agujas de su mujer. «Llévatelas. Están ahí sin más».",
	},
	choice= {
		[1]= "Sentarse a esperar con él",
		[2]= "Decirle que el autobús no viene",
		[3]= "Llevarle la maleta a casa",
		[4]= "Despedirse",
	},
},
sailor_walk= {
	name= "El marinero",
	episode= {
		[1]= "Un hombre con chaquetón de marino viene hacia ti, blanco como un brote de patata. Ha pasado siete años en una base subterránea y salió ayer. «¿Quién ganó?», pregunta.",
		[2]= "El marinero mira la tundra a su alrededor y asiente. Te da sus raciones. Si hemos ganado, en la ciudad le darán de comer.",
		[3]= "El marinero lo escucha de pie. Luego pregunta qué setas se pueden comer, y se lo apunta en la palma.",
		[4]= "El marinero bebe, y te mira, mira tus botas, mira la carretera. No vuelve a preguntar.",
	},
	choice= {
		[1]= "Decir: «Nosotros»",
		[2]= "Contarle la verdad",
		[3]= "Darle agua primero",
	},
},
cloudberry_bog= {
	name= "El arandanal",
	episode= {
		[1]= "Más allá de una franja de musgo verde vivo los matojos están rojos de arándanos. A medio camino hay un cubo, lleno. Al dueño no se lo ve.",
		[2]= "El musgo se mueve, pero aguanta. Junto al cubo flota una gorra. Dejas el cubo donde está, para el siguiente.",
		[3]= "Tiras del cubo por el asa. Algo de abajo tarda en soltarlo.",
		[4]= "Hasta el pecho, de golpe. Tardas una hora en salir, y después te quedas mucho rato mirando el cubo.",
	},
	choice= {
		[1]= "Poner una pasarela",
		[2]= "Reptar hasta el cubo",
		[3]= "Ir por los pinos enanos",
		[4]= "Pasar sin arándanos",
	},
},
first_dogs= {
	name= "Compañía",
	episode= {
		[1]= "Dos perros te siguen desde la mañana. Cuando te paras, se sientan. Cada vez más cerca.",
		[2]= "Uno de los perros lleva un trozo de cuerda. La ató un dueño, con una lazada para que no rozara.",
		[3]= "La cuestión de a quién le toca qué hueso tiene ocupados a los perros el resto del día.",
		[4]= "En un mojón los perros se quedan atrás. Parece que su ronda acaba aquí.",
	},
	choice= {
		[1]= "Plantarles cara mientras elijas tú el terreno",
		[2]= "Tirar un hueso grande y uno pequeño",
		[3]= "Seguir andando sin parar",
	},
},
road_hut= {
	name= "La cabaña de los tramperos",
	episode= {
		[1]= "La puerta está calzada con una estaca. En la mesa, cerillas, sal y grano, y en la pared, con carbón: «Coge una cosa, deja otra». Debajo hay una columna de rayas.",
		[2]= "Dejas la yesca puesta para que prenda con una sola cerilla y una mano entumecida. Añades una raya.",
		[3]= "Las tablillas quedan torcidas, pero la gotera para. Añades una raya.",
		[4]= "No te ve nadie. Dejas la puerta calzada como estaba.",
	},
	choice= {
		[1]= "Comer, y dejar leña",
		[2]= "Comer, y remendar el tejado",
		[3]= "Cogerlo todo",
	},
},
drift_timber= {
	name= "La cruz",
	episode= {
		[1]= "En un alto pelado hay una cruz de marineros tres veces más alta que tú, la única madera en un día de camino. Está inclinada. Alguien probó el hacha en la base y desistió.",
		[2]= "Bajo las piedras hay una lata que dice «Para quien la enderece». Según las fechas de la tapa eres el quinto en doscientos años.",
		[3]= "Una leña excelente. Más adelante te vuelves para tomar una referencia, y no hay de qué tomarla.",
		[4]= "El travesaño inclinado tiene el extremo alto hacia el norte. Tú vas hacia el otro lado.",
	},
	choice= {
		[1]= "Enderezarla y calzarla con piedras",
		[2]= "Acabar el corte",
		[3]= "Ver adónde apunta",
	},
},
warm_beacon= {
	name= "Un sitio caliente",
	episode= {
		[1]= "Junto a una baliza hay un bidón con aletas, y a su alrededor la tierra está seca y caliente. Un vagabundo se tuesta apoyado en él. «Siéntate —dice—. Van dos semanas, y nunca pide leña».",
		[2]= "El vagabundo pelea, luego vomita, luego escucha. Tú hacías el mantenimiento de estos cacharros.",
		[3]= "El vagabundo viene al humo. Con una hoguera, al fin y al cabo, hay algo que mirar.",
		[4]= "Sabes lo que es; hacías el mantenimiento de otros iguales. Pero qué bien sienta en la espalda.",
	},
	choice= {
		[1]= "Apartarlo a rastras",
		[2]= "Encender una hoguera bien lejos y llamarlo",
		[3]= "Calentarse un minuto",
		[4]= "Gritarle lo que es e irse",
	},
},
}
