return {
emba_intro= {
	name= "Um aviso",
	episode= {
		[1]= [[Uma folha num poste, datilografada numa máquina sem a letra k. "Expedição busca pessoa sem medo de cogumelo. Procurar Veniamin  árlovitch em qualquer povoado: nós viajamos." Embaixo, à mão: "Se um cogumelo vier andando até você, não espere."]],
	},
	choice= {
		[1]= "Pegar o aviso",
	},
},
emba_introman= {
	name= "Projeto Emba",
	episode= {
		[1]= [[Um velho, de jaleco por cima do casaco acolchoado, toma chá num béquer. "Em Emba cultivávamos um micélio para longas viagens espaciais. Come lixo, dá ar e se conserta sozinho. Saí por três dias para apresentar um trabalho. Agora ele anda."]],
		[2]= [["O laboratório fica no meu furgão, e eu o levo aonde você disser. Você busca amostras, eu pago em disquetes. E há uma coisa estranha: todos vão para noroeste. Um fungo não devia ter direção."]],
		[3]= "Veniamin Kárlovitch ergue os olhos do microscópio. Ficou com um anel marcado em volta de um deles.",
		[4]= [["O furgão estará aqui quando você chegar. Quer dizer, já está aqui. Bekétova dirige muito depressa."]],
		[5]= [[Ele põe um ponto no seu mapa e, depois de pensar, traça um anel maior em volta. "Por aqui. Não jogue fora o talo, é o que interessa."]],
	},
	choice= {
		[1]= "Aceitar o emprego",
		[2]= "Mandar trazer o laboratório",
		[3]= "Perguntar onde há amostras",
	},
},
emba_walker= {
	name= "O pedestre",
	episode= {
		[1]= "Um homem de jaleco anda pela rodovia, de frente para os carros, como se deve. No lugar da cabeça, tem um chapéu de cogumelo. Atrás dele, espalhados, vêm outros.",
		[2]= "Sob o micélio não há nada, nem ossos. Ele só guarda a forma. No bolso do jaleco há um passe e uma chave de casa com um número de Leningrado na etiqueta.",
	},
	choice= {
		[1]= "Detê-los",
	},
},
emba_bus_stop= {
	name= "O ponto de ônibus",
	episode= {
		[1]= "Os cogumelos estão num abrigo de ônibus, um atrás do outro. De vez em quando o da frente ergue um braço e olha o pulso.",
		[2]= "Pelo horário do poste, há um ônibus por dia. Você chegou pouco antes dele, e pela ponta errada da fila.",
	},
	choice= {
		[1]= "Ir até eles",
	},
},
emba_cordon= {
	name= "O cordão de isolamento",
	episode= {
		[1]= [[A sargento Bekétova defende a ponte com dois homens. "Faz sete anos que eu seguro. A ordem era para três dias." Ela lhe passa o binóculo. "Em ponto. Lá vêm eles."]],
		[2]= [["Todo dia a esta hora", diz ela, limpando os vidros da máscara. "Aos sábados, menos. Aos domingos, ninguém. Informei, e me mandaram parar de inventar coisas."]],
	},
	choice= {
		[1]= "Ficar ao lado deles",
	},
},
emba_well= {
	name= "O poço",
	episode= {
		[1]= "O poço da aldeia está forrado de penugem branca por dentro. A manivela gira sozinha: o micélio sobe o balde vazio, despeja e desce de novo.",
		[2]= [[O herbicida age em um minuto. O balde para no meio do caminho. "Era assim que a Semiónovna tirava água", diz um vizinho. "Com esse tranquinho. Eu achava que era imaginação minha."]],
	},
	choice= {
		[1]= "Despejar o herbicida",
	},
},
emba_courier= {
	name= "O mensageiro",
	episode= {
		[1]= "Um cogumelo não anda com os outros, corre, com uma pasta apertada contra o corpo. Os demais o cercam, como uma escolta.",
		[2]= [[Na pasta há um disquete com etiqueta em letra redonda: "Para Vênia. Diário, parte 1." Veniamin Kárlovitch fica muito tempo calado no rádio. "É Ássia. Minha mulher. Ela ficou no comando."]],
	},
	choice= {
		[1]= "Cortar o caminho dele",
	},
},
emba_convoy= {
	name= "O comboio",
	episode= {
		[1]= "Três caminhões criaram raiz na estrada de concreto. No último, alguma coisa bate por dentro, sem parar, na lateral. Os cogumelos estão em volta, escutando.",
		[2]= [[É um robô coletor. Há sete anos tenta colher uma amostra da tampa traseira. Na bandeja dele há um segundo disquete: "O micélio se lembra dos movimentos. De tudo o que repetimos todo dia. Vênia, ele não é mau, é aplicado."]],
	},
	choice= {
		[1]= "Chegar ao caminhão",
	},
},
emba_loader= {
	name= "O galpão de carga",
	episode= {
		[1]= "Algo enorme carrega eixos de vagão do canto esquerdo do galpão para o direito. Quando termina, carrega de volta. Coisas pequenas correm em volta. Do posto de controle ele trouxe uma torreta.",
		[2]= [[Num trapo de macacão está bordado "Tólik". "Nosso carregador", diz o rádio. "O mais bondoso dos homens. Deixava cair tudo." De manhã só há uma mancha úmida no chão, e um rastro para o sul.]],
	},
	choice= {
		[1]= "Entrar no galpão",
	},
},
emba_doorstep= {
	name= "O que chegou",
	episode= {
		[1]= [[Uma mulher não deixa você entrar na varanda. Atrás dela, um cogumelo de paletó apodrecido limpa os pés. "Veio em maio. Limpa os pés, senta, fica um pouco. Eu sei que não é o Guena."]],
		[2]= "A própria mulher segura o pote de herbicida enquanto você mede. Depois lava o chão e põe o capacho de volta no lugar.",
		[3]= "Você raspa uma amostra do capacho. Não há nela um só esporo. Um cogumelo que chegou em casa para de semear.",
	},
	choice= {
		[1]= "Falar dos esporos",
		[2]= "Colher uma amostra antes",
	},
},
emba_gate= {
	name= "A portaria",
	episode= {
		[1]= "A cidadezinha de Emba está inteira, só que toda macia. A catraca do comando nunca para: os cogumelos saem em fila, batendo ponto no ar.",
		[2]= [[Há um disquete na mesa do oficial de dia. "Vazamento às 17h55. Lacrei o bloco. As pessoas estão nas portas, de casaco, esperando o sinal, e não posso tocá-lo: ele abriria as travas."]],
	},
	choice= {
		[1]= "Ir contra a corrente",
	},
},
emba_guardroom= {
	name= "O arsenal",
	episode= {
		[1]= [[A guarda está limpando as armas. Os canos estão gastos de lado a lado. Bekétova se detém na porta. "O segundo da esquerda ia me substituir."]],
		[2]= [[Ela acha a escala de serviço e assina pelos dois. "Sete anos e quatro meses. Vou tirar em folgas."]],
	},
	choice= {
		[1]= "Entrar",
	},
},
emba_aerial= {
	name= "A antena",
	episode= {
		[1]= "Daqui saía o som dos alto-falantes de todos os blocos. O amplificador está vivo, só o cabo foi cortado. Cogumelos se agarram ao mastro, passando uns aos outros um alicate que não existe.",
		[2]= [[O cabo foi cortado com capricho, e as pontas, isoladas. Nelas está amarrado um disquete: "Fui eu. Para não cair em tentação. Conserte quando descobrir como deixá-los ir."]],
	},
	choice= {
		[1]= "Limpar o mastro",
	},
},
emba_shaft= {
	name= "A mina",
	episode= {
		[1]= "O gerador fica no último nível. O rastro do galpão de carga acaba aqui. Tólik cresceu de novo, e tem outra vez o que carregar.",
		[2]= "Ao cair, Tólik consegue pousar o tambor de diesel em pé, pela primeira vez na vida. O gerador pega no terceiro puxão.",
	},
	choice= {
		[1]= "Descer",
	},
},
emba_block= {
	name= "O bloco principal",
	episode= {
		[1]= "A porta está trancada por dentro; o micélio saiu pela ventilação. O corredor está apinhado de figuras em pé. Todas de frente para o relógio.",
		[2]= [[No escritório, uma figura pequena está sozinha no computador. Põe um disquete, bate nas teclas, tira, escreve a etiqueta. Então é por isso que há tantos. O último verdadeiro diz: "Vênia, ponha o gorro."]],
	},
	choice= {
		[1]= "Seguir pelo corredor",
	},
},
emba_bell= {
	name= "Silo número um",
	episode= {
		[1]= "O coração do micélio pende no silo, no lugar da nave para a qual foi cultivado. O painel fica do outro lado. Entre você e ele, Tólik se levanta pela última vez.",
		[2]= [[No painel estão a válvula do tanque de herbicida e o botão do sinal. Veniamin Kárlovitch veio em pessoa, de gorro. "O veneno é mais seguro", diz. "Tenho a obrigação de dizer isso."]],
		[3]= "O branco fica cinza de baixo para cima. O velho anota a hora. Depois pede que você espere, e vai ao bloco principal desligar o computador.",
		[4]= "O sinal ecoa pela estepe inteira. Os cogumelos tiram os jalecos, penduram no que houver e se desmancham onde estavam. A pequena sai por último e apaga a luz. O velho segura a porta para ela.",
	},
	choice= {
		[1]= "Ir até o painel",
		[2]= "Abrir a válvula",
		[3]= "Tocar o sinal",
	},
},
job_emba_samples= {
	name= "Bom lugar de cogumelo",
	episode= {
		[1]= "O lugar foi bem marcado. Os cogumelos também notaram você.",
		[2]= "Você põe as amostras em potes. Uma continua marcando passo por um tempo.",
	},
	choice= {
		[1]= "Colher",
	},
},
job_emba_patrol= {
	name= "A patrulha",
	episode= {
		[1]= "Três homens do cordão de isolamento estão deitados atrás de um aterro, dividindo o último filtro. O turno da noite vem na direção deles pelo campo.",
		[2]= [[O mais velho escreve no relatório: "Repelidos sem ajuda", olha para você e acrescenta em cima: "quase".]],
	},
	choice= {
		[1]= "Tomar posição no aterro",
	},
},
job_emba_barn= {
	name= "O celeiro",
	episode= {
		[1]= "O micélio entrou num celeiro e separa os grãos como eram separados antes. Os donos estão dormindo na sauna.",
		[2]= "O grão vai ter de ser queimado. A dona lamenta: estava bem separado.",
		[3]= "Em uma hora o celeiro está quieto. Você tira o que sobrou em dois baldes.",
	},
	choice= {
		[1]= "Expulsar à força",
		[2]= "Envenenar",
	},
},
job_emba_disks= {
	name= "O furgão do correio",
	episode= {
		[1]= "Um furgão de Emba está caído num barranco. Os sacos arrebentaram, e a encosta está coberta de disquetes. Algo se arrasta lá em cima.",
		[2]= "Agora dá para juntá-los sem olhar para trás. A letra é a mesma em todas as etiquetas.",
		[3]= "Às seis os cogumelos vão embora, todos de uma vez. Você junta disquetes até escurecer.",
	},
	choice= {
		[1]= "Subir até eles",
		[2]= "Esperar",
	},
},
job_emba_double= {
	name= "A fogueira de ontem",
	episode= {
		[1]= "A sua fogueira de ontem está acesa outra vez, montada do seu jeito. Alguém está sentado junto dela, de costas para você, remendando uma bota que não tem furo.",
		[2]= "Ele tinha a sua faca, o seu jeito de segurá-la e a sua cicatriz, na mão errada. No bolso há uma lista com a sua letra: sal, linha, fósforos. Os fósforos estão riscados.",
		[3]= "Vocês ficam ali até de manhã, ele remendando, você remendando. Às seis ele se levanta e vai trabalhar, direto pelo rio, e a água se fecha sobre o gorro.",
	},
	choice= {
		[1]= "Falar com ele",
		[2]= "Sentar do outro lado",
	},
},
}
