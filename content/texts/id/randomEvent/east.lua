return {
last_shift= {
	name= "Sif",
	episode= {
		[1]= [[Satu tanur di pengecoran masih menyala. Lima lelaki tua menyuapinya perabot. "Kalau dihentikan, isinya membeku," mandornya menjelaskan. "Tak akan bisa dinyalakan lagi." Mereka tak punya apa-apa untuk dicor.]],
		[2]= "Untuk pertama kali kelimanya tidur bersamaan. Sesudahnya kamu masuk daftar hadir dan dibayar baja.",
		[3]= [[Mandor memakai kacamata dan menulis kartu kerja. Di dasar panci buatan mereka tercetak "Produk No. 1".]],
	},
	choice= {
		[2]= "Gantikan satu sif mereka",
		[3]= "Pesan sesuatu",
		[4]= "Jangan ganggu mereka",
	},
},
water_seller= {
	name= "Pengangkut air",
	episode= {
		[1]= [[Seekor unta dengan dua tong berbaring dan tak berniat bangun. Kusirnya duduk di bayangannya. "Ada sesuatu di kakinya. Air, ada. Jalan, tidak."]],
		[2]= [[Ternyata serpihan peluru sepanjang jari. Si kusir sendiri menuangkan air untukmu dan berkata, "Jangan ke Stepnoy. Rotinya terlalu putih di sana."]],
		[3]= "Untanya bangun. Kamu, sebaliknya, rebah. Menurut si kusir itu juga hasil.",
	},
	choice= {
		[2]= "Periksa kakinya",
		[3]= "Cabut dengan jari",
		[4]= "Lanjutkan jalan",
	},
},
knock_in_mine= {
	name= "Ketukan",
	episode= {
		[1]= "Sebuah pipa mencuat dari tanah dan ada yang mengetuknya: tiga, jeda, tiga. Di sebelahnya pintu tambang yang runtuh. Runtuhannya baru.",
		[2]= "Dua lelaki memanjat keluar, hitam semua, dan langsung mempersoalkan siapa yang memasang penyangga. Separuh emasnya mereka serahkan padamu tanpa berhenti bertengkar.",
		[3]= "Runtuhan itu turun semeter. Kini kamu yang mengetuk pipa, lama sekali.",
		[4]= "Orang pertama yang kamu jumpai saudara mereka, membawa sekop. Sebelum kamu selesai bicara ia sudah lari.",
		[5]= "Suara merambat jauh di dalam besi. Di rel juga, rasanya, dan di kabel.",
	},
	choice= {
		[1]= "Gali",
		[2]= "Ledakkan runtuhannya",
		[3]= "Alirkan air ke pipa dan cari bantuan",
		[4]= "Jangan jawab",
	},
},
letter_delivered= {
	name= "Perhentian 212",
	episode= {
		[1]= "Seorang perempuan berompi jingga memaku bantalan di jalur yang tak dilewati apa-apa. Nomor di gubuknya 212. Perlu sesaat sebelum kamu ingat dari mana kamu tahu nomor itu.",
		[2]= [[Ia membacanya sambil berdiri. Sekeping koin jatuh dari amplop. "Tolol," katanya. "Ya ampun, tolol sekali." Lalu ia menandatangani penerimaannya di telapakmu.]],
		[3]= [[Ia mengambil buku catatannya. Kereta Murmansk lewat sembilan Januari dan berhenti enam menit. "Ada anak perempuan minta salju. Kuulurkan ke atas."]],
		[4]= "Ia melepasmu dengan bendera tergulung: jalur aman.",
	},
	choice= {
		[1]= "Lykova? Ada surat tercatat",
		[2]= "Biarkan semuanya begini",
		[3]= "Tanya soal kereta-kereta",
		[4]= "Tinggalkan dia sendiri",
	},
},
chalk_arrow= {
	name= "Kapur",
	episode= {
		[1]= [[Di bawah atap yang tak kena hujan, pakai kapur: "Sh." dan panah. Tulisannya makin jelek. Panahnya bukan ke timur tapi ke bawah, ke sebuah bata.]],
		[2]= [[Kaleng permen. "Shashkov kami kuburkan di sini. Keluargamu sehat. Gigi Katya tanggal satu, katanya minta disampaikan." Di pojok, dalam kapas, ada giginya.]],
		[3]= "Begitulah mestinya. Kamu terlambat tujuh tahun, tapi begitulah mestinya.",
		[4]= "Shashkov berutang tiga rubel dan sebuah bor padamu. Kamu bilang kalian impas.",
	},
	choice= {
		[1]= "Angkat batanya",
		[2]= "Kamu takut pada isinya. Jalan terus",
		[3]= "Tinggalkan koin sebagai gantinya",
		[4]= "Cari makamnya dan rapikan",
		[5]= "Simpan kalengnya di balik kemeja",
	},
},
automatic_gate= {
	name= "Pos nomor sembilan",
	episode= {
		[1]= [[Sebuah bohlam menyala di atas pintu baja. "Tempelkan jari Anda," kata sebuah rekaman. "Progres mengucapkan terima kasih." Di ceruknya ada jarum, dan jarumnya bersih.]],
		[2]= [["Hari kesembilan. Tetap di tempat; kendaraan sedang menuju Anda." Sebungkus ransum jatuh ke baki. Suaranya hampir terdengar sayang.]],
		[3]= "Mereka mengira orangnya penurut. Di kabin mobilnya ada termos dan formulir yang kolom tinggi badannya sudah terisi.",
		[4]= "Di dalam tak ada siapa-siapa, hanya mesin dan beberapa rak. Pitanya disambung melingkar dan aus sampai bening.",
		[5]= [[Lama sekali mesin itu berpikir. "Anda perlu lebih banyak istirahat," katanya, lalu mengeluarkan beberapa tablet.]],
		[6]= "Kamu berguling masuk jurang. Mereka tak turun mencari; mereka punya jadwal.",
	},
	choice= {
		[1]= "Tempelkan jari",
		[2]= "Masukkan kode pegawai",
		[3]= "Tempelkan tikus",
		[4]= "Jangan balas berterima kasih",
		[5]= "Tinggal dan sambut mereka",
		[6]= "Ambil ransumnya dan lari",
	},
},
old_believers= {
	name= "Pertapaan",
	episode= {
		[1]= [[Seorang nenek berbaju hitam menyediakan cangkir tersendiri untukmu. Kaumnya masuk taiga di zaman tsar. "Apa kabar dunia?" tanyanya. "Tujuh tahun ini tak terdengar kapal terbang."]],
		[2]= [[Ia mendengarkan tanpa heran. "Kami kira lebih cepat dari itu," katanya. Lalu ia pergi ke balik tungku dan terdengar menangis. Makananmu disajikan di mangkuk keluarga.]],
		[3]= [["Jadi masih berdosa terus," katanya lega. Setelah kamu pergi, cangkirnya mereka buang.]],
	},
	choice= {
		[1]= "Ceritakan apa adanya",
		[2]= "Bilang tak ada yang berubah",
	},
},
reindeer_herder= {
	name= "Penggembala",
	episode= {
		[1]= [[Seorang Evenk memperbaiki kereta luncur dengan logam bekas roket. "Dulu roketnya jatuh bagus-bagus," katanya. "Sekarang tidak. Kamu tahu kenapa?"]],
		[2]= [["Pagar. Rusaku tak mau ke sana, aku juga. Tapi serigala datang dari sana. Lihat, sudah tiga hari mereka di belakang kami."]],
		[3]= "Di telinga serigala pemimpin kawanan itu ada nomor. Penggembala memotong labelnya dan merangkainya di tali bersama yang lain.",
		[4]= "Kamu dibawa ke tenda, tersampir di punggung rusa. Kawanannya kurang dua betina, dan tak ada yang menyalahkanmu.",
	},
	choice= {
		[3]= "Tanya di timur ada apa",
		[4]= "Tak tahu",
		[5]= "Bermalam bersama kawanannya",
		[6]= "Ucapkan selamat jalan",
	},
},
missile_duty= {
	name= "Perwira jaga",
	episode= {
		[1]= "Sebuah lubang angin menanyakan kata sandi, lalu tahun berapa sekarang. Letnan itu di bawah sana sejak hari perang pecah. Rudalnya tak berangkat, dan tak ada yang membebastugaskannya.",
		[2]= [[Lama ia diam. "Rudalnya tak rusak," katanya. Lalu: "Mahkamah militer masih ada?"]],
		[3]= "Pistol dan ransum naik lewat palka, lengkap dengan daftarnya. Ia tetap di bawah menunggu pengawal.",
		[4]= "Ia seputih tunas kentang di gudang. Ia berdiri berpegangan pada palka dan menyebut nama kota yang dibidik rudalnya. Ia berharap cuaca di sana cerah.",
		[5]= [["Tidak sesuai tata cara," kata lubang angin, dengan menyesal.]],
	},
	choice= {
		[1]= "Tanya kenapa tak berangkat",
		[2]= "Beri perintah bubar",
		[3]= "Biarkan dia bertugas",
		[4]= "Tidak. Keluarlah, tindakanmu benar",
		[5]= "Masih. Serahkan senjata dan perbekalan",
	},
},
ataman_again= {
	name= "Pohon karet",
	episode= {
		[1]= [[Palang jalan, batu-batu dikapur, pohon karet di jendela pos. Si pembantu letnan sendiri yang keluar. "Ah, penggantiku. Sekarang aku buka bea cukai. Kamu dapat potongan harga."]],
		[2]= [[Sekaleng peluru ia catat sebagai tak layak pakai, lalu ia berikan padamu. "Cuma kamu yang pernah mendengarkanku sampai habis," katanya.]],
		[3]= "Kali ini jendelanya terlalu kecil untuknya. Setelah menimbang-nimbang, kamu tanam pohon karetnya di luar.",
		[4]= "Kamu digeledah dengan hormat dan diberi kuitansi.",
	},
	choice= {
		[1]= "Bersulang untuk masa lalu",
		[2]= "Tuntaskan yang dulu",
		[3]= "Terima potongan harganya",
	},
},
old_guard= {
	name= "Pengawal lama",
	episode= {
		[1]= [[Dua raksasa beruban berzirah buatan sendiri duduk di tepi jalan. Merekalah yang pertama disuntik Progres. "Kami tak mati-mati," kata yang satu. "Mau mencoba?"]],
		[2]= [["Nah, kan," kata yang kedua sambil duduk. "Padahal kata dokter tak bisa." Ia sendiri yang mendorong brankas mereka ke arahmu.]],
		[3]= [[Mereka mengibaskan debu dari bajumu dan membantumu berdiri. "Tak apa. Kamu sudah berusaha."]],
		[4]= "Vodka juga tak mempan pada mereka, tapi mereka senang ditawari. Dari stasiun itu mereka ingat satu hal: seorang perawat dari utara yang terus memandangi gerbang.",
	},
	choice= {
		[1]= "Turuti mereka",
		[2]= "Tuangkan minum dan dengarkan",
		[3]= "Tolak",
	},
},
tank_in_garden= {
	name= "Tank di kebun",
	episode= {
		[1]= [[Sebuah tank terbenam di bedeng sayur dan kacang polong dirambatkan di meriamnya. Pemiliknya menyiangi tanpa menegakkan badan. "Ada lelaki suka datang bawa tabung," katanya. "Mengancam meledakkannya. Padahal bibitku di dalam."]],
		[2]= "Kacang polongnya selamat. Ia membayarmu dari rak peluru, tempat ia menyimpan benih.",
		[3]= "Waktu lelaki itu datang, kubahnya pelan-pelan berputar ke arahnya, lengkap dengan kacang polongnya. Ia tak datang lagi.",
		[4]= "Ia menyadarkanmu dengan gembor. Untungnya lelaki bertabung itu juga tak mengenai tanknya.",
	},
	choice= {
		[1]= "Tunggu lelaki bertabung itu",
		[2]= "Tunggu lelaki bertabung itu",
		[3]= "Bebaskan kubahnya",
		[4]= "Doakan panennya bagus",
	},
},
ocean_bottle= {
	name= "Penjaga perbatasan",
	episode= {
		[1]= [[Lelaki bertopi hijau menggaru jalur perbatasan. "Di seberang juga tinggal satu," katanya. "Tiap Kamis kami barter."]],
		[2]= [[Akhirnya sebuah lentera melambai dari tepi seberang. "Dia tanya siapa yang bersamaku," terjemahnya. "Kubilang bala bantuan."]],
		[3]= "Ia lari mengambil meteran, mengukur jejakmu, dan menggambarnya. Tangannya gemetar. Pelanggar pertama sepanjang dinasnya; ia memintamu mengulanginya.",
	},
	choice= {
		[2]= "Ambil garu cadangan",
		[3]= "Berjalan di atas jalur itu",
	},
},
they_heard_you= {
	name= "Anda memanggil",
	episode= {
		[1]= [[Lelaki berbaju pelindung yang bersih duduk di kursi lipat. Ia menyebut namamu dan tahun lahirmu. "Anda mengudara. Saya berwenang memberi Anda tumpangan."]],
		[2]= [[Ia membuka beberapa halaman. "Mereka tercatat menerima ransum. Kunjungan tak disediakan; Anda terdaftar di blok lain." Di balik tikungan, para pengawal menggeser kaki.]],
		[3]= [[Ia pergi sendirian, kursinya ketinggalan. Di samping namamu ia sempat menulis "Menempuh jalan sendiri".]],
		[4]= [[Ia berpikir, lalu setuju; jatahnya dihitung dalam mililiter. "Mereka tercatat," ulangmu pada diri sendiri. Bukan dulu. Sekarang.]],
		[5]= [[Tak ada yang mengejar. "Anda toh menuju tempat kami," katanya di belakangmu, tanpa mengeraskan suara.]],
	},
	choice= {
		[1]= "Bagaimana keluargaku?",
		[2]= "Tolak tawarannya",
		[3]= "Lari",
		[4]= "Tawarkan setabung darah sebagai gantimu",
	},
},
}
