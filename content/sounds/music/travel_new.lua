-- Another road, another year: lighter steps. Only at the very end one hears that it is still the same way home.
return {
  key= "C", mode= "minor", tempo= 92, hall= 0.6,
  chords= {
    intro= "6, | 7, | 1 | 1",
    A= "1 | 4 | 7, | 3 | 6, | 4 | 5,M | 1",
    D= "6, | 7, | 1 | 3 | 6, | 7, | 1 | 1",
    ending= "1 | 6, | 4, | 1"},
  motifs= {
    stairs= "5:1.5 4:0.5 3:2 | 4:1.5 3:0.5 1:2 | 4:1.5 3:0.5 2:2 | 3:1 5 7:2 | 1':1.5 7:0.5 6:2 | 6:1.5 5:0.5 4:2 | 5:1.5 4:0.5 2:1 #7, | 1:4",
    call= "3:1 5:2 3:1 | 4:3 2:1 | 3:1 1:2 5,:1 | 7,:4 | 3:1 5:2 3:1 | 4:2 5:1 4 | 3:4 | .:4"},
  form= "intro D1 A1 D2 A2 D3 A3 ending",
  parts= {
    {"kalimba", gain= -7, octave= 3, room= 0.45, pan= -0.3, strength= "mp", figure= "5:0.5 8 10 8 12 8 10 8"},
    {"electric piano", gain= -10, octave= 3, room= 0.5, pan= 0.25, strength= "p", figure= "1+5+10:1.5 1+5+10:2.5", plays= "D A ending"},
    {"bass", gain= -8, octave= 1, room= 0.2, strength= "mp", figure= "1:1.5 8:0.5 5:1 1", plays= "A D2 D3"},
    {"drums", gain= -14, room= 0.3, strength= "p", kick= "x.....x.", stick= "..x...x.", shaker= "xoxoxoxo", plays= "A D2 D3"},
    {"guitar", octave= 4, room= 0.5, hold= 1.2, D1= "mp @call", A2= "mf @stairs"},
    {"flute", gain= -1, octave= 5, room= 0.6, A1= "mp @stairs", D3= "mp @call", ending= "p 5,:1 3:2 2:1 | 1:4 | . | ."},
    {"strings", gain= -7, octave= 4, room= 0.6, D2= "p 1':4 | 7 | 5 | 5 | 1' | 7 | 5 | 3", A2= "p 3:4 | 1 | 2 | 5 | 3 | 1 | 2 | 3"},
    {"strings", octave= 5, room= 0.65, A3= "mf @stairs"},
    {"cello", gain= -4, octave= 3, room= 0.5, A3= "mp 1:4 | 1 | 7, | 3 | 3 | 4 | 2 | 3", ending= "p 3:4 | 1 | 1 | 1"},
  },
}
