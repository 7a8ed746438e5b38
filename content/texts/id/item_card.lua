return {
-- What the card of an item says of it
itemCard= {
	state= "Kondisi",
	charge= "Daya",
	ripeness= "Kematangan",
	quantity= "Jumlah",
	weight= "Berat",
	armor= "Zirah",
	damage= "Daya rusak",
	ammo= "Amunisi",
	terrain= "Laju di luar jalan",
	impassable= "Tak bisa lewat",
	litresPer100= "<num> L per 100 km",
	perKm= "<num> per km",
	drink= "Minum",
	-- How long it lasts
	uses= "Sisa pakai",
	searches= "Sisa geledah",
	blows= "Sisa serangan",
	battles= "Sisa laga",
	sleeps= "Sisa malam",
	km= "Sisa kilometer",
	-- Refusals
	notDrop= "Kamu tak rela melepas ini.",
	notPickup= "Itu tak bisa dibawa.",
	nothingToWear= "Tak ada isi ransel yang cocok di sini.",
},
}
