-- Plates, captions, slots, bars, lights and shades of the interface.
return {
  {folder= "image/interface/bottom/", draw= "plate", ground= "dark_leather", radius= 0.06, stitches= 0.07, paint= "bone", size= 0.6, files= {
    bottom_character= {icon= "@survivor"}, bottom_quest= {icon= "scroll-unfurled"}, bottom_shop= {icon= "shop"}, bottom_inventory= {icon= "backpack"},
    bottom_droplist= {icon= "locked-chest"}, bottom_recipe= {icon= "hammer-nails"},
    screen= {ground= "dark_metal", tint= "moss", tintStrength= 0.5, rim= "iron", rimSize= 0.1, rivets= 4, rivetInset= 0.09, stitches= 0, radius= 0.16, worn= 0.7, raised= -1},
    panel_droplist_light= {draw= "light", kind= "soft", paint= "white"},
  }},
  {folder= "image/interface/top/", draw= "plate", files= {
    game_stat_field= {ground= "felt", radius= 0.3, raised= -1, worn= 0.5}, game_ability_light= {draw= "light", kind= "streak", paint= "white"},
    hp0= {draw= "bar", frame= "iron"}, hp1= {draw= "bar", isFull= true},
  }},
  {folder= "image/interface/bg/", draw= "plate", files= {
    caption_bg= {shape= "tape", ground= "white_paper", worn= 0.15}, caption_bg_brown= {shape= "tape", ground= "leather"},
    caption_bg_over= {shape= "tape", ground= "leather", tint= "orange", tintStrength= 0.55}, caption_brown2= {shape= "tape", ground= "leather", seed= 2},
    caption_green= {shape= "tape", ground= "light_paper", tint= "green", tintStrength= 0.62, worn= 0.25}, caption_green_big= {shape= "tape", ground= "light_paper", tint= "green", tintStrength= 0.62, worn= 0.25},
    caption_white2= {shape= "tape", ground= "white_paper", worn= 0.15, seed= 2}, title_bg= {shape= "tape", ground= "felt", alpha= 0.85}, game_title_bg= {shape= "tape", ground= "felt"},
    event_name_bg= {shape= "tape", ground= "white_paper"}, price_plate= {shape= "tag", ground= "white_paper", worn= 0.2}, bg_refresh_base= {draw= "bar", isFull= true, paint= "white"},
    hint_list_plate= {shape= "torn", ground= "kraft"}, shop_tape4= {shape= "tape", ground= "white_paper"}, base_tape= {shape= "tape", ground= "pale_cloth"},
    divider_horizontal= {draw= "divider"}, white_line= {draw= "divider"}, divider_vertical= {draw= "divider"},
    notice_bg2= {shape= "wedge", ground= "dark_metal", rim= "iron", rimSize= 0.05}, notice_bg2_light= {draw= "light", kind= "soft", paint= "red"}, timer_refresh_base= {shape= "plate", ground= "felt"},
    currency_up_bg= {ground= "dark_leather", stitches= 0.08}, currency_bg= {ground= "dark_leather", radius= 0.3, stitches= 0.1}, currency_bg3= {ground= "dark_leather", radius= 0.3, rim= "brass", rimSize= 0.05},
    currency_bg3_light= {draw= "light", kind= "streak", paint= "gold"}, cloud_text_bg= {shape= "torn", ground= "dark_leather"}, player_info_bg= {ground= "felt", rim= "iron", rimSize= 0.03},
    quest_slot= {shape= "torn", ground= "paper"}, quest_bg= {shape= "torn", ground= "paper"}, lock_method_bg= {ground= "kraft", rim= "iron", rimSize= 0.04, rivets= 4},
    nurse_bg= {ground= "light_paper", rim= "leather", rimSize= 0.04}, workshop_lab_bg= {ground= "dark_metal", rim= "steel", rimSize= 0.04}, advice= {shape= "torn", ground= "light_paper", icon= "light-bulb", paint= "yellow", size= 0.7},
    workshop_rare1= {ground= "dark_leather", rim= "grey", rimSize= 0.05}, workshop_rare2= {ground= "dark_leather", rim= "green", rimSize= 0.05}, workshop_rare3= {ground= "dark_leather", rim= "blue", rimSize= 0.05},
    workshop_rare4= {ground= "dark_leather", rim= "violet", rimSize= 0.05}, workshop_rare5= {ground= "dark_leather", rim= "orange", rimSize= 0.05},
    banner= {draw= "banner"}, tight_banner= {draw= "banner", seed= 3}, shop_gradient= {draw= "plate", ground= "pale_cloth", tint= "grey", radius= 0.02, worn= 1, shadow= 0, glow= "white", glowStrength= 0.4}, banner_rope= {draw= "rope"},
    brown_dot= {draw= "object", [1]= "plain-circle", [2]= "leather", fill= 0.5}, notice_number2= {shape= "round", ground= "rust", tint= "red", rim= "iron"}, notice_number_3= {shape= "round", ground= "rust", tint= "red", rim= "brass"},
    circle128= {shape= "round", ground= "none", rim= "white", rimSize= 0.06}, green_circle= {shape= "round", ground= "white_paper", tint= "toxic", tintStrength= 1, rim= "iron"}, orange_circle= {shape= "round", ground= "rust", tint= "orange", rim= "iron"},
    light_circle= {draw= "light", kind= "ring", paint= "gold"}, perk_connector= {draw= "texture", ground= "white_paper"}, orange_path= {draw= "edge", kind= "railway"}, green_path= {shape= "plate", ground= "white_paper", tint= "toxic", tintStrength= 1, worn= 0, shadow= 0},
    star1= {draw= "light", kind= "burst", paint= "white"}, quest_star= {draw= "object", [1]= "round-star", [2]= "gold"},
    bg_grad= {draw= "texture", ground= "felt"}, bg1= {ground= "felt", radius= 0.1, worn= 0.6}, complete_bg= {shape= "tape", ground= "felt", worn= 0.6}, bg_emba_top= {ground= "dark_metal", rim= "iron", rimSize= 0.07},
  }},
  {folder= "image/interface/notification/", draw= "plate", files= {
    notification_bg1= {ground= "dark_leather", stitches= 0.06}, notification_bg2= {ground= "dark_leather", stitches= 0.08}, notification_arrow1= {draw= "object", [1]= "play-button", [2]= "pale"},
    notification_arrow2= {draw= "object", [1]= "play-button", [2]= "pale", mirror= true}, dot_1= {draw= "object", [1]= "plain-circle", [2]= "black", fill= 0.6}, dot_2= {draw= "object", [1]= "plain-circle", [2]= "gold", fill= 0.6},
    complete_icon1= {draw= "object", [1]= "magnifying-glass", [2]= "pale"}, complete_icon2= {draw= "object", [1]= "check-mark", [2]= "green"}, complete_question= {draw= "object", [1]= "help", [2]= "pale"},
    icon_halloween= {draw= "object", [1]= "pumpkin-lantern", [2]= "orange"}, notification_bg_light= {draw= "mask", kind= "plate", ending= "jpg", width= 512, height= 160, soft= 0.2},
  }},
  -- Slots by rarity: plain, green, blue, violet, orange, red
  {folder= "image/interface/item_rarity/", draw= "plate", ground= "dark_leather", raised= -1, worn= 0.5, radius= 0.1, rimSize= 0.06, files= {
    slot_bg= {}, slot_bg2= {rim= "iron"}, slot_bg_over= {}, slot_bg_equip= {rim= "iron", rivets= 4, rivetInset= 0.1}, slot_bg_rare= {}, bg_slot= {rim= "iron"},
    slot_bg_r1= {glow= "grey", glowStrength= 0.25}, slot_bg_r2= {glow= "green", rim= "green"}, slot_bg_r3= {glow= "blue", rim= "blue"}, slot_bg_r4= {glow= "violet", rim= "violet"},
    slot_bg_r5= {glow= "orange", rim= "orange"}, slot_bg_r6= {glow= "red", rim= "red"},
    item_rar1= {glow= "grey", glowStrength= 0.25}, item_rar2= {glow= "green", rim= "green"}, item_rar3= {glow= "blue", rim= "blue"}, item_rar4= {glow= "violet", rim= "violet"}, item_rar5= {glow= "orange", rim= "orange"}, item_rar6= {glow= "red", rim= "red"},
    miniloc_item_bg= {ground= "kraft", raised= 1, rim= "brass"}, miniloc_item_rare1= {glow= "grey", glowStrength= 0.25}, miniloc_item_rare2= {glow= "green", rim= "green"}, miniloc_item_rare3= {glow= "blue", rim= "blue"},
    miniloc_item_rare4= {glow= "violet", rim= "violet"}, miniloc_item_rare5= {glow= "orange", rim= "orange"}, miniloc_item_rare6= {glow= "red", rim= "red"},
    battle_rar2= {glow= "green", rim= "green"}, battle_rar3= {glow= "blue", rim= "blue"}, battle_rar4= {glow= "violet", rim= "violet"}, battle_rar5= {glow= "orange", rim= "orange"}, battle_rar6= {glow= "red", rim= "red"},
    slot_reward_1= {glow= "grey", glowStrength= 0.25}, slot_reward_2= {glow= "green", rim= "green"}, slot_reward_3= {glow= "blue", rim= "blue"}, slot_reward_4= {glow= "violet", rim= "violet"}, slot_reward_5= {glow= "orange", rim= "orange"}, slot_reward_6= {glow= "red", rim= "red"},
    item_bg_selected= {draw= "light", kind= "veil", paint= "white"}, rarity_frame_extra= {shape= "plate", ground= "none", rim= "white", rimSize= 0.05},
    item_durability= {draw= "bar", isFull= true, paint= "white", inset= 0.06}, item_durability2= {draw= "bar", isFull= true, paint= "white", inset= 0.06}, empty_artefact_slot= {icon= "help", paint= "grey"}, trader_locked= {ground= "felt", rimSize= 0},
  }},
  {folder= "image/interface/item_rarity/slot_bg_ragged_r", draw= "plate", shape= "torn", ground= "kraft", worn= 0.3, shadow= 0, tear= 0.1, files= {
    ["1"]= {}, ["2"]= {tint= "green", tintStrength= 0.6}, ["3"]= {tint= "blue", tintStrength= 0.6}, ["4"]= {tint= "violet", tintStrength= 0.6}, ["5"]= {tint= "orange", tintStrength= 0.6}, ["6"]= {tint= "red", tintStrength= 0.6},
  }},
  {folder= "image/interface/masks/", draw= "shade", ending= "jpg", files= {
    -- The night over the backpack is even and mild: its papers must stay legible.
    mask_night2= {draw= "texture", ground= "white_paper", tint= "ice", light= 0.72}, mask_light2= {draw= "texture", ground= "light_paper", light= 0.95},
    mask_night= {kind= "night"}, mask_light= {kind= "fire"}, mask_shadow_map= {kind= "rim"}, mask_light_map= {kind= "centre"},
    effect_mask3= {kind= "rim"}, mask_blood= {kind= "blood"}, mask_item_shadow= {kind= "card", width= 512},
    cloud_mask= {draw= "mask", kind= "plate", width= 512, height= 256, soft= 0.22, radius= 0.3}, circle_mask= {draw= "mask", kind= "round", width= 128},
    npc_mask= {draw= "mask", kind= "round", inset= 0.03}, npc_bg= {draw= "plate", shape= "round", ground= "felt", shadow= 0, raised= -1}, npc_border= {draw= "plate", shape= "round", ground= "none", rim= "iron", rimSize= 0.055},
    -- Weather over the whole map
    weather_frost= {kind= "frost", width= 960, height= 540}, weather_haze= {kind= "haze", width= 960, height= 540}, weather_dark= {kind= "night", width= 960, height= 540},
  }},
  {folder= "image/interface/light/", draw= "light", files= {
    light_100= {kind= "beam", paint= "yellow"}, light2_100= {kind= "soft", paint= "yellow"}, light= {kind= "soft", paint= "fire"}, fire_light= {kind= "flicker"}, fire_light2= {kind= "flicker", paint= "white"},
    banner_light= {kind= "column", paint= "gold"}, fire_light3= {kind= "flicker", seed= 3}, fire_light4= {kind= "flicker", seed= 4}, fire_light5= {kind= "flicker", seed= 5}, quest_light= {kind= "soft", paint= "gold"}, wheel_light= {kind= "burst", paint= "gold"},
  }},
  {folder= "image/interface/events/", draw= "plate", ending= "jpg", files= {
    arrow_down= {draw= "object", [1]= "play-button", [2]= "leather", turn= 90}, dialog_bg1= {draw= "texture", ground= "kraft", light= 1.08}, dialog_bg1_2= {draw= "texture", ground= "kraft", light= 1.2}, dialog_bg2= {draw= "texture", ground= "kraft", light= 0.62}, dialog_bg2_2= {draw= "texture", ground= "kraft", light= 0.7},
    event_bg= {draw= "texture", ground= "paper"}, illustration_bg= {draw= "texture", ground= "white_paper"}, illustration_mask= {draw= "mask", kind= "torn", inset= 0.035},
    event_portrait_bg= {ground= "white_paper", radius= 0.01, worn= 0.15}, event_portrait_mask= {draw= "mask", kind= "plate", inset= 0.06, radius= 0.01}, event_paperclip= {draw= "object", [1]= "paper-clip", [2]= "steel"},
  }},
  {folder= "image/interface/rest/", draw= "plate", files= {rest_frame= {ground= "none", radius= 0.08, rim= "iron", rimSize= 0.08}}},
  {folder= "image/interface/level/", draw= "plate", files= {
    lvl_bg= {shape= "hexagon", ground= "dark_metal"}, lvl_bg_mask= {shape= "hexagon", ground= "none", rim= "white", rimSize= 0.09}, lvlup_1= {draw= "object", [1]= "laurels", [2]= "gold"}, lvlup_2= {draw= "light", kind= "burst", paint= "gold"},
    pb_lvl_bg= {draw= "bar"}, pb_lvl_mask= {ground= "none", rim= "iron", rimSize= 0.12, radius= 0.5},
  }},
  {folder= "image/interface/perk/", draw= "banner", files= {
    border_bronze1= {tint= "copper"}, border_bronze2= {tint= "copper"}, border_gold1= {tint= "gold"}, border_gold2= {tint= "gold"}, border_silver1= {tint= "steel"}, border_silver2= {tint= "steel"}, border_hw1= {tint= "orange"}, border_hw2= {tint= "orange"}, border_ny1= {tint= "ice"}, border_ny2= {tint= "ice"},
  }},
  {folder= "image/interface/rate_app/", draw= "texture", files= {rate_bg= {ground= "kraft"}, rate_bg_mask= {draw= "mask", kind= "paint"}, star_on= {draw= "object", [1]= "round-star", [2]= "gold"}, star_off= {draw= "object", [1]= "round-star", [2]= "black"}}},
  {folder= "image/interface/", draw= "plate", files= {
    vastel_logo= {draw= "logo", paint= "paper", paint2= "orange"}, procress_notice= {shape= "ring", ground= "white_paper", band= 0.1, worn= 0, shadow= 0}, procress_notice_bg= {shape= "round", ground= "dark_metal", rim= "iron"},
    search_circle= {shape= "ring", ground= "white_paper", band= 0.05, width= 512, worn= 0, shadow= 0}, search= {shape= "round", ground= "none", rim= "iron", rimSize= 0.07, width= 512}, refresh= {draw= "object", [1]= "clockwise-rotation", [2]= "pale", width= 512},
    black_mask= {draw= "hole", width= 1024, height= 128, side= 56}, star1= {draw= "light", kind= "burst", paint= "white", width= 256}, exp_boost= {draw= "object", [1]= "upgrade", [2]= "gold"}, battle_gate_border= {draw= "edge", kind= "girder", width= 1472, height= 192},
  }},
}
