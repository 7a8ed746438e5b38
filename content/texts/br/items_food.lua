return {
-- Dishes
fried_meat= {
	name= "Carne assada",
	description= "Preta por fora, cinza por dentro, e nada mais se mexe nela.",
},
fried_rat= {
	name= "Espetinho de rato",
	description= "Sem o rabo, passa por codorna.",
},
fried_snake= {
	name= "Cobra grelhada",
	description= "Parece frango, se frango fosse só pescoço.",
},
fried_fish= {
	name= "Peixe grelhado",
	description= "Coma devagar. Não sobrou médico para tirar espinha.",
},
baked_potato= {
	name= "Batata assada",
	description= "Jogue de uma mão para a outra, como na colônia de férias.",
},
roast_corn= {
	name= "Milho assado",
	description= "O rei dos campos, levemente chamuscado.",
},
fried_mushroom= {
	name= "Cogumelos grelhados",
	description= "Entraram dois no espeto, saiu uma mordida só.",
},
baked_apple= {
	name= "Maçãs assadas",
	description= "A casca estourou e o azedo foi com o vapor.",
},
baked_pumpkin= {
	name= "Abóbora assada",
	description= "Doce sem açúcar. Já vem com a tigela.",
},
fried_larva= {
	name= "Inseto assado",
	description= "Cheira a camarão. Continue pensando em camarão.",
},
fried_mutant= {
	name= "Bife de mutante",
	description= "Parou de se mexer quando você o virou.",
},
flatbread= {
	name= "Pão ázimo",
	description= "Farinha, água e pedra quente. Da primeira vez também começou assim.",
},
shashlik= {
	name= "Churrasquinho",
	description= "O cheiro chama todo mundo num raio de um quilômetro. Todo mundo.",
},
boiled_egg= {
	name= "Ovo cozido",
	description= "Só faltam o trem e o sal na caixa de fósforos.",
},
boiled_meat= {
	name= "Carne cozida",
	description= "Duas horas de panela, e já dá para mastigar.",
},
cleaned_meat= {
	name= "Carne refervida",
	description= "Quase todos os roentgens foram com a primeira água. O gosto também.",
},
buckwheat_porridge= {
	name= "Mingau de sarraceno",
	description= "Embrulhe a panela no casaco, e o mingau termina de cozinhar sozinho.",
},
boiled_rice= {
	name= "Arroz cozido",
	description= "Unidos venceremos, no formato da panela.",
},
boiled_pasta= {
	name= "Macarrão cozido",
	description= "Cinza, grosso e do calibre de um rifle.",
},
mashed_potato= {
	name= "Purê de batata",
	description= "Com ondinha de colher, como no refeitório da fábrica.",
},
milk_porridge= {
	name= "Mingau de leite",
	description= "Na creche você jurou nunca mais provar. Lamba a colher.",
},
pumpkin_porridge= {
	name= "Mingau de abóbora",
	description= "A única coisa por aqui que brilha e não faz mal.",
},
hominy= {
	name= "Polenta",
	description= "Tão firme que se corta com linha.",
},
soldier_porridge= {
	name= "Rancho de soldado",
	description= "Sarraceno e carne em lata. Depois dele, parece que outro carrega a mochila.",
},
navy_pasta= {
	name= "Macarrão à marinheira",
	description= "A marinha se foi. Ficou sua única vitória indiscutível.",
},
pelmeni= {
	name= "Pelmeni",
	description= "Uma hora para fechar, cinco minutos para ferver, um para comer.",
},
vareniki= {
	name= "Varêniki de frutinhas",
	description= "Morda com cuidado: eles esguicham.",
},
aspic= {
	name= "Geleia de carne",
	description= "Treme, e é a única aqui que admite.",
},
bone_broth= {
	name= "Caldo de ossos",
	description= "É o que se dá aos doentes, e a quem só tem ossos.",
},
nettle_soup= {
	name= "Sopa de urtiga",
	description= "Só arde na hora de colher.",
},
mushroom_soup= {
	name= "Sopa de cogumelos",
	description= "Tem cheiro de sítio em setembro.",
},
ukha= {
	name= "Ukhá",
	description= "Sopa de peixe em que se apaga um tição. Dizem que aguça a vista.",
},
noodle_soup= {
	name= "Sopa de macarrão",
	description= "Sua mãe fazia quando você tinha febre.",
},
shchi= {
	name= "Schi",
	description= "Sopa de repolho. Melhor no segundo dia, se houver um.",
},
rassolnik= {
	name= "Rassólnik",
	description= "Sopa de picles: almoço e perdão por ontem na mesma tigela.",
},
borscht= {
	name= "Borsch",
	description= "A colher fica de pé nele, e depois você também.",
},
kharcho= {
	name= "Khartchó",
	description= "Tanta pimenta que dá vontade de bater em alguém.",
},
solyanka= {
	name= "Solianka",
	description= "Tudo o que havia na mochila, e cada coisa em seu lugar.",
},
turtle_soup= {
	name= "Sopa de tartaruga",
	description= "Os capitalistas a tomavam nas charges. Sabiam o que faziam.",
},
fried_eggs= {
	name= "Ovos fritos",
	description= "Enfim alguém olha para você com carinho.",
},
omelette= {
	name= "Omelete",
	description= "Alta e leve, como a do hospital.",
},
cracklings= {
	name= "Torresmo",
	description= "Estala tão alto que denuncia o acampamento.",
},
fried_potato= {
	name= "Batatas com cogumelos",
	description= "Come-se na frigideira. A raspa é de quem tem a faca.",
},
draniki= {
	name= "Drániki",
	description= "Batata ralada com um pouco dos seus dedos.",
},
cutlet= {
	name= "Bolinhos de carne",
	description= "Mais carne que pão. Nenhum refeitório acreditaria.",
},
fish_cutlet= {
	name= "Bolinhos de peixe",
	description= "Então deve ser sexta-feira.",
},
bliny= {
	name= "Panquecas",
	description= "A primeira saiu um grude. Você comeu também.",
},
syrniki= {
	name= "Sírniki",
	description= "Café da manhã de domingo, seja que dia for.",
},
cheburek= {
	name= "Tcheburek",
	description= "Segure este pastel em pé, ou o caldo escorre pela manga.",
},
vegetable_stew= {
	name= "Ensopado de legumes",
	description= "Um canteiro inteiro numa panela.",
},
salad= {
	name= "Salada de primavera",
	description= "Dente-de-leão, urtiga e o que a horta deu. Não é só a fome que ela leva embora.",
},
sandwich= {
	name= "Sanduíche",
	description= "Com o salame virado para a língua. Fica mais gostoso.",
},
vinaigrette= {
	name= "Salada de beterraba",
	description= "Tudo nela ficou roxo, inclusive os dedos.",
},
stuffed_cabbage= {
	name= "Charutos de repolho",
	description= "Carne e arroz, enrolados e amarrados com linha. Tire a linha.",
},
pilaf= {
	name= "Pilaf",
	description= "Grão por grão. Não mexa e não dê palpite.",
},
shawarma= {
	name= "Shawarma",
	description= "Desta vez você sabe exatamente quem está dentro.",
},
roast= {
	name= "Carne de panela",
	description= "Carne, batatas e cogumelos passaram três horas sob a mesma tampa e fizeram as pazes.",
},
stroganoff= {
	name= "Estrogonofe",
	description= "Prato de conde. O filé é força de expressão.",
},
stuffed_fish= {
	name= "Lúcio recheado",
	description= "Tirado da pele e posto de volta, melhorado.",
},
hunter_feast= {
	name= "Assado de caçador",
	description= "Pernil com vinho, mel e oxicoco. Ontem ele tinha os mesmos planos para você.",
},
mutant_goulash= {
	name= "Gulache dos ermos",
	description= "Um veneno anula o outro. Achar a proporção custou três cozinheiros.",
},
pirozhki= {
	name= "Pastéis de batata",
	description= "Cinco copeques cada, e a gordura passa por três folhas de jornal.",
},
apple_pie= {
	name= "Torta de maçã",
	description= "Dá certo mesmo quando nada mais dá.",
},
kulebyaka= {
	name= "Kulebiaka",
	description= "Peixe, arroz e ovo sob a mesma massa. Um almoço que cabe no bolso.",
},
pemmican= {
	name= "Pemmican",
	description= "Carne-seca, gordura e frutinhas prensadas em tijolo. Dura mais que as botas.",
},
cake_napoleon= {
	name= "Mil-folhas",
	description= "Doze camadas. Tem de descansar a noite toda, e alguém tem de montar guarda.",
},
olivier= {
	name= "Salada russa",
	description= "Feita às baciadas. Enquanto sobrar um pouco, o ano não acabou.",
},
kulich= {
	name= "Kulitch",
	description= "Pão de Páscoa assado numa lata. Este subiu mesmo aos céus.",
},

-- What can be eaten
bread= {
	name= "Pão",
	description= "De ontem, mas de verdade. Cheira ao tempo das padarias.",
},
crumbs= {
	name= "Torradas",
	description= "Pão que desistiu de ser pão e assim sobreviveu.",
},
cheese= {
	name= "Queijo",
	description= "Duro como sola, e dura o mesmo tanto.",
},
egg= {
	name= "Ovo",
	description= "Sacuda perto do ouvido antes.",
},
stewed_meat= {
	name= "Guisado em lata",
	description= "Carne de primeira, quarenta anos de idade. Nada lhe aconteceu.",
},
beef_can= {
	name= "Carne em lata",
	description= "A vaca do rótulo continua sorrindo.",
},
porridge_can= {
	name= "Mingau em lata",
	description= "Cevada com uma lembrança de carne.",
},
fish_can= {
	name= "Sardinhas",
	description= "Em fila, cabeças para o mesmo lado, como um quartel à noite.",
},
condensed_milk= {
	name= "Leite condensado",
	description= "Dois furos na tampa, e você tem sete anos de novo.",
},
jam= {
	name= "Geleia",
	description= "A avó de alguém escreveu o rótulo à mão.",
},
marinated_vegetable= {
	name= "Picles",
	description= "A salmoura vale tanto quanto os pepinos.",
},
pickled_mushroom= {
	name= "Cogumelos salgados",
	description= "Sob uma tábua, sob uma pedra, sob uma folha de groselha.",
},
honey= {
	name= "Mel",
	description= "Nunca estraga. O difícil é pegar.",
},
army_ration= {
	name= "Ração militar",
	description= "Bolachas, uma lata e dois torrões de açúcar. Embalada justamente para esta ocasião.",
},
chocolate= {
	name= "Chocolate",
	description= "Branco de velho, e ainda o melhor que o dinheiro compra.",
},
sweets= {
	name= "Caramelos",
	description= "O papel faz o mesmo barulho de antes da guerra.",
},
pryanik= {
	name= "Pão de mel",
	description= "Serve para comer ou para bater prego.",
},
candy_cane= {
	name= "Bengala doce",
	description= "Chupe até fazer ponta, e conta como arma.",
},
sausage= {
	name= "Linguiça",
	description= "Não pergunte quem era.",
},
salo= {
	name= "Toucinho",
	description= "Um dia de caminhada numa fatia. Defumado, um dia e meio.",
},
smoked_salo= {
	name= "Toucinho defumado",
	description= "Marrom como sela, e a mochila toda cheira a ele.",
},
salted_meat= {
	name= "Carne salgada",
	description= "Dura meses. Dá sede por horas.",
},
salted_fish= {
	name= "Peixe salgado",
	description= "Melhor com algo para beber.",
},
smoked_meat= {
	name= "Carne defumada",
	description= "Quatro horas na fumaça de amieiro. As moscas perderam o interesse.",
},
smoked_fish= {
	name= "Peixe defumado",
	description= "Dourado, gorduroso, pedindo um jornal para se deitar.",
},
dryMeat= {
	name= "Carne-seca",
	description= "Uma tira rende cinco quilômetros de mastigação.",
},
dryFish= {
	name= "Peixe seco",
	description= "Bata no salto da bota antes. Só falta a cerveja.",
},
dried_fruit= {
	name= "Maçãs secas",
	description= "O verão num barbante.",
},
potato= {
	name= "Batata",
	description= "Chamavam de segundo pão. Ultimamente é o primeiro.",
},
vegetable= {
	name= "Legumes",
	description= "Cenoura, beterraba, cebola: o que virou mato na horta de alguém.",
},
corn= {
	name= "Milho",
	description= "Foi plantado até o Círculo Polar, e aqui e ali ficou.",
},
apple= {
	name= "Maçã",
	description= "Bicho dentro é bom sinal: o bicho está vivo.",
},
mandarin= {
	name= "Tangerina",
	description= "Rompa a casca, e por um segundo é trinta e um de dezembro.",
},
pumpkin= {
	name= "Abóbora",
	description= "Cresceu no monte de adubo enquanto todo o resto morria.",
},
easter_fruit= {
	name= "Fruta de Páscoa",
	description= "Já nasce pintada. Os botânicos morreram, então ninguém se opõe.",
},
tough_meat= {
	name= "Carne dura",
	description= "Cozinhe bastante. Depois cozinhe de novo.",
},
fresh_meat= {
	name= "Carne fresca",
	description= "Ainda morna. Pede fogo ou sal em três dias.",
},
fat_meat= {
	name= "Carne gorda",
	description= "Alguém andou comendo bem. Melhor não perguntar o quê.",
},
chopmeat= {
	name= "Carne moída",
	description= "Rato, cobra ou javali: bem picados, todos são iguais.",
},
rat_meat= {
	name= "Carne de rato",
	description= "Pouca, fibrosa, fácil de achar.",
},
snake_meat= {
	name= "Carne de cobra",
	description= "Branca, limpa e quase só costela.",
},
insect_meat= {
	name= "Carne de inseto",
	description= "Gelatina pálida de uma pata da grossura do seu braço.",
},
infected_meat= {
	name= "Carne contaminada",
	description= "Brilha um pouco. Entenda a indireta.",
},
mutant_meat= {
	name= "Carne de mutante",
	description= "As fibras correm em três direções, e nenhuma é a certa.",
},
fresh_fish= {
	name= "Peixe fresco",
	description= "Guelras vermelhas, olhos claros, e só dois.",
},
rotten_meat= {
	name= "Carne podre",
	description= "Você guardava para uma emergência. As moscas tiveram a delas antes.",
},
rotten_food= {
	name= "Comida estragada",
	description= "Sob o pelo verde, é difícil dizer o que era.",
},
buckwheat= {
	name= "Trigo-sarraceno",
	description= "A principal moeda de todo cerco.",
},
rice= {
	name= "Arroz",
	description= "Um grão para cada dia desde então.",
},
pasta= {
	name= "Macarrão",
	description= "Não amolece sem água fervendo.",
},
wheat= {
	name= "Trigo",
	description= "Semeou-se sozinho, para o colcoz que nunca veio colher.",
},
flour= {
	name= "Farinha",
	description= "Peneire os carunchos, ou não.",
},
sugar= {
	name= "Açúcar",
	description= "Para o chá, a geleia, a pinga.",
},
salt= {
	name= "Sal",
	description= "A carne dura três dias; salgada, um inverno.",
},
spice= {
	name= "Temperos",
	description= "Pimenta e louro. Com eles, tudo tem gosto de comida.",
},
fat= {
	name= "Banha",
	description= "Para a frigideira, o sabão, as botas, as mãos rachadas.",
},
tea= {
	name= "Folhas de chá",
	description= "Do pacote do elefante. Rende três bules, se você não tiver orgulho.",
},
coffee= {
	name= "Café",
	description= "Metade é chicória. A outra metade funciona.",
},

-- What can be drunk
polluted_water= {
	name= "Água suja",
	description= "Contra a luz, ela olha de volta. Ferva.",
},
bottled_water= {
	name= "Água limpa",
	description= "Sem cor, sem gosto, sem preço.",
},
ice= {
	name= "Gelo",
	description= "Água que não precisa de garrafa, só de fogo.",
},
milk= {
	name= "Leite",
	description= "Dura uma semana.",
},
kompot= {
	name= "Refresco de frutas",
	description= "Fruta seca no fundo, infância por cima.",
},
mors= {
	name= "Suco de oxicoco",
	description= "Tão azedo que até os roentgens vão embora.",
},
kvass= {
	name= "Kvas",
	description= "A caneca pequena custava três copeques; a grande, seis.",
},
pepsicola= {
	name= "Refrigerante",
	description= "Sem gás, quente e ainda maravilhoso.",
},
energy_drink= {
	name= "Energético",
	description= "Tem gosto de pilha e funciona como uma.",
},
energy_drink_ny= {
	name= "Gás de Trenó",
	description= "Tem gosto de pinheiro e tangerina. É assim que o Vovô Gelo visita todos numa noite só.",
},
herbal_tea= {
	name= "Chá de ervas",
	description= "Feno com água quente, mas os arranhões fecham antes.",
},
tea_cup= {
	name= "Chá doce",
	description= "Primeiro o chá, depois o problema.",
},
coffee_cup= {
	name= "Café quente",
	description= "Feito na lata, bebido de mindinho erguido.",
},
chifir= {
	name= "Tchifir",
	description= "Um pacote de chá por caneca. Dois goles e passe adiante.",
},
cocoa= {
	name= "Chocolate quente",
	description= "Com nata por cima, o terror de toda creche.",
},
sbiten= {
	name= "Sbíten",
	description= "Mel e pimenta em água fervente. Esquenta até as meias.",
},
mulled_wine= {
	name= "Vinho quente",
	description= "O melhor que pode acontecer a um vinho ruim.",
},
vodka= {
	name= "Vodca",
	description= "Para feridas, para companhia, para troca.",
},
moonshine= {
	name= "Pinga caseira",
	description= "Turva, arrolhada com sabugo. Queima azul, e quem bebe também.",
},
mixed_alcohol= {
	name= "Álcool diluído",
	description= "Álcool na água, nunca o contrário. A garrafa esquenta na mão.",
},
apple_brandy= {
	name= "Aguardente de maçã",
	description= "Os franceses têm um nome para isso. Aqui se engole e se solta o ar.",
},
aquavit= {
	name= "Aquavita",
	description= "Destilado de batata com ervas. Nenhum germe jamais saiu vivo dali.",
},
champagne= {
	name= "Champanhe",
	description= "Soviético, meio doce. Alguém guardava para o Ano-Novo.",
},
wine= {
	name= "Vinho",
	description= "De um bom ano. Houve bons anos.",
},
apple_wine= {
	name= "Vinho de maçã",
	description= "Jovem, turvo e ácido. Esqueça-o no porão e ele agradece.",
},
whiskey= {
	name= "Uísque",
	description= "Por ora é pinga que viu um carvalho. Os anos farão o resto.",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "Atadura",
	description= "Pano limpo, bem enrolado. Metade de toda a medicina.",
},
dirty_bint= {
	name= "Curativo de trapo",
	description= "O sangue ele estanca. O que ele começa, você vê em um ou dois dias.",
},
herb_bint= {
	name= "Curativo de ervas",
	description= "Tanchagem e musgo sob a atadura. Servia para joelho ralado, serve para isto.",
},
ointment= {
	name= "Pomada cicatrizante",
	description= "Fede a alcatrão e peixe. A ferida fecha para se livrar dela.",
},
alcohol= {
	name= "Álcool",
	description= "Desinfeta tudo, inclusive gente.",
},
soap= {
	name= "Sabão",
	description= "Lave as mãos. Isso salvou mais vidas que as ataduras.",
},
potion_heal= {
	name= "Garrafada curativa",
	description= "Verde, amarga e cheia de pedacinhos. A vovó aprovaria.",
},
potion_stomach= {
	name= "Amargo estomacal",
	description= "Por dez minutos piora, e então passa.",
},
potion_energy= {
	name= "Tônico",
	description= "Urtiga e beladona. Os olhos se abrem e demoram a fechar.",
},
potion_radiation= {
	name= "Garrafada depurativa",
	description= "Leva a radiação embora pelo caminho mais curto. Fique perto da moita.",
},
potion_rage= {
	name= "Tintura de amanita",
	description= [[O rótulo diz "uso externo". Ninguém jamais usou por fora.]],
},
potion_eye= {
	name= "Gotas de beladona",
	description= "As pupilas ficam do tamanho de moedas, e o mundo chega um passo mais perto.",
},
activated_carbon= {
	name= "Carvão ativado",
	description= "Preto, seco e do lado do seu estômago.",
},
medicine1= {
	name= "Sulfa",
	description= "Engula ou esfarele na ferida. A bula permite os dois.",
},
medicine6= {
	name= "Analgésico",
	description= "A ferida fica. Só para de falar com você.",
},
medicine7= {
	name= "Gotas antibacterianas",
	description= "Amargas. É assim que se sabe que funcionam.",
},
penicillin= {
	name= "Penicilina",
	description= "Mofo contra a morte.",
},
vitamins= {
	name= "Vitaminas",
	description= "Amarelas, doces por fora e azedas por dentro. Uma por dia, não o pote.",
},
medicine9= {
	name= "Radioprotetor",
	description= "Do estojo laranja da defesa civil, divisão quatro. Tomar antes, não depois.",
},
medicine3= {
	name= "Quelante",
	description= "Injeção que prende os isótopos no sangue. O gosto de metal dura até a noite.",
},
antirad= {
	name= "Pílulas antirradiação",
	description= "Levam os roentgens e deixam a dor de cabeça.",
},
medicine4= {
	name= "Metocoína",
	description= "Distribuída a sentinelas e pilotos mediante assinatura.",
},
medicine8= {
	name= "Ampola sem rótulo",
},
detox= {
	name= "Soro desintoxicante",
	description= "Uma hora com a agulha na veia, e você não deve nada a vício nenhum.",
},
medicine_kit= {
	name= "Primeiros socorros",
	description= "Uma cruz vermelha que ainda cumpre a palavra.",
},
surgeon_kit= {
	name= "Kit de cirurgião",
	description= "Tudo o que um cirurgião levaria, menos o cirurgião. Morda a correia.",
},
injector_green= {
	name= "Injetor verde",
	description= "Na coxa, por cima da calça. A carne se fecha com um leve estalo.",
},
injector_blue= {
	name= "Injetor azul",
	description= "Uma noite de sono em dois mililitros, sem os sonhos.",
},
injector_purple= {
	name= "Injetor roxo",
	description= "Rasparam o número do lote. Funciona tão bem que você nem quer saber.",
},
medicine999= {
	name= "Preparado 999",
	description= "Conserta tudo o que há de errado num homem. Só havia o bastante para o Politburo.",
},
medicine1000= {
	name= "Preparado 1000",
	description= "A última palavra da medicina soviética: o mesmo, e com coração de cosmonauta.",
},
steroids= {
	name= "Esteroides",
	description= "Do estoque da equipe de halterofilismo. As medalhas eram de verdade.",
},
fairy_dust= {
	name= "Pó de fada",
	description= "Cogumelos moídos que brilham no escuro. A primeira pitada é sempre grátis.",
},
roll_up= {
	name= "Cigarro enrolado",
	description= "Fumo de quintal num editorial.",
},
belomor= {
	name= "Belomor",
	description= "Forte o bastante para espantar mosquitos e oficiais.",
},
sigaretes= {
	name= "Cigarros",
	description= "Um para você, um para puxar conversa.",
},
cigar= {
	name= "Charuto",
	description= "Para o dia em que tudo der certo.",
},

-- Herbs, berries and mushrooms
strawberry= {
	name= "Morango",
	description= "Pequeno, doce e com areia. Metade nunca chega ao cesto.",
},
cranberry= {
	name= "Oxicoco",
	description= "Azedo de acordar defunto. Bom contra radiação.",
},
mushroom= {
	name= "Cogumelo",
	description= "Provavelmente comestível.",
},
amanita= {
	name= "Amanita",
	description= "A única coisa na floresta que avisa com honestidade.",
},
mushroom6= {
	name= "Cogumelo-lume",
	description= "Dá para ler à luz dele. Cresce onde o contador Geiger tagarela.",
},
fleawort= {
	name= "Tanchagem",
	description= "Cuspa e grude. O primeiro remédio que se aprende.",
},
nettle= {
	name= "Urtiga",
	description= "A primeira a se mudar para uma casa vazia. Boa para sopa e para linha.",
},
dandelion= {
	name= "Dente-de-leão",
	description= "Naquela primavera, furou o asfalto como se nada tivesse acontecido.",
},
nightshade= {
	name= "Beladona",
	description= "Cinco bagas acordam você. Quinze fazem o contrário.",
},
moss= {
	name= "Musgo do brejo",
	description= "Bebe sangue melhor que algodão, e nada infecciona debaixo dele.",
},
tobacco= {
	name= "Tabaco",
	description= "Virou mato atrás de algum galpão, e só ficou mais bravo.",
},
teethgrass= {
	name= "Capim-dentado",
	description= "Colha por trás. A seiva anestesia o que ele mordeu.",
},
blood_mold= {
	name= "Mofo-de-sangue",
	description= "Vermelho, morno ao toque, e a morte de qualquer outro germe.",
},
lymph= {
	name= "Linfa de mutante",
	description= "Com isto as feridas do bicho fechavam a olhos vistos. Ainda borbulha.",
},

-- Carcasses and the dead
rat_corpse= {
	name= "Rato morto",
	description= "Do tamanho de um gato. Os gatos foram primeiro.",
},
rad_rat_corpse= {
	name= "Rato irradiado morto",
	description= "Pelado, cheio de bolhas e morno por mais tempo do que devia.",
},
rat_mutant_corpse= {
	name= "Rato mutante morto",
	description= "Dois rabos, e uma segunda fileira de dentes nascendo.",
},
snake_corpse= {
	name= "Cobra morta",
	description= "Tire a cabeça primeiro. Ela morde de memória.",
},
hedgehog_corpse= {
	name= "Ouriço morto",
	description= "Não tinha maçã nas costas. Os livros mentiram.",
},
toad_corpse= {
	name= "Sapo morto",
	description= "Do tamanho de um balde. Beijar não mudou nada.",
},
turtle_corpse= {
	name= "Tartaruga morta",
	description= "Já vem na própria panela.",
},
eagle_corpse= {
	name= "Águia morta",
	description= "Só uma cabeça, então não é de brasão.",
},
fish_corpse= {
	name= "Peixe gigante",
	description= "Desta vez falta mesmo braço para mostrar.",
},
dog_corpse= {
	name= "Cão morto",
	description= "A coleira entrou no pescoço. A plaquinha diz Amigo.",
},
wolf_hungry_corpse= {
	name= "Lobo faminto morto",
	description= "Pele e costelas. Você foi a última ideia dele.",
},
wolf_corpse= {
	name= "Carcaça de lobo",
	description= "Foram as pernas que o sustentaram, até hoje.",
},
rad_wolf_corpse= {
	name= "Lobo irradiado morto",
	description= "O pelo sai aos punhados. Trabalhe de costas para o vento.",
},
wolf_mutant_corpse= {
	name= "Lobo mutante morto",
	description= "Que dentes grandes ele tem. E quantos olhos.",
},
lynx_corpse= {
	name= "Carcaça de lince",
	description= "Tufos nas orelhas, e a sua manga nas garras.",
},
lynx_rabid_corpse= {
	name= "Lince raivoso morto",
	description= "A espuma ainda não secou na boca. Cuidado para não se cortar.",
},
rad_lynx_corpse= {
	name= "Lince irradiado morto",
	description= "Os olhos ainda brilham, e não há luz para refletir.",
},
lynx_mutant_corpse= {
	name= "Lince mutante morto",
	description= "As juntas dobram para os dois lados. Está explicado aquele salto.",
},
boar_corpse= {
	name= "Carcaça de javali",
	description= "Uma semana de jantares de mau gênio.",
},
boar_fat_corpse= {
	name= "Javali gordo morto",
	description= "Tinha os campos de um colcoz só para ele.",
},
rad_boar_corpse= {
	name= "Javali irradiado morto",
	description= "Fuçava bem onde as placas mandam não ir.",
},
boar_mutant_corpse= {
	name= "Javali mutante morto",
	description= "Nascem presas até onde não há o que furar.",
},
bear_wounded_corpse= {
	name= "Urso ferido morto",
	description= "Alguém começou o serviço. O chumbo dele está aqui; ele, não.",
},
bear_corpse= {
	name= "Carcaça de urso",
	description= "Agora pode vender a pele.",
},
rad_bear_corpse= {
	name= "Urso irradiado morto",
	description= "Hibernou num lugar quente. Era o dreno de um reator.",
},
bear_mutant_corpse= {
	name= "Urso mutante morto",
	description= "Você achou o coração na terceira tentativa. Era o segundo coração.",
},
bear_mutant_strong_corpse= {
	name= "Urso gigante morto",
	description= "De longe parecia um monte de feno. Aí o feno se levantou.",
},
cockroach_corpse= {
	name= "Barata morta",
	description= "Diziam que sobreviveriam a todos nós. Esta, não.",
},
cockroach_m_corpse= {
	name= "Barata mutante morta",
	description= "Nunca fizeram chinelo deste número.",
},
centipede_corpse= {
	name= "Centopeia morta",
	description= "A frente morreu. A notícia ainda está a caminho da traseira.",
},
scorpion_corpse= {
	name= "Escorpião morto",
	description= "Comece pela cauda, e não se debruce.",
},
spider_corpse= {
	name= "Aranha morta",
	description= "Fechou as patas como um guarda-chuva. Tem um carretel inteiro dentro.",
},
ant_worker_corpse= {
	name= "Formiga operária morta",
	description= "Cumpriu a meta até o fim.",
},
ant_soldier_corpse= {
	name= "Formiga-soldado morta",
	description= "As mandíbulas só abrem na faca.",
},
ant_hunter_corpse= {
	name= "Formiga caçadora morta",
	description= "O capim fumega onde ela pinga. Guarde a glândula.",
},
ant_guard_corpse= {
	name= "Formiga guardiã morta",
	description= "A cabeça dela era a porta do formigueiro.",
},
ant_officer_corpse= {
	name= "Formiga-tenente morta",
	description= "Há listras na carapaça. Três, como as de sargento.",
},
wasp_corpse= {
	name= "Vespa morta",
	description= "Cintura de bailarina e ferrão de sovela.",
},
hornet_corpse= {
	name= "Marimbondo morto",
	description= "Você o ouviu chegar e procurou a moto.",
},
bee_worker_corpse= {
	name= "Abelha operária morta",
	description= "Pólen nas patas aos quilos. Com certeza é o tipo errado de abelha.",
},
bee_soldier_corpse= {
	name= "Abelha-soldado morta",
	description= "Esta espécie pode picar duas vezes. Picou.",
},
bee_guard_corpse= {
	name= "Abelha guardiã morta",
	description= "Nunca deixou o posto, e continua nele.",
},
bee_mother_corpse= {
	name= "Abelha-mãe morta",
	description= "Mole, pesada e melada até os olhos.",
},
bee_queen_corpse= {
	name= "Abelha-rainha morta",
	description= "A monarquia caiu de novo. A cabeça vale um bom preço.",
},
corpse_mad_man= {
	name= "Louco morto",
	description= "O rosto enfim está calmo. Nos bolsos, o que ele achava precioso.",
},
corpse_mad_man2= {
	name= "Brutamontes morto",
	description= "Foi o filho grande e quieto de alguém. Disso ele também não se lembrava.",
},
corpse_bandit9= {
	name= "Granadeiro morto",
	description= "Um tubo no ombro fez dele o chefe. Comia e fumava à altura.",
},

-- The homestead
water_filter= {
	name= "Filtro de água",
	description= "Bomba de campista com vela de cerâmica. Cinquenta litros, sem fumaça que denuncie você.",
},
water_filter2= {
	name= "Filtro de água militar",
	description= "Feito para dar de beber a um pelotão numa cratera.",
},
handmade_filter= {
	name= "Filtro caseiro",
	description= "Carvão, areia e trapo numa lata. Só pinga, mas pinga limpo.",
},
still= {
	name= "Alambique",
	description= "Um latão de leite e uma serpentina de cobre. Dava dois anos, com confisco.",
},
bait_dough= {
	name= "Isca de massa",
	description= "Peixe miúdo gosta. O pescador também, no segundo dia.",
},
bait_worm= {
	name= "Minhoca",
	description= "Passou por tudo isso sem perceber.",
},
bait_maggot= {
	name= "Larvas",
	description= "No inverno, os veteranos as aquecem na bochecha.",
},
bait_meat= {
	name= "Isca de carne",
	description= "Para o tipo de peixe que tem dentes.",
},
bait_honey= {
	name= "Ceva com mel",
	description= "Milho, mel e um segredo. O rio inteiro vem olhar.",
},
drying_rack= {
	name= "Varal de secagem",
	description= "Varas e barbante. O sol e o vento fazem o resto e não cobram.",
},
barrel= {
	name= "Barril",
	description= "De carvalho, e ainda cheira a repolho. Tudo que é doce fica alegre dentro dele.",
},

-- What recipes ask for, when several things will do
any_water= "Qualquer água",
berry_tag= "Frutinhas",
grain_tag= "Grãos",
wine_tag= "Qualquer vinho",
water_filter_tag= "Filtro de água",

-- The same for every crop and every rack
homestead= {
	seed= "Um embrulho de jornal com os jantares do mês que vem. Só faltam estufa e água.",
	growing= "O vidro embaçou, e algo verde se encosta nele por dentro.",
	ripe= "Cresceu, apesar de tudo. Traga um saco.",
	drying= "Gira ao vento. As gralhas já pegaram lugar.",
	dried= "Seco, duro e leve. Hora de recolher.",
},
events= {
	drinkUp= "Beber",
	smokeOne= "Fumar",
	inject= "Injetar",
	wash= "Lavar a poeira",
	filterWater= "Filtrar",
	butcher= "Destrinchar",
	searchBody= "Revistar",
	hangMeat= "Pendurar carne",
	hangFish= "Pendurar peixe",
	takeRackDown= "Desmontar",
	breakBarrel= "Fazer lenha",
	pourOff= "Engarrafar",
	distil= "Destilar",
	spoiled= "Estragou",
	ripened= "Pronto",
	harvest= "Colher",
},
}
