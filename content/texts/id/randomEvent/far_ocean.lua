return {
blood_van= {
	name= "Tempat pengumpulan",
	episode= {
		[1]= "Van putih di tepi jalan, dan antrean. Setabung darah dibayar seporsi ransum. Yang kertas ujinya jadi biru diundang masuk, dan antrean iri kepadanya. Kamu tahu kertasmu akan jadi warna apa.",
		[2]= "Perawat memandang kertasnya, lalu memandangmu. Penjaga sudah bangkit dari tangga.",
		[3]= "Lama perawat itu menunduk di atas mikroskop. Kamu diberi ransum kedua dan disarankan tidak membuat rencana.",
		[4]= [[Mereka mendengarkanmu sampai habis. "Di sana dikasih makan?" tanya seorang perempuan. Kamu bilang mungkin ya. Antrean maju.]],
		[5]= "Antreannya tak bubar. Orang-orang berdiri dengan lengan baju tergulung dan bertanya sekarang siapa yang melayani.",
		[6]= [["Gagal," kata perawat kepada penjaga, dan menjatuhkan kertas itu ke ember. "Kertasnya lembap lagi." Lalu, tanpa mendongak, "Berikutnya."]],
	},
	choice= {
		[1]= "Serahkan darah",
		[2]= "Tukar tabungnya",
		[3]= "Beri tahu antrean vannya ke mana",
		[4]= "Memutar lewat pepohonan",
		[5]= "Jangan mau dibawa",
		[6]= [[Bilang pelan, "Anakku di sana"]],
	},
},
runaway_donor= {
	name= "Pelarian",
	episode= {
		[1]= "Seorang gadis berbaju institut bersembunyi di gorong-gorong. Lipatan sikunya bolong-bolong seperti bidal. Lelaki-lelaki dengan anjing datang menyusuri tanggul, tak terburu-buru.",
		[2]= "Setelah sunyi ia bilang di sana mereka tak memukul. Ada sekolah, ada kompot. Cuma, umurnya sembilan belas dan ia tak ingat rasanya kehujanan.",
		[3]= "Yang senior menyelimutinya dan menuliskan kuitansi untukmu. Tepungnya diserahkan di tempat. Mereka selalu membawanya.",
		[4]= "Ia tak kenal Katya; yang kecil di blok lain. Tapi di sana ada yang bersiul dengan dua jari sampai terdengar ke seberang halaman. Kamu pernah mengajarkan siulan begitu. Orang lain pun bisa saja.",
	},
	choice= {
		[1]= "Taburi jejaknya dengan tembakau",
		[2]= "Pancing anjingnya mengikutimu",
		[3]= "Hadapi mereka di tanggul",
		[4]= "Tunjuk gorong-gorongnya",
		[5]= "Jalan terus",
		[6]= "Beri dia pakaian",
		[7]= "Gambarkan jalan ke permukiman",
	},
},
donor_village= {
	name= "Vaksinasi",
	episode= {
		[1]= "Semua anak di desa punya goresan di bahu. Yang melakukannya seorang pendatang, dengan darahnya sendiri, dari ingatan. Ia terbakar matahari, kena pilek, dan lebih dulu mengenalimu. Darahnya sendiri tak cukup untuk sedistrik.",
		[2]= "Jarumnya sama, dan tangannya dilatih dengan cara yang sama. Bedanya, ia bertanya dulu.",
		[3]= "Kini satu tabung cukup untuk sepuluh orang. Ia memberimu ampul yang ia bawa keluar di dalam pipinya.",
		[4]= [["Di sini aku yang bilang kapan berhenti," jawabnya. Setelah berpikir ia mengaku belum pernah mengatakannya.]],
	},
	choice= {
		[1]= "Gulung lengan baju",
		[2]= "Beri dia alat kaca dan reagen",
		[3]= "Tanya apakah pelariannya sepadan",
	},
},
ginseng_mark= {
	name= "Akar",
	episode= {
		[1]= "Ginseng tumbuh di jurang, dipagari ranting-ranting kecil. Torehan di pohon cedar berbunyi: ditemukan si anu tahun 79, gali lima belas tahun lagi. Waktunya belum sampai. Pemiliknya, kelihatannya, juga tak akan datang.",
		[2]= "Akarnya seperti lelaki tidur dengan lutut terlipat. Bijinya kamu tanam di tempat yang sama, lalu kamu membuat torehan baru.",
		[3]= "Separuhnya tinggal di tanah. Sisanya kamu kunyah sambil jalan. Bertahun-tahun itu rasanya seperti wortel.",
		[4]= [["Kamu yang keempat," kata seseorang di belakangmu. Seorang lelaki tua menurunkan senapan dan mengajakmu makan. Soal tiga yang pertama tak kamu tanyakan.]],
		[5]= "Kamu menyiangi sekelilingnya. Beberapa tahun tak seberapa lama, dan orang bisa tertahan di mana saja.",
	},
	choice= {
		[1]= "Gali serambut demi serambut",
		[2]= "Cabut",
		[3]= "Luruskan rantingnya",
	},
},
salmon_run= {
	name= "Musim ikan",
	episode= {
		[1]= "Salmon datang begitu rapat sampai dayung bisa tegak di antaranya. Di hulu, jembatan runtuh, dan seisi sungai menabrak beton. Beruang duduk di tepian, kekenyangan sampai tak bisa bergerak.",
		[2]= "Seisi sungai berangkat serentak. Beruang terdekat memandang air yang kosong, lalu memandangmu, tapi tak sanggup berdiri.",
		[3]= "Celahnya selebar dua telapak. Salmonnya lewat satu-satu, menyenggol kakimu. Empat tahun lagi yang lain akan kembali.",
		[4]= "Garamnya habis sebelum terlihat bedanya di sungai.",
		[5]= "Seekor beruang bergeser memberimu tempat.",
	},
	choice= {
		[1]= "Ledakkan sumbatannya",
		[2]= "Buka satu ujung dengan tangan",
		[3]= "Asinkan sebanyak mungkin",
		[4]= "Ambil dua untuk makan malam",
	},
},
foreign_boat= {
	name= "Dari pantai seberang",
	episode= {
		[1]= "Perahu asing tergeletak di kerikil. Lelaki berbaju jingga membungkuk hormat dan membentangkan peta dunia. Hampir semuanya sudah dicoret. Ia menunjuk negerimu dan menyodorkan pensil.",
		[2]= "Kamu membubuhkan titik mulai dari Murmansk, dan pensilnya perlu diraut. Ia menghitungnya, keliru, lalu duduk di kerikil.",
		[3]= "Ia memandang tanda silang itu, lalu memandangmu, yang masih hidup. Dengan penghapus ia membuat jendela kecil, di tempatmu berdiri.",
		[4]= "Mesinnya dibuat begitu bagus sampai kamu ingin mencuci tangan dulu. Kerusakannya yang biasa. Kalian memaki dalam bahasa masing-masing dan saling paham betul.",
	},
	choice= {
		[2]= "Tandai semua yang kamu jumpai",
		[3]= "Coret, supaya mereka tak datang",
		[4]= "Periksa mesinnya",
	},
},
crewless_train= {
	name= "Kereta khusus",
	episode= {
		[1]= "Sebuah lokomotif dengan satu gerbong berdiri di sepur simpang. Kabinnya kosong dan relenya berdetik sendiri. Pintu gerbongnya berkunci huruf. Sinyalnya masih merah.",
		[2]= "Lemari pendingin. Rak-rak ampul, masing-masing dengan nama permukiman dan jumlah anaknya. Sinyalnya berganti.",
		[3]= "Sistem sinyalnya mengira jalur terisi, dan keretanya menunggu. Kamu mengambil unit cadangan dan membiarkan yang utama. Waktu berangkat, kereta itu membunyikan peluit, sesuai aturan.",
		[4]= [[Pakai arang, besar-besar, dan di bawahnya: "Aku datang". Gerbong itu pergi ke timur. Pasti ada yang mencucinya di sana.]],
		[5]= [[Kamu melompat waktu kereta sudah bergerak. Raknya berlabel "Yerofey Pavlovich, 3".]],
	},
	choice= {
		[1]= "Buka gerbongnya",
		[2]= "Korsletkan relnya, lalu santai",
		[3]= "Tulis nama keluargamu di sisinya",
		[4]= "Menjauh",
		[5]= "Sambar satu rak",
		[6]= "Tutup rapat-rapat",
	},
},
smoke_beekeeper= {
	name= "Peternak lebah",
	episode= {
		[1]= "Lelaki berhelm selam menuntun seekor lebah dengan tali. Sayapnya hilang sebelah dan kaumnya sendiri mengusirnya. Kini kaumnya datang mencarinya; dengungnya terdengar.",
		[2]= "Ia berjalan di antara yang jatuh dan membalikkan tiap lebah ke posisi semestinya. Sebelum perang sarangnya empat puluh, dan ia tak tahu cara lain.",
		[3]= "Kawanan itu lewat di atas asap. Lebah itu membersihkan sungutnya lalu, setelah berpikir, lengan bajumu.",
		[4]= "Lebah itu sendiri yang berjalan menyongsong mereka. Selesai dalam semenit, dan manusianya tak diganggu. Lelaki itu menggulung talinya dan tak melepas helm.",
	},
	choice= {
		[2]= "Berdiri bersamanya",
		[3]= "Nyalakan api berasap",
		[4]= "Putuskan talinya",
		[5]= "Menyingkir dari jalur terbang",
	},
},
list_clerk= {
	name= "Juru tulis",
	episode= {
		[1]= "Lelaki sepuh dengan tas kerja duduk di tepi jalan. Progres memensiunkannya. Tujuh tahun ia menuliskan nama-nama, dan kini ia mendatangi alamat mereka untuk minta maaf. Sejauh ini tak ada yang di rumah.",
		[2]= "Halamannya langsung ia temukan. Ia bangkit, mengancingkan jas, dan mengucapkan yang sudah ia siapkan. Kira-kira dua puluh detik. Lalu ia berdiri saja.",
		[3]= "Ia menemukan kacamatanya, berterima kasih, dan membubuhkan centang. Sampai petang tanganmu sakit, dan selain itu tak ada yang berubah.",
		[4]= [["Satu," katanya, dan memandangi tebalnya buku. Kamu menyarankan ia mengikuti rel sampai Ural.]],
		[5]= "Buku itu, dan uang pesangonnya. Ia memintamu mengambil uangnya; selama ini cuma mengganjal.",
	},
	choice= {
		[1]= "Sebutkan alamatmu",
		[2]= "Tanya isi tas kerjanya",
		[3]= "Jangan sebutkan",
		[4]= "Pukul dia",
		[5]= "Beri dia roti kering untuk di jalan",
		[6]= "Teken di dekat centang",
	},
},
shop_wagon= {
	name= "Barang dan suku cadang",
	episode= {
		[1]= [[Di perhentian ada gerbong warung, tangganya sudah diturunkan. Terowongan di tepi danau runtuh persis di belakangnya, tak ada yang bisa memanggilnya pulang untuk hitung stok, jadi ia masih berkeliling. "Aku berhenti di tempat ada orang berjalan." Si penjual menunjuk rel dengan dagunya. "Kedengaran."]],
		[2]= [["Kartu jatah. Potong di garisnya."]],
		[3]= [["Taruh di timbangan. Rubel dan mur juga: suatu hari pasti ada yang ke barat."]],
		[4]= [["Ketel tak bisa kutinggal," kata masinis. Maka perbaikan ia jual per kotak: suku cadang, oli, dan gambar sekrup yang nanti tersisa.]],
	},
	choice= {
		[1]= "Lihat isi rak",
		[2]= "Taruh sesuatu di timbangan",
		[3]= "Tanya masinis soal perbaikan",
	},
},
}
