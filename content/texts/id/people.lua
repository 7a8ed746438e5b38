return {
-- Settlements and their people
npc= {
	default= {
		name= {"Pedagang", "Perajin"},
		episode= {
			[1001]= "Gerbang berderit dan membiarkanmu masuk. Asap, anjing, tatapan orang asing. Di sini ada kehidupan.",
			[1002]= [["Lihat, pilih, tukar. Jangan pegang-pegang."]],
			[1003]= [["Bahan darimu, tangan dariku. Mau bikin apa?"]],
			[1004]= "Mereka membeli:",
			[1005]= "Mereka membuat:",
			[1006]= [["Mau apa?"]],
		},
		choice= {
			[1001]= "Lihat-lihat dan bicara dengan warga",
			[1002]= "Temui tetua",
			[1003]= "Temui pedagang",
			[1004]= "Minta tumpangan tidur",
			[1005]= "Pergi",
			[1006]= [["Sampai jumpa."]],
		},
	},
	ignat= {
		name= "Ignat",
		choice= {
			[5]= [["Mau apa?"]],
		},
	},
},
findPerson= "Mau menemui siapa?",
nurse= "Mantri",
conductor= "Kondektur",
buyer= "Pengepul",
workshop= "Bengkel",
baseQuests= "Pekerjaan",
wheelOfFortune= "Roda Keberuntungan",
renewalBase= "Kiriman baru",
renewalBaseConfirm= "Suruh gerobaknya lebih cepat? Barang dan pesanan langsung diperbarui.",
baseUpdateNeedInternet= "Tak ada kiriman selama tak ada koneksi.",
not_enough_reputation= "Di sini kamu hampir tak dikenal.",
outsider= "Orang luar",
newbie= "Pendatang",
friend= "Orang kita",
respected= "Disegani",
authority= "Panutan",
legend= "Legenda",

-- The bar
barman_text= [["Ada pekerjaan yang tak mau beres sendiri. Silakan pilih."]],
renewalQuest= "Papan penuh dalam",
allQuestAvailable= "Papannya penuh",
haveToMuchQuests= "Selesaikan dulu yang sudah kamu sanggupi.",
needDecorateSpruce= "Hias pohonnya dulu.",
needLevel= "Perlu level",

-- Trade, workshop, medic and train
production= "Buat",
ubgrade= "Tingkatkan",
research= "Teliti",
researchProgress= "Penelitian",
needWorkshopLevel= "Perlu bengkel level <num>",
restoreHealth= "Tambal lukaku",
removeRadiation= "Bilas radiasi",
healAllDiseas= "Obati semuanya",
route= "Rute",
cargo= "Muatan",
letsGo= "Berangkat",
baseBid= "Taruhan",
baseWin= "Hadiah",
wheelGirl= {
	idle= {
		"Putar saja, Sayang. Roda tak peduli kamu siapa.",
		"Dewi Fortuna hari ini tidak mabuk. Jarang-jarang.",
		"Tutup botol tak beranak di saku.",
		"Berdiri saja dulu, pikir. Atau jangan, lebih seru.",
	},
	spin= {"Nah, berputarlah!", "Jangan bernapas.", "Tunggu..."},
	win1= {
		"Impas. Anggap saja menang.",
		"Gampang datang, gampang tinggal.",
		"Rodanya ingat kamu.",
		"Tak ada yang menang, tak ada yang nangis.",
	},
	win2= {
		"Dobel! Cukup buat makan malam.",
		"Lumayan untuk permulaan.",
		"Tuh kan, apa kubilang.",
		"Ambil selagi hangat.",
	},
	win3= {"Tiga kali lipat. Ada yang malam ini tidur di ranjang.", "Wah. Aku suka kamu.", "Sekali lagi?"},
	win5= {
		"Lima kali! Jangan gemerencing di luar.",
		"Kemarin ke mana saja, orang mujur?",
		"Rodanya berderit karena iri.",
	},
	win10= {"Sepuluh! Yang terakhir saja aku lupa kapan."},
	win20= {"Dua puluh. Kucek dulu, jangan-jangan rusak.", "Kamu dan roda ini pacaran, ya?"},
	win30= {"Tiga puluh! Aku bakal dipecat bos."},
	win50= {"Lima puluh. Kami tutup.", "Nikahi aku."},
},

-- Shared by all tasks
quests= {
	common_complite= "Semua yang kuperlukan sudah ada. Saatnya kembali menagih imbalan.",
},
embaLabLevelHint= [["Dengan alat ini saya mentok. Naikkan penelitian ke level <num>."]],

-- Guests of the New Year
monopolistSanta= "Santa Monopolis",
caveSanta= "Santa Gua",
bearSanta= "Santa Beruang",
cyberSanta= "Santa Siber",
}
