return {
loadSetting= "Mencari server…",
connection= "Menghubungkan…",
authorization= "Sedang masuk…",
change= "Ubah",
verify= "Periksa",
priceChangeName= "Harga",
freeFirstTime= "pertama kali gratis",
nameCheckAvailable= "Ketik nama dan periksa apakah tersedia.",
nameAvailable= "Nama itu belum ada yang punya.",
nameNotAvailable= "Nama itu tak tersedia.",
}
