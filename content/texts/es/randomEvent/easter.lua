return {
easter_nest= {
	name= "Un nido",
	episode= {
		[1]= "El sauce del camino está cubierto de borlitas grises. Debajo hay un nido tejido de hierba y cinta de magnetófono, y en el nido, algo demasiado vivo de color para un bosque.",
		[2]= "Dos huevos rojos, cocidos y aún calientes. Las huellas de alrededor son de liebre. Decides no pensar en ello.",
		[3]= "Un huevo es verde y el otro blanco: a alguien no le dio tiempo. Al lado hay un frasco vacío de antiséptico.",
		[4]= "El huevo está pintado con finura en tres colores: un río, un puente, un tren en el puente. El puente está entero.",
	},
	choice= {
		[1]= "Apartar las ramas",
	},
},
easter_roosters= {
	name= "La guardia",
	episode= {
		[1]= "En la granja avícola los gallos están en corro, con la cabeza hacia fuera. En medio hay unos huevos azules. Aquí no hay gallinas desde hace siete años. Los gallos no tienen ni idea de dónde han salido los huevos, y no piensan soltarlos.",
		[2]= "Las plumas tardan en posarse. Los huevos están enteros. En toda la pelea nadie los ha pisado, ni tú ni ellos.",
		[3]= "La guardia aguanta cuanto puede y luego rompe filas de golpe. Coges un huevo. Los gallos solo saben contar hasta «hay» y «no hay».",
	},
	choice= {
		[1]= "Romper el corro",
		[2]= "Echarles maíz",
	},
},
easter_painter= {
	name= "Cera y alfiler",
	episode= {
		[1]= "Una anciana en un banco dibuja en un huevo con alfiler y cera. «Ya nadie sabe cuándo cae la Pascua, así que la celebro dos semanas, por si acaso. Solo que me he quedado sin tinte. Si tuviera un huevo rojo, uno verde y uno azul, lo sacaría de las cáscaras».",
		[2]= "La anciana pinta mirándote de vez en cuando. Sale un camino que da la vuelta al huevo, con un hombrecito encima. «No tiene final, lo siento. Es por la forma».",
		[3]= "Por cavar, la anciana te da una semilla moteada. «Plántala bajo cristal. Desde la guerra los huevos brotan ya teñidos. Pero yo sigo haciendo los míos, que si no, menuda fiesta».",
	},
	choice= {
		[1]= "Darle tres huevos",
		[2]= "Cavarle el huerto",
	},
},
easter_hen= {
	name= "La gallina moteada",
	episode= {
		[1]= "Una gallina moteada está sentada en la mesa de una cabaña vacía. Debajo tiene un huevo de oro y, al lado, un martillo, un cincel y un tornillo de banco roto. De ahí no va a salir nada, y ella parece sospecharlo.",
		[2]= "Le dejas al lado un huevo corriente. La gallina lo mira con un ojo, luego con el otro, y se pasa a él. El de oro rueda hasta el borde de la mesa, y llegas tú antes que el ratón.",
		[3]= "Al cabo de una hora sale un ratón y le da al huevo con la cola, y todo va como tiene que ir. La gallina suspira y te pone dos corrientes.",
	},
	choice= {
		[1]= "Ofrecerle uno corriente",
		[2]= "Sentarse a mirar",
	},
},
easter_graves= {
	name= "Día de visita",
	episode= {
		[1]= "Han arreglado el cementerio. En cada montículo hay un huevo, hasta en los que tienen un número por nombre. En la verja, con tiza: «Viajero, sírvete, que para eso están».",
		[2]= "Coges tres huevos y lees tres nombres en voz alta. Parece que se hace así.",
		[3]= "Se han saltado un montículo, justo junto a la valla. Dejas ahí tu huevo y te sientas al lado, al sol, hasta que se te secan las botas.",
	},
	choice= {
		[1]= "Coger unos huevos y recordar a los muertos",
		[2]= "Dejar uno tuyo",
	},
},
easter_tapping= {
	name= "Cascar huevos",
	episode= {
		[1]= "De debajo del mostrador sale un huevo verde, y le dan brillo con el trapo. «Punta con punta. El que se casque, se entrega. El mío no es de madera; eso fue el año pasado».",
		[2]= "Se casca el huevo verde. Se comen el tuyo, para comprobar que no es de madera, y te dan el de reserva.",
		[3]= "Se casca tu huevo. Lo pelan, le echan sal y, tras pensarlo, le dan la mitad al friegaplatos.",
	},
	choice= {
		[1]= "Sacar uno rojo",
	},
},
}
