return {
-- Names of things whose worn, empty or filled kinds are named after them
-- Buildings and large things
a_chemistry_station= {
	name= "Химический стол",
},

-- Lights and tools

-- Helpers, papers and guests of the holidays
monopolistSanta= "Дед-монополист",
caveSanta= "Пещерный дед",
bearSanta= "Дед-медведь",
cyberSanta= "Кибердед",
}
