return {
night_thief= {
	name= "Jejak kaki",
	episode= {
		[1]= "Ranselmu dibuka lalu diikat lagi dengan simpul orang asing. Di sekelilingnya bekas kaki telanjang. Malingnya pasti belum jauh: embun belum turun di jejaknya.",
		[2]= [[Ia duduk di jurang, memandangi tangannya yang kosong. "Saya cuma mencium baunya," katanya. "Saya berniat mengambil dan tak sanggup. Saya dulu guru."]],
		[3]= "Jejaknya menuju api. Yang bertelanjang kaki itu pengintai mereka, dan ia sedang melapor.",
		[4]= [[Ia makan sambil memalingkan muka. Lalu ia mengeluarkan buku pelajaran dari kemejanya. "Ambillah. Saya hafal."]],
		[5]= "Semuanya lengkap, dan lebih satu permen. Seharian kamu memikirkannya.",
	},
	choice= {
		[1]= "Kejar dia",
		[2]= "Hitung barangmu",
		[3]= "Beri dia roti kering",
		[4]= "Tinggalkan dia",
		[5]= "Serang sebelum mereka siap",
		[6]= "Menyingkir",
	},
},
snake_bedfellow= {
	name= "Teman tidur",
	episode= {
		[1]= "Sesuatu yang berat dan sejuk berbaring di dadamu. Seekor ular beludak masuk mencari kehangatan, dan sejauh ini ia tak mengeluh.",
		[2]= "Kamu sempat mengingat seisi kelasmu, bangku demi bangku. Di baris ketiga ular itu merayap pergi.",
		[3]= "Sarapan di tempat tidur. Tanganmu baru gemetar sesudahnya.",
		[4]= "Ternyata itu bukan kepalanya.",
	},
	choice= {
		[1]= "Diam sampai matahari hangat",
		[2]= "Pegang di belakang kepalanya",
		[3]= "Lakukan dengan cepat",
	},
},
dream_of_kitchen= {
	name= "Dapur",
	episode= {
		[1]= "Kamu memimpikan dapur. Nina membelakangimu, mengiris roti; di radio ada ramalan cuaca. Kamu sudah tahu ini mimpi, dan kalau bergerak semuanya selesai.",
		[2]= "Minus empat di Murmansk, dan kering. Ia mengiris dan mengiris dan rotinya tak habis-habis.",
		[3]= "Ia mulai berbalik. Suaramu sendiri membangunkanmu, dan lama kamu mencoba mengingat wajahnya.",
		[4]= "Kamu bangun, dan berkemas lebih cepat dari biasanya.",
	},
	choice= {
		[1]= "Jangan bergerak",
		[2]= "Panggil dia",
		[3]= "Bangun",
	},
},
wolf_repays= {
	name= "Telinga sobek",
	episode= {
		[1]= "Di luar serigala berbaring melingkar, sembilan ekor. Yang terbesar bangkit, sebelah kakinya pincang. Telinga kirinya sobek.",
		[2]= "Ia mengendus tanganmu lalu bersin. Kawanannya pergi. Di semak tergeletak babi hutan yang mereka bunuh dan tak mereka sentuh.",
		[3]= "Mereka pergi waktu matahari terbit. Dari jejaknya terlihat semalam seekor beruang menuju ke sini lalu berubah pikiran.",
		[4]= "Ia sama sekali tak menerkam. Itu baru kamu sadari nanti, waktu mengulitinya.",
	},
	choice= {
		[1]= "Ulurkan tanganmu",
		[2]= "Duduk diam",
		[3]= "Jangan ambil risiko",
	},
},
lorry_without_lights= {
	name= "Truk tanpa lampu",
	episode= {
		[1]= "Suara mesin membangunkanmu, mesin terawat, jenis yang sudah tak ada lagi. Truk bertutup berdiri di jalan tanpa lampu. Dua lelaki berbaju putih mengganti roda. Di baknya ada yang batuk.",
		[2]= [[Di dalamnya ada enam orang. Seorang memanjat keluar. "Katanya di sana ada makanan," bisik yang lain, lalu mendorong keluar sekarung kecil supaya kamu diam.]],
		[3]= "Orang-orang itu turun dan berdiri saja, tak tahu harus ke mana. Di surat jalan mereka punya baris sendiri, setelah tepung.",
		[4]= [["Kuat sampai Baikal?" "Di sana dipindahkan." Rodanya mereka ganti dalam delapan menit. Kamu bisa dalam enam.]],
		[5]= "Mereka membalik badanmu dengan sepatu dan menyorot wajahmu, tapi tak terpikir membuka kerahmu. Suara mesinnya menghilang ke timur.",
	},
	choice= {
		[1]= "Merayap dan sayat terpalnya",
		[2]= "Serang pengawalnya",
		[3]= "Diam dan dengarkan",
	},
},
guest_at_fire= {
	name= "Tamu",
	episode= {
		[1]= [[Seorang kakek yang tak pernah kamu lihat duduk di sampingmu, mengeringkan bebat kaki. "Tidur saja lagi," katanya. "Aku yang jaga. Semalam ada sesuatu di sekitar sini."]],
		[2]= [[Ia berjalan dari Kuban ke Vorkuta, tempat ia dulu dipenjara. "Setidaknya di sana tertib." Waktu pergi ia memberimu herba dari kedua sakunya.]],
		[3]= "Waktu kamu bangun ia sudah pergi. Sarapanmu juga, tapi pancinya sudah dicuci.",
		[4]= "Ia tak tersinggung. Dua puluh langkah dari situ kamu menemukan jejak cakar besar, dan di atasnya, bolak-balik sampai pagi, jejak si kakek.",
	},
	choice= {
		[1]= "Buat teh",
		[2]= "Percaya padanya dan tidur lagi",
		[3]= "Suruh dia pergi",
	},
},
ash_morning= {
	name= "Embun kelabu",
	episode= {
		[1]= "Semalam lapisan kelabu turun di mana-mana: di barangmu, tanganmu, bibirmu. Mulutmu terasa seperti baterai. Anginnya dari arah yang salah.",
		[2]= "Airnya mengalir kelabu, lalu jernih. Sudah lama kamu tak sebersih ini.",
		[3]= "Itu tak menolong, tapi kamu berhenti cemas.",
		[4]= "Separuh debunya tinggal di rumput. Separuhnya lagi sudah kamu hirup.",
	},
	choice= {
		[1]= "Mandi pakai sabun",
		[2]= "Minum sesuatu, seperti saran orang",
		[3]= "Pukuli semuanya dengan tongkat",
	},
},
stray_pup= {
	name= "Anak anjing",
	episode= {
		[1]= "Anak anjing tidur di kakimu dengan seutas tali di leher. Talinya diikat pita. Begitu bangun ia mulai mengunyah sepatumu.",
		[2]= "Seorang gadis kecil berwajah sembap duduk di luar pondok tanah. Selama ibunya mengambilkanmu telur, ayahnya terus membidikmu.",
		[3]= "Setelah makan ia teringat punya rumah, lalu lari tanpa pamit.",
		[4]= "Satu kilometer ia berlari mengikutimu lalu duduk. Kamu tak menoleh, tapi kamu tahu ia duduk.",
	},
	choice= {
		[1]= "Ikuti jejaknya ke asalnya",
		[2]= "Beri makan dan suruh pergi",
		[3]= "Pergi sebelum ia terbiasa denganmu",
	},
},
tiger_print= {
	name= "Sang penguasa",
	episode= {
		[1]= "Setelapak dari tempat kepalamu tadi ada jejak kaki sebesar piring. Lama ia berdiri di sini; jejaknya dalam. Burung-burung masih bungkam.",
		[2]= "Begitulah kebiasaan orang sini, dan kamu merasa tolol. Di semak sesuatu mengembuskan napas berat. Burung-burung mulai lagi.",
		[3]= "Jejaknya membawamu ke beberapa lynx lalu lenyap. Waktu pergi membawa kulitnya, kamu melihat dia di atas batu. Kamu telah dimanfaatkan.",
		[4]= "Seharian di antara belikatmu gatal.",
	},
	choice= {
		[1]= "Beri daging dan minta maaf",
		[2]= "Ikuti jejaknya",
		[3]= "Menjauh menyusuri kali",
	},
},
bear_at_breakfast= {
	name= "Pemeriksaan",
	episode= {
		[1]= "Kamu terbangun oleh bunyi kunyahan. Seekor beruang duduk membelakangimu, memeriksa ranselmu dan menyisihkan yang tak bisa dimakan.",
		[2]= "Ia pergi menembus semak tanpa sempat berdiri. Pancinya kini lonjong.",
		[3]= "Semuanya digelar begitu rapi sampai kamu menemukan sendok yang lama hilang.",
		[4]= "Kamu diendus lalu disisihkan. Hari ini tak ada sarapan.",
	},
	choice= {
		[1]= "Pukul-pukul panci",
		[2]= "Pertahankan hartamu",
		[3]= "Berpura-pura jadi barang",
	},
},
birthday= {
	name= "Tanggalnya",
	episode= {
		[1]= "Begitu bangun, entah kenapa kamu menghitung hari, lalu menghitung lagi. Hasilnya, hari ini pesta nama Katya.",
		[2]= "Kamu menunggu angin meniupnya. Begitu pun sah.",
		[3]= "Jadinya kuda kecil. Baru setelah selesai kamu sadar membuatnya untuk anak lima tahun.",
		[4]= "Hari itu kamu berjalan lebih jauh dari biasanya. Tak ada lagi yang bisa kamu berikan padanya.",
	},
	choice= {
		[1]= "Nyalakan lilin",
		[2]= "Ukirkan kado untuknya",
		[3]= "Berangkat lebih pagi",
	},
},
morning_chimes= {
	name= "Pukul enam",
	episode= {
		[1]= [[Kamu dibangunkan orang lewat; ia membawa radio kristal dan baru saja melempar antenanya ke pohonmu. "Ssst," katanya. "Sebentar lagi. Di Moskwa ada yang menaruh mikrofon di depan jam."]],
		[2]= "Enam dentang di antara derak. Di dentang keempat terdengar pasakmu tersangkut; mestinya dikikir setengah milimeter lagi.",
		[3]= [["Tentu saja," katanya. "Kamu yang kelima."]],
		[4]= [["Jadi di sana ada orang," katanya sambil menggulung kabel. "Jadi pemerintah sudah balik." Hari ini jalannya terasa lebih ringan.]],
	},
	choice= {
		[1]= "Pasang earphone-nya",
		[2]= "Balik badan",
		[3]= "Jam itu kuperbaiki",
		[4]= "Diam saja",
	},
},
fog_voices= {
	name= "Suara dalam kabut",
	episode= {
		[1]= [[Kabutnya begitu tebal sampai sepatumu tak terlihat. Di dekat sini seorang perempuan terus berkata, "Hei. Hei." Diucapkannya tanpa harapan, seperti menghitung rajutan.]],
		[2]= "Sudah dua hari perempuan itu mengitari satu pohon birch dengan seember penuh kranberi. Embernya tak pernah ia lepas. Separuhnya ia tuangkan untukmu.",
		[3]= "Suaranya selalu sedikit ke kiri. Sepinggang di dalam lumpur, akhirnya kamu melihatnya: seekor burung kokokan, atau entah jadi apa ia sekarang.",
		[4]= "Akhirnya kabutnya hilang. Tak ada siapa-siapa. Di atas gundukan berdiri sebuah ember.",
	},
	choice= {
		[1]= "Nyalakan api besar",
		[2]= "Berjalan ke arah suara",
		[3]= "Tunggu kabutnya hilang",
	},
},
}
