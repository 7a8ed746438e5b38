-- Past midnight. The lights are out, and the snow goes on falling. A music box remembers; far off they sing a hymn.
return {
  key= "B", mode= "minor", tempo= 54, hall= 0.95, breath= 0.05,
  chords= {
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "6, | 3 | 7, | 1 | 6, | 3 | 4, | 5,s 5,M",
    C= "1 | 4, | 7, | 3 | 6, | 4, | 5,M | 1",
    ending= "6, | 4, | 1M | 1M"},
  form= "A B C ending",
  parts= {
    {"music box", octave= 4, room= 0.7, A= "mp @theme", ending= "pp 3:2 1 | 1 4 | #3:4 | 1'"},
    {"harp", gain= -7, octave= 2, room= 0.7, hold= 2.5, pan= -0.25, strength= "p", figure= "1:1 8 10 12"},
    {"halo pad", gain= -12, octave= 3, room= 0.85, strength= "p", swell= 4, figure= "1+5+8:4"},
    {"celesta", gain= -5, octave= 4, room= 0.75, pan= 0.3, B= "p .:1 3' 1' 6 | .:1 2' 7 5 | .:1 2' 7 4 | 5:4 | .:1 3' 1' 6 | .:1 2' 7 5 | .:1 1' 6 4 | 5:2 #7:2"},
    {"choir", gain= -1, octave= 4, room= 0.9, C= "p 5:4 | 4:3 3:1 | 2:2 4 | 3:4 | 1:2 3 | 4:3 3:1 | 2:2 #7, | 1:4", ending= "pp 3:4 | 4 | #3 | #3"},
    {"cello", gain= -4, octave= 3, room= 0.85, C= "p 3:4 | 1 | 7, | 5, | 6, | 1 | 5, | 3"},
    {"slow strings", gain= -10, octave= 3, room= 0.8, strength= "p", swell= 2, figure= "1+5+10:4", plays= "B C ending"},
    {"drums", gain= -14, room= 0.8, strength= "pp", sleighbells= "x...|....", plays= "A B"},
  },
}
