return {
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
torch= {
	name= "Факел",
	description= "Горит ночь, коптит неделю.",
},

-- Vehicles
raft= {
	name= "Плот",
	description= "Брёвна, верёвка и надежда. Остальное сделает река.",
},

-- What stands on the ground and is never carried
fireplace= {
	name= "Костёр",
	description= "Свет, тепло и всё варёное.",
},
}
