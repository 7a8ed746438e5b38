return {
-- Dishes
fried_meat= {
	name= "Gebratenes Fleisch",
	description= "Außen schwarz, innen grau, und bewegen tut sich auch nichts mehr.",
},
fried_rat= {
	name= "Ratte am Spieß",
	description= "Ohne Schwanz geht sie als Wachtel durch.",
},
fried_snake= {
	name= "Schlange vom Rost",
	description= "Wie Huhn, wenn ein Huhn nur aus Hals bestünde.",
},
fried_fish= {
	name= "Fisch vom Rost",
	description= "Iss langsam. Ärzte, die Gräten ziehen, gibt es nicht mehr.",
},
baked_potato= {
	name= "Ofenkartoffel",
	description= "Von einer Hand in die andere werfen, wie im Pionierlager.",
},
roast_corn= {
	name= "Gerösteter Mais",
	description= "Die Königin der Felder, leicht angesengt.",
},
fried_mushroom= {
	name= "Pilzspieß",
	description= "Zwei Pilze kamen auf den Zweig, ein Bissen ist übrig.",
},
baked_apple= {
	name= "Bratäpfel",
	description= "Die Schale ist geplatzt, und die Säure ging mit dem Dampf.",
},
baked_pumpkin= {
	name= "Gebackener Kürbis",
	description= "Süß ohne Zucker. Die Schüssel bringt er selbst mit.",
},
fried_larva= {
	name= "Geröstetes Insekt",
	description= "Riecht nach Flusskrebs. Denk weiter an Flusskrebs.",
},
fried_mutant= {
	name= "Mutantensteak",
	description= "Auf der zweiten Seite hörte es auf zu zucken.",
},
flatbread= {
	name= "Fladenbrot",
	description= "Mehl, Wasser und ein heißer Stein. So hat es beim ersten Mal auch angefangen.",
},
shashlik= {
	name= "Schaschlik",
	description= "Der Duft ruft alle im Umkreis eines Kilometers. Wirklich alle.",
},
boiled_egg= {
	name= "Gekochtes Ei",
	description= "Fehlen nur noch ein Zugabteil und Salz in der Streichholzschachtel.",
},
boiled_meat= {
	name= "Gekochtes Fleisch",
	description= "Zwei Stunden im Kessel, und man kann es kauen.",
},
cleaned_meat= {
	name= "Ausgekochtes Fleisch",
	description= "Mit dem ersten Wasser gingen fast alle Röntgen. Und der Geschmack.",
},
buckwheat_porridge= {
	name= "Buchweizengrütze",
	description= "Wickle den Topf in die Wattejacke, dann gart sie allein fertig.",
},
boiled_rice= {
	name= "Gekochter Reis",
	description= "Ein Klumpen in Topfform.",
},
boiled_pasta= {
	name= "Gekochte Nudeln",
	description= "Grau, dick und vom Kaliber einer Gewehrpatrone.",
},
mashed_potato= {
	name= "Kartoffelbrei",
	description= "Mit der Löffelwelle obendrauf, wie in der Werkskantine.",
},
milk_porridge= {
	name= "Milchbrei",
	description= "Im Kindergarten hast du geschworen: nie wieder. Leck den Löffel ab.",
},
pumpkin_porridge= {
	name= "Kürbisbrei",
	description= "Das Einzige hier, was leuchtet und dir nicht schadet.",
},
hominy= {
	name= "Mamaliga",
	description= "Maisbrei, so fest, dass man ihn mit dem Faden schneidet.",
},
soldier_porridge= {
	name= "Soldatengrütze",
	description= "Buchweizen mit Büchsenfleisch. Danach trägt den Rucksack gefühlt ein anderer.",
},
navy_pasta= {
	name= "Flottennudeln",
	description= "Die Flotte ist weg. Ihr einziger unbestrittener Sieg bleibt.",
},
pelmeni= {
	name= "Pelmeni",
	description= "Eine Stunde falten, fünf Minuten kochen, eine Minute essen.",
},
vareniki= {
	name= "Beeren-Wareniki",
	description= "Vorsichtig beißen: Sie schießen.",
},
aspic= {
	name= "Sülze",
	description= "Sie zittert und gibt es als Einzige hier auch zu.",
},
bone_broth= {
	name= "Knochenbrühe",
	description= "Für Kranke und für alle, die nur noch Knochen haben.",
},
nettle_soup= {
	name= "Brennnesselsuppe",
	description= "Brennt nur beim Pflücken.",
},
mushroom_soup= {
	name= "Pilzsuppe",
	description= "Riecht nach Datscha im September.",
},
ukha= {
	name= "Ucha",
	description= "Fischsuppe, in der man ein brennendes Scheit gelöscht hat. Soll das Auge schärfen.",
},
noodle_soup= {
	name= "Nudelsuppe",
	description= "Die gab es von Mutter, wenn du Fieber hattest.",
},
shchi= {
	name= "Schtschi",
	description= "Kohlsuppe. Am zweiten Tag besser, falls es einen gibt.",
},
rassolnik= {
	name= "Rassolnik",
	description= "Gurkensuppe: Mittagessen und Vergebung für gestern in einem Teller.",
},
borscht= {
	name= "Borschtsch",
	description= "Der Löffel steht darin, und danach stehst auch du wieder.",
},
kharcho= {
	name= "Chartscho",
	description= "So viel Pfeffer, dass man jemanden hauen möchte.",
},
solyanka= {
	name= "Soljanka",
	description= "Alles, was im Rucksack war, und alles am rechten Platz.",
},
turtle_soup= {
	name= "Schildkrötensuppe",
	description= "In Karikaturen aßen das die Kapitalisten. Sie wussten, warum.",
},
fried_eggs= {
	name= "Spiegeleier",
	description= "Endlich sieht dich jemand freundlich an.",
},
omelette= {
	name= "Omelett",
	description= "Hoch und luftig wie im Krankenhaus.",
},
cracklings= {
	name= "Grieben",
	description= "Sie knuspern so laut, dass sie das Lager verraten.",
},
fried_potato= {
	name= "Pilzkartoffeln",
	description= "Gegessen wird aus der Pfanne. Die Kruste gehört dem mit dem Messer.",
},
draniki= {
	name= "Kartoffelpuffer",
	description= "Geriebene Kartoffeln mit etwas Fingerknöchel.",
},
cutlet= {
	name= "Buletten",
	description= "Mehr Fleisch als Brot. Das glaubt dir keine Kantine.",
},
fish_cutlet= {
	name= "Fischbuletten",
	description= "Dann ist heute wohl Freitag.",
},
bliny= {
	name= "Bliny",
	description= "Der erste wurde ein Klumpen. Den hast du auch gegessen.",
},
syrniki= {
	name= "Syrniki",
	description= "Ein Sonntagsfrühstück, egal welcher Tag ist.",
},
cheburek= {
	name= "Tscheburek",
	description= "Aufrecht halten, sonst läuft der Saft in den Ärmel.",
},
vegetable_stew= {
	name= "Gemüsepfanne",
	description= "Ein ganzes Beet in einer Pfanne.",
},
salad= {
	name= "Frühlingssalat",
	description= "Löwenzahn, Brennnessel und was der Garten hergab. Spült mehr hinaus als den Hunger.",
},
sandwich= {
	name= "Belegtes Brot",
	description= "Mit der Wurst nach unten auf die Zunge legen. So schmeckt es besser.",
},
vinaigrette= {
	name= "Rote-Bete-Salat",
	description= "Alles darin ist rübenrot geworden, die Finger auch.",
},
stuffed_cabbage= {
	name= "Kohlrouladen",
	description= "Fleisch und Reis, gewickelt und mit Faden verschnürt. Den Faden nicht mitessen.",
},
pilaf= {
	name= "Plow",
	description= "Jedes Korn liegt für sich. Nicht rühren und keine Ratschläge geben.",
},
shawarma= {
	name= "Schawarma",
	description= "Ausnahmsweise weißt du genau, wer drin ist.",
},
roast= {
	name= "Topfbraten",
	description= "Fleisch, Kartoffeln und Pilze saßen drei Stunden unter einem Deckel und haben sich vertragen.",
},
stroganoff= {
	name= "Bœuf Stroganoff",
	description= "Das Gericht eines Grafen. Das Rind ist nur eine Redensart.",
},
stuffed_fish= {
	name= "Gefüllter Hecht",
	description= "Aus der Haut geholt, verbessert und wieder eingesetzt.",
},
hunter_feast= {
	name= "Jägerbraten",
	description= "Eine Keule in Wein, Honig und Moosbeeren. Gestern hatte sie mit dir dasselbe vor.",
},
mutant_goulash= {
	name= "Ödlandgulasch",
	description= "Ein Gift hebt das andere auf. Das richtige Verhältnis hat drei Köche gekostet.",
},
pirozhki= {
	name= "Kartoffelpiroggen",
	description= "Fünf Kopeken das Stück, und das Fett geht durch drei Lagen Zeitung.",
},
apple_pie= {
	name= "Apfelcharlotte",
	description= "Sie gelingt auch, wenn sonst nichts gelingt.",
},
kulebyaka= {
	name= "Kulebjaka",
	description= "Fisch, Reis und Ei unter einer Kruste. Ein ganzes Mittagessen für die Manteltasche.",
},
pemmican= {
	name= "Pemmikan",
	description= "Trockenfleisch, Fett und Beeren, zum Ziegel gepresst. Hält länger als die Stiefel.",
},
cake_napoleon= {
	name= "Napoleontorte",
	description= "Zwölf Schichten. Sie muss über Nacht stehen, und einer muss Wache stehen.",
},
olivier= {
	name= "Oliviersalat",
	description= "Wird waschschüsselweise gemacht. Solange noch was da ist, ist das Jahr nicht vorbei.",
},
kulich= {
	name= "Kulitsch",
	description= "Osterbrot, in der Konservendose gebacken. Es ist wahrhaftig auferstanden.",
},

-- What can be eaten
bread= {
	name= "Brot",
	description= "Von gestern, aber echt. Riecht nach einer Zeit mit Bäckereien.",
},
crumbs= {
	name= "Zwieback",
	description= "Brot, das kein Brot mehr sein wollte und darum überlebte.",
},
cheese= {
	name= "Käse",
	description= "Hart wie eine Schuhsohle und genauso haltbar.",
},
egg= {
	name= "Ei",
	description= "Erst am Ohr schütteln.",
},
stewed_meat= {
	name= "Büchsenfleisch",
	description= "Rind, erste Güte, vierzig Jahre alt. Was soll damit schon sein.",
},
beef_can= {
	name= "Rindfleischdose",
	description= "Die Kuh auf dem Etikett lächelt noch immer.",
},
porridge_can= {
	name= "Breikonserve",
	description= "Graupen mit einer Erinnerung an Fleisch.",
},
fish_can= {
	name= "Sprotten",
	description= "Sie liegen in Reihen, alle Köpfe auf einer Seite, wie die Kaserne nach dem Zapfenstreich.",
},
condensed_milk= {
	name= "Kondensmilch",
	description= "Zwei Löcher in den Deckel, und du bist wieder sieben.",
},
jam= {
	name= "Marmelade",
	description= "Von einer Großmutter eigenhändig beschriftet.",
},
marinated_vegetable= {
	name= "Eingelegtes Gemüse",
	description= "Die Lake ist so viel wert wie die Gurken.",
},
pickled_mushroom= {
	name= "Salzpilze",
	description= "Unter einem Brett, unter einem Stein, unter einem Johannisbeerblatt.",
},
honey= {
	name= "Honig",
	description= "Er verdirbt nie. Schwierig ist nur, ihn zu kriegen.",
},
army_ration= {
	name= "Armeeration",
	description= "Kekse, eine Dose und zwei Stück Zucker. Gepackt für genau diesen Anlass.",
},
chocolate= {
	name= "Schokolade",
	description= "Weiß vor Alter und noch immer das Beste, was es für Geld gibt.",
},
sweets= {
	name= "Bonbons",
	description= "Das Papier knistert wie vor dem Krieg.",
},
pryanik= {
	name= "Lebkuchen",
	description= "Man kann ihn essen oder Nägel damit einschlagen.",
},
candy_cane= {
	name= "Zuckerstange",
	description= "Spitz gelutscht gilt sie als Waffe.",
},
sausage= {
	name= "Wurst",
	description= "Frag nicht, wer das war.",
},
salo= {
	name= "Speck",
	description= "Ein Tagesmarsch in einer Scheibe. Geräuchert werden es anderthalb.",
},
smoked_salo= {
	name= "Räucherspeck",
	description= "Braun wie ein Sattel, und der ganze Rucksack riecht danach.",
},
salted_meat= {
	name= "Pökelfleisch",
	description= "Hält monatelang. Macht stundenlang Durst.",
},
salted_fish= {
	name= "Salzfisch",
	description= "Am besten, wenn es etwas dazu zu trinken gibt.",
},
smoked_meat= {
	name= "Rauchfleisch",
	description= "Vier Stunden im Erlenrauch. Die Fliegen haben das Interesse verloren.",
},
smoked_fish= {
	name= "Räucherfisch",
	description= "Golden, fettig und verlangt nach einer Zeitung als Unterlage.",
},
dryMeat= {
	name= "Trockenfleisch",
	description= "Ein Streifen reicht für fünf Kilometer Kauen.",
},
dryFish= {
	name= "Trockenfisch",
	description= "Erst an den Absatz klopfen. Fehlt nur noch das Bier.",
},
dried_fruit= {
	name= "Trockenäpfel",
	description= "Der Sommer, auf einen Faden gezogen.",
},
potato= {
	name= "Kartoffeln",
	description= "Das zweite Brot, hieß es früher. Seit einer Weile das erste.",
},
vegetable= {
	name= "Gemüse",
	description= "Möhren, Rüben, eine Zwiebel: was in fremden Schrebergärten verwildert ist.",
},
corn= {
	name= "Mais",
	description= "Man säte ihn bis zum Polarkreis, und hier und da blieb er.",
},
apple= {
	name= "Apfel",
	description= "Ein Wurm darin ist ein gutes Zeichen: Er lebt ja.",
},
mandarin= {
	name= "Mandarine",
	description= "Ritz die Schale an, und für eine Sekunde ist Silvester.",
},
pumpkin= {
	name= "Kürbis",
	description= "Er wuchs auf dem Komposthaufen, während alles andere starb.",
},
easter_fruit= {
	name= "Osterfrucht",
	description= "Wächst fertig bemalt. Die Botaniker sind tot, also widerspricht keiner.",
},
tough_meat= {
	name= "Zähes Fleisch",
	description= "Lange kochen. Dann noch mal so lange.",
},
fresh_meat= {
	name= "Frisches Fleisch",
	description= "Noch warm. Binnen drei Tagen will es Feuer oder Salz.",
},
fat_meat= {
	name= "Fettes Fleisch",
	description= "Jemand hat gut gegessen. Besser nicht fragen, was.",
},
chopmeat= {
	name= "Hackfleisch",
	description= "Ratte, Schlange oder Keiler: Fein gehackt sind alle gleich.",
},
rat_meat= {
	name= "Rattenfleisch",
	description= "Klein, faserig, reichlich.",
},
snake_meat= {
	name= "Schlangenfleisch",
	description= "Weiß, sauber und fast nur Rippen.",
},
insect_meat= {
	name= "Insektenfleisch",
	description= "Blasse Gallerte aus einem armdicken Bein.",
},
infected_meat= {
	name= "Verseuchtes Fleisch",
	description= "Es leuchtet ein wenig. Versteh den Wink.",
},
mutant_meat= {
	name= "Mutantenfleisch",
	description= "Die Fasern laufen in drei Richtungen, und keine ist die richtige.",
},
fresh_fish= {
	name= "Frischer Fisch",
	description= "Rote Kiemen, klare Augen, und nur zwei davon.",
},
rotten_meat= {
	name= "Verdorbenes Fleisch",
	description= "Du hast es für schlechte Tage aufgehoben. Die Fliegen hatten früher welche.",
},
rotten_food= {
	name= "Verdorbenes Essen",
	description= "Unter dem grünen Pelz ist schwer zu sagen, was es war.",
},
buckwheat= {
	name= "Buchweizen",
	description= "Die Leitwährung jeder Belagerung.",
},
rice= {
	name= "Reis",
	description= "Ein Korn für jeden Tag seither.",
},
pasta= {
	name= "Nudeln",
	description= "Ohne kochendes Wasser werden sie nicht weich.",
},
wheat= {
	name= "Weizen",
	description= "Hat sich selbst gesät, für eine Kolchose, die nie zur Ernte kam.",
},
flour= {
	name= "Mehl",
	description= "Die Käfer kann man aussieben. Oder auch nicht.",
},
sugar= {
	name= "Zucker",
	description= "Für Tee, für Marmelade, für Selbstgebrannten.",
},
salt= {
	name= "Salz",
	description= "Fleisch hält drei Tage, gesalzen einen Winter.",
},
spice= {
	name= "Gewürze",
	description= "Pfeffer und Lorbeer. Damit schmeckt alles nach Essen.",
},
fat= {
	name= "Schmalz",
	description= "Für die Pfanne, für Seife, für Stiefel und rissige Hände.",
},
tea= {
	name= "Teeblätter",
	description= "Aus dem Päckchen mit dem Elefanten. Gut für drei Aufgüsse, wenn man nicht stolz ist.",
},
coffee= {
	name= "Kaffee",
	description= "Zur Hälfte Zichorie. Die andere Hälfte wirkt.",
},

-- What can be drunk
polluted_water= {
	name= "Schmutziges Wasser",
	description= "Gegen das Licht gehalten, schaut es zurück. Abkochen.",
},
bottled_water= {
	name= "Sauberes Wasser",
	description= "Klar, geschmacklos, unbezahlbar.",
},
ice= {
	name= "Eis",
	description= "Wasser, das keine Flasche braucht, nur ein Feuer.",
},
milk= {
	name= "Milch",
	description= "Hält eine Woche.",
},
kompot= {
	name= "Kompot",
	description= "Unten Dörrobst, oben Kindheit.",
},
mors= {
	name= "Moosbeersaft",
	description= "So sauer, dass selbst die Röntgen gehen.",
},
kvass= {
	name= "Kwas",
	description= "Der kleine Becher drei Kopeken, der große sechs.",
},
pepsicola= {
	name= "Cola",
	description= "Schal, warm und trotzdem wunderbar.",
},
energy_drink= {
	name= "Energydrink",
	description= "Schmeckt nach Batterie und wirkt auch so.",
},
energy_drink_ny= {
	name= "Schlittensprit",
	description= "Schmeckt nach Tannennadeln und Mandarinen. So schafft Väterchen Frost alle in einer Nacht.",
},
herbal_tea= {
	name= "Kräutertee",
	description= "Heu mit heißem Wasser, aber die Kratzer schließen sich schneller.",
},
tea_cup= {
	name= "Süßer Tee",
	description= "Erst der Tee, dann der Ärger.",
},
coffee_cup= {
	name= "Heißer Kaffee",
	description= "In der Blechdose gebrüht, mit abgespreiztem kleinem Finger getrunken.",
},
chifir= {
	name= "Tschifir",
	description= "Ein Päckchen Tee auf einen Becher. Zwei Schluck, dann weiterreichen.",
},
cocoa= {
	name= "Kakao",
	description= "Mit Haut obendrauf, dem Schrecken aller Kindergärten.",
},
sbiten= {
	name= "Sbiten",
	description= "Honig und Pfeffer in heißem Wasser. Wärmt bis in die Fußlappen.",
},
mulled_wine= {
	name= "Glühwein",
	description= "Das Beste, was einem schlechten Wein passieren kann.",
},
vodka= {
	name= "Wodka",
	description= "Für Wunden, für Gesellschaft, für den Tausch.",
},
moonshine= {
	name= "Selbstgebrannter",
	description= "Trüb, mit einem Maiskolben verkorkt. Brennt blau, und danach bist du es.",
},
mixed_alcohol= {
	name= "Verdünnter Alkohol",
	description= "Alkohol ins Wasser, nie umgekehrt. Die Flasche wird warm in der Hand.",
},
apple_brandy= {
	name= "Apfelschnaps",
	description= "Die Franzosen haben ein Wort dafür. Hier atmet man nur aus.",
},
aquavit= {
	name= "Aquavit",
	description= "Kartoffelschnaps auf Kräutern. Keine Mikrobe kam je lebend heraus.",
},
champagne= {
	name= "Sekt",
	description= "Sowjetisch, halbsüß. Jemand hat ihn für Neujahr aufgehoben.",
},
wine= {
	name= "Wein",
	description= "Ein guter Jahrgang. Es gab auch gute Jahre.",
},
apple_wine= {
	name= "Apfelwein",
	description= "Jung, trüb und scharf. Vergiss ihn im Keller, und er wird es dir danken.",
},
whiskey= {
	name= "Whisky",
	description= "Bisher ist es Selbstgebrannter, der eine Eiche gesehen hat. Den Rest machen die Jahre.",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "Verband",
	description= "Sauberer Stoff, fest gewickelt. Die halbe Medizin.",
},
dirty_bint= {
	name= "Lumpenverband",
	description= "Stillt das Blut. Was er sonst anrichtet, siehst du in ein, zwei Tagen.",
},
herb_bint= {
	name= "Kräuterverband",
	description= "Wegerich und Moos unter der Binde. Half beim Knie, hilft auch hier.",
},
ointment= {
	name= "Heilsalbe",
	description= "Stinkt nach Teer und Fisch. Die Wunde schließt sich, um das nicht riechen zu müssen.",
},
alcohol= {
	name= "Alkohol",
	description= "Desinfiziert alles, Menschen eingeschlossen.",
},
soap= {
	name= "Seife",
	description= "Wasch dir die Hände. Das hat mehr Leben gerettet als Verbände.",
},
potion_heal= {
	name= "Heilsud",
	description= "Grün, bitter und mit Stückchen. Großmutter wäre einverstanden.",
},
potion_stomach= {
	name= "Magenbitter",
	description= "Zehn Minuten lang ist es schlimmer, dann ist es vorbei.",
},
potion_energy= {
	name= "Stärkungstrank",
	description= "Brennnessel und Nachtschatten. Die Augen gehen auf und eine Weile nicht mehr zu.",
},
potion_radiation= {
	name= "Reinigungssud",
	description= "Bringt die Strahlung auf kürzestem Weg hinaus. Bleib in der Nähe der Büsche.",
},
potion_rage= {
	name= "Fliegenpilztinktur",
	description= "Auf dem Etikett steht „zum Einreiben“. Eingerieben hat sie noch keiner.",
},
potion_eye= {
	name= "Nachtschattentropfen",
	description= "Die Pupillen werden groß wie Kopeken, und die Welt rückt einen Schritt näher.",
},
activated_carbon= {
	name= "Aktivkohle",
	description= "Schwarz, trocken und auf der Seite deines Magens.",
},
medicine1= {
	name= "Streptozid",
	description= "Schlucken oder in die Wunde streuen. Der Beipackzettel erlaubt beides.",
},
medicine6= {
	name= "Schmerzmittel",
	description= "Die Wunde bleibt. Sie redet nur nicht mehr mit dir.",
},
medicine7= {
	name= "Tropfen gegen Keime",
	description= "Bitter. Daran merkt man, dass sie wirken.",
},
penicillin= {
	name= "Penicillin",
	description= "Schimmel gegen den Tod.",
},
vitamins= {
	name= "Vitamine",
	description= "Gelb, außen süß, innen sauer. Eins am Tag, nicht das ganze Glas.",
},
medicine9= {
	name= "Strahlenschutzmittel",
	description= "Aus dem orangen Zivilschutzset, Fach vier. Vorher einzunehmen, nicht nachher.",
},
medicine3= {
	name= "Dekorporant",
	description= "Eine Spritze, die die Isotope im Blut bindet. Bis zum Abend schmeckst du Metall.",
},
antirad= {
	name= "Strahlentabletten",
	description= "Sie nehmen die Röntgen mit und lassen dir den Kopfschmerz.",
},
medicine4= {
	name= "Metokoin",
	description= "Ausgegeben an Wachposten und Piloten, gegen Unterschrift.",
},
medicine8= {
	name= "Ampulle ohne Etikett",
},
detox= {
	name= "Entgiftungstropf",
	description= "Eine Stunde am Tropf, und du schuldest keiner Gewohnheit mehr etwas.",
},
medicine_kit= {
	name= "Verbandskasten",
	description= "Ein rotes Kreuz, das noch Wort hält.",
},
surgeon_kit= {
	name= "Chirurgenbesteck",
	description= "Alles, was ein Chirurg einpacken würde, nur ohne Chirurg. Beiß auf den Riemen.",
},
injector_green= {
	name= "Grüner Injektor",
	description= "Durch die Hose in den Schenkel. Das Fleisch wächst mit leisem Knistern zusammen.",
},
injector_blue= {
	name= "Blauer Injektor",
	description= "Eine Nacht Schlaf in zwei Kubikzentimetern, ohne Träume.",
},
injector_purple= {
	name= "Violetter Injektor",
	description= "Die Chargennummer ist abgekratzt. Wirkt so gut, dass man nicht wissen will, was es ist.",
},
medicine999= {
	name= "Präparat 999",
	description= "Es heilt alles, was am Menschen kaputt ist. Der Vorrat reichte fürs Politbüro.",
},
medicine1000= {
	name= "Präparat 1000",
	description= "Das letzte Wort der Sowjetmedizin: heilt genauso, und das Herz schlägt wie bei einem Kosmonauten.",
},
steroids= {
	name= "Steroide",
	description= "Aus den Beständen der Gewichtheber. Die Medaillen waren echt.",
},
fairy_dust= {
	name= "Feenstaub",
	description= "Gemahlene Pilze, die im Dunkeln leuchten. Die erste Prise ist immer umsonst.",
},
roll_up= {
	name= "Selbstgedrehte",
	description= "Eigener Tabak in einem Leitartikel.",
},
belomor= {
	name= "Belomor",
	description= "Stark genug gegen Mücken und Vorgesetzte.",
},
sigaretes= {
	name= "Zigaretten",
	description= "Eine für dich, eine fürs Gespräch.",
},
cigar= {
	name= "Zigarre",
	description= "Für den Tag, an dem etwas klappt.",
},

-- Herbs, berries and mushrooms
strawberry= {
	name= "Erdbeeren",
	description= "Klein, süß und sandig. Die Hälfte erreicht nie den Korb.",
},
cranberry= {
	name= "Moosbeeren",
	description= "So sauer, dass sie Tote wecken. Gut gegen Strahlung.",
},
mushroom= {
	name= "Pilz",
	description= "Wahrscheinlich ein essbarer.",
},
amanita= {
	name= "Fliegenpilz",
	description= "Der Einzige im Wald, der dich ehrlich warnt.",
},
mushroom6= {
	name= "Leuchtpilz",
	description= "In seinem Licht kann man lesen. Wächst dort, wo der Geigerzähler rattert.",
},
fleawort= {
	name= "Wegerich",
	description= "Draufspucken und ankleben. Die erste Medizin, die jeder lernt.",
},
nettle= {
	name= "Brennnessel",
	description= "Zieht als Erste in leere Häuser. Gut für Suppe und für Faden.",
},
dandelion= {
	name= "Löwenzahn",
	description= "In jenem Frühling kam er durch den Asphalt, als wäre nichts gewesen.",
},
nightshade= {
	name= "Nachtschatten",
	description= "Fünf Beeren machen wach. Fünfzehn das Gegenteil.",
},
moss= {
	name= "Torfmoos",
	description= "Saugt Blut besser als Watte, und darunter eitert nichts.",
},
tobacco= {
	name= "Tabak",
	description= "Hinter einem Schuppen verwildert und davon nur bissiger geworden.",
},
teethgrass= {
	name= "Zahngras",
	description= "Von hinten pflücken. Der Saft betäubt, was es gebissen hat.",
},
blood_mold= {
	name= "Blutschimmel",
	description= "Rot, warm in der Hand und tödlich für jeden anderen Keim.",
},
lymph= {
	name= "Mutantenlymphe",
	description= "Damit schlossen sich die Wunden des Viehs vor deinen Augen. Sie blubbert noch.",
},

-- Carcasses and the dead
rat_corpse= {
	name= "Tote Ratte",
	description= "Groß wie eine Katze. Die Katzen gingen zuerst.",
},
rad_rat_corpse= {
	name= "Verstrahlte Ratte (tot)",
	description= "Kahl, voller Blasen und länger warm, als sich gehört.",
},
rat_mutant_corpse= {
	name= "Mutantenratte (tot)",
	description= "Zwei Schwänze, und die zweite Zahnreihe bricht gerade durch.",
},
snake_corpse= {
	name= "Tote Schlange",
	description= "Erst den Kopf ab. Sie beißt aus dem Gedächtnis.",
},
hedgehog_corpse= {
	name= "Toter Igel",
	description= "Kein Apfel auf dem Rücken. Die Bilderbücher haben gelogen.",
},
toad_corpse= {
	name= "Tote Kröte",
	description= "Groß wie ein Eimer. Der Kuss hat nichts geändert.",
},
turtle_corpse= {
	name= "Tote Schildkröte",
	description= "Wird im eigenen Topf geliefert.",
},
eagle_corpse= {
	name= "Toter Adler",
	description= "Nur ein Kopf, also von keinem Wappen.",
},
fish_corpse= {
	name= "Riesenfisch",
	description= "Diesmal reichen die Arme wirklich nicht, um ihn zu zeigen.",
},
dog_corpse= {
	name= "Toter Hund",
	description= "Das Halsband ist eingewachsen. Auf der Marke steht „Druschok“.",
},
wolf_hungry_corpse= {
	name= "Hungerwolf (tot)",
	description= "Haut und Rippen. Du warst seine letzte Idee.",
},
wolf_corpse= {
	name= "Toter Wolf",
	description= "Seine Beine haben ihn ernährt, bis heute.",
},
rad_wolf_corpse= {
	name= "Verstrahlter Wolf (tot)",
	description= "Das Fell geht büschelweise ab. Mit dem Wind im Rücken arbeiten.",
},
wolf_mutant_corpse= {
	name= "Mutantenwolf (tot)",
	description= "Was hat er für große Zähne. Und wie viele Augen.",
},
lynx_corpse= {
	name= "Toter Luchs",
	description= "Pinsel an den Ohren, dein Ärmel an den Krallen.",
},
lynx_rabid_corpse= {
	name= "Tollwütiger Luchs (tot)",
	description= "Der Schaum am Maul ist noch nicht trocken. Schneid dich bloß nicht.",
},
rad_lynx_corpse= {
	name= "Verstrahlter Luchs (tot)",
	description= "Die Augen leuchten noch, und es gibt kein Licht, das sie spiegeln könnten.",
},
lynx_mutant_corpse= {
	name= "Mutantenluchs (tot)",
	description= "Die Gelenke biegen sich in beide Richtungen. Jetzt ist klar, wie er so springen konnte.",
},
boar_corpse= {
	name= "Totes Wildschwein",
	description= "Eine Woche Abendessen mit schlechtem Charakter.",
},
boar_fat_corpse= {
	name= "Fetter Keiler (tot)",
	description= "Er hatte die Felder einer ganzen Kolchose für sich.",
},
rad_boar_corpse= {
	name= "Verstrahlter Keiler (tot)",
	description= "Er wühlte genau da, wo die Warnschilder stehen.",
},
boar_mutant_corpse= {
	name= "Mutantenkeiler (tot)",
	description= "Hauer wachsen auch dort, wo es nichts aufzuspießen gibt.",
},
bear_wounded_corpse= {
	name= "Angeschossener Bär (tot)",
	description= "Jemand hat die Arbeit begonnen. Sein Schrot ist hier, er nicht.",
},
bear_corpse= {
	name= "Toter Bär",
	description= "Jetzt darfst du das Fell verteilen.",
},
rad_bear_corpse= {
	name= "Verstrahlter Bär (tot)",
	description= "Er hat warm überwintert. Es war der Abfluss eines Reaktors.",
},
bear_mutant_corpse= {
	name= "Mutantenbär (tot)",
	description= "Beim dritten Versuch fandest du das Herz. Es war das zweite Herz.",
},
bear_mutant_strong_corpse= {
	name= "Riesenbär (tot)",
	description= "Von Weitem hieltst du ihn für einen Heuhaufen. Dann stand der Heuhaufen auf.",
},
cockroach_corpse= {
	name= "Tote Schabe",
	description= "Es hieß, sie überleben uns alle. Die hier nicht.",
},
cockroach_m_corpse= {
	name= "Mutantenschabe (tot)",
	description= "In dieser Größe wurden nie Pantoffeln hergestellt.",
},
centipede_corpse= {
	name= "Toter Hundertfüßer",
	description= "Vorn ist er tot. Hinten ist die Nachricht noch nicht angekommen.",
},
scorpion_corpse= {
	name= "Toter Skorpion",
	description= "Fang beim Schwanz an und beug dich nicht darüber.",
},
spider_corpse= {
	name= "Tote Spinne",
	description= "Sie hat die Beine zusammengelegt wie einen Schirm. Innen ist eine ganze Rolle Garn.",
},
ant_worker_corpse= {
	name= "Tote Arbeiterameise",
	description= "Sie hat den Plan erfüllt, bis zuletzt.",
},
ant_soldier_corpse= {
	name= "Tote Soldatenameise",
	description= "Die Kiefer gehen nur mit dem Messer auf.",
},
ant_hunter_corpse= {
	name= "Tote Jägerameise",
	description= "Wo es tropft, raucht das Gras. Heb die Drüse auf.",
},
ant_guard_corpse= {
	name= "Tote Wächterameise",
	description= "Ihr Kopf war die Tür des Ameisenhaufens.",
},
ant_officer_corpse= {
	name= "Tote Offiziersameise",
	description= "Auf dem Panzer sind Streifen. Drei, wie beim Feldwebel.",
},
wasp_corpse= {
	name= "Tote Wespe",
	description= "Taille wie eine Ballerina, Stachel wie eine Ahle.",
},
hornet_corpse= {
	name= "Tote Hornisse",
	description= "Du hast sie gehört und dich nach einem Motorrad umgesehen.",
},
bee_worker_corpse= {
	name= "Tote Arbeitsbiene",
	description= "Kiloweise Pollen an den Beinen. Eindeutig die falsche Sorte Biene.",
},
bee_soldier_corpse= {
	name= "Tote Soldatenbiene",
	description= "Diese Art kann zweimal stechen. Hat sie auch.",
},
bee_guard_corpse= {
	name= "Tote Wächterbiene",
	description= "Sie hat ihren Posten nie verlassen und tut es auch jetzt nicht.",
},
bee_mother_corpse= {
	name= "Tote Brutbiene",
	description= "Weich, schwer und bis über die Augen voll Honig.",
},
bee_queen_corpse= {
	name= "Tote Bienenkönigin",
	description= "Die Monarchie ist wieder gestürzt. Der Kopf bringt einen guten Preis.",
},
corpse_mad_man= {
	name= "Toter Irrer",
	description= "Sein Gesicht ist endlich ruhig. In den Taschen steckt, was ihm kostbar schien.",
},
corpse_mad_man2= {
	name= "Toter Rohling",
	description= "Er war mal der große, stille Sohn von irgendwem. Auch das wusste er nicht mehr.",
},
corpse_bandit9= {
	name= "Toter Grenadier",
	description= "Ein Rohr auf der Schulter machte ihn zum Chef. So aß und rauchte er auch.",
},

-- The homestead
water_filter= {
	name= "Wasserfilter",
	description= "Eine Wanderpumpe mit Keramikkerze. Fünfzig Liter, und kein Rauch verrät dich.",
},
water_filter2= {
	name= "Armeewasserfilter",
	description= "Gebaut, damit eine ganze Kompanie aus einem Granattrichter trinken kann.",
},
handmade_filter= {
	name= "Eigenbaufilter",
	description= "Kohle, Sand und ein Lappen in der Dose. Er tropft, aber er tropft sauber.",
},
still= {
	name= "Destille",
	description= "Eine Milchkanne und eine Kupferschlange. Früher gab es dafür zwei Jahre und Einziehung.",
},
bait_dough= {
	name= "Teigköder",
	description= "Kleine Fische mögen ihn. Am zweiten Tag auch der Angler.",
},
bait_worm= {
	name= "Wurm",
	description= "Er hat das alles überstanden, ohne es zu merken.",
},
bait_maggot= {
	name= "Maden",
	description= "Im Winter wärmen alte Hasen sie in der Backe.",
},
bait_meat= {
	name= "Fleischköder",
	description= "Für Fische mit Zähnen.",
},
bait_honey= {
	name= "Honigfutter",
	description= "Mais, Honig und ein Geheimnis. Der ganze Fluss kommt gucken.",
},
drying_rack= {
	name= "Trockengestell",
	description= "Stangen und Schnur. Den Rest erledigen Sonne und Wind, kostenlos.",
},
barrel= {
	name= "Fass",
	description= "Eiche, riecht noch nach Kohl. Alles Süße, das man darin vergisst, wird lustig.",
},

-- What recipes ask for, when several things will do
any_water= "Beliebiges Wasser",
berry_tag= "Beeren",
grain_tag= "Grütze",
wine_tag= "Beliebiger Wein",
water_filter_tag= "Wasserfilter",

-- The same for every crop and every rack
homestead= {
	seed= "Eine Zeitungstüte mit den Mahlzeiten des nächsten Monats. Fehlen nur noch Gewächshaus und Wasser.",
	growing= "Das Glas ist beschlagen, und von innen lehnt sich etwas Grünes dagegen.",
	ripe= "Es ist gewachsen, trotz allem. Bring einen Sack mit.",
	drying= "Es dreht sich im Wind. Die Krähen haben ihre Plätze eingenommen.",
	dried= "Trocken, hart und leicht. Zeit, es abzunehmen.",
},
events= {
	drinkUp= "Trinken",
	smokeOne= "Rauchen",
	inject= "Spritzen",
	wash= "Staub abwaschen",
	filterWater= "Filtern",
	butcher= "Zerlegen",
	searchBody= "Durchsuchen",
	hangMeat= "Fleisch aufhängen",
	hangFish= "Fisch aufhängen",
	takeRackDown= "Abbauen",
	breakBarrel= "Zu Holz hacken",
	pourOff= "Abfüllen",
	distil= "Destillieren",
	spoiled= "Verdorben",
	ripened= "Fertig",
	harvest= "Ernten",
},
}
