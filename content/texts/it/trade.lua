return {
laboratory= "Laboratorio",
iAmHealthy= "Non hai nemmeno un graffio.",
}
