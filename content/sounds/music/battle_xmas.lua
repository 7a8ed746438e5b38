-- The snowmen attack, and they brought the bells.
return {
  key= "D", mode= "minor", tempo= 138, hall= 0.6, ring= 1, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 6, | 5,M",
    A= "1 | 4, | 5,M | 1 | 6, | 4, | 5,M | 5,M",
    B= "4, | 1 | 5,M | 1 | 4, | 1 | 2 | 5,M",
    C= "6, | 7, | 1 | 1 | 6, | 7, | 5,M | 5,M",
    D= "1 | 1 | 4, | 4, | 6, | 6, | 5,M | 5,M",
    last= "6, | 7, | 1 | 1"},
  motifs= {
    jolly= "1:0.5 1 3:1 5 3 | 4:0.5 4 6:1 4:2 | 5:0.5 4 2:1 #7, 2 | 1:2 5 | 6:0.5 6 5:1 3 1 | 4:0.5 4 6:1 1':2 | 5:0.5 6 5:1 4 2 | #7,:2 5",
    slide= "4:1 6 1' 6 | 5 3 1 3 | 2 #7, 2 5 | 3:2 1 | 4:1 6 1' 6 | 5 3 5 1' | 1' 6 4 2 | 5:2 #7",
    toll= "3:2 1 | 2:4 | 5 | 3 | 1':2 6 | 7 4 | 5:4 | 2"},
  form= "intro A1 B1 A2 C1 D1 A3 B2 C2 D2 A2 B3 A4 last",
  parts= {
    {"drums", gain= -5, room= 0.4, strength= "mf", sleighbells= "xoxoxoxo", kick= "x...x.x.", snare= "..x...x.|..x...xx", crash= "X.......|........|........|........", plays= "intro A B C last"},
    {"cello", gain= -6, octave= 2, room= 0.4, strength= "mf", hold= 0.6, figure= "1:0.5! 1 5 1 8 1 5 1"},
    {"pizzicato", gain= -7, octave= 3, room= 0.45, strength= "mf", pan= -0.3, figure= "8:0.5 5 3 5 8 5 3 5", plays= "A B D"},
    {"taiko", gain= -5, octave= 2, room= 0.5, strength= "mf", figure= "1:1.5! 1 1:1", plays= "B C A3 A4 last"},
    {"glockenspiel", gain= -3, octave= 5, room= 0.5, A1= "f @jolly", D1= "mp 1':1 5 3 5 | 1' 5 3 5 | 1' 6 4 6 | 1' 6 4 6 | 1' 6 3 6 | 1' 6 3 6 | #7 5 2 5 | 2' #7 5 2", A3= "f @jolly", A4= "f @jolly"},
    {"tubular bells", gain= -5, octave= 4, room= 0.65, intro= "f 1:4 | 5 | 3 | 2", C= "f @toll", last= "f 3:4 | 2 | 1 | 1"},
    {"horn", octave= 3, room= 0.55, A2= "f @jolly", A4= "f 1:4 | 4 | 2 | 3 | 3 | 4 | 5 | 5"},
    {"bassoon", gain= -1, octave= 3, room= 0.5, D2= "f 1:1 3 5 3 | 1:2 5 | 4:1 6 1' 6 | 4:2 6 | 6:1 3 1 3 | 6:2 3 | 5:1 4 2 #7, | 5,:4"},
    {"strings", gain= -1, octave= 4, room= 0.5, B= "f @slide", C2= "mf 1':4 | 7 | 1' | 3' | 3' | 2' | 2' | #7"},
    {"brass", gain= -6, octave= 3, room= 0.5, strength= "f", hold= 0.5, figure= "1+5+8:1! .:1.5 1+5+8:0.5 .:1", plays= "B2 C2 A4 last"},
  },
}
