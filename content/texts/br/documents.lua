return {
noBrowser= "O navegador não abriu. A página fica em:",
documents= {
	license= {title= "Termos de Uso", sections= {
		{"O jogo", "Vastel Survival é oferecido como está, sem garantia. Pode ter falhas, e um jogo salvo pode se perder: guarde cópia dos que importam para você."},
		{"É ficção", "A medicina, as receitas e os modos de sobreviver foram inventados para o jogo. Não os tente na vida real."},
		{"Servidores de outras pessoas", "Quem mantém um servidor define as regras e pode silenciar ou barrar quem as quebra. Não trapaceie nem persiga outros jogadores. Você responde pelo seu nome e pelo que escreve."},
		{"Coisas do jogo", "Tampinhas, itens e níveis só existem no jogo e não podem ser trocados por dinheiro."},
		{"Trabalho alheio", "Os ícones, as fontes e os dados do mapa pertencem a seus autores e são usados conforme suas licenças."},
	}},
	privacy= {title= "Política de Privacidade", sections= {
		{"No seu aparelho", "Seus jogos salvos, perfil e configurações ficam na pasta do jogo, neste aparelho. Por padrão, o servidor do jogo roda dentro do próprio jogo, e nada sai do aparelho."},
		{"Se você entrar no servidor de alguém", "Esse servidor recebe o ID da sua conta, seu nome, seus jogos salvos na nuvem, o que você escreve no chat e sua posição no mapa do jogo. Como qualquer servidor, ele vê seu endereço de rede. Os outros jogadores de lá veem seu nome, suas mensagens e sua posição. O dono decide por quanto tempo tudo isso fica guardado."},
		{"Eventos de uso", "Eventos como uma morte ou a visita a um lugar vão apenas para o registro neste aparelho, e só depois que você aceitar. Não são enviados a ninguém."},
		{"Como apagar", "Apague a pasta do jogo: ~/.local/share/vastel-survival, a menos que tenha escolhido outra. Sobre o que um servidor guarda, fale com o dono dele."},
	}},
},
}
