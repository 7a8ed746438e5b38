-- They have guns as well, and nothing to lose.
return {
  key= "E", mode= "minor", tempo= 124, hall= 0.45, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    C= "1 | 1 | 7, | 7, | 6, | 6, | 5,M | 5,M",
    ending= "6, | 7, | 1 | 1"},
  form= "intro C1 C2 A1 C3 A2 C2 ending",
  parts= {
    {"synth bass", gain= -5, octave= 1, room= 0.15, strength= "mf", hold= 0.7, figure= "1:0.5! 1 1 8 1 1 7 8"},
    {"muted guitar", gain= -8, octave= 2, room= 0.2, pan= -0.35, strength= "mf", hold= 0.6, figure= "1+5:0.5! 1+5 1+5 1+5! 1+5 1+5 1+5! 1+5", plays= "C A ending"},
    {"rock guitar", gain= -9, octave= 2, room= 0.3, pan= 0.35, strength= "mf", figure= "1+5+8:4", plays= "C3 A2 ending"},
    {"drums", gain= -3, room= 0.25, strength= "mf", kick= "x..x..x.|x..x.x..", snare= "..X...X.", hat= "xoxoxoxo", crash= "X.......|........|........|........", plays= "C A ending"},
    {"taiko", gain= -4, octave= 2, room= 0.4, strength= "mf", figure= "1:1.5! 1 1:1", plays= "intro C3 ending"},
    {"strings", octave= 4, room= 0.5, A= "f @theme", C2= "mf 5:1.5 3:0.5 1:2 | 5:1.5 3:0.5 5:2 | 4:1.5 2:0.5 7,:2 | 4:4 | 3:1.5 1:0.5 6,:2 | 3:1.5 5:0.5 6:2 | 5:4 | #7:4"},
    {"horn", gain= -3, octave= 3, room= 0.5, A2= "f @theme_under", C3= "f 1:4 | 3:4 | 2:4 | 4:4 | 3:4 | 6:4 | 5:4 | 5:4", ending= "f 3:4 | 4 | 5 | 5"},
    {"piano", gain= -6, octave= 1, room= 0.35, strength= "f", pedal= true, figure= "1+8:4", plays= "intro C1 C3"},
  },
}
