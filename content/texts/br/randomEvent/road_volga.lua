return {
chalk_wagon= {
	name= "O vagão de carga",
	episode= {
		[1]= "Num desvio há um só vagão, com a caixa de eixo queimada. Dentro, beliches de três andares. As tábuas estão cobertas de nomes, centenas, até o teto.",
		[2]= "Os nomes que você procura não estão. Embaixo, à altura de uma criança de cinco anos, há um gato de seis patas. Toda criança desenha gato assim. Você sabe que é toda criança.",
		[3]= "As tábuas estão secas. Você as empilha com a escrita para baixo.",
		[4]= "O único lugar que resta é em cima da porta.",
	},
	choice= {
		[1]= "Ler todos",
		[2]= "Fazer lenha dos beliches",
		[3]= "Ficar do lado de fora",
		[4]= "Escrever o seu nome e para onde vai",
		[5]= "Descer",
	},
},
name_collector= {
	name= "A copista",
	episode= {
		[1]= [[Uma mulher leva livros de registro num carrinho de mão. Ela copia os nomes que acha em vagões e paredes. Ao ouvir o seu, vira as páginas. "Em cima da porta, a lápis. O senhor é o primeiro dos meus a ser achado."]],
		[2]= "São mais do que você pensava. Em dois dos nomes ela perde o fôlego, e os liga com um traço por quarenta páginas.",
		[3]= "Ela já escrevia nas entrelinhas. Ao lado do seu nome põe um visto, depois de um momento para lembrar como se faz.",
	},
	choice= {
		[1]= "Ditar todos os que encontrou",
		[2]= "Dar-lhe papel",
	},
},
plough_team= {
	name= "Arando a terra",
	episode= {
		[1]= [[Quatro mulheres puxam um arado. O trator está ali ao lado, na beira do campo, coberto de tapetes. "É bom", dizem. "Só que não pega."]],
		[2]= "O trator espirra e anda. Elas vão ao lado, ainda de correias; por enquanto não têm coragem de tirá-las.",
		[3]= "No último sulco você já sabe que à do meio não se pergunta pelo marido, e que à da esquerda se pode perguntar.",
	},
	choice= {
		[1]= "Sangrar a linha de combustível",
		[2]= "Escutar do que o trator se queixa",
		[3]= "Pegar a quinta correia",
		[4]= "Desejar-lhes boa colheita",
	},
},
mine_goose= {
	name= "O campo",
	episode= {
		[1]= [[Uma placa diz "Minas". Atrás dela há um velho depósito de colcoz, ainda com o cadeado. Junto à placa está sentado um menino. "Uma lata, e eu levo você. Meu irmão me mostrou a trilha." De irmão, nem sinal.]],
		[2]= "Ele o leva em ziguezague, pula e, num ponto, manda não respirar. Na volta se esquece e anda reto.",
		[3]= "Quatro horas de barriga no chão, e nem uma mina. A tinta da placa, reparando bem, está fresca.",
		[4]= [["Na outra ponta", diz ele. "Ao lado da outra placa."]],
	},
	choice= {
		[1]= "Pagar e pisar onde ele pisa",
		[2]= "Ir sozinho, sondando o chão",
		[3]= "Perguntar onde está o irmão",
	},
},
village_court= {
	name= "O julgamento",
	episode= {
		[1]= "Uma aldeia julga o próprio médico. Ele amputou o braço do ferreiro, e o braço talvez sarasse. É constrangedor julgar um dos seus, então pedem a um passante. O ferreiro está ali sentado, vivo.",
		[2]= [["Adocicado", diz o ferreiro depois de um tempo. Ele sabe o que isso quer dizer. É só que não tem com que segurar a tenaz.]],
		[3]= "O médico vai embora com a maleta. Quem o segue com os olhos por mais tempo é uma grávida, na segunda fila.",
		[4]= "Três horas por dia. Ao sair, você ouve da forja marteladas, e xingamentos a duas vozes.",
		[5]= "O ferreiro acha quatro defeitos no seu trabalho. O caso está encerrado.",
	},
	choice= {
		[1]= "Perguntar a que cheirava a ferida",
		[2]= "Expulsar o médico",
		[3]= "Recusar",
		[4]= "Condenar o médico a segurar a tenaz",
		[5]= "Fazer uma tenaz que se prenda ao coto",
	},
},
flour_buyer= {
	name= "O comprador de gente",
	episode= {
		[1]= "Um homem educado, com balança e formulários, pergunta se você esteve doente no outono de oitenta e três. No caminhão dele há sacos de farinha e um banco com correias.",
		[2]= [["Pena", diz ele. "Algum conhecido?" Ele lhe deixa um formulário. O campo do nome está em branco; o resto já está preenchido.]],
		[3]= "Debaixo do banco há uma menina de uns dez anos. Para casa não quer ir: já receberam por ela. Você lhe mostra a estrada da casa da tia.",
		[4]= "Você descreve em detalhes a estrada pelo brejo. Ele agradece e paga um adiantamento.",
	},
	choice= {
		[1]= "Dizer que não",
		[2]= "Dizer a verdade e atacar primeiro",
		[3]= "Mandá-lo a uma aldeia que não existe",
	},
},
buyer_returns= {
	name= "A diferença",
	episode= {
		[1]= [[Um caminhão conhecido, coberto de lama seca até o teto. "O adiantamento", diz o comprador. "Está na minha conta." Os guardas já pularam para o chão.]],
		[2]= "Ele pesa a farinha, preenche um recibo e se anima. Sobre o brejo não pergunta; não consta nos livros dele.",
		[3]= "Na pasta dele há quarenta formulários com nomes. Queimam bem.",
		[4]= "Eles não atiram em você. Os cartuchos também estão na conta dele.",
		[5]= "Atrás do arame há um barracão com quarenta beliches arrumados, e ninguém neles ainda. O miliciano acha o que tem o nome dele e leva o cobertor.",
	},
	choice= {
		[1]= "Devolver a farinha",
		[2]= "Não devolver",
		[3]= "Pular barranco abaixo",
		[4]= "Buscar o miliciano do primeiro formulário e seguir o rastro",
	},
},
library_cart= {
	name= "O homem dos livros",
	episode= {
		[1]= "Um velho alimenta a fogueira com livros, mas antes termina cada um. Lê devagar, e por isso passa frio.",
		[2]= [[Ele escolhe para você uma revista, das próximas a ir para o fogo. "Absolvida", diz.]],
		[3]= "Vocês dão conta de um romance curto e dois contos. O último ele não põe no fogo: senta-se em cima.",
	},
	choice= {
		[1]= "Dar-lhe lenha",
		[2]= "Ler em voz alta, mais depressa",
		[3]= "Não interromper",
	},
},
deserter_tank= {
	name= "A tripulação",
	episode= {
		[1]= [[A torre de um tanque afundado gira, seguindo você. No canhão secam fraldas. "Alto", diz a escotilha. "Tem bateria?"]],
		[2]= [[Lá dentro se acende uma lâmpada, e uma voz de criança diz "Oh". Você é pago com a munição do tanque.]],
		[3]= [["Andorinhas", suspira a escotilha. "Estamos fora de combate até elas voarem. Não conte a ninguém."]],
		[4]= "Há corrente para um lado de um disco. Pelo som, dançam sentados.",
	},
	choice= {
		[1]= "Entregar uma bateria",
		[2]= "Falar do ninho no canhão",
		[3]= "Oferecer-se para girar o gerador",
	},
},
}
