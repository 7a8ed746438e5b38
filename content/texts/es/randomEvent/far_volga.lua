return {
buoy_keeper= {
	name= "La guardiana de las boyas",
	episode= {
		[1]= "Una anciana enciende las boyas. Hace siete años que no pasa un barco, pero el bajío, dice, no se ha ido a ninguna parte. Los brazos ya no le dan para llegar a la última.",
		[2]= "La corriente te arrastra y llegas a la boya al tercer intento. La anciana escribe en el registro «Todas encendidas» y te pregunta con qué nombre te apunta.",
		[3]= "La anciana huele las velas y corta cada una en tres. A cambio te da la caña de pescar de su marido; él tampoco pagó nada por ella.",
		[4]= "«Ya lo sé», dice la anciana, y protege la cerilla con la mano.",
	},
	choice= {
		[1]= "Coger los remos",
		[2]= "Dejarle unas velas",
		[3]= "Decirle que no viene nadie",
	},
},
barge_skipper= {
	name= "El patrón",
	episode= {
		[1]= "Junto a una hoguera se seca un hombre con gorra de patrón. Cuenta que bajaba de noche una barcaza con cuarenta almas y que de pronto vio boyas. No se lo cree nadie.",
		[2]= "El patrón te hace repetírselo a los pasajeros, uno por uno, y luego rebusca en el saco. A la anciana no consiguieron convencerla de que se fuera con ellos: no había quien se hiciera cargo de su tramo.",
		[3]= "En el relato del patrón las luces se encendieron solas. Una mujer con un bebé se santigua. Quizá lo necesiten así.",
	},
	choice= {
		[1]= "Describir a la anciana",
		[2]= "Escucharlo en silencio",
	},
},
nodding_pump= {
	name= "La bomba de petróleo",
	episode= {
		[1]= "En mitad de un campo cabecea una bomba de petróleo, movida por una yegua ciega. El dueño destila gasóleo en una lechera y se queja del cojinete.",
		[2]= "El chirrido cesa, y la yegua también: se guiaba por él. El dueño te llena un bidón y anda a su lado, chirriando.",
		[3]= "La yegua pasa cuatro horas en la hierba. Te fijas en que también pasta en círculo.",
	},
	choice= {
		[2]= "Revisar el cojinete",
		[3]= "Relevar un rato a la yegua",
		[4]= "Seguir andando",
	},
},
proof_shooter= {
	name= "Prueba de tiro",
	episode= {
		[1]= "Un armero de la fábrica de Izhevsk ha atado un rifle casero a un abedul. Alguien le ha robado el cordel del gatillo. Tiene tres dedos en la mano derecha y los aprecia.",
		[2]= "El cerrojo atraviesa volando el sitio donde habría estado una cabeza. «Bien —dice el armero—. Entonces, ese acero no». Las balas te las da: de momento no le hacen falta.",
		[3]= "El cañón aguanta. El armero le estampa el punzón de inspección y te paga la tarifa de fábrica, con plus de peligrosidad.",
		[4]= "El pitido tarda en irse. El armero tenía las vendas listas, ya desenvueltas.",
	},
	choice= {
		[1]= "Darle cordel",
		[2]= "Tirar tú",
		[3]= "Ponerse bien lejos",
	},
},
hauling_gang= {
	name= "Tracción",
	episode= {
		[1]= "Doce personas arrastran un vagón por los raíles. En el techo van dos hombres armados. Uno de los que tiran dice, con la cabeza gacha: «No lo haga. Ya solo nos queda hasta otoño».",
		[2]= "Nadie se quita la correa. «La deuda es de la aldea —explica la misma voz—. Ahora irán a cobrar allí». En el vagón hay harina.",
		[3]= "Te desatan a un profesor de química. Se sienta en el terraplén y mira cómo a los demás les pesa más.",
		[4]= "El vagón cae del puente con elegancia. Los doce están ahora muertos sobre el papel, y se marchan presentándose otra vez unos a otros.",
		[5]= "Los guardias no ponen pegas. En lo alto de la cuesta alguien te mete pan seco en el bolsillo, tan deprisa que no ves quién.",
		[6]= "Al llegar a los árboles te vuelves. Los doce siguen tirando, solos.",
	},
	choice= {
		[1]= "Intervenir de todos modos",
		[2]= "Pagar por el más débil",
		[3]= "Coger una correa hasta lo alto de la cuesta",
		[4]= "Dejar pasar el vagón",
		[5]= "Ayudarlos a fingir un accidente",
		[6]= "Coger harina e irse",
	},
},
haulers_soap= {
	name= "El jabonero",
	episode= {
		[1]= "Junto al camino hierven jabón. El hombre de la pala te mira mucho rato y luego se abre el cuello de la camisa: una vieja marca de correa le cruza el hombro.",
		[2]= "El agua sale gris, luego normal. Te devuelven la ropa lavada y zurcida. Del vagón no se habla.",
		[3]= "«Del jabón sobra glicerina», dice el jabonero, y te lleva al cobertizo del fondo. Te pide que andes sin dar botes.",
	},
	choice= {
		[1]= "Quedarse a tomar un baño",
		[2]= "Preguntar qué más hierve",
	},
},
melon_watch= {
	name= "El calabazar",
	episode= {
		[1]= "El guarda golpea cada calabaza y escucha, y luego le arrima un contador Geiger. Las calladas van a la izquierda, las demás a la derecha. El montón de la derecha es mayor, y de noche vienen a él los jabalíes.",
		[2]= "El guarda le arrima el contador al jabalí, suspira y señala a la derecha. A ti te paga de la izquierda.",
		[3]= "La calabaza de la derecha se nota más dulce. «Eso dicen todos», asiente el guarda.",
	},
	choice= {
		[2]= "Hacer guardia con él",
		[3]= "Comer del montón derecho",
		[4]= "Seguir andando",
	},
},
luggage_van= {
	name= "El furgón de equipajes",
	episode= {
		[1]= "En una vía muerta hay un furgón de equipajes. Todas las maletas llevan la etiqueta «Devolver a la llegada». Una, con cerradura de combinación, está atada con una comba.",
		[2]= "El reloj está en un calcetín, y el calcetín, dentro de una muñeca de trapo. Encima, una nota: «Si han encontrado esto, la culpa es nuestra: tardamos demasiado en hacer las maletas».",
		[3]= "A los dueños les dieron veinte minutos y todos cogieron lo mismo: ropa de abrigo, jabón y las llaves de casa.",
		[4]= "Trescientos doce apellidos. El tuyo no está. Lo vuelves a comprobar y no sabes decidir si eso es bueno.",
	},
	choice= {
		[1]= "Averiguar la combinación",
		[2]= "Forzarlas todas",
		[3]= "Leer cada etiqueta",
	},
},
two_continents= {
	name= "El obelisco",
	episode= {
		[1]= "El poste dice «Europa» por un lado y «Asia» por el otro. Junto a él vive un hombre que cobra aduana: algo que ya no necesites.",
		[2]= "«Muy bien hecho, allí de todas formas es otra hora». El hombre te lleva a un cobertizo y te hace elegir entre lo que no necesitaban otros.",
		[3]= "El hombre enciende un cigarrillo en Europa y echa la ceniza en Asia. El café que te da lo dejó alguien que volvía y quería dormir de una vez.",
		[4]= "«Eso se pasa», dice, y levanta la barrera.",
	},
	choice= {
		[1]= "Entregar un reloj",
		[2]= "Entregar tabaco",
		[3]= "Decir que lo necesitas todo",
	},
},
}
