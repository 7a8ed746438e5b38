return {
raven_in_wire= {
	name= "Un cuervo en los cables",
	episode= {
		[1]= "Un cuervo cuelga cabeza abajo de un cable roto. No se debate; se ve que ya lo ha probado. Al acercarte dice con claridad: «Oficial de guardia, dígame».",
		[2]= "La anilla de la pata lleva el número de una estación meteorológica. El cuervo se sacude, da una vuelta a tu alrededor y se sube a la mochila. Parece que te han contratado.",
		[3]= "De dos picotazos el cuervo te atraviesa la palma. Luego te sigue de poste en poste, y al final baja a la mochila y te pone en la mano un tornillo oxidado.",
	},
	choice= {
		[1]= "Cubrirlo con un trapo y soltarlo",
		[2]= "Soltarlo a mano limpia",
		[3]= "Seguir andando",
	},
},
wolf_at_the_fire= {
	name= "Un lobo de más",
	episode= {
		[1]= "Un lobo joven está tumbado a diez pasos de donde has dormido. Tiene un costado desgarrado, y han sido los suyos. Ni se acerca ni se va.",
		[2]= "El lobo come sin quitarte ojo. Cuando echas a andar se levanta y te sigue. Al poco rato los diez pasos son tres.",
		[3]= "Tú sentado, el lobo tumbado. A la cuarta hora se arrastra hasta ti, te huele la bota y apoya la cabeza al lado con un suspiro. No lo has decidido tú.",
	},
	choice= {
		[1]= "Echarle carne",
		[2]= "Sentarse a esperar",
		[3]= "Espantarlo",
	},
},
trial_plot= {
	name= "Parcela número nueve",
	episode= {
		[1]= "Tras la valla de una estación experimental se ha secado todo menos una calabaza. La etiqueta dice: «Progreso. No regar». La calabaza se gira despacio hacia tu cantimplora.",
		[2]= "El agua desaparece al momento. Dentro de la calabaza se enciende una luz, y el tallo se parte. Te alcanza en la verja.",
		[3]= "Traes agua de la zanja, cubo tras cubo. Al noveno la calabaza hipa, se enciende y sale rodando por la verja. Allí espera.",
	},
	choice= {
		[1]= "Regarla con la cantimplora",
		[2]= "Traer agua de la zanja",
		[3]= "Hacer caso a la etiqueta",
	},
},
fur_farm= {
	name= "La granja peletera",
	episode= {
		[1]= "Las jaulas las abrieron hace mucho, todas menos una. Dentro hay un zorro ártico: entró a por las reservas de alguien y se le cerró la puerta. De las reservas no queda nada.",
		[2]= "Se lleva el pescado y desaparece. Un kilómetro después la mochila te pesa más de la cuenta. Dentro, encima de todo, duerme el zorro.",
		[3]= "El zorro sale como un corcho y se lleva tu manopla. Lo persigues hasta que tienes que sentarte. Entonces se sienta él también. Le ha gustado el juego.",
	},
	choice= {
		[1]= "Abrir y ofrecerle un pescado",
		[2]= "Abrir, sin más",
		[3]= "Dejarlo ahí",
	},
},
winterers_bear= {
	name= "El ahijado",
	episode= {
		[1]= "Junto a una cabaña vacía hay un osezno polar del tamaño de un ternero. Lleva un cinturón de marinero al cuello y un cuenco delante. En la puerta, con tiza: «Hemos ido a por provisiones. Se llama Contramaestre. No disparen». La tiza es del año pasado.",
		[2]= "El osezno abre la lata él mismo, con una uña. Luego coge el cuenco y se pone a tu lado. A la puerta solo vuelve la vista una vez.",
		[3]= "El cinturón hace mucho que se hundió en el pelo. Peleas con la hebilla, el osezno aguanta, y solo una vez te aparta de un manotazo. Cuando recobras el sentido lo tienes encima, con el cuenco en la boca.",
	},
	choice= {
		[1]= "Darle leche condensada",
		[2]= "Aflojarle el cinturón",
		[3]= "Dar un rodeo",
	},
},
raven_forecast= {
	name= "El parte",
	episode= {
		[1]= "El cuervo se eriza encima de tu mochila, carraspea y dice con claridad: «Precipitaciones».",
		[2]= "Acabas de meterte bajo un abeto cuando empieza. Cae granizo del tamaño de un huevo, y una piedra atraviesa limpiamente una señal de tráfico. Al cabo de una hora el cuervo asoma la cabeza. «Cambio y corto», dice.",
		[3]= "«Viento del oeste, flojo», dice. La voz es la tuya. O sea que alguien escuchaba los partes, aunque fuera un cuervo.",
		[4]= "La primera piedra te quita el gorro. El cuervo está bajo el faldón de tu abrigo y se abstiene de comentarios.",
	},
	choice= {
		[1]= "Creer al oficial de guardia",
		[2]= "Preguntar por el viento",
		[3]= "Seguir",
	},
},
wolf_old_pack= {
	name= "La antigua manada",
	episode= {
		[1]= "En la loma hay cinco lobos parados. El tuyo se ha detenido a tu lado. Uno de ellos lleva la cabeza igual que él, y el tuyo lo mira mucho rato.",
		[2]= "Tu lobo sube hasta los otros. Lo olisquean entero, la vieja cicatriz también, y uno baja las orejas. Al rato vuelve a estar a tres pasos de ti. Huele a extraños y duerme mal.",
		[3]= "Los lobos comen y os acompañan un buen trecho, por el otro lado de la carretera. No se os acerca nada más.",
		[4]= "Tu lobo viene enseguida. El que mira atrás eres tú.",
	},
	choice= {
		[1]= "Dejar que vaya con ellos",
		[2]= "Echarles carne",
		[3]= "Silbar y seguir",
	},
},
fox_larder= {
	name= "La despensa",
	episode= {
		[1]= "El zorro ártico está cavando junto a la carretera, muy serio. En el hoyo están tu manopla de repuesto, dos huevos, un timbre y la medalla de alguien.",
		[2]= "El zorro te la deja coger. Ahora tienes las dos manoplas y te falta la bota izquierda. La bota aparece más tarde, en tu camino.",
		[3]= "El zorro saca el pescado, lo piensa y lo entierra más hondo. Luego trae algo de otro hoyo, uno que no tenías por qué conocer, y te lo deja delante.",
		[4]= "Admiras el paisaje. Cuando te vuelves no hay ningún hoyo ni lo ha habido nunca. El zorro camina a tu lado con tierra en el hocico.",
	},
	choice= {
		[1]= "Recuperar la manopla",
		[2]= "Añadir un pescado",
		[3]= "Mirar a otro lado",
	},
},
pumpkin_root= {
	name= "Una raíz",
	episode= {
		[1]= "Por la mañana la calabaza no te sigue. Durante la noche ha echado una raíz, no muy larga, y mira para otro lado.",
		[2]= "A mediodía la calabaza está en flor. Al anochecer ya lo ha pensado bien: arranca la raíz, se sacude la tierra y rueda hasta la carretera. Donde estaba quedan unas verduras, apagadas. Esas se pueden comer.",
		[3]= "La calabaza no dice nada, solo se apaga. Todo el día rueda a oscuras detrás de ti. Hacia la noche te disculpas, sintiéndote tonto, y la luz se enciende.",
		[4]= "Llevas un kilómetro andado cuando algo viene rodando detrás, encendido y sin aliento.",
	},
	choice= {
		[1]= "Regarla y esperar",
		[2]= "Cortar la raíz",
		[3]= "Despedirse de ella",
	},
},
bear_supplies= {
	name= "A por provisiones",
	episode= {
		[1]= "Hay un trineo atravesado en la carretera, cargado de leche condensada. El hombre que tiraba de él se sentó a descansar hace un año. El oso le pone delante su cuenco y espera.",
		[2]= "El oso no toca la leche. Empuja el cuenco hacia el hombre. Os quedáis los tres allí sentados un buen rato. Luego coge el cuenco y se va contigo.",
		[3]= "El oso también cava, y mejor que tú. En la tabla escribes con tiza: «Volvió con las provisiones». Él olfatea la tiza y luego se echa un rato sobre la tumba, con cuidado.",
		[4]= "El oso se deja llevar. Luego no está, y el cuenco tampoco. Más tarde han vuelto los dos, y el cuenco está relamido.",
	},
	choice= {
		[1]= "Abrirle una lata al oso",
		[2]= "Enterrar al hombre",
		[3]= "Llevarse al oso",
	},
},
}
