-- A music box that somebody found in the ruins and wound up.
return {
  key= "F#", mode= "minor", tempo= 92, beats= 3, hall= 0.7, breath= 0.06,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "4 | 1 | 7, | 3 | 4 | 1 | 2 | 5M",
    ending= "1 | 4, | 1 | 1"},
  form= "intro A1 B1 A2 B2 A3 B1 A4 ending",
  parts= {
    {"music box", octave= 5, room= 0.55, intro= "p 5,:1 3 5, | 5, 3 5, | 5, 3 5, | 5, 3 5,", A1= "mp @waltz", A3= "mp @waltz", A4= "p @waltz", ending= "pp 5:1 3 5, | 4:2 3:1 | 1:3 | 1':3"},
    {"harp", gain= -8, octave= 2, room= 0.6, hold= 2, pan= -0.3, strength= "p", figure= "1:1 8 12", plays= "A B"},
    {"celesta", gain= -2, octave= 4, room= 0.6, pan= 0.3, B1= "p 1':1 6 4 | 5:2 3:1 | 4:1 2 7, | 3:3 | 1':1 6 4 | 5:2 3:1 | 4:1 6 4 | 5:3"},
    {"clarinet", gain= -1, octave= 4, room= 0.55, A2= "mp @waltz", B2= "mp 6:2 5:1 | 5:2 3:1 | 4:2 2:1 | 3:3 | 6:2 5:1 | 5:2 1':1 | 1':1 6 4 | 5:3"},
    {"pizzicato", gain= -8, octave= 2, room= 0.5, strength= "mp", figure= "1:1 10+12 10+12", plays= "A2 B2 A3"},
    {"slow strings", gain= -13, octave= 3, room= 0.7, strength= "p", swell= 2, figure= "5+10:3", plays= "B A3 A4 ending"},
  },
}
