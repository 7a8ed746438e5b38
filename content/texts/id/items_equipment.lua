return {
-- Melee weapons and crossbows
stake= {
	name= "Tonggak runcing",
	description= "Galah yang diruncingkan. Menahan gigi di ujung sana.",
},
nail_club= {
	name= "Pentung paku",
	description= "Kaki meja dan segenggam paku. Pertukangannya buruk, maksudnya jelas.",
},
custom_spear= {
	name= "Tombak rakitan",
	description= "Mata kaleng dikawatkan ke gagang pel. Belum pernah gagang pel dihormati seperti ini.",
},
racer_bat= {
	name= "Tongkat pembalap",
	description= "Tak ada yang tahu aturan permainannya di sini. Geng jalanan memang tak perlu aturan.",
},
mlp= {
	name= "Sekop parit",
	description= "Diasah di tiga sisi. Buku panduannya cuma menyebut menggali.",
},
iron_spear= {
	name= "Tombak babi hutan",
	description= "Palang lintangnya supaya babi hutan tak berjalan menyusuri gagang ke arahmu.",
},
shashka= {
	name= "Pedang Kosak",
	description= "Tujuh puluh tahun tergantung di permadani di atas sofa, dan masih bisa untuk bercukur.",
},
chitin_spear= {
	name= "Tombak kitin",
	description= "Rahang semut prajurit di gagang kayu ash. Masuknya lebih gampang daripada keluarnya.",
},
berdish= {
	name= "Kapak panjang",
	description= "Ditiru dari gambar buku pelajaran, ditempa dari per truk. Butuh ruang.",
},
steel_spear= {
	name= "Tombak baja",
	description= "Dua meter argumen yang disepuh. Menembus pintu mobil berikut orang di baliknya.",
},
shock_mace= {
	name= "Gada setrum",
	description= "Kapasitor trem di gagang titanium. Pegang di isolasi birunya.",
},
crossbow= {
	name= "Busur silang",
	description= "Papan, selembar kaleng, dan tali jemuran. Sunyi, dan itu besar artinya.",
},
crossbow2= {
	name= "Busur silang berburu",
	description= "Busurnya dari per mobil. Merobohkan rusa besar tanpa membangunkan hutan.",
},
crossbow3= {
	name= "Busur silang tempur",
	description= "Katrol, kabel baja, dan kerekan. Helm hanya memperlambat anak panahnya.",
},

-- Firearms
pm= {
	name= "Makarov",
	description= "Delapan peluru, dan bisa membuka botol. Tiap polisi kampung punya satu.",
},
nagant= {
	name= "Revolver Nagant",
	description= "Ia hidup lebih lama dari tsar, dari revolusi, dan sekarang dari semua orang.",
},
tt= {
	name= "Pistol TT",
	description= "Tanpa pengaman, dan tanpa rasa hormat pada jaket kapas.",
},
mauser= {
	name= "Mauser",
	description= "Pistol komisaris berpelat perak. Nama di situ sudah dua kali dikikir.",
},
aps= {
	name= "Stechkin",
	description= "Pistol yang mengira dirinya senapan mesin. Dua puluh peluru habis sekali napas.",
},
armorpiercer= {
	name= "Penembus zirah",
	description= "Peluru senapan dalam pistol. Pergelangan tanganmu lama-lama terbiasa; zirah tidak.",
},
homemade_rifle= {
	name= "Senapan pipa",
	description= "Dua pipa dan sebatang paku. Palingkan wajah saat menembak.",
},
izh= {
	name= "Senapan sebar IZh",
	description= "Satu laras, satu kesempatan. Dulu separuh pondok desa menyimpannya di balik pintu.",
},
izh_short= {
	name= "IZh laras pendek",
	description= "Tak berguna lagi untuk bebek. Sangat berguna untuk tangga rumah susun.",
},
toz= {
	name= "Senapan sebar TOZ",
	description= "Dua laras dengan ukiran burung berkik. Kado pensiun untuk seseorang.",
},
toz_short= {
	name= "TOZ laras pendek",
	description= "Muat di balik mantel dan mengosongkan ruangan.",
},
saiga= {
	name= "Saiga",
	description= "Senapan serbu yang dibesarkan dengan peluru sebar. Untuk pemburu yang terburu-buru.",
},
pepperbox= {
	name= "Pepperbox",
	description= "Empat laras dengan satu picu. Bersandarlah dulu pada sesuatu.",
},
homemade_gun= {
	name= "Pistol rakitan",
	description= "Pipa gepeng di sepotong papan. Berbahaya di kedua ujung, lebih-lebih yang depan.",
},
musket= {
	name= "Musket",
	description= "Diisi dari moncong, seperti tiga ratus tahun lalu. Kemajuan sudah kembali ke titik awal.",
},
custom_rifle= {
	name= "Senapan rakitan",
	description= "Gerendelnya dari pintu gudang. Melencengnya setelapak ke kiri, tapi selalu.",
},
mosin= {
	name= "Senapan Mosin",
	description= "Sembilan puluh sembilan tahun berdinas. Tak ada yang bisa rusak di dalamnya.",
},
mosin_short= {
	name= "Mosin laras pendek",
	description= "Semeter api, dan peluru entah di sebelah mana.",
},
mosin_sniper= {
	name= "Mosin runduk",
	description= "Laras pilihan, dan teropong yang mendekatkan masalah empat kali lipat.",
},
revolver_rifle= {
	name= "Senapan revolver",
	description= "Enam kamar dan laras panjang. Tangan kiri tetap di belakang silinder.",
},
svt= {
	name= "Senapan SVT",
	description= "Mengisi sendiri, dan merajuk kalau tak dibersihkan.",
},
svd= {
	name= "SVD",
	description= "Menyelesaikan pertengkaran dari delapan ratus meter, sebelum mulai.",
},
svu= {
	name= "SVU",
	description= "Pendek, senyap, dan tak pernah dibagikan. Rancangannya sudah siap; negerinya belum.",
},
pps= {
	name= "PPS",
	description= "Dicetak dari pelat tipis di kota yang terkepung. Ia kenal zaman seperti ini.",
},
ppsh= {
	name= "PPSh",
	description= "Drumnya semalaman diisi dan lima detik dikosongkan.",
},
custom_ar= {
	name= "Senapan serbu rakitan",
	description= "Per ranjang yang mengokangnya. Biasanya berhenti kalau picunya dilepas.",
},
aks74u= {
	name= "AKS-74U",
	description= "Dibuat untuk awak tank, dicintai polisi lalu lintas. Ributnya melebihi badannya.",
},
ak74_single= {
	name= "AK-74",
	description= "Di sekolah dulu kamu adu cepat membongkarnya. Akhirnya ada pelajaran yang terpakai.",
},
abakan= {
	name= "Abakan",
	description= "Senapan uji coba. Peluru kedua sudah keluar sebelum bahu mendengar yang pertama.",
},
custom_mg= {
	name= "Senapan mesin rakitan",
	description= "Separuhnya bekas sepeda. Bunyinya juga seperti sepeda.",
},
rpk74= {
	name= "RPK-74",
	description= "Kakak si senapan serbu: laras lebih panjang, dua kaki, dan nafsu makan.",
},
dp= {
	name= "Senapan mesin DP",
	description= "Piringan di atasnya berputar seperti piringan hitam. Lagunya cuma satu.",
},
pk= {
	name= "Senapan mesin PK",
	description= "Sabuk seratus peluru. Tembok bata hanya dihitung sebagai tirai.",
},
gshg= {
	name= "Senapan putar GShG",
	description= "Dicopot dari helikopter. Tak pernah direncanakan ada orang di belakangnya.",
},
flamethrower= {
	name= "Pelontar api",
	description= "Semprotan kebun berisi bensin. Perhatikan arah angin.",
},
rocket_launcher= {
	name= "Peluncur rakitan",
	description= "Pipa talang dengan tombol bel pintu. Tengok belakang sebelum memencet.",
},
rpg7= {
	name= "RPG-7",
	description= "Dibuat untuk tank. Tanknya habis, tapi ada beruang yang hampir sebesar itu.",
},

-- What is fired, thrown and set
crossbow_ammo= {
	name= "Anak panah",
	description= "Ranting, paku, dan bulu kaleng. Kalau mujur bisa dicabut dan dipakai lagi.",
},
homemade_gun_ammo= {
	name= "Peluru kertas",
	description= "Bola timbal dan sejumput mesiu, digulung dalam tajuk rencana.",
},
tt_ammo= {
	name= "Peluru pistol",
	description= "Hitung sebelumnya, bukan sesudahnya.",
},
ak74_ammo= {
	name= "Peluru senapan serbu",
	description= "Kecil, hijau, dan terburu-buru. Perginya bertiga-tiga.",
},
mosin_ammo= {
	name= "Peluru senapan",
	description= "Jangkauannya satu kilometer. Matamu tak sejauh itu.",
},
shotgun_ammo= {
	name= "Peluru sebar",
	description= "Gotri: satu jawaban untuk banyak pertanyaan.",
},
rpg7_ammo= {
	name= "Granat roket",
	description= "Bawa dengan moncong di atas, dan jangan jatuhkan ranselnya.",
},
shotgun_shell= {
	name= "Selongsong sebar",
	description= "Kartonnya bengkak. Pantat kuningannya masih bisa dipakai.",
},
mi24_ammo= {
	name= "Roket helikopter",
	description= "Tak ada lagi tempat menggantungnya. Mesiunya banyak.",
},
t72_ammo= {
	name= "Peluru tank",
	description= "Buka ulirnya pelan-pelan, dan jauh dari kemah.",
},
cocktail_molotov= {
	name= "Bom bensin",
	description= "Setengah liter bersumbat kain. Botolnya tak bisa ditukar kembali.",
},
gunpowder_grenade= {
	name= "Granat mesiu",
	description= "Sulut, lempar, dan jangan ada di situ.",
},
smoke_grenade= {
	name= "Granat asap",
	description= "Sendawa dan koran, tiap anak kampung tahu. Yang tak terlihat tak bisa dikenai.",
},
flash_grenade= {
	name= "Granat kejut",
	description= "Pejamkan mata dan buka mulut. Yang lain tak akan sempat.",
},
f_1= {
	name= "Granat F-1",
	description= "Pecahannya terbang lebih jauh dari lemparanmu. Cari tembok dulu.",
},
pumpkin_bomb= {
	name= "Bom labu",
	description= "Ia menyeringai karena tahu apa isinya.",
},
snowball= {
	name= "Bola salju",
	description= "Dipadatkan dengan tangan telanjang. Melanggar aturan kampung.",
},
icicle= {
	name= "Tombak es",
	description= "Dipetik dari atap, lurus dan tajam. Entah kenapa tak meleleh.",
},
snare= {
	name= "Jerat",
	description= "Simpul kawat dan sebatang pasak. Sisanya urusan remah roti.",
},
snare_work= {
	name= "Jerat (terpasang)",
	description= "Beri dia dua hari, dan jangan ditunggui.",
},
snare_done= {
	name= "Jerat (kena)",
	description= "Pasaknya bengkok dan rumputnya rebah. Semacam makan malam.",
},
steel_trap= {
	name= "Jebakan rahang",
	description= "Untuk jalan setapak hutan dan sepotong daging. Ingat di mana kamu menaruhnya.",
},
steel_trap_work= {
	name= "Jebakan rahang (terpasang)",
	description= "Di bawah daun, berbau daging. Kembalilah empat hari lagi.",
},
steel_trap_done= {
	name= "Jebakan rahang (kena)",
	description= "Rantainya melilit pohon. Apa pun itu, sudah berhenti menarik.",
},

-- The arms of the seasons
hunter_chain= {
	name= "Rantai pemburu",
	description= "Mata rantai berlapis perak dan sebuah kait. Yang suka jaga jarak akan ditarik mendekat.",
},
helsing= {
	name= "Busur silang Helsing",
	description= "Tiga anak panah sekali tarik. Popornya kayu aspen dan berbau bawang putih.",
},
execution_sword= {
	name= "Pedang algojo",
	description= "Ujungnya tak runcing. Pelanggannya memang jarang bergerak.",
},
reaper_scythe= {
	name= "Sabit Sang Maut",
	description= "Kalau dilempar, ia kembali. Kabarnya, pemiliknya juga.",
},
deadman_hand= {
	name= "Tangan orang mati",
	description= "Jangkauannya kelewat jauh dan ia tak suka melepas.",
},
forest_staff= {
	name= "Tongkat hutan",
	description= "Kelamaan disandari, ia berakar. Akar-akar menurutinya.",
},
hell_shotgun= {
	name= "Senapan neraka",
	description= "Masuknya peluru biasa. Keluarnya bau belerang.",
},
electrogun= {
	name= "Senapan listrik",
	description= "Seorang dokter membuatnya untuk membangkitkan orang mati. Bisa juga sebaliknya.",
},
polar_axe= {
	name= "Kapak kutub",
	description= "Terbang, bekerja, lalu kembali ke sarung tangan.",
},
icicle_thrower= {
	name= "Pelontar tombak es",
	description= "Es atap yang tak pernah dirontokkan pengurus rumah susun, kini melesat tiga ratus meter per detik.",
},
frost_fist= {
	name= "Tinju beku",
	description= "Sarung tangan dari es biru. Sekali jabat, perundingan membeku.",
},
frosthorn= {
	name= "Terompet beku",
	description= "Tiup, dan keluarlah badai salju. Jangan jilat corongnya.",
},
frost_staff= {
	name= "Tongkat beku",
	description= [["Hangat, Nak?" tanyanya, dan tak menunggu jawaban.]],
},
frost_thrower= {
	name= "Penyembur beku",
	description= "Isi perut kulkas bertali bahu. Menang perang bola salju lawan siapa pun di distrik ini.",
},
frost_launcher= {
	name= "Peluncur beku",
	description= "Di tempat jatuhnya tinggal gelanggang es, lengkap dengan patungnya.",
},
emba_machete= {
	name= "Parang Emba",
	description= "Dibagikan untuk membabat semak. Semak di sana membalas.",
},
emba_pp= {
	name= "Pistol mitraliur Emba",
	description= "Kedap spora, dan bisa direbus utuh.",
},
emba_scalpel= {
	name= "Skalpel Emba",
	description= "Untuk mengambil sampel dari yang belum memberi izin.",
},
emba_crossbow= {
	name= "Busur silang Emba",
	description= "Tiap anak panah dicelup racun gulma sambil keluar.",
},
emba_minigun= {
	name= "Minigun Emba",
	description= "Di daftar inventaris tercatat sebagai pemotong rumput.",
},
biothrower= {
	name= "Penyembur hayati",
	description= "Bekas semprotannya tak ditumbuhi apa-apa. Yang berjalan di situ pun tak ada.",
},
cyberglove= {
	name= "Sarung tangan siber",
	description= "Meremukkan bata, atau tangan yang diulurkan untuk bersalaman. Makannya baterai.",
},

-- Clothes and armour
tattered_clothes= {
	name= "Pakaian compang-camping",
	description= "Lebih banyak lubang daripada kain, tapi lubangnya milikmu.",
},
handmade_clothes= {
	name= "Pakaian buatan sendiri",
	description= "Semua jahitannya miring, semua jahitannya kuat.",
},
ordinary_clothes= {
	name= "Pakaian biasa",
	description= "Kemeja dan celana dari toserba. Bisa langsung berangkat kerja.",
},
military_vest= {
	name= "Rompi kantong",
	description= "Delapan kantong, dan selembar kaleng di balik masing-masing.",
},
military_clothes= {
	name= "Seragam",
	description= "Tentaranya bubar. Sakunya masih ada.",
},
military_clothes2= {
	name= "Seragam gunung",
	description= "Kanvas di lutut dan siku. Dijahit untuk orang yang mendaki di bawah tembakan.",
},
motorway_armor= {
	name= "Zirah pekerja jalan",
	description= "Tapak ban di atas rompi jingga. Masih tahan empat puluh ribu kilometer.",
},
racer_armor= {
	name= "Jaket kulit pembalap",
	description= "Dibuat untuk bertemu aspal di kecepatan seratus. Sesudah itu, serigala bukan apa-apa.",
},
military_armor= {
	name= "Rompi antipeluru",
	description= "Berat sampai tembakan pertama. Sesudah itu tak berbobot.",
},
military_armor2= {
	name= "Zirah serbu",
	description= "Pelat depan belakang, kerah, dan helm. Untuk yang masuk pintu paling dulu.",
},
leather_armor= {
	name= "Zirah kulit",
	description= "Lima lapis, direbus dalam lilin. Berderit, tapi menahan gigi.",
},
chitin_armor= {
	name= "Zirah kitin",
	description= "Dulu tumbuh di semut, dan di badanmu hampir sepas itu. Ringan, berdetak saat berjalan.",
},
iron_armor= {
	name= "Zirah besi",
	description= "Terbuat dari bak mandi dan kekeraskepalaan.",
},
steel_armor= {
	name= "Zirah baja",
	description= "Kesatria dari bengkel kolkhoz. Peluru meninggalkan noda kelabu di atasnya.",
},
combined_armor= {
	name= "Zirah komposit",
	description= "Keramik di atas kitin di atas kulit. Tiap lapis ada karena lapis sebelumnya pernah gagal.",
},
miner_armor= {
	name= "Zirah penyelamat tambang",
	description= "Rangka bertenaga untuk merayap di bawah atap runtuh. Ia menanggung dirinya sendiri dan sebagian bebanmu.",
},
tank_armor= {
	name= "Zirah awak tank",
	description= "Seluruh bagian tank yang sanggup diangkat satu orang.",
},
ozk= {
	name= "Baju pelindung tentara",
	description= "Jubah dan stoking karet. Menjelang petang masing-masing berisi seliter dirimu.",
},
hazmat_suit= {
	name= "Baju pelindung",
	description= "Panas, berisik, kuning, dan tak akan kamu sesali.",
},
science_armor= {
	name= "Baju peneliti",
	description= "Benang timbal di bawah kain putih. Pemiliknya dulu mendekati reaktor sambil mencatat.",
},
leshyi= {
	name= "Baju kamuflase",
	description= "Diamlah, dan kamu jadi semak. Anjing pun pernah tertipu.",
},
hunter_armor= {
	name= "Zirah pemburu",
	description= "Mantel panjang berkerah baja. Di kerahnya ada bekas gigi, sepasang-sepasang.",
},
invisibility_cloak= {
	name= "Jubah gaib",
	description= "Yang susah adalah menemukannya di pagi hari.",
},
demon_armor= {
	name= "Zirah iblis",
	description= "Di dalamnya selalu hangat. Sebaiknya jangan pikirkan siapa yang menyalakan apinya.",
},
polar_armor= {
	name= "Zirah kutub",
	description= "Bulu angsa, kulit berbulu, dan lapisan bilah kereta luncur. Diuji di stasiun es terapung.",
},
arctic_armor= {
	name= "Zirah arktik",
	description= "Kulit beruang putih di atas pelat. Kamu bisa tidur di gundukan salju dan kesiangan sampai musim semi.",
},
frost_armor= {
	name= "Zirah beku",
	description= "Es yang lupa cara meleleh. Berdenting bila dipukul.",
},
tactical_armor= {
	name= "Zirah taktis",
	description= "Dipakai penjaga Emba. Tanpa lencana, tanpa nama, tanpa sela untuk spora.",
},
chitin_head= {
	name= "Helm kitin",
	description= "Berdenting kalau diketuk dan tak pas di kepala siapa pun. Kitinnya masih bagus.",
},
chitin_hands= {
	name= "Sarung tangan kitin",
	description= "Dua-duanya untuk tangan kiri. Kitinnya masih bagus.",
},
chitin_legs= {
	name= "Pelindung kaki kitin",
	description= "Talinya sudah lapuk. Kitinnya masih bagus.",
},
chitin_boots= {
	name= "Sepatu kitin",
	description= "Kekecilan tiga nomor. Kitinnya masih bagus.",
},
steel_head= {
	name= "Helm baja",
	description= "Berdenting kalau diketuk dan tak pas di kepala siapa pun. Bajanya masih bagus.",
},
steel_hands= {
	name= "Sarung tangan baja",
	description= "Dua-duanya untuk tangan kiri. Bajanya masih bagus.",
},
steel_legs= {
	name= "Pelindung kaki baja",
	description= "Talinya sudah lapuk. Bajanya masih bagus.",
},
steel_boots= {
	name= "Sepatu baja",
	description= "Kekecilan tiga nomor. Bajanya masih bagus.",
},

-- Masks
winding_bandage= {
	name= "Kain penutup wajah",
	description= "Kain di hidung dan mulut. Menahan separuh debunya, separuh yang lebih besar.",
},
handmade_respirator= {
	name= "Respirator rakitan",
	description= "Arang tumbuk di antara dua lapis kain. Lebih baik dari lengan baju.",
},
respirator= {
	name= "Respirator",
	description= "Untuk tukang cat, penambang, dan sekarang semua orang.",
},
gas_mask= {
	name= "Masker gas rakitan",
	description= "Digunting dari ban dalam, dengan kaleng sebagai moncong. Filternya dilem selamanya.",
},
gasmask1= {
	name= "Masker gas GP-5",
	description= "Tersedia satu untuk tiap warga. Kebanyakan masih di petinya.",
},
gasmask_mm= {
	name= "Masker gas MM-1",
	description= "Ada selaput bicaranya, supaya kamu disalahpahami dengan lebih jelas.",
},
gasmask2= {
	name= "Masker gas GP-7",
	description= "Tali sebagai ganti kulit kepala karet. Rambutmu boleh kamu simpan.",
},
gasmask3= {
	name= "Masker gas PMG",
	description= "Lensanya rata, dibuat untuk membidik.",
},
gasmask4= {
	name= "Masker gas PMK",
	description= "Dilengkapi selang minum. Perancangnya menduga kamu akan lama di dalamnya.",
},
gasmask_iron= {
	name= "Masker gas besi",
	description= "Dua filter dan wajah berpaku keling. Leher pegal, paru-paru tidak.",
},
gasmask_oil= {
	name= "Masker gas perminyakan",
	description= "Dibuat untuk sumur yang terbakar. Semuanya berbau minyak tanah, dan tak ada bau lain.",
},
gasmask_sova= {
	name= "Masker burung hantu",
	description= "Lensa besar dan tanpa cap pabrik. Dibagikan kepada yang masuk terakhir.",
},
gasmask_electric= {
	name= "Masker listrik",
	description= "Jaring bermuatan menangkap debu, dan kipas bernapas untukmu. Pakainya baterai, bukan filter.",
},
nvd= {
	name= "Kacamata malam",
	description= "Malam menjadi hijau berbintik, dan matanya lebih banyak dari dugaanmu.",
},
plague_mask= {
	name= "Topeng dokter wabah",
	description= "Paruhnya untuk herba. Filter pas sekali di situ, seperti sudah diukur.",
},
demon_mask= {
	name= "Topeng iblis",
	description= "Katanya bubur kertas. Ia hangat, dan tersenyum saat kamu tidak.",
},
hw_mask_werewolf= {
	name= "Topeng manusia serigala",
	description= "Bulu asli dan gigi asli. Orang langsung menyerahkan permennya.",
},
beard= {
	name= "Janggut Kakek Salju",
	description= "Setengah kilo kapas dengan karet. Ternyata menyaring dengan baik.",
},

-- Bags
knapsack= {
	name= "Buntalan",
	description= "Karung, tali, dan sebuah kentang di tiap sudut tempat talinya diikatkan.",
},
bag1= {
	name= "Tas sekolah",
	description= "Dulu milik seorang murid. PR-nya masih di dalam.",
},
bag2= {
	name= "Karung tentara",
	description= "Tak berubah sejak zaman tsar. Yang kamu perlukan selalu di dasar.",
},
bag3= {
	name= "Ransel pendaki",
	description= "Muat satu kehidupan, kalau melipatnya benar.",
},
bag4= {
	name= "Ransel rangka",
	description= "Rangkanya bekas velbed. Kini pinggul yang memikul dan bahu cuma ikut.",
},
bag5= {
	name= "Ransel ekspedisi",
	description= "Pipa titanium dan seratus dua puluh liter. Dari belakang kamu tampak seperti lemari.",
},
monstrous_bag= {
	name= "Tas monster",
	description= "Muatannya kelewat banyak dan tiap hari ia minta daging. Hitung jarimu setelah merogoh.",
},

-- What is said of equipment that broke, ran out or was doubled
equipmentState= {
	wreck= "Dalam keadaan begini ia tak bisa bertempur. Suku cadang, alat, dan satu malam akan membereskannya.",
	artefact= "Kekuatannya belum pergi, hanya tak punya pegangan. Masih bisa dipulihkan.",
	armor= "Lebih banyak celah daripada pelindung. Layak disusun lagi.",
	torn= "Karetnya robek dan kacanya lepas. Perbaiki dulu, lalu cari filter.",
	filter= "Filternya mampat. Tanpa yang baru, ini cuma wajah karet.",
	tank= "Tangkinya berdentang kosong. Kalau diisi, ia akan semenyebalkan dulu.",
	flat= "Lampunya padam. Ia minta baterai baru.",
	pair= "Satu di tiap tangan: dua kali bunyinya, dua kali pelurunya, dan tak ada tangan sisa untuk menggaruk.",
	poisonBow= "Terisi anak panah beracun. Jangan menjilat jari.",
	poisonBolt= "Segores pun cukup. Berlaku juga untuk yang membawanya.",
	starved= "Ia tergeletak kempis dan menggeram. Setumpuk daging mentah akan mendamaikan kalian.",
	tester= "Cocok untuk semua mur di dunia. Seharusnya kamu tak menemukannya.",
},

-- What is done with it
events= {
	disassemble= "Bongkar",
	joinPair= "Pegang sepasang",
	partPair= "Pisahkan",
	sawOff= "Gergaji larasnya",
	loadPoisoned= "Isi panah beracun",
	loadPlain= "Isi panah biasa",
	changeFilter= "Ganti filter",
	changeBatteries= "Ganti baterai",
	fillTank= "Isi tangki",
	setTrap= "Pasang",
	liftTrap= "Angkat",
	emptyTrap= "Ambil tangkapan",
},
racer_bag= {
	name= "Tas pembalap",
	description= "Kulit merah, pas di punggung. Muatannya lebih sedikit dari ransel dan tak pernah memperlambatmu.",
},
}
