return {
halloween_reaper= {
	name= "Setan Jujur",
	episode= {
		[1]= [[Kemarin di sini tak ada apa-apa. Hari ini ada kedai, dan anak tangganya aus seperti sudah diinjak seratus tahun. "Kami buka tiga pekan setahun," kata pemilik kedai. "Anda sudah ditunggu. Meja pojok."]],
		[2]= "Di meja itu duduk seorang lelaki yang kurus sekali, berpelapis lengan seperti juru tulis. Sabitnya berdiri di pojok bersama payung-payung. Ia mencari sebuah baris, lalu memutar buku besarnya ke arahmu: namamu, dicoret.",
		[3]= [["Panggilannya untuk hari kesembilan. Musim gugur itu sehari ada empat puluh ribu panggilan. Aku datang hari kesepuluh, dan kamu sedang minum teh. Canggung jadinya."]],
		[4]= [["Aku bukan datang untukmu. Pembukuanku tak cocok. Enam orang mati dan tak pernah melapor, dan sudah tujuh tahun pembukuan triwulan itu tak bisa kututup. Dari satu kilometer mereka sudah mencium bauku. Tapi kamu tak ada di kolom mana pun."]],
		[5]= [["Tidak. Siapa yang ada di buku dan siapa yang tidak, tak kukatakan, jadi jangan tanya." Ia menutup buku itu dan, sesaat kemudian, menaruh dua tangan di atasnya. "Tapi kalau aku jadi kamu, aku jalan terus."]],
		[6]= [[Ia menghitung sepuluh koin dingin. "Uang muka. Tiap kontrak perlu jaminan, begitu aturannya. Tugas kecil akan datang sendiri, dari situ kamu bisa dapat koin. Pakaian kerja dibagikan setelah kontrak pertama."]],
	},
	choice= {
		[1]= "Hampiri mejanya",
		[2]= "Tanya kenapa dicoret",
		[3]= "Tanya apa maunya",
		[4]= "Tanya soal istri dan anakmu",
		[5]= "Terima pekerjaannya",
	},
},
hw_mower= {
	name= "Padang rumput terakhir",
	episode= {
		[1]= "Padang itu dibabat sampai tanah. Semak, pagar, dan tiang telegraf juga. Di kejauhan seseorang yang jangkung tekun membabat ulang.",
		[2]= [["Aku direkrut untuk musim sibuk," katanya tanpa menoleh. "Katanya babat sampai disuruh berhenti. Kamu bukan mandor." Ia mengasah sabitnya sambil mengira-ngira kamu enaknya dibabat setinggi apa.]],
		[3]= [[Ia duduk di rumput yang baru dibabat dan meluruskan jarinya satu-satu. "Jadi sudah semua?" Kamu bilang sudah. Ia minta dicatat dua ribu lima ratus hari kerja.]],
	},
	choice= {
		[1]= "Panggil dia",
		[2]= "Bilang sifnya sudah usai",
	},
},
hw_scarecrow= {
	name= "Ladang melon",
	episode= {
		[1]= "Labu-labu berbaring rapi berderet, tujuh panen bertumpuk. Tak satu pun disentuh. Orang-orangan sawah di tengahnya berkalung peluit.",
		[2]= [[Si penjaga kehilangan kepala di musim dingin pertama dan mengambil gantinya dari gudang, pakai tanda terima. "Kartu masuk," katanya. Gagak-gagak sudah lama jadi stafnya.]],
		[3]= [["Tanda tangani," kata si labu dari tanah. "Sebelas ribu empat ratus enam." Kamu meneken. Yang paling kecil menggelinding keluar barisan dan mengikutimu. Orang-orangan sawah itu pura-pura tak melihat.]],
	},
	choice= {
		[1]= "Masuki ladangnya",
		[2]= "Terus tanpa kartu masuk",
	},
},
hw_witch= {
	name= "Balai pengobatan desa",
	episode= {
		[1]= "Pondok itu memalingkan muka ke hutan. Jam praktik ada di pintu: tengah malam sampai ayam berkokok. Yang membuat jalan setapak ke berandanya bukan kaki.",
		[2]= [["Empat puluh tahun aku dipanggil penyihir, dan ternyata ada gunanya. Aku tak mau pergi. Di daftarku ada dua belas rumah tangga dan tak satu pun kuserahkan kepada Sang Maut." Jendela dua belas rumah itu gelap. Jaring laba-laba bergerak di atas kepala.]],
		[3]= [[Ia memeriksa kartu-kartunya dan akhirnya membaca catatan terakhirnya, tulisan tangannya sendiri. "Jadi mereka sudah di sana semua? Lalu siapa yang mengurus mereka?" Ia mulai mengemasi tas.]],
	},
	choice= {
		[1]= "Ketuk pintu",
		[2]= "Tunjukkan kontraknya",
	},
},
hw_count= {
	name= "Museum rumah bangsawan",
	episode= {
		[1]= [[Di pintu ada sekotak selop laken. Cermin-cermin ditutup dan lantainya dipoles. Kartu di peti batu berbunyi: "Jangan disentuh. Dilindungi negara."]],
		[2]= [["Saya meninggal tahun seribu delapan ratus dua belas dan sejak itu masuk inventaris," kata Sang Bangsawan. "Hanya Kementerian yang bisa menghapuskan saya. Saya lihat Anda tidak memakai selop."]],
		[3]= [[Kamu menjelaskan bahwa Kementerian sudah tak ada. Lama ia diam. "Padahal saya kira cuma sepi pengunjung." Sebelum pergi ia menurunkan busur silang yang tak pernah berhasil mengenainya, dan memintamu mengisi buku tamu.]],
	},
	choice= {
		[1]= "Turun ke ruang makam",
		[2]= "Sentuh barang pameran",
	},
},
hw_gamekeeper= {
	name= "Pondok jagawana",
	episode= {
		[1]= [[Tiap purnama buku si jagawana berisi catatan yang sama: "Serigala, besar. Jejaknya menuju pondok. Ketiduran lagi." Jebakannya sudah sampai ruang depan.]],
		[2]= [["Begitu dia kudapat, aku ikut," kata Si Jagawana. "Dia dekat. Baunya tercium terus." Bulan keluar dari balik awan. Topinya ia gantung rapi di paku.]],
		[3]= [[Menjelang pagi ia memandangi tangannya, lalu cetakan gips jejak itu. "Jadi sudah dapat?" Kamu bilang sudah. Ia mencatatnya di buku, membubuhkan tanggal, dan menyerahkan senapannya padamu.]],
	},
	choice= {
		[1]= "Tunggu sampai ia pulang",
		[2]= "Berdiri di antara dia dan pintu",
	},
},
hw_warlord= {
	name= "Bukit makam",
	episode= {
		[1]= "Ledakan menerbangkan puncak bukit makam. Di dalamnya, seorang lelaki berhelm tanduk duduk di atas batu dengan zirah lengkap, pedang melintang di lutut. Pasukannya berdiri berbaris.",
		[2]= [["Aku dibaringkan di sini sampai pertempuran terakhir. Mereka janji membangunkanku. Aku bangun, pakai sepatu, keluar, dan perangnya sudah selesai." Ia berdiri. "Seribu tahun aku berbaring. Kamulah pasukan lawannya."]],
		[3]= [["Nah, itu baru pertempuran," katanya. "Yang satu lagi itu aku tak tahu apa." Ia bertanya siapa yang menang di yang satu lagi itu, dan kamu menjawab. Ia mengangguk, memberimu pedangnya, dan membubarkan pasukan.]],
	},
	choice= {
		[1]= "Masuki makam",
		[2]= "Beri dia pertempuran terakhir",
	},
},
halloween_minion_2023_1= {
	name= "Si momok",
	episode= {
		[1]= [["Ada yang menghela napas terus di ruang bawah tanah," kata bartender. Si momok duduk di balik tong. Dulu ia tinggal di kolong ranjang dan menakuti anak-anak. Anak sekarang meliriknya sekali lalu bertanya apakah ia bisa dimakan.]],
		[2]= "Tiga jam kamu menjelaskan apa yang ditakuti orang sekarang. Menjelang petang ia sudah bisa berdetak seperti dosimeter. Di atas ada yang menjatuhkan baki. Si momok menghadiahimu wajah lamanya.",
		[3]= "Ia keluar ke halaman bertopeng serigala, dan seorang gadis kecil menjerit demi sopan santun. Ia kembali sebagai orang baru. Wajah lamanya tak ia perlukan lagi; buatmu saja.",
	},
	choice= {
		[1]= "Beri dia pelajaran",
		[2]= "Beri dia topeng",
	},
},
hw_kikimora= {
	name= "Rawa kering",
	episode= {
		[1]= [[Rawa itu dikeringkan buru-buru menjelang kongres partai. Kikimora duduk di kubangan terakhir dengan kaki terlipat, dan mayat orang-orang tenggelam, yang tak punya tempat berbaring, mondar-mandir di parit. "Tak ada rumah, tak ada kerja."]],
		[2]= "Mayat-mayat itu rebah melintang di parit, dan jadilah bendungan. Paginya air semata kaki. Kikimora mencoba suaranya, dan bulu kudukmu berdiri.",
		[3]= [[Kamu menimbun paritnya. Airnya kembali diam-diam, seperti orang pulang dari rumah sakit. "Mampirlah," kata kikimora. "Asal jangan lewat yang kelihatannya aman."]],
	},
	choice= {
		[1]= "Baringkan mayat-mayatnya",
		[2]= "Timbun paritnya",
	},
},
hw_clown= {
	name= "Tenda sirkus",
	episode= {
		[1]= "Si badut tampil tiap malam. Tiga puluh tahun ia ingin orang tertawa, dan anak-anak selalu menangis. Rombongannya tak membiarkannya meninggalkan arena sebelum ada satu orang hidup yang menonton sampai habis.",
		[2]= [[Rombongan itu bubar ke karavannya. Kamu bercerita kepada si badut tentang pekerjaan yang targetnya dihitung dari air mata. "Maksudmu selama ini aku berbakat?" Ia memberimu pembantu arenanya.]],
		[3]= "Pertunjukannya enam jam. Belum pernah kamu melihat yang lebih mengerikan, dan itu kamu katakan. Ia minta itu ditulis, untuk Sang Maut, dan memberimu pembantu arenanya.",
	},
	choice= {
		[1]= "Bubarkan rombongan",
		[2]= "Tonton sampai habis",
	},
},
hw_mummy= {
	name= "Gudang museum",
	episode= {
		[1]= "Si mumi dipinjam untuk pameran sampai November dan tak pernah dijemput. Musim gugur itu perbannya disumbangkan ke rumah sakit; idenya sendiri. Kini ia tak mau keluar peti tanpa busana. Para perawat masih berjalan di lorong, dan lemari perban itu milik mereka.",
		[2]= [[Perbannya ada di lemari, sudah dicuci dan digulung, dengan catatan: "Dikembalikan dengan terima kasih." Catatannya ia simpan. Kamu dapat topeng dari lemari sebelah.]],
		[3]= "Kamu membalut seperti yang diajarkan, dari yang sempit ke yang lebar. Ia mengamati diri di kaca dan menilai mutu kain kasa merosot dalam tiga ribu tahun. Ia menyuruhmu mengambil topeng dari lemari sebelah. Toh itu palsu.",
	},
	choice= {
		[1]= "Terobos sampai ke lemari",
		[2]= "Pakai perbanmu sendiri",
	},
},
hw_ghost= {
	name= "Rumah yang tak ada",
	episode= {
		[1]= "Dari rumah itu hanya tersisa tungkunya. Si hantu berjalan-jalan di lantai atas, di udara, memutari lemari baju. Di bawah, beberapa makhluk liar menumpang tinggal dan menirukannya.",
		[2]= [[Ia turun sambil berpegangan pada susuran tangga. "Aku mau saja ikut Sang Maut itu. Tapi bagaimana kalau keluargaku pulang dan tak ada orang."]],
		[3]= [[Kamu menulis di tungku dengan arang: "Kakek kerja, pulang musim gugur." Ia membacanya lagi, membetulkan komanya, keluar, lalu mengunci pintu.]],
		[4]= "Kamu mencongkel katup tungku, dan ia pindah ke dalamnya bersama seluruh lantai atas. Di Setan Jujur katup itu akan ditaruh di jendela yang menghadap jalan.",
	},
	choice= {
		[1]= "Usir yang menumpang",
		[2]= "Tinggalkan catatan",
		[3]= "Bawa sepotong rumahnya",
	},
},
job_undertaker= {
	name= "Bengkel peti mati",
	episode= {
		[1]= "Tukang peti itu meninggal sebelum semua pesanan selesai. Para pelanggan datang sendiri dan berdiri di halaman membawa tanda terima. Papannya habis.",
		[2]= "Para pelanggan berbaring apa adanya. Tukang peti berkeliling dengan meterannya dan memberi tahu masing-masing bahwa begini lebih baik, ada sirkulasi.",
		[3]= [[Kamu memalu dan ia menyodorkan paku. Peti terakhir kependekan dua jari. "Itu punyaku," katanya. "Nanti kakiku kulipat."]],
	},
	choice= {
		[1]= "Baringkan mereka tanpa peti",
		[2]= "Buat sisa petinya",
	},
},
job_hw_night_shift= {
	name= "Sif malam",
	episode= {
		[1]= "Bengkel itu tak punya listrik dan tak punya atap, tapi regunya berdiri di mesin bubut. Tak ada yang boleh pergi sebelum penggantinya datang. Semua menoleh padamu.",
		[2]= "Mandornya tumbang terakhir. Ia sempat mencatatmu mangkir.",
		[3]= "Delapan jam kamu berdiri di depan mesin bubut yang mati. Para pekerja mencuci tangan dengan sabun kering dan keluar satu-satu lewat gerbang. Di luar gerbang mereka tak terlihat lagi.",
	},
	choice= {
		[1]= "Tutup bengkelnya",
		[2]= "Gantikan sif mereka",
	},
},
job_hw_last_bus= {
	name= "Bus terakhir",
	episode= {
		[1]= [[Bus itu sudah di parit sejak sore hari itu. Semua kursinya terisi. "Masih lama?" tanya seseorang dari jendela.]],
		[2]= "Kamu mengumumkan bahwa bus hanya sampai di sini. Mereka menerimanya seperti dulu waktu masih hidup. Sesudah itu sunyi.",
		[3]= "Kamu membersihkan busi mesin yang tak punya piston, dan mesinnya hidup. Busnya tetap di parit, sedangkan cahaya jendelanya melaju di jalan. Ada yang mengoper lima kopek kepadamu.",
	},
	choice= {
		[1]= "Turunkan para penumpang",
		[2]= "Periksa mesinnya",
	},
},
job_hw_queue= {
	name= "Antrean",
	episode= {
		[1]= "Ada antrean di depan toko desa yang sudah terbakar. Nomornya ditulis di telapak tangan, bagi yang punya telapak. Katanya garam mau datang.",
		[2]= "Kamu langsung ke depan, dan selebihnya terjadi sendiri. Yang terakhir, sambil jatuh, memintamu ingat bahwa ia di belakang lelaki bertopi.",
		[3]= "Kamu masuk ke balik meja dan membagikan garam sejumput per kepala. Masing-masing menerima, berjalan tiga langkah, lalu hancur. Semua kebagian, dan di sini tak ada yang ingat itu pernah terjadi.",
	},
	choice= {
		[1]= "Serobot antrean",
		[2]= "Bagikan garam",
	},
},
job_hw_masquerade= {
	name= "Pesta topeng",
	episode= {
		[1]= "Di balai desa ada pesta musim gugur. Para iblis datang bertopeng manusia: pemegang buku, ahli tani, dua pemerah susu. Mereka berusaha keras, tapi tak terlalu mirip.",
		[2]= "Kamu menyalakan lampu. Pesta berakhir dengan perkelahian, dan di situ akhirnya mereka mirip betul.",
		[3]= "Kamu berdansa sampai ayam berkokok. Hadiah manusia terbaik jatuh ke orang lain: menurut juri topengmu terlalu murung. Semua pulang dengan senang.",
	},
	choice= {
		[1]= "Hentikan pestanya",
		[2]= "Pakai topeng dan berdansa",
	},
},
job_hw_lights= {
	name= "Cahaya kecil",
	episode= {
		[1]= "Cahaya-cahaya kecil mengembara di ladang. Tugasnya menyesatkan musafir, tapi musafirnya tak ada, dan mereka sendiri tersesat. Sesuatu yang lapar mengikuti mereka.",
		[2]= "Setelah selesai, cahaya-cahaya itu keluar dari bawah gundukan. Kamu menunjukkan arah utara. Mereka berterima kasih dan pergi ke selatan.",
		[3]= "Mereka berkumpul di api dan bertengger di atas bara seperti ayam. Paginya bara sudah dingin, dan Sang Maut tinggal memungutnya.",
	},
	choice= {
		[1]= "Hadapi yang mengikuti",
		[2]= "Nyalakan api untuk mereka",
	},
},
job_hw_sleeper= {
	name= "Bungker",
	episode= {
		[1]= "Penjaga bungker merebahkan diri lima menit, lalu sirene berbunyi. Mereka yang seharusnya ia bukakan pintu berdiri mengelilingi ranjangnya dan berbisik-bisik. Dalam tidurnya ia tumbuh besar sekali, dan sebentar lagi ia akan berbalik badan.",
		[2]= "Ia membuka sebelah mata dan bertanya apakah tadi latihan. Kamu bilang ya. Ia mencatatnya di buku jaga, lengkap dengan jamnya, dan mempersilakan semua masuk.",
		[3]= "Pada pukulan ketiga mereka saling pandang, lalu memandang pintu. Mereka pulang blok demi blok. Ia tidur terus, dan kini tak ada yang akan membangunkannya.",
	},
	choice= {
		[1]= "Dahului sebelum ia bangun",
		[2]= "Pukul tanda aman pada sebatang rel",
	},
},
job_hw_battery= {
	name= "Baterai meriam",
	episode= {
		[1]= "Dua meriam menjaga penyeberangan sungai ini sejak perang yang lalu, bukan perangmu. Awaknya mengira kamu pemeriksa, mendudukkanmu di tanggul dan memberimu rantang. Di sini tamu tak ikut berperang, dan serangannya sesudah makan malam.",
		[2]= "Penyeberangan itu sepi. Kamu bacakan perintah penggantian jaga, yang kamu karang di tempat. Komandannya mencari tanda tangan, menemukan punyamu, dan memberi hormat.",
		[3]= "Kamu naik dari sungai dengan sepatu basah. Makan malammu mereka jaga tetap hangat. Paginya ada sembilan lekukan di rumput dan sebuah rantang bersih.",
	},
	choice= {
		[1]= "Menonton dari tanggul",
		[2]= "Turun sendiri ke sungai",
	},
},
halloween_frightening= {
	name= "Takuti seseorang",
	episode= {
		[1]= [["Menakuti orang? Silakan," kata bartender. "Bagus buat mereka, sekali-sekali takut pada sesuatu yang nanti buka topeng. Cuma, jangan ganggu penjaga, dia menembak." Topeng sekali pakai bisa dijahit dari sisa-sisa yang ditinggalkan monster.]],
		[2]= "Kamu muncul dari balik tumpukan kayu. Juru masak menjerit panjang dan penuh nikmat, seperti yang bertahun-tahun tak ia lakukan, lalu memukulimu dengan serbet. Topengnya tak selamat.",
		[3]= "Kamu melongok di jendela rumah mandi. Delapan lelaki berlari ke halaman, menghitung kepala, dan tertawa sampai cegukan. Topengnya mereka ambil untuk menakuti yang kesembilan.",
		[4]= [[Anak lelaki lima tahun mendongak padamu. "Yang asli kupingnya beda." Ia takut sedikit, demi sopan santun, dan menukar topengmu dengan permen.]],
	},
	choice= {
		[1]= "Pakai topeng dan keluar",
	},
},
post_halloween_frightening= {
	name= "Topeng di luar musim",
	episode= {
		[1]= [["Pestanya sudah lewat," kata bartender, melirik moncong serigala di ranselmu. "Tapi anak-anak minta, mereka mau main sandiwara. Entah kenapa serigalanya banyak."]],
		[2]= "Topengnya dibawa pergi sambil berlari. Bayarannya dibawa datang sambil berjalan, dan jelas sudah dibuka di jalan.",
	},
	choice= {
		[1]= "Beri mereka topengnya",
	},
},
hw_clock_start= {
	episode= {
		[1]= [[Telepon umum berdering di tengah ladang. Kabelnya putus. "Pada nada ketiga, pukul dua lewat tujuh menit," kata suara perempuan. "Maaf. Sudah tujuh tahun begitu. Anda montir, barangkali?"]],
		[2]= [["Orang diberi waktu dan tak sempat memakainya. Waktunya tak ke mana-mana. Ia menggumpal, dan berjalan. Sebelum dipecah, saya tak bisa bilang 'lewat delapan menit'. Anda perlu kawat dan beberapa tulang."]],
	},
	choice= {
		[1]= "Bilang memang montir",
	},
},
hw_clock_booth= {
	name= "Boks telepon",
	episode= {
		[1]= [[Kamu menyambung kabelnya dan membumikannya pada tulang. Suara itu mendekat, dan di kaca boks muncul perempuan dengan rambut tertata. "Zoya Karlovna, jam bicara. Periksa lubang uang kembaliannya."]],
		[2]= [[Dari lubang itu keluar rantai berlapis perak, mata demi mata. "Milik pemburu sebelumnya. Dia juga bilang waktunya masih banyak."]],
	},
	choice= {
		[1]= "Periksa",
	},
},
hw_clock_yard= {
	name= "Tiga orang berarloji",
	episode= {
		[1]= "Tiga orang mati berdiri di pagar, mengguncang-guncang pergelangan tangan. Masing-masing kurang beberapa detik: untuk menghabiskan kalimat, mencapai pintu, merunduk.",
		[2]= [[Detik-detiknya tumpah seperti uang receh. Seorang menghabiskan kalimatnya: "…dan beli roti." Jejak yang lain menuju desa.]],
	},
	choice= {
		[1]= "Hentikan mereka",
	},
},
hw_clock_minute= {
	name= "Menit-menit",
	episode= {
		[1]= [[Empat gumpalan sebesar anjing menggelinding di jalan. Itu menit: "lima menit lagi", "sebentar", "tunggu semenit". Mereka berdetik dan menggigit.]],
		[2]= "Di seluruh desa, cerek-cerek yang tak ada mulai mendidih. Lalu ada yang mengangkatnya.",
	},
	choice= {
		[1]= "Pecahkan menit-menitnya",
	},
},
hw_clock_hour= {
	name= "Jam-jam",
	episode= {
		[1]= "Ruang tunggu penuh jam-jam yang tadinya mau dihabiskan orang di situ. Semua bangku mereka duduki dan tak mau bergeser.",
		[2]= [[Yang jatuh dari jam stasiun bukan jarum, tapi tangan. Tangan sungguhan. Telepon berdering di loket. "Ambil, nanti berguna," kata Zoya Karlovna. "Saya cari rombongan berikutnya. Beri saya sehari."]],
	},
	choice= {
		[1]= "Kosongkan ruangannya",
	},
},
hw_clock_day= {
	name= "Hari-hari",
	episode= {
		[1]= "Hari libur menggeliat di halaman pabrik. Bertahun-tahun ditabung, untuk nanti. Pemburu sebelumnya terbaring di bawah salah satunya.",
		[2]= "Tercium bau sungai, kebun, pernikahan seseorang di kota lain. Pemburu itu tak perlu zirahnya lagi. Ia tampak cukup istirahat.",
	},
	choice= {
		[1]= "Ambil hari liburnya",
	},
},
hw_clock_year= {
	name= "Tahun-tahun",
	episode= {
		[1]= "Regu tiga, tiga puluh dua anak, masing-masing punya sisa kira-kira enam puluh tahun. Tahun-tahun itu berbaris di lapangan upacara, lebih tinggi dari pinus. Semuanya masih baru.",
		[2]= "Selama satu tarikan napas, tanah lapang itu penuh orang dewasa: botak, berkacamata, dengan kereta bayi. Mereka saling memandang dan saling mengenali. Sebutir batu gelap tertinggal di pasir. Telepon kantor berdering, tapi tak ada yang bicara.",
	},
	choice= {
		[1]= "Masuk ke lapangan upacara",
	},
},
hw_clock_rest= {
	name= "Semua sisanya",
	episode= {
		[1]= [[Semua sisanya berjalan mengitari menara jam induk. "Milik saya juga di dalamnya," kata Zoya Karlovna dari gagang telepon di tiang. "Sembilan belas tahun, dengan cucu. Jangan dilihat, pukul saja."]],
		[2]= [[Bandulnya bergerak. Senapan listrik yang menahannya masih hangat, dan pas di tangan. "Pada nada ketiga, pukul dua lewat delapan menit," kata gagang telepon. Lalu terdengar tiga nada.]],
	},
	choice= {
		[1]= "Jalankan jamnya",
	},
},
hw_post_start= {
	episode= {
		[1]= [[Seorang tukang pos duduk di tepi jalan. Patok kilometer terbaca menembus badannya. "Tinggal lima surat, dan kakiku di sana, di bawah pohon birch. Mau mengantarkannya? Alamatnya sudah pudar, tapi tiap musim gugur muncul lagi."]],
		[2]= [[Suratnya ia serahkan, tapi tasnya ia pegang terus. Tas itu menggeram pelan. "Dia menyusul nanti. Harus membiasakan diri dulu dengan orang."]],
	},
	choice= {
		[1]= "Ambil suratnya",
	},
},
hw_post_pension= {
	name= "Alamat pertama",
	episode= {
		[1]= "Seorang nenek menunggu di gerbang, dan rumput tumbuh menembus sepatu karetnya. Suratnya dari anaknya. Isinya empat baris, tiga di antaranya soal kenapa kali ini pun si anak tak bisa datang.",
		[2]= [["Jadi dia masih hidup," katanya. "Dan tulisannya tidak mabuk." Surat itu ia bawa masuk, dan akhirnya gerbangnya menutup.]],
		[3]= [[Dua jam kamu membaca, soal pekerjaannya, apartemennya, dan seorang cucu. Ia mendengarkan sambil memandangi empat baris di kertas. "Bagus susunannya," katanya. "Jangan lupa menyurati keluargamu sendiri."]],
	},
	choice= {
		[1]= "Bacakan apa adanya",
		[2]= "Panjangkan",
	},
},
hw_post_library= {
	name= "Alamat kedua",
	episode= {
		[1]= "Kartu pos dari perpustakaan: segera kembalikan bukunya. Si penerima duduk di ambang jendela rumah yang runtuh. Bukunya di lutut, tinggal sebelas halaman, tapi ia tak punya apa-apa untuk membaliknya.",
		[2]= [[Kamu mengintip bagian akhirnya dan memberi tahu bahwa pelakunya si tukang kebun. "Sudah kuduga," katanya penuh benci, lalu lenyap.]],
		[3]= "Ia membaca pelan dan mengangguk kalau halamannya harus dibalik. Di halaman terakhir ambang jendela itu kosong. Kamu tetap membacanya sampai habis.",
	},
	choice= {
		[1]= "Ceritakan akhirnya",
		[2]= "Balikkan halamannya",
	},
},
hw_post_soldier= {
	name= "Alamat ketiga",
	episode= {
		[1]= [[Seorang prajurit menjaga gudang yang tinggal pintunya. Suratnya dari kekasihnya, yang akan menikah dengan orang lain dan memintanya jangan berbuat yang bukan-bukan. "Sedang jaga dilarang membaca," katanya. "Isinya apa?"]],
		[2]= [["Dengan Vitya, ya?" Ia berpikir. "Setidaknya dia tidak sendirian." Ia menyerahkan pos dan lenteranya. Di dalam lentera ada yang berputar, mencari posisi enak.]],
		[3]= [["Menunggu, ya? Kalau begitu aku berdiri sebentar lagi." Ia memandangmu lebih teliti. "Kamu tak pandai bohong, kawan. Ya sudah. Ambil lenteranya, aku menumpang di situ."]],
	},
	choice= {
		[1]= "Katakan yang sebenarnya",
		[2]= "Bilang gadis itu menunggu",
	},
},
hw_post_frost= {
	name= "Alamat keempat",
	episode= {
		[1]= [[Yang ini surat retur: "Untuk Kakek Salju", penerima tak dikenal. Pengirimnya duduk di beranda rumah yang terbakar, cahaya yang kecil sekali. Ia minta kuda. Tak harus yang sungguhan.]],
		[2]= [[Kamu mencoret "tak dikenal", menulis "diterima", dan bilang kudanya datang sebelum musim dingin. Cahaya itu bertanya tinggal berapa kali tidur. Kamu bilang satu.]],
		[3]= "Kudanya jadi agak mirip anjing. Kamu menaruhnya di anak tangga dan berbalik menyimpan pisau. Terdengar sesuatu yang kecil pergi berderap.",
	},
	choice= {
		[1]= "Terima pesanannya",
		[2]= "Ukirkan kuda",
	},
},
hw_post_own= {
	name= "Alamat kelima",
	episode= {
		[1]= [[Alamat terakhir ternyata kantor pos itu sendiri. Tukang pos sudah ada di situ, di tangga. Suratnya untuk dia. "Tiga puluh tahun mengantar surat dan tak pernah ada buatku. Kukira salah alamat, jadi tak kubuka."]],
		[2]= "Dari seluruh wilayah antarannya, empat puluh tanda tangan. Mereka mengucapkan selamat pensiun dan memintanya tak keluar lagi di cuaca begini. Ia membaca sampai nama terakhir. Topinya tertinggal di tangga, dan dari bawah beranda tas itu mengawasimu.",
	},
	choice= {
		[1]= "Minta tanda tangannya",
	},
},
}
