return {
raven_in_wire= {
	name= "Gagak di kabel",
	episode= {
		[1]= [[Seekor gagak tergantung terbalik di kabel putus. Ia tak meronta; rupanya sudah dicoba. Waktu kamu mendekat ia berkata jelas, "Perwira jaga di sini."]],
		[2]= "Cincin di kakinya memuat nomor stasiun cuaca. Gagak itu mengibaskan bulu, mengitarimu sekali, lalu naik ke ranselmu. Tampaknya kamu diterima.",
		[3]= "Dua kali paruhnya menembus telapakmu. Lalu ia mengikutimu dari tiang ke tiang, dan akhirnya hinggap di ranselmu dan menaruh sekrup karatan di tanganmu.",
	},
	choice= {
		[1]= "Tutupi dengan kain dan urai",
		[2]= "Urai dengan tangan kosong",
		[3]= "Jalan terus",
	},
},
wolf_at_the_fire= {
	name= "Serigala terbuang",
	episode= {
		[1]= "Serigala muda berbaring sepuluh langkah dari tempatmu tidur. Lambungnya robek, dan itu ulah kaumnya sendiri. Ia tak mendekat, tak juga pergi.",
		[2]= "Ia makan tanpa melepas pandangan darimu. Waktu kamu berangkat ia bangkit dan mengikuti. Tak lama kemudian sepuluh langkah itu jadi tiga.",
		[3]= "Kamu duduk, ia berbaring. Di jam keempat ia merayap mendekat, mengendus sepatumu, dan sambil menghela napas meletakkan kepala di sampingnya. Keputusannya bukan di tanganmu.",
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
		[3]= "Kamu mengangkut air dari parit, ember demi ember. Setelah ember kesembilan, labu itu cegukan, menyala, dan menggelinding keluar gerbang. Di sana ia menunggu.",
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
		[2]= "Ikannya ia ambil lalu ia lenyap. Satu kilometer kemudian ranselmu terasa agak berat. Ia tidur di bagian atasnya.",
		[3]= "Ia melesat seperti sumbat sampanye dan membawa sarung tanganmu. Kamu mengejarnya sampai terpaksa duduk. Lalu ia ikut duduk. Ia suka permainan itu.",
	},
	choice= {
		[1]= "Buka kandangnya dan tawari ikan",
		[2]= "Buka saja",
		[3]= "Biarkan dia di situ",
	},
},
winterers_bear= {
	name= "Anak asuh",
	episode= {
		[1]= [[Di dekat gubuk kosong duduk anak beruang kutub sebesar anak sapi. Lehernya berkalung sabuk angkatan laut dan di depannya ada mangkuk. Di pintu, pakai kapur: "Pergi cari bekal. Namanya Bosun. Jangan ditembak." Tulisan itu dari tahun lalu.]],
		[2]= "Kalengnya ia buka sendiri, dengan satu cakar. Lalu ia mengambil mangkuknya dan berdiri di sampingmu. Ia menoleh ke pintu itu hanya sekali.",
		[3]= "Sabuk itu sudah lama terbenam di bulunya. Kamu mengutak-atik gespernya, dan ia tahan, cuma sekali ia menepismu. Waktu kamu siuman ia berdiri di atasmu dengan mangkuk di mulut.",
	},
	choice= {
		[1]= "Beri dia susu kental",
		[2]= "Longgarkan sabuknya",
		[3]= "Jalan memutar",
	},
},
raven_forecast= {
	name= "Prakiraan",
	episode= {
		[1]= [[Gagak di ranselmu mengembangkan bulu, berdeham, dan berkata jelas, "Presipitasi."]],
		[2]= [[Baru saja kamu merangkak ke bawah pohon cemara, hujan es turun. Butirnya sebesar telur, dan satu menembus rambu jalan. Sejam kemudian gagak itu menjulurkan kepala. "Selesai," katanya.]],
		[3]= [["Angin barat, lemah," katanya. Suaranya suaramu sendiri. Jadi laporanmu ada juga yang mendengarkan, biarpun cuma gagak.]],
		[4]= "Butir es pertama menjatuhkan topimu. Gagak itu duduk di balik mantelmu dan tidak berkomentar.",
	},
	choice= {
		[1]= "Percaya pada perwira jaga",
		[2]= "Tanya soal angin",
		[3]= "Jalan terus",
	},
},
wolf_old_pack= {
	name= "Kawanan lama",
	episode= {
		[1]= "Lima serigala berdiri di tanjakan. Serigalamu berhenti di sampingmu. Seekor dari mereka mengangkat kepala persis seperti dia, dan lama sekali serigalamu memandanginya.",
		[2]= "Ia naik ke sana. Mereka mengendusinya, bekas lukanya juga, dan satu menurunkan telinga. Tak lama kemudian ia sudah tiga langkah darimu lagi. Baunya bau kawanan lain, dan tidurnya gelisah.",
		[3]= "Serigala-serigala itu makan, lalu menemani kalian sampai jauh, di seberang jalan. Tak ada lagi yang mendekat.",
		[4]= "Ia langsung datang. Yang menoleh justru kamu.",
	},
	choice= {
		[1]= "Biarkan dia ke sana",
		[2]= "Lemparkan daging",
		[3]= "Bersiul dan jalan terus",
	},
},
fox_larder= {
	name= "Lumbung",
	episode= {
		[1]= "Rubah kutub itu menggali di tepi jalan, serius sekali. Di lubangnya ada sarung tangan cadanganmu, dua telur, bel pintu, dan medali entah siapa.",
		[2]= "Ia membiarkanmu. Sekarang kamu punya kedua sarung tangan, tapi sepatu kirimu hilang. Sepatu itu muncul belakangan, di tengah jalan.",
		[3]= "Ikannya ia keluarkan, ia pikirkan, lalu ia kubur lebih dalam. Setelah itu ia mengambil sesuatu dari lubang lain, yang mestinya tak kamu ketahui, dan menaruhnya di depanmu.",
		[4]= "Kamu menikmati pemandangan. Waktu kamu berbalik, lubang itu tak ada dan tak pernah ada. Ia berjalan di sampingmu dengan tanah di hidungnya.",
	},
	choice= {
		[1]= "Ambil lagi sarung tangannya",
		[2]= "Tambahkan seekor ikan",
		[3]= "Pandang ke arah lain",
	},
},
pumpkin_root= {
	name= "Akar",
	episode= {
		[1]= "Paginya labu itu tidak ikut. Semalam ia menumbuhkan akar, tak panjang, dan ia memandang ke arah lain.",
		[2]= "Tengah hari ia berbunga. Sorenya ia sudah menimbang-nimbang: akarnya ia cabut, tanahnya ia kibaskan, lalu ia menggelinding ke jalan. Di bekas tempatnya ada sedikit sayuran, tak menyala. Yang itu boleh dimakan.",
		[3]= "Ia tak bersuara, hanya padam. Seharian ia menggelinding gelap di belakangmu. Menjelang malam kamu minta maaf, merasa bodoh, dan cahayanya menyala.",
		[4]= "Baru satu kilometer kamu berjalan, ada yang menggelinding menyusul, menyala dan terengah-engah.",
	},
	choice= {
		[1]= "Siram dan tunggu",
		[2]= "Potong akarnya",
		[3]= "Pamit padanya",
	},
},
bear_supplies= {
	name= "Pergi cari bekal",
	episode= {
		[1]= "Sebuah kereta luncur melintang di jalan, penuh susu kental. Orang yang menariknya duduk beristirahat setahun lalu. Beruang itu menaruh mangkuknya di depan orang itu dan menunggu.",
		[2]= "Beruang itu tak menyentuh susunya. Mangkuknya ia dorong ke orang itu. Kalian bertiga duduk di sana lama sekali. Lalu ia mengambil mangkuknya dan ikut.",
		[3]= [[Beruang itu ikut menggali, lebih pandai darimu. Di papan kamu menulis dengan kapur: "Pulang membawa bekal." Ia mengendus kapurnya, lalu berbaring sebentar di atas kuburannya, hati-hati.]],
		[4]= "Ia mau dituntun. Lalu ia tak ada, mangkuknya juga. Belakangan dua-duanya sudah kembali, dan mangkuk itu licin dijilat.",
	},
	choice= {
		[1]= "Buka sekaleng untuk beruang",
		[2]= "Kuburkan orang itu",
		[3]= "Tuntun beruang itu pergi",
	},
},
}
