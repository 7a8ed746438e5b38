return {
uploadComplete= "Awan",
successfulUpload= "Data permainanmu kini ada di awan.",
successfulLoadData= "Data dari awan kini ada di perangkat ini.",
promocodeNeedsGame= "Mulai permainan dulu: belum ada yang bisa menerima hadiahnya.",
signInWith= {vk= "Masuk dengan VK", gg= "Masuk dengan Google"},
}
