return {
-- Dishes
fried_meat= {
	name= "Daging goreng",
	description= "Luarnya hitam, dalamnya kelabu, dan tak ada lagi yang bergerak di situ.",
},
fried_rat= {
	name= "Sate tikus",
	description= "Tanpa ekor, bisa disangka puyuh.",
},
fried_snake= {
	name= "Ular bakar",
	description= "Seperti ayam, kalau ayam itu leher semua.",
},
fried_fish= {
	name= "Ikan bakar",
	description= "Makan pelan-pelan. Dokter yang bisa mencabut duri sudah tak ada.",
},
baked_potato= {
	name= "Kentang bakar",
	description= "Lempar dari tangan ke tangan, seperti di kemah pionir.",
},
roast_corn= {
	name= "Jagung bakar",
	description= "Ratu ladang, sedikit hangus.",
},
fried_mushroom= {
	name= "Jamur bakar",
	description= "Dua yang ditusuk, sesuap jadinya.",
},
baked_apple= {
	name= "Apel panggang",
	description= "Kulitnya pecah, asamnya pergi bersama uap.",
},
baked_pumpkin= {
	name= "Labu panggang",
	description= "Manis tanpa gula. Ia datang dengan mangkuknya sendiri.",
},
fried_larva= {
	name= "Serangga panggang",
	description= "Baunya seperti udang. Teruslah memikirkan udang.",
},
fried_mutant= {
	name= "Bistik mutan",
	description= "Baru berhenti berkedut setelah dibalik.",
},
flatbread= {
	name= "Roti pipih",
	description= "Tepung, air, dan batu panas. Dulu juga mulainya begini.",
},
shashlik= {
	name= "Shashlik",
	description= "Baunya memanggil semua dalam radius satu kilometer. Semua.",
},
boiled_egg= {
	name= "Telur rebus",
	description= "Kurangnya cuma kereta api dan garam dalam kotak korek.",
},
boiled_meat= {
	name= "Daging rebus",
	description= "Dua jam di panci, baru bisa dikunyah.",
},
cleaned_meat= {
	name= "Daging rebus dua kali",
	description= "Hampir semua radiasinya ikut terbuang bersama air pertama. Rasanya juga.",
},
buckwheat_porridge= {
	name= "Bubur soba",
	description= "Bungkus pancinya dengan jaket, nanti matang sendiri.",
},
boiled_rice= {
	name= "Nasi",
	description= "Segumpal, persis bentuk panci.",
},
boiled_pasta= {
	name= "Pasta rebus",
	description= "Kelabu, tebal, sekaliber peluru senapan.",
},
mashed_potato= {
	name= "Kentang tumbuk",
	description= "Lengkap dengan gelombang bekas sendok, seperti di kantin pabrik.",
},
milk_porridge= {
	name= "Bubur susu",
	description= "Di taman kanak-kanak kamu bersumpah tak akan menyentuhnya lagi. Jilat sendoknya.",
},
pumpkin_porridge= {
	name= "Bubur labu",
	description= "Satu-satunya di sekitar sini yang menyala tapi tak mencelakai.",
},
hominy= {
	name= "Mamaliga",
	description= "Bubur jagung, begitu kental sampai dipotong pakai benang.",
},
soldier_porridge= {
	name= "Bubur prajurit",
	description= "Soba dan daging kaleng. Sehabis ini ransel serasa dipikul orang lain.",
},
navy_pasta= {
	name= "Pasta angkatan laut",
	description= "Angkatan lautnya sudah tiada. Kemenangan mutlaknya tinggal yang ini.",
},
pelmeni= {
	name= "Pelmeni",
	description= "Sejam melipat, lima menit merebus, semenit makan.",
},
vareniki= {
	name= "Vareniki beri",
	description= "Gigit hati-hati: isinya suka menembak.",
},
aspic= {
	name= "Aspik daging",
	description= "Gemetar, dan cuma dia di sini yang mengakuinya.",
},
bone_broth= {
	name= "Kaldu tulang",
	description= "Untuk orang sakit, dan untuk yang tinggal tulang.",
},
nettle_soup= {
	name= "Sup jelatang",
	description= "Menyengatnya hanya waktu dipetik.",
},
mushroom_soup= {
	name= "Sup jamur",
	description= "Baunya seperti pondok kebun di bulan September.",
},
ukha= {
	name= "Ukha",
	description= "Sup ikan dengan bara dicelupkan ke dalamnya. Katanya mempertajam mata.",
},
noodle_soup= {
	name= "Sup mi",
	description= "Ibu membuatnya waktu kamu demam.",
},
shchi= {
	name= "Shchi",
	description= "Sup kol. Lebih enak di hari kedua, kalau hari itu datang.",
},
rassolnik= {
	name= "Rassolnik",
	description= "Sup acar: makan siang dan ampunan untuk semalam, dalam satu mangkuk.",
},
borscht= {
	name= "Borscht",
	description= "Sendok bisa berdiri tegak di dalamnya. Sehabis makan, kamu juga.",
},
kharcho= {
	name= "Kharcho",
	description= "Ladanya begitu banyak, rasanya ingin memukul orang.",
},
solyanka= {
	name= "Solyanka",
	description= "Semua isi ransel, dan semuanya kebetulan cocok.",
},
turtle_soup= {
	name= "Sup kura-kura",
	description= "Di karikatur, kaum kapitalis memakannya. Mereka tahu yang enak.",
},
fried_eggs= {
	name= "Telur mata sapi",
	description= "Akhirnya ada yang menatapmu ramah.",
},
omelette= {
	name= "Omelet",
	description= "Tinggi dan ringan, seperti di rumah sakit.",
},
cracklings= {
	name= "Kerupuk lemak",
	description= "Kriuknya cukup keras untuk membocorkan letak kemah.",
},
fried_potato= {
	name= "Kentang jamur",
	description= "Dimakan dari wajannya. Keraknya untuk yang pegang pisau.",
},
draniki= {
	name= "Draniki",
	description= "Kentang parut dengan sedikit buku jarimu.",
},
cutlet= {
	name= "Perkedel daging",
	description= "Dagingnya lebih banyak dari rotinya. Kantin mana pun tak akan percaya.",
},
fish_cutlet= {
	name= "Perkedel ikan",
	description= "Hari makan ikan. Berarti ini Kamis.",
},
bliny= {
	name= "Bliny",
	description= "Yang pertama menggumpal. Itu pun kamu makan.",
},
syrniki= {
	name= "Syrniki",
	description= "Sarapan hari Minggu, hari apa pun ini.",
},
cheburek= {
	name= "Cheburek",
	description= "Pegang tegak, kalau tidak, kuahnya lari ke lengan baju.",
},
vegetable_stew= {
	name= "Semur sayur",
	description= "Sebedeng kebun dalam satu wajan.",
},
salad= {
	name= "Salad musim semi",
	description= "Randa tapak, jelatang, dan seadanya dari kebun. Yang terbilas bukan cuma rasa lapar.",
},
sandwich= {
	name= "Roti isi",
	description= "Sisi sosisnya ke lidah. Lebih enak begitu.",
},
vinaigrette= {
	name= "Salad bit",
	description= "Semua di dalamnya sudah sewarna bit, jari juga.",
},
stuffed_cabbage= {
	name= "Gulungan kol",
	description= "Daging dan nasi, dibedong dan diikat benang. Benangnya jangan dimakan.",
},
pilaf= {
	name= "Pilaf",
	description= "Nasinya berderai. Jangan diaduk dan jangan memberi saran.",
},
shawarma= {
	name= "Shawarma",
	description= "Sekali ini kamu tahu persis siapa isinya.",
},
roast= {
	name= "Daging periuk",
	description= "Daging, kentang, dan jamur tiga jam di bawah satu tutup, lalu berdamai.",
},
stroganoff= {
	name= "Stroganoff",
	description= "Hidangan bangsawan. Sapinya cuma kiasan.",
},
stuffed_fish= {
	name= "Ikan pike isi",
	description= "Dikeluarkan dari kulitnya, lalu dimasukkan lagi setelah diperbaiki.",
},
hunter_feast= {
	name= "Panggang pemburu",
	description= "Paha dalam anggur, madu, dan kranberi. Kemarin ia punya rencana yang sama untukmu.",
},
mutant_goulash= {
	name= "Gulai tanah tandus",
	description= "Racun yang satu menetralkan yang lain. Takarannya ditemukan dengan ongkos tiga koki.",
},
pirozhki= {
	name= "Pirozhki kentang",
	description= "Lima kopek sebiji, minyaknya tembus tiga lapis koran.",
},
apple_pie= {
	name= "Kue apel",
	description= "Selalu jadi, juga saat yang lain gagal semua.",
},
kulebyaka= {
	name= "Kulebyaka",
	description= "Ikan, nasi, dan telur di bawah satu kulit. Makan malam lengkap yang muat di saku.",
},
pemmican= {
	name= "Pemmican",
	description= "Daging kering, lemak, dan beri, dipadatkan jadi bata. Lebih awet dari sepatumu.",
},
cake_napoleon= {
	name= "Kue Napoleon",
	description= "Dua belas lapis. Harus didiamkan semalam, dan ada yang harus menjaganya.",
},
olivier= {
	name= "Salad Olivier",
	description= "Dibuat sebaskom. Selama belum habis, Tahun Baru belum lewat.",
},
kulich= {
	name= "Kulich",
	description= "Roti Paskah, dipanggang di kaleng daging. Sungguh, ia telah bangkit.",
},

-- What can be eaten
bread= {
	name= "Roti",
	description= "Roti kemarin, tapi sungguhan. Baunya seperti zaman masih ada toko roti.",
},
crumbs= {
	name= "Roti kering",
	description= "Roti yang berhenti menjadi roti, dan karena itu selamat.",
},
cheese= {
	name= "Keju",
	description= "Sekeras sol sepatu dan seawet itu juga.",
},
egg= {
	name= "Telur",
	description= "Goyangkan dulu di dekat telinga.",
},
stewed_meat= {
	name= "Daging kaleng",
	description= "Sapi, mutu satu, umur empat puluh tahun. Ia baik-baik saja.",
},
beef_can= {
	name= "Kornet",
	description= "Sapi di labelnya masih tersenyum.",
},
porridge_can= {
	name= "Bubur kaleng",
	description= "Jelai dengan kenangan akan daging.",
},
fish_can= {
	name= "Ikan sprat",
	description= "Berbaris rapi, kepala searah, seperti barak di malam hari.",
},
condensed_milk= {
	name= "Susu kental",
	description= "Dua lubang di tutupnya, dan umurmu kembali tujuh tahun.",
},
jam= {
	name= "Selai",
	description= "Nenek entah siapa menulis labelnya dengan tangan.",
},
marinated_vegetable= {
	name= "Acar",
	description= "Airnya sama berharganya dengan mentimunnya.",
},
pickled_mushroom= {
	name= "Jamur asin",
	description= "Ditindih papan, ditindih batu, di bawah daun kismis.",
},
honey= {
	name= "Madu",
	description= "Tak pernah basi. Yang susah cuma mengambilnya.",
},
army_ration= {
	name= "Ransum tentara",
	description= "Biskuit, sekaleng daging, dan dua potong gula. Disiapkan persis untuk hari seperti ini.",
},
chocolate= {
	name= "Cokelat",
	description= "Memutih karena umur, tapi tetap yang terbaik yang bisa dibeli.",
},
sweets= {
	name= "Permen",
	description= "Bungkusnya berkeresek seperti sebelum perang.",
},
pryanik= {
	name= "Kue jahe",
	description= "Bisa dimakan, bisa juga untuk memaku.",
},
candy_cane= {
	name= "Permen tongkat",
	description= "Isap sampai runcing, maka ia terhitung senjata.",
},
sausage= {
	name= "Sosis",
	description= "Jangan tanya itu dulu siapa.",
},
salo= {
	name= "Lemak babi",
	description= "Satu iris cukup untuk sehari berjalan. Kalau diasap, sehari setengah.",
},
smoked_salo= {
	name= "Lemak asap",
	description= "Cokelat seperti pelana, dan seisi ransel ikut baunya.",
},
salted_meat= {
	name= "Daging asin",
	description= "Awet berbulan-bulan. Hausnya berjam-jam.",
},
salted_fish= {
	name= "Ikan asin",
	description= "Paling enak kalau ada minumnya.",
},
smoked_meat= {
	name= "Daging asap",
	description= "Empat jam dalam asap alder. Lalat sudah tak berminat.",
},
smoked_fish= {
	name= "Ikan asap",
	description= "Keemasan, berminyak, dan minta dialasi koran.",
},
dryMeat= {
	name= "Dendeng",
	description= "Selembar cukup untuk lima kilometer mengunyah.",
},
dryFish= {
	name= "Ikan kering",
	description= "Ketukkan dulu ke tumit sepatu. Kurangnya cuma bir.",
},
dried_fruit= {
	name= "Apel kering",
	description= "Musim panas di seutas benang.",
},
potato= {
	name= "Kentang",
	description= "Dulu disebut roti kedua. Belakangan ini yang pertama.",
},
vegetable= {
	name= "Sayuran",
	description= "Wortel, bit, bawang: apa saja yang meliar di kebun orang.",
},
corn= {
	name= "Jagung",
	description= "Dulu ditanam sampai Lingkar Arktik, dan di sana-sini ia betah.",
},
apple= {
	name= "Apel",
	description= "Ada ulatnya itu pertanda baik: ulatnya hidup.",
},
mandarin= {
	name= "Jeruk mandarin",
	description= "Robek kulitnya, dan sesaat kamu kembali ke tanggal tiga puluh satu Desember.",
},
pumpkin= {
	name= "Labu",
	description= "Ia tumbuh di tumpukan kompos selagi yang lain sekarat.",
},
easter_fruit= {
	name= "Buah Paskah",
	description= "Tumbuh sudah berwarna. Ahli botani mati semua, jadi tak ada yang protes.",
},
tough_meat= {
	name= "Daging alot",
	description= "Rebus lama. Lalu rebus lagi.",
},
fresh_meat= {
	name= "Daging segar",
	description= "Masih hangat. Dalam tiga hari ia butuh api atau garam.",
},
fat_meat= {
	name= "Daging berlemak",
	description= "Ada yang makannya enak. Sebaiknya jangan tanya makan apa.",
},
chopmeat= {
	name= "Daging cincang",
	description= "Tikus, ular, atau babi hutan: setelah dicincang, semua setara.",
},
rat_meat= {
	name= "Daging tikus",
	description= "Kecil, alot, berlimpah.",
},
snake_meat= {
	name= "Daging ular",
	description= "Putih, bersih, dan nyaris rusuk semua.",
},
insect_meat= {
	name= "Daging serangga",
	description= "Agar-agar pucat dari kaki setebal lenganmu.",
},
infected_meat= {
	name= "Daging tercemar",
	description= "Agak menyala. Anggap itu peringatan.",
},
mutant_meat= {
	name= "Daging mutan",
	description= "Seratnya ke tiga arah, dan semuanya salah.",
},
fresh_fish= {
	name= "Ikan segar",
	description= "Insang merah, mata bening, dan jumlahnya cuma dua.",
},
rotten_meat= {
	name= "Daging busuk",
	description= "Kamu menyimpannya untuk masa sulit. Bagi lalat, masa itu datang lebih dulu.",
},
rotten_food= {
	name= "Makanan busuk",
	description= "Di balik bulu hijau itu, susah menebak dulunya apa.",
},
buckwheat= {
	name= "Soba",
	description= "Mata uang utama di setiap pengepungan.",
},
rice= {
	name= "Beras",
	description= "Sebutir untuk tiap hari sejak saat itu.",
},
pasta= {
	name= "Pasta",
	description= "Tak mau lunak tanpa air mendidih.",
},
wheat= {
	name= "Gandum",
	description= "Ia menyemai diri sendiri, untuk kolkhoz yang tak pernah datang memanen.",
},
flour= {
	name= "Tepung",
	description= "Kutunya boleh diayak, boleh juga tidak.",
},
sugar= {
	name= "Gula",
	description= "Untuk teh, untuk selai, untuk arak.",
},
salt= {
	name= "Garam",
	description= "Daging tahan tiga hari, yang diasinkan semusim dingin.",
},
spice= {
	name= "Bumbu",
	description= "Lada dan daun salam. Dengan itu apa pun terasa seperti makanan.",
},
fat= {
	name= "Lemak",
	description= "Untuk wajan, sabun, sepatu, dan tangan pecah-pecah.",
},
tea= {
	name= "Daun teh",
	description= "Dari bungkus bergambar gajah. Cukup tiga kali seduh, asal tak gengsi.",
},
coffee= {
	name= "Kopi",
	description= "Separuhnya chicory. Separuh lagi manjur.",
},

-- What can be drunk
polluted_water= {
	name= "Air kotor",
	description= "Diterawang ke cahaya, ia menatap balik. Rebuslah.",
},
bottled_water= {
	name= "Air bersih",
	description= "Jernih, tanpa rasa, tak ternilai.",
},
ice= {
	name= "Es",
	description= "Air yang tak perlu botol, hanya perlu api.",
},
milk= {
	name= "Susu",
	description= "Tahan seminggu.",
},
kompot= {
	name= "Kompot",
	description= "Buah kering di dasar, masa kecil di atasnya.",
},
mors= {
	name= "Jus kranberi",
	description= "Asamnya membuat radiasi pun angkat kaki.",
},
kvass= {
	name= "Kvass",
	description= "Gelas kecil tiga kopek, gelas besar enam.",
},
pepsicola= {
	name= "Kola",
	description= "Sodanya habis, hangat, dan tetap luar biasa.",
},
energy_drink= {
	name= "Minuman energi",
	description= "Rasanya seperti baterai, kerjanya juga.",
},
energy_drink_ny= {
	name= "Bensin Kereta Salju",
	description= "Rasa daun cemara dan mandarin. Begini rupanya cara Kakek Salju mampir ke semua orang dalam semalam.",
},
herbal_tea= {
	name= "Teh herba",
	description= "Jerami diseduh, tapi lecet lebih cepat menutup.",
},
tea_cup= {
	name= "Teh manis",
	description= "Teh dulu, masalah kemudian.",
},
coffee_cup= {
	name= "Kopi panas",
	description= "Diseduh di kaleng, diminum dengan kelingking terangkat.",
},
chifir= {
	name= "Chifir",
	description= "Sebungkus teh untuk satu cangkir. Dua teguk, lalu edarkan.",
},
cocoa= {
	name= "Cokelat panas",
	description= "Dengan selaput di atasnya, momok setiap taman kanak-kanak.",
},
sbiten= {
	name= "Sbiten",
	description= "Madu dan lada dalam air mendidih. Hangatnya sampai ke bebat kaki.",
},
mulled_wine= {
	name= "Anggur rempah",
	description= "Nasib terbaik bagi anggur yang buruk.",
},
vodka= {
	name= "Vodka",
	description= "Untuk luka, untuk kawan, untuk barter.",
},
moonshine= {
	name= "Arak",
	description= "Keruh, disumbat tongkol jagung. Nyalanya biru, dan kamu ikut menyala.",
},
mixed_alcohol= {
	name= "Alkohol encer",
	description= "Alkohol dituang ke air, jangan pernah sebaliknya. Botolnya menghangat di tangan.",
},
apple_brandy= {
	name= "Brendi apel",
	description= "Orang Prancis punya nama untuknya. Di sini orang cuma mengembuskan napas.",
},
aquavit= {
	name= "Akuavit",
	description= "Alkohol kentang dengan herba. Belum ada kuman yang keluar hidup-hidup.",
},
champagne= {
	name= "Sampanye",
	description= "Buatan Soviet, setengah manis. Ada yang menyimpannya untuk Tahun Baru.",
},
wine= {
	name= "Anggur",
	description= "Tahun yang bagus. Dulu ada tahun-tahun bagus.",
},
apple_wine= {
	name= "Anggur apel",
	description= "Muda, keruh, tajam. Lupakan di ruang bawah tanah, kelak ia berterima kasih.",
},
whiskey= {
	name= "Wiski",
	description= "Sejauh ini baru arak yang pernah melihat kayu ek. Sisanya urusan waktu.",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "Perban",
	description= "Kain bersih, dililit kencang. Separuh ilmu kedokteran.",
},
dirty_bint= {
	name= "Perban kain bekas",
	description= "Darahnya berhenti. Apa yang baru dimulai, kelihatan sehari dua hari lagi.",
},
herb_bint= {
	name= "Perban herba",
	description= "Daun sendok dan lumut di bawah perban. Dulu manjur di lutut, di sini pun manjur.",
},
ointment= {
	name= "Salep luka",
	description= "Baunya ter dan ikan. Luka menutup demi menghindarinya.",
},
alcohol= {
	name= "Alkohol",
	description= "Membasmi kuman di mana saja, termasuk di manusia.",
},
soap= {
	name= "Sabun",
	description= "Cuci tanganmu. Ini menyelamatkan lebih banyak nyawa daripada perban.",
},
potion_heal= {
	name= "Ramuan pemulih",
	description= "Hijau, pahit, banyak ampasnya. Nenek pasti setuju.",
},
potion_stomach= {
	name= "Jamu perut",
	description= "Sepuluh menit lebih parah, lalu selesai.",
},
potion_energy= {
	name= "Jamu kuat",
	description= "Jelatang dan leunca racun. Mata terbuka, lalu lama tak mau menutup.",
},
potion_radiation= {
	name= "Ramuan pembersih",
	description= "Radiasi dikeluarkan lewat jalan terpendek. Jangan jauh-jauh dari semak.",
},
potion_rage= {
	name= "Tingtur jamur merah",
	description= [[Labelnya bilang "untuk obat gosok". Belum pernah ada yang menggosokkannya.]],
},
potion_eye= {
	name= "Tetes leunca racun",
	description= "Pupil melebar sebesar kopek, dan dunia mendekat selangkah.",
},
activated_carbon= {
	name= "Arang aktif",
	description= "Hitam, kering, dan berpihak pada perutmu.",
},
medicine1= {
	name= "Streptosid",
	description= "Telan, atau tumbuk dan taburkan ke luka. Petunjuknya membolehkan keduanya.",
},
medicine6= {
	name= "Pereda nyeri",
	description= "Lukanya tetap ada. Hanya berhenti mengajakmu bicara.",
},
medicine7= {
	name= "Tetes antibakteri",
	description= "Pahit. Begitulah tandanya manjur.",
},
penicillin= {
	name= "Penisilin",
	description= "Kapang melawan maut.",
},
vitamins= {
	name= "Vitamin",
	description= "Kuning, luarnya manis, dalamnya asam. Sehari satu, bukan setoples.",
},
medicine9= {
	name= "Pelindung radiasi",
	description= "Dari kotak pertahanan sipil warna jingga, lubang nomor empat. Diminum sebelumnya, bukan sesudahnya.",
},
medicine3= {
	name= "Dekorporan",
	description= "Suntikan pengikat isotop dalam darah. Mulutmu berasa logam sampai malam.",
},
antirad= {
	name= "Antirad",
	description= "Radiasinya dibawa pergi, sakit kepalanya ditinggal.",
},
medicine4= {
	name= "Metokoin",
	description= "Dibagikan kepada penjaga dan pilot, dengan tanda tangan.",
},
medicine8= {
	name= "Ampul tanpa label",
},
detox= {
	name= "Infus detoks",
	description= "Sejam di bawah botol infus, dan kamu tak berutang pada kebiasaan mana pun.",
},
medicine_kit= {
	name= "Kotak P3K",
	description= "Palang merah yang masih menepati janji.",
},
surgeon_kit= {
	name= "Perlengkapan bedah",
	description= "Semua bawaan ahli bedah, tanpa ahli bedahnya. Gigit sabuknya.",
},
injector_green= {
	name= "Injektor hijau",
	description= "Tembus celana, langsung ke paha. Daging merapat dengan derak halus.",
},
injector_blue= {
	name= "Injektor biru",
	description= "Tidur semalam dalam dua sentimeter kubik, tanpa mimpinya.",
},
injector_purple= {
	name= "Injektor ungu",
	description= "Nomor produksinya dikerok. Khasiatnya begitu bagus, lebih baik tak tahu.",
},
medicine999= {
	name= "Obat 999",
	description= "Membetulkan semua yang rusak pada manusia. Persediaannya pas untuk Politbiro.",
},
medicine1000= {
	name= "Obat 1000",
	description= "Puncak kedokteran Soviet: semanjur Obat 999, ditambah jantung sekuat kosmonaut.",
},
steroids= {
	name= "Steroid",
	description= "Dari gudang tim angkat besi. Medalinya asli.",
},
fairy_dust= {
	name= "Debu peri",
	description= "Bubuk jamur yang bersinar dalam gelap. Jumputan pertama selalu gratis.",
},
roll_up= {
	name= "Lintingan",
	description= "Tembakau kebun, dilinting dalam tajuk rencana koran.",
},
belomor= {
	name= "Belomor",
	description= "Cukup keras untuk mengusir nyamuk dan atasan.",
},
sigaretes= {
	name= "Rokok",
	description= "Sebatang untukmu, sebatang untuk membuka obrolan.",
},
cigar= {
	name= "Cerutu",
	description= "Untuk hari ketika semuanya beres.",
},

-- Herbs, berries and mushrooms
strawberry= {
	name= "Stroberi",
	description= "Kecil, manis, berpasir. Separuhnya tak pernah sampai ke keranjang.",
},
cranberry= {
	name= "Kranberi",
	description= "Asamnya bisa membangunkan orang mati. Mengusir radiasi.",
},
mushroom= {
	name= "Jamur",
	description= "Mungkin bisa dimakan.",
},
amanita= {
	name= "Jamur merah",
	description= "Satu-satunya di hutan yang jujur memperingatkan.",
},
mushroom6= {
	name= "Jamur lentera",
	description= "Bisa untuk membaca. Tumbuhnya di tempat pencacah Geiger berderak.",
},
fleawort= {
	name= "Daun sendok",
	description= "Ludahi, tempelkan. Obat pertama dalam hidup setiap orang.",
},
nettle= {
	name= "Jelatang",
	description= "Penghuni pertama rumah kosong. Bagus untuk sup dan untuk benang.",
},
dandelion= {
	name= "Randa tapak",
	description= "Musim semi itu ia menembus aspal seakan tak terjadi apa-apa.",
},
nightshade= {
	name= "Leunca racun",
	description= "Lima butir membuatmu melek. Lima belas sebaliknya.",
},
moss= {
	name= "Lumut rawa",
	description= "Menyerap darah lebih baik dari kapas, dan luka di bawahnya tak bernanah.",
},
tobacco= {
	name= "Tembakau",
	description= "Meliar di belakang gudang orang, dan makin galak karenanya.",
},
teethgrass= {
	name= "Rumput gigi",
	description= "Petik dari belakang. Getahnya membuat kebas apa pun yang digigitnya.",
},
blood_mold= {
	name= "Kapang darah",
	description= "Merah, hangat disentuh, dan maut bagi kuman lain.",
},
lymph= {
	name= "Getah bening mutan",
	description= "Berkat ini luka makhluk itu menutup di depan matamu. Masih menggelegak.",
},

-- Carcasses and the dead
rat_corpse= {
	name= "Bangkai tikus",
	description= "Sebesar kucing. Kucing habis duluan.",
},
rad_rat_corpse= {
	name= "Bangkai tikus teradiasi",
	description= "Botak, melepuh, dan hangatnya kelewat lama.",
},
rat_mutant_corpse= {
	name= "Bangkai tikus mutan",
	description= "Ekornya dua, dan gigi baris kedua mulai tumbuh.",
},
snake_corpse= {
	name= "Bangkai ular",
	description= "Buang dulu kepalanya. Tanpa badan pun ia masih ingat cara menggigit.",
},
hedgehog_corpse= {
	name= "Bangkai landak",
	description= "Tak ada apel di punggungnya. Buku cerita bohong.",
},
toad_corpse= {
	name= "Bangkai katak",
	description= "Sebesar ember. Dicium pun tak berubah apa-apa.",
},
turtle_corpse= {
	name= "Bangkai kura-kura",
	description= "Datang lengkap dengan pancinya.",
},
eagle_corpse= {
	name= "Bangkai elang",
	description= "Kepalanya cuma satu, jadi bukan dari lambang negara.",
},
fish_corpse= {
	name= "Ikan raksasa",
	description= "Sekali ini tanganmu memang kurang panjang untuk menunjukkan ukurannya.",
},
dog_corpse= {
	name= "Bangkai anjing",
	description= "Kalungnya tertanam di leher. Di kepingnya tertulis Druzhok.",
},
wolf_hungry_corpse= {
	name= "Bangkai serigala kurus",
	description= "Kulit dan rusuk. Kamu ide terakhirnya.",
},
wolf_corpse= {
	name= "Bangkai serigala",
	description= "Kakinya yang memberinya makan, sampai hari ini.",
},
rad_wolf_corpse= {
	name= "Bangkai serigala teradiasi",
	description= "Bulunya lepas segenggam-segenggam. Kerjakan sambil membelakangi angin.",
},
wolf_mutant_corpse= {
	name= "Bangkai serigala mutan",
	description= "Besar sekali giginya. Dan banyak sekali matanya.",
},
lynx_corpse= {
	name= "Bangkai lynx",
	description= "Di telinganya jumbai, di cakarnya lengan bajumu.",
},
lynx_rabid_corpse= {
	name= "Bangkai lynx gila",
	description= "Busa di rahangnya belum kering. Awas jangan sampai teriris.",
},
rad_lynx_corpse= {
	name= "Bangkai lynx teradiasi",
	description= "Matanya masih menyala, padahal tak ada cahaya untuk dipantulkan.",
},
lynx_mutant_corpse= {
	name= "Bangkai lynx mutan",
	description= "Sendinya menekuk dua arah. Pantas lompatannya begitu.",
},
boar_corpse= {
	name= "Bangkai babi hutan",
	description= "Makan malam sepekan yang wataknya buruk.",
},
boar_fat_corpse= {
	name= "Bangkai babi hutan gemuk",
	description= "Ladang sekolkhoz dimilikinya sendirian.",
},
rad_boar_corpse= {
	name= "Bangkai babi hutan teradiasi",
	description= "Ia mengais persis di tempat yang dilarang rambu.",
},
boar_mutant_corpse= {
	name= "Bangkai babi hutan mutan",
	description= "Taringnya tumbuh juga di tempat yang tak bisa menyeruduk apa-apa.",
},
bear_wounded_corpse= {
	name= "Bangkai beruang terluka",
	description= "Ada yang memulai pekerjaan ini. Pelurunya di sini, orangnya tidak.",
},
bear_corpse= {
	name= "Bangkai beruang",
	description= "Nah, sekarang kulitnya boleh dibagi.",
},
rad_bear_corpse= {
	name= "Bangkai beruang teradiasi",
	description= "Ia melewatkan musim dingin di tempat hangat. Tempat itu saluran buangan reaktor.",
},
bear_mutant_corpse= {
	name= "Bangkai beruang mutan",
	description= "Jantungnya ketemu di percobaan ketiga. Itu jantung kedua.",
},
bear_mutant_strong_corpse= {
	name= "Bangkai beruang raksasa",
	description= "Dari jauh kamu sangka tumpukan jerami. Lalu tumpukan itu berdiri.",
},
cockroach_corpse= {
	name= "Bangkai kecoak",
	description= "Katanya mereka akan hidup lebih lama dari kita semua. Yang ini tidak.",
},
cockroach_m_corpse= {
	name= "Bangkai kecoak mutan",
	description= "Belum pernah ada pabrik membuat sandal seukuran ini.",
},
centipede_corpse= {
	name= "Bangkai kelabang",
	description= "Bagian depannya mati. Kabarnya masih dalam perjalanan ke bagian belakang.",
},
scorpion_corpse= {
	name= "Bangkai kalajengking",
	description= "Mulai dari ekor, dan jangan membungkuk di atasnya.",
},
spider_corpse= {
	name= "Bangkai laba-laba",
	description= "Kakinya terlipat seperti payung. Di dalamnya ada segulung benang.",
},
ant_worker_corpse= {
	name= "Bangkai semut pekerja",
	description= "Ia memenuhi target sampai titik terakhir.",
},
ant_soldier_corpse= {
	name= "Bangkai semut prajurit",
	description= "Rahangnya harus dibuka dengan pisau.",
},
ant_hunter_corpse= {
	name= "Bangkai semut pemburu",
	description= "Rumput berasap di tempat ia menetes. Selamatkan kelenjarnya.",
},
ant_guard_corpse= {
	name= "Bangkai semut penjaga",
	description= "Kepalanya dulu pintu sarang.",
},
ant_officer_corpse= {
	name= "Bangkai semut perwira",
	description= "Ada setrip di cangkangnya. Tiga, seperti sersan.",
},
wasp_corpse= {
	name= "Bangkai tawon",
	description= "Pinggang balerina, sengat penusuk sepatu.",
},
hornet_corpse= {
	name= "Bangkai tabuhan",
	description= "Waktu dengungnya terdengar, kamu menoleh mencari sepeda motor.",
},
bee_worker_corpse= {
	name= "Bangkai lebah pekerja",
	description= "Serbuk sari berkilo-kilo di kakinya. Jelas bukan jenis lebah yang benar.",
},
bee_soldier_corpse= {
	name= "Bangkai lebah prajurit",
	description= "Jenis ini bisa menyengat dua kali. Itu pun sudah ia lakukan.",
},
bee_guard_corpse= {
	name= "Bangkai lebah penjaga",
	description= "Ia tak pernah meninggalkan pos, sampai sekarang pun.",
},
bee_mother_corpse= {
	name= "Bangkai induk lebah",
	description= "Lunak, berat, dan lengket oleh madu sampai ke mata.",
},
bee_queen_corpse= {
	name= "Bangkai ratu lebah",
	description= "Monarki kembali tumbang. Kepalanya laku mahal.",
},
corpse_mad_man= {
	name= "Mayat orang gila",
	description= "Wajahnya akhirnya tenang. Di sakunya ada yang ia anggap berharga.",
},
corpse_mad_man2= {
	name= "Mayat tukang pukul",
	description= "Dulu dia anak seseorang, besar dan pendiam. Itu pun dia lupa.",
},
corpse_bandit9= {
	name= "Mayat penembak granat",
	description= "Tabung di bahu menjadikannya bos. Makan dan rokoknya pun kelas bos.",
},

-- The homestead
water_filter= {
	name= "Penyaring air",
	description= "Pompa pendaki dengan saringan keramik. Lima puluh liter, tanpa asap yang membocorkan keberadaanmu.",
},
water_filter2= {
	name= "Penyaring air tentara",
	description= "Dibuat untuk memberi minum satu peleton dari kubangan bom.",
},
handmade_filter= {
	name= "Penyaring rakitan",
	description= "Arang, pasir, dan kain dalam kaleng. Menetesnya lambat, tapi bersih.",
},
still= {
	name= "Alat suling",
	description= "Kaleng susu dan pipa tembaga melingkar. Dulu ganjarannya dua tahun penjara, dan harta disita.",
},
bait_dough= {
	name= "Umpan adonan",
	description= "Ikan kecil suka. Di hari kedua, pemancingnya juga.",
},
bait_worm= {
	name= "Cacing",
	description= "Ia melewati semua ini tanpa menyadarinya.",
},
bait_maggot= {
	name= "Belatung",
	description= "Di musim dingin, yang berpengalaman menghangatkannya di balik pipi.",
},
bait_meat= {
	name= "Umpan daging",
	description= "Untuk ikan yang bergigi.",
},
bait_honey= {
	name= "Umpan madu",
	description= "Jagung, madu, dan satu rahasia. Seisi sungai datang menengok.",
},
drying_rack= {
	name= "Rak jemur",
	description= "Galah dan tali. Sisanya urusan matahari dan angin, tanpa minta upah.",
},
barrel= {
	name= "Tong",
	description= "Kayu ek, dan masih bau kol. Yang manis, kalau ditinggal di dalamnya, jadi riang.",
},

-- What recipes ask for, when several things will do
any_water= "Air apa saja",
berry_tag= "Buah beri",
grain_tag= "Biji-bijian",
wine_tag= "Anggur apa saja",
water_filter_tag= "Penyaring air",

-- The same for every crop and every rack
homestead= {
	seed= "Sepilin koran berisi makan malam bulan depan. Tinggal rumah kaca dan air.",
	growing= "Kacanya berembun, dan sesuatu yang hijau bersandar dari dalam.",
	ripe= "Ia tumbuh, meski segalanya melarang. Bawa karung.",
	drying= "Berputar-putar ditiup angin. Gagak-gagak sudah duduk di kursi penonton.",
	dried= "Kering, keras, dan ringan. Waktunya diturunkan.",
},
events= {
	drinkUp= "Minum",
	smokeOne= "Merokok",
	inject= "Suntik",
	wash= "Basuh debu",
	filterWater= "Saring",
	butcher= "Potong-potong",
	searchBody= "Geledah",
	hangMeat= "Jemur daging",
	hangFish= "Jemur ikan",
	takeRackDown= "Bongkar",
	breakBarrel= "Belah jadi kayu bakar",
	pourOff= "Tuang ke botol",
	distil= "Suling",
	spoiled= "Membusuk",
	ripened= "Siap",
	harvest= "Panen",
},
}
