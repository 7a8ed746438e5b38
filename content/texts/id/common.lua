return {
buttons= {
	ok= "OK",
	cancel= "Batal",
	close= "Tutup",
	yes= "Ya",
	no= "Tidak",
	back= "Kembali",
	exit= "Keluar",
	take= "Ambil",
	inventory= "Ransel",
	menu= "Menu",
},
menu= {
	main= {
		start= "Lanjutkan",
		newGame= "Permainan baru",
		profile= "Profil",
	},
	pause= {
		main= "Menu utama",
	},
	option= {
		description= {
			language= "Bahasa",
		},
		login= "Masuk",
		music= "Musik",
		sound= "Suara",
	},
},
warning= "Peringatan",
error= "Galat",
hp= "Kesehatan",
food= "Makanan",
water= "Air",
energy= "Tenaga",
}
