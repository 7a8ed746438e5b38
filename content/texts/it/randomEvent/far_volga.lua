return {
buoy_keeper= {
	name= "La guardiana delle boe",
	episode= {
		[1]= "Una vecchia accende le boe. Navi non ne passano da sette anni, ma la secca, dice, non è andata da nessuna parte. Fino alla boa più lontana, a remi, non ce la fa più.",
		[2]= "La corrente ti porta via e raggiungi la boa al terzo tentativo. La vecchia scrive nel registro «Tutte accese» e chiede a che titolo deve segnare te.",
		[3]= "La vecchia annusa le candele e taglia ognuna in tre. In cambio ti dà la canna da pesca del marito; nemmeno lui l'aveva mai pagata.",
		[4]= "«Lo so», dice la vecchia, e fa riparo al fiammifero con la mano.",
	},
	choice= {
		[1]= "Prendi i remi",
		[2]= "Lasciale delle candele",
		[3]= "Dille che non verrà nessuno",
	},
},
barge_skipper= {
	name= "Il capobarca",
	episode= {
		[1]= "Accanto a un fuoco si asciuga un uomo col berretto della navigazione fluviale. Racconta che una notte portava a valle una chiatta con quaranta anime a bordo, e all'improvviso ha visto le boe accese. Non gli crede nessuno.",
		[2]= "Il capobarca ti fa descrivere la vecchia a tutti i passeggeri, uno per uno, poi fruga nel sacco. Lei non aveva voluto salire a bordo: non sapeva a chi lasciare il suo tratto di fiume.",
		[3]= "Nel racconto del capobarca le luci si sono accese da sole. Una donna con un neonato si fa il segno della croce. Forse hanno bisogno che sia andata così.",
	},
	choice= {
		[1]= "Descrivi la vecchia",
		[2]= "Ascoltalo in silenzio",
	},
},
nodding_pump= {
	name= "La pompa petrolifera",
	episode= {
		[1]= "In mezzo a un campo annuisce una pompa petrolifera, mossa da una cavalla cieca. Il padrone distilla gasolio in un bidone del latte e si lamenta del cuscinetto.",
		[2]= "Il cigolio cessa, e la cavalla si ferma: si orientava con quello. Il padrone ti riempie una tanica e le cammina accanto, cigolando.",
		[3]= "La cavalla ha quattro ore d'erba. Noti che anche al pascolo va in tondo.",
	},
	choice= {
		[2]= "Revisiona il cuscinetto",
		[3]= "Fai un turno al posto della cavalla",
		[4]= "Tira dritto",
	},
},
proof_shooter= {
	name= "Prova di tiro",
	episode= {
		[1]= "Un armaiolo delle fabbriche di Iževsk ha legato a una betulla un fucile fatto in casa. Lo spago del grilletto gliel'hanno rubato. Alla mano destra ha tre dita, e ci tiene.",
		[2]= "L'otturatore vola dove ci sarebbe stata una testa. «Bene», dice l'armaiolo. «Quell'acciaio no, allora». Delle cartucce per ora non sa che farsene.",
		[3]= "La canna regge. L'armaiolo ci punzona il marchio di collaudo e ti paga la tariffa di fabbrica, con indennità di rischio.",
		[4]= "Le orecchie ci mettono un po' a smettere di fischiare. L'armaiolo aveva le bende pronte, già aperte.",
	},
	choice= {
		[1]= "Dagli dello spago",
		[2]= "Tira tu il grilletto",
		[3]= "Tieniti a distanza",
	},
},
hauling_gang= {
	name= "Trazione",
	episode= {
		[1]= "Dodici persone trainano un vagone sui binari. Sul tetto siedono due uomini armati. Uno di quelli che tirano dice, a testa bassa: «Lascia stare. È solo fino all'autunno».",
		[2]= "Nessuno si toglie la cinghia. «Il debito è del villaggio», spiega la stessa voce. «Adesso andranno a riscuotere là». Nel vagone c'è farina.",
		[3]= "Slegano per te un professore di chimica. Siede sulla scarpata e guarda il carico farsi più pesante per gli altri.",
		[4]= "Il vagone vola giù dal ponte che è una bellezza. Sulla carta ora sono morti tutti e dodici, e se ne vanno ripresentandosi l'un l'altro.",
		[5]= "Le guardie non hanno obiezioni. In cima alla salita qualcuno ti infila gallette in tasca, troppo in fretta perché tu veda chi.",
		[6]= "Arrivato agli alberi ti volti. Continuano a tirare, da soli.",
	},
	choice= {
		[1]= "Intervieni lo stesso",
		[2]= "Riscatta il più debole",
		[3]= "Tira anche tu fino in cima",
		[4]= "Lascia passare il vagone",
		[5]= "Aiutali a inscenare un incidente",
		[6]= "Prendi della farina e vai",
	},
},
haulers_soap= {
	name= "Il saponaio",
	episode= {
		[1]= "Lungo la strada si fa il sapone. L'uomo col mestolo ti guarda a lungo, poi scosta il colletto: sulla spalla corre il vecchio segno di una cinghia.",
		[2]= "L'acqua ti scorre via di dosso grigia, poi normale. La biancheria torna lavata e rammendata. Del vagone non si parla.",
		[3]= "«Col sapone avanza la glicerina», dice il saponaio, e ti porta alla rimessa in fondo. Ti chiede di camminare senza scossoni.",
	},
	choice= {
		[1]= "Resta per il bagno",
		[2]= "Chiedi cos'altro bolle in pentola",
	},
},
melon_watch= {
	name= "Il campo di zucche",
	episode= {
		[1]= "Il guardiano bussa su ogni zucca e ascolta, poi ci accosta un contatore. Le silenziose vanno a sinistra, le altre a destra. Il mucchio di destra è più grosso, e di notte ci vengono i cinghiali.",
		[2]= "Il guardiano accosta il contatore al cinghiale, sospira e indica a destra. A te dà la paga dal mucchio di sinistra.",
		[3]= "La zucca di destra è decisamente più dolce. «Lo dicono tutti», annuisce il guardiano.",
	},
	choice= {
		[2]= "Fai la guardia con lui",
		[3]= "Mangia dal mucchio di destra",
		[4]= "Tira dritto",
	},
},
luggage_van= {
	name= "Il bagagliaio",
	episode= {
		[1]= "Su un binario morto c'è un vagone bagagli. Ogni valigia ha l'etichetta «Restituire all'arrivo». Una, con la serratura a numeri, è legata con una corda per saltare.",
		[2]= "L'orologio è in un calzino, il calzino dentro una bambola. Sopra un biglietto: «Se l'avete trovato è colpa nostra, ci abbiamo messo troppo a fare i bagagli».",
		[3]= "Ai proprietari avevano dato venti minuti, e tutti avevano preso le stesse cose: vestiti pesanti, sapone e le chiavi di casa.",
		[4]= "Trecentododici cognomi. Il tuo non c'è. Ricontrolli e non sai decidere se sia un bene.",
	},
	choice= {
		[1]= "Trova la combinazione",
		[2]= "Forzale tutte",
		[3]= "Leggi ogni etichetta",
	},
},
two_continents= {
	name= "L'obelisco",
	episode= {
		[1]= "Il palo dice «Europa» da una parte e «Asia» dall'altra. Ci vive accanto un uomo che riscuote un dazio: qualcosa che non ti serve più.",
		[2]= "«Giustissimo, tanto di là l'ora è diversa». L'uomo ti porta a una rimessa e ti fa scegliere tra ciò che non serviva agli altri.",
		[3]= "L'uomo si accende una sigaretta in Europa e scrolla la cenere in Asia. Il caffè che ti dà l'ha lasciato uno che tornava indietro e voleva finalmente dormire.",
		[4]= "«Ti passerà», dice l'uomo, e alza la sbarra.",
	},
	choice= {
		[1]= "Cedi un orologio",
		[2]= "Cedi del tabacco",
		[3]= "Di' che ti serve tutto",
	},
},
}
