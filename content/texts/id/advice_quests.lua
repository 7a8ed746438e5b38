return {
quests= {
	advice_radiation= {
		name= "Rasa besi",
		"Mulutmu serasa mengulum koin dan kamu tak lapar. Poster di ruang makan menyarankan melapor kepada atasan. Tinggalkan tanah yang tercemar dan turunkan radiasimu sampai di bawah 30.",
		"Sudah mendingan. Sisanya ada di pakaian dan rambutmu: mandi pakai sabun, minum jus kranberi. Harus turun sampai di bawah 10.",
		"Makanan sudah ada rasanya lagi. Lain kali maskernya dipakai sebelumnya, bukan sesudahnya.",
		hint= {[1]= "Ramuan pembersih, dekorporan, dan antirad membantu. Vodka juga, tapi ia punya rencana sendiri."},
	},
	advice_trauma= {
		name= "Tak sembuh sendiri",
		[[Di saat begini Nina biasa bilang, "Coba lihat." Kamu biasa bilang, "Nanti juga sembuh." Sekarang tak ada lagi yang minta lihat, jadi carilah dua perban.]],
		"Perbannya sudah ada. Buka daftar penyakitmu, pilih cederanya, dan obati sampai pulih. Tidur juga obat.",
		"Sudah pulih. Bekasnya akan ngilu menjelang cuaca buruk, tapi cuaca toh sudah kamu hafal.",
		hint= {[1]= "Apotek dan rumah sakit punya perban. Mantri permukiman mengobatimu dengan bayaran."},
	},
},
}
