return {
saves= {
	unreadableHere= "Salvataggio illeggibile. Se prendi la copia nel cloud, il file resta nella cartella con «.damaged» aggiunto al nome.",
	unreadable= "Salvataggio illeggibile: è danneggiato, è di un altro account o è stato copiato qui senza la sua chiave.\n\n<file>\n\nSe nel cloud c'è una copia, ti verrà proposta quando continui. Per spostare una partita, copia l'intera cartella. Se ne inizi una nuova, il file resta nella cartella con «.damaged» aggiunto al nome.",
	locked= "Il gioco non riesce ad aprire questo file:\n\n<file>\n\nNulla è stato modificato. Controlla che il file sia tuo e che il suo disco sia collegato, poi riprova.",
	unwritable= "Il gioco non riesce a scrivere in questa cartella:\n\n<folder>\n\nControlla che la cartella sia tua e che il suo disco sia collegato, poi riprova.",
	setAside= "Un file era illeggibile. Non è stato sovrascritto e si trova qui:\n\n<file>\n\nSe una copia più vecchia ha preso il suo posto, può mancare quello che hai giocato per ultimo.",
	serverDamaged= "Questo file è danneggiato e il gioco è rimasto senza server:\n\n<file>\n\nCopialo di nuovo dalla macchina del server, oppure toglilo per giocare con quello interno al gioco.",
	notMigrated= "Questo salvataggio viene da una versione precedente e non è stato possibile aggiornarlo. Il file non è stato modificato.",
	tooLargeForCloud= "Questo salvataggio è troppo grande per il cloud, che non ne tiene più copie nuove. Su questo dispositivo viene salvato come sempre. Per averne una copia, chiudi il gioco e copia la sua cartella.",
	inUse= "Il gioco è già aperto con i salvataggi in <folder>. Continua in quella finestra, oppure chiudila prima.",
},
}
