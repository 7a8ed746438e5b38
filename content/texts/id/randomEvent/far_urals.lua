return {
stone_cutter= {
	name= "Pemahat batu",
	episode= {
		[1]= "Di bekas galian seorang lelaki memahat nisan dari malakit. Hurufnya sempurna, tapi ia tak bisa membaca dan menyalinnya dari kaleng. Belum ada pelanggan yang mengeluh.",
		[2]= [[Batu pertama berbunyi "Ikan Sprat", yang kedua "Mutu Terbaik". Lama ia diam. "Yang kedua biar begitu," katanya. "Itu Ibu."]],
		[3]= [[Wajahnya memerah dan ia memberimu dua batu asah. Dua-duanya terukir indah "Berat bersih".]],
		[4]= "Yang pertama ia pahat namanya sendiri, dan ia heran ternyata pendek sekali. Bros yang ia berikan padamu ia kerjakan tiga tahun, tanpa tahu untuk siapa.",
	},
	choice= {
		[1]= "Bacakan untuknya",
		[2]= "Puji karyanya",
		[3]= "Ajari dia huruf",
		[4]= "Tinggalkan buku pelajaran",
		[5]= "Biarkan saja begitu",
	},
},
ropeway= {
	name= "Kereta gantung",
	episode= {
		[1]= "Kereta gantung tambang membentang di atas ngarai. Satu lorinya macet di tengah, dan sudut peti hijau menyembul. Rem dereknya macet karena karat.",
		[2]= [[Di petinya ada peledak dan sampel bijih. Di lantai lori ada goresan: "Berhentinya bukan salahku", dengan tanggal dan tanda tangan.]],
		[3]= "Yang bisa kamu bawa pulang hanya yang muat di balik mantel. Sesudahnya jarimu harus diluruskan satu-satu.",
		[4]= "Kabelnya berputar di tanganmu. Ternyata di bawah ada cemara, dan kamu menembusnya dari pucuk sampai pangkal.",
	},
	choice= {
		[1]= "Lepaskan remnya",
		[2]= "Merayap pakai tali",
		[3]= "Merayap begitu saja",
		[4]= "Biarkan tergantung",
	},
},
closed_river= {
	name= "Sungai berpagar",
	episode= {
		[1]= [[Kawat membentang di sepanjang kali, karatan sejak tahun lima puluhan. Seorang perempuan membilas cucian. "Kami kena lebih dulu dari kalian," katanya. "Setidaknya kami tahu harus apa."]],
		[2]= "Di jalan ia mengajarimu: jangan rebus tulang, jangan petik jamur, tidurlah di tempat tinggi. Di rumah ia mencekokimu sesuatu yang hitam. Dari teman-teman sekelasnya tinggal ia yang hidup, dan sebelum perang pun sudah begitu.",
		[3]= "Belum pernah kamu melihat buah beri sebesar ini. Empat puluh tahun tak ada yang menyentuhnya.",
	},
	choice= {
		[2]= "Bawakan keranjangnya pulang",
		[3]= "Potong jalan lewat padang rumput basah",
		[4]= "Jauhi sungainya",
	},
},
burning_heap= {
	name= "Gunung limbah",
	episode= {
		[1]= "Gunung limbah tambang membara di dalam, dan di lerengnya yang hangat terhampar kebun. Pemiliknya berjalan di antara bedeng di atas papan. Kambingnya turun dari papan dan berdiri di kerak yang mulai berasap.",
		[2]= "Kambing itu kembali dengan langkahnya sendiri. Di belakangnya lereng seluas kamar ambles. Kamu dibebani mentimun.",
		[3]= "Lenganmu menembus kerak sampai siku. Kambingnya keluar sendiri, lewat punggungmu.",
		[4]= "Ia memukuli tanganmu sampai semuanya selesai. Lalu ia bilang kamu boleh mengambil batu bara, dan pergi memindahkan papan.",
	},
	choice= {
		[1]= "Pancing dengan garam",
		[2]= "Merayap menjemput kambing",
		[3]= "Jauhkan perempuan itu dari tepi",
	},
},
numbered_town= {
	name= "Kota tanpa nama",
	episode= {
		[1]= "Palang di tengah hutan, dan di baliknya kota yang tak ada di peta. Sersan berseragam licin mengeluarkan selembar kertas. Kamu tak boleh masuk, tapi warga sudah mengumpulkan pertanyaan.",
		[2]= "Moskwa? Tidak. Leningrad? Tidak. Apa akan ada yang menggantikan? Ia menggaris empat puluh strip dan memintamu tanda tangan.",
		[3]= "Ia lari membawa kertas itu, lupa menurunkan palang. Tak lama kemudian orkes terdengar di balik pepohonan. Mereka membawakanmu ransum hari raya.",
	},
	choice= {
		[1]= "Jawab sejujurnya",
		[2]= "Bilang keadaan mulai membaik",
		[3]= "Bilang kamu juga bukan orang sini",
	},
},
physicists_cart= {
	name= "Para pemukim",
	episode= {
		[1]= "Iring-iringan: gerobak beroda pesawat, semua kusirnya berkacamata. Sersan yang kamu kenal memberi hormat. Gara-gara strip-stripmu, kota itu mematikan reaktor dan mengadakan pemungutan suara.",
		[2]= "Dua doktor sains mencatat sisi benih mana yang harus di atas. Mereka membayar dengan apa yang banyak mereka punya.",
		[3]= "Kalung kudanya terpasang terbalik, sesuai perhitungan. Kuda-kuda memandangimu pergi.",
		[4]= [["Di jalan sebelas orang meninggal," kata sersan. "Dua lahir. Di sana dulu tak ada yang lahir."]],
	},
	choice= {
		[1]= "Tunjukkan cara menanam",
		[2]= "Pasang kudanya dengan benar",
		[3]= "Tanya apakah mereka menyesal",
	},
},
gold_panners= {
	name= "Pencari emas",
	episode= {
		[1]= "Satu regu sedang mendulang emas. Sudah enam belas kilo dan mereka mencetaknya jadi pemberat pancing. Timbalnya habis, dan perburuan pun terhenti.",
		[2]= "Emasmu mereka timbang tanpa melirik jarumnya. Pelurunya mereka hitung dua kali.",
		[3]= "Di akhir sif tanganmu mati rasa. Bagianmu datang terbungkus daun; sup ikannya dibagikan ketat menurut daftar.",
		[4]= [["Lho, kan keluar terus," kata mandornya, dan menunjukkan dulangnya. Memang.]],
	},
	choice= {
		[1]= "Sisihkan peluru untuk mereka",
		[2]= "Ambil dulang",
		[3]= "Tanya mendulang untuk apa",
	},
},
tunnel_lamp= {
	name= "Terowongan",
	episode= {
		[1]= [[Di mulut terowongan ada paku dan pengumuman: "Tinggalkan lampu di ujung sana". Lampunya tak ada, jadi yang terakhir lewat searah denganmu.]],
		[2]= "Lampunya berdiri di tengah. Di atasnya, di bawah lengkungan, tergantung buntalan panjang kelabu bersepatu. Jaringnya menjawab nyala api dengan getaran.",
		[3]= "Di tengah jalan sesuatu menyentuh topimu dengan lembut lalu melepasnya. Kamu tak mempercepat langkah, dan itulah hal tersulit yang kamu lakukan hari ini.",
		[4]= "Relnya jadi lengket. Debu berguguran dari atas.",
		[5]= "Di buntalan itu ada penilik jalur, masih hangat. Selesai terbatuk-batuk, ia memberimu senternya sendiri dan membawa lampu bersama itu ke pakunya.",
	},
	choice= {
		[1]= "Nyalakan obor",
		[2]= "Raba jalan menyusuri rel",
		[3]= "Lewat atas bukit",
		[4]= "Turunkan buntalannya",
		[5]= "Lewat tanpa menyentuh sehelai benang",
		[6]= "Lawan dengan mengandalkan telinga",
		[7]= "Lari ke cahaya",
	},
},
pay_day= {
	name= "Hari gajian",
	episode= {
		[1]= "Dari kantor pabrik tinggal brankasnya, satu lantai di atas, di sudut yang masih berdiri. Bekas kasir duduk di bawahnya. Ia ingat kodenya tapi tak berhak mengatakannya.",
		[2]= "Ia meringis di angka yang benar. Isinya gaji bulan Oktober, sedikit emas industri, dan peluru para penjaga. Ia memintamu meninggalkan uangnya: siapa tahu ada yang datang.",
		[3]= "Rubel berputar-putar di atas tanah kosong. Si kasir mendongak, lalu melepas pelapis lengannya dan bertanya selatan di mana.",
		[4]= "Konsep permohonan yang ketiga diterima. Kamu mendapat tunjangan kesulitan, dalam uang receh.",
	},
	choice= {
		[1]= "Putar angkanya sambil lihat wajahnya",
		[2]= "Ledakkan sudutnya",
		[3]= "Ajukan permohonan",
		[4]= "Jalan terus",
	},
},
}
