return {
-- Words that are joined to the name of a thing to say what state it is in
nameWithin= "capital",
withState= "<name> (<state>)",
withPart= "<name> <state>",
broken= "broken",
damaged= "damaged",
empty= "empty",
emptied= "empty",
discharged= "no charge",
notFuel= "no fuel",
starving= "starving",
working= "at work",
searching= "searching",
dual_pistols= "pair",
seedbag= "Seeds (<name>)",
grow= "growing",
growDone= "ripe",
fermentation= "fermenting",
fermentation_done= "ready",
fermentation_description_work= "It gurgles and smells of promises. Don't open it before its time.",
fermentation_description_done= "It has worked, settled, and is waiting for a mug.",
brewAge= "Aged:",
build= {
	name= "Building site",
	description= "What you have in mind will stand here. For now there are pegs and string.",
},
crop= "Plant",
cropOf= "Plant (<name>)",
xp_instant_text= "Gives <num> experience at once.",
newYear= "Happy New Year!",
happyNewYear= "Merry Christmas!",
fire= "Fire",
fuel= {
	name= "Fuel",
},
car= {
	name= "Car",
},
crowbar= {
	name= "Crowbar",
},
glue= {
	name= "Glue",
},
shell= {
	name= "Cartridge case",
},
skeleton= {
	name= "Skeleton",
},
raw_meat= {
	name= "Raw meat",
},
firearm= {
	name= "Firearm",
},
}
