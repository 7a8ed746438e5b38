return {
saves= {
	unreadableHere= "Data ini tak terbaca. Jika kamu mengambil salinan cloud, berkasnya tetap di folder dengan tambahan \".damaged\" pada namanya.",
	unreadable= "Data ini tak terbaca: rusak, milik akun lain, atau disalin tanpa kuncinya.\n\n<file>\n\nJika ada salinan di cloud, kamu akan ditawari saat melanjutkan. Untuk memindahkan permainan, salin seluruh foldernya. Jika kamu memulai permainan baru, berkasnya tetap di folder dengan tambahan \".damaged\" pada namanya.",
	locked= "Permainan tak bisa membuka berkas ini:\n\n<file>\n\nTidak ada yang diubah. Periksa apakah berkas itu milikmu dan disknya tersambung, lalu coba lagi.",
	unwritable= "Permainan tak bisa menulis ke folder ini:\n\n<folder>\n\nPeriksa apakah folder itu milikmu dan disknya tersambung, lalu coba lagi.",
	setAside= "Sebuah berkas tak terbaca. Berkas itu tidak ditimpa dan disimpan di sini:\n\n<file>\n\nJika salinan yang lebih lama menggantikannya, permainan terakhirmu mungkin tidak ada di dalamnya.",
	serverDamaged= "Berkas ini rusak, jadi permainan tak punya server:\n\n<file>\n\nSalin sekali lagi dari komputer servermu, atau singkirkan untuk bermain dengan server bawaan.",
	notMigrated= "Data ini berasal dari versi lama dan gagal diperbarui. Berkasnya tidak diubah.",
	tooLargeForCloud= "Data ini terlalu besar untuk cloud, jadi salinan barunya tak lagi disimpan di sana. Di perangkat ini data tetap disimpan seperti biasa. Untuk menyimpan salinan, tutup permainan lalu salin foldernya.",
	inUse= "Permainan sudah berjalan dengan data di <folder>. Lanjutkan di jendela itu, atau tutup dulu.",
},
}
