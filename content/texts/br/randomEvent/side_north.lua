return {
pakla_start= {
	episode= {
		[1]= [[Um velho calafeta um barquinho. Não há água à vista. "Faltou estopa para uma emenda. Vá à minha casa e arranque um pouco da parede. Enquanto isso, arrasto ele morro acima."]],
		[2]= [["Não", diz ele. "É logo ali." O barco não tem onde prender os remos.]],
	},
	choice= {
		[1]= "Perguntar se ele vai longe",
	},
},
pakla_house= {
	name= "A casa de Iefim",
	episode= {
		[1]= "Três paredes já foram depenadas, e a floresta aparece através delas. Não há lenha guardada para o inverno. No banco estão uma camisa limpa e duas moedas.",
		[2]= "A estopa sai em mechas compridas. Quem a socou ali pensava em cem anos.",
		[3]= "À noite a casa parou de assobiar. Você acende o fogão para testar, e deixa aceso.",
	},
	choice= {
		[1]= "Arrancar a estopa da quarta parede",
		[2]= "Tapar cada fresta com musgo",
	},
},
pakla_boat= {
	name= "O morro dos pinheiros",
	episode= {
		[1]= [[O barco está junto a uma cova recém-aberta, ao lado de um montinho de terra já baixo. "Caixão eu não sei fazer", diz Iefim. "A vida inteira fiz barcos. Então, trouxe?"]],
		[2]= [[Ele fecha a emenda, deita-se e experimenta o tamanho. "Não vai fazer água." Dá a você o machado. Olha em volta, vendo a quem deixar o peixe, e o deixa com você também.]],
		[3]= [[Ele xinga por muito tempo, à moda do mar. "Então você aqueceu a casa. E agora vou desperdiçar o calor?" Ele emborca o barco, para ficar seco, e diz ao montinho: "Na primavera, Mánia."]],
	},
	choice= {
		[1]= "Dar a estopa a ele",
		[2]= "Mostrar a fumaça sobre a casa",
	},
},
toys_start= {
	episode= {
		[1]= [[Há uma folha presa à porta, com letras redondas de festinha: "O jardim de infância Amorinha precisa de um adulto por um dia. Almoço incluído." A tachinha ainda não enferrujou.]],
	},
	choice= {
		[1]= "Anotar o endereço",
	},
},
toys_garden= {
	name= "Jardim de infância Amorinha",
	episode= {
		[1]= [["No trem não deixavam entrar com brinquedos. Eu disse: deixem aqui, crianças, eu guardo." Dezenove armários, e em cada um há alguém sentado. O da cereja está vazio.]],
		[2]= [["A lebre do Liônia Guschin. Eu comi. Quer dizer, troquei por grãos com um caçador, no segundo inverno." Ela põe mingau diante de você. "Liônia agora tem doze anos. Quando vier, o que eu digo?"]],
	},
	choice= {
		[1]= "Perguntar sobre o vazio",
	},
},
toys_hut= {
	name= "A cabana do caçador",
	episode= {
		[1]= [[A lebre está à mesa, com a orelha enfaixada. Uma menina de quatro anos lhe dá comida na colher. "Leve antes que ela vá dormir", diz o caçador, olhando o chão. "Depois é mais difícil."]],
		[2]= "A lebre nova sai com mais cara de cachorro. A menina a examina, acha o caso muito grave e dá alta à outra.",
		[3]= "Ela não chora. Explica que é preciso trocar o curativo da orelha de manhã e à noite.",
		[4]= "Escrever ela não sabe, então contorna a própria mão com carvão. Depois, pensando bem, a pata da lebre.",
	},
	choice= {
		[1]= "Costurar outra para ela",
		[2]= "Pegar a lebre",
		[3]= "Pedir um recibo",
	},
},
toys_return= {
	name= "Jardim de infância Amorinha",
	episode= {
		[1]= "Nonna Pávlovna limpa o armário da cereja. Ele já está limpo.",
		[2]= [[Ela marca a lista e repara no curativo. "Quem andou cuidando da lebre? Tem criança lá?" Quando você sai, ela está procurando as botas de feltro.]],
		[3]= [[Ela olha por muito tempo para a mãozinha. "Quatro. É o maternal." Ela escreve "emprestada" na lista e pinta um cogumelo num vigésimo armário.]],
	},
	choice= {
		[1]= "Pôr a lebre no lugar",
		[2]= "Entregar o recibo",
	},
},
signal_start= {
	episode= {
		[1]= [[Uma luz pisca acima da floresta. O Morse você não esqueceu: "Como vai? Como vai?" Uma pausa, do tamanho de uma resposta, e começa de novo.]],
	},
	choice= {
		[1]= "Marcar a direção",
	},
},
signal_tower= {
	name= "A torre de incêndio",
	episode= {
		[1]= [["A gente era do mesmo posto florestal e nunca se viu. Primeiro a quarentena, depois o costume. Eu pisco, ele pisca." Ela não tira os olhos de um morro distante. "Está calado há nove dias."]],
		[2]= [["E se ele piscar e eu não estiver?"]],
	},
	choice= {
		[1]= "Perguntar por que ela não vai",
	},
},
signal_other= {
	name= "Outra torre",
	episode= {
		[1]= [[Ele está sob a lona há muito tempo, desde o primeiro inverno. No chão, um espelho de lavatório e um cordão gasto. A última anotação do livro: "Apontei para a torre dela. Com sorte, não percebe."]],
		[2]= [[Você pendura o espelho com arame, para durar. Logo depois, o outro lado pergunta: "Como vai?" O espelho pergunta o mesmo.]],
		[3]= [[O espelho é pesado, com moldura de madeira. No verso, a lápis, está "Uliana" e, embaixo, para treinar, o mesmo em pontos e traços.]],
	},
	choice= {
		[1]= "Pendurar e apontar o espelho",
		[2]= "Levar o espelho e o livro",
	},
},
signal_return= {
	name= "A torre de Uliana",
	episode= {
		[1]= "Ela desceu dois lances para receber você. Parece que fazia muito tempo que não descia tanto.",
		[2]= [["Doente", concorda ela. "Sabe, ele comete os mesmos erros que eu. Esses seis anos todos." Ela embrulha um pouco de mel para você. "Pendurou com quê? Arame? Fez bem."]],
		[3]= [[Ela lê o livro, depois olha no espelho. "Então você é assim." Dá a lanterna a você e pergunta para que lado fica Olonets.]],
	},
	choice= {
		[1]= "Dizer que ele esteve doente",
		[2]= "Dar o espelho a ela",
	},
},
pelenki_start= {
	episode= {
		[1]= [["A Nástia está para ganhar neném, e a coisa mais macia que temos é uma rede de pesca. Na cidade, a Casa de Cultura tem um quarto cheio de faixas. Puro algodão. Só que lá está o Pal Pálitch."]],
	},
	choice= {
		[1]= "Ir buscar as faixas",
	},
},
pelenki_club= {
	name= "A Casa de Cultura",
	episode= {
		[1]= [[O zelador usa gravata. "Propaganda visual só se fornece para eventos. Qual é o seu evento?" Em sete anos não cedeu um metro, nem para os próprios pés.]],
		[2]= [[Ele se senta devagar. Depois sobe até o alto para pegar as faixas do Primeiro de Maio, que foram lavadas. "Estas são mais macias. E vou precisar de uma assinatura, depois. Pode ser um pezinho."]],
		[3]= "Você sai com um rolo pela janela. Dentro dele há um sabonete de bebê e uma guia de entrega, já preenchida.",
	},
	choice= {
		[1]= "Dizer: recepção a um novo cidadão",
		[2]= "Esperar que ele durma",
	},
},
aino= {
	episode= {
		[1]= [["Não me volte sem pano. Ela não vai esperar, nem quem está lá dentro."]],
		[2]= [[Você chegou atrasado. Aino rasga o pano e põe nos seus braços algo quente. "Segure." O pai está sentado atrás do galpão e não vem. Tem medo de contar os dedos.]],
		[3]= [[Ponta, lado esquerdo, dobra, lado direito. As mãos fazem sozinhas. "Que idade tem a sua?", pergunta Aino. Você diz cinco, e depois se corrige.]],
		[4]= "O pai conta, se perde, conta de novo. São vinte. Ele conta os próprios, para ter certeza, e só então a pega no colo.",
		[5]= [[No varal seca um pedaço que diz VIVA. "É também a minha opinião", diz Aino.]],
	},
	choice= {
		[1]= "Enrolar você mesmo a menina",
		[2]= "Levá-la ao pai como está",
	},
},
schoolbook_start= {
	episode= {
		[1]= [["Tenho onze alunos e nenhum livro. Os problemas eu invento, e todos acabam sendo sobre pão. Traga os de verdade. Segundo andar, o armário ao lado da janela."]],
	},
	choice= {
		[1]= "Ir à escola",
	},
},
schoolbook_class= {
	name= "A escola",
	episode= {
		[1]= "Alguém passou o inverno na sala. Queimaram o armário, as carteiras e a literatura inteira. Sobrou uma carteira, na última fila, e nela está sentado um homem feito, de casaco acolchoado, com os joelhos sobrando. O livro está debaixo da mão dele.",
		[2]= [[Todos os problemas foram resolvidos, em ordem, nas margens. Para o fim, a letra cresce. Na capa: "Vera Lvovna, o 812 continua não dando certo. Sinítsin, 6º B, 1971."]],
		[3]= "A única terra fofa é a da caixa de salto. Ele tinha um cigarro atrás da orelha; nunca chegou a acendê-lo em aula.",
		[4]= "Cai um marcador, um cigarro. Ele nunca chegou a acendê-lo em aula.",
	},
	choice= {
		[1]= "Soltar o livro com cuidado",
		[2]= "Enterrá-lo no pátio da escola",
		[3]= "Deixá-lo na carteira",
	},
},
vera= {
	episode= {
		[1]= [["Segundo andar. Não corra no corredor, as vigas estão cedendo."]],
		[2]= [["Sinítsin. Eu o fiz repetir o ano." Ela resolve o 812, resolve de novo e tira os óculos. "A resposta está com erro de impressão. Onde ele está? Preciso dizer a ele."]],
		[3]= "Ela faz que sim, pega um lápis vermelho e corrige a noite toda, todos os mil e cem. Dá nota oito, por causa da letra.",
		[4]= [["Não pôde esperar, claro." Ela escreve um bilhete e dobra em quatro. "Se o encontrar. Não precisa mostrar aos pais."]],
		[5]= [["Chegamos aos problemas das caixas-d'água. As crianças perguntam por que alguém deixava a água sair."]],
	},
	choice= {
		[1]= "Contar como é",
		[2]= "Dizer que ele foi para o sul",
	},
},
soap_start= {
	episode= {
		[1]= [["Eu queria sabão. Três barras, pago em dobro. Aqui não me deixam comprar, ordem da enfermeira." Ele mostra as mãos, rosadas como se cozidas. "Veja como o roxo entranhou."]],
	},
	choice= {
		[1]= "Prometer o sabão",
	},
},
gleb= {
	episode= {
		[1]= [[A bacia já está cheia. "Trouxe?"]],
		[2]= [["Tinta de carimbo. Eu ficava com a comissão, na estação. Passavam a lista, eu carimbava. Gente eu nem via, o guichê era baixo." Ele esfrega o polegar. "Só endereços."]],
		[3]= [[Você lava as mãos dele como as de uma criança, dedo por dedo, e o leva até a luz. "Pronto. Limpas." Ele olha para você, e não para as mãos. "Você há de saber", diz. "É um deles."]],
		[4]= "A sua rua ele não conhece; a parte dele era esta província. Mas os endereços dela ele sabe todos de cor: casa, apartamento, número do trem. De manhã, a parede da sala da caldeira está coberta. No sabão ele nem fala.",
		[5]= [[A pele cicatrizou. "Ficou um pouco debaixo da unha. Mas com isso dá para viver."]],
		[6]= "Dois desconhecidos estão diante da parede, seguindo as linhas com o dedo. Gleb segura a lamparina para eles. Está preto de grafite até o cotovelo.",
	},
	choice= {
		[1]= "Mostrar o sabão",
		[2]= "Lavar as mãos dele e dizer que saiu",
		[3]= "Dizer a sua rua e dar um lápis",
	},
},
cats_start= {
	episode= {
		[1]= [["No inverno da fome ficou decidido que todo gato ia para o panelão comum. Eu recolhi e eu cozinhei. Agora os ratos estão acabando com as sementes." Ele desenha o caminho sem parar para pensar. "Dizem que aqui há alguns. Dois dias a pé."]],
	},
	choice= {
		[1]= "Pegar o cesto",
	},
},
cats_lair= {
	name= "O covil dos gatos",
	episode= {
		[1]= "Uma casa de guarda-florestal, com uma portinhola serrada na porta. No telhado há uns quarenta gatos, e nenhum olha para você. Cães cavam debaixo da varanda.",
		[2]= [[Os gatos velhos descem primeiro. Usam coleiras de fita de saco com etiquetas de almoxarifado: "Mússia, dos Kozlov", "Bársik, ap. 9". Você viu essa letra faz pouco.]],
		[3]= "Quando você se vira, há cinco no cesto. A sexta, Mússia, está sentada na tampa.",
	},
	choice= {
		[1]= "Enxotar os cães",
		[2]= "Esperar em cima de uma árvore",
		[3]= "Pôr o cesto no chão e olhar para o outro lado",
	},
},
matvey= {
	episode= {
		[1]= [["Não sacuda o cesto. E não os chame, eles não gostam."]],
		[2]= [[Mússia vai até ele por cima dos sacos, como se tivessem se despedido ontem. "Está bem, eu os levei embora. De noite, de trenó. Não consegui."]],
		[3]= [[Ele indica o canto, onde algo se mexe. "Há seis anos ninguém se olha nos olhos por causa desses gatos. Se souberem o que comeram de verdade, me matam. Corte as etiquetas, sim?"]],
		[4]= "Os gatos são declarados selvagens. A velha Kozlova vem ver e diz que um deles é muito parecido com o dela. Agora vem todo dia.",
		[5]= "À noite todos sabem. Batem em Matvei, mas pouco e sem atenção: cada um tem pressa de perguntar pelo seu.",
		[6]= [["As sementes estão a salvo. Ontem a Kozlova disse para ela: me perdoe, Mússia. Eu saí."]],
		[7]= [[Matvei está de olho roxo e ar descansado. "No sábado buscamos o resto. Três carroças."]],
	},
	choice= {
		[1]= "Então o que havia no panelão?",
		[2]= "Cortar as etiquetas",
		[3]= "Levar Mússia aos Kozlov",
	},
},
watches_start= {
	episode= {
		[1]= [["Estou sem molas. E na minha antiga loja há duzentos relógios pendurados que, creio eu, ninguém vai buscar. Tire do quadro quantos puder carregar."]],
	},
	choice= {
		[1]= "Ir à loja",
	},
},
watches_shop= {
	name= "Conserto de relógios",
	episode= {
		[1]= "Já da rua dá para ouvir: os duzentos estão funcionando. Uma menina de uns onze anos dá corda na fileira de baixo, com uma lima afiada na outra mão.",
		[2]= [["Papai deixou o dele aqui, e disseram quinta. Qual é, não sei. Nas etiquetas tem sobrenome, e o meu eu esqueci, eu era pequena. Então dou corda em todos."]],
		[3]= [[Ela pensa até o fim da fileira. Depois tira da parede o quadro inteiro. "Que dia é hoje?" Você diz que é quinta.]],
	},
	choice= {
		[1]= "Sentar no chão e esperar",
		[2]= "Dizer que o relojoeiro está vivo",
		[3]= "Ajudar na fileira de cima e convidá-la",
	},
},
naum= {
	episode= {
		[1]= [["A placa caiu, mas o senhor vai reconhecer pelo silêncio."]],
		[2]= [[Naum olha para ela com a lupa, depois sem. "Ora, claro. Um homem alto, com você nos ombros. Você vivia agarrando o pêndulo." Ele tira um relógio do quadro. "Lariónov. Um rublo e quarenta, pago."]],
		[3]= [["Eu ficava de costas para a loja", diz ele. "Nunca vi um freguês na vida. Lariónov era solteiro e pagou adiantado. É um bom nome, e ninguém está usando."]],
		[4]= [[No quintal ela diz à cabra: "Lariónova." Depois outra vez, mais baixo. Nessa noite, cento e noventa e nove relógios param, um após o outro, e ela dorme.]],
		[5]= [["Papai era baixinho", diz ela através da porta. "Aqui se ouve tudo." Ela entra com o relógio no pulso. "E o seu sobrenome, qual é?" Naum deixa cair a lupa.]],
		[6]= [["As mãos dela são melhores que as minhas. Mas não me deixa desmontar um só para tirar peças. Diz que ainda podem vir."]],
	},
	choice= {
		[1]= "Esperar que ela saia",
		[2]= "Não dizer nada",
		[3]= "Dizer que ela precisa saber",
	},
},
monster_start= {
	episode= {
		[1]= [[Algo urra ao longe, e caem gravetos dos amieiros. Uma mulher com uma trouxa nem vira a cabeça. "É ele, o do lago. Levou meu marido. Trago tortas para ele deixar os outros em paz, e faz três dias que não toca nelas. Você bem que podia ir ver."]],
	},
	choice= {
		[1]= "Ir na direção do barulho",
	},
},
monster_lake= {
	name= "O lago",
	episode= {
		[1]= "Da neblina se ergue um pescoço de seis metros, coberto de algas. No pescoço está escrito NÃO FIQUE SOB A LANÇA. É uma draga. Alguém geme na cabine.",
		[2]= [["São as costas. Eu só tinha saído por uma noite, a gente brigou. Puxei a buzina, e por acaso vinha um bando, e ele deu meia-volta. E agora, como é que eu volto para casa? Agora eu sou a defesa."]],
		[3]= [[Agora a buzina urra sozinha com qualquer vento. Fedot escuta, enciumado. "Sem sentimento", diz. "Vá na frente. Prepare a mulher de algum jeito."]],
		[4]= [[Ele se endireita e dá dois toques compridos na buzina, de alegria. "Não conte a ela. Diga que eu sou horrível. E chega de torta de repolho."]],
	},
	choice= {
		[1]= "Nadar até lá e subir a bordo",
		[2]= "Ligar a buzina a um cata-vento",
		[3]= "Esfregar as costas dele",
	},
},
monster_landing= {
	name= "O trapiche",
	episode= {
		[1]= [[Lukéria está sentada no trapiche. Ao lado, as tortas e um par de meias de lã, número quarenta e três. "E então? Está vivo, lá?"]],
		[2]= [["Vai soltar meu marido. Então também se encheu dele." Ela lhe dá as tortas, ajeita o lenço e escolhe uma tora da pilha de lenha. Depois troca por outra mais leve.]],
		[3]= [["Vinte anos comendo, e nunca disse nada." As tortas de repolho ela dá a você. "Sabe, a gente nunca se deu tão bem. Ele urra, e eu sei onde ele está."]],
	},
	choice= {
		[1]= "Dizer que o monstro vai soltar o marido dela",
		[2]= "Dizer que é horrível e não quer repolho",
	},
},
wolves_start= {
	episode= {
		[1]= [["Tem lobo por aqui. Uivam toda noite, e tão afinados. Levam uma ovelha por mês, a mais velha." A pastora torce o chicote. "E fecham o portão ao sair. É disso que eu não gosto."]],
	},
	choice= {
		[1]= "Seguir o rastro",
	},
},
wolves_home= {
	name= "A casa na floresta",
	episode= {
		[1]= "O rastro do lobo é regular, e usa bengala. Leva a uma casa com colunas: LAR DOS VETERANOS DO PALCO. Na varanda, cinco velhos aquecem a voz.",
		[2]= [["Pedir esmola nós não sabemos, e isto ao menos é um contrato. Os de verdade acreditam, aliás: há seis anos não se aproximam." Ele toca a garganta. "Mas o nosso baixo morreu. E desde ontem estão nos testando." Há olhos nas moitas.]],
		[3]= [[Da varanda vem um aplauso discreto. "Um tanto exagerado", diz Arkádi Ilitch, "mas convincente."]],
		[4]= [[Você uiva até o amanhecer. No começo dá vergonha, depois se descobre que assunto não falta. Os olhos se apagam. "Onde o senhor estudou?", pergunta a soprano.]],
	},
	choice= {
		[1]= "Tossir",
		[2]= "Sair e enfrentar os de verdade",
		[3]= "Substituir o baixo",
	},
},
wolves_fold= {
	name= "O pasto",
	episode= {
		[1]= [["Os vizinhos perderam vinte cabeças neste verão", diz Agáfia. "E eu, seis. Então, quem é?"]],
		[2]= [[Ela conta nos dedos, e sai mais barato que cachorro. "Podem vir de dia, para que quebrar a perna? Eles sabem alguma música de amor?"]],
		[3]= [["Lobos, então." À noite ela pendura no portão um latão de leite e, depois de pensar, um cachecol. Um deles tem tosse.]],
	},
	choice= {
		[1]= "Contar como é",
		[2]= "Dizer que são lobos, e melhor não mexer",
	},
},
}
