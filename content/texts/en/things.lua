return {
-- Names of things whose worn, empty or filled kinds are named after them
-- Buildings and large things
a_chemistry_station= {
	name= "Chemistry bench",
},

-- Lights and tools

-- Helpers, papers and guests of the holidays
monopolistSanta= "Monopolist Santa",
caveSanta= "Cave Santa",
bearSanta= "Bear Santa",
cyberSanta= "Cyber Santa",
}
