-- Measures of the world map. A unit is one tile, 512 km, unless a line says otherwise.
return {
  tileSize= 512, -- display units along the side of a tile
  tileSizeKm= 512,
  oneStep= 1.7903645833333e-8, -- moved for each km/h and each unit of time boost in one step of travel
  drawDistance= 0.6,
  -- Zoom steps, nearest first.
  zoomList= {0.0025, 0.008, 0.032, 0.064, 0.24},
  zoomGlobalList= {0.1, 0.3, 0.8},

  -- Towns: the ground one cell of the biome raster beyond their edge is their coast; sites stand on a slanted grid.
  cityCoastRange= 0.001953125,
  minilocWidth= 0.005,
  minilocHeight= 0.00275,
  minilocRatio= 0.55,
  minilocAngle= 28.81,
  -- Radiation of a town by its zone: a base and a factor of its density.
  radiationLevel= {
    [0]= {0, 0}, [1]= {3, 0}, [2]= {4, 0}, [3]= {5, 0}, [4]= {6, 0}, [5]= {7, 0},
    [6]= {9, 0}, [7]= {10, 0}, [8]= {11, 0}, [9]= {13, 0}, [10]= {14, 0},
  },

  -- Kinds of places that are found by position: towns, locations, camps.
  areaLogList= {1, 3, 4},
  -- Tiles by the colour in which the overview shows their zone.
  zoneList= {
    [0]= {4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 21, 22, 23, 24, 25, 26, 27, 28, 29, 38, 39, 40, 41, 42, 43,
      44},
    [1]= {20, 36, 37},
    [2]= {19, 35, 52},
    [3]= {50, 51, 67},
    [4]= {34, 49, 53, 65, 66, 68, 81, 82, 83},
    [5]= {1, 2, 3, 17, 18, 33, 54, 69, 84, 99, 100},
    [6]= {55, 70, 85, 86, 97, 98, 101, 113, 114, 115, 116},
    [7]= {56, 71, 72, 87, 88, 102, 103, 117, 118, 119, 129, 130, 131, 132, 133, 134},
    [8]= {14, 30, 45, 46, 57, 58, 59, 60, 61, 73, 74, 89, 104, 105, 120, 121, 135, 136, 137},
    [9]= {62, 75, 76, 77, 78, 90, 91, 92, 93, 106, 107, 108, 122, 123, 138},
    [10]= {15, 16, 31, 32, 47, 48, 63, 64, 79, 80, 94, 95, 96, 109, 110, 111, 112, 124, 125, 126, 127,
      128, 139, 140, 141, 142, 143, 144},
  },
}
