-- Pale signs of the interface: screens tint them. The icon comes first, then what it is made of.
return {
  {folder= "image/interface/icon/", draw= "object", paint= "pale", relief= 0.55, fill= 0.86, files= {
    -- Needs: plain, coloured and small ones
    food_icon= {"meat"}, water_icon= {"drop"}, energy_icon= {"electric"},
    food_icon2= {"meat", "meat bone"}, water_icon2= {"drop", "water"}, hp_icon2= {"hearts", "blood"},
    energy_icon2= {"electric", "yellow"}, energy_red_icon2= {"electric", "red"},
    hp_icon3= {"hearts", "blood"}, food_icon3= {"meat", "meat bone"}, water_icon3= {"drop", "water"},
    energy_icon3= {"electric", "yellow"}, radiation_icon3= {"radioactive", "toxic"},
    radiation_icon= {"radioactive"}, radiation_icon2= {"radioactive", "toxic"}, rad_icon= {"radioactive", "toxic"},
    icon_death= {"skull-crossed-bones"}, xp1= {"upgrade", "gold"},
    -- Battle
    action_point_icon= {"round-star", "gold"}, action_point_icon_over= {"round-star", "black"},
    armor_icon= {"breastplate"}, armor_piercing_icon= {"cracked-shield"}, broken_weapon_icon= {"shattered-sword", "red"},
    bullet_icon= {"heavy-bullets", "brass"}, bullet_icon2= {draw= "plate", ground= "white_paper", worn= 0, shadow= 0, width= 40, height= 128}, damage_icon= {"bloody-sword"},
    range_icon= {"crosshair"}, range_old= {"crosshair"}, cover_old= {"shield"}, melee_icon= {"crossed-swords"},
    summon_icon= {"wolf-howl"}, leader_icon= {"crown"}, weapon_icon= {"ak47u"}, weapon= {"fist"}, light_weapon= {"pistol-gun"},
    escape= {"run"}, move= {"walk"}, terrain_pentagram= {"pentacle", "red"}, terrain_warning= {"hazard-sign", "orange"},
    -- The round buttons over the map
    move_icon= {"pause-button"}, move_icon2= {"walk"}, move_icon_light= {draw= "light", kind= "burst", paint= "gold"}, icon_sleep= {"night-sleep"},
    icon_map= {"treasure-map"}, icon_marker= {"position-marker"}, icon_pause= {"pause-button"},
    -- What things do
    icon_car= {"@zhiguli", paintAll= "pale"}, icon_mask= {"@gas_mask"}, icon_fuel= {"jerrycan"}, icon_search_bonus= {"magnifying-glass"},
    icon_armor= {"breastplate"}, icon_battery2= {"battery-75"}, icon_radiation= {"radioactive"}, icon_speed= {"speedometer"},
    icon_weight= {"weight"}, icon_weight2= {"backpack"}, icon_weight3= {"weight"}, icon_wear= {"clothes"}, icon_pin= {"pin"},
    icon_healing= {"first-aid-kit", "white red"}, icon_clock= {"alarm-clock"}, icon_fight= {"crossed-swords"}, icon_shield= {"shield"},
    -- Commands
    sound_icon= {"speaker"}, music_icon= {"musical-notes"}, privacy_icon= {"padlock"}, icon_ads= {"tv"},
    icon_arrow= {"play-button"}, icon_arrow2= {"fast-forward-button"}, small_arrow= {"play-button"},
    icon_checkmark= {"check-mark", "green"}, icon_done= {"check-mark", "green"}, icon_clear= {"trash-can"},
    icon_close= {"cross-mark"}, icon_close2= {"cross-mark", "red"}, icon_plus2= {"health-normal"},
    icon_dots= {"plain-circle", x= 0.2, size= 0.2, with= {{"plain-circle", size= 0.2}, {"plain-circle", x= 0.8, size= 0.2}}}, icon_enter= {"return-arrow"}, icon_eye_hide= {"sight-disabled"}, icon_eye_show= {"semi-closed-eye"},
    icon_help= {"help"}, icon_info= {"info"}, icon_question= {"help"}, icon_lock= {"padlock", "iron"}, icon_lock2= {"padlock", "white"},
    icon_reload= {"anticlockwise-rotation"}, icon_refresh_base= {"clockwise-rotation"}, icon_search= {"magnifying-glass"},
    icon_star= {"round-star"}, icon_phone= {"smartphone"}, icon_cloud= {"cloud-upload"}, floppy_icon= {"save"},
    -- Places, work and stories
    icon_location= {"position-marker"}, icon_route= {"trail"}, icon_shop= {"shop"}, icon_story= {"open-book"}, icon_new= {"sparkles", "yellow"},
    icon_quest= {"scroll-unfurled"}, icon_quest_hint= {"light-bulb", "yellow"}, ui_quest_icon= {"hazard-sign", "yellow"},
    icon_lab= {"microscope"}, icon_master1= {"hammer-nails"}, icon_master2= {"auto-repair"}, icon_master4= {"gear-hammer"},
    event_random_item= {"perspective-dice-six-faces-random"},
    nurse_hp= {"hearts", "blood"}, nurse_radiation= {"radioactive", "toxic"}, nurse_disease= {"virus", "toxic"}, nurse_healing= {"healing", "green"},
    -- Seasons
    icon_beard= {"beard", "white"}, icon_tree= {"pine-tree", "green"}, icon_demon= {"daemon-skull", "red"}, icon_biohazard= {"biohazard", "toxic"},
    icon_herbicide= {"spray", "toxic"}, icon_halloween_notification= {"pumpkin-lantern", "orange"}, icon_new_year_notification= {"pine-tree", "green"},
  }},
  {folder= "image/interface/icon_stat/", draw= "object", files= {icon1= {"hearts", "blood"}}},
  {folder= "image/interface/arrow/", draw= "object", paint= "pale", relief= 0.6, files= {
    icon_arrow= {"play-button"}, icon_exp= {"upgrade", "gold"}, arrow_up= {"play-button", turn= -90}, arrow= {"play-button", "leather"},
    arrow_over= {"play-button", "orange"}, icon_back= {"play-button"}, icon_back_over= {"play-button", "orange"},
    base_arrow= {"plain-arrow", "leather"}, tutorial_arrows= {"contract", "orange"}, back= {"fast-forward-button"},
  }},
  {folder= "image/interface/receipt_icon/", draw= "object", paint= "pale", relief= 0.6, files= {
    ["1"]= {"open-book"}, ["2"]= {"wood-cabin"}, ["3"]= {"medicines"}, ["4"]= {"hammer-nails"}, ["5"]= {"ak47"}, ["6"]= {"gears"}, ["7"]= {"kevlar-vest"}, ["8"]= {"@zhiguli", paintAll= "pale"},
    ["9"]= {"cooking-pot"},
  }},
  -- What belongs into an empty slot, as a shadow
  {folder= "image/interface/slot/", draw= "object", paint= "grey", relief= 0.4, files= {
    armor= {"kevlar-vest"}, breath= {"@gas_mask"}, light= {"flashlight"}, transport= {"@zhiguli", paintAll= "grey"}, backpack= {"backpack"},
  }},
  {folder= "image/interface/flag/", draw= "plate", shape= "round", ground= "rust", tint= "red", rim= "iron", size= 0.5, files= {
    flag_ally= {icon= "wolf-head", tint= "moss"}, flag_ally_hunger= {icon= "meat"}, flag_armor= {icon= "cracked-shield"}, flag_gift= {icon= "present", tint= "orange"},
    flag_loot= {icon= "locked-chest", tint= "moss"}, flag_new= {icon= "sparkles", tint= "orange"}, flag_perk= {icon= "upgrade", tint= "moss"}, flag_quest= {icon= "scroll-unfurled", tint= "orange"},
    flag_quest2= {icon= "scroll-unfurled", tint= "moss"}, flag_sale2= {icon= "@price_tag"}, shop_flag_ad= {icon= "tv", tint= "blue"}, shop_flag_new= {icon= "sparkles", tint= "orange"},
    shop_flag_sale= {icon= "@price_tag"}, offer_sale= {rim= "brass", rimSize= 0.06},
  }},
  -- Players meet elsewhere, too: neutral signs, no maker's mark
  {folder= "image/interface/social/", draw= "plate", radius= 0.24, ground= "dark_metal", size= 0.56, rim= "iron", files= {
    fb= {icon= "three-friends", tint= "blue"}, vk= {icon= "discussion", tint= "blue"}, discord= {icon= "headphones", tint= "violet"},
    googleplay= {icon= "play-button", tint= "moss"}, appstore= {icon= "apple-seeds", tint= "grey"}, huawei= {icon= "lotus-flower", tint= "red"},
  }},
  {folder= "image/lang/", draw= "flag", files= {
    ru= {bands= "white blue red"}, 
    en= {bands= "denim", with= {
      {bars= 1, size= 1, thick= 0.15, turn= 45}, {bars= 1, size= 1, thick= 0.15, turn= -45},
      {bars= 1, size= 1, thick= 0.05, turn= 45, paint= "red"}, {bars= 1, size= 1, thick= 0.05, turn= -45, paint= "red"},
      {bars= 1, size= 1, thick= 0.26}, {bars= 1, size= 1, thick= 0.26, turn= 90},
      {bars= 1, size= 1, thick= 0.15, paint= "red"}, {bars= 1, size= 1, thick= 0.15, turn= 90, paint= "red"}}},
    br= {bands= "green", with= {{icon= "plain-square", paint= "yellow", size= 0.5, turn= 45}, {icon= "plain-circle", paint= "blue", size= 0.34}}},
    de= {bands= "black red gold"}, es= {bands= "red yellow yellow red"}, fr= {bands= "blue white red", upright= true},
    id= {bands= "red white"}, it= {bands= "green white red", upright= true}, ja= {bands= "white", with= {{icon= "plain-circle", paint= "red", size= 0.42}}},
    ko= {bands= "white", with= {
      {size= 0.36, paint= "red"}, {size= 0.36, isHalf= true, turn= 30, paint= "denim"},
      {size= 0.18, x= 0.422, y= 0.455, paint= "red"}, {size= 0.18, x= 0.578, y= 0.545, paint= "denim"},
      {bars= 3, size= 0.17, thick= 0.028, x= 0.26, y= 0.33, turn= -55, paint= "black"}, {bars= 3, size= 0.17, thick= 0.028, x= 0.74, y= 0.67, turn= -55, paint= "black"},
      {bars= 3, size= 0.17, thick= 0.028, x= 0.74, y= 0.33, turn= 55, paint= "black"}, {bars= 3, size= 0.17, thick= 0.028, x= 0.26, y= 0.67, turn= 55, paint= "black"},
      {bars= 1, size= 0.13, thick= 0.018, x= 0.74, y= 0.67, turn= 35}, {bars= 1, size= 0.04, thick= 0.018, x= 0.26, y= 0.67, turn= -35},
      {bars= 1, size= 0.04, thick= 0.018, x= 0.703, y= 0.356, turn= -35}, {bars= 1, size= 0.04, thick= 0.018, x= 0.777, y= 0.304, turn= -35}}},
  }},
  {folder= "image/icon_marker/", draw= "object", paint= "pale", relief= 0.5, files= {
    ["1"]= {"position-marker"}, ["2"]= {"flag-objective"}, ["3"]= {"round-star"}, ["4"]= {"skull-crossed-bones"}, ["5"]= {"hazard-sign"},
    ["6"]= {"campfire"}, ["7"]= {"locked-chest"}, ["8"]= {"jerrycan"}, ["9"]= {"first-aid-kit"}, ["10"]= {"meat"},
    ["11"]= {"crossed-swords"}, ["12"]= {"house"}, ["13"]= {"fishing-pole"}, ["14"]= {"mushroom"}, ["15"]= {"help"},
  }},
  {folder= "image/interface/warning/", draw= "plate", shape= "round", ground= "dark_metal", rim= "iron", size= 0.62, files= {
    warning_disease= {icon= "virus", paint= "toxic"}, warning_boost= {icon= "upgrade", paint= "gold"}, warning_caps= {icon= "two-coins", paint= "gold"},
    warning_daily= {icon= "calendar", paint= "paper red"}, warning_notice= {icon= "hazard-sign", paint= "orange"}, warning_rate= {icon= "round-star", paint= "gold"},
    warning_death= {icon= "skull-crossed-bones", paint= "bone"}, warning_advice= {icon= "light-bulb", paint= "yellow"}, warning_new_year= {icon= "pine-tree", paint= "green"},
    warning_ny_gift= {icon= "present", paint= "red gold"}, warning_offer= {icon= "@price_tag", paint= "red"}, warning_halloween= {icon= "pumpkin-lantern", paint= "orange"},
    warning_halloween2= {icon= "grim-reaper", paint= "bone"}, warning_emba= {icon= "biohazard", paint= "toxic"}, warning_disk= {icon= "save", paint= "blue"},
    warning_workload= {icon= "weight", paint= "iron"}, warning_easter1= {icon= "easter-egg", paint= "yellow red"}, warning_easter2= {icon= "rabbit-head", paint= "greyfur"},
  }},
  {folder= "image/interface/events/icon_", draw= "object", paint= "leather", files= {
    talk= {"discussion"}, battle= {"crossed-swords", "iron"}, item= {"knapsack"}, pause= {"pause-button"}, exit= {"exit-door"}, default= {"play-button"},
  }},
}
