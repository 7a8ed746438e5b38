-- A gente do norte que se levantava com o seu boletim do tempo, e a encomenda dela.
return {
listener_washing= {
	name= "Dia de lavar roupa",
	episode= {
		[1]= [[Uma mulher recolhe a roupa do varal. Você cumprimenta, e o lençol fica a meio caminho do cesto. "Quatro de março de oitenta e seis", diz ela. "Você prometeu tempo seco."]],
		[2]= [[Ela pensa o tempo de dobrar o lençol. "Bom. No fim secou." E dá o lençol a você: branco, ele nunca mais ficou.]],
		[3]= [["Meu marido também fazia assim", diz ela, e põe mais um prato na mesa.]],
		[4]= [[Durante o chá, ela pergunta do tempo de amanhã. "Seco", você diz. Ela faz que sim e deixa o varal vazio.]],
	},
	choice= {
		[1]= "Pedir desculpa",
		[2]= "Pôr a culpa no barômetro",
		[3]= "Levar o cesto para dentro",
	},
},
listener_pupil= {
	name= "Ditado",
	episode= {
		[1]= [[Um menino de uns oito anos está sentado num marco de quilômetro, com um caderno. As letras ele aprendeu com a avó, e os ditados vinham do rádio. Ele mostra uma página: "Vento fraco. Boa visibilidade." As outras são iguais.]],
		[2]= [[Você dita o nome dele, depois o da avó, depois "mingau". De "mingau" ele gosta. "Quantos metros por segundo dá isso?", pergunta.]],
		[3]= [[Há um erro, na palavra "precipitação", em todas as páginas. Ele escreveu como ouviu.]],
	},
	choice= {
		[1]= "Ditar outra coisa",
		[2]= "Procurar erros",
	},
},
listener_bet= {
	name= "A aposta",
	episode= {
		[1]= [[Dois velhos jogam damas num carretel de cabo. Durante sete anos apostaram no tempo do dia seguinte, e toda manhã o juiz era você. Desde agosto ninguém ganha. "E então?", dizem os dois juntos.]],
		[2]= [["Quarenta fósforos", diz um, e o outro conta. Sobra uma caixa para o juiz.]],
		[3]= [["Chuva", repetem eles, e levam o tabuleiro para dentro. Antes do jantar você já sumiu de vista.]],
		[4]= [[Eles ficam muito tempo calados. "Então vai ter de ser damas", diz um, e olha o tabuleiro como se só agora o visse.]],
	},
	choice= {
		[1]= [[Dizer "sol"]],
		[2]= [[Dizer "chuva"]],
		[3]= "Dizer que não sabe mais",
	},
},
listener_grave= {
	name= "O boletim da manhã",
	episode= {
		[1]= [[À beira da estrada há uma cova recente e, em cima, um rádio debaixo de um pote de vidro. Está ligado e chia. Na tábua, embaixo das datas: "Esperava o boletim da manhã. Não desligar."]],
		[2]= [[Você dá o boletim em voz alta, inteiro, com a pressão. Depois diz "câmbio final" e espera um pouco, como sempre esperou.]],
		[3]= "O rádio chia mais alto. Na casa mais próxima, alguém que observava você o tempo todo fecha a cortina.",
		[4]= "As pilhas estão quase no fim; antes de acabar a semana, o rádio se calaria sozinho. Você explica isso a si mesmo até a próxima curva.",
	},
	choice= {
		[1]= "Dar a ele o boletim do tempo",
		[2]= "Pôr pilhas novas",
		[3]= "Levar as pilhas",
	},
},
listener_bridge= {
	name= "O terceiro",
	episode= {
		[1]= [[Um homem com uma espingarda guarda uma pinguela. Você dá bom-dia, e ele suspira. "O terceiro este ano com essa voz. O homem do tempo passa de graça, mentiroso vai pela água. Como começava o boletim?"]],
		[2]= "Quando você chega à visibilidade, ele já tirou o gorro. Dinheiro ele não tem, mas abre a espingarda e lhe dá o que estava nela.",
		[3]= [["O último disse isso também." Ele mexe um pouco a espingarda, na direção da água.]],
		[4]= "A água bate na cintura. Ele vai por cima, pela pinguela, para lhe fazer companhia.",
	},
	choice= {
		[1]= [[Dizer "Bom dia, camaradas"]],
		[2]= [[Dizer "Vento nordeste"]],
		[3]= [[Dizer "Atenção, todas as estações"]],
		[4]= "Ir pela água",
		[5]= "Dar a volta pelo raso",
	},
},
listener_parcel= {
	name= "A vaquinha",
	episode= {
		[1]= [[Um menino numa bicicleta de adulto alcança você. "Para um homem do tempo, você anda depressa", diz, quando recupera o fôlego. Fizeram uma vaquinha, daqui até o litoral. Na garupa vem uma pasta de escola amarrada com corda de varal.]],
		[2]= [[Cada um deu uma coisa. Por cima há uma lista de nomes com a coluna "A devolver". Ela foi riscada com régua.]],
		[3]= [["Obrigado eles não querem", diz o menino. "Querem saber da quinta-feira."]],
		[4]= "Você olha para o céu mais tempo do que precisa. Ele anota na palma da mão e sai pedalando antes que mude.",
		[5]= [["Foi o que eu disse a eles", responde, e escreve na palma da mão: "Variável."]],
	},
	choice= {
		[1]= "Desatar os nós",
		[2]= "Mandar um obrigado",
		[3]= "Dizer como será a quinta-feira",
		[4]= "Dizer que isso não dá para saber",
	},
},
}
