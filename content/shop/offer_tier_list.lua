-- What offers may cost. The generator fills a bundle worth `cents` before the `discount`, with at most `itemLimit` entries
-- and `limit` of each group; when it finds nothing it tries `tierNext`. Buying leads to `tierUp`, waiting to `tierDown`.
return {
  {id= "t1", template= "small_tier", inappId= "offer1", cents= 99, tierNext= "t2", tierUp= "t2"},
  {id= "t2", template= "small_tier", inappId= "offer2", cents= 199, tierNext= "t3", tierUp= "t3", tierDown= "t1"},
  {id= "t3", template= "middle_tier", inappId= "offer3", cents= 299, tierNext= "t5", tierUp= "t5", tierDown= "t2"},
  {id= "t5", template= "middle_tier", inappId= "offer5", cents= 499, tierNext= "t10", tierUp= "t10", tierDown= "t3"},
  {id= "t10", template= "large_tier", inappId= "offer10", cents= 999, tierNext= "t20", tierUp= "t20", tierDown= "t5"},
  {id= "t20", template= "large_tier", inappId= "offer20", cents= 1999, tierNext= "t30", tierUp= "t30", tierDown= "t10"},
  {id= "t30", template= "large_tier", inappId= "offer30", cents= 2999, tierDown= "t20"},
}
