return {
mutual_fund= {
	name= "Kas gotong royong",
	episode= {
		[1]= [[Di perlintasan ada lori dorong dengan peti hijau di atasnya. Seorang perempuan berpelapis lengan bertanya kamu dulu kerja di mana, lalu menemukan kartumu. "Tunjangan kutub, dipotong satu persen. Anda berhak atas pinjaman. Tanda tangan di sini."]],
		[2]= [[Daging kaleng, peluru, perban. Kamu tanda tangan di tiga tempat. "Nanti kami mampir," katanya sambil menekan kertas pengisap tinta. Itu bukan ancaman.]],
		[3]= [["Tidak diapa-apakan. Kami mampir. Tempat menyimpan barang tak usah Anda sebut. Tak ada yang pernah menyebutnya."]],
		[4]= "Semalaman kalian bergantian mengayun tuas. Ia menyerukan nama stasiun, termasuk yang sudah tak ada. Paginya Tver terlihat di depan dan jari-jarimu tak bisa dibuka.",
		[5]= [[Permukiman itu menjawab lewat telegraf, satu kata saja. "Untuk sembarang orang mereka tak buang-buang kata," katanya, lalu meminjamimu dua kali lipat.]],
	},
	choice= {
		[1]= "Ambil pinjamannya",
		[2]= "Tanya nasib orang yang tak melunasi",
		[3]= "Kemasi semuanya dan ikut sampai Tver",
		[4]= "Cukup dengan yang ada",
		[5]= "Sebut permukiman terdekat sebagai penjamin",
	},
},
fund_receipt= {
	name= "Tanda terima",
	episode= {
		[1]= [[Lori dorong itu menunggu di tempat jalan setapak bertemu rel. Petinya lebih penuh dari dulu, dan beberapa kalengnya kamu kenal rupanya. "Waktu itu Anda tak di rumah," kata perempuan berpelapis lengan itu. "Semua sudah saya tutup lagi."]],
		[2]= "Semuanya cocok, kecuali satu baris yang dipotong dua kali. Mukanya memerah, ia merogoh kelebihannya dari dasar peti dan meniup debunya.",
		[3]= [[Kartumu dicoret dan barang-barangmu kembali jadi milikmu. Satu kaleng punya penyok yang kamu buat sendiri. "Barangnya diapakan oleh kas?" "Dipinjamkan. Kepada Anda, misalnya."]],
		[4]= [[Akhirnya hitungannya pas. Dalam tujuh tahun semua orang pernah dipinjami dan semua orang pernah dikunjungi, dan sisanya nol. "Lalu kas ini untuk apa?" "Supaya ada yang mampir," katanya.]],
		[5]= [["Besok, di kereta terdekat. Di dalamnya kering, dan ia tak akan berangkat tanpa Anda."]],
	},
	choice= {
		[1]= "Minta dihitung ulang",
		[2]= "Lunasi sisanya",
		[3]= "Tawarkan memeriksa pembukuan",
		[4]= "Berpisah baik-baik",
		[5]= "Tanya kapan rapat anggotanya",
	},
},
fund_meeting= {
	name= "Rapat anggota",
	episode= {
		[1]= "Gerbong kedua, semua pintu kompartemen terbuka. Sebelas orang, dan semuanya berutang. Acaranya satu: siapa yang musim dingin ini akan mampir ke rumah orang.",
		[2]= "Disetujui dengan suara bulat. Kartumu disobek dan barang-barangmu dikembalikan: percuma mampir ke orang yang tak pernah di rumah. Pelapis lengannya kebesaran buatmu.",
		[3]= [[Sunyi. "Lalu siapa yang mampir?" tanya seorang lelaki tua di dekat ketel. Sebelas menolak. Sesudahnya mereka satu per satu menjabat tanganmu dan mengajakmu makan malam.]],
	},
	choice= {
		[1]= "Ajukan dirimu",
		[2]= "Usulkan semua utang dihapus",
		[3]= "Tunggu yang terlambat",
	},
},
}
