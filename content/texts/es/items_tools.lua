return {
-- What is done with tools, fires and machines, and what becomes of them
handiwork= {
	takeApart= "Desmontar",
	confirmApart= "¿Desmontarlo? No se podrá volver a montar.",
	unravel= "Deshilar",
	tear= "Rasgar",
	clean= "Quitar el óxido",
	wash= "Lavar la ropa",
	sharpen= "Afilar",
	charge= "Cargar",
	pedal= "Cargar a pedales",
	squeeze= "Darle a la palanca",
	newBatteries= "Cambiar las pilas",
	swapBattery= "Cambiar la batería",
	refuel= "Repostar",
	drain= "Vaciar el depósito",
	blast= "Volar la roca",
	stunFish= "Pescar a bombazos",
	rubFire= "Fuego por fricción",
	kindle= "Encender",
	feed= "Echar leña",
	feedCoal= "Echar carbón",
	feedFlame= "Avivar la llama",
	smelt= "Cargar y encender",
	tap= "Sacar el metal",
	filter= "Purificar agua",
	newCharcoal= "Cambiar el relleno",
	build= "Construir",
	built= "Terminado",
	smelted= "Fundición terminada",
	wentOut= "Apagado",
	ranDry= "Sin combustible",
	ranFlat= "Sin carga",
	clogged= "Atascado",
	damagedVehicle= "Ha llegado hasta donde podía. Con piezas y paciencia llegará más lejos.",
	brokenTool= "Da pena tirar algo así. Aún tiene arreglo.",
	flatLight= "Ni un destello. La lámpara está bien, solo le falta carga.",
	flatWelder= "El electrodo solo se pega. Necesita una batería nueva o un generador.",
},

-- Any tool of a kind
knife_tag= "Cuchillo",
axe_tag= "Hacha",
blade_tag= "Cuchillo o hacha",
firearm_tag= "Arma de fuego",
shovel_tag= "Pala",
needle_tag= "Aguja",
pan_tag= "Olla",
anvil_tag= "Yunque",
fire_source= "Algo para encender fuego",
power_tag= "Fuente de corriente",
fishing_rod_tag= "Caña de pescar",
spirits_tag= "Aguardiente",
smoke_tag= "Tabaco",
seed_tag= "Semillas",
meat_can_tag= "Lata de carne",
hw_mask_tag= "Máscara",

-- Materials and parts
wood= {
	name= "Madera",
	description= "Calor, paredes y la mitad de las herramientas.",
},
flint= {
	name= "Pedernal",
	description= "Da filos y da chispas. La humanidad se apañó con eso una buena temporada.",
},
stone= {
	name= "Piedra",
	description= "De lo poco que la guerra hizo más abundante.",
},
clay= {
	name= "Arcilla",
	description= "Se pega a las botas, a la pala y, con suerte, a sí misma.",
},
sand= {
	name= "Arena",
	description= "Para mortero, cristal y filtros. El resto acaba en tu comida.",
},
coal= {
	name= "Carbón",
	description= "Un bosque que esperó mucho para arder.",
},
ash= {
	name= "Ceniza",
	description= "Lejía, cristal y salitre empiezan en el fuego de ayer.",
},
resin= {
	name= "Resina",
	description= "Con ella cierra el pino sus heridas. También vale para barcas.",
},
string= {
	name= "Hilo",
	description= "Para coser botones, velas y piel.",
},
rope= {
	name= "Cuerda",
	description= "Nunca sobra.",
},
trapie= {
	name= "Trapos",
	description= "Ayer camisa. Mañana venda.",
},
rags2= {
	name= "Tela",
	description= "Una pieza entera sin un solo agujero. Da pena cortarla.",
},
bresent= {
	name= "Lona",
	description= "Se tiene de pie sola y no deja pasar la lluvia.",
},
animal_skin= {
	name= "Piel cruda",
	description= "Hay que curtirla, y pronto.",
},
boiled_skin= {
	name= "Cuero hervido",
	description= "Tieso como un tablero, pero ya no huele.",
},
prepared_skin= {
	name= "Cuero",
	description= "Botas, cinturones, armaduras.",
},
bone= {
	name= "Hueso",
	description= "Agujas, cola, caldo.",
},
chitin= {
	name= "Quitina",
	description= "Placa de un insecto grande como un ternero. Más ligera que el hierro y apenas más blanda.",
},
wax= {
	name= "Cera",
	description= "Huele a miel y a iglesia. Las abejas estaban en contra.",
},
bee_queen_head= {
	name= "Cabeza de abeja reina",
	description= "Cinco ojos, y todos se acuerdan de ti. Hay quien la paga bien.",
},
scrap_metal= {
	name= "Chatarra",
},
x_can= {
	name= "Lata vacía",
	description= "Rebañada a conciencia. Taza, lámpara u olla, según haga falta.",
},
lead= {
	name= "Plomo",
	description= "Metal blando para tiempos duros.",
},
copper= {
	name= "Cobre",
	description= "Sacado de las paredes por metros.",
},
iron= {
	name= "Hierro",
	description= "Pesado, honrado, de genio vivo en la fragua.",
},
aluminium= {
	name= "Aluminio",
	description= "El metal de los aviones y de las cucharas de comedor.",
},
steel= {
	name= "Acero",
	description= "Hierro que fue a la escuela.",
},
titan_ore= {
	name= "Mineral de titanio",
	description= "Una piedra negra y pesada. Ningún fuego corriente la impresiona.",
},
titan= {
	name= "Titanio",
	description= "Iba para submarinos y, por la puerta de atrás, para palas de jardín.",
},
gold= {
	name= "Oro",
	description= "No se come ni se afila, y la gente sigue matando por él.",
},
metal_plate= {
	name= "Plancha de hierro",
	description= "Techo, puerta o peto. Retumba en cualquier caso.",
},
armortile= {
	name= "Placa de blindaje",
	description= "Tiene una abolladura. Alguien se alegró mucho de verla.",
},
nail= {
	name= "Clavos",
	description= "Enderézalos y quedan como nuevos.",
},
screw= {
	name= "Tornillos",
	description= "Vienen bien de uno en uno.",
},
provoloka= {
	name= "Alambre",
	description= "Sujeta lo que queda.",
},
water_pipe= {
	name= "Tubería",
	description= "Oxidada por fuera, sana por dentro. Como mucha gente de aquí.",
},
tape= {
	name= "Cinta aislante",
	description= "Es azul. Lo arregla todo.",
},
sandpaper= {
	name= "Papel de lija",
	description= "Quita óxido, rebabas y huellas dactilares.",
},
bone_glue= {
	name= "Cola de hueso",
	description= "Agarra como la muerte y huele parecido.",
},
glue_tube= {
	name= "Tubo de pegamento",
	description= "Extender, esperar quince minutos, apretar fuerte. Ventilar la sala.",
},
rubber= {
	name= "Caucho",
	description= "Cortado de neumáticos que no tienen adónde ir.",
},
rubber_part= {
	name= "Juntas",
	description= "Un kopek de goma entre tú y un charco de aceite.",
},
electrodes= {
	name= "Electrodos",
	description= "Guárdalos en seco y no mires el arco.",
},
glass= {
	name= "Cristal",
	description= "Cuidado con los dedos.",
},
brick= {
	name= "Ladrillo",
	description= "La casa ya no está; el ladrillo, como nuevo.",
},
firebrick= {
	name= "Ladrillo refractario",
	description= "Pálido, pesado e indiferente a mil quinientos grados.",
},
cement= {
	name= "Cemento",
	description= "Un saco que, a saber cómo, ni se ha mojado ni lo han robado.",
},
sulfur= {
	name= "Azufre",
	description= "Amarillo, maloliente, prometedor.",
},
saltpeter= {
	name= "Salitre",
	description= "Antes también lo buscaban los hortelanos.",
},
gunpowder= {
	name= "Pólvora",
	description= "Guárdala en seco. Guárdala lejos del fuego. Guárdala.",
},
plastic_explosives= {
	name= "Explosivo plástico",
	description= "Se amasa como la masilla. No lo uses en las ventanas.",
},
oil= {
	name= "Aceite de máquina",
	description= "Todo lo que chirría está pidiendo esto.",
},
sulfuric_acid= {
	name= "Ácido sulfúrico",
	description= "El ácido al agua, nunca al revés. Lo único que te quedó de la escuela.",
},
washing_powder= {
	name= "Detergente",
	description= "Quita la grasa, la sangre y parte de la lluvia radiactiva.",
},
tanning_solution= {
	name= "Licor de curtir",
	description= "Corteza y lejía. Tendrás las manos marrones hasta la primavera.",
},
poison= {
	name= "Veneno",
	description= "Ponle etiqueta a la botella. Luego ponle otra.",
},
cartridge_d4= {
	name= "Casquillo",
	description= "Ya dijo lo suyo una vez, y se le puede convencer para otra.",
},
capsule= {
	name= "Fulminante",
	description= "La parte más pequeña del disparo y la más difícil de encontrar.",
},
weapons_parts= {
	name= "Piezas de arma",
},
gasmask_filter= {
	name= "Filtro de máscara",
	description= "Respira hondo. Muy bien. Eso era el filtro.",
},
cable= {
	name= "Cable",
	description= "Ya no corre nada por él.",
},
coil= {
	name= "Bobina",
	description= "Una cosa pequeña por cuya falta se para una grande.",
},
electronic_part= {
	name= "Circuito impreso",
	description= "Verde, listo, muerto.",
},
capacitor= {
	name= "Condensador",
	description= "Grande como un tarro de pepinillos, y guarda rencor durante semanas. No toques los dos polos.",
},
batteryaaa= {
	name= "Pilas",
	description= "Lame una: aún vive.",
},
accumulator= {
	name= "Batería de coche",
	description= "Doce voltios y doce kilos.",
},
accumulator_discharged= {
	name= "Batería de coche (sin carga)",
	description= "Sana pero vacía. Necesita un generador, o cuatro horas de pedales.",
},
accumulator_broken= {
	name= "Batería muerta",
	description= "Las placas están secas. Quizá reviva con ácido nuevo; si no, es una caja de plomo.",
},
nuclear_battery= {
	name= "Batería nuclear",
	description= "De un faro ártico. Siempre está tibia, cosa que debería preocuparte.",
},
electro_motor= {
	name= "Motor eléctrico",
	description= "De una lavadora. Si lo giras tú, devuelve corriente.",
},
electro_motor_big= {
	name= "Motor eléctrico grande",
	description= "Subía un ascensor nueve pisos. Ahora lo subes tú a él.",
},
electro_engine= {
	name= "Motor de tracción",
	description= "La fuerza de un trolebús, sin cables de por medio.",
},
bicycle_part= {
	name= "Piezas de bicicleta",
	description= "Cadena, piñón y un cojinete al que le falta una bola.",
},
moto_part= {
	name= "Piezas de moto",
	description= "Valen para cualquier marca, lima mediante.",
},
auto_part= {
	name= "Piezas de coche",
	description= "La gente hacía tres años de cola por ellas. Ahora están tiradas en la cuneta.",
},
spark_plug= {
	name= "Bujía",
	description= "Calentar, rascar y maldecir, en ese orden.",
},
tire= {
	name= "Neumático",
	description= "Casi calvo, pero aguanta el aire.",
},
small_engine= {
	name= "Motor pequeño",
	description= "Dos tiempos, cinco caballos, arranca al undécimo tirón.",
},
car_engine= {
	name= "Motor de coche",
	description= "Cuatro cilindros, y en un día bueno funcionan todos.",
},
diesel_engine= {
	name= "Motor diésel",
	description= "Más de media tonelada de hierro que funcionaría hasta con aceite de lámpara.",
},
gas= {
	name= "Gasolina",
	description= "Nadie va a refinar más. Se cuenta por mililitros.",
},
diesel= {
	name= "Gasóleo",
	description= "Lo que beben los camiones pesados. El olor no se va nunca de las mangas.",
},

-- Tools
can_opener= {
	name= "Abrelatas",
	description= "La llave de lo mejor que ha dejado la civilización.",
},
flint_knife= {
	name= "Cuchillo de pedernal",
	description= "El modelo más antiguo del mercado.",
},
kitchen_knife= {
	name= "Cuchillo de cocina",
	description= "Echa de menos las cebollas.",
},
knife= {
	name= "Cuchillo",
	description= "Corta pan, cuerda y discusiones.",
},
knife2= {
	name= "Cuchillo de caza",
	description= "Numerado, y antes exigía licencia. Desuella un alce sin afilarlo.",
},
steel_knife= {
	name= "Cuchillo de acero",
	description= "Forjado con la ballesta de un camión. Te afeita el brazo.",
},
titan_knife= {
	name= "Cuchillo de titanio",
	description= "No pesa, no se oxida, se heredará.",
},
flint_axe= {
	name= "Hacha de pedernal",
	description= "Piedra, palo y paciencia.",
},
axe_rust= {
	name= "Hacha oxidada",
	description= "Mastica más que corta. Bajo el óxido hay buen hierro.",
},
axe= {
	name= "Hacha",
	description= "Para leña, puertas y primeras impresiones.",
},
steel_axe= {
	name= "Hacha de acero",
	description= "Atraviesa un abedul sin aflojar el paso.",
},
titan_axe= {
	name= "Hacha de titanio",
	description= "Se acaba antes el bosque que el filo.",
},
chainsaw= {
	name= "Motosierra",
	description= "La leña del invierno en una mañana, y toda la comarca sabe dónde estás.",
},
hacksaw= {
	name= "Sierra de metal",
	description= "Cualquier candado es solo cuestión de tiempo.",
},
steel_hacksaw= {
	name= "Sierra templada",
	description= "Corta rejas casi sin chirriar.",
},
wood_shovel= {
	name= "Pala de madera",
	description= "Mejor que las manos, aunque no por mucho tiempo.",
},
shovel= {
	name= "Pala",
	description= "Le da igual cavar huertos que tumbas.",
},
steel_shovel= {
	name= "Pala de acero",
	description= "Corta raíces y suelo helado sin doblarse.",
},
pickaxe= {
	name= "Pico",
	description= "En la montaña hay carbón para quien tenga espalda.",
},
breakage= {
	name= "Palanca",
	description= "Una sola llave para todas las puertas de la Unión.",
},
titan_breakage= {
	name= "Palanca de titanio",
	description= "Pesa la mitad, y la que se dobla siempre es la puerta.",
},
explosive_pack= {
	name= "Carga de voladura",
	description= "Cartón, pólvora y mecha corta. Para canteros y pescadores impacientes.",
},
stone_hammer= {
	name= "Martillo de piedra",
	description= "Le da al clavo más o menos tanto como al pulgar.",
},
hammer= {
	name= "Martillo",
	description= "Todo es un clavo si te empeñas.",
},
instruments_kit= {
	name= "Caja de herramientas",
	description= "Todas las llaves menos la que necesitas.",
},
tools_kit= {
	name= "Juego universal",
	description= "Cuchillo, sierra, palanqueta, lezna y llaves, cada cual en su trabilla.",
},
titan_tools_kit= {
	name= "Juego de titanio",
	description= "Hecho para una estación espacial. Trae hasta hacha y pala, por si el aterrizaje sale mal.",
},
rail_anvil= {
	name= "Yunque improvisado",
	description= "Un trozo de chatarra en un tocón. Desafina, pero aguanta.",
},
anvil= {
	name= "Yunque",
	description= "Treinta kilos de calma.",
},
bone_needle= {
	name= "Aguja de hueso",
	description= "Gorda, roma y con cuarenta mil años de servicio.",
},
sewing= {
	name= "Aguja y dedal",
	description= "Arregla pantalones y personas.",
},
instruments_kit2= {
	name= "Costurero",
	description= "Una caja de galletas. Como siempre, dentro no hay galletas.",
},
tin_pot= {
	name= "Marmita de lata",
	description= "Cabe una ración, y con veinte ya está agujereada.",
},
clay_pot= {
	name= "Olla de barro",
	description= "Torcida, pero a las gachas les da igual.",
},
pan= {
	name= "Cacerola",
	description= "Esmaltada, con una amapola. El regalo de boda de alguien.",
},
cauldron= {
	name= "Caldero",
	description= "Hierro fundido. En él cocinarán tus nietos, si llega a haberlos.",
},
chem_set= {
	name= "Química casera",
	description= "Tarros, una manguera y una lata por mechero. Ponte de espaldas al viento.",
},
instruments_kit3= {
	name= "Equipo de químico",
	description= "Matraces con graduación de verdad. Ahora sabes cuánto ha explotado.",
},
ember= {
	name= "Ascua",
	description= "Te ha costado dos ampollas. Encenderá una hoguera, si te das prisa.",
},
tinder_box= {
	name= "Yesquero",
	description= "Diez chispas, un fuego, cinco maldiciones.",
},
fire_matches= {
	name= "Cerillas",
	description= "Cuéntalas.",
},
lighter= {
	name= "Mechero",
	description= "Un pulgar, una llama.",
},
lighter2_fuel= {
	name= "Mechero de gasolina",
	description= "Clic, y tienes fuego. Un pequeño milagro que va con gasolina.",
},
primus= {
	name= "Hornillo",
	description= "Una cocina que cabe en la mochila. Bombea, pincha y aparta las cejas.",
},
primus_off= {
	name= "Hornillo (sin combustible)",
	description= "Un litro de gasolina y volverá a silbar.",
},
blowtorch= {
	name= "Soplete",
	description= "Ruge, escupe fuego azul y derrite casi todo.",
},
welder= {
	name= "Soldadora",
	description= "Une lo que nadie pensó unir. Una batería de coche da para veinticinco soldaduras.",
},
pedal_generator= {
	name= "Generador a pedales",
	description= "Convierte gachas en electricidad, a mal cambio.",
},
generator_fuel= {
	name= "Generador",
	description= "Traquetea, apesta y da doscientos veinte voltios de la vida de antes.",
},
generator= {
	name= "Generador (sin combustible)",
	description= "Pide cinco litros de gasolina y un poco de aceite.",
},
motor_pump= {
	name= "Motobomba",
	description= "Por un lado se traga un pantano y por el otro sirve agua potable.",
},
fishing_rod1= {
	name= "Caña de avellano",
	description= "Una vara, un hilo y una espina. Los peces tampoco son lo que eran.",
},
fishing_rod2= {
	name= "Caña de pescar",
	description= "Sobre todo sirve para sentarse junto al agua.",
},
fishing_rod3= {
	name= "Caña de lanzar",
	description= "Llega al centro del río, donde viven los que tienen dientes.",
},
whetstone= {
	name= "Piedra de afilar",
	description= "Escupe y tómate tu tiempo. Le devuelve algo de vida a un cuchillo o un hacha.",
},
repair_kit_weapon= {
	name= "Kit de armero",
	description= "Muelles, pasadores y aceitera. Da para un arma.",
},
repair_kit_transport= {
	name= "Kit de taller",
	description= "Todo lo que suele romperse, en una caja. Da para un vehículo.",
},
sleeping_bag= {
	name= "Saco de dormir",
	description= "Guateado, y aún huele a canciones con guitarra.",
},
tent= {
	name= "Tienda de campaña",
	description= "Un techo que se lleva a cuestas. Si llueve, no toques la lona.",
},

-- Lights
torch= {
	name= "Antorcha",
	description= "Arde una noche. Ahúma una semana.",
},
candle= {
	name= "Vela",
	description= "Ilumina un trozo de mundo del tamaño de una mesa.",
},
oil_lamp= {
	name= "Farol",
	description= "Quema cualquier cosa que huela a combustible y no teme al viento.",
},
oil_lamp_off= {
	name= "Farol (sin combustible)",
	description= "Pide un vaso de combustible y una mecha nueva.",
},
flashlight= {
	name= "Linterna desechable",
	description= "La pila va sellada. Cuando ella muere, muere todo lo demás.",
},
flashlight1= {
	name= "Linterna de dinamo",
	description= "No pide pilas, solo muñeca. Zumba como un escarabajo.",
},
flashlight2= {
	name= "Linterna de bolsillo",
	description= "Hecha para leer bajo la manta.",
},
flashlight3= {
	name= "Linterna Zariá",
	description= "Si se apaga, dale contra la rodilla.",
},
flashlight4= {
	name= "Lámpara de minero",
	description= "Alumbra adonde miras y deja las dos manos para el botín.",
},
flashlight5= {
	name= "Linterna militar",
	description= "Sobrevive al agua, al hielo y a un sargento.",
},
flashlight6= {
	name= "Reflector",
	description= "Va con batería de coche. Los sótanos no tienen secretos para él.",
},
flashlight7= {
	name= "Lámpara de laboratorio",
	description= "Una luz fría y uniforme que enseña lo que preferirías no haber visto.",
},
flashlight_gold= {
	name= "Linterna dorada",
	description= "Con dedicatoria por cincuenta años de servicio. Las cosas de valor parecen arrastrarse hacia su luz.",
},
haunted_lantern= {
	name= "Farol encantado",
	description= "Dentro vive alguien. Le gustan los huesos y sabe dónde se esconden las cosas.",
},
ny_lamp= {
	name= "Farolillo de Año Nuevo",
	description= "A su luz, cualquier ruina parece esperar invitados.",
},

-- Vehicles
cart= {
	name= "Carretilla",
	description= "Una rueda, dos mangos, y la espalda descansa.",
},
telega= {
	name= "Carro",
	description= "Carga con una casa entera. Adivina quién es el caballo.",
},
bicycle= {
	name= "Bicicleta",
	description= "Callada, no pide gasolina, y el timbre aún funciona.",
},
bicycle_cart= {
	name= "Bicicleta con remolque",
	description= "Cuesta abajo, el remolque intenta adelantar.",
},
raft= {
	name= "Balsa",
	description= "Troncos, cuerda y esperanza. El río hace el resto.",
},
rowboat= {
	name= "Barca de remos",
	description= "Embreada y casi seca por dentro. Llévate una lata para achicar.",
},
motorboat= {
	name= "Lancha a motor",
	description= "En los ríos no hay baches ni controles.",
},
motocart= {
	name= "Carro a motor",
	description= "Un carro al que le han puesto motor y no frenos.",
},
moto= {
	name= "Moto",
	description= "El orgullo de la aldea. Pasa por donde haya pasado una vaca.",
},
chopper= {
	name= "Chopper",
	description= "Un motor de coche entre las rodillas. Se oye dos ciudades antes.",
},
classic_mobile= {
	name= "Coche de garaje",
	description= "No hay en él dos piezas que se conocieran de antes. Aun así, anda.",
},
vaz2101= {
	name= "VAZ-2101",
	description= "Alguien ahorró nueve años para comprarlo. No te salgas de la carretera.",
},
uaz= {
	name= "UAZ",
	description= "Se atasca donde los demás ni siquiera llegan.",
},
gaz24= {
	name= "GAZ-24",
	description= "Un sofá con ruedas y un maletero donde se podría vivir.",
},
uaz452= {
	name= "Furgoneta UAZ",
	description= "Con forma de pan de molde y la misma aerodinámica. Lleva casi una tonelada adonde sea.",
},
gaz24_black= {
	name= "Volga negro",
	description= "Cortinillas, teléfono y ocho cilindros. Hasta los lobos se apartan.",
},
electro_mobile= {
	name= "Coche eléctrico",
	description= "Silencioso, y nunca reposta. Mejor no pensar en lo que hay bajo el asiento.",
},
gaz66= {
	name= "GAZ-66",
	description= "Un camión militar que toma la carretera como mera sugerencia.",
},
zil130= {
	name= "ZIL-130",
	description= "Cabina azul, morro blanco. Cargó con el país entero y tiene sitio para lo tuyo.",
},
kamaz= {
	name= "KamAZ",
	description= "Ocho toneladas de una vez. La mudanza se hace en un viaje.",
},
kraz255= {
	name= "KrAZ-255",
	description= "Seis ruedas que te llegan al pecho y cabina de madera. Los pantanos ceden el paso.",
},
bav485= {
	name= "Anfibio BAV",
	description= "Un camión que no se para en la orilla.",
},
belaz= {
	name= "BelAZ",
	description= "Al volante se sube por una escalera. Un litro por kilómetro y cuarenta toneladas detrás.",
},
bardak= {
	name= "Blindado BRDM",
	description= "Acorazado, rápido y capaz de nadar. El mundo se ve por una rendija.",
},
t72= {
	name= "T-72",
	description= "El cañón está inutilizado, pero un bosque ya no es un obstáculo.",
},
mi8= {
	name= "Mi-8",
	description= "Desde arriba el país parece casi entero.",
},
mi24= {
	name= "Mi-24",
	description= "La forma más rápida que existe de quemar gasóleo.",
},
bardak_parts= {
	name= "Piezas de BRDM",
	description= "Verdes, engrasadas y envueltas en papel militar.",
},
t72_parts= {
	name= "Piezas de tanque",
	description= "La más pequeña se levanta entre dos.",
},
mi24_parts= {
	name= "Piezas de helicóptero",
	description= "Cada una con su cartilla. Al acabar no debería sobrar ninguna.",
},
rover= {
	name= "Vehículo lunar",
	description= "El de repuesto, que nunca voló. Lento, come sol y se siente en casa entre cráteres.",
},
polar_atv= {
	name= "Todoterreno polar",
	description= "Rueda sobre enormes neumáticos blandos y solo se despierta del todo en la nieve.",
},
daredevil= {
	name= "Temerario",
	description= "Una moto con una calavera por faro. A la calavera le gusta la velocidad.",
},
vintage_car= {
	name= "Coche de época",
	description= "Cromados, cuero y estribos. Ha sobrevivido a dos guerras y a todos sus dueños.",
},
ny_oven_vehicle= {
	name= "Estufa andante",
	description= "Va por arte del lucio, a leño por kilómetro. Encima se puede cocinar y dormir.",
},
hw_wings= {
	name= "Alas de murciélago",
	description= "Se atan a los hombros y lo demás lo hacen ellas. Viaja ligero.",
},
magic_carpet= {
	name= "Alfombra voladora",
	description= "Treinta años colgada de una pared sin decírselo a nadie.",
},
hw_ship= {
	name= "Barco volador",
	description= "La tripulación murió hace mucho y sigue haciendo sus guardias.",
},

-- Wrecks
broken_moto= {
	name= "Moto abandonada",
	description= "Está en la cuneta con la llave puesta. El motorista no llegó lejos a pie.",
},
broken_vaz2101= {
	name= "Zhigulí abandonado",
	description= "En la baca hay unos plantones que nunca llegaron a la dacha.",
},
broken_uaz= {
	name= "UAZ abandonado",
	description= "Un abedul ha crecido a través del capó. El bastidor está sano.",
},
broken_gaz24= {
	name= "Volga abandonado",
	description= "El taxímetro aún marca tres rublos cuarenta.",
},
broken_uaz452= {
	name= "Furgoneta abandonada",
	description= "Una cruz roja en el costado, y ni rastro de las camillas.",
},
broken_gaz24_black= {
	name= "Volga negro abandonado",
	description= "Quien iba dentro sabía dónde estaba el refugio. Llegó tarde.",
},
broken_gaz66= {
	name= "GAZ-66 abandonado",
	description= "Se descolgó de la columna, y por eso queda algo de él.",
},
broken_zil130= {
	name= "ZIL abandonado",
	description= "En el costado pone PAN. Otros ya lo han comprobado.",
},
broken_kamaz= {
	name= "KamAZ abandonado",
	description= "La cabina está volcada hacia delante: el conductor pensaba tardar un minuto.",
},
broken_kraz255= {
	name= "KrAZ abandonado",
	description= "Hundido hasta los ejes y sin prisa ninguna.",
},
broken_bardak= {
	name= "BRDM abandonado",
	description= "Salió a medir la radiación, y la midió.",
},
broken_t72= {
	name= "Tanque abandonado",
	description= "Las escotillas están cerradas por dentro. Hará falta un soplete.",
},
broken_mi24= {
	name= "Helicóptero caído",
	description= "Las palas cuelgan hasta el suelo como ramas de sauce.",
},

-- Fires and buildings
fireplace= {
	name= "Hoguera",
	description= "Luz, calor y comida caliente.",
},
a_oven= {
	name= "Estufa",
	description= "Calienta, cocina, seca y no habla.",
},
a_oven_on= {
	name= "Estufa encendida",
	description= "Con tres leños está caliente un día y una noche.",
},
forge= {
	name= "Fragua",
	description= "Martillo, yunque y paciencia.",
},
forge_on= {
	name= "Fragua encendida",
	description= "Las brasas están blancas. Golpea mientras duren.",
},
forge_of_ignat= {
	name= "Fragua de Ignat",
},
blast_furnace= {
	name= "Alto horno",
	description= "Cárgalo de chatarra y carbón, y en un día te devuelve acero.",
},
blast_furnace_work= {
	name= "Alto horno, fundiendo",
},
blast_furnace_done= {
	name= "Alto horno, colada lista",
},
arc_furnace= {
	name= "Horno de arco",
	description= "Un rayo domesticado en una olla de ladrillo. Es lo único que funde el titanio.",
},
hovel= {
	name= "Cobertizo",
	description= "Varas y ramas de abeto. Te guarda del relente y de casi todas las estrellas.",
},
pithouse= {
	name= "Chabola de tierra",
	description= "Un hoyo con techo. Seco, estrecho e invisible desde la carretera.",
},
abandoned_house= {
	name= "Casa abandonada",
	description= "La última hoja del calendario se arrancó en agosto. Medio tejado aún funciona.",
},
home_lvl1= {
	name= "Cabaña",
	description= "Techo, puerta y una ventana que da al lado por donde viene la gente.",
},
wood_house= {
	name= "Casa de troncos",
	description= "Cuatro paredes y una estufa. Quitan las ganas de irse.",
},
brick_house= {
	name= "Casa de ladrillo",
	description= "Quien construye así piensa llegar a viejo.",
},
fallout_shelter= {
	name= "Refugio nuclear",
	description= "Hormigón, plomo y filtros: aquí el Geiger calla. Llega un poco tarde, pero es tuyo.",
},
plank_bed= {
	name= "Catre de tablas",
	description= "Duro, pero medio metro por encima de lo que se arrastra.",
},
spring_bed= {
	name= "Cama con somier",
	description= "Se hunde como una hamaca y cruje como en casa.",
},
basement= {
	name= "Sótano",
	description= "El frío guarda las provisiones mejor que un candado.",
},
ice_house= {
	name= "Pozo de nieve",
	description= "Aquí abajo es febrero todo el año. La carne dura cinco veces más.",
},
well= {
	name= "Pozo",
	description= "Agua tuya, a mano. Hiérvela. Con menos empezaban aldeas enteras.",
},
water_purifier= {
	name= "Depurador de agua",
	description= "Arena, carbón, tela. Arriba pantano, abajo rocío.",
},
water_purifier_off= {
	name= "Depurador de agua (atascado)",
	description= "Ya solo gotea. Hora de cambiar el carbón y la arena.",
},
greenhouse= {
	name= "Invernadero",
	description= "Tras el cristal turbio siempre es mayo.",
},
a_workbench= {
	name= "Banco de trabajo",
	description= "Tornillo de banco, sierra y un clavo para cada herramienta. Ya no se pierde nada en la hierba.",
},
chem_reactor= {
	name= "Reactor químico",
	description= "Saca gasolina del carbón y caucho del alcohol. Vigila el manómetro.",
},
wind_generator= {
	name= "Aerogenerador",
	description= "El viento es el único proveedor que sigue repartiendo.",
},
isotope_generator= {
	name= "Generador isotópico",
	description= "Corriente para treinta años, sin ruido ni combustible. La nieve se derrite alrededor.",
},
a_chemistry_station= {
	name= "Mesa de química",
	description= "Campana, destilador eléctrico y un tablero corroído hasta parecer un mapamundi.",
},
}
