-- Buttons and captions. A pressed twin (its name ends in _over) needs no line of its own.
return {
  {folder= "image/interface/buttons/", draw= "plate", files= {
    -- Dark words lie on these.
    button1= {shape= "plate", ground= "kraft", rim= "iron", rimSize= 0.06, rivets= 2, rivetInset= 0.2, rivetSize= 0.05},
    button1_green= {shape= "plate", ground= "kraft", tint= "green", rim= "iron", rimSize= 0.06, rivets= 2, rivetInset= 0.2, rivetSize= 0.05},
    button2= {shape= "plate", ground= "leather", rim= "iron", rivets= 4},
    button3= {shape= "plate", ground= "kraft", rim= "iron", rimSize= 0.06},
    button4= {shape= "plate", ground= "rust", tint= "red", tintStrength= 0.75, rim= "iron", rimSize= 0.07, rivets= 4, rivetInset= 0.17},
    button5= {shape= "plate", ground= "dark_leather", stitches= 0.1},
    bottom_panel= {shape= "plate", ground= "dark_leather", stitches= 0.12},
    shop_button1= {shape= "plate", ground= "metal", tint= "orange", rim= "brass", rimSize= 0.06},
    shop_button2= {shape= "round", ground= "rust", tint= "red", rim= "iron", icon= "cancel", size= 0.42, paint= "bone"},
    circle_button= {shape= "round", ground= "dark_metal", rim= "iron", rimSize= 0.1},
    button_gray= {shape= "plate", ground= "dark_metal", rim= "iron", rimSize= 0.06},
    wheel_button= {ground= "wood", rim= "brass", rimSize= 0.06}, wheel_button2= {ground= "wood", tint= "red", rim= "brass", rimSize= 0.06},
    halloween_button1= {ground= "wood", tint= "orange", tintStrength= 0.6, rim= "iron", rimSize= 0.06}, halloween_button2= {ground= "wood", tint= "violet", tintStrength= 0.6, rim= "iron", rimSize= 0.06}, halloween_button3= {ground= "wood", tint= "moss", tintStrength= 0.6, rim= "iron", rimSize= 0.06},
    ny_button1= {ground= "wood", tint= "blue", tintStrength= 0.6, rim= "ice", rimSize= 0.06}, ny_button2= {ground= "wood", tint= "red", tintStrength= 0.6, rim= "ice", rimSize= 0.06}, ny_button3= {ground= "wood", tint= "green", tintStrength= 0.6, rim= "ice", rimSize= 0.06},
    circle_button_on= {shape= "round", ground= "dark_metal", rim= "brass", rimSize= 0.1, glow= "orange"}, button5_first= {shape= "plate", ground= "dark_leather", stitches= 0.1, seed= 3},
    button_sorting_on= {ground= "leather", rim= "iron", icon= "settings-knobs"}, button_sorting_off= {ground= "dark_metal", rim= "iron", icon= "settings-knobs", paint= "grey"},
    button_trash_on= {ground= "leather", rim= "iron", icon= "trash-can"}, button_trash_off= {ground= "dark_metal", rim= "iron", icon= "trash-can", paint= "grey"},
    button_amount_on= {shape= "tag", ground= "leather", rim= "iron", rimSize= 0.06}, button_amount_off= {shape= "tag", ground= "dark_metal", rim= "iron", rimSize= 0.06},
    minion_button= {shape= "plate", ground= "wood", rim= "iron", icon= "minions", paint= "bone"},
    trophy_button= {shape= "plate", ground= "wood", rim= "iron", icon= "trophies-shelf", paint= "bone"},
  }},
}
