-- The perks of the seasons, their armours before they are full-grown, and the twigs that deck the screens.
return {
  {folder= "image/perks/", draw= "object", paint= "pale", relief= 0.7, fill= 0.9, width= 192, files= {
    grave_calm= {"tombstone"}, owl_sight= {"night-vision"}, aspen_stake= {"stake-hammer"}, sweet_tooth= {"wrapped-sweet"},
    witch_brew= {"cauldron"}, soul_ledger= {"scroll-quill"}, bat_wing= {"bat-wing"}, reapers_respite= {"scythe"},
    felt_boots= {"fur-boot"}, first_of_january= {"person-in-bed"}, icebreaker= {"ice-cube"}, sleigh_track= {"snowflake-2"},
    string_bag= {"frozen-orb"}, snow_fort= {"snowman"}, frosts_sack= {"swap-bag"}, midnight_wish= {"sparkles"},
  }},
  {folder= "image/armor/", draw= "figure", width= 512, height= 900, hair= "darkwood", beard= "darkwood", shirt= "black", trousers= "black", files= {
    demon_armor1= {boots= "leather", belt= "red", armor= {"vest", "red"}},
    demon_armor2= {boots= "iron", gloves= "red", armor= {"bands", "red"}, pads= "black"},
    demon_armor3= {boots= "iron", gloves= "red", armor= {"scales", "red"}, pads= "red", spikes= "bone", hood= "black"},
  }},
  {folder= "image/armor/", draw= "figure", width= 512, height= 900, hair= "darkwood", beard= "darkwood", shirt= "blue", trousers= "blue", files= {
    frost_armor1= {boots= "fur", scarf= "white", armor= {"vest", "ice"}},
    frost_armor2= {boots= "fur", gloves= "ice", armor= {"bands", "ice"}, pads= "white", furHat= "white"},
    frost_armor3= {boots= "ice", gloves= "ice", armor= {"plate", "ice"}, pads= "ice", spikes= "ice", furHat= "white"},
  }},
  {folder= "image/interface/seasonal/new_year/", draw= "branch", files= {
    ny_branch1= {from= {0.12, 0.8}, to= {0.85, 0.3}}, ny_branch4= {from= {0.12, 0.2}, to= {0.85, 0.7}, bauble= "gold"},
    ny_branch2= {from= {1, 0.95}, to= {0.2, 0.8}, bauble= "gold"}, ny_branch7= {from= {0.9, 0.15}, to= {0.2, 0.7}},
    ny_branch5= {from= {1, 0.93}, to= {0.25, 0.88}}, ny_branch6= {from= {0, 0.93}, to= {0.7, 0.9}},
  }},
}
