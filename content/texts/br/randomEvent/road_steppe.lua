return {
buried_alive= {
	name= "Até o pescoço",
	episode= {
		[1]= [[De um monte de rejeito sai uma cabeça com pintas azuis de carvão na pele. "A minha turma me enterrou", diz ela. "Por esconder uma pepita. Não vou mentir, escondi." Um corvo já está pousado ao lado.]],
		[2]= "Acontece que ele engoliu a pepita e não pode entregá-la agora. Promete entregar quando puder.",
		[3]= [["Eles também começaram assim", diz a cabeça, e fecha os olhos.]],
	},
	choice= {
		[1]= "Desenterrá-lo",
		[2]= "Cavar com as mãos",
		[3]= "Antes perguntar onde está a pepita",
		[4]= "Espantar o corvo e ir embora",
	},
},
miner_repays= {
	name= "O garimpeiro",
	episode= {
		[1]= [[Um homem com pintas azuis na cara garimpa num riacho. Agora que ele tem corpo, você demora a reconhecê-lo. "A pepita saiu", diz ele. "Eu lavei. Está guardada para você."]],
		[2]= "A caixa de fósforos pesa como um ferro de passar. Não há o que comprar com aquilo, mas ele se esforçou.",
		[3]= "Quatro horas em água gelada. A pepita que você acha foi ele que pôs, e nenhum dos dois toca no assunto.",
	},
	choice= {
		[1]= "Pegar",
		[2]= "Dizer que prefere aprender",
	},
},
shell_town= {
	name= "Dia de pagamento",
	episode= {
		[1]= "Umas mulheres saem de uma fábrica com um carrinho cheio de ferros de passar: o diretor ainda paga os salários em produto. Ninguém mais dá pão por ferro. Você tem cara de quem poderia dar uma palavrinha.",
		[2]= "No cofre do diretor há farinha, e mais ferros. Ele pagava a si mesmo do mesmo jeito, só que mais.",
		[3]= [[O diretor objeta que arado não está no catálogo. Fica registrado como "ferro de passar, modelo de campo".]],
		[4]= "É a primeira venda em dois anos. Você recebe o certificado de garantia.",
	},
	choice= {
		[1]= "Dar uma palavrinha aos guardas do diretor",
		[2]= "Adaptar o molde para fazer arados",
		[3]= "Comprar um ferro",
	},
},
salt_well= {
	name= "O poço",
	episode= {
		[1]= "Duas famílias armadas estão dos dois lados de um poço da estepe. Uma tem o balde; a outra, a corda. Estão ali desde ontem.",
		[2]= "Fica combinado que nenhum lado cedeu; os dois emprestaram a um estranho. Você tira quarenta baldes.",
		[3]= "Você bebe em silêncio total. A sua corda eles tomam juntos, a primeira coisa que fazem em comum.",
	},
	choice= {
		[1]= "Ir de um lado para o outro, convencendo",
		[2]= "Tirar água com a sua corda",
		[3]= "Não se meter",
	},
},
wild_horses= {
	name= "A manada",
	episode= {
		[1]= "Uma égua ficou para trás da manada, arrastando um rolo de arame farpado. O potro anda em círculos. Pela crista vêm lobos, sem pressa.",
		[2]= "Enquanto você está ocupado com os lobos, a égua se solta sozinha. O arame fica com você.",
		[3]= "Você conta à égua tudo o que lembra de motores a diesel. Ela escuta e fica parada.",
		[4]= "Você tira a última volta, e a égua agradece com uma pata traseira.",
		[5]= "É muita carne. O potro segue você um bom pedaço. Você cheira à mãe dele.",
	},
	choice= {
		[1]= "Ficar entre eles",
		[2]= "Chegar perto e desenredá-la",
		[3]= "Chegar antes dos lobos",
	},
},
model_town= {
	name= "O povoado",
	episode= {
		[1]= "Uma rua de casas intactas, com gente nas janelas. Você acena antes de entender: é um campo de provas, e são manequins. Um deles, sentado à mesa, pisca.",
		[2]= [[O vivo apresenta a esposa e a sogra. Ele sabe que são de papel machê. "Mas nada pode acontecer com elas", diz, e serve todo mundo.]],
		[3]= "Para o bem do experimento, deram aos manequins conservas de verdade. Enquanto você tira a roupa de um chefe de família, o da mesa tenta não piscar.",
	},
	choice= {
		[1]= "Cumprimentar todos, um por um",
		[2]= "Vasculhar as casas",
	},
},
silo_hatch= {
	name= "A instalação",
	episode= {
		[1]= [[No meio do nada há uma tampa de concreto, empurrada para o lado. O silo está vazio. Ao lado, uma porta com cadeado de letras e, na porta, a giz: "Perdão."]],
		[2]= "Duas cadeiras e duas chaves, as duas giradas. Havia provisões para seis meses. Uma ração foi aberta.",
		[3]= "As paredes viraram vidro. Do fundo, o céu é do tamanho de uma moeda, e um pássaro o atravessa.",
	},
	choice= {
		[1]= "Decifrar as letras",
		[2]= "Descer ao silo por corda",
		[3]= "Seguir caminho",
	},
},
locust_day= {
	name= "Gafanhotos",
	episode= {
		[1]= "O céu farfalha. Uma família corre pelo campo com lençóis, chorando alto. Só o avô não corre: ele acende o fogão e pega todas as assadeiras.",
		[2]= "Você salva um pedaço de lavoura do tamanho de uma cama. Serve para semente.",
		[3]= [[São onze sacos de gafanhotos. "O trigo ia dar seis", diz ele.]],
	},
	choice= {
		[1]= "Correr com um lençol",
		[2]= "Ajudar o avô",
		[3]= "Esperar passar, de boca fechada",
	},
},
eleven_minutes= {
	name= "Onze minutos",
	episode= {
		[1]= [[No meio da estepe há um helicóptero, lavadinho. "Tem combustível para onze minutos", diz o piloto. "Calculei tudo. Em onze minutos, daqui, não se chega a lugar nenhum."]],
		[2]= [[No mapa há um círculo do tamanho de um pires, com estepe dentro. Um dedo mais adiante, uma aldeia sublinhada. "Meu irmão", diz ele. "Quatorze minutos."]],
		[3]= "Os filtros estão limpos, e agora o motor pegaria. Para o piloto isso não facilita nada.",
		[4]= "Você escoa o combustível para os galões. O piloto acompanha o ponteiro descendo, e o rosto dele relaxa.",
		[5]= "Durante onze minutos o helicóptero ronca sem sair do lugar. Depois faz silêncio, e você vê gente se levantando de barrancos e abrigos, a um quilômetro uns dos outros. Cada um achava que era o único por aqui.",
		[6]= "Ele olha para você. Nunca tinha pensado nisso: é piloto. Você fica com o balde e o pano, contando. No décimo primeiro minuto o som acaba, de mansinho, como deve ser.",
	},
	choice= {
		[1]= "Perguntar aonde ele precisa ir",
		[2]= "Dar uma olhada no motor",
		[3]= "Trocar carne em lata pelo combustível",
		[4]= "Seguir o seu caminho",
		[5]= "Dar a partida e deixá-lo no chão",
		[6]= "Dizer que três minutos se fazem a pé",
	},
},
}
