return {
-- Finding the others, and the name that they know you by
loadSetting= "Ищем сервер…",
connection= "Подключение…",
authorization= "Вход…",
change= "Сменить",
verify= "Проверить",
priceChangeName= "Цена",
freeFirstTime= "в первый раз бесплатно",
nameCheckAvailable= "Впиши имя и проверь, свободно ли оно.",
nameAvailable= "Это имя свободно.",
nameNotAvailable= "Это имя взять нельзя.",
}
