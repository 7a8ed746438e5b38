return {
-- Dishes
fried_meat= {
	name= "Carne asada",
	description= "Negra por fuera, gris por dentro, y ya no se mueve nada en ella.",
},
fried_rat= {
	name= "Rata en espetón",
	description= "Sin la cola podría ser una codorniz.",
},
fried_snake= {
	name= "Serpiente asada",
	description= "Como el pollo, si un pollo fuera todo cuello.",
},
fried_fish= {
	name= "Pescado a la brasa",
	description= "Come despacio. Ya no queda médico que te saque una espina.",
},
baked_potato= {
	name= "Patata asada",
	description= "Pásatela de mano en mano, como en el campamento.",
},
roast_corn= {
	name= "Maíz asado",
	description= "La reina de los campos, algo chamuscada.",
},
fried_mushroom= {
	name= "Setas a la brasa",
	description= "En la vara entraron dos, y salió un bocado.",
},
baked_apple= {
	name= "Manzanas asadas",
	description= "La piel ha reventado y la acidez se ha ido con el vapor.",
},
baked_pumpkin= {
	name= "Calabaza asada",
	description= "Dulce sin azúcar. Trae su propio cuenco.",
},
fried_larva= {
	name= "Insecto asado",
	description= "Huele a cangrejo de río. Tú sigue pensando en cangrejos.",
},
fried_mutant= {
	name= "Filete de mutante",
	description= "Dejó de moverse al darle la vuelta.",
},
flatbread= {
	name= "Torta de pan",
	description= "Harina, agua y una piedra caliente. La primera vez también se empezó así.",
},
shashlik= {
	name= "Shashlik",
	description= "El olor llama a todos en un kilómetro a la redonda. A todos.",
},
boiled_egg= {
	name= "Huevo cocido",
	description= "Solo faltan un tren y la sal en una caja de cerillas.",
},
boiled_meat= {
	name= "Carne cocida",
	description= "Dos horas de olla y ya se deja masticar.",
},
cleaned_meat= {
	name= "Carne hervida dos veces",
	description= "Casi todos los roentgens se fueron con la primera agua. El sabor también.",
},
buckwheat_porridge= {
	name= "Alforfón cocido",
	description= "Envuelve la olla en la chaqueta y se acaba de hacer solo.",
},
boiled_rice= {
	name= "Arroz cocido",
	description= "Un solo bloque con la forma de la olla.",
},
boiled_pasta= {
	name= "Pasta cocida",
	description= "Gris, gruesa y del mismo calibre que un rifle.",
},
mashed_potato= {
	name= "Puré de patatas",
	description= "Con la onda de la cuchara encima, como en el comedor de la fábrica.",
},
milk_porridge= {
	name= "Gachas con leche",
	description= "En la guardería juraste no volver a probarlas. Rebaña la cuchara.",
},
pumpkin_porridge= {
	name= "Gachas de calabaza",
	description= "Lo único por aquí que brilla sin hacerte daño.",
},
hominy= {
	name= "Mamaliga",
	description= "Gachas de maíz tan espesas que se cortan con hilo.",
},
soldier_porridge= {
	name= "Rancho de soldado",
	description= "Alforfón con carne de lata. Después parece que la mochila la lleva otro.",
},
navy_pasta= {
	name= "Pasta a la marinera",
	description= "La flota ya no está. Queda su única victoria indiscutible.",
},
pelmeni= {
	name= "Pelmeni",
	description= "Una hora de doblar, cinco minutos de hervir, uno de comer.",
},
vareniki= {
	name= "Vareniki de bayas",
	description= "Muerde con cuidado: disparan.",
},
aspic= {
	name= "Carne en gelatina",
	description= "Tiembla, y es la única por aquí que lo reconoce.",
},
bone_broth= {
	name= "Caldo de huesos",
	description= "Se da a los enfermos y a quien no tiene más que huesos.",
},
nettle_soup= {
	name= "Sopa de ortigas",
	description= "La ortiga solo pica mientras la recoges.",
},
mushroom_soup= {
	name= "Sopa de setas",
	description= "Huele a dacha en septiembre.",
},
ukha= {
	name= "Ujá",
	description= "Sopa de pescado con un tizón apagado dentro. Dicen que aguza la vista.",
},
noodle_soup= {
	name= "Sopa de fideos",
	description= "La que hacía tu madre cuando tenías fiebre.",
},
shchi= {
	name= "Schi",
	description= "Sopa de col. Mejor al segundo día, si lo hay.",
},
rassolnik= {
	name= "Rassólnik",
	description= "Sopa de pepinillos: la comida y el perdón por lo de anoche en un solo plato.",
},
borscht= {
	name= "Borsch",
	description= "La cuchara se tiene en pie, y luego tú también.",
},
kharcho= {
	name= "Jarcho",
	description= "Pica tanto que dan ganas de pegar a alguien.",
},
solyanka= {
	name= "Solianka",
	description= "Todo lo que había en la mochila, y cada cosa en su sitio.",
},
turtle_soup= {
	name= "Sopa de tortuga",
	description= "En las caricaturas la comían los capitalistas. Sabían lo que hacían.",
},
fried_eggs= {
	name= "Huevos fritos",
	description= "Por fin alguien te mira con cariño.",
},
omelette= {
	name= "Tortilla",
	description= "Alta y ligera, como la del hospital.",
},
cracklings= {
	name= "Chicharrones",
	description= "Crujen tanto que delatan el campamento.",
},
fried_potato= {
	name= "Patatas con setas",
	description= "Se comen en la misma sartén. Lo tostado es para quien tenga el cuchillo.",
},
draniki= {
	name= "Draniki",
	description= "Patata rallada y un poco de tus nudillos.",
},
cutlet= {
	name= "Filetes rusos",
	description= "Más carne que pan. Ningún comedor lo creería.",
},
fish_cutlet= {
	name= "Tortitas de pescado",
	description= "Será que es viernes.",
},
bliny= {
	name= "Blinis",
	description= "El primero salió hecho un pegote. También te lo comiste.",
},
syrniki= {
	name= "Syrniki",
	description= "Un desayuno de domingo, sea el día que sea.",
},
cheburek= {
	name= "Cheburek",
	description= "Sujétalo derecho o el jugo se te irá por la manga.",
},
vegetable_stew= {
	name= "Guiso de verduras",
	description= "Un bancal entero en una sartén.",
},
salad= {
	name= "Ensalada de primavera",
	description= "Diente de león, ortiga y lo que dio el huerto. Se lleva algo más que el hambre.",
},
sandwich= {
	name= "Bocadillo",
	description= "Con el embutido hacia la lengua. Sabe mejor.",
},
vinaigrette= {
	name= "Ensalada de remolacha",
	description= "Todo se ha puesto del color de la remolacha, dedos incluidos.",
},
stuffed_cabbage= {
	name= "Rollos de col",
	description= "Carne y arroz, fajados y atados con hilo. El hilo se quita.",
},
pilaf= {
	name= "Plov",
	description= "Grano a grano. No remuevas ni des consejos.",
},
shawarma= {
	name= "Shawarma",
	description= "Por una vez sabes exactamente quién va dentro.",
},
roast= {
	name= "Estofado",
	description= "La carne, las patatas y las setas han pasado tres horas bajo la misma tapa y han hecho las paces.",
},
stroganoff= {
	name= "Ternera Stroganoff",
	description= "Plato de condes. Lo de ternera es un decir.",
},
stuffed_fish= {
	name= "Lucio relleno",
	description= "Lo sacaron de su piel y lo volvieron a meter, mejorado.",
},
hunter_feast= {
	name= "Asado del cazador",
	description= "Un pernil con vino, miel y arándanos. Ayer su dueño tenía los mismos planes para ti.",
},
mutant_goulash= {
	name= "Gulash del yermo",
	description= "Un veneno anula al otro. Dar con la proporción costó tres cocineros.",
},
pirozhki= {
	name= "Empanadillas de patata",
	description= "Cinco kopeks la pieza, y la grasa traspasa tres periódicos.",
},
apple_pie= {
	name= "Pastel de manzana",
	description= "Sale bien hasta cuando no sale nada más.",
},
kulebyaka= {
	name= "Kulebiaka",
	description= "Pescado, arroz y huevo bajo la misma corteza. Una comida entera que cabe en el bolsillo.",
},
pemmican= {
	name= "Pemmican",
	description= "Carne seca, grasa y bayas prensadas en un ladrillo. Durará más que las botas.",
},
cake_napoleon= {
	name= "Tarta Napoleón",
	description= "Doce capas. Tiene que reposar una noche, y alguien tiene que montar guardia.",
},
olivier= {
	name= "Ensaladilla rusa",
	description= "Se hace a barreños. Mientras quede, no se ha acabado el año.",
},
kulich= {
	name= "Kulich",
	description= "Pan de Pascua hecho en una lata de carne. Verdaderamente ha subido.",
},

-- What can be eaten
bread= {
	name= "Pan",
	description= "De ayer, pero de verdad. Huele a cuando había panaderías.",
},
crumbs= {
	name= "Pan seco",
	description= "Pan que renunció a serlo y por eso sobrevivió.",
},
cheese= {
	name= "Queso",
	description= "Duro como una suela e igual de duradero.",
},
egg= {
	name= "Huevo",
	description= "Antes de cascarlo, agítalo junto a la oreja.",
},
stewed_meat= {
	name= "Estofado en lata",
	description= "Ternera de primera, cuarenta años. No le ha pasado nada.",
},
beef_can= {
	name= "Ternera en lata",
	description= "La vaca de la etiqueta sigue sonriendo.",
},
porridge_can= {
	name= "Gachas en lata",
	description= "Cebada con recuerdos de carne.",
},
fish_can= {
	name= "Espadines",
	description= "En fila, con la cabeza hacia el mismo lado, como un cuartel de noche.",
},
condensed_milk= {
	name= "Leche condensada",
	description= "Dos agujeros en la tapa y vuelves a tener siete años.",
},
jam= {
	name= "Mermelada",
	description= "La etiqueta la escribió a mano la abuela de alguien.",
},
marinated_vegetable= {
	name= "Encurtidos",
	description= "La salmuera vale tanto como los pepinillos.",
},
pickled_mushroom= {
	name= "Setas en salazón",
	description= "Bajo una tabla, bajo una piedra, bajo una hoja de grosellero.",
},
honey= {
	name= "Miel",
	description= "No caduca nunca. Lo difícil es conseguirla.",
},
army_ration= {
	name= "Ración militar",
	description= "Galletas, una lata y dos terrones de azúcar. La prepararon justo para esta ocasión.",
},
chocolate= {
	name= "Chocolate",
	description= "Blanco de viejo, y aún lo mejor que se puede comprar.",
},
sweets= {
	name= "Caramelos",
	description= "Los envoltorios crujen como antes de la guerra.",
},
pryanik= {
	name= "Pan de especias",
	description= "Vale para comer y para clavar clavos.",
},
candy_cane= {
	name= "Bastón de caramelo",
	description= "Chupado hasta sacarle punta, cuenta como arma.",
},
sausage= {
	name= "Embutido",
	description= "No preguntes quién era.",
},
salo= {
	name= "Tocino",
	description= "Una jornada de camino por loncha. Ahumado, jornada y media.",
},
smoked_salo= {
	name= "Tocino ahumado",
	description= "Pardo como una silla de montar, y huele a él toda la mochila.",
},
salted_meat= {
	name= "Carne en salazón",
	description= "Dura meses. Da sed durante horas.",
},
salted_fish= {
	name= "Pescado en salazón",
	description= "Mejor con algo de beber.",
},
smoked_meat= {
	name= "Carne ahumada",
	description= "Cuatro horas de humo de aliso. Las moscas han perdido el interés.",
},
smoked_fish= {
	name= "Pescado ahumado",
	description= "Dorado, grasiento y pidiendo un periódico donde tumbarse.",
},
dryMeat= {
	name= "Cecina",
	description= "Una tira da para cinco kilómetros de masticar.",
},
dryFish= {
	name= "Pescado seco",
	description= "Primero golpéalo contra el tacón. Solo falta cerveza.",
},
dried_fruit= {
	name= "Manzanas secas",
	description= "El verano, ensartado en un hilo.",
},
potato= {
	name= "Patatas",
	description= "La llamaban el segundo pan. Últimamente es el primero.",
},
vegetable= {
	name= "Hortalizas",
	description= "Zanahorias, remolacha, una cebolla: lo que se asilvestró en la parcela de alguien.",
},
corn= {
	name= "Maíz",
	description= "Lo sembraron hasta el círculo polar, y en algún sitio se quedó.",
},
apple= {
	name= "Manzana",
	description= "Que tenga gusano es buena señal: el gusano está vivo.",
},
mandarin= {
	name= "Mandarina",
	description= "Rompes la piel y por un segundo es treinta y uno de diciembre.",
},
pumpkin= {
	name= "Calabaza",
	description= "Creció en el estercolero mientras todo lo demás se moría.",
},
easter_fruit= {
	name= "Fruto de Pascua",
	description= "Crece ya pintado. Los botánicos han muerto, así que nadie protesta.",
},
tough_meat= {
	name= "Carne dura",
	description= "Cuécela mucho. Luego vuelve a cocerla.",
},
fresh_meat= {
	name= "Carne fresca",
	description= "Aún caliente. Pide fuego o sal antes de tres días.",
},
fat_meat= {
	name= "Carne grasa",
	description= "Alguien ha comido bien. Mejor no preguntar qué.",
},
chopmeat= {
	name= "Carne picada",
	description= "Rata, serpiente o jabalí: bien picados, todos somos iguales.",
},
rat_meat= {
	name= "Carne de rata",
	description= "Poca y correosa, pero corre mucha por ahí.",
},
snake_meat= {
	name= "Carne de serpiente",
	description= "Blanca, limpia y casi todo costillas.",
},
insect_meat= {
	name= "Carne de insecto",
	description= "Gelatina pálida de una pata gorda como tu brazo.",
},
infected_meat= {
	name= "Carne infectada",
	description= "Brilla un poco. Date por enterado.",
},
mutant_meat= {
	name= "Carne de mutante",
	description= "Las fibras van en tres direcciones, y ninguna es la buena.",
},
fresh_fish= {
	name= "Pescado fresco",
	description= "Agallas rojas, ojos claros, y solo dos.",
},
rotten_meat= {
	name= "Carne podrida",
	description= "La guardabas para un mal día. A las moscas les llegó antes el suyo.",
},
rotten_food= {
	name= "Comida podrida",
	description= "Bajo la pelusa verde cuesta saber qué fue.",
},
buckwheat= {
	name= "Alforfón",
	description= "La moneda principal de todo asedio.",
},
rice= {
	name= "Arroz",
	description= "Un grano por cada día desde entonces.",
},
pasta= {
	name= "Pasta",
	description= "No se ablanda si no hierve el agua.",
},
wheat= {
	name= "Trigo",
	description= "Se sembró solo, para el koljós que nunca vino a segarlo.",
},
flour= {
	name= "Harina",
	description= "Tamiza los gorgojos. O no.",
},
sugar= {
	name= "Azúcar",
	description= "Para el té, la mermelada y el aguardiente.",
},
salt= {
	name= "Sal",
	description= "La carne dura tres días; salada, un invierno.",
},
spice= {
	name= "Especias",
	description= "Pimienta y laurel. Con ellos, cualquier cosa sabe a comida.",
},
fat= {
	name= "Manteca",
	description= "Para la sartén, el jabón, las botas y las manos agrietadas.",
},
tea= {
	name= "Hojas de té",
	description= "Del paquete con el elefante. Da para tres teteras, si no eres orgulloso.",
},
coffee= {
	name= "Café",
	description= "Mitad achicoria. La otra mitad funciona.",
},

-- What can be drunk
polluted_water= {
	name= "Agua sucia",
	description= "La miras al trasluz y te devuelve la mirada. Hiérvela.",
},
bottled_water= {
	name= "Agua limpia",
	description= "Clara, insípida, impagable.",
},
ice= {
	name= "Hielo",
	description= "Agua que no pide botella, solo fuego.",
},
milk= {
	name= "Leche",
	description= "Aguanta una semana.",
},
kompot= {
	name= "Kompot",
	description= "Fruta seca en el fondo, infancia en la superficie.",
},
mors= {
	name= "Zumo de arándanos",
	description= "Tan ácido que se van hasta los roentgens.",
},
kvass= {
	name= "Kvas",
	description= "La jarra pequeña eran tres kopeks; la grande, seis.",
},
pepsicola= {
	name= "Cola",
	description= "Sin gas, caliente y aun así maravillosa.",
},
energy_drink= {
	name= "Bebida energética",
	description= "Sabe a pila y funciona igual.",
},
energy_drink_ny= {
	name= "Gasolina de trineo",
	description= "Sabe a abeto y mandarina. Así es como el Abuelo Frío llega a todas las casas en una noche.",
},
herbal_tea= {
	name= "Infusión de hierbas",
	description= "Heno con agua hirviendo, pero los rasguños se cierran antes.",
},
tea_cup= {
	name= "Té dulce",
	description= "Primero el té, luego los líos.",
},
coffee_cup= {
	name= "Café caliente",
	description= "Hecho en una lata, bebido con el meñique en alto.",
},
chifir= {
	name= "Chifir",
	description= "Un paquete de té para una taza. Dos sorbos y que corra.",
},
cocoa= {
	name= "Cacao",
	description= "Con nata por encima, terror de todas las guarderías.",
},
sbiten= {
	name= "Sbiten",
	description= "Miel y pimienta en agua hirviendo. Calienta hasta los peales.",
},
mulled_wine= {
	name= "Vino caliente",
	description= "Lo mejor que puede pasarle a un vino malo.",
},
vodka= {
	name= "Vodka",
	description= "Para heridas, visitas y negocios.",
},
moonshine= {
	name= "Aguardiente",
	description= "Turbio, con una mazorca por tapón. Arde azul, y tú con él.",
},
mixed_alcohol= {
	name= "Alcohol rebajado",
	description= "El alcohol al agua, nunca al revés. La botella se calienta en la mano.",
},
apple_brandy= {
	name= "Brandy de manzana",
	description= "Los franceses tienen una palabra para esto. Aquí solo soltamos el aire.",
},
aquavit= {
	name= "Aquavit",
	description= "Alcohol de patata con hierbas. Ningún microbio ha salido vivo de ahí.",
},
champagne= {
	name= "Champán",
	description= "Soviético, semidulce. Alguien lo guardaba para Año Nuevo.",
},
wine= {
	name= "Vino",
	description= "Un buen año. Hubo años buenos.",
},
apple_wine= {
	name= "Vino de manzana",
	description= "Joven, turbio y áspero. Olvídalo en el sótano y te lo agradecerá.",
},
whiskey= {
	name= "Whisky",
	description= "De momento es aguardiente que ha visto un roble. Los años harán el resto.",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "Venda",
	description= "Tela limpia, bien apretada. Media medicina.",
},
dirty_bint= {
	name= "Vendaje de trapos",
	description= "Corta la sangre. Lo que provoca, ya lo verás dentro de un día o dos.",
},
herb_bint= {
	name= "Vendaje de hierbas",
	description= "Llantén y musgo bajo una venda. Iba bien para las rodillas, y va bien para esto.",
},
ointment= {
	name= "Ungüento",
	description= "Apesta a brea y pescado. La herida se cierra para no olerlo.",
},
alcohol= {
	name= "Alcohol",
	description= "Lo desinfecta todo, gente incluida.",
},
soap= {
	name= "Jabón",
	description= "Lávate las manos. El jabón ha salvado más vidas que las vendas.",
},
potion_heal= {
	name= "Cocción curativa",
	description= "Verde, amarga y con tropezones. La abuela la aprobaría.",
},
potion_stomach= {
	name= "Amargo estomacal",
	description= "Durante diez minutos es peor. Luego se pasa.",
},
potion_energy= {
	name= "Tónico",
	description= "Ortiga y hierba mora. Se te abren los ojos, y tardan en cerrarse.",
},
potion_radiation= {
	name= "Cocción depurativa",
	description= "Se lleva la radiación por el camino más corto. No te alejes de los arbustos.",
},
potion_rage= {
	name= "Tintura de amanita",
	description= "La etiqueta dice «para friegas». Nadie se ha dado nunca una friega.",
},
potion_eye= {
	name= "Gotas de hierba mora",
	description= "Las pupilas se ponen como kopeks y el mundo se acerca un paso.",
},
activated_carbon= {
	name= "Carbón activado",
	description= "Negro, seco y de parte de tu estómago.",
},
medicine1= {
	name= "Estreptocida",
	description= "Trágala o machácala en la herida. El prospecto permite ambas cosas.",
},
medicine6= {
	name= "Calmante",
	description= "La herida sigue. Solo deja de hablarte.",
},
medicine7= {
	name= "Gotas antibacterianas",
	description= "Amargas. Así sabes que funcionan.",
},
penicillin= {
	name= "Penicilina",
	description= "Moho contra la muerte.",
},
vitamins= {
	name= "Vitaminas",
	description= "Amarillas, dulces por fuera y ácidas por dentro. Una al día, no el bote entero.",
},
medicine9= {
	name= "Radioprotector",
	description= "Del botiquín naranja de defensa civil, hueco cuatro. Se toma antes, no después.",
},
medicine3= {
	name= "Quelante",
	description= "Una inyección que atrapa los isótopos en la sangre. Te sabrá la boca a metal hasta la noche.",
},
antirad= {
	name= "Pastillas antirrad",
	description= "Se llevan los roentgens y te dejan el dolor de cabeza.",
},
medicine4= {
	name= "Metocoína",
	description= "Se daba a centinelas y pilotos, previa firma.",
},
medicine8= {
	name= "Ampolla sin etiqueta",
},
detox= {
	name= "Gotero depurativo",
	description= "Una hora bajo el frasco y no le debes nada a ningún vicio.",
},
medicine_kit= {
	name= "Botiquín",
	description= "Una cruz roja que aún cumple su palabra.",
},
surgeon_kit= {
	name= "Maletín de cirujano",
	description= "Todo lo que llevaría un cirujano, menos el cirujano. Muerde la correa.",
},
injector_green= {
	name= "Inyector verde",
	description= "En el muslo, a través del pantalón. La carne se suelda con un leve crujido.",
},
injector_blue= {
	name= "Inyector azul",
	description= "Una noche de sueño en dos centímetros cúbicos, sin los sueños.",
},
injector_purple= {
	name= "Inyector morado",
	description= "Han raspado el número de lote. Va tan bien que es mejor no saberlo.",
},
medicine999= {
	name= "Preparado 999",
	description= "Arregla todo lo que falla en un hombre. Alcanzaba justo para el Politburó.",
},
medicine1000= {
	name= "Preparado 1000",
	description= "La última palabra de la medicina soviética: lo mismo, y con corazón de cosmonauta.",
},
steroids= {
	name= "Esteroides",
	description= "Del almacén de la selección de halterofilia. Las medallas eran de verdad.",
},
fairy_dust= {
	name= "Polvo de hadas",
	description= "Setas molidas que brillan en la oscuridad. La primera pizca siempre es gratis.",
},
roll_up= {
	name= "Cigarrillo de liar",
	description= "Tabaco de huerto liado en un editorial.",
},
belomor= {
	name= "Belomor",
	description= "Tan fuerte que ahuyenta a mosquitos y oficiales.",
},
sigaretes= {
	name= "Cigarrillos",
	description= "Uno para ti, otro para conversar.",
},
cigar= {
	name= "Puro",
	description= "Para el día en que todo salga bien.",
},

-- Herbs, berries and mushrooms
strawberry= {
	name= "Fresas",
	description= "Pequeñas, dulces y con arenilla. La mitad no llega a la cesta.",
},
cranberry= {
	name= "Arándanos rojos",
	description= "Tan ácidos que levantan a un muerto. Buenos contra la radiación.",
},
mushroom= {
	name= "Seta",
	description= "Seguramente, de las comestibles.",
},
amanita= {
	name= "Amanita matamoscas",
	description= "Lo único del bosque que tiene la honradez de avisar.",
},
mushroom6= {
	name= "Seta luminosa",
	description= "Da luz para leer. Crece donde el Geiger no calla.",
},
fleawort= {
	name= "Llantén",
	description= "Escupe y pégalo. La primera medicina que aprende cualquiera.",
},
nettle= {
	name= "Ortiga",
	description= "La primera en mudarse a una casa vacía. Sirve para sopa y para hilo.",
},
dandelion= {
	name= "Diente de león",
	description= "Aquella primavera salió por el asfalto como si nada.",
},
nightshade= {
	name= "Hierba mora",
	description= "Cinco bayas te despiertan. Quince hacen lo contrario.",
},
moss= {
	name= "Musgo de turbera",
	description= "Absorbe la sangre mejor que el algodón, y debajo nada se infecta.",
},
tobacco= {
	name= "Tabaco",
	description= "Se asilvestró detrás de un cobertizo y le ha salido más genio.",
},
teethgrass= {
	name= "Dentellera",
	description= "Arráncala a traición. Su savia adormece lo que ella ha mordido.",
},
blood_mold= {
	name= "Moho de sangre",
	description= "Rojo, tibio al tacto, y muerte para cualquier otro germen.",
},
lymph= {
	name= "Linfa de mutante",
	description= "Con esto la criatura cerraba sus heridas ante tus ojos. Aún burbujea.",
},

-- Carcasses and the dead
rat_corpse= {
	name= "Rata muerta",
	description= "Grande como un gato. Los gatos cayeron antes.",
},
rad_rat_corpse= {
	name= "Rata irradiada muerta",
	description= "Pelada, con ampollas y caliente más tiempo del debido.",
},
rat_mutant_corpse= {
	name= "Rata mutante muerta",
	description= "Dos colas, y le estaba saliendo otra fila de dientes.",
},
snake_corpse= {
	name= "Serpiente muerta",
	description= "Quítale antes la cabeza. Muerde de memoria.",
},
hedgehog_corpse= {
	name= "Erizo muerto",
	description= "No llevaba ninguna manzana encima. Los cuentos mentían.",
},
toad_corpse= {
	name= "Sapo muerto",
	description= "Grande como un cubo. Besarlo no cambió nada.",
},
turtle_corpse= {
	name= "Tortuga muerta",
	description= "Viene con la olla incluida.",
},
eagle_corpse= {
	name= "Águila muerta",
	description= "Una sola cabeza, así que no es de ningún escudo.",
},
fish_corpse= {
	name= "Pez gigante",
	description= "Por una vez es verdad que no te alcanzan los brazos para enseñarlo.",
},
dog_corpse= {
	name= "Perro muerto",
	description= "El collar se le ha hundido en el cuello. La chapa dice «Druzhok».",
},
wolf_hungry_corpse= {
	name= "Lobo famélico muerto",
	description= "Piel y costillas. Tú fuiste su última idea.",
},
wolf_corpse= {
	name= "Lobo muerto",
	description= "Vivía de sus patas, hasta hoy.",
},
rad_wolf_corpse= {
	name= "Lobo irradiado muerto",
	description= "El pelo se cae a puñados. Trabaja de espaldas al viento.",
},
wolf_mutant_corpse= {
	name= "Lobo mutante muerto",
	description= "Qué dientes más grandes tiene. Y cuántos ojos.",
},
lynx_corpse= {
	name= "Lince muerto",
	description= "Pinceles en las orejas y tu manga en las garras.",
},
lynx_rabid_corpse= {
	name= "Lince rabioso muerto",
	description= "La espuma de las fauces no se ha secado. Cuidado, no te cortes.",
},
rad_lynx_corpse= {
	name= "Lince irradiado muerto",
	description= "Los ojos le siguen brillando, y no hay luz que reflejar.",
},
lynx_mutant_corpse= {
	name= "Lince mutante muerto",
	description= "Las articulaciones se doblan hacia los dos lados. Ahora entiendes esos saltos.",
},
boar_corpse= {
	name= "Jabalí muerto",
	description= "Una semana de cenas con mal carácter.",
},
boar_fat_corpse= {
	name= "Jabalí gordo muerto",
	description= "Tenía para él solo todos los campos de un koljós.",
},
rad_boar_corpse= {
	name= "Jabalí irradiado muerto",
	description= "Hozaba justo donde avisan los carteles.",
},
boar_mutant_corpse= {
	name= "Jabalí mutante muerto",
	description= "Le salen colmillos hasta donde no hay a quién embestir.",
},
bear_wounded_corpse= {
	name= "Oso herido muerto",
	description= "Alguien empezó el trabajo. Sus postas están aquí; él, no.",
},
bear_corpse= {
	name= "Oso muerto",
	description= "Ahora sí puedes vender la piel.",
},
rad_bear_corpse= {
	name= "Oso irradiado muerto",
	description= "Invernó en un sitio calentito. Era el desagüe de un reactor.",
},
bear_mutant_corpse= {
	name= "Oso mutante muerto",
	description= "Encontraste el corazón al tercer intento. Era el segundo corazón.",
},
bear_mutant_strong_corpse= {
	name= "Oso gigante muerto",
	description= "De lejos lo tomaste por un almiar. Luego el almiar se levantó.",
},
cockroach_corpse= {
	name= "Cucaracha muerta",
	description= "Decían que nos enterrarían a todos. Esta no.",
},
cockroach_m_corpse= {
	name= "Cucaracha mutante muerta",
	description= "Nunca se fabricó una zapatilla de este número.",
},
centipede_corpse= {
	name= "Ciempiés muerto",
	description= "La parte delantera ha muerto. A la trasera aún le está llegando la noticia.",
},
scorpion_corpse= {
	name= "Escorpión muerto",
	description= "Empieza por la cola, y no te asomes encima.",
},
spider_corpse= {
	name= "Araña muerta",
	description= "Ha plegado las patas como un paraguas. Dentro hay un carrete entero de hilo.",
},
ant_worker_corpse= {
	name= "Hormiga obrera muerta",
	description= "Cumplió el plan hasta el final.",
},
ant_soldier_corpse= {
	name= "Hormiga soldado muerta",
	description= "Las mandíbulas hay que abrirlas con el cuchillo.",
},
ant_hunter_corpse= {
	name= "Hormiga cazadora muerta",
	description= "Donde gotea, la hierba humea. Guarda la glándula.",
},
ant_guard_corpse= {
	name= "Hormiga guardiana muerta",
	description= "Su cabeza era la puerta del hormiguero.",
},
ant_officer_corpse= {
	name= "Hormiga teniente muerta",
	description= "Lleva galones en el caparazón. Tres, de sargento.",
},
wasp_corpse= {
	name= "Avispa muerta",
	description= "Cintura de bailarina y un aguijón como una lezna.",
},
hornet_corpse= {
	name= "Avispón muerto",
	description= "Lo oíste venir y buscaste una moto.",
},
bee_worker_corpse= {
	name= "Abeja obrera muerta",
	description= "Kilos de polen en las patas. Definitivamente, no era una abeja de las buenas.",
},
bee_soldier_corpse= {
	name= "Abeja soldado muerta",
	description= "Esta clase puede picar dos veces. Lo hizo.",
},
bee_guard_corpse= {
	name= "Abeja guardiana muerta",
	description= "Nunca abandonó su puesto, y ahí sigue.",
},
bee_mother_corpse= {
	name= "Abeja nodriza muerta",
	description= "Blanda, pesada y pringosa de miel hasta los ojos.",
},
bee_queen_corpse= {
	name= "Abeja reina muerta",
	description= "Otra vez ha caído la monarquía. Pagarán bien por la cabeza.",
},
corpse_mad_man= {
	name= "Loco muerto",
	description= "Por fin tiene la cara en paz. En los bolsillos, lo que creía valioso.",
},
corpse_mad_man2= {
	name= "Bruto muerto",
	description= "Fue el hijo grande y callado de alguien. Eso tampoco lo recordaba.",
},
corpse_bandit9= {
	name= "Granadero muerto",
	description= "Con un tubo al hombro era el jefe. Comía y fumaba en consonancia.",
},

-- The homestead
water_filter= {
	name= "Filtro de agua",
	description= "Bomba de excursionista con bujía cerámica. Cincuenta litros, y sin humo que te delate.",
},
water_filter2= {
	name= "Filtro militar de agua",
	description= "Hecho para que un pelotón beba de un cráter de obús.",
},
handmade_filter= {
	name= "Filtro casero",
	description= "Carbón, arena y un trapo en una lata. Gotea, pero gotea limpio.",
},
still= {
	name= "Alambique",
	description= "Una lechera y un serpentín de cobre. Antes eran dos años de cárcel, con confiscación.",
},
bait_dough= {
	name= "Cebo de masa",
	description= "Les gusta a los alevines. Y al pescador, al segundo día.",
},
bait_worm= {
	name= "Lombriz",
	description= "Ha pasado por todo esto sin enterarse.",
},
bait_maggot= {
	name= "Gusanos",
	description= "En invierno los veteranos los llevan calientes en el carrillo.",
},
bait_meat= {
	name= "Cebo de carne",
	description= "Para esa clase de peces que tiene dientes.",
},
bait_honey= {
	name= "Cebo con miel",
	description= "Maíz, miel y un secreto. Todo el río viene a mirar.",
},
drying_rack= {
	name= "Secadero",
	description= "Palos y cuerda. El sol y el viento hacen el resto y no piden nada.",
},
barrel= {
	name= "Barril",
	description= "De roble, y aún huele a col. Todo lo dulce que se deja dentro acaba alegre.",
},

-- What recipes ask for, when several things will do
any_water= "Cualquier agua",
berry_tag= "Bayas",
grain_tag= "Grano",
wine_tag= "Cualquier vino",
water_filter_tag= "Filtro de agua",

-- The same for every crop and every rack
homestead= {
	seed= "Un cucurucho de periódico con las cenas del mes que viene. Solo faltan invernadero y agua.",
	growing= "El cristal está empañado, y algo verde se apoya en él desde dentro.",
	ripe= "Ha crecido, a pesar de todo. Trae un saco.",
	drying= "Gira con el viento. Los cuervos ya han tomado asiento.",
	dried= "Seco, duro y ligero. Hora de descolgar.",
},
events= {
	drinkUp= "Beber",
	smokeOne= "Fumar",
	inject= "Inyectar",
	wash= "Lavarse el polvo",
	filterWater= "Filtrar",
	butcher= "Despiezar",
	searchBody= "Registrar",
	hangMeat= "Colgar carne",
	hangFish= "Colgar pescado",
	takeRackDown= "Desmontar",
	breakBarrel= "Hacer leña",
	pourOff= "Embotellar",
	distil= "Destilar",
	spoiled= "Podrido",
	ripened= "Listo",
	harvest= "Cosechar",
},
}
