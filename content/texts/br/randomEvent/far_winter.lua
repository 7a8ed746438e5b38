return {
bell_in_blizzard= {
	name= "A nevasca",
	episode= {
		[1]= "A nevasca vem de uma vez; não se vê a própria mão. Em algum lugar batem num trilho. Um cavalo sem cavaleiro passa, seguro de si, na direção contrária.",
		[2]= "O cavalo o leva a um portão. Uma mulher sai correndo, olha para você, para a sela vazia e, mesmo assim, manda entrar.",
		[3]= "Quem bate no trilho é o dono do cavalo, de perna quebrada. Você o abriga até a gente dele chegar. Ele repete que o cavalo é burro.",
		[4]= "O trilho pende sozinho de um poste, e quem bate é o vento. Você anda em volta do poste até o vento parar.",
		[5]= "Debaixo da neve faz calor e silêncio. Quando você se desenterra, há uma cerca a trinta passos.",
	},
	choice= {
		[1]= "Segurar o rabo do cavalo",
		[2]= "Ir na direção das batidas",
		[3]= "Deitar e se deixar cobrir de neve",
	},
},
ice_convoy= {
	name= "A estrada de gelo",
	episode= {
		[1]= "Um caminhão afundou as rodas de trás no gelo e está ficando preso nele. O motorista queima o estepe, o último. A carga é sal para três povoados.",
		[2]= "O caminhão sai com um pedaço de rio no eixo. O motorista não consegue soltar as mãos do volante e agradece buzinando com a testa.",
		[3]= "O sal come o gelo em uma hora. Lá se vai um terço da carga. O motorista segue mexendo os lábios: está escolhendo um povoado.",
		[4]= "Ele conta a lenha em horas. Vai durar até o próximo caminhão, se houver um.",
	},
	choice= {
		[1]= "Soltar as rodas a machado",
		[2]= "Despejar a carga sob as rodas",
		[3]= "Deixar-lhe lenha",
		[4]= "Seguir antes de congelar também",
	},
},
drivers_word= {
	name= "A fama na estrada",
	episode= {
		[1]= [[Um caminhão desconhecido freia por conta própria. O motorista compara você com um papelzinho no quebra-sol: a sua descrição e as palavras "dar carona". É cópia de cópia.]],
		[2]= "O aquecedor zumbe, a cabine cheira a diesel. Pela primeira vez em muito tempo, você não sonha com nada.",
		[3]= "Ele entrega as peças sem pechinchar. Pelo que sabe, você tirou aquele caminhão do gelo no braço.",
	},
	choice= {
		[1]= "Dormir na cabine enquanto ele conserta",
		[2]= "Pedir peças",
	},
},
frozen_sitter= {
	name= "O homem sentado",
	episode= {
		[1]= "Um homem está sentado à beira da trilha, em mangas de camisa, branco de geada. O casaco de pele está bem dobrado ao lado; no fim, a gente sempre sente calor. A geada dos cílios derreteu um pouquinho.",
		[2]= "Ele volta a si e chora de dor nas mãos. Diz que estava tão bom, e que não vai esquecer isso. Em que sentido, não diz.",
		[3]= "Ele fica rosado, sorri, e morre em quinze minutos. O sangue trocou o coração pela pele. Na estação havia um cartaz sobre isso.",
		[4]= "Em algum momento você percebe que há muito tempo só escuta o próprio coração.",
		[5]= "Você tenta não olhar para os cílios. Podia ter sido o sol.",
	},
	choice= {
		[1]= "Aquecê-lo aos poucos",
		[2]= "Dar-lhe álcool",
		[3]= "Aquecê-lo com o corpo",
		[4]= "Levar o casaco de pele",
	},
},
wolf_escort= {
	name= "A escolta",
	episode= {
		[1]= "Os lobos seguem você desde a manhã, pela sua trilha, que é mais fácil para eles. Quando você para, eles se sentam. A neve adiante fica mais funda.",
		[2]= "Debaixo do pelo, os lobos são só costelas. Você segue sozinho e vive olhando para trás.",
		[3]= "A velha loba se detém diante dos trapos; ela se lembra. Os mais novos não entendem qual é o problema, mas obedecem.",
		[4]= "Depois de pensar, os lobos passam à frente. Agora são eles que abrem a trilha, e você vai atrás. Mais adiante, sobra um pouco de alce para você.",
		[5]= "Os lobos também saem da trilha, à sua direita e à sua esquerda.",
	},
	choice= {
		[1]= "Enfrentá-los enquanto tem forças",
		[2]= "Pendurar trapos numa corda",
		[3]= "Sair da trilha e deixá-los passar",
		[4]= "Ficar de costas para uma árvore",
		[5]= "Subir nela",
	},
},
fish_kill= {
	name= "Falta de ar",
	episode= {
		[1]= "O lago sufoca sob o gelo. Um velho abre buracos sozinho, e neles os peixes ficam de boca para cima, tantos que daria para tirar com uma concha. Ele não tira, e aconselha você a não tirar.",
		[2]= "Quarenta buracos, um feixe de juncos em cada. Os peixes voltam para o fundo. O velho serve a você os do ano passado, pescados honestamente.",
		[3]= "Os peixes não se debatem. O velho desvia de você como de um toco e começa o próximo buraco.",
	},
	choice= {
		[1]= "Quebrar o gelo com um pé de cabra",
		[2]= "Revezar com ele no furador",
		[3]= "Pegar a concha",
		[4]= "Seguir caminho",
	},
},
milk_discs= {
	name= "A feira de inverno",
	episode= {
		[1]= "A mercadoria está exposta num trenó: leite em rodelas, sopa de repolho em rodelas, peixes em pé, como lenha. A mulher serve a machado. Numa das rodelas há uma moeda da sorte, mas ela esqueceu qual.",
		[2]= "A moeda é de ouro, do tempo do czar. Ela diz que queria pôr cinco copeques, mas não tinha mais nenhum.",
		[3]= "Moeda não há, mas há uma folha de louro. Ela diz que isso é sinal de que vem carta.",
		[4]= "Em três horas, o único freguês é uma zibelina. Você lhe vende fiado.",
	},
	choice= {
		[3]= "Pegar uma rodela qualquer",
		[4]= "Cuidar da banca enquanto ela se aquece",
		[5]= "Seguir caminho",
	},
},
steaming_den= {
	name= "O respiradouro",
	episode= {
		[1]= "Sob uma raiz tombada, um buraco solta vapor, e a neve em volta está amarela. Ao lado está um menino com a arma do pai. Em casa são cinco, o cartucho é um só, e ele está ali há um bom tempo.",
		[2]= "Ele atirou quando tudo já tinha acabado, para o céu. Vocês combinam que quem acertou foi ele.",
		[3]= "Ele vai atrás de você, repetindo, o caminho todo, que não teve medo. Quem desarma o cão da espingarda é você; o dedo dele grudou no gatilho.",
		[4]= "Uma lebre cai no laço antes de você partir. O menino calcula quantas lebres vale um urso e decide deixá-lo dormir.",
		[5]= "Você anda um quilômetro, esperando o tiro. Depois de dois, nada ainda.",
	},
	choice= {
		[1]= "Fazer isso por ele",
		[2]= "Dar-lhe conservas e levá-lo embora",
		[3]= "Ensiná-lo a armar laços",
		[4]= "Sair sem barulho",
	},
},
calendar_feud= {
	name= "Que dia é hoje",
	episode= {
		[1]= "O povoado tem dois calendários. De um lado da rua, hoje é Ano-Novo; do outro, daqui a três dias. Por isso não se cumprimentam. Como você é de fora, perguntam a você.",
		[2]= "Sentam você à mesa, ao lado do pinheiro enfeitado. Na janela em frente, crianças olham para o outro lado da rua até serem puxadas.",
		[3]= "Você sabe de cor o livro da estação. Os dois lados, ao que parece, erraram, e por muito. A rua inteira o acompanha até a saída, unida pela primeira vez em cinco anos.",
		[4]= "Ninguém tinha pensado nisso. Fica decidido que os dias do meio também são festa.",
	},
	choice= {
		[1]= "Dizer que é hoje",
		[2]= "Calcular pelo livro da estação",
		[3]= "Propor festejar os dois",
	},
},
}
