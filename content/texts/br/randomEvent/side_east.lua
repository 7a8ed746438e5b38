return {
klops_start= {
	episode= {
		[1]= [["Os percevejos têm de sair. E logo." A dona da hospedaria olha de relance para um hóspede de bom sobretudo, que toma chá junto à escada. "Sete anos não incomodaram, e agora têm de sair. No depósito da defesa civil havia granadas de fumaça."]],
	},
	choice= {
		[1]= "Ir ao depósito",
	},
},
klops_store= {
	name= "O depósito da defesa civil",
	episode= {
		[1]= "Tudo o que poderia ter salvado a cidade está aqui, conforme a lista, com a graxa de fábrica. A chave estava com um homem que tinha saído para almoçar.",
		[2]= "No catre do vigia, os percevejos secaram até virar casca. Um ainda vive. Sobe na sua mão, fica parado um instante e desce.",
	},
	choice= {
		[1]= "Arrancar o cadeado",
		[2]= "Entrar pelo duto de ar",
	},
},
faina= {
	episode= {
		[1]= [["Depois. Ele está olhando."]],
		[2]= [[Ela o leva para a rouparia e lhe arregaça a manga. "Nem uma picada. Eu sabia. Gente como você eles não comem. E aquele de sobretudo pergunta toda manhã a cada um como dormiu. Já levaram dois. Minha neta está para chegar. Teve a febre, e também dorme bem."]],
		[3]= "Na manhã seguinte, o homem de sobretudo pergunta como dormiram, e quarenta pessoas dizem que maravilhosamente. Ele olha muito tempo para o caderninho. Não tem tanta farinha.",
		[4]= [[Os percevejos enchem um pote de um litro. Na manhã seguinte o hóspede desce descansado, sem uma marca. "E o senhor, como dormiu?", pergunta Faína em voz alta. Ele larga o copo. Ao meio-dia já saiu da cidade.]],
		[5]= [["Subi o preço, agora que não há percevejos. É a minha neta debaixo da mesa, fazendo contas."]],
		[6]= [["Entregava gente como ele, para ninguém desconfiar dele. Deixou o sobretudo. Vou ajustar para a menina."]],
	},
	choice= {
		[1]= "Matar os percevejos com fumaça",
		[2]= "Juntar todos e soltar no quarto do homem de sobretudo",
	},
},
chickens_start= {
	episode= {
		[1]= [["Na granja agora as galinhas são do tamanho de bezerros, e com um gênio. Mas eu acho que é da criação. Me traga ovos que já estejam no choco. Leve dentro da camisa. E cuidado para não nascerem na sua mão."]],
	},
	choice= {
		[1]= "Ir à granja",
	},
},
chickens_plant= {
	name= "A granja",
	episode= {
		[1]= "O ninho fica na caçamba de um caminhão. Ao lado anda um galo, que olha para você com um olho e depois com o outro. Na espora dele está presa a manga de alguém.",
		[2]= "Sete ovos, e quentes. Você abotoa o casaco e anda como quem leva uma bacia cheia. Dentro de um, alguém bate baixinho.",
	},
	choice= {
		[1]= "Ir direto até lá",
		[2]= "Fazer uma trilha de grãos",
		[3]= "Esperar que se empoleirem",
	},
},
pasha= {
	episode= {
		[1]= [["Até já lavei o cochinho."]],
		[2]= [["Não tire, vão pegar friagem. Ande mais um pouco. Só que, quando piarem, não olhe nos olhos deles."]],
		[3]= [[Você põe os pintinhos no chão e dá um passo atrás. Eles correm atrás de você. Você sai, e eles se atiram contra a porta. "Você olhou", diz tia Pacha. "Pronto, mamãe. Agora sem você não comem."]],
		[4]= [[Você bate com o dedo no milho até eles entenderem. De noite você vai embora, de meias. "Eles esquecem", sussurra tia Pacha. "Uma semana, e esquecem." Você pergunta: e em sete anos? Ela diz que galinha não vive tanto.]],
		[5]= [[Os sete entram na meia e se calam. "Não precisam de muito", diz tia Pacha. "O cheiro, e alguém que diga que você volta."]],
		[6]= [[Sete adolescentes pernaltas vêm correndo pelo quintal, em silêncio. "Olhe só", diz tia Pacha. "Eles lembram."]],
	},
	choice= {
		[1]= "Ficar e ensiná-los a bicar",
		[2]= "Deixar uma meia para eles",
	},
},
gas_generator_start= {
	episode= {
		[1]= [["Um gasogênio. É só pôr tocos de lenha e rodar. Fiz um no campo de trabalho, em cinquenta e dois, está lá até hoje. Desmonte e traga, e a gente copia." Em volta guardam um silêncio respeitoso: Stepan Ilitch cumpriu pena, todos sabem.]],
	},
	choice= {
		[1]= "Achar o campo de trabalho",
	},
},
gas_generator_camp= {
	name= "O campo de trabalho",
	episode= {
		[1]= "Os barracões afundaram no musgo até as janelas. O caminhão está junto à guarita, com dois tambores rebitados atrás da cabine. O trabalho é de tirar o chapéu.",
		[2]= [[Dentro da tampa está gravado a punção: "Feito por J. Kalnins, preso. Ao guarda Stiopka: primeiro o registro DE BAIXO, seu burro, senão vai se asfixiar. Obrigado pelo pão."]],
	},
	choice= {
		[1]= "Soltar os parafusos",
		[2]= "Quebrar os parafusos a pedradas",
	},
},
stepan= {
	episode= {
		[1]= [["À esquerda da guarita. Conheço cada moita, lá de cima se via bem. Do beliche de cima, quero dizer."]],
		[2]= [[Ele abre a tampa sozinho, na garagem. Vê-se que não sabia da inscrição: quem abastecia eram sempre os presos. "Eu tinha dezenove anos. Uma vez falei 'quando eu estava no campo', e entenderam errado. E me serviram uma bebida."]],
		[3]= [["Março de cinquenta e três, pneumonia. Faltava um mês." O dedo dele passa pelas últimas três palavras. "Dei pão a ele uma vez. Uma. Amanhã vem gente olhar. A lima está ali."]],
		[4]= [["Quem fez foi um conhecido", diz ele de manhã. "Eu só estava do lado." É a pura verdade. O motor pega na segunda tentativa.]],
		[5]= [[De manhã ele lê em voz alta, tudo. "Stiopka sou eu." Ninguém diz nada. Ele abre o registro de baixo, e o motor pega.]],
		[6]= [["Já rebitamos quatro. O povo chama de kalnins. A limalha eu varri, está numa caixinha."]],
		[7]= [["Pararam de me oferecer bebida. Um em cada dois me cumprimenta." Ele racha tocos. "Mas durmo melhor."]],
	},
	choice= {
		[1]= "Perguntar o que foi de Kalnins",
		[2]= "Limar tudo, menos o nome",
		[3]= "Pôr a lima de volta",
	},
},
karantin_start= {
	episode= {
		[1]= [["Leve as rações à quarentena. Três recém-chegados, casos suspeitos. Use o traje, deixe a comida na porta, nada de conversa." A ração não é a regulamentar: em cima há panquecas, embrulhadas num pano de prato.]],
		[2]= [["E veja se o homem está tossindo. Ele tem o peito fraco. Pelo que parece."]],
	},
	choice= {
		[1]= "Levar as rações",
	},
},
karantin_bus= {
	name= "A quarentena",
	episode= {
		[1]= "Uma quarentena são quarenta dias. Na lateral do ônibus há cento e sessenta e dois riscos. Atrás do arame cavaram um canteiro, uma moça lava roupa, e um menino de três anos empurra uma lata.",
		[2]= [[O homem desembrulha o pano. "Com cebola. Ela se lembra." Ele não come. "Me disseram que Omsk não existia mais. Fiquei quatro anos sozinho, de verdade. E lá estava ela na triagem, de máscara. Olhou para nós três e disse: quarentena."]],
		[3]= [["O arame está preso só num prego, a gente podia ter ido embora faz tempo. Diga a ela que eu espero quanto precisar. Só que o menino vai precisar de umas botas de feltro antes do frio."]],
	},
	choice= {
		[1]= "Puxar conversa",
		[2]= "Perguntar se há recado",
	},
},
inna= {
	episode= {
		[1]= [["As panquecas vão esfriar."]],
		[2]= [["O senhor conversou", diz ela, com um só olhar. O termo de alta está preenchido, menos a data. "Enquanto ele está lá, ele voltou para mim e só está doente. O senhor também procura alguém. Já pensou no que acontece se achar?"]],
		[3]= [["E vai assim mesmo." Ela põe a data. Vocês vão juntos até o ônibus. Junto ao arame ela tira a máscara, e ele diz: "Você cortou o cabelo."]],
		[4]= [["Que número?" Ela pega no armário um par pequeno, sem uso, comprado um dia para quando alguém crescesse. Depois põe o termo na bota esquerda. "Leve o senhor. Eu ainda não consigo."]],
		[5]= [["Estão bem e trabalhando. O menino vem para os exames." Ela alinha os instrumentos. "Mais vezes que o necessário. Sou eu que receito."]],
		[6]= [["O senhor conversou", diz ela, com um só olhar. O termo de alta está preenchido, menos a data. "Enquanto ele está lá, ele voltou para mim e só está doente. O senhor achou os seus, me disseram. Eram os mesmos?"]],
		[7]= [["E volta para casa assim mesmo." Ela põe a data. Vocês vão juntos até o ônibus. Junto ao arame ela tira a máscara, e ele diz: "Você cortou o cabelo."]],
	},
	choice= {
		[1]= "Dizer que já pensou",
		[2]= "Falar das botas",
		[3]= "Fazer que não",
	},
},
photo_album_start= {
	episode= {
		[1]= [["O médico diz que meus olhos podem se apagar a qualquer dia. Sete anos não fui buscar o álbum, sempre achava que era cedo. Veludo azul, no aparador. Quero decorar direitinho. Vai ser tudo o que vou ter para olhar."]],
	},
	choice= {
		[1]= "Ir buscar o álbum",
	},
},
photo_album_flat= {
	name= "O apartamento sem teto",
	episode= {
		[1]= "Acima do aparador há céu. O álbum está no lugar, inchado de água. As cantoneiras seguram quarenta retângulos brancos, iguaizinhos.",
		[2]= "Não aparece nada. Uma foto conservou um canto: a sandália de alguém.",
	},
	choice= {
		[1]= "Secar folha por folha junto ao fogo",
	},
},
semyon= {
	episode= {
		[1]= [["Hoje ainda vejo a janela. Não se apresse, mas vá."]],
		[2]= [[Ele se vira para o lado errado. "Acabou ontem. Não faz mal. O senhor me conta." Ele acaricia o veludo e abre a primeira página. "Então, quem está aqui?"]],
		[3]= [[Uma mulher numa varanda azul, de olhos apertados. Uma menininha numa tina. A mesma num trenó, sem um dente da frente. Ele escuta as quarenta. "Eu tive filhos", diz. "Mas não pare. Como ela se chama?"]],
		[4]= [[Ele se cala, depois apalpa as cantoneiras. "Aqui é Gagra. Roza está brava porque demoro a focar. Aqui é o Micha com a corneta." Na décima página, você se pega inclinado para ver.]],
		[5]= "Os vizinhos estão sentados em volta dele. Agora pegam o álbum emprestado, uma noite cada um, e cada um mostra os seus.",
	},
	choice= {
		[1]= "Contar",
		[2]= "Dizer que a água levou as fotos",
	},
},
bear_start= {
	episode= {
		[1]= [["Dois carroceiros num mês. E o bicho nem se esconde: sai no poste quarenta, levanta-se inteiro e faz assim com as patas. Os homens não querem ir. Traga a pele, e não vai se arrepender."]],
	},
	choice= {
		[1]= "Ir até o poste",
	},
},
bear_post= {
	name= "O poste quarenta",
	episode= {
		[1]= "O urso sai na hora, grisalho e magro. Fica de pé, estende as patas e, marcando passo, anda em círculo numa bicicleta que não existe. Depois faz uma reverência. Os dentes foram limados.",
		[2]= "O urso se senta e espera açúcar. Na lama atrás dele há outro rastro, duas vezes mais largo, e fresco. Esse outro entendeu faz tempo que as carroças param neste poste.",
		[3]= "Quando acaba, o urso velho sai de baixo da ponte e faz outra reverência, por via das dúvidas. Segue você até o portão.",
		[4]= "O urso anda enquanto você aplaude. À noite as suas mãos estão ardendo. Agora as carroças não têm por que parar no poste, e o outro urso não tem o que esperar.",
		[5]= "O urso toma a arma por adereço e, como lhe ensinaram, cai um instante antes do tiro. Você tem de atirar de novo.",
	},
	choice= {
		[1]= "Aplaudir",
		[2]= "Esperar o outro",
		[3]= "Tirar o artista da estrada",
		[4]= "Atirar no que está a prêmio",
	},
},
darya= {
	episode= {
		[1]= [["Três comboios de carroças parados. Kansk está ficando sem sal."]],
		[2]= [["E então? Cadê a pele?"]],
		[3]= [[Ela sai com a carabina. O urso pedala. "Gocha", diz Dária, com a voz de outra pessoa. "Levaram a gente para ver você no terceiro ano." Alguém já traz uma bicicleta do depósito.]],
		[4]= "Ela acha no pescoço do urso o lugar gasto por uma gola de lantejoulas; uma ainda está ali. Depois paga o prometido e ouve falar do segundo rastro sem olhar para você.",
		[5]= [["Aos domingos ele se apresenta. Come como um cavalo. Registrei como cavalo."]],
		[6]= [["Passamos sem parar. Os carroceiros jogam açúcar no poste, os bobos."]],
		[7]= [[Ela encosta o antebraço na pata, e a pata é mais comprida. "É ele." Depois olha para o portão, onde alguém espera sentado por açúcar. "Gocha", diz Dária, com a voz de outra pessoa.]],
	},
	choice= {
		[1]= "Dizer que está no portão, sentado",
		[2]= "Desenrolar a pele",
		[3]= "Desenrolar a pele do outro",
	},
},
hes_start= {
	episode= {
		[1]= [["A linha de Bratsk está morta há sete anos. Mas, desde a primavera, o ponteiro pula toda noite, às dezenove. Três vezes." Ele mostra o livro. "Isso não é indução. É alguém mexendo num interruptor. No manual, três quer dizer 'mandem uma equipe'. É uma semana a pé."]],
	},
	choice= {
		[1]= "Dizer que a equipe é você",
	},
},
oleg= {
	episode= {
		[1]= [["O ponteiro pulou de novo. Responder eu respondo, só que não tenho com quê."]],
		[2]= "Acima da mesa há uma lâmpada acesa. Oleg está embaixo dela, de óculos escuros, e não deixa ninguém apagar.",
	},
},
hes_dam= {
	name= "A barragem de Bratsk",
	episode= {
		[1]= [[A água está rente à borda. "Só você? Bom, que seja. As comportas estão fechadas desde a guerra; mais uma cheia, e passa por cima. Em dois dá para erguer." Uma mulher de casaco acolchoado o leva para o outro lado. Lá embaixo, no leito seco, chaminés fumegam.]],
		[2]= [["Eu já fui. A mim não escutam." Ela abotoa o casaco. "São de Padun. Já inundei essa gente uma vez, em sessenta e um. Com banda de música."]],
	},
	choice= {
		[1]= "Perguntar se eles sabem",
	},
},
hes_village= {
	name= "Novo Padun",
	episode= {
		[1]= [["Sabemos. Naquela vez ela também disse que era preciso." O velho faz a ponta de uma estaca. "As casas a gente mudou, mas os túmulos não deixaram, não dava tempo. Faz trinta anos que a minha mãe está debaixo d'água. Não saímos de novo. Que inunde, ficamos mais perto."]],
		[2]= [["No alto do morro. Em dia calmo, dá para tocar o campanário com o remo." Você calcula numa lasca de madeira quanto a água vai baixar, e mostra a ele. Ele olha por muito tempo. Depois grita para o outro lado da rua que atrelem os cavalos.]],
		[3]= [[As toras ainda têm os números da outra vez. Na terceira fiada ele não aguenta mais: "A quatorze aí não, essa vai debaixo da janela." À noite todos estão desmontando.]],
	},
	choice= {
		[1]= "Perguntar a altura do cemitério",
		[2]= "Desmontar a casa dele, sem uma palavra",
	},
},
hes_gates= {
	name= "A barragem de Bratsk",
	episode= {
		[1]= "O guincho tem duas manivelas. Uma brilha de tão polida: há sete anos Tamara Ivánovna tenta sozinha.",
		[2]= "A barragem inteira zumbe. Em algum lugar lá embaixo, uma turbina gira sozinha. De manhã, um campanário saiu da água e, depois dele, um morro cinza de lodo. Já há barcos saindo. Um deles vira para a barragem.",
		[3]= [[Prokópi não dá bom-dia. "Tamara, você tinha a planta dos túmulos. As cruzes se foram." Ela a traz consigo, em oleado, gasta nas dobras. Ele abre lugar no banco do barco.]],
	},
	choice= {
		[1]= "Pegar a outra manivela",
		[2]= "Descer até a água com ela",
	},
},
radio_start= {
	episode= {
		[1]= [[Há uma tábua pregada num poste: "Viajantes do oeste: alguma notícia da estação meteorológica 22003? Ela se calou. Central de rádio, sigam os fios." Você lê o número de novo. Por sete anos, começou com ele toda manhã.]],
	},
	choice= {
		[1]= "Seguir os fios",
	},
},
radio_hut= {
	name= "A central de rádio",
	episode= {
		[1]= [[Os livros de registro chegam ao teto. "O receptor está bom, mas o transmissor queimou no primeiro dia. Ouço cinco estações. Em sete anos não respondi a nenhuma, e elas continuam transmitindo. Quatro, na verdade. A zero-três parou, no mar de Barents. Tão caprichoso, aquele."]],
		[2]= [["Uma válvula. O radiofarol do aeroporto tem uma igual, mas há um ninho lá." Ela já põe os fones. "No fim ele sempre mandava duas letras a mais, N e K. Procurei em tudo que é livro de códigos."]],
	},
	choice= {
		[1]= "O que há com o transmissor?",
	},
},
radio_beacon= {
	name= "O radiofarol do aeroporto",
	episode= {
		[1]= "A sala dos equipamentos virou favo até o teto. A válvula aparece através da cera como uma mosca no âmbar. As paredes zumbem.",
		[2]= "A válvula é do tamanho de um vidro de conserva. A cera a guardou melhor que qualquer embalagem.",
	},
	choice= {
		[1]= "Abrir caminho a golpes",
		[2]= "Jogar uma granada de fumaça",
		[3]= "Esperar o frio da noite e rastejar",
	},
},
radio_midnight= {
	name= "A central de rádio",
	episode= {
		[1]= [[A válvula se enche de luz laranja. À meia-noite, Dikson transmite o vento e a pressão e, como sempre, espera três segundos. A mão de Margarita treme tanto que ela a enfia debaixo do braço. "Não consigo. Você sabe?"]],
		[2]= [[Você manda: "Recebido." O rádio se cala. Depois Dikson, bem devagar, pede que repita e, atrás dele, fora da vez, os outros três se atropelam. Margarita não está anotando. Ela olha a sua mão. "Você arrasta os traços", diz.]],
		[3]= [[Ela pega o livro de abreviaturas e acrescenta mais uma à mão, na letra N. Depois abre o seu registro e, sob o último boletim, anota: "Chegou em pessoa."]],
		[4]= [["Ruim", diz ela. "Sete anos de tempo ruim. Em nove de fevereiro de oitenta e nove você não entrou no ar, e eu passei a noite acordada." Você diz que perdeu a hora. Ela bate em você com o livro de registro.]],
	},
	choice= {
		[1]= "Assumir o telégrafo",
		[2]= "Dizer: Nina e Kátia",
		[3]= "Perguntar como estava o tempo",
	},
},
}
