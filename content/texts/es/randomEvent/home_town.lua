-- Lo que encuentra en su propia ciudad.
return {
home_rocket= {
	name= "El cohete",
	episode= {
		[1]= "Este cohete lo soldaste para el patio en el verano del ochenta y uno, con una caldera y una boya. Dentro, no más alto que tu cinturón, alguien ha rascado la pintura con un clavo.",
		[2]= "Un sol, un gato y KATIA, con la K mirando al lado que no es. Al lado, más hondo: PAPÁ. Eso está sin faltas.",
		[3]= "Se hizo para aguantar treinta kilos. A ti te aguanta. Te quedas un rato sentado abajo, entre las hojas.",
	},
	choice= {
		[1]= "Meterse dentro",
		[2]= "Bajar por el tobogán",
	},
},
home_shop= {
	name= "El cuaderno de deudas",
	episode= {
		[1]= "Bajo el mostrador está el cuaderno de los que pagan el viernes. Tu línea: dos rublos cuarenta, octubre del ochenta y tres, pan y halva. El lápiz sigue colgado del cordel.",
		[2]= "Pones la lata en el estante vacío, con la etiqueta hacia fuera. Vuelve a parecer una tienda.",
		[3]= "Ahora debe la ciudad entera, y solo tú has pagado.",
		[4]= "Deben todos. Los Shashkov más que nadie, por el azúcar.",
	},
	choice= {
		[1]= "Pagar con una lata de carne",
		[2]= "Tachar tu línea",
		[3]= "Ver quién más debe",
	},
},
home_neighbours= {
	name= "El piso de los Shashkov",
	episode= {
		[1]= "La puerta de los Shashkov no está cerrada con llave. Todo está recogido, como antes de las vacaciones. Del gancho cuelga la llave de tu garaje, prestada en septiembre. En el suelo de la cocina hay un platillo. Está vacío, y no tiene polvo.",
		[2]= "Dejas la lata en el suelo, cierras la puerta al salir y esperas en la escalera. Al rato, al otro lado, alguien se pone a ronronear.",
		[3]= "En el estante hay un bote con la letra de la tía Masha: «Para las visitas». Tú cuentas como una.",
	},
	choice= {
		[1]= "Dejar una lata de carne abierta",
		[2]= "Mirar en los estantes",
	},
},
home_garage= {
	name= "Tu garaje",
	episode= {
		[1]= "La llave sobraba. El garaje lo han forzado y luego, por educación, lo han atrancado con un palo. La moto no está. Queda la caja de debajo del banco, la que Nina siempre quiso tirar.",
		[2]= "Muelles, tornillos, media lata de aceite. Uno de los muelles le iría a tu pistola.",
		[3]= "El tornillo de banco aún conoce tu mano. Por fin aprietas el gatillo en vacío, y dice lo que tiene que decir.",
	},
	choice= {
		[1]= "Abrir la caja",
		[2]= "Reparar la pistola",
	},
},
icebreaker_home= {
	name= "El rompehielos",
	episode= {
		[1]= "La pasarela está bajada antes de que llames. En la pizarra de la cocina sigue tu último parte, el de agosto. Nadie lo ha borrado.",
		[2]= "Hay cuarenta y un platos, y uno más. Luego un camarote con puerta, y algo que zumba bajo el suelo, siempre igual, toda la noche.",
		[3]= "«Al sur de Kem un hombre lee recetas todas las tardes a las seis, despacio, para que la gente las apunte. Nunca dice qué hacer si no queda ni un huevo».",
		[4]= "«En Olonets buscan dentista. Dejan entrar a cualquiera, de día y con las manos a la vista».",
		[5]= "«La tecla del este manda su letra y espera. Tú escuchas y esperas. Uno de los dos tendrá que empezar».",
		[6]= "Los del barco salen con la próxima marea alta, a ver si queda en alguna parte un puerto con luces. La taza te la dejan. Desde la orilla les das el parte del viento.",
	},
	choice= {
		[1]= "Llevar dos pescados a la cocina y hacer noche",
		[2]= "Preguntar a Zoya qué se oye",
		[3]= "Bajar a tierra",
		[4]= "Preguntar por qué hay presión en las calderas",
	},
},
}
