-- Seven beats, because nothing about them is even.
return {
  key= "B", mode= "harmonic", tempo= 250, beats= 7, hall= 0.65, ring= 1, breath= 0, slowdown= 0,
  chords= {
    intro= "1 | 1 | 1 | 1",
    A= "1 | 1 | 6, | 1 | 1 | 1 | 5,M | 1",
    B= "4 | 4 | 1 | 1 | 6, | 6, | 5,M | 5,M",
    C= "4 | 4 | 6, | 6, | 2 | 2 | 5,M | 5,M",
    D= "1 | 1 | 6, | 1 | 1 | 1 | 5,M | 1",
    last= "6, | 5,M | 1 | 1 | 6, | 5,M | 1 | 1"},
  motifs= {
    limp= "5:3 6:4 | 5:3 3:4 | 6:3 5:4 | 3:7 | 5:3 6:4 | 5:3 1':4 | 7:3 6:4 | 5:7",
    crawl= "1:1 2 3 2:2 1 | 5:3 3:4 | 6:1 5 3 1:2 3 | 5:7 | 1:1 2 3 2:2 1 | 5:3 1':4 | 7:1 5 2 7,:2 2 | 1:7",
    tower= "4:3 6:4 | 1':7 | 5:3 3:4 | 1:7 | 6:3 1':4 | 3':7 | 2':3 7:4 | 5:7",
    wrong= "4:3 5:4 | 6:7 | 6:3 5:4 | 3:7 | 4:3 2:4 | 6:7 | 5:3 7:4 | 2':7"},
  form= "intro A1 A2 B1 C1 D1 A3 B2 C2 D2 A1 A3 B3 last",
  parts= {
    {"synth bass", gain= -7, octave= 1, room= 0.25, strength= "mf", hold= 0.7, figure= "1:1! 1 8 1! 1 8! 1"},
    {"contrabass", gain= -9, octave= 1, room= 0.45, strength= "mf", figure= "1:7"},
    {"drums", gain= -4, room= 0.4, strength= "mf", kick= "x..x...", tom1= ".....x.|.....xx", snare= "...X.o.", hat= "xoxxoxo", plays= "A B C last"},
    {"taiko", gain= -7, octave= 2, room= 0.5, strength= "mf", figure= "1:3! 1:2! 1:1 1"},
    {"metal pad", gain= -9, octave= 3, room= 0.7, strength= "mp", swell= 2, figure= "1+5+8:7", plays= "B A3 D last"},
    {"tremolo", gain= -2, octave= 4, room= 0.55, A2= "mf @limp", C1= "mf @wrong", A3= "f @limp"},
    {"bassoon", octave= 3, room= 0.4, A1= "f @crawl", D2= "mf @crawl"},
    {"voices", gain= -4, octave= 3, room= 0.8, D1= "mp 5:7 | 5 | 6 | 5 | 3 | 1' | 2' | 1'", C2= "f @wrong", B3= "mf 6:7 | 4 | 5 | 3 | 3 | 6 | 2 | 7"},
    {"brass", gain= -1, octave= 3, room= 0.5, B= "f @tower", last= "f 6:7 | 7 | 5 | 1 | 6:7 | 7 | 5 | 1"},
  },
}
