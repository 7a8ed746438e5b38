return {
laboratory= "Laboratorio",
iAmHealthy= "No tienes ni un rasguño.",
}
