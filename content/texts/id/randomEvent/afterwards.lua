return {
after_forecast= {
	name= "Cuaca",
	episode= {
		[1]= [[Kamu terbangun oleh suara. Di gubuk tepi jalan, sebuah penerima radio bicara sendiri: "Angin barat laut, agak kencang. Jarak pandang baik." Jeda, persis sepanjang yang seharusnya. "Ayah, kalau dengar ini, di tempat Ayah akan hujan. Selesai."]],
		[2]= [[Satu klik. "Diterima," kata radio itu, tenang sekali. Lalu, agak jauh dari mikrofon: "Bu! Ayah sudah bangun!"]],
		[3]= "Tak lama kemudian hujan deras. Di jalan cuma kamu yang kering, dan orang bertanya dari mana kamu tahu.",
	},
	choice= {
		[1]= "Tekan tombolnya",
		[2]= "Pakai mantel",
	},
},
after_needle= {
	name= "Lengan digulung",
	episode= {
		[1]= "Di persimpangan ada antrean dengan lengan baju digulung. Anak sepuluh tahun memegang jarum, selembar kaca, dan salinan satu setengah halaman itu. Penyalinnya teliti: setelah waktu pengeringan ada resep acar jamur.",
		[2]= [[Tetes darahmu diangkat anak itu ke cahaya, lalu ia menghitung keras-keras. "Bapak ini kuat," katanya. "Cukup untuk empat puluh orang." Kamu diberi sebuah jamur.]],
		[3]= "Angka empat sudah jadi sembilan. Ia membetulkannya dan bertanya dari mana kamu tahu. Kamu bilang ingatanmu kuat untuk angka. Di belakang, enam salinan lain ikut dibetulkan.",
		[4]= [["Siapa paling belakang?" "Saya." Inilah antrean pertama dalam tujuh tahun yang di ujungnya orang diberi sesuatu, dan sesudahnya tak ada yang hilang.]],
	},
	choice= {
		[1]= "Gulung lengan baju",
		[2]= "Periksa angkanya",
		[3]= "Ikut antre",
	},
},
after_quota= {
	name= "Hari Selasa",
	episode= {
		[1]= [[Sebuah truk mendahuluimu, mengerem, lalu mundur. Lampunya menyala; sekarang sudah boleh. "Giliran Bapak hari Selasa," kata sopirnya. "Naik saja, nanti lengan Bapak terlambat."]],
		[2]= "Sopirnya harus mengantar tepung dulu. Akhirnya kamu sudah melihat empat desa dan kembali ke tempat semula, segar dan tahu semua kabar.",
		[3]= [["Surat jalan Bapak tak ada batasnya," kata sopir itu setuju. "Sepatunya ada." Ia melempar seikat tali sepatu dan sebentar menjalankan truknya di sampingmu, sekadar menemani.]],
	},
	choice= {
		[1]= "Naik",
		[2]= "Bilang mau jalan kaki",
	},
},
after_drowned= {
	name= "Catatan",
	episode= {
		[1]= [["Bapak tak bisa lewat," kata juru tulis di palang. "Bapak sudah tenggelam." Ia memperlihatkan catatannya. Ada harinya, kapalnya, cuacanya, dan semuanya benar.]],
		[2]= [["Lalu siapa yang tanda tangan?" Ia berpikir. "Memutar saja," katanya. "Saya tak melihat ke kiri. Istri saya di daftar yang lain."]],
		[3]= [[Ia membalik ke halaman peraturan. "Orang tenggelam," bacanya heran, "tak perlu surat jalan." Palang ia angkat, dan ia mencatat bahwa itu ulah angin.]],
	},
	choice= {
		[1]= "Minta dia membetulkannya",
		[2]= "Bilang orang tenggelam tak perlu surat jalan",
	},
},
}
