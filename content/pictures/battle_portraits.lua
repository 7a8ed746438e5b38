-- Everybody who fights, as he looks on his token: pale, because the token tints him. Kinds of one family differ in their
-- outline where they can, and by one coloured mark: a crown leads, a drop is venom, red drops are rabies, green with a trefoil is a mutant.
return {
  {folder= "image/battle/unit_icon/", draw= "object", paint= "pale", isBright= true, relief= 0.6, fill= 0.94, width= 160, files= {
    -- Vermin
    rat= {"rat"}, rat_plague= {"rat", with= {{"death-skull", "toxic", size= 0.42, x= 0.76, y= 0.24}}},
    rat_mutant= {"rat", "ghost", mirror= true, with= {{"biohazard", "yellow", size= 0.44, x= 0.78, y= 0.78}}},
    rat_king= {"rat", size= 0.86, y= 0.6, with= {{"crown", "gold", size= 0.46, y= 0.2}}},
    cockroach= {"long-antennae-bug"}, cockroach_mutant= {"earwig", "ghost", with= {{"biohazard", "yellow", size= 0.44, x= 0.78, y= 0.78}}},
    cockroach_spitter= {"long-antennae-bug", with= {{"drop", "toxic", size= 0.44, x= 0.8, y= 0.76}}},
    cockroach_mother= {"scarab-beetle", with= {{"egg-clutch", "yellow", size= 0.44, x= 0.76, y= 0.78}}},
    larva= {"maggot"},

    -- Hunters of wood and field
    dog= {"@dog"}, dog_rabid= {"@dog", with= {{"droplets", "red", size= 0.4, x= 0.78, y= 0.78}}},
    dog_leader= {"@dog", size= 0.84, y= 0.56, with= {{"crown", "gold", size= 0.4, x= 0.72, y= 0.2}}},
    lynx= {"@lynx"}, lynx_rabid= {"@lynx", with= {{"droplets", "red", size= 0.4, x= 0.78, y= 0.78}}},
    lynx_mutant= {"saber-toothed-cat-head", "ghost", with= {{"biohazard", "yellow", size= 0.44, x= 0.2, y= 0.78}}},
    wolf= {"wolf-head"}, wolf_hungry= {"wolf-head", size= 0.84, y= 0.44, with= {{"crossed-bones", "paper", size= 0.42, x= 0.76, y= 0.78}}},
    wolf_leader= {"wolf-head", size= 0.86, y= 0.58, with= {{"crown", "gold", size= 0.42, x= 0.6, y= 0.18}}},
    wolf_mutant= {"wolf-head", "ghost", mirror= true, with= {{"biohazard", "yellow", size= 0.44, x= 0.78, y= 0.78}}},
    wolf_black= {"wolf-head", "grey", mirror= true},
    boar= {"boar"}, boar_fat= {"boar-tusks"}, boar_mutant= {"boar", "ghost", mirror= true, with= {{"biohazard", "yellow", size= 0.44, x= 0.78, y= 0.78}}},
    bear= {"bear-head"}, bear_wounded= {"bear-head", with= {{"triple-scratches", "red", size= 0.5, x= 0.3, y= 0.68}}},
    bear_mutant= {"bear-head", "ghost", mirror= true, with= {{"biohazard", "yellow", size= 0.44, x= 0.78, y= 0.78}}},
    bear_giant= {"bear-head", mirror= true, size= 0.8, y= 0.58, with= {{"crown", "gold", size= 0.42, y= 0.18}}},
    hedgehog= {"porcupine"}, hedgehog_quill= {"porcupine", mirror= true, with= {{"arrow-cluster", "orange", size= 0.44, x= 0.24, y= 0.24}}},
    hedgehog_old= {"porcupine", y= 0.6, with= {{"crown", "gold", size= 0.44, y= 0.2}}},

    -- On wings
    crow= {"raven"}, eagle= {"eagle-head"}, bat= {"bat"},
    chicken_1= {"chicken"}, chicken_2= {"rooster"}, chicken_3= {"cassowary-head"},

    -- From swamp and water
    snake= {"snake"}, snake_spitter= {"snake", mirror= true, with= {{"drop", "toxic", size= 0.44, x= 0.8, y= 0.76}}}, snake_giant= {"sea-serpent"},
    toad= {"frog"}, toad_spitter= {"frog", with= {{"drop", "toxic", size= 0.44, x= 0.8, y= 0.76}}}, toad_bloated= {"toad-teeth"},
    turtle= {"turtle"}, turtle_snapper= {"tortoise"}, lizard= {"gecko"},
    pike= {"salmon"}, catfish= {"angler-fish"}, eel= {"eel", with= {{"electric", "yellow", size= 0.42, x= 0.78, y= 0.76}}},

    -- With many legs
    spider= {"long-legged-spider"}, spider_weaver= {"hanging-spider"},
    spider_mother= {"masked-spider", with= {{"egg-clutch", "yellow", size= 0.44, x= 0.76, y= 0.78}}},
    centipede= {"centipede"}, centipede_acid= {"centipede", with= {{"drop", "toxic", size= 0.44, x= 0.8, y= 0.76}}},
    centipede_giant= {"insect-jaws"},
    scorpion= {"scorpion"}, scorpion_sand= {"scorpion-tail", "paper"},
    scorpion_black= {"scorpion", "grey", mirror= true, with= {{"drop", "toxic", size= 0.4, x= 0.8, y= 0.78}}},
    ant_worker= {"ant"}, ant_soldier= {"ant", with= {{"crossed-swords", "red", size= 0.46, x= 0.76, y= 0.76}}},
    ant_hunter= {"ant", with= {{"drop", "toxic", size= 0.44, x= 0.8, y= 0.76}}},
    ant_guard= {"ant", with= {{"shield", "blue", size= 0.46, x= 0.78, y= 0.76}}},
    ant_officer= {"ant", with= {{"rank-2", "gold", size= 0.44, x= 0.78, y= 0.76}}},
    ant_queen= {"alien-bug", size= 0.8, y= 0.58, with= {{"queen-crown", "gold", size= 0.44, y= 0.2}}},
    bee_worker= {"bee"}, bee_soldier= {"bee", with= {{"crossed-swords", "red", size= 0.46, x= 0.76, y= 0.76}}},
    bee_toxic= {"bee", with= {{"drop", "toxic", size= 0.44, x= 0.8, y= 0.76}}},
    bee_guard= {"bee", with= {{"shield", "blue", size= 0.46, x= 0.78, y= 0.76}}},
    bee_mother= {"bee", with= {{"egg-clutch", "yellow", size= 0.44, x= 0.76, y= 0.78}}},
    bee_queen= {"bee", size= 0.8, y= 0.58, with= {{"queen-crown", "gold", size= 0.44, y= 0.2}}},
    bee_tower= {"beehive"}, wasp= {"wasp-sting"}, hornet= {"wasp-sting", "orange", mirror= true},

    -- Madmen: one wild head, and what it has in its hand
    mad_man1= {"@mad_man", size= 0.8, x= 0.42, with= {{"hatchet", "red", size= 0.56, x= 0.72, y= 0.7}}},
    mad_man_knife= {"@mad_man", size= 0.8, x= 0.42, with= {{"bowie-knife", "steel", size= 0.56, x= 0.72, y= 0.7}}},
    mad_man_torch= {"@mad_man", size= 0.8, x= 0.42, with= {{"torch", "fire", size= 0.6, x= 0.74, y= 0.68}}},
    mad_man_spear= {"@mad_man", size= 0.8, x= 0.42, with= {{"stone-spear", "yellow", size= 0.6, x= 0.7, y= 0.68}}},
    mad_man_crossbow= {"@mad_man", size= 0.8, x= 0.42, with= {{"crossbow", "blue", size= 0.56, x= 0.72, y= 0.7}}},
    mad_man_club= {"caveman"}, mad_man_prophet= {"monk-face"}, mad_man_big= {"ogre"},

    -- Marauders, bandits and racers
    ["bandit/r1"]= {"hoodie", size= 0.8, y= 0.42, with= {{"pistol-gun", "steel", size= 0.52, x= 0.72, y= 0.78}}},
    marauder_crowbar= {"hoodie", size= 0.8, y= 0.42, with= {{"crowbar", "red", size= 0.58, x= 0.72, y= 0.7}}},
    marauder_shotgun= {"hoodie", size= 0.8, y= 0.42, with= {{"sawed-off-shotgun", "orange", size= 0.7, x= 0.62, y= 0.72}}},
    marauder_bottle= {"hoodie", size= 0.8, y= 0.42, with= {{"fire-bottle", "fire", size= 0.56, x= 0.76, y= 0.7}}},
    bandit1= {"ninja-head"},
    ["bandit/p2"]= {"ninja-head", size= 0.82, x= 0.44, y= 0.44, with= {{"revolver", "steel", size= 0.54, x= 0.72, y= 0.76}}},
    bandit_knife= {"ninja-head", size= 0.82, x= 0.44, y= 0.44, with= {{"bowie-knife", "red", size= 0.56, x= 0.72, y= 0.7}}},
    bandit_rifle= {"ninja-head", with= {{"crosshair", "red", size= 0.48, x= 0.75, y= 0.75}}},
    bandit_gunner= {"balaclava", size= 0.8, y= 0.42, with= {{"ak47", "orange", size= 0.74, x= 0.6, y= 0.68}}},
    bandit_shield= {"iron-mask", size= 0.82, x= 0.44, y= 0.44, with= {{"shield", "blue", size= 0.5, x= 0.76, y= 0.74}}},
    bandit_medic= {"ninja-head", size= 0.82, x= 0.44, y= 0.44, with= {{"health-normal", "red", size= 0.42, x= 0.77, y= 0.77}}},
    bandit_houndmaster= {"ninja-head", size= 0.82, x= 0.44, y= 0.44, with= {{"paw", "orange", size= 0.46, x= 0.76, y= 0.76}}},
    bandit_rpg= {"balaclava", size= 0.8, y= 0.42, with= {{"panzerfaust", "green", size= 0.7, x= 0.64, y= 0.66}}},
    bandit_boss= {"eyepatch", size= 0.82, y= 0.57, with= {{"crown", "gold", size= 0.42, y= 0.18}}},
    racer= {"full-motorcycle-helmet"},
    racer_chain= {"full-motorcycle-helmet", size= 0.8, x= 0.44, y= 0.44, with= {{"meat-hook", "red", size= 0.56, x= 0.72, y= 0.72}}},
    racer_gunman= {"full-motorcycle-helmet", size= 0.8, x= 0.44, y= 0.44, with= {{"uzi", "orange", size= 0.54, x= 0.72, y= 0.74}}},
    racer_boss= {"full-motorcycle-helmet", size= 0.78, y= 0.6, with= {{"crown", "gold", size= 0.42, y= 0.18}}},
    base= {"watchtower"},

    -- People of the stories
    hunter= {"beard", size= 0.6, y= 0.7, with= {{"ushanka", size= 0.7, y= 0.38}}}, hunter_woman= {"archer"}, soldier= {"@helmet", size= 0.8, y= 0.4, with= {{"ak47", "pale", size= 0.74, x= 0.56, y= 0.66}}}, boatman= {"captain-hat-profile"}, boy= {"billed-cap"},
    ally4= {"visored-helm"},

    -- Winter
    ["snowman/common"]= {"snowman"}, ["snowman/shovel"]= {"snowman", x= 0.42, with= {{"spade", "red", size= 0.58, x= 0.72, y= 0.68}}},
    ["snowman/healer"]= {"snowman", x= 0.42, with= {{"health-normal", "green", size= 0.42, x= 0.77, y= 0.77}}},
    ["snowman/bomber"]= {"snowman", x= 0.42, with= {{"unlit-bomb", "blue", size= 0.5, x= 0.75, y= 0.74}}},
    ["snowman/big"]= {"ice-golem"}, ["snowman/leg"]= {"fur-boot"},
    ["new_year/ice_brigand1"]= {"viking-head", size= 0.84, x= 0.44, with= {{"hatchet", "ice", size= 0.54, x= 0.73, y= 0.72}}},
    ["new_year/ice_brigand2"]= {"dwarf-face", size= 0.84, x= 0.44, with= {{"snowflake-2", "ice", size= 0.48, x= 0.75, y= 0.75}}},
    ["new_year/ice_brigand_boss"]= {"viking-head", "ice", size= 0.82, y= 0.58, with= {{"crown", "gold", size= 0.4, y= 0.18}}}, ["new_year/frozen"]= {"frozen-body", "ice"},
    ["new_year/toy_cannon"]= {"field-gun"}, ["new_year/toy_soldier"]= {"pikeman"}, ["new_year/polar_bear"]= {"polar-bear"},
    ["new_year/smoke"]= {"fluffy-flame"}, ["new_year/smoke_angry"]= {"ifrit", "orange"},
    ["new_year/glitch_player1"]= {"@father_frost"},
    ["new_year/glitch_player2"]= {"@father_frost", mirror= true, with= {{"small-fire", "orange", size= 0.46, x= 0.78, y= 0.76}}},
    ["new_year/glitch_player3"]= {"snowman", "ghost"},

    -- The dead, and those who serve them
    ["halloween/zombie1"]= {"shambling-zombie"}, ["halloween/zombie2"]= {"shambling-zombie", "ghost", mirror= true}, ["halloween/zombie3"]= {"half-dead"},
    ["halloween/zombie4"]= {"raise-zombie"}, ["halloween/ghost"]= {"floating-ghost"}, ["halloween/vampire"]= {"vampire-dracula"},
    ["halloween/werewolf"]= {"werewolf"}, ["halloween/sleeper"]= {"resting-vampire"}, ["halloween/bag"]= {"mimic-chest"},
    ["halloween/clown"]= {"clown"}, ["halloween/cannon"]= {"pirate-cannon"}, ["halloween/cultist"]= {"warlock-hood"}, ["halloween/mummy"]= {"mummy-head"},
    ["halloween/golem_bone"]= {"horned-skull"}, ["halloween/golem_flesh"]= {"frankenstein-creature"},
    ["halloween/mower"]= {"grim-reaper"}, ["halloween/scarecrow"]= {"pumpkin-mask", "orange"}, ["halloween/witch"]= {"witch-face"},
    ["halloween/count"]= {"vampire-cape"}, ["halloween/gamekeeper"]= {"werewolf", mirror= true}, ["halloween/warlord"]= {"horned-helm"},
    ["halloween/crow"]= {"raven"}, ["halloween/bat"]= {"bat"}, ["halloween/hound"]= {"@dog", "ghost"},
    ["halloween/retainer"]= {"skeleton"}, ["halloween/bowman"]= {"bowman", "ghost"},
    ["halloween/golem_hand"]= {"severed-hand"}, ["halloween/golem_claw"]= {"monster-grasp"},

    -- The laboratories
    ["emba/spore"]= {"infested-mass"}, ["emba/jaw"]= {"lamprey-mouth"}, ["emba/thrower"]= {"evil-bud"}, ["emba/turret"]= {"sentry-gun"},
    ["emba/bonebreaker"]= {"golem-head"}, ["emba/whelp"]= {"gooey-daemon"},
    ["player/protective_suit_1"]= {"@gas_mask"}, ["player/protective_suit_orange"]= {"@hazmat", "orange"},
    ["player/protective_suit_heavy"]= {"space-suit"},
  }},
}
