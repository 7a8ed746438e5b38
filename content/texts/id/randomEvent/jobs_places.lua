return {
job_place_stash= {
	name= "Tiga pohon birch",
	episode= {
		[1]= "Tiga pohon birch, sebuah batu, sepuluh langkah dari batu. Tanahnya pernah digali. Peti sebelumnya ditemukan orang, dan orangnya salah.",
		[2]= "Petinya kamu taruh di lubang lama. Tak ada yang mencari dua kali di tempat yang sama, begitulah anggapan umum.",
		[3]= "Kamu menggali lubang baru persis di bawah batu, dan meninggalkan kaleng kosong di lubang lama. Biar mereka menemukannya dan puas.",
	},
	choice= {
		[1]= "Kubur di tempat yang disuruh",
		[2]= "Gali lubang baru",
	},
},
job_take_stash= {
	name= "Ruang bawah tanah",
	episode= {
		[1]= "Dari rumahnya hanya tersisa tungku. Di denah, ruang bawah tanahnya di kiri, tapi kini di atasnya ada gubuk, dan di dalamnya ada yang batuk.",
		[2]= "Petinya utuh. Seorang perempuan dan dua anak melewatkan musim dingin semeter di atasnya, makan kulit kayu. Ia memandangimu menyapu tanah dari tutupnya.",
		[3]= "Ia membantumu menaikkannya ke bahumu.",
		[4]= "Petinya kamu tinggalkan untuk mereka dan yang kamu ambil hanya foto di atasnya. Sepertinya itulah yang sebenarnya ingin diambil si pemilik.",
	},
	choice= {
		[1]= "Turun ke ruang bawah tanah",
		[2]= "Ambil petinya",
		[3]= "Tinggalkan untuk mereka",
	},
},
job_camp_supply= {
	name= "Tebangan",
	episode= {
		[1]= "Enam lelaki duduk mengelilingi sepanci air mendidih. Mandornya sudah memegang dacin. Surat jalannya menyebut tiga kilo garam, tapi karungnya basah dan garamnya luruh.",
		[2]= [[Mandor menulis "susut" dan meneken. Biji-bijiannya masuk panci sebelum tanda tangannya kering.]],
		[3]= "Beratnya cocok. Mandor melihat tambahannya dari mana, dan mangkuk pertama ia taruh di depanmu.",
	},
	choice= {
		[1]= "Serahkan apa adanya",
		[2]= "Genapi dengan garammu sendiri",
	},
},
job_comrade_in_trouble= {
	name= "Pondok pemburu",
	episode= {
		[1]= "Pintu pondoknya diganjal dari dalam. Di tangga ada buntalan rapi: cangkir, pisau cukur, secarik catatan.",
		[2]= [[Ia hidup. Kaki yang terkena jebakan hitam sampai lutut. "Bawa barangnya," katanya. "Buat apa dia punya suami berkaki satu?"]],
		[3]= "Kamu meninggalkan air dan menutup pintu. Terdengar ia mengganjalnya lagi.",
		[4]= "Kamu menyeretnya ke jalan dengan usungan dan sepanjang jalan ia memakimu. Dari situ seorang kusir akan membawanya. Pisau cukurnya ia minta kembali.",
	},
	choice= {
		[1]= "Dobrak pintunya",
		[2]= "Ambil buntalannya",
		[3]= "Seret dia ke permukiman",
	},
},
job_line_break= {
	name= "Kabel putus",
	episode= {
		[1]= "Ternyata memang kabelnya. Dua puluh meter dipotong, dan di dekat situ sudah jadi tali jemuran. Pemilik jemurannya berdiri di samping, memegang garpu tungku.",
		[2]= [[Jemurannya kamu turunkan, kamu lipat di atas tunggul, lalu kamu memanjat tiang. Seketika ada teriakan di gagang telepon: "Halo! Kami kira kalian yang sudah tak ada!"]],
		[3]= "Kamu menyambungnya dengan kabelmu sendiri dan membiarkan jemurannya. Ia berjanji menjauhkan orang lain dari tiang. Garpunya berat.",
	},
	choice= {
		[1]= "Ambil lagi kabelnya dan sambung",
		[2]= "Pakai kawatmu sendiri",
	},
},
job_mothers_grave= {
	name= "Pemakaman desa",
	episode= {
		[1]= "Baris keempat dari gerbang, pagar biru. Gerbangnya ada.",
		[2]= "Dari baris ketiga sampai keenam ada kawah berisi air. Sepotong pagar biru tergeletak di tepinya.",
		[3]= "Memang betul tak ada rumput liar. Kamu akan bilang semuanya rapi, tempatnya tenang, di tepi air.",
		[4]= "Di tepinya kamu mendirikan salib dan menancapkan pagar yang masih ada. Namanya kamu goreskan dengan paku. Kini kamu bisa bilang salibnya berdiri.",
	},
	choice= {
		[1]= "Hitung barisnya",
		[2]= "Siapkan jawabannya",
		[3]= "Dirikan salib baru",
	},
},
job_silent_halt= {
	name= "Perhentian",
	episode= {
		[1]= "Weselnya dilumasi dan peronnya disapu. Di gubuk tungkunya menyala.",
		[2]= "Sudah tiga hari si penilik jalur terbaring di bawah mantel dinasnya. Anak lelaki kira-kira delapan tahun menjaga tungku supaya kakek itu tak kedinginan. Lampunya ia gantung setinggi jangkauannya.",
		[3]= "Anak itu kamu kirim ke permukiman dengan gerobak pertama. Lampunya ia bawa.",
		[4]= "Ia tak mau pergi: ini posnya. Kalian menguburkan si kakek berdua, lalu kamu membuat tangga dan mengatur soal roti dengan para kusir. Jalur aman.",
	},
	choice= {
		[1]= "Masuk ke gubuk",
		[2]= "Kirim dia ke permukiman",
		[3]= "Buatkan dia tangga",
	},
},
job_construction_team= {
	name= "Bangunan",
	episode= {
		[1]= "Baloknya masih di tempat yang sama seperti seminggu lalu. Sekarang regu itu makan siang di atasnya.",
		[2]= "Di akhir giliran kerja bubungannya terpasang. Mandor memaku sebatang cemara kecil di situ, dan baru menanyakan namamu.",
		[3]= "Seutas tali dan roda gerobak jadi kerekan, dan dua orang mengangkat baloknya. Tiga yang lain memintamu meninggalkan talinya.",
	},
	choice= {
		[1]= "Jadi yang keenam",
		[2]= "Buat kerekan",
	},
},
job_ambush= {
	name= "Penyeberangan",
	episode= {
		[1]= "Para bandit duduk membelakangimu, mengawasi jalan. Di sini mereka punya bangku, atap, dan jadwal gerobak yang digantung di paku.",
		[2]= "Tulisan di jadwal itu kamu kenal. Daftar harga di bar ditulis dengan tangan yang sama. Jadwalnya kamu bawa.",
		[3]= "Kamu merintis jalan memutar ke bagian dangkal di hulu. Gerobak akan lewat sana. Mereka biar saja di sini. Mereka sudah membuatnya begitu nyaman.",
	},
	choice= {
		[1]= "Serang dari belakang",
		[2]= "Rintis jalan memutar",
	},
},
job_bandit_camp= {
	name= "Rumah besar",
	episode= {
		[1]= "Pagar kayu, asap, penjaga bermantel bulu perempuan. Gudang untuk upetinya sudah mereka bangun.",
		[2]= "Di gudang ada karung bercap empat desa. Cap desamu belum ada. Menurut perjanjian, apa pun yang diambil jadi milik permukiman.",
		[3]= "Gudangnya kamu kunci dan kuncinya kamu kantongi. Permukiman akan melewati musim dingin dengan enak.",
		[4]= "Petangnya penduduk desa datang dengan kereta luncur dan gerobak sorong. Masing-masing hanya mengambil karung yang bercap miliknya, dan tak ada yang perlu mengawasi.",
	},
	choice= {
		[1]= "Antarkan jawabannya",
		[2]= "Kunci untuk permukiman",
		[3]= "Kabari desa-desa",
	},
},
job_camp_defence= {
	name= "Kemah jerami",
	episode= {
		[1]= [[Gerobak-gerobak disusun melingkar dan mata sabit dipasang tegak. Perempuan tertua menunjuk tepi hutan. "Tunggul-tunggul itu. Tadi pagi tak ada."]],
		[2]= "Setelah usai, perempuan tertua itu memandang langit dan bilang embunnya belum kering. Mata sabit dikembalikan seperti semula.",
		[3]= "Api kamu jaga, dan sekali ini semua orang tidur. Waktu mereka bangun, tunggul-tunggul itu sudah pergi mencari tempat yang lebih gelap.",
	},
	choice= {
		[1]= "Hampiri pepohonan",
		[2]= "Jaga api selagi mereka tidur",
	},
},
job_catch_thief= {
	name= "Pondok tanah",
	episode= {
		[1]= "Dari pondok tanah terdengar bunyi batu memukul besi. Mereka lupa mencuri kuncinya.",
		[2]= "Gemboknya lepas. Isinya surat utang seisi permukiman, dan sebuah arloji bagus, jaminan seseorang. Uang memang tak pernah ada di situ.",
		[3]= "Surat-surat utangnya kamu urutkan menurut abjad. Separuh permukiman akan menyapamu lebih dingin.",
		[4]= "Surat utang cepat terbakar. Arlojinya jalan dengan tepat. Bar itu tak akan melupakan ini.",
	},
	choice= {
		[1]= "Ketuk",
		[2]= "Kembalikan kotaknya",
		[3]= "Bakar surat utang, simpan arlojinya (gagal)",
	},
},
job_destroy_lair= {
	name= "Sarang",
	episode= {
		[1]= "Di dekat gorong-gorong ada tulang, dan pikulan yang habis dikerokot. Jauh di dalam, sesuatu berhenti menggaruk badan.",
		[2]= "Gorong-gorongnya kamu tutup dengan batu. Pikulannya kamu sandarkan di pohon tepi jalan. Pasti ada yang punya.",
		[3]= "Mereka keluar dari ujung satunya sambil bersin. Betinanya paling akhir, membawa anaknya dengan mulut. Setahun tak akan ada yang tinggal di pipa itu.",
	},
	choice= {
		[1]= "Berdiri di mulut pipa",
		[2]= "Asapi dengan belerang",
	},
},
job_reinforcement= {
	name= "Pos depan",
	episode= {
		[1]= [["Yang lain mana?" tanya sersan. Lalu ia mengangguk dan bergeser supaya kamu bisa tiarap. Mereka sudah naik dari jurang.]],
		[2]= "Mereka terpukul mundur. Di tembok ada dua belas helm; hanya tiga yang ada orangnya. Sersan tak tidur sejak Minggu. Ia memintamu menandatangani buku.",
		[3]= [["Bala bantuan tiba," tulisnya. "Bala bantuan pergi."]],
		[4]= "Ketiganya tidur di tempat mereka duduk. Kamu mondar-mandir di tembok, sesekali menggeser sebuah helm.",
	},
	choice= {
		[1]= "Tiarap di sampingnya",
		[2]= "Teken dan pergi",
		[3]= "Gantikan jaga mereka",
	},
},
job_cover_the_fighter= {
	name= "Menara air",
	episode= {
		[1]= "Orang-orang gila berdiri melingkar dengan kepala mendongak, menunggu. Seorang membawa bunga untuk si pengintai. Seorang mengasah sekop.",
		[2]= "Si pengintai turun dengan kaki yang mati rasa dan langsung melapor: dari menara tak terlihat apa pun yang menarik.",
		[3]= "Di balik asap kalian lolos lewat jurang. Di belakang terdengar lolongan girang. Ia sudah naik ke langit, persis seperti kata mereka.",
	},
	choice= {
		[1]= "Pancing mereka ke arahmu",
		[2]= "Tebar asap",
	},
},
job_scientist_rescue= {
	name= "Stasiun benih",
	episode= {
		[1]= "Lorongnya penuh jaring sampai langit-langit. Dari ruang pendingin terdengar ketukan: tiga pendek, tiga panjang, tiga jengkel.",
		[2]= "Enam hari ilmuwan itu duduk di antara karung gandum unggul dan tak memakan sebutir pun. Ia tak sanggup berdiri. Tanpa karung-karungnya ia tak mau pergi.",
		[3]= "Kamu menggendongnya ke jalan, diiringi kata-kata yang tak kamu sangka dari seorang doktor sains. Di kepalannya ada sebulir gandum.",
		[4]= "Sebelas kali bolak-balik. Doktor itu kamu bawa keluar paling akhir, begitu perintahnya.",
	},
	choice= {
		[1]= "Tebas jalan ke pintunya",
		[2]= "Gendong dia saja",
		[3]= "Bawa karung-karungnya juga",
	},
},
job_mill_ants= {
	name= "Jalan semut",
	episode= {
		[1]= "Jalurnya terinjak sekeras jalan gerobak. Semut yang bermuatan di kanan dan yang kosong di kiri.",
		[2]= "Gandum di gudang semut lebih rapi terpilah dan lebih kering daripada di lumbung. Senapannya disendirikan, bersama barang lain yang tak bisa dimakan.",
		[3]= "Jejak gulanya menuju gudang permen yang terbakar. Dalam delapan jam seluruh lalu lintas sudah dialihkan, tanpa satu kemacetan pun.",
	},
	choice= {
		[1]= "Tutup jalannya",
		[2]= "Giring dengan gula",
	},
},
job_flour_van= {
	name= "Van putih",
	episode= {
		[1]= "Para penjaga sedang makan malam. Di van ada cahaya, dan seseorang membaca petunjuk tabung pemadam, sesuku kata demi sesuku kata.",
		[2]= [[Anak itu tak terluka. Petugas kesehatannya tak mengangkat tangan. "Darahnya jadi empat puluh dosis. Empat puluh orang. Ambil tepungnya dan bilang kalian tak berhasil mengejar kami."]],
		[3]= "Anak itu bertanya apakah tepungnya harus dikembalikan. Kamu bilang itu urusan ayah tirinya.",
		[4]= "Van itu pergi tanpa lampu. Tepungnya bagus, mutu teratas.",
	},
	choice= {
		[1]= "Ganggu makan malam mereka",
		[2]= "Bawa anak itu pulang",
		[3]= "Ambil tepungnya (gagal)",
	},
},
job_winter_poles= {
	name= "Jalan musim dingin",
	episode= {
		[1]= "Di tengah jalan patoknya berbelok ke arah hutan. Menurut jejaknya, patok itu dicabut satu-satu dan dibawa tak seberapa jauh.",
		[2]= [[Patoknya menuju sebuah pondok, lewat persis di bawah jendelanya, lalu kembali ke jalan. "Aku tak butuh apa-apa," kata seorang perempuan tua. "Cuma suka dengar lonceng kuda lewat."]],
		[3]= "Kamu luruskan jalannya. Patok terakhir ia sendiri yang menyodorkan.",
		[4]= "Kamu tancapkan patoknya lebih kuat, di tempatnya sekarang. Kepada para kusir akan kamu katakan bahwa lurus ke depan esnya berlubang.",
	},
	choice= {
		[1]= "Ikuti patoknya",
		[2]= "Kembalikan ke garis lurus",
		[3]= "Biarkan beloknya",
	},
},
}
