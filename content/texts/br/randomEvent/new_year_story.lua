return {
new_year_prologue= {
	name= "A festinha",
	episode= {
		[1]= [[A neve começa de uma vez, como se a tivessem ligado. Atrás dela há uma Casa de Cultura que ontem não estava ali. Na porta, um cartaz: "31 de dezembro de 1983. Festa infantil. 11 horas."]],
		[2]= [[No salão, um pinheiro pelado vai até o teto. Embaixo, uma mulher de casaco azul conta convites. "Cinquenta e um. Ninguém veio, e ninguém se despediu do ano. Então ele continua aqui. Isso faz mal aos adereços. Saíram por aí, e mordem."]],
		[3]= [["Seis coisas têm de voltar. As portas para elas se abrem à medida que a árvore ganha enfeites, e os enfeites vêm de gente que você ajudou." Ela tira de um prego algo pesado e tilintante. "O traje de Janeiro. Sempre ficou apertado no Pal Pálitch."]],
	},
	choice= {
		[1]= "Entrar",
		[2]= "Perguntar o que é preciso fazer",
		[3]= "Aceitar",
	},
},
toy_story_talk= {
	episode= {
		[1]= [["Os brinquedos estavam no depósito. Deixei o Quebra-Nozes com eles e mandei não entregar a ninguém. Devia ter acrescentado: menos a nós."]],
	},
},
job_toy_story= {
	name= "O depósito de brinquedos",
	episode= {
		[1]= "Ao longo da cerca há uma trilha da largura de uma mão. Um guarda a percorre há sete anos. Junto ao portão, um montinho caprichado de porcas de aço partidas.",
		[2]= "O Quebra-Nozes é do tamanho de um guarda-roupa, e o verniz saiu das bochechas. Ele examina a sua guia com cuidado, depois a põe na boca. Atrás dos caixotes, estão apontando um canhão.",
		[3]= "Os brinquedos estão inteiros, cada um no seu jornal. O Quebra-Nozes está caído de costas, ainda tentando apresentar armas. A corda está quase no fim.",
		[4]= [["Está dispensado", diz você. O braço baixa. A mandíbula ele mesmo fecha.]],
		[5]= "Você lhe dá oito voltas de corda. Ele se levanta, olha o depósito vazio e vai montar guarda junto ao caixote do seu trenó.",
	},
	choice= {
		[1]= "Mostrar a guia",
		[2]= "Entrar sem guia",
		[3]= "Render o guarda",
		[4]= "Dar corda nele",
	},
},
cold_footprints_talk= {
	episode= {
		[1]= [["O saco de presentes foi levado pelos salteadores. No roteiro, eles se arrependem no segundo ato. Nunca chegamos ao segundo ato."]],
	},
},
job_cold_footprints= {
	name= "O covil dos salteadores",
	episode= {
		[1]= "As pegadas não estão afundadas na neve, e sim em relevo, de gelo liso. Levam a uma fogueira feita de trapos vermelhos. Há gente se aquecendo nela.",
		[2]= [[O chefe se levanta de cima do saco. A barba é de elástico, e o machado era de compensado antes de o gelo crescer nele. "Jamais tereis a vossa festa", diz, cansado, pela vez número dois mil e quinhentos.]],
		[3]= [[Cinquenta e um saquinhos de papel, e nenhum desamarrado. "O que vem depois?", pergunta o chefe, de dentro de um monte de neve. "A minha página foi arrancada."]],
		[4]= [[Ele repete o que você diz: "Perdão, crianças." Depois tenta de novo, mais baixo. A barba começa a pingar.]],
		[5]= "Você lhe dá uma das tangerinas que sobram. Ele não come. Cheira e passa adiante. O machado eles entregam sem você pedir.",
	},
	choice= {
		[1]= "Seguir as pegadas",
		[2]= "Tomar o saco",
		[3]= "Soprar a fala dele",
		[4]= "Oferecer um agrado",
	},
},
snowman_giant_talk= {
	episode= {
		[1]= [["A turma dos maiores fazia um boneco de neve e não chegou à cabeça. Ele resolveu que precisava crescer. Está com o suporte da nossa árvore, e sem ele a árvore cai."]],
	},
},
job_snowman_giant= {
	name= "Duas colunas",
	episode= {
		[1]= "No campo há duas colunas brancas que sobem até a nuvem. Uma se ergue, passa por cima de um bosque e desce. Depois de um tempo, a outra vai atrás.",
		[2]= "O suporte da árvore está congelado no calcanhar esquerdo do gigante. Você bate ali com as costas do machado. Lá em cima pensam por muito tempo, depois começam a pisar forte.",
		[3]= "A neve leva meia hora para assentar. Bem no meio está um boneco de neve que bate na sua cintura, sem cabeça e todo marcado por luvinhas.",
		[4]= "A cabeça sai torta, com porcas de parafuso no lugar dos olhos. O boneco a apalpa com os gravetos e não cresce mais.",
		[5]= "Você põe o boneco junto à varanda da Casa de Cultura. De manhã ele tem cabeça, e as marcas nela são pequenas. A Donzela da Neve diz que não foi ela.",
	},
	choice= {
		[1]= "Chegar mais perto",
		[2]= "Atacar as pernas",
		[3]= "Fazer uma cabeça para ele",
		[4]= "Levá-lo até a árvore",
	},
},
polar_star_talk= {
	episode= {
		[1]= [["A estrela da ponta pôs na cabeça que é a Estrela Polar. Paira sobre o pântano, e as pessoas se guiam por ela. Chegam todas ao mesmo lugar."]],
	},
},
job_polar_star= {
	name= "O falso norte",
	episode= {
		[1]= "Hoje há dois nortes no céu. O mais baixo brilha mais e tem um carimbo de fábrica. Todas as trilhas de esqui viram para ele.",
		[2]= "Sob a estrela há caçadores de cabeça para trás, cada um no seu bloco de gelo. Os olhos deles se mexem. Quebre o gelo, e pode ser que ajudem.",
		[3]= "A estrela cai na neve e chia. Lata, cinco pontas, lâmpada de lanterna. Os caçadores batem os pés e perguntam que dia é.",
		[4]= [[O mais velho conta nos dedos, duas vezes. "Eu disse que voltava para o jantar." Partem depressa, guiados pela estrela verdadeira.]],
		[5]= [["Trinta e um", diz você. "Então dá tempo", dizem eles. Você mostra onde é o norte.]],
	},
	choice= {
		[1]= "Ir para o mais baixo",
		[2]= "Derrubar a estrela",
		[3]= "Dizer o ano a eles",
		[4]= "Dizer só o dia",
	},
},
firebird_feather_talk= {
	episode= {
		[1]= [["Não há com que acender as luzinhas, nem corrente deste lado dos Urais. Bastava uma pena. O Pássaro de Fogo foi costurado de papel-alumínio, mas não sabe disso."]],
	},
},
job_firebird_feather= {
	name= "A clareira degelada",
	episode= {
		[1]= "No meio do inverno há um círculo de terra preta com uma macieira em flor. Bonecos de neve fazem fila na beirada para ver. Os da frente já derreteram até os joelhos.",
		[2]= "O pássaro está na forquilha, sentado em algo redondo, e não pretende se levantar. Sob o olhar dele, o seu colarinho começa a fumegar.",
		[3]= "A pena fica na sua luva, e o pássaro bate asas até o alto. No ninho há uma bola de vidro com alcinha. Faz mais de sete anos que ele a choca.",
		[4]= "Você recua, e o pássaro se acomoda de novo. Já da beira da mata, ouve-se algo batendo de leve dentro do vidro.",
		[5]= "Você pendura a bola no alto da árvore. À noite o pássaro está ao lado. Pela primeira vez dá para tirar o gorro no salão.",
	},
	choice= {
		[1]= "Entrar no círculo",
		[2]= "Pegar a pena",
		[3]= "Deixar a bola com ele",
		[4]= "Levar a bola para a árvore",
	},
},
winter_queen_talk= {
	episode= {
		[1]= [["Falta o relógio. A chave está com a Rainha. Zoia Andréievna, quero dizer, a diretora. Foi ela quem o parou." A Donzela da Neve alinha a pilha de convites. "O quinquagésimo primeiro está no nome do Aliocha dela."]],
	},
},
job_winter_queen= {
	name= "A fortaleza de gelo",
	episode= {
		[1]= "A fortaleza segue a planta de um apartamento de dois quartos. No corredor há um trenó de gelo, e num aquecedor de gelo secam luvinhas. As luvinhas são de verdade.",
		[2]= [["Limpe os pés." A coroa está presa ao cabelo com grampos. "Neste ano ele entrou na escola. Neste ano caiu um dente dele. Não vejo motivo para começar outro."]],
		[3]= [[Ela está sentada no chão do quarto da criança. A coroa rolou para baixo da cama, e a chave está ao lado dela. "Vai virar 'no ano passado'", diz. "E depois, 'no ano retrasado'."]],
		[4]= "Ela fala do dente, do uniforme comprado um número maior, e de como ele tinha medo do Vovô Gelo. De manhã as paredes estão finas. A chave ela mesma entrega.",
		[5]= [[Ela lê os dois lados do convite. "Válido para uma criança e um adulto." Levanta-se, pega as luvinhas no aquecedor e as põe na bolsa.]],
	},
	choice= {
		[1]= "Passar para o quarto",
		[2]= "Exigir a chave",
		[3]= "Perguntar como ele era",
		[4]= "Dar o convite a ela",
	},
},
celebrate_new_year= {
	name= "Cinco para a meia-noite",
	episode= {
		[1]= "A árvore está de pé, a estrela no lugar, as luzinhas acesas. Cinquenta e uma cadeiras, e em cada uma um saquinho. Zoia Andréievna está na última fila, de casaco.",
		[2]= "O relógio bate por muito tempo, por todos os anos. Na metade começa-se a ouvir papel de caramelo no salão. Quando você se vira, as cadeiras estão vazias, e os saquinhos também.",
		[3]= [["Feliz Ano-Novo", diz a Donzela da Neve. "Seja ele qual for. Agora há presentes para levar aos vivos, e os meus ajudantes fugiram todos."]],
	},
	choice= {
		[1]= "Dar corda no relógio",
		[2]= "Ficar um pouco",
	},
},
new_year_helper_1_talk= {
	episode= {
		[1]= [["O elfo era o nosso almoxarife. Comprou todo o chocolate da região e espera o preço subir."]],
		[2]= [["Sua parte foi separada", diz o elfo. "Passe todo dia. Nem eu entendo por que faço isso."]],
	},
},
job_new_year_helper_1= {
	name= "O quiosque",
	episode= {
		[1]= [[Um quiosque no meio do campo, com uma placa: "Fechado para balanço". Dentro, o elfo; fora, bonecos de neve com pás. "Estão aí desde ontem", sussurra ele pelo guichê. "E eu só tenho uma barra de chocolate, e é de mostruário."]],
		[2]= [[O elfo sai, passando por cima das cenouras. "Proponho uma fusão. Você carrega, eu conto."]],
		[3]= "Você escreve um número na barriga de cada um. Os bonecos de neve se acalmam: agora é justo. O elfo sai com você pela porta dos fundos.",
	},
	choice= {
		[1]= "Dispersar a fila",
		[2]= "Fazer uma lista",
	},
},
new_year_helper_2_talk= {
	episode= {
		[1]= [["O ursinho puxava o nosso trenó. Uns salteadores, dos que não se arrependeram, estão ensinando ele a dançar."]],
		[2]= "O ursinho rola até os seus pés os achados do dia. Alguns quase não estão babados.",
	},
},
job_new_year_helper_2= {
	name= "A barraca de feira",
	episode= {
		[1]= "Um filhote de urso-polar, preso a uma corrente, de saiote de bailarina. Os salteadores lhe mostram mais uma vez a dança de cócoras. Ele olha com interesse. Eles já dançam bem.",
		[2]= "A corrente era de papel, de enfeitar árvore. O ursinho ficava por educação.",
		[3]= "Você bate palmas no ritmo até os salteadores caírem. O ursinho tira o saiote e segue você.",
	},
	choice= {
		[1]= "Intervir",
		[2]= "Pedir bis",
	},
},
new_year_helper_3_talk= {
	episode= {
		[1]= [["O boneco de neve carteiro saiu com as cartas e não voltou. Não pode, enquanto não entregar a última."]],
		[2]= [[O carteiro remexe na bolsa. "Pacotinho para o senhor. Assine na neve."]],
	},
},
job_new_year_helper_3= {
	name= "A caixa de correio",
	episode= {
		[1]= [[Um boneco de neve com bolsa está ao lado de uma caixa de correio num poste. Atrás dela não há casa. No envelope, em letra de forma: "PARA O PAPAI". Outros bonecos se juntaram, e cada um acha que é para ele.]],
		[2]= [[O carteiro se limpa e lhe entrega o envelope. "Não posso entrar onde faz calor. Pergunte num povoado, no bar. Lá tem muito pai."]],
		[3]= [[Você pergunta a cada um o nome da criança. Nenhum sabe. "Então um povoado", diz o carteiro. "O bar. Eu não posso entrar onde faz calor."]],
	},
	choice= {
		[1]= "Afastá-los à força",
		[2]= "Conferir quem é o pai",
	},
},
new_year_helper_2023_3_3= {
	episode= {
		[1]= [[Atrás do balcão, o envelope dá uma volta e mais outra. "Sem sobrenome, sem remetente." Nas mesas, as canecas se calaram.]],
		[2]= [["Papai, estou me comportando, volte para casa." É só isso. Onze homens vêm assinar o recebimento. Você assina em décimo segundo.]],
	},
	choice= {
		[1]= "Ler em voz alta",
	},
},
new_year_helper_4_talk= {
	episode= {
		[1]= [["Iemélia é todo o transporte que temos. Enguiçou em algum lugar e, se bem o conheço, está deitado."]],
		[2]= [["Trouxe uma coisa para você", diz Iemélia, sem se virar. "Descarregue você."]],
	},
},
job_new_year_helper_4= {
	name= "Um fogão na estrada",
	episode= {
		[1]= [[Na beira da estrada há um fogão de tijolos com a portinhola aberta. "O lúcio foi embora nadando", diz uma voz lá em cima. "E sem o lúcio eu não entendo esse troço." Algo fez um ninho de neve na chaminé e joga bolas de neve lá de dentro.]],
		[2]= [[A chaminé puxa na hora. O fogão troca o peso de um canto para o outro, louco para partir. "Fique com ele", diz Iemélia. "Eu não vou descer mesmo."]],
		[3]= "O defeito é na grelha. O lúcio não tinha nada com isso, só era bom de conversa. Iemélia fica tão surpreso que se senta.",
	},
	choice= {
		[1]= "Limpar a chaminé",
		[2]= "Reformar o fogão",
	},
},
new_year_helper_5_talk= {
	episode= {
		[1]= [["Pal Pálitch, o nosso Vovô Gelo, saiu para fumar naquela manhã. Não estou brava. Diga a ele que não estou brava."]],
		[2]= [["Pode pular o versinho", diz Pal Pálitch, metendo a mão no saco. "Já sei todos."]],
	},
},
job_new_year_helper_5= {
	name= "A casa de caldeiras",
	episode= {
		[1]= [[Pal Pálitch está sentado na casa de caldeiras, de manto, e faz tempo que a barba é dele mesmo. "Naquele dia olhei no salão, e não havia ninguém. Não consigo representar para salão vazio." Bonecos de neve seguram a porta. Ele mandou não deixar ninguém entrar.]],
		[2]= [["Derrubando a porta", diz ele, com respeito. "Como em setenta e nove." Ele apaga o cigarro e procura o cajado.]],
		[3]= [[A regra é chamar três vezes. Na terceira, a sua voz falha. Atrás da porta alguém pigarreia, e um vozeirão responde: "Já vou-ou!"]],
	},
	choice= {
		[1]= "Entrar à força",
		[2]= "Chamar como as crianças chamam",
	},
},
job_ny_snowmen= {
	name= "O bloqueio de neve",
	episode= {
		[1]= "Bonecos de neve fecharam a estrada e cobram pedágio em cenouras. Quem não tem é rolado até ficar redondo.",
		[2]= "As carroças andam. Um carroceiro tira de dentro do casaco uns enfeites numa meia de lã. Ia usá-los numa troca, mas deixa para lá.",
		[3]= "Você acende uma fogueira do lado de onde sopra o vento e espera. O bloqueio se retira pelas poças, em boa ordem.",
	},
	choice= {
		[1]= "Desmanchar o bloqueio",
		[2]= "Acender uma fogueira",
	},
},
job_ny_brigands= {
	name= "A árvore roubada",
	episode= {
		[1]= "Salteadores do gelo levaram a árvore de um sítio, com balde e tudo. Agora estão em volta dela e não sabem para que lado se dança a roda.",
		[2]= "A árvore quase não sofreu. A dona do sítio tira para você uns enfeites do lado que fica para a parede.",
		[3]= "Vocês giram e giram até escurecer. Depois eles mesmos levam a árvore de volta e perguntam se podem vir amanhã.",
	},
	choice= {
		[1]= "Tomá-la de volta",
		[2]= "Mostrar como se faz",
	},
},
job_ny_attic= {
	name= "O maleiro",
	episode= {
		[1]= "A neve cobre a casa até o telhado. A caixa deve estar onde todo mundo guarda: no maleiro, atrás dos esquis.",
		[2]= [[Um cosmonauta, uma espiga de milho, um relógio marcando cinco para a meia-noite. Na tampa, a lápis: "Não derrube, Kólia." Você leva a caixa com cuidado.]],
		[3]= "A caixa está lá. Ao sair, você pendura um enfeite no trinco da janela. A casa é deles, afinal.",
	},
	choice= {
		[1]= "Desenterrar a porta",
		[2]= "Entrar pelo telhado",
	},
},
job_ny_hut= {
	name= "A cabana de inverno",
	episode= {
		[1]= "A velha passa o inverno sozinha e não encomendou festa nenhuma. O fogão está frio. Na mesa há dois copos, um com pão por cima.",
		[2]= [[Quando o fogo pega, ela busca um terceiro copo e depois uma caixa, debaixo da cama. "Leve. Não alcanço para pendurar."]],
		[3]= "Quem mais fala é ela. Perto da meia-noite, ela deixa escapar que havia lenha na varanda.",
	},
	choice= {
		[1]= "Rachar lenha",
		[2]= "Fazer companhia a ela",
	},
},
job_ny_machine= {
	name= "Quinze copeques",
	episode= {
		[1]= "O fliperama da sala de espera está ligado, embora a tomada esteja no chão ao lado. Na tela, Vovô Gelo está num campo de neve, e bonecos de neve vêm de cima contra ele. Os prêmios ficam atrás do vidro.",
		[2]= [[Depois do último boneco aparece uma linha que ninguém pode ter lido antes: "FIM. KÓLIA, 9º B." O vidro desliza.]],
		[3]= [[Dentro há um ninho de rato feito de algodão e quarenta e uma moedas. A tela diz "QUE VERGONHA" e se apaga.]],
	},
	choice= {
		[1]= "Pôr quinze copeques",
		[2]= "Desparafusar o fundo",
	},
},
job_ny_hunter= {
	name= "Em volta do palheiro",
	episode= {
		[1]= "Um homem de espingarda e um urso andam em volta de um palheiro. Cada um segue o rastro do outro, e os dois estão cansados.",
		[2]= [[Ele saiu no dia trinta e um para buscar uma árvore e se perdeu à vista das próprias janelas. "E aí, em que ano vocês estão?" Você o leva até a cerca. O rastro dele acaba no meio do quintal.]],
		[3]= "O urso pega a trilha nova e, ao escurecer, está dormindo na toca. O homem vai pela mesma trilha, e é preciso explicar a ele o que é uma toca.",
	},
	choice= {
		[1]= "Pôr-se no meio",
		[2]= "Abrir uma trilha para longe do palheiro",
	},
},
ny_gifting= {
	name= "Presentes",
	episode= {
		[1]= [[Uma bota de feltro com um bilhete, "Para as crianças", espera debaixo do balcão. "Cada um põe o que tem. Ontem foi um cartucho. Dos bons, viu?"]],
		[2]= [[A bota vai para trás de uma cortina. Lá remexem por muito tempo, e depois uma vozinha muito grossa diz: "Este é meu." Mandam para você enfeites e biscoitos.]],
	},
	choice= {
		[1]= "Pôr um presente",
		[2]= "Pôr cinco",
	},
},
post_ny_gifting= {
	name= "Depois da festa",
	episode= {
		[1]= [["A árvore nós queimamos. Mas presente eu aceito, se sobrou. Ninguém aboliu os aniversários."]],
		[2]= "Escrevem um nome no embrulho, a lápis, e o põem na prateleira de cima. Em troca, você ganha uma lata.",
	},
	choice= {
		[1]= "Entregar um presente",
	},
},
}
