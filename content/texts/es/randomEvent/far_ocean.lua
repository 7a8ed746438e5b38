return {
blood_van= {
	name= "El punto de recogida",
	episode= {
		[1]= "Junto a la carretera hay una furgoneta blanca, y cola. Un tubo de sangre vale una ración. Al que se le pone azul la tira lo invitan a pasar, y la cola lo envidia. Sabes de qué color será la tuya.",
		[2]= "La enfermera mira la tira y luego a ti. El guardia ya se levanta del escalón.",
		[3]= "La enfermera pasa mucho rato al microscopio. Te dan una segunda ración y te aconsejan no hacer planes.",
		[4]= "La cola te escucha hasta el final. «¿Allí dan de comer?», pregunta una mujer. Dices que seguramente. La cola avanza.",
		[5]= "La cola no se ha dispersado. La gente sigue con las mangas subidas y pregunta quién los atenderá ahora.",
		[6]= "«Defectuosa —le dice la enfermera al guardia, y echa la tira al cubo—. Otra partida húmeda». Y, sin alzar la vista: «El siguiente».",
	},
	choice= {
		[1]= "Dar sangre",
		[2]= "Cambiar el tubo",
		[3]= "Contarles adónde va la furgoneta",
		[4]= "Rodear por los árboles",
		[5]= "No dejarse coger",
		[6]= "Decir en voz baja: «Mi hija está allí»",
	},
},
runaway_donor= {
	name= "La fugitiva",
	episode= {
		[1]= "Una chica con bata del instituto se esconde en una alcantarilla. Los pliegues de los codos los tiene picados como dedales. Por el terraplén vienen unos hombres con un perro, sin prisa.",
		[2]= "Cuando todo está en silencio la chica dice que allí no pegan. Hay escuela, y compota. Es solo que tiene diecinueve años y no recuerda que le haya llovido encima.",
		[3]= "El que manda le echa a la chica una manta por los hombros y te hace un recibo. La harina se entrega en el acto. La llevan encima.",
		[4]= "La chica no conoce a ninguna Katia; las pequeñas están en otro pabellón. Pero hay alguien allí que silba con dos dedos y se oye en todo el patio. Eso lo enseñaste tú. Aunque pudo enseñarlo cualquiera.",
	},
	choice= {
		[1]= "Cubrir el rastro con tabaco",
		[2]= "Llevarse al perro detrás",
		[3]= "Salirles al paso en el terraplén",
		[4]= "Señalar la alcantarilla",
		[5]= "Pasar de largo",
		[6]= "Darle ropa",
		[7]= "Dibujarle el camino hasta la gente",
	},
},
donor_village= {
	name= "La vacuna",
	episode= {
		[1]= "Todos los niños de la aldea llevan un rasguño en el hombro. Lo hace una recién llegada, con su propia sangre, de memoria. Está quemada por el sol, tiene catarro, y te reconoce ella primero. No da abasto para todo el distrito.",
		[2]= "Es la misma aguja, y la chica tiene las manos adiestradas igual. La diferencia es que ella ha preguntado.",
		[3]= "Ahora un tubo dará para diez. La chica te entrega la ampolla que sacó escondida en la mejilla.",
		[4]= "«Aquí soy yo quien dice basta», responde la chica. Pensándolo bien, admite que aún no lo ha dicho.",
	},
	choice= {
		[1]= "Remangarse",
		[2]= "Darle material de vidrio y reactivos",
		[3]= "Preguntar si valió la pena huir",
	},
},
ginseng_mark= {
	name= "La raíz",
	episode= {
		[1]= "En la quebrada crece un ginseng, cercado con palitos. Una marca en un cedro dice que lo encontró Fulano en el 79, arrancar dentro de quince años. El plazo no ha vencido. Y, por lo que se ve, el dueño tampoco vendrá.",
		[2]= "La raíz parece un hombre dormido con las rodillas encogidas. Entierras allí mismo las semillas y haces otra marca.",
		[3]= "La mitad se queda en tierra. El resto lo masticas andando. Tantos años saben a zanahoria.",
		[4]= "«Eres el cuarto», dice alguien a tu espalda. Un viejo baja el rifle y te invita a cenar. Por los tres primeros no preguntas.",
		[5]= "Quitas la maleza de alrededor. Unos años no es tanto, y uno puede retrasarse en cualquier parte.",
	},
	choice= {
		[1]= "Sacarla pelo a pelo",
		[2]= "Arrancarla",
		[3]= "Enderezar los palitos",
	},
},
salmon_run= {
	name= "La subida",
	episode= {
		[1]= "Los salmones suben tan apretados que un remo se tendría en pie. Río arriba se ha caído un puente, y el río entero se estrella contra el hormigón. En las orillas hay osos sentados, tan llenos que no pueden moverse.",
		[2]= "El río entero se pone en marcha de golpe. El oso más cercano mira el agua vacía y luego a ti, pero no puede levantarse.",
		[3]= "El hueco es de dos palmos. Los salmones pasan de uno en uno, rozándote las piernas. Dentro de cuatro años volverán otros.",
		[4]= "La sal se acaba antes de que notes ninguna diferencia en el río.",
		[5]= "Un oso se aparta para hacerte sitio.",
	},
	choice= {
		[1]= "Volar el atasco",
		[2]= "Despejar un lado a mano",
		[3]= "Salar cuanto puedas",
		[4]= "Coger un par para cenar",
	},
},
foreign_boat= {
	name= "De la otra orilla",
	episode= {
		[1]= "En los guijarros hay una barca extranjera. Un hombre de naranja hace una reverencia y despliega un mapamundi. Está casi todo tachado. Señala tu país y te tiende un lápiz.",
		[2]= "Vas poniendo puntos desde Múrmansk, y hay que sacarle punta al lápiz. El hombre los va sumando, pierde la cuenta y se sienta en los guijarros.",
		[3]= "El hombre mira la cruz y luego a ti, vivo. Con la goma abre una ventanita, donde estás tú.",
		[4]= "El motor está tan bien hecho que dan ganas de lavarse las manos. La avería es la de siempre. Maldecís cada uno en su idioma y os entendéis perfectamente.",
	},
	choice= {
		[2]= "Marcar a todos los que has conocido",
		[3]= "Tacharlo, para que no vengan",
		[4]= "Ocuparse de su motor",
	},
},
crewless_train= {
	name= "El especial",
	episode= {
		[1]= "En un apartadero hay una locomotora con un vagón. La cabina está vacía y los relés chasquean solos. La puerta del vagón tiene cerradura de letras. La señal está en rojo, de momento.",
		[2]= "Un frigorífico. Gradillas de ampollas, cada una con el nombre de un asentamiento y su número de niños. La señal cambia.",
		[3]= "El sistema de señales cree que la vía está ocupada, y espera. Coges el equipo de reserva y dejas el principal. Al arrancar, el tren pita, como manda el reglamento.",
		[4]= "Escribes tu apellido con carbón, en letras grandes, y debajo: «Voy». El vagón se va al este. Alguien tendrá que lavarlo allí.",
		[5]= "Saltas con el tren ya en marcha. La gradilla lleva la etiqueta «Yeroféi Pávlovich, 3».",
	},
	choice= {
		[1]= "Abrir el vagón",
		[2]= "Puentear los raíles y tomarse su tiempo",
		[3]= "Escribir tu apellido en el costado",
		[4]= "Apartarse",
		[5]= "Coger una gradilla",
		[6]= "Cerrarlo bien",
	},
},
smoke_beekeeper= {
	name= "El apicultor",
	episode= {
		[1]= "Un hombre con escafandra de buzo lleva una abeja atada a una cuerda. Ha perdido un ala y las suyas la han echado. Ahora las suyas vienen a por ella; se oye el zumbido.",
		[2]= "El hombre anda entre las abejas caídas y las va poniendo derechas. Antes de la guerra tenía cuarenta colmenas, y no sabe hacerlo de otra forma.",
		[3]= "El enjambre pasa por encima del humo. La abeja se limpia las antenas y luego, tras pensarlo, tu manga.",
		[4]= "La abeja va ella misma al encuentro de las suyas. Dura un minuto, y a la gente la dejan en paz. El hombre enrolla la cuerda y no se quita la escafandra.",
	},
	choice= {
		[2]= "Ponerse a su lado",
		[3]= "Hacer una hoguera de humo",
		[4]= "Cortar la cuerda",
		[5]= "Salirse de su trayectoria",
	},
},
list_clerk= {
	name= "El escribiente",
	episode= {
		[1]= "En el arcén hay sentado un hombre mayor con cartera. Progreso lo ha jubilado. Durante siete años apuntó los nombres, y ahora recorre las direcciones para pedir perdón. De momento no ha encontrado a nadie en casa.",
		[2]= "El hombre encuentra la página al momento. Se levanta, se abrocha la chaqueta y dice lo que traía preparado. Dura unos veinte segundos. Luego se queda ahí de pie.",
		[3]= "El hombre encuentra las gafas, te da las gracias y pone una marca. La mano te duele hasta la noche, y no cambia nada más.",
		[4]= "«Uno», dice, y mira el grosor del libro. Le aconsejas que no se aparte de la vía hasta los Urales.",
		[5]= "El libro, y su indemnización. El hombre te pide que te quedes el dinero; lleva todo el camino estorbándole.",
	},
	choice= {
		[1]= "Dar tu dirección",
		[2]= "Preguntar qué lleva en la cartera",
		[3]= "Guardárselo",
		[4]= "Pegarle",
		[5]= "Darle pan seco para el camino",
		[6]= "Firmar junto a la marca",
	},
},
shop_wagon= {
	name= "Víveres y repuestos",
	episode= {
		[1]= "En el apeadero hay un vagón tienda con el estribo bajado. El túnel del lago se hundió justo detrás de él, nadie pudo llamarlo para el inventario y ahí sigue, haciendo su ronda. «Paro donde alguien camina». La dependienta señala los raíles con la cabeza. «Se oye».",
		[2]= "«Cupones de ración. Se cortan por la línea».",
		[3]= "«A la balanza. Rublos y tuercas también: algún día alguien irá al oeste».",
		[4]= "«No puedo dejar la caldera», dice el maquinista. Así que repara por correo: una caja con piezas, aceite y un dibujo del tornillo que va a sobrar.",
	},
	choice= {
		[1]= "Ver qué hay en el estante",
		[2]= "Poner algo en la balanza",
		[3]= "Preguntar al maquinista si repara algo",
	},
},
}
