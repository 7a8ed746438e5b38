return {
weather_observer= {
	name= "A observação",
	episode= {
		[1]= "Uma velha lê os instrumentos de um abrigo meteorológico. O transmissor está morto há sete anos, mas no livro não falta um dia. O cata-vento emperrou, e ela já não tem idade para subir no mastro.",
		[2]= [[O cata-vento gira. "Noroeste", diz ela. "É o que eu andava anotando."]],
		[3]= [[Você solta o cata-vento, e um degrau se quebra na descida. Faz-se uma anotação em "fenômenos incomuns".]],
		[4]= [[Ela acha a página. "Noite, quatro abaixo de zero. Trem para o sul, sem luzes. Cantoria num vagão. Boa visibilidade."]],
		[5]= "Ela faz você assinar pela previsão. O seu é o primeiro nome da página.",
	},
	choice= {
		[1]= "Subir",
		[2]= "Perguntar sobre o outono de oitenta e três",
		[3]= "Deixá-la trabalhar",
		[4]= "Pedir a previsão",
	},
	forecast= "Vento noroeste, moderado. Nublado, com chuva às vezes. Da primeira neve em diante, gelo até a primavera. Recomenda-se a quem estiver nas estradas levar lenha.",
},
beached_whale= {
	name= "A baleia",
	episode= {
		[1]= "Há uma baleia no raso, e não é de ontem. O flanco está inchado e range um pouco. As gaivotas estão bem afastadas, esperando alguma coisa.",
		[2]= "Sob a pele, a gordura tem um palmo. Não dá para comer sem tapar o nariz, mas queima por igual.",
		[3]= "A baleia solta o ar pela última vez, por uns três minutos. Depois disso, dá para usar as mãos.",
		[4]= "Agora você sabe o que as gaivotas esperavam. O banho é no mar.",
	},
	choice= {
		[1]= "Cortar pela cauda, aos poucos",
		[2]= "Furar o flanco com uma vara",
		[3]= "Fazer como as gaivotas",
	},
},
herder_count= {
	name= "O rebanho do Estado",
	episode= {
		[1]= [[Um pastor conduz quarenta renas. Uma manca. "Era para abater", diz ele, "mas são da fazenda estatal. Precisa de relatório e duas assinaturas. E eu sou um só."]],
		[2]= "Ele guarda o relatório no casaco, com os outros. Ao inspetor do rebanho cabe uma paleta de rena.",
		[3]= "Havia um pedaço de arame no casco. Carne, então, nem para você nem para ele. Ele pergunta para que lado você vai.",
		[4]= [["Eu sei", diz ele. "Mas, se forem minhas, até a primavera eu já comi todas."]],
	},
	choice= {
		[1]= "Assinar como inspetor",
		[2]= "Olhar a perna e enfaixar",
		[3]= "Dizer que não existe mais fazenda estatal",
	},
},
herder_sledge= {
	name= "O trenó",
	episode= {
		[1]= [[Um trenó de renas o alcança. A da frente poupa uma pata. "Saiu um prêmio para você", diz o pastor. "Eu mesmo preenchi. Escolha."]],
		[2]= "Você assina a folha. Acima da sua só há uma anotação, a dos lobos, com sinal de menos.",
		[3]= "Ele lhe dá de comer e fica sentado ao lado enquanto você dorme. Fazia muito tempo que ninguém velava por você.",
	},
	choice= {
		[1]= "Pegar as peles",
		[2]= "Pedir para dormir no trenó",
	},
},
horned_mine= {
	name= "A chifruda",
	episode= {
		[1]= "As ondas rolam uma mina marítima nos seixos. Uma rede se enroscou no cabo, e na rede se debatem peixes.",
		[2]= "Sete segundos por peixe. No quarto você percebe que está contando em voz alta, e resolve que já chega.",
		[3]= "Vem uma onda fora da vez. A mina rola por cima do seu pé, bate um chifre numa pedra e não faz nada.",
		[4]= [[Dentro há areia e uma plaquinha que diz "Exercício". As suas mãos tremem até a noite do mesmo jeito.]],
	},
	choice= {
		[1]= "Tirar os peixes entre as ondas",
		[2]= "Esperar a maré baixar e abrir a mina",
		[3]= "Ir para trás do promontório",
	},
},
bus_stop= {
	name= "O ponto de ônibus",
	episode= {
		[1]= [[Num ponto de ônibus está sentado um velho com uma mala. "Não fique no meio da pista", diz ele. No meio da pista cresce uma bétula.]],
		[2]= [["Não sou bobo", diz ele depois de uma hora. "É que ela está na casa toda, e aqui nós nunca nos sentamos."]],
		[3]= [["Em dia útil, não", concorda ele. "E hoje é o quê?" Você não sabe.]],
		[4]= [[Ele deixa você entrar primeiro. Depois traz um pote e as agulhas da mulher. "Leve. Ficam aí paradas."]],
	},
	choice= {
		[1]= "Sentar e esperar com ele",
		[2]= "Dizer que o ônibus não vem",
		[3]= "Levar a mala até a casa dele",
		[4]= "Despedir-se",
	},
},
sailor_walk= {
	name= "O marinheiro",
	episode= {
		[1]= [[Um homem de jaqueta da marinha vem na sua direção, branco como broto de batata. Passou sete anos numa base subterrânea e saiu ontem. "Quem ganhou?", pergunta.]],
		[2]= "Ele olha a tundra em volta e concorda. Dá a ração dele a você: se ganhamos, ele come na cidade.",
		[3]= "Ele ouve de pé. Depois pergunta que cogumelos se podem comer, e anota na palma da mão.",
		[4]= "Ele bebe, e olha para você, para as suas botas, para a estrada. Não pergunta de novo.",
	},
	choice= {
		[1]= [[Dizer "Nós"]],
		[2]= "Contar como é",
		[3]= "Dar-lhe água primeiro",
	},
},
cloudberry_bog= {
	name= "O lugar das frutinhas",
	episode= {
		[1]= "Atrás de uma faixa de musgo verde-vivo, as touceiras estão vermelhas de oxicoco. No meio do caminho há um balde, cheio. Do dono, nem sinal.",
		[2]= "O musgo balança, mas aguenta. Ao lado do balde flutua um boné. O balde você deixa de pé, para o próximo.",
		[3]= "Você puxa o balde pela alça. Algo lá embaixo demora a soltar.",
		[4]= "Até o peito, de uma vez. Leva uma hora para sair, e depois você olha o balde por muito tempo.",
	},
	choice= {
		[1]= "Fazer uma passarela",
		[2]= "Rastejar até o balde",
		[3]= "Ir pelos pinheirinhos",
		[4]= "Ficar sem oxicoco",
	},
},
first_dogs= {
	name= "Companhia",
	episode= {
		[1]= "Desde a manhã há dois cães atrás de você. Quando você para, eles se sentam. A cada vez, mais perto.",
		[2]= "Um deles usa um pedaço de corda. Foi um dono que a amarrou, com uma volta para não machucar.",
		[3]= "A questão de quem fica com qual osso toma o resto do dia dos dois cães.",
		[4]= "Num marco de quilômetro os cães ficam para trás. Parece que a ronda deles acaba aqui.",
	},
	choice= {
		[1]= "Enfrentá-los enquanto pode escolher o terreno",
		[2]= "Jogar um osso grande e um pequeno",
		[3]= "Andar sem parar",
	},
},
road_hut= {
	name= "A cabana dos caçadores",
	episode= {
		[1]= [[A porta está escorada com uma estaca. Na mesa há fósforos, sal e grãos e, na parede, a carvão: "Leve uma coisa, deixe outra." Embaixo corre uma coluna de riscos.]],
		[2]= "Você arruma os gravetos para que acendam com um fósforo só, mesmo com a mão dura de frio. Acrescenta um risco.",
		[3]= "As telhas de madeira ficam tortas, mas a goteira para. Você acrescenta um risco.",
		[4]= "Ninguém vê. Você escora a porta como estava.",
	},
	choice= {
		[1]= "Comer e deixar lenha",
		[2]= "Comer e consertar o telhado",
		[3]= "Levar tudo",
	},
},
drift_timber= {
	name= "A cruz",
	episode= {
		[1]= "Numa elevação nua há uma cruz de marinheiros três vezes mais alta que você, a única madeira em um dia de caminhada. Está torta. Alguém experimentou um machado na base e desistiu.",
		[2]= [[Sob as pedras há uma lata: "Para quem a endireitar". Pelas datas da tampa, você é o quinto em duzentos anos.]],
		[3]= "Ótima lenha. Mais adiante você olha para trás para se orientar, e não há por onde.",
		[4]= "A travessa inclinada tem a ponta alta para o norte. Você vai para o outro lado.",
	},
	choice= {
		[1]= "Endireitar e calçar com pedras",
		[2]= "Terminar o corte",
		[3]= "Ver para onde ela aponta",
	},
},
warm_beacon= {
	name= "Um lugar quente",
	episode= {
		[1]= [[Junto a uma baliza de navegação há um tambor com aletas, e a terra em volta está seca e morna. Um andarilho se aquece encostado nele. "Sente", diz. "Segunda semana, e nunca pede lenha."]],
		[2]= "Ele luta, depois passa mal, depois escuta. Você fazia a manutenção dessas coisas.",
		[3]= "Ele vem pela fumaça. Numa fogueira, afinal, há o que olhar.",
		[4]= "Você sabe o que é; fazia a manutenção dessas coisas. Mas é tão bom nas costas.",
	},
	choice= {
		[1]= "Arrastá-lo dali",
		[2]= "Acender uma fogueira longe e chamá-lo",
		[3]= "Esquentar-se um minuto",
		[4]= "Gritar o que é e ir embora",
	},
},
}
