return {
job_order= {
	name= "La olla común",
	episode= {
		[1]= "«¿Lo tienes? Detrás del mostrador, antes de que lo vean. Si lo ven, se me ponen en cola con los cuencos ahora mismo».",
		[2]= "Esa noche el comedor está en silencio. Alguien pregunta cómo se llama esto. «Cena», dice la cocinera.",
	},
},
job_order_medicine= {
	name= "El botiquín vacío",
	episode= {
		[1]= "«Llevo dos días tratando a la gente con agua hervida y voz firme. La voz se me acaba. ¿Qué traes?».",
		[2]= "Las medicinas las cuentan dos veces y las apuntan en el libro. La mitad va directa detrás de la cortina. Allí dejan de quejarse.",
	},
},
job_order_stoves= {
	name= "Día de baño",
	episode= {
		[1]= "«Dejo la ventana abierta, para lo que sirve. Dime que vienes por lo de la casa de baños».",
		[2]= "Por la noche humea la chimenea. El guarda resulta ser pelirrojo.",
	},
},
job_order_boots= {
	name= "Un par para tres",
	episode= {
		[1]= "«Pago yo, pero a ella le diremos que salió del almacén. Es orgullosa. ¿Traes el material?».",
		[2]= "El zapatero mide dejando dos años de margen. Al hijo mediano no le hace gracia. Ahora habrá escuela todos los días.",
	},
},
job_order_wedding= {
	name= "La boda",
	episode= {
		[1]= "«Lo mío lo saqué todo para la pedida. ¿Quién iba a pensar que seguirían adelante?».",
		[2]= "El primer vaso se bebe en silencio, por quienes habrían estado invitados. Con el segundo empieza la boda.",
	},
},
job_supply= {
	name= "Para la torre",
	episode= {
		[1]= "«Lo del mostrador no es mío, no puedo darlo. Esto va a la torre. Pero sin ruido. Al otro lado de la valla creen que tenemos de sobra».",
		[2]= "Esa noche suena un disparo en la torre, al aire. Solo para que lo sigan creyendo.",
	},
},
job_loot_details= {
	name= "La bomba de agua",
	episode= {
		[1]= "«La gente me trae samovares. Todos los días, samovares. ¿Tú al menos has traído lo que pedí?».",
		[2]= "Ninguna de las piezas es de una bomba, cosa que al mecánico no le preocupa. En una hora el tubo tose y da agua marrón, luego clara.",
	},
},
job_order_delivery= {
	name= "El envío",
	episode= {
		[1]= "«¿De los vecinos? Ya era hora. Al mostrador, con el sello hacia mí».",
		[2]= "Bajo el lacre hay semillas, agujas y un papel con una línea: «Caballo a f3». La tienda cierra para comer. En el rincón hay un tablero.",
	},
},
job_order_delivery2= {
	name= "Envío urgente",
	episode= {
		[1]= "El médico ha salido a recibirte, aún con mascarilla. «¿Sigue frío?».",
		[2]= "Hay doce ampollas, y había trece niños. Ahora bastan. El médico lo dice con calma, y la jeringuilla ya está hirviendo.",
	},
},
job_passenger= {
	name= "El pasajero",
	episode= {
		[1]= "«¿Este de quién es? Espera, la llamo». Por primera vez en todo el camino el pasajero calla. Se abrocha el botón de arriba.",
		[2]= "La hija sale con las manos mojadas. «Un viaje horrible», le informa su padre. Te planta en la mano el dinero, contado al tacto.",
	},
	choice= {
		[1]= "Ayudarlo a bajar",
	},
},
job_spoken_letter= {
	name= "De viva voz",
	episode= {
		[1]= "«¿El viejo? Ahí está, enderezándome clavos. Habla fuerte, y por el lado izquierdo».",
		[2]= "El viejo te escucha hasta el final y endereza otros dos clavos. «La casa se quemó», dice. Luego pregunta cuándo salen los próximos carros hacia allá.",
	},
	choice= {
		[1]= "Decirlo palabra por palabra",
	},
},
job_base_well= {
	name= "El pozo",
	episode= {
		[1]= "«La cuerda la sujeto yo. El revestimiento está podrido, así que no maldigas muy alto».",
		[2]= "Cuarenta cubos de lodo, dos cubos perdidos y la causa. La causa se la llevan bajo un delantal. A la mañana siguiente el té vuelve a saber a ramitas.",
		[3]= "Cambias tres hileras de troncos y haces una tapa. Alguien ya ha escrito en ella con carbón el año y «hecho por». No sabía cómo te llamas.",
	},
	choice= {
		[1]= "Limpiarlo",
		[2]= "Limpiarlo y arreglar el revestimiento",
	},
},
job_base_watch= {
	name= "La guardia de noche",
	episode= {
		[1]= "«Siéntate detrás del barril. Al que pilles me lo traes, sea quien sea».",
		[2]= "Hacia el final de la guardia viene una niña, desentierra tres patatas y las empuja por debajo de la valla. Al otro lado las coge una mano. A su padre lo echaron en primavera.",
		[3]= "En el bar escuchan a la niña mirando cada uno su vaso. Te pagan todo lo acordado. A mediodía el agujero de la valla está tapado.",
		[4]= "«Topos. Eso dicen también los nuestros». Te pagan menos, pero va con un trago.",
	},
	choice= {
		[1]= "Hacer la guardia",
		[2]= "Llevarla al bar",
		[3]= "Decir que son topos",
	},
},
job_base_scales= {
	name= "La báscula",
	episode= {
		[1]= "«Desmóntala hasta el último tornillo. No tengo nada que esconder. Es una báscula del Estado, de ultramarinos».",
		[2]= "La cuchilla está gastada, y la báscula se va cuarenta gramos por kilo. A favor del que vende. Lleva así siete años.",
		[3]= "Ahora la báscula es exacta. El comprador calcula en un papel cuánto ha regalado, y paga sin regatear. La cola está segura de que la cosa ha ido a peor, y tiene razón.",
		[4]= "Lo dices delante de todos. El comprador se pone colorado, y luego te manda que la dejes como está. Una fama así no se compra.",
	},
	choice= {
		[1]= "Desmontar la báscula",
		[2]= "Ajustarla",
		[3]= "Anunciar a favor de quién",
	},
},
job_base_sickroom= {
	name= "Velar",
	episode= {
		[1]= "«Un leñador, la pierna. Si llama a Liusia, contesta. Si se queda callado, me despiertas». Detrás del biombo empiezan los ronquidos al momento.",
		[2]= "Contestas once veces. Por fin el leñador abre los ojos, te ve y dice: «Has cambiado». La fiebre ha bajado.",
		[3]= "Le cambias tú la venda al leñador y no despiertas a nadie. El médico duerme nueve horas, mira el nudo y te pregunta si no te gustaría quedarte para siempre.",
	},
	choice= {
		[1]= "Velarlo",
		[2]= "Curarlo con tus vendas",
	},
},
job_base_school= {
	name= "La lección",
	episode= {
		[1]= "«El aula es mi trastero. Entregan los cuchillos en la puerta, pero cuéntalos».",
		[2]= "En el libro, un tren sale de la ciudad A. Los niños no preguntan cuándo llega. Preguntan quién lo vigilaba y por qué la gente no tenía miedo.",
		[3]= "Para siete de los nueve el tren llega a las 14:20. Para los otros, lo asaltan.",
		[4]= "Les hablas del té en portavasos, y de dormir entre desconocidos sin las botas. No te creen, y piden más. El problema no lo hace nadie.",
	},
	choice= {
		[1]= "Abrir el libro de aritmética",
		[2]= "Volver al problema",
		[3]= "Hablarles de los trenes",
	},
},
job_base_generator= {
	name= "Luz",
	episode= {
		[1]= "«Se para a las nueve en punto. Y mi cámara frigorífica tira del generador. Trae tus herramientas, las mías están vendidas».",
		[2]= "Cada noche a las nueve el guarda enciende un calentador de agua hecho con dos cuchillas de afeitar. Rehaces el regulador para que el motor lo aguante. La señal queda cancelada.",
		[3]= "Cambias el cable quemado, y con lo que sobra llegas hasta la escuela. Por las noches hay adultos ante la ventana de la escuela, mirando la bombilla.",
	},
	choice= {
		[1]= "Revisar el motor",
		[2]= "Tender una línea nueva",
	},
},
job_base_keys= {
	name= "Las llaves",
	episode= {
		[1]= "«Esta es la lista de lo que le toca a cada uno. Lo que no está en la lista no existe».",
		[2]= "Poco antes de cerrar viene una mujer a por azúcar, para un velatorio. No está en la lista. La lista se hizo el lunes.",
		[3]= "La mujer no discute. El almacenero cuenta los sacos, los encuentra todos y te estrecha la mano.",
		[4]= "Apuntas el azúcar a tu nombre. El almacenero lee la línea, calla un rato y la tacha. «Eso no ha pasado», dice. No dice el qué.",
	},
	choice= {
		[1]= "Aceptar las llaves",
		[2]= "Decirle que no está en la lista",
		[3]= "Dárselo y firmar tú",
	},
},
job_base_vote= {
	name= "El recuento",
	episode= {
		[1]= "«Las papeletas están en la tetera. En esa no. En esa hay té».",
		[2]= "Veinte para uno y veinte para el otro. En la papeleta cuarenta y uno pone tu nombre. Los dos hermanos reconocen la letra al momento. Es la de su madre.",
		[3]= "Anuncias un empate. Se turnarán, días pares e impares. La madre solo pide que cenen juntos.",
		[4]= "Eres jefe diez minutos. En ese tiempo nombras a los dos hermanos y dimites. Dicen que nadie había durado tanto sin una queja.",
	},
	choice= {
		[1]= "Contar",
		[2]= "Anunciar un empate",
		[3]= "Aceptar el cargo",
	},
},
job_winter_ice= {
	name= "El pozo de hielo",
	episode= {
		[1]= "«No dejes caer la sierra al agua, es la única. Tú, como veas».",
		[2]= "Cuarenta bloques. En el treinta y uno hay un lucio con cara de sorpresa. Ese bloque entra el último, mirando a la puerta.",
		[3]= "Armas un trineo, y los niños acarrean el hielo echando carreras. Al final hay el doble de lo que pedían.",
	},
	choice= {
		[1]= "Serrar y cargar",
		[2]= "Armar un trineo para el hielo",
	},
},
job_winter_roof= {
	name= "Nieve en el tejado",
	episode= {
		[1]= "«La pala está detrás de la puerta. No eches la nieve delante de la puerta. El último lo hizo».",
		[2]= "El tejado está limpio. La gente sigue comiendo deprisa. Se han acostumbrado.",
		[3]= "Echas toda la nieve en el mismo sitio, y sale una cuesta. La primera persona en bajarla, en una bandeja, después del cierre y segura de que no la ve nadie, es quien te hizo el encargo.",
	},
	choice= {
		[1]= "Echarla abajo y listo",
		[2]= "Echarla toda en un montón",
	},
},
}
