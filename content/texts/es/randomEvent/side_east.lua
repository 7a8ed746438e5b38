return {
klops_start= {
	episode= {
		[1]= "«Hay que acabar con las chinches. Y pronto». La dueña de la posada mira de reojo a un huésped con buen abrigo que toma té junto a la escalera. «Siete años sin molestar, y ahora hay que acabar con ellas. En el almacén de defensa había granadas de humo».",
	},
	choice= {
		[1]= "Ir al almacén",
	},
},
klops_store= {
	name= "El almacén de defensa civil",
	episode= {
		[1]= "Todo lo que pudo haber salvado a la ciudad está aquí, como dice la lista, con su grasa de fábrica. La llave la tenía un hombre que había ido a comer.",
		[2]= "En el catre del guarda las chinches se han secado hasta ser escamas. Una sigue viva. Se te sube a la mano, se queda un momento y se baja.",
	},
	choice= {
		[1]= "Arrancar el candado",
		[2]= "Colarse por el conducto de aire",
	},
},
faina= {
	episode= {
		[1]= "«Luego. El del abrigo está mirando».",
		[2]= "Te mete en el cuarto de la ropa y te sube la manga. «Ni una picadura. Lo que yo pensaba. A los que son como tú no los pican. Y ese del abrigo pregunta a todos cada mañana qué tal han dormido. Ya se han llevado a dos. Mi nieta está al llegar. Tuvo la fiebre, y también duerme bien».",
		[3]= "A la mañana siguiente el huésped pregunta qué tal han dormido, y cuarenta personas dicen que de maravilla. Se queda mirando su libreta un buen rato. No tiene tanta harina.",
		[4]= "De chinches sale un tarro de litro. A la mañana siguiente el huésped baja fresco, sin una marca. «¿Y usted qué tal ha dormido?», pregunta Faina en voz alta. Él deja el vaso. A mediodía se ha ido de la ciudad.",
		[5]= "«He subido el precio, por no haber bichos. Esa de debajo de la mesa es mi nieta, haciendo cuentas».",
		[6]= "«Entregaba a los suyos para que no lo miraran a él. Se dejó el abrigo. Se lo arreglaré a la niña».",
	},
	choice= {
		[1]= "Ahumar las chinches",
		[2]= "Recogerlas y mudarlas a su cuarto",
	},
},
chickens_start= {
	episode= {
		[1]= "«Las gallinas de la granja están ya como terneros, y menudo genio. Pero yo lo achaco a la educación. Tráeme huevos empollados. Llévalos bajo la camisa. Y cuidado, que no te nazcan por el camino».",
	},
	choice= {
		[1]= "Ir a la granja avícola",
	},
},
chickens_plant= {
	name= "La granja avícola",
	episode= {
		[1]= "El nido está en la caja de un volquete. Un gallo se pasea al lado y te mira primero con un ojo y luego con el otro. Lleva la manga de alguien clavada en el espolón.",
		[2]= "Siete huevos, y calientes. Te abrochas y andas como con una palangana llena. En uno de ellos alguien da golpecitos.",
	},
	choice= {
		[1]= "Ir derecho",
		[2]= "Echar grano hacia otro lado",
		[3]= "Esperar a que se recojan",
	},
},
pasha= {
	episode= {
		[1]= "«Ya he lavado hasta el comedero».",
		[2]= "«No saques los huevos, que se enfrían. Pasea un poco más. Solo que, cuando píen, no los mires a los ojos».",
		[3]= "Dejas los pollitos en el suelo y te apartas. Corren detrás de ti. Sales, y se lanzan contra la puerta. «Los has mirado —dice la tía Pasha—. Pues ya eres su madre. Ahora sin ti no comen».",
		[4]= "Picas con un dedo en el mijo hasta que lo entienden. Te vas de noche, en calcetines. «Se olvidarán —susurra la tía Pasha—. Una semana y se olvidarán». Preguntas: ¿y en siete años? Dice que las gallinas no viven tanto.",
		[5]= "Los siete pollitos se meten en el peal y se callan. «No piden mucho —dice la tía Pasha—. El olor, y que alguien les diga que vas a volver».",
		[6]= "Siete adolescentes zanquilargos cruzan el patio a la carrera, en silencio. «Anda, mira —dice la tía Pasha—. Pues se acuerdan».",
	},
	choice= {
		[1]= "Quedarse y enseñarles a picotear",
		[2]= "Dejarles un peal",
	},
},
gas_generator_start= {
	episode= {
		[1]= "«Un gasógeno. Le echas tacos de madera y andando. Hice uno en el campo de trabajo, en el cincuenta y dos, y allí sigue. Desmóntalo y lo copiamos». La gente de alrededor guarda un silencio respetuoso: Stepán Ilich estuvo preso, como todo el mundo sabe.",
	},
	choice= {
		[1]= "Buscar el campo de trabajo",
	},
},
gas_generator_camp= {
	name= "El campo de trabajo",
	episode= {
		[1]= "Los barracones se han hundido en el musgo hasta las ventanas. El camión está junto al cuerpo de guardia, con dos bidones remachados tras la cabina. Es un trabajo para quitarse la gorra.",
		[2]= "Por dentro de la tapa está punzonado: «Hecho por J. Kalniņš, preso. Para Stiopka, el guardia: primero la trampilla de ABAJO, bobo, o te asfixias. Gracias por el pan».",
	},
	choice= {
		[1]= "Quitar los tornillos",
		[2]= "Romper los tornillos a pedradas",
	},
},
stepan= {
	episode= {
		[1]= "«Desde el cuerpo de guardia, a la izquierda. Me sé cada matojo, desde ahí arriba se veía bien. Desde la litera de arriba, digo».",
		[2]= "Stepán abre la tapa a solas, en el garaje. Está claro que no sabía lo de la inscripción: los que cargaban eran siempre los presos. «Tenía diecinueve años. Una vez dije “cuando estuve en el campo”, y lo entendieron mal. Y me invitaron a un trago».",
		[3]= "«Marzo del cincuenta y tres, pulmonía. Un mes antes de tiempo». El dedo recorre las cuatro últimas palabras. «Le di pan una vez. Una. Mañana viene gente a verlo. La lima está ahí».",
		[4]= "«Lo hizo un hombre que conocí —dice a la mañana siguiente—. Yo solo estaba al lado». Es la verdad exacta. El motor arranca a la segunda.",
		[5]= "A la mañana siguiente lo lee en voz alta, entero. «Stiopka soy yo». Nadie dice nada. Stepán abre la trampilla de abajo, y el motor arranca.",
		[6]= "«Hemos remachado cuatro gasógenos. La gente los llama kalnis. Las limaduras las barrí, están en una cajita».",
		[7]= "«Ya no me invitan a beber. Me saluda uno de cada dos». Está partiendo tacos de madera. «Pero duermo mejor».",
	},
	choice= {
		[1]= "Preguntar qué fue de Kalniņš",
		[2]= "Limar todo menos el nombre",
		[3]= "Dejar la lima en su sitio",
	},
},
karantin_start= {
	episode= {
		[1]= "«Lleve las raciones a la cuarentena. Tres recién llegados, casos sospechosos. Póngase el traje, déjelas en la puerta, nada de conversación». Las raciones no son las reglamentarias: encima hay blinis, envueltos en un paño de cocina.",
		[2]= "«Y fíjese si el hombre tose. Es delicado del pecho. Por la pinta».",
	},
	choice= {
		[1]= "Coger las raciones",
	},
},
karantin_bus= {
	name= "La cuarentena",
	episode= {
		[1]= "Una cuarentena son cuarenta días. En el costado del autobús hay ciento sesenta y dos rayas. Tras el alambre han cavado un bancal, una mujer joven lava ropa y un niño de tres años empuja una lata.",
		[2]= "El hombre desenvuelve el paño. «Con cebolla. Se acuerda». No come. «Me dijeron que Omsk ya no existía. Estuve cuatro años solo, de verdad. Y ahí estaba ella en la recepción, con mascarilla. Nos miró a los tres y dijo: cuarentena».",
		[3]= "«El alambre está cogido con un clavo, podríamos habernos ido hace mucho. Dígale que esperaré lo que haga falta. Solo que al niño le vendrían bien unas botas de fieltro antes del frío».",
	},
	choice= {
		[1]= "Entablar conversación",
		[2]= "Preguntar si hay recado",
	},
},
inna= {
	episode= {
		[1]= "«Se enfriarán los blinis».",
		[2]= "«Ha conversado», dice tras una sola mirada. El alta está rellenada, todo menos la fecha. «Mientras él esté ahí dentro, ha vuelto conmigo y solo está enfermo. Usted también busca a alguien. ¿Ha pensado en qué pasa si lo encuentra?».",
		[3]= "«Y va de todos modos». Pone la fecha. Vais juntos hasta el autobús. Ante el alambre se quita la mascarilla, y él dice: «Te has cortado el pelo».",
		[4]= "«¿Qué número?». Ella baja del armario un par pequeño, sin estrenar, comprado un día para cuando creciera alguien. Mete el alta en la izquierda. «Llévelas usted. Yo aún no puedo».",
		[5]= "«Están bien y trabajan. Al niño lo traen a revisión». Ella coloca el instrumental. «Más de lo necesario. Lo receto yo».",
		[6]= "«Ha conversado», dice tras una sola mirada. El alta está rellenada, todo menos la fecha. «Mientras él esté ahí dentro, ha vuelto conmigo y solo está enfermo. Usted encontró a los suyos, me dicen. ¿Eran los mismos?».",
		[7]= "«Y vuelve a casa de todos modos». Pone la fecha. Vais juntos hasta el autobús. Ante el alambre se quita la mascarilla, y él dice: «Te has cortado el pelo».",
	},
	choice= {
		[1]= "Decir que sí",
		[2]= "Contarle lo de las botas",
		[3]= "Negar con la cabeza",
	},
},
photo_album_start= {
	episode= {
		[1]= "«Dice el médico que la vista se me puede ir cualquier día. En siete años no fui a por el álbum, siempre me parecía pronto. Terciopelo azul, en el aparador. Quiero aprendérmelo bien de memoria. Será lo único que tenga para mirar».",
	},
	choice= {
		[1]= "Ir a por el álbum",
	},
},
photo_album_flat= {
	name= "El piso sin techo",
	episode= {
		[1]= "Encima del aparador hay cielo. El álbum está en su sitio, hinchado de agua. Las esquineras sujetan cuarenta rectángulos blancos iguales.",
		[2]= "No sale nada. Una foto ha conservado una esquina: la sandalia de alguien.",
	},
	choice= {
		[1]= "Secarlo hoja a hoja junto al fuego",
	},
},
semyon= {
	episode= {
		[1]= "«Hoy aún veo la ventana. No corra, pero vaya».",
		[2]= "Se vuelve hacia el lado que no es. «Se me fue ayer. No importa. Me lo contará usted». Él acaricia el terciopelo y abre la primera página. «A ver, ¿quién sale aquí?».",
		[3]= "Una mujer en un porche azul, con los ojos entornados. Una niña en un barreño. La misma en un trineo, sin un diente de delante. Él escucha las cuarenta fotos. «Yo tenía hijos —dice—. Pero no pare. ¿Cómo se llama la niña?».",
		[4]= "Se queda callado y luego busca a tientas las esquineras. «Esto es Gagra. Roza está enfadada porque tardo mucho en enfocar. Este es Misha, con la corneta». Hacia la página diez te sorprendes inclinándote para ver.",
		[5]= "Los vecinos están sentados a su alrededor. Ahora se prestan el álbum por turnos, por una noche, y cada uno enseña a los suyos.",
	},
	choice= {
		[1]= "Contárselo",
		[2]= "Decir que las fotos se han borrado",
	},
},
bear_start= {
	episode= {
		[1]= "«Dos carreteros en un mes. Y el animal ni se esconde: sale en el poste cuarenta, se pone de pie y hace así con las patas. Los hombres no quieren ir. Tráeme la piel y no te arrepentirás».",
	},
	choice= {
		[1]= "Ir al poste",
	},
},
bear_post= {
	name= "El poste cuarenta",
	episode= {
		[1]= "El oso sale enseguida, gris y flaco. Se pone de pie, extiende las patas y, dando pasitos, traza un círculo montado en una bicicleta que no existe. Luego hace una reverencia. Tiene los dientes limados.",
		[2]= "El oso se sienta y espera el azúcar. En el barro, detrás de él, hay otra huella, el doble de ancha, y fresca. El otro comprendió hace mucho que en este poste se paran los carros.",
		[3]= "Cuando todo acaba, el oso viejo sale a rastras de debajo del puente y vuelve a saludar, por si acaso. Te sigue hasta la misma puerta.",
		[4]= "El oso anda mientras aplaudas. Al anochecer te arden las palmas. Los carros ya no tienen por qué pararse en el poste, y el otro oso no tiene nada que esperar.",
		[5]= "El oso toma el arma por atrezo y, como le enseñaron, se cae justo antes del disparo. Tienes que disparar otra vez.",
	},
	choice= {
		[1]= "Aplaudir",
		[2]= "Esperar al otro",
		[3]= "Sacar al artista del camino",
		[4]= "Disparar al oso del encargo",
	},
},
darya= {
	episode= {
		[1]= "«Tres caravanas paradas. En Kansk se acaba la sal».",
		[2]= "«¿Y bien? ¿Dónde está la piel?».",
		[3]= "Daria sale con la carabina. El oso pedalea. «Gosha», dice ella, con la voz de otra persona. «Nos llevaron a verte en tercero». Alguien ya saca del almacén una bicicleta.",
		[4]= "En el cuello Daria encuentra la marca de una gorguera de lentejuelas; queda una lentejuela. Paga lo prometido. Lo de la segunda huella lo escucha sin mirarte.",
		[5]= "«Gosha actúa los domingos. Come como un caballo. Lo he apuntado en los libros como caballo».",
		[6]= "«Pasamos sin parar. Los carreteros le tiran azúcar al poste, los muy tontos».",
		[7]= "Daria pone el antebrazo junto a la zarpa, y la zarpa es más larga. «Es él». Luego mira hacia la puerta, donde alguien espera sentado a que le den azúcar. «Gosha», dice ella, con la voz de otra persona.",
	},
	choice= {
		[1]= "Decir que está en la puerta, sentado",
		[2]= "Desenrollar la piel",
		[3]= "Desenrollar la piel del otro",
	},
},
hes_start= {
	episode= {
		[1]= "«La línea de Bratsk lleva siete años muerta. Pero desde primavera la aguja salta cada tarde, a las diecinueve cero cero. Tres veces». Te enseña el registro. «Eso no es inducción. Eso es alguien con un interruptor. En el manual, tres es “manden una cuadrilla”. Queda a una semana a pie».",
	},
	choice= {
		[1]= "Decir que tú eres la cuadrilla",
	},
},
oleg= {
	episode= {
		[1]= "«La aguja ha vuelto a saltar. Yo contestar, contesto, solo que no tengo con qué».",
		[2]= "Sobre la mesa luce una bombilla. Oleg está debajo con gafas oscuras y no deja que nadie la apague.",
	},
},
hes_dam= {
	name= "La presa de Bratsk",
	episode= {
		[1]= "El agua llega al borde de la presa. «¿Solo usted? Bueno, qué le vamos a hacer. Las compuertas llevan cerradas desde la guerra; otra crecida y pasa por encima. Entre dos las subimos». Una mujer con chaqueta guateada te lleva al otro lado. Abajo, en el cauce seco, humean chimeneas.",
		[2]= "«He ido. A mí no me escuchan». La mujer se abrocha la chaqueta. «Son de Padún. Ya los inundé una vez, en el sesenta y uno. Con banda de música».",
	},
	choice= {
		[1]= "Preguntar si lo saben",
	},
},
hes_village= {
	name= "Padún Nuevo",
	episode= {
		[1]= "«Lo sabemos. La de la presa también dijo entonces que era necesario». El viejo afila una estaca. «Nos llevamos las casas, pero las tumbas no nos dejaron, no había tiempo. Mi madre lleva treinta años bajo el agua. No nos vamos otra vez. Que nos inunde, así estaremos más cerca».",
		[2]= "«En el alto. Si el día está en calma se toca el campanario con un remo». Calculas en una astilla cuánto bajará el agua, y se lo enseñas. El viejo mira un buen rato. Luego grita al otro lado de la calle que enganchen los caballos.",
		[3]= "Los troncos aún llevan los números de la otra vez. A la tercera hilera el viejo no aguanta más: «El catorce no, que ese va bajo la ventana». Por la noche están todos en ello.",
	},
	choice= {
		[1]= "Preguntar a qué altura estaba el cementerio",
		[2]= "Empezar a desmontarle la casa, sin decir nada",
	},
},
hes_gates= {
	name= "La presa de Bratsk",
	episode= {
		[1]= "El torno tiene dos manivelas. Una está pulida y brilla: Tamara Ivánovna lleva siete años intentándolo sola.",
		[2]= "Zumba la presa entera. Abajo, en algún sitio, una turbina da vueltas ella sola. Por la mañana ha salido del agua un campanario, y luego un alto, gris de limo. Ya salen barcas. Una vira hacia la presa.",
		[3]= "Prokopi no da los buenos días. «Tenías un plano de dónde está cada cual. Las cruces han desaparecido». Tamara Ivánovna lo lleva encima, en hule, gastado por los pliegues. Él le hace sitio en el banco de la barca.",
	},
	choice= {
		[1]= "Coger la otra",
		[2]= "Bajar con ella al agua",
	},
},
radio_start= {
	episode= {
		[1]= "En un poste hay clavado un tablero: «Viajeros del oeste: ¿alguna noticia de la estación meteorológica 22003? Ha dejado de emitir. Centro de radio, sigan los cables». Vuelves a leer el número. Durante siete años empezaste con él cada mañana.",
	},
	choice= {
		[1]= "Seguir los cables",
	},
},
radio_hut= {
	name= "El centro de radio",
	episode= {
		[1]= "Los registros llegan al techo. «El receptor es bueno, pero el transmisor se quemó el primer día. Escucho cinco estaciones. En siete años no he contestado a ninguna, y siguen emitiendo. Cuatro, mejor dicho. La cero tres ha callado, en el mar de Barents. Con lo cuidadoso que era».",
		[2]= "«Una válvula. En la radiobaliza del aeródromo hay una igual, pero hay un nido». Ya se está poniendo los auriculares. «Siempre mandaba al final dos letras de más, N y K. He mirado en todos los libros de códigos».",
	},
	choice= {
		[1]= "Preguntar qué le pasa al transmisor",
	},
},
radio_beacon= {
	name= "La radiobaliza",
	episode= {
		[1]= "La sala de equipos es un panal hasta el techo. La válvula se trasluce en la cera como una mosca en ámbar. Las paredes zumban.",
		[2]= "La válvula es del tamaño de un tarro de encurtidos. La cera la ha conservado mejor que cualquier embalaje.",
	},
	choice= {
		[1]= "Abrirse paso a cuchillo",
		[2]= "Tirar una granada de humo",
		[3]= "Esperar al frío de la noche y reptar",
	},
},
radio_midnight= {
	name= "El centro de radio",
	episode= {
		[1]= "La válvula se pone naranja. A medianoche Dikson transmite viento y presión y, como siempre, espera tres segundos. A Margarita le tiembla tanto la mano que se la mete bajo el brazo. «No puedo. ¿Usted sabe?».",
		[2]= "Envías: «Recibido». Las ondas callan. Luego Dikson, muy despacio, pide que repitas, y detrás de él, fuera de turno, se amontonan los otros tres. Margarita no lo apunta. Te mira la mano. «Arrastra usted las rayas», dice.",
		[3]= "Margarita baja el libro de abreviaturas y añade las dos letras a mano, en la N. Luego abre tu registro y, bajo el último parte, anota: «Llegó en persona».",
		[4]= "«Malo —dice—. Siete años de mal tiempo. El nueve de febrero del ochenta y nueve no salió usted, y me pasé la noche en vela». Dices que te dormiste. Margarita te da con el registro.",
	},
	choice= {
		[1]= "Sentarse al manipulador",
		[2]= "Decir: Nina y Katia",
		[3]= "Preguntar qué tiempo hacía",
	},
},
}
