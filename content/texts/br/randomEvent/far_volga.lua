return {
buoy_keeper= {
	name= "A guardiã das boias",
	episode= {
		[1]= "Uma velha acende as boias. Há sete anos não passa barco, mas o banco de areia, diz ela, continua no lugar. Os braços já não a levam até a última boia.",
		[2]= [[A corrente arrasta você, e só na terceira tentativa você chega à boia. Ela escreve "Todas acesas" no livro e pergunta que nome anotar.]],
		[3]= "Ela cheira as velas e corta cada uma em três. Em troca, você ganha o caniço do marido, que ele também nunca pagou.",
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
		[1]= "Um homem de quepe de marinheiro se seca junto a uma fogueira. Conta que descia o rio de noite, numa barcaça com quarenta almas, e de repente viu boias acesas. Ninguém acredita.",
		[2]= "Ele faz você repetir isso para cada passageiro, depois procura algo na sacola. Não conseguiram convencer a velha a vir junto: não havia quem assumisse o trecho dela.",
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
		[2]= "Revisar o rolamento",
		[3]= "Fazer o turno da égua",
		[4]= "Seguir caminho",
	},
},
proof_shooter= {
	name= "O tiro de prova",
	episode= {
		[1]= "Um armeiro da fábrica de Ijevsk amarrou um rifle caseiro a uma bétula. Roubaram o barbante do gatilho. Ele tem três dedos na mão direita e dá valor a eles.",
		[2]= [[O ferrolho voa por onde estaria uma cabeça. "Ótimo", diz ele. "Então não é esse aço." Dos cartuchos, por ora, ele não precisa.]],
		[3]= "O cano aguenta. O armeiro grava nele a marca do inspetor e paga a você pela tabela da fábrica, com adicional de periculosidade.",
		[4]= "O zumbido demora a passar. As ataduras ele tinha à mão, já desembrulhadas.",
	},
	choice= {
		[1]= "Dar-lhe barbante",
		[2]= "Puxar o gatilho você mesmo",
		[3]= "Sair de perto",
	},
},
hauling_gang= {
	name= "Tração",
	episode= {
		[1]= [[Doze pessoas puxam um vagão pelos trilhos. Dois homens armados estão sentados no teto. Um dos que puxam diz, de cabeça baixa: "Não se meta. É só até o outono."]],
		[2]= [[Ninguém tira a correia. "A dívida é da aldeia", explica a mesma voz. "Agora vão cobrar lá." O vagão leva farinha.]],
		[3]= "Os guardas desamarram para você um professor de química. Ele se senta junto aos trilhos e fica vendo como o vagão pesa mais para os outros.",
		[4]= "O vagão despenca da ponte que é uma beleza. No papel, os doze agora estão mortos, e vão embora se apresentando uns aos outros com nomes novos.",
		[5]= "Os guardas não se opõem. No alto da subida, alguém enfia torradas no seu bolso, depressa demais para você ver quem.",
		[6]= "Das árvores, você olha para trás. A turma continua puxando, sozinha.",
	},
	choice= {
		[1]= "Intervir mesmo assim",
		[2]= "Pagar pelo mais fraco",
		[3]= "Ajudar a puxar até o alto",
		[4]= "Deixar o vagão passar",
		[5]= "Ajudá-los a simular um desastre",
		[6]= "Pegar farinha e ir embora",
	},
},
haulers_soap= {
	name= "O saboeiro",
	episode= {
		[1]= "Fervem sabão à beira da estrada. O homem da pá olha para você por muito tempo, depois afasta a gola: uma velha marca de correia atravessa o ombro.",
		[2]= "A água escorre de você cinza, depois normal. A sua roupa volta lavada e cerzida. Do vagão, ninguém fala.",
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
		[1]= "O vigia bate em cada abóbora e escuta, depois encosta nela um contador Geiger. As quietas vão para a esquerda; as outras, para a direita. O monte da direita é maior, e de noite vêm javalis comer dele.",
		[2]= "Ele encosta o contador Geiger no javali, suspira e aponta para a direita. A você ele paga com abóboras da esquerda.",
		[3]= [[A abóbora da direita é bem mais doce. "Todos dizem isso", concorda o vigia.]],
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
		[1]= [[Num desvio há um vagão de bagagem. Cada mala tem a etiqueta: "Devolver na chegada". Uma, com fecho de segredo, está amarrada com uma corda de pular.]],
		[2]= [[O relógio está numa meia, a meia dentro de uma boneca. Por cima, um bilhete: "Se você achou isto, a culpa é nossa, demoramos demais para arrumar as malas."]],
		[3]= "Os donos tiveram vinte minutos, e todos levaram o mesmo: agasalho, sabão e as chaves de casa.",
		[4]= "Trezentos e doze sobrenomes. O seu não está. Você confere de novo e não consegue decidir se isso é bom.",
	},
	choice= {
		[1]= "Descobrir o segredo",
		[2]= "Arrombar todas",
		[3]= "Ler cada etiqueta",
	},
},
two_continents= {
	name= "O obelisco",
	episode= {
		[1]= [[De um lado do poste está escrito "Europa"; do outro, "Ásia". Junto dele mora um homem que cobra imposto: algo de que você não precise mais.]],
		[2]= [["Fez bem, lá a hora é outra mesmo." Ele o leva a um galpão e manda escolher entre aquilo de que os outros não precisavam.]],
		[3]= "Ele acende o cigarro na Europa e bate a cinza na Ásia. O café que você recebe foi deixado por alguém que voltava e queria enfim dormir.",
		[4]= [["Isso passa", diz ele, e levanta a cancela.]],
	},
	choice= {
		[1]= "Entregar um relógio",
		[2]= "Entregar tabaco",
		[3]= "Dizer que precisa de tudo",
	},
},
}
