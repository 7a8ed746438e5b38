-- What a player who comes back may be told. The texts are those of `adviceList`, by id.
return {
  {id= 1, isDisposable= true, needCache= {{{"nearDisease", "ars_light"}, true, "=="}}, setQuestStep= {{"advice_radiation", 1}}},
  {id= 2, isDisposable= true, needDisease= {{"trauma"}}, setQuestStep= {{"advice_trauma", 1}}},
}
