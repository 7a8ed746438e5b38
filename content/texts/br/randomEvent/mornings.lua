return {
night_thief= {
	name= "Pegadas",
	episode= {
		[1]= "Desamarraram a sua mochila e amarraram de novo, com um nó que não é seu. Em volta há marcas de pés descalços. O ladrão não pode estar longe: ainda não caiu orvalho nelas.",
		[2]= [[Ele está sentado num barranco, olhando as mãos vazias. "Eu só cheirei", diz. "Queria pegar e não consegui. Eu era professor."]],
		[3]= "As pegadas levam a uma fogueira. O descalço era o batedor deles, e já está fazendo o relatório.",
		[4]= [[Ele come de rosto virado. Depois tira da camisa um livro escolar. "Fique com ele. Eu sei de cor."]],
		[5]= "Está tudo lá, e um caramelo a mais. Você pensa nisso o dia inteiro.",
	},
	choice= {
		[1]= "Ir atrás dele",
		[2]= "Conferir as suas coisas",
		[3]= "Dar torradas a ele",
		[4]= "Deixá-lo em paz",
		[5]= "Atacar antes que se preparem",
		[6]= "Sumir dali",
	},
},
snake_bedfellow= {
	name= "Companhia na cama",
	episode= {
		[1]= "Algo pesado e fresco está deitado no seu peito. Uma víbora entrou atrás de calor e, até agora, não tem queixas.",
		[2]= "Dá tempo de você repassar a turma inteira da escola, carteira por carteira. Na terceira fileira, a víbora desliza para longe.",
		[3]= "Café da manhã na cama. As mãos só começam a tremer depois.",
		[4]= "Aquilo não era a cabeça.",
	},
	choice= {
		[1]= "Ficar quieto até o sol esquentar",
		[2]= "Agarrar atrás da cabeça",
		[3]= "Resolver depressa",
	},
},
dream_of_kitchen= {
	name= "A cozinha",
	episode= {
		[1]= "Você sonha com a cozinha. Nina está de costas, cortando pão; o rádio dá a previsão do tempo. Você já sabe que está dormindo e que, se se mexer, acaba.",
		[2]= "Quatro abaixo de zero em Murmansk, e seco. Ela corta, e corta, e o pão nunca acaba.",
		[3]= "Ela começa a se virar. A sua própria voz o acorda, e você passa muito tempo tentando se lembrar do rosto dela.",
		[4]= "Você se levanta e arruma as coisas mais depressa que de costume.",
	},
	choice= {
		[1]= "Não se mexer",
		[2]= "Chamá-la",
		[3]= "Levantar",
	},
},
wolf_repays= {
	name= "A orelha rasgada",
	episode= {
		[1]= "Lá fora, nove lobos estão deitados em círculo. O maior se levanta, poupando uma pata. Tem a orelha esquerda rasgada.",
		[2]= "O lobo cheira a sua mão e espirra. A alcateia vai embora. Nas moitas há um javali que mataram e deixaram inteiro.",
		[3]= "Os lobos vão embora ao nascer do sol. Pelas pegadas se vê que um urso vinha na sua direção de noite, e mudou de ideia.",
		[4]= "O lobo nem chegou a atacar. Você repara nisso depois, ao tirar a pele.",
	},
	choice= {
		[1]= "Estender a mão",
		[2]= "Ficar sentado",
		[3]= "Não arriscar",
	},
},
lorry_without_lights= {
	name= "Um caminhão sem luzes",
	episode= {
		[1]= "Você acorda com o barulho de um motor bem regulado, como já não há. Na estrada há um caminhão coberto, de luzes apagadas. Dois homens de branco trocam uma roda. Na carroceria, alguém tosse.",
		[2]= [[Lá dentro há seis pessoas. Uma sai. "Disseram que lá tem comida", sussurram os outros, e empurram para fora um saquinho, para você ficar quieto.]],
		[3]= "As pessoas descem e ficam paradas, sem saber para onde ir agora. Na nota de entrega têm linha própria, depois da farinha.",
		[4]= [["Aguenta até o Baikal?" "Lá fazem baldeação." Os homens trocam a roda em oito minutos. Você faria em seis.]],
		[5]= "Os homens empurram você com a bota até virá-lo de barriga para cima e põem uma lanterna na sua cara, mas não pensam em abrir o seu colarinho. O motor some para o leste.",
	},
	choice= {
		[1]= "Rastejar e cortar a lona",
		[2]= "Atacar a escolta",
		[3]= "Ficar quieto e escutar",
	},
},
guest_at_fire= {
	name= "Uma visita",
	episode= {
		[1]= [[Um velho que você nunca viu está sentado ao seu lado, secando as meias. "Durma mais", diz. "Fiquei de guarda. Andou alguma coisa por aqui de noite."]],
		[2]= [[Ele vai a pé do Kuban até Vorkuta, onde cumpriu pena. "Lá, pelo menos, havia ordem." Ao partir, lhe dá ervas dos dois bolsos.]],
		[3]= "Quando você acorda, ele se foi. O seu café da manhã também, mas a panela está lavada.",
		[4]= "Ele não se ofende. A vinte passos você acha marcas de patas grandes e, por cima delas, de um lado para o outro até de manhã, as dele.",
	},
	choice= {
		[1]= "Fazer chá",
		[2]= "Confiar nele e dormir mais",
		[3]= "Mandá-lo embora",
	},
},
ash_morning= {
	name= "Geada cinza",
	episode= {
		[1]= "Durante a noite, um pó cinza assentou em tudo: nas coisas, nas mãos, nos lábios. A boca tem gosto de pilha. O vento soprava do lado errado.",
		[2]= "A água escorre cinza, depois clara. Fazia tempo que você não ficava tão limpo.",
		[3]= "Não adianta, mas você para de se preocupar.",
		[4]= "Metade do pó fica no capim. A outra metade você respirou.",
	},
	choice= {
		[1]= "Lavar-se com sabão",
		[2]= "Tomar um trago, como recomendam",
		[3]= "Bater tudo com uma vara",
	},
},
stray_pup= {
	name= "O filhote",
	episode= {
		[1]= "Um filhote dorme aos seus pés, com um barbante no pescoço. O barbante está atado num laço. Ao acordar, ele começa pela sua bota.",
		[2]= "Uma menina de olhos inchados de chorar está sentada diante de um abrigo cavado. O pai mantém a arma apontada para você o tempo todo, enquanto a mulher busca ovos para lhe dar.",
		[3]= "De barriga cheia, o filhote se lembra de que tem casa, e sai correndo sem se despedir.",
		[4]= "O filhote corre atrás de você por um quilômetro e depois se senta. Você não olha para trás, mas sabe que ele se sentou.",
	},
	choice= {
		[1]= "Seguir o rastro dele de volta",
		[2]= "Dar comida e mandá-lo embora",
		[3]= "Partir antes que ele se apegue",
	},
},
tiger_print= {
	name= "O dono",
	episode= {
		[1]= "A um palmo de onde estava a sua cabeça há uma pegada do tamanho de um prato. O dono dela ficou muito tempo aqui; a marca é funda. Os passarinhos continuam calados.",
		[2]= "É o que o povo daqui faz, e você se sente um bobo. Nas moitas, algo solta a respiração com força. Os passarinhos recomeçam.",
		[3]= "As pegadas levam você a uns linces e somem. Ao sair com as peles, você vê o dono das pegadas lá em cima, numa pedra. Usaram você.",
		[4]= "O dia inteiro você sente uma coceira entre as omoplatas.",
	},
	choice= {
		[1]= "Deixar carne e pedir desculpas em voz alta",
		[2]= "Seguir as pegadas",
		[3]= "Escapar pelo riacho",
	},
},
bear_at_breakfast= {
	name= "Uma inspeção",
	episode= {
		[1]= "Você acorda com um barulho de mastigação. Um urso, sentado de costas para você, revista a sua mochila e separa o que não é de comer.",
		[2]= "O urso sai pelas moitas sem perder tempo em se levantar. A panela agora é oval.",
		[3]= "Está tudo tão bem arrumado que você acha uma colher perdida há muito tempo.",
		[4]= "Você é cheirado e posto de lado. Hoje não vai haver café da manhã.",
	},
	choice= {
		[1]= "Bater numa panela",
		[2]= "Defender a sua propriedade",
		[3]= "Fingir ser uma das coisas",
	},
},
birthday= {
	name= "A data",
	episode= {
		[1]= "Ao acordar, não se sabe por quê, você conta os dias, e conta de novo. Pelas contas, hoje é o dia da santa da Kátia.",
		[2]= "Você espera que o vento apague a vela. Também vale.",
		[3]= "Sai um cavalinho. Só quando está pronto você percebe que o fez para uma criança de cinco anos.",
		[4]= "Nesse dia você anda mais que de costume. Não tem outra coisa para dar a ela.",
	},
	choice= {
		[1]= "Acender uma vela",
		[2]= "Entalhar um presente para ela",
		[3]= "Partir cedo",
	},
},
morning_chimes= {
	name= "Seis horas",
	episode= {
		[1]= [[Quem acorda você é um passante com um rádio de galena, que jogou a antena na sua árvore. "Quieto", diz ele. "Já vem. Alguém em Moscou pôs um microfone no relógio."]],
		[2]= "Seis batidas em meio ao chiado. Na quarta dá para ouvir o seu pino agarrar; faltou tirar meio milímetro.",
		[3]= [["Claro", diz ele. "Você é o quinto."]],
		[4]= [["Então há alguém lá", diz ele, enrolando o fio. "Então a autoridade voltou." Hoje é mais fácil andar.]],
	},
	choice= {
		[1]= "Pegar o fone",
		[2]= "Virar para o outro lado",
		[3]= "Fui eu que consertei esse relógio",
		[4]= "Não dizer nada",
	},
},
fog_voices= {
	name= "Uma voz na neblina",
	episode= {
		[1]= [[A neblina é tão densa que você não vê as botas. Perto dali, uma mulher repete: "Ei. Ei." Diz isso sem esperança, como quem conta pontos de tricô.]],
		[2]= "Há dois dias ela anda em volta da mesma bétula com um balde cheio de oxicoco. O balde ela não largou. Despeja metade dele para você.",
		[3]= "A voz está sempre um pouco à esquerda. Com lama pela cintura, você enfim a vê: uma garça do brejo, ou o que se tornou uma.",
		[4]= "Por fim a neblina se foi. Não há ninguém. Numa touceira há um balde.",
	},
	choice= {
		[1]= "Fazer uma fogueira grande",
		[2]= "Ir na direção da voz",
		[3]= "Esperar a neblina levantar",
	},
},
}
