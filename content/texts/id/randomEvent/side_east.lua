return {
klops_start= {
	episode= {
		[1]= [["Kutu busuknya harus pergi. Secepatnya." Pemilik penginapan melirik seorang tamu bermantel bagus yang minum teh di dekat tangga. "Tujuh tahun dibiarkan, sekarang harus dibasmi. Di gudang pertahanan ada granat asap."]],
	},
	choice= {
		[1]= "Pergi ke gudang",
	},
},
klops_store= {
	name= "Gudang pertahanan sipil",
	episode= {
		[1]= "Semua yang mungkin bisa menyelamatkan kota ada di sini sesuai daftar, masih berlapis gemuk pabrik. Kuncinya ada pada orang yang keluar makan siang.",
		[2]= "Di dipan penjaga, kutu busuk mengering jadi serpihan. Seekor masih hidup. Ia naik ke tanganmu, berdiri sebentar, lalu turun.",
	},
	choice= {
		[1]= "Congkel gemboknya",
		[2]= "Merangkak lewat saluran udara",
	},
},
faina= {
	episode= {
		[1]= [["Nanti. Dia melihat."]],
		[2]= [[Ia membawamu ke ruang seprai dan menyingsingkan lengan bajumu. "Tak ada bekas gigitan. Sudah kuduga. Orang macam kamu tak mereka makan. Dan yang bermantel itu tiap pagi menanyai semua orang tidurnya bagaimana. Dua sudah dibawa. Cucuku sebentar lagi datang. Dia pernah demam itu, dan tidurnya juga nyenyak."]],
		[3]= "Esok paginya orang itu bertanya bagaimana tidur mereka, dan empat puluh orang bilang nyenyak sekali. Lama ia memandangi buku catatannya. Tepungnya tak sebanyak itu.",
		[4]= [[Jumlahnya setoples seliter. Esok paginya tamu itu turun dengan segar, tanpa satu bekas pun. "Kalau Bapak, tidurnya bagaimana?" tanya Faina keras-keras. Orang itu menaruh gelasnya. Tengah hari ia sudah meninggalkan kota.]],
		[5]= [["Tarifnya kunaikkan, kan tak ada kutu. Itu cucuku di bawah meja, mengerjakan hitungan."]],
		[6]= [["Menyerahkan kaumnya sendiri supaya tak ada yang melihat dia. Mantelnya ketinggalan. Mau kukecilkan buat cucuku."]],
	},
	choice= {
		[1]= "Asapi kutunya",
		[2]= "Kumpulkan, pindahkan ke kamarnya",
	},
},
chickens_start= {
	episode= {
		[1]= [["Di peternakan sekarang ayamnya sebesar anak sapi, galaknya minta ampun. Tapi menurutku itu soal asuhan. Bawakan aku telur yang sudah dierami. Simpan di balik kemeja. Dan jangan sampai menetas di badanmu."]],
	},
	choice= {
		[1]= "Pergi ke peternakan ayam",
	},
},
chickens_plant= {
	name= "Peternakan ayam",
	episode= {
		[1]= "Sarangnya di bak truk jungkit. Seekor ayam jago mondar-mandir di sampingnya, menatapmu dengan mata yang satu, lalu yang lain. Lengan baju seseorang tersangkut di tajinya.",
		[2]= "Tujuh butir telur, dan hangat. Kamu mengancingkan baju dan berjalan seperti membawa baskom penuh. Di salah satunya ada yang mengetuk pelan.",
	},
	choice= {
		[1]= "Hampiri terang-terangan",
		[2]= "Tabur gandum ke arah lain",
		[3]= "Tunggu mereka bertengger",
	},
},
pasha= {
	episode= {
		[1]= [["Palungannya saja sudah kucuci."]],
		[2]= [["Jangan dikeluarkan, nanti kedinginan. Jalan-jalan dulu lagi. Cuma, kalau mencicit, jangan tatap matanya."]],
		[3]= [[Kamu menaruh anak-anak ayam di lantai lalu mundur. Mereka berlari menyusulmu. Kamu keluar, dan mereka menabrak-nabrak pintu. "Kamu tatap," kata Bibi Pasha. "Selesai sudah, kamu jadi ibunya. Sekarang tanpa kamu mereka tak mau makan."]],
		[4]= [[Kamu mengetuk-ngetukkan jari di jewawut sampai mereka paham. Malam-malam kamu pergi, cuma berkaus kaki. "Mereka akan lupa," bisik Bibi Pasha. "Seminggu, lalu lupa." Kamu bertanya bagaimana kalau tujuh tahun. Katanya ayam tak hidup selama itu.]],
		[5]= [[Ketujuhnya masuk ke situ dan diam. "Mereka tak perlu banyak," kata Bibi Pasha. "Baunya, dan orang yang bilang kamu akan kembali."]],
		[6]= [[Tujuh remaja berkaki panjang berlari tanpa suara melintasi halaman. "Coba lihat," kata Bibi Pasha. "Ternyata mereka ingat."]],
	},
	choice= {
		[1]= "Tinggal dan ajari mereka mematuk",
		[2]= "Tinggalkan sehelai bebat kaki",
	},
},
gas_generator_start= {
	episode= {
		[1]= [["Pembangkit gas kayu. Masukkan balok, langsung jalan. Aku membuatnya di kamp tahun lima puluh dua, sampai sekarang masih di sana. Copot, nanti kita tiru." Orang-orang di sekitarnya diam penuh hormat: Stepan Ilyich pernah dipenjara, semua orang tahu.]],
	},
	choice= {
		[1]= "Cari kampnya",
	},
},
gas_generator_camp= {
	name= "Kamp kerja paksa",
	episode= {
		[1]= "Barak-baraknya terbenam di lumut sampai ke jendela. Truknya di dekat pos penjaga, dengan dua drum berkeling di belakang kabin. Melihat garapannya, orang ingin membuka topi.",
		[2]= [[Di balik tutupnya ada tulisan titik-titik pahat: "Dibuat oleh J. Kalnins, tahanan. Untuk Styopka si penjaga: katup BAWAH dulu, tolol, nanti kamu keracunan gas. Terima kasih rotinya."]],
	},
	choice= {
		[1]= "Buka bautnya",
		[2]= "Pukul bautnya pakai batu",
	},
},
stepan= {
	episode= {
		[1]= [["Kiri dari pos penjaga. Aku kenal tiap gundukan, dari atas sana kelihatan jelas. Maksudku dari dipan atas."]],
		[2]= [[Ia membuka tutupnya sendirian, di garasi. Jelas ia tak pernah tahu ada tulisan itu: yang mengisi selalu para tahanan. "Umurku sembilan belas. Sekali aku bilang 'waktu aku di kamp', dan mereka salah paham. Lalu aku ditraktir minum."]],
		[3]= [["Maret lima puluh tiga, radang paru. Kurang sebulan." Jarinya menyusuri kata-kata terakhir. "Sekali kuberi dia roti. Sekali. Besok orang datang melihat. Kikirnya di sana."]],
		[4]= [["Yang membuatnya orang yang kukenal," katanya esok pagi. "Aku cuma berdiri di dekatnya." Memang persis begitu. Mesinnya hidup di percobaan kedua.]],
		[5]= [[Esok paginya ia membacakannya keras-keras, semuanya. "Styopka itu aku." Tak ada yang bicara. Ia membuka katup bawah, dan mesinnya hidup.]],
		[6]= [["Sudah empat yang kami keling. Orang menyebutnya kalnis. Serbuk kikirnya kusapu, ada di kotak kecil."]],
		[7]= [["Sekarang aku tak ditraktir minum lagi. Yang menyapa cuma separuhnya." Ia membelah balok. "Tapi tidurku lebih enak."]],
	},
	choice= {
		[1]= "Tanya nasib Kalnins",
		[2]= "Kikir semuanya kecuali namanya",
		[3]= "Kembalikan kikirnya",
	},
},
karantin_start= {
	episode= {
		[1]= [["Antar ransum ke karantina. Tiga pendatang, diduga sakit. Pakai baju pelindung, tinggalkan makanannya di pintu, jangan mengobrol." Ransumnya tak sesuai aturan: di atasnya ada panekuk, dibungkus serbet.]],
		[2]= [["Dan lihat apakah yang lelaki batuk. Dadanya lemah. Kelihatannya."]],
	},
	choice= {
		[1]= "Ambil ransumnya",
	},
},
karantin_bus= {
	name= "Karantina",
	episode= {
		[1]= "Karantina itu empat puluh hari. Di sisi bus ada seratus enam puluh dua goresan. Di balik kawat ada bedeng yang dicangkul, seorang perempuan muda mencuci, dan anak lelaki tiga tahun mendorong-dorong kaleng.",
		[2]= [[Lelaki itu membuka serbetnya. "Pakai bawang. Dia ingat." Ia tak makan. "Kata orang Omsk sudah tak ada. Empat tahun aku sendirian, sungguh. Dan ternyata dia di meja penerimaan, bermasker. Dia memandang kami bertiga dan bilang: karantina."]],
		[3]= [["Kawatnya cuma dicantol paku, dari dulu kami bisa pergi. Bilang padanya, kutunggu selama yang dia perlu. Cuma, anak ini butuh bot laken sebelum dingin."]],
	},
	choice= {
		[1]= "Mengobrol",
		[2]= "Tanya apakah ada pesan",
	},
},
inna= {
	episode= {
		[1]= [["Panekuknya nanti dingin."]],
		[2]= [["Anda mengobrol," katanya setelah sekali pandang. Surat pembebasannya sudah terisi, kecuali tanggalnya. "Selama dia di sana, dia sudah kembali kepada saya dan hanya sedang sakit. Anda juga mencari seseorang. Pernah Anda pikirkan apa yang terjadi kalau ketemu?"]],
		[3]= [["Dan Anda tetap pergi." Ia mengisi tanggalnya. Kalian berjalan ke bus bersama. Di kawat ia melepas masker, dan lelaki itu berkata: "Rambutmu dipotong."]],
		[4]= [["Ukuran berapa?" Dari lemari ia menurunkan sepasang yang kecil, belum pernah dipakai, dulu dibeli untuk nanti kalau sudah besar. Suratnya ia selipkan di yang kiri. "Anda saja yang antar. Saya belum bisa."]],
		[5]= [["Mereka sehat dan bekerja. Anaknya dibawa untuk pemeriksaan." Ia meluruskan alat-alatnya. "Lebih sering dari yang perlu. Saya yang menganjurkan."]],
		[6]= [["Anda mengobrol," katanya setelah sekali pandang. Surat pembebasannya sudah terisi, kecuali tanggalnya. "Selama dia di sana, dia sudah kembali kepada saya dan hanya sedang sakit. Kabarnya keluarga Anda sudah ketemu. Masih seperti dulu?"]],
		[7]= [["Dan Anda tetap pulang." Ia mengisi tanggalnya. Kalian berjalan ke bus bersama. Di kawat ia melepas masker, dan lelaki itu berkata: "Rambutmu dipotong."]],
	},
	choice= {
		[1]= "Bilang pernah",
		[2]= "Ceritakan soal bot lakennya",
		[3]= "Menggeleng",
	},
},
photo_album_start= {
	episode= {
		[1]= [["Kata dokter mata saya bisa padam kapan saja. Tujuh tahun album itu tak saya ambil, saya pikir belum waktunya. Beledu biru, di bufet. Saya mau menghafalnya baik-baik. Nanti cuma itu yang bisa saya lihat."]],
	},
	choice= {
		[1]= "Ambil albumnya",
	},
},
photo_album_flat= {
	name= "Apartemen tanpa atap",
	episode= {
		[1]= "Di atas bufet ada langit. Albumnya di tempatnya, gembung oleh air. Sudut-sudutnya menjepit empat puluh persegi putih yang rapi.",
		[2]= "Tak ada yang muncul. Satu foto menyisakan sudutnya: sandal seseorang.",
	},
	choice= {
		[1]= "Keringkan lembar demi lembar di api",
	},
},
semyon= {
	episode= {
		[1]= [["Hari ini jendelanya masih kelihatan. Jangan buru-buru, tapi pergilah."]],
		[2]= [[Ia menoleh ke arah yang salah. "Sejak kemarin padam. Tak apa. Anda yang bercerita." Ia mengusap beledunya dan membuka halaman pertama. "Nah, ini siapa?"]],
		[3]= [[Seorang perempuan di beranda biru, menyipitkan mata. Seorang gadis kecil di bak mandi. Yang sama di kereta luncur, gigi depannya ompong. Keempat puluhnya ia dengarkan. "Anak saya lelaki," katanya. "Tapi jangan berhenti. Siapa namanya?"]],
		[4]= [[Ia diam, lalu meraba sudut-sudutnya. "Ini di Gagra. Roza kesal karena saya lama mengatur fokus. Ini Misha dengan terompet." Di halaman kesepuluh kamu tersadar sedang membungkuk untuk ikut melihat.]],
		[5]= "Para tetangga duduk mengelilinginya. Album itu kini dipinjam bergiliran, semalam seorang, dan masing-masing memperlihatkan keluarganya sendiri.",
	},
	choice= {
		[1]= "Ceritakan",
		[2]= "Bilang fotonya sudah luntur",
	},
},
bear_start= {
	episode= {
		[1]= [["Dua kusir sebulan. Dan binatang itu bahkan tak sembunyi: keluar di tiang empat puluh, berdiri setinggi-tingginya, dan cakarnya begini. Orang-orang tak mau jalan. Bawakan kulitnya, kamu tak akan menyesal."]],
	},
	choice= {
		[1]= "Pergi ke tiang itu",
	},
},
bear_post= {
	name= "Tiang empat puluh",
	episode= {
		[1]= "Beruang itu langsung keluar, beruban dan kurus. Ia berdiri, mengulurkan cakar, dan berputar-putar sambil mengayuh sepeda yang tak ada. Lalu ia membungkuk hormat. Giginya sudah dikikir.",
		[2]= "Ia duduk menunggu gula. Di lumpur di belakangnya ada jejak lain, dua kali lebih lebar, dan baru. Yang satu itu sudah lama paham bahwa gerobak berhenti di tiang ini.",
		[3]= "Setelah semuanya selesai, si tua merayap keluar dari bawah jembatan dan membungkuk sekali lagi, untuk jaga-jaga. Ia mengikutimu sampai gerbang.",
		[4]= "Ia berjalan selama kamu bertepuk tangan. Menjelang petang telapakmu panas. Kini gerobak tak punya alasan berhenti di tiang itu, dan beruang yang satunya tak punya apa-apa lagi untuk ditunggu.",
		[5]= "Ia mengira senapan itu properti panggung dan, seperti yang diajarkan, jatuh persis sebelum tembakan. Kamu harus menembak lagi.",
	},
	choice= {
		[1]= "Tepuk tangan",
		[2]= "Tunggu yang satunya",
		[3]= "Giring si artis menjauhi jalan",
		[4]= "Tembak yang ada bayarannya",
	},
},
darya= {
	episode= {
		[1]= [["Tiga rombongan gerobak menganggur. Di Kansk garam mau habis."]],
		[2]= [["Nah? Mana kulitnya?"]],
		[3]= [[Ia keluar membawa karabin. Beruang itu bersepeda. "Gosha," kata Darya, dengan suara orang lain. "Waktu kelas tiga kami diajak menontonmu." Ada yang sudah menuntun sepeda dari gudang.]],
		[4]= "Di lehernya ia menemukan bekas kalung berpayet; sebutir payetnya masih ada. Ia membayar sesuai janji. Soal jejak kedua ia dengarkan tanpa memandangmu.",
		[5]= [["Dia tampil tiap Minggu. Makannya seperti kuda. Di pembukuan kutulis kuda."]],
		[6]= [["Kami lewat tanpa berhenti. Kusir-kusir melempar gula ke tiang itu, dasar orang tolol."]],
		[7]= [[Ia menempelkan lengannya pada cakar itu, dan cakarnya lebih panjang. "Ini dia." Lalu ia memandang ke gerbang, tempat sesosok duduk menunggu gula. "Gosha," kata Darya, dengan suara orang lain.]],
	},
	choice= {
		[1]= "Bilang ada di luar gerbang, duduk",
		[2]= "Bentangkan kulitnya",
		[3]= "Bentangkan kulit beruang satunya",
	},
},
hes_start= {
	episode= {
		[1]= [["Saluran Bratsk mati tujuh tahun. Tapi sejak musim semi jarumnya melonjak tiap petang, pukul sembilan belas nol-nol. Tiga kali." Ia menunjukkan bukunya. "Itu bukan induksi. Itu orang di sakelar. Di buku panduan, tiga berarti 'kirim regu'. Seminggu jalan kaki."]],
	},
	choice= {
		[1]= "Bilang kamulah regunya",
	},
},
oleg= {
	episode= {
		[1]= [["Melonjak lagi. Mau kujawab, cuma aku tak punya alatnya."]],
		[2]= "Di atas meja panel menyala sebuah bohlam. Oleg duduk di bawahnya berkacamata hitam dan tak membolehkan siapa pun mematikannya.",
	},
},
hes_dam= {
	name= "Bendungan Bratsk",
	episode= {
		[1]= [[Airnya rata dengan puncak. "Cuma kamu? Ya sudah. Pintu airnya tertutup sejak perang; sekali banjir lagi, airnya lewat atas. Berdua kita bisa mengangkatnya." Seorang perempuan berjaket tebal membawamu ke sisi lain. Di bawah, di dasar sungai yang kering, cerobong-cerobong berasap.]],
		[2]= [["Aku sudah ke sana. Mereka tak mau mendengarku." Ia mengancingkan jaketnya. "Mereka orang Padun. Sudah pernah kutenggelamkan sekali, tahun enam puluh satu. Pakai orkes tiup."]],
	},
	choice= {
		[1]= "Tanya apakah mereka tahu",
	},
},
hes_village= {
	name= "Padun Baru",
	episode= {
		[1]= [["Kami tahu. Waktu itu pun dia bilang itu perlu." Si tua meruncingkan pasak. "Rumah kami pindahkan, tapi kuburan tak boleh, tak sempat. Tiga puluh tahun ibuku di bawah air. Kami tak mau pergi lagi. Biar saja kami ditenggelamkan, jadi lebih dekat dengan ibuku."]],
		[2]= [["Di tanah tinggi. Kalau airnya tenang, menara loncengnya bisa disentuh dayung." Di sekeping kayu kamu menghitung berapa airnya akan turun, dan menunjukkannya. Lama ia memandang. Lalu ia berteriak ke seberang jalan menyuruh orang memasang kuda ke gerobak.]],
		[3]= [[Di balok-baloknya masih ada nomor dari kepindahan dulu. Di lapis ketiga si tua tak tahan lagi: "Empat belas bukan di situ, itu di bawah jendela." Malamnya semua orang ikut bekerja.]],
	},
	choice= {
		[1]= "Tanya setinggi apa kuburannya",
		[2]= "Diam-diam mulai bongkar rumahnya",
	},
},
hes_gates= {
	name= "Bendungan Bratsk",
	episode= {
		[1]= "Dereknya punya dua gagang. Yang satu mengilap: tujuh tahun Tamara Ivanovna mencoba sendirian.",
		[2]= "Seluruh bendungan berdengung. Entah di mana di bawah sana sebuah turbin berputar sendiri. Paginya menara lonceng muncul dari air, lalu tanah tinggi, kelabu oleh lumpur. Perahu-perahu sudah berangkat. Satu berbelok ke bendungan.",
		[3]= [[Prokopy tak mengucapkan selamat pagi. "Kamu dulu punya denah siapa dikubur di mana. Salib-salibnya sudah hilang." Denah itu ada padanya, di dalam kain minyak, aus di lipatannya. Prokopy bergeser di bangku perahu.]],
	},
	choice= {
		[1]= "Pegang gagang satunya",
		[2]= "Turun ke air bersamanya",
	},
},
radio_start= {
	episode= {
		[1]= [[Sepotong tripleks dipaku di tiang: "Pelancong dari barat: ada kabar dari stasiun cuaca 22003? Tak terdengar lagi. Sentral radio, ikuti kabelnya." Nomornya kamu baca sekali lagi. Tujuh tahun tiap pagimu dimulai dengan nomor itu.]],
	},
	choice= {
		[1]= "Ikuti kabelnya",
	},
},
radio_hut= {
	name= "Sentral radio",
	episode= {
		[1]= [[Buku-buku catatan setinggi langit-langit. "Penerimanya bagus, tapi pemancarnya terbakar di hari pertama. Aku mendengarkan lima stasiun. Tujuh tahun tak satu pun kujawab, dan mereka tetap mengirim. Sekarang empat. Nol-tiga berhenti, yang di Laut Barents. Padahal orangnya rapi sekali."]],
		[2]= [["Tabungnya. Suar lapangan terbang punya yang sama, tapi ada sarangnya." Ia sudah memasang headphone. "Di akhir dia selalu mengirim dua huruf tambahan, N dan K. Semua buku sandi sudah kuperiksa."]],
	},
	choice= {
		[1]= "Tanya pemancarnya kenapa",
	},
},
radio_beacon= {
	name= "Suar lapangan terbang",
	episode= {
		[1]= "Ruang alatnya penuh sarang lebah sampai langit-langit. Tabungnya tampak di balik lilin seperti lalat dalam ambar. Dindingnya berdengung.",
		[2]= "Tabungnya sebesar stoples acar. Lilin menjaganya lebih baik dari kemasan mana pun.",
	},
	choice= {
		[1]= "Tebas jalan masuk",
		[2]= "Lempar granat asap",
		[3]= "Tunggu dingin malam dan merangkak",
	},
},
radio_midnight= {
	name= "Sentral radio",
	episode= {
		[1]= [[Tabungnya terisi cahaya jingga. Tengah malam Dikson mengetukkan angin dan tekanan dan, seperti biasa, menunggu tiga detik. Tangan Margarita gemetar sampai ia mengepitnya di ketiak. "Aku tak bisa. Kamu bisa?"]],
		[2]= [[Kamu mengirim: "Diterima." Radio sunyi. Lalu Dikson, pelan sekali, minta diulang, dan sesudahnya, di luar giliran, tiga yang lain berebut masuk. Margarita tak mencatat. Ia memandangi tanganmu. "Garismu kepanjangan," katanya.]],
		[3]= [[Ia mengambil buku singkatan dan menuliskannya dengan tangan, di bawah huruf N. Lalu ia membuka bukumu, dan di bawah laporan terakhir mencatat: "Tiba sendiri."]],
		[4]= [["Buruk," katanya. "Tujuh tahun buruk. Sembilan Februari delapan puluh sembilan kamu tak muncul, dan aku duduk semalaman." Kamu bilang ketiduran. Ia memukulmu dengan buku catatan.]],
	},
	choice= {
		[1]= "Duduk di tombol morse",
		[2]= "Bilang: Nina dan Katya",
		[3]= "Tanya cuacanya bagaimana",
	},
},
}
