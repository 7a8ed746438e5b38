-- The four graphics qualities: lighter shaders and textures, over which range of zoom the symbols of the map
-- keep their size on the screen, and the tileset for each step of the zoom. A small zoom is close to the ground.
return {
  ultra= {
    cityTitleZoomLimit= {min= 0.01, max= 0.07}, iconZoomLimit= {min= 0.001, max= 0.13}, markerZoomLimit= {min= 0.01, max= 0.18},
    playerZoomLimit= {min= 0.004, max= 0.07}, playerChipZoom= 0.007, iconHideZoom= 0.005,
    {zoom= 0.01, texture= "tileset_2048", textureWinter= "tileset_winter_2048"},
    {zoom= 0.026, texture= "tileset_1024", textureWinter= "tileset_winter_1024"},
    {zoom= 0.044, texture= "tileset_512", textureWinter= "tileset_winter_512"},
    {zoom= 0.08, texture= "tileset_256", textureWinter= "tileset_winter_256"},
    {zoom= 0.13, texture= "tileset_128", textureWinter= "tileset_winter_128"},
  },
  high= {
    cityTitleZoomLimit= {min= 0.01, max= 0.07}, iconZoomLimit= {min= 0.003, max= 0.13}, markerZoomLimit= {min= 0.01, max= 0.18},
    playerZoomLimit= {min= 0.004, max= 0.07}, locationHintZoomLimit= {min= 0.004, max= 0.01}, playerChipZoom= 0.007, iconHideZoom= 0.005,
    {zoom= 0.01, texture= "tileset_2048", textureWinter= "tileset_winter_2048"},
    {zoom= 0.026, texture= "tileset_1024", textureWinter= "tileset_winter_1024"},
    {zoom= 0.044, texture= "tileset_512", textureWinter= "tileset_winter_512"},
    {zoom= 0.08, texture= "tileset_256", textureWinter= "tileset_winter_256"},
    {zoom= 0.13, texture= "tileset_128", textureWinter= "tileset_winter_128"},
  },
  middle= {
    isLowFilter= true,
    cityTitleZoomLimit= {min= 0.01, max= 0.07}, iconZoomLimit= {min= 0.001, max= 0.13}, markerZoomLimit= {min= 0.01, max= 0.18},
    playerZoomLimit= {min= 0.004, max= 0.07}, locationHintZoomLimit= {min= 0.004, max= 0.07}, playerChipZoom= 0.007, iconHideZoom= 0.005,
    {zoom= 0.01, texture= "tileset_2048", textureWinter= "tileset_winter_2048"},
    {zoom= 0.026, texture= "tileset_1024", textureWinter= "tileset_winter_1024"},
    {zoom= 0.044, texture= "tileset_512", textureWinter= "tileset_winter_512"},
    {zoom= 0.08, texture= "tileset_256", textureWinter= "tileset_winter_256"},
    {zoom= 0.13, texture= "tileset_128", textureWinter= "tileset_winter_128"},
  },
  low= {
    isLowFilter= true, isLowTexture= true,
    cityTitleZoomLimit= {min= 0.01, max= 0.07}, iconZoomLimit= {min= 0.001, max= 0.13}, markerZoomLimit= {min= 0.01, max= 0.18},
    playerZoomLimit= {min= 0.004, max= 0.07}, locationHintZoomLimit= {min= 0.004, max= 0.07}, playerChipZoom= 0.007, iconHideZoom= 0.005,
    {zoom= 0.026, texture= "tileset_1024", textureWinter= "tileset_winter_1024"},
    {zoom= 0.044, texture= "tileset_512", textureWinter= "tileset_winter_512"},
    {zoom= 0.08, texture= "tileset_256", textureWinter= "tileset_winter_256"},
    {zoom= 0.13, texture= "tileset_128", textureWinter= "tileset_winter_128"},
  },
}
