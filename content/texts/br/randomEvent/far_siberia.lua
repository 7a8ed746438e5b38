return {
gas_flare= {
	name= "A labareda",
	episode= {
		[1]= "Uma labareda de gás arde sobre o brejo há sete anos. Em volta dela há um anel de verão perpétuo e, no anel, mora gente. O rugido ensurdeceu a todos, e eles falam com as mãos. Mostram a você: a chama baixou.",
		[2]= "A válvula está boa; quem está acabando é o poço. Toda aberta, será como antes, por um inverno. Mais fechada, dura dez anos, mas não para todos os canteiros.",
		[3]= "Jogam você para o alto. Depois todos dançam, sem música e no compasso exato.",
		[4]= "Mostram-lhe muita coisa que dispensa tradução. Só um velho vai rachar lenha.",
	},
	choice= {
		[2]= "Examinar a válvula",
		[3]= "Só se esquentar",
		[4]= "Abrir toda",
		[5]= "Fechar um pouco",
	},
},
cedar_mallet= {
	name= "A colheita de pinhas",
	episode= {
		[1]= "Alguém o cumprimenta, educado, do alto de um cedro. Está lá desde ontem. Embaixo, um urso come os pinhões dele, direto do saco, aos punhados.",
		[2]= [[O homem desce e olha primeiro dentro do saco. "Eu conhecia esse urso fazia três anos", diz. "Sempre deixava metade."]],
		[3]= "O urso vai atrás do pote. O homem desce no formato em que estava sentado, e agradece sem se desdobrar.",
		[4]= "Descobre-se que ele já foi promotor. Quando o urso vai embora, você sabe dele mais do que ele gostaria em terra firme.",
	},
	choice= {
		[1]= "Atacar o urso",
		[2]= "Jogar mel para o lado",
		[3]= "Subir na árvore vizinha e esperar",
		[4]= "Prometer mandar alguém",
	},
},
open_camp= {
	name= "O campo de prisioneiros",
	episode= {
		[1]= "O portão do campo está fora das dobradiças, mas há sentinela na torre e chamada no pátio. Guardas e presos agora são sorteados, todo mês. Senão, dizem, ninguém se levanta do catre.",
		[2]= "Para você sai o corte de árvores. O guarda que o escolta, preso por homicídio, carrega o machado para você o dia inteiro e se esquece de pegá-lo de volta.",
		[3]= "Para você sai a torre. Na sexta hora, você se pega pensando que um deles, lá embaixo, anda do jeito errado. Você desce antes da hora.",
		[4]= "O mais velho se lembra do trem: ficou dois dias no ramal. Os presos jogavam pão por cima do arame, e dos vagões voltavam caramelos. Então havia crianças.",
	},
	choice= {
		[2]= "Sortear um turno",
		[3]= "Fazer chá com o mais velho",
		[4]= "Não se demorar",
	},
},
left_at_halt= {
	name= "Tirado do trem",
	episode= {
		[1]= "Na parada mora um homem com um número no pulso, a lápis-tinta. Toda manhã ele o reforça. Foi tirado do trem com febre, e lhe prometeram lugar no próximo.",
		[2]= "Através da divisória, diz ele, uma mulher contava toda noite a uma menininha como o papai conserta um motor. Na ordem, peça por peça. Nomes ele não ouviu.",
		[3]= "Ele segura o sabão por muito tempo, depois vai até o barril d'água. Quando você parte, ainda está esfregando.",
		[4]= "Ele se lembra. Ela punha o carburador antes da bomba de gasolina. Você disse a ela cem vezes.",
	},
	choice= {
		[1]= "Perguntar pelo vagão de Murmansk",
		[2]= "Deixá-lo em paz",
		[3]= "Dar-lhe sabão",
		[4]= "Pedir que se lembre de tudo",
		[5]= "Dizer que o próximo trem atrasou",
	},
},
man_with_name= {
	name= "Companhia",
	episode= {
		[1]= "Um homem de pulso limpo o alcança. Ele diz o nome completo, com gosto, duas vezes. Decidiu ir a pé até o ponto final e ver que lugar era aquele aonde não o levaram.",
		[2]= "Ele anda devagar e lê cada placa em voz alta. Na bifurcação, lhe dá duas ampolas, entregues no trem para uma emergência. Nunca conseguiu decidir se era esta.",
		[3]= "Você conta o que sabe do ponto final. Ele ouve, depois se lembra de que os repolhos da parada precisam de água.",
	},
	choice= {
		[1]= "Andar juntos um trecho",
		[2]= "Equipá-lo para a volta",
		[3]= "Desejar-lhe boa estrada",
	},
},
bank_tusk= {
	name= "O barranco",
	episode= {
		[1]= "Do barranco que degela saem uma presa e um flanco de lã vermelha. Junto a uma fogueira, dois homens discutem se dá para comer. O cachorro já comeu, e por ora está vivo.",
		[2]= "Tem gosto de bota de feltro guardada em porão. Mas é a única carne do país sem estrôncio.",
		[3]= "A discussão está encerrada. O perdedor dá ao vencedor uma colher, e a você, carvão.",
		[4]= "Na omoplata há uma ponta de sílex. Você fez uma igual na sua primeira primavera, e a sua era pior.",
	},
	choice= {
		[1]= "Ser o primeiro a provar",
		[2]= "Serrar a presa",
		[3]= "Deixar para o cachorro",
	},
},
ant_road= {
	name= "A estrada das formigas",
	episode= {
		[1]= "Uma coluna de formigas cruza a estrada, cada uma do tamanho de um cachorro. Levam agulhas de pinheiro, telhas, uma cabeceira de cama. Depois levam um homem. Está vivo e pede que você não faça barulho: ele vai para aquele lado.",
		[2]= "É só se esfregar com uma formiga morta, e elas carregam a gente até o lixão delas, quarenta quilômetros. O importante é descer antes. Ele lhe joga a formiga reserva.",
		[3]= "Ele se levanta, limpa o pó e pergunta se você sabe quando passam as próximas formigas.",
		[4]= "A última formiga manca e deixa cair a carga. Fica um tempo parada diante dela e segue vazia.",
	},
	choice= {
		[1]= "Comprar o segredo dele",
		[2]= "Resgatá-lo",
		[3]= "Esperar a coluna passar",
	},
},
seed_keeper= {
	name= "A coleção",
	episode= {
		[1]= "Num túnel da estação de melhoramento de plantas mora uma laboratorista, leve como um saco vazio. Atrás dela há quatro mil pacotes de grãos. Ela come casca de árvore. Há três dias uns homens estão parados na entrada.",
		[2]= "Ela lhe entrega as sementes repetidas, mediante recibo. O que um dos mortos leva no cinto não é faca, é uma pazinha de jardim.",
		[3]= "Ela pergunta de que variedade é, e só então come. De barriga cheia, os homens da entrada se mostram capazes de assistir a uma aula.",
		[4]= "Eles querem semear. Ela não libera semente sem ordem. Você escreve a ordem e assina de modo ilegível.",
	},
	choice= {
		[1]= "Expulsá-los",
		[2]= "Dar comida a ela, e a eles",
		[3]= "Ir perguntar o que querem",
		[4]= "Não se meter",
	},
},
pipeline_man= {
	name= "O gasoduto",
	episode= {
		[1]= "Alguém anda de bicicleta dentro do gasoduto vazio; o som leva meia hora para chegar. De uma escotilha sai um comerciante, branco como broto de porão. Não vem à superfície desde Tiumen.",
		[2]= "No cano se ouve tudo. Agora mesmo, por exemplo, lá na frente, algo se arrasta com um monte de pernas. Ele pagaria para que parasse.",
		[3]= "Ele paga, de olhos apertados, e desce aliviado. Por muito tempo ainda se ouve a campainha.",
		[4]= "O arrastar se afasta para o leste. O comerciante calcula na escotilha de quem aquilo vai sair, e conclui que esses, de todo modo, lhe devem dinheiro.",
	},
	choice= {
		[3]= "Perguntar o que ele ouve",
		[4]= "Fechar a escotilha depois dele",
		[5]= "Atrair aquilo para fora",
		[6]= "Jogar uma granada de fumaça",
		[7]= "Aconselhá-lo a ir por cima",
	},
},
forest_midwife= {
	name= "A hora dela",
	episode= {
		[1]= [[Um rapaz sai correndo de um abrigo e agarra a sua manga. A mulher dele entrou em trabalho de parto, e ele foi radioperador a vida inteira. Ao saber que você é mecânico, diz: "Graças a Deus."]],
		[2]= "Uma menina. Você conta os dedos, e o pai confere: cinco em cada. Quando Kátia nasceu, você ficou embaixo da janela e não soube de nada disso.",
		[3]= "A mãe está viva. A caixinha você mesmo faz, atrás do abrigo, empurrando os pregos com as costas do machado para não dar marteladas.",
		[4]= "O último quilômetro você leva a velha nas costas. Acabou tudo bem sem vocês, e ela acha que fizeram tudo errado.",
	},
	choice= {
		[1]= "Lavar as mãos com álcool",
		[2]= "Fazer o que ela mandar",
		[3]= "Correr ao sítio buscar a velha",
		[4]= "Soltar a manga",
	},
},
}
