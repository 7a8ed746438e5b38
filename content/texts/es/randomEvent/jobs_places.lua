return {
job_place_stash= {
	name= "Tres abedules",
	episode= {
		[1]= "Tres abedules, una piedra, diez pasos desde la piedra. Aquí ya han cavado antes. La última caja la encontraron quienes no debían.",
		[2]= "Metes la caja en el agujero viejo. Nadie mira dos veces en el mismo sitio, o eso se suele decir.",
		[3]= "Cavas un agujero nuevo justo bajo la piedra, y en el viejo dejas una lata vacía. Que encuentren eso y se queden contentos.",
	},
	choice= {
		[1]= "Enterrarla donde te dijeron",
		[2]= "Cavar un agujero nuevo",
	},
},
job_take_stash= {
	name= "El sótano",
	episode= {
		[1]= "De la casa solo queda la estufa. En el dibujo el sótano está a la izquierda, pero ahora hay un cobertizo encima, y en el cobertizo, una tos.",
		[2]= "La caja está entera. Una mujer y dos niños han pasado el invierno un metro por encima, comiendo corteza. Ella te mira mientras le quitas la tierra a la tapa.",
		[3]= "La mujer te ayuda a echarte la caja al hombro.",
		[4]= "Le dejas la caja a la mujer y solo coges la foto que había encima. Parece que lo que el dueño quería recuperar era eso.",
	},
	choice= {
		[1]= "Bajar al sótano",
		[2]= "Coger la caja",
		[3]= "Dejársela a ellos",
	},
},
job_camp_supply= {
	name= "La tala",
	episode= {
		[1]= "Seis hombres rodean una olla de agua hirviendo. El capataz tiene la romana preparada. El albarán dice tres kilos de sal, pero la bolsa se ha mojado y ha ido perdiendo.",
		[2]= "El capataz escribe «merma» y firma. El grano está en la olla antes de que se seque la firma.",
		[3]= "El peso cuadra. El capataz ha visto de dónde salía lo que faltaba, y te pone delante el primer cuenco.",
	},
	choice= {
		[1]= "Entregarla como está",
		[2]= "Completarla con tu sal",
	},
},
job_comrade_in_trouble= {
	name= "La cabaña del cazador",
	episode= {
		[1]= "La puerta de la cabaña está atrancada por dentro. En el escalón hay un hatillo bien hecho: una taza, una navaja, una nota.",
		[2]= "El cazador está vivo. La pierna que pilló el cepo está negra hasta la rodilla. «Llévate las cosas —dice—. ¿Para qué quiere ella a un cojo?».",
		[3]= "Le dejas agua al cazador y cierras la puerta. Oyes que la vuelve a atrancar.",
		[4]= "Arrastras al cazador en unas andas hasta la carretera, y él te maldice todo el camino. Desde ahí se lo llevará un carretero. Quiere que le devuelvas la navaja.",
	},
	choice= {
		[1]= "Forzar la puerta",
		[2]= "Coger el hatillo",
		[3]= "Arrastrarlo hasta donde haya gente",
	},
},
job_line_break= {
	name= "El corte de la línea",
	episode= {
		[1]= "Es el cable. Han cortado veinte metros, y ahí al lado se seca en ellos la colada de alguien. La dueña está junto a ella con un atizador de horno.",
		[2]= "Descuelgas la colada, la doblas sobre un tocón y subes al poste. Enseguida hay gritos en el auricular: «¡Oiga! ¡Creíamos que los que ya no estabais erais vosotros!».",
		[3]= "Empalmas un trozo tuyo y le dejas en paz la cuerda de tender a la mujer. Ella te promete que a los demás los tendrá lejos de los postes. El atizador pesa lo suyo.",
	},
	choice= {
		[1]= "Recuperar el cable y empalmarlo",
		[2]= "Usar tu alambre",
	},
},
job_mothers_grave= {
	name= "El cementerio de la aldea",
	episode= {
		[1]= "Cuarta fila desde la entrada, una verja azul. La entrada sigue ahí.",
		[2]= "De la tercera fila a la sexta hay un cráter con agua. En el borde queda un trozo de verja azul.",
		[3]= "Es verdad que no hay malas hierbas. Dirás que está todo arreglado, y que es un sitio tranquilo, junto al agua.",
		[4]= "Pones una cruz en el borde y clavas la verja que queda. El nombre lo grabas con un clavo. Ahora ya puedes decir que está en pie.",
	},
	choice= {
		[1]= "Contar las filas",
		[2]= "Pensar qué decir",
		[3]= "Poner una cruz nueva",
	},
},
job_silent_halt= {
	name= "El apeadero",
	episode= {
		[1]= "Las agujas están engrasadas y el andén, barrido. En la caseta la estufa está encendida.",
		[2]= "El guardavía lleva tres días tendido bajo su capote. Un niño de unos ocho años mantiene encendida la estufa para que el viejo no pase frío. El farol lo cuelga tan alto como llega.",
		[3]= "Mandas al niño al asentamiento con los primeros carros. El farol se lo lleva.",
		[4]= "El niño no quiere irse: es su puesto. Enterráis juntos al viejo, luego le haces una escalerilla y acuerdas lo del pan con los carreteros. Hay vía libre.",
	},
	choice= {
		[1]= "Entrar en la caseta",
		[2]= "Mandarlo al asentamiento",
		[3]= "Hacerle una escalerilla",
	},
},
job_construction_team= {
	name= "La obra",
	episode= {
		[1]= "La viga está donde estaba hace una semana. La cuadrilla ha cogido la costumbre de comer encima.",
		[2]= "Al final del turno la cumbrera está colocada. El capataz le clava un abetito, y solo entonces te pregunta cómo te llamas.",
		[3]= "Con una cuerda y una rueda de carro sale un torno, y la viga la suben dos. Los otros tres te piden que dejes la cuerda.",
	},
	choice= {
		[1]= "Ser el sexto",
		[2]= "Montar un torno",
	},
},
job_ambush= {
	name= "El vado",
	episode= {
		[1]= "Los bandidos están de espaldas a ti, mirando el camino. Tienen aquí un banco, un toldo y el horario de los carros en un clavo.",
		[2]= "El horario está escrito con una letra que conoces. Es la de los precios del bar. Te lo llevas.",
		[3]= "Abres un paso hasta el vado de arriba. Los carros irán por ahí. Los bandidos pueden quedarse donde están. Con lo cómodo que se lo han puesto.",
	},
	choice= {
		[1]= "Atacarlos por detrás",
		[2]= "Abrir otro camino",
	},
},
job_bandit_camp= {
	name= "La hacienda",
	episode= {
		[1]= "Una empalizada, humo, un centinela con abrigo de pieles de señora. Ya han hecho un cobertizo para el tributo.",
		[2]= "En el cobertizo hay sacos con las marcas de cuatro aldeas. La vuestra aún no está. Según lo acordado, lo que se coja va al asentamiento.",
		[3]= "Cierras el cobertizo y te guardas la llave. El asentamiento pasará un buen invierno.",
		[4]= "Por la noche vienen los aldeanos con trineos y carretillas. Cada uno coge solo los sacos con su marca, y no hace falta que nadie vigile.",
	},
	choice= {
		[1]= "Entregar la respuesta",
		[2]= "Guardarlo para el asentamiento",
		[3]= "Avisar a las aldeas",
	},
},
job_camp_defence= {
	name= "El henar",
	episode= {
		[1]= "Los carros están en corro y las guadañas, montadas como lanzas. La más vieja de las mujeres señala la linde del bosque. «Esos tocones. Esta mañana no estaban».",
		[2]= "Cuando todo acaba, la vieja mira el cielo y dice que aún hay rocío. Las guadañas se vuelven a montar como estaban.",
		[3]= "Mantienes las hogueras, y por una vez duerme todo el mundo. Cuando todos despiertan, los tocones ya se han ido a buscar un sitio más oscuro.",
	},
	choice= {
		[1]= "Ir hasta los árboles",
		[2]= "Mantener el fuego mientras duermen",
	},
},
job_catch_thief= {
	name= "La chabola",
	episode= {
		[1]= "De la chabola llega el ruido de una piedra contra hierro. Se les olvidó robar la llave.",
		[2]= "El candado ha saltado. Dentro hay pagarés de todo el asentamiento y un buen reloj que alguien dejó empeñado. En esa caja nunca hubo dinero.",
		[3]= "Ordenas los pagarés alfabéticamente. Medio asentamiento te saludará con menos calor.",
		[4]= "Los pagarés arden deprisa. El reloj anda bien. En el bar no lo olvidarán.",
	},
	choice= {
		[1]= "Llamar a la puerta",
		[2]= "Devolver la caja",
		[3]= "Quemarlos y quedarse el reloj (encargo fallido)",
	},
},
job_destroy_lair= {
	name= "La guarida",
	episode= {
		[1]= "Junto a la alcantarilla hay huesos y un yugo roído. Muy adentro algo deja de rascarse.",
		[2]= "Tapas la alcantarilla con piedras. El yugo lo apoyas en un árbol junto al camino. De alguien será.",
		[3]= "Los lobos salen por el otro extremo, estornudando. La loba va la última, con un lobezno en la boca. En ese tubo no vivirá nada en un año.",
	},
	choice= {
		[1]= "Apostarse a la entrada",
		[2]= "Ahumarlos con azufre",
	},
},
job_reinforcement= {
	name= "La avanzada",
	episode= {
		[1]= "«¿Y los demás?», pregunta el sargento. Luego asiente y te hace sitio para que te tumbes. Ya suben por el barranco.",
		[2]= "Los habéis rechazado. En el parapeto hay doce cascos, y tres tienen un hombre debajo. El sargento no duerme desde el domingo. Te pide que firmes en el registro.",
		[3]= "«Han llegado refuerzos», escribe el sargento. «Los refuerzos se han ido».",
		[4]= "Los tres soldados duermen donde estaban sentados. Tú vas y vienes por el parapeto, y de vez en cuando mueves un casco.",
	},
	choice= {
		[1]= "Tumbarse a su lado",
		[2]= "Firmar e irse",
		[3]= "Hacerles la guardia",
	},
},
job_cover_the_fighter= {
	name= "La torre de agua",
	episode= {
		[1]= "Los locos están en corro con la cabeza hacia atrás, esperando. Uno le ha traído flores al explorador. Otro afila una pala.",
		[2]= "El explorador baja sin sentirse las piernas e informa al momento: desde la torre no se ve nada de interés.",
		[3]= "Os escapáis por el barranco entre el humo. Detrás se levanta un aullido de alegría. El explorador ha ascendido, tal como decían.",
	},
	choice= {
		[1]= "Atraerlos hacia ti",
		[2]= "Hacer una cortina de humo",
	},
},
job_scientist_rescue= {
	name= "La estación de semillas",
	episode= {
		[1]= "El pasillo tiene telarañas hasta el techo. Desde la cámara fría llegan golpes: tres cortos, tres largos, tres de mal humor.",
		[2]= "La agrónoma ha pasado seis días entre sacos de trigo seleccionado sin comerse un grano. No se tiene en pie. Sin los sacos no se va.",
		[3]= "Sacas a la agrónoma en brazos hasta la carretera, entre palabras que no esperabas de una científica. Lleva una espiga en el puño.",
		[4]= "Once viajes. A la agrónoma la sacas la última, según sus instrucciones.",
	},
	choice= {
		[1]= "Abrirse paso hasta la puerta",
		[2]= "Sacarla solo a ella",
		[3]= "Sacar también los sacos",
	},
},
job_mill_ants= {
	name= "La ruta de las hormigas",
	episode= {
		[1]= "La senda está pisada como un camino de carros. Las hormigas cargadas van por la derecha y las vacías, por la izquierda.",
		[2]= "En el almacén de las hormigas el grano está mejor clasificado y más seco que en el granero. La escopeta está aparte, con lo demás que no se come.",
		[3]= "El reguero de azúcar lleva a un almacén de dulces quemado. En ocho horas todo el tráfico está desviado, sin un solo atasco.",
	},
	choice= {
		[1]= "Cortar la ruta",
		[2]= "Desviarlas con azúcar",
	},
},
job_flour_van= {
	name= "La furgoneta blanca",
	episode= {
		[1]= "Los guardias están cenando. En la furgoneta hay luz, y alguien lee en voz alta las instrucciones del extintor, sílaba a sílaba.",
		[2]= "El chico está ileso. El celador no levanta las manos. «Con su sangre salen cuarenta dosis. Cuarenta personas. Coge la harina y di que no nos alcanzaste».",
		[3]= "El chico pregunta si habrá que devolver la harina. Dices que de eso que se preocupe su padrastro.",
		[4]= "La furgoneta se va sin luces. Es harina buena, de primera.",
	},
	choice= {
		[1]= "Interrumpir la cena",
		[2]= "Llevar al chico a casa",
		[3]= "Coger la harina (encargo fallido)",
	},
},
job_winter_poles= {
	name= "El camino de invierno",
	episode= {
		[1]= "A mitad de camino los jalones tuercen hacia el bosque. Por las huellas, los arrancaron uno a uno y no los llevaron lejos.",
		[2]= "Los jalones llevan a una cabaña, pasan justo bajo la ventana y vuelven al camino. «No necesito nada —dice una vieja—. Es por oír los cascabeles».",
		[3]= "Enderezas el camino. El último jalón te lo da la vieja misma.",
		[4]= "Clavas mejor los jalones allí donde están. A los carreteros les dirás que todo recto se ha abierto el hielo.",
	},
	choice= {
		[1]= "Seguir los jalones",
		[2]= "Ponerlos otra vez en línea",
		[3]= "Dejar la curva",
	},
},
}
