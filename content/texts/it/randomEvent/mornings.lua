return {
night_thief= {
	name= "Orme",
	episode= {
		[1]= "Lo zaino è stato slegato e legato di nuovo con un nodo che non è il tuo. Tutt'intorno ci sono orme di piedi nudi. Il ladro non può essere lontano: non ci si è ancora posata la rugiada.",
		[2]= "Il ladro è seduto in un avvallamento e si guarda le mani vuote. «L'ho solo annusato», dice. «Volevo prenderlo e non ci sono riuscito. Facevo il maestro».",
		[3]= "Le orme portano a un fuoco. Quello scalzo era l'esploratore, e sta già facendo rapporto.",
		[4]= "Il ladro mangia dandoti le spalle. Poi si toglie da sotto la camicia un libro di scuola. «Lo tenga. Io lo so a memoria».",
		[5]= "C'è tutto, e una caramella in più. Ci pensi per tutto il giorno.",
	},
	choice= {
		[1]= "Inseguilo",
		[2]= "Conta le tue cose",
		[3]= "Dagli delle gallette",
		[4]= "Lascialo stare",
		[5]= "Colpiscili prima che siano pronti",
		[6]= "Dileguati",
	},
},
snake_bedfellow= {
	name= "Compagna di letto",
	episode= {
		[1]= "Sul petto hai qualcosa di pesante e fresco. Una vipera è venuta a scaldarsi, e per ora non ha di che lamentarsi.",
		[2]= "Fai in tempo a passare in rassegna tutta la tua classe, banco per banco. Alla terza fila la vipera scivola via.",
		[3]= "Colazione a letto. Le mani cominciano a tremarti solo dopo.",
		[4]= "Quella non era la testa.",
	},
	choice= {
		[1]= "Resta immobile finché il sole non scalda",
		[2]= "Afferrala dietro la testa",
		[3]= "Fallo in fretta",
	},
},
dream_of_kitchen= {
	name= "La cucina",
	episode= {
		[1]= "Sogni la cucina. Nina ti dà le spalle e taglia il pane; alla radio c'è il meteo. Sai già di dormire, e che se ti muovi finisce.",
		[2]= "Meno quattro a Murmansk, tempo asciutto. Nina taglia e taglia e la pagnotta non finisce mai.",
		[3]= "Nina comincia a voltarsi. Ti sveglia la tua stessa voce, e passi molto tempo a cercare di ricordare il suo viso.",
		[4]= "Ti alzi, e fai lo zaino più in fretta del solito.",
	},
	choice= {
		[1]= "Non muoverti",
		[2]= "Chiamala",
		[3]= "Alzati",
	},
},
wolf_repays= {
	name= "L'orecchio strappato",
	episode= {
		[1]= "Fuori ci sono dei lupi sdraiati in cerchio, nove. Il più grosso si alza, zoppicando appena. Ha l'orecchio sinistro strappato.",
		[2]= "Il lupo ti annusa la mano e starnutisce. Il branco se ne va. Tra i cespugli c'è un cinghiale che hanno ucciso e non toccato.",
		[3]= "All'alba i lupi se ne vanno. Dalle tracce si vede che di notte un orso veniva verso di te, e poi ha cambiato idea.",
		[4]= "Il lupo non ti era nemmeno saltato addosso. Lo noti più tardi, mentre lo scuoi.",
	},
	choice= {
		[1]= "Tendi la mano",
		[2]= "Resta immobile",
		[3]= "Non correre rischi",
	},
},
lorry_without_lights= {
	name= "Un camion a fari spenti",
	episode= {
		[1]= "Ti sveglia un motore, messo a punto come non se ne sentono più. Sulla strada c'è un camion telonato a fari spenti. Due uomini in bianco cambiano una ruota. Nel cassone qualcuno tossisce.",
		[2]= "Dentro sono in sei. Uno scende. «Ci hanno detto che là c'è da mangiare», sussurrano gli altri, e spingono fuori un sacchetto perché tu stia zitto.",
		[3]= "La gente scende e resta lì, senza sapere dove andare. Sulla bolla hanno una riga tutta loro, dopo la farina.",
		[4]= "«Ci arriva, fino al Bajkal?» «Là li trasbordano». Cambiano la ruota in otto minuti. Tu l'avresti fatto in sei.",
		[5]= "Gli uomini in bianco ti girano con uno stivale e ti puntano una torcia in faccia, ma non pensano ad aprirti il colletto. Il motore si perde verso est.",
	},
	choice= {
		[1]= "Striscia fin lì e taglia il telone",
		[2]= "Attacca la scorta",
		[3]= "Resta sdraiato e ascolta",
	},
},
guest_at_fire= {
	name= "Un ospite",
	episode= {
		[1]= "Accanto a te siede un vecchio mai visto e si asciuga le pezze da piedi. «Dormi pure», dice. «Ho fatto la guardia. Stanotte girava qualcosa».",
		[2]= "Il vecchio va a piedi dal Kuban' a Vorkuta, dove è stato dentro. «Almeno là c'era ordine». Andandosene ti dà erbe da tutte e due le tasche.",
		[3]= "Quando ti svegli il vecchio non c'è più. Non c'è più nemmeno la tua colazione, ma la pentola è lavata.",
		[4]= "Il vecchio non si offende. A venti passi trovi le impronte di grosse zampe, e sopra, avanti e indietro fino al mattino, le sue.",
	},
	choice= {
		[1]= "Fai un po' di tè",
		[2]= "Credigli e dormi ancora",
		[3]= "Digli di sparire",
	},
},
ash_morning= {
	name= "Brina grigia",
	episode= {
		[1]= "Nella notte su tutto si è posata una patina grigia: cose, mani, labbra. La bocca sa di pila. Il vento veniva dalla parte sbagliata.",
		[2]= "L'acqua cola grigia, poi limpida. Era da molto che non eri così pulito.",
		[3]= "Non serve, ma smetti di preoccuparti.",
		[4]= "Metà della polvere resta sull'erba. L'altra metà l'hai respirata.",
	},
	choice= {
		[1]= "Lavati col sapone",
		[2]= "Prendi qualcosa per uso interno, come si consiglia",
		[3]= "Batti tutto con un bastone",
	},
},
stray_pup= {
	name= "Il cucciolo",
	episode= {
		[1]= "Ai tuoi piedi dorme un cucciolo con uno spago al collo. Lo spago è legato a fiocco. Svegliandosi attacca il tuo stivale.",
		[2]= "Fuori da una capanna interrata siede una bambina con la faccia gonfia di pianto. Il padre ti tiene sotto tiro per tutto il tempo che la moglie va a prenderti delle uova.",
		[3]= "Dopo aver mangiato il cucciolo ricorda di avere una casa, e corre via senza salutare.",
		[4]= "Il cucciolo ti corre dietro per un chilometro, poi si siede. Non ti volti, ma sai che si è seduto.",
	},
	choice= {
		[1]= "Segui a ritroso le sue tracce",
		[2]= "Dagli da mangiare e mandalo via",
		[3]= "Parti prima che si abitui a te",
	},
},
tiger_print= {
	name= "Il padrone",
	episode= {
		[1]= "A un palmo da dove avevi la testa c'è un'impronta grande come un piatto. Lui è stato qui a lungo: l'impronta è profonda. Gli uccelli tacciono ancora.",
		[2]= "Fa così la gente del posto, e ti senti uno stupido. Tra i cespugli qualcosa espira pesantemente. Gli uccelli ricominciano.",
		[3]= "Le impronte ti portano a delle linci e svaniscono. Mentre te ne vai con le pelli vedi il padrone su una roccia. Si è servito di te.",
		[4]= "Per tutto il giorno ti prude tra le scapole.",
	},
	choice= {
		[1]= "Lascia carne e chiedi scusa",
		[2]= "Segui le impronte",
		[3]= "Allontanati lungo il ruscello",
	},
},
bear_at_breakfast= {
	name= "Un'ispezione",
	episode= {
		[1]= "Ti sveglia un rumore di masticazione. Un orso ti dà le spalle, rovista nello zaino e mette da parte ciò che non si mangia.",
		[2]= "L'orso se ne va attraverso i cespugli senza nemmeno alzarsi. La pentola ormai è ovale.",
		[3]= "È tutto disposto con tanto ordine che ritrovi un cucchiaio perso da tempo.",
		[4]= "Vieni annusato e messo da parte. Oggi niente colazione.",
	},
	choice= {
		[1]= "Batti su una pentola",
		[2]= "Difendi la tua proprietà",
		[3]= "Fingi di essere una delle cose",
	},
},
birthday= {
	name= "La data",
	episode= {
		[1]= "Al risveglio, chissà perché, conti i giorni, e li riconti. Viene fuori che oggi è l'onomastico di Katja.",
		[2]= "Aspetti che il vento spenga la candela. Vale lo stesso.",
		[3]= "Ne viene fuori un cavallino. Solo quando è finito ti accorgi di averlo fatto per una bimba di cinque anni.",
		[4]= "Quel giorno cammini più del solito. Altro da darle non hai.",
	},
	choice= {
		[1]= "Accendi una candela",
		[2]= "Intagliale un regalo",
		[3]= "Parti presto",
	},
},
morning_chimes= {
	name= "Le sei",
	episode= {
		[1]= "Ti sveglia un passante con una radio a galena, che ha buttato l'antenna sul tuo albero. «Zitto», dice. «Arriva. A Mosca qualcuno ha messo un microfono all'orologio».",
		[2]= "Sei rintocchi tra le scariche. Al quarto si sente il tuo perno che s'impunta; andava limato ancora di mezzo millimetro.",
		[3]= "«Ma certo», dice il passante. «Sei il quinto».",
		[4]= "«Allora là c'è qualcuno», dice il passante riavvolgendo il filo. «Allora le autorità sono tornate». Oggi si cammina meglio.",
	},
	choice= {
		[1]= "Prendi l'auricolare",
		[2]= "Girati e dormi",
		[3]= "Quell'orologio l'ho riparato io",
		[4]= "Non dire niente",
	},
},
fog_voices= {
	name= "Una voce nella nebbia",
	episode= {
		[1]= "La nebbia è così fitta che non ti vedi gli stivali. Lì vicino una donna continua a dire «Ehi. Ehi». Lo dice senza speranza, come chi conta le maglie.",
		[2]= "Sono due giorni che la donna gira intorno a una betulla con un secchio pieno di mirtilli rossi. Il secchio non l'ha mai mollato. Te ne versa metà.",
		[3]= "La voce è sempre un po' a sinistra. Col fango alla vita finalmente la vedi: un tarabuso, o quello che è diventato.",
		[4]= "Finalmente la nebbia è sparita. Non c'è nessuno. Su una zolla c'è un secchio.",
	},
	choice= {
		[1]= "Fai un gran fuoco",
		[2]= "Vai verso la voce",
		[3]= "Aspetta che si alzi",
	},
},
}
