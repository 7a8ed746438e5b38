return {
last_shift= {
	name= "El turno",
	episode= {
		[1]= "En la fundición arde un cubilote. Cinco viejos lo alimentan con muebles. «Si lo paras, se cuaja entero —explica el capataz—. No habría forma de encenderlo otra vez». No tienen nada que fundir.",
		[2]= "Por primera vez duermen los cinco a la vez. Después te apuntan en el parte y te pagan en acero.",
		[3]= "El capataz se pone las gafas y extiende una orden de trabajo. En el fondo de la olla pone, fundido: «Artículo n.º 1».",
	},
	choice= {
		[2]= "Hacerles un turno",
		[3]= "Hacer un pedido",
		[4]= "No distraerlos",
	},
},
water_seller= {
	name= "El aguador",
	episode= {
		[1]= "Un camello con dos barriles está echado y no piensa levantarse. El camellero está sentado a su sombra. «Tiene algo en la pata. Agua hay. Andar, no anda».",
		[2]= "Es una esquirla de obús larga como un dedo. El camellero te sirve él mismo y dice: «No vayas a Stepnói. El pan allí es demasiado blanco».",
		[3]= "El camello se levanta. Tú, en cambio, te tumbas. El camellero lo considera una especie de resultado.",
	},
	choice= {
		[2]= "Mirarle la pata",
		[3]= "Sacarla con los dedos",
		[4]= "Seguir adelante",
	},
},
knock_in_mine= {
	name= "Golpes",
	episode= {
		[1]= "Del suelo sale un tubo y alguien lo golpea: tres, pausa, tres. Al lado hay una entrada hundida. El derrumbe es reciente.",
		[2]= "Salen dos hombres, negros de arriba abajo, y enseguida se ponen a discutir quién colocó los puntales. Te dan la mitad de su oro sin interrumpirse.",
		[3]= "El derrumbe baja un metro. Ahora eres tú quien golpea el tubo, mucho rato.",
		[4]= "La primera persona que te encuentras es el hermano de los de abajo, con una pala. Echa a correr antes de que acabes de hablar.",
		[5]= "Por el hierro el sonido llega lejos. Te parece que también por los raíles, y por los cables.",
	},
	choice= {
		[1]= "Cavar",
		[2]= "Volar el derrumbe",
		[3]= "Echar agua por el tubo e ir a por ayuda",
		[4]= "No contestar",
	},
},
letter_delivered= {
	name= "Apeadero 212",
	episode= {
		[1]= "Una mujer con chaleco naranja clava escarpias en una vía por la que no pasa nada. El número de su caseta es el 212. Tardas un momento en recordar de qué lo conoces.",
		[2]= "La mujer lee la carta de pie. Del sobre cae una moneda. «Idiota —dice—. Señor, qué idiota». Y te firma el recibo en la palma.",
		[3]= "La mujer trae su registro. El tren de Múrmansk pasó el nueve de enero y estuvo parado seis minutos. «Una niña pidió nieve. Se la subí».",
		[4]= "La mujer te despide con la bandera enrollada: vía libre.",
	},
	choice= {
		[1]= "¿Líkova? Carta certificada",
		[2]= "Dejar las cosas como están",
		[3]= "Preguntar por los trenes",
		[4]= "Dejarla sola",
	},
},
chalk_arrow= {
	name= "Tiza",
	episode= {
		[1]= "Bajo un alero donde no llega la lluvia, con tiza: «Sh.» y una flecha. La letra ha empeorado. La flecha no señala al este, sino abajo, a un ladrillo.",
		[2]= "Bajo el ladrillo hay una lata de caramelos. «A Shashkov lo hemos enterrado aquí. Los tuyos están bien. A Katia se le ha caído un diente y dice que te lo hagamos llegar». En el rincón, entre algodón, está el diente.",
		[3]= "Es lo que se hace. Llegas siete años tarde, pero es lo que se hace.",
		[4]= "Shashkov te debía tres rublos y un taladro. Le dices que estáis en paz.",
	},
	choice= {
		[1]= "Levantar el ladrillo",
		[2]= "Te da miedo lo que hay. Seguir andando",
		[3]= "Dejar una moneda en su lugar",
		[4]= "Buscar la tumba y arreglarla",
		[5]= "Guardarse la lata bajo la camisa",
	},
},
automatic_gate= {
	name= "Puesto número nueve",
	episode= {
		[1]= "Sobre una puerta blindada se enciende una bombilla. «Presente el dedo —dice una cinta—. Progreso le da las gracias». En el hueco hay una aguja, y está limpia.",
		[2]= "«Noveno día. Quédese donde está; el transporte va de camino». En la bandeja cae una ración. La voz suena casi cariñosa.",
		[3]= "Los del transporte esperaban a alguien manso. En la cabina hay un termo y un formulario con tu estatura ya puesta.",
		[4]= "Dentro no hay nadie, solo la máquina y unos estantes. La cinta está empalmada en bucle y gastada hasta transparentarse.",
		[5]= "La máquina se lo piensa muchísimo. «Debería usted descansar más», dice, y expende unas pastillas.",
		[6]= "Caes rodando por un barranco. Los del transporte no bajan a mirar; tienen un horario que cumplir.",
	},
	choice= {
		[1]= "Presentar el dedo",
		[2]= "Teclear el código del personal",
		[3]= "Presentar una rata",
		[4]= "No dar las gracias",
		[5]= "Quedarse a esperarlo",
		[6]= "Coger la ración y correr",
	},
},
old_believers= {
	name= "El eremitorio",
	episode= {
		[1]= "Una anciana de negro te saca una taza aparte. Los suyos se metieron en la taiga en tiempos del zar. «¿Qué hay de nuevo en el mundo? —pregunta—. Hace siete años que no oímos aeroplanos».",
		[2]= "La anciana te escucha sin sorpresa. «Lo esperábamos antes», dice. Luego se mete detrás de la estufa y se la oye llorar. La comida te la traen en el cuenco de la familia.",
		[3]= "«O sea que siguen pecando», dice la anciana con alivio. Cuando te has ido, tiran la taza.",
	},
	choice= {
		[1]= "Contarle la verdad",
		[2]= "Decir que no ha cambiado nada",
	},
},
reindeer_herder= {
	name= "El pastor de renos",
	episode= {
		[1]= "Un evenki arregla un trineo con aleación de una etapa de cohete. «Antes caían bien —dice—. Ahora no caen. ¿Sabes por qué?».",
		[2]= "«Una valla. Los renos no van, y yo tampoco. Pero de allí vienen lobos. Mira, ya van tres días que los llevamos detrás».",
		[3]= "El jefe de los lobos lleva un número en la oreja. El pastor corta la chapa y la ensarta en una cuerda con las demás.",
		[4]= "Te llevan a la tienda atravesado en un reno. Al rebaño le faltan dos hembras, y nadie te lo reprocha.",
	},
	choice= {
		[3]= "Preguntar qué hay al este",
		[4]= "Ni idea",
		[5]= "Pasar la noche con el rebaño",
		[6]= "Desearle buen camino",
	},
},
missile_duty= {
	name= "El oficial de guardia",
	episode= {
		[1]= "Un respiradero te pide el santo y seña y luego te pregunta en qué año estamos. El teniente lleva ahí abajo desde el día de la guerra. Su misil no salió, y nadie le ha mandado descanso.",
		[2]= "El teniente se queda callado mucho rato. «Al misil no le pasaba nada», dice. Y luego: «¿Sigue habiendo consejos de guerra?».",
		[3]= "Por la escotilla suben una pistola y unas raciones, con inventario. El teniente se queda abajo a esperar la escolta.",
		[4]= "El teniente está blanco como un espárrago. Se agarra a la escotilla y te dice el nombre de la ciudad a la que apuntaba. Espera que allí haga buen día.",
		[5]= "«No es la fórmula reglamentaria», dice el respiradero, con pena.",
	},
	choice= {
		[1]= "Preguntar por qué no salió",
		[2]= "Dar la orden de descanso",
		[3]= "Dejarlo con su deber",
		[4]= "No. Salga, hizo bien",
		[5]= "Sí. Entregue armas y víveres",
	},
},
ataman_again= {
	name= "El ficus",
	episode= {
		[1]= "Una barrera, piedras encaladas, un ficus en la ventana de la garita. El suboficial sale en persona. «Ah, mi relevo. Ahora llevo una aduana. Tienes descuento».",
		[2]= "El suboficial da de baja a tu favor una lata de cartuchos, por inservibles. «Eres el único que me ha escuchado hasta el final», dice.",
		[3]= "Esta vez al suboficial se le queda pequeña la ventana. Tras pensarlo un poco, plantas el ficus fuera.",
		[4]= "Te registran con respeto y te dan recibo.",
	},
	choice= {
		[1]= "Beber por los viejos tiempos",
		[2]= "Acabar lo que empezaste",
		[3]= "Aceptar el descuento",
	},
},
old_guard= {
	name= "La vieja guardia",
	episode= {
		[1]= "Junto al camino hay sentados dos gigantes canosos con armadura casera. Fueron los primeros a los que inyectó Progreso. «No hay nada que nos mate —dice uno—. ¿Le apetece probar?».",
		[2]= "«Mira por dónde», dice el segundo, sentándose. «Y los médicos decían que no se podía». La caja fuerte te la arrima él mismo.",
		[3]= "Los gigantes te sacuden el polvo y te ponen en pie. «No importa. Has hecho lo que has podido».",
		[4]= "A los gigantes el vodka tampoco les hace nada, pero les gusta que los inviten. De la estación recuerdan una cosa: una enfermera del norte que no dejaba de mirar la puerta.",
	},
	choice= {
		[1]= "Complacerlos",
		[2]= "Servirles un trago y escuchar",
		[3]= "Rehusar",
	},
},
tank_in_garden= {
	name= "El tanque del huerto",
	episode= {
		[1]= "Un tanque se ha hundido entre los bancales, y por el cañón trepan guisantes. La dueña escarda sin enderezarse. «Viene uno por aquí con un tubo —dice—. Amenaza con volarlo. Y yo ahí dentro tengo los plantones».",
		[2]= "Los guisantes están ilesos. La dueña te paga con semillas de la rejilla de los proyectiles, que es donde las guarda.",
		[3]= "Cuando llega el del tubo, la torreta gira despacio hacia él, con guisantes y todo. No vuelve más.",
		[4]= "La dueña te despierta con la regadera. Por suerte, el del tubo tampoco le dio al tanque.",
	},
	choice= {
		[1]= "Esperar al hombre del tubo",
		[2]= "Esperar al hombre del tubo",
		[3]= "Desatascar la torreta",
		[4]= "Desearle buena cosecha",
	},
},
ocean_bottle= {
	name= "El guardia fronterizo",
	episode= {
		[1]= "Un hombre con gorra verde rastrilla la franja fronteriza. «Al otro lado también queda uno —dice—. Los jueves hacemos trueque».",
		[2]= "Por fin, en la otra orilla agitan un farol. «Pregunta quién es el que está conmigo —traduce el guardia—. Le he dicho que refuerzos».",
		[3]= "El guardia corre a por un metro, mide la huella y la dibuja. Le tiemblan las manos. El primer infractor de toda su carrera; te pide que lo repitas.",
	},
	choice= {
		[2]= "Coger el otro rastrillo",
		[3]= "Cruzar la franja",
	},
},
they_heard_you= {
	name= "Usted llamó",
	episode= {
		[1]= "Un hombre con un traje de protección limpio está sentado en una silla plegable. Dice tu nombre y tu año de nacimiento. «Habló usted por radio. Estoy autorizado a llevarle».",
		[2]= "El hombre pasa unas hojas. «Constan en la lista de raciones. No está prevista ninguna visita; a usted le toca otro pabellón». A la vuelta de la esquina la escolta remueve los pies.",
		[3]= "El hombre se va solo y se olvida la silla. Junto a tu nombre le ha dado tiempo a escribir: «Va por sus propios medios».",
		[4]= "El hombre se lo piensa y acepta; su cuota va en mililitros. «Constan», te repites. En presente.",
		[5]= "Nadie te persigue. «De todos modos viene usted hacia nosotros», dice a tu espalda, sin levantar la voz.",
	},
	choice= {
		[1]= "¿Y mi familia?",
		[2]= "Rechazar el servicio",
		[3]= "Huir",
		[4]= "Ofrecer un tubo de sangre en tu lugar",
	},
},
}
