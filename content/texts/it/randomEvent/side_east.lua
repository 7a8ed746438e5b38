return {
klops_start= {
	episode= {
		[1]= "«Le cimici devono sparire. E presto». La padrona del dormitorio dà un'occhiata a un ospite in bel cappotto, che beve il tè accanto alle scale. «Per sette anni non hanno dato fastidio, e adesso devono andarsene. Nel magazzino della difesa civile c'erano dei fumogeni».",
	},
	choice= {
		[1]= "Vai al magazzino",
	},
},
klops_store= {
	name= "Il magazzino della difesa civile",
	episode= {
		[1]= "Tutto ciò che avrebbe potuto salvare la città è qui, come da inventario, nel grasso di fabbrica. La chiave ce l'aveva uno che era a pranzo.",
		[2]= "Sulla branda del guardiano le cimici sono secche come scaglie. Una è ancora viva. Ti sale sulla mano, ci sta un momento e scende.",
	},
	choice= {
		[1]= "Fai saltare il lucchetto",
		[2]= "Entra dal condotto dell'aria",
	},
},
faina= {
	episode= {
		[1]= "«Dopo. Quello col cappotto ci guarda».",
		[2]= "Faina ti porta in guardaroba e ti tira su la manica. «Nemmeno un morso. Lo immaginavo. Quelli come te non li toccano. E quello col cappotto ogni mattina chiede a tutti come hanno dormito. Due li hanno già portati via. Sta per arrivare mia nipote. Ha avuto la febbre, e dorme bene anche lei».",
		[3]= "La mattina dopo quello col cappotto chiede come hanno dormito, e quaranta persone rispondono: benissimo. Lui guarda a lungo il taccuino. Non ha tanta farina.",
		[4]= "Di cimici ne riempi un barattolo da un litro. La mattina dopo quello col cappotto scende fresco, senza un segno. «E lei come ha dormito?» chiede forte Faina. Lui posa il bicchiere. A mezzogiorno è fuori città.",
		[5]= "«Ho alzato il prezzo, senza cimici. Quella sotto il tavolo che fa i compiti è mia nipote».",
		[6]= "«Consegnava i suoi, perché nessuno guardasse lui. Il cappotto l'ha lasciato. Lo accorcio per la bambina».",
	},
	choice= {
		[1]= "Affumica le cimici",
		[2]= "Raccoglile e trasferiscile in camera sua",
	},
},
chickens_start= {
	episode= {
		[1]= "«All'azienda le galline ormai sono come vitelli, e che caratterino. Ma per me è questione di educazione. Portami delle uova covate. Tienile sotto la camicia. E bada che non ti si schiudano addosso».",
	},
	choice= {
		[1]= "Vai all'azienda avicola",
	},
},
chickens_plant= {
	name= "L'azienda avicola",
	episode= {
		[1]= "Il nido è nel cassone di un ribaltabile. Accanto passeggia un gallo, che ti guarda con un occhio e poi con l'altro. Allo sperone ha infilata la manica di qualcuno.",
		[2]= "Sette uova, e calde. Ti abbottoni e cammini come se portassi un catino pieno. Dall'interno di un uovo qualcuno bussa piano.",
	},
	choice= {
		[1]= "Vai dritto al nido",
		[2]= "Spargi grano da un'altra parte",
		[3]= "Aspetta che vadano a dormire",
	},
},
pasha= {
	episode= {
		[1]= "«Ho lavato perfino la mangiatoia piccola».",
		[2]= "«Non tirare fuori le uova, prendono freddo. Cammina ancora un po'. Solo, quando i pulcini pigolano, non guardarli negli occhi».",
		[3]= "Posi i pulcini per terra e ti scosti. Ti corrono dietro. Esci, e si buttano contro la porta. «Li hai guardati», dice zia Paša. «È fatta, mamma. Adesso senza di te non mangiano».",
		[4]= "Batti il dito nel miglio finché non capiscono. Te ne vai di notte, in calzini. «Dimenticheranno», sussurra zia Paša. «Una settimana e dimenticano». Chiedi: e in sette anni? Dice che le galline non vivono così a lungo.",
		[5]= "I sette pulcini s'infilano nella pezza e tacciono. «A loro basta poco», dice zia Paša. «L'odore, e qualcuno che dica che torni».",
		[6]= "Sette adolescenti tutti gambe attraversano il cortile di corsa, in silenzio. «Ma guarda», dice zia Paša. «Si ricordano».",
	},
	choice= {
		[1]= "Resta e insegna loro a beccare",
		[2]= "Lascia loro una pezza da piedi",
	},
},
gas_generator_start= {
	episode= {
		[1]= "«Un gassogeno. Ci butti dei ciocchi e via. Ne feci uno al lager nel cinquantadue, è ancora là. Smontalo e lo copiamo». La gente intorno tace con rispetto: Stepan Il'ič è stato dentro, lo sanno tutti.",
	},
	choice= {
		[1]= "Trova il lager",
	},
},
gas_generator_camp= {
	name= "Il lager",
	episode= {
		[1]= "Le baracche sono affondate nel muschio fino alle finestre. Il camion è accanto al posto di guardia, con due fusti rivettati dietro la cabina. Un lavoro che fa venir voglia di togliersi il berretto.",
		[2]= "All'interno del coperchio è punzonato: «Fatto da J. Kalniņš, detenuto. A Stjopka la guardia: prima la valvola INFERIORE, scemo, o ti asfissi. Grazie del pane».",
	},
	choice= {
		[1]= "Svita i bulloni",
		[2]= "Spacca i bulloni con una pietra",
	},
},
stepan= {
	episode= {
		[1]= "«Dal posto di guardia a sinistra. Conosco ogni zolla, da lassù si vedeva bene. Dalla cuccetta in alto, cioè».",
		[2]= [[Stepan Il'ič apre il coperchio da solo, in garage. Della scritta non sapeva niente, è chiaro: a caricare il gassogeno erano sempre i detenuti. «Avevo diciannove anni. Una volta dissi “quando ero al lager”, e capirono male. E mi versarono da bere».]],
		[3]= "«Marzo cinquantatré, polmonite. Un mese troppo presto». Il dito passa sulle ultime tre parole. «Gli diedi del pane una volta. Una. Domani viene gente a vedere. La lima è là».",
		[4]= "«L'ha fatto uno che conoscevo», dice Stepan Il'ič la mattina dopo. «Io gli stavo solo accanto». È la verità esatta. Il motore parte al secondo colpo.",
		[5]= "La mattina dopo Stepan Il'ič legge la scritta ad alta voce, tutta. «Stjopka sono io». Nessuno dice niente. Apre la valvola inferiore, e il motore parte.",
		[6]= "«Abbiamo rivettato quattro gassogeni. La gente li chiama kalniņš. La limatura l'ho spazzata, è in una scatolina».",
		[7]= "«Non mi versano più da bere. Mi saluta uno su due». Stepan Il'ič spacca ciocchi. «Però dormo meglio».",
	},
	choice= {
		[1]= "Chiedi che ne è stato di Kalniņš",
		[2]= "Lima via tutto tranne il nome",
		[3]= "Rimetti a posto la lima",
	},
},
karantin_start= {
	episode= {
		[1]= "«Porti le razioni alla quarantena. Tre arrivi, casi sospetti. Si metta la tuta, le lasci alla porta, niente discorsi». Le razioni non sono regolamentari: in cima ci sono dei bliny, avvolti in uno strofinaccio.",
		[2]= "«E guardi se l'uomo tossisce. È debole di petto. A vederlo, almeno».",
	},
	choice= {
		[1]= "Prendi le razioni",
	},
},
karantin_bus= {
	name= "La quarantena",
	episode= {
		[1]= "La quarantena è di quaranta giorni. Sul fianco dell'autobus le tacche sono centosessantadue. Dietro il filo hanno vangato un orticello, una giovane lava i panni e un bambino di tre anni spinge in giro un barattolo.",
		[2]= "L'uomo apre lo strofinaccio. «Con la cipolla. Se lo ricorda». Non mangia. «Mi avevano detto che Omsk non c'era più. Quattro anni li ho passati da solo, davvero. E all'accettazione c'era lei, con la mascherina. Ha guardato noi tre e ha detto: quarantena».",
		[3]= "«Il filo è solo appeso a un chiodo, potevamo andarcene da un pezzo. Dille che aspetto quanto le serve. Solo che al piccolo servirebbero degli stivali di feltro, prima del freddo».",
	},
	choice= {
		[1]= "Attacca discorso",
		[2]= "Chiedi se c'è un messaggio",
	},
},
inna= {
	episode= {
		[1]= "«I bliny si raffreddano».",
		[2]= "«Ha attaccato discorso», dice Inna dopo un'occhiata. Il modulo di rilascio è lì, compilato, tranne la data. «Finché lui sta là dentro, è tornato da me ed è solo malato. Anche lei cerca qualcuno. Ha pensato a cosa succede se lo trova?»",
		[3]= "«E ci va lo stesso». Inna mette la data. All'autobus ci andate insieme. Davanti al filo lei si toglie la mascherina, e l'uomo dice: «Ti sei tagliata i capelli».",
		[4]= "«Che numero?» Dall'armadio Inna prende un paio piccolo, mai messo, comprato una volta perché ci si crescesse dentro. Il modulo lo infila nel sinistro. «Li porti lei. Io non ci riesco ancora».",
		[5]= "«Quelli dell'autobus stanno bene e lavorano. Il bambino lo portano ai controlli». Inna allinea gli strumenti. «Più spesso del necessario. Lo prescrivo io».",
		[6]= "«Ha attaccato discorso», dice Inna dopo un'occhiata. Il modulo di rilascio è lì, compilato, tranne la data. «Finché lui sta là dentro, è tornato da me ed è solo malato. Lei i suoi li ha trovati, mi dicono. Erano gli stessi?»",
		[7]= "«E torna a casa lo stesso». Inna mette la data. All'autobus ci andate insieme. Davanti al filo lei si toglie la mascherina, e l'uomo dice: «Ti sei tagliata i capelli».",
	},
	choice= {
		[1]= "Di' di sì",
		[2]= "Dille degli stivali",
		[3]= "Scuoti la testa",
	},
},
photo_album_start= {
	episode= {
		[1]= "«Il dottore dice che i miei occhi possono spegnersi da un giorno all'altro. Per sette anni non sono andato a prendere l'album, pensavo sempre fosse presto. Velluto blu, nella credenza. Voglio impararlo bene a memoria. Dopo avrò solo quello da guardare».",
	},
	choice= {
		[1]= "Vai a prendere l'album",
	},
},
photo_album_flat= {
	name= "L'appartamento senza tetto",
	episode= {
		[1]= "Sopra la credenza c'è il cielo. L'album è al suo posto, gonfio d'acqua. Gli angolini tengono quaranta rettangoli bianchi regolari.",
		[2]= "Non affiora niente. Di una foto è rimasto un angolo: il sandalo di qualcuno.",
	},
	choice= {
		[1]= "Asciugalo foglio per foglio al fuoco",
	},
},
semyon= {
	episode= {
		[1]= "«Oggi la finestra la vedo ancora. Non corra, ma vada».",
		[2]= "Semjon Markovič si gira dalla parte sbagliata. «Gli occhi mi si sono spenti ieri. Non fa niente. Me lo racconterà lei». Accarezza il velluto e apre la prima pagina. «Allora, chi c'è qui?»",
		[3]= "Una donna su un portico azzurro, con gli occhi socchiusi. Una bambina in una tinozza. La stessa su uno slittino, senza un dente davanti. Il vecchio le ascolta tutte e quaranta. «Io avevo dei maschi», dice. «Ma non si fermi. Come si chiama la bambina?»",
		[4]= "Il vecchio tace, poi cerca gli angolini con le dita. «Questa è Gagra. Roza è arrabbiata perché ci metto tanto a mettere a fuoco. Questo è Miša con la tromba». Alla decima pagina ti scopri a chinarti per vedere.",
		[5]= "I vicini siedono intorno a Semjon Markovič. Ormai l'album se lo prestano a turno, una sera ciascuno, e ognuno mostra i suoi.",
	},
	choice= {
		[1]= "Racconta",
		[2]= "Di' che l'acqua ha lavato via le foto",
	},
},
bear_start= {
	episode= {
		[1]= "«Due carrettieri in un mese. E la bestiaccia nemmeno si nasconde: esce al palo quaranta, si alza in piedi e fa così con le zampe. Gli uomini non vogliono più guidare. Portami la pelle e non te ne pentirai».",
	},
	choice= {
		[1]= "Vai al palo",
	},
},
bear_post= {
	name= "Palo quaranta",
	episode= {
		[1]= "L'orso esce subito, grigio e magro. Si alza, tende le zampe e, pestando sul posto, gira in tondo su una bicicletta che non c'è. Poi s'inchina. Gli hanno limato i denti.",
		[2]= "L'orso si siede e aspetta lo zucchero. Nel fango dietro di lui c'è un'altra traccia, larga il doppio, e fresca. Quest'altro orso ha capito da un pezzo che a questo palo i carri si fermano.",
		[3]= "Quando è finita il vecchio orso striscia fuori da sotto il ponte e s'inchina di nuovo, per sicurezza. Ti segue fino al cancello.",
		[4]= "L'orso cammina finché applaudi. A sera ti bruciano le mani. Ormai i carri non hanno motivo di fermarsi al palo, e l'altro orso non ha niente da aspettare.",
		[5]= "L'orso prende il fucile per un oggetto di scena e, come gli hanno insegnato, cade un attimo prima dello sparo. Ti tocca sparare di nuovo.",
	},
	choice= {
		[1]= "Applaudi",
		[2]= "Aspetta l'altro",
		[3]= "Porta l'artista via dalla strada",
		[4]= "Spara a quello per cui pagano",
	},
},
darya= {
	episode= {
		[1]= "«Ho tre convogli fermi. A Kansk sta finendo il sale».",
		[2]= "«Allora? Dov'è la pelle?»",
		[3]= "Dar'ja esce con la carabina. L'orso pedala. «Goša», dice lei, con la voce di un'altra. «In terza ci portarono a vederti». Qualcuno sta già spingendo una bicicletta fuori dal magazzino.",
		[4]= "Sul collo Dar'ja trova il punto consumato da un collare di lustrini; un lustrino c'è ancora. Paga come promesso. Quando le dici della seconda traccia, ascolta senza guardarti.",
		[5]= "«La domenica Goša si esibisce. Mangia come un cavallo. L'ho messo a registro come cavallo».",
		[6]= "«Passiamo senza fermarci. I carrettieri gettano zucchero al palo, gli scemi».",
		[7]= "Dar'ja appoggia l'avambraccio alla zampa, e la zampa è più lunga. «È lui». Poi lei guarda fuori dal cancello, dove qualcuno aspetta seduto lo zucchero. «Goša», dice, con la voce di un'altra.",
	},
	choice= {
		[1]= "Di' che è fuori dal cancello, seduto",
		[2]= "Srotola la pelle",
		[3]= "Srotola la pelle dell'altro",
	},
},
hes_start= {
	episode= {
		[1]= [[«La linea di Bratsk è morta da sette anni. Ma da primavera la lancetta salta ogni sera, alle diciannove. Tre volte». Ti mostra il registro. «Non è induzione. È qualcuno a un interruttore. Sul manuale, tre vuol dire “mandate una squadra”. È una settimana a piedi».]],
	},
	choice= {
		[1]= "Di' che la squadra sei tu",
	},
},
oleg= {
	episode= {
		[1]= "«La lancetta è saltata di nuovo. Io risponderei, se avessi con che».",
		[2]= "Sopra la console brilla una lampadina. Oleg ci siede sotto con gli occhiali scuri e non la lascia spegnere a nessuno.",
	},
},
hes_dam= {
	name= "La diga di Bratsk",
	episode= {
		[1]= "L'acqua è a filo dell'orlo. «Solo tu? E va bene. Le paratoie sono chiuse dalla guerra; un'altra piena e passa di sopra. In due le alziamo». Una donna in giacca imbottita ti porta dall'altro lato. Sotto, nel letto asciutto, fumano dei camini.",
		[2]= "«Ci sono andata. A me non danno retta». La donna si abbottona la giacca. «Sono di Padun. Li ho già sommersi una volta, nel sessantuno. Con la banda».",
	},
	choice= {
		[1]= "Chiedi se laggiù lo sanno",
	},
},
hes_village= {
	name= "Padun Nuova",
	episode= {
		[1]= "«Lo sappiamo. Anche allora quella della diga disse che era necessario». Il vecchio appuntisce un palo. «Le case le spostammo, ma le tombe non ce le lasciarono spostare, non c'era tempo. Mia madre sta sott'acqua da trent'anni. Non ci muoviamo più. Che ci sommerga, saremo più vicini».",
		[2]= "«Sull'altura. Nei giorni calmi il campanile lo tocchi col remo». Su una scheggia di legno calcoli di quanto calerà l'acqua, e gliela mostri. Il vecchio guarda a lungo. Poi grida per la via che attacchino i cavalli.",
		[3]= "I tronchi hanno ancora i numeri dell'altra volta. Alla terza fila il vecchio non resiste più: «Il quattordici non lì, va sotto la finestra». A notte ci lavorano tutti.",
	},
	choice= {
		[1]= "Chiedi quanto in alto era il cimitero",
		[2]= "Comincia a smontargli la casa, in silenzio",
	},
},
hes_gates= {
	name= "La diga di Bratsk",
	episode= {
		[1]= "Il verricello ha due manovelle. Una è lucida: sono sette anni che Tamara Ivanovna ci prova da sola.",
		[2]= "L'intera diga vibra. Da qualche parte, giù, una turbina gira da sé. Al mattino dall'acqua è spuntato un campanile, e poi un'altura, grigia di fango. Le barche stanno già salpando. Una vira verso la diga.",
		[3]= "Prokopij non dice buongiorno. «Avevi una pianta di chi sta dove. Le croci non ci sono più». Tamara Ivanovna la porta addosso, in tela cerata, consumata alle pieghe. Lui le fa posto in barca.",
	},
	choice= {
		[1]= "Prendi l'altra",
		[2]= "Scendi con lei all'acqua",
	},
},
radio_start= {
	episode= {
		[1]= "A un palo è inchiodato un pezzo di compensato: «A chi viene da ovest: si hanno notizie della stazione meteo 22003? Ha smesso di trasmettere. Centro radio, seguire i fili». Rileggi il numero. Per sette anni hai cominciato con quello ogni mattina.",
	},
	choice= {
		[1]= "Segui i fili",
	},
},
radio_hut= {
	name= "Il centro radio",
	episode= {
		[1]= "I registri arrivano al soffitto. «Il ricevitore è buono, ma il trasmettitore è bruciato il primo giorno. Ascolto cinque stazioni. In sette anni non ho risposto a nessuna, e loro continuano. Anzi, quattro. La zero tre ha smesso, sul mare di Barents. Uno così ordinato».",
		[2]= "«Una valvola. Il radiofaro del campo d'aviazione ne ha una uguale, ma c'è un nido». Margarita sta già rimettendo le cuffie. «Quello della zero tre alla fine dava sempre due lettere in più, N e K. Ho guardato in tutti i codici».",
	},
	choice= {
		[1]= "Chiedi cos'ha il trasmettitore",
	},
},
radio_beacon= {
	name= "Il radiofaro",
	episode= {
		[1]= "La sala apparati è piena di favi fino al soffitto. La valvola s'intravede nella cera come una mosca nell'ambra. I muri ronzano.",
		[2]= "La valvola è grande come un vaso di cetrioli. La cera l'ha conservata meglio di qualsiasi imballaggio.",
	},
	choice= {
		[1]= "Apriti un varco",
		[2]= "Lancia un fumogeno",
		[3]= "Aspetta il freddo della notte e striscia",
	},
},
radio_midnight= {
	name= "Il centro radio",
	episode= {
		[1]= "La valvola si riempie di arancione. A mezzanotte Dikson batte vento e pressione e, come sempre, aspetta tre secondi. A Margarita trema la mano, tanto che se la mette sotto il braccio. «Non ce la faccio. Tu sei capace?»",
		[2]= "Trasmetti: «Ricevuto». L'etere tace. Poi Dikson, lentissimo, chiede di ripetere, e dietro di lui, fuori turno, si accalcano gli altri tre. Margarita non li trascrive. Ti guarda la mano. «Allunghi le linee», dice.",
		[3]= "Margarita prende il libro delle abbreviazioni e ci scrive a mano i due nomi, sotto la N. Poi apre il tuo registro e sotto l'ultimo bollettino annota: «Arrivato di persona».",
		[4]= "«Brutto», dice Margarita. «Sette anni di brutto. Il nove febbraio dell'ottantanove non sei andato in onda, e ho vegliato tutta la notte». Dici che non ti eri svegliato. Ti colpisce col registro.",
	},
	choice= {
		[1]= "Siediti al tasto",
		[2]= "Di': Nina e Katja",
		[3]= "Chiedi che tempo faceva",
	},
},
}
