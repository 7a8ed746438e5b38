return {
two_walkers= {
	name= "Vem alguém",
	episode= {
		[1]= "Numa estrada reta, um homem vem em sentido contrário. Não há por onde desviar. A cem passos vocês dois param, cada um com a mão direita no bolso.",
		[2]= "Ele tira a mão do bolso. Nela há uma colher. Vocês contam um ao outro o que há pela frente.",
		[3]= "Ele assobia, e outros se levantam da vala.",
		[4]= [[Ao passar por você, ele diz: "Olá." São as primeiras palavras em uma semana, e você demora demais para responder.]],
		[5]= "O que ele tinha no bolso era uma colher. Quem atirava eram outros.",
	},
	choice= {
		[1]= "Mostrar as mãos primeiro",
		[2]= "Passar cada um por uma vala",
		[3]= "Lutar",
		[4]= "Fugir",
	},
},
blind_pair= {
	name= "A dupla",
	episode= {
		[1]= "Um cego empurra um homem sem pernas num carrinho, e o sem pernas dirige. Agora estão parados. Brigaram, e não se falam desde a manhã.",
		[2]= "Por sete anos o sem pernas contou como estava tudo bonito. Ontem um passante disse a verdade.",
		[3]= [["Este também mente", diz o cego, aliviado. "E aí, para que lado?"]],
		[4]= [[Uma torre enferrujada, um ninho nela, o céu atrás. "Mas é justamente o que ele me dizia", diz o cego, e segura a alça.]],
	},
	choice= {
		[1]= "Perguntar o que houve",
		[2]= "Contorná-los",
		[3]= "Dizer que o passante mentiu",
		[4]= "Descrever tudo como é, em detalhes",
	},
},
road_barber= {
	name= "O barbeiro",
	episode= {
		[1]= "À beira da estrada há uma cadeira e, ao lado, um homem de navalha. Ele se oferece para fazer a sua barba. O lugar é deserto, e a navalha, muito boa.",
		[2]= "Espuma de verdade. Ele trabalha de olhos fechados e, na despedida, separa para você um pouco de colônia.",
		[3]= "Ele faz a sua barba com cinza. Não cobra; você é o primeiro em um mês a se sentar. No espelho há alguém parecido com o seu pai.",
	},
	choice= {
		[1]= "Sentar, com o seu próprio sabão",
		[2]= "Sentar e oferecer a garganta",
		[3]= "Ficar com a barba",
	},
},
seed_loan= {
	name= "Fiado",
	episode= {
		[1]= [[Uma mulher com um carrinho de mão pede um empréstimo até a próxima colheita: batatas para plantar, ou ao menos meio dia de trabalho. Você diz que até lá vai estar longe. "Não faz mal", diz ela. "Eu mando."]],
		[2]= "Ela anota a sua descrição no cabo da pá.",
		[3]= [[Ela olha bem para você, para não esquecer. "Curvado, calado. Vão achar você."]],
	},
	choice= {
		[1]= "Dar-lhe batatas",
		[2]= "Cavar uma faixa para ela",
		[3]= "Recusar",
	},
},
seed_repaid= {
	name= "A encomenda",
	episode= {
		[1]= [[Um carroceiro que você não conhece consulta um pedaço de tábua. "Curvado, calado. É para você. Passou por onze pares de mãos." Eram batatas, mas pelo caminho foram trocadas por coisas mais leves.]],
		[2]= "Na tábua há onze entalhes. Ninguém tirou nada pelo frete.",
		[3]= "Ele pede uma descrição. Você diz: doze anos, loira, chama-se Kátia. Ele entalha.",
	},
	choice= {
		[1]= "Desembrulhar",
		[2]= "Mandar adiante, a quem precisa mais",
	},
},
pram_lock= {
	name= "A mala",
	episode= {
		[1]= "Uma velha arrasta uma mala com fecho de segredo. O marido a arrumou para um dia ruim e nunca contou o segredo. Ela ainda não decidiu se o dia chegou.",
		[2]= "Chá, chocolate e os melhores sapatos dela. Ela divide com você e segue com eles nos pés.",
		[3]= "Chá, sapatos, um bilhete. Ela não olha para eles, e sim para o corte. Era uma boa mala.",
		[4]= [["Também acho", diz ela, e segura a alça com mais ânimo.]],
	},
	choice= {
		[1]= "Descobrir o segredo",
		[2]= "Cortar a mala",
		[3]= "Dizer que ainda não chegou",
	},
},
one_boot= {
	name= "Um par",
	episode= {
		[1]= "Na estrada há uma bota boa, a direita. Um quilômetro adiante, um homem está sentado à beira com a esquerda, olhando o seu achado.",
		[2]= "As duas são suas, e as duas apertam. O couro ainda serve. O homem fica vendo você cortar e vai embora sem se despedir.",
		[3]= "Ele ganha. O outro palito, você se dá conta depois, também era curto.",
		[4]= "Ele calça as duas e conta onde fica o vau. Nenhum dos dois menciona quem passou por aqui antes, nem por que tirou as botas.",
	},
	choice= {
		[1]= "Tirar a sorte",
		[2]= "Dar a ele",
	},
},
road_sleeper= {
	name= "O dorminhoco",
	episode= {
		[1]= [[Um homem dorme no meio da estrada, ao lado de um saco cheio. Um cartão amarrado no pé diz: "Não estou morto. Favor acordar." Não diz quando.]],
		[2]= [[Ele pergunta que dia é, agradece e vira o cartão. No verso está: "Mais um pouco."]],
		[3]= "Fazia três noites que ele fugia de uns cães. Ao acordar, vê primeiro o saco, depois você, e desamarra o saco.",
		[4]= "Ele sorri dormindo e se ajeita, para facilitar o seu trabalho.",
		[5]= "O saco está amarrado no outro pé. O pé acorda primeiro.",
	},
	choice= {
		[1]= "Acordá-lo",
		[2]= "Montar guarda e deixá-lo dormir",
		[3]= "Puxar o saco de leve",
	},
},
sick_note= {
	name= "O atestado",
	episode= {
		[1]= [[No meio da estrada há uma mesa e, atrás dela, uma médica com um carimbo. "Queixas?", pergunta ela sem levantar a cabeça. Em sete anos ninguém veio sem nenhuma.]],
		[2]= [[Ela lhe receita três dias de cama e põe a data de três dias atrás. "Então já descansou", diz, e sopra o carimbo. Por estranho que pareça, dói menos.]],
		[3]= [[Ela larga a caneta e pede que você repita, devagar. Depois vira o livro para você. Em "Saudáveis", a sua é a primeira linha.]],
	},
	choice= {
		[1]= "Dizer onde dói",
		[2]= "Dizer que não dói nada",
		[3]= "Seguir em frente",
	},
},
}
