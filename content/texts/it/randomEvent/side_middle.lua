return {
german_start= {
	episode= {
		[1]= "«Nel bosco c'è un tedesco. Lo prendo ogni autunno, e ogni primavera quel porco scappa». Il vecchio prova a tirarsi su e non ci riesce. «Le gambe. Vai tu. Ma vivo, capito? Si raffredda facilmente».",
	},
	choice= {
		[1]= "Di': «Signorsì»",
	},
},
german_dugout= {
	name= "La capanna interrata",
	episode= {
		[1]= "Alla capanna porta un vialetto cosparso di sabbia. All'ingresso siede un uomo con la valigia pronta e guarda l'orologio.",
		[2]= "«Sono di Lipsia, ero venuto per regolare le seminatrici. Il primo inverno mi volevano impiccare per i missili. Kuz'mič disse: un prigioniero no. Così sono prigioniero, e d'estate evado, perché camminare gli fa bene». L'uomo cerca qualcuno dietro di te. «Perché non è venuto lui?»",
		[3]= "Dieter si toglie gli occhiali e li pulisce. Poi da sotto il tavolaccio tira fuori una sedia su ruote di seminatrice. «La facevo per l'anno prossimo. Andiamo in fretta».",
	},
	choice= {
		[1]= "Di': «Hände hoch»",
		[2]= "Digli delle gambe",
	},
},
kuzmich= {
	episode= {
		[1]= "«Avvicinati al tedesco sottovento. E portagli una sciarpa, non ha mai la sciarpa».",
		[2]= "Dieter aspetta fuori. Kuz'mič è steso verso il muro. «Preso? Be', allora è tutto. Scrivi la resa. Che viva da cristiano. La mia guerra è finita».",
		[3]= "Firmano su uno sgabello. Kuz'mič chiede al tedesco come si chiama, a proposito. Poi fa tirare fuori da sotto il letto una bottiglia messa via nel quarantatré per la vittoria.",
		[4]= "«Mani di pasta frolla». Kuz'mič si tira su. La sedia la chiama preda bellica, e in un minuto corre già per il cortile. Davanti, chinandosi e scegliendo il terreno più liscio, scappa il tedesco.",
		[5]= "Kuz'mič dorme. Dieter, accanto a lui, si porta un dito alle labbra. «Adesso dorme molto. È la pace».",
		[6]= "«Ieri ho inseguito il tedesco fino ai bagni. Si sta indebolendo».",
	},
	choice= {
		[1]= "Stendi l'atto di resa",
		[2]= "Di' che il tedesco è scappato ancora",
	},
},
red_mushrooms_start= {
	episode= {
		[1]= "«Da due anni è tutto pulito. Latte, pesce, tutto. La gente dice che la terra è guarita, alla mia bambina regalano mele». Batte l'unghia sul quadrante. «Portami dei funghi rossi dal bosco color ruggine. Così, pro forma».",
	},
	choice= {
		[1]= "Vai per funghi",
	},
},
red_mushrooms_wood= {
	name= "Il bosco rosso",
	episode= {
		[1]= "I pini sono rosso ruggine e non marciscono. I funghi sono rossi da parte a parte, grandi come piatti, e nessuno ha il verme. La bocca ti sa di monete.",
		[2]= "Il fungo è caldo. La giornata è fredda.",
		[3]= "Lo porti sul palo, come una lanterna. Chi incontri scende dalla strada.",
	},
	choice= {
		[1]= "Corri dentro e cogline uno",
		[2]= "Pescane uno con un palo",
	},
},
taras= {
	episode= {
		[1]= "«Non c'è fretta», dice. «Quando ci vai?»",
		[2]= "Taras avvicina la sonda al fungo. Silenzio. La posa proprio sul cappello. «Pulito», dice, e si siede per terra. Fuori c'è la fila coi bidoni del latte.",
		[3]= "Era un filo staccato. Il contatore si strozza nei suoi scatti. A notte Taras ha scartato un terzo delle scorte e due pozzi su cinque. Per ultima ha misurato sua figlia, tre volte. Il contatore scatta piano, come per tutti.",
		[4]= "La fila tace. «Be', per due anni abbiamo mangiato da cristiani», dice una vecchia. Qualcuno ricorda che a scuola c'era un contatore uguale, e vanno a prenderlo. Taras lo tirano su da terra.",
		[5]= "Il fungo abita in una pentola di piombo. Ogni mattina Taras solleva il coperchio e ascolta il crepitio come altri gli uccelli.",
	},
	choice= {
		[1]= "Apri il contatore e trova il guasto",
		[2]= "Apri la porta e dillo alla fila",
	},
},
soil_start= {
	episode= {
		[1]= "«La paglia resta lì sette anni e non marcisce. In questa terra c'è tutto, e nessuno. L'istituto aveva un campione, un metro cubo, sotto vetro dal 1900. Portamene una manciata. Solo per annusarla».",
	},
	choice= {
		[1]= "Vai all'istituto",
	},
},
soil_museum= {
	name= "Il museo dei suoli",
	episode= {
		[1]= "Il cubo è intero. Il vetro sopra è scostato, e il guardiano ci svuota una teiera. «Non si toccano gli oggetti esposti. Lo nutro dal 1960. Ce li ho messi io, dal vaso del ficus, per la pesca».",
		[2]= "Il guardiano rivolta una zolla. Qualcosa di rosa e bagnato si ritira nel buco. Ti rendi conto che in tutti questi campi non ne hai visto uno. «Perché», dice il guardiano, «fuori sono finiti?»",
		[3]= "Il guardiano conta trenta vermi, come si conta il resto. Poi ne cambia due: quelli sono i preferiti.",
		[4]= "Il guardiano scava in tre punti, annusa la vanga e torna indietro in silenzio. «E io ci pescavo i persici», dice, e trova un barattolo più grande.",
	},
	choice= {
		[1]= "Chiedi che cosa ci ha messo",
		[2]= "Baratta con del tè",
		[3]= "Portalo a vedere un campo",
	},
},
lidia= {
	episode= {
		[1]= "«Il campione è al primo piano, dietro la marmotta impagliata».",
		[2]= "Lidija annusa a occhi chiusi. Poi nel palmo la terra si muove. Non grida. Dice pianissimo: «Chiudi la porta».",
		[3]= "Lidija dispone i vermi uno per uno, a un palmo di distanza. Stanno lì. Poi uno capisce da che parte ha la testa, e va giù. «Tre giorni», dice.",
		[4]= "Una sentinella con la doppietta difende l'aiuola dai corvi. «Troppo presto», dice Lidija.",
		[5]= "Mezzo insediamento è a quattro zampe. Dalla terra spunta una pagliuzza, tirata dentro a metà, e accanto c'è un minuscolo mucchietto attorcigliato. Il capo si toglie il berretto.",
		[6]= "«I vermi sono avanzati di un metro e dieci. Metto i picchetti».",
	},
	choice= {
		[1]= "Scava un'aiuola per loro",
	},
},
vodka_start= {
	episode= {
		[1]= "«Trovami della vodka. Quella di stato, con la stagnola. A me qui non la vendono, sanno tutti com'ero». Si liscia una lettera sul ginocchio. «Undici anni senza una goccia. Non pensare male. O pensa quello che vuoi».",
	},
	choice= {
		[1]= "Cerca una bottiglia",
	},
},
grisha= {
	episode= {
		[1]= "Su una cassa ci sono cinque bicchieri, lavati fino a farli cantare.",
		[2]= "Griša copre quattro bicchieri col pane. «Sul Testardo giurammo che l'ultimo avrebbe bevuto agli altri. Be', è morto il macchinista. E a Tonja giurai che mai più. Ed è morta anche lei». Griša guarda il quinto. «Un vivo lo convinci».",
		[3]= "Griša ti fissa, poi tira fuori il ruolo d'equipaggio e ti ci scrive: ingrassatore. «Allora non sono l'ultimo». A bere sei tu, tutti e cinque i bicchieri, e lui ti racconta chi era ognuno.",
		[4]= "Griša tiene il bicchiere fino al buio. Poi intinge un dito e se lo passa sulle labbra. «I ragazzi diranno che ho bevuto. Tonja dirà che non conta». Il resto va al Don.",
		[5]= "«La pompa va? Viene dal Testardo. Non risparmiarla, non capirebbe».",
	},
	choice= {
		[1]= "Posa la bottiglia",
		[2]= "Chiedi di entrare nell'equipaggio",
		[3]= "Siediti accanto a lui e taci",
	},
},
science_start= {
	episode= {
		[1]= "«Nel settantanove ho fatto un errore. Apposta. Un meno al posto di un più, e l'intera serie non doveva esplodere. Centoquaranta ordigni». Lev Arkad'evič ordina le schegge di legno per lunghezza. «Vorrei solo vedere se è passato. Pagina quarantuno».",
	},
	choice= {
		[1]= "Vai a prendere il quaderno",
	},
},
science_safe= {
	name= "La sezione calcolo",
	episode= {
		[1]= "Nella sezione ci sono due scrivanie accostate e un solo attaccapanni. La cassaforte è sigillata con la plastilina.",
		[2]= "Pagina quarantuno. Il meno è stato corretto in più, con mano leggera e lo stesso inchiostro. C'è un biglietto fermato con una graffetta: «Ljova caro, sei stanco. Ho corretto io, non ha visto nessuno. La zuppa è sul davanzale. T.»",
		[3]= "Con una lametta, lungo la fibra, come si toglie una sbavatura. Ne esce un bel meno. Il biglietto lo bruci.",
		[4]= "Il quaderno pesa due etti. Cambi mano più volte.",
	},
	choice= {
		[1]= "Trova il codice",
		[2]= "Sfonda il retro",
		[3]= "Togli il biglietto e gratta via il trattino",
		[4]= "Lascialo com'è",
	},
},
lev= {
	episode= {
		[1]= "«Aspetto da sette anni. Non corra».",
		[2]= "Lev Arkad'evič si pulisce le mani sulla giacca, poi un'altra volta.",
		[3]= "«L'errore è passato». Il vecchio accarezza la pagina. «Centoquaranta città. In piedi da qualche parte, e non lo sanno». Poi si acciglia. «Ma come ha fatto Tanja a non vederlo? A lei non sfuggiva niente. Allora aveva capito». E piange.",
		[4]= "Il vecchio legge a lungo, anche se sono tre righe. «A Tanja non l'avevo detto, capisce. Per proteggerla». Il quaderno lo mette nella stufa e il biglietto nel taschino. «Era zuppa di piselli. Me lo ricordo, quel giorno».",
		[5]= "A ogni nuovo arrivato il vecchio chiede se si sa qualcosa da oltreoceano. Qualcosa si dovrebbe pur sapere.",
		[6]= "«Ho preso due allievi. Insegno loro a controllarsi a vicenda. E a chiedere, prima di correggere».",
	},
	choice= {
		[1]= "Dagli il quaderno",
		[2]= "Dagli il quaderno e il biglietto",
	},
},
defence_start= {
	episode= {
		[1]= "«Quaranta fucili, vengono da est. Il consiglio ha deliberato: sul ponte non passa nessuno, fuoco senza preavviso». Fuori dalla finestra si annoia un plotone. «Vai tu. Da solo. Ecco un fumogeno».",
		[2]= "«Io ho un buon binocolo», dice il comandante mentre esci. «Il consiglio no».",
	},
	choice= {
		[1]= "Prendi servizio",
	},
},
defence_bridge= {
	name= "Il posto al ponte",
	episode= {
		[1]= "Vengono in colonna, fucile in spalla. I fucili sono intagliati da assi di staccionata e anneriti di fuliggine. La prima fila sono donne, l'ultima bambini. Un chilometro dietro si alza la polvere di quelli per cui è stato intagliato tutto questo.",
		[2]= "Le donne e i bambini passano senza perdere il passo: temono che se no cadrebbero. L'ultimo ragazzino ti consegna il suo fucile. I banditi sono arrivati all'altra sponda.",
		[3]= "Sul ponte non è passato nessuno che avesse di che sparare. L'ordine si può leggere anche così.",
		[4]= "Dal fumo spuntano quaranta canne, puntellate sul parapetto. Perdi la voce su «seconda mitragliatrice, sveglia». La polvere fa dietrofront.",
		[5]= "L'ultima asse la togli con le pallottole che ti passano accanto. Dall'altra sponda ti spiegano a lungo cosa sei.",
	},
	choice= {
		[1]= "Alza la sbarra",
		[2]= "Abbassa la sbarra",
		[3]= "Accendi il fumogeno e comanda una compagnia",
		[4]= "Smonta il tavolato",
	},
},
rustam= {
	episode= {
		[1]= "«Perché non sei al tuo posto?»",
		[2]= "Il comandante scrive il rapporto e non alza gli occhi. In cortile mangiano in quaranta.",
		[3]= "«I miei avrebbero ubbidito. Li ho addestrati io». Il comandante mette un punto. «Tu hai un richiamo, come esterno. Ritiralo dal furiere».",
		[4]= "Il comandante esamina il fucile da armaiolo. L'otturatore è intagliato in ogni dettaglio. «Nemico disarmato», scrive. «Chi l'ha fatto si presenti in officina».",
		[5]= "Il comandante dorme sulla scrivania, la guancia sul binocolo. La sentinella ti mostra il pugno.",
	},
	choice= {
		[1]= "Chiedi perché non ha mandato i suoi",
		[2]= "Posa sul tavolo il fucile di legno",
	},
},
transport_start= {
	episode= {
		[1]= "«Vogliono che guidi un tram. Io no. Quando hanno suonato le sirene ho lasciato la vettura e sono corsa al nido. E non ho aperto le porte. Sono ad aria compressa, da dentro non si può». Raisa guarda oltre te. «Era pieno. Vai a contare. Devo sapere quanti».",
	},
	choice= {
		[1]= "Trova la vettura",
	},
},
transport_tram= {
	name= "Il tram",
	episode= {
		[1]= "La vettura è ferma a un incrocio, e tra i ganci cresce una betulla. Le porte sono chiuse. I vetri sono così impolverati che dentro non si vede niente.",
		[2]= "Vuoto. Il vetro posteriore è stato tolto e appoggiato alla fiancata, intero. Al posto di guida c'è il libro dei reclami, aperto, con sopra un ceppo del freno.",
		[3]= "«La conducente ha lasciato la vettura senza annunciare la fermata. Siamo usciti da soli, tutti, il rifugio è qui accanto. Abbiamo visto dove correva. Nessun reclamo». Le firme scendono in fretta per la pagina. Una aggiunge: «Io sì, invece».",
	},
	choice= {
		[1]= "Forza una porta",
		[2]= "Leggilo",
	},
},
raisa= {
	episode= {
		[1]= "«Tram tre-dodici. Ma conta bene».",
		[2]= "«Quanti?» Dici nessuno, e le dai il libro. Raisa legge muovendo le labbra. All'ultima firma le scappa una risata. «È quello col cappello. Viaggiava con me tutti i giorni».",
		[3]= "Raisa accenna al cortile, dove un ragazzo allampanato fa correre un cerchio. «Sette anni che lo guardo e penso a quanto è costato. E salta fuori che era gratis».",
		[4]= "Raisa trova una matita, e sotto «Provvedimenti adottati» scrive: «Conducente richiamata». Poi va a chiedere quando comincia il turno.",
		[5]= "«Andiamo dal cancello ai bagni. Le porte le ho fatte togliere. C'è corrente, si lamentano». È contenta.",
	},
	choice= {
		[1]= "Chiedi se ha fatto in tempo",
		[2]= "Non chiedere",
	},
},
romantic_start= {
	episode= {
		[1]= "«Scrivo per Tolja, della fonderia, a Ljuba, allo scalo. Che ragazza. Come scrive della neve. Usa il punto e virgola». Ada Markovna allinea la busta. «Da tre settimane non una riga. Tolja soffre molto. Immagino».",
	},
	choice= {
		[1]= "Prendi la lettera",
	},
},
romantic_halt= {
	name= "Lo scalo",
	episode= {
		[1]= "Ljuba stende un paio di pantaloni da uomo. «Io e Tolja stiamo insieme da primavera, è qui un giorno sì e uno no. Che lettere? Ah, quelle le ha il vecchio Keša. Gliele ho passate subito, mi fanno venire il mal di testa».",
		[2]= "Le lettere sono in ordine di data. «Ho smesso di rispondere. Non è onesto: un giovane di tale mente, di tale cuore, che scrive a uno sciocco di settant'anni. E quando lo incontro mi fa: ehilà, nonno. Che autocontrollo».",
		[3]= "Il vecchio sposta lo scambio, anche se non c'è treno, e lo rimette com'era. Scrive fino a sera. Ne viene fuori una riga sola, e per la prima volta è firmata «Innokentij».",
		[4]= "«Non vede l'ora», ripete il vecchio, e da sotto il materasso tira fuori tre settimane di fogli mai spediti.",
	},
	choice= {
		[1]= "Entra nella cabina degli scambi",
		[2]= "Digli di Ada Markovna",
		[3]= "Di' che il giovane non vede l'ora",
	},
},
ada= {
	episode= {
		[1]= "«Non sgualcisca la lettera. E guardi com'è Ljuba. Per Tolja».",
		[2]= "Ada Markovna vede la busta e continua a temperare la matita finché non ne resta più.",
		[3]= "«Non sono Ljuba; mi perdoni». Ada Markovna ci mette cinque minuti a leggere la riga. «Inaudito. Due anni. È almeno alto?» E senza aspettare risposta: «Chi potrebbe prestarmi delle scarpe, qui?»",
		[4]= "Ada Markovna legge in piedi. «È viva. Aveva il raffreddore». Si affaccia Tolja, per invitarla alle nozze. «Non ora, Anatolij», dice. «Ci sta interrompendo».",
		[5]= "«Ci siamo visti. Due ore in silenzio, terribile. Siamo d'accordo che scriverà».",
		[6]= "«Tolja e Ljuba si sono sposati e dividono una stanza. Eppure, s'immagini, la corrispondenza continua». Ada Markovna intinge la penna.",
	},
	choice= {
		[1]= "Dalle la riga",
		[2]= "Dalle il pacchetto",
	},
},
pump_start= {
	episode= {
		[1]= "«Ne pompo cento, qui ne arrivano novanta. Segui il tubo. Ci andrei io, ma non ho a chi lasciare la pompa: avevo un aiutante, mio figlio, e l'hanno messo fuori dal cancello con gli altri che tossivano. Quattro anni fa». Stringe un premistoppa. «D'inverno».",
	},
	choice= {
		[1]= "Segui la condotta",
	},
},
pump_main= {
	name= "La condotta",
	episode= {
		[1]= "In un avvallamento al tubo è saldata una derivazione. Il cordone di saldatura è regolare, squama su squama, e va da destra a sinistra. Un tubo di gomma corre verso delle capanne interrate; c'è un orto, e qualcuno che tossisce. Non esce nessuno.",
		[2]= "La gomma si affloscia. Accanto alle capanne una donna guarda dentro l'annaffiatoio. Il pezzo col cordone lo metti nel sacco, per il rapporto.",
		[3]= "Trentuno forellini, giusto dieci metri cubi. All'ultima giunzione qualcuno ti ha lasciato un cetriolo, e un pezzo di prova con lo stesso cordone.",
	},
	choice= {
		[1]= "Taglia la derivazione e tappa il foro",
		[2]= "Lasciala, e chiudi ogni perdita della linea",
	},
},
galiya= {
	episode= {
		[1]= "«Novanta», dice per salutarti.",
		[2]= "«Cento», dice Galija. «Cos'era?» Posi il pezzo sul tavolo. Lei passa l'unghia sul cordone, da destra a sinistra. «Quanto ho provato a fargli cambiare mano. Non c'è ruggine. Quando è stato fatto?»",
		[3]= "Galija conta tutto ciò che spetta per aver trovato una perdita. Poi prende maschera ed elettrodi. «Bada alla pompa fino a domattina. Se chiedono, c'è un'altra perdita da qualche parte».",
		[4]= "Galija prende una chiave e batte sul tubo: due, poi uno. Così lo chiamava a pranzo. Aspettate a lungo. Poi il tubo risponde.",
		[5]= "Nel registro c'è una colonna nuova, «Evaporazione». La domenica Galija va a ispezionarla, con una torta.",
	},
	choice= {
		[1]= "Di': quest'estate. E che hai tappato il foro",
		[2]= "Di': quest'estate. Coltivano cetrioli",
	},
},
veterinar_start= {
	episode= {
		[1]= "Il cavaliere sta in sella tutto storto. Non ti guarda in faccia, ti guarda le mani. «Meccanico? Bene. Qui il dottore sono io, anche se di pecore. Portami dalla stazione veterinaria la scatola dei ferri. È un caso serio, settanta chili».",
	},
	choice= {
		[1]= "Vai a prendere i ferri",
	},
},
veterinar_station= {
	name= "La stazione veterinaria",
	episode= {
		[1]= "Sul muro una tavola mostra gli organi interni della pecora. In tanti anni ci hanno aggiunto correzioni a matita: «nell'uomo più a sinistra», «l'uomo ne ha uno solo». Sotto l'armadietto dei ferri fruscia qualcosa.",
		[2]= "La scatola è ancora sigillata. Ci pensi su e arrotoli anche la tavola.",
	},
	choice= {
		[1]= "Sposta l'armadietto",
		[2]= "Pesca la scatola dalla finestra",
	},
},
veterinar_camp= {
	name= "Il campo invernale",
	episode= {
		[1]= "Il tavolo è raschiato e l'acqua bolle. Non c'è paziente. Aslan si toglie la camicia, si sdraia e si appoggia uno specchio sul petto. «Appendice. Io parlo, tu fai. Pensa che sia un carburatore».",
		[2]= "Aslan dà ordini con calma, come al parto di una pecora. Alle parole «e ora la cosa più importante» gli si rovesciano gli occhi. Lo specchio cade.",
		[3]= "In un angolo, piccolissimo: «nell'uomo legare DUE VOLTE (Achmet, 1988, perdonami)». Leghi due volte.",
		[4]= "Due fascette, taglia in mezzo. Controlla che non trasudi. Avanza un pezzo solo, come previsto.",
	},
	choice= {
		[1]= "Lavati le mani",
		[2]= "Consulta la tavola",
		[3]= "Fai come con un manicotto bruciato",
	},
},
veterinar_morning= {
	name= "Il campo invernale",
	episode= {
		[1]= "Intorno alla tenda c'è una trentina di persone, con bambini e montoni. Nessuno parla. Da dentro si sente: «Chi è che cuce così? Cosa sono, un sacco?»",
		[2]= "«Per sette anni ho pensato: se muoio è finita, non c'è nessuno. E ce l'ha fatta uno di passaggio». Aslan indica la ragazzina che ieri teneva la lampada e non ha distolto gli occhi. «Domani comincia con una pecora».",
	},
	choice= {
		[1]= "Entra",
	},
},
}
