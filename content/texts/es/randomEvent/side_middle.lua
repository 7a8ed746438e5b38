return {
german_start= {
	episode= {
		[1]= "«Hay un alemán en el bosque. Lo cojo cada otoño, y cada primavera se me escapa el muy cerdo». El viejo intenta incorporarse y no puede. «Son las piernas. Ve tú. Pero vivo, ¿me oyes? Se resfría».",
	},
	choice= {
		[1]= "Decir «a la orden»",
	},
},
german_dugout= {
	name= "El refugio",
	episode= {
		[1]= "Un sendero enarenado lleva al refugio. A la entrada hay un hombre sentado con la maleta hecha, mirando el reloj.",
		[2]= "«Yo soy de Leipzig, vine a ajustar las sembradoras. El primer invierno me quisieron ahorcar por los cohetes. Kuzmich dijo: a un prisionero, no. Así que soy un prisionero, y en verano me escapo, porque caminar le va bien». Él mira detrás de ti. «¿Por qué no él mismo?».",
		[3]= "Dieter se quita las gafas y las limpia. Luego saca de debajo del catre una silla con ruedas de sembradora. «La estaba haciendo para el año que viene. Vamos deprisa».",
	},
	choice= {
		[1]= "Decir «Hände hoch»",
		[2]= "Contarle lo de las piernas",
	},
},
kuzmich= {
	episode= {
		[1]= "«Al alemán acércate con el viento de cara. Y llévale una bufanda, nunca lleva bufanda».",
		[2]= "Dieter espera al otro lado de la puerta. Kuzmich está tumbado de cara a la pared. «¿Lo tienes? Pues se acabó. Redacta la rendición. Que viva como una persona. Mi guerra ha terminado».",
		[3]= "Firman en un taburete. Kuzmich le pregunta al alemán cómo se llama, a todo esto. Luego manda sacar de debajo de la cama una botella, guardada en el cuarenta y tres para la victoria.",
		[4]= "«Manazas». Kuzmich se incorpora. A la silla la llama material capturado, y un minuto después va rodando por el patio. Delante de él, agachado y eligiendo el suelo más liso, el alemán se escapa.",
		[5]= "Kuzmich duerme. Dieter, a su lado, se lleva un dedo a los labios. «Ahora duerme mucho. Es la paz».",
		[6]= "«Ayer perseguí al alemán hasta la casa de baños. Flaquea».",
	},
	choice= {
		[1]= "Redactar la rendición",
		[2]= "Decir que el alemán ha vuelto a huir",
	},
},
red_mushrooms_start= {
	episode= {
		[1]= "«Llevamos dos años con todo limpio. La leche, el pescado, todo. La gente dice que la tierra ha sanado, no paran de darle manzanas a mi niña». Le da golpecitos al dial con la uña. «Tráeme unas setas rojas del bosque color óxido. Por puro trámite».",
	},
	choice= {
		[1]= "Ir a por las setas",
	},
},
red_mushrooms_wood= {
	name= "El bosque color óxido",
	episode= {
		[1]= "Los pinos están rojos de óxido y no se pudren. Las setas son rojas también por dentro, grandes como platos, y ninguna tiene gusanos. La boca te sabe a monedas.",
		[2]= "La seta está tibia. Hace frío.",
		[3]= "La llevas en el palo, como un farol. La gente que te cruzas se sale del camino.",
	},
	choice= {
		[1]= "Entrar corriendo y coger una",
		[2]= "Pescar una con un palo",
	},
},
taras= {
	episode= {
		[1]= "«No hay prisa —dice—. ¿Cuándo vas?».",
		[2]= "Tarás acerca la sonda a la seta. Silencio. La apoya en el mismo sombrerillo. «Limpia», dice, y se sienta en el suelo. Fuera hay cola, con lecheras.",
		[3]= "Un cablecito. El contador se atraganta con sus propios chasquidos. Por la noche Tarás ha condenado un tercio de los almacenes y dos pozos de cinco. A su hija la mide la última, tres veces. Chasquea despacio, como con cualquiera.",
		[4]= "La cola calla. «Bueno, hemos comido dos años como personas», dice una anciana. Alguien recuerda que la escuela tenía un contador parecido, y van a buscarlo. A Tarás lo levantan del suelo.",
		[5]= "La seta vive en una cazuela de plomo. Cada mañana Tarás levanta la tapa y escucha el crepitar como otros a los pájaros.",
	},
	choice= {
		[1]= "Abrir el contador y buscar la rotura",
		[2]= "Abrir la puerta y decírselo a la cola",
	},
},
soil_start= {
	episode= {
		[1]= "«La paja lleva siete años en el campo y no se pudre. En esta tierra hay de todo, y no hay nadie. El instituto tenía una muestra, un metro cúbico, bajo cristal desde 1900. Tráeme un puñado. Solo para olerlo».",
	},
	choice= {
		[1]= "Ir al instituto",
	},
},
soil_museum= {
	name= "El museo del suelo",
	episode= {
		[1]= "El metro cúbico está entero. La tapa está corrida, y el guarda vacía dentro una tetera. «No se toca la pieza. La alimento desde 1960. Las traje del ficus, para mi pesca».",
		[2]= "El guarda le da la vuelta a un terrón. Una lombriz rosada y húmeda se mete en su agujero. Te das cuenta de que no has visto ninguna en todos estos campos. «¿Qué —dice—, es que ahí fuera se han acabado?».",
		[3]= "El guarda cuenta treinta, como si diera el cambio. Se lo piensa y cambia dos: esas son sus favoritas.",
		[4]= "El guarda cava en tres sitios y huele la pala. Vuelve en silencio. «Y yo usándolas para la perca», dice, y busca un tarro más grande.",
	},
	choice= {
		[1]= "Preguntar a quién trajo",
		[2]= "Cambiarle unas por té",
		[3]= "Llevarlo a ver un campo",
	},
},
lidia= {
	episode= {
		[1]= "«La muestra está en el primer piso, detrás del suslik disecado».",
		[2]= "Lidia huele el puñado con los ojos cerrados. Entonces la tierra se le mueve en la palma. No grita. Dice muy bajo: «Cierra la puerta».",
		[3]= "Lidia coloca las lombrices una a una, a un palmo unas de otras. Se quedan quietas. Luego una averigua cuál de sus extremos es el de delante, y baja. «Tres días», dice.",
		[4]= "Un centinela con escopeta protege el bancal de los grajos. «Es pronto», dice Lidia.",
		[5]= "Medio asentamiento está a cuatro patas. Del suelo asoma una paja medio metida, y al lado hay un montoncito enroscado, diminuto. El presidente se quita la gorra.",
		[6]= "«Las lombrices han avanzado un metro diez. He puesto estaquillas».",
	},
	choice= {
		[1]= "Cavarles un bancal",
	},
},
vodka_start= {
	episode= {
		[1]= "«Consígueme vodka. Del Estado, con tapón de aluminio. Aquí no me lo venden, todos saben lo que fui». Él alisa una carta en la rodilla. «Ni una gota en once años. No pienses nada. O piensa lo que quieras».",
	},
	choice= {
		[1]= "Buscar una botella",
	},
},
grisha= {
	episode= {
		[1]= "Sobre una caja hay cinco vasos, lavados hasta chirriar.",
		[2]= "Grisha tapa cuatro con pan. «En el “Testarudo” juramos que el último bebería por los demás. Pues se ha muerto el maquinista. Y a Tonia le juré que no bebería nunca. Y se ha muerto». Se queda mirando el quinto. «A los vivos aún se les convence».",
		[3]= "Se te queda mirando, luego saca la lista de tripulantes y te apunta de engrasador. «Entonces no soy el último, ¿no?». Bebes tú, los cinco vasos, y él te va contando quién era cada uno.",
		[4]= "Sostiene el vaso hasta que oscurece. Luego moja un dedo y se lo pasa por los labios. «Los muchachos dirán que bebí. Tonia dirá que no cuenta». El resto es para el Don.",
		[5]= "«¿Funciona la bomba? Es del “Testarudo”. No la trates con mimo, no lo entendería».",
	},
	choice= {
		[1]= "Dejar la botella",
		[2]= "Pedir plaza en la tripulación",
		[3]= "Sentarse con él sin decir nada",
	},
},
science_start= {
	episode= {
		[1]= "«En el setenta y nueve cometí un error. A propósito. Un menos en vez de un más, y toda la serie tendría que haber fallado. Ciento cuarenta artefactos». Él clasifica astillas por tamaño. «Solo querría ver si pasó. Página cuarenta y uno».",
	},
	choice= {
		[1]= "Ir a por el cuaderno",
	},
},
science_safe= {
	name= "La sección de cálculo",
	episode= {
		[1]= "En la sección hay dos mesas juntas y un solo perchero. La caja fuerte está sellada con plastilina.",
		[2]= "Página cuarenta y uno. Al signo menos le han cruzado un palito fino, con la misma tinta, y ahora es un más. Lleva una nota con un clip: «Liova, cariño, estás cansado. Lo he corregido, no lo ha visto nadie. La sopa, en la ventana. T.».",
		[3]= "Con una cuchilla, siguiendo la fibra, como se quita una rebaba. Queda un buen menos. La nota la quemas.",
		[4]= "El cuaderno pesa doscientos gramos. Te lo cambias de mano varias veces.",
	},
	choice= {
		[1]= "Averiguar el código",
		[2]= "Reventar la parte de atrás",
		[3]= "Quitar la nota y raspar el palito",
		[4]= "Dejarlo como está",
	},
},
lev= {
	episode= {
		[1]= "«He esperado siete años. No corra».",
		[2]= "Se limpia las manos en la chaqueta, y otra vez.",
		[3]= "«El error pasó». Él acaricia la página. «Ciento cuarenta ciudades. En pie en algún sitio, sin saberlo». Luego frunce el ceño. «¿Pero cómo no lo vio Tania? No se le escapaba nada. Tuvo que comprenderlo». Y llora.",
		[4]= "Él lee mucho rato, aunque son tres líneas. «No se lo dije nunca, ¿sabe? Por protegerla». Luego mete el cuaderno en la estufa y la nota en el bolsillo del pecho. «Era sopa de guisantes. Recuerdo aquel día».",
		[5]= "A cada recién llegado le pregunta si se sabe algo del otro lado del océano. Algo tendría que saberse.",
		[6]= "«He cogido dos alumnos. Les enseño a revisarse el trabajo el uno al otro. Y a preguntar antes de corregir».",
	},
	choice= {
		[1]= "Darle el cuaderno",
		[2]= "Darle el cuaderno y la nota",
	},
},
defence_start= {
	episode= {
		[1]= "«Cuarenta fusiles, vienen del este. El consejo lo ha acordado: nadie cruza el puente, fuego sin aviso». Al otro lado de la ventana un pelotón no tiene nada que hacer. «Vas tú. Solo. Toma una granada de humo».",
		[2]= "«Tengo unos buenos prismáticos —dice a tu espalda—. El consejo no».",
	},
	choice= {
		[1]= "Aceptar el puesto",
	},
},
defence_bridge= {
	name= "El puesto del puente",
	episode= {
		[1]= "Vienen en columna, fusiles al hombro. Los fusiles están tallados en tablas de valla y ennegrecidos con hollín. La primera fila son mujeres; la última, niños. Un kilómetro más atrás se levanta el polvo de aquellos para quienes se talló todo esto.",
		[2]= "Las mujeres y los niños cruzan sin perder el paso, por miedo a caerse si lo pierden. El último chico te entrega su fusil. Los bandidos han llegado a la otra orilla.",
		[3]= "Por el puente no ha pasado nadie que tuviera con qué disparar. La orden se puede leer así.",
		[4]= "Del humo asoman cuarenta cañones clavados en el parapeto. Te quedas sin voz en «segunda pieza, despierten». El polvo da media vuelta.",
		[5]= "Arrancas la última tabla con las balas silbando. Desde la otra orilla explican por extenso qué eres.",
	},
	choice= {
		[1]= "Levantar la barrera",
		[2]= "Bajar la barrera",
		[3]= "Encender el humo y dar órdenes a una compañía",
		[4]= "Arrancar las tablas",
	},
},
rustam= {
	episode= {
		[1]= "«¿Por qué no estás en tu puesto?».",
		[2]= "El comandante escribe su informe y no alza la vista. En el patio comen cuarenta personas.",
		[3]= "«Los míos habrían obedecido. Los adiestré yo». Pone un punto. «Te llevas una amonestación, por ser de fuera. Recógela en intendencia».",
		[4]= "El comandante examina el fusil como un armero. El cerrojo está tallado con todo detalle. «Enemigo desarmado —escribe—. El que haya hecho esto, que se presente en el taller».",
		[5]= "El comandante duerme sobre la mesa, con la mejilla en los prismáticos. El centinela te enseña el puño.",
	},
	choice= {
		[1]= "Preguntar por qué no mandó a los suyos",
		[2]= "Dejar en la mesa el fusil de madera",
	},
},
transport_start= {
	episode= {
		[1]= "«Quieren que lleve un tranvía. No pienso. Cuando sonaron las sirenas dejé el mío y corrí a la guardería. Y no abrí las puertas. Son neumáticas, desde dentro no se puede». Ella mira por encima de tu hombro. «Iba lleno. Ve y cuéntalos. Necesito saber cuántos».",
	},
	choice= {
		[1]= "Buscar el tranvía",
	},
},
transport_tram= {
	name= "El tranvía",
	episode= {
		[1]= "El tranvía está en un cruce, con un abedul que crece por el enganche. Las puertas están cerradas. Los cristales tienen demasiado polvo para ver dentro.",
		[2]= "Vacío. La ventanilla trasera la sacaron y la apoyaron en el costado, sin romper. En el asiento del conductor está el libro de reclamaciones, abierto con una zapata de freno encima.",
		[3]= "«La conductora se marchó sin anunciar la parada. Hemos salido por nuestra cuenta, todos, hay un refugio cerca. Vimos hacia dónde corría. Sin quejas». Las firmas bajan por la página a toda prisa. Una añade: «Pues yo sí».",
	},
	choice= {
		[1]= "Forzar una puerta",
		[2]= "Leerlo",
	},
},
raisa= {
	episode= {
		[1]= "«Tranvía trescientos doce. Y cuenta bien».",
		[2]= "«¿Cuántos?». Dices que ninguno, y le das el libro. Ella lee moviendo los labios. En la última firma se le escapa una risa. «Esa es la del sombrero. Iba conmigo todos los días».",
		[3]= "Raísa señala el patio con la cabeza, donde un chico larguirucho hace rodar un aro. «Siete años mirándolo y pensando lo que costó. Y resulta que salió gratis».",
		[4]= "Raísa encuentra un lápiz, y bajo «Medidas adoptadas» escribe: «Se ha hablado con la conductora». Luego va a preguntar cuándo empieza su turno.",
		[5]= "«Vamos de la puerta a la casa de baños. He mandado quitar las puertas. Hay corriente, se quejan». Está encantada.",
	},
	choice= {
		[1]= "Preguntar si llegó a tiempo",
		[2]= "No preguntar",
	},
},
romantic_start= {
	episode= {
		[1]= "«Escribo por Tolia, el de la fundición, a Liuba, la del empalme. Qué muchacha. Cómo escribe sobre la nieve. Usa el punto y coma». Ada Márkovna cuadra el sobre. «Ni una línea en tres semanas. Tolia sufre mucho. Supongo».",
	},
	choice= {
		[1]= "Coger la carta",
	},
},
romantic_halt= {
	name= "El empalme",
	episode= {
		[1]= "Liuba tiende unos pantalones de hombre. «Tolia y yo estamos juntos desde primavera, viene un día sí y otro no. ¿Qué cartas? Ah, eso es cosa del viejo Kesha. Se las pasé desde el principio, me dan dolor de cabeza».",
		[2]= "Las cartas están archivadas por fecha. «He dejado de contestar. No es honrado: un joven con semejante cabeza, con semejante corazón, escribiéndole a un idiota de setenta años. Y cuando me lo cruzo me dice: qué hay, abuelo. Qué dominio de sí».",
		[3]= "El viejo cambia la aguja, aunque no viene ningún tren, y la vuelve a cambiar. Luego escribe hasta la noche. Le sale una línea, y por primera vez va firmada «Innokenti».",
		[4]= "«Lo anhela», repite el viejo, y saca de debajo del colchón tres semanas de páginas sin enviar.",
	},
	choice= {
		[1]= "Asomarse a la caseta del guardagujas",
		[2]= "Hablarle de Ada Márkovna",
		[3]= "Decir que el joven anhela noticias",
	},
},
ada= {
	episode= {
		[1]= "«No arrugue la carta. Y fíjese en cómo es ella. Para Tolia».",
		[2]= "Ada Márkovna ve el sobre y sigue sacando punta al lápiz hasta que no queda lápiz.",
		[3]= "«No soy Liuba; perdóneme». Ella pasa cinco minutos leyendo esto. «Indignante. Dos años. ¿Al menos es alto?». Y, sin esperar respuesta: «¿Quién podría prestarme aquí unos zapatos?».",
		[4]= "Ella lee de pie. «Está viva. Ha tenido un catarro». Tolia se asoma para invitarla a la boda. «Ahora no, Anatoli —dice—. Está usted interrumpiendo».",
		[5]= "«Nos hemos visto. Estuvimos dos horas callados, fue horrible. Hemos quedado en que él escribirá».",
		[6]= "«Tolia y Liuba están casados y comparten habitación. Y aun así, figúrese, mantienen la correspondencia». Ella moja la pluma.",
	},
	choice= {
		[1]= "Darle la línea",
		[2]= "Darle el fajo",
	},
},
pump_start= {
	episode= {
		[1]= "«Bombeo cien, aquí llegan noventa. Recorre la tubería. Iría yo, pero no tengo a quién dejar: tenía un ayudante, mi hijo, y lo echaron por la puerta con los demás que tosían. Hace cuatro años». Ella aprieta un prensaestopas. «En invierno».",
	},
	choice= {
		[1]= "Recorrer la tubería",
	},
},
pump_main= {
	name= "La tubería",
	episode= {
		[1]= "En un barranco han soldado un ramal al tubo. La soldadura es uniforme, escama sobre escama, y va de derecha a izquierda. Una manguera sale hacia unas chabolas; hay un huertecillo, y alguien que tose. No sale nadie.",
		[2]= "La manguera se queda floja. Junto a las chabolas una mujer mira dentro de su regadera. Te guardas el recorte con la soldadura, para el informe.",
		[3]= "Treinta y un poros: por ahí se iban las diez toneladas. En la última junta alguien te ha dejado un pepino y una muestra con la misma soldadura.",
	},
	choice= {
		[1]= "Cortar el ramal y taponarlo",
		[2]= "Dejarlo y sellar todas las fugas de la línea",
	},
},
galiya= {
	episode= {
		[1]= "«Noventa», dice, a modo de saludo.",
		[2]= "«Cien —dice Galía—. ¿Qué era?». Dejas la pieza en la mesa. Ella pasa la uña por la soldadura, de derecha a izquierda. «Mira que intenté que cambiara de mano. No tiene óxido. ¿De cuándo es esto?».",
		[3]= "Galía cuenta todo lo que se debe por encontrar una fuga. Luego coge la careta y las varillas. «Vigila la bomba hasta mañana. Si preguntan, es que ha salido otra en algún sitio».",
		[4]= "Galía coge una llave inglesa y da en el tubo: dos golpes, luego uno. Así lo llamaba a comer. Esperáis mucho. Luego el tubo contesta.",
		[5]= "El registro tiene una columna nueva: «Evaporación». Los domingos Galía va a inspeccionarla, con una empanada.",
	},
	choice= {
		[1]= "De este verano. Y decir que lo taponaste",
		[2]= "De este verano. Y decir que plantan pepinos",
	},
},
veterinar_start= {
	episode= {
		[1]= "El jinete va torcido en la silla. Te mira las manos, no la cara. «¿Mecánico? Bien. Yo soy aquí el médico, aunque lo mío son las ovejas. Tráeme la caja de instrumental de la estación veterinaria. Es un caso grave, setenta kilos».",
	},
	choice= {
		[1]= "Ir a por el instrumental",
	},
},
veterinar_station= {
	name= "La estación veterinaria",
	episode= {
		[1]= "En la pared una lámina muestra los órganos internos de la oveja. A lo largo de muchos años se han añadido a lápiz correcciones: «en personas, más a la izquierda», «las personas solo tienen uno». Bajo el armario de instrumental rebulle algo.",
		[2]= "La caja sigue precintada. Pensándolo bien, enrollas también la lámina.",
	},
	choice= {
		[1]= "Mover el armario",
		[2]= "Pescar la caja por la ventana",
	},
},
veterinar_camp= {
	name= "El campamento de invierno",
	episode= {
		[1]= "La mesa está fregada y el agua hierve. Paciente no hay. Aslán se quita la camisa, se tumba y se apoya un espejo en el pecho. «Apendicitis. Yo hablo, tú haces. Piensa que es un carburador».",
		[2]= "Aslán da las órdenes con calma, como en un parto de ovejas. Con las palabras «y ahora lo más importante» se le ponen los ojos en blanco. El espejo se cae.",
		[3]= "En una esquina, muy pequeño: «en personas ligar DOS VECES (Ajmet, 1988, perdóname)». Ligas dos veces.",
		[4]= "Dos abrazaderas, cortar entre ellas. Comprobar que no rezuma. Sobra una pieza, como estaba previsto.",
	},
	choice= {
		[1]= "Lavarse las manos",
		[2]= "Consultar la lámina",
		[3]= "Tratarlo como un manguito quemado",
	},
},
veterinar_morning= {
	name= "El campamento de invierno",
	episode= {
		[1]= "Alrededor de la tienda hay unas treinta personas, con niños y carneros. Nadie habla. De dentro sale: «¿Quién cose así? ¿Qué soy, un saco?».",
		[2]= "«Siete años pensando: cuando me muera se acabó, no hay nadie más. Y se ha apañado uno que pasaba». Aslán señala a la chica que ayer sostuvo la lámpara sin apartar la vista. «Mañana empieza con una oveja».",
	},
	choice= {
		[1]= "Entrar",
	},
},
}
