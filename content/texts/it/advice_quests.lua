return {
quests= {
	advice_radiation= {
		name= "Sapore di ferro",
		"La bocca sa di monete e non hai fame. Il manifesto in mensa consigliava di avvisare il superiore. Lascia il terreno contaminato e porta le radiazioni sotto 30.",
		"Va meglio. Il resto è nei vestiti e nei capelli: lavati col sapone, bevi del succo di mirtilli rossi. Le radiazioni devono scendere sotto 10.",
		"Il cibo ha di nuovo un sapore. La prossima volta la maschera mettila prima, non dopo.",
		hint= {[1]= "Aiutano il decotto depurativo, il decorporante e le pillole antirad. Anche la vodka, ma quella ha progetti suoi."},
	},
	advice_trauma= {
		name= "Da solo non passa",
		"In questi casi Nina diceva: «Fammi vedere». Tu dicevi: «Passa da solo». Ora non c'è nessuno a cui far vedere, quindi trova due bende.",
		"Le bende ci sono. Apri i tuoi malanni, scegli la ferita e curala finché non guarisce. Anche dormire è una cura.",
		"La ferita è guarita. Farà male quando cambia il tempo, ma che tempo fa lo sai comunque.",
		hint= {[1]= "Le bende stanno in farmacie e ospedali. Negli insediamenti c'è un medico, a pagamento."},
	},
},
}
