-- A steady pace, far to go, the theme in the saddle of a guitar.
return {
  key= "B", mode= "minor", tempo= 84, hall= 0.6,
  chords= {
    intro= "1 | 1 | 6, | 7,",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "6, | 7, | 1 | 5, | 6, | 7, | 3 | 5,M",
    D= "1 | 7, | 6, | 7,",
    ending= "1 | 7, | 6, | 1"},
  form= "intro D1 A1 B1 D2 A2 B2 A3 ending",
  parts= {
    {"steel guitar", gain= -7, octave= 2, room= 0.3, hold= 1.4, pan= -0.3, strength= "mp", figure= "1:0.5 8 5 8 10 8 5 8"},
    {"bass", gain= -9, octave= 1, room= 0.2, strength= "mp", figure= "1:1.5 1:0.5 5:1 1", plays= "A B D2"},
    {"drums", gain= -15, room= 0.25, strength= "p", shaker= "x.ox.ox.", kick= "x.......", plays= "A B D2"},
    {"guitar", octave= 4, room= 0.45, pan= 0.25, hold= 1.4, D= "mp 5:0.5 3:1.5 2:1 1 | 2:4 | 3:0.5 1:1.5 3:1 5 | 4:4", A1= "mf @theme"},
    {"violin", gain= -1, octave= 4, room= 0.55, A2= "mp @theme"},
    {"clarinet", gain= -1, octave= 4, room= 0.5, B1= "mp @answer"},
    {"horn", gain= -2, octave= 3, room= 0.65, B2= "mp @answer", A3= "mp @theme_under"},
    {"strings", octave= 4, room= 0.6, A3= "mf @theme", ending= "mp 5:4 | 4 | 3 | 1"},
    {"slow strings", gain= -12, octave= 3, room= 0.6, strength= "p", swell= 2, figure= "1+5+10:4", plays= "B1 A2 B2 A3 ending"},
  },
}
