return {
rope_bridge= {
	name= "Kursi gantung",
	episode= {
		[1]= "Sebuah kabel dengan kursi gantung membentang di atas ngarai. Kursinya di sisi seberang. Jalan memutarnya setengah hari.",
		[2]= [[Di kursinya ada dendeng dan catatan: "Maaf tak kukirim balik. Aku sedang dikejar."]],
		[3]= "Di tengah ada untaian yang putus. Separuh sisanya kamu tempuh dengan satu lengan dan harga diri.",
		[4]= "Dari seberang terlihat kabelnya diikat ke semak.",
	},
	choice= {
		[1]= "Menyeberang bergantungan",
		[2]= "Meluncur dengan jerat tali",
		[3]= "Memutar",
	},
},
geologist_cairn= {
	name= "Tumpukan batu",
	episode= {
		[1]= [[Di celah gunung ada tumpukan batu, dengan sekaleng catatan di dalamnya. Yang terakhir berbunyi: "Perbekalan kami tinggalkan di bawah tebing, kembali bulan September." Tahunnya delapan tiga.]],
		[2]= "Semuanya masih ada, dengan senar gitar cadangan di atasnya.",
		[3]= "Simpanannya kosong dan ditutup rapi. Jadi mereka kembali. Itu lebih menyenangkan daripada susu kental.",
		[4]= "Formulirnya meminta anggota rombongan, rute, dan cuaca. Anggota rombongan cepat selesai.",
	},
	choice= {
		[1]= "Cari perbekalannya",
		[2]= "Tinggalkan catatanmu sendiri",
	},
},
red_forest= {
	name= "Juru ukur",
	episode= {
		[1]= [[Lelaki berjubah karet memindahkan bendera-bendera kuning. "Dia merayap," katanya. "Empat puluh meter setahun." Pencacahnya sudah lama tak berbaterai; ia berpatokan pada rasa di mulut.]],
		[2]= "Semua bendera di tempat yang benar. Lalu alatnya ia dekatkan ke dirinya sendiri, mendengarkan, dan mencabut baterainya.",
		[3]= "Akhirnya kamu pun bisa: rasanya seperti mengulum koin di pipi.",
	},
	choice= {
		[1]= "Beri dia baterai",
		[2]= "Bantu pasang bendera",
		[3]= "Tanya jalan keluar dan pergi",
	},
},
hot_column= {
	name= "Parkiran kendaraan",
	episode= {
		[1]= "Truk-truk pemadam berdiri berbaris rapi, masih baru. Satu roda pun tak ada yang mengambil. Rumput tak tumbuh di sela barisannya.",
		[2]= "Murnya berputar seakan baru kemarin dilumasi. Karat pun tak hidup di sini.",
		[3]= "Kotak obatnya berisi semua yang mestinya dibagikan kepada para pemadam. Segelnya utuh.",
		[4]= [[Di truk terakhir, ditulis dengan jari di debu: "Anak pintar."]],
	},
	choice= {
		[1]= "Preteli yang terdekat, sambil lari",
		[2]= "Terus sampai mobil komando",
		[3]= "Tangkap isyaratnya",
	},
},
bear_cub= {
	name= "Anak beruang",
	episode= {
		[1]= "Anak beruang berjalan mundur mengitari tanah lapang dengan kaleng susu di kepala. Kalengnya bergaung. Sejauh ini induknya tak tampak.",
		[2]= "Plop. Ia menatapmu dengan ngeri lalu kabur. Yang ia incar masih di dasarnya.",
		[3]= "Kalengnya lepas dan anak beruang itu meraung sekuat-kuatnya. Induknya menemukanmu sedang memegang kaleng.",
		[4]= "Anak beruang itu duduk di pohon, menunggu induknya bangun.",
		[5]= "Empat jam dari bawah ia menyampaikan pendapatnya kepadamu. Lalu anaknya ia tempeleng dan ia bawa pulang.",
	},
	choice= {
		[1]= "Lumasi telinganya",
		[2]= "Pasang kuda-kuda dan tarik",
		[3]= "Pergi selagi masih bisa",
		[4]= "Bela diri",
		[5]= "Naik ke pinus",
	},
},
bog_pilot= {
	name= "Penerbang",
	episode= {
		[1]= "Rawa memuntahkan pesawat tempur dari perang yang lain, yang sebelumnya. Pilotnya utuh di kokpit, segelap teh. Umurnya kira-kira dua puluh.",
		[2]= "Namanya kamu tulis di bilah baling-baling. Aneh rasanya menguburkan orang yang tewas satu lawan satu.",
		[3]= "Oli di mesinnya masih kuning. Sambil bekerja kamu terus minta maaf.",
		[4]= [["Tapi setidaknya, Bu, sesudah kami tak akan pernah lagi." Selebihnya luntur.]],
	},
	choice= {
		[1]= "Kuburkan di tanah kering",
		[2]= "Ambil yang berguna dari pesawatnya",
		[3]= "Baca surat di tas petanya",
	},
},
boar_tree= {
	name= "Di atas pohon ek",
	episode= {
		[1]= [["Hati-hati," kata seseorang di atas kepala. Seorang pemburu duduk di dahan, sudah hari kedua. Senapannya tergeletak di bawah pohon, dan di atas senapan tergeletak babi hutan.]],
		[2]= "Ia turun dan memintamu bilang, kalau ada yang tanya, bahwa dialah yang menggiring babi hutannya.",
		[3]= "Babi hutan itu pergi sambil mengunyah. Si pemburu membidiknya lalu menurunkan laras. Ia sudah terbiasa dengannya.",
		[4]= "Sekarang giliranmu di atas pohon. Si pemburu, patut dipuji, kembali bersama istrinya, yang mengusir babi itu dengan handuk.",
	},
	choice= {
		[1]= "Urus babi hutannya",
		[2]= "Tabur jejak kentang",
		[3]= "Pancing babinya mengejarmu",
		[4]= "Doakan dia sabar",
	},
},
bird_cliff= {
	name= "Tebing burung",
	episode= {
		[1]= "Tebing itu menjerit dengan seratus ribu tenggorokan. Telur berserakan di langkannya. Tali entah siapa menggantung dari atas, pudar memutih.",
		[2]= "Tiap dua butir kamu ambil satu. Sesudahnya jaketmu bisa berdiri sendiri.",
		[3]= "Talinya kuat persis sampai tengah. Untungnya di bawah ada kotoran burung seabad.",
	},
	choice= {
		[1]= "Turun dengan talimu sendiri",
		[2]= "Percayai tali yang ada",
		[3]= "Sayangi lehermu",
	},
},
fox_mitten= {
	name= "Rubah kutub",
	episode= {
		[1]= "Selagi kamu membebat kaki, seekor rubah kutub melarikan sarung tanganmu. Sepuluh langkah ia berlari, menaruhnya, lalu memandangmu.",
		[2]= "Di liangnya ada sebelas sarung tangan, kiri semua, dan pembuka kaleng. Ini usaha yang sudah mapan.",
		[3]= "Tulangnya ia ambil tanpa menawar. Jelas kamu bukan pelanggan pertamanya.",
		[4]= "Kamu mengagumi pemandangan. Sarung tangan itu ia kembalikan sendiri, setelah ditandainya dulu.",
	},
	choice= {
		[1]= "Ikuti sampai liangnya",
		[2]= "Tawarkan barter",
		[3]= "Pura-pura tak butuh sarung tangan",
	},
},
elk_wire= {
	name= "Tukang kabel",
	episode= {
		[1]= "Seekor rusa besar melilitkan setengah kilometer kabel telegraf di tanduknya dan tertambat di tiang. Sudah lama ia berdiri; kulit kayu di sekelilingnya habis dimakan.",
		[2]= "Kamu menuntunnya mengitari tiang ke arah sebaliknya, empat puluh kali. Ia pergi dengan isolator di satu cabang tanduk.",
		[3]= "Di putaran terakhir ia memutuskan bisa sendiri. Kamu terseret di belakangnya melewati gundukan sampai terpikir untuk melepas.",
		[4]= "Ia bahkan tak mundur sejauh panjang kabelnya. Dagingnya sudah tak banyak.",
	},
	choice= {
		[1]= "Urai lilitannya",
		[2]= "Ambil dagingnya",
		[3]= "Menjauh",
	},
},
}
