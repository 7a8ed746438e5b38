return {
uploadComplete= "Nuvem",
successfulUpload= "Seu jogo já está salvo na nuvem.",
successfulLoadData= "Os jogos salvos da nuvem já estão neste aparelho.",
promocodeNeedsGame= "Comece um jogo primeiro: não há a quem entregar o presente.",
signInWith= {vk= "Entrar com VK", gg= "Entrar com Google"},
}
