return {
fire_band= {
	name= "Orkes pemadam kebakaran",
	episode= {
		[1]= [[Di ruang terbesar, di bawah deretan helm pemadam, seorang lelaki bertopi pemimpin orkes memberi aba-aba kepada kursi-kursi kosong. Ia mengetuk sandaran partitur. "Klarinet, masuknya terlalu cepat lagi." Lalu, tanpa menoleh: "Tiga dari mereka tinggal di kota ini. Tak ada yang membubarkan mereka."]],
		[2]= "Kamu mendengarkan jedanya. Setelah sejam kamu tahu di mana genderang masuk, dan kamu merindukan bunyinya.",
		[3]= [[Tiga lembar partitur, disetrika rapi. "Latihannya jam enam," katanya. "Sejak delapan tiga, jam enam."]],
		[4]= "Ia mengangguk, kembali ke halaman pertama, dan mengetuk sandaran. Kursi-kursinya, rupanya, sudah siap.",
		[5]= "Mereka main dengan yang ada. Setiap jeda ia ayun sampai habis, dan di bagian yang pemainnya tak ada, tak seorang pun terburu-buru.",
		[6]= "Ini mars untuk berangkat ke kebakaran. Di birama ketiga klarinetnya salah, dan sesaat tongkat itu tergantung di udara. Di situlah ayah gadis itu selalu salah. Pemimpin orkes membalik halaman.",
		[7]= [[Di kursi klarinet ada bantal. "Nanti dia duduknya kerendahan," katanya tanpa menoleh.]],
	},
	choice= {
		[1]= "Antarkan partiturnya",
		[2]= "Duduk dan dengarkan",
		[3]= "Tutup pintu pelan-pelan",
		[4]= "Katakan tak ada yang akan datang",
		[5]= "Mulai dengan yang sudah datang",
		[6]= "Mulai",
		[7]= "Jemput yang lain",
	},
},
band_player= {
	name= "Pemain orkes",
	episode= {
		[1]= [[Tubanya jadi cerobong tungku, dan asapnya tersedot lancar. Pemiliknya duduk di bawahnya memakai bot laken. "Kalau aku datang, aku beku," katanya.]],
		[2]= "Si penabuh genderang jadi tuli pada hari sirene berhenti. Ia mengetukkan mars itu dengan dua sendok, dan tepat. Partiturnya ia kembalikan: ia tak akan dengar kapan harus masuk.",
		[3]= "Pemain klarinetnya meninggal dua musim dingin lalu. Putrinya sebelas tahun dan hafal bagiannya dari balik dinding, lengkap dengan salahnya. Klarinet itu lebih panjang dari lengannya.",
		[4]= "Ia mengempit tubanya dengan corong ke bawah, dan di belakangnya tertinggal jejak jelaga.",
		[5]= [[Lama ia menatap kertas itu. "Oh, jadi itu gunanya tongkat," katanya kepada seisi gedung, lalu meraih genderang di atas lemari.]],
		[6]= "Mula-mula ia minta kamu mengetuk dinding, tiga kali. Begitulah ayahnya dulu memberi tahu bahwa ia akan mulai.",
	},
	choice= {
		[1]= "Pasangkan cerobong sungguhan",
		[2]= "Katakan tinggal dia yang ditunggu",
		[3]= [[Tulis di partitur: "Lihat tongkatnya"]],
		[4]= "Ajak dia",
		[5]= "Sampai jam enam, kalau begitu",
		[6]= "Katakan diundur ke hari Kamis",
	},
},
}
