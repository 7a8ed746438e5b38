return {
ice_lorry= {
	name= "Di bawah es",
	episode= {
		[1]= "Esnya jernih, dan di bawahnya berdiri truk. Peti di baknya semeter di bawah. Di atas kabin esnya lebih gelap, dan berdetik.",
		[2]= "Petinya susah naik. Muatannya ternyata ikan kaleng. Dikirim ke danau.",
		[3]= "Di kaleng kedua lenganmu mati rasa. Sopirnya memandang dari balik kaca tanpa menyalahkan.",
		[4]= "Bagian yang tipis ternyata lebih luas dari dugaanmu. Pakaianmu sudah kaku sebelum kamu sampai ke tepian.",
	},
	choice= {
		[1]= "Ikat tali dan kapak dari samping",
		[2]= "Pecahkan di bagian tipis",
		[3]= "Jalan terus",
	},
},
fir_by_road= {
	name= "Pohon",
	episode= {
		[1]= [[Cemara di tepi jalan digantungi selongsong dan tutup kaleng. Lelaki berjanggut kapas mengentak-entakkan kaki di sampingnya. "Anakku sebentar lagi dibawa ke sini," katanya. "Padahal dia kenal sepatuku. Tolong aku."]],
		[2]= "Gadis kecil itu lima tahun. Sajaknya ia baca sampai habis lalu menunggu. Karung yang mereka berikan padamu ternyata berisi sebatang wortel.",
		[3]= [["Kenapa Kakek Salju menangis?" "Dia mencair," kata ayahnya.]],
		[4]= "Yang ia minta memang wortel. Kamu tak buru-buru melepas janggutnya.",
	},
	choice= {
		[1]= "Pakai janggutnya",
		[2]= "Bilang kamu tak bisa",
		[3]= "Tambahkan gulamu sendiri",
		[4]= "Serahkan wortelnya",
	},
},
shared_roof= {
	name= "Di bawah jembatan",
	episode= {
		[1]= [[Kamu berteduh di bawah jembatan dari hujan deras. Seorang lelaki bersenapan laras pendek sudah di situ, jelas-jelas begal. Tanah keringnya pas untuk dua orang. "Sampai hujan berhenti," katanya.]],
		[2]= "Dulu ia guru pertukangan. Satu jam berlalu, dan tak satu pun dari kalian mengulurkan tangan untuk memeriksa apakah masih hujan.",
		[3]= "Hujannya mereda. Ia menghela napas lalu bersiul memanggil kawan-kawannya.",
		[4]= "Gerimis mulai lagi. Padahal lima menit lagi saja sudah cukup.",
	},
	choice= {
		[1]= "Tawari dia rokok",
		[2]= "Duduk diam",
		[3]= "Lebih baik basah",
		[4]= "Lawan",
		[5]= "Lari",
	},
},
ball_lightning= {
	name= "Bola",
	episode= {
		[1]= "Setelah guntur, bola bercahaya sebesar kepalan menetes dari kabel. Ia melayang ke arahmu melawan angin, tertarik pada besi di ranselmu.",
		[2]= "Ia mengitarimu seperti pembeli lalu melayang pergi. Rambutmu lama baru rebah.",
		[3]= "Letusan. Kamu terbaring di genangan, dan sebelah sepatumu berdiri sendirian.",
		[4]= "Bola itu mengejarnya seperti anak anjing. Di pasir tertinggal sekeping kaca.",
	},
	choice= {
		[1]= "Tahan napas",
		[2]= "Lempar besi tua ke samping",
	},
},
sun_struck= {
	name= "Kaca jendela",
	episode= {
		[1]= "Di tengah terik seorang lelaki menggendong selembar kaca jendela di punggung, utuh. Sembilan hari ia membawanya, untuk istrinya. Keringatnya sudah berhenti dan bicaranya melantur.",
		[2]= "Tempat teduhnya ia berikan ke kaca. Tujuh tahun jendela mereka ditutup kandung kemih sapi, padahal istrinya suka melihat siapa yang datang.",
		[3]= [[Kalian berhasil. Istrinya memandang kalian berdua lewat kaca itu, yang belum terpasang, dan berkata, "Mereka datang."]],
		[4]= [[Persis di gerbang kakimu terkilir. Ia memungut pecahan terbesar. "Cukup untuk lubang angin," katanya.]],
	},
	choice= {
		[1]= "Beri dia air dan dudukkan di tempat teduh",
		[2]= "Bawakan kacanya",
		[3]= "Minggir",
	},
},
mushroom_lady= {
	name= "Pemetik jamur",
	episode= {
		[1]= [[Seorang nenek menggelar jamur di atas selendang dalam dua tumpukan. "Yang ini dari sebelum perang, yang ini baru. Yang baru belum pernah kucoba, padahal orang harus tahu." Ia memandangmu penuh harap.]],
		[2]= "Setengah jam ia mengamati pupilmu, lalu membuat simpul di selendangnya: bisa dimakan.",
		[3]= [["Aha," katanya. Penawarnya sudah siap.]],
		[4]= "Dua jamur beracun kamu buang dari tumpukan sebelum perang. Empat puluh tahun ia memakannya dan ia tersinggung.",
	},
	choice= {
		[1]= "Cicipi yang baru",
		[2]= "Pilah sendiri tumpukannya",
		[4]= "Beralasan sakit perut",
	},
},
ski_track= {
	name= "Jejak ski",
	episode= {
		[1]= [[Jejak ski goyah lalu berakhir pada seorang lelaki dengan sebelah papan ski dan sendi tambahan di tulang kering. Di punggungnya ada kaleng. "Biang roti," katanya. "Untuk seisi permukiman. Kalau beku, tak ada roti."]],
		[2]= [[Sepanjang jalan kaleng itu ia simpan di balik mantel, dan yang ia tanya bukan "masih jauh" tapi "masih hangat".]],
		[3]= "Biang roti itu ditaruh di atas tungku dan diselimuti. Orang-orang langsung berangkat menjemput lelaki itu, tapi jauh.",
	},
	choice= {
		[1]= "Buat kereta seret",
		[2]= "Gendong dua-duanya",
		[3]= "Bawa kalengnya dan kirim orang",
	},
},
baker_summer= {
	name= "Biang roti",
	episode= {
		[1]= "Lelaki dengan kaleng datang terpincang-pincang. Kakinya menyambung bengkok. Biang roti itu ia bawa keliling desa, dan di mana-mana kini namanya Montir: susah mati, dan tak pernah bicara.",
		[2]= "Kalian memanggang dalam ember di tepi jalan. Baunya memanggil lelaki bersenapan dari hutan, dan ia ikut antre.",
		[3]= [["Kaki ini bisa meramal cuaca," katanya, lalu memotekkan kulit rotinya untukmu.]],
	},
	choice= {
		[1]= "Buat adonan",
		[2]= "Tanya soal kakinya",
	},
},
aurora_radio= {
	name= "Tangkapan sinyal",
	episode= {
		[1]= "Lelaki dengan headphone duduk di salju, antenanya diikat ke layang-layang. Katanya, sehabis langit bercahaya, kadang terdengar sisi bumi yang lain. Baterainya hampir habis.",
		[2]= "Headphone-nya ia sodorkan sebelah. Seorang perempuan menyebutkan sederet benda dalam bahasa yang tak dikenal. Dari suaranya, itu resep.",
		[3]= [[Hanya derak. "Tapi dengar deraknya," katanya. "Itu bukan derak kita."]],
	},
	choice= {
		[1]= "Beri dia baterai",
		[2]= "Hangatkan baterai lamanya di ketiak",
		[3]= "Terus bergerak",
	},
},
}
