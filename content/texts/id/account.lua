return {
uploadComplete= "Cloud",
successfulUpload= "Data permainanmu kini tersimpan di cloud.",
successfulLoadData= "Data dari cloud kini ada di perangkat ini.",
promocodeNeedsGame= "Mulai permainan dulu: belum ada yang bisa menerima hadiahnya.",
signInWith= {vk= "Masuk dengan VK", gg= "Masuk dengan Google"},
}
