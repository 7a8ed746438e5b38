return {
easter_nest= {
	name= "Sarang",
	episode= {
		[1]= "Pohon dedalu di tepi jalan penuh kuncup kelabu. Di bawahnya ada sarang dari rumput dan pita rekaman, dan di sarang itu ada sesuatu yang terlalu cerah untuk hutan.",
		[2]= "Dua telur merah, direbus matang dan masih hangat. Jejak di sekitarnya jejak kelinci. Kamu memutuskan tak memikirkannya.",
		[3]= "Yang satu hijau dan yang lain putih: ada yang kehabisan waktu. Di sampingnya tergeletak botol antiseptik kosong.",
		[4]= "Telur itu dilukis halus dengan tiga warna: sungai, jembatan, kereta di atas jembatan. Jembatannya utuh.",
	},
	choice= {
		[1]= "Singkap rantingnya",
	},
},
easter_roosters= {
	name= "Para penjaga",
	episode= {
		[1]= "Di peternakan, ayam-ayam jago berdiri melingkar, kepala menghadap keluar. Di tengahnya ada beberapa telur biru. Tujuh tahun di sini tak ada ayam betina. Mereka tak tahu telurnya dari mana, dan tak akan menyerahkannya.",
		[2]= "Lama sekali baru bulu-bulu itu turun semua. Telurnya utuh. Sepanjang perkelahian tak ada yang menginjaknya, kamu tidak, mereka pun tidak.",
		[3]= [[Para penjaga bertahan selama mungkin, lalu bubar serentak. Kamu mengambil satu. Hitungan mereka cuma sampai "ada" dan "tak ada".]],
	},
	choice= {
		[1]= "Terobos lingkarannya",
		[2]= "Lempari jagung",
	},
},
easter_painter= {
	name= "Lilin dan jarum",
	episode= {
		[1]= [[Seorang nenek di bangku menggambari telur dengan jarum dan lilin. "Sekarang tak ada yang tahu tanggal Paskah, jadi kurayakan dua minggu biar pasti. Cuma pewarnaku habis. Kalau ada merah, hijau, dan biru, bisa kurendam dari cangkangnya."]],
		[2]= [[Ia melukis sambil sesekali melirikmu. Jadinya sebuah jalan, mengelilingi telur, dengan orang kecil di atasnya. "Maaf, tak ada ujungnya. Bentuknya memang begitu."]],
		[3]= [[Sebagai upah mencangkul, ia memberimu sebutir benih berbintik. "Tanam di bawah kaca. Sejak perang tumbuhnya sudah berwarna. Tapi aku tetap mewarnai sendiri, kalau tidak, apa artinya hari raya."]],
	},
	choice= {
		[1]= "Beri dia tiga telur",
		[2]= "Cangkul bedeng sayurnya",
	},
},
easter_hen= {
	name= "Ayam burik",
	episode= {
		[1]= "Seekor ayam burik duduk di meja di pondok kosong. Di bawahnya telur emas, dan di sampingnya palu, pahat, dan ragum patah. Telur itu tak akan pernah menetas, dan kelihatannya ia pun curiga.",
		[2]= "Kamu menaruh telur biasa di sampingnya. Ia memandang dengan mata yang satu, lalu yang lain, dan bergeser. Yang emas menggelinding ke tepi meja, dan kamu lebih cepat dari si tikus.",
		[3]= "Setelah sejam seekor tikus lari keluar dan menyentil telur itu dengan ekornya, dan semuanya berjalan sebagaimana mestinya. Si ayam menghela napas lalu memberimu dua butir telur biasa.",
	},
	choice= {
		[1]= "Tawari telur biasa",
		[2]= "Duduk dan menonton",
	},
},
easter_graves= {
	name= "Hari ziarah",
	episode= {
		[1]= [[Pemakaman itu sudah dirapikan. Di tiap gundukan ada telur, juga di yang namanya cuma nomor. Di gerbang tertulis dengan kapur: "Musafir, ambillah, memang untuk itu."]],
		[2]= "Kamu mengambil tiga, dan membaca tiga nama keras-keras. Sepertinya begitu caranya.",
		[3]= "Satu gundukan, persis di dekat pagar, terlewat. Telurmu kamu taruh di situ dan kamu duduk di sampingnya di bawah matahari sampai sepatumu kering.",
	},
	choice= {
		[1]= "Ambil beberapa dan kenang mereka",
		[2]= "Tinggalkan milikmu satu",
	},
},
easter_tapping= {
	name= "Adu telur",
	episode= {
		[1]= [[Bartender mengambil telur hijau dari bawah meja dan mengelapnya dengan serbet. "Ujung lawan ujung. Yang retak diserahkan. Punyaku bukan kayu, itu tahun lalu."]],
		[2]= "Yang hijau retak. Bartender memakan telurmu, untuk memastikan bukan kayu, dan memberimu cadangannya.",
		[3]= "Punyamu retak. Ia mengupasnya, menggaraminya, dan setelah berpikir memberikan separuhnya ke tukang cuci piring.",
	},
	choice= {
		[1]= "Pertaruhkan yang merah",
	},
},
}
