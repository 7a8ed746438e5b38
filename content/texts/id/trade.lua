return {
laboratory= "Laboratorium",
iAmHealthy= "Kamu lecet pun tidak.",
}
