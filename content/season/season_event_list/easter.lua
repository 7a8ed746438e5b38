-- Two weeks around the Sunday of the Orthodox Easter.
return {{id= "easter", uiId= "easter_info", expItemId= "exp_easter",
  dateStart= {afterEaster= -3, hour= 0}, dateEnd= {afterEaster= 10, hour= 23, min= 59, sec= 59},
}}
