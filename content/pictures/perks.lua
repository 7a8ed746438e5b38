-- Perks: a pale sign for each, which the screens tint and lay on the medal of its rank, and the cloth behind it.
return {
  {folder= "image/perks/", draw= "object", paint= "pale", relief= 0.7, fill= 0.9, width= 192, files= {
    default_image= {"round-star"},
    healthy= {"heart-plus"}, training= {"weight-lifting-up"}, pathfinder= {"walking-boot"}, small_appetite= {"bread-slice"}, camel= {"camel"},
    tireless= {"run"}, sound_sleeper= {"night-sleep"}, woodcutter= {"wood-axe"}, herbalist= {"herbs-bundle"}, scavenger= {"knapsack"},
    angler= {"fishing-pole"}, sharp_eye= {"semi-closed-eye"}, quick_hands= {"gear-hammer"}, thrifty= {"hand-saw"}, butcher= {"meat-cleaver"},
    cook= {"cooking-pot"}, ransacker= {"archive-research"}, night_owl= {"owl"}, iron_stomach= {"stomach"}, quick_healer= {"bandage-roll"},
    rad_hardened= {"@gas_mask"}, pharmacist= {"pill"}, reloader= {"bullets"}, driver= {"steering-wheel"}, mechanic= {"auto-repair"},
    siphoner= {"jerrycan"}, smoker= {"cigarette"}, drinker= {"beer-bottle"}, nomad= {"treasure-map"}, golden_hands= {"anvil-impact"},
    zone_child= {"radioactive"}, brawler= {"punch"}, gunslinger= {"revolver"}, rifleman= {"lee-enfield"}, shotgunner= {"@double_barrel", paintAll= "pale", turn= -38, size= 1},
    crossbowman= {"crossbow"}, steady_hand= {"on-target"}, nimble= {"dodge"}, weapon_care= {"@toolbox", paintAll= "pale"}, armourer= {"kevlar-vest"},
    hunter= {"deer-head"}, manhunter= {"handcuffs"}, mutant_hunter= {"cyclops"}, thick_hide= {"bear-face"}, first_strike= {"high-punch"},
    serrated= {"bleeding-wound"}, heavy_hand= {"knockout"}, counterblow= {"sword-clash"}, charger= {"charging-bull"}, bandolier= {"ammo-box"},
    grenadier= {"dynamite"}, friendly_fire= {"checked-shield"}, gunner= {"ak47"}, machine_gunner= {"@pk", paintAll= "pale", turn= -38, size= 0.92}, armor_breaker= {"@opener", paintAll= "pale"},
    giant_slayer= {"giant"}, dual_wield= {"pistol-gun", state= "dual"}, lucky= {"horseshoe"}, sprinter= {"sprint"}, executioner= {"executioner-hood"},
    sniper= {"crosshair"}, second_breath= {"lungs"},
  }},
  {folder= "image/interface/perk/", draw= "plate", shape= "round", ground= "dark_metal", rimSize= 0.09, files= {
    medal_bronze1= {rim= "copper"}, medal_silver1= {rim= "steel"}, medal_gold1= {rim= "gold"},
  }},
  {folder= "image/interface/perk/", draw= "object", fill= 0.93, noShadow= true, files= {
    medal_bronze2= {"laurels", "copper", with= {{"plain-circle", "copper", size= 0.64, y= 0.46}, {"plain-circle", "black", size= 0.555, y= 0.46, relief= 0.2}}},
    medal_silver2= {"laurels", "steel", with= {{"plain-circle", "steel", size= 0.64, y= 0.46}, {"plain-circle", "black", size= 0.555, y= 0.46, relief= 0.2}}},
    medal_gold2= {"laurels", "gold", with= {{"plain-circle", "gold", size= 0.64, y= 0.46}, {"plain-circle", "black", size= 0.555, y= 0.46, relief= 0.2}}},
    new_lvl= {"laurels", "gold", with= {{"upgrade", "gold", size= 0.5, y= 0.45}}},
  }},
  {folder= "image/texture/", draw= "texture", ending= "jpg", ground= "pale_cloth", light= 0.62, files= {
    flag_green= {tint= "green"}, flag_blue= {tint= "blue"}, flag_red= {tint= "red"},
  }},
}
