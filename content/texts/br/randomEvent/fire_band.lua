return {
fire_band= {
	name= "A banda dos bombeiros",
	episode= {
		[1]= [[Na sala maior, debaixo de uma fileira de capacetes de bombeiro, um homem de quepe de mestre de banda rege cadeiras vazias. Bate na estante: "Clarinete, adiantado de novo." Depois, sem se virar: "Três ainda moram nesta cidade. Ninguém os dispensou."]],
		[2]= "Você escuta as pausas. Depois de uma hora sabe onde entra o tambor, e sente falta dele.",
		[3]= [[Três partituras, passadas a ferro. "O ensaio é às seis", diz ele. "Desde oitenta e três é às seis."]],
		[4]= "Ele faz que sim, volta à primeira página e bate na estante. As cadeiras, ao que parece, estão prontas.",
		[5]= "Os músicos tocam com o que há. O mestre marca cada pausa até o fim, e ninguém apressa os trechos em que falta alguém.",
		[6]= "É a marcha de sair para o incêndio. No terceiro compasso o clarinete da menina erra, e por um instante a batuta fica no ar. Era ali que o pai dela sempre errava. O mestre vira a página.",
		[7]= [[Na cadeira do clarinete há uma almofada. "A menina ia ficar baixa demais", diz ele sem se virar.]],
	},
	choice= {
		[1]= "Distribuir as partituras",
		[2]= "Sentar e escutar",
		[3]= "Fechar a porta sem barulho",
		[4]= "Dizer que ninguém vem",
		[5]= "Começar com quem veio",
		[6]= "Começar",
		[7]= "Buscar os outros",
	},
},
band_player= {
	name= "O músico da banda",
	episode= {
		[1]= [[A tuba serve de chaminé do fogão e puxa que é uma beleza. O dono está sentado embaixo dela, de botas de feltro. "Se eu for, congelo", diz ele.]],
		[2]= "O homem do tambor ficou surdo no dia em que as sirenes pararam. Ele batuca a marcha com duas colheres, sem errar, e devolve a partitura: não vai ouvir a hora de entrar.",
		[3]= "O clarinetista morreu há dois invernos. A filha tem onze anos e sabe a parte dele de ouvir pela parede, com erros e tudo. O clarinete é mais comprido que os braços dela.",
		[4]= "Ele leva a tuba debaixo do braço, de boca para baixo, e deixa atrás de si um rastro de fuligem.",
		[5]= [[Ele fica muito tempo olhando a folha. "Então é para isso que serve a batuta", diz para o prédio inteiro, e estica o braço para pegar o tambor em cima do armário.]],
		[6]= "Primeiro ela pede que você bata na parede, três vezes. Era assim que o pai avisava que ia começar.",
	},
	choice= {
		[1]= "Instalar uma chaminé de verdade",
		[2]= "Dizer que só falta ele",
		[3]= [[Escrever na partitura: "Olhe a batuta"]],
		[4]= "Chamá-la",
		[5]= "Então, até as seis",
		[6]= "Dizer que ficou para quinta-feira",
	},
},
}
