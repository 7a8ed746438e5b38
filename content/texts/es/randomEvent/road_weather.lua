return {
ice_lorry= {
	name= "Bajo el hielo",
	episode= {
		[1]= "El hielo es transparente, y debajo hay un camión. Las cajas de atrás están a un metro de profundidad. Sobre la cabina el hielo es más oscuro, y hace tictac.",
		[2]= "Cuesta subir la caja. Resulta que la carga era pescado en lata. Con destino a un lago.",
		[3]= "El brazo se te duerme a la segunda lata. El conductor mira a través del cristal sin reproche.",
		[4]= "El hielo fino llegaba más lejos de lo que creías. La ropa está tiesa antes de que llegues corriendo a la orilla.",
	},
	choice= {
		[1]= "Atarse y picar desde un lado",
		[2]= "Romper por donde es fino",
		[3]= "Seguir andando",
	},
},
fir_by_road= {
	name= "El árbol",
	episode= {
		[1]= "Un abeto de la cuneta está adornado con casquillos y tapas. A su lado patea el suelo un hombre con barba de algodón. «Me traen a mi hija —dice—. Y me conoce por las botas. Échame una mano».",
		[2]= "La niña tiene cinco años. Dice el poema hasta el final y espera. Resulta que en el saco que te han dado hay una zanahoria.",
		[3]= "«¿Por qué llora el Abuelo Frío?». «Se está deshelando», dice su padre.",
		[4]= "Una zanahoria es lo que había pedido la niña. No tienes prisa por quitarte la barba.",
	},
	choice= {
		[1]= "Ponerse la barba",
		[2]= "Decir que no sabrías hacerlo",
		[3]= "Añadir un poco de tu azúcar",
		[4]= "Entregar la zanahoria",
	},
},
shared_roof= {
	name= "Bajo el puente",
	episode= {
		[1]= "Te metes bajo un puente para huir del aguacero. Ya hay allí un hombre con una recortada, a todas luces un salteador. Hay suelo seco justo para dos. «Hasta que escampe», dice.",
		[2]= "El salteador era profesor de carpintería. Pasa una hora, y ninguno de los dos saca la mano para ver si sigue lloviendo.",
		[3]= "La lluvia afloja. El salteador suspira y silba a sus amigos.",
		[4]= "Vuelve a chispear. Con cinco minutos más habría bastado.",
	},
	choice= {
		[1]= "Ofrecerle tabaco",
		[2]= "Quedarse en silencio",
		[3]= "Antes mojarse",
		[4]= "Luchar",
		[5]= "Huir",
	},
},
ball_lightning= {
	name= "La bola",
	episode= {
		[1]= "Tras un trueno, de un cable gotea una bola luminosa del tamaño de un puño. Flota hacia ti contra el viento, interesada en el hierro de tu mochila.",
		[2]= "La bola da una vuelta a tu alrededor, como una clienta, y se aleja flotando. El pelo se te queda de punta un buen rato.",
		[3]= "Un estallido. Estás tumbado en un charco, y una bota se ha quedado de pie ella sola.",
		[4]= "La bola va detrás de la chatarra como un cachorro. En la arena queda una torta de cristal.",
	},
	choice= {
		[1]= "Contener el aliento",
		[2]= "Tirar chatarra a un lado",
	},
},
sun_struck= {
	name= "El cristal",
	episode= {
		[1]= "Un hombre lleva a la espalda, con todo el calor, un cristal de ventana sin romper. Lleva nueve días así; es para su mujer. Ha dejado de sudar y desvaría.",
		[2]= "El hombre le cede la sombra al cristal. Llevan siete años con una vejiga de buey en la ventana, y a su mujer le gusta ver quién viene.",
		[3]= "Lo conseguís. Su mujer os mira a los dos a través del cristal, aún sin colocar, y dice: «Ahí vienen».",
		[4]= "En la misma puerta se te tuerce el tobillo. El hombre escoge el trozo más grande. «Para el ventanuco vale», dice.",
	},
	choice= {
		[1]= "Darle agua y sentarlo a la sombra",
		[2]= "Llevarle el cristal",
		[3]= "Apartarse",
	},
},
mushroom_lady= {
	name= "La setera",
	episode= {
		[1]= "Una anciana ha extendido setas en un chal, en dos montones. «Estas son de antes de la guerra, y estas, las nuevas. Las nuevas no las he probado, pero habría que saberlo». Te mira con esperanza.",
		[2]= "La anciana te vigila las pupilas media hora, y luego hace un nudo en el chal: comestible.",
		[3]= "«Ajá», dice la anciana. El remedio lo tiene preparado.",
		[4]= "Sacas dos venenosas del montón de antes de la guerra. La anciana lleva cuarenta años comiéndolas, y se ofende.",
	},
	choice= {
		[1]= "Probar una nueva",
		[2]= "Separar tú el montón",
		[4]= "Poner de excusa el estómago",
	},
},
ski_track= {
	name= "El rastro de esquís",
	episode= {
		[1]= "Un rastro de esquís serpentea y acaba en un hombre con un solo esquí y una articulación de más en la espinilla. Lleva un bidón a la espalda. «Masa madre —dice—. Para todo el asentamiento. Si se hiela, no hay pan».",
		[2]= "El hombre lleva todo el camino el bidón bajo el abrigo, y no pregunta «¿falta mucho?», sino «¿está caliente?».",
		[3]= "La masa madre la ponen sobre la estufa y la arropan. Van a por el hombre enseguida, pero queda lejos.",
	},
	choice= {
		[1]= "Hacer una narria",
		[2]= "Cargar con los dos",
		[3]= "Coger el bidón y mandar gente",
	},
},
baker_summer= {
	name= "La masa madre",
	episode= {
		[1]= "Viene cojeando un hombre con un bidón. La pierna ha soldado torcida. Lleva masa madre por las aldeas, y en todas la llaman ya «el Mecánico»: cuesta matarla, y nunca dice nada.",
		[2]= "Hacéis pan en un cubo junto al camino. El olor saca del bosque a un hombre armado, y se pone a la cola.",
		[3]= "«Ahora la pierna avisa del tiempo», dice el hombre, y te parte un currusco.",
	},
	choice= {
		[1]= "Poner masa a fermentar",
		[2]= "Preguntar por la pierna",
	},
},
aurora_radio= {
	name= "Recepción",
	episode= {
		[1]= "En la nieve hay un hombre sentado con auriculares y la antena atada a una cometa. Cuando el cielo ha estado ardiendo, dice, a veces se oye el otro lado de la tierra. Se le acaba la pila.",
		[2]= "El hombre te da un auricular. Una mujer enumera cosas en un idioma desconocido. Por la voz, es una receta.",
		[3]= "Solo un crepitar. «Pero qué crepitar —dice el hombre—. Este no es nuestro».",
	},
	choice= {
		[1]= "Darle una pila",
		[2]= "Calentar la vieja en la axila",
		[3]= "Seguir adelante",
	},
},
}
