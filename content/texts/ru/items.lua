return {
-- What the card of an item says of it
itemCard= {
	state= "Состояние",
	quantity= "Количество",
	weight= "Вес",
	armor= "Броня",
	damage= "Урон",
	ammo= "Патроны",
	speed= "Скорость",
	workload= "Несёт",
	drink= "Выпить",
},

-- What can be eaten
bread= {
	name= "Хлеб",
	description= "Вчерашний, зато настоящий. Пахнет временем, когда были пекарни.",
},
crumbs= {
	name= "Крошки",
	description= "Чужой ужин, вернее, что от него осталось.",
},
cheese= {
	name= "Сыр",
	description= "Твёрдый, как подмётка, и такой же вечный.",
},
egg= {
	name= "Яйцо",
	description= "Сначала потряси у уха.",
},
cranberry= {
	name= "Клюква",
	description= "Кислая, мёртвого поднимет. Помогает от простуды.",
},
mushroom= {
	name= "Гриб",
	description= "Скорее всего, съедобный.",
},
stewed_meat= {
	name= "Тушёнка",
	description= "Говядина, высший сорт, сорок лет. Что ей сделается.",
},
porridge_can= {
	name= "Каша в банке",
	description= "Перловка с воспоминанием о мясе.",
},
beef_can= {
	name= "Говядина в банке",
	description= "Корова на этикетке всё ещё улыбается.",
},
condensed_milk= {
	name= "Сгущёнка",
	description= "Две дырки в крышке, и тебе снова семь лет.",
},
jam= {
	name= "Варенье",
	description= "Подписано рукой чьей-то бабушки.",
},
marinated_vegetable= {
	name= "Соленья",
	description= "Рассол ценится не меньше огурцов.",
},
honey= {
	name= "Мёд",
	description= "Не портится никогда. Трудно только добыть.",
},
chocolate= {
	name= "Шоколад",
	description= "Побелел от старости, но лучше ничего не купишь.",
},
sweets= {
	name= "Конфеты",
	description= "Фантики шуршат, как до войны.",
},
pryanik= {
	name= "Пряник",
	description= "Можно съесть, а можно забивать гвозди.",
},
sausage= {
	name= "Колбаса",
	description= "Не спрашивай, кто это был.",
},
salo= {
	name= "Сало",
	description= "Полдня ходьбы в одном ломте.",
},
salted_meat= {
	name= "Солонина",
	description= "Хранится месяцами, пить хочется часами.",
},
salted_fish= {
	name= "Солёная рыба",
	description= "Хороша, когда есть чем запить.",
},
shashlik= {
	name= "Шашлык",
	description= "На запах сбегутся все в округе. Вообще все.",
},
rat_meat= {
	name= "Крысятина",
	description= "Мало, жёстко, зато много бегает.",
},
tough_meat= {
	name= "Жёсткое мясо",
	description= "Варить долго. Потом ещё столько же.",
},
infected_meat= {
	name= "Заражённое мясо",
	description= "Слегка светится. Это намёк.",
},
buckwheat= {
	name= "Гречка",
	description= "Главная валюта любой осады.",
},
rice= {
	name= "Рис",
	description= "По зёрнышку за каждый прожитый день.",
},
pasta= {
	name= "Макароны",
	description= "Без кипятка не размякнут.",
},
flour= {
	name= "Мука",
	description= "Жучков можно отсеять, а можно и нет.",
},
sugar= {
	name= "Сахар",
	description= "К чаю, в варенье, в самогон.",
},
salt= {
	name= "Соль",
	description= "Без неё мясо лежит день, с ней всю зиму.",
},

-- What can be drunk
bottled_water= {
	name= "Чистая вода",
	description= "Прозрачная, безвкусная, бесценная.",
},
milk= {
	name= "Молоко",
	description= "Пить сегодня.",
},
kompot= {
	name= "Компот",
	description= "На дне сухофрукты, сверху детство.",
},
pepsicola= {
	name= "Кола",
	description= "Тёплая, выдохлась и всё равно прекрасна.",
},
tea= {
	name= "Чай",
	description= "Сначала чай, потом неприятности.",
},
coffee= {
	name= "Кофе",
	description= "Наполовину цикорий. Вторая половина действует.",
},
energy_drink= {
	name= "Энергетик",
	description= "По вкусу батарейка, по действию тоже.",
},
vodka= {
	name= "Водка",
	description= "Для ран, для компании, для обмена.",
},
wine= {
	name= "Вино",
	description= "Хороший год. Бывали и хорошие.",
},

-- What heals, and what the treatments of illnesses ask for
bint= {
	name= "Бинт",
	description= "Чистая ткань, тугая повязка. Половина всей медицины.",
},
alcohol= {
	name= "Спирт",
	description= "Обеззараживает всё, включая людей.",
},
soap= {
	name= "Мыло",
	description= "Мой руки. Спасло больше жизней, чем бинты.",
},
medicine6= {
	name= "Обезболивающее",
	description= "Рана остаётся. Просто больше с тобой не разговаривает.",
},
penicillin= {
	name= "Пенициллин",
	description= "Плесень против смерти.",
},
activated_carbon= {
	name= "Активированный уголь",
	description= "Чёрный, сухой и на стороне твоего желудка.",
},
medicine7= {
	name= "Противомикробные капли",
	description= "Горькие. Значит, действуют.",
},
antirad= {
	name= "Антирад",
	description= "Рентгены уходят, головная боль остаётся.",
},
medicine_kit= {
	name= "Аптечка",
	description= "Красный крест, который ещё держит слово.",
},
super_medicine= {
	name= "Набор хирурга",
	description= "Всё, что взял бы с собой хирург. Кроме хирурга.",
},
sigaretes= {
	name= "Сигареты",
	description= "Одну себе, одну для разговора.",
},
belomor= {
	name= "Беломор",
	description= "Отгоняет и комаров, и начальство.",
},
cigar= {
	name= "Сигара",
	description= "На тот день, когда всё получится.",
},

-- Materials and parts
wood= {
	name= "Древесина",
	description= "Тепло, стены и половина инструментов.",
},
string= {
	name= "Нитки",
	description= "Для пуговиц, парусов и кожи.",
},
rope= {
	name= "Верёвка",
	description= "Лишней не бывает.",
},
rags2= {
	name= "Тряпьё",
	description= "Когда-то рубашка, скоро бинт.",
},
nail= {
	name= "Гвозди",
	description= "Выпрямил, и как новые.",
},
screw= {
	name= "Болты",
	description= "Пригождаются по одному.",
},
provoloka= {
	name= "Проволока",
	description= "Держит вместе то, что осталось.",
},
iron= {
	name= "Железо",
	description= "Тяжёлое, честное, в горне вспыльчивое.",
},
steel= {
	name= "Сталь",
	description= "Железо, которое пошло в школу.",
},
copper= {
	name= "Медь",
	description= "Вытянута из стен метрами.",
},
lead= {
	name= "Свинец",
	description= "Мягкий металл для жёстких времён.",
},
coal= {
	name= "Уголь",
	description= "Лес, который долго ждал, чтобы сгореть.",
},
sulfur= {
	name= "Сера",
	description= "Жёлтая, вонючая, многообещающая.",
},
saltpeter= {
	name= "Селитра",
	description= "Раньше её любили и огородники.",
},
gunpowder= {
	name= "Порох",
	description= "Береги от воды. От огня. И от соседей.",
},
glass= {
	name= "Стекло",
	description= "Береги пальцы.",
},
cable= {
	name= "Кабель",
	description= "По нему давно ничего не течёт.",
},
tape= {
	name= "Изолента",
	description= "Синяя. Чинит всё.",
},
rubber= {
	name= "Резина",
	description= "Срезана с шин, которым больше некуда ехать.",
},
electronic_part= {
	name= "Плата",
	description= "Зелёная, умная, мёртвая.",
},
batteryaaa= {
	name= "Батарейки",
	description= "Лизни: ещё жива.",
},
accumulator= {
	name= "Аккумулятор",
	description= "Двенадцать вольт и двенадцать кило.",
},
animal_skin= {
	name= "Шкура",
	description= "Выделывать надо сейчас, завтра поздно.",
},
prepared_skin= {
	name= "Выделанная кожа",
	description= "Сапоги, ремни, доспехи.",
},
bone= {
	name= "Кость",
	description= "Иглы, клей, бульон.",
},
gasmask_filter= {
	name= "Фильтр противогаза",
	description= "Вдохни. Хорошо. Это был фильтр.",
},

-- Tools, the better one of a kind with the higher priority
knife= {
	name= "Нож",
	description= "Режет хлеб, верёвку и споры.",
},
kitchen_knife= {
	name= "Кухонный нож",
	description= "Скучает по луку.",
},
flint_knife= {
	name= "Кремнёвый нож",
	description= "Самая старая модель на рынке.",
},
flint_axe= {
	name= "Кремнёвый топор",
	description= "Камень, палка и терпение.",
},
axe= {
	name= "Топор",
	description= "Для дров, дверей и первого впечатления.",
},
steel_axe= {
	name= "Стальной топор",
	description= "Проходит берёзу, будто спрашивает дорогу.",
},
shovel= {
	name= "Лопата",
	description= "Ей всё равно, грядка или могила.",
},
hammer= {
	name= "Молоток",
	description= "Если постараться, всё гвоздь.",
},
tools_kit= {
	name= "Набор инструментов",
	description= "Все ключи, кроме нужного.",
},
sewing= {
	name= "Игла с напёрстком",
	description= "Чинит штаны и людей.",
},
tinder_box= {
	name= "Огниво",
	description= "Десять искр, один костёр, пять проклятий.",
},
fire_matches= {
	name= "Спички",
	description= "Считай их.",
},
lighter= {
	name= "Зажигалка",
	description= "Одно движение пальца.",
},
fishing_rod2= {
	name= "Удочка",
	description= "В основном чтобы посидеть у воды.",
},

-- What is worn
tattered_clothes= {
	name= "Лохмотья",
	description= "Дыр больше, чем ткани, зато дыры свои.",
},
handmade_clothes= {
	name= "Самодельная одежда",
	description= "Швы кривые, но держат.",
},
ordinary_clothes= {
	name= "Обычная одежда",
	description= "Из времён, когда это был дресс-код.",
},
leather_armor= {
	name= "Кожаная броня",
	description= "Скрипит, зато зубы не берут.",
},
military_clothes= {
	name= "Военная форма",
	description= "Армии нет, карманы остались.",
},
iron_armor= {
	name= "Железная броня",
	description= "Сделана из ванны и упрямства.",
},
hazmat_suit= {
	name= "Костюм химзащиты",
	description= "Жарко, шумно, жёлто, но оно того стоит.",
},
handmade_respirator= {
	name= "Самодельный респиратор",
	description= "Лучше, чем рукав.",
},
respirator= {
	name= "Респиратор",
	description= "Для маляров, шахтёров, а теперь для всех.",
},
bag1= {
	name= "Ранец",
	description= "Когда-то школьный. Домашнее задание ещё внутри.",
},
bag3= {
	name= "Походный рюкзак",
	description= "Вмещает целую жизнь, если аккуратно сложить.",
},
torch= {
	name= "Факел",
	description= "Горит ночь, коптит неделю.",
},

-- Vehicles
raft= {
	name= "Плот",
	description= "Брёвна, верёвка и надежда. Остальное сделает река.",
},

-- Weapons and what they fire
pm_broken= {
	name= "Сломанный Макаров",
	description= "Затвор клинит, пружины нет. Оружейник разберётся.",
},
tt_ammo= {
	name= "Пистолетные патроны",
	description= "Считай их до, а не после.",
},
shotgun_ammo= {
	name= "Ружейные патроны",
	description= "Картечь: один ответ на много вопросов.",
},
mosin_ammo= {
	name= "Винтовочные патроны",
	description= "Летят на километр. Глаза столько не видят.",
},
gunpowder_grenade= {
	name= "Пороховая граната",
	description= "Поджечь, бросить, быть в другом месте.",
},

-- What stands on the ground and is never carried
fireplace= {
	name= "Костёр",
	description= "Свет, тепло и всё варёное.",
},
bloody_traces= {
	name= "Кровавые следы",
	description= "Здесь кто-то лежал. Это был ты.",
},
}
