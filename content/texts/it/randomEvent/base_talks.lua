return {
boatman_camp_chat= {
	name= "Parla del villaggio",
	episode= {
		[1]= "«Sedici case, undici barche. Mangiamo ciò che dà il lago, e il contatore Geiger lo teniamo in tasca». Stringe un nodo coi denti. «Al bar ti trovano lavoro. Fallo bene, e la mercante si ricorderà di cosa tiene sotto il banco».",
		[2]= "«I treni sono passati sul ponte di notte. I finestrini erano verniciati di bianco». Il barcaiolo guarda la rete. «Qualcuno aveva grattato un buco nella vernice. In basso, ad altezza di bambino».",
		[3]= "«La cima d'ormeggio è più nodi che cima. Se ti capitasse della corda…»",
		[4]= "Il barcaiolo si passa tutta la corda nel pugno cercando il marcio, e un po' gli dispiace non trovarne.",
	},
},
guard_leningrad= {
	name= "Parla del campo",
	episode= {
		[1]= "«Ci hanno mandati per tre settimane, a contare i danni. Sette anni fa». Il sergente raddrizza la sbarra, che è un pezzo di grondaia. «Siamo arrivati alla lettera K. In città non andare senza maschera».",
		[2]= "«Ero nel cordone allo scalo merci. L'ordine era di guardare verso l'esterno». Tace. «Quindi ho solo sentito. Erano molto silenziosi. Una chiedeva sempre se aveva spento il ferro da stiro».",
		[3]= "«Una sentinella non può fumare, mangiare, bere né accettare oggetti. Ma un oggetto si potrebbe dimenticare su quel paletto».",
		[4]= "Lasci le sigarette sul paletto. Quando ti volti, il paletto è vuoto e il sergente scruta l'orizzonte.",
	},
},
local_tver= {
	name= "Parla del mercato",
	episode= {
		[1]= "«La riva sinistra non voleva andare a destra, e la destra non voleva andare a sinistra. Si sono incontrati a metà e hanno cominciato a vendere». Ti stacca un biglietto del tram. «È gratis. Alla gente fa piacere riceverlo».",
		[2]= "«I treni sono rimasti qui due giorni, ad aspettare una locomotiva. Lanciavamo pane verso le feritoie dei vagoni. Quasi tutto cadeva prima». Riavvolge il rotolo. «Il giorno dopo sono venuti i ragazzi, quelli che sapevano tirare».",
		[3]= "«Le assi della terza campata vanno su e giù come i tasti di un piano. Dieci chiodi e si zittirebbero».",
		[4]= "Zia Šura i chiodi li pianta da sé, con un peso della bilancia. A te tocca un biglietto col numero fortunato.",
	},
},
local_ryazan= {
	name= "Parla dell'artel",
	episode= {
		[1]= "«In quaranta raccolgono e io assaggio. Se al mattino mi alzo, vanno in botte». Ti mostra un quaderno di disegni; alcuni sono barrati da un'altra mano. «Quello era l'assaggiatore prima di me».",
		[2]= "«Lungo la scarpata i lattari sono una meraviglia. Ogni quaranta chilometri una macchia, dove i treni si fermavano e si scavava». Chiude il quaderno. «Lì non raccogliamo».",
		[3]= "«Abbiamo funghi fino al tetto e niente con cui salarli. Tra tre giorni sarà tutto zuppa».",
		[4]= "Mitrič si bagna un dito e assaggia anche il sale, per abitudine. «Domattina ti dico se è buono».",
	},
},
local_tula= {
	name= "Parla della corte",
	episode= {
		[1]= "«Tutta la città faceva fucili, e poi la gente ha voluto acqua bollente». Dietro di lei c'è un samovar alto quanto un uomo, con la targa di un razzo. «Non si è mai raffreddato dal primo inverno».",
		[2]= "«Al nostro reparto arrivò un ordine: tremila chiavistelli, da montare sul lato esterno delle porte». Klavdija strofina una saldatura col pollice. «Superammo il piano. Ebbi un premio».",
		[3]= "«Sono sei anni che mettiamo in infusione foglie di carota. I bambini credono che il tè sappia di quello».",
		[4]= "A tutta la corte ne tocca un sorso a testa. I bambini fanno smorfie e chiedono quello vero.",
	},
},
local_briansk= {
	name= "Parla del campo",
	episode= {
		[1]= "«Questi rifugi li ho scavati a quindici anni. Poi per quaranta li ho mostrati alle scolaresche». Dà una pacca a un tronco. «Quando suonarono le sirene avevo una gita. Sono quelli lì, di guardia».",
		[2]= "«La carica sotto la rotaia c'era già. Poi ho visto in un vagone dei panni stesi». Si tira i baffi. «L'ho tolta. Ancora non so se ho fatto bene».",
		[3]= "«Ogni sera alle otto ascoltiamo il comando. Da un mese lo ascoltiamo senza batterie».",
		[4]= "Alle otto tutto il campo siede intorno all'apparecchio. Sibila. «Ecco», dice Fomič. «Tutta un'altra cosa».",
	},
},
local_kiev= {
	name= "Parla delle grotte",
	episode= {
		[1]= "«Dodici metri d'argilla sopra la testa. I monaci scavavano per fuggire il mondo, e ne è venuto un rifugio a norma». Fratello Nestor ripara la candela. «I vecchi inquilini si sono stretti un po'. Nessuno si è lamentato».",
		[2]= "«La gente mi porta nomi, per le preghiere. Ho due libri, i vivi e i morti. Per quelli dei treni ho dovuto cominciarne un terzo». Intinge la penna. «I tuoi come si chiamavano?»",
		[3]= "«Ai bambini insegniamo le lettere al tatto. Con un po' di cera per le candele vedrebbero come sono fatte».",
		[4]= "Fratello Nestor fa candele sottili come fiammiferi. Ognuna basta per una lettera, e lui comincia dalle vocali.",
	},
},
local_voronej= {
	name= "Parla delle pompe",
	episode= {
		[1]= "«Corvo era mio padre. Stava seduto su quaranta tonnellate di benzina con la sigaretta accesa e parlava con chi arrivava». Galka scrolla la cenere. «Si sono rivelati tutti ragionevoli. La cisterna è vuota da anni, l'abitudine è rimasta».",
		[2]= "«Non treni. Autobus, con le tendine. Facevano il pieno qui, coi buoni». Galka strizza gli occhi. «I buoni erano datati agosto. E la febbre è venuta in ottobre».",
		[3]= "«Il motore della pompa va avanti sulla fiducia. Mi basterebbe una candela».",
		[4]= "Il motore prende. Tutte le cornacchie lasciano la pensilina, fanno un giro e si posano di nuovo nello stesso ordine.",
	},
},
local_rostov= {
	name= "Parla del silo",
	episode= {
		[1]= "«Otto torri, raccolto dell'ottantatré. Ne abbiamo mangiate cinque». Ašot sposta il peso lungo il braccio. «In primavera si semina. Metà spunta, e metà di quella è grano. Ho fatto i conti: ci arriviamo per un pelo».",
		[2]= "«Le loro razioni le ho caricate io. Quattro etti a testa per trenta giorni». Ti guarda. «Non si nutre la gente trenta giorni per poi fucilarla. Lo dico a tutti».",
		[3]= "«I sacchi si scuciono. Da qui al mulino c'è un sentiero di grano, e i passeri non riescono più a volare. Mi serve del filo».",
		[4]= "Ašot pesa il filo e lo segna a registro. Poi pesa te, gratis, e schiocca la lingua.",
	},
},
local_arzamas= {
	name= "Parla del sito",
	episode= {
		[1]= "«Questa città non era su nessuna mappa, quindi nessuno l'ha presa di mira». Si pulisce gli occhiali. «La cosa la facevamo noi, capisci. Adesso facciamo stufe. Ottime stufe: farle male non siamo capaci».",
		[2]= "«Progress era un altro ministero. Ci chiedevano tabelle: che dose, quanti giorni. Credevamo fosse per curare». Si rimette gli occhiali. «Le mandammo con una lettera di accompagnamento».",
		[3]= "«Ho un calcolo che direbbe quando la terra sarà pulita. Ci vogliono un paio di notti e del caffè».",
		[4]= "Il compagno N. annusa il caffè e lo mette in cassaforte. «Grazie. Scopro di non avere fretta di saperlo».",
	},
},
local_izhevsk= {
	name= "Parla del rione",
	episode= {
		[1]= "«Ogni casa fa un pezzo. I Petrov le molle, la vedova i percussori». Si toglie l'ovatta da un orecchio. «Un fucile intero nessuno lo fa senza i vicini. È una via molto pacifica».",
		[2]= "«La scorta faceva revisionare qui i fucili. Ottomila chilometri tra andata e ritorno, e le canne erano pulite». Ci pensa. «Quindi nessuno è scappato. Io sarei scappata».",
		[3]= "«I fucili li ingrassiamo con grasso d'oca. Sparare sparano, ma i cani seguono i clienti fino a casa. Hai dell'olio da macchina?»",
		[4]= "Zina se ne mette una goccia dietro l'orecchio, come un profumo, e il resto lo porta via con due mani.",
	},
},
local_sverdlovsk= {
	name= "Parla della fucina",
	episode= {
		[1]= "«La fabbrica grande si fermò con la corrente. Questa era un museo: una ruota, un maglio, uno stagno. Tolto il cordone, è partita». Ti lascia cadere in mano un dado e se lo riprende. «Qui è denaro. Una filettatura è difficile da falsificare e serve sempre».",
		[2]= "«Qui ai treni cambiavano le ruote. Io passavo a batterle. Battevo, e da dentro battevano anche loro». Danila gira la sbarra nel fuoco. «Tutti e quaranta i vagoni».",
		[3]= "«Abbiamo bruciato i cartelli, le panche e la sedia della custode. O c'è del carbone, o tocca all'alce impagliato».",
		[4]= "Il fuoco da rosso si fa bianco. L'alce lo riportano al suo posto.",
	},
},
local_chelyabinsk= {
	name= "Parla della fabbrica",
	episode= {
		[1]= "«La catena avanza di un posto al mese. La spingiamo noi». Valja indica col guanto: in fondo al reparto qualcosa ha già i cingoli. «Un trattore all'anno. E dal nostro cancello parte la ferrovia. Ti porta solo dove ti conoscono».",
		[2]= "«A ogni treno agganciavano due pianali coi nostri bulldozer. Pensavamo: per costruire». Si infila il guanto. «E alcuni hanno costruito davvero. Ho chiesto».",
		[3]= "«Il trattore di quest'anno ha la cabina legata col fil di ferro. Con un paio di elettrodi sembrerebbe un prodotto finito».",
		[4]= "Il tuo nome finisce sul quadro d'onore, col gesso. Valja chiede come si scrive, e poi scrive «Meccanico».",
	},
},
local_magnitogorsk= {
	name= "Parla dell'altoforno",
	episode= {
		[1]= "«Gli altiforni erano dieci. Quel giorno scapparono tutti tranne il nostro turno, perché a metà colata non si va via». Ha la faccia punteggiata di cicatrici bianche. «Poi pensammo: be', un'altra. La gente è venuta per il caldo e ci ha costruito intorno».",
		[2]= "«Treni niente. Ci portarono carta, sei camion, con un ufficiale a guardarla bruciare. Cartelle cliniche». Rinat sputa. «La carta a pacchi brucia male. Per una settimana nevicarono cognomi».",
		[3]= "«Il mio apprendista va al foro di colata con un cappotto bagnato. Un pezzo di telone, e avrebbe un grembiule».",
		[4]= "Il grembiule arriva alle caviglie del ragazzo. «Crescerà», dice Rinat. «Adesso sì».",
	},
},
local_tymen= {
	name= "Parla delle cisterne",
	episode= {
		[1]= "«Dodici cisterne. In tre c'è gasolio e in nove gente. Abbiamo tagliato le finestre». Ljuba bussa alla parete, che vibra a lungo. «Da qui in poi valgono le tessere annonarie. Le stampa la ferrovia, e la ferrovia il carburante lo prende da me».",
		[2]= "«Ho segnato tutto. Verso est, trentun treni. Verso ovest, trenta». Ljuba trova la riga con l'unghia. «Una locomotiva è rimasta là. Qualcuno ordina ancora l'olio per lei».",
		[3]= "«Puzza tutto di gasolio. Il pane, il cuscino, mio marito. Vorrei una sera libera. Hai del sapone?»",
		[4]= "Ljuba non va a lavarsi. Posa il sapone sulla scrivania, chiude gli occhi e appende il cartello «Inventario».",
	},
},
local_surgut= {
	name= "Parla della fiamma",
	episode= {
		[1]= "«La fiamma l'accesero i geologi, dissero per una settimana. Io mi arrabbiai, spaventava le renne». Tende i palmi verso il boato. «Adesso è l'unico posto dove la neve si scioglie. I geologi ci coltivano intorno le cipolle. Io li lascio fare».",
		[2]= "«Qui niente rotaie. Venne una chiatta. Ne sbarcarono undici, presi per sbaglio». Eremej succhia la pipa. «Nove sono vivi. Si nascondono ancora quando sentono un motore».",
		[3]= "«Mia nipote ha sei anni e ha sentito parlare dello zucchero. Non ci crede».",
		[4]= "La bambina lecca lo zucchero, ci pensa e va a farlo vedere alla renna.",
	},
},
local_kurgan= {
	name= "Parla dello snodo",
	episode= {
		[1]= "«Tre direzioni e una locomotiva. Diresti che non può scontrarsi con niente». Tamara traccia una riga sul grafico. «Ti porta in ogni stazione dove hai già mostrato la faccia. Si paga a chilometro e a chilo. Con una dose alta si va a piedi».",
		[2]= "«Passavano come treni speciali, senza numero, davanti a tutti. Io gli davo via libera su tutta la linea». Il righello non si muove. «Potevo trattenerne uno per un'ora. Mi chiedo spesso a che scopo».",
		[3]= "«Hanno rubato di nuovo il filo del segnale lontano. Lassù c'è un ragazzino che lo aziona a mano».",
		[4]= "Il ragazzino lo fanno scendere. Gli dispiace: era un posto fisso.",
	},
},
local_omsk= {
	name= "Parla del porto",
	episode= {
		[1]= "«Ventisei chiatte, rimaste nel ghiaccio quell'autunno e mai scaricate. Ne apriamo una all'anno». Il capitano accenna alla rada. «Ci sono toccati cemento, piselli e mappamondi scolastici. Quello fu un anno duro».",
		[2]= "«Qui facevano scendere i malati e i sani proseguivano. O il contrario; i medici ne discutevano sulla mia passerella». Si sistema la benda sull'occhio. «Le famiglie non le dividevano. C'era un ordine».",
		[3]= "«I fili del rimorchiatore sono nudi da prua a poppa. Al macchinista si rizzano i capelli. Hai del nastro isolante?»",
		[4]= "Il capitano ti offre un mappamondo. Rifiuti. Dice che rifiutano tutti.",
	},
},
local_novosibirsk= {
	name= "Parla della città",
	episode= {
		[1]= "«Abbiamo novanta dottori in scienze e un uomo che sa costruire una stufa. È il presidente». Irma Markovna sposta un vaso di piantine da una tesi. «I seminari sono il giovedì. L'ultimo era sulla patata».",
		[2]= "«Progress si prese il mio migliore allievo. Mi scrisse una volta: lavoro interessante, il materiale arriva con regolarità». Irma Markovna allinea i fogli. «Sottolineai “materiale” in rosso, e non avevo dove rispedire la lettera».",
		[3]= [[«Abbiamo due milioni di volumi e nemmeno uno per la seconda elementare. I bambini imparano a leggere su “Fisica del plasma”».]],
		[4]= "Irma Markovna apre il libro di scuola a metà e legge due volte un problema su due treni. «Com'è posto bene», dice.",
	},
},
local_krasnoyarsk= {
	name= "Parla della diga",
	episode= {
		[1]= "«Di dodici turbine ne gira una. Basterebbe per tutte le lampadine da qui all'oceano, solo che non c'è il filo». Sopra la sua testa una lampadina brilla in pieno giorno. «Viviamo dentro, nelle gallerie. È asciutto. Quasi dappertutto».",
		[2]= "«C'è una linea che ci dissero di non staccare mai. Va a est». Ti mostra il quadrante. «Qualcuno, là in fondo, consuma. Di più la mattina, meno la notte. La domenica quasi niente».",
		[3]= "«Nella nona galleria c'è una crepa. Ci incollo sopra una striscia di carta, e ogni mattina è strappata. Non l'ho detto a nessuno. Mi serve cemento».",
		[4]= "Anton scende da solo e torna grigio fino ai gomiti. Incolla una striscia nuova e, per la prima volta, va a cena.",
	},
},
local_irkutsk= {
	name= "Parla della stazione",
	episode= {
		[1]= "«I binari continuano, ma le gallerie sono crollate. Così tutto ciò che mandavano a est finisce da me». La sala d'aspetto è piena di sacchi fino al soffitto. «La gente viene a cercare una lettera e resta. È nata così la città».",
		[2]= "«Buttavano biglietti dai vagoni. Gli uomini della linea li portavano a secchi». Ti mostra uno scaffale. «Quasi tutti dicono lo stesso: vivi, ci portano a est, non preoccupatevi. Li sto consegnando. Sono a quattordici».",
		[3]= "«I pacchi si disfano, e Tambov mi finisce in Taškent. Mi serve del filo».",
		[4]= "Dolgor lega Tambov. Poi, senza che tu chieda, riguarda ancora una volta la costa polare, e scuote la testa.",
	},
},
boris= {
	name= "Parla di Stepnoj",
	episode= {
		[1]= "«Una fattoria statale, un pozzo, cinquanta persone. Da quando comando io nessuno è morto di fame». Lo dice come si dà un indirizzo. «Non abbiamo né bar né mercato. Chi commercia comincia a fare confronti».",
		[2]= "«La linea è a sessanta chilometri. Abbiamo visto il fumo». Boris sposta un po' il calamaio. «Io avevo il raccolto a cui pensare».",
	},
},
sasha= {
	name= "Parla dei conti",
	episode= {
		[1]= "«I conti adesso li tengo sul muro dell'ufficio, col gesso. Chiunque può venire a controllare». Si soffia sulle dita. «Non lo fa nessuno. Ma passando rallentano».",
		[2]= "«La gente io l'ho vista solo in cifre. Tanti posti, tanti giorni». Si toglie il gesso dal polsino. «Se trovi i tuoi, fammelo sapere. Vorrei che almeno una riga tornasse».",
	},
},
}
