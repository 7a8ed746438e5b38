return {
queen_hive= {
	name= "A rainha",
	episode= {
		[1]= "O morro está revestido de cera do pé ao topo. Num raio de um dia de caminhada, a taiga está pelada. Na entrada, as sentinelas estão em formação.",
		[2]= "Uma galeria desce. Nos alvéolos dormem larvas e, num deles, preso em algo transparente, há um homem de traje de proteção com uma prancheta. Uma abelha-mãe ocupa a passagem inteira.",
		[3]= [[Um salão quente como um estábulo. A rainha dorme. No tórax dela, já encravada na quitina, há uma etiqueta: "Progresso. Espécime 1".]],
		[4]= "O zumbido para. Você nem tinha percebido que o ouvia havia duzentos quilômetros.",
	},
	choice= {
		[1]= "Forçar a entrada",
		[2]= "Forçar a entrada",
		[3]= "Voltar quando estiver pronto",
		[4]= "Esquecer o caminho",
		[5]= "Passar por cima dela",
		[6]= "Passar por cima dela",
		[7]= "Acordá-la",
		[8]= "Acordá-la",
	},
},
bee_line= {
	name= "A estrada das abelhas",
	episode= {
		[1]= "Abelhas voam sobre uma clareira em duas faixas, carregadas para o leste, vazias para o oeste. O capim embaixo está pegajoso.",
		[2]= "Da crista se vê um morro amarelo. Todas as estradas do céu se encontram ali. Você o marca no mapa.",
		[3]= "Cada abelha leva um litro de mel. O trânsito lá em cima não para.",
		[4]= "As abelhas perseguem você até um riacho e voltam para a faixa.",
	},
	choice= {
		[1]= "Descobrir para onde vai a carga",
		[2]= "Derrubar as retardatárias",
		[3]= "Esperar nas moitas",
	},
},
marked_stash= {
	name= "O esconderijo de alguém",
	episode= {
		[1]= "Tudo bate: três marcas nos troncos, uma pedra e, sob a grama, a tampa de um latão de leite. Da tampa sai para o capim uma linha de pesca.",
		[2]= [[Na ponta da linha há uma granada. No latão há provisões para um, e um bilhete: "Se você não for eu, bom apetite".]],
		[3]= "Um clique, um chiado, silêncio. O detonador umedeceu. No latão, está tudo seco.",
		[4]= "A linha escapa. Você tem tempo de se jogar no chão; o latão, não. Sobrou uma lata inteira.",
	},
	choice= {
		[1]= "Seguir a linha e cortá-la",
		[2]= "Puxar a tampa com corda, de trás da pedra",
		[3]= "Segurar a linha com um dedo",
		[4]= "Deixar para outro dia",
	},
},
dead_walker= {
	name= "Um viajante",
	episode= {
		[1]= "Ele se sentou ao pé do barranco para trocar as meias, e ali ficou. Uma bota está fora do pé. No cano dela há algo branco.",
		[2]= "Um mapa num papel de embrulhar chá: um riacho, três árvores, uma cruz. Faltava a ele meio dia até a cruz.",
		[3]= "Você verifica se a sua própria bota não aperta, e toma o cuidado de não se sentar.",
		[4]= "Havia uma faca embaixo dele. O papel da bota você guarda; a bota, põe junto dele.",
	},
	choice= {
		[1]= "Tirar o papel",
		[2]= "Enterrá-lo primeiro",
		[3]= "Deixá-lo em paz",
		[4]= "Copiar a cruz no seu mapa",
		[5]= "Pôr de volta",
	},
},
wolf_in_trap= {
	name= "A armadilha",
	episode= {
		[1]= "O lobo está há dias na armadilha; a terra em volta dele está gasta num círculo perfeito. O bicho já não puxa. Só olha para as suas mãos.",
		[2]= "O lobo se afasta em três patas e olha para trás. Tem a orelha esquerda rasgada. Parece que também está gravando a sua cara.",
		[3]= "O lobo atravessa o seu braço com os dentes, não por maldade, mas porque dói. Depois solta. Uma das orelhas está rasgada.",
		[4]= "O lobo não desvia os olhos. Não pesa mais que um casaco de pele vazio.",
	},
	choice= {
		[1]= "Jogar carne e abrir os ferros enquanto ele come",
		[2]= "Abrir os ferros assim mesmo",
		[3]= "Acabar com ele",
		[4]= "Armadilha alheia, assunto alheio",
	},
},
bog_lorry= {
	name= "Um teto no brejo",
	episode= {
		[1]= [[O canto de um furgão desponta entre as lentilhas-d'água, com as letras "PÃ". Está a dez passos, do outro lado do que parece um gramado.]],
		[2]= "Pão ali nunca houve. Há bancos ao longo das laterais, e a porta não tem maçaneta por dentro. Na cabine, debaixo d'água, há uma caixa de ferro.",
		[3]= [[Cartuchos na graxa, ataduras em papel encerado. A guia diz: "Carga: 12 itens".]],
		[4]= "A terceira touceira não é touceira. Meia hora depois você se arrasta para a margem, e é a mesma margem.",
	},
	choice= {
		[1]= "Fazer uma passarela",
		[2]= "Pular de touceira em touceira",
		[3]= "O pão deve estar encharcado mesmo",
		[4]= "Mergulhar",
		[5]= "Voltar para terra firme",
	},
},
bandit_picket= {
	name= "O vigia",
	episode= {
		[1]= "Um rapaz de capote grande demais se aquece junto a um tambor com fogo. Ele leva o apito na boca para não perdê-lo. Atrás do muro se ouvem os outros.",
		[2]= "Nem todos vieram; alguns decidiram que não tinham ouvido.",
		[3]= [[Ele escorrega pela parede e fecha os olhos. "Eu nunca estive aqui", resmunga sem tirar o apito da boca.]],
		[4]= "Ele ronca, e o apito toca sozinho.",
	},
	choice= {
		[1]= "Deixar que apite",
		[2]= "Oferecer cigarros a ele",
		[3]= "Esperar que ele cochile",
		[4]= "Ir embora",
		[5]= "Ficar e lutar",
		[6]= "Fugir",
	},
},
}
