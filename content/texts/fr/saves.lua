return {
	saves= {
		unreadableHere= "Cette sauvegarde est illisible. Si tu prends la copie du cloud, le fichier reste dans le dossier, avec « .damaged » ajouté à son nom.",
		unreadable= "Cette sauvegarde est illisible : elle est abîmée, appartient à un autre compte ou a été copiée sans sa clé.\n\n<file>\n\nSi le cloud en a une copie, elle te sera proposée quand tu continueras. Pour déplacer une partie, copie tout son dossier. Si tu lances une nouvelle partie, le fichier reste dans le dossier, avec « .damaged » ajouté à son nom.",
		locked= "Le jeu ne peut pas ouvrir ce fichier :\n\n<file>\n\nRien n'a été modifié. Vérifie que le fichier t'appartient et que son disque est branché, puis réessaie.",
		unwritable= "Le jeu ne peut pas écrire dans ce dossier :\n\n<folder>\n\nVérifie que le dossier t'appartient et que son disque est branché, puis réessaie.",
		setAside= "Un fichier était illisible. Il n'a pas été écrasé et se trouve ici :\n\n<file>\n\nSi une copie plus ancienne a pris sa place, tes derniers progrès peuvent manquer.",
		serverDamaged= "Ce fichier est endommagé, et le jeu n'a plus de serveur :\n\n<file>\n\nCopie-le encore une fois depuis la machine du serveur, ou retire-le pour jouer avec celui du jeu.",
		notMigrated= "Cette sauvegarde vient d'une ancienne version du jeu et n'a pas pu être mise à jour. Son fichier n'a pas été modifié.",
		tooLargeForCloud= "Cette sauvegarde est trop grande pour le cloud, qui n'en garde plus de nouvelle copie. Sur cet appareil, elle est enregistrée comme toujours. Pour en garder une copie, ferme le jeu et copie son dossier.",
		inUse= "Le jeu tourne déjà avec les sauvegardes de <folder>. Continue dans cette fenêtre-là, ou ferme-la d'abord.",
	},
}
