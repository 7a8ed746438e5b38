return {
buried_alive= {
	name= "Sampai leher",
	episode= {
		[1]= [[Sebuah kepala dengan bintik-bintik biru bekas batu bara mencuat dari gundukan buangan tambang. "Reguku sendiri yang menguburku," katanya. "Karena menyembunyikan bongkah emas. Aku tak mau bohong, memang kusembunyikan." Seekor gagak sudah duduk di dekatnya.]],
		[2]= "Ternyata bongkahnya ia telan dan sekarang belum bisa diserahkan. Ia berjanji akan menyerahkannya kalau sudah bisa.",
		[3]= [["Awalnya mereka juga begitu," kata kepala itu, lalu memejamkan mata.]],
	},
	choice= {
		[1]= "Gali dia keluar",
		[2]= "Gali dengan tangan",
		[3]= "Tanya dulu emasnya di mana",
		[4]= "Usir gagaknya dan pergi",
	},
},
miner_repays= {
	name= "Pencari emas",
	episode= {
		[1]= [[Lelaki berbintik biru di wajah mendulang di kali. Karena kini ada badannya, kamu tak langsung mengenalinya. "Emasnya sudah keluar," katanya. "Sudah kucuci. Kusisihkan buatmu."]],
		[2]= "Kotak koreknya seberat setrika. Tak ada yang bisa dibeli dengannya, tapi ia sudah bersusah payah.",
		[3]= "Empat jam di air es. Bongkah yang kamu temukan itu ia yang menaruh, dan kalian sama-sama tak menyinggungnya.",
	},
	choice= {
		[1]= "Terima",
		[2]= "Bilang lebih suka diajari",
	},
},
shell_town= {
	name= "Hari gajian",
	episode= {
		[1]= "Beberapa perempuan mendorong gerobak berisi setrika besi dari pabrik: direkturnya masih menggaji dengan produk. Tak ada lagi yang mau menukar roti dengan setrika. Kamu tampak seperti orang yang pandai bicara.",
		[2]= "Isi brankas direktur tepung, dan setrika lagi. Ia menggaji diri sendiri dengan cara yang sama, cuma lebih banyak.",
		[3]= [[Direktur keberatan karena mata bajak tak ada di katalog. Dicatat sebagai "setrika, tipe ladang".]],
		[4]= "Itu penjualan pertama mereka dalam dua tahun. Kamu dapat garansi.",
	},
	choice= {
		[1]= "Bicara dengan penjaga direktur",
		[2]= "Ajari mereka membuat cetakan mata bajak",
		[3]= "Beli setrika",
	},
},
salt_well= {
	name= "Sumur",
	episode= {
		[1]= "Dua keluarga bersenapan berdiri di sisi berseberangan sebuah sumur stepa. Yang satu punya ember, yang lain tali. Sudah sejak kemarin.",
		[2]= "Disepakati tak ada pihak yang mengalah; dua-duanya meminjami orang asing. Kamu menimba empat puluh ember.",
		[3]= "Kamu minum dalam sunyi senyap. Talimu mereka rampas bersama-sama, hal pertama yang mereka kerjakan bareng.",
	},
	choice= {
		[1]= "Bolak-balik membujuk",
		[2]= "Timba dengan alatmu sendiri",
		[3]= "Jangan ikut campur",
	},
},
wild_horses= {
	name= "Kawanan kuda",
	episode= {
		[1]= "Seekor kuda betina tertinggal di belakang kawanan, menyeret segulung kawat berduri. Anaknya berjalan berputar-putar. Serigala datang menyusuri punggung bukit, tak terburu-buru.",
		[2]= "Selagi kamu sibuk dengan serigala, kuda itu melepaskan diri sendiri. Kawatnya untukmu.",
		[3]= "Kamu menceritakan semua yang kamu ingat tentang mesin diesel. Ia mendengarkan dan berdiri diam.",
		[4]= "Lilitan terakhir lepas, dan ia berterima kasih dengan kaki belakang.",
		[5]= "Dagingnya banyak. Anaknya mengikutimu sampai jauh. Baumu bau ibunya.",
	},
	choice= {
		[1]= "Berdiri di antara mereka",
		[2]= "Dekati dan urai",
		[3]= "Dahului serigalanya",
	},
},
model_town= {
	name= "Permukiman",
	episode= {
		[1]= "Sebuah jalan dengan rumah-rumah utuh, dan orang di jendelanya. Kamu melambai sebelum paham: ini lapangan uji coba, dan mereka boneka. Salah satunya, di meja, berkedip.",
		[2]= [[Yang hidup memperkenalkan istri dan ibu mertuanya. Ia tahu mereka bubur kertas. "Tapi tak ada lagi yang bisa menimpa mereka," katanya, lalu menyendokkan makanan untuk semuanya.]],
		[3]= "Demi percobaan, boneka-boneka itu dibagi kaleng sungguhan. Selagi kamu menelanjangi seorang kepala keluarga, yang di meja berusaha tak berkedip.",
	},
	choice= {
		[1]= "Sapa mereka satu per satu",
		[2]= "Geledah rumah-rumahnya",
	},
},
silo_hatch= {
	name= "Titik peluncuran",
	episode= {
		[1]= [[Di tengah antah berantah ada tutup beton, tergeser ke samping. Silonya kosong. Di sebelahnya pintu berkunci huruf, dan di pintunya, pakai kapur: "Maafkan kami."]],
		[2]= "Dua kursi dan dua kunci, dua-duanya sudah diputar. Perbekalannya untuk enam bulan. Baru satu ransum yang dibuka.",
		[3]= "Dindingnya meleleh jadi kaca. Dari dasar, langit sebesar koin, dan seekor burung melintas.",
	},
	choice= {
		[1]= "Pecahkan hurufnya",
		[2]= "Turun ke silo dengan tali",
		[3]= "Jalan terus",
	},
},
locust_day= {
	name= "Belalang",
	episode= {
		[1]= "Langit berdesir. Sekeluarga berlarian di ladang membawa seprai, meratap. Hanya si kakek yang tak lari. Ia menyalakan tungku dan mengeluarkan semua loyang.",
		[2]= "Yang terselamatkan sepetak seluas ranjang. Cukup untuk benih.",
		[3]= [[Belalangnya jadi sebelas karung. "Gandumnya paling cuma enam," katanya.]],
	},
	choice= {
		[1]= "Lari membawa seprai",
		[2]= "Bantu si kakek",
		[3]= "Tunggu dengan mulut terkatup",
	},
},
eleven_minutes= {
	name= "Sebelas menit",
	episode= {
		[1]= [[Di tengah stepa berdiri sebuah helikopter, bersih habis dicuci. "Bahan bakarnya cukup untuk sebelas menit," kata pilotnya. "Sudah kuhitung semua. Dalam sebelas menit, dari sini tak sampai ke mana-mana."]],
		[2]= [[Di peta ada lingkaran sebesar tatakan cangkir, isinya stepa. Selebar satu jari di luarnya, sebuah desa digarisbawahi. "Kakakku," katanya. "Empat belas menit."]],
		[3]= "Saringannya sudah bersih, sekarang mesinnya mau hidup. Itu tak memudahkan urusannya.",
		[4]= "Bahan bakarnya kamu kuras ke jeriken. Ia memandangi jarumnya turun, dan kerut di wajahnya hilang.",
		[5]= "Sebelas menit helikopter itu meraung tanpa bergeser dari tempatnya. Lalu sunyi, dan tampak orang-orang bangkit dari parit dan pondok tanah, berjarak satu kilometer satu sama lain. Masing-masing mengira hanya dia yang ada di sini.",
		[6]= "Ia menatapmu. Itu tak pernah terpikir olehnya: ia pilot. Tinggal kamu dengan ember dan lap, menghitung. Di menit kesebelas bunyi mesin itu berhenti, lembut, sebagaimana mestinya.",
	},
	choice= {
		[1]= "Tanya dia perlu ke mana",
		[2]= "Lihat mesinnya",
		[3]= "Tukar daging kaleng dengan bahan bakar",
		[4]= "Teruskan jalanmu",
		[5]= "Hidupkan dan biarkan di tanah",
		[6]= "Katakan tiga menit bisa ditempuh jalan kaki",
	},
},
}
