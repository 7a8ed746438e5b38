return {
buttons= {
	ok= "OK",
	cancel= "Cancelar",
	close= "Fechar",
	yes= "Sim",
	no= "Não",
	back= "Voltar",
	exit= "Sair",
	take= "Pegar",
	inventory= "Mochila",
	menu= "Menu",
},
menu= {
	main= {
		start= "Continuar",
		newGame= "Novo jogo",
		profile= "Perfis",
	},
	pause= {
		main= "Menu principal",
	},
	option= {
		description= {
			language= "Idioma",
		},
		login= "Entrar",
		music= "Música",
		sound= "Som",
	},
},
warning= "Atenção",
error= "Erro",
hp= "Saúde",
food= "Comida",
water= "Água",
energy= "Energia",
}
