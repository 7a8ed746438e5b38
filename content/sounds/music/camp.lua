-- Somebody plays by the fire; the others are silent, and it is almost warm.
return {
  key= "G", mode= "major", tempo= 76, beats= 3, hall= 0.5,
  chords= {
    intro= "1 | 4, | 1 | 5,",
    A= "1 | 6, | 4, | 1 | 6, | 2 | 5, | 5,",
    B= "1 | 6, | 4, | 1 | 4, | 1 | 5, | 1",
    C= "4 | 1 | 4 | 1 | 6, | 3 | 2 | 5,",
    ending= "4, | 4,m | 1 | 1"},
  motifs= {
    song= "3:2 2:1 | 1:2 6,:1 | 1:1 2 3 | 5:3 | 6:2 5:1 | 4:2 3:1 | 2:1 1 7, | 2:3",
    song_end= "3:2 2:1 | 1:2 6,:1 | 1:1 4 6 | 5:3 | 6:1 5 4 | 3:2 1:1 | 2:2 7,:1 | 1:3",
    middle= "6:1 5 4 | 3:3 | 6:1 1' 6 | 5:3 | 3:1 2 1 | 7,:2 3:1 | 4:1 3 2 | 2:3"},
  form= "intro A1 B1 C A2 B2 ending",
  parts= {
    {"guitar", gain= -6, octave= 2, room= 0.3, hold= 1.8, pan= -0.15, strength= "mp", figure= "1:0.5 5 8 10 8 5", plays= "intro A B C"},
    {"guitar", gain= -5, octave= 2, room= 0.3, pedal= true, pan= -0.15, strength= "p", figure= "1+5+8+10:3", plays= "ending"},
    {"harmonica", octave= 4, room= 0.5, A1= "mp @song", B1= "mp @song_end", B2= "mp @song_end", ending= "p 1':3 | b6 | 5 | 3"},
    {"guitar", gain= -1, octave= 4, room= 0.4, hold= 1.3, pan= 0.25, C= "mp @middle", A2= "mf @song"},
    {"fiddle", gain= -4, octave= 4, room= 0.5, pan= 0.3, C= "pp 1:3 | 5, | 1 | 5, | 6, | 5, | 6, | 7,", A2= "p 5:3 | 3 | 6 | 3 | 1' | 6 | 4 | 5", B2= "p 5:3 | 3 | 4 | 3 | 1' | 5 | 4 | 3"},
    {"double bass", gain= -9, octave= 1, room= 0.3, strength= "mp", figure= "1:3", plays= "B1 C A2 B2 ending"},
  },
}
