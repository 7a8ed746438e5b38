return {
german_start= {
	episode= {
		[1]= [["Tem um alemão na floresta. Eu pego ele todo outono, e toda primavera o desgraçado foge." O velho tenta se sentar e não consegue. "São as pernas. Vá você. Mas vivo, ouviu? Ele se resfria."]],
	},
	choice= {
		[1]= [[Dizer "Sim, senhor"]],
	},
},
german_dugout= {
	name= "O abrigo",
	episode= {
		[1]= "Uma trilha coberta de areia leva ao abrigo. Na entrada está sentado um homem, de mala pronta, olhando o relógio.",
		[2]= [["Sou de Leipzig, vim regular as semeadeiras. No primeiro inverno quiseram me enforcar por causa dos foguetes. Kuzmitch disse: prisioneiro, não. Então sou prisioneiro, e no verão fujo, porque caminhar faz bem a ele." Ele olha para trás de você. "Por que não veio ele mesmo?"]],
		[3]= [[Dieter tira os óculos e limpa as lentes. Depois puxa de baixo do catre uma cadeira com rodas de semeadeira. "Eu estava fazendo para o ano que vem. Vamos depressa."]],
	},
	choice= {
		[1]= [[Dizer "Hände hoch"]],
		[2]= "Contar das pernas do velho",
	},
},
kuzmich= {
	episode= {
		[1]= [["Chegue contra o vento. E leve um cachecol para ele, ele nunca tem cachecol."]],
		[2]= [[Dieter espera do lado de fora. Kuzmitch está deitado de cara para a parede. "Pegou? Bom, então é isso. Redija a rendição. Que ele viva como gente. A minha guerra acabou."]],
		[3]= "Os dois assinam em cima de um banquinho. Kuzmitch pergunta como o alemão se chama, afinal. Depois manda buscar debaixo da cama uma garrafa, guardada desde quarenta e três para a vitória.",
		[4]= [["Mão-furada." Kuzmitch se senta. Chama a cadeira de material capturado e, num minuto, já rola pelo quintal. Na frente dele, curvado e escolhendo o chão mais liso, o alemão foge.]],
		[5]= [[Kuzmitch dorme. Dieter, ao lado, põe um dedo nos lábios. "Agora ele dorme muito. É a paz."]],
		[6]= [["Ontem persegui ele até a sauna. Está enfraquecendo."]],
	},
	choice= {
		[1]= "Redigir a rendição",
		[2]= "Dizer que o alemão fugiu de novo",
	},
},
red_mushrooms_start= {
	episode= {
		[1]= [["Faz dois anos que está tudo limpo. Leite, peixe, tudo. Dizem que a terra sarou, vivem dando maçãs à minha filha." Ele bate com a unha no mostrador. "Me traga uns cogumelos vermelhos da floresta vermelha. Só por formalidade."]],
	},
	choice= {
		[1]= "Ir buscar os cogumelos",
	},
},
red_mushrooms_wood= {
	name= "A floresta vermelha",
	episode= {
		[1]= "Os pinheiros estão de pé, cor de ferrugem, e não apodrecem. Os cogumelos são vermelhos por dentro e por fora, do tamanho de pratos, e nenhum tem bicho. A boca tem gosto de moeda.",
		[2]= "O cogumelo está quente. O dia está frio.",
		[3]= "Você leva o cogumelo na ponta da vara, como um lampião. Quem cruza com você sai da estrada.",
	},
	choice= {
		[1]= "Entrar correndo e colher um",
		[2]= "Pescar um com uma vara",
	},
},
taras= {
	episode= {
		[1]= [["Sem pressa", diz ele. "Quando você vai?"]],
		[2]= [[Ele aproxima a sonda do cogumelo. Silêncio. Ele a encosta direto no chapéu vermelho. "Limpo", diz, e se senta no chão. Lá fora há uma fila com latas de leite.]],
		[3]= "Era só um fiozinho. O aparelho se engasga com os próprios estalos. Até a noite, Tarás já condenou um terço do depósito e dois dos cinco poços. A filha ele mede por último, três vezes. Estala devagar, como com qualquer um.",
		[4]= [[A fila se cala. "Bom, por dois anos comemos feito gente", diz uma velha. Alguém se lembra de que a escola tinha um aparelho igual, e vão buscar. Levantam Tarás do chão.]],
		[5]= "O cogumelo mora numa panela de chumbo. Toda manhã, Tarás ergue a tampa e escuta os estalos como outros escutam passarinhos.",
	},
	choice= {
		[1]= "Abrir o aparelho e achar o defeito",
		[2]= "Abrir a porta e contar à fila",
	},
},
soil_start= {
	episode= {
		[1]= [["A palha fica sete anos no chão e não apodrece. Nesta terra há de tudo, e não há ninguém. O instituto tinha um padrão, um metro cúbico, sob vidro desde 1900. Me traga um punhado. Nem que seja para cheirar."]],
	},
	choice= {
		[1]= "Ir ao instituto",
	},
},
soil_museum= {
	name= "O museu dos solos",
	episode= {
		[1]= [[O cubo está inteiro. A tampa foi empurrada, e o vigia esvazia nele um bule de chá. "Não toque na peça. Dou comida a ela desde 1960. Pus uns moradores, do vaso da seringueira, para a minha pescaria."]],
		[2]= [[Ele revira um torrão. Algo rosado e úmido se encolhe no buraco. Você percebe que não viu nada assim em todos estes campos. "Por quê?", pergunta o vigia. "Lá fora acabaram?"]],
		[3]= "Ele conta trinta minhocas, como troco. Depois pensa melhor e troca duas: são as favoritas.",
		[4]= [[Ele cava em três lugares e cheira a pá. Volta calado. "E eu usava minhocas para pescar", diz, e acha um pote maior.]],
	},
	choice= {
		[1]= "Perguntar que moradores",
		[2]= "Trocar algumas por chá",
		[3]= "Levá-lo para ver um campo",
	},
},
lidia= {
	episode= {
		[1]= [["Primeiro andar, atrás do esquilo empalhado."]],
		[2]= [[Lídia cheira de olhos fechados. Então a terra se mexe na palma da mão. Ela não grita. Diz bem baixinho: "Feche a porta."]],
		[3]= [[Ela põe as trinta minhocas uma a uma, a um palmo de distância. Ficam ali. Depois uma descobre qual ponta é a frente, e desce. "Três dias", diz Lídia.]],
		[4]= [[Uma sentinela com espingarda protege o canteiro contra as gralhas. "É cedo", diz Lídia.]],
		[5]= "Meio povoado está de quatro. Uma palhinha sai do chão, puxada até a metade, e ao lado há um montinho minúsculo, enrolado. O presidente tira o boné.",
		[6]= [["As minhocas avançaram um metro e dez. Eu ponho estaquinhas."]],
	},
	choice= {
		[1]= "Cavar um canteiro para elas",
	},
},
vodka_start= {
	episode= {
		[1]= [["Me arranje vodca. Da oficial, com tampinha de metal. Aqui não me vendem, todos sabem o que eu fui." Ele alisa uma carta no joelho. "Nem uma gota em onze anos. Não vá pensar mal. Ou pense o que quiser."]],
	},
	choice= {
		[1]= "Procurar uma garrafa",
	},
},
grisha= {
	episode= {
		[1]= "Há cinco copos num caixote, lavados até ranger.",
		[2]= [[Ele cobre quatro com pão. "No rebocador Teimoso, juramos que o último beberia pelos outros. Pois o maquinista morreu. E à Tônia eu jurei que nunca mais. E ela morreu." Ele olha o quinto. "Com os vivos a gente conversa."]],
		[3]= [[Ele encara você, depois pega a lista da tripulação e o inscreve como graxeiro. "Então não sou o último, hein?" Quem bebe é você, os cinco copos, e ele conta quem foi cada um.]],
		[4]= [[Ele segura o copo até escurecer. Depois molha um dedo e o passa nos lábios. "Os rapazes vão dizer que eu bebi. A Tônia vai dizer que não conta." O resto vai para o rio Don.]],
		[5]= [["A bomba d'água está funcionando? É do rebocador Teimoso. Não tenha pena dela, ela não ia entender."]],
	},
	choice= {
		[1]= "Pôr a garrafa na mesa",
		[2]= "Pedir para entrar na tripulação",
		[3]= "Sentar com ele e não dizer nada",
	},
},
science_start= {
	episode= {
		[1]= [["Em setenta e nove cometi um erro. De propósito. Um menos no lugar de um mais, e a série inteira não devia explodir. Cento e quarenta ogivas." Ele separa gravetos por comprimento. "Queria só ver se passou. Página quarenta e um."]],
	},
	choice= {
		[1]= "Ir buscar o caderno",
	},
},
science_safe= {
	name= "A seção de cálculo",
	episode= {
		[1]= "A seção tem duas mesas encostadas e um só cabide. O cofre está lacrado com massinha.",
		[2]= [[Página quarenta e um. O menos foi riscado até virar mais, fininho, com a mesma tinta. Há um bilhete preso: "Liova querido, você está cansado. Já corrigi, ninguém viu. Tem sopa na janela. T."]],
		[3]= "Com uma lâmina, no sentido da fibra, como se tira uma rebarba. Dá um bom menos. O bilhete você queima.",
		[4]= "O caderno pesa duzentos gramas. Você troca de mão várias vezes.",
	},
	choice= {
		[1]= "Decifrar o código",
		[2]= "Arrombar por trás",
		[3]= "Tirar o bilhete e raspar o traço",
		[4]= "Deixar como está",
	},
},
lev= {
	episode= {
		[1]= [["Esperei sete anos. Não corra."]],
		[2]= "Ele limpa as mãos no paletó, e limpa de novo.",
		[3]= [["Passou." Ele acaricia a página. "Cento e quarenta cidades. De pé em algum lugar, sem nem desconfiar." Depois franze a testa. "Mas como a Tânia não viu? Ela nunca deixava passar nada. Deve ter entendido." E chora.]],
		[4]= [[Ele lê por muito tempo, e são três linhas. "É que eu nunca contei a ela. Para protegê-la." Depois põe o caderno no fogão e o bilhete no bolso do peito. "Era sopa de ervilha. Eu me lembro desse dia."]],
		[5]= "A todo recém-chegado ele pergunta se há notícias do outro lado do oceano. Deveria haver.",
		[6]= [["Peguei dois alunos. Ensino a conferir o trabalho um do outro. E a perguntar antes de corrigir."]],
	},
	choice= {
		[1]= "Entregar o caderno",
		[2]= "Entregar o caderno e o bilhete",
	},
},
defence_start= {
	episode= {
		[1]= [["Quarenta fuzis, vindos do leste. O conselho decidiu: ninguém passa a ponte, atirar sem aviso." Do outro lado da janela, um pelotão está à toa. "Vai você. Sozinho. Tome uma granada de fumaça."]],
		[2]= [["Tenho um bom binóculo", diz ele quando você sai. "O conselho não tem."]],
	},
	choice= {
		[1]= "Assumir o posto",
	},
},
defence_bridge= {
	name= "O posto da ponte",
	episode= {
		[1]= "Os quarenta vêm em coluna, de fuzil no ombro. Os fuzis foram talhados em ripas de cerca e pintados de fuligem. Na primeira fila, mulheres; na última, crianças. Um quilômetro atrás sobe a poeira daqueles por quem tudo isso foi talhado.",
		[2]= "Todos atravessam sem perder o passo, com medo de cair se o perderem. O último menino lhe entrega o fuzil. Os bandidos chegaram à outra margem.",
		[3]= "Ninguém que tivesse com que atirar passou a ponte. Dá para ler a ordem assim.",
		[4]= [[Quarenta canos despontam da fumaça, fincados no parapeito. Você perde a voz em "segunda metralhadora, acorde". A poeira dá meia-volta.]],
		[5]= "Você arranca a última tábua com as balas passando. Da outra margem explicam, longamente, o que você é.",
	},
	choice= {
		[1]= "Erguer a cancela",
		[2]= "Baixar a cancela",
		[3]= "Acender a fumaça e dar ordens a uma companhia",
		[4]= "Arrancar as tábuas da ponte",
	},
},
rustam= {
	episode= {
		[1]= [["Por que não está no posto?"]],
		[2]= "Ele escreve o relatório e não ergue os olhos. No pátio, quarenta pessoas comem.",
		[3]= [["Os meus teriam obedecido. Eu mesmo os treinei." Ele põe um ponto final. "Você leva uma advertência, por ser de fora. Retire-a com o intendente."]],
		[4]= [[Ele examina o fuzil como armeiro. O ferrolho foi talhado em cada detalhe. "Inimigo desarmado", escreve. "Quem fez isto se apresente na oficina."]],
		[5]= "O comandante dorme na mesa, com a bochecha no binóculo. A sentinela lhe mostra o punho.",
	},
	choice= {
		[1]= "Por que não mandou os seus?",
		[2]= "Pôr na mesa o fuzil de madeira",
	},
},
transport_start= {
	episode= {
		[1]= [["Querem que eu dirija um bonde. Não dirijo. Quando tocaram as sirenes, larguei o bonde e corri para a creche. E não abri as portas. São a ar comprimido, por dentro não abrem." Ela olha para um ponto atrás de você. "Estava cheio. Vá e conte. Preciso saber quantos."]],
	},
	choice= {
		[1]= "Achar o bonde",
	},
},
transport_tram= {
	name= "O bonde",
	episode= {
		[1]= "O bonde está parado num cruzamento, com uma bétula crescendo no engate. As portas estão fechadas. As janelas, sujas demais para ver dentro.",
		[2]= "Vazio. O vidro de trás foi tirado e encostado na lateral, inteiro. No banco da motorneira está o livro de reclamações, aberto e preso por uma sapata de freio.",
		[3]= [["A motorneira saiu sem anunciar a parada. Saímos por conta própria, todos, há um abrigo perto. Vimos para onde a senhora correu. Sem reclamações." As assinaturas descem pela página, apressadas. Uma acrescenta: "Pois eu tenho."]],
	},
	choice= {
		[1]= "Forçar uma porta",
		[2]= "Ler",
	},
},
raisa= {
	episode= {
		[1]= [["Bonde trezentos e doze. Veja lá se conta direito."]],
		[2]= [["Quantos?" Você diz nenhum, e lhe dá o livro. Ela lê mexendo os lábios. Na última assinatura, deixa escapar uma risada. "É o do chapéu. Andava comigo todo dia."]],
		[3]= [[Ela aponta o quintal, onde um garoto comprido rola um aro. "Sete anos olhando para ele e pensando quanto me custou. E acontece que foi de graça."]],
		[4]= [[Ela acha um lápis e, em "Providências", escreve: "A motorneira foi advertida." Depois vai perguntar quando começa o turno.]],
		[5]= [["Vamos do portão à sauna. Mandei tirar as portas. Venta, reclamam." Ela está satisfeita.]],
	},
	choice= {
		[1]= "Perguntar se ela chegou a tempo",
		[2]= "Não perguntar",
	},
},
romantic_start= {
	episode= {
		[1]= [["Escrevo pelo Tólia da fundição, à Liuba do entroncamento. Que moça. Como ela escreve sobre a neve. Usa ponto e vírgula." Ada Márkovna endireita o envelope. "Nem uma linha em três semanas. Tólia sofre muito. Imagino."]],
	},
	choice= {
		[1]= "Pegar a carta",
	},
},
romantic_halt= {
	name= "O entroncamento",
	episode= {
		[1]= [[Liuba pendura calças de homem no varal. "Eu e o Tólia estamos juntos desde a primavera, ele vem dia sim, dia não. Que cartas? Ah, isso é com o velho Kecha. Passei para ele logo no começo, me dão dor de cabeça."]],
		[2]= [[As cartas estão arquivadas por data. "Parei de responder. É desonesto: um jovem com tal cabeça, tal coração, escrevendo a um bobo de setenta anos. E quando cruzo com ele, me diz: e aí, vovô. Que domínio de si."]],
		[3]= [[Ele vira a chave do desvio, embora não venha trem, e desvira. Depois escreve até a noite. Sai uma linha e, pela primeira vez, está assinada "Innokénti".]],
		[4]= [["Ansioso", repete ele, e tira de baixo do colchão três semanas de páginas não enviadas.]],
	},
	choice= {
		[1]= "Ir à guarita do guarda-chaves",
		[2]= "Contar a ele de Ada Márkovna",
		[3]= "Dizer que o jovem está ansioso",
	},
},
ada= {
	episode= {
		[1]= [["Não amasse. E veja como ela é. Para o Tólia."]],
		[2]= "Ela vê o envelope e continua apontando o lápis até não sobrar lápis.",
		[3]= [["Eu não sou Liuba; perdoe-me." Ela lê isso por cinco minutos. "Um ultraje. Dois anos. Ele ao menos é alto?" E, sem esperar a resposta: "Quem aqui me emprestaria uns sapatos?"]],
		[4]= [[Ela lê de pé. "Está viva. Esteve resfriada." Tólia aparece para convidá-la ao casamento. "Agora não, Anatóli", diz ela. "Você está interrompendo."]],
		[5]= [["Nós nos vimos. Ficamos duas horas em silêncio, foi horrível. Combinamos que ele vai escrever."]],
		[6]= [["Casaram-se e dividem um quarto. E mesmo assim, imagine, mantêm a correspondência." Ela molha a pena.]],
	},
	choice= {
		[1]= "Dar a ela a linha",
		[2]= "Dar a ela o maço",
	},
},
pump_start= {
	episode= {
		[1]= [["Eu bombeio cem, aqui chegam noventa. Percorra o cano. Eu mesma iria, mas não tenho quem fique: tinha um ajudante, meu filho, e puseram ele do portão para fora com os outros que tossiam. Faz quatro anos." Ela aperta uma vedação. "No inverno."]],
	},
	choice= {
		[1]= "Percorrer a adutora",
	},
},
pump_main= {
	name= "A adutora",
	episode= {
		[1]= "Num barranco, soldaram um ramal no cano. A solda é regular, escama sobre escama, e feita da direita para a esquerda. Uma mangueira vai até uns abrigos cavados; há uma horta, e alguém tosse. Ninguém sai.",
		[2]= "A mangueira murcha. Junto aos abrigos, uma mulher olha dentro do regador. Você ensaca o pedaço com a solda, para o relatório.",
		[3]= "Trinta e um furinhos, dez toneladas quase exatas. Na última junta, alguém deixou para você um pepino e um pedaço de teste com a mesma solda.",
	},
	choice= {
		[1]= "Cortar o ramal e tapar",
		[2]= "Deixar, e vedar cada vazamento da linha",
	},
},
galiya= {
	episode= {
		[1]= [["Noventa", diz ela, em vez de bom-dia.]],
		[2]= [["Cem", diz Galia. "O que era?" Você põe o pedaço na mesa. Ela passa a unha pela solda, da direita para a esquerda. "Tentei de tudo para ele trocar de mão. Não tem ferrugem. Quando fizeram isto?"]],
		[3]= [[Ela lhe paga tudo o que se deve por um vazamento achado. Depois pega a máscara e os eletrodos. "Cuide da bomba até de manhã. Se perguntarem, vazou em outro lugar."]],
		[4]= "Ela pega uma chave inglesa e bate no cano: duas, depois uma. Era como o chamava para jantar. Vocês esperam muito tempo. Então o cano responde.",
		[5]= [[O livro tem uma coluna nova, "Evaporação". Aos domingos, Galia vai inspecioná-la, com uma torta.]],
	},
	choice= {
		[1]= "Neste verão. E eu tapei",
		[2]= "Neste verão. Eles plantam pepino",
	},
},
veterinar_start= {
	episode= {
		[1]= [[O cavaleiro vai torto na sela e olha as suas mãos, não a cara. "Mecânico? Bom. Eu sou o médico daqui, mas o meu forte é ovelha. Busque a caixa de instrumentos na estação veterinária. É um caso grave, setenta quilos."]],
	},
	choice= {
		[1]= "Ir buscar os instrumentos",
	},
},
veterinar_station= {
	name= "A estação veterinária",
	episode= {
		[1]= [[Um cartaz na parede mostra os órgãos internos da ovelha. Ao longo de muitos anos, fizeram correções a lápis: "em gente, mais à esquerda", "gente só tem um". Algo se mexe embaixo do armário de instrumentos.]],
		[2]= "A caixa ainda está lacrada. Pensando bem, você enrola também o cartaz.",
	},
	choice= {
		[1]= "Afastar o armário",
		[2]= "Fisgar a caixa pela janela",
	},
},
veterinar_camp= {
	name= "O acampamento de inverno",
	episode= {
		[1]= [[A mesa está esfregada, e a água, fervendo. Paciente não há. Aslan tira a camisa, deita-se e apoia um espelho no peito. "Apêndice. Eu falo, você faz. Pense num carburador."]],
		[2]= [[Ele dá as ordens com calma, como num parto de ovelha. Diz "agora, o mais importante", e os olhos dele se reviram. O espelho cai.]],
		[3]= [[Num canto, em letra miúda: "em gente, amarrar DUAS VEZES (Akhmet, 1988, me perdoe)". Você amarra duas vezes.]],
		[4]= "Duas braçadeiras, cortar entre elas. Conferir se vaza. Sobra uma peça, como previsto.",
	},
	choice= {
		[1]= "Lavar as mãos",
		[2]= "Consultar o cartaz",
		[3]= "Tratar como mangueira queimada",
	},
},
veterinar_morning= {
	name= "O acampamento de inverno",
	episode= {
		[1]= [[Umas trinta pessoas cercam a tenda, com crianças e carneiros. Ninguém fala. De dentro vem: "Quem é que costura assim? Eu sou o quê, um saco?"]],
		[2]= [["Sete anos pensando: quando eu morrer acabou, não há ninguém. E um passante deu conta." Ele aponta a menina que ontem segurou a lamparina e não virou o rosto. "Amanhã ela começa numa ovelha."]],
	},
	choice= {
		[1]= "Entrar",
	},
},
}
