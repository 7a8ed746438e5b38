-- Orang-orang utara yang bangun karena laporan cuacamu, dan bingkisan mereka.
return {
listener_washing= {
	name= "Hari mencuci",
	episode= {
		[1]= [[Seorang perempuan mengangkat jemuran. Kamu menyapa, dan seprainya berhenti di tengah jalan ke keranjang. "Empat Maret delapan enam," katanya. "Kamu janji kering."]],
		[2]= [[Ia menimbang-nimbang selama melipat seprai. "Ya sudah. Akhirnya kering juga." Seprai itu ia berikan padamu; putihnya tak pernah kembali.]],
		[3]= [["Suamiku dulu juga begitu," katanya, lalu menaruh satu piring lagi.]],
		[4]= [[Sambil minum teh ia bertanya soal besok. "Kering," katamu. Ia mengangguk dan membiarkan tali jemurannya kosong.]],
	},
	choice= {
		[1]= "Minta maaf",
		[2]= "Salahkan barometer",
		[3]= "Bawakan keranjangnya ke dalam",
	},
},
listener_pupil= {
	name= "Dikte",
	episode= {
		[1]= [[Anak delapan tahun duduk di patok kilometer dengan buku tulis. Hurufnya dari nenek, diktenya dari radio. Ia menunjukkan satu halaman: "Angin lemah. Jarak pandang baik." Halaman lain sama saja.]],
		[2]= [[Kamu mendiktekan namanya, lalu nama neneknya, lalu "bubur". Ia suka "bubur". "Itu berapa meter per detik?" tanyanya.]],
		[3]= [[Ada satu kesalahan, pada kata "presipitasi", di tiap halaman. Ia menulis apa yang ia dengar.]],
	},
	choice= {
		[1]= "Diktekan yang lain",
		[2]= "Cari kesalahannya",
	},
},
listener_bet= {
	name= "Taruhan",
	episode= {
		[1]= [[Dua lelaki tua main dam di atas gulungan kabel. Tujuh tahun mereka bertaruh soal cuaca besok, dan tiap pagi kamu yang memutuskan. Sejak Agustus tak ada yang menang. "Jadi?" kata mereka serempak.]],
		[2]= [["Empat puluh batang korek," kata yang satu, dan yang lain menghitungnya. Sisa satu kotak untuk wasit.]],
		[3]= [["Hujan," ulang mereka, lalu membawa papannya masuk. Sebelum makan malam kamu sudah tak terlihat.]],
		[4]= [[Mereka lama diam. "Kalau begitu main dam saja," kata yang satu, dan memandang papan itu seolah baru melihatnya.]],
	},
	choice= {
		[1]= [[Bilang "cerah"]],
		[2]= [[Bilang "hujan"]],
		[3]= "Bilang kamu tak tahu lagi",
	},
},
listener_grave= {
	name= "Siaran pagi",
	episode= {
		[1]= [[Di tepi jalan ada makam baru, dan di atasnya radio di bawah stoples kaca. Radionya menyala dan mendesis. Di papan, di bawah tanggalnya: "Ia menunggu siaran pagi. Jangan dimatikan."]],
		[2]= [[Kamu membacakan siarannya keras-keras dan lengkap, dengan tekanan udaranya. Lalu kamu bilang "selesai", dan menunggu sebentar, seperti biasanya.]],
		[3]= "Desis radionya lebih keras. Di rumah terdekat, orang yang sejak tadi mengawasimu menutup tirai.",
		[4]= "Baterainya memang hampir habis; sebelum akhir pekan radio itu akan diam sendiri. Itu alasan yang kamu ulang-ulang sampai tikungan berikutnya.",
	},
	choice= {
		[1]= "Bacakan cuaca untuknya",
		[2]= "Pasang baterai baru",
		[3]= "Ambil baterainya",
	},
},
listener_bridge= {
	name= "Yang ketiga",
	episode= {
		[1]= [[Lelaki dengan senapan menjaga titian. Kamu mengucapkan selamat siang, dan ia menghela napas. "Kamu yang ketiga tahun ini dengan suara itu. Si tukang cuaca lewat gratis, pembohong lewat air. Bagaimana pembuka siarannya?"]],
		[2]= "Begitu kamu sampai di bagian jarak pandang, topinya sudah ia lepas. Uang ia tak punya. Ia membuka senapannya dan memberimu isinya.",
		[3]= [["Yang terakhir juga bilang begitu." Senapannya ia gerakkan sedikit, ke arah air.]],
		[4]= "Airnya setinggi ikat pinggang. Ia berjalan di titian di atasmu, menemani.",
	},
	choice= {
		[1]= [[Bilang "Selamat pagi, kawan-kawan"]],
		[2]= [[Bilang "Angin timur laut"]],
		[3]= [[Bilang "Perhatian, semua stasiun"]],
		[4]= "Lewat air",
		[5]= "Memutar lewat tempat dangkal",
	},
},
listener_parcel= {
	name= "Urunan",
	episode= {
		[1]= [[Seorang bocah dengan sepeda orang dewasa menyusulmu. "Cuaca kok jalannya cepat," katanya setelah napasnya kembali. Mereka urunan, dari sini sampai ke pantai. Di boncengan ada tas sekolah yang diikat tali jemuran.]],
		[2]= [[Tiap orang memberi satu barang. Di atasnya ada daftar nama dengan kolom "Harap kembali". Kolom itu dicoret dengan penggaris.]],
		[3]= [["Terima kasih mereka tak perlu," kata bocah itu. "Mereka mau tahu hari Kamis."]],
		[4]= "Kamu memandang langit lebih lama dari perlunya. Ia mencatatnya di telapak tangan dan mengayuh pergi sebelum cuacanya berubah.",
		[5]= [["Sudah kubilang begitu," katanya, lalu menulis di telapak tangan: "Berubah-ubah."]],
	},
	choice= {
		[1]= "Buka simpulnya",
		[2]= "Titip terima kasih",
		[3]= "Beri tahu soal hari Kamis",
		[4]= "Bilang itu tak bisa diketahui",
	},
},
}
