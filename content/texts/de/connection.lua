return {
loadSetting= "Suche Server …",
connection= "Verbinde …",
authorization= "Anmeldung …",
change= "Ändern",
verify= "Prüfen",
priceChangeName= "Preis",
freeFirstTime= "beim ersten Mal gratis",
nameCheckAvailable= "Gib einen Namen ein und prüfe, ob er frei ist.",
nameAvailable= "So heißt noch niemand.",
nameNotAvailable= "Dieser Name ist nicht zu haben.",
}
