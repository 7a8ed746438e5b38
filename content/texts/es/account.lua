return {
uploadComplete= "Nube",
successfulUpload= "Tu partida ya está en la nube.",
successfulLoadData= "Las partidas de la nube ya están en este dispositivo.",
promocodeNeedsGame= "Empieza antes una partida: no hay a quién dar el regalo.",
signInWith= {vk= "Entrar con VK", gg= "Entrar con Google"},
}
