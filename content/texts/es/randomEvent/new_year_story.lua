return {
new_year_prologue= {
	name= "La fiesta infantil",
	episode= {
		[1]= "La nieve empieza de golpe, como si la hubieran encendido. Detrás hay una casa de cultura que ayer no estaba. En la puerta, un cartel: «31 de diciembre de 1983. Fiesta infantil. 11 h».",
		[2]= "En el salón un abeto desnudo llega al techo. Al pie, una mujer con abrigo azul cuenta entradas. «Cincuenta y una. No vino nadie, y nadie despidió el año. Así que sigue aquí. Es malo para el atrezo. Se ha ido por ahí, y muerde».",
		[3]= "«Tienen que volver seis cosas. Las puertas se van abriendo conforme el árbol recibe bolas, y las bolas las da la gente a la que has ayudado». Ella descuelga de un clavo algo pesado que tintinea. «El disfraz de Enero. A Pal Pálich siempre le apretó».",
	},
	choice= {
		[1]= "Entrar",
		[2]= "Preguntar qué hay que hacer",
		[3]= "Aceptar",
	},
},
toy_story_talk= {
	episode= {
		[1]= "«Los juguetes estaban en el almacén mayorista. Dejé con ellos al Cascanueces y le dije que no se los entregara a nadie. Tendría que haber añadido: menos a nosotros».",
	},
},
job_toy_story= {
	name= "El almacén de juguetes",
	episode= {
		[1]= "Junto a la valla hay un sendero de un palmo de ancho. Un guardia lo lleva recorriendo siete años. En el portón, un montoncito ordenado de tuercas de acero partidas.",
		[2]= "El Cascanueces es grande como un armario, y ha perdido el barniz de las mejillas. Estudia tu albarán con cuidado y luego se lo mete en la boca. Detrás de las cajas están girando un cañón.",
		[3]= "Los juguetes están enteros, cada uno envuelto en su periódico. El Cascanueces está boca arriba, aún intentando presentar armas. La cuerda casi se le ha acabado.",
		[4]= "«Relevado», dices. El Cascanueces baja el brazo. La mandíbula se la cierra él mismo.",
		[5]= "Le das ocho vueltas a la llave. El Cascanueces se levanta, mira el almacén vacío y va a montar guardia junto a la caja de tu trineo.",
	},
	choice= {
		[1]= "Enseñar el albarán",
		[2]= "Entrar sin albarán",
		[3]= "Relevarlo",
		[4]= "Darle cuerda",
	},
},
cold_footprints_talk= {
	episode= {
		[1]= "«El saco de los regalos se lo llevaron los bandidos. En el guion se arrepienten en el segundo acto. No llegamos al segundo acto».",
	},
},
job_cold_footprints= {
	name= "El campamento de bandidos",
	episode= {
		[1]= "Las huellas no están hundidas en la nieve: sobresalen, de hielo liso. Llevan a una hoguera hecha de trapos rojos. Hay gente calentándose.",
		[2]= "El jefe se levanta del saco. La barba va con goma, y el hacha era de contrachapado antes de que le creciera hielo. «Nunca tendréis vuestro árbol», dice cansado, y ya van dos mil quinientas veces.",
		[3]= "Cincuenta y una bolsas de papel, y ninguna desatada. «¿Qué viene ahora? —pregunta el jefe desde un ventisquero—. A mi hoja le falta un trozo».",
		[4]= "El jefe repite contigo: «Perdonadnos, niños». Lo prueba otra vez, más bajo. La barba le empieza a gotear.",
		[5]= "Le das al jefe una de las mandarinas que sobran. No se la come. La huele y la pasa. El hacha la entregan sin que se la pidas.",
	},
	choice= {
		[1]= "Seguir las huellas",
		[2]= "Coger el saco",
		[3]= "Apuntarle la frase",
		[4]= "Invitarlos",
	},
},
snowman_giant_talk= {
	episode= {
		[1]= "«El grupo de los mayores hacía un muñeco de nieve y no llegó a la cabeza. Él decidió que tenía que crecer. Tiene el pie de nuestro árbol, y sin él se caerá».",
	},
},
job_snowman_giant= {
	name= "Dos columnas",
	episode= {
		[1]= "En el campo hay dos columnas blancas que se pierden en la nube. Una se levanta, pasa por encima de una arboleda y baja. Al rato la sigue la otra.",
		[2]= "El pie del árbol está congelado en el talón izquierdo. Llamas con el dorso del hacha. Allá arriba se lo piensan un buen rato, y luego llegan los pisotones.",
		[3]= "La nieve tarda media hora en posarse. Justo en medio hay un muñeco que te llega al cinturón, sin cabeza, lleno de marcas de manoplas.",
		[4]= "La cabeza sale torcida, con tuercas por ojos. El muñeco la palpa con las ramitas y ya no crece más.",
		[5]= "Dejas el muñeco junto al porche de la casa de cultura. Por la mañana tiene cabeza, y las marcas que lleva son pequeñas. La Doncella de Nieve dice que no ha sido ella.",
	},
	choice= {
		[1]= "Acercarse",
		[2]= "Ir a por las piernas",
		[3]= "Hacerle una cabeza",
		[4]= "Llevarlo al árbol",
	},
},
polar_star_talk= {
	episode= {
		[1]= "«A la estrella de la punta se le ha metido en la cabeza que es la Polar. Está colgada sobre el pantano y la gente se guía por ella. Llegan todos al mismo sitio».",
	},
},
job_polar_star= {
	name= "El falso norte",
	episode= {
		[1]= "Esta noche hay dos nortes en el cielo. El de abajo brilla más, y lleva sello de fábrica. Todas las huellas de esquí se desvían hacia él.",
		[2]= "Bajo la estrella hay cazadores con la cabeza hacia atrás, cada uno en su bloque de hielo. Se les mueven los ojos. Si lo rompes, quizá ayuden.",
		[3]= "La estrella cae en la nieve y sisea. Hojalata, cinco puntas, una bombilla de linterna. Los cazadores patean el suelo y preguntan a qué día estamos.",
		[4]= "El cazador más viejo cuenta con los dedos, dos veces. «Dije que volvía para cenar». Se van deprisa, guiándose por la estrella de verdad.",
		[5]= "«Treinta y uno», dices. «Entonces llegamos», dicen los cazadores. Les enseñas dónde está el norte.",
	},
	choice= {
		[1]= "Ir hacia el de abajo",
		[2]= "Hacerla bajar",
		[3]= "Decirles el año",
		[4]= "Decirles solo el día",
	},
},
firebird_feather_talk= {
	episode= {
		[1]= "«La guirnalda no hay con qué encenderla, a este lado de los Urales no hay corriente. Bastaría una pluma. El Pájaro de Fuego lo cosieron con papel de aluminio, pero él no lo sabe».",
	},
},
job_firebird_feather= {
	name= "El claro deshelado",
	episode= {
		[1]= "En pleno invierno hay un corro de tierra negra con un manzano en flor. Unos muñecos de nieve hacen cola en el borde para echar un vistazo. Los de delante ya se han derretido hasta las rodillas.",
		[2]= "El pájaro está posado entre dos ramas, sobre algo redondo, y no piensa levantarse. Bajo su mirada el cuello del abrigo te empieza a humear.",
		[3]= "La pluma se queda en tu guante y el pájaro aletea hasta la copa. En el nido hay una bola de cristal con su lazo. Lleva más de siete años empollándola.",
		[4]= "Te apartas, y el pájaro vuelve a acomodarse. Desde la linde oyes algo que da golpecitos dentro del cristal.",
		[5]= "Cuelgas la bola en lo alto del árbol. Por la noche el pájaro está posado al lado. Por primera vez se puede estar en el salón sin gorro.",
	},
	choice= {
		[1]= "Entrar en el corro",
		[2]= "Conseguir la pluma",
		[3]= "Dejarle la bola",
		[4]= "Cogerla para el árbol",
	},
},
winter_queen_talk= {
	episode= {
		[1]= "«Queda el reloj. La llave la tiene la Reina. O sea, Zoya Andréyevna, la directora. Fue ella quien lo paró». La Doncella de Nieve cuadra el montón de entradas. «La cincuenta y una está a nombre de su Aliosha».",
	},
},
job_winter_queen= {
	name= "La fortaleza de hielo",
	episode= {
		[1]= "La fortaleza está construida según el plano de un piso de dos habitaciones. En el recibidor hay un trineo de hielo, y en un radiador de hielo se secan unas manoplas. Las manoplas son de verdad.",
		[2]= "«Límpiese los pies». La corona va sujeta al pelo con horquillas. «Este año mi hijo empezó la escuela. Este año se le cayó un diente. No veo motivo para empezar otro».",
		[3]= "La Reina está sentada en el suelo del cuarto del niño. La corona ha rodado bajo la cama, y a su lado está la llave. «Se dirá “el año pasado” —dice—. Y luego, “hace dos años”».",
		[4]= "La Reina te cuenta lo del diente de su hijo, lo del uniforme comprado dos tallas más grande, lo del miedo que el niño le tenía al Abuelo Frío. Por la mañana las paredes se han quedado finas. La llave te la da ella.",
		[5]= "La Reina lee la entrada por los dos lados. «Válida para un niño acompañado de un adulto». Se levanta, coge las manoplas del radiador y las mete en el bolso.",
	},
	choice= {
		[1]= "Pasar dentro",
		[2]= "Exigir la llave",
		[3]= "Preguntar cómo era él",
		[4]= "Darle la entrada",
	},
},
celebrate_new_year= {
	name= "Las doce menos cinco",
	episode= {
		[1]= "El árbol está en pie, la estrella en su sitio, la guirnalda encendida. Cincuenta y una sillas, con una bolsa de papel en cada una. Zoya Andréyevna está en la última fila con el abrigo puesto.",
		[2]= "El reloj da campanadas mucho rato, por todos los años. A la mitad se oyen en el salón envoltorios de caramelo. Cuando te vuelves, las sillas están vacías, y las bolsas también.",
		[3]= "«Feliz Año Nuevo —dice la Doncella de Nieve—. Sea el que sea. Ahora hay que llevarles regalos a los vivos, y se me han escapado todos los ayudantes».",
	},
	choice= {
		[1]= "Darle cuerda al reloj",
		[2]= "Quedarse un poco",
	},
},
new_year_helper_1_talk= {
	episode= {
		[1]= "«El elfo era nuestro almacenero. Ha comprado todo el chocolate del distrito y espera a que suba el precio».",
		[2]= "«Su parte está apartada —dice el elfo—. Pase todos los días. Ni yo entiendo por qué lo hago».",
	},
},
job_new_year_helper_1= {
	name= "El quiosco",
	episode= {
		[1]= "Un quiosco en campo abierto, con un cartel: «Inventario». Dentro está el elfo; fuera, muñecos de nieve con palas. «Llevan ahí toda la noche —susurra por la ventanilla—. Y tengo una tableta de chocolate, y es de pega».",
		[2]= "El elfo sale, esquivando las zanahorias. «Propongo una fusión. Usted carga y yo cuento».",
		[3]= "A cada uno le escribes un número en la barriga. Los muñecos de nieve se calman: ahora es todo justo. El elfo se va contigo por la puerta de atrás.",
	},
	choice= {
		[1]= "Disolver la cola",
		[2]= "Hacer una lista",
	},
},
new_year_helper_2_talk= {
	episode= {
		[1]= "«El osezno tiraba de nuestro trineo. Unos bandidos, de los que no se arrepintieron, le están enseñando a bailar».",
		[2]= "El osezno hace rodar hasta tus pies los hallazgos del día. Algunos apenas están babeados.",
	},
},
job_new_year_helper_2= {
	name= "La barraca de feria",
	episode= {
		[1]= "Un osezno polar está atado con una cadena y lleva tutú. Los bandidos le enseñan una vez más a bailar en cuclillas. Él mira con interés. Ya lo hacen bastante bien.",
		[2]= "La cadena resulta ser de papel, de las del árbol. El osezno se quedaba por educación.",
		[3]= "Das palmas hasta que los bandidos caen rendidos. El osezno se quita el tutú y te sigue.",
	},
	choice= {
		[1]= "Intervenir",
		[2]= "Pedir un bis",
	},
},
new_year_helper_3_talk= {
	episode= {
		[1]= "«El muñeco de nieve cartero se fue con las cartas y no ha vuelto. No puede, hasta que entregue la última».",
		[2]= "El cartero rebusca en la saca. «Un paquetito para usted. Firme en la nieve».",
	},
},
job_new_year_helper_3= {
	name= "El buzón",
	episode= {
		[1]= "Un muñeco de nieve con una saca está junto a un buzón en un poste. Detrás no hay casa. En el sobre pone en mayúsculas: «PARA PAPÁ». Se han juntado otros muñecos, y cada uno cree que es para él.",
		[2]= "El cartero se sacude y te da el sobre. «Yo no puedo entrar donde hace calor. Pregunte en un asentamiento, en el bar. Allí hay muchos papás».",
		[3]= "A cada uno le preguntas cómo se llama el niño. No lo sabe ninguno. «Pues un asentamiento —dice el cartero—. El bar. Yo no puedo entrar donde hace calor».",
	},
	choice= {
		[1]= "Quitárselos de encima",
		[2]= "Comprobar la paternidad",
	},
},
new_year_helper_2023_3_3= {
	episode= {
		[1]= "Tras el mostrador le dan vueltas al sobre. «Ni apellido ni remitente». En las mesas las jarras se han callado.",
		[2]= "«Papá, me porto bien, ven a casa». No hay más. Once hombres se acercan a firmar. Tú firmas el duodécimo.",
	},
	choice= {
		[1]= "Leerla en voz alta",
	},
},
new_year_helper_4_talk= {
	episode= {
		[1]= "«Yemelia es todo el transporte que tenemos. Se le ha calado la estufa en algún sitio y, si lo conozco, estará tumbado».",
		[2]= "«Te he traído algo —dice Yemelia sin darse la vuelta—. Descárgalo tú».",
	},
},
job_new_year_helper_4= {
	name= "Una estufa en la cuneta",
	episode= {
		[1]= "En el arcén hay una estufa de ladrillo con la portezuela levantada. «El lucio se fue nadando —dice una voz desde encima—. Y sin el lucio yo esto no lo entiendo». Algo se ha hecho un nido de nieve en la chimenea, y la tira a puñados.",
		[2]= "La chimenea tira enseguida. La estufa se balancea de esquina a esquina, con ganas de salir. «Quédatela —dice Yemelia—. Total, yo no me voy a bajar».",
		[3]= "Es la parrilla. El lucio no tenía nada que ver, solo se le daba bien convencer. Yemelia se asombra tanto que se incorpora.",
	},
	choice= {
		[1]= "Limpiar la chimenea",
		[2]= "Revisar la estufa entera",
	},
},
new_year_helper_5_talk= {
	episode= {
		[1]= "«Pal Pálich, nuestro Abuelo Frío, salió aquella mañana a fumar. No estoy enfadada. Dile que no estoy enfadada».",
		[2]= "«El poema te lo puedes saltar —dice Pal Pálich, metiendo la mano en el saco—. Me los sé todos».",
	},
},
job_new_year_helper_5= {
	name= "La sala de calderas",
	episode= {
		[1]= "Pal Pálich está sentado en la sala de calderas con la túnica puesta, y la barba ya hace mucho que es suya. «Aquel día me asomé al salón y no había nadie. Yo no actúo para un salón vacío». La puerta la sujetan muñecos de nieve. Les dijo que no dejaran entrar a nadie.",
		[2]= "«Echando la puerta abajo —dice con respeto—. Como en el setenta y nueve». Pal Pálich apaga el cigarrillo y busca la vara.",
		[3]= "La norma es llamarlo tres veces. A la tercera se te quiebra la voz. Detrás de la puerta alguien carraspea, y un vozarrón de bajo contesta: «Yaaa voy».",
	},
	choice= {
		[1]= "Entrar por la fuerza",
		[2]= "Llamarlo como los niños",
	},
},
job_ny_snowmen= {
	name= "El control de nieve",
	episode= {
		[1]= "Unos muñecos de nieve han cortado el camino y cobran peaje en zanahorias. Al que no tiene lo hacen rodar hasta que queda redondo.",
		[2]= "Los carros arrancan. Un carretero se saca del abrigo un calcetín de lana con bolas de Navidad. Pensaba cambiarlas, pero qué más da.",
		[3]= "Enciendes una hoguera a barlovento y esperas. El control se retira entre los charcos en buen orden.",
	},
	choice= {
		[1]= "Disolverlo",
		[2]= "Encender una hoguera",
	},
},
job_ny_brigands= {
	name= "El árbol robado",
	episode= {
		[1]= "Unos bandidos de hielo se han llevado el árbol de una granja, con cubo y todo. Ahora están alrededor y no saben hacia dónde gira el corro.",
		[2]= "El árbol apenas ha sufrido. La granjera te descuelga unas bolas del lado que da a la pared.",
		[3]= "Los bandidos y tú dais vueltas y vueltas hasta que oscurece. Luego ellos mismos devuelven el árbol y preguntan si pueden venir mañana.",
	},
	choice= {
		[1]= "Recuperarlo",
		[2]= "Enseñarles cómo va",
	},
},
job_ny_attic= {
	name= "El altillo",
	episode= {
		[1]= "La nieve llega al tejado de la casa. La caja estará donde la tiene todo el mundo: en el altillo, detrás de los esquís.",
		[2]= "Un cosmonauta, una mazorca, un reloj a las doce menos cinco. En la tapa pone a lápiz: «Que no se te caiga, Kolia». La llevas con cuidado.",
		[3]= "La caja está ahí. Al irte cuelgas una bola del pestillo de la ventana. Al fin y al cabo es su casa.",
	},
	choice= {
		[1]= "Desenterrar la puerta",
		[2]= "Entrar por el tejado",
	},
},
job_ny_hut= {
	name= "La cabaña de invierno",
	episode= {
		[1]= "La anciana pasa el invierno sola y no ha encargado ninguna fiesta. La estufa está fría. En la mesa hay dos vasos, uno con pan encima.",
		[2]= "Cuando la estufa ha prendido, la anciana saca un tercer vaso, y luego una caja de bolas de debajo de la cama. «Llévatelas. Yo no llego a colgarlas».",
		[3]= "La que más habla es la anciana. Hacia medianoche sale a relucir que en el zaguán había leña.",
	},
	choice= {
		[1]= "Cortar leña",
		[2]= "Hacerle compañía",
	},
},
job_ny_machine= {
	name= "Quince kopeks",
	episode= {
		[1]= "La máquina de la sala de espera está encendida, con el enchufe tirado en el suelo. En la pantalla el Abuelo Frío está en un campo nevado, y desde arriba le vienen muñecos de nieve. Los premios están tras un cristal.",
		[2]= "Tras el último muñeco sale una línea que nadie puede haber leído antes: «FIN. KOLIA, 9.º B». El cristal se desliza.",
		[3]= "Dentro hay un nido de ratón hecho de algodón y cuarenta y una monedas. La pantalla dice «QUÉ VERGÜENZA» y se apaga.",
	},
	choice= {
		[1]= "Echar quince kopeks",
		[2]= "Desatornillar la tapa de atrás",
	},
},
job_ny_hunter= {
	name= "Alrededor del almiar",
	episode= {
		[1]= "Un hombre con una escopeta y un oso dan vueltas a un almiar. Cada uno sigue las huellas del otro, y los dos están cansados.",
		[2]= "El hombre salió el treinta y uno a por un abeto y se perdió a la vista de sus propias ventanas. «¿Y vosotros en qué año estáis?». Lo acompañas hasta la cerca. Sus huellas terminan en mitad del patio.",
		[3]= "El oso toma el sendero nuevo y al anochecer duerme en su osera. El hombre lo toma también, y hay que explicarle lo de las oseras.",
	},
	choice= {
		[1]= "Ponerse en medio",
		[2]= "Abrir un sendero lejos del almiar",
	},
},
ny_gifting= {
	name= "Regalos",
	episode= {
		[1]= "Una bota de fieltro con una nota, «Para los niños», espera bajo el mostrador. «La gente echa lo que tiene. Ayer fue un cartucho. De los buenos, ojo».",
		[2]= "Se llevan la bota detrás de una cortina. Se oye mucho papel, y luego una vocecita muy grave dice: «Esto es mío». Te mandan bolas y galletas.",
	},
	choice= {
		[1]= "Echar un regalo",
		[2]= "Echar cinco",
	},
},
post_ny_gifting= {
	name= "Después de la fiesta",
	episode= {
		[1]= "«El árbol lo hemos quemado. Pero regalos acepto, si te queda alguno. Los cumpleaños no los ha abolido nadie».",
		[2]= "Escriben a lápiz un nombre en el paquete y lo ponen en el estante de arriba. A cambio te dan una lata.",
	},
	choice= {
		[1]= "Entregar un regalo",
	},
},
}
