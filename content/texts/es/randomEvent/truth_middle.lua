return {
truth_window= {
	name= "Una ventana a la plaza",
	episode= {
		[1]= "El registro fue a fondo; hasta el balón está rajado. En la ventana hay un trípode. En la cocina, una fila de latas: «Arroz», «Harina», «Bicarbonato», «No tocar, Liusia».",
		[2]= "Bajo el parqué hay unos ahorros, un reloj y unas cartas que no son de Liusia. La película, no. Todo este tiempo Varia ha estado en la cocina, mirando las latas.",
		[3]= "«Abrieron todas las demás, pero esta no. Claro, dice que no». Bajo la tapa hay papel negro, y en el papel, una lata. Le paras la mano a Varia justo a tiempo: la película está sin revelar.",
		[4]= "Los líquidos se los llevaron todos. Quedan un carné de un cineclub de Moscú y un recibo: casillero número seis, pagado por diez años.",
	},
	choice= {
		[1]= "Golpear paredes y suelo",
		[2]= "Preguntar a Varia dónde lo escondería",
		[3]= "Acercarse a ella",
		[4]= "Buscar los líquidos",
	},
},
truth_club= {
	name= "El cineclub",
	episode= {
		[1]= "En la sala unas veinte personas miran una pantalla vacía. A un lado, un viejo les cuenta una comedia, plano a plano. Se ríen por adelantado. Los casilleros están al otro lado de la sala, y en la puerta unos mozos robustos cobran la entrada.",
		[2]= "Varia nunca había ido al cine. Está muy derecha y cierra los ojos cuando da miedo. Después dice que la actriz era guapa.",
		[3]= "Les cuentas la única película que recuerdas: la aurora boreal. No tiene argumento, pero piden que repitas la parte verde.",
		[4]= "El público se vuelve y chista. El viejo espera con paciencia y empieza el rollo desde el principio.",
		[5]= "Un tanque, dos sobres y tres botellas de agua limpia. En la portezuela hay un recordatorio: «Cargar. Revelar. Fijar. Aclarar. Sin prisas».",
	},
	choice= {
		[1]= "Comprar dos entradas",
		[2]= "Ofrecerles una película tuya",
		[3]= "Entrar sin pagar",
		[4]= "Abrir el casillero seis",
	},
},
truth_ignat= {
	name= "Ignat",
	episode= {
		[1]= "El herrero mira la película al trasluz sin cogerla. Al último fotograma deja de masticar.",
		[2]= "«La marca es mía. Pone “Progreso”. Doce puertas, encargo especial, me dieron un diploma. Pregunté por qué el tirador iba solo por fuera. Dijeron que era para animales».",
		[3]= "«Una llave sirve para todas, y me la sé. Pero no tengo dónde forjarla. Los moteros se llevaron mi yunque por una deuda. No les hace ninguna falta: parten nueces en él».",
	},
	choice= {
		[1]= "La marca de la puerta es tuya",
		[2]= "Necesito abrirlas",
	},
},
truth_anvil= {
	name= "El patio de los moteros",
	episode= {
		[1]= "El yunque está en mitad del patio, entre cáscaras de nuez. El jefe explica que una deuda es sagrada, y que se lo dará a quien pueda llevárselo. Pesa como dos hombres. Muchos lo han intentado; es lo que tienen en vez de teatro.",
		[2]= "Los que quedan cargan ellos mismos el yunque en un sidecar y preguntan adónde lo quieres.",
		[3]= "Varia va pasando el tubo de atrás adelante. Fuera del portón el jefe grita que el trato era llevarlo en brazos. Los suyos lo mandan callar: quieren ver cómo subes la cuesta.",
		[4]= "El jefe lleva dos años oyendo ratear el motor y creía que tenía que sonar así. El yunque se entrega con escolta.",
	},
	choice= {
		[1]= "Arreglarlo de otra forma",
		[2]= "Hacerlo rodar sobre tubos",
		[3]= "Comentar que el motor del jefe ratea",
	},
},
truth_key= {
	name= "La llave",
	episode= {
		[1]= "Ignat limpia el yunque con la manga. «Ponte al fuelle. O échate un rato, que ya me apaño».",
		[2]= "La llave lleva una hora. Luego Ignat sigue con tiradores de puerta, doce, y no da explicaciones. Uno, tras pensarlo, te lo convierte en un cuchillo.",
		[3]= "En sueños oyes a Ignat martillear mucho más de lo que pide una llave.",
		[4]= "«La primera puerta la colgué yo, cerca de Arzamás. Las demás se fueron en tren. Cuando te haga falta, la fragua es tuya. Y cuando abras una, no la cierres».",
	},
	choice= {
		[1]= "Ponerse al fuelle",
		[2]= "Echarse un rato",
		[3]= "Preguntar por las otras puertas",
		[4]= "Colgarse la llave al cuello",
	},
},
truth_first_door= {
	name= "Delegación n.º 1",
	episode= {
		[1]= "La llave gira como en mantequilla. Tras la puerta hay un dormitorio con cien camas militares y sus etiquetas. Por dentro, la puerta está bruñida de tantas manos.",
		[2]= "Las estanterías están vacías. De un clavo cuelga un albarán: cuarenta cajas, por ferrocarril a Kazán. Atravesado, con lápiz indeleble: «No llegaron. Ruslán». En el armario de defensa civil está todo lo de la lista.",
		[3]= "Varia lee las etiquetas en voz alta y tú escribes. Noventa y ocho llevan «salida». Dos llevan «apto», y a sus camas les han añadido medio metro.",
		[4]= "Un traje y un bote de humo. Donde hay puertas así, ambos vendrán bien. Por primera vez en siete años una corriente de aire mueve las mantas.",
	},
	choice= {
		[1]= "Ir al archivo",
		[2]= "Copiar los nombres de las etiquetas",
		[3]= "Coger lo que haya y calzar la puerta con un ladrillo",
	},
},
truth_ruslan= {
	name= "El tren de Ruslán",
	episode= {
		[1]= "La locomotora está forrada de chapa de tejado y en el ténder hay ropa tendida. Te llevan al vagón restaurante. Su dueño, con guerrera de revisor, toma té en un vaso con portavasos.",
		[2]= "«Buenas cajas, aquellas. Nos llevaron a Kánash y nos trajeron. No te pongas pálido. Mi fogonero lee todo antes de echarlo. Y no puede olvidarlo, ese es su mal».",
		[3]= "«Solo habla cuando nos movemos. Y llevamos parados desde primavera, se rajó el inyector. En la cochera hay otro. Mandé a tres. Volvieron todos, pero sin él, y bastante deprisa».",
	},
	choice= {
		[1]= "Preguntar por las cuarenta cajas",
		[2]= "Déjame hablar con él",
	},
},
truth_depot= {
	name= "La cochera",
	episode= {
		[1]= "El inyector está donde debe, en una locomotora junto a la pared del fondo. En la cabina hay una hembra de lince grande como un ternero. Algo chilla bajo su panza.",
		[2]= "Son tres cachorros. Varia los recoge en la falda sin decir palabra y los lleva en brazos hasta el tren. Las tuercas las aflojas tú solo.",
		[3]= "Tienes un cuarto de hora y seis tuercas agarrotadas. Un cachorro lo pasa comiéndose tu cordón. En el portón la madre y tú os cruzáis como dos vecinos en un pasillo.",
	},
	choice= {
		[1]= "Disparar primero",
		[2]= "Dejar carne junto al portón",
		[3]= "Esperar en el foso a que salga a cazar",
	},
},
truth_stoker= {
	name= "El fogonero",
	episode= {
		[1]= "La locomotora sale de prueba. El fogonero echa una palada y empieza con voz monótona, por la clasificación y el número de copia. Son cuarenta cajas y el trayecto es corto.",
		[2]= "«Nueve-K. Portadores, dos; familiares, quinientos seis. Nota: el rasgo pasa a los hijos. A los niños, conservarlos. Destino: véase caja cuarenta y uno». El fogonero echa una palada. «No había cuarenta y uno».",
		[3]= "«Proyecto Temple. Objetivo: un soldado inmune a la radiación. Vehículo: un virus. Mermas previstas: véase caja cuarenta y uno». El fogonero echa una palada. «Los trenes, lo mismo. A los niños había que conservarlos, de eso me acuerdo».",
		[4]= "«Astracán, el instituto de medicina, esa era la central —dice Ruslán—. Oye, mecánico. ¿Cómo lo cobras? Puedo pagar en balas. O puedo quedártelo a deber, pero eso no me gusta».",
		[5]= "Ruslán cuenta las balas echando alguna de más, y se anima a ojos vistas. Estáis en paz.",
		[6]= "Ruslán tuerce el gesto, saca la perforadora y te pica un billete de cartón. El destino queda en blanco.",
	},
	choice= {
		[1]= "El tren 9-K",
		[2]= "Cómo empezó",
		[3]= "¿Dónde está el resto?",
		[4]= "En balas",
		[5]= "Quédamelo a deber",
	},
},
truth_barge= {
	name= "La barcaza",
	episode= {
		[1]= "En un bajío hay una barcaza con un huerto en cubierta. Aquí viven aquellos a los que en la plaza mandaron a la izquierda. Los remolcaron al medio del Volga y echaron el ancla. Sobrevivieron once.",
		[2]= "«Así que fue por ti», dice una mujer, y reconoces a la dependienta de vuestro ultramarinos. Te mira un buen rato. «Qué flaco estás. Siéntate y come».",
		[3]= "«De paso», asiente una mujer, y reconoces a la dependienta de vuestro ultramarinos. «En nuestra calle había uno como tú. Nunca acabó de pintar el porche». Ella deja el cuenco de golpe.",
		[4]= "«Los tuyos, a la derecha. Los Shashkov iban a la izquierda, solo que tu Nina dijo: son mis padres. Él la miró, vio perfectamente lo que había y lo apuntó. Un hombre educado, con gafas. Vetluguin».",
		[5]= "Los once llevan siete años achicando con cubos, por turnos. Esa noche nadie puede dormir, de tanto silencio.",
		[6]= "«Si llegas, dile que estamos aquí —te grita la dependienta al irte—. Que corrija su lista».",
	},
	choice= {
		[1]= "Decir quién eres",
		[2]= "Decir que estás de paso",
		[3]= "Preguntar por los tuyos",
		[4]= "Repararles la bomba",
		[5]= "Dar las gracias e irse",
	},
},
truth_vivarium= {
	name= "El animalario",
	episode= {
		[1]= "El pase del archivo lo lleva al cuello el portero, y el portero está tirado en mitad del animalario. Un lobo negro con un costado afeitado va y viene entre las jaulas. Anda haciendo ochos, del tamaño de una jaula que ya no existe.",
		[2]= "El collar lleva un número y, añadido a mano, un nombre: «Tizón». El portero, como todos los porteros, ha escrito el código del archivo en el pase.",
		[3]= "Al ver el traje, el lobo se echa y ofrece el costado afeitado. Coges el pase. El traje se abre por la costura nada más salir. Varia deja la puerta abierta.",
	},
	choice= {
		[1]= "Entrar",
		[2]= "Tirar el bote de humo y entrar",
		[3]= "Ponerse el traje del instituto",
		[4]= "Soltar al que maldice tras la puerta lateral",
	},
},
truth_crate= {
	name= "La caja cuarenta y uno",
	episode= {
		[1]= "La caja está junto a la salida; no cupo en el camión. Encima hay una orden del catorce de agosto. No fue una fuga. El virus lo soltaron en doce ciudades a propósito, como vacuna, para llegar a tiempo a la guerra.",
		[2]= "Esperaban que muriera uno de cada setenta; para esos se imprimieron los formularios. Encuentras la tabla original y el resumen para el ministerio. Al pasarlo a máquina, alguien cambió de sitio dos columnas.",
		[3]= "Uno se dio cuenta. Cuatro informes, el último a mano: «Paren esto. Spiridónov, investigador auxiliar». Lleva la nota «Despedir». El destino de los trenes está recortado con cuchilla. La gasolina la firmó un chófer, Fedia, de un garaje pasado Orsk.",
		[4]= "Dos hojas. Las doblas en cuatro. Varia pregunta de quién fue la culpa, y dices que una mecanógrafa tenía prisa.",
		[5]= "La caja arde bien; Ruslán tenía razón. Hierves agua para el té. Por primera vez en muchos días duermes sin echar cuentas.",
	},
	choice= {
		[1]= "Seguir leyendo",
		[2]= "Buscar si alguien se dio cuenta",
		[3]= "Coger las dos tablas",
		[4]= "Quemar la caja",
	},
},
truth_fedya= {
	name= "Fedia",
	episode= {
		[1]= "De debajo de un todoterreno asoman unas botas. «Conduje para ellos —dice una voz—. Antes y después. Primero profesores, luego harina. Luego, a la vuelta, miré en la caja y dimití. Con el camión en marcha».",
		[2]= "Fedia sale rodando en la camilla. «Cinco personas. Dormidas, arropadas. Las bajé junto a un pozo y metí el camión en un barranco. A tu Spiridónov lo conozco, le llevo la compra. Se la llevaría si tuviera caja de transferencia. Está en ese barranco».",
		[3]= "«Mi gorra está en el asiento —dice Fedia, y se mete rodando otra vez bajo el todoterreno—. No me veo con fuerzas».",
	},
	choice= {
		[1]= "¿Qué había en la caja?",
		[2]= "¿Por qué no vas tú?",
	},
},
truth_gully= {
	name= "El barranco",
	episode= {
		[1]= "Un camión sin faros, tumbado de lado. En la caja hay seis literas con correas, y las correas van forradas de franela. Dos hombres armados, sentados en el chasis, ya están desatornillando lo que has venido a buscar.",
		[2]= "En la cabina hay una gorra y una hoja de ruta: «Ida: harina, 20 sacos. Vuelta: 5». No dice cinco qué. La harina era para el asentamiento de Stepnói.",
		[3]= "Para los hombres armados desmontas los dos ejes, el cabrestante y el depósito. A cambio, queda acordado que la caja de transferencia es tuya.",
		[4]= "Varia sacude la gorra contra la rodilla y la lleva aparte de la chatarra.",
		[5]= "Cierras la puerta. Que un conductor siga constando en los papeles como tirado en este barranco.",
	},
	choice= {
		[1]= "Echarlos de ahí",
		[2]= "Cambiárselo por bebida",
		[3]= "Decirles que giran la tuerca al revés",
		[4]= "Mirar en la cabina",
		[5]= "Coger la gorra",
		[6]= "Dejar la gorra",
	},
},
truth_jeep= {
	name= "La caja de transferencia",
	episode= {
		[1]= "Entre los dos montáis la caja de transferencia en una tarde. Fedia arranca el motor, escucha y lo apaga. Luego se limpia las manos un buen rato.",
		[2]= "Fedia le da la vuelta al forro de la gorra. Hay cinco nombres. «Creía que los había olvidado —dice—. Y me los sabía todos bien». Te saca rodando toda su reserva de gasolina.",
		[3]= "«Cerca de Ufá, en una cabaña. Ahora es Spiridón el ermitaño. Llévate el todoterreno; resulta que ya no conduzco. Solo que ha habido cuatro preguntando por el ermitaño. Dijeron que era una visita de cortesía».",
	},
	choice= {
		[1]= "Darle la gorra",
		[2]= "Preguntar cómo llegar a Spiridónov",
		[3]= "Coger las llaves",
	},
},
}
