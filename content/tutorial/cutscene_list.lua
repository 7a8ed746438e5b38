-- The cutscenes. Their words stand in the branch `cutscenes` of the texts. Sizes and places are shares of the screen; a
-- picture takes from `picture` what it doesn't say itself.
return {
  picture= {width= 1, height= 1, transition= {time= 20000, xScale= 1.07, yScale= 1.07, easing= "outQuad"}},
  {id= "opening", episodeTable= {
    {textId= "fever", actionTextId= "next", imageList= {{imageFile= "fever"}}},
    {textId= "tenth_day", actionTextId= "getUp", imageList= {{imageFile= "tenth_day"}}},
    {textId= "train", actionTextId= "next", imageList= {{imageFile= "train"}}},
    {textId= "war", actionTextId= "next", imageList= {{imageFile= "war"}}},
    {textId= "station", actionTextId= "lockUp", imageList= {{imageFile= "station"}}},
    {textId= "road", actionTextId= "wake", imageList= {{imageFile= "road"}}},
  }},
  {id= "rat", episodeTable= {{textId= "rat", actionTextId= "fight", imageList= {{imageFile= "rat"}}}}},
  {id= "morning", episodeTable= {{textId= "morning", actionTextId= "pack", imageList= {{imageFile= "morning"}}}}},
}
