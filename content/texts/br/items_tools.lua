return {
-- What is done with tools, fires and machines, and what becomes of them
handiwork= {
	takeApart= "Desmontar",
	confirmApart= "Desmontar? Não dá para montar de novo.",
	unravel= "Desfiar",
	tear= "Rasgar",
	clean= "Tirar a ferrugem",
	wash= "Lavar a roupa",
	sharpen= "Afiar",
	charge= "Carregar",
	pedal= "Carregar pedalando",
	squeeze= "Bombear",
	newBatteries= "Trocar as pilhas",
	swapBattery= "Trocar a bateria",
	refuel= "Abastecer",
	drain= "Esvaziar o tanque",
	blast= "Explodir a rocha",
	stunFish= "Atordoar peixes",
	rubFire= "Fogo por atrito",
	kindle= "Acender",
	feed= "Pôr lenha",
	feedCoal= "Pôr carvão",
	feedFlame= "Alimentar a chama",
	smelt= "Encher e acender",
	tap= "Tirar o metal",
	filter= "Purificar água",
	newCharcoal= "Trocar o carvão",
	build= "Construir",
	built= "Pronto",
	smelted= "A fundição terminou",
	wentOut= "Apagou",
	ranDry= "Sem combustível",
	ranFlat= "Sem carga",
	clogged= "Entupiu",
	damagedVehicle= "Foi até onde deu. Com peças e paciência, vai mais longe.",
	brokenTool= "Dá pena jogar fora. Ainda tem conserto.",
	flatLight= "Nem um lampejo. A lâmpada está boa, só quer a carga de volta.",
	flatWelder= "O eletrodo só gruda. Precisa de bateria nova ou de um gerador.",
},

-- Any tool of a kind
knife_tag= "Faca",
axe_tag= "Machado",
blade_tag= "Faca ou machado",
firearm_tag= "Arma de fogo",
shovel_tag= "Pá",
needle_tag= "Agulha",
pan_tag= "Panela",
anvil_tag= "Bigorna",
fire_source= "Algo para acender fogo",
power_tag= "Fonte de energia",
fishing_rod_tag= "Vara de pescar",
spirits_tag= "Aguardente",
smoke_tag= "Algo para fumar",
seed_tag= "Sementes",
meat_can_tag= "Lata de carne",
hw_mask_tag= "Máscara",

-- Materials and parts
wood= {
	name= "Madeira",
	description= "Calor, paredes e metade de todas as ferramentas.",
},
flint= {
	name= "Sílex",
	description= "Quebra em gumes e solta faísca. A humanidade se virou com isso um bom tempo.",
},
stone= {
	name= "Pedra",
	description= "Uma das poucas coisas que a guerra multiplicou.",
},
clay= {
	name= "Argila",
	description= "Gruda na bota, na pá e, com sorte, nela mesma.",
},
sand= {
	name= "Areia",
	description= "Para argamassa, vidro e filtros. O resto vai parar na comida.",
},
coal= {
	name= "Carvão",
	description= "Uma floresta que esperou muito para queimar.",
},
ash= {
	name= "Cinzas",
	description= "Soda, vidro e salitre começam na fogueira de ontem.",
},
resin= {
	name= "Resina",
	description= "O pinheiro fecha as feridas com ela. Serve também para barcos.",
},
string= {
	name= "Linha",
	description= "Para botões, velas e pele.",
},
rope= {
	name= "Corda",
	description= "Nunca é demais.",
},
trapie= {
	name= "Trapos",
	description= "Já foi camisa. Logo será atadura.",
},
rags2= {
	name= "Tecido",
	description= "Uma peça inteira, sem um furo. Dá pena cortar.",
},
bresent= {
	name= "Lona",
	description= "Fica em pé sozinha e não deixa a chuva passar.",
},
animal_skin= {
	name= "Pele crua",
	description= "Precisa ser curtida, e logo.",
},
boiled_skin= {
	name= "Pele fervida",
	description= "Dura como compensado, mas parou de feder.",
},
prepared_skin= {
	name= "Couro",
	description= "Botas, cintos, armaduras.",
},
bone= {
	name= "Osso",
	description= "Agulhas, cola, caldo.",
},
chitin= {
	name= "Quitina",
	description= "Placa de um inseto do tamanho de um bezerro. Mais leve que ferro e quase tão dura.",
},
wax= {
	name= "Cera",
	description= "Cheira a mel e a igreja. As abelhas foram contra.",
},
bee_queen_head= {
	name= "Cabeça de abelha-rainha",
	description= "Cinco olhos, e todos se lembram de você. Pagam bem por ela.",
},
scrap_metal= {
	name= "Sucata",
},
x_can= {
	name= "Lata vazia",
	description= "Bem lambida. Caneca, lamparina ou panela, conforme o caso.",
},
lead= {
	name= "Chumbo",
	description= "Metal mole para tempos duros.",
},
copper= {
	name= "Cobre",
	description= "Arrancado das paredes aos metros.",
},
iron= {
	name= "Ferro",
	description= "Pesado, honesto e, na forja, de cabeça quente.",
},
aluminium= {
	name= "Alumínio",
	description= "O metal dos aviões e das colheres de refeitório.",
},
steel= {
	name= "Aço",
	description= "Ferro que foi à escola.",
},
titan_ore= {
	name= "Minério de titânio",
	description= "Pedra preta e pesada. Fogo comum não a impressiona.",
},
titan= {
	name= "Titânio",
	description= "Ia para submarinos e, pela porta dos fundos, para pás de horta.",
},
gold= {
	name= "Ouro",
	description= "Não se come nem se afia, e ainda matam por ele.",
},
metal_plate= {
	name= "Chapa de ferro",
	description= "Telhado, porta ou peitoral. Troveja de qualquer jeito.",
},
armortile= {
	name= "Placa de blindagem",
	description= "Tem um amassado. Alguém ficou muito contente com isso.",
},
nail= {
	name= "Pregos",
	description= "Desentorte, e estão novos.",
},
screw= {
	name= "Parafusos",
	description= "Fazem falta um de cada vez.",
},
provoloka= {
	name= "Arame",
	description= "Segura o que sobrou.",
},
water_pipe= {
	name= "Cano de água",
	description= "Enferrujado por fora, inteiro por dentro. Como muita gente aqui.",
},
tape= {
	name= "Fita isolante",
	description= "É azul. Conserta tudo.",
},
sandpaper= {
	name= "Lixa",
	description= "Tira ferrugem, rebarbas e digitais.",
},
bone_glue= {
	name= "Cola de osso",
	description= "Agarra como a morte, e o cheiro é parecido.",
},
glue_tube= {
	name= "Tubo de cola",
	description= "Passe, espere quinze minutos, aperte bem. Areje o cômodo.",
},
rubber= {
	name= "Borracha",
	description= "Cortada de pneus que não têm para onde ir.",
},
rubber_part= {
	name= "Juntas",
	description= "Um tostão de borracha entre você e uma poça de óleo.",
},
electrodes= {
	name= "Eletrodos",
	description= "Guarde no seco e não olhe para o arco.",
},
glass= {
	name= "Vidro",
	description= "Cuidado com os dedos.",
},
brick= {
	name= "Tijolo",
	description= "A casa se foi, o tijolo está como novo.",
},
firebrick= {
	name= "Tijolo refratário",
	description= "Pálido, pesado e indiferente a mil e quinhentos graus.",
},
cement= {
	name= "Cimento",
	description= "Um saco que, sabe-se lá como, não molhou nem foi roubado.",
},
sulfur= {
	name= "Enxofre",
	description= "Amarelo, fedido, promissor.",
},
saltpeter= {
	name= "Salitre",
	description= "Os hortelãos também o procuravam.",
},
gunpowder= {
	name= "Pólvora",
	description= "Guarde no seco. Guarde longe do fogo. Guarde.",
},
plastic_explosives= {
	name= "Explosivo plástico",
	description= "Parece massa de vidraceiro. Não use nas janelas.",
},
oil= {
	name= "Óleo de máquina",
	description= "Tudo que range está pedindo isto.",
},
sulfuric_acid= {
	name= "Ácido sulfúrico",
	description= "Ácido na água, nunca o contrário. Foi o que ficou da escola.",
},
washing_powder= {
	name= "Sabão em pó",
	description= "Tira graxa, sangue e parte da radiação.",
},
tanning_solution= {
	name= "Banho de curtume",
	description= "Casca e soda. As mãos ficam marrons até a primavera.",
},
poison= {
	name= "Veneno",
	description= "Rotule o frasco. Depois rotule de novo.",
},
cartridge_d4= {
	name= "Cápsula",
	description= "Já disse o que tinha a dizer, mas pode ser convencida a repetir.",
},
capsule= {
	name= "Espoleta",
	description= "A menor parte de um tiro, e a mais difícil de achar.",
},
weapons_parts= {
	name= "Peças de arma",
},
gasmask_filter= {
	name= "Filtro de máscara",
	description= "Inspire. Muito bem. Foi o filtro.",
},
cable= {
	name= "Cabo",
	description= "Nada mais corre por ele.",
},
coil= {
	name= "Bobina",
	description= "Uma coisa pequena, sem a qual uma grande fica parada.",
},
electronic_part= {
	name= "Placa de circuito",
	description= "Verde, inteligente, morta.",
},
capacitor= {
	name= "Capacitor",
	description= "Grande como um pote de picles, e guarda rancor por semanas. Não toque nos dois polos.",
},
batteryaaa= {
	name= "Pilhas",
	description= "Lamba uma: ainda tem.",
},
accumulator= {
	name= "Bateria de carro",
	description= "Doze volts e doze quilos.",
},
accumulator_discharged= {
	name= "Bateria (sem carga)",
	description= "Boa, mas vazia. Pede um gerador, ou quatro horas de pedal.",
},
accumulator_broken= {
	name= "Bateria pifada",
	description= "As placas secaram. Ácido novo pode acordá-la; senão, é uma caixa de chumbo.",
},
nuclear_battery= {
	name= "Bateria nuclear",
	description= "Veio de um farol do Ártico. Sempre morna, o que deveria preocupar.",
},
electro_motor= {
	name= "Motor elétrico",
	description= "De máquina de lavar. Gire você mesmo, e ele devolve corrente.",
},
electro_motor_big= {
	name= "Motor elétrico grande",
	description= "Puxava um elevador por nove andares. Agora quem puxa é você.",
},
electro_engine= {
	name= "Motor de tração",
	description= "A força de um trólebus, sem os fios.",
},
bicycle_part= {
	name= "Peças de bicicleta",
	description= "Corrente, coroa e um rolamento com uma esfera a menos.",
},
moto_part= {
	name= "Peças de moto",
	description= "Servem em qualquer marca, com uma lima.",
},
auto_part= {
	name= "Peças de carro",
	description= "Eram três anos de fila. Agora ficam na beira da estrada.",
},
spark_plug= {
	name= "Vela de ignição",
	description= "Aqueça, raspe e xingue, nessa ordem.",
},
tire= {
	name= "Pneu",
	description= "Quase careca, mas segura o ar.",
},
small_engine= {
	name= "Motor pequeno",
	description= "Dois tempos, cinco cavalos, pega no décimo primeiro puxão.",
},
car_engine= {
	name= "Motor de carro",
	description= "Quatro cilindros e, num dia bom, todos eles.",
},
diesel_engine= {
	name= "Motor a diesel",
	description= "Mais de meia tonelada de ferro que rodaria com óleo de lamparina.",
},
gas= {
	name= "Gasolina",
	description= "Ninguém refina mais. Conta-se por mililitro.",
},
diesel= {
	name= "Diesel",
	description= "É o que os caminhões bebem. O cheiro nunca sai das mangas.",
},

-- Tools
can_opener= {
	name= "Abridor de latas",
	description= "A chave do melhor que a civilização deixou.",
},
flint_knife= {
	name= "Faca de sílex",
	description= "O modelo mais antigo do mercado.",
},
kitchen_knife= {
	name= "Faca de cozinha",
	description= "Tem saudade das cebolas.",
},
knife= {
	name= "Faca",
	description= "Corta pão, corda e discussão.",
},
knife2= {
	name= "Faca de caça",
	description= "Numerada, e já exigiu licença. Esfola um alce sem afiar.",
},
steel_knife= {
	name= "Faca de aço",
	description= "Forjada de mola de caminhão. Raspa os pelos do braço.",
},
titan_knife= {
	name= "Faca de titânio",
	description= "Não pesa, não enferruja, ficará de herança.",
},
flint_axe= {
	name= "Machado de sílex",
	description= "Pedra, pau e paciência.",
},
axe_rust= {
	name= "Machado enferrujado",
	description= "Mastiga mais do que corta. Há bom ferro sob a ferrugem.",
},
axe= {
	name= "Machado",
	description= "Para lenha, portas e primeiras impressões.",
},
steel_axe= {
	name= "Machado de aço",
	description= "Passa por uma bétula sem pedir licença.",
},
titan_axe= {
	name= "Machado de titânio",
	description= "A floresta acaba antes do fio.",
},
chainsaw= {
	name= "Motosserra",
	description= "A lenha do inverno numa manhã, e a região toda sabe onde você está.",
},
hacksaw= {
	name= "Serra de arco",
	description= "Todo cadeado é só questão de tempo.",
},
steel_hacksaw= {
	name= "Serra temperada",
	description= "Corta grades quase sem chiar.",
},
wood_shovel= {
	name= "Pá de madeira",
	description= "Melhor que as mãos, mas não por muito tempo.",
},
shovel= {
	name= "Pá",
	description= "Cava hortas e covas do mesmo jeito.",
},
steel_shovel= {
	name= "Pá de aço",
	description= "Corta raízes e chão congelado sem entortar.",
},
pickaxe= {
	name= "Picareta",
	description= "Nas montanhas há carvão para quem tiver coluna.",
},
breakage= {
	name= "Pé de cabra",
	description= "Uma chave para todas as portas da União.",
},
titan_breakage= {
	name= "Pé de cabra de titânio",
	description= "Metade do peso, e quem entorta é sempre a porta.",
},
explosive_pack= {
	name= "Carga explosiva",
	description= "Papelão, pólvora e pavio curto. Para pedreiras e pescadores impacientes.",
},
stone_hammer= {
	name= "Martelo de pedra",
	description= "Acerta o prego tanto quanto o dedo.",
},
hammer= {
	name= "Martelo",
	description= "Com boa vontade, tudo é prego.",
},
instruments_kit= {
	name= "Kit de ferramentas",
	description= "Todas as chaves, menos a que você precisa.",
},
tools_kit= {
	name= "Kit universal",
	description= "Faca, serra, alavanca, sovela e chaves, cada uma em sua alça.",
},
titan_tools_kit= {
	name= "Kit de titânio",
	description= "Feito para uma estação espacial. Tem até machado e pá, para um pouso ruim.",
},
rail_anvil= {
	name= "Bigorna improvisada",
	description= "Sucata sobre um toco. Desafina, mas aguenta.",
},
anvil= {
	name= "Bigorna",
	description= "Trinta e poucos quilos de calma.",
},
bone_needle= {
	name= "Agulha de osso",
	description= "Grossa, rombuda e há quarenta mil anos em serviço.",
},
sewing= {
	name= "Agulha e dedal",
	description= "Remenda calças e gente.",
},
instruments_kit2= {
	name= "Kit de costura",
	description= "Uma lata de biscoitos. Como sempre, sem biscoitos.",
},
tin_pot= {
	name= "Panela de lata",
	description= "Cabe uma porção, e em vinte está furada.",
},
clay_pot= {
	name= "Panela de barro",
	description= "Torta, mas o mingau não liga.",
},
pan= {
	name= "Panela",
	description= "Esmaltada, com uma papoula do lado. Presente de casamento de alguém.",
},
cauldron= {
	name= "Caldeirão",
	description= "Ferro fundido. Seus netos vão cozinhar nele, se houver netos.",
},
chem_set= {
	name= "Kit químico caseiro",
	description= "Potes, mangueira e uma lata que faz de fogareiro. Fique de costas para o vento.",
},
instruments_kit3= {
	name= "Kit de químico",
	description= "Frascos graduados de verdade. Agora você sabe quanto explodiu.",
},
ember= {
	name= "Brasa",
	description= "Custou duas bolhas. Acende uma fogueira, se você correr.",
},
tinder_box= {
	name= "Pederneira",
	description= "Dez faíscas, um fogo, cinco palavrões.",
},
fire_matches= {
	name= "Fósforos",
	description= "Conte-os.",
},
lighter= {
	name= "Isqueiro",
	description= "Um polegar, uma chama.",
},
lighter2_fuel= {
	name= "Isqueiro a gasolina",
	description= "Um clique, e há fogo. Um pequeno milagre movido a gasolina.",
},
primus= {
	name= "Fogareiro",
	description= "Uma cozinha que cabe na mochila. Bombeie, desentupa, afaste as sobrancelhas.",
},
primus_off= {
	name= "Fogareiro (vazio)",
	description= "Um litro de gasolina, e ele volta a chiar.",
},
blowtorch= {
	name= "Maçarico",
	description= "Ruge, cospe azul e derrete quase tudo.",
},
welder= {
	name= "Máquina de solda",
	description= "Une o que não nasceu para se unir. Uma bateria dá vinte e cinco soldas.",
},
pedal_generator= {
	name= "Gerador a pedal",
	description= "Troca mingau por eletricidade, a um câmbio ruim.",
},
generator_fuel= {
	name= "Gerador",
	description= "Chacoalha, fede e dá duzentos e vinte volts da vida antiga.",
},
generator= {
	name= "Gerador (vazio)",
	description= "Pede cinco litros de gasolina e um pouco de óleo.",
},
motor_pump= {
	name= "Motobomba",
	description= "Puxa um pântano por um lado e serve água potável pelo outro.",
},
fishing_rod1= {
	name= "Vara de aveleira",
	description= "Um galho, uma linha e um espinho. Os peixes também já não são os mesmos.",
},
fishing_rod2= {
	name= "Vara de pescar",
	description= "Serve sobretudo para sentar à beira da água.",
},
fishing_rod3= {
	name= "Vara com molinete",
	description= "Lança até o meio do rio, onde moram os que têm dentes.",
},
whetstone= {
	name= "Pedra de amolar",
	description= "Cuspa nela e vá com calma. Devolve um pouco de vida a facas e machados.",
},
repair_kit_weapon= {
	name= "Kit de armeiro",
	description= "Molas, pinos e almotolia. Dá para uma arma.",
},
repair_kit_transport= {
	name= "Kit de mecânico",
	description= "Tudo o que costuma quebrar, numa caixa. Dá para um veículo.",
},
sleeping_bag= {
	name= "Saco de dormir",
	description= "Acolchoado, e ainda cheira a roda de violão.",
},
tent= {
	name= "Barraca",
	description= "Um teto que se carrega. Não toque na lona quando chover.",
},

-- Lights
torch= {
	name= "Tocha",
	description= "Queima uma noite. Fumega uma semana.",
},
candle= {
	name= "Vela",
	description= "Ilumina um mundo mais ou menos do tamanho de uma mesa.",
},
oil_lamp= {
	name= "Lampião",
	description= "Queima tudo que cheire a combustível e não liga para o vento.",
},
oil_lamp_off= {
	name= "Lampião (vazio)",
	description= "Quer um copo de combustível e um pavio novo.",
},
flashlight= {
	name= "Lanterna descartável",
	description= "A pilha é lacrada. Quando morre, leva o resto.",
},
flashlight1= {
	name= "Lanterna de dínamo",
	description= "Não precisa de pilha, só de pulso. Zumbe como besouro.",
},
flashlight2= {
	name= "Lanterna de bolso",
	description= "Feita para ler debaixo do cobertor.",
},
flashlight3= {
	name= "Lanterna Zariá",
	description= "Se apagar, bata no joelho.",
},
flashlight4= {
	name= "Lanterna de mineiro",
	description= "Ilumina onde você olha e deixa as mãos livres para os achados.",
},
flashlight5= {
	name= "Lanterna militar",
	description= "Resiste a água, frio e sargento.",
},
flashlight6= {
	name= "Holofote",
	description= "Funciona com bateria de carro. Porão nenhum tem segredos para ele.",
},
flashlight7= {
	name= "Lâmpada de laboratório",
	description= "Luz fria e uniforme, que mostra o que você preferia não ver.",
},
flashlight_gold= {
	name= "Lanterna de ouro",
	description= "Dedicatória por cinquenta anos de serviço. As coisas de valor parecem procurar o facho dela.",
},
haunted_lantern= {
	name= "Lampião assombrado",
	description= "Alguém mora nele. Gosta de ossos e sabe onde as coisas se escondem.",
},
ny_lamp= {
	name= "Lanterna de Ano-Novo",
	description= "À luz dela, toda ruína parece esperar visitas.",
},

-- Vehicles
cart= {
	name= "Carrinho de mão",
	description= "Uma roda, dois cabos, e folga para as costas.",
},
telega= {
	name= "Carroça",
	description= "Leva uma casa inteira. Adivinhe quem é o cavalo.",
},
bicycle= {
	name= "Bicicleta",
	description= "Silenciosa, não pede gasolina, e a campainha ainda toca.",
},
bicycle_cart= {
	name= "Bicicleta com reboque",
	description= "Na descida, o reboque tenta ultrapassar.",
},
raft= {
	name= "Jangada",
	description= "Toras, corda e esperança. O rio faz o resto.",
},
rowboat= {
	name= "Barco a remo",
	description= "Calafetado e quase seco por dentro. Leve uma lata para tirar a água.",
},
motorboat= {
	name= "Lancha",
	description= "Rio não tem buraco nem blitz.",
},
motocart= {
	name= "Carroça a motor",
	description= "Uma carroça que ganhou motor e nenhum freio.",
},
moto= {
	name= "Moto",
	description= "O orgulho da aldeia. Passa por onde uma vaca passou.",
},
chopper= {
	name= "Chopper",
	description= "Um motor de carro entre os joelhos. Ouve-se duas cidades antes.",
},
classic_mobile= {
	name= "Carro de quintal",
	description= "Nenhuma peça conhecia a outra. Mesmo assim, anda.",
},
vaz2101= {
	name= "VAZ-2101",
	description= "Alguém poupou nove anos para tê-lo. Não saia da estrada.",
},
uaz= {
	name= "UAZ",
	description= "Atola onde os outros nem chegam.",
},
gaz24= {
	name= "GAZ-24",
	description= "Um sofá sobre rodas, com um porta-malas onde dá para morar.",
},
uaz452= {
	name= "Furgão UAZ",
	description= "Forma e aerodinâmica de pão de forma. Leva quase uma tonelada a qualquer lugar.",
},
gaz24_black= {
	name= "Volga preto",
	description= "Cortinas, telefone e oito cilindros. Até os lobos dão passagem.",
},
electro_mobile= {
	name= "Carro elétrico",
	description= "Silencioso, e nunca precisa abastecer. Melhor não pensar no que há sob o banco.",
},
gaz66= {
	name= "GAZ-66",
	description= "Caminhão militar para o qual a estrada é mera sugestão.",
},
zil130= {
	name= "ZIL-130",
	description= "Cabine azul, nariz branco. Carregou o país inteiro e tem lugar para as suas coisas.",
},
kamaz= {
	name= "KamAZ",
	description= "Oito toneladas por vez. A mudança sai numa viagem.",
},
kraz255= {
	name= "KrAZ-255",
	description= "Seis rodas da altura do peito e cabine de madeira. Os pântanos abrem caminho.",
},
bav485= {
	name= "Anfíbio BAV",
	description= "Um caminhão que não para na margem.",
},
belaz= {
	name= "BelAZ",
	description= "Sobe-se ao volante de escada. Um litro por quilômetro, e quarenta toneladas atrás.",
},
bardak= {
	name= "Blindado BRDM",
	description= "Blindado, rápido, e sabe nadar. O mundo se vê por uma fresta.",
},
t72= {
	name= "T-72",
	description= "O canhão foi inutilizado, mas floresta já não é obstáculo.",
},
mi8= {
	name= "Mi-8",
	description= "De cima, o país parece quase inteiro.",
},
mi24= {
	name= "Mi-24",
	description= "O jeito mais rápido que existe de queimar diesel.",
},
bardak_parts= {
	name= "Peças de blindado",
	description= "Verdes, engraxadas e embrulhadas em papel do exército.",
},
t72_parts= {
	name= "Peças de tanque",
	description= "A menor delas pede dois para levantar.",
},
mi24_parts= {
	name= "Peças de helicóptero",
	description= "Cada uma tem sua caderneta. Não deve sobrar nenhuma no fim.",
},
rover= {
	name= "Jipe lunar",
	description= "O reserva que nunca voou. Lento, movido a sol, à vontade nas crateras.",
},
polar_atv= {
	name= "Veículo polar",
	description= "Roda em pneus enormes e macios e só acorda de verdade na neve.",
},
daredevil= {
	name= "Endiabrada",
	description= "Uma moto com caveira no farol. A caveira gosta de velocidade.",
},
vintage_car= {
	name= "Carro antigo",
	description= "Cromo, couro e estribos. Sobreviveu a duas guerras e a todos os donos.",
},
ny_oven_vehicle= {
	name= "Fogão andante",
	description= "Anda com palavra mágica e uma tora por quilômetro. Dá para cozinhar e dormir nele.",
},
hw_wings= {
	name= "Asas de morcego",
	description= "Prendem-se aos ombros e fazem o resto sozinhas. Viaje leve.",
},
magic_carpet= {
	name= "Tapete voador",
	description= "Passou trinta anos numa parede e não contou a ninguém.",
},
hw_ship= {
	name= "Navio voador",
	description= "A tripulação morreu há muito e ainda cumpre os turnos.",
},

-- Wrecks
broken_moto= {
	name= "Moto abandonada",
	description= "Está na vala, com a chave no contato. O piloto não foi longe a pé.",
},
broken_vaz2101= {
	name= "Jiguli abandonado",
	description= "No bagageiro, mudas que nunca chegaram ao sítio.",
},
broken_uaz= {
	name= "UAZ abandonado",
	description= "Uma bétula atravessou o capô. O chassi está bom.",
},
broken_gaz24= {
	name= "Volga abandonado",
	description= "O taxímetro ainda marca três rublos e quarenta.",
},
broken_uaz452= {
	name= "Furgão abandonado",
	description= "Cruz vermelha na lateral, e nada das macas.",
},
broken_gaz24_black= {
	name= "Volga preto abandonado",
	description= "Quem ia nele sabia onde era o abrigo. Atrasou-se.",
},
broken_gaz66= {
	name= "GAZ-66 abandonado",
	description= "Ficou para trás do comboio, e por isso sobrou algo dele.",
},
broken_zil130= {
	name= "ZIL abandonado",
	description= "Está escrito PÃO na lateral. Outros já conferiram.",
},
broken_kamaz= {
	name= "KamAZ abandonado",
	description= "A cabine está basculada: era só um minutinho.",
},
broken_kraz255= {
	name= "KrAZ abandonado",
	description= "Atolado até os eixos, e sem pressa.",
},
broken_bardak= {
	name= "Blindado abandonado",
	description= "Foi medir a radiação, e mediu.",
},
broken_t72= {
	name= "Tanque abandonado",
	description= "As escotilhas estão fechadas por dentro. Só com maçarico.",
},
broken_mi24= {
	name= "Helicóptero caído",
	description= "As pás pendem até o chão como galhos de salgueiro.",
},

-- Fires and buildings
fireplace= {
	name= "Fogueira",
	description= "Luz, calor e comida quente.",
},
a_oven= {
	name= "Fogão",
	description= "Aquece, cozinha, seca e fica calado.",
},
a_oven_on= {
	name= "Fogão aceso",
	description= "Três toras o mantêm quente por um dia e uma noite.",
},
forge= {
	name= "Forja",
	description= "Martelo, bigorna e paciência.",
},
forge_on= {
	name= "Forja acesa",
	description= "As brasas ficaram brancas. Malhe enquanto duram.",
},
forge_of_ignat= {
	name= "Forja do Ignat",
},
blast_furnace= {
	name= "Alto-forno",
	description= "Encha de sucata e carvão, e em um dia ele devolve aço.",
},
blast_furnace_work= {
	name= "Alto-forno, fundindo",
},
blast_furnace_done= {
	name= "Alto-forno, fundição pronta",
},
arc_furnace= {
	name= "Forno a arco",
	description= "Um raio domado num pote de tijolos. Só ele derrete titânio.",
},
hovel= {
	name= "Abrigo",
	description= "Varas e ramos de pinheiro. Segura o orvalho e a maioria das estrelas.",
},
pithouse= {
	name= "Toca",
	description= "Um buraco com teto. Seca, apertada e invisível da estrada.",
},
abandoned_house= {
	name= "Casa abandonada",
	description= "A folhinha parou em agosto. Metade do telhado ainda funciona.",
},
home_lvl1= {
	name= "Cabana",
	description= "Um teto, uma porta e uma janela para o lado de onde vem gente.",
},
wood_house= {
	name= "Casa de toras",
	description= "Quatro paredes e um fogão. Tira a vontade de partir.",
},
brick_house= {
	name= "Casa de tijolos",
	description= "Quem constrói assim pretende envelhecer.",
},
fallout_shelter= {
	name= "Abrigo nuclear",
	description= "Concreto, chumbo e filtros: aqui o contador Geiger se cala. Meio tarde, mas é seu.",
},
plank_bed= {
	name= "Catre",
	description= "Duro, mas meio metro acima do que rasteja.",
},
spring_bed= {
	name= "Cama de molas",
	description= "Afunda como rede e range como o lar.",
},
basement= {
	name= "Porão",
	description= "O frio guarda provisões melhor que qualquer cadeado.",
},
ice_house= {
	name= "Casa de gelo",
	description= "O inverno mora aqui o ano todo. A carne dura cinco vezes mais.",
},
well= {
	name= "Poço",
	description= "Água sua, perto. Ferva. Aldeias inteiras começaram com menos.",
},
water_purifier= {
	name= "Purificador de água",
	description= "Areia, carvão, pano. Pântano em cima, orvalho embaixo.",
},
water_purifier_off= {
	name= "Purificador (entupido)",
	description= "Agora só pinga. Hora de trocar o carvão e a areia.",
},
greenhouse= {
	name= "Estufa",
	description= "Atrás do vidro embaçado é sempre primavera.",
},
a_workbench= {
	name= "Bancada",
	description= "Morsa, serra e um prego para cada ferramenta. Nada mais se perde no capim.",
},
chem_reactor= {
	name= "Reator químico",
	description= "Faz gasolina de carvão e borracha de álcool. Olho no manômetro.",
},
wind_generator= {
	name= "Gerador eólico",
	description= "O vento é o único fornecedor que ainda entrega.",
},
isotope_generator= {
	name= "Gerador de isótopos",
	description= "Energia por trinta anos, sem ruído nem combustível. A neve derrete em volta.",
},
a_chemistry_station= {
	name= "Bancada de química",
	description= "Capela, destilador elétrico e um tampo corroído em forma de mapa-múndi.",
},
}
