-- Quello che trova nella sua città.
return {
home_rocket= {
	name= "Il razzo",
	episode= {
		[1]= "Questo razzo l'hai saldato tu per il cortile, nell'estate dell'ottantuno, con una caldaia e una boa. Dentro, non più su della tua cintura, qualcuno ha graffiato la vernice con un chiodo.",
		[2]= "Un sole, un gatto e KATJA, con la K girata dalla parte sbagliata. Accanto, inciso più a fondo: PAPÀ. Quello è senza errori.",
		[3]= "È fatto per reggere trenta chili. Regge anche te. Resti un po' seduto in fondo, tra le foglie.",
	},
	choice= {
		[1]= "Infilati dentro",
		[2]= "Scendi dallo scivolo",
	},
},
home_shop= {
	name= "Il quaderno dei debiti",
	episode= {
		[1]= "Sotto il banco c'è il quaderno di chi «paga venerdì». La tua riga: due rubli e quaranta, ottobre ottantatré, pane e halva. La matita è ancora appesa allo spago.",
		[2]= "Metti la scatola sullo scaffale vuoto, con l'etichetta davanti. Sembra di nuovo un negozio.",
		[3]= "Adesso è in debito tutta la città, e solo tu hai pagato.",
		[4]= "Tutti. Gli Šaškov più di tutti, per lo zucchero.",
	},
	choice= {
		[1]= "Paga con una scatola di carne",
		[2]= "Cancellati dall'elenco",
		[3]= "Guarda chi altro è in debito",
	},
},
home_neighbours= {
	name= "L'appartamento degli Šaškov",
	episode= {
		[1]= "Dagli Šaškov non è chiuso a chiave. È tutto riposto, come prima delle vacanze. Al gancio c'è la chiave del tuo garage, presa in prestito a settembre. Sul pavimento della cucina c'è un piattino. È vuoto, e dentro non c'è polvere.",
		[2]= "Posi la scatola a terra, ti chiudi la porta alle spalle e aspetti sulle scale. Dopo un po', dall'altra parte, qualcuno comincia a fare le fusa.",
		[3]= "Sullo scaffale c'è un barattolo con scritto, di mano di zia Maša: «Per gli ospiti». Puoi passare per un ospite anche tu.",
	},
	choice= {
		[1]= "Lascia una scatola di carne aperta",
		[2]= "Guarda sugli scaffali",
	},
},
home_garage= {
	name= "Il tuo garage",
	episode= {
		[1]= "La chiave non serviva. La porta l'hanno forzata e poi, con educazione, richiusa con un bastone. La moto non c'è più. È rimasta la cassa sotto il banco, quella che Nina voleva sempre buttare.",
		[2]= "Molle, viti, mezzo barattolo d'olio. Una delle molle andrebbe bene per la tua pistola.",
		[3]= "La morsa riconosce ancora la tua mano. Finalmente premi il grilletto a vuoto, e la pistola dice quello che deve.",
	},
	choice= {
		[1]= "Apri la cassa",
		[2]= "Ripara la pistola",
	},
},
icebreaker_home= {
	name= "Il rompighiaccio",
	episode= {
		[1]= "La passerella è giù prima che tu bussi. Sulla lavagna della cambusa c'è il tuo ultimo bollettino, quello di agosto. Nessuno l'ha cancellato.",
		[2]= "Ci sono quarantuno piatti, e uno in più. Poi una cabina con la porta, e qualcosa che ronza sotto il pavimento, regolare, tutta la notte.",
		[3]= "«A sud di Kem' un uomo legge ricette ogni sera alle sei, piano, perché la gente possa scriverle. Non dice mai cosa fare se non hai le uova».",
		[4]= "«A Olonec cercano un dentista. Fanno entrare chiunque, purché di giorno e con le mani in vista».",
		[5]= "«Quel tasto Morse, a est, batte ancora la sua lettera e aspetta. Tu ascolti e aspetti. Uno dei due dovrà cominciare».",
		[6]= "L'equipaggio esce con la prossima alta marea, a vedere se da qualche parte c'è un porto con le luci accese. La tazza la lasciano a te. Dalla riva comunichi loro il vento.",
	},
	choice= {
		[1]= "Porta due pesci in cambusa e resta la notte",
		[2]= "Chiedi a Zoja cosa si sente",
		[3]= "Scendi a terra",
		[4]= "Chiedi perché c'è pressione in caldaia",
	},
},
}
