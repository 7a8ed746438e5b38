return {
  -- What each online action asks before it may start.
  accessServerTable= {
    online_resume= {isInternet= true, isServer= true, isAuth= true, isVersion= true},
    online_new= {isInternet= true, isServer= true, isAuth= true, isVersion= true, isOnlyOneOnlineSave= true},
    online_help= {isInternet= true, isServer= true, isAuth= true, isVersion= true, isTutorialComlete= true},
    online_message= {isInternet= true, isServer= true, isAuth= true, isVersion= true, isTutorialComlete= true},
    online_gift= {isInternet= true, isServer= true, isAuth= true, isVersion= true, isTutorialComlete= true},
    shop_access= {isShopAuth= true, isLoadInapp= true},
  },
  -- Pages on the web that the menus lead to. An address is one text, or one for each language: {ru= "…", en= "…"};
  -- a build may have its own beside them, under `desktop`, `google`, `ios`, `huawei` or `rustore`. Without an address,
  -- `privacy` and `license` show the game's own documents (texts/*/documents.lua), and the others say that there is no
  -- such page. Whoever ships the game with a server or services of his own names his documents here.
  pageTable= {privacy= "", license= "", social= "", discord= "", store= "", shop= ""},
}
