return {
  {id= "circle_mask", pathFile= "image/interface/masks/circle_mask.jpg", width= 128, height= 128},
}
