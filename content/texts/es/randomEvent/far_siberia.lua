return {
gas_flare= {
	name= "La llamarada",
	episode= {
		[1]= "Sobre el pantano arde desde hace siete años una llamarada de gas. A su alrededor hay un cerco de verano perpetuo, y en el cerco vive gente. El rugido los ha dejado sordos a todos, y hablan con las manos. Así te lo cuentan: la llama ha bajado.",
		[2]= "La válvula está bien; lo que se agota es el yacimiento. Abierta del todo, será como antes durante un invierno. Más cerrada, durará diez años, pero no para todos los bancales.",
		[3]= "Te mantean. Luego baila todo el mundo, sin música y clavando el compás.",
		[4]= "Te hacen muchos gestos que no necesitan traducción. Solo un viejo se va a partir leña.",
	},
	choice= {
		[2]= "Revisar la válvula",
		[3]= "Solo calentarse",
		[4]= "Abrirla del todo",
		[5]= "Cerrarla un poco",
	},
},
cedar_mallet= {
	name= "La cosecha de piñas",
	episode= {
		[1]= "Alguien te saluda educadamente desde un cedro. Lleva ahí arriba desde ayer. Al pie, un oso se come sus piñones, del saco, a puñados.",
		[2]= "El hombre baja y lo primero que hace es mirar en el saco. «Hacía tres años que lo conocía —dice—. Siempre dejaba la mitad».",
		[3]= "El oso va tras el tarro. El hombre baja en la misma postura en que estaba sentado, y te da las gracias sin enderezarse.",
		[4]= "El hombre resulta ser un antiguo fiscal. Cuando se va el oso, sabes de su vida más de lo que él habría contado en tierra firme.",
	},
	choice= {
		[1]= "Ir a por el oso",
		[2]= "Tirar miel hacia un lado",
		[3]= "Subirse al árbol de al lado y esperar",
		[4]= "Prometer que mandarás a alguien",
	},
},
open_camp= {
	name= "El campo de trabajo",
	episode= {
		[1]= "La puerta del campo de trabajo está fuera de los goznes, pero hay centinela en la torre y recuento en la explanada. Guardias y presos se sortean ahora, cada mes. Si no, dicen, nadie se levanta de la litera.",
		[2]= "Te toca talar árboles. Tu escolta, que cumplía condena por asesinato, te lleva el hacha todo el día y se olvida de recogerla.",
		[3]= "Te toca la torre. A la sexta hora te sorprendes pensando que uno de los de abajo anda como no debe. Bajas antes de tiempo.",
		[4]= "El jefe se acuerda del tren: estuvo dos días en el ramal. Los presos tiraban pan por encima del alambre, y de los vagones volvían caramelos. O sea que había niños.",
	},
	choice= {
		[2]= "Entrar en el sorteo por un turno",
		[3]= "Hacer té con el jefe",
		[4]= "No entretenerse",
	},
},
left_at_halt= {
	name= "Bajado del tren",
	episode= {
		[1]= "En el apeadero vive un hombre con un número en la muñeca, con lápiz indeleble. Lo repasa cada mañana. Lo bajaron del tren con fiebre y le prometieron sitio en el siguiente.",
		[2]= "Al otro lado del tabique, dice, una mujer le contaba todas las noches a una niña cómo arregla papá un motor. Por orden, pieza a pieza. Nombres no oyó.",
		[3]= "El hombre tiene el jabón en la mano mucho rato, y luego va al tonel de agua. Cuando te vas sigue frotando.",
		[4]= "El hombre se acuerda. La mujer del otro lado ponía el carburador antes que la bomba de gasolina. Mira que se lo dijiste cien veces.",
	},
	choice= {
		[1]= "Preguntar por el vagón de Múrmansk",
		[2]= "Dejarlo estar",
		[3]= "Darle jabón",
		[4]= "Pedirle que lo recuerde todo",
		[5]= "Decir que el siguiente viene con retraso",
	},
},
man_with_name= {
	name= "Compañía",
	episode= {
		[1]= "Te alcanza un hombre con la muñeca limpia. Dice su nombre completo, con deleite, dos veces. Ha decidido ir a pie hasta el final de la línea y ver adónde no lo llevaron.",
		[2]= "El hombre anda despacio y lee en voz alta todos los letreros. En el cruce te da dos ampollas, repartidas en el tren para una emergencia. Nunca supo decidir si esto lo era.",
		[3]= "Le cuentas lo que sabes del final de la línea. El hombre te escucha, y luego se acuerda de que hay que regar las coles del apeadero.",
	},
	choice= {
		[1]= "Andar un trecho juntos",
		[2]= "Equiparlo para la vuelta",
		[3]= "Desearle buen camino",
	},
},
bank_tusk= {
	name= "La orilla cortada",
	episode= {
		[1]= "De la orilla deshelada asoman un colmillo y un costado de lana roja. Dos hombres junto a una hoguera discuten si se puede comer. El perro ya ha comido y de momento vive.",
		[2]= "Sabe a bota de fieltro guardada en un sótano. Pero es la única carne del país que no lleva estroncio.",
		[3]= "La discusión queda zanjada. El que pierde le da al que gana una cuchara y a ti, carbón.",
		[4]= "En la paletilla hay una punta de pedernal. Tú hiciste una igual tu primera primavera, y te quedó peor.",
	},
	choice= {
		[1]= "Ser el primero en probar",
		[2]= "Serrar el colmillo",
		[3]= "Dejárselo al perro",
	},
},
ant_road= {
	name= "La ruta de las hormigas",
	episode= {
		[1]= "Una columna de hormigas cruza el camino, cada una como un perro. Llevan agujas de pino, pizarra de tejado, un cabecero. Luego llevan a un hombre. Está vivo y te pide que no hagas ruido: va en esa dirección.",
		[2]= "Hay que frotarse con una hormiga muerta, y las demás te llevan a su vertedero, a cuarenta kilómetros. La cosa es bajarse antes. El hombre te deja caer su hormiga de repuesto.",
		[3]= "El hombre se levanta, se sacude el polvo y pregunta si sabes cuándo pasan las próximas hormigas.",
		[4]= "La última hormiga cojea y se le cae la carga. Se queda un rato encima y sigue de vacío.",
	},
	choice= {
		[1]= "Comprarle el secreto",
		[2]= "Rescatarlo",
		[3]= "Esperar a que pase la columna",
	},
},
seed_keeper= {
	name= "La colección",
	episode= {
		[1]= "En una galería de la estación de fitomejora vive una auxiliar de laboratorio, ligera como un saco vacío. Detrás tiene cuatro mil paquetes de grano. Come corteza. Unos hombres llevan tres días a la entrada.",
		[2]= "La auxiliar te entrega paquetes duplicados, con recibo. Lo que uno de los muertos lleva en el cinturón no es un cuchillo, sino una palita.",
		[3]= "La auxiliar pregunta de qué variedad es, y solo entonces come. Con el estómago lleno, los hombres de la entrada demuestran ser capaces de aguantar una conferencia.",
		[4]= "Los hombres quieren sembrar. La auxiliar no entrega semilla sin una orden. Escribes la orden y la firmas con un garabato.",
	},
	choice= {
		[1]= "Echarlos",
		[2]= "Darles de comer a todos",
		[3]= "Ir a preguntar qué quieren",
		[4]= "No meterse",
	},
},
pipeline_man= {
	name= "El gasoducto",
	episode= {
		[1]= "Alguien va en bicicleta por dentro del gasoducto vacío; el sonido tarda media hora en llegar. Por una trampilla sale un comerciante, blanco como un espárrago. No ha subido desde Tiumén.",
		[2]= "En el tubo se oye todo. Ahora mismo, por ejemplo, más adelante algo rasca con muchas patas. El comerciante pagaría por que parara.",
		[3]= "El comerciante te paga entornando los ojos y baja con alivio. El timbre se oye durante mucho rato.",
		[4]= "El rascar se aleja hacia el este. El comerciante calcula a quién le saldrá por la trampilla, y decide que ese de todos modos le debe dinero.",
	},
	choice= {
		[3]= "Preguntar qué oye",
		[4]= "Cerrar la trampilla tras él",
		[5]= "Hacerlo salir",
		[6]= "Tirar dentro una granada de humo",
		[7]= "Aconsejarle que vaya por arriba",
	},
},
forest_midwife= {
	name= "Su hora",
	episode= {
		[1]= "Un joven sale corriendo de una chabola y te agarra de la manga. Su mujer se ha puesto de parto, y él toda la vida ha sido radiotelegrafista. Al oír que eres mecánico dice: «Gracias a Dios».",
		[2]= "Una niña. Cuentas los dedos y el padre lo comprueba: cinco y cinco. Cuando nació Katia tú estabas bajo la ventana y no supiste nada de todo esto.",
		[3]= "La madre vive. La caja la haces tú, detrás de la chabola, hundiendo los clavos con el dorso del hacha para no dar golpes.",
		[4]= "A la vieja la llevas a cuestas el último kilómetro. Todo ha acabado bien sin vosotros, y ella opina que se ha hecho todo mal.",
	},
	choice= {
		[1]= "Lavarse las manos con alcohol",
		[2]= "Hacer lo que ella diga",
		[3]= "Correr a la granja a por la vieja",
		[4]= "Soltarse la manga",
	},
},
}
