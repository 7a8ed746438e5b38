return {
boatman_camp_chat= {
	name= "Sobre la aldea",
	episode= {
		[1]= "«Dieciséis casas, once barcas. Comemos lo que da el lago y no le arrimamos el Geiger». Él aprieta un nudo con los dientes. «En el bar te buscarán trabajo. Hazlo bien y la comerciante se acordará de lo que guarda bajo el banco».",
		[2]= "«Los trenes cruzaron el puente de noche. Las ventanillas iban pintadas de blanco». Se queda mirando la red. «Alguien había rascado un agujero en la pintura. Abajo, a la altura de un niño».",
		[3]= "«El cabo de amarre ya es más nudo que cabo. Si das con algo de cuerda…».",
		[4]= "Se pasa la cuerda entera por el puño, buscando podredumbre, y le da un poco de pena no encontrarla.",
	},
},
guard_leningrad= {
	name= "Sobre el campamento",
	episode= {
		[1]= "«Nos mandaron para tres semanas, a contar los daños. De eso hace siete años». Él endereza la barrera, que es un trozo de canalón. «Vamos por la letra K. No entres en la ciudad sin máscara».",
		[2]= "«Yo estaba en el cordón, en la estación de mercancías. Nos mandaron mirar hacia fuera». Se calla. «Así que solo lo oí. Iban muy callados. Una mujer no dejaba de preguntar si había apagado la plancha».",
		[3]= "«Un centinela no puede fumar, comer, beber ni aceptar objeto alguno. Pero un objeto podría quedarse olvidado en ese poste».",
		[4]= "Dejas los cigarrillos en el poste. Cuando te vuelves, el poste está vacío y el sargento mira al horizonte.",
	},
},
local_tver= {
	name= "Sobre el mercado",
	episode= {
		[1]= "«La orilla izquierda no iba a la derecha, ni la derecha a la izquierda. Así que se juntaron en medio y se pusieron a vender». Te arranca un billete de tranvía del rollo. «Es gratis. A la gente le gusta que se lo den».",
		[2]= "«Los trenes estuvieron aquí dos días, esperando locomotora. Tirábamos pan a los respiraderos. Casi todo se quedaba corto». Ella vuelve a enrollar los billetes. «Al día siguiente vinieron los chicos que sabían lanzar».",
		[3]= "«Las tablas del tercer tramo suben y bajan como teclas de piano. Diez clavos las harían callar».",
		[4]= "Ella misma clava los clavos, con una pesa de la balanza. A ti te toca un billete capicúa.",
	},
},
local_ryazan= {
	name= "Sobre el artel",
	episode= {
		[1]= "«Cuarenta las cogen y yo las pruebo. Si por la mañana me levanto, van al barril». Te enseña un cuaderno con dibujos; algunos están tachados por otra mano. «Ese era el catador de antes».",
		[2]= "«En el terraplén salen unos níscalos preciosos. Cada cuarenta kilómetros hay un corro, donde los trenes paraban y se cavaba». Él cierra el cuaderno. «Allí no cogemos».",
		[3]= "«Tenemos setas hasta el techo y nada con que salarlas. En tres días será todo sopa».",
		[4]= "Se moja un dedo y prueba también la sal, por costumbre. «Mañana te digo si es buena».",
	},
},
local_tula= {
	name= "Sobre el patio",
	episode= {
		[1]= "«Toda la ciudad hacía fusiles, y luego lo que quería la gente era agua hervida». Tiene detrás un samovar alto como un hombre, con la placa de fábrica de un cohete. «No se ha enfriado desde el primer invierno».",
		[2]= "«A nuestro taller le hicieron un encargo: tres mil cerrojos, para poner en la puerta por fuera». Ella frota una soldadura con el pulgar. «Superamos el plan. Me dieron una prima».",
		[3]= "«Llevamos seis años haciendo té de hojas de zanahoria. Los niños creen que el té sabe a eso».",
		[4]= "Todo el patio toca a un sorbo por cabeza. Los niños hacen muecas y piden del de verdad.",
	},
},
local_briansk= {
	name= "Sobre el campamento",
	episode= {
		[1]= "«Estas chabolas las cavé con quince años. Luego me pasé cuarenta enseñándoselas a escolares». Le da una palmada a un tronco. «Cuando sonaron las sirenas tenía un grupo de visita. Son esos que están de guardia».",
		[2]= "«Ya tenía la carga bajo el raíl. Entonces vi ropa tendida en uno de los vagones». Se tira del bigote. «La volví a sacar. Aún no sé si hice bien».",
		[3]= "«Todas las noches a las ocho escuchamos por si hablan los nuestros. Llevamos un mes escuchando sin pilas».",
		[4]= "A las ocho todo el campamento se sienta alrededor del aparato. Sisea. «Ahí está —dice Fómich—. No hay color».",
	},
},
local_kiev= {
	name= "Sobre las cuevas",
	episode= {
		[1]= "«Doce metros de arcilla encima. Los monjes cavaban para alejarse del mundo, y les salió un refugio conforme a la normativa». Él protege la vela con la mano. «Los inquilinos de antes han hecho un poco de sitio. Nadie se ha quejado».",
		[2]= "«La gente me trae nombres para que rece por ellos. Tengo dos libros, vivos y difuntos. Para los de los trenes tuve que abrir un tercero». Él moja la pluma. «¿Cómo se llaman los tuyos?».",
		[3]= "«A los niños les enseñamos las letras al tacto. Con algo de cera para velas podrían ver cómo son».",
		[4]= "Hace las velas finas como cerillas. Cada una da para una letra, y empieza por las vocales.",
	},
},
local_voronej= {
	name= "Sobre los surtidores",
	episode= {
		[1]= "«El Cuervo era mi padre. Se sentaba sobre cuarenta toneladas de gasolina con un cigarrillo encendido y hablaba con el que viniera». Ella sacude la ceniza. «Resultaron todos muy razonables. El tanque lleva años vacío; queda la costumbre».",
		[2]= "«Trenes no. Autobuses, con cortinillas. Repostaban aquí, con vales». Ella entorna los ojos. «Los vales eran de agosto. Y la fiebre vino en octubre».",
		[3]= "«El motor de la bomba tira por pura buena voluntad. Solo me falta una bujía».",
		[4]= "El motor arranca. Todos los cuervos dejan la marquesina, dan una vuelta y se posan en el mismo orden.",
	},
},
local_rostov= {
	name= "Sobre el silo",
	episode= {
		[1]= "«Ocho torres, la cosecha del ochenta y tres. Nos hemos comido cinco». Él corre la pesa por el brazo de la báscula. «En primavera sembramos. Sale la mitad, y la mitad de eso es trigo. Lo tengo calculado: llegamos por los pelos».",
		[2]= "«Yo cargué sus raciones. Cuatrocientos gramos por cabeza, treinta días». Te mira. «A nadie se le da de comer treinta días para fusilarlo. Se lo digo a todos».",
		[3]= "«Los sacos se descosen. De aquí al molino hay un reguero de grano, y los gorriones ya no pueden volar. Necesito hilo».",
		[4]= "Él pesa el hilo y lo anota en el libro. Luego te pesa a ti, gratis, y chasquea la lengua.",
	},
},
local_arzamas= {
	name= "Sobre el recinto",
	episode= {
		[1]= "«Esta ciudad no salía en ningún mapa, así que nadie le apuntó». Se limpia las gafas. «Aquí hacíamos la cosa esa, ya me entiende. Ahora hacemos estufas. Son muy buenas, no lo podemos evitar».",
		[2]= "«Progreso era otro ministerio. Nos pidieron tablas: qué dosis, cuántos días. Creímos que era para curar». Se pone las gafas. «Se las mandamos con una carta de presentación».",
		[3]= "«Tengo un cálculo que nos diría cuándo estará limpia la tierra. Le faltan un par de noches y algo de café».",
		[4]= "Él huele el café y lo guarda en la caja fuerte. «Gracias. Resulta que no me corre prisa saberlo».",
	},
},
local_izhevsk= {
	name= "Sobre el barrio",
	episode= {
		[1]= "«Cada casa hace una pieza. Los Petrov, muelles; la viuda, percutores». Se saca el algodón de un oído. «Nadie puede montar un fusil entero sin los vecinos. Es una calle muy pacífica».",
		[2]= "«A los de la escolta les revisábamos aquí los fusiles. Ocho mil kilómetros entre ida y vuelta, y los cañones limpios». Se lo piensa. «O sea que no corrió nadie. Yo habría corrido».",
		[3]= "«Los fusiles los engrasamos con manteca de ganso. Disparar, disparan, pero los perros siguen a los clientes hasta casa. ¿No habrá aceite de máquina?».",
		[4]= "Se pone una gota detrás de la oreja, como perfume, y se lleva el resto con las dos manos.",
	},
},
local_sverdlovsk= {
	name= "Sobre la fragua",
	episode= {
		[1]= "«La fábrica grande se paró con la corriente. Esta era un museo: una rueda, un martinete, un estanque. Quitamos el cordón y funcionó». Te deja una tuerca en la palma y la recupera. «Aquí eso es dinero. Una rosca es difícil de falsificar y siempre sirve».",
		[2]= "«Les cambiaban las ruedas aquí. Yo iba golpeándolas. Daba un golpe, y desde dentro me devolvían otro». Le da la vuelta a la barra en el fuego. «Los cuarenta vagones».",
		[3]= "«Hemos quemado los letreros, los bancos y la silla de la vigilante. O carbón, o el alce disecado».",
		[4]= "El fuego pasa del rojo al blanco. Al alce lo devuelven a su sitio.",
	},
},
local_chelyabinsk= {
	name= "Sobre la fábrica",
	episode= {
		[1]= "«La cadena avanza un puesto al mes. La empujamos». Ella señala con el guante: al fondo de la nave algo tiene ya las orugas. «Un tractor al año. Y el ferrocarril sale de nuestra puerta. Solo te lleva adonde te conocen».",
		[2]= "«A cada tren le enganchaban dos plataformas con nuestros buldóceres. Pensamos que era para construir». Se pone el guante. «Y algunos construyeron. He preguntado».",
		[3]= "«El tractor de este año lleva la cabina atada con alambre. Con un par de electrodos parecería un producto acabado».",
		[4]= "Tu nombre va al cuadro de honor, con tiza. Te pregunta cómo se escribe y luego pone «Mecánico».",
	},
},
local_magnitogorsk= {
	name= "Sobre el horno",
	episode= {
		[1]= "«Eran diez hornos. Aquel día corrieron todos menos nuestro turno, porque una colada no se puede dejar a medias». Tiene la cara salpicada de pequeñas cicatrices blancas. «Luego pensamos: bueno, otra más. La gente vino por el calor y construyó alrededor».",
		[2]= "«Trenes no. Nos trajeron papel, seis camiones, con un oficial para ver cómo ardía. Historiales médicos». Él escupe. «En fajos, el papel arde mal. Estuvo una semana nevando apellidos».",
		[3]= "«Mi aprendiz se acerca a la piquera con un abrigo mojado. Un trozo de lona y tendría mandil».",
		[4]= "El delantal le llega al chico a los tobillos. «Crecerá —dice Rinat—. Ahora sí».",
	},
},
local_tymen= {
	name= "Sobre los depósitos",
	episode= {
		[1]= "«Doce depósitos. Tres tienen gasóleo y nueve tienen gente. Les abrimos ventanas». Ella da con los nudillos en la pared, que zumba un buen rato. «De aquí en adelante valen los cupones. Los imprime el ferrocarril, y al ferrocarril el combustible se lo doy yo».",
		[2]= "«Lo tengo todo apuntado. Hacia el este, treinta y un trenes. Hacia el oeste, treinta». Ella encuentra la línea con la uña. «Una locomotora se quedó allí. Alguien sigue pidiendo aceite para ella».",
		[3]= "«Todo huele a gasóleo. El pan, la almohada, mi marido. Querría una noche libre. ¿No tendrás jabón?».",
		[4]= "No se lava con el jabón. Lo pone en la mesa, cierra los ojos y cuelga el cartel de «Inventario».",
	},
},
local_surgut= {
	name= "Sobre la llamarada",
	episode= {
		[1]= "«La llama la encendieron los geólogos y dijeron que era para una semana. Me enfadé, asustaba a los renos». Él acerca las palmas al rugido. «Ahora es el único sitio donde se derrite la nieve. Los geólogos cultivan cebollas alrededor. Yo les dejo».",
		[2]= "«Aquí no hay vías. Vino una barcaza. Desembarcaron a once que se habían llevado por error». Le da una chupada a la pipa. «Nueve viven. Aún se esconden si oyen un motor».",
		[3]= "«Mi nieta tiene seis años y ha oído hablar del azúcar. No se lo cree».",
		[4]= "La niña lame el azúcar, piensa, y va a enseñárselo a los renos.",
	},
},
local_kurgan= {
	name= "Sobre el empalme",
	episode= {
		[1]= "«Tres direcciones y una locomotora. Cualquiera diría que no puede chocar con nada». Ella traza una línea en el gráfico. «Te lleva a cualquier estación donde ya te hayan visto la cara. Pagas por kilómetro y por kilo. Con una dosis alta, vas a pie».",
		[2]= "«Iban como trenes especiales, sin número, por delante de todo. Les di verde hasta el final». La regla no se mueve. «Pude retener uno una hora. Muchas veces he pensado para qué».",
		[3]= "«Han vuelto a robar el cable de la señal lejana. Hay un chico ahí arriba que mueve la señal a mano».",
		[4]= "Bajan al chico. Le da pena: era un cargo.",
	},
},
local_omsk= {
	name= "Sobre el puerto",
	episode= {
		[1]= "«Veintiséis barcazas, atrapadas en el hielo aquel otoño y nunca descargadas. Abrimos una al año». Él señala el fondeadero con la cabeza. «Nos han salido cemento, guisantes y globos terráqueos. Ese fue un año duro».",
		[2]= "«Aquí bajaban a los enfermos y mandaban seguir a los sanos. O al revés; los médicos lo discutían en mi pasarela». Se ajusta el parche. «A las familias no las separaban. Había órdenes».",
		[3]= "«El cableado del remolcador va pelado de proa a popa. Al maquinista se le ponen los pelos de punta. ¿Cinta aislante?».",
		[4]= "Te ofrece un globo terráqueo. Lo rechazas. Dice que todos lo rechazan.",
	},
},
local_novosibirsk= {
	name= "Sobre la ciudad",
	episode= {
		[1]= "«Tenemos noventa doctores en ciencias y un hombre que sabe hacer una estufa. Es el presidente». Ella quita un tarro de plantones de encima de una tesis. «Los seminarios son los jueves. El último trató de la patata».",
		[2]= "«Progreso se llevó a mi mejor alumno. Escribió una vez: el trabajo era interesante y el material llegaba con regularidad». Ella cuadra las hojas. «Le corregí en rojo lo de “material”, y no tuve adónde devolvérselo».",
		[3]= "«Tenemos dos millones de volúmenes y ni uno para segundo de primaria. Los niños aprenden a leer con “Física del plasma”».",
		[4]= "Ella abre el libro de texto por la mitad y lee un problema de dos trenes, dos veces. «Qué bien planteado está», dice.",
	},
},
local_krasnoyarsk= {
	name= "Sobre la presa",
	episode= {
		[1]= "«De doce turbinas gira una. Da para todas las lámparas de aquí al océano, solo que no hay cable». Encima de su cabeza luce una bombilla a plena luz del día. «Vivimos dentro, en las galerías. Está seco. Casi en todas partes».",
		[2]= "«Hay una línea que nos dijeron que no apagáramos nunca. Va al este». Te enseña el indicador. «Alguien gasta corriente. Más por la mañana, menos de noche. Los domingos, casi nada».",
		[3]= "«Hay una grieta en la novena galería. Le pego una tira de papel y cada mañana está rota. No se lo he dicho a nadie. Necesito cemento».",
		[4]= "Él baja solo y vuelve gris hasta los codos. Pega una tira nueva y, por primera vez, se va a comer.",
	},
},
local_irkutsk= {
	name= "Sobre la estación",
	episode= {
		[1]= "«La vía sigue, pero los túneles se han hundido. Así que todo lo que iba al este acaba en mis manos». La sala de espera está llena de sacos hasta el techo. «La gente viene a buscar una carta y se queda. Así nació la ciudad».",
		[2]= "«Tiraban notas desde los vagones. Los guardavías las traían a cubos». Te enseña un estante. «Casi todas dicen lo mismo: vivos, nos llevan al este, no os preocupéis. Las estoy repartiendo. Llevo catorce».",
		[3]= "«Los fajos se deshacen, y Tambov se me mete en Taskent. Necesito hilo».",
		[4]= "Ella ata Tambov. Luego, sin que se lo pidas, repasa otra vez la costa polar, y niega con la cabeza.",
	},
},
boris= {
	name= "Sobre Stepnói",
	episode= {
		[1]= "«Una granja estatal, un pozo, cincuenta personas. Desde que mando yo, ni una ha muerto de hambre». Lo dice como quien da una dirección. «No tenemos bar ni mercado. La gente que comercia empieza a comparar».",
		[2]= "«La vía queda a sesenta kilómetros. Vimos el humo». Él mueve un poco el tintero. «Yo tenía que recoger la cosecha».",
	},
},
sasha= {
	name= "Sobre las cuentas",
	episode= {
		[1]= "«Ahora llevo las cuentas en la pared de la oficina, con tiza. Cualquiera puede ir a comprobarlas». Se sopla los dedos. «No lo hace nadie. Pero al pasar andan más despacio».",
		[2]= "«A la gente yo solo la vi como cifras. Tantas plazas, tantos días». Se quita la tiza del puño. «Si encuentras a los tuyos, avisa. Quiero que al menos una línea me cuadre».",
	},
},
}
