return {
loadSetting= "Ricerca del server…",
connection= "Connessione…",
authorization= "Accesso…",
change= "Cambia",
verify= "Verifica",
priceChangeName= "Prezzo",
freeFirstTime= "gratis la prima volta",
nameCheckAvailable= "Scrivi un nome e verifica che sia libero.",
nameAvailable= "Nessuno si chiama ancora così.",
nameNotAvailable= "Questo nome non è disponibile.",
}
