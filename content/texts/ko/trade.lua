return {
laboratory= "실험실",
iAmHealthy= "긁힌 데 하나 없다.",
}
