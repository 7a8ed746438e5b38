-- Frames, edges and the surfaces that panels and screens are covered with.
return {
  {folder= "image/texture/", draw= "texture", ending= "jpg", files= {
    white_noice= {ground= "noise"}, bg_top= {ground= "dark_metal", repeats= 2}, bg_bottom= {ground= "dark_leather"},
    bg_net= {ground= "net", repeats= 2, light= 0.42}, bg_net_256= {ground= "net", light= 0.42}, bg_paper= {ground= "paper"}, bg_paper_256= {ground= "paper", calm= 0.7},
    bg_paper_tree= {ground= "bark"}, bg_paper_light= {ground= "light_paper"}, bg_metal= {ground= "dark_metal"}, bg_metal_256= {ground= "dark_metal"},
    bg_metal2= {ground= "metal"}, bg_wood= {ground= "wood"}, bg_wood_256= {ground= "wood"}, bg_screen= {ground= "dark_metal", light= 0.7},
    curtain= {ground= "curtain"}, tv_texture= {ground= "scan"}, tv_white_noise= {ground= "noise"},
    battle_grass= {ground= "grass"}, battle_snow= {ground= "snow"}, battle_city= {ground= "pavement"}, land= {ground= "wasteland"}, land_winter= {ground= "snow", light= 0.9},
    fire= {ground= "fire", width= 512}, ghost_texture= {ground= "ghost", width= 512},
    leather_edge= {draw= "edge", kind= "leather"}, ragged_edge= {draw= "edge", kind= "ragged"}, dirt_edge= {draw= "edge", kind= "dirt"},
    dotted_line= {draw= "edge", kind= "dots"}, metal_middle1= {draw= "edge", kind= "bar"}, metal_middle2= {draw= "edge", kind= "rails"},
    metal_middle3= {draw= "edge", kind= "girder"}, hover_middle= {draw= "edge", kind= "plain"}, progress1= {draw= "edge", kind= "arrows"},
    progress2= {draw= "edge", kind= "dashes"}, railway= {draw= "edge", kind= "railway"},
    cover_small= {draw= "plate", shape= "round", ground= "stone", worn= 0.2, bevel= 0.02}, cover_middle= {draw= "plate", shape= "round", ground= "asphalt", worn= 0.2, bevel= 0.02},
    cover_big= {draw= "plate", shape= "round", ground= "dark_metal", worn= 0.2, bevel= 0.02},
    cloud1= {draw= "fall", kind= "veil", cover= 0.5, bumps= 3, alpha= 0.9}, cloud2= {draw= "fall", kind= "veil", cover= 0.42, bumps= 5, alpha= 0.8},
    -- Two layers of each weather side by side; they fall at different speeds
    weather_rain= {draw= "fall", kind= "drops", layers= 2, count= 260, alpha= 0.45, paint= "ice"},
    weather_snow= {draw= "fall", kind= "flakes", layers= 2, count= 170, size= 0.7, alpha= 0.9},
    weather_fog= {draw= "fall", kind= "veil", layers= 2, bumps= 3, alpha= 0.34, paint= "pale"},
    weather_wind= {draw= "fall", kind= "leaves", layers= 2, count= 26, paint= "bread", alpha= 0.9},
    weather_dust= {draw= "fall", kind= "veil", layers= 2, bumps= 4, paint= "straw", alpha= 0.42},
    weather_ash= {draw= "fall", kind= "flakes", layers= 2, count= 130, size= 0.5, paint= "grey", alpha= 0.9},
    weather_leaves= {draw= "fall", kind= "leaves", layers= 2, count= 50, paint= "orange", alpha= 0.9},
    weather_aurora= {draw= "fall", kind= "veil", layers= 2, bumps= 2, flat= 4, paint= "moss", alpha= 0.1},
  }},
  -- Flakes in each of the three colours, for the frost of seasons
  {folder= "image/texture/snow_texture", draw= "fall", kind= "flakes", isSplit= true, width= 512, files= {["2"]= {count= 60, size= 1.3}, ["3"]= {count= 110}, ["4"]= {count= 200, size= 0.6}}},
  {folder= "image/interface/metal_corner/", draw= "corner", files= {
    metal_corner1= {kind= "angle"}, metal_corner2= {kind= "cap"}, metal_corner3= {kind= "hook"}, metal_corner4= {kind= "cap", seed= 4},
    metal_corner5= {kind= "slant"}, leather_corner= {kind= "leather"}, hover_corner= {kind= "hover", width= 64, height= 64},
  }},
  {folder= "image/interface/animation/", draw= "spinner", files= {loading= {width= 1024, height= 128}}},
  {folder= "image/interface/slider/", draw= "slider", files= {slider= {width= 640, height= 128}, rest_slider= {width= 128, height= 256, isUpright= true}}},
}
