return {
rope_bridge= {
	name= "La cesta",
	episode= {
		[1]= "Un cable con una cesta cruza un desfiladero. La cesta está al otro lado. Rodearlo lleva medio día.",
		[2]= "En la cesta hay cecina y una nota: «Perdón por no devolverla. Me perseguían».",
		[3]= "A medio camino hay un cabo roto. La segunda mitad la haces con un brazo y amor propio.",
		[4]= "Desde el otro lado se ve que el cable está atado a un arbusto.",
	},
	choice= {
		[1]= "Cruzar a pulso",
		[2]= "Deslizarse en un lazo de cuerda",
		[3]= "Dar el rodeo",
	},
},
geologist_cairn= {
	name= "El hito",
	episode= {
		[1]= "En el puerto de montaña hay un hito de piedras con una lata de notas. La última dice: «Dejamos víveres al pie del peñasco, volvemos en septiembre». Es del ochenta y tres.",
		[2]= "Está todo, con una cuerda de guitarra de repuesto encima.",
		[3]= "El escondite está vacío y bien cerrado. O sea que volvieron. Te alegra más que la leche condensada.",
		[4]= "El impreso pide componentes del grupo, ruta y tiempo. Los componentes del grupo se escriben pronto.",
	},
	choice= {
		[1]= "Buscar los víveres",
		[2]= "Dejar una nota tuya",
	},
},
red_forest= {
	name= "El agrimensor",
	episode= {
		[1]= "Un hombre con capa de goma mueve banderitas amarillas. «Avanza —dice—. Cuarenta metros al año». Su contador lleva mucho sin pila; se guía por el sabor de boca.",
		[2]= "Todas las banderas están en su sitio. Luego el hombre se acerca la sonda a sí mismo, escucha, y saca la pila.",
		[3]= "Al final también lo notas tú: como tener una moneda en el carrillo.",
	},
	choice= {
		[1]= "Darle una pila",
		[2]= "Ayudar con las banderas",
		[3]= "Preguntar por dónde se sale, e irse",
	},
},
hot_column= {
	name= "El parque de vehículos",
	episode= {
		[1]= "Camiones de bomberos en filas rectas, nuevos del todo. Nadie se ha llevado ni una rueda. Entre las filas no crece hierba.",
		[2]= "Las tuercas giran como si las hubieran engrasado ayer. Aquí no vive ni el óxido.",
		[3]= "El botiquín tiene todo lo que deberían haberles dado a los bomberos. El precinto está intacto.",
		[4]= "En el último camión, escrito con el dedo en el polvo: «Así me gusta».",
	},
	choice= {
		[1]= "Desmontar el más cercano, a la carrera",
		[2]= "Llegar hasta el coche de mando",
		[3]= "Darse por enterado",
	},
},
bear_cub= {
	name= "El osezno",
	episode= {
		[1]= "Un osezno da vueltas a un claro, andando hacia atrás, con una lechera en la cabeza. La lechera retumba. De momento no se ve a la madre.",
		[2]= "¡Plop! El osezno te mira con espanto y echa a correr. Lo que buscaba sigue en el fondo de la lechera.",
		[3]= "La lechera sale y el osezno berrea a pleno pulmón. La madre te encuentra con la lechera en las manos.",
		[4]= "El osezno está en un árbol, esperando a que su madre se levante.",
		[5]= "Durante cuatro horas la osa te dice desde abajo lo que piensa. Luego le da un manotazo a su hijo y se lo lleva a casa.",
	},
	choice= {
		[1]= "Engrasarle las orejas",
		[2]= "Hacer fuerza y tirar",
		[3]= "Irse mientras se pueda",
		[4]= "Defenderse",
		[5]= "Subirse a un pino",
	},
},
bog_pilot= {
	name= "El aviador",
	episode= {
		[1]= "La ciénaga ha devuelto un caza de la otra guerra, la de antes. El piloto está entero en la cabina, oscuro como el té. Tendrá unos veinte años.",
		[2]= "Escribes su nombre en una pala de la hélice. Es raro enterrar a alguien a quien mataron personalmente.",
		[3]= "El aceite del motor aún es amarillo. Mientras trabajas no dejas de pedir perdón.",
		[4]= "«Pero al menos, mamá, después de nosotros ya nunca más». El resto lo ha borrado el agua.",
	},
	choice= {
		[1]= "Enterrarlo en tierra seca",
		[2]= "Coger lo que sirva del aparato",
		[3]= "Leer la carta de su portamapas",
	},
},
boar_tree= {
	name= "En lo alto del roble",
	episode= {
		[1]= "«Cuidado», dice alguien por encima. En una rama hay un cazador que lleva dos días sentado. La escopeta está al pie del árbol, y encima de la escopeta hay un jabalí.",
		[2]= "El cazador baja y te pide que digas, si alguien pregunta, que él hizo de batidor.",
		[3]= "El jabalí se va, masticando. El cazador le apunta y baja el cañón. Le ha cogido cariño.",
		[4]= "Ahora el que está en el árbol eres tú. El cazador, dicho sea en su honor, vuelve con su mujer, que echa al jabalí con un paño.",
	},
	choice= {
		[1]= "Ocuparse del jabalí",
		[2]= "Hacer un reguero de patatas",
		[3]= "Llevarse al jabalí detrás",
		[4]= "Desearle paciencia",
	},
},
bird_cliff= {
	name= "El cantil de las aves",
	episode= {
		[1]= "El acantilado grita con cien mil gargantas. Hay huevos en las mismas repisas. Desde arriba cuelga la cuerda de alguien, blanca de sol.",
		[2]= "Coges un huevo sí y otro no. Después la chaqueta se tendrá de pie sola.",
		[3]= "La cuerda aguanta exactamente hasta la mitad. Abajo, por suerte, hay un siglo de excrementos.",
	},
	choice= {
		[1]= "Bajar con tu cuerda",
		[2]= "Fiarse de la que hay",
		[3]= "No jugarse el cuello",
	},
},
fox_mitten= {
	name= "El zorro ártico",
	episode= {
		[1]= "Mientras te lías un peal, un zorro ártico se lleva tu manopla. Corre diez pasos, la deja y te mira.",
		[2]= "En la madriguera hay once manoplas, todas izquierdas, y un abrelatas. Es un negocio consolidado.",
		[3]= "El zorro coge el hueso sin regatear. Está claro que no eres su primer cliente.",
		[4]= "Admiras el paisaje. El zorro mismo te trae la manopla, tras marcarla.",
	},
	choice= {
		[1]= "Seguirlo a la madriguera",
		[2]= "Ofrecer un trueque",
		[3]= "Fingir que no quieres la manopla",
	},
},
elk_wire= {
	name= "El de la línea",
	episode= {
		[1]= "Un alce se ha enrollado en los cuernos medio kilómetro de cable de telégrafo y está amarrado a un poste. Lleva mucho; la corteza está comida todo alrededor.",
		[2]= "Haces que el alce dé vueltas al poste hacia el otro lado, cuarenta veces. Se va con un aislador en una punta.",
		[3]= "A la última vuelta el alce decide que ya se apaña. Lo sigues a rastras por los matojos hasta que se te ocurre soltar.",
		[4]= "El alce ni siquiera retrocede hasta donde le da el cable. No queda mucho de él.",
	},
	choice= {
		[1]= "Desenrollarlo",
		[2]= "Coger la carne",
		[3]= "No acercarse",
	},
},
}
