return {
quests= {
	new_year2022= {
		name= "Tahun yang tak dilepas",
		[1]= "Gadis Salju ingin enam barangnya kembali. Kumpulkan bola hias dari tugas kecilnya dan buka pintu pertama di dekat pohon.",
		[2]= "Si Pemecah Kenari menjaga mainan.",
		[3]= "Mainannya kembali. Pintu kedua menuju karung kado.",
		[4]= "Karungnya di tangan begal es.",
		[5]= "Kadonya selamat. Di balik pintu ketiga ada dudukan pohon.",
		[6]= "Raksasa salju pergi membawa dudukan pohon.",
		[7]= "Pohonnya tegak. Di balik pintu keempat ada bintang.",
		[8]= "Bintangnya tergantung di atas rawa dan menyesatkan orang.",
		[9]= "Bintangnya sudah di pucuk. Di balik pintu kelima ada cahaya untuk untaian lampu.",
		[10]= "Perlu sehelai bulu Burung Api.",
		[11]= "Untaian lampu menyala. Tinggal pintu keenam, dan Gadis Salju tak mau melihatnya.",
		[12]= "Kunci jamnya ada pada Ratu Musim Dingin.",
		[13]= "Kuncinya sudah ada padamu. Balai Budaya kembali berada di dekat sini. Pergi dan putar pegas jamnya.",
		[14]= "Tahun sudah dilepas. Kini para pembantu bisa dikumpulkan di pohon, mulai dari si peri.",
		[15]= "Si peri mengunci diri di kios.",
		[16]= "Si peri kembali dan tiap hari menyisihkan bagianmu. Berikutnya anak beruang.",
		[17]= "Anak beruang ada di tangan begal.",
		[18]= "Anak beruang sudah pulang. Tukang pos masih hilang.",
		[19]= "Tukang pos tak bisa mengantar surat terakhirnya.",
		[20]= "Suratnya sampai. Kini perlu kendaraan.",
		[21]= "Kendaraan Yemelya mogok di tepi jalan.",
		[22]= "Semua sudah ada kecuali Kakek Salju.",
		[23]= "Pal Palych duduk di rumah ketel.",
		[24]= "Semua sudah kembali. Gadis Salju menulis karcis tahun depan, lima puluh dua lembar untuk jaga-jaga.",
	},
	new_year2020= {
		name= "Pohon yang dulu",
		[1]= "Pohon itu tak pernah selesai dihias.",
		[14]= "Pohon itu kamu hias sampai pucuk.",
	},
},
barQuest= {
	toy_story= {
		name= "Penjaga",
		text= "Tujuh tahun Si Pemecah Kenari menolak mengeluarkan mainan. Tak ada yang mencabut perintahnya.",
	},
	cold_footprints= {
		name= "Jejak dingin",
		text= "Para begal melarikan kado dan menunggu babak kedua.",
	},
	snowman_giant= {
		name= "Raksasa salju",
		text= "Boneka salju setengah jadi tumbuh melewati awan, lalu pergi membawa dudukan pohon.",
	},
	polar_star= {
		name= "Bintang Kutub",
		text= "Bintang dari pucuk pohon menyamar jadi Bintang Kutub. Orang percaya.",
	},
	firebird_feather= {
		name= "Bulu Burung Api",
		text= "Sehelai bulu cukup untuk seluruh untaian lampu. Burungnya berpendapat lain.",
	},
	winter_queen= {
		name= "Ratu Musim Dingin",
		text= "Jam di aula berhenti pukul dua belas kurang lima. Yang memegang kuncinya sengaja menghentikannya.",
	},
	new_year_helper_1= {
		name= "Peri",
		text= "Juru gudang pesta terjun ke dunia dagang dan tak bisa keluar dari kiosnya.",
	},
	new_year_helper_2= {
		name= "Anak beruang",
		text= "Begal menyimpan anak beruang di tenda pertunjukan.",
	},
	new_year_helper_3= {
		name= "Tukang pos",
		text= "Boneka salju tukang pos tinggal punya satu surat, tanpa alamat.",
		step= {[2]= "Bawa suratnya ke bartender permukiman mana pun."},
	},
	new_year_helper_4= {
		name= "Yemelya",
		text= "Tungkunya mogok. Sopirnya ada di situ.",
	},
	new_year_helper_5= {
		name= "Kakek Salju",
		text= "Tujuh tahun lalu ia keluar sebentar untuk merokok.",
	},
	ny_snowmen= {
		name= "Barikade salju",
		text= "Boneka salju tak mau memberi jalan kepada gerobak.",
	},
	ny_brigands= {
		name= "Pohon curian",
		text= "Sebuah kolkhoz kehilangan pohonnya. Jejak kaki pencurinya dari es.",
	},
	ny_attic= {
		name= "Sekotak kapas",
		text= "Mestinya masih ada hiasan di rumah yang terkubur salju.",
	},
	ny_hut= {
		name= "Satu jendela",
		text= "Sudah tiga hari tak ada asap dari pondok musim dingin.",
	},
	ny_machine= {
		name= "Mesin permainan",
		text= "Di ruang tunggu yang kosong, sudah tiga malam ada yang memainkan lagu mars.",
	},
	ny_hunter= {
		name= "Dua jejak",
		text= "Seseorang keluar mencari pohon cemara dan masih berjalan.",
	},
},
npc= {
	winter_queen= {name= "Zoya Andreyevna"},
	father_frost= {name= "Pal Palych"},
},
enemies= {
	nutcracker= "Pemecah Kenari",
	polar_star= "Bintang Kutub",
	firebird= "Burung Api",
	winter_queen= "Ratu Musim Dingin",
},
-- Met on the road at the New Year
iceToll= {
	meet= "Kepala begal es melintangkan kereta salju di jalan dan menarik upeti: satu lagu per kepala. Tak seorang pun ia loloskan, sebab tak ada yang menyanyikannya dengan benar.",
	won= [[Ia hancur berkeping-keping, dan keping terbesar berkata: "Sampai musim dingin berikutnya." Yang lain sudah saling mencari.]],
	fight= "Nyanyikan dengan caramu",
},
iceFortress= {
	name= "Benteng es",
	meet= "Semalam di tengah ladang tumbuh benteng es, lengkap dengan menara dan parit kering. Di temboknya berdiri boneka salju, masing-masing memeluk setumpuk bola salju.",
	storm= "Serbu bentengnya",
	won= "Benderanya ternyata sarung tangan. Di menara ada pintu es bening berlubang kunci, dan di baliknya sesuatu dalam kertas perak.",
	open= "Buka kamar hartanya",
	opened= "Kuncinya berputar lalu meleleh. Memang dibuat untuk satu pintu saja.",
},
}
