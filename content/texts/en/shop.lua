-- The pages of the shop and its goods.
return {
popular= "Popular",
sale= "Offers",
consumables= "Supplies",
weapon= "Weapons",
embaName= "Emba",
mail= "Mail",
speed= "Speed",
warning_mail_limit= "Your mail is full. Take what is waiting there first.",
}
