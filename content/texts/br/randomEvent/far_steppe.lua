return {
dry_fleet= {
	name= "A frota na areia",
	episode= {
		[1]= "Há pesqueiros parados na areia, a cem quilômetros da água. Estão pintando o costado de um. O capitão diz que ninguém mais irriga o algodão, então o mar há de voltar.",
		[2]= "O diesel pega. A hélice joga areia, e a tripulação está a postos. Depois de um minuto, o capitão manda parar e entra sozinho na cabine.",
		[3]= "Uma garrafa passa de mão em mão. Com a outra, o capitão completa o nível da bússola.",
		[4]= "O capitão o leva à proa e mostra uma mancha branca na amurada. Uma gaivota.",
	},
	choice= {
		[1]= "Ver o motor",
		[2]= "Dividir a sua água",
		[3]= "Perguntar se há algum sinal",
	},
},
fallen_stage= {
	name= "O estágio do foguete",
	episode= {
		[1]= "Um pastor guarda as ovelhas em meio estágio de foguete. Outro caiu nesta primavera mesmo, e ele não entende quem ainda os lança. Em volta não cresce capim, e cheira a arenque.",
		[2]= "O metal é leve, e a lima não pega. O tanque tem o carimbo de um inspetor. O carimbo é do ano passado.",
		[3]= "O fôlego dá para uma tampa. Um cano pinga na sua manga, e é o fim da manga.",
		[4]= "O pastor achava que os cordeiros morriam de mau-olhado, e há três meses não fala com o irmão. Agora vai ter de montar e ir até lá.",
	},
	choice= {
		[1]= "Serrar de máscara de gás",
		[2]= "Prender a respiração e arrancar",
		[3]= "Levar o curral mais para longe",
		[4]= "Passar pelo lado do vento",
	},
},
grass_fire= {
	name= "Fogo no capim",
	episode= {
		[1]= "Uma raposa e uma lebre passam correndo por você, lado a lado. Atrás delas o horizonte é fumaça de ponta a ponta. O vento bate na sua cara.",
		[2]= "Você se deita na cinza quente, e o fogo passa pelos dois lados. Ao erguer a cabeça, acha uma abetarda ao seu lado. Vocês se separam sem uma palavra.",
		[3]= "Algo como um trem de carga passa por cima das suas costas. A ponta do cabo da pá, que ficou para fora, ainda está em brasa.",
		[4]= "O fogo tinha só cinco passos de largura. Sobrancelha cresce.",
		[5]= "A lebre conhecia uma salina. Todos já estão lá, e ninguém está comendo ninguém.",
	},
	choice= {
		[1]= "Queimar um pedaço para si",
		[2]= "Enterrar-se",
		[3]= "Atravessar correndo",
		[4]= "Seguir a lebre",
	},
},
guest_right= {
	name= "O hóspede",
	episode= {
		[1]= "Na tenda lhe dão o lugar de honra e não perguntam nada. O dono sai com uma faca. Do outro lado do feltro bale uma ovelha, e dá para ouvir que é a única.",
		[2]= "Pelo jeito como as crianças comem, você entende: sem hóspede não se podia matar a ovelha. A dona da casa agradece só com os olhos.",
		[3]= "O dono respeita a promessa e guarda a faca. Vocês tomam chá puro. O menino caçula olha para você o tempo todo sem piscar.",
		[4]= "Ele diz que é um costume bárbaro, mas com hóspede não se discute. Na despedida, amarra na sua alça um cordão vermelho, com um nó especial.",
	},
	choice= {
		[1]= "Aceitar a refeição",
		[2]= "Dizer que fez promessa de não comer carne",
		[3]= "Dizer que na sua terra quem cozinha é o hóspede",
	},
},
red_cord= {
	name= "O cordão vermelho",
	episode= {
		[1]= "Cavaleiros o cercam e já repartem as suas botas. O mais velho repara no cordão da alça e cospe de raiva. Parece que você é tio dele.",
		[2]= "Dão-lhe comida e presentes, consultando um velho sobre as quantidades. Alguém resmunga que é o terceiro tio do mês.",
		[3]= "Ele desmonta para ouvir. Depois entrega os cartuchos, para que você possa dizer à mãe dele que o viu sem nenhum.",
		[4]= "Os cavalos se dispersam. Em cada rédea há o mesmo cordão.",
	},
	choice= {
		[1]= "Aceitar as honras devidas",
		[2]= "Dar um sermão no sobrinho",
		[3]= "Renegá-lo",
	},
},
grain_tower= {
	name= "O silo",
	episode= {
		[1]= "Vê-se o silo a um dia de caminhada. Na última torre ainda há grão: ele cai de uma fresta, uma semente por vez. Embaixo, três pessoas de caneca se revezam.",
		[2]= "Em cinco horas você sabe tudo de todos. Pelas contas deles, o grão dá para noventa anos.",
		[3]= "O grão vem como um rio, direto na lama, e não há com que estancá-lo. Os três ficam de caneca na mão. Da estepe inteira já vêm pássaros.",
		[4]= "Os ratos comeram quase tudo; restam três semanas. Quando desce, você diz que há de sobra.",
	},
	choice= {
		[1]= "Entrar na fila",
		[2]= "Alargar a fresta",
		[3]= "Subir por dentro",
		[4]= "Seguir caminho",
	},
},
stone_woman= {
	name= "A mulher de pedra",
	episode= {
		[1]= [[No alto de um túmulo antigo há uma mulher de pedra com uma tigela. Na tigela há cartuchos, fósforos, um comprimido. Na barriga dela está escrito a carvão: "Precisa, pegue. Tem, deixe".]],
		[2]= "Ninguém está olhando. Mesmo assim você explica em voz alta para que precisa.",
		[3]= "Você põe as garrafas do lado norte e as cobre com uma pedra. A mochila está mais leve, e isso o preocupa até a noite.",
		[4]= "Saquearam o túmulo mil anos antes de você. O ladrão continua aqui, sob uma laje, com uma plaquinha na mão fechada.",
	},
	choice= {
		[1]= "Pegar",
		[2]= "Deixar água",
		[3]= "Cavar o túmulo",
		[4]= "Sentar à sombra dela",
	},
},
bottle_owner= {
	name= "Duas garrafas",
	episode= {
		[1]= "Uma mulher, numa parada, não olha para você, e sim para a sua pegada. Viu o mesmo salto torto junto ao túmulo, quando se arrastou até lá com o filho. Ainda carrega as garrafas.",
		[2]= "Ela aponta as moitas, onde alguém quebra lenha e assobia desafinado. O embrulho não há como recusar.",
		[3]= "Ela pergunta como morreu o dono das botas. Você diz que foi fácil. Ela lhe serve sopa, no lugar dele.",
	},
	choice= {
		[1]= "Perguntar pelo filho",
		[2]= "Dizer que as botas eram de outro",
	},
},
clay_pan_race= {
	name= "A corrida",
	episode= {
		[1]= "Motoqueiros demarcaram uma planície de barro seco e estão sentados, furiosos. A corrida está no terceiro dia: toda vez, cada um viu ganhar o seu. Precisam de alguém de fora.",
		[2]= "Uma menina de mobilete chega primeiro. Em segundo, por meia roda, o chefe. Ele tira os óculos e espera para ouvir o que você diz.",
		[3]= [["É minha filha", diz o chefe, e se vira para que não vejam a cara dele. Há três dias os homens não o deixavam perder para ela.]],
		[4]= "O chefe não diz nada, mas tinham apostado nele. Vários homens desenrolam correntes.",
		[5]= "Eles lhe dão gasolina. A menina leva a mobilete para trás de uma pedra e passa muito tempo regulando alguma coisa.",
		[6]= "O resultado está mantido. A menina dá a volta de honra entre os caídos.",
	},
	choice= {
		[2]= "Ficar na chegada",
		[3]= "Alegar vista ruim",
		[4]= "Dar a vitória à menina",
		[5]= "Dar a vitória ao chefe",
		[6]= "Manter a palavra",
		[7]= "Rever a decisão",
	},
},
}
