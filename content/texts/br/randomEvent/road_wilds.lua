return {
rope_bridge= {
	name= "O cesto",
	episode= {
		[1]= "Um cabo com um cesto atravessa um desfiladeiro. O cesto está do outro lado. Dar a volta leva meio dia.",
		[2]= [[No cesto há carne-seca e um bilhete: "Desculpe não ter mandado de volta. Estavam me perseguindo."]],
		[3]= "No meio há um fio partido. A segunda metade você faz com um braço só e amor-próprio.",
		[4]= "Do outro lado se vê que o cabo está amarrado a um arbusto.",
	},
	choice= {
		[1]= "Atravessar pendurado nas mãos",
		[2]= "Deslizar num laço de corda",
		[3]= "Dar a volta",
	},
},
geologist_cairn= {
	name= "O marco de pedras",
	episode= {
		[1]= [[No passo da montanha há um marco de pedras, com uma lata de bilhetes. O último diz: "Deixamos provisões sob o penhasco, voltamos em setembro." A data é de oitenta e três.]],
		[2]= "Está tudo lá, com uma corda de violão de reserva por cima.",
		[3]= "O esconderijo está vazio e bem fechado. Então voltaram. Isso o alegra mais que leite condensado.",
		[4]= "O formulário pede membros do grupo, rota e tempo. Membros do grupo é rápido de preencher.",
	},
	choice= {
		[1]= "Procurar as provisões",
		[2]= "Deixar um bilhete seu",
	},
},
red_forest= {
	name= "O medidor",
	episode= {
		[1]= [[Um homem de capa de borracha muda de lugar umas bandeirinhas amarelas. "A mancha avança", diz. "Quarenta metros por ano." O contador Geiger dele está há muito sem pilha; ele se guia pelo gosto na boca.]],
		[2]= "Todas as bandeirinhas estão no lugar certo. Depois ele aponta a sonda para si, escuta e tira a pilha.",
		[3]= "No fim você também percebe: é como guardar uma moeda na bochecha.",
	},
	choice= {
		[1]= "Dar-lhe uma pilha",
		[2]= "Ajudar com as bandeirinhas",
		[3]= "Perguntar a saída e ir embora",
	},
},
hot_column= {
	name= "O pátio de veículos",
	episode= {
		[1]= "Há carros de bombeiros em fileiras retas, novinhos. Ninguém levou nem uma roda. Entre as fileiras não cresce capim.",
		[2]= "As porcas giram como se lubrificadas ontem. Aqui nem ferrugem vive.",
		[3]= "O baú de remédios tem tudo o que deviam ter dado aos bombeiros. O lacre está inteiro.",
		[4]= [[No último carro, escrito na poeira com o dedo: "Muito bem."]],
	},
	choice= {
		[1]= "Depenar o mais próximo, correndo",
		[2]= "Ir até o carro de comando",
		[3]= "Entender o recado",
	},
},
bear_cub= {
	name= "O ursinho",
	episode= {
		[1]= "Um filhote de urso anda de costas por uma clareira, com um latão de leite na cabeça. O latão retumba. Da mãe, por enquanto, nem sinal.",
		[2]= "Ploc. O filhote olha para você com horror e sai correndo. Aquilo que ele queria continua no fundo do latão.",
		[3]= "O latão sai, e o filhote berra com toda a voz. A mãe encontra você de latão na mão.",
		[4]= "O filhote está numa árvore, esperando que a mãe se levante.",
		[5]= "Por quatro horas a ursa lhe diz, lá de baixo, o que pensa. Depois dá um tapa no filho e o leva para casa.",
	},
	choice= {
		[1]= "Passar gordura nas orelhas dele",
		[2]= "Firmar os pés e puxar",
		[3]= "Sair enquanto dá",
		[4]= "Defender-se",
		[5]= "Subir num pinheiro",
	},
},
bog_pilot= {
	name= "O aviador",
	episode= {
		[1]= "O brejo trouxe à tona um caça da outra guerra, a anterior. O piloto está inteiro na cabine, escuro como chá. Tem uns vinte anos.",
		[2]= "Você escreve o nome dele numa pá de hélice. É estranho enterrar alguém que foi morto pessoalmente.",
		[3]= "O óleo do motor ainda está amarelo. Você pede desculpas o tempo todo enquanto trabalha.",
		[4]= [["Mas ao menos, mamãe, depois de nós nunca mais." O resto escorreu.]],
	},
	choice= {
		[1]= "Enterrá-lo em terra seca",
		[2]= "Tirar o que serve da máquina",
		[3]= "Ler a carta no porta-mapas",
	},
},
boar_tree= {
	name= "Em cima do carvalho",
	episode= {
		[1]= [["Cuidado", diz alguém lá em cima. Um caçador está sentado num galho, há dois dias. A arma dele está embaixo da árvore, e em cima da arma está um javali.]],
		[2]= "Ele desce e pede que, se alguém perguntar, você diga que quem encurralou o javali foi ele.",
		[3]= "O javali vai embora, mastigando. O caçador mira nele e baixa o cano. Já se acostumou.",
		[4]= "Agora quem está na árvore é você. O caçador, justiça seja feita, volta com a mulher, que espanta o javali com um pano.",
	},
	choice= {
		[1]= "Cuidar do javali",
		[2]= "Fazer uma trilha de batatas",
		[3]= "Atrair o javali para você",
		[4]= "Desejar-lhe paciência",
	},
},
bird_cliff= {
	name= "O penhasco das aves",
	episode= {
		[1]= "O penhasco grita com cem mil gargantas. Há ovos bem na beira das saliências. Lá de cima pende a corda de alguém, desbotada até ficar branca.",
		[2]= "Você pega um sim, um não. Depois disso, o seu casaco fica em pé sozinho.",
		[3]= "A corda aguenta exatamente até a metade. Embaixo, por sorte, há um século de esterco.",
	},
	choice= {
		[1]= "Descer na sua própria corda",
		[2]= "Confiar na que está lá",
		[3]= "Poupar o pescoço",
	},
},
fox_mitten= {
	name= "A raposa e a luva",
	episode= {
		[1]= "Enquanto você ajeita uma meia, uma raposa-do-ártico foge com a sua luva. Corre dez passos, põe-na no chão e olha para você.",
		[2]= "Na toca há onze luvas, todas da mão esquerda, e um abridor de latas. É um negócio estabelecido.",
		[3]= "A raposa aceita o osso sem pechinchar. Pelo visto, você não é o primeiro freguês.",
		[4]= "Você admira a paisagem. A própria raposa traz a luva de volta, depois de marcá-la.",
	},
	choice= {
		[1]= "Segui-la até a toca",
		[2]= "Propor uma troca",
		[3]= "Fingir que não quer a luva",
	},
},
elk_wire= {
	name= "O telegrafista",
	episode= {
		[1]= "Um alce enrolou nos chifres meio quilômetro de fio de telégrafo, e está amarrado a um poste. Faz tempo: a casca foi comida em toda a volta.",
		[2]= "Você leva o alce em torno do poste ao contrário, quarenta vezes. Ele vai embora com um isolador numa ponta dos chifres.",
		[3]= "Na última volta, o alce decide que se vira sozinho. Você vai a reboque pelas touceiras até se lembrar de soltar.",
		[4]= "O alce nem recua até onde o fio deixa. Não sobrou muita carne nele.",
	},
	choice= {
		[1]= "Desenrolar",
		[2]= "Pegar a carne",
		[3]= "Ficar longe",
	},
},
}
