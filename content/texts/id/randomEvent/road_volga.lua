return {
chalk_wagon= {
	name= "Gerbong barang",
	episode= {
		[1]= "Sebuah gerbong yang kotak gandarnya hangus berdiri sendirian di sepur simpang. Di dalamnya dipan tiga tingkat. Papannya penuh nama, ratusan, sampai ke atap.",
		[2]= "Nama keluargamu tak ada. Di bawah, setinggi anak lima tahun, ada kucing berkaki enam. Semua anak menggambarnya begitu. Kamu tahu semuanya begitu.",
		[3]= "Papannya kering. Kamu menumpuknya dengan tulisan menghadap ke bawah.",
		[4]= "Tempat kosong tinggal di atas pintu.",
	},
	choice= {
		[1]= "Baca semuanya",
		[2]= "Bongkar dipannya jadi kayu bakar",
		[3]= "Tetap di luar",
		[4]= "Tulis namamu dan tujuanmu",
		[5]= "Turun",
	},
},
name_collector= {
	name= "Penyalin",
	episode= {
		[1]= [[Seorang perempuan mendorong buku-buku besar di gerobak sorong. Ia menyalin nama dari gerbong dan dinding. Mendengar namamu, ia membuka-buka halaman. "Di atas pintu, pakai pensil. Dari semua nama yang kusalin, kamu yang pertama ketemu."]],
		[2]= "Ternyata lebih banyak dari yang kamu kira. Di dua nama ia terkesiap, lalu menghubungkannya dengan garis melintasi empat puluh halaman.",
		[3]= "Selama ini ia menulis di sela baris. Di samping namamu ia membubuhkan centang, setelah sesaat mengingat-ingat caranya.",
	},
	choice= {
		[1]= "Diktekan semua yang pernah kamu jumpai",
		[2]= "Beri dia kertas",
	},
},
plough_team= {
	name= "Membajak",
	episode= {
		[1]= [[Empat perempuan menarik bajak. Traktornya berdiri di ujung ladang, diselimuti permadani. "Traktornya bagus," kata mereka. "Cuma tak mau hidup."]],
		[2]= "Traktor itu bersin lalu jalan. Mereka berjalan di sampingnya dengan tali masih di bahu; belum berani melepasnya.",
		[3]= "Di alur terakhir kamu tahu bahwa yang di tengah jangan ditanya soal suaminya, dan yang kiri boleh.",
	},
	choice= {
		[1]= "Bersihkan saluran solar",
		[2]= "Dengarkan sakitnya di mana",
		[3]= "Ambil tali kelima",
		[4]= "Doakan panennya bagus",
	},
},
mine_goose= {
	name= "Ladang",
	episode= {
		[1]= [[Sebuah papan berbunyi "Ranjau". Di baliknya gudang kolkhoz lama yang gemboknya masih terpasang. Seorang anak lelaki duduk di dekat papan. "Sekaleng, nanti kuantar. Jalannya ditunjukkan kakakku." Kakaknya tak ada di sekitar situ.]],
		[2]= "Ia membawamu berkelok-kelok, melompat, dan di satu tempat menyuruhmu jangan bernapas. Pulangnya ia lupa dan berjalan lurus.",
		[3]= "Empat jam merayap dan tak ada satu ranjau pun. Cat di papannya, kalau dilihat baik-baik, masih baru.",
		[4]= [["Di ujung sana," katanya. "Di dekat papan yang satunya."]],
	},
	choice= {
		[1]= "Bayar, dan injak bekas langkahnya",
		[2]= "Sendiri, sambil meraba",
		[3]= "Tanya kakaknya di mana",
	},
},
village_court= {
	name= "Sidang",
	episode= {
		[1]= "Sebuah desa mengadili mantrinya. Ia memotong lengan pandai besi, padahal mungkin bisa sembuh. Mereka sungkan mengadili orang sendiri, jadi orang lewat yang diminta. Pandai besinya duduk di situ, hidup.",
		[2]= [["Manis," kata si pandai besi sesaat kemudian. Ia tahu artinya. Cuma, sekarang ia tak punya apa-apa untuk memegang capit.]],
		[3]= "Mantri itu pergi membawa tasnya. Yang paling lama memandanginya perempuan hamil di baris kedua.",
		[4]= "Tiga jam sehari. Waktu pergi kamu mendengar bunyi menempa, dan makian dua suara.",
		[5]= "Si pandai besi menemukan empat kesalahan dalam karyamu. Perkaranya ditutup.",
	},
	choice= {
		[1]= "Tanya lukanya berbau apa",
		[2]= "Usir mantrinya",
		[3]= "Tolak",
		[4]= "Hukum mantri jadi pemegang capit",
		[5]= "Buat capit yang diikat ke puntungnya",
	},
},
flour_buyer= {
	name= "Petugas pengadaan",
	episode= {
		[1]= "Lelaki sopan dengan timbangan dan formulir bertanya apakah kamu sakit di musim gugur 1983. Di truknya ada karung-karung tepung dan bangku bertali.",
		[2]= [["Sayang," katanya. "Ada kenalan Anda?" Ia meninggalkan sehelai formulir. Tempat namanya kosong; selebihnya sudah terisi.]],
		[3]= "Di bawah bangku ada gadis kecil kira-kira sepuluh tahun. Ia tak mau pulang: bayarannya sudah diterima di sana. Kamu menunjukkan jalan ke rumah bibinya.",
		[4]= "Jalan lewat rawa itu kamu gambarkan serinci-rincinya. Ia berterima kasih dan membayar uang muka.",
	},
	choice= {
		[1]= "Bilang tidak",
		[2]= "Katakan yang benar dan serang duluan",
		[3]= "Kirim dia ke desa yang tak ada",
	},
},
buyer_returns= {
	name= "Selisih",
	episode= {
		[1]= [[Truk yang kamu kenal, berlapis lumpur kering sampai atap. "Uang mukanya," kata si petugas. "Dibebankan ke saya." Para penjaga sudah melompat turun.]],
		[2]= "Ia menimbangnya, menulis kuitansi, dan wajahnya cerah. Soal rawa tak ia tanyakan; itu tak ada di pembukuannya.",
		[3]= "Di mapnya ada empat puluh formulir bernama. Nyalanya bagus.",
		[4]= "Mereka tak menembakimu. Peluru juga dibebankan ke dia.",
		[5]= "Di balik kawat ada barak dengan empat puluh dipan, sudah rapi, dan belum ada yang tidur di situ. Si milisi menemukan dipan bernama dirinya dan mengambil selimutnya.",
	},
	choice= {
		[1]= "Kembalikan tepungnya",
		[2]= "Jangan",
		[3]= "Lompat dari tanggul",
		[4]= "Jemput milisi dari formulir teratas dan ikuti jejaknya",
	},
},
library_cart= {
	name= "Tukang buku",
	episode= {
		[1]= "Seorang lelaki tua menyuapi apinya dengan buku, tapi masing-masing ia tamatkan dulu. Membacanya lambat, jadi ia kedinginan.",
		[2]= [[Ia memilihkan majalah untukmu dari tumpukan yang berikutnya akan dibakar. "Diampuni," katanya.]],
		[3]= "Kalian menamatkan novel pendek dan dua cerita. Yang terakhir tak ia masukkan ke api. Ia duduki.",
	},
	choice= {
		[1]= "Beri dia kayu bakar",
		[2]= "Bacakan, lebih cepat",
		[3]= "Jangan ganggu",
	},
},
deserter_tank= {
	name= "Awak tank",
	episode= {
		[1]= [[Kubah tank yang terbenam berputar mengikutimu. Di larasnya popok dijemur. "Berhenti," kata palkanya. "Punya aki?"]],
		[2]= [[Di dalam menyala sebuah bohlam dan suara anak berkata, "Oh." Kamu dibayar dari rak amunisi.]],
		[3]= [["Burung kicuit," desah si palka. "Sampai anaknya bisa terbang kami tak bisa bertempur. Jangan bilang-bilang."]],
		[4]= "Listriknya cukup untuk satu sisi piringan hitam. Dari bunyinya, mereka berdansa sambil duduk.",
	},
	choice= {
		[1]= "Serahkan aki",
		[2]= "Sebutkan ada sarang di larasnya",
		[3]= "Tawarkan memutar generator",
	},
},
}
