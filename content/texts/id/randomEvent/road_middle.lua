return {
hut_reckoning= {
	name= "Kurang jari",
	episode= {
		[1]= [[Lelaki di dekat api memegang cangkirnya dengan kedua pergelangan tangan. "Aku sampai ke pondok itu, dan tak ada sebatang korek pun," katanya, tanpa marah. "Kamu dari utara? Lihat siapa yang lewat sana?"]],
		[2]= [[Lama ia meniup air panasnya. "Belahkan aku kayu," katanya. "Sekarang aku agak kerepotan."]],
		[3]= "Sup ikannya ia bagi. Ia memintamu menciduk sendiri, dan dari dasarnya.",
		[4]= "Ia baru bilang cukup waktu tumpukannya lebih tinggi dari kamu. Selain itu ia tak bicara apa-apa.",
	},
	choice= {
		[1]= "Bilang itu kamu",
		[2]= "Bilang tidak lihat",
		[3]= "Belah sampai ia bilang cukup",
		[4]= "Pergi",
	},
},
sailor_ferry= {
	name= "Penyeberangan",
	episode= {
		[1]= "Rakit bercat kelabu kapal perang bolak-balik di kali. Tukang rakitnya yang berjaket pelaut sudah cokelat terbakar matahari, dan kamu perlu waktu untuk mengenalinya. Ia langsung mengenalmu.",
		[2]= [["Ada tiga orang yang terus datang memotong kabelku. Rakitnya tak bisa kutinggal."]],
		[3]= "Makaroni ala angkatan laut, dengan jamur. Kini ia tahu mana yang bisa dimakan.",
		[4]= "Ia memujimu di depan awak kapal. Awaknya seekor kambing.",
	},
	choice= {
		[1]= "Tanya bagaimana dinasnya",
		[2]= "Tinggal untuk makan",
		[3]= "Tunggu di semak dekat kabel",
	},
},
traffic_warden= {
	name= "Pos lalu lintas",
	episode= {
		[1]= [[Peluit. Seorang sersan bersarung tangan putih turun dari bilik kaca. "Itu pelanggaran. Berjalan di kiri." Di bilik ada yang menyetel senapan mesin.]],
		[2]= "Ia memberi hormat, dan setengah berbisik menyarankanmu jangan tidur di desa berikutnya.",
		[3]= [[Ia membolak-balik buku kecil dan wajahnya memerah girang. "Yang pertama dalam tujuh tahun," serunya ke atas. "Kolya, dia tahu aturan."]],
		[4]= "Tiga jam tentang hak jalan di perempatan. Biliknya hangat, dan pertanyaannya baru di akhir.",
	},
	choice= {
		[1]= "Damai di tempat",
		[2]= "Bilang pejalan kaki memang harus melawan arus",
		[3]= "Terima ceramahnya",
	},
},
road_wedding= {
	name= "Pernikahan",
	episode= {
		[1]= "Perban dibentangkan melintang di jalan sebagai pita. Pernikahan itu butuh saksi, dan harus orang asing: di sini semuanya keluarga. Mempelai lelaki memandangi tanah, mempelai perempuan memandangimu.",
		[2]= [[Mereka berseru "Pahit!" supaya pengantin berciuman, dan memang pahit: di sini arak disuling dari buah rowan.]],
		[3]= [["Aku mau," katanya. "Tanya dia." Mempelai lelaki bilang ia juga mau, cuma sepatunya pinjaman dan kesempitan.]],
		[4]= "Sabun itu diedarkan untuk dihirup baunya. Kamu dibekali buntalan selayaknya pejabat.",
	},
	choice= {
		[1]= "Tanda tangan dan duduk di meja",
		[2]= "Tanya mempelai perempuan apakah ia mau",
		[3]= "Beri mereka sebatang sabun",
		[4]= "Doakan mereka bahagia",
	},
},
namesake= {
	name= "Saksi",
	episode= {
		[1]= [[Seseorang melambai dari gerobak pemukim. Ternyata si mempelai perempuan, menggendong buntalan. "Namanya kami ambil dari tanda tanganmu. Cuma tak terbaca." Buntalan itu panas dan napasnya cepat.]],
		[2]= "Dosisnya kamu bagi delapan di atas cermin saku. Tak lama kemudian bayi itu sudah menjerit-jerit. Namanya ternyata Mech.",
		[3]= "Demamnya turun, sendiri atau karena kompres. Selama itu suaminya memperbaiki roda yang tak rusak.",
		[4]= "Permukimannya dua hari dari sini. Mereka berterima kasih dan melecut kudanya.",
	},
	choice= {
		[1]= "Beri mereka penisilin",
		[2]= "Temani mereka, gantikan kompres",
		[3]= "Tunjukkan jalan ke permukiman",
	},
},
thief_chase= {
	name= "Pengejaran",
	episode= {
		[1]= [[Seorang pemuda lari melewatimu membawa karung lalu masuk gorong-gorong. Tiga lelaki bergarpu jerami menyusul. "Benih kami dia ambil. Ke mana dia?"]],
		[2]= "Memukulinya tak lama; mereka menghemat tenaga. Karungnya mereka ikat lagi dan gotong berdua seperti korban luka.",
		[3]= [[Pemuda itu merangkak keluar. "Kami juga desa," katanya. "Kami juga harus menanam."]],
		[4]= "Tak ada yang berterima kasih. Benihnya nanti tumbuh di dua tempat.",
		[5]= "Ia menuangkannya sambil menghitung genggam demi genggam.",
	},
	choice= {
		[1]= "Tunjuk gorong-gorongnya",
		[2]= "Tunjuk ke hutan",
		[3]= "Tuang separuh dan antar ke tiga orang itu",
		[4]= "Ambil bagian sebagai uang tutup mulut",
	},
},
tinker_cart= {
	name= "Tukang patri",
	episode= {
		[1]= "Gerobaknya terdengar dari jarak satu kilometer: penuh bergantungan panci. Pemiliknya agak tuli dan menyebut harga dengan jari. Roda belakangnya oleng.",
		[2]= "Gerobaknya jadi lebih sunyi. Ia menoleh gelisah dan menggantung satu panci lagi.",
		[3]= "Di atas ia menjelaskan soal panci. Tak ada yang menyergap keributan sebesar itu. Dikiranya pasukan.",
	},
	choice= {
		[3]= "Luruskan rodanya",
		[4]= "Dorong gerobaknya ke atas bukit",
		[5]= "Berpisah jalan",
	},
},
racer_wire= {
	name= "Kawat",
	episode= {
		[1]= [[Kawat dibentangkan melintang di jalan raya setinggi leher. Dua perempuan menunggu di parit. Mesin berderak di kejauhan. "Sapi kami mereka tembak," kata yang tua. "Sambil lewat. Tanpa alasan."]],
		[2]= "Kedua perempuan itu mencabut sepatu dari yang mati dan mencobanya tanpa bicara. Sapinya tetap saja mati.",
		[3]= "Motor dengan kereta samping lewat, tapi bukan yang ditunggu. Di dalamnya anak-anak. Perempuan yang muda terduduk di tanah.",
		[4]= "Suara mesin mendekat, lalu satu berhenti. Kamu tak menoleh.",
	},
	choice= {
		[1]= "Tiarap di samping mereka",
		[2]= "Turunkan kawatnya",
		[3]= "Pergi lewat ladang",
	},
},
film_van= {
	name= "Bioskop keliling",
	episode= {
		[1]= "Seprai tergantung di sisi van, di depannya dua puluh orang. Tukang filmnya cuma punya satu gulungan dari sebuah komedi, nomor dua dari sembilan. Tak ada yang memutar dinamo.",
		[2]= "Di layar, sepuluh menit orang-orang makan di restoran. Penonton memandangi piringnya. Lalu terungkap bahwa hanya kamu yang pernah menonton seluruh filmnya.",
		[3]= "Mereka menikah, begitu saja? Orang-orang bubar diam-diam. Di sini mereka punya empat akhir cerita, semuanya lebih bagus.",
		[4]= "Soal akhirnya mereka berdebat lama sekali. Tukang film membagi pendapatannya: besok mereka pasti kembali.",
	},
	choice= {
		[1]= "Putar dinamonya",
		[2]= "Beri bensin untuk mesinnya",
		[3]= "Jalan terus",
		[4]= "Ceritakan akhirnya",
		[5]= "Bilang kamu lupa",
	},
},
cash_van= {
	name= "Van uang",
	episode= {
		[1]= "Van Bank Negara terguling di parit. Pintunya pernah dikapak, dibakar, dan, melihat kawahnya, diledakkan. Kuncinya utuh.",
		[2]= "Sebelas karung uang. Di bawahnya barang yang sepadan dengan susah payahnya: kantong peluru penjaga.",
		[3]= "Lantainya sudah tembus karat dan tak ada yang terpikir ke situ. Lembaran seratus bagus untuk menyulut api.",
		[4]= [[Di balik pelindung matahari ada rokok dan catatan: "Beli roti. Pinjam dulu sampai gajian."]],
	},
	choice= {
		[1]= "Pecahkan kodenya",
		[2]= "Coba dari bawah",
		[3]= "Tengok kabinnya",
	},
},
wall_day= {
	name= "Tembok lawan tembok",
	episode= {
		[1]= [[Dua desa berhadapan di penyeberangan dangkal, lengan baju digulung. Mereka berkelahi di sini tiap Minggu sejak zaman tsar. Di sisi ini kurang satu orang. "Tangan kosong saja," kata seorang kakek, lalu menyodorkan keranjang untuk pisau.]],
		[2]= [[Kakek itu berpikir. "Gara-gara angsa," katanya. "Atau adik perempuan seseorang. Yang sudah jatuh tak boleh dipukul, dan binatang boleh ikut. Tak ada larangannya, karena tak pernah terpikir oleh siapa pun."]],
		[3]= "Pihak seberang duduk di air mendinginkan badan. Pisaumu dikembalikan, gagangnya lebih dulu, beserta sepotong kue apel. Minggu depan kamu ditunggu.",
		[4]= "Sebelas jaket, masih hangat, ada tembakau di tiap saku. Semuanya kamu kembalikan ke pemiliknya. Seorang menghitung kancingnya, lalu malu, lalu berbagi.",
		[5]= [[Waktu di sisi ini tinggal kamu yang berdiri, kakek itu memukul wajan. "Cukup. Dia menahan seluruh sayap kiri." Kuenya justru dibawakan orang seberang.]],
	},
	choice= {
		[1]= "Taruh senjata di keranjang",
		[2]= "Tanya apa sebabnya",
		[3]= "Tawarkan diri memegangi jaket",
		[4]= "Menyeberang di hilir",
	},
},
bear_pit= {
	name= "Lubang beruang",
	episode= {
		[1]= "Bandit memagari sebuah jurang dengan kepala ranjang. Di tengahnya ada kandang berisi beruang, dan di ranjang terdekat tergeletak taruhannya: peluru, jam tangan, sebelah kruk. Yang kurang cuma orang untuk diadu dengannya.",
		[2]= "Kamu biarkan kandangnya terbuka dan membalikkan badan, seperti bila ada orang berganti baju. Waktu taruhannya selesai kamu kumpulkan, di jurang itu sudah tak ada siapa-siapa.",
		[3]= "Di telinga beruang itu ada label kuningan: Sirkus Negara, No. 4. Labelnya kamu kubur. Sisanya terlalu berat.",
		[4]= "Mereka melepas anjing. Beruangnya duduk, anjingnya ikut duduk. Menurut aturan bandar itu seri, dan seri milik bandar.",
		[5]= "Mereka memasukkan orang yang tak sanggup bayar. Ia bicara pelan kepada beruang itu lama sekali, dan tak ada yang tega menyela. Cuma kamu yang bertaruh begitu.",
	},
	choice= {
		[1]= "Panjat ranjang-ranjang itu",
		[2]= "Taruhkan sepuluh peluru bahwa tak ada yang terluka",
		[3]= "Lewat jalan lain",
	},
},
}
