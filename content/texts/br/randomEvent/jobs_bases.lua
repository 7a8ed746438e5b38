return {
job_order= {
	name= "O panelão comum",
	episode= {
		[1]= [["Trouxe? Atrás do balcão, antes que alguém veja. Se virem, fazem fila com a tigela na mesma hora."]],
		[2]= [[Nessa noite o refeitório está quieto. Alguém pergunta como se chama este prato. "Janta", diz a cozinheira.]],
	},
},
job_order_medicine= {
	name= "O armário vazio",
	episode= {
		[1]= [["Faz dois dias que trato todo mundo com água fervida e voz firme. A voz está acabando. O que você tem?"]],
		[2]= "Tudo é contado duas vezes e anotado no livro. Metade vai direto para trás da cortina. Lá, os gemidos param.",
	},
},
job_order_stoves= {
	name= "Dia de banho",
	episode= {
		[1]= [["Deixo a janela aberta, mas não adianta muito. Diga que veio por causa da sauna."]],
		[2]= "À noite a chaminé solta fumaça. O vigia, quem diria, é ruivo.",
	},
},
job_order_boots= {
	name= "Um par para três",
	episode= {
		[1]= [["Quem paga sou eu, mas à viúva vamos dizer que apareceu no depósito. É orgulhosa. Trouxe o material?"]],
		[2]= "O sapateiro mede com folga para dois anos. O filho do meio não gosta. Agora vai ter escola todo dia.",
	},
},
job_order_wedding= {
	name= "O casamento",
	episode= {
		[1]= [["A minha bebida foi toda no noivado. Quem ia saber que eles levariam adiante?"]],
		[2]= "O primeiro copo se bebe em silêncio, pelos que teriam sido convidados. Com o segundo começa o casamento.",
	},
},
job_supply= {
	name= "Para a torre",
	episode= {
		[1]= [["O que está no balcão eu não posso dar. Isto vai para a torre. Mas sem barulho. Lá fora acham que temos de sobra."]],
		[2]= "De noite sai da torre um só tiro, para cima. É para continuarem achando.",
	},
},
job_loot_details= {
	name= "A bomba d'água",
	episode= {
		[1]= [["Me trazem samovares. Todo dia, samovares. Você ao menos trouxe o que pedi?"]],
		[2]= "Nenhuma das peças é de bomba, o que não abala o mecânico. Em uma hora o cano tosse, e a água vem marrom, depois clara.",
	},
},
job_order_delivery= {
	name= "A remessa",
	episode= {
		[1]= [["Dos vizinhos? Já era hora. No balcão, com o lacre para o meu lado."]],
		[2]= [[Sob o lacre há sementes, agulhas e uma tira de papel com uma linha: "Cavalo f3." A loja fecha para o almoço. No canto há um tabuleiro.]],
	},
},
job_order_delivery2= {
	name= "Remessa urgente",
	episode= {
		[1]= [[O médico veio receber você do lado de fora, ainda de máscara. "Continua gelado?"]],
		[2]= "São doze ampolas, e eram treze crianças. Agora dá. Isso é dito com toda a calma, e a seringa já está fervendo.",
	},
},
job_passenger= {
	name= "O passageiro",
	episode= {
		[1]= [["De quem é este? Espere, vou chamá-la." Pela primeira vez na viagem, o passageiro se cala. Ele abotoa o colarinho.]],
		[2]= [[A filha sai de mãos molhadas. "Viagem horrível", informa ele. Empurra o dinheiro para você, depois de contá-lo pelo tato.]],
	},
	choice= {
		[1]= "Ajudá-lo a descer",
	},
},
job_spoken_letter= {
	name= "De viva voz",
	episode= {
		[1]= [["O velho? Ali, desentortando os meus pregos. Fale alto, e do lado esquerdo."]],
		[2]= [[Ele ouve até o fim e desentorta mais dois pregos. "A casa pegou fogo", diz. Depois pergunta quando saem as próximas carroças para lá.]],
	},
	choice= {
		[1]= "Dizer palavra por palavra",
	},
},
job_base_well= {
	name= "O poço",
	episode= {
		[1]= [["Eu mesmo seguro a corda. O revestimento está podre, então não xingue muito alto."]],
		[2]= "Quarenta baldes de lodo, dois baldes perdidos, e a causa. A causa é levada embora debaixo de um avental. Na manhã seguinte, o chá tem de novo gosto de graveto.",
		[3]= [[Você troca três fiadas de toras e monta uma tampa. Nela alguém já escreveu a carvão o ano e "feito por". O seu nome, quem escreveu não sabia.]],
	},
	choice= {
		[1]= "Limpar",
		[2]= "Limpar e consertar o revestimento",
	},
},
job_base_watch= {
	name= "A ronda noturna",
	episode= {
		[1]= [["Sente atrás do barril. Quem você pegar, traga para mim, seja quem for."]],
		[2]= "Quase no fim do turno vem uma menina, desenterra três batatas e as empurra por baixo da cerca. Do outro lado, uma mão as pega. O pai dela foi expulso na primavera.",
		[3]= "O bar inteiro a escuta, olhando para os copos. Você recebe o combinado. Ao meio-dia o buraco da cerca está tapado.",
		[4]= [["Toupeiras. É o que os nossos também dizem." Você recebe menos, mas com uma bebida junto.]],
	},
	choice= {
		[1]= "Ficar de vigia",
		[2]= "Levá-la ao bar",
		[3]= "Dizer que são toupeiras",
	},
},
job_base_scales= {
	name= "A balança",
	episode= {
		[1]= [["Desmonte até o último parafuso. Não tenho nada a esconder. É balança oficial, da mercearia."]],
		[2]= "O apoio está gasto, e a balança erra quarenta gramas por quilo. A favor de quem vende. Há sete anos.",
		[3]= "Agora a balança está certa. O comprador calcula num papelzinho quanto deu de graça, e paga sem pechinchar. A fila tem certeza de que piorou, e tem razão.",
		[4]= "Você diz isso na frente de todos. O comprador fica vermelho, depois manda deixar como está. Uma fama dessas não se compra.",
	},
	choice= {
		[1]= "Desmontar a balança",
		[2]= "Acertar a balança",
		[3]= "Anunciar a favor de quem ela erra",
	},
},
job_base_sickroom= {
	name= "Noite em claro",
	episode= {
		[1]= [["Lenhador, a perna. Se ele chamar pela Liússia, responda. Se ficar quieto, me acorde." Atrás do biombo já estão roncando.]],
		[2]= [[Você responde onze vezes. Depois ele abre os olhos, vê você e diz: "Como você mudou." A febre baixou.]],
		[3]= "Você mesmo troca o curativo e não acorda ninguém. O médico dorme nove horas, olha o nó e pergunta se você não quer ficar de vez.",
	},
	choice= {
		[1]= "Ficar ao lado dele",
		[2]= "Usar as próprias ataduras no curativo",
	},
},
job_base_school= {
	name= "A aula",
	episode= {
		[1]= [["A sala de aula é a minha despensa. As facas eles entregam na porta, mas confira o número."]],
		[2]= "No livro, um trem sai da cidade A. As crianças não perguntam quando chega. Perguntam quem protegia o trem, e por que as pessoas não tinham medo.",
		[3]= "Para sete dos nove, o trem chega às 14h20. Para os outros, é assaltado.",
		[4]= "Você fala do chá em copos com suporte, e de dormir entre estranhos sem as botas. Não acreditam em você, e pedem mais. Ninguém faz a conta.",
	},
	choice= {
		[1]= "Abrir o livro de aritmética",
		[2]= "Voltar ao problema",
		[3]= "Falar de trens",
	},
},
job_base_generator= {
	name= "Luz",
	episode= {
		[1]= [["Nove em ponto. E a minha câmara fria depende do gerador. Traga as suas ferramentas, as minhas vendi todas."]],
		[2]= "Toda noite, às nove, o vigia liga um ebulidor feito de duas lâminas de barbear. Você refaz o regulador para o motor aguentar. O sinal está cancelado.",
		[3]= "Você troca a linha queimada, e o fio que sobra chega até a escola. À noite, gente grande fica na janela da sala de aula, olhando a lâmpada.",
	},
	choice= {
		[1]= "Revisar o motor",
		[2]= "Puxar outra linha",
	},
},
job_base_keys= {
	name= "As chaves",
	episode= {
		[1]= [["Esta é a lista de quem leva o quê. O que não está na lista não existe."]],
		[2]= "Pouco antes de fechar, uma mulher vem buscar açúcar para um velório. Não está na lista. A lista foi feita na segunda.",
		[3]= "Ela não discute. O almoxarife conta os sacos, acha todos e aperta a sua mão.",
		[4]= [[Você lança o açúcar no seu nome. O almoxarife lê, fica calado um tempo e risca. "Isso não aconteceu", diz. Não diz o quê.]],
	},
	choice= {
		[1]= "Receber as chaves",
		[2]= "Dizer que ela não está na lista",
		[3]= "Entregar e assinar você mesmo",
	},
},
job_base_vote= {
	name= "A apuração",
	episode= {
		[1]= [["As cédulas estão na chaleira. Nessa não. Nessa tem chá."]],
		[2]= "Vinte para um, vinte para o outro. Na quadragésima primeira cédula está você. Os dois irmãos reconhecem a letra na hora. É da mãe.",
		[3]= "Você anuncia o empate. Os irmãos vão se revezar, dias pares e ímpares. A mãe só pede que jantem juntos.",
		[4]= "Você é chefe por dez minutos. Nesse tempo nomeia os dois irmãos e renuncia. Dizem que ninguém durou tanto sem uma reclamação.",
	},
	choice= {
		[1]= "Contar",
		[2]= "Anunciar o empate",
		[3]= "Aceitar o cargo",
	},
},
job_winter_ice= {
	name= "A adega de gelo",
	episode= {
		[1]= [["Não deixe cair a serra na água, só tem uma. Quanto a você, fique à vontade."]],
		[2]= "Quarenta blocos. No trigésimo primeiro há um lúcio com cara de espanto. O peixe é o último a ir para a adega, virado para a porta.",
		[3]= "Você monta um trenó, e as crianças levam o gelo apostando corrida. No fim há o dobro do que pediram.",
	},
	choice= {
		[1]= "Serrar e carregar",
		[2]= "Montar um trenó para o gelo",
	},
},
job_winter_roof= {
	name= "Neve no telhado",
	episode= {
		[1]= [["A pá está atrás da porta. Não jogue a neve na frente da porta. O último jogou."]],
		[2]= "O telhado está limpo. As pessoas continuam comendo depressa. Pegaram o costume.",
		[3]= "Você joga tudo no mesmo lugar, e vira um morrinho. A primeira pessoa a descer, numa bandeja, depois do expediente e certa de que ninguém vê, é quem encomendou o serviço.",
	},
	choice= {
		[1]= "Jogar para baixo e pronto",
		[2]= "Jogar tudo num monte só",
	},
},
}
