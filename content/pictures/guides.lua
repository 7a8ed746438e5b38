-- What the hints show.
return {
  {folder= "image/interface/", draw= "site", width= 640, files= {
    tutorial_location= {cells= {2, 2}, parts= {
      {"box", at= {0, 0, 0}, size= {37, 37, 0.06}, paint= "asphalt"},
      {"house", at= {-9.5, 10, 0}, size= {15, 11, 6}, paint= "ochre", roof= "gable", top= "rust", doors= 1, columns= 4},
      {"house", at= {9, 10, 0}, size= {17, 11, 8.2}, paint= "ochre", accent= "brick", doors= 1, ruin= 0.15},
      {"house", at= {-9.5, -9, 0}, size= {16, 11, 5}, paint= "brick", floors= 1, roof= "vault", top= "slate", doors= 1},
      {"house", at= {9.5, -9, 0}, size= {14, 10, 3.6}, paint= "pale", doors= 1, awning= 6, trim= "green"},
      {"leafy", at= {0, -16, 0}, size= {3.7, 3.7, 6}, count= 60, paint= "leaves"},
    }},
  }},
}
