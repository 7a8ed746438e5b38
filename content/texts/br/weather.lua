return {
-- Weathers: the name that the top bar shows and what it feels like
weatherName= "Clima",
radBg= "Radiação de fundo",
remain= {
	brokeEnd= "Resta",
},
weather= {
	clear= {
		name= "Céu limpo",
		text= "Nenhuma nuvem. Você enxerga longe, e eles também.",
	},
	rain= {
		name= "Chuva",
		text= "Terceiro dia batucando no zinco. Os rastros somem, a pólvora umedece, mas os barris estão cheios.",
	},
	slush= {
		name= "Lamaçal",
		text= "A estrada pegou você pelas botas e não quer soltar.",
	},
	fog= {
		name= "Neblina",
		text= "Leite até o chão. Os sons estão perto. De onde vêm, vá saber.",
	},
	tail_wind= {
		name= "Vento a favor",
		text= "Desta vez o país empurra você pelas costas sem má intenção.",
	},
	fresh_breeze= {
		name= "Brisa fresca",
		text= "Levou a fuligem e a poeira. O ar tem gosto de infância.",
	},
	dust_storm= {
		name= "Vendaval de poeira",
		text= "O sol ficou marrom, depois apagou. Há areia em tudo, inclusive nos dentes.",
	},
	heat= {
		name= "Calor",
		text= "O piche gruda na sola. O cantil esvazia só de olhar.",
	},
	black_sky= {
		name= "Céu negro",
		text= "Algo queima em algum lugar, e faz tempo. Meio-dia parece fim de tarde.",
	},
	radioactive_fallout= {
		name= "Chuva radioativa",
		text= "A chuva deixa anéis pálidos nas mangas. Não levante o rosto para ela.",
	},
	harvest_season= {
		name= "Colheita",
		text= "Os pomares abandonados vergam de maçãs. Para eles tanto faz quem vem.",
	},
	barren_season= {
		name= "Vacas magras",
		text= "O que crescia foi comido. O que corria emagreceu.",
	},
	frost= {
		name= "Frio forte",
		text= "Os galhos estalam como ferrolhos de rifle. Você cansa antes e come mais.",
	},
	clear_winter= {
		name= "Sol de inverno",
		text= "Claro, quieto e vinte abaixo de zero.",
	},
	lull= {
		name= "Calmaria",
		text= "Nem vento, nem pássaros. A neve cobre tudo como lençol sobre móveis.",
	},
	snowfall= {
		name= "Nevada",
		text= "Neva tanto que suas pegadas duram um minuto.",
	},
	aurora= {
		name= "Aurora boreal",
		text= "Fogo verde no céu inteiro. Os instrumentos mentem. O coração, não.",
	},
	fullMoon= {
		name= "Lua cheia",
		text= "A noite está acesa como um corredor. Ninguém dorme, e não é só gente.",
	},
	winter_fishing= {
		name= "Pesca no gelo",
		text= "Os cardumes passam sob o gelo e mordem qualquer coisa.",
	},
	hunt_season= {
		name= "Temporada de caça",
		text= "As feras desceram até as casas. Resta saber quem caça quem.",
	},
	frost_myst= {
		name= "Névoa gelada",
		text= "O ar brilha e arde nos pulmões. Além de cem passos, ainda não desenharam o mundo.",
	},
	polar_night= {
		name= "Noite polar",
		text= "O sol não nasceu. Também não tinha prometido.",
	},
	polar_day= {
		name= "Dia polar",
		text= "O sol dá voltas como uma sentinela que ninguém vem substituir.",
	},
	rad_snow= {
		name= "Neve brilhante",
		text= "Linda, seca, levemente luminosa. Não coma.",
	},
	strong_frost= {
		name= "Frio de rachar",
		text= "O cuspe tilinta ao bater no chão. Um jantar só já não basta.",
	},
	dry_air= {
		name= "Ar seco",
		text= "Os lábios racham, e o tiro vai mais longe.",
	},
	deep_snow= {
		name= "Neve funda",
		text= "Você afunda até a coxa, sai, afunda até a coxa. Três quilômetros por hora já é lucro.",
	},
	mandarin_madness= {
		name= "Febre da tangerina",
		text= "Um trem de tangerinas descarrilou por aí. Laranja sobre branco se vê a léguas.",
	},
	winter_breath1= {
		name= "Sopro do inverno",
		text= "O frio desce do norte como um muro e não pergunta se tem alguém em casa.",
	},
},
}
