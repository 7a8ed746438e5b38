return {
job_order= {
	name= "Panci bersama",
	episode= {
		[1]= [["Dapat? Ke balik meja, sebelum ada yang lihat. Kalau lihat, mereka langsung antre bawa mangkuk."]],
		[2]= [[Petang itu kantin sunyi. Ada yang bertanya yang ini namanya apa. "Makan malam," kata juru masak.]],
	},
},
job_order_medicine= {
	name= "Lemari kosong",
	episode= {
		[1]= [["Dua hari orang kuobati dengan air rebus dan suara tegas. Suaranya mulai habis. Kamu bawa apa?"]],
		[2]= "Dihitung dua kali dan dicatat di buku. Separuhnya langsung dibawa ke balik tirai. Erangan di sana berhenti.",
	},
},
job_order_stoves= {
	name= "Hari mandi",
	episode= {
		[1]= [["Jendela kubuka terus, walau tak banyak gunanya. Semoga kamu datang soal rumah mandi."]],
		[2]= "Petangnya cerobong itu berasap. Ternyata rambut si penjaga merah.",
	},
},
job_order_boots= {
	name= "Sepasang untuk bertiga",
	episode= {
		[1]= [["Aku yang bayar, tapi bilang padanya itu ketemu di gudang. Dia gengsi. Bahannya ada?"]],
		[2]= "Tukang sepatu melebihkan ukurannya untuk dua tahun ke depan. Si anak tengah tak senang. Mulai sekarang sekolah tiap hari.",
	},
},
job_order_wedding= {
	name= "Pernikahan",
	episode= {
		[1]= [["Punyaku sudah kukeluarkan semua waktu pertunangan. Siapa sangka jadi betulan?"]],
		[2]= "Gelas pertama diminum tanpa suara, untuk mereka yang mestinya diundang. Di gelas kedua pernikahannya mulai.",
	},
},
job_supply= {
	name= "Untuk menara",
	episode= {
		[1]= [["Yang di meja itu bukan hakku untuk dibagi. Yang ini buat menara. Tapi diam-diam. Di luar pagar mereka kira kita punya banyak."]],
		[2]= "Malam itu ada satu tembakan dari menara, ke atas. Supaya mereka tetap mengira begitu.",
	},
},
job_loot_details= {
	name= "Pompa",
	episode= {
		[1]= [["Orang membawakanku samovar. Tiap hari samovar. Kamu bawa yang diminta, kan?"]],
		[2]= "Tak satu pun suku cadang itu dari pompa, tapi si montir tak peduli. Sejam kemudian pipanya terbatuk; airnya cokelat, lalu jernih.",
	},
},
job_order_delivery= {
	name= "Kiriman",
	episode= {
		[1]= [["Dari tetangga? Akhirnya. Taruh di meja, segelnya ke arahku."]],
		[2]= [[Di balik segelnya ada benih, jarum, dan secarik kertas sebaris: "Kuda ke f3." Tokonya tutup untuk makan siang. Di pojok ada papan catur.]],
	},
},
job_order_delivery2= {
	name= "Kiriman darurat",
	episode= {
		[1]= [[Mantri keluar menyambutmu, masih bermasker. "Masih dingin?"]],
		[2]= "Ampulnya dua belas, dan tadinya anaknya tiga belas. Sekarang cukup. Itu diucapkan dengan datar, dan suntikannya sudah direbus.",
	},
},
job_passenger= {
	name= "Penumpang",
	episode= {
		[1]= [["Ini punya siapa? Tunggu, kupanggil dia." Untuk pertama kali sepanjang jalan si penumpang diam. Kancing teratasnya ia pasang.]],
		[2]= [[Anak perempuannya keluar dengan tangan basah. "Perjalanannya mengerikan," lapor si ayah. Uangnya ia sodorkan padamu, sudah dihitung lewat rabaan.]],
	},
	choice= {
		[1]= "Bantu dia turun",
	},
},
job_spoken_letter= {
	name= "Pesan lisan",
	episode= {
		[1]= [["Kakek itu? Di sana, meluruskan pakuku. Bicara yang keras, dari sisi kiri."]],
		[2]= [[Ia mendengarkanmu sampai habis dan meluruskan dua paku lagi. "Rumahnya sudah terbakar," katanya. Lalu ia bertanya kapan ada gerobak lagi ke sana.]],
	},
	choice= {
		[1]= "Sampaikan kata demi kata",
	},
},
job_base_well= {
	name= "Sumur",
	episode= {
		[1]= [["Talinya kupegang sendiri. Dindingnya lapuk, jadi jangan memaki terlalu keras."]],
		[2]= "Empat puluh ember lumpur, dua ember hilang, dan penyebabnya. Penyebabnya dibawa pergi di balik celemek. Esok paginya teh kembali ada rasa rantingnya.",
		[3]= [[Kamu mengganti tiga lapis balok dan membuat tutupnya. Seseorang sudah menuliskan tahunnya di situ dengan arang, dan "dibuat oleh". Namamu ia tak tahu.]],
	},
	choice= {
		[1]= "Bersihkan",
		[2]= "Bersihkan dan perbaiki dindingnya",
	},
},
job_base_watch= {
	name= "Ronda malam",
	episode= {
		[1]= [["Duduk di balik tong. Siapa pun yang tertangkap, bawa ke sini, tak peduli siapa."]],
		[2]= "Menjelang akhir giliran jaga seorang gadis kecil datang, menggali tiga butir kentang, dan mendorongnya ke bawah pagar. Sebuah tangan mengambilnya dari luar. Ayahnya diusir musim semi lalu.",
		[3]= "Seisi bar mendengarkannya sambil memandangi gelas. Kamu dibayar penuh. Tengah hari lubang di bawah pagar sudah ditimbun.",
		[4]= [["Tikus tanah. Kata ronda kami juga begitu." Bayaranmu kurang, tapi dapat minum.]],
	},
	choice= {
		[1]= "Mulai berjaga",
		[2]= "Bawa dia ke bar",
		[3]= "Bilang itu tikus tanah",
	},
},
job_base_scales= {
	name= "Timbangan",
	episode= {
		[1]= [["Bongkar sampai sekrup terakhir. Tak ada yang kusembunyikan. Itu timbangan negara, dari toko pangan."]],
		[2]= "Tumpuannya aus, dan timbangannya meleset empat puluh gram per kilo. Menguntungkan penjual. Sudah tujuh tahun begitu.",
		[3]= "Timbangannya kini benar. Di sobekan kertas si pengepul menghitung berapa yang sudah ia hadiahkan, dan membayar tanpa menawar. Orang-orang di antrean yakin keadaan memburuk, dan mereka benar.",
		[4]= "Kamu mengatakannya di depan semua orang. Muka si pengepul memerah, lalu menyuruhmu membiarkannya. Nama baik begitu tak bisa dibeli.",
	},
	choice= {
		[1]= "Bongkar timbangannya",
		[2]= "Betulkan",
		[3]= "Umumkan siapa yang diuntungkan",
	},
},
job_base_sickroom= {
	name= "Berjaga semalam",
	episode= {
		[1]= [["Penebang kayu, luka di kaki. Kalau dia memanggil Lyusya, jawab. Kalau dia diam, bangunkan aku." Dengkuran langsung terdengar di balik sekat.]],
		[2]= [[Sebelas kali kamu menjawab. Lalu ia membuka mata, melihatmu, dan berkata, "Kamu berubah." Panasnya sudah turun.]],
		[3]= "Balutannya kamu ganti sendiri tanpa membangunkan siapa pun. Mantri tidur sembilan jam, melihat simpulnya, dan bertanya apakah kamu tak mau tinggal selamanya.",
	},
	choice= {
		[1]= "Tunggui dia",
		[2]= "Balut dengan perbanmu sendiri",
	},
},
job_base_school= {
	name= "Pelajaran",
	episode= {
		[1]= [["Kelasnya gudangku. Pisau mereka dititipkan di pintu, tapi hitung lagi."]],
		[2]= "Di buku sebuah kereta berangkat dari kota A. Anak-anak tak bertanya kapan tibanya. Mereka bertanya siapa yang menjaganya, dan kenapa orang-orangnya tak takut.",
		[3]= "Bagi tujuh dari sembilan anak keretanya tiba pukul 14.20. Bagi yang lain keretanya dirampok.",
		[4]= "Kamu bercerita soal teh di gelas bertatakan, dan tidur di antara orang asing dengan sepatu dilepas. Mereka tak percaya, dan minta lagi. Tak ada yang mengerjakan soalnya.",
	},
	choice= {
		[1]= "Buka buku berhitung",
		[2]= "Kembali ke soalnya",
		[3]= "Ceritakan soal kereta",
	},
},
job_base_generator= {
	name= "Cahaya",
	episode= {
		[1]= [["Matinya tepat jam sembilan. Padahal gudang dinginku bergantung padanya. Bawa alat sendiri, punyaku sudah laku semua."]],
		[2]= "Tiap malam pukul sembilan si penjaga menyalakan pemanas air dari dua silet. Kamu menyetel ulang pengaturnya supaya mesinnya tahan. Pertandanya dibatalkan.",
		[3]= "Kabel yang terbakar kamu ganti, dan sisanya cukup sampai sekolah. Tiap petang orang-orang dewasa berdiri di jendelanya, memandangi bohlam.",
	},
	choice= {
		[1]= "Turun mesin",
		[2]= "Tarik kabel baru",
	},
},
job_base_keys= {
	name= "Kunci gudang",
	episode= {
		[1]= [["Ini daftar siapa dapat apa. Yang tak ada di daftar, tak ada sama sekali."]],
		[2]= "Menjelang tutup seorang perempuan datang meminta gula untuk selamatan orang meninggal. Ia tak ada di daftar. Daftarnya dibuat hari Senin.",
		[3]= "Ia tak membantah. Penjaga gudang menghitung karung, semuanya lengkap, dan ia menjabat tanganmu.",
		[4]= [[Gulanya kamu catat atas namamu. Penjaga gudang membacanya, diam sebentar, lalu mencoretnya. "Itu tak pernah terjadi," katanya. Apanya, tak ia sebut.]],
	},
	choice= {
		[1]= "Terima kuncinya",
		[2]= "Katakan ia tak ada di daftar",
		[3]= "Berikan dan tanda tangani sendiri",
	},
},
job_base_vote= {
	name= "Penghitungan suara",
	episode= {
		[1]= [["Surat suaranya di cerek. Bukan yang itu. Yang itu teh."]],
		[2]= "Dua puluh untuk yang satu, dua puluh untuk yang lain. Di kertas keempat puluh satu tertulis namamu. Kakak beradik itu langsung kenal tulisannya. Itu tulisan ibu mereka.",
		[3]= "Kamu umumkan seri. Mereka akan bergiliran, hari genap dan hari ganjil. Ibu mereka cuma minta mereka makan malam bersama.",
		[4]= "Sepuluh menit kamu jadi tetua. Dalam waktu itu kamu mengangkat keduanya lalu mundur. Katanya belum pernah ada yang bertahan selama itu tanpa dikeluhkan.",
	},
	choice= {
		[1]= "Hitung",
		[2]= "Umumkan seri",
		[3]= "Terima jabatannya",
	},
},
job_winter_ice= {
	name= "Gudang es",
	episode= {
		[1]= [["Jangan jatuhkan gergajinya ke air, cuma ada satu. Kamu sendiri, terserah."]],
		[2]= "Empat puluh balok. Di balok ketiga puluh satu ada ikan pike bermuka heran. Ia masuk paling akhir, menghadap pintu.",
		[3]= "Kamu merakit kereta luncur, dan anak-anak mengangkut esnya sambil balapan. Akhirnya jumlahnya dua kali yang diminta.",
	},
	choice= {
		[1]= "Gergaji dan angkut",
		[2]= "Buat kereta luncur untuk esnya",
	},
},
job_winter_roof= {
	name= "Salju di atap",
	episode= {
		[1]= [["Sekopnya di balik pintu. Saljunya jangan dibuang ke depan pintu. Orang sebelum kamu begitu."]],
		[2]= "Atapnya sudah bersih. Orang tetap makan cepat-cepat. Sudah jadi kebiasaan.",
		[3]= "Semuanya kamu buang ke satu tempat, dan jadilah bukit. Yang pertama meluncur di situ, di atas nampan, sesudah tutup dan yakin tak ada yang melihat, adalah pemberi kerjamu.",
	},
	choice= {
		[1]= "Buang ke bawah, selesai",
		[2]= "Buang semua ke satu tumpukan",
	},
},
}
