return {
dry_fleet= {
	name= "Armada di pasir",
	episode= {
		[1]= "Kapal-kapal pukat berdiri di pasir, seratus kilometer dari air. Salah satunya sedang dicat. Kata kaptennya, tak ada lagi yang mengairi kapas, jadi lautnya pasti kembali.",
		[2]= "Dieselnya hidup. Baling-balingnya melontarkan pasir dan awak berdiri di pos masing-masing. Semenit kemudian kapten membunyikan tanda berhenti dan masuk sendirian ke ruang kemudi.",
		[3]= "Botol yang satu diedarkan. Dengan yang lain kapten mengisi kompas.",
		[4]= "Kapten membawamu ke haluan dan menunjukkan cipratan putih di susuran. Camar.",
	},
	choice= {
		[1]= "Periksa mesinnya",
		[2]= "Bagi airmu",
		[3]= "Tanya apakah ada tanda-tanda",
	},
},
fallen_stage= {
	name= "Tingkat roket",
	episode= {
		[1]= "Seorang gembala mengandangkan dombanya di separuh badan roket yang jatuh. Roket lain baru jatuh musim semi ini, dan ia tak habis pikir siapa yang masih meluncurkannya. Di sekitarnya rumput tak tumbuh dan baunya seperti ikan haring.",
		[2]= "Logamnya ringan dan tak mempan dikikir. Tangkinya bercap pemeriksa. Tahun di cap itu tahun lalu.",
		[3]= "Napasmu cukup untuk satu palka. Sebuah pipa menetes ke lengan bajumu, dan tamatlah lengan baju itu.",
		[4]= "Gembala itu mengira anak-anak dombanya mati karena diguna-guna dan tiga bulan tak bicara dengan kakaknya. Sekarang ia harus berkuda ke sana.",
	},
	choice= {
		[1]= "Gergaji sambil pakai masker gas",
		[2]= "Tahan napas dan cabut",
		[3]= "Jauhkan kandangnya",
		[4]= "Lewat di sisi yang tak kena baunya",
	},
},
grass_fire= {
	name= "Kebakaran padang",
	episode= {
		[1]= "Seekor rubah dan seekor kelinci lari berdampingan melewatimu. Di belakang mereka cakrawala berasap dari ujung ke ujung. Anginnya ke arahmu.",
		[2]= "Kamu berbaring di abu panas dan api lewat di kedua sisi. Waktu mengangkat kepala, di sebelahmu ada seekor kalkun liar. Kalian berpisah tanpa sepatah kata.",
		[3]= "Sesuatu seperti kereta barang melintas di atas punggungmu. Ujung gagang sekop, yang tertinggal di luar, masih membara.",
		[4]= "Ternyata tebal apinya lima langkah. Alis bisa tumbuh lagi.",
		[5]= "Kelinci itu tahu ada padang garam. Semuanya sudah di sana, dan tak ada yang memakan siapa pun.",
	},
	choice= {
		[1]= "Bakar petak untuk dirimu",
		[2]= "Kubur diri",
		[3]= "Lari menembusnya",
		[4]= "Ikuti kelincinya",
	},
},
guest_right= {
	name= "Tamu",
	episode= {
		[1]= "Di yurt kamu didudukkan di tempat kehormatan dan tak ditanyai apa-apa. Tuan rumah keluar membawa pisau. Seekor domba mengembik di balik laken, dan dari suaranya, itu satu-satunya.",
		[2]= "Dari cara anak-anaknya makan, kamu paham: tanpa tamu, domba itu tak boleh disembelih. Istrinya berterima kasih hanya dengan mata.",
		[3]= "Tuan rumah menghormati nazarmu dan menyimpan pisaunya. Kalian minum teh tawar. Si bungsu terus menatapmu tanpa berkedip.",
		[4]= "Katanya itu adat yang liar, tapi tamu tak bisa dibantah. Waktu berpisah ia mengikatkan tali merah di tali ranselmu dengan simpul khusus.",
	},
	choice= {
		[1]= "Terima jamuannya",
		[2]= "Bilang kamu bernazar tak makan daging",
		[3]= "Bilang di tempatmu tamunya yang memasak",
	},
},
red_cord= {
	name= "Tali merah",
	episode= {
		[1]= "Para penunggang mengepungmu dan sudah mulai membagi sepatumu. Yang tertua melihat tali di ranselmu dan meludah kesal. Rupanya kamu pamannya.",
		[2]= "Kamu diberi makan dan hadiah, jumlahnya ditanyakan dulu kepada seorang tetua. Ada yang bergumam ini paman ketiga bulan ini.",
		[3]= "Ia turun dari kuda untuk mendengarkan. Lalu peluru-pelurunya ia serahkan, supaya kamu bisa bilang pada ibunya bahwa kamu melihatnya tanpa peluru.",
		[4]= "Kuda-kudanya kocar-kacir. Di tiap kekang ada tali yang sama.",
	},
	choice= {
		[1]= "Terima penghormatannya",
		[2]= "Tegur keponakanmu",
		[3]= "Jangan akui dia",
	},
},
grain_tower= {
	name= "Silo gandum",
	episode= {
		[1]= "Silo itu sudah kelihatan sejak sehari jalan. Di tabung teratas masih ada gandum: ia menetes dari retakan sebutir demi sebutir. Tiga orang duduk di bawah dengan cangkir, bergiliran.",
		[2]= "Dalam lima jam kamu tahu segalanya tentang semua orang. Menurut hitungan mereka gandumnya cukup untuk sembilan puluh tahun.",
		[3]= "Gandumnya datang seperti sungai, langsung ke lumpur, dan tak ada yang bisa menyumbatnya. Ketiganya berdiri memegang cangkir. Burung-burung sudah berdatangan dari seluruh stepa.",
		[4]= "Tikus sudah menghabiskan hampir semuanya; tinggal tiga pekan. Waktu turun, kamu bilang masih banyak.",
	},
	choice= {
		[1]= "Ikut antre",
		[2]= "Perlebar retakannya",
		[3]= "Naik dari dalam",
		[4]= "Jalan terus",
	},
},
stone_woman= {
	name= "Perempuan batu",
	episode= {
		[1]= [[Perempuan batu dengan mangkuk berdiri di atas gundukan. Di mangkuknya ada peluru, korek, sebutir tablet. Di perutnya, pakai arang: "Perlu, ambil. Punya, tinggalkan".]],
		[2]= "Tak ada yang melihat. Kamu tetap menjelaskan keras-keras untuk apa.",
		[3]= "Botol-botolnya kamu taruh di sisi utara dan kamu tutup dengan batu. Ranselmu lebih ringan, dan itu mencemaskanmu sampai petang.",
		[4]= "Gundukan itu sudah dirampok seribu tahun sebelum kamu. Perampoknya masih di sini, di bawah lempeng batu, dengan satu keping hiasan di genggamannya.",
	},
	choice= {
		[1]= "Ambil",
		[2]= "Tinggalkan air",
		[3]= "Gali gundukannya",
		[4]= "Duduk di bayangannya",
	},
},
bottle_owner= {
	name= "Dua botol",
	episode= {
		[1]= "Di perhentian, seorang perempuan memandangi jejakmu, bukan kamu. Tumit miring yang sama ia lihat di gundukan itu, waktu ia merangkak ke sana bersama anaknya. Botol-botolnya masih ia bawa.",
		[2]= "Ia menunjuk semak dengan dagu, tempat seseorang mematahkan kayu bakar dan bersiul sumbang. Buntalan pemberiannya tak bisa ditolak.",
		[3]= "Ia bertanya bagaimana pemilik sepatu bot itu mati. Kamu bilang: tanpa sakit. Ia memberimu sup, sebagai ganti orang itu.",
	},
	choice= {
		[1]= "Tanya soal anaknya",
		[2]= "Bilang sepatunya dulu milik orang lain",
	},
},
clay_pan_race= {
	name= "Balapan",
	episode= {
		[1]= "Para pembalap menandai lintasan di tanah liat kering dan duduk-duduk dengan geram. Balapan itu sudah hari ketiga: tiap kali semua orang melihat jagonya sendiri yang menang. Perlu orang luar.",
		[2]= "Seorang gadis di atas moped datang pertama. Kedua, selisih setengah roda, si ketua. Ia melepas kacamata debunya dan menunggu apa katamu.",
		[3]= [["Anakku," kata si ketua, lalu berpaling supaya wajahnya tak terlihat. Tiga hari anak buahnya tak membiarkannya kalah dari gadis itu.]],
		[4]= "Si ketua diam saja, tapi ada yang bertaruh untuknya. Beberapa lelaki melepas lilitan rantai.",
		[5]= "Mereka menuangkan bensin untukmu. Gadis itu menuntun mopednya ke balik batu dan lama menyetel sesuatu di sana.",
		[6]= "Hasilnya tetap berlaku. Gadis itu berkeliling satu putaran kehormatan di antara yang terkapar.",
	},
	choice= {
		[2]= "Berdiri di garis akhir",
		[3]= "Beralasan mata kurang awas",
		[4]= "Sebut si gadis",
		[5]= "Sebut si ketua",
		[6]= "Pertahankan",
		[7]= "Tinjau ulang keputusan",
	},
},
}
