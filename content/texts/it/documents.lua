return {
noBrowser= "Il browser non si è aperto. La pagina è qui:",
documents= {
	license= {title= "Termini d'uso", sections= {
		{"Il gioco", "Vastel Survival è fornito così com'è, senza garanzie. Può avere difetti e un salvataggio può andare perso: fai una copia di quelli a cui tieni."},
		{"È finzione", "Medicine, ricette e modi di sopravvivere sono inventati per il gioco. Non provarli nella vita vera."},
		{"Server altrui", "Chi gestisce un server ne stabilisce le regole e può togliere la parola o l'accesso a chi le viola. Non barare e non molestare gli altri giocatori. Del tuo nome e di ciò che scrivi rispondi tu."},
		{"Beni del gioco", "Tappi, oggetti e livelli esistono solo nel gioco e non si cambiano in denaro."},
		{"Lavoro altrui", "Icone, caratteri e dati della mappa appartengono ai loro autori e sono usati secondo le loro licenze."},
	}},
	privacy= {title= "Informativa privacy", sections= {
		{"Sul tuo dispositivo", "Salvataggi, profilo e impostazioni stanno nella cartella del gioco su questo dispositivo. Normalmente il server gira dentro il gioco stesso e niente lascia il dispositivo."},
		{"Se entri nel server di qualcuno", "Quel server riceve l'ID del tuo account, il tuo nome, i salvataggi nel cloud, ciò che scrivi in chat e la tua posizione sulla mappa del gioco. Come ogni server, vede il tuo indirizzo di rete. Gli altri giocatori vedono nome, messaggi e posizione. Per quanto tempo conservare tutto lo decide il proprietario."},
		{"Eventi di gioco", "Eventi come una morte o la visita a un luogo vanno solo nel registro di questo dispositivo, e solo dopo il tuo consenso. Non vengono inviati a nessuno."},
		{"Come cancellare tutto", "Elimina la cartella del gioco: ~/.local/share/vastel-survival, se non ne hai scelta un'altra. Per ciò che conserva un server, chiedi al proprietario."},
	}},
},
}
