return {
weatherName= "Meteo",
radBg= "Radiazione di fondo",
remain= {
	brokeEnd= "Ancora",
},
weather= {
	clear= {
		name= "Sereno",
		text= "Cielo pulito. Vedi lontano, e anche loro.",
	},
	rain= {
		name= "Pioggia",
		text= "Terzo giorno che tamburella sulla lamiera. Tracce sparite, cartucce umide, ma i barili sono pieni.",
	},
	slush= {
		name= "Stagione del fango",
		text= "La strada ti tiene per gli stivali e non molla.",
	},
	fog= {
		name= "Nebbia",
		text= "Latte fino a terra. I rumori sono vicini. Chi li fa, vai a sapere.",
	},
	tail_wind= {
		name= "Vento a favore",
		text= "Per una volta il paese ti dà una spinta senza cattive intenzioni.",
	},
	fresh_breeze= {
		name= "Brezza fresca",
		text= "Ha spazzato via fuliggine e polvere. L'aria sa d'infanzia.",
	},
	dust_storm= {
		name= "Tempesta di polvere",
		text= "Il sole è diventato marrone, poi si è spento. Sabbia ovunque, denti compresi.",
	},
	heat= {
		name= "Canicola",
		text= "Il catrame si attacca alle suole. La borraccia si svuota a guardarla.",
	},
	black_sky= {
		name= "Cielo nero",
		text= "Da qualche parte brucia qualcosa, e da un pezzo. Mezzogiorno pare sera.",
	},
	radioactive_fallout= {
		name= "Pioggia radioattiva",
		text= "Le gocce lasciano aloni chiari sulle maniche. Non alzare la faccia.",
	},
	harvest_season= {
		name= "Tempo di raccolto",
		text= "I frutteti abbandonati si piegano di mele. Non badano a chi viene.",
	},
	barren_season= {
		name= "Settimane magre",
		text= "Quel che cresceva è stato mangiato. Quel che correva è dimagrito.",
	},
	frost= {
		name= "Gelo",
		text= "I rami schioccano come otturatori. Ti stanchi prima e mangi di più.",
	},
	clear_winter= {
		name= "Sole d'inverno",
		text= "Luce, silenzio e venti gradi sotto zero.",
	},
	lull= {
		name= "Aria ferma",
		text= "Né vento né uccelli. La neve sta come le lenzuola sui mobili.",
	},
	snowfall= {
		name= "Nevicata",
		text= "Viene giù così fitta che le tue orme durano un minuto.",
	},
	aurora= {
		name= "Aurora boreale",
		text= "Fuoco verde su tutto il cielo. Gli strumenti mentono. Il cuore no.",
	},
	fullMoon= {
		name= "Luna piena",
		text= "La notte è illuminata come un corridoio. Nessuno dorme, e non solo tra gli uomini.",
	},
	winter_fishing= {
		name= "Pesca sul ghiaccio",
		text= "Sotto il ghiaccio i pesci vanno a banchi e abboccano a tutto.",
	},
	hunt_season= {
		name= "Stagione di caccia",
		text= "Le bestie sono scese fino alle case. Resta da capire chi caccia chi.",
	},
	frost_myst= {
		name= "Foschia gelata",
		text= "L'aria luccica e punge i polmoni. Oltre cento passi il mondo non l'hanno disegnato.",
	},
	polar_night= {
		name= "Notte polare",
		text= "Il sole non è sorto. Non l'aveva mai promesso.",
	},
	polar_day= {
		name= "Giorno polare",
		text= "Il sole gira in tondo come una sentinella senza cambio.",
	},
	rad_snow= {
		name= "Neve luminosa",
		text= "Bella, asciutta, appena fosforescente. Non mangiarla.",
	},
	strong_frost= {
		name= "Freddo polare",
		text= "Lo sputo tintinna quando tocca terra. Una cena sola non basta più.",
	},
	dry_air= {
		name= "Aria secca",
		text= "Le labbra si spaccano e gli spari vanno più lontano.",
	},
	deep_snow= {
		name= "Neve alta",
		text= "Dentro fino alla coscia, fuori, dentro di nuovo. Tre chilometri all'ora sono un successo.",
	},
	mandarin_madness= {
		name= "Follia dei mandarini",
		text= "Da qualche parte è deragliato un merci di mandarini. L'arancione sul bianco si vede per chilometri.",
	},
	winter_breath1= {
		name= "Fiato d'inverno",
		text= "Il freddo cala da nord come un muro e non chiede permesso.",
	},
},
}
