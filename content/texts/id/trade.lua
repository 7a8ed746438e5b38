return {
laboratory= "Laboratorium",
iAmHealthy= "Kamu tak lecet sedikit pun.",
}
