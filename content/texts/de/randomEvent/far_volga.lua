return {
buoy_keeper= {
	name= "Die Bojenwärterin",
	episode= {
		[1]= "Eine alte Frau zündet die Lichter auf den Bojen an. Seit sieben Jahren kommt kein Schiff mehr, aber die Untiefe, sagt sie, ist ja noch da. Bis zur hintersten Boje kann sie nicht mehr rudern.",
		[2]= "Die Strömung treibt dich ab; erst beim dritten Versuch erreichst du die Boje. Sie schreibt „Alle brennen“ ins Buch und fragt, wie sie dich eintragen soll.",
		[3]= "Sie riecht an den Kerzen und schneidet jede in drei Teile. Dafür bekommst du die Angelrute ihres Mannes; der hat auch nie etwas dafür bezahlt.",
		[4]= "„Ich weiß“, sagt sie und hält schützend die Hand ums Streichholz.",
	},
	choice= {
		[1]= "An die Ruder gehen",
		[2]= "Ihr Kerzen dalassen",
		[3]= "Ihr sagen, dass keiner kommt",
	},
},
barge_skipper= {
	name= "Der Schiffer",
	episode= {
		[1]= "An einem Feuer trocknet sich ein Mann mit Flussschiffermütze. Er erzählt, wie er nachts einen Kahn mit vierzig Seelen flussabwärts brachte und plötzlich Bojen sah. Ihm glaubt keiner.",
		[2]= "Er lässt es dich jedem Passagier einzeln wiederholen, dann kramt er in seinem Sack. Mitkommen wollte die Alte nicht: Es war keiner da, der ihren Abschnitt übernommen hätte.",
		[3]= "In seiner Geschichte gingen die Lichter von selbst an. Eine Frau mit Säugling bekreuzigt sich. Vielleicht brauchen sie es so.",
	},
	choice= {
		[1]= "Die alte Frau beschreiben",
		[2]= "Ihn schweigend ausreden lassen",
	},
},
nodding_pump= {
	name= "Die Ölpumpe",
	episode= {
		[1]= "Mitten auf dem Feld nickt eine Ölpumpe, angetrieben von einem blinden Pferd. Der Besitzer destilliert Diesel in einer Milchkanne und schimpft auf das quietschende Lager.",
		[2]= "Das Quietschen hört auf, und das Pferd bleibt stehen: Es hatte sich danach gerichtet. Der Besitzer füllt dir einen Kanister, geht neben dem Tier her und quietscht selbst.",
		[3]= "Vier Stunden darf das Pferd ins Gras. Dir fällt auf, dass es auch beim Weiden im Kreis geht.",
	},
	choice= {
		[2]= "Das Lager zerlegen",
		[3]= "Für das Pferd einspringen",
		[4]= "Weitergehen",
	},
},
proof_shooter= {
	name= "Probeschießen",
	episode= {
		[1]= "Ein Büchsenmacher aus dem Werk in Ischewsk hat ein selbst gebautes Gewehr an eine Birke gebunden. Jemand hat ihm die Abzugsschnur gestohlen. An der rechten Hand hat er noch drei Finger, und an denen hängt er.",
		[2]= "Der Verschluss fliegt dort durch, wo ein Kopf gewesen wäre. „Gut“, sagt er. „Also nicht dieser Stahl.“ Für die Patronen hat er gerade keine Verwendung.",
		[3]= "Der Lauf hält. Der Büchsenmacher schlägt den Prüfstempel ein und zahlt dir den Werkstarif, mit Gefahrenzulage.",
		[4]= "Erst nach einer Weile hört das Klingeln in den Ohren auf. Die Verbände hatte er schon bereitgelegt, ausgepackt.",
	},
	choice= {
		[1]= "Ihm eine Schnur geben",
		[2]= "Selbst abdrücken",
		[3]= "Auf Abstand gehen",
	},
},
hauling_gang= {
	name= "Zugkraft",
	episode= {
		[1]= "Zwölf Leute ziehen einen Waggon über die Schienen. Auf dem Dach sitzen zwei Männer mit Gewehren. Einer der Ziehenden sagt mit gesenktem Kopf: „Lass es. Wir müssen nur noch bis zum Herbst.“",
		[2]= "Keiner nimmt den Gurt ab. „Schulden hat das Dorf“, erklärt dieselbe Stimme. „Jetzt holen sie es sich eben dort.“ Im Waggon ist Mehl.",
		[3]= "Die Wachen binden dir einen Chemielehrer los. Er sitzt auf der Böschung und sieht zu, wie es für die anderen schwerer wird.",
		[4]= "Der Waggon stürzt sehr schön von der Brücke. Auf dem Papier sind jetzt alle zwölf tot. Im Weggehen stellen sie sich einander neu vor.",
		[5]= "Die Wachen haben nichts dagegen. Oben steckt dir jemand Zwieback in die Tasche, zu schnell, als dass du sehen könntest, wer.",
		[6]= "Am Waldrand drehst du dich um. Sie ziehen weiter, ganz von allein.",
	},
	choice= {
		[1]= "Trotzdem eingreifen",
		[2]= "Den Schwächsten freikaufen",
		[3]= "Bis zur Kuppe mitziehen",
		[4]= "Den Waggon vorbeilassen",
		[5]= "Mit ihnen ein Unglück vortäuschen",
		[6]= "Mehl nehmen und gehen",
	},
},
haulers_soap= {
	name= "Der Seifensieder",
	episode= {
		[1]= "Am Weg wird Seife gekocht. Der Mann mit dem Rührholz sieht dich lange an und zieht dann den Kragen beiseite: Über die Schulter zieht sich die alte Spur eines Gurts.",
		[2]= "Das Wasser läuft erst grau von dir ab, dann klar. Deine Wäsche kommt gewaschen und gestopft zurück. Von dem Waggon redet keiner.",
		[3]= "„Bei Seife bleibt Glyzerin übrig“, sagt er und führt dich zum hinteren Schuppen. Er bittet dich, sanft aufzutreten.",
	},
	choice= {
		[1]= "Fürs Badehaus bleiben",
		[2]= "Fragen, was er sonst noch kocht",
	},
},
melon_watch= {
	name= "Das Kürbisfeld",
	episode= {
		[1]= "Der Wächter klopft an jeden Kürbis und lauscht, dann hält er ein Zählrohr daran. Die stillen kommen nach links, die anderen nach rechts. Der rechte Haufen ist größer, und nachts kommen Wildschweine dorthin.",
		[2]= "Er hält das Zählrohr an den Keiler, seufzt und zeigt nach rechts. Dich bezahlt er von links.",
		[3]= "Der Kürbis schmeckt merklich süßer. „Das sagen alle“, nickt der Wächter.",
	},
	choice= {
		[2]= "Mit ihm Wache halten",
		[3]= "Vom rechten Haufen essen",
		[4]= "Weitergehen",
	},
},
luggage_van= {
	name= "Der Gepäckwagen",
	episode= {
		[1]= "Auf einem Nebengleis steht ein Gepäckwagen. An jedem Koffer hängt ein Schild: „Bei Ankunft aushändigen“. Um einen mit Zahlenschloss ist ein Springseil gebunden.",
		[2]= "In einer Puppe steckt eine Socke, in der Socke eine Uhr. Obenauf ein Zettel: „Wenn ihr das hier findet, sind wir selbst schuld: Wir haben zu lange gepackt.“",
		[3]= "Man gab den Besitzern zwanzig Minuten, und alle nahmen dasselbe mit: warme Sachen, Seife und die Wohnungsschlüssel.",
		[4]= "Dreihundertzwölf Nachnamen. Deiner ist nicht dabei. Du siehst noch einmal nach und weißt nicht, ob das gut ist.",
	},
	choice= {
		[1]= "Die Kombination herausfinden",
		[2]= "Alle Koffer aufbrechen",
		[3]= "Jedes Schild lesen",
	},
},
two_continents= {
	name= "Der Obelisk",
	episode= {
		[1]= "Auf der einen Seite des Pfostens steht „Europa“, auf der anderen „Asien“. Daneben wohnt ein Mann und erhebt einen Zoll: etwas, das man nicht mehr braucht.",
		[2]= "„Ganz recht, da drüben gilt sowieso eine andere Zeit.“ Er führt dich zu einem Schuppen, und du darfst dir etwas aussuchen, was andere nicht mehr brauchen.",
		[3]= "Er zündet sich in Europa eine an und ascht nach Asien. Der Kaffee ist von jemandem, der auf dem Rückweg war und endlich schlafen wollte.",
		[4]= "„Das gibt sich“, sagt er und hebt den Schlagbaum.",
	},
	choice= {
		[1]= "Eine Uhr hergeben",
		[2]= "Tabak hergeben",
		[3]= "Sagen, dass du alles brauchst",
	},
},
}
