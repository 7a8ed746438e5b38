return {
noBrowser= "Le navigateur ne s'est pas ouvert. La page est ici :",
documents= {
	license= {title= "Conditions d'utilisation", sections= {
		{"Le jeu", "Vastel Survival est fourni tel quel, sans garantie. Il peut avoir des défauts, et une sauvegarde peut se perdre : garde une copie de celles auxquelles tu tiens."},
		{"C'est une fiction", "Remèdes, recettes et façons de survivre sont inventés pour le jeu. N'essaie rien de tout ça en vrai."},
		{"Les serveurs des autres", "Qui tient un serveur en fixe les règles, et peut faire taire ou exclure ceux qui les enfreignent. Ne triche pas et ne harcèle personne. Tu réponds de ton nom et de ce que tu écris."},
		{"Les biens du jeu", "Capsules, objets et niveaux n'existent que dans le jeu et ne s'échangent pas contre de l'argent."},
		{"Le travail des autres", "Les icônes, les polices et les données de la carte appartiennent à leurs auteurs et suivent leurs propres licences."},
	}},
	privacy= {title= "Politique de confidentialité", sections= {
		{"Sur ton appareil", "Tes sauvegardes, ton profil et tes réglages restent dans le dossier du jeu, sur cet appareil. Par défaut, le serveur tourne dans le jeu même, et rien ne quitte l'appareil."},
		{"Si tu rejoins le serveur de quelqu'un", "Ce serveur reçoit ton identifiant de compte, ton nom, tes sauvegardes en ligne, ce que tu écris dans le chat et ta position sur la carte du jeu. Comme tout serveur, il voit ton adresse réseau. Les autres joueurs y voient ton nom, tes messages et ta position. Son propriétaire décide combien de temps tout cela est gardé."},
		{"Événements de jeu", "Des événements comme une mort ou la visite d'un lieu ne vont que dans le journal de cet appareil, et seulement après ton accord. Ils ne sont envoyés à personne."},
		{"Comment tout effacer", "Supprime le dossier du jeu : ~/.local/share/vastel-survival, sauf si tu en as choisi un autre. Pour ce que garde un serveur, adresse-toi à son propriétaire."},
	}},
},
}
