return {
loadSetting= "Buscando servidor…",
connection= "Conectando…",
authorization= "Entrando…",
change= "Cambiar",
verify= "Comprobar",
priceChangeName= "Precio",
freeFirstTime= "gratis la primera vez",
nameCheckAvailable= "Escribe un nombre y mira si está libre.",
nameAvailable= "Nadie se llama así todavía.",
nameNotAvailable= "Ese nombre no está disponible.",
}
