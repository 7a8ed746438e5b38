-- Pages on the web that the menus lead to. An empty address means that there is none yet: the player is told so.
return {
  privacy= "",
  license= "",
  social= "",
  discord= "",
  store= "",
}
