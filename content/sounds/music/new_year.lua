-- Bells and an accordion: one night on which everybody comes home.
return {
  key= "G", mode= "major", tempo= 104, hall= 0.6, slowdown= 0.25,
  chords= {
    intro= "1 | 4, | 1 | 5,",
    A= "1 | 6, | 3 | 5, | 1 | 4, | 5, | 1",
    B= "4 | 5 | 3 | 6 | 4 | 5 | 1 | 5,",
    ending= "4, | 5, | 1 | 1"},
  motifs= {
    middle= "1':2 6:1 4 | 2':2 7:1 5 | 7:2 5:1 3 | 1':3 6:1 | 4:1 6 1' 6 | 5 7 2' 7 | 1':2 5 | 2:3 .:1"},
  form= "intro A1 B1 A2 B2 A3 ending",
  parts= {
    {"drums", gain= -14, room= 0.4, strength= "p", sleighbells= "xoxo", plays= "intro A B ending"},
    {"accordion", octave= 4, room= 0.45, A1= "mf @bright", B2= "mf @middle", A3= "mf @bright"},
    {"glockenspiel", gain= -5, octave= 5, room= 0.5, intro= "mp 5:1 3 1 3 | 4 6 1' 6 | 5 3 1 3 | 2 5 7 5", A2= "mp @bright", A3= "p 5:4 | 3 | 7 | 5 | 5 | 1' | 2' | 1'"},
    {"tubular bells", gain= -8, octave= 4, room= 0.65, intro= "mp 1:4 | . | 1 | .", B= "mp 4:4 | 5 | 3 | 6 | 4 | 5 | 1 | 5", ending= "mf 4:4 | 5 | 1 | 1"},
    {"guitar", gain= -8, octave= 3, room= 0.3, pan= -0.3, strength= "mp", hold= 0.7, figure= ".:1 1+3+5 . 1+3+5", plays= "A B"},
    {"double bass", gain= -8, octave= 1, room= 0.3, strength= "mp", hold= 0.8, figure= "1:2 5", plays= "A B ending"},
    {"fiddle", gain= -2, octave= 4, room= 0.45, pan= 0.3, B1= "mf @middle", A2= "p 1:4 | 1 | 7, | 7, | 1 | 1 | 7, | 1"},
    {"strings", gain= -12, octave= 3, room= 0.6, strength= "p", swell= 2, figure= "1+5+10:4", plays= "A2 B2 A3 ending"},
  },
}
