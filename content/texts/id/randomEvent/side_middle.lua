return {
german_start= {
	episode= {
		[1]= [["Di hutan ada orang Jerman. Tiap musim gugur kutangkap, dan tiap musim semi bajingan itu kabur." Si tua mencoba duduk dan tak bisa. "Kakiku. Kamu saja. Tapi hidup-hidup, dengar? Dia gampang masuk angin."]],
	},
	choice= {
		[1]= [[Jawab "Siap"]],
	},
},
german_dugout= {
	name= "Pondok tanah",
	episode= {
		[1]= "Jalan setapak bertabur pasir menuju pondok tanah itu. Di pintunya duduk seorang lelaki dengan koper terkemas, melihat arloji.",
		[2]= [["Saya dari Leipzig, datang menyetel mesin tanam. Musim dingin pertama mereka mau menggantung saya karena roket-roket itu. Kuzmich bilang, tawanan tak boleh. Jadi saya tawanan, dan musim panas saya kabur, karena jalan kaki baik untuknya." Ia memandang ke belakangmu. "Kenapa bukan dia sendiri yang datang?"]],
		[3]= [[Dieter melepas kacamata dan mengelapnya. Lalu dari bawah dipan ia menarik kursi beroda mesin tanam. "Saya membuatnya untuk tahun depan. Ayo cepat."]],
	},
	choice= {
		[1]= [[Bilang "Hände hoch"]],
		[2]= "Ceritakan soal kakinya",
	},
},
kuzmich= {
	episode= {
		[1]= [["Dekati dari bawah angin. Dan bawakan syal, dia tak pernah pakai syal."]],
		[2]= [[Dieter menunggu di luar pintu. Kuzmich berbaring menghadap dinding. "Dapat? Ya, selesai sudah. Tulis surat penyerahannya. Biar dia hidup seperti manusia. Perangku tamat."]],
		[3]= "Mereka menandatanganinya di atas bangku. Kuzmich bertanya, sebenarnya nama orang Jerman itu siapa. Lalu ia menyuruh mengambil botol dari bawah ranjang, yang disimpan sejak tahun empat puluh tiga untuk hari kemenangan.",
		[4]= [["Dasar lembek." Kuzmich duduk. Kursi itu ia sebut rampasan perang, dan semenit kemudian ia meluncur melintasi halaman. Di depannya, membungkuk dan memilih tanah yang paling rata, si Jerman melarikan diri.]],
		[5]= [[Kuzmich tidur. Dieter di sampingnya menaruh jari di bibir. "Sekarang dia banyak tidur. Karena damai."]],
		[6]= [["Kemarin kukejar sampai rumah mandi. Dia mulai lemah."]],
	},
	choice= {
		[1]= "Tulis surat penyerahannya",
		[2]= "Lapor si Jerman kabur lagi",
	},
},
red_mushrooms_start= {
	episode= {
		[1]= [["Sudah dua tahun semuanya bersih. Susu, ikan, semuanya. Kata orang tanahnya sudah sembuh, anakku terus dikasih apel." Ia mengetuk jarumnya dengan kuku. "Bawakan aku jamur merah dari hutan merah. Cuma formalitas."]],
	},
	choice= {
		[1]= "Cari jamurnya",
	},
},
red_mushrooms_wood= {
	name= "Hutan merah",
	episode= {
		[1]= "Pinus-pinusnya berdiri sewarna karat dan tak membusuk. Jamurnya merah sampai ke dalam, sebesar piring, dan tak satu pun berulat. Mulutmu serasa mengulum koin.",
		[2]= "Jamurnya hangat. Harinya dingin.",
		[3]= "Kamu membawanya di ujung galah, seperti lentera. Orang yang berpapasan menyingkir dari jalan.",
	},
	choice= {
		[1]= "Lari masuk dan petik satu",
		[2]= "Pancing satu dengan galah",
	},
},
taras= {
	episode= {
		[1]= [["Tak buru-buru," katanya. "Kapan kamu berangkat?"]],
		[2]= [[Ia mendekatkan alatnya ke jamur. Sunyi. Ia menempelkannya ke tudung jamur itu. "Bersih," katanya, lalu terduduk di lantai. Di luar ada antrean dengan kaleng susu.]],
		[3]= "Seutas kawat kecil. Pencacahnya tersedak detaknya sendiri. Menjelang malam Taras sudah menyisihkan sepertiga gudang dan dua dari lima sumur. Anak perempuannya ia ukur paling akhir, tiga kali. Detaknya pelan, sama seperti orang lain.",
		[4]= [[Antrean itu diam. "Ya, dua tahun kita makan seperti manusia," kata seorang nenek. Ada yang ingat sekolah punya pencacah serupa, dan mereka pergi mengambilnya. Taras mereka angkat dari lantai.]],
		[5]= "Jamur itu tinggal di panci timbal. Tiap pagi Taras membuka tutupnya dan mendengarkan detaknya, seperti orang lain mendengarkan burung.",
	},
	choice= {
		[1]= "Buka pencacahnya, cari yang putus",
		[2]= "Buka pintu dan beri tahu antrean",
	},
},
soil_start= {
	episode= {
		[1]= [["Jerami tujuh tahun di situ tak membusuk. Di tanah ini semuanya ada, tapi tak ada siapa-siapa. Institut punya patokan, satu meter kubik, di balik kaca sejak tahun 1900. Bawakan aku segenggam. Cuma mau kucium baunya."]],
	},
	choice= {
		[1]= "Pergi ke institut",
	},
},
soil_museum= {
	name= "Museum tanah",
	episode= {
		[1]= [[Kubusnya utuh. Tutupnya digeser, dan penjaganya sedang membuang ampas teko ke dalamnya. "Barang pameran jangan dipegang. Kuberi makan sejak 1960. Mereka kupindahkan dari pot pohon karet, buat memancing."]],
		[2]= [[Ia membalik sebongkah tanah. Sesuatu yang merah muda dan basah masuk ke lubangnya. Kamu sadar di semua ladang ini tak pernah melihat seekor pun. "Kenapa," kata penjaga, "di luar sudah habis?"]],
		[3]= "Ia menghitung tiga puluh ekor, seperti uang kembalian. Setelah berpikir, dua ia tukar: itu kesayangannya.",
		[4]= [[Ia menggali di tiga tempat dan mengendus sekopnya. Pulangnya ia diam. "Padahal kupakai memancing ikan perch," katanya, lalu mencari stoples yang lebih besar.]],
	},
	choice= {
		[1]= "Tanya siapa yang dipindahkan",
		[2]= "Tukar dengan teh",
		[3]= "Ajak dia melihat ladang",
	},
},
lidia= {
	episode= {
		[1]= [["Lantai dua, di belakang marmut awetan."]],
		[2]= [[Lidia mengendusnya dengan mata terpejam. Lalu tanah di telapaknya bergerak. Ia tak menjerit. Pelan sekali ia bilang: "Tutup pintunya."]],
		[3]= [[Ia meletakkannya satu per satu, berjarak setelapak. Mereka diam saja. Lalu seekor menemukan ujung mana yang depan, dan turun. "Tiga hari," kata Lidia.]],
		[4]= [[Seorang penjaga bersenapan melindungi bedeng dari gagak. "Belum waktunya," kata Lidia.]],
		[5]= "Separuh permukiman merangkak. Sebatang jerami mencuat dari tanah, separuh tertarik masuk, dan di sebelahnya ada gundukan kecil melingkar. Ketua membuka topinya.",
		[6]= [["Mereka maju semeter sepuluh senti. Kupasangi patok."]],
	},
	choice= {
		[1]= "Gali bedeng untuknya",
	},
},
vodka_start= {
	episode= {
		[1]= [["Carikan aku vodka. Buatan negara, tutup foil. Di sini tak ada yang mau menjual padaku, semua tahu dulu aku bagaimana." Ia meratakan surat di lututnya. "Sebelas tahun setetes pun tidak. Jangan pikir yang bukan-bukan. Atau pikirlah semaumu."]],
	},
	choice= {
		[1]= "Cari sebotol",
	},
},
grisha= {
	episode= {
		[1]= "Di atas peti ada lima gelas, dicuci sampai berdecit.",
		[2]= [[Empat ia tutup dengan roti. "Di kapal Keras Kepala kami bersumpah, yang terakhir minum untuk semua. Nah, masinisnya meninggal. Dan kepada Tonya aku bersumpah tak akan minum lagi. Tonya juga meninggal." Ia memandang gelas kelima. "Yang hidup masih bisa dibujuk."]],
		[3]= [[Ia menatapmu, lalu mengeluarkan daftar awak dan menuliskan namamu sebagai juru minyak. "Kalau begitu aku bukan yang terakhir." Kamu yang minum, lima gelas semuanya, dan ia menceritakan siapa tiap gelas itu.]],
		[4]= [[Ia memegang gelas itu sampai gelap. Lalu ia mencelupkan jari dan mengusapkannya di bibir. "Kawan-kawan akan bilang aku minum. Tonya akan bilang segitu belum minum." Sisanya untuk Don.]],
		[5]= [["Pompanya jalan? Itu dari Keras Kepala. Jangan dimanja, dia tak paham."]],
	},
	choice= {
		[1]= "Taruh botolnya",
		[2]= "Minta jadi awak kapal",
		[3]= "Duduk di sampingnya dan diam",
	},
},
science_start= {
	episode= {
		[1]= [["Tahun tujuh puluh sembilan saya membuat kesalahan. Sengaja. Minus ganti plus, dan seluruh seri itu tak akan meledak. Seratus empat puluh unit." Ia memilah kayu penyulut menurut panjang. "Saya hanya ingin melihat apakah lolos. Halaman empat puluh satu."]],
	},
	choice= {
		[1]= "Ambil buku kerjanya",
	},
},
science_safe= {
	name= "Bagian hitung",
	episode= {
		[1]= "Di ruangan itu dua meja dirapatkan dan ada satu gantungan mantel. Brankasnya disegel plastisin.",
		[2]= [[Halaman empat puluh satu. Minusnya dicoret jadi plus, halus, dengan tinta yang sama. Secarik catatan dijepitkan: "Lyova sayang, kamu lelah. Sudah kubetulkan, tak ada yang lihat. Supnya di ambang jendela. T."]],
		[3]= "Dengan mata pisau, searah serat, seperti membuang gerigi. Jadinya minus yang bagus. Catatannya kamu bakar.",
		[4]= "Buku itu beratnya dua ons. Beberapa kali kamu berganti tangan.",
	},
	choice= {
		[1]= "Pecahkan kodenya",
		[2]= "Bobol belakangnya",
		[3]= "Ambil catatannya dan kerik coretannya",
		[4]= "Biarkan begitu",
	},
},
lev= {
	episode= {
		[1]= [["Saya sudah menunggu tujuh tahun. Jangan lari."]],
		[2]= "Ia mengelap tangan di jaketnya, lalu sekali lagi.",
		[3]= [["Lolos." Ia mengusap halaman itu. "Seratus empat puluh kota. Berdiri entah di mana, dan tak tahu apa-apa." Lalu ia mengernyit. "Tapi kenapa Tanya bisa terlewat? Dia tak pernah terlewat apa pun. Dia pasti paham." Dan ia menangis.]],
		[4]= [[Lama ia membacanya, padahal cuma tiga baris. "Saya tak pernah memberitahunya. Supaya dia aman." Buku itu ia masukkan ke tungku dan catatannya ke saku dada. "Supnya sup kacang polong. Saya ingat hari itu."]],
		[5]= "Ia menanyai tiap pendatang apakah ada kabar dari seberang lautan. Mestinya ada.",
		[6]= [["Saya mengambil dua murid. Saya ajari mereka saling memeriksa. Dan bertanya dulu sebelum membetulkan."]],
	},
	choice= {
		[1]= "Serahkan bukunya",
		[2]= "Serahkan buku dan catatannya",
	},
},
defence_start= {
	episode= {
		[1]= [["Empat puluh senapan, dari timur. Dewan memutuskan: tak seorang pun lewat jembatan, tembak tanpa peringatan." Di luar jendela satu peleton menganggur. "Kamu yang pergi. Sendirian. Ini granat asap."]],
		[2]= [["Teropongku bagus," katanya di belakangmu. "Teropong dewan tidak."]],
	},
	choice= {
		[1]= "Ambil alih pos",
	},
},
defence_bridge= {
	name= "Pos di jembatan",
	episode= {
		[1]= "Mereka datang berbaris, senapan di bahu. Senapannya diraut dari kayu pagar dan dihitamkan jelaga. Barisan depan perempuan, barisan belakang anak-anak. Satu kilometer di belakang mereka debu mengepul: di situlah orang-orang yang mau ditakut-takuti dengan senapan kayu ini.",
		[2]= "Mereka menyeberang tanpa memutus langkah, takut kalau berhenti mereka jatuh. Anak lelaki terakhir menyerahkan senapannya padamu. Para bandit sudah sampai di tepi seberang.",
		[3]= "Tak seorang pun yang punya alat tembak lewat jembatan itu. Perintahnya bisa dibaca begitu.",
		[4]= [[Empat puluh laras mencuat dari asap, tertancap di tembok. Suaramu habis di "Senapan mesin dua, jangan tidur." Debu itu berbalik.]],
		[5]= "Papan terakhir kamu cabut di tengah desing peluru. Dari tepi seberang lama mereka menjelaskan kamu itu apa.",
	},
	choice= {
		[1]= "Angkat palangnya",
		[2]= "Turunkan palangnya",
		[3]= "Nyalakan asap dan perintahkan sekompi",
		[4]= "Bongkar papan jembatan",
	},
},
rustam= {
	episode= {
		[1]= [["Kenapa tak di posmu?"]],
		[2]= "Ia menulis laporan dan tak mendongak. Di halaman empat puluh orang sedang makan.",
		[3]= [["Orangku pasti patuh. Aku sendiri yang melatih." Ia membubuhkan titik. "Kamu ditegur, sebagai orang luar. Ambil tegurannya di juru gudang."]],
		[4]= [[Ia memeriksanya seperti ahli senjata. Gerendelnya diukir sampai ke rincian. "Musuh dilucuti," tulisnya. "Pembuat barang ini harap melapor ke bengkel."]],
		[5]= "Komandan tertidur di meja, pipinya di atas teropong. Penjaga mengacungkan tinju padamu.",
	},
	choice= {
		[1]= "Tanya kenapa bukan orangnya sendiri",
		[2]= "Taruh senapan kayu di meja",
	},
},
transport_start= {
	episode= {
		[1]= [["Mereka mau aku menyetir trem. Tidak. Waktu sirene bunyi, gerbong kutinggal dan aku lari ke penitipan anak. Dan pintunya tak kubuka. Pakai tekanan angin, dari dalam tak bisa dibuka." Ia memandang melewatimu. "Gerbongnya penuh. Pergi dan hitung. Aku harus tahu berapa."]],
	},
	choice= {
		[1]= "Cari gerbongnya",
	},
},
transport_tram= {
	name= "Trem",
	episode= {
		[1]= "Gerbong itu berdiri di perempatan, pohon birch tumbuh menembus sambungannya. Pintunya tertutup. Saking berdebunya, jendelanya tak tembus pandang.",
		[2]= "Kosong. Jendela belakang dilepas dan disandarkan di sisinya, tak pecah. Di jok masinis ada buku keluhan, ditahan terbuka dengan sepatu rem.",
		[3]= [["Masinis pergi tanpa mengumumkan halte. Kami keluar sendiri, semuanya, di dekat sini ada tempat berlindung. Kami lihat Ibu lari ke mana. Tak ada keluhan." Tanda tangannya berderet terburu-buru. Satu menambahkan: "Saya ada."]],
	},
	choice= {
		[1]= "Congkel pintunya",
		[2]= "Baca",
	},
},
raisa= {
	episode= {
		[1]= [["Trem tiga satu dua. Hitung yang benar."]],
		[2]= [["Berapa?" Kamu bilang tak ada, dan memberinya buku itu. Ia membaca dengan bibir bergerak. Di tanda tangan terakhir tawanya lepas. "Itu yang pakai topi. Tiap hari dia naik."]],
		[3]= [[Ia menunjuk ke halaman, tempat anak lelaki jangkung menggelindingkan simpai. "Tujuh tahun aku melihat dia dan memikirkan berapa harganya. Ternyata gratis."]],
		[4]= [[Ia mencari pensil, dan di bawah "Tindak lanjut" menulis: "Masinis sudah ditegur." Lalu ia pergi bertanya sifnya mulai kapan.]],
		[5]= [["Kami jalan dari gerbang ke rumah mandi. Pintunya kusuruh copot. Berangin, mereka mengeluh." Ia senang.]],
	},
	choice= {
		[1]= "Tanya apakah ia tiba tepat waktu",
		[2]= "Jangan bertanya",
	},
},
romantic_start= {
	episode= {
		[1]= [["Saya menulis untuk Tolya di pengecoran, kepada Lyuba di persimpangan. Gadis yang luar biasa. Caranya menulis tentang salju. Dia memakai titik koma." Ada Markovna meluruskan amplopnya. "Tiga pekan tak sebaris pun. Tolya sangat menderita. Saya kira."]],
	},
	choice= {
		[1]= "Ambil suratnya",
	},
},
romantic_halt= {
	name= "Persimpangan",
	episode= {
		[1]= [[Lyuba sedang menjemur celana lelaki. "Aku dan Tolya sudah bersama sejak musim semi, dua hari sekali dia ke sini. Surat apa? Oh, itu Kesha tua. Dari awal kuserahkan ke dia, kepalaku pusing."]],
		[2]= [[Surat-surat itu tersusun menurut tanggal. "Saya berhenti membalas. Tidak jujur: pemuda dengan pikiran seperti itu, hati seperti itu, menulis kepada orang tolol umur tujuh puluh. Dan kalau bertemu saya dia bilang, halo, Kek. Bukan main pengendalian dirinya."]],
		[3]= [[Ia memindahkan wesel, padahal tak ada kereta, lalu memindahkannya kembali. Sampai petang ia menulis. Jadinya satu baris, dan untuk pertama kali tertanda "Innokenty".]],
		[4]= [["Rindu," ulangnya, lalu dari bawah kasur mengambil halaman-halaman tiga pekan yang tak terkirim.]],
	},
	choice= {
		[1]= "Tengok gubuk penjaga wesel",
		[2]= "Ceritakan soal Ada Markovna",
		[3]= "Bilang pemuda itu rindu suratnya",
	},
},
ada= {
	episode= {
		[1]= [["Jangan sampai terlipat. Dan lihat rupanya seperti apa. Untuk Tolya."]],
		[2]= "Ia melihat amplop itu dan terus meraut pensilnya sampai habis.",
		[3]= [["Saya bukan Lyuba; maafkan saya." Lima menit ia membacanya. "Keterlaluan. Dua tahun. Dia tinggi, paling tidak?" Dan, tanpa menunggu jawaban: "Di tempat ini siapa yang bisa meminjami saya sepatu?"]],
		[4]= [[Ia membacanya sambil berdiri. "Dia hidup. Dia kena pilek." Tolya melongok untuk mengundangnya ke pernikahan. "Jangan sekarang, Anatoly," katanya. "Anda mengganggu."]],
		[5]= [["Kami sudah bertemu. Dua jam duduk diam, mengerikan. Kami sepakat dia akan menyurati saya."]],
		[6]= [["Mereka menikah dan sekamar. Tapi bayangkan, surat-menyuratnya jalan terus." Ia mencelupkan penanya.]],
	},
	choice= {
		[1]= "Berikan yang sebaris",
		[2]= "Berikan yang sebundel",
	},
},
pump_start= {
	episode= {
		[1]= [["Kupompa seratus, yang sampai sembilan puluh. Susuri pipanya. Mestinya aku sendiri, tapi tak ada yang bisa menjaga pompa: dulu ada pembantuku, anakku, lalu dia dikeluarkan lewat gerbang bersama yang lain yang batuk. Empat tahun lalu." Ia mengencangkan paking. "Musim dingin."]],
	},
	choice= {
		[1]= "Susuri pipa induk",
	},
},
pump_main= {
	name= "Pipa induk",
	episode= {
		[1]= "Di jurang ada cabang yang dilas ke pipa. Lasannya rata, sisik demi sisik, dan arahnya dari kanan ke kiri. Selangnya menuju beberapa pondok tanah; ada kebun sayur, dan ada yang batuk. Tak ada yang keluar.",
		[2]= "Selangnya lemas. Di pondok tanah seorang perempuan mengintip gemborannya. Potongan berlas itu kamu kantongi, untuk laporan.",
		[3]= "Tiga puluh satu lubang jarum, persis senilai sepuluh ton. Di sambungan terakhir ada yang meninggalkan mentimun untukmu, dan sepotong contoh las; lasannya sama.",
	},
	choice= {
		[1]= "Potong cabangnya dan sumbat",
		[2]= "Biarkan, dan tambal tiap bocoran",
	},
},
galiya= {
	episode= {
		[1]= [["Sembilan puluh," katanya sebagai salam.]],
		[2]= [["Seratus," kata Galiya. "Apa tadi?" Kamu menaruh potongan itu di meja. Kukunya menyusuri las itu, dari kanan ke kiri. "Berkali-kali kusuruh dia ganti tangan. Tak ada karatnya. Kapan ini dibuat?"]],
		[3]= [[Ia menghitung semua upah untuk temuan bocoran. Lalu ia mengambil topeng las dan elektrodanya. "Jaga pompa sampai pagi. Kalau ada yang tanya, ada bocor lagi entah di mana."]],
		[4]= "Ia mengambil kunci pas dan mengetuk pipa: dua, lalu satu. Begitu dulu ia memanggil anaknya makan. Lama kalian menunggu. Lalu pipanya menjawab.",
		[5]= [[Di buku catatan ada kolom baru, "Penguapan". Tiap Minggu Galiya pergi memeriksanya, membawa pai.]],
	},
	choice= {
		[1]= "Bilang musim panas ini. Sudah disumbat",
		[2]= "Bilang musim panas ini. Mereka menanam mentimun",
	},
},
veterinar_start= {
	episode= {
		[1]= [[Penunggang itu duduk miring di pelana. Yang ia lihat tanganmu, bukan wajahmu. "Montir? Bagus. Aku dokter di sini, walau mestinya untuk domba. Ambilkan tabung alat dari stasiun hewan. Kasusnya gawat, tujuh puluh kilo."]],
	},
	choice= {
		[1]= "Ambil alatnya",
	},
},
veterinar_station= {
	name= "Stasiun hewan",
	episode= {
		[1]= [[Di dinding ada bagan organ dalam domba. Bertahun-tahun lamanya koreksi ditambahkan pakai pensil: "pada manusia lebih ke kiri", "manusia cuma punya satu". Ada yang berkeresek di bawah lemari alat.]],
		[2]= "Tabungnya masih tersegel. Setelah berpikir, bagannya kamu gulung juga.",
	},
	choice= {
		[1]= "Geser lemarinya",
		[2]= "Kait tabungnya lewat jendela",
	},
},
veterinar_camp= {
	name= "Kemah musim dingin",
	episode= {
		[1]= [[Mejanya sudah disikat dan airnya mendidih. Pasiennya tak ada. Aslan membuka kemeja, berbaring, dan menyandarkan cermin di dadanya. "Usus buntu. Aku bicara, kamu kerja. Anggap saja karburator."]],
		[2]= [[Ia memberi perintah dengan tenang, seperti saat domba beranak. Di kata-kata "sekarang yang paling penting" matanya mendelik putih. Cerminnya jatuh.]],
		[3]= [[Di sudut, kecil sekali: "pada manusia ikat DUA KALI (Akhmet, 1988, maafkan aku)". Kamu mengikat dua kali.]],
		[4]= "Dua klem, potong di antaranya. Periksa rembesan. Ada satu suku cadang tersisa, sesuai rencana.",
	},
	choice= {
		[1]= "Cuci tangan",
		[2]= "Lihat bagannya",
		[3]= "Perlakukan seperti selang terbakar",
	},
},
veterinar_morning= {
	name= "Kemah musim dingin",
	episode= {
		[1]= [[Kira-kira tiga puluh orang mengelilingi tenda, dengan anak-anak dan domba jantan. Tak ada yang bicara. Dari dalam terdengar: "Siapa yang menjahit begini? Memangnya aku karung?"]],
		[2]= [["Tujuh tahun kupikir, kalau aku mati, habis sudah, tak ada orang. Ternyata orang lewat pun bisa." Ia menunjuk gadis yang kemarin memegang lampu dan tak memalingkan muka. "Besok dia mulai dengan domba."]],
	},
	choice= {
		[1]= "Masuk",
	},
},
}
