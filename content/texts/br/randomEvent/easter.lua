return {
easter_nest= {
	name= "Um ninho",
	episode= {
		[1]= "O salgueiro da estrada está coberto de brotos cinza. Embaixo há um ninho trançado de capim e fita de gravador e, no ninho, algo colorido demais para um mato.",
		[2]= "Dois ovos vermelhos, cozidos e ainda quentes. As pegadas em volta são de lebre. Você resolve não pensar nisso.",
		[3]= "Um é verde, o outro, branco: alguém ficou sem tempo. Ao lado há um vidro vazio de antisséptico.",
		[4]= "O ovo foi pintado com capricho, em três cores: um rio, uma ponte, um trem na ponte. A ponte está inteira.",
	},
	choice= {
		[1]= "Afastar os galhos",
	},
},
easter_roosters= {
	name= "A guarda",
	episode= {
		[1]= "Na granja, os galos estão em círculo, virados para fora. No meio há ovos azuis. Faz sete anos que não há galinha aqui. Os galos não fazem ideia de onde os ovos vieram, e não vão entregá-los.",
		[2]= "As penas demoram a assentar. Os ovos estão inteiros. Na briga toda ninguém pisou neles, nem você, nem os galos.",
		[3]= [[A guarda resiste o quanto pode, e então debanda toda de uma vez. Você pega um ovo. Os galos só sabem contar até "tem" e "não tem".]],
	},
	choice= {
		[1]= "Romper o círculo",
		[2]= "Jogar milho para eles",
	},
},
easter_painter= {
	name= "Cera e alfinete",
	episode= {
		[1]= [[Num banco, uma velha desenha num ovo com alfinete e cera. "Hoje ninguém sabe a data da Páscoa, então eu festejo quinze dias, para garantir. Só que acabou a tinta. Se eu tivesse um ovo vermelho, um verde e um azul, tirava da casca."]],
		[2]= [[Ela pinta, olhando para você de vez em quando. Sai uma estrada, em volta do ovo inteiro, com um homenzinho em cima. "Não tem fim, me desculpe. É o formato."]],
		[3]= [[Pela horta ela lhe dá uma semente pintadinha. "Plante em estufa. Desde a guerra, já nascem tingidos. Mas eu ainda pinto os meus, senão que festa seria?"]],
	},
	choice= {
		[1]= "Dar três ovos a ela",
		[2]= "Cavar a horta dela",
	},
},
easter_hen= {
	name= "A galinha carijó",
	episode= {
		[1]= "Uma galinha carijó está sentada na mesa de uma casa vazia. Debaixo dela há um ovo de ouro e, ao lado, um martelo, um formão e uma morsa quebrada. Desse ovo nunca vai nascer nada, e ela parece desconfiar.",
		[2]= "Você põe ao lado dela um ovo comum. Ela olha com um olho, depois com o outro, e muda de lugar. O de ouro rola até a beira da mesa, e você chega antes do rato.",
		[3]= "Uma hora depois, um ratinho passa correndo, bate no ovo com o rabo, e tudo acontece como manda a história. A galinha suspira e bota dois comuns para você.",
	},
	choice= {
		[1]= "Oferecer um ovo comum",
		[2]= "Sentar e olhar",
	},
},
easter_graves= {
	name= "Dia de visita",
	episode= {
		[1]= [[O cemitério foi arrumado. Há um ovo em cada túmulo, até nos que têm número em vez de nome. No portão, a giz: "Viajante, sirva-se, é para isso que estão aí."]],
		[2]= "Você pega três e lê em voz alta três nomes. Parece que é assim que se faz.",
		[3]= "Um túmulo, bem junto à cerca, foi esquecido. Você põe ali o seu ovo e fica sentado ao lado, no sol, até as botas secarem.",
	},
	choice= {
		[1]= "Pegar uns e lembrar os mortos",
		[2]= "Deixar um dos seus",
	},
},
easter_tapping= {
	name= "Bater ovos",
	episode= {
		[1]= [[De baixo do balcão sai um ovo verde, que leva uma lustrada com o pano. "Ponta com ponta. Quem rachar, entrega. O meu não é de madeira, isso foi no ano passado."]],
		[2]= "O ovo verde racha. Comem o que você trouxe, para ter certeza de que não é de madeira, e lhe dão o reserva.",
		[3]= "O seu ovo racha. Descascam, põem sal e, pensando melhor, dão metade ao rapaz que lava os pratos.",
	},
	choice= {
		[1]= "Apostar um vermelho",
	},
},
}
