return {
-- What the steps and events of many have in common
job= {
	go= "El sitio está marcado en el mapa.",
	back= "Hecho. Vuelve al asentamiento a cobrar.",
	backOtherwise= "No ha salido como lo encargaron. Vuelve al asentamiento. Pagarán menos, y lo recordarán más.",
	talk= "Te esperan en el propio asentamiento. Pásate a ver a la gente.",
	bring= "Consigue lo que piden y busca al cliente entre la gente del asentamiento.",
	hunt= "Al cliente le da igual dónde los encuentres.",
	sell= "Vale cualquier comprador. Luego comparan las cuentas.",
	carry= "Al destinatario lo encontrarás entre la gente del asentamiento vecino.",
	later= "Ahora no",
	decline= "Seguir tu camino",
	handOver= "Entregarlo",
},
dailyQuestTitle= "Encargos del día",
barQuest= {
	order= {
		name= "La olla común",
		text= "La cocinera lleva tres semanas haciendo lo mismo y cada día lo llama de otra manera. La gente ha empezado a notarlo. Trae lo de la lista.",
	},
	order_medicine= {
		name= "El botiquín vacío",
		text= "La enfermería conserva el armario y todas las etiquetas. Las etiquetas están en orden. Falta lo que había detrás.",
	},
	order_stoves= {
		name= "Día de baño",
		text= "La casa de baños lleva fría desde el mes pasado. La estufa necesita lo suyo y no hay a quién mandar. En el bar ya se nota.",
	},
	order_boots= {
		name= "Un par para tres",
		text= "La viuda tiene tres hijos y un solo par de botas para todos, así que van a la escuela por turnos. El zapatero las cose gratis si tiene qué coser.",
	},
	order_wedding= {
		name= "La boda",
		text= "La primera boda en tres años. Vestido hay, de un paracaídas, y anillos, de unas tuercas. En la mesa hay agua.",
	},
	supply= {
		name= "Para la torre",
		text= "Los centinelas se pasan la misma munición de guardia en guardia, con firma. Ya ha cogido brillo. Hace falta más.",
	},
	loot_details= {
		name= "La bomba de agua",
		text= "La bomba se ha parado y el agua se trae a cubos desde kilómetro y medio. El mecánico apuntó lo que necesita y se fue a acarrear cubos como todos.",
	},
	order_plan= {
		name= "El plan de acopio",
		text= "Nuestro puesto de compra fue en su día una oficina estatal de acopio, y aún se fija un plan. Se acaba el mes y el plan va con retraso. Vende lo que sea. Cuentan por piezas.",
	},
	order_delivery= {
		name= "El envío",
		text= "Una caja para los vecinos. Lleva cuatro años yendo y viniendo, con una cosa a la ida y otra a la vuelta. El lacre no se toca.",
	},
	order_delivery2= {
		name= "Envío urgente",
		text= "Los vecinos tienen difteria y nosotros, suero. La caja va con hielo y serrín y aguantará doce días. Ni lo intentes a pie.",
	},
	passenger= {
		name= "El pasajero",
		text= "Un viejo contable quiere irse a vivir con su hija. Las piernas no le funcionan, así que necesitarás transporte. La lengua, de maravilla.",
	},
	spoken_letter= {
		name= "De viva voz",
		text= "La vieja no ve para escribir, y su hermano, en el asentamiento vecino, no sabe leer. Dile: «Me equivoqué con lo de la casa». Solo eso.",
	},
	base_well= {
		name= "El pozo",
		text= "El pozo ha empezado a saber a pelo. Se busca a alguien a quien no le importen las estrecheces y que no cuente lo que encuentre.",
	},
	base_watch= {
		name= "La guardia de noche",
		text= "De noche desaparecen patatas de los huertos, de tres en tres. Nuestros guardas nunca ven a nadie. Hace falta uno de fuera.",
	},
	base_scales= {
		name= "La báscula",
		text= "El comprador, acusado de robar en el peso, se ha ofendido y exige una inspección. Hace falta un mecánico de fuera.",
	},
	base_sickroom= {
		name= "En vela",
		text= "En la enfermería llevan tres días sin dormir. Se necesita a alguien que acompañe a un enfermo una noche. No hace falta saber nada.",
	},
	base_school= {
		name= "La lección",
		text= "La maestra está enferma. Hay que tener ocupados a nueve niños hasta la comida, antes de que se busquen ellos solos algo que hacer.",
	},
	base_generator= {
		name= "Luz",
		text= "El generador se muere cada noche a la misma hora. La gente empieza a decir que es una señal. Se busca a alguien de otra opinión.",
	},
	hunt= {
		name= "Colas",
		text= "Las ratas se han comido la avena de siembra y el libro donde estaba apuntada. Pagamos por cola. No se admite cordel.",
	},
	hunt_dogs= {
		name= "La jauría",
		text= "Los perros reciben al cartero a la entrada de la aldea y lo despiden cada vez más de cerca. El jefe aún lleva collar. No leas lo que pone.",
	},
	hunt_wolves= {
		name= "La cuenta de los lobos",
		text= "Había once cabras y quedan cuatro. El pastor duerme con ellas en el cobertizo y ya responde al nombre de Lucera. Que queden menos lobos.",
	},
	hunt_boars= {
		name= "La segunda cosecha",
		text= "Nosotros plantamos las patatas y los jabalíes las sacan. El agrónomo propuso repartir, pero no respetan su mitad. La carne es para ti.",
	},
	hunt_bandits= {
		name= "El peaje",
		text= "Se quedaban con el diezmo de los carros y nos aguantábamos. Ahora se han quedado con el carretero. La asamblea ha resuelto no aguantar más. No hay quien lo cumpla.",
	},
	place_stash= {
		name= "Para un mal día",
		text= "Si queman el asentamiento, los que queden tendrán que comer. Lleva esta caja al sitio acordado y entiérrala. No contamos con que pase. Es que ya lo hemos visto.",
	},
	take_stash= {
		name= "El viejo escondite",
		text= "El primer invierno uno de los nuestros enterró una caja, y desde entonces piensa ir a por ella. Ayer me dio el dibujo. Él ya no llegará.",
	},
	camp_supply= {
		name= "La tala lejana",
		text= "A los leñadores les tocan provisiones. El último porteador llegó, pero la caja adelgazó por el camino. Ahora la pesamos.",
	},
	comrade_in_trouble= {
		name= "No ha vuelto",
		text= "Nuestro cazador salió para tres días y van nueve. Encuéntralo. Si es tarde, trae sus cosas, para que su mujer pueda dejar de salir a la puerta.",
	},
	line_break= {
		name= "La línea muerta",
		text= "El teléfono del puesto lejano lleva muerto desde el martes. O es el cable o es el puesto. Confiamos en que sea el cable.",
	},
	mothers_grave= {
		name= "La verja",
		text= "Nuestra panadera lleva siete años sin ir a la tumba de su madre, y ya no llegará. Pide que alguien mire si sigue en pie la cruz, y que arranque las hierbas.",
	},
	silent_halt= {
		name= "El farol bajo",
		text= "Cada noche el apeadero daba «vía libre» con un farol. Hace seis años que no pasa un tren, pero nos habíamos acostumbrado. Ya van tres noches que el farol cuelga un metro más abajo.",
	},
	construction_team= {
		name= "Vigas",
		text= "La cuadrilla levanta un molino y ha llegado al tejado. Son cinco, y la viga pide seis.",
	},
	ambush= {
		name= "Emboscada a la emboscada",
		text= "En el vado nos han desvalijado los carros tres veces, siempre desde los mismos arbustos. Los próximos saldrán cuando tú digas.",
	},
	bandit_camp= {
		name= "Vecinos",
		text= "Se ha instalado gente en la vieja hacienda y nos ha mandado una lista de lo que les debemos para el día uno. Llévales nuestra respuesta.",
	},
	camp_defence= {
		name= "El henar",
		text= "En el henar lejano hay mujeres y chavales, y las fieras llevan dos noches rondando. El heno no se puede dejar. Aguantarán unos cuatro días.",
	},
	catch_thief= {
		name= "La caja",
		text= "Mi ayudante se fue de noche con la caja y un amigo suyo. Trae la caja. El ayudante no me hace falta.",
	},
	destroy_lair= {
		name= "La guarida",
		text= "Los lobos se han metido en una alcantarilla, justo en el camino de la fuente. Ahora para traer agua hacen falta cuatro, uno de ellos para los cubos.",
	},
	reinforcement= {
		name= "Refuerzos",
		text= "La avanzada pide veinte hombres y una ametralladora. Te tenemos a ti. No aguantarán más de tres días.",
	},
	cover_the_fighter= {
		name= "Fuego de cobertura",
		text= "Nuestro explorador está en lo alto de una torre de agua, haciendo señales con un espejo. Abajo hay locos. Dice que no hay prisa.",
	},
	scientist_rescue= {
		name= "Trabajo de campo",
		text= "Nuestra agrónoma fue al viejo laboratorio a por no sé qué semillas. Ha vuelto su caballo, cubierto de telaraña.",
	},
	mill_ants= {
		name= "El granero",
		text= "El grano se va solo del granero lejano, en fila india, hacia el bosque. El guarda quiso cortarle el paso, y se le llevaron también la escopeta.",
	},
	flour_van= {
		name= "Cuatro sacos",
		text= "Una furgoneta blanca se ha llevado al chico del herrero. Al padrastro le dejaron harina y un recibo. La furgoneta pasa la noche en el viejo control. La madre ha reunido lo que ha podido.",
	},
	base_keys= {
		name= "Las llaves",
		text= "Una vez al año el almacenero visita a su hermano y no hay a quién dejarle las llaves. Aquí todos son compadres de alguien. Tú no.",
	},
	base_vote= {
		name= "El recuento",
		text= "Dos hermanos se presentan a jefe. Cada uno exige que cuente los votos alguien que no sea ni suyo ni del otro. Quedas tú.",
	},
	winter_ice= {
		name= "El pozo de hielo",
		text= "Del hielo todos se acuerdan en julio. Serrarlo hay que serrarlo ahora: cuarenta bloques, y a la bodega. Hay tantos voluntarios como hielo en verano.",
	},
	winter_roof= {
		name= "Nieve en el tejado",
		text= "El tejado del comedor cruje toda la comida, y la gente ha empezado a comer deprisa. La nieve tiene que bajar antes que el tejado.",
	},
	winter_poles= {
		name= "El camino de invierno",
		text= "El camino del pantano existe de diciembre a marzo, y solo mientras los jalones siguen en pie. A mitad de camino les ha dado por desviar los carros. Ponlos como estaban.",
	},
	find_dog= {
		name= "Canela",
		text= "Un viejo ha perdido a su perra. Canela, con una oreja tiesa. Se fue hacia los barrancos hace tres días.",
	},
	found_map= {
		name= "La X marca el sitio",
		text= "El mapa está hecho con lápices de colores, pero tiene escala y una flecha al norte. Junto a la cruz pone: «Tesoro. ¡¡¡No tocar!!!».",
	},
	repair_car= {
		name= "El camión",
		text= "A un conductor se le ha averiado el camión con su familia y todo lo que tienen encima. Él ha ido a por ayuda, y tú vas al camión.",
	},
	sold_stash= {
		name= "Cosa segura",
		text= "Le has comprado a un caminante las señas de un escondite. Juró que te lo vendía solo a ti.",
	},
	stash_polar_fox= {
		name= "La despensa del zorro",
		text= "El zorro ha vuelto con tierra en el hocico y un trozo de papel aceitado. Ha encontrado algo y está dispuesto a enseñártelo.",
	},
	polar_bear_fortress= {
		name= "El rastro del oso",
		text= "El oso ha vuelto con un trozo de portón al cuello. Cerca hay un fuerte con mucha comida y al que le falta un trozo de portón.",
	},
	base_invitation= {
		name= "Se ha corrido la voz",
		text= "Un hombre en el camino traía un recado: en un asentamiento han oído hablar de ti, y en el bar hay trabajo. Solo por aparecer ya te dan algo.",
	},
	stash_handcar= {
		name= "La vagoneta",
		text= "Dicen que justo antes de la guerra unos obreros de vía se llevaron una vagoneta llena de herramientas y la escondieron hasta tiempos mejores. La han visto al pie de un terraplén.",
		step= {
			[2]= "Bajo el asiento había un albarán. La carga la dejaron en una vía muerta, más adelante en el ramal.",
		},
	},
	gigahive_ufa= {
		name= "La colmena de Ufá",
		text= "Ufá zumba tanto que se oye a un día de camino. Cada verano suelta un enjambre, y cada uno se posa más cerca de la gente. Los asentamientos han hecho una colecta.",
		step= {
			[2]= "Has pasado los panales vigía. La madre está en otro edificio, adonde llevan la comida.",
			[3]= "La colmena ha callado. Vuelve al asentamiento. Seguramente ya lo han notado.",
		},
	},
},
}
