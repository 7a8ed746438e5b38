-- Pictures that no other list knows: whatever their name says. What other programs make is left to them.
return {
  {folder= "", draw= "object", paint= "pale", hasWords= true},
  {folder= "image/tile_mask/", draw= "elsewhere"}, {folder= "image/tile_biome/", draw= "elsewhere"}, {folder= "image/tileset/", draw= "elsewhere"},
  {folder= "image/global_map/", draw= "elsewhere"},
}
