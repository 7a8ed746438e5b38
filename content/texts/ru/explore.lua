return {
-- The map, places and what one does there
markers= "Метки",
towns= "Города",
marker_selection= "Поставить метку",
remove_marker= "Убрать одну",
marker_del_30sec= "Выбери, какую метку убрать. У тебя полминуты.",
remove_all_markers= "Убрать все метки",
remove_all_markers_sure= "Стереть с карты все твои метки?",
think_for_two= "Здесь что-то есть",
interestingPlaces= "Места на заметке",
comeIn= "Войти",
startQuest= "Начать",
forFree= "Даром",

-- Searching
search= "Обыскать",
canfind2= "Здесь можно найти",
canmeet= "Можно встретить",
nothingToFind= "Здесь ничего нет",
searchBuildings= "Ищи в домах",
lockedGate= "Заперто",
flashlight_selection= "Чем светить?",
enemies= {
	noFind= "Зверя не видно",
	choise_attack= [[Напасть или обойти стороной?
Впереди:]],
},

-- Gathering and fishing
gatherIce= "Колоть лёд",
fishing= "Рыбачить",
fishing_fail= "Не клюёт",
fishingText= "Поплавок стоит. Тишина такая, что слышно, как ржавеет буксир.",
fishingBaitAdvice= "На что ловить будем?",
fishingRodAdvice= "Чем ловить будем?",
fishingNoBait= "Наживки нет. Замеси тесто из муки или накопай червей: как это сделать, сказано в рецептах.",
fishingNoRod= "Удочки нет. Её делают из древесины и верёвки: загляни в рецепты.",
upTo= "до",
fishes= "шт.",
opener= "Инструмент",
havenot= "нет",
notLoc= {
	fire= "Здесь костёр не развести.",
	build= "Здесь строить нельзя.",
	fish= "Рыбы здесь не водится.",
},

-- The code on the door
code= "Код",
guess= "Проверить",
availableSymbols= "Клавиши",
correctSymbol= "на своём месте",
wrongPositionSymbol= "есть, но не здесь",
needFullCode= "Код введён не до конца.",

-- Chance meetings and barter
recomendedLevel= "Желателен уровень",
selectOneOption= "Выбери одно",
warning_not_suitable_item= "Ничего подходящего у тебя нет",
chooseWeapon= "Чем отбиваться?",
barterText= "Отдать: <item1>. Получить: <item2>.",
inInventory= "В рюкзаке",
cutscene1= {
	button6= "К бою!",
},

-- Words for actions
events= {
	need= "Нужно",
	give= "Даст",
	buff= "Влияние",
	pcs= "шт.",
	chop= "Рубить дрова",
	getWater= "Набрать воды",
	collect= "Собрать",
	hunt= "Охота",
	fishing= "Рыбалка",
	talk= "Поговорить",
	read= "Прочесть",
	look= "Смотреть",
	open= "Открыть",
	loot= "Обшарить",
	eat= "Съесть",
	cook= "Приготовить",
	repair= "Починить",
	create= "Сделать",
	buy= "Купить",
	feed= "Покормить",
	event= "Событие",
	item= "предмет",
	crop= "Посадить",
},
}
