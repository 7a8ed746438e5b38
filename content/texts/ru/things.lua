return {
-- Names of things whose worn, empty or filled kinds are named after them
-- Buildings and large things
pithouse= {
	name= "Землянка",
	description= "Яма с крышей. Сухо, тесно и совсем не видно с дороги.",
},
basement= {
	name= "Погреб",
	description= "Холод хранит припасы лучше любого замка.",
},
wood_house= {
	name= "Изба",
	description= "Четыре стены и печь. Отсюда уже не хочется уходить.",
},
well= {
	name= "Колодец",
	description= "Своя вода, чистая и близкая. Ради такого прежде ставили деревни.",
},
greenhouse= {
	name= "Теплица",
	description= "За мутным стеклом всегда май.",
},
blast_furnace= {
	name= "Домница",
	description= "Пожирает уголь и руду, возвращает железо.",
},
a_oven= {
	name= "Печь",
	description= "Греет, варит, сушит и молчит.",
},
forge= {
	name= "Кузница",
	description= "Молот, наковальня и терпение.",
},
forge_on= {
	name= "Горящий горн",
	description= "Угли побелели. Куйте, пока не остыли.",
},
forge_of_ignat= {
	name= "Горн Игната",
},
blast_furnace_work= {
	name= "Домница плавит",
},
blast_furnace_done= {
	name= "Домница, плавка окончена",
},
home_lvl1= {
	name= "Хижина",
	description= "Крыша, дверь и окно на ту сторону, откуда приходят.",
},
water_purifier= {
	name= "Очиститель воды",
	description= "Песок, уголь, тряпка. Сверху болото, снизу роса.",
},
a_chemistry_station= {
	name= "Химический стол",
},
ny_oven_vehicle= {
	name= "Самоходная печь",
},

-- Weapons
knife2= {
	name= "Охотничий нож",
},
welder= {
	name= "Сварочный аппарат",
},

-- Vehicles
bicycle= {
	name= "Велосипед",
},
bicycle_cart= {
	name= "Велотележка",
},
motocart= {
	name= "Мототележка",
},
moto= {
	name= "Мотоцикл",
},
chopper= {
	name= "Чоппер",
},
electro_mobile= {
	name= "Электромобиль",
},
classic_mobile= {
	name= "Машина из гаража",
},
vaz2101= {
	name= "ВАЗ-2101",
},
gaz24= {
	name= "ГАЗ-24",
},
gaz24_black= {
	name= "Чёрная «Волга»",
},
uaz= {
	name= "УАЗ",
},
uaz452= {
	name= "«Буханка»",
},
gaz66= {
	name= "ГАЗ-66",
},
zil130= {
	name= "ЗИЛ-130",
},
kamaz= {
	name= "КамАЗ",
},
kraz255= {
	name= "КрАЗ-255",
},
belaz= {
	name= "БелАЗ",
},
rover= {
	name= "Луноход",
},
magic_carpet= {
	name= "Ковёр-самолёт",
},
hw_ship= {
	name= "Летучий корабль",
},
broken_moto= {
	name= "Брошенный мотоцикл",
},
broken_uaz= {
	name= "Брошенный УАЗ",
},
broken_zil130= {
	name= "Брошенный ЗИЛ",
},
broken_gaz24= {
	name= "Брошенная «Волга»",
},
broken_vaz2101= {
	name= "Брошенная «копейка»",
},
broken_uaz452= {
	name= "Брошенная «Буханка»",
},
broken_gaz66= {
	name= "Брошенный ГАЗ-66",
},
broken_kamaz= {
	name= "Брошенный КамАЗ",
},
broken_kraz255= {
	name= "Брошенный КрАЗ",
},

-- Lights and tools
flashlight1= {
	name= "Фонарик-жучок",
},
flashlight2= {
	name= "Карманный фонарь",
},
flashlight3= {
	name= "Фонарь «Заря»",
},
flashlight4= {
	name= "Шахтёрский фонарь",
},
flashlight5= {
	name= "Армейский фонарь",
},
flashlight6= {
	name= "Прожектор",
},
flashlight7= {
	name= "Лабораторный фонарь",
},
haunted_lantern= {
	name= "Проклятый фонарь",
},
ny_lamp= {
	name= "Новогодний фонарь",
},
nvd= {
	name= "Прибор ночного видения",
},
fishing_rod3= {
	name= "Спиннинг",
},
hacksaw= {
	name= "Ножовка",
},
instruments_kit3= {
	name= "Набор химика",
},
lighter2_fuel= {
	name= "Зажигалка",
	description= "Щёлк, и у вас есть огонь. Маленькое чудо, заправляется бензином.",
},
blowtorch= {
	name= "Паяльная лампа",
	description= "Гудит, плюётся синим и плавит почти всё.",
},
coil= {
	name= "Катушка",
	description= "Медная, тяжёлая, ещё пригодится.",
},
water_pipe= {
	name= "Водопроводная труба",
	description= "Ржавая снаружи, крепкая внутри. Как и многие здесь.",
},
weapons_parts= {
	name= "Оружейные детали",
},
scrap_metal= {
	name= "Металлолом",
},
gas= {
	name= "Бензин",
},
diesel= {
	name= "Солярка",
},

-- Helpers, papers and guests of the holidays
monopolistSanta= "Дед-монополист",
caveSanta= "Пещерный дед",
bearSanta= "Дед-медведь",
cyberSanta= "Кибердед",
}
