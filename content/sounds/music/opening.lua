-- The curtain rises over what is left of the world. The horn calls twice and gets an answer; then the theme, with all
-- that can play it.
return {
  key= "D", mode= "minor", tempo= 63, hall= 0.9,
  chords= {
    intro= "1 | 1 | 6, | 5,M",
    C= "1 | 6, | 4, | 5,M | 1 | 6, | 7, | 5,M",
    B= "6, | 7, | 1 | 5, | 6, | 7, | 3 | 5,M",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    ending= "6, | 7, | 1 | 1M"},
  motifs= {
    call= "5:1 3':2 2':1 | 1':4 | .:4 | . | 5:1 3':2 2':1 | 1':4 | .:4 | .",
    reply= ".:4 | . | 4:1 6:2 5:1 | 5:4 | .:4 | . | 4:1 7:2 6:1 | 5:4"},
  form= "intro C1 B C2 A ending",
  parts= {
    {"contrabass", gain= -8, octave= 1, room= 0.6, strength= "mp", figure= "1:4"},
    {"timpani", gain= -7, octave= 2, room= 0.7, intro= "pp 1:4 | .:2 1:1 1 | p 1:4 | 5,:1 5, mp 5, 5,", C2= "p 1:4 | .:4 | .:4 | .:2 5,:1 5, | mp 1:4 | .:4 | .:2 7,:1 7, | mf 5,:1 5, 5,:0.5 5, 5, 5,",
      A= "mf 1:4 | 6,:4 | .:4 | .:2 7,:1 7, | 1:4 | 4,:4 | 5,:1 5, 5, 5, | 1:4", ending= "mf .:4 | .:2 7,:1 7, | 1:4 | f 1:4"},
    {"horn", gain= -1, octave= 3, room= 0.75, C1= "mp @call", C2= "mf @call", A= "mf @theme_under"},
    {"oboe", gain= -2, octave= 4, room= 0.7, pan= 0.25, C1= "mp @reply"},
    {"slow strings", gain= -8, octave= 3, room= 0.75, strength= "mp", swell= 2, figure= "1+5+10:4"},
    {"strings", octave= 5, room= 0.7, C2= "mp @reply", A= "f @theme", ending= "mf 1:4 | 2 | 3 | #3"},
    {"cello", gain= -1, octave= 3, room= 0.6, B= "mf @answer", C2= "mp 1:4 | 3 | 4 | 2 | 5 | 3 | 4 | 5"},
    {"harp", gain= -10, octave= 2, room= 0.6, hold= 2, strength= "p", pan= -0.35, figure= "1:0.5 5 8 10 12 10 8 5", plays= "B C2 A"},
    {"choir", gain= -5, octave= 4, room= 0.85, B= "p 1:4 | 7, | 1 | 7, | 1 | 2 | 3 | 2", A= "mp @theme_above", ending= "mp 3:4 | 2 | 1 | 1"},
    {"brass", gain= -8, octave= 3, room= 0.7, strength= "mf", figure= "1+5+8:4", plays= "A ending"},
    {"tubular bells", gain= -11, octave= 4, room= 0.8, intro= "p 1:8 | 1:4 5", A= "p 1:8 | 7:8 | 1:8 | 5:4 1", ending= "mp 1:4 | 4 | 1:8"},
  },
}
