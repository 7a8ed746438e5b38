return {
weather_observer= {
	name= "Pengamatan",
	episode= {
		[1]= "Seorang nenek membaca alat di sangkar cuaca. Pemancarnya mati tujuh tahun, tapi bukunya tak pernah bolong. Penunjuk anginnya macet, dan ia sudah tak sanggup memanjat tiang.",
		[2]= [[Penunjuknya berputar. "Barat laut," katanya. "Itu yang selama ini kutulis."]],
		[3]= [[Penunjuknya tak macet lagi, dan waktu kamu turun satu anak tangga patah. Dicatat di bawah "kejadian luar biasa".]],
		[4]= [[Halamannya ia temukan. "Malam, minus empat. Kereta ke selatan, tanpa lampu. Dari satu gerbong terdengar nyanyian. Jarak pandang baik."]],
		[5]= "Ia memintamu menandatangani penerimaan ramalannya. Namamu yang pertama di halaman itu.",
	},
	choice= {
		[1]= "Panjat",
		[2]= "Tanya soal musim gugur 1983",
		[3]= "Biarkan dia bekerja",
		[4]= "Tanya ramalannya",
	},
	forecast= "Angin barat laut, sedang. Mendung, sesekali hujan. Sejak salju pertama, beku sampai musim semi. Yang berada di jalan disarankan membawa kayu bakar.",
},
beached_whale= {
	name= "Paus",
	episode= {
		[1]= "Seekor paus tergeletak di beting pasir, dan bukan baru kemarin. Lambungnya bengkak dan sedikit berderit. Camar-camar duduk jauh di belakang, menunggu sesuatu.",
		[2]= "Di balik kulitnya lemak setebal telapak. Tak bisa dimakan tanpa menutup hidung, tapi nyalanya rata.",
		[3]= "Paus itu mengembuskan napas terakhir, kira-kira tiga menit. Sesudahnya kamu bisa memakai tangan.",
		[4]= "Kini kamu tahu apa yang ditunggu camar. Kamu mandi di laut.",
	},
	choice= {
		[1]= "Iris dari ekor, sedikit-sedikit",
		[2]= "Tusuk lambungnya dengan tongkat",
		[3]= "Tiru camar",
	},
},
herder_count= {
	name= "Ternak negara",
	episode= {
		[1]= [[Seorang gembala menggiring empat puluh rusa. Satu pincang. "Mestinya disembelih," katanya, "tapi milik ladang negara. Perlu berita acara dan dua tanda tangan. Padahal cuma ada aku."]],
		[2]= "Berita acaranya ia selipkan di mantel, bersama yang lain. Petugas peternakan berhak atas satu paha depan.",
		[3]= "Di kukunya ada sepotong kawat. Jadi tak ada daging, untuk kalian berdua. Ia bertanya kamu ke arah mana.",
		[4]= [["Aku tahu," katanya. "Tapi kalau ini milikku, sebelum musim semi sudah kumakan semua."]],
	},
	choice= {
		[1]= "Teken sebagai petugas peternakan",
		[2]= "Periksa kakinya dan balut",
		[3]= "Bilang ladang negara sudah tak ada",
	},
},
herder_sledge= {
	name= "Kereta luncur",
	episode= {
		[1]= [[Kereta luncur yang ditarik rusa menyusulmu. Rusa terdepannya agak pincang di kaki depan. "Kamu dapat bonus," kata si gembala. "Aku sendiri yang menetapkan. Pilih."]],
		[2]= "Kamu menandatangani lembarnya. Di atas tanda tanganmu cuma ada satu catatan lain: serigala, dengan tanda minus.",
		[3]= "Ia memberimu makan dan duduk di sampingmu selagi kamu tidur. Sudah lama tak ada yang berjaga untukmu.",
	},
	choice= {
		[1]= "Ambil kulitnya",
		[2]= "Minta tidur di kereta luncur",
	},
},
horned_mine= {
	name= "Si bertanduk",
	episode= {
		[1]= "Ombak menggulirkan ranjau laut di atas kerikil. Jala tersangkut di kabelnya, dan di jala itu ikan menggelepar.",
		[2]= "Tujuh detik per ikan. Di ikan keempat kamu sadar menghitung keras-keras, dan memutuskan cukup.",
		[3]= "Ombak datang di luar giliran. Ranjau itu menggilas kakimu, menyenggolkan satu tanduknya ke batu, dan tak berbuat apa-apa.",
		[4]= [[Isinya pasir dan pelat bertulisan "Latihan". Tanganmu tetap gemetar sampai petang.]],
	},
	choice= {
		[1]= "Ambil ikannya di sela ombak",
		[2]= "Tunggu surut dan buka",
		[3]= "Berlindung di balik tanjung",
	},
},
bus_stop= {
	name= "Halte bus",
	episode= {
		[1]= [[Lelaki tua dengan koper duduk di halte bus. "Jangan berdiri di badan jalan," katanya. Di badan jalan tumbuh pohon birch.]],
		[2]= [["Aku bukan orang tolol," katanya sejam kemudian. "Cuma, di rumah istriku ada di mana-mana, dan di sini kami tak pernah duduk."]],
		[3]= [["Hari kerja tidak," ia setuju. "Lalu ini hari apa?" Kamu tak tahu.]],
		[4]= [[Ia mempersilakanmu masuk lebih dulu. Ia mengeluarkan stoples dan jarum rajut istrinya. "Ambillah. Cuma tergeletak."]],
	},
	choice= {
		[1]= "Duduk dan menunggu bersamanya",
		[2]= "Bilang busnya tak akan datang",
		[3]= "Bawakan kopernya pulang",
		[4]= "Pamit",
	},
},
sailor_walk= {
	name= "Pelaut",
	episode= {
		[1]= [[Lelaki berjaket pelaut datang dari depan, seputih tunas kentang. Tujuh tahun ia di pangkalan bawah tanah dan baru keluar kemarin. "Siapa yang menang?" tanyanya.]],
		[2]= "Ia memandang tundra di sekeliling dan mengangguk. Ransumnya ia berikan padamu. Kalau kita menang, di kota pasti ia diberi makan.",
		[3]= "Ia mendengarkannya sambil berdiri. Lalu ia bertanya jamur mana yang bisa dimakan, dan mencatatnya di telapak tangan.",
		[4]= "Ia minum, lalu memandangmu, sepatumu, jalannya. Ia tak bertanya lagi.",
	},
	choice= {
		[1]= [[Bilang "Kita"]],
		[2]= "Ceritakan apa adanya",
		[3]= "Beri dia air dulu",
	},
},
cloudberry_bog= {
	name= "Petak beri",
	episode= {
		[1]= "Di seberang jalur lumut hijau terang, gundukan-gundukannya merah oleh kranberi. Separuh jalan ke sana berdiri sebuah ember, penuh. Pemiliknya tak tampak.",
		[2]= "Lumutnya bergelombang tapi tahan. Di dekat ember mengapung sebuah topi. Embernya kamu biarkan berdiri, untuk orang berikutnya.",
		[3]= "Kamu menarik gagang ember itu. Sesuatu di bawah tak lekas melepasnya.",
		[4]= "Kamu langsung terbenam sedada. Keluarnya perlu sejam, dan sesudahnya lama kamu memandangi ember itu.",
	},
	choice= {
		[1]= "Pasang titian kayu",
		[2]= "Merayap sampai ke ember",
		[3]= "Lewat pinus-pinus kerdil",
		[4]= "Tak usah",
	},
},
first_dogs= {
	name= "Teman jalan",
	episode= {
		[1]= "Sejak pagi dua anjing ada di belakangmu. Kalau kamu berhenti, mereka duduk. Tiap kali duduknya lebih dekat.",
		[2]= "Yang satu berkalung sepotong tali. Itu ikatan tuannya, dengan simpul yang tak melecetkan leher.",
		[3]= "Soal siapa dapat yang mana menghabiskan sisa hari mereka.",
		[4]= "Di patok kilometer mereka tertinggal. Rupanya wilayah ronda mereka sampai di sini.",
	},
	choice= {
		[1]= "Hadapi selagi bisa memilih tempat",
		[2]= "Lempar satu tulang besar dan satu kecil",
		[3]= "Terus jalan, jangan berhenti",
	},
},
road_hut= {
	name= "Pondok pemasang jerat",
	episode= {
		[1]= [[Pintunya diganjal pasak. Di meja ada korek, garam, dan biji-bijian, dan di dinding, pakai arang: "Ambil satu, tinggalkan satu." Di bawahnya sederet goresan.]],
		[2]= "Kayu penyulutnya kamu susun supaya bisa dinyalakan dengan sebatang korek dan tangan kaku. Kamu menambah satu goresan.",
		[3]= "Sirapnya terpasang miring, tapi tetesannya berhenti. Kamu menambah satu goresan.",
		[4]= "Tak ada yang melihat. Pintunya kamu ganjal seperti semula.",
	},
	choice= {
		[1]= "Makan, tinggalkan kayu",
		[2]= "Makan, dan tambal atapnya",
		[3]= "Ambil semuanya",
	},
},
drift_timber= {
	name= "Salib",
	episode= {
		[1]= "Salib pelaut tiga kali tinggimu berdiri di bukit gundul, satu-satunya kayu sejauh sehari jalan. Ia miring. Ada yang pernah mencoba menebangnya lalu menyerah.",
		[2]= [[Di bawah batu-batunya ada kaleng bertulisan "Untuk yang menegakkannya". Menurut tanggal di tutupnya, kamu yang kelima dalam dua ratus tahun.]],
		[3]= "Kayu bakar yang bagus sekali. Agak jauh dari situ kamu menoleh untuk mencari arah, dan tak ada lagi patokannya.",
		[4]= "Ujung atas palang miringnya menunjuk ke utara. Kamu ke arah sebaliknya.",
	},
	choice= {
		[1]= "Tegakkan dan ganjal dengan batu",
		[2]= "Tuntaskan tebasannya",
		[3]= "Lihat ke mana arahnya",
	},
},
warm_beacon= {
	name= "Tempat hangat",
	episode= {
		[1]= [[Drum bersirip tergeletak di dekat rambu pelayaran, dan tanah di sekitarnya kering dan hangat. Seorang gelandangan berjemur di sisinya. "Duduk," katanya. "Sudah minggu kedua, dan tak pernah minta kayu."]],
		[2]= "Ia melawan, lalu muntah, lalu mendengarkan. Dulu kamu yang merawat barang-barang ini.",
		[3]= "Ia datang ke asapnya. Bagaimanapun, kalau api ada yang bisa dipandangi.",
		[4]= "Kamu tahu itu apa; dulu kamu yang merawatnya. Tapi enak sekali di punggung.",
	},
	choice= {
		[1]= "Seret dia menjauh",
		[2]= "Nyalakan api jauh dari situ dan panggil dia",
		[3]= "Hangatkan badan semenit",
		[4]= "Teriakkan itu apa, lalu pergi",
	},
},
}
