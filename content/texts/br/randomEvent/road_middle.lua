return {
hut_reckoning= {
	name= "Sem dedos",
	episode= {
		[1]= [[Junto a uma fogueira, um homem segura a caneca entre os pulsos. "Cheguei à cabana, e lá nem um fósforo", diz ele, sem raiva. "Você vem do norte? Viu quem andava por lá?"]],
		[2]= [[Ele sopra a água quente por muito tempo. "Rache lenha para mim", diz. "Agora ficou difícil."]],
		[3]= "Ele divide a sopa de peixe. Pede que você mesmo sirva, e do fundo.",
		[4]= [[Ele diz "chega" quando a pilha está mais alta que você. Não diz mais nada.]],
	},
	choice= {
		[1]= "Dizer que foi você",
		[2]= "Dizer que não viu",
		[3]= [[Rachar até ele dizer "chega"]],
		[4]= "Ir embora",
	},
},
sailor_ferry= {
	name= "A balsa",
	episode= {
		[1]= "Uma balsa pintada de cinza de navio de guerra cruza um riacho. O balseiro de jaqueta da marinha está bronzeado, e você demora a reconhecê-lo. Ele o reconhece na hora.",
		[2]= [["Três homens vivem vindo cortar o meu cabo. Não posso largar a balsa."]],
		[3]= "Macarrão à marinheira, com cogumelos. Ele já sabe com quais.",
		[4]= "Ele lhe faz um elogio diante da tripulação. A tripulação é uma cabra.",
	},
	choice= {
		[1]= "Perguntar como vai o serviço",
		[2]= "Ficar para o jantar",
		[3]= "Esperar nas moitas, junto ao cabo",
	},
},
traffic_warden= {
	name= "O posto de trânsito",
	episode= {
		[1]= [[Um apito. Um sargento de luvas brancas desce de uma guarita de vidro. "Isso é infração. Andar pela esquerda." Na guarita, alguém ajeita uma metralhadora.]],
		[2]= "Ele bate continência e aconselha, a meia-voz, que você não durma na próxima aldeia.",
		[3]= [[Ele folheia um livrinho e fica vermelho de alegria. "O primeiro em sete anos", grita para cima. "Kólia, ele conhece as regras."]],
		[4]= "Três horas sobre a preferência nos cruzamentos. A guarita é quentinha, e perguntas, só no fim.",
	},
	choice= {
		[1]= "Acertar ali mesmo",
		[2]= "Dizer que pedestre anda de frente para os carros",
		[3]= "Aceitar a palestra",
	},
},
road_wedding= {
	name= "O casamento",
	episode= {
		[1]= "Uma atadura, esticada de um lado a outro da estrada, faz as vezes de fita. O casamento precisa de uma testemunha, e tem de ser de fora: aqui todos são parentes. O noivo olha o chão; a noiva, você.",
		[2]= [[Gritam "Está amargo!", para pedir o beijo, e está mesmo: aqui a pinga é de sorva.]],
		[3]= [["Eu quero", diz ela. "Pergunte a ele." O noivo diz que também quer, só que as botas são emprestadas e apertam.]],
		[4]= "O sabão passa de mão em mão para ser cheirado. Preparam para você uma trouxa digna de inspetor.",
	},
	choice= {
		[1]= "Assinar e sentar à mesa",
		[2]= "Perguntar à noiva se ela quer",
		[3]= "Dar-lhes uma barra de sabão",
		[4]= "Desejar-lhes felicidade",
	},
},
namesake= {
	name= "A testemunha",
	episode= {
		[1]= [[Alguém acena de uma carroça de colonos. É a noiva, com um embrulho. "Demos a ele o nome da sua assinatura. Só que não deu para ler." O embrulho está quente e respira depressa.]],
		[2]= "Você corta a dose em oito, num espelhinho. Dali a pouco ele berra. O nome dele, afinal, é Mec.",
		[3]= "A febre cede, sozinha ou por causa dos panos. Esse tempo todo o marido conserta uma roda boa.",
		[4]= "O povoado fica a dois dias. Eles agradecem e tocam o cavalo.",
	},
	choice= {
		[1]= "Dar-lhes penicilina",
		[2]= "Velar com eles, trocando panos úmidos",
		[3]= "Indicar-lhes um povoado",
	},
},
thief_chase= {
	name= "A perseguição",
	episode= {
		[1]= [[Um rapaz passa correndo com um saco e mergulha numa manilha. Atrás vêm três homens de forcado. "Levou as nossas sementes. Para que lado?"]],
		[2]= "Os três não batem muito no rapaz; estão poupando as forças. Amarram o saco de novo e o carregam juntos, como um ferido.",
		[3]= [[O rapaz sai rastejando. "A gente também é aldeia", diz. "Também tem de semear."]],
		[4]= "Ninguém agradece. A semente vai brotar em dois lugares.",
		[5]= "O rapaz despeja a semente, contando os punhados em voz alta.",
	},
	choice= {
		[1]= "Apontar a manilha",
		[2]= "Apontar o mato",
		[3]= "Separar metade e levar aos três",
		[4]= "Cobrar uma parte pelo silêncio",
	},
},
tinker_cart= {
	name= "O funileiro",
	episode= {
		[1]= "A carroça se ouve a um quilômetro: está toda coberta de panelas. O dono é meio surdo e mostra os preços nos dedos. Uma roda de trás bambeia.",
		[2]= "A carroça anda mais silenciosa. Ele olha em volta, inquieto, e pendura mais uma panela.",
		[3]= "No alto ele explica as panelas. Ninguém arma tocaia para tanto barulho. Acham que é um exército.",
	},
	choice= {
		[3]= "Alinhar a roda",
		[4]= "Empurrar a carroça morro acima",
		[5]= "Cada um para o seu lado",
	},
},
racer_wire= {
	name= "O arame",
	episode= {
		[1]= [[Um arame está esticado na rodovia, à altura da garganta. Duas mulheres esperam na vala. Ao longe estalam motores. "Atiraram na nossa vaca", diz a mais velha. "De passagem. Por nada."]],
		[2]= "As mulheres tiram as botas dos mortos e as experimentam em silêncio. A vaca, isso não devolve.",
		[3]= "Passa uma moto com sidecar, a errada. Há crianças nela. A mulher mais nova se senta no chão.",
		[4]= "Os motores se aproximam, e então um para. Você não se vira.",
	},
	choice= {
		[1]= "Deitar ao lado delas",
		[2]= "Tirar o arame",
		[3]= "Sair pelo campo",
	},
},
film_van= {
	name= "O cinema ambulante",
	episode= {
		[1]= "Na lateral de um furgão há um lençol e, diante dele, vinte pessoas. O projecionista tem um rolo de uma comédia, o segundo de nove. Não há quem gire o dínamo.",
		[2]= "Por dez minutos, gente come num restaurante. A plateia olha os pratos. Depois se descobre que só você viu o filme inteiro.",
		[3]= "Casam-se, e pronto? As pessoas saem caladas. Aqui tinham quatro finais, todos melhores.",
		[4]= "Os espectadores discutem longamente o final. O projecionista divide a bilheteria: amanhã eles voltam.",
	},
	choice= {
		[1]= "Girar o dínamo",
		[2]= "Dar gasolina para o motor",
		[3]= "Seguir caminho",
		[4]= "Contar como acaba",
		[5]= "Dizer que esqueceu",
	},
},
cash_van= {
	name= "O carro-forte",
	episode= {
		[1]= "Um carro-forte do Banco do Estado está tombado na vala. A porta foi golpeada, queimada e, a julgar pela cratera, explodida. A fechadura está intacta.",
		[2]= "Onze sacos de dinheiro. Embaixo está o que valia o trabalho: a cartucheira do guarda.",
		[3]= "O assoalho enferrujou de lado a lado, e ninguém pensou nisso. Notas de cem acendem bem o fogo.",
		[4]= [[Atrás do quebra-sol há cigarros e um bilhete: "Comprar pão. Pegar emprestado até o pagamento."]],
	},
	choice= {
		[1]= "Decifrar o código",
		[2]= "Tentar por baixo",
		[3]= "Olhar na cabine",
	},
},
wall_day= {
	name= "Margem contra margem",
	episode= {
		[1]= [[Dois povoados estão frente a frente num vau, em mangas de camisa. Brigam aqui todo domingo, desde o tempo dos czares. Falta um homem nesta margem. "Só punhos", diz um velho, e estende um cesto para as facas.]],
		[2]= [[O velho pensa. "Um ganso", diz ele. "Ou a irmã de alguém. Em quem caiu não se bate, e bicho pode entrar. Não há regra contra, porque ninguém nunca pensou nisso."]],
		[3]= "A outra margem se senta na água para esfriar. Devolvem as suas facas, com o cabo para a frente, e lhe dão uma torta de maçã. No domingo que vem contam com você.",
		[4]= "Onze paletós, ainda quentes, com fumo em cada bolso. Você devolve cada um ao dono certo. Um deles conta os botões, fica com vergonha e divide o fumo.",
		[5]= [[Quando só você resta de pé nesta margem, o velho bate numa frigideira. "Chega. Ele segurou a ala esquerda inteira." Quem traz a torta é a outra margem.]],
	},
	choice= {
		[1]= "Pôr as armas no cesto",
		[2]= "Perguntar o motivo",
		[3]= "Oferecer-se para segurar os paletós",
		[4]= "Atravessar mais abaixo",
	},
},
bear_pit= {
	name= "A cova do urso",
	episode= {
		[1]= "Bandidos cercaram uma ravina com cabeceiras de cama. No meio há uma jaula com um urso, e na cama mais próxima estão as apostas: cartuchos, um relógio, uma muleta. Só falta alguém contra quem soltá-lo.",
		[2]= "Você deixa a jaula aberta e vira as costas, como se faz quando alguém troca de roupa. Quando acaba de juntar as apostas, não há ninguém na ravina.",
		[3]= "Na orelha do urso há uma plaquinha de latão: Circo Estatal, nº 4. A plaquinha você enterra. O resto é pesado demais.",
		[4]= "Os bandidos soltam um cachorro contra o urso. Ele se senta, e o cachorro também. Pelas regras da casa é empate, e o empate fica com a casa.",
		[5]= "Os bandidos empurram para dentro um homem que não pôde pagar. Ele fala baixinho com o urso um bom tempo, e ninguém se atreve a interromper. Só você tinha apostado nisso.",
	},
	choice= {
		[1]= "Pular as camas",
		[2]= "Apostar dez cartuchos que ninguém se machuca",
		[3]= "Dar a volta",
	},
},
}
