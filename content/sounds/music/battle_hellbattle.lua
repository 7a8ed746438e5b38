-- What stands there should not stand. Choir, organ and everything heavy.
return {
  key= "C", mode= "harmonic", tempo= 140, hall= 0.75, ring= 1.2, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 6, | 5,",
    A= "1 | 1 | 6, | 5, | 1 | 4, | 6, | 5,",
    B= "4, | 1 | 5, | 1 | 4, | 1 | 6, | 5,",
    C= "6, | 4, | 5, | 5, | 6, | 4, | 5, | 1",
    D= "1 | 1 | 6, | 5, | 1 | 4, | 6, | 5,",
    last= "6, | 5, | 1 | 1 | 6, | 5, | 1 | 1"},
  motifs= {
    dread= "1:3 2:1 | 3:4 | 3:3 4:1 | 5:4 | 5:3 3:1 | 4:4 | 6:2 4:1 3 | 2:4",
    flood= "1:0.5 3 5 3 1' 5 3 5 | 1 3 5 3 1' 5 3 5 | 1 3 6 3 1' 6 3 6 | 7, 2 5 2 7 5 2 5 | 1 3 5 3 1' 5 3 5 | 1 4 6 4 1' 6 4 6 | 1 3 6 3 1' 6 3 6 | 7, 2 5 2 7 5 2 5",
    judge= "4:3 6:1 | 5:4 | 5:3 7:1 | 1':4 | 1':3 6:1 | 5:4 | 6:2 3 | 2:4",
    fall= "1':4 | 6 | 7:2 5 | 2':4 | 1':3 6:1 | 4:4 | 5:2 7 | 1':4"},
  form= "intro A1 A2 B1 C1 D1 A3 B2 C2 D2 A2 B3 C3 last",
  parts= {
    {"rock guitar", gain= -8, octave= 2, room= 0.25, pan= -0.4, strength= "mf", hold= 0.6, figure= "1+5:0.5! 1+5 1+5 1+5:1! 1+5:0.5 1+5 1+5", plays= "A B C last"},
    {"rock guitar", gain= -9, octave= 1, room= 0.25, pan= 0.4, strength= "mf", hold= 0.9, figure= "1+5:2 1+5", plays= "A B C D2 last"},
    {"bass", gain= -8, octave= 1, room= 0.2, strength= "f", hold= 0.7, figure= "1:0.5! 1 1 1 1 1 1 1", plays= "A B C last"},
    {"drums", gain= -3, room= 0.35, strength= "f", kick= "xxx.xxx.", snare= "..X...X.", crash= "X.......|........|........|........", ride= "x.x.x.x.", plays= "A B C last"},
    {"taiko", gain= -7, octave= 2, room= 0.55, strength= "f", figure= "1:1! 1:0.5 1 1:1! 1"},
    {"organ", gain= -9, octave= 3, room= 0.65, strength= "mf", figure= "1+3+5+8:4", plays= "intro A2 B C2 D last"},
    {"choir", octave= 4, room= 0.8, intro= "f 1:4 | 3 | 3 | 2", A1= "f @dread", D1= "p 1:4 | 3 | 3 | 2 | 5 | 4 | 3 | 2", A3= "ff 5:3 4:1 | 3:4 | 6:3 5:1 | 5:4 | 1':3 5:1 | 6:4 | 1':2 6 | 7:4", C3= "ff @fall", last= "ff 6:4 | 7 | 1' | 1' | 6 | 7 | 1' | 1'"},
    {"strings", gain= -4, octave= 4, room= 0.55, A2= "f @flood", D2= "mf @flood"},
    {"brass", gain= -1, octave= 3, room= 0.55, B= "f @judge", C= "f @fall"},
    {"tubular bells", gain= -8, octave= 4, room= 0.8, strength= "f", figure= "1:4 .:12", plays= "intro A1 A3 D1"},
  },
}
