return {
after_forecast= {
	name= "El tiempo",
	episode= {
		[1]= "Te despierta una voz. En una cabaña junto a la carretera un receptor habla solo: «Viento del noroeste, fresco. Visibilidad buena». Una pausa, justo lo que debe durar. «Papá, si me oyes, ahí va a llover. Cambio y corto».",
		[2]= "Un clic. «Recibido», dice el receptor, muy tranquilo. Y luego, más lejos del micrófono: «¡Mamá! ¡Ya se ha levantado!».",
		[3]= "Al poco rato llueve a cántaros. Eres el único seco de la carretera, y la gente pregunta cómo lo sabías.",
	},
	choice= {
		[1]= "Pulsar la tecla",
		[2]= "Ponerse el abrigo",
	},
},
after_needle= {
	name= "Remangados",
	episode= {
		[1]= "En el cruce hay una cola de gente con las mangas subidas. Un niño de diez años tiene una aguja, un cristal y una copia de la página y media. El copista fue concienzudo: después de los tiempos de secado viene la receta de las setas en conserva.",
		[2]= "El niño levanta tu gota de sangre a la luz y cuenta en voz alta. «Eres de los fuertes —dice—. Da para cuarenta». Te dan una seta.",
		[3]= "Un cuatro se ha vuelto un nueve. El niño lo corrige y te pregunta cómo lo sabes. Dices que tienes buena memoria para los números. Más atrás en la cola corrigen otras seis copias.",
		[4]= "«¿El último?». «Yo». Es la primera cola en siete años en la que dan algo y después no falta nadie.",
	},
	choice= {
		[1]= "Remangarse",
		[2]= "Repasar las cifras",
		[3]= "Ponerse a la cola",
	},
},
after_quota= {
	name= "El martes",
	episode= {
		[1]= "Un camión te adelanta, frena y da marcha atrás. Lleva los faros encendidos; ahora se puede. «Te toca el martes —dice el conductor—. Sube, que tu brazo va a llegar tarde».",
		[2]= "Antes el conductor tiene que repartir harina. Al final has visto cuatro aldeas y estás otra vez donde subiste, descansado y bien informado.",
		[3]= "«Tu pase no caduca —reconoce el conductor—. Tus botas sí». Te lanza un manojo de cordones y va un rato a tu lado, por hacer compañía.",
	},
	choice= {
		[1]= "Subir",
		[2]= "Decir que irás a pie",
	},
},
after_drowned= {
	name= "Una anotación",
	episode= {
		[1]= "«No puedo dejarte pasar —dice el escribiente de la barrera—. Te ahogaste». Te enseña la anotación. Están el día, la lancha y el tiempo que hacía, y todo es correcto.",
		[2]= "«¿Y quién lo firmaría?». Se lo piensa. «Pasa por un lado —dice—. A la izquierda no miro. Mi mujer está en la otra lista».",
		[3]= "El escribiente pasa hojas hacia atrás hasta el reglamento. «Los ahogados —lee en voz alta, sorprendido— no necesitan pase». Levanta la barrera y anota que ha sido el viento.",
	},
	choice= {
		[1]= "Pedirle que lo corrija",
		[2]= "Decir que los ahogados no necesitan pase",
	},
},
}
