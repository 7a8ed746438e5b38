-- Hardly a melody: wind, a few notes, and much room between them.
return {
  key= "E", mode= "minor", tempo= 48, hall= 0.95, breath= 0.05,
  chords= {A= "1 | 1 | 6, | 6, | 4, | 4, | 1 | 5,s", B= "6, | 3 | 7, | 1 | 6, | 3 | 4, | 5,"},
  form= "A1 B A2",
  parts= {
    {"warm pad", gain= -5, octave= 2, room= 0.8, strength= "p", swell= 4, figure= "1+8+12:8"},
    {"choir", gain= -9, octave= 3, room= 0.9, strength= "p", swell= 2, figure= "5+10:4", plays= "B A2"},
    {"piano", octave= 4, room= 0.8,
      A1= "p 5:3 3:1 | .:4 | 2:1 1:3 | .:4 | .:1 1:2 4:1 | 3:4 | .:2 5:2 | 1':4",
      B= "p .:2 3' | 7:4 | .:2 7 | 5:4 | .:2 3' | 7:3 5:1 | 1':4 | 5:4",
      A2= "pp 5,:2 3 | 5,:4 | 1:3 2:1 | 3:4 | .:1 4:2 3:1 | 1:4 | .:2 5, | 1:4"},
    {"piano", gain= -7, octave= 1, room= 0.7, pedal= true, strength= "p", figure= ".:4 1+8"},
    {"bottle", gain= -12, octave= 5, room= 0.95, A1= "pp .:4 | .:4 | 3:8 | .:8 | 1:8", A2= "pp .:8 | 3:8 | .:8 | 1:8"},
  },
}
