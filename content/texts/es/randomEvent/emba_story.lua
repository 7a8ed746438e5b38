return {
emba_intro= {
	name= "Un aviso",
	episode= {
		[1]= "En un poste hay una hoja escrita con una máquina a la que le falta la letra e. «Busco ayuda sin horror a los hongos. Razón: V. Kárlovich, junto a la barra más próxima. Viajamos». Debajo, a mano: «Si un hongo viene andando hacia usted, no espere».",
	},
	choice= {
		[1]= "Coger el aviso",
	},
},
emba_introman= {
	name= "Proyecto Emba",
	episode= {
		[1]= "Un viejo con bata de laboratorio sobre la chaqueta guateada bebe té en un vaso de precipitados. «En Emba cultivábamos un micelio para vuelos espaciales largos. Come residuos, da aire y se repara solo. Me fui tres días a leer una ponencia. Ahora anda».",
		[2]= "«El laboratorio está en mi furgoneta, y se lo llevo adonde diga. Usted trae muestras, yo pago en disquetes. Y aquí viene lo raro: van todos hacia el noroeste. Un hongo no debería tener dirección».",
		[3]= "Veniamín Kárlovich levanta la vista del microscopio. Le ha dejado un cerco alrededor del ojo.",
		[4]= "«La furgoneta estará aquí cuando llegue usted. O sea, que ya está. Beketova conduce muy deprisa».",
		[5]= "Te pone un punto en el mapa y, tras pensarlo, le dibuja un círculo más ancho. «Por aquí. No tire el pie, es lo principal».",
	},
	choice= {
		[1]= "Apuntarse",
		[2]= "Pedir que traigan el laboratorio",
		[3]= "Preguntar dónde hay muestras",
	},
},
emba_walker= {
	name= "El peatón",
	episode= {
		[1]= "Por la carretera camina un hombre con bata, de cara al tráfico, como es debido. Por cabeza tiene un sombrero de seta. Detrás vienen más, en fila.",
		[2]= "Bajo el micelio no hay nada, ni huesos. Solo guarda la forma. En el bolsillo de la bata hay un pase y una llave de casa con un número de Leningrado en la etiqueta.",
	},
	choice= {
		[1]= "Pararlos",
	},
},
emba_bus_stop= {
	name= "La parada de autobús",
	episode= {
		[1]= "Los hongos están bajo una marquesina, uno detrás de otro. De vez en cuando el de delante levanta un brazo y se mira la muñeca.",
		[2]= "En el horario del poste hay un autobús al día. Te acercaste a ellos justo antes de la hora, y no por el final de la cola.",
	},
	choice= {
		[1]= "Ir hacia ellos",
	},
},
emba_cordon= {
	name= "El cordón",
	episode= {
		[1]= "La sargento mayor Beketova defiende el puente con dos hombres. «Siete años llevo defendiéndolo. La orden era para tres días». Te pasa los prismáticos. «En punto. Ahí vienen».",
		[2]= "«Todos los días a esta hora —dice, limpiando los oculares—. Los sábados, menos. Los domingos, ninguno. Di parte y me dijeron que no inventara».",
	},
	choice= {
		[1]= "Ponerse a su lado",
	},
},
emba_well= {
	name= "El pozo",
	episode= {
		[1]= "El pozo de la aldea está cubierto por dentro de pelusa blanca. El torno gira solo: el micelio sube el cubo vacío, lo vuelca y lo vuelve a bajar.",
		[2]= "El herbicida hace efecto en un minuto. El cubo se para a medio camino. «Así sacaba el agua Semiónovna —dice un vecino—. Con ese tironcito. Creía que eran imaginaciones mías».",
	},
	choice= {
		[1]= "Echar el herbicida",
	},
},
emba_courier= {
	name= "El mensajero",
	episode= {
		[1]= "Un hongo no camina con los demás: corre, con una cartera apretada contra el costado. Los otros lo rodean como una escolta.",
		[2]= "En la cartera hay un disquete con letra redonda: «Para Venia. Diario, parte 1». Veniamín Kárlovich guarda silencio en la radio un buen rato. «Es Asya. Mi mujer. Se quedó ella al mando».",
	},
	choice= {
		[1]= "Cortarle el paso",
	},
},
emba_convoy= {
	name= "El convoy",
	episode= {
		[1]= "Tres camiones se han fundido con la carretera de hormigón. En el último algo da golpes regulares en el costado, desde dentro. Los hongos están alrededor y escuchan.",
		[2]= "Es un robot de muestreo. Lleva siete años intentando tomar una muestra del portón trasero. En su bandeja hay un segundo disquete: «El micelio recuerda los movimientos. Lo que repetimos cada día. Venia, no es malo, es aplicado».",
	},
	choice= {
		[1]= "Llegar al camión",
	},
},
emba_loader= {
	name= "El almacén de mercancías",
	episode= {
		[1]= "Algo enorme lleva ejes de vagón del rincón izquierdo del almacén al derecho. Cuando acaba, los vuelve a llevar. A su alrededor corretean cosas pequeñas. Se ha traído una torreta del control.",
		[2]= "En un trozo de mono pone, bordado, «Tólik». «Nuestro mozo de carga —dice la radio—. Un pedazo de pan. Se le caía todo». Por la mañana solo hay una mancha húmeda en el suelo y un rastro hacia el sur.",
	},
	choice= {
		[1]= "Entrar en el almacén",
	},
},
emba_doorstep= {
	name= "El que llegó",
	episode= {
		[1]= "Una mujer no te deja entrar en el zaguán. Detrás, un hongo con la chaqueta podrida se limpia los pies. «Vino en mayo. Se limpia los pies, se sienta, se queda un rato. Ya sé que no es Guena».",
		[2]= "La mujer sujeta ella misma el frasco de herbicida mientras mides. Después friega el suelo y vuelve a poner el felpudo donde estaba.",
		[3]= "Tomas una raspadura del felpudo. No tiene ni una espora. Un hongo que ha llegado a casa deja de sembrar.",
	},
	choice= {
		[1]= "Explicarle lo de las esporas",
		[2]= "Tomar antes una muestra",
	},
},
emba_gate= {
	name= "La garita",
	episode= {
		[1]= "La ciudad de Emba está intacta, solo que blanda por todas partes. El torno del cuartel general no para: los hongos salen en fila, fichando en el aire.",
		[2]= "En la mesa del oficial de guardia hay un disquete. «Fuga a las 17:55. He sellado el edificio. La gente está en las puertas con el abrigo puesto, esperando el timbre, y no puedo tocarlo: abriría las cerraduras».",
	},
	choice= {
		[1]= "Ir contra la corriente",
	},
},
emba_guardroom= {
	name= "La armería",
	episode= {
		[1]= "La guardia está limpiando las armas. Los cañones están gastados de lado a lado. Beketova se para en la puerta. «El segundo por la izquierda tenía que relevarme».",
		[2]= "Beketova encuentra la hoja de servicio y firma por los dos. «Siete años y cuatro meses. Me los cogeré en días libres».",
	},
	choice= {
		[1]= "Entrar",
	},
},
emba_aerial= {
	name= "La antena",
	episode= {
		[1]= "Desde aquí se alimentaban los altavoces de todos los edificios. El amplificador funciona, solo está cortado el cable. Los hongos están agarrados al mástil, pasándose unos alicates que no existen.",
		[2]= "El cable lo cortaron limpiamente y encintaron las puntas. Lleva atado un disquete: «He sido yo. Para no caer en la tentación. Arréglalo cuando hayas averiguado cómo dejarlos marchar».",
	},
	choice= {
		[1]= "Despejar el mástil",
	},
},
emba_shaft= {
	name= "La mina",
	episode= {
		[1]= "El generador está en el nivel de abajo. El rastro del almacén acaba aquí. Tólik ha vuelto a crecer, y vuelve a tener cosas que llevar.",
		[2]= "Al caer, Tólik consigue dejar derecho el bidón de gasóleo, por primera vez en su vida. El generador arranca al tercer tirón.",
	},
	choice= {
		[1]= "Bajar",
	},
},
emba_block= {
	name= "El edificio principal",
	episode= {
		[1]= "La puerta está cerrada por dentro; el micelio salió por los respiraderos. El pasillo está abarrotado de figuras de pie. Todas miran el reloj.",
		[2]= "En el despacho hay una figura pequeña, sola, ante el ordenador. Mete un disquete, teclea, lo saca y le pone la etiqueta. Por eso hay tantos. El último de verdad dice: «Venia, ponte el sombrero».",
	},
	choice= {
		[1]= "Ir por el pasillo",
	},
},
emba_bell= {
	name= "Silo número uno",
	episode= {
		[1]= "El corazón del micelio cuelga en el silo, en el sitio de la nave para la que lo cultivaron. La consola está al otro lado. Entre ella y tú, Tólik se levanta por última vez.",
		[2]= "En la consola están la válvula del tanque de herbicida y el botón del timbre. Veniamín Kárlovich ha venido en persona, con sombrero. «El veneno es más seguro —dice—. Estoy obligado a decirlo».",
		[3]= "Lo blanco se vuelve gris de abajo arriba. Veniamín Kárlovich apunta la hora. Luego te pide que esperes y va andando al edificio principal, a apagar el ordenador.",
		[4]= "El timbre repica por toda la estepa. Los hongos se quitan las batas, las cuelgan de lo que encuentran y se deshacen donde estaban. La pequeña sale la última y apaga la luz. Veniamín Kárlovich le sujeta la puerta.",
	},
	choice= {
		[1]= "Ir hacia la consola",
		[2]= "Abrir la válvula",
		[3]= "Tocar el timbre",
	},
},
job_emba_samples= {
	name= "Buen sitio para setas",
	episode= {
		[1]= "El sitio está bien marcado. Los hongos también se han fijado en ti.",
		[2]= "Metes las muestras en frascos. Una sigue andando un rato sin moverse del sitio.",
	},
	choice= {
		[1]= "Cogerlos",
	},
},
job_emba_patrol= {
	name= "La patrulla",
	episode= {
		[1]= "Tres hombres del cordón están tumbados tras un terraplén, compartiendo el último filtro. El turno de tarde se les viene encima por el campo.",
		[2]= "El de más rango escribe en el parte: «Rechazados sin ayuda», te mira y añade encima: «casi».",
	},
	choice= {
		[1]= "Tomar posición en el terraplén",
	},
},
job_emba_barn= {
	name= "El granero",
	episode= {
		[1]= "El micelio se ha metido en un granero y clasifica el grano como se clasificaba antes. Los dueños duermen en la casa de baños.",
		[2]= "El grano habrá que quemarlo. La granjera lo siente: estaba bien clasificado.",
		[3]= "En una hora el granero está en silencio. Lo que queda lo sacas en dos cubos.",
	},
	choice= {
		[1]= "Echarlo",
		[2]= "Envenenarlo",
	},
},
job_emba_disks= {
	name= "El furgón de correos",
	episode= {
		[1]= "En un barranco hay un furgón de Emba. Las sacas se han reventado y la ladera está sembrada de disquetes. Arriba algo arrastra los pies.",
		[2]= "Ahora puedes recogerlos sin volverte a mirar. La letra es la misma en todas las etiquetas.",
		[3]= "A las seis los hongos se van, todos a la vez. Recoges disquetes hasta que oscurece.",
	},
	choice= {
		[1]= "Subir hacia ellos",
		[2]= "Esperar a que se vayan",
	},
},
job_emba_double= {
	name= "La hoguera de ayer",
	episode= {
		[1]= "Tu hoguera de ayer arde otra vez, montada como tú la montas. Alguien está sentado junto a ella, de espaldas, remendando una bota que no tiene agujero.",
		[2]= "Tu doble tenía tu cuchillo, tu manera de cogerlo y tu cicatriz en la mano que no es. En el bolsillo lleva una lista con tu letra: sal, hilo, cerillas. Las cerillas están tachadas.",
		[3]= "Tu doble y tú os quedáis ahí hasta la mañana, él remendando y tú remendando. A las seis se levanta y se va a trabajar, derecho a través del río, y el agua se cierra sobre su gorra.",
	},
	choice= {
		[1]= "Hablarle",
		[2]= "Sentarse al otro lado",
	},
},
}
