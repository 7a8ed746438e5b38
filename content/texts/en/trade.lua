-- Traders, workshops and medics of the bases.
return {
laboratory= "Laboratory",
iAmHealthy= "There isn't a scratch on you.",
}
