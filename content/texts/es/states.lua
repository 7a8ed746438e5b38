return {
-- Words that are joined to the name of a thing to say what state it is in
nameWithin= "small",
withState= "<name> (<state>)",
withPart= "<name> <state>",
broken= "inservible",
damaged= "con daños",
empty= "sin carga",
emptied= "vacía",
discharged= "sin carga",
notFuel= "sin combustible",
starving= "con hambre",
working= "en marcha",
searching= "buscando",
dual_pistols= "par",
seedbag= "Semillas (<name>)",
grow= "creciendo",
growDone= "a punto",
fermentation= "fermentando",
fermentation_done= "ya está",
fermentation_description_work= "Borbotea y huele a promesas. No lo abras antes de tiempo.",
fermentation_description_done= "Ha fermentado, ha reposado y espera una taza.",
brewAge= "Crianza:",
build= {
	name= "Obra",
	description= "Aquí se alzará lo que tienes en mente. Por ahora hay estacas y cordel.",
},
crop= "Plantar",
cropOf= "Plantar: <name>",
xp_instant_text= "Da <num> de experiencia al instante.",
newYear= "¡Feliz Año Nuevo!",
happyNewYear= "¡Feliz Navidad!",
fire= "Fuego",
fuel= {
	name= "Combustible",
},
car= {
	name= "Coche",
},
crowbar= {
	name= "Palanca",
},
glue= {
	name= "Pegamento",
},
shell= {
	name= "Casquillo",
},
skeleton= {
	name= "Esqueleto",
},
raw_meat= {
	name= "Carne cruda",
},
firearm= {
	name= "Arma de fuego",
},
}
