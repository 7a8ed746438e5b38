return {
-- What the card of an item says of it
itemCard= {
	state= "Condition",
	charge= "Charge",
	ripeness= "Readiness",
	quantity= "Quantity",
	weight= "Weight",
	armor= "Armour",
	damage= "Damage",
	ammo= "Ammunition",
	terrain= "Off-road speed",
	impassable= "Can't cross",
	litresPer100= "<num> L per 100 km",
	perKm= "<num> per km",
	drink= "Drink",
	-- How long it lasts
	uses= "Uses left",
	searches= "Searches left",
	blows= "Attacks left",
	battles= "Battles left",
	sleeps= "Nights left",
	km= "Kilometres left",
	-- Refusals
	notDrop= "You won't part with this.",
	notPickup= "That can't be carried away.",
	nothingToWear= "Nothing in the pack goes here.",
},
}
