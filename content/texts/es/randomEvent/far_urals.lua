return {
stone_cutter= {
	name= "El cantero",
	episode= {
		[1]= "En una vieja explotación un hombre talla lápidas de malaquita. Las letras son perfectas, pero no sabe leer y las copia de las latas. Hasta ahora no se ha quejado ningún cliente.",
		[2]= "La primera lápida dice «Espadines»; la segunda, «Calidad extra». El cantero se queda callado un buen rato. «La segunda la dejamos —dice—. Es mi madre».",
		[3]= "El cantero se ruboriza y te da dos piedras de afilar. Las dos llevan una preciosa inscripción: «Peso neto».",
		[4]= "Lo primero que talla el cantero es su propio nombre, y le sorprende lo corto que es. Te da un broche en el que trabajó tres años sin saber para quién era.",
	},
	choice= {
		[1]= "Leérselas en voz alta",
		[2]= "Elogiar el trabajo",
		[3]= "Enseñarle las letras",
		[4]= "Dejarle un libro de texto",
		[5]= "Dejarlo a lo suyo",
	},
},
ropeway= {
	name= "El teleférico",
	episode= {
		[1]= "Sobre el desfiladero cuelga el teleférico de una mina. Una vagoneta está parada a medio camino, y asoma la esquina de una caja verde. El freno del torno está agarrotado.",
		[2]= "En la caja hay cargas y una muestra de mineral. En el fondo de la vagoneta está grabado: «La parada no es culpa mía», con fecha y firma.",
		[3]= "Solo puedes traerte lo que cabe en el abrigo. Después hay que enderezarte los dedos de uno en uno.",
		[4]= "El cable se te gira en las manos. Resulta que abajo hay un abeto, y lo recorres de arriba abajo.",
	},
	choice= {
		[1]= "Soltar el freno",
		[2]= "Ir por el cable con cuerda",
		[3]= "Ir por el cable sin más",
		[4]= "Dejarla colgada",
	},
},
closed_river= {
	name= "El río cercado",
	episode= {
		[1]= "A lo largo del arroyo corre una alambrada, oxidada desde los cincuenta. Una mujer aclara ropa. «Nosotros lo tuvimos antes que los demás —dice—. Al menos sabemos qué hacer».",
		[2]= "La mujer te enseña por el camino: no hervir huesos, no coger setas, dormir en alto. En casa te da a beber una cosa negra. De su clase del colegio solo queda ella, y ya era así antes de la guerra.",
		[3]= "Nunca habías visto bayas tan grandes. Nadie las ha tocado en cuarenta años.",
	},
	choice= {
		[2]= "Llevarle la cesta a casa",
		[3]= "Atajar por el prado inundable",
		[4]= "No acercarse al río",
	},
},
burning_heap= {
	name= "La escombrera",
	episode= {
		[1]= "La escombrera arde por dentro, y en su ladera caliente han puesto un huerto. La dueña anda entre los bancales sobre tablas. Su cabra se ha salido y está en una costra que ha empezado a humear.",
		[2]= "La cabra vuelve a su paso. Detrás se hunde un trozo de ladera del tamaño de una habitación. Te cargan de pepinos.",
		[3]= "El brazo se te mete en la costra hasta el codo. La cabra sale sola, trepándote por la espalda.",
		[4]= "La dueña te apaga las manos a manotazos. Luego dice que puedes coger carbón, y va a mover las tablas.",
	},
	choice= {
		[1]= "Tentarla con sal",
		[2]= "Arrastrarse a por la cabra",
		[3]= "Apartar a la mujer del borde",
	},
},
numbered_town= {
	name= "La ciudad sin nombre",
	episode= {
		[1]= "Una barrera en el bosque y, detrás, una ciudad que no está en el mapa. Un sargento con el uniforme planchado saca una hoja de papel. Entrar no puedes, pero los vecinos han reunido unas preguntas.",
		[2]= "¿Moscú? No. ¿Leningrado? No. ¿Deben esperar relevo? El sargento traza cuarenta rayas y te pide que firmes.",
		[3]= "El sargento se va corriendo con la hoja y olvida bajar la barrera. Pronto, tras los árboles, arranca una banda de música. Te traen la ración de fiesta.",
	},
	choice= {
		[1]= "Contestar la verdad",
		[2]= "Decir que la cosa va mejorando",
		[3]= "Decir que tú tampoco eres de aquí",
	},
},
physicists_cart= {
	name= "Los colonos",
	episode= {
		[1]= "Una caravana: carros con ruedas de avión y todos los carreteros con gafas. Un sargento conocido te saluda. Después de tus rayas la ciudad apagó el reactor y votó.",
		[2]= "Dos doctores en ciencias apuntan qué lado de la semilla va hacia arriba. Pagan con lo que les sobra.",
		[3]= "Las colleras están puestas del revés, según los cálculos. Los caballos te miran marchar.",
		[4]= "«Han muerto once por el camino —dice el sargento—. Han nacido dos. Allí no nacía nadie».",
	},
	choice= {
		[1]= "Enseñarles a sembrar",
		[2]= "Enganchar bien los caballos",
		[3]= "Preguntar si se arrepienten",
	},
},
gold_panners= {
	name= "Los buscadores",
	episode= {
		[1]= "Una cuadrilla criba oro. Ya tienen dieciséis kilos, y lo funden para hacer plomos. El plomo se les ha acabado, y con él la caza.",
		[2]= "Te pesan tu oro sin mirar la báscula. Las balas las cuentan dos veces.",
		[3]= "Al acabar el turno ya no sientes las manos. Tu parte viene envuelta en una hoja de lampazo; la sopa de pescado se reparte estrictamente por lista.",
		[4]= "«Pues porque sale», dice el capataz, y te enseña la batea. Y sí, sale.",
	},
	choice= {
		[1]= "Dejarles unas balas",
		[2]= "Coger una batea",
		[3]= "Preguntar para qué lo criban",
	},
},
tunnel_lamp= {
	name= "El túnel",
	episode= {
		[1]= "En la boca del túnel hay un clavo y un letrero: «Deja el farol en el otro extremo». Farol no hay, así que el último iba en tu dirección.",
		[2]= "El farol está a medio camino. Encima, bajo la bóveda, cuelga un bulto largo y gris con botas. La telaraña contesta a la llama con un escalofrío.",
		[3]= "A medio camino algo te toca suavemente la gorra y la suelta. No aprietas el paso, que es lo más difícil de todo el día.",
		[4]= "El raíl se vuelve pegajoso. De arriba cae un polvillo.",
		[5]= "En el bulto hay un guardavía, aún caliente. Cuando acaba de toser te da su linterna y lleva el farol público a su clavo.",
	},
	choice= {
		[1]= "Encender una antorcha",
		[2]= "Ir a tientas por el raíl",
		[3]= "Ir por encima",
		[4]= "Cortar el bulto",
		[5]= "Pasar sin tocar un hilo",
		[6]= "Luchar de oído",
		[7]= "Correr hacia la luz",
	},
},
pay_day= {
	name= "Día de paga",
	episode= {
		[1]= "De las oficinas de la fábrica solo queda la caja fuerte, un piso más arriba, en la única esquina en pie. El antiguo cajero está sentado debajo. Recuerda el código, pero no tiene derecho a decirlo.",
		[2]= "Con los números buenos el cajero hace una mueca. En la caja fuerte están las pagas de octubre, algo de oro industrial y las balas de los guardias. Te pide que le dejes el dinero: puede venir gente.",
		[3]= "Los rublos revolotean sobre el descampado. El cajero mira hacia arriba, luego se quita los manguitos y pregunta hacia dónde queda el sur.",
		[4]= "El tercer borrador de la solicitud se acepta. Se te concede una ayuda de urgencia, en calderilla.",
	},
	choice= {
		[1]= "Girar la rueda y mirarle la cara",
		[2]= "Volar la esquina",
		[3]= "Presentar una solicitud",
		[4]= "Seguir andando",
	},
},
}
