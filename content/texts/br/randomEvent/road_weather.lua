return {
ice_lorry= {
	name= "Sob o gelo",
	episode= {
		[1]= "O gelo é transparente, e embaixo dele há um caminhão. Os caixotes da carroceria estão a um metro de profundidade. Em cima da cabine o gelo é mais escuro, e estala.",
		[2]= "O caixote sobe com dificuldade. A carga, no fim das contas, era peixe em lata. A caminho de um lago.",
		[3]= "O seu braço fica dormente na segunda lata. O motorista olha através do vidro, sem censura.",
		[4]= "O gelo fino ia mais longe do que você pensava. A roupa endurece antes que você chegue correndo à margem.",
	},
	choice= {
		[1]= "Amarrar-se e cortar pelo lado",
		[2]= "Quebrar onde é fino",
		[3]= "Seguir caminho",
	},
},
fir_by_road= {
	name= "A árvore",
	episode= {
		[1]= [[Um pinheiro da beira da estrada está enfeitado com cápsulas de bala e tampas. Ao lado, um homem de barba de algodão bate os pés de frio. "Estão trazendo a minha filha", diz ele. "E ela me reconhece pelas botas. Me ajude."]],
		[2]= "Ela tem cinco anos, diz o versinho até o fim e espera. No saco que deram a você há uma cenoura só.",
		[3]= [["Por que o Vovô Gelo está chorando?" "Está derretendo", diz o pai.]],
		[4]= "Cenoura era o que ela tinha pedido. Você não tem pressa de tirar a barba.",
	},
	choice= {
		[1]= "Pôr a barba",
		[2]= "Dizer que não saberia fazer",
		[3]= "Juntar um pouco do seu açúcar",
		[4]= "Entregar a cenoura",
	},
},
shared_roof= {
	name= "Debaixo da ponte",
	episode= {
		[1]= [[Você foge do aguaceiro para debaixo de uma ponte. Já há ali um homem de espingarda serrada, claramente um salteador. Chão seco, só há para dois. "Até a chuva passar", diz ele.]],
		[2]= "Ele ensinava marcenaria. Passa uma hora, e nenhum dos dois põe a mão para fora para ver se ainda chove.",
		[3]= "A chuva afrouxa. Ele suspira e assobia para os amigos.",
		[4]= "Recomeça a garoar. Mais cinco minutos, e teria bastado.",
	},
	choice= {
		[1]= "Oferecer um cigarro a ele",
		[2]= "Ficar em silêncio",
		[3]= "Melhor se molhar",
		[4]= "Lutar",
		[5]= "Fugir",
	},
},
ball_lightning= {
	name= "A bola",
	episode= {
		[1]= "Depois de um trovão, uma bola brilhante do tamanho de um punho pinga de um fio. Flutua até você contra o vento, interessada no ferro da sua mochila.",
		[2]= "A bola dá uma volta em você como uma freguesa e vai embora. O seu cabelo demora a baixar.",
		[3]= "Um estouro. Você está caído numa poça, e uma das botas está de pé sozinha.",
		[4]= "A bola vai atrás como um filhote de cachorro. Na areia fica um bolo de vidro.",
	},
	choice= {
		[1]= "Prender a respiração",
		[2]= "Jogar uma sucata para o lado",
	},
},
sun_struck= {
	name= "A vidraça",
	episode= {
		[1]= "Debaixo do calor, um homem leva nas costas uma vidraça inteira. Há nove dias que a carrega, para a mulher. Parou de suar, e já não diz coisa com coisa.",
		[2]= "A sombra ele cede à vidraça. Há sete anos a janela deles é uma bexiga de boi, e a mulher gosta de ver quem vem.",
		[3]= [[A vidraça chega inteira. A mulher olha para vocês dois através do vidro, ainda por colocar, e diz: "Estão vindo."]],
		[4]= [[Bem no portão você torce o pé. Ele cata o maior pedaço. "Serve para o postigo", diz.]],
	},
	choice= {
		[1]= "Dar-lhe água e sentá-lo à sombra",
		[2]= "Carregar a vidraça para ele",
		[3]= "Abrir caminho",
	},
},
mushroom_lady= {
	name= "A catadora de cogumelos",
	episode= {
		[1]= [[Uma velha espalhou cogumelos num xale, em dois montes. "Estes são de antes da guerra, e estes são os novos. Os novos eu mesma não provei, mas é preciso saber." Ela olha para você com esperança.]],
		[2]= "Ela observa as suas pupilas por meia hora, depois dá um nó no xale: comestível.",
		[3]= [["Ah-há", diz ela. O remédio já está pronto.]],
		[4]= "Você tira dois venenosos do monte de antes da guerra. Ela os come há quarenta anos, e se ofende.",
	},
	choice= {
		[1]= "Provar um novo",
		[2]= "Separar o monte você mesmo",
		[4]= "Alegar problemas de estômago",
	},
},
ski_track= {
	name= "A trilha de esqui",
	episode= {
		[1]= [[Uma trilha de esqui serpenteia e acaba num homem com um esqui só e uma junta a mais na canela. Ele leva nas costas uma lata. "Fermento", diz ele. "Para o povoado inteiro. Se congelar, não há pão."]],
		[2]= [[O caminho todo ele leva a lata dentro do casaco, e não pergunta "falta muito?", e sim "está quente?".]],
		[3]= "O fermento é posto em cima do fogão e coberto. Saem logo para buscar o homem, mas é longe.",
	},
	choice= {
		[1]= "Fazer um trenó de arrasto",
		[2]= "Carregar os dois",
		[3]= "Levar a lata e mandar gente",
	},
},
baker_summer= {
	name= "O fermento",
	episode= {
		[1]= "Um homem com uma lata vem mancando. A perna soldou torta. Ele leva fermento pelas aldeias, e em toda parte o fermento agora se chama Mecânico: difícil de matar, e nunca diz uma palavra.",
		[2]= "Vocês assam num balde, na beira da estrada. O cheiro traz do mato um homem armado, que entra na fila.",
		[3]= [["Ela avisa o tempo", diz ele, e parte para você a ponta do pão.]],
	},
	choice= {
		[1]= "Pôr uma massa para crescer",
		[2]= "Perguntar como vai a perna",
	},
},
aurora_radio= {
	name= "Recepção",
	episode= {
		[1]= "Um homem de fones está sentado na neve, com a antena amarrada numa pipa. Quando o céu se acende, diz ele, às vezes se ouve o outro lado da Terra. A pilha está acabando.",
		[2]= "Ele lhe dá um dos fones. Uma mulher enumera coisas numa língua desconhecida. Pela voz, é uma receita.",
		[3]= [[Só chiado. "Mas que chiado", diz ele. "Esse não é nosso."]],
	},
	choice= {
		[1]= "Dar-lhe uma pilha",
		[2]= "Esquentar a pilha velha no sovaco",
		[3]= "Não parar de andar",
	},
},
}
