-- Signs on the buttons of the editors.
return {
  {id= "editor_save", pathFile= "image/interface/icon/editor_save.png", width= 128, height= 128},
  {id= "editor_copy", pathFile= "image/interface/icon/editor_copy.png", width= 128, height= 128},
}
