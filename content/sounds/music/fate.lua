-- The game's own song: one person, a piano, an empty road.
return {
  key= "D", mode= "minor", tempo= 58, hall= 0.8,
  chords= {
    intro= "1 | 6, | 1 | 5,s 5,M",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "6, | 7, | 1 | 5, | 6, | 7, | 3 | 5,M",
    ending= "6, | 4, | 1 | 1"},
  form= "intro A1 B A2 A3 ending",
  parts= {
    {"piano", gain= -6, octave= 2, pedal= true, strength= "p", figure= "1:1 5 8 10", plays= "A B"},
    {"piano", gain= -5, octave= 2, pedal= true, strength= "p", figure= "1:2 8:1 12", plays= "intro ending"},
    {"piano", octave= 4, pedal= true,
      intro= "p .:2 5:1 3 | 2:2 1 | .:2 5:1 3 | 1:2 #7,", A1= "mp @theme", A2= "p @theme_above", ending= "p 5:2 3 | 4 1 | 3:4 | 1"},
    {"oboe", gain= -1, octave= 4, room= 0.6, B= "mp @answer"},
    {"cello", gain= -3, octave= 3, pan= -0.25, room= 0.6, A2= "mp @theme", A3= "mp @theme_under", ending= "p 3:4 | 1 | 5, | 1"},
    {"strings", gain= -1, octave= 5, pan= 0.2, room= 0.65, A3= "mp @theme"},
    {"slow strings", gain= -11, octave= 3, room= 0.7, strength= "p", swell= 2, figure= "1+5+10:4", plays= "B A2 A3 ending"},
  },
}
