-- Talks with the people of the bases. A favour is done once and earns a little of a name there.
return {
  {id= "boatman_camp_chat", template= "base_favour", npcId= "boatman", choiceTable= {
    [2]= {needState= {{{"memory", "favour_olonec"}, 1, isInvert= true}}},
    [3]= {need= {{"rope", 2, true}}, reputation= 10, setState= {{{"memory", "favour_olonec"}, 1}}}}},
  {id= "guard_leningrad", template= "base_favour", npcId= "guard_leningrad", choiceTable= {
    [2]= {needState= {{{"memory", "favour_leningrad"}, 1, isInvert= true}}},
    [3]= {need= {{"belomor", 2, true}}, reputation= 10, setState= {{{"memory", "favour_leningrad"}, 1}}}}},
  {id= "local_tver", template= "base_favour", npcId= "local_tver", choiceTable= {
    [2]= {needState= {{{"memory", "favour_tver"}, 1, isInvert= true}}},
    [3]= {need= {{"nail", 10, true}}, reputation= 15, setState= {{{"memory", "favour_tver"}, 1}}}}},
  {id= "local_ryazan", template= "base_favour", npcId= "local_ryazan", choiceTable= {
    [2]= {needState= {{{"memory", "favour_ryazan"}, 1, isInvert= true}}},
    [3]= {need= {{"salt", 5, true}}, reputation= 20, setState= {{{"memory", "favour_ryazan"}, 1}}}}},
  {id= "local_tula", template= "base_favour", npcId= "local_tula", choiceTable= {
    [2]= {needState= {{{"memory", "favour_tula"}, 1, isInvert= true}}},
    [3]= {need= {{"tea", 3, true}}, reputation= 20, setState= {{{"memory", "favour_tula"}, 1}}}}},
  {id= "local_briansk", template= "base_favour", npcId= "local_briansk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_briansk"}, 1, isInvert= true}}},
    [3]= {need= {{"batteryaaa", 2, true}}, reputation= 30, setState= {{{"memory", "favour_briansk"}, 1}}}}},
  {id= "local_kiev", template= "base_favour", npcId= "local_kiev", choiceTable= {
    [2]= {needState= {{{"memory", "favour_kiev"}, 1, isInvert= true}}},
    [3]= {need= {{"wax", 2, true}}, reputation= 30, setState= {{{"memory", "favour_kiev"}, 1}}}}},
  {id= "local_voronej", template= "base_favour", npcId= "local_voronej", choiceTable= {
    [2]= {needState= {{{"memory", "favour_voronej"}, 1, isInvert= true}}},
    [3]= {need= {{"spark_plug", 1, true}}, reputation= 40, setState= {{{"memory", "favour_voronej"}, 1}}}}},
  {id= "local_rostov", template= "base_favour", npcId= "local_rostov", choiceTable= {
    [2]= {needState= {{{"memory", "favour_rostov"}, 1, isInvert= true}}},
    [3]= {need= {{"string", 5, true}}, reputation= 40, setState= {{{"memory", "favour_rostov"}, 1}}}}},
  {id= "local_arzamas", template= "base_favour", npcId= "local_arzamas", choiceTable= {
    [2]= {needState= {{{"memory", "favour_arzamas"}, 1, isInvert= true}}},
    [3]= {need= {{"coffee", 2, true}}, reputation= 50, setState= {{{"memory", "favour_arzamas"}, 1}}}}},
  {id= "local_izhevsk", template= "base_favour", npcId= "local_izhevsk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_izhevsk"}, 1, isInvert= true}}},
    [3]= {need= {{"oil", 20, true}}, reputation= 50, setState= {{{"memory", "favour_izhevsk"}, 1}}}}},
  {id= "local_sverdlovsk", template= "base_favour", npcId= "local_sverdlovsk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_sverdlovsk"}, 1, isInvert= true}}},
    [3]= {need= {{"coal", 15, true}}, reputation= 60, setState= {{{"memory", "favour_sverdlovsk"}, 1}}}}},
  {id= "local_chelyabinsk", template= "base_favour", npcId= "local_chelyabinsk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_chelyabinsk"}, 1, isInvert= true}}},
    [3]= {need= {{"electrodes", 2, true}}, reputation= 60, setState= {{{"memory", "favour_chelyabinsk"}, 1}}}}},
  {id= "local_magnitogorsk", template= "base_favour", npcId= "local_magnitogorsk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_magnitogorsk"}, 1, isInvert= true}}},
    [3]= {need= {{"bresent", 1, true}}, reputation= 60, setState= {{{"memory", "favour_magnitogorsk"}, 1}}}}},
  {id= "local_tymen", template= "base_favour", npcId= "local_tymen", choiceTable= {
    [2]= {needState= {{{"memory", "favour_tymen"}, 1, isInvert= true}}},
    [3]= {need= {{"soap", 3, true}}, reputation= 60, setState= {{{"memory", "favour_tymen"}, 1}}}}},
  {id= "local_surgut", template= "base_favour", npcId= "local_surgut", choiceTable= {
    [2]= {needState= {{{"memory", "favour_surgut"}, 1, isInvert= true}}},
    [3]= {need= {{"sugar", 5, true}}, reputation= 60, setState= {{{"memory", "favour_surgut"}, 1}}}}},
  {id= "local_kurgan", template= "base_favour", npcId= "local_kurgan", choiceTable= {
    [2]= {needState= {{{"memory", "favour_kurgan"}, 1, isInvert= true}}},
    [3]= {need= {{"provoloka", 5, true}}, reputation= 60, setState= {{{"memory", "favour_kurgan"}, 1}}}}},
  {id= "local_omsk", template= "base_favour", npcId= "local_omsk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_omsk"}, 1, isInvert= true}}},
    [3]= {need= {{"tape", 3, true}}, reputation= 60, setState= {{{"memory", "favour_omsk"}, 1}}}}},
  {id= "local_novosibirsk", template= "base_favour", npcId= "local_novosibirsk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_novosibirsk"}, 1, isInvert= true}}},
    [3]= {need= {{"schoolbook", 1, true}}, reputation= 60, setState= {{{"memory", "favour_novosibirsk"}, 1}}}}},
  {id= "local_krasnoyarsk", template= "base_favour", npcId= "local_krasnoyarsk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_krasnoyarsk"}, 1, isInvert= true}}},
    [3]= {need= {{"cement", 2, true}}, reputation= 60, setState= {{{"memory", "favour_krasnoyarsk"}, 1}}}}},
  {id= "local_irkutsk", template= "base_favour", npcId= "local_irkutsk", choiceTable= {
    [2]= {needState= {{{"memory", "favour_irkutsk"}, 1, isInvert= true}, {{"memory", "ending"}, 1, ">=", isInvert= true}}},
    [3]= {need= {{"string", 5, true}}, reputation= 60, setState= {{{"memory", "favour_irkutsk"}, 1}}}}},
  {id= "boris", template= "base_talk", npcId= "boris"},
  {id= "sasha", template= "base_talk", npcId= "sasha", eventForRun= {needQuestState= {{"searchOfTruth", 40, ">="}}}},
}
