return {
bell_in_blizzard= {
	name= "Badai salju",
	episode= {
		[1]= "Badainya datang mendadak; tanganmu sendiri tak terlihat. Entah di mana ada yang memukul rel. Seekor kuda tanpa penunggang berjalan lewat dengan mantap, ke arah sebaliknya.",
		[2]= "Kuda itu membawamu ke sebuah gerbang. Seorang perempuan lari keluar, memandangmu, memandang pelana yang kosong, dan tetap mempersilakanmu masuk.",
		[3]= "Yang memukul rel ternyata pemilik kuda itu; kakinya patah. Kamu melindunginya sampai keluarganya datang. Ia terus bilang kuda itu tolol.",
		[4]= "Rel itu tergantung sendirian di tiang, dan yang memukulnya angin. Kamu mengitari tiang sampai anginnya reda.",
		[5]= "Di bawah salju ternyata hangat dan sunyi. Waktu kamu menggali jalan keluar, tiga puluh langkah dari situ ada pagar.",
	},
	choice= {
		[1]= "Pegang ekornya",
		[2]= "Tuju bunyi dentang",
		[3]= "Berbaring dan biarkan salju menimbunmu",
	},
},
ice_convoy= {
	name= "Jalan es",
	episode= {
		[1]= "Roda belakang sebuah truk ambles menembus es dan mulai membeku di situ. Sopirnya membakar ban serep, yang terakhir. Muatannya garam untuk tiga permukiman.",
		[2]= "Truk itu keluar dengan sepotong sungai di gardannya. Jari sopirnya kaku di kemudi, jadi ia berterima kasih lewat klakson, pakai dahi.",
		[3]= "Dalam sejam garam memakan habis esnya. Sepertiga muatan terpakai. Sopirnya berangkat dengan mulut komat-kamit: ia sedang memilih permukiman mana yang tak kebagian.",
		[4]= "Kayu itu ia jatah per jam. Cukup sampai truk berikutnya, kalau ada.",
	},
	choice= {
		[1]= "Bebaskan rodanya dengan kapak",
		[2]= "Tumpahkan muatan ke bawah roda",
		[3]= "Tinggalkan kayu bakar",
		[4]= "Lanjut sebelum kamu ikut beku",
	},
},
drivers_word= {
	name= "Kabar di jalan",
	episode= {
		[1]= [[Truk yang tak kamu kenal berhenti tanpa diminta. Sopirnya mencocokkanmu dengan secarik kertas di pelindung mataharinya: ciri-cirimu dan kata "beri tumpangan". Itu salinan dari salinan.]],
		[2]= "Pemanas berdengung, dan kabinnya berbau solar. Untuk pertama kali setelah sekian lama, kamu tak bermimpi apa-apa.",
		[3]= "Ia memberikan suku cadangnya tanpa tawar-menawar. Menurut kabar yang ia dengar, truk itu kamu gendong keluar dari es.",
	},
	choice= {
		[1]= "Tidur di kabin selagi ia memperbaiki",
		[2]= "Minta onderdil",
	},
},
frozen_sitter= {
	name= "Yang duduk",
	episode= {
		[1]= "Seorang lelaki duduk di tepi jalan setapak, hanya berkemeja, putih oleh embun beku. Mantel bulunya terlipat rapi di sampingnya; menjelang ajal memang selalu terasa panas. Es di bulu matanya sedikit mencair.",
		[2]= "Ia siuman dan menangis karena tangannya sakit. Katanya tadi rasanya enak sekali, dan ini tak akan ia lupakan. Maksudnya berterima kasih atau bukan, ia tak bilang.",
		[3]= "Wajahnya merona, ia tersenyum, dan seperempat jam kemudian mati. Darahnya pindah dari jantung ke kulit. Di stasiun dulu ada poster soal itu.",
		[4]= "Kamu tersadar: sudah lama yang kamu dengarkan hanya jantungmu sendiri.",
		[5]= "Kamu mencoba tak memandang bulu matanya. Bisa jadi es itu meleleh karena matahari.",
	},
	choice= {
		[1]= "Hangatkan bertahap",
		[2]= "Cekoki minuman keras",
		[3]= "Hangatkan dengan badanmu",
		[4]= "Ambil mantelnya",
	},
},
wolf_escort= {
	name= "Pengawalan",
	episode= {
		[1]= "Sejak pagi serigala-serigala mengikutimu, berjalan di jejakmu; begitu lebih ringan bagi mereka. Kalau kamu berhenti, mereka duduk. Salju di depan makin dalam.",
		[2]= "Di balik bulu mereka cuma ada rusuk. Kamu melanjutkan jalan sendirian dan terus menoleh.",
		[3]= "Si betina tua berhenti di depan kain-kain itu; ia ingat. Yang muda tak paham ada apa, tapi menurut.",
		[4]= "Setelah menimbang-nimbang, mereka jalan duluan. Kini mereka yang membuka jalan dan kamu mengikuti. Agak jauh di depan ada sisa daging rusa besar untukmu.",
		[5]= "Mereka ikut menyingkir dari jalan, di kiri dan kananmu.",
	},
	choice= {
		[1]= "Hadapi selagi masih kuat",
		[2]= "Bentangkan bendera kain",
		[3]= "Minggir dan biarkan lewat",
		[4]= "Sandarkan punggung ke pohon",
		[5]= "Panjat pohonnya",
	},
},
fish_kill= {
	name= "Danau sesak",
	episode= {
		[1]= "Danau itu sesak napas di bawah esnya. Seorang lelaki tua membuat lubang, dan ikan-ikan tegak di situ, mulut ke atas, begitu rapat sampai bisa diciduk. Ia tak menciduk, dan menyarankanmu jangan.",
		[2]= "Empat puluh lubang, masing-masing diberi seikat gelagah. Ikan-ikannya turun lagi. Si tua memberimu makan ikan tahun lalu, yang ditangkap dengan jujur.",
		[3]= "Ikan-ikan itu tak meronta. Si tua mengitarimu seperti mengitari tunggul, lalu memulai lubang berikutnya.",
	},
	choice= {
		[1]= "Pecahkan es dengan linggis",
		[2]= "Gantian memakai tombak esnya",
		[3]= "Ciduk",
		[4]= "Jalan terus",
	},
},
milk_discs= {
	name= "Pasar musim dingin",
	episode= {
		[1]= "Dagangannya digelar di kereta luncur: susu beku berbentuk piringan, sup kol berbentuk piringan, ikan berdiri seperti kayu bakar. Penjualnya melayani dengan kapak. Di salah satu piringan ada koin keberuntungan, tapi ia lupa yang mana.",
		[2]= "Koinnya emas zaman tsar. Katanya ia tadinya mau menaruh lima kopek, tapi sudah habis.",
		[3]= "Tak ada koin, tapi ada daun salam. Katanya itu pertanda surat.",
		[4]= "Dalam tiga jam pelanggannya cuma seekor musang sabel. Kamu membolehkannya berutang.",
	},
	choice= {
		[3]= "Ambil piringan sembarang",
		[4]= "Jaga lapaknya selagi ia berdiang",
		[5]= "Jalan terus",
	},
},
steaming_den= {
	name= "Lubang napas",
	episode= {
		[1]= "Uap naik dari bawah akar tumbang, dan salju di sekitar lubangnya kuning. Seorang anak lelaki berdiri di situ membawa senapan ayahnya. Di rumah ada lima mulut dan pelurunya satu, dan ia sudah cukup lama berdiri.",
		[2]= "Ia baru menembak setelah semuanya selesai, ke langit. Kalian sepakat tembakan itu miliknya.",
		[3]= "Ia mengikutimu, sepanjang jalan menjelaskan ia tak takut. Pelatuknya harus kamu yang menurunkan; jarinya membeku di picu.",
		[4]= "Seekor kelinci tertangkap sebelum kamu pergi. Anak itu menghitung berapa kelinci senilai seekor beruang dan memutuskan membiarkannya tidur.",
		[5]= "Kamu berjalan satu kilometer, menunggu tembakan. Setelah dua kilometer belum juga ada.",
	},
	choice= {
		[1]= "Ambil alih",
		[2]= "Beri kaleng dan ajak dia pergi",
		[3]= "Ajari dia memasang jerat",
		[4]= "Pergi diam-diam",
	},
},
calendar_feud= {
	name= "Hari apa ini",
	episode= {
		[1]= "Permukiman itu punya dua kalender. Di satu sisi jalan hari ini Tahun Baru; di sisi lain, tiga hari lagi. Gara-gara itu mereka tak saling bicara. Sebagai pendatang baru, kamu yang ditanya.",
		[2]= "Kamu didudukkan di bawah pohon. Dari jendela seberang anak-anak menonton sampai ditarik pergi.",
		[3]= "Kamu hafal buku catatan stasiun. Ternyata dua-duanya salah, dan parah. Warga kedua sisi jalan mengantarmu pergi, bersatu untuk pertama kali dalam lima tahun.",
		[4]= "Tak pernah ada yang terpikir begitu. Diputuskan hari-hari di antaranya dianggap perayaan juga.",
	},
	choice= {
		[1]= "Bilang hari ini",
		[2]= "Hitung dari catatan stasiun",
		[3]= "Usulkan merayakan dua-duanya",
	},
},
}
