return {
buoy_keeper= {
	name= "A guardiã das boias",
	episode= {
		[1]= "Uma velha acende as boias. Há sete anos não passa barco, mas o banco de areia, diz ela, não foi a lugar nenhum. Os braços já não a levam até a mais distante.",
		[2]= [[A corrente o arrasta, e você acerta na terceira tentativa. Ela escreve "Todas acesas" no livro e pergunta como anotar você.]],
		[3]= "Ela cheira as velas e corta cada uma em três. Em troca você ganha a vara do marido; ele também nunca pagou por ela.",
		[4]= [["Eu sei", diz ela, e protege o fósforo com a mão.]],
	},
	choice= {
		[1]= "Pegar os remos",
		[2]= "Deixar-lhe umas velas",
		[3]= "Dizer que não vem ninguém",
	},
},
barge_skipper= {
	name= "O barqueiro do Volga",
	episode= {
		[1]= "Um homem de quepe fluvial se seca junto a uma fogueira. Conta que descia de noite uma barcaça com quarenta almas, e de repente viu boias. Ninguém acredita.",
		[2]= "Ele o faz repetir isso a cada um, depois remexe no saco. Não conseguiram convencê-la a vir junto: não havia quem assumisse o trecho dela.",
		[3]= "Na versão dele, as luzes se acenderam sozinhas. Uma mulher com um bebê faz o sinal da cruz. Talvez precisem que seja assim.",
	},
	choice= {
		[1]= "Descrever a velha",
		[2]= "Ouvi-lo em silêncio",
	},
},
nodding_pump= {
	name= "A bomba de petróleo",
	episode= {
		[1]= "Uma bomba de petróleo balança a cabeça no meio de um campo, girada por uma égua cega. O dono destila diesel num latão de leite e reclama do rolamento.",
		[2]= "O rangido para, e a égua também: ela se guiava por ele. O dono enche um galão para você e vai andando ao lado dela, rangendo.",
		[3]= "A égua passa quatro horas no capim. Você repara que ela também pasta em círculo.",
	},
	choice= {
		[2]= "Desmontar o rolamento",
		[3]= "Fazer um turno pela égua",
		[4]= "Seguir caminho",
	},
},
proof_shooter= {
	name= "O tiro de prova",
	episode= {
		[1]= "Um armeiro da fábrica de Ijevsk amarrou um rifle caseiro a uma bétula. Roubaram o barbante do gatilho. Ele tem três dedos na mão direita e dá valor a eles.",
		[2]= [[O ferrolho voa por onde estaria uma cabeça. "Ótimo", diz ele. "Então não é esse aço." Dos cartuchos, por ora, não precisa.]],
		[3]= "O cano aguenta. Ele grava nele a marca do inspetor e lhe paga a tarifa da fábrica, com adicional de periculosidade.",
		[4]= "O zumbido demora a passar. As ataduras ele tinha à mão, já desembrulhadas.",
	},
	choice= {
		[1]= "Dar-lhe barbante",
		[2]= "Puxar você mesmo",
		[3]= "Ir para bem longe",
	},
},
hauling_gang= {
	name= "Tração",
	episode= {
		[1]= [[Doze pessoas puxam um vagão pelos trilhos. Dois homens armados estão sentados no teto. Um dos que puxam diz, de cabeça baixa: "Não faça isso. Só falta até o outono."]],
		[2]= [[Ninguém tira a correia. "A dívida é da aldeia", explica a mesma voz. "Agora vão para lá." O vagão leva farinha.]],
		[3]= "Desamarram para você um professor de química. Ele se senta no aterro e olha como ficou mais pesado para os outros.",
		[4]= "O vagão cai da ponte, uma beleza. No papel, os doze agora estão mortos, e vão embora se apresentando de novo.",
		[5]= "Os guardas não se opõem. No alto, alguém enfia torradas no seu bolso, depressa demais para você ver quem.",
		[6]= "Das árvores, você olha para trás. Continuam puxando, sozinhos.",
	},
	choice= {
		[1]= "Intervir mesmo assim",
		[2]= "Comprar o mais fraco",
		[3]= "Pegar uma correia até o alto",
		[4]= "Deixar o vagão passar",
		[5]= "Ajudá-los a simular um desastre",
		[6]= "Pegar farinha e ir embora",
	},
},
haulers_soap= {
	name= "O saboeiro",
	episode= {
		[1]= "Fervem sabão à beira da estrada. O homem da pá olha você por muito tempo, depois puxa o colarinho: uma velha marca de correia atravessa o ombro.",
		[2]= "A água escorre de você cinza, depois normal. A sua roupa volta lavada e cerzida. No vagão não se fala.",
		[3]= [["Do sabão sobra glicerina", diz ele, e o leva ao galpão do fundo. Pede que você pise macio.]],
	},
	choice= {
		[1]= "Ficar para o banho",
		[2]= "Perguntar o que mais ele ferve",
	},
},
melon_watch= {
	name= "O campo de abóboras",
	episode= {
		[1]= "O vigia bate em cada abóbora e escuta, depois encosta um contador. As quietas vão para a esquerda; as outras, para a direita. O monte da direita é maior, e de noite vêm javalis comer nele.",
		[2]= "Ele encosta o contador no javali, suspira e aponta para a direita. A você, paga da esquerda.",
		[3]= [[É nitidamente mais doce. "Todos dizem isso", concorda o vigia.]],
	},
	choice= {
		[2]= "Vigiar com ele",
		[3]= "Comer do monte da direita",
		[4]= "Seguir caminho",
	},
},
luggage_van= {
	name= "O vagão de bagagem",
	episode= {
		[1]= [[Num desvio há um vagão de bagagem. Cada mala tem a etiqueta: "Devolver na chegada". Uma, com fecho de números, está amarrada com uma corda de pular.]],
		[2]= [[O relógio está numa meia, a meia dentro de uma boneca. Por cima, um bilhete: "Se você achou isto, a culpa é nossa, demoramos demais para arrumar as malas."]],
		[3]= "Tiveram vinte minutos, e todos levaram o mesmo: agasalho, sabão e as chaves de casa.",
		[4]= "Trezentos e doze sobrenomes. O seu não está. Você confere de novo e não consegue decidir se isso é bom.",
	},
	choice= {
		[1]= "Decifrar os números",
		[2]= "Arrombar todas",
		[3]= "Ler cada etiqueta",
	},
},
two_continents= {
	name= "O obelisco",
	episode= {
		[1]= [[De um lado do poste está escrito "Europa"; do outro, "Ásia". Junto dele mora um homem que cobra imposto: algo de que você não precise mais.]],
		[2]= [["Muito bem, lá a hora é outra mesmo." Ele o leva a um galpão e manda escolher entre aquilo de que os outros não precisavam.]],
		[3]= "Ele acende o cigarro na Europa e bate a cinza na Ásia. O café foi deixado por alguém que voltava e queria enfim dormir.",
		[4]= [["Isso passa", diz ele, e levanta a cancela.]],
	},
	choice= {
		[1]= "Entregar um relógio",
		[2]= "Entregar tabaco",
		[3]= "Dizer que precisa de tudo",
	},
},
}
