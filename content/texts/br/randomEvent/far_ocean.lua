return {
blood_van= {
	name= "O posto de coleta",
	episode= {
		[1]= "Um furgão branco na estrada, e uma fila. Um tubo de sangue vale uma ração. Aqueles cuja tira fica azul são convidados a entrar, e a fila os inveja. Você sabe de que cor vai ficar a sua.",
		[2]= "A enfermeira olha a tira, depois você. O guarda já se levanta do degrau.",
		[3]= "A enfermeira demora no microscópio. Você recebe uma segunda ração e o conselho de não fazer planos.",
		[4]= [[Eles ouvem até o fim. "Lá dão comida?", pergunta uma mulher. Você diz que provavelmente sim. A fila anda.]],
		[5]= "A fila não se desfez. As pessoas estão de manga arregaçada e perguntam quem vai atendê-las agora.",
		[6]= [["Defeito", diz a enfermeira ao guarda, e larga a tira no balde. "Outro lote úmido." E, sem erguer os olhos: "Próximo."]],
	},
	choice= {
		[1]= "Dar sangue",
		[2]= "Trocar o tubo",
		[3]= "Contar à fila aonde vai o furgão",
		[4]= "Contornar pelas árvores",
		[5]= "Não se deixar levar",
		[6]= [[Dizer baixinho: "Minha filha está lá"]],
	},
},
runaway_donor= {
	name= "A fugitiva",
	episode= {
		[1]= "Uma moça de camisola do instituto se esconde numa manilha. As dobras dos braços dela parecem dedais. Pelo aterro vêm homens com um cão, sem pressa.",
		[2]= "Quando tudo se acalma, ela diz que lá não batem em ninguém. Há escola, e compota. Só que ela tem dezenove anos e não se lembra de ter tomado chuva.",
		[3]= "O chefe põe um cobertor nela e preenche um recibo para você. A farinha sai na hora; eles sempre trazem um saco.",
		[4]= "Kátia ela não conhece; os menores ficam em outro bloco. Mas alguém lá assobia com dois dedos, de se ouvir no pátio inteiro. Você ensinou isso. Outro qualquer também pode ter ensinado.",
	},
	choice= {
		[1]= "Jogar tabaco no rastro",
		[2]= "Atrair o cão para você",
		[3]= "Enfrentá-los no aterro",
		[4]= "Apontar a manilha",
		[5]= "Passar direto",
		[6]= "Dar roupas a ela",
		[7]= "Desenhar o caminho até onde há gente",
	},
},
donor_village= {
	name= "A vacina",
	episode= {
		[1]= "Toda criança da aldeia tem um arranhão no ombro. Quem faz é uma recém-chegada, com o próprio sangue, de memória. Está queimada de sol, resfriada, e reconhece você primeiro. Uma só não dá conta da região.",
		[2]= "É a mesma agulha, e as mãos dela foram treinadas do mesmo jeito. A diferença é que ela pediu licença.",
		[3]= "Agora um tubo dá para dez. Ela lhe entrega a ampola que trouxe de lá escondida na bochecha.",
		[4]= [["Aqui quem diz quando parar sou eu", responde ela. Pensando melhor, admite que ainda não disse.]],
	},
	choice= {
		[1]= "Arregaçar a manga",
		[2]= "Dar-lhe vidros e reagentes",
		[3]= "Perguntar se valeu a pena fugir",
	},
},
ginseng_mark= {
	name= "A raiz",
	episode= {
		[1]= "Na ravina cresce ginseng, cercado de pauzinhos. Uma marca num cedro diz: achado por fulano em 79, colher em quinze anos. O prazo ainda não venceu, e o dono, pelo jeito, não vem mais.",
		[2]= "A raiz parece um homem dormindo de joelhos dobrados. As sementes você enterra ali mesmo, e faz uma marca nova.",
		[3]= "Metade fica na terra. O resto você mastiga andando. Todos esses anos têm gosto de cenoura.",
		[4]= [["Você é o quarto", diz alguém às suas costas. Um velho baixa o rifle e o convida para jantar. Sobre os três primeiros você não pergunta.]],
		[5]= "Você arranca o mato em volta. Alguns anos não é tanto assim, e um homem pode se atrasar em qualquer lugar.",
	},
	choice= {
		[1]= "Desenterrar fio por fio",
		[2]= "Arrancar",
		[3]= "Endireitar os pauzinhos",
	},
},
salmon_run= {
	name= "A subida",
	episode= {
		[1]= "Os salmões sobem tão cerrados que um remo ficaria em pé. Rio acima caiu uma ponte, e o rio inteiro se bate contra o concreto. Nas margens há ursos sentados, cheios demais para se mexer.",
		[2]= "O rio inteiro parte de uma vez. O urso mais próximo olha a água vazia, depois você, mas não consegue se levantar.",
		[3]= "A brecha tem dois palmos. Os salmões passam de um em um, roçando as suas pernas. Em quatro anos, outros voltam.",
		[4]= "O sal acaba antes que se note diferença no rio.",
		[5]= "Um urso chega para lá, para lhe dar lugar.",
	},
	choice= {
		[1]= "Explodir a barreira",
		[2]= "Abrir uma ponta com as mãos",
		[3]= "Salgar o quanto puder",
		[4]= "Pegar uns dois para o jantar",
	},
},
foreign_boat= {
	name= "Da outra costa",
	episode= {
		[1]= "Há um barco estrangeiro nos seixos. Um homem de laranja faz uma reverência e abre um mapa do mundo. Quase tudo está riscado. Ele aponta o seu país e estende um lápis.",
		[2]= "Você põe pontos de Murmansk em diante, e é preciso apontar o lápis. Ele os conta, se perde e se senta nos seixos.",
		[3]= "Ele olha a cruz, depois você, vivo. Com a borracha, abre uma janelinha onde você está.",
		[4]= "O motor é tão bem-feito que dá vontade de lavar as mãos. O defeito é o de sempre. Cada um xinga na própria língua, e vocês se entendem perfeitamente.",
	},
	choice= {
		[2]= "Marcar todos os que encontrou",
		[3]= "Riscar, para que não venham",
		[4]= "Cuidar do motor dele",
	},
},
crewless_train= {
	name= "O especial",
	episode= {
		[1]= "Numa linha de cruzamento está parada uma locomotiva com um vagão. A cabine está vazia, e os relés estalam sozinhos. A porta do vagão tem cadeado de letras. O sinal, por enquanto, está vermelho.",
		[2]= "Uma geladeira. Bandejas de ampolas, cada uma com o nome de um povoado e o número de crianças. O sinal muda.",
		[3]= "A sinalização acha que a linha está ocupada, e espera. Você leva a unidade reserva e deixa a principal. Ao sair, o trem apita, como manda a regra.",
		[4]= [[Você escreve o sobrenome a carvão, bem grande, e embaixo: "Estou indo". O vagão parte para o leste. Lá alguém há de lavá-lo.]],
		[5]= [[Você pula com o trem já em movimento. Na bandeja está escrito: "Ierofei Pávlovitch, 3".]],
	},
	choice= {
		[1]= "Abrir o vagão",
		[2]= "Pôr os trilhos em curto, com calma",
		[3]= "Escrever o seu sobrenome na lateral",
		[4]= "Sair de perto",
		[5]= "Agarrar uma bandeja",
		[6]= "Fechar bem",
	},
},
smoke_beekeeper= {
	name= "O apicultor",
	episode= {
		[1]= "Um homem de capacete de mergulhador leva uma abelha por uma corda. Ela perdeu uma asa, e as companheiras a expulsaram. Agora elas vêm buscá-la; já se ouve o zumbido.",
		[2]= "Ele anda entre as abelhas caídas e desvira uma por uma. Tinha quarenta colmeias antes da guerra e não sabe ser de outro jeito.",
		[3]= "O enxame passa por cima da fumaça. A abelha limpa as antenas e depois, pensando bem, a sua manga.",
		[4]= "A abelha vai ao encontro das outras por conta própria. Leva um minuto, e em gente não tocam. O homem enrola a corda e não tira o capacete.",
	},
	choice= {
		[2]= "Ficar ao lado dele",
		[3]= "Fazer uma fogueira de fumaça",
		[4]= "Cortar a corda",
		[5]= "Sair da linha de voo",
	},
},
list_clerk= {
	name= "O escriturário",
	episode= {
		[1]= "Um senhor com uma pasta está sentado à beira da estrada. O Progresso o aposentou. Por sete anos ele anotou os nomes, e agora percorre os endereços para pedir desculpas. Até aqui não achou ninguém em casa.",
		[2]= "Ele acha a página na hora. Levanta-se, abotoa o paletó e diz o que preparou. Leva uns vinte segundos. Depois fica ali, de pé.",
		[3]= "Ele acha os óculos, agradece e põe um visto. A sua mão dói até a noite, e de resto nada muda.",
		[4]= [["Um", diz ele, e olha a grossura do livro. Você aconselha que siga a ferrovia até os Urais.]],
		[5]= "O livro, e a indenização dele. A indenização ele pede que você leve; atrapalhou o caminho todo.",
	},
	choice= {
		[1]= "Dar o seu endereço",
		[2]= "Perguntar o que há na pasta",
		[3]= "Guardar para si",
		[4]= "Bater nele",
		[5]= "Dar-lhe torradas para a estrada",
		[6]= "Assinar ao lado do visto",
	},
},
shop_wagon= {
	name= "Mercadorias e peças",
	episode= {
		[1]= [[Na parada está um vagão-armazém com o estribo baixado. O túnel do lago desabou logo atrás dele, ninguém pôde chamá-lo para o inventário, e ele continua fazendo a ronda. "Eu paro onde tem alguém andando." A vendedora aponta os trilhos com o queixo. "Dá para ouvir."]],
		[2]= [["Cartões de racionamento. Corte na linha."]],
		[3]= [["Na balança. Rublos e porcas também: um dia alguém vai para o oeste."]],
		[4]= [["Não posso largar a caldeira", diz o maquinista. Por isso ele conserta em caixas: peças, óleo e o desenho do parafuso que vai sobrar.]],
	},
	choice= {
		[1]= "Ver o que há na prateleira",
		[2]= "Pôr algo na balança",
		[3]= "Perguntar ao maquinista sobre consertos",
	},
},
}
