return {
dry_fleet= {
	name= "La flota en la arena",
	episode= {
		[1]= "Hay pesqueros en la arena, a cien kilómetros del agua. A uno le están pintando el costado. El capitán dice que ya nadie riega el algodón, así que el mar tendrá que volver.",
		[2]= "El diésel arranca. La hélice escupe arena y la tripulación está en sus puestos. Al minuto el capitán da la orden de parar y se mete solo en la timonera.",
		[3]= "Una botella pasa de mano en mano. Con la otra el capitán rellena la brújula.",
		[4]= "El capitán te lleva a proa y te enseña una salpicadura blanca en la borda. Una gaviota.",
	},
	choice= {
		[1]= "Mirar el motor",
		[2]= "Compartir tu agua",
		[3]= "Preguntar si hay alguna señal",
	},
},
fallen_stage= {
	name= "La etapa del cohete",
	episode= {
		[1]= "Un pastor guarda las ovejas en media etapa de cohete. Otra cayó esta misma primavera, y no se explica quién sigue lanzando cohetes. Alrededor no crece hierba y huele a arenque.",
		[2]= "El metal es ligero y la lima no le entra. El depósito lleva el sello de un inspector. La fecha es del año pasado.",
		[3]= "El aliento te da para una trampilla. Un tubo te gotea en la manga, y se acabó la manga.",
		[4]= "El pastor creía que los corderos se le morían por mal de ojo, y lleva tres meses sin hablarse con su hermano. Ahora tendrá que ir a verlo.",
	},
	choice= {
		[1]= "Serrarla con máscara",
		[2]= "Arrancar chapa sin respirar",
		[3]= "Llevar más lejos el redil",
		[4]= "Pasar a barlovento",
	},
},
grass_fire= {
	name= "Fuego en la hierba",
	episode= {
		[1]= "Un zorro y una liebre pasan corriendo a tu lado, juntos. Detrás, el horizonte es humo de punta a punta. El viento te da en la cara.",
		[2]= "Te tumbas en la ceniza caliente y el fuego pasa por los dos lados. Al levantar la cabeza tienes al lado una avutarda. Os separáis sin decir palabra.",
		[3]= "Por encima de la espalda te pasa algo como un tren de mercancías. La punta del mango de la pala, que quedó fuera, aún está al rojo.",
		[4]= "Resulta que el fuego tiene cinco pasos de fondo. Las cejas vuelven a salir.",
		[5]= "La liebre conocía un salar. Ya están todos allí, y nadie se come a nadie.",
	},
	choice= {
		[1]= "Quemar la hierba a tu alrededor",
		[2]= "Enterrarse",
		[3]= "Cruzarlo corriendo",
		[4]= "Seguir a la liebre",
	},
},
guest_right= {
	name= "El invitado",
	episode= {
		[1]= "En la yurta te dan el sitio de honor y no te preguntan nada. El anfitrión sale con un cuchillo. Al otro lado del fieltro bala una oveja, y se nota que es la única.",
		[2]= "Por cómo comen los niños lo entiendes: sin invitado no se podía matar a la oveja. La mujer te da las gracias solo con los ojos.",
		[3]= "El anfitrión respeta el voto y guarda el cuchillo. Bebéis té a secas. El niño más pequeño te mira todo el rato sin pestañear.",
		[4]= "El anfitrión dice que es una costumbre bárbara, pero que a un invitado no se le discute. Al despediros te ata a la correa un cordón rojo con un nudo especial.",
	},
	choice= {
		[1]= "Aceptar la comida",
		[2]= "Decir que has prometido no comer carne",
		[3]= "Decir que en tu tierra cocina el invitado",
	},
},
red_cord= {
	name= "El cordón rojo",
	episode= {
		[1]= "Unos jinetes te rodean y ya se reparten tus botas. El mayor ve el cordón de tu correa y escupe de rabia. Parece que eres su tío.",
		[2]= "Te dan de comer y te hacen regalos, consultando a un viejo las cantidades. Alguien masculla que es el tercer tío del mes.",
		[3]= "El sobrino desmonta para escuchar. Luego entrega las balas, para que le digas a su madre que lo viste sin ninguna.",
		[4]= "Los caballos se dispersan. Todas las bridas llevan el mismo cordón.",
	},
	choice= {
		[1]= "Aceptar los honores debidos",
		[2]= "Leerle la cartilla al sobrino",
		[3]= "Renegar de él",
	},
},
grain_tower= {
	name= "El silo",
	episode= {
		[1]= "El silo se ve durante un día entero de camino. En la tolva de arriba aún queda grano: cae por una grieta, semilla a semilla. Abajo hay tres personas con tazas, por turnos.",
		[2]= "En cinco horas te enteras de todo sobre todos. Según sus cálculos, el grano durará noventa años.",
		[3]= "El grano cae como un río, derecho al barro, y no hay con qué pararlo. Los tres se quedan con las tazas en la mano. De toda la estepa ya vienen pájaros.",
		[4]= "Las ratas se han comido casi todo el grano; queda para tres semanas. Al bajar dices que hay de sobra.",
	},
	choice= {
		[1]= "Ponerse a la cola",
		[2]= "Agrandar la grieta",
		[3]= "Subir por dentro",
		[4]= "Seguir andando",
	},
},
stone_woman= {
	name= "La mujer de piedra",
	episode= {
		[1]= "En el túmulo hay una mujer de piedra con un cuenco. En el cuenco hay balas, cerillas, una pastilla. En la barriga, con carbón: «Si te falta, coge. Si te sobra, deja».",
		[2]= "No mira nadie. Aun así explicas en voz alta para qué lo necesitas.",
		[3]= "Pones las botellas al lado norte y las tapas con una piedra. La mochila pesa menos, y eso te inquieta hasta la noche.",
		[4]= "El túmulo lo saquearon mil años antes que tú. El ladrón sigue aquí, bajo una losa, con una placa en el puño.",
	},
	choice= {
		[1]= "Coger",
		[2]= "Dejar agua",
		[3]= "Cavar en el túmulo",
		[4]= "Sentarse a su sombra",
	},
},
bottle_owner= {
	name= "Dos botellas",
	episode= {
		[1]= "En una parada del camino una mujer no te mira a ti, sino a tu huella. Vio el mismo tacón torcido junto al túmulo, cuando se arrastró hasta allí con su hijo. Aún lleva las botellas.",
		[2]= "La mujer señala con la cabeza los arbustos, donde alguien parte leña y silba desafinado. El paquete no hay forma de rechazarlo.",
		[3]= "La mujer te pregunta cómo murió el dueño de las botas. Dices que sin sufrir. Te da la sopa que habría sido para él.",
	},
	choice= {
		[1]= "Preguntar por el hijo",
		[2]= "Decir que las botas eran de otro",
	},
},
clay_pan_race= {
	name= "La carrera",
	episode= {
		[1]= "Unos moteros han marcado una explanada de arcilla y están sentados, furiosos. La carrera va por el tercer día: cada vez, todos han visto ganar al suyo. Hace falta uno de fuera.",
		[2]= "La primera es una chica en ciclomotor. El segundo, por media rueda, es el jefe. Se quita las gafas y espera a oír qué dices.",
		[3]= "«Es mi hija», dice el jefe, y se vuelve para que no le vean la cara. Llevaba tres días sin que sus hombres lo dejaran perder contra ella.",
		[4]= "El jefe no dice nada, pero había dinero apostado por él. Varios hombres desenrollan cadenas.",
		[5]= "Te dan algo de gasolina. La chica se lleva el ciclomotor detrás de una roca y pasa allí un buen rato ajustando algo.",
		[6]= "El resultado se mantiene. La chica da una vuelta de honor entre los caídos.",
	},
	choice= {
		[2]= "Ponerse en la meta",
		[3]= "Alegar mala vista",
		[4]= "Dar por ganadora a la chica",
		[5]= "Dar por ganador al jefe",
		[6]= "Mantenerlo",
		[7]= "Revisar la decisión",
	},
},
}
