return {
-- What the card of an item says of it
itemCard= {
	state= "Состояние",
	charge= "Заряд",
	ripeness= "Готовность",
	quantity= "Количество",
	weight= "Вес",
	armor= "Броня",
	damage= "Урон",
	ammo= "Патроны",
	terrain= "Скорость по местности",
	impassable= "Не пройдёт",
	litresPer100= "<num> л на 100 км",
	perKm= "<num> на км",
	drink= "Выпить",
	-- How long it lasts
	uses= "Осталось применений",
	searches= "Осталось обысков",
	blows= "Осталось атак",
	battles= "Осталось боёв",
	sleeps= "Осталось ночёвок",
	km= "Осталось километров",
	-- Refusals
	notDrop= "С этим ты не расстанешься.",
	notPickup= "Это с собой не унести.",
	nothingToWear= "В рюкзаке нет ничего подходящего.",
},
}
