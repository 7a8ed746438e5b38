return {
uploadComplete= "Cloud",
successfulUpload= "Dein Spielstand liegt jetzt in der Cloud.",
successfulLoadData= "Die Spielstände aus der Cloud sind jetzt auf diesem Gerät.",
promocodeNeedsGame= "Beginne erst ein Spiel: Noch kann niemand das Geschenk annehmen.",
signInWith= {vk= "Mit VK anmelden", gg= "Mit Google anmelden"},
}
