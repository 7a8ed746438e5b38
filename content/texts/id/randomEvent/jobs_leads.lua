return {
lead_find_dog= {
	name= "Kakek dengan tali anjing",
	episode= {
		[1]= [[Seorang kakek berdiri di tepi jalan membawa tali anjing, bersiul. Bibirnya hampir tak kuat. "Bulunya jingga," katanya. "Kamu lihat? Aku tak sanggup jalan sampai ke jurang."]],
	},
	choice= {
		[1]= "Janji akan mencari",
	},
},
job_find_dog= {
	name= "Jurang",
	episode= {
		[1]= "Di bawah akar ada lubang, dengan bulu jingga di mulutnya. Sesuatu menggeram di dalamnya, kurang yakin.",
		[2]= "Anjing itu tak tersesat. Anaknya lima, masih buta, dan semuanya mirip seseorang yang kelabu. Terdengar ranting patah di belakangmu. Ternyata si kakek sampai juga ke sini.",
		[3]= "Ia duduk di dekat lubang dan bilang akan menunggu sampai mata mereka terbuka. Ikan di tasnya ia berikan padamu.",
		[4]= "Anak-anaknya kamu bawa di dalam topi, si anjing mengikutimu, dan si kakek mengikuti si anjing. Di rumah ia mengeluarkan madu yang ia simpan untuk pemakamannya.",
	},
	choice= {
		[1]= "Tengok ke dalam",
		[2]= "Tinggalkan mereka",
		[3]= "Gendong semuanya pulang",
	},
},
lead_found_map= {
	name= "Tas peta",
	episode= {
		[1]= "Tas peta perwira tergeletak di parit. Isinya bukan perintah tapi selembar buku tulis: sungai, pohon ek, tanda silang. Sungai itu kamu kenal.",
	},
	choice= {
		[1]= "Ambil petanya",
	},
},
job_found_map= {
	name= "Pohon ek",
	episode= {
		[1]= "Tujuh langkah dari pohon ek tak ada apa-apa. Kamu teringat langkah siapa itu, dan mengukur lagi.",
		[2]= [[Kaleng susu. Di dalamnya dua kaleng susu kental, beberapa prajurit mainan, dan catatan: "Papa kalau Papa pulang dan kami tidak ada ini buat Papa."]],
		[3]= "Tas peta itu tadi tergeletak sehari jalan dari sini. Kamu mengambil semuanya.",
		[4]= "Kamu mengambil satu kaleng. Tas petanya kamu masukkan ke kaleng susu dan kamu kubur lagi. Anggap saja pemiliknya sudah sampai di sini.",
	},
	choice= {
		[1]= "Gali",
		[2]= "Ambil hartanya",
		[3]= "Sisakan bagiannya",
	},
},
lead_repair_car= {
	name= "Lelaki dengan engkol",
	episode= {
		[1]= [[Seorang lelaki datang membawa engkol mesin. Engkolnya ia bawa supaya truknya tak dicuri, padahal truknya tak mau hidup. "Kamu paham mesin? Kubayar bensin."]],
	},
	choice= {
		[1]= "Tanya di mana truknya",
	},
},
job_repair_car= {
	name= "Truk",
	episode= {
		[1]= "Di baknya ada lemari, kambing, dan ibu mertua. Ketiganya menonton kamu membuka kap. Ada yang menyumbat saluran bensin.",
		[2]= "Setengah hari kamu meniup pipanya. Keluarlah sebutir kacang. Si bungsu mendadak tertarik pada pemandangan ladang.",
		[3]= "Kacangnya keluar dalam sepuluh menit dan sekalian kamu setel pengapiannya. Sopirnya mendengarkan mesin lalu memberimu busi cadangan. Sekarang ia tak perlu itu.",
	},
	choice= {
		[1]= "Kerjakan dengan tangan kosong",
		[2]= "Keluarkan alatmu",
	},
},
lead_sold_stash= {
	name= "Penjual",
	episode= {
		[1]= [["Simpanan tentara, kornet kalengan berlumur gemuk. Mestinya kuambil sendiri, tapi pinggangku ini." Alamatnya ia hargai sebotol, dan ia menengok ke belakang, padahal tak ada siapa-siapa.]],
	},
	choice= {
		[1]= "Beli alamatnya",
	},
},
job_sold_stash= {
	name= "Simpanan tentara",
	episode= {
		[1]= "Simpanannya sungguhan. Di atasnya berdiri dua lelaki dengan secarik kertas persis seperti punyamu.",
		[2]= "Semuanya milikmu. Di pojok kertas mereka ada angka empat belas. Kamu memutuskan tak berlama-lama.",
		[3]= "Kalian membaginya bertiga, kaleng demi kaleng. Lalu lama membahas ke arah mana si penjual pergi, dengan pinggang begitu.",
	},
	choice= {
		[1]= "Pertahankan hakmu",
		[2]= "Tawarkan berbagi",
	},
},
job_stash_polar_fox= {
	name= "Lumbung rubah",
	episode= {
		[1]= "Sudut peti mencuat dari liang. Di atasnya tersusun tiga kepala tikus. Tempat ini sudah ada yang punya.",
		[2]= "Dengan tangan kamu bisa mencungkil satu papan dan menarik yang terdekat. Tikus-tikusnya kamu kembalikan.",
		[3]= "Petinya keluar utuh. Si rubah memeriksa lubangnya dan setuju. Sekarang lebih lega.",
	},
	choice= {
		[1]= "Gali dengan tangan",
		[2]= "Gali dengan sekop",
	},
},
job_polar_bear_fortress= {
	name= "Benteng",
	episode= {
		[1]= "Lubang di gerbangnya disumbat rangka ranjang. Di baliknya sudah bermalam-malam orang tak tidur, dan terlonjak tiap melihat sesuatu yang putih.",
		[2]= "Gudang mereka di bawah lantai. Menilik labelnya, tak satu pun dari semula milik mereka.",
		[3]= "Dagingnya kamu taruh di kaki tembok dan kamu menunggu. Berjam-jam kemudian terdengar kunyahan. Tak lama, benteng itu kosong. Yang mereka bawa hanya yang bisa dibawa lari.",
	},
	choice= {
		[1]= "Geser ranjangnya",
		[2]= "Beri makan beruang di kaki tembok",
	},
},
job_stash_handcar= {
	name= "Lori dorong",
	episode= {
		[1]= "Lori itu tergeletak dengan roda di atas. Kalau masih ada sisanya, pasti di bawahnya.",
		[2]= "Setengah hari kamu menggali di bawahnya. Tak ada perkakas, tapi ada surat jalan. Barang curian pun mereka urus suratnya.",
		[3]= [[Di percobaan ketiga linggis membaliknya. Di bawah joknya ada surat jalan, dan kolom "tujuan" diisi dengan jujur.]],
	},
	choice= {
		[1]= "Gali di bawahnya",
		[2]= "Ungkit sampai terbalik",
	},
},
job_handcar_siding= {
	name= "Sepur simpang",
	episode= {
		[1]= "Gerbong barang berdiri di sepur simpang. Gemboknya diminyaki, dan bukan tujuh tahun lalu.",
		[2]= [[Perkakasnya tergantung urut ukuran. Di dinding, pakai kapur: "Kembalikan", dan sederet tanggal. Yang terakhir sebulan lalu. Ada yang memperbaiki jalur dengan ini.]],
		[3]= "Perkakasnya bagus, dari zaman dulu. Tanggal tak kamu tambahkan.",
		[4]= [[Kamu hanya mengambil dari kotak bertulisan "cadangan", dan waktu pergi mengencangkan dua sambungan. Tanggalnya kamu tambahkan.]],
	},
	choice= {
		[1]= "Buka",
		[2]= "Ambil perkakasnya",
		[3]= "Ambil cadangannya",
	},
},
job_gigahive_ufa= {
	name= "Sarang pengawas",
	episode= {
		[1]= "Gedung sembilan lantai terlapis lilin sampai lantai enam. Dari atap bisa terlihat lebah-lebahnya terbang ke mana, tapi pintunya dijaga.",
		[2]= "Dari atap semuanya jelas. Semua jalan di udara menuju satu gedung.",
		[3]= "Asap membuat lebah-lebah mengantuk, dan mereka membiarkanmu lewat seperti penjaga pintu seusai makan siang. Dari atap terlihat gedung tujuan makanannya.",
	},
	choice= {
		[1]= "Terobos masuk",
		[2]= "Asapi tangganya",
	},
},
job_gigahive_mother= {
	name= "Ruang induk",
	episode= {
		[1]= "Sang induk memenuhi ruang penonton. Di balkon ada larva-larva lebah, dan madu menetes dari lampu kristal.",
		[2]= "Dengungnya turun satu nada lalu buyar. Kamu cuma bisa membawa satu macam. Paginya sisanya sudah dihabiskan lebah-lebahnya sendiri.",
		[3]= "Lilinnya cukup untuk menerangi seisi jalan. Dalam sunyi terdengar lilin itu mendingin.",
		[4]= "Madunya gelap dan harum bunga linden. Berarti di suatu tempat di kota ini linden masih berbunga.",
	},
	choice= {
		[1]= "Masuk",
		[2]= "Potong lilin",
		[3]= "Ambil madu",
	},
},
}
