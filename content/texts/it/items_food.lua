return {
fried_meat= {
	name= "Carne arrosto",
	description= "Nera fuori, grigia dentro, e non ci si muove più niente.",
},
fried_rat= {
	name= "Ratto allo spiedo",
	description= "Senza coda potrebbe essere una quaglia.",
},
fried_snake= {
	name= "Serpe alla brace",
	description= "Come il pollo, se il pollo fosse tutto collo.",
},
fried_fish= {
	name= "Pesce alla brace",
	description= "Mangia piano. Non c'è più un medico che ti tolga una lisca.",
},
baked_potato= {
	name= "Patata alla brace",
	description= "Passala di mano in mano, come al campo dei pionieri.",
},
roast_corn= {
	name= "Mais arrosto",
	description= "Il re dei campi, un po' bruciacchiato.",
},
fried_mushroom= {
	name= "Funghi alla brace",
	description= "Due sullo stecco, un boccone alla fine.",
},
baked_apple= {
	name= "Mele al forno",
	description= "La buccia è scoppiata e l'aspro se n'è andato col vapore.",
},
baked_pumpkin= {
	name= "Zucca al forno",
	description= "Dolce senza zucchero. La scodella la porta lei.",
},
fried_larva= {
	name= "Insetto arrosto",
	description= "Sa di gambero. Continua a pensare al gambero.",
},
fried_mutant= {
	name= "Bistecca di mutante",
	description= "Ha smesso di muoversi quando l'hai girata.",
},
flatbread= {
	name= "Focaccia",
	description= "Farina, acqua e una pietra calda. Anche la prima volta cominciò così.",
},
shashlik= {
	name= "Spiedini",
	description= "Il profumo chiama tutti nel raggio di un chilometro. Tutti.",
},
boiled_egg= {
	name= "Uovo sodo",
	description= "Mancano solo un treno e il sale nella scatola dei fiammiferi.",
},
boiled_meat= {
	name= "Carne lessa",
	description= "Due ore in pentola e si lascia masticare.",
},
cleaned_meat= {
	name= "Carne ribollita",
	description= "Con la prima acqua se ne sono andati quasi tutti i röntgen. E il sapore.",
},
buckwheat_porridge= {
	name= "Kasha di saraceno",
	description= "Avvolgi la pentola nella giacca e finisce di cuocere da sé.",
},
boiled_rice= {
	name= "Riso bollito",
	description= "Un blocco unico a forma di pentola.",
},
boiled_pasta= {
	name= "Pasta bollita",
	description= "Grigia, spessa, dello stesso calibro del fucile.",
},
mashed_potato= {
	name= "Purè",
	description= "Con l'onda fatta col cucchiaio, come in mensa.",
},
milk_porridge= {
	name= "Pappa al latte",
	description= "All'asilo giurasti di non toccarla mai più. Lecca il cucchiaio.",
},
pumpkin_porridge= {
	name= "Kasha di zucca",
	description= "L'unica cosa in giro che splende e non fa male.",
},
hominy= {
	name= "Polenta",
	description= "Così soda che si taglia col filo.",
},
soldier_porridge= {
	name= "Rancio",
	description= "Saraceno e carne in scatola. Dopo, pare che lo zaino lo porti un altro.",
},
navy_pasta= {
	name= "Pasta della marina",
	description= "La marina non c'è più. Resta la sua unica vittoria indiscussa.",
},
pelmeni= {
	name= "Pelmeni",
	description= "Un'ora a chiuderli, cinque minuti a cuocerli, uno a mangiarli.",
},
vareniki= {
	name= "Vareniki alle bacche",
	description= "Mordi con cautela: sparano.",
},
aspic= {
	name= "Carne in gelatina",
	description= "Trema, ed è l'unica qui ad ammetterlo.",
},
bone_broth= {
	name= "Brodo d'ossa",
	description= "Si dà ai malati e a chi ha solo le ossa.",
},
nettle_soup= {
	name= "Zuppa di ortiche",
	description= "L'ortica punge solo quando la cogli.",
},
mushroom_soup= {
	name= "Zuppa di funghi",
	description= "Sa di dacia a settembre.",
},
ukha= {
	name= "Ucha",
	description= "Zuppa di pesce in cui si spegne un tizzone. Dicono aguzzi la vista.",
},
noodle_soup= {
	name= "Minestrina",
	description= "La faceva la mamma quando avevi la febbre.",
},
shchi= {
	name= "Zuppa di cavolo",
	description= "Migliore il giorno dopo, se ce n'è uno.",
},
rassolnik= {
	name= "Rassolnik",
	description= "Zuppa di cetrioli: pranzo e perdono per ieri sera in un piatto solo.",
},
borscht= {
	name= "Boršč",
	description= "Ci sta in piedi il cucchiaio, e poi anche tu.",
},
kharcho= {
	name= "Charčo",
	description= "Tanto pepe che vien voglia di picchiare qualcuno.",
},
solyanka= {
	name= "Soljanka",
	description= "Tutto ciò che c'era nello zaino, e tutto al suo posto.",
},
turtle_soup= {
	name= "Brodo di tartaruga",
	description= "Lo mangiavano i capitalisti nelle vignette. Sapevano il fatto loro.",
},
fried_eggs= {
	name= "Uova al tegamino",
	description= "Finalmente qualcuno ti guarda con dolcezza.",
},
omelette= {
	name= "Frittata",
	description= "Alta e leggera, come all'ospedale.",
},
cracklings= {
	name= "Ciccioli",
	description= "Scrocchiano tanto da tradire il campo.",
},
fried_potato= {
	name= "Patate e funghi",
	description= "Si mangiano dalla padella. La crosta va a chi ha il coltello.",
},
draniki= {
	name= "Draniki",
	description= "Patata grattugiata con un po' delle tue nocche.",
},
cutlet= {
	name= "Polpette",
	description= "Più carne che pane. In mensa non ci crederebbero.",
},
fish_cutlet= {
	name= "Polpette di pesce",
	description= "Allora dev'essere venerdì.",
},
bliny= {
	name= "Bliny",
	description= "Il primo è venuto un grumo. Hai mangiato anche quello.",
},
syrniki= {
	name= "Syrniki",
	description= "Colazione della domenica, qualunque giorno sia.",
},
cheburek= {
	name= "Čeburek",
	description= "Tienilo dritto, o il sugo ti scende nella manica.",
},
vegetable_stew= {
	name= "Stufato di verdure",
	description= "Un'aiuola intera in padella.",
},
salad= {
	name= "Insalata di campo",
	description= "Tarassaco, ortica e quel che dà l'orto. Non porta via solo la fame.",
},
sandwich= {
	name= "Panino",
	description= "Col salame verso la lingua. È più buono.",
},
vinaigrette= {
	name= "Insalata di barbabietole",
	description= "Tutto ha preso il colore della barbabietola, dita comprese.",
},
stuffed_cabbage= {
	name= "Involtini di cavolo",
	description= "Carne e riso, in fasce e legati col filo. Togli il filo.",
},
pilaf= {
	name= "Pilaf",
	description= "Chicco per chicco. Non mescolare e non dare consigli.",
},
shawarma= {
	name= "Shawarma",
	description= "Per una volta sai esattamente chi c'è dentro.",
},
roast= {
	name= "Brasato",
	description= "Carne, patate e funghi hanno passato tre ore sotto un coperchio e fatto pace.",
},
stroganoff= {
	name= "Manzo alla Stroganoff",
	description= "Piatto da nobili. Manzo è un modo di dire.",
},
stuffed_fish= {
	name= "Luccio ripieno",
	description= "Tolto dalla sua pelle e rimesso dentro, migliorato.",
},
hunter_feast= {
	name= "Arrosto del cacciatore",
	description= "Cosciotto con vino, miele e mirtilli rossi. Ieri aveva gli stessi progetti per te.",
},
mutant_goulash= {
	name= "Gulasch delle rovine",
	description= "Un veleno annulla l'altro. Le dosi sono costate tre cuochi.",
},
pirozhki= {
	name= "Pirožki di patate",
	description= "Cinque copechi l'uno, e ungono tre strati di giornale.",
},
apple_pie= {
	name= "Torta di mele",
	description= "Riesce anche quando non riesce nient'altro.",
},
kulebyaka= {
	name= "Kulebjaka",
	description= "Pesce, riso e uovo sotto una crosta. Un pranzo che sta in tasca.",
},
pemmican= {
	name= "Pemmican",
	description= "Carne secca, grasso e bacche in un mattone. Durerà più degli stivali.",
},
cake_napoleon= {
	name= "Millefoglie",
	description= "Dodici strati. Deve riposare una notte, e qualcuno deve fare la guardia.",
},
olivier= {
	name= "Insalata russa",
	description= "Si fa a catini. Finché ne resta, l'anno non è finito.",
},
kulich= {
	name= "Kulič",
	description= "Pane di Pasqua cotto in un barattolo. È veramente risorto.",
},
bread= {
	name= "Pane",
	description= "Di ieri, ma vero. Sa di quando c'erano i forni.",
},
crumbs= {
	name= "Gallette",
	description= "Pane che ha rinunciato a esserlo, e così si è salvato.",
},
cheese= {
	name= "Formaggio",
	description= "Duro come una suola, e dura altrettanto.",
},
egg= {
	name= "Uovo",
	description= "Prima scuotilo vicino all'orecchio.",
},
stewed_meat= {
	name= "Stufato in scatola",
	description= "Manzo di prima scelta, quarant'anni. Non gli è successo niente.",
},
beef_can= {
	name= "Manzo in scatola",
	description= "La mucca sull'etichetta sorride ancora.",
},
porridge_can= {
	name= "Kasha in scatola",
	description= "Orzo con un ricordo di carne.",
},
fish_can= {
	name= "Spratti",
	description= "In fila, teste da una parte, come in camerata di notte.",
},
condensed_milk= {
	name= "Latte condensato",
	description= "Due buchi nel coperchio e hai di nuovo sette anni.",
},
jam= {
	name= "Marmellata",
	description= "L'etichetta l'ha scritta la nonna di qualcuno.",
},
marinated_vegetable= {
	name= "Cetrioli salati",
	description= "La salamoia vale quanto i cetrioli.",
},
pickled_mushroom= {
	name= "Funghi sotto sale",
	description= "Sotto un'asse, un sasso e una foglia di ribes.",
},
honey= {
	name= "Miele",
	description= "Non scade mai. Il difficile è prenderlo.",
},
army_ration= {
	name= "Razione militare",
	description= "Gallette, scatoletta e due zollette. Preparata proprio per questa occasione.",
},
chocolate= {
	name= "Cioccolato",
	description= "Bianco per l'età, e ancora il meglio che ci sia.",
},
sweets= {
	name= "Caramelle",
	description= "Le carte frusciano come prima della guerra.",
},
pryanik= {
	name= "Panpepato",
	description= "Si può mangiare, o usare per piantare chiodi.",
},
candy_cane= {
	name= "Bastoncino di zucchero",
	description= "Succhialo a punta e vale come arma.",
},
sausage= {
	name= "Salame",
	description= "Non chiedere chi era.",
},
salo= {
	name= "Lardo",
	description= "Una giornata di cammino in una fetta. Affumicato, una e mezza.",
},
smoked_salo= {
	name= "Lardo affumicato",
	description= "Bruno come una sella, e ne odora tutto lo zaino.",
},
salted_meat= {
	name= "Carne salata",
	description= "Dura mesi. Mette sete per ore.",
},
salted_fish= {
	name= "Pesce salato",
	description= "Meglio con qualcosa da bere.",
},
smoked_meat= {
	name= "Carne affumicata",
	description= "Quattro ore nel fumo d'ontano. Le mosche hanno perso interesse.",
},
smoked_fish= {
	name= "Pesce affumicato",
	description= "Dorato, unto, chiede un giornale su cui stendersi.",
},
dryMeat= {
	name= "Carne secca",
	description= "Una striscia si mastica per cinque chilometri.",
},
dryFish= {
	name= "Pesce secco",
	description= "Prima battilo sul tacco. Manca solo la birra.",
},
dried_fruit= {
	name= "Mele secche",
	description= "L'estate su un filo.",
},
potato= {
	name= "Patate",
	description= "Le chiamavano il secondo pane. Ultimamente sono il primo.",
},
vegetable= {
	name= "Verdure",
	description= "Carote, barbabietole, una cipolla: quel che si è inselvatichito in un orto.",
},
corn= {
	name= "Mais",
	description= "L'hanno seminato fino al Circolo polare, e qua e là è rimasto.",
},
apple= {
	name= "Mela",
	description= "Il verme è un buon segno: è vivo.",
},
mandarin= {
	name= "Mandarino",
	description= "Rompi la buccia e per un secondo è il trentuno dicembre.",
},
pumpkin= {
	name= "Zucca",
	description= "È cresciuta sul letame mentre tutto il resto moriva.",
},
easter_fruit= {
	name= "Frutto di Pasqua",
	description= "Cresce già dipinto. I botanici sono morti, nessuno obietta.",
},
tough_meat= {
	name= "Carne dura",
	description= "Cuocila a lungo. Poi ricuocila.",
},
fresh_meat= {
	name= "Carne fresca",
	description= "Ancora calda. Vuole fuoco o sale entro tre giorni.",
},
fat_meat= {
	name= "Carne grassa",
	description= "Qualcuno mangiava bene. Meglio non chiedere cosa.",
},
chopmeat= {
	name= "Macinato",
	description= "Ratto, serpe o cinghiale: tritati sono tutti uguali.",
},
rat_meat= {
	name= "Carne di ratto",
	description= "Piccola, stopposa, abbondante.",
},
snake_meat= {
	name= "Carne di serpe",
	description= "Bianca, pulita e quasi tutta costole.",
},
insect_meat= {
	name= "Carne d'insetto",
	description= "Gelatina pallida da una zampa grossa come un braccio.",
},
infected_meat= {
	name= "Carne infetta",
	description= "Brilla un po'. Cogli l'allusione.",
},
mutant_meat= {
	name= "Carne di mutante",
	description= "Le fibre vanno in tre direzioni, tutte sbagliate.",
},
fresh_fish= {
	name= "Pesce fresco",
	description= "Branchie rosse, occhi limpidi, e solo due.",
},
rotten_meat= {
	name= "Carne marcia",
	description= "La tenevi per i giorni neri. Per le mosche sono arrivati prima.",
},
rotten_food= {
	name= "Cibo guasto",
	description= "Sotto il pelo verde è difficile dire cosa fosse.",
},
buckwheat= {
	name= "Grano saraceno",
	description= "La valuta di ogni assedio.",
},
rice= {
	name= "Riso",
	description= "Un chicco per ogni giorno da allora.",
},
pasta= {
	name= "Pasta",
	description= "Senza acqua bollente non cede.",
},
wheat= {
	name= "Grano",
	description= "Si è seminato da solo, per il kolchoz che non è venuto a mietere.",
},
flour= {
	name= "Farina",
	description= "Setaccia via le farfalline, o anche no.",
},
sugar= {
	name= "Zucchero",
	description= "Per il tè, la marmellata, il samogon.",
},
salt= {
	name= "Sale",
	description= "La carne dura tre giorni; salata, un inverno.",
},
spice= {
	name= "Spezie",
	description= "Pepe e alloro. Con loro tutto sa di cibo.",
},
fat= {
	name= "Strutto",
	description= "Per la padella, il sapone, gli stivali, le mani screpolate.",
},
tea= {
	name= "Foglie di tè",
	description= "Dal pacchetto con l'elefante. Buone tre volte, se non sei schizzinoso.",
},
coffee= {
	name= "Caffè",
	description= "Metà è cicoria. L'altra metà funziona.",
},
polluted_water= {
	name= "Acqua sporca",
	description= "Se la guardi in controluce, ricambia lo sguardo. Falla bollire.",
},
bottled_water= {
	name= "Acqua pulita",
	description= "Limpida, insapore, impagabile.",
},
ice= {
	name= "Ghiaccio",
	description= "Acqua che non vuole bottiglia, solo un fuoco.",
},
milk= {
	name= "Latte",
	description= "Dura una settimana.",
},
kompot= {
	name= "Kompot",
	description= "Sul fondo la frutta secca, sopra l'infanzia.",
},
mors= {
	name= "Succo di mirtilli rossi",
	description= "Così aspro che se ne vanno anche i röntgen.",
},
kvass= {
	name= "Kvas",
	description= "Tre copechi il boccale piccolo, sei il grande.",
},
pepsicola= {
	name= "Cola",
	description= "Sgasata, calda e sempre meravigliosa.",
},
energy_drink= {
	name= "Bibita energetica",
	description= "Sa di pile e funziona uguale.",
},
energy_drink_ny= {
	name= "Super da slitta",
	description= "Sa di abete e mandarini. Ecco come Nonno Gelo passa da tutti in una notte.",
},
herbal_tea= {
	name= "Tisana",
	description= "Fieno e acqua calda, ma i graffi si chiudono prima.",
},
tea_cup= {
	name= "Tè dolce",
	description= "Prima il tè, poi i guai.",
},
coffee_cup= {
	name= "Caffè caldo",
	description= "Fatto nel barattolo, bevuto col mignolo alzato.",
},
chifir= {
	name= "Čifir",
	description= "Un pacchetto di tè per tazza. Due sorsi e la passi al vicino.",
},
cocoa= {
	name= "Cacao",
	description= "Con la pellicina, terrore di ogni asilo.",
},
sbiten= {
	name= "Sbiten",
	description= "Miele e pepe in acqua bollente. Ti scalda fino alle pezze da piedi.",
},
mulled_wine= {
	name= "Vin brulé",
	description= "Il meglio che possa capitare a un vino cattivo.",
},
vodka= {
	name= "Vodka",
	description= "Per le ferite, la compagnia, gli scambi.",
},
moonshine= {
	name= "Samogon",
	description= "Torbido, tappato con un tutolo. Brucia azzurro, e tu pure.",
},
mixed_alcohol= {
	name= "Alcol allungato",
	description= "L'alcol nell'acqua, mai il contrario. La bottiglia si scalda in mano.",
},
apple_brandy= {
	name= "Distillato di mele",
	description= "I francesi hanno una parola apposta. Qui si espira e basta.",
},
aquavit= {
	name= "Acquavite",
	description= "Spirito di patate alle erbe. Nessun germe ne è uscito vivo.",
},
champagne= {
	name= "Spumante",
	description= "Sovietico, amabile. Qualcuno lo teneva per Capodanno.",
},
wine= {
	name= "Vino",
	description= "Una buona annata. Ce ne sono state.",
},
apple_wine= {
	name= "Vino di mele",
	description= "Giovane, torbido e aspro. Scordalo in cantina e ti ringrazierà.",
},
whiskey= {
	name= "Whisky",
	description= "Per ora è samogon che ha visto una quercia. Gli anni faranno il resto.",
},
bint= {
	name= "Benda",
	description= "Tela pulita, ben arrotolata. Metà della medicina.",
},
dirty_bint= {
	name= "Benda di stracci",
	description= "Ferma il sangue. Che altro combina lo vedrai tra un paio di giorni.",
},
herb_bint= {
	name= "Benda alle erbe",
	description= "Piantaggine e muschio. Funzionava sulle ginocchia, funziona anche qui.",
},
ointment= {
	name= "Unguento",
	description= "Puzza di catrame e pesce. La ferita si chiude pur di non sentirlo.",
},
alcohol= {
	name= "Alcol",
	description= "Disinfetta tutto, persone comprese.",
},
soap= {
	name= "Sapone",
	description= "Lavati le mani. Ha salvato più vite delle bende.",
},
potion_heal= {
	name= "Decotto curativo",
	description= "Verde, amaro e pieno di pezzetti. La nonna approverebbe.",
},
potion_stomach= {
	name= "Amaro digestivo",
	description= "Per dieci minuti è peggio, poi passa.",
},
potion_energy= {
	name= "Tonico",
	description= "Ortica e belladonna. Gli occhi si aprono e per un po' non si chiudono.",
},
potion_radiation= {
	name= "Decotto depurativo",
	description= "Porta fuori le radiazioni per la via più breve. Resta vicino ai cespugli.",
},
potion_rage= {
	name= "Tintura di amanita",
	description= "L'etichetta dice «per frizioni». Nessuno ci si è mai frizionato.",
},
potion_eye= {
	name= "Gocce di belladonna",
	description= "Le pupille si fanno come copechi e il mondo si avvicina di un passo.",
},
activated_carbon= {
	name= "Carbone attivo",
	description= "Nero, secco e dalla parte del tuo stomaco.",
},
medicine1= {
	name= "Sulfamidico",
	description= "Da inghiottire o sbriciolare sulla ferita. Il bugiardino ammette entrambe le cose.",
},
medicine6= {
	name= "Antidolorifico",
	description= "La ferita resta. Smette solo di parlarti.",
},
medicine7= {
	name= "Gocce antibatteriche",
	description= "Amare. Così sai che funzionano.",
},
penicillin= {
	name= "Penicillina",
	description= "Muffa contro morte.",
},
vitamins= {
	name= "Vitamine",
	description= "Gialle, dolci fuori e aspre dentro. Una al giorno, non tutto il barattolo.",
},
medicine9= {
	name= "Radioprotettore",
	description= "Dal kit arancione della difesa civile, scomparto quattro. Va preso prima, non dopo.",
},
medicine3= {
	name= "Decorporante",
	description= "Un'iniezione che lega gli isotopi nel sangue. Sapore di metallo fino a sera.",
},
antirad= {
	name= "Pillole antirad",
	description= "Tolgono i röntgen e ti lasciano il mal di testa.",
},
medicine4= {
	name= "Metocoina",
	description= "La davano a sentinelle e piloti, dietro firma.",
},
medicine8= {
	name= "Fiala senza etichetta",
},
detox= {
	name= "Flebo depurativa",
	description= "Un'ora sotto il flacone e non devi più niente a nessun vizio.",
},
medicine_kit= {
	name= "Kit di pronto soccorso",
	description= "Una croce rossa che mantiene ancora la parola.",
},
surgeon_kit= {
	name= "Kit chirurgico",
	description= "C'è tutto, tranne il chirurgo. Mordi la cinghia.",
},
injector_green= {
	name= "Iniettore verde",
	description= "Nella coscia, attraverso i pantaloni. La carne si salda crepitando piano.",
},
injector_blue= {
	name= "Iniettore blu",
	description= "Una notte di sonno in due centimetri cubi, senza sogni.",
},
injector_purple= {
	name= "Iniettore viola",
	description= "Il numero di lotto è stato raschiato via. Funziona così bene che non vuoi sapere.",
},
medicine999= {
	name= "Preparato 999",
	description= "Ripara tutto ciò che non va in un uomo. Ne fecero quanto bastava al Politburo.",
},
medicine1000= {
	name= "Preparato 1000",
	description= "L'ultima parola della medicina sovietica: lo stesso, più un cuore da cosmonauta.",
},
steroids= {
	name= "Steroidi",
	description= "Dalle scorte della squadra di pesistica. Le medaglie erano vere.",
},
fairy_dust= {
	name= "Polvere di fata",
	description= "Funghi luminosi macinati. Il primo pizzico è sempre gratis.",
},
roll_up= {
	name= "Sigaretta rollata",
	description= "Trinciato dell'orto avvolto in un editoriale.",
},
belomor= {
	name= "Belomor",
	description= "Forti da tener lontani zanzare e ufficiali.",
},
sigaretes= {
	name= "Sigarette",
	description= "Una per te, una per attaccare discorso.",
},
cigar= {
	name= "Sigaro",
	description= "Per il giorno in cui qualcosa andrà bene.",
},
strawberry= {
	name= "Fragoline",
	description= "Piccole, dolci e terrose. Metà non arriva al cesto.",
},
cranberry= {
	name= "Mirtilli rossi",
	description= "Aspri da svegliare i morti. Buoni contro le radiazioni.",
},
mushroom= {
	name= "Fungo",
	description= "Probabilmente commestibile.",
},
amanita= {
	name= "Amanita",
	description= "L'unica nel bosco che ti avverte onestamente.",
},
mushroom6= {
	name= "Fungo lume",
	description= "Fa abbastanza luce per leggere. Cresce dove il contatore Geiger chiacchiera.",
},
fleawort= {
	name= "Piantaggine",
	description= "Sputaci e appiccica. La prima medicina che s'impara.",
},
nettle= {
	name= "Ortica",
	description= "La prima a occupare una casa vuota. Buona per zuppa e filo.",
},
dandelion= {
	name= "Tarassaco",
	description= "Bucò l'asfalto, quella primavera, come se niente fosse.",
},
nightshade= {
	name= "Belladonna",
	description= "Cinque bacche ti svegliano. Quindici il contrario.",
},
moss= {
	name= "Sfagno",
	description= "Beve il sangue meglio dell'ovatta, e sotto niente s'infetta.",
},
tobacco= {
	name= "Tabacco",
	description= "Inselvatichito dietro un capanno, e tanto più feroce.",
},
teethgrass= {
	name= "Erba dentata",
	description= "Coglila da dietro. La linfa addormenta ciò che ha morso.",
},
blood_mold= {
	name= "Muffa di sangue",
	description= "Rossa, tiepida e letale per ogni altro germe.",
},
lymph= {
	name= "Linfa di mutante",
	description= "Con questa le ferite gli si chiudevano a vista d'occhio. Ribolle ancora.",
},
rat_corpse= {
	name= "Ratto morto",
	description= "Grosso come un gatto. I gatti sono finiti per primi.",
},
rad_rat_corpse= {
	name= "Ratto irradiato morto",
	description= "Pelato, piagato e caldo più a lungo del dovuto.",
},
rat_mutant_corpse= {
	name= "Ratto mutante morto",
	description= "Due code e una seconda fila di denti in arrivo.",
},
snake_corpse= {
	name= "Serpe morta",
	description= "Prima via la testa. Morde a memoria.",
},
hedgehog_corpse= {
	name= "Riccio morto",
	description= "Non aveva mele sul dorso. I libri mentivano.",
},
toad_corpse= {
	name= "Rospo morto",
	description= "Grande come un secchio. Baciarlo non è servito.",
},
turtle_corpse= {
	name= "Tartaruga morta",
	description= "Pentola inclusa.",
},
eagle_corpse= {
	name= "Aquila morta",
	description= "Una testa sola, quindi non viene da uno stemma.",
},
fish_corpse= {
	name= "Pesce gigante",
	description= "Per una volta le braccia non bastano davvero a mostrarlo.",
},
dog_corpse= {
	name= "Cane morto",
	description= "Il collare è entrato nel collo. La medaglietta dice Družok.",
},
wolf_hungry_corpse= {
	name= "Lupo affamato morto",
	description= "Pelle e costole. Eri la sua ultima idea.",
},
wolf_corpse= {
	name= "Lupo morto",
	description= "Ha perso il pelo e anche il vizio.",
},
rad_wolf_corpse= {
	name= "Lupo irradiato morto",
	description= "Il pelo viene via a manciate. Lavora sopravvento.",
},
wolf_mutant_corpse= {
	name= "Lupo mutante morto",
	description= "Che denti grandi che ha. E quanti occhi.",
},
lynx_corpse= {
	name= "Lince morta",
	description= "Ciuffi sulle orecchie, la tua manica sugli artigli.",
},
lynx_rabid_corpse= {
	name= "Lince rabbiosa morta",
	description= "La bava non è ancora asciutta. Bada a non tagliarti.",
},
rad_lynx_corpse= {
	name= "Lince irradiata morta",
	description= "Gli occhi brillano ancora, e non c'è luce da riflettere.",
},
lynx_mutant_corpse= {
	name= "Lince mutante morta",
	description= "Le giunture si piegano nei due sensi. Ecco come saltava.",
},
boar_corpse= {
	name= "Cinghiale morto",
	description= "Una settimana di cene con un brutto carattere.",
},
boar_fat_corpse= {
	name= "Cinghiale grasso morto",
	description= "Aveva i campi di un kolchoz tutti per sé.",
},
rad_boar_corpse= {
	name= "Cinghiale irradiato morto",
	description= "Grufolava proprio dove i cartelli lo sconsigliano.",
},
boar_mutant_corpse= {
	name= "Cinghiale mutante morto",
	description= "Ha zanne anche dove non c'è niente da infilzare.",
},
bear_wounded_corpse= {
	name= "Orso ferito morto",
	description= "Qualcuno aveva iniziato il lavoro. I suoi pallettoni ci sono; lui no.",
},
bear_corpse= {
	name= "Orso morto",
	description= "Ora puoi venderne la pelle.",
},
rad_bear_corpse= {
	name= "Orso irradiato morto",
	description= "Ha svernato al caldo. Nello scarico di un reattore.",
},
bear_mutant_corpse= {
	name= "Orso mutante morto",
	description= "Hai trovato il cuore al terzo tentativo. Era il secondo cuore.",
},
bear_mutant_strong_corpse= {
	name= "Orso gigante morto",
	description= "Da lontano pareva un pagliaio. Poi il pagliaio si è alzato.",
},
cockroach_corpse= {
	name= "Blatta morta",
	description= "Dovevano sopravviverci tutte. Questa no.",
},
cockroach_m_corpse= {
	name= "Blatta mutante morta",
	description= "Ciabatte di questa misura non ne hanno mai fatte.",
},
centipede_corpse= {
	name= "Centopiedi morto",
	description= "Davanti è morto. Dietro la notizia deve ancora arrivare.",
},
scorpion_corpse= {
	name= "Scorpione morto",
	description= "Comincia dalla coda, e non chinartici sopra.",
},
spider_corpse= {
	name= "Ragno morto",
	description= "Ha chiuso le zampe come un ombrello. Dentro c'è un rocchetto intero.",
},
ant_worker_corpse= {
	name= "Formica operaia morta",
	description= "Ha rispettato il piano fino all'ultimo.",
},
ant_soldier_corpse= {
	name= "Formica soldato morta",
	description= "Le mandibole si aprono col coltello.",
},
ant_hunter_corpse= {
	name= "Formica cacciatrice morta",
	description= "Dove gocciola, l'erba fuma. Tieni la ghiandola.",
},
ant_guard_corpse= {
	name= "Formica guardiana morta",
	description= "La sua testa era la porta del formicaio.",
},
ant_officer_corpse= {
	name= "Formica tenente morta",
	description= "Ha i galloni sul guscio. Tre, da sergente.",
},
wasp_corpse= {
	name= "Vespa morta",
	description= "Vitino da ballerina e pungiglione da calzolaio.",
},
hornet_corpse= {
	name= "Calabrone morto",
	description= "Sentendolo arrivare, cercavi con gli occhi una moto.",
},
bee_worker_corpse= {
	name= "Ape operaia morta",
	description= "Polline a chili sulle zampe. Decisamente l'ape sbagliata.",
},
bee_soldier_corpse= {
	name= "Ape soldato morta",
	description= "Queste possono pungere due volte. L'ha fatto.",
},
bee_guard_corpse= {
	name= "Ape guardiana morta",
	description= "Non ha mai lasciato il posto, nemmeno ora.",
},
bee_mother_corpse= {
	name= "Ape madre morta",
	description= "Molle, pesante, nel miele fino agli occhi.",
},
bee_queen_corpse= {
	name= "Ape regina morta",
	description= "La monarchia è caduta di nuovo. La testa ha il suo prezzo.",
},
corpse_mad_man= {
	name= "Pazzo morto",
	description= "Il viso è finalmente calmo. In tasca ha ciò che credeva prezioso.",
},
corpse_mad_man2= {
	name= "Energumeno morto",
	description= "Era il figlio grosso e tranquillo di qualcuno. Non ricordava neanche questo.",
},
corpse_bandit9= {
	name= "Granatiere morto",
	description= "Un tubo in spalla faceva di lui il capo. Mangiava e fumava di conseguenza.",
},
water_filter= {
	name= "Filtro per l'acqua",
	description= "Pompa da campeggio con candela di ceramica. Cinquanta litri, senza fumo che ti tradisca.",
},
water_filter2= {
	name= "Filtro militare",
	description= "Fatto per dissetare un plotone da un cratere.",
},
handmade_filter= {
	name= "Filtro artigianale",
	description= "Carbone, sabbia e uno straccio in un barattolo. Gocciola, ma pulito.",
},
still= {
	name= "Alambicco",
	description= "Bidone del latte e serpentina di rame. Una volta valeva due anni, con confisca.",
},
bait_dough= {
	name= "Esca di pasta",
	description= "Piace ai pesciolini. Dal secondo giorno anche al pescatore.",
},
bait_worm= {
	name= "Verme",
	description= "Ha attraversato tutto questo senza accorgersene.",
},
bait_maggot= {
	name= "Bigattini",
	description= "D'inverno i veterani li tengono al caldo in bocca.",
},
bait_meat= {
	name= "Esca di carne",
	description= "Per i pesci che hanno i denti.",
},
bait_honey= {
	name= "Pastura al miele",
	description= "Mais, miele e un segreto. Viene a vedere tutto il fiume.",
},
drying_rack= {
	name= "Essiccatoio",
	description= "Pali e spago. Sole e vento fanno il resto, gratis.",
},
barrel= {
	name= "Botte",
	description= "Di quercia, sa ancora di cavolo. Se ci lasci qualcosa di dolce, diventa allegro.",
},
any_water= "Acqua qualsiasi",
berry_tag= "Bacche",
grain_tag= "Cereali",
wine_tag= "Vino qualsiasi",
water_filter_tag= "Filtro per l'acqua",
homestead= {
	seed= "Un cartoccio con le cene del mese prossimo. Mancano solo serra e acqua.",
	growing= "Il vetro è appannato, e da dentro ci si appoggia qualcosa di verde.",
	ripe= "È cresciuto, nonostante tutto. Porta un sacco.",
	drying= "Quel che hai appeso gira al vento. Le cornacchie hanno preso posto.",
	dried= "Secco, duro e leggero. È ora di tirarlo giù.",
},
events= {
	drinkUp= "Bevi",
	smokeOne= "Fuma",
	inject= "Inietta",
	wash= "Lava via la polvere",
	filterWater= "Filtra",
	butcher= "Macella",
	searchBody= "Fruga",
	hangMeat= "Appendi carne",
	hangFish= "Appendi pesce",
	takeRackDown= "Smonta",
	breakBarrel= "Fanne legna",
	pourOff= "Imbottiglia",
	distil= "Distilla",
	spoiled= "Andato a male",
	ripened= "Pronto",
	harvest= "Raccogli",
},
}
