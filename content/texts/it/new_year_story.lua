return {
quests= {
	new_year2022= {
		name= "L'anno che nessuno ha salutato",
		[1]= "Alla Fanciulla di neve mancano sei cose. Guadagna palline con le sue commissioni e apri la prima porta accanto all'albero.",
		[2]= "I giocattoli li sorveglia lo Schiaccianoci.",
		[3]= "I giocattoli sono tornati. La seconda porta conduce al sacco dei regali.",
		[4]= "Il sacco ce l'hanno i briganti dei ghiacci.",
		[5]= "I regali sono salvi. Dietro la terza porta c'è il piedistallo dell'albero.",
		[6]= "Il piedistallo se l'è portato via il gigante di neve.",
		[7]= "L'albero sta dritto. Dietro la quarta porta c'è la stella.",
		[8]= "La stella è sospesa sulla palude e fa perdere la strada alla gente.",
		[9]= "La stella è in cima. Dietro la quinta porta c'è la luce per la ghirlanda.",
		[10]= "Serve una penna dell'Uccello di fuoco.",
		[11]= "La ghirlanda è accesa. Resta la sesta porta, e la Fanciulla di neve non la guarda.",
		[12]= "La chiave dell'orologio ce l'ha la Regina d'inverno.",
		[13]= "La chiave è tua. La casa della cultura è di nuovo qui vicino: vai a caricare l'orologio.",
		[14]= "L'anno è stato salutato. Ora accanto all'albero si possono radunare gli aiutanti. Il primo è l'elfo.",
		[15]= "L'elfo si è chiuso in un chiosco.",
		[16]= "L'elfo è tornato e ogni giorno ti mette via la tua parte. Il prossimo è l'orsetto.",
		[17]= "L'orsetto ce l'hanno i briganti.",
		[18]= "L'orsetto è a casa. Manca ancora il postino.",
		[19]= "Il postino non riesce a consegnare l'ultima lettera.",
		[20]= "La lettera è consegnata. Serve un mezzo di trasporto.",
		[21]= "Emelja è rimasto in panne sul ciglio.",
		[22]= "Ci sono tutti, tranne Nonno Gelo.",
		[23]= "Pal Palyč è seduto nella centrale termica.",
		[24]= "Sono tornati tutti. La Fanciulla di neve compila i biglietti per l'anno prossimo: cinquantadue, per sicurezza.",
	},
	new_year2020= {
		name= "L'albero di una volta",
		[1]= "Quell'albero non fu mai finito.",
		[14]= "Quell'albero l'hai addobbato fino in cima.",
	},
},
barQuest= {
	toy_story= {
		name= "La guardia",
		text= "Da sette anni lo Schiaccianoci rifiuta di consegnare i giocattoli. Nessuno ha revocato l'ordine.",
	},
	cold_footprints= {
		name= "Orme fredde",
		text= "I briganti si sono portati via i regali e aspettano il secondo atto.",
	},
	snowman_giant= {
		name= "Il gigante di neve",
		text= "Un pupazzo lasciato a metà è cresciuto oltre le nuvole e se n'è andato col piedistallo.",
	},
	polar_star= {
		name= "La Stella polare",
		text= "La stella dell'albero si spaccia per la Polare. La gente le crede.",
	},
	firebird_feather= {
		name= "La penna di fuoco",
		text= "Una sola penna accenderebbe tutta la ghirlanda. L'uccello non è d'accordo.",
	},
	winter_queen= {
		name= "La Regina d'inverno",
		text= "L'orologio del salone è fermo alle dodici meno cinque. Chi ha la chiave l'ha fermato apposta.",
	},
	new_year_helper_1= {
		name= "L'elfo",
		text= "Il magazziniere della festa si è dato al commercio e non riesce a uscire dal chiosco.",
	},
	new_year_helper_2= {
		name= "L'orsetto",
		text= "I briganti tengono l'orsetto in un baraccone da fiera.",
	},
	new_year_helper_3= {
		name= "Il postino",
		text= "Al pupazzo postino resta una lettera senza indirizzo.",
		step= {[2]= "Porta la lettera al barista di un insediamento qualsiasi."},
	},
	new_year_helper_4= {
		name= "Emelja",
		text= "La stufa si è fermata. Il conducente è con lei.",
	},
	new_year_helper_5= {
		name= "Nonno Gelo",
		text= "È uscito a fumare sette anni fa.",
	},
	ny_snowmen= {
		name= "Il blocco di neve",
		text= "I pupazzi di neve non fanno passare i carri.",
	},
	ny_brigands= {
		name= "L'albero rubato",
		text= "Da un podere è sparito l'albero. Le orme sono di ghiaccio.",
	},
	ny_attic= {
		name= "Una scatola di ovatta",
		text= "In una casa sepolta dalla neve dovrebbero esserci ancora addobbi.",
	},
	ny_hut= {
		name= "Una sola finestra",
		text= "Da tre giorni non esce fumo da una capanna invernale.",
	},
	ny_machine= {
		name= "Il videogioco",
		text= "Da tre notti, in una sala d'attesa vuota, qualcosa suona una marcia.",
	},
	ny_hunter= {
		name= "Due piste",
		text= "Qualcuno è uscito a prendere un abete e cammina ancora.",
	},
},
npc= {
	winter_queen= {name= "Zoja Andreevna"},
	father_frost= {name= "Pal Palyč"},
},
enemies= {
	nutcracker= "Schiaccianoci",
	polar_star= "Stella polare",
	firebird= "Uccello di fuoco",
	winter_queen= "Regina d'inverno",
},
-- Met on the road at the New Year
iceToll= {
	meet= "Il capobrigante ha messo una slitta di traverso sulla strada e riscuote il pedaggio: una canzone a testa. Non fa passare nessuno, perché nessuno la canta come si deve.",
	won= "Il capobrigante va in pezzi, e il pezzo più grosso dice: «Al prossimo gelo». Gli altri si stanno già cercando.",
	fight= "Cantala a modo tuo",
},
iceFortress= {
	name= "La fortezza di ghiaccio",
	meet= "Nella notte è cresciuta in mezzo al campo una fortezza di ghiaccio, con torri e fossato asciutto. Sulle mura stanno pupazzi di neve, ciascuno con una bracciata di palle di neve.",
	storm= "Prendila d'assalto",
	won= "La bandiera è una muffola. Nella torre c'è una porta di ghiaccio chiaro con la serratura e, dietro, qualcosa nella carta d'argento.",
	open= "Apri il tesoro",
	opened= "La chiave gira e si scioglie. Era buona per una porta sola.",
},
}
