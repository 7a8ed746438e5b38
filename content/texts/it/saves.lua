return {
saves= {
	unreadableHere= "Salvataggio illeggibile. Se prendi la copia nel cloud, il file resta nella cartella con \".damaged\" aggiunto al nome.",
	unreadable= "Salvataggio illeggibile: è danneggiato, è di un altro account o è stato copiato qui senza la sua chiave.\n\n<file>\n\nSe nel cloud c'è una copia, ti verrà proposta quando continui. Per spostare una partita, copia l'intera cartella. Se ne inizi una nuova, il file resta nella cartella con \".damaged\" aggiunto al nome.",
	notMigrated= "Questo salvataggio viene da una versione precedente e non è stato possibile aggiornarlo. Il file non è stato modificato.",
	inUse= "Il gioco è già aperto con i salvataggi in <folder>. Continua in quella finestra, oppure chiudila prima.",
},
}
