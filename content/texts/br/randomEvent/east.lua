return {
last_shift= {
	name= "O turno",
	episode= {
		[1]= [[Na fundição há um só forno aceso. Cinco velhos o alimentam com móveis. "Se parar, endurece inteiro", explica o encarregado. "Nunca mais se acende." Não têm nada para fundir.]],
		[2]= "Pela primeira vez, os cinco dormem ao mesmo tempo. Depois você entra na folha de ponto e recebe em aço.",
		[3]= [[O encarregado põe os óculos e preenche uma ordem de serviço. No fundo da panela vem gravado: "Artigo nº 1".]],
	},
	choice= {
		[2]= "Fazer um turno por eles",
		[3]= "Fazer uma encomenda",
		[4]= "Não distraí-los",
	},
},
water_seller= {
	name= "O aguadeiro",
	episode= {
		[1]= [[Um camelo com dois barris está deitado e não pretende se levantar. O condutor está sentado à sombra dele. "Alguma coisa na pata. Água, sim. Ir, não."]],
		[2]= [[É um estilhaço de granada do tamanho de um dedo. O próprio condutor serve você e diz: "Não vá a Stepnói. O pão de lá é branco demais."]],
		[3]= "O camelo se levanta. Você, por outro lado, se deita. O condutor considera isso um resultado.",
	},
	choice= {
		[2]= "Olhar a pata",
		[3]= "Tirar com os dedos",
		[4]= "Seguir viagem",
	},
},
knock_in_mine= {
	name= "Batidas",
	episode= {
		[1]= "Um cano sai da terra, e alguém bate nele: três, pausa, três. Ao lado há uma entrada desabada. O desabamento é recente.",
		[2]= "Dois homens saem, pretos da cabeça aos pés, e logo passam à questão de quem pôs as escoras. Dão a você metade do ouro sem interromper a discussão.",
		[3]= "O desabamento baixa um metro. Você mesmo bate no cano, por muito tempo.",
		[4]= "A primeira pessoa que você encontra é o irmão deles, com uma pá. Ele corre antes de você terminar.",
		[5]= "No ferro o som vai longe. Nos trilhos também, você imagina, e nos fios.",
	},
	choice= {
		[1]= "Cavar",
		[2]= "Explodir o desabamento",
		[3]= "Pôr água no cano e buscar ajuda",
		[4]= "Não responder",
	},
},
letter_delivered= {
	name= "Parada 212",
	episode= {
		[1]= "Uma mulher de colete laranja bate pregos numa linha em que não passa nada. O número da guarita é 212. Você leva um instante para lembrar de onde o conhece.",
		[2]= [[Ela lê de pé. Do envelope cai uma moeda. "Idiota", diz ela. "Meu Deus, que idiota." E assina o recibo na palma da sua mão.]],
		[3]= [[Ela busca o livro. O trem de Murmansk passou em nove de janeiro e ficou seis minutos. "Uma menininha pediu neve. Eu passei para ela."]],
		[4]= "Ela se despede com a bandeira enrolada: linha livre.",
	},
	choice= {
		[1]= "Lykova? Carta registrada",
		[2]= "Deixar as coisas como estão",
		[3]= "Perguntar sobre os trens",
		[4]= "Deixá-la a sós",
	},
},
chalk_arrow= {
	name= "Giz",
	episode= {
		[1]= [[Sob um toldo, onde a chuva não alcança, a giz: "Ch." e uma seta. A letra piorou. A seta não aponta para o leste, e sim para baixo, para um tijolo.]],
		[2]= [[Uma lata de caramelos. "Enterramos o Chachkov aqui. Os seus estão bem. Kátia perdeu um dente e manda avisar." No canto, em algodão, está o dente.]],
		[3]= "É o que se faz. Você chegou sete anos atrasado, mas é o que se faz.",
		[4]= "Chachkov lhe devia três rublos e uma furadeira. Você diz a ele que estão quites.",
	},
	choice= {
		[1]= "Erguer o tijolo",
		[2]= "Ter medo do que há ali. Seguir",
		[3]= "Deixar uma moeda no lugar",
		[4]= "Achar o túmulo e arrumar",
		[5]= "Guardar a lata na camisa",
	},
},
automatic_gate= {
	name= "Posto número nove",
	episode= {
		[1]= [[Uma lâmpada se acende acima de uma porta blindada. "Apresente o dedo", diz uma gravação. "O Progresso agradece." No nicho há uma agulha, e ela está limpa.]],
		[2]= [["Nono dia. Permaneça onde está; o transporte está a caminho." Uma ração cai na bandeja. A voz parece quase carinhosa.]],
		[3]= "Esperavam alguém manso. Na cabine há uma garrafa térmica e um formulário com a sua altura já preenchida.",
		[4]= "Não há ninguém lá dentro, só a máquina e umas prateleiras. A fita foi emendada em laço e está gasta até ficar transparente.",
		[5]= [[A máquina pensa por muito tempo. "O senhor devia descansar mais", diz, e solta uns comprimidos.]],
		[6]= "Você rola para dentro de um barranco. Os homens do transporte não descem para olhar; têm horário.",
	},
	choice= {
		[1]= "Apresentar o dedo",
		[2]= "Digitar o código dos funcionários",
		[3]= "Apresentar um rato",
		[4]= "Não agradecer de volta",
		[5]= "Ficar e enfrentar",
		[6]= "Pegar a ração e correr",
	},
},
old_believers= {
	name= "O eremitério",
	episode= {
		[1]= [[Uma velha de preto põe uma caneca à parte para você. A gente dela entrou na taiga no tempo do czar. "Que notícias há no mundo?", pergunta. "Há sete anos não ouvimos aeroplanos."]],
		[2]= [[Ela escuta sem espanto. "Esperávamos por isso antes", diz. Depois vai para trás do fogão, e dá para ouvir que chora. A sua comida vem na tigela da família.]],
		[3]= [["Então continuam pecando", diz ela, aliviada. Quando você sai, jogam a caneca fora.]],
	},
	choice= {
		[1]= "Contar como é",
		[2]= "Dizer que nada mudou",
	},
},
reindeer_herder= {
	name= "O pastor de renas",
	episode= {
		[1]= [[Um evenque conserta um trenó com a liga de um estágio de foguete. "Antes caíam direitinho", diz. "Agora não. Sabe por quê?"]],
		[2]= [["Uma cerca. As renas não vão lá, nem eu. Mas de lá vêm lobos. Olhe, faz três dias que estão atrás de nós."]],
		[3]= "O líder dos lobos tem um número na orelha. O pastor corta a etiqueta e a enfia num cordão com as outras.",
		[4]= "Você chega à tenda atravessado numa rena. Faltam duas fêmeas no rebanho, e ninguém o censura.",
	},
	choice= {
		[3]= "Perguntar o que há a leste",
		[4]= "Não faço ideia",
		[5]= "Passar a noite com o rebanho",
		[6]= "Desejar-lhe boa estrada",
	},
},
missile_duty= {
	name= "O oficial de plantão",
	episode= {
		[1]= "Um respiradouro pergunta a você a senha e, depois, em que ano estamos. O tenente está lá embaixo desde o dia da guerra. O míssil dele não partiu, e ninguém o dispensou.",
		[2]= [[Ele se cala por muito tempo. "O míssil não tinha defeito nenhum", diz. E depois: "Ainda existe corte marcial?"]],
		[3]= "Uma pistola e rações sobem pela escotilha, com inventário. Ele fica lá embaixo, esperando a escolta.",
		[4]= "Ele é branco como um broto de porão. Fica de pé, segurando a escotilha, e diz o nome da cidade para a qual o míssil estava apontado. Espera que lá o dia esteja bonito.",
		[5]= [["Não está na forma regulamentar", diz o respiradouro, com pesar.]],
	},
	choice= {
		[1]= "Perguntar por que não partiu",
		[2]= "Dar a ordem de dispensa",
		[3]= "Deixá-lo em serviço",
		[4]= "Não. Saia, você fez o certo",
		[5]= "Existe. Entregue as armas e o estoque",
	},
},
ataman_again= {
	name= "A seringueira",
	episode= {
		[1]= [[Uma cancela, pedras caiadas, uma seringueira na janela da guarita. O sargento sai em pessoa. "Ah, o meu substituto. Agora tenho uma alfândega. Para você, desconto."]],
		[2]= [[Ele dá baixa numa lata de cartuchos, como imprestáveis, e a entrega a você. "Você é o único que me ouviu até o fim", diz.]],
		[3]= "Desta vez a janela é pequena demais para ele. Depois de pensar, você planta a seringueira na terra.",
		[4]= "Revistam você com respeito e lhe dão um recibo.",
	},
	choice= {
		[1]= "Beber aos velhos tempos",
		[2]= "Terminar o que começou",
		[3]= "Aceitar o desconto",
	},
},
old_guard= {
	name= "A velha guarda",
	episode= {
		[1]= [[Dois gigantes grisalhos, de armadura caseira, estão sentados à beira da estrada. Foram os primeiros em quem o Progresso testou a injeção. "Nada nos mata", diz um. "Não quer tentar?"]],
		[2]= [["Viu só?", diz o segundo, sentando-se. "E os médicos diziam que não dava." O cofre deles, ele mesmo empurra até você.]],
		[3]= [[Eles tiram o pó da sua roupa e põem você de pé. "Não faz mal. Você fez o que pôde."]],
		[4]= "Vodca também não faz nada com eles, mas gostam do convite. Da estação lembram uma coisa: uma enfermeira do norte que vivia olhando o portão.",
	},
	choice= {
		[1]= "Fazer a vontade deles",
		[2]= "Servir uma bebida e ouvir",
		[3]= "Recusar",
	},
},
tank_in_garden= {
	name= "O tanque na horta",
	episode= {
		[1]= [[Um tanque afundou nos canteiros, e no canhão dele sobem ervilhas. A dona arranca mato sem se endireitar. "Vem aqui um homem com um tubo", diz. "Ameaça explodir tudo. E as minhas mudas estão aí dentro."]],
		[2]= "As ervilhas estão ilesas. Ela lhe paga com o que tira do porta-munição, onde guarda as sementes.",
		[3]= "Quando o homem do tubo chega, a torre gira devagar na direção dele, com ervilhas e tudo. Ele não volta mais.",
		[4]= "Ela reanima você com o regador. Por sorte, o homem do tubo errou também o tanque.",
	},
	choice= {
		[1]= "Esperar o homem do tubo",
		[2]= "Esperar o homem do tubo",
		[3]= "Soltar a torre",
		[4]= "Desejar-lhe boa colheita",
	},
},
ocean_bottle= {
	name= "O guarda de fronteira",
	episode= {
		[1]= [[Um homem de quepe verde passa o ancinho na faixa da fronteira. "Do outro lado também sobrou um", diz. "Às quintas nós trocamos coisas."]],
		[2]= [[Por fim, um lampião acena da outra margem. "Está perguntando quem está comigo", traduz ele. "Eu disse que são reforços."]],
		[3]= "Ele corre atrás de uma trena, mede a pegada e a desenha. As mãos dele tremem. O primeiro invasor da carreira inteira; ele pede que você faça de novo.",
	},
	choice= {
		[2]= "Pegar o ancinho reserva",
		[3]= "Atravessar a faixa",
	},
},
they_heard_you= {
	name= "O senhor chamou",
	episode= {
		[1]= [[Um homem de traje de proteção limpo está sentado numa cadeira dobrável. Ele diz o seu nome e o ano em que você nasceu. "O senhor entrou no ar. Estou autorizado a lhe dar uma carona."]],
		[2]= [[Ele vira umas páginas. "Sua esposa e sua filha constam da lista de rações. Visita não está prevista; o senhor vai para outro bloco." Na esquina, a escolta se remexe.]],
		[3]= [[Ele vai embora sozinho e esquece a cadeira. Ao lado do seu nome teve tempo de escrever: "Vai por meios próprios".]],
		[4]= [[Ele pensa, e concorda; a cota dele é em mililitros. "Constam", você repete para si mesmo. No presente.]],
		[5]= [[Ninguém persegue você. "O senhor está vindo para o nosso lado de qualquer jeito", diz ele, sem levantar a voz.]],
	},
	choice= {
		[1]= "E a minha família?",
		[2]= "Dispensar o serviço",
		[3]= "Fugir",
		[4]= "Oferecer um tubo de sangue no seu lugar",
	},
},
}
