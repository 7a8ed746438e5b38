return {
job_place_stash= {
	name= "Três bétulas",
	episode= {
		[1]= "Três bétulas, uma pedra, dez passos a partir da pedra. A terra já foi cavada antes. O último caixote foi achado, e pelas pessoas erradas.",
		[2]= "Você põe o caixote no buraco antigo. Ninguém procura duas vezes no mesmo lugar, ou pelo menos é o que se diz.",
		[3]= "Você cava outro buraco bem debaixo da pedra e deixa no antigo uma lata vazia. Que achem isso e fiquem satisfeitos.",
	},
	choice= {
		[1]= "Enterrar onde mandaram",
		[2]= "Cavar outro buraco",
	},
},
job_take_stash= {
	name= "O porão",
	episode= {
		[1]= "Da casa só resta o fogão. Pelo desenho, o porão fica à esquerda, mas agora há um abrigo em cima dele e, no abrigo, uma tosse.",
		[2]= "O caixote está inteiro. Uma mulher e duas crianças passaram o inverno um metro acima dele, comendo casca de árvore. Ela observa você limpar a terra da tampa.",
		[3]= "Ela ajuda você a pôr o caixote no ombro.",
		[4]= "Você deixa o caixote para ela e leva só a fotografia que estava em cima. Parece que era isso que o dono queria buscar.",
	},
	choice= {
		[1]= "Descer ao porão",
		[2]= "Levar o caixote",
		[3]= "Deixar para eles",
	},
},
job_camp_supply= {
	name= "A derrubada",
	episode= {
		[1]= "Seis homens estão sentados em volta de uma panela de água fervendo. O encarregado já segura a balança. A guia diz três quilos de sal, mas o saco molhou e parte escorreu.",
		[2]= [[O encarregado escreve "perda de transporte" e assina. Os grãos estão na panela antes de a assinatura secar.]],
		[3]= "O peso bate. O encarregado viu de onde veio a diferença, e põe a primeira tigela na sua frente.",
	},
	choice= {
		[1]= "Entregar como está",
		[2]= "Completar com o seu sal",
	},
},
job_comrade_in_trouble= {
	name= "A cabana do caçador",
	episode= {
		[1]= "A porta da cabana está escorada por dentro. No degrau há uma trouxinha caprichada: uma caneca, uma navalha, um bilhete.",
		[2]= [[Ele está vivo. A perna que a armadilha pegou está preta até o joelho. "Leve as coisas", diz. "Para que minha mulher quer um homem de uma perna só?"]],
		[3]= "Você deixa água e fecha a porta. Dá para ouvir que ele a escora de novo.",
		[4]= "Você o arrasta até a estrada numa padiola, e ele xinga o caminho inteiro. De lá, um carroceiro o leva. O caçador quer a navalha de volta.",
	},
	choice= {
		[1]= "Forçar a porta",
		[2]= "Pegar a trouxinha",
		[3]= "Arrastá-lo até a estrada",
	},
},
job_line_break= {
	name= "A linha partida",
	episode= {
		[1]= "É o fio. Cortaram vinte metros, e neles, ali perto, seca a roupa de alguém. A dona está ao lado, com um forcado de forno.",
		[2]= [[Você tira a roupa, dobra num toco e sobe no poste. Na hora gritam no fone: "Alô! Achamos que vocês é que tinham acabado!"]],
		[3]= "Você emenda com um pedaço do seu arame e deixa o varal dela em paz. Ela promete manter os outros longe dos postes. O forcado é pesado.",
	},
	choice= {
		[1]= "Tomar o fio e emendar",
		[2]= "Usar o seu arame",
	},
},
job_mothers_grave= {
	name= "O cemitério da aldeia",
	episode= {
		[1]= "Quarta fileira a partir do portão, grade azul. O portão está lá.",
		[2]= "Da terceira fileira à sexta há uma cratera com água. Na beira está caído um pedaço de grade azul.",
		[3]= "É verdade que não há mato. Você vai dizer que está tudo limpo, e que o lugar é tranquilo, à beira d'água.",
		[4]= "Você ergue uma cruz na beira e finca o que há da grade. O nome, você risca com um prego. Agora dá para dizer que está de pé.",
	},
	choice= {
		[1]= "Contar as fileiras",
		[2]= "Pensar no que dizer",
		[3]= "Erguer outra cruz",
	},
},
job_silent_halt= {
	name= "A parada",
	episode= {
		[1]= "As chaves do desvio estão engraxadas, e a plataforma, varrida. Na guarita, o fogão está aceso.",
		[2]= "O guarda-linha está deitado sob o capote há três dias. Um menino de uns oito anos mantém o fogo, para que o velho não passe frio. A lanterna, ele pendura o mais alto que consegue.",
		[3]= "Você manda o menino ao povoado com as primeiras carroças. Ele leva a lanterna.",
		[4]= "Ele não quer sair: é o posto dele. Vocês enterram o velho juntos, depois você faz uma escadinha e acerta com os carroceiros o pão. A linha está livre.",
	},
	choice= {
		[1]= "Entrar na guarita",
		[2]= "Mandá-lo para o povoado",
		[3]= "Fazer uma escadinha para ele",
	},
},
job_construction_team= {
	name= "A obra",
	episode= {
		[1]= "A viga está onde estava há uma semana. A turma já almoça em cima dela.",
		[2]= "No fim do turno, a cumeeira está no lugar. O encarregado prega nela um pinheirinho e só então pergunta o seu nome.",
		[3]= "Uma corda e uma roda de carroça viram guincho, e dois homens erguem a viga. Os outros três pedem que você deixe a corda.",
	},
	choice= {
		[1]= "Ser o sexto",
		[2]= "Montar um guincho",
	},
},
job_ambush= {
	name= "O vau",
	episode= {
		[1]= "Os bandidos estão sentados de costas para você, vigiando a estrada. Têm ali um banco, um toldo e, num prego, o horário das carroças.",
		[2]= "O horário está numa letra que você conhece. É a dos preços do bar. Você leva o papel.",
		[3]= "Você abre um desvio até o raso, rio acima. As carroças irão por lá. Os bandidos podem ficar onde estão. Deixaram tudo tão aconchegante.",
	},
	choice= {
		[1]= "Atacar por trás",
		[2]= "Abrir outro caminho",
	},
},
job_bandit_camp= {
	name= "O casarão",
	episode= {
		[1]= "Uma paliçada, fumaça, uma sentinela com um casaco de pele feminino. Já fizeram até um galpão para o tributo.",
		[2]= "No galpão há sacos com a marca de quatro aldeias. A sua ainda não está entre elas. Pelo trato, o que for tomado vai para o povoado.",
		[3]= "Você tranca o galpão e embolsa a chave. O povoado vai ter um bom inverno.",
		[4]= "À noite os aldeões chegam com trenós e carrinhos de mão. Cada um leva só os sacos com a própria marca, e ninguém precisa fiscalizar.",
	},
	choice= {
		[1]= "Dar a resposta",
		[2]= "Trancar para o povoado",
		[3]= "Avisar as aldeias",
	},
},
job_camp_defence= {
	name= "O campo de feno",
	episode= {
		[1]= [[As carroças formam um círculo, e as foices foram montadas com a ponta para cima, como lanças. A mais velha aponta a beira do mato. "Aqueles tocos. De manhã não estavam lá."]],
		[2]= "Quando acaba, ela olha o céu e diz que ainda há orvalho. As foices voltam a ser foices.",
		[3]= "Você mantém as fogueiras acesas e, desta vez, o acampamento inteiro dorme. Quando todos acordam, os tocos já foram procurar um lugar mais escuro.",
	},
	choice= {
		[1]= "Ir até as árvores",
		[2]= "Manter fogueiras enquanto dormem",
	},
},
job_catch_thief= {
	name= "O abrigo cavado",
	episode= {
		[1]= "Do abrigo vem um barulho de pedra batendo em ferro. Esqueceram de roubar a chave.",
		[2]= "O cadeado do cofre saiu. Dentro há vales do povoado inteiro e um bom relógio, penhor de alguém. Dinheiro ali nunca houve.",
		[3]= "Você põe os vales em ordem alfabética. Meio povoado vai cumprimentá-lo com mais frieza.",
		[4]= "Os vales queimam depressa. O relógio funciona. O bar não vai esquecer isso.",
	},
	choice= {
		[1]= "Bater na porta",
		[2]= "Devolver o cofre",
		[3]= "Queimar os vales, levar o relógio (perde o serviço)",
	},
},
job_destroy_lair= {
	name= "A toca",
	episode= {
		[1]= "Junto à manilha há ossos e uma canga roída. Lá no fundo, alguém para de se coçar.",
		[2]= "Você tapa a manilha com pedras. A canga, você encosta numa árvore da trilha. Deve ser de alguém.",
		[3]= "Os lobos saem pela outra ponta, espirrando. A loba vai por último, com um filhote na boca. Por um ano, ninguém vai morar nesse cano.",
	},
	choice= {
		[1]= "Ficar na boca da manilha",
		[2]= "Espantá-los com enxofre",
	},
},
job_reinforcement= {
	name= "O posto avançado",
	episode= {
		[1]= [["Cadê os outros?", pergunta o sargento. Depois faz que sim e chega para lá, para você se deitar. Eles já estão subindo do barranco.]],
		[2]= "O ataque foi repelido. No parapeito há doze capacetes, e três têm homens embaixo. O sargento não dorme desde domingo. Pede que você assine o livro.",
		[3]= [["Chegaram reforços", escreve ele. "Saíram reforços."]],
		[4]= "Os três dormem onde sentaram. Você anda de um lado para o outro no parapeito, mudando um capacete de vez em quando.",
	},
	choice= {
		[1]= "Deitar ao lado dele",
		[2]= "Assinar e ir embora",
		[3]= "Ficar de guarda por eles",
	},
},
job_cover_the_fighter= {
	name= "A caixa-d'água",
	episode= {
		[1]= "Os loucos estão em círculo, de cabeça para trás, esperando. Um trouxe flores para o batedor na torre. Um afia uma pá.",
		[2]= "O batedor desce com pernas que já não sente e apresenta logo o relatório: da torre não se vê nada de interessante.",
		[3]= "Vocês escapam pelo barranco, na fumaça. Atrás sobe um uivo de alegria. O batedor ascendeu, exatamente como eles diziam.",
	},
	choice= {
		[1]= "Atraí-los para você",
		[2]= "Soltar fumaça",
	},
},
job_scientist_rescue= {
	name= "A estação de sementes",
	episode= {
		[1]= "O corredor está coberto de teia até o teto. Da câmara fria vêm batidas: três curtas, três longas, três irritadas.",
		[2]= "A agrônoma passou seis dias entre sacos de trigo selecionado e não comeu um grão. Não consegue ficar de pé. Sem os sacos, não vai.",
		[3]= "Você a carrega até a estrada, ao som de um palavreado que não esperava de uma doutora em ciências. Na mão fechada ela leva uma espiga.",
		[4]= "Onze viagens. A doutora sai por último, conforme as próprias instruções.",
	},
	choice= {
		[1]= "Abrir caminho até a porta",
		[2]= "Carregar só ela",
		[3]= "Carregar também os sacos",
	},
},
job_mill_ants= {
	name= "A estrada das formigas",
	episode= {
		[1]= "A trilha está batida como estrada de carroça. As formigas carregadas vão pela direita, e as vazias, pela esquerda.",
		[2]= "O grão na despensa das formigas está mais bem separado e mais seco do que estava no celeiro. A espingarda ficou à parte, com o resto que não se come.",
		[3]= "A linha de açúcar leva a um depósito de doces queimado. Em oito horas, todo o trânsito foi desviado, sem um só engarrafamento.",
	},
	choice= {
		[1]= "Fechar a estrada",
		[2]= "Desviá-las com açúcar",
	},
},
job_flour_van= {
	name= "O furgão branco",
	episode= {
		[1]= "Os guardas estão jantando. Há luz no furgão, e alguém lê em voz alta, sílaba por sílaba, as instruções do extintor.",
		[2]= [[O menino está ileso. O enfermeiro não levanta as mãos. "O sangue dele dá quarenta doses. Quarenta pessoas. Leve a farinha e diga que não nos alcançou."]],
		[3]= "O menino pergunta se vai ser preciso devolver a farinha. Você diz que isso é com o padrasto dele.",
		[4]= "O furgão parte de luzes apagadas. A farinha é boa, de primeira.",
	},
	choice= {
		[1]= "Interromper o jantar",
		[2]= "Levar o menino para casa",
		[3]= "Pegar a farinha (perde o serviço)",
	},
},
job_winter_poles= {
	name= "A estrada de inverno",
	episode= {
		[1]= "No meio do caminho as balizas viram para o lado da mata. Pelos rastros, foram arrancadas uma a uma e fincadas não muito longe.",
		[2]= [[As balizas levam a uma cabana, passam bem debaixo da janela e voltam para a estrada. "Não preciso de nada", diz uma velha. "É só para ouvir os guizos."]],
		[3]= "Você endireita a estrada. A última baliza, é ela mesma quem entrega.",
		[4]= "Você finca melhor as balizas, onde estão. Aos carroceiros vai dizer que, em linha reta, o gelo abriu.",
	},
	choice= {
		[1]= "Seguir as balizas",
		[2]= "Pôr de volta em linha reta",
		[3]= "Deixar o desvio",
	},
},
}
