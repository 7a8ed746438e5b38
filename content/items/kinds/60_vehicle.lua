-- Vehicles: how fast they go, what they carry, what they burn.
return {
  {id= "bicycle", template= "vehicle", weight= 15000, addTags= {"two_leged"}, events= {speedTransport= {value= 14}, workloadTransport= {value= 35000}, onekmpassed= {depreciation= 0.05}}},
  {id= "raft", template= "vehicle", weight= 60000, addTags= {"raft_tag"}, events= {speedTransport= {value= 4}, workloadTransport= {value= 150000}, onekmpassed= {depreciation= 0.05}}},
  {id= "motocart", template= "vehicle", weight= 120000, events= {speedTransport= {value= 30}, workloadTransport= {value= 200000}, onekmpassed= {need= {{"gas", 60, true}}, depreciation= 0.04}}},
  {id= "moto", template= "vehicle", weight= 150000, addTags= {"two_leged"}, events= {speedTransport= {value= 45}, workloadTransport= {value= 80000}, onekmpassed= {need= {{"gas", 50, true}}, depreciation= 0.03}}},
  {id= "vaz2101", template= "vehicle", weight= 950000, events= {speedTransport= {value= 70}, workloadTransport= {value= 300000}, onekmpassed= {need= {{"gas", 90, true}}, depreciation= 0.03}}},
  {id= "gaz24", template= "vehicle", weight= 1400000, events= {speedTransport= {value= 75}, workloadTransport= {value= 350000}, onekmpassed= {need= {{"gas", 130, true}}, depreciation= 0.02}}},
  {id= "uaz", template= "vehicle", weight= 1600000, events= {speedTransport= {value= 60}, workloadTransport= {value= 600000}, onekmpassed= {need= {{"gas", 150, true}}, depreciation= 0.02}}},
  {id= "uaz452", template= "vehicle", weight= 1700000, events= {speedTransport= {value= 55}, workloadTransport= {value= 900000}, onekmpassed= {need= {{"gas", 170, true}}, depreciation= 0.02}}},
  {id= "zil130", template= "vehicle", weight= 4300000, events= {speedTransport= {value= 50}, workloadTransport= {value= 4000000}, onekmpassed= {need= {{"gas", 300, true}}, depreciation= 0.02}}},
  {id= "kamaz", template= "vehicle", weight= 7000000, events= {speedTransport= {value= 55}, workloadTransport= {value= 8000000}, onekmpassed= {need= {{"diesel", 320, true}}, depreciation= 0.015}}},
}
