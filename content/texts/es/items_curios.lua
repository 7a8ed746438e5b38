return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "Desmontar",
	melt= "Fundir",
	burn= "Quemar",
	play= "Jugar",
	patience= "Hacer un solitario",
	listen= "Escuchar",
	tune= "Sintonizar",
	teaParty= "Preparar té",
	bathe= "Darse un baño",
	search= "Registrar",
	bury= "Enterrar",
	cover= "Cubrir de tierra",
	loadFilm= "Cargar la película",
	develop= "Revelar",
	fix= "Fijar",
	rinse= "Aclarar",
	light= "Encender",
	smoke= "Fumar",
	watch= "Ver",
	pull= "Tirar del hilo",
	ride= "Ponerse en marcha",
	tear= "Rasgar",
	exchange= "Canjear",
	release= "Soltar",
	befriend= "Llevárselo",
	wrap= "Envolver un regalo",
	stitch= "Coser una máscara",
	summon= "Invocar",
	unroll= "Romper el sello",
	dye= "Teñir",
	extract= "Moler",
	distil= "Destilar",
	brewPoison= "Hacer herbicida",
	dilute= "Repartir en bidones",
	sendWood= "Mandar a por leña",
	sendHerbs= "Mandar a por hierbas",
	sendTrash= "Mandar a por chatarra",
	sendParts= "Mandar a por repuestos",
	sendPowder= "Mandar a por pólvora",
	sendSamples= "Mandar a por muestras",
	takeHaul= "Coger el botín",
	charge= "Cambiar las pilas",
	rideConfirm= "El asentamiento más cercano es <base>. ¿Partir hacia allí?",
	mayBeNeeded= "Esto aún puede hacer falta. ¿Desmontarlo de todos modos?",
	away= "Las huellas se alejan del campamento. Volverá dentro de dos días, a este mismo sitio.",
	back= "Ha vuelto, mugriento y contento. El botín está amontonado al lado.",
	reputation= "Cuanto mejor te conocen, más cosas salen de debajo del mostrador.",
	berserk= "Ni motor, ni frenos, ni explicaciones.",
	coldStill= "El destilador está frío. Necesita un generador.",
	herbBoxEmpty= "Solo queda el olor, y hasta eso va bien para el catarro.",
},
diary_sasha_text_parts= {
	"Nos han dado cuadernos para llevar la cuenta de las raciones. Este va a ser mío.",
	"En Stepnói somos sesenta y tres, y hay un pozo.",
	"Borís dice que con disciplina llegaremos a la primavera.",
	"El año pasado dijo lo mismo, y acertó.",
	"De noche se ve una luz en la estepa, baja, hacia el este.",
	"Los centinelas tienen orden de no verla.",
	"Yo la veo.",
	"Cincuenta y ocho. No ha muerto nadie: cinco ya no están, y sus literas están hechas.",
	"En el almacén hay más harina que antes. Llevo yo las cuentas: lo sabré yo.",
	"Junto a la puerta este hay huellas de camión. No tenemos camión.",
	"Le pregunto a Borís. Me mira un buen rato y me manda repasar las sumas.",
	"Las repaso. Cuatro sacos por cabeza.",
	"Cincuenta y cuatro.",
	"El pan se lo comen todos. Yo también.",
	"Creo que todos lo saben, y cada cual cree que es el único.",
	"Hoy me quitan de las cuentas y me dan doble ración.",
	"Arranco las páginas y las escondo en sitios distintos.",
	"Esta noche la luz está más cerca. Se oye el motor.",
	"No pienso hacer la litera.",
	"Si la encuentras hecha, ya sabes qué pensar.",
},

-- Curios and furniture
children_toys= {
	name= "Juguetes",
	description= "Una gallina de hojalata, un muñeco y cinco de las siete matrioskas. En los asentamientos vuelve a haber niños.",
},
jewelry= {
	name= "Joyas",
	description= "Anillos y pendientes anudados en un pañuelo. Los guardaban para las vacas flacas, que llegaron al galope.",
},
copper_coin= {
	name= "Monedas de cobre",
	description= "Cinco kopeks: un viaje en metro o cinco gramos de metal.",
},
dice= {
	name= "Dados",
	description= "La mano izquierda contra la derecha. La izquierda hace trampas.",
},
dice_rare= {
	name= "Dados de ámbar",
	description= "Ámbar del Báltico, con un mosquito dentro del seis. El seis sale sospechosamente a menudo.",
},
cards= {
	name= "Baraja",
	description= "Treinta y cinco cartas y un billete de tranvía que hace de siete de tréboles.",
},
cards_rare= {
	name= "Baraja lacada",
	description= "Edición de regalo, canto dorado, pintada como una caja de Pálej. Nadie se ha atrevido nunca a repartirla.",
},
watch= {
	name= "Reloj de pulsera",
	description= "Le das cuerda y sigue como si no hubiera pasado nada.",
},
watch_rare= {
	name= "Reloj de oficial",
	description= "Antigolpes, sumergible y luminoso. El dosímetro le lleva el compás.",
},
watch_silver= {
	name= "Reloj de plata",
	description= "En la tapa: «Por su excelente puntería, 1936». No dice contra quién.",
},
watch_gold= {
	name= "Reloj de oro",
	description= "Regalo de jubilación de todo un ministerio. Atrasa cuatro minutos al día y a nadie le importa.",
},
music_record= {
	name= "Disco de vinilo",
	description= "Bailables de las repúblicas hermanas. Salta en el segundo estribillo.",
},
mirror= {
	name= "Espejo",
	description= "La única cara humana en doscientos kilómetros, y sin lavar.",
},
scales= {
	name= "Balanza de tienda",
	description= "Marca un kilo donde hay novecientos gramos. Todo comerciante sueña con una.",
},
typewriter= {
	name= "Máquina de escribir",
	description= "Saca cuatro copias de una vez. La hoja que quedó puesta se interrumpe en «No existe fundamento para».",
},
reactor_part= {
	name= "Pieza de reactor",
	description= "Buen acero con camisa de plomo. Trabaja deprisa y no te apoyes.",
},
waste_paper= {
	name= "Papel viejo",
	description= "Por veinte kilos te daban un vale para una novela de mosqueteros.",
},
guitar= {
	name= "Guitarra",
	description= "Un lazo en el mástil y una calcomanía de una rubia en la caja. Con tres acordes hay para toda la velada.",
},
bayan= {
	name= "Acordeón",
	description= "Ha tocado en cuarenta bodas, y en dos lo rajaron.",
},
piano= {
	name= "Piano",
	description= "Entre cuatro lo subieron a un cuarto piso para que un niño tuviera algo que odiar.",
},
turntable= {
	name= "Tocadiscos",
	description= "Funciona a pilas si doblas el cable adecuado. Solo que todos cantan un poco más grave.",
},
radio= {
	name= "Transistor",
	description= "Gíralo hasta que las voces suenen más fuerte y la antena apuntará al asentamiento más cercano.",
},
tv= {
	name= "Televisor",
	description= "En los dos canales sale tu reflejo. Encima siguen los alicates de cambiar de cadena.",
},
vacuum= {
	name= "Aspiradora",
	description= "Parece un cohete y suena igual. Con el polvo de ahora no puede.",
},
washer= {
	name= "Lavadora",
	description= "Antes se paseaba sola por el baño. Al motor aún le quedan piernas.",
},
stove= {
	name= "Cocina de gas",
	description= "Pues sí que se acordaron de apagarla.",
},
freezer= {
	name= "Nevera",
	description= "Hasta sin corriente deja fuera el calor y las ratas. La comida que hay cerca dura más.",
},
samovar= {
	name= "Samovar",
	description= "Nueve medallas en la panza. Con agua limpia y un leño, cualquier ruina se vuelve dacha.",
},
bathtub= {
	name= "Bañera",
	description= "De hierro fundido. El agua caliente y el jabón se llevan el polvo que hace chasquear el dosímetro.",
},
furniture= {
	name= "Muebles",
	description= "Tres años en lista de espera, una noche en la estufa.",
},
carpet= {
	name= "Alfombra",
	description= "Se pasó la vida colgada de una pared. Nadie ha tenido nunca permiso para tumbarse encima.",
},
mattress= {
	name= "Colchón",
	description= "A rayas, con bultos y con el sello de un campamento de pioneros. Mucho mejor que el suelo.",
},
armchair= {
	name= "Sillón",
	description= "Conserva la forma de su dueño. Ya os acostumbraréis.",
},
sofa= {
	name= "Sofá",
	description= "Un muelle te la tiene jurada. Apréndete dónde vive y dormirás como un ministro.",
},
singer= {
	name= "Máquina de coser",
	description= "Ha pasado dos guerras y cose cuatro capas de lona. Mejor que cualquier aguja.",
},
drill_mill= {
	name= "Taladro de columna",
	description= "Alguien le puso una biela de bicicleta. Lento, preciso, y vale por una caja de herramientas entera.",
},
metal_lathe= {
	name= "Torno",
	description= "Con él se fabrica cualquier otra máquina. Solo falta llevarlo a casa.",
},

-- The dead and their traces
skeleton1= {
	name= "Esqueleto con abrigo",
	description= "Aún lleva la bolsa de malla enrollada a la muñeca.",
},
skeleton2= {
	name= "Esqueleto con mono",
	description= "Se quedó hasta el final del turno. Algo tintinea en el bolsillo del peto.",
},
skeleton3= {
	name= "Esqueleto de soldado",
	description= "Nadie vino a relevarlo. Tiene las cartucheras abrochadas.",
},
skeleton4= {
	name= "Esqueleto con bata",
	description= "Hubo medicinas en el maletín hasta el final. Pero no las que hacían falta.",
},
skeleton5= {
	name= "Esqueleto de saqueador",
	description= "Tres relojes en un brazo y un agujero en la nuca.",
},
human_skeleton= {
	name= "Esqueleto humano",
	description= "No queda nada que llevarse. Pero algo se puede hacer por él, si tienes una pala.",
},
bloody_traces= {
	name= "Rastro de sangre",
	description= "Aquí estuvo alguien tirado. Tú.",
},

-- Books
magazine= {
	name= "Revista",
	description= "Cómo tejer una boina, cómo arreglar una plancha, cómo viviremos en el año 2000.",
},
schoolbook= {
	name= "Libro de texto",
	description= "Todos los grandes hombres llevan bigote pintado. Conque para esto servía la escuela.",
},
dusty_book= {
	name= "Libro polvoriento",
	description= "Sin tapas ni título, con las cuentas de alguien en los márgenes. Descífralas y ganarás un punto de receta.",
},
book_fireworks= {
	name= "Pirotecnia recreativa",
	description= "Para clubes escolares, bajo la supervisión de un adulto. Tendrás que valer tú.",
},
book_survival= {
	name= "El joven excursionista",
	description= "Da por hecho que el domingo estarás en casa. Todo lo demás es verdad.",
},
book_cookery= {
	name= "El libro de la comida sana",
	description= "En ayunas, mejor saltarse las láminas en color.",
},
book_sewing= {
	name= "Corte y confección",
	description= "Los patrones están impresos unos sobre otros, como el plano de un nudo ferroviario.",
},
book_steelArms= {
	name= "Esgrima de bayoneta",
	description= "Dos muñequitos se ensartan el uno al otro durante noventa páginas sin cambiar de cara.",
},
book_thrownArms= {
	name= "Lanzamiento y tiro con arco",
	description= "Manual para entrenadores. Ni una palabra de que la diana pueda correr hacia ti.",
},
book_fireArms= {
	name= "Manual de armas ligeras",
	description= "El montaje se hace en orden inverso. No deberían sobrar piezas.",
},
book_explosive= {
	name= "Demoliciones",
	description= "Las esquinas están chamuscadas. El último capítulo, sin leer.",
},
book_blacksmith= {
	name= "El herrero de aldea",
	description= "Todos los colores del hierro al rojo, del cereza al paja, en fotos en blanco y negro.",
},
book_mechanics= {
	name= "El automóvil y su reparación",
	description= "Las páginas más útiles se reconocen por las huellas de los pulgares.",
},
book_chemistry= {
	name= "Manual del laboratorio",
	description= "El ácido al agua, nunca el agua al ácido. El agujero de la tapa explica por qué.",
},

-- Papers and the things of stories
premium_letter= {
	name= "Carta de un desconocido",
	description= "Doblada en triángulo, como en el frente. Dirigida «A quien siga andando».",
	text= "Estabas durmiendo, o medio muerto; en ambos casos me daba apuro despertarte.\n\nTe dejo un hatillo y el pájaro. El pájaro es más listo que nosotros dos: suéltalo.\n\nFuimos al sur y luego al este, y en cada control enterramos lo que pudimos. Busca junto a las barreras. Cógelo todo: detrás de ti no viene nadie.\n\nHierve el agua.",
},
listOfPatiences= {
	name= "Lista de pacientes",
	description= "Copia en papel carbón de un mostrador de ingresos. Casi todas las líneas están tachadas con regla.",
	text= "Pabellón de aislamiento. Ingresos: 214.\n\nAntónov, P. Tachado.\nBélij, N. Tachada.\nVerésova, A., 6 años. Tachada.\n\nY así cinco hojas. Hacia el final quedan tres líneas sin tocar, unidas por un corchete a lápiz rojo:\n\n«Sin fiebre al noveno día. No dar de alta. Entregar a la comisión con toda su documentación».",
},
doctor_diary= {
	name= "Grabadora de la doctora",
	description= "La cinta se paró a un dedo del final. A las pilas les queda lo justo.",
	text= "«…¿graba? Día doce. No es enfermedad por radiación, nos manden escribir lo que nos manden. La radiación no se le pega a la enfermera.\n\nDía quince. Ha venido la comisión, con trajes que solo habíamos visto en los carteles. Sabían a qué salas ir. No hicieron ni una pregunta.\n\nDía dieciséis. Treinta y nueve cuatro. Si alguien oye esto: los formularios los traían ya impresos».",
},
shashkovs_letter= {
	name= "Carta de los Shashkov",
	description= "Nunca la enviaron. La dejaron bajo el azucarero, donde la familia miraba siempre primero.",
	text= "Esperamos cuanto pudimos. Esta noche suben a toda nuestra calle al tren, una maleta por cabeza. Nadie dice adónde, pero han mandado llevar botas de fieltro.\n\nLos tuyos van en nuestro vagón, sanos y salvos. Seguiremos juntos y dejaremos aviso en cada parada.\n\nCerramos la casa y dejamos la llave donde siempre. En el sótano hay mermelada; acaba primero el tarro abierto.\n\nLos Shashkov",
},
diary_sasha1= {
	name= "Diario de Sasha: el principio",
	description= "Hojas cuadriculadas, arrancadas por las grapas. Buena letra.",
},
diary_sasha2= {
	name= "Diario de Sasha: la mitad",
	description= "Aquí se acaba la tinta y empieza el lápiz.",
},
diary_sasha= {
	name= "Diario de Sasha",
	description= "Un cuaderno de hule al que le falta la mitad. Lo último se escribió sobre la rodilla.",
},
achievement_ledokol= {
	name= "Insignia del rompehielos",
	description= "Latón y esmalte azul. Por detrás hay algo grabado con una aguja.",
	text= "Por delante: «Por una travesía entre hielos».\n\nPor detrás: «Aquí invernamos cuarenta y uno. Quien lleve esto, que se cuente como el cuarenta y dos».",
},
video1_pre= {
	name= "Película sin revelar",
	description= "Una lata sellada con cinta: «Abrir solo a oscuras». Necesita tanque, revelador y fijador.",
},
photo_melt1= {
	name= "Revelador",
	description= "Dos sobres, uno grande y otro pequeño. El revelador va primero.",
},
photo_melt2= {
	name= "Fijador",
	description= "Huele a vinagre y al baño donde papá no dejaba entrar a nadie.",
},
bachok= {
	name= "Tanque de revelado",
	description= "Plástico negro con una espiral dentro. La película se mete a tientas, bajo un abrigo.",
},
bachok2= {
	name= "Tanque con película",
	description= "La película está dentro. Ahora, revelador y agua limpia.",
},
bachok3= {
	name= "Tanque con película revelada",
	description= "No mires aún. Sin fijador, la primera luz lo borrará todo.",
},
bachok4= {
	name= "Tanque con película fijada",
	description= "Solo queda aclararla y dejarla secar.",
},
video1= {
	name= "Película revelada",
	description= "No hay proyector, pero los fotogramas se distinguen a contraluz, uno a uno.",
	text= "La plaza de una estación, filmada desde una ventana. Gente con fardos sube a unos camiones. Nadie corre.\n\nMás adelante, hombres con trajes de protección parten la cola en dos. Uno lleva una lista. El mismo gesto, fotograma tras fotograma: izquierda, izquierda, izquierda, derecha.\n\nEn los últimos alza la vista y mira directo al objetivo. A su espalda, una puerta con media palabra: «…GRESO».",
},
npc_varya= {
	name= "Varia",
	description= "Camina dos pasos por detrás, carga con lo suyo y no pide nada.",
},
passenger= {
	name= "Pasajero",
	description= "Setenta kilos de consejos sobre la ruta. Lleva una nota del tabernero prendida al abrigo.",
	text= "Entregar entero. Dar de comer dos veces al día. No prestarle dinero ni dejarle conducir.",
},
supply_crate= {
	name= "Caja de provisiones",
	description= "En un asentamiento cuentan los días hasta que llegue. El albarán está clavado en la tapa.",
	text= "Grano, 12 kg. Sal, 3 kg. Jabón, 10 pastillas. Cerillas, 40 cajas.\n\nPesado al salir. Se pesará al llegar.",
},
delivery_crate= {
	name= "Envío precintado",
	description= "Cordel, lacre y etiqueta. Ni hace tictac ni gotea; el resto no es asunto tuyo.",
	text= "Este lado arriba. Entregar en mano al destinatario. Si ha muerto, a quien más lo sienta.",
},
take_stash_crate= {
	name= "Caja de un escondite",
	description= "Tierra en cada rendija. El dueño ha dejado unas palabras con tiza para quien la encuentre.",
	text= "Si te mando yo, llévala con cuidado. Si no, te reconoceré por las botas.",
},
place_stash_crate= {
	name= "Caja para esconder",
	description= "Embreada de arriba abajo, con las instrucciones metidas bajo el asa.",
	text= "A tres palas de hondo. El césped, con lo verde hacia arriba. No señales el sitio: la otra vez alguien puso un cartel.",
},
comrade_stuff= {
	name= "Cosas de un camarada",
	description= "Una taza, una navaja de afeitar, unos peales de repuesto y una nota. Un hombre entero.",
	text= "Si lees esto, quédate la navaja, que es buena. Lo demás llévalo al bar y diles que no le debo nada a nadie.",
},
hazmat= {
	name= "Traje del instituto",
	description= "Número de inventario en la espalda y una costura pasada bajo el brazo. Aguantará un pasillo.",
},
smoke_bomb= {
	name= "Bote de humo",
	description= "Del armario de defensa civil. Caducó antes que todos los demás.",
},
cigarette= {
	name= "El último cigarrillo",
	description= "Un poco torcido. Lleva mucho tiempo detrás de una oreja.",
},
cigarette_fire= {
	name= "Cigarrillo encendido",
	description= "Cinco minutos de lumbre, visible a un kilómetro.",
},
coffin= {
	name= "Ataúd",
	description= "El cliente no se presentó. Seco, forrado y sin corrientes, si no eres supersticioso.",
},
shotgun_parts= {
	name= "Piezas de escopeta",
	description= "La culata de una, la llave de otra y el cañón de ninguna.",
},

-- Chests and presents
premium_starter_set= {
	name= "Hatillo de un desconocido",
	description= "Lo hizo alguien que sabía muy bien cómo es el primer día. Su carta está en Misiones.",
},
daily_crate1= {
	name= "Ración diaria",
	description= "Agua, una lata y algo del cajón personal del almacenero.",
},
weapon_crate= {
	name= "Caja de armas",
	description= "Verde, con asas de cuerda y los precintos intactos. Huele a grasa.",
},
premium_chest1= {
	name= "Escondite n.º 1",
	description= "Una lechera hundida en el musgo. En la tapa: «Cógelo, te hace más falta».",
},
premium_chest2= {
	name= "Escondite n.º 2",
	description= "Una caja de herramientas bajo la barrera, envuelta en un impermeable.",
},
premium_chest3= {
	name= "Escondite n.º 3",
	description= "Alguien ha escrito con tiza: «De aquí en adelante, tápate la cara».",
},
premium_chest4= {
	name= "Escondite n.º 4",
	description= "Baúl de guardabosques, con una cadena de bicicleta por candado.",
},
premium_chest5= {
	name= "Escondite n.º 5",
	description= "Es de un control que ya no sale en ningún mapa.",
},
premium_chest6= {
	name= "Escondite n.º 6",
	description= "Caja de pescador. Ha servido de asiento muchos inviernos.",
},
premium_chest7= {
	name= "Escondite n.º 7",
	description= "El cajón de un revisor, con un portavasos aún atado.",
},
premium_chest8= {
	name= "Escondite n.º 8",
	description= "Caja de defensa civil. Por una vez, lo que hay coincide con el inventario.",
},
premium_chest9= {
	name= "Escondite n.º 9",
	description= "Un sidecar sin moto, enterrado hasta el parabrisas.",
},
premium_chest10= {
	name= "Escondite n.º 10",
	description= "El esterilizador de una enfermera rural, el grande.",
},
premium_chest11= {
	name= "Escondite n.º 11",
	description= "Despensa de cazador, colgada donde no llega el oso.",
},
premium_chest12= {
	name= "Escondite n.º 12",
	description= "Saca de transporte de fondos. Tiraron el dinero para hacer sitio.",
},
premium_chest13= {
	name= "Escondite n.º 13",
	description= "Cajón de camionero. La actriz de la tapa se ha vuelto azul.",
},
premium_chest14= {
	name= "Escondite n.º 14",
	description= "Este hoyo lo cavaron los partisanos. Ahora solo lo han vuelto a llenar.",
},
premium_chest15= {
	name= "Escondite n.º 15",
	description= "Salió por la puerta de la fábrica, pieza a pieza.",
},
premium_chest16= {
	name= "Escondite n.º 16",
	description= "Caja militar forrada de zinc y soldada.",
},
premium_chest17= {
	name= "Escondite n.º 17",
	description= "Bidón de petroleros con doble fondo.",
},
premium_chest18= {
	name= "Escondite n.º 18",
	description= "Soldado con chapa de tanque por alguien que no tenía otra.",
},
premium_chest19= {
	name= "Escondite n.º 19",
	description= "Caja de carga de geólogos. Las muestras han cedido el sitio a cosas mejores.",
},
premium_chest20= {
	name= "Escondite n.º 20",
	description= "La cápsula de un cohete meteorológico. Todo sigue seco.",
},
premium_chest21= {
	name= "Escondite n.º 21",
	description= "El último. En la tapa: «Yo no pasé de aquí. Tú sí pasarás».",
},
miniboss_chest_1= {
	name= "Saco de vagabundo",
	description= "Todo lo que se puede recoger sin agacharse mucho.",
},
miniboss_chest_2= {
	name= "Maleta de saqueador",
	description= "Atada con un cinturón. Dentro no hay nada que sea de su dueño.",
},
miniboss_chest_3= {
	name= "Baúl del cabecilla",
	description= "Su parte, y un poco de la de los demás.",
},
miniboss_chest_4= {
	name= "Cofre del furriel",
	description= "Según los papeles, todo esto se lo comieron los ratones.",
},
miniboss_chest_5= {
	name= "Caja fuerte de la banda",
	description= "Tres cerraduras para tres amigos. Todas las llaves las llevaba uno.",
},
miniboss_chest_6= {
	name= "Caja del cacique",
	description= "Todo lo que valía algo en la provincia acabó aquí dentro.",
},
ny_chest_1= {
	name= "Saquito de golosinas",
	description= "Lo que dan al acabar la fiesta infantil, si recitas un poema.",
},
ny_chest_2= {
	name= "Cofrecillo escarchado",
	description= "El hielo ha pegado la tapa. Échale el aliento a las bisagras.",
},
ny_chest_3= {
	name= "Cofre de hielo",
	description= "Algo oscuro se trasluce en las paredes. Por suerte no se mueve.",
},
gift_trade_ny2021= {
	name= "Regalo robado",
	description= "Los bandidos llegaron hasta la cinta. El nombre de la etiqueta se ha emborronado.",
},
christmas_gift= {
	name= "Regalo de Año Nuevo",
	description= "Lleva años esperando bajo algún árbol, y aún huele a mandarina.",
},
christmas_gift2= {
	name= "Gran regalo de Año Nuevo",
	description= "De los que el sindicato guardaba para los jefes.",
},
gift2019= {
	name= "Kremlin de cartón",
	description= "Una torre con asa de cordel. Los bombones están al fondo, bajo los caramelos.",
},
gift2019_2= {
	name= "Lote navideño",
	description= "Uno por empleado, previa firma.",
},
emba_chest1= {
	name= "Contenedor de muestras",
	description= "La etiqueta dice «No agitar» y, debajo, a lápiz: «en serio».",
},
emba_chest2= {
	name= "Maletín de expedición",
	description= "Las raíces le han dado tres vueltas sin encontrar por dónde entrar.",
},
emba_ad_box= {
	name= "Envío aéreo de Progreso",
	description= "El cierre se abre cuando has escuchado entero el mensaje de la organización.",
},
herb_box= {
	name= "Caja de herbolario",
	description= "Doce compartimentos, rotulados con dolencias en vez de plantas.",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "Billete de caravana",
	description= "Válido para un pasajero con equipaje, de cualquier sitio al asentamiento más cercano. Ellos te encontrarán.",
},
ad_tv= {
	name= "Televisor que funciona",
	description= "No está enchufado a nada, y dan un sorteo. Mejor no darle vueltas.",
},
closed_coupon= {
	name= "Cupón cerrado",
	description= "Lotería instantánea: rasgar por la línea. Todos los boletos tienen premio, y eso escama.",
},
coupon_10= {
	name= "Cupón verde",
	description= "Las rebajas acabaron hace mucho, pero la tienda aún los recompra por diez chapas.",
},
coupon_25= {
	name= "Cupón azul",
	description= "No válido sin sello. Este lleva dos, y vale veinticinco chapas.",
},
coupon_50= {
	name= "Cupón rojo",
	description= "Todo a mitad de precio, dice. La tienda prefiere darte cincuenta chapas.",
},
coupon_90= {
	name= "Cupón dorado",
	description= "Se imprimió por error, y despidieron al impresor. Noventa chapas.",
},
raven_cage= {
	name= "Cuervo enjaulado",
	description= "Hace mucho que le pilló el truco al pestillo; ahora espera a ver si se lo pillas tú.",
},
pumpkin_pet= {
	name= "Calabaza viva",
	description= "Esos dientes no los talló nadie. Rueda detrás de quien le da de comer.",
},
polar_fox= {
	name= "Zorro ártico",
	description= "Llega sin que lo notes. Ve contando tus cucharas.",
},
polar_bear= {
	name= "Osezno polar",
	description= "De momento se puede llevar en brazos. Hazte amigo suyo mientras dure.",
},
wolf_lvl1= {
	name= "Lobezno",
	description= "Todo patas y apetito.",
},
wolf_lvl2= {
	name= "Lobo de un año",
	description= "Ha dejado de morder botas y ha pasado a sus dueños.",
},
wolf_lvl3= {
	name= "Lobo joven",
	description= "Viene cuando lo llamas, si le pillaba de camino.",
},
wolf_lvl4= {
	name= "Lobo adulto",
	description= "Por mucho que le des de comer, sigue mirando al bosque.",
},
wolf_lvl5= {
	name= "Lobo curtido",
	description= "Una oreja rasgada y ni un movimiento de más.",
},
wolf_lvl6= {
	name= "Jefe de manada",
	description= "Te considera su manada. Es un honor.",
},

-- Things of the seasons
fireworks= {
	name= "Cohete",
	description= "Todo el mundo a la redonda sabrá que estás vivo y de buen humor.",
},
confetti= {
	name= "Lanzaconfeti",
	description= "Te saldrá confeti de las botas hasta mayo.",
},
bengal= {
	name= "Bengala",
	description= "Cuarenta segundos de infancia. También prende una hoguera con cualquier viento.",
},
ny_gift_part= {
	name= "Espumillón y cintas",
	description= "Los muñecos de nieve van rellenos de esto. Con diez puñados sale un regalo.",
},
ny_gift= {
	name= "Regalo casero",
	description= "Casi todo es envoltorio. En los asentamientos lo agradecen igual.",
},
ball_summon1= {
	name= "Bola con muñeco",
	description= "Dentro hay un muñeco de nieve. Cuando empieza la pelea, está fuera.",
},
ball_terem= {
	name= "Bola con casita",
	description= "Mira por la ventanita antes de dormir y despertarás como si hubieras pasado la noche al calor de la estufa.",
},
bear_ball= {
	name= "Bola con oso",
	description= "El gigante la llevaba por corazón. Con ella, cada cabezahielo te enseña más.",
},
ice_key= {
	name= "Llave de hielo",
	description= "Abre el tesoro de una fortaleza de hielo. Hasta entonces, mantiene frío el embutido.",
},
hw_mask_part= {
	name= "Trozo de máscara",
	description= "Una oreja, o quizá una nariz. Con diez sale una cara con la que asustar a los vecinos.",
},
dark_crystal= {
	name= "Cristal oscuro",
	description= "Recuerda a cada monstruo que matas y te lo cuenta por las noches.",
},
daredevil_skull= {
	name= "Calavera del temerario",
	description= "Échale gasolina y enciende una cerilla. El resto de la moto vendrá solo.",
},
scroll_random= {
	name= "Pergamino sellado",
	description= "El texto aún no se ha decidido. Lo hará cuando rompas el sello.",
},
scroll_wind= {
	name= "Pergamino del buen viento",
	description= "Léelo en voz alta y, te gires hacia donde te gires, el viento soplará a tu espalda.",
},
scroll_harvest= {
	name= "Pergamino de la abundancia",
	description= "Se lee como un informe para el congreso del Partido, con la diferencia de que se cumple.",
},
scroll_return= {
	name= "Pergamino de regreso",
	description= "Una línea, y estás a las puertas del asentamiento más cercano con un pitido en los oídos.",
},
coins= {
	name= "Monedas de la vieja bruja",
	description= "De una acuñación que la Parca ha retirado de la circulación. Las cambia una por una.",
},
hunter_sign= {
	name= "Ficha de cazador",
	description= "Se daba una por monstruo. Cada una lleva todavía un alma pegada.",
},
egg_def1= {
	name= "Huevo blanco",
	description= "Cocido y pidiendo color. Todo comerciante los tiene.",
},
easter_egg_1= {
	name= "Huevo rojo",
	description= "El campeón de la mesa: ha cascado a otros seis.",
},
easter_egg_2= {
	name= "Huevo verde",
	description= "Teñido con lo mismo que se pone en las rodillas raspadas.",
},
easter_egg_3= {
	name= "Huevo azul",
	description= "Los gallos los guardan como si los hubieran puesto ellos.",
},
easter_egg_4= {
	name= "Huevo pintado",
	description= "Una semana de cera y alfiler. Comérselo sería pecado, pero se puede.",
},
easter_egg_5= {
	name= "Huevo de oro",
	description= "Ni el abuelo pudo romperlo, ni la abuela. Que no lo pille un ratón.",
},
emba_mushroom= {
	name= "Hongo de Emba",
	description= "Ayer aún andaba. Guárdalo en un bolsillo aparte.",
},
emba_biomass= {
	name= "Biomasa",
	description= "Tibia, verde y cada mañana un poco más grande. El laboratorio acepta cualquier cantidad.",
},
emba_fuel= {
	name= "Biocombustible",
	description= "Le vale a cualquier diésel. El escape huele a sopa de setas.",
},
emba_herbicide= {
	name= "Herbicida",
	description= "Lo único ante lo que se aparta la espesura de Emba. Ponte de espaldas al viento.",
},
emba_extractor= {
	name= "Extractor",
	description= "Una picadora de carne con sello de secreto. Entra hongo, sale biomasa.",
},
pump_dumb= {
	name= "Cabeza de calabaza",
	description= "Solo tiene pipas en la cabeza. Por tres caramelos pasa dos días trayendo lo que le señales.",
},
monopolist_elf= {
	name= "Elfo monopolista",
	description= "Consigue lo que sea en dos días y cobra su parte en chocolate. No pidas factura.",
},
emba_robot= {
	name= "Robot de Emba",
	description= "Lo hicieron para recoger muestras en Venus. Este destino le parece un balneario.",
},

-- Money
caps= {
	name= "Chapas",
	description= "Ya nadie las fabrica, así que todos las aceptan.",
},
black_ruble= {
	name= "Rublos negros",
	description= "Billetes viejos con el sello de un asentamiento estampado en hollín. Valen al oeste de los Urales.",
},
iron_nut= {
	name= "Tuercas de hierro",
	description= "El dinero de las fábricas de los Urales. Las falsas se detectan con un tornillo.",
},
ration_card= {
	name= "Cupones de ración",
	description= "En Siberia solo se fían de lo que se puede convertir en pan.",
},
halloween_coin= {
	name= "Monedas de la Parca",
	description= "Vienen a pares y siempre están frías.",
},
halloween_soul= {
	name= "Almas",
	description= "No pesan nada y se quejan un poco. La Parca las paga bien.",
},
ny_balls= {
	name= "Bolas de Navidad",
	description= "Cada una en su nido de algodón. Al árbol siempre le faltan unas cuantas.",
},
ny_cookie= {
	name= "Galletas de jengibre",
	description= "Demasiado valiosas para comérselas. Con ellas se pagan los prodigios del invierno.",
},
emba_disk= {
	name= "Disquetes",
	description= "El trabajo de toda una vida, de 360 en 360 kilobytes. Progreso los cambia por mercancía.",
},
balls= {
	name= "Bolas de Navidad viejas",
	description= "De un árbol que se desmontó hace mucho.",
},
snow_sign= {
	name= "Fichas de nieve",
	description= "Premio a las hazañas de invierno. No se derriten ni en julio.",
},

-- Symbols
exp= {
	name= "Experiencia",
	description= "Lo que queda cuando se van los moratones.",
},
random_item= {
	name= "Algo",
	description= "No lo sabrás hasta que mires.",
},
fear= {
	name= "Miedo",
	description= "Con él hierve el caldero de la Parca.",
},
joy= {
	name= "Alegría",
	description= "El género más escaso. Enciende el árbol.",
},
exp_halloween= {
	name= "Fama de cazador",
	description= "Los monstruos han empezado a asustar contigo a sus crías.",
},
exp_new_year= {
	name= "Buenas obras",
	description= "Alguien en el norte lleva una lista.",
},
exp_emba_event= {
	name= "Investigación",
	description= "Una página más en el informe de la expedición.",
},
exp_easter= {
	name= "Recados de primavera",
	description= "El conejo recuerda quién ayudó.",
},
exp_ally_raven= {
	name= "Experiencia del cuervo",
	description= "Él ya lo sabía todo, por supuesto.",
},
exp_ally_wolf= {
	name= "Experiencia del lobo",
	description= "Otra cicatriz bajo el pelo.",
},
exp_ally_pumpkin= {
	name= "Experiencia de la calabaza",
	description= "Está madurando.",
},
exp_ally_polar_fox= {
	name= "Experiencia del zorro ártico",
	description= "Cada vez se acerca con más sigilo.",
},
exp_ally_polar_bear= {
	name= "Experiencia del oso polar",
	description= "Casi toda se le va a los hombros.",
},
rep_olonec= {name= "Reputación en Olonets"},
rep_leningrad= {name= "Reputación en Leningrado"},
rep_tver= {name= "Reputación en Tver"},
rep_ryazan= {name= "Reputación en Riazán"},
rep_tula= {name= "Reputación en Tula"},
rep_briansk= {name= "Reputación en Briansk"},
rep_kiev= {name= "Reputación en Kiev"},
rep_voronej= {name= "Reputación en Vorónezh"},
rep_rostov= {name= "Reputación en Rostov"},
rep_arzamas= {name= "Reputación en Arzamás"},
rep_izhevsk= {name= "Reputación en Izhevsk"},
rep_chelyabinsk= {name= "Reputación en Cheliábinsk"},
rep_sverdlovsk= {name= "Reputación en Sverdlovsk"},
rep_magnitogorsk= {name= "Reputación en Magnitogorsk"},
rep_tymen= {name= "Reputación en Tiumén"},
rep_surgut= {name= "Reputación en Surgut"},
rep_kurgan= {name= "Reputación en Kurgán"},
rep_omsk= {name= "Reputación en Omsk"},
rep_novosibirsk= {name= "Reputación en Novosibirsk"},
rep_krasnoyarsk= {name= "Reputación en Krasnoyarsk"},
rep_irkutsk= {name= "Reputación en Irkutsk"},
}
