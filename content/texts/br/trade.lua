return {
laboratory= "Laboratório",
iAmHealthy= "Você não tem nem um arranhão.",
}
