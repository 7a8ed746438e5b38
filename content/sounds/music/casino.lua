-- A tired band in a smoky room that never closes.
-- It plays at a tenth of its volume, so it is made louder than the others.
return {
  key= "G", mode= "dorian", tempo= 112, level= 9, hall= 0.4, slowdown= 0.15,
  chords= {A= "1 | 4 | 1 | 4 | 1 | 4 | 2 | 5M", B= "4 | 4 | 1 | 1 | 7, | 7, | 2 | 5M", ending= "1 | 4 | 1 | 1"},
  motifs= {
    middle= "6:3 4:1 | 1':4 | 5:3 3:1 | 5:4 | 4:3 2:1 | 4:2 5:1 4 | 2:2 4 | 5:4"},
  form= "A1 A2 B1 A3 A4 B2 A2 ending",
  parts= {
    {"double bass", gain= -8, octave= 1, room= 0.2, strength= "mf", hold= 0.85, figure= "1:1 3 5 6", plays= "A B"},
    {"drums", gain= -14, room= 0.2, strength= "p", ride= "x..x.ox..x.o", pedal= "...x.....x..", kick= "o...........", plays= "A B"},
    {"jazz guitar", gain= -9, octave= 3, room= 0.25, pan= -0.35, strength= "p", hold= 0.5, figure= ".:1.66 3+7+9:0.34 .:1.66 3+7+9:0.34", plays= "A B"},
    {"vibraphone", octave= 4, room= 0.4, pan= 0.3,
      A2= "mf .:1 5:0.67 6:0.33 7:1 5 | 6:2 .:2 | .:1 5:0.67 4:0.33 3:1 1 | 4:3 .:1 | .:1 5:0.67 6:0.33 7:1 1' | 6:2 4 | 4:0.67 3:0.33 2:1 4 6 | 5:3 .:1",
      A4= "mf 5:1 7:0.67 5:0.33 3:2 | 4:1 6:0.67 4:0.33 1:2 | 5:1 7 1' 7 | 6:4 | 5:1 7:0.67 5:0.33 3:2 | 4:2 3:1 1 | 2:2 4 | 2:4", ending= "p 5:2 3 | 4 1 | 3+5+7:4 | 1+3+5:4"},
    {"clarinet", gain= -2, octave= 4, room= 0.35, B1= "mp @middle"},
    {"muted trumpet", gain= -3, octave= 4, room= 0.4, A3= "mp 5:3 3:1 | 4:4 | 5:2 7 | 6:4 | 5:3 3:1 | 1:2 4 | 4:2 2 | 2:4", B2= "mp @middle"},
  },
}
