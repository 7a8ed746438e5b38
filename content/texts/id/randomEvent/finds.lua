return {
queen_hive= {
	name= "Sang ratu",
	episode= {
		[1]= "Bukit itu berlapis lilin dari kaki sampai puncak. Taiga di sekitarnya gundul sejauh sehari jalan. Para penjaga di pintunya berdiri berbaris.",
		[2]= "Sebuah lorong menurun. Larva tidur di sel-selnya, dan di salah satunya, terbenam dalam sesuatu yang bening, ada lelaki berbaju pelindung dengan papan jepit. Seekor induk lebah memenuhi lorong.",
		[3]= [[Aula sehangat kandang sapi. Sang ratu tidur. Di dadanya, tertanam di kitin, ada label: "Progres. Spesimen 1".]],
		[4]= "Dengungnya berhenti. Kamu baru sadar telah mendengarnya sepanjang dua ratus kilometer terakhir.",
	},
	choice= {
		[1]= "Terobos pintunya",
		[2]= "Terobos pintunya",
		[3]= "Kembali kalau sudah siap",
		[4]= "Lupakan jalan ke sini",
		[5]= "Lawan dia",
		[6]= "Lawan dia",
		[7]= "Bangunkan dia",
		[8]= "Bangunkan dia",
	},
},
bee_line= {
	name= "Jalan lebah",
	episode= {
		[1]= "Lebah terbang di atas tanah lapang dalam dua jalur, ke timur bermuatan, ke barat kosong. Rumput di bawahnya lengket.",
		[2]= "Dari punggung bukit terlihat bukit kuning. Semua jalan di langit bertemu di sana. Kamu menandainya di peta.",
		[3]= "Tiap lebah berisi seliter madu. Lalu lintas di atas kepala tak berhenti.",
		[4]= "Mereka mengejarmu sampai sebuah kali lalu kembali ke jalurnya.",
	},
	choice= {
		[1]= "Cari tahu dibawa ke mana",
		[2]= "Jatuhkan yang tertinggal",
		[3]= "Tunggu di semak",
	},
},
marked_stash= {
	name= "Simpanan seseorang",
	episode= {
		[1]= "Semuanya cocok: tiga torehan di pohon, sebuah batu, dan di bawah rumput ada tutup kaleng susu. Dari tutup itu terulur senar pancing ke rerumputan.",
		[2]= [[Di ujung senar ada granat. Kaleng itu berisi bekal untuk satu orang dan catatan: "Kalau kamu bukan aku, selamat makan".]],
		[3]= "Klik, desis, sunyi. Sumbunya lembap. Isi kalengnya kering semua.",
		[4]= "Senarnya terlepas. Kamu sempat tiarap; kalengnya tidak. Yang utuh tinggal sekaleng makanan.",
	},
	choice= {
		[1]= "Ikuti senarnya dan potong",
		[2]= "Tarik tutupnya pakai tali dari balik batu",
		[3]= "Tahan senarnya dengan jari",
		[4]= "Tinggalkan untuk lain waktu",
	},
},
dead_walker= {
	name= "Seorang musafir",
	episode= {
		[1]= "Ia duduk di bawah tanggul untuk mengganti bebat kaki dan tak bangkit lagi. Sepatunya lepas sebelah. Sesuatu yang putih menyembul dari leher sepatu itu.",
		[2]= "Denah di bungkus teh: sebatang kali, tiga pohon, tanda silang. Ke tanda silang itu tinggal setengah hari jalan.",
		[3]= "Kamu memeriksa apakah sepatumu sendiri tak membuat lecet, dan berhati-hati supaya tak duduk.",
		[4]= "Di bawahnya ada pisau. Kertas dari sepatunya kamu simpan, dan sepatunya kamu baringkan bersamanya.",
	},
	choice= {
		[1]= "Ambil kertasnya",
		[2]= "Kuburkan dulu",
		[3]= "Biarkan dia",
		[4]= "Salin tanda silangnya ke petamu",
		[5]= "Kembalikan",
	},
},
wolf_in_trap= {
	name= "Jebakan",
	episode= {
		[1]= "Sudah berhari-hari serigala itu terjebak; tanah di sekelilingnya aus melingkar rapi. Ia tak lagi meronta. Ia mengawasi tanganmu.",
		[2]= "Ia pergi dengan tiga kaki lalu menoleh. Telinga kirinya sobek. Sepertinya ia juga mengingat-ingat wajahmu.",
		[3]= "Ia menggigit lenganmu sampai tembus, bukan karena jahat tapi karena sakit. Lalu ia melepasnya. Sebelah telinganya sobek.",
		[4]= "Ia tak memalingkan muka. Beratnya tak lebih dari mantel bulu domba kosong.",
	},
	choice= {
		[1]= "Lempar daging, buka rahangnya selagi ia makan",
		[2]= "Langsung buka rahangnya",
		[3]= "Akhiri",
		[4]= "Bukan jebakanmu, bukan urusanmu",
	},
},
bog_lorry= {
	name= "Atap di rawa",
	episode= {
		[1]= [[Sudut sebuah van mencuat dari ganggang, dengan huruf "ROT". Jaraknya sepuluh langkah, menyeberangi sesuatu yang mirip halaman rumput.]],
		[2]= "Tak pernah ada roti di dalamnya. Bangku berderet di sisinya dan pintunya tak bisa dibuka dari dalam. Di kabin, di bawah air, ada kotak besi.",
		[3]= [[Peluru berlumur gemuk, perban dalam kertas lilin. Surat jalannya berbunyi "Muatan: 12 buah".]],
		[4]= "Gundukan ketiga ternyata bukan gundukan. Setengah jam kemudian kamu merangkak ke tepian, dan ternyata itu tepian yang tadi.",
	},
	choice= {
		[1]= "Pasang titian kayu",
		[2]= "Lompat dari gundukan ke gundukan",
		[3]= "Rotinya toh sudah lembek",
		[4]= "Menyelam",
		[5]= "Kembali ke tanah kering",
	},
},
bandit_picket= {
	name= "Penjaga",
	episode= {
		[1]= "Pemuda bermantel tentara kebesaran menghangatkan diri di anglo. Peluitnya ia kulum supaya tak hilang. Yang lain terdengar di balik tembok.",
		[2]= "Tak semuanya datang; sebagian memutuskan tak mendengar.",
		[3]= [[Ia merosot di tembok dan memejamkan mata. "Aku tak pernah di sini," gumamnya di sela peluit.]],
		[4]= "Ia mendengkur, dan peluitnya berbunyi sendiri.",
	},
	choice= {
		[1]= "Biarkan dia meniup",
		[2]= "Tawari rokok",
		[3]= "Tunggu sampai ia terkantuk",
		[4]= "Pergi",
		[5]= "Bertahan dan lawan",
		[6]= "Lari",
	},
},
}
