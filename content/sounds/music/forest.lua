-- Green has grown over everything; a flute, a harp, and something that listens.
return {
  key= "E", mode= "dorian", tempo= 62, hall= 0.85, breath= 0.05,
  chords= {
    intro= "1 | 4 | 1 | 4",
    A= "1 | 4 | 1 | 7, | 3 | 4 | 7, | 1",
    B= "7, | 1 | 7, | 4 | 3 | 7, | 4 | 1",
    ending= "4 | 1 | 4 | 1"},
  motifs= {
    tune= "5:2 4:0.5 3 1:1 | 4:3 3:1 | 1:2 3:1 5 | 4:4 | 7:2 5 | 6:1 5 4 1 | 2:2 4:1 2 | 1:4",
    middle= "4:3 5:1 | 3:4 | 4:2 2 | 1:4 | 5:3 7:1 | 4:4 | 6:2 4 | 5:4"},
  form= "intro A1 B1 A2 B2 ending",
  parts= {
    {"harp", gain= -7, octave= 2, room= 0.6, hold= 2.5, pan= -0.25, strength= "p", figure= "1:0.5 5 8 9 12:1 .:1"},
    {"kalimba", gain= -11, octave= 4, room= 0.6, pan= 0.4, strength= "p", figure= ".:1 5:0.5 8 .:1.5 10:0.5", plays= "A2 B"},
    {"flute", octave= 4, room= 0.7, 
      A1= "mp @tune",
      A2= "p @tune", ending= "pp 1':2 6 | 5:4 | 4:2 6 | 5:4"},
    {"ocarina", gain= -4, octave= 4, room= 0.8, pan= 0.2, B1= "p @middle"},
    {"english horn", gain= -1, octave= 4, room= 0.7, B2= "mp @middle"},
    {"bowed pad", gain= -10, octave= 2, room= 0.85, strength= "p", swell= 2, figure= "1+5+8:4"},
    {"contrabass", gain= -13, octave= 1, room= 0.5, strength= "p", swell= 2, figure= "1:4", plays= "A2 B2 ending"},
  },
}
