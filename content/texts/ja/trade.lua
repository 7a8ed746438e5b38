return {
laboratory= "研究所",
iAmHealthy= "かすり傷ひとつない。",
}
