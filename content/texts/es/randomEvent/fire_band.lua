return {
fire_band= {
	name= "La banda de los bomberos",
	episode= {
		[1]= "En la habitación más grande, bajo una hilera de cascos de bombero, un hombre con gorra de director de banda dirige sillas vacías. Golpea el atril. «Clarinete, otra vez antes de tiempo». Luego, sin volverse: «Tres de ellos viven en esta ciudad. Nadie les ha dado permiso para faltar».",
		[2]= "Escuchas los silencios. Al cabo de una hora sabes dónde entra el tambor, y lo echas de menos.",
		[3]= "Tres partituras, planchadas. «El ensayo es a las seis —dice—. Desde el ochenta y tres es a las seis».",
		[4]= "El director asiente, vuelve a la primera página y golpea el atril. Las sillas, por lo visto, están listas.",
		[5]= "Tocan con lo que hay. El director marca cada silencio hasta el final, y donde falta alguien nadie se da prisa.",
		[6]= "Es la marcha con la que se salía a los incendios. En el tercer compás el clarinete se equivoca, y por un momento la batuta se queda en el aire. Ahí se equivocaba siempre el padre de la niña. El director pasa la página.",
		[7]= "En la silla del clarinete hay un cojín. «La niña quedaría demasiado baja», dice el director sin volverse.",
	},
	choice= {
		[1]= "Repartir las partituras",
		[2]= "Sentarse a escuchar",
		[3]= "Cerrar la puerta sin ruido",
		[4]= "Decir que no viene nadie",
		[5]= "Empezar con los que han venido",
		[6]= "Empezar",
		[7]= "Ir a por los demás",
	},
},
band_player= {
	name= "El músico",
	episode= {
		[1]= "La tuba hace de tubo de la estufa y tira de maravilla. Su dueño está sentado debajo con botas de fieltro. «Si voy, me hielo», dice.",
		[2]= "El tambor se quedó sordo el día que callaron las sirenas. Marca la marcha con dos cucharas, y la marca bien. Te devuelve la partitura: no va a oír cuándo entrar.",
		[3]= "El clarinetista murió hace dos inviernos. Su hija tiene once años y se sabe la parte de oírla a través de la pared, fallos incluidos. El clarinete es más largo que sus brazos.",
		[4]= "El músico lleva la tuba bajo el brazo, con la campana hacia abajo, y va dejando un reguero de hollín.",
		[5]= "El sordo mira la hoja un buen rato. «Conque para eso es la batuta», le dice a todo el edificio, y alarga el brazo hacia lo alto del armario a por el tambor.",
		[6]= "Antes la niña te pide que golpees la pared, tres veces. Así la avisaba su padre de que empezaba.",
	},
	choice= {
		[1]= "Ponerle un tubo de verdad",
		[2]= "Decirle que solo falta él",
		[3]= "Escribir en la partitura: «Mira la batuta»",
		[4]= "Pedirle que venga",
		[5]= "Hasta las seis, entonces",
		[6]= "Decir que lo han dejado para el jueves",
	},
},
}
