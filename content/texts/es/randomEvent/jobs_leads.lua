return {
lead_find_dog= {
	name= "El viejo de la correa",
	episode= {
		[1]= "En la cuneta hay un viejo con una correa, silbando. Los labios ya casi no le responden. «Canela —dice—. ¿No la habrás visto? Yo no llego hasta los barrancos».",
	},
	choice= {
		[1]= "Prometer que mirarás",
	},
},
job_find_dog= {
	name= "El barranco",
	episode= {
		[1]= "Bajo las raíces hay un agujero con pelo canela en la entrada. Dentro algo gruñe, sin convicción.",
		[2]= "La perra no se había perdido. Son cinco cachorros, aún ciegos, y todos han salido a alguien gris. Detrás de ti cruje una rama. Al final el viejo ha llegado hasta aquí.",
		[3]= "El viejo se sienta junto al agujero y dice que esperará hasta que abran los ojos. Te da el pescado de su bolsa.",
		[4]= "Llevas los cachorros en el gorro, la perra te sigue, y el viejo sigue a la perra. En casa saca la miel que guardaba para su entierro.",
	},
	choice= {
		[1]= "Mirar dentro",
		[2]= "Dejarlos a lo suyo",
		[3]= "Llevarlos a todos a casa",
	},
},
lead_found_map= {
	name= "El portamapas",
	episode= {
		[1]= "En la cuneta hay un portamapas de oficial. En vez de órdenes guarda una hoja de cuaderno: un río, un roble, una cruz. El río lo conoces.",
	},
	choice= {
		[1]= "Coger el mapa",
	},
},
job_found_map= {
	name= "El roble",
	episode= {
		[1]= "A siete pasos del roble no hay nada. Se te ocurre de quién eran los pasos, y vuelves a medir.",
		[2]= "Una lechera. Dentro hay dos latas de leche condensada, unos soldaditos y una nota: «Papá si vuelves y no estamos esto es para ti».",
		[3]= "El portamapas estaba a un día de camino de aquí. Te lo llevas todo.",
		[4]= "Coges una lata. Metes el portamapas en la lechera y la entierras otra vez. Que cuente como que llegó.",
	},
	choice= {
		[1]= "Cavar",
		[2]= "Coger el tesoro",
		[3]= "Dejarle su parte",
	},
},
lead_repair_car= {
	name= "El hombre de la manivela",
	episode= {
		[1]= "Un hombre viene hacia ti con una manivela de arranque. Se la llevó para que nadie robara el camión, que no arranca. «¿Sabes algo de motores? Pago en gasolina».",
	},
	choice= {
		[1]= "Preguntar dónde está",
	},
},
job_repair_car= {
	name= "El camión",
	episode= {
		[1]= "En la caja hay un armario, una cabra y una suegra. Los tres te miran levantar el capó. En el conducto de combustible hay algo atascado.",
		[2]= "Soplas por el tubo medio día. Sale una alubia. El hijo pequeño se interesa mucho por el paisaje.",
		[3]= "Sacas la alubia en diez minutos y, ya que estás, ajustas el encendido. El conductor escucha el motor y te da las bujías de repuesto. Ya no le harán falta.",
	},
	choice= {
		[1]= "Hacerlo a mano limpia",
		[2]= "Sacar las herramientas",
	},
},
lead_sold_stash= {
	name= "El vendedor",
	episode= {
		[1]= "«Escondite del ejército, carne en lata con grasa. Iría yo, si no fuera por la espalda». Quiere una botella por las señas, y mira por encima del hombro, aunque no hay ni un alma.",
	},
	choice= {
		[1]= "Comprar las señas",
	},
},
job_sold_stash= {
	name= "El escondite del ejército",
	episode= {
		[1]= "El escondite es de verdad. Junto a él hay dos hombres con un papel igual que el tuyo.",
		[2]= "Es todo tuyo. El papel de aquellos dos lleva en la esquina el número catorce. Decides no entretenerte.",
		[3]= "Lo repartís entre tres, lata a lata. Luego comentáis por extenso hacia dónde se fue el vendedor, con esa espalda suya.",
	},
	choice= {
		[1]= "Hacer valer tus derechos",
		[2]= "Proponer repartirlo",
	},
},
job_stash_polar_fox= {
	name= "La despensa del zorro",
	episode= {
		[1]= "De una madriguera asoma la esquina de una caja. Encima hay dispuestas tres cabezas de ratón. El sitio está ocupado.",
		[2]= "Con las manos puedes levantar una tabla y sacar lo que haya más cerca. Los ratones los vuelves a poner.",
		[3]= "La caja sale entera. El zorro inspecciona el agujero y da el visto bueno. Ahora es más amplio.",
	},
	choice= {
		[1]= "Cavar con las manos",
		[2]= "Sacarla con una pala",
	},
},
job_polar_bear_fortress= {
	name= "El fuerte",
	episode= {
		[1]= "El agujero del portón lo han tapado con un somier. Los de dentro llevan noches sin dormir, y se sobresaltan con cualquier cosa blanca.",
		[2]= "El almacén lo tienen bajo el suelo. Por las etiquetas, aquí nunca hubo nada suyo.",
		[3]= "Dejas la carne al pie del muro y esperas. Horas después se oye masticar. Al poco rato el fuerte está vacío. Se han llevado todo lo que cabe llevarse corriendo.",
	},
	choice= {
		[1]= "Apartar el somier",
		[2]= "Dar de comer al oso bajo su muro",
	},
},
job_stash_handcar= {
	name= "La vagoneta",
	episode= {
		[1]= "La vagoneta está con las ruedas al aire. Si queda algo, está debajo.",
		[2]= "Pasas medio día cavando por debajo. Herramientas no hay, pero sí un albarán. Hasta robaron con los papeles en regla.",
		[3]= "La palanca la vuelca al tercer intento. Bajo el asiento hay un albarán, y la casilla «destino» está honradamente rellenada.",
	},
	choice= {
		[1]= "Cavar por debajo",
		[2]= "Volcarla con palanca",
	},
},
job_handcar_siding= {
	name= "La vía muerta",
	episode= {
		[1]= "En la vía muerta hay un vagón cubierto. El candado está engrasado, y no desde hace siete años.",
		[2]= "Las herramientas cuelgan por tamaños. En la pared, con tiza, «Devolver» y una columna de fechas. La última es de hace un mes. Alguien repara la vía con esto.",
		[3]= "Es un buen juego de herramientas, de los de antes. No añades fecha.",
		[4]= "Coges solo de la caja de «repuestos», y al irte aprietas dos juntas. Añades la fecha.",
	},
	choice= {
		[1]= "Abrirlo",
		[2]= "Coger las herramientas",
		[3]= "Coger los repuestos",
	},
},
job_gigahive_ufa= {
	name= "Los panales vigía",
	episode= {
		[1]= "Un bloque de nueve plantas está encerado hasta la quinta. Desde el tejado podrías ver adónde vuelan las abejas, pero la entrada está vigilada.",
		[2]= "Desde el tejado se ve claro. Todos los caminos del aire llevan a un edificio.",
		[3]= "El humo adormila a las abejas y te dejan pasar como porteros después de comer. Desde el tejado ves el edificio adonde va la comida.",
	},
	choice= {
		[1]= "Entrar luchando",
		[2]= "Llenar de humo la escalera",
	},
},
job_gigahive_mother= {
	name= "La cámara de cría",
	episode= {
		[1]= "La reina ocupa toda la sala. En los palcos hay cría, y de la lámpara gotea miel.",
		[2]= "El zumbido baja un tono y se deshace. Puedes llevarte una cosa. Por la mañana sus abejas se habrán quedado con el resto.",
		[3]= "Hay cera para alumbrar una calle entera. En el silencio se la oye enfriarse.",
		[4]= "La miel es oscura y huele a flor de tilo. O sea que en algún punto de la ciudad los tilos siguen floreciendo.",
	},
	choice= {
		[1]= "Entrar",
		[2]= "Cortar cera",
		[3]= "Coger miel",
	},
},
}
