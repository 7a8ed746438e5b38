return {
stake= {
	name= "Palo appuntito",
	description= "Un palo con la punta. Tiene i denti all'altro capo.",
},
nail_club= {
	name= "Mazza chiodata",
	description= "Una gamba di tavolo e un pugno di chiodi. Falegnameria scadente, messaggio chiaro.",
},
custom_spear= {
	name= "Lancia artigianale",
	description= "Una lama di latta su un manico di scopa. Non era mai stato così rispettato.",
},
racer_bat= {
	name= "Mazza da centauro",
	description= "Qui nessuno sa le regole del gioco. Le bande ne fanno a meno.",
},
mlp= {
	name= "Vanghetta",
	description= "Affilata su tre lati. Il manuale parla solo di scavare.",
},
iron_spear= {
	name= "Spiedo da caccia",
	description= "La traversa serve a impedire che il cinghiale risalga l'asta fino a te.",
},
shashka= {
	name= "Sciabola cosacca",
	description= "Settant'anni appesa sopra il divano, e rade ancora.",
},
chitin_spear= {
	name= "Lancia di chitina",
	description= "Mandibola di formica soldato su frassino. Entra meglio di come esce.",
},
berdish= {
	name= "Berdica",
	description= "Copiata da un sussidiario e forgiata da una molla di camion. Vuole spazio.",
},
steel_spear= {
	name= "Lancia d'acciaio",
	description= "Due metri di argomenti temprati. Trapassa una portiera e chi c'è dietro.",
},
shock_mace= {
	name= "Mazza elettrica",
	description= "Un condensatore di tram su un manico di titanio. Impugnala sul nastro blu.",
},
crossbow= {
	name= "Balestra",
	description= "Un'asse, della latta e un filo da bucato. Silenziosa, e non è poco.",
},
crossbow2= {
	name= "Balestra da caccia",
	description= "L'arco è una molla d'auto. Abbatte un alce senza svegliare il bosco.",
},
crossbow3= {
	name= "Balestra da guerra",
	description= "Pulegge, cavo d'acciaio e verricello. Un elmo rallenta appena il dardo.",
},
pm= {
	name= "Makarov",
	description= "Otto colpi, e apre le bottiglie. Ce l'aveva ogni miliziano di quartiere.",
},
nagant= {
	name= "Revolver Nagant",
	description= "È sopravvissuto allo zar, alla rivoluzione e ora a tutti gli altri.",
},
tt= {
	name= "Pistola TT",
	description= "Niente sicura e nessun rispetto per le giacche imbottite.",
},
mauser= {
	name= "Mauser",
	description= "Pistola da commissario con targa d'argento. Il nome è stato limato due volte.",
},
aps= {
	name= "Stečkin",
	description= "Una pistola che si crede mitragliatrice. Venti colpi in un soffio.",
},
armorpiercer= {
	name= "Pistola perforante",
	description= "Cartuccia da fucile in una pistola. Il polso si abitua; l'armatura no.",
},
homemade_rifle= {
	name= "Doppietta di tubi",
	description= "Due tubi e un chiodo. Gira la faccia quando spari.",
},
izh= {
	name= "Fucile IŽ",
	description= "Una canna, un'occasione. Stava dietro la porta di un'isba su due.",
},
izh_short= {
	name= "IŽ a canna mozza",
	description= "Per le anatre non va più. Ottimo per i pianerottoli.",
},
toz= {
	name= "Doppietta TOZ",
	description= "Due canne e una beccaccia incisa. Qualcuno l'ha avuta in regalo per la pensione.",
},
toz_short= {
	name= "TOZ a canne mozze",
	description= "Sta sotto il cappotto e sgombra una stanza.",
},
saiga= {
	name= "Saiga",
	description= "Un fucile d'assalto cresciuto a pallettoni. Per cacciatori di fretta.",
},
pepperbox= {
	name= "Pepaiola",
	description= "Quattro canne, un grilletto. Prima appoggiati a qualcosa.",
},
homemade_gun= {
	name= "Schioppo",
	description= "Un tubo schiacciato su un'assicella. Pericoloso ai due capi, un po' di più davanti.",
},
musket= {
	name= "Moschetto",
	description= "Ad avancarica, come trecento anni fa. Il progresso ha chiuso il cerchio.",
},
custom_rifle= {
	name= "Fucile artigianale",
	description= "L'otturatore è un chiavistello. Il colpo va un palmo a sinistra, ma sempre.",
},
mosin= {
	name= "Fucile Mosin",
	description= "Novantanove anni di servizio. Non ha niente che si possa guastare.",
},
mosin_short= {
	name= "Mosin a canna mozza",
	description= "Un metro di fiamma, con dentro da qualche parte un proiettile.",
},
mosin_sniper= {
	name= "Mosin da cecchino",
	description= "Canna scelta e un'ottica che avvicina i guai di quattro volte.",
},
revolver_rifle= {
	name= "Fucile a tamburo",
	description= "Sei camere e canna lunga. Tieni la sinistra dietro il tamburo.",
},
svt= {
	name= "Fucile SVT",
	description= "Si ricarica da sé e tiene il broncio se non lo pulisci.",
},
svd= {
	name= "SVD",
	description= "Chiude una lite da ottocento metri, prima che cominci.",
},
svu= {
	name= "SVU",
	description= "Corto, silenzioso e mai distribuito. I disegni erano pronti; il paese no.",
},
pps= {
	name= "PPS",
	description= "Stampato in lamiera in una città assediata. Di tempi così se ne intende.",
},
ppsh= {
	name= "PPŠ",
	description= "Una sera per riempire il tamburo, cinque secondi per vuotarlo.",
},
custom_ar= {
	name= "Mitra artigianale",
	description= "Lo ricarica una molla da letto. Di solito smette quando molli.",
},
aks74u= {
	name= "AKS-74U",
	description= "Nato per i carristi, amato dalla stradale. Per la sua taglia fa un gran baccano.",
},
ak74_single= {
	name= "AK-74",
	description= "A scuola lo smontavi a cronometro. Finalmente una lezione che serve.",
},
abakan= {
	name= "Abakan",
	description= "Un prototipo. Il secondo colpo parte prima che la spalla sappia del primo.",
},
custom_mg= {
	name= "Mitragliatrice artigianale",
	description= "Per metà era una bicicletta. Sferraglia uguale.",
},
rpk74= {
	name= "RPK-74",
	description= "Il fratello maggiore del fucile: canna lunga, due zampe e appetito.",
},
dp= {
	name= "Mitragliatrice DP",
	description= "Il piatto gira come un disco. Sa una canzone sola.",
},
pk= {
	name= "Mitragliatrice PK",
	description= "Nastro da cento colpi. Per lei un muro di mattoni è una tendina.",
},
gshg= {
	name= "GŠG a canne rotanti",
	description= "Tolta da un elicottero. Non era previsto che dietro ci fosse una persona.",
},
flamethrower= {
	name= "Lanciafiamme",
	description= "Una pompa da verderame piena di benzina. Bada al vento.",
},
rocket_launcher= {
	name= "Lanciarazzi artigianale",
	description= "Una grondaia con un campanello. Guardati alle spalle prima di suonare.",
},
rpg7= {
	name= "RPG-7",
	description= "Fatto per i carri armati. Quelli sono finiti, ma certi orsi ci vanno vicino.",
},
crossbow_ammo= {
	name= "Dardo",
	description= "Stecco, chiodo e penna di latta. Con un po' di fortuna si estrae e si riusa.",
},
homemade_gun_ammo= {
	name= "Cartucce di carta",
	description= "Una palla di piombo e un pizzico di polvere avvolti in un editoriale.",
},
tt_ammo= {
	name= "Cartucce da pistola",
	description= "Contale prima, non dopo.",
},
ak74_ammo= {
	name= "Cartucce da fucile d'assalto",
	description= "Piccole, verdi e di fretta. Se ne vanno a tre a tre.",
},
mosin_ammo= {
	name= "Cartucce da fucile",
	description= "Arrivano a un chilometro. I tuoi occhi no.",
},
shotgun_ammo= {
	name= "Cartucce da caccia",
	description= "Pallettoni: una risposta a molte domande.",
},
rpg7_ammo= {
	name= "Granata a razzo",
	description= "Portala a punta in su e non far cadere lo zaino.",
},
shotgun_shell= {
	name= "Bossolo da caccia",
	description= "Il cartone si è gonfiato. Il fondello è ancora buono.",
},
mi24_ammo= {
	name= "Razzo da elicottero",
	description= "Non c'è più niente a cui appenderlo. Ma di polvere ne ha tanta.",
},
t72_ammo= {
	name= "Proietto da carro armato",
	description= "Svitalo piano, e lontano dal campo.",
},
cocktail_molotov= {
	name= "Molotov",
	description= "Mezzo litro con uno straccio. Vuoto a perdere.",
},
gunpowder_grenade= {
	name= "Granata a polvere",
	description= "Accendi, lancia, trovati altrove.",
},
smoke_grenade= {
	name= "Fumogeno",
	description= "Salnitro e giornale, lo sa ogni monello. Nessuno colpisce ciò che non vede.",
},
flash_grenade= {
	name= "Granata stordente",
	description= "Chiudi gli occhi e apri la bocca. Gli altri non faranno in tempo.",
},
f_1= {
	name= "Granata F-1",
	description= "Le schegge vanno più lontano del tuo lancio. Prima trova un muro.",
},
pumpkin_bomb= {
	name= "Bomba zucca",
	description= "Ghigna perché sa cos'ha dentro.",
},
snowball= {
	name= "Palla di neve",
	description= "Pressata a mani nude. Contro le regole del cortile.",
},
icicle= {
	name= "Ghiacciolo",
	description= "Colto da un tetto, dritto e aguzzo. Chissà perché, non si scioglie.",
},
snare= {
	name= "Laccio",
	description= "Un cappio di filo e un picchetto. Il resto lo fanno le briciole.",
},
snare_work= {
	name= "Laccio (teso)",
	description= "Dagli due giorni e non stargli addosso.",
},
snare_done= {
	name= "Laccio (scattato)",
	description= "Picchetto storto, erba pestata. Una specie di cena.",
},
steel_trap= {
	name= "Tagliola",
	description= "Per un sentiero e un pezzo di carne. Ricorda dove la metti.",
},
steel_trap_work= {
	name= "Tagliola (tesa)",
	description= "Sotto le foglie, odora di carne. Torna tra quattro giorni.",
},
steel_trap_done= {
	name= "Tagliola (scattata)",
	description= "La catena è avvolta all'albero. Qualunque cosa fosse, ha smesso di tirare.",
},
hunter_chain= {
	name= "Catena del cacciatore",
	description= "Maglie argentate e un gancio. Avvicina chi tiene le distanze.",
},
helsing= {
	name= "Balestra di Helsing",
	description= "Tre dardi a colpo. Il calcio è di frassino e sa d'aglio.",
},
execution_sword= {
	name= "Spada del boia",
	description= "Non ha punta. I clienti si muovevano poco.",
},
reaper_scythe= {
	name= "Falce del Mietitore",
	description= "Se la lanci, torna. Dicono che torni anche il padrone.",
},
deadman_hand= {
	name= "Mano del morto",
	description= "Arriva più lontano del dovuto e non ama mollare.",
},
forest_staff= {
	name= "Bastone del bosco",
	description= "Se ti ci appoggi troppo, attecchisce. Le radici gli ubbidiscono.",
},
hell_shotgun= {
	name= "Fucile infernale",
	description= "Entrano cartucce normali. Quel che esce sa di zolfo.",
},
electrogun= {
	name= "Fucile elettrico",
	description= "Un dottore lo costruì per risuscitare i morti. Funziona anche al contrario.",
},
polar_axe= {
	name= "Ascia polare",
	description= "Vola, fa il suo lavoro e torna nella muffola.",
},
icicle_thrower= {
	name= "Lanciaghiaccioli",
	description= "Ciò che l'amministratore non ha mai tolto dai tetti, a trecento metri al secondo.",
},
frost_fist= {
	name= "Pugno di gelo",
	description= "Una muffola di ghiaccio azzurro. Una stretta di mano e le trattative sono congelate.",
},
frosthorn= {
	name= "Corno del gelo",
	description= "Soffi ed esce una bufera. Non leccare l'imboccatura.",
},
frost_staff= {
	name= "Bastone del gelo",
	description= "«Hai caldo, fanciulla?» chiede, e non aspetta risposta.",
},
frost_thrower= {
	name= "Lanciagelo",
	description= "Le viscere di un frigo a tracolla. Vince ogni battaglia di neve del rione.",
},
frost_launcher= {
	name= "Cannone del gelo",
	description= "Dove colpisce nasce una pista di pattinaggio, con statue.",
},
emba_machete= {
	name= "Machete Emba",
	description= "In dotazione per il sottobosco. Là il sottobosco reagisce.",
},
emba_pp= {
	name= "Mitra Emba",
	description= "A tenuta di spore, e si può bollire intero.",
},
emba_scalpel= {
	name= "Bisturi Emba",
	description= "Per prelevare campioni da chi non ha dato il consenso.",
},
emba_crossbow= {
	name= "Balestra Emba",
	description= "Intinge ogni dardo nel diserbante.",
},
emba_minigun= {
	name= "Minigun Emba",
	description= "In inventario risulta come falciatrice.",
},
biothrower= {
	name= "Bioirroratore",
	description= "Dove ha spruzzato non cresce niente. E non cammina niente.",
},
cyberglove= {
	name= "Cyberguanto",
	description= "Stritola un mattone, o una mano tesa. Divora batterie.",
},
tattered_clothes= {
	name= "Abiti laceri",
	description= "Più buchi che stoffa, ma i buchi sono tuoi.",
},
handmade_clothes= {
	name= "Abiti fatti in casa",
	description= "Ogni cucitura è storta, ogni cucitura tiene.",
},
ordinary_clothes= {
	name= "Abiti comuni",
	description= "Camicia e pantaloni dei grandi magazzini. Potresti andarci al lavoro.",
},
military_vest= {
	name= "Gilet tattico",
	description= "Otto tasche, e dietro ognuna una lastra di latta.",
},
military_clothes= {
	name= "Uniforme",
	description= "L'esercito non c'è più. Restano le tasche.",
},
military_clothes2= {
	name= "Divisa da montagna",
	description= "Tela su ginocchia e gomiti. Per chi va in salita sotto il fuoco.",
},
motorway_armor= {
	name= "Armatura da cantoniere",
	description= "Battistrada su un gilet arancione. Buona per altri quarantamila chilometri.",
},
racer_armor= {
	name= "Tuta da centauro",
	description= "Fatta per incontrare l'asfalto a cento all'ora. Al confronto un lupo è niente.",
},
military_armor= {
	name= "Antiproiettile",
	description= "Pesa fino al primo sparo. Poi non pesa più.",
},
military_armor2= {
	name= "Armatura d'assalto",
	description= "Piastre davanti e dietro, collare ed elmetto. Per chi entra per primo.",
},
leather_armor= {
	name= "Armatura di cuoio",
	description= "Cinque strati bolliti nella cera. Scricchiola e ferma i denti.",
},
chitin_armor= {
	name= "Armatura di chitina",
	description= "È cresciuta sulle formiche e ti sta quasi altrettanto bene. Leggera, ticchetta a ogni passo.",
},
iron_armor= {
	name= "Armatura di ferro",
	description= "Fatta di una vasca da bagno e di testardaggine.",
},
steel_armor= {
	name= "Armatura d'acciaio",
	description= "Un cavaliere uscito dalla fucina del kolchoz. I proiettili ci lasciano sbaffi grigi.",
},
combined_armor= {
	name= "Armatura composita",
	description= "Ceramica su chitina su cuoio. Ogni strato c'è perché il precedente una volta ha ceduto.",
},
miner_armor= {
	name= "Armatura da minatore",
	description= "Telaio a motore per strisciare sotto i crolli. Regge se stesso e parte del carico.",
},
tank_armor= {
	name= "Armatura da carrista",
	description= "Tutto il carro armato che un uomo riesce a sollevare.",
},
ozk= {
	name= "Tuta protettiva militare",
	description= "Mantella e calzari di gomma. A sera in ognuno c'è un litro di te.",
},
hazmat_suit= {
	name= "Tuta protettiva",
	description= "Calda, rumorosa, gialla, e ne vale la pena.",
},
science_armor= {
	name= "Tuta da ricercatore",
	description= "Filo di piombo sotto tela bianca. I proprietari andavano al reattore col taccuino.",
},
leshyi= {
	name= "Tuta mimetica",
	description= "Stai fermo e sei un cespuglio. Ci sono cascati dei cani.",
},
hunter_armor= {
	name= "Armatura del cacciatore",
	description= "Cappotto lungo con collare d'acciaio. Sul collare, segni di denti a coppie.",
},
invisibility_cloak= {
	name= "Mantello dell'invisibilità",
	description= "Il difficile è ritrovarlo al mattino.",
},
demon_armor= {
	name= "Armatura demoniaca",
	description= "Dentro fa sempre caldo. Meglio non chiedersi chi la scalda.",
},
polar_armor= {
	name= "Armatura polare",
	description= "Piume, pelliccia e pattini di slitta. Collaudata su una stazione alla deriva.",
},
arctic_armor= {
	name= "Armatura artica",
	description= "Orso bianco sopra le piastre. Puoi dormire nella neve e svegliarti a primavera già cominciata.",
},
frost_armor= {
	name= "Armatura di gelo",
	description= "Ghiaccio che ha scordato come sciogliersi. Sotto i colpi tintinna.",
},
tactical_armor= {
	name= "Armatura tattica",
	description= "La portano le guardie di Emba. Niente mostrine, niente nome, nessun varco per le spore.",
},
chitin_head= {
	name= "Elmo di chitina",
	description= "Se ci bussi risuona, e non va bene a nessuno. La chitina è ancora buona.",
},
chitin_hands= {
	name= "Guanti di chitina",
	description= "Tutti e due sinistri. La chitina è ancora buona.",
},
chitin_legs= {
	name= "Schinieri di chitina",
	description= "Le cinghie sono marcite. La chitina è ancora buona.",
},
chitin_boots= {
	name= "Stivali di chitina",
	description= "Tre numeri in meno. La chitina è ancora buona.",
},
steel_head= {
	name= "Elmo d'acciaio",
	description= "Se ci bussi risuona, e non va bene a nessuno. L'acciaio è ancora buono.",
},
steel_hands= {
	name= "Guanti d'acciaio",
	description= "Tutti e due sinistri. L'acciaio è ancora buono.",
},
steel_legs= {
	name= "Schinieri d'acciaio",
	description= "Le cinghie sono marcite. L'acciaio è ancora buono.",
},
steel_boots= {
	name= "Stivali d'acciaio",
	description= "Tre numeri in meno. L'acciaio è ancora buono.",
},
winding_bandage= {
	name= "Fascia per il viso",
	description= "Uno straccio su naso e bocca. Ferma la metà più grossa della polvere.",
},
handmade_respirator= {
	name= "Respiratore artigianale",
	description= "Carbone tritato tra due pezze. Meglio della manica.",
},
respirator= {
	name= "Respiratore",
	description= "Per imbianchini, minatori e ormai tutti gli altri.",
},
gas_mask= {
	name= "Maschera antigas",
	description= "Una camera d'aria con un barattolo per muso. Il filtro è incollato per sempre.",
},
gasmask1= {
	name= "Maschera GP-5",
	description= "Ce n'era una per cittadino. Quasi tutte sono ancora nelle casse.",
},
gasmask_mm= {
	name= "Maschera MM-1",
	description= "Ha una membrana fonica, così ti fraintendono più chiaramente.",
},
gasmask2= {
	name= "Maschera GP-7",
	description= "Cinghie al posto dello scalpo di gomma. I capelli restano a te.",
},
gasmask3= {
	name= "Maschera PMG",
	description= "Oculari piatti, fatti per il mirino.",
},
gasmask4= {
	name= "Maschera PMK",
	description= "Con cannuccia. I progettisti prevedevano un soggiorno lungo.",
},
gasmask_iron= {
	name= "Maschera di ferro",
	description= "Due filtri e una faccia rivettata. Il collo duole, i polmoni no.",
},
gasmask_oil= {
	name= "Maschera da petroliere",
	description= "Fatta per i pozzi in fiamme. Tutto sa di cherosene, e di nient'altro.",
},
gasmask_sova= {
	name= "Maschera Gufo",
	description= "Oculari enormi e nessun marchio. La davano a chi entrava per ultimo.",
},
gasmask_electric= {
	name= "Maschera elettrica",
	description= "Una griglia carica cattura la polvere e una ventola respira per te. Batterie al posto dei filtri.",
},
nvd= {
	name= "Visore notturno",
	description= "La notte diventa verde e sgranata, con più occhi di quanti credevi.",
},
plague_mask= {
	name= "Maschera della peste",
	description= "Il becco era per le erbe. Un filtro ci sta su misura.",
},
demon_mask= {
	name= "Maschera da demone",
	description= "Cartapesta, dicono. È tiepida e sorride quando tu non lo fai.",
},
hw_mask_werewolf= {
	name= "Maschera da mannaro",
	description= "Pelo vero e denti veri. I dolci te li danno subito.",
},
beard= {
	name= "Barba di Nonno Gelo",
	description= "Mezzo chilo di ovatta con l'elastico. Filtra che è una meraviglia.",
},
knapsack= {
	name= "Fagotto",
	description= "Un sacco, una corda e una patata per angolo a cui legarla.",
},
bag1= {
	name= "Cartella",
	description= "Era di uno scolaro. Dentro ci sono ancora i compiti.",
},
bag2= {
	name= "Sacca militare",
	description= "Uguale dai tempi dello zar. Quel che ti serve è in fondo.",
},
bag3= {
	name= "Zaino da escursione",
	description= "Ci sta una vita, se la pieghi bene.",
},
bag4= {
	name= "Zaino a telaio",
	description= "Il telaio era una branda. Ora il peso lo portano i fianchi, le spalle fanno compagnia.",
},
bag5= {
	name= "Zaino da spedizione",
	description= "Tubi di titanio e centoventi litri. Da dietro sembri un armadio.",
},
monstrous_bag= {
	name= "Sacco mostruoso",
	description= "Contiene più del dovuto e vuole carne ogni giorno. Dopo averci frugato, contati le dita.",
},
equipmentState= {
	wreck= "Così non combatte. Servono ricambi, attrezzi e una serata.",
	artefact= "Il potere c'è ancora, solo che non sa a cosa aggrapparsi. Si può restaurare.",
	armor= "Più buchi che protezione. Vale la fatica di rimetterla insieme.",
	torn= "La gomma è spaccata e manca il vetro. Riparala, poi trova un filtro.",
	filter= "Il filtro è intasato. Senza uno nuovo è solo una faccia di gomma.",
	tank= "Il serbatoio suona a vuoto. Riempilo e tornerà sgradevole come sempre.",
	flat= "La spia si è spenta. Servono batterie nuove.",
	pair= "Una per mano: doppio rumore, doppie cartucce e niente con cui grattarsi.",
	poisonBow= "Carica di dardi avvelenati. Non leccarti le dita.",
	poisonBolt= "Basta un graffio. Vale anche per chi li porta.",
	starved= "Sta floscio e ringhia. Con un mucchio di carne cruda farete pace.",
	tester= "Va su ogni dado del mondo. Non dovevi trovarla.",
},
events= {
	disassemble= "Smonta",
	joinPair= "Una per mano",
	partPair= "Separa la coppia",
	sawOff= "Sega la canna",
	loadPoisoned= "Carica dardi avvelenati",
	loadPlain= "Carica dardi normali",
	changeFilter= "Cambia il filtro",
	changeBatteries= "Cambia le batterie",
	fillTank= "Fai il pieno",
	setTrap= "Piazza",
	liftTrap= "Ritira",
	emptyTrap= "Prendi la preda",
},
racer_bag= {
	name= "Borsa da centauro",
	description= "Cuoio rosso, aderente alla schiena. Contiene meno di uno zaino e non ti rallenta mai.",
},
}
