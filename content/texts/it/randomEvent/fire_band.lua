return {
fire_band= {
	name= "La banda dei pompieri",
	episode= {
		[1]= "Nella stanza più grande, sotto una fila di elmetti da pompiere, un uomo col berretto da capobanda dirige sedie vuote. Picchietta sul leggio. «Clarinetto, di nuovo in anticipo». Poi, senza voltarsi: «Tre abitano in questa città. Nessuno li ha congedati».",
		[2]= "Ascolti le pause. Dopo un'ora sai dove entra il tamburo, e ti manca.",
		[3]= "Tre parti, stirate col ferro. «Le prove sono alle sei», dice il capobanda. «Dall'ottantatré, alle sei».",
		[4]= "Il capobanda annuisce, torna alla prima pagina e picchietta sul leggio. Le sedie, a quanto pare, sono pronte.",
		[5]= "Suonano con quel che c'è. Il capobanda batte ogni pausa fino in fondo, e dove manca qualcuno nessuno ha fretta.",
		[6]= "È la marcia con cui si parte per un incendio. Alla terza battuta il clarinetto sbaglia, e per un attimo la bacchetta resta in aria. Era lì che il padre della ragazzina sbagliava sempre. Il capobanda volta pagina.",
		[7]= "Sulla sedia del clarinetto c'è un cuscino. «Senza, la ragazzina starebbe troppo bassa», dice il capobanda senza voltarsi.",
	},
	choice= {
		[1]= "Porta in giro le parti",
		[2]= "Siediti ad ascoltare",
		[3]= "Chiudi piano la porta",
		[4]= "Di' che non viene nessuno",
		[5]= "Cominciate con chi è venuto",
		[6]= "Cominciate",
		[7]= "Vai a prendere gli altri",
	},
},
band_player= {
	name= "Il bandista",
	episode= {
		[1]= "La tuba fa da canna della stufa e tira a meraviglia. Il padrone ci sta seduto sotto con gli stivali di feltro. «Se vengo, gelo», dice.",
		[2]= "Il tamburino è diventato sordo il giorno in cui tacquero le sirene. Batte la marcia con due cucchiai, e la batte giusta. Ti rende la parte: non sentirà quando deve entrare.",
		[3]= "Il clarinettista è morto due inverni fa. Sua figlia ha undici anni e la parte la sa attraverso il muro, errori compresi. Il clarinetto è più lungo delle sue braccia.",
		[4]= "L'uomo porta la tuba sotto il braccio, con la campana in giù, e si lascia dietro una scia di fuliggine.",
		[5]= "Il tamburino guarda a lungo il foglio. «Ecco a che serve la bacchetta», dice a tutto il palazzo, e si allunga verso il tamburo in cima all'armadio.",
		[6]= "Prima la ragazzina ti chiede di bussare al muro, tre volte. Così suo padre le faceva sapere che cominciava.",
	},
	choice= {
		[1]= "Montagli una canna vera",
		[2]= "Di' che manca solo lui",
		[3]= "Scrivi sulla parte: «Guarda la bacchetta»",
		[4]= "Chiedile di venire",
		[5]= "Allora alle sei",
		[6]= "Di' che è rimandata a giovedì",
	},
},
}
