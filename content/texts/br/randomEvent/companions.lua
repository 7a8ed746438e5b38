return {
raven_in_wire= {
	name= "Um corvo nos fios",
	episode= {
		[1]= [[De um fio partido pende um corvo, de cabeça para baixo. Não se debate; pelo visto já tentou. Quando você chega perto, ele diz, bem claro: "Plantão, às ordens."]],
		[2]= "No anel da pata está o número de uma estação meteorológica. O corvo se sacode, dá uma volta em torno de você e sobe na mochila. Parece que você foi contratado.",
		[3]= "Ele atravessa a palma da sua mão duas vezes. Depois segue você de poste em poste e, no fim, pousa na mochila e põe na sua mão um parafuso enferrujado.",
	},
	choice= {
		[1]= "Cobrir com um pano e desenredar",
		[2]= "Desenredar com as mãos nuas",
		[3]= "Seguir caminho",
	},
},
wolf_at_the_fire= {
	name= "Um lobo a mais",
	episode= {
		[1]= "Um lobo jovem está deitado a dez passos de onde você dormiu. Tem o flanco rasgado, e foram os dele que rasgaram. Não vem nem vai.",
		[2]= "Ele come sem tirar os olhos de você. Quando você parte, levanta-se e vai atrás. Ao meio-dia, os dez passos são três.",
		[3]= "Você fica sentado, ele deitado. Na quarta hora ele se arrasta até você, cheira a sua bota e pousa a cabeça ao lado, com um suspiro. A decisão não foi sua.",
	},
	choice= {
		[1]= "Jogar carne para ele",
		[2]= "Sentar e esperar",
		[3]= "Enxotar",
	},
},
trial_plot= {
	name= "Canteiro número nove",
	episode= {
		[1]= [[Atrás da cerca de uma estação de pesquisa secou tudo, menos uma abóbora. A etiqueta diz: "Progresso. Não regar." A abóbora se vira devagar para o seu cantil.]],
		[2]= "A água some na hora. Uma luz se acende dentro da abóbora, e o talo estala. Ela o alcança no portão.",
		[3]= "Você traz água da vala, balde após balde. Depois do nono, a abóbora soluça, acende e sai rolando pelo portão. Lá ela espera.",
	},
	choice= {
		[1]= "Regar com o cantil",
		[2]= "Trazer água da vala",
		[3]= "Obedecer à etiqueta",
	},
},
fur_farm= {
	name= "O criadouro de peles",
	episode= {
		[1]= "As jaulas foram abertas faz tempo, menos uma. Nela há uma raposa-do-ártico: entrou atrás do esconderijo de alguém, e a porta se fechou. O esconderijo foi comido.",
		[2]= "Ela pega o peixe e some. Um quilômetro depois, a mochila parece meio pesada. Ela dorme em cima das coisas.",
		[3]= "Ela sai como uma rolha e leva a sua luva junto. Você a persegue até ter de se sentar. Então ela se senta também. Gostou da brincadeira.",
	},
	choice= {
		[1]= "Abrir e oferecer um peixe",
		[2]= "Só abrir",
		[3]= "Deixar ali",
	},
},
winterers_bear= {
	name= "O filho de criação",
	episode= {
		[1]= [[Junto a uma cabana vazia está sentado um filhote de urso-polar do tamanho de um bezerro. Tem um cinto da marinha no pescoço e uma tigela na frente. Na porta, a giz: "Fomos buscar mantimentos. Ele se chama Contramestre. Não atirem." O giz é do ano passado.]],
		[2]= "A lata ele mesmo abre, com uma garra. Depois pega a tigela e vem ficar ao seu lado. Olha para a porta só uma vez.",
		[3]= "O cinto afundou no pelo há muito tempo. Você mexe na fivela, e ele aguenta, e só uma vez o afasta com a pata. Quando você volta a si, ele está em cima de você, com a tigela na boca.",
	},
	choice= {
		[1]= "Dar leite condensado a ele",
		[2]= "Afrouxar o cinto",
		[3]= "Passar ao largo",
	},
},
}
