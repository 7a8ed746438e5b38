return {
new_year_prologue= {
	name= "Pesta anak-anak",
	episode= {
		[1]= [[Saljunya turun mendadak, seperti dinyalakan. Di baliknya berdiri Balai Budaya yang kemarin tak ada. Di pintunya ada poster: "31 Desember 1983. Pesta anak-anak. Pukul 11.00".]],
		[2]= [[Di aula sebatang cemara gundul menyentuh langit-langit. Di bawahnya perempuan bermantel biru menghitung karcis. "Lima puluh satu. Tak ada yang datang, dan tak ada yang melepas tahun lama. Jadi tahun itu masih di sini. Itu buruk untuk properti panggung. Semua minggat, dan menggigit."]],
		[3]= [["Enam barang harus kembali. Pintunya terbuka kalau pohonnya dapat bola hias, dan bola hias datang dari orang yang kamu tolong." Dari paku ia mengambil sesuatu yang berat dan bergemerincing. "Kostum Januari. Di badan Pal Palych selalu kesempitan."]],
	},
	choice= {
		[1]= "Masuk",
		[2]= "Tanya apa tugasnya",
		[3]= "Sanggupi",
	},
},
toy_story_talk= {
	episode= {
		[1]= [["Mainannya di gudang grosir. Si Pemecah Kenari kutinggal menjaganya, kusuruh jangan dikeluarkan untuk siapa pun. Mestinya kutambahkan: kecuali kita."]],
	},
},
job_toy_story= {
	name= "Gudang mainan",
	episode= {
		[1]= "Di sepanjang pagar ada jalan setapak selebar telapak. Tujuh tahun seorang penjaga berjalan di situ. Di dekat gerbang ada tumpukan rapi mur baja yang sudah retak.",
		[2]= "Si Pemecah Kenari sebesar lemari, dan pernis di pipinya sudah terkelupas. Surat pengambilanmu ia teliti baik-baik, lalu ia masukkan ke mulut. Di balik peti-peti ada meriam sedang diputar.",
		[3]= "Mainannya utuh, masing-masing terbungkus koran. Si Pemecah Kenari telentang, masih mencoba memberi hormat senjata. Pegasnya hampir habis.",
		[4]= [["Tugasmu selesai," katamu. Lengannya turun. Rahangnya ia katupkan sendiri.]],
		[5]= "Kamu memutar pegasnya delapan kali. Ia bangkit, memandang gudang yang kosong, lalu pergi menjaga peti di kereta luncurmu.",
	},
	choice= {
		[1]= "Tunjukkan suratnya",
		[2]= "Masuk tanpa surat",
		[3]= "Bebaskan dari tugas",
		[4]= "Putar pegasnya",
	},
},
cold_footprints_talk= {
	episode= {
		[1]= [["Begal mengambil karung kado. Di naskah mereka bertobat di babak kedua. Kami tak pernah sampai babak kedua."]],
	},
},
job_cold_footprints= {
	name= "Kemah begal",
	episode= {
		[1]= "Jejaknya bukan melesak di salju tapi menonjol, dari es licin. Jejak itu berakhir di api unggun dari kain merah. Orang-orang menghangatkan diri di situ.",
		[2]= [[Kepala begal bangkit dari karung. Janggutnya pakai karet, dan kapaknya dulu tripleks sebelum ditumbuhi es. "Pohon itu tak akan pernah kalian dapatkan," katanya letih, untuk kedua ribu lima ratus kalinya.]],
		[3]= [[Lima puluh satu kantong kertas, dan tak satu pun dibuka. "Sesudah itu apa?" tanya kepala begal dari gundukan salju. "Halamanku sobek."]],
		[4]= [[Ia menirukanmu: "Maafkan kami, anak-anak." Ia mencobanya lagi, lebih pelan. Janggutnya mulai menetes.]],
		[5]= "Kamu memberinya satu mandarin cadangan. Ia tak memakannya. Ia mengendusnya, lalu mengedarkannya. Kapaknya mereka serahkan tanpa diminta.",
	},
	choice= {
		[1]= "Ikuti jejaknya",
		[2]= "Rebut karungnya",
		[3]= "Bisikkan dialognya",
		[4]= "Traktir mereka",
	},
},
snowman_giant_talk= {
	episode= {
		[1]= [["Anak-anak kelas besar membuat boneka salju, tapi tak sempat sampai ke kepalanya. Lalu si boneka memutuskan harus tumbuh. Dudukan pohon kita ada padanya, dan tanpa itu pohonnya roboh."]],
	},
},
job_snowman_giant= {
	name= "Dua pilar",
	episode= {
		[1]= "Dua pilar putih berdiri di ladang dan menjulang ke awan. Yang satu terangkat, melewati rumpun pohon, lalu turun. Sesaat kemudian yang satunya menyusul.",
		[2]= "Dudukan pohon itu membeku di tumit kirinya. Kamu mengetuknya dengan punggung kapak. Di atas ada yang lama berpikir, lalu mengentak-entak.",
		[3]= "Setengah jam baru saljunya reda. Persis di tengah duduk boneka salju setinggi pinggangmu, tanpa kepala, penuh bekas sarung tangan kecil.",
		[4]= "Kepalanya jadi miring, matanya dari mur. Ia merabanya dengan ranting-rantingnya dan tak tumbuh lagi.",
		[5]= "Kamu mendirikannya di beranda Balai Budaya. Paginya ia sudah berkepala, dan bekas tangan di situ kecil-kecil. Gadis Salju bilang bukan dia.",
	},
	choice= {
		[1]= "Dekati",
		[2]= "Serang kakinya",
		[3]= "Buatkan kepala",
		[4]= "Bawa ke pohon",
	},
},
polar_star_talk= {
	episode= {
		[1]= [["Bintang dari pucuk pohon merasa dirinya Bintang Kutub. Dia menggantung di atas rawa dan orang-orang mengikutinya. Semuanya tiba di tempat yang sama."]],
	},
},
job_polar_star= {
	name= "Utara palsu",
	episode= {
		[1]= "Malam ini di langit ada dua utara. Yang lebih rendah lebih terang, dan ada cap pabriknya. Semua jejak ski membelok ke sana.",
		[2]= "Di bawah bintang itu berdiri para pemburu dengan kepala mendongak, masing-masing dalam bongkah esnya sendiri. Mata mereka bergerak. Kalau esnya dipecah, mungkin mereka mau membantu.",
		[3]= "Bintang itu jatuh ke salju dan mendesis. Kaleng, lima sudut, bohlam senter. Para pemburu mengentakkan kaki dan bertanya tanggal berapa ini.",
		[4]= [[Yang tertua menghitung dengan jari, dua kali. "Aku bilang pulang sebelum makan malam." Mereka bergegas pergi, mengikuti bintang yang asli.]],
		[5]= [["Tiga puluh satu," katamu. "Berarti masih sempat," kata mereka. Kamu menunjukkan arah utara.]],
	},
	choice= {
		[1]= "Tuju yang lebih rendah",
		[2]= "Jatuhkan bintangnya",
		[3]= "Sebutkan tahunnya",
		[4]= "Sebutkan tanggalnya saja",
	},
},
firebird_feather_talk= {
	episode= {
		[1]= [["Untaian lampunya tak bisa menyala, di barat Ural tak ada listrik. Sehelai bulu cukup. Burung Api itu dijahit dari kertas timah, tapi dia tak tahu."]],
	},
},
job_firebird_feather= {
	name= "Tanah yang mencair",
	episode= {
		[1]= "Di tengah musim dingin ada lingkaran tanah hitam dengan pohon apel berbunga. Boneka-boneka salju antre di tepinya untuk melihat. Yang di depan tinggal selutut.",
		[2]= "Burung itu duduk di cabang pohon, di atas sesuatu yang bundar dan tak berniat bangkit. Di bawah tatapannya kerahmu mulai berasap.",
		[3]= "Bulunya tertinggal di sarung tanganmu dan burung itu mengepak ke pucuk pohon. Di sarangnya ada bola hias kaca berkait. Sudah tujuh tahun lebih ia mengeraminya.",
		[4]= "Kamu mundur dan ia duduk lagi. Dari tepi hutan kamu mendengar ketukan lirih di dalam kaca.",
		[5]= "Kamu menggantung bola hias itu tinggi di pohon. Petangnya si burung duduk di sebelahnya. Untuk pertama kali di aula itu kamu bisa membuka topi.",
	},
	choice= {
		[1]= "Masuk ke lingkaran",
		[2]= "Ambil bulunya",
		[3]= "Tinggalkan bola hiasnya",
		[4]= "Ambil untuk pohon",
	},
},
winter_queen_talk= {
	episode= {
		[1]= [["Tinggal jamnya. Kuncinya ada pada Ratu. Zoya Andreyevna, maksudku, ibu direktur. Dialah yang menghentikannya." Gadis Salju merapikan tumpukan karcis. "Yang kelima puluh satu atas nama Alyosha, anaknya."]],
	},
},
job_winter_queen= {
	name= "Benteng es",
	episode= {
		[1]= "Benteng itu dibangun menurut denah apartemen dua kamar. Di ruang depan ada kereta luncur es, dan sarung tangan dijemur di pemanas es. Sarung tangannya asli.",
		[2]= [["Bersihkan kaki dulu." Mahkotanya dijepit ke rambut. "Tahun ini dia masuk sekolah. Tahun ini giginya tanggal. Untuk apa memulai tahun yang baru?"]],
		[3]= [[Ia duduk di lantai kamar anak. Mahkotanya menggelinding ke kolong ranjang, dan kuncinya tergeletak di sampingnya. "Nanti jadinya: tahun lalu," katanya. "Lalu: dua tahun lalu."]],
		[4]= "Ia bercerita soal gigi itu, seragam yang sengaja dibeli kebesaran, dan betapa takutnya dia pada Kakek Salju. Paginya dinding-dinding sudah menipis. Kuncinya ia sendiri yang menyerahkan.",
		[5]= [[Kedua sisi karcis itu ia baca. "Berlaku untuk satu anak dengan satu orang dewasa." Ia bangkit, mengambil sarung tangan dari pemanas, dan memasukkannya ke tas.]],
	},
	choice= {
		[1]= "Terus masuk",
		[2]= "Minta kuncinya",
		[3]= "Tanya anaknya seperti apa",
		[4]= "Berikan karcisnya",
	},
},
celebrate_new_year= {
	name= "Dua belas kurang lima",
	episode= {
		[1]= "Pohonnya tegak, bintangnya terpasang, untaian lampunya menyala. Lima puluh satu kursi, masing-masing dengan kantong kertas. Zoya Andreyevna duduk di baris belakang, tak melepas mantel.",
		[2]= "Lama jam itu berdentang, untuk semua tahun yang terlewat. Di tengahnya terdengar bungkus permen berkeresek di aula. Waktu kamu menoleh kursi-kursinya kosong, kantongnya juga.",
		[3]= [["Selamat Tahun Baru," kata Gadis Salju. "Tahun yang mana pun itu. Sekarang ada kado yang harus diantar ke yang masih hidup, dan pembantuku kabur semua."]],
	},
	choice= {
		[1]= "Putar pegas jamnya",
		[2]= "Tinggal sebentar",
	},
},
new_year_helper_1_talk= {
	episode= {
		[1]= [["Si peri itu juru gudang kami. Semua cokelat di distrik sudah diborongnya dan dia menunggu harga naik."]],
		[2]= [["Bagian Anda sudah disisihkan," kata si peri. "Mampir tiap hari. Saya sendiri tak paham kenapa saya begini."]],
	},
},
job_new_year_helper_1= {
	name= "Kios",
	episode= {
		[1]= [[Kios di tengah ladang, dengan papan: "Sedang menghitung stok". Di dalam si peri, di luar boneka-boneka salju bersekop. "Semalaman mereka di sini," bisiknya dari loket. "Dan cokelatku tinggal sebatang, itu pun contoh palsu."]],
		[2]= [[Si peri keluar, melangkahi wortel-wortel. "Saya usul merger. Anda mengangkut, saya menghitung."]],
		[3]= "Kamu menulis nomor di perut masing-masing. Boneka-boneka salju itu tenang: sekarang semuanya adil. Si peri pergi bersamamu lewat pintu belakang.",
	},
	choice= {
		[1]= "Bubarkan antrean",
		[2]= "Buat daftar",
	},
},
new_year_helper_2_talk= {
	episode= {
		[1]= [["Anak beruang itu biasa menarik kereta luncur kami. Beberapa begal, yang tak ikut bertobat, sedang mengajarinya menari."]],
		[2]= "Si anak beruang menggelindingkan temuan hari ini ke kakimu. Sebagian nyaris tak kena liur.",
	},
},
job_new_year_helper_2= {
	name= "Tenda pertunjukan",
	episode= {
		[1]= "Anak beruang kutub duduk terantai memakai rok balet. Para begal memperagakan tari jongkok untuk kesekian kali. Ia menonton dengan penuh minat. Mereka sudah lumayan mahir.",
		[2]= "Ternyata rantainya kertas, dari pohon. Si anak beruang tinggal di situ karena sopan.",
		[3]= "Kamu bertepuk mengiringi sampai para begal rubuh. Si anak beruang melepas rok baletnya dan mengikutimu.",
	},
	choice= {
		[1]= "Turun tangan",
		[2]= "Minta sekali lagi",
	},
},
new_year_helper_3_talk= {
	episode= {
		[1]= [["Boneka salju tukang pos pergi membawa surat dan tak pernah kembali. Dia tak bisa, sebelum yang terakhir sampai."]],
		[2]= [[Si tukang pos merogoh tasnya. "Paket kecil untukmu. Tanda tangan di salju."]],
	},
},
job_new_year_helper_3= {
	name= "Kotak surat",
	episode= {
		[1]= [[Boneka salju bertas berdiri di samping kotak surat di tiang. Di belakangnya tak ada rumah. Di amplopnya, huruf besar: "UNTUK AYAH". Boneka-boneka salju lain sudah berkumpul, dan masing-masing mengira itu untuknya.]],
		[2]= [[Si tukang pos mengibaskan salju dan menyerahkan amplop itu. "Aku tak bisa masuk ke tempat hangat. Tanyakan di permukiman, di bar. Di sana ayah banyak."]],
		[3]= [[Kamu menanyai mereka satu-satu nama anaknya. Tak ada yang tahu. "Kalau begitu permukiman," kata si tukang pos. "Barnya. Aku tak bisa masuk ke tempat hangat."]],
	},
	choice= {
		[1]= "Usir mereka",
		[2]= "Periksa pengakuan mereka",
	},
},
new_year_helper_2023_3_3= {
	episode= {
		[1]= [[Bartender membolak-balik amplopnya. "Tak ada nama keluarga, tak ada pengirim." Denting gelas di meja-meja berhenti.]],
		[2]= [["Ayah, aku jadi anak baik, pulanglah." Hanya itu. Sebelas lelaki maju menandatangani penerimaannya. Kamu yang kedua belas.]],
	},
	choice= {
		[1]= "Bacakan",
	},
},
new_year_helper_4_talk= {
	episode= {
		[1]= [["Kendaraan kami cuma Yemelya. Dia mogok entah di mana dan, kalau kukenal dia, pasti sedang berbaring."]],
		[2]= [["Kubawakan sesuatu," kata Yemelya tanpa berbalik. "Turunkan sendiri."]],
	},
},
job_new_year_helper_4= {
	name= "Tungku di tepi jalan",
	episode= {
		[1]= [[Tungku bata berdiri di bahu jalan dengan pintu terangkat. "Ikan pike-nya berenang pergi," kata suara di atasnya. "Dan tanpa pike aku tak paham barang ini." Sesuatu membuat sarang salju di cerobongnya dan melempar-lemparkan saljunya.]],
		[2]= [[Asapnya langsung tersedot. Tungku itu bergoyang dari sudut ke sudut, tak sabar ingin berangkat. "Ambil saja," kata Yemelya. "Aku toh tak mau turun."]],
		[3]= "Masalahnya di kisi apinya. Si pike tak ada urusannya, cuma pandai membujuk. Saking herannya Yemelya sampai duduk.",
	},
	choice= {
		[1]= "Bersihkan cerobongnya",
		[2]= "Bongkar tungkunya",
	},
},
new_year_helper_5_talk= {
	episode= {
		[1]= [["Pal Palych, Kakek Salju kami, pagi itu keluar sebentar merokok. Aku tak marah. Katakan padanya aku tak marah."]],
		[2]= [["Sajaknya tak usah," kata Pal Palych sambil merogoh karung. "Aku hafal semuanya."]],
	},
},
job_new_year_helper_5= {
	name= "Rumah ketel",
	episode= {
		[1]= [[Pal Palych duduk di rumah ketel dengan jubahnya, dan janggutnya sudah lama janggut asli. "Hari itu kuintip aulanya dan tak ada orang. Aku tak bisa main di depan aula kosong." Boneka-boneka salju menjaga pintu. Ia menyuruh mereka tak membiarkan siapa pun masuk.]],
		[2]= [["Pintunya didobrak," katanya penuh hormat. "Seperti tahun tujuh sembilan." Ia mematikan rokok dan mencari tongkatnya.]],
		[3]= [[Aturannya dipanggil tiga kali. Di panggilan ketiga suaramu habis. Di balik pintu ada yang berdeham, dan suara bas yang dalam menyahut: "Yaaa, dataaang."]],
	},
	choice= {
		[1]= "Terobos masuk",
		[2]= "Panggil dia seperti anak-anak",
	},
},
job_ny_snowmen= {
	name= "Barikade salju",
	episode= {
		[1]= "Boneka-boneka salju menutup jalan dan menarik upeti wortel. Yang tak punya digulung-gulung sampai bulat.",
		[2]= "Gerobak-gerobak jalan lagi. Dari balik mantelnya seorang kusir mengeluarkan bola hias dalam kaus kaki wol. Tadinya mau ia tukar, tapi sudahlah.",
		[3]= "Kamu menyalakan api di arah datangnya angin dan menunggu. Barikade itu mundur menembus genangan dengan barisan rapi.",
	},
	choice= {
		[1]= "Bubarkan",
		[2]= "Nyalakan api",
	},
},
job_ny_brigands= {
	name= "Pohon curian",
	episode= {
		[1]= "Begal es melarikan pohon Tahun Baru milik peladang, berikut embernya. Kini mereka berdiri mengelilinginya dan tak tahu tariannya berputar ke arah mana.",
		[2]= "Pohonnya nyaris tak rusak. Istri peladang mencopotkan beberapa bola hias untukmu dari sisi yang menghadap dinding.",
		[3]= "Kalian berputar-putar sampai gelap. Lalu mereka sendiri yang mengembalikan pohonnya dan bertanya apakah besok boleh datang.",
	},
	choice= {
		[1]= "Rebut kembali",
		[2]= "Ajari caranya",
	},
},
job_ny_attic= {
	name= "Lemari atas",
	episode= {
		[1]= "Rumah itu terkubur salju sampai atap. Kotaknya mestinya di tempat semua orang menyimpannya: di lemari atas, di belakang papan ski.",
		[2]= [[Seorang kosmonaut, setongkol jagung, jam yang menunjuk dua belas kurang lima. Di tutupnya tertulis pensil: "Jangan dijatuhkan, Kolya." Kamu membawanya hati-hati.]],
		[3]= "Kotaknya ada. Waktu pergi kamu menggantung satu bola hias di gerendel jendela. Bagaimanapun ini rumah mereka.",
	},
	choice= {
		[1]= "Gali sampai pintu",
		[2]= "Lewat atap",
	},
},
job_ny_hut= {
	name= "Pondok musim dingin",
	episode= {
		[1]= "Nenek itu melewatkan musim dingin sendirian dan tak memesan perayaan. Tungkunya dingin. Di meja ada dua gelas, yang satu ditutup sepotong roti.",
		[2]= [[Setelah tungku menyala ia mengeluarkan gelas ketiga, lalu sebuah kotak dari kolong ranjang. "Ambil. Tanganku tak sampai untuk menggantungnya."]],
		[3]= "Dialah yang banyak bicara. Menjelang tengah malam terungkap bahwa kayu bakarnya ada di beranda.",
	},
	choice= {
		[1]= "Belahkan kayu",
		[2]= "Duduk menemaninya",
	},
},
job_ny_machine= {
	name= "Lima belas kopek",
	episode= {
		[1]= "Mesin permainan di ruang tunggu menyala, padahal stekernya tergeletak di sampingnya. Di layar Kakek Salju berdiri di padang salju, dan boneka salju mendatanginya dari atas. Hadiahnya di balik kaca.",
		[2]= [[Sesudah boneka salju terakhir muncul sebaris tulisan yang mustahil pernah dibaca orang: "TAMAT. KOLYA, KELAS 9B." Kacanya bergeser.]],
		[3]= [[Di dalamnya ada sarang tikus dari kapas dan empat puluh satu keping uang. Layarnya menulis "TAK TAHU MALU" lalu padam.]],
	},
	choice= {
		[1]= "Masukkan lima belas kopek",
		[2]= "Buka sekrup belakangnya",
	},
},
job_ny_hunter= {
	name= "Mengitari tumpukan jerami",
	episode= {
		[1]= "Seorang lelaki bersenapan dan seekor beruang berjalan mengitari tumpukan jerami. Masing-masing mengikuti jejak yang lain, dan keduanya lelah.",
		[2]= [[Tanggal tiga puluh satu lelaki itu keluar mencari pohon cemara dan tersesat padahal jendela rumahnya sendiri kelihatan. "Di tempat kalian tahun berapa?" Kamu antar dia sampai pagar. Jejaknya berakhir di tengah halaman.]],
		[3]= "Beruang itu mengikuti jalan baru dan begitu gelap sudah tidur di sarangnya. Lelaki itu ikut juga, dan terpaksa dijelaskan kepadanya soal sarang beruang.",
	},
	choice= {
		[1]= "Berdiri di tengah",
		[2]= "Buat jalan setapak menjauhi jerami",
	},
},
ny_gifting= {
	name= "Kado",
	episode= {
		[1]= [[Di bawah meja bar ada sebelah bot laken dengan catatan: "Untuk anak-anak". "Orang memasukkan apa yang ada," kata bartender. "Kemarin sebutir peluru. Yang bagus, lho."]],
		[2]= [[Bot itu dibawa ke balik tirai. Lama terdengar keresek, lalu suara kecil yang sangat berat berkata: "Itu punyaku." Bola hias dan kue dikirim keluar untukmu.]],
	},
	choice= {
		[1]= "Masukkan satu kado",
		[2]= "Masukkan lima",
	},
},
post_ny_gifting= {
	name= "Seusai perayaan",
	episode= {
		[1]= [["Pohonnya sudah kami bakar," kata bartender. "Tapi kado tetap kuterima, kalau masih ada. Ulang tahun belum dihapus."]],
		[2]= "Ia menuliskan nama di bungkusannya dengan pensil dan menaruhnya di rak teratas. Sebagai gantinya ia menyodorkan sekaleng makanan.",
	},
	choice= {
		[1]= "Serahkan satu kado",
	},
},
}
