return {
chalk_wagon= {
	name= "El vagón de carga",
	episode= {
		[1]= "En una vía muerta hay un vagón solo, con un eje quemado. Dentro, literas en tres pisos. Las tablas están llenas de nombres, cientos, hasta el techo.",
		[2]= "Los nombres de los tuyos no están. Abajo, a la altura de un niño de cinco años, hay un gato con seis patas. Todos los niños los dibujan así. Sabes que todos.",
		[3]= "Las tablas están secas. Las apilas con lo escrito hacia abajo.",
		[4]= "El único sitio que queda es encima de la puerta.",
	},
	choice= {
		[1]= "Leerlos todos",
		[2]= "Hacer leña de las literas",
		[3]= "Quedarse fuera",
		[4]= "Escribir tu nombre y adónde vas",
		[5]= "Bajar",
	},
},
name_collector= {
	name= "La copista",
	episode= {
		[1]= "Una mujer lleva libros de registro en una carretilla. Copia los nombres de vagones y paredes. Al oír el tuyo pasa las páginas. «Encima de la puerta, a lápiz. Eres el primero de los míos que aparece».",
		[2]= "Salen más nombres de los que creías. En dos de ellos la mujer da un respingo, y los une con una línea a través de cuarenta páginas.",
		[3]= "La mujer venía escribiendo entre líneas. Junto a tu nombre pone una marca, tras un momento para recordar cómo se hace.",
	},
	choice= {
		[1]= "Dictarle todos los nombres que sabes",
		[2]= "Darle papel",
	},
},
plough_team= {
	name= "Arando",
	episode= {
		[1]= "Cuatro mujeres tiran de un arado. El tractor está al lado, en la linde, tapado con alfombras. «Es bueno —dicen—. Solo que no arranca».",
		[2]= "El tractor estornuda y anda. Las mujeres van al lado con las correas aún puestas; todavía no se atreven a quitárselas.",
		[3]= "En el último surco ya sabes que a la de en medio no hay que preguntarle por su marido, y que a la de la izquierda sí.",
	},
	choice= {
		[1]= "Purgar el combustible",
		[2]= "Escuchar qué le pasa",
		[3]= "Coger la quinta correa",
		[4]= "Desearles buena cosecha",
	},
},
mine_goose= {
	name= "El campo",
	episode= {
		[1]= "Un cartel dice «Minas». Más allá está el almacén de un viejo koljós, con el candado puesto. Junto al cartel hay un niño sentado. «Por una lata te llevo. Mi hermano me enseñó el camino». Hermano no se ve ninguno.",
		[2]= "El niño te lleva en zigzag, salta, y en un punto te dice que no respires. A la vuelta se le olvida y anda derecho.",
		[3]= "Cuatro horas panza abajo y ni una mina. La pintura del cartel, cuando la miras, está fresca.",
		[4]= "«Al otro lado —dice el niño—. Junto al otro cartel».",
	},
	choice= {
		[1]= "Pagar, y pisar donde pisa él",
		[2]= "Ir solo, tanteando",
		[3]= "Preguntar dónde está el hermano",
	},
},
village_court= {
	name= "El juicio",
	episode= {
		[1]= "Una aldea juzga a su practicante. Le cortó el brazo al herrero, y quizá el brazo se habría curado. Les da apuro juzgar a uno de los suyos, así que se lo piden a uno que pasa. El herrero está ahí sentado, vivo.",
		[2]= "«A dulce», dice el herrero al cabo de un rato. Sabe lo que eso significa. Es solo que no tiene con qué sujetar las tenazas.",
		[3]= "El practicante se va con su maletín. La que más rato lo mira es una embarazada de la segunda fila.",
		[4]= "Tres horas al día. Al irte oyes martillazos en la fragua, y juramentos a dos voces.",
		[5]= "El herrero le encuentra cuatro fallos a tu trabajo. El caso queda cerrado.",
	},
	choice= {
		[1]= "Preguntar a qué olía la herida",
		[2]= "Echar al practicante",
		[3]= "Rehusar",
		[4]= "Condenar al practicante a sujetar las tenazas",
		[5]= "Hacer unas tenazas que se aten al muñón",
	},
},
flour_buyer= {
	name= "El acopiador",
	episode= {
		[1]= "Un hombre educado con báscula e impresos te pregunta si estuviste enfermo en el otoño del ochenta y tres. En su camión hay sacos de harina y un banco con correas.",
		[2]= "«Lástima —dice—. ¿Algún conocido?». El hombre te deja un impreso. El hueco del nombre está en blanco; lo demás ya está rellenado.",
		[3]= "Bajo el banco hay una niña de unos diez años. No quiere volver a casa: ya han cobrado por ella. Le enseñas el camino a casa de su tía.",
		[4]= "Le describes al hombre, con detalle, el camino de la ciénaga. Te da las gracias y te paga un anticipo.",
	},
	choice= {
		[1]= "Decir que no",
		[2]= "Decir la verdad y golpear primero",
		[3]= "Mandarlo a una aldea que no existe",
	},
},
buyer_returns= {
	name= "El descuadre",
	episode= {
		[1]= "Un camión que conoces, con barro seco hasta el techo. «El anticipo —dice el acopiador—. Me lo cobran a mí». Los guardias ya han saltado al suelo.",
		[2]= "El acopiador pesa la harina, hace un recibo y se anima. Por la ciénaga no pregunta; no figura en sus libros.",
		[3]= "En la carpeta del acopiador hay cuarenta impresos con nombres. Arden bien.",
		[4]= "No te disparan. Las balas también se las cobran al acopiador.",
		[5]= "Tras la alambrada hay un barracón con cuarenta literas hechas, y aún no duerme nadie en ellas. El miliciano encuentra la que lleva su nombre y se queda la manta.",
	},
	choice= {
		[1]= "Devolver la harina",
		[2]= "No devolverla",
		[3]= "Saltar terraplén abajo",
		[4]= "Buscar al miliciano del primer impreso y seguir las rodadas",
	},
},
library_cart= {
	name= "El librero",
	episode= {
		[1]= "Un viejo alimenta su hoguera con libros, pero antes los acaba. Lee despacio, y por eso tiene frío.",
		[2]= "El viejo te escoge una revista de las que iban a arder a continuación. «Indultada», dice.",
		[3]= "Os da tiempo a una novela corta y dos cuentos. El viejo no echa el último al fuego. Se sienta encima.",
	},
	choice= {
		[1]= "Darle leña",
		[2]= "Leer en alto, más rápido",
		[3]= "No interrumpir",
	},
},
deserter_tank= {
	name= "La tripulación",
	episode= {
		[1]= "La torreta de un tanque hundido gira siguiéndote. En el cañón se secan pañales. «Alto —dice la escotilla—. ¿Tienes una batería?».",
		[2]= "Dentro se enciende una bombilla y una voz de niño dice «oh». Te pagan con munición del tanque.",
		[3]= "«Golondrinas», suspira la escotilla. «Estamos fuera de combate hasta que las crías vuelen. No lo cuentes».",
		[4]= "La corriente da para una cara de un disco. Por el ruido, bailan sentados.",
	},
	choice= {
		[1]= "Entregar una batería",
		[2]= "Mencionar el nido del cañón",
		[3]= "Ofrecerse a darle al generador",
	},
},
}
