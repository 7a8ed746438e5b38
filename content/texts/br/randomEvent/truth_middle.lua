return {
truth_window= {
	name= "Uma janela para a praça",
	episode= {
		[1]= [[A busca foi minuciosa; abriram até a bola de futebol. Há um tripé na janela. Na cozinha, uma fila de latas: "Arroz", "Farinha", "Bicarbonato", "Não mexa, Liússia".]],
		[2]= "Sob o assoalho há umas economias, um relógio e cartas que não são de Liússia. Filme, não. Esse tempo todo, Vária está parada na cozinha, olhando as latas.",
		[3]= [["Todas as outras eles abriram, esta não. Ué, está escrito para não mexer." Sob a tampa há papel preto e, no papel, um rolo. Você segura a mão dela bem a tempo: o filme não foi revelado.]],
		[4]= "Levaram todos os produtos químicos. Sobrou a carteirinha de um cineclube de Moscou e um recibo: armário número seis, pago por dez anos.",
	},
	choice= {
		[1]= "Bater nas paredes e no chão",
		[2]= "Perguntar a Vária onde ela esconderia",
		[3]= "Ir até ela",
		[4]= "Procurar produtos químicos",
	},
},
truth_club= {
	name= "O cineclube",
	episode= {
		[1]= "Na sala, umas vinte pessoas olham para uma tela vazia. De pé ao lado, um velho conta uma comédia, plano por plano. Riem por antecipação. Os armários ficam do outro lado da sala, e na porta uns rapazes fortes cobram entrada.",
		[2]= "Vária nunca foi ao cinema. Senta muito reta e fecha os olhos na parte que dá medo. Depois diz que a atriz era bonita.",
		[3]= "Você conta a aurora boreal, o único filme de que se lembra. Não tem enredo, mas pedem de novo a parte verde.",
		[4]= "A plateia se vira e faz psiu. O velho espera com paciência e recomeça o rolo.",
		[5]= [[Um tanque, dois envelopes e três garrafas de água limpa. Na porta, um lembrete: "Pôr o filme. Revelar. Fixar. Enxaguar. Sem pressa."]],
	},
	choice= {
		[1]= "Comprar duas entradas",
		[2]= "Oferecer um filme seu",
		[3]= "Entrar sem pagar",
		[4]= "Abrir o armário seis",
	},
},
truth_ignat= {
	name= "Ignat",
	episode= {
		[1]= "O ferreiro olha o filme contra a luz, sem pegar na mão. No último quadro, para de mastigar.",
		[2]= [["É minha. 'Progresso', diz ali. Doze portas, encomenda especial, ganhei até diploma. Eu bem que perguntei por que só tinha maçaneta por fora. Disseram que era para bichos."]],
		[3]= [["Uma chave serve em todas, e eu me lembro dela. Mas não tenho onde forjar. Os motoqueiros levaram minha bigorna por uma dívida. Nem usam: quebram nozes em cima."]],
	},
	choice= {
		[1]= "A marca na porta é sua",
		[2]= "Preciso abrir essas portas",
	},
},
truth_anvil= {
	name= "O pátio dos motoqueiros",
	episode= {
		[1]= "A bigorna está no meio do pátio, entre cascas de noz. O chefe explica que dívida é sagrada, e que entrega a bigorna a quem conseguir carregá-la. Pesa tanto quanto dois homens. Muitos já tentaram; é o teatro deles.",
		[2]= "Os que sobraram carregam a bigorna no sidecar por conta própria e perguntam onde entregar.",
		[3]= "Vária leva para a frente o cano que ficou atrás. Já fora do portão, o chefe grita que o trato era carregar. Os homens dele o mandam calar: querem ver como você se vira na ladeira.",
		[4]= "Fazia dois anos que o chefe ouvia o motor falhar e achava que era assim mesmo. A bigorna chega com escolta.",
	},
	choice= {
		[1]= "Resolver de outro jeito",
		[2]= "Rolar sobre canos, trocando-os",
		[3]= "Dizer que o motor do chefe falha",
	},
},
truth_key= {
	name= "A chave",
	episode= {
		[1]= [[Ignat limpa a bigorna com a manga. "Vá para o fole. Ou vá se deitar, eu me arranjo."]],
		[2]= "A chave leva uma hora. Depois ele continua e forja maçanetas, doze, e não explica. Uma delas, depois de pensar, ele bate até virar faca para você.",
		[3]= "Dormindo, você o ouve martelar por muito mais tempo do que pede uma chave.",
		[4]= [["A primeira porta eu mesmo pus, perto de Arzamas. O resto foi de trem. A forja é sua quando precisar. E quando abrir uma delas, não feche."]],
	},
	choice= {
		[1]= "Ir para o fole",
		[2]= "Ir dormir",
		[3]= "Perguntar aonde foram as portas",
		[4]= "Pendurar a chave no pescoço",
	},
},
truth_first_door= {
	name= "Filial nº 1",
	episode= {
		[1]= "A chave gira como em manteiga. Atrás da porta há um dormitório de cem camas de quartel, com etiquetas de nome. Por dentro, a porta foi polida por mãos até brilhar.",
		[2]= [[As prateleiras estão vazias. Num prego, uma guia de remessa: quarenta caixotes, de trem, para Kazan. Por cima, a lápis-tinta: "Não chegou. Ruslan." No armário da defesa civil, tudo conforme a lista.]],
		[3]= [[Vária lê as etiquetas, você escreve. Em noventa e oito está marcado "partiu". Em dois, "apto", e as camas deles foram alongadas meio metro.]],
		[4]= "Um traje e um pote de fumaça. Onde há portas assim, os dois vão servir. Pela primeira vez em sete anos, uma corrente de ar mexe os cobertores.",
	},
	choice= {
		[1]= "Ir à sala dos registros",
		[2]= "Copiar os nomes das etiquetas",
		[3]= "Pegar o que há e calçar a porta",
	},
},
truth_ruslan= {
	name= "O trem de Ruslan",
	episode= {
		[1]= "A locomotiva é forrada de chapa de telhado, e há roupa secando no tênder. Levam você ao vagão-restaurante. O dono, com túnica de chefe de trem, toma chá num copo com suporte de metal.",
		[2]= [["Bons caixotes, aqueles. Nos levaram até Kanach e de volta. Não fique branco. Meu foguista lê tudo antes de jogar no fogo. E não consegue esquecer, é o mal dele."]],
		[3]= [["Ele só fala com o trem andando. E estamos parados desde a primavera, rachou o injetor. No depósito tem outro. Mandei três homens. Voltaram todos, mas sem o injetor, e meio depressa."]],
	},
	choice= {
		[1]= "Perguntar pelos quarenta caixotes",
		[2]= "Me deixe falar com ele",
	},
},
truth_depot= {
	name= "O depósito ferroviário",
	episode= {
		[1]= "O injetor está onde devia, numa locomotiva junto à parede do fundo. Na cabine, deitada, uma fêmea de lince do tamanho de um bezerro. Debaixo da barriga dela, algo mia.",
		[2]= "São três filhotes. Vária os recolhe na saia sem uma palavra e os leva até o trem. As porcas do injetor você solta sozinho.",
		[3]= "Você tem quinze minutos e seis porcas emperradas. Um filhote passa esse tempo comendo o seu cadarço. No portão, você e a mãe se esgueiram um pelo outro como vizinhos num corredor.",
	},
	choice= {
		[1]= "Atirar primeiro",
		[2]= "Deixar carne no portão",
		[3]= "Esperar na vala de inspeção até ela ir caçar",
	},
},
truth_stoker= {
	name= "O foguista",
	episode= {
		[1]= "A locomotiva parte para um teste. O foguista joga uma pazada de carvão e começa, em voz monótona, pelo grau de sigilo e o número da cópia. São quarenta caixotes, e o trecho é curto.",
		[2]= [["Nove-K. Portadores, dois; familiares, quinhentos e seis. Observação: a propriedade passa aos filhos. Preservar as crianças. Destino, ver caixote quarenta e um." O foguista joga outra pazada. "Quarenta e um não havia."]],
		[3]= [["Projeto Têmpera. Objetivo: um soldado à prova de radiação. Veículo: um vírus. Perda prevista, ver caixote quarenta e um." O foguista joga outra pazada. "Os trens, a mesma coisa. Era para preservar as crianças, disso eu me lembro."]],
		[4]= [["Astrakhan, a faculdade de medicina, lá era a matriz", diz Ruslan. "Escute, mecânico. Como você recebe? Posso pagar em cartuchos. Ou posso ficar devendo, mas disso eu não gosto."]],
		[5]= "Ele conta os cartuchos, com alguns de quebra, e fica visivelmente mais alegre. Estão quites.",
		[6]= "Ele faz careta, pega um furador e picota para você um bilhete de cartão. O destino fica em branco.",
	},
	choice= {
		[1]= "O trem 9-K",
		[2]= "Como começou",
		[3]= "Onde está o resto?",
		[4]= "Em cartuchos",
		[5]= "Fique me devendo",
	},
},
truth_barge= {
	name= "A barcaça",
	episode= {
		[1]= "Num banco de areia há uma barcaça com uma horta no convés. Aqui vivem os que, na praça, foram mandados para a esquerda. Rebocaram todos até o meio do Volga e jogaram âncora. Sobraram onze.",
		[2]= [["Então foi por sua causa", diz uma mulher, e você reconhece a balconista da mercearia da sua rua. Ela o olha por muito tempo. "Como você está magro. Sente e coma."]],
		[3]= [["De passagem", concorda uma mulher, e você reconhece a balconista da mercearia da sua rua. "Na nossa rua havia um assim. Nunca acabou de pintar a varanda." Ela larga a tigela com força.]],
		[4]= [["Os seus foram para a direita. Os Chachkov iam para a esquerda, só que a sua Nina disse: são meus pais. Ele olhou para ela, viu muito bem como era, e anotou. Homem educado, de óculos. Vetlúguin."]],
		[5]= "Por sete anos eles tiraram água a balde, em turnos. Nessa noite, ninguém consegue dormir com o silêncio.",
		[6]= [["Se chegar lá, diga a ele que estamos aqui", grita ela quando você já vai longe. "Para ele corrigir a lista."]],
	},
	choice= {
		[1]= "Dizer quem você é",
		[2]= "Dizer que está de passagem",
		[3]= "Perguntar pelos seus",
		[4]= "Refazer a bomba d'água deles",
		[5]= "Agradecer e partir",
	},
},
truth_vivarium= {
	name= "O biotério",
	episode= {
		[1]= "O passe do arquivo está no pescoço do porteiro, e o porteiro está deitado no meio do biotério. Entre as jaulas anda um lobo negro de flanco raspado. Anda em oito, do tamanho de uma jaula que não existe mais.",
		[2]= [[Na coleira há um número e um nome, posto à mão: "Carvão". O porteiro, como bom porteiro, anotou o código do arquivo no passe.]],
		[3]= "Ao ver o traje, o lobo se deita e oferece o flanco raspado. Você pega o passe. O traje arrebenta na costura assim que você sai. Vária deixa a porta aberta.",
	},
	choice= {
		[1]= "Entrar",
		[2]= "Jogar o pote de fumaça e entrar",
		[3]= "Vestir o traje do instituto",
		[4]= "Soltar quem está xingando atrás da porta lateral",
	},
},
truth_crate= {
	name= "O caixote quarenta e um",
	episode= {
		[1]= "O caixote está junto à saída; não coube no caminhão. Em cima, uma ordem de quatorze de agosto. Não foi vazamento. Soltaram o vírus em doze cidades de propósito, como vacina, para dar tempo antes da guerra.",
		[2]= "Esperavam que morresse um em setenta; foi para esses que imprimiram os formulários. Você acha a tabela original e o resumo para o ministério. Ao datilografar, alguém trocou duas colunas.",
		[3]= [[Um notou. Quatro memorandos, o último à mão: "Parem com isto. Spiridónov, pesquisador júnior." Despacho: "Demitir". O destino dos trens foi recortado a navalha. Quem assinava a gasolina era um motorista, Fédia, de uma garagem depois de Orsk.]],
		[4]= "Duas folhas. Você as dobra em quatro. Vária pergunta de quem foi a culpa, e você diz que a datilógrafa estava com pressa.",
		[5]= "O caixote queima bem; Ruslan tinha razão. Você ferve uma chaleira em cima. Pela primeira vez em muitos dias, dorme sem fazer contas.",
	},
	choice= {
		[1]= "Continuar lendo",
		[2]= "Ver se alguém notou",
		[3]= "Levar as duas tabelas",
		[4]= "Queimar o caixote",
	},
},
truth_fedya= {
	name= "Fédia",
	episode= {
		[1]= [[Um par de botas sai de baixo de um jipe. "Dirigi para eles", diz uma voz. "Antes e depois. Primeiro professores, depois farinha. Aí olhei na carroceria, na volta, e pedi demissão. Em movimento."]],
		[2]= [[Ele desliza para fora no carrinho. "Cinco pessoas. Dormindo, cobertinhas. Soltei todas junto a um poço e joguei o caminhão no barranco. O seu Spiridónov eu conheço, levo as compras dele. Levaria, se tivesse caixa de transferência. Está naquele barranco."]],
		[3]= [["Meu boné ficou no banco", diz Fédia, e desliza de volta para baixo do jipe. "Não tenho coragem."]],
	},
	choice= {
		[1]= "O que havia na carroceria?",
		[2]= "Por que você mesmo não busca?",
	},
},
truth_gully= {
	name= "O barranco",
	episode= {
		[1]= "Um caminhão sem faróis está deitado de lado. Na carroceria há seis leitos com correias, e as correias são forradas de flanela. Dois homens armados, sentados no chassi, já desparafusam o que você veio buscar.",
		[2]= [[Na cabine há um boné e uma folha de viagem: "Ida: farinha, 20 sacos. Volta: 5." Não diz cinco o quê. A farinha era para o povoado de Stepnói.]],
		[3]= "Você tira para eles os dois eixos, o guincho e o tanque. Em troca, fica combinado que a caixa de transferência é sua.",
		[4]= "Vária bate o pó do boné no joelho e o leva separado da ferragem.",
		[5]= "Você encosta a porta. Que um motorista continue constando como morto neste barranco.",
	},
	choice= {
		[1]= "Expulsar os dois",
		[2]= "Trocar por bebida",
		[3]= "Dizer que giram para o lado errado",
		[4]= "Olhar na cabine",
		[5]= "Pegar o boné",
		[6]= "Deixar o boné",
	},
},
truth_jeep= {
	name= "A caixa de transferência",
	episode= {
		[1]= "A dois, vocês a montam numa noite. Fédia liga o motor, escuta e desliga. Depois passa um bom tempo limpando as mãos.",
		[2]= [[Ele vira o forro do boné. Ali há cinco nomes. "Eu achava que tinha esquecido", diz. "E me lembrava certo o tempo todo." E traz rolando para você todos os tambores de gasolina que tem.]],
		[3]= [["Perto de Ufa, numa cabana. Agora é Spiridon, o eremita. Leve o jipe; pelo visto eu não dirijo mais. Só que quatro homens andaram perguntando por ele. Disseram que era visita."]],
	},
	choice= {
		[1]= "Dar o boné a ele",
		[2]= "Perguntar onde está Spiridónov",
		[3]= "Pegar as chaves",
	},
},
}
