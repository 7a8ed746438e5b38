-- The game's own song: one person, a piano, an empty road.
return {
  key= "D", mode= "minor", tempo= 58, hall= 0.8,
  chords= {
    intro= "1 | 6, | 1 | 5,s 5,M",
    A= "1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1",
    B= "6, | 7, | 1 | 5, | 6, | 7, | 3 | 5,M",
    C= "3 | 7, | 4, | 1 | 6, | 3 | 4, | 5,M",
    ending= "6, | 4, | 1 | 1"},
  motifs= {
    -- The far country, in major for as long as it lasts.
    far= "5:3 3:1 | 4:2 2 | 6:3 4:1 | 5:4 | 1':3 6:1 | 7:2 5 | 6:2 5:1 4 | 5:4"},
  form= "intro A B1 C B2 ending",
  parts= {
    {"piano", gain= -6, octave= 2, pedal= true, strength= "p", figure= "1:1 5 8 10", plays= "A B C"},
    {"piano", gain= -5, octave= 2, pedal= true, strength= "p", figure= "1:2 8:1 12", plays= "intro ending"},
    {"piano", octave= 4,
      intro= "p .:2 5:1 3 | 2:2 1 | .:2 5:1 3 | 1:2 #7,", A= "mp @theme", C= "p .:2 7:1 5 | .:2 4 | .:2 1':1 6 | .:2 3 | .:2 3':1 1' | .:2 5' | .:2 1':1 6 | .:2 #7", ending= "p 5,:1 3:2 2:1 | 1:4 | 3:4 | 1"},
    {"oboe", gain= -1, octave= 4, room= 0.6, B1= "mp @answer"},
    {"cello", gain= -2, octave= 3, pan= -0.25, room= 0.6, C= "mp @far", B2= "p 3:4 | 2 | 5, | 5, | 3 | 2 | 3 | 2", ending= "p 3:4 | 1 | 5, | 1"},
    {"strings", gain= -1, octave= 5, pan= 0.2, room= 0.65, B2= "mp @answer"},
    {"slow strings", gain= -11, octave= 3, room= 0.7, strength= "p", swell= 2, figure= "1+5+10:4", plays= "B C ending"},
  },
}
