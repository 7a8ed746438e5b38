return {
boatman_camp_chat= {
	name= "Soal desa",
	episode= {
		[1]= [["Enam belas rumah, sebelas perahu. Kami makan pemberian danau dan tak mendekatkan pencacah Geiger ke situ." Ia mengencangkan simpul dengan gigi. "Di bar mereka akan mencarikanmu pekerjaan. Kerjakan yang benar, dan pedagang akan ingat apa yang dia simpan di bawah bangku."]],
		[2]= [["Keretanya lewat jembatan, malam hari. Jendelanya dicat putih." Ia memandangi jala. "Ada yang mengerik lubang di catnya. Rendah, setinggi anak kecil."]],
		[3]= [["Tali tambatnya lebih banyak simpul daripada tali. Siapa tahu kamu menemukan tali."]],
		[4]= "Ia menelusuri seluruh tali itu dengan genggaman, mencari bagian yang lapuk, dan agak menyesal karena tak ada.",
	},
},
guard_leningrad= {
	name= "Soal perkemahan",
	episode= {
		[1]= [["Kami dikirim untuk tiga pekan, menghitung kerusakan. Tujuh tahun lalu." Ia meluruskan palang, yang sebetulnya pipa talang. "Kami baru sampai huruf K. Jangan masuk kota tanpa masker."]],
		[2]= [["Aku ikut berjaga di stasiun barang. Kami disuruh menghadap keluar." Ia diam. "Jadi aku cuma mendengar. Mereka tenang sekali. Seorang perempuan terus bertanya apakah setrikanya sudah dimatikan."]],
		[3]= [["Penjaga dilarang merokok, makan, minum, atau menerima benda apa pun. Tapi benda bisa saja ketinggalan di tiang itu."]],
		[4]= "Kamu meninggalkan rokoknya di tiang. Waktu kamu menoleh, tiangnya kosong dan sersan menatap kejauhan.",
	},
},
local_tver= {
	name= "Soal pasar",
	episode= {
		[1]= [["Orang tepi kiri tak mau ke kanan, dan orang tepi kanan tak mau ke kiri. Jadi mereka bertemu di tengah dan mulai berjualan." Ia menyobekkanmu karcis trem dari gulungan. "Gratis. Orang senang saja kalau diberi."]],
		[2]= [["Dua hari keretanya berdiri di sini menunggu lokomotif. Kami melempar roti ke lubang angin. Kebanyakan tak sampai." Ia menggulung karcisnya lagi. "Besoknya datang anak-anak lelaki yang lemparannya kuat."]],
		[3]= [["Papan di bentang ketiga naik turun seperti tuts piano. Sepuluh paku, baru dia diam."]],
		[4]= "Ia sendiri yang memalu pakunya, dengan anak timbangan. Kamu dapat karcis bernomor mujur.",
	},
},
local_ryazan= {
	name= "Soal koperasi",
	episode= {
		[1]= [["Empat puluh orang memetik dan aku mencicipi. Kalau paginya aku bangun, jamurnya masuk tong." Ia menunjukkan buku tulis bergambar; beberapa dicoret tangan lain. "Itu pencicip sebelum aku."]],
		[2]= [["Di sepanjang tanggul rel jamur susunya luar biasa. Tiap empat puluh kilometer ada sepetak, di tempat kereta berhenti dan orang menggali." Ia menutup bukunya. "Di situ kami tak memetik."]],
		[3]= [["Jamurnya sampai atap dan tak ada garam. Tiga hari lagi semuanya jadi sup."]],
		[4]= [[Ia membasahi jari dan mencicipi garamnya juga, karena kebiasaan. "Besok pagi kuberi tahu bagus atau tidak."]],
	},
},
local_tula= {
	name= "Soal bengkel",
	episode= {
		[1]= [["Seisi kota membuat senapan, dan sesudah perang orang cuma mencari air panas." Di belakangnya berdiri samovar setinggi orang, dengan pelat pabrik dari roket. "Sejak musim dingin pertama belum pernah dingin."]],
		[2]= [["Bengkel kami dapat pesanan: tiga ribu gerendel, dipasang di sisi luar pintu." Jempolnya menggosok sebuah sambungan. "Kami melampaui target. Aku dapat bonus."]],
		[3]= [["Enam tahun kami menyeduh daun wortel. Anak-anak mengira teh memang begitu rasanya."]],
		[4]= "Seisi halaman kebagian seteguk. Anak-anak meringis dan minta yang biasa.",
	},
},
local_briansk= {
	name= "Soal perkemahan",
	episode= {
		[1]= [["Pondok-pondok tanah ini kugali waktu umur lima belas. Lalu empat puluh tahun kutunjukkan ke anak sekolah." Ia menepuk sebatang balok. "Waktu sirene bunyi, ada rombongan bersamaku. Itu mereka, yang berjaga di sana."]],
		[2]= [["Peledaknya sudah kupasang di bawah rel. Lalu di salah satu gerbong kulihat jemuran." Ia menarik kumisnya. "Kucabut lagi. Sampai sekarang aku tak tahu itu benar atau tidak."]],
		[3]= [["Tiap petang jam delapan kami mendengarkan siaran dari daratan utama. Sudah sebulan kami mendengarkan tanpa baterai."]],
		[4]= [[Pukul delapan seisi perkemahan duduk mengelilingi radio. Radionya mendesis. "Nah," kata Fomich. "Begini baru betul."]],
	},
},
local_kiev= {
	name= "Soal gua",
	episode= {
		[1]= [["Dua belas meter tanah liat di atas kepala. Para biarawan menggalinya untuk menjauhi dunia, dan ternyata memenuhi standar bungker." Ia menaungi lilinnya. "Penghuni lama bergeser sedikit. Tak ada yang mengeluh."]],
		[2]= [["Orang membawa nama untuk didoakan. Bukuku dua, yang hidup dan yang mati. Untuk mereka yang di kereta terpaksa kubuat yang ketiga." Ia mencelupkan pena. "Keluargamu, siapa saja namanya?"]],
		[3]= [["Anak-anak kami ajari huruf lewat rabaan. Kalau ada lilin lebah, mereka bisa melihat bentuknya."]],
		[4]= "Ia membuat lilinnya setipis korek api. Sebatang cukup untuk satu huruf, dan ia mulai dari huruf hidup.",
	},
},
local_voronej= {
	name= "Soal pompa bensin",
	episode= {
		[1]= [["Si Gagak itu ayahku. Duduk di atas empat puluh ton bensin dengan rokok menyala, dan mengobrol dengan siapa pun yang datang." Ia menjentikkan abu. "Semuanya ternyata bisa diajak bicara. Tangkinya sudah bertahun-tahun kosong, kebiasaannya tetap."]],
		[2]= [["Bukan kereta. Bus, pakai tirai. Isi bensinnya di sini, pakai kupon." Ia menyipitkan mata. "Kuponnya tertanggal Agustus. Padahal demamnya datang Oktober."]],
		[3]= [["Motor pompanya jalan cuma bermodal niat baik. Aku cuma perlu satu busi."]],
		[4]= "Motornya hidup. Semua gagak meninggalkan atap, berputar sekali, lalu hinggap lagi dengan urutan yang sama.",
	},
},
local_rostov= {
	name= "Soal silo gandum",
	episode= {
		[1]= [["Delapan menara, panen tahun delapan puluh tiga. Lima sudah kami makan." Ia menggeser anak timbangan. "Musim semi kami menanam. Yang tumbuh separuh, dan separuh dari itu gandum. Sudah kuhitung: pas-pasan, tapi cukup."]],
		[2]= [["Akulah yang memuat ransum mereka. Empat ratus gram per kepala untuk tiga puluh hari." Ia memandangmu. "Buat apa memberi makan orang tiga puluh hari kalau cuma mau ditembak? Itu kubilang ke semua orang."]],
		[3]= [["Karung-karungnya sobek. Dari sini ke gilingan ada jejak gandum yang tercecer, dan pipit-pipit sudah terlalu gemuk untuk terbang. Aku perlu benang."]],
		[4]= "Ia menimbang benangnya dan mencatatnya di buku. Lalu ia menimbangmu, gratis, dan berdecak.",
	},
},
local_arzamas= {
	name= "Soal situs",
	episode= {
		[1]= [["Kota ini tak ada di peta mana pun, jadi tak ada yang membidiknya." Ia mengelap kacamata. "Barang itu buatan kami, Anda tentu paham. Sekarang kami membuat tungku. Tungkunya bagus sekali, kami tak bisa membuat yang jelek."]],
		[2]= [["Progres itu kementerian lain. Mereka minta tabel: dosis berapa, berapa hari. Kami kira untuk pengobatan." Ia memakai kacamatanya. "Kami kirim dengan surat pengantar."]],
		[3]= [["Saya punya perhitungan yang bisa memberi tahu kapan tanah ini bersih. Perlu kira-kira dua malam dan sedikit kopi."]],
		[4]= [[Ia mencium kopinya lalu menyimpannya di brankas. "Terima kasih. Ternyata saya tak buru-buru ingin tahu."]],
	},
},
local_izhevsk= {
	name= "Soal kampung",
	episode= {
		[1]= [["Tiap rumah membuat satu bagian. Keluarga Petrov membuat per, si janda pin pemukul." Ia mencabut kapas dari sebelah telinga. "Tak ada yang bisa membuat senapan utuh tanpa tetangganya. Jalan ini damai sekali."]],
		[2]= [["Pengawalnya memeriksakan senapan di sini. Delapan ribu kilometer pulang pergi, dan larasnya bersih." Ia berpikir. "Jadi tak ada yang lari. Kalau aku, lari."]],
		[3]= [["Kami melumasi senapannya dengan lemak angsa. Tembakannya bagus, tapi pembelinya diikuti anjing sampai rumah. Ada oli mesin?"]],
		[4]= "Setetes ia oleskan di belakang telinga, seperti parfum, dan sisanya ia bawa dengan dua tangan.",
	},
},
local_sverdlovsk= {
	name= "Soal bengkel tempa",
	episode= {
		[1]= [["Pabrik besar berhenti bersama listriknya. Yang ini dulu museum: kincir, palu, kolam. Tali pembatasnya kami lepas, dan dia jalan." Ia menjatuhkan sebutir mur ke telapakmu lalu mengambilnya lagi. "Di sini, ini uang. Ulirnya susah dipalsukan, dan selalu berguna."]],
		[2]= [["Roda mereka diganti di sini. Aku berjalan sambil mengetuk-ngetuk. Kuketuk, dan dari dalam ada yang balas mengetuk." Ia membalik batang besi di api. "Empat puluh gerbong semuanya."]],
		[3]= [["Papan nama, bangku, dan kursi penjaga sudah kami bakar. Kalau bukan batu bara, ya rusa awetan."]],
		[4]= "Apinya berubah dari merah jadi putih. Rusanya dikembalikan ke tempatnya.",
	},
},
local_chelyabinsk= {
	name= "Soal pabrik",
	episode= {
		[1]= [["Ban berjalannya maju satu tempat sebulan. Kami yang mendorong." Ia menunjuk dengan sarung tangan: di ujung bengkel ada sesuatu yang sudah beroda rantai. "Satu traktor setahun. Dan relnya mulai dari gerbang kami. Keretanya hanya mengantar ke tempat yang sudah mengenalmu."]],
		[2]= [["Di tiap rangkaian ada dua gerbong datar berisi buldoser kami. Kami kira untuk membangun." Ia memakai sarung tangannya. "Dan sebagian memang membangun. Sudah kutanyakan."]],
		[3]= [["Traktor tahun ini kabinnya diikat kawat. Dengan beberapa elektroda dia bakal kelihatan seperti barang jadi."]],
		[4]= [[Namamu masuk papan kehormatan, pakai kapur. Ia bertanya ejaannya, lalu menulis "Montir".]],
	},
},
local_magnitogorsk= {
	name= "Soal tanur",
	episode= {
		[1]= [["Dulu tanurnya ada sepuluh. Hari itu semua lari kecuali sif kami, karena di tengah penuangan tak bisa ditinggal." Wajahnya berbintik bekas luka putih kecil-kecil. "Lalu kami pikir, ya sudah, sekali lagi. Orang datang mencari hangat dan membangun di sekelilingnya."]],
		[2]= [["Tak ada kereta. Mereka membawakan kami kertas, enam truk, dengan perwira untuk mengawasi pembakarannya. Kartu kesehatan." Ia meludah. "Kertas sebundel susah terbakar. Seminggu turun hujan nama."]],
		[3]= [["Muridku mendekati lubang tuang pakai mantel basah. Kalau ada sepotong terpal, dia punya celemek."]],
		[4]= [[Celemeknya sampai pergelangan kaki anak itu. "Nanti juga dia besar," kata Rinat. "Sekarang bisa."]],
	},
},
local_tymen= {
	name= "Soal depo minyak",
	episode= {
		[1]= [["Dua belas tangki. Tiga isinya solar dan sembilan isinya orang. Jendelanya kami potong sendiri." Ia mengetuk dinding dan dengungnya lama. "Mulai dari sini berlaku kartu jatah. Kereta api yang mencetak, dan kereta api dapat bahan bakar dariku."]],
		[2]= [["Semuanya kucatat. Ke timur, tiga puluh satu kereta. Ke barat, tiga puluh." Kukunya menemukan barisnya. "Satu lokomotif tinggal di sana. Sampai sekarang ada yang memesankan oli untuknya."]],
		[3]= [["Semuanya bau solar. Roti, bantal, suamiku. Aku ingin libur semalam. Punya sabun?"]],
		[4]= [[Sabunnya tidak ia pakai mandi. Ia menaruhnya di meja, memejamkan mata, dan menggantung papan "Sedang menghitung stok".]],
	},
},
local_surgut= {
	name= "Soal suar gas",
	episode= {
		[1]= [["Ahli geologi yang menyalakan apinya, katanya untuk seminggu. Aku marah, rusaku ketakutan." Ia menghadapkan telapak ke deru itu. "Sekarang cuma di situ salju meleleh. Ahli geologi menanam bawang di sekelilingnya. Kubiarkan."]],
		[2]= [["Di sini tak ada rel. Yang datang tongkang. Mereka menurunkan sebelas orang yang salah diambil." Ia mengisap pipanya. "Sembilan masih hidup. Sampai sekarang mereka sembunyi kalau dengar mesin."]],
		[3]= [["Cucuku enam tahun dan pernah dengar soal gula. Dia tak percaya."]],
		[4]= "Gadis kecil itu menjilat gulanya, berpikir, lalu pergi menunjukkannya ke rusa.",
	},
},
local_kurgan= {
	name= "Soal persimpangan",
	episode= {
		[1]= [["Tiga arah dan satu lokomotif. Mestinya tak bisa menabrak apa-apa." Ia menggaris di bagan. "Diantar ke stasiun mana pun yang pernah kamu datangi. Bayarnya per kilometer dan per kilogram. Yang dosis radiasinya tinggi jalan kaki."]],
		[2]= [["Mereka jalan sebagai kereta khusus, tanpa nomor, mendahului semuanya. Kuberi lampu hijau sepanjang jalan." Penggarisnya tak bergerak. "Bisa saja satu kutahan sejam. Sering kupikir, untuk apa."]],
		[3]= [["Kawat ke sinyal jauh dicuri lagi. Seorang anak duduk di atas sana dan menggerakkan lengan sinyalnya pakai tangan."]],
		[4]= "Anak itu diturunkan. Ia menyesal: baginya itu jabatan.",
	},
},
local_omsk= {
	name= "Soal pelabuhan",
	episode= {
		[1]= [["Dua puluh enam tongkang, membeku di musim gugur itu dan tak pernah dibongkar. Setahun kami buka satu." Ia menunjuk ke perairan. "Pernah isinya semen, kacang polong, dan bola dunia untuk sekolah. Itu tahun yang berat."]],
		[2]= [["Yang sakit diturunkan di sini dan yang sehat diteruskan. Atau sebaliknya; para dokter bertengkar soal itu di tangga kapalku." Ia membetulkan penutup matanya. "Keluarga tak dipisah. Soal itu ada perintahnya."]],
		[3]= [["Kabel kapal tunda telanjang dari haluan ke buritan. Rambut masinisnya berdiri. Punya isolasi?"]],
		[4]= "Ia menawarimu bola dunia. Kamu menolak. Katanya semua orang begitu.",
	},
},
local_novosibirsk= {
	name= "Soal kota",
	episode= {
		[1]= [["Kami punya sembilan puluh doktor sains dan satu orang yang bisa memasang tungku. Dia presidennya." Ia memindahkan stoples bibit dari atas disertasi. "Seminar tiap Kamis. Pekan lalu tentang kentang."]],
		[2]= [["Progres mengambil mahasiswa terbaik saya. Sekali dia menulis: pekerjaannya menarik dan bahannya datang teratur." Ia merapikan kertas-kertas. "Kata 'bahan' saya garis bawahi dengan merah, dan tak tahu harus saya kirim ke mana."]],
		[3]= [["Kami punya dua juta buku dan tak satu pun untuk kelas dua. Anak-anak belajar membaca dari 'Fisika Plasma'."]],
		[4]= [[Ia membuka buku pelajaran itu di tengah dan membaca soal tentang dua kereta, dua kali. "Rumusannya bagus sekali," katanya.]],
	},
},
local_krasnoyarsk= {
	name= "Soal bendungan",
	episode= {
		[1]= [["Dari dua belas turbin, satu yang berputar. Cukup untuk semua lampu dari sini sampai samudra, cuma kabelnya tak ada." Bohlam di atas kepalanya menyala di siang bolong. "Kami tinggal di dalam, di lorong-lorong. Kering. Hampir di mana-mana."]],
		[2]= [["Ada satu saluran yang kata mereka tak boleh dimatikan. Arahnya ke timur." Ia menunjukkan jarum pengukurnya. "Ada yang memakai listriknya. Pagi lebih banyak, malam lebih sedikit. Hari Minggu nyaris tidak."]],
		[3]= [["Di lorong kesembilan ada retakan. Kutempeli kertas, dan tiap pagi sobek. Belum kubilang siapa-siapa. Aku perlu semen."]],
		[4]= "Ia turun sendirian dan kembali dengan tangan kelabu sampai siku. Ia menempel kertas baru dan, untuk pertama kali, pergi makan.",
	},
},
local_irkutsk= {
	name= "Soal stasiun",
	episode= {
		[1]= [["Relnya masih terus, tapi terowongannya runtuh. Jadi semua kiriman ke timur berhenti di tempatku." Ruang tunggunya penuh karung sampai langit-langit. "Orang datang mencari surat dan tak pergi lagi. Begitulah asal mula kota ini."]],
		[2]= [["Mereka melempar catatan dari gerbong. Para penilik jalur membawanya berember-ember." Ia menunjukkan sebuah rak. "Hampir semuanya sama: hidup, dibawa ke timur, jangan khawatir. Kuantar satu-satu. Sudah empat belas."]],
		[3]= [["Bundelannya lepas, dan surat Tambov tercampur dengan Tashkent. Aku perlu benang."]],
		[4]= "Tambov ia ikat. Lalu, tanpa diminta, ia memeriksa pantai kutub sekali lagi, dan menggeleng.",
	},
},
boris= {
	name= "Soal Stepnoy",
	episode= {
		[1]= [["Ladang negara, satu sumur, lima puluh orang. Sejak kupimpin tak seorang pun kelaparan." Ia mengatakannya seperti orang menyebut alamat. "Kami tak punya bar dan tak punya pasar. Orang yang berdagang mulai membanding-bandingkan."]],
		[2]= [["Relnya enam puluh kilometer dari sini. Kami melihat asapnya." Ia menggeser tempat tinta sedikit. "Waktu itu aku sedang mengurus panen."]],
	},
},
sasha= {
	name= "Soal pembukuan",
	episode= {
		[1]= [["Sekarang pembukuannya kutulis di dinding kantor, pakai kapur. Siapa saja boleh memeriksa." Ia meniup jarinya. "Tak ada yang memeriksa. Tapi kalau lewat, langkah mereka melambat."]],
		[2]= [["Aku cuma pernah melihat orang sebagai angka. Sekian tempat, sekian hari." Ia menggosok kapur dari lengan baju. "Kalau keluargamu ketemu, kabari. Aku ingin satu baris saja yang cocok."]],
	},
},
}
