return {
after_forecast= {
	name= "O tempo",
	episode= {
		[1]= [[Uma voz acorda você. Numa cabana à beira da estrada, um receptor fala sozinho: "Vento noroeste, moderado. Boa visibilidade." Uma pausa, do tamanho exato. "Pai, se você estiver ouvindo: vai chover aí onde você está. Câmbio final."]],
		[2]= [[Um clique. "Recebido", diz o receptor, muito calmo. E depois, mais longe do microfone: "Mãe! Ele acordou!"]],
		[3]= "Dali a pouco chove a cântaros. Você é o único seco na estrada, e as pessoas perguntam como sabia.",
	},
	choice= {
		[1]= "Apertar a tecla",
		[2]= "Vestir o casaco",
	},
},
after_needle= {
	name= "Mangas arregaçadas",
	episode= {
		[1]= "Na encruzilhada há uma fila de mangas arregaçadas. Um menino de dez anos tem uma agulha, um vidro e uma cópia da página e meia. Quem copiou foi cuidadoso: depois dos tempos de secagem vem a receita de cogumelos em conserva.",
		[2]= [[O menino ergue a gota de sangue contra a luz e conta em voz alta. "O senhor é dos fortes", diz. "Dá para quarenta." Dão um cogumelo a você.]],
		[3]= "Um quatro virou nove. O menino corrige e pergunta como você sabe. Você diz que tem boa memória para números. Mais atrás na fila, corrigem outras seis cópias.",
		[4]= [["Quem é o último?" "Eu." É a primeira fila em sete anos em que, no fim, dão alguma coisa, e depois não falta ninguém.]],
	},
	choice= {
		[1]= "Arregaçar a manga",
		[2]= "Conferir os números",
		[3]= "Entrar na fila",
	},
},
after_quota= {
	name= "Na terça",
	episode= {
		[1]= [[Um caminhão ultrapassa você, freia e dá ré. Está de faróis acesos; agora pode. "O seu dia é terça", diz o motorista. "Suba, senão o seu braço se atrasa."]],
		[2]= "Antes o motorista tem farinha para entregar. No fim você já viu quatro aldeias e está de volta onde subiu, descansado e bem informado.",
		[3]= [["O seu passe não vence", concorda o motorista. "As botas, sim." Joga para você um maço de cadarços e segue um pouco ao seu lado, pela companhia.]],
	},
	choice= {
		[1]= "Subir",
		[2]= "Dizer que vai a pé",
	},
},
after_drowned= {
	name= "Um registro",
	episode= {
		[1]= [["Não posso deixar passar", diz o escriturário da cancela. "O senhor se afogou." Ele mostra o registro. Lá estão o dia, a lancha e o tempo, tudo correto.]],
		[2]= [["E quem assinaria?" Ele pensa. "Dê a volta", diz. "Para a esquerda eu não olho. Minha mulher está na outra lista."]],
		[3]= [[Ele folheia até o regulamento. "Afogados", lê em voz alta, surpreso, "não precisam de passe." Levanta a cancela e anota que foi o vento.]],
	},
	choice= {
		[1]= "Pedir que corrija",
		[2]= "Dizer que afogado não precisa de passe",
	},
},
}
