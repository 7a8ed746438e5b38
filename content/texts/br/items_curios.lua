return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "Desmontar",
	melt= "Derreter",
	burn= "Queimar",
	play= "Usar",
	patience= "Jogar paciência",
	listen= "Ouvir",
	tune= "Sintonizar",
	teaParty= "Fazer chá",
	bathe= "Tomar banho",
	search= "Revistar",
	bury= "Enterrar",
	cover= "Cobrir de terra",
	loadFilm= "Pôr o filme",
	develop= "Revelar",
	fix= "Fixar",
	rinse= "Enxaguar",
	light= "Acender",
	smoke= "Fumar",
	watch= "Ver",
	pull= "Puxar o cordão",
	ride= "Partir",
	tear= "Rasgar",
	exchange= "Trocar",
	release= "Soltar",
	befriend= "Adotar",
	wrap= "Embrulhar presente",
	stitch= "Costurar máscara",
	summon= "Invocar",
	unroll= "Romper o lacre",
	dye= "Tingir",
	extract= "Moer",
	distil= "Destilar",
	brewPoison= "Fazer herbicida",
	dilute= "Encher galões",
	sendWood= "Pedir lenha",
	sendHerbs= "Pedir ervas",
	sendTrash= "Pedir sucata",
	sendParts= "Pedir peças",
	sendPowder= "Pedir pólvora",
	sendSamples= "Pedir amostras",
	takeHaul= "Pegar a carga",
	charge= "Trocar as pilhas",
	rideConfirm= "O povoado mais próximo é <base>. Partir para lá?",
	mayBeNeeded= "Isto ainda pode fazer falta. Desmontar mesmo assim?",
	away= "Os rastros saem do acampamento. O ajudante volta em dois dias, neste mesmo lugar.",
	back= "Voltou, imundo e contente. A carga está amontoada ao lado.",
	reputation= "Quanto mais conhecem você, mais coisa sai de baixo do balcão.",
	berserk= "Sem motor, sem freio e sem explicação.",
	coldStill= "O destilador está frio. Precisa de um gerador.",
	herbBoxEmpty= "Só ficou o cheiro, e até ele é bom para resfriado.",
},
diary_sasha_text_parts= {
	"Deram cadernos para as contas das rações. Este vai ser meu.",
	"Somos sessenta e três em Stepnói, e um poço.",
	"Boris diz que com disciplina chegamos à primavera.",
	"Disse o mesmo no ano passado, e tinha razão.",
	"À noite há uma luz na estepe, baixa, a leste.",
	"As sentinelas têm ordem de não vê-la.",
	"Eu vejo.",
	"Cinquenta e oito. Ninguém morreu: os cinco só não estão aqui, e as camas estão feitas.",
	"Há mais farinha no depósito do que havia. Eu faço as contas, eu sei.",
	"No portão leste há marcas de caminhão. Não temos caminhão.",
	"Pergunto ao Boris. Ele me olha por muito tempo e manda conferir as contas.",
	"Confiro. Quatro sacos por cabeça.",
	"Cinquenta e quatro.",
	"Todos comem o pão. Eu também.",
	"Acho que todos sabem, e cada um pensa que é o único.",
	"Hoje me tiram das contas e me dão ração dobrada.",
	"Estou arrancando as páginas e escondendo em vários lugares.",
	"A luz está mais perto esta noite. Ouço o motor.",
	"Não vou fazer a minha cama.",
	"Se você a encontrar feita, já sabe o que pensar.",
},

-- Curios and furniture
children_toys= {
	name= "Brinquedos",
	description= "Uma galinha de lata, uma boneca e cinco das sete matrioscas. Há crianças de novo nos povoados.",
},
jewelry= {
	name= "Joias",
	description= "Anéis e brincos atados num lenço. Eram para um dia difícil, e ele veio rápido demais.",
},
copper_coin= {
	name= "Moedas de cobre",
	description= "Cinco copeques: uma viagem de metrô, ou cinco gramas de metal.",
},
dice= {
	name= "Dados",
	description= "Mão esquerda contra a direita. A esquerda rouba.",
},
dice_rare= {
	name= "Dados de âmbar",
	description= "Âmbar báltico, com um mosquito dentro do seis. O seis sai com frequência suspeita.",
},
cards= {
	name= "Baralho",
	description= "Trinta e cinco cartas e um bilhete de bonde no lugar do sete de paus.",
},
cards_rare= {
	name= "Baralho laqueado",
	description= "Edição de luxo, bordas douradas, pintura de Palekh. Ninguém jamais ousou dar as cartas.",
},
watch= {
	name= "Relógio de pulso",
	description= "Dê corda, e ele segue como se nada tivesse acontecido.",
},
watch_rare= {
	name= "Relógio de comandante",
	description= "À prova de choque e de água, e luminoso. O dosímetro faz tique-taque junto.",
},
watch_silver= {
	name= "Relógio de prata",
	description= [[Na tampa: "Pela excelente pontaria, 1936". Não diz em quem.]],
},
watch_gold= {
	name= "Relógio de ouro",
	description= "Presente de aposentadoria do ministério inteiro. Atrasa quatro minutos por dia e ninguém liga.",
},
music_record= {
	name= "Disco",
	description= "Ritmos dançantes das repúblicas irmãs. Pula no segundo refrão.",
},
mirror= {
	name= "Espelho",
	description= "O único rosto humano em duzentos quilômetros, e precisa de um banho.",
},
scales= {
	name= "Balança de armazém",
	description= "Marca um quilo com novecentos gramas. Todo comerciante quer uma.",
},
typewriter= {
	name= "Máquina de escrever",
	description= [[Quatro vias de uma vez. A folha que ficou nela para em "Não há motivo para".]],
},
reactor_part= {
	name= "Peça de reator",
	description= "Bom aço em capa de chumbo. Trabalhe rápido e não se encoste.",
},
waste_paper= {
	name= "Papel velho",
	description= "Vinte quilos disto valiam um romance de mosqueteiros.",
},
guitar= {
	name= "Violão",
	description= "Um laço no braço e uma loira de decalque no tampo. Três acordes bastam para a noite.",
},
bayan= {
	name= "Sanfona",
	description= "Tocou em quarenta casamentos, e em dois saiu rasgada.",
},
piano= {
	name= "Piano",
	description= "Quatro homens o levaram ao quarto andar para uma criança poder odiá-lo.",
},
turntable= {
	name= "Vitrola",
	description= "Funciona a pilha, se você dobrar o fio certo. Todos cantam um pouco mais grave.",
},
radio= {
	name= "Rádio de pilha",
	description= "Gire até as vozes ficarem mais altas, e a antena aponta o povoado mais próximo.",
},
tv= {
	name= "Televisão",
	description= "Os dois canais passam o seu reflexo. O alicate de trocar canal continua em cima.",
},
vacuum= {
	name= "Aspirador",
	description= "Tem forma e barulho de foguete. Agora há poeira demais para ele.",
},
washer= {
	name= "Máquina de lavar",
	description= "Passeava sozinha pelo banheiro. O motor ainda tem fôlego.",
},
stove= {
	name= "Fogão a gás",
	description= "Alguém se lembrou, sim, de desligar.",
},
freezer= {
	name= "Geladeira",
	description= "Mesmo sem energia, barra o calor e os ratos. A comida guardada junto dura mais.",
},
samovar= {
	name= "Samovar",
	description= "Nove medalhas na barriga. Com água limpa e um pouco de lenha, faz de qualquer ruína um sítio.",
},
bathtub= {
	name= "Banheira",
	description= "Ferro fundido. Água quente e sabão tiram a poeira que faz o dosímetro estalar.",
},
furniture= {
	name= "Móveis",
	description= "Três anos na fila, uma noite no fogão.",
},
carpet= {
	name= "Tapete",
	description= "Passou a vida na parede. Nunca deixaram ninguém deitar nele.",
},
mattress= {
	name= "Colchão",
	description= "Listrado, encaroçado, com carimbo de colônia de férias. Bem melhor que o chão.",
},
armchair= {
	name= "Poltrona",
	description= "Guardou a forma do dono. Você se acostuma com ele.",
},
sofa= {
	name= "Sofá",
	description= "Uma das molas quer pegar você. Descubra onde ela mora e durma como um ministro.",
},
singer= {
	name= "Máquina de costura",
	description= "Passou por duas guerras e costura quatro camadas de lona. Melhor que qualquer agulha.",
},
drill_mill= {
	name= "Furadeira de bancada",
	description= "Adaptaram nela um pedal de bicicleta. Lenta, precisa, vale por um kit de ferramentas.",
},
metal_lathe= {
	name= "Torno",
	description= "Com um destes se faz qualquer outra máquina. É só levar para casa.",
},

-- The dead and their traces
skeleton1= {
	name= "Esqueleto de casaco",
	description= "A sacola continua enrolada no pulso.",
},
skeleton2= {
	name= "Esqueleto de macacão",
	description= "Ficou até o fim do turno. Algo tilinta no bolso do peito.",
},
skeleton3= {
	name= "Esqueleto de soldado",
	description= "Ninguém veio substituí-lo. As cartucheiras estão abotoadas.",
},
skeleton4= {
	name= "Esqueleto de jaleco",
	description= "Houve remédio na maleta até o fim. Era o remédio errado.",
},
skeleton5= {
	name= "Esqueleto de saqueador",
	description= "Três relógios num braço, e um furo na nuca.",
},
human_skeleton= {
	name= "Esqueleto humano",
	description= "Nada mais a levar. Mas há algo a fazer, se você tiver uma pá.",
},
bloody_traces= {
	name= "Marcas de sangue",
	description= "Alguém esteve caído aqui. Era você.",
},

-- Books
magazine= {
	name= "Revista",
	description= "Como tricotar uma boina, como consertar um ferro, como viveremos no ano 2000.",
},
schoolbook= {
	name= "Livro escolar",
	description= "Todos os grandes homens ganharam bigode. Diziam que um dia o livro ia ser útil: é hoje.",
},
dusty_book= {
	name= "Livro empoeirado",
	description= "Sem capa nem título, com contas em toda margem. Refaça-as e ganhe um ponto de receita.",
},
book_fireworks= {
	name= "Pirotecnia Divertida",
	description= "Para clubes escolares, sob supervisão de um adulto. Vai ter de ser você.",
},
book_survival= {
	name= "Guia do Jovem Excursionista",
	description= "Supõe que você estará em casa no domingo. O resto é tudo verdade.",
},
book_cookery= {
	name= "O Livro da Boa Mesa",
	description= "Melhor pular as fotos de estômago vazio.",
},
book_sewing= {
	name= "Corte e Costura",
	description= "Os moldes vêm uns sobre os outros, como o mapa de um entroncamento.",
},
book_steelArms= {
	name= "Esgrima de Baioneta",
	description= "Dois homenzinhos demonstram um no outro por noventa páginas sem mudar de expressão.",
},
book_thrownArms= {
	name= "Arremesso e Arco",
	description= "Manual de treinador. Não menciona que o alvo pode correr para cima de você.",
},
book_fireArms= {
	name= "Manual de Armas Leves",
	description= "A montagem é na ordem inversa. Não devem sobrar peças.",
},
book_explosive= {
	name= "Demolições",
	description= "Os cantos estão chamuscados. O último capítulo não foi lido.",
},
book_blacksmith= {
	name= "O Ferreiro da Aldeia",
	description= "Todas as cores do ferro quente, da cereja à palha, em fotos em preto e branco.",
},
book_mechanics= {
	name= "O Automóvel e Seu Reparo",
	description= "As páginas mais úteis se acham pelas marcas de dedo.",
},
book_chemistry= {
	name= "Manual do Laboratorista",
	description= "Ácido na água, nunca água no ácido. O furo na capa mostra por quê.",
},

-- Papers and the things of stories
premium_letter= {
	name= "Carta de um estranho",
	description= [[Dobrada em triângulo, como se fazia no front. Endereçada "A quem ainda caminha".]],
	text= "Você dormia, ou estava quase morrendo; num caso ou no outro, não quis acordar você.\n\nDeixo uma trouxa e o pássaro. Ele é mais esperto que nós dois, solte-o.\n\nFomos para o sul e depois para o leste, e em cada posto enterramos o que podíamos. Procure junto às cancelas. Leve tudo, não vem ninguém depois de você.\n\nFerva a água.",
},
listOfPatiences= {
	name= "Lista de pacientes",
	description= "Cópia em carbono da recepção de um hospital. Quase todas as linhas foram riscadas a régua.",
	text= [[Isolamento. Internados: 214.

Antónov, P. Riscado.
Bélykh, N. Riscado.
Veréssova, A., 6 anos. Riscado.

E assim por cinco folhas. Perto do fim ficaram três linhas, unidas a lápis vermelho:

"Sem febre no nono dia. Não dar alta. Entregar à comissão com todos os documentos."]],
},
doctor_diary= {
	name= "Gravador da médica",
	description= "A fita parou a um dedo do fim. As pilhas ainda dão para isso.",
	text= [["...está gravando? Dia doze. Não é doença da radiação, por mais que nos mandem escrever isso. Radiação não passa de paciente para enfermeira.

Dia quinze. A comissão veio com trajes que só tínhamos visto em cartazes. Sabiam a que alas ir. Não fizeram uma única pergunta.

Dia dezesseis. Trinta e nove e quatro. Se alguém ouvir isto: os formulários já estavam impressos."]],
},
shashkovs_letter= {
	name= "Carta dos Chachkov",
	description= "Nunca foi postada. Ficou sob o açucareiro, onde a família sempre olhava primeiro.",
	text= "Esperamos o quanto deu. Hoje à noite põem a rua toda no trem, uma mala por pessoa. Ninguém diz para onde, mas mandaram levar botas de feltro.\n\nOs seus estão no nosso vagão, vivos e bem. Vamos ficar juntos e deixar recado onde pararmos.\n\nVamos trancar a casa e deixar a chave no lugar de sempre. Há geleia no porão; coma primeiro a do pote aberto.\n\nOs Chachkov",
},
diary_sasha1= {
	name= "Diário de Sacha: início",
	description= "Papel quadriculado, arrancado rente aos grampos. A letra é caprichada.",
},
diary_sasha2= {
	name= "Diário de Sacha: meio",
	description= "Aqui a tinta acaba e o lápis assume.",
},
diary_sasha= {
	name= "Diário de Sacha",
	description= "Um caderno de capa oleada, sem metade das folhas. O final foi escrito sobre o joelho.",
},
achievement_ledokol= {
	name= "Insígnia do quebra-gelo",
	description= "Latão e esmalte azul. Há algo riscado a agulha no verso.",
	text= [[Na frente: "Por uma viagem no gelo".

No verso: "Quarenta e um de nós invernamos aqui. Quem usar isto, conte-se como o quadragésimo segundo."]],
},
video1_pre= {
	name= "Filme não revelado",
	description= [[Lata lacrada com fita: "Abrir só no escuro". Precisa de tanque, revelador e fixador.]],
},
photo_melt1= {
	name= "Revelador",
	description= "Dois envelopes, um grande e um pequeno. O revelador vai primeiro.",
},
photo_melt2= {
	name= "Fixador",
	description= "Cheira a vinagre e ao banheiro onde o pai não deixava ninguém entrar.",
},
bachok= {
	name= "Tanque de revelação",
	description= "Plástico preto com uma espiral. O filme entra pelo tato, debaixo de um casaco.",
},
bachok2= {
	name= "Tanque com filme",
	description= "O filme entrou. Agora, revelador e água limpa.",
},
bachok3= {
	name= "Tanque com filme revelado",
	description= "Não olhe ainda. Sem fixador, a primeira luz apaga tudo.",
},
bachok4= {
	name= "Tanque com filme fixado",
	description= "Só falta enxaguar e deixar secar.",
},
video1= {
	name= "Filme revelado",
	description= "Não há projetor, mas dá para ver os quadros contra o céu, um a um.",
	text= [[A praça de uma estação, filmada de uma janela. Gente com trouxas sobe em caminhões. Ninguém corre.

Adiante, homens em trajes de proteção dividem a fila em duas. Um segura uma lista. O mesmo gesto, quadro após quadro: esquerda, esquerda, esquerda, direita.

Nos últimos quadros ele olha para cima, direto para a lente. Atrás dele, uma porta com meia palavra: "...GRESSO".]],
},
npc_varya= {
	name= "Vária",
	description= "Anda dois passos atrás, carrega as próprias coisas e não pede nada.",
},
passenger= {
	name= "Passageiro",
	description= "Setenta quilos de palpites sobre a estrada. Traz um bilhete do dono do bar preso ao casaco.",
	text= "Entregar inteiro. Alimentar duas vezes ao dia. Não emprestar dinheiro e não deixar dirigir.",
},
supply_crate= {
	name= "Caixote de provisões",
	description= "Um povoado conta os dias até isto chegar. A guia está pregada na tampa.",
	text= "Grãos, 12 kg. Sal, 3 kg. Sabão, 10 barras. Fósforos, 40 caixas.\n\nPesado na saída. Será pesado na chegada.",
},
delivery_crate= {
	name= "Remessa lacrada",
	description= "Barbante, lacre e etiqueta. Não faz tique-taque nem vaza, e o resto não é da sua conta.",
	text= "Este lado para cima. Entregar em mãos. Se o destinatário morreu, nas mãos de quem estiver mais triste.",
},
take_stash_crate= {
	name= "Caixote desenterrado",
	description= "Terra em cada fresta. O dono deixou um recado a giz para quem achasse.",
	text= "Se fui eu que mandei você, leve com cuidado. Se não fui, conheço as suas botas.",
},
place_stash_crate= {
	name= "Caixote para enterrar",
	description= "Todo alcatroado, com as instruções sob a alça.",
	text= "Três pás de fundura. Reponha a grama com o verde para cima. Não marque o lugar, da última vez puseram uma placa.",
},
comrade_stuff= {
	name= "Coisas de um camarada",
	description= "Caneca, navalha, meias de reserva e um bilhete. É o homem inteiro.",
	text= "Se está lendo isto, fique com a navalha, é boa. Leve o resto ao bar e diga que não devo nada a ninguém.",
},
hazmat= {
	name= "Traje do instituto",
	description= "Número de patrimônio nas costas, costura podre na axila. Aguenta um corredor, não mais.",
},
smoke_bomb= {
	name= "Pote de fumaça",
	description= "Do armário da defesa civil. O prazo venceu antes do de todo mundo.",
},
cigarette= {
	name= "O último cigarro",
	description= "Meio torto. Passou muito tempo atrás de uma orelha.",
},
cigarette_fire= {
	name= "Cigarro aceso",
	description= "Cinco minutos de luz, visíveis a um quilômetro.",
},
coffin= {
	name= "Caixão",
	description= "O cliente não apareceu. Seco, forrado e sem vento, se você não tem superstição.",
},
shotgun_parts= {
	name= "Peças de espingarda",
	description= "A coronha de uma, o fecho de outra e o cano de nenhuma.",
},

-- Chests and presents
premium_starter_set= {
	name= "Trouxa de um estranho",
	description= "Feita por quem sabia bem como é o primeiro dia. A carta está em Tarefas.",
},
daily_crate1= {
	name= "Ração diária",
	description= "Água, uma lata e algo da gaveta do próprio almoxarife.",
},
weapon_crate= {
	name= "Caixote de armas",
	description= "Verde, com alças de corda e lacres intactos. Cheira a graxa.",
},
premium_chest1= {
	name= "Esconderijo nº 1",
	description= [[Um latão de leite afundado no musgo. Na tampa: "Pegue, você precisa mais".]],
},
premium_chest2= {
	name= "Esconderijo nº 2",
	description= "Uma caixa de ferramentas sob a cancela, envolta numa capa de chuva.",
},
premium_chest3= {
	name= "Esconderijo nº 3",
	description= [[Escreveram a giz: "Daqui em diante, cubra o rosto".]],
},
premium_chest4= {
	name= "Esconderijo nº 4",
	description= "Baú de guarda-florestal, trancado com corrente de bicicleta.",
},
premium_chest5= {
	name= "Esconderijo nº 5",
	description= "Pertence a um posto que já não está em mapa nenhum.",
},
premium_chest6= {
	name= "Esconderijo nº 6",
	description= "Caixa de pescador. Serviu de banco por muitos invernos.",
},
premium_chest7= {
	name= "Esconderijo nº 7",
	description= "Armário de ferroviário, ainda com um suporte de copo de chá amarrado.",
},
premium_chest8= {
	name= "Esconderijo nº 8",
	description= "Caixa da defesa civil. Desta vez o conteúdo bate com a lista.",
},
premium_chest9= {
	name= "Esconderijo nº 9",
	description= "Um sidecar sem a moto, enterrado até o para-brisa.",
},
premium_chest10= {
	name= "Esconderijo nº 10",
	description= "O esterilizador de uma enfermeira de aldeia, o grande.",
},
premium_chest11= {
	name= "Esconderijo nº 11",
	description= "Reserva de caçador, pendurada onde urso não alcança.",
},
premium_chest12= {
	name= "Esconderijo nº 12",
	description= "Um malote de banco. Jogaram o dinheiro fora para abrir espaço.",
},
premium_chest13= {
	name= "Esconderijo nº 13",
	description= "Baú de caminhoneiro. A atriz da tampa desbotou até ficar azul.",
},
premium_chest14= {
	name= "Esconderijo nº 14",
	description= "Guerrilheiros cavaram este buraco. Ele só foi reabastecido.",
},
premium_chest15= {
	name= "Esconderijo nº 15",
	description= "Saiu pelo portão da fábrica peça por peça.",
},
premium_chest16= {
	name= "Esconderijo nº 16",
	description= "Caixa militar forrada de zinco, fechada a solda.",
},
premium_chest17= {
	name= "Esconderijo nº 17",
	description= "Um tambor de petroleiros com fundo falso.",
},
premium_chest18= {
	name= "Esconderijo nº 18",
	description= "Chapa de tanque, soldada por quem não tinha outra.",
},
premium_chest19= {
	name= "Esconderijo nº 19",
	description= "Caixa de geólogos. As amostras deram lugar a coisa melhor.",
},
premium_chest20= {
	name= "Esconderijo nº 20",
	description= "Cápsula de foguete meteorológico. Manteve tudo seco.",
},
premium_chest21= {
	name= "Esconderijo nº 21",
	description= [[O último. Na tampa: "Daqui não passei. Você passa".]],
},
miniboss_chest_1= {
	name= "Saco de andarilho",
	description= "Tudo o que um homem cata sem se abaixar muito.",
},
miniboss_chest_2= {
	name= "Mala de saqueador",
	description= "Fechada com um cinto. Nada nela é do dono.",
},
miniboss_chest_3= {
	name= "Baú do cabeça",
	description= "A parte dele, e um pouco da de todos.",
},
miniboss_chest_4= {
	name= "Arca do intendente",
	description= "Segundo os papéis, os ratos comeram tudo isto.",
},
miniboss_chest_5= {
	name= "Cofre da quadrilha",
	description= "Três fechaduras para três amigos. As chaves estavam todas com um.",
},
miniboss_chest_6= {
	name= "Cofre do chefão",
	description= "Tudo o que prestava numa província veio parar aqui.",
},
ny_chest_1= {
	name= "Saco de doces",
	description= "É o que se ganha no fim da festinha, recitando um versinho.",
},
ny_chest_2= {
	name= "Baú com geada",
	description= "A tampa congelou. Bafeje nas dobradiças.",
},
ny_chest_3= {
	name= "Arca de gelo",
	description= "Vê-se algo escuro lá dentro. Felizmente não se mexe.",
},
gift_trade_ny2021= {
	name= "Presente roubado",
	description= "Os salteadores só chegaram à fita. O nome na etiqueta borrou.",
},
christmas_gift= {
	name= "Presente de Ano-Novo",
	description= "Esperou anos sob alguma árvore e ainda cheira a tangerina.",
},
christmas_gift2= {
	name= "Presentão de Ano-Novo",
	description= "Do tipo que o sindicato guardava para a diretoria.",
},
gift2019= {
	name= "Kremlin de papelão",
	description= "Uma torre com alça de barbante. Os bombons estão no fundo, sob os caramelos.",
},
gift2019_2= {
	name= "Cesta de fim de ano",
	description= "Uma por funcionário, mediante assinatura.",
},
emba_chest1= {
	name= "Caixa de amostras",
	description= [[A etiqueta diz "Não agitar" e, abaixo, a lápis, "é sério".]],
},
emba_chest2= {
	name= "Maleta da expedição",
	description= "As raízes deram três voltas nela sem achar entrada.",
},
emba_ad_box= {
	name= "Carga do Progresso",
	description= "A trava só abre depois que você ouve uma palavrinha da organização.",
},
herb_box= {
	name= "Caixa de raizeiro",
	description= "Doze divisões, cada uma com o nome de um mal em vez do de uma planta.",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "Bilhete de caravana",
	description= "Vale para um passageiro com bagagem, de qualquer lugar ao povoado mais próximo. Eles acham você.",
},
ad_tv= {
	name= "Televisão que funciona",
	description= "Não está ligada a nada e passa um sorteio. Melhor não pensar nisso.",
},
closed_coupon= {
	name= "Cupom lacrado",
	description= "Loteria instantânea: rasgue na linha. Todo bilhete é premiado, o que é suspeito.",
},
coupon_10= {
	name= "Cupom verde",
	description= "A liquidação acabou faz tempo, mas a loja ainda o recompra por dez tampinhas.",
},
coupon_25= {
	name= "Cupom azul",
	description= "Inválido sem carimbo. Tem dois, e vale vinte e cinco tampinhas.",
},
coupon_50= {
	name= "Cupom vermelho",
	description= "Tudo pela metade do preço, diz ele. A loja prefere dar cinquenta tampinhas.",
},
coupon_90= {
	name= "Cupom dourado",
	description= "Impresso por engano, e o tipógrafo foi demitido. Noventa tampinhas.",
},
raven_cage= {
	name= "Corvo na gaiola",
	description= "Ele entendeu o trinco faz tempo e espera para ver se você entende.",
},
pumpkin_pet= {
	name= "Abóbora viva",
	description= "Ninguém esculpiu esses dentes. Rola atrás de quem lhe dá comida.",
},
polar_fox= {
	name= "Raposa-do-ártico",
	description= "Chega de mansinho, como toda desgraça. Conte as colheres.",
},
polar_bear= {
	name= "Filhote de urso-polar",
	description= "Por ora dá para carregar. Faça amizade enquanto é tempo.",
},
wolf_lvl1= {
	name= "Filhote de lobo",
	description= "Só patas e apetite.",
},
wolf_lvl2= {
	name= "Lobo de um ano",
	description= "Parou de roer botas e passou aos donos.",
},
wolf_lvl3= {
	name= "Lobo jovem",
	description= "Vem quando chamado, se já ia para aquele lado.",
},
wolf_lvl4= {
	name= "Lobo adulto",
	description= "Por mais que coma, continua olhando para a floresta.",
},
wolf_lvl5= {
	name= "Lobo calejado",
	description= "Uma orelha rasgada, e nenhum movimento à toa.",
},
wolf_lvl6= {
	name= "Líder da alcateia",
	description= "Ele considera você sua alcateia. É uma honra.",
},

-- Things of the seasons
fireworks= {
	name= "Rojão",
	description= "A léguas daqui vão saber que você está vivo e de bom humor.",
},
confetti= {
	name= "Lança-confete",
	description= "Você vai achar confete nas botas até maio.",
},
bengal= {
	name= "Estrelinha",
	description= "Quarenta segundos de infância. E acende fogueira com qualquer vento.",
},
ny_gift_part= {
	name= "Festão e fitas",
	description= "É o recheio dos bonecos de neve. Dez punhados dão um presente.",
},
ny_gift= {
	name= "Presente caseiro",
	description= "Quase só embrulho. Nos povoados, gostam mesmo assim.",
},
ball_summon1= {
	name= "Enfeite de boneco",
	description= "Há um boneco de neve dentro. Quando a luta começa, ele já está do lado de fora.",
},
ball_terem= {
	name= "Globo de neve com casinha",
	description= "Olhe pela janelinha antes de dormir, e acorde como de uma noite junto ao fogão.",
},
bear_ball= {
	name= "Enfeite de urso",
	description= "Era o coração do gigante. Com ele, cada cabeça-de-gelo ensina mais.",
},
ice_key= {
	name= "Chave de gelo",
	description= "Abre o tesouro de uma fortaleza de gelo. Até lá, conserva a linguiça.",
},
hw_mask_part= {
	name= "Retalho de máscara",
	description= "Uma orelha, ou talvez um nariz. Dez destes dão uma cara de assustar vizinho.",
},
dark_crystal= {
	name= "Cristal sombrio",
	description= "Lembra-se de cada monstro que você mata e fala deles à noite.",
},
daredevil_skull= {
	name= "Caveira da Endiabrada",
	description= "Ponha gasolina e risque um fósforo. O resto da moto vem sozinho.",
},
scroll_random= {
	name= "Pergaminho lacrado",
	description= "O texto ainda não se decidiu. Vai se decidir quando o lacre for rompido.",
},
scroll_wind= {
	name= "Pergaminho do bom vento",
	description= "Leia em voz alta e, para onde você virar, o vento estará a favor.",
},
scroll_harvest= {
	name= "Pergaminho da fartura",
	description= "Parece relatório de congresso do partido, só que se cumpre.",
},
scroll_return= {
	name= "Pergaminho do retorno",
	description= "Uma linha, e você está no portão do povoado mais próximo, com os ouvidos zumbindo.",
},
coins= {
	name= "Moedas velhas de bruxa",
	description= "De uma cunhagem que o Ceifador recolheu. Ele troca uma por uma.",
},
hunter_sign= {
	name= "Ficha de caçador",
	description= "Davam uma por monstro. Cada uma ainda tem uma alma grudada.",
},
egg_def1= {
	name= "Ovo branco",
	description= "Cozido e pedindo tinta. Todo comerciante tem.",
},
easter_egg_1= {
	name= "Ovo vermelho",
	description= "O campeão da mesa: rachou outros seis.",
},
easter_egg_2= {
	name= "Ovo verde",
	description= "Tingido com o que se passa em joelho ralado.",
},
easter_egg_3= {
	name= "Ovo azul",
	description= "Os galos os guardam como se os tivessem botado.",
},
easter_egg_4= {
	name= "Ovo pintado",
	description= "Uma semana de cera e alfinete. Seria pecado comer, mas pode.",
},
easter_egg_5= {
	name= "Ovo de ouro",
	description= "Não adianta abrir a galinha atrás de outro. Já tentaram.",
},
emba_mushroom= {
	name= "Fungo de Emba",
	description= "Ontem ele andava. Guarde num bolso à parte.",
},
emba_biomass= {
	name= "Biomassa",
	description= "Morna, verde e um pouco maior a cada manhã. O laboratório aceita qualquer quantidade.",
},
emba_fuel= {
	name= "Biocombustível",
	description= "Todo motor a diesel roda com ele. O escape cheira a sopa de cogumelos.",
},
emba_herbicide= {
	name= "Herbicida",
	description= "A única coisa a que o matagal de Emba dá passagem. Fique de costas para o vento.",
},
emba_extractor= {
	name= "Extrator",
	description= "Um moedor de carne ultrassecreto. Entra fungo, sai biomassa.",
},
pump_dumb= {
	name= "Cabeça de Abóbora",
	description= "Só tem semente na cabeça. Por três caramelos, passa dois dias buscando o que você apontar.",
},
monopolist_elf= {
	name= "Elfo monopolista",
	description= "Arranja qualquer coisa em dois dias e cobra em chocolate. Não peça nota.",
},
emba_robot= {
	name= "Robô de Emba",
	description= "Feito para colher amostras em Vênus. Considera o posto atual umas férias.",
},

-- Money
caps= {
	name= "Tampinhas",
	description= "Ninguém mais fabrica, então todos aceitam.",
},
black_ruble= {
	name= "Rublos negros",
	description= "Notas velhas com carimbo de fuligem de um povoado. Valem a oeste dos Urais.",
},
iron_nut= {
	name= "Porcas de ferro",
	description= "O dinheiro das fábricas dos Urais. A falsa se descobre num parafuso.",
},
ration_card= {
	name= "Cartões de racionamento",
	description= "Na Sibéria só se confia no que pode virar pão.",
},
halloween_coin= {
	name= "Moedas do Ceifador",
	description= "Vêm aos pares e estão sempre frias.",
},
halloween_soul= {
	name= "Almas",
	description= "Não pesam nada e reclamam um pouco. O Ceifador paga bem.",
},
ny_balls= {
	name= "Enfeites",
	description= "Cada um em seu ninho de algodão. Sempre faltam alguns na árvore.",
},
ny_cookie= {
	name= "Biscoitos de gengibre",
	description= "Valiosos demais para comer. Com eles se pagam as maravilhas do inverno.",
},
emba_disk= {
	name= "Disquetes",
	description= "A obra de uma vida, 360 kilobytes por vez. O Progresso os troca por mercadorias.",
},
balls= {
	name= "Enfeites velhos",
	description= "De uma árvore desmontada há muito tempo.",
},
snow_sign= {
	name= "Fichas de neve",
	description= "Dadas por feitos de inverno. Não derretem nem no verão.",
},

-- Symbols
exp= {
	name= "Experiência",
	description= "O que fica quando os roxos somem.",
},
random_item= {
	name= "Alguma coisa",
	description= "Só olhando para saber.",
},
fear= {
	name= "Medo",
	description= "É com ele que ferve o caldeirão do Ceifador.",
},
joy= {
	name= "Alegria",
	description= "A mercadoria mais escassa. Acende a árvore.",
},
exp_halloween= {
	name= "Fama de caçador",
	description= "Os monstros já usam você para assustar os filhotes.",
},
exp_new_year= {
	name= "Boas ações",
	description= "Alguém lá no norte está anotando.",
},
exp_emba_event= {
	name= "Pesquisa",
	description= "Mais uma página no relatório da expedição.",
},
exp_easter= {
	name= "Favores de primavera",
	description= "O coelho se lembra de quem ajudou.",
},
exp_ally_raven= {
	name= "Experiência do corvo",
	description= "Ele já sabia tudo, claro.",
},
exp_ally_wolf= {
	name= "Experiência do lobo",
	description= "Mais uma cicatriz sob o pelo.",
},
exp_ally_pumpkin= {
	name= "Experiência da abóbora",
	description= "Está amadurecendo.",
},
exp_ally_polar_fox= {
	name= "Experiência da raposa",
	description= "A raposa chega cada vez mais de mansinho.",
},
exp_ally_polar_bear= {
	name= "Experiência do urso",
	description= "Vai quase toda para os ombros.",
},
rep_olonec= {name= "Reputação em Olonets"},
rep_leningrad= {name= "Reputação em Leningrado"},
rep_tver= {name= "Reputação em Tver"},
rep_ryazan= {name= "Reputação em Riazan"},
rep_tula= {name= "Reputação em Tula"},
rep_briansk= {name= "Reputação em Briansk"},
rep_kiev= {name= "Reputação em Kiev"},
rep_voronej= {name= "Reputação em Voronej"},
rep_rostov= {name= "Reputação em Rostov"},
rep_arzamas= {name= "Reputação em Arzamas"},
rep_izhevsk= {name= "Reputação em Ijevsk"},
rep_chelyabinsk= {name= "Reputação em Tcheliabinsk"},
rep_sverdlovsk= {name= "Reputação em Sverdlovsk"},
rep_magnitogorsk= {name= "Reputação em Magnitogorsk"},
rep_tymen= {name= "Reputação em Tiumen"},
rep_surgut= {name= "Reputação em Surgut"},
rep_kurgan= {name= "Reputação em Kurgan"},
rep_omsk= {name= "Reputação em Omsk"},
rep_novosibirsk= {name= "Reputação em Novosibirsk"},
rep_krasnoyarsk= {name= "Reputação em Krasnoiarsk"},
rep_irkutsk= {name= "Reputação em Irkutsk"},
}
