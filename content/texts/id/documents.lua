return {
noBrowser= "Peramban tak terbuka. Alamat halamannya:",
documents= {
	license= {title= "Ketentuan Penggunaan", sections= {
		{"Permainannya", "Vastel Survival disediakan apa adanya, tanpa jaminan. Mungkin ada kesalahan, dan data permainan bisa hilang: simpan salinan data yang kamu sayangi."},
		{"Ini fiksi", "Pengobatan, resep, dan cara bertahan hidup di dalamnya dikarang untuk permainan. Jangan dicoba di dunia nyata."},
		{"Server orang lain", "Pengelola server menetapkan aturannya, dan boleh membungkam atau melarang masuk pelanggar. Jangan curang atau mengganggu pemain lain. Kamu bertanggung jawab atas nama dan tulisanmu."},
		{"Barang dalam permainan", "Tutup botol, barang, dan level hanya ada di dalam permainan dan tak bisa ditukar dengan uang."},
		{"Karya orang lain", "Ikon, jenis huruf, dan data peta adalah milik pembuatnya dan tunduk pada lisensi masing-masing."},
	}},
	privacy= {title= "Kebijakan Privasi", sections= {
		{"Di perangkatmu", "Data permainan, profil, dan setelanmu disimpan di folder permainan di perangkat ini. Secara bawaan, server permainan berjalan di dalam permainan itu sendiri, dan tak ada yang keluar dari perangkat."},
		{"Kalau kamu masuk ke server orang", "Server itu menerima ID akunmu, namamu, data permainanmu di cloud, tulisanmu di obrolan, dan posisimu di peta permainan. Seperti server mana pun, ia melihat alamat jaringanmu. Pemain lain di sana melihat nama, pesan, dan posisimu. Pemiliknya yang menentukan berapa lama semua itu disimpan."},
		{"Catatan kejadian", "Kejadian seperti kematian atau kunjungan ke suatu tempat hanya masuk ke catatan di perangkat ini, dan hanya setelah kamu setuju. Tak dikirim kepada siapa pun."},
		{"Cara menghapusnya", "Hapus folder permainan: ~/.local/share/vastel-survival, kecuali kamu memilih yang lain. Untuk yang disimpan server, tanyakan pemiliknya."},
	}},
},
}
