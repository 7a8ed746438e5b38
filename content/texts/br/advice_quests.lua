return {
quests= {
	advice_radiation= {
		name= "Gosto de ferro",
		"A boca tem gosto de moeda, e você não sente fome. O cartaz do refeitório mandava, nesse caso, informar a chefia. Saia da terra contaminada e baixe sua radiação para menos de 30.",
		"Melhorou. O resto está na roupa e no cabelo: lave-se com sabão, tome suco de oxicoco. Precisa ficar abaixo de 10.",
		"A comida voltou a ter gosto. Da próxima vez, ponha a máscara antes, e não depois.",
		hint= {[1]= "Garrafada depurativa, quelante e pílulas antirradiação ajudam. Vodca também, mas ela tem planos próprios."},
	},
	advice_trauma= {
		name= "Não sara sozinho",
		[[Nessas horas, Nina dizia: "Deixa eu ver". Você dizia: "Isso sara". Agora não há quem veja, então ache duas ataduras.]],
		"As ataduras você tem. Abra a lista de doenças, escolha o ferimento e trate até fechar. Dormir também é tratamento.",
		"Sarou. Vai doer antes de chuva, mas do tempo você já entendia mesmo.",
		hint= {[1]= "Há ataduras em farmácias e hospitais. Os médicos dos povoados tratam você, mas cobram."},
	},
},
}
