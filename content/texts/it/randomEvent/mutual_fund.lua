return {
mutual_fund= {
	name= "La cassa di mutuo soccorso",
	episode= {
		[1]= "Al passaggio a livello c'è un carrello con sopra un baule verde. Una donna con le soprammaniche ti chiede dove lavoravi e trova la tua scheda. «Indennità polare, uno per cento trattenuto. Le spetta un prestito. Firmi qui».",
		[2]= "Carne in scatola, cartucce, bende. Firmi in tre punti. «Passeremo», dice la donna, e asciuga la firma. Non è una minaccia.",
		[3]= "«Non gli succede niente. Passiamo. Non occorre che lei mi dica dove tiene le sue cose. Non lo dice mai nessuno».",
		[4]= "Tutta la notte vi date il cambio alla leva. La donna annuncia le stazioni, anche quelle che non ci sono più. Al mattino avete davanti Tver' e le dita non ti si aprono.",
		[5]= "L'insediamento risponde per telegrafo, con una parola. «Non sprecano parole per chiunque», dice la donna, e ti presta il doppio.",
	},
	choice= {
		[1]= "Prendi il prestito",
		[2]= "Chiedi che succede a chi non restituisce",
		[3]= "Raccogli tutto e vai con lei fino a Tver'",
		[4]= "Arrangiati da solo",
		[5]= "Indica come garante l'insediamento più vicino",
	},
},
fund_receipt= {
	name= "La ricevuta",
	episode= {
		[1]= "Il carrello aspetta dove il sentiero arriva ai binari. Il baule è più pieno di allora, e certe scatolette le conosci di vista. «Lei non era in casa», dice la donna con le soprammaniche. «Ho richiuso tutto».",
		[2]= "Torna tutto tranne una riga, trattenuta due volte. La donna arrossisce, pesca il di più dal fondo del baule e ci soffia via la polvere.",
		[3]= "La scheda è barrata e le cose sono di nuovo tue. Una scatoletta ha un'ammaccatura che le hai fatto tu. «E la cassa che se ne fa?» «Le presta. A lei, per esempio».",
		[4]= "Alla fine i conti tornano. In sette anni si è prestato a tutti e si è passati da tutti, e resta zero. «Allora a che serve la cassa?» «A far passare qualcuno», dice la donna.",
		[5]= "«Domani, nel treno più vicino. Dentro è asciutto, e senza di lei non parte».",
	},
	choice= {
		[1]= "Pretendi un riconteggio",
		[2]= "Salda il resto",
		[3]= "Offriti di rivedere i libri",
		[4]= "Separatevi in pace",
		[5]= "Chiedi quando c'è l'assemblea",
	},
},
fund_meeting= {
	name= "L'assemblea generale",
	episode= {
		[1]= "La seconda carrozza, con tutti gli scompartimenti aperti. Undici persone, e tutte in debito. All'ordine del giorno c'è un punto solo: chi passerà per le case quest'inverno.",
		[2]= "Approvato all'unanimità. Ti strappano la scheda e ti rendono le cose: da uno che non è mai in casa non ha senso passare. Le soprammaniche ti stanno grandi.",
		[3]= "Silenzio. «E allora chi passerebbe?» chiede un vecchio accanto al bollitore. Undici contrari. Dopo, ognuno ti stringe la mano e ti invita a cena.",
	},
	choice= {
		[1]= "Fatti avanti",
		[2]= "Proponi di condonare tutti i debiti",
		[3]= "Aspetta i ritardatari",
	},
},
}
