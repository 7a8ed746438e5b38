return {
pakla_start= {
	episode= {
		[1]= "Un viejo calafatea una barca pequeña. No hay agua a la vista. «Me falta estopa para una costura. Ve a mi casa y saca un poco de la pared. Mientras, la subo a la colina».",
		[2]= "«No —dice el viejo—. Aquí al lado». La barca no tiene toletes.",
	},
	choice= {
		[1]= "Preguntar si va lejos",
	},
},
pakla_house= {
	name= "La casa de Yefim",
	episode= {
		[1]= "Tres paredes ya están desplumadas, y por ellas se ve el bosque. No hay leña para el invierno. En el banco hay una camisa limpia y dos monedas.",
		[2]= "La estopa sale en hebras largas. Quien la metió pensaba en cien años.",
		[3]= "Al anochecer la casa ha dejado de silbar. Enciendes la estufa para probar, y la dejas encendida.",
	},
	choice= {
		[1]= "Sacar la estopa de la cuarta pared",
		[2]= "Tapar cada rendija con musgo",
	},
},
pakla_boat= {
	name= "La colina de los pinos",
	episode= {
		[1]= "La barca está junto a un hoyo reciente, al lado de un montículo hundido. «Ataúdes no sé hacer —dice Yefim—. Llevo toda la vida haciendo barcas. Qué, ¿traes la estopa?».",
		[2]= "Yefim cierra la costura, se tumba y comprueba la talla. «No hará agua». Te da su hacha. Luego mira alrededor buscando a quién darle el pescado, y te lo da también.",
		[3]= "Yefim suelta tacos un buen rato, como en el mar. «Conque has calentado la casa. ¿Y voy a dejar que se pierda el calor?». Pone la barca boca abajo para que no se moje y le dice al montículo: «En primavera, Mania».",
	},
	choice= {
		[1]= "Darle la estopa",
		[2]= "Señalar el humo sobre su casa",
	},
},
toys_start= {
	episode= {
		[1]= "En la puerta hay clavada una hoja, con letra redonda de fiesta infantil: «La guardería “Camemoro” necesita un adulto por un día. Comida incluida». La chincheta aún no se ha oxidado.",
	},
	choice= {
		[1]= "Apuntar la dirección",
	},
},
toys_garden= {
	name= "La guardería «Camemoro»",
	episode= {
		[1]= "«En el tren no dejaban subir juguetes. Les dije: dejadlos, niños, yo os los guardo». Diecinueve taquillas, y en cada una hay alguien sentado. La de la cereza está vacía.",
		[2]= "«La liebre de Lionia Gushchin. Me la comí. O sea, se la cambié a un trampero por grano, el segundo invierno». Te pone gachas delante. «Lionia tiene ya doce años. Cuando venga, ¿qué le digo?».",
	},
	choice= {
		[1]= "Preguntar por la vacía",
	},
},
toys_hut= {
	name= "La cabaña del trampero",
	episode= {
		[1]= "La liebre está sentada a la mesa con una oreja vendada. Una niña de cuatro años le da de comer con cuchara. «Llévatela antes de que la niña se acueste —le dice el trampero al suelo—. Luego cuesta más».",
		[2]= "Tu liebre parece más bien un perro. La niña lo examina, lo encuentra muy enfermo y da de alta a la liebre.",
		[3]= "La niña no llora. Explica que a la liebre hay que curarle la oreja por la mañana y por la noche.",
		[4]= "La niña no sabe escribir, así que se dibuja el contorno de la mano con carbón. Luego, pensándolo, el de la pata de la liebre.",
	},
	choice= {
		[1]= "Coserle otra",
		[2]= "Coger la liebre",
		[3]= "Pedirle un recibo",
	},
},
toys_return= {
	name= "La guardería «Camemoro»",
	episode= {
		[1]= "Nonna Pávlovna está limpiando la taquilla de la cereza. Ya está limpia.",
		[2]= "Nonna Pávlovna marca la lista y se fija en la venda. «¿Quién la ha cuidado? ¿Hay una niña allí?». Cuando te vas está buscando las botas de fieltro.",
		[3]= "Nonna Pávlovna mira un buen rato la manita. «Cuatro años. Eso es el grupo de pequeños». Luego escribe «en préstamo» en la lista y pinta una seta en la vigésima taquilla.",
	},
	choice= {
		[1]= "Poner la liebre en su sitio",
		[2]= "Darle el recibo",
	},
},
signal_start= {
	episode= {
		[1]= "Una luz parpadea sobre el bosque. Recuerdas el morse: «¿Qué tal estás? ¿Qué tal estás?». Una pausa, lo justo para contestar, y vuelta a empezar.",
	},
	choice= {
		[1]= "Fijar el rumbo",
	},
},
signal_tower= {
	name= "La torre forestal",
	episode= {
		[1]= "«Trabajábamos en el mismo distrito forestal y no nos vimos nunca. Primero la cuarentena, luego la costumbre. Yo parpadeo, él parpadea». No aparta los ojos de una colina lejana. «Lleva nueve días callado».",
		[2]= "«¿Y si él parpadea y yo no estoy?».",
	},
	choice= {
		[1]= "Preguntar por qué no va ella",
	},
},
signal_other= {
	name= "La otra torre",
	episode= {
		[1]= "El vigía lleva mucho bajo la lona, desde el primer invierno. En el suelo hay un espejo de lavabo y un cordel deshilachado. La última anotación del registro: «Lo he orientado hacia su torre. Con suerte no se dará cuenta».",
		[2]= "Cuelgas el espejo con alambre, para que dure. Al poco rato, del otro lado preguntan: «¿Qué tal estás?». El espejo pregunta lo mismo.",
		[3]= "El espejo pesa, y lleva marco de madera. Detrás pone a lápiz «Uliana» y debajo, para practicar, lo mismo en puntos y rayas.",
	},
	choice= {
		[1]= "Colgar el espejo y orientarlo",
		[2]= "Coger el espejo y el registro",
	},
},
signal_return= {
	name= "La torre de Uliana",
	episode= {
		[1]= "Uliana ha bajado dos tramos para recibirte. Parece que hacía mucho que no bajaba tanto.",
		[2]= "«Enfermo», asiente Uliana. «Comete los mismos fallos que yo, ¿sabes? Los seis años». Te pone miel para el camino. «¿Con qué lo colgaste? ¿Alambre? Bien hecho».",
		[3]= "Uliana lee el registro y luego se mira en el espejo. «Conque así eres tú». Te da el farol y pregunta hacia dónde queda Olonets.",
	},
	choice= {
		[1]= "Decir que ha estado enfermo",
		[2]= "Darle el espejo",
	},
},
pelenki_start= {
	episode= {
		[1]= "«Nastia va a parir de un momento a otro, y lo más blando que tenemos es una red. La Casa de Cultura de la ciudad tiene un trastero lleno de pancartas. Algodón puro. Solo que está Pal Pálich».",
	},
	choice= {
		[1]= "Ir a por las pancartas",
	},
},
pelenki_club= {
	name= "La Casa de Cultura",
	episode= {
		[1]= "El conserje lleva corbata. «La propaganda visual se entrega para actos. ¿Cuál es su acto?». En siete años no ha soltado un metro, ni para sus propios pies.",
		[2]= "El conserje se sienta despacio. Luego trepa hasta arriba del todo a por las pancartas del Primero de Mayo, que están lavadas. «Estas son más suaves. Y necesitaré una firma, más adelante. Vale con un pie».",
		[3]= "Sacas un rollo por la ventana. Dentro encuentras una pastilla de jabón infantil y un albarán, ya rellenado.",
	},
	choice= {
		[1]= "Decir: recibir a una nueva ciudadana",
		[2]= "Esperar a que se duerma",
	},
},
aino= {
	episode= {
		[1]= "«No vuelvas sin tela. Nastia no esperará, y la de dentro tampoco».",
		[2]= "Llegas tarde. Aino rasga la percalina y te planta algo caliente en los brazos. «Sujeta». El padre está sentado detrás del cobertizo y no viene. Le da miedo contar los dedos.",
		[3]= "Esquina, lado izquierdo, remeter, lado derecho. Las manos lo hacen solas. «¿Qué edad tiene la tuya?», pregunta Aino. Dices que cinco, y luego te corriges.",
		[4]= "El padre cuenta los dedos, se pierde, vuelve a contar. Salen veinte. Se cuenta los suyos, para asegurarse, y solo entonces coge a la niña.",
		[5]= "En la cuerda se seca un trozo que dice VIVA. «Lo mismo opino yo», dice Aino.",
	},
	choice= {
		[1]= "Envolverla tú",
		[2]= "Llevársela al padre tal como está",
	},
},
schoolbook_start= {
	episode= {
		[1]= "«Tengo once alumnos y ningún libro. Los problemas me los invento, y todos acaban tratando de pan. Tráigame los de verdad. Segundo piso, el armario de la ventana».",
	},
	choice= {
		[1]= "Ir a la escuela",
	},
},
schoolbook_class= {
	name= "La escuela",
	episode= {
		[1]= "En el aula ha pasado alguien el invierno. Han quemado el armario, los pupitres y toda la literatura. Queda un pupitre, en la última fila, y en él hay sentado un hombre hecho y derecho con chaqueta guateada, al que no le caben las rodillas. El libro está bajo su mano.",
		[2]= "Están hechos todos los problemas, por orden, en los márgenes. La letra se agranda hacia el final. En la tapa: «Vera Lvovna, el 812 sigue sin salirme. Sinitsin, 6.º B, 1971».",
		[3]= "El único suelo blando es el foso de salto de longitud. El hombre llevaba un cigarrillo detrás de la oreja; no llegó a encenderlo en clase.",
		[4]= "Se cae el marcapáginas, un cigarrillo. El hombre no llegó a encenderlo en clase.",
	},
	choice= {
		[1]= "Sacar el libro con cuidado",
		[2]= "Enterrarlo en el patio de la escuela",
		[3]= "Dejarlo en su pupitre",
	},
},
vera= {
	episode= {
		[1]= "«Segundo piso. No corra por el pasillo, las vigas están cediendo».",
		[2]= "«Sinitsin. Lo hice repetir curso». Ella resuelve el 812, y lo vuelve a resolver. Se quita las gafas. «La solución es una errata. ¿Y él dónde está? Tengo que decírselo».",
		[3]= "Vera Lvovna asiente y coge un lápiz rojo. Corrige toda la noche, los mil cien. Le pone un notable, por la letra.",
		[4]= "«No pudo esperar, claro». Ella escribe una nota y la dobla en cuatro. «Si lo encuentra. No hace falta que se la enseñe a sus padres».",
		[5]= "«Ya vamos por los problemas de depósitos. Los niños preguntan por qué alguien dejaba salir el agua».",
	},
	choice= {
		[1]= "Decirle la verdad",
		[2]= "Decir que se ha ido al sur",
	},
},
soap_start= {
	episode= {
		[1]= "«Me vendría bien jabón. Tres pastillas, pago doble. Aquí no me dejan, órdenes de la enfermera». Él enseña las manos, rosas como cocidas. «¿Ves cómo ha calado? Lo violeta».",
	},
	choice= {
		[1]= "Prometerle jabón",
	},
},
gleb= {
	episode= {
		[1]= "La palangana ya está llena. «¿Tienes el jabón?».",
		[2]= "«Tinta de tampón. Yo estaba con la comisión, en la estación. Me pasaban una lista y la sellaba. Ni los vi, la ventanilla era baja». Se frota el pulgar. «Solo direcciones».",
		[3]= "Le lavas las manos como a un niño, dedo por dedo, y lo sacas a la luz. «Ya está. Limpio». Te mira a ti, no a las manos. «Tú lo sabrás —dice—. Eres uno de ellos».",
		[4]= "Gleb no conoce tu calle; llevaba solo esta provincia. Pero sus direcciones se las sabe de memoria: casa, piso, número de tren. Por la mañana la pared de la sala de calderas está cubierta. Del jabón no dice nada.",
		[5]= "La piel ha sanado. «Queda un poco de tinta bajo la uña. Pero con eso puedo vivir».",
		[6]= "Ante la pared hay dos desconocidos que la recorren con el dedo. Gleb les sostiene la lámpara. Está negro de lápiz hasta los codos.",
	},
	choice= {
		[1]= "Enseñarle el jabón",
		[2]= "Lavarle las manos y decir que se ha ido",
		[3]= "Decir tu calle y darle un lápiz",
	},
},
cats_start= {
	episode= {
		[1]= "«El invierno del hambre se decidió que todos los gatos fueran a la olla común. Yo los recogí y yo cociné. Ahora las ratas acaban con el grano de siembra». Él dibuja el camino sin pararse a pensar. «Dicen que por aquí hay alguno. A dos días a pie».",
	},
	choice= {
		[1]= "Coger la cesta",
	},
},
cats_lair= {
	name= "La guarida de los gatos",
	episode= {
		[1]= "Un refugio forestal con una gatera serrada en la puerta. En el tejado hay unos cuarenta gatos, y ninguno te mira. Unos perros cavan bajo el porche.",
		[2]= "Los viejos bajan primero. Llevan collares de cinta de saco con etiquetas de almacén: «Musia, de los Kozlov», «Barsik, piso 9». Esa letra la has visto hace poco.",
		[3]= "Cuando te vuelves hay cinco gatos en la cesta. La sexta, Musia, está sentada en la tapa.",
	},
	choice= {
		[1]= "Espantar a los perros",
		[2]= "Esperar subido a un árbol",
		[3]= "Dejar la cesta y mirar a otro lado",
	},
},
matvey= {
	episode= {
		[1]= "«No agites la cesta. Y no llames a los gatos, no les gusta».",
		[2]= "Musia va hacia él por encima de los sacos como si se hubieran despedido ayer. «Vale, me llevé a los gatos. De noche, en trineo. No pude hacerlo».",
		[3]= "Matvéi señala con la cabeza el rincón, donde algo rebulle. «Por esos gatos la gente lleva seis años sin mirarse a los ojos. Si se enteran de lo que comieron de verdad, me matan. Corta las etiquetas, ¿quieres?».",
		[4]= "Los gatos se declaran salvajes. La vieja Kozlova viene a verlos y dice que una se parece mucho a la suya. Ahora viene todos los días.",
		[5]= "Por la noche lo sabe todo el mundo. A Matvéi le pegan, pero poco y sin poner atención: todos tienen prisa por preguntar por el suyo.",
		[6]= "«El grano está a salvo. Ayer la Kozlova le dice: perdóname, Musia. Yo me salí».",
		[7]= "Matvéi tiene un ojo morado y cara de haber descansado. «El sábado traemos a los demás. Tres carros».",
	},
	choice= {
		[1]= "Preguntar qué había entonces en la olla",
		[2]= "Cortar las etiquetas",
		[3]= "Llevar a Musia con los Kozlov",
	},
},
watches_start= {
	episode= {
		[1]= "«Se me han acabado los muelles. Y en mi antiguo taller cuelgan doscientos relojes que ya no recogerá nadie, me parece. Coja del tablero cuantos pueda llevar».",
	},
	choice= {
		[1]= "Ir al taller",
	},
},
watches_shop= {
	name= "Reparación de relojes",
	episode= {
		[1]= "Oyes los relojes desde la calle. Los doscientos andan. Una niña de unos once años da cuerda a la fila de abajo, con una lima afilada en la otra mano.",
		[2]= "«Papá dejó aquí el suyo, y le dijeron que el jueves. No sé cuál es. En las etiquetas hay apellidos, y el mío se me ha olvidado, era pequeña. Así que les doy cuerda a todos».",
		[3]= "La niña piensa hasta el final de la fila. Luego descuelga el tablero entero. «¿Qué día es hoy?». Le dices que jueves.",
	},
	choice= {
		[1]= "Sentarse en el suelo y esperar",
		[2]= "Decirle que el relojero vive",
		[3]= "Ayudar con la fila de arriba e invitarla",
	},
},
naum= {
	episode= {
		[1]= "«El letrero se cayó, pero reconocerá el taller por el silencio».",
		[2]= "Naum mira a la niña con la lupa y luego sin ella. «Pues claro. Un hombre alto, contigo a hombros. No parabas de agarrar el péndulo». Descuelga un reloj del tablero. «Lariónov. Un rublo cuarenta, pagado».",
		[3]= "«Yo me sentaba de espaldas a la tienda —dice—. No vi a un cliente en mi vida. Lariónov era soltero y pagaba por adelantado. Es un buen apellido, y nadie lo está usando».",
		[4]= "En el patio la niña le dice a la cabra: «Lariónova». Luego otra vez, más bajito. Esa noche ciento noventa y nueve relojes se van parando uno tras otro, y ella duerme.",
		[5]= "«Papá era bajito —dice la niña a través de la puerta—. Aquí se oye todo». Entra con el reloj en la muñeca. «Entonces, ¿usted cómo se apellida?». A Naum se le cae la lupa.",
		[6]= "«La niña tiene mejores manos que yo. Pero no me deja desmontar ni un reloj para piezas. Dice que aún pueden venir a por ellos».",
	},
	choice= {
		[1]= "Esperar a que salga",
		[2]= "No decir nada",
		[3]= "Decir que ella debe saberlo",
	},
},
monster_start= {
	episode= {
		[1]= "Algo brama a lo lejos, y de los alisos caen ramitas. Una mujer con un hatillo ni vuelve la cabeza. «Es el del lago. Se llevó a mi marido. Le traigo empanadas para que deje en paz al resto, y hace tres días que no las toca. Podrías ir a mirar».",
	},
	choice= {
		[1]= "Ir hacia el ruido",
	},
},
monster_lake= {
	name= "El lago",
	episode= {
		[1]= "De la niebla sale un cuello de seis metros, con algas colgando. En el cuello pone NO SITUARSE BAJO LA PLUMA. Es una draga. En la timonera alguien se queja.",
		[2]= "«Es la espalda. Solo me fui a pasar la noche, habíamos discutido. Toqué la sirena, y justo venía una banda, y se dio la vuelta. ¿Y cómo vuelvo a casa? Ahora soy la defensa».",
		[3]= "Ahora la sirena brama sola con cualquier viento. Fedot escucha, celoso. «No tiene sentimiento», dice. «Ve tú delante. Prepara un poco a mi mujer».",
		[4]= "Fedot se endereza y da dos toques largos de alegría. «A ella no se lo cuentes. Di que soy horrible. Y que no haga más empanadas de col».",
	},
	choice= {
		[1]= "Nadar y subir a bordo",
		[2]= "Conectar la sirena a una veleta",
		[3]= "Frotarle la espalda",
	},
},
monster_landing= {
	name= "El embarcadero",
	episode= {
		[1]= "Lukeria está sentada en el embarcadero. Al lado, las empanadas y un par de calcetines de lana del número cuarenta y tres. «Qué, ¿está vivo ahí fuera?».",
		[2]= "«Así que el monstruo suelta a mi marido. También se ha hartado de él». Te da las empanadas, se arregla el pañuelo y escoge un leño de la pila. Luego lo cambia por otro más ligero.",
		[3]= "«Veinte años comiéndoselas y ni una palabra». Las empanadas de col te las da a ti. «Nunca nos hemos llevado tan bien, ¿sabes? Él brama, y yo sé dónde está».",
	},
	choice= {
		[1]= "Decir que el monstruo suelta a su marido",
		[2]= "Decir que es horrible y que no quiere col",
	},
},
wolves_start= {
	episode= {
		[1]= "«Tengo lobos. Aúllan cada noche, y qué afinados. Se llevan una oveja al mes, la más vieja». La pastora retuerce la fusta. «Y al salir cierran la verja. Eso es lo que no me gusta».",
	},
	choice= {
		[1]= "Seguir el rastro",
	},
},
wolves_home= {
	name= "La casa del bosque",
	episode= {
		[1]= "El rastro del lobo es muy regular, con marcas de bastón. Conduce a una casa con columnas: HOGAR DE VETERANOS DE LA ESCENA. En el porche cinco ancianos calientan la voz.",
		[2]= "«No sabemos mendigar, y esto al menos es un contrato. Los de verdad se lo creen, por cierto: llevan seis años sin acercarse». Arkadi Ilich se toca la garganta. «Pero se nos ha muerto el bajo. Y desde ayer nos están poniendo a prueba». En los arbustos hay ojos.",
		[3]= "Desde el porche llegan aplausos discretos. «Un poco exagerado —dice Arkadi Ilich—, pero convincente».",
		[4]= "Aúllas hasta el alba. Al principio da vergüenza, y luego resulta que motivos no te faltan. Los ojos se apagan. «¿Dónde estudió usted?», pregunta la soprano.",
	},
	choice= {
		[1]= "Toser",
		[2]= "Salir a por los de verdad",
		[3]= "Hacer de bajo",
	},
},
wolves_fold= {
	name= "El pasto",
	episode= {
		[1]= "«Los vecinos han perdido este verano veinte cabezas —dice Agafia—. Y yo, seis. Bueno, ¿quién es?».",
		[2]= "Agafia cuenta con los dedos, y le sale más barato que tener perros. «Que vengan de día, para qué romperse una pierna. ¿Se saben “El serbal”?».",
		[3]= "«Pues lobos». Esa noche Agafia cuelga en la verja un bidón de leche y, tras pensarlo, una bufanda. Uno de ellos tose.",
	},
	choice= {
		[1]= "Contarle la verdad",
		[2]= "Decir que son lobos y que es mejor dejarlos",
	},
},
}
