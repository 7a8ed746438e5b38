return {
-- What the steps and events of many have in common
job= {
	go= "Tempatnya sudah ditandai di peta.",
	back= "Beres. Kembali ke permukiman untuk upahmu.",
	backOtherwise= "Jadinya tak persis seperti pesanan. Kembali ke permukiman. Upahnya dipotong, dan ini akan lama diingat.",
	talk= "Kamu ditunggu di permukiman itu sendiri. Temui warganya.",
	bring= "Cari yang diminta, dan temukan pemesannya di antara warga permukiman.",
	hunt= "Pemesan tak peduli di mana kamu menemukannya.",
	sell= "Pengepul mana pun boleh. Mereka saling mencocokkan catatan.",
	carry= "Penerimanya ada di antara warga permukiman tetangga.",
	later= "Jangan sekarang",
	decline= "Lanjutkan perjalanan",
	handOver= "Serahkan",
},
dailyQuestTitle= "Tugas hari ini",
barQuest= {
	order= {
		name= "Panci bersama",
		text= "Sudah tiga pekan juru masak membuat masakan yang sama dan tiap hari menamainya lain. Orang mulai sadar. Bawa yang ada di daftar.",
	},
	order_medicine= {
		name= "Lemari kosong",
		text= "Ruang sakit masih punya lemari obat dengan semua labelnya. Labelnya rapi. Yang dicari adalah obat yang dulu ada di balik label-label itu.",
	},
	order_stoves= {
		name= "Hari mandi",
		text= "Rumah mandi dingin sejak bulan lalu. Tungkunya perlu diurus dan tak ada yang bisa disuruh. Di bar sudah tercium akibatnya.",
	},
	order_boots= {
		name= "Sepasang untuk bertiga",
		text= "Janda itu punya tiga anak, dan mereka sekolah bergiliran karena sepatunya sepasang. Tukang sepatu mau menjahit gratis kalau ada yang dijahit.",
	},
	order_wedding= {
		name= "Pernikahan",
		text= "Pernikahan pertama dalam tiga tahun. Gaunnya ada, dari parasut, dan cincinnya ada, dari mur. Di meja cuma ada air.",
	},
	supply= {
		name= "Untuk menara",
		text= "Para penjaga mengoper amunisi yang sama dari sif ke sif, pakai tanda tangan. Pelurunya sampai mengilap. Perlu tambahan.",
	},
	loot_details= {
		name= "Pompa",
		text= "Pompanya mati dan air diangkut satu setengah kilometer pakai ember. Montir mencatat keperluannya, lalu ikut mengangkut.",
	},
	order_plan= {
		name= "Target pembelian",
		text= "Pos pengepul kami peninggalan kantor pengadaan, dan masih menetapkan target sendiri. Bulan hampir habis dan targetnya tertinggal. Jual apa saja. Hitungannya per biji.",
	},
	order_delivery= {
		name= "Kiriman",
		text= "Sepeti barang untuk tetangga. Sudah empat tahun bolak-balik, pergi bawa ini, pulang bawa itu. Segelnya jangan diutak-atik.",
	},
	order_delivery2= {
		name= "Kiriman darurat",
		text= "Tetangga kena difteri dan kami punya serum. Petinya dikemas es dan serbuk gergaji, tahan dua belas hari. Jangan coba-coba jalan kaki.",
	},
	passenger= {
		name= "Penumpang",
		text= "Seorang kakek bekas juru buku ingin ke rumah anaknya. Kakinya tak berfungsi, jadi perlu kendaraan. Lidahnya berfungsi.",
	},
	spoken_letter= {
		name= "Pesan lisan",
		text= [[Mata si nenek tak kuat lagi untuk menulis, dan adiknya di permukiman tetangga tak bisa membaca. Katakan kepadanya, "Soal rumah itu aku yang salah." Itu saja.]],
	},
	base_well= {
		name= "Sumur",
		text= "Air sumur mulai ada rasa bulunya. Dicari: orang yang tak keberatan tempat sempit dan tak akan cerita apa yang ia temukan.",
	},
	base_watch= {
		name= "Ronda malam",
		text= "Malam-malam kentang hilang dari kebun, tiga butir sekali ambil. Ronda kami tak pernah melihat siapa pun. Perlu orang luar.",
	},
	base_scales= {
		name= "Timbangan",
		text= "Pengepul dituduh mengurangi timbangan, tersinggung, dan menuntut pemeriksaan. Perlu montir dari luar.",
	},
	base_sickroom= {
		name= "Berjaga semalam",
		text= "Tiga hari tak ada yang tidur di ruang sakit. Perlu orang untuk menunggui pasien semalam. Tak perlu keahlian.",
	},
	base_school= {
		name= "Pelajaran",
		text= "Gurunya sakit. Sembilan anak harus disibukkan sampai jam makan, sebelum mereka menemukan kesibukan sendiri.",
	},
	base_generator= {
		name= "Cahaya",
		text= "Tiap petang generator mati di jam yang sama. Orang mulai menyebutnya pertanda. Dicari yang berpendapat lain.",
	},
	hunt= {
		name= "Ekor",
		text= "Tikus memakan benih gandum berikut buku catatannya. Kami bayar per ekor, dan yang dihitung ekornya. Tali tidak diterima.",
	},
	hunt_dogs= {
		name= "Kawanan anjing",
		text= "Anjing-anjing menyambut tukang pos di luar desa dan mengantarnya pulang, tiap kali dari jarak yang lebih dekat. Pemimpinnya masih berkalung. Jangan baca tulisannya.",
	},
	hunt_wolves= {
		name= "Hitungan serigala",
		text= "Tadinya ada sebelas kambing, sekarang empat. Gembalanya tidur di kandang bersama mereka dan mulai menyahut kalau dipanggil Manis. Kurangi serigalanya.",
	},
	hunt_boars= {
		name= "Panen kedua",
		text= "Kami menanam kentang dan babi hutan menggalinya. Ahli tani mengusulkan berbagi, tapi babi-babi itu tak pernah puas dengan bagiannya. Dagingnya buatmu.",
	},
	hunt_bandits= {
		name= "Pungutan jalan",
		text= "Mereka mengambil sepersepuluh isi gerobak dan kami sabar. Sekarang mereka mengambil kusirnya. Rapat memutuskan tak sabar lagi. Yang melaksanakan tak ada.",
	},
	place_stash= {
		name= "Untuk masa sulit",
		text= "Kalau permukiman dibakar, yang tersisa perlu makan. Bawa peti ini ke tempat yang disepakati dan kubur di sana. Bukannya kami menduga akan terjadi. Kami cuma pernah melihat yang begitu.",
	},
	take_stash= {
		name= "Simpanan lama",
		text= "Di musim dingin pertama salah satu dari kami mengubur peti, dan sejak itu terus berniat mengambilnya. Kemarin ia memberiku denahnya. Ia sendiri tak akan sampai ke sana.",
	},
	camp_supply= {
		name= "Tebangan jauh",
		text= "Waktunya mengirim bekal untuk para penebang. Pengangkut sebelumnya memang sampai, tapi petinya makin ringan di jalan. Sekarang kami timbang.",
	},
	comrade_in_trouble= {
		name= "Belum pulang",
		text= "Pemburu kami pergi untuk tiga hari dan ini hari kesembilan. Cari dia. Kalau terlambat, bawa barangnya, supaya istrinya bisa berhenti berdiri di gerbang.",
	},
	line_break= {
		name= "Saluran mati",
		text= "Telepon ke pos jauh mati sejak Selasa. Entah kabelnya, entah posnya. Kami berharap kabelnya.",
	},
	mothers_grave= {
		name= "Pagar makam",
		text= "Tukang roti kami tujuh tahun tak ke makam ibunya dan tak akan sampai ke sana lagi. Ia minta ada yang melihat apakah salibnya masih berdiri, dan mencabuti rumput.",
	},
	silent_halt= {
		name= "Lampu yang rendah",
		text= [[Tiap petang perhentian itu biasa memberi isyarat lampu "jalur aman". Enam tahun tak ada kereta, tapi kami sudah terbiasa. Sudah tiga petang lampunya tergantung semeter terlalu rendah.]],
	},
	construction_team= {
		name= "Kasau",
		text= "Regu sedang membangun gilingan dan sudah sampai atap. Mereka berlima, dan baloknya untuk enam orang.",
	},
	ambush= {
		name= "Sergapan untuk penyergap",
		text= "Tiga kali gerobak kami dijarah di penyeberangan sungai, selalu dari semak yang sama. Rombongan berikutnya berangkat kalau kamu bilang aman.",
	},
	bandit_camp= {
		name= "Tetangga",
		text= "Ada yang pindah ke rumah besar lama dan mengirimi kami daftar utang yang harus dibayar tanggal satu. Antarkan jawaban kami.",
	},
	camp_defence= {
		name= "Kemah jerami",
		text= "Di ladang jerami yang jauh ada perempuan dan remaja, dan binatang sudah dua malam mengitari. Jeraminya tak bisa ditinggal. Mereka tahan kira-kira empat hari.",
	},
	catch_thief= {
		name= "Kotak uang",
		text= "Tadi malam pelayanku minggat membawa kotak uang dan seorang temannya. Kembalikan kotaknya. Pelayannya tak usah.",
	},
	destroy_lair= {
		name= "Sarang",
		text= "Serigala menetap di gorong-gorong persis di jalan ke mata air. Sekarang mengambil air perlu empat orang, satu di antaranya untuk ember.",
	},
	reinforcement= {
		name= "Bala bantuan",
		text= "Pos depan minta dua puluh orang dan senapan mesin. Kami punya kamu. Mereka tak akan tahan lebih dari tiga hari.",
	},
	cover_the_fighter= {
		name= "Tembakan pelindung",
		text= "Pengintai kami di atas menara air, memberi isyarat dengan cermin. Di bawahnya orang-orang gila. Katanya tak usah buru-buru.",
	},
	scientist_rescue= {
		name= "Musim lapangan",
		text= "Ahli tani kami pergi ke laboratorium lama mencari entah benih apa. Kudanya pulang berselimut jaring laba-laba.",
	},
	mill_ants= {
		name= "Lumbung",
		text= "Gandum di lumbung jauh pergi sendiri, berbaris satu-satu, ke arah hutan. Penjaganya mencoba menghalangi, dan senapannya ikut dibawa.",
	},
	flour_van= {
		name= "Empat karung",
		text= "Van putih mengambil anak pandai besi. Ayah tirinya ditinggali tepung dan kuitansi. Van itu bermalam di pos jaga lama. Ibunya sudah mengumpulkan semampunya.",
	},
	base_keys= {
		name= "Kunci gudang",
		text= "Setahun sekali penjaga gudang menengok kakaknya, dan tak ada yang bisa dititipi kunci. Di sini semua orang sepupu seseorang. Kamu bukan.",
	},
	base_vote= {
		name= "Penghitungan suara",
		text= "Dua kakak beradik mencalonkan diri jadi tetua. Masing-masing mau suaranya dihitung orang yang bukan pihaknya dan bukan pihak saudaranya. Tinggal kamu.",
	},
	winter_ice= {
		name= "Gudang es",
		text= "Semua orang ingat es di bulan Juli. Menggergajinya harus sekarang: empat puluh balok, lalu masuk gudang bawah tanah. Sukarelawannya sebanyak es di musim panas.",
	},
	winter_roof= {
		name= "Salju di atap",
		text= "Atap kantin berderit sepanjang makan siang, dan orang-orang jadi makan cepat-cepat. Saljunya harus turun sebelum atapnya.",
	},
	winter_poles= {
		name= "Jalan musim dingin",
		text= "Jalan lewat rawa ada dari Desember sampai Maret, itu pun selama patoknya berdiri. Di tengah jalan, patoknya mulai menyesatkan gerobak. Kembalikan seperti semula.",
	},
	find_dog= {
		name= "Si Jingga",
		text= "Seorang kakek kehilangan anjing. Bulu jingga, satu telinga tegak. Tiga hari lalu pergi ke arah jurang-jurang.",
	},
	found_map= {
		name= "Tanda silang",
		text= [[Petanya digambar pensil warna, tapi ada skala dan panah utaranya. Tanda silangnya berbunyi "Harta karun. Jangan pegang!!!"]],
	},
	repair_car= {
		name= "Truk",
		text= "Truk seorang sopir mogok dengan keluarga dan seisi rumahnya di atas. Ia pergi mencari bantuan, kamu pergi ke truknya.",
	},
	sold_stash= {
		name= "Info tepercaya",
		text= "Kamu membeli info letak sebuah simpanan dari orang lewat. Ia bersumpah hanya menjualnya kepadamu.",
	},
	stash_polar_fox= {
		name= "Lumbung rubah",
		text= "Rubah kembali dengan tanah di hidung dan secarik kertas minyak. Ia menemukan sesuatu dan bersedia menunjukkannya.",
	},
	polar_bear_fortress= {
		name= "Jejak beruang",
		text= "Beruang kembali dengan sepotong gerbang di leher. Di dekat sini ada benteng yang makanannya banyak dan gerbangnya tak lengkap.",
	},
	base_invitation= {
		name= "Kabar tersebar",
		text= "Orang di jalan membawa pesan: di sebuah permukiman namamu sudah terdengar, dan di barnya ada pekerjaan. Baru datang saja sudah ada upahnya.",
	},
	stash_handcar= {
		name= "Lori dorong",
		text= "Kabarnya, tepat sebelum perang, para pekerja rel melarikan lori dorong penuh perkakas dan menyembunyikannya sampai keadaan membaik. Lorinya terlihat di kaki tanggul.",
		step= {
			[2]= "Di bawah joknya ada surat jalan. Muatannya ditinggal di sepur simpang, lebih ke ujung jalur cabang itu.",
		},
	},
	gigahive_ufa= {
		name= "Sarang Ufa",
		text= "Dengung Ufa terdengar dari jarak sehari jalan. Tiap musim panas keluar satu kawanan, dan tiap kali hinggapnya lebih dekat ke manusia. Permukiman-permukiman sudah patungan.",
		step= {
			[2]= "Sarang pengawas sudah terlewati. Induknya di gedung lain, tempat makanan dibawa.",
			[3]= "Sarangnya bungkam. Kembali ke permukiman. Mereka mungkin sudah menyadarinya.",
		},
	},
},
}
