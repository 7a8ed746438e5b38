-- Wet coats, warm light, an accordion older than the war.
return {
  key= "D", mode= "minor", tempo= 126, beats= 3, hall= 0.45,
  chords= {
    A= "1 | 1 | 4 | 1 | 7, | 3 | 5,M | 1",
    B= "4, | 1 | 5,M | 1 | 4, | 1 | 5,M | 5,M",
    C= "3 | 7, | 3 | 7, | 4, | 1 | 5,M | 1"},
  motifs= {
    round= "1:1 3 5 | 1':2 5:1 | 6:1 5 4 | 5:3 | 4:1 5 7 | 5:2 3:1 | 2:1 3 #7, | 1:3",
    middle= "4:1 6 4 | 3:2 1:1 | 2:1 3 2 | 1:3 | 4:1 6 1' | 5:2 3:1 | 2:1 3 4 | 5:3",
    refrain= "7:1 5 3 | 4:2 2:1 | 7:1 1' 7 | 4:3 | 6:1 5 4 | 3:2 1:1 | 2:1 #7, 2 | 1:3"},
  form= "A1 A2 B1 C1 A1 B2 C2 A3 C1 A4",
  parts= {
    {"double bass", gain= -6, octave= 1, room= 0.25, strength= "mf", hold= 0.8, figure= "1:3 5,:3"},
    {"guitar", gain= -7, octave= 3, room= 0.25, pan= -0.3, strength= "mp", hold= 0.5, figure= ".:1 1+3+5:1 1+3+5"},
    {"accordion", octave= 4, room= 0.35, A1= "mf @round", A3= "mf @round", A4= "mf @round",
      B1= "mf @middle", C2= "mf @refrain"},
    {"fiddle", gain= -1, octave= 4, room= 0.4, pan= 0.3, A2= "mf @round", A4= "mp 5:3 | 3:2 5:1 | 1':3 | 1' | 7 | 7 | 5 | 5",
      C1= "mf @refrain", B2= "mf @middle"},
    {"drums", gain= -13, room= 0.25, strength= "p", tambourine= ".xx", plays= "C B2 A3 A4"},
  },
}
