return {
root_hunter= {
	name= "A raiz",
	episode= {
		[1]= "Há três dias, de joelhos, um velho desenterra uma plantinha com um palito de osso. Se um só fio da raiz se partir, está perdida. A mão dele travou.",
		[2]= "A raiz sai inteira, como um homenzinho. As sementes o velho planta de novo. Ficam prontas em cinquenta anos, e ele pede que você não pise ali.",
		[3]= "Um estalinho. O velho se cala por muito tempo, depois diz que sopa também precisa de alguma coisa.",
		[4]= "Ele não se virou nem uma vez. Só pergunta se você pisou em algo.",
	},
	choice= {
		[1]= "Assumir o lugar dele",
		[2]= "Assumir, sabendo como se faz",
		[3]= "Cuidar do que espreita no cedro",
		[4]= "Nem respirar em cima dela",
	},
},
dam_light= {
	name= "O poste de luz",
	episode= {
		[1]= "Na taiga, em plena luz do dia, há um poste de rua aceso. Em algum lugar, atrás dos morros, uma barragem ainda gera corrente. Debaixo da lâmpada há um banco polido pelo uso e, pregada no poste, uma escala de quem se senta quando.",
		[2]= "A lâmpada enfraquece. Sai gente do mato e fica ali até você terminar. Ninguém diz nada.",
		[3]= "A lâmpada zumbe exatamente como a da porta da sua casa. A próxima da escala, que trouxe o tricô, não apressa você.",
		[4]= [[Por acaso você vê na escala: "Quinta: crianças, lição de casa."]],
	},
	choice= {
		[1]= "Fazer um gato na linha",
		[2]= "Sentar-se numa hora vaga",
		[3]= "Levar a lâmpada e o cabo",
	},
},
wax_village= {
	name= "Os apicultores",
	episode= {
		[1]= [[Bem embaixo de uma colmeia há uma aldeia. As pessoas se movem devagar e estão untadas de cera. "Plantamos trevo para elas", sussurra uma mulher. "Não pergunte quem cria quem."]],
		[2]= "Uma sentinela apalpa o seu rosto com as antenas e sai da frente. Sócio pode tirar mel da beirada.",
		[3]= "A aldeia carrega as carroças em silêncio. À noite a colmeia terá descoberto que cheiro era o seu, e era o cheiro da aldeia.",
		[4]= "Trezentos metros em uma hora e meia. Aqui as crianças brincam de estátua, e ninguém perde.",
	},
	choice= {
		[2]= "Untar-se e ir com ela buscar mel",
		[3]= "Pegar mel do seu jeito",
		[4]= "Atravessar no passo deles",
	},
},
vaccine_drop= {
	name= "A entrega",
	episode= {
		[1]= [[Num lariço pende um paraquedas com uma caixa branca. Embaixo há um homem de machado. "Jogam uma por mês. Remédio, e funciona. Só que dizem que é feito de gente. E o meu filho está ardendo em febre."]],
		[2]= "No lugar do nome, as ampolas têm números. Ele empurra uma para você. Você lê o número e se pergunta que idade tem esse número.",
		[3]= "Ele agradece e vai embora. Da trilha você ouve o machado. Ele voltou, por via das dúvidas.",
		[4]= [["Eu sei", diz ele. "Achei que você talvez dissesse que é mentira." E começa a derrubar o lariço.]],
	},
	choice= {
		[1]= "Subir e pegar",
		[2]= "Dar-lhe os seus remédios",
		[3]= "Dizer que é verdade",
	},
},
halt_children= {
	name= "A parada",
	episode= {
		[1]= [[Nesta parada só moram jovens; foram postos para fora de um trem, por inadequados. A mais velha tem dezesseis. "O senhor é pai de alguém?", pergunta ela. Perguntam a todo homem.]],
		[2]= "Os jovens vêm um por um. O menor, de uns oito anos, acha você meio parecido com o pai. Não há como ele se lembrar.",
		[3]= "Você trabalha devagar, para que todos cheguem a segurar a chave inglesa.",
		[4]= "É preciso inventar uma altura, um emprego e uma música preferida. A mais velha anota, para não se confundir.",
		[5]= [["Então os pais procuram mesmo", diz alguém lá atrás. A parada inteira acompanha você até o sinal.]],
	},
	choice= {
		[1]= "Deixar que todos olhem bem você",
		[2]= "Consertar a bomba d'água deles",
		[3]= "Dizer que conheceu o pai dele",
		[4]= "Dizer que procura uma menina",
	},
},
pacific_wreck= {
	name= "O estrangeiro",
	episode= {
		[1]= [[Um homem grisalho mora num abrigo sob a asa de um bombardeiro estrangeiro. Sabe umas cem palavras da nossa língua. "Eu não jogar bomba", diz logo. "Era ordem. Eu jogar no mar."]],
		[2]= "Ele faz o último café e mostra uma foto: uma mulher, uma menina, uma varanda. A varanda é azul.",
		[3]= "O compartimento de bombas está vazio, e pelo vazio não se sabe onde elas caíram. O homem está atrás de você. Ele também vem olhar, todo dia.",
		[4]= [["No mar", diz ele outra vez às suas costas.]],
	},
	choice= {
		[1]= "Acreditar nele",
		[2]= "Olhar o compartimento de bombas",
		[3]= "Sair sem uma palavra",
	},
},
white_coat= {
	name= "O auxiliar",
	episode= {
		[1]= [[Moradores levam para uma ravina um homem com os restos de um jaleco. É do Progresso, onde lavava tubos de ensaio. "Eu só lavava", repete ele. A corda quem leva é uma mulher de quem levaram dois filhos.]],
		[2]= "Ele se lembra de etiquetas, não de rostos. Na décima nona, a mulher se senta no chão. Em maio ainda colhiam sangue deles. Então em maio estavam vivos.",
		[3]= "Os moradores pegam a farinha sem se olhar. Aqui se sabe o preço de uma pessoa.",
		[4]= "Eles voltam separados.",
	},
	choice= {
		[1]= "Perguntar, diante de todos, quem ele viu lá",
		[2]= "Comprá-lo deles",
		[3]= "Ficar de fora",
	},
},
assistant_note= {
	name= "Vidro limpo",
	episode= {
		[1]= [[Um ônibus à beira da estrada virou clínica. Os frascos brilham. O antigo auxiliar o reconhece, e tranca a porta. "De lá eu trouxe uma garrafa térmica. O código não sei, eu só lavava."]],
		[2]= "Seis ampolas. Ele fica com quatro, para o povoado, aquele da corda.",
		[3]= "No fim das contas, ele tem boas mãos. Depois lava tudo em que você tocou.",
	},
	choice= {
		[1]= "Decifrar o código",
		[2]= "Deixar que ele o examine",
	},
},
gnat_cloud= {
	name= "Borrachudos",
	episode= {
		[1]= "Sobre o brejo há uma coluna cinza, e dentro dela algo anda. É um homem. Já parou de abanar os braços.",
		[2]= "Os olhos dele se abrem enfim. Sobreviveu à febre, à bomba e a duas colmeias, e pede que você não conte a ninguém.",
		[3]= "Na crista não dá para distinguir um do outro. Ele apalpa o seu rosto e diz que nunca vai esquecê-lo.",
	},
	choice= {
		[1]= "Untar os dois de piche",
		[2]= "Levá-lo para cima, ao vento",
		[3]= "Contornar pela crista",
	},
},
}
