return {
stone_cutter= {
	name= "O entalhador",
	episode= {
		[1]= "Numa velha galeria, um homem entalha lápides de malaquita. As letras são perfeitas, mas ele não sabe ler e as copia de latas. Até agora nenhum freguês reclamou.",
		[2]= [[A primeira lápide diz "Sardinhas"; a segunda, "Qualidade Superior". Ele se cala por muito tempo. "A segunda a gente deixa", diz. "É a minha mãe."]],
		[3]= [[Ele fica vermelho e lhe dá duas pedras de amolar. Nas duas está gravado, lindamente, "Peso líq.".]],
		[4]= "A primeira coisa que ele grava é o próprio nome, e se espanta de ele ser tão curto. Ele lhe dá um broche em que trabalhou três anos, sem saber para quem.",
	},
	choice= {
		[1]= "Ler em voz alta para ele",
		[2]= "Elogiar o trabalho",
		[3]= "Ensinar as letras a ele",
		[4]= "Deixar-lhe um livro escolar",
		[5]= "Deixá-lo assim",
	},
},
ropeway= {
	name= "O teleférico",
	episode= {
		[1]= "Sobre o desfiladeiro pende o teleférico de uma mina. Uma caçamba está parada no meio, e nela aparece o canto de um caixote verde. O freio do guincho emperrou.",
		[2]= [[O caixote traz cargas e uma amostra de minério. No fundo da caçamba está riscado: "Parada não é culpa minha", com data e assinatura.]],
		[3]= "Você só consegue trazer o que cabe dentro do casaco. Depois é preciso endireitar os dedos, um por um.",
		[4]= "O cabo gira nas suas mãos. Lá embaixo há um pinheiro, e você o percorre de cima a baixo.",
	},
	choice= {
		[1]= "Soltar o freio",
		[2]= "Ir com uma corda",
		[3]= "Ir assim mesmo",
		[4]= "Deixar pendurada",
	},
},
closed_river= {
	name= "O rio cercado",
	episode= {
		[1]= [[Ao longo do riacho corre um arame, enferrujado desde os anos cinquenta. Uma mulher enxágua roupa. "Nós tivemos isso antes de vocês", diz. "Ao menos sabemos o que fazer."]],
		[2]= "No caminho ela ensina: não ferva ossos, não colha cogumelos, durma no alto. Em casa lhe dá algo preto para beber. Da turma da escola, só ela está viva, e já era assim antes da guerra.",
		[3]= "Você nunca viu frutinhas tão grandes. Ninguém toca nelas há quarenta anos.",
	},
	choice= {
		[2]= "Levar o cesto até a casa dela",
		[3]= "Cortar pela várzea",
		[4]= "Manter distância do rio",
	},
},
burning_heap= {
	name= "O monte de rejeito",
	episode= {
		[1]= "O monte de rejeito arde por dentro, e no flanco morno há uma horta. A dona anda entre os canteiros sobre tábuas. A cabra dela saiu da tábua e está em cima de uma crosta que começou a soltar fumaça.",
		[2]= "A cabra volta no ritmo dela. Atrás, um pedaço de encosta do tamanho de um quarto afunda. Enchem você de pepinos.",
		[3]= "O seu braço atravessa a crosta até o cotovelo. A cabra sai sozinha, pelas suas costas.",
		[4]= "Ela bate nas suas mãos até acabar. Depois diz que você pode levar carvão, e vai mudar as tábuas de lugar.",
	},
	choice= {
		[1]= "Atraí-la com sal",
		[2]= "Rastejar até a cabra",
		[3]= "Tirar a mulher da beira",
	},
},
numbered_town= {
	name= "A cidade sem nome",
	episode= {
		[1]= "Uma cancela na floresta e, atrás, uma cidade que não está no mapa. Um sargento de uniforme passado traz uma folha de papel. Entrar não pode, mas os moradores juntaram umas perguntas.",
		[2]= "Moscou? Não. Leningrado? Não. Devem esperar a troca da guarda? Ele traça quarenta risquinhos e pede que você assine.",
		[3]= "Ele sai correndo com a folha e se esquece de baixar a cancela. Logo uma banda começa a tocar atrás das árvores. Trazem-lhe a ração de feriado.",
	},
	choice= {
		[1]= "Responder a verdade",
		[2]= "Dizer que as coisas estão melhorando",
		[3]= "Dizer que também não é daqui",
	},
},
physicists_cart= {
	name= "Os colonos",
	episode= {
		[1]= "Um comboio: carroças com rodas de avião, todos os carroceiros de óculos. Um sargento conhecido bate continência. Depois dos seus risquinhos, a cidade desligou o reator e votou.",
		[2]= "Dois doutores em ciências anotam qual lado da semente vai para cima. Pagam com o que têm de sobra.",
		[3]= "Os arreios estão de cabeça para baixo, conforme os cálculos. Os cavalos ficam vendo você ir embora.",
		[4]= [["Onze morreram na estrada", diz o sargento. "Nasceram dois. Lá não nascia ninguém."]],
	},
	choice= {
		[1]= "Mostrar como se semeia",
		[2]= "Atrelar direito os cavalos",
		[3]= "Perguntar se se arrependem",
	},
},
gold_panners= {
	name= "Os garimpeiros",
	episode= {
		[1]= "Uma turma garimpa ouro. Já tem dezesseis quilos, e faz com ele pesos de pesca. O chumbo acabou, e a caça acabou junto.",
		[2]= "Os garimpeiros pesam o seu ouro sem olhar a balança. Já os cartuchos eles contam duas vezes.",
		[3]= "No fim do turno você não sente as mãos. A sua parte vem embrulhada numa folha; a sopa de peixe é servida rigorosamente pela lista.",
		[4]= [["Ué, está dando", diz o encarregado, e mostra a bateia. Está mesmo.]],
	},
	choice= {
		[1]= "Ceder uns cartuchos",
		[2]= "Pegar uma bateia",
		[3]= "Perguntar para que garimpam",
	},
},
tunnel_lamp= {
	name= "O túnel",
	episode= {
		[1]= [[Na boca do túnel há um prego e um aviso: "Deixe a lanterna na outra ponta". Lanterna não há, então o último a passar ia na mesma direção que você.]],
		[2]= "A lanterna está no meio do caminho. Acima dela, no teto, pende um fardo cinza e comprido, de botas. A teia responde à chama com um arrepio.",
		[3]= "No meio do caminho, algo pega de leve no seu gorro e solta. Você não aperta o passo, e é a coisa mais difícil que faz no dia.",
		[4]= "O trilho fica pegajoso. De cima cai um pozinho.",
		[5]= "No fardo há um guarda-linha, ainda quente. Quando acaba de tossir, ele lhe dá a própria lanterna e leva a pública até o prego.",
	},
	choice= {
		[1]= "Acender uma tocha",
		[2]= "Ir tateando pelo trilho",
		[3]= "Ir por cima do morro",
		[4]= "Cortar o fardo e descê-lo",
		[5]= "Passar sem tocar num fio",
		[6]= "Lutar de ouvido",
		[7]= "Correr para a luz",
	},
},
pay_day= {
	name= "Dia de pagamento",
	episode= {
		[1]= "Do escritório da fábrica só resta o cofre, um andar acima, no canto que sobrou. Embaixo está sentado o antigo caixa. Ele se lembra do código, mas não tem o direito de dizer.",
		[2]= "Ele faz careta nos números certos. Dentro estão os salários de outubro, ouro industrial e os cartuchos da guarda. Ele pede que lhe deixe o dinheiro: pode vir gente.",
		[3]= "Rublos giram sobre o terreno baldio. O caixa olha para cima, depois tira as sobremangas de escriturário e pergunta para que lado é o sul.",
		[4]= "O terceiro rascunho do requerimento é aceito. Você ganha um auxílio por necessidade, em moedinhas.",
	},
	choice= {
		[1]= "Girar o disco e olhar a cara dele",
		[2]= "Derrubar o canto com explosivo",
		[3]= "Apresentar um requerimento",
		[4]= "Seguir caminho",
	},
},
}
