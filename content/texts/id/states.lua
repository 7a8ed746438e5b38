return {
nameWithin= "small",
withState= "<name> (<state>)",
withPart= "<name> <state>",
broken= "rusak",
damaged= "perlu diperbaiki",
empty= "kosong",
emptied= "kosong",
discharged= "daya habis",
notFuel= "bahan bakar habis",
starving= "kelaparan",
working= "bekerja",
searching= "sedang mencari",
dual_pistols= "sepasang",
seedbag= "Benih <name>",
grow= "tumbuh",
growDone= "matang",
fermentation= "diperam",
fermentation_done= "siap",
fermentation_description_work= "Menggelegak dan berbau janji. Jangan dibuka sebelum waktunya.",
fermentation_description_done= "Sudah jadi, sudah mengendap, tinggal menunggu cangkir.",
brewAge= "Umur:",
build= {
	name= "Tapak bangunan",
	description= "Rencanamu akan berdiri di sini. Sementara ini baru patok dan tali.",
},
crop= "Tanam",
cropOf= "Tanam <name>",
xp_instant_text= "Langsung memberi <num> pengalaman.",
newYear= "Selamat Tahun Baru!",
happyNewYear= "Selamat Natal!",
fire= "Api",
fuel= {
	name= "Bahan bakar",
},
car= {
	name= "Mobil",
},
crowbar= {
	name= "Linggis",
},
glue= {
	name= "Lem",
},
shell= {
	name= "Selongsong",
},
skeleton= {
	name= "Kerangka",
},
raw_meat= {
	name= "Daging mentah",
},
firearm= {
	name= "Senjata api",
},
}
