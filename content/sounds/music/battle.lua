-- Any fight: drums that do not wait, and two bars of the road home that never get further. It breaks off where it began,
-- as the fight may go on.
return {
  key= "D", mode= "minor", tempo= 132, hall= 0.6, ring= 1, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 7, | 6, | 5,M | 1 | 7, | 4, | 5,M",
    B= "1 | 6, | 7, | 5,M | 1 | 6, | 4, | 5,M",
    C= "1 | 1 | 6, | 6, | 7, | 7, | 1 | 5,M",
    D= "1 | 1 | 6, | 6, | 4, | 4, | 5,M | 5,M",
    last= "6, | 7, | 1 | 1 | 6, | 7, | 1 | 1"},
  motifs= {
    run= "5:2 3:1 2 | 1:4 | 3:2 1:1 3 | 5:4 | 4:2 2:1 4 | 7:4 | 5:2 4:1 3 | 2:2 #7,:2",
    stand= "1:1.5 2:0.5 3:2 | 2:1.5 3:0.5 4:2 | 3:1.5 4:0.5 6:2 | 5:4 | 1':1.5 7:0.5 5:2 | 4:1.5 5:0.5 7:2 | 6:1.5 5:0.5 4:2 | 5:2 #7",
    road= "5,:1 3:2 2:1 | 1:4 | 7,:1 4:2 3:1 | 2:4 | 1:1 5:2 4:1 | 3:2 6 | 6:1 5 4 6 | 5:4",
    breath= "1:3 2:1 | 3:4 | 3:3 4:1 | 6:4 | 4:3 6:1 | 1':4 | 5 | #7"},
  form= "intro C1 A1 B1 D1 C2 A2 B2 D2 C3 A3 B3 last",
  parts= {
    {"cello", gain= -4, octave= 2, room= 0.4, strength= "mf", hold= 0.7, pan= 0.2, figure= "1:0.5! 1 8 1 5 1 8 5"},
    {"strings", gain= -7, octave= 3, room= 0.45, strength= "mf", hold= 0.6, pan= -0.2, figure= "1:0.5! 1 3 1 5 1 3 1", plays= "A B C"},
    {"taiko", gain= -6, octave= 2, room= 0.5, strength= "mf", figure= "1:1! 1:0.5 1 .:0.5 1:0.5 1:0.5! 1"},
    {"drums", gain= -5, room= 0.35, strength= "mf", kick= "x...x.x.", tom1= "......xx|....x.xx", crash= "X.......|........|........|........", plays= "A B C last"},
    {"horn", octave= 3, room= 0.6, A1= "f @stand", D1= "mf @breath", B2= "f @road", A3= "f @stand"},
    {"trumpet", gain= -3, octave= 4, room= 0.6, A2= "f @stand", B3= "f @road"},
    {"brass", gain= -6, octave= 3, room= 0.55, strength= "f", hold= 0.5, figure= "1+5+8:1! .:1.5 1+5+8:0.5 .:1", plays= "B1 C2 C3 last"},
    {"strings", gain= -1, octave= 4, room= 0.55, C1= "mf @run", B1= "f @road", C2= "f @run", A2= "mf 1':4 | 7 | 1' | #7 | 3' | 2' | 1' | #7", C3= "f @run", A3= "f 1':4 | 7 | 1' | #7 | 3' | 2' | 1' | #7"},
    {"tremolo", gain= -6, octave= 4, room= 0.55, D2= "mp 1:8 | 3:8 | 4:8 | 5:4 #7"},
    {"trombone", gain= -8, octave= 2, room= 0.5, strength= "mf", figure= "1:4", plays= "C2 A2 D2 B3 last"},
  },
}
