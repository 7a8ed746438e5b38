-- Something dances in the pumpkin field, a little out of step.
return {
  key= "C#", mode= "harmonic", tempo= 108, beats= 3, hall= 0.8, breath= 0.05,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 1 | 4 | 1 | 6, | 1 | 5,M | 1",
    B= "4 | 1 | 4 | 1 | 6, | 6, | 5,M | 5,M",
    ending= "1 | 6, | 5,M | 1"},
  motifs= {
    tune= "5:1 #4 5 | 3:2 1:1 | 4:1 6 1' | 5:3 | 6:1 5 3 | 5:2 3:1 | 2:1 1 7, | 1:3"},
  form= "intro A1 A2 B1 A3 B2 A1 A4 ending",
  parts= {
    {"pizzicato", gain= -7, octave= 2, room= 0.55, strength= "mf", figure= "1:1 8+10 8+10", plays= "A B"},
    {"contrabass", gain= -10, octave= 1, room= 0.5, strength= "mp", swell= 2, figure= "1:3"},
    {"music box", octave= 5, room= 0.6, intro= "p 5:1 6 5 | 5 6 5 | 5 6 5 | 3 2 1", A1= "mp @tune", ending= "p 5:1 6 5 | 3:2 1:1 | 2:1 1 7, | 1:3"},
    {"bassoon", gain= -1, octave= 3, room= 0.5, A2= "mf @tune"},
    {"voices", gain= -3, octave= 4, room= 0.85, B= "mp 1':2 6:1 | 5:3 | 4:2 6:1 | 5:3 | 1':2 3':1 | 1':3 | 2':2 7:1 | 5:3", A4= "p 3:3 | 5 | 6 | 3 | 1' | 1' | 5 | 3"},
    {"tremolo", gain= -10, octave= 3, room= 0.7, strength= "p", swell= 4, figure= "1+5+8:3", plays= "B A3 A4 ending"},
    {"clarinet", gain= -1, octave= 4, room= 0.5, A3= "mf 5:0.5 6 5:1 3 | 1:2 5:1 | 4:0.5 6 1':1 6 | 5:3 | 6:0.5 5 3:1 1 | 5:2 3:1 | 2:0.5 3 2:1 7, | 1:3", A4= "mf @tune"},
    {"tubular bells", gain= -8, octave= 3, room= 0.85, intro= "mp 1:6 | 1:6", ending= "mp 1:12"},
    {"drums", gain= -14, room= 0.4, strength= "p", castanets= "..xo..", block= "x.....", plays= "A2 A3 A4 B2"},
  },
}
