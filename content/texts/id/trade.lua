return {
laboratory= "Laboratorium",
iAmHealthy= "Lecet pun kamu tidak.",
}
