return {
halloween_reaper= {
	name= "El Diablo Honrado",
	episode= {
		[1]= "Ayer aquí no había nada. Hoy hay una taberna, con el escalón gastado como si llevara ahí cien años. «Abrimos tres semanas al año —dice el dueño—. Te esperan. La mesa del rincón».",
		[2]= "A la mesa está sentada una figura muy flaca con manguitos de oficinista. La guadaña está en el rincón, con los paraguas. La figura busca una línea en su libro y lo gira hacia ti: tu nombre, tachado.",
		[3]= "«El aviso era para el noveno día. Aquel otoño tenía cuarenta mil avisos diarios. Llegué el décimo, y estabas tomando té. Fue violento».",
		[4]= "«No he venido a por ti. No me cuadran los libros. Seis personas murieron y no se presentaron, y llevo siete años sin poder cerrar el trimestre. A mí me huelen a la legua. Pero tú no estás en ninguna columna».",
		[5]= "«No. No digo quién está en el libro y quién no, así que no preguntes». La Parca cierra el libro y, tras un momento, apoya encima las dos manos. «Pero yo en tu lugar seguiría andando».",
		[6]= "La Parca cuenta diez monedas frías. «Un anticipo. Cada contrato lleva fianza, es la norma. Los recados pequeños vendrán solos, y con ellos podrás ganar algo. La ropa de trabajo se entrega después del primero».",
	},
	choice= {
		[1]= "Ir a la mesa",
		[2]= "Preguntar por qué está tachado",
		[3]= "Preguntar qué quiere",
		[4]= "Preguntar por tu mujer y tu hija",
		[5]= "Aceptar el trabajo",
	},
},
hw_mower= {
	name= "El último henar",
	episode= {
		[1]= "El prado está segado a ras de tierra. También los arbustos, una valla y un poste de telégrafo. A lo lejos alguien alto le da otra pasada, sin prisa.",
		[2]= "«Me contrataron para la temporada alta —dice sin volverse—. Me dijeron: siega hasta que te avisen. Tú no eres el capataz». Él afila la hoja y calcula a qué altura segarte.",
		[3]= "El segador se sienta en el rastrojo y endereza los dedos de uno en uno. «Entonces, ¿ya está todo?». Dices que sí. Pide que le apunten dos mil quinientas jornadas.",
	},
	choice= {
		[1]= "Llamarlo",
		[2]= "Decirle que ha acabado el turno",
	},
},
hw_scarecrow= {
	name= "El calabazar",
	episode= {
		[1]= "Las calabazas están en hileras iguales, siete cosechas unas encima de otras. Nadie ha tocado una. El espantapájaros de en medio lleva un silbato.",
		[2]= "El guarda perdió la cabeza el primer invierno y retiró otra del almacén, con recibo. «El pase», dice. Los cuervos están en plantilla desde hace mucho.",
		[3]= "«Firma —dice la calabaza desde el suelo—. Once mil cuatrocientas seis». Firmas. La más pequeña sale rodando de su hilera y te sigue. El guarda hace como que no la ha visto.",
	},
	choice= {
		[1]= "Entrar en el campo",
		[2]= "Seguir sin pase",
	},
},
hw_witch= {
	name= "El consultorio",
	episode= {
		[1]= "La cabaña ha vuelto la cara hacia el bosque. En la puerta pone el horario: de medianoche al canto del gallo. El sendero que llega al porche no lo han abierto pies de persona.",
		[2]= "«Cuarenta años llamándome bruja, y ha resultado útil. No me voy. Tengo doce casas en la lista y a la Parca no le he dejado ni una». Las ventanas de las doce casas están a oscuras. Arriba se mueven las telarañas.",
		[3]= "La bruja repasa las fichas y al fin lee las últimas anotaciones, de su puño y letra. «¿O sea que ya están todos al otro lado? ¿Y quién los atiende?». Empieza a preparar el maletín.",
	},
	choice= {
		[1]= "Llamar a la puerta",
		[2]= "Enseñarle el contrato",
	},
},
hw_count= {
	name= "La casa museo",
	episode= {
		[1]= "A la entrada hay una caja de zapatillas de fieltro. Los espejos están tapados y el parqué, encerado. Una cartela en el sarcófago dice: «No tocar. Protegido por el Estado».",
		[2]= "«Fallecí en mil ochocientos doce y consto en el inventario desde entonces —dice el Conde—. Solo puede darme de baja el Ministerio. Veo que no lleva las zapatillas».",
		[3]= "Le explicas que ya no hay Ministerio. El Conde calla un buen rato. «Y yo creyendo que era temporada baja». Antes de irse descuelga la ballesta que nunca logró acertarle, y te pide que escribas en el libro de visitas.",
	},
	choice= {
		[1]= "Bajar a la cripta",
		[2]= "Tocar la pieza",
	},
},
hw_gamekeeper= {
	name= "El refugio del guardabosques",
	episode= {
		[1]= "El registro del guardabosques tiene la misma anotación cada luna llena: «Lobo, grande. El rastro lleva al refugio. Otra vez me lo he perdido, dormido». Los cepos han llegado hasta el recibidor.",
		[2]= "«En cuanto lo tenga, voy —dice el guardabosques—. Está cerca. Lo huelo todo el tiempo». La luna sale de detrás de una nube. El guardabosques cuelga con cuidado la gorra en su clavo.",
		[3]= "Hacia el alba el guardabosques se mira la mano, y luego el vaciado en yeso de la huella. «Entonces, ¿lo tenemos?». Dices que sí. Lo anota en el registro, pone la fecha y te entrega su escopeta.",
	},
	choice= {
		[1]= "Esperar a que vuelva a casa",
		[2]= "Ponerse entre él y la puerta",
	},
},
hw_warlord= {
	name= "El túmulo",
	episode= {
		[1]= "La explosión le quitó la tapa al túmulo. Dentro, en una piedra, está sentado un hombre con casco de cuernos, armadura completa y la espada en las rodillas. Los suyos están formados.",
		[2]= "«Me dejaron aquí hasta la última batalla. Prometieron despertarme. Me desperté, me puse las botas, salí, y había acabado». Se pone en pie. «Mil años aquí tumbado. Tú serás el ejército».",
		[3]= "«Eso sí que ha sido una batalla —dice—. Lo otro no sé qué fue». Te pregunta quién ganó lo otro, y se lo dices. El caudillo asiente, te da la espada y manda a sus hombres romper filas.",
	},
	choice= {
		[1]= "Entrar en el túmulo",
		[2]= "Darle su última batalla",
	},
},
halloween_minion_2023_1= {
	name= "El coco",
	episode= {
		[1]= "«En el sótano suspira algo». El coco está sentado tras los barriles. Vivía bajo las camas y asustaba a los niños. Los de ahora lo miran una vez y preguntan si se come.",
		[2]= "Pasas tres horas explicándole de qué tiene miedo la gente ahora. Por la noche ha aprendido a chasquear como un dosímetro. Arriba a alguien se le cae una bandeja. El coco te regala su antigua cara.",
		[3]= "El coco sale al patio con la máscara de lobo, y una niña chilla por educación. Vuelve hecho otro. La cara vieja ya no la necesita; puedes quedártela.",
	},
	choice= {
		[1]= "Darle clases",
		[2]= "Darle una máscara",
	},
},
hw_kikimora= {
	name= "El pantano desecado",
	episode= {
		[1]= "El pantano lo desecaron a tiempo para un congreso del Partido. La kikímora está sentada en el último charco con los pies recogidos, y los ahogados, que no tienen dónde tumbarse, pasean por la zanja. «Sin casa no hay trabajo».",
		[2]= "Los ahogados caen atravesados en la zanja y hacen de presa. Por la mañana el agua llega al tobillo. La kikímora prueba la voz, y se te hiela la espalda.",
		[3]= "Rellenas la zanja. El agua vuelve sin ruido, como quien vuelve del hospital. «Pásate —dice la kikímora—. Pero no por donde parezca firme».",
	},
	choice= {
		[1]= "Dar descanso a los ahogados",
		[2]= "Rellenar la zanja",
	},
},
hw_clown= {
	name= "La carpa",
	episode= {
		[1]= "El payaso actúa cada noche. Durante treinta años quiso risas, y los niños siempre lloraban. La compañía no lo deja salir de la pista hasta que un alma viva aguante el número entero.",
		[2]= "La compañía se dispersa hacia los carromatos. Le hablas al payaso de un puesto donde las lágrimas cuentan para el plan. «¿Quieres decir que siempre se me dio bien?». Te da a su mozo de pista.",
		[3]= "El número dura seis horas. No has visto nada más espantoso, y se lo dices al payaso. Te pide que se lo pongas por escrito, para la Parca, y te da a su mozo de pista.",
	},
	choice= {
		[1]= "Disolver la compañía",
		[2]= "Aguantar el número",
	},
},
hw_mummy= {
	name= "El almacén del museo",
	episode= {
		[1]= "A la momia la prestaron para una exposición hasta noviembre y nadie volvió a por ella. Aquel otoño sus vendas fueron al hospital; fue idea suya. Ahora se niega a salir desnuda de la caja. Los celadores siguen rondando el pasillo, y el armario de las curas lo guardan ellos.",
		[2]= "Las vendas de la momia están en el armario, lavadas y enrolladas, con una nota: «Devolver con gratitud». Ella se queda la nota; tú, la máscara de la vitrina de al lado.",
		[3]= "Vas vendando a la momia como te enseñaron, de la parte estrecha a la ancha. Se mira en el cristal y opina que la gasa ha ido a peor en tres mil años. Te dice que cojas la máscara de la vitrina de al lado. Total, es falsa.",
	},
	choice= {
		[1]= "Abrirse paso hasta el armario",
		[2]= "Usar tus propias vendas",
	},
},
hw_ghost= {
	name= "La casa que ya no está",
	episode= {
		[1]= "De la casa solo queda la estufa. El fantasma anda por el piso de arriba, por el aire, esquivando el armario. Unos demonios de paso se han instalado abajo y lo imitan.",
		[2]= "El fantasma baja la escalera agarrado al pasamanos. «Iría con esa Parca vuestra. Pero imagínate que vuelve la familia y no hay nadie».",
		[3]= "Escribes en la estufa con carbón: «El abuelo está trabajando, vuelve en otoño». El fantasma lo repasa, corrige la coma y cierra la puerta con llave al salir.",
		[4]= "Arrancas la compuerta de la estufa, y el fantasma se muda a ella con el piso de arriba entero. En El Diablo Honrado estará junto a la ventana que da a la carretera.",
	},
	choice= {
		[1]= "Echar a los inquilinos",
		[2]= "Dejar una nota",
		[3]= "Llevarse un trozo de la casa",
	},
},
job_undertaker= {
	name= "El patio del enterrador",
	episode= {
		[1]= "El enterrador murió con encargos pendientes. Los clientes han venido en persona y están en el patio con los recibos. No quedan tablas.",
		[2]= "Los clientes se tumban como están. El enterrador va pasando con el metro y le dice a cada uno que así es mejor, que entra el aire.",
		[3]= "Tú martilleas y el enterrador te pasa los clavos. La última caja sale dos dedos corta. «Esa es la mía —dice—. Encogeré los pies».",
	},
	choice= {
		[1]= "Acostarlos sin caja",
		[2]= "Hacer las que faltan",
	},
},
job_hw_night_shift= {
	name= "El turno de noche",
	episode= {
		[1]= "El taller no tiene corriente ni tejado, pero el turno está en los tornos. Nadie puede irse hasta que llegue el relevo. Todos se vuelven a mirarte.",
		[2]= "El capataz es el último en caer. Le da tiempo a ponerte falta.",
		[3]= "Pasas ocho horas ante un torno muerto. Los obreros se lavan las manos con jabón seco y salen en fila por la garita. Más allá de la garita no se los ve.",
	},
	choice= {
		[1]= "Cerrar el taller",
		[2]= "Hacerse cargo del turno",
	},
},
job_hw_last_bus= {
	name= "El último autobús",
	episode= {
		[1]= "El autobús lleva en la cuneta desde aquella tarde. No queda un asiento libre. «¿Falta mucho?», pregunta alguien desde una ventanilla.",
		[2]= "Anuncias que el autobús termina aquí su recorrido. Los pasajeros se lo toman como se lo tomaban en vida. Después hay silencio.",
		[3]= "Limpias las bujías de un motor sin pistones, y arranca. El autobús se queda en la cuneta, y la luz de sus ventanillas se aleja por la carretera. Alguien te ha pasado cinco kopeks.",
	},
	choice= {
		[1]= "Hacer bajar a los pasajeros",
		[2]= "Mirar el motor",
	},
},
job_hw_queue= {
	name= "La cola",
	episode= {
		[1]= "Ante la tienda quemada de la aldea hay cola. Llevan el número escrito en la palma, los que tienen palma. Dicen que va a llegar sal.",
		[2]= "Te vas derecho al principio, y lo demás viene solo. La última, al caer, te pide que te acuerdes de que va detrás del hombre de la gorra.",
		[3]= "Te pones tras el mostrador y sirves un pellizco de sal por cabeza. Cada uno lo coge, anda tres pasos y se deshace. Hay para todos, cosa que aquí nadie recuerda que haya pasado.",
	},
	choice= {
		[1]= "Colarse",
		[2]= "Repartir sal",
	},
},
job_hw_masquerade= {
	name= "El baile de máscaras",
	episode= {
		[1]= "En el club de la aldea hay baile de otoño. Los demonios han venido disfrazados de personas: un contable, un agrónomo, dos ordeñadoras. Ponen mucho empeño, y no se parecen demasiado.",
		[2]= "Enciendes las luces. El baile acaba a golpes, y en eso por fin han clavado el parecido.",
		[3]= "Bailas hasta que canta el gallo. El premio al mejor humano se lo lleva otro: al jurado tu disfraz le parece demasiado lúgubre. Todos se van contentos a casa.",
	},
	choice= {
		[1]= "Parar la fiesta",
		[2]= "Ponerse una máscara y bailar",
	},
},
job_hw_lights= {
	name= "Las lucecitas",
	episode= {
		[1]= "Unas lucecitas vagan por el campo. Su oficio es extraviar viajeros, pero no hay viajeros, y se han perdido ellas. Algo con hambre las sigue.",
		[2]= "Cuando todo acaba, las luces salen de debajo de los matojos. Les enseñas dónde está el norte. Te dan las gracias y se van al sur.",
		[3]= "Las luces se juntan en la hoguera y se posan en las brasas como gallinas. Por la mañana las brasas están frías, y la Parca solo tiene que recogerlas.",
	},
	choice= {
		[1]= "Enfrentarse a lo que las sigue",
		[2]= "Encenderles una hoguera",
	},
},
job_hw_sleeper= {
	name= "El refugio",
	episode= {
		[1]= "El encargado del refugio se echó cinco minutos, y entonces sonó la sirena. Aquellos a los que debía abrir están de pie en torno a su cama, cuchicheando. El encargado ha crecido bastante mientras dormía, y está a punto de darse la vuelta.",
		[2]= "El encargado abre un ojo y pregunta si era un simulacro. Le dices que sí. Lo apunta en el libro, con la hora, y deja entrar a todos.",
		[3]= "Al tercer golpe los que esperaban se miran unos a otros, y luego a la puerta. Se van a casa, manzana por manzana. El encargado sigue durmiendo, y ya no hay quien lo despierte.",
	},
	choice= {
		[1]= "Adelantarse antes de que despierte",
		[2]= "Tocar en un raíl el fin de la alarma",
	},
},
job_hw_battery= {
	name= "La batería",
	episode= {
		[1]= "Dos cañones defienden este vado desde la última guerra, no la tuya. Los artilleros te toman por un inspector, te sientan en el parapeto y te dan una escudilla. Aquí los invitados no combaten, y el ataque es después de cenar.",
		[2]= "El vado está tranquilo. Lees una orden de relevo que te vas inventando. El comandante busca la firma, encuentra la tuya y saluda.",
		[3]= "Subes del vado con las botas mojadas. Te han guardado la cena caliente. Por la mañana hay nueve huecos en la hierba y una escudilla limpia.",
	},
	choice= {
		[1]= "Mirar desde el parapeto",
		[2]= "Bajar tú mismo al vado",
	},
},
halloween_frightening= {
	name= "Asustar a alguien",
	episode= {
		[1]= "«¿Asustar a la gente? Adelante. Les sienta bien tener miedo de algo que luego se quita la máscara. Pero al centinela déjalo, que dispara». Con los trozos que dejan los monstruos se puede coser una máscara que aguante una salida.",
		[2]= "Te alzas detrás de la leñera. La cocinera grita un buen rato y con gusto, como hacía años que no gritaba, y luego te sacude con el trapo de cocina. La máscara no sobrevive.",
		[3]= "Te asomas a la ventana de la casa de baños. Ocho hombres salen corriendo al patio, se cuentan y se ríen hasta el hipo. Te quitan la máscara para asustar al noveno.",
		[4]= "Un niño de cinco años te mira de abajo arriba. «Los de verdad tienen otras orejas». Se asusta un poco, por educación, y te cambia la máscara por un caramelo.",
	},
	choice= {
		[1]= "Ponerse una máscara y salir",
	},
},
post_halloween_frightening= {
	name= "Máscara fuera de temporada",
	episode= {
		[1]= "«La fiesta ha terminado. Pero a los niños les vendría bien ese hocico de lobo que llevas en la mochila, están montando una función. Por algún motivo salen muchos lobos».",
		[2]= "La máscara se la llevan corriendo. El pago lo traen andando, y se nota que lo han desenvuelto por el camino.",
	},
	choice= {
		[1]= "Darles la máscara",
	},
},
hw_clock_start= {
	episode= {
		[1]= "En mitad de un campo suena un teléfono público. Tiene el cable cortado. «Al oír la señal serán las dos y siete minutos —dice una voz de mujer—. Lo siento. Hace siete años que son las dos y siete. ¿No será usted mecánico?».",
		[2]= "«A la gente se le asignó un tiempo y no llegó a usarlo. Ese tiempo no se ha ido a ninguna parte. Se ha cuajado, y anda por ahí. Hasta que no se deshaga no puedo decir “y ocho minutos”. Necesitará alambre y unos huesos».",
	},
	choice= {
		[1]= "Decir que sí",
	},
},
hw_clock_booth= {
	name= "La cabina de teléfono",
	episode= {
		[1]= "Empalmas el cable y haces la toma de tierra en los huesos. La voz se acerca, y en el cristal de la cabina aparece una mujer bien peinada. «Zoya Kárlovna, información horaria. Mire en el cajetín de las monedas».",
		[2]= "Eslabón a eslabón, por la ranura sale una cadena plateada. «Era del último cazador. También decía que tenía tiempo de sobra».",
	},
	choice= {
		[1]= "Mirar",
	},
},
hw_clock_yard= {
	name= "Tres con reloj",
	episode= {
		[1]= "Tres muertos están junto a la verja sacudiendo la muñeca. A cada uno le faltaron unos segundos: para acabar una frase, para llegar a una puerta, para agacharse.",
		[2]= "Los segundos se les caen como calderilla. Uno acaba la frase: «…y trae pan». El rastro de lo demás lleva a la aldea.",
	},
	choice= {
		[1]= "Pararlos",
	},
},
hw_clock_minute= {
	name= "Los minutos",
	episode= {
		[1]= "Por la calle ruedan cuatro bolas del tamaño de un perro. Son minutos: «cinco minutos más», «ya voy», «espera un minuto». Hacen tictac y muerden.",
		[2]= "Por toda la aldea rompen a hervir teteras que no están. Luego alguien las aparta del fuego.",
	},
	choice= {
		[1]= "Deshacer los minutos",
	},
},
hw_clock_hour= {
	name= "Las horas",
	episode= {
		[1]= "La sala de espera está llena de las horas que la gente pensaba pasar en ella. Han ocupado todos los bancos y no hacen sitio.",
		[2]= "Del reloj de la estación se cae una manecilla, que resulta ser una mano de verdad. En la taquilla suena el teléfono. «Cójala, le será útil —dice Zoya Kárlovna—. Buscaré la siguiente tanda. Deme un día».",
	},
	choice= {
		[1]= "Despejar la sala",
	},
},
hw_clock_day= {
	name= "Los días",
	episode= {
		[1]= "En el patio de la fábrica se remueven los días libres. Se fueron ahorrando durante años, para más adelante. Debajo de uno yace el último cazador.",
		[2]= "Huele a río, a huerto, a una boda en otra ciudad. Al cazador ya no le hace falta la armadura. Tiene cara de haber descansado.",
	},
	choice= {
		[1]= "Cogerse los días libres",
	},
},
hw_clock_year= {
	name= "Los años",
	episode= {
		[1]= "Grupo número tres, treinta y dos niños, unos sesenta por cabeza. Los años están formados en el patio de armas, más altos que los pinos. Están sin estrenar.",
		[2]= "Durante un suspiro el claro se llena de adultos: calvos, con gafas, con cochecitos. Se miran unos a otros y se reconocen. En la arena queda una piedra oscura. En la oficina suena el teléfono, pero nadie habla.",
	},
	choice= {
		[1]= "Entrar en el patio de armas",
	},
},
hw_clock_rest= {
	name= "Todo lo demás",
	episode= {
		[1]= "Todo lo demás da vueltas a la torre del reloj patrón. «Lo mío también está ahí —dice Zoya Kárlovna desde un auricular en un poste—. Diecinueve años, con nietos. No mire, usted pegue».",
		[2]= "El péndulo se mueve. El fusil eléctrico que lo frenaba aún está caliente, y se coge bien. «Al oír la señal serán las dos y ocho minutos», dice el auricular. Y luego se oye la señal.",
	},
	choice= {
		[1]= "Poner en marcha el reloj",
	},
},
hw_post_start= {
	episode= {
		[1]= "En el arcén hay un cartero sentado. A través de él se lee el mojón. «Me quedan cinco cartas, y las piernas las tengo allí, bajo el abedul. ¿Haces tú el reparto? Las direcciones se han borrado, pero en otoño se transparentan».",
		[2]= "El cartero entrega las cartas, pero se queda la saca. La saca gruñe bajito. «Ella vendrá después. Tiene que hacerse a uno».",
	},
	choice= {
		[1]= "Coger las cartas",
	},
},
hw_post_pension= {
	name= "La primera dirección",
	episode= {
		[1]= "Una anciana espera en la verja, y la hierba le crece a través de los chanclos. La carta es de su hijo. Tiene cuatro líneas, y en tres cuenta que esta vez tampoco puede venir.",
		[2]= "«O sea que estaba vivo —dice—. Y la letra es de sobrio». Se mete en casa con la carta, y por fin se cierra la verja.",
		[3]= "Lees dos horas sobre su trabajo, su piso y una nieta. La anciana escucha mirando las cuatro líneas de la hoja. «Muy bien dicho —dice—. No dejes de escribir a los tuyos».",
	},
	choice= {
		[1]= "Leerla como está",
		[2]= "Alargarla",
	},
},
hw_post_library= {
	name= "La segunda dirección",
	episode= {
		[1]= "Una postal de la biblioteca: devuelva el libro de inmediato. El destinatario está sentado en el alféizar de una casa caída. Tiene el libro en las rodillas y nada con que pasar la página. Le quedan once páginas.",
		[2]= "Miras el final y le dices que fue el jardinero. «Lo sabía», dice el lector con odio, y desaparece.",
		[3]= "El lector lee despacio y asiente cuando toca pasar. En la última página el alféizar está vacío. Tú la acabas de todos modos.",
	},
	choice= {
		[1]= "Decirle cómo acaba",
		[2]= "Pasarle las páginas",
	},
},
hw_post_soldier= {
	name= "La tercera dirección",
	episode= {
		[1]= "Un centinela guarda un almacén del que solo queda la puerta. La carta es de su novia: se casa con otro y le pide que no haga tonterías. «De guardia no se lee —dice—. ¿Qué pone?».",
		[2]= "«Con Vitia, ¿no?». El centinela se lo piensa. «Bueno, al menos no estaba sola». Te entrega el puesto y el farol. Dentro del farol algo se da la vuelta, buscando postura.",
		[3]= "«¿Que me espera? Entonces me quedo un rato más». El centinela te mira con más atención. «No sabes mentir, amigo. Vale. Coge el farol, que yo voy dentro».",
	},
	choice= {
		[1]= "Decirle la verdad",
		[2]= "Decir que lo espera",
	},
},
hw_post_frost= {
	name= "La cuarta dirección",
	episode= {
		[1]= "Esta viene devuelta: «Al Abuelo Frío», destinatario desconocido. El remitente está sentado en el porche de una casa quemada: una lucecita muy pequeña. Pidió un caballo. No hacía falta que fuera de verdad.",
		[2]= "Tachas «desconocido», escribes «aceptado» y dices que llegará para el invierno. La lucecita pregunta cuántas noches quedan. Dices que una.",
		[3]= "El caballo sale más bien perro. Lo dejas en el escalón y te vuelves para guardar el cuchillo. Oyes algo pequeño que se aleja al trote.",
	},
	choice= {
		[1]= "Aceptar el pedido",
		[2]= "Tallar un caballo",
	},
},
hw_post_own= {
	name= "La quinta dirección",
	episode= {
		[1]= "La última dirección es la propia oficina de correos. El cartero ya está allí, en los escalones. La carta es para él. «Treinta años llevándolas y ninguna para mí. Creí que era un error, así que no la abrí».",
		[2]= "Es de toda la gente de su ruta, cuarenta firmas. Le desean una feliz jubilación y le piden que no salga más con este tiempo. El cartero lee hasta el último nombre. En los escalones queda su gorra y, desde debajo del porche, la saca te mira.",
	},
	choice= {
		[1]= "Pedirle que firme",
	},
},
}
