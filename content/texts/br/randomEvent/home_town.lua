-- O que ele acha na própria cidade.
return {
home_rocket= {
	name= "O foguete",
	episode= {
		[1]= "Você soldou este foguete para o pátio no verão de oitenta e um, com uma caldeira e uma boia. Dentro, abaixo da altura do seu cinto, alguém andou riscando a tinta com um prego.",
		[2]= "Um sol, um gato e KÁTIA, com o K virado para o lado errado. Ao lado, mais fundo: PAPAI. Esse está sem erros.",
		[3]= "O escorregador, feito para trinta quilos, aguenta você. Você fica um pouco sentado lá embaixo, nas folhas.",
	},
	choice= {
		[1]= "Entrar engatinhando",
		[2]= "Descer pelo escorregador",
	},
},
home_shop= {
	name= "O caderno de fiado",
	episode= {
		[1]= "Embaixo do balcão está o caderno de quem paga na sexta. A sua linha: dois rublos e quarenta, outubro de oitenta e três, pão e halva. O lápis continua no barbante.",
		[2]= "Você põe a lata na prateleira vazia, com o rótulo para a frente. Parece uma loja de novo.",
		[3]= "Agora a cidade inteira deve, e só você pagou.",
		[4]= "Todo mundo. Os Chachkov mais que todos, de açúcar.",
	},
	choice= {
		[1]= "Pagar com uma lata de carne",
		[2]= "Riscar o seu nome",
		[3]= "Ver quem mais deve",
	},
},
home_neighbours= {
	name= "O apartamento dos Chachkov",
	episode= {
		[1]= "A porta dos Chachkov está só encostada. Tudo foi guardado, como antes das férias. No gancho está a chave da sua garagem, emprestada em setembro. No chão da cozinha há um pires. Está vazio, e não tem poeira.",
		[2]= "Você deixa a lata no chão, fecha a porta ao sair e espera na escada. Dali a pouco, do outro lado, alguém começa a ronronar.",
		[3]= [[Na prateleira há uma lata com a letra da tia Macha: "Para visitas". Você também é visita.]],
	},
	choice= {
		[1]= "Deixar uma lata de carne aberta",
		[2]= "Olhar as prateleiras",
	},
},
home_garage= {
	name= "A sua garagem",
	episode= {
		[1]= "Nem precisava da chave. Arrombaram a garagem e, educadamente, fecharam de novo com um pau. A moto sumiu. Ficou a caixa debaixo da bancada, a que Nina sempre quis jogar fora.",
		[2]= "Molas, parafusos, meia lata de óleo. Uma das molas serviria na sua pistola.",
		[3]= "A morsa da bancada ainda conhece a sua mão. Por fim você puxa o gatilho em seco, e a pistola diz o que deve dizer.",
	},
	choice= {
		[1]= "Abrir a caixa",
		[2]= "Consertar a pistola",
	},
},
icebreaker_home= {
	name= "O quebra-gelo",
	episode= {
		[1]= "A escada já está embaixo antes de você bater. Na lousa ao lado da cozinha está o seu último boletim, de agosto. Ninguém apagou.",
		[2]= "Há quarenta e um pratos, e mais um. Depois uma cabine com porta, e alguma coisa zumbindo debaixo do chão, sempre igual, a noite toda.",
		[3]= [["Ao sul de Kem um homem lê receitas toda tarde às seis, devagar, para dar tempo de anotar. O que fazer quando não se tem ovos ele nunca diz."]],
		[4]= [["Em Olonets estão procurando um dentista. Deixam entrar qualquer um, de dia e com as mãos à vista."]],
		[5]= [["A tecla do leste manda a letra dela e espera. Você escuta e espera. Um dos dois vai ter de começar."]],
		[6]= "A tripulação sai na próxima maré cheia, para ver se existe em algum lugar um porto com luzes. A caneca deixam para você. Da margem, você lhes diz de onde vem o vento.",
	},
	choice= {
		[1]= "Dar dois peixes à cozinha e passar a noite",
		[2]= "Perguntar a Zoia o que ela ouve",
		[3]= "Desembarcar",
		[4]= "Perguntar por que há vapor nas caldeiras",
	},
},
}
