return {
raven_in_wire= {
	name= "Un cuervo en los cables",
	episode= {
		[1]= "Un cuervo cuelga cabeza abajo de un cable roto. No se debate; se ve que ya lo ha probado. Al acercarte dice con claridad: «Oficial de guardia, dígame».",
		[2]= "La anilla de la pata lleva el número de una estación meteorológica. El cuervo se sacude, da una vuelta a tu alrededor y se sube a la mochila. Parece que te han contratado.",
		[3]= "Te atraviesa la palma dos veces. Luego te sigue de poste en poste, y al final baja a la mochila y te pone en la mano un tornillo oxidado.",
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
		[2]= "Come sin quitarte ojo. Cuando echas a andar se levanta y te sigue. A mediodía los diez pasos son tres.",
		[3]= "Tú sentado, él tumbado. A la cuarta hora se arrastra hasta ti, te huele la bota y apoya la cabeza al lado con un suspiro. No lo has decidido tú.",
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
		[2]= "Coge el pescado y desaparece. Un kilómetro después la mochila te pesa más de la cuenta. Duerme encima de todo.",
		[3]= "Sale como un corcho y se lleva tu manopla. Lo persigues hasta que tienes que sentarte. Entonces se sienta él también. Le ha gustado el juego.",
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
		[1]= "Junto a una cabaña vacía hay un osezno polar del tamaño de un ternero. Lleva un cinturón de marina al cuello y un cuenco delante. En la puerta, en tiza: «Hemos ido a por provisiones. Se llama Contramaestre. No disparen». La tiza es del año pasado.",
		[2]= "La lata la abre él mismo, con una uña. Luego coge el cuenco y se pone a tu lado. A la puerta solo vuelve la vista una vez.",
		[3]= "El cinturón hace mucho que se hundió en el pelo. Peleas con la hebilla, él aguanta, y solo una vez te aparta de un manotazo. Cuando vuelves en ti, está sobre ti con el cuenco en la boca.",
	},
	choice= {
		[1]= "Darle leche condensada",
		[2]= "Aflojarle el cinturón",
		[3]= "Dar un rodeo",
	},
},
}
