-- Pictures for what is no thing, so that it can stand among needs and rewards.
return {
  {id= "exp", template= "symbol"},
  {id= "lvl", template= "symbol", isLevelOnIcon= true},
  {id= "random_item", template= "symbol", isRandomItem= true},

  -- Of the seasons
  {id= "fear", template= "symbol"},
  {id= "joy", template= "symbol"},
  {id= "exp_halloween", template= "symbol"},
  {id= "exp_new_year", template= "symbol"},
  {id= "exp_emba_event", template= "symbol"},
  {id= "exp_easter", template= "symbol"},

  -- Of the companions
  {id= "exp_ally_raven", template= "symbol"},
  {id= "exp_ally_wolf", template= "symbol"},
  {id= "exp_ally_pumpkin", template= "symbol"},
  {id= "exp_ally_polar_fox", template= "symbol"},
  {id= "exp_ally_polar_bear", template= "symbol"},

  -- A good name in each of the bases
  {id= "rep_olonec", template= "symbol"},
  {id= "rep_leningrad", template= "symbol"},
  {id= "rep_tver", template= "symbol"},
  {id= "rep_ryazan", template= "symbol"},
  {id= "rep_tula", template= "symbol"},
  {id= "rep_briansk", template= "symbol"},
  {id= "rep_kiev", template= "symbol"},
  {id= "rep_voronej", template= "symbol"},
  {id= "rep_rostov", template= "symbol"},
  {id= "rep_arzamas", template= "symbol"},
  {id= "rep_izhevsk", template= "symbol"},
  {id= "rep_chelyabinsk", template= "symbol"},
  {id= "rep_sverdlovsk", template= "symbol"},
  {id= "rep_magnitogorsk", template= "symbol"},
  {id= "rep_tymen", template= "symbol"},
  {id= "rep_surgut", template= "symbol"},
  {id= "rep_kurgan", template= "symbol"},
  {id= "rep_omsk", template= "symbol"},
  {id= "rep_novosibirsk", template= "symbol"},
  {id= "rep_krasnoyarsk", template= "symbol"},
  {id= "rep_irkutsk", template= "symbol"},
}
