return {
hut_reckoning= {
	name= "Sin dedos",
	episode= {
		[1]= "Un hombre junto a una hoguera sujeta la taza entre las muñecas. «Llegué a la cabaña, y ni una cerilla», dice sin rencor. «¿Tú vienes del norte? ¿Viste quién andaba por allí?».",
		[2]= "El hombre sopla el agua caliente mucho rato. «Párteme algo de leña —dice—. Ahora me resulta incómodo».",
		[3]= "El hombre comparte contigo su sopa de pescado. Te pide que te sirvas tú, y del fondo.",
		[4]= "El hombre dice basta cuando la pila de leña es más alta que tú. No dice nada más.",
	},
	choice= {
		[1]= "Decir que fuiste tú",
		[2]= "Decir que no",
		[3]= "Partir hasta que diga basta",
		[4]= "Irse",
	},
},
sailor_ferry= {
	name= "El transbordador",
	episode= {
		[1]= "Una balsa pintada de gris acorazado cruza un río de un lado a otro. El barquero del chaquetón está moreno, y tardas en reconocerlo. Él te reconoce enseguida.",
		[2]= "«Vienen tres a cortarme el cable, una y otra vez. No puedo dejar la balsa».",
		[3]= "Pasta a la marinera, con setas. El barquero ya sabe con cuáles.",
		[4]= "El barquero te felicita ante la tripulación formada. La tripulación es una cabra.",
	},
	choice= {
		[1]= "Preguntar qué tal el servicio",
		[2]= "Quedarse a comer",
		[3]= "Esperar entre los arbustos, junto al cable",
	},
},
traffic_warden= {
	name= "El puesto de tráfico",
	episode= {
		[1]= "Un silbato. De una garita de cristal baja un sargento con manoplas blancas. «Infracción. Circular por la izquierda». En la garita alguien ajusta una ametralladora.",
		[2]= "El sargento se cuadra y te aconseja en voz baja que no duermas en la próxima aldea.",
		[3]= "El sargento hojea un librito y se pone colorado de alegría. «El primero en siete años», grita hacia arriba. «Kolia, se sabe el código».",
		[4]= "Tres horas sobre la preferencia en los cruces. En la garita hace calor, y hasta el final no hay preguntas.",
	},
	choice= {
		[1]= "Arreglarlo en el momento",
		[2]= "Decir que el peatón va de cara al tráfico",
		[3]= "Aceptar la charla",
	},
},
road_wedding= {
	name= "La boda",
	episode= {
		[1]= "De lado a lado de la carretera hay tendida una venda a modo de cinta. La boda necesita un testigo, y tiene que ser un desconocido: aquí son todos familia. El novio mira al suelo; la novia, a ti.",
		[2]= "Gritan «¡Amargo!» para que los novios se besen, y amargo está: aquí el aguardiente es de serba.",
		[3]= "«Sí quiero —dice la novia—. Pregúntale a él». El novio dice que también, solo que las botas son prestadas y le aprietan.",
		[4]= "El jabón pasa de mano en mano para olerlo. Te preparan un hatillo digno de un inspector.",
	},
	choice= {
		[1]= "Firmar y sentarse a la mesa",
		[2]= "Preguntar a la novia si es lo que quiere",
		[3]= "Darles una pastilla de jabón",
		[4]= "Desearles lo mejor",
	},
},
namesake= {
	name= "El testigo",
	episode= {
		[1]= "Alguien saluda desde un carro de colonos. Es la novia, con un bulto en brazos. «Le pusimos el nombre de tu firma. Solo que no había quien la leyera». El bulto está caliente y respira deprisa.",
		[2]= "Partes la dosis en ocho sobre un espejito. Al poco rato el niño berrea. Resulta que se llama Mec.",
		[3]= "La fiebre cede, sola o por los paños. Todo ese tiempo el marido arregla una rueda que no está rota.",
		[4]= "El asentamiento está a dos días. Los colonos te dan las gracias y arrean al caballo.",
	},
	choice= {
		[1]= "Darles penicilina",
		[2]= "Velar con ellos, cambiando paños húmedos",
		[3]= "Indicarles un asentamiento",
	},
},
thief_chase= {
	name= "La persecución",
	episode= {
		[1]= "Un muchacho pasa corriendo con un saco y se mete en una alcantarilla. Lo siguen tres hombres con horcas. «Se ha llevado nuestra semilla. ¿Por dónde?».",
		[2]= "Al muchacho no le pegan mucho; se guardan las fuerzas. Atan otra vez el saco y lo llevan entre dos, como a un herido.",
		[3]= "El muchacho sale a rastras. «Nosotros también somos una aldea —dice—. También tenemos que sembrar».",
		[4]= "Nadie te da las gracias. La semilla brotará en dos sitios.",
		[5]= "El muchacho va vaciando el saco, contando los puñados en voz alta.",
	},
	choice= {
		[1]= "Señalar la alcantarilla",
		[2]= "Señalar el bosque",
		[3]= "Vaciar la mitad y llevársela a los tres",
		[4]= "Cobrar una parte por callar",
	},
},
tinker_cart= {
	name= "El hojalatero",
	episode= {
		[1]= "El carro se oye a un kilómetro: va lleno de cacerolas colgadas. El dueño es algo sordo y dice los precios con los dedos. Una rueda de atrás baila.",
		[2]= "El carro hace menos ruido. El dueño mira alrededor, inquieto, y cuelga otra cacerola.",
		[3]= "Arriba el dueño te explica lo de las cacerolas. Nadie tiende una emboscada a semejante ruido. Lo toman por un ejército.",
	},
	choice= {
		[3]= "Centrar la rueda",
		[4]= "Empujar el carro cuesta arriba",
		[5]= "Cada uno por su lado",
	},
},
racer_wire= {
	name= "El alambre",
	episode= {
		[1]= "De lado a lado de la carretera hay un alambre a la altura del cuello. En la cuneta esperan dos mujeres. A lo lejos petardean motores. «Nos mataron la vaca —dice la mayor—. Al pasar. Por nada».",
		[2]= "Las mujeres les quitan las botas a los muertos y se las prueban en silencio. Con eso no sale una vaca.",
		[3]= "Pasa una moto con sidecar, la que no es. Lleva niños. La más joven se sienta en el suelo.",
		[4]= "Los motores se acercan, y luego uno se para. No te vuelves.",
	},
	choice= {
		[1]= "Tumbarse a su lado",
		[2]= "Quitar el alambre",
		[3]= "Irse campo a través",
	},
},
film_van= {
	name= "El cine ambulante",
	episode= {
		[1]= "En el costado de una furgoneta cuelga una sábana, con veinte personas delante. El proyeccionista tiene un rollo de una comedia, el segundo de nueve. No hay quien le dé a la dinamo.",
		[2]= "En la pantalla, la gente come diez minutos en un restaurante. El público mira los platos. Luego sale a relucir que solo tú has visto la película entera.",
		[3]= "¿Se casan, y ya está? La gente se va en silencio. Aquí tenían cuatro finales, todos mejores.",
		[4]= "El público discute el final un buen rato. El proyeccionista reparte la recaudación: mañana volverán.",
	},
	choice= {
		[1]= "Darle a la dinamo",
		[2]= "Dar gasolina para el motor",
		[3]= "Seguir andando",
		[4]= "Contarles cómo acaba",
		[5]= "Decir que se te ha olvidado",
	},
},
cash_van= {
	name= "El furgón del dinero",
	episode= {
		[1]= "En la cuneta hay un furgón del Banco del Estado, de costado. A la puerta le han dado hachazos, fuego y, a juzgar por el cráter, dinamita. La cerradura está intacta.",
		[2]= "Once sacos de dinero. Debajo está lo que merecía la pena: la cartuchera del guardia.",
		[3]= "El suelo está comido por el óxido y a nadie se le ocurrió mirar. Los billetes de cien prenden muy bien.",
		[4]= "Tras el parasol hay cigarrillos y una nota: «Comprar pan. Pedir prestado hasta la paga».",
	},
	choice= {
		[1]= "Averiguar el código",
		[2]= "Probar por debajo",
		[3]= "Mirar en la cabina",
	},
},
wall_day= {
	name= "Muro contra muro",
	episode= {
		[1]= "Dos aldeas se miran de orilla a orilla de un vado, en mangas de camisa. Se pegan aquí todos los domingos desde tiempos de los zares. En esta orilla falta un hombre. «Solo puños», dice un viejo, y te tiende una cesta para los cuchillos.",
		[2]= "El viejo piensa. «Por un ganso —dice—. O por la hermana de alguien. Al caído no se le pega, y los animales pueden participar. No está prohibido porque a nadie se le había ocurrido».",
		[3]= "La otra orilla se sienta en el vado a refrescarse. Te devuelven los cuchillos, con el mango por delante, y un pastel de manzana. Te esperan el domingo que viene.",
		[4]= "Once chaquetas, aún calientes, con tabaco en todos los bolsillos. Devuelves cada una a su dueño. Uno cuenta los botones, se avergüenza y comparte.",
		[5]= "Cuando en esta orilla ya solo quedas tú en pie, el viejo golpea una sartén. «Basta. Ha aguantado él solo toda el ala izquierda». El pastel lo trae la otra orilla.",
	},
	choice= {
		[1]= "Dejar las armas en la cesta",
		[2]= "Preguntar por qué",
		[3]= "Ofrecerse a sujetar las chaquetas",
		[4]= "Vadear más abajo",
	},
},
bear_pit= {
	name= "El foso del oso",
	episode= {
		[1]= "Unos bandidos han cercado un barranco con cabeceros de cama. En medio hay una jaula con un oso, y en la cama más cercana están las apuestas: balas, un reloj, una muleta. Solo falta alguien a quien soltárselo.",
		[2]= "Dejas la jaula abierta y te vuelves de espaldas, como cuando alguien se cambia de ropa. Cuando has recogido las apuestas, no queda nadie en el barranco.",
		[3]= "El oso lleva en la oreja una chapa de latón: Circo Estatal, n.º 4. Entierras la chapa. Lo demás pesa demasiado.",
		[4]= "Le sueltan un perro. El oso se sienta, y el perro también. Según las normas de la casa eso es empate, y los empates se los queda la casa.",
		[5]= "Meten a un hombre que no podía pagar. Le habla al oso en voz baja un buen rato, y nadie se atreve a interrumpirlo. Solo tú habías apostado por eso.",
	},
	choice= {
		[1]= "Saltar por encima de las camas",
		[2]= "Apostar diez balas a que nadie sale herido",
		[3]= "Dar un rodeo",
	},
},
}
