return {
raven_in_wire= {
	name= "Gagak di kabel",
	episode= {
		[1]= [[Seekor gagak tergantung terbalik di kabel putus. Ia tak meronta; rupanya sudah dicoba. Waktu kamu mendekat ia berkata jelas, "Perwira jaga di sini."]],
		[2]= "Cincin di kakinya memuat nomor stasiun cuaca. Gagak itu mengibaskan bulu, mengitarimu sekali, lalu naik ke ranselmu. Tampaknya kamu diterima.",
		[3]= "Telapakmu sempat dua kali ditembusnya. Lalu ia mengikutimu dari tiang ke tiang, dan akhirnya hinggap di ranselmu dan menaruh sekrup karatan di tanganmu.",
	},
	choice= {
		[1]= "Tutupi kain dan urai",
		[2]= "Urai dengan tangan kosong",
		[3]= "Jalan terus",
	},
},
wolf_at_the_fire= {
	name= "Serigala kelebihan",
	episode= {
		[1]= "Serigala muda berbaring sepuluh langkah dari tempatmu tidur. Lambungnya robek, dan itu ulah kaumnya sendiri. Ia tak mendekat, tak juga pergi.",
		[2]= "Ia makan tanpa melepas pandangan darimu. Waktu kamu berangkat ia bangkit dan mengikuti. Tengah hari sepuluh langkah itu jadi tiga.",
		[3]= "Kamu duduk, ia berbaring. Di jam keempat ia merayap mendekat, mengendus sepatumu, dan sambil mengeluh meletakkan kepala di sampingnya. Keputusannya bukan di tanganmu.",
	},
	choice= {
		[1]= "Lempar daging",
		[2]= "Duduk dan tunggu",
		[3]= "Usir",
	},
},
trial_plot= {
	name= "Petak nomor sembilan",
	episode= {
		[1]= [[Di balik pagar stasiun penelitian semuanya mengering kecuali sebuah labu. Labelnya berbunyi, "Progres. Jangan disiram." Labu itu pelan-pelan berputar ke arah botol airmu.]],
		[2]= "Airnya langsung habis. Di dalam labu menyala cahaya, dan tangkainya patah. Di gerbang ia menyusulmu.",
		[3]= "Kamu mengangkut air dari parit, ember demi ember. Setelah yang kesembilan labu itu cegukan, menyala, dan menggelinding keluar gerbang. Di sana ia menunggu.",
	},
	choice= {
		[1]= "Siram dari botolmu",
		[2]= "Angkut air dari parit",
		[3]= "Turuti labelnya",
	},
},
fur_farm= {
	name= "Peternakan bulu",
	episode= {
		[1]= "Kandang-kandangnya sudah lama dibuka, kecuali satu. Di dalamnya duduk seekor rubah kutub: ia masuk mengincar simpanan orang, dan pintunya jatuh menutup. Simpanannya sudah dimakan.",
		[2]= "Ikannya ia ambil lalu ia lenyap. Satu kilo kemudian ranselmu terasa agak berat. Ia tidur di bagian atasnya.",
		[3]= "Ia melesat seperti gabus botol dan membawa sarung tanganmu. Kamu mengejarnya sampai terpaksa duduk. Lalu ia ikut duduk. Ia suka permainan itu.",
	},
	choice= {
		[1]= "Buka kandangnya dan tawari ikan",
		[2]= "Buka saja",
		[3]= "Biarkan ia di situ",
	},
},
winterers_bear= {
	name= "Anak asuh",
	episode= {
		[1]= [[Di dekat gubuk kosong duduk anak beruang kutub sebesar anak sapi. Lehernya berkalung sabuk angkatan laut dan di depannya ada mangkuk. Di pintu, pakai kapur: "Pergi cari bekal. Namanya Bosun. Jangan ditembak." Kapurnya kapur tahun lalu.]],
		[2]= "Kalengnya ia buka sendiri, dengan satu cakar. Lalu ia mengambil mangkuknya dan berdiri di sampingmu. Ia menoleh ke pintu itu hanya sekali.",
		[3]= "Sabuk itu sudah lama terbenam di bulunya. Kamu mengutak-atik gespernya, dan ia tahan, cuma sekali ia menepismu. Waktu kamu siuman ia berdiri di atasmu dengan mangkuk di mulut.",
	},
	choice= {
		[1]= "Beri ia susu kental",
		[2]= "Longgarkan sabuknya",
		[3]= "Jalan memutar",
	},
},
}
