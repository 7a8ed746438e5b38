return {
laboratory= "Labor",
iAmHealthy= "Du hast keinen Kratzer.",
}
