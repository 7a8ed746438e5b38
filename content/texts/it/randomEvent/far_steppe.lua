return {
dry_fleet= {
	name= "La flotta sulla sabbia",
	episode= {
		[1]= "I pescherecci stanno nella sabbia, a cento chilometri dall'acqua. A uno stanno verniciando la fiancata. Il capitano dice che il cotone non lo irriga più nessuno, quindi il mare deve tornare.",
		[2]= "Il diesel parte. L'elica solleva sabbia e l'equipaggio è ai posti. Dopo un minuto il capitano dà l'alt ed entra da solo in plancia.",
		[3]= "Una bottiglia fa il giro. Con l'altra il capitano rabbocca la bussola.",
		[4]= "Il capitano ti porta a prua e ti mostra sulla battagliola uno schizzo bianco. Un gabbiano.",
	},
	choice= {
		[1]= "Guarda il motore",
		[2]= "Dividi l'acqua",
		[3]= "Chiedi se ci sono segnali",
	},
},
fallen_stage= {
	name= "Lo stadio del razzo",
	episode= {
		[1]= "Un pastore tiene le pecore in mezzo stadio di razzo. Un altro stadio è caduto proprio questa primavera, e lui non capisce chi li lanci ancora. Intorno non cresce erba e c'è odore di aringa.",
		[2]= "Il metallo è leggero e la lima non morde. Sul serbatoio c'è il timbro del collaudatore. L'anno è quello scorso.",
		[3]= "Il fiato ti basta per uno sportello. Da un tubo ti gocciola sulla manica, e la manica è finita.",
		[4]= "Il pastore credeva che gli agnelli morissero per il malocchio, e da tre mesi non parla col fratello. Ora gli toccherà andare da lui.",
	},
	choice= {
		[1]= "Segalo con la maschera antigas",
		[2]= "Trattieni il fiato e strappa",
		[3]= "Sposta l'ovile più lontano",
		[4]= "Passa sopravvento",
	},
},
grass_fire= {
	name= "Fuoco nella steppa",
	episode= {
		[1]= "Ti corrono accanto una volpe e una lepre, fianco a fianco. Dietro di loro l'orizzonte è fumo da un capo all'altro. Hai il vento in faccia.",
		[2]= "Sei steso sulla cenere calda e il fuoco ti passa ai lati. Alzando la testa ti trovi accanto un'otarda. Vi lasciate senza una parola.",
		[3]= "Sopra la schiena ti passa qualcosa come un treno merci. La punta del manico della pala, rimasta fuori, è ancora rossa.",
		[4]= "Si scopre che il fuoco è profondo cinque passi. Le sopracciglia ricrescono.",
		[5]= "La lepre conosceva una salina. Ci sono già tutti, e nessuno mangia nessuno.",
	},
	choice= {
		[1]= "Brucia l'erba intorno a te",
		[2]= "Sotterrati",
		[3]= "Attraversalo di corsa",
		[4]= "Segui la lepre",
	},
},
guest_right= {
	name= "L'ospite",
	episode= {
		[1]= "Nella yurta ti danno il posto d'onore e non chiedono niente. Il padrone esce con un coltello. Oltre il feltro bela una pecora, e si sente che è l'unica.",
		[2]= "Da come mangiano i bambini capisci: senza ospite non si poteva uccidere la pecora. La moglie ti ringrazia solo con gli occhi.",
		[3]= "Il padrone rispetta il voto e ripone il coltello. Bevete tè e basta. Il figlio più piccolo ti fissa tutto il tempo senza battere ciglio.",
		[4]= "Il padrone dice che è un'usanza barbara, ma con un ospite non si discute. Congedandoti ti lega alla cinghia un cordino rosso, con un nodo particolare.",
	},
	choice= {
		[1]= "Accetta il pasto",
		[2]= "Di' che hai fatto voto: niente carne",
		[3]= "Di' che da te cucina l'ospite",
	},
},
red_cord= {
	name= "Il cordino rosso",
	episode= {
		[1]= "Dei cavalieri ti circondano e si stanno già dividendo i tuoi stivali. Il più anziano nota il cordino sulla cinghia e sputa per la rabbia. A quanto pare sei suo zio.",
		[2]= "I cavalieri ti nutrono e ti fanno regali, consultando un vecchio sulle quantità. Qualcuno borbotta che è il terzo zio in un mese.",
		[3]= "Il nipote smonta per ascoltare. Poi consegna le cartucce, così potrai dire a sua madre di averlo visto senza.",
		[4]= "I cavalli si disperdono. Su ogni briglia c'è lo stesso cordino.",
	},
	choice= {
		[1]= "Accetta gli onori dovuti",
		[2]= "Fai la predica al nipote",
		[3]= "Rinnegalo",
	},
},
grain_tower= {
	name= "Il silo",
	episode= {
		[1]= "Il silo si vede per un giorno di cammino. La torre più alta ha ancora del grano: da una crepa scende un chicco alla volta. Sotto siedono in tre con le tazze, a turno.",
		[2]= "In cinque ore vieni a sapere tutto di tutti. Secondo i loro calcoli il grano durerà novant'anni.",
		[3]= "Il grano viene a fiumi, dritto nel fango, e non c'è niente per fermarlo. I tre stanno lì con le tazze. Da tutta la steppa stanno già arrivando gli uccelli.",
		[4]= "I ratti hanno mangiato quasi tutto il grano; ne resta per tre settimane. Quando scendi dici che ce n'è in abbondanza.",
	},
	choice= {
		[1]= "Mettiti in coda",
		[2]= "Allarga la crepa",
		[3]= "Sali da dentro",
		[4]= "Tira dritto",
	},
},
stone_woman= {
	name= "La donna di pietra",
	episode= {
		[1]= "Sul tumulo c'è una donna di pietra con una ciotola. Nella ciotola cartucce, fiammiferi, una compressa. Sulla pancia, a carbone: «Ti serve, prendi. Ce l'hai, lascia».",
		[2]= "Nessuno ti guarda. Spieghi lo stesso ad alta voce a cosa ti serve.",
		[3]= "Posi le bottiglie sul lato nord e le copri con una pietra. Lo zaino è più leggero, e la cosa ti preoccupa fino a sera.",
		[4]= "Il tumulo l'hanno saccheggiato mille anni prima di te. Il ladro è ancora qui, sotto una lastra, con una placchetta nel pugno.",
	},
	choice= {
		[1]= "Prendi",
		[2]= "Lascia dell'acqua",
		[3]= "Scava nel tumulo",
		[4]= "Siediti alla sua ombra",
	},
},
bottle_owner= {
	name= "Due bottiglie",
	episode= {
		[1]= "A una sosta una donna non guarda te ma la tua impronta. Lo stesso tacco storto lo vide accanto al tumulo, quando ci arrivò strisciando col figlio. Le bottiglie le porta ancora con sé.",
		[2]= "La donna accenna ai cespugli, dove qualcuno spezza legna e fischia stonato. Il fagotto non si può rifiutare.",
		[3]= "La donna chiede com'è morto il padrone degli stivali. Dici: senza soffrire. Ti dà della zuppa, al posto suo.",
	},
	choice= {
		[1]= "Chiedi del figlio",
		[2]= "Di' che gli stivali erano di un altro",
	},
},
clay_pan_race= {
	name= "La gara",
	episode= {
		[1]= "Dei centauri hanno tracciato una pista sull'argilla e siedono furiosi. La gara è al terzo giorno: ogni volta ognuno ha visto vincere il suo. Ci vuole un estraneo.",
		[2]= "Prima arriva una ragazzina in motorino. Secondo, per mezza ruota, il capo. Si toglie gli occhiali e aspetta di sentire cosa dici.",
		[3]= "«È mia figlia», dice il capo, e si volta perché non gli vedano la faccia. Per tre giorni i suoi non l'hanno lasciato perdere contro di lei.",
		[4]= "Il capo non dice niente, ma su di lui c'erano delle scommesse. Alcuni uomini srotolano le catene.",
		[5]= "I centauri ti versano della benzina. La ragazzina spinge il motorino dietro una roccia e ci regola qualcosa a lungo.",
		[6]= "Il risultato è confermato. La ragazzina fa il giro d'onore tra i caduti.",
	},
	choice= {
		[2]= "Mettiti al traguardo",
		[3]= "Di' che ci vedi poco",
		[4]= "Indica la ragazzina",
		[5]= "Indica il capo",
		[6]= "Resta della tua idea",
		[7]= "Rivedi la decisione",
	},
},
}
