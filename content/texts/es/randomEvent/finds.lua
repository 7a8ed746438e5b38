return {
queen_hive= {
	name= "La reina",
	episode= {
		[1]= "La colina está cubierta de cera de la base a la cima. En un día de camino a la redonda la taiga está pelada. A la entrada forman las guardianas.",
		[2]= "Una galería lleva hacia abajo. En las celdas duermen larvas y en una, encerrado en algo transparente, hay un hombre con traje de protección y carpeta. Una abeja madre ocupa todo el paso.",
		[3]= "Una sala caliente como un establo. La reina duerme. En el tórax, incrustada en la quitina, lleva una chapa: «Progreso. Ejemplar 1».",
		[4]= "El zumbido cesa. No te habías dado cuenta de que llevabas doscientos kilómetros oyéndolo.",
	},
	choice= {
		[1]= "Forzar la entrada",
		[2]= "Forzar la entrada",
		[3]= "Volver cuando estés listo",
		[4]= "Olvidar el camino",
		[5]= "Pasar por encima de ella",
		[6]= "Pasar por encima de ella",
		[7]= "Despertarla",
		[8]= "Despertarla",
	},
},
bee_line= {
	name= "El camino de las abejas",
	episode= {
		[1]= "Sobre un claro vuelan abejas en dos carriles: cargadas hacia el este, vacías hacia el oeste. La hierba de debajo está pegajosa.",
		[2]= "Desde la cresta se ve una colina amarilla. Todos los caminos del cielo se juntan allí. La marcas en el mapa.",
		[3]= "Cada abeja lleva un litro de miel. Por encima el tráfico no se detiene.",
		[4]= "Las abejas te persiguen hasta un arroyo y vuelven a su carril.",
	},
	choice= {
		[1]= "Averiguar adónde llevan la carga",
		[2]= "Derribar a las rezagadas",
		[3]= "Esperar entre los arbustos",
	},
},
marked_stash= {
	name= "El escondite de alguien",
	episode= {
		[1]= "Todo encaja: tres marcas, una piedra y, medio enterrada, la tapa de una lechera. De la tapa sale un sedal que se pierde en la hierba.",
		[2]= "Al final del sedal hay una granada. En la lechera, víveres para uno y una nota: «Si no eres yo, que aproveche».",
		[3]= "Un clic, un siseo, silencio. La espoleta estaba húmeda. En la lechera está todo seco.",
		[4]= "El sedal resbala. A ti te da tiempo a tirarte al suelo; a la lechera, no. Queda una lata entera.",
	},
	choice= {
		[1]= "Seguir el sedal y cortarlo",
		[2]= "Tirar de la tapa con una cuerda, tras la piedra",
		[3]= "Sujetar el sedal con un dedo",
		[4]= "Dejarlo para otra ocasión",
	},
},
dead_walker= {
	name= "Un viajero",
	episode= {
		[1]= "Un viajero se sentó al pie del terraplén a cambiarse los peales, y ahí se quedó. Se había quitado una bota. Por la caña asoma algo blanco.",
		[2]= "Un plano en un envoltorio de té: un arroyo, tres árboles, una cruz. El viajero se quedó a medio día de la cruz.",
		[3]= "Compruebas si te roza a ti la bota, y te cuidas de no sentarte.",
		[4]= "Debajo del muerto había un cuchillo. El papel de la bota te lo quedas, y la bota la pones con él.",
	},
	choice= {
		[1]= "Sacar el papel",
		[2]= "Enterrarlo primero",
		[3]= "Dejarlo estar",
		[4]= "Copiar la cruz en tu mapa",
		[5]= "Dejar el papel donde estaba",
	},
},
wolf_in_trap= {
	name= "El cepo",
	episode= {
		[1]= "El lobo lleva días en el cepo; la tierra está gastada a su alrededor en un círculo perfecto. Ya no tira. Te mira las manos.",
		[2]= "El lobo se va a tres patas y se vuelve. Tiene rasgada la oreja izquierda. Parece que él también se queda con tu cara.",
		[3]= "El lobo te atraviesa el brazo de un mordisco, no por maldad, sino porque le duele. Luego suelta. Tiene una oreja rasgada.",
		[4]= "El lobo no aparta la mirada. No pesa más que una zamarra vacía.",
	},
	choice= {
		[1]= "Echarle carne y abrir el cepo mientras come",
		[2]= "Abrir el cepo sin más",
		[3]= "Rematarlo",
		[4]= "Ni es tu cepo ni es asunto tuyo",
	},
},
bog_lorry= {
	name= "Un techo en la ciénaga",
	episode= {
		[1]= "Entre las lentejas de agua asoma la esquina de un furgón, con las letras «PA». Está a diez pasos, al otro lado de lo que parece un césped.",
		[2]= "Ese furgón no llevó pan nunca. A los lados hay bancos, y la puerta no tiene tirador por dentro. En la cabina, bajo el agua, hay una caja de hierro.",
		[3]= "Balas en grasa, vendas en papel encerado. El albarán dice: «Carga: 12 unidades».",
		[4]= "El tercer matojo resulta que no lo es. Media hora después sales a rastras a la orilla, y es la misma orilla.",
	},
	choice= {
		[1]= "Poner una pasarela",
		[2]= "Saltar de matojo en matojo",
		[3]= "El pan estará blando de todos modos",
		[4]= "Bucear",
		[5]= "Volver a tierra firme",
	},
},
bandit_picket= {
	name= "El centinela",
	episode= {
		[1]= "Un muchacho con un capote que le viene grande se calienta en un brasero. El silbato lo tiene en la boca para no perderlo. A los demás se los oye al otro lado del muro.",
		[2]= "No han venido todos; algunos han decidido que no oyeron el silbato.",
		[3]= "El muchacho se deja resbalar por la pared y cierra los ojos. «Yo nunca he estado aquí», masculla con el silbato en la boca.",
		[4]= "El muchacho ronca, y el silbato suena solo.",
	},
	choice= {
		[1]= "Dejar que silbe",
		[2]= "Ofrecerle cigarrillos",
		[3]= "Esperar a que se duerma",
		[4]= "Irse",
		[5]= "Plantar cara",
		[6]= "Huir",
	},
},
}
