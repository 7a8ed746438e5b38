-- The pages of the shop and its goods.
return {
popular= "Популярное",
sale= "Акции",
consumables= "Припасы",
weapon= "Оружие",
embaName= "Эмба",
mail= "Почта",
speed= "Скорость",
warning_mail_limit= "Почта переполнена. Сначала забери то, что там лежит.",
}
