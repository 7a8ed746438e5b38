return {
saves= {
	unreadableHere= "Data ini tak terbaca. Jika kamu mengambil salinan awan, berkasnya tetap di folder dengan tambahan \".damaged\" pada namanya.",
	unreadable= "Data ini tak terbaca: rusak, milik akun lain, atau disalin tanpa kuncinya.\n\n<file>\n\nJika ada salinan di awan, kamu akan ditawari saat melanjutkan. Untuk memindahkan permainan, salin seluruh foldernya. Jika kamu memulai permainan baru, berkasnya tetap di folder dengan tambahan \".damaged\" pada namanya.",
	notMigrated= "Data ini berasal dari versi lama dan gagal diperbarui. Berkasnya tidak diubah.",
	inUse= "Permainan sudah berjalan dengan data di <folder>. Lanjutkan di jendela itu, atau tutup dulu.",
},
}
