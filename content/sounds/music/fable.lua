-- A music box that somebody found in the ruins and wound up. It plays the theme once; what follows is dreamt to it, until
-- the spring runs down.
return {
  key= "F#", mode= "minor", tempo= 92, beats= 3, hall= 0.7, breath= 0.06,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "4 | 1 | 7, | 3 | 4 | 1 | 2 | 5M",
    C= "1 | 7, | 6, | 3 | 4, | 1 | 2 | 5,M",
    D= "1 | 7, | 6, | 3 | 4, | 1 | 5,M | 1",
    ending= "1 | 6, | 1 | 1"},
  motifs= {
    dance= "1':2 7:1 | 7:1 4 2 | 6:2 5:1 | 5:3 | 6:1 4 1 | 3:2 1:1 | 4:1 3 2 | #7,:3",
    dance_end= "1':2 7:1 | 7:1 4 2 | 6:2 5:1 | 5:3 | 6:1 4 1 | 3:1 5 1' | #7:1 5 2 | 1:3"},
  form= "intro A B1 C1 D1 B2 C2 D2 ending",
  parts= {
    {"music box", octave= 5, room= 0.55, intro= "p 5,:1 3 5, | 5, 3 5, | 5, 3 5, | 5, 3 5,", A= "mp @waltz", D2= "p @dance_end", ending= "pp 5,:1 3 2 | 1:3 | 5,:1 3:2 | 2:3"},
    {"harp", gain= -8, octave= 2, room= 0.6, hold= 2, pan= -0.3, strength= "p", figure= "1:1 8 12", plays= "A B C D"},
    {"celesta", gain= -2, octave= 4, room= 0.6, pan= 0.3, B1= "p 1':1 6 4 | 5:2 3:1 | 4:1 2 7, | 3:3 | 1':1 6 4 | 5:2 3:1 | 4:1 6 4 | 5:3", C2= "p @dance"},
    {"clarinet", gain= -1, octave= 4, room= 0.55, C1= "mp @dance", D1= "mp @dance_end", B2= "mp 6:2 5:1 | 5:2 3:1 | 4:2 2:1 | 3:3 | 6:2 5:1 | 5:2 1':1 | 1':1 6 4 | 5:3"},
    {"cello", gain= -3, octave= 3, room= 0.55, C2= "p 3:3 | 2 | 1 | 3 | 1 | 1 | 6, | 2", D2= "p 3:3 | 2 | 1 | 3 | 1 | 1 | 2 | 3"},
    {"pizzicato", gain= -8, octave= 2, room= 0.5, strength= "mp", figure= "1:1 10+12 10+12", plays= "C1 D1 B2 C2"},
    {"slow strings", gain= -13, octave= 3, room= 0.7, strength= "p", swell= 2, figure= "5+10:3", plays= "B C2 D2"},
  },
}
