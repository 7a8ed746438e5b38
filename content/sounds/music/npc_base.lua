-- Walls, light in the windows, somebody who says your name.
return {
  key= "A", mode= "dorian", tempo= 74, hall= 0.55,
  chords= {
    intro= "1 | 4 | 1 | 4",
    A= "1 | 4 | 1 | 4 | 3 | 7, | 4 | 1",
    B= "7, | 4 | 1 | 1 | 7, | 4 | 5 | 5",
    ending= "7, | 4 | 1 | 1"},
  motifs= {
    tune= "5:1.5 3:0.5 1:2 | 4:1.5 6:0.5 4:2 | 5:1.5 3:0.5 1:1 3 | 4:4 | 5:2 7 | 4:3 2:1 | 4:1.5 3:0.5 1:2 | 1:4"},
  form= "intro A1 B1 A2 B2 A3 ending",
  parts= {
    {"muted guitar", gain= -8, octave= 2, room= 0.3, pan= -0.3, strength= "mp", figure= "1:0.5 8 5 8 1 8 5 8", plays= "intro A B"},
    {"electric piano", gain= -9, octave= 3, room= 0.5, pan= 0.2, strength= "p", pedal= true, figure= "1+5+7+10:4"},
    {"bass", gain= -8, octave= 1, room= 0.2, strength= "mp", figure= "1:2.5 1:0.5 5:1", plays= "A B ending"},
    {"drums", gain= -14, room= 0.3, strength= "p", kick= "x....x..", stick= "..x...x.", hat= "oxoxoxox", plays= "B A2 A3"},
    {"guitar", octave= 4, room= 0.45, hold= 1.4, A1= "mp @tune", A3= "mf @tune"},
    {"horn", gain= -2, octave= 3, room= 0.6, B= "mp 4:3 2:1 | 4:4 | 5:3 3:1 | 1:4 | 4:3 2:1 | 6:3 4:1 | 5:4 | 2:4"},
    {"cello", gain= -1, octave= 3, room= 0.55, A2= "mp @tune", ending= "p 4:4 | 4 | 3 | 1"},
    {"slow strings", gain= -13, octave= 3, room= 0.6, strength= "p", swell= 2, figure= "5+10:4", plays= "B A3 ending"},
  },
}
