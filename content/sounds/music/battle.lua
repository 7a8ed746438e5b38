-- Any fight: the theme at a run, over drums that do not wait.
return {
  key= "D", mode= "minor", tempo= 132, hall= 0.6, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 1 | 1",
    C= "1 | 1 | 6, | 6, | 7, | 7, | 1 | 5,M",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "6, | 7, | 1 | 5, | 6, | 7, | 3 | 5,M",
    ending= "6, | 7, | 1 | 1"},
  form= "intro C1 A1 B1 C2 A2 ending",
  parts= {
    {"cello", gain= -4, octave= 2, room= 0.4, strength= "mf", hold= 0.7, pan= 0.2, figure= "1:0.5! 1 8 1 5 1 8 5"},
    {"strings", gain= -7, octave= 3, room= 0.45, strength= "mf", hold= 0.6, pan= -0.2, figure= "1:0.5! 1 3 1 5 1 3 1", plays= "C A B"},
    {"taiko", gain= -6, octave= 2, room= 0.5, strength= "mf", figure= "1:1! 1:0.5 1 .:0.5 1:0.5 1:0.5! 1"},
    {"drums", gain= -5, room= 0.35, strength= "mf", kick= "x...x.x.", tom1= "......xx|....x.xx", crash= "X.......|........|........|........", plays= "C A B ending"},
    {"horn", octave= 3, room= 0.6, A= "f @theme", ending= "f 5:4 | 4 | 1 | 1"},
    {"brass", gain= -6, octave= 3, room= 0.55, strength= "f", hold= 0.5, figure= "1+5+8:1! .:1.5 1+5+8:0.5 .:1", plays= "C2 B1 ending"},
    {"strings", gain= -1, octave= 4, room= 0.55, B1= "f @answer", A2= "mf @theme_above", C1= "mf 5:2 3:1 2 | 1:4 | 3:2 1:1 3 | 5:4 | 4:2 2:1 4 | 7:4 | 5:2 4:1 3 | 2:2 #7,:2"},
    {"trombone", gain= -8, octave= 2, room= 0.5, strength= "mf", figure= "1:4", plays= "A2 C2 ending"},
  },
}
