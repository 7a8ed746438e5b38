-- Somebody plays by the fire; the others are silent, and it is almost warm.
return {
  key= "G", mode= "major", tempo= 76, beats= 3, hall= 0.5,
  chords= {
    intro= "1 | 4, | 1 | 5,",
    A= "1 | 6, | 3 | 5, | 1 | 4, | 5, | 1",
    B= "4 | 1 | 4 | 1 | 6, | 3 | 2 | 5,",
    ending= "4, | 4,m | 1 | 1"},
  motifs= {
    middle= "6:1 5 4 | 3:3 | 6:1 1' 6 | 5:3 | 3:1 2 1 | 7,:2 3:1 | 4:1 3 2 | 2:3"},
  form= "intro A1 B1 A2 B2 A3 ending",
  parts= {
    {"guitar", gain= -6, octave= 2, room= 0.3, hold= 1.8, pan= -0.15, strength= "mp", figure= "1:0.5 5 8 10 8 5", plays= "intro A B"},
    {"guitar", gain= -5, octave= 2, room= 0.3, pedal= true, pan= -0.15, strength= "p", figure= "1+5+8+10:3", plays= "ending"},
    {"harmonica", octave= 4, room= 0.5, A1= "mp @bright_waltz", A3= "p @bright_waltz", ending= "p 1':3 | b6 | 5 | 3"},
    {"guitar", gain= -1, octave= 4, room= 0.4, hold= 1.5, pan= 0.25, 
      B1= "mp @middle", A2= "mf @bright_waltz"},
    {"fiddle", gain= -4, octave= 4, room= 0.5, pan= 0.3, B2= "p @middle"},
    {"double bass", gain= -9, octave= 1, room= 0.3, strength= "mp", figure= "1:3", plays= "B1 A2 B2 A3 ending"},
  },
}
