-- The channels on which ambience follows the survivor: what sounds there, how loud, and what it needs.
return {
  channelList= {
    {channel= 2, isSoundBiome= true, volume= 0.9},
    {channel= 3, isSoundMove= true},
    {channel= 4, soundId= "fireplace", need= {{"fireplace", 1}}},
    {channel= 5, isSoundWeather= true},
    -- Louder from the first level to the second.
    {channel= 6, isSoundRadiation= true, soundId= "radiation", radiation= {75, 100}, volume= {0.25, 0.8}},
  },
}
