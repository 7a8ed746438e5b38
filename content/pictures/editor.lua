-- Signs on the buttons of the editors.
return {
  {folder= "image/interface/icon/", draw= "object", paint= "pale", relief= 0.55, fill= 0.86, files= {
    editor_save= {"save-arrow"}, editor_copy= {"files"},
  }},
}
