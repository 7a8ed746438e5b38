-- Melodies that the pieces share, as degrees of the scale: whoever plays them gives them key, mode and colour. A piece
-- tells one whole only once; whatever else it has of it are two bars, or a tune that grows from them.
return {
  -- The road home: a wide step up that sinks back, and rest only at the very end.
  -- Over 1 | 6, | 3 | 7, | 1 | 4, | 5,M | 1.
  theme= "5,:1 3:2 2:1 | 1:3 2:1 | 3:1 5:2 4:1 | 2:4 | 5,:1 3:2 2:1 | 1:1 4:2 3:1 | 2:1.5 1:0.5 #7,:2 | 1:4",
  theme_under= "1:4 | 1 | 7, | 7, | 1 | 6,:2 1 | 5,:4 | 5,",
  theme_above= "5:4 | 3:3 5:1 | 7:4 | 7 | 5 | 1' | 2' | 1'",
  -- What answers it. Over 6, | 7, | 1 | 5, | 6, | 7, | 3 | 5,M.
  answer= "5:2 4:1 3:1 | 4:2 2:1 7,:1 | 3:2 2:1 1:1 | 2:4 | 5:2 4:1 3:1 | 4:2 7:2 | 7:2 1':1 7:1 | 5:3 .:1",
  -- The same road in three, and in a major key over 1 | 6, | 3 | 5, | 1 | 4, | 5, | 1.
  waltz= "5,:1 3:1 2:1 | 1:2 2:1 | 3:1 5:1 4:1 | 2:3 | 5,:1 3:1 2:1 | 1:1 4:1 3:1 | 2:1 1:1 #7,:1 | 1:3",
  bright= "5,:1 3:2 2:1 | 1:3 2:1 | 3:1 5:2 4:1 | 2:4 | 5,:1 3:2 2:1 | 1:1 4:2 3:1 | 2:1.5 1:0.5 7,:2 | 1:4",
}
