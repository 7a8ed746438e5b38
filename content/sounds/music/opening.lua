-- The curtain rises over what is left of the world: the theme with all that can play it.
return {
  key= "D", mode= "minor", tempo= 63, hall= 0.9,
  chords= {
    intro= "1 | 1 | 6, | 5,M",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "6, | 7, | 1 | 5, | 6, | 7, | 3 | 5,M",
    ending= "6, | 7, | 1 | 1M"},
  form= "intro A1 A2 B A3 ending",
  parts= {
    {"contrabass", gain= -8, octave= 1, room= 0.6, strength= "mp", figure= "1:4"},
    {"timpani", gain= -7, octave= 2, room= 0.7, intro= "pp 1:4 | .:2 1:1 1 | p 1:4 | 5,:1 5, mp 5, 5,", B= ".:32", A3= "mf 1:4 | 6,:4 | .:4 | .:2 5,:1 5, | 1:4 | 4,:4 | 5,:1 5, 5, 5, | 1:4", ending= "mf .:4 | .:2 5,:1 5, | 1:4 | f 1:4"},
    {"horn", gain= -1, octave= 3, room= 0.75, A1= "mp @theme", A3= "mf @theme_under"},
    {"slow strings", gain= -8, octave= 3, room= 0.75, strength= "mp", swell= 2, figure= "1+5+10:4"},
    {"strings", octave= 5, room= 0.7, A2= "mf @theme", A3= "f @theme", ending= "mf 5,:4 | 4, | 3, | #3,"},
    {"cello", gain= -1, octave= 3, room= 0.6, A2= "mp @theme_under", B= "mf @answer"},
    {"harp", gain= -10, octave= 2, room= 0.6, hold= 2, strength= "p", pan= -0.35, figure= "1:0.5 5 8 10 12 10 8 5", plays= "A2 B A3"},
    {"choir", gain= -5, octave= 4, room= 0.85, B= "p 1:4 | 7, | 1 | 7, | 1 | 2 | 3 | 2", A3= "mp @theme_above", ending= "mp 3:4 | 2 | 1 | 1"},
    {"brass", gain= -8, octave= 3, room= 0.7, strength= "mf", figure= "1+5+8:4", plays= "A3 ending"},
    {"tubular bells", gain= -11, octave= 4, room= 0.8, intro= "p 1:8 | 5,:8", A3= "p 1:16 | 1:8 5,:8", ending= "mp 1:8 | 1:8"},
  },
}
