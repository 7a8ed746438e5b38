-- What's new in an edition: a title, a picture, and the text list that says it, but for the lines in `without`.
return {
  versionInfoList= {
    [777]= {title= "v. 777", bgImage= "image/interface/version_switch/776.jpg", textId= "update_log_halloween_2023"},
    [791]= {title= "v. 791", bgImage= "image/interface/version_switch/790.jpg", textId= "update_log_ny_2024", without= {9}},
  },
}
