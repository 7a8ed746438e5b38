return {
nameWithin= "small",
withState= "<name> (<state>)",
withPart= "<name> <state>",
broken= "fora de uso",
damaged= "com defeito",
empty= "sem carga",
emptied= "vazia",
discharged= "sem carga",
notFuel= "sem combustível",
starving= "com fome",
working= "trabalhando",
searching= "procurando",
dual_pistols= "par",
seedbag= "Sementes de <name>",
grow= "crescendo",
growDone= "no ponto",
fermentation= "fermentando",
fermentation_done= "pronto",
fermentation_description_work= "Borbulha e cheira a promessa. Não abra antes da hora.",
fermentation_description_done= "Fermentou, assentou e espera uma caneca.",
brewAge= "Maturação:",
build= {
	name= "Canteiro de obras",
	description= "Aqui vai ficar o que você tem em mente. Por enquanto, estacas e barbante.",
},
crop= "Plantar",
cropOf= "Plantar: <name>",
xp_instant_text= "Dá <num> de experiência na hora.",
newYear= "Feliz Ano-Novo!",
happyNewYear= "Feliz Natal!",
fire= "Fogo",
fuel= {
	name= "Combustível",
},
car= {
	name= "Carro",
},
crowbar= {
	name= "Pé de cabra",
},
glue= {
	name= "Cola",
},
shell= {
	name= "Cápsula",
},
skeleton= {
	name= "Esqueleto",
},
raw_meat= {
	name= "Carne crua",
},
firearm= {
	name= "Arma de fogo",
},
}
