-- La gente del norte que se levantaba con tu parte, y su paquete.
return {
listener_washing= {
	name= "Día de colada",
	episode= {
		[1]= "Una mujer recoge la ropa. Saludas, y la sábana se queda a medio camino del cesto. «El cuatro de marzo del ochenta y seis —dice—. Prometiste tiempo seco».",
		[2]= "La mujer lo piensa lo que se tarda en doblar una sábana. «Bueno. Al final se secó». Te la da: blanca no volvió a quedar.",
		[3]= "«Mi marido hacía lo mismo», dice la mujer, y pone otro plato.",
		[4]= "Con el té la mujer te pregunta por el tiempo de mañana. «Seco», dices. Ella asiente y deja vacía la cuerda de tender.",
	},
	choice= {
		[1]= "Disculparse",
		[2]= "Echarle la culpa al barómetro",
		[3]= "Meterle el cesto en casa",
	},
},
listener_pupil= {
	name= "Dictado",
	episode= {
		[1]= "Un niño de ocho años está sentado en un mojón con un cuaderno. Las letras se las enseñó su abuela, y los dictados eran de la radio. Te enseña una página: «Viento flojo. Visibilidad buena». Las demás dicen lo mismo.",
		[2]= "Le dictas al niño su nombre, luego el de su abuela, luego «gachas». «Gachas» le gusta. «¿Y eso cuántos metros por segundo son?», pregunta.",
		[3]= "Hay una falta, en «precipitaciones», en todas las páginas. El niño escribió lo que oía.",
	},
	choice= {
		[1]= "Dictarle otra cosa",
		[2]= "Buscar faltas",
	},
},
listener_bet= {
	name= "La apuesta",
	episode= {
		[1]= "Dos viejos juegan a las damas sobre una bobina de cable. Durante siete años apostaron sobre el tiempo del día siguiente, y cada mañana decidías tú quién ganaba. Desde agosto no gana nadie. «¿Y bien?», dicen a la vez.",
		[2]= "«Cuarenta cerillas», dice uno, y el otro las cuenta. Queda una caja para el árbitro.",
		[3]= "«Lluvia», repiten los viejos, y se llevan el tablero adentro. Antes de la cena ya te has perdido de vista.",
		[4]= "Los viejos callan un buen rato. «Pues habrá que jugar a las damas», dice uno, y mira el tablero como si acabara de verlo.",
	},
	choice= {
		[1]= "Decir «despejado»",
		[2]= "Decir «lluvia»",
		[3]= "Decir que ya no lo sabes",
	},
},
listener_grave= {
	name= "El parte de la mañana",
	episode= {
		[1]= "Junto al camino hay una tumba reciente y, encima, una radio bajo un tarro de cristal. Está encendida y chisporrotea. En la tabla, bajo las fechas: «Esperaba el parte de la mañana. No apagar».",
		[2]= "Das el parte en voz alta y entero, con la presión. Luego dices «cambio y corto» y esperas un poco, como has hecho siempre.",
		[3]= "La radio chisporrotea más fuerte. En la casa más cercana, alguien que te miraba desde el principio corre la cortina.",
		[4]= "Las pilas están casi gastadas; antes de acabar la semana la radio se habría callado sola. Te lo repites hasta la siguiente curva.",
	},
	choice= {
		[1]= "Darle el parte",
		[2]= "Ponerle pilas nuevas",
		[3]= "Llevarse las pilas",
	},
},
listener_bridge= {
	name= "El tercero",
	episode= {
		[1]= "Un hombre con escopeta guarda una pasarela. Das los buenos días, y él suspira. «El tercero este año con esa voz. El hombre del tiempo pasa gratis, los mentirosos van por el agua. ¿Cómo empezaba el parte?».",
		[2]= "Cuando llegas a la visibilidad el hombre ya se ha quitado la gorra. Como no tiene dinero, abre la escopeta y te da lo que había dentro.",
		[3]= "«Eso dijo también el último». El hombre mueve un poco la escopeta, hacia el agua.",
		[4]= "El agua te llega al cinturón. El hombre camina por la pasarela, encima de ti, para hacerte compañía.",
	},
	choice= {
		[1]= "Decir «Buenos días, camaradas»",
		[2]= "Decir «Viento nordeste»",
		[3]= "Decir «Atención, a todas las estaciones»",
		[4]= "Ir por el agua",
		[5]= "Rodear por el bajío",
	},
},
listener_parcel= {
	name= "La colecta",
	episode= {
		[1]= "Te alcanza un niño en una bicicleta de adulto. «Para ser el hombre del tiempo, andas deprisa», dice cuando recobra el aliento. Han hecho una colecta, de aquí a la costa. En el portaequipajes lleva una cartera de colegio atada con cuerda de tender.",
		[2]= "Cada uno ha dado una cosa. Encima hay una lista de nombres con una columna, «A devolver». Está tachada con regla.",
		[3]= "«Las gracias no las quieren —dice el niño—. Quieren saber qué tiempo hará el jueves».",
		[4]= "Miras al cielo más rato del necesario. El niño se lo apunta en la palma y se va pedaleando antes de que cambie.",
		[5]= "«Eso les dije yo», contesta el niño, y se apunta en la palma: «Variable».",
	},
	choice= {
		[1]= "Deshacer los nudos",
		[2]= "Mandarles las gracias",
		[3]= "Decirle lo del jueves",
		[4]= "Decir que eso no se puede saber",
	},
},
}
