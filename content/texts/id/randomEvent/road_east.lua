return {
root_hunter= {
	name= "Akar",
	episode= {
		[1]= "Seorang lelaki tua berlutut di depan tanaman kecil, menggalinya dengan cungkil tulang, sudah hari ketiga. Putus satu rambut akarnya, rusak semuanya. Tangannya kram.",
		[2]= "Akarnya keluar utuh, seperti orang kecil. Si tua menanam lagi bijinya. Lima puluh tahun lagi siap, dan ia memintamu jangan menginjak di situ.",
		[3]= "Bunyi patah yang kecil sekali. Lama si tua diam, lalu bilang sup juga perlu isi.",
		[4]= "Tak sekali pun ia menoleh. Ia cuma bertanya apakah ada yang terinjak.",
	},
	choice= {
		[1]= "Gantikan dia",
		[2]= "Gantikan dia, sudah ahli",
		[3]= "Urus yang mengintai dari pohon cedar",
		[4]= "Tahan napas",
	},
},
dam_light= {
	name= "Lampu jalan",
	episode= {
		[1]= "Sebuah lampu jalan menyala di taiga di siang bolong. Entah di mana di balik bukit masih ada bendungan yang membuat listrik. Di bawah lampu itu ada bangku yang aus mengilap, dan di tiangnya terpaku jadwal siapa duduk kapan.",
		[2]= "Lampunya meredup. Orang-orang keluar dari hutan dan berdiri di situ sampai kamu selesai. Tak ada yang bicara.",
		[3]= "Dengungnya persis lampu di depan pintu rumahmu. Yang berikutnya di jadwal, yang membawa rajutan, tak mendesakmu.",
		[4]= [[Di jadwal itu kebetulan terbaca: "Kamis: anak-anak, PR."]],
	},
	choice= {
		[1]= "Sadap kabelnya",
		[2]= "Duduk di jam yang kosong",
		[3]= "Ambil bohlam dan kabelnya",
	},
},
wax_village= {
	name= "Peternak lebah",
	episode= {
		[1]= [[Sebuah desa berdiri persis di bawah sarang lebah. Orangnya bergerak pelan dan berlumur lilin. "Kami menanam semanggi untuk mereka," bisik seorang perempuan. "Jangan tanya siapa memelihara siapa."]],
		[2]= "Lebah penjaga meraba wajahmu dengan sungutnya lalu menepi. Anggota boleh mengambil dari pinggir.",
		[3]= "Desa itu memuat gerobak-gerobaknya tanpa suara. Petang nanti sarang itu akan mengenali baumu, dan baumu bau orang desa itu.",
		[4]= "Tiga ratus meter dalam satu setengah jam. Anak-anak di sini main patung, dan tak ada yang kalah.",
	},
	choice= {
		[2]= "Lumuri diri dan ikut mengambil madu dengannya",
		[3]= "Ambil madu dengan caramu",
		[4]= "Lewat dengan kecepatan mereka",
	},
},
vaccine_drop= {
	name= "Kiriman udara",
	episode= {
		[1]= [[Parasut dengan tabung putih tersangkut di pohon larch. Lelaki berkapak berdiri di bawahnya. "Tiap bulan mereka jatuhkan satu. Obat, dan manjur. Cuma katanya itu dibuat dari manusia. Padahal anakku panas tinggi."]],
		[2]= "Di ampulnya ada nomor sebagai ganti nama. Satu ia sodorkan padamu. Kamu membaca nomornya dan bertanya-tanya umurnya berapa.",
		[3]= "Ia berterima kasih lalu pergi. Dari jalan setapak terdengar kapaknya. Ia kembali, untuk jaga-jaga.",
		[4]= [["Aku tahu," katanya. "Kukira kamu akan bilang itu bohong." Lalu ia mulai mengapak.]],
	},
	choice= {
		[1]= "Panjat dan ambil",
		[2]= "Beri dia obatmu sendiri",
		[3]= "Bilang itu benar",
	},
},
halt_children= {
	name= "Perhentian",
	episode= {
		[1]= [[Di perhentian ini hanya tinggal anak-anak muda; mereka diturunkan dari kereta karena tak layak. Yang tertua enam belas. "Bapak ini ayah salah satu dari kami?" tanyanya. Tiap lelaki mereka tanyai.]],
		[2]= "Mereka maju satu-satu. Yang terkecil, kira-kira delapan tahun, bilang kamu agak mirip ayahnya. Ia tak mungkin ingat.",
		[3]= "Kamu bekerja pelan-pelan, supaya semua kebagian memegang kunci pas.",
		[4]= "Kamu terpaksa mengarang tinggi badan, pekerjaan, dan lagu kesukaan. Yang tertua mencatatnya supaya tak tertukar.",
		[5]= [["Berarti ada yang mencari kita," kata seseorang di belakang. Seisi perhentian mengantarmu sampai sinyal.]],
	},
	choice= {
		[1]= "Biarkan mereka semua melihatmu",
		[2]= "Perbaiki pompa mereka",
		[3]= "Bilang kamu kenal ayahnya",
		[4]= "Bilang kamu mencari anakmu",
	},
},
pacific_wreck= {
	name= "Orang asing",
	episode= {
		[1]= [[Seorang lelaki beruban tinggal di pondok tanah di bawah sayap pengebom asing. Bahasa Rusianya kira-kira seratus kata. "Saya tidak jatuhkan," katanya langsung. "Ada perintah. Saya jatuhkan di laut."]],
		[2]= "Ia menyeduh sisa kopinya dan menunjukkan sebuah foto: perempuan, anak perempuan, beranda. Berandanya biru.",
		[3]= "Kosong, tapi itu tak menjawab bomnya jatuh di mana. Ia berdiri di belakangmu. Tiap hari ia sendiri datang melihat.",
		[4]= [["Di laut," katanya lagi pada punggungmu.]],
	},
	choice= {
		[1]= "Percaya padanya",
		[2]= "Lihat ruang bomnya",
		[3]= "Pergi tanpa sepatah kata",
	},
},
white_coat= {
	name= "Laboran",
	episode= {
		[1]= [[Orang-orang desa menggiring lelaki dengan sisa jas putih ke jurang. Ia dari Progres, tugasnya mencuci tabung. "Saya cuma mencuci," ulangnya terus. Talinya dibawa seorang perempuan yang dua anaknya diambil.]],
		[2]= "Ia ingat label, bukan wajah. Di label kesembilan belas perempuan itu terduduk di tanah. Bulan Mei darah kedua anaknya masih diambil. Jadi bulan Mei mereka masih hidup.",
		[3]= "Tepungnya mereka ambil tanpa saling pandang. Di sini mereka tahu harga manusia.",
		[4]= "Mereka pulang sendiri-sendiri.",
	},
	choice= {
		[1]= "Tanyai dia di depan semua, siapa yang ia lihat",
		[2]= "Tebus dia",
		[3]= "Jangan ikut campur",
	},
},
assistant_note= {
	name= "Kaca bersih",
	episode= {
		[1]= [[Sebuah bus di tepi jalan dijadikan klinik. Alat-alat kacanya mengilap. Si bekas laboran mengenalimu, dan menggerendel pintu. "Sebuah termos saya bawa dari sana. Kodenya saya tak tahu, saya cuma mencuci."]],
		[2]= "Enam ampul. Empat ia simpan untuk desa, desa yang membawa tali itu.",
		[3]= "Ternyata tangannya terampil. Sesudahnya ia mencuci semua yang kamu sentuh.",
	},
	choice= {
		[1]= "Pecahkan kodenya",
		[2]= "Biarkan dia memeriksamu",
	},
},
gnat_cloud= {
	name= "Agas",
	episode= {
		[1]= "Sebatang pilar kelabu berdiri di atas rawa, dan di dalamnya ada yang berjalan. Seorang lelaki. Ia sudah tak menepis lagi.",
		[2]= "Akhirnya matanya terbuka. Ia selamat dari demam, bom, dan dua sarang lebah, dan memintamu jangan cerita pada siapa-siapa.",
		[3]= "Di punggung bukit kalian tak bisa dibedakan. Ia meraba wajahmu dan bilang tak akan pernah melupakannya.",
	},
	choice= {
		[1]= "Lumuri dia dan dirimu dengan ter",
		[2]= "Bawa dia naik ke tempat berangin",
		[3]= "Memutar lewat punggung bukit",
	},
},
}
