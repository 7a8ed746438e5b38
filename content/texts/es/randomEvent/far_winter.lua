return {
bell_in_blizzard= {
	name= "La ventisca",
	episode= {
		[1]= "La ventisca llega de golpe; no te ves la mano. En algún sitio golpean un raíl. Un caballo sin jinete pasa muy decidido en dirección contraria.",
		[2]= "El caballo te lleva hasta una puerta. Sale corriendo una mujer, te mira, mira la silla vacía, y aun así te hace pasar.",
		[3]= "El que golpea el raíl es el dueño del caballo, con una pierna rota. Lo resguardas hasta que llegan los suyos. No para de repetir que el caballo es tonto.",
		[4]= "El raíl cuelga solo de un poste, y el que lo golpea es el viento. Das vueltas al poste hasta que amaina.",
		[5]= "Bajo la nieve hay calor y silencio. Al salir ves una valla a treinta pasos.",
	},
	choice= {
		[1]= "Agarrarse a la cola",
		[2]= "Ir hacia los golpes",
		[3]= "Tumbarse y dejarse cubrir",
	},
},
ice_convoy= {
	name= "La carretera de hielo",
	episode= {
		[1]= "Un camión ha hundido las ruedas traseras en el hielo y se está congelando. El conductor quema la rueda de repuesto, la última. La carga es sal para tres asentamientos.",
		[2]= "El camión sale con un trozo de río en el eje. El conductor no puede soltar las manos del volante, y da las gracias tocando el claxon con la frente.",
		[3]= "La sal se come el hielo en una hora. Cuesta un tercio de la carga. El conductor arranca moviendo los labios: está eligiendo asentamiento.",
		[4]= "El conductor reparte los leños por horas. Durarán hasta el próximo camión, si lo hay.",
	},
	choice= {
		[1]= "Liberar las ruedas a hachazos",
		[2]= "Echar la carga bajo las ruedas",
		[3]= "Dejarle leña",
		[4]= "Seguir antes de helarte tú también",
	},
},
drivers_word= {
	name= "Se corre la voz",
	episode= {
		[1]= "Un camión que no conoces se para solo. El conductor te coteja con un papel del parasol: tu descripción y la palabra «recoger». Es la copia de una copia.",
		[2]= "La calefacción ronronea y huele a gasóleo. Por primera vez en mucho tiempo no sueñas con nada.",
		[3]= "El conductor te da los repuestos sin regatear. Según sus noticias, sacaste aquel camión del hielo en brazos.",
	},
	choice= {
		[1]= "Dormir en la cabina mientras repara",
		[2]= "Pedir repuestos",
	},
},
frozen_sitter= {
	name= "El hombre sentado",
	episode= {
		[1]= "Junto a la senda hay un hombre sentado en camisa, blanco de escarcha. La zamarra está doblada con cuidado a su lado; al final siempre se siente calor. La escarcha de las pestañas se ha derretido un poco.",
		[2]= "El hombre vuelve en sí y llora de lo que le duelen las manos. Dice que estaba tan a gusto, y que esto no lo olvidará. En qué sentido, no lo dice.",
		[3]= "El hombre se pone rosado, sonríe y muere en un cuarto de hora. La sangre ha dejado el corazón por la piel. En la estación había un cartel que lo explicaba.",
		[4]= "En algún momento te das cuenta de que llevas mucho rato escuchando solo tu propio corazón.",
		[5]= "Procuras no mirar las pestañas del hombre. Pudo ser el sol.",
	},
	choice= {
		[1]= "Calentarlo poco a poco",
		[2]= "Darle alcohol",
		[3]= "Calentarlo con tu cuerpo",
		[4]= "Coger la zamarra",
	},
},
wolf_escort= {
	name= "La escolta",
	episode= {
		[1]= "Los lobos te siguen desde la mañana por la senda que abres, que les resulta más cómoda. Cuando te paras, se sientan. La nieve de delante es cada vez más honda.",
		[2]= "Bajo el pelo los lobos son todo costillas. Sigues solo, y no dejas de mirar atrás.",
		[3]= "La loba vieja se para ante los trapos; se acuerda. Los jóvenes no ven dónde está el problema, pero obedecen.",
		[4]= "Tras pensarlo un poco los lobos se ponen delante. Ahora abren ellos la senda y tú vas detrás. Más adelante queda para ti algo de alce.",
		[5]= "Los lobos también se salen de la senda, a un lado y a otro de ti.",
	},
	choice= {
		[1]= "Hacerles frente mientras tengas fuerzas",
		[2]= "Colgar trapos",
		[3]= "Apartarse y dejarlos pasar",
		[4]= "Pegar la espalda a un árbol",
		[5]= "Subirse a él",
	},
},
fish_kill= {
	name= "Sin aire",
	episode= {
		[1]= "El lago se asfixia bajo el hielo. Un viejo abre agujeros, y los peces se agolpan en ellos sacando la boca, tan apretados que podrías cogerlos a cucharones. Él no lo hace, y te aconseja que tú tampoco.",
		[2]= "Cuarenta agujeros, un haz de juncos en cada uno. Los peces vuelven al fondo. El viejo te da de comer de los del año pasado, pescados en buena lid.",
		[3]= "Los peces no se resisten. El viejo te rodea como a un tocón y empieza el siguiente agujero.",
	},
	choice= {
		[1]= "Romper hielo con una palanca",
		[2]= "Turnarse con su pico",
		[3]= "Cogerlos a cucharones",
		[4]= "Seguir andando",
	},
},
milk_discs= {
	name= "El mercado de invierno",
	episode= {
		[1]= "El género está en un trineo: leche en discos, sopa de col en discos, pescado de pie como leña. La mujer despacha con hacha. Un disco lleva dentro una moneda de la suerte, pero se le ha olvidado cuál.",
		[2]= "La moneda es de oro, de tiempos del zar. La mujer dice que quería poner una de cinco kopeks, pero que ya no quedan.",
		[3]= "Moneda no hay, pero sí una hoja de laurel. La mujer dice que eso anuncia carta.",
		[4]= "En tres horas el único cliente es una marta. Le fías.",
	},
	choice= {
		[3]= "Coger un disco al azar",
		[4]= "Cuidar el puesto mientras ella entra en calor",
		[5]= "Seguir andando",
	},
},
steaming_den= {
	name= "El respiradero",
	episode= {
		[1]= "De debajo de una raíz caída sale vapor, y la nieve de alrededor está amarilla. Al lado hay un chico con la escopeta de su padre. En casa son cinco, cartuchos hay uno, y lleva ahí un buen rato.",
		[2]= "El chico disparó cuando ya había acabado todo, y al cielo. Entre los dos acordáis que al oso lo mató él.",
		[3]= "El chico te sigue, explicando todo el camino que no tenía miedo. El percutor lo bajas tú; a él se le ha quedado el dedo helado en el gatillo.",
		[4]= "Antes de que te vayas ha caído una liebre. El chico calcula cuántas liebres hacen un oso y decide dejarlo dormir.",
		[5]= "Andas un kilómetro esperando el tiro. Al segundo sigue sin sonar.",
	},
	choice= {
		[1]= "Hacerlo por él",
		[2]= "Darle latas y llevárselo",
		[3]= "Enseñarle a poner lazos",
		[4]= "Irse sin ruido",
	},
},
calendar_feud= {
	name= "A qué día estamos",
	episode= {
		[1]= "El asentamiento tiene dos calendarios. A un lado de la calle hoy es Año Nuevo; al otro, dentro de tres días. Por eso no se hablan. Como acabas de llegar, te preguntan a ti.",
		[2]= "Te sientan bajo el árbol de Año Nuevo. Al otro lado de la calle unos niños miran por la ventana, hasta que los apartan.",
		[3]= "El registro te lo sabes de memoria. Resulta que se equivocan los dos lados, y mucho. La calle entera te acompaña a la salida, unida por primera vez en cinco años.",
		[4]= "A nadie se le había ocurrido. Acuerdan que los días de en medio también cuentan.",
	},
	choice= {
		[1]= "Decir que es hoy",
		[2]= "Calcularlo por el registro de la estación",
		[3]= "Proponer celebrar los dos",
	},
},
}
