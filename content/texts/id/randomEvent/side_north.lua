return {
pakla_start= {
	episode= {
		[1]= [[Seorang lelaki tua memakal perahu kecil. Dari sini tak terlihat air. "Kurang pakal untuk satu sela. Pergilah ke rumahku dan cabuti dari dindingnya. Sementara itu kuseret perahunya ke atas bukit."]],
		[2]= [["Tidak," katanya. "Dekat saja." Perahu itu tak punya tumpuan dayung.]],
	},
	choice= {
		[1]= "Tanya apakah ia mau pergi jauh",
	},
},
pakla_house= {
	name= "Rumah Yefim",
	episode= {
		[1]= "Tiga dinding sudah gundul, dan hutan terlihat di sela-selanya. Kayu bakar untuk musim dingin tak ada. Di bangku terhampar kemeja bersih dan dua keping koin.",
		[2]= "Pakalnya keluar berupa helai-helai panjang. Yang memasangnya dulu berniat untuk seratus tahun.",
		[3]= "Menjelang petang rumah itu berhenti bersiul. Kamu menyalakan tungku untuk mencoba, dan membiarkannya menyala.",
	},
	choice= {
		[1]= "Cabuti pakal dinding keempat",
		[2]= "Sumbat tiap celah dengan lumut",
	},
},
pakla_boat= {
	name= "Bukit berpinus",
	episode= {
		[1]= [[Perahu itu berdiri di samping liang yang baru digali, di sebelah gundukan yang sudah melesak. "Aku tak bisa bikin peti mati," kata Yefim. "Seumur hidup aku bikin perahu. Nah, dapat?"]],
		[2]= [[Ia menutup sela terakhir, berbaring, dan mencoba ukurannya. "Tak bakal bocor." Kapaknya ia berikan padamu. Ia mencari-cari siapa yang bisa diberi ikan, lalu itu pun ia berikan padamu.]],
		[3]= [[Lama ia memaki, seperti di laut. "Jadi sudah kamu hangatkan. Dan itu harus kubiarkan mubazir?" Ia membalik perahunya supaya tetap kering dan berkata kepada gundukan itu: "Musim semi saja, Manya."]],
	},
	choice= {
		[1]= "Berikan pakalnya",
		[2]= "Tunjuk asap di atas rumahnya",
	},
},
toys_start= {
	episode= {
		[1]= [[Selembar kertas tersemat di pintu, dengan huruf bulat seperti undangan pesta anak: "Taman kanak-kanak Arbei mencari satu orang dewasa untuk sehari. Makan siang tersedia." Jarumnya belum berkarat.]],
	},
	choice= {
		[1]= "Catat alamatnya",
	},
},
toys_garden= {
	name= "Taman kanak-kanak Arbei",
	episode= {
		[1]= [["Di kereta tak boleh bawa mainan. Kubilang, tinggalkan saja, anak-anak, Ibu yang jaga." Sembilan belas loker, dan di tiap loker duduk seseorang. Yang bergambar ceri kosong.]],
		[2]= [["Kelinci Lyonya Gushchin. Aku memakannya. Maksudnya, kutukar dengan biji-bijian ke pemasang jerat, di musim dingin kedua." Ia menaruh bubur di depanmu. "Lyonya sekarang dua belas. Kalau dia datang, aku harus bilang apa?"]],
	},
	choice= {
		[1]= "Tanya soal yang kosong",
	},
},
toys_hut= {
	name= "Pondok pemasang jerat",
	episode= {
		[1]= [[Kelinci itu duduk di meja dengan telinga diperban. Seorang gadis kecil empat tahun menyuapinya. "Ambillah sebelum dia tidur," kata pemasang jerat kepada lantai. "Sesudahnya lebih susah."]],
		[2]= "Jadinya lebih mirip anjing. Gadis kecil itu memeriksanya, menyatakan sakitnya parah, dan memulangkan si kelinci.",
		[3]= "Ia tidak menangis. Ia menjelaskan bahwa telinganya harus diganti perban pagi dan sore.",
		[4]= "Ia belum bisa menulis, jadi ia menjiplak tangannya dengan arang. Lalu, setelah berpikir, kaki si kelinci.",
	},
	choice= {
		[1]= "Jahitkan yang lain",
		[2]= "Ambil kelincinya",
		[3]= "Minta tanda terimanya",
	},
},
toys_return= {
	name= "Taman kanak-kanak Arbei",
	episode= {
		[1]= "Nonna Pavlovna sedang mengelap loker bergambar ceri. Padahal sudah bersih.",
		[2]= [[Ia mencentang daftar, lalu melihat perbannya. "Siapa yang merawat dia? Di sana ada anak?" Waktu kamu pergi ia sedang mencari bot lakennya.]],
		[3]= [[Lama ia memandangi tangan kecil itu. "Empat tahun. Itu kelas kecil." Di daftar ia menulis "dipinjam", dan di loker kedua puluh ia melukis jamur merah.]],
	},
	choice= {
		[1]= "Dudukkan kelinci di tempatnya",
		[2]= "Serahkan tanda terimanya",
	},
},
signal_start= {
	episode= {
		[1]= [[Cahaya berkedip di atas hutan. Kamu masih ingat morse: "Apa kabar. Apa kabar." Jeda, cukup untuk jawaban, lalu mulai lagi.]],
	},
	choice= {
		[1]= "Tentukan arahnya",
	},
},
signal_tower= {
	name= "Menara pantau api",
	episode= {
		[1]= [["Kami satu dinas kehutanan dan tak pernah bertemu. Mula-mula karantina, lalu kebiasaan. Aku berkedip, dia berkedip." Matanya tak lepas dari bukit yang jauh. "Sudah sembilan hari dia diam."]],
		[2]= [["Kalau dia berkedip dan aku tak ada?"]],
	},
	choice= {
		[1]= "Tanya kenapa bukan ia yang pergi",
	},
},
signal_other= {
	name= "Menara sebelah",
	episode= {
		[1]= [[Ia sudah lama terbaring di bawah terpal, sejak musim dingin pertama. Di lantai ada cermin wastafel dan tali yang putus. Catatan terakhir di bukunya: "Kuarahkan ke menaranya. Mudah-mudahan dia tak sadar."]],
		[2]= [[Kamu menggantungnya dengan kawat, supaya awet. Tak lama kemudian dari seberang datang pertanyaan: "Apa kabar." Cermin bertanya hal yang sama.]],
		[3]= [[Cerminnya berat, berbingkai kayu. Di baliknya tertulis pensil "Ulyana", dan di bawahnya, sebagai latihan, nama yang sama dalam titik dan garis.]],
	},
	choice= {
		[1]= "Gantung cerminnya dan arahkan",
		[2]= "Ambil cermin dan bukunya",
	},
},
signal_return= {
	name= "Menara Ulyana",
	episode= {
		[1]= "Ia turun dua tingkat untuk menyambutmu. Kelihatannya sudah lama ia tak turun lebih rendah dari itu.",
		[2]= [["Sakit," ia mengangguk. "Salah sandinya persis seperti salahku, lho. Enam tahun ini selalu begitu." Ia membungkuskan madu untukmu. "Kamu gantung pakai apa? Kawat? Bagus."]],
		[3]= [[Ia membaca buku itu, lalu menatap cermin. "Jadi begini rupamu." Lampunya ia berikan padamu, lalu bertanya Olonets ke arah mana.]],
	},
	choice= {
		[1]= "Bilang ia sakit",
		[2]= "Berikan cerminnya",
	},
},
pelenki_start= {
	episode= {
		[1]= [["Nastya sudah bulannya, dan barang kami yang paling lembut cuma jala. Di kota, di Balai Budaya, ada segudang spanduk slogan. Katun murni. Cuma ada Pal Palych."]],
	},
	choice= {
		[1]= "Pergi mengambil spanduk",
	},
},
pelenki_club= {
	name= "Balai Budaya",
	episode= {
		[1]= [[Penjaganya berdasi. "Propaganda visual dikeluarkan untuk acara. Acara Anda apa?" Tujuh tahun ia tak melepas semeter pun, bahkan untuk membebat kakinya sendiri.]],
		[2]= [[Pelan-pelan ia duduk. Lalu ia memanjat sampai rak teratas mengambil spanduk Hari Buruh, yang sudah dicuci. "Yang ini lebih lembut. Dan nanti saya perlu tanda tangan. Cap kaki juga boleh."]],
		[3]= "Kamu mengeluarkan segulung lewat jendela. Di dalamnya ada sebatang sabun bayi dan surat jalan yang sudah terisi.",
	},
	choice= {
		[1]= "Bilang: menyambut warga baru",
		[2]= "Tunggu sampai ia tidur",
	},
},
aino= {
	episode= {
		[1]= [["Jangan balik tanpa kain. Dia tak mau menunggu, yang di dalam juga tidak."]],
		[2]= [[Kamu telat. Aino menyobek belacu merah dan menyodorkan sesuatu yang hangat padamu. "Pegang." Ayahnya duduk di belakang gudang dan tak mau datang. Ia takut menghitung jari bayinya.]],
		[3]= [[Sudut, sisi kiri, selipkan, sisi kanan. Tanganmu mengerjakannya sendiri. "Anakmu umur berapa?" tanya Aino. Kamu bilang lima, lalu meralatnya.]],
		[4]= "Sang ayah menghitung, keliru, menghitung lagi. Jumlahnya dua puluh. Ia menghitung jarinya sendiri untuk memastikan, baru menggendongnya.",
		[5]= [[Sepotong kain bertulisan HIDUPLAH mengering di jemuran. "Pendapatku juga begitu," kata Aino.]],
	},
	choice= {
		[1]= "Bedung sendiri",
		[2]= "Bawa keluar padanya begitu saja",
	},
},
schoolbook_start= {
	episode= {
		[1]= [["Murid saya sebelas, bukunya tak ada. Soalnya saya karang sendiri, dan ujung-ujungnya selalu soal roti. Bawakan saya yang benar. Lantai tiga, lemari dekat jendela."]],
	},
	choice= {
		[1]= "Pergi ke sekolah",
	},
},
schoolbook_class= {
	name= "Sekolah",
	episode= {
		[1]= "Ada yang melewatkan musim dingin di kelas itu. Lemari, meja, dan seluruh sastra sudah dibakar. Tinggal satu meja, di baris belakang, dan di situ duduk lelaki dewasa berjaket kapas yang lututnya tak muat. Buku itu di bawah tangannya.",
		[2]= [[Semua soal sudah dikerjakan, berurutan, di tepi halaman. Menjelang akhir tulisannya membesar. Di sampulnya: "Vera Lvovna, 812 tetap tak ketemu. Sinitsyn, 6B, 1971."]],
		[3]= "Satu-satunya tanah lunak ada di bak lompat jauh. Di telinganya ada rokok; di kelas ia memang tak pernah merokok.",
		[4]= "Pembatas bukunya jatuh, sebatang rokok. Di kelas ia memang tak pernah merokok.",
	},
	choice= {
		[1]= "Tarik bukunya pelan-pelan",
		[2]= "Kuburkan dia di halaman sekolah",
		[3]= "Biarkan dia di mejanya",
	},
},
vera= {
	episode= {
		[1]= [["Lantai tiga. Jangan lari di lorong, balok lantainya lapuk."]],
		[2]= [["Sinitsyn. Saya yang membuatnya tinggal kelas." Ia mengerjakan soal 812, lalu sekali lagi. Ia melepas kacamata. "Jawabannya salah cetak. Di mana dia? Saya harus memberitahunya."]],
		[3]= "Ia mengangguk dan mengambil pensil merah. Semalaman ia memeriksa, seribu seratus soal. Nilainya delapan, gara-gara tulisan tangan.",
		[4]= [["Tak sabar menunggu, tentu saja." Ia menulis catatan dan melipatnya jadi empat. "Kalau Anda bertemu dia. Tak perlu ditunjukkan ke orang tuanya."]],
		[5]= [["Kami sampai di soal kolam. Anak-anak bertanya kenapa airnya dibuang."]],
	},
	choice= {
		[1]= "Katakan apa adanya",
		[2]= "Bilang ia pergi ke selatan",
	},
},
soap_start= {
	episode= {
		[1]= [["Aku perlu sabun. Tiga batang, kubayar dobel. Di sini aku tak dikasih, perintah mantri." Ia menunjukkan tangannya, merah muda seperti direbus. "Lihat, masuk ke dalam. Yang ungu itu."]],
	},
	choice= {
		[1]= "Janjikan sabun",
	},
},
gleb= {
	episode= {
		[1]= [[Baskomnya sudah terisi. "Dapat?"]],
		[2]= [["Tinta cap. Aku duduk bersama komisi, di stasiun. Mereka menyodorkan daftar, aku membubuhkan cap. Orangnya tak pernah kulihat, loketnya rendah." Ia menggosok jempolnya. "Cuma alamat."]],
		[3]= [[Kamu mencuci tangannya seperti tangan anak kecil, jari demi jari, lalu membawanya ke tempat terang. "Nah. Bersih." Ia memandangmu, bukan tangannya. "Kamu pasti tahu," katanya. "Kamu salah satu dari mereka."]],
		[4]= "Jalanmu ia tak tahu; bagiannya provinsi ini. Tapi yang bagiannya ia hafal semua: rumah, apartemen, nomor kereta. Paginya dinding rumah ketel penuh. Soal sabun tak ia singgung.",
		[5]= [[Kulitnya sudah pulih. "Masih ada sedikit di bawah kuku. Tapi yang itu bisa kubawa mati."]],
		[6]= "Dua orang asing berdiri di depan dinding, menelusurinya dengan jari. Gleb memegangkan lampu. Tangannya hitam pensil sampai siku.",
	},
	choice= {
		[1]= "Tunjukkan sabunnya",
		[2]= "Cuci tangannya dan bilang sudah hilang",
		[3]= "Sebut jalanmu dan beri dia pensil",
	},
},
cats_start= {
	episode= {
		[1]= [["Di musim paceklik diputuskan semua kucing masuk panci bersama. Aku yang mengumpulkan dan aku yang memasak. Sekarang tikus menghabiskan benih." Ia menggambar jalannya tanpa berpikir. "Katanya di sini masih ada. Dua hari jalan kaki."]],
	},
	choice= {
		[1]= "Ambil keranjangnya",
	},
},
cats_lair= {
	name= "Sarang kucing",
	episode= {
		[1]= "Pondok jagawana, dengan lubang digergaji di pintunya. Di atapnya duduk kira-kira empat puluh kucing, dan tak satu pun memandangmu. Anjing-anjing menggali di bawah beranda.",
		[2]= [[Yang tua turun lebih dulu. Kalungnya dari pita karung berlabel gudang: "Musya, keluarga Kozlov", "Barsik, apt. 9". Tulisan itu baru-baru ini kamu lihat.]],
		[3]= "Waktu kamu menoleh, di keranjang sudah ada lima. Yang keenam, Musya, duduk di tutupnya.",
	},
	choice= {
		[1]= "Usir anjingnya",
		[2]= "Tunggu di atas pohon",
		[3]= "Taruh keranjang dan palingkan muka",
	},
},
matvey= {
	episode= {
		[1]= [["Keranjangnya jangan diguncang. Jangan dipanggil juga, mereka tak suka."]],
		[2]= [[Musya menghampirinya lewat karung-karung seakan baru kemarin berpisah. "Ya sudah, memang kubawa pergi. Malam-malam, pakai kereta luncur. Aku tak sanggup."]],
		[3]= [[Ia menunjuk sudut yang berkeresek. "Enam tahun orang tak berani saling tatap gara-gara kucing-kucing itu. Kalau mereka tahu apa yang sebenarnya dimakan, aku dibunuh. Potong labelnya, ya?"]],
		[4]= "Kucing-kucing itu dinyatakan liar. Nenek Kozlova datang melihat, dan bilang yang satu mirip sekali dengan kucingnya. Sekarang ia datang tiap hari.",
		[5]= "Petangnya semua sudah tahu. Matvey dipukuli, tapi sebentar dan asal-asalan: semua buru-buru menanyakan kucingnya.",
		[6]= [["Benihnya aman. Kemarin Kozlova bilang padanya, maafkan aku, Musya. Aku keluar."]],
		[7]= [[Mata Matvey lebam dan ia tampak segar. "Hari Sabtu sisanya kami jemput. Tiga gerobak."]],
	},
	choice= {
		[1]= "Tanya lalu isi pancinya apa",
		[2]= "Potong labelnya",
		[3]= "Antar Musya ke keluarga Kozlov",
	},
},
watches_start= {
	episode= {
		[1]= [["Pegas saya habis. Dan di toko lama saya tergantung dua ratus arloji yang, saya kira, tak akan diambil siapa pun. Ambillah dari papan sebanyak yang bisa Anda bawa."]],
	},
	choice= {
		[1]= "Pergi ke tokonya",
	},
},
watches_shop= {
	name= "Reparasi arloji",
	episode= {
		[1]= "Dari luar sudah terdengar: dua ratus arloji, hidup semua. Seorang gadis kira-kira sebelas tahun memutar pegas baris bawah, tangan satunya memegang kikir yang diruncingkan.",
		[2]= [["Ayah menaruh punyanya di sini, katanya Kamis. Yang mana, aku tak tahu. Labelnya pakai nama keluarga, dan aku lupa namaku, waktu itu masih kecil. Jadi kuputar semua."]],
		[3]= [[Ia berpikir sampai ujung baris. Lalu seluruh papan ia angkat dari dinding. "Sekarang hari apa?" Kamu bilang Kamis.]],
	},
	choice= {
		[1]= "Duduk di lantai dan menunggu",
		[2]= "Bilang tukang arlojinya masih hidup",
		[3]= "Bantu baris atas dan ajak dia ikut",
	},
},
naum= {
	episode= {
		[1]= [["Papan namanya sudah jatuh, tapi Anda akan tahu dari sunyinya."]],
		[2]= [[Naum memandangnya lewat kaca pembesar, lalu tanpa kaca. "Ya, tentu. Lelaki tinggi, Anda duduk di bahunya. Anda terus menyambar bandul." Ia mengambil sebuah arloji dari papan. "Larionov. Satu rubel empat puluh, lunas."]],
		[3]= [["Saya duduk membelakangi toko," katanya. "Seumur hidup saya tak pernah melihat pelanggan. Larionov bujangan dan bayar di muka. Namanya bagus dan tak ada yang memakai."]],
		[4]= [[Di halaman ia memberi tahu kambing: "Larionova." Lalu sekali lagi, lebih pelan. Malam itu seratus sembilan puluh sembilan arloji berhenti satu per satu, dan ia tidur.]],
		[5]= [["Ayahku pendek," katanya dari balik pintu. "Di sini semuanya kedengaran." Ia masuk dengan arloji di tangan. "Kalau nama keluarga Kakek apa?" Kaca pembesar Naum jatuh.]],
		[6]= [["Tangannya lebih terampil dari saya. Tapi satu pun tak boleh saya bongkar. Katanya, siapa tahu masih diambil."]],
	},
	choice= {
		[1]= "Tunggu sampai ia keluar",
		[2]= "Diam saja",
		[3]= "Bilang ia berhak tahu",
	},
},
monster_start= {
	episode= {
		[1]= [[Sesuatu melenguh di kejauhan, dan ranting alder berguguran. Seorang perempuan dengan buntalan tak menoleh. "Itu yang di danau. Suamiku diambilnya. Kubawakan pai supaya yang lain jangan diganggu, dan sudah tiga hari tak disentuh. Coba kamu lihat."]],
	},
	choice= {
		[1]= "Pergi ke arah suara",
	},
},
monster_lake= {
	name= "Danau",
	episode= {
		[1]= "Leher sepanjang enam meter muncul dari kabut, bergelantungan ganggang. Di leher itu tertulis JANGAN BERDIRI DI BAWAH LENGAN DEREK. Itu kapal keruk. Ada yang mengerang di ruang kemudi.",
		[2]= [["Pinggangku. Aku cuma minggat semalam, kami habis bertengkar. Kutarik peluit, kebetulan ada geng datang, dan gengnya putar balik. Jadi bagaimana aku bisa pulang? Sekarang akulah pertahanannya."]],
		[3]= [[Kini kapal itu melenguh sendiri tiap ada angin. Fedot mendengarkan dengan cemburu. "Kurang penghayatan," katanya. "Kamu duluan. Siapkan dia, entah bagaimana."]],
		[4]= [[Ia menegakkan badan dan saking senangnya meniup dua kali panjang. "Jangan kasih tahu dia. Bilang aku mengerikan. Dan jangan yang isi kol lagi."]],
	},
	choice= {
		[1]= "Berenang ke sana dan naik",
		[2]= "Pasang kincir angin di peluitnya",
		[3]= "Gosok pinggangnya",
	},
},
monster_landing= {
	name= "Dermaga",
	episode= {
		[1]= [[Lukerya duduk di dermaga. Di sampingnya ada pai dan sepasang kaus kaki wol, nomor empat puluh tiga. "Jadi? Masih hidup yang di sana?"]],
		[2]= [["Dilepas. Berarti dia juga sudah bosan." Painya ia berikan padamu, kerudungnya ia rapikan, dan dari tumpukan kayu ia memilih sebatang. Lalu ia ganti dengan yang lebih ringan.]],
		[3]= [["Dua puluh tahun dia makan dan tak pernah bilang." Yang isi kol ia berikan padamu. "Lucunya, kami tak pernah seakur ini. Dia melenguh, dan aku tahu dia di mana."]],
	},
	choice= {
		[1]= "Bilang monsternya melepas suaminya",
		[2]= "Bilang ia mengerikan dan tak mau kol",
	},
},
wolves_start= {
	episode= {
		[1]= [["Aku punya serigala. Tiap malam melolong, merdu pula. Sebulan seekor domba, yang paling tua." Gembala perempuan itu memilin cambuknya. "Dan gerbangnya mereka tutup lagi. Itu yang tak kusukai."]],
	},
	choice= {
		[1]= "Ikuti jejaknya",
	},
},
wolves_home= {
	name= "Rumah di hutan",
	episode= {
		[1]= "Jejak serigala itu rata, dan pakai tongkat. Ujungnya rumah berpilar: PANTI VETERAN PANGGUNG. Lima orang tua sedang pemanasan suara di serambi.",
		[2]= [["Kami tak tahu caranya mengemis, dan ini setidaknya kontrak main. Serigala asli pun percaya: enam tahun mereka menjauh." Ia menyentuh tenggorokannya. "Tapi penyanyi bas kami meninggal. Dan sejak kemarin mereka menguji kami." Ada mata di semak-semak.]],
		[3]= [[Dari serambi terdengar tepuk tangan pelan. "Agak kasar," kata Arkady Ilyich, "tapi meyakinkan."]],
		[4]= [[Kamu melolong sampai fajar. Mula-mula memalukan, lalu ternyata bahannya ada. Mata-mata itu padam. "Anda belajar di mana?" tanya si sopran.]],
	},
	choice= {
		[1]= "Berdeham",
		[2]= "Temui serigala aslinya",
		[3]= "Gantikan si bas",
	},
},
wolves_fold= {
	name= "Padang gembala",
	episode= {
		[1]= [["Musim panas ini tetangga kehilangan dua puluh ekor," kata Agafya. "Aku enam. Jadi, siapa mereka?"]],
		[2]= [[Ia menghitung dengan jari, dan jatuhnya lebih murah daripada anjing. "Datang siang saja, kasihan kaki mereka. Mereka bisa lagu 'Pohon Rowan'?"]],
		[3]= [["Ya sudah, serigala." Petang itu ia menggantung sekaleng susu di gerbang dan, setelah berpikir, sehelai syal. Salah satunya batuk.]],
	},
	choice= {
		[1]= "Ceritakan apa adanya",
		[2]= "Bilang itu serigala, biarkan saja",
	},
},
}
