return {
buried_alive= {
	name= "Hasta el cuello",
	episode= {
		[1]= "De una escombrera sobresale una cabeza con motas azules de carbón. «Me ha enterrado mi cuadrilla —dice—. Por esconder una pepita. No voy a mentir, la escondí». Ya hay un cuervo al lado.",
		[2]= "Resulta que el hombre se tragó la pepita y ahora mismo no puede entregarla. Promete hacerlo cuando pueda.",
		[3]= "«Así empezaron ellos también», dice la cabeza, y cierra los ojos.",
	},
	choice= {
		[1]= "Desenterrarlo",
		[2]= "Cavar con las manos",
		[3]= "Preguntar antes dónde está la pepita",
		[4]= "Espantar al cuervo e irse",
	},
},
miner_repays= {
	name= "El buscador de oro",
	episode= {
		[1]= "Un hombre con motas azules en la cara criba en un arroyo. Con cuerpo tardas en reconocerlo. «La pepita salió —dice—. La he lavado. Está guardada para ti».",
		[2]= "La caja de cerillas pesa como una plancha. No hay nada que comprar con ella, pero el hombre se ha tomado la molestia.",
		[3]= "Cuatro horas en agua helada. La pepita que encuentras la puso el hombre, y ninguno de los dos lo menciona.",
	},
	choice= {
		[1]= "Cogerla",
		[2]= "Decir que prefieres que te enseñe",
	},
},
shell_town= {
	name= "Día de paga",
	episode= {
		[1]= "Unas mujeres sacan de una fábrica una carretilla de planchas de ropa: el director sigue pagando en especie. Ya nadie da pan por planchas. Pareces un hombre que podría tener unas palabras con él.",
		[2]= "En la caja fuerte del director hay harina, y más planchas. A sí mismo se pagaba igual, solo que mejor.",
		[3]= "El director objeta que las rejas no están en el catálogo. Se apuntan como «plancha, modelo de campo».",
		[4]= "Las mujeres llevaban dos años sin vender nada. Te dan garantía.",
	},
	choice= {
		[1]= "Charlar con los guardias del director",
		[2]= "Enseñarles a moldear rejas de arado",
		[3]= "Comprar una plancha",
	},
},
salt_well= {
	name= "El pozo",
	episode= {
		[1]= "Dos familias armadas están a ambos lados de un pozo de la estepa. Una tiene cubo; la otra, cuerda. Llevan ahí desde ayer.",
		[2]= "Quedan en que ninguna familia ha cedido; las dos le han prestado lo suyo a un desconocido. Sacas cuarenta cubos.",
		[3]= "Bebes en un silencio total. La cuerda te la quitan entre todos: es lo primero que hacen juntos.",
	},
	choice= {
		[1]= "Ir de una a otra, convenciendo",
		[2]= "Sacar agua con lo tuyo",
		[3]= "No meterse",
	},
},
wild_horses= {
	name= "La manada",
	episode= {
		[1]= "Una yegua se ha quedado atrás, arrastrando un rollo de alambre de espino. El potro da vueltas. Por la loma vienen lobos, sin prisa.",
		[2]= "Mientras estás ocupado con los lobos, la yegua se suelta sola. El alambre te lo quedas tú.",
		[3]= "Le cuentas todo lo que recuerdas de los motores diésel. La yegua escucha y no se mueve.",
		[4]= "Le quitas a la yegua la última vuelta de alambre, y te da las gracias con una pata trasera.",
		[5]= "Hay mucha carne. El potro te sigue un buen trecho. Hueles a su madre.",
	},
	choice= {
		[1]= "Ponerse en medio",
		[2]= "Acercarse y desenredarla",
		[3]= "Llegar antes que los lobos",
	},
},
model_town= {
	name= "El poblado",
	episode= {
		[1]= "Una calle de casas enteras, con gente en las ventanas. Saludas antes de comprender: es un campo de pruebas, y son maniquíes. Uno, sentado a una mesa, parpadea.",
		[2]= "El que está vivo te presenta a su mujer y a su suegra. Sabe que son de cartón piedra. «Pero no puede pasarles nada», dice, y sirve a todos.",
		[3]= "Para el experimento, a los maniquíes les dieron latas de verdad. Mientras desnudas a un cabeza de familia, el de la mesa intenta no parpadear.",
	},
	choice= {
		[1]= "Saludarlos uno por uno",
		[2]= "Registrar las casas",
	},
},
silo_hatch= {
	name= "El emplazamiento",
	episode= {
		[1]= "En mitad de la nada hay una tapa de hormigón, corrida a un lado. El silo está vacío. Al lado hay una puerta con cerradura de letras y, en la puerta, con tiza: «Perdonadnos».",
		[2]= "Dos sillas y dos llaves, las dos giradas. Había víveres para seis meses. Hay una ración abierta.",
		[3]= "Las paredes están fundidas en cristal. Desde el fondo el cielo es como una moneda, y lo cruza un pájaro.",
	},
	choice= {
		[1]= "Averiguar las letras",
		[2]= "Bajar al silo con una cuerda",
		[3]= "Seguir andando",
	},
},
locust_day= {
	name= "Langostas",
	episode= {
		[1]= "El cielo cruje. Una familia corre por su campo con sábanas, dando alaridos. El único que no corre es el abuelo. Está encendiendo el horno y sacando todas las bandejas.",
		[2]= "Salváis un trozo del tamaño de una cama. Servirá de semilla.",
		[3]= "Salen once sacos de langostas. «El trigo habría dado seis», dice el abuelo.",
	},
	choice= {
		[1]= "Correr con una sábana",
		[2]= "Ayudar al abuelo",
		[3]= "Esperar con la boca cerrada a que pasen",
	},
},
eleven_minutes= {
	name= "Once minutos",
	episode= {
		[1]= "En medio de la estepa hay un helicóptero, recién lavado. «Queda combustible para once minutos —dice el piloto—. Lo tengo todo calculado. En once minutos, desde aquí no se llega a ninguna parte».",
		[2]= "En el mapa hay un círculo del tamaño de un platillo, con estepa dentro. Un dedo más allá hay una aldea subrayada. «Mi hermano —dice el piloto—. Catorce minutos».",
		[3]= "Los filtros están limpios y ahora el helicóptero arrancaría. Eso no se lo pone más fácil al piloto.",
		[4]= "Vacías el combustible en los bidones. El piloto mira bajar la aguja, y se le alisa la cara.",
		[5]= "Durante once minutos el helicóptero ruge sin moverse del sitio. Luego se hace el silencio, y ves a gente levantarse de barrancos y chabolas, a un kilómetro unos de otros. Cada uno creía que era el único por aquí.",
		[6]= "El hombre te mira. Nunca se le había ocurrido: es piloto. Te quedas con el cubo y el trapo, contando. En el undécimo minuto el ruido se acaba, suavemente, como debe ser.",
	},
	choice= {
		[1]= "Preguntar adónde necesita ir",
		[2]= "Echar un vistazo al motor",
		[3]= "Cambiarle carne en lata por el combustible",
		[4]= "Seguir tu camino",
		[5]= "Arrancarlo y dejarlo en tierra",
		[6]= "Decirle que tres minutos se pueden andar",
	},
},
}
