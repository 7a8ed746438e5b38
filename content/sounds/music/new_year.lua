-- Bells and an accordion: one night on which everybody comes home. They dance in a ring, and in the middle of it somebody
-- strikes up the old song, in major for once.
return {
  key= "G", mode= "major", tempo= 104, hall= 0.6, slowdown= 0.25,
  chords= {
    intro= "1 | 4, | 1 | 5,",
    A= "1 | 6, | 3 | 5, | 1 | 4, | 5, | 1",
    B= "4 | 5 | 3 | 6 | 4 | 5 | 1 | 5,",
    C= "1 | 5, | 1 | 4 | 1 | 2 | 5, | 1",
    ending= "4, | 5, | 1 | 1"},
  motifs= {
    ring= "3:0.5 4 5:1 5 1' | 7:0.5 6 5:1 4 2 | 3:0.5 4 5:1 1' 3' | 1':2 6 | 5:0.5 4 3:1 5 1 | 2:0.5 3 4:1 6 4 | 5:0.5 4 2:1 7, 2 | 1:3 .:1",
    middle= "1':2 6:1 4 | 2':2 7:1 5 | 7:2 5:1 3 | 1':3 6:1 | 4:1 6 1' 6 | 5 7 2' 7 | 1':2 5 | 2:3 .:1"},
  form= "intro C1 B1 A C2 B2 C3 ending",
  parts= {
    {"drums", gain= -14, room= 0.4, strength= "p", sleighbells= "xoxo", plays= "intro C B ending"},
    {"accordion", octave= 4, room= 0.45, C1= "mf @ring", A= "mf @bright", B2= "mf @middle", C3= "f @ring"},
    {"glockenspiel", gain= -5, octave= 5, room= 0.5, intro= "mp 5:1 3 1 3 | 4 6 1' 6 | 5 3 1 3 | 2 5 7 5", A= "p 5:4 | 3 | 7 | 5 | 5 | 1' | 2' | 1'", C2= "mp @ring"},
    {"tubular bells", gain= -8, octave= 4, room= 0.65, intro= "mp 1:4 | . | 1 | .", B= "mp 4:4 | 5 | 3 | 6 | 4 | 5 | 1 | 5", ending= "mf 4:4 | 5 | 1 | 1"},
    {"guitar", gain= -8, octave= 3, room= 0.3, pan= -0.3, strength= "mp", hold= 0.7, figure= ".:1 1+3+5 . 1+3+5", plays= "A B C"},
    {"double bass", gain= -8, octave= 1, room= 0.3, strength= "mp", hold= 0.8, figure= "1:2 5", plays= "A B C ending"},
    {"fiddle", gain= -2, octave= 4, room= 0.45, pan= 0.3, B1= "mf @middle", C2= "p 5,:4 | 5, | 5, | 6, | 1 | 6, | 7, | 1", C3= "mp 5:4 | 5 | 5 | 6 | 3 | 6 | 7 | 1'"},
    {"strings", gain= -12, octave= 3, room= 0.6, strength= "p", swell= 2, figure= "1+5+10:4", plays= "A B2 C3 ending"},
  },
}
