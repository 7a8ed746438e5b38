return {
noAdverts= "Versi desktop tak punya iklan. Ceritanya pun tak memerlukannya.",
noAdvertsShort= "Tak ada iklan",
inet_for_ad= "Iklan perlu koneksi ke server.",
wait_for_load_ad= "Iklan masih dimuat",
wait_for_ad= "Iklan berikutnya",
adInfoTitle= "Tonton iklan dan dapatkan salah satu hadiah ini",
offer_common_1= {name= "Paket untukmu", text= "Ada yang tahu kamu akan lewat sini. Tak perlu bayar."},
offer_common_2= {name= "Disisihkan untukmu", text= "Seorang pedagang menyimpannya di bawah meja. Tak akan disimpannya lama-lama."},
}
