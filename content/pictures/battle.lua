-- The battlefield: blows and shots, tokens, signs of weapons and of what lasts.
return {
  {folder= "image/battle/animation/", draw= "effect", files= {
    cut= {kind= "slash", paint= "steel"}, claws= {kind= "slash", strokes= 3, paint= "red"}, bite= {kind= "bite"}, blood= {kind= "splash"}, sparks= {kind= "sparks"},
    crossbow= {kind= "muzzle", power= 0.28, paint= "pale"}, acid= {kind= "muzzle", power= 0.6, paint= "toxic"}, pistol= {kind= "muzzle", power= 0.36}, assault_rifle= {kind= "muzzle", power= 0.46}, rifle= {kind= "muzzle", power= 0.56}, shotgun= {kind= "muzzle", power= 0.72}, machine_gun= {kind= "muzzle", power= 0.58},
    confetti= {kind= "confetti"}, flamethrower= {kind= "jet"}, flamethrower_green= {kind= "jet", paint= "toxic"}, acid_splash= {kind= "splash", paint= "toxic"},
    gunpowder_grenade= {kind= "flying", icon= "unlit-bomb", made= "iron", paint= "pale"}, molotov= {kind= "flying", icon= "brandy-bottle", made= "glass"}, gerin= {kind= "flying", icon= "stick-grenade", made= "khaki", paint= "pale"}, pumpkin_bomb= {kind= "flying", icon= "pumpkin-lantern", made= "orange"},
    explosion= {kind= "blast"}, firework1= {kind= "firework"}, firework2= {kind= "firework", paint= "blue white"}, firework3= {kind= "firework", paint= "green gold"},
    engine_rocket= {kind= "flying"}, engine_pg7= {kind= "flying"}, fireball= {kind= "flying"}, fireball_green= {kind= "flying", paint= "toxic"}, fireball_purple= {kind= "flying", paint= "violet"},
  }},
  {folder= "image/battle/animation/", draw= "light", width= 256, files= {
    explosion_spot= {kind= "flicker", paint= "black"}, flash= {kind= "burst", paint= "white"}, shot_light= {kind= "flicker"}, smoke= {kind= "flicker", paint= "grey"},
    smoke_mask= {kind= "flicker", paint= "white", ending= "jpg"}, smoke_texture= {draw= "fall", kind= "veil", isSplit= true, ending= "jpg", width= 512},
    unit_light= {kind= "ring", paint= "gold"}, unit_shadow= {kind= "soft", paint= "black"},
  }},
  -- What flies and lashes; all of it points up
  {folder= "image/battle/animation/", draw= "stroke", width= 256, files= {
    airflow= {kind= "trail", width= 64, height= 256}, roar= {kind= "waves"}, spores= {kind= "cloud"},
    lightning= {kind= "discharge", paint= "coldfire"}, lightning2= {kind= "discharge", count= 13, paint= "coldfire"}, lightning_shot= {kind= "bolt", paint= "coldfire", width= 128},
    icicle= {kind= "shaft", paint= "ice", foot= 0.7, head= 0.3, point= 0.3, width= 48, height= 160},
    chain_base= {kind= "links", paint= "steel", width= 64}, rust_chain_base= {kind= "links", paint= "rust", width= 64}, candy_body= {kind= "links", paint= "red", width= 64},
    chain_tip= {kind= "shaft", paint= "steel", foot= 0.2, head= 0.85, point= 0.55, width= 64, height= 128}, rust_chain_tip= {kind= "shaft", paint= "rust", foot= 0.2, head= 0.85, point= 0.55, width= 64, height= 128},
    tongue_base= {kind= "shaft", paint= "meat", foot= 0.26, head= 0.26, width= 128, height= 256}, tongue_tip= {kind= "shaft", paint= "meat", foot= 0.26, head= 0.5, point= 0.4, round= true, width= 128},
    tentacle_base= {kind= "shaft", paint= "violet", foot= 0.3, head= 0.3, width= 128, height= 256}, tentacle_tip= {kind= "shaft", paint= "violet", foot= 0.3, head= 0.42, point= 0.65, width= 128},
    hand_base= {kind= "shaft", paint= "bone", foot= 0.26, head= 0.26, width= 128, height= 256},
  }},
  {folder= "image/battle/animation/", draw= "object", files= {
    candy_tip= {"spiral-lollipop", "red white", turn= -45, size= 0.7}, hand_tip= {"fist", "bone"}, hand_tip2= {"skeletal-hand", "bone"},
    brainflake= {"brain", "meat"}, dollar= {"money-stack", "green"}, repair= {"auto-repair", "steel"}, candy1= {"wrapped-sweet", "red"}, vine1= {"thorny-vine", "green", width= 256},
    swarm= {"bee", "yellow black", size= 0.36, x= 0.5, y= 0.24, width= 192, with= {{"bee", "yellow black", size= 0.3, x= 0.22, y= 0.5, turn= -30},
      {"bee", "yellow black", size= 0.32, x= 0.76, y= 0.56, mirror= true}, {"bee", "yellow black", size= 0.28, x= 0.46, y= 0.78, turn= 25}}},
  }},
  {folder= "image/battle/", draw= "plate", files= {
    cell_bg= {ground= "none", rim= "white", rimSize= 0.05, width= 128}, cell_step= {shape= "round", ground= "white_paper", worn= 0, width= 128}, cone= {draw= "light", kind= "column", paint= "white", width= 256}, radius= {shape= "ring", ground= "white_paper", band= 0.04, worn= 0, shadow= 0, width= 512}, radius_big= {shape= "ring", ground= "white_paper", band= 0.03, worn= 0, shadow= 0, width= 512}, bg_chance= {shape= "tape", ground= "felt", width= 256, height= 64},
    unit_bg= {shape= "round", ground= "dark_leather"}, unit_bg3= {shape= "round", ground= "velvet"}, unit_bg_friend= {shape= "round", ground= "leather", tint= "moss"}, unit_hp= {shape= "ring", ground= "white_paper", band= 0.06, worn= 0, shadow= 0}, unit_glass= {draw= "glass"}, unit_select= {draw= "light", kind= "ring", paint= "white"}, online_bg= {shape= "round", ground= "dark_metal", rim= "iron"}, online_glass= {draw= "glass"},
    bg_move= {ground= "kraft", rim= "iron", rimSize= 0.04}, bg_enemy= {ground= "dark_leather", rim= "iron", rimSize= 0.04}, bg_weapon= {ground= "dark_metal", rim= "iron", rimSize= 0.04}, bg_weapon2= {ground= "dark_metal", rim= "brass", rimSize= 0.04}, bg_weapon2_1= {ground= "dark_metal", rim= "iron", rimSize= 0.04},
    bg_move_over= {ground= "none", rim= "white", rimSize= 0.06}, bg_enemy_over= {ground= "none", rim= "white", rimSize= 0.06}, bg_weapon_over= {ground= "none", rim= "white", rimSize= 0.06}, bg_player_battle= {ground= "dark_leather", rim= "iron", rimSize= 0.05, rivets= 4}, bg_button_battle= {ground= "dark_leather", rim= "iron", rimSize= 0.05, rivets= 4},
  }},
  {folder= "image/battle/effect/", draw= "plate", shape= "round", ground= "dark_metal", rim= "iron", size= 0.64, hasWords= true, isSign= true, width= 128, files= {
    leg= {icon= "leg", paint= "skin"}, arm= {icon= "arm", paint= "skin"}, body= {icon= "muscular-torso", paint= "skin"}, head= {icon= "knockout", paint= "skin"}, shoulders= {icon= "muscle-up", paint= "skin"}, eye= {icon= "eyeball", paint= "white blue"},
    radiation= {icon= "radioactive", paint= "toxic"}, energy= {icon= "electric", paint= "yellow"}, pill= {icon= "medicines", paint= "white red"}, infection= {icon= "biohazard", paint= "toxic"}, heal= {icon= "healing", paint= "green"}, hangover= {icon= "broken-bottle", paint= "green"}, dysentery= {icon= "stomach", paint= "meat"},
    dodge= {icon= "dodging", paint= "blue"}, christmas= {icon= "pine-tree", paint= "green"}, aquavit= {icon= "square-bottle", paint= "water"}, addiction= {icon= "brandy-bottle", paint= "brownglass"}, addiction_smoke= {icon= "cigarette", paint= "white fire"}, addiction_steroid= {icon= "biceps", paint= "skin"}, addiction_dust= {icon= "sparkles", paint= "gold"},
    rage= {icon= "enrage", paint= "red"}, resist= {icon= "healing-shield", paint= "green"}, speed= {icon= "sprint", paint= "blue"},
    retreat= {icon= "run", paint= "pale"}, bee= {icon= "bee", paint= "yellow black"}, poison= {icon= "poison-bottle", paint= "toxic"}, fire= {icon= "flame", paint= "fire"},
    bleeding= {icon= "drop", paint= "red"}, acid= {icon= "chemical-drop", paint= "yellow"}, stuned= {icon= "knocked-out-stars", paint= "yellow"}, freeze= {icon= "snowflake-2", paint= "ice"},
    wait= {icon= "hourglass", paint= "pale"}, sleep= {icon= "night-sleep", paint= "ice"}, disarm= {icon= "broken-axe", paint= "pale"}, charm= {icon= "hearts", paint= "meat"},
    trap= {icon= "wolf-trap", paint= "pale"}, web= {icon= "spider-web", paint= "pale"}, slow= {icon= "snail", paint= "straw"}, smoke= {icon= "smoke-bomb", paint= "white"},
    broken_shield= {icon= "broken-shield", paint= "orange"}, target= {icon= "crosshair", paint= "red"},
    despair= {icon= "screaming", paint= "ice"}, chieftain= {icon= "crown", paint= "yellow"}, formation= {icon= "shield-echoes", paint= "blue"},
    ambush= {icon= "hidden", paint= "orange"}, shell= {icon= "turtle-shell", paint= "straw"},
  }},
  -- The sign of a weapon beside its damage: the item's outline in one pale piece, or what a beast fights with
  {folder= "image/battle/weapon_icon/", draw= "object", paintAll= "pale", relief= 0.5, fill= 0.92, hasWords= true, like= "image/items/", width= 128, files= {
    fist= {"fist"}, bite= {"fangs"}, claws= {"claw-slashes"}, blow= {"punch-blast"}, sting= {"wasp-sting"}, spit= {"goo-spurt"}, tongue= {"lizard-tongue"},
    web= {"spider-web"}, howl= {"wolf-howl"}, spores= {"poison-gas"}, spell= {"magic-swirl"}, fireball= {"fireball"}, summon= {"hunting-horn"},
    heal= {"health-normal"}, bomb= {"unlit-bomb"}, trap= {"wolf-trap"}, chain= {"meat-hook"}, snowball= {"snowflake-2"}, icicle= {"stalactites"},
    barrel= {"oil-drum"}, mushroom= {"spotted-mushroom"}, fireplace= {"campfire"}, t34= {"tank"},
  }},
  -- Bare hands, and what beasts and companions fight with, where a weapon would lie
  {folder= "image/", draw= "object", isAged= true, width= 170, files= {
    ["items/weapon"]= {"fist", "skin"}, ["items/bite"]= {"fangs", "bone"}, ["items/claws"]= {"claw-slashes", "bone"},
  }},
  {folder= "image/items/pet_weapon/", draw= "object", isAged= true, width= 170, files= {
    raven1= {"bird-claw", "bone"}, raven2= {"crow-dive", "grey"}, raven3= {"bleeding-eye", "bone blood"},
    wolf1= {"fangs", "bone"}, wolf2= {"wolf-howl", "white"}, wolf3= {"wolf-head", "white"},
    pumpkin2= {"plant-seed", "straw"}, pumpkin3= {"thorny-vine", "green"}, polar_fox1= {"fox-head", "white"}, polar_fox2= {"triple-scratches", "ice"},
    paw_bear= {"flat-paw-print", "white"}, roar_bear= {"bear-face", "white"}, bear_attack= {"earth-crack", "ice"},
  }},
  {folder= "image/interface/animation/", draw= "object", files= {hand1= {"open-palm", "skin"}, hand2= {"grab", "skin"}}},
}
