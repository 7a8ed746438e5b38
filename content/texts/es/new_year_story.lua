return {
quests= {
	new_year2022= {
		name= "El año que nadie despidió",
		[1]= "La Doncella de Nieve necesita recuperar seis cosas. Gana bolas con sus recados y abre la primera puerta junto al árbol.",
		[2]= "El Cascanueces custodia los juguetes.",
		[3]= "Los juguetes han vuelto. La segunda puerta lleva al saco de los regalos.",
		[4]= "El saco lo tienen los bandidos de hielo.",
		[5]= "Los regalos están a salvo. Tras la tercera puerta está el pie del árbol.",
		[6]= "El gigante de nieve se ha llevado el pie.",
		[7]= "El árbol está derecho. Tras la cuarta puerta está la estrella.",
		[8]= "La estrella cuelga sobre el pantano y extravía a la gente.",
		[9]= "La estrella está en la punta. Tras la quinta puerta hay una luz para la guirnalda.",
		[10]= "Hace falta una pluma del Pájaro de Fuego.",
		[11]= "La guirnalda está encendida. Queda la sexta puerta, y la Doncella de Nieve no la mira.",
		[12]= "La llave del reloj la tiene la Reina del Invierno.",
		[13]= "Tienes la llave. La casa de cultura vuelve a estar cerca. Ve a darle cuerda al reloj.",
		[14]= "El año está despedido. Ahora se puede reunir a los ayudantes junto al árbol, empezando por el elfo.",
		[15]= "El elfo se ha encerrado en un quiosco.",
		[16]= "El elfo ha vuelto y cada día te aparta tu parte. El siguiente es el osezno.",
		[17]= "El osezno lo tienen los bandidos.",
		[18]= "El osezno está en casa. Sigue faltando el cartero.",
		[19]= "El cartero no puede entregar su última carta.",
		[20]= "La carta está entregada. Hace falta transporte.",
		[21]= "A Yemelia se le ha calado la estufa en la cuneta.",
		[22]= "Están todos menos el Abuelo Frío.",
		[23]= "Pal Pálich está sentado en la sala de calderas.",
		[24]= "Han vuelto todos. La Doncella de Nieve prepara las entradas del año que viene, cincuenta y dos, por si acaso.",
	},
	new_year2020= {
		name= "Un árbol anterior",
		[1]= "Aquel árbol no se acabó nunca.",
		[14]= "Adornaste aquel árbol hasta la punta.",
	},
},
barQuest= {
	toy_story= {
		name= "La guardia",
		text= "El Cascanueces lleva siete años negándose a entregar los juguetes. Nadie ha revocado la orden.",
	},
	cold_footprints= {
		name= "Huellas frías",
		text= "Los bandidos se han llevado los regalos y esperan el segundo acto.",
	},
	snowman_giant= {
		name= "El gigante de nieve",
		text= "Un muñeco de nieve a medio hacer ha crecido más alto que las nubes y se ha ido con el pie del árbol.",
	},
	polar_star= {
		name= "La Estrella Polar",
		text= "La estrella del árbol se hace pasar por la Polar. La gente la cree.",
	},
	firebird_feather= {
		name= "La pluma del Pájaro de Fuego",
		text= "Una pluma encendería toda la guirnalda. El pájaro opina otra cosa.",
	},
	winter_queen= {
		name= "La Reina del Invierno",
		text= "El reloj del salón está parado a las doce menos cinco. Quien tiene la llave lo paró a propósito.",
	},
	new_year_helper_1= {
		name= "El elfo",
		text= "El almacenero de la fiesta se ha metido a comerciante y no puede salir de su quiosco.",
	},
	new_year_helper_2= {
		name= "El osezno",
		text= "Unos bandidos exhiben al osezno en una barraca de feria.",
	},
	new_year_helper_3= {
		name= "El cartero",
		text= "Al muñeco de nieve cartero le queda una carta, sin dirección.",
		step= {[2]= "Lleva la carta al tabernero de cualquier asentamiento."},
	},
	new_year_helper_4= {
		name= "Yemelia",
		text= "La estufa se ha calado. El conductor está con ella.",
	},
	new_year_helper_5= {
		name= "Abuelo Frío",
		text= "Salió a fumar hace siete años.",
	},
	ny_snowmen= {
		name= "El control de nieve",
		text= "Los muñecos de nieve no dejan pasar los carros.",
	},
	ny_brigands= {
		name= "El árbol robado",
		text= "A una granja le falta el árbol. Las huellas son de hielo.",
	},
	ny_attic= {
		name= "Una caja de algodón",
		text= "En una casa tapada por la nieve deberían quedar adornos.",
	},
	ny_hut= {
		name= "Una ventana",
		text= "De una cabaña de invierno hace tres días que no sale humo.",
	},
	ny_machine= {
		name= "La máquina recreativa",
		text= "En una sala de espera vacía hace tres noches que algo toca una marcha.",
	},
	ny_hunter= {
		name= "Dos rastros",
		text= "Alguien salió a por un abeto y sigue andando.",
	},
},
npc= {
	winter_queen= {name= "Zoya Andréyevna"},
	father_frost= {name= "Pal Pálich"},
},
enemies= {
	nutcracker= "Cascanueces",
	polar_star= "Estrella Polar",
	firebird= "Pájaro de Fuego",
	winter_queen= "Reina del Invierno",
},
-- Met on the road at the New Year
iceToll= {
	meet= "El jefe de los bandidos ha cruzado un trineo en el camino y cobra peaje: una canción por cabeza. No deja pasar a nadie, porque nadie la canta bien.",
	won= "El jefe se deshace en pedazos, y el más grande dice: «Hasta la próxima helada». Los demás ya se están buscando.",
	fight= "Cantarla a tu manera",
},
iceFortress= {
	name= "La fortaleza de hielo",
	meet= "De la noche a la mañana ha crecido en medio del campo una fortaleza de hielo, con torres y foso seco. En la muralla hay muñecos de nieve, cada uno con una brazada de bolas de nieve.",
	storm= "Tomarla al asalto",
	won= "La bandera resulta ser una manopla. En la torre hay una puerta de hielo claro con cerradura y, detrás, algo envuelto en papel de plata.",
	open= "Abrir el tesoro",
	opened= "La llave gira y se derrite. Solo valía para una puerta.",
},
}
