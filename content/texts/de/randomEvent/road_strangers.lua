return {
two_walkers= {
	name= "Da kommt einer",
	episode= {
		[1]= "Auf schnurgerader Straße kommt dir ein Mann entgegen. Abbiegen kann man nirgends. Auf hundert Schritt bleibt ihr beide stehen, jeder mit der rechten Hand in der Tasche.",
		[2]= "Er zieht seine Hand heraus. Sie hält einen Löffel. Ihr erzählt euch, was vor dem anderen liegt.",
		[3]= "Er pfeift, und im Graben stehen weitere auf.",
		[4]= "Auf gleicher Höhe sagt er: „Guten Tag.“ Es sind die ersten Worte seit einer Woche, und du bist zu langsam für eine Antwort.",
		[5]= "In der Tasche hatte er einen Löffel. Das Schießen übernahmen andere.",
	},
	choice= {
		[1]= "Zuerst die Hände zeigen",
		[2]= "In gegenüberliegenden Gräben vorbeigehen",
		[3]= "Kämpfen",
		[4]= "Fliehen",
	},
},
blind_pair= {
	name= "Das Paar",
	episode= {
		[1]= "Ein Blinder schiebt einen Beinlosen auf einem Rollbrett, und der Beinlose lenkt. Im Moment geht es nicht voran: Sie haben sich gestritten und seit heute früh nicht geredet.",
		[2]= "Seit sieben Jahren erzählt der Beinlose, wie schön alles aussieht. Gestern hat sich ein Fremder verplappert.",
		[3]= "„Der lügt auch“, sagt der Blinde erleichtert. „Na, wo lang?“",
		[4]= "Ein rostiger Mast, ein Nest darauf, dahinter der Himmel. „Aber genau das hat er mir erzählt“, sagt der Blinde und greift wieder zu.",
	},
	choice= {
		[1]= "Fragen, was los ist",
		[2]= "Um sie herumgehen",
		[3]= "Sagen, dass der Fremde gelogen hat",
		[4]= "Alles genau so beschreiben, wie es ist",
	},
},
road_barber= {
	name= "Der Barbier",
	episode= {
		[1]= "Am Straßenrand steht ein Stuhl und daneben ein Mann mit Rasiermesser. Er bietet dir eine Rasur an. Die Gegend ist einsam und das Messer sehr gut.",
		[2]= "Richtiger Schaum. Er arbeitet mit geschlossenen Augen und füllt dir zum Abschied Kölnischwasser ab.",
		[3]= "Er rasiert dich mit Asche. Geld nimmt er keins; du bist seit einem Monat der Erste, der sich setzt. Im Spiegel ist jemand, der deinem Vater ähnelt.",
	},
	choice= {
		[1]= "Sich setzen, mit eigener Seife",
		[2]= "Sich setzen und die Kehle hinhalten",
		[3]= "Den Bart behalten",
	},
},
seed_loan= {
	name= "Auf Kredit",
	episode= {
		[1]= "Eine Frau mit Schubkarre bittet um ein Darlehen bis zur nächsten Ernte: Saatkartoffeln oder wenigstens einen halben Tag Arbeit. Du sagst, bis dahin bist du weit weg. „Macht nichts“, sagt sie. „Ich schick es nach.“",
		[2]= "Deine Beschreibung notiert sie auf dem Spatenstiel.",
		[3]= "Sie mustert dich, um dich wiederzuerkennen. „Geht krumm, sagt nichts. Die finden dich.“",
	},
	choice= {
		[1]= "Ihr Kartoffeln geben",
		[2]= "Ihr ein Beet umgraben",
		[3]= "Ablehnen",
	},
},
seed_repaid= {
	name= "Das Paket",
	episode= {
		[1]= "Ein fremder Fuhrmann zieht ein Stück Brett zurate. „Geht krumm, sagt nichts. Das ist für dich. Ging durch elf Paar Hände.“ Angefangen hat es als Kartoffeln, wurde unterwegs aber gegen Leichteres getauscht.",
		[2]= "Im Brett sind elf Kerben. Fürs Tragen hat keiner etwas genommen.",
		[3]= "Er fragt nach einer Beschreibung. Du sagst: zwölf Jahre alt, blond, heißt Katja. Er schnitzt es ein.",
	},
	choice= {
		[1]= "Es auspacken",
		[2]= "Es jemandem schicken, der es nötiger hat",
	},
},
pram_lock= {
	name= "Der Koffer",
	episode= {
		[1]= "Eine alte Frau schleppt einen Koffer mit Zahlenschloss. Ihr Mann hat ihn für schlechte Tage gepackt und ihr die Zahlen nie gesagt. Ob die schlechten Tage schon da sind, hat sie noch nicht entschieden.",
		[2]= "Tee, Schokolade und ihre besten Schuhe. Sie teilt mit dir und geht in den Schuhen weiter.",
		[3]= "Tee, Schuhe, ein Zettel. Sie sieht nicht darauf, sondern auf den Schlitz. Es war ein guter Koffer.",
		[4]= "„Das denke ich auch“, sagt sie und nimmt den Griff beherzter.",
	},
	choice= {
		[1]= "Die Kombination herausfinden",
		[2]= "Den Koffer aufschlitzen",
		[3]= "Sagen, dass es noch nicht so weit ist",
	},
},
one_boot= {
	name= "Ein Paar",
	episode= {
		[1]= "Auf der Straße liegt ein guter Stiefel, ein rechter. Einen Kilometer weiter sitzt ein Mann mit dem linken am Rand und sieht auf deinen Fund.",
		[2]= "Beide gehören dir, und beide sind zu klein. Das Leder ist zu gebrauchen. Er sieht zu, wie du es zerschneidest, und geht ohne Gruß.",
		[3]= "Er gewinnt. Das andere Streichholz, wird dir später klar, war auch kurz.",
		[4]= "Er zieht beide an und sagt dir, wo die Furt ist. Wer hier vorher ging und warum er die Stiefel auszog, spricht keiner von euch an.",
	},
	choice= {
		[1]= "Losen",
		[2]= "Ihm den Stiefel geben",
	},
},
road_sleeper= {
	name= "Der Schläfer",
	episode= {
		[1]= "Mitten auf der Straße schläft ein Mann neben einem vollen Sack. An seinem Fuß hängt eine Karte: „Nicht tot. Bitte wecken.“ Wann, steht nicht da.",
		[2]= "Er fragt, welcher Tag ist, bedankt sich und dreht die Karte um. Hinten steht: „Noch ein bisschen.“",
		[3]= "Drei Nächte lang waren ein paar Hunde hinter ihm her. Beim Aufwachen sieht er erst den Sack, dann dich, und bindet den Sack auf.",
		[4]= "Er lächelt im Schlaf und rückt zur Seite, damit du es leichter hast.",
		[5]= "Der Sack ist an den anderen Fuß gebunden. Der Fuß wacht zuerst auf.",
	},
	choice= {
		[1]= "Ihn wecken",
		[2]= "Wache halten und ihn ausschlafen lassen",
		[3]= "Den Sack sacht wegziehen",
	},
},
sick_note= {
	name= "Die Krankschreibung",
	episode= {
		[1]= "Auf der Straße steht ein Tisch, dahinter eine Ärztin mit einem Stempel. „Beschwerden?“, fragt sie, ohne aufzusehen. In sieben Jahren ist keiner ohne gekommen.",
		[2]= "Sie verschreibt dir drei Tage Bettruhe und datiert den Schein drei Tage zurück. „Dann haben Sie die ja schon hinter sich“, sagt sie und haucht den Stempel an. Seltsam, es tut wirklich weniger weh.",
		[3]= "Sie legt den Stift hin und bittet dich, es noch einmal zu sagen, langsam. Dann dreht sie das Buch zu dir. Unter „Gesund“ bist du die erste Zeile.",
	},
	choice= {
		[1]= "Sagen, wo es wehtut",
		[2]= "Sagen, dass nichts wehtut",
		[3]= "Weitergehen",
	},
},
}
