-- Vehicles: how fast they go, what they carry, what they burn.
return {
  {id= "bicycle", template= "vehicle", weight= 15000, addTags= {"two_leged"}, events= {speedTransport= {value= 14}, workloadTransport= {value= 35000}, onekmpassed= {depreciation= 0.05}}},
  {id= "raft", template= "vehicle", weight= 60000, addTags= {"raft_tag"}, events= {speedTransport= {value= 4}, workloadTransport= {value= 150000}, onekmpassed= {depreciation= 0.05}}},
  {id= "moto", template= "vehicle", weight= 150000, addTags= {"two_leged"}, events= {speedTransport= {value= 45}, workloadTransport= {value= 80000}, onekmpassed= {need= {{"gas", 50, true}}, depreciation= 0.03}}},
  {id= "uaz", template= "vehicle", weight= 1600000, events= {speedTransport= {value= 60}, workloadTransport= {value= 600000}, onekmpassed= {need= {{"gas", 150, true}}, depreciation= 0.02}}},
}
