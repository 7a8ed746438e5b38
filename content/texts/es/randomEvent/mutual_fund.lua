return {
mutual_fund= {
	name= "La caja de ayuda mutua",
	episode= {
		[1]= "En el paso a nivel hay una vagoneta con un arcón verde encima. Una mujer con manguitos te pregunta dónde trabajabas y encuentra tu ficha. «Plus polar, retenido el uno por ciento. Le corresponde un préstamo. Firme aquí».",
		[2]= "Carne en lata, cartuchos, vendas. Firmas en tres sitios. «Ya pasaremos», dice la mujer, y seca la firma. No es una amenaza.",
		[3]= "«No les pasa nada. Pasamos a verlos. Dónde guarda sus cosas no hace falta que lo diga. Nadie lo dice nunca».",
		[4]= "Os turnáis en la palanca toda la noche. La mujer canta las estaciones, también las que ya no existen. Por la mañana tenéis Tver delante y los dedos no se te abren.",
		[5]= "El asentamiento contesta por telégrafo, con una sola palabra. «No gastan palabras en cualquiera», dice la mujer, y te presta el doble.",
	},
	choice= {
		[1]= "Aceptar el préstamo",
		[2]= "Preguntar qué les pasa a los que no pagan",
		[3]= "Recogerlo todo e ir con ella hasta Tver",
		[4]= "Arreglártelas por tu cuenta",
		[5]= "Poner de aval al asentamiento más cercano",
	},
},
fund_receipt= {
	name= "El recibo",
	episode= {
		[1]= "La vagoneta espera donde la senda llega a las vías. El arcón está más lleno que antes, y algunas latas las conoces de vista. «No estaba usted en casa —dice la mujer de los manguitos—. Lo dejé todo cerrado».",
		[2]= "Todo cuadra salvo una línea, que se retuvo dos veces. La mujer se pone colorada, saca lo que sobra del fondo y le sopla el polvo.",
		[3]= "La ficha está tachada y las cosas vuelven a ser tuyas. Una lata tiene una abolladura que le hiciste tú. «¿Y qué hace la caja con ellas?». «Las presta. A usted, por ejemplo».",
		[4]= "Al final cuadran las cuentas. En siete años se ha prestado a todos y se ha pasado a ver a todos, y queda cero. «Entonces, ¿para qué sirve la caja?». «Para que pase alguien», dice la mujer.",
		[5]= "«Mañana, en el tren más cercano. Dentro no hay humedad, y no se irá sin usted».",
	},
	choice= {
		[1]= "Exigir un recuento",
		[2]= "Saldar el resto",
		[3]= "Ofrecerse a revisar los libros",
		[4]= "Despedirse en paz",
		[5]= "Preguntar cuándo es la asamblea",
	},
},
fund_meeting= {
	name= "La asamblea general",
	episode= {
		[1]= "El segundo vagón, con todos los compartimentos abiertos. Once personas, y todas deben. En el orden del día hay un solo punto: quién pasará por las casas este invierno.",
		[2]= "Aprobado por unanimidad. Rompen tu ficha y te devuelven las cosas: no tiene sentido pasar a ver a quien nunca está en casa. Los manguitos te quedan grandes.",
		[3]= "Silencio. «¿Y quién pasaría entonces?», pregunta un viejo junto a la caldera. Once en contra. Después, cada uno te estrecha la mano y te invita a cenar.",
	},
	choice= {
		[1]= "Ofrecerse",
		[2]= "Proponer que se perdonen todas las deudas",
		[3]= "Esperar a los que faltan",
	},
},
}
