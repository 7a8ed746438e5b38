-- An old story, told by a guitar and an english horn.
return {
  key= "A", mode= "minor", tempo= 66, hall= 0.7,
  chords= {
    intro= "1 | 1 | 4, | 1",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    C= "4 | 1 | 4 | 1 | 6, | 3 | 4 | 5M",
    ending= "1 | 4, | 1 | 1"},
  motifs= {
    refrain= "1':3 7:1 | 5:4 | 6:2 5:1 4 | 3:4 | 1:2 3 | 5:3 4:1 | 4:2 3:1 1 | 2:3 .:1"},
  form= "intro A1 C1 A2 C2 A3 ending",
  parts= {
    {"guitar", gain= -7, octave= 2, room= 0.4, hold= 1.6, pan= -0.2, figure= "1:0.5 5 8 10 12 10 8 5", plays= "intro A C"},
    {"guitar", gain= -6, octave= 2, room= 0.4, pedal= true, pan= -0.2, strength= "p", figure= "1+5+8+10:4", plays= "ending"},
    {"english horn", octave= 4, room= 0.6, A1= "mp @theme", ending= "p 5:2 3 | 1:4 | 3:2 5, | 1:4"},
    {"clarinet", gain= -1, octave= 3, room= 0.55, pan= 0.25,
      C1= "mp @refrain", A3= "p @theme_under"},
    {"guitar", octave= 4, room= 0.5, pan= 0.3, hold= 1.5, A2= "mf @theme"},
    {"cello", gain= -1, octave= 3, room= 0.6, C2= "mp @refrain", A3= "mf @theme"},
    {"slow strings", gain= -12, octave= 3, room= 0.65, strength= "p", swell= 2, figure= "1+5+10:4", plays= "A2 C2 A3 ending"},
    {"double bass", gain= -9, octave= 1, room= 0.35, strength= "mp", figure= "1:3 5:1", plays= "C1 A2 C2 A3"},
  },
}
