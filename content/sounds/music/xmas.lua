-- Snow in a lamp's light, and a waltz behind the glass.
return {
  key= "D", mode= "major", tempo= 96, beats= 3, hall= 0.75, breath= 0.05,
  chords= {
    intro= "1 | 4, | 1 | 5,",
    A= "1 | 5, | 6, | 3 | 4, | 1 | 2 | 5,",
    B= "1 | 5, | 6, | 3 | 4, | 1 | 5, | 1",
    C= "6, | 3 | 4, | 1 | 2 | 6, | 2 | 5,",
    ending= "4, | 4,m | 1 | 1"},
  motifs= {
    flakes= "5:2 3:1 | 2:2 5,:1 | 1:2 3:1 | 5:3 | 6:2 4:1 | 5:2 3:1 | 4:1 3 2 | 2:3",
    flakes_end= "5:2 3:1 | 2:2 5,:1 | 1:2 3:1 | 5:2 7:1 | 1':2 6:1 | 5:2 3:1 | 4:1 2 7, | 1:3",
    middle= "3:2 1:1 | 5:3 | 6:2 4:1 | 5:3 | 4:2 2:1 | 3:2 1:1 | 4:1 3 2 | 5:3"},
  form= "intro A1 B1 C A2 B2 ending",
  parts= {
    {"harp", gain= -8, octave= 2, room= 0.6, hold= 2, pan= -0.3, strength= "p", figure= "1:0.5 5 8 10 12 10"},
    {"celesta", octave= 5, room= 0.6, intro= "p 5:1 3 5 | 6 4 6 | 5 3 5 | 7 5 2", A1= "mp @flakes", B1= "mp @flakes_end", B2= "p .:1 5 3 | . 2 7, | . 3 1 | . 5 3 | . 6 4 | . 5 3 | . 7, 5, | 1:3", ending= "pp 1':1 6 4 | b6:3 | 5:1 3 1 | 1':3"},
    {"flute", gain= -1, octave= 5, room= 0.6, C= "mp @middle"},
    {"strings", gain= -1, octave= 4, room= 0.65, A2= "mp @flakes", B2= "mf @flakes_end"},
    {"cello", gain= -9, octave= 3, room= 0.6, strength= "p", figure= "1:3", plays= "A2 C B2 ending"},
    {"choir", gain= -11, octave= 4, room= 0.8, strength= "p", swell= 2, figure= "5,+3:3", plays= "C B2 ending"},
    {"drums", gain= -15, room= 0.5, strength= "p", sleighbells= "x.o", triangle= "x..|...|...|...", plays= "C A2 B2"},
  },
}
