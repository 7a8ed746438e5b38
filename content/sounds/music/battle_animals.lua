-- Teeth in the undergrowth: skins, sticks and breath.
return {
  key= "A", mode= "phrygian", tempo= 126, hall= 0.55, ring= 1, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 1 | 2 | 1 | 1 | 1 | 7, | 1",
    B= "2 | 2 | 1 | 1 | 4 | 4 | 2 | 1",
    C= "4 | 4 | 7, | 7, | 2 | 2 | 1 | 1",
    D= "1 | 1 | 1 | 1 | 2 | 2 | 1 | 1",
    last= "2 | 2 | 1 | 1"},
  motifs= {
    tune= "5:0.5 6 5:3 | .:2 3:1 4 | 4:0.5 6 4:3 | 5:4 | 5:0.5 6 5:3 | .:2 5:1 7 | 7:0.5 6 4:3 | 5:4",
    bay= "2:3 4:1 | 6:4 | 5:3 3:1 | 1:4 | 4:3 6:1 | 1':4 | 6:2 4 | 5:4",
    chase= "4:0.5 6 1' 6 4:1 1' | 6:2 4 | 2:0.5 4 7 4 2:1 7 | 4:2 2 | 2:0.5 4 6 4 2:1 6 | 4:1 2 6 4 | 3:0.5 5 1' 5 3:1 5 | 1':2 5",
    lurk= "5:0.5 6 5:3 | .:4 | . | .:2 3:1 4 | 4:0.5 6 4:3 | .:4 | .:2 2:1 3 | 1:4"},
  form= "intro A1 A2 B1 C1 D1 A3 C2 B2 D2 A2 C3 last",
  parts= {
    {"taiko", gain= -9, octave= 2, room= 0.45, strength= "mf", figure= "1:0.5! . 1 1! . 1 1! ."},
    {"drums", gain= -6, room= 0.35, strength= "mf", tom1= "x..x..x.", tom2= "....x..x|..x.x.xx", stick= "..x..x..", shaker= "x.o.x.oo", conga= ".......x|.....x.x"},
    {"contrabass", gain= -10, octave= 1, room= 0.4, strength= "mf", hold= 0.6, figure= "1:1.5! 1 1:1", plays= "A B C last"},
    {"pizzicato", gain= -7, octave= 3, room= 0.45, strength= "mf", pan= -0.3, figure= "1:0.5 5 8 5 9 5 8 5", plays= "A2 A3 B C2"},
    {"pan flute", octave= 4, room= 0.6, A1= "f @tune", D1= "mf @lurk", A3= "f @tune"},
    {"bassoon", gain= -1, octave= 2, room= 0.5, A2= "f @tune", D2= "mf @lurk"},
    {"tremolo", gain= -7, octave= 3, room= 0.5, strength= "mp", swell= 2, figure= "1+5+8:4", plays= "B D2 last"},
    {"strings", gain= -2, octave= 4, room= 0.5, C1= "mf @chase", C2= "f @chase", C3= "f @chase", B2= "mf 4:4 | 4 | 3 | 5 | 6 | 6 | 4 | 3"},
    {"horn", gain= -1, octave= 3, room= 0.55, B= "f @bay", C3= "f 1:4 | 6 | 7, | 2 | 4 | 6 | 3 | 1", last= "f 4:4 | 6 | 5 | 1"},
  },
}
