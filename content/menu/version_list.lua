-- What's new, the newest first: a title, a picture, and the text list that says it.
return {
  {id= 791, title= "v. 791", bgImage= "image/loading_screen/loading_screen_1.jpg", textId= "update_log_ny_2024"},
  {id= 777, title= "v. 777", bgImage= "image/loading_screen/loading_screen_10.jpg", textId= "update_log_halloween_2023"},
}
