-- The snowmen attack, and they brought the bells.
return {
  key= "D", mode= "minor", tempo= 138, hall= 0.6, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 6, | 5,M",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "4, | 1 | 5,M | 1 | 4, | 1 | 2 | 5,M",
    ending= "6, | 7, | 1 | 1"},
  form= "intro A1 B1 A2 B2 A3 ending",
  parts= {
    {"drums", gain= -5, room= 0.4, strength= "mf", sleighbells= "xoxoxoxo", kick= "x...x.x.", snare= "..x...x.|..x...xx", crash= "X.......|........|........|........"},
    {"cello", gain= -6, octave= 2, room= 0.4, strength= "mf", hold= 0.6, figure= "1:0.5! 1 5 1 8 1 5 1"},
    {"pizzicato", gain= -7, octave= 3, room= 0.45, strength= "mf", pan= -0.3, figure= "8:0.5 5 3 5 8 5 3 5", plays= "A B"},
    {"taiko", gain= -5, octave= 2, room= 0.5, strength= "mf", figure= "1:1.5! 1 1:1", plays= "B A3 ending"},
    {"glockenspiel", gain= -3, octave= 5, room= 0.5, A1= "f @theme", A3= "f @theme"},
    {"tubular bells", gain= -5, octave= 4, room= 0.65, intro= "f 1:4 | 5, | 6, | 5,", A2= "f @theme_under", ending= "f 3:4 | 2 | 1 | 1"},
    {"horn", octave= 3, room= 0.55, A2= "f @theme", A3= "f @theme"},
    {"strings", gain= -1, octave= 4, room= 0.5, B= "f 4:1 6 1' 6 | 5 3 1 3 | 2 #7, 2 5 | 3:2 1 | 4:1 6 1' 6 | 5 3 5 1' | 1' 6 4 2 | 5:2 #7"},
    {"brass", gain= -6, octave= 3, room= 0.5, strength= "f", hold= 0.5, figure= "1+5+8:1! .:1.5 1+5+8:0.5 .:1", plays= "B2 ending"},
  },
}
