return {
night_thief= {
	name= "Huellas",
	episode= {
		[1]= "Te han desatado la mochila y la han vuelto a atar con un nudo ajeno. Alrededor hay huellas de pies descalzos. El ladrón no andará lejos: aún no tienen rocío.",
		[2]= "El ladrón está sentado en un barranco, mirándose las manos vacías. «Solo olí la comida —dice—. Pensaba cogerla y no pude. Yo era maestro».",
		[3]= "Las huellas llevan a una hoguera. El descalzo era su explorador, y ya está dando el parte.",
		[4]= "El maestro come con la cara vuelta. Luego se saca de la camisa un libro de texto. «Quédeselo. Me lo sé de memoria».",
		[5]= "Está todo, y un caramelo de más. Te pasas el día pensando en ello.",
	},
	choice= {
		[1]= "Ir tras él",
		[2]= "Contar tus cosas",
		[3]= "Darle pan seco",
		[4]= "Dejarlo",
		[5]= "Atacar antes de que estén listos",
		[6]= "Esfumarse",
	},
},
snake_bedfellow= {
	name= "Compañía en la cama",
	episode= {
		[1]= "Tienes sobre el pecho algo pesado y fresco. Una víbora ha venido por el calor y de momento no tiene queja.",
		[2]= "Te da tiempo a repasar a toda tu clase del colegio, pupitre a pupitre. Por la tercera fila, la víbora se va deslizándose.",
		[3]= "Desayuno en la cama. Las manos solo te tiemblan después.",
		[4]= "Eso no era la cabeza.",
	},
	choice= {
		[1]= "Quedarse quieto hasta que caliente el sol",
		[2]= "Agarrarla por detrás de la cabeza",
		[3]= "Actuar deprisa",
	},
},
dream_of_kitchen= {
	name= "La cocina",
	episode= {
		[1]= "Sueñas con la cocina. Nina está de espaldas, cortando pan; en la radio dan el tiempo. Ya sabes que estás dormido, y que si te mueves se acabará.",
		[2]= "Cuatro bajo cero en Múrmansk, sin precipitaciones. Nina corta y corta, y el pan no se acaba nunca.",
		[3]= "Nina empieza a volverse. Tu propia voz te despierta, y pasas mucho rato intentando recordar su cara.",
		[4]= "Te levantas, y recoges más deprisa que de costumbre.",
	},
	choice= {
		[1]= "No moverse",
		[2]= "Llamarla",
		[3]= "Levantarse",
	},
},
wolf_repays= {
	name= "La oreja rasgada",
	episode= {
		[1]= "Fuera hay lobos echados en corro, nueve. El más grande se levanta, sin apoyar del todo una pata. Tiene rasgada la oreja izquierda.",
		[2]= "El lobo te huele la mano y estornuda. La manada se va. En los arbustos hay un jabalí que han matado y no han tocado.",
		[3]= "Los lobos se van al salir el sol. Las huellas muestran que esta noche venía hacia ti un oso y cambió de idea.",
		[4]= "El lobo no llegó a saltar. Te das cuenta después, al desollarlo.",
	},
	choice= {
		[1]= "Tender la mano",
		[2]= "Quedarse quieto",
		[3]= "No correr riesgos",
	},
},
lorry_without_lights= {
	name= "Un camión sin luces",
	episode= {
		[1]= "Te despierta un motor, bien afinado, como ya no quedan. En la carretera hay un camión cubierto, sin luces. Dos hombres de blanco cambian una rueda. En la caja tose alguien.",
		[2]= "Dentro hay seis personas. Una baja. «Nos dijeron que allí hay comida», susurran las demás, y te pasan un saquito para que no hagas ruido.",
		[3]= "La gente baja y se queda ahí, sin saber adónde ir ahora. En el albarán tienen su propia línea, después de la harina.",
		[4]= "«¿Nos llevará hasta el Baikal?». «Allí los trasladan». Cambian la rueda en ocho minutos. Tú habrías tardado seis.",
		[5]= "Te dan la vuelta con una bota y te enfocan a la cara, pero no se les ocurre desabrocharte el cuello. El ruido del motor se pierde hacia el este.",
	},
	choice= {
		[1]= "Arrastrarse y rajar la lona",
		[2]= "Atacar a la escolta",
		[3]= "Quedarse quieto y escuchar",
	},
},
guest_at_fire= {
	name= "Un invitado",
	episode= {
		[1]= "A tu lado hay un viejo que no has visto nunca, secando sus peales. «Sigue durmiendo —dice—. He hecho yo la guardia. Esta noche rondaba algo».",
		[2]= "El viejo va a pie desde el Kubán a Vorkutá, donde estuvo preso. «Allí al menos había orden». Al irse te da hierbas de los dos bolsillos.",
		[3]= "Cuando despiertas el viejo se ha ido. Tu desayuno también, pero la olla está lavada.",
		[4]= "El viejo no se ofende. A veinte pasos encuentras huellas de patas grandes y, encima, de acá para allá hasta la mañana, las suyas.",
	},
	choice= {
		[1]= "Hacer té",
		[2]= "Tomarle la palabra y seguir durmiendo",
		[3]= "Decirle que se largue",
	},
},
ash_morning= {
	name= "Escarcha gris",
	episode= {
		[1]= "Por la noche se ha posado en todo un polvillo gris: en tus cosas, en las manos, en los labios. La boca te sabe a pila. El viento venía de mal sitio.",
		[2]= "El agua corre gris, luego clara. Hacía mucho que no estabas tan limpio.",
		[3]= "No ayuda, pero dejas de preocuparte.",
		[4]= "La mitad del polvo queda en la hierba. La otra mitad la has respirado.",
	},
	choice= {
		[1]= "Lavarse con jabón",
		[2]= "Desinfectarse por dentro, como aconseja la gente",
		[3]= "Sacudirlo todo con un palo",
	},
},
stray_pup= {
	name= "El cachorro",
	episode= {
		[1]= "A tus pies duerme un cachorro con un trozo de cordel al cuello. El cordel está atado con un lacito. Al despertar la emprende con tu bota.",
		[2]= "Una niña con la cara hinchada de llorar está sentada ante una chabola. Su padre te apunta todo el rato que su mujer tarda en traerte huevos.",
		[3]= "Después de comer, el cachorro recuerda que tiene casa, y se va corriendo sin despedirse.",
		[4]= "El cachorro corre un kilómetro detrás de ti y luego se sienta. No te vuelves, pero sabes que se ha sentado.",
	},
	choice= {
		[1]= "Seguir su rastro hacia atrás",
		[2]= "Darle de comer y mandarlo a casa",
		[3]= "Irse antes de que se acostumbre",
	},
},
tiger_print= {
	name= "El amo",
	episode= {
		[1]= "A un palmo de donde tenías la cabeza hay una huella del tamaño de un plato. El animal estuvo aquí mucho rato; la huella es honda. Los pájaros aún callan.",
		[2]= "Es lo que hace la gente de aquí, y te sientes tonto. En los arbustos algo resopla. Los pájaros vuelven a empezar.",
		[3]= "Las huellas te llevan hasta unos linces y desaparecen. Al irte con las pieles ves al tigre en lo alto de una roca. Te ha utilizado.",
		[4]= "Todo el día te pica entre los omóplatos.",
	},
	choice= {
		[1]= "Dejar carne y disculparse en voz alta",
		[2]= "Seguir las huellas",
		[3]= "Alejarse por el arroyo",
	},
},
bear_at_breakfast= {
	name= "Una inspección",
	episode= {
		[1]= "Te despierta alguien masticando. Un oso está sentado de espaldas a ti, revisando tu mochila y apartando lo que no se come.",
		[2]= "El oso se va por entre los arbustos sin molestarse en ponerse en pie. La olla ahora es ovalada.",
		[3]= "Está todo tan bien colocado que encuentras una cuchara que perdiste hace mucho.",
		[4]= "El oso te huele y te aparta. Hoy no habrá desayuno.",
	},
	choice= {
		[1]= "Golpear una olla",
		[2]= "Defender lo tuyo",
		[3]= "Hacerse pasar por una de las cosas",
	},
},
birthday= {
	name= "La fecha",
	episode= {
		[1]= "Al despertar, no sabes por qué, cuentas los días, y los vuelves a contar. Sale que hoy es el santo de Katia.",
		[2]= "Esperas a que el viento apague la vela. Eso cuenta.",
		[3]= "Sale un caballito. Solo cuando está acabado ves que lo has hecho para una niña de cinco años.",
		[4]= "Ese día andas más que de costumbre. No tienes otra cosa que darle.",
	},
	choice= {
		[1]= "Encender una vela",
		[2]= "Tallarle un regalo",
		[3]= "Salir temprano",
	},
},
morning_chimes= {
	name= "Las seis",
	episode= {
		[1]= "Te despierta un caminante con una radio de galena, que ha echado la antena en tu árbol. «Chis —dice—. Ya viene. Alguien en Moscú le ha puesto un micrófono al reloj».",
		[2]= "Seis campanadas entre el crepitar. A la cuarta oyes engancharse tu pasador; había que quitarle medio milímetro más.",
		[3]= "«Claro —dice—. Eres el quinto».",
		[4]= "«O sea que hay alguien —dice, recogiendo el cable—. O sea que han vuelto las autoridades». Hoy se anda mejor.",
	},
	choice= {
		[1]= "Coger el auricular",
		[2]= "Darse la vuelta",
		[3]= "Ese reloj lo arreglé yo",
		[4]= "No decir nada",
	},
},
fog_voices= {
	name= "Una voz en la niebla",
	episode= {
		[1]= "La niebla es tan densa que no te ves las botas. Cerca, en algún sitio, una mujer repite: «Eh. Eh». Lo dice sin esperanza, como quien cuenta los puntos de una labor.",
		[2]= "La mujer lleva dos días dando vueltas a un abedul con un cubo lleno de arándanos. El cubo no lo ha soltado. Te vuelca la mitad.",
		[3]= "La voz está siempre un poco a la izquierda. Con barro hasta la cintura, por fin lo ves: un avetoro, o lo que queda de uno.",
		[4]= "Por fin la niebla se ha ido. No hay nadie. En un matojo hay un cubo.",
	},
	choice= {
		[1]= "Hacer una gran hoguera",
		[2]= "Ir hacia la voz",
		[3]= "Esperar a que levante",
	},
},
}
