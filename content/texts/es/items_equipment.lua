return {
-- Melee weapons and crossbows
stake= {
	name= "Estaca",
	description= "Un palo con punta. Mantiene los dientes en el otro extremo.",
},
nail_club= {
	name= "Garrote con clavos",
	description= "Una pata de mesa y un puñado de clavos. Como carpintería, floja; como argumento, clarísimo.",
},
custom_spear= {
	name= "Lanza casera",
	description= "Una hoja de lata atada al palo de la fregona. Nunca se la había respetado tanto.",
},
racer_bat= {
	name= "Bate de motero",
	description= "Aquí nadie sabe las reglas del juego. Las bandas de la carretera se apañan sin ellas.",
},
mlp= {
	name= "Pala de zapador",
	description= "Afilada por tres lados. El reglamento solo habla de cavar.",
},
iron_spear= {
	name= "Lanza jabalinera",
	description= "El travesaño está para que el jabalí no suba por el asta hasta ti.",
},
shashka= {
	name= "Sable cosaco",
	description= "Setenta años colgado de una alfombra sobre el sofá, y aún afeita.",
},
chitin_spear= {
	name= "Lanza de quitina",
	description= "La mandíbula de una hormiga soldado en un asta de fresno. Entra mejor de lo que sale.",
},
berdish= {
	name= "Bardiche",
	description= "Copiada de un dibujo del libro de Historia y forjada con una ballesta de camión. Pide sitio.",
},
steel_spear= {
	name= "Lanza de acero",
	description= "Dos metros de argumento templado. Atraviesa una puerta de coche y a quien esté detrás.",
},
shock_mace= {
	name= "Maza eléctrica",
	description= "Un condensador de tranvía en un mango de titanio. Agárrala por la cinta azul.",
},
crossbow= {
	name= "Ballesta",
	description= "Una tabla, una tira de hojalata y cuerda de tender. No hace ruido, y eso vale mucho.",
},
crossbow2= {
	name= "Ballesta de caza",
	description= "El arco salió de la suspensión de un coche. Tumba un alce sin despertar al bosque.",
},
crossbow3= {
	name= "Ballesta de guerra",
	description= "Poleas, cable de acero y torno. El casco solo frena un poco la saeta.",
},

-- Firearms
pm= {
	name= "Makárov",
	description= "Ocho balas, y abre botellas. Lo llevaba todo guardia de barrio.",
},
nagant= {
	name= "Revólver Nagant",
	description= "Ha sobrevivido al zar, a la revolución y ahora a todos los demás.",
},
tt= {
	name= "Pistola TT",
	description= "Sin seguro y sin respeto por las chaquetas guateadas.",
},
mauser= {
	name= "Mauser",
	description= "Pistola de comisario con placa de plata. El nombre lo han limado dos veces.",
},
aps= {
	name= "Stechkin",
	description= "Una pistola que se cree ametralladora. Veinte balas se van en un suspiro.",
},
armorpiercer= {
	name= "Rompecorazas",
	description= "Un cartucho de rifle en una pistola. La muñeca se acostumbra; la armadura, no.",
},
homemade_rifle= {
	name= "Escopeta de tubo",
	description= "Dos tubos y un clavo. Al disparar, gira la cara.",
},
izh= {
	name= "Escopeta IZh",
	description= "Un cañón, una oportunidad. Estaba tras la puerta de una de cada dos casas.",
},
izh_short= {
	name= "IZh recortada",
	description= "Para patos ya no vale. Para portales, mucho.",
},
toz= {
	name= "Escopeta TOZ",
	description= "Dos cañones y una becada grabada. A alguien se la regalaron al jubilarse.",
},
toz_short= {
	name= "TOZ recortada",
	description= "Cabe bajo el abrigo y despeja una habitación.",
},
saiga= {
	name= "Saiga",
	description= "Un fusil de asalto criado con postas. Para cazadores con prisa.",
},
pepperbox= {
	name= "Pimentero",
	description= "Cuatro cañones y un solo gatillo. Antes de disparar, apóyate en algo.",
},
homemade_gun= {
	name= "Trabuco casero",
	description= "Un tubo aplastado en un trozo de tabla. Peligroso por los dos lados, algo más por delante.",
},
musket= {
	name= "Mosquete",
	description= "Se carga por la boca, como hace trescientos años. El progreso ha dado la vuelta entera.",
},
custom_rifle= {
	name= "Rifle casero",
	description= "El cerrojo es de la puerta de un cobertizo. Se va un palmo a la izquierda, pero siempre.",
},
mosin= {
	name= "Rifle Mosin",
	description= "Noventa y nueve años de servicio. No tiene nada que se pueda estropear.",
},
mosin_short= {
	name= "Mosin recortado",
	description= "Un metro de llama y, por ahí dentro, una bala.",
},
mosin_sniper= {
	name= "Mosin con mira",
	description= "Un cañón escogido y una mira que acerca los problemas cuatro veces.",
},
revolver_rifle= {
	name= "Rifle de tambor",
	description= "Seis recámaras y cañón largo. La mano izquierda, detrás del tambor.",
},
svt= {
	name= "Rifle SVT",
	description= "Se recarga solo, y se enfurruña si no lo limpias.",
},
svd= {
	name= "SVD",
	description= "Zanja una discusión a ochocientos metros, antes de que empiece.",
},
svu= {
	name= "SVU",
	description= "Corto, silencioso y nunca entregado. Los planos estaban listos; el país, no.",
},
pps= {
	name= "PPS",
	description= "Estampado en chapa en una ciudad sitiada. Sabe de épocas como esta.",
},
ppsh= {
	name= "PPSh",
	description= "El tambor tarda una tarde en llenarse y cinco segundos en vaciarse.",
},
custom_ar= {
	name= "Fusil casero",
	description= "Lo recarga un muelle de somier. Suele parar cuando sueltas el gatillo.",
},
aks74u= {
	name= "AKS-74U",
	description= "Hecho para tanquistas, adorado por los de tráfico. Hace más ruido del que le toca por tamaño.",
},
ak74_single= {
	name= "AK-74",
	description= "En la escuela lo desmontabas a contrarreloj. Por fin una asignatura útil.",
},
abakan= {
	name= "Abakán",
	description= "Un prototipo. La segunda bala sale antes de que el hombro se entere de la primera.",
},
custom_mg= {
	name= "Ametralladora casera",
	description= "La mitad era una bicicleta. También traquetea como una.",
},
rpk74= {
	name= "RPK-74",
	description= "El hermano mayor del fusil: cañón más largo, dos patas y apetito.",
},
dp= {
	name= "Ametralladora DP",
	description= "El plato de arriba gira como un disco. Solo se sabe una canción.",
},
pk= {
	name= "Ametralladora PK",
	description= "Una cinta de cien. Para ella, un muro de ladrillo solo tapa la vista.",
},
gshg= {
	name= "Rotativa GShG",
	description= "Sacada de un helicóptero. Nadie previó que detrás hubiera una persona.",
},
flamethrower= {
	name= "Lanzallamas",
	description= "Un pulverizador de jardín con gasolina. Mira de dónde sopla el viento.",
},
rocket_launcher= {
	name= "Lanzacohetes casero",
	description= "Un canalón con el botón de un timbre. Antes de llamar, mira detrás.",
},
rpg7= {
	name= "RPG-7",
	description= "Hecho para tanques. Se acabaron los tanques, pero hay osos que casi lo son.",
},

-- What is fired, thrown and set
crossbow_ammo= {
	name= "Saeta",
	description= "Un palo, un clavo y una pluma de hojalata. Con suerte se saca y se vuelve a usar.",
},
homemade_gun_ammo= {
	name= "Cartuchos de papel",
	description= "Una bola de plomo y un pellizco de pólvora envueltos en un editorial.",
},
tt_ammo= {
	name= "Balas de pistola",
	description= "Cuéntalas antes, no después.",
},
ak74_ammo= {
	name= "Balas de fusil",
	description= "Pequeñas, verdes y con prisa. Se van de tres en tres.",
},
mosin_ammo= {
	name= "Balas de rifle",
	description= "Llegan a un kilómetro. Tus ojos no.",
},
shotgun_ammo= {
	name= "Cartuchos",
	description= "Postas: una respuesta para muchas preguntas.",
},
rpg7_ammo= {
	name= "Granada de RPG",
	description= "Llévala con la punta hacia arriba, y no sueltes de golpe la mochila.",
},
shotgun_shell= {
	name= "Vaina de cartucho",
	description= "El cartón está hinchado. El culote de latón aún sirve.",
},
mi24_ammo= {
	name= "Cohete de helicóptero",
	description= "Ya no hay de qué colgarlo. Pero pólvora lleva de sobra.",
},
t72_ammo= {
	name= "Proyectil de tanque",
	description= "Desenróscalo despacio y bien lejos del campamento.",
},
cocktail_molotov= {
	name= "Cóctel molotov",
	description= "Medio litro con un trapo. No se devuelve el casco.",
},
gunpowder_grenade= {
	name= "Granada de pólvora",
	description= "Encender, lanzar, estar en otra parte.",
},
smoke_grenade= {
	name= "Granada de humo",
	description= "Salitre y periódico, como sabe todo niño de barrio. Nadie acierta a lo que no ve.",
},
flash_grenade= {
	name= "Granada aturdidora",
	description= "Cierra los ojos y abre la boca. A los demás no les dará tiempo.",
},
f_1= {
	name= "Granada F-1",
	description= "La metralla llega más lejos que tu brazo. Busca antes un muro.",
},
pumpkin_bomb= {
	name= "Bomba de calabaza",
	description= "Sonríe porque sabe lo que lleva dentro.",
},
snowball= {
	name= "Bola de nieve",
	description= "Bien prensada, y sin guantes. En el patio estaba prohibido.",
},
icicle= {
	name= "Carámbano",
	description= "Recién cogido del tejado, recto y afilado. Por algún motivo no se derrite.",
},
snare= {
	name= "Lazo",
	description= "Un lazo de alambre y una estaquilla. El resto lo hacen las migas.",
},
snare_work= {
	name= "Lazo (puesto)",
	description= "Dale dos días, y no te quedes mirando.",
},
snare_done= {
	name= "Lazo (con presa)",
	description= "La estaquilla torcida, la hierba pisada. Una cena, por llamarla algo.",
},
steel_trap= {
	name= "Cepo",
	description= "Para una senda del bosque y un trozo de carne. Recuerda dónde lo pones.",
},
steel_trap_work= {
	name= "Cepo (puesto)",
	description= "Bajo las hojas, oliendo a carne. Vuelve dentro de cuatro días.",
},
steel_trap_done= {
	name= "Cepo (con presa)",
	description= "La cadena está enrollada al árbol. Sea lo que sea, ha dejado de tirar.",
},

-- The arms of the seasons
hunter_chain= {
	name= "Cadena de cazador",
	description= "Eslabones plateados y un gancho. Lo que guarda las distancias acaba cerca.",
},
helsing= {
	name= "Ballesta de Helsing",
	description= "Tres saetas de una vez. La caja es de álamo y huele a ajo.",
},
execution_sword= {
	name= "Espada de verdugo",
	description= "No tiene punta. Sus clientes nunca se movían mucho.",
},
reaper_scythe= {
	name= "Guadaña de la Parca",
	description= "Si la lanzas, vuelve. Dicen que su dueña también volverá.",
},
deadman_hand= {
	name= "Mano de muerto",
	description= "Llega más lejos de lo debido y no le gusta soltar.",
},
forest_staff= {
	name= "Vara del bosque",
	description= "Si te apoyas mucho rato, arraiga. Las raíces la obedecen.",
},
hell_shotgun= {
	name= "Escopeta infernal",
	description= "Entran cartuchos corrientes. Lo que sale huele a azufre.",
},
electrogun= {
	name= "Fusil eléctrico",
	description= "Un médico lo hizo para levantar a los muertos. También funciona al revés.",
},
polar_axe= {
	name= "Hacha polar",
	description= "Sale volando, hace lo suyo y vuelve a la manopla.",
},
icicle_thrower= {
	name= "Lanzacarámbanos",
	description= "Lo que nunca quitaron de los tejados los porteros, a trescientos metros por segundo.",
},
frost_fist= {
	name= "Puño de escarcha",
	description= "Una manopla de hielo azul. Un apretón de manos, y las negociaciones quedan congeladas.",
},
frosthorn= {
	name= "Cuerno helado",
	description= "Soplas y sale una ventisca. No chupes la boquilla.",
},
frost_staff= {
	name= "Vara de escarcha",
	description= "«¿Tienes frío, niña?», pregunta, y no espera respuesta.",
},
frost_thrower= {
	name= "Lanzaescarcha",
	description= "Las tripas de una nevera con correa. Gana cualquier guerra de bolas del distrito.",
},
frost_launcher= {
	name= "Lanzahielos",
	description= "Donde cae queda una pista de patinaje, con figuras.",
},
emba_machete= {
	name= "Machete de Emba",
	description= "Se daba para desbrozar. Allí la maleza devuelve los golpes.",
},
emba_pp= {
	name= "Subfusil de Emba",
	description= "Sellado contra esporas. Se puede hervir entero.",
},
emba_scalpel= {
	name= "Bisturí de Emba",
	description= "Para tomar muestras de cosas que no han dado su consentimiento.",
},
emba_crossbow= {
	name= "Ballesta de Emba",
	description= "Moja cada saeta en herbicida al salir.",
},
emba_minigun= {
	name= "Minigun de Emba",
	description= "En el inventario consta como cortacésped.",
},
biothrower= {
	name= "Lanzabiocida",
	description= "Por donde pasa no crece nada. Tampoco camina nada.",
},
cyberglove= {
	name= "Ciberguante",
	description= "Tritura un ladrillo, o una mano tendida. Se alimenta de pilas.",
},

-- Clothes and armour
tattered_clothes= {
	name= "Harapos",
	description= "Más agujeros que tela, pero los agujeros son tuyos.",
},
handmade_clothes= {
	name= "Ropa casera",
	description= "Costuras torcidas todas, sueltas ninguna.",
},
ordinary_clothes= {
	name= "Ropa corriente",
	description= "Camisa y pantalón de grandes almacenes. Podrías ir a trabajar.",
},
military_vest= {
	name= "Chaleco táctico",
	description= "Ocho cartucheras y, tras cada una, un trozo de chapa.",
},
military_clothes= {
	name= "Uniforme",
	description= "El ejército ya no está. Los bolsillos siguen.",
},
military_clothes2= {
	name= "Uniforme de montaña",
	description= "Lona en rodillas y codos. Para gente que sube cuestas bajo el fuego.",
},
motorway_armor= {
	name= "Armadura vial",
	description= "Bandas de neumático sobre un chaleco naranja. Aún aguanta cuarenta mil kilómetros.",
},
racer_armor= {
	name= "Cuero de motero",
	description= "Hecho para conocer el asfalto a cien por hora. Después, un lobo no es nada.",
},
military_armor= {
	name= "Chaleco antibalas",
	description= "Pesa hasta el primer disparo. Luego no pesa nada.",
},
military_armor2= {
	name= "Armadura de asalto",
	description= "Placas delante y detrás, cuello y casco. Para cruzar la puerta el primero.",
},
leather_armor= {
	name= "Armadura de cuero",
	description= "Cinco capas hervidas en cera. Cruje, y ningún diente la atraviesa.",
},
chitin_armor= {
	name= "Armadura de quitina",
	description= "Creció en las hormigas y te sienta casi igual de bien. Ligera, y chasquea al andar.",
},
iron_armor= {
	name= "Armadura de hierro",
	description= "Hecha con una bañera y cabezonería.",
},
steel_armor= {
	name= "Armadura de acero",
	description= "Un caballero salido de la fragua del koljós. Las balas le dejan manchurrones grises.",
},
combined_armor= {
	name= "Armadura compuesta",
	description= "Cerámica sobre quitina sobre cuero. Cada capa existe porque una vez falló la anterior.",
},
miner_armor= {
	name= "Armadura minera",
	description= "Un armazón motorizado para gatear bajo un derrumbe. Carga consigo mismo y con algo de lo tuyo.",
},
tank_armor= {
	name= "Armadura de tanquista",
	description= "Todo el tanque que puede levantar un solo hombre.",
},
ozk= {
	name= "Traje militar NBQ",
	description= "Capa y medias de goma. Al anochecer hay un litro de ti en cada media.",
},
hazmat_suit= {
	name= "Traje de protección",
	description= "Da calor, hace ruido, es amarillo y merece la pena.",
},
science_armor= {
	name= "Traje de investigador",
	description= "Hilo de plomo bajo tela blanca. Sus dueños se acercaban al reactor libreta en mano.",
},
leshyi= {
	name= "Traje de camuflaje",
	description= "Si no te mueves, eres un arbusto. Ha engañado a más de un perro.",
},
hunter_armor= {
	name= "Armadura de cazador",
	description= "Abrigo largo con cuello de acero. En el cuello hay marcas de dientes, de dos en dos.",
},
invisibility_cloak= {
	name= "Capa de invisibilidad",
	description= "Lo difícil es encontrarla por la mañana.",
},
demon_armor= {
	name= "Armadura de demonio",
	description= "Dentro siempre se está caliente. Mejor no preguntar quién atiza.",
},
polar_armor= {
	name= "Armadura polar",
	description= "Plumón, piel y forro de patines de trineo. Probada en una estación a la deriva.",
},
arctic_armor= {
	name= "Armadura ártica",
	description= "Piel de oso blanco sobre placas. Puedes dormirte en la nieve y perderte la primavera.",
},
frost_armor= {
	name= "Armadura de escarcha",
	description= "Hielo que ha olvidado cómo derretirse. Con los golpes tintinea.",
},
tactical_armor= {
	name= "Armadura táctica",
	description= "La llevaban los guardias de Emba. Sin insignias, sin nombre, sin costura por donde entre una espora.",
},
chitin_head= {
	name= "Casco de quitina",
	description= "Suena al golpearlo y no le vale a nadie. La quitina aún sirve.",
},
chitin_hands= {
	name= "Guantes de quitina",
	description= "Los dos son de la mano izquierda. La quitina aún sirve.",
},
chitin_legs= {
	name= "Grebas de quitina",
	description= "Las correas se pudrieron. La quitina aún sirve.",
},
chitin_boots= {
	name= "Botas de quitina",
	description= "Tres números menos que el tuyo. La quitina aún sirve.",
},
steel_head= {
	name= "Casco de acero",
	description= "Suena al golpearlo y no le vale a nadie. El acero aún sirve.",
},
steel_hands= {
	name= "Guantes de acero",
	description= "Los dos son de la mano izquierda. El acero aún sirve.",
},
steel_legs= {
	name= "Grebas de acero",
	description= "Las correas se pudrieron. El acero aún sirve.",
},
steel_boots= {
	name= "Botas de acero",
	description= "Tres números menos que el tuyo. El acero aún sirve.",
},

-- Masks
winding_bandage= {
	name= "Pañuelo para la cara",
	description= "Un trapo en nariz y boca. Detiene la mitad más gorda del polvo.",
},
handmade_respirator= {
	name= "Respirador casero",
	description= "Carbón molido entre dos telas. Mejor que la manga.",
},
respirator= {
	name= "Respirador",
	description= "Para pintores, mineros y, ahora, para todos.",
},
gas_mask= {
	name= "Máscara antigás",
	description= "Cortada de una cámara de neumático, con una lata por hocico. El filtro va pegado para siempre.",
},
gasmask1= {
	name= "Máscara GP-5",
	description= "Había una para cada ciudadano. Casi todas siguen en sus cajas.",
},
gasmask_mm= {
	name= "Máscara MM-1",
	description= "Lleva membrana fónica, para que te malinterpreten con más claridad.",
},
gasmask2= {
	name= "Máscara GP-7",
	description= "Correas en vez de cuero cabelludo de goma. Conservas el pelo.",
},
gasmask3= {
	name= "Máscara PMG",
	description= "Visores planos, hechos para pegar el ojo a una mira.",
},
gasmask4= {
	name= "Máscara PMK",
	description= "Trae tubo para beber. Los ingenieros contaban con que pasarías dentro un buen rato.",
},
gasmask_iron= {
	name= "Máscara de hierro",
	description= "Dos filtros y cara remachada. Duele el cuello, no los pulmones.",
},
gasmask_oil= {
	name= "Máscara de petrolero",
	description= "Hecha para pozos en llamas. Todo huele a queroseno, y a nada más.",
},
gasmask_sova= {
	name= "Máscara Búho",
	description= "Visores enormes y ninguna marca de fábrica. Se la daban a los que entraban los últimos.",
},
gasmask_electric= {
	name= "Máscara eléctrica",
	description= "Una rejilla cargada atrapa el polvo y un ventilador respira por ti. Va con pilas en vez de filtros.",
},
nvd= {
	name= "Visor nocturno",
	description= "La noche se vuelve verde y granulosa, y tiene más ojos de los que creías.",
},
plague_mask= {
	name= "Máscara de la peste",
	description= "El pico era para hierbas. El filtro encaja como hecho a medida.",
},
demon_mask= {
	name= "Máscara de demonio",
	description= "Cartón piedra, en teoría. Está tibia, y sonríe cuando tú no.",
},
hw_mask_werewolf= {
	name= "Máscara de lobo",
	description= "Pelo de verdad y dientes de verdad. La gente suelta los caramelos al momento.",
},
beard= {
	name= "Barba del Abuelo Frío",
	description= "Medio kilo de algodón con goma. Filtra sorprendentemente bien.",
},

-- Bags
knapsack= {
	name= "Hatillo",
	description= "Un saco, una cuerda y, en cada esquina, una patata donde atarla.",
},
bag1= {
	name= "Cartera",
	description= "Era de un escolar. Los deberes siguen dentro.",
},
bag2= {
	name= "Petate",
	description= "Igual desde los tiempos del zar. Lo que necesitas está siempre en el fondo.",
},
bag3= {
	name= "Mochila de marcha",
	description= "Cabe una vida, si la doblas bien.",
},
bag4= {
	name= "Mochila con armazón",
	description= "El armazón era un catre. Ahora cargan las caderas, y los hombros van de acompañantes.",
},
bag5= {
	name= "Mochila de expedición",
	description= "Tubos de titanio y ciento veinte litros. Por detrás pareces un armario.",
},
monstrous_bag= {
	name= "Saca monstruosa",
	description= "Cabe más de lo debido y quiere carne a diario. Tras hurgar, cuéntate los dedos.",
},

-- What is said of equipment that broke, ran out or was doubled
equipmentState= {
	wreck= "Así no sirve para luchar. Con piezas, herramientas y una tarde libre se arregla.",
	artefact= "El poder sigue ahí, solo que no tiene a qué agarrarse. Se puede restaurar.",
	armor= "Más huecos que protección. Vale la pena recomponerla.",
	torn= "La goma se ha rajado y falta el cristal. Repárala y luego busca un filtro.",
	filter= "El filtro está atascado. Sin uno nuevo es solo una cara de goma.",
	tank= "El depósito suena a hueco. Llénalo y será tan desagradable como siempre.",
	flat= "La luz se ha apagado. Pide pilas nuevas.",
	pair= "Una en cada mano: doble ruido, doble gasto y ninguna para rascarse.",
	poisonBow= "Cargada con saetas envenenadas. No te chupes los dedos.",
	poisonBolt= "Basta un rasguño. También para quien las lleva.",
	starved= "Está tirada, gruñendo. Un montón de carne cruda os reconciliaría.",
	tester= "Vale para todas las tuercas del mundo. No deberías haberla encontrado.",
},

-- What is done with it
events= {
	disassemble= "Desmontar",
	joinPair= "Una en cada mano",
	partPair= "Separar el par",
	sawOff= "Recortar",
	loadPoisoned= "Saetas envenenadas",
	loadPlain= "Saetas normales",
	changeFilter= "Cambiar el filtro",
	changeBatteries= "Cambiar las pilas",
	fillTank= "Llenar el depósito",
	setTrap= "Poner",
	liftTrap= "Retirar",
	emptyTrap= "Coger la presa",
},
racer_bag= {
	name= "Bolsa de motero",
	description= "De cuero rojo, ceñida a la espalda. Cabe menos que en una mochila, pero nunca te frena.",
},
}
