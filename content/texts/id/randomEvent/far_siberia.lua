return {
gas_flare= {
	name= "Suar gas",
	episode= {
		[1]= "Sudah tujuh tahun suar gas menyala di atas rawa. Di sekelilingnya ada lingkaran musim panas abadi, dan di lingkaran itu tinggal orang. Derunya menulikan mereka semua dan mereka bicara dengan tangan. Mereka menunjukkan: apinya makin rendah.",
		[2]= "Katupnya sehat; ladang gasnya yang mulai habis. Kalau dibuka penuh, akan seperti dulu, selama satu musim dingin. Kalau dikecilkan, tahan sepuluh tahun, tapi tak cukup untuk semua bedeng.",
		[3]= "Mereka melemparkanmu ke udara. Lalu semua menari, tanpa musik dan persis seirama.",
		[4]= "Banyak yang mereka tunjukkan padamu dan tak perlu diterjemahkan. Hanya seorang lelaki tua yang pergi membelah kayu.",
	},
	choice= {
		[2]= "Periksa katupnya",
		[3]= "Hangatkan badan saja",
		[4]= "Buka penuh",
		[5]= "Kecilkan",
	},
},
cedar_mallet= {
	name= "Panen biji cedar",
	episode= {
		[1]= "Seseorang memanggilmu dengan sopan dari atas pohon cedar. Sudah sejak kemarin ia di sana. Di bawah pohon seekor beruang memakan hasil panennya, langsung dari karung, segenggam-segenggam.",
		[2]= [[Ia turun dan pertama-tama menengok karungnya. "Tiga tahun aku kenal dia," katanya. "Dia selalu menyisakan separuh."]],
		[3]= "Beruang itu mengejar stoplesnya. Lelaki itu turun masih dalam posisi duduk, dan berterima kasih tanpa bisa meluruskan badan.",
		[4]= "Ternyata ia mantan jaksa. Waktu beruangnya pergi, kamu sudah tahu tentang dirinya lebih banyak daripada yang mau ia ceritakan di tanah.",
	},
	choice= {
		[1]= "Hadapi beruangnya",
		[2]= "Lempar madu ke samping",
		[3]= "Panjat pohon sebelah dan tunggu",
		[4]= "Janji mengirim orang",
	},
},
open_camp= {
	name= "Kamp",
	episode= {
		[1]= "Gerbang kamp lepas dari engselnya, tapi di menara ada penjaga dan di lapangan ada apel. Penjaga dan tahanan kini ditentukan undian, tiap bulan. Kalau tidak, kata mereka, tak ada yang mau bangun dari dipan.",
		[2]= "Kamu kebagian menebang pohon. Pengawalmu, yang dulu masuk karena membunuh, seharian membawakan kapakmu, dan sorenya lupa memintanya kembali.",
		[3]= "Kamu kebagian menara. Di jam keenam kamu tersadar sedang berpikir bahwa salah satu di bawah sana jalannya tidak benar. Kamu turun lebih awal.",
		[4]= "Tetua itu ingat keretanya: dua hari berdiri di jalur cabang. Para tahanan melempar roti lewat kawat, dan dari gerbong dibalas permen. Berarti ada anak-anak.",
	},
	choice= {
		[2]= "Tarik undian untuk satu sif",
		[3]= "Seduh teh dengan tetua",
		[4]= "Jangan berlama-lama",
	},
},
left_at_halt= {
	name= "Diturunkan dari kereta",
	episode= {
		[1]= "Di perhentian itu tinggal lelaki yang di pergelangannya tertulis nomor dengan pensil tinta. Tiap pagi ia menebalkannya. Ia diturunkan dari kereta karena badannya panas, dan dijanjikan tempat di kereta berikutnya.",
		[2]= "Dari balik sekat, katanya, tiap malam seorang perempuan bercerita kepada gadis kecil tentang cara Ayah memperbaiki mesin. Berurutan, bagian demi bagian. Namanya tak ia dengar.",
		[3]= "Lama ia memegangi sabun itu, lalu pergi ke tong air. Waktu kamu pergi ia masih menggosok.",
		[4]= "Ia ingat. Karburatornya disebut sebelum pompa bensin. Padahal sudah seratus kali kamu bilang.",
	},
	choice= {
		[1]= "Tanya soal gerbong Murmansk",
		[2]= "Biarkan dia",
		[3]= "Beri dia sabun",
		[4]= "Minta dia mengingat semuanya",
		[5]= "Bilang kereta berikutnya terlambat",
	},
},
man_with_name= {
	name= "Teman jalan",
	episode= {
		[1]= "Lelaki dengan pergelangan bersih menyusulmu. Ia menyebut nama lengkapnya, dengan nikmat, dua kali. Ia memutuskan berjalan ke stasiun akhir, melihat ke mana dulu ia tak jadi dibawa.",
		[2]= "Jalannya pelan dan tiap papan nama ia baca keras-keras. Di persimpangan ia memberimu dua ampul, dibagikan di kereta untuk keadaan darurat. Ia tak pernah bisa memutuskan apakah ini darurat.",
		[3]= "Kamu menceritakan yang kamu tahu soal stasiun akhir. Ia mendengarkan, lalu teringat kol di perhentian perlu disiram.",
	},
	choice= {
		[1]= "Jalan bersama sebentar",
		[2]= "Bekali dia untuk pulang",
		[3]= "Ucapkan selamat jalan",
	},
},
bank_tusk= {
	name= "Tebing gerusan",
	episode= {
		[1]= "Sebatang gading dan lambung berbulu merah mencuat dari tepian yang mencair. Dua lelaki di dekat api berdebat apakah itu bisa dimakan. Anjingnya sudah mencoba dan sejauh ini masih hidup.",
		[2]= "Rasanya seperti bot laken yang disimpan di gudang bawah tanah. Tapi inilah satu-satunya daging di negeri ini yang tak berstronsium.",
		[3]= "Perdebatannya selesai. Yang kalah memberikan sendok kepada yang menang, dan arang kepadamu.",
		[4]= "Di belikatnya ada mata tombak batu api. Pada musim semi pertamamu kamu membuat yang seperti itu, dan buatanmu lebih jelek.",
	},
	choice= {
		[1]= "Cicipi duluan",
		[2]= "Gergaji gadingnya",
		[3]= "Serahkan pada anjingnya",
	},
},
ant_road= {
	name= "Jalan semut",
	episode= {
		[1]= "Iring-iringan semut sebesar anjing menyeberang jalan. Mereka membawa daun pinus, genting, kepala ranjang. Lalu mereka lewat menggotong seorang lelaki. Ia masih hidup dan memintamu jangan ribut: ia memang searah.",
		[2]= "Badan dibalur semut mati, lalu mereka menggotongmu ke tempat sampahnya, empat puluh kilometer jauhnya. Asal jangan lupa turun sebelum sampai. Semut cadangannya ia jatuhkan untukmu.",
		[3]= "Ia bangkit, mengibaskan debu, dan bertanya apakah kamu tahu rombongan berikutnya jam berapa.",
		[4]= "Semut terakhir pincang dan bawaannya jatuh. Sebentar ia berdiri di atasnya lalu berjalan terus tanpa muatan.",
	},
	choice= {
		[1]= "Beli rahasianya",
		[2]= "Selamatkan dia",
		[3]= "Tunggu iring-iringan lewat",
	},
},
seed_keeper= {
	name= "Koleksi",
	episode= {
		[1]= "Di terowongan stasiun pemuliaan tanaman tinggal seorang laboran, ringan seperti karung kosong. Di belakangnya empat ribu bungkus benih gandum. Makannya kulit kayu. Beberapa lelaki sudah tiga hari berdiri di pintu.",
		[2]= "Ia memberimu bungkus duplikatnya, pakai tanda terima. Yang terselip di sabuk salah satu yang tewas bukan pisau tapi sekop kecil.",
		[3]= "Ia bertanya dulu itu varietas apa, baru makan. Setelah kenyang, para lelaki di pintu ternyata sanggup mengikuti kuliah.",
		[4]= "Mereka ingin menanam. Ia tak mau mengeluarkan benih tanpa surat perintah. Kamu menulis surat perintahnya dan membubuhkan tanda tangan yang tak terbaca.",
	},
	choice= {
		[1]= "Usir mereka",
		[2]= "Beri dia makan, mereka juga",
		[3]= "Tanya mereka maunya apa",
		[4]= "Jangan ikut campur",
	},
},
pipeline_man= {
	name= "Pipa gas",
	episode= {
		[1]= "Ada yang bersepeda di dalam pipa gas kosong; bunyinya perlu setengah jam untuk tiba. Seorang pedagang memanjat keluar dari palka, seputih tunas kentang di gudang. Sejak Tyumen ia belum naik ke atas.",
		[2]= "Di dalam pipa semuanya terdengar. Sekarang, misalnya, di depan ada yang merayap dengan banyak sekali kaki. Ia mau membayar supaya itu berhenti.",
		[3]= "Ia membayar sambil menyipitkan mata, lalu turun dengan lega. Lama belnya masih terdengar.",
		[4]= "Bunyi garukan itu menjauh ke timur. Si pedagang menghitung-hitung di palka siapa ia akan muncul, dan memutuskan orang itu toh berutang padanya.",
	},
	choice= {
		[3]= "Tanya apa yang ia dengar",
		[4]= "Tutup palkanya",
		[5]= "Pancing keluar",
		[6]= "Lempar granat asap ke dalam",
		[7]= "Sarankan ia bersepeda di atas",
	},
},
forest_midwife= {
	name= "Waktunya tiba",
	episode= {
		[1]= [[Seorang pemuda lari keluar dari pondok tanah dan menyambar lengan bajumu. Istrinya mau melahirkan, dan seumur hidup ia operator radio. Mendengar kamu montir, ia berkata, "Syukurlah."]],
		[2]= "Bayinya perempuan. Kamu menghitung jarinya dan ayahnya memeriksa: lima-lima. Waktu Katya lahir kamu berdiri di bawah jendela dan tak tahu apa-apa soal semua ini.",
		[3]= "Ibunya hidup. Peti kecilnya kamu buat sendiri, di belakang pondok, pakunya kamu tekan dengan punggung kapak supaya tak ada bunyi ketukan.",
		[4]= "Satu kilometer terakhir nenek itu kamu gendong. Semuanya sudah berakhir baik tanpa kalian, dan menurut si nenek semua yang dikerjakan salah.",
	},
	choice= {
		[1]= "Cuci tangan dengan alkohol",
		[2]= "Turuti perintahnya",
		[3]= "Lari menjemput nenek dukun bayi",
		[4]= "Lepaskan lengan bajumu",
	},
},
}
