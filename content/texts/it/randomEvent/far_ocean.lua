return {
blood_van= {
	name= "Il punto di raccolta",
	episode= {
		[1]= "Un furgone bianco sul ciglio, e una fila. Una provetta di sangue vale una razione. Quelli a cui la striscia diventa blu sono invitati dentro, e la fila li invidia. Di che colore sarà la tua lo sai.",
		[2]= "L'infermiera guarda la striscia, poi te. La guardia si sta già alzando dal gradino.",
		[3]= "L'infermiera resta a lungo al microscopio. Ti danno una seconda razione e ti consigliano di non fare progetti.",
		[4]= "Ti ascoltano fino in fondo. «E là si mangia?» chiede una donna. Dici che probabilmente sì. La fila avanza.",
		[5]= "La fila non si è dispersa. La gente sta lì con la manica su e chiede chi li riceverà adesso.",
		[6]= "«Scarto», dice l'infermiera alla guardia, e lascia cadere la striscia nel secchio. «Un'altra partita umida». E, senza alzare gli occhi: «Il prossimo».",
	},
	choice= {
		[1]= "Dona il sangue",
		[2]= "Scambia la provetta",
		[3]= "Di' alla fila dove va il furgone",
		[4]= "Gira dal bosco",
		[5]= "Non farti prendere",
		[6]= "Di' piano: «Là c'è mia figlia»",
	},
},
runaway_donor= {
	name= "La fuggitiva",
	episode= {
		[1]= "In un canale di scolo si nasconde una ragazza in vestaglia d'istituto. L'incavo dei gomiti è bucherellato come un ditale. Lungo la scarpata vengono uomini con un cane, senza fretta.",
		[2]= "Quando c'è silenzio la ragazza dice che là non picchiano. Ci sono una scuola, e la frutta cotta. È solo che ha diciannove anni e non ricorda cosa sia prendere la pioggia.",
		[3]= "Il più anziano le mette una coperta sulle spalle e ti scrive una ricevuta. La farina la danno sul posto. Ce l'hanno con sé.",
		[4]= "La ragazza una Katja non la conosce; i più piccoli stanno in un altro padiglione. Ma là qualcuno fischia con due dita che si sente per tutto il cortile. Gliel'hai insegnato tu. O chiunque altro.",
	},
	choice= {
		[1]= "Cospargi la pista di tabacco",
		[2]= "Attira il cane dietro di te",
		[3]= "Affrontali sulla scarpata",
		[4]= "Indica il canale",
		[5]= "Tira dritto",
		[6]= "Dalle dei vestiti",
		[7]= "Disegnale la strada per l'abitato",
	},
},
donor_village= {
	name= "Il vaccino",
	episode= {
		[1]= "Nel villaggio ogni bambino ha un graffio sulla spalla. Lo fa una nuova arrivata, col suo sangue, a memoria. È abbronzata, raffreddata, e ti riconosce per prima. Per tutto il distretto lei sola non basta.",
		[2]= "È lo stesso ago, e le mani della ragazza hanno avuto la stessa scuola. La differenza è che lei ha chiesto.",
		[3]= "Adesso una provetta basta per dieci. La ragazza ti dà la fiala che aveva portato fuori nascosta in bocca.",
		[4]= "«Qui sono io a dire quando basta», risponde la ragazza. Ci pensa e ammette che non l'ha ancora detto.",
	},
	choice= {
		[1]= "Tirati su la manica",
		[2]= "Dalle vetreria e reagenti",
		[3]= "Chiedi se valeva la pena scappare",
	},
},
ginseng_mark= {
	name= "La radice",
	episode= {
		[1]= "Nel vallone cresce il ginseng, recintato di stecchi. Un intaglio su un cedro dice: «Trovato dal tale nel '79, scavare tra quindici anni». Il tempo non è scaduto. E il padrone, a quanto pare, non verrà.",
		[2]= "La radice sembra un uomo che dorme con le ginocchia al petto. I semi li sotterri sul posto, e incidi un nuovo segno.",
		[3]= "Metà resta nella terra. L'altra la mastichi camminando. Tutti quegli anni sanno di carota.",
		[4]= "«Sei il quarto», dice qualcuno dietro di te. Un vecchio abbassa il fucile e t'invita a pranzo. Dei primi tre non chiedi.",
		[5]= "Togli le erbacce intorno. Qualche anno non è poi tanto, e un uomo può far tardi ovunque.",
	},
	choice= {
		[1]= "Scavala una radichetta alla volta",
		[2]= "Strappala",
		[3]= "Raddrizza gli stecchi",
	},
},
salmon_run= {
	name= "La risalita",
	episode= {
		[1]= "I salmoni salgono così fitti che un remo ci starebbe in piedi. A monte è crollato un ponte, e l'intero fiume sbatte contro il cemento. Sulle rive siedono orsi, troppo sazi per muoversi.",
		[2]= "L'intero fiume riparte di colpo. L'orso più vicino guarda l'acqua vuota, poi te, ma non riesce ad alzarsi.",
		[3]= "Il varco è largo due mani. I salmoni passano uno alla volta, sfiorandoti le gambe. Tra quattro anni torneranno altri.",
		[4]= "Il sale finisce prima che nel fiume si noti qualche differenza.",
		[5]= "Un orso si sposta per farti posto.",
	},
	choice= {
		[1]= "Fai saltare l'ingorgo",
		[2]= "Libera un lato a mano",
		[3]= "Salane quanti puoi",
		[4]= "Prendine un paio per cena",
	},
},
foreign_boat= {
	name= "Dall'altra sponda",
	episode= {
		[1]= "Sulla ghiaia c'è una barca straniera. Un uomo in arancione s'inchina e spiega una carta del mondo. È barrata quasi tutta. L'uomo indica il tuo paese e ti porge una matita.",
		[2]= "Metti punti da Murmansk in poi, e la matita va temperata. Lo straniero li conta, perde il conto e si siede sulla ghiaia.",
		[3]= "Lo straniero guarda la croce, poi te, vivo. Con la gomma apre una finestrella, dove sei tu.",
		[4]= "Il motore è fatto così bene che viene voglia di lavarsi le mani. Il guasto è il solito. Tu e lo straniero imprecate ognuno nella sua lingua e vi capite benissimo.",
	},
	choice= {
		[2]= "Segna tutti quelli che hai incontrato",
		[3]= "Barralo, così non verranno",
		[4]= "Occupati del suo motore",
	},
},
crewless_train= {
	name= "Il treno speciale",
	episode= {
		[1]= "Su un binario di attesa c'è una locomotiva con un vagone solo. La cabina è vuota e i relè scattano da soli. La porta del vagone ha una serratura a lettere. Per ora il semaforo è rosso.",
		[2]= "Un frigorifero. Rastrelliere di fiale, ognuna col nome di un insediamento e il numero dei bambini. Il semaforo cambia.",
		[3]= "Gli automatismi credono che la linea sia occupata, e aspettano. Prendi l'unità di riserva e lasci quella principale. Partendo il treno fischia, come da regolamento.",
		[4]= "Scrivi il cognome a carbone, grande, e sotto: «Arrivo». Il vagone va a est. Là qualcuno dovrà pur lavarlo.",
		[5]= "Salti col treno già in moto. Sulla rastrelliera c'è scritto «Erofej Pavlovič, 3».",
	},
	choice= {
		[1]= "Apri il vagone",
		[2]= "Metti in corto le rotaie e fai con calma",
		[3]= "Scrivi il tuo cognome sulla fiancata",
		[4]= "Allontanati",
		[5]= "Afferra le fiale",
		[6]= "Richiudilo bene",
	},
},
smoke_beekeeper= {
	name= "L'apicoltore",
	episode= {
		[1]= "Un uomo con l'elmo da palombaro porta un'ape legata a una corda. Ha perso un'ala e le compagne l'hanno cacciata. Ora le vengono dietro; si sente il ronzio.",
		[2]= "L'apicoltore cammina tra le api cadute e le raddrizza una per una. Prima della guerra aveva quaranta arnie, e non sa fare altrimenti.",
		[3]= "Lo sciame passa sopra il fumo. L'ape si pulisce le antenne e poi, dopo averci pensato, la tua manica.",
		[4]= "L'ape va da sola incontro allo sciame. Ci vuole un minuto, e agli uomini le altre non fanno niente. L'uomo arrotola la corda e non si toglie l'elmo.",
	},
	choice= {
		[2]= "Resta al suo fianco",
		[3]= "Accendi un fuoco fumoso",
		[4]= "Recidi la corda",
		[5]= "Togliti dalla loro rotta",
	},
},
list_clerk= {
	name= "L'impiegato",
	episode= {
		[1]= "Sul ciglio siede un uomo anziano con una cartella. Progress l'ha messo in pensione. Per sette anni ha scritto i nomi, e ora gira per gli indirizzi a chiedere scusa. Finora non ha trovato in casa nessuno.",
		[2]= "L'impiegato trova subito la pagina. Si alza, si abbottona la giacca e dice ciò che ha preparato. Ci vogliono circa venti secondi. Poi resta lì.",
		[3]= "L'impiegato ritrova gli occhiali, ti ringrazia e mette una spunta. La mano ti fa male fino a sera, e non cambia nient'altro.",
		[4]= "«Uno», dice l'impiegato, e guarda quanto è spesso il quaderno. Gli consigli di seguire la ferrovia fino agli Urali.",
		[5]= "Il quaderno, e la liquidazione dell'impiegato. Ti prega di prenderla: gli è d'impaccio da quando è partito.",
	},
	choice= {
		[1]= "Dagli il tuo indirizzo",
		[2]= "Chiedi cosa c'è nella cartella",
		[3]= "Tienilo per te",
		[4]= "Colpiscilo",
		[5]= "Dagli gallette per la strada",
		[6]= "Firma accanto alla spunta",
	},
},
shop_wagon= {
	name= "Merci e ricambi",
	episode= {
		[1]= "Alla fermata c'è un vagone bottega con il predellino abbassato. La galleria del lago gli è crollata alle spalle, nessuno ha potuto richiamarlo per l'inventario, e così fa ancora il suo giro. «Mi fermo dove qualcuno cammina». La commessa accenna ai binari. «Si sente».",
		[2]= "«Tessere annonarie. Tagliare lungo la linea».",
		[3]= "«Sulla bilancia. Anche rubli e dadi: un giorno qualcuno andrà a ovest».",
		[4]= "«Non posso lasciare la caldaia», dice il macchinista. Perciò le riparazioni le fa a pacchi: pezzi, olio e il disegno della vite che avanzerà.",
	},
	choice= {
		[1]= "Guarda cosa c'è sullo scaffale",
		[2]= "Metti qualcosa sulla bilancia",
		[3]= "Chiedi al macchinista delle riparazioni",
	},
},
}
