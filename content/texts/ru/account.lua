return {
uploadComplete= "Облако",
successfulUpload= "Сохранение теперь в облаке.",
successfulLoadData= "Сохранения из облака теперь на этом устройстве.",
promocodeNeedsGame= "Сначала начни игру: подарок пока некому вручить.",
signInWith= {vk= "Войти через VK", gg= "Войти через Google"},
}
