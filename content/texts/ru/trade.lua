-- Traders, workshops and medics of the bases.
return {
laboratory= "Лаборатория",
iAmHealthy= "На тебе ни царапины.",
}
