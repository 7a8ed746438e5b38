return {
buttons= {
	ok= "OK",
	cancel= "Cancelar",
	close= "Cerrar",
	yes= "Sí",
	no= "No",
	back= "Atrás",
	exit= "Salir",
	take= "Coger",
	inventory= "Mochila",
	menu= "Menú",
},
menu= {
	main= {
		start= "Continuar",
		newGame= "Partida nueva",
		profile= "Perfiles",
	},
	pause= {
		main= "Menú principal",
	},
	option= {
		description= {
			language= "Idioma",
		},
		login= "Entrar",
		music= "Música",
		sound= "Sonido",
	},
},
warning= "Atención",
error= "Error",
hp= "Salud",
food= "Comida",
water= "Agua",
energy= "Energía",
}
