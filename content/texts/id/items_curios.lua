return {
-- What is done with curios, papers and presents
curio= {
	takeApart= "Bongkar",
	melt= "Lebur",
	burn= "Bakar",
	play= "Mainkan",
	patience= "Main kartu sendiri",
	listen= "Dengarkan",
	tune= "Cari siaran",
	teaParty= "Seduh teh",
	bathe= "Mandi",
	search= "Geledah",
	bury= "Kuburkan",
	cover= "Timbun tanah",
	loadFilm= "Pasang film",
	develop= "Cuci film",
	fix= "Fiksasi",
	rinse= "Bilas",
	light= "Nyalakan",
	smoke= "Isap",
	watch= "Tonton",
	pull= "Tarik talinya",
	ride= "Berangkat",
	tear= "Sobek",
	exchange= "Tukar",
	release= "Lepaskan",
	befriend= "Ajak serta",
	wrap= "Bungkus kado",
	stitch= "Jahit topeng",
	summon= "Panggil",
	unroll= "Patahkan segel",
	dye= "Warnai",
	extract= "Giling",
	distil= "Suling",
	brewPoison= "Buat herbisida",
	dilute= "Tuang ke jeriken",
	sendWood= "Suruh cari kayu",
	sendHerbs= "Suruh cari herba",
	sendTrash= "Suruh cari rongsokan",
	sendParts= "Suruh cari onderdil",
	sendPowder= "Suruh cari mesiu",
	sendSamples= "Suruh cari sampel",
	takeHaul= "Ambil hasilnya",
	charge= "Ganti baterai",
	rideConfirm= "Permukiman terdekat: <base>. Berangkat ke sana?",
	mayBeNeeded= "Ini mungkin masih diperlukan. Tetap dibongkar?",
	away= "Jejaknya menjauh dari kemah. Kembali dua hari lagi, di titik ini juga.",
	back= "Sudah kembali, dekil dan puas. Hasilnya teronggok di sampingnya.",
	reputation= "Makin kamu dikenal, makin banyak yang keluar dari bawah meja.",
	berserk= "Tanpa mesin, tanpa rem, tanpa penjelasan.",
	coldStill= "Alat sulingnya dingin. Ia butuh generator.",
	herbBoxEmpty= "Tinggal baunya, dan itu pun manjur untuk pilek.",
},
diary_sasha_text_parts= {
	"Kami diberi buku tulis untuk mencatat jatah makan. Yang ini akan jadi milikku.",
	"Kami enam puluh tiga orang di Stepnoy, dengan satu sumur.",
	"Kata Boris, kalau disiplin, kami bertahan sampai musim semi.",
	"Tahun lalu ia bilang begitu juga, dan ia benar.",
	"Malam-malam ada cahaya di stepa, rendah, di timur.",
	"Para penjaga diperintahkan untuk tidak melihatnya.",
	"Aku melihatnya.",
	"Lima puluh delapan. Tak ada yang mati: yang lima itu cuma tidak ada, dan dipannya sudah dirapikan.",
	"Tepung di gudang lebih banyak dari kemarin. Aku yang memegang catatannya, jadi aku tahu.",
	"Di gerbang timur ada jejak truk. Kami tak punya truk.",
	"Kutanya Boris. Ia menatapku lama, lalu menyuruhku menghitung ulang.",
	"Kuhitung ulang. Empat karung per kepala.",
	"Lima puluh empat.",
	"Semua orang makan rotinya. Aku juga.",
	"Kurasa semua tahu, dan masing-masing mengira hanya dirinya yang tahu.",
	"Hari ini tugas mencatat diambil dariku, dan aku diberi jatah dobel.",
	"Halaman-halamannya kusobek dan kusembunyikan di beberapa tempat.",
	"Malam ini cahayanya lebih dekat. Suara mesinnya terdengar.",
	"Dipanku tak akan kurapikan.",
	"Kalau kamu menemukannya rapi, kamu tahu artinya.",
},

-- Curios and furniture
children_toys= {
	name= "Mainan",
	description= "Ayam kaleng, boneka, dan lima dari tujuh matryoshka. Di permukiman ada anak-anak lagi.",
},
jewelry= {
	name= "Perhiasan",
	description= "Cincin dan anting dibuntal saputangan. Disimpan untuk masa sulit, dan masa itu datang terlalu cepat.",
},
copper_coin= {
	name= "Koin tembaga",
	description= "Lima kopek: sekali naik metro, atau lima gram logam.",
},
dice= {
	name= "Dadu",
	description= "Tangan kiri lawan tangan kanan. Yang kiri curang.",
},
dice_rare= {
	name= "Dadu ambar",
	description= "Ambar Baltik, ada agas di dalam angka enamnya. Angka enam keluar terlalu sering.",
},
cards= {
	name= "Kartu remi",
	description= "Tiga puluh lima kartu, dan karcis trem sebagai tujuh keriting.",
},
cards_rare= {
	name= "Kartu lak",
	description= "Edisi hadiah bertepi emas, dilukis seperti kotak Palekh. Tak pernah ada yang berani memakainya untuk main.",
},
watch= {
	name= "Arloji",
	description= "Putar pegasnya, dan ia jalan lagi seakan tak terjadi apa-apa.",
},
watch_rare= {
	name= "Arloji komandan",
	description= "Tahan bentur, tahan air, bersinar dalam gelap. Dosimeter berdetak seirama.",
},
watch_silver= {
	name= "Arloji perak",
	description= [[Di tutupnya: "Untuk tembakan gemilang, 1936". Tak disebut menembak siapa.]],
},
watch_gold= {
	name= "Arloji emas",
	description= "Hadiah pensiun dari seisi kementerian. Telat empat menit sehari dan tak ada yang keberatan.",
},
music_record= {
	name= "Piringan hitam",
	description= "Lagu dansa republik-republik saudara. Di refrein kedua jarumnya melompat.",
},
mirror= {
	name= "Cermin",
	description= "Satu-satunya wajah manusia dalam dua ratus kilometer, dan itu pun perlu dicuci.",
},
scales= {
	name= "Timbangan toko",
	description= "Sembilan ratus gram terbaca sekilo. Idaman tiap pedagang.",
},
typewriter= {
	name= "Mesin ketik",
	description= [[Empat salinan sekaligus. Ketikan di kertasnya terputus di kata "Tidak ada alasan untuk".]],
},
reactor_part= {
	name= "Bagian reaktor",
	description= "Baja bagus berselimut timbal. Kerja cepat, dan jangan bersandar.",
},
waste_paper= {
	name= "Kertas bekas",
	description= "Dulu dua puluh kilo bisa ditukar dengan novel tentang musketir.",
},
guitar= {
	name= "Gitar",
	description= "Pita di leher, stiker gadis pirang di badan. Tiga kunci cukup untuk semalam.",
},
bayan= {
	name= "Akordeon",
	description= "Sudah dimainkan di empat puluh pernikahan, dan sobek di dua di antaranya.",
},
piano= {
	name= "Piano",
	description= "Empat orang menggotongnya ke lantai lima supaya ada anak yang bisa membencinya.",
},
turntable= {
	name= "Pemutar piringan",
	description= "Bisa pakai baterai, asal kamu tahu kawat mana yang harus dibengkokkan. Suara semua penyanyi jadi sedikit lebih berat.",
},
radio= {
	name= "Radio transistor",
	description= "Hadapkan ke sana kemari sampai suaranya paling keras, dan antenanya menunjuk permukiman terdekat.",
},
tv= {
	name= "Televisi",
	description= "Dua saluran, dua-duanya menayangkan bayanganmu. Tang untuk ganti saluran masih di atasnya.",
},
vacuum= {
	name= "Pengisap debu",
	description= "Bentuknya roket, ributnya juga. Debu zaman sekarang terlalu banyak untuknya.",
},
washer= {
	name= "Mesin cuci",
	description= "Dulu ia berjalan-jalan sendiri di kamar mandi. Motornya masih kuat berkelana.",
},
stove= {
	name= "Kompor gas",
	description= "Ternyata ada yang ingat mematikannya.",
},
freezer= {
	name= "Kulkas",
	description= "Tanpa listrik pun panas dan tikus tertahan di luar. Makanan di dekatnya lebih awet.",
},
samovar= {
	name= "Samovar",
	description= "Sembilan medali di perutnya. Dengan air bersih dan sebatang kayu, puing mana pun jadi vila.",
},
bathtub= {
	name= "Bak mandi",
	description= "Besi cor. Air panas dan sabun mengusir debu yang membuat dosimeter berdetik.",
},
furniture= {
	name= "Perabot",
	description= "Tiga tahun antre, semalam di tungku.",
},
carpet= {
	name= "Permadani",
	description= "Seumur hidup tergantung di dinding. Belum pernah ada yang boleh berbaring di atasnya.",
},
mattress= {
	name= "Kasur",
	description= "Bergaris, berbonggol, bercap kemah pionir. Jauh lebih baik daripada tanah.",
},
armchair= {
	name= "Kursi empuk",
	description= "Ia menyimpan bentuk pemiliknya. Lama-lama kalian akan akrab.",
},
sofa= {
	name= "Sofa",
	description= "Ada satu per yang mengincarmu. Hafalkan tempatnya, lalu tidurlah seperti menteri.",
},
singer= {
	name= "Mesin jahit",
	description= "Sudah melewati dua perang dan sanggup menembus empat lapis terpal. Lebih baik dari jarum mana pun.",
},
drill_mill= {
	name= "Bor duduk",
	description= "Ada yang memasangi engkol sepeda. Lambat, lurus, dan senilai sekotak perkakas.",
},
metal_lathe= {
	name= "Mesin bubut",
	description= "Dengan ini kamu bisa membuat mesin apa pun. Tinggal membawanya pulang.",
},

-- The dead and their traces
skeleton1= {
	name= "Kerangka bermantel",
	description= "Tas jaring masih melilit pergelangannya.",
},
skeleton2= {
	name= "Kerangka berbaju kerja",
	description= "Ia bertahan sampai akhir sif. Ada yang berdenting di saku dadanya.",
},
skeleton3= {
	name= "Kerangka prajurit",
	description= "Tak ada yang datang menggantikannya. Kantong pelurunya terkancing.",
},
skeleton4= {
	name= "Kerangka berjas putih",
	description= "Sampai akhir pun masih ada obat di tasnya. Sayang, bukan obat yang tepat.",
},
skeleton5= {
	name= "Kerangka penjarah",
	description= "Tiga arloji di satu lengan, dan lubang di belakang kepala.",
},
human_skeleton= {
	name= "Kerangka manusia",
	description= "Tak ada lagi yang bisa diambil. Tapi ada yang bisa dilakukan, kalau kamu punya sekop.",
},
bloody_traces= {
	name= "Bercak darah",
	description= "Ada yang terbaring di sini. Itu kamu.",
},

-- Books
magazine= {
	name= "Majalah",
	description= "Cara merajut baret, cara memperbaiki setrika, cara kita hidup di tahun 2000.",
},
schoolbook= {
	name= "Buku pelajaran",
	description= "Semua orang besar sudah diberi kumis. Rupanya baru di sini ada gunanya.",
},
dusty_book= {
	name= "Buku berdebu",
	description= "Tanpa sampul, tanpa judul, dan coretan angka di tiap tepi halaman. Pelajari sampai habis, kamu dapat satu poin resep.",
},
book_fireworks= {
	name= "Asyiknya Piroteknik",
	description= "Untuk klub sekolah, dengan pengawasan orang dewasa. Terpaksa kamu orangnya.",
},
book_survival= {
	name= "Sahabat Pejalan Muda",
	description= "Buku ini mengira kamu pulang hari Minggu. Selebihnya benar semua.",
},
book_cookery= {
	name= "Buku Makanan Sehat",
	description= "Halaman berwarnanya sebaiknya dilewati saat perut kosong.",
},
book_sewing= {
	name= "Potong dan Jahit",
	description= "Polanya dicetak tumpang tindih, seperti peta persimpangan rel.",
},
book_steelArms= {
	name= "Latihan Bayonet",
	description= "Dua orang kecil saling memperagakan selama sembilan puluh halaman tanpa ganti raut muka.",
},
book_thrownArms= {
	name= "Lempar dan Panah",
	description= "Buku pelatih. Tak disebut bahwa sasarannya bisa berlari ke arahmu.",
},
book_fireArms= {
	name= "Panduan Senjata Ringan",
	description= "Perakitan mengikuti urutan terbalik. Semestinya tak ada suku cadang tersisa.",
},
book_explosive= {
	name= "Pekerjaan Peledakan",
	description= "Sudut-sudutnya hangus. Bab terakhir belum dibaca.",
},
book_blacksmith= {
	name= "Pandai Besi Desa",
	description= "Semua warna besi panas, dari ceri sampai jerami, dalam foto hitam putih.",
},
book_mechanics= {
	name= "Mobil dan Perbaikannya",
	description= "Halaman paling berguna mudah ditemukan dari bekas jempolnya.",
},
book_chemistry= {
	name= "Buku Pegangan Laboran",
	description= "Asam ke air, jangan air ke asam. Lubang di sampul menjelaskan sebabnya.",
},

-- Papers and the things of stories
premium_letter= {
	name= "Surat orang asing",
	description= [[Dilipat segitiga, seperti surat dari garis depan dulu. Alamatnya: "Untuk siapa pun yang masih berjalan".]],
	text= "Kamu sedang tidur, atau hampir mati; entah yang mana, aku tak enak membangunkanmu.\n\nKutinggalkan sebuah buntalan dan burungnya. Burung itu lebih pintar dari kita berdua, lepaskanlah.\n\nKami pergi ke selatan lalu ke timur, dan di tiap pos jaga kami mengubur apa yang bisa kami sisihkan. Cari di dekat palang. Ambil semuanya, tak ada lagi yang menyusul di belakangmu.\n\nRebus airmu.",
},
listOfPatiences= {
	name= "Daftar pasien",
	description= "Salinan karbon dari meja penerimaan. Hampir semua baris dicoret pakai penggaris.",
	text= [[Bangsal isolasi. Masuk: 214.

Antonov, P. Dicoret.
Belykh, N. Dicoret.
Veresova, A., 6 tahun. Dicoret.

Begitu seterusnya, lima lembar. Menjelang akhir, tiga baris dibiarkan tak dicoret, dengan kurung pensil merah:

"Tanpa demam di hari kesembilan. Jangan dipulangkan. Serahkan kepada komisi beserta semua suratnya."]],
},
doctor_diary= {
	name= "Perekam dokter",
	description= "Pitanya berhenti selebar jari sebelum habis. Sisa baterainya pas-pasan.",
	text= [["...jalan tidak ini? Hari kedua belas. Ini bukan penyakit radiasi, apa pun yang mereka suruh kami tulis. Penyakit radiasi tidak menular dari pasien ke perawat.

Hari kelima belas. Komisi datang dengan baju yang cuma pernah kami lihat di poster. Mereka tahu harus ke bangsal mana. Satu pertanyaan pun tak mereka ajukan.

Hari keenam belas. Tiga puluh sembilan koma empat. Kalau ada yang mendengar ini: formulirnya sudah mereka cetak lebih dulu."]],
},
shashkovs_letter= {
	name= "Surat keluarga Shashkov",
	description= "Tak pernah diposkan. Ditinggalkan di bawah mangkuk gula, tempat keluarga selalu mencari lebih dulu.",
	text= "Kami menunggu selama mungkin. Malam ini seisi jalan kita dinaikkan ke kereta, satu koper seorang. Tak ada yang bilang ke mana, tapi kami disuruh membawa bot laken.\n\nKeluargamu segerbong dengan kami, sehat dan selamat. Kami akan tetap bersama dan meninggalkan kabar di tiap perhentian.\n\nPintu kami kunci, anak kuncinya kami taruh di tempat biasa. Di ruang bawah tanah ada selai; habiskan dulu yang sudah dibuka.\n\nKeluarga Shashkov",
},
diary_sasha1= {
	name= "Buku harian Sasha: awal",
	description= "Kertas kotak-kotak, disobek di sepanjang staplesnya. Tulisannya rapi.",
},
diary_sasha2= {
	name= "Buku harian Sasha: tengah",
	description= "Di sini tintanya habis dan diganti pensil.",
},
diary_sasha= {
	name= "Buku harian Sasha",
	description= "Buku bersampul kain minyak, separuh halamannya hilang. Catatan terakhir ditulis di atas lutut.",
},
achievement_ledokol= {
	name= "Lencana pemecah es",
	description= "Kuningan dan enamel biru. Di baliknya ada goresan jarum.",
	text= [[Di depan: "Untuk pelayaran di tengah es".

Di belakang: "Empat puluh satu orang melewatkan musim dingin di sini. Siapa pun yang memakai ini, anggaplah dirimu yang keempat puluh dua."]],
},
video1_pre= {
	name= "Film belum dicuci",
	description= [[Kaleng bersegel isolasi, bertuliskan "Buka hanya dalam gelap". Perlu tabung, pengembang, dan fiksir.]],
},
photo_melt1= {
	name= "Pengembang",
	description= "Dua saset, besar dan kecil. Ini yang masuk duluan.",
},
photo_melt2= {
	name= "Fiksir",
	description= "Berbau cuka, dan berbau kamar mandi yang dulu dikunci Ayah dari dalam.",
},
bachok= {
	name= "Tabung cuci film",
	description= "Plastik hitam dengan spiral di dalamnya. Film dimasukkan sambil meraba, di bawah mantel.",
},
bachok2= {
	name= "Tabung berisi film",
	description= "Filmnya sudah masuk. Sekarang giliran pengembang dan air bersih.",
},
bachok3= {
	name= "Tabung, film tercuci",
	description= "Jangan diintip dulu. Tanpa fiksir, cahaya pertama akan menghapus semuanya.",
},
bachok4= {
	name= "Tabung, film terfiksir",
	description= "Tinggal dibilas dan dikeringkan.",
},
video1= {
	name= "Film tercuci",
	description= "Tak ada proyektor, tapi gambarnya bisa diterawang ke langit, satu per satu.",
	text= [[Lapangan stasiun, direkam dari jendela. Orang-orang dengan buntalan naik ke truk. Tak ada yang berlari.

Selanjutnya, orang berbaju pelindung memilah antrean jadi dua. Seorang memegang daftar. Isyarat yang sama di tiap gambar: kiri, kiri, kiri, kanan.

Di gambar-gambar terakhir ia mendongak, lurus ke lensa. Di belakangnya ada pintu dengan setengah kata: "...GRES".]],
},
npc_varya= {
	name= "Varya",
	description= "Ia berjalan dua langkah di belakang, membawa barangnya sendiri, dan tak meminta apa-apa.",
},
passenger= {
	name= "Penumpang",
	description= "Tujuh puluh kilo nasihat tentang jalan. Di mantelnya tersemat catatan dari bartender.",
	text= "Antar dalam keadaan utuh. Beri makan dua kali sehari. Jangan pinjami uang dan jangan biarkan menyetir.",
},
supply_crate= {
	name= "Peti perbekalan",
	description= "Ada permukiman yang menghitung hari menunggu ini. Surat jalannya dipaku di tutup.",
	text= "Biji-bijian, 12 kg. Garam, 3 kg. Sabun, 10 batang. Korek, 40 kotak.\n\nDitimbang saat dikirim. Akan ditimbang saat diterima.",
},
delivery_crate= {
	name= "Kiriman tersegel",
	description= "Tali, lak, dan label. Tak berdetak, tak bocor, dan selebihnya bukan urusanmu.",
	text= "Sisi ini di atas. Serahkan langsung kepada penerima. Kalau penerima sudah mati, serahkan kepada yang paling sedih.",
},
take_stash_crate= {
	name= "Peti dari simpanan",
	description= "Tanah di tiap celah. Pemiliknya menulis pesan dengan kapur untuk si penemu.",
	text= "Kalau aku yang menyuruhmu, bawa hati-hati. Kalau bukan, aku hafal sepatumu.",
},
place_stash_crate= {
	name= "Peti untuk simpanan",
	description= "Dilumuri ter seluruhnya, dengan petunjuk terselip di bawah gagang.",
	text= "Sedalam tiga mata sekop. Kembalikan rumputnya, hijau di atas. Jangan tandai tempatnya, terakhir kali ada yang memasang papan nama.",
},
comrade_stuff= {
	name= "Barang seorang kawan",
	description= "Cangkir, pisau cukur, bebat kaki cadangan, dan secarik catatan. Itulah orangnya, lengkap.",
	text= "Kalau kamu membaca ini, ambil pisau cukurnya, itu barang bagus. Sisanya bawa ke bar, dan bilang aku tak berutang apa-apa pada siapa pun.",
},
hazmat= {
	name= "Baju institut",
	description= "Nomor inventaris di punggung, jahitan lapuk di ketiak. Cukup untuk satu lorong.",
},
smoke_bomb= {
	name= "Tabung asap",
	description= "Dari lemari pertahanan sipil. Masa berlakunya habis lebih dulu daripada masa berlaku orang-orang.",
},
cigarette= {
	name= "Rokok terakhir",
	description= "Agak bengkok. Sudah lama disimpan di balik telinga.",
},
cigarette_fire= {
	name= "Rokok menyala",
	description= "Lima menit cahaya, terlihat dari jarak satu kilometer.",
},
coffin= {
	name= "Peti mati",
	description= "Pemesannya tak pernah datang. Kering, berlapis, dan tak kena angin, asal kamu tak percaya takhayul.",
},
shotgun_parts= {
	name= "Bagian senapan sebar",
	description= "Popor dari satu senapan, kunci dari senapan lain, larasnya tak ada.",
},

-- Chests and presents
premium_starter_set= {
	name= "Buntalan orang asing",
	description= "Disiapkan oleh orang yang tahu persis seperti apa hari pertama itu. Suratnya di bagian Tugas.",
},
daily_crate1= {
	name= "Jatah harian",
	description= "Air, sekaleng makanan, dan sesuatu dari laci pribadi juru gudang.",
},
weapon_crate= {
	name= "Peti senjata",
	description= "Hijau, bergagang tali, segel timbalnya utuh. Berbau minyak senapan.",
},
premium_chest1= {
	name= "Simpanan penyintas no. 1",
	description= [[Kaleng susu terbenam di lumut. Di tutupnya: "Ambil, kamu lebih perlu".]],
},
premium_chest2= {
	name= "Simpanan penyintas no. 2",
	description= "Kotak perkakas di bawah palang jalan, dibungkus jas hujan.",
},
premium_chest3= {
	name= "Simpanan penyintas no. 3",
	description= [[Ada yang menulis dengan kapur: "Mulai dari sini, tutup wajahmu".]],
},
premium_chest4= {
	name= "Simpanan penyintas no. 4",
	description= "Peti jagawana, dengan rantai sepeda sebagai gembok.",
},
premium_chest5= {
	name= "Simpanan penyintas no. 5",
	description= "Milik pos jaga yang tak ada lagi di peta mana pun.",
},
premium_chest6= {
	name= "Simpanan penyintas no. 6",
	description= "Kotak pemancing. Sudah jadi tempat duduk selama sekian musim dingin.",
},
premium_chest7= {
	name= "Simpanan penyintas no. 7",
	description= "Loker kondektur, dengan tatakan gelas masih terikat.",
},
premium_chest8= {
	name= "Simpanan penyintas no. 8",
	description= "Kotak pertahanan sipil. Sekali ini isinya cocok dengan daftarnya.",
},
premium_chest9= {
	name= "Simpanan penyintas no. 9",
	description= "Kereta samping tanpa motornya, terkubur sampai kaca depan.",
},
premium_chest10= {
	name= "Simpanan penyintas no. 10",
	description= "Alat steril mantri desa, yang besar.",
},
premium_chest11= {
	name= "Simpanan penyintas no. 11",
	description= "Simpanan pemburu, digantung di luar jangkauan beruang.",
},
premium_chest12= {
	name= "Simpanan penyintas no. 12",
	description= "Tas pengangkut uang. Uangnya dibuang supaya muat.",
},
premium_chest13= {
	name= "Simpanan penyintas no. 13",
	description= "Loker sopir jarak jauh. Aktris di tutupnya sudah pudar jadi biru.",
},
premium_chest14= {
	name= "Simpanan penyintas no. 14",
	description= "Lubangnya digali partisan. Isinya saja yang diperbarui.",
},
premium_chest15= {
	name= "Simpanan penyintas no. 15",
	description= "Dibawa keluar lewat gerbang pabrik, sepotong demi sepotong.",
},
premium_chest16= {
	name= "Simpanan penyintas no. 16",
	description= "Peti tentara berlapis seng, dipatri rapat.",
},
premium_chest17= {
	name= "Simpanan penyintas no. 17",
	description= "Drum minyak beralas palsu.",
},
premium_chest18= {
	name= "Simpanan penyintas no. 18",
	description= "Dilas dari baja tank oleh orang yang tak punya baja lain.",
},
premium_chest19= {
	name= "Simpanan penyintas no. 19",
	description= "Peti angkut ahli geologi. Sampelnya mengalah pada barang yang lebih berguna.",
},
premium_chest20= {
	name= "Simpanan penyintas no. 20",
	description= "Kapsul roket cuaca. Isinya tetap kering.",
},
premium_chest21= {
	name= "Simpanan penyintas no. 21",
	description= [[Yang terakhir. Di tutupnya: "Aku cuma sampai di sini. Kamu akan sampai lebih jauh".]],
},
miniboss_chest_1= {
	name= "Karung gelandangan",
	description= "Semua yang bisa dipungut orang tanpa banyak membungkuk.",
},
miniboss_chest_2= {
	name= "Koper penjarah",
	description= "Diikat sabuk. Tak satu pun isinya milik si empunya.",
},
miniboss_chest_3= {
	name= "Peti kepala geng",
	description= "Jatahnya, dan sebagian jatah anak buahnya.",
},
miniboss_chest_4= {
	name= "Peti juru gudang",
	description= "Menurut dokumen, semua ini sudah dimakan tikus.",
},
miniboss_chest_5= {
	name= "Brankas gerombolan",
	description= "Tiga gembok untuk tiga sahabat. Semua kuncinya ditemukan pada satu orang.",
},
miniboss_chest_6= {
	name= "Brankas ataman",
	description= "Apa pun yang berharga di seisi provinsi berakhir di sini.",
},
ny_chest_1= {
	name= "Kantong permen",
	description= "Dibagikan seusai pesta anak, kalau kamu mau membaca sajak.",
},
ny_chest_2= {
	name= "Peti berembun beku",
	description= "Tutupnya membeku. Embuskan napas ke engselnya.",
},
ny_chest_3= {
	name= "Peti es",
	description= "Ada yang gelap membayang di balik dindingnya. Untungnya tak bergerak.",
},
gift_trade_ny2021= {
	name= "Kado curian",
	description= "Para begal baru sampai di pitanya. Nama di labelnya sudah luntur.",
},
christmas_gift= {
	name= "Kado Tahun Baru",
	description= "Bertahun-tahun menunggu di bawah sebuah pohon, dan masih harum mandarin.",
},
christmas_gift2= {
	name= "Kado Tahun Baru besar",
	description= "Jenis yang disisihkan serikat buruh untuk pimpinan.",
},
gift2019= {
	name= "Kremlin karton",
	description= "Menara bergagang tali. Cokelatnya di dasar, di bawah karamel.",
},
gift2019_2= {
	name= "Bingkisan hari raya",
	description= "Satu untuk tiap karyawan. Tanda tangan di sini.",
},
emba_chest1= {
	name= "Wadah sampel",
	description= [[Labelnya "Jangan dikocok", dan di bawahnya, pakai pensil, "serius".]],
},
emba_chest2= {
	name= "Koper ekspedisi",
	description= "Akar sudah melilitnya tiga kali tanpa menemukan jalan masuk.",
},
emba_ad_box= {
	name= "Kiriman udara Progres",
	description= "Kuncinya terbuka setelah kamu mendengarkan pesan dari organisasi.",
},
herb_box= {
	name= "Kotak tukang jamu",
	description= "Dua belas sekat, masing-masing berlabel penyakit, bukan tanaman.",
},

-- Tickets, coupons and companions
base_ticket= {
	name= "Karcis kafilah",
	description= "Untuk satu penumpang dengan barangnya, dari mana saja ke permukiman terdekat. Mereka yang akan mencarimu.",
},
ad_tv= {
	name= "Televisi menyala",
	description= "Tak tersambung ke mana-mana, dan sedang menayangkan undian. Sebaiknya tak usah dipikirkan.",
},
closed_coupon= {
	name= "Kupon tersegel",
	description= "Undian langsung: sobek di garisnya. Semua kupon menang, dan itu mencurigakan.",
},
coupon_10= {
	name= "Kupon hijau",
	description= "Obralnya sudah lama lewat, tapi toko masih menebusnya seharga sepuluh tutup botol.",
},
coupon_25= {
	name= "Kupon biru",
	description= "Tidak sah tanpa cap. Yang ini punya dua, dan nilainya dua puluh lima tutup botol.",
},
coupon_50= {
	name= "Kupon merah",
	description= "Katanya diskon separuh untuk apa saja. Toko lebih suka memberimu lima puluh tutup botol.",
},
coupon_90= {
	name= "Kupon emas",
	description= "Salah cetak, dan pencetaknya dipecat. Sembilan puluh tutup botol.",
},
raven_cage= {
	name= "Gagak dalam sangkar",
	description= "Ia sudah lama paham cara kerja gerendelnya dan menunggu apakah kamu akan paham juga.",
},
pumpkin_pet= {
	name= "Labu hidup",
	description= "Gigi itu tak ada yang memahatnya. Ia menggelinding mengikuti siapa pun yang memberinya makan.",
},
polar_fox= {
	name= "Rubah kutub",
	description= "Datangnya tanpa suara. Hitung sendokmu.",
},
polar_bear= {
	name= "Anak beruang kutub",
	description= "Sekarang ia masih bisa digendong. Bersahabatlah selagi sempat.",
},
wolf_lvl1= {
	name= "Anak serigala",
	description= "Isinya cuma kaki dan nafsu makan.",
},
wolf_lvl2= {
	name= "Serigala setahun",
	description= "Ia berhenti mengunyah sepatu, kini giliran pemiliknya.",
},
wolf_lvl3= {
	name= "Serigala muda",
	description= "Datang kalau dipanggil, asal memang searah.",
},
wolf_lvl4= {
	name= "Serigala dewasa",
	description= "Sebanyak apa pun kamu memberi makan, matanya tetap ke hutan.",
},
wolf_lvl5= {
	name= "Serigala kawakan",
	description= "Telinga sobek, dan tak ada gerakan yang sia-sia.",
},
wolf_lvl6= {
	name= "Pemimpin kawanan",
	description= "Ia menganggapmu kawanannya. Suatu kehormatan.",
},

-- Things of the seasons
fireworks= {
	name= "Kembang api",
	description= "Seluruh penjuru akan tahu kamu masih hidup dan sedang senang.",
},
confetti= {
	name= "Letupan konfeti",
	description= "Sampai bulan Mei kamu masih menemukannya di sepatu.",
},
bengal= {
	name= "Kembang api tangan",
	description= "Empat puluh detik masa kecil. Bisa juga menyalakan api di tengah angin apa pun.",
},
ny_gift_part= {
	name= "Rumbai dan pita",
	description= "Isi perut boneka salju. Sepuluh genggam jadi satu kado.",
},
ny_gift= {
	name= "Kado buatan sendiri",
	description= "Isinya hampir bungkus semua. Di permukiman orang tetap senang.",
},
ball_summon1= {
	name= "Bola boneka salju",
	description= "Di dalamnya ada boneka salju. Begitu pertempuran mulai, ia ada di luar.",
},
ball_terem= {
	name= "Bola kaca pondok salju",
	description= "Intip jendela kecilnya sebelum tidur, besoknya kamu bangun seolah semalaman tidur di atas tungku hangat.",
},
bear_ball= {
	name= "Bola beruang",
	description= "Raksasa itu memakainya sebagai jantung. Dengan bola ini, tiap kepala es memberimu lebih banyak pelajaran.",
},
ice_key= {
	name= "Kunci es",
	description= "Membuka kamar harta benteng es. Sebelum itu, ia menjaga sosis tetap dingin.",
},
hw_mask_part= {
	name= "Secuil topeng",
	description= "Telinga, atau mungkin hidung. Sepuluh potong jadi wajah untuk menakuti tetangga.",
},
dark_crystal= {
	name= "Kristal gelap",
	description= "Ia mengingat tiap monster yang kamu bunuh dan menceritakannya di malam hari.",
},
daredevil_skull= {
	name= "Tengkorak Si Nekat",
	description= "Tuangi bensin dan nyalakan korek. Bagian motor lainnya akan datang sendiri.",
},
scroll_random= {
	name= "Gulungan tersegel",
	description= "Teksnya belum memutuskan mau jadi apa. Nanti, begitu segelnya patah.",
},
scroll_wind= {
	name= "Gulungan angin buritan",
	description= "Bacalah keras-keras, dan ke mana pun kamu berpaling, angin ada di punggungmu.",
},
scroll_harvest= {
	name= "Gulungan kelimpahan",
	description= "Bunyinya seperti laporan kongres partai, bedanya yang ini terwujud.",
},
scroll_return= {
	name= "Gulungan pulang",
	description= "Satu baris, dan kamu sudah di gerbang permukiman terdekat dengan telinga berdenging.",
},
coins= {
	name= "Koin penyihir tua",
	description= "Cetakan yang sudah ditarik Sang Maut. Ia menukarnya satu lawan satu.",
},
hunter_sign= {
	name= "Tanda pemburu",
	description= "Diberikan satu untuk tiap monster. Masing-masing masih ditempeli satu jiwa.",
},
egg_def1= {
	name= "Telur putih",
	description= "Direbus matang dan minta diwarnai. Tiap pedagang punya.",
},
easter_egg_1= {
	name= "Telur merah",
	description= "Juara di meja: sudah memecahkan enam yang lain.",
},
easter_egg_2= {
	name= "Telur hijau",
	description= "Diwarnai dengan obat yang dulu dioleskan ke lutut lecet.",
},
easter_egg_3= {
	name= "Telur biru",
	description= "Para ayam jago menjaganya seakan mereka yang bertelur.",
},
easter_egg_4= {
	name= "Telur lukis",
	description= "Sepekan bekerja dengan lilin dan jarum. Dosa kalau dimakan, tapi bisa.",
},
easter_egg_5= {
	name= "Telur emas",
	description= "Kakek tak bisa memecahkannya, nenek juga tidak. Jauhkan dari tikus.",
},
emba_mushroom= {
	name= "Jamur Emba",
	description= "Kemarin ia masih berjalan. Simpan di saku tersendiri.",
},
emba_biomass= {
	name= "Biomassa",
	description= "Hangat, hijau, dan tiap pagi sedikit lebih besar. Laboratorium menerima berapa pun.",
},
emba_fuel= {
	name= "Bahan bakar hayati",
	description= "Mesin diesel mana pun mau. Asapnya berbau sup jamur.",
},
emba_herbicide= {
	name= "Herbisida",
	description= "Satu-satunya yang membuat belukar Emba minggir. Berdirilah membelakangi angin.",
},
emba_extractor= {
	name= "Ekstraktor",
	description= "Penggiling daging berstatus rahasia. Jamur masuk, biomassa keluar.",
},
pump_dumb= {
	name= "Kepala Labu",
	description= "Isi kepalanya biji semua. Demi tiga permen, dua hari penuh ia mengambilkan apa pun yang kamu tunjuk.",
},
monopolist_elf= {
	name= "Peri monopolis",
	description= "Dalam dua hari ia bisa mendapatkan apa saja, komisinya cokelat. Jangan minta kuitansi.",
},
emba_robot= {
	name= "Robot Emba",
	description= "Dibuat untuk mengambil sampel di Venus. Penugasan ini dianggapnya cuti sakit.",
},

-- Money
caps= {
	name= "Tutup botol",
	description= "Tak ada lagi yang membuatnya, jadi semua orang menerimanya.",
},
black_ruble= {
	name= "Rubel hitam",
	description= "Uang kertas lama bercap jelaga permukiman. Berlaku di barat Ural.",
},
iron_nut= {
	name= "Mur besi",
	description= "Uang pabrik-pabrik Ural. Yang palsu ketahuan saat dipasang di baut.",
},
ration_card= {
	name= "Kartu jatah",
	description= "Di Siberia orang hanya percaya pada yang bisa dijadikan roti.",
},
halloween_coin= {
	name= "Koin Sang Maut",
	description= "Datangnya sepasang-sepasang dan selalu dingin.",
},
halloween_soul= {
	name= "Jiwa",
	description= "Tak berbobot dan sedikit mengeluh. Sang Maut membayar mahal.",
},
ny_balls= {
	name= "Bola hias",
	description= "Masing-masing di sarang kapasnya. Pohonnya selalu kurang beberapa.",
},
ny_cookie= {
	name= "Kue jahe bulat",
	description= "Terlalu berharga untuk dimakan. Keajaiban musim dingin dibayar dengan ini.",
},
emba_disk= {
	name= "Disket",
	description= "Karya seumur hidup seseorang, per 360 kilobita. Progres menukarnya dengan barang.",
},
balls= {
	name= "Bola hias lama",
	description= "Dari pohon yang sudah lama dibongkar.",
},
snow_sign= {
	name= "Tanda salju",
	description= "Penghargaan untuk jasa di musim dingin. Tak meleleh, bulan Juli sekalipun.",
},

-- Symbols
exp= {
	name= "Pengalaman",
	description= "Yang tersisa setelah memarnya hilang.",
},
random_item= {
	name= "Sesuatu",
	description= "Kamu tak akan tahu sebelum melihat.",
},
fear= {
	name= "Rasa takut",
	description= "Dengan inilah kuali Sang Maut mendidih.",
},
joy= {
	name= "Kegembiraan",
	description= "Barang paling langka. Dengan inilah lampu pohonnya menyala.",
},
exp_halloween= {
	name= "Ketenaran pemburu",
	description= "Para monster mulai menakuti anaknya dengan namamu.",
},
exp_new_year= {
	name= "Perbuatan baik",
	description= "Seseorang di utara sedang membuat daftar.",
},
exp_emba_event= {
	name= "Penelitian",
	description= "Satu halaman lagi dalam laporan ekspedisi.",
},
exp_easter= {
	name= "Urusan musim semi",
	description= "Kelinci mengingat siapa yang membantu.",
},
exp_ally_raven= {
	name= "Pengalaman gagak",
	description= "Tentu saja ia sudah tahu semua itu dari dulu.",
},
exp_ally_wolf= {
	name= "Pengalaman serigala",
	description= "Satu bekas luka lagi di balik bulunya.",
},
exp_ally_pumpkin= {
	name= "Pengalaman labu",
	description= "Ia sedang matang.",
},
exp_ally_polar_fox= {
	name= "Pengalaman rubah kutub",
	description= "Tiap kali langkahnya makin senyap.",
},
exp_ally_polar_bear= {
	name= "Pengalaman beruang kutub",
	description= "Sebagian besar larinya ke bahu.",
},
rep_olonec= {name= "Reputasi di Olonets"},
rep_leningrad= {name= "Reputasi di Leningrad"},
rep_tver= {name= "Reputasi di Tver"},
rep_ryazan= {name= "Reputasi di Ryazan"},
rep_tula= {name= "Reputasi di Tula"},
rep_briansk= {name= "Reputasi di Bryansk"},
rep_kiev= {name= "Reputasi di Kiev"},
rep_voronej= {name= "Reputasi di Voronezh"},
rep_rostov= {name= "Reputasi di Rostov"},
rep_arzamas= {name= "Reputasi di Arzamas"},
rep_izhevsk= {name= "Reputasi di Izhevsk"},
rep_chelyabinsk= {name= "Reputasi di Chelyabinsk"},
rep_sverdlovsk= {name= "Reputasi di Sverdlovsk"},
rep_magnitogorsk= {name= "Reputasi di Magnitogorsk"},
rep_tymen= {name= "Reputasi di Tyumen"},
rep_surgut= {name= "Reputasi di Surgut"},
rep_kurgan= {name= "Reputasi di Kurgan"},
rep_omsk= {name= "Reputasi di Omsk"},
rep_novosibirsk= {name= "Reputasi di Novosibirsk"},
rep_krasnoyarsk= {name= "Reputasi di Krasnoyarsk"},
rep_irkutsk= {name= "Reputasi di Irkutsk"},
}
