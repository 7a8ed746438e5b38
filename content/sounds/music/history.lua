-- An old story, told by a guitar and an english horn: it goes down, stair by stair, and the teller stops to look up.
return {
  key= "A", mode= "minor", tempo= 66, hall= 0.7,
  chords= {
    intro= "1 | 1 | 4, | 1",
    A= "1 | 5, | 6, | 3 | 4, | 1 | 4, | 5,M",
    B= "1 | 5, | 6, | 3 | 4 | 1 | 5,M | 1",
    C= "4 | 1 | 4 | 1 | 6, | 3 | 4 | 5M",
    ending= "1 | 4, | 1 | 1"},
  motifs= {
    tale= "5:1.5 5:0.5 4:1 3 | 2:3 5,:1 | 1:1.5 2:0.5 3:1 1 | 5:4 | 6:1.5 5:0.5 4:1 6 | 5:2 3 | 4:1 3 2 1 | 2:2 #7,",
    tale_end= "5:1.5 5:0.5 4:1 3 | 2:3 5,:1 | 1:1.5 2:0.5 3:1 1 | 7:4 | 1':1.5 7:0.5 6:1 4 | 5:2 3 | 2:1.5 3:0.5 2:1 #7, | 1:4",
    refrain= "1':3 7:1 | 5:4 | 6:2 5:1 4 | 3:4 | 1:2 3 | 5:3 4:1 | 4:2 3:1 1 | 2:3 .:1"},
  form= "intro A1 B1 C A2 B2 ending",
  parts= {
    {"guitar", gain= -7, octave= 2, room= 0.4, hold= 1.6, pan= -0.2, figure= "1:0.5 5 8 10 12 10 8 5", plays= "intro A B C"},
    {"guitar", gain= -6, octave= 2, room= 0.4, pedal= true, pan= -0.2, strength= "p", figure= "1+5+8+10:4", plays= "ending"},
    {"english horn", octave= 4, room= 0.6, A1= "mp @tale", B1= "mp @tale_end", ending= "p 5:1.5 5:0.5 4:1 3 | 1:4 | 3:2 5, | 1:4"},
    {"clarinet", gain= -1, octave= 3, room= 0.55, pan= 0.25, C= "mp @refrain", B2= "p 1'':4 | 7' | 6' | 5' | 4' | 3' | 4':2 2' | 3':4"},
    {"guitar", octave= 4, room= 0.5, pan= 0.3, hold= 1.3, A2= "mf @tale"},
    {"cello", gain= -1, octave= 3, room= 0.6, A2= "p 3:4 | 7, | 1 | 7, | 1 | 1 | 6, | 5,", B2= "mf @tale_end"},
    {"slow strings", gain= -12, octave= 3, room= 0.65, strength= "p", swell= 2, figure= "1+5+10:4", plays= "C B2 ending"},
    {"double bass", gain= -9, octave= 1, room= 0.35, strength= "mp", figure= "1:3 5:1", plays= "B1 C A2 B2"},
  },
}
