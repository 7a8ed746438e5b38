return {
two_walkers= {
	name= "Alguien viene",
	episode= {
		[1]= "Por una carretera recta viene un hombre de frente. No hay por dónde desviarse. A cien pasos os paráis los dos, cada uno con la mano derecha en el bolsillo.",
		[2]= "El otro saca la mano. Lleva una cuchara. Os contáis lo que hay por delante.",
		[3]= "El otro silba, y de la cuneta se levantan más hombres.",
		[4]= "Al llegar a tu altura, el otro dice: «Buenas». Son las primeras palabras en una semana, y tardas demasiado en contestar.",
		[5]= "Lo que llevaba el otro en el bolsillo era una cuchara. De los tiros se encargaban otros.",
	},
	choice= {
		[1]= "Enseñar antes las manos",
		[2]= "Cruzaros por cunetas opuestas",
		[3]= "Luchar",
		[4]= "Huir",
	},
},
blind_pair= {
	name= "La pareja",
	episode= {
		[1]= "Un ciego empuja a un hombre sin piernas en una carretilla, y el de la carretilla conduce. Ahora están parados. Se han peleado y no se hablan desde la mañana.",
		[2]= "El de la carretilla lleva siete años diciendo lo bonito que está todo. Ayer, a uno que pasaba se le escapó la verdad.",
		[3]= "«Este también miente», dice el ciego con alivio. «Bueno, ¿hacia dónde?».",
		[4]= "Una torre eléctrica oxidada, un nido encima, el cielo detrás. «Pero si es justo lo que me dijo él», dice el ciego, y agarra las varas.",
	},
	choice= {
		[1]= "Preguntar qué pasa",
		[2]= "Rodearlos",
		[3]= "Decir que el de ayer mintió",
		[4]= "Describirlo todo como es, al detalle",
	},
},
road_barber= {
	name= "El barbero",
	episode= {
		[1]= "En la cuneta hay una silla y, al lado, un hombre con una navaja. Te ofrece un afeitado. El sitio es solitario y la navaja, muy buena.",
		[2]= "Espuma de verdad. El barbero trabaja con los ojos cerrados, y al despediros te echa colonia en un frasco.",
		[3]= "El barbero te afeita con ceniza. No cobra; eres el primero en un mes que se sienta. En el espejo hay alguien parecido a tu padre.",
	},
	choice= {
		[1]= "Sentarse, con tu jabón",
		[2]= "Sentarse y ofrecer el cuello",
		[3]= "Dejarse la barba",
	},
},
seed_loan= {
	name= "A crédito",
	episode= {
		[1]= "Una mujer con carretilla pide un préstamo hasta la próxima cosecha: patatas de siembra, o al menos medio día de trabajo. Dices que para entonces estarás lejos. «No importa —dice—. Te lo haré llegar».",
		[2]= "La mujer apunta tu descripción en el mango de la pala.",
		[3]= "La mujer te mira de arriba abajo para recordarte. «Encorvado, no habla. Te encontrarán».",
	},
	choice= {
		[1]= "Darle patatas",
		[2]= "Cavarle una franja",
		[3]= "Negarse",
	},
},
seed_repaid= {
	name= "El paquete",
	episode= {
		[1]= "Un carretero que no conoces consulta un trozo de tabla. «Encorvado, no habla. Es para ti. Ha pasado por once pares de manos». Empezó siendo patatas, pero por el camino lo han ido cambiando por cosas más ligeras.",
		[2]= "En la tabla hay once muescas. Nadie se ha quedado nada por el porte.",
		[3]= "El carretero te pide una descripción. Dices: doce años, rubia, se llama Katia. Él lo talla en la madera.",
	},
	choice= {
		[1]= "Desenvolverlo",
		[2]= "Mandárselo a quien le haga más falta",
	},
},
pram_lock= {
	name= "La maleta",
	episode= {
		[1]= "Una anciana arrastra una maleta con cerradura de combinación. Su marido la preparó para un mal día y nunca le dijo los números. Ella aún no ha sabido decidir si ese día ha llegado.",
		[2]= "Té, chocolate y sus mejores zapatos. La anciana comparte contigo y sigue con los zapatos puestos.",
		[3]= "Té, zapatos, una nota. La anciana no mira nada de eso, sino el corte. Era una buena maleta.",
		[4]= "«Eso creo yo», dice la anciana, y coge el asa con más brío.",
	},
	choice= {
		[1]= "Averiguar la combinación",
		[2]= "Rajarla",
		[3]= "Decir que aún no ha llegado",
	},
},
one_boot= {
	name= "Un par",
	episode= {
		[1]= "En la carretera hay una bota buena, la derecha. Un kilómetro más allá, en el arcén, un hombre sentado, con la izquierda en la mano, mira tu hallazgo.",
		[2]= "Las dos botas son tuyas, y las dos te quedan pequeñas. El cuero vendrá bien. El hombre te mira cortarlo y se va sin despedirse.",
		[3]= "Gana el otro. Luego caes en la cuenta de que la otra cerilla también era corta.",
		[4]= "El hombre se pone las botas y te dice dónde está el vado. Ninguno de los dos saca el tema de quién vino antes por aquí, ni de por qué se quitó las botas.",
	},
	choice= {
		[1]= "Echarlo a suertes",
		[2]= "Dársela",
	},
},
road_sleeper= {
	name= "El dormido",
	episode= {
		[1]= "En mitad de la carretera duerme un hombre junto a un saco lleno. En el pie lleva atada una tarjeta: «No estoy muerto. Por favor, despiérteme». No dice cuándo.",
		[2]= "El hombre pregunta qué día es, te da las gracias y le da la vuelta a la tarjeta. Detrás dice: «Un poco más».",
		[3]= "El hombre llevaba tres noches sacándoles ventaja a unos perros. Al despertar ve primero el saco, luego a ti, y desata el saco.",
		[4]= "El hombre sonríe en sueños y se mueve para ponértelo más fácil.",
		[5]= "El saco está atado al otro pie. El pie se despierta primero.",
	},
	choice= {
		[1]= "Despertarlo",
		[2]= "Hacer guardia y dejarlo acabar",
		[3]= "Quitarle el saco despacito",
	},
},
sick_note= {
	name= "La baja",
	episode= {
		[1]= "En medio del camino hay una mesa, y detrás, una médica con un sello. «¿Qué le duele?», pregunta sin levantar la cabeza. En siete años no ha venido nadie a quien no le doliera algo.",
		[2]= "La médica te receta tres días de cama y pone fecha de hace tres días. «Pues ya los ha guardado», dice, y echa el aliento al sello. Por raro que parezca, duele menos.",
		[3]= "La médica deja la pluma y te pide que lo repitas, despacio. Luego le da la vuelta al registro. En «Sanos», la tuya es la primera línea.",
	},
	choice= {
		[1]= "Decir dónde te duele",
		[2]= "Decir que no te duele nada",
		[3]= "Seguir",
	},
},
}
