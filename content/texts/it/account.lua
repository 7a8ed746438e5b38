return {
uploadComplete= "Cloud",
successfulUpload= "Il salvataggio ora è nel cloud.",
successfulLoadData= "I salvataggi del cloud ora sono su questo dispositivo.",
promocodeNeedsGame= "Prima inizia una partita: non c'è nessuno a cui dare il regalo.",
signInWith= {vk= "Accedi con VK", gg= "Accedi con Google"},
}
