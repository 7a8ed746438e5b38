-- They have guns as well, and nothing to lose.
return {
  key= "E", mode= "minor", tempo= 124, hall= 0.45, ring= 0.8, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 7, | 6, | 7, | 1 | 7, | 4, | 5,M",
    B= "6, | 7, | 1 | 1 | 6, | 7, | 5,M | 5,M",
    C= "1 | 1 | 7, | 7, | 6, | 6, | 5,M | 5,M",
    D= "1 | 1 | 1 | 1 | 6, | 6, | 7, | 7,",
    last= "6, | 7, | 1 | 1"},
  motifs= {
    march= "1:1.5 2:0.5 3:1 5 | 4:2 2 | 3:1.5 4:0.5 3:1 1 | 2:4 | 1:1.5 2:0.5 3:1 5 | 7:2 4 | 6:1.5 5:0.5 4:1 1' | 5:2 #7",
    siege= "5:1.5 3:0.5 1:2 | 5:1.5 3:0.5 5:2 | 4:1.5 2:0.5 7,:2 | 4:4 | 3:1.5 1:0.5 6,:2 | 3:1.5 5:0.5 6:2 | 5:4 | #7:4",
    command= "1':4 | 2' | 3':3 2':1 | 1':4 | 6:2 1' | 7 2' | 5:4 | #7"},
  form= "intro C1 C2 A1 B1 D1 C3 A2 B2 D2 A3 C2 last",
  parts= {
    {"synth bass", gain= -5, octave= 1, room= 0.15, strength= "mf", hold= 0.7, figure= "1:0.5! 1 1 8 1 1 7 8"},
    {"muted guitar", gain= -8, octave= 2, room= 0.2, pan= -0.35, strength= "mf", hold= 0.6, figure= "1+5:0.5! 1+5 1+5 1+5! 1+5 1+5 1+5! 1+5", plays= "A B C last"},
    {"rock guitar", gain= -9, octave= 2, room= 0.3, pan= 0.35, strength= "mf", figure= "1+5+8:4", plays= "C3 A2 B2 A3 last"},
    {"drums", gain= -3, room= 0.25, strength= "mf", kick= "x..x..x.|x..x.x..", snare= "..X...X.", hat= "xoxoxoxo", crash= "X.......|........|........|........", plays= "A B C last"},
    {"taiko", gain= -4, octave= 2, room= 0.4, strength= "mf", figure= "1:1.5! 1 1:1", plays= "intro C3 D last"},
    {"strings", octave= 4, room= 0.5, A1= "f @march", C2= "mf @siege", B2= "f 3:4 | 4 | 5 | 3 | 1' | 2' | 2' | 2'", A3= "f @march"},
    {"trumpet", gain= -2, octave= 4, room= 0.5, A2= "f @march"},
    {"horn", gain= -3, octave= 3, room= 0.5, B= "f @command", A2= "mf 3:4 | 4 | 3 | 2 | 3 | 4 | 4 | 2", C3= "f 1:4 | 3 | 2 | 4 | 3 | 6 | 5 | 5", A3= "mf 3:4 | 4 | 3 | 2 | 3 | 4 | 4 | 2", last= "f 3:4 | 4 | 5 | 5"},
    {"tremolo", gain= -6, octave= 4, room= 0.5, D= "mp 5:8 | 3:8 | 1':8 | 2':8"},
    {"piano", gain= -6, octave= 1, room= 0.35, strength= "f", pedal= true, figure= "1+8:4", plays= "intro C1 C3 D"},
  },
}
