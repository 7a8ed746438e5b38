return {
mutual_fund= {
	name= "A caixa de auxílio mútuo",
	episode= {
		[1]= [[Na passagem de nível há um carrinho de linha com um baú verde em cima. Uma mulher de sobremangas de escriturário pergunta onde você trabalhava e acha a sua ficha. "Adicional polar, um por cento descontado. O senhor tem direito a um empréstimo. Assine aqui."]],
		[2]= [[Carne em lata, cartuchos, ataduras. Você assina em três lugares. "A gente passa lá", diz ela, e seca a tinta com o mata-borrão. Não é uma ameaça.]],
		[3]= [["Não acontece nada. A gente passa lá. Não precisa dizer onde guarda as suas coisas. Ninguém nunca diz."]],
		[4]= "Vocês se revezam na alavanca a noite toda. Ela anuncia as estações, até as que não existem mais. De manhã Tver está à frente e os seus dedos não abrem.",
		[5]= [[O povoado responde pelo fio, com uma palavra só. "Eles não gastam palavra com qualquer um", diz ela, e empresta o dobro.]],
	},
	choice= {
		[1]= "Pegar o empréstimo",
		[2]= "Perguntar o que acontece com quem não paga",
		[3]= "Juntar tudo e ir com ela até Tver",
		[4]= "Se virar com o que tem",
		[5]= "Dar o povoado mais próximo como fiador",
	},
},
fund_receipt= {
	name= "O recibo",
	episode= {
		[1]= [[O carrinho de linha espera onde a trilha chega aos trilhos. O baú está mais cheio do que antes, e algumas latas você conhece de vista. "O senhor não estava em casa", diz a mulher de sobremangas de escriturário. "Deixei tudo fechado."]],
		[2]= "Tudo confere, menos uma linha, descontada duas vezes. Ela fica vermelha, tira o que sobra do fundo do baú e sopra a poeira.",
		[3]= [[A ficha está riscada e as coisas são suas de novo. Uma das latas tem um amassado que você mesmo fez. "E o que a caixa de auxílio faz com elas?" "Empresta. Ao senhor, por exemplo."]],
		[4]= [[No fim as contas fecham. Em sete anos emprestaram a todos e passaram na casa de todos, e o saldo é zero. "Então para que serve a caixa de auxílio?" "Para que alguém passe", diz ela.]],
		[5]= [["Amanhã, no trem mais próximo. Lá dentro é seco, e ele não sai sem o senhor."]],
	},
	choice= {
		[1]= "Exigir uma recontagem",
		[2]= "Quitar o resto",
		[3]= "Oferecer-se para revisar os livros",
		[4]= "Despedir-se em paz",
		[5]= "Perguntar quando é a assembleia",
	},
},
fund_meeting= {
	name= "A assembleia geral",
	episode= {
		[1]= "O segundo vagão, com todas as cabines abertas. Onze pessoas, e todas devem. A pauta tem um só item: quem vai passar nas casas neste inverno.",
		[2]= "Aprovado por unanimidade. Rasgam a sua ficha e devolvem as suas coisas: não faz sentido passar na casa de quem nunca está. As sobremangas de escriturário ficam grandes em você.",
		[3]= [[Silêncio. "E aí quem é que passa?", pergunta um velho junto à caldeira. Onze contra. Depois cada um aperta a sua mão e convida você para jantar.]],
	},
	choice= {
		[1]= "Candidatar-se",
		[2]= "Propor que se perdoem todas as dívidas",
		[3]= "Esperar os atrasados",
	},
},
}
