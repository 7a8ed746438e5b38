return {
-- Words that are joined to the name of a thing to say what state it is in
nameWithin= "small",
withState= "<name> (<state>)",
withPart= "<name> <state>",
broken= "нужен ремонт",
damaged= "нужен ремонт",
empty= "пусто",
emptied= "пусто",
discharged= "нет заряда",
notFuel= "нет топлива",
starving= "голодает",
working= "за работой",
searching= "на поисках",
dual_pistols= "пара",
seedbag= "Семена: <name>",
grow= "растёт",
growDone= "урожай поспел",
fermentation= "бродит",
fermentation_done= "готово",
fermentation_description_work= "Внутри булькает и пахнет обещаниями. Не открывай раньше срока.",
fermentation_description_done= "Перебродило, отстоялось и ждёт кружку.",
brewAge= "Выдержка:",
build= {
	name= "Стройка",
	description= "Здесь будет то, что ты задумал. Пока только колышки и верёвка.",
},
crop= "Посадить",
cropOf= "Посадить: <name>",
xp_instant_text= "Сразу даёт <num> очков опыта.",
newYear= "С Новым годом!",
happyNewYear= "С наступающим!",
fire= "Огонь",
fuel= {
	name= "Топливо",
},
car= {
	name= "Машина",
},
crowbar= {
	name= "Лом",
},
glue= {
	name= "Клей",
},
shell= {
	name= "Гильза",
},
skeleton= {
	name= "Скелет",
},
raw_meat= {
	name= "Сырое мясо",
},
firearm= {
	name= "Огнестрельное оружие",
},
}
