-- A steady pace, far to go, and a tune that was made in the saddle.
return {
  key= "B", mode= "minor", tempo= 84, hall= 0.6,
  chords= {
    intro= "1 | 7, | 6, | 7,",
    A= "1 | 7, | 6, | 7, | 3 | 7, | 4, | 1",
    B= "6, | 7, | 1 | 1 | 6, | 7, | 3 | 5,M",
    ending= "1 | 7, | 6, | 1"},
  motifs= {
    ride= "5:0.5 3:1.5 2:1 1 | 2:3 1:0.5 2 | 3:0.5 1:1.5 3:1 5 | 4:4 | 5:0.5 7:1.5 5:1 3 | 4:1.5 2:0.5 4:2 | 6:0.5 4:1.5 3:1 2 | 1:4",
    hills= "3:3 1:1 | 2:2 4 | 5:3 3:1 | 1:4 | 6:3 5:1 | 4:2 7 | 7:1 1':2 7:1 | 5:4"},
  form= "intro A1 B1 A2 B2 A3 ending",
  parts= {
    {"steel guitar", gain= -7, octave= 2, room= 0.3, hold= 1.4, pan= -0.3, strength= "mp", figure= "1:0.5 8 5 8 10 8 5 8"},
    {"bass", gain= -9, octave= 1, room= 0.2, strength= "mp", figure= "1:1.5 1:0.5 5:1 1", plays= "A B"},
    {"drums", gain= -15, room= 0.25, strength= "p", shaker= "x.ox.ox.", kick= "x.......", plays= "B A2 A3"},
    {"guitar", octave= 4, room= 0.45, pan= 0.25, hold= 1.2, intro= "p .:4 | . | . | .:2 4:1 2", A1= "mf @ride", ending= "mp 5:0.5 3:1.5 2:1 1 | 2:4 | 3:0.5 1:1.5 3:1 2 | 1:4"},
    {"violin", gain= -1, octave= 4, room= 0.55, A2= "mp @ride", B2= "p 1':4 | 7 | 1' | 3' | 1' | 2' | 3' | 2'"},
    {"clarinet", gain= -1, octave= 4, room= 0.5, B1= "mp @hills"},
    {"horn", gain= -2, octave= 3, room= 0.65, A2= "p 1:4 | 7, | 1 | 2 | 3 | 7, | 1 | 3", B2= "mp @hills"},
    {"cello", gain= -4, octave= 3, room= 0.55, A3= "mp 1:4 | 7, | 1 | 2 | 3 | 2 | 1 | 1"},
    {"strings", octave= 4, room= 0.6, A3= "mf @ride"},
    {"slow strings", gain= -12, octave= 3, room= 0.6, strength= "p", swell= 2, figure= "1+5+10:4", plays= "B A2 A3 ending"},
  },
}
