-- Yang ia temukan di kotanya sendiri.
return {
home_rocket= {
	name= "Roket",
	episode= {
		[1]= "Roket ini kamu las sendiri untuk halaman di musim panas delapan satu, dari ketel dan pelampung. Di dalamnya, tak lebih tinggi dari ikat pinggangmu, ada yang menggores catnya dengan paku.",
		[2]= "Matahari, kucing, dan KATYA dengan K terbalik. Di sebelahnya, lebih dalam: PAPA. Yang itu tanpa salah.",
		[3]= "Roket ini dibuat untuk tiga puluh kilo. Kamu pun ditahannya. Kamu duduk sebentar di bawah, di antara daun-daun.",
	},
	choice= {
		[1]= "Merangkak masuk",
		[2]= "Turun lewat perosotan",
	},
},
home_shop= {
	name= "Buku utang",
	episode= {
		[1]= "Di bawah meja kasir ada buku mereka yang akan bayar hari Jumat. Barismu: dua rubel empat puluh, Oktober delapan tiga, roti dan halwa. Pensilnya masih tergantung di tali.",
		[2]= "Kamu menaruhnya di rak kosong, labelnya ke depan. Jadi mirip toko lagi.",
		[3]= "Sekarang seluruh kota berutang, dan hanya kamu yang sudah bayar.",
		[4]= "Semua orang. Keluarga Shashkov paling banyak, untuk gula.",
	},
	choice= {
		[1]= "Bayar dengan daging kaleng",
		[2]= "Coret namamu",
		[3]= "Lihat siapa lagi yang berutang",
	},
},
home_neighbours= {
	name= "Rumah susun keluarga Shashkov",
	episode= {
		[1]= "Pintu keluarga Shashkov tak dikunci. Semuanya sudah dibereskan, seperti sebelum liburan. Di kait tergantung kunci garasimu, dipinjam bulan September. Di lantai dapur ada piring kecil. Kosong, tapi tak berdebu.",
		[2]= "Kamu meletakkannya, menutup pintu, dan menunggu di tangga. Tak lama kemudian, di balik pintu, ada yang mulai mendengkur senang.",
		[3]= [[Di rak ada kaleng dengan tulisan Bibi Masha: "Untuk tamu". Kamu terhitung tamu.]],
	},
	choice= {
		[1]= "Tinggalkan daging kaleng yang terbuka",
		[2]= "Lihat rak-raknya",
	},
},
home_garage= {
	name= "Garasimu",
	episode= {
		[1]= "Kuncinya ternyata tak perlu. Garasi ini dibobol, lalu ditutup lagi dengan sopan memakai tongkat. Sepeda motornya hilang. Yang tersisa kotak di bawah meja kerja, yang selalu ingin dibuang Nina.",
		[2]= "Pegas, sekrup, setengah kaleng oli. Salah satu pegasnya cocok untuk pistolmu.",
		[3]= "Ragum itu masih kenal tanganmu. Menjelang malam kamu menarik pelatuk tanpa peluru, dan bunyinya seperti seharusnya.",
	},
	choice= {
		[1]= "Buka kotaknya",
		[2]= "Perbaiki pistol",
	},
},
}
