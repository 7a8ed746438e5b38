return {
laboratory= "研究室",
iAmHealthy= "かすり傷ひとつない。",
}
