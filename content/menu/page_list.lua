-- Pages on the web that the menus lead to. An address is one text, or one for each language: {ru= "…", en= "…"}.
-- Without an address, `privacy` and `license` show the game's own documents (texts/*/documents.lua), and the others
-- say that there is no such page. Whoever ships the game with a server or services of his own names his documents here.
return {
  privacy= "",
  license= "",
  social= "",
  discord= "",
  store= "",
}
