return {
two_walkers= {
	name= "Ada yang datang",
	episode= {
		[1]= "Seorang lelaki datang dari depan di jalan lurus. Tak ada tempat membelok. Seratus langkah sebelum bertemu, kalian berdua berhenti, masing-masing dengan tangan kanan di saku.",
		[2]= "Tangannya ia keluarkan. Memegang sendok. Kalian saling menceritakan ada apa di depan.",
		[3]= "Ia bersiul, dan yang lain bangkit dari parit.",
		[4]= [[Waktu berpapasan ia berkata, "Permisi." Itu kata-kata pertama dalam seminggu, dan kamu terlambat menjawab.]],
		[5]= "Yang ada di sakunya sendok. Yang menembak orang lain.",
	},
	choice= {
		[1]= "Tunjukkan tanganmu lebih dulu",
		[2]= "Lewat di parit yang berseberangan",
		[3]= "Lawan",
		[4]= "Lari",
	},
},
blind_pair= {
	name= "Berdua",
	episode= {
		[1]= "Orang buta mendorong orang tak berkaki di atas papan beroda, dan yang tak berkaki menyetir. Sekarang mereka berhenti. Mereka bertengkar dan sejak pagi tak saling bicara.",
		[2]= "Tujuh tahun yang tak berkaki bilang semuanya tampak indah. Kemarin orang lewat keceplosan.",
		[3]= [["Yang ini juga bohong," kata si buta dengan lega. "Nah, ke mana?"]],
		[4]= [[Menara listrik karatan, sarang di atasnya, langit di belakangnya. "Lho, itu persis yang dia ceritakan," kata si buta, lalu memegang gagangnya.]],
	},
	choice= {
		[1]= "Tanya ada apa",
		[2]= "Memutari mereka",
		[3]= "Bilang orang lewat itu bohong",
		[4]= "Gambarkan semuanya apa adanya",
	},
},
road_barber= {
	name= "Tukang cukur",
	episode= {
		[1]= "Di tepi jalan berdiri sebuah kursi, dan di sampingnya lelaki dengan pisau cukur. Ia menawarimu bercukur. Tempatnya sepi dan pisaunya bagus sekali.",
		[2]= "Busa sungguhan. Ia bekerja dengan mata terpejam, dan waktu berpisah menuangkan sedikit kolonye untukmu.",
		[3]= "Ia mencukurmu pakai abu. Bayaran tak ia terima; kamu orang pertama sebulan ini yang mau duduk. Di cermin ada orang yang mirip ayahmu.",
	},
	choice= {
		[1]= "Duduk, pakai sabunmu sendiri",
		[2]= "Duduk dan sodorkan leher",
		[3]= "Biarkan janggutmu",
	},
},
seed_loan= {
	name= "Utang",
	episode= {
		[1]= [[Perempuan dengan gerobak sorong minta pinjaman sampai panen berikutnya: bibit kentang, atau setidaknya kerja setengah hari. Kamu bilang waktu itu kamu sudah jauh. "Tak apa," katanya. "Nanti kukirim."]],
		[2]= "Ciri-cirimu ia catat di gagang sekopnya.",
		[3]= [[Ia memandangimu untuk mengingat. "Bungkuk, tak bicara. Pasti ketemu."]],
	},
	choice= {
		[1]= "Beri dia kentang",
		[2]= "Cangkulkan sejalur",
		[3]= "Tolak",
	},
},
seed_repaid= {
	name= "Paket",
	episode= {
		[1]= [[Kusir yang tak kamu kenal melihat sepotong papan. "Bungkuk, tak bicara. Ini buatmu. Sudah lewat sebelas pasang tangan." Mulanya kentang, tapi di jalan ditukar dengan yang lebih ringan.]],
		[2]= "Di papannya ada sebelas torehan. Tak ada yang mengambil ongkos kirim.",
		[3]= "Ia minta ciri-cirinya. Kamu bilang: dua belas tahun, rambut pirang, namanya Katya. Ia menorehkannya.",
	},
	choice= {
		[1]= "Buka bungkusnya",
		[2]= "Teruskan ke yang lebih perlu",
	},
},
pram_lock= {
	name= "Koper",
	episode= {
		[1]= "Seorang nenek menyeret koper berkunci angka. Suaminya mengemasnya untuk masa sulit dan tak pernah memberi tahu angkanya. Ia tak bisa memutuskan apakah masa itu sudah tiba.",
		[2]= "Teh, cokelat, dan sepatunya yang terbaik. Ia berbagi denganmu lalu melanjutkan perjalanan dengan sepatu itu.",
		[3]= "Teh, sepatu, secarik catatan. Yang ia pandangi bukan itu tapi sayatannya. Kopernya bagus.",
		[4]= [["Kukira juga begitu," katanya, dan memegang gagangnya dengan lebih sigap.]],
	},
	choice= {
		[1]= "Pecahkan angkanya",
		[2]= "Sayat kopernya",
		[3]= "Bilang masanya belum tiba",
	},
},
one_boot= {
	name= "Sepasang",
	episode= {
		[1]= "Di jalan tergeletak sebelah sepatu bagus, yang kanan. Satu kilometer kemudian seorang lelaki duduk di tepi jalan dengan yang kiri, memandangi temuanmu.",
		[2]= "Dua-duanya milikmu, dan dua-duanya kekecilan. Kulitnya berguna. Ia menontonmu memotongnya lalu pergi tanpa pamit.",
		[3]= "Ia menang. Korek yang satunya, kamu sadari belakangan, juga pendek.",
		[4]= "Ia memakainya dan memberitahumu letak penyeberangan. Kalian sama-sama tak menyinggung siapa yang tadi lewat sini, dan kenapa sepatunya dilepas.",
	},
	choice= {
		[1]= "Undi",
		[2]= "Berikan padanya",
	},
},
road_sleeper= {
	name= "Si tukang tidur",
	episode= {
		[1]= [[Seorang lelaki tidur di tengah jalan di samping karung penuh. Kartu di kakinya berbunyi "Belum mati. Tolong bangunkan." Tak disebut kapan.]],
		[2]= [[Ia bertanya hari apa, berterima kasih, lalu membalik kartunya. Di baliknya tertulis "Sebentar lagi."]],
		[3]= "Tiga malam ia berlari di depan anjing-anjing. Waktu bangun yang ia lihat pertama karungnya, lalu kamu, dan ia membuka ikatan karung itu.",
		[4]= "Dalam tidur ia tersenyum dan bergeser supaya kamu lebih gampang.",
		[5]= "Karungnya diikat ke kakinya yang lain. Kakinya bangun duluan.",
	},
	choice= {
		[1]= "Bangunkan",
		[2]= "Jaga dia sampai selesai tidur",
		[3]= "Tarik karungnya pelan",
	},
},
sick_note= {
	name= "Surat sakit",
	episode= {
		[1]= [[Di tengah jalan ada meja, dan di baliknya seorang dokter perempuan dengan cap. "Keluhan?" tanyanya tanpa mengangkat kepala. Dalam tujuh tahun tak ada yang datang tanpa keluhan.]],
		[2]= [[Di resepnya: istirahat tiga hari di ranjang. Tanggalnya tiga hari yang lalu. "Jadi istirahatnya sudah," katanya, lalu meniup capnya. Anehnya, sakitnya memang berkurang.]],
		[3]= [[Ia meletakkan pena dan minta kamu mengulanginya, pelan-pelan. Lalu buku daftarnya ia putar ke arahmu. Di kolom "Sehat", barismulah yang pertama.]],
	},
	choice= {
		[1]= "Katakan mana yang sakit",
		[2]= "Katakan tak ada yang sakit",
		[3]= "Jalan terus",
	},
},
}
