return {
halloween_reaper= {
	name= "O Diabo Honesto",
	episode= {
		[1]= [[Ontem não havia nada aqui. Hoje há uma taberna, com o degrau gasto, como se tivesse cem anos. "Abrimos três semanas por ano", diz o dono. "Estão à sua espera. Na mesa do canto."]],
		[2]= "À mesa está sentado um homem muito magro, de sobremangas de escriturário. A foice está no canto, com os guarda-chuvas. Ele acha uma linha no livro e o vira para você: o seu nome, riscado.",
		[3]= [["O chamado era para o nono dia. Naquele outono eu tinha quarenta mil por dia. Cheguei no décimo, e você estava tomando chá. Foi constrangedor."]],
		[4]= [["Não vim buscar você. As minhas contas não fecham. Seis pessoas morreram e não se apresentaram, e há sete anos não consigo encerrar o trimestre. Elas me farejam de longe. Mas você não está em coluna nenhuma."]],
		[5]= [["Não. Quem está no livro e quem não está eu não digo, então não pergunte." Ele fecha o livro e, depois de um momento, põe as duas mãos em cima. "Mas, no seu lugar, eu continuaria andando."]],
		[6]= [[Ele conta dez moedas frias. "Um adiantamento. Todo contrato pede um depósito, é a regra. Os pequenos favores aparecem sozinhos, e dá para ganhar algum com eles. O uniforme é entregue depois do primeiro."]],
	},
	choice= {
		[1]= "Ir até a mesa",
		[2]= "Perguntar por que está riscado",
		[3]= "Perguntar o que ele quer",
		[4]= "Perguntar pela mulher e pela filha",
		[5]= "Aceitar o trabalho",
	},
},
hw_mower= {
	name= "O último campo de feno",
	episode= {
		[1]= "O prado está ceifado até o chão. As moitas também, e uma cerca, e um poste de telégrafo. Ao longe, alguém alto ceifa tudo de novo, com calma.",
		[2]= [["Me contrataram para a colheita", diz ele sem se virar. "Disseram: ceife até mandarem parar. Você não é o encarregado." Ele afia a lâmina e calcula a que altura cortar você.]],
		[3]= [[Ele se senta no restolho e abre os dedos, um por um. "Então acabou?" Você diz que sim. Ele pede que lhe anotem dois mil e quinhentos dias de trabalho.]],
	},
	choice= {
		[1]= "Chamar por ele",
		[2]= "Dizer que o turno acabou",
	},
},
hw_scarecrow= {
	name= "O campo de abóboras",
	episode= {
		[1]= "As abóboras estão em fileiras iguais, sete colheitas, uma em cima da outra. Ninguém tocou em nenhuma. O espantalho do meio tem um apito no pescoço.",
		[2]= [[O vigia perdeu a cabeça no primeiro inverno e retirou outra do estoque, mediante recibo. "O seu passe", diz. Faz tempo que as gralhas são funcionárias dele.]],
		[3]= [["Assine o recebimento", diz a abóbora, do chão. "Onze mil quatrocentas e seis." Você assina. A menor sai rolando da fila e segue você. O vigia finge que não viu.]],
	},
	choice= {
		[1]= "Pisar no campo",
		[2]= "Seguir sem passe",
	},
},
hw_witch= {
	name= "O posto de saúde da aldeia",
	episode= {
		[1]= "A cabana se virou de frente para a floresta. Na porta está o horário de atendimento: da meia-noite ao canto do galo. A trilha até a varanda não foi feita por pés.",
		[2]= [["Quarenta anos me chamaram de bruxa, e enfim serviu. Não vou. Tenho doze casas na minha lista, e não deixei o Ceifador levar nenhuma." As janelas das doze casas estão escuras. No teto, as teias se mexem.]],
		[3]= [[Ela passa as fichas uma a uma e, por fim, lê as últimas anotações, com a própria letra. "Então já estão todos lá? E quem está cuidando deles?" Ela começa a arrumar a maleta.]],
	},
	choice= {
		[1]= "Bater na porta",
		[2]= "Mostrar o contrato a ela",
	},
},
hw_count= {
	name= "O casarão-museu",
	episode= {
		[1]= [[Na porta há uma caixa de pantufas de feltro. Os espelhos estão cobertos, e o assoalho, encerado. Uma plaquinha no sarcófago diz: "Não toque. Protegido pelo Estado."]],
		[2]= [["Faleci em mil oitocentos e doze e desde então consto do inventário", diz o Conde. "Só o Ministério pode me dar baixa. Vejo que o senhor não está de pantufas."]],
		[3]= [[Você explica que não há mais Ministério. Ele se cala por muito tempo. "E eu que achava que era só baixa temporada." Antes de ir, tira da parede a besta que nunca o acertou, e pede que você assine o livro de visitas.]],
	},
	choice= {
		[1]= "Descer à cripta",
		[2]= "Tocar na peça",
	},
},
hw_gamekeeper= {
	name= "A casa do guarda-caça",
	episode= {
		[1]= [[No diário do guarda-caça há a mesma anotação em toda lua cheia: "Lobo, grande. O rastro leva à casa. Dormi e perdi de novo." As armadilhas já chegaram ao corredor.]],
		[2]= [["Assim que pegar o lobo, eu vou", diz o guarda-caça. "Está perto. Sinto o cheiro o tempo todo." A lua sai de trás de uma nuvem. Ele pendura o quepe no prego, com cuidado.]],
		[3]= [[Ao amanhecer, ele olha a própria mão, depois o molde de gesso do rastro. "Então peguei?" Você diz que sim. Ele anota no diário, põe a data e lhe entrega a espingarda.]],
	},
	choice= {
		[1]= "Esperar que ele volte",
		[2]= "Ficar entre ele e a porta",
	},
},
hw_warlord= {
	name= "O túmulo antigo",
	episode= {
		[1]= "A explosão levou o topo do túmulo. Dentro, numa pedra, está sentado um homem de elmo com chifres, armadura completa, a espada nos joelhos. Os homens dele estão em formação.",
		[2]= [["Me puseram aqui até a última batalha. Prometeram me acordar. Acordei, calcei as botas, saí, e tinha acabado." Ele se levanta. "Mil anos deitado. O exército vai ser você."]],
		[3]= [["Isto, sim, foi uma batalha", diz ele. "Aquela outra coisa não sei o que era." Pergunta quem ganhou a outra coisa, e você conta. Ele faz que sim, lhe dá a espada e dispensa os homens.]],
	},
	choice= {
		[1]= "Entrar no túmulo",
		[2]= "Dar a ele a última batalha",
	},
},
halloween_minion_2023_1= {
	name= "O bicho-papão",
	episode= {
		[1]= [["Tem algo suspirando no porão." O bicho-papão está sentado atrás dos barris. Antes morava debaixo das camas e assustava crianças. As de hoje olham e perguntam se ele é de comer.]],
		[2]= "Por três horas você explica do que se tem medo agora. À noite, ele já sabe estalar como um dosímetro. Lá em cima, alguém deixa cair uma bandeja. O bicho-papão lhe dá de presente a cara velha dele.",
		[3]= "Ele sai para o pátio com a máscara de lobo, e uma menina dá um gritinho por educação. Volta outro bicho. Da cara velha não precisa mais; pode ficar com ela.",
	},
	choice= {
		[1]= "Dar umas aulas a ele",
		[2]= "Dar uma máscara a ele",
	},
},
hw_kikimora= {
	name= "O pântano drenado",
	episode= {
		[1]= [[Drenaram o pântano a tempo do congresso do partido. A kikímora está sentada na última poça, de pés encolhidos, e os afogados, sem ter onde deitar, andam pela vala. "Sem casa, não trabalho."]],
		[2]= "Os afogados caem atravessados na vala, e isso vira uma represa. De manhã, a água bate no tornozelo. A kikímora testa a voz, e as suas costas gelam.",
		[3]= [[Você tapa a vala. A água volta quietinha, como quem chega do hospital. "Apareça", diz a kikímora. "Só não pise onde parecer firme."]],
	},
	choice= {
		[1]= "Dar descanso aos afogados",
		[2]= "Tapar a vala",
	},
},
hw_clown= {
	name= "O circo",
	episode= {
		[1]= "O palhaço se apresenta toda noite. Por trinta anos quis risadas, e as crianças sempre choravam. A trupe não o deixa sair do picadeiro até que uma alma viva assista ao número inteiro.",
		[2]= [[A trupe foge para os trailers. Você fala ao palhaço de uma vaga em que lágrimas contam para a meta. "Quer dizer que eu sempre fui bom nisso?" Ele lhe cede o ajudante de picadeiro.]],
		[3]= "O número dura seis horas. Você nunca viu nada mais medonho, e diz isso a ele. Ele pede isso por escrito, para o Ceifador, e lhe cede o ajudante de picadeiro.",
	},
	choice= {
		[1]= "Dispersar a trupe",
		[2]= "Assistir até o fim",
	},
},
hw_mummy= {
	name= "A reserva do museu",
	episode= {
		[1]= "A múmia veio emprestada para uma exposição até novembro, e ninguém a buscou. Naquele outono as ataduras dela foram para o hospital; foi ideia dela. Agora, sem roupa, ela não sai da vitrine. Os enfermeiros ainda andam pelo corredor, e o armário de curativos é deles.",
		[2]= [[As ataduras dela estão no armário, lavadas e enroladas, com um bilhete: "Devolver com agradecimentos." Ela guarda o bilhete. Você ganha a máscara da vitrine ao lado.]],
		[3]= "Você enfaixa como lhe ensinaram, do estreito para o largo. Ela se olha no vidro e acha que a gaze piorou em três mil anos. Manda você pegar a máscara da vitrine ao lado. É falsa mesmo.",
	},
	choice= {
		[1]= "Abrir caminho até o armário",
		[2]= "Usar as próprias ataduras",
	},
},
hw_ghost= {
	name= "A casa que não existe",
	episode= {
		[1]= "Da casa só resta o fogão. O fantasma anda pelo andar de cima, no ar, desviando do guarda-roupa. Uns demônios sem dono se instalaram embaixo e o imitam.",
		[2]= [[Ele desce a escada segurando o corrimão. "Eu iria trabalhar para esse seu Ceifador. Mas e se a família volta e não há ninguém em casa?"]],
		[3]= [[Você escreve no fogão, a carvão: "Vovô está no trabalho, volta no outono." Ele relê, corrige a vírgula e tranca a porta ao sair.]],
		[4]= "Você arranca o registro da chaminé, e o fantasma se muda para dentro dele, com o andar de cima inteiro. No Diabo Honesto, o registro vai ficar junto à janela que dá para a estrada.",
	},
	choice= {
		[1]= "Pôr os inquilinos na rua",
		[2]= "Deixar um bilhete",
		[3]= "Levar um pedaço da casa",
	},
},
job_undertaker= {
	name= "O pátio do coveiro",
	episode= {
		[1]= "O coveiro morreu com encomendas pendentes. Os fregueses vieram em pessoa e estão no pátio, com os recibos. Acabaram as tábuas.",
		[2]= "Os fregueses se deitam como estão. O coveiro passa com a trena e diz a cada um que assim é melhor, fica arejado.",
		[3]= [[Você martela, e ele passa os pregos. O último caixão sai dois dedos mais curto. "Esse é o meu", diz ele. "Encolho os pés."]],
	},
	choice= {
		[1]= "Deitá-los sem caixão",
		[2]= "Fazer os caixões que faltam",
	},
},
job_hw_night_shift= {
	name= "O turno da noite",
	episode= {
		[1]= "A oficina não tem luz nem teto, mas o turno está nos tornos. Ninguém pode sair antes de chegar o outro turno. Todos se viram e olham para você.",
		[2]= "O encarregado é o último a cair. Tem tempo de lhe marcar uma falta.",
		[3]= "Você passa oito horas num torno morto. Os operários lavam as mãos com sabão seco e saem em fila pela portaria. Depois da portaria não dá mais para vê-los.",
	},
	choice= {
		[1]= "Fechar a oficina",
		[2]= "Assumir o turno",
	},
},
job_hw_last_bus= {
	name= "O último ônibus",
	episode= {
		[1]= [[O ônibus está na vala desde aquela tarde. Todos os lugares estão ocupados. "Ainda demora?", pergunta alguém da janela.]],
		[2]= "Você anuncia que aqui é o ponto final. Os passageiros recebem a notícia como recebiam em vida. Depois, silêncio.",
		[3]= "Você limpa as velas de um motor sem pistões, e ele pega. O ônibus fica na vala, e a luz das janelas vai embora pela estrada. Alguém lhe passou cinco copeques.",
	},
	choice= {
		[1]= "Mandar os passageiros descer",
		[2]= "Ver o motor",
	},
},
job_hw_queue= {
	name= "A fila",
	episode= {
		[1]= "Há uma fila diante da mercearia queimada. Levam o número escrito na palma da mão, os que têm palma. Dizem que vai chegar sal.",
		[2]= "Você vai direto para a frente, e o resto acontece sozinho. A última, ao cair, pede que você se lembre de que ela está atrás do homem de boné.",
		[3]= "Você vai para trás do balcão e serve uma pitada por cabeça. Cada um pega, dá três passos e se desfaz. Dá para todos, coisa que ninguém aqui se lembra de ter visto.",
	},
	choice= {
		[1]= "Furar a fila",
		[2]= "Distribuir sal",
	},
},
job_hw_masquerade= {
	name= "O baile de máscaras",
	episode= {
		[1]= "Há baile de outono no clube da aldeia. Os demônios vieram fantasiados de gente: um contador, um agrônomo, duas ordenhadoras. Esforçam-se, mas não ficou muito parecido.",
		[2]= "Você acende as luzes. O baile acaba em briga, e nisso, enfim, acertaram.",
		[3]= "Você dança até o galo cantar. O prêmio de melhor humano vai para outro: os jurados acham o seu humano soturno demais. Todos vão para casa contentes.",
	},
	choice= {
		[1]= "Acabar com a festa",
		[2]= "Pôr uma máscara e dançar",
	},
},
job_hw_lights= {
	name= "As luzinhas",
	episode= {
		[1]= "Pequenas luzes vagam pelo campo. Deviam desencaminhar viajantes, mas não há viajantes, e elas mesmas se perderam. Algo com fome vai atrás.",
		[2]= "Quando acaba, as luzes saem de baixo das touceiras. Você mostra onde é o norte. Elas agradecem e vão para o sul.",
		[3]= "Elas se juntam na fogueira e se empoleiram nas brasas como galinhas. De manhã as brasas estão frias, e ao Ceifador só resta recolhê-las.",
	},
	choice= {
		[1]= "Enfrentar o que vem atrás",
		[2]= "Acender uma fogueira para elas",
	},
},
job_hw_sleeper= {
	name= "O abrigo",
	episode= {
		[1]= "O vigia do abrigo se deitou por cinco minutos, e aí tocou a sirene. Quem ele devia deixar entrar está em volta da cama, cochichando. Ele cresceu bastante dormindo e está para se virar de lado.",
		[2]= "Ele abre um olho e pergunta se foi um exercício. Você diz que foi. Ele anota no livro, com a hora, e deixa todos entrarem.",
		[3]= "Na terceira batida, os que esperavam se olham, e depois olham a porta. Vão para casa, quadra por quadra. O vigia continua dormindo, e agora não há quem o acorde.",
	},
	choice= {
		[1]= "Agir antes que ele acorde",
		[2]= "Dar o fim do alarme batendo num trilho",
	},
},
job_hw_battery= {
	name= "A bateria",
	episode= {
		[1]= "Dois canhões defendem este vau desde a última guerra, que não é a sua. A guarnição toma você por inspetor, senta você no parapeito e lhe dá uma marmita. Aqui visita não luta, e o ataque é depois do jantar.",
		[2]= "O vau está quieto. Você lê uma ordem de troca da guarda, inventando na hora. O comandante procura a assinatura, acha a sua e bate continência.",
		[3]= "Você volta do vau com as botas molhadas. Guardaram o seu jantar quente. De manhã há nove marcas na grama e uma marmita limpa.",
	},
	choice= {
		[1]= "Assistir do parapeito",
		[2]= "Descer você mesmo ao vau",
	},
},
halloween_frightening= {
	name= "Assustar alguém",
	episode= {
		[1]= [["Assustar gente? À vontade. Faz bem ter medo de algo que depois tira a máscara. Só deixe a sentinela em paz, ela atira." Com os retalhos que os monstros deixam dá para costurar uma máscara, que aguenta uma saída.]],
		[2]= "Você se ergue de trás da pilha de lenha. A cozinheira dá um grito comprido, com gosto, como não dava há anos, e depois bate em você com um pano. A máscara não sobrevive.",
		[3]= "Você espia pela janela da sauna. Oito homens correm para o pátio, contam as cabeças e riem até soluçar. Tomam a sua máscara para assustar o nono.",
		[4]= [[Um menino de cinco anos olha para cima, para você. "O de verdade tem outras orelhas." Ele sente um pouco de medo, por educação, e troca a máscara por um caramelo.]],
	},
	choice= {
		[1]= "Pôr uma máscara e sair",
	},
},
post_halloween_frightening= {
	name= "Máscara fora de época",
	episode= {
		[1]= [["A festa acabou. Mas as crianças estão pedindo esse focinho de lobo aí na sua mochila, vão fazer uma peça. Por algum motivo, tem muito lobo."]],
		[2]= "A máscara é levada correndo. O cachê vem andando, e dá para ver que foi desembrulhado no caminho.",
	},
	choice= {
		[1]= "Dar a máscara a elas",
	},
},
hw_clock_start= {
	episode= {
		[1]= [[Um orelhão toca no meio do campo. O fio está cortado. "Ao terceiro sinal, serão quatorze horas e sete minutos", diz uma voz de mulher. "Desculpe. Faz sete anos que são. O senhor não seria mecânico?"]],
		[2]= [["As pessoas tinham um tempo reservado e não chegaram a usar. Esse tempo não sumiu. Coalhou, e anda por aí. Enquanto não for desmanchado, não posso dizer 'oito minutos'. O senhor vai precisar de arame e de uns ossos."]],
	},
	choice= {
		[1]= "Dizer que é",
	},
},
hw_clock_booth= {
	name= "A cabine telefônica",
	episode= {
		[1]= [[Você emenda o fio e usa os ossos como fio terra. A voz chega mais perto, e no vidro da cabine aparece uma mulher de cabelo armado. "Zoia Kárlovna, hora certa. Olhe na devolução de moedas."]],
		[2]= [[Elo por elo, sai da fenda uma corrente prateada. "Era do último caçador. Ele também disse que tinha muito tempo."]],
	},
	choice= {
		[1]= "Ver",
	},
},
hw_clock_yard= {
	name= "Três com relógio",
	episode= {
		[1]= "Três mortos estão junto à grade, sacudindo o pulso. A cada um faltaram alguns segundos: para acabar uma frase, para chegar a uma porta, para se abaixar.",
		[2]= [[Os segundos caem deles como troco miúdo. Um acaba a frase: "…e compre pão." O rastro do resto leva à aldeia.]],
	},
	choice= {
		[1]= "Detê-los",
	},
},
hw_clock_minute= {
	name= "Os minutos",
	episode= {
		[1]= [[Quatro bolotas do tamanho de cães rolam pela rua. São minutos: "só mais cinco minutinhos", "já vou", "espere um minuto". Fazem tique-taque e mordem.]],
		[2]= "Pela aldeia toda, chaleiras que não existem começam a ferver. Depois alguém as tira do fogo.",
	},
	choice= {
		[1]= "Desmanchar os minutos",
	},
},
hw_clock_hour= {
	name= "As horas",
	episode= {
		[1]= "A sala de espera está cheia das horas que as pessoas pretendiam passar nela. Tomaram todos os bancos e não chegam para lá.",
		[2]= [[O ponteiro que cai do relógio da estação é um dedo esticado, e a mão vem junto. No guichê toca o telefone. "Leve, vai ser útil", diz Zoia Kárlovna. "Vou procurar o próximo lote. Me dê um dia."]],
	},
	choice= {
		[1]= "Esvaziar a sala",
	},
},
hw_clock_day= {
	name= "Os dias",
	episode= {
		[1]= "No pátio da fábrica, folgas se revolvem, pesadas. Foram acumuladas por anos, para depois. O último caçador está embaixo de uma delas.",
		[2]= "Há um cheiro de rio, de horta, do casamento de alguém em outra cidade. Ao caçador a armadura já não faz falta. Ele parece descansado.",
	},
	choice= {
		[1]= "Tirar as folgas",
	},
},
hw_clock_year= {
	name= "Os anos",
	episode= {
		[1]= "Turma número três, trinta e duas crianças, uns sessenta anos cada. Os anos estão em formação no pátio, mais altos que os pinheiros. Estão novinhos.",
		[2]= "Pelo tempo de um suspiro, a clareira está cheia de adultos: carecas, de óculos, com carrinhos de bebê. Eles se olham e se reconhecem. Na areia fica uma pedra escura. No escritório toca o telefone, mas ninguém fala.",
	},
	choice= {
		[1]= "Entrar no pátio",
	},
},
hw_clock_rest= {
	name= "Todo o resto",
	episode= {
		[1]= [[Todo o resto anda em volta da torre do relógio-mestre. "O meu também está aí", diz Zoia Kárlovna, de um fone num poste. "Dezenove anos, com netos. Não olhe, só bata."]],
		[2]= [[O pêndulo se move. A arma elétrica que o prendia ainda está quente e assenta bem na mão. "Ao terceiro sinal, serão quatorze horas e oito minutos", diz o fone. Depois soam três sinais.]],
	},
	choice= {
		[1]= "Pôr o relógio para andar",
	},
},
hw_post_start= {
	episode= {
		[1]= [[Um carteiro está sentado à beira da estrada. Através dele dá para ler o marco do quilômetro. "Faltam cinco cartas, e as minhas pernas estão ali, debaixo da bétula. Você entrega para mim? Os endereços apagaram, mas no outono reaparecem."]],
		[2]= [[Ele entrega as cartas, mas segura a bolsa. A bolsa rosna baixinho. "Ela vai depois. Precisa se acostumar com a pessoa."]],
	},
	choice= {
		[1]= "Pegar as cartas",
	},
},
hw_post_pension= {
	name= "O primeiro endereço",
	episode= {
		[1]= "Uma velha espera no portão, e o capim cresce através das galochas dela. A carta é do filho. Tem quatro linhas, e três explicam por que também desta vez ele não pode vir.",
		[2]= [["Então ele estava vivo", diz ela. "E a letra está sóbria." Ela leva a carta para dentro e, enfim, o portão se fecha.]],
		[3]= [[Você lê por duas horas, sobre o emprego dele, o apartamento e uma neta. Ela escuta, olhando as quatro linhas da folha. "Bem contado", diz. "Veja se escreve para os seus."]],
	},
	choice= {
		[1]= "Ler como está",
		[2]= "Encompridar",
	},
},
hw_post_library= {
	name= "O segundo endereço",
	episode= {
		[1]= "Um cartão-postal da biblioteca: devolva o livro imediatamente. O destinatário está sentado no parapeito de uma casa desabada. Tem o livro nos joelhos, e nada com que virar a página. Faltam onze.",
		[2]= [[Você olha o fim e diz que foi o jardineiro. "Eu sabia", diz ele com ódio, e some.]],
		[3]= "Ele lê devagar e faz sinal quando é para virar. Na última página, o parapeito está vazio. Você lê até o fim mesmo assim.",
	},
	choice= {
		[1]= "Contar como acaba",
		[2]= "Virar as páginas para ele",
	},
},
hw_post_soldier= {
	name= "O terceiro endereço",
	episode= {
		[1]= [[Uma sentinela guarda um depósito do qual só resta a porta. A carta é da namorada: vai se casar com outro e pede que ele não faça bobagem. "Em serviço não se lê", diz ele. "O que diz aí?"]],
		[2]= [["Com o Vítia, é?" Ele pensa. "Bom, ao menos ela não estava sozinha." Ele entrega o posto e o lampião. Dentro do lampião, algo se vira e se acomoda.]],
		[3]= [["Está esperando, é? Então fico mais um pouco." Ele olha melhor para você. "Você não sabe mentir, companheiro. Está bem. Leve o lampião, eu vou nele."]],
	},
	choice= {
		[1]= "Dizer a verdade",
		[2]= "Dizer que ela está esperando",
	},
},
hw_post_frost= {
	name= "O quarto endereço",
	episode= {
		[1]= [[Esta é devolução: "Para o Vovô Gelo", destinatário desconhecido. O remetente está sentado na varanda de uma casa queimada, uma luz bem pequena. Pediu um cavalo. Não precisava ser de verdade.]],
		[2]= [[Você risca "desconhecido", escreve "recebido" e diz que chega até o inverno. A luz pergunta quantas vezes ainda tem de dormir. Você diz uma.]],
		[3]= "O cavalo sai meio parecido com um cachorro. Você o põe no degrau e se vira para guardar a faca. Ouve algo pequeno ir embora a trote.",
	},
	choice= {
		[1]= "Aceitar o pedido",
		[2]= "Entalhar um cavalo",
	},
},
hw_post_own= {
	name= "O quinto endereço",
	episode= {
		[1]= [[O último endereço é o próprio correio. O carteiro já está lá, nos degraus. A carta é para ele. "Trinta anos carregando, e nunca uma para mim. Achei que era engano, então não abri."]],
		[2]= "A carta é de todo o percurso dele, quarenta assinaturas. Desejam uma feliz aposentadoria e pedem que não saia mais com esse tempo. Ele lê até o último nome. O quepe fica nos degraus e, de baixo da varanda, a bolsa olha para você.",
	},
	choice= {
		[1]= "Pedir que assine o recebimento",
	},
},
}
