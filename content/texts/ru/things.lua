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

-- Masks and clothing
gas_mask= {
	name= "Противогаз",
},
gasmask1= {
	name= "Противогаз ГП-5",
},
gasmask_mm= {
	name= "Противогаз ММ-1",
},
gasmask2= {
	name= "Противогаз ГП-7",
},
gasmask3= {
	name= "Противогаз ПМГ",
},
gasmask4= {
	name= "Противогаз ПМК",
},
gasmask_iron= {
	name= "Железный противогаз",
},
gasmask_oil= {
	name= "Противогаз нефтяника",
},
gasmask_sova= {
	name= "Противогаз «Сова»",
},
gasmask_electric= {
	name= "Электромаска",
},
plague_mask= {
	name= "Маска чумного доктора",
},
tank_armor= {
	name= "Броня танкиста",
},
hunter_armor= {
	name= "Доспех охотника",
},
helsing= {
	name= "Арбалет Хельсинга",
},
hunter_chain= {
	name= "Цепь охотника",
},
polar_armor= {
	name= "Полярная броня",
},
tactical_armor= {
	name= "Тактическая броня",
},
demon_armor= {
	name= "Доспех демона",
},
invisibility_cloak= {
	name= "Плащ-невидимка",
},
frost_armor= {
	name= "Морозная броня",
},
arctic_armor= {
	name= "Арктическая броня",
},

-- Weapons
pm= {
	name= "ПМ",
},
nagant= {
	name= "Наган",
},
tt= {
	name= "ТТ",
},
aps= {
	name= "АПС",
},
mauser= {
	name= "Маузер",
},
armorpiercer= {
	name= "Бронебойщик",
},
mosin= {
	name= "Винтовка Мосина",
},
rpk74= {
	name= "РПК-74",
},
svd= {
	name= "СВД",
},
pk= {
	name= "ПК",
},
svt= {
	name= "СВТ",
},
pps= {
	name= "ППС",
},
ppsh= {
	name= "ППШ",
},
aks74u= {
	name= "АКС-74У",
},
ak74_single= {
	name= "АК-74",
},
dp= {
	name= "ДП",
},
izh= {
	name= "Ружьё ИЖ",
},
toz= {
	name= "Ружьё ТОЗ",
},
gshg= {
	name= "ГШГ",
},
knife2= {
	name= "Охотничий нож",
},
berdish= {
	name= "Бердыш",
},
crossbow= {
	name= "Арбалет",
},
crossbow2= {
	name= "Охотничий арбалет",
},
crossbow3= {
	name= "Боевой арбалет",
},
crossbow_ammo= {
	name= "Болт",
},
flamethrower= {
	name= "Огнемёт",
},
biothrower= {
	name= "Биомёт",
},
welder= {
	name= "Сварочный аппарат",
},
polar_axe= {
	name= "Полярный топор",
},
icicle_thrower= {
	name= "Сосулемёт",
},
execution_sword= {
	name= "Меч палача",
},
electrogun= {
	name= "Электроружьё",
},
hell_shotgun= {
	name= "Адский дробовик",
},
deadman_hand= {
	name= "Рука мертвеца",
},
forest_staff= {
	name= "Лесной посох",
},
frosthorn= {
	name= "Морозный рог",
},
frost_thrower= {
	name= "Морозомёт",
},
frost_launcher= {
	name= "Ледяной гранатомёт",
},
frost_staff= {
	name= "Морозный посох",
},
frost_fist= {
	name= "Ледяной кулак",
},
emba_crossbow= {
	name= "Арбалет «Эмба»",
},
emba_minigun= {
	name= "Пулемёт «Эмба»",
},
emba_scalpel= {
	name= "Скальпель «Эмба»",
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
cyberglove= {
	name= "Киберперчатка",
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
herb_box= {
	name= "Короб травника",
},
monstrous_bag= {
	name= "Чудовищный мешок",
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
pump_dumb= {
	name= "Тыквоголовый",
},
monopolist_elf= {
	name= "Эльф-монополист",
},
emba_robot= {
	name= "Робот «Эмба»",
},
human_skeleton= {
	name= "Человеческий скелет",
},
listOfPatiences= {
	name= "Список пациентов",
},
doctor_diary= {
	name= "Диктофон врача",
},
shashkovs_letter= {
	name= "Письмо Шашковых",
},
monopolistSanta= "Дед-монополист",
caveSanta= "Пещерный дед",
bearSanta= "Дед-медведь",
cyberSanta= "Кибердед",
}
