-- Teeth in the undergrowth: skins, sticks and breath.
return {
  key= "A", mode= "phrygian", tempo= 126, hall= 0.55, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 1 | 2 | 1 | 1 | 1 | 7, | 1",
    B= "2 | 2 | 1 | 1 | 4 | 4 | 2 | 1",
    ending= "2 | 2 | 1 | 1"},
  motifs= {
    tune= "5:0.5 6 5:3 | .:2 3:1 4 | 4:0.5 6 4:3 | 5:4 | 5:0.5 6 5:3 | .:2 5:1 7 | 7:0.5 6 4:3 | 5:4"},
  form= "intro A1 A2 B1 A3 B2 A2 ending",
  parts= {
    {"taiko", gain= -9, octave= 2, room= 0.45, strength= "mf", figure= "1:0.5! . 1 1! . 1 1! ."},
    {"drums", gain= -6, room= 0.35, strength= "mf", tom1= "x..x..x.", tom2= "....x..x|..x.x.xx", stick= "..x..x..", shaker= "x.o.x.oo", conga= ".......x|.....x.x"},
    {"contrabass", gain= -10, octave= 1, room= 0.4, strength= "mf", hold= 0.6, figure= "1:1.5! 1 1:1", plays= "A B ending"},
    {"pizzicato", gain= -7, octave= 3, room= 0.45, strength= "mf", pan= -0.3, figure= "1:0.5 5 8 5 9 5 8 5", plays= "A2 A3 B"},
    {"pan flute", octave= 4, room= 0.6, A1= "f @tune", A3= "f @tune"},
    {"tremolo", gain= -7, octave= 3, room= 0.5, strength= "mp", swell= 2, figure= "1+5+8:4", plays= "B ending"},
    {"horn", gain= -1, octave= 3, room= 0.55, B= "f 2:3 4:1 | 6:4 | 5:3 3:1 | 1:4 | 4:3 6:1 | 1':4 | 6:2 4 | 5:4", ending= "f 4:4 | 6 | 5 | 1"},
  },
}
