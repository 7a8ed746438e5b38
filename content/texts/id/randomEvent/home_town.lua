-- Yang ia temukan di kotanya sendiri.
return {
home_rocket= {
	name= "Roket",
	episode= {
		[1]= "Roket ini kamu las sendiri untuk halaman di musim panas delapan satu, dari ketel dan pelampung. Di dalamnya, tak lebih tinggi dari ikat pinggangmu, ada yang menggores catnya dengan paku.",
		[2]= "Matahari, kucing, dan KATYA dengan K terbalik. Di sebelahnya, lebih dalam: PAPA. Yang itu tanpa salah.",
		[3]= "Roket ini dibuat untuk menahan tiga puluh kilo. Ternyata kamu pun kuat ditahannya. Kamu duduk sebentar di bawah, di antara daun-daun.",
	},
	choice= {
		[1]= "Merangkak masuk",
		[2]= "Turun lewat perosotan",
	},
},
home_shop= {
	name= "Buku utang",
	episode= {
		[1]= "Di bawah meja kasir ada buku utang mereka yang janji bayar hari Jumat. Barismu: dua rubel empat puluh, Oktober delapan tiga, roti dan halwa. Pensilnya masih tergantung di tali.",
		[2]= "Kamu menaruh kalengnya di rak kosong, labelnya ke depan. Jadi mirip toko lagi.",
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
	name= "Apartemen keluarga Shashkov",
	episode= {
		[1]= "Pintu keluarga Shashkov tak dikunci. Semuanya sudah dibereskan, seperti sebelum liburan. Di kait tergantung kunci garasimu, dipinjam bulan September. Di lantai dapur ada piring kecil. Kosong, tapi tak berdebu.",
		[2]= "Kamu meletakkan kalengnya, menutup pintu, dan menunggu di tangga. Tak lama kemudian, di balik pintu, ada yang mulai mendengkur senang.",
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
		[1]= "Kuncinya ternyata tak perlu. Garasi ini sudah dibobol, lalu dengan sopan ditutup lagi dan diganjal tongkat. Sepeda motornya hilang. Yang tersisa kotak di bawah meja kerja, yang selalu ingin dibuang Nina.",
		[2]= "Pegas, sekrup, setengah kaleng oli. Salah satu pegasnya cocok untuk pistolmu.",
		[3]= "Ragum itu masih kenal tanganmu. Akhirnya kamu menarik pelatuk tanpa peluru, dan bunyinya sudah benar.",
	},
	choice= {
		[1]= "Buka kotaknya",
		[2]= "Perbaiki pistol",
	},
},
icebreaker_home= {
	name= "Kapal pemecah es",
	episode= {
		[1]= "Tangganya sudah turun sebelum kamu mengetuk. Di papan dekat dapur masih ada laporan cuacamu yang terakhir, dari Agustus. Tak ada yang menghapusnya.",
		[2]= "Ada empat puluh satu piring, dan satu lagi. Lalu kabin yang ada pintunya, dan sesuatu berdengung tenang di bawah lantai sepanjang malam.",
		[3]= [["Di selatan Kem ada orang yang membacakan resep tiap sore jam enam, pelan-pelan, supaya bisa dicatat. Ia tak pernah bilang harus bagaimana kalau tak ada telur."]],
		[4]= [["Di Olonets mereka mencari dokter gigi. Siapa saja boleh masuk, asal siang hari dan tangannya kelihatan."]],
		[5]= [["Tombol morse di timur mengirim hurufnya lalu menunggu. Kamu mendengarkan dan menunggu. Salah satu dari kalian harus mulai."]],
		[6]= "Mereka berangkat saat pasang berikutnya, mau melihat apakah masih ada pelabuhan yang lampunya menyala. Cangkirnya mereka tinggalkan untukmu. Dari pantai kamu memberi mereka arah angin.",
	},
	choice= {
		[1]= "Beri dapur dua ikan dan menginap",
		[2]= "Tanya Zoya apa yang ia dengar",
		[3]= "Turun ke darat",
		[4]= "Tanya kenapa ketelnya dipanaskan",
	},
},
}
