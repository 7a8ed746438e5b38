return {
boatman_camp_chat= {
	name= "Sobre a aldeia",
	episode= {
		[1]= [["Dezesseis casas, onze barcos. Comemos o que o lago dá e deixamos o contador Geiger longe do prato." Ele aperta um nó com os dentes. "No bar vão achar trabalho para você. Faça direito, e a comerciante vai se lembrar do que guarda embaixo do banco."]],
		[2]= [["Os trens passaram pela ponte de noite. As janelas estavam pintadas de branco." Ele olha a rede. "Alguém tinha raspado um furo na tinta. Baixinho, na altura de criança."]],
		[3]= [["A amarra do barco já tem mais nó que corda. Se achar corda por aí, traga."]],
		[4]= "Ele passa a corda inteira pela mão fechada, procurando podre, e fica um pouco triste de não achar.",
	},
},
guard_leningrad= {
	name= "Sobre o acampamento",
	episode= {
		[1]= [["Mandaram a gente por três semanas, para contar os estragos. Isso faz sete anos." Ele endireita a cancela, que é um pedaço de calha. "Chegamos à letra K. Não entre na cidade sem máscara."]],
		[2]= [["Eu estava no cordão de isolamento da estação de carga. Mandaram ficar de costas." Ele se cala. "Então só ouvi. Estavam muito quietos. Uma mulher perguntava sem parar se tinha desligado o ferro."]],
		[3]= [["Sentinela não pode fumar, comer, beber nem aceitar objetos. Mas um objeto pode ser esquecido naquele poste."]],
		[4]= "Você deixa os cigarros no poste. Quando olha para trás, o poste está vazio, e o sargento contempla o horizonte.",
	},
},
local_tver= {
	name= "Sobre a feira",
	episode= {
		[1]= [["A margem esquerda não ia à direita, a direita não ia à esquerda. Então se encontraram no meio e começaram a vender." Ela destaca de um rolo uma passagem de bonde. "É de graça. As pessoas gostam de receber uma, só isso."]],
		[2]= [["Os trens ficaram dois dias aqui, esperando locomotiva. A gente jogava pão nos respiros. Quase tudo caía antes." Ela enrola as passagens de novo. "No dia seguinte trouxeram uns garotos de braço bom."]],
		[3]= [["As tábuas do terceiro vão sobem e descem feito tecla de piano. Com dez pregos elas se calavam."]],
		[4]= "Ela mesma bate os pregos, com um peso da balança. Você ganha uma passagem com o número da sorte.",
	},
},
local_ryazan= {
	name= "Sobre o artel",
	episode= {
		[1]= [["Quarenta pessoas colhem, e eu provo. Se de manhã eu me levanto, vão para o barril." Ele mostra um caderno com desenhos; alguns estão riscados com outra letra. "Era o provador antes de mim."]],
		[2]= [["Ao longo do aterro dá cada cogumelo que é uma beleza. A cada quarenta quilômetros, uma clareira, onde os trens paravam e alguém cavava." Ele fecha o caderno. "Ali nós não colhemos."]],
		[3]= [["Temos cogumelo até o teto e nem um grão de sal. Em três dias vai tudo virar sopa."]],
		[4]= [[Ele molha um dedo e prova também o sal, por hábito. "De manhã eu digo se é bom."]],
	},
},
local_tula= {
	name= "Sobre o pátio",
	episode= {
		[1]= [["A cidade inteira fazia armas, e depois o que o povo queria era água fervida." Atrás dela há um samovar da altura de um homem, com a placa de fábrica de um foguete. "Não esfria desde o primeiro inverno."]],
		[2]= [["A nossa oficina recebeu uma encomenda: três mil trincos, para pôr do lado de fora da porta." Ela esfrega uma solda com o polegar. "Superamos a meta. Ganhei um prêmio."]],
		[3]= [["Faz seis anos que fervemos folha de cenoura. As crianças acham que chá tem esse gosto."]],
		[4]= "Cada um no pátio ganha um gole. As crianças fazem careta e pedem o normal.",
	},
},
local_briansk= {
	name= "Sobre o acampamento",
	episode= {
		[1]= [["Estes abrigos eu cavei aos quinze anos. Depois, por quarenta anos, mostrei a estudantes." Ele dá um tapinha numa tora. "Quando tocaram as sirenes, eu estava com uma excursão. São aqueles ali, de guarda."]],
		[2]= [["Eu já tinha posto a carga debaixo do trilho. Aí vi roupa pendurada num dos vagões." Ele puxa o bigode. "Tirei. Até hoje não sei se foi certo."]],
		[3]= [["Toda noite, às oito, escutamos se há alguém lá fora. Faz um mês que escutamos sem pilhas."]],
		[4]= [[Às oito, o acampamento inteiro se senta em volta do rádio. Ele chia. "Pronto", diz Fomitch. "Agora é outra coisa."]],
	},
},
local_kiev= {
	name= "Sobre as grutas",
	episode= {
		[1]= [["Doze metros de barro em cima. Os monges cavavam para fugir do mundo, e saiu um abrigo conforme a norma." Ele protege a vela. "Os antigos inquilinos chegaram um pouco para lá. Ninguém reclamou."]],
		[2]= [["As pessoas me trazem nomes, para rezar. Tenho dois livros, vivos e mortos. Para os dos trens, tive de começar um terceiro." Ele molha a pena. "Como se chamavam os seus?"]],
		[3]= [["Ensinamos as letras às crianças pelo tato. Com um pouco de cera para velas, elas veriam que cara as letras têm."]],
		[4]= "Ele faz velas finas como fósforos. Cada uma dá para uma letra, e ele começa pelas vogais.",
	},
},
local_voronej= {
	name= "Sobre o posto",
	episode= {
		[1]= [["O Corvo era o meu pai. Sentava em cima de quarenta toneladas de gasolina, de cigarro aceso, e conversava com quem viesse." Ela bate a cinza. "Todos se revelaram pessoas razoáveis. O tanque está vazio há anos, o costume ficou."]],
		[2]= [["Trens, não. Ônibus, de cortina. Abasteciam aqui, com cupom." Ela aperta os olhos. "Os cupons eram de agosto. E a febre veio em outubro."]],
		[3]= [["O motor da bomba anda na base da boa vontade. Só me falta uma vela de ignição."]],
		[4]= "O motor pega. Todas as gralhas saem da cobertura, dão uma volta e pousam na mesma ordem.",
	},
},
local_rostov= {
	name= "Sobre o silo",
	episode= {
		[1]= [["Oito torres, safra de oitenta e três. Já comemos cinco." Ele corre o peso pela barra da balança. "Na primavera plantamos. Metade brota, e metade disso é trigo. Fiz as contas: vai dar justinho."]],
		[2]= [["Fui eu que carreguei as rações dos trens. Quatrocentos gramas por cabeça, por trinta dias." Ele olha para você. "Não se dá de comer por trinta dias a quem se vai fuzilar. Digo isso a todo mundo."]],
		[3]= [["Os sacos estão abrindo. Daqui ao moinho há uma trilha de grãos, e os pardais já não conseguem voar. Preciso de linha."]],
		[4]= "Ele pesa a linha e anota no livro. Depois pesa você, de graça, e estala a língua.",
	},
},
local_arzamas= {
	name= "Sobre a unidade",
	episode= {
		[1]= [["Esta cidade não estava em mapa nenhum, então ninguém apontou para ela." Ele limpa os óculos. "Nós fazíamos a coisa, entende? Agora fazemos fogões. São ótimos fogões, não sabemos fazer de outro jeito."]],
		[2]= [["O Progresso era de outro ministério. Pediam tabelas: que dose, quantos dias. Achávamos que era para tratamento." Ele põe os óculos. "Mandamos, com ofício."]],
		[3]= [["Tenho um cálculo que diria quando a terra vai estar limpa. Pede umas duas noites e um pouco de café."]],
		[4]= [[Ele cheira o café e guarda no cofre. "Obrigado. Acho que não tenho pressa de saber."]],
	},
},
local_izhevsk= {
	name= "Sobre o bairro",
	episode= {
		[1]= [["Cada casa faz uma peça. Os Petrov fazem molas; a viúva, percussores." Ela tira o algodão de um ouvido. "Ninguém consegue fazer um rifle inteiro sem os vizinhos. É uma rua muito pacífica."]],
		[2]= [["A escolta revisava os rifles aqui. Oito mil quilômetros, ida e volta, e os canos limpos." Ela pensa. "Então ninguém correu. Eu teria corrido."]],
		[3]= [["Estamos usando gordura de ganso nas armas. Atirar, atiram, mas os cachorros seguem o freguês até em casa. Não há óleo de máquina?"]],
		[4]= "Ela põe uma gota atrás da orelha, como perfume, e leva o resto com as duas mãos.",
	},
},
local_sverdlovsk= {
	name= "Sobre a forja",
	episode= {
		[1]= [["A grande fábrica parou com a luz. Esta era museu: uma roda, um martelo, uma represa. Tiramos a cordinha, e ela andou." Ele deixa cair uma porca na sua mão e a pega de volta. "Aqui isso é dinheiro. Rosca é difícil de falsificar e sempre serve."]],
		[2]= [["Aqui trocaram as rodas dos trens. Eu ia batendo, uma por uma. Eu batia, e de dentro batiam de volta." Ele vira a barra no fogo. "Todos os quarenta vagões."]],
		[3]= [["Já queimamos as placas, os bancos e a cadeira da vigia. É carvão ou o alce empalhado."]],
		[4]= "O fogo passa de vermelho a branco. O alce é levado de volta ao seu lugar.",
	},
},
local_chelyabinsk= {
	name= "Sobre a fábrica",
	episode= {
		[1]= [["A linha anda uma posição por mês. Nós empurramos." Ela aponta com a luva: no fundo do galpão, algo já ganhou as esteiras. "Um trator por ano. E a ferrovia começa no nosso portão. Só que ela só leva você aonde já é conhecido."]],
		[2]= [["Em cada trem engataram duas plataformas com tratores de esteira nossos. Achávamos que era para construir." Ela puxa a luva. "E alguns construíram mesmo. Eu perguntei."]],
		[3]= [["O trator deste ano está com a cabine amarrada com arame. Com uns eletrodos ele ia parecer um produto acabado."]],
		[4]= [[O seu nome vai para o quadro de honra, a giz. Ela pergunta como se escreve e põe "Mecânico".]],
	},
},
local_magnitogorsk= {
	name= "Sobre o forno",
	episode= {
		[1]= [["Eram dez fornos. No dia, todos correram, menos o nosso turno, porque não se larga uma corrida de gusa pela metade." Ele tem o rosto salpicado de cicatrizes brancas. "Depois pensamos: bom, mais uma. O povo veio pelo calor e construiu em volta."]],
		[2]= [["Trens, não. Trouxeram papel, seis caminhões, com um oficial para ver queimar. Fichas médicas." Ele cospe. "Papel em maço queima mal. Nevou sobrenome por uma semana."]],
		[3]= [["Meu aprendiz chega ao furo do forno de sobretudo molhado. Com um pedaço de lona ele teria um avental."]],
		[4]= [[O avental vai até os tornozelos do garoto. "Ele cresce", diz Rinat. "Agora cresce."]],
	},
},
local_tymen= {
	name= "Sobre os tanques",
	episode= {
		[1]= [["Doze tanques. Em três há diesel, e em nove há gente. Cortamos janelas." Ela bate na parede, que zumbe por muito tempo. "Daqui em diante valem os cartões de racionamento. Quem imprime é a ferrovia, e quem abastece a ferrovia sou eu."]],
		[2]= [["Tenho tudo anotado. Para o leste, trinta e um trens. Para o oeste, trinta." Ela acha a linha com a unha. "Uma locomotiva ficou lá. Alguém continua encomendando óleo para ela."]],
		[3]= [["Tudo cheira a diesel. O pão, o travesseiro, meu marido. Queria uma noite de folga. Tem sabão?"]],
		[4]= [[Ela não se lava com o sabão. Põe na mesa, fecha os olhos e pendura a placa "Fechado para balanço".]],
	},
},
local_surgut= {
	name= "Sobre a labareda",
	episode= {
		[1]= [["Os geólogos acenderam a chama e disseram que era por uma semana. Fiquei bravo, assustava as renas." Ele estende as mãos para o rugido. "Agora é o único lugar onde a neve derrete. Os geólogos plantam cebola em volta. Eu deixo."]],
		[2]= [["Aqui não há trilhos. Veio uma barcaça. Desembarcaram onze que tinham sido levados por engano." Ele chupa o cachimbo. "Nove estão vivos. Ainda se escondem quando ouvem motor."]],
		[3]= [["Minha neta tem seis anos e ouviu falar de açúcar. Não acredita."]],
		[4]= "A menina lambe o açúcar, pensa, e vai mostrar à rena.",
	},
},
local_kurgan= {
	name= "Sobre o entroncamento",
	episode= {
		[1]= [["Três direções e uma locomotiva. Era de se esperar que nunca batesse em nada." Ela traça uma linha no gráfico. "Leva você a qualquer estação onde já conheçam a sua cara. Paga-se por quilômetro e por quilo. Com dose alta, vai a pé."]],
		[2]= [["Os trens andavam como especiais, sem número, à frente de tudo. Eu dava verde o caminho todo." A régua não se mexe. "Podia ter segurado um deles por uma hora. Já me perguntei muito para quê."]],
		[3]= [["Roubaram de novo o cabo do sinal distante. Um garoto fica lá em cima e mexe o braço do sinal à mão."]],
		[4]= "Descem o garoto. Ele fica chateado: era um cargo.",
	},
},
local_omsk= {
	name= "Sobre o porto",
	episode= {
		[1]= [["Vinte e seis barcaças, presas no gelo naquele outono e nunca descarregadas. Abrimos uma por ano." Ele indica o ancoradouro. "Já tivemos cimento, ervilha e globos escolares. Aquele foi um ano difícil."]],
		[2]= [["Aqui tiravam os doentes e mandavam os sãos adiante. Ou o contrário; os médicos discutiam isso na minha prancha." Ele ajeita o tapa-olho. "Famílias não se separavam. Havia uma ordem sobre isso."]],
		[3]= [["A fiação do rebocador está desencapada de proa a popa. O cabelo do maquinista fica em pé. Fita isolante?"]],
		[4]= "Ele lhe oferece um globo. Você recusa. Ele diz que todos recusam.",
	},
},
local_novosibirsk= {
	name= "Sobre a cidade",
	episode= {
		[1]= [["Temos noventa doutores em ciências e um homem que sabe assentar um fogão. Ele é o presidente." Ela tira de cima de uma tese um pote de mudas. "Os seminários são às quintas. O da semana passada foi sobre a batata."]],
		[2]= [["O Progresso levou o meu melhor aluno. Ele escreveu uma vez: o trabalho era interessante, e o material chegava com regularidade." Ela alinha as páginas. "Corrigi 'material' em vermelho, e não tinha para onde mandar."]],
		[3]= [["Temos dois milhões de volumes e nenhum para o segundo ano. As crianças aprendem a ler em 'Física do Plasma'."]],
		[4]= [[Ela abre o livro escolar no meio e lê um problema sobre dois trens, duas vezes. "Que bem formulado", diz.]],
	},
},
local_krasnoyarsk= {
	name= "Sobre a barragem",
	episode= {
		[1]= [["Das doze turbinas, gira uma. Dá para todas as lâmpadas daqui ao oceano, só que não há fio." A lâmpada acima dele está acesa em pleno dia. "Moramos dentro, nas galerias. É seco. Em quase toda parte."]],
		[2]= [["Há uma linha que mandaram nunca desligar. Vai para o leste." Ele aponta o mostrador. "Alguém consome. De manhã mais, à noite menos. Aos domingos, quase nada."]],
		[3]= [["Na nona galeria há uma rachadura. Colo por cima uma tira de papel, e toda manhã está rasgada. Não contei a ninguém. Preciso de cimento."]],
		[4]= "Ele desce sozinho e volta cinza até os cotovelos. Cola uma tira nova e, pela primeira vez, vai jantar.",
	},
},
local_irkutsk= {
	name= "Sobre a estação",
	episode= {
		[1]= [["Os trilhos continuam, mas os túneis desabaram. Então tudo o que mandavam para o leste acaba comigo." A sala de espera está cheia de sacos até o teto. "O povo vem procurar uma carta e fica. Foi assim que nasceu a cidade."]],
		[2]= [["Jogavam bilhetes dos vagões. Os guarda-linhas traziam aos baldes." Ela mostra uma prateleira. "Quase todos dizem o mesmo: vivos, nos levam para o leste, não se preocupem. Eu estou entregando. Já foram quatorze."]],
		[3]= [["Os maços estão se soltando, e Tambov já entrou em Tachkent. Preciso de linha."]],
		[4]= "Ela amarra Tambov. Depois, sem que ninguém peça, procura mais uma vez no maço da costa polar, e balança a cabeça.",
	},
},
boris= {
	name= "Sobre Stepnói",
	episode= {
		[1]= [["Uma fazenda estatal, um poço, cinquenta pessoas. Ninguém morreu de fome desde que assumi." Ele diz isso como quem dá o endereço. "Não temos bar nem feira. Quem negocia começa a comparar."]],
		[2]= [["A linha fica a sessenta quilômetros. Vimos a fumaça." Ele afasta um pouco o tinteiro. "Eu tinha a colheita para recolher."]],
	},
},
sasha= {
	name= "Sobre as contas",
	episode= {
		[1]= [["Agora faço as contas na parede do escritório, a giz. Qualquer um pode vir conferir." Ela sopra os dedos. "Ninguém confere. Mas passam mais devagar."]],
		[2]= [["Eu só vi as pessoas como números. Tantos lugares, tantos dias." Ela esfrega o giz do punho. "Se achar os seus, mande dizer. Queria que uma linha desse certo."]],
	},
},
}
