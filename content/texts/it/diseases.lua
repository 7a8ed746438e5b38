return {
disesas_and_traumas= "Malattie e ferite",
buff= "Benefici",
fullhealth= "Stai bene. Capita di rado.",
duration= "Ancora",
incurableDisease= "Non passa da sé",
healNeedThrough= "Prossima medicazione tra <num>",
addictionSatisfied= "La voglia torna tra <num>",
effectEnded= "Effetto finito:",
takePainkiller= "Prendi un antidolorifico",
diseases= {
	healAction= "Cura",
	heal= "Terapia",
	healValuePlus= "Guarigione",
	iCantWear= "La ferita non ti permette di indossarlo.",
	cureLuxation= "Riduci e fascia",
	fixBroken= "Stecca",
	healBullet= "Estrai il proiettile e cuci",
	healCauterize= "Cauterizza senza cucire",
	sewWound= "Cuci la ferita",
	cauterize= "Cauterizza senza cucire",
	rinse= "Lava e fascia",
	broken= "Frattura",
	luxation= "Lussazione",
	bullet_wound= "Ferita da sparo",
	laceration= "Squarcio",
	acid_burn= "Ustione da acido",
	burn= "Ustione",
	ArmLeft= "al braccio sinistro",
	ArmRight= "al braccio destro",
	LegLeft= "alla gamba sinistra",
	LegRight= "alla gamba destra",
	ribs= "alle costole",
	body= "al torso",
	head= "alla testa",
	luxation_arm= {
		name= "Braccio lussato",
		description= "La spalla non è dove dovrebbe. Il braccio ce l'hai ancora, per quel che vale.",
	},
	luxation_leg= {
		name= "Gamba lussata",
		description= "Il piede punta dove vuole. Puoi camminare, ma non lontano e non in silenzio.",
	},
	broken_arm= {
		name= "Braccio rotto",
		description= "Ha ceduto piano, quasi con garbo. Ora si fa tutto con una mano.",
	},
	broken_leg= {
		name= "Gamba rotta",
		description= "Qui una gamba rotta aveva un altro nome: fine. Servono un'asse, bende e pazienza. Su due ruote così non ti reggi.",
	},
	broken_ribs= {
		name= "Costole rotte",
		description= "Respirare è concesso una volta su due, ridere mai. Gli spallacci premono proprio dove fa male.",
	},
	broken_head= {
		name= "Trauma cranico",
		description= "La testa ronza come un trasformatore. Tutto è doppio, mirino compreso.",
	},
	bullet_wound_arm= {
		name= "Ferita da sparo, braccio",
		description= "Il proiettile te l'hanno lasciato. Le dita si intorpidiscono e la manica si fa pesante.",
	},
	bullet_wound_leg= {
		name= "Ferita da sparo, gamba",
		description= "Lo stivale fa ciac ciac, e non c'è una pozzanghera in giro.",
	},
	bullet_wound_body= {
		name= "Ferita da sparo, torso",
		description= "Un buchino davanti. A quello dietro meglio non pensare. Estrai, cuci, sdraiati.",
	},
	bullet_wound_head= {
		name= "Ferita da sparo, testa",
		description= "Solo di striscio, o non ci sarebbe nessuno a leggere. Sopra la benda non entra nessuna maschera.",
	},
	laceration_arm= {
		name= "Squarcio al braccio",
		description= "La bestia tirava di qua, tu di là. Perdite da ambo le parti.",
	},
	laceration_leg= {
		name= "Squarcio alla gamba",
		description= "I denti sono entrati nel polpaccio e se la sono presa comoda. Lasci una scia di sangue, e non sei il solo a saperla leggere.",
	},
	laceration_body= {
		name= "Squarcio al torso",
		description= "Quattro righe precise dalla spalla alla cintura. La giacca è spacciata. Tu non ancora.",
	},
	acid_burn_arm= {
		name= "Ustione da acido, braccio",
		description= "Il veleno sfrigola e s'infila sotto le unghie. Acqua e sapone, tanta acqua.",
	},
	acid_burn_leg= {
		name= "Ustione da acido, gamba",
		description= "Ha finito coi pantaloni e comincia con te. Lavalo via finché c'è qualcosa da lavare.",
	},
	acid_burn_body= {
		name= "Ustione da acido, torso",
		description= "L'acido non ha fretta, né altri impegni. Lava le ferite prima che arrivi alle costole.",
	},
	acid_burn_head= {
		name= "Ustione da acido, testa",
		description= "Gli occhi ci sono ancora. Fine delle buone notizie.",
	},
	rad_disease1= {
		name= "Malattia da radiazioni I",
		description= "In bocca hai un sapore di ferro e la colazione vuole uscire. È il momento di andarsene da dove il contatore crepita.",
	},
	rad_disease2= {
		name= "Malattia da radiazioni II",
		description= "I capelli restano nel berretto, le gengive sanguinano, le gambe sono di gelatina. Senza medicine peggiora.",
	},
	rad_disease3= {
		name= "Malattia da radiazioni III",
		description= "Il corpo cede un pezzo alla volta. Medico, medicine, terreno pulito. In quest'ordine, e oggi.",
	},
	food_poison= {
		name= "Intossicazione",
		description= "Aveva un odore strano. E te n'eri accorto.",
	},
	dysentery= {
		name= "Dissenteria",
		description= "L'acqua pareva limpida. Ora esce più in fretta di quanto la bevi.",
	},
	blood_poisoning= {
		name= "Setticemia",
		description= "Una riga rossa sale dalla ferita. È a circa tre giorni dal cuore.",
	},
	hangover= {
		name= "Postumi",
		description= "Ieri sera sapevi come sistemare tutto. Stamattina l'alba fa troppo rumore.",
	},
	smoke_addiction= {
		name= "Vizio del fumo",
		description= "Le mani tastano tasche vuote. Un pacchetto risolverebbe tutto, fino a domani.",
	},
	alcohol_addiction= {
		name= "Vizio del bere",
		description= "Prima bevevi per scaldarti. Poi ti scaldavi per bere.",
	},
	fairy_dust_addiction= {
		name= "Vizio della polvere di fata",
		description= "Senza, il mondo è grigio e vero. La seconda cosa è la peggiore.",
	},
	body_builder= {
		name= "Vizio degli steroidi",
		description= "I muscoli ricordano l'ago con affetto. Il resto di te no.",
	},
	painkiller= {
		name= "Antidolorifico",
		description= "Le ferite ci sono ancora. Hanno solo smesso di fare rapporto.",
	},
	ap_start_1= {
		name= "Ben sveglio",
		description= "Il cuore gira come un buon diesel. In uno scontro partirai con più punti azione.",
	},
	speed_walk= {
		name= "Passo leggero",
		description= "Le gambe vanno da sole. Devi solo sterzare.",
	},
	energy_max_1= {
		name= "Riserve",
		description= "Caldo, sostanzioso e zuccherato. Basta per una giornata come quelle di una volta.",
	},
	weapon_range= {
		name= "Vista acuta",
		description= "Distingui ogni ramo in lontananza. E quel che c'è dietro.",
	},
	dodge_chance_1= {
		name= "Agilità",
		description= "Il corpo si scansa prima che tu abbia il tempo di spaventarti.",
	},
	max_hp_1= {
		name= "Salute di ferro",
		description= "Bel colorito, buon appetito, sonno profondo. Da queste parti desta sospetti.",
	},
	melee_counter_attack= {
		name= "Caratteraccio",
		description= "Rispondi prima a un colpo che a una domanda.",
	},
	workload_walk_1= {
		name= "Spalle larghe",
		description= "Lo zaino sembra più leggero. Controlla che non sia bucato.",
	},
	metokoin= {
		name= "Metocoina",
		description= "Pillola militare: un giorno quasi senza stanchezza, ma con più fame.",
	},
	radiation_resist= {
		name= "Radioprotezione",
		description= "Iodio e antirad. Il contatore crepita ancora, ma non parla di te.",
	},
	aquavit= {
		name= "Acquavite",
		description= "Acqua di vita, quaranta gradi. Dentro fa caldo. Fuori faccia il tempo che vuole.",
	},
	christmas_mood= {
		name= "Aria di Capodanno",
		description= "Odore di abete e mandarini. Per un attimo sembra che mezzanotte non sia ancora suonata e tutto debba ancora venire.",
	},
},
}
